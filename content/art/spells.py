"""What spells show on the journey's map, in the atlas 'spells': 100 pixels to a unit, after a scale of 2/3."""
import figures.magic as magic
from baking.stage import visible
from baking.textures import WORLD, Atlas

PIXELS = 150  # to a unit of the world; a camera that comes near sees them sharp
# name: painting, how wide it is in the world
PICTURES = {
    'star': (magic.flying_star, 0.85),
    'fairy': (magic.fairy, 1.25),
    'fairy-wing': (magic.fairy_wing, 0.88),
    'butterfly': (magic.butterfly_body, 0.52),
    'butterfly-wing': (magic.butterfly_wing, 0.63),
    'crystal': (magic.crystal, 1.1),
    'windhorn': (magic.windhorn, 1.3),
    'whirl': (magic.whirl, 2.4),
}


def bake(folder):
    atlas = Atlas('spells', WORLD)
    for name, (paint, width) in PICTURES.items():
        pic = paint()
        scale = width * PIXELS / (pic.area[2] - pic.area[0])
        image = pic.image(scale)
        box = left, top, right, bottom = visible(image)
        pivot = (-pic.area[0] * scale - left) / (right - left), 1 - (-pic.area[1] * scale - top) / (bottom - top)
        atlas.add(name, image.crop(box), pivot=pivot)
    atlas.save(folder)
