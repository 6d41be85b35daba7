"""Fruit and nuts."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import ribbon
from things import painted
from things.creatures import fur
from things.materials import CREAM, RED, glowing, lying
from things.nature import BROWN, HONEY, LEAF, green_leaf, meridian, speckles

PITH = '#f2e0bd'


def pores(p, d, x, y, rx, ry, c, n, size):
    """fine dents in a peel, closer together where it turns away"""
    with p.group(clip=d):
        for k in range(n):
            a, far = k * 2.4 + p.r.uniform(-0.3, 0.3), 1 - (k + 0.5) / n
            q = math.sqrt(1 - far * far)
            u, v, s = x + math.cos(a) * q * rx, y + math.sin(a) * q * ry, size * (0.5 + 0.5 * far)
            p.path(oval(u, v, s, s * 0.9), dk(c, 0.45), 'opacity=".3"')
            p.path(oval(u + s * 0.7, v + s * 0.8, s * 0.8, s * 0.7), lt(c, 0.6), 'opacity=".32"')


@painted
def red_apple(p):
    """from an old tree: yellow where a leaf lay on it, with streaks and russet"""
    red, gold = '#cc352c', '#e6a84e'
    d = smooth([(500, 318), (620, 262), (780, 270), (910, 390), (930, 560), (866, 760), (730, 920), (610, 956), (500, 930), (400, 956), (270, 916), (140, 760), (72, 570), (86, 400), (210, 278), (380, 262)], True)
    with relief(p, 460, 0.5, 0.3):
        p.path(d, glowing(p, red))
    with p.group(clip=d):
        soft(p, oval(330, 420, 170, 130), gold, 0.6, 60)
        soft(p, oval(560, 326, 220, 74), gold, 0.7, 24)
        for k in range(46):
            side = -1 + 2 * (k + p.r.random()) / 46
            start, end = p.r.uniform(0.02, 0.2), p.r.uniform(0.45, 0.92)
            at = lambda t: (500 + side * 440 * math.sin(math.pi * (0.1 + 0.78 * t)) ** 0.7, 300 + 640 * t - 60 * abs(side) * (1 - t))
            c = (dk(red, 0.3), gold, red)[k % 3]
            width = p.r.uniform(10, 26) * (1.1 - abs(side) * 0.6)
            p.path(ribbon([(*at(start), 2), (*at((start * 2 + end) / 3), width), (*at((start + end * 2) / 3), width * 0.7), (*at(end), 1)]), c, 'opacity=".42"')
        soft(p, oval(510, 322, 120, 46), '#7a5a34', 0.75, 10)
        soft(p, oval(520, 326, 60, 22), '#3a2420', 0.7, 10)
    pores(p, d, 500, 600, 410, 340, gold, 60, 7)
    soft(p, ribbon([(170, 560, 10), (200, 440, 56), (290, 350, 8)]), '#fff0d8', 0.5, 10)
    with relief(p, 40):
        bar(p, [(515, 330, 30), (490, 210, 32), (430, 90, 50)], '#7a5840')
    green_leaf(p, [(500, 236, 8), (600, 130, 130), (740, 84, 120), (880, 60, 6)])


@painted
def pear(p):
    """with red wax on its stalk, so that it lasts until Christmas"""
    c = '#b4c04a'
    d = smooth([(500, 170), (590, 200), (640, 320), (690, 470), (800, 610), (828, 760), (740, 910), (600, 960), (500, 950), (400, 960), (260, 910), (172, 760), (200, 610), (310, 470), (360, 320), (410, 200)], True)
    with relief(p, 420, 0.5, 0.3):
        p.path(d, glowing(p, c, '#5a6a2a'))
    with p.group(clip=d):
        soft(p, oval(700, 720, 160, 210), '#cf7a3c', 0.45, 60)
        soft(p, oval(500, 186, 110, 60), '#8a6a3c', 0.7, 24)
        soft(p, oval(500, 960, 90, 34), '#6a4c30', 0.7, 10)
        for _ in range(90):
            x, y = p.r.uniform(190, 820), p.r.uniform(260, 940)
            p.path(oval(x, y, p.r.uniform(4, 9), 6), '#7a6630', 'opacity=".45"')
    soft(p, ribbon([(280, 760, 8), (290, 620, 60), (390, 460, 10)]), '#fff4d4', 0.5, 10)
    with relief(p, 44):
        bar(p, [(500, 186, 36), (510, 120, 32), (540, 60, 40)], '#7a5a40')
    with relief(p, 50, 0.5, 0.5):
        p.path(smooth([(506, 50), (530, 24), (574, 28), (576, 66), (560, 104), (546, 90), (528, 116), (512, 90)], True), RED)


@painted
def peach(p):
    """the sun has kissed one cheek"""
    c = '#e89c5e'
    d = smooth([(500, 250), (620, 196), (800, 230), (930, 390), (940, 580), (860, 770), (700, 900), (530, 968), (380, 910), (180, 790), (70, 600), (70, 400), (190, 236), (380, 196)], True)
    with relief(p, 440, 0.42, 0.35, '#6a2a3a'):
        p.path(d, p.rad((0, '#f1c98c'), (0.45, c), (1, '#b8605a'), at=(0.3, 0.36, 0.8)))
        with p.group(clip=d):
            soft(p, oval(760, 520, 190, 260), '#b84a48', 0.62, 60)
            p.path(ribbon([(500, 240, 60), (610, 400, 54), (640, 620, 44), (580, 840, 26), (520, 960, 4)]), '#7a2a34', 'filter="url(#b10)" opacity=".6"')
            p.path(ribbon([(470, 250, 10), (570, 400, 30), (600, 620, 28), (540, 840, 10)]), '#f6cf9c', 'filter="url(#b10)" opacity=".55"')
            soft(p, oval(510, 262, 150, 50), '#5a3020', 0.6, 10)
    p.line(d, '#f8e4c8', 12, 0.35, 'filter="url(#b4)"')  # down
    with relief(p, 40):
        bar(p, [(506, 270, 44), (500, 200, 38), (470, 130, 50)], '#7a5840')
    green_leaf(p, [(490, 200, 8), (360, 90, 130), (240, 80, 110), (110, 150, 6)])
    green_leaf(p, [(510, 200, 8), (640, 80, 140), (780, 70, 120), (920, 130, 6)], mix(LEAF, '#8a9a50', 0.4))


@painted
def cherries(p):
    """a bird was faster"""
    c, stalk = '#cc2530', '#76913c'
    with relief(p, 30):
        for points in ([(330, 130, 44), (250, 350, 26), (280, 620, 30)], [(330, 130, 44), (500, 330, 26), (650, 590, 30)]):
            bar(p, points, stalk)
        bar(p, [(300, 100, 50), (350, 140, 50)], '#86694a')
    for x, y in ((640, 750), (286, 780)):
        d = smooth([(x - 6, y - 164), (x + 110, y - 190), (x + 206, y - 60), (x + 180, y + 110), (x + 50, y + 200), (x - 80, y + 190), (x - 196, y + 70), (x - 196, y - 80), (x - 110, y - 186)], True)
        with relief(p, 230, 0.5, 0.3):
            p.path(d, glowing(p, c))
        with p.group(clip=d):
            soft(p, oval(x, y - 166, 74, 26), dk(c, 0.7), 0.7, 10)
        soft(p, ribbon([(x - 140, y - 10, 6), (x - 126, y - 80, 40), (x - 70, y - 130, 6)]), '#f4cfc0', 0.6, 4)
        with relief(p, 30):
            bar(p, [(x - 4, y - 164, 30), (x - 8, y - 230, 26)], stalk)
    hole = smooth([(640, 660), (740, 650), (800, 720), (790, 810), (700, 850), (630, 800), (610, 720)], True)
    p.path(hole, p.lin((0, '#8a2a38'), (1, '#dd8a74')))
    with relief(p, 70, 0.5, 0.4):
        p.path(oval(706, 750, 62, 70), '#d3ae80')
    green_leaf(p, [(340, 130, 10), (490, 90, 130), (680, 110, 140), (850, 210, 6)])


@painted
def grapes(p):
    """somebody has had a few already"""
    c, twig = '#8840a6', '#8c7350'
    with relief(p, 40):
        bar(p, [(200, 60, 58), (330, 110, 44), (470, 120, 44), (520, 260, 36), (560, 420, 30)], twig)
        for points in ([(510, 150, 30), (680, 190, 22), (800, 300, 30)], [(510, 150, 26), (700, 190, 20), (900, 230, 30)]):
            bar(p, points, twig)
    berries = [(290, 330), (480, 280), (660, 350), (130, 470), (330, 450), (530, 440), (740, 470), (230, 590), (430, 580), (640, 590), (330, 720), (540, 720), (430, 850)]
    with relief(p, 300, 0.35, 0.15):
        for x, y in berries:
            r = p.r.uniform(104, 114)
            t = mix(c, p.r.choice(('#93486e', '#5a4c92')), 0.4 * p.r.random())
            p.path(oval(x + 1, y + 6, r + 3, r + 3), dk(c, 0.6), 'opacity=".45"')
            p.path(oval(x, y, r, r * 1.04), p.rad((0, lt(t, 0.42)), (0.4, t), (0.8, dk(t, 0.34)), (1, mix(t, '#b0748c', 0.3)), at=(0.36, 0.32, 0.74)))
            soft(p, oval(x - r * 0.26, y - r * 0.34, r * 0.5, r * 0.36), '#cbbfdc', 0.36, 10)
    green_leaf(p, [(390, 130, 8), (500, 104, 140), (640, 120, 130), (770, 200, 6)], '#7c8a4c')


@painted
def strawberry(p):
    """its flower has come along"""
    c = '#c9423c'
    d = smooth([(300, 230), (470, 180), (680, 210), (850, 330), (900, 500), (850, 690), (830, 850), (700, 960), (540, 920), (360, 830), (190, 690), (110, 500), (160, 330)], True)
    with relief(p, 420, 0.5, 0.35):
        p.path(d, glowing(p, c))
    with p.group(clip=d):
        soft(p, oval(330, 260, 240, 90), '#e8b48c', 0.5, 24)
        for row in range(7):
            for k in range(6):
                x, y = 120 + k * 150 + row % 2 * 75 + row * 14, 300 + row * 96 + k * 10
                p.path(leaf(x + 3, y - 30, 62, 1.4, 0.36), '#6a1c24', 'opacity=".5"')
                p.path(leaf(x, y - 18, 44, 1.4, 0.32), '#e8c878')
    soft(p, ribbon([(180, 560, 8), (190, 430, 46), (270, 340, 8)]), '#ffe6d0', 0.45, 10)
    with relief(p, 50, 0.5, 0.4):
        for a, long in ((-0.15, 330), (0.5, 300), (1.15, 250), (1.9, 250), (2.55, 230), (-2.9, 170)):
            x, y = math.cos(a) * long, math.sin(a) * long
            p.path(ribbon([(350, 200, 60), (350 + x * 0.55, 190 + y * 0.6, 96), (350 + x, 210 + y, 2)]), LEAF)
        bar(p, [(350, 200, 60), (320, 120, 36), (240, 50, 40)], dk(LEAF, 0.05))
        bar(p, [(350, 190, 40), (460, 110, 24), (600, 110, 24)], dk(LEAF, 0.05))
    with relief(p, 60, 0.35, 0.4):
        p.path(''.join(oval(640 + math.cos(a * 1.257) * 62, 106 + math.sin(a * 1.257) * 56, 48, 46) for a in range(5)), '#f0e6d6')
    p.path(oval(640, 106, 34, 32), glowing(p, HONEY))


@painted
def blueberries(p):
    """with bloom on them, except where fingers were"""
    for x, y, r, turn, c in ((330, 270, 226, -0.9, '#4052aa'), (706, 430, 248, -0.5, '#4c60ba'), (338, 690, 262, -0.7, '#556ac2')):
        d = oval(x, y, r, r)
        with relief(p, r * 1.6, 0.5, 0.3):
            p.path(d, glowing(p, c, '#2a1e46'))
        with p.group(clip=d):
            soft(p, oval(x - r * 0.2, y - r * 0.1, r * 0.7, r * 0.6), '#b4c0d6', 0.4, 24)
            for k in range(4):
                p.line(oval(x + r * 0.4, y + r * 0.5, r * 0.08 * (k + 0.4), r * 0.1 * (k + 0.4)), dk(c, 0.4), 8, 0.4)
        u, v = x + math.cos(turn) * r * 0.3, y + math.sin(turn) * r * 0.42
        with relief(p, 34, 0.5, 0.4):
            p.path(poly([(u + math.cos(a) * q, v + math.sin(a) * q * 0.8) for a, q in ((k * math.pi / 5 + turn, r * (0.46, 0.26)[k % 2]) for k in range(10))]), mix(c, '#c3cde4', 0.5))
        p.path(oval(u, v, r * 0.2, r * 0.16), dk(c, 0.6))
    green_leaf(p, [(500, 180, 10), (620, 130, 120), (740, 110, 110), (850, 60, 6)])


@painted
def tangerine(p):
    """somebody has begun to peel it"""
    c = '#e88a2c'
    d = smooth([(500, 250), (720, 270), (900, 400), (960, 590), (890, 800), (700, 930), (500, 952), (300, 930), (110, 800), (40, 590), (100, 400), (280, 270)], True)
    with relief(p, 420, 0.5, 0.3):
        p.path(d, glowing(p, c))
    pores(p, d, 500, 600, 450, 345, c, 210, 9)
    hole = smooth([(560, 330), (650, 350), (760, 340), (850, 430), (910, 560), (880, 690), (800, 800), (700, 830), (600, 800), (520, 720), (470, 600), (500, 480), (510, 390)], True)
    with relief(p, 40, 0.35, 0.4):
        p.path(hole, PITH)
    inside = smooth([(590, 370), (740, 370), (840, 470), (876, 580), (830, 710), (720, 790), (610, 760), (520, 620), (540, 470)], True)
    with p.group(clip=inside):
        p.path(inside, '#b0622c')
        for k in range(4):
            x = 520 + k * 96
            with relief(p, 100, 0.45, 0.45):
                p.path(ribbon([(620 + k * 26, 340, 20), (x + 40, 470, 94), (x + 50, 620, 104), (640 + k * 30, 830, 30)]), lt(c, 0.16))
            p.line(smooth([(640 + k * 26, 350), (x + 94, 470), (x + 104, 620), (660 + k * 30, 820)]), PITH, 9, 0.8)
        soft(p, smooth([(500, 330), (700, 330), (560, 480), (540, 700), (440, 600)], True), '#5a2a1c', 0.45, 10)
    flap = [(590, 770, 30), (690, 830, 150), (830, 850, 170), (960, 780, 60)]
    with relief(p, 70, 0.5, 0.5):
        p.path(ribbon([(x + 4, y + 20, w) for x, y, w in flap]), c)
        p.path(ribbon([(x, y, w * 0.84) for x, y, w in flap]), PITH)
    with relief(p, 40):
        for k in range(5):
            p.path(leaf(440, 276, 104, k * 1.257 + 0.3, 0.3), dk(LEAF, 0.1))
        bar(p, [(440, 280, 34), (430, 200, 30), (400, 150, 36)], '#7a6a40')
    green_leaf(p, [(440, 220, 8), (540, 130, 130), (690, 90, 120), (850, 130, 6)])


@painted
def lemon(p):
    """cut in half"""
    c = '#e0b93e'
    with p.group(tf='rotate(24 500 500)'):
        d = smooth([(30, 480), (90, 420), (150, 380), (250, 240), (420, 168), (560, 157), (610, 160), (650, 240), (650, 760), (610, 840), (560, 843), (420, 832), (250, 760), (150, 620), (90, 570), (36, 540)], True)
        with relief(p, 330, 0.5, 0.3):
            p.path(d, glowing(p, c, '#8a5424'))
        pores(p, d, 480, 500, 420, 350, c, 170, 9)
        with p.group(clip=d):
            soft(p, oval(70, 500, 80, 80), '#8f9a48', 0.6, 24)
        with relief(p, 30, 0.4, 0.5):
            p.path(oval(640, 500, 236, 352), c)
        p.path(oval(642, 500, 216, 330), PITH)
        for k in range(9):
            with p.group(tf=f'translate(642,500) scale(.64,1) rotate({k*40+8})'):
                with relief(p, 60, 0.3, 0.5):
                    p.path(smooth([(0, -30), (54, -150), (88, -262), (0, -296), (-88, -262), (-54, -150)], True), mix(c, '#f2dc84', 0.6))
                for u in (-34, 0, 34):
                    p.line(f'M{u*.3:.0f} -90L{u} -250', '#fff3c4', 8, 0.5)


@painted
def lime(p):
    """a wedge for the rim of a glass"""
    c, flesh = '#7f9f3e', '#b9cc6a'
    tf = 'translate(500,300) rotate(14)'
    rind = 'M-470 0C-480 340 -250 530 0 530S480 340 470 0Q0 -60 -470 0Z'
    with lying(p, 200, tf, 0.5, 0.35):
        p.path(rind, glowing(p, c, '#2e4a2a'))
    with p.group(tf=tf):
        pores(p, rind, 0, 100, 450, 390, c, 110, 10)
    face = 'M-470 0Q0 -90 470 0C440 250 240 410 0 410S-440 250 -470 0Z'
    with lying(p, 60, tf, 0.35, 0.45):
        p.path(face, '#edf0cc')
    for k in range(5):
        a, b = math.pi * (0.045 + k * 0.182), math.pi * (0.045 + (k + 1) * 0.182)
        at = lambda t, q: (425 * math.cos(t) * q, -34 + 400 * math.sin(t) * q)
        m = (a + b) / 2
        piece = smooth([at(m, 0.13), at(a + 0.09, 0.5), at(a + 0.05, 0.92), at(m, 1), at(b - 0.05, 0.92), at(b - 0.09, 0.5)], True)
        with lying(p, 70, tf, 0.35, 0.45):
            p.path(piece, flesh)
        with p.group(tf=tf):
            for t in (-0.15, 0, 0.15):
                p.line(poly([at(m + t, 0.4), at(m + t, 0.84)], False), '#e4ecae', 11, 0.6)


def _sticker(p):
    with p.group(tf='translate(800,760) rotate(-44)'):
        with relief(p, 20, 0.3, 0.4):
            p.path(oval(0, 0, 110, 74), '#c1503f')
        p.line(oval(0, 0, 92, 56), CREAM, 7)
        p.path(smooth([(-46, 6), (-14, -30), (26, -18), (40, 10), (10, 30), (-26, 28)], True), CREAM)
        p.line('M-40 0L-72 18M-4 28V44M14 26V44', CREAM, 8)


@painted
def kiwi_fruit(p):
    """the sticker shows where it comes from"""
    c, green = '#94704a', '#96ab48'
    d = smooth([(360, 50), (600, 40), (800, 150), (930, 360), (950, 580), (850, 800), (660, 930), (440, 940), (210, 830), (70, 640), (40, 420), (130, 200)], True)
    with relief(p, 300, 0.55, 0.35):
        p.path(d, c)
        for k in range(200):
            a, q = p.r.uniform(-0.9, 2.6), p.r.uniform(0.84, 0.99)
            x, y = 496 + math.cos(a) * 448 * q, 494 + math.sin(a) * 444 * q
            p.line(f'M{x:.0f} {y:.0f}l{math.cos(a)*20+8:.0f} {math.sin(a)*20+8:.0f}', (dk(c, 0.2), lt(c, 0.35))[k % 2], 6, 0.7)
    _sticker(p)
    with p.group(tf='translate(440,440) rotate(-40)'):
        with relief(p, 40, 0.35, 0.4):
            p.path(oval(0, 0, 430, 356), '#c9bd72')
        flesh = oval(0, 0, 410, 336)
        p.path(flesh, p.rad((0, '#cdd07c'), (0.45, '#a9bb55'), (0.85, green), (1, dk(green, 0.16))))
        for k in range(34):
            a = k * math.pi / 17
            p.path(ribbon([(math.cos(a) * 170, math.sin(a) * 130, 3), (math.cos(a) * 290, math.sin(a) * 230, 19), (math.cos(a) * 396, math.sin(a) * 322, 4)]), '#cbd386', 'opacity=".6"')
            q = (0.54, 0.62, 0.5)[k % 3]
            p.path(oval(0, 0, 22, 13), '#3c3230', f'transform="translate({math.cos(a)*400*q:.0f},{math.sin(a)*326*q:.0f}) rotate({math.degrees(a):.0f})"')
        with relief(p, 40, 0.25, 0.4):
            p.path(smooth([(math.cos(k * math.pi / 6) * (150, 124)[k % 2], math.sin(k * math.pi / 6) * (104, 84)[k % 2]) for k in range(12)], True), '#ece3b4')


@painted
def mango(p):
    """one half is cut into cubes"""
    c = '#e2a03e'
    d = smooth([(800, 180), (900, 300), (900, 480), (800, 680), (620, 840), (400, 930), (190, 920), (60, 810), (70, 650), (190, 500), (330, 350), (490, 210), (660, 150)], True)
    with relief(p, 400, 0.5, 0.35):
        p.path(d, glowing(p, c))
        with p.group(clip=d):
            soft(p, oval(800, 260, 230, 190), '#b8483c', 0.75, 60)
            soft(p, oval(130, 880, 190, 110), '#8f9a48', 0.75, 60)
    speckles(p, d, (90, 200, 880, 900), 80, 7, '#f6dc9c', 0.55)
    with relief(p, 60, 0.4, 0.45):
        p.path(smooth([(470, 380), (640, 420), (720, 560), (620, 720), (440, 820), (260, 820), (200, 700), (300, 520)], True), '#f0c25c')
    with relief(p, 70, 0.5, 0.5):
        for i in range(4):
            for j in range(4):
                x, y = 462 + i * 62 - j * 62, 452 + i * 50 + j * 76
                if (x - 450) ** 2 / 56000 + (y - 610) ** 2 / 40000 < 1.05:
                    p.path(poly(((x, y - 44), (x + 48, y - 4), (x, y + 50), (x - 48, y + 6))), '#f3c95e', 'stroke="#f3c95e" stroke-width="12" stroke-linejoin="round"')
    with relief(p, 40):
        bar(p, [(800, 200, 50), (830, 140, 40), (880, 110, 46)], '#7a5840')
    green_leaf(p, [(830, 156, 8), (680, 96, 130), (500, 90, 126), (320, 170, 6)])


@painted
def avocado(p):
    """ripe today, and only today"""
    skin, flesh, stone = '#4c5a40', '#d9d288', '#8a5a40'
    body = lambda q, x=0, y=0: smooth([(430 + x + (u - 430) * q, 570 + y + (v - 570) * q) for u, v in ((830, 50), (930, 110), (940, 260), (850, 450), (800, 640), (670, 850), (450, 950), (210, 900), (60, 720), (90, 480), (270, 300), (480, 200), (650, 80))], True)
    with relief(p, 300, 0.5, 0.4):
        p.path(body(1), skin)
    speckles(p, body(1), (60, 60, 940, 950), 160, 9, lt(skin, 0.35), 0.4)
    cut = body(0.9, -14, -16)
    p.path(cut, '#8fa05a')
    with relief(p, 50, 0.25, 0.35):
        p.path(body(0.85, -14, -16), p.rad((0, lt(flesh, 0.3)), (0.6, flesh), (1, '#a9b468'), at=(0.42, 0.6, 0.62)))
    soft(p, oval(424, 590, 206, 204), '#7a6a34', 0.5, 10)
    with relief(p, 300, 0.5, 0.4):
        p.path(oval(414, 570, 186, 184), glowing(p, stone))
    p.path(ribbon([(300, 640, 3), (400, 600, 11), (470, 480, 3)]), dk(stone, 0.4), 'filter="url(#b2)" opacity=".6"')
    soft(p, ribbon([(270, 560, 4), (310, 470, 40), (400, 420, 4)]), '#f2d8b8', 0.6, 4)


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
def pineapple(p):
    """wears its crown at an angle"""
    c, green = '#dfb04a', '#5f7f52'
    with p.group(tf='rotate(7 500 430)'):
        for row, (y, wide, long) in enumerate(((420, 1.25, 250), (400, 0.95, 330), (420, 0.6, 400), (430, 0.3, 350))):
            n = 6 - row % 2
            with relief(p, 50, 0.5, 0.45):
                for k in range(n):
                    a = (k - (n - 1) / 2) / (n - 1) * 2 * wide
                    x, y1 = math.sin(a) * long, y - math.cos(a * 0.7) * long
                    p.path(ribbon([(500 + x * 0.15, y, 80), (500 + x * 0.5, y - (y - y1) * 0.6, 74), (500 + x * 1.1, y1 + abs(x) * 0.12, 2)]), mix(dk(green, 0.3), lt(green, 0.16), row / 3))
    d = smooth([(500, 380), (640, 396), (740, 500), (776, 680), (730, 860), (620, 960), (500, 980), (380, 960), (270, 860), (224, 680), (260, 500), (360, 396)], True)
    with relief(p, 330, 0.5, 0.3):
        p.path(d, mix(c, BROWN, 0.5))
        with p.group(clip=d), relief(p, 60, 0.5, 0.5):
            for row in range(9):
                for k in range(-3, 4):
                    q = (k + row % 2 / 2) / 3.3
                    if abs(q) < 1.05:
                        x, y = 500 + 282 * math.sin(q * 1.45), 420 + row * 66 + 30 * math.cos(q * 1.5)
                        w = 50 * math.cos(q * 1.25) + 6
                        p.path(poly(((x, y - 56), (x + w, y), (x, y + 56), (x - w, y))), mix(c, '#a8923c', row / 20), f'stroke="{c}" stroke-width="8" stroke-linejoin="round"')
                        p.path(ribbon([(x - w * 0.3, y + 22, 2), (x, y - 4, 20), (x + 4, y - 34, 2)]), dk(c, 0.5))


@painted
def coconut(p):
    """still has its water"""
    c, flesh = '#7c5844', '#f1e9da'
    with relief(p, 300, 0.5, 0.4):
        ring = [(500 + math.cos(k * 0.524) * 410, 530 + math.sin(k * 0.524) * 400, 30 if k < 6 else 20) for k in range(12)]
        fur(p, ring, c, (420, 380), n=200, size=90)
    at = lambda q: smooth([(470 + math.cos(k * 0.628) * 390 * q + math.sin(k * 0.628) * 60 * q, 450 + math.sin(k * 0.628) * 290 * q - math.cos(k * 0.628) * 130 * q) for k in range(10)], True)
    with relief(p, 50, 0.5, 0.45):
        p.path(at(0.94), dk(c, 0.35))
    with relief(p, 70, 0.35, 0.4):
        p.path(at(0.84), flesh)
    p.path(at(0.54), p.lin((0, '#a89a88'), (0.5, '#dcd2c0'), (1, flesh), to=(0.4, 1)))
    with p.group(clip=at(0.54)):
        p.path(smooth([(100, 540), (330, 500), (560, 450), (820, 370), (900, 700), (200, 800)], True), '#d3d6c8')


@painted
def melon(p):
    """lies on straw, so that it stays clean"""
    c, net = '#9aa86c', '#ddd6ac'
    d = oval(500, 560, 400, 386)
    with relief(p, 400, 0.5, 0.3):
        p.path(d, glowing(p, c, '#2c3a30'))
        with p.group(clip=d):
            for k in (-0.9, -0.56, -0.18, 0.22, 0.6, 0.92):
                p.path(meridian(k, 500, 170, 950, 400, 50), '#51683f', 'filter="url(#b4)" opacity=".75"')
            knot = {(i, j): (500 + 400 * math.sin(max(-1.5, min(1.5, (i + j % 2 / 2 - 6) * 0.26 + p.r.uniform(-0.07, 0.07)))) * math.sin(math.pi * (j + 0.5) / 13) ** 0.6,
                             180 + j * 62 + p.r.uniform(-16, 16)) for i in range(13) for j in range(13)}  # fmt: skip
            for (i, j), (x, y) in knot.items():
                for u, v in (knot[other] for other in ((i + 1, j), (i, j + 1)) if other in knot):
                    bend = p.r.uniform(-16, 16)
                    p.line(f'M{x:.0f} {y:.0f}Q{(x+u)/2+bend:.0f} {(y+v)/2+bend:.0f} {u:.0f} {v:.0f}', net, p.r.uniform(8, 15), 0.8)
    with relief(p, 50):
        bar(p, [(510, 190, 60), (500, 120, 40), (506, 60, 44)], dk(LEAF, 0.05))
        bar(p, [(370, 76, 36), (506, 56, 42), (650, 40, 36)], dk(LEAF, 0.05))
    for k in range(46):
        x, a = 500 + p.r.uniform(-270, 270), p.r.gauss(0, 0.3)
        u, v = math.cos(a) * 130, math.sin(a) * 90
        p.line(f'M{x-u:.0f} {936-v:.0f}Q{x:.0f} {966:.0f} {x+u:.0f} {936+v:.0f}', ramp(('#a57c3c', '#d6b064', '#ecd498'), p.r.random()), 12)


@painted
def watermelon(p):
    """half of it is left, and somebody spooned it"""
    rind, flesh = '#568436', '#e2585c'
    with p.group(tf='translate(22,20) scale(.955) rotate(-9 500 480)'):
        bowl = smooth([(26, 380), (60, 590), (200, 800), (420, 900), (600, 900), (810, 790), (940, 590), (974, 380)]) + 'Z'
        with relief(p, 330, 0.5, 0.35):
            p.path(bowl, lt(rind, 0.34))
            with p.group(clip=bowl):
                for x in (-440, -300, -130, 50, 220, 370, 460):
                    pts = [(500 + x * q + p.r.uniform(-16, 16), 330 + t * 600, (50 + p.r.uniform(0, 44)) * q) for t, q in ((0, 1.04), (0.25, 1), (0.45, 0.92), (0.62, 0.8), (0.78, 0.62), (0.9, 0.4), (1, 0.16))]
                    p.path(ribbon(pts, 3), dk(rind, 0.16))
        with relief(p, 40, 0.4, 0.5):
            p.path(oval(500, 380, 474, 280), rind)
        p.path(oval(500, 382, 446, 260), '#e6e2b8')
        face = oval(500, 384, 408, 234)
        p.path(face, p.rad((0, lt(flesh, 0.2)), (0.8, flesh), (1, lt(flesh, 0.4))))
        with p.group(clip=face):
            for x, y, rx, ry in ((620, 340, 150, 84), (470, 450, 130, 76)):  # where the spoon was
                p.path(oval(x, y, rx, ry), p.lin((0, dk(flesh, 0.34)), (0.7, flesh), (1, lt(flesh, 0.34))))
        for k in range(17):
            a, r = k * 0.37 + 0.1, (0.84, 0.64)[k % 2]
            x, y = 500 + math.cos(a) * 408 * r, 384 + math.sin(a) * 234 * r
            p.path(oval(0, 0, 21, 13), '#4f3634', f'transform="translate({x:.0f},{y:.0f}) rotate({math.degrees(a):.0f})"')


@painted
def chestnut(p):
    """just out of its prickles"""
    c = '#96382a'
    with relief(p, 60, 0.5, 0.4):
        p.path(poly([(500 + math.cos(a) * 430, 620 + math.sin(a) * 270) for a in (k * math.pi / 17 for k in range(18))]), '#84924c')
        for k in range(90):
            a, q = p.r.uniform(0, math.pi), p.r.uniform(0.76, 1)
            u, v = math.cos(a), math.sin(a)
            x, y = 500 + u * 420 * q, 620 + v * 260 * q
            p.path(poly(((x - v * 13, y + u * 13), (x + u * 66, y + v * 66), (x + v * 13, y - u * 13))), ('#8f9c50', '#b3b870', '#6c7c42')[k % 3])
    d = smooth([(500, 70), (560, 170), (740, 220), (880, 350), (930, 520), (880, 690), (720, 800), (500, 826), (280, 800), (120, 690), (70, 520), (120, 350), (260, 220), (440, 170)], True)
    with relief(p, 380, 0.5, 0.35):
        p.path(d, glowing(p, c, '#2a1420'))
    with p.group(clip=d):
        for k in range(-4, 5):
            p.path(ribbon([(500 + k * 24, 190, 3), (500 + k * 92, 420, 20), (500 + k * 84, 780, 3)]), dk(c, 0.5), 'opacity=".4"')
        soft(p, oval(500, 850, 330, 96), '#c79a68', 0.95, 4)
    with relief(p, 30, 0.4, 0.4):
        p.path(smooth([(500, 66), (540, 150), (590, 196), (500, 214), (410, 196), (460, 150)], True), '#dcb888')
    soft(p, ribbon([(160, 500, 8), (210, 360, 66), (330, 270, 8)]), '#ffdfc0', 0.5, 10)


@painted
def peanuts(p):
    """cracked; one is still at home"""
    c, tf = '#e0a040', 'translate(500,500) rotate(-45) scale(.97,1.12)'
    d = smooth([(-560, 0), (-520, -170), (-360, -236), (-180, -200), (-20, -136), (150, -190), (340, -236), (520, -170), (570, 10), (510, 180), (340, 240), (150, 190), (-20, 146), (-180, 206), (-360, 240), (-520, 176)], True)
    with lying(p, 330, tf, 0.5, 0.4):
        p.path(d, c)
    with p.group(tf=tf), p.group(clip=d):
        for k in range(-4, 5):
            p.line(f'M-560 {k*46}Q-350 {k*66} -20 {k*34}Q340 {k*68} 580 {k*40}', dk(c, 0.45), 9, 0.45)
            p.line(f'M-560 {k*46+9}Q-350 {k*66+9} -20 {k*34+9}Q340 {k*68+9} 580 {k*40+9}', lt(c, 0.5), 6, 0.4)
        for k in range(-12, 13):
            p.line(f'M{k*46} -240Q{k*46+20} 0 {k*46} 240', dk(c, 0.4), 6, 0.22)
        hole = smooth([(180, -90), (250, -140), (330, -110), (420, -130), (470, -30), (430, 50), (450, 110), (340, 120), (260, 90), (200, 110), (150, 20)], True)
        p.line(hole, lt(c, 0.5), 22)
        p.path(hole, '#6d452f')
    with lying(p, 150, tf, 0.5, 0.4):
        p.path(oval(316, 6, 122, 88), '#b0603c')
