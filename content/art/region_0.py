"""The first region: a village in a valley, late morning. Numbers are pixels, 100 to a world unit; y runs down from the region's upper edge."""
import sys

from land.region import *

NUMBER = 0
W0, H0 = 4096, 4096
ITEMS = 'honey-pot', 'basket', 'teddy-bear'
PEOPLE = ('grannyLegacy', 2360, 1130, -150), ('countryside', 1180, 2790, 150), ('femaleFanLegacy', 1960, 2800, 160), ('TribeHoarder', 3230, 3130, -170)
MOVING = (('MapSails', 640, 1201), ('MapSmoke', 1090, 1660), ('MapSmoke', 3370, 2190), ('MapSwan', 3250, 1700), ('MapDucks', 3090, 1800), ('MapGlitter', 2990, 1830), ('MapGlitter', 3090, 900),
          ('MapButterflies', 2250, 1660), ('MapButterflies', 3700, 1420), ('MapBirds', 1900, 2050))  # fmt: skip
GATEHOUSE = gatehouse('#4f7fa0')
STAND = 2060, 3700
TINT = (1, 1, 1)
WAYS = [
    ([(2050, 4230), (2040, 3900), (1890, 3560), (1950, 3190), (2100, 2880), (2080, 2500)], 215),
    ([(2080, 2500), (1960, 2110), (1660, 1800), (1490, 1480), (1620, 1130), (1900, 880), (2040, 660), (2048, 430)], 205),
    ([(2080, 2500), (1760, 2630), (1400, 2680), (1100, 2660), (940, 2590), (900, 2510)], 150),
    ([(1490, 1480), (1230, 1400), (980, 1330), (640, 1300)], 140),
    ([(1900, 880), (2380, 960), (2660, 1000), (2920, 1020)], 140),
    ([(3230, 1020), (3480, 1010), (3690, 940), (3770, 800)], 140),
    ([(3480, 1010), (3440, 1180), (3470, 1440), (3620, 1700), (3790, 1740)], 110),
    ([(2080, 2500), (2460, 2640), (2660, 2890), (2900, 3060), (3200, 3050), (3370, 2930), (3385, 2780)], 165),
    ([(1890, 3560), (1560, 3480), (1200, 3500), (900, 3440)], 130),
    ([(1950, 3190), (2330, 3330), (2700, 3560), (2990, 3640)], 130),
    ([(2080, 2500), (2380, 2350), (2560, 2200), (2700, 2110)], 120),
]
POND = [(2560, 1860), (2600, 1680), (2790, 1560), (2960, 1560), (3080, 1470), (3260, 1490), (3420, 1600), (3400, 1730), (3490, 1860), (3400, 2010), (3200, 2050), (3060, 1990), (2900, 2080), (2700, 2060), (2590, 1990)]
STREAM = [(3130, 350), (3110, 620), (3040, 820), (3075, 1010), (3160, 1200), (3100, 1400), (3080, 1640)]
BLOOM = (3560, 1190), (3840, 1170), (3870, 1560), (3640, 1580)
FIELDS = ((170, 1480), (760, 1450), (860, 1790), (140, 1820)), ((980, 800), (1370, 780), (1340, 1040), (950, 1070))


def main_region():
    g = Region(W0, H0)
    r = g.r
    ways = [ribbon(points, w, r) for points, w in WAYS]
    stream = ribbon(STREAM, (170, 150, 140, 150, 160, 190), r, 0.05)
    # ---- what lies flat, from below upwards
    def flat(area, seed):
        g.flat.append(Pic(area, seed))
        return g.flat[-1]

    ground = flat((0, 0, W0, H0), 31)
    way(ground, ways, ground.area)
    cobbles(ground, 2080, 2500, 40, 320)
    pool(flat((2400, 330, 3700, 2250), 32), [stream, POND], [(2740, 1760, 40), (2820, 1820, 52), (2700, 1860, 36), (3340, 1900, 50), (3260, 1950, 38), (2990, 1640, 34)],
         [(2640, 2040, 110, 110), (3470, 1830, 90, 120), (3010, 2010, 70, 90), (2960, 1530, 60, 80)])  # fmt: skip
    corn = flat((60, 700, 1480, 1900), 33)
    for q in FIELDS[::-1]:
        wheat(corn, q, 12)
    lavender(flat((3440, 1100, 3960, 1720), 38), BLOOM)
    garden = flat((100, 2720, 1250, 3330), 34)
    for x, y, crop in ((300, 2900, cabbage), (640, 2900, pumpkin), (300, 3090, carrots), (640, 3090, lettuce)):
        bed(garden, x, y, 270, 130, crop)
    rails(garden, [(190, 3270), (200, 2850), (960, 2850), (1010, 3270)])
    rails(flat((2900, 3230, 4000, 3980), 35), [(3000, 3560), (3060, 3330), (3860, 3330), (3880, 3900), (2980, 3900), (2990, 3720)])
    rock_ = g.border()
    fall(rock_, 3130, 52, 440)
    for ledge in ([(-40, 1900), (300, 1935), (700, 1915), (1050, 1935), (1260, 1890)], [(3560, 2190), (3760, 2215), (3960, 2190), (4140, 2200)]):
        a = flat((max(0, ledge[0][0] - 60), ledge[0][1] - 120, min(W0, ledge[-1][0] + 80), ledge[0][1] + 200), 37)
        n = len(ledge) - 1
        cliff(a, ledge, [(x, y + (100 if 0 < i < n or x < 0 or x > W0 else 16)) for i, (x, y) in enumerate(ledge)], None, 2)
        g.taken.append([(x, y - 40) for x, y in ledge] + [(x, y + 110) for x, y in ledge[::-1]])
    plaza = ring(345, None, 2080, 2500)
    g.taken += [*ways, POND, stream, *map(list, FIELDS), list(BLOOM), plaza, [(160, 2830), (1040, 2830), (1040, 3290), (150, 3290)]]
    g.guard_ground([*ways, POND, stream, *map(list, FIELDS), list(BLOOM), plaza, [(200, 2850), (960, 2850), (1010, 3270), (190, 3270)]])
    # ---- landmarks, then what belongs to them
    for prop, x, y in ((MILL, 640, 1200), (COTTAGE, 560, 2440), (KEEPER, 3450, 850), (BAKERY, 2780, 2900), (WELL, 2080, 2510), (STALL, 1420, 2830), (STALL2, 2300, 3060), (BRIDGE, 2880, 1066)):
        g.put(prop, x, y, True)
    ewe, hen, cow = animal('ewe', 104), animal('rooster', 84), animal('cow', 150)
    for prop, x, y in (
        (JETTY, 2690, 2120), (BOAT, 2900, 1960),
        (LAMP, 1770, 2400), (LAMP, 2400, 2420), (LAMP, 1860, 2750), (LAMP, 2290, 2740), (LAMP, 1820, 520), (LAMP, 2280, 520),
        (BENCH, 1900, 2330), (BENCH, 2290, 2330), (SIGN, 1790, 1000), (SIGN, 2150, 3330),
        (HIVES[0], 3620, 1860), (HIVES[1], 3740, 1900), (HIVES[2], 3850, 1860),
        (STACK, 3740, 3560), (STACK, 3560, 3470), (STACK, 1120, 1680), (CART, 1160, 3400), (SCARECROW, 480, 1640), (WASHING, 1290, 2440),
        (BARREL, 2700, 3000), (BARREL, 1390, 2700), (BARREL, 470, 2500), (PICNIC, 2250, 1560),
        (ROSES, 700, 2500), (LILACS, 1130, 2560), (ROSES, 1060, 2590), (WHITE, 470, 2560), (LILACS, 2900, 2990), (ROSES, 3560, 3130), (BROOM, 3560, 900), (ROSES, 3900, 830),
        (ewe, 3200, 3480), (ewe, 3370, 3560), (ewe, 3190, 3660), (cow, 3560, 3660), (hen, 1110, 2740), (hen, 1190, 2770),
    ):  # fmt: skip
        g.put(prop, x, y, prop in (CART, STACK, ewe, cow, JETTY, BOAT, PICNIC, *HIVES))
    for k in range(8):  # an orchard in rows
        g.put(FRUIT[k % 3 == 1], 340 + k % 4 * 320 + k // 4 * 60 + r.gauss(0, 12), 3690 + k // 4 * 230 + r.gauss(0, 8), True)
    for k, (x, y) in enumerate(((1420, 2290), (2560, 2440), (1150, 2130), (3660, 2420), (2480, 760), (1610, 680), (2560, 1500))):
        g.put((CHERRY, CHERRY2)[k % 3 > 0], x, y)
    for _, x, y, dx in PEOPLE:
        g.person(x, y)
        g.person(x + dx, y)
    # ---- woods along the edges and in groves, groups of small things, tufts
    trees = woods((FRESH, OLIVE, COOL))
    rim = lambda x, y: 1 if min(x, W0 - x) < 170 else 0.5 if 450 < y < 560 and abs(x - 2048) > 420 and abs(x - 3130) > 260 else 0
    grove = lambda x, y: max(0, math.sin(x / 330 + 1.3) * math.sin(y / 290 + 0.4) - 0.3)
    g.scatter(trees, 74, 200, rim, 2, -60, 0.04)
    g.scatter([BUSH, BUSH2, ROSES, WHITE], 26, 150, lambda x, y: y > 4040, 2)
    g.scatter(trees, 34, 210, grove, 7, 100, 0.02)
    g.groups(74, 250, THEMES)
    g.scatter([TUFT, *TALL, TUFT, TUFT, *DRIFTS], 100, 120, grow=2)

    def glow(p):
        for c, op, n in (('#fff0a0', 0.30, 26), ('#23665c', 0.24, 26)):  # sun and cool shade over the turf
            with p.group(blur=60, op=op):
                p.path(''.join(oval(r.uniform(0, W0), r.uniform(0, H0), w, w * 0.5) for w in [r.uniform(160, 460) for _ in range(n)]), c)
        with p.group(blur=60, op=0.4):
            p.path(oval(0, H0 / 2, 260, H0 * 0.6) + oval(W0, H0 / 2, 260, H0 * 0.6), '#174848')

    g.glow.append(glow)
    return g


def fall(p, x, top, foot):
    """water over the cliff"""
    r = p.r
    w = 120
    d = f'M{x-w*.42} {top-30}C{x-w*.5} {top+60} {x-w*.55} {foot-100} {x-w*.7} {foot}H{x+w*.7}C{x+w*.55} {foot-100} {x+w*.5} {top+60} {x+w*.42} {top-30}Z'
    p.path(d, p.lin((0, '#7cc6c6'), (0.2, '#c6ece4'), (1, '#8fd0cc')))
    with p.group(clip=d):
        for _ in range(70):
            u, a, L = x + r.gauss(0, w * 0.32), r.uniform(top - 30, foot), r.uniform(50, 170)
            p.line(f'M{u:.0f} {a:.0f}q{(u-x)*.06:.0f} {L/2:.0f} {(u-x)*.14:.0f} {L:.0f}', r.choice(('#ffffff', '#ffffff', '#5fb0b4')), r.uniform(2, 6), r.uniform(0.3, 0.8))
    with p.group(blur=4, op=0.85):
        p.path(''.join(oval(x + r.gauss(0, w * 0.38), foot + 16 + r.gauss(0, 9), r.uniform(12, 30), r.uniform(7, 13)) for _ in range(30)), '#f2fdfb')
    for k in range(3):
        p.line(f'M{x-w*(.5+k*.08):.0f} {foot+34+k*20}Q{x} {foot+56+k*26} {x+w*(.5+k*.08):.0f} {foot+34+k*20}', '#ffffff', 5 - k, 0.5 - k * 0.12)


def bake(folder):
    bake_region(folder, sys.modules[__name__])
