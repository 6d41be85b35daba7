"""A camp by a lake in the woods, by moonlight and firelight: an owl flies off with supper. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.stage import bake_scene

from boxes import tin
from eyelids import blinking
from fair_folk import STEP, arm, folk
from farm_folk import BOY, GIRL
from furniture import fairy_lights
from lantern_kit import lamplight
from living_room import fire
from owl import owl, sausages
from townsfolk import FAR_ON_HIP

NEEDLES = ('#0e2536', '#173a4a', '#245460', '#3d7478', '#6f9c94')
GRASS = ('#1c3a44', '#2c5450', '#4d7460')
FERN = ('#1f4a48', '#3d7460', '#7aa070', '#b0c488')
SHORE = [(-20, 1120), (340, 1100), (700, 1066), (1060, 1048), (1420, 1040), (1900, 1060), (2752, 1090)]
FIRE = (1110, 1590)
BARK = '#4a4050'
by_firelight = lamplight(
    ((*FIRE, 900, 760, '#c88048'), (1960, 1050, 620, 620, '#8a6038'), (960, 300, 1300, 700, '#3c4c74'), (1300, 1120, 460, 420, '#8a5c3c'), (1300, 660, 560, 330, '#7a5c44')), (0.36, 0.42, 0.6)
)


def sky(p):
    r = p.r
    p.path(box(0, 0, W, 900), p.lin((0, '#1b2856'), (0.4, '#34508a'), (0.8, '#6f8fb0'), (1, '#a9b6b8')))
    for _ in range(260):
        x, y, s = r.uniform(0, W), 700 * r.random() ** 1.5, r.uniform(1, 3.2)
        p.path(oval(x, y, s, s), '#fff8e0', f'opacity="{r.uniform(.3, 1):.2f}"')
    x, y = 960, 300
    p.path(oval(x, y, 560, 560), p.rad((0, '#dfeaff/.55'), (0.3, '#bcd0f4/.25'), (1, '#bcd0f4/0')))
    p.path(oval(x, y, 92, 92), p.rad((0, '#fffef0'), (0.7, '#f6efd2'), (1, '#d9d4c4'), at=(0.4, 0.35, 0.7)))
    for dx, dy, s in ((-30, -20, 20), (26, 14, 26), (-14, 40, 14), (36, -34, 12)):
        p.path(oval(x + dx, y + dy, s, s * 0.9), '#cfc8b8', 'opacity=".55"')
    with p.group(blur=10):
        for cx, cy, w in ((560, 420, 300), (1380, 210, 260), (1190, 480, 330), (1900, 360, 380)):
            p.path(oval(cx, cy, w, 12), '#9db2d4', 'opacity=".55"')


def woods(p, points, colour, size, tip):
    """a row of firs far away, which the mist lightens below"""
    d = ''
    for a, b in zip(points, points[1:]):
        x = a[0]
        while x < b[0]:
            y = a[1] + (b[1] - a[1]) * (x - a[0]) / (b[0] - a[0])
            h, w = size * p.r.uniform(0.7, 1.4), size * 0.26
            d += f'M{x-w:.0f} {y+20:.0f}L{x-w*.4:.0f} {y-h*.4:.0f}H{x-w*.6:.0f}L{x:.0f} {y-h:.0f}L{x+w*.6:.0f} {y-h*.4:.0f}H{x+w*.4:.0f}L{x+w:.0f} {y+20:.0f}Z'
            x += w * p.r.uniform(0.7, 1.3)
    ground = smooth(points) + f'L{points[-1][0]} 940L{points[0][0]} 940Z'
    p.path(d, p.lin((0, colour), (1, tip)))
    p.path(ground, p.lin((0, tip), (1, mix(tip, '#b9c8cc', 0.4))))


def lake(p):
    d = f'M-20 905H{W+20}V1130H-20Z'
    p.path(d, p.lin((0, '#a3b6c0'), (0.3, '#5c7d9c'), (1, '#2a4a6c')))
    with p.group(clip=d):
        for _ in range(420):
            k = p.r.random() ** 1.4
            y = 908 + k * 190
            wide = p.r.uniform(20, 60) + 150 * k * p.r.random()
            p.path(oval(p.r.uniform(0, W), y, wide, 1.2 + 2.4 * k), p.r.choice(('#dfe8ee', '#8fabc0', '#1f3a5c', '#1f3a5c')), 'opacity=".35"')
        for _ in range(240):  # the moon's way
            k = p.r.random()
            p.path(oval(960 + p.r.gauss(0, 26 + 60 * k), 908 + k * 170, 7 + 22 * k, 1.6 + 2.4 * k), '#fffbe4', f'opacity="{p.r.uniform(.4, .95):.2f}"')


def ground(p):
    d = smooth(SHORE) + f'L{W+20} {H}L-20 {H}Z'
    with p.group(blur=4, op=0.7, move=(0, -6)):
        p.line(smooth(SHORE), '#8fa4a4', 14)
    p.path(d, p.lin((0, '#41645f'), (0.25, '#34524f'), (1, '#203a3e')))
    p.texture(d, 'meadowD', 0.6)
    x, y = FIRE
    clearing = smooth([(x - 720, y - 60), (x - 420, y - 250), (x + 60, y - 300), (x + 560, y - 230), (x + 860, y - 40), (x + 720, y + 210), (x + 200, y + 330), (x - 380, y + 290)], True)
    with p.group(blur=24):
        p.path(clearing, '#6b5a50')
    p.texture(clearing, 'rough', 0.5)
    p.path(oval(x, y, 1040, 430), p.rad((0, '#ffb45c/.75'), (0.35, '#f08a40/.38'), (0.7, '#d06a3c/.12'), (1, '#d06a3c/0')))
    with p.group(clip=clearing):
        for _ in range(260):
            u, v = x + p.r.gauss(0, 400), y + p.r.gauss(0, 150)
            s = p.r.uniform(4, 13)
            p.path(oval(u + 3, v + 3, s, s * 0.5), '#1c1820', 'opacity=".4"')
            p.path(oval(u, v, s, s * 0.5), mix('#a08470', '#5f5458', p.r.random()))
    for v, u in sorted((1070 + 980 * p.r.random(), p.r.uniform(0, W)) for _ in range(2300)):
        if ((u - x) / 700) ** 2 + ((v - y) / 270) ** 2 > 1 + p.r.uniform(-0.2, 0.3):
            near_fire = max(0, 1 - math.hypot((u - x) / 1100, (v - y) / 480))
            blades(p, u, v, 9 + 26 * (v - 1070) / 980, 4, 0.5, tuple(mix(c, '#d9a050', near_fire * 0.6) for c in GRASS), 0.1)


def fir(p, x, y, s, cols=NEEDLES):
    """x, y: its foot"""
    limb(p, [(x, y), (x, y - 120 * s)], 44 * s, 34 * s, BARK)
    for k in range(7):
        t = k / 6
        foot, half, h = y - (76 + 470 * t) * s, (190 * (1 - t) + 26) * s, (150 - 50 * t) * s
        with p.group(blur=10, op=0.5):
            p.path(oval(x + 10 * s, foot + 16 * s, half * 0.92, 22 * s), '#081620')
        p.path(poly(((x, foot - h), (x + half, foot), (x, foot + 26 * s), (x - half, foot))), cols[0])
        strokes = []
        for _ in range(int(150 * (1.15 - t * 0.75))):
            u, v = p.r.uniform(-1, 1), math.sqrt(p.r.random())
            strokes.append((v + p.r.gauss(0, 0.08), 0.46 - u * 0.34 - v * 0.12 + p.r.gauss(0, 0.12), x + u * half * v, foot - h * (1 - v) + 24 * s * v * (1 - u * u), math.pi / 2 - u * 0.75 + p.r.gauss(0, 0.16)))
        for _, tone, u, v, a in sorted(strokes, reverse=True):
            p.path(leaf(u, v - 8 * s, 36 * s * p.r.uniform(0.8, 1.2), a, 0.2), ramp(cols, tone))


TENT = dict(top=(1960, 640), left=(1610, 1400), right=(2330, 1400), back=(2420, 730), far=(2690, 1300))
CANVAS = '#d98f4a'


def tent(p, part):
    """a lamp burns in it; 'front' are the flaps, which hide what lies behind them"""
    top, left, right, back, far = TENT.values()
    if part == 'back':
        p.shadow(poly((left, right, far, (2740, 1380), (2300, 1470), (1600, 1450))), 24, 0.6, 0, 0)
        side = f'M{top[0]} {top[1]}L{back[0]} {back[1]}Q2540 1060 {far[0]} {far[1]}L{right[0]} {right[1]}Q2160 1060 {top[0]} {top[1]}Z'
        p.path(side, p.lin((0, '#b9764a'), (0.5, '#8a5a4c'), (1, '#4a3c50'), to=(1, 0.4)))
        p.texture(side, 'cloth', 0.4)
        for k in (1, 2):
            a, b = ((u[0] + (v[0] - u[0]) * k / 3, u[1] + (v[1] - u[1]) * k / 3) for u, v in ((top, back), (right, far)))
            p.line(f'M{a[0]:.0f} {a[1]:.0f}Q{(a[0]+b[0])/2-20:.0f} {(a[1]+b[1])/2+20:.0f} {b[0]:.0f} {b[1]:.0f}', '#3c2c3c', 5, 0.5)
        inside = poly((top, left, right))
        p.path(inside, p.rad((0, '#ffe2a0'), (0.35, '#f2ac58'), (0.75, '#a8603c'), (1, '#5a3434'), at=(0.5, 0.45, 0.62)))
        with p.group(clip=inside):
            p.path(poly(((1600, 1400), (2340, 1400), (2220, 1290), (1740, 1290))), p.lin((0, '#7a4a40'), (1, '#a8705a')))
            p.line(f'M{top[0]} {top[1]}V1290', '#8a5034', 8, 0.6)
            for x0, x1, c in ((1720, 1960, '#4f7a90'), (1980, 2210, '#8a5a80')):  # sleeping bags
                d = box(x0, 1296, x1 - x0, 66, 30)
                p.shadow(d, 10, 0.5, 4, 8)
                cloth(p, d, c, 18)
                for k in range(1, 5):
                    p.line(f'M{x0+(x1-x0)*k/5:.0f} 1300v56', dk(c, 0.4), 4, 0.6)
        p.line(f'M{top[0]} {top[1]}v112', '#4a3028', 4)
        x, y = top[0], 806
        p.path(oval(x, y, 150, 150), p.rad((0, '#fff2b8/.9'), (0.4, '#ffcf78/.4'), (1, '#ffcf78/0')))
        metal(p, box(x - 28, y - 56, 56, 14, 5), '#5a6a70')
        p.path(box(x - 22, y - 42, 44, 66, 8), p.lin((0, '#fffbe0'), (1, '#ffc860')))
        metal(p, box(x - 30, y + 24, 60, 16, 5), '#5a6a70')
        return
    for side, foot, inner in ((-1, left, 1740), (1, right, 2230)):
        d = f'M{top[0]} {top[1]}L{foot[0]-side*-10} {foot[1]+8}L{inner} {foot[1]+14}Q{inner-side*10} 1180 {top[0]+side*84} 1010Q{top[0]+side*36} 850 {top[0]} {top[1]}Z'
        p.shadow(d, 10, 0.5, -side * 10, 8)
        p.path(d, p.lin((0, lt(CANVAS, 0.35)), (0.5, CANVAS), (1, dk(CANVAS, 0.35))))
        p.texture(d, 'cloth', 0.5)
        with p.group(clip=d):
            for k in range(3):
                p.line(f'M{top[0]+side*10} {top[1]+60}Q{top[0]+side*(110+k*60)} 1060 {foot[0]-side*(30+k*36)} 1420', dk(CANVAS, 0.5), 10, 0.4, 'filter="url(#b4)"')
        tie = (top[0] + side * 128, 1096)
        p.line(f'M{tie[0]-side*36} {tie[1]+20}Q{tie[0]} {tie[1]+34} {tie[0]+side*72} {tie[1]-12}', '#f6dca8', 9)
    p.line(poly((top, back), False), lt(CANVAS, 0.3), 9)
    for a, b in ((left, (1500, 1452)), (right, (2420, 1470)), (top, (1530, 1340))):
        p.line(poly((a, b), False), '#d8c8b0', 4, 0.8)
        wood(p, box(b[0] - 6, b[1] - 26, 12, 40, 3), '#8a6a50', 'V')


def camp_table(p):
    """boards on two trestles, on the left"""
    x, w, y = 250, 600, 1190
    p.shadow(oval(x + w / 2, 1372, w * 0.55, 24), 10, 0.7, 0, 0)
    for a in (x + 60, x + w - 130):
        for e in (0, 60):
            wood(p, poly(((a + 30, y + 30), (a + 52, y + 30), (a + e * 1.4 + 10, 1368), (a + e * 1.4 - 14, 1368))), '#5d4a4a', 'V')
    top = poly(((x + 34, y - 30), (x + w - 34, y - 30), (x + w + 8, y + 16), (x - 8, y + 16)))
    p.path(top, p.lin((0, '#7a6258'), (1, '#a8846a')))
    p.texture(top, 'grainH', 0.6)
    wood(p, box(x - 10, y + 14, w + 20, 24, 4), '#7d6050')


def log(p, x0, y0, x1, y1, w):
    """to sit on"""
    p.shadow(poly(((x0, y0 + w * 0.4), (x1, y1 + w * 0.4), (x1 + 20, y1 + w * 0.62), (x0, y0 + w * 0.66))), 10, 0.7, 0, 6)
    limb(p, [(x0, y0), ((x0 + x1) / 2, (y0 + y1) / 2 + 4), (x1, y1)], w, w * 0.94, '#76584c')
    p.path(oval(x1, y1, w * 0.26, w * 0.48), p.rad((0, '#f0c088'), (0.8, '#c98f5c'), (1, '#6d4a3c')))
    for k in (0.34, 0.2):
        p.line(oval(x1, y1, w * 0.26 * k * 2, w * 0.48 * k * 2), '#8a5a3c', 3, 0.7)


def hearth(p):
    x, y = FIRE
    p.path(oval(x, y, 168, 62), '#2c2226')
    ring = [(x + 168 * math.cos(k * math.pi / 9), y + 60 * math.sin(k * math.pi / 9)) for k in range(18)]
    for u, v in ring:
        if v < y + 6:
            stone(p, u - 32, v - 26, 64, 44, mix('#a08478', '#7a7078', p.r.random()))
    fire(p, x, y + 8)
    for u, v in ring:
        if v >= y + 6:
            stone(p, u - 34, v - 24, 68, 50, dk(mix('#a08478', '#7a7078', p.r.random()), 0.22))


def back():
    p = Pic(seed=41)
    sky(p)
    hill(p, [(-20, 700), (300, 560), (560, 640), (860, 520), (1180, 650), (1500, 500), (1800, 600), (2200, 470), (2752, 600)], '#5d78a0', 940, '#a9bccc')
    woods(p, [(-20, 780), (500, 800), (900, 840), (1300, 826), (1800, 780), (2752, 740)], '#3d5f84', 90, '#6f8ea4')
    woods(p, [(-20, 850), (400, 880), (760, 906), (1240, 904), (1600, 880), (2752, 840)], '#234766', 120, '#46708a')
    lake(p)
    ground(p)
    for x, y, s in ((2560, 1150, 1.35), (2300, 1110, 1.0), (90, 1190, 1.3), (330, 1130, 0.9), (1500, 1084, 0.72)):
        fir(p, x, y, s)
    camp_table(p)
    tent(p, 'back')
    return p


def tufts(p, items):
    """grass in front of the feet of what stands there already"""
    for line in items.strip().splitlines():
        _, x, y, h, _, place = line.split()
        if place == 'on' and int(y) > 1400:
            for k in range(9):
                blades(p, int(x) + (k - 4) * int(h) * 0.11, int(y) + p.r.uniform(4, 11), 15 + int(h) * 0.07, 3, 0.5, ('#2a4a48', '#51705a', '#a08a58'))


def mid():
    p = Pic(seed=42)
    tent(p, 'front')
    fairy_lights(p, [(160, 560), (860, 640), (1500, 636), (1960, 640)])
    hearth(p)
    return p


def near():
    p = Pic(seed=43)
    tufts(p, MID_ITEMS)
    log(p, 250, 1640, 760, 1600, 104)
    log(p, 1560, 1690, 2010, 1720, 104)
    tin(p, 2180, 1650, 400, 170, '#4f7f8c')
    return p


def front():
    """the crate's front, ferns and a bough frame the scene"""
    p = Pic(seed=44)
    tufts(p, NEAR_ITEMS)
    tin(p, 2180, 1650, 400, 170, '#4f7f8c', 'front')
    log(p, 960, 2014, 1620, 1986, 100)
    for x in (*range(560, 700, 8), *range(930, 1010, 8), *range(1580, 1660, 8), *range(1950, 2080, 8)):
        blades(p, x, 2068, 96, 4, 0.4, ('#2a4a48', '#3f5f54', '#51705a'))
    for x, y, n in ((70, 2060, 11), (2680, 2070, 11)):
        for k in range(n):
            a = -math.pi / 2 + (k / (n - 1) - 0.5) * 2.6
            length = p.r.uniform(200, 300)
            for j in range(16):
                t = j / 16
                u, v = x + math.cos(a) * length * t, y + math.sin(a) * length * t + 70 * t * t
                for side in (-1, 1):
                    p.path(leaf(u, v, 62 * (1 - t) + 10, a + side * 1.05 + t * 0.5, 0.16), ramp(FERN, 0.3 + t * 0.4 + side * 0.15))
    for x0, sign in ((-30, 1), (W + 30, -1)):  # boughs of the nearest firs
        for k in range(4):
            x, y = x0, 30 + k * 86
            length = 520 - k * 110
            p.line(f'M{x} {y}Q{x+sign*length*.6:.0f} {y+10} {x+sign*length} {y+90}', BARK, 12)
            for j in range(70):
                t = j / 70
                u, v = x + sign * length * t, y + 20 * t + 70 * t * t
                for a in (-0.5, -1.1, 0.9, 2.2):
                    p.path(leaf(u, v, p.r.uniform(50, 84) * (1.1 - t * 0.5), (a if sign > 0 else math.pi - a) + p.r.gauss(0, 0.15), 0.09), ramp(NEEDLES, p.r.uniform(0.1, 0.7)))
    return p


def robber():
    """it came without a sound"""
    p = Pic((700, 200, 1920, 1130), 45)
    sausages(p, [(1276, 694), (1256, 768), (1284, 838), (1262, 910)], 32)
    owl(p, 1300, 530, 0.82)
    return p


OWL_BLINKS = blinking('owl', (1224, 396, 1376, 480), ((-44, 0, 36, 38), (44, 0, 36, 38)), '#93807f', 'translate(1300,530) scale(.82) translate(0,-112) rotate(-5)')


def boy():
    """he nearly had them"""
    p = Pic((1000, 840, 1560, 1560), 46)
    p.path(oval(1310, 1486, 110, 13), '#101828', 'opacity=".6" filter="url(#b4)"')
    folk(p, 1316, 1424, 0.31, BOY, arm((350, -1380), (330, -1740), 'open'), arm((-380, -1370), (-430, -1680), 'open'), STEP, nod=-8, flip=True, back=True)
    return p


def roast(p):
    """all that is left, on its stick"""
    p.line('M-90 70L620 -480', '#7a5a44', 24)
    p.line('M-90 64L620 -487', '#c09a70', 9, 0.8)
    with p.group(tf='translate(580,-450) rotate(-38)'):
        sausages(p, [(-150, 0), (140, 0)], 90)


def girl():
    p = Pic((600, 1140, 1400, 1920), 47)
    p.path(oval(866, 1858, 150, 18), '#101828', 'opacity=".6" filter="url(#b4)"')
    folk(p, 862, 1858, 0.36, GIRL | dict(hat=None), arm((340, -980), (470, -860), 'hold', holds=roast), FAR_ON_HIP, mood='laugh', nod=-8)
    return p


def light():
    p = Pic(seed=1)
    x, y = FIRE
    p.path(oval(x, y - 60, 900, 620), p.rad((0, '#ffa850/.40'), (0.4, '#ff8a40/.16'), (1, '#ff8a40/0')))
    p.path(oval(1960, 1050, 620, 620), p.rad((0, '#ffc070/.26'), (1, '#ffb060/0')))
    p.path(box(0, 0, W, H), p.rad((0, '#a9c4ff/.20'), (1, '#a9c4ff/.05'), at=(0.35, 0.15, 0.7)))
    return p


FAR_ITEMS = """
flying-saucer 1390 200 120 -8 air
airplane 470 190 120 0 air
bat 2190 420 84 10 air
canoe 650 992 84 0 water
deer 1120 1172 170 0 on
beaver 880 1176 110 0 on
hot-dog 400 1196 94 0 on
popcorn 450 1194 126 0 on
world-map 520 1198 112 0 on
hot-beverage 588 1206 96 0 on
watermelon 470 1376 100 0 on
ring-buoy 104 1206 124 0 on
backpack 1868 1316 124 0 on
stopwatch 1990 1316 96 0 on
mobile-phone 1776 1388 96 -10 on
running-shoe 2196 1392 92 0 on
"""
MID_ITEMS = """
bear 470 1636 190 0 on
fox 606 1615 160 0 on
moose 1764 1688 230 0 on
bicycle 2440 1590 200 0 on
hammer 1490 1494 110 -30 on
wood 570 1470 104 0 on
brown-mushroom 90 1490 100 0 on
brown-mushroom 2690 1730 104 0 on
wolf 320 1628 186 0 on
raccoon 2110 1690 150 0 on
"""
NEAR_ITEMS = """
guitar 1560 1480 170 20 on
flute 1120 1850 130 0 slant
service-dog 1610 1668 160 0 on
axe 1910 1700 130 0 on
lizard 2470 1040 110 20 wall
fishing-pole 2236 1654 190 0 on
canned-food 2288 1672 132 0 on
fish 2498 1692 132 62 on
red-paper-lantern 2390 1706 176 -6 on
shallow-pan-of-food 1330 1730 112 0 slant
bacon 1410 1748 90 10 flat
soccer-ball 1690 1930 120 0 on
turtle 2130 1850 100 0 on
frog 2594 1984 140 0 on
brown-mushroom 1640 2010 120 0 on
chestnut 2440 2010 72 0 on
thong-sandal 420 1790 80 0 on
chestnut 130 1760 74 0 on
chestnut 760 2010 74 0 on
boomerang 500 1976 108 20 flat
diving-mask 424 2036 124 0 on
skunk 262 1960 160 0 on
otter 1090 2020 160 0 on
snake 1490 1984 110 0 on
flying-disc 1320 1900 74 0 flat
kick-scooter 690 1876 160 0 on
"""
FOR_COINS = """
890 1190  1600 1190  1560 1420  1380 1430  1340 1700  900 1700  870 1420
20 1430  880 1430  900 1710  1340 1710  1380 1450  2712 1450  2712 2030  20 2030
"""
LAYERS = [
    (back, FAR_ITEMS, FOR_COINS), (by_firelight(boy), ''), (mid, MID_ITEMS), (by_firelight(robber), ''), *OWL_BLINKS, (near, NEAR_ITEMS), (by_firelight(girl), ''), (front, ''),
]  # fmt: skip


def bake(folder):
    bake_scene(folder, 'camp', LAYERS, light, night=True)
