"""Animals of house, yard and meadow, each as a whole."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import limb, ribbon
from things import painted
from things.creatures import COLD, PALE, bands, collar_bell, eye, fur, hoof, leg, mouth, neck_bow, nose, pointed_ear, shade, toes, whiskers
from things.materials import CREAM
from things.nature import marguerite

PINK, BLUSH = '#d9a196', '#dca898'


# ================================================================ in the house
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
            p.path(oval(800, 120, 60, 56), PALE, 'filter="url(#b4)"')
    with relief(p, 90, 0.5, 0.3):  # the far legs
        for x in (440, 640):
            bar(p, [(x, 700, 100), (x, 830, 80), (x - 12, 912, 78)], dk(c, 0.24))
    with relief(p, 260, 0.5, 0.4):
        body = fur(p, [(230, 600, 0), (330, 480, 0), (520, 510, 0), (660, 490, 0), (760, 560, 0), (780, 680, 4), (690, 770, 6), (520, 790, 12), (340, 800, 10), (240, 720, 8)], c, (300, 500),
                   [(ribbon([(x, 460, 10), (x + 14, 560, 26), (x - 4, 670, 4)]), stripe, 4) for x in (500, 580, 660, 736)] + [(oval(270, 700, 110, 130), PALE, 10)])  # fmt: skip
    shade(p, body, 330, 560, 250, 80)
    leg(p, [(690, 640, 190), (706, 770, 110), (728, 840, 78), (706, 912, 88)], c, PALE)
    leg(p, [(390, 660, 120), (372, 800, 88), (352, 912, 90)], c, PALE)
    leg(p, [(300, 650, 120), (196, 730, 88), (150, 800, 88)], c, PALE)
    p.path(ribbon([(190, 560, 20), (320, 606, 34), (460, 560, 20)]), '#5f8288')
    collar_bell(p, 312, 626, 32)
    with p.group(tf='translate(330,350) rotate(-8)'):
        pointed_ear(p, (50, -130), (176, -280), (226, -30), c, PINK)
        pointed_ear(p, (-226, -30), (-186, -280), (-60, -130), c, PINK)
        with relief(p, 280, 0.5, 0.45):
            fur(p, [(0, -176, 0), (120, -150, 0), (216, -60, 0), (256, 50, 12), (220, 150, 26), (100, 212, 0), (-100, 212, 0), (-220, 150, 26), (-256, 50, 12), (-216, -60, 0), (-120, -150, 0)], c, (0, -10),
                [(ribbon([(x, -200, 20), (x * 0.8, -130, 24), (x * 0.6, -70, 3)]), stripe, 4) for x in (-76, 0, 76)] +
                [(ribbon([(s * 280, y, 22), (s * 200, y + 6, 18), (s * 160, y + 16, 2)]), stripe, 4) for s in (-1, 1) for y in (36, 90)] + [(oval(-10, 150, 130, 90), PALE, 10)])  # fmt: skip
        eye(p, -118, 6, 44, '#8f9a58')
        eye(p, 100, 6, 44, '#8f9a58')
        nose(p, -10, 84, 25, '#b8766c')
        mouth(p, -10, 100, 34)
        whiskers(p, -10, 118, 220, '#f6ead4')


@painted
def black_cat(p):
    """with one white sock; it brings luck"""
    c = '#55505a'
    with relief(p, 80, 0.5, 0.5, glow='#b9bccb'):
        bar(p, [(740, 520, 90), (850, 420, 74), (880, 260, 66), (800, 130, 62), (700, 150, 54), (710, 220, 44)], c)
        bar(p, [(680, 620, 140), (690, 780, 84), (640, 920, 78)], dk(c, 0.2))
        bar(p, [(470, 640, 110), (500, 780, 74), (500, 920, 74)], dk(c, 0.2))
    with relief(p, 260, 0.5, 0.45, glow='#b9bccb'):
        body = fur(p, [(290, 480, 0), (440, 440, 0), (600, 470, 0), (740, 440, 4), (830, 540, 6), (820, 690, 6), (700, 740, 8), (540, 720, 10), (380, 740, 6), (270, 660, 6)], c, (360, 400))
    shade(p, body, 340, 520, 210, 90, '#1c1420')
    leg(p, [(760, 590, 170), (800, 770, 90), (790, 915, 80)], c, n=2)
    leg(p, [(350, 600, 150), (290, 740, 82), (180, 800, 72)], c, CREAM, n=2, fade=0.5)
    with p.group(tf='translate(300,320) rotate(-5)'):
        pointed_ear(p, (40, -130), (176, -280), (210, -20), c, '#a87c7c')
        pointed_ear(p, (-210, -20), (-176, -280), (-40, -130), c, '#a87c7c')
        with relief(p, 250, 0.5, 0.5, glow='#b9bccb'):
            fur(p, [(0, -150, 0), (120, -130, 0), (210, -30, 0), (240, 90, 16), (160, 170, 12), (0, 194, 0), (-160, 170, 12), (-240, 90, 16), (-210, -30, 0), (-120, -130, 0)], c, (0, 0))
        for x in (-98, 98):
            eye(p, x, 4, 46, '#e0b040', 0.9)
        nose(p, 0, 84, 22, '#b98080')
        p.line('M0 98V114Q-30 140 -56 122M0 114Q30 140 56 122', '#231a24', 9, 0.85)
        for s in (-1, 1):
            for k in (-1, 0, 1):
                p.path(ribbon([(s * 90, 100 + k * 14, 6), (s * 190, 90 + k * 34, 6), (s * 290, 100 + k * 50, 1)]), '#d8d4d2', 'opacity=".75"')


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
        p.path(oval(x, y, 12, 12), PALE, 'opacity=".85"')
    with p.group(tf='translate(400,340) rotate(13)'):
        dog_head(p, c, brown)


def puff(p, x, y, rx, ry, c):
    """a ball of curls"""
    n = max(7, round((rx + ry) / 17))
    ring = [(x + math.cos(k * 2 * math.pi / n) * rx * 0.82, y + math.sin(k * 2 * math.pi / n) * ry * 0.82) for k in range(n)]
    with relief(p, min(rx, ry) * 1.7, 0.5, 0.4, COLD):
        p.path(oval(x, y, rx * 0.9, ry * 0.9) + ''.join(oval(u, v, rx * 0.14 + 12, ry * 0.14 + 12) for u, v in ring), c)
    for _ in range(round(rx * ry / 620)):
        a, q, r = p.r.uniform(0, 6.28), 0.8 * math.sqrt(p.r.random()), p.r.uniform(12, 19)
        u, v = x + math.cos(a) * rx * q, y + math.sin(a) * ry * q
        p.line(f'M{u-r:.0f} {v:.0f}a{r:.0f} {r:.0f} 0 1 1 {r*1.5:.0f} {r*.8:.0f}', dk(c, 0.45), 6, 0.28)


def poodle_head(p, c, skin, bow):
    with relief(p, 200, 0.45, 0.45, COLD):
        fur(p, [(0, -130, 0), (100, -110, 0), (140, -10, 0), (110, 90, 0), (70, 170, 0), (0, 190, 0), (-70, 170, 0), (-110, 90, 0), (-140, -10, 0), (-100, -110, 0)], skin, (0, -100), n=30)
    for s in (-1, 1):
        puff(p, s * 170, 40, 66, 124, c)
        eye(p, s * 68, 0, 33, '#6a4a38', 0.62)
    puff(p, 0, -150, 160, 108, c)
    nose(p, 0, 92, 36, '#5a4a4c')
    mouth(p, 0, 114, 28)
    with relief(p, 50, 0.5, 0.45):
        for s in (-1, 1):
            p.path(ribbon([(90, -110, 20), (90 + s * 50, -124 - s * 10, 70), (90 + s * 84, -124 - s * 16, 60)]), bow)
        p.path(oval(90, -112, 22, 24), lt(bow, 0.2))


@painted
def poodle(p):
    """comes from the hairdresser's; has nobody noticed?"""
    c, skin, bow = '#e0dad0', '#b9aea6', '#9a86a4'
    with relief(p, 40, 0.5, 0.4):
        p.path(limb([(760, 490, 44), (830, 380, 34), (860, 270, 30)]), skin)
    puff(p, 866, 230, 84, 80, c)
    for x in (440, 700):
        with relief(p, 60, 0.5, 0.3):
            bar(p, [(x, 660, 90), (x, 880, 62), (x - 14, 916, 70)], dk(skin, 0.24))
        puff(p, x, 830, 62, 54, dk(c, 0.16))
    with relief(p, 200, 0.5, 0.4, COLD):
        fur(p, [(440, 480, 0), (620, 460, 0), (770, 450, 0), (830, 540, 0), (800, 660, 0), (640, 680, 0), (440, 720, 0)], skin, (400, 400), n=40)
    for x, w in ((780, 150), (340, 120)):
        with relief(p, 80, 0.5, 0.4):
            bar(p, [(x - 10, 600, w), (x + 6, 760, 76), (x, 880, 66), (x - 16, 922, 76)], skin)
        toes(p, x - 16, 950, 24, 20)
    puff(p, 772, 600, 92, 88, c)
    puff(p, 420, 570, 190, 176, c)
    puff(p, 784, 826, 74, 62, c)
    puff(p, 340, 826, 72, 62, c)
    with p.group(tf='translate(330,300) rotate(9)'):
        poodle_head(p, c, skin, bow)


def harness(p, c, *straps):
    for points in straps:
        with relief(p, 40, 0.5, 0.45):
            p.path(ribbon(points), c)


def working_dog(p, c, sock, patches, lifted=False):
    """its body and its legs, to the left; returns the outline of the body"""
    with relief(p, 90, 0.5, 0.3):
        for x in (440, 690):
            bar(p, [(x, 680, 110), (x, 810, 78), (x - 14, 886, 76)], dk(mix(c, sock, 0.5), 0.24))
    with relief(p, 270, 0.5, 0.4):
        body = fur(p, [(250, 420, 0), (400, 390, 0), (600, 420, 0), (760, 420, 0), (830, 520, 0), (810, 660, 6), (680, 690, 8), (480, 750, 8), (320, 740, 8), (240, 600, 4)], c, (300, 350), patches)
    shade(p, body, 350, 470, 210, 80)
    leg(p, [(740, 570, 180), (770, 710, 110), (746, 800, 78), (756, 880, 74), (738, 904, 80)], c, sock)
    leg(p, [(340, 600, 150), (270, 740, 92), (180, 800, 84)] if lifted else [(340, 600, 150), (330, 760, 94), (326, 880, 78), (312, 904, 86)], c, sock)
    return body


@painted
def service_dog(p):
    """everything else can wait"""
    c, dark, red = '#cf9458', '#5e4a44', '#c0564a'
    with relief(p, 120, 0.5, 0.45):
        fur(p, [(790, 460, 0), (900, 560, 10), (970, 700, 20), (950, 810, 26), (880, 730, 14), (780, 600, 0)], mix(c, dark, 0.5), (800, 480), n=40)
    body = working_dog(p, c, mix(c, dark, 0.3), [(smooth([(420, 360), (800, 380), (860, 500), (740, 590), (600, 540), (460, 560)], True), dark, 10)])
    vest = smooth([(420, 380), (620, 400), (650, 520), (620, 640), (460, 650), (410, 520)], True)
    with p.group(clip=body):
        harness(p, dark, [(560, 360, 46), (560, 560, 46), (540, 800, 46)], [(200, 540, 44), (340, 600, 44), (480, 560, 44)])
    with relief(p, 160, 0.5, 0.45):
        p.path(vest, red)
    p.line(smooth([(436, 404), (606, 420), (630, 520), (602, 622), (474, 630), (430, 520)], True), '#eadcc4', 6, 0.7, 'stroke-dasharray="18 12"')
    with relief(p, 40, 0.5, 0.4):
        p.path(oval(530, 520, 54, 54), '#eadcc4')
        p.path('M512 484h36v22h22v36h-22v22h-36v-22h-22v-36h22Z', '#5f8ca0')
        p.path(limb([(590, 430, 38), (760, 330, 36), (966, 230, 42)]), '#5f8ca0')
    with p.group(tf='translate(320,316) rotate(-6)'):
        pointed_ear(p, (30, -110), (140, -240), (190, -40), c, '#c89a84', dark)
        pointed_ear(p, (-190, -40), (-140, -240), (-30, -110), c, '#c89a84', dark)
        with relief(p, 240, 0.5, 0.45):
            fur(p, [(0, -150, 0), (110, -130, 0), (180, -30, 0), (190, 60, 14), (130, 150, 14), (0, 200, 0), (-130, 150, 14), (-190, 60, 14), (-180, -30, 0), (-110, -130, 0)], c, (0, -20),
                [(smooth([(-90, 20), (0, -40), (90, 20), (110, 220), (-110, 220)], True), dark, 10), (ribbon([(0, -180, 60), (0, -60, 60)]), dark, 24)], 80)  # fmt: skip
        with relief(p, 130, 0.4, 0.45):
            p.path(smooth([(-56, 50), (0, 24), (56, 50), (84, 130), (44, 184), (-44, 184), (-84, 130)], True), mix(c, dark, 0.7))
        for s in (-1, 1):
            eye(p, s * 88, -14, 33, '#a8743c', 0.86)
        nose(p, 0, 82, 42, '#383034')
        mouth(p, 0, 108, 26, '#2e2628')


@painted
def guide_dog(p):
    """wait. Now"""
    c, strap, pale = '#e0ae56', '#7c5a48', '#f0deb4'
    with relief(p, 80, 0.5, 0.45):
        p.path(limb([(770, 480, 90), (880, 430, 80), (940, 310, 62), (930, 190, 44)]), c)
    body = working_dog(p, c, pale, [(oval(290, 600, 90, 140), pale, 24)], True)
    with p.group(clip=body):
        harness(p, strap, [(470, 360, 40), (510, 540, 46), (460, 800, 40)], [(200, 540, 36), (370, 600, 44), (500, 540, 40)])
    for a, b in (((500, 470), (820, 130)), ((440, 420), (740, 100))):
        with relief(p, 26, 0.5, 0.5):
            bar(p, [(*a, 26), ((a[0] + b[0]) / 2, (a[1] + b[1]) / 2, 26), (*b, 26)], '#b8b4ae')
    with relief(p, 40, 0.5, 0.45):
        bar(p, [(740, 96, 44), (824, 126, 44)], strap)
    p.path(oval(504, 470, 25, 25), '#c8a050')
    with p.group(tf='translate(310,320) rotate(7)'):
        with relief(p, 250, 0.5, 0.45):
            fur(p, [(0, -180, 0), (110, -160, 0), (186, -60, 0), (200, 60, 8), (150, 160, 10), (0, 210, 0), (-150, 160, 10), (-200, 60, 8), (-186, -60, 0), (-110, -160, 0)], c, (0, -20), n=70)
        with relief(p, 150, 0.35, 0.45):
            p.path(smooth([(-60, 40), (0, 14), (60, 40), (110, 120), (60, 190), (-60, 190), (-110, 120)], True), pale)
        for s in (-1, 1):
            with relief(p, 90, 0.5, 0.45):
                p.path(smooth([(s * 110, -160), (s * 180, -170), (s * 240, -80), (s * 256, 50), (s * 210, 110), (s * 170, 20), (s * 140, -80)], True), dk(c, 0.16))
            eye(p, s * 84, -14, 35, '#6a4630')
        nose(p, 0, 70, 44)
        mouth(p, 0, 98, 32)


@painted
def hamster(p):
    """no room is left in its cheeks, but a seed is left"""
    c, white, pink = '#cda274', '#f5ead8', '#dca898'
    for x in (400, 610):
        with relief(p, 60, 0.5, 0.4):
            p.path(oval(x, 935, 84, 38), pink)
        toes(p, x, 960, 34, 22, 3, '#8a5448')
    with relief(p, 380, 0.5, 0.4):
        body = fur(p, [(330, 420, 0), (680, 420, 0), (800, 600, 8), (820, 780, 12), (720, 920, 6), (500, 945, 0), (290, 920, 6), (180, 780, 12), (200, 600, 8)], c, (500, 300),
                   [(smooth([(360, 480), (640, 480), (700, 700), (640, 960), (360, 960), (300, 700)], True), white, 24)])  # fmt: skip
    shade(p, body, 500, 560, 290, 80)
    with p.group(tf='translate(500,340) rotate(-5)'):
        for s in (-1, 1):
            with relief(p, 80, 0.5, 0.45):
                p.path(oval(s * 204, -206, 80, 88), c, f'transform="rotate({s*20} {s*204} -206)"')
            p.path(oval(s * 198, -190, 48, 56), pink, f'filter="url(#b4)" transform="rotate({s*20} {s*198} -190)"')
        with relief(p, 330, 0.5, 0.45):
            fur(p, [(0, -244, 0), (150, -220, 0), (246, -110, 0), (300, 40, 8), (330, 160, 14), (240, 262, 10), (80, 260, 0), (-90, 256, 0), (-230, 240, 10), (-300, 140, 12), (-280, 20, 8), (-240, -110, 0), (-150, -220, 0)], c, (0, 0),
                [(smooth([(-360, 110), (-170, 70), (-60, 60), (0, -80), (60, 60), (180, 70), (380, 120), (300, 330), (-300, 330)], True), white, 10), (ribbon([(0, -260, 66), (0, -100, 60), (0, 60, 120)]), white, 10)])  # fmt: skip
        eye(p, -128, -20, 42, '#5a3a2c')
        eye(p, 132, -20, 42, '#5a3a2c')
        for s in (-1, 1):  # how full they are
            soft(p, ribbon([(s * 90, 120, 4), (s * 110, 190, 18), (s * 70, 244, 4)]), '#8a6450', 0.35)
        nose(p, 0, 66, 28, '#b8766c')
        p.line('M0 84V106Q-26 132 -52 116M0 106Q26 132 52 116', '#7a4c42', 9, 0.85)
        for s in (-1, 1):
            for k in (-1, 0, 1):
                p.path(ribbon([(s * 100, 96 + k * 16, 5), (s * 190, 90 + k * 34, 4), (s * 290, 96 + k * 54, 1)]), '#8a6450', 'opacity=".4"')
    with relief(p, 60, 0.5, 0.5):  # a sunflower seed
        p.path(smooth([(500, 580), (556, 680), (540, 770), (500, 792), (460, 770), (444, 680)], True), '#5c5250')
    for x in (478, 502, 526):
        p.path(ribbon([(500 + (x - 500) * 0.3, 600, 1), (x, 690, 9), (500 + (x - 500) * 0.6, 776, 1)]), white, 'opacity=".7"')
    for s in (-1, 1):
        leg(p, [(500 + s * 240, 610, 110), (500 + s * 176, 740, 84), (500 + s * 80, 720, 60)], c, n=0)
        with relief(p, 34, 0.4, 0.4):
            for k in (-1, 0, 1):
                bar(p, [(500 + s * 70, 716 + k * 18, 20), (500 + s * 40, 710 + k * 22, 17)], pink)


@painted
def mouse(p):
    """a crumb is a meal"""
    c, pale = '#bcb5b2', '#e9e0d4'
    with relief(p, 40, 0.5, 0.4):
        bar(p, [(640, 880, 44), (800, 940, 38), (930, 880, 32), (940, 740, 26), (860, 700, 18)], BLUSH)
    with relief(p, 320, 0.5, 0.4):
        body = fur(p, [(330, 470, 0), (540, 470, 0), (700, 620, 4), (760, 800, 6), (690, 930, 4), (480, 955, 0), (300, 930, 0), (250, 780, 0), (270, 600, 0)], c, (450, 280),
                   [(oval(370, 770, 110, 190), pale, 24)])  # fmt: skip
    shade(p, body, 430, 540, 240, 80)
    with relief(p, 50, 0.5, 0.4):
        bar(p, [(520, 940, 56), (400, 944, 54)], BLUSH)
        bar(p, [(340, 946, 50), (260, 944, 46)], BLUSH)
    with p.group(tf='translate(400,350) rotate(-6)'):
        for x, y, r in ((226, -190, 136), (-130, -220, 126)):
            with relief(p, 130, 0.5, 0.45):
                p.path(oval(x, y, r, r * 1.02), c)
            p.path(oval(x - 4, y + 12, r * 0.7, r * 0.74), BLUSH, 'filter="url(#b4)"')
        with relief(p, 270, 0.5, 0.45):
            fur(p, [(40, -200, 0), (180, -130, 0), (250, 10, 8), (220, 140, 10), (90, 206, 4), (-90, 200, 0), (-230, 150, 0), (-290, 90, 0), (-230, -10, 0), (-110, -150, 0)], c, (60, -40),
                [(smooth([(-330, 110), (-160, 80), (0, 130), (200, 130), (160, 280), (-200, 280)], True), pale, 10)])  # fmt: skip
        eye(p, -126, 0, 36, '#4a3a38')
        eye(p, 70, 10, 42, '#4a3a38')
        nose(p, -272, 92, 32, '#c27f78')
        p.line('M-256 120Q-220 160 -160 150', '#5a4444', 9, 0.8)
        for k in (-1, 0, 1):
            p.path(ribbon([(-150, 110 + k * 14, 6), (-20, 110 + k * 30, 6), (110, 130 + k * 50, 1)]), '#6a5a5a', 'opacity=".5"')
    with relief(p, 80, 0.5, 0.45):
        p.path(poly(((170, 660), (330, 590), (350, 700), (200, 770))), '#e3b452', 'stroke="#e3b452" stroke-width="26" stroke-linejoin="round"')
    p.path(oval(250, 690, 20, 18), dk('#e3b452', 0.36))
    leg(p, [(470, 620, 120), (430, 740, 70), (330, 730, 48)], c, n=0)
    with relief(p, 30, 0.4, 0.4):
        for k in (-1, 0, 1):
            bar(p, [(330, 726 + k * 16, 22), (296, 716 + k * 20, 19)], BLUSH)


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


@painted
def paw_prints(p):
    """somebody with wet paws was here"""
    c = '#5b4640'
    for x, y, turn in ((282, 314, -14), (712, 716, 16)):
        with p.group(tf=f'translate({x},{y}) rotate({turn}) scale(1.1)'):
            d = smooth([(0, -40), (80, 10), (140, 90), (128, 170), (50, 184), (0, 166), (-50, 184), (-128, 170), (-140, 90), (-80, 10)], True)
            for u, v, rx, ry, lean in ((-190, -10, 46, 66, -30), (-76, -120, 50, 74, -8), (76, -120, 50, 74, 8), (190, -10, 46, 66, 30)):
                d += smooth([(u + math.cos(a + math.radians(lean)) * rx * 0.9 + math.sin(a) * lean * 0.6, v + math.sin(a) * ry) for a in (k * math.pi / 5 for k in range(10))], True)
            with relief(p, 46, 0.35, 0.35):
                p.path(d, c)
            p.texture(d, 'rough', 0.5)
            for u, v, q in ((-30, 236, 15), (170, 190, 12), (214, -110, 14), (-200, 120, 11), (6, -226, 10)):
                p.path(oval(u, v, q, q * 0.8), c)


# ================================================================ in yard and meadow
def horse_head(p, c, mane):
    d = smooth([(290, 96), (200, 110), (130, 230), (60, 340), (60, 410), (120, 436), (190, 390), (270, 330), (340, 270), (360, 170)], True)
    pointed_ear(p, (226, 120), (236, -6), (304, 110), dk(c, 0.1), '#8a5a48')
    with relief(p, 180, 0.5, 0.45):
        p.path(d, c)
        with p.group(clip=d):
            p.path(ribbon([(200, 90, 60), (130, 240, 76), (80, 330, 70)]), PALE, 'filter="url(#b4)"')
            p.path(oval(80, 400, 76, 60), mix(c, '#e0c4b0', 0.6), 'filter="url(#b10)"')
    soft(p, ribbon([(330, 190, 4), (320, 290, 20), (250, 330, 4)]), '#5a3028', 0.4)
    eye(p, 206, 214, 34, '#6a4630')
    p.path(oval(86, 370, 12, 16), '#5a3a34', 'transform="rotate(30 86 370)" filter="url(#b2)"')
    p.path(ribbon([(70, 416, 3), (120, 406, 9), (160, 380, 3)]), '#5a3a34')
    with relief(p, 50, 0.5, 0.4):
        for u, v in ((150, 180), (190, 170), (230, 150)):
            p.path(ribbon([(290, 80, 50), (230, 80, 56), (u, v, 3)]), mane)


@painted
def horse(p):
    """somebody has tied a bow into its tail, and it is proud of it"""
    c, mane = '#d8a46c', '#6e4a3c'
    with relief(p, 80, 0.5, 0.45):
        for k, (x, y) in enumerate(((985, 640), (900, 740), (960, 710))):
            p.path(ribbon([(800, 330, 40), (890, 310, 90), (940, 450, 100), (x, y, 4)]), mix(mane, c, k * 0.12))
    for pts in ([(450, 500, 130), (456, 680, 80), (458, 780, 62), (450, 850, 62)], [(680, 470, 200), (650, 610, 120), (686, 700, 78), (656, 800, 62), (642, 850, 62)]):
        hoof(p, pts, dk(c, 0.26), sock=dk(c, 0.26), fade=0.8)
    with relief(p, 260, 0.5, 0.4):
        body = fur(p, [(190, 150, 0), (290, 110, 0), (390, 190, 0), (480, 300, 0), (600, 330, 0), (740, 284, 0), (840, 350, 0), (860, 490, 0), (740, 580, 0), (600, 630, 0), (440, 640, 0), (300, 590, 0), (244, 490, 0), (240, 360, 0)], c, (200, 200))
    soft(p, ribbon([(700, 330, 4), (660, 470, 30), (700, 570, 6)]), '#5a3028', 0.3)
    hoof(p, [(750, 430, 240), (780, 590, 136), (812, 690, 84), (784, 800, 64), (776, 850, 64)], c, sock=PALE, fade=0.8)
    hoof(p, [(360, 520, 160), (236, 590, 92), (176, 630, 76), (226, 720, 60), (238, 756, 60)], c, sock=PALE, fade=0.8)
    for k in range(10):  # its mane
        t = k / 9
        x, y, long = 270 + 200 * t, 84 + 210 * t**0.9, 150 + 40 * math.sin(k * 2.3)
        with relief(p, 44, 0.5, 0.4):
            p.path(ribbon([(x - 24, y, 36), (x + 30, y + 14, 64), (x + 56, y + long * 0.5, 56), (x + 40, y + long * 0.85, 30), (x + 66, y + long * 1.15, 2)]), mix(mane, c, k % 3 * 0.12))
    horse_head(p, c, mane)
    neck_bow(p, 872, 320, 74, '#a8584e')


def donkey_head(p, c, mane, pale):
    for s, x, y in ((-1, -230, -250), (1, 190, -300)):
        with relief(p, 70, 0.5, 0.45):
            p.path(limb([(s * 60, -80, 54), (x * 0.7, y * 0.66, 88), (x, y, 20)]), c)
        p.path(ribbon([(s * 66, -90, 16), (x * 0.72, y * 0.68, 46), (x * 0.97, y * 0.95, 6)]), '#d8b8ac', 'filter="url(#b4)"')
    with relief(p, 220, 0.5, 0.45):
        fur(p, [(0, -140, 0), (90, -116, 0), (130, -20, 0), (104, 90, 0), (96, 170, 0), (0, 216, 0), (-96, 170, 0), (-104, 90, 0), (-130, -20, 0), (-90, -116, 0)], c, (0, -200), [(oval(0, 180, 120, 80), pale, 10)] + [(oval(s * 78, -6, 48, 46), pale, 10) for s in (-1, 1)], 30)
    for s in (-1, 1):
        eye(p, s * 76, -4, 33, '#6a4a38')
        p.path(oval(s * 34, 136, 10, 15), '#6a5650', f'transform="rotate({s*24} {s*34} 136)" filter="url(#b2)"')
        with relief(p, 40, 0.5, 0.4):
            p.path(ribbon([(0, -150, 40), (s * 26, -110, 50), (s * 34, -60, 4)]), mane)
    mouth = 'M-56 170Q0 184 56 168Q44 214 0 216Q-44 214 -56 170Z'
    p.path(mouth, '#8a4a44')
    p.path(box(-34, 175, 66, 16, 7), '#f1e8d8')


@painted
def donkey(p):
    """kicks, for no reason but the fine day"""
    c, mane, pale = '#b7aa9c', '#6a5a56', '#ebe1d0'
    with relief(p, 40, 0.5, 0.4):
        p.path(limb([(700, 270, 44), (690, 170, 32), (610, 110, 28), (560, 160, 26)]), c)
        p.path(ribbon([(570, 140, 26), (540, 190, 56), (560, 250, 4)]), mane)
    for pts in ([(720, 360, 160), (800, 430, 84), (860, 400, 62), (904, 440, 58)], [(470, 590, 120), (590, 730, 72), (600, 860, 56)]):
        hoof(p, pts, dk(c, 0.26), '#5c4c4a')
    with relief(p, 250, 0.5, 0.4):
        body = fur(p, [(260, 500, 0), (400, 400, 0), (560, 300, 0), (700, 230, 0), (800, 270, 0), (810, 380, 0), (700, 510, 0), (560, 610, 0), (430, 700, 0), (310, 700, 0), (230, 610, 0)], c, (700, 200), [(smooth([(360, 760), (540, 660), (720, 540), (800, 560), (600, 800)], True), pale, 24)])
    shade(p, body, 300, 640, 170, 120)
    hoof(p, [(740, 320, 190), (836, 270, 92), (868, 190, 62), (918, 160, 60)], c, '#5c4c4a')
    hoof(p, [(400, 620, 140), (450, 780, 80), (440, 890, 60)], c, '#5c4c4a')
    for k in range(6):
        with relief(p, 30, 0.5, 0.4):
            p.path(ribbon([(280 + k * 34, 540 - k * 26, 50), (276 + k * 36, 470 - k * 26, 44), (256 + k * 38, 430 - k * 26, 4)]), mane)
    with p.group(tf='translate(240,640) rotate(16)'):
        donkey_head(p, c, mane, pale)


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
def cow(p):
    """cleans its nose from below; one of its patches is a heart"""
    c, ink = '#ece3d4', '#4e4448'
    with relief(p, 40, 0.5, 0.4, COLD):
        p.path(limb([(890, 380, 40), (960, 440, 30), (960, 620, 26)]), c)
        p.path(ribbon([(960, 600, 24), (966, 680, 60), (950, 750, 4)]), ink)
    for x in (440, 740):
        hoof(p, [(x, 640, 120), (x, 780, 84), (x, 850, 78)], dk(c, 0.2), sock=dk(c, 0.2), fade=0.8)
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
    hoof(p, [(850, 560, 190), (850, 740, 100), (846, 850, 84)], c, sock=c, fade=0.8)
    hoof(p, [(340, 620, 150), (330, 770, 96), (326, 850, 84)], c, sock=c, fade=0.8)
    with p.group(tf='translate(304,370) rotate(-6)'):
        cow_head(p, c, ink)


def ox_head(p, c, dark, pale, ears=1):
    """of cattle with a broad nose"""
    for s in (-1, 1):
        with relief(p, 60, 0.5, 0.4):
            p.path(ribbon([(s * 120, -80, 50), (s * 200, -60 + ears * 10, 90), (s * 286, ears * 20, 6)]), c)
        p.path(ribbon([(s * 140, -70, 10), (s * 200, -50 + ears * 10, 44), (s * 256, ears * 14, 2)]), pale, 'filter="url(#b4)"')
    with relief(p, 270, 0.5, 0.45):
        fur(p, [(0, -180, 0), (120, -160, 0), (166, -50, 0), (134, 90, 0), (126, 190, 0), (0, 240, 0), (-126, 190, 0), (-134, 90, 0), (-166, -50, 0), (-120, -160, 0)], c, (0, -200), n=60)
    with relief(p, 160, 0.4, 0.45):
        p.path(smooth([(-100, 100), (0, 74), (100, 100), (146, 176), (100, 240), (0, 250), (-100, 240), (-146, 176)], True), pale)
    for s in (-1, 1):
        eye(p, s * 96, -10, 36, '#6a4430', 0.84)
        p.path(oval(s * 62, 150, 19, 24), dk(dark, 0.2), f'transform="rotate({s*24} {s*62} 150)" filter="url(#b2)"')
    p.path(ribbon([(-90, 212, 3), (0, 226, 10), (94, 206, 3)]), dk(dark, 0.1))


@painted
def ox(p):
    """pulled the harvest home, and may keep the wreath"""
    c, dark, pale = '#aa6c50', '#6e4a40', '#e0bca0'
    with relief(p, 40, 0.5, 0.4):
        p.path(limb([(890, 370, 44), (956, 450, 32), (950, 620, 26)]), c)
        p.path(ribbon([(950, 600, 26), (960, 680, 62), (936, 760, 4)]), dark)
    for x in (470, 720):
        hoof(p, [(x, 680, 130), (x, 800, 84), (x, 890, 74)], dk(c, 0.26), '#4e4244', dark)
    with relief(p, 320, 0.5, 0.4):
        body = fur(p, [(260, 440, 0), (380, 300, 0), (500, 280, 0), (660, 340, 0), (840, 310, 0), (920, 410, 0), (920, 580, 0), (850, 700, 0), (660, 720, 0), (480, 770, 0), (340, 750, 0), (260, 600, 0)], c, (400, 200))
    shade(p, body, 330, 580, 210, 130)
    for pts in ([(840, 580, 190), (850, 760, 100), (840, 890, 80)], [(380, 660, 170), (370, 790, 104), (362, 890, 84)]):
        hoof(p, pts, c, '#4e4244', dark)
    with p.group(tf='translate(310,400) rotate(-4)'):
        for s in (-1, 1):
            with relief(p, 60, 0.5, 0.5):
                p.path(ribbon([(s * 70, -140, 70), (s * 180, -170, 64), (s * 250, -240, 44), (s * 236, -330, 5)]), '#dcc49a')
        ox_head(p, c, dark, pale)
        for k in range(9):  # the wreath
            x, y = -128 + k * 32, -150 - 34 * math.sin(k * math.pi / 8)
            p.path(leaf(x, y, 66, 0.5 + k * 0.7, 0.4) + leaf(x, y, 60, 3.6 + k * 0.7, 0.4), mix('#7f8f56', '#b0b070', k % 3 * 0.3))
        for x, y, r, tone in ((-96, -166, 40, '#d0a04c'), (4, -190, 46, '#b8605a'), (100, -166, 40, '#f1e8d8')):
            marguerite(p, x, y, r, tone)


@painted
def water_buffalo(p):
    """has brought something from the pond"""
    c, dark, horn, green = '#a8a19e', '#6c6468', '#a88a70', '#8a9c66'
    with relief(p, 40, 0.5, 0.4):
        p.path(limb([(930, 400, 44), (976, 490, 32), (970, 620, 26)]), c)
        p.path(ribbon([(970, 600, 26), (974, 670, 50), (956, 730, 4)]), dark)
    for x in (500, 750):
        hoof(p, [(x, 660, 130), (x, 760, 88), (x, 834, 80)], dk(c, 0.26), '#4e484c', dark)
    with relief(p, 360, 0.5, 0.4, COLD):
        body = fur(p, [(300, 400, 0), (440, 270, 0), (620, 250, 0), (820, 260, 0), (940, 370, 0), (960, 560, 0), (890, 690, 0), (700, 730, 0), (480, 740, 0), (330, 680, 0), (270, 540, 0)], c, (400, 100), n=80)
    shade(p, body, 370, 560, 240, 150, COLD)
    for pts in ([(870, 580, 200), (880, 730, 108), (872, 834, 90)], [(420, 630, 170), (410, 750, 106), (404, 834, 90)]):
        hoof(p, pts, c, '#4e484c', dark)
    with p.group(tf='translate(350,420) rotate(4)'):
        for s in (-1, 1):
            horns = [(s * 50, -130, 110), (s * 190, -130, 104), (s * 300, -190, 76), (s * 290, -300, 44), (s * 210, -330, 5)]
            with relief(p, 90, 0.5, 0.5):
                p.path(ribbon(horns), horn)
            bands(p, horns, dk(horn, 0.45), (0.2, 0.32, 0.44, 0.56, 0.68), 8, ribbon(horns))
        ox_head(p, c, dark, '#d8cdc4', 2)
        with relief(p, 60, 0.5, 0.45):
            p.path(smooth([(-150, -130), (-90, -190), (20, -206), (130, -180), (160, -120), (90, -84), (30, -110), (-30, -74), (-110, -90)], True), green)
        for x, y in ((-130, -124), (-60, -180), (50, -190), (140, -130), (80, -96), (-70, -90)):
            p.path(ribbon([(10, -140, 7), (x, y, 2)]), lt(green, 0.5), 'opacity=".7"')
        marguerite(p, 30, -190, 56, '#dca0aa')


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


def ram_head(p, c, face, horn):
    with relief(p, 230, 0.5, 0.45):
        fur(p, [(0, -160, 0), (110, -120, 0), (140, -20, 0), (110, 100, 0), (84, 200, 0), (0, 236, 0), (-84, 200, 0), (-110, 100, 0), (-140, -20, 0), (-110, -120, 0)], face, (0, -200), n=50)
    for s in (-1, 1):
        eye(p, s * 74, 20, 33, '#c09a50', 0.66)
        p.path(ribbon([(s * 34, 4, 6), (s * 76, -24, 17), (s * 118, -26, 4)]), dk(face, 0.5), 'opacity=".8"')
    nose(p, 0, 150, 34, '#5c4c4c')
    p.path(ribbon([(-44, 206, 3), (0, 194, 9), (44, 206, 3)]), '#5c4c4c')
    for x, y in ((-90, -130), (90, -130), (0, -170), (-40, -100), (46, -100)):
        puff(p, x, y, 66, 58, lt(c, 0.2))
    for s in (-1, 1):
        spiral = [(s * (180 + math.cos(a) * r), -10 - math.sin(a) * r, w) for a, r, w in ((2.6, 96, 60), (1.7, 104, 76), (0.8, 104, 78), (-0.2, 100, 74), (-1.2, 93, 66), (-2.2, 82, 56), (-3.2, 62, 46), (-4.2, 45, 36), (-5.2, 32, 28), (-6.2, 20, 20), (-7.2, 8, 14))]
        p.path(oval(s * 180, -10, 76, 76), dk(horn, 0.5))
        with relief(p, 90, 0.55, 0.5):
            p.path(ribbon(spiral), horn)
        bands(p, spiral, dk(horn, 0.45), [k / 16 for k in range(1, 11)], 8, ribbon(spiral))


@painted
def ram(p):
    """nobody comes past here"""
    c, face, horn = '#e6dccb', '#a1958c', '#c39a68'
    for x in (460, 700):
        hoof(p, [(x, 690, 100), (x, 830, 72), (x, 890, 66)], dk(face, 0.3), '#4e4648')
    for x in (360, 790):
        hoof(p, [(x, 690, 110), (x, 830, 80), (x, 894, 74)], dk(face, 0.1), '#4e4648')
    with relief(p, 60, 0.5, 0.4):
        p.path(limb([(860, 440, 70), (930, 480, 60), (946, 540, 50)]), c)
    with relief(p, 380, 0.45, 0.3, COLD):
        p.path(oval(580, 480, 330, 320), c)
    for k in range(3):
        for n in range(11):
            a, q = n * 0.571 + k * 0.3, (1, 0.68, 0.34)[k]
            puff(p, 580 + math.cos(a) * 278 * q, 480 + math.sin(a) * 280 * q, 82, 80, mix(c, dk(c, 0.4), max(0, math.sin(a + 0.5)) * 0.3 * q))
    with p.group(tf='translate(350,420) rotate(-5) scale(1.08)'):
        ram_head(p, c, face, horn)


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
            [(ribbon([(s * 120, -130, 20), (s * 80, -20, 44), (s * 60, 130, 20)]), PALE, 10) for s in (-1, 1)] + [(oval(0, 190, 110, 70), PALE, 10)])  # fmt: skip
    for s in (-1, 1):
        eye(p, s * 90, -20, 35, '#c09a50', 0.85)
    nose(p, 0, 130, 34, '#7a5650')
    mouth(p, 0, 150, 30)
    with relief(p, 50, 0.5, 0.45):
        p.path(limb([(30, 190, 14), (-70, 206, 16), (-150, 190, 14)]), '#7a7a52')
        for pts in ([(-70, 206, 10), (-110, 260, 66), (-150, 310, 4)], [(-90, 200, 10), (-130, 140, 60), (-190, 100, 4)], [(-140, 190, 10), (-200, 200, 62), (-260, 230, 4)]):
            p.path(ribbon(pts), '#8a9a62')


@painted
def goat(p):
    """there was a rose bush here"""
    c, dark, horn = '#a9825e', '#6a4c40', '#bda684'
    with relief(p, 60, 0.5, 0.4):
        p.path(ribbon([(700, 500, 70), (750, 410, 74), (740, 310, 6)]), c)
    for x in (460, 620):
        hoof(p, [(x, 680, 120), (x + 4, 820, 74), (x, 890, 66)], dk(c, 0.26), '#4e4244', dk(dark, 0.2), fade=0.8)
    with relief(p, 290, 0.5, 0.4):
        body = fur(p, [(260, 500, 0), (420, 440, 0), (560, 470, 0), (700, 460, 0), (760, 560, 0), (740, 700, 10), (640, 760, 26), (480, 780, 34), (330, 750, 26), (250, 640, 10)], c, (400, 300),
                   [(ribbon([(380, 440, 30), (560, 460, 50), (760, 480, 40)]), dark, 10)])  # fmt: skip
    shade(p, body, 370, 560, 200, 120)
    hoof(p, [(670, 590, 170), (694, 750, 104), (700, 910, 70)], c, '#4e4244', dark, fade=0.8)
    hoof(p, [(350, 640, 140), (350, 790, 84), (344, 910, 72)], c, '#4e4244', dark, fade=0.8)
    with p.group(tf='translate(340,350) rotate(-6)'):
        goat_head(p, c, dark, horn)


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


@painted
def pig(p):
    """comes from its bath"""
    c, mud = '#e0b0a0', '#80624e'
    with relief(p, 40, 0.5, 0.45):
        p.path(limb([(880, 430, 36), (940, 380, 34), (910, 320, 32), (870, 350, 30), (900, 400, 28), (970, 350, 24)]), c)
    for x in (450, 730):
        hoof(p, [(x, 690, 130), (x, 810, 96), (x, 870, 86)], dk(c, 0.2), sock=dk(mud, 0.2), fade=0.8)
    with relief(p, 380, 0.5, 0.4):
        body = fur(p, [(250, 440, 0), (400, 300, 0), (600, 260, 0), (800, 320, 0), (910, 470, 0), (900, 640, 0), (780, 740, 0), (560, 780, 0), (340, 750, 0), (230, 640, 0)], c, (300, 400),
                   [(smooth([(200, 760), (380, 740), (500, 716), (620, 750), (760, 700), (960, 700), (900, 860), (200, 860)], True), mix(mud, c, 0.3), 24)], n=60)  # fmt: skip
    for x, y, r in ((640, 620, 32), (686, 576, 17), (580, 664, 21), (590, 610, 11), (660, 680, 13)):
        p.path(oval(x, y, r, r * 0.9), mud, 'filter="url(#b2)"')
    shade(p, body, 360, 560, 240, 170)
    hoof(p, [(800, 540, 180), (816, 730, 120), (810, 900, 92)], c, sock=mud, fade=0.8)
    hoof(p, [(360, 580, 150), (350, 730, 116), (340, 900, 92)], c, sock=mud, fade=0.8)
    with p.group(tf='translate(320,480) rotate(-7)'):
        pig_head(p, c, mud)
