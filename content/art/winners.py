"""The steps that the first three of an event stand on, with room for a medal on each. `UIWindowEventsRanking.xml` knows how high they are."""
from baking.paint import *
from baking.textures import CANVAS, Atlas

from furniture import gilded

SIZE = 940, 330  # on the canvas
STORED = 0.62
GROUND, DEPTH = 296, 30
# x, width, height, colour: the highest last, as it stands before the others
STEPS = (30, 300, 150, '#aab6cc'), (610, 300, 112, '#c07a4c'), (310, 320, 214, '#e8b040')


def step(p, x, w, h, c):
    top, front = GROUND - h, box(x, GROUND - h, w, h, 6)
    p.shadow(box(x - 12, GROUND - 22, w + 24, 34, 14), 10, 0.75, 4, 6)
    p.path(poly(((x + 20, top - DEPTH), (x + w - 20, top - DEPTH), (x + w + 6, top + 2), (x - 6, top + 2))), p.lin((0, dk(c, 0.1)), (1, lt(c, 0.5))))
    boards(p, front, x, x + w, dk(c, 0.12), 54)
    p.path(front, p.lin((0, '#fff3d8/.3'), (0.3, '#fff3d8/0'), (1, '#1c1020/.5')))
    for y, thick in ((top - 2, 16), (GROUND - 16, 16)):
        p.shadow(box(x - 6, y, w + 12, thick, 6), 4, 0.5, 0, 6)
        gilded(p, box(x - 6, y, w + 12, thick, 6))


def steps():
    p = Pic((0, 0, *SIZE), 51)
    for each in STEPS:
        step(p, *each)
    return p


def bake(folder):
    atlas = Atlas('winners', round(CANVAS * STORED))
    atlas.add('steps', steps().image(STORED))
    atlas.save(folder)
