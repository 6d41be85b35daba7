"""Animals of farm, garden and lake, each as a whole."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from things import painted
from things.beasts import CREAM, eye, fur, leg, nose, pointed_ear, shade

COLD = '#4e4a62'  # shade on white coats
PINK = '#d9a196'


def whiskers(p, x, y, long, c):
    for side in (-1, 1):
        for k in (-1, 0, 1):
            u = x + side * 40
            p.path(ribbon([(u, y + k * 12, 5), (u + side * long * 0.5, y + k * 22 - 6, 4), (u + side * long, y + k * 38, 1)]), c, 'opacity=".5"')


def mouth(p, x, y, w, c='#5a3830'):
    """below a nose"""
    p.line(f'M{x} {y}V{y+w*.5}Q{x-w*.6} {y+w*1.2} {x-w*1.3} {y+w*.8}M{x} {y+w*.5}Q{x+w*.6} {y+w*1.2} {x+w*1.3} {y+w*.8}', c, 9, 0.85)


def bell(p, x, y, r, c='#c09a52'):
    with relief(p, r * 1.6, 0.5, 0.5):
        p.path(oval(x, y, r, r), c)
    p.path(ribbon([(x - r * 0.8, y + r * 0.16, 3), (x, y + r * 0.34, r * 0.2), (x + r * 0.8, y + r * 0.16, 3)]), dk(c, 0.55))
    p.path(oval(x, y + r * 0.56, r * 0.16, r * 0.2), dk(c, 0.65))


@painted
def cat(p):
    """asks with a paw whether there is something for it"""
    c, stripe = '#d8a262', '#a86a3e'
    tail = [(700, 590, 80), (800, 560, 74), (868, 440, 68), (850, 300, 66), (780, 210, 62), (800, 130, 56)]
    with relief(p, 70, 0.5, 0.45):
        p.path(limb(tail), c)
        with p.group(clip=limb(tail)):
            for x, y, turn in ((842, 510, 30), (866, 410, 0), (850, 310, -14), (806, 236, -40)):
                p.path(oval(x, y, 60, 13), stripe, f'filter="url(#b4)" transform="rotate({turn} {x} {y})"')
            p.path(oval(800, 120, 60, 56), CREAM, 'filter="url(#b4)"')
    with relief(p, 90, 0.5, 0.3):  # the far legs
        for x in (440, 640):
            bar(p, [(x, 700, 100), (x, 830, 80), (x - 12, 912, 78)], dk(c, 0.24))
    with relief(p, 260, 0.5, 0.4):
        body = fur(p, [(230, 600, 0), (330, 480, 0), (520, 510, 0), (660, 490, 0), (760, 560, 0), (780, 680, 4), (690, 770, 6), (520, 790, 12), (340, 800, 10), (240, 720, 8)], c, (300, 500),
                   [(ribbon([(x, 460, 10), (x + 14, 560, 26), (x - 4, 670, 4)]), stripe, 4) for x in (500, 580, 660, 736)] + [(oval(270, 700, 110, 130), CREAM, 10)])  # fmt: skip
    shade(p, body, 330, 560, 250, 80)
    leg(p, [(690, 640, 190), (706, 770, 110), (728, 840, 78), (706, 912, 88)], c, CREAM)
    leg(p, [(390, 660, 120), (372, 800, 88), (352, 912, 90)], c, CREAM)
    leg(p, [(300, 650, 120), (196, 730, 88), (150, 800, 88)], c, CREAM)
    p.path(ribbon([(190, 560, 20), (320, 606, 34), (460, 560, 20)]), '#5f8288')
    bell(p, 312, 626, 32)
    with p.group(tf='translate(330,350) rotate(-8)'):
        pointed_ear(p, (50, -130), (176, -280), (226, -30), c, PINK)
        pointed_ear(p, (-226, -30), (-186, -280), (-60, -130), c, PINK)
        with relief(p, 280, 0.5, 0.45):
            fur(p, [(0, -176, 0), (120, -150, 0), (216, -60, 0), (256, 50, 12), (220, 150, 26), (100, 212, 0), (-100, 212, 0), (-220, 150, 26), (-256, 50, 12), (-216, -60, 0), (-120, -150, 0)], c, (0, -10),
                [(ribbon([(x, -200, 20), (x * 0.8, -130, 24), (x * 0.6, -70, 3)]), stripe, 4) for x in (-76, 0, 76)] +
                [(ribbon([(s * 280, y, 22), (s * 200, y + 6, 18), (s * 160, y + 16, 2)]), stripe, 4) for s in (-1, 1) for y in (36, 90)] + [(oval(-10, 150, 130, 90), CREAM, 10)])  # fmt: skip
        eye(p, -118, 6, 44, '#8f9a58')
        eye(p, 100, 6, 44, '#8f9a58')
        nose(p, -10, 84, 25, '#b8766c')
        mouth(p, -10, 100, 34)
        whiskers(p, -10, 118, 220, '#f6ead4')


@painted
def horse(p):
    """somebody has tied a bow into its tail, and it is proud of it"""
    c, mane = '#d8a46c', '#6e4a3c'
    with relief(p, 80, 0.5, 0.45):
        for k, (x, y) in enumerate(((985, 640), (900, 740), (960, 710))):
            p.path(ribbon([(800, 330, 40), (890, 310, 90), (940, 450, 100), (x, y, 4)]), mix(mane, c, k * 0.12))
    for pts in ([(450, 500, 130), (456, 680, 80), (458, 780, 62), (450, 850, 62)], [(680, 470, 200), (650, 610, 120), (686, 700, 78), (656, 800, 62), (642, 850, 62)]):
        hoofed(p, pts, dk(c, 0.26), dk(c, 0.26))
    with relief(p, 260, 0.5, 0.4):
        body = fur(p, [(190, 150, 0), (290, 110, 0), (390, 190, 0), (480, 300, 0), (600, 330, 0), (740, 284, 0), (840, 350, 0), (860, 490, 0), (740, 580, 0), (600, 630, 0), (440, 640, 0), (300, 590, 0), (244, 490, 0), (240, 360, 0)], c, (200, 200))
    soft(p, ribbon([(700, 330, 4), (660, 470, 30), (700, 570, 6)]), '#5a3028', 0.3)
    hoofed(p, [(750, 430, 240), (780, 590, 136), (812, 690, 84), (784, 800, 64), (776, 850, 64)], c)
    hoofed(p, [(360, 520, 160), (236, 590, 92), (176, 630, 76), (226, 720, 60), (238, 756, 60)], c)
    for k in range(10):  # its mane
        t = k / 9
        x, y, long = 270 + 200 * t, 84 + 210 * t**0.9, 150 + 40 * math.sin(k * 2.3)
        with relief(p, 44, 0.5, 0.4):
            p.path(ribbon([(x - 24, y, 36), (x + 30, y + 14, 64), (x + 56, y + long * 0.5, 56), (x + 40, y + long * 0.85, 30), (x + 66, y + long * 1.15, 2)]), mix(mane, c, k % 3 * 0.12))
    horse_head(p, c, mane)
    bow(p, 872, 320, 74, '#a8584e')


def bow(p, x, y, w, c):
    with relief(p, w * 0.6, 0.5, 0.45):
        for s in (-1, 1):
            p.path(ribbon([(x, y, w * 0.3), (x + s * w * 0.3, y + w * 0.6, w * 0.4), (x + s * w * 0.5, y + w * 1.2, w * 0.34)]), dk(c, 0.1))
            p.path(ribbon([(x, y, w * 0.2), (x + s * w * 0.6, y - w * 0.2, w * 0.9), (x + s * w, y - w * 0.2, w * 0.7)]), c)
        p.path(oval(x, y, w * 0.26, w * 0.28), lt(c, 0.1))


def hoofed(p, points, c, sock=CREAM, hoof='#6a5650'):
    """a leg that ends in a hoof"""
    (u, v, _), (x, y, w) = points[-2:]
    way = math.hypot(x - u, y - v)
    a, b = (x - u) / way * w, (y - v) / way * w
    with relief(p, 50, 0.5, 0.4):
        p.path(ribbon([(x - a * 0.1, y - b * 0.1, w * 0.98), (x + a * 0.3, y + b * 0.3, w * 1.16), (x + a * 0.76, y + b * 0.76, w * 1.3)]), hoof)
    leg(p, points, c, sock, n=0)


def horse_head(p, c, mane):
    d = smooth([(290, 96), (200, 110), (130, 230), (60, 340), (60, 410), (120, 436), (190, 390), (270, 330), (340, 270), (360, 170)], True)
    pointed_ear(p, (226, 120), (236, -6), (304, 110), dk(c, 0.1), '#8a5a48')
    with relief(p, 180, 0.5, 0.45):
        p.path(d, c)
        with p.group(clip=d):
            p.path(ribbon([(200, 90, 60), (130, 240, 76), (80, 330, 70)]), CREAM, 'filter="url(#b4)"')
            p.path(oval(80, 400, 76, 60), mix(c, '#e0c4b0', 0.6), 'filter="url(#b10)"')
    soft(p, ribbon([(330, 190, 4), (320, 290, 20), (250, 330, 4)]), '#5a3028', 0.4)
    eye(p, 206, 214, 34, '#6a4630')
    p.path(oval(86, 370, 12, 16), '#5a3a34', 'transform="rotate(30 86 370)" filter="url(#b2)"')
    p.path(ribbon([(70, 416, 3), (120, 406, 9), (160, 380, 3)]), '#5a3a34')
    with relief(p, 50, 0.5, 0.4):
        for u, v in ((150, 180), (190, 170), (230, 150)):
            p.path(ribbon([(290, 80, 50), (230, 80, 56), (u, v, 3)]), mane)


@painted
def cow(p):
    """cleans its nose from below; one of its patches is a heart"""
    c, ink = '#ece3d4', '#4e4448'
    with relief(p, 40, 0.5, 0.4, COLD):
        p.path(limb([(890, 380, 40), (960, 440, 30), (960, 620, 26)]), c)
        p.path(ribbon([(960, 600, 24), (966, 680, 60), (950, 750, 4)]), ink)
    for x in (440, 740):
        hoofed(p, [(x, 640, 120), (x, 780, 84), (x, 850, 78)], dk(c, 0.2), dk(c, 0.2))
    with relief(p, 60, 0.45, 0.4):
        p.path(oval(680, 716, 84, 64), PINK)
        for x in (650, 710):
            bar(p, [(x, 760, 26), (x, 790, 24)], PINK)
    heart = 'M610 560C500 480 500 380 560 380C600 380 610 410 614 430C622 400 640 376 680 384C740 400 710 500 610 560Z'
    with relief(p, 330, 0.5, 0.4, COLD):
        body = fur(p, [(300, 400, 0), (460, 330, 0), (640, 340, 0), (840, 320, 0), (920, 400, 0), (930, 560, 0), (880, 690, 0), (720, 720, 0), (500, 740, 0), (330, 700, 0), (250, 560, 0)], c, (300, 400),
                   [(smooth([(780, 280), (960, 280), (960, 520), (880, 600), (810, 500), (760, 420)], True), ink, 4), (heart, ink, 2),
                    (smooth([(430, 640), (520, 620), (560, 700), (520, 780), (410, 780)], True), ink, 4)])  # fmt: skip
    shade(p, body, 330, 520, 210, 150, COLD)
    hoofed(p, [(850, 560, 190), (850, 740, 100), (846, 850, 84)], c, c)
    hoofed(p, [(340, 620, 150), (330, 770, 96), (326, 850, 84)], c, c)
    with p.group(tf='translate(304,370) rotate(-6)'):
        cow_head(p, c, ink)


def cow_head(p, c, ink):
    for s in (-1, 1):
        with relief(p, 40, 0.5, 0.5):
            p.path(ribbon([(s * 80, -160, 50), (s * 130, -210, 44), (s * 124, -280, 6)]), '#cdb48e')
        with relief(p, 60, 0.5, 0.4):
            p.path(ribbon([(s * 110, -110, 50), (s * 200, -110, 100), (s * 290, -60, 6)]), ink)
        p.path(ribbon([(s * 130, -100, 10), (s * 200, -96, 50), (s * 260, -70, 2)]), PINK, 'filter="url(#b4)"')
    with relief(p, 270, 0.5, 0.45, COLD):
        fur(p, [(0, -196, 14), (110, -176, 8), (160, -60, 0), (136, 80, 0), (130, 200, 0), (0, 250, 0), (-130, 200, 0), (-136, 80, 0), (-160, -60, 0), (-110, -176, 8)], c, (0, -200),
            [(smooth([(30, -220), (220, -220), (200, 60), (90, 60), (50, -60)], True), ink, 4), (smooth([(-40, -220), (-220, -220), (-200, 40), (-100, 50), (-60, -60)], True), ink, 4)])  # fmt: skip
    with relief(p, 170, 0.4, 0.45):
        p.path(smooth([(-110, 100), (0, 70), (110, 100), (158, 180), (110, 246), (0, 256), (-110, 246), (-158, 180)], True), PINK)
    for s in (-1, 1):
        eye(p, s * 92, -20, 36, '#7a5238', 0.94)
        p.path(oval(s * 70, 146, 20, 25), '#6a4640', f'transform="rotate({s*24} {s*70} 146)" filter="url(#b2)"')
    p.path(ribbon([(-110, 214, 3), (0, 230, 11), (110, 208, 3)]), '#7a4c46')
    with relief(p, 44, 0.45, 0.4):
        p.path(limb([(40, 222, 50), (86, 216, 58), (92, 168, 50), (80, 150, 40)]), '#b8706c')


@painted
def rabbit(p):
    """one ear has heard something"""
    c = '#e2dacd'
    with relief(p, 130, 0.45, 0.45, COLD):
        fur(p, [(760, 760, 14), (830, 700, 22), (900, 760, 22), (890, 850, 22), (800, 880, 14), (750, 830, 10)], '#f4ecde', (760, 800), n=30)
    with relief(p, 330, 0.5, 0.4, COLD):
        body = fur(p, [(330, 520, 0), (480, 500, 0), (640, 560, 0), (770, 680, 6), (810, 830, 8), (730, 940, 4), (400, 950, 0), (290, 860, 8), (270, 680, 10)], c, (400, 400), [(oval(350, 740, 90, 170), '#f4ecde', 24)])
    shade(p, body, 420, 590, 230, 80, COLD)
    leg(p, [(640, 780, 230), (650, 880, 130), (560, 914, 80), (500, 918, 74)], c, n=2)
    for x in (440, 330):
        leg(p, [(x + 16, 700, 90), (x, 820, 70), (x - 10, 916, 72)], c)
    with p.group(tf='translate(380,420) rotate(-5)'):
        with relief(p, 90, 0.5, 0.45, COLD):
            p.path(limb([(-50, -120, 70), (-66, -240, 104), (-50, -360, 70)]), c)
        p.path(ribbon([(-52, -140, 20), (-62, -240, 56), (-52, -360, 12)]), PINK, 'filter="url(#b4)"')
        with relief(p, 90, 0.5, 0.45, COLD):
            p.path(limb([(90, -110, 76), (130, -210, 104), (176, -274, 90)]), c)
        with relief(p, 90, 0.5, 0.45, COLD):  # it folds
            p.path(smooth([(120, -290), (180, -330), (250, -290), (296, -200), (290, -110), (250, -80), (200, -130), (150, -220)], True), lt(c, 0.12))
        with relief(p, 280, 0.5, 0.45, COLD):
            fur(p, [(0, -170, 0), (110, -140, 0), (190, -50, 0), (230, 60, 14), (190, 150, 22), (70, 200, 0), (-80, 200, 0), (-190, 150, 22), (-226, 60, 14), (-190, -50, 0), (-110, -140, 0)], c, (0, -20), [(oval(-16, 120, 120, 90), '#f6eee2', 10)])
        eye(p, -116, -6, 40, '#6a4a38')
        eye(p, 90, -6, 40, '#6a4a38')
        nose(p, -14, 66, 25, '#c08078')
        mouth(p, -14, 82, 32, '#7a5a54')
        whiskers(p, -14, 100, 210, '#9a8c84')


# ================================================================ birds
def quills(p, feathers, c, size=50):
    """long feathers, the first lies lowest, each as points with widths"""
    for k, pts in enumerate(feathers):
        with relief(p, size, 0.5, 0.35):
            p.path(limb(pts), mix(c, dk(c, 0.4), k % 2 * 0.2))
        p.path(ribbon([(x, y, w) for (x, y, _), w in zip(pts, (6, 5, 1))]), lt(c, 0.5), 'opacity=".35"')


def down(p, d, area, c, size=34, op=0.3):
    """the edges of small round feathers within d, here and there; area: left, top, right, bottom"""
    x0, y0, x1, y1 = area
    rows = ''
    for k in range(int((y1 - y0) / size)):
        for n in range(int((x1 - x0) / size) + 1):
            if p.r.random() < 0.5:
                w = size * p.r.uniform(0.6, 1)
                rows += f'M{x0+(n+k%2*.5)*size+p.r.gauss(0, 5):.0f} {y0+k*size+p.r.gauss(0, 5):.0f}q{w*.5:.0f} {w*.8:.0f} {w:.0f} 0'
    with p.group(clip=d):
        p.line(rows, dk(c, 0.5), 6, op, 'filter="url(#b2)"')
        p.line(rows, lt(c, 0.7), 6, op, 'filter="url(#b2)" transform="translate(0,8)"')


def wing(p, x, y, s, c, turn=0, tips=None):
    """folded, from its shoulder at x, y to the right; 400 long before it is scaled. tips: the colour of its long feathers"""
    tips = tips or dk(c, 0.2)
    with p.group(tf=f'translate({x},{y}) scale({s}) rotate({turn})'):
        quills(p, [[(60, 60 - k * 8, 50), (220, 110 - k * 26, 68), (350 + k * 22, 130 - k * 36, 22)] for k in range(5)], tips)
        quills(p, [[(40, 50 - k * 12, 50), (150, 90 - k * 28, 70), (246 + k * 20, 100 - k * 36, 28)] for k in range(4)], mix(c, tips, 0.4))
        d = smooth([(-40, 20), (0, -70), (110, -90), (160, -40), (140, 40), (80, 90), (0, 96)], True)
        with relief(p, 110, 0.45, 0.45):
            p.path(d, c)
            for k in range(5):
                p.path(limb([(60, 50 - k * 28, 60), (120, 66 - k * 34, 60), (176 + (2 - abs(k - 2)) * 16, 76 - k * 40, 36)]), c)
        down(p, d, (-60, -100, 180, 110), c, 44)


def claw(p, points, c, w=26, toe=64):
    """a bird's leg down to its foot, with three toes forward (to the left) and one back"""
    (x, y) = points[-1]
    with relief(p, 30, 0.5, 0.45):
        bar(p, [(u, v, w) for u, v in points], c)
        for u, v in ((-1, 0), (-0.8, 0.3), (0.2, 0.34), (0.7, 0.05)):
            bar(p, [(x, y, w), (x + u * toe, y + v * toe, w * 0.8)], c)


def beak(p, x, y, long, high, c, gape=0, turn=0):
    """from its root to the left"""
    with p.group(tf=f'translate({x},{y}) rotate({turn})'):
        if gape:
            p.path(f'M4 0L{-long*.7:.0f} {high*.2:.0f}L{-long*.5:.0f} {high*.3+gape*.8:.0f}L0 {high*.5:.0f}Z', '#8a4a44')
        with relief(p, high * 0.8, 0.5, 0.45):
            p.path(f'M0 {high*.16:.0f}Q{-long*.3:.0f} {high*.2+gape*.5:.0f} {-long*.72:.0f} {high*.34+gape:.0f}Q{-long*.3:.0f} {high*.5+gape*.9:.0f} 6 {high*.6:.0f}Q24 {high*.4:.0f} 0 {high*.16:.0f}Z', dk(c, 0.16))
            p.path(f'M8 {-high*.5:.0f}Q{-long*.6:.0f} {-high*.44:.0f} {-long} {high*.26:.0f}Q{-long*.5:.0f} {high*.2:.0f} 10 {high*.24:.0f}Q36 {-high*.12:.0f} 8 {-high*.5:.0f}Z', c)


def comb(p, x, y, s, c):
    """of a hen: x, y on the top of her head"""
    with relief(p, 70 * s, 0.5, 0.45):
        for k, (a, long) in enumerate(((-2.5, 70), (-2, 110), (-1.4, 124), (-0.9, 120), (-0.3, 100))):
            u = x + (k - 2) * 26 * s
            p.path(limb([(u, y + 24 * s, 80 * s), (u + math.cos(a) * long * 0.5 * s, y + math.sin(a) * long * 0.6 * s, 64 * s), (u + math.cos(a) * long * s, y + math.sin(a) * long * s, 24 * s)]), c)


@painted
def rooster(p):
    """it is noon, but it crows"""
    c, red, gold = '#b06c48', '#c2524a', '#dcaa58'
    green = ('#3f6a5a', '#4e7c66', '#36584e', '#5a8a70', '#446e5c')
    for k, tone in enumerate(green):
        with relief(p, 60, 0.5, 0.45):
            p.path(ribbon([(660, 600, 50), (740 + k * 20, 360 + k * 44, 96), (850 + k * 14, 250 + k * 76, 90), (930 - k * 6, 330 + k * 84, 50), (936 - k * 16, 420 + k * 80, 4)]), tone)
    claw(p, [(560, 780), (590, 860), (560, 940)], gold)
    claw(p, [(440, 790), (350, 830), (330, 900)], gold, toe=56)
    with relief(p, 280, 0.5, 0.4):
        body = fur(p, [(240, 380, 0), (400, 360, 0), (540, 480, 0), (700, 500, 0), (720, 620, 10), (640, 760, 14), (500, 830, 12), (350, 790, 8), (250, 660, 4), (220, 520, 0)], c, (300, 300))
    down(p, body, (200, 560, 720, 840), c, 44)
    wing(p, 420, 610, 0.8, '#b87a52', 4, '#6a4a40')
    with relief(p, 150, 0.5, 0.4):  # its collar
        for k in range(9):
            p.path(ribbon([(320 + k * 8, 250, 50), (250 + k * 30, 400, 66), (206 + k * 44, 560 - abs(k - 4) * 8 + k % 2 * 24, 4)]), mix(gold, '#b8743c', k % 2 * 0.4))
    comb(p, 336, 142, 1, red)
    with relief(p, 60, 0.5, 0.45):
        p.path(limb([(256, 300, 50), (250, 370, 66)]) + limb([(300, 310, 46), (310, 370, 56)]), red)
    with relief(p, 150, 0.5, 0.45):
        p.path(oval(320, 220, 106, 100), gold)
    with p.group(clip=oval(320, 220, 106, 100)):
        p.path(oval(270, 226, 60, 50), red, 'filter="url(#b4)"')
    beak(p, 230, 210, 120, 80, '#d8b060', 46, 24)
    eye(p, 296, 208, 26, '#a8743c', 0.6)


@painted
def chicken(p):
    """has made herself comfortable, and stays"""
    c, red, ink = '#efe5d4', '#b8564c', '#5a5054'
    with relief(p, 80, 0.5, 0.4):
        for k in range(5):
            p.path(limb([(760, 640, 70), (850, 470 + k * 40, 90), (930 - k * 4, 380 + k * 62, 60)]), mix(ink, c, k % 2 * 0.12))
    with relief(p, 360, 0.5, 0.4, COLD):
        body = fur(p, [(260, 330, 0), (420, 330, 0), (520, 450, 0), (660, 490, 0), (840, 480, 0), (900, 620, 12), (880, 790, 18), (760, 900, 16), (480, 930, 14), (230, 890, 16), (120, 740, 12), (140, 560, 4)], c, (400, 300))
    down(p, body, (130, 560, 900, 920), c, 54, 0.22)
    wing(p, 470, 660, 1, lt(c, 0.1), 2, '#cfc2b4')
    soft(p, ribbon([(200, 560, 10), (330, 620, 50), (470, 540, 10)]), COLD, 0.2)
    for k in range(11):  # dark stripes in her collar
        x, u = 236 + k * 20, 170 + k * 33
        p.path(ribbon([(x, 330, 5), ((x + u) / 2 - 10, 440, 24), (u, 560 - abs(k - 5) * 12 + k % 2 * 20, 2)]), ink, 'opacity=".85"')
    comb(p, 320, 190, 0.9, red)
    with relief(p, 180, 0.45, 0.45, COLD):
        p.path(oval(320, 280, 130, 122), c)
    with relief(p, 50, 0.5, 0.45):
        p.path(limb([(246, 350, 50), (236, 420, 66)]), red)
    with p.group(clip=oval(320, 280, 130, 122)):
        p.path(oval(262, 286, 68, 54), red, 'filter="url(#b4)"')
    beak(p, 212, 290, 100, 74, '#d0a050', 0, -6)
    eye(p, 288, 264, 30, '#a8743c', 0.66)


@painted
def ewe(p):
    """needs the shears: it sees only with one eye"""
    wool, face = '#efe6d6', '#96877f'
    for x, y, c in ((440, 870, dk(face, 0.3)), (730, 870, dk(face, 0.3)), (350, 900, face), (640, 906, face)):
        with relief(p, 60, 0.5, 0.4):
            bar(p, [(x, 700, 86), (x, y, 74)], c)
            bar(p, [(x, y + 26, 76), (x - 6, y + 34, 76)], '#5a4a48')
    fleece(p, 550, 500, 310, 276, 78, wool)
    with p.group(tf='translate(306,356) rotate(-6) scale(1.1)'):
        soft(p, oval(20, 60, 150, 170), COLD, 0.3, 24)
        for s in (-1, 1):
            with relief(p, 60, 0.5, 0.4):
                p.path(ribbon([(s * 90, -40, 50), (s * 170, -10, 86), (s * 230, 60, 8)]), face)
        with relief(p, 220, 0.5, 0.45):
            p.path(smooth([(-120, -110), (0, -150), (120, -110), (126, 20), (90, 150), (0, 190), (-90, 150), (-126, 20)], True), face)
        eye(p, -70, 6, 34, '#a87a44')
        nose(p, 0, 110, 34, '#54444a')
        mouth(p, 0, 130, 30, '#54444a')
        fleece(p, 24, -130, 110, 50, 50, wool)
        fleece(p, 84, -36, 20, 30, 40, wool)


def fleece(p, x, y, rx, ry, r, c):
    """wool within an oval, in curls as large as r"""
    n = round((rx + ry) * 3.1 / r / 1.1)
    rim = [(x + math.cos(k * 2 * math.pi / n) * rx, y + math.sin(k * 2 * math.pi / n) * ry) for k in range(n)]
    curl = p.rad((0, lt(c, 0.5)), (0.55, c), (0.86, mix(c, '#a89890', 0.5)), (1, mix(c, '#a89890', 0.5) + '/0'), at=(0.4, 0.34, 0.64))
    with relief(p, ry * 1.3, 0.45, 0.35, COLD):
        p.path(oval(x, y, rx, ry) + ''.join(oval(u, v, r * 0.9, r * 0.9) for u, v in rim), c)
        for k in range(4, 0, -1):
            t = k / 4
            for u, v in rim[:: 1 if k > 2 else 2]:
                w = r * p.r.uniform(0.7, 0.95)
                p.path(oval(x + (u - x) * t + p.r.gauss(0, r * 0.14), y + (v - y) * t + p.r.gauss(0, r * 0.14), w, w), curl)


@painted
def turkey(p):
    """counts the days until the feast, and puffs itself up"""
    c, red, blue = '#8c624e', '#b8524a', '#8fa8b6'
    for row, (r, w, tone) in enumerate(((410, 130, '#e2cfae'), (372, 124, '#6a4a42'), (330, 116, '#b08664'), (280, 110, '#54403e'))):
        with relief(p, 60, 0.5, 0.4):
            for k in range(12):
                a = -2.75 + k * 0.27
                x, y = 560 + math.cos(a) * r * 0.93, 520 + math.sin(a) * r
                p.path(limb([(560, 520, 60), (x, y, w)]), mix(tone, dk(tone, 0.4), k % 2 * 0.16))
    for x, y in ((470, 900), (600, 880)):
        claw(p, [(x + 20, 780), (x, y)], '#a08a84', 30, 70)
    with relief(p, 90, 0.5, 0.45):
        p.path(limb([(310, 520, 200), (280, 360, 124), (256, 230, 104)]), blue)
    with relief(p, 330, 0.5, 0.4):
        body = fur(p, [(220, 400, 0), (280, 420, 0), (360, 390, 0), (560, 440, 0), (720, 480, 4), (780, 600, 10), (700, 760, 14), (520, 840, 14), (330, 800, 10), (220, 660, 4), (210, 500, 0)], c, (300, 300))
    down(p, body, (210, 460, 780, 840), c, 54)
    wing(p, 480, 620, 0.86, '#8f6c58', 6, '#d8c4a6')
    with relief(p, 90, 0.5, 0.45):
        p.path(oval(240, 210, 92, 86), blue)
    with relief(p, 50, 0.5, 0.45):
        p.path(limb([(190, 260, 56), (170, 350, 70), (190, 440, 64), (230, 510, 40)]) + limb([(250, 330, 40), (262, 430, 56)]), red)
    beak(p, 164, 224, 92, 66, '#c8a878', 0, -14)
    with relief(p, 34, 0.5, 0.45):
        p.path(limb([(190, 160, 30), (130, 210, 34), (110, 300, 40)]), red)
    eye(p, 226, 194, 28, '#7a5238', 0.7)


@painted
def goose(p):
    """on its way to church"""
    c, foot = '#ece5d8', '#cf8a52'
    claw(p, [(600, 780), (630, 860), (600, 950)], foot, 38, 84)
    claw(p, [(480, 790), (450, 850), (400, 930)], foot, 38, 84)
    with relief(p, 260, 0.5, 0.4, COLD):
        body = fur(p, [(252, 190, 0), (330, 100, 0), (404, 190, 0), (392, 330, 0), (420, 450, 0), (540, 510, 0), (700, 530, 0), (890, 440, 8), (880, 590, 10), (780, 730, 10), (620, 820, 10), (440, 810, 8), (310, 710, 4), (264, 580, 0), (268, 440, 0), (276, 320, 0)], c, (330, 0))
    down(p, body, (280, 640, 880, 830), c, 54, 0.22)
    wing(p, 490, 620, 0.94, lt(c, 0.1), -8, '#d2c8bc')
    with relief(p, 150, 0.4, 0.4, COLD):
        p.path(smooth([(190, 160), (270, 76), (370, 80), (416, 170), (380, 260), (280, 264), (200, 226)], True), c)
    beak(p, 214, 180, 124, 104, foot)
    eye(p, 292, 152, 27, '#5a6a78')
    scarf(p, 336, 376, 84, '#6f8ea0')


def scarf(p, x, y, w, c):
    """a ribbon around a neck, with its knot in front"""
    with relief(p, w * 0.5, 0.5, 0.45):
        p.path(ribbon([(x - w * 0.72, y - w * 0.1, w * 0.36), (x, y + w * 0.2, w * 0.42), (x + w * 0.72, y - w * 0.1, w * 0.36)]), c)
    bow(p, x - w * 0.2, y + w * 0.2, w * 0.9, c)


@painted
def hatching_chick(p):
    """keeps its hat on for now"""
    c, shell = '#e6c060', '#eee4d4'
    rim = [(170, 600), (250, 690), (330, 600), (420, 700), (500, 610), (590, 700), (670, 600), (760, 690), (830, 600)]
    for s in (-1, 1):
        with relief(p, 90, 0.5, 0.45):
            fur(p, [(500 + s * 250, 470, 0), (500 + s * 380, 480, 10), (500 + s * 470, 560, 22), (500 + s * 390, 620, 14), (500 + s * 260, 620, 0)][:: s], c, (500, 500), n=30)
    with relief(p, 330, 0.5, 0.45):
        body = fur(p, [(500, 150, 0), (660, 190, 8), (760, 330, 14), (790, 500, 14), (780, 700, 0), (220, 700, 0), (210, 500, 14), (240, 330, 14), (340, 190, 8)], c, (500, 400))
    soft(p, oval(360, 460, 50, 36), '#d08a5c', 0.4)
    soft(p, oval(640, 460, 50, 36), '#d08a5c', 0.4)
    eye(p, 390, 370, 42, '#6a4a34')
    eye(p, 610, 370, 42, '#6a4a34')
    with relief(p, 50, 0.5, 0.45):
        p.path('M440 440Q500 400 560 440Q540 500 500 520Q460 500 440 440Z', '#cf8a4c')
    p.path(ribbon([(446, 444, 3), (500, 462, 9), (554, 444, 3)]), '#8a5434')
    shade(p, body, 500, 660, 300, 40, '#8a5a34')
    with relief(p, 360, 0.5, 0.45, COLD):
        p.path(poly(rim, False) + 'C840 800 700 940 500 940C300 940 160 800 170 600Z', shell)
    for x, y, r in ((320, 780, 13), (400, 850, 9), (600, 780, 11), (680, 830, 14), (540, 880, 8), (720, 730, 9), (270, 720, 8)):
        p.path(oval(x, y, r, r * 0.9), '#b09a84', 'filter="url(#b2)" opacity=".6"')
    hat = 'M-190 30C-180 -90 -90 -146 0 -146C90 -146 180 -90 190 30L130 -20L70 50L0 -16L-64 56L-126 -14Z'
    with p.group(tf='translate(556,206) rotate(16)'):
        soft(p, hat, '#8a5a34', 0.4, 10)
        with relief(p, 170, 0.5, 0.45, COLD):
            p.path(hat, shell)


def songbird(p, c, belly, far, tail=0):
    """sits on two thin legs and looks to the left; tail: how far it is raised"""
    for x in (440, 520):
        claw(p, [(x + 10, 700), (x, 780), (x - 20, 850)], '#a07a5c', 24, 56)
    quills(p, [[(640, 560, 90), (790, 470 + k * 22 - tail * 0.5, 90), (910 + k % 2 * 14, 380 + k * 40 - tail, 44)] for k in range(4)], far)
    with relief(p, 330, 0.5, 0.4):
        body = fur(p, [(280, 150, 0), (390, 196, 0), (460, 310, 0), (600, 430, 0), (740, 490, 0), (740, 620, 8), (600, 720, 10), (430, 740, 8), (270, 680, 4), (170, 550, 0), (140, 410, 0), (140, 280, 0), (186, 188, 0)], c, (200, 200), belly)
    down(p, body, (150, 420, 560, 740), c, 44, 0.16)
    wing(p, 400, 520, 0.98, mix(c, far, 0.3), 6, far)


@painted
def bird(p):
    """sings, and means it"""
    c = '#5a9fc2'
    songbird(p, c, [(smooth([(130, 420), (220, 400), (330, 470), (400, 640), (480, 760), (240, 760), (120, 600)], True), '#ead8bc', 24)], '#3f7696', 30)
    beak(p, 176, 290, 110, 66, '#cf9a5a', 56, 22)
    eye(p, 262, 276, 36, '#5a4030')


@painted
def black_bird(p):
    """was up first, and has something to show for it"""
    c, worm = '#4c474e', '#cf938a'
    songbird(p, c, [], '#3e3a42', -110)
    with relief(p, 34, 0.5, 0.45):
        p.path(limb([(70, 310, 28), (16, 350, 36), (46, 420, 36), (20, 480, 28)]), worm)
        p.path(limb([(70, 320, 28), (104, 380, 36), (86, 430, 28)]), worm)
    beak(p, 160, 306, 124, 66, '#d8994c', 0, -6)
    p.path(oval(252, 276, 50, 50), '#d8994c')
    eye(p, 252, 276, 36, '#5a4030')


@painted
def owl(p):
    """it is day: one eye has to do"""
    c, pale, dark = '#a0714e', '#ecca98', '#6a4838'
    for s in (-1, 1):
        with relief(p, 60, 0.5, 0.45):
            for k in (-1, 0, 1):
                bar(p, [(500 + s * 100 + k * 44, 900, 50), (500 + s * 104 + k * 54, 940, 44)], '#cf9f5c')
    with relief(p, 360, 0.5, 0.4):
        body = fur(p, [(330, 280, 0), (670, 280, 0), (790, 460, 0), (810, 680, 8), (720, 860, 12), (500, 920, 12), (280, 860, 12), (190, 680, 8), (210, 460, 0)], c, (500, 200), [(oval(500, 690, 210, 230), pale, 10)])
    for row in range(5):  # the feathers of its breast
        for k in range(-2, 3):
            x, y = 500 + k * 76 + row % 2 * 38 - 19, 540 + row * 66
            if (x - 500) ** 2 / 200**2 + (y - 690) ** 2 / 210**2 < 1:
                p.path(ribbon([(x - 26, y, 3), (x, y + 24, 13), (x + 26, y, 3)]), c, 'opacity=".8"')
    for s in (-1, 1):
        with p.group(tf=f'translate({500+s*262},470) scale({s},1) rotate(94)'):
            quills(p, [[(60, 50 - k * 18, 60), (260, 66 - k * 24, 66), (430 - k * 20, 80 - k * 26, 24)] for k in range(5)], mix(c, dark, 0.5))
            d = smooth([(-50, 10), (0, -60), (130, -74), (270, -50), (310, 10), (220, 60), (100, 84), (0, 80)], True)
            with relief(p, 130, 0.45, 0.4):
                p.path(d, c)
            down(p, d, (-40, -80, 310, 90), c, 46, 0.25)
    with p.group(tf='translate(500,290) rotate(-6)'):
        owl_head(p, c, pale, dark)


def owl_head(p, c, pale, dark):
    with relief(p, 90, 0.5, 0.45):
        for s in (-1, 1):
            p.path(ribbon([(s * 90, -110, 120), (s * 190, -170, 100), (s * 246, -250, 5)]), dark)
    with relief(p, 300, 0.5, 0.45):
        fur(p, [(0, -180, 0), (160, -180, 0), (260, -90, 6), (280, 50, 12), (200, 180, 12), (0, 230, 10), (-200, 180, 12), (-280, 50, 12), (-260, -90, 6), (-160, -180, 0)], c, (0, 0))
    for s in (-1, 1):
        with relief(p, 120, 0.35, 0.4):
            fur(p, [(s * 120 + math.cos(a) * 122, 10 + math.sin(a) * 122, 10) for a in (k * math.pi / 5 for k in range(10))], pale, (s * 120, 10), n=50, size=40)
    p.path(ribbon([(-240, -150, 6), (-110, -110, 44), (0, 20, 36)]) + ribbon([(240, -150, 6), (110, -110, 44), (0, 20, 36)]), dark, 'filter="url(#b2)"')
    eye(p, -116, 14, 64, '#d09a44')
    eye(p, 116, 14, 64, '#d09a44', 0.5)
    with relief(p, 60, 0.5, 0.45):
        p.path('M-36 40Q0 10 36 40Q30 110 0 140Q-30 110 -36 40Z', '#cfa058')


@painted
def swan(p):
    """knows how it looks"""
    c = '#e9e6de'
    with relief(p, 90, 0.5, 0.4, COLD):
        for k in range(3):
            p.path(ribbon([(760, 700, 90), (880, 620 + k * 40, 100), (975, 500 + k * 70, 6)]), mix(c, '#c4c0c0', k * 0.2))
    with relief(p, 300, 0.5, 0.4, COLD):
        neck = [(300, 700, 230), (180, 560, 130), (200, 420, 100), (290, 300, 92), (300, 200, 92), (220, 140, 96)]
        p.path(limb(neck), c)
        body = fur(p, [(120, 640, 0), (200, 560, 0), (400, 560, 0), (640, 600, 0), (840, 640, 0), (850, 780, 6), (740, 880, 6), (500, 910, 4), (260, 890, 4), (130, 800, 0)], c, (200, 600))
    down(p, body, (130, 700, 840, 910), c, 54, 0.2)
    for k in range(6):  # wings, raised like sails
        with relief(p, 80, 0.45, 0.4, COLD):
            p.path(ribbon([(380 + k * 14, 740, 60), (560 + k * 20, 560 + k * 36, 130), (740 + k * 24, 420 + k * 56, 100), (860 + k * 10, 350 + k * 66, 6)]), mix(lt(c, 0.3), '#cfc8c4', k % 2 * 0.3))
    d = smooth([(300, 720), (360, 600), (480, 530), (620, 560), (620, 700), (500, 800), (360, 810)], True)
    with relief(p, 160, 0.45, 0.45, COLD):
        p.path(d, lt(c, 0.2))
    down(p, d, (300, 540, 640, 810), c, 50, 0.25)
    with relief(p, 130, 0.4, 0.4, COLD):
        p.path(smooth([(130, 160), (200, 84), (300, 100), (340, 180), (280, 236), (180, 230)], True), c)
    beak(p, 160, 180, 130, 80, '#cf8a5c', 0, -24)
    p.path(smooth([(120, 150), (176, 126), (210, 160), (170, 200), (130, 190)], True), '#4c464c', 'filter="url(#b2)"')
    eye(p, 222, 150, 20, '#4a3a34')


@painted
def eagle(p):
    """has seen something down there"""
    c, dark, white, yellow = '#7f6150', '#5e4840', '#eee4d2', '#d0a050'
    eagle_wing(p, [(430, 520), (310, 350), (250, 180)], (210, -60), dk(c, 0.14), dk(dark, 0.1))
    quills(p, [[(590, 700, 60), (680 + k * 14, 800 - k * 24, 80), (770 + k * 22, 890 - k * 48, 40)] for k in range(4)], white)
    for x, y in ((380, 880), (520, 930)):
        with relief(p, 70, 0.5, 0.4):
            p.path(limb([(x + 70, y - 220, 130), (x + 10, y - 90, 76)]), c)
        claw(p, [(x + 8, y - 80), (x, y - 20)], yellow, 36, 60)
    with relief(p, 240, 0.5, 0.4):
        body = fur(p, [(300, 460, 0), (440, 410, 0), (560, 470, 0), (660, 600, 0), (660, 740, 12), (530, 790, 14), (390, 720, 12), (300, 600, 8)], c, (300, 300))
    down(p, body, (280, 480, 680, 790), c, 50, 0.3)
    eagle_wing(p, [(470, 550), (610, 350), (800, 240)], (110, 250), c, dark)
    with relief(p, 170, 0.45, 0.45, COLD):
        fur(p, [(200, 430, 0), (262, 356, 0), (360, 360, 0), (436, 440, 16), (434, 540, 34), (360, 610, 40), (286, 580, 30), (222, 540, 10), (184, 490, 0)], white, (200, 400), n=60)
    with relief(p, 60, 0.5, 0.45):
        p.path(smooth([(232, 450), (160, 456), (104, 508), (106, 590), (136, 572), (166, 544), (232, 528)], True), yellow)
    p.path(ribbon([(160, 542, 3), (200, 520, 8), (246, 512, 3)]), '#8a5c34')
    eye(p, 268, 452, 25, '#c08a3c', 0.66)


def eagle_wing(p, bone, hang, c, dark):
    """spread: bone goes from the shoulder to the tip; hang: where its feathers point to"""
    _, (x1, y1), (x2, y2) = bone
    line = curve(bone, 4)[1:]
    for reach, tone in ((1, dark), (0.6, mix(c, dark, 0.4))):
        feathers = []
        for k, (x, y) in enumerate(line[::-1]):
            out = 0.5 * (1 - k / len(line)) ** 2  # the last ones point along the wing
            u, v = (hang[0] * (1 - out * 0.7) + (x2 - x1) * out) * reach, (hang[1] * (1 - out * 0.7) + (y2 - y1) * out) * reach
            feathers.append([(x, y, 50), (x + u * 0.6, y + v * 0.55, 92), (x + u, y + v, 34)])
        quills(p, feathers, tone, 60)
    d = limb([(*q, w) for q, w in zip(bone, (150, 116, 50))])
    with relief(p, 80, 0.5, 0.45):
        p.path(d, c)
    down(p, d, (200, 150, 860, 600), c, 44)


@painted
def duck(p):
    """a drake; one curl of his tail is his pride"""
    c, green, foot = '#b5a696', '#4e7e66', '#cf8a52'
    claw(p, [(580, 800), (590, 870), (560, 940)], foot, 36, 80)
    claw(p, [(440, 800), (420, 870), (380, 930)], foot, 36, 80)
    with relief(p, 50, 0.5, 0.4):
        p.path(limb([(700, 590, 60), (840, 530, 46), (870, 460, 38), (820, 446, 30)]), '#4c474e')
        p.path(ribbon([(740, 620, 110), (820, 590, 100), (880, 566, 10)]), '#e4d9ca')
    with relief(p, 310, 0.5, 0.4):
        body = fur(p, [(240, 500, 0), (400, 480, 0), (560, 500, 0), (720, 540, 0), (810, 590, 0), (770, 730, 8), (640, 820, 10), (430, 830, 8), (270, 760, 4), (200, 630, 0)], c, (300, 400),
                   [(smooth([(160, 420), (420, 440), (440, 600), (380, 760), (260, 840), (140, 700)], True), '#86584a', 10)])  # fmt: skip
    down(p, body, (200, 540, 840, 830), c, 50, 0.25)
    wing(p, 470, 620, 0.92, '#9a8270', 2, '#6c5a54')
    p.path(ribbon([(590, 700, 10), (660, 690, 50), (730, 660, 10)]), '#5a7a9c', 'filter="url(#b2)"')
    with relief(p, 120, 0.5, 0.4):
        p.path(limb([(350, 520, 190), (340, 420, 140), (330, 330, 130)]), green)
    p.path(ribbon([(254, 500, 34), (344, 528, 44), (446, 498, 34)]), CREAM)
    with relief(p, 200, 0.5, 0.45):
        p.path(smooth([(200, 250), (240, 140), (350, 110), (450, 170), (460, 290), (390, 370), (270, 370), (206, 320)], True), green)
    with relief(p, 70, 0.5, 0.45):
        p.path(smooth([(236, 230), (160, 270), (60, 280), (40, 320), (80, 350), (170, 350), (244, 330)], True), '#d8b05c')
    p.path(ribbon([(50, 322, 3), (150, 322, 8), (236, 290, 3)]), '#8a6434')
    eye(p, 306, 230, 31, '#6a4a34')


@painted
def dog(p):
    """was it a walk that somebody spoke of?"""
    c, brown, red = '#ecd9bc', '#8f6650', '#b0584e'
    with relief(p, 70, 0.5, 0.45):
        p.path(limb([(740, 680, 80), (850, 620, 74), (920, 510, 56), (930, 430, 40)]), c)
    with relief(p, 90, 0.5, 0.3):
        for x in (470, 690):
            bar(p, [(x, 720, 110), (x, 840, 90), (x - 14, 914, 88)], dk(c, 0.22))
    with relief(p, 290, 0.5, 0.4):
        body = fur(p, [(260, 560, 0), (420, 500, 0), (600, 520, 0), (740, 560, 0), (810, 660, 0), (790, 780, 6), (640, 810, 8), (460, 820, 8), (300, 800, 8), (240, 690, 4)], c, (300, 450),
                   [(smooth([(560, 480), (740, 490), (800, 620), (720, 700), (600, 660)], True), brown, 4)])  # fmt: skip
    shade(p, body, 400, 570, 260, 90)
    leg(p, [(730, 680, 180), (750, 800, 110), (764, 860, 86), (742, 914, 98)], c)
    leg(p, [(340, 680, 140), (330, 820, 98), (314, 914, 102)], c)
    with relief(p, 70, 0.5, 0.45):  # a neckerchief
        p.path(smooth([(220, 560), (400, 620), (570, 550), (500, 680), (400, 770), (300, 690)], True), red)
    for x, y in ((330, 650), (400, 690), (470, 650), (400, 740)):
        p.path(oval(x, y, 12, 12), CREAM, 'opacity=".85"')
    with p.group(tf='translate(400,340) rotate(13)'):
        dog_head(p, c, brown)


def dog_head(p, c, brown):
    with relief(p, 270, 0.5, 0.45):
        fur(p, [(0, -210, 0), (130, -180, 0), (214, -70, 0), (236, 60, 10), (190, 170, 14), (80, 236, 0), (-80, 236, 0), (-190, 170, 14), (-236, 60, 10), (-214, -70, 0), (-130, -180, 0)], c, (0, -20),
            [(smooth([(40, -120), (150, -130), (200, 0), (150, 90), (60, 60), (30, -30)], True), brown, 4)])  # fmt: skip
    with relief(p, 150, 0.35, 0.45):
        p.path(smooth([(-70, 50), (0, 20), (70, 50), (120, 130), (70, 200), (-70, 200), (-120, 130)], True), lt(c, 0.45))
    for s, pts in ((-1, [(-150, -190), (-220, -200), (-290, -110), (-310, 30), (-270, 120), (-210, 80), (-180, -40)]),
                   (1, [(110, -200), (170, -280), (270, -270), (350, -170), (340, -90), (270, -100), (200, -90)])):  # fmt: skip
        with relief(p, 100, 0.5, 0.45):
            p.path(smooth(pts, True), brown)
    eye(p, -98, 0, 40, '#6a4630')
    eye(p, 104, 0, 40, '#6a4630')
    with relief(p, 40, 0.4, 0.4):
        p.path(limb([(16, 166, 50), (24, 210, 56), (26, 236, 50)]), '#cf8f86')
    nose(p, 0, 82, 44)
    mouth(p, 0, 112, 44)


@painted
def goat(p):
    """there was a rose bush here"""
    c, dark, horn = '#a9825e', '#6a4c40', '#bda684'
    with relief(p, 60, 0.5, 0.4):
        p.path(ribbon([(700, 500, 70), (750, 410, 74), (740, 310, 6)]), c)
    for x in (460, 620):
        hoofed(p, [(x, 680, 120), (x + 4, 820, 74), (x, 890, 66)], dk(c, 0.26), dk(dark, 0.2), '#4e4244')
    with relief(p, 290, 0.5, 0.4):
        body = fur(p, [(260, 500, 0), (420, 440, 0), (560, 470, 0), (700, 460, 0), (760, 560, 0), (740, 700, 10), (640, 760, 26), (480, 780, 34), (330, 750, 26), (250, 640, 10)], c, (400, 300),
                   [(ribbon([(380, 440, 30), (560, 460, 50), (760, 480, 40)]), dark, 10)])  # fmt: skip
    shade(p, body, 370, 560, 200, 120)
    hoofed(p, [(670, 590, 170), (694, 750, 104), (700, 910, 70)], c, dark, '#4e4244')
    hoofed(p, [(350, 640, 140), (350, 790, 84), (344, 910, 72)], c, dark, '#4e4244')
    with p.group(tf='translate(340,350) rotate(-6)'):
        goat_head(p, c, dark, horn)


def goat_head(p, c, dark, horn):
    for s in (-1, 1):
        with relief(p, 60, 0.5, 0.5):
            p.path(ribbon([(s * 50, -110, 80), (s * 70, -220, 70), (s * 130, -300, 50), (s * 210, -330, 5)]), horn)
        for k in range(4):
            p.path(ribbon([(s * (24 + k * 14), -160 - k * 36, 3), (s * (60 + k * 16), -166 - k * 32, 10), (s * (90 + k * 16), -150 - k * 34, 3)]), dk(horn, 0.4), 'opacity=".6"')
        with relief(p, 60, 0.5, 0.4):
            p.path(ribbon([(s * 100, -70, 50), (s * 190, -40, 84), (s * 270, 40, 6)]), c)
    with relief(p, 60, 0.5, 0.4):
        fur(p, [(-50, 190, 0), (50, 190, 0), (46, 280, 20), (0, 340, 30), (-46, 280, 20)], dark, (0, 100), n=20)
    with relief(p, 230, 0.5, 0.45):
        fur(p, [(0, -160, 14), (110, -130, 0), (146, -30, 0), (110, 90, 0), (90, 190, 0), (0, 226, 0), (-90, 190, 0), (-110, 90, 0), (-146, -30, 0), (-110, -130, 0)], c, (0, -160),
            [(ribbon([(s * 120, -130, 20), (s * 80, -20, 44), (s * 60, 130, 20)]), CREAM, 10) for s in (-1, 1)] + [(oval(0, 190, 110, 70), CREAM, 10)])  # fmt: skip
    for s in (-1, 1):
        eye(p, s * 90, -20, 35, '#c09a50', 0.85)
    nose(p, 0, 130, 34, '#7a5650')
    mouth(p, 0, 150, 30)
    with relief(p, 50, 0.5, 0.45):
        p.path(limb([(30, 190, 14), (-70, 206, 16), (-150, 190, 14)]), '#7a7a52')
        for pts in ([(-70, 206, 10), (-110, 260, 66), (-150, 310, 4)], [(-90, 200, 10), (-130, 140, 60), (-190, 100, 4)], [(-140, 190, 10), (-200, 200, 62), (-260, 230, 4)]):
            p.path(ribbon(pts), '#8a9a62')


@painted
def pig(p):
    """comes from its bath"""
    c, mud = '#e0b0a0', '#80624e'
    with relief(p, 40, 0.5, 0.45):
        p.path(limb([(880, 430, 36), (940, 380, 34), (910, 320, 32), (870, 350, 30), (900, 400, 28), (970, 350, 24)]), c)
    for x in (450, 730):
        hoofed(p, [(x, 690, 130), (x, 810, 96), (x, 870, 86)], dk(c, 0.2), dk(mud, 0.2))
    with relief(p, 380, 0.5, 0.4):
        body = fur(p, [(250, 440, 0), (400, 300, 0), (600, 260, 0), (800, 320, 0), (910, 470, 0), (900, 640, 0), (780, 740, 0), (560, 780, 0), (340, 750, 0), (230, 640, 0)], c, (300, 400),
                   [(smooth([(200, 760), (380, 740), (500, 716), (620, 750), (760, 700), (960, 700), (900, 860), (200, 860)], True), mix(mud, c, 0.3), 24)], n=60)  # fmt: skip
    for x, y, r in ((640, 620, 32), (686, 576, 17), (580, 664, 21), (590, 610, 11), (660, 680, 13)):
        p.path(oval(x, y, r, r * 0.9), mud, 'filter="url(#b2)"')
    shade(p, body, 360, 560, 240, 170)
    hoofed(p, [(800, 540, 180), (816, 730, 120), (810, 900, 92)], c, mud)
    hoofed(p, [(360, 580, 150), (350, 730, 116), (340, 900, 92)], c, mud)
    with p.group(tf='translate(320,480) rotate(-7)'):
        pig_head(p, c, mud)


def pig_head(p, c, mud):
    with relief(p, 300, 0.5, 0.45):
        fur(p, [(0, -200, 0), (140, -176, 0), (230, -60, 0), (236, 70, 0), (160, 180, 0), (0, 220, 0), (-160, 180, 0), (-236, 70, 0), (-230, -60, 0), (-140, -176, 0)], c, (0, 0), n=50)
    for s in (-1, 1):
        with relief(p, 90, 0.5, 0.45):
            p.path(smooth([(s * 70, -180), (s * 160, -250), (s * 260, -230), (s * 270, -120), (s * 230, -20), (s * 180, -80)], True), dk(c, 0.08))
        soft(p, oval(s * 160, 90, 46, 34), '#c8786c', 0.35)
        eye(p, s * 112, 0, 35, '#6a4a3a')
    with relief(p, 130, 0.5, 0.45):
        p.path(smooth([(-90, 40), (0, 16), (90, 40), (100, 90), (70, 140), (-70, 140), (-100, 90)], True), '#d0938a')
    for s in (-1, 1):
        p.path(oval(s * 34, 82, 15, 24), '#8a544e', 'filter="url(#b2)"')
    p.path(ribbon([(-70, 160, 3), (0, 182, 10), (76, 154, 3)]), '#8a544e')
    p.path(smooth([(60, -170), (110, -150), (100, -110), (50, -120), (20, -150)], True), mud, 'filter="url(#b2)"')
