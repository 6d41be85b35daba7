"""Flowers and leaves, in pots, in the hand and in the wood."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, ribbon
from things import painted
from things.materials import BLUE, CREAM, INK, OCHRE, ball, lying
from things.nature import clover, green_leaf, speckles

STALK = '#6d9140'


# ================================================================ flowers
@painted
def sunflower(p):
    """a tit has already had a look"""
    c, core = '#e3ab34', '#6b4536'
    with relief(p, 60):
        p.path(ribbon([(500, 600, 70), (508, 780, 64), (476, 966, 84)]), STALK)
    green_leaf(p, [(500, 850, 14), (380, 770, 130), (270, 750, 130), (170, 790, 6)], '#7f9c42')
    green_leaf(p, [(500, 850, 14), (620, 780, 130), (730, 770, 120), (826, 812, 6)], '#7f9c42')
    for start, far, tone in ((0.2, 356, dk(c, 0.16)), (0, 338, c)):
        with relief(p, 60, 0.5, 0.4):
            for k in range(15):
                a, q = start + k * math.pi * 2 / 15, far * p.r.uniform(0.95, 1.03)
                at = lambda t, turn=0: (498 + math.cos(a + turn) * q * t, 386 + math.sin(a + turn) * q * t)
                p.path(ribbon([(*at(0.3), 60), (*at(0.64), 122), (*at(0.84, 0.03), 80), (*at(1.02, 0.06), 4)], 5), mix(tone, lt(tone, 0.3), p.r.random() * 0.6))
                p.line(f'M{at(.5)[0]:.0f} {at(.5)[1]:.0f}L{at(.84)[0]:.0f} {at(.84)[1]:.0f}', dk(tone, 0.4), 8, 0.4)
    with relief(p, 110, 0.55, 0.35):
        p.path(oval(498, 386, 212, 206), dk(core, 0.2))
    for k in range(190):
        a, q = k * 2.39996, math.sqrt((k + 0.5) / 190)
        x, y = 498 + math.cos(a) * q * 196, 386 + math.sin(a) * q * 190
        gone = math.hypot(x - 590, y - 440) < 52
        p.path(oval(x, y, 9, 9), '#d8bc8c' if gone else mix(lt(core, 0.22), '#c88a3c', max(0, q - 0.55) * 2))


@painted
def tulip(p):
    """striped like those that people once gave a house for"""
    c = '#e06e8c'
    with relief(p, 60):
        p.path(ribbon([(500, 560, 66), (506, 780, 60), (480, 966, 76)]), STALK)
    for points in ([(486, 970, 30), (340, 830, 156), (230, 670, 110), (180, 510, 6)], [(486, 970, 30), (650, 850, 160), (760, 700, 130), (818, 520, 6)]):
        green_leaf(p, points, '#7aa53f')
    back = 'M330 300Q340 120 410 50Q480 90 500 140Q530 70 596 42Q660 130 670 300L500 500Z'
    side = 'M{0} 96C{1} 190 {2} 330 {3} 470C{4} 590 {5} 622 500 622C{6} 520 {7} 260 {0} 96Z'
    with relief(p, 90, 0.5, 0.4):
        p.path(back, dk(c, 0.24))
    for petal in (side.format(286, 226, 230, 252, 300, 390, 470, 400), side.format(714, 776, 772, 750, 704, 610, 530, 600), 'M500 110C620 200 668 340 640 470C610 580 560 622 500 624C440 622 390 580 360 470C332 340 380 200 500 110Z'):
        with relief(p, 150, 0.5, 0.4):
            p.path(petal, p.lin((0, lt(c, 0.16)), (1, dk(c, 0.05))))
    for x, y, u, v, w in ((500, 590, 500, 160, 46), (476, 580, 430, 300, 26), (524, 580, 572, 300, 26), (340, 560, 292, 200, 32), (660, 560, 708, 200, 32)):
        soft(p, ribbon([(x, y, 4), ((x + u) / 2 + (u - x) * 0.2, (y + v) / 2, w), (u, v, 2)]), '#f6e0cc', 0.75, 4)


@painted
def rose(p):
    """picked before the dew was gone"""
    c, green = '#c02f38', '#5f8a3e'
    with relief(p, 60):
        p.path(ribbon([(500, 600, 90), (510, 780, 70), (500, 968, 90)]), green)
        p.path(poly(((530, 800), (630, 790), (540, 870))), green)
    with relief(p, 60, 0.5, 0.4):
        for line in ([(450, 620, 70), (360, 690, 110), (270, 740, 80), (200, 830, 4)], [(560, 620, 70), (650, 690, 110), (730, 730, 80), (806, 810, 4)], [(480, 640, 70), (420, 730, 84), (410, 800, 60), (350, 870, 4)], [(540, 640, 70), (590, 720, 80), (610, 780, 50), (670, 840, 4)]):
            p.path(ribbon(line), lt(green, 0.05))
    cup = smooth([(190, 220), (240, 90), (400, 40), (560, 22), (720, 60), (820, 170), (816, 320), (770, 500), (660, 620), (510, 660), (350, 620), (240, 490)], True)
    with relief(p, 200, 0.5, 0.35):
        p.path(cup, dk(c, 0.3))
    for x, y, rx, ry, turn, tone in ((380, 200, 190, 130, -24, 0.14), (640, 190, 180, 130, 20, 0.22), (510, 140, 190, 100, 4, 0.06), (500, 200, 166, 100, -10, 0.3), (520, 210, 116, 76, 8, 0.08), (506, 226, 70, 50, -12, 0.34)):
        with relief(p, 90, 0.5, 0.4):
            p.path(oval(0, 0, rx, ry), dk(c, tone), f'transform="translate({x},{y}) rotate({turn})"')
    petals = (
        'M176 240Q170 170 220 180Q300 330 480 330Q620 330 690 420Q700 560 510 664Q300 640 236 500Q190 400 176 240Z',
        'M832 220Q840 150 784 160Q740 280 600 340Q440 400 440 560Q460 640 520 662Q700 630 772 500Q824 390 832 220Z',
    )
    for k, d in enumerate(petals):
        with relief(p, 170, 0.55, 0.4):
            p.path(d, p.lin((0, lt(c, 0.14)), (0.5, c), (1, dk(c, 0.1))))
        with relief(p, 50, 0.5, 0.45):
            p.path(ribbon(([(176, 190, 16), (216, 268, 60), (340, 340, 74), (510, 356, 58), (690, 424, 6)], [(826, 170, 16), (778, 262, 64), (630, 350, 74), (490, 430, 54), (442, 570, 6)])[k]), lt(c, 0.1))
    with relief(p, 24, 0.4, 0.6):
        p.path(smooth([(330, 440), (352, 490), (330, 520), (306, 490)], True), '#dfa9a4')


def _floret(p, x, y, r, c, turn):
    """a bell with six tips that curl back"""
    for k in range(6):
        a = turn + k * math.pi / 3
        u, v = math.cos(a), math.sin(a)
        p.path(ribbon([(x, y, r * 0.5), (x + u * r * 0.5, y + v * r * 0.5, r * 0.52), (x + u * r, y + v * r, r * 0.1)], 3), c if k % 2 else lt(c, 0.14))
    p.path(oval(x, y, r * 0.2, r * 0.2), '#ead9b4')


@painted
def hyacinth(p):
    """it came with its onion"""
    c = '#7d66bf'
    with relief(p, 60):
        p.path(ribbon([(500, 300, 60), (500, 830, 70)]), '#8fa65a')
    for points in ([(470, 860, 60), (360, 760, 100), (290, 660, 70), (250, 560, 4)], [(530, 860, 60), (650, 750, 100), (720, 660, 70), (756, 560, 4)]):
        green_leaf(p, points, '#7aa53f')
    for row in range(7):
        y, n = 110 + row * 82, (2, 3, 4, 4, 4, 4, 3)[row]
        with relief(p, 56, 0.5, 0.4):
            for k in range(n):
                x = 500 + (k - (n - 1) / 2) * 98 + (row % 2 * 2 - 1) * 8
                _floret(p, x, y + abs(k - (n - 1) / 2) * 14, 80, mix(c, p.r.choice(('#9a86d6', '#6a54a8')), 0.5 * p.r.random()), k + row)
    with relief(p, 110, 0.5, 0.4):
        for k in range(5):
            p.path(ribbon([(450 + k * 26, 930, 16), (440 + k * 30, 952, 12), (430 + k * 35, 976, 4)], 4), '#d9c8a4')
        p.path(smooth([(500, 780), (560, 830), (620, 890), (590, 946), (500, 960), (410, 946), (380, 890), (440, 830)], True), '#a5715a')
    for k in (-1, 0, 1):
        p.path(ribbon([(500 + k * 20, 800, 2), (500 + k * 70, 880, 9), (500 + k * 50, 946, 2)]), '#7a4c40', 'opacity=".5"')


@painted
def hibiscus(p):
    """a bee has spilled something"""
    c, deep = '#d95a80', '#a02c56'
    for points in ([(440, 660, 60), (260, 760, 200), (140, 840, 160), (40, 920, 6)], [(560, 660, 60), (740, 760, 200), (860, 840, 160), (962, 900, 6)]):
        green_leaf(p, points, '#55853c')
    for a in (-0.35, 2.85, 1.57, -1.05, -2.25):
        with p.group(tf=f'translate(500,480) rotate({math.degrees(a):.0f})'):
            edge = smooth([(0, -40), (120, -130), (270, -226), (390, -200), (440, -110), (424, -30), (458, 40), (420, 140), (320, 216), (180, 170), (0, 50)], True)
            with relief(p, 150, 0.5, 0.4, tf=''):
                p.path(edge, c)
            with p.group(clip=edge):
                soft(p, oval(60, 0, 170, 100), deep, 0.85, 24)
                for k in (-2, -1, 0, 1, 2):
                    p.path(ribbon([(90, k * 14, 14), (240, k * 46, 10), (380, k * 64, 2)]), dk(c, 0.3), 'opacity=".45"')
    for _ in range(26):
        p.path(oval(p.r.gauss(330, 60), p.r.gauss(330, 50), 8, 7), '#f0d080', 'opacity=".9"')
    p.path(oval(500, 480, 60, 56), dk(deep, 0.3))
    with relief(p, 44, 0.5, 0.45):
        p.path(ribbon([(500, 480, 50), (430, 330, 46), (350, 210, 40), (290, 130, 34)]), '#e3b556')
        for x, y in ((256, 110), (300, 80), (330, 130), (276, 160), (350, 180), (306, 210), (396, 220)):
            p.path(oval(x, y, 27, 27), '#ecc668')


@painted
def lotus(p):
    """a water lily with a drop of dew"""
    c, gold = '#e27488', '#e8b038'

    def petals(spots, y, tone):
        stops = f'<stop offset=".2" stop-color="{lt(tone, 0.62)}"/><stop offset="1" stop-color="{tone}"/>'
        paint = p._define(f'<radialGradient id="%s" gradientUnits="userSpaceOnUse" cx="500" cy="{y}" r="480">{stops}</radialGradient>')
        for a, long, wide in spots:
            with relief(p, 90, 0.45, 0.45):
                t = math.radians(a)
                u, v = math.cos(t), math.sin(t)
                at = lambda s, q: (500 + u * long * s - v * q * wide, y + v * long * s * 0.92 + u * q * wide * 0.9)
                p.path(smooth([at(0, -0.3), at(0.4, -1), at(0.75, -0.8), at(1, 0), at(0.75, 0.8), at(0.4, 1), at(0, 0.3)], True), paint)
            p.line(poly([at(0.3, 0), at(0.86, 0)], False), dk(tone, 0.3), 7, 0.25)

    petals([(-90, 500, 110), (-128, 480, 110), (-52, 480, 110)], 560, dk(c, 0.14))
    petals([(-168, 490, 104), (-12, 490, 104), (-150, 470, 104), (-30, 470, 104), (-110, 420, 104), (-70, 420, 104)], 570, c)
    with relief(p, 50, 0.5, 0.5):
        p.path(oval(500, 500, 150, 80), gold)
        for k in range(15):
            x = 370 + k * 18.6
            bar(p, [(x, 500, 20), (500 + (x - 500) * 1.2, 400 + abs(k - 7) * 7 + k % 2 * 20, 26)], mix(gold, '#c98a3a', k % 3 * 0.3))
    petals([(172, 490, 100), (8, 490, 100), (150, 440, 104), (30, 440, 104), (122, 360, 110), (58, 360, 110), (90, 330, 116)], 560, lt(c, 0.14))
    with relief(p, 40, 0.3, 0.3):
        p.path(oval(700, 690, 22, 24), '#d9d8dc')


@painted
def cherry_blossom(p):
    """pressed between two pages; a drop of ink fell on it"""
    c = '#e6b2bc'
    for k in range(5):
        petal = 'M0 -30C-90 -110 -230 -220 -214 -350C-200 -450 -90 -500 -24 -470L0 -430L30 -472C100 -500 210 -440 216 -340C224 -210 90 -110 0 -30Z'
        tf = f'translate(500,510) rotate({k*72+4})'
        with lying(p, 150, tf, 0.4, 0.4):
            p.path(petal, c)
        with p.group(tf=tf), p.group(clip=petal):
            soft(p, oval(0, -30, 130, 180), '#b85078', 0.6, 24)
            for x in (-110, -56, 0, 56, 110):
                p.line(f'M{x*.2:.0f} -90Q{x*.8:.0f} -220 {x*1.2:.0f} {-400+abs(x)*.5:.0f}', '#c87c94', 8, 0.5)
    p.path(smooth([(690, 330), (736, 310), (770, 344), (812, 352), (776, 392), (730, 410), (700, 380)], True), '#55689a', 'opacity=".8"')
    for k in range(10):
        a, far = k * 0.628 + 0.3, (150, 190)[k % 2]
        u, v = 500 + math.cos(a) * far, 510 + math.sin(a) * far
        p.line(f'M500 510L{u:.0f} {v:.0f}', '#a8426a', 13)
        ball(p, u, v, 24, '#e8bc5c')
    ball(p, 500, 510, 44, '#a8a65c')


def _dandelion(p, x, y):
    p.line(f'M{x} {y}Q{x+110} {y+130} 760 760', '#94a45a', 20)
    with relief(p, 80, 0.45, 0.4):
        for ring, n, c in ((96, 21, '#dba032'), (70, 17, '#ecbc48'), (42, 11, '#f3cf66')):
            for k in range(n):
                p.path(leaf(x, y, ring, k * 6.283 / n + ring, 0.17), c)


def _cut_tulip(p, x, y, size, turn, c):
    """on its stalk at x, y"""
    tf = f'translate({x},{y}) rotate({turn}) scale({size})'
    with lying(p, 70, tf):
        p.path('M-60 -100L-36 -262L0 -200L36 -262L60 -100Z', dk(c, 0.26))
        for s in (-1, 1):
            p.path(f'M0 0C{s*-150} -10 {s*-132} -150 {s*-96} -258C{s*-20} -210 {s*40} -120 0 0Z', (c, dk(c, 0.12))[s > 0])
    with lying(p, 60, tf, 0.45, 0.5):
        p.path('M0 2C-80 -20 -84 -130 0 -232C84 -130 80 -20 0 2Z', lt(c, 0.14))
    with p.group(tf=tf):
        p.path(ribbon([(-4, -190, 2), (-10, -110, 9), (0, -30, 4)]), dk(c, 0.4), 'opacity=".4"')


@painted
def bouquet(p):
    """picked by a child: a dandelion had to come along"""
    green, foot = '#74943f', (760, 760)
    heads = ((320, 290, 1.06, -34, '#8571b4'), (654, 330, 1.14, -6, '#cf5b3e'), (370, 470, 1.1, -52, '#d9798c'), (490, 340, 1.18, -22, '#e0a23c'), (410, 690, 1.06, -72, '#b84470'))
    with relief(p, 60, 0.5, 0.45):
        for u, v, w in ((870, 40, 130), (740, 120, 110), (936, 230, 130), (200, 560, 120), (470, 850, 100)):
            p.path(ribbon([(*foot, 50), ((760 + u) / 2 + 24, (760 + v) / 2, w), (u, v, 3)]), mix(green, '#a3b04e', p.r.random() * 0.5))
        for x, y, _, _, _ in heads:
            p.path(ribbon([(x, y, 26), ((x + 760) / 2 + 20, (y + 760) / 2 - 30, 27), (*foot, 28)]), lt(green, 0.08))
    with relief(p, 40):
        for u, v in ((810, 975), (930, 900), (880, 950)):
            p.path(ribbon([(750, 740, 44), ((750 + u) / 2, (740 + v) / 2, 42), (u, v, 36)]), lt(green, 0.08))
    for head in heads:
        _cut_tulip(p, *head)
    _dandelion(p, 600, 540)
    with relief(p, 44):
        bar(p, [(690, 806, 70), (760, 762, 62), (836, 700, 70)], BLUE)
        for u, v, s, t in ((590, 740, 620, 900), (740, 930, 840, 850)):  # a bow
            p.path(smooth([(752, 768), (u, v), ((u + s) / 2 - 24, (v + t) / 2 + 20), (s, t)], True), lt(BLUE, 0.08))
        p.path(oval(752, 772, 40, 42), lt(BLUE, 0.2))


# ================================================================ green ones
def _frond(p, x, y, a, long, c):
    """grows towards a (0: up) and bends down"""
    u, v, bend = math.sin(a) * long, -math.cos(a) * long, abs(math.sin(a)) ** 0.5
    spine = curve([(x, y), (x + u * 0.36, y + v * 0.5 - 100 * bend), (x + u * 0.76, y + v * 0.9 - 90 * bend), (x + u, y + v)], 4)
    with relief(p, 44, 0.6, 0.45):
        p.line(smooth(spine), c, 13)
        for k in range(4, len(spine) - 1):
            (u, v), (s, t) = spine[k - 1], spine[k + 1]
            way, size = math.atan2(t - v, s - u), 34 + long * 0.19 * math.sin(math.pi * (k - 1) / (len(spine) + 1))
            for side in (-1, 1):
                p.path(ribbon([(*spine[k], 16), (spine[k][0] + math.cos(way + side * 1.1) * size * 0.6, spine[k][1] + math.sin(way + side * 1.1) * size * 0.6, 44), (spine[k][0] + math.cos(way + side * 0.8) * size, spine[k][1] + math.sin(way + side * 0.8) * size, 14)]), c)
        p.path(leaf(*spine[-2], 90, way, 0.36), c)


@painted
def potted_plant(p):
    """a fern in the good soup bowl"""
    c = '#bf6a48'
    with p.group(tf='translate(130,190) scale(.74)'):
        for k, (a, long) in enumerate(((-0.5, 640), (0.5, 640), (0.06, 660), (-1.35, 480), (1.35, 480), (-0.9, 560), (0.9, 560), (-1.95, 400), (1.95, 400), (-0.3, 430), (0.34, 420), (-1.2, 330), (1.2, 330))):
            _frond(p, 500, 730, a, long, ramp(('#2c5a40', '#4d8344', '#97b655'), k / 12))
    with relief(p, 40):
        for x in (246, 754):
            p.line(oval(x, 800, 46, 40), c, 28)
    with relief(p, 210, 0.5, 0.4):
        p.path('M256 720H744C744 860 660 930 610 950V984H390V950C340 930 256 860 256 720Z', c)
    with relief(p, 50):
        p.path(box(226, 700, 548, 74, 34), lt(c, 0.1))
    for k in range(9):
        p.path(leaf(300 + k * 50, 854 - abs(k - 4) * 4, 62, -0.8 + k % 2 * 1.6, 0.3), CREAM, 'opacity=".8"')


def _blossom(p, x, y, s, c):
    with p.group(tf=f'translate({x},{y}) scale({s})'):
        with relief(p, 40, 0.4, 0.5):
            for a in (-2.9, -0.24, -2.4, -0.74, -1.9, -1.24, -1.57):
                p.path(leaf(0, 46, 140, a, 0.34), c)
        with relief(p, 30, 0.4, 0.5):
            for a in (-2.3, -0.84, -1.57):
                p.path(leaf(0, 50, 92, a, 0.36), lt(c, 0.4))
        p.path(oval(0, 8, 20, 16), OCHRE)


@painted
def cactus(p):
    """blooms one night in the year"""
    c = '#74945a'
    for stem in (
        [(500, 660, 130), (340, 650, 150), (226, 580, 150), (206, 440, 146), (206, 340, 130)],
        [(500, 580, 130), (680, 560, 146), (780, 480, 146), (796, 350, 140), (796, 250, 124)],
        [(500, 880, 200), (496, 620, 250), (500, 360, 240), (500, 210, 220)],
    ):
        with relief(p, 190, 0.55, 0.4):
            bar(p, stem, c)
        line = curve(stem, 10)
        for side in (-0.34, -0.12, 0.12, 0.34):  # ribs, with their thorns
            rib = []
            for (x, y, w), (u, v, _) in zip(line, line[1:]):
                far = math.hypot(u - x, v - y)
                rib.append((x - (v - y) / far * w * side, y + (u - x) / far * w * side))
            rib = rib[12 if len(stem) == 5 else 0 :]
            p.line(smooth(rib), dk(c, 0.45), 12, 0.5)
            for x, y in rib[4 if side in (-0.34, 0.12) else 9 :: 10]:
                p.line(f'M{x-16:.0f} {y-14:.0f}l32 28m0 -28l-32 28', CREAM, 9, 0.95)
    _blossom(p, 500, 112, 1, '#cf7488')
    _blossom(p, 200, 280, 0.6, '#cf7488')


@painted
def seedling(p):
    """its seed's shell is still on, like a hat"""
    c = '#86ad43'
    with relief(p, 70, 0.5, 0.45):
        p.path(ribbon([(492, 420, 60), (510, 600, 74), (500, 800, 84), (470, 975, 104)]), lt(c, 0.06))
    for tip, mid, w, tone in (((56, 130), (260, 300), 300, c), ((940, 60), (740, 250), 330, lt(c, 0.1))):
        leaf_ = [(500, 480, 40), ((500 + mid[0]) / 2, (440 + mid[1]) / 2 + 6, w * 0.72), (*mid, w), ((tip[0] + mid[0]) / 2, (tip[1] + mid[1]) / 2, w * 0.74), (*tip, 8)]
        d = ribbon(leaf_)
        with relief(p, 150, 0.5, 0.45):
            p.path(d, tone)
        line = curve(leaf_, 8)
        with p.group(clip=d):
            p.path(ribbon([(x, y, 20 - k * 0.5) for k, (x, y, _) in enumerate(line)], 1), lt(tone, 0.55))
            for k in range(6, 28, 4):
                (x, y, w_), (u, v, _) = line[k], line[min(k + 4, len(line) - 1)]
                for s in (-1, 1):
                    p.line(f'M{x:.0f} {y:.0f}Q{u:.0f} {v:.0f} {u+(u-x)*.5-s*(v-y)*w_/90:.0f} {v+(v-y)*.5+s*(u-x)*w_/90:.0f}', lt(tone, 0.45), 9, 0.6)
    with lying(p, 90, 'translate(118,176) rotate(-52)', 0.5, 0.5):
        d = 'M0 -170C60 -120 104 -20 92 70Q0 120 -92 70C-104 -20 -60 -120 0 -170Z'
        p.path(d, '#6a5448')
        with p.group(clip=d):
            for k in (-2, 0, 2):
                p.path(ribbon([(k * 4, -160, 6), (k * 24, -40, 24), (k * 27, 100, 18)]), '#e3d4b4')


@painted
def herb(p):
    """with its price still on"""
    c = '#57962f'
    with relief(p, 40):
        for points in ([(110, 960, 60), (260, 800, 44), (390, 640, 40), (480, 460, 34), (590, 340, 26)], [(340, 700, 34), (240, 560, 26), (200, 480, 20)], [(430, 560, 34), (430, 420, 24), (410, 330, 20)], [(400, 640, 34), (560, 560, 26), (640, 530, 20)], [(300, 760, 34), (480, 760, 26), (560, 770, 20)]):
            bar(p, points, dk(c, 0.08))
    for points in ([(550, 390, 40), (680, 280, 260), (820, 160, 210), (966, 30, 6)], [(230, 560, 40), (190, 420, 236), (116, 290, 180), (60, 110, 6)], [(414, 390, 40), (410, 260, 190), (400, 160, 150), (390, 36, 6)], [(560, 570, 40), (710, 510, 196), (840, 460, 160), (966, 450, 6)], [(480, 764, 40), (660, 764, 256), (810, 800, 206), (964, 870, 6)]):
        green_leaf(p, points, mix(c, '#86a852', p.r.random() * 0.5))
    with relief(p, 36, 0.4, 0.5):
        p.path(poly(((250, 856), (300, 826), (430, 880), (404, 966), (262, 908))), CREAM)
    p.path(oval(286, 868, 12, 12), '#8a7052')
    p.line('M206 850Q240 820 286 868', '#d2b98a', 13)
    p.line('M326 884L390 910M318 908L366 928', '#8a5a48', 11, 0.7)


@painted
def four_leaf_clover(p):
    """found"""
    c = '#86c22c'
    with relief(p, 50):
        bar(p, [(440, 400, 34), (500, 640, 36), (590, 780, 40), (680, 880, 56)], dk(c, 0.08))
    for a, q in ((-42, 1.02), (49, 0.97), (137, 0.93), (228, 1)):
        with p.group(tf=f'translate(440,410) rotate({a}) scale({q*2.78:.2f})'):
            d = 'M0 -4C-60 -50 -82 -124 -40 -140Q-10 -146 0 -118Q10 -146 40 -140C82 -124 60 -50 0 -4Z'
            with relief(p, 46, 0.5, 0.4, tf=''):
                p.path(d, p.lin((0, lt(c, 0.08)), (1, dk(c, 0.12))))
            with p.group(clip=d):
                p.line('M-66 -74Q-30 -104 0 -66Q30 -104 66 -74', '#dfe89a', 14, 0.85, 'filter="url(#b2)"')
                for side in (-1, 1):
                    for k in range(4):
                        p.line(f'M0 {-24-k*20}Q{side*20} {-46-k*22} {side*(52-k*8)} {-64-k*24}', dk(c, 0.4), 1.6, 0.35)
            p.line('M0 -6V-112', '#cdd89c', 3, 0.7)


@painted
def maple_leaf(p):
    """the first of autumn, still green where it hung; something has tasted it"""
    c = '#c64a2e'
    half = [(0, 30), (34, 120), (80, 210), (118, 180), (130, 280), (120, 390), (190, 350), (230, 300), (250, 350), (330, 330), (420, 296), (390, 380), (360, 430), (410, 470), (330, 540), (240, 610), (256, 660), (160, 670), (60, 664), (16, 680)]
    d = poly([(500 + x, y) for x, y in half] + [(500 - x, y) for x, y in half[::-1]])
    with relief(p, 40):
        p.path(ribbon([(500, 660, 22), (512, 800, 26), (492, 965, 44)]), '#a5603c')
    tone = p.rad((0, '#a8a04c'), (0.24, '#dd9a40'), (0.5, '#d66c30'), (1, c), at=(0.5, 0.84, 0.8))
    with relief(p, 170, 0.45, 0.4):
        p.path(d + oval(722, 452, 32, 27), tone, f'fill-rule="evenodd" stroke="{c}" stroke-width="10" stroke-linejoin="round"')
    with p.group(clip=d):
        for x, y in ((500, 60), (880, 320), (120, 320), (700, 640), (300, 640)):
            vein = [(500, 664, 22), ((500 + x) / 2, (664 + y) / 2 + 12, 15), (x, y, 3)]
            p.path(ribbon([(u + 7, v + 9, w) for u, v, w in vein]), dk(c, 0.5), 'opacity=".4"')
            p.path(ribbon(vein), '#ecc27c')
            for t in (0.35, 0.55, 0.73):
                u, v = 500 + (x - 500) * t, 664 + (y - 664) * t
                for s in (-1, 1):
                    a = math.atan2(y - 664, x - 500) + s * 0.7
                    p.line(f'M{u:.0f} {v:.0f}l{math.cos(a)*80*(1.2-t):.0f} {math.sin(a)*80*(1.2-t):.0f}', '#ecc27c', 7, 0.7)
    speckles(p, d, (150, 200, 850, 640), 26, 9, '#8a3a2c', 0.45)


@painted
def fallen_leaf(p):
    """a letter from the tree, with everything that a letter needs"""
    c = '#bd6a3c'
    half = [(30, 400), (120, 350), (90, 270), (230, 230), (170, 130), (330, 40), (210, -60), (300, -190), (170, -230), (170, -350), (60, -390), (0, -480)]
    d = smooth([(-x, y) for x, y in half] + half[-2::-1], True)
    tf = 'translate(540,450) rotate(48) scale(.94)'
    with lying(p, 200, tf, 0.5, 0.45):
        bar(p, [(0, 340, 40), (10, 480, 36), (50, 590, 50)], dk(c, 0.3))
        p.path(d, p.lin((0, '#d99a4c'), (0.6, c), (1, '#9c4c34')))
    with p.group(tf=tf):
        p.line('M0 400V-420', dk(c, 0.45), 20, 0.7)
        for y, x, up in ((270, 180, 60), (130, 250, 80), (-40, 240, 110), (-200, 140, 90)):
            for side in (-1, 1):
                p.line(f'M0 {y}Q{side*x*.5:.0f} {y-20} {side*x} {y-up}', dk(c, 0.45), 13, 0.55)
    with lying(p, 40, 'translate(610,330) rotate(8)', 0.45, 0.4):
        p.line(box(-84, -100, 168, 200), CREAM, 28, 1, 'stroke-dasharray="1 27"')
        p.path(box(-84, -100, 168, 200), CREAM)
    with p.group(tf='translate(610,330) rotate(8)'):
        p.path(box(-66, -82, 132, 164), '#7f9f86')
        clover(p, 0, 0, 0.5, CREAM)
        for y in (-40, -6, 28):
            p.line(f'M-270 {y+40}q24 -20 48 0t48 0t48 0t48 0t48 0', INK, 11, 0.7)
    for y, w in ((560, 250), (630, 190), (700, 130)):
        p.line(smooth([(330 + x, y - x * 0.1 + 11 * math.sin(x / 13)) for x in range(0, w, 9)]), CREAM, 14, 0.9)


# ================================================================ from the ground
@painted
def wood(p):
    """two people have cut a heart into it, long ago"""
    c, core = '#9f6c4c', '#dfb67c'
    d = smooth([(182, 150), (190, 330), (186, 560), (196, 760), (160, 900), (250, 920), (320, 966), (420, 920), (540, 960), (640, 920), (760, 916), (776, 760), (778, 600), (782, 470), (790, 300), (796, 150)]) + 'Z'
    with relief(p, 260, 0.6, 0.4):
        p.path(d, c)
        p.path(smooth([(700, 640), (790, 600), (850, 500), (922, 350), (872, 316), (822, 292), (780, 370), (740, 400), (640, 420)], True), c)
    p.path(oval(0, 0, 52, 30), lt(core, 0.15), 'transform="translate(872,322) rotate(28)"')
    p.line(oval(0, 0, 26, 14), dk(core, 0.4), 7, 0.6, 'transform="translate(872,322) rotate(28)"')
    p.texture(d, 'rough', 0.35)
    with p.group(clip=d):
        for k in range(26):
            x, y, h = 190 + k * 23.5, p.r.uniform(180, 700), p.r.uniform(130, 320)
            p.path(ribbon([(x, y, 2), (x + p.r.uniform(-14, 14), y + h / 2, 15), (x + p.r.uniform(-10, 10), y + h, 2)]), (dk(c, 0.55), lt(c, 0.45))[k % 3 == 0], 'opacity=".5"')
        soft(p, oval(220, 900, 150, 80), '#7c9150', 0.75, 10)
    heart = 'M470 720C330 620 300 520 360 470Q430 430 470 510Q510 430 580 470C640 520 610 620 470 720Z'
    p.line(heart, lt(core, 0.2), 34, 1, 'transform="translate(4,6)"')
    p.line(heart, dk(c, 0.5), 14, 0.7, 'transform="translate(-7,-9)"')
    with relief(p, 70, 0.5, 0.5):
        p.path(oval(489, 150, 308, 116), c)
    p.path(oval(488, 148, 280, 98), p.lin((0, lt(core, 0.3)), (1, core)))
    for k, q in enumerate((0.9, 0.76, 0.64, 0.5, 0.36, 0.24, 0.1)):
        p.line(oval(488 - k * 5, 148 - k * 2, 286 * q, 100 * q), dk(core, 0.45), 9 if k % 2 else 14, 0.5)
    p.line('M480 146L700 190M470 142L380 70', dk(core, 0.6), 9, 0.6)


@painted
def rock(p):
    """something lived here, a very long time ago"""
    c = '#948d84'
    d = poly(((170, 430), (300, 250), (460, 90), (620, 62), (790, 230), (850, 470), (920, 640), (890, 830), (740, 930), (430, 956), (160, 890), (50, 740), (70, 560)))
    faces = (
        (((170, 430), (300, 250), (460, 90), (620, 62), (560, 300), (390, 430)), 0.34), (((620, 62), (790, 230), (850, 470), (700, 520), (560, 300)), 0.06),
        (((170, 430), (390, 430), (330, 700), (160, 890), (50, 740), (70, 560)), 0.12), (((390, 430), (560, 300), (700, 520), (660, 740), (330, 700)), 0.2),
        (((700, 520), (850, 470), (920, 640), (890, 830), (740, 930), (660, 740)), -0.3), (((330, 700), (660, 740), (740, 930), (430, 956), (160, 890)), -0.2),
    )
    with relief(p, 180, 0.5, 0.4):
        p.path(d, c, f'stroke="{c}" stroke-width="24" stroke-linejoin="round"')
        for points, t in faces:
            p.path(poly(points), p.lin((0, lt(c, t + 0.08) if t > 0 else dk(c, -t)), (1, lt(c, t - 0.08) if t > 0.08 else dk(c, 0.12 - t))))
    p.texture(d, 'rough', 0.4)
    p.texture(d, 'plaster', 0.35)
    for points, _ in faces:
        p.line(poly(points), lt(c, 0.5), 9, 0.16)
    spiral = [(516 + math.cos(a) * a * 7.6, 556 + math.sin(a) * a * 7.2) for a in (k * 0.35 for k in range(2, 51))]
    p.line(smooth(spiral), lt(c, 0.6), 17, 0.8, 'transform="translate(7,8)"')
    p.line(smooth(spiral), dk(c, 0.6), 19, 0.8)
    for k in range(22, 48, 2):
        (x, y), (u, v) = spiral[k], spiral[k - 17]
        p.line(f'M{x:.0f} {y:.0f}L{(x+u*1.4)/2.4:.0f} {(y+v*1.4)/2.4:.0f}', dk(c, 0.5), 9, 0.5)
    with p.group(clip=d), relief(p, 30, 0.5, 0.4):
        for _ in range(150):
            x = p.r.uniform(40, 460)
            p.path(oval(x, 970 - p.r.random() * (350 - x * 0.7), 19, 15), p.r.choice(('#7c8d4c', '#75874a', '#84955a')))
