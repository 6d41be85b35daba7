"""The deck of a trading ship at noon: a wave has just washed over it. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.stage import bake_scene

from eastern import VERMILION
from furniture import planks

HORIZON = 742
EYE = 1366, 560
DECK = 1190  # where the deck ends at the bow
SEA = ('#0f5a74', '#1f8a98', '#58bdb8', '#c6efe2')
OAK, ROPE = '#9a6a44', '#d2ad74'
HATCH = dict(x=1300, far=1470, near=1610, half=230)


def at(x, y, up=0.0):
    """a point of the deck, given by where its plank meets the lower edge of the picture, and how high above it"""
    k = (y - EYE[1]) / (H - EYE[1])
    return EYE[0] + (x - EYE[0]) * k, y - up * k


def sky(p):
    r = p.r
    p.path(box(0, 0, W, 900), p.lin((0, '#3f95d0'), (0.5, '#93cde6'), (1, '#e6f6ee')))
    p.path(oval(1420, 60, 900, 640), p.rad((0, '#ffffff/.8'), (0.3, '#fffbe0/.4'), (1, '#fffbe0/0')))
    for x, y, s in ((1320, 700, 1.0), (1750, 690, 1.3), (2500, 700, 1.5), (2180, 560, 1.1), (1500, 420, 0.9), (2560, 330, 0.8), (200, 700, 1.2)):
        cloud(p, x, y, s, 10)


def karst(p, x, y, w, h, haze):
    """a pillar of limestone with trees on it; x: centre, y: waterline"""
    r = p.r
    c = mix('#9a9c94', '#cfe4e4', haze)
    left = [(x - w * (0.5 + 0.06 * math.sin(k * 2.1)) * (1 - 0.42 * (k / 6) ** 2), y - h * k / 6) for k in range(7)]
    right = [(x + w * (0.5 + 0.07 * math.sin(k * 1.7 + 1)) * (1 - 0.46 * (k / 6) ** 2), y - h * k / 6 * 0.97) for k in range(7)]
    d = smooth([*left, (x - w * 0.06, y - h * 1.06), *right[::-1]]) + 'Z'
    p.path(d, p.lin((0, lt(c, 0.4)), (0.45, c), (1, mix(dk(c, 0.35), '#cfe4e4', haze * 0.7)), to=(1, 0.2)))
    with p.group(clip=d):
        for _ in range(int(w / 7)):
            u = x + r.uniform(-0.5, 0.5) * w
            v = y - h * r.uniform(0.3, 1)
            p.line(f'M{u:.0f} {v:.0f}l{r.uniform(-6, 6):.0f} {h*.16:.0f}l{r.uniform(-6, 6):.0f} {h*.2:.0f}', r.choice((dk(c, 0.35), lt(c, 0.6))), w * 0.024, 0.5)
    p.texture(d, 'rough', 0.35 * (1 - haze))
    cols = tuple(mix(q, '#cfe6dc', haze * 0.85) for q in LEAVES)
    for k in range(int(6 + h / 44)):
        t = r.random() ** 0.7
        u, v = x + r.uniform(-0.42, 0.42) * w * (1 - 0.3 * t), y - h * (0.2 + 0.8 * t)
        foliage(p, [(u, v, w * r.uniform(0.07, 0.14), 0.7)], max(7, w * 0.035), cols, 0.9)
    foliage(p, [(x + a * w, y - h * b, w * 0.17, 0.7) for a, b in ((-0.2, 0.93), (0.18, 0.9), (0, 1.03))], max(7, w * 0.04), cols, 1)
    with p.group(blur=4):
        p.path(oval(x, y + 2, w * 0.62, 5 + w * 0.02), '#f4fff8', 'opacity=".85"')


def sea(p):
    r = p.r
    d = box(-20, HORIZON, W + 40, 1320)
    p.path(d, p.lin((0, '#bfe9e2'), (0.08, '#7fd0cc'), (0.3, '#2f9ca4'), (1, '#0f5a74')))
    y = HORIZON + 6
    while y < 1900:
        k = (y - HORIZON) / 1100
        for _ in range(int(30 - 16 * k)):
            x, w = r.uniform(-100, W + 100), 24 + 260 * k * r.uniform(0.5, 1.3)
            h = (2 + 44 * k) * r.uniform(0.5, 1.2)
            c = r.choice((SEA[0], SEA[1], SEA[2], SEA[2]))
            p.path(f'M{x-w:.0f} {y:.0f}Q{x-w*.3:.0f} {y-h*.5:.0f} {x:.0f} {y-h:.0f}Q{x+w*.4:.0f} {y-h*.4:.0f} {x+w:.0f} {y:.0f}Q{x:.0f} {y+h*.3:.0f} {x-w:.0f} {y:.0f}Z', p.lin((0, lt(c, 0.35)), (1, f'{c}/.0')), f'opacity="{r.uniform(.4,.8):.2f}"')
            if r.random() < 0.32:  # a white crest
                p.path(f'M{x-w*.36:.0f} {y-h*.62:.0f}Q{x-w*.1:.0f} {y-h*1.1:.0f} {x+w*.3:.0f} {y-h*.66:.0f}Q{x:.0f} {y-h*.72:.0f} {x-w*.36:.0f} {y-h*.62:.0f}Z', '#f6fffa', f'opacity="{r.uniform(.5,.95):.2f}"')
        y += 5 + 34 * k
    for _ in range(190):  # the sun on it
        k = r.random() ** 1.6
        p.path(oval(1420 + r.gauss(0, 60 + 240 * k), HORIZON + 6 + 400 * k, 4 + 20 * k, 1.4 + 2.6 * k), '#ffffff', f'opacity="{r.uniform(.4,.95):.2f}"')


def far():
    p = Pic((0, 0, W, 1540), 71)  # the deck hides the rest
    sky(p)
    for x, w, h, haze in ((1560, 190, 190, 0.8), (2360, 260, 300, 0.75), (980, 200, 170, 0.8), (60, 240, 250, 0.75)):
        karst(p, x, HORIZON + 4, w, h, haze)
    sea(p)
    for x, y, w, h, haze in ((2620, 800, 330, 560, 0.3), (2110, 786, 200, 330, 0.42), (1180, 770, 130, 200, 0.5)):
        karst(p, x, y, w, h, haze)
    splash(p, 2590, 1400, 1.1)
    return p


# ================================================================ the ship
def sail(p, corners, ribs, c, pole):
    """cloth between bamboo ribs that spread like a fan; corners: top left, top right, bottom right, bottom left"""
    a, b, e, f = corners
    u = lambda s, t: tuple((a[i] * (1 - s) + b[i] * s) * (1 - t) + (f[i] * (1 - s) + e[i] * s) * t for i in (0, 1))
    p.shadow(poly(corners), 24, 0.3, 40, 30)
    for k in range(ribs):
        t0, t1 = k / ribs, (k + 1) / ribs
        (x0, y0), (x1, y1), (x2, y2), (x3, y3) = u(0, t0), u(1, t0), u(1, t1), u(0, t1)
        swell = (y3 - y0) * 0.1
        d = f'M{x0:.0f} {y0:.0f}L{x1:.0f} {y1:.0f}Q{x1+swell:.0f} {(y1+y2)/2:.0f} {x2:.0f} {y2:.0f}Q{(x2+x3)/2:.0f} {(y2+y3)/2+swell:.0f} {x3:.0f} {y3:.0f}Q{x3-swell*1.6:.0f} {(y0+y3)/2:.0f} {x0:.0f} {y0:.0f}Z'
        tone = mix(c, lt(c, 0.4), 0.5 - 0.5 * k / ribs)
        p.path(d, p.lin((0, dk(tone, 0.3)), (0.18, lt(tone, 0.1)), (0.55, lt(tone, 0.42)), (1, dk(tone, 0.12))))
        with p.group(clip=d):
            for s in (0.16, 0.33, 0.5, 0.67, 0.84):  # seams, and folds beside them
                (m0, n0), (m1, n1) = u(s, t0), u(s, t1)
                p.line(f'M{m0:.0f} {n0:.0f}Q{(m0+m1)/2+10:.0f} {(n0+n1)/2:.0f} {m1:.0f} {n1:.0f}', dk(c, 0.4), 3, 0.5)
                p.line(f'M{m0+26:.0f} {n0:.0f}Q{(m0+m1)/2+40:.0f} {(n0+n1)/2:.0f} {m1+30:.0f} {n1:.0f}', dk(c, 0.5), 26, 0.14, 'filter="url(#b10)"')
        p.texture(d, 'cloth', 0.34)
    for s, t, size, tone in ((0.3, 0.31, 92, '#e0b070'), (0.66, 0.62, 110, '#c98a6a'), (0.12, 0.78, 80, '#d9c08c')):  # mended
        x, y = u(s, t)
        with p.group(tf=f'translate({x:.0f},{y:.0f}) rotate({p.r.uniform(-8, 8):.0f})'):
            p.path(box(0, 0, size, size * 0.8, 4), mix(c, tone, 0.6), 'opacity=".9"')
            p.line(box(6, 6, size - 12, size * 0.8 - 12), '#f6e6c4', 3, 0.7, 'stroke-dasharray="9 8"')
    for k in range(ribs + 1):
        (x0, y0), (x1, y1) = u(-0.015, k / ribs), u(1.015, k / ribs)
        w = pole if 0 < k < ribs else pole * 1.5
        p.line(f'M{x0:.0f} {y0+w*.7:.0f}L{x1:.0f} {y1+w*.7:.0f}', '#3c1c1c', w, 0.4, 'filter="url(#b4)"')
        for width, tone in ((w, '#7a5230'), (w * 0.66, '#c99a58'), (w * 0.22, '#f4dca0')):
            p.line(f'M{x0:.0f} {y0-(w-width)*.3:.0f}L{x1:.0f} {y1-(w-width)*.3:.0f}', tone, width)
        for s in range(1, 9):
            x, y = u(s / 9, k / ribs)
            p.line(f'M{x:.0f} {y-w*.5:.0f}v{w:.0f}', '#6a4428', 3, 0.7)


def mast(p, x, foot, w, top=-20):
    d = poly(((x - w / 2, foot), (x - w * 0.4, top), (x + w * 0.4, top), (x + w / 2, foot)))
    p.shadow(d, 10, 0.4, 18, 0)
    wood(p, d, '#a8744a', 'V')
    for y in range(int(top) + 160, int(foot) - 60, 250):
        for k in range(4):
            p.line(f'M{x-w*.5:.0f} {y+k*11}Q{x:.0f} {y+k*11+9} {x+w*.5:.0f} {y+k*11-2}', dk(ROPE, 0.3), 12)
            p.line(f'M{x-w*.5:.0f} {y+k*11-2}Q{x:.0f} {y+k*11+7} {x+w*.5:.0f} {y+k*11-4}', lt(ROPE, 0.2), 6)


def rope(p, points, w=9):
    d = smooth(points)
    with p.group(move=(5, 9)):
        p.line(d, '#2a1a20', w, 0.3, 'filter="url(#b2)"')
    p.line(d, dk(ROPE, 0.45), w)
    p.line(d, lt(ROPE, 0.1), w * 0.62, 1, f'stroke-dasharray="{w*1.1:.0f} {w*.5:.0f}"')


def bulwark(p, side):
    """the boards along the deck, red on top; side: -1 left, 1 right"""
    edge = EYE[0] + side * 1566
    far_foot, near_foot = at(edge, DECK), at(edge, 2120)
    far_top, near_top = at(edge, DECK, 420), at(edge, 2120, 420)
    d = poly((far_foot, near_foot, near_top, far_top))
    p.shadow(poly((far_foot, near_foot, (near_foot[0] - side * 170, near_foot[1]), (far_foot[0] - side * 50, far_foot[1]))), 24, 0.4, 0, 0)
    p.path(d, p.lin((0, lt(OAK, 0.25)), (1, dk(OAK, 0.3))))
    with p.group(clip=d):
        for k in range(1, 6):
            a, b = at(edge, DECK, 70 * k), at(edge, 2120, 70 * k)
            p.line(poly((a, b), False), '#3c2018', 5, 0.7)
            p.line(poly(((a[0], a[1] + 5), (b[0], b[1] + 7)), False), '#ffd9a0', 2.5, 0.4)
    p.texture(d, 'grainH', 0.45)
    for k in range(9):
        y = DECK + 20 + (2100 - DECK) * (k / 8) ** 1.5
        s = (y - EYE[1]) / (H - EYE[1])
        (x, foot), (_, top) = at(edge, y), at(edge, y, 430)
        wood(p, box(x - 26 * s, top, 52 * s, foot - top, 3), dk(VERMILION, 0.22), 'V', 0.4)
    a, b = at(edge, DECK, 448), at(edge, 2120, 448)
    c, e = at(edge + side * 84, DECK, 404), at(edge + side * 84, 2120, 404)
    f, g = at(edge - side * 56, DECK, 404), at(edge - side * 56, 2120, 404)
    rail = poly((c, e, g, f))
    p.shadow(rail, 10, 0.5, 0, 22)
    p.path(rail, p.lin((0, lt(VERMILION, 0.25)), (1, VERMILION)))
    p.texture(rail, 'grainH', 0.35)
    p.path(poly((f, g, (g[0], g[1] + 34), (f[0], f[1] + 13))), dk(VERMILION, 0.45))
    p.line(poly((f, g), False), lt(VERMILION, 0.6), 4, 0.8)


def bow(p):
    """a higher deck with steps, which runs out to the stem"""
    (x0, _), (x1, _) = at(EYE[0] - 1566, DECK), at(EYE[0] + 1566, DECK)
    top = 1030
    floor = f'M{x0} {top}Q{x0+240} {top-110} 1366 {top-170}Q{x1-240} {top-110} {x1} {top}Z'
    p.path(floor, p.lin((0, '#e6c08c'), (1, '#b98a5c')))
    with p.group(clip=floor):
        for k in range(-12, 13):
            p.line(f'M{1366+k*58} {top}L{1366+k*24} {top-180}', '#5a3424', 3, 0.6)
    p.texture(floor, 'grainV', 0.3)
    for side in (-1, 1):
        edge = [(1366 + side * 640, top - 96), (1366 + side * 420, top - 156), (1366 + side * 200, top - 200), (1366, top - 250)]
        foot = [(1366 + side * 653, top), (1366 + side * 430, top - 84), (1366 + side * 210, top - 134), (1366, top - 166)]
        d = smooth(edge) + 'L' + smooth(foot[::-1])[1:] + 'Z'
        p.path(d, p.lin((0, lt(OAK, 0.1)), (1, dk(OAK, 0.25))))
        p.texture(d, 'grainH', 0.4)
        for width, tone, dy in ((26, dk(VERMILION, 0.4), 7), (20, VERMILION, 0), (5, lt(VERMILION, 0.6), -7)):
            p.line(smooth([(x, y + dy) for x, y in edge]), tone, width)
    stem = smooth([(1366, top - 180), (1366, top - 260), (1380, top - 330), (1440, top - 376)])
    for width, tone in ((46, dk(VERMILION, 0.4)), (36, VERMILION), (8, lt(VERMILION, 0.5))):
        p.line(stem, tone, width)
    p.path(oval(1448, top - 380, 32, 32), p.rad((0, '#fff3c0'), (0.5, '#e8b450'), (1, '#8a5a20'), at=(0.35, 0.3, 0.8)))
    # the wall towards the main deck
    wall = box(x0, top, x1 - x0, DECK - top)
    boards(p, wall, x0, x1, '#a8744c', 66, y=(top, DECK), vary=0.14)
    p.path(wall, p.lin((0, '#1c1020/.5'), (0.35, '#1c1020/.05'), (1, '#1c1020/.3')))
    for x in (880, 1060, 1660, 1850):  # portholes
        p.path(oval(x, 1112, 36, 36), p.lin((0, '#f4d890'), (1, '#8a5a28')))
        p.path(oval(x, 1112, 25, 25), p.rad((0, '#5a8a9a'), (1, '#16303c'), at=(0.4, 0.3, 0.8)))
    wood(p, box(x0 - 6, top - 14, x1 - x0 + 12, 30, 4), VERMILION)
    for k in range(4):
        y = DECK + 6 - k * 42
        wood(p, box(1270 - (3 - k) * 8, y - 42, 192 + (3 - k) * 16, 44), mix('#d2a070', '#a8744c', k / 4))
        p.path(box(1270 - (3 - k) * 8, y - 42, 192 + (3 - k) * 16, 8), '#f6d8a8', 'opacity=".7"')


def puddles(p):
    """the sky lies in them"""
    r = p.r
    for x, y, w in ((790, 1590, 170), (1830, 1420, 190), (1640, 1880, 300), (1050, 1320, 120)):
        n, d = 11, ''
        for u, v, q in ((x, y, w), (x + w * 0.9, y + w * 0.13, w * 0.36), (x - w * 1.05, y + w * 0.06, w * 0.2)):
            edge = [(u + q * math.cos(k * 2 * math.pi / n) * r.uniform(0.72, 1.12), v + q * 0.22 * math.sin(k * 2 * math.pi / n) * r.uniform(0.7, 1.2)) for k in range(n)]
            d += smooth(edge, True)
        p.path(d, '#5a3420', 'opacity=".5" filter="url(#b10)"')
        p.path(d, p.lin((0, '#fdfefc'), (0.35, '#b9e2ec'), (1, '#6fb0c4')), 'opacity=".62"')
        for _ in range(12):
            u, v, q = x + r.gauss(0, w * 0.9), y + r.gauss(0, w * 0.2), r.uniform(3, 9)
            p.path(oval(u, v, q, q * 0.5), '#eefafc', 'opacity=".75"')


def splash(p, x, y, s):
    """a wave breaks over the side; x, y: where it comes from"""
    r, drops = p.r, []
    for _ in range(240):
        t, a = r.random(), r.gauss(-1.62, 0.46)
        q = 330 * t**0.7 * s * (1 - 0.4 * abs(a + 1.62))
        drops.append((t, x + math.cos(a) * q, y + math.sin(a) * q + 90 * t * t * abs(a + 1.62) * s, (62 * (1 - t) ** 1.3 + 5) * r.uniform(0.6, 1.2) * s))
    with p.group(blur=10, op=0.7):
        for t, u, v, q in drops[:60]:
            p.path(oval(u, v, q * 1.5, q * 1.5), '#d9f6f2')
    for t, u, v, q in sorted(drops, reverse=True):
        tone = r.choice(('#8fd6d2', '#c6eeea', '#ffffff', '#ffffff'))
        p.path(oval(u, v, q, q * 0.92), p.rad((0, '#ffffff/.95'), (0.6, f'{tone}/.75'), (1, f'{tone}/{0.1 if q > 14 else 0.7}'), at=(0.38, 0.32, 0.7)))


def hatch(p, part):
    """the way down to the cargo"""
    x, far_y, near_y, half = HATCH.values()
    a, b = half * 0.86, half
    if part == 'back':
        hole = poly(((x - a, far_y), (x + a, far_y), (x + b, near_y), (x - b, near_y)))
        p.shadow(poly(((x - a - 30, far_y - 40), (x + a + 30, far_y - 40), (x + b + 50, near_y + 30), (x - b - 30, near_y + 30))), 10, 0.6, 12, 12)
        wood(p, poly(((x - a - 26, far_y - 58), (x + a + 26, far_y - 58), (x + b + 34, near_y - 40), (x - b - 34, near_y - 40))), '#b98050')
        p.path(hole, p.lin((0, '#1c1014'), (1, '#4a2c24')))
        p.path(poly(((x - a, far_y - 40), (x + a, far_y - 40), (x + a, far_y + 30), (x - a, far_y + 30))), p.lin((0, '#6a4430'), (1, '#2a1614')))
        for k in (-30, 60):
            wood(p, poly(((x + k, far_y - 30), (x + k + 16, far_y - 30), (x + k + 20, near_y), (x + k, near_y))), '#8a5c3c', 'V')
        return
    for side in (-1, 1):
        d = poly(((x + side * a, far_y - 58), (x + side * (a + 28), far_y - 58), (x + side * (b + 36), near_y - 44), (x + side * b, near_y - 44)))
        wood(p, d, '#c99460')
    wood(p, box(x - b - 38, near_y - 46, 2 * b + 76, 76, 5), '#b27a4c')
    p.path(box(x - b - 38, near_y - 46, 2 * b + 76, 12, 5), '#f0cc98')
    for k in (-b - 14, b + 14):
        p.path(oval(x + k, near_y - 6, 9, 9), p.rad((0, '#f4e0b0'), (1, '#6a5038')))


def ship():
    p = Pic(seed=72)
    with p.group(clip=poly((at(-200, DECK - 6), at(2932, DECK - 6), at(2932, 2120), at(-200, 2120)))):
        planks(p, DECK - 6, EYE, ('#e2b47e', '#c99664', '#f4d4a4'))
    with p.group(blur=24):  # the sun falls between the sails
        p.path(poly((at(1030, DECK), at(1900, DECK), at(2260, 2080), at(1240, 2080))), '#fff4c8', 'opacity=".42"')
    puddles(p)
    for side in (-1, 1):
        bulwark(p, side)
    bow(p)
    hatch(p, 'back')
    return p


def rigging():
    p = Pic(seed=73)
    rope(p, [(1990, 150), (2260, 620), (2420, 1260)], 10)
    mast(p, 1760, 1016, 40, 120)
    sail(p, [(1700, 150), (2180, 60), (2300, 640), (1610, 700)], 5, '#e0b45c', 13)
    hatch(p, 'front')
    mast(p, 640, 1500, 84)
    p.path(oval(640, 1500, 74, 22), '#2a1a20', 'opacity=".5" filter="url(#b4)"')
    metal(p, box(590, 1440, 100, 26, 8), '#5a5458', (0, 1))
    sail(p, [(150, -60), (1010, -90), (1130, 830), (-60, 960)], 6, '#cc4a34', 20)
    for x0, y0, x1, y1 in ((1120, 830, 1010, 1250), (1060, 440, 1010, 1250), (30, 960, 250, 1420)):
        rope(p, [(x0, y0), ((x0 + x1) / 2 + 26, (y0 + y1) / 2), (x1, y1)], 9)
    return p


def net(p, d, area, gap=44, w=7):
    """hangs over what lies below it"""
    x0, y0, x1, y1 = area
    with p.group(clip=d):
        for lean in (-1, 1):
            x = x0 - (y1 - y0)
            while x < x1 + (y1 - y0):
                a = x if lean > 0 else x + (y1 - y0)
                curve = f'M{a:.0f} {y0}Q{a+lean*(y1-y0)*.62:.0f} {y0+(y1-y0)*.45:.0f} {a+lean*(y1-y0):.0f} {y1}'
                p.line(curve, dk(ROPE, 0.6), w)
                p.line(curve, lt(ROPE, 0.12), w * 0.5)
                x += gap
    p.line(d, dk(ROPE, 0.5), 14)
    p.line(d, lt(ROPE, 0.15), 8, 1, 'stroke-dasharray="14 6"')


NET = [(1960, 1300), (2110, 1320), (2300, 1420), (2390, 1560), (2330, 1650), (2150, 1640), (1990, 1560), (1920, 1430)]


def coil(p, x, y, w, rows, part):
    """a rope put away; its nearer half comes later"""
    for k in range(rows):
        v, r = y - k * 22, w / 2 * (1 - 0.02 * k)
        sweep = 1 if part == 'back' else 0
        arc = f'M{x-r:.0f} {v:.0f}A{r:.0f} {r*.34:.0f} 0 0 {sweep} {x+r:.0f} {v:.0f}'
        for width, tone, extra in ((30, dk(ROPE, 0.6), ''), (24, ROPE, ''), (17, lt(ROPE, 0.3), 'stroke-dasharray="9 10"')):
            p.line(arc, tone, width, 1, extra)


BOXES = (430, 1690, 360, 140), (2180, 1830, 400, 150)
CHEST = dict(x=1700, y=1400, w=260, h=120)


def cargo():
    p = Pic(seed=74)
    x, y, w, h = CHEST.values()
    p.shadow(oval(x + w / 2 + 20, y + h, w * 0.6, 20), 10, 0.6, 0, 4)
    top = poly(((x + 24, y - 52), (x + w - 24, y - 52), (x + w, y), (x, y)))
    wood(p, box(x, y, w, h, 4), '#8a5c40')
    p.path(top, p.lin((0, '#c99a6c'), (1, '#e2b888')))
    p.texture(top, 'grainH', 0.5)
    for k in (0.12, 0.82):
        metal(p, box(x + w * k, y, 18, h), '#b08a4a')
    for spot in BOXES:
        crate(p, *spot, '#c4925c')
    coil(p, 1010, 1870, 260, 3, 'back')
    return p


def near():
    p = Pic(seed=75)
    net(p, smooth(NET, True), (1880, 1270, 2420, 1680))
    for x, y in ((1930, 1430), (2040, 1600), (2230, 1650), (2385, 1560), (2210, 1365)):
        p.path(oval(x, y, 26, 22), p.rad((0, '#f4b068'), (0.6, '#d9743c'), (1, '#7a3420'), at=(0.35, 0.3, 0.8)))
    for spot in BOXES:
        crate(p, *spot, '#c4925c', 'front')
    coil(p, 1010, 1870, 260, 3, 'front')
    rope(p, [(1120, 1900), (1230, 1930), (1340, 1900), (1420, 1950), (1400, 2060)], 22)
    return p


def front():
    p = Pic(seed=76)
    barrel(p, 120, 2090, 330, 400, '#a4704a')
    barrel(p, 2650, 2110, 320, 350, '#a4704a')
    return p


def light():
    p = Pic(seed=1)
    p.path(box(0, 0, W, H), p.lin((0, '#fff8e0/.10'), (1, '#fff8e0/.02')))
    p.path(oval(1420, 200, 1100, 800), p.rad((0, '#fffbe0/.22'), (1, '#fffbe0/0')))
    return p


SEA_ITEMS = """
eagle 1340 330 120 0 air
dodo 2620 226 130 0 ridge
canoe 2250 892 90 0 water
spouting-whale 2420 1050 200 0 water
shark 2180 1130 120 0 water
dolphin 240 1130 180 0 air
mermaid 470 1090 130 0 bath
octopus 2330 1262 150 0 on
seal 372 1290 150 0 on
"""
DECK_ITEMS = """
rhinoceros 1110 994 120 0 on
camel 1000 1016 140 0 on
leopard 1660 1012 104 0 on
kangaroo 1800 1020 130 0 on
rat 1400 1146 80 0 on
orangutan 1126 560 170 0 air
ring-buoy 1960 1166 100 0 wall
giraffe 1200 1632 330 0 on
zebra 1400 1628 200 0 on
accordion 710 1500 130 0 on
"""
CARGO_ITEMS = """
black-bird 880 226 110 0 ridge
flamingo 2060 198 140 0 ridge
t-shirt 250 738 130 0 nail
jeans 420 742 150 0 nail
world-map 1776 1394 90 0 on
telescope 1900 1392 100 0 on
blowfish 2070 1470 140 0 flat
jellyfish 2060 1600 130 0 flat
anchor 2200 1560 150 0 flat
lobster 2310 1600 130 0 flat
pineapple 490 1730 180 0 on
banana 600 1716 120 0 on
coconut 680 1720 90 0 on
mango 750 1716 96 0 on
bottle-with-popping-cork 2240 1880 190 -8 on
cheese-wedge 2340 1866 110 0 on
baguette-bread 2440 1880 180 0 on
crab 1010 1850 110 0 on
"""
NEAR_ITEMS = """
broom 330 1800 260 12 on
bucket 860 1580 130 0 on
sponge 760 1620 74 0 on
lemon 860 1790 70 0 on
lemon 830 1990 76 0 on
lemon 590 1900 74 0 on
oyster 1640 1880 90 0 on
shrimp 1760 1930 90 0 flat
treasure-chest 1800 1660 190 0 on
hammer 1420 1730 100 0 flat
bomb 2430 2030 130 0 on
"""
FRONT_ITEMS = """
turkey 130 1712 160 0 on
money-bag 2630 1786 120 0 on
"""
LAYERS = [(far, SEA_ITEMS), (ship, DECK_ITEMS), (rigging, ''), (cargo, CARGO_ITEMS), (near, NEAR_ITEMS), (front, FRONT_ITEMS)]


def bake(folder):
    bake_scene(folder, 'ship', LAYERS, light)
