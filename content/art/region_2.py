"""The third region: a village in the mountains, a blue winter afternoon. Below it the last grass shows. Coordinates as in region_0."""
import sys

from land.region import *
from land.winter import *

NUMBER = 2
W2, H2 = 4096, 4096
ITEMS = 'ice-skate', 'scarf', 'telescope'
PEOPLE = ('wizard', 1240, 1320, 160), ('angler', 2420, 2300, -160), ('skier', 1400, 3080, 160), ('innkeeper', 2560, 3540, -160)
MOVING = (('MapSmoke', 1110, 2490), ('MapSmoke', 3270, 2790), ('MapSmoke', 2980, 560), ('MapSnow', 900, 900), ('MapSnow', 3000, 1300), ('MapSnow', 2000, 2200), ('MapSnow', 900, 3000),
          ('MapFire', 1230, 3250), ('MapGlitter', 3050, 1900), ('MapPenguin', 3180, 1880), ('MapBirds', 1500, 1700))  # fmt: skip
GATEHOUSE = gatehouse('#7f9ac0')
STAND = 2250, 2900
TINT = (0.98, 0.97, 0.80)
FROST = ('#6f86a4', '#9fb4cc', '#cddbe8', '#eef4f9', '#ffffff')
FIRS = ('#1b3f4c', '#2f6262', '#5a8f7c', '#9ac49a', '#dcefc8')
CHALET = Prop(lambda p, x, y: house(p, x, y, -16, 540, 330, roof='#dfe9f4', wall='#c98a5c', shutters='#b5463c', doors='#7a3f34', rise=240), H_AREA, footprint(-16, 540, 330), 330, None, 1.2, False, seed=91)
INN = Prop(lambda p, x, y: house(p, x, y, 15, 620, 350, roof='#e6eef6', wall='#f0dcc0', shutters='#3f6f8a', doors='#3f6f8a', rise=240), H_AREA, footprint(15, 620, 350), 340, None, 1.2, False, seed=92)
HUT = Prop(lambda p, x, y: house(p, x, y, 17, 420, 290, roof='#dfe9f4', wall='#a8765a', shutters='#d9a04c', doors='#d9a04c', rise=220), H_AREA, footprint(17, 420, 290), 330, None, 1.1, False, seed=93)
DOME = Prop(observatory, (-230, -560, 260, 140), ring(178), 330, None, 1.25, False, seed=94)
SNOWMAN = Prop(snowman, (-120, -270, 130, 20), ring(50), 120, None, 1.0, False, seed=95)
SLEDGE = Prop(sledge, (-110, -90, 120, 20), ring(80, 20, 0, -8), 26, None, 1.1, False, seed=96)
MOUNDS = [Prop(lambda p, x, y, w=w, h=h: mound(p, x, y, w, h), (-w // 2 - 8, -h - 8, w // 2 + 8, 22), ring(w * 0.42, h * 0.3, 0, -6), h * 0.5, None, 1, False, seed=97 + k)
          for k, (w, h) in enumerate(((210, 74), (150, 52), (110, 40)))]  # fmt: skip
SHRUB = Prop(lambda p, x, y: bush(p, x, y, 0.95, FROST, ('#d9463c', '#f08a6a')), B_AREA, ring(72, 26, 0, -16), 40, None, 1, False, seed=99)
FIRE = Prop(campfire, (-160, -130, 160, 60), ring(66), 0, None, 1.1, False, soft=True)
LOGS = Prop(logs, (-150, -170, 190, 20), ring(110, 30, 20, -14), 90, None, 1.1, False)
WAYS = [
    ([(2048, 4330), (2050, 3900), (1900, 3560), (1930, 3200), (2150, 2850), (2060, 2450), (1800, 2100), (1760, 1700), (1980, 1300), (2080, 900), (2048, 430)], 205),
    ([(1930, 3200), (1640, 3140), (1350, 3130), (1150, 3060), (900, 2930)], 150),
    ([(1760, 1700), (1500, 1500), (1230, 1390), (960, 1350), (830, 1300)], 150),
    ([(2060, 2450), (2330, 2380), (2600, 2260)], 140),
    ([(2150, 2850), (2600, 3050), (3000, 3180), (3330, 3270)], 150),
    ([(1980, 1300), (2400, 1240), (2800, 1170), (3160, 1180)], 130),
]
LAKE = [(2640, 1960), (2760, 1740), (3060, 1640), (3420, 1680), (3640, 1860), (3560, 2120), (3240, 2260), (2860, 2200)]
THEMES_2 = [[(MOUNDS[0], 0, -20), (SHRUB, 110, -36), (MOUNDS[2], -120, 6)], [(ROCK, 0, -30), (MOUNDS[1], 90, -4)], [(SHRUB, 0, -30), (MOUNDS[2], 90, 0)], [(MOUNDS[1], 0, 0), (ROCK2, 120, -14), (MOUNDS[2], -90, 10)]]


def coat(image, snow):
    if snow is None:  # the ground: snow from the top down to where the last grass shows
        h, w = image.height, image.width
        y, x = np.mgrid[0:h, 0:w].astype(np.float32)
        waves = np.sin(x / 97) * 70 + np.sin(x / 41 + y / 60) * 36 + np.sin(x / 17 + y / 23) * 14
        snow = np.clip((h - 330 - y + waves) / 210, 0, 1)
    return snow_on(image, snow)


def main_region():
    g = Region(W2, H2 + 100, seed=12)
    r = g.r
    ways = [ribbon(points, w, r) for points, w in WAYS]
    ground = Pic((0, 0, W2, H2 + 100), 111)
    way(ground, ways, (0, 0, W2, H2 + 100))
    water = Pic((2500, 1500, 3800, 2400), 112)
    pool(water, [LAKE])
    ice(water, LAKE)
    g.flat += [ground, water]
    g.border()
    camp = ring(230, None, 1230, 3210)
    g.taken += [*ways, LAKE, camp]
    g.guard_ground([*ways, LAKE, camp])
    for prop, x, y in ((DOME, 640, 1200), (CHALET, 460, 2860), (INN, 2960, 3140), (HUT, 2840, 1070), (FIRE, 1230, 3250)):
        g.put(prop, x, y, True)
    for prop, x, y in (
        (LAMP, 1820, 520), (LAMP, 2280, 520), (LAMP, 1740, 3640), (LAMP, 2090, 3560), (LAMP, 2560, 2120), (LAMP, 1010, 1450), (LAMP, 2400, 2860), (SIGN, 1760, 3330), (SIGN, 1640, 1760),
        (SNOWMAN, 2420, 1560), (SNOWMAN, 1180, 2740), (SNOWMAN, 3560, 2480), (SLEDGE, 2560, 1700), (SLEDGE, 1540, 2960), (SLEDGE, 3480, 3420), (LOGS, 1000, 3330), (LOGS, 1460, 3330), (LOGS, 1300, 2880),
        (BENCH, 2520, 2420), (BENCH, 3050, 2420), (BENCH, 1340, 1230), (BARREL, 2880, 3260), (BARREL, 3420, 1110), (STALL, 2300, 2700),
    ):  # fmt: skip
        g.put(prop, x, y, prop in (SNOWMAN, SLEDGE, LOGS, STALL))
    for _, x, y, dx in PEOPLE:
        g.person(x, y)
        g.person(x + dx, y)
    firs = [Prop(lambda p, x, y: pine(p, x, y, 1, FIRS), T_AREA, ring(22), 60, (120, 170), s, False, seed=int(s * 100)) for s in (1.3, 1.1, 0.85)]
    trees = [*firs, firs[0], firs[1], broad(FROST, 1.05, 121), broad(FROST, 0.9, 122, 1.1)]
    open_ = lambda x, y: 0 if abs(x - 2048) < 520 and y > 3500 or y > 4050 else 1
    grove = lambda x, y: max(0, math.sin(x / 380 + 2.4) * math.sin(y / 350 + 0.9))
    g.scatter(trees, 74, 200, lambda x, y: open_(x, y) * (min(x, W2 - x) < 230), 4, -60, 0.03)
    g.scatter(trees, 64, 205, lambda x, y: open_(x, y) * grove(x, y), 5, 0, 0.03)
    g.groups(66, 235, THEMES_2, open_)
    g.scatter([*MOUNDS, ROCK2], 70, 150, open_)

    def glow(p):
        for c, op in (('#ffe2b8', 0.26), ('#3a4f8c', 0.30)):
            with p.group(blur=60, op=op):
                p.path(''.join(oval(r.uniform(0, W2), r.uniform(0, H2), w, w * 0.5) for w in [r.uniform(160, 460) for _ in range(40)]), c)
        with p.group(blur=60, op=0.5):  # lamps and fire on the snow
            p.path(''.join(oval(x, y, 170, 100) for x, y in ((1230, 3230), (1740, 3640), (2090, 3560), (2560, 2120), (1010, 1450), (2400, 2860), (640, 1330), (700, 2960), (3200, 3200))), '#ffc46a')

    g.glow.append(glow)
    return g


def bake(folder):
    bake_region(folder, sys.modules[__name__])
