"""A bath house in the mountains on an autumn morning. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.relief import relief
from baking.stage import bake_scene

from eastern import *
from figures.brush import ribbon
from furniture import wicker

AMBER = ('#7c4f24', '#b97a2e', '#e0a43e', '#f4cb62', '#fdeaa6')
OLIVE = ('#39523a', '#5d7440', '#8b9a4c', '#bdbb62', '#e6dc94')
HAZY = (('#a98d90', '#c09c8c', '#d8b492', '#eacfa4', '#f8e6c4'), ('#8f9a94', '#a3ab96', '#bcc09c', '#d6d4ae', '#efe8c8'))
POOL = [
    (380, 1420), (420, 1270), (560, 1176), (820, 1130), (1150, 1112), (1480, 1128), (1730, 1190), (1830, 1310),
    (1790, 1470), (1640, 1600), (1360, 1690), (1010, 1716), (690, 1670), (470, 1560),
]  # fmt: skip
HOUSE = dict(left=1840, floor=1092, veranda=1160, ground=1300)
EAVES = Roof(1960, 3000, 130, 520, 300, 66)
RACK = dict(x=1880, y=640, w=400, columns=3, rows=3, each=144)


def wood_hill(p, points, foot, cols, size, leaf_size, c):
    """a slope covered with trees"""
    p.path(smooth(points) + f'L{points[-1][0]} {foot}L{points[0][0]} {foot}Z', c)
    for row in range(4):
        crowns = []
        for (x0, y0), (x1, y1) in zip(points, points[1:]):
            t = 0
            while t < 1:
                s = size * p.r.uniform(0.7, 1.3)
                crowns.append((x0 + (x1 - x0) * t, y0 + (y1 - y0) * t + row * size * 1.1 + p.r.uniform(-0.3, 0.3) * size, s, 0.9))
                t += size * 1.15 / (x1 - x0)
        for crown in crowns:
            foliage(p, [crown], leaf_size, p.r.choice(cols), contrast=0.6)


def waterfall(p, x, top, foot, w):
    d = f'M{x-w*.4} {top}Q{x} {top-10} {x+w*.4} {top}Q{x+w*.42} {(top+foot)/2} {x+w*.62} {foot}H{x-w*.62}Q{x-w*.42} {(top+foot)/2} {x-w*.4} {top}Z'
    p.path(d, p.lin((0, '#ffffff'), (0.5, '#dcecf0'), (1, '#ffffff')))
    with p.group(clip=d):
        for _ in range(40):
            a = p.r.uniform(-0.6, 0.6) * w
            p.line(f'M{x+a*.7:.0f} {top}L{x+a:.0f} {foot}', p.r.choice(('#a9c9d4', '#ffffff', '#c3dae0')), p.r.uniform(1.5, 5), 0.7)
    with p.group(blur=10):
        p.path(oval(x, foot, w * 1.5, w * 0.5), '#ffffff', 'opacity=".85"')


def cliffs(p):
    """around the waterfall"""
    for x, top, w in ((1010, 770, 130), (1400, 800, 120), (1090, 700, 130), (1330, 716, 120), (1150, 664, 120), (1268, 660, 110)):
        d = smooth([(x - w * 0.6, 1010), (x - w * 0.52, top + 60), (x - w * 0.3, top + 8), (x + w * 0.25, top), (x + w * 0.5, top + 46), (x + w * 0.6, 1010)])
        p.path(d + 'Z', p.lin((0, '#c5bcb4'), (0.4, '#9a979c'), (1, '#b9bcb8'), to=(0.6, 1)))
        p.texture(d + 'Z', 'rough', 0.6)
        for k in (-0.3, -0.05, 0.22):
            p.line(f'M{x+k*w:.0f} {top+40}l{p.r.uniform(-8, 8):.0f} 90l{p.r.uniform(-12, 12):.0f} 110', '#5c5a66', 4, 0.45)
    waterfall(p, 1210, 672, 960, 66)
    for x, y, s in ((1080, 700, 30), (1120, 668, 26), (1310, 662, 28), (1350, 704, 30), (1000, 770, 34), (1420, 790, 32)):
        foliage(p, [(x, y, s), (x + s * 0.9, y + 8, s * 0.8)], 9, p.r.choice((MAPLE, AMBER)), contrast=0.6)


def sky(p):
    r = p.r
    p.path(box(0, 0, W, 1100), p.lin((0, '#86b4d6'), (0.35, '#bddbe2'), (0.6, '#f6ecd2'), (1, '#ffe6bc')))
    p.path(oval(900, 260, 900, 620), p.rad((0, '#fff8dc/.95'), (0.35, '#fff0c4/.5'), (1, '#fff0c4/0')))
    for x, y, s in ((1260, 150, 0.8), (1660, 240, 0.6)):
        cloud(p, x, y, s)
    far = [(500, 560), (760, 430), (960, 380), (1180, 300), (1290, 322), (1420, 240), (1540, 330), (1760, 440), (2100, 520), (2760, 470)]
    misty_hill(p, far, '#93a9c4', 900)
    misty_hill(p, [(300, 600), (640, 540), (900, 590), (1160, 480), (1400, 560), (1640, 470), (1900, 560), (2200, 520)], '#a3a6b4', 900)
    wood_hill(p, [(560, 700), (800, 640), (980, 690), (1130, 720)], 1000, HAZY, 30, 9, '#c8b49c')
    wood_hill(p, [(1280, 730), (1420, 650), (1600, 590), (1800, 610), (2000, 640)], 1000, HAZY, 32, 9, '#c8b49c')
    with p.group(blur=10):
        for _ in range(12):
            p.path(oval(r.uniform(500, 2000), r.uniform(690, 830), r.uniform(120, 320), r.uniform(8, 18)), '#fffaf0', 'opacity=".55"')
    cliffs(p)
    for k in range(7):  # steps that climb the hill under red gates
        t = k / 6
        x, y, s = 1440 + 150 * t + 20 * math.sin(k * 1.4), 930 - 270 * t, 0.62 - 0.36 * t
        if k:
            water_gate(p, x, y, s)
        p.path(poly(((x - 46 * s, y), (x + 46 * s, y), (x + 60 * s, y + 44 * s), (x - 60 * s, y + 44 * s))), '#d8cfc0', 'opacity=".8"')
    near = (MAPLE, AMBER, OLIVE, AMBER)
    wood_hill(p, [(-40, 760), (240, 800), (520, 770), (800, 830), (960, 880), (1080, 940)], 1120, near, 44, 9, '#7a5a34')
    wood_hill(p, [(1330, 940), (1420, 930)], 1120, near, 34, 10, '#7a5a34')
    wood_hill(p, [(1620, 900), (1740, 800), (1900, 760)], 1120, near, 46, 12, '#7a5a34')


def far_away():
    p = Pic(seed=3)
    sky(p)
    return p


def inside(points, x, y):
    """whether a point lies within a closed line of points"""
    hit = False
    for (x0, y0), (x1, y1) in zip(points, points[1:] + points[:1]):
        if (y0 > y) != (y1 > y) and x < x0 + (x1 - x0) * (y - y0) / (y1 - y0):
            hit = not hit
    return hit


def ground(p):
    r = p.r
    d = f'M-20 1040Q700 990 1366 1010T2760 1040V{H+20}H-20Z'
    p.path(d, p.lin((0, '#c9b060'), (0.3, '#8f9450'), (1, '#4d6a44')))
    p.texture(d, 'meadowD', 0.42)
    p.texture(d, 'meadowL', 0.3)
    turf(p, lambda x, y: not inside(POOL, x, y) and not (x > 1960 and y < 1310), 1040, 2060, 6500, (6, 26), MOSS)
    for x, y, w in (
        (2110, 1380, 190), (1960, 1450, 170), (2130, 1520, 210), (1960, 1620, 220), (2120, 1730, 250), (1900, 1810, 240),
        (2060, 1930, 290), (1760, 1960, 280),
    ):  # fmt: skip
        flagstone(p, x, y, w)
    fallen_leaves(p, lambda x, y: not inside(POOL, x, y) and not (x > 1900 and y < 1320), 1060, 2040, 620)


def maple_leaf(x, y, s, a):
    """five points, seen flat"""
    points = []
    for k, reach in enumerate((1, 0.42, 0.86, 0.36, 0.6, 0.2, 0.2, 0.6, 0.36, 0.86, 0.42)):
        b = a + k * 2 * math.pi / 11
        points.append((x + math.cos(b) * reach * s, y + math.sin(b) * reach * s))
    return poly(points)


def fallen_leaves(p, lies, y0, y1, n):
    """over the ground, larger towards the viewer"""
    for _ in range(n):
        x, y = p.r.uniform(0, W), y0 + (y1 - y0) * p.r.random()
        if lies(x, y):
            s = 5 + 13 * (y - y0) / (y1 - y0)
            c = ramp(p.r.choice((MAPLE, AMBER)), p.r.uniform(0.3, 0.95))
            with p.group(tf=f'translate({x:.0f},{y:.0f}) scale(1,.55)'):
                p.path(maple_leaf(2, 4, s, 0), '#2a2420', 'opacity=".35"')
                p.path(maple_leaf(0, 0, s, p.r.uniform(0, 6.3)), c)


def pool(p):
    r = p.r
    d = smooth(POOL, True)
    with p.group(blur=10, op=0.7):
        p.line(d, '#2a3c34', 40)
    p.path(d, p.lin((0, '#e4f1e2'), (0.25, '#a9dad0'), (0.6, '#67b3b0'), (1, '#2f7c86')))
    with p.group(clip=d):
        with p.group(blur=24, op=0.5):  # the trees' reflection
            for x, c in ((480, '#d9683a'), (640, '#e8a04a'), (800, '#c9683a'), (1480, '#d8a24c'), (1650, '#b98a50')):
                p.path(oval(x, 1230, 90, 130), c)
        for _ in range(420):
            y = 1120 + 600 * r.random()
            k = (y - 1120) / 600
            p.path(oval(r.uniform(380, 1840), y, 16 + k * 90 * r.random(), 1.2 + k * 2.4), r.choice(('#ffffff', '#e9fbf2', '#2f7c86')), f'opacity="{r.uniform(.15,.5):.2f}"')
        with p.group(blur=24):  # steam on the water
            for _ in range(22):
                p.path(oval(r.uniform(480, 1760), r.uniform(1130, 1420), r.uniform(70, 210), r.uniform(10, 26)), '#ffffff', 'opacity=".42"')
        p.line(d, '#1c4a50', 26, 0.4, 'filter="url(#b10)"')
    p.texture(d, 'ripple', 0.4)
    p.texture(d, 'rippleD', 0.22)


def rack(p):
    """where bathers leave their clothes: a basket in each place"""
    x, y, w, columns, rows, each = RACK.values()
    boards(p, box(x, y, w, rows * each), x, x + w, '#8f5a38', 50, y=(y, y + rows * each), vary=0.1)
    p.path(box(x, y, w, rows * each), p.lin((0, '#1c0c10/.5'), (0.3, '#1c0c10/.2'), (1, '#1c0c10/.3')))
    for k in range(rows):
        p.path(box(x, y + k * each + 14, w, 34), p.lin((0, '#1c0c10/.5'), (1, '#1c0c10/0')))
    for k in range(rows + 1):
        wood(p, box(x - 8, y + k * each - 8, w + 16, 18, 3), '#c08a58')
    for k in range(columns + 1):
        wood(p, box(x + k * w / columns - 8, y, 16, rows * each), '#b27c4c', 'V')


def house(p):
    left, floor, veranda, base = HOUSE.values()
    p.path(box(left, veranda, W - left + 20, base - veranda), p.lin((0, '#1c1216'), (1, '#4a3430')))
    room = box(left + 20, 560, W - left, floor - 560)
    boards(p, room, left, W + 20, '#9a6844', 62, y=(560, floor), vary=0.1)
    p.path(room, p.rad((0, '#ffe0a0/.6'), (0.6, '#ffc870/.15'), (1, '#2a1410/.35'), at=(0.45, 0.5, 0.7)))
    rack(p)
    # the way to the baths
    door = box(2330, 640, 390, floor - 640)
    p.path(door, p.rad((0, '#fff4d0'), (0.5, '#e8bc84'), (1, '#8a5a3c'), at=(0.5, 0.75, 0.75)))
    p.path(door, p.lin((0, '#1c0c10/.55'), (0.4, '#1c0c10/0')))
    tiles = poly(((2330, floor), (2720, floor), (2660, 1010), (2390, 1010)))
    p.path(tiles, p.lin((0, '#7f9ca0'), (1, '#b9d0cc')))
    for a, b in ((2420, 2446), (2525, 2525), (2630, 2604)):
        p.line(f'M{a} {floor}L{b} 1010', '#4f6a70', 3, 0.6)
    for x in (2312, 2716):
        wood(p, box(x, 600, 26, floor - 600), CEDAR, 'V')
    p.path(box(left, 500, W - left + 20, 100), p.lin((0, '#6a4a34'), (1, '#c9a47a')))
    wood(p, box(left - 6, 590, W - left + 20, 30), lt(CEDAR, 0.08))
    planks = poly(((left, floor), (W + 20, floor), (W + 20, veranda), (left - 50, veranda)))
    p.path(planks, p.lin((0, dk(CEDAR, 0.1)), (1, lt(CEDAR, 0.42))))
    for k in (0.3, 0.62):
        y = floor + (veranda - floor) * k
        p.line(f'M{left-50*k} {y:.0f}H{W+20}', dk(CEDAR, 0.6), 3, 0.7)
    p.texture(planks, 'grainH', 0.5)
    p.path(planks, p.lin((0, '#1c1014/.5'), (0.5, '#1c1014/0')))
    p.shadow(box(left - 50, veranda, W, 26), 10, 0.6, 0, 18)
    wood(p, box(left - 54, veranda, W - left + 90, 28, 4), lt(CEDAR, 0.16))
    for x in (left - 10, 2200, 2480, 2710):
        stone(p, x - 30, base - 34, 84, 46, GRANITE)
        wood(p, box(x, veranda + 28, 30, base - veranda - 56), dk(CEDAR, 0.15), 'V')
    # a step
    p.shadow(oval(2370, 1318, 190, 16), 10, 0.7, 10, 4)
    p.path(box(2190, 1262, 360, 54, 12), p.lin((0, '#8f8688'), (1, '#4a4248')))
    top = poly(((2224, 1222), (2516, 1222), (2552, 1268), (2188, 1268)))
    p.path(top, p.lin((0, '#a59a9a'), (1, '#d8ccc4')), 'stroke="#c9bdb6" stroke-width="8" stroke-linejoin="round"')
    p.texture(box(2186, 1218, 368, 98, 12), 'rough', 0.45)


def back():
    p = Pic(seed=12)
    ground(p)
    pool(p)
    house(p)
    return p


def bamboo_fence(p, x0, x1, y, h):
    """canes side by side, tied to two rails"""
    x = x0
    p.path(oval((x0 + x1) / 2 + 20, y + 4, (x1 - x0) / 2, 14), '#22301c', 'opacity=".6" filter="url(#b4)"')
    while x < x1:
        w, top = p.r.uniform(19, 25), y - h * p.r.uniform(0.95, 1.04)
        c = mix('#b99a58', p.r.choice(('#8fa05a', '#d9bf7c', '#a07a48')), p.r.random() * 0.7)
        d = box(x, top, w, y - top, 5)
        p.path(d, p.lin((0, dk(c, 0.3)), (0.3, lt(c, 0.45)), (0.6, c), (1, dk(c, 0.5)), to=(1, 0)))
        p.path(oval(x + w / 2, top + 2, w / 2, 5), lt(c, 0.5))
        p.path(oval(x + w / 2, top + 3, w / 3.4, 3), dk(c, 0.6))
        for k in (0.3, 0.68):
            j = top + (y - top) * (k + p.r.uniform(-0.08, 0.08))
            p.line(f'M{x:.0f} {j:.0f}h{w:.0f}', dk(c, 0.5), 3, 0.7)
        x += w - 1
    for k in (0.26, 0.76):
        d = box(x0 - 14, y - h * k - 10, x1 - x0 + 28, 20, 9)
        p.shadow(d, 4, 0.5, 4, 7)
        p.path(d, p.lin((0, '#e6d08c'), (0.4, '#b9985a'), (1, '#6a4f2c')))
        for a in range(int(x0) + 40, int(x1), 104):
            p.line(f'M{a-8} {y-h*k-13:.0f}l14 26M{a+8} {y-h*k-13:.0f}l-14 26', '#3a2620', 5)


def tree(p):
    c = '#6a4a44'
    with p.group(blur=24, op=0.5):
        p.path(oval(300, 1270, 330, 44), '#2a3020')
    for q, w in (
        ([(220, 900), (320, 720), (520, 560), (760, 430)], 70),
        ([(190, 880), (120, 700), (10, 560), (-60, 470)], 74),
        ([(210, 860), (230, 640), (300, 440), (330, 240)], 66),
    ):
        limb(p, q, w, 18, c)
    for root in ([(170, 1090), (120, 1190), (40, 1240), (-30, 1252)], [(250, 1090), (310, 1200), (400, 1250), (470, 1262)]):
        limb(p, root, 90, 12, c)
    limb(p, [(214, 1266), (200, 1130), (230, 990), (204, 860), (214, 660)], 150, 70, c)
    p.path(oval(222, 1030, 42, 58), p.rad((0, '#160c10'), (0.8, '#2a1a18'), (1, '#5a3c34')))
    for x in range(70, 400, 10):
        blades(p, x, 1276 + p.r.uniform(-8, 8), 26, 4, 0.5, MOSS)
    crown = []
    for y, x1, R in ((640, 560, 72), (560, 760, 88), (470, 850, 98), (370, 850, 104), (270, 800, 108), (170, 740, 110), (70, 640, 110), (-20, 520, 110)):
        for x in range(-30, x1, 116):
            crown.append((x + p.r.uniform(-30, 30), y + p.r.uniform(-40, 40), R * p.r.uniform(0.8, 1.15)))
    crown.sort(key=lambda clump: -clump[1])
    foliage(p, crown, 24, MAPLE, 1.1, gloom=0.3, contrast=1)
    for x, y, R in crown:  # single leaves, where the sun falls
        for _ in range(int(R / 18)):
            a, q = p.r.uniform(3, 4.6), R * p.r.uniform(0.5, 1)
            tone = ramp(MAPLE, 0.86 - 0.3 * (x + y) / 1500 + p.r.uniform(-0.1, 0.12))
            p.path(maple_leaf(x + math.cos(a) * q, y + math.sin(a) * q, p.r.uniform(14, 22), p.r.uniform(0, 6.3)), tone)


def towel(p, x, y, w, h, c, stripe):
    """hangs over a rail; x, y: its upper left corner"""
    d = f'M{x} {y}H{x+w}L{x+w+4} {y+h}Q{x+w/2} {y+h+12} {x-3} {y+h-4}Z'
    p.shadow(d, 4, 0.45, 6, 8)
    p.path(d, p.lin((0, lt(c, 0.3)), (0.35, c), (0.7, lt(c, 0.15)), (1, dk(c, 0.22)), to=(1, 0.2)))
    p.texture(d, 'cloth', 0.3)
    with p.group(clip=d):
        for k in (0.76, 0.84):
            p.path(box(x - 10, y + h * k, w + 20, h * 0.045), stripe, 'opacity=".8"')


def mid():
    p = Pic(seed=7)
    x, y, w, columns, rows, each = RACK.values()
    for row in range(rows):
        for k in range(columns):
            wicker(p, x + (k + 0.5) * w / columns, y + (row + 1) * each - 9, w / columns - 26, 42, ('#c99c5c', '#b98a50', '#d4ab6c')[(row + k) % 3])
    curtain(p, 2340, 628, 372, 232, 4, '#b23f3a')
    roof(p, EAVES, '#6a6470')
    for a in (HOUSE['left'] - 6, 2290):
        d = box(a, 560, 28, HOUSE['veranda'] - 560)
        p.shadow(d, 10, 0.5, 14, 4)
        wood(p, d, CEDAR, 'V')
    bamboo_fence(p, 420, 1130, 1106, 210)
    bamboo_fence(p, 1260, 1780, 1112, 196)
    towel(p, 1500, 934, 120, 132, '#f4efe2', '#3f6c96')
    tree(p)
    rocks(p, [(400, 1330), (450, 1250), (580, 1170), (830, 1124), (1150, 1106), (1480, 1122), (1740, 1188), (1836, 1300)], lambda y: 34 + (y - 1100) * 0.12)
    tray(p)
    spout(p, 520, 1300)
    stone_lantern(p, 1868, 1400, 0.74)
    firewood(p, 2584, 1316)
    for x, y, R, cols in ((1150, 1086, 44, AMBER), (1224, 1098, 34, MAPLE), (2010, 1330, 52, AMBER), (1936, 1350, 36, MAPLE)):
        p.shadow(oval(x + 10, y + R * 0.7, R * 1.3, 12), 10, 0.5, 0, 0)
        foliage(p, [(x + R * 0.6, y + R * 0.2, R * 0.6), (x - R * 0.6, y + R * 0.2, R * 0.6), (x, y, R * 0.8)], 13, cols)
    return p


def tray(p):
    """floats on the water"""
    p.path(oval(1486, 1450, 130, 20), '#1c4a50', 'opacity=".5" filter="url(#b4)"')
    c = '#b9764a'
    wood(p, f'M1364 1410H1596L1584 1446Q1480 1456 1376 1446Z', c)
    top = poly(((1386, 1376), (1574, 1376), (1598, 1410), (1362, 1410)))
    p.path(top, p.lin((0, dk(c, 0.3)), (1, lt(c, 0.2))))
    p.texture(top, 'grainH', 0.5)
    p.line('M1370 1452h90M1490 1454h104', '#ffffff', 4, 0.6)


def capybara():
    """has been asleep in the water for so long that the others take it for a rock"""
    p = Pic((620, 1180, 1520, 1640), 15)
    r_, c, dark = p.r, '#a87a52', '#6a4636'
    waterline(p, 1030, 1548, 640)
    with p.group(tf='translate(1010,1540)'):
        body = smooth([(-310, 40), (-352, -30), (-356, -130), (-306, -214), (-196, -262), (-50, -276), (90, -262), (180, -224), (210, -100), (200, 40)], True)
        head = smooth([(120, 60), (84, -60), (100, -190), (176, -268), (270, -270), (334, -232), (384, -178), (400, -90), (376, -10), (300, 60)], True)
        with p.group(clip=box(-400, -400, 860, 402)), relief(p, 150, 0.6, 0.5):
            p.path(body, c)
        with p.group(clip=box(-400, -400, 860, 402)), p.group(clip=body):
            p.path(smooth([(-360, 0), (-356, -130), (-300, -196), (-262, -120), (-290, -20), (-340, 20)], True), dark, 'opacity=".4" filter="url(#b24)"')  # the rump turns away
            p.line('M-120 6Q-60 -150 -190 -186', dark, 16, 0.3, 'filter="url(#b10)"')  # its thigh
            p.path(smooth([(60, 40), (50, -90), (96, -214), (150, -230), (150, 40)], True), dark, 'opacity=".45" filter="url(#b24)"')  # its head's shadow
        with p.group(clip=box(-400, -400, 860, 402)), relief(p, 130, 0.55, 0.5):
            p.path(head, lt(c, 0.06))
        with p.group(clip=box(-400, -400, 860, 402)), p.group(clip=head):
            p.path(smooth([(310, -250), (292, -150), (296, -40), (330, 40), (430, 40), (430, -250)], True), lt(c, 0.16), 'opacity=".8" filter="url(#b24)"')  # a blunt muzzle
        with relief(p, 40):
            p.path(smooth([(96, -190), (92, -236), (116, -262), (146, -250), (156, -212), (138, -184)], True), dk(c, 0.1))
        p.path(oval(124, -220, 15, 22), dark, 'opacity=".6"')
        for k in range(230):  # coarse hair
            x, y = r_.uniform(-320, 200), r_.uniform(-236, -20)
            if (x / 340) ** 2 + ((y + 20) / 250) ** 2 < 0.9:
                p.line(f'M{x:.0f} {y:.0f}q-10 3 {r_.uniform(-26, -14):.0f} {r_.uniform(4, 14):.0f}', r_.choice((dk(c, 0.35), lt(c, 0.35), dk(c, 0.2))), 4, 0.4)
        for k in range(60):
            x, y = r_.uniform(130, 320), r_.uniform(-230, -40)
            p.line(f'M{x:.0f} {y:.0f}q-6 4 -16 {r_.uniform(3, 10):.0f}', r_.choice((dk(c, 0.3), lt(c, 0.4))), 3.5, 0.35)
        towel_ = smooth([(146, -286), (220, -304), (296, -292), (300, -262), (224, -272), (150, -256)], True)
        with relief(p, 40, 0.45, 0.5):  # somebody's towel
            p.path(towel_, '#f6efe2')
        p.line('M152 -268Q224 -286 300 -272', '#4f8fb0', 6)
        p.line('M246 -176q22 18 48 2', '#3a2420', 9)  # blissfully closed
        p.line('M250 -166l-8 10M270 -162l-1 12M288 -168l7 10', '#3a2420', 4)
        p.path(oval(362, -164, 17, 12), '#4a2e28')
        p.line('M366 -152Q372 -116 362 -86', '#4a2e28', 5, 0.6)
        p.line('M380 -96Q340 -50 286 -72', '#4a2e28', 7, 0.9)
        p.path(oval(262, -116, 36, 22), '#e8806a', 'opacity=".35" filter="url(#b4)"')
        for x in (-250, -90, 60, 250):
            p.path(oval(x, 2, 120, 7), '#f4fbef', 'opacity=".65"')
        p.path(oval(20, 16, 380, 12), '#1c4a50', 'opacity=".35" filter="url(#b4)"')
    return p


def spout(p, x, y):
    """hot water runs out of a bamboo pipe"""
    boulder(p, x - 70, y + 20, 150, 120, '#8f8790', 1)
    boulder(p, x - 150, y + 40, 120, 70, '#a0989c', 1)
    p.line(f'M{x+52} {y-66}q26 20 28 96', '#ffffff', 16, 0.85)
    p.line(f'M{x+50} {y-66}q24 24 24 96', '#a9dad0', 5, 0.8)
    p.path(oval(x + 80, y + 34, 44, 10), '#ffffff', 'opacity=".7" filter="url(#b2)"')
    with p.group(tf=f'translate({x-110},{y-92}) rotate(98)'):
        bamboo(p, 0, 0, 170, 28, 0, 0)


def firewood(p, x, y):
    """split logs, stacked against the veranda; x, y: lower left corner"""
    p.shadow(oval(x + 100, y, 130, 16), 10, 0.6, 0, 0)
    for row in range(5):
        for k in range(6 - row // 3):
            r = p.r.uniform(16, 20)
            u, v = x + 18 + k * 35 + row % 2 * 15, y - 18 - row * 30
            c = mix('#e0b884', '#c08a58', p.r.random())
            p.path(oval(u + 2, v + 3, r + 3, r + 3), '#3a241c')
            p.path(oval(u, v, r + 1, r + 1), '#6a4634')
            p.path(oval(u, v, r - 3, r - 3), p.rad((0, lt(c, 0.3)), (1, dk(c, 0.12)), at=(0.4, 0.35, 0.7)))
            for a in (0.35, 0.65):
                p.line(oval(u, v, r * a, r * a), dk(c, 0.35), 1.6, 0.6)


def tub(p, x, y, w, h, part, c='#c9935c'):
    """of staves, held by two hoops; x: centre, y: foot"""
    q = w * 0.15
    if part == 'back':
        p.shadow(oval(x + w * 0.1, y + 4, w * 0.56, q * 1.1), 10, 0.65, 0, 0)
        p.path(oval(x, y - h, w / 2, q), p.lin((0, lt(c, 0.1)), (1, dk(c, 0.4))))
        p.path(oval(x, y - h + 4, w * 0.46, q * 0.86), p.lin((0, dk(c, 0.7)), (1, dk(c, 0.35))))
        return
    d = f'M{x-w/2} {y-h}A{w/2} {q} 0 0 0 {x+w/2} {y-h}L{x+w*.45} {y}A{w*.45} {q} 0 0 1 {x-w*.45} {y}Z'
    p.path(d, p.lin((0, dk(c, 0.25)), (0.28, lt(c, 0.32)), (0.6, c), (1, dk(c, 0.5)), to=(1, 0)))
    p.texture(d, 'grainV', 0.5)
    with p.group(clip=d):
        for k in range(1, 12):
            a = math.cos(math.pi * k / 12)
            p.line(f'M{x+a*w*.5:.0f} {y-h-10}L{x+a*w*.45:.0f} {y+q:.0f}', dk(c, 0.6), 3, 0.5)
        for k in (0.24, 0.74):
            t = w / 2 - w * 0.05 * k
            for dy, tone, width in ((0, '#7a5a2c', h * 0.09), (-h * 0.02, '#d8b060', h * 0.045)):
                p.line(f'M{x-t:.0f} {y-h+h*k+dy:.0f}A{t:.0f} {q} 0 0 0 {x+t:.0f} {y-h+h*k+dy:.0f}', tone, width)
    p.line(f'M{x-w/2} {y-h}A{w/2} {q} 0 0 0 {x+w/2} {y-h}', lt(c, 0.6), 5, 0.8)


def deck_planks(p):
    """wet planks by the water"""
    d = poly(((-20, 1730), (600, 1730), (800, 1830), (900, H + 20), (-20, H + 20)))
    p.shadow(d, 10, 0.6, 10, 14)
    p.path(d, '#8a5f40')
    with p.group(clip=d):
        y, k = 1730, 0
        while y < H + 20:
            h = 34 + k * 7
            t = mix('#a87850', p.r.choice(('#8a5f40', '#c49468')), p.r.random() * 0.7)
            p.path(box(-20, y, 960, h - 4), p.lin((0, lt(t, 0.25)), (0.2, t), (1, dk(t, 0.15))))
            y, k = y + h, k + 1
        for x, y, w in ((200, 1800, 180), (520, 1900, 200), (760, 1990, 160), (90, 1990, 150)):
            p.path(oval(x, y, w, 12), '#fff4dc', 'opacity=".25" filter="url(#b4)"')
    p.texture(d, 'grainH', 0.5)
    bevel(p, d, '#a87850')


def low():
    p = Pic(seed=14)
    rocks(p, [(1840, 1310), (1806, 1470), (1650, 1606), (1370, 1700), (1010, 1730), (690, 1690), (470, 1580), (378, 1420), (398, 1330)], lambda y: 56 + (y - 1300) * 0.2)
    deck_planks(p)
    tub(p, 250, 2010, 330, 190, 'back')
    bench(p, 2180, 2700, 1560)
    tub(p, 1500, 1990, 250, 130, 'back', '#b98450')
    return p


def bench(p, x0, x1, y):
    """with a straw mat"""
    p.path(oval((x0 + x1) / 2 + 20, y + 118, (x1 - x0) * 0.56, 20), '#1c2418', 'opacity=".6" filter="url(#b10)"')
    for x in (x0 + 24, x1 - 52):
        wood(p, box(x, y + 40, 28, 82, 3), dk(CEDAR, 0.1), 'V')
    top = poly(((x0 + 40, y - 40), (x1 - 40, y - 40), (x1, y + 26), (x0, y + 26)))
    p.path(top, p.lin((0, dk(CEDAR, 0.05)), (1, lt(CEDAR, 0.4))))
    p.texture(top, 'grainH', 0.5)
    cover = poly(((x0 + 120, y - 38), (x1 - 120, y - 38), (x1 - 94, y + 24), (x0 + 94, y + 24)))
    p.path(cover, p.lin((0, '#3f5f80'), (1, '#6a8fb0')))
    p.texture(cover, 'cloth', 0.4)
    wood(p, box(x0, y + 26, x1 - x0, 36, 4), lt(CEDAR, 0.1))


def near():
    p = Pic(seed=16)
    tub(p, 250, 2010, 330, 190, 'front')
    tub(p, 1500, 1990, 250, 130, 'front', '#b98450')
    return p


def red_panda(p, x, y, s):
    """in a robe of the bath house: too long for it, and the sleeves, too"""
    rust, dark, cream, indigo = '#cf5c2c', '#3c2428', '#fff4e0', '#34508c'
    with p.group(tf=f'translate({x},{y}) scale({s})'):
        p.path(oval(-20, 0, 210, 20), '#1c2418', 'opacity=".5" filter="url(#b10)"')
        tail = ribbon([(-70, -90, 50), (-170, -110, 74), (-250, -190, 84), (-270, -290, 66), (-250, -340, 20)])
        with relief(p, 80):
            p.path(tail, rust)
            with p.group(clip=tail):
                for u, v, q in ((-140, -104, 70), (-206, -140, 60), (-250, -204, 24), (-266, -270, 4)):
                    p.line(f'M{u-50} {v+q:.0f}L{u+50} {v-q:.0f}', mix(rust, cream, 0.6), 20)
        with relief(p, 40):
            for u in (-34, 62):
                p.path(oval(u + 16, -12, 44, 20), dark)
        robe = smooth([(-84, -250), (84, -250), (110, -150), (128, -20), (40, -12), (-60, 2), (-190, 6), (-300, -6), (-220, -40), (-130, -90), (-110, -170)], True)
        with relief(p, 170):
            p.path(robe, indigo)
            with p.group(clip=robe):
                for row in range(7):
                    for k in range(-8, 5):
                        u, v = k * 42 + row % 2 * 21, -240 + row * 40
                        p.line(oval(u, v, 13, 13), '#dce8f4', 5, 0.85)
        for pts in ([(-70, -224, 76), (-150, -200, 92), (-214, -150, 96), (-236, -96, 80)], [(72, -224, 76), (150, -214, 92), (214, -176, 96), (244, -120, 80)]):
            sleeve = ribbon(pts)
            with relief(p, 90):
                p.path(sleeve, lt(indigo, 0.06))
            with p.group(clip=sleeve):
                for u, v, _ in pts[1:]:
                    for a in (-24, 24):
                        p.line(oval(u + a, v + a * 0.4, 13, 13), '#dce8f4', 5, 0.85)
        with relief(p, 50):
            p.path(ribbon([(-100, -140, 44), (0, -126, 48), (112, -140, 44)]), '#d8483a')
            p.path(ribbon([(-56, -262, 30), (10, -200, 32), (50, -150, 28)]), cream)
            p.path(ribbon([(60, -262, 30), (0, -196, 32), (-34, -150, 28)]), cream)
        for side in (-1, 1):
            with relief(p, 40):
                p.path(oval(side * 104, -412, 40, 44), cream)
            p.path(oval(side * 100, -404, 22, 26), dark)
        with relief(p, 170):
            p.path(smooth([(-146, -320), (-112, -412), (0, -444), (112, -412), (146, -320), (84, -244), (0, -228), (-84, -244)], True), rust)
        for side in (-1, 1):
            p.path(smooth([(side * 30, -392), (side * 76, -404), (side * 100, -372), (side * 60, -366)], True), cream)
            p.path(smooth([(side * 70, -330), (side * 138, -318), (side * 104, -258), (side * 62, -262)], True), cream)
            p.path(oval(side * 50, -336, 21, 23), '#1c1014')
            p.path(oval(side * 50 - 7, -344, 8, 8), '#ffffff')
        with relief(p, 50):
            p.path(oval(0, -284, 52, 38), cream)
        p.path(oval(0, -304, 17, 12), '#1c1014')
        p.line('M-28 -278Q-12 -262 0 -280Q14 -260 34 -284', '#5a3028', 6)


def visitor():
    p = Pic((1760, 1380, 2380, 1880), 20)
    red_panda(p, 2066, 1812, 0.86)
    return p


def front():
    p = Pic(seed=18)
    boulder(p, 2560, 2070, 300, 130, '#8f8a90', 1)
    foliage(p, [(2740, 2060, 110), (2640, 2080, 70), (2730, 1960, 80)], 26, AMBER, gloom=0.1)
    for x in range(2360, 2600, 11):
        blades(p, x, 2064, p.r.uniform(50, 110), 4, 0.4)
    foliage(p, [(2760, 40, 90), (2660, 0, 80), (2540, -30, 70), (2740, 130, 60)], 26, MAPLE)
    return p


def light():
    p = Pic(seed=1)
    beam = p.lin((0, '#fff2c8/.30'), (0.6, '#ffe6a8/.10'), (1, '#ffe6a8/0'))
    with p.group(blur=24):
        p.path('M620 -20L860 -20L1500 1900L900 1900Z', beam)
        p.path('M960 -20L1080 -20L1900 1800L1640 1800Z', beam)
    return p


BACK_ITEMS = """
eagle 1080 150 96 0 air
lion 700 950 170 0 on
bear 580 946 178 0 on
giraffe 950 986 300 0 on
wolf 1320 926 160 0 on
llama 1700 1010 240 0 on
billed-cap 1947 750 84 0 on
teddy-bear 2080 770 118 0 on
coat 2213 776 122 0 on
scarf 1947 920 118 0 on
telephone 2080 906 104 0 on
running-shoe 2213 884 74 0 on
socks 1947 1064 118 0 on
tropical-drink 2080 1056 124 0 on
shorts 2213 1052 98 0 on
penguin 2440 1076 190 0 on
umbrella 2590 1088 150 62 on
flat-shoe 2370 1146 62 0 on
thong-sandal 2450 1150 66 0 on
badger 2640 1146 110 0 on
bellhop-bell 1960 1146 76 0 on
skunk 2090 1296 96 0 on
hiking-boot 2290 1254 84 0 on
tangerine 1400 1210 74 0 water
tangerine 1640 1500 84 0 water
monkey 1460 1310 170 0 bath
hippopotamus 796 1270 150 0 bath
duck 1600 1270 84 0 water
orangutan 960 1352 210 0 ridge
sauropod 1720 1370 150 0 bath
seal 1540 1606 150 0 bath
frog 718 1666 110 0 bath
"""
MID_ITEMS = """
phoenix 560 250 130 0 maple
basketball 300 420 96 0 maple
maple-leaf 640 480 110 10 maple
kite 120 300 140 24 maple
sloth 400 610 130 0 maple
red-apple 792 300 84 0 maple
owl 222 1086 104 0 ridge
wind-chime 1800 640 120 0 air
turkey 2360 92 100 0 ridge
black-bird 438 904 96 0 ridge
swim-brief 1420 1010 70 0 wall
sake 1450 1404 96 0 on
rice-cracker 1540 1406 62 0 on
axe 2560 1320 130 0 on
hedgehog 1990 1376 90 0 on
"""
BACK_OF_IT = """
tangerine 1236 1250 84 0 on
lotion-bottle 820 1306 112 -4 on
snail 712 1340 76 0 on
"""
LOW_ITEMS = """
basket 130 1530 150 0 grass
chestnut 236 1540 66 0 grass
chestnut 290 1510 62 0 grass
chestnut 2596 1572 66 0 on
brown-mushroom 60 1556 90 0 grass
mushroom 330 1450 84 0 grass
bathtub 540 1800 170 0 on
soap 430 1850 74 0 on
sponge 200 1844 88 0 on
ring-buoy 700 1880 130 0 slant
hair-pick 296 1846 124 -12 on
rolled-up-newspaper 2270 1566 94 0 on
ice-cream 2400 1560 104 0 on
roasted-sweet-potato 2520 1566 76 0 on
beaver 2330 1668 120 0 on
briefcase 2404 1674 110 0 on
toothbrush 1010 1758 100 0 flat
ping-pong 1450 1888 116 0 on
yarn 1550 1890 96 0 on
ewe 1380 1936 140 0 grass
crocodile 1770 1640 150 0 grass
boar 2548 1990 150 0 grass
"""
NEAR_ITEMS = """
mirror 480 2010 156 0 on
diving-mask 566 2012 96 0 on
razor 760 2030 120 0 slant
turtle 960 1990 100 0 grass
lizard 1130 1880 110 0 grass
backpack 1690 1980 150 0 grass
ginger-root 1590 2020 84 0 grass
lady-beetle 2044 1934 70 0 flat
"""
FOR_COINS = """
20 1330  300 1330  310 1560  340 1700  20 1700
860 1800  1100 1800  1500 1740  1780 1600  1900 1480  1960 1350  2720 1350  2720 2030  860 2030
"""
DECK_COINS = """
410 1800  790 1800  850 2030  410 2030
"""
LAYERS = [(far_away, ''), (back, BACK_ITEMS, FOR_COINS), (mid, MID_ITEMS), (capybara, BACK_OF_IT), (low, LOW_ITEMS, DECK_COINS), (visitor, ''), (near, NEAR_ITEMS), (front, '')]


def bake(folder):
    bake_scene(folder, 'hot_spring', LAYERS, light)
