"""A live event that is only announced yet: hundreds of lanterns rise over the temple pond."""
from baking.paint import *
from baking.stage import picture

import asian_adventure as temple
from countryside import AREA, SIZE
from moods import relit

MIDDLE = 394, 840, 1654, 2100
NIGHTFALL = (0.36, 0.36, 0.72)


def lamps():
    p = Pic(AREA)
    p.path(box(0, 0, *SIZE), '#000000')
    for x, y, r, c in ((1024, 1400, 620, '#d8804c'), (1024, 1800, 760, '#a8603c'), (372, 1800, 300, '#ffb060'), (1676, 1800, 300, '#ffb060')):
        p.path(oval(x, y, r, r * 0.8), p.rad((0, c), (0.45, f'{c}/.5'), (1, f'{c}/0')))
    return p


def lantern(p, x, y, s):
    p.path(oval(x, y, 130 * s, 130 * s), p.rad((0, '#ffc870/.8'), (0.35, '#ff9a50/.35'), (1, '#ff8a40/0')))
    d = f'M{x-30*s:.0f} {y+42*s:.0f}L{x-40*s:.0f} {y-20*s:.0f}Q{x-38*s:.0f} {y-50*s:.0f} {x:.0f} {y-52*s:.0f}T{x+40*s:.0f} {y-20*s:.0f}L{x+30*s:.0f} {y+42*s:.0f}Z'
    p.path(d, p.lin((0, '#f08a48'), (0.55, '#ffc870'), (1, '#fff2c0')))
    p.line(f'M{x-30*s:.0f} {y+42*s:.0f}H{x+30*s:.0f}', '#a8503c', 5 * s)


def lanterns(seed, count, y0, y1, s0, s1):
    """the higher, the smaller"""

    def paint():
        p = Pic(AREA, seed)
        places = []
        for _ in range(count * 9):
            k = p.r.random()
            x, y, s = p.r.uniform(300, 1760), y0 + (y1 - y0) * k, s0 + (s1 - s0) * k
            if len(places) < count and all(math.dist((x, y), (u, v)) > 130 * (s + q) for u, v, q in places):
                places.append((x, y, s))
        for place in sorted(places, key=lambda place: place[2]):
            lantern(p, *place)
        return p

    return paint


def light():
    p = Pic(AREA, 1)
    p.path(oval(1024, 1300, 900, 900), p.rad((0, '#ffa860/.34'), (0.5, '#ff9a60/.12'), (1, '#ff9a60/0')))
    return p


def lit(paint_layer):
    return relit(paint_layer, NIGHTFALL, lamps)


LAYERS = [
    (lit(temple.sky_and_mountains), ''),
    (lanterns(301, 30, 780, 1300, 0.16, 0.5), ''),
    (lit(temple.pond), ''),
    (lit(temple.banks), ''),
    (lit(temple.trees), ''),
    (lanterns(302, 9, 1000, 1900, 0.7, 1.25), ''),
]


def paint():
    return picture(LAYERS, light, SIZE)
