"""What plants and food have in common: leaves, blossoms, peel and crumbs."""
from contextlib import contextmanager

from baking.paint import *
from baking.relief import relief
from desert_life import bar
from figures.brush import curve, ribbon

LEAF, CRUMB, BROWN, CHINA, BRICK, SAGE, HONEY, GRASS = '#66834a', '#eeddb8', '#7a4a2e', '#e9e2d4', '#b9564c', '#5d8f8e', '#d8a94e', '#6f8f4e'
RICE = '#f0e9da'
CLOVER_LEAF = 'M0 -8C-70 -50 -76 -130 -34 -134Q-8 -134 0 -108Q8 -134 34 -134C76 -130 70 -50 0 -8Z'


def green_leaf(p, points, c=LEAF):
    """points: (x, y, width) from its stalk to its tip"""
    line = curve(points, 8)
    with relief(p, 60, 0.5, 0.4):
        p.path(ribbon(points), c)
        p.path(ribbon([(x + w * 0.18, y + w * 0.2, w * 0.56) for x, y, w in points]), dk(c, 0.22), 'opacity=".6"')
    for k in range(6, len(line) - 4, 5):
        (x, y, w), (u, v, _) = line[k], line[k + 3]
        for side in (-1, 1):
            p.line(f'M{x:.0f} {y:.0f}L{u-(v-y)/40*side*w*.2:.0f} {v+(u-x)/40*side*w*.2:.0f}', lt(c, 0.45), 5, 0.4)
    p.line(smooth([(x, y) for x, y, _ in line]), lt(c, 0.5), 8, 0.7)


def frond(p, points, c, n=7, size=90):
    """a stalk with leaflets on both sides: (x, y, width) from its foot to its tip"""
    line = curve(points, 10)
    p.path(ribbon(points), c)
    for k in range(n):
        t = 0.3 + 0.7 * k / n
        (x, y, _), (u, v, _) = line[int(t * (len(line) - 2))], line[int(t * (len(line) - 2)) + 1]
        a, long = math.atan2(v - y, u - x), size * (1.25 - t * 0.6)
        for side in (-1, 1):
            p.path(leaf(x, y, long, a + side * 0.85, 0.42), mix(c, lt(c, 0.3), p.r.random()))
    (x, y, _), (u, v, _) = line[-1], line[-2]
    p.path(leaf(u, v, size * 0.7, math.atan2(y - v, x - u), 0.42), lt(c, 0.15))


def daisy(p, x, y, s, c='#fff4de', core='#f0b43a', n=6):
    """as farmers paint it on their cupboards"""
    for k in range(n):
        a = k * 2 * math.pi / n
        p.path(oval(x + math.cos(a) * s * 0.62, y + math.sin(a) * s * 0.62, s * 0.36, s * 0.36), c)
    p.path(oval(x, y, s * 0.32, s * 0.32), core)


def cherry_blossom(p, x, y, r, c='#f9e6e2', turn=0.0):
    """five petals, each with a notch"""
    petals = ''
    for k in range(5):
        a = turn + k * 1.2566
        at = lambda far, off: (x + math.cos(a + off) * r * far, y + math.sin(a + off) * r * far)
        petals += smooth([at(0.06, 0), at(0.62, -0.52), at(0.98, -0.24), at(0.84, 0), at(0.98, 0.24), at(0.62, 0.52)], True)
    p.path(petals, c)
    p.path(''.join(oval(x + math.cos(turn + k * 1.2566) * r * 0.34, y + math.sin(turn + k * 1.2566) * r * 0.34, r * 0.07, r * 0.07) for k in range(5)), '#c0606c')
    p.path(oval(x, y, r * 0.15, r * 0.15), '#d9a04c')


def marguerite(p, x, y, r, c='#f1e8d8'):
    with relief(p, r * 0.7, 0.4, 0.4):
        for k in range(9):
            a = k * 2 * math.pi / 9
            bar(p, [(x + math.cos(a) * r * 0.4, y + math.sin(a) * r * 0.4, r * 0.3), (x + math.cos(a) * r, y + math.sin(a) * r, r * 0.5)], c)
    with relief(p, r * 0.6, 0.4, 0.4):
        p.path(oval(x, y, r * 0.42, r * 0.42), '#d2a24c')


def clover(p, x, y, s, c, turn=45):
    """pressed into what it lies on"""
    for dx, tone in ((-6, dk(c, 0.5)), (6, lt(c, 0.7)), (0, c)):
        with p.group(tf=f'translate({x+dx},{y+dx}) scale({s})'):
            for k in range(4):
                p.path(CLOVER_LEAF, tone, f'transform="rotate({turn+90*k})"')


def meridian(k, x, top, foot, r, w):
    """a line over something round, from its upper pole to its lower one; k: -1 at its left edge, 1 at its right one"""
    return ribbon([(x + k * r * math.sin(math.pi * t) ** 0.7, top + (foot - top) * t, w * math.sin(math.pi * t) + 1) for t in (0.02, 0.15, 0.35, 0.55, 0.75, 0.9, 0.98)], 5)


def speckles(p, d, area, n, size, c, op=0.5):
    """crumbs, seeds or holes that are strewn over d; area: left, top, right, bottom"""
    with p.group(clip=d):
        for _ in range(n):
            x, y, s = p.r.uniform(area[0], area[2]), p.r.uniform(area[1], area[3]), p.r.uniform(0.4, 1) * size
            p.path(oval(x, y, s * p.r.uniform(0.8, 1.6), s * 0.8), p.r.choice(c) if isinstance(c, tuple) else c, f'opacity="{op}"')


@contextmanager
def bitten(p, *bites):
    """what is painted inside lacks these rounds: x, y, radius"""
    rounds = ''.join(f'<circle cx="{x}" cy="{y}" r="{r}" fill="#000"/>' for x, y, r in bites)
    mask = p._define(f'<mask id="%s" maskUnits="userSpaceOnUse" x="-100" y="-100" width="1200" height="1200"><path d="{box(-100, -100, 1200, 1200)}" fill="#fff"/>{rounds}</mask>')
    p.add(f'<g mask="{mask}">')
    yield
    p.add('</g>')
