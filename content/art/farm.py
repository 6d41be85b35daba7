"""Countryside: a farmyard by a lake, afternoon. The sheepdog wants the picnic's blanket. Pictures from back to front; the items stand between them."""
import math

from baking.paint import *
from baking.stage import Piece, bake_scene

from fair_folk import SIT, folk
from farm_folk import BOY, GIRL, sheepdog, sheepdog_tail
from figures.brush import ribbon
from townsfolk import arm

EYE = 640  # horizon, also the far shore of the lake


def back():
    p = Pic(seed=5)
    r = p.r
    # ---- sky
    p.path(box(0, 0, W, 720), p.lin((0, '#79b4d3'), (0.45, '#abd3dc'), (0.75, '#e6e6c9'), (1, '#fae3b4')))
    with p.group(blur=60):
        p.path(oval(980, 560, 620, 210), '#ffeab4', 'opacity=".75"')
    for x, y, s in ((1060, 250, 0.95), (1560, 150, 0.7), (1330, 420, 0.55), (930, 120, 0.5), (1640, 470, 0.5)):
        cloud(p, x, y, s)
    # ---- far hills with fields, woods and one more row of hills
    hill(p, [(-20, 560), (300, 470), (620, 520), (900, 440), (1250, 520), (1600, 455), (2000, 520), (2752, 470)], '#9dbcc0', 700)
    d = hill(p, [(-20, 600), (340, 560), (700, 585), (1010, 520), (1330, 575), (1700, 540), (2752, 560)], '#9fbd92', 700)
    with p.group(clip=d):
        for x, y, w, h, c in (
            (1120, 548, 170, 40, '#d9cf85'),
            (1290, 566, 150, 34, '#b9cf86'),
            (860, 560, 190, 36, '#cfd48d'),
            (1480, 566, 200, 40, '#e0cf86'),
            (640, 586, 160, 26, '#b6c983'),
        ):
            q = poly(((x, y), (x + w, y + 8), (x + w * 1.15, y + h), (x - w * 0.1, y + h * 0.9)))
            p.path(q, c)
            with p.group(clip=q):
                for k in range(12):
                    p.line(f'M{x+k*w/9-20:.0f} {y-4}l-26 {h+10}', dk(c, 0.3), 2, 0.4)
    foliage(p, [(x, 634 + r.uniform(-6, 4), r.uniform(16, 34), 0.8) for x in range(-10, 1820, 26)], 9, FAR, 1)
    foliage(
        p,
        [
            (x, 640 + r.uniform(-6, 4), r.uniform(22, 46), 0.8)
            for x in (620, 660, 705, 1180, 1215, 1500, 1545, 1590, 1640, 1680, 1720)
        ],
        11,
        FAR,
        1,
    )
    # a white chapel on the far shore
    for q, c in (
        (box(1292, 592, 58, 50), '#f3ead6'),
        (box(1276, 560, 24, 82), '#fbf4e2'),
        (poly(((1272, 562), (1288, 520), (1304, 562))), '#a86a58'),
        (poly(((1298, 594), (1312, 570), (1346, 570), (1356, 594))), '#b5745f'),
    ):
        p.path(q, p.lin((0, c), (1, dk(c, 0.14)), to=(1, 0)))
    for x in (1308, 1328):
        p.path(box(x, 608, 9, 20, 4), '#7d8f9a')
    # ---- lake: reflection first, then ripples
    lake = 'M0 648H1900V940Q1500 900 1150 960T560 1010T0 1060Z'
    p.path(lake, p.lin((0, '#e9e4c2'), (0.2, '#b5d3cc'), (0.6, '#6caab5'), (1, '#3f8396')))
    with p.group(clip=lake):
        with p.group(blur=4, op=0.5, tf='translate(0,1296) scale(1,-1)'):
            for x in range(-10, 1820, 24):
                p.path(oval(x, 634, 24, r.uniform(20, 46)), '#4f7f72')
            p.path(box(1276, 560, 24, 82), '#fbf4e2')
        for _ in range(420):
            k = r.random() ** 1.5
            y = 654 + k * 400
            w = 14 + k * 130 * r.random()
            p.path(
                oval(r.uniform(0, 1850), y, w, 1.2 + k * 2.6),
                r.choice(('#fdf6d8', '#d9eee6', '#ffffff', '#2f7488', '#2f7488')),
                f'opacity="{r.uniform(.2,.55):.2f}"',
            )
        for _ in range(260):
            k = r.random()
            y = 652 + k * 330
            p.path(oval(985 + r.gauss(0, 30 + k * 110), y, 5 + k * 16, 1.4 + k * 2), '#fffbe4', f'opacity="{r.uniform(.5,1):.2f}"')
        p.texture(lake, 'ripple', 0.5)
    # ---- meadow
    shore = [(-20, 1020), (300, 1000), (620, 972), (900, 950), (1180, 922), (1500, 892), (1800, 880), (2752, 880)]
    ground = smooth(shore) + f'L{W+20} {H}L-20 {H}Z'
    with p.group(blur=4, op=0.6, move=(0, -8)):
        p.line(smooth(shore), '#e8d9a4', 16)
    meadow(p, ground)
    with p.group(clip=ground, blur=10, op=0.35, move=(0, 10)):
        p.line(smooth(shore), '#4f6b34', 18)
    # ---- path from the barn door to the viewer
    left = [(2010, 1196), (1880, 1300), (1640, 1450), (1400, 1640), (1250, 1850), (1180, 2070)]
    right = [(2400, 1196), (2330, 1300), (2120, 1450), (1930, 1640), (1860, 1850), (1900, 2070)]
    on_road = path(p, left, right)
    top = lambda x: next(
        (a[1] + (b[1] - a[1]) * (x - a[0]) / (b[0] - a[0]) for a, b in zip(shore, shore[1:]) if a[0] <= x <= b[0]), 880
    )
    turf(p, lambda x, y: y > top(x) + 2 and (not on_road(x, y) or r.random() < 0.035), 885, 2060, 7000)
    verge(p, left)
    verge(p, right)
    for _ in range(420):
        y = 1000 + 1040 * r.random()
        x = r.uniform(0, W)
        if y > top(x) + 20 and not on_road(x, y):
            flower(p, x, y, 3 + 9 * (y - 950) / 1100, r.choice(('#fff6e4', '#fff6e4', '#f5d35c', '#e9a0b0')), petals=5)
    jetty(p)
    boat(p, 'back')
    foliage(p, [(2700, 900, 120), (2740, 800, 130), (2690, 740, 100), (2735, 640, 130), (2690, 560, 110), (2740, 470, 110)], 26, gloom=0.2)
    barn(p)
    return p


def jetty(p):
    """planks into the lake, a rowing boat beside them"""
    q = ((700, 800), (800, 800), (970, 978), (790, 988))
    at = lambda u, v: (
        q[0][0] * (1 - u) * (1 - v) + q[1][0] * u * (1 - v) + q[2][0] * u * v + q[3][0] * (1 - u) * v,
        q[0][1] * (1 - v) + q[3][1] * v,
    )
    with p.group(blur=4, op=0.5):
        p.path(poly([(x - 12, y + 34) for x, y in q]), '#1d4a5a')
    for x, y, h in ((704, 800, 44), (800, 800, 44), (742, 896, 66), (886, 894, 66)):
        wood(p, box(x - 8, y - h * 0.7, 16, h * 1.5, 5), '#7d6248', 'V')
    for k in range(11):
        v0, v1 = (k / 11) ** 1.25, ((k + 1) / 11) ** 1.25
        d = poly((at(-0.03, v0), at(1.03, v0), at(1.03, v1 - 0.012), at(-0.03, v1 - 0.012)))
        wood(p, d, mix('#b08a62', '#8a6a4c', p.r.random()), 'H', 0.5)
    for x, y, h in ((742, 896, 60), (886, 894, 60)):
        wood(p, box(x - 9, y - h, 18, h + 4, 5), '#8f7050', 'V')


def boat(p, part):
    """part 'back': inside; 'front': the near side, which hides what sits in the boat"""
    x, y = 1050, 872
    if part == 'back':
        with p.group(blur=4, op=0.5):
            p.path(oval(x + 4, y + 52, 140, 14), '#163f50')
        p.path(f'M{x-152} {y-10}Q{x} {y-36} {x+140} {y-6}Q{x} {y+34} {x-152} {y-10}Z', '#5a3a28')
        wood(p, poly(((x - 60, y - 18), (x - 26, y - 20), (x - 20, y + 12), (x - 60, y + 10))), '#b9875a')
        wood(p, poly(((x + 52, y - 18), (x + 84, y - 14), (x + 80, y + 8), (x + 52, y + 12))), '#b9875a')
    else:
        d = f'M{x-156} {y-14}Q{x} {y+34} {x+144} {y-10}Q{x+128} {y+44} {x+92} {y+54}H{x-88}Q{x-136} {y+36} {x-156} {y-14}Z'
        p.path(d, p.lin((0, '#f4ecd8'), (0.35, '#3f8a94'), (1, '#265862')))
        p.texture(d, 'grainH', 0.4)
        p.line(f'M{x-156} {y-14}Q{x} {y+34} {x+144} {y-10}', '#f6efdd', 9)
        p.line(f'M{x-154} {y-8}Q{x} {y+42} {x+142} {y-4}', '#173b44', 3, 0.5)
        p.line(f'M{x-142} {y+12}Q{x} {y+56} {x+134} {y+16}', '#1d4a54', 3, 0.5)
        p.line(f'M{x-120} {y+52}H{x+112}', '#eef7ee', 4, 0.7)


def barn(p):
    r = p.r
    X0, X1, CX, BASE, EAVE, BRK, PEAK = 1748, 2652, 2200, 1204, 566, 262, 92
    red, white = '#a84a3a', '#efe4cf'
    wall = [(X0, BASE), (X0, EAVE), (CX - 262, BRK), (CX, PEAK + 20), (CX + 262, BRK), (X1, EAVE), (X1, BASE)]
    K = 0.80
    p.shadow(poly([(X0 + 40, BASE + 8), (W + 40, BASE + 8), (W + 40, BASE + 70), (X0 + 190, BASE + 70)]), 10, 0.5, 0, 0)
    # side wall and roof, seen from the middle of the scene
    s = [(X0, BASE), (X0, EAVE), into((X0, EAVE), K), into((X0, BASE), K)]
    p.path(poly(s), p.lin((0, dk(red, 0.3)), (0.25, lt(red, 0.16)), (1, red)))
    p.texture(poly(s), 'grainV', 0.5)
    for k in range(1, 7):
        q = 1 - (1 - K) * k / 7
        p.line(poly([into((X0, EAVE), q), into((X0, BASE), q)], False), '#3a1512', 3, 0.6)
    shingles(
        p, into((CX - 262, BRK), K), (CX - 268, BRK - 10), (X0 - 44, EAVE + 22), into((X0 - 44, EAVE + 22), K), '#8a6a5c', 10, 5
    )
    # front
    w = poly(wall)
    boards(p, w, X0, X1, red, 46, y=(60, BASE))
    p.path(w, p.lin((0, '#ffd9a0/.16'), (0.5, '#ffd9a0/.05'), (1, '#1c1020/.34'), to=(0.7, 1)))
    beam = lambda x, y, w, h, g='H': (p.shadow(box(x, y, w, h), 4, 0.5, 6, 9), wood(p, box(x, y, w, h, 2), white, g, 0.28))
    beam(X0, EAVE, 26, BASE - EAVE, 'V')
    beam(X1 - 26, EAVE, 26, BASE - EAVE, 'V')
    beam(X0 + 20, 628, X1 - X0 - 40, 26)
    # hay loft
    lx, lw, ly, lb = 2060, 280, 292, 512
    hole = box(lx, ly, lw, lb - ly)
    p.path(hole, p.lin((0, '#1d0f12'), (1, '#4a2a1c')))
    boards(p, hole, lx, lx + lw, '#4a2a1e', 34, y=(ly, lb), vary=0.1)
    p.path(hole, p.lin((0, '#120a10/.75'), (1, '#120a10/.15')))
    with p.group(clip=hole):
        hay(
            p,
            smooth([(lx - 10, 440), (lx + 60, 420), (lx + 150, 446), (lx + 230, 410), (lx + 300, 430)])
            + f'L{lx+300} 520L{lx-10} 520Z',
            (lx, 410, lx + lw, 515),
            420,
            size=46,
        )
        p.path(hole, p.lin((0, '#120a10/.5'), (0.3, '#120a10/0'), to=(1, 0)))
    for x in (lx - 24, lx + lw):
        beam(x, ly - 24, 24, lb - ly + 30, 'V')
    beam(lx - 24, ly - 26, lw + 48, 26)
    beam(lx - 46, lb, lw + 92, 24)
    # door opening with the inside of the barn
    dx, dw, dy = 2000, 400, 716
    door = box(dx, dy, dw, BASE - dy)
    boards(p, door, dx, dx + dw, '#56331f', 40, y=(dy, BASE), vary=0.12)
    with p.group(clip=door):
        for x in (2052, 2171, 2290, 2371):
            p.path(box(x, dy, 3.5, 400), '#ffdf9a', 'opacity=".75"')
        with p.group(blur=10, op=0.5):
            for x in (2052, 2171, 2290):
                p.path(poly(((x, dy), (x + 4, dy), (x + 150, BASE), (x + 60, BASE))), '#ffd98a', 'opacity=".35"')
        p.path(poly(((dx, BASE), (dx + dw, BASE), (dx + dw - 40, 1136), (dx + 40, 1136))), p.lin((0, '#5b3a22'), (1, '#a8784a')))
        p.texture(poly(((dx, BASE), (dx + dw, BASE), (dx + dw - 40, 1136), (dx + 40, 1136))), 'rough', 0.4)
        p.path(door, p.rad((0, '#120a10/0'), (0.55, '#120a10/.12'), (1, '#120a10/.68'), at=(0.5, 0.75, 0.75)))
        wood(p, box(dx, 884, dw, 18), '#9a6740')
        p.path(box(dx, 902, dw, 26), p.lin((0, '#0e070a/.7'), (1, '#0e070a/0')))  # shelf
        for x, y in ((2012, 1064), (2160, 1072)):
            bale(p, x, y, 150, 92)
    for x in (dx - 20, dx + dw):
        beam(x, dy - 22, 20, BASE - dy + 22, 'V')
    # sliding doors on their rail
    metal(p, box(X0 + 44, 676, X1 - X0 - 88, 14, 6), '#6b6a70', (0, 1))
    for x in (1806, 2420):
        w, y, h = 174, 700, 494
        d = box(x, y, w, h)
        p.shadow(d, 10, 0.6, 12, 14)
        boards(p, d, x, x + w, lt(red, 0.05), 30, y=(y, y + h))
        c = white
        for a, b in (
            ((x + 12, y + 16), (x + w - 12, y + h / 2 - 6)),
            ((x + w - 12, y + 16), (x + 12, y + h / 2 - 6)),
            ((x + 12, y + h / 2 + 6), (x + w - 12, y + h - 14)),
            ((x + w - 12, y + h / 2 + 6), (x + 12, y + h - 14)),
        ):
            q = 9
            wood(p, poly(((a[0] - q, a[1]), (a[0] + q, a[1]), (b[0] + q, b[1]), (b[0] - q, b[1]))), dk(c, 0.06), 'V', 0.28)
        for q in (box(x, y, w, 22), box(x, y + h / 2 - 11, w, 22), box(x, y + h - 22, w, 22)):
            wood(p, q, c, 'H', 0.28)
        for q in (box(x, y, 20, h), box(x + w - 20, y, 20, h)):
            wood(p, q, c, 'V', 0.28)
        for k in (0.25, 0.75):
            metal(p, box(x + w * k - 8, 668, 16, 44, 6), '#55545c')
            p.path(oval(x + w * k, 682, 11, 11), p.rad((0, '#b9b6b4'), (1, '#3d3a42'), at=(0.35, 0.3, 0.8)))
    # roof edge on top of everything
    for a, b in (
        ((X0 - 44, EAVE + 26), (CX - 268, BRK - 8)),
        ((CX - 270, BRK - 4), (CX, PEAK - 14)),
        ((X1 + 44, EAVE + 26), (CX + 268, BRK - 8)),
        ((CX + 270, BRK - 4), (CX, PEAK - 14)),
    ):
        n = math.hypot(b[0] - a[0], b[1] - a[1])
        nx, ny = -(b[1] - a[1]) / n * 15, (b[0] - a[0]) / n * 15
        nx, ny = (nx, ny) if ny > 0 else (-nx, -ny)
        d = poly((a, b, (b[0] + nx * 2, b[1] + ny * 2), (a[0] + nx * 2, a[1] + ny * 2)))
        p.shadow(d, 10, 0.55, 8, 22)
        wood(p, d, white, 'H', 0.25)
        q = poly((a, b, (b[0] - nx * 0.8, b[1] - ny * 0.8), (a[0] - nx * 0.8, a[1] - ny * 0.8)))
        p.path(q, p.lin((0, '#a58676'), (1, '#5d4540')))


def bale(p, x, y, w, h):
    d = box(x, y, w, h, 10)
    p.shadow(d, 10, 0.5, 8, 10)
    hay(p, d, (x, y, x + w, y + h), int(w * h / 26), [(x + w * k, y) for k in (0.15, 0.4, 0.65, 0.9)], size=42)
    p.path(d, p.lin((0, '#fff3d8/.12'), (0.5, '#1c1020/0'), (1, '#1c1020/.4')))
    for k in (0.28, 0.72):
        p.line(f'M{x+w*k:.0f} {y}v{h}', '#b5503c', 5, 0.8)


def mid():
    """fence, trunk and crown, well, barrel: the items behind them are already there"""
    p = Pic(seed=9)
    r = p.r
    boat(p, 'front')
    fence(p, [(-20, 1166), (500, 1134), (1000, 1098), (1500, 1066), (1742, 1054)], 116, 28, 24)
    # old tree: its shadow with spots of light, branches first, then the trunk over their roots, then the crown
    with p.group(blur=24, op=0.45):
        p.path(oval(640, 1340, 640, 84), '#22351f')
    with p.group(blur=4, op=0.5):
        p.path(
            ''.join(oval(640 + r.gauss(0, 260), 1340 + r.gauss(0, 30), r.uniform(8, 30), r.uniform(3, 8)) for _ in range(60)),
            '#c9d47a',
        )
    c = '#80604a'
    for q, w in (([(396, 900), (300, 690), (150, 520), (40, 380)], 74), ([(410, 880), (520, 680), (690, 540), (850, 470)], 72)):
        limb(p, q, w, 20, c)
    for x, y, e in ((300, 1352, -60), (500, 1350, 70)):
        limb(p, [(390 + (x - 390) * 0.4, 1240), (x, y - 30), (x + e, y)], 66, 14, c)
    limb(p, [(394, 1362), (384, 1180), (398, 960), (412, 740), (420, 420)], 146, 70, c)
    p.path(oval(386, 1010, 24, 34), p.lin((0, '#1a0f10'), (1, '#4a3022')))
    p.line(oval(386, 1010, 27, 38), lt(c, 0.3), 6, 0.6)
    for x in range(250, 550, 9):
        blades(p, x + r.uniform(-8, 8), 1372 + r.uniform(-10, 10), 32, 5)
    for x in (618, 776):
        p.line(f'M{x} 420L{x+4} 1142', '#5d4630', 8)
        p.line(f'M{x-1} 420L{x+3} 1142', '#d9b985', 4, 0.9, 'stroke-dasharray="9 6"')
    wood(p, poly(((610, 1128), (782, 1128), (796, 1146), (596, 1146))), '#c0905a')
    wood(p, box(596, 1146, 200, 18, 3), '#9a6a3e')
    crown = [
        (30, 500, 120),
        (170, 520, 110),
        (310, 500, 110),
        (610, 500, 110),
        (740, 470, 105),
        (450, 510, 90),
        (850, 380, 95),
        (80, 390, 130),
        (230, 390, 130),
        (390, 380, 130),
        (550, 390, 130),
        (700, 350, 130),
        (840, 250, 100),
        (0, 260, 130),
        (150, 250, 140),
        (320, 240, 140),
        (490, 240, 140),
        (660, 220, 140),
        (790, 130, 110),
        (70, 110, 140),
        (240, 100, 140),
        (410, 90, 150),
        (580, 80, 140),
        (710, 10, 120),
        (130, -30, 130),
        (330, -50, 140),
        (530, -50, 130),
        (-30, 0, 120),
    ]
    foliage(p, crown, 32, gloom=0.22)
    # hydrangeas along the fence
    for x, y, R, c in (
        (60, 1180, 78, ('#e7a7bd', '#f3cbd6')),
        (190, 1196, 60, ('#f6ecdc', '#f3dce0')),
        (1136, 1118, 62, ('#b7a3dc', '#d3c4ec')),
    ):
        p.shadow(oval(x + 26, y + R * 0.55, R * 1.1, 16), 10, 0.5, 0, 0)
        foliage(p, [(x + R * 0.6, y + R * 0.14, R * 0.62), (x - R * 0.55, y + R * 0.14, R * 0.62), (x, y - R * 0.1, R * 0.86)], 22)
        blooms(p, x, y - R * 0.1, R, 46, 12, c, 0.85)
    well_shaft(p)
    well_roof(p, 1060)
    barrel(p, 1668, 1262, 150, 186)
    return p


WELL = 1350, 1092, 158  # the middle of its rim, and how far that is from the edge


def well(p):
    well_shaft(p)
    well_wall(p)
    well_roof(p)


def well_shaft(p):
    x, y, R = WELL
    with p.group(blur=10, op=0.6):
        p.path(oval(x + 70, 1284, 230, 34), '#1d2a1a')
    # rim and water
    p.path(oval(x, y, R, 40), '#a59c8c')
    p.path(oval(x, y + 6, R - 32, 28), p.lin((0, '#20262c'), (1, '#5c6a68')))


def well_wall(p):
    """hides what hangs in the well"""
    r = p.r
    x, y, R = WELL
    body = f'M{x-R} {y}A{R} 40 0 0 0 {x+R} {y}V{y+168}A{R} 44 0 0 1 {x-R} {y+168}Z'
    p.path(body, '#4c4640')
    with p.group(clip=body):
        for row in range(5):
            n = 11
            for k in range(-1, n + 1):
                a0, a1 = ((k + (row % 2) * 0.5) / n - 0.5) * math.pi, ((k + 1 + (row % 2) * 0.5) / n - 0.5) * math.pi
                a0, a1 = max(-1.57, a0), min(1.57, a1)
                if a1 <= a0:
                    continue
                u0, u1 = x + R * math.sin(a0), x + R * math.sin(a1)
                m = (a0 + a1) / 2
                sag = 40 * math.cos(m)
                t = mix('#b3a792', r.choice(('#8f8a80', '#c9b394', '#9c8a78')), r.random())
                stone(p, u0 + 1, y + row * 36 + sag + 2, max(4, u1 - u0 - 2), 35, dk(t, 0.1 + 0.42 * max(0, math.sin(m) + 0.15)))
        p.path(body, p.lin((0, '#fff3d8/.12'), (0.4, '#1c1020/0'), (1, '#1c1020/.5'), to=(1, 0.25)))
    for k in range(13):  # rim stones, front half
        a0, a1 = k / 13 * math.pi, (k + 1) / 13 * math.pi
        m = (a0 + a1) / 2
        X0, X1 = x - (R + 8) * math.cos(a0), x - (R + 8) * math.cos(a1)
        Y = y + 40 * math.sin(m)
        if X1 - X0 > 12:
            stone(p, X0 + 1, Y - 16, X1 - X0 - 2, 34, dk('#c9bda6', 0.05 + 0.25 * max(0, -math.cos(m))))


def well_roof(p, rope=1010):
    """with its posts, and the axle from which the rope hangs down"""
    x, y, R = WELL
    for X in (x - R + 12, x + R - 34):
        d = box(X, 800, 24, 296)
        p.shadow(d, 4, 0.5, 6, 6)
        wood(p, d, '#96683f', 'V')
    metal(p, box(x - R - 6, 908, 2 * R + 12, 18, 8), '#8a6a48', (0, 1))
    p.path(box(x - 46, 900, 92, 34, 12), p.lin((0, '#ecd09a'), (1, '#8f6b3c')))
    for k in range(11):
        p.line(f'M{x-40+k*8} 901l4 32', '#7a5a34', 2, 0.7)
    p.line(f'M{x+R+4} 917h26v40h22', '#55525a', 9)
    p.line(f'M{x+8} 930V{rope}', '#d9b985', 6)
    p.line(f'M{x+10} 930V{rope}', '#7a5a34', 2, 0.7, 'stroke-dasharray="5 5"')
    roof = ((x - 150, 706), (x + 150, 706), (x + 214, 850), (x - 214, 850))
    p.shadow(poly(roof), 10, 0.5, 8, 22)
    shingles(p, *roof, '#9c6a52', 6, 9)
    wood(p, box(x - 164, 692, 328, 22, 6), '#8a5a40')
    wood(p, box(x - 220, 846, 440, 14, 4), '#7a4e38')


def stones():
    p = Pic((1170, 1050, 1530, 1330), 3)
    well_wall(p)
    return p


def low():
    """what the foreground items stand on and in: hay cart, crates, pond"""
    p = Pic(seed=4)
    r = p.r
    crate(p, 40, 1398, 280, 128)
    # pond in the corner
    d = smooth([(-60, 1800), (120, 1770), (290, 1810), (400, 1900), (420, 2010), (380, 2110), (-60, 2110)], True)
    with p.group(blur=10, op=0.6):
        p.path(d, '#3b4a26', 'stroke="#3b4a26" stroke-width="36"')
    p.path(d, p.lin((0, '#a9c9b4'), (0.4, '#5c9797'), (1, '#2f6a74')))
    p.texture(d, 'ripple', 0.5)
    p.texture(d, 'rippleD', 0.4)
    with p.group(clip=d):
        p.line(d, '#173338', 34, 0.5, 'filter="url(#b10)"')
    for x, y, s in ((190, 1880, 46), (300, 1950, 54), (110, 1960, 50), (230, 2025, 60), (330, 1868, 30)):
        p.path(oval(x + 5, y + 7, s, s * 0.4), '#123036', 'opacity=".5"')
        g = ('#9cbf58', '#4c8446')
        p.path(f'M{x} {y}L{x+s*.95:.0f} {y-s*.1:.0f}A{s} {s*.4:.0f} 0 1 1 {x+s*.8:.0f} {y-s*.24:.0f}Z', p.lin((0, g[0]), (1, g[1])))
        [
            p.line(f'M{x} {y}L{x+s*.85*math.cos(a):.0f} {y+s*.34*math.sin(a):.0f}', '#d5e08a', 2, 0.45)
            for a in (1, 1.8, 2.6, 3.4, 4.2)
        ]
    for k in range(26):
        u = k / 25
        P = [(-60, 1800), (120, 1766), (290, 1806), (404, 1898), (424, 2010), (384, 2110)]
        i = min(4, int(u * 5))
        t = u * 5 - i
        x, y = (P[i][j] + (P[i + 1][j] - P[i][j]) * t for j in (0, 1))
        s = r.uniform(34, 76)
        x += r.gauss(0, 6) - s / 2
        y += r.gauss(0, 5) - s * 0.3
        p.shadow(oval(x + s * 0.55, y + s * 0.5, s * 0.5, 9), 4, 0.5, 3, 4)
        stone(p, x, y, s, s * r.uniform(0.5, 0.66), mix('#b5ab98', r.choice(('#8d9a88', '#a08b78')), r.random()))
        if r.random() < 0.6:
            blades(p, x + s * 0.8, y + s * 0.6, 26, 5)
    # cart: floor, far side and hay
    with p.group(blur=24, op=0.6):
        p.path(oval(2390, 1868, 420, 46), '#1d2a1a')
    for a, b, w in (((2030, 1668), (1822, 1836), 26), ((2050, 1692), (1850, 1862), 26)):
        limb(p, [a, ((a[0] + b[0]) / 2, (a[1] + b[1]) / 2 - 6), b], w, w * 0.8, '#8f5a34')
    wood(p, box(2040, 1440, 640, 60, 4), '#7a4a2c')
    p.path(box(2044, 1500, 640, 176), '#2f1a12')
    top = [(2034, 1500), (2080, 1420), (2180, 1372), (2300, 1338), (2420, 1352), (2540, 1332), (2640, 1392), (2696, 1500)]
    hay(p, smooth(top) + 'L2696 1660L2034 1660Z', (2030, 1330, 2700, 1650), 2300, top[1:-1], size=74)
    return p


def brother():
    """he laughs at them from the hay"""
    p = Pic((2220, 1000, 2732, 1560), 7)
    folk(p, 2450, 1446, 0.3, BOY, arm((330, -1000), (560, -1120), 'point'), arm((-280, -900), (30, -900), over=True), pose=SIT, mood='laugh', nod=-6, flip=True)
    return p


MOUTH, HANDS = (822, 1668), (1076, 1596)  # where they hold the blanket


def crate_front():
    p = Pic((0, 1340, 400, 1580), 10)
    crate(p, 40, 1398, 280, 128, part='front')
    return p


DOG = 558, 1800, 0.98


def dog_tail():
    p = Piece('tail-0', (220, 1320, 440, 1620))
    sheepdog_tail(p, *DOG)
    return p


def tug():
    """neither lets go"""
    p = Pic((0, 1240, 1500, 1960), 10)
    p.r = crate_front().r  # the coat lies as it did when both were one picture, and so do the coins around it
    for x, y, w in ((560, 1806, 270), (1276, 1842, 120)):
        p.path(oval(x, y, w, 18), '#22301c', 'opacity=".55" filter="url(#b4)"')
    sheepdog(p, *DOG)
    cloth_ = MOUTH, HANDS, (1226, 1812), (720, 1856)
    gingham(p, cloth_, n=(11, 6))
    with p.group(clip=poly(cloth_)):
        for (x, y), ways in ((MOUTH, ((740, 1850), (820, 1860), (920, 1850), (1060, 1760))), (HANDS, ((1206, 1800), (1116, 1830), (1006, 1840), (936, 1700)))):  # it is pulled into folds
            for u, v in ways:
                fold = ribbon([(x, y, 4), ((x + u) / 2, (y + v) / 2 + 10, 22), (u, v, 34)])
                p.path(fold, '#5a1c28', 'opacity=".38" filter="url(#b4)"')
                p.path(fold, '#fff8ea', 'opacity=".4" filter="url(#b4)" transform="translate(-17,-4)"')
    folk(p, 1276, 1838, 0.34, GIRL, arm((300, -1020), (560, -1010), 'hold'), arm((200, -960), (520, -940), 'hold'), mood='strain', lean=-9, flip=True, gaze=(0.2, 0.1))
    return p


def near():
    """fronts that hide: cart side and wheels, hay over the edge"""
    p = Pic(seed=6)
    r = p.r
    for k, c in enumerate(('#a8683c', '#9c5f36', '#a8683c')):
        d = box(2012, 1520 + k * 54, 690, 48, 4)
        p.shadow(d, 4, 0.6, 4, 8)
        wood(p, d, c)
    for x in (2040, 2240, 2440, 2640):
        d = box(x, 1462, 34, 232, 4)
        p.shadow(d, 4, 0.5, 6, 6)
        wood(p, d, '#8a5230', 'V')
        [p.path(oval(x + 17, 1544 + k * 54, 5, 5), p.rad((0, '#d9d6cf'), (1, '#3a3538'))) for k in range(3)]
    straws(p, 2030, 2700, 1506, 200, 60)
    straws(p, 2050, 2690, 1510, 130, 58, hang=0.9)
    wheel(p, 2170, 1756, 112)
    wheel(p, 2540, 1742, 126)
    return p


def front():
    """plants at the lower edge: large, a little darker, they frame the scene"""
    p = Pic(seed=8)
    r = p.r
    reeds(p, -10, 190, 2060, 560, 46)
    for x in range(-10, 300, 12):
        blades(p, x, 2060 + r.uniform(-6, 6), 120, 4, 0.35)
    foliage(p, [(2740, 2010, 130), (2560, 2050, 90), (2650, 1990, 100), (2730, 1890, 100)], 44, gloom=0.1)
    blooms(p, 2700, 1960, 150, 30, 30, ('#f2b5c4', '#fbe3dc', '#e58aa2'))
    poppy, daisy, corn = ('#e2593f', '#ee7a52'), ('#fdf6e6', '#f6e9d0'), ('#6f8fd6', '#92aae4')
    for x, y, w, h, n, c in (
        (730, 2052, 130, 130, 13, poppy + daisy),
        (1000, 2064, 150, 110, 12, corn + daisy),
        (2290, 2060, 150, 120, 13, poppy + corn),
        (1916, 1950, 90, 92, 8, daisy + corn),
        (1120, 1300, 84, 74, 8, daisy + poppy),
        (1648, 1420, 80, 74, 7, corn + daisy),
        (1500, 1668, 110, 88, 9, poppy + daisy),
        (1884, 1336, 84, 70, 7, corn + daisy),
        (880, 1246, 76, 62, 6, daisy + corn),
    ):
        wildflowers(p, x, y, w, h, n, c, 9 + h * 0.05)
    for x in list(range(1180, 1320, 12)) + list(range(1860, 2500, 14)):
        blades(p, x + r.uniform(-8, 8), 2064, r.uniform(50, 100), 4, 0.4)
    return p


def light():
    """sun from the upper left: screened over everything"""
    p = Pic(seed=1)
    p.path(box(0, 0, W, H), p.rad((0, '#ffe9a8/.30'), (0.45, '#ffdf9a/.10'), (1, '#ffd890/0'), at=(0, -0.05, 0.8)))
    beam = p.lin((0, '#fff0c0/.24'), (0.6, '#ffe2a0/.10'), (1, '#ffd78a/0'))
    with p.group(blur=60):
        for a, b, c, d in ((-200, 0, 1000, 700), (100, 260, 1700, 1300), (420, 520, 2300, 2000)):
            p.path(f'M{a} -150H{b}L{c} 1900H{d}Z', beam)
    return p


# name, x of the centre, y of the foot, height, rotation, place (see stage.py). One list per gap between two pictures
FAR_ITEMS = """
eagle 2590 150 96 0 air
sailboat 1010 760 112 0 water
swan 236 800 94 0 water
ring-buoy 748 908 72 0 wall
fishing-pole 838 920 116 0 ridge
anchor 1010 888 104 -16 on
ewe 1056 1048 122 0 grass
cow 150 1066 172 0 grass
sheaf-of-rice 2150 484 130 -12 hay
chicken 2268 500 120 0 hay
alarm-clock 2090 884 98 0 on
clamp 2320 884 112 0 on
turkey 2086 1066 122 0 on
horse 2290 1190 208 0 on
rooster 2200 86 78 0 ridge
postal-horn 1900 632 78 0 nail
pick 2508 880 136 -45 nail
womans-hat 2598 966 92 0 nail
closed-umbrella 1786 1222 170 34 on
"""
MID_ITEMS = """
red-apple 120 300 74 0 leaf
red-apple 640 300 74 12 leaf
red-apple 400 120 72 -10 leaf
owl 262 530 136 0 leaf
nest-with-eggs 590 545 94 0 leaf
bird 736 130 84 0 leaf
lady-beetle 360 1130 66 -20 wall
old-key 424 1184 112 -40 nail
teddy-bear 690 1138 140 0 on
bucket 1358 1133 100 0 on
black-bird 1430 700 80 0 ridge
cat 1668 1082 136 0 on
banjo 270 1352 196 -14 grass
backpack 600 1368 128 0 grass
camera 690 1380 100 0 grass
"""
WELL_ITEMS = """
snail 1462 1098 78 0 on
"""
LOW_ITEMS = """
leafy-green 96 1450 120 -8 on
eggplant 166 1436 132 16 on
ear-of-corn 226 1446 116 0 on
carrot 280 1456 112 -28 on
hatching-chick 2270 1420 92 0 hay
egg 2634 1500 78 10 hay
lotus 300 1938 78 0 water
"""
NEAR_ITEMS = """
wood 1010 1408 110 0 grass
axe 1076 1392 140 -14 grass
mushroom 916 1376 84 0 grass
rabbit 1560 1360 130 0 grass
shovel 2606 1250 176 -30 grass
mushroom 2070 1910 90 0 grass
bell-pepper 470 1424 86 0 grass
bug 544 1428 84 0 grass
turtle 352 1860 78 0 on
mushroom 480 1946 100 0 grass
watermelon 688 1886 98 0 grass
baguette-bread 718 1960 150 30 grass
basket 960 1950 160 -20 grass
grapes 1060 1970 94 0 grass
sandwich 778 1988 90 -12 grass
pie 1340 2010 84 0 on
goose 1420 2030 176 0 on
cherries 1170 1930 78 0 grass
four-leaf-clover 1552 1450 74 0 grass
feather 1880 1530 96 10 flat
womans-boot 2280 1904 130 0 grass
soccer-ball 1754 1940 120 0 on
tractor 1640 1960 170 0 on
monarch-butterfly 420 1390 72 -10 air
honeybee 2040 1330 66 0 air
"""
FOR_COINS = """
20 1230  1730 1230  2440 1240  2712 1240  2712 2030  1210 2030  1210 1460  1020 1460  1020 2030  20 2030
"""
LAYERS = [(back, FAR_ITEMS, FOR_COINS), (mid, MID_ITEMS), (stones, WELL_ITEMS), (low, LOW_ITEMS), (brother, ''), (crate_front, ''), (dog_tail, ''), (tug, ''), (near, NEAR_ITEMS), (front, '')]


def bake(folder):
    bake_scene(folder, 'farm', LAYERS, light)
