"""Flowers and treats, as stalls sell them."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import ribbon
from things import painted
from things.treats import CREAM, glowing, green_leaf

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


def _floret(p, x, y, r, c, turn):
    """a bell with six tips that curl back"""
    for k in range(6):
        a = turn + k * math.pi / 3
        u, v = math.cos(a), math.sin(a)
        p.path(ribbon([(x, y, r * 0.5), (x + u * r * 0.5, y + v * r * 0.5, r * 0.52), (x + u * r, y + v * r, r * 0.1)], 3), c if k % 2 else lt(c, 0.14))
    p.path(oval(x, y, r * 0.2, r * 0.2), '#ead9b4')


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


# ================================================================ treats
@painted
def banana(p):
    """somebody could not wait"""
    c, flesh = '#e6bd45', '#f1dfae'
    with relief(p, 60, 0.5, 0.35):
        p.path(ribbon([(600, 600, 130), (540, 480, 110), (640, 470, 60)]), dk(flesh, 0.12))
    fruit = ribbon([(520, 640, 240), (470, 470, 238), (440, 300, 226), (436, 160, 206), (440, 80, 170), (444, 40, 100), (446, 24, 10)])
    with relief(p, 200, 0.45, 0.4), p.group(clip='M0 1000V0H440Q420 70 470 84Q456 140 510 146Q510 200 600 196V1000Z'):
        p.path(fruit, flesh)
    for points in ([(420, 230, 4), (424, 380, 16), (460, 560, 10)], [(500, 230, 4), (510, 380, 16), (550, 560, 10)]):
        soft(p, ribbon(points), '#b9975a', 0.5, 4)
    with relief(p, 180, 0.5, 0.4):
        p.path(ribbon([(540, 560, 260), (510, 690, 290), (390, 820, 210), (240, 896, 120), (130, 916, 66)]), c)
        bar(p, [(160, 910, 60), (130, 918, 66)], '#6e5238')
    for points, inner in (([(470, 560, 160), (330, 500, 170), (200, 570, 140), (130, 700, 90), (112, 790, 20)], 0), ([(560, 560, 160), (700, 490, 170), (830, 560, 140), (896, 670, 90), (926, 750, 16)], 0)):
        with relief(p, 100, 0.5, 0.4):
            p.path(ribbon(points), c)
        p.path(ribbon([(x + (x - 515) * 0.02, y + w * 0.2, w * q) for (x, y, w), q in zip(points, (0.04, 0.34, 0.46, 0.46, 0.3))]), lt(flesh, 0.1), 'opacity=".85"')
    with relief(p, 100, 0.5, 0.4):
        p.path(ribbon([(520, 520, 30), (540, 580, 180), (600, 700, 150), (640, 800, 8)]), lt(c, 0.06))
    for x, y, s in ((470, 760, 17), (400, 800, 12), (520, 690, 13), (590, 660, 11), (340, 860, 12), (250, 520, 10), (760, 520, 12), (330, 780, 8)):
        p.path(oval(x, y, s * 1.3, s * 0.8), '#7d5a34', 'opacity=".7"')


@painted
def waffle(p):
    """the butter has begun to slide"""
    c = '#d99b4a'
    corners = (36, 450), (530, 150), (964, 420), (470, 780)
    at = lambda u, v: tuple((corners[0][i] * (1 - u) + corners[1][i] * u) * (1 - v) + (corners[3][i] * (1 - u) + corners[2][i] * u) * v for i in (0, 1))
    patch = lambda a, b, e, f: [at(a, b), at(e, b), at(e, f), at(a, f)]
    with relief(p, 70, 0.55, 0.4):
        p.path(poly(((36, 450), (964, 420), (960, 500), (470, 864), (40, 530))), dk(c, 0.24), f'stroke="{dk(c, 0.24)}" stroke-width="30" stroke-linejoin="round"')
    with relief(p, 60, 0.45, 0.45):
        p.path(poly(corners), c, f'stroke="{c}" stroke-width="30" stroke-linejoin="round"')
    for i in range(5):
        for j in range(5):
            a, b, e, f = 0.05 + i * 0.186, 0.05 + j * 0.186, 0.19 + i * 0.186, 0.19 + j * 0.186
            q = patch(a, b, e, f)
            p.path(poly(q), dk(c, 0.5), f'stroke="{dk(c, 0.5)}" stroke-width="12" stroke-linejoin="round"')
            p.path(poly([(x, y + 24) for x, y in patch(a + 0.02, b + 0.01, e - 0.01, f - 0.02)]), dk(c, 0.12))
    syrup = '#a5602c'
    with relief(p, 40, 0.4, 0.5):
        p.path(smooth([(300, 440), (420, 340), (600, 330), (720, 420), (690, 520), (740, 640), (700, 740), (650, 640), (560, 600), (430, 610), (330, 540)], True), syrup, 'opacity=".88"')
    with relief(p, 70, 0.45, 0.45):
        p.path(poly(((390, 420), (560, 350), (670, 440), (664, 500), (500, 580), (386, 480))), '#e6c15c', 'stroke="#e6c15c" stroke-width="26" stroke-linejoin="round"')
    p.path(poly(((392, 418), (560, 350), (668, 438), (500, 512))), '#f6e3a0', 'stroke="#f6e3a0" stroke-width="16" stroke-linejoin="round"')


@painted
def shortcake(p):
    """a finger has been in the cream"""
    sponge, red, white = '#dfa95e', '#cc4434', '#f3e8d6'
    side = 'M90 520L850 436V860Q850 880 830 884L110 966Q88 966 88 944Z'
    with relief(p, 110, 0.45, 0.35):
        p.path(poly(((850, 420), (924, 310), (924, 730), (850, 880))), dk(white, 0.14))
    with relief(p, 130, 0.45, 0.4):
        p.path(side, sponge)
        with p.group(clip=side):
            p.line('M60 760L880 664', white, 110)
            for k in range(4):
                x = 190 + k * 186
                p.path(oval(x, 748 - k * 22, 70, 46), red)
                p.path(oval(x, 752 - k * 22, 36, 24), '#eea590')
    with p.group(clip=side):
        for _ in range(46):
            x, y, s = p.r.uniform(100, 840), p.r.choice((p.r.uniform(580, 660), p.r.uniform(830, 930))), p.r.uniform(5, 11)
            p.path(oval(x, y - (x - 90) * 0.1, s * 1.3, s), dk(sponge, 0.35), 'opacity=".5"')
    with relief(p, 90, 0.4, 0.4):
        p.path(smooth([(84, 500), (300, 370), (560, 240), (700, 206), (850, 240), (930, 300), (926, 400), (870, 440), (846, 500), (780, 470), (690, 486), (640, 560), (580, 500), (480, 516), (400, 590), (330, 534), (220, 546), (110, 580)], True), white)
        for k in range(5):
            p.path(oval(700 + k * 52, 216 + k * 26 - (k == 0) * 6, 50, 46), white)
    soft(p, ribbon([(210, 484, 10), (330, 440, 50), (450, 420, 4)]), '#a88a78', 0.7, 4)
    soft(p, ribbon([(220, 506, 6), (340, 466, 26), (450, 446, 10)]), '#fff6e6', 0.9, 4)
    _strawberry(p, red)


def _strawberry(p, c):
    soft(p, oval(560, 350, 150, 40), '#8a5a4a', 0.5, 10)
    d = smooth([(520, 34), (640, 90), (690, 220), (650, 330), (540, 366), (430, 340), (380, 230), (420, 100)], True)
    with relief(p, 230, 0.5, 0.35):
        p.path(d, glowing(p, c))
    for row, n in enumerate((2, 3, 4, 3)):
        for k in range(n):
            x, y = 532 + (k - (n - 1) / 2) * 76, 110 + row * 66
            p.path(oval(x + 3, y + 4, 12, 15), dk(c, 0.5), 'opacity=".6"')
            p.path(oval(x, y, 8, 12), '#ecc97c')


@painted
def moon_cake(p):
    """with the rabbit that lives up there"""
    c = '#d8994a'
    scallop = lambda y, rx, ry: smooth([(500 + (1 + 0.045 * math.cos(k * math.pi)) * rx * math.cos(k * math.pi / 12), y + (1 + 0.05 * math.cos(k * math.pi)) * ry * math.sin(k * math.pi / 12)) for k in range(24)], True)
    with relief(p, 150, 0.55, 0.4):
        p.path(scallop(610, 442, 340) + box(74, 370, 852, 250), dk(c, 0.04))
    for k in range(1, 12, 2):
        x, y = 500 + 424 * math.cos(k * math.pi / 12), 380 + 316 * math.sin(k * math.pi / 12)
        soft(p, ribbon([(x, y + 20, 14), (x, y + 130, 20), (x, y + 216, 6)]), dk(c, 0.6), 0.55, 4)
    with relief(p, 90, 0.5, 0.45):
        p.path(scallop(366, 450, 320), '#b06a34')
    p.path(oval(500, 366, 364, 252), dk('#b06a34', 0.35))
    with relief(p, 34, 0.5, 0.5):
        p.line(oval(500, 360, 366, 254), c, 26)
        for k in range(12):
            a = k * math.pi / 6
            p.path(oval(500 + 306 * math.cos(a), 362 + 206 * math.sin(a), 34, 24), c)
        p.path(oval(500, 400, 140, 88) + oval(390, 326, 74, 54) + oval(634, 414, 32, 28), lt(c, 0.1))
        for line in ([(400, 300, 30), (450, 240, 52), (540, 200, 10)], [(410, 320, 30), (490, 280, 52), (590, 254, 10)], [(420, 450, 40), (390, 490, 44), (350, 490, 30)], [(540, 470, 50), (500, 500, 44), (450, 502, 30)]):
            p.path(ribbon(line), lt(c, 0.1))
    p.path(oval(372, 318, 11, 11), '#6a3a24')
