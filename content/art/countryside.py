"""The first season in the lobby: a cottage in the country, a morning in early summer.

The middle 1229 columns are always seen. The sky above and the path below stay calm for what the lobby writes there.
"""

from baking.paint import *
from baking.stage import living_picture

WIDTH, HEIGHT = SIZE = 2048, 2732
AREA = (0, 0, *SIZE)


def windmill(p, x, y, s):
    body = poly(((x - 46 * s, y), (x - 28 * s, y - 150 * s), (x + 28 * s, y - 150 * s), (x + 46 * s, y)))
    p.path(body, p.lin((0, '#fbf3e0'), (0.5, '#ecdfc6'), (1, '#b9a88e'), to=(1, 0)))
    p.path(
        f'M{x-36*s} {y-148*s}Q{x-30*s} {y-196*s} {x} {y-200*s}Q{x+30*s} {y-196*s} {x+36*s} {y-148*s}Z',
        p.lin((0, '#b5705a'), (1, '#7a4438')),
    )
    for dy in (46, 104):
        p.path(box(x - 7 * s, y - dy * s - 18 * s, 14 * s, 20 * s, 6 * s), '#6f7f88')


def sails(x, y, s):
    """of the windmill at the same place; they turn around the middle of their picture"""
    reach = 156 * s
    p = Pic(tuple(round(v) for v in (x - reach, y - 158 * s - reach, x + reach, y - 158 * s + reach)))
    for k in range(4):
        with p.group(tf=f'translate({x},{y - 158 * s}) rotate({24 + k * 90}) scale({s})'):
            p.path(box(-3, -150, 6, 150), '#7d5c42')
            p.path(box(3, -146, 30, 112), '#fff8e8', 'opacity=".9"')
            p.line('M3 -146h30v112h-30M3 -118h30M3 -90h30M3 -62h30M18 -146v112', '#a58a6a', 2.5)
    return p


def sky_and_hills(mill):
    p = Pic(AREA, 12)
    r = p.r
    p.path(box(0, 0, *SIZE), p.lin((0, '#5aa6cf'), (0.22, '#8cc6dc'), (0.38, '#cfe5dc'), (0.47, '#fbe9bd')))
    p.path(oval(470, 900, 760, 620), p.rad((0, '#fff3c4/.95'), (0.4, '#ffe6a4/.5'), (1, '#ffe6a4/0')))
    for x, y, s in ((430, 620, 1.25), (1640, 480, 1.45), (1130, 820, 0.9), (1830, 880, 1.0), (160, 950, 0.8), (1010, 300, 0.75)):
        cloud(p, x, y, s)
    hill(p, [(-20, 1190), (340, 1060), (700, 1130), (1080, 1020), (1500, 1120), (2070, 1010)], '#9cbcc4', 1500)
    hill(p, [(-20, 1210), (400, 1170), (820, 1216), (1250, 1150), (1660, 1190), (2070, 1140)], '#9fc0a0', 1500)
    d = hill(p, [(-20, 1290), (330, 1222), (700, 1262), (1120, 1250), (1540, 1220), (2070, 1262)], '#aecb86', 1600)
    with p.group(clip=d):
        for x, y, w, h, c in (
            (420, 1268, 240, 52, '#e3d184'),
            (760, 1276, 190, 44, '#c4d488'),
            (1480, 1250, 250, 56, '#e6cf7c'),
            (1760, 1262, 220, 50, '#c2d27e'),
        ):
            q = poly(((x, y), (x + w, y + 8), (x + w * 1.15, y + h), (x - w * 0.1, y + h * 0.9)))
            p.path(q, c)
            with p.group(clip=q):
                for k in range(14):
                    p.line(f'M{x+k*w/10-20:.0f} {y-4}l-30 {h+10}', dk(c, 0.3), 2.4, 0.4)
    windmill(p, *mill)
    foliage(p, [(x, 1336 + r.uniform(-8, 6), r.uniform(24, 50), 0.8) for x in range(-10, 2070, 36)], 12, FAR)
    return p


def meadow_and_path():
    p = Pic(AREA, 5)
    r = p.r
    edge = [(-20, 1372), (400, 1350), (900, 1366), (1400, 1348), (2070, 1372)]
    ground = smooth(edge) + f'L{WIDTH+20} {HEIGHT}L-20 {HEIGHT}Z'
    meadow(p, ground, '#c3d27c', '#5c9440')
    with p.group(clip=ground, blur=10, op=0.35, move=(0, 12)):
        p.line(smooth(edge), '#4f6b34', 20)
    left = [(1010, 1716), (930, 1830), (810, 1960), (730, 2120), (716, 2330), (730, 2560), (690, 2760)]
    right = [(1176, 1716), (1160, 1830), (1120, 1960), (1140, 2120), (1270, 2330), (1420, 2560), (1540, 2760)]
    on_road = path(p, left, right)
    turf(p, lambda x, y: y > 1380 and not on_road(x, y), 1376, 2740, 9000, (7, 36))
    verge(p, left)
    verge(p, right)
    for _ in range(520):
        y, x = r.uniform(1420, 2700), r.uniform(0, WIDTH)
        if not on_road(x, y):
            flower(p, x, y, 3 + 10 * (y - 1350) / 1350, r.choice(('#fff6e4', '#fff6e4', '#f5d35c', '#f0a3b4', '#a9b8ee')), petals=5)
    return p


def pane(p, x, y, w, h, shutters='#4f8a94'):
    """a lit window with shutters and a flower box"""
    for side in (x - w * 0.52, x + w + w * 0.06):
        d = box(side, y - 4, w * 0.46, h + 8, 3)
        p.shadow(d, 4, 0.4, 4, 6)
        wood(p, d, shutters, 'V', 0.25)
        for k in range(6):
            p.line(f'M{side+6:.0f} {y+10+k*(h-16)/5:.0f}h{w*.46-12:.0f}', dk(shutters, 0.5), 3, 0.5)
    p.path(box(x - 8, y - 8, w + 16, h + 16, 4), p.lin((0, '#fffaf0'), (1, '#d5c6a8')))
    p.path(box(x, y, w, h), p.lin((0, '#fff0b8'), (0.6, '#ffd67e'), (1, '#e8a85a')))
    with p.group(clip=box(x, y, w, h)):
        for side in (-1, 1):
            cx = x + w / 2 + side * w * 0.5
            p.path(f'M{cx} {y}Q{cx-side*w*.36} {y+h*.5} {cx-side*8} {y+h}H{cx+side*20}V{y}Z', '#fff6e4', 'opacity=".8"')
        p.line(box(x, y, w, h), '#6a3a1a', 12, 0.35, 'filter="url(#b4)"')
    p.path(box(x + w / 2 - 4, y, 8, h) + box(x, y + h * 0.45, w, 7), '#fbf3e2')
    d = box(x - 16, y + h + 10, w + 32, 30, 4)
    foliage(p, [(x + k * w / 4, y + h + 4, 20) for k in range(5)], 13)
    blooms(p, x + w / 2, y + h, w * 0.56, 26, 8, ('#f07a8e', '#fbd0d6', '#fff3e4'), 0.32)
    p.shadow(d, 4, 0.5, 3, 6)
    wood(p, d, '#a86f42')


def cottage():
    p = Pic((300, 900, 1800, 1900), 21)
    r = p.r
    x0, x1, base, eave = 690, 1420, 1730, 1420
    with p.group(blur=24, op=0.5):
        p.path(oval(1130, 1742, 520, 40), '#22301c')
    # chimney, smoke is the game's
    wood(p, box(1226, 1040, 74, 190, 3), '#a8705a', 'H', 0.3)
    for row in range(9):
        for k in range(-1, 3):
            a, b = max(1226, 1228 + k * 28 + row % 2 * 14), min(1300, 1254 + k * 28 + row % 2 * 14)
            if b > a:
                p.path(box(a, 1044 + row * 20, b - a, 17, 2), mix('#b97a62', '#8a5548', r.random()))
    p.path(box(1226, 1040, 74, 190), p.lin((0, '#ffe2b0/.2'), (1, '#1c1020/.35'), to=(1, 0)))
    wood(p, box(1216, 1024, 94, 22, 4), '#b09a86')
    # walls
    wall = box(x0, eave - 20, x1 - x0, base - eave + 20)
    p.path(wall, p.lin((0, '#fff6e2'), (0.6, '#f6e6c8'), (1, '#e2cda8')))
    p.texture(wall, 'plaster', 0.22)
    p.path(wall, p.lin((0, '#1c1020/0'), (1, '#1c1020/.26'), to=(1, 0)))
    x = x0
    while x < x1 - 8:  # field stones at the foot
        w = r.uniform(34, 64)
        w = min(w, x1 - x)
        stone(p, x, base - 46, w, 28, mix('#b9ad98', r.choice(('#8f9a88', '#a8907a')), r.random()))
        stone(p, x + r.uniform(-6, 6), base - 22, w, 26, mix('#a89c88', r.choice(('#8f9a88', '#98806a')), r.random()))
        x += w
    for x in (x0, x0 + 268, x1 - 22):
        wood(p, box(x, eave - 20, 22, base - eave - 26), '#9a6a44', 'V')
    wood(p, box(x0, eave - 10, x1 - x0, 20), '#9a6a44')
    # roof
    corners = ((790, 1150), (1330, 1150), (x1 + 64, eave + 14), (x0 - 64, eave + 14))
    p.shadow(poly(corners), 10, 0.6, 10, 30)
    shingles(p, *corners, '#b0664c', 10, 16)
    p.path(poly(corners), p.lin((0, '#ffe2a8/.34'), (0.5, '#ffe2a8/.06'), (1, '#1c1020/.30'), to=(1, 0.5)))
    wood(p, box(776, 1136, 568, 24, 8), '#8f5640')
    wood(p, box(x0 - 70, eave + 8, x1 - x0 + 140, 16, 5), '#7e4c36')
    # gable with its own window
    gable = poly(((890, 1392), (890, 1300), (985, 1206), (1080, 1300), (1080, 1392)))
    p.shadow(gable, 10, 0.5, 12, 14)
    p.path(gable, p.lin((0, '#fff6e2'), (1, '#ecd9b6')))
    p.texture(gable, 'plaster', 0.2)
    p.path(box(948, 1290, 74, 82, 36), p.lin((0, '#fffaf0'), (1, '#d5c6a8')))
    p.path(box(956, 1298, 58, 68, 28), p.lin((0, '#fff0b8'), (1, '#ecab5c')))
    p.path(box(982, 1298, 6, 68) + box(956, 1330, 58, 6), '#fbf3e2')
    for a, b in (((985, 1176), (856, 1306)), ((985, 1176), (1114, 1306))):
        d = poly((a, b, (b[0], b[1] + 34), (a[0], a[1] + 36)))
        p.shadow(d, 4, 0.5, 4, 10)
        wood(p, d, '#a05c44')
    # windows, door
    pane(p, 788, 1500, 104, 120)
    pane(p, 1262, 1500, 92, 120)
    door = 'M1036 1730V1538Q1036 1478 1096 1478Q1156 1478 1156 1538V1730Z'
    p.path('M1022 1730V1538Q1022 1462 1096 1462Q1170 1462 1170 1538V1730Z', p.lin((0, '#b9ad98'), (1, '#8f8474')))
    boards(p, door, 1036, 1156, '#4f8a94', 24, y=(1470, 1730))
    with p.group(clip=door):
        p.line(door, '#12242a', 16, 0.5, 'filter="url(#b4)"')
    p.path(box(1072, 1520, 48, 52, 22), p.lin((0, '#fff0b8'), (1, '#ecab5c')))
    p.path(box(1093, 1520, 6, 52) + box(1072, 1544, 48, 5), '#3a6a74')
    p.path(oval(1140, 1624, 7, 7), p.rad((0, '#ffe9a8'), (1, '#8a5f20'), at=(0.35, 0.3, 0.8)))
    for k in range(2):
        stone(p, 1010 - k * 18, 1722 + k * 18, 172 + k * 36, 24, '#c9bda6')
    p.path(oval(1192, 1546, 64, 64), p.rad((0, '#ffe9a8/.85'), (1, '#ffd070/0')))  # a lantern beside the door
    glass, roof, foot = (
        poly(((1178, 1530), (1206, 1530), (1202, 1570), (1182, 1570))),
        poly(((1171, 1532), (1213, 1532), (1200, 1514), (1184, 1514))),
        box(1179, 1568, 26, 8, 2),
    )
    p.shadow(glass + roof + foot, 4, 0.45, 5, 8)
    p.line('M1192 1516V1500', '#3f4a4c', 6)
    p.path(glass, p.rad((0, '#ffffff'), (0.4, '#fff0b0'), (1, '#f5ac48'), at=(0.5, 0.6, 0.7)))
    p.line('M1192 1532V1568M1179 1532L1183 1568M1205 1532L1201 1568', '#3f4a4c', 3)
    p.path(roof + foot, p.lin((0, '#7d8c8c'), (1, '#2f3a3c'), to=(1, 0.4)))
    vine(p, [(x1 - 10, 1700), (x1 - 18, 1600), (x1 - 4, 1500), (x1 - 30, 1430), (x1 - 110, 1424)], 42)
    vine(p, [(x0 + 14, 1690), (x0 + 6, 1590), (x0 + 20, 1490), (x0 + 10, 1430)], 38)
    for x, s, c in (
        (760, 62, ('#e7a7bd', '#f3cbd6')),
        (900, 54, ('#fff3e4', '#fbdce0')),
        (1270, 58, ('#b7a3dc', '#d3c4ec')),
        (1400, 66, ('#f0a0a8', '#fbd6d0')),
    ):
        p.shadow(oval(x + 20, 1752, s * 1.1, 14), 10, 0.5, 0, 0)
        foliage(p, [(x + s * 0.6, 1720, s * 0.6), (x - s * 0.55, 1720, s * 0.6), (x, 1704, s * 0.8)], 19)
        blooms(p, x, 1702, s, 40, 11, c, 0.85)
    return p


def tree(p, x, y, s):
    limb(p, [(x, y), (x - 8 * s, y - 220 * s), (x + 4 * s, y - 460 * s)], 92 * s, 44 * s, '#80604a')
    limb(p, [(x, y - 250 * s), (x + 80 * s, y - 380 * s), (x + 150 * s, y - 470 * s)], 44 * s, 16 * s, '#80604a')
    limb(p, [(x - 4 * s, y - 280 * s), (x - 90 * s, y - 400 * s), (x - 170 * s, y - 470 * s)], 42 * s, 16 * s, '#80604a')
    crown = (
        (-200, -470, 110), (-70, -440, 110), (80, -450, 115), (210, -480, 105), (-240, -590, 120),
        (-90, -580, 130), (70, -580, 130), (220, -600, 120), (-190, -710, 120), (-30, -720, 135),
        (140, -720, 125), (-110, -820, 115), (60, -830, 120), (-20, -910, 95),
    )  # fmt: skip
    foliage(p, [(x + a * s, y + b * s, c * s) for a, b, c in crown], 27 * s, gloom=0.22)


def trees_and_fence():
    p = Pic(AREA, 9)
    with p.group(blur=24, op=0.4):
        p.path(oval(280, 1850, 380, 50) + oval(1960, 1800, 380, 44), '#22351f')
    tree(p, 1900, 1790, 1.06)
    tree(p, 110, 1840, 1.2)
    fence(p, [(-20, 1900), (420, 1880), (838, 1866)], 128, 30, 24)
    fence(p, [(1240, 1862), (1600, 1872), (2080, 1896)], 128, 30, 24)
    for x, y, s, c in (
        (120, 1930, 80, ('#f0a0a8', '#fbd6d0')),
        (560, 1914, 62, ('#fff3e4', '#fbdce0')),
        (1560, 1910, 66, ('#b7a3dc', '#d3c4ec')),
        (1930, 1930, 84, ('#e7a7bd', '#f3cbd6')),
    ):
        p.shadow(oval(x + 20, y + 40, s * 1.2, 16), 10, 0.5, 0, 0)
        foliage(p, [(x + s * 0.6, y + 8, s * 0.62), (x - s * 0.55, y + 8, s * 0.62), (x, y - 10, s * 0.86)], 22)
        blooms(p, x, y - 10, s, 46, 12, c, 0.85)
    return p


def flowers():
    """large plants in the lower corners"""
    p = Pic(AREA, 8)
    r = p.r
    for x in list(range(-10, 560, 13)) + list(range(1500, 2060, 13)):
        blades(p, x, 2745 + r.uniform(-6, 6), r.uniform(90, 190), 4, 0.35)
    foliage(p, [(-10, 2700, 130), (150, 2740, 110), (40, 2600, 110)], 44, gloom=0.1)
    blooms(p, 60, 2650, 170, 34, 32, ('#f2b5c4', '#fbe3dc', '#e58aa2'))
    foliage(p, [(2060, 2700, 130), (1900, 2746, 110), (2010, 2610, 110)], 44, gloom=0.1)
    blooms(p, 1980, 2650, 170, 34, 32, ('#c3b0ec', '#efe6fb', '#9f8ad6'))
    poppy, daisy, corn = ('#e2593f', '#ee7a52'), ('#fdf6e6', '#f6e9d0'), ('#6f8fd6', '#92aae4')
    for x, y, w, h, n, c in (
        (400, 2720, 200, 190, 15, poppy + daisy),
        (1640, 2726, 200, 190, 15, corn + daisy),
        (330, 2300, 130, 110, 10, corn + daisy),
        (1620, 2260, 130, 110, 10, poppy + daisy),
        (540, 2080, 90, 80, 8, poppy + corn),
        (560, 2740, 150, 150, 12, corn + poppy),
    ):
        wildflowers(p, x, y, w, h, n, c, 10 + h * 0.06)
    return p


def light():
    p = Pic(AREA, 1)
    p.path(box(0, 0, *SIZE), p.rad((0, '#ffe9a8/.34'), (0.5, '#ffdf9a/.10'), (1, '#ffd890/0'), at=(0.16, 0.32, 0.75)))
    return p


FAR_LIFE = """
cow 1566 1500 112 0 grass
ewe 500 1520 84 0 grass
ewe 600 1486 70 0 grass
"""
HOUSE_LIFE = """
black-cat 880 1142 92 0 on
"""
NEAR_LIFE = """
rooster 830 2030 128 0 on
dog 1240 2030 190 0 grass
bicycle 600 1906 206 0 grass
rabbit 500 2200 130 0 grass
"""
MOVING = """
dove 1290 900 84 0 air
butterfly 1330 1980 84 14 air
"""
MILL = 640, 1300, 0.72  # far enough for its sails to pass tree and roof
MIDDLE = 474, 1000, 1574, 2100  # what the round preview shows
LAYERS = [(lambda: sky_and_hills(MILL), ''), (meadow_and_path, FAR_LIFE), (cottage, HOUSE_LIFE), (trees_and_fence, NEAR_LIFE), (flowers, '')]


def paint():
    return living_picture(LAYERS, light, SIZE, {'sails': sails(*MILL)}, MOVING)
