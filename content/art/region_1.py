"""The second region: a wood in autumn, with a woodcutter, a camp and a tree house. Coordinates as in region_0."""
import sys

from land.region import *

NUMBER = 1
W1, H1 = 4096, 4096
ITEMS = 'backpack', 'axe', 'guitar'
PEOPLE = ('woodcutter', 1640, 3330, 160), ('camper', 1180, 2520, 160), ('detective', 3000, 2600, -160), ('asian_adventure', 1690, 1300, -160)
MOVING = (('MapFire', 930, 2510), ('MapSmoke', 1400, 2640), ('MapSmoke', 1090, 590), ('MapGlitter', 3400, 3360), ('MapDucks', 3300, 3340), ('MapLeaves', 1000, 2000), ('MapLeaves', 3300, 1700),
          ('MapLeaves', 2100, 3000), ('MapBirds', 2600, 2300), ('MapFox', 630, 2505))  # fmt: skip
GATEHOUSE = gatehouse('#b5603a')
STAND = 1780, 2760
TINT = (1.10, 0.95, 0.70)  # of the same turf
RUST = ('#6a2f2a', '#a34a32', '#d0703c', '#eea04e', '#fbd48a')
MOSSY = ('#4a4a28', '#7a6e30', '#ab9a3e', '#d4c258', '#f0e494')
HUT = Prop(lambda p, x, y: house(p, x, y, 17, 440, 300, roof='#6f7a4a', wall='#c08a5a', shutters='#7a3f34', doors='#5f7a4a', rise=230), H_AREA, footprint(17, 440, 300), 330, None, 1.2, seed=71)
MILLER = Prop(lambda p, x, y: house(p, x, y, -17, 600, 320, roof='#7a4a58', wall='#e8d0a8', shutters='#4f6a8a', doors='#4f6a8a', rise=230), H_AREA, footprint(-17, 600, 320), 330, None, 1.15, seed=72)
NEST = Prop(tree_house, (-360, -860, 380, 70), ring(80), 260, (230, 420), 1.2, seed=73)
TENTS = [Prop(lambda p, x, y, c=c: tent(p, x, y, c), (-150, -290, 240, 40), [(-105, 0), (105, 20), (180, -100), (-20, -140)], 100, None, 1.2, seed=74 + k) for k, c in enumerate(('#e0a24a', '#5f9a9c', '#c9604a'))]
FIRE = Prop(campfire, (-160, -130, 160, 60), ring(66), 0, None, 1.2, False, soft=True)
LOGS = Prop(logs, (-150, -170, 190, 20), ring(110, 30, 20, -14), 90, None, 1.1)
SHROOMS = [Prop(lambda p, x, y, c=c: toadstools(p, x, y, c), (-130, -160, 130, 30), ring(60, 18), 60, None, s, seed=80) for c, s in (('#d9482f', 1), ('#c98a4a', 0.8))]
FERN, EMBER = (Prop(lambda p, x, y, c=c: bush(p, x, y, 1, c), B_AREA, ring(72, 26, 0, -16), 40, None, s, seed=75) for c, s in ((MOSSY, 1), (RUST, 0.9)))
PUMPKINS = Prop(lambda p, x, y: [pumpkin(p, x + dx, y + dy) for dx, dy in ((-40, -10), (6, -16), (44, -6), (-14, 4), (26, 8))], (-90, -80, 90, 30), ring(60, 20), 16, None, 1.3, seed=5)
WAYS = [
    ([(2048, 4330), (2050, 3900), (2200, 3600), (2500, 3350), (2480, 3000), (2150, 2700), (1900, 2350), (2000, 1950), (2350, 1600), (2300, 1200), (2090, 800), (2048, 430)], 205),
    ([(2200, 3600), (1800, 3460), (1500, 3420), (1330, 3330)], 140),
    ([(1900, 2350), (1500, 2420), (1150, 2360), (900, 2400)], 150),
    ([(2150, 2700), (2600, 2560), (2950, 2500), (3230, 2420)], 140),
    ([(2350, 1600), (2750, 1500), (3100, 1380)], 130),
    ([(2300, 1200), (1800, 1260), (1330, 1380), (1150, 1350)], 140),
]
LAKE = [(3000, 3240), (3240, 3120), (3600, 3140), (3800, 3300), (3700, 3500), (3360, 3580), (3080, 3480)]
BROOK = [(3260, 3480), (3160, 3680), (3110, 3880), (3130, 4260)]
THEMES_1 = [[(FERN, 0, -40), (EMBER, 110, -26), (SHROOMS[0], 20, 16)], [(ROCK, 0, -30), (FERN, 100, -20), (SHROOMS[1], -80, 0)], [(EMBER, 0, -30), (TUFT, 90, 0), (PEBBLES, -80, 4)], [(DRIFTS[3], 0, 0), (TALL[0], 90, -20), (TUFT, -90, 0)]]


def main_region():
    g = Region(W1, H1 + 100, seed=7)  # its lower end lies below the cliff's edge
    r = g.r
    ways, brook = [ribbon(points, w, r) for points, w in WAYS], ribbon(BROOK, (130, 120, 110, 120), r, 0.05)
    ground = Pic((0, 0, W1, H1 + 100), 71)
    way(ground, ways, (0, 0, W1, H1 + 100))
    water = Pic((2800, 2980, W1, H1 + 100), 72)
    pool(water, [LAKE, brook], [(3500, 3400, 46), (3580, 3450, 36)], [(3720, 3440, 110, 130), (3060, 3460, 80, 100)])
    g.flat += [ground, water]
    g.border()
    camp = ring(330, None, 900, 2440)
    g.taken += [*ways, LAKE, brook, camp]
    g.guard_ground([*ways, LAKE, brook, camp])
    for prop, x, y in ((HUT, 960, 3380), (MILLER, 640, 1330), (NEST, 3330, 2380), (TENTS[0], 640, 2330), (TENTS[1], 960, 2270), (TENTS[2], 1250, 2330), (FIRE, 930, 2510)):
        g.put(prop, x, y, True)
    for prop, x, y in (
        (SIGN, 2360, 3680), (LAMP, 1880, 3850), (LAMP, 2240, 3850), (LAMP, 1820, 520), (LAMP, 2280, 520), (STACK, 1560, 3610), (CART, 2660, 3620), (BENCH, 2800, 3300), (LOGS, 1500, 3320), (LOGS, 1380, 1480),
        (LOGS, 620, 2560), (LOGS, 1540, 2600), (BARREL, 1420, 1540), (PUMPKINS, 1180, 3500), (PUMPKINS, 1400, 3530), (PUMPKINS, 2700, 3720), (SIGN, 1760, 2260), (SHROOMS[0], 3100, 1260), (SHROOMS[0], 3290, 1330),
        (SHROOMS[1], 3200, 1440), (SHROOMS[0], 2980, 1440), (BENCH, 3140, 1150),
    ):  # fmt: skip
        g.put(prop, x, y, prop in (STACK, CART, LOGS, *SHROOMS))
    for _, x, y, dx in PEOPLE:
        g.person(x, y)
        g.person(x + dx, y)
    trees = woods((RUST, GOLD, MOSSY)) + [broad(RUST, 1.05, 33, 1.1), broad(GOLD, 1.1, 34)]
    open_ = lambda x, y: 0 if abs(x - 2048) < 520 and y > 3500 or y > 4050 else 1
    grove = lambda x, y: max(0, math.sin(x / 420 + 0.4) * math.sin(y / 330 + 2.2))
    g.scatter(trees, 64, 215, lambda x, y: open_(x, y) * (min(x, W1 - x) < 210), 4, -60, 0.03)
    g.scatter(trees, 74, 215, lambda x, y: open_(x, y) * grove(x, y), 5, 0, 0.03)
    g.groups(60, 240, THEMES_1, open_)
    g.scatter([TUFT, FERN, ROCK2, TUFT, TALL[0]], 90, 140, open_)

    def glow(p):
        for c, op in (('#ffd27a', 0.34), ('#5a3a5c', 0.24)):
            with p.group(blur=60, op=op):
                p.path(''.join(oval(r.uniform(0, W1), r.uniform(0, H1), w, w * 0.5) for w in [r.uniform(160, 460) for _ in range(40)]), c)
        for _ in range(1500):  # fallen leaves
            p.path(leaf(r.uniform(0, W1), r.uniform(440, H1 + 60), r.uniform(14, 24), r.uniform(0, 6.3), 0.36), r.choice(('#e0803a', '#c9502f', '#f2b84a')), 'opacity=".85"')

    g.glow.append(glow)
    return g


def bake(folder):
    bake_region(folder, sys.modules[__name__])
