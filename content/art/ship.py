"""The deck of a trading ship at noon: an octopus wants the catch, and the crew wants to keep it. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.relief import relief
from baking.stage import bake_scene

from eastern import VERMILION
from eyelids import blinking
from figures.brush import curve, ribbon
from furniture import planks
from lantern_kit import together
from townsfolk import LOOKS, arm, person, soft_cap, straw_hat

HORIZON = 742
EYE = 1366, 560
DECK = 1190  # where the deck ends at the bow
SEA = ('#0f5a74', '#1f8a98', '#58bdb8', '#c6efe2')
OAK, ROPE = '#9a6a44', '#d2ad74'
HATCH = dict(x=980, far=1404, near=1530, half=206)
SKIN, SUCKER = '#c85a94', '#ffd6dc'  # of the octopus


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


def dragon(p, x, y, s):
    """the carved head on the stem, which looks where they go"""
    gold, red = '#f2c04a', '#d8402e'
    with p.group(tf=f'translate({x},{y}) scale({s})'):
        for k in range(7):  # its mane
            t = k / 6
            u, v = -58 + 20 * math.sin(t * 3), -40 - 250 * t
            with relief(p, 44):
                p.path(ribbon([(u + 30, v, 56), (u - 34, v - 14, 46), (u - 84, v - 4 + 12 * (k % 2), 24), (u - 120, v - 34, 2)]), (gold, '#3f9a8c')[k % 2])
        neck = ribbon([(0, 30, 150), (-14, -90, 128), (-10, -190, 112), (30, -280, 104)])
        with relief(p, 130):
            p.path(neck, red)
        with p.group(clip=neck):
            for row in range(9):
                for k in range(-3, 4):
                    u, v = k * 34 + row % 2 * 17 - 6, 10 - row * 34
                    p.line(f'M{u-17} {v-10}Q{u} {v+20} {u+17} {v-10}', gold, 5, 0.85)
            for row in range(9):  # its throat
                p.line(f'M{30+row*1.5:.0f} {16-row*36}H120', '#ffe6a8', 22, 0.9)
        for dx, dy, c in ((24, 8, dk(gold, 0.25)), (0, 0, gold)):
            with relief(p, 34):
                p.path(ribbon([(14 + dx, -350 + dy, 38), (-40 + dx, -392 + dy, 30), (-104 + dx, -398 + dy, 22), (-130 + dx, -430 + dy, 3)]), c)
        with relief(p, 60):  # the jaw
            p.path(smooth([(20, -262), (90, -250), (170, -236), (214, -250), (196, -216), (120, -198), (50, -206)], True), dk(red, 0.12))
        p.path(smooth([(70, -280), (200, -270), (196, -244), (90, -246)], True), '#5a1420')
        p.path(oval(150, -256, 27, 27), p.rad((0, '#ffffff'), (0.5, '#e8f4f0'), (1, '#8ab4b8'), at=(0.35, 0.3, 0.8)))
        with relief(p, 110):
            p.path(smooth([(-44, -300), (-20, -362), (50, -376), (104, -344), (160, -336), (214, -352), (250, -326), (240, -288), (170, -282), (100, -272), (30, -262)], True), red)
        for u in (98, 124, 184, 208):
            p.path(poly(((u - 9, -284), (u + 9, -284), (u, -258))), '#fff6e0')
        with relief(p, 30):
            p.path(ribbon([(20, -352, 10), (60, -372, 34), (104, -352, 8)]), gold)
        p.path(oval(70, -330, 21, 19), '#fff6d8')
        p.path(oval(76, -329, 11, 13), '#1c1018')
        p.path(oval(72, -334, 4, 4), '#ffffff')
        p.path(oval(226, -330, 9, 7), '#6a1420')
        for d in ('M236 -312Q300 -330 318 -270T372 -250', 'M224 -296Q270 -280 280 -226T330 -190'):
            p.line(d, dk(gold, 0.35), 12)
            p.line(d, gold, 7)
        with relief(p, 40):
            for k in range(4):
                p.path(ribbon([(10 - k * 16, -250 + k * 14, 34), (-10 - k * 20, -214 + k * 22, 26), (-50 - k * 18, -196 + k * 26, 3)]), '#3f9a8c')


def sails_shade(p):
    """on the planks; between them the sun burns"""
    dark = '#4a2440'
    for corners, ribs in (((-420, 40, 980, 60), 6), ((2040, 0, 2600, 30), 4)):
        a, da, b, db = corners
        q = [at(a, DECK), at(b, DECK), at(b + db, 2090), at(a + da, 2090)]
        with p.group(blur=10, op=0.4):
            p.path(poly(q), dark)
        for k in range(1, ribs):  # light comes through where its cloth is mended
            y = DECK + 900 * (k / ribs) ** 1.6
            (x0, _), (x1, _) = at(a, y), at(b, y)
            with p.group(blur=4, op=0.2):
                p.path(poly(((x0, y), (x1, y + 4), (x1, y + 10 + k * 4), (x0, y + 6 + k * 4))), '#fff0c0')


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
    sails_shade(p)
    puddles(p)
    for side in (-1, 1):
        bulwark(p, side)
    bow(p)
    hatch(p, 'back')
    return p


def figurehead():
    p = Pic((1040, 360, 1780, 900), 77)
    for w, c in ((20, '#7a5230'), (13, '#c99a58'), (4, '#f4dca0')):  # a spar behind the sail, where somebody keeps a lookout
        p.line(f'M1060 {528-w*.2:.0f}L1212 {520-w*.2:.0f}', c, w)
    dragon(p, 1350, 836, 0.98)
    return p


def cleat(p, x, y, s=1.0):
    """where a rope ends"""
    for k in range(3):
        p.line(f'M{x-20*s:.0f} {y-8*s+k*7*s:.0f}L{x+20*s:.0f} {y+6*s-k*7*s:.0f}', dk(ROPE, 0.2 * (k % 2)), 9 * s)
    with relief(p, 24):
        p.path(ribbon([(x - 44 * s, y - 8 * s, 8 * s), (x - 20 * s, y, 17 * s), (x + 20 * s, y, 17 * s), (x + 44 * s, y - 8 * s, 8 * s)]), '#7a5238')
    rope(p, [(x - 8 * s, y + 6 * s), (x - 22 * s, y + 50 * s), (x + 6 * s, y + 84 * s), (x + 20 * s, y + 40 * s), (x + 4 * s, y + 8 * s)], 9 * s)


def hammock(p):
    """somebody sleeps through all of it"""
    a, b = (262, 1276), (610, 1236)
    p.path(oval(430, 1560, 200, 26), '#2a1420', 'opacity=".45" filter="url(#b10)"')
    for x, y, u, v in ((*a, 306, 1330), (*b, 570, 1300)):
        for k in (-1, 0, 1):
            rope(p, [(x, y), (u + k * 6, v + 10 + k * 16)], 6)
    with relief(p, 40):  # two feet and a hat
        for x, y, a in ((528, 1292, -12), (570, 1270, 10)):
            with p.group(tf=f'translate({x},{y}) rotate({a})'):
                p.path(smooth([(-18, 60), (-16, 10), (-22, -20), (0, -34), (22, -20), (16, 10), (18, 60)], True), '#e0aa84')
                for k, r in enumerate((9, 7, 6.5, 6, 5)):
                    p.path(oval(-17 + k * 9, -34 + k * 2.5, r, r * 1.1), '#e0aa84')
    with p.group(tf='translate(352,1340) rotate(-24) scale(.2)'):
        straw_hat(p)
    d = smooth([(296, 1326), (350, 1366), (440, 1384), (530, 1356), (580, 1290), (574, 1390), (520, 1462), (430, 1490), (340, 1454), (296, 1390)], True)
    with relief(p, 130):
        p.path(d, '#e8dcc0')
        with p.group(clip=d):
            for k in range(9):
                p.line(f'M{290+k*36} 1270Q{300+k*34} 1400 {330+k*24} 1500', '#3f7f9c', 12, 0.85)
    p.texture(d, 'cloth', 0.3)
    with relief(p, 30):
        for u, v, w in ((392, 1538, 9), (401, 1556, 9), (411, 1559, 9), (421, 1553, 8), (428, 1530, 9)):  # the last one is the thumb
            p.path(ribbon([(408, 1512, w + 2), (u, v - 16, w + 1), (u, v, w - 2)]), '#c98a64')
        p.path(ribbon([(400, 1380, 30), (392, 1440, 28), (402, 1496, 22), (407, 1518, 28), (408, 1534, 24)]), '#c98a64')


def rigging():
    p = Pic(seed=73)
    rope(p, [(2296, 640), (2470, 1010), (2610, 1400)], 10)
    cleat(p, 2612, 1410, 1.2)
    mast(p, 1760, 1016, 40, 120)
    sail(p, [(1700, 150), (2180, 60), (2300, 640), (1610, 700)], 5, '#e0b45c', 13)
    hatch(p, 'front')
    hammock(p)
    mast(p, 640, 1500, 84)
    p.path(oval(640, 1500, 74, 22), '#2a1a20', 'opacity=".5" filter="url(#b4)"')
    metal(p, box(590, 1440, 100, 26, 8), '#5a5458', (0, 1))
    sail(p, [(150, -60), (1010, -90), (1130, 830), (-60, 960)], 6, '#cc4a34', 20)
    rope(p, [(1120, 830), (1076, 930), (1010, 1046)], 9)
    cleat(p, 1008, 1050, 0.9)
    rope(p, [(30, 960), (110, 1190), (176, 1330)], 9)
    cleat(p, 178, 1338, 1.1)
    return p


# ================================================================ the guest from the sea
def tentacle(p, points, w0, side=1, w1=10):
    """side: where its suckers are, 1 on the right of its way"""
    line = curve(points, 12)
    n = len(line) - 1
    widths = [w0 + (w1 - w0) * (k / n) ** 0.8 for k in range(n + 1)]
    with relief(p, w0 * 1.1, 0.6, 0.6, '#3a1044', '#ffe0ea'):
        p.path(ribbon([(x, y, w) for (x, y), w in zip(line, widths)], 1), SKIN)
    inner = []
    for k, (x, y) in enumerate(line):
        (x0, y0), (x1, y1) = line[max(0, k - 1)], line[min(n, k + 1)]
        q = math.hypot(x1 - x0, y1 - y0) or 1
        inner.append((x - side * (y1 - y0) / q * widths[k] * 0.3, y + side * (x1 - x0) / q * widths[k] * 0.3, widths[k] * 0.36))
    p.path(ribbon(inner, 1), '#f2a0b4')
    due = 0
    for (x, y, w), (u, v, _) in zip(inner, inner[1:]):
        due -= math.hypot(u - x, v - y)
        if due <= 0 and w > 4:
            r = w * 0.5
            p.path(oval(x, y, r * 1.15, r), '#a83a6c')
            p.path(oval(x, y, r * 0.95, r * 0.8), SUCKER)
            p.path(oval(x, y, r * 0.4, r * 0.34), '#c85a80')
            due = r * 2.7


def octopus():
    p = Pic((1820, 640, W, 1500), 78)
    for x, y, s in ((2010, 1150, 0.5), (2590, 1400, 1.1)):
        splash(p, x, y, s)
    tentacle(p, [(2300, 1060), (2400, 960), (2500, 880), (2540, 760), (2470, 700), (2420, 750), (2450, 790)], 84, -1)
    body = smooth([(2010, 1180), (2000, 1060), (2040, 960), (2030, 850), (2110, 740), (2230, 716), (2340, 770), (2376, 880), (2330, 990), (2370, 1100), (2400, 1260), (2200, 1300)], True)
    with relief(p, 300, 0.6, 0.6, '#3a1044', '#ffe0ea'):
        p.path(body, p.lin((0, lt(SKIN, 0.2)), (0.6, SKIN), (1, dk(SKIN, 0.3))))
    with p.group(clip=body):
        for _ in range(46):
            x, y = p.r.uniform(2030, 2370), p.r.uniform(720, 860)
            s = p.r.uniform(5, 20)
            p.path(oval(x, y, s, s * 0.8), p.r.choice(('#a83a7c', '#e88ab4')), 'opacity=".6"')
    for x, s in ((2120, 1.0), (2266, 0.94)):  # it looks at what it is after
        with relief(p, 100, 0.5, 0.5, '#3a1044', '#ffe0ea'):
            p.path(oval(x, 926, 62 * s, 66 * s), lt(SKIN, 0.1))
        p.path(oval(x, 932, 47 * s, 48 * s), '#fff6d0')
        p.path(oval(x - 8, 946, 34 * s, 33 * s), '#e8a83c')
        p.path(box(x - 34 * s, 937, 52 * s, 20 * s, 10 * s), '#1c1018')
        p.path(oval(x - 20, 930, 8, 8), '#ffffff')
    for x, a in ((2120, -16), (2266, 16)):  # determined
        lid = f'M{x-62} {886+a}Q{x} {854} {x+62} {886-a}L{x+58} {910-a}Q{x} {896} {x-58} {910+a}Z'
        with relief(p, 40, 0.5, 0.4, '#3a1044', '#ffe0ea'):
            p.path(lid, dk(SKIN, 0.12))
    p.line('M2150 1010Q2190 1034 2246 1000', '#6a1848', 12)
    return p


OCTOPUS_BLINKS = blinking('octopus', (2064, 876, 2320, 988), ((2120, 934, 49, 50), (2266, 934, 46, 47)), SKIN)
AROUND_THE_BREAD = 2040, [(2230, 1260), (2130, 1050), (2030, 980), (1930, 1060), (1836, 1010), (1836, 900), (1910, 850), (1972, 890), (1930, 950)], 84, 1
ON_THE_NET = 2170, [(2330, 1330), (2250, 1110), (2170, 1040), (2090, 1120), (2080, 1300), (2170, 1430), (2270, 1530), (2290, 1640), (2200, 1660), (2170, 1590), (2220, 1560)], 100, -1, 1400


def over_rail(p, apex, points, w0, side, hidden=H):
    """an arm that comes up behind the rail and down in front of it; apex: where it turns; hidden: how far down the rail covers it"""
    rail = lambda x: EYE[1] + 1084 * (x - EYE[0]) / 1650
    with p.group(clip=poly(((1400, 500), (W + 60, 500), (W + 60, rail(W + 60)), (apex, rail(apex)), (apex, hidden), (W + 60, hidden), (W + 60, H), (1400, H)))):
        tentacle(p, points, w0, side)


def arms():
    p = Pic((1500, 760, W, 1760), 79)
    over_rail(p, *AROUND_THE_BREAD)
    over_rail(p, *ON_THE_NET)
    over_rail(p, 2560, [(2720, 1620), (2640, 1330), (2560, 1230), (2490, 1300), (2470, 1440), (2530, 1540), (2490, 1640), (2410, 1630), (2420, 1566)], 88, -1)
    return p


def grip():
    """the end of the arm that holds the net"""
    p = Pic((2040, 1380, 2460, 1740), 79)
    with p.group(clip=box(2100, 1420, 360, 320)):
        over_rail(p, *ON_THE_NET)
    return p


def bread_grip():
    p = Pic((1900, 840, 2040, 990), 79)
    with p.group(clip=poly(((1954, 850), (2040, 850), (2040, 990), (1900, 990), (1900, 930), (1936, 920)))):
        over_rail(p, *AROUND_THE_BREAD)
    return p


# ================================================================ the crew
def crew():
    """who has hold of the net, and who has hold of him"""
    p = Pic((840, 1180, 1660, H), 81)
    for x, y in ((1330, 1946), (1150, 1972)):
        p.path(oval(x + 20, y, 150, 20), '#2a1420', 'opacity=".5" filter="url(#b10)"')
    sailor = LOOKS['boatman'] | dict(robe='#f0e4c8', collar='#3f6a9c', sash='#d8483a', hat=soft_cap('#d8483a', '#fff0d0'), trousers='#3f6a9c')
    boy = LOOKS['girl'] | dict(robe='#4f9a8c', collar='#fff6e4', sash='#e8a83c', hat=soft_cap('#f6ecd8', '#e8a83c'), trousers='#6a4a5c', hair='#2a2024', style='crop', skin='#dca680')
    person(p, 1160, 1970, 0.25, boy, near=arm((330, -1060), (600, -1100), 'hold'), far=arm((300, -1110), (560, -1160), 'hold'), mood='laugh', nod=-6, turn=-16, sleeve=40)
    person(p, 1340, 1946, 0.31, sailor, near=arm((330, -1010), (610, -1080), 'hold'), far=arm((320, -1100), (560, -1150), 'hold'), mood='strain', nod=-4, turn=-13, sleeve=40)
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


NET = [(1486, 1580), (1640, 1600), (1820, 1570), (2040, 1530), (2260, 1560), (2400, 1640), (2390, 1740), (2200, 1800), (1960, 1822), (1720, 1800), (1560, 1700)]


def coil(p, x, y, w, rows, part):
    """a rope put away; its nearer half comes later"""
    for k in range(rows):
        v, r = y - k * 22, w / 2 * (1 - 0.02 * k)
        sweep = 1 if part == 'back' else 0
        arc = f'M{x-r:.0f} {v:.0f}A{r:.0f} {r*.34:.0f} 0 0 {sweep} {x+r:.0f} {v:.0f}'
        for width, tone, extra in ((30, dk(ROPE, 0.6), ''), (24, ROPE, ''), (17, lt(ROPE, 0.3), 'stroke-dasharray="9 10"')):
            p.line(arc, tone, width, 1, extra)


BOXES = (430, 1720, 360, 140), (2200, 1880, 400, 150)
CHEST = dict(x=1640, y=1390, w=260, h=120)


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
    coil(p, 700, 2000, 240, 3, 'back')
    return p


def near():
    p = Pic(seed=75)
    d = smooth(NET, True)
    p.path(d, '#2a1a28', 'opacity=".28" filter="url(#b10)"')
    net(p, d, (1440, 1500, 2440, 1840), 50, 8)
    rope(p, [(1500, 1590), (1470, 1600), (1400, 1640)], 18)
    for x, y in ((1610, 1740), (1780, 1808), (2090, 1816), (2330, 1772), (2400, 1690), (1930, 1548)):
        p.path(oval(x + 5, y + 9, 28, 20), '#2a1a28', 'opacity=".5"')
        p.path(oval(x, y, 26, 22), p.rad((0, '#f4b068'), (0.6, '#d9743c'), (1, '#7a3420'), at=(0.35, 0.3, 0.8)))
    for spot in BOXES:
        crate(p, *spot, '#c4925c', 'front')
    coil(p, 700, 2000, 240, 3, 'front')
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
eagle 2420 300 130 0 air
dodo 2620 226 130 0 ridge
canoe 1890 856 90 0 water
spouting-whale 2640 960 180 0 water
shark 2584 1132 130 0 water
dolphin 320 1120 180 0 air
mermaid 236 1190 120 0 bath
seal 520 1170 150 0 on
"""
DECK_ITEMS = """
rhinoceros 1156 994 120 0 on
camel 966 1016 140 0 on
leopard 1640 1012 104 0 on
kangaroo 1902 1012 140 0 on
rat 1400 1146 80 0 on
orangutan 1120 526 170 0 ridge
ring-buoy 1930 1166 96 0 wall
starfish 2120 1300 100 12 wall
giraffe 930 1522 330 0 on
zebra 1084 1524 200 0 on
accordion 722 1500 130 0 on
"""
CARGO_ITEMS = """
black-bird 880 226 110 0 ridge
flamingo 2060 198 140 0 ridge
t-shirt 250 738 130 0 nail
jeans 420 742 150 0 nail
ships-bell 640 1220 130 0 nail
world-map 1710 1384 90 0 on
telescope 1830 1382 100 0 on
porcelain-vase 1950 1480 150 0 on
treasure-chest 1600 1676 180 0 on
blowfish 1740 1730 140 0 flat
jellyfish 1880 1690 120 0 flat
anchor 2030 1770 160 0 flat
lobster 2310 1752 130 0 flat
pineapple 490 1776 180 0 on
banana 600 1756 120 0 on
coconut 680 1750 90 0 on
mango 744 1746 96 0 on
bottle-with-popping-cork 2270 1934 190 -8 on
cheese-wedge 2380 1928 110 0 on
crab 700 1980 110 0 on
"""
ARM_ITEMS = """
baguette-bread 1936 960 170 -30 air
"""
NEAR_ITEMS = """
broom 320 1650 240 -62 on
sponge 544 1590 70 0 on
bucket 610 1600 120 0 on
lemon 776 1880 70 0 on
lemon 2080 2010 76 0 on
lemon 302 1980 74 0 on
oyster 1640 1950 90 0 on
shrimp 1780 1950 90 0 flat
hammer 1960 1930 100 0 flat
bomb 2440 2036 120 0 on
"""
FRONT_ITEMS = """
turkey 130 1712 160 0 on
money-bag 2630 1786 120 0 on
"""
FOR_COINS = """
640 1270  2020 1270  2060 1330  580 1330
1230 1340  2100 1340  2480 1700  2480 2030  1230 2030
260 1700  560 1590  1230 1590  1230 2030  260 2030
"""
LAYERS = [
    (far, SEA_ITEMS), (octopus, ''), *OCTOPUS_BLINKS, (figurehead, ''), (ship, DECK_ITEMS, FOR_COINS), (rigging, ''), (cargo, CARGO_ITEMS), (arms, ARM_ITEMS), (near, NEAR_ITEMS), (together(bread_grip, grip), ''), (crew, ''), (front, FRONT_ITEMS),
]  # fmt: skip


def bake(folder):
    bake_scene(folder, 'ship', LAYERS, light)
