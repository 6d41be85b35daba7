"""The tab of the daily levels: a clock behind the player's figure, and below it a board of cork on which the days are pinned."""
from baking.paint import *
from baking.relief import relief
from baking.stage import Stage
from baking.textures import CANVAS, Atlas
from PIL import Image

from furniture import WALNUT, gilded

CLOCK, BOARD, STORED = 748, (1042, 822), 0.55
CORK = '#cf9f66'
# beside the three days of the lower row
THINGS = """
magnifying-glass-tilted-left 70 566 104 0 wall
maple-leaf 68 742 88 -14 wall
old-key 974 580 112 0 nail
love-letter 970 734 62 9 wall
"""


def clock():
    """shortly after ten; whoever stands before it doesn't hide its hands"""
    p, m = Pic((0, 0, CLOCK, CLOCK)), CLOCK / 2
    r = m - 14
    p.path(oval(m + 4, m + 8, r, r), '#2a1410', 'opacity=".5" filter="url(#b4)"')
    with relief(p, 40, 0.5, 0.5):
        p.path(oval(m, m, r, r), WALNUT)
    gilded(p, oval(m, m, r - 22, r - 22))
    p.path(oval(m, m, r - 32, r - 32), '#8a5f20')
    r -= 35
    dial = oval(m, m, r, r)
    p.path(dial, p.rad((0, '#fffbe6'), (0.45, '#fdebb8'), (0.8, '#f6cf84'), (1, '#e3ab58'), at=(0.46, 0.42, 0.6)))
    at = lambda a, q: (m + math.sin(a) * r * q, m - math.cos(a) * r * q)
    p.line(oval(m, m, r * 0.93, r * 0.93), '#9a6428', 3, 0.8)
    p.line(oval(m, m, r * 0.73, r * 0.73), '#9a6428', 2, 0.5)
    for k in range(60):
        a = k * math.pi / 30
        if k % 5:
            p.line(poly([at(a, 0.9), at(a, 0.93)], False), '#9a6428', 3)
        else:
            p.line(poly([at(a, 0.78), at(a, 0.88)], False), '#7a4420', 20 if k % 15 == 0 else 13)
    with p.group(clip=dial):
        p.line(dial, '#5a3010', 34, 0.45, 'filter="url(#b10)" transform="translate(5,9)"')
    for a, q, w in ((-1.2, 0.6, 20), (0.8, 0.84, 14)):
        (x, y), side = at(a, q), a + math.pi / 2
        u, v = math.sin(side), -math.cos(side)
        hand = poly([(m - u * w * 0.5, m - v * w * 0.5), (at(a, q * 0.78)[0] - u * w, at(a, q * 0.78)[1] - v * w), (x, y), (at(a, q * 0.78)[0] + u * w, at(a, q * 0.78)[1] + v * w), (m + u * w * 0.5, m + v * w * 0.5)])
        p.path(hand, '#3a1c10', 'opacity=".4" filter="url(#b4)" transform="translate(7,11)"')
        with relief(p, 18):
            p.path(hand, '#7a4420')
    return p


def cork():
    (w, h), p = BOARD, Pic((0, 0, *BOARD), 6)
    p.path(box(0, 0, w, h), p.lin((0, '#b98454'), (0.01, '#96603a'), (0.02, '#7c4a2c'), (0.98, '#b98454'), (0.99, '#96603a'), (1, '#7c4a2c')))
    d = box(-20, 16, w + 40, h - 32)
    with p.group(clip=d):
        p.path(d, p.lin((0, lt(CORK, 0.2)), (0.5, CORK), (1, dk(CORK, 0.16)), to=(0.6, 1)))
        for _ in range(420):
            x, y, s = p.r.uniform(0, w), p.r.uniform(0, h), p.r.uniform(5, 12)
            p.path(oval(x, y, s * p.r.uniform(0.8, 1.7), s), p.r.choice((dk(CORK, 0.2), dk(CORK, 0.12), lt(CORK, 0.3))), 'opacity=".4"')
        p.path(oval(w * 0.3, h * 0.2, w * 0.6, h * 0.6), p.rad((0, '#ffe9b8/.4'), (1, '#ffe9b8/0')))
        p.line(box(0, 16, w, h - 32), '#3a1c10', 40, 0.55, 'filter="url(#b10)" transform="translate(5,9)"')
        p.line(d, '#3a1c10', 6, 0.5, 'filter="url(#b2)"')
    return p


def board():
    stage = Stage(BOARD)
    stage.picture(cork())
    stage.place_all(THINGS)
    return stage.canvas


def pin():
    p = Pic((0, 0, 64, 64))
    p.path(oval(40, 46, 16, 9), '#2a1010', 'opacity=".5" filter="url(#b4)"')
    with relief(p, 26, 0.5, 0.6):
        p.path(oval(30, 34, 18, 17), '#c23a34')
    p.path(oval(28, 26, 13, 12), p.rad((0, '#ffc9b8'), (0.4, '#e8604e'), (1, '#b8322e'), at=(0.36, 0.3, 0.8)))
    return p


def bake(folder):
    atlas = Atlas('day-board', round(CANVAS * STORED))
    atlas.add('clock', clock().image(STORED))
    atlas.add('board', board().resize([round(side * STORED) for side in BOARD], Image.LANCZOS))
    atlas.add('pin', pin().image(STORED * 1.2))
    atlas.save(folder)
