"""What snow makes of a place: it lies on roofs and boughs, in heaps and in front of everything that stands in it."""
from baking.paint import *

SNOW = ('#6a7fba', '#9fb0dc', '#cdd7f1', '#f7f8ff')  # shade to light


def snow(p, points, depth, drip=0.5, colours=SNOW):
    """lies on what runs along the points, and hangs over it a little"""
    n = len(points) - 1
    top = [(x, y - depth * (0.3 + 0.7 * math.sin(math.pi * k / n) ** 0.4) * p.r.uniform(0.85, 1.1)) for k, (x, y) in enumerate(points)]
    fine = [(a[0] + (b[0] - a[0]) * t / 3, a[1] + (b[1] - a[1]) * t / 3) for a, b in zip(points, points[1:]) for t in range(3)] + [points[-1]]
    foot = [(x, y + depth * drip * p.r.random()) for x, y in fine]
    d = smooth(top) + 'L' + smooth(foot[::-1])[1:] + 'Z'
    p.shadow(d, 4, 0.5, 3, 8, '#141a3c')
    p.path(d, p.lin((0, colours[3]), (0.5, colours[2]), (1, colours[1])))
    with p.group(clip=d):
        p.line(smooth(foot), colours[0], depth * 0.7, 0.5, f'filter="url(#b{10 if depth > 40 else 4})"')
        p.line(smooth([(x, y + depth * 0.12) for x, y in top]), '#ffffff', depth * 0.16, 0.75, 'filter="url(#b2)"')


def snowy_roof(p, a, b, c, d, colours=SNOW):
    """thick snow between the corners a (top left), b, c (bottom right) and d; it hangs over the eaves"""
    n = 16
    top = [(a[0] + (b[0] - a[0]) * k / n, a[1] - 20 - 16 * math.sin(k * math.pi / n) + p.r.uniform(-5, 5)) for k in range(n + 1)]
    lip = [(c[0] + (d[0] - c[0]) * k / n, c[1] + p.r.uniform(2, 26)) for k in range(n + 1)]
    shape = smooth([(d[0] - 8, d[1] - 14), *top, (c[0] + 8, c[1] - 14), *lip], True)
    p.shadow(shape, 10, 0.5, 2, 12, '#10183c')
    p.path(shape, p.lin((0, colours[3]), (0.45, colours[2]), (0.86, mix(colours[2], colours[3], 0.6)), (1, colours[1])))
    with p.group(clip=shape):
        p.line(smooth(lip), colours[0], 30, 0.55, 'filter="url(#b10)"')
        p.line(smooth([(x, y + 10) for x, y in top]), '#ffffff', 14, 0.8, 'filter="url(#b4)"')
        for _ in range(9):
            u, v = p.r.uniform(d[0], c[0]), p.r.uniform(a[1] + 40, c[1] - 30)
            with p.group(blur=10, op=0.5):
                p.path(oval(u, v, p.r.uniform(50, 130), 12), p.r.choice((colours[1], '#ffffff')))


def icicles(p, x0, x1, y, size):
    x = x0
    while x < x1:
        h, w = size * p.r.uniform(0.25, 1) ** 1.6, size * p.r.uniform(0.1, 0.17)
        d = f'M{x-w:.0f} {y}Q{x-w*.3:.0f} {y+h*.5:.0f} {x:.0f} {y+h:.0f}Q{x+w*.4:.0f} {y+h*.5:.0f} {x+w:.0f} {y}Z'
        p.path(d, p.lin((0, '#eaf2ff/.95'), (0.6, '#a9c4ee/.8'), (1, '#f4f9ff/.9')))
        p.line(f'M{x-w*.3:.0f} {y+4}L{x-w*.05:.0f} {y+h*.7:.0f}', '#ffffff', 2.2, 0.8)
        x += size * p.r.uniform(0.22, 0.6)


def drift(p, x, y, w, h, colours=SNOW):
    """a heap; x: centre, y: foot"""
    a = p.r.uniform(-0.14, 0.1) * w
    d = f'M{x-w/2:.0f} {y:.0f}C{x-w*.34:.0f} {y-h*.2:.0f} {x-w*.26+a:.0f} {y-h:.0f} {x+a:.0f} {y-h:.0f}S{x+w*.3:.0f} {y-h*.16:.0f} {x+w/2:.0f} {y:.0f}Q{x:.0f} {y+h*.3:.0f} {x-w/2:.0f} {y:.0f}Z'
    p.path(d, p.lin((0, colours[3]), (0.5, colours[2]), (1, f'{colours[1]}/0')))


def sunk(p, items, colours=SNOW, ground=1200):
    """snow in front of the feet of what stands there already"""
    for line in items.strip().splitlines():
        _, x, y, h, _, place = line.split()
        x, y, h = int(x), int(y), int(h)
        if place == 'on' and y > ground:
            for k in (-1, 0, 1):
                drift(p, x + k * h * 0.3 + p.r.uniform(-8, 8), y + p.r.uniform(5, 10), h * p.r.uniform(0.4, 0.6), 9 + h * 0.07, colours)


def snowy_fir(p, x, y, s, c='#24506a', colours=SNOW):
    """x, y: its foot"""
    p.path(oval(x + 20 * s, y, 150 * s, 20 * s), '#2c3c78', 'opacity=".5" filter="url(#b4)"')
    wood(p, box(x - 16 * s, y - 110 * s, 32 * s, 112 * s), '#4a3c4c', 'V', 0.3, False)
    for k in range(6):
        t = k / 5
        foot, half, h = y - (60 + 440 * t) * s, (186 * (1 - t) + 34) * s, (168 - 44 * t) * s
        tips = [(x + half * (j / 4 - 1), foot + (14 if j % 2 else -10) * s * (1.2 - t) + abs(j / 4 - 1) * -6 * s) for j in range(9)]
        d = poly([(x, foot - h), *tips[::-1]])
        with p.group(blur=4, op=0.5, move=(6 * s, 14 * s)):
            p.path(d, '#0c1a3a')
        p.path(d, p.lin((0, lt(c, 0.1)), (1, dk(c, 0.35)), to=(1, 0.5)))
        for _ in range(int(34 * (1.2 - t))):
            u, v = p.r.uniform(-1, 1), p.r.uniform(0.5, 1.06)
            p.path(leaf(x + u * half * v, foot - h * (1 - v), 30 * s, math.pi / 2 - u * 0.7, 0.16), mix(c, p.r.choice(('#5d8a9a', '#122c48')), p.r.random()))
        lobes = [(x + half * 0.86 * (j / 3 - 1), foot - h * (0.16 if j % 2 else 0.42) - h * 0.1 * (1 - abs(j / 3 - 1))) for j in range(7)]
        cap = f'M{x:.0f} {foot-h*1.06:.0f}L' + smooth(lobes[::-1])[1:] + 'Z'
        p.path(cap, p.lin((0, colours[3]), (0.5, colours[2]), (1, colours[0]), to=(0.8, 0.8)))


def bough(p, x, y, length, a, c='#24506a', colours=SNOW):
    """a branch of a fir, with snow on it; a: its direction in radians"""
    u, v = math.cos(a), math.sin(a)
    tip = x + u * length, y + v * length
    p.line(f'M{x:.0f} {y:.0f}L{tip[0]:.0f} {tip[1]:.0f}', '#4a3c4c', 11)
    needles = []
    for k in range(int(length / 7)):
        t = k * 7 / length
        for side in (-1, 1):
            needles.append((t, side, p.r.uniform(52, 84) * (1.15 - t * 0.6)))
    for t, side, n in needles:
        p.path(leaf(x + u * length * t, y + v * length * t, n, a + side * p.r.uniform(0.55, 0.95), 0.09), mix(c, p.r.choice(('#6f9ca4', '#122c48')), p.r.random()))
    for k in range(3, int(length / 60)):
        q = 1 - k * 60 / length
        w = 46 * q + 24
        X, Y = x + u * k * 60, y + v * k * 60 - 6
        p.path(oval(X + 3, Y + 6, w, w * 0.36), colours[0], 'opacity=".5"')
        p.path(oval(X, Y, w, w * 0.34), p.lin((0, colours[3]), (1, colours[1])))


def garland(p, x0, x1, y):
    """twigs of fir with berries, along a counter"""
    for _ in range(int((x1 - x0) / 3)):
        u = p.r.uniform(x0, x1)
        p.path(leaf(u, y + p.r.uniform(-9, 9), p.r.uniform(26, 44), p.r.uniform(0, 6.3), 0.12), mix('#1f4a3c', '#6d9a5c', p.r.random()))
    for _ in range(int((x1 - x0) / 26)):
        u, v = p.r.uniform(x0, x1), y + p.r.uniform(-11, 13)
        p.path(oval(u, v, 7, 7), p.rad((0, '#ffb0a0'), (0.4, '#d9403a'), (1, '#7a1c24'), at=(0.35, 0.3, 0.8)))
