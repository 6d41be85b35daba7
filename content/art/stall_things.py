"""Flowers and treats, as stalls sell them."""
from baking.own import painted
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, ribbon
from treats import CREAM, glowing, green_leaf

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
