"""The village street on a foggy evening: the shops are closed, somebody has left the light on. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.stage import bake_scene

import street
from moods import relit

EVENING = (0.42, 0.46, 0.7)
SHOPS = (324, 990, 340), (1214, 1030, 350), (2298, 1000, 320)  # their lit windows: x, y, reach


def lamps():
    p = Pic()
    p.path(box(0, 0, W, H), '#000000')
    for x, y, r in (*SHOPS, (884, 780, 420), (1930, 780, 420), (1355, 600, 200), (220, 570, 170), (640, 570, 170), (2220, 600, 170), (2580, 600, 170)):
        p.path(oval(x, y, r * 1.3, r), p.rad((0, '#ffc070'), (0.45, '#ffb060/.5'), (1, '#ffa050/0')))
    for x, y, r in ((884, 1420, 420), (1930, 1420, 420), (1214, 1480, 420)):
        p.path(oval(x, y, r * 1.4, r * 0.6), p.rad((0, '#d89a60'), (1, '#d89a60/0')))
    return p


def fog(seed, y0, y1, strength, c='#aeb6d8'):
    """lies in banks, denser below"""

    def paint():
        p = Pic((0, y0 - 120, W, min(H, y1 + 120)), seed)
        p.path(box(0, y0, W, y1 - y0), p.lin((0, f'{c}/0'), (0.6, f'{c}/{strength}'), (1, f'{c}/0')))
        with p.group(blur=24):
            for _ in range(34):
                w = p.r.uniform(160, 520)
                y = p.r.gauss(y0 + (y1 - y0) * 0.6, (y1 - y0) * 0.14)
                p.path(oval(p.r.uniform(0, W), y, w, w * 0.09), c, f'opacity="{p.r.uniform(.2, .7) * strength:.2f}"')
        return p

    return paint


FAR_ITEMS = """
black-cat 470 334 136 0 on
owl 2330 384 110 0 on
orangutan 1352 726 140 0 on
cactus 2220 718 130 0 on
potted-plant 214 694 140 0 on
harp 170 992 150 0 on
mantelpiece-clock 290 992 120 0 on
amphora 400 992 140 0 on
balance-scale 500 992 120 0 on
microscope 140 1168 140 0 on
violin 270 1168 150 14 on
film-projector 400 1168 130 0 on
shield 510 1168 116 0 on
pretzel 1030 1028 84 0 on
pie 1140 1028 76 0 on
croissant 1250 1028 80 0 on
custard 1350 1028 84 0 on
cookie 1430 1028 70 0 on
baguette-bread 1040 1168 130 0 on
doughnut 1170 1168 90 0 on
strawberry 1290 1168 90 0 on
ice-cream 1400 1168 110 0 on
tulip 2148 1002 134 0 on
sunflower 2260 1002 140 0 on
bouquet 2380 1002 130 0 on
watermelon 2180 1168 110 0 on
pineapple 2300 1168 140 0 on
grapes 2420 1168 110 0 on
postbox 1540 1344 190 0 on
barber-pole 820 1310 170 0 on
badger 1768 1330 120 0 on
fire-extinguisher 2540 1306 140 0 on
"""
MID_ITEMS = """
dove 884 650 78 0 ridge
bicycle 1050 1420 180 0 on
motor-scooter 1730 1420 190 0 on
"""
NEAR_ITEMS = """
guide-dog 420 1562 190 0 on
newspaper 316 1568 104 -8 on
briefcase 580 1568 124 0 on
handbag 690 1566 110 0 on
rooster 2010 1376 130 0 on
red-apple 1180 1600 104 0 on
onion 1270 1600 100 0 on
lemon 1350 1596 96 0 on
fish 2330 1544 110 0 on
crab 2440 1548 116 0 on
squid 2560 1580 140 0 on
taxi 1470 1826 150 0 on
frog 560 1712 110 0 on
umbrella 770 1724 210 20 on
womans-boot 2150 1650 130 0 on
running-shoe 2070 1700 90 0 on
skateboard 330 1800 84 0 on
flashlight 1830 1850 110 0 slant
love-letter 1640 1850 84 -10 flat
ring 1590 1930 92 0 flat
billed-cap 970 1760 92 0 flat
magnifying-glass-tilted-left 1730 1900 100 0 flat
saxophone 880 1716 190 10 on
skunk 2500 1760 100 0 on
toolbox 2300 1850 130 0 on
rat 2440 1890 96 0 on
chess-pawn 1500 1960 120 0 on
"""
LAYERS = [
    (relit(street.back, EVENING, lamps), ''),
    (fog(271, 40, 980, 0.42), ''),
    (fog(272, 1080, 1560, 0.5), FAR_ITEMS, street.FOR_COINS),
    (relit(street.mid, EVENING, lamps), MID_ITEMS),
    (relit(street.near, EVENING, lamps), NEAR_ITEMS),
    (relit(street.front, EVENING, lamps), ''),
]


def light():
    p = Pic(seed=1)
    for x in (884, 1930):
        p.path(oval(x, 770, 620, 560), p.rad((0, '#ffe2a8/.60'), (0.25, '#ffd08a/.3'), (1, '#ffc070/0')))
    for x, y, r in SHOPS:
        p.path(oval(x, y, r * 1.5, r * 1.2), p.rad((0, '#ffc070/.26'), (1, '#ffb060/0')))
    return p


def bake(folder):
    bake_scene(folder, 'street_in_fog', LAYERS, light, night=True)
