"""The farm on the morning after the first snow. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.stage import bake_scene

import farm
from moods import dark, relit, snowed_in
from snow import *

DAWN = ('#8fa6d8', '#bccbee', '#e6ebfa', '#ffffff')
MORNING = (1.0, 0.94, 0.98)


def roofs():
    """what lies on them"""
    p = Pic(seed=241)
    for points, depth in (
        ([(1676, 606), (1770, 450), (1868, 300), (2030, 184), (2196, 84)], 54),
        ([(2196, 84), (2360, 184), (2526, 300), (2610, 450), (2680, 606)], 54),
    ):
        snow(p, points, depth, 0.4, DAWN)
    return p


def well_and_cart():
    p = Pic(seed=243)
    snowy_roof(p, (1200, 706), (1506, 706), (1556, 800), (1146, 800), DAWN)
    snow(p, [(2050, 1474), (2120, 1412), (2200, 1376), (2300, 1342), (2420, 1356), (2540, 1338), (2630, 1392), (2690, 1470)], 46, 0.8, DAWN)
    sunk(p, MID_ITEMS, DAWN, 1140)
    return p


def front():
    p = Pic(seed=242)
    sunk(p, NEAR_ITEMS, DAWN, 1200)
    for x, w, h in ((60, 640, 130), (2690, 700, 170), (1000, 760, 70), (1900, 620, 84)):
        drift(p, x, 2096, w, h, DAWN)
    return p


FAR_ITEMS = """
swan 236 800 100 0 water
sailboat 1040 770 110 0 water
deer 520 1064 180 0 on
llama 150 1072 180 0 on
ram 1056 1054 130 0 on
goat 2170 480 130 0 hay
jar 2060 884 98 0 on
radio 2200 884 96 0 on
honey-pot 2330 884 96 0 on
pig 2086 1070 120 0 on
ox 2290 1190 210 0 on
"""
MID_ITEMS = """
black-bird 2330 150 76 0 on
teddy-bear 690 1138 140 0 on
black-cat 1668 1082 130 0 on
coat 424 1290 130 0 nail
sled 980 1250 120 0 on
ladder 1800 1240 300 10 on
"""
LOW_ITEMS = """
bucket 1358 1096 100 0 on
leafy-green 100 1450 120 -8 on
potato 170 1440 80 0 on
carrot 250 1452 120 -20 on
pancakes 620 1570 110 0 on
hot-beverage 740 1584 96 0 on
birthday-cake 880 1598 150 0 on
waffle 1020 1600 84 0 on
bread 470 1710 100 0 on
candle 600 1720 164 0 on
cheese-wedge 720 1716 90 0 on
trombone 2236 1510 190 20 on
mouse 2400 1462 100 0 on
turkey 2560 1500 140 0 on
"""
NEAR_ITEMS = """
axe 1296 1480 140 -14 on
wood 1210 1496 110 0 on
rabbit 1560 1366 130 0 on
gloves 1330 1640 84 0 flat
snowman 1500 1900 270 0 on
scarf 1660 1880 110 0 slant
shovel 2616 1260 190 -30 on
penguin 350 1850 150 0 on
dog 2330 1900 180 0 on
hiking-boot 1960 1880 118 0 on
skis 1800 2010 180 26 on
hedgehog 660 1910 104 0 on
old-key 960 1850 100 70 flat
womans-boot 850 2040 150 0 on
top-hat 2560 1960 130 0 on
guitar 1180 1960 210 30 on
"""
LAYERS = [
    (relit(farm.back, MORNING, dark, snowed_in), FAR_ITEMS),
    (relit(farm.mid, MORNING, dark, snowed_in), ''),
    (roofs, MID_ITEMS),
    (relit(farm.low, MORNING, dark, snowed_in), ''),
    (well_and_cart, LOW_ITEMS),
    (relit(farm.near, MORNING, dark, snowed_in), NEAR_ITEMS),
    (front, ''),
]


def light():
    p = Pic(seed=1)
    p.path(box(0, 0, W, H), p.rad((0, '#ffd8c8/.34'), (0.45, '#ffc8c0/.12'), (1, '#ffc0c0/0'), at=(0.1, 0, 0.9)))
    return p


def bake(folder):
    bake_scene(folder, 'farm_in_snow', LAYERS, light)
