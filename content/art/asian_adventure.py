"""The second season in the lobby: a pagoda behind a red bridge, cherry trees in blossom, a warm evening.

The middle 1229 columns are always seen. The sky above and the shore below stay calm for what the lobby writes there.
"""
from baking.paint import *
from baking.stage import living_picture

from countryside import AREA, HEIGHT, SIZE, WIDTH
from eastern import *

BRIDGE = Arch(470, 1580, 1900, 1712)
WATER = 1560
NEAR_SHORE = [(-20, 2110), (300, 2080), (700, 2110), (1100, 2092), (1500, 2114), (2070, 2080)]
BANKS = (
    [(-40, 1640), (200, 1650), (400, 1720), (500, 1830), (470, 1940), (300, 2010), (-40, 2030)],
    [(2090, 1630), (1850, 1645), (1650, 1716), (1548, 1826), (1580, 1940), (1750, 2010), (2090, 2030)],
)


def sky_and_mountains():
    p = Pic(AREA, 12)
    r = p.r
    p.path(box(0, 0, *SIZE), p.lin((0, '#6f86c4'), (0.2, '#a99fd0'), (0.38, '#eeb4b4'), (0.5, '#fdd3a2'), (0.58, '#ffe9b8')))
    p.path(oval(1024, 1090, 1000, 860), p.rad((0, '#fff2c4/.9'), (0.35, '#ffdc9c/.5'), (1, '#ffc890/0')))
    p.path(oval(1024, 1130, 330, 330), p.rad((0, '#fffdf0'), (0.8, '#fff3cc'), (1, '#ffe6a8')))
    for x, y, w in ((400, 560, 520), (1560, 470, 600), (1330, 740, 380), (640, 800, 420), (1760, 860, 460), (900, 300, 360)):
        evening_cloud(p, x, y, w)
    far = [(-20, 1380), (260, 1200), (480, 1060), (560, 1040), (640, 1062), (860, 1260), (1200, 1360), (1600, 1230), (2070, 1330)]
    with p.group(clip=misty_hill(p, far, '#a79cc6', WATER + 10)):
        snow = (
            'M300 1190L470 1060L560 1030L650 1060L850 1270L780 1220L740 1240L700 1170L670 1210L620 1130L580 1190L545 1140L505 1210'
        )
        p.path(snow + 'L470 1160L430 1222L400 1180Z', p.lin((0, '#fffaf2'), (1, '#f0dce4/.7')))
    misty_hill(p, [(-20, 1420), (340, 1360), (760, 1440), (1200, 1420), (1560, 1330), (2070, 1400)], '#a58cb0', WATER + 10)
    misty_hill(p, [(-20, 1490), (500, 1450), (1000, 1500), (1500, 1440), (2070, 1490)], '#947f9c', WATER + 10)
    blossom(p, [(x, WATER - 16 + r.uniform(-16, 6), r.uniform(26, 56)) for x in range(-10, 2080, 38)], 10, MISTY_BLOSSOM, 0)
    return p


def pond():
    p = Pic(AREA, 5)
    r = p.r
    d = box(-20, WATER, WIDTH + 40, 620)
    p.path(d, p.lin((0, '#ffdcae'), (0.25, '#efb9a4'), (0.55, '#8fa0a4'), (1, '#37747e')))
    with p.group(clip=d):
        with p.group(blur=4, op=0.4, tf=f'translate(0,{2*1690}) scale(1,-1)'):
            tower(p, 1024, 1632, 1.12)
        with p.group(blur=4, op=0.4, tf='translate(0,3130) scale(1,-.62)'):
            p.line(smooth(BRIDGE.line()), '#6f2030', 46)
            p.line(smooth(BRIDGE.line(-70)), '#b8403a', 20)
        for _ in range(420):
            k = r.random()
            tone = r.choice(('#fff0d0', '#ffd9c0', '#ffffff', '#1c4a58', '#2a5f6a'))
            p.path(
                oval(r.uniform(0, WIDTH), WATER + 6 + k * 600, 14 + k * 110 * r.random(), 1.4 + k * 2.6),
                tone,
                f'opacity="{r.uniform(.16,.45):.2f}"',
            )
    p.texture(d, 'ripple', 0.34)
    # the pagoda's island
    island = [(560, 1636), (760, 1606), (1024, 1598), (1290, 1606), (1490, 1636), (1400, 1692), (1024, 1712), (650, 1692)]
    p.path(smooth(island, True), p.lin((0, '#c9b866'), (1, '#7a9048')))
    turf(p, lambda x, y: abs(x - 1024) < 430, 1616, 1700, 900, (10, 16), MOSS)
    rocks(p, [*island[4:], island[0]], lambda y: 50, '#9c9298')
    for x, R in ((690, 62), (1360, 66)):
        azaleas(p, x, 1612, R, ('#d9567c', '#f08aa4'))
    tower(p, 1024, 1632, 1.12)
    for x, y, s, a, c in (
        (820, 2010, 1.1, 20, ('#f6efe2', '#ee7a3c')),
        (1190, 1980, 1.0, 160, ('#ffb24a', '#f6863a')),
        (1020, 1920, 0.8, -30, ('#f6efe2', '#d8483c')),
    ):
        koi(p, x, y, s, a, c)
    for x, y, s in ((660, 1990, 52), (1380, 2020, 60), (1290, 1930, 40), (930, 2050, 56)):
        lily_pad(p, x, y, s)
    return p


def cherry(p, x, y, s, side):
    """x, y: foot; side: 1 leans to the right"""
    at = lambda a, b: (x + side * a * s, y + b * s)
    c = '#6f4c50'
    with p.group(blur=24, op=0.45):
        p.path(oval(x + 60, y + 6, 300 * s, 36 * s), '#2a3020')
    for branch, w in (([at(10, -260), at(110, -420), at(250, -520)], 50), ([at(0, -240), at(-80, -420), at(-170, -540)], 50)):
        limb(p, branch, w * s, 16 * s, c)
    limb(p, [at(0, 0), at(26, -150), at(-6, -300), at(10, -520)], 96 * s, 44 * s, c)
    for _ in range(34):
        blades(p, x + p.r.gauss(0, 44 * s), y + p.r.uniform(2, 16), 34, 4, 0.5, MOSS)
    crown = []
    for b, half, R in ((-470, 270, 88), (-570, 330, 104), (-680, 340, 112), (-790, 290, 112), (-890, 200, 104), (-970, 90, 90)):
        for a in range(-half, half + 1, 108):
            crown.append((*at(a + p.r.uniform(-26, 26), b + p.r.uniform(-36, 36)), R * s * p.r.uniform(0.8, 1.12)))
    blossom(p, sorted(crown, key=lambda clump: -clump[1]), 21 * s)


def banks():
    p = Pic(AREA, 9)
    for bank in BANKS:
        d = smooth(bank) + 'Z'
        with p.group(blur=10, op=0.6, move=(10, 16)):
            p.path(d, '#12343c')
        p.path(d, p.lin((0, '#d0b868'), (0.5, '#93a050'), (1, '#5a8048')))
        p.texture(d, 'meadowD', 0.4)
    edge = lambda y: 470 - abs(y - 1840) ** 2 / 160
    turf(p, lambda x, y: x < edge(y) or x > 2048 - edge(y), 1660, 2010, 2600, (12, 24), MOSS)
    for bank in BANKS:
        rocks(p, bank, lambda y: 46 + (y - 1640) * 0.1)
    back = Arch(516, 1534, 1856, 1664)
    deck(p, BRIDGE, back, 1960)
    return p


def trees():
    p = Pic(AREA, 7)
    railing(p, BRIDGE, 9, 118)
    for x in (372, 1676):
        stone_lantern(p, x, 1930, 0.86)
    cherry(p, 120, 1930, 1.06, 1)
    cherry(p, 1930, 1930, 1.06, -1)
    return p


def shore():
    """the near one, with large plants in the corners"""
    p = Pic(AREA, 8)
    r = p.r
    d = smooth(NEAR_SHORE) + f'L{WIDTH+20} {HEIGHT+20}L-20 {HEIGHT+20}Z'
    with p.group(blur=10, op=0.5, move=(0, -12)):
        p.path(d, '#12343c')
    meadow(p, d, '#b0a85a', '#4c7048')
    turf(p, lambda x, y: y > 2112, 2100, 2745, 5200, (16, 38), MOSS)
    rocks(p, NEAR_SHORE, lambda y: 66)
    for k, (x, y) in enumerate(((1010, 2190), (1120, 2290), (960, 2400), (1120, 2530), (960, 2670))):
        flagstone(p, x, y, 270 + k * 34)
    fallen_petals(p, lambda x, y: y > 2120, 2100, 2720, 420, (7, 17))
    for x in [*range(-10, 420, 40), *range(1650, 2070, 40)]:
        iris(p, x + r.uniform(-14, 14), 2750, r.uniform(300, 520), r.choice(('#7a5cc0', '#9a7ad8', '#5a4aa8', '#d8c8f4')))
    return p


def light():
    p = Pic(AREA, 1)
    p.path(box(0, 0, *SIZE), p.rad((0, '#ffd09a/.30'), (0.45, '#ffb98a/.12'), (1, '#ffb080/0'), at=(0.45, 0.36, 0.7)))
    return p


ISLAND_LIFE = """
red-paper-lantern 800 1590 84 0 wall
red-paper-lantern 1248 1590 84 0 wall
"""
BRIDGE_LIFE = """
monkey 962 1696 150 0 on
elephant 1142 1698 172 0 on
"""
POND_LIFE = """
flamingo 1586 2092 220 0 on
duck 640 2096 110 0 on
"""
MOVING = """
dove 1290 900 84 0 air
butterfly 1330 1980 84 14 air
"""
MIDDLE = 394, 840, 1654, 2100  # what the round preview shows
LAYERS = [(sky_and_mountains, ''), (pond, ISLAND_LIFE), (banks, BRIDGE_LIFE), (trees, ''), (shore, POND_LIFE)]


def paint():
    return living_picture(LAYERS, light, SIZE, {}, MOVING)
