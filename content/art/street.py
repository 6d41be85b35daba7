"""A village street in the rain: three shops, wet cobbles, lamps that burn by day. A painter runs for shelter below the sunny day that he has painted. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.stage import bake_scene

import figures.head as head
from boxes import hamper
from fair_folk import LOOKS, STEP, folk
from furniture import *
from lantern_kit import together
from townsfolk import FAR_ON_HIP, arm, soft_cap, volume

GROUND, KERB = 1276, 1392
ANTIQUES = dict(x=84, y=800, w=480, h=384, rows=2)
BAKERY = dict(x=964, y=872, w=500, h=312, rows=2)
FLOWERS = dict(x=2098, y=820, w=400, h=364, rows=2)
SLATE = '#5f6c80'


def sky(p):
    p.path(box(0, 0, W, 1300), p.lin((0, '#66788e'), (0.5, '#93a5b2'), (1, '#c3cdd0')))
    with p.group(blur=24):
        for _ in range(26):
            p.path(oval(p.r.uniform(700, 2300), p.r.uniform(0, 420), p.r.uniform(120, 300), p.r.uniform(24, 60)), p.r.choice(('#8393a6', '#55667e', '#b4c0c8')), 'opacity=".5"')
    hill(p, [(1740, 860), (1900, 800), (2060, 850), (2120, 830)], '#8fa3a8', 1300, '#b9c6c8')
    for d, c in ((box(1900, 660, 54, 260), '#a9b3b8'), (poly(((1890, 664), (1927, 540), (1964, 664))), '#74849a'), (box(1830, 790, 90, 140), '#b3bcbe')):
        p.path(d, p.lin((0, lt(c, 0.1)), (1, c)))
    foliage(p, [(1850 + k * 26, 930 + k % 3 * 12, 34) for k in range(8)], 12, FAR, contrast=0.5)


def lit_room(p, x, y, w, h):
    p.path(box(x, y, w, h), p.lin((0, '#ffe2a0'), (0.6, '#f4b868'), (1, '#a8683c')))
    with p.group(clip=box(x, y, w, h)):
        for side in (-1, 1):
            u = x + w / 2 + side * w * 0.5
            p.path(f'M{u} {y}Q{u-side*w*.34} {y+h*.5} {u-side*8} {y+h}H{u+side*20}V{y}Z', '#fff0d4', 'opacity=".75"')
        p.line(box(x, y, w, h), '#4a2a20', 14, 0.45, 'filter="url(#b4)"')


def casement(p, x, y, w, h, shutters):
    """an upper window; things stand on its sill, behind the flowers of a later picture"""
    for u in (x - w * 0.52, x + w * 1.06):
        d = box(u, y - 8, w * 0.46, h + 16, 4)
        p.shadow(d, 4, 0.45, 5, 7)
        wood(p, d, shutters, 'V', 0.25)
        for k in range(8):
            p.line(f'M{u+9:.0f} {y+14+k*(h-20)/7:.0f}h{w*.46-18:.0f}', dk(shutters, 0.5), 4, 0.55)
    p.shadow(box(x - 12, y - 12, w + 24, h + 24), 4, 0.5, 4, 6)
    p.path(box(x - 12, y - 12, w + 24, h + 24, 5), p.lin((0, '#f4f0ea'), (1, '#b4b2b4')))
    lit_room(p, x, y, w, h)
    p.path(box(x + w / 2 - 5, y, 10, h) + box(x, y + h * 0.32, w, 9), '#ece6de')
    wood(p, box(x - 30, y + h + 8, w + 60, 18, 3), '#b9aca4')


def flower_box(p, x, y, w, colours):
    d = box(x, y, w, 44, 5)
    foliage(p, [(x + 16 + k * (w - 32) / 5, y + 2, 25) for k in range(6)], 16)
    blooms(p, x + w / 2, y - 4, w * 0.5, 44, 11, colours, 0.26)
    p.shadow(d, 10, 0.5, 4, 10)
    wood(p, d, '#8a6048')


def front_wall(p, d, x0, x1, top, c):
    p.path(d, p.lin((0, lt(c, 0.22)), (0.7, c), (1, dk(c, 0.18))))
    p.texture(d, 'plaster', 0.45)
    for _ in range(34):  # rain has run down
        x = p.r.uniform(x0, x1)
        p.line(f'M{x:.0f} {top + 60}v{p.r.uniform(60, 420):.0f}', dk(c, 0.5), p.r.uniform(2, 8), 0.10)
    x = x0
    while x < x1 - 8:
        k = min(p.r.uniform(60, 110), x1 - x)
        for dy in (84, 42):
            stone(p, x, GROUND - dy, k, 46, mix('#8d8f96', p.r.choice(('#747e84', '#9a8c88')), p.r.random()))
        x += k


def slates(p, a, b, c, d, colour, rows, cols):
    p.shadow(poly((d, c, (c[0], c[1] + 30), (d[0], d[1] + 30))), 10, 0.6, 0, 14)
    shingles(p, a, b, c, d, colour, rows, cols)
    p.path(poly((a, b, c, d)), p.lin((0, '#dfe8f4/.30'), (0.4, '#dfe8f4/.04'), (1, '#141a2c/.3')))
    metal(p, box(d[0] - 8, d[1] - 4, c[0] - d[0] + 16, 18, 8), '#7d8890', (0, 1))


def shop_door(p, x, c, w=150, top=390):
    """x: its middle"""
    y = GROUND - top
    p.shadow(box(x - w / 2 - 16, y - 16, w + 32, top + 16), 10, 0.5, 6, 6)
    wood(p, box(x - w / 2 - 16, y - 16, w + 32, top + 16, 4), lt(c, 0.25), 'V')
    wood(p, box(x - w / 2, y, w, top), c, 'V')
    lit_room(p, x - w / 2 + 20, y + 24, w - 40, top * 0.46)
    p.path(box(x - 4, y + 24, 8, top * 0.46), lt(c, 0.1))
    recess(p, x - w / 2 + 18, y + top * 0.6, w - 36, top * 0.32, c, 4, 14)
    stud(p, x + w * 0.34, y + top * 0.56, 9)
    stone(p, x - w / 2 - 30, GROUND - 14, w + 60, 40, '#a3a4aa')


def display(p, shop, c, part):
    """a shop's window: its lit inside with shelves, or the bars in front of it"""
    x, y, w, h, rows = shop.values()
    if part == 'back':
        p.shadow(box(x - 26, y - 26, w + 52, h + 52), 10, 0.55, 6, 8)
        wood(p, box(x - 26, y - 26, w + 52, h + 60, 5), c)
        p.path(box(x, y, w, h), p.lin((0, '#ffe6ac'), (0.5, '#eeb870'), (1, '#9c6240')))
        p.path(box(x, y, w, h), p.rad((0, '#fff4cc/.8'), (0.6, '#ffd48a/0'), at=(0.5, 0.1, 0.7)))
        for k in range(1, rows):
            s = y + h * k / rows
            p.shadow(box(x, s, w, 14), 4, 0.5, 0, 10)
            wood(p, box(x, s, w, 15), '#a8714a')
        wood(p, box(x, y + h - 16, w, 20), '#a8714a')
        return
    for k in (1, 2):
        p.path(box(x + w * k / 3 - 6, y, 12, h), p.lin((0, lt(c, 0.3)), (1, dk(c, 0.3)), to=(1, 0)))
    p.path(poly(((x + 30, y), (x + 110, y), (x + 10, y + h), (x, y + h), (x, y + 90))), '#ffffff', 'opacity=".13"')
    wood(p, box(x - 34, y + h + 4, w + 68, 30, 4), lt(c, 0.12))


def cobbles(p):
    """wet: they mirror the light of the shops"""
    p.path(box(0, GROUND, W, KERB - GROUND), p.lin((0, '#747c88'), (1, '#a0a8b0')))
    x = -40
    while x < W:
        w = p.r.uniform(120, 200)
        for y in (GROUND, GROUND + 52):
            p.line(f'M{x+(y-GROUND)*(x-1366)/900:.0f} {y}l{(x-1366)*.058:.0f} 52', '#4a5262', 3, 0.6)
        x += w
    p.line(f'M0 {GROUND+52}H{W}', '#4a5262', 3, 0.6)
    p.path(box(0, KERB, W, H - KERB), '#3f4858')
    y = KERB + 26
    while y < H + 30:
        k = (y - KERB) / (H - KERB)
        s, x = 26 + 56 * k, -p.r.uniform(0, 60)
        while x < W + 20:
            w = s * p.r.uniform(1.3, 1.9)
            c = mix('#66758a', p.r.choice(('#8792a0', '#56617a', '#7d7c88')), p.r.random())
            d = box(x + 2, y + 2, w - 4, s * 0.8, s * 0.3)
            p.path(d, p.lin((0, lt(c, 0.35)), (0.3, c), (1, dk(c, 0.45))))
            x += w
        y += s * 0.84
    with p.group(clip=box(0, GROUND, W, H - GROUND)):
        with p.group(blur=24):  # lights stand on their heads in it
            for x, w, c, o in ((324, 420, '#ffca80', 0.5), (1214, 430, '#ffd08a', 0.6), (2298, 340, '#ffd48a', 0.5), (700, 90, '#ffca80', 0.4), (1640, 90, '#ffca80', 0.4), (1920, 150, '#e4ecf2', 0.6)):
                p.path(poly(((x - w / 2, GROUND), (x + w / 2, GROUND), (x + w * 0.42, 1840), (x - w * 0.42, 1840))), p.lin((0, f'{c}/{o}'), (1, f'{c}/0')))
        for x, y, w in ((620, 1700, 230), (1500, 1560, 190), (2060, 1850, 280), (1160, 1920, 210), (300, 1500, 150)):  # puddles
            d = smooth([(x - w, y), (x - w * 0.5, y - w * 0.15), (x + w * 0.2, y - w * 0.12), (x + w, y - 6), (x + w * 0.6, y + w * 0.14), (x - w * 0.3, y + w * 0.16)], True)
            p.path(d, p.lin((0, '#dfe6e8'), (0.5, '#93a6b8'), (1, '#6a7f98')), 'opacity=".85"')
            for _ in range(5):
                u, v, q = x + p.r.gauss(0, w * 0.4), y + p.r.gauss(0, w * 0.05), p.r.uniform(12, 34)
                p.line(oval(u, v, q, q * 0.3) + oval(u, v, q * 0.5, q * 0.15), '#f4f8fa', 2.5, 0.8)
    p.shadow(box(-20, KERB - 4, W + 40, 26), 10, 0.6, 0, 14)
    x = -30
    while x < W:
        w = p.r.uniform(150, 230)
        d = box(x, KERB - 10, w - 4, 32, 6)
        p.path(d, p.lin((0, '#d0d6da'), (0.3, '#a4acb4'), (1, '#6a7280')))
        x += w


def houses(p):
    # antiques, on the left
    d = box(-20, 330, 900, GROUND - 330)
    front_wall(p, d, -20, 880, 330, '#b98c8a')
    slates(p, (-20, -40), (800, -40), (910, 340), (-20, 340), SLATE, 9, 14)
    for x in (130, 560):
        casement(p, x, 466, 170, 210, '#4f6a80')
    display(p, ANTIQUES, '#4f4a66', 'back')
    shop_door(p, 720, '#4f4a66')
    # flowers, on the right
    d = box(2010, 380, 760, GROUND - 380)
    front_wall(p, d, 2010, W, 380, '#8aa49c')
    slates(p, (2090, 20), (W + 20, 20), (W + 20, 390), (1980, 390), '#7a5f68', 9, 12)
    for x in (2140, 2500):
        casement(p, x, 500, 160, 200, '#b06a5c')
    display(p, FLOWERS, '#3f6a5c', 'back')
    shop_door(p, 2628, '#3f6a5c')
    # the bakery, whose gable looks at the street
    gable = poly(((880, GROUND), (880, 470), (1355, 60), (1830, 470), (1830, GROUND)))
    p.shadow(gable, 24, 0.5, 14, 10)
    front_wall(p, gable, 880, 1830, 330, '#e2d4b8')
    beams = [((880, 470), (1830, 470)), ((880, 760), (1830, 760)), ((1100, 470), (1100, 284)), ((1610, 470), (1610, 284)), ((890, 500), (890, 1200)), ((1820, 500), (1820, 1200))]
    beams += [((900, 750), (1010, 486)), ((1810, 750), (1700, 486)), ((1240, 470), (1240, 760)), ((1470, 470), (1470, 760)), ((1170, 300), (1540, 300))]
    for a, b in beams:
        n = math.hypot(b[0] - a[0], b[1] - a[1])
        u, v = -(b[1] - a[1]) / n * 13, (b[0] - a[0]) / n * 13
        q = poly(((a[0] + u, a[1] + v), (b[0] + u, b[1] + v), (b[0] - u, b[1] - v), (a[0] - u, a[1] - v)))
        p.shadow(q, 4, 0.4, 4, 6)
        wood(p, q, '#6d4f48', 'H' if abs(u) < 5 else 'V')
    casement(p, 1278, 512, 154, 200, '#7a5a50')
    p.path(oval(1355, 390, 62, 62), '#6d4f48')
    lit_room(p, 1305, 340, 100, 100)
    p.line(oval(1355, 390, 66, 66), '#6d4f48', 36)
    for side in (-1, 1):
        a, b = (1355, 20), (1355 + side * 540, 486)
        edge = poly((a, b, (b[0], b[1] + 46), (a[0], a[1] + 56)))
        p.shadow(edge, 10, 0.6, 4, 22)
        wood(p, edge, '#7d5a50')
        roof = poly(((a[0], a[1] - 30), (b[0] + side * 26, b[1] - 8), b, a))
        p.path(roof, p.lin((0, '#b9c4d0'), (1, '#54607a')))
    display(p, BAKERY, '#8a5240', 'back')
    shop_door(p, 1640, '#8a5240')


def lamp_post(p, x, y):
    p.path(oval(x, y - 640, 330, 300), p.rad((0, '#ffe0a0/.7'), (0.3, '#ffd48a/.3'), (1, '#ffd48a/0')))
    p.shadow(oval(x, y, 60, 14), 10, 0.7, 6, 2)
    metal(p, box(x - 9, y - 570, 18, 570, 5), '#3f4a58')
    metal(p, poly(((x - 34, y), (x + 34, y), (x + 18, y - 70), (x - 18, y - 70))), '#3f4a58')
    p.path(poly(((x - 40, y - 690), (x + 40, y - 690), (x + 26, y - 580), (x - 26, y - 580))), p.lin((0, '#fffbe4'), (1, '#ffc668')))
    p.line(f'M{x} {y-690}V{y-580}M{x-40} {y-690}L{x-26} {y-580}M{x+40} {y-690}L{x+26} {y-580}', '#2c3442', 6)
    metal(p, poly(((x - 54, y - 688), (x + 54, y - 688), (x + 16, y - 738), (x - 16, y - 738))), '#3f4a58')
    metal(p, box(x - 32, y - 584, 64, 16, 5), '#3f4a58', (0, 1))
    stud(p, x, y - 746, 10, '#55606e')


def awning(p, x, y, w, colours):
    h, n = 118, 13
    p.shadow(box(x - 10, y, w + 20, h), 24, 0.6, 6, 50)
    for k in range(n):
        a, b, c = x + w * k / n, x + w * (k + 1) / n, colours[k % 2]
        a1, b1 = (x - 30 + (w + 60) * j / n for j in (k, k + 1))
        p.path(poly(((a, y), (b, y), (b1, y + h), (a1, y + h))), p.lin((0, dk(c, 0.25)), (0.5, lt(c, 0.15)), (1, c)))
        p.path(f'M{a1:.0f} {y+h}H{b1:.0f}v16Q{(a1+b1)/2:.0f} {y+h+46} {a1:.0f} {y+h+16}Z', p.lin((0, c), (1, dk(c, 0.3))))
    p.texture(box(x, y, w, h), 'cloth', 0.3)


def back():
    p = Pic(seed=51)
    sky(p)
    cobbles(p)
    houses(p)
    return p


def mid():
    p = Pic(seed=52)
    for shop, c in ((ANTIQUES, '#4f4a66'), (BAKERY, '#8a5240'), (FLOWERS, '#3f6a5c')):
        display(p, shop, c, 'front')
    for x, y, w, colours in (
        (100, 692, 230, ('#e88a9c', '#f6d0d4')), (530, 692, 230, ('#f0c860', '#fff0c0')), (1246, 728, 218, ('#d9584a', '#f0948a')),
        (2112, 716, 216, ('#b08ad0', '#e0c8f0')), (2472, 716, 216, ('#fff0e4', '#f0b0b8')),
    ):  # fmt: skip
        flower_box(p, x, y, w, colours)
    awning(p, 940, 790, 548, ('#c4594c', '#f4e8d4'))
    lamp_post(p, 884, 1400)
    lamp_post(p, 1930, 1400)
    return p


def bench(p, x, y, w, c='#5a7a6c'):
    """x, y: the left end of its seat"""
    p.shadow(oval(x + w / 2, y + 130, w * 0.56, 24), 10, 0.7, 0, 0)
    for a in (x + 24, x + w - 40):
        metal(p, f'M{a} {y-150}h16V{y+130}h-16Z', '#3a4452')
    for dy, h in ((-150, 34), (-104, 34), (-58, 34)):
        d = box(x, y + dy, w, h, 6)
        p.shadow(d, 4, 0.5, 4, 7)
        wood(p, d, c)
    d = poly(((x + 8, y - 12), (x + w - 8, y - 12), (x + w + 12, y + 30), (x - 12, y + 30)))
    wood(p, d, lt(c, 0.25))
    wood(p, box(x - 12, y + 30, w + 24, 16, 4), dk(c, 0.1))


def handcart(p, part):
    """the antiquary's new treasures; 'front' is its near side with the wheel, and the canvas over half of them"""
    if part == 'back':
        p.shadow(oval(1300, 1862, 330, 30), 24, 0.8, 0, 0)
        for dy in (0, 34):
            limb(p, [(1090, 1676 + dy), (980, 1760 + dy), (850, 1830 + dy)], 24, 18, '#7a5a48')
        p.path(box(1082, 1560, 474, 140), '#33262c')
        wood(p, box(1076, 1548, 468, 50, 4), '#6d5348')
        return
    for k, c in enumerate(('#8a6a58', '#7d5e4e')):
        d = box(1052, 1606 + k * 52, 516, 47, 4)
        p.shadow(d, 4, 0.6, 4, 8)
        wood(p, d, c)
    for x in (1068, 1520):
        wood(p, box(x, 1578, 30, 132, 4), '#6d5044', 'V')
    wheel(p, 1256, 1744, 118, '#7a5a48')
    d = (
        'M1344 1668Q1336 1590 1366 1540Q1390 1488 1440 1506Q1474 1462 1520 1490Q1556 1512 1566 1572Q1598 1610 1592 1688'
        'Q1566 1710 1540 1684Q1504 1712 1470 1686Q1436 1708 1404 1682Q1374 1696 1344 1668Z'
    )
    p.shadow(d, 10, 0.6, -6, 12)
    cloth(p, d, '#5f8088', 30)
    with p.group(clip=d):
        for a, b in ((1378, 1366), (1440, 1430), (1500, 1508), (1552, 1572)):
            p.line(f'M{a} 1490Q{b + 14} 1590 {b} 1710', '#2c444e', 16, 0.5, 'filter="url(#b4)"')
            p.line(f'M{a - 14} 1490Q{b} 1590 {b - 14} 1710', '#dcecf0', 7, 0.55, 'filter="url(#b4)"')
    p.line('M1338 1610Q1470 1644 1590 1612', '#d8c8a0', 8)


def near():
    p = Pic(seed=53)
    bench(p, 250, 1560, 560)
    barrel(p, 2010, 1580, 190, 214, '#70584e')
    hamper(p, 2250, 1520, 400, 150, '#a98258')
    handcart(p, 'back')
    return p


def front():
    p = Pic(seed=54)
    hamper(p, 2250, 1520, 400, 150, '#a98258', 'front')
    handcart(p, 'front')
    for x, colours in ((60, ('#e88a9c', '#f6d0d4', '#c45a7a')), (2670, ('#b08ad0', '#e0c8f0', '#8a62b4'))):  # tubs of flowers in the corners
        foliage(p, [(x + dx, y, r) for dx, y, r in ((-90, 1900, 80), (90, 1900, 80), (0, 1920, 80), (-50, 1830, 84), (60, 1830, 84))], 28, gloom=0.1)
        blooms(p, x, 1860, 150, 80, 20, colours, 0.7)
        barrel(p, x, 2070, 250, 130, '#70584e')
    return p


def board(p, x, foot):
    """stands before the bakery: bread keeps warm when it rains"""
    for a, b in ((34, 6), (-34, 0)):  # the legs behind, and the front
        wood(p, poly(((x + a - 12, foot - 190), (x + a + 12, foot - 190), (x + a * 2 + 12 + b, foot - b * 2), (x + a * 2 - 12 + b, foot - b * 2))), '#6a4430', 'V')
    d = poly(((x - 62, foot - 196), (x + 62, foot - 196), (x + 80, foot - 18), (x - 80, foot - 18)))
    p.path(oval(x + 10, foot - 4, 104, 14), '#141a28', 'opacity=".55" filter="url(#b4)"')
    p.shadow(d, 10, 0.5, 12, 6)
    wood(p, d, '#9a6540')
    slate = poly(((x - 50, foot - 184), (x + 50, foot - 184), (x + 64, foot - 34), (x - 64, foot - 34)))
    p.path(slate, p.lin((0, '#46525a'), (1, '#2c363f')))
    p.texture(slate, 'plaster', 0.4)
    for k in (-24, 0, 24):
        p.line(f'M{x+k} {foot-122}q-9 -12 0 -22t0 -22', '#f4ead4', 4, 0.8)
    loaf = f'M{x-42} {foot-66}Q{x-44} {foot-108} {x} {foot-108}Q{x+44} {foot-108} {x+42} {foot-66}Z'
    p.path(loaf, '#e8b06a', 'opacity=".75"')
    p.line(loaf + f'M{x-18} {foot-98}l10 18M{x+4} {foot-100}l10 18', '#f4ead4', 4, 0.9)


def paint_box(p, x, foot):
    """the painter has lost it as he ran"""
    p.path(oval(x + 8, foot, 116, 13), '#141a28', 'opacity=".6" filter="url(#b4)"')
    lid = poly(((x - 92, foot - 60), (x + 78, foot - 60), (x + 96, foot - 116), (x - 74, foot - 116)))
    wood(p, lid, '#8a5a38')
    p.path(poly(((x - 76, foot - 66), (x + 68, foot - 66), (x + 82, foot - 108), (x - 62, foot - 108))), '#d8c4a0')
    for k, c in enumerate(('#c8504a', '#e8b84a', '#4f8a6a', '#4a78b0', '#f0e6d4', '#8a5a94')):
        with p.group(tf=f'translate({x - 68 + k * 27},{foot - 40}) rotate({(k * 47) % 30 - 15})'), volume(p, 14):
            p.path(box(-9, -36, 18, 40, 4), '#e4e0d8')
            p.path(box(-9, -24, 18, 16), c)
            p.path(box(-5, -44, 10, 9, 2), '#4a4a54')
    d = box(x - 96, foot - 58, 178, 56, 5)
    wood(p, d, '#a8703f')
    for k, c in ((-60, '#c8504a'), (-34, '#4a78b0'), (30, '#e8b84a')):
        p.path(oval(x + k, foot - 26 + k % 7, 12, 7), c, 'opacity=".8"')


def dropped():
    p = Pic((300, 1740, 1500, H), 59)
    board(p, 560, 1996)
    paint_box(p, 1270, 2006)
    return p


# ================================================================ who is there
PAINTER = dict(skin='#f0c4a0', hair='#7a4a34', style='crop', shirt='#4f7fae', collar='#fff2dc', trousers='#6a5248', shoes='#4a3a3c', apron='#e6d8bc', scarf='#d8483c', hat=soft_cap('#a83a48', '#8a2c3c'),
               face=dict(lashes=0.1, brows=24, nose=1.35, iris='#4a6a4a', blush=0.7, extra=head.moustache('#7a4a34'), outline=head.shape(1.0, 10, 1.02, head.LONG)))  # fmt: skip
BAKER = dict(LOOKS['toymaker'], hair='#b8683c', shirt='#f6ecdc', stripe='#d88a7a', skirt='#8a5a6c', apron='#fbf2e0',
             face=dict(lashes=0.7, brows=15, nose=0.9, iris='#4f7a4a', lips='#c8505a', blush=0.95, outline=head.shape(1.06, 4, 1.0, head.BROAD)))  # fmt: skip
BOY = dict(LOOKS['apprentice'], hair='#4a3430', shirt='#c8584a', trousers='#4a5f7a', braces='#f0d8a0', scarf='#f0c050', hat=None)


def running_colours(p, x, y, w, h):
    """a picture of meadows below the sun, and what the rain makes of it; x, y: its middle"""
    r = p.r
    frame, inside = box(-w / 2 - 12, -h / 2 - 12, w + 24, h + 24, 4), box(-w / 2, -h / 2, w, h)
    with p.group(tf=f'translate({x},{y}) rotate(-7)'):
        p.shadow(frame, 10, 0.4, 6, 12)
        wood(p, frame, '#d8b078')
        p.path(inside, p.lin((0, '#58b4e8'), (0.6, '#c8ecf4'), (1, '#fff0b8')))
        with p.group(clip=inside):
            p.path(oval(w * 0.2, -h * 0.16, 62, 62), p.rad((0, '#fff6a0'), (0.5, '#ffe060/.7'), (1, '#ffd840/0')))
            p.path(oval(w * 0.2, -h * 0.16, 27, 27), '#ffd034')
            p.path(smooth([(-w * 0.6, h * 0.2), (-w * 0.3, -h * 0.02), (0, h * 0.18), (w * 0.3, h * 0.06), (w * 0.6, h * 0.2), (w * 0.6, h), (-w * 0.6, h)], True), '#86c054')
            p.path(smooth([(-w * 0.6, h * 0.4), (-w * 0.2, h * 0.2), (w * 0.2, h * 0.36), (w * 0.6, h * 0.24), (w * 0.6, h), (-w * 0.6, h)], True), '#5a9e44')
            for _ in range(26):
                p.path(oval(r.uniform(-w / 2, w / 2), r.uniform(h * 0.3, h * 0.5), 5, 5), r.choice(('#e8503c', '#fff4d0', '#f4b83c')))
            for _ in range(16):
                u, c = r.uniform(-w / 2, w / 2), r.choice(('#58b4e8', '#ffd034', '#86c054', '#fff4d0'))
                p.line(f'M{u:.0f} {r.uniform(-h*.3, 0):.0f}v{r.uniform(30, 90):.0f}', c, r.uniform(4, 8), 0.7)
        for k in range(15):
            u, v, c = -w * 0.47 + k * w * 0.067, r.uniform(14, 62), r.choice(('#58b4e8', '#ffd034', '#6ab04a', '#5a9e44', '#e8503c'))
            p.line(f'M{u:.0f} {h/2-8:.0f}v{v:.0f}', c, 7)
            p.path(oval(u, h / 2 - 6 + v, 6, 8), c)


def runner():
    p = Pic((1400, 1330, 1920, H), 55)
    x, y, s = 1670, 1996, 0.27
    for k in range(26):  # he doesn't look where he treads
        a, n = math.pi * (1.06 + 0.88 * k / 25), p.r.uniform(60, 130)
        u, v = x - 44 + math.cos(a) * n * 1.2, y - 4 + math.sin(a) * n * 0.7
        p.path(oval(u, v, p.r.uniform(3, 8), p.r.uniform(4, 9)), '#e6f0f6', 'opacity=".85"')
    p.path(oval(x, y, 170, 22), '#2c3444', 'opacity=".5" filter="url(#b10)"')
    p.path(oval(x - 40, y + 4, 130, 17), '#b4c6d2', 'opacity=".7"')
    p.line(oval(x - 40, y + 4, 104, 12), '#eef6fa', 4, 0.8)
    running_colours(p, x - 6, 1440, 320, 136)
    folk(p, x, y, s, PAINTER, arm((330, -1400), (390, -1720), 'hold', over=True), arm((-340, -1380), (-390, -1700), 'hold'), STEP, mood='strain', nod=3, lean=7, gaze=(0.3, 0), flip=True)
    return p


def in_the_doors():
    """she holds hers open for him; he feels if it still rains"""
    p = Pic((590, 900, 1840, 1330), 56)
    for x, w in ((1642, 70), (716, 56)):
        p.path(oval(x, 1286, w, 10), '#2c2430', 'opacity=".5" filter="url(#b4)"')
    folk(p, 1642, 1284, 0.2, BAKER, arm((350, -1060), (570, -1180), 'open'), FAR_ON_HIP, mood='laugh', nod=4, gaze=(0.2, 0.2))
    folk(p, 716, 1284, 0.22, BOY, arm((330, -1040), (590, -1080), 'open', thumb=-1), arm((-300, -960), (-200, -760), 'hold'), mood='sulk', nod=-6, gaze=(0.2, -0.4))
    return p


def light():
    p = Pic(seed=1)
    p.path(box(0, 0, W, H), p.lin((0, '#b9d0ea/.16'), (1, '#b9d0ea/.06')))
    for x in (884, 1930):
        p.path(oval(x, 760, 420, 420), p.rad((0, '#ffd890/.34'), (1, '#ffd890/0')))
    return p


FAR_ITEMS = """
ladder 2668 1330 330 -6 on
black-cat 520 334 136 0 on
dove 2330 384 84 0 on
dove 650 712 100 0 on
parrot 214 724 156 0 on
chicken 1352 752 140 0 on
monkey 2220 738 150 0 on
mirror 436 990 166 0 on
mantelpiece-clock 160 992 130 0 on
microscope 268 992 150 0 on
crown 322 992 84 0 on
amphora 518 992 156 0 on
violin 300 1168 160 14 on
nesting-dolls 130 1168 116 0 on
funeral-urn 220 1168 136 0 on
money-bag 470 1168 124 0 on
bellhop-bell 404 1168 96 0 on
diya-lamp 530 1168 70 0 on
bread 1014 1028 84 0 on
lollipop 1092 1030 122 0 on
waffle 1150 1028 80 0 on
pretzel 1250 1028 84 0 on
pie 1338 1028 72 0 on
cupcake 1422 1028 96 0 on
shortcake 1040 1168 116 0 on
doughnut 1192 1168 86 0 on
moon-cake 1344 1168 84 0 on
tulip 2230 1002 146 0 on
bouquet 2156 1002 130 0 on
hibiscus 2384 1002 104 0 on
sunflower 2224 1168 150 0 on
cactus 2144 1168 124 0 on
hyacinth 2352 1168 140 0 on
herb 2440 1168 110 0 on
barber-pole 860 1310 180 0 on
postbox 1540 1344 190 0 on
package 1606 1356 104 0 on
fire-extinguisher 1764 1326 150 0 on
wastebasket 1806 1350 126 0 on
rat 1900 1320 104 0 on
broom 2540 1306 230 8 on
"""
MID_ITEMS = """
dove 884 650 78 0 ridge
balloon 1880 930 150 0 air
bicycle 1060 1414 180 0 on
motor-scooter 1900 1590 200 0 on
hiking-boot 390 1700 120 0 on
briefcase 620 1694 130 0 on
tangerine 2146 1890 80 0 on
"""
NEAR_ITEMS = """
poodle 400 1562 186 0 on
newspaper 500 1570 116 8 on
clutch-bag 630 1568 84 0 on
scarf 694 1570 100 0 on
coat 790 1600 200 4 on
goose 2010 1376 130 0 on
long-drum 1160 1680 210 -6 on
telephone 1300 1654 116 0 on
banana 2490 1534 116 0 on
bell-pepper 2580 1546 116 0 on
eggplant 2320 1544 130 0 on
broccoli 2410 1556 120 0 on
duck 640 1746 110 0 on
wheel 196 1880 190 0 on
umbrella 2080 1900 250 -66 on
shopping-bags 2250 1900 180 0 on
womans-boot 2010 1950 130 -80 on
croissant 2356 1944 90 0 on
tangerine 2440 1900 78 0 on
tangerine 1880 2000 78 0 on
"""
FOR_COINS = """
950 1310  1850 1310  1850 1370  950 1370
30 1470  2700 1470  2700 2030  30 2030
"""
LAYERS = [(together(back, in_the_doors), FAR_ITEMS, FOR_COINS), (mid, MID_ITEMS), (near, NEAR_ITEMS), (front, ''), (dropped, ''), (runner, '')]


def bake(folder):
    bake_scene(folder, 'street', LAYERS, light)
