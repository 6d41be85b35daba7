"""The village street on a foggy evening: an inspector is on the trail of some sausages, and they are on his. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.stage import bake_scene

import figures.head as head
import street
from desert_life import bar, standing
from fair_folk import arm, folk, volume
from figures.brush import curve, ribbon
from lantern_kit import lamplight, together

EVENING = (0.42, 0.46, 0.7)
SHOPS = (324, 990, 340), (1214, 1030, 350), (2298, 1000, 320)  # their lit windows: x, y, reach


LAMPS = (
    *((x, y, r * 1.3, r, '#ffb868') for x, y, r in (*SHOPS, (884, 780, 420), (1930, 780, 420), (1355, 600, 200), (220, 570, 170), (640, 570, 170), (2220, 600, 170), (2580, 600, 170))),
    *((x, y, r * 1.4, r * 0.6, '#d89a60') for x, y, r in ((884, 1420, 420), (1930, 1420, 420), (1214, 1480, 420), (2000, 1960, 380), (1000, 1960, 380))),
)
by_lamplight = lamplight(LAMPS, EVENING)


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


LINKS = curve([(1160, 1776), (1168, 1860), (1210, 1950), (1340, 1996), (1500, 1960), (1660, 1990), (1830, 2004), (1990, 1950), (2110, 1850), (2210, 1750), (2300, 1640), (2356, 1470)], 24)


def sausages():
    """one after the other, from the hamper to the mouth of who has taken them"""
    p = Pic((1060, 1440, 2460, 2048), 274)
    at, far = [LINKS[0]], 0
    for a, b in zip(LINKS, LINKS[1:]):  # where one ends and the next begins
        far += math.dist(a, b)
        if far > 86:
            at.append(b)
            far = 0
    for (x0, y0), (x1, y1) in zip(at, at[1:]):
        p.path(oval((x0 + x1) / 2 + 6, (y0 + y1) / 2 + 16, 46, 12), '#160c20', 'opacity=".5" filter="url(#b4)"')
    for (x0, y0), (x1, y1) in zip(at, at[1:]):
        u, v = x1 - x0, y1 - y0
        with volume(p, 30, 0.6, 0.8):
            p.path(ribbon([(x0 + u * t, y0 + v * t + 9 * math.sin(math.pi * t), w) for t, w in ((0.04, 6), (0.16, 30), (0.5, 36), (0.84, 30), (0.96, 6))]), '#b8503a')
        p.path(oval(x1, y1, 7, 7), '#f0d0a0')
    return p


def thief():
    """on its toes; it looks back"""
    p = Pic((600, 1640, 1200, 2040), 275)
    c, dark = '#9a5a34', '#6a3a28'
    p.path(oval(880, 1984, 210, 20), '#160c20', 'opacity=".6" filter="url(#b4)"')
    with standing(p, 880, 1984, 1.0):
        with volume(p, 40):  # its tail
            p.path(ribbon([(-170, -130, 34), (-226, -150, 30), (-250, -200, 22), (-236, -236, 5)]), c)
        for x, far in ((-96, 1), (96, 1), (-136, 0), (130, 0)):
            with volume(p, 44):
                bar(p, [(x, -110, 66), (x - 4, -50, 42), (x - 2, -18, 38)], dark if far else c)
                bar(p, [(x - 2, -12, 24), (x + 22, -10, 22)], dark if far else c)
        with volume(p, 130):
            bar(p, [(-140, -126, 100), (0, -116, 96), (120, -130, 108)], c)
            bar(p, [(120, -150, 96), (160, -210, 78), (176, -250, 74)], c)
        with volume(p, 90):
            p.path(smooth([(120, -310), (160, -340), (206, -326), (226, -286), (290, -250), (304, -226), (290, -204), (220, -210), (160, -220), (124, -256)], True), c)
        with volume(p, 50):
            p.path(smooth([(130, -316), (160, -320), (170, -270), (160, -200), (130, -180), (104, -210), (110, -270)], True), dark)
        p.path(oval(300, -236, 17, 14), '#2a1a20')
        p.path(oval(206, -286, 17, 19), '#fff6e4')
        p.path(oval(210, -288, 12, 14), '#2a1a20')
        p.path(oval(206, -294, 4, 5), '#ffffff')
        p.line('M286 -206Q256 -200 226 -212', '#4a2418', 6)
        p.line('M104 -196Q140 -168 186 -184', '#c8402f', 19)
        p.path(oval(150, -166, 12, 13), p.rad((0, '#fff0b4'), (1, '#b97a28'), at=(0.36, 0.3, 0.8)))
    return p


def soft_hat(c, band):
    """its brim hides half of his thoughts"""
    def paint(p):
        with volume(p, 180):
            p.path(smooth([(-226, -110), (-236, -280), (-130, -404), (20, -388), (160, -410), (236, -290), (230, -120), (20, -90)], True), c)
        p.line('M-196 -156Q20 -110 232 -156', band, 56)
        with volume(p, 70):
            p.path(smooth([(-330, -70), (-220, -150), (20, -176), (250, -150), (370, -80), (260, -66), (20, -76), (-200, -50)], True), c)
    return paint


def magnifier(p):
    with p.group(tf='rotate(40)'):
        p.line('M0 -40V90', '#7a4a2c', 30)
        p.path(oval(0, -130, 92, 92), '#dff0ff', 'opacity=".45"')
        p.line(oval(0, -130, 92, 92), '#e0b050', 22)
        p.path(oval(-30, -164, 26, 18), '#ffffff', 'opacity=".8"')


INSPECTOR = dict(skin='#f0c4a0', hair='#4a3a3c', style='crop', shirt='#a8865c', collar='#d8c094', skirt='#a8865c', coat=True, hem='#8a6a48', socks='#4a4458', shoes='#2f2a34', scarf='#7a3a44', hat=soft_hat('#6a5a54', '#3a2a34'),
                 face=dict(lashes=0.1, brows=26, nose=1.4, iris='#4a4a3a', blush=0.4, extra=head.moustache('#4a3a3c'), outline=head.shape(0.98, 14, 1.0, head.LONG)))  # fmt: skip


def inspector():
    p = Pic((1380, 1180, 2160, 2048), 276)
    p.path(oval(1760, 1994, 120, 20), '#160c20', 'opacity=".65" filter="url(#b4)"')
    folk(p, 1750, 1990, 0.375, INSPECTOR, arm((380, -960), (470, -700), 'hold', holds=magnifier), arm((-340, -980), (-230, -810)), mood='smirk', lean=16, nod=8, gaze=(0.25, 0.4))
    return p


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
shield 514 1168 116 8 on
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
bicycle 1060 1420 180 0 on
"""
NEAR_ITEMS = """
guide-dog 420 1562 190 0 on
newspaper 316 1568 104 -8 on
briefcase 580 1568 124 0 on
handbag 680 1566 110 0 on
rooster 2010 1376 130 0 on
red-apple 1180 1600 104 0 on
onion 1270 1600 100 0 on
lemon 1346 1600 96 -64 on
crab 2460 1548 116 0 on
squid 2580 1580 140 0 on
taxi 2474 1850 150 0 on
umbrella 770 1724 210 20 on
womans-boot 2150 1650 130 0 on
"""
FOR_COINS = """
950 1310  1640 1310  1640 1370  950 1370
860 1460  1040 1460  1040 1560  860 1560
30 1650  640 1650  640 2030  30 2030
1230 1860  1600 1860  1600 2030  1230 2030
1990 1640  2700 1640  2700 2030  1990 2030
"""
LAYERS = [
    (together(by_lamplight(street.back), fog(271, 40, 980, 0.42), fog(272, 1080, 1560, 0.5)), FAR_ITEMS, FOR_COINS),
    (by_lamplight(street.mid), MID_ITEMS),
    (by_lamplight(street.near), NEAR_ITEMS),
    (by_lamplight(street.front), ''),
    (by_lamplight(sausages), ''),
    (by_lamplight(inspector), ''),
    (by_lamplight(thief), ''),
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
