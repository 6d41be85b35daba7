"""What the game shows where a real ad would come: the village baker behind his counter, and a strip of the same."""
import math

from PIL import Image
from baking.paint import *
from baking.textures import Atlas
from things import item

import figures.people as people
import figures.trades as trades
from ui import GOLD, WOOD, wooden

SIZE = 1060, 1300
STRIP = 1229, 180
SCALE = 0.78
FEET = 520, 1806  # the baker stands behind the counter
COUNTER = 930
NECK, CLOSE, FAR = (0, -1372), (-140, -1288), (126, -1290)


def baker():
    """joint, stretch and picture of each part, from back to front"""
    face, clothes = people.gustav(), trades.chef()
    wide = 1.2
    return [
        (FAR, 1.1, face['arm_far']), (FAR, 1.1, clothes['body2']), (NECK, 1.04, face['head-happy']), ((0, 0), wide, clothes['body']),
        (CLOSE, 1.1, face['arm_close']), (CLOSE, 1.1, clothes['body3']), (NECK, 1.04, clothes['headdress1']),
    ]


def wall():
    w, h = SIZE
    p = Pic((0, 0, w, h), 2)
    p.path(box(0, 0, w, h, 60), p.lin((0, '#ffd98a'), (1, '#f3a75c')))
    with p.group(clip=box(0, 0, w, h, 60)):
        for angle in range(0, 360, 20):
            a, b = (math.radians(angle + d) for d in (-5, 5))
            p.path(poly(((530, 560), *((530 + 1400 * math.cos(t), 560 + 1400 * math.sin(t)) for t in (a, b)))), '#fff0c4', 'opacity=".5"')
        for x in range(-1, 12):  # an awning
            c = '#c8463c' if x % 2 else '#fbf3e2'
            p.path(f'M{x*96+2} 0h96v104a48 44 0 0 1 -96 0Z', p.lin((0, dk(c, 0.2)), (0.7, c), (1, dk(c, 0.1))))
    return p.image()


def counter():
    w, h = SIZE
    p = Pic((0, 0, w, h), 3)
    with p.group(clip=box(0, 0, w, h, 60)):
        wooden(p, box(-20, COUNTER + 60, w + 40, h), dk(WOOD, 0.12))
        wooden(p, box(-20, COUNTER, w + 40, 84, 16), lt(WOOD, 0.2))
    p.path(box(8, 8, w - 16, h - 16, 54), 'none', f'stroke="{GOLD}" stroke-width="16"')
    return p.image()


def put(picture, name, x, foot, width, angle=0):
    thing = item(name, 512)
    thing = thing.resize((width, round(thing.height * width / thing.width)), Image.LANCZOS).rotate(angle, Image.BICUBIC, expand=True)
    picture.alpha_composite(thing, (round(x - thing.width / 2), round(foot - thing.height)))


def poster():
    picture = wall()
    for (x, y), wide, part in baker():
        image = part.image(SCALE)
        image = image.resize((round(image.width * wide), image.height), Image.LANCZOS)
        at = FEET[0] + (x + part.area[0] * wide) * SCALE, FEET[1] + (y + part.area[1]) * SCALE
        layer = Image.new('RGBA', SIZE)
        layer.paste(image, (round(at[0]), round(at[1])))
        picture.alpha_composite(layer)
    picture.alpha_composite(counter())
    for what in (('bread', 200, 985, 300), ('baguette-bread', 850, 990, 330, 12), ('croissant', 520, 990, 230), ('pretzel', 690, 1002, 190),
                 ('cupcake', 372, 1000, 150), ('croissant', 930, 1010, 190, -8)):
        put(picture, *what)
    return picture


def strip():
    """without a ground, which is as wide as the screen"""
    picture = Image.new('RGBA', STRIP)
    for what in (('bread', 110, 164, 146), ('croissant', 1120, 160, 146), ('baguette-bread', 965, 164, 146)):
        put(picture, *what)
    return picture


def bake(folder):
    atlas = Atlas('poster')
    atlas.add('baker', poster())
    atlas.add('baker-strip', strip())
    atlas.add('paper', Image.new('RGBA', (64, 64), 'white'))  # opaque on the smallest screens
    atlas.save(folder)
