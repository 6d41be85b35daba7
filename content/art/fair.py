"""A summer fair at noon: a big top, a wheel, a stall with prizes, and candy floss that nobody can stop. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.relief import relief
from baking.stage import bake_scene

from boxes import tin
from fair_folk import STEP, arm, folk
from fairground import BOOTH, PEOPLE, awning, booth, cart, floss, on_stick
from furniture import basket, gilded
from shelves import bowl, jug
from townsfolk import CHIN

RED, CREAM, TEAL, SUNNY = '#d9503f', '#fff3dc', '#3f9a98', '#f2b63c'
HUB, RIM, CABINS = (452, 560), 372, 10
TOP = dict(x=1460, peak=150, eaves=640, foot=1196, half=470)
STALL = dict(x=2090, w=620, roof=690, counter=1090, foot=1290)


def sky(p):
    p.path(box(0, 0, W, 960), p.lin((0, '#3fa9d0'), (0.5, '#8ed6e0'), (1, '#f0f6d8')))
    for x, y, s in ((960, 240, 0.8), (2120, 200, 1.1), (2560, 430, 0.7), (120, 130, 0.7)):
        cloud(p, x, y, s)
    hill(p, [(-20, 860), (400, 800), (900, 850), (1500, 790), (2100, 840), (2752, 770)], '#8fc0a4', 1000)
    field = hill(p, [(-20, 900), (600, 872), (1300, 900), (2000, 860), (2752, 890)], '#e8c84c', 1010, '#c9d070')
    with p.group(clip=field):
        for _ in range(700):
            y = p.r.uniform(880, 985)
            p.path(oval(p.r.uniform(0, W), y, 3 + (y - 880) * 0.06, 2 + (y - 880) * 0.03), p.r.choice(('#fbe07a', '#c98f2c', '#7fa04a')))
    foliage(p, [(x, 968 + p.r.uniform(-6, 6), p.r.uniform(26, 50), 0.8) for x in range(-10, W + 20, 44)], 14, contrast=0.7)


def ground(p):
    d = smooth([(-20, 1000), (700, 984), (1400, 978), (2100, 984), (2752, 1000)]) + f'L{W+20} {H}L-20 {H}Z'
    meadow(p, d, '#c9d878', '#62a044')
    left = [(1330, 1190), (1260, 1330), (1060, 1560), (820, 1800), (640, 2070)]
    right = [(1590, 1190), (1700, 1330), (1960, 1560), (2160, 1800), (2290, 2070)]
    on_path = path(p, left, right)
    turf(p, lambda x, y: not on_path(x, y), 1000, 2060, 4200)
    verge(p, left)
    verge(p, right)
    for _ in range(300):  # confetti
        y = 1230 + 800 * p.r.random()
        x, s = 1460 + p.r.gauss(0, 420), 4 + 7 * (y - 1230) / 800
        if on_path(x, y):
            p.path(box(x, y, s * 1.5, s * 0.8), p.r.choice((RED, TEAL, SUNNY, '#e88ab0', CREAM)), f'opacity=".9" transform="rotate({p.r.randrange(180)} {x:.0f} {y:.0f})"')


def cabins():
    for k in range(CABINS):
        a = 2 * math.pi * (k + 0.5) / CABINS
        yield HUB[0] + RIM * math.cos(a), HUB[1] + RIM * math.sin(a), (RED, TEAL, SUNNY, '#e07aa0', '#5f82c4')[k % 5]


def big_wheel(p):
    x, y = HUB
    for side in (-1, 1):
        d = poly(((x - 14, y), (x + 14, y), (x + side * 230 + 20, 1230), (x + side * 230 - 20, 1230)))
        p.shadow(d, 10, 0.4, 10, 8)
        metal(p, d, '#d8dcdc')
    for r, w, c in ((RIM, 18, '#f4efe4'), (RIM - 66, 10, '#e4e0d8')):
        p.line(oval(x + 5, y + 9, r, r), '#2a4058', w, 0.25)
        p.line(oval(x, y, r, r), c, w)
        p.line(oval(x, y, r, r), '#b9b4b0', 3, 0.7)
    for k in range(CABINS * 2):
        a = math.pi * k / CABINS + math.pi / CABINS
        p.line(f'M{x} {y}L{x+RIM*math.cos(a):.0f} {y+RIM*math.sin(a):.0f}', '#f0ece2', 8 if k % 2 == 0 else 4)
        b = a + math.pi / CABINS / 2
        p.path(oval(x + RIM * math.cos(b), y + RIM * math.sin(b), 9, 9), p.rad((0, '#ffffff'), (1, SUNNY)))
    gilded(p, oval(x, y, 60, 60))
    p.path(oval(x, y, 42, 42), p.rad((0, lt(RED, 0.4)), (1, RED)))
    for u, v, c in cabins():
        p.line(f'M{u} {v}V{v+30}', '#8a8a90', 7)
        p.path(box(u - 50, v + 34, 100, 100, 12), p.lin((0, dk(c, 0.55)), (1, dk(c, 0.3))))
        roof = f'M{u-66} {v+44}Q{u} {v-26} {u+66} {v+44}Z'
        p.shadow(roof, 4, 0.5, 3, 8)
        p.path(roof, p.lin((0, lt(c, 0.5)), (1, c)))


def cabin_fronts(p):
    for u, v, c in cabins():
        d = f'M{u-62} {v+100}H{u+62}Q{u+58} {v+164} {u+30} {v+166}H{u-30}Q{u-58} {v+164} {u-62} {v+100}Z'
        p.shadow(d, 4, 0.5, 5, 8)
        p.path(d, p.lin((0, lt(c, 0.35)), (0.4, c), (1, dk(c, 0.35))))
        p.line(f'M{u-62} {v+101}H{u+62}', CREAM, 8)
        p.line(f'M{u-46} {v+134}H{u+46}', CREAM, 5, 0.8)
        for a in (u - 54, u + 54):
            p.line(f'M{a} {v+44}V{v+100}', '#e4e0d8', 6)


def pennant(p, x, y, c):
    p.line(f'M{x} {y}v-92', '#8a6a44', 8)
    p.path(f'M{x+3} {y-92}Q{x+40} {y-104} {x+96} {y-66}Q{x+50} {y-60} {x+3} {y-40}Z', p.lin((0, lt(c, 0.3)), (1, dk(c, 0.2))))


def big_top(p, part):
    """'front' are the curtains at its entrance"""
    x, peak, eaves, foot, half = TOP.values()
    if part == 'front':
        for side in (-1, 1):
            d = f'M{x+side*12} {eaves+96}H{x+side*176}V{foot+10}H{x+side*118}Q{x+side*150} 990 {x+side*100} 900Q{x+side*40} 830 {x+side*12} {eaves+96}Z'
            p.shadow(d, 10, 0.55, -side * 12, 8)
            p.path(d, p.lin((0, lt(TEAL, 0.25)), (1, dk(TEAL, 0.25))))
            with p.group(clip=d):
                for k in range(5):
                    p.line(f'M{x+side*(20+k*18)} {eaves+90}Q{x+side*(110+k*22)} 900 {x+side*(124+k*14)} {foot+10}', dk(TEAL, 0.5), 11, 0.45, 'filter="url(#b4)"')
            gilded(p, box(min(x + side * 104, x + side * 180), 926, 76, 20, 8), True)
        return
    with p.group(blur=24, op=0.5):
        p.path(oval(x + 60, foot + 14, half * 1.12, 50), '#22401c')
    n = 16
    for k in range(n):  # walls
        a, b = (x + half * math.sin((j / n - 0.5) * math.pi) for j in (k, k + 1))
        c = RED if k % 2 else CREAM
        shade = abs((k + 0.5) / n - 0.36) * 0.7
        p.path(poly(((a, eaves), (b, eaves), (b, foot), (a, foot))), p.lin((0, dk(c, shade + 0.25)), (0.25, dk(c, shade)), (1, dk(c, shade + 0.08))))
    p.texture(box(x - half, eaves, 2 * half, foot - eaves), 'cloth', 0.3)
    door = f'M{x-176} {foot}V{eaves+90}H{x+176}V{foot}Z'
    p.path(door, p.lin((0, '#2c1a34'), (0.6, '#5a3450'), (1, '#8a5a58')))
    with p.group(clip=door):
        p.path(poly(((x - 40, eaves + 60), (x + 40, eaves + 60), (x + 150, foot - 40), (x - 150, foot - 40))), p.lin((0, '#fff4c0/.75'), (1, '#ffe09a/.25')))
        p.path(oval(x, foot - 34, 190, 44), '#e8b870')
        p.line(oval(x, foot - 34, 180, 38), RED, 12)
        for k in range(12):
            p.path(oval(x + p.r.uniform(-170, 170), p.r.uniform(eaves + 110, eaves + 260), 4, 4), '#ffe8a8', 'opacity=".8"')
    edge = half + 56
    for k in range(n):  # roof
        a, b = (x + edge * math.sin((j / n - 0.5) * math.pi) for j in (k, k + 1))
        c = RED if k % 2 else CREAM
        shade = max(0, (k + 0.5) / n - 0.4) * 0.75
        m0, m1 = ((u + (x - u) * 0.5) for u in (a, b))
        d = f'M{x} {peak}Q{m0 + (a - x) * -.08:.0f} {eaves-170} {a:.0f} {eaves}H{b:.0f}Q{m1 + (b - x) * -.08:.0f} {eaves-170} {x} {peak}Z'
        p.path(d, p.lin((0, lt(c, 0.25)), (1, dk(c, shade))))
    for k in range(n):
        a, b = (x + edge * math.sin((j / n - 0.5) * math.pi) for j in (k, k + 1))
        c = SUNNY if k % 2 else TEAL
        d = f'M{a:.0f} {eaves-6}H{b:.0f}V{eaves+40}Q{(a+b)/2:.0f} {eaves+84} {a:.0f} {eaves+40}Z'
        p.shadow(d, 4, 0.45, 4, 12)
        p.path(d, p.lin((0, lt(c, 0.3)), (1, dk(c, 0.15))))
    p.path(box(x - edge, eaves - 14, 2 * edge, 14, 6), p.lin((0, '#f8e3a5'), (1, '#b98030')))
    pennant(p, x, peak + 6, SUNNY)
    for side in (-1, 1):
        pennant(p, x + side * edge * 0.98, eaves - 10, TEAL)


def can(p, x, foot, c, turn=0):
    """to throw balls at; x: left, turned by -90 it lies"""
    w, h = 44, 56
    with p.group(tf=f'translate({x},{foot}) rotate({turn})' if turn == -90 else f'translate({x},{foot}) rotate({turn} {w / 2} 0)'):
        p.shadow(box(0, -h, w, h, 4), 4, 0.5, 4, 3)
        with relief(p, 30):
            p.path(box(0, -h, w, h, 5), c)
            p.path(box(0, -h * 0.66, w, h * 0.3), dk(c, 0.18))
        for y in (-h, -6):
            p.path(box(-1, y, w + 2, 6, 3), p.lin((0, '#f4f0e8'), (1, '#8d8a8c')))


def cans(p, x, foot):
    """a tower that somebody has just hit"""
    for u, v, c, turn in ((0, 0, RED, 0), (47, 0, CREAM, 0), (94, 0, TEAL, 0), (24, 56, RED, 3), (71, 56, CREAM, -2), (196, 0, TEAL, -90)):
        can(p, x + u, foot - v, c, turn)


JAR = 2232, 1096, 74  # of lollipops, on the counter


def stall(p, part):
    """prizes on shelves behind a counter"""
    x, w, roof, counter, foot = STALL.values()
    if part == 'back':
        p.shadow(box(x, roof, w, foot - roof), 24, 0.5, 14, 20)
        boards(p, box(x, roof, w, foot - roof), x, x + w, '#4f8a9c', 62, y=(roof, foot), vary=0.2)
        p.path(box(x, roof, w, foot - roof), p.lin((0, '#10243c/.6'), (0.5, '#10243c/.12')))
        for y in (920,):
            p.shadow(box(x + 20, y, w - 40, 18), 4, 0.5, 2, 12)
            wood(p, box(x + 16, y, w - 32, 20, 4), '#e0b070')
        cans(p, x + 330, 920)
        return
    d = box(x - 14, counter, w + 28, foot - counter)
    p.shadow(d, 10, 0.55, 10, 10)
    boards(p, d, x - 14, x + w + 14, CREAM, 78, y=(counter, foot), gap='#a88a70', vary=0.06)
    for k in range(5):
        u = x + 62 + k * 124
        p.path(poly([(u + (44 if j % 2 == 0 else 19) * math.sin(j * math.pi / 5), counter + 112 - (44 if j % 2 == 0 else 19) * math.cos(j * math.pi / 5)) for j in range(10)]), (RED, SUNNY, TEAL)[k % 3])
    wood(p, box(x - 30, counter - 6, w + 60, 32, 6), '#c98a54')
    for a in (x - 10, x + w - 14):
        wood(p, box(a, roof + 40, 24, counter - roof - 40), '#e0b070', 'V')
    h, n = 150, 12
    p.shadow(box(x - 30, roof - 80, w + 60, h), 24, 0.6, 4, 60)
    for k in range(n):
        c = SUNNY if k % 2 else CREAM
        (a, a1), (b, b1) = ((x + 20 + (w - 40) * j / n, x - 50 + (w + 100) * j / n) for j in (k, k + 1))
        p.path(poly(((a, roof - 90), (b, roof - 90), (b1, roof + h - 90), (a1, roof + h - 90))), p.lin((0, dk(c, 0.14)), (0.5, lt(c, 0.2)), (1, c)))
        p.path(f'M{a1:.0f} {roof+h-90}H{b1:.0f}v18Q{(a1+b1)/2:.0f} {roof+h-22} {a1:.0f} {roof+h-72}Z', p.lin((0, c), (1, dk(c, 0.25))))


def podium(p, x, y, w, h, c):
    """a drum that animals stand on; x: centre, y: its foot"""
    e = w * 0.13
    p.shadow(oval(x + 24, y, w * 0.56, e * 1.1), 10, 0.6, 0, 0)
    d = f'M{x-w*.42} {y-h}L{x-w*.5} {y}A{w*.5} {e} 0 0 0 {x+w*.5} {y}L{x+w*.42} {y-h}Z'
    p.path(d, p.lin((0, dk(c, 0.1)), (0.25, lt(c, 0.35)), (0.6, c), (1, dk(c, 0.4)), to=(1, 0)))
    with p.group(clip=d):
        for k in range(-3, 4, 2):
            a, b = x + w * 0.12 * k, x + w * 0.145 * k
            p.path(poly(((a - 16, y - h), (a + 16, y - h), (b + 20, y + e), (b - 20, y + e))), CREAM, 'opacity=".85"')
    for v, q in ((y, 0.5), (y - h, 0.42)):
        p.line(f'M{x-w*q} {v}A{w*q} {e} 0 0 0 {x+w*q} {v}', '#b98030', 17)
        p.line(f'M{x-w*q} {v-2}A{w*q} {e} 0 0 0 {x+w*q} {v-2}', '#f8d888', 8)
    p.path(oval(x, y - h, w * 0.42, e * 0.9), p.lin((0, dk(RED, 0.1)), (1, lt(RED, 0.25))))


def bunting(p, a, b, sag):
    at = lambda t: (a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t + sag * 4 * t * (1 - t))
    n = int(math.dist(a, b) / 62)
    for k in range(n):
        (x0, y0), (x1, y1) = at((k + 0.12) / n), at((k + 0.88) / n)
        d = poly(((x0, y0), (x1, y1), ((x0 + x1) / 2, (y0 + y1) / 2 + 62)))
        c = (RED, CREAM, TEAL, SUNNY)[k % 4]
        p.path(d, p.lin((0, dk(c, 0.12)), (0.4, lt(c, 0.15)), (1, c)))
    p.line(smooth([at(k / 12) for k in range(13)]), '#8a6a54', 4)


def back():
    p = Pic(seed=61)
    sky(p)
    ground(p)
    big_wheel(p)
    big_top(p, 'back')
    stall(p, 'back')
    return p


def mid():
    p = Pic(seed=62)
    cabin_fronts(p)
    big_top(p, 'front')
    stall(p, 'front')
    jug(p, *JAR, '#e8eef0', part='back')
    for x, y in ((130, 1300), (620, 1296), (1010, 1236), (1990, 1330)):
        foliage(p, [(x - 60, y - 30, 50), (x + 60, y - 30, 50), (x, y - 54, 62)], 20)
        blooms(p, x, y - 50, 92, 40, 13, ('#fff0e4', '#f6a0b4', '#f8d060'), 0.7)
    return p


def flags(part):
    """a quarter of those over the fair: as one picture they would be mostly air"""
    def paint():
        p = Pic((part * W // 4, 0, (part + 1) * W // 4, 480))
        bunting(p, (-20, 20), (1452, 190), 6)
        bunting(p, (1468, 190), (2760, 240), 150)
        return p
    return paint


def ticket_booth():
    """with who sits in it"""
    x, foot, w, h = BOOTH.values()
    p = Pic((x - 260, foot - h - 190, x + 320, foot + 60), 65)
    booth(p, 'back')
    with p.group(clip=box(x - w / 2 + 34, foot - h + 70, w - 68, 214)):
        folk(p, x, foot + 116, 0.3, PEOPLE['cashier'], CHIN, arm((-330, -1000), (-200, -860)), mood='asleep', nod=9)
    booth(p, 'front')
    return p


def floss_seller():
    """his machine won't stop"""
    p = Pic((1380, 1060, 2060, 1960), 66)
    cart(p, 'back')
    folk(p, 1700, 1850, 0.34, PEOPLE['seller'], arm((390, -1080), (270, -1330), turn=20, over=True), arm((-380, -1080), (-260, -1330), turn=-20), mood='oh')
    awning(p)
    cart(p, 'front')
    return p


def cloud_of_floss():
    p = Pic((1640, 1260, 2420, 1880), 67)
    p.path(oval(2060, 1800, 270, 30), '#22401c', 'opacity=".4" filter="url(#b10)"')
    floss(p, [(1740, 1640, 56), (1810, 1560, 84), (1950, 1590, 104), (2080, 1500, 116), (2190, 1570, 96), (2290, 1500, 60)])
    return p


def near():
    p = Pic(seed=63)
    jug(p, *JAR, '#e8eef0', TEAL)
    can(p, 2000, 1404, RED, -90)
    can(p, 1948, 1420, CREAM, 12)
    wildflowers(p, 1136, 1352, 84, 74, 7, ('#f8c83c', '#fff0d0', '#e8604c'), 12)
    bowl(p, 2408, 1096, 84, SUNNY, CREAM)
    podium(p, 300, 1600, 330, 150, TEAL)
    podium(p, 580, 1750, 290, 110, SUNNY)
    podium(p, 2400, 1680, 340, 150, '#5f82c4')
    tin(p, 1990, 1850, 360, 130, '#3f8a94')
    basket(p, 760, 1960, 360, 160, '#d09a58')
    return p


def girl():
    p = Pic((1120, 1340, 1520, 2048), 68)
    p.path(oval(1290, 1984, 110, 18), '#3a3018', 'opacity=".5" filter="url(#b4)"')
    folk(p, 1290, 1980, 0.34, PEOPLE['girl'], arm((330, -1080), (420, -1380), 'hold', holds=on_stick(1)), arm((-330, -1000), (-200, -860)), mood='grin', gaze=(0.35, 0))
    return p


def boy():
    """he comes running"""
    p = Pic((840, 1320, 1240, 2048), 69)
    p.path(oval(1040, 1924, 110, 18), '#3a3018', 'opacity=".5" filter="url(#b4)"')
    folk(p, 1040, 1920, 0.32, PEOPLE['boy'], arm((350, -1080), (460, -1260)), arm((-360, -1060), (-480, -900)), STEP, 'laugh', lean=6)
    return p


def front():
    p = Pic(seed=64)
    tin(p, 1990, 1850, 360, 130, '#3f8a94', 'front')
    basket(p, 760, 1960, 360, 160, '#d09a58', 'front')
    return p


def flowers():
    """at the lower edge"""
    p = Pic((0, 1600, W, H), 74)
    for x in (90, 2650):
        wildflowers(p, x, 2060, 380, 290, 30, ('#f8c83c', '#f2a02c', '#fff0d0', '#e8604c'), 30)
    for x, y in ((650, 2056), (2350, 2060)):
        wildflowers(p, x, y, 130, 110, 9, ('#f8c83c', '#fff0d0', '#e8604c'), 15)
    return p


def light():
    p = Pic(seed=1)
    p.path(box(0, 0, W, H), p.rad((0, '#fff6c8/.20'), (0.6, '#fff0b0/.05'), (1, '#fff0b0/0'), at=(0.4, 0.1, 0.8)))
    return p


FAR_ITEMS = """
unicorn 806 581 112 0 on
lion 806 811 108 0 on
panda 671 1000 108 0 on
penguin 452 1076 118 0 on
koala 233 1000 108 0 on
gorilla 98 821 118 0 on
polar-bear 98 581 108 0 on
monkey 233 397 112 0 on
flamingo 452 334 126 0 on
balloon 980 540 140 0 air
balloon 1230 400 140 -6 air
balloon 1660 440 140 6 air
helicopter 2020 420 140 0 air
parachute 940 300 120 0 air
elephant 1395 1180 190 0 on
zebra 1566 1180 150 0 on
octopus 2222 922 126 0 on
rocket 2336 922 136 0 on
fire-engine 2276 924 64 0 on
pool-8-ball 2534 924 62 0 on
pinata 2624 908 114 0 nail
slot-machine 2144 1118 150 0 on
crystal-ball 2290 1104 126 0 on
trophy 2500 1130 160 0 on
shark 2604 1116 130 0 on
giraffe 2026 1286 270 0 grass
performing-arts 1160 980 110 0 nail
postal-horn 1780 980 120 0 nail
llama 1154 1250 200 0 grass
"""
MID_ITEMS = """
lollipop 2236 1050 100 0 on
tropical-fish 2410 1074 80 0 on
candy 2530 1096 66 0 on
bubble-tea 2664 1094 124 0 on
black-bird 2300 602 90 0 ridge
camel 690 1500 200 0 grass
tiger 2130 1450 176 0 grass
peacock 2620 1390 150 0 grass
candy 2312 1346 80 0 grass
seal 340 1512 240 0 grass
kangaroo 2520 1570 232 0 grass
candy 2404 1352 80 0 grass
"""
NEAR_ITEMS = """
hippopotamus 180 1810 150 0 grass
poodle 600 1652 160 0 on
baby-chick 2392 1548 84 0 on
accordion 690 1866 190 -10 on
trumpet 850 1860 190 -50 on
maracas 776 1850 150 0 on
french-fries 520 1648 96 0 on
basketball 2040 1884 108 0 on
volleyball 2130 1880 104 0 on
bowling 2226 1880 130 0 on
baseball 2296 1864 84 0 on
carousel-horse 430 1960 240 0 grass
bullseye 2596 1816 180 0 grass
"""
FRONT_ITEMS = """
racing-car 1768 1984 104 0 on
top-hat 1450 1990 120 0 on
magic-wand 1556 2020 104 30 flat
kick-scooter 1900 1990 190 0 on
"""
FOR_COINS = """
1130 1205  1480 1205  1480 1270  1130 1270
300 1212  700 1212  700 1260  300 1260
440 1350  610 1350  610 1620  440 1620
1910 1700  2170 1700  2170 1800  1910 1800
2540 1440  2712 1440  2712 1620  2540 1620
20 1840  2712 1840  2712 1985  20 1985
"""  # not behind heads, where it would seem to lie on them
BEFORE_THE_STALL = """
1070 1260  1480 1260  1480 1400  1130 1400  1070 1380
1900 1340  2440 1340  2440 1390  1900 1390
300 1330  600 1330  600 1400  300 1400
"""
BEFORE_THE_DRUMS = """
290 1670  440 1670  440 1840  290 1840
"""
IN_FRONT = """
400 1985  2440 1985  2440 2036  400 2036
1340 1920  2000 1920  2000 2036  1340 2036
"""
LAYERS = [
    (back, FAR_ITEMS, FOR_COINS), *((flags(part), '') for part in range(4)), (mid, MID_ITEMS, BEFORE_THE_STALL), (ticket_booth, ''), (near, NEAR_ITEMS, BEFORE_THE_DRUMS), (floss_seller, ''), (cloud_of_floss, ''), (boy, ''), (girl, ''), (front, FRONT_ITEMS, IN_FRONT), (flowers, ''),
]


def bake(folder):
    bake_scene(folder, 'fair', LAYERS, light)
