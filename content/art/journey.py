"""What all regions of the journey share: the doors of the gates, fog over a region that is still closed, things to pick up, and what moves."""
from baking.stage import visible
from baking.textures import WORLD, Atlas
from land.clouds import CLOUDS, fog
from land.parts import *

FOG = 0.4  # how large it is stored


def doors_of_the_gate(atlas):
    """two wings; each hangs on its outer edge"""
    both = finish(small(DOORS.image(), PROPS))
    a, b, c, d = visible(both)
    middle = both.width // 2
    for name, part, pivot in (('left', (a, b, middle, d), 0), ('right', (middle, b, c, d), 1)):
        atlas.add(f'gate-{name}', both.crop(part), pivot=(pivot, 0))


def heap(names):
    """a little of everything: the sign for junk"""
    out = Image.new('RGBA', (260, 230))
    for name, x, y, turn in names:
        im = thing(name).rotate(turn, Image.BICUBIC, True)
        im = small(im, 1.25)
        out.alpha_composite(im, (x - im.width // 2, y - im.height // 2))
    return out.crop(visible(out))


def bake(folder):
    atlas = Atlas('journey', WORLD)
    atlas.add('fog', finish(small(fog(), FOG)), pivot=(0.5, 0))
    for k, cloud_ in enumerate(CLOUDS[:4]):
        im = cloud_.image()
        atlas.add(f'cloud-{k}', finish(small(im.crop(visible(im)), GROUND)))
    doors_of_the_gate(atlas)
    for name in ITEMS | JUNK:
        atlas.add(name, finish(thing(name)), pivot=(0.5, 0.1))
    atlas.add('junk', finish(heap((('closed-umbrella', 176, 96, -16), ('light-bulb', 84, 90, 14), ('hiking-boot', 90, 150, 0), ('canned-food', 176, 150, -6)))))
    sails_ = SAILS.image()
    x, y = -SAILS.area[0] - 30 * SAILS.scale, -SAILS.area[1] - 446 * SAILS.scale  # their hub
    atlas.add('sails', finish(small(sails_, PROPS)), pivot=(x / sails_.width, 1 - y / sails_.height))
    for name, height in (('swan', 96), ('duck', 74), ('penguin', 84), ('fox', 106), ('butterfly', 44), ('dove', 60)):
        atlas.add(name, finish(small(animal(name, height).image(), PROPS)), pivot=(0.5, 0.05))
    atlas.save(folder)
