"""The tea garden in a clear night, with all its lanterns lit. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.stage import bake_scene

import asian_garden as garden
from moods import relit

MOONLIGHT = (0.33, 0.43, 0.76)
# what shines: x, y, its reach, its colour
LAMPS = (
    *((x, 700, 190, '#ff9a50') for x in (256, 620, 930)), (520, 860, 620, '#ffb060'), (2300, 1050, 420, '#ffc070'), (1720, 1010, 380, '#ff9a60'),
    (600, 1640, 460, '#ffc078'), (2290, 1560, 300, '#ffb870'), (1230, 1560, 260, '#ffc880'),
)  # fmt: skip


def lamps():
    p = Pic()
    p.path(box(0, 0, W, H), '#000000')
    for x, y, r, c in LAMPS:
        p.path(oval(x, y, r, r * 0.8), p.rad((0, c), (0.4, f'{c}/.5'), (1, f'{c}/0')))
    return p


def moon():
    """with its way on the water"""
    p = Pic(seed=251)
    r = p.r
    x, y = 1330, 300
    p.path(oval(x, y, 420, 420), p.rad((0, '#dfeaff/.5'), (0.4, '#bcd0f4/.2'), (1, '#bcd0f4/0')))
    p.path(oval(x, y, 92, 92), p.rad((0, '#fffef0'), (0.7, '#f6efd2'), (1, '#d9d4c4'), at=(0.4, 0.35, 0.7)))
    for dx, dy, s in ((-30, -20, 20), (26, 14, 26), (-14, 40, 14), (36, -34, 12)):
        p.path(oval(x + dx, y + dy, s, s * 0.9), '#cfc8b8', 'opacity=".55"')
    for _ in range(110):
        u, v, s = r.uniform(960, 1960), 330 * r.random() ** 1.3, r.uniform(1, 3)
        if math.dist((u, v), (x, y)) > 120:
            p.path(oval(u, v, s, s), '#fff8e0', f'opacity="{r.uniform(.3, 1):.2f}"')
    for _ in range(150):
        k = r.random()
        p.path(oval(1400 + r.gauss(0, 26 + 60 * k), 770 + k * 120, 7 + 22 * k, 1.6 + 2.4 * k), '#fffbe4', f'opacity="{r.uniform(.3, .9):.2f}"')
    return p


def glimmer(p, x, y, r=60, c='#ffd070'):
    p.path(oval(x, y, r, r), p.rad((0, '#fff8d8/.95'), (0.2, f'{c}/.7'), (1, f'{c}/0')))


def lights():
    """small lanterns that somebody has set on the water and along the way"""
    p = Pic(seed=252)
    for x, y, s in ((1560, 1240, 0.8), (1850, 1360, 1), (2060, 1470, 1.1), (2420, 1700, 1.2)):
        glimmer(p, x, y - 24 * s, 120 * s, '#ff9a50')
        p.path(oval(x, y + 16 * s, 60 * s, 12 * s), '#ffb060', 'opacity=".5"')
        d = box(x - 26 * s, y - 52 * s, 52 * s, 56 * s, 8)
        p.path(d, p.lin((0, '#ffe2a0'), (0.6, '#ffae58'), (1, '#e0703c')))
        p.path(box(x - 32 * s, y + 2 * s, 64 * s, 9 * s, 3), '#6a3a30')
    return p


FAR_ITEMS = """
bat 1080 240 96 10 air
kite 1560 210 140 8 air
phoenix 520 162 116 0 on
monkey 760 164 140 0 on
canoe 1440 850 90 0 water
books 600 968 110 0 on
diya-lamp 500 968 76 0 on
crystal-ball 706 750 96 0 on
rice-ball 800 750 96 0 on
abacus 806 866 86 0 on
scroll 700 984 88 0 on
banjo 452 1072 190 8 on
yarn 590 1056 76 0 on
kimono 170 960 210 0 nail
folding-hand-fan 930 800 92 0 nail
badger 90 1140 150 0 on
bento-box 300 1142 120 0 on
long-drum 900 1140 130 0 on
sloth 460 1300 120 0 on
thong-sandal 660 1256 70 0 on
flat-shoe 800 1258 70 0 on
tiger 1560 968 150 0 on
elephant 1800 944 168 0 on
peacock 2040 1040 150 0 on
"""
MID_ITEMS = """
wind-chime 2300 900 150 0 nail
parrot 2560 1300 150 0 on
lizard 2500 1020 116 20 wall
"""
LOW_ITEMS = """
teapot 440 1684 110 0 on
sushi 552 1676 76 0 on
sake 650 1684 110 0 on
moon-cake 750 1680 74 0 on
teacup-without-handle 520 1736 98 0 on
dango 630 1734 84 0 on
rice-ball 730 1734 86 0 on
paintbrush 560 1888 92 0 flat
auto-rickshaw 800 1510 170 0 on
flamingo 1980 1412 180 0 on
otter 1836 1386 110 0 on
luggage 2160 1600 140 0 on
fishing-pole 2380 1596 190 0 on
lobster 2270 1590 110 0 on
turtle 2640 1700 130 0 on
octopus 2600 1480 100 0 water
"""
NEAR_ITEMS = """
snail 330 1352 78 0 on
camera 1030 1990 110 0 on
drum 880 2020 120 0 on
telescope 1480 1690 210 0 on
goose 1330 1680 150 0 on
goblin 1120 1536 100 0 on
compass 640 2000 84 0 flat
crossed-swords 1200 1830 110 0 flat
spiral-shell 1960 2010 90 0 on
boomerang 1780 1960 90 20 flat
"""
LAYERS = [
    (relit(garden.back, MOONLIGHT, lamps), '', garden.FOR_COINS),
    (moon, FAR_ITEMS),
    (relit(garden.mid, MOONLIGHT, lamps), MID_ITEMS),
    (relit(garden.low, MOONLIGHT, lamps), ''),
    (lights, LOW_ITEMS),
    (relit(garden.near, MOONLIGHT, lamps), NEAR_ITEMS),
    (relit(garden.front, MOONLIGHT, lamps), ''),
]


def light():
    p = Pic(seed=1)
    p.path(box(0, 0, W, H), p.rad((0, '#a9c4ff/.24'), (1, '#a9c4ff/.05'), at=(0.5, 0.15, 0.7)))
    for x, y, r, _ in LAMPS:
        p.path(oval(x, y, r * 0.9, r * 0.8), p.rad((0, '#ffb060/.22'), (1, '#ffa050/0')))
    return p


def bake(folder):
    bake_scene(folder, 'garden_by_moonlight', LAYERS, light, night=True)
