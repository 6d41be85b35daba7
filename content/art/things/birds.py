"""Birds, from the hen to the dodo, and what they leave behind."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from things import painted
from things.creatures import COLD, PALE, bands, beak, down, eye, fur, neck_bow, quills, shade
from things.materials import glowing


# ================================================================ of the yard
def claw(p, points, c, w=26, toe=64):
    """a bird's leg down to its foot, with three toes forward (to the left) and one back"""
    (x, y) = points[-1]
    with relief(p, 30, 0.5, 0.45):
        bar(p, [(u, v, w) for u, v in points], c)
        for u, v in ((-1, 0), (-0.8, 0.3), (0.2, 0.34), (0.7, 0.05)):
            bar(p, [(x, y, w), (x + u * toe, y + v * toe, w * 0.8)], c)


def comb(p, x, y, s, c):
    """of a hen: x, y on the top of her head"""
    with relief(p, 70 * s, 0.5, 0.45):
        for k, (a, long) in enumerate(((-2.5, 70), (-2, 110), (-1.4, 124), (-0.9, 120), (-0.3, 100))):
            u = x + (k - 2) * 26 * s
            p.path(limb([(u, y + 24 * s, 80 * s), (u + math.cos(a) * long * 0.5 * s, y + math.sin(a) * long * 0.6 * s, 64 * s), (u + math.cos(a) * long * s, y + math.sin(a) * long * s, 24 * s)]), c)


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


@painted
def baby_chick(p):
    """runs, and calls that they shall wait"""
    c, foot = '#ecc152', '#d68a44'
    with relief(p, 40, 0.5, 0.45):
        bar(p, [(620, 780, 42), (720, 840, 38), (820, 810, 36)], foot)
        bar(p, [(720, 840, 38), (800, 880, 34)], foot)
        bar(p, [(430, 790, 44), (400, 890, 40)], foot)
        for u, v in ((-90, 6), (-60, 26), (50, 20)):
            bar(p, [(400, 886, 40), (400 + u, 886 + v, 32)], foot)
    with relief(p, 360, 0.5, 0.4):
        body = fur(p, [(170, 440, 12), (330, 380, 0), (560, 420, 0), (740, 470, 8), (900, 390, 16), (956, 440, 20), (930, 600, 18), (840, 720, 18), (680, 800, 18), (450, 820, 18), (260, 760, 18), (160, 620, 14)], c, (350, 200), [(oval(350, 740, 190, 110), '#f0dca0', 24)])
    shade(p, body, 370, 540, 220, 60, '#8a5a2c')
    with relief(p, 100, 0.5, 0.45):
        fur(p, [(540, 560, 0), (640, 490, 0), (760, 500, 6), (850, 560, 16), (800, 630, 20), (700, 680, 18), (590, 660, 8)], lt(c, 0.12), (500, 560), n=30, size=40)
    with p.group(tf='translate(350,340) rotate(10)'):
        with relief(p, 290, 0.5, 0.45):
            fur(p, [(-20, -216, 40), (90, -200, 20), (200, -120, 8), (240, 0, 8), (200, 140, 10), (80, 210, 10), (-90, 210, 10), (-200, 140, 8), (-240, 0, 8), (-190, -130, 8)], c, (0, 0))
        eye(p, -110, -20, 38, '#5a3a2c')
        eye(p, 80, -20, 40, '#5a3a2c')
        for x in (-160, 140):
            soft(p, oval(x, 56, 36, 26), '#cf7f5c', 0.35)
        p.path('M-92 40L-34 40L-44 120Q-70 130 -100 104Z', '#94504a')
        with relief(p, 50, 0.5, 0.45):
            p.path('M-92 104Q-60 90 -30 100Q-44 142 -80 146Q-100 130 -92 104Z', dk('#cf8f4e', 0.1))
            p.path('M-20 44Q-60 -6 -100 26Q-132 50 -150 78Q-90 62 -20 66Z', '#cf8f4e')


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


def scarf(p, x, y, w, c):
    """a ribbon around a neck, with its knot in front"""
    with relief(p, w * 0.5, 0.5, 0.45):
        p.path(ribbon([(x - w * 0.72, y - w * 0.1, w * 0.36), (x, y + w * 0.2, w * 0.42), (x + w * 0.72, y - w * 0.1, w * 0.36)]), c)
    neck_bow(p, x - w * 0.2, y + w * 0.2, w * 0.9, c)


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
    p.path(ribbon([(254, 500, 34), (344, 528, 44), (446, 498, 34)]), PALE)
    with relief(p, 200, 0.5, 0.45):
        p.path(smooth([(200, 250), (240, 140), (350, 110), (450, 170), (460, 290), (390, 370), (270, 370), (206, 320)], True), green)
    with relief(p, 70, 0.5, 0.45):
        p.path(smooth([(236, 230), (160, 270), (60, 280), (40, 320), (80, 350), (170, 350), (244, 330)], True), '#d8b05c')
    p.path(ribbon([(50, 322, 3), (150, 322, 8), (236, 290, 3)]), '#8a6434')
    eye(p, 306, 230, 31, '#6a4a34')


# ================================================================ of garden, wood and lake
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
def dove(p):
    """brings a twig, and hopes that it will do"""
    c, green = '#e4e0d6', '#7b9150'
    quills(p, [[(470, 580, 110), (500 + k * 16, 380 + k * 36, 130), (640 - k * 14, 156 + k * 76, 44)] for k in range(5)], dk(c, 0.12))
    quills(p, [[(600, 680, 120), (600 + k * 30, 800 - k * 8, 120), (560 + k * 64, 920 - k * 24, 74)] for k in range(4)], dk(c, 0.08))
    with relief(p, 28, 0.5, 0.4):
        bar(p, [(200, 440, 22), (130, 350, 22), (90, 210, 18)], green)
        for x, y, a in ((96, 240, -1.5), (104, 290, -2.5), (112, 300, -0.6), (130, 360, -2.9), (140, 360, -0.5), (170, 410, 2.4)):
            p.path(leaf(x, y, 116, a, 0.4), mix(green, lt(green, 0.3), p.r.random()))
    with relief(p, 230, 0.5, 0.4, COLD):
        body = fur(p, [(156, 470, 0), (190, 390, 0), (280, 356, 0), (370, 400, 0), (430, 490, 0), (560, 510, 0), (750, 570, 0), (780, 700, 0), (660, 830, 0), (460, 840, 4), (290, 770, 5), (186, 620, 4)], c, (200, 400), n=60, size=40)
    down(p, body, (260, 600, 700, 800), c, 50, 0.22)
    quills(p, [[(560, 680, 110), (690 + k * 22, 440 + k * 40, 140), (930 - k * 14, 156 + k * 84, 66)] for k in range(6)], c)
    quills(p, [[(520, 660, 90), (620 + k * 10, 520 + k * 26, 96), (740 - k * 4, 370 + k * 70, 44)] for k in range(4)], lt(c, 0.25))
    shoulder = smooth([(440, 670), (470, 560), (580, 470), (660, 520), (650, 660), (560, 760)], True)
    with relief(p, 110, 0.4, 0.4, COLD):
        p.path(shoulder, c)
        for k in range(4):
            p.path(ribbon([(580, 540 + k * 50, 60), (650 - k * 6, 520 + k * 56, 66), (700 - k * 16, 500 + k * 66, 34)]), c)
    down(p, shoulder, (440, 480, 660, 760), c, 46, 0.35)
    beak(p, 186, 450, 90, 70, '#d2995a', 0, -6)
    eye(p, 250, 446, 24, '#5a4a44')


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


# ================================================================ from far away
def plumage(p, d, c, rows, size):
    """feathers like tiles; rows: x, y of the first and of the last one, how many"""
    with p.group(clip=d):
        for x, y, u, v, n in rows:
            for k in range(n):
                a, b = x + (u - x) * k / max(1, n - 1), y + (v - y) * k / max(1, n - 1)
                p.path(f'M{a-size*.6:.0f} {b-size*.5:.0f}Q{a-size*.5:.0f} {b+size*.5:.0f} {a} {b+size*.5:.0f}Q{a+size*.5:.0f} {b+size*.5:.0f} {a+size*.6:.0f} {b-size*.5:.0f}', 'none', f'stroke="{dk(c, 0.45)}" stroke-width="9" stroke-opacity=".45"')


@painted
def parrot(p):
    """thinks about what it will say next"""
    green, red, yellow = '#6f9a5a', '#bd5244', '#d2b45c'
    with relief(p, 60, 0.5, 0.4):
        for k, c in enumerate((dk(green, 0.3), '#5f8796', green)):
            bar(p, [(560 + k * 20, 640 - k * 10, 100), (740 + k * 16, 800 - k * 20, 80), (900 + k * 14, 920 - k * 44, 36)], c)
    with relief(p, 60, 0.5, 0.4):
        bar(p, [(140, 890, 60), (420, 876, 66), (700, 900, 56)], '#94705a')
        bar(p, [(240, 880, 30), (180, 820, 24)], '#94705a')
    d = smooth([(200, 300), (330, 210), (470, 290), (600, 450), (680, 620), (640, 760), (500, 850), (330, 830), (210, 700), (180, 500)], True)
    with relief(p, 330, 0.5, 0.4):
        p.path(d, p.lin((0, lt(green, 0.1)), (1, green)))
        with p.group(clip=d):
            soft(p, oval(270, 640, 110, 190), '#b5bd74', 0.8, 24)
    plumage(p, d, green, [(200 + j % 2 * 36, 470 + j * 64, 420 + j % 2 * 36, 470 + j * 64, 4) for j in range(6)], 70)
    wing = smooth([(430, 400), (560, 420), (680, 560), (760, 740), (780, 850), (640, 800), (480, 700), (400, 540)], True)
    with p.group(clip=d):
        soft(p, wing, '#2c4030', 0.5, 10)
    with relief(p, 150, 0.5, 0.45):
        for k, c in enumerate(('#5f8796', '#5f8796', yellow, green)):
            p.path(ribbon([(480, 480 - k * 6, 90), (600 - k * 22, 640 - k * 16, 116), (770 - k * 54, 850 - k * 46, 10)]), c)
        p.path(smooth([(410, 420), (540, 410), (640, 520), (640, 620), (520, 640), (420, 560)], True), dk(green, 0.1))
    plumage(p, wing, green, [(440, 490, 590, 490, 3), (470, 560, 620, 560, 3)], 66)
    for x in (330, 450):
        with relief(p, 40, 0.5, 0.4):
            for u in (-30, 2, 34):
                bar(p, [(x + u * 0.6, 836, 30), (x + u, 892, 28)], '#a8998e')
    with p.group(tf='translate(290,240) rotate(-8)'):
        with relief(p, 250, 0.5, 0.4):
            fur(p, [(0, -180, 0), (130, -140, 0), (196, 0, 0), (170, 130, 18), (40, 190, 22), (-100, 160, 18), (-170, 40, 0), (-140, -110, 0)], red, (-40, -60), n=70, size=44)
        p.path(oval(-20, -10, 84, 78), '#f0e4d0', 'filter="url(#b4)"')
        with relief(p, 90, 0.5, 0.45):
            p.path('M-130 60C-130 110 -110 140 -80 140L-60 60Z', '#6a5c5c')
            p.path('M-90 -70C-210 -70 -270 30 -226 160C-200 90 -140 90 -80 90Q-40 10 -90 -70Z', '#ddc79a')
        eye(p, -10, -14, 36, '#b07a34', 0.86)


@painted
def flamingo(p):
    """only one of its feet is cold"""
    c, deep, ink = '#f08c9e', '#d66480', '#5a4a50'
    with relief(p, 30, 0.5, 0.4):
        bar(p, [(590, 560, 50), (740, 690, 34), (760, 700, 40), (600, 770, 28), (560, 800, 30)], deep)
    stand = [(540, 580, 50), (532, 740, 36), (536, 860, 34), (532, 930, 34)]
    with relief(p, 30, 0.5, 0.4):
        bar(p, stand, deep)
    sock = [(535, 800, 50), (536, 880, 50), (530, 936, 52), (450, 946, 44)]
    with relief(p, 46, 0.5, 0.4):
        bar(p, sock, '#d0a860')
    bands(p, sock, PALE, (0.1, 0.3, 0.5, 0.72), 15)
    with relief(p, 190, 0.5, 0.45):
        neck = [(470, 500, 150), (370, 430, 86), (380, 320, 64), (460, 220, 58), (440, 120, 62), (350, 100, 60)]
        p.path(limb(neck), c)
        fur(p, [(370, 440, 0), (480, 390, 0), (640, 390, 0), (780, 450, 0), (830, 530, 0), (700, 590, 8), (540, 620, 8), (410, 570, 4)], c, (380, 400), n=50)
    quills(p, [[(540 + k * 14, 470 + k * 6, 50), (680 + k * 10, 540 - k * 12, 70), (800 + k * 14, 600 - k * 32, 16)] for k in range(5)], deep, line=False)
    quills(p, [[(520 + k * 10, 450, 60), (620, 500 - k * 10, 70), (710 + k * 10, 540 - k * 24, 24)] for k in range(4)], mix(c, deep, 0.4), line=False)
    with relief(p, 100, 0.45, 0.45):
        p.path(smooth([(450, 450), (540, 400), (650, 420), (650, 480), (560, 530), (470, 520)], True), lt(c, 0.1))
    with relief(p, 110, 0.45, 0.45):
        p.path(oval(356, 112, 92, 80), c)
    with relief(p, 60, 0.5, 0.45):
        p.path(smooth([(300, 70), (210, 100), (160, 180), (180, 250), (220, 220), (250, 170), (310, 150)], True), PALE)
        p.path(smooth([(178, 140), (156, 190), (180, 256), (222, 222), (240, 180)], True), ink)
    eye(p, 352, 98, 27, '#d0a050', 0.66)


@painted
def penguin(p):
    """waves: it has seen somebody that it knows"""
    c, white, gold, foot = '#565258', '#f4ecdc', '#eaa83e', '#8d7c76'
    for x in (400, 590):
        with relief(p, 50, 0.5, 0.45):
            for k in (-1, 0, 1):
                bar(p, [(x, 910, 60), (x + k * 44, 944 - abs(k) * 8, 42)], foot)
    with relief(p, 330, 0.5, 0.45, COLD):
        body = fur(p, [(340, 330, 0), (650, 330, 0), (728, 520, 0), (752, 720, 4), (690, 880, 4), (500, 930, 0), (320, 880, 4), (252, 720, 4), (268, 500, 0)], c, (500, 200),
                   [(smooth([(380, 400), (600, 400), (676, 560), (690, 740), (610, 890), (400, 890), (310, 740), (310, 560)], True), white, 4), (oval(490, 450, 130, 90), gold, 24)], 60)  # fmt: skip
    shade(p, body, 490, 400, 200, 40, '#7a4a2c')
    with relief(p, 90, 0.5, 0.5, COLD):
        bar(p, [(700, 470, 100), (752, 610, 100), (750, 760, 46)], c)
        bar(p, [(310, 520, 110), (236, 400, 100), (216, 250, 50)], c)
    with p.group(tf='translate(490,250) rotate(7) scale(.95)'):
        with relief(p, 290, 0.5, 0.5, COLD):
            fur(p, [(0, -196, 10), (130, -166, 0), (210, -50, 0), (206, 80, 0), (110, 180, 0), (-110, 180, 0), (-206, 80, 0), (-210, -50, 0), (-130, -166, 0)], c, (0, -200),
                [(ribbon([(s * 190, -20, 30), (s * 206, 60, 96), (s * 176, 130, 40), (s * 110, 190, 8)]), gold, 4) for s in (-1, 1)], n=50)  # fmt: skip
        for x in (-104, 88):
            p.path(oval(x, -10, 52, 54), '#a09a98', 'filter="url(#b4)"')
            eye(p, x, -10, 38, '#7a5236')
        with relief(p, 50, 0.5, 0.45):
            p.path('M-60 40Q-10 10 44 40Q40 110 -34 146Q-30 100 -60 40Z', '#4a454c')
            p.path('M-54 70Q0 84 40 68Q30 110 -32 140Q-30 104 -54 70Z', '#d08a6a')


def feather_eye(p, x, y, r, a, winks):
    turn = f'transform="rotate({90 - math.degrees(a):.0f} {x:.0f} {y:.0f})"'
    for q, tone in ((1, '#cdab58'), (0.74, '#559c9c'), (0.46, '#3c4c7c')):
        if winks and q < 1:
            p.line(f'M{x-r*.56:.0f} {y-r*.1:.0f}Q{x:.0f} {y+r*.6:.0f} {x+r*.56:.0f} {y-r*.1:.0f}', '#33406a', 10, 1, turn)
        else:
            p.path(oval(x, y + (1 - q) * r * 0.3, r * q * 0.86, r * q), tone, turn)


def peacock_head(p, c):
    for u in (-1, 0, 1):
        p.line(f'M490 330Q{490+u*20} 270 {490+u*50} {220+abs(u)*14}', dk(c, 0.3), 9)
        with relief(p, 30, 0.4, 0.4):
            p.path(oval(490 + u * 50, 214 + abs(u) * 14, 19, 21), '#5f9a98')
    with relief(p, 150, 0.5, 0.5):
        p.path(oval(490, 380, 88, 84), c)
    for s in (-1, 1):
        p.path(oval(490 + s * 44, 372, 34, 32), PALE, 'filter="url(#b4)"')
        eye(p, 490 + s * 42, 372, 23, '#7a5638')
    with relief(p, 40, 0.5, 0.45):
        p.path('M462 402Q490 384 518 402Q514 440 490 462Q466 440 462 402Z', '#c9b08a')


@painted
def peacock(p):
    """one of all these eyes winks"""
    c, blue = '#5ca65c', '#3c74b0'
    for radius, n, size, tone in ((430, 15, 100, dk(c, 0.12)), (320, 12, 88, c), (215, 9, 74, lt(c, 0.14))):
        spots = [(math.pi * (-0.1 + 1.2 * k / (n - 1)), k) for k in range(n)]
        for odd in (0, 1):
            with relief(p, 80, 0.5, 0.4):
                for a, k in spots:
                    if k % 2 == odd:
                        u, v = math.cos(a) * radius, -math.sin(a) * radius
                        p.path(limb([(500 + u * 0.3, 560 + v * 0.3, 40), (500 + u * 0.7, 560 + v * 0.7, size), (500 + u * 0.9, 560 + v * 0.9, size * 1.1)]), tone)
        for a, k in spots:
            feather_eye(p, 500 + math.cos(a) * radius * 0.92, 560 - math.sin(a) * radius * 0.92, size * 0.4, a, radius == 430 and k == 9)
    for s in (-1, 1):
        with relief(p, 30, 0.5, 0.4):
            bar(p, [(500 + s * 46, 850, 32), (500 + s * 50, 920, 30), (500 + s * 20, 940, 26)], '#a08a78')
            bar(p, [(500 + s * 50, 920, 30), (500 + s * 90, 940, 26)], '#a08a78')
    with relief(p, 190, 0.5, 0.5):
        p.path(limb([(500, 780, 220), (500, 690, 230), (494, 560, 130), (490, 470, 92), (490, 400, 92)]) + oval(500, 760, 128, 116), blue)
    for k in range(15):
        x, y = 500 + (k % 3 - 1) * 54 + k // 3 % 2 * 26 - 13, 660 + k // 3 * 40
        p.path(ribbon([(x - 20, y, 2), (x, y + 15, 9), (x + 20, y, 2)]), lt(blue, 0.5), 'opacity=".5"')
    peacock_head(p, blue)


def dodo_head(p, c, pale, gold):
    with relief(p, 260, 0.5, 0.45):
        fur(p, [(0, -190, 26), (110, -160, 10), (180, -50, 0), (190, 80, 4), (150, 200, 8), (-100, 200, 8), (-170, 80, 4), (-176, -50, 0), (-110, -160, 10)], c, (0, -40))
    p.path(smooth([(-160, -60), (-60, -100), (60, -100), (140, -50), (130, 60), (40, 100), (-90, 100), (-160, 40)], True), pale, 'filter="url(#b10)"')
    eye(p, -90, -30, 42, '#8a6a3c')
    eye(p, 84, -30, 44, '#8a6a3c')
    with relief(p, 60, 0.5, 0.45):
        p.path(smooth([(-60, 90), (-150, 120), (-200, 150), (-160, 180), (-60, 160), (30, 120)], True), dk(gold, 0.14))
    with relief(p, 110, 0.5, 0.5):
        p.path(smooth([(40, 40), (-40, 0), (-130, 20), (-230, 60), (-284, 140), (-250, 206), (-220, 150), (-150, 120), (-40, 130), (40, 110)], True), gold)
    p.path(oval(-120, 62, 17, 9), dk(gold, 0.5), 'filter="url(#b2)" transform="rotate(-20 -120 62)"')


@painted
def dodo(p):
    """nobody has told it"""
    c, pale, gold = '#74a8ac', '#e9e1d2', '#d3a356'
    for k in range(4):
        with relief(p, 60, 0.5, 0.4):
            p.path(ribbon([(800, 560 - k * 10, 60), (880 + k * 12, 440 + k * 34, 84), (960, 420 + k * 50, 60), (940 - k * 6, 500 + k * 46, 6)]), mix(pale, c, k % 2 * 0.2))
    for pts in ([(600, 780, 60), (620, 860, 46), (600, 926, 44)], [(440, 780, 60), (430, 860, 46), (410, 934, 44)]):
        with relief(p, 50, 0.5, 0.45):
            bar(p, pts, gold)
            x, y, _ = pts[-1]
            for u, v in ((-84, 0), (-50, 20), (50, 14)):
                bar(p, [(x, y, 42), (x + u, y + v, 32)], gold)
    with relief(p, 330, 0.5, 0.4):
        body = fur(p, [(240, 440, 0), (360, 380, 0), (480, 430, 0), (660, 420, 0), (830, 480, 4), (850, 640, 10), (740, 780, 14), (540, 830, 14), (340, 780, 14), (220, 620, 8)], c, (350, 300), [(oval(380, 740, 190, 130), mix(c, pale, 0.6), 24)])
    shade(p, body, 370, 480, 190, 70)
    quills(p, [[(560, 590 + k * 14, 60), (660, 650 - k * 10, 70), (760 - k * 12, 680 - k * 40, 30)] for k in range(4)], mix(c, pale, 0.35), line=False)
    with relief(p, 100, 0.45, 0.45):
        p.path(smooth([(480, 560), (560, 520), (640, 560), (630, 640), (540, 670), (480, 630)], True), lt(c, 0.1))
    with p.group(tf='translate(380,270) rotate(-8)'):
        dodo_head(p, c, pale, gold)


# ================================================================ what they leave behind
@painted
def feather(p):
    """a buzzard's; the wind has parted it"""
    tones = ('#a87c56', '#6a4c40')
    with p.group(tf='translate(480,520) rotate(-45) scale(.92)'):
        with relief(p, 90, 0.45, 0.35):
            for side, wide in ((1, 230), (-1, 170)):
                for k in range(74):
                    t = k / 73
                    x, long = -330 + t * 800, wide * math.sin(math.pi * (0.16 + 0.82 * t)) ** 0.6
                    split = 34 if side > 0 and 0.42 < t < 0.47 else 0
                    tone = '#e2d2b8' if t < 0.12 else tones[int(t * 11) % 2] if side > 0 else mix(*tones, 0.25 + 0.5 * (int(t * 11) % 2))
                    end = (x + 110 + long * 0.5 - split * 2, side * (long + p.r.uniform(-2, 2) + (p.r.uniform(-20, 24) if t < 0.14 else 0)))
                    if not split:
                        p.path(ribbon([(x, 0, 18), (x + 60, side * long * 0.55, 22), (*end, 15)], 3), mix(tone, '#c89a6c', p.r.random() * 0.2))
            p.path(leaf(380, 0, 240, 0, 0.36), tones[1])
        with relief(p, 24):
            p.path(ribbon([(-640, 40, 24), (-400, 8, 34), (0, -8, 26), (560, 0, 4)]), '#dcc6a2')


def twigs(p, points, n, cols, width=15):
    """a thick bundle along (x, y, width)"""
    line = curve(points, 12)
    for _ in range(n):
        k, t, long = p.r.randrange(len(line) - 5), p.r.uniform(-0.5, 0.5), p.r.randint(5, 10)
        part = line[k : k + long]
        slope = p.r.uniform(-0.25, 0.25)
        w = width * p.r.uniform(0.6, 1.3)
        p.path(ribbon([(x, y + (t + slope * (j / long - 0.5)) * q, w * (0.3 if j in (0, len(part) - 1) else 1)) for j, (x, y, q) in enumerate(part)], 1), p.r.choice(cols))


@painted
def nest_with_eggs(p):
    """a red thread is woven into it"""
    cols = ('#7c5c42', '#9a7650', '#b6905e', '#c8a878', '#8c6a4c')
    with relief(p, 120, 0.5, 0.4):
        p.path(oval(500, 330, 430, 180), '#7c5c42')
        twigs(p, [(60, 350, 120), (200, 210, 110), (500, 150, 100), (800, 210, 110), (940, 350, 120)], 90, cols)
    p.path(oval(500, 350, 350, 130), p.lin((0, '#46342c'), (1, '#7a5a40')))
    for x, y, a in ((370, 310, -16), (630, 316, 20), (500, 350, 4)):
        with p.group(tf=f'translate({x},{y}) rotate({a})'):
            d = smooth([(0, -150), (90, -80), (116, 30), (70, 120), (0, 140), (-70, 120), (-116, 30), (-90, -80)], True)
            with relief(p, 160, 0.5, 0.35):
                p.path(d, '#76bccb')
            with p.group(clip=d):
                for _ in range(24):
                    p.path(oval(p.r.gauss(0, 56), p.r.uniform(-140, 60), p.r.uniform(4, 10), p.r.uniform(4, 9)), '#6a5a58', 'opacity=".6"')
    with relief(p, 200, 0.5, 0.4):
        p.path(smooth([(50, 330), (200, 420), (500, 470), (800, 420), (950, 330), (910, 530), (760, 690), (500, 740), (240, 690), (90, 530)], True), '#7c5c42')
        twigs(p, [(20, 360, 130), (150, 500, 290), (500, 600, 290), (850, 500, 290), (980, 360, 130)], 260, cols, 17)
    with relief(p, 20):
        p.line('M250 500C360 600 420 520 520 590S700 520 780 590Q840 640 820 720', '#b8483e', 17)


@painted
def egg(p):
    """wears a wreath of speckles"""
    c = '#cf9a70'
    d = smooth([(500, 20), (656, 86), (796, 280), (872, 530), (816, 780), (670, 930), (500, 968), (330, 930), (184, 780), (128, 530), (204, 280), (344, 86)], True)
    with relief(p, 420, 0.45, 0.3):
        p.path(d, glowing(p, c, '#7a4640'))
    with p.group(clip=d):
        for k in range(210):
            x, y, s = p.r.uniform(150, 850), p.r.gauss(300, 60) if k < 150 else p.r.uniform(60, 960), p.r.uniform(4, 15)
            p.path(oval(x, y - (x - 500) ** 2 / 1600, s, s * 0.8), '#84503c', f'opacity="{p.r.uniform(.25, .6):.2f}"')
