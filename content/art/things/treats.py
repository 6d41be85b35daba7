"""Fruit, sweets, and bright things for play and bath."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, ribbon
from things import painted

CREAM, PITH, LEAF, WOOD, STRING = '#f3e6cc', '#f2e0bd', '#66834a', '#b98a58', '#d9c6a0'


def glowing(p, c, dark='#5a2a30'):
    """what is round: light falls on its upper left"""
    return p.rad((0, lt(c, 0.34)), (0.35, lt(c, 0.08)), (0.75, mix(c, dark, 0.22)), (1, mix(c, dark, 0.5)), at=(0.36, 0.32, 0.74))


def pores(p, d, x, y, rx, ry, c, n, size):
    """fine dents in a peel, closer together where it turns away"""
    with p.group(clip=d):
        for k in range(n):
            a, far = k * 2.4 + p.r.uniform(-0.3, 0.3), 1 - (k + 0.5) / n
            q = math.sqrt(1 - far * far)
            u, v, s = x + math.cos(a) * q * rx, y + math.sin(a) * q * ry, size * (0.5 + 0.5 * far)
            p.path(oval(u, v, s, s * 0.9), dk(c, 0.45), 'opacity=".3"')
            p.path(oval(u + s * 0.7, v + s * 0.8, s * 0.8, s * 0.7), lt(c, 0.6), 'opacity=".32"')


def green_leaf(p, points, c=LEAF):
    """points: (x, y, width) from its stalk to its tip"""
    line = curve(points, 8)
    with relief(p, 60, 0.5, 0.4):
        p.path(ribbon(points), c)
        p.path(ribbon([(x + w * 0.18, y + w * 0.2, w * 0.56) for x, y, w in points]), dk(c, 0.22), 'opacity=".6"')
    for k in range(6, len(line) - 4, 5):
        (x, y, w), (u, v, _) = line[k], line[k + 3]
        for side in (-1, 1):
            p.line(f'M{x:.0f} {y:.0f}L{u-(v-y)/40*side*w*.2:.0f} {v+(u-x)/40*side*w*.2:.0f}', lt(c, 0.45), 5, 0.4)
    p.line(smooth([(x, y) for x, y, _ in line]), lt(c, 0.5), 8, 0.7)


# ================================================================ fruit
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


# ================================================================ for play and bath
@painted
def bucket(p):
    """of tin, painted blue long ago, with a rope to carry it"""
    blue, tin = '#5b8fae', '#a9b3b4'
    d = 'M76 170L190 880Q194 910 230 920Q500 980 770 920Q806 910 810 880L924 170Z'
    with relief(p, 330, 0.5, 0.35):
        p.path(d, p.lin((0, dk(blue, 0.12)), (0.25, lt(blue, 0.25)), (0.55, blue), (1, dk(blue, 0.4)), to=(1, 0)))
    with p.group(clip=d):
        for y, q in ((340, 40), (800, 0), (866, 0)):
            with relief(p, 36, 0.6, 0.6):
                p.line(f'M{80+q} {y}Q500 {y+110} {920-q} {y}', blue, 26)
        for _ in range(34):  # where it was knocked, the tin shows
            a, y = p.r.uniform(-1, 1), p.r.choice((330, 350, 800, 880, 890, 250))
            x, s = 500 + a * 370, p.r.uniform(8, 26)
            p.path(smooth([(x - s, y + 60 * (1 - a * a)), (x, y - s * 0.6 + 60 * (1 - a * a)), (x + s * 1.2, y + 60 * (1 - a * a)), (x + s * 0.2, y + s * 0.7 + 60 * (1 - a * a))], True), tin, 'opacity=".85"')
    p.texture(d, 'rough', 0.22)
    with relief(p, 40):
        p.path(oval(500, 170, 446, 130), tin)
    p.path(oval(500, 176, 404, 104), p.lin((0, '#4f5c66'), (1, '#93a0a4')))
    rope = curve([(96, 260), (150, 420), (330, 560), (540, 590), (740, 520), (870, 380), (904, 260)], 8)
    p.line(smooth([(x + 14, y + 34) for x, y in rope]), SHADE, 40, 0.35, 'filter="url(#b10)"')
    with relief(p, 50):
        p.line(smooth(rope), STRING, 50)
        for x in (96, 904):
            p.path(oval(x, 262, 50, 54), STRING)
    for (x, y), (u, v) in zip(rope[1:-1:2], rope[3::2]):
        a = math.atan2(v - y, u - x) + 0.9
        p.line(f'M{x-math.cos(a)*24:.0f} {y-math.sin(a)*24:.0f}L{x+math.cos(a)*24:.0f} {y+math.sin(a)*24:.0f}', dk(STRING, 0.5), 9, 0.6)


@painted
def yo_yo(p):
    """turned of beech; many hands have worn its red"""
    red = '#c8423a'
    half = lambda x0, x1: f'M{x0} 20A280 380 0 0 0 {x0} 780H{x1}A280 380 0 0 0 {x1} 20Z'
    with relief(p, 200):
        p.path(half(560, 660), dk(red, 0.1))
    p.path(oval(548, 400, 272, 368), p.lin((0, '#4a2c28'), (1, '#8a6044')))
    string = smooth([(700, 560), (716, 720), (690, 850), (560, 900), (380, 880), (270, 920), (330, 972), (450, 940), (480, 900)])
    p.line(string, dk(STRING, 0.5), 36)
    with relief(p, 30):
        p.line(string, STRING, 26)
    with relief(p, 200, 0.5, 0.45):
        p.path(half(360, 470), red)
    p.texture(half(360, 470), 'grainV', 0.22)
    soft(p, ribbon([(120, 330, 6), (170, 190, 40), (290, 100, 6)]), '#ffe4cc', 0.5, 10)
    face = oval(360, 400, 176, 240)
    p.line(oval(360, 400, 268, 366), lt(red, 0.5), 9, 0.5)
    with relief(p, 60, 0.45, 0.6):
        p.path(face, lt(WOOD, 0.4))
    p.texture(face, 'grainV', 0.5)
    for q in (1, 0.66, 0.58):
        p.line(oval(360, 400, 176 * q, 240 * q), dk(WOOD, 0.45), 9, 0.5)
    with relief(p, 50):
        p.path(oval(360, 400, 44, 60), red)


@painted
def balloon(p):
    """of thin rubber: the light falls through it"""
    red = '#d03c32'
    string = smooth([(500, 770), (484, 820), (512, 870), (498, 920), (470, 954), (500, 984), (540, 970)])
    p.line(string, dk(STRING, 0.45), 20)
    p.line(string, STRING, 13)
    with p.group(tf='translate(0,20) scale(1,.92)'):
        d = smooth([(500, 0), (660, 34), (784, 140), (836, 310), (800, 490), (690, 640), (560, 762), (500, 784), (440, 762), (310, 640), (200, 490), (164, 310), (216, 140), (340, 34)], True)
        with relief(p, 130, 0.45, 0.3):
            p.path(d, p.rad((0, '#f2a070'), (0.3, '#e4735a'), (0.66, red), (1, dk(red, 0.28)), at=(0.62, 0.64, 0.7)))
        with p.group(clip=d):
            for x in (-190, -90, 100, 200):  # it is thicker towards its neck
                soft(p, ribbon([(500 + x, 540, 2), (500 + x * 0.5, 680, 22), (500 + x * 0.1, 790, 6)]), dk(red, 0.4), 0.4, 4)
            soft(p, ribbon([(262, 350, 8), (282, 230, 66), (390, 120, 10)]), '#ffe4cc', 0.62, 10)
        with relief(p, 40):
            p.path(smooth([(470, 766), (530, 766), (524, 800), (572, 846), (500, 862), (428, 846), (476, 800)], True), dk(red, 0.06))
        p.line('M474 800Q500 812 526 800', STRING, 14)


@painted
def candy(p):
    """in waxed paper, twisted at both ends"""
    red, paper = '#c8403c', '#f0dfc2'
    with p.group(tf='rotate(45 500 500)'):
        for side in (-1, 1):
            edge = [(500 + side * x, 500 + y) for x, y in ((430, -190), (500, -176), (486, -112), (556, -84), (526, -30), (566, 22), (520, 70), (546, 126), (476, 146), (440, 196))]
            neck = [(500 + side * 226, 500 + y * 5) for y in range(-5, 5)]
            with relief(p, 60, 0.5, 0.4):
                for k in range(9):
                    p.path(poly((neck[k], edge[k], edge[k + 1], neck[k + 1])), (paper, dk(paper, 0.2))[k % 2])
                    a, b = ([(u + (x - u) * q, v + (y - v) * q) for q in (0.66, 0.84)] for (u, v), (x, y) in zip(neck[k : k + 2], edge[k : k + 2]))
                    p.path(poly((a[0], a[1], b[1], b[0])), (red, dk(red, 0.2))[k % 2])
        d = smooth([(236, 500), (286, 350), (410, 270), (590, 270), (714, 350), (764, 500), (714, 650), (590, 730), (410, 730), (286, 650)], True)
        with relief(p, 280, 0.5, 0.3):
            p.path(d, paper)
            with p.group(clip=d):
                for k in range(-4, 5):
                    p.path(ribbon([(440 + k * 112, 240, 40), (510 + k * 112, 420, 62), (490 + k * 112, 590, 62), (570 + k * 112, 760, 40)]), red)
                soft(p, oval(600, 620, 150, 90), '#e88a5c', 0.5, 24)
        for side in (-1, 1):  # the paper is pulled together
            for y in (-110, -50, 10, 70, 120):
                p.line(f'M{500+side*256} {500+y*.3:.0f}Q{500+side*200} {500+y*.8:.0f} {500+side*p.r.randint(120, 170)} {500+y*1.3:.0f}', dk(red, 0.5), 8, 0.35)
        soft(p, ribbon([(330, 420, 6), (420, 340, 40), (560, 322, 6)]), '#fff2dc', 0.65, 4)


@painted
def lollipop(p):
    """three ropes of boiled sugar, rolled up together"""
    x, y, pitch = 410, 410, 192
    with relief(p, 50):
        bar(p, [(600, 620, 56), (936, 960, 56)], '#c9a273')

    def spiral(shift, up=0):
        for k in range(4, 62):
            a, r = (k / 24 - shift) * 2 * math.pi, pitch * k / 24
            yield x + math.cos(a) * r - up, y + math.sin(a) * r - up

    disc = oval(x, y, 382, 382)
    with relief(p, 180, 0.5, 0.35):
        p.path(disc, '#c75868')
        with p.group(clip=disc):
            for k, c in enumerate(('#c75868', CREAM, '#6fa5a6')):
                p.line(smooth([*spiral(k / 3)]), c, pitch / 3 + 2)
            soft(p, oval(560, 570, 190, 150), '#f0b060', 0.35, 24)
    with p.group(clip=disc):
        for k in range(3):
            p.line(smooth([*spiral((k + 0.5) / 3)]), '#5a2834', 15, 0.5, 'filter="url(#b4)"')
            p.line(smooth([*spiral(k / 3, 9)]), '#fff0dc', 14, 0.42, 'filter="url(#b4)"')


def froth(p, x, y, w, h):
    """a heap of bubbles"""
    with relief(p, 60, 0.4, 0.3):
        for k in range(26):
            q, r = k / 26, p.r.uniform(0.17, 0.36) * h
            u, v = x + p.r.uniform(-1, 1) * w * (1 - q), y - h * q
            p.path(oval(u, v, r, r), p.rad((0, '#f8f2e8'), (0.6, '#e9e6de'), (1, '#bccaca'), at=(0.4, 0.36, 0.66)))


@painted
def soap(p):
    """wet, with a clover stamped into it"""
    c = '#d98f93'
    with p.group(tf='rotate(-12 500 500)'):
        with relief(p, 200, 0.5, 0.4):
            p.path(box(80, 250, 840, 500, 190), dk(c, 0.16))
        with relief(p, 90, 0.3, 0.5):
            p.path(box(90, 236, 820, 410, 170), p.lin((0, lt(c, 0.32)), (1, c), to=(0.6, 1)))
        p.line(box(150, 286, 700, 306, 130), dk(c, 0.4), 10, 0.35)
        p.line(box(154, 291, 700, 306, 130), lt(c, 0.7), 8, 0.6)
        for dx, tone in ((-5, dk(c, 0.45)), (6, lt(c, 0.75)), (0, mix(c, lt(c, 0.3), 0.3))):
            with p.group(tf=f'translate({500+dx},{440+dx}) scale(1.2,.9)'):
                for k in range(4):
                    with p.group(tf=f'rotate({45+90*k})'):
                        p.path('M0 -8C-70 -50 -76 -130 -34 -134Q-8 -134 0 -108Q8 -134 34 -134C76 -130 70 -50 0 -8Z', tone)
    froth(p, 210, 880, 170, 150)
    for x, y, r in ((330, 740, 74), (790, 270, 92), (890, 370, 58), (690, 212, 50), (910, 250, 34)):
        p.path(oval(x, y, r, r), p.rad((0, '#f6ece4/.12'), (0.62, '#e8dce2/.3'), (0.86, '#a9bfcc/.8'), (1, '#e4e6e6/.95')))
        soft(p, ribbon([(x - r * 0.6, y, 2), (x - r * 0.5, y - r * 0.4, r * 0.24), (x - r * 0.1, y - r * 0.66, 2)]), '#fffaee', 0.8, 2)


@painted
def crystal_ball(p):
    """mist turns in it"""
    lilac, wood_ = '#7c5cb4', '#7a5038'
    with relief(p, 90):
        for side in (-1, 1):
            p.path(ribbon([(500 + side * 150, 770, 110), (500 + side * 270, 850, 96), (500 + side * 290, 930, 70), (500 + side * 350, 950, 60), (500 + side * 366, 910, 30)]), wood_)
    ball = oval(500, 410, 390, 390)
    p.path(ball, p.rad((0, '#d4b4e4'), (0.4, '#a080d0'), (0.78, lilac), (1, '#45357c'), at=(0.56, 0.6, 0.62)))
    with p.group(clip=ball):
        for pts, c, op, b in (
            ([(120, 560, 20), (300, 640, 120), (520, 560, 130), (640, 400, 90), (560, 280, 50), (450, 320, 10)], '#f4e4ee', 0.7, 24),
            ([(880, 300, 10), (800, 520, 110), (620, 680, 120), (400, 740, 40)], '#d9b0cc', 0.7, 24),
            ([(200, 300, 10), (330, 200, 80), (540, 150, 90), (720, 220, 10)], '#5c5894', 0.6, 24),
            ([(330, 560, 4), (470, 520, 30), (560, 420, 34), (500, 340, 4)], '#fff2e6', 0.75, 10),
        ):
            soft(p, ribbon(pts), c, op, b)
        p.line(ball, '#2c2450', 60, 0.5, 'filter="url(#b24)"')
        soft(p, ribbon([(560, 770, 4), (740, 690, 34), (850, 520, 4)]), '#f0d0d8', 0.7, 10)
        soft(p, ribbon([(180, 360, 6), (230, 230, 60), (350, 130, 8)]), '#fff2e6', 0.7, 10)
    with relief(p, 110):
        p.path('M210 680Q500 880 790 680Q810 760 700 830Q500 900 300 830Q190 760 210 680Z', wood_)
        p.path(ribbon([(500, 800, 150), (500, 900, 110), (500, 970, 150)]), wood_)
    for k in range(-4, 5):
        x, y = 500 + k * 58, 812 - k * k * 5
        p.path(leaf(x, y + 44, 74, -1.57 + k * 0.07, 0.28), dk(wood_, 0.45))
        p.line(f'M{x+12} {y+40}Q{x+24} {y+10} {x+8} {y-22}', lt(wood_, 0.45), 7, 0.6)
