"""The fair when the last guests have gone, and all lamps still burn. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.stage import bake_scene

import fair
from moods import relit

DUSK = (0.34, 0.38, 0.72)


def lamps():
    p = Pic()
    p.path(box(0, 0, W, H), '#000000')
    for x, y, a, b, c in (
        (1460, 1010, 560, 460, '#ffb460'), (1460, 560, 620, 420, '#c87a50'), (2400, 960, 470, 380, '#ffd08a'), (452, 560, 520, 520, '#a08ad0'),
        (300, 1560, 420, 300, '#d8905c'), (2380, 1560, 420, 300, '#d8905c'), (1400, 1560, 760, 330, '#b87850'), (860, 1240, 330, 220, '#c88850'),
    ):  # fmt: skip
        p.path(oval(x, y, a, b), p.rad((0, c), (0.5, f'{c}/.5'), (1, f'{c}/0')))
    return p


def bulb(p, x, y, r=7, c='#ffd070'):
    p.path(oval(x, y, r * 5, r * 5), p.rad((0, f'{c}/.8'), (0.3, f'{c}/.3'), (1, f'{c}/0')))
    p.path(oval(x, y, r, r), '#fffbe8')


def stars():
    p = Pic(seed=261)
    r = p.r
    for _ in range(240):
        x, y, s = r.uniform(0, W), 780 * r.random() ** 1.4, r.uniform(1, 3.2)
        if math.dist((x, y), fair.HUB) > 450 and abs(x - 1460) > 40 + y * 0.8:
            p.path(oval(x, y, s, s), '#fff8e0', f'opacity="{r.uniform(.3, 1):.2f}"')
    x, y = 2240, 210
    p.path(oval(x, y, 300, 300), p.rad((0, '#dfeaff/.5'), (0.4, '#bcd0f4/.2'), (1, '#bcd0f4/0')))
    p.path(f'M{x+30} {y-78}A84 84 0 1 0 {x+62} {y+62}A70 70 0 0 1 {x+30} {y-78}Z', p.lin((0, '#fffef0'), (1, '#f0e2b0')))
    return p


def lights():
    """on the wheel, along the tent and over the stall"""
    p = Pic(seed=262)
    x, y = fair.HUB
    for k in range(40):
        a = 2 * math.pi * k / 40
        bulb(p, x + fair.RIM * math.cos(a), y + fair.RIM * math.sin(a), 6, ('#ffd070', '#ff9a7a', '#8ad8e8', '#e0a0f0')[k % 4])
    for k in range(20):
        a = 2 * math.pi * k / 20
        for q in (0.45, 0.72):
            bulb(p, x + fair.RIM * q * math.cos(a), y + fair.RIM * q * math.sin(a), 4)
    t = fair.TOP
    for k in range(17):
        u = t['x'] + (t['half'] + 56) * math.sin((k / 16 - 0.5) * math.pi)
        bulb(p, u, t['eaves'] + 50, 8)
    for side in (-1, 1):
        for k in range(1, 12):
            q = k / 12
            bulb(p, t['x'] + side * (t['half'] + 56) * q**1.35, t['peak'] + (t['eaves'] - t['peak']) * q, 5)
    s = fair.STALL
    for k in range(14):
        bulb(p, s['x'] - 40 + k * (s['w'] + 80) / 13, s['roof'] + 92, 7, ('#ffd070', '#ff9a7a', '#8ad8e8')[k % 3])
    return p


FAR_ITEMS = """
lion 806 563 98 0 on
bear 806 793 98 0 on
koala 671 979 96 0 on
hamster 452 1050 98 0 on
moose 233 979 96 0 on
ghost 98 793 98 0 on
robot 98 563 98 0 on
wolf 233 377 98 0 on
jack-o-lantern 452 306 98 0 on
horse 671 377 98 0 on
flying-saucer 1030 300 130 -8 air
camel 1430 1180 180 0 on
zebra 1570 1172 140 0 on
sauropod 2150 922 124 0 on
rocket 2270 922 124 0 on
pinata 2390 922 126 0 on
nesting-dolls 2510 922 116 0 on
yo-yo 2620 922 100 0 on
slot-machine 2170 1100 130 0 on
trophy 2290 1100 124 0 on
balloon 2030 480 150 0 air
magic-wand 2420 1104 120 0 on
performing-arts 1160 980 110 0 nail
postal-horn 1780 980 120 0 nail
giraffe 1950 1230 250 0 on
donkey 900 1190 150 0 on
"""
MID_ITEMS = """
lollipop 2190 1094 100 0 on
raccoon 2440 610 130 0 on
popcorn 2340 1094 120 0 on
cupcake 2580 1094 100 0 on
hot-dog 2460 1094 84 0 on
broom 1090 1330 220 14 on
skunk 740 1400 120 0 on
telephone 500 1320 90 0 on
"""
NEAR_ITEMS = """
seal 300 1466 180 0 on
poodle 660 1626 160 0 on
kangaroo 2380 1510 210 0 on
basketball 1990 1884 108 0 on
bowling 2110 1894 130 0 on
boxing-glove 2220 1890 110 0 on
accordion 1270 1760 130 0 on
maracas 1180 1860 100 0 on
pizza 1790 1810 96 0 flat
beaver 1700 1800 96 0 on
crown 880 2010 90 0 on
roller-skate 450 1690 110 0 on
trumpet 930 1800 180 -20 on
carousel-horse 470 1960 220 0 on
money-bag 1000 1990 110 0 on
kick-scooter 560 1760 160 0 on
bubble-tea 1860 1770 120 0 on
womans-hat 620 1860 90 0 on
tractor 2540 1800 150 0 on
bullseye 2190 1620 130 0 on
hatching-chick 1900 1980 90 0 on
glasses 1640 1870 66 0 flat
"""
LAYERS = [
    (relit(fair.back, DUSK, lamps), '', fair.FOR_COINS),
    (stars, FAR_ITEMS),
    (relit(fair.mid, DUSK, lamps), ''),
    (lights, MID_ITEMS),
    (relit(fair.near, DUSK, lamps), NEAR_ITEMS),
    (relit(fair.front, DUSK, lamps), ''),
]


def light():
    p = Pic(seed=1)
    p.path(oval(1460, 900, 900, 700), p.rad((0, '#ffb060/.30'), (1, '#ffa050/0')))
    p.path(oval(2400, 960, 620, 520), p.rad((0, '#ffc070/.30'), (1, '#ffa050/0')))
    p.path(oval(452, 560, 620, 620), p.rad((0, '#e0a0e0/.22'), (1, '#e0a0e0/0')))
    return p


def bake(folder):
    bake_scene(folder, 'fair_at_night', LAYERS, light, night=True)
