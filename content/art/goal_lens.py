"""The magnifying glass through which players see where the next level takes them. Its glass is clear."""
from baking.paint import Pic, box, oval
from baking.relief import relief
from baking.textures import CANVAS, Atlas
from PIL import Image

from things.materials import GOLD, golden, timber

SIDE, GLASS, STORED = 760, (300, 300, 222), 0.45  # glass: its centre and how far it reaches


def lens():
    p = Pic((0, 0, SIDE, SIDE))
    x, y, r = GLASS
    with p.group(tf=f'rotate(-45 {x} {y})'):
        timber(p, f'M{x-32} {y+300}H{x+32}L{x+46} {y+430}Q{x+44} {y+468} {x} {y+468}T{x-46} {y+430}Z', '#8a5a40', 60, 'V', 0.15)
        with relief(p, 34):
            p.path(box(x - 34, y + 246, 68, 74, 12), golden(p))
    with p.group(clip=oval(x, y, r, r)):
        p.line(oval(x, y, r, r), '#2a1410', 46, 0.5, 'filter="url(#b10)" transform="translate(4,8)"')
        p.path(oval(x - 60, y - 150, 170, 100), p.lin((0, '#ffffff/.5'), (1, '#ffffff/.04')), f'transform="rotate(-24 {x} {y})"')
    with relief(p, 50, 0.55, 0.6):
        p.line(oval(x, y, r + 20, r + 20), GOLD, 48)
    return p.image()


def bake(folder):
    atlas = Atlas('goal-lens', round(CANVAS * STORED))
    image = lens()
    atlas.add('lens', image.resize([round(SIDE * STORED)] * 2, Image.LANCZOS))
    atlas.save(folder)
