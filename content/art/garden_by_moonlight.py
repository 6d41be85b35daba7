"""The tea garden in a clear night, with all its lanterns lit. The moon has fallen into the pond, and a girl fishes for it. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.stage import bake_scene

import asian_garden as garden
from lantern_kit import together
from moods import relit
from townsfolk import KNEEL, LOOKS, WHISPER, arm, person

MOONLIGHT = (0.33, 0.43, 0.76)
# what shines: x, y, its reach, its colour
LAMPS = (
    *((x, 700, 190, '#ff9a50') for x in (256, 620, 930)), (520, 860, 620, '#ffb060'), (2300, 1050, 420, '#ffc070'), (1720, 1010, 380, '#ff9a60'),
    (600, 1640, 460, '#ffc078'), (2190, 1480, 420, '#d0a888'), (1230, 1560, 260, '#ffc880'),
)  # fmt: skip


def lamps():
    p = Pic()
    p.path(box(0, 0, W, H), '#000000')
    for x, y, r, c in LAMPS:
        p.path(oval(x, y, r, r * 0.8), p.rad((0, c), (0.4, f'{c}/.5'), (1, f'{c}/0')))
    return p


RIDGE = [(900, 560), (1080, 470), (1240, 520), (1500, 400), (1700, 250), (1760, 238), (1830, 262), (2010, 410)]  # of the mountains


def in_the_sky(x, y):
    return next(y < v0 + (v1 - v0) * (x - u0) / (u1 - u0) - 16 for (u0, v0), (u1, v1) in zip(RIDGE, RIDGE[1:]) if u0 <= x <= u1)


def moon():
    """with its way on the water"""
    p = Pic(seed=251)
    r = p.r
    x, y = 1676, 124
    with p.group(clip=smooth(RIDGE) + 'V0H900Z'):  # where the sun stood
        p.path(oval(1330, 420, 112, 112), '#515d87', 'filter="url(#b2)"')
    p.path(oval(x, y, 420, 420), p.rad((0, '#dfeaff/.5'), (0.4, '#bcd0f4/.2'), (1, '#bcd0f4/0')))
    p.path(oval(x, y, 88, 88), p.rad((0, '#fffef0'), (0.7, '#f6efd2'), (1, '#d9d4c4'), at=(0.4, 0.35, 0.7)))
    for dx, dy, s in ((-30, -20, 20), (26, 14, 26), (-14, 40, 14), (36, -34, 12)):
        p.path(oval(x + dx, y + dy, s, s * 0.9), '#cfc8b8', 'opacity=".55"')
    for _ in range(110):
        u, v, s = r.uniform(960, 1960), 330 * r.random() ** 1.3, r.uniform(1, 3)
        if math.dist((u, v), (x, y)) > 120 and in_the_sky(u, v):
            p.path(oval(u, v, s, s), '#fff8e0', f'opacity="{r.uniform(.3, 1):.2f}"')
    for _ in range(70):  # beyond the bridge
        k = r.random()
        p.path(oval(1640 + r.gauss(0, 60 + 50 * k), 748 + k * 22, 9 + 14 * k, 1.6 + 1.4 * k), '#fffbe4', f'opacity="{r.uniform(.3, .9):.2f}"')
    return p


def glimmer(p, x, y, r=60, c='#ffd070'):
    p.path(oval(x, y, r, r), p.rad((0, '#fff8d8/.95'), (0.2, f'{c}/.7'), (1, f'{c}/0')))


def reflection(p, x, y):
    """of the moon, as round as waves let it be"""
    r = p.r
    p.path(oval(x, y, 260, 120), p.rad((0, '#e8f0ff/.6'), (0.5, '#bcd0f4/.2'), (1, '#bcd0f4/0')))
    p.path(oval(x, y, 104, 62), p.rad((0, '#fffef0'), (0.7, '#fbf3d4'), (1, '#e2dcc8'), at=(0.45, 0.4, 0.7)))
    for dx, dy, s in ((-30, 12, 20), (30, -12, 26), (-10, -26, 14)):
        p.path(oval(x + dx, y + dy, s, s * 0.5), '#cfc8b8', 'opacity=".6"')
    for k in range(9):
        v = y - 56 + k * 14
        w = 104 * math.sqrt(max(0, 1 - ((v - y) / 66) ** 2))
        for side in (-1, 1):
            p.path(oval(x + side * (w + r.uniform(-6, 16)), v, r.uniform(16, 44), 3.4), ('#2c4a86', '#fff9e0')[k % 2], 'opacity=".85"')
    for _ in range(30):
        p.path(oval(x + r.gauss(0, 90), y + r.uniform(66, 120), r.uniform(8, 34), 2.6), '#fff9e0', f'opacity="{r.uniform(.3, .8):.2f}"')


MOON = 1860  # where it has fallen


def fishing():
    """her grandfather has her by the sash"""
    p = Pic((1640, 1180, 2420, 1640), 253)
    x, y = MOON, 1542
    p.line(f'M2096 1580L{x+70} {y-14}', '#3a2430', 15)
    p.line(f'M2096 1578L{x+70} {y-16}', '#d8b070', 9)
    for k in range(-3, 4):  # the net
        p.line(f'M{x+k*20} {y-30+abs(k)*4}Q{x+k*14} {y+26} {x+14} {y+54}', '#f4ead4', 2.6, 0.8)
    for k in range(3):
        p.line(f'M{x-62+k*14} {y-6+k*18}Q{x} {y+16+k*18} {x+64-k*12} {y-6+k*18}', '#f4ead4', 2.6, 0.8)
    p.line(oval(x, y - 14, 74, 24), '#3a2430', 13)
    p.line(oval(x, y - 16, 74, 24), '#d8b070', 8)
    person(p, 2120, 1600, 0.27, garden.GIRL, KNEEL, near=arm((340, -1130), (390, -930), 'hold'), far=arm((330, -1060), (580, -960), 'hold'), mood='joy', nod=8, lean=14, gaze=(0.35, 0.3), flip=True)
    person(p, 2270, 1600, 0.27, LOOKS['master'], KNEEL, near=arm((330, -1080), (470, -880), 'hold'), far=arm((-340, -980), (-390, -800), 'open'), mood='strain', nod=-5, lean=-9, gaze=(0.2, 0.1), flip=True)
    return p


def listening():
    """the neighbours, with a cup of tea"""
    p = Pic((560, 810, 1090, 1160), 254)
    person(p, 690, 1142, 0.235, garden.AUNT, KNEEL, near=arm((320, -1010), (250, -1170), 'hold', over=True, holds=garden.cup), far=arm((260, -960), (330, -1000), 'hold'), mood='calm', nod=-4, gaze=(0.4, -0.3))
    person(p, 900, 1142, 0.235, garden.MOTHER, KNEEL, near=WHISPER, far=arm((-320, -1020), (-540, -1140), 'point'), mood='whisper', nod=5, gaze=(0.4, 0), flip=True)
    return p


def lights():
    """small lanterns that somebody has set on the water and along the way"""
    p = Pic(seed=252)
    with p.group(clip=smooth([(1600, 1360), (1640, 1500), (1656, 1580), (1716, 1640), (1800, 1672), (1880, 1700), (1980, 1760), (2400, 1760), (2400, 1360)], True)):  # on water only
        reflection(p, MOON, 1564)
    for x, y, s in ((1560, 1240, 0.8), (1700, 1440, 0.9), (2420, 1700, 1.2)):
        glimmer(p, x, y - 24 * s, 120 * s, '#ff9a50')
        p.path(oval(x, y + 16 * s, 60 * s, 12 * s), '#ffb060', 'opacity=".5"')
        d = box(x - 26 * s, y - 52 * s, 52 * s, 56 * s, 8)
        p.path(d, p.lin((0, '#ffe2a0'), (0.6, '#ffae58'), (1, '#e0703c')))
        p.path(box(x - 32 * s, y + 2 * s, 64 * s, 9 * s, 3), '#6a3a30')
    return p


FAR_ITEMS = """
bat 1080 240 96 10 air
phoenix 520 162 116 0 on
monkey 760 164 140 0 on
diya-lamp 560 968 80 0 on
crystal-ball 706 750 96 0 on
abacus 806 866 86 0 on
banjo 452 1072 190 8 on
kimono 170 960 210 0 nail
folding-hand-fan 930 800 92 0 nail
badger 124 1140 150 0 on
bento-box 300 1142 120 0 on
goose 1104 1236 150 0 on
thong-sandal 660 1256 70 0 on
flat-shoe 800 1258 70 0 on
elephant 1804 944 168 0 on
peacock 2040 1040 150 0 on
"""
MID_ITEMS = """
wind-chime 2334 904 126 0 nail
sloth 2330 300 140 0 wall
parrot 2560 1300 150 0 on
lizard 2500 1020 116 20 wall
"""
LOW_ITEMS = """
teapot 440 1684 110 0 on
sake 650 1684 110 0 on
moon-cake 750 1680 74 0 on
teacup-without-handle 480 1730 98 0 on
dango 630 1734 84 0 on
flamingo 1836 1388 180 0 on
fishing-pole 2356 1596 190 0 on
luggage 2460 1596 140 0 on
turtle 2640 1700 130 0 on
octopus 2278 1850 110 0 water
"""
NEAR_ITEMS = """
snail 330 1352 78 0 on
telescope 206 2014 210 0 on
goblin 1120 1536 100 0 on
drum 980 1806 110 0 on
"""
LAYERS = [
    (relit(garden.back, MOONLIGHT, lamps), '', garden.FOR_COINS),
    (together(moon, relit(listening, MOONLIGHT, lamps)), FAR_ITEMS),
    (relit(garden.mid, MOONLIGHT, lamps), MID_ITEMS),
    (relit(garden.low, MOONLIGHT, lamps), ''),
    (together(lights, relit(fishing, MOONLIGHT, lamps)), LOW_ITEMS),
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
