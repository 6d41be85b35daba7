"""Animals of the menagerie, from the elephant to the dodo, each as a whole."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from things import painted
from things.beasts import CREAM, DARK, eye, fur, leg, nose, shade, toes

COLD = '#4e4a62'  # shade on white and grey coats


def bands(p, points, c, at, w=18, within=None):
    """stripes across a limb, at these shares of its length"""
    line = curve(points, 20)
    with p.group(clip=within or limb(points)):
        for t in at:
            (x, y, s), (u, v, _) = line[int(t * (len(line) - 2)) :][:2]
            way = math.hypot(u - x, v - y)
            a, b, s = (u - x) / way, (v - y) / way, s * 0.6
            p.path(ribbon([(x - b * s, y + a * s, w * 0.7), (x + a * w * 0.6, y + b * w * 0.6, w), (x + b * s, y - a * s, w * 0.4)]), c, 'filter="url(#b2)"')


def hoof(p, points, c, horn='#6a5650', sock=None):
    """a leg with a hoof at its end"""
    (u, v, _), (x, y, w) = points[-2:]
    way = math.hypot(x - u, y - v)
    a, b = (x - u) / way * w, (y - v) / way * w
    with relief(p, 50, 0.5, 0.4):
        p.path(ribbon([(x - a * 0.1, y - b * 0.1, w * 0.98), (x + a * 0.3, y + b * 0.3, w * 1.12), (x + a * 0.76, y + b * 0.76, w * 1.28)]), horn)
    leg(p, points, c, sock, n=0, fade=0.5)


def smile(p, x, y, w, c='#5a3830'):
    p.line(f'M{x} {y}V{y+w*.5}Q{x-w*.6} {y+w*1.2} {x-w*1.3} {y+w*.8}M{x} {y+w*.5}Q{x+w*.6} {y+w*1.2} {x+w*1.3} {y+w*.8}', c, 9, 0.85)


def tiles(r, left, top, right, bottom, size, gap=0.16):
    """patches with narrow gaps between them, as giraffes wear them"""
    d = ''
    for row in range(int((bottom - top) / size / 0.86) + 1):
        for k in range(int((right - left) / size) + 1):
            x, y = left + (k + row % 2 * 0.5) * size + r.gauss(0, size * 0.07), top + row * size * 0.86 + r.gauss(0, size * 0.07)
            q = size * (0.58 - gap * r.uniform(0.6, 1.2))
            d += smooth([(x + math.cos(a + 0.5) * q * r.uniform(0.86, 1.14), y + math.sin(a + 0.5) * q * r.uniform(0.86, 1.14)) for a in (0, 1.05, 2.1, 3.14, 4.2, 5.25)], True)
    return d


@painted
def elephant(p):
    """has made a knot in its trunk, so as not to forget something"""
    c, pink, nail = '#b0a89e', '#c9a49a', '#dccfc0'
    with relief(p, 40, 0.5, 0.4, COLD):
        p.path(limb([(870, 400, 50), (940, 500, 34), (950, 620, 24)]), c)
        p.path(ribbon([(950, 600, 24), (964, 660, 60), (940, 730, 4)]), dk(c, 0.5))
    for x in (560, 700):
        with relief(p, 100, 0.5, 0.3, COLD):
            bar(p, [(x, 680, 160), (x, 800, 146), (x, 880, 150)], dk(c, 0.22))
    with relief(p, 400, 0.5, 0.4, COLD):
        body = fur(p, [(360, 400, 0), (470, 250, 0), (640, 200, 0), (810, 260, 0), (910, 420, 0), (920, 600, 0), (850, 740, 0), (640, 780, 0), (440, 760, 0), (350, 600, 0)], c, (500, 200), n=50)
    shade(p, body, 450, 520, 280, 230, COLD)
    for pts in ([(810, 560, 230), (822, 740, 176), (816, 876, 168)], [(430, 600, 200), (420, 760, 168), (414, 876, 164)]):
        leg(p, pts, c, n=0, size=170)
        for k in (-1, 0, 1):
            p.path(oval(pts[-1][0] + k * 46 - 8, 934 - abs(k) * 6, 22, 18), nail, 'filter="url(#b2)"')
    with p.group(tf='translate(350,350) rotate(-5)'):
        elephant_head(p, c, pink)


def elephant_head(p, c, pink):
    for pts, inner in (([(-90, -150), (-200, -230), (-310, -180), (-334, -20), (-270, 110), (-180, 130), (-110, 40)], (-220, -40, 66, 110)),
                       ([(80, -160), (200, -240), (340, -190), (390, -30), (340, 130), (230, 190), (120, 60)], (250, -20, 86, 126))):  # fmt: skip
        with relief(p, 150, 0.5, 0.45, COLD):
            p.path(smooth(pts, True), c)
        p.path(oval(*inner), pink, 'filter="url(#b24)" opacity=".7"')
    with relief(p, 290, 0.5, 0.45, COLD):
        fur(p, [(0, -236, 12), (110, -206, 0), (176, -90, 0), (166, 40, 0), (100, 130, 0), (-100, 130, 0), (-166, 40, 0), (-176, -90, 0), (-110, -206, 0)], c, (0, -240), n=30)
    for s in (-1, 1):
        with relief(p, 40, 0.45, 0.5):
            p.path(ribbon([(s * 84, 70, 46), (s * 120, 150, 42), (s * 176, 190, 6)]), CREAM)
        eye(p, s * 102, -20, 37, '#7a5638', 0.9)
    with relief(p, 110, 0.5, 0.45, COLD):  # down, and round to the left
        trunk = [(0, 0, 130), (0, 130, 122), (8, 230, 98), (34, 320, 84), (10, 410, 80), (-70, 430, 78), (-110, 360, 76)]
        bar(p, trunk, c)
    bands(p, trunk, dk(c, 0.45), (0.12, 0.2, 0.28, 0.36), 7)
    soft(p, ribbon([(-90, 330, 50), (10, 306, 70), (120, 346, 40)]), COLD, 0.5)
    with relief(p, 80, 0.5, 0.5, COLD):  # over itself, and out
        bar(p, [(-104, 360, 74), (-60, 290, 76), (40, 282, 74), (130, 330, 66), (170, 400, 60)], c)
    p.path(oval(178, 422, 15, 9), dk(c, 0.6), 'filter="url(#b2)"')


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


@painted
def zebra(p):
    """one of its stripes has lost its way"""
    c, ink = '#ebe4d8', '#4c474c'
    with relief(p, 40, 0.5, 0.4, COLD):
        p.path(limb([(850, 400, 40), (920, 470, 30), (930, 600, 26)]), c)
        p.path(ribbon([(930, 580, 28), (946, 660, 70), (920, 750, 4)]), ink)
    for x in (480, 690):
        pts = [(x, 600, 130), (x + 4, 740, 78), (x, 866, 66)]
        hoof(p, pts, dk(c, 0.24), '#4a4448')
        bands(p, pts, ink, (0.5, 0.64, 0.78, 0.92), 22)
    for k in range(7):  # its mane stands up
        x, y = 350 + 24 * k, 110 + 34 * k
        with relief(p, 40, 0.4, 0.4):
            p.path(ribbon([(x - 40, y + 50, 50), (x + 20, y + 10, 54), (x + 56, y - 20, 26)]), c if k % 2 else ink)
    back = [(ribbon([(x, 300, 10), (x + 26, 420, 54), (x + bend, 600, 42), (x + bend, 690, 8)]), ink, 2) for x, bend in ((390, -30), (470, 0), (550, 10), (630, 20))]
    neck = [(ribbon([(x, y, 34), (x - 90, y + 50, 36), (x - 190, y + 60, 10)]), ink, 2) for x, y in ((470, 250), (440, 170), (500, 330))]
    with relief(p, 280, 0.5, 0.4, COLD):
        body = fur(p, [(240, 280, 0), (340, 130, 0), (430, 220, 0), (520, 340, 0), (660, 350, 0), (810, 320, 0), (880, 420, 0), (890, 560, 0), (790, 660, 0), (600, 690, 0), (420, 690, 0), (310, 600, 0), (260, 450, 0)], c, (400, 200), back + neck, 50)
    lost = [(786 + math.cos(a) * (112 - a * 9.4), 470 + math.sin(a) * (112 - a * 9.4)) for a in (k * 0.6 for k in range(18))]
    with p.group(clip=body):
        p.line(smooth([(730, 300), *lost]), ink, 32, 0.95)
    shade(p, body, 330, 430, 170, 130, COLD)
    for pts in ([(806, 560, 180), (826, 740, 92), (812, 866, 72)], [(360, 600, 150), (350, 740, 86), (344, 866, 72)]):
        hoof(p, pts, c, '#4a4448')
        bands(p, pts, ink, (0.42, 0.55, 0.68, 0.8, 0.93), 24)
    with p.group(tf='translate(280,280) rotate(8)'):
        zebra_head(p, c, ink)


def zebra_head(p, c, ink):
    for s in (-1, 1):
        with relief(p, 70, 0.5, 0.45, COLD):
            p.path(smooth([(s * 50, -130), (s * 66, -220), (s * 120, -270), (s * 164, -200), (s * 130, -100)], True), c)
        p.path(oval(s * 112, -184, 24, 50), '#7c6a6a', f'filter="url(#b4)" transform="rotate({s*16} {s*112} -184)"')
    lines = [(ribbon([(s * 190, y - 50, 26), (s * 110, y - 30, 24), (s * 50, y + 20, 3)]), ink, 2) for s in (-1, 1) for y in (-50, 80, 134)]
    with relief(p, 250, 0.5, 0.45, COLD):
        fur(p, [(0, -180, 0), (110, -150, 0), (160, -40, 0), (130, 90, 0), (110, 200, 0), (0, 250, 0), (-110, 200, 0), (-130, 90, 0), (-160, -40, 0), (-110, -150, 0)], c, (0, -200),
            lines + [(ribbon([(x, -190, 24), (x * 0.7, -90, 24), (x * 0.4, 20, 2)]), ink, 2) for x in (-60, 0, 60)] + [(oval(0, 230, 130, 74), ink, 10)], 40)  # fmt: skip
    for s in (-1, 1):
        eye(p, s * 96, 10, 36, '#7a5638')
        p.path(oval(s * 44, 190, 13, 18), '#2e2a30', f'transform="rotate({s*24} {s*44} 190)" filter="url(#b2)"')
        with relief(p, 60, 0.4, 0.4):
            p.path(ribbon([(s * 8 - 10, -160, 40), (s * 20, -210, 50), (s * 40, -262, 6)]), ink)
    p.path(ribbon([(-52, 226, 3), (0, 240, 8), (56, 222, 3)]), '#8a7c80')


@painted
def giraffe(p):
    """has a cold, and so much neck"""
    c, patch, scarf = '#f4cb7c', '#b96a3e', '#7f9c9a'
    hair = '#7a5040'
    with relief(p, 40, 0.5, 0.4):
        p.path(limb([(740, 630, 40), (800, 670, 28), (806, 760, 24)]), c)
        p.path(ribbon([(806, 740, 24), (816, 800, 54), (796, 860, 4)]), hair)
    for x in (480, 640):
        hoof(p, [(x, 710, 110), (x + 4, 830, 66), (x, 920, 58)], dk(c, 0.22), '#6a4c40')
    with relief(p, 170, 0.5, 0.4):
        fur(p, [(196, 210, 0), (284, 196, 0), (346, 360, 0), (440, 560, 0), (600, 596, 0), (730, 610, 0), (774, 696, 0), (724, 790, 0), (580, 810, 0), (440, 800, 0), (350, 710, 0), (264, 470, 0)], c, (300, 200),
                   [(tiles(p.r, 190, 200, 800, 820, 76), patch, 2)], 40)  # fmt: skip
    for pts in ([(710, 700, 130), (728, 830, 74), (722, 920, 62)], [(420, 710, 120), (410, 830, 72), (404, 920, 62)]):
        hoof(p, pts, c, '#6a4c40')
        for u, y in ((14, 800), (-14, 850)):
            p.path(oval(pts[1][0] + u, y, 16, 20), patch, 'filter="url(#b2)"')
    end = [(300, 500, 56), (256, 580, 66), (262, 690, 64)]
    for pts in (end, [(270, 526, 62), (350, 530, 70), (420, 470, 56)], [(246, 464, 62), (324, 470, 70), (394, 410, 56)]):
        with relief(p, 60, 0.5, 0.45):
            bar(p, pts, scarf)
        bands(p, pts, CREAM, (0.3, 0.7) if pts is not end else (0.6, 0.8), 13)
    with p.group(tf='translate(240,170) rotate(-6) scale(.86)'):
        giraffe_head(p, c, patch, hair)


def giraffe_head(p, c, patch, hair):
    for s in (-1, 1):
        with relief(p, 40, 0.5, 0.45):
            p.path(limb([(s * 34, -70, 34), (s * 46, -130, 28)]), c)
            p.path(oval(s * 48, -146, 25, 25), hair)
        with relief(p, 50, 0.5, 0.45):
            p.path(ribbon([(s * 66, -50, 30), (s * 120, -80, 60), (s * 180, -86, 6)]), c)
    with relief(p, 180, 0.5, 0.45):
        fur(p, [(0, -110, 0), (74, -90, 0), (104, -10, 0), (84, 70, 0), (90, 140, 0), (0, 180, 0), (-90, 140, 0), (-84, 70, 0), (-104, -10, 0), (-74, -90, 0)], c, (0, -200),
            [(oval(0, -84, 44, 36), patch, 4), (oval(0, 150, 110, 66), CREAM, 10)], 30)  # fmt: skip
    for s in (-1, 1):
        eye(p, s * 64, 0, 30, '#6a4630', 0.76)
        p.path(oval(s * 32, 112, 9, 13), '#7a5040', 'filter="url(#b2)"')
    soft(p, oval(0, 110, 60, 34), '#c8786c', 0.45)
    p.path(ribbon([(-40, 150, 3), (0, 142, 8), (40, 152, 3)]), '#7a5040')


@painted
def tiger(p):
    """wants to play, and you can't say no"""
    c, ink = '#df9246', '#4f3f3e'
    tail = [(830, 330, 70), (920, 330, 64), (968, 240, 60), (930, 160, 56)]
    with relief(p, 70, 0.5, 0.45):
        p.path(limb(tail), c)
    bands(p, tail, ink, (0.2, 0.4, 0.6, 0.8), 26)
    with relief(p, 100, 0.5, 0.3):
        bar(p, [(690, 560, 170), (680, 660, 100), (650, 750, 92)], dk(c, 0.24))
        bar(p, [(440, 660, 120), (310, 740, 92), (200, 740, 90)], dk(c, 0.24))
    lines = [(ribbon([(x, y - 60, 10), (x + 24, y + 60, 40), (x - 20, y + 190, 4)]), ink, 2) for x, y in ((500, 380), (580, 330), (660, 300), (740, 280), (820, 300))]
    with relief(p, 290, 0.5, 0.4):
        body = fur(p, [(300, 490, 0), (480, 380, 0), (640, 300, 0), (780, 270, 0), (880, 330, 0), (910, 460, 0), (850, 570, 0), (700, 600, 8), (560, 680, 10), (400, 740, 6), (280, 680, 0)], c, (300, 300), lines)
    shade(p, body, 360, 570, 270, 180)
    hind = [(820, 440, 220), (800, 580, 150), (850, 680, 92), (820, 752, 100)]
    leg(p, hind, c, n=3)
    bands(p, hind, ink, (0.34, 0.5, 0.64, 0.78), 22)
    fore = [(410, 660, 130), (240, 746, 100), (80, 744, 104)]
    leg(p, fore, c, n=0)
    bands(p, fore, ink, (0.4, 0.55, 0.7), 20)
    for k in (-1, 0, 1):
        p.path(ribbon([(62, 742 + k * 24, 3), (40, 744 + k * 25, 8), (26, 744 + k * 24, 3)]), ink, 'opacity=".6"')
    with p.group(tf='translate(290,450) rotate(-13) scale(.9)'):
        tiger_head(p, c, ink)


def tiger_head(p, c, ink):
    for s in (-1, 1):
        with relief(p, 80, 0.5, 0.45):
            p.path(oval(s * 172, -166, 70, 70), ink)
        p.path(oval(s * 164, -150, 44, 44), CREAM, 'filter="url(#b4)"')
    marks = [(ribbon([(s * 290, y, 34), (s * 210, y - 4, 26), (s * 150, y + 14, 2)]), ink, 2) for s in (-1, 1) for y in (10, 74, 136)]
    marks += [(ribbon([(-90, y, 3), (0, y + 20, 26), (90, y, 3)]), ink, 2) for y in (-180, -134, -92)]
    with relief(p, 290, 0.5, 0.45):
        fur(p, [(0, -206, 0), (140, -174, 0), (228, -60, 0), (256, 60, 20), (222, 160, 36), (90, 214, 10), (-90, 214, 10), (-222, 160, 36), (-256, 60, 20), (-228, -60, 0), (-140, -174, 0)], c, (0, 0),
            [(oval(s * 110, -64, 52, 34), CREAM, 10) for s in (-1, 1)] + [(smooth([(-300, 110), (-120, 70), (0, 90), (120, 70), (300, 110), (180, 280), (-180, 280)], True), CREAM, 10)] + marks)  # fmt: skip
    with relief(p, 100, 0.3, 0.5):
        p.path(oval(-48, 120, 68, 50) + oval(48, 120, 68, 50), lt(CREAM, 0.3))
    for s in (-1, 1):
        eye(p, s * 104, -4, 40, '#b99444')
    nose(p, 0, 74, 46, '#b5766c')
    smile(p, 0, 104, 44)


@painted
def monkey(p):
    """has caught its own tail, and won't let go"""
    c, skin = '#b58250', '#f2cf9e'
    tail = [(560, 880, 80), (740, 900, 76), (880, 790, 70), (880, 600, 66), (800, 440, 64), (840, 270, 62), (930, 200, 58), (950, 300, 52), (890, 330, 46)]
    with relief(p, 70, 0.5, 0.45):
        p.path(limb(tail), c)
    with relief(p, 280, 0.5, 0.4):
        body = fur(p, [(300, 500, 0), (520, 500, 0), (630, 640, 4), (660, 800, 8), (600, 930, 6), (400, 950, 0), (200, 930, 6), (150, 800, 8), (190, 640, 4)], c, (400, 300), [(oval(400, 730, 110, 150), skin, 24)])
    shade(p, body, 410, 540, 220, 80)
    for s in (-1, 1):
        leg(p, [(400 + s * 130, 860, 130), (400 + s * 230, 800, 110), (400 + s * 210, 900, 84)], c, n=0, fade=0.5)
        with relief(p, 60, 0.45, 0.4):
            for k in (0, 1, 2):
                bar(p, [(400 + s * 200, 920, 60), (400 + s * (130 + k * 40), 950 - k % 2 * 4, 40)], skin)
    leg(p, [(270, 570, 110), (170, 700, 90), (270, 800, 76)], c, n=0)
    leg(p, [(540, 570, 110), (680, 650, 90), (800, 560, 76)], c, n=0)
    for x, y, u, v in ((280, 810, 46, 10), (820, 530, 20, -40)):
        with relief(p, 50, 0.45, 0.4):
            for k in (-1, 0, 1):
                bar(p, [(x, y, 60), (x + u - k * v * 0.7, y + v + k * u * 0.6, 34)], skin)
    with p.group(tf='translate(400,310) rotate(7)'):
        monkey_head(p, c, skin)


def monkey_head(p, c, skin):
    for s in (-1, 1):
        with relief(p, 90, 0.5, 0.45):
            p.path(oval(s * 236, 10, 74, 84), c)
        p.path(oval(s * 236, 16, 46, 56), skin, 'filter="url(#b4)"')
    with relief(p, 300, 0.5, 0.45):
        fur(p, [(0, -236, 30), (130, -196, 8), (216, -80, 0), (226, 70, 8), (150, 186, 10), (0, 220, 0), (-150, 186, 10), (-226, 70, 8), (-216, -80, 0), (-130, -196, 8)], c, (0, -40))
    with relief(p, 200, 0.3, 0.45):
        p.path(smooth([(0, -76), (90, -120), (166, -50), (146, 50), (166, 120), (90, 190), (-90, 190), (-166, 120), (-146, 50), (-166, -50), (-90, -120)], True), skin)
    for s in (-1, 1):
        eye(p, s * 78, -26, 40, '#6a4430')
        p.path(oval(s * 18, 48, 9, 7), '#7a5040')
        soft(p, oval(s * 116, 76, 34, 24), '#c8786c', 0.35)
    p.path(ribbon([(-90, 100, 3), (-40, 134, 10), (40, 134, 10), (90, 100, 3)]), '#7a4a3c')


@painted
def kangaroo(p):
    """has a passenger, who likes it fast"""
    c, pale = '#cd7a52', '#f0d0ac'
    with relief(p, 90, 0.5, 0.4):
        p.path(limb([(600, 640, 170), (740, 700, 110), (860, 780, 70), (976, 740, 40)]), c)
    with relief(p, 60, 0.5, 0.3):
        bar(p, [(480, 720, 110), (560, 830, 70), (480, 880, 60), (350, 890, 50)], dk(c, 0.26))
    with relief(p, 240, 0.5, 0.4):
        body = fur(p, [(300, 430, 0), (420, 380, 0), (530, 430, 0), (650, 520, 0), (710, 650, 6), (660, 770, 6), (530, 810, 8), (400, 790, 4), (310, 690, 0), (286, 560, 0)], c, (400, 300),
                   [(smooth([(260, 400), (360, 430), (410, 600), (480, 860), (320, 860), (220, 660)], True), pale, 24)])  # fmt: skip
    shade(p, body, 370, 470, 160, 70)
    joey(p, 396, 672, c, pale)
    with relief(p, 90, 0.5, 0.4):  # the pouch
        fur(p, [(284, 694, 0), (390, 734, 0), (510, 694, 0), (514, 770, 0), (456, 820, 0), (350, 816, 0), (292, 770, 0)], mix(c, pale, 0.5), (390, 600), n=30)
    p.path(ribbon([(286, 700, 6), (390, 742, 16), (508, 700, 6)]), dk(c, 0.3), 'filter="url(#b2)" opacity=".6"')
    leg(p, [(640, 640, 240), (560, 780, 130), (680, 880, 70), (560, 916, 64), (420, 920, 56)], c, n=0)
    for pts in ([(320, 520, 76), (230, 570, 54), (190, 640, 44)], [(480, 520, 84), (550, 600, 58), (500, 640, 46)]):
        leg(p, pts, c, DARK, n=0)
    with p.group(tf='translate(330,372) rotate(-6) scale(.9)'):
        kangaroo_head(p, c, pale)


def kangaroo_head(p, c, pale):
    for s, x, y in ((-1, -220, -240), (1, 236, -226)):
        with relief(p, 80, 0.5, 0.45):
            p.path(limb([(s * 60, -90, 64), (x * 0.76, y * 0.64, 96), (x, y, 30)]), c)
        p.path(ribbon([(s * 70, -110, 20), (x * 0.78, y * 0.66, 52), (x * 0.98, y * 0.94, 8)]), '#dca898', 'filter="url(#b4)"')
    with relief(p, 240, 0.5, 0.45):
        fur(p, [(0, -156, 0), (100, -130, 0), (154, -30, 0), (140, 70, 6), (96, 160, 0), (0, 200, 0), (-96, 160, 0), (-140, 70, 6), (-154, -30, 0), (-100, -130, 0)], c, (0, -200), [(oval(0, 170, 100, 84), pale, 10)], 60)
    for s in (-1, 1):
        eye(p, s * 88, -10, 34, '#6a4430')
    nose(p, 0, 100, 38, '#4c3a3a')
    smile(p, 0, 124, 30)


def joey(p, x, y, c, pale):
    """looks out of the pouch"""
    with p.group(tf=f'translate({x},{y}) rotate(8)'):
        for s in (-1, 1):
            with relief(p, 40, 0.5, 0.45):
                p.path(limb([(s * 34, -60, 30), (s * 60, -120, 46), (s * 74, -150, 16)]), lt(c, 0.12))
        with relief(p, 120, 0.5, 0.45):
            fur(p, [(0, -86, 0), (66, -60, 0), (86, 10, 0), (60, 80, 0), (-60, 80, 0), (-86, 10, 0), (-66, -60, 0)], lt(c, 0.12), (0, -90), [(oval(0, 60, 50, 40), pale, 4)], 20)
        for s in (-1, 1):
            eye(p, s * 42, 0, 19, '#6a4430')
        nose(p, 0, 42, 17, '#4c3a3a')


@painted
def llama(p):
    """sees nothing through its hair, but knows that it looks good"""
    c, tan, red = '#ebe2d2', '#b99a7e', '#b0685a'
    with relief(p, 110, 0.5, 0.45):
        fur(p, [(820, 470, 0), (880, 410, 16), (950, 450, 24), (940, 560, 24), (860, 600, 16), (810, 550, 0)], tan, (820, 480), n=30)
    for x in (480, 680):
        hoof(p, [(x, 680, 130), (x + 4, 800, 90), (x, 890, 70)], dk(c, 0.24), '#5c4c4a', dk(tan, 0.2))
    with relief(p, 270, 0.5, 0.4, COLD):
        body = fur(p, [(210, 260, 10), (330, 220, 0), (410, 330, 16), (470, 440, 10), (620, 430, 12), (790, 420, 14), (880, 520, 18), (870, 660, 26), (760, 740, 34), (600, 760, 36), (440, 750, 34), (320, 690, 28), (250, 560, 22), (220, 400, 20)], c, (500, 200), n=200)
    shade(p, body, 320, 360, 120, 80, COLD)
    for pts in ([(800, 620, 190), (816, 780, 110), (806, 890, 76)], [(370, 640, 160), (362, 790, 106), (356, 890, 76)]):
        hoof(p, pts, c, '#5c4c4a', tan)
    p.path(ribbon([(226, 430, 22), (320, 470, 30), (424, 420, 22)]), red)
    for k, (x, y) in enumerate(((250, 466), (320, 494), (390, 470))):
        with relief(p, 40, 0.5, 0.45):
            fur(p, [(x + math.cos(a) * 28, y + math.sin(a) * 28, 8) for a in (0, 1.05, 2.1, 3.14, 4.2, 5.25)], ('#7f9c9a', '#d0a860', '#7f9c9a')[k], (x, y), n=6, wide=12)
    with p.group(tf='translate(290,250) rotate(-5) scale(.94)'):
        llama_head(p, c, tan)


def llama_head(p, c, tan):
    for s in (-1, 1):
        with relief(p, 60, 0.5, 0.45):
            p.path(ribbon([(s * 70, -80, 40), (s * 110, -170, 64), (s * 90, -240, 6)]), tan)
        p.path(ribbon([(s * 74, -100, 10), (s * 104, -166, 30), (s * 92, -216, 4)]), '#dca898', 'filter="url(#b2)"')
    with relief(p, 200, 0.5, 0.45, COLD):
        fur(p, [(0, -120, 0), (110, -90, 12), (140, 10, 16), (110, 110, 16), (0, 160, 0), (-110, 110, 16), (-140, 10, 16), (-110, -90, 12)], c, (0, -100), n=50)
    with relief(p, 120, 0.4, 0.45):
        p.path(smooth([(-60, 20), (0, 0), (60, 20), (80, 100), (50, 156), (-50, 156), (-80, 100)], True), mix(tan, CREAM, 0.5))
    for s in (-1, 1):
        eye(p, s * 86, 20, 28, '#6a4a38', 0.8)
    nose(p, 0, 66, 26, '#6a5048')
    smile(p, 0, 82, 28)
    with relief(p, 100, 0.5, 0.45, COLD):  # the hair
        fur(p, [(-60, -150, 12), (40, -160, 12), (110, -90, 10), (116, -20, 30), (50, -2, 36), (-30, 4, 36), (-106, -16, 30), (-116, -90, 10)], lt(c, 0.2), (0, -170), n=70)


@painted
def camel(p):
    """chews, and thinks of nothing"""
    c, wool, red = '#e8b05a', '#b87c46', '#a8584e'
    with relief(p, 40, 0.5, 0.4):
        p.path(limb([(890, 480, 40), (940, 560, 28), (930, 660, 24)]), c)
        p.path(ribbon([(930, 640, 24), (944, 690, 50), (926, 750, 4)]), wool)
    for x in (520, 700):
        hoof(p, [(x, 700, 120), (x + 4, 810, 76), (x, 900, 84)], dk(c, 0.24), '#8a6a50')
    with relief(p, 280, 0.5, 0.4):
        body = fur(p, [(190, 300, 0), (290, 280, 0), (340, 420, 0), (420, 480, 0), (480, 360, 0), (530, 240, 14), (600, 220, 18), (650, 320, 10), (690, 400, 0), (730, 320, 10), (790, 270, 18), (850, 330, 12), (900, 480, 0), (900, 620, 0), (800, 720, 10), (600, 750, 12), (420, 730, 14), (290, 650, 20), (210, 500, 14)], c, (500, 200),
                   [(oval(x, y, 96, 90), wool, 24) for x, y in ((575, 230), (806, 280))] + [(oval(230, 620, 90, 90), wool, 24)])  # fmt: skip
    shade(p, body, 280, 390, 150, 80)
    for pts in ([(820, 600, 180), (840, 770, 90), (830, 900, 90)], [(420, 640, 150), (410, 780, 88), (402, 900, 90)]):
        hoof(p, pts, c, '#8a6a50')
        with relief(p, 30, 0.4, 0.4):
            p.path(oval(pts[1][0], pts[1][1], 34, 26), mix(c, wool, 0.4), 'filter="url(#b4)"')
    with p.group(tf='translate(250,230) rotate(-8)'):
        camel_head(p, c, wool, red)


def camel_head(p, c, wool, red):
    for s in (-1, 1):
        with relief(p, 50, 0.5, 0.45):
            p.path(ribbon([(s * 90, -90, 30), (s * 140, -130, 56), (s * 190, -130, 6)]), c)
    with relief(p, 230, 0.5, 0.45):
        fur(p, [(0, -150, 24), (90, -120, 8), (140, -30, 0), (120, 60, 0), (140, 150, 0), (80, 220, 0), (-60, 224, 0), (-140, 160, 0), (-120, 60, 0), (-140, -30, 0), (-90, -120, 8)], c, (0, -160), [(oval(0, -140, 90, 44), wool, 10)], 60)
    p.path(ribbon([(-134, 40, 12), (0, 64, 20), (132, 40, 12)]), red)
    for s in (-1, 1):
        eye(p, s * 84, -10, 36, '#6a4430', 0.5)
        p.line(f'M{s*50} -34q{s*36} -22 {s*70} 0', wool, 12, 0.8)
    with relief(p, 150, 0.4, 0.45):
        p.path(smooth([(-90, 100), (0, 76), (94, 100), (136, 170), (80, 206), (10, 196), (-60, 206), (-130, 170)], True), mix(c, CREAM, 0.45))
    with relief(p, 60, 0.4, 0.45):  # the lower jaw is on its way to the right
        p.path(smooth([(-40, 206), (30, 196), (110, 196), (104, 250), (40, 270), (-20, 250)], True), mix(c, CREAM, 0.3))
    for s in (-1, 1):
        p.path(ribbon([(s * 20, 140, 3), (s * 44, 124, 13), (s * 66, 130, 3)]), '#7a5040')
    p.path(ribbon([(0, 150, 6), (2, 180, 9), (6, 200, 6)]) + ribbon([(-110, 190, 3), (0, 204, 10), (116, 188, 3)]), '#7a5040')


@painted
def gorilla(p):
    """somebody gave it a flower today"""
    c, skin = '#5f5c60', '#8d8380'
    with relief(p, 110, 0.5, 0.3, COLD):
        bar(p, [(420, 600, 170), (440, 780, 130), (420, 890, 130)], dk(c, 0.24))
        bar(p, [(680, 740, 150), (660, 890, 120)], dk(c, 0.24))
    with relief(p, 330, 0.5, 0.45, COLD):
        body = fur(p, [(220, 420, 0), (360, 240, 0), (540, 220, 8), (700, 320, 10), (820, 480, 10), (870, 660, 12), (820, 800, 14), (660, 820, 16), (480, 760, 16), (300, 720, 12), (210, 580, 8)], c, (450, 200),
                   [(smooth([(600, 260), (740, 340), (860, 560), (760, 700), (660, 560)], True), '#98928e', 24)])  # fmt: skip
    shade(p, body, 370, 480, 230, 170, '#2c2630')
    leg(p, [(770, 660, 240), (790, 800, 160), (760, 890, 130)], c, n=0, size=150)
    leg(p, [(310, 500, 210), (230, 690, 160), (230, 880, 130)], c, n=0, size=150)
    for x in (230, 745):
        with relief(p, 50, 0.5, 0.45):
            for k in (-1, 0, 1):
                p.path(oval(x - 8 + k * 42, 934, 30, 24), skin)
    with p.group(tf='translate(350,290) rotate(-5)'):
        gorilla_head(p, c, skin)


def gorilla_head(p, c, skin):
    for s in (-1, 1):
        with relief(p, 50, 0.5, 0.45):
            p.path(oval(s * 200, 10, 40, 50), skin)
    with relief(p, 290, 0.5, 0.5, COLD):
        fur(p, [(0, -256, 14), (110, -196, 8), (186, -70, 0), (206, 70, 14), (150, 190, 16), (0, 230, 0), (-150, 190, 16), (-206, 70, 14), (-186, -70, 0), (-110, -196, 8)], c, (0, -60))
    with relief(p, 170, 0.4, 0.5):
        p.path(smooth([(0, -76), (90, -100), (156, -40), (126, 60), (150, 130), (80, 196), (-80, 196), (-150, 130), (-126, 60), (-156, -40), (-90, -100)], True), skin)
    soft(p, ribbon([(-140, -50, 6), (-70, -64, 40), (0, -44, 26), (70, -64, 40), (140, -50, 6)]), lt(skin, 0.4), 0.7)
    for s in (-1, 1):
        eye(p, s * 74, -10, 32, '#8a5a38', 0.86)
        p.path(oval(s * 26, 72, 15, 12), '#4a4042', f'filter="url(#b2)" transform="rotate({s*20} {s*26} 72)"')
    p.path(ribbon([(-56, 66, 3), (-40, 40, 9), (0, 50, 6), (40, 40, 9), (56, 66, 3)]), dk(skin, 0.5), 'filter="url(#b2)"')
    p.path(ribbon([(-86, 124, 3), (-30, 148, 10), (40, 146, 10), (96, 116, 3)]), '#4a3e40')
    flower(p, 176, -110, 52)


def flower(p, x, y, r, c='#f1e8d8'):
    with relief(p, r * 0.7, 0.4, 0.4):
        for k in range(9):
            a = k * 2 * math.pi / 9
            bar(p, [(x + math.cos(a) * r * 0.4, y + math.sin(a) * r * 0.4, r * 0.3), (x + math.cos(a) * r, y + math.sin(a) * r, r * 0.5)], c)
    with relief(p, r * 0.6, 0.4, 0.4):
        p.path(oval(x, y, r * 0.42, r * 0.42), '#d2a24c')


def plumes(p, feathers, c, size=50):
    """long feathers, the first lies lowest, each as points with widths"""
    for k, pts in enumerate(feathers):
        with relief(p, size, 0.5, 0.4):
            p.path(limb(pts), mix(c, dk(c, 0.4), k % 2 * 0.2))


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
    bands(p, sock, CREAM, (0.1, 0.3, 0.5, 0.72), 15)
    with relief(p, 190, 0.5, 0.45):
        neck = [(470, 500, 150), (370, 430, 86), (380, 320, 64), (460, 220, 58), (440, 120, 62), (350, 100, 60)]
        p.path(limb(neck), c)
        fur(p, [(370, 440, 0), (480, 390, 0), (640, 390, 0), (780, 450, 0), (830, 530, 0), (700, 590, 8), (540, 620, 8), (410, 570, 4)], c, (380, 400), n=50)
    plumes(p, [[(540 + k * 14, 470 + k * 6, 50), (680 + k * 10, 540 - k * 12, 70), (800 + k * 14, 600 - k * 32, 16)] for k in range(5)], deep)
    plumes(p, [[(520 + k * 10, 450, 60), (620, 500 - k * 10, 70), (710 + k * 10, 540 - k * 24, 24)] for k in range(4)], mix(c, deep, 0.4))
    with relief(p, 100, 0.45, 0.45):
        p.path(smooth([(450, 450), (540, 400), (650, 420), (650, 480), (560, 530), (470, 520)], True), lt(c, 0.1))
    with relief(p, 110, 0.45, 0.45):
        p.path(oval(356, 112, 92, 80), c)
    with relief(p, 60, 0.5, 0.45):
        p.path(smooth([(300, 70), (210, 100), (160, 180), (180, 250), (220, 220), (250, 170), (310, 150)], True), CREAM)
        p.path(smooth([(178, 140), (156, 190), (180, 256), (222, 222), (240, 180)], True), ink)
    eye(p, 352, 98, 27, '#d0a050', 0.66)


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
        p.path(oval(490 + s * 44, 372, 34, 32), CREAM, 'filter="url(#b4)"')
        eye(p, 490 + s * 42, 372, 23, '#7a5638')
    with relief(p, 40, 0.5, 0.45):
        p.path('M462 402Q490 384 518 402Q514 440 490 462Q466 440 462 402Z', '#c9b08a')


@painted
def hippopotamus(p):
    """only wanted to smell the flower"""
    c, pink = '#b67f60', '#dca48e'
    with relief(p, 40, 0.5, 0.4):
        p.path(limb([(930, 400, 40), (980, 460, 30), (972, 520, 24)]), c)
    for x in (500, 740):
        with relief(p, 90, 0.5, 0.3):
            bar(p, [(x, 700, 150), (x, 790, 130)], dk(c, 0.26))
    with relief(p, 420, 0.5, 0.4):
        body = fur(p, [(330, 340, 0), (500, 210, 0), (720, 190, 0), (890, 290, 0), (960, 470, 0), (920, 660, 0), (760, 760, 0), (520, 780, 0), (340, 710, 0), (260, 520, 0)], c, (500, 100), [(oval(600, 790, 330, 110), pink, 24)], 40)
    shade(p, body, 360, 560, 290, 200)
    for pts in ([(840, 620, 210), (850, 740, 150), (846, 796, 146)], [(420, 650, 190), (410, 750, 146), (406, 796, 146)]):
        leg(p, pts, c, n=0, size=150)
        for k in (-1, 0, 1):
            p.path(oval(pts[2][0] + k * 42 - 6, 848 - abs(k) * 6, 19, 15), '#e0cdbc', 'filter="url(#b2)"')
    with p.group(tf='translate(280,440) rotate(-5)'):
        hippo_head(p, c, pink)


def hippo_head(p, c, pink):
    for s in (-1, 1):
        with relief(p, 60, 0.5, 0.45):
            p.path(oval(s * 136, -196, 44, 50), c)
        p.path(oval(s * 134, -188, 22, 28), pink, 'filter="url(#b4)"')
    with relief(p, 230, 0.5, 0.45):
        fur(p, [(0, -190, 0), (110, -190, 0), (166, -110, 0), (150, 20, 0), (180, 160, 0), (-180, 160, 0), (-150, 20, 0), (-166, -110, 0), (-110, -190, 0)], c, (0, -200), n=20)
    for s in (-1, 1):
        eye(p, s * 92, -96, 35, '#6a4430', 0.9)
    with relief(p, 70, 0.5, 0.45):
        p.path(smooth([(-160, 170), (160, 170), (130, 256), (0, 280), (-130, 256)], True), pink)
    with relief(p, 270, 0.5, 0.45):
        p.path(smooth([(-130, 20), (0, 0), (130, 20), (236, 100), (226, 200), (120, 226), (0, 206), (-120, 226), (-226, 200), (-236, 100)], True), mix(c, pink, 0.4))
    for s in (-1, 1):
        p.path(oval(s * 86, 70, 20, 26), '#6a4640', f'transform="rotate({s*30} {s*86} 70)" filter="url(#b2)"')
        soft(p, oval(s * 170, 130, 40, 30), '#c8786c', 0.3)
    with relief(p, 40, 0.4, 0.5):
        p.path(box(70, 206, 46, 48, 16), CREAM)
    p.path(limb([(-60, 216, 14), (-150, 236, 16), (-210, 206, 14)]), '#8f9c62')
    flower(p, -230, 190, 62, '#d99aa6')


@painted
def unicorn(p):
    """a foal; its horn is new, and it wonders what it is good for"""
    c, rose, lilac = '#ece3dc', '#e67a9c', '#a48cce'
    with relief(p, 90, 0.5, 0.45):
        for k, tone in enumerate((lilac, rose, mix(rose, CREAM, 0.4))):
            p.path(ribbon([(720, 850, 60), (870, 870 - k * 30, 110), (930 - k * 20, 740, 100), (860 + k * 26, 640 + k * 20, 66), (930 + k * 20, 570 + k * 40, 5)]), tone)
    with relief(p, 280, 0.5, 0.4, COLD):
        body = fur(p, [(360, 540, 0), (520, 530, 0), (660, 600, 0), (780, 740, 0), (800, 880, 0), (700, 945, 0), (420, 945, 0), (340, 840, 0), (320, 680, 0)], c, (400, 300), n=50)
    shade(p, body, 430, 610, 200, 70, COLD)
    with relief(p, 50, 0.5, 0.4):
        bar(p, [(560, 926, 66), (530, 928, 68)], '#b9a27a')
    leg(p, [(690, 780, 240), (680, 890, 130), (580, 920, 74)], c, n=0)
    for x in (490, 376):
        hoof(p, [(x + 10, 680, 110), (x, 810, 76), (x - 6, 900, 70)], c, '#b9a27a')
    for k, tone in enumerate((lilac, rose, mix(rose, CREAM, 0.25), rose)):  # the mane falls to the right
        with relief(p, 70, 0.5, 0.45):
            p.path(ribbon([(440, 190 + k * 20, 50), (630 - k * 14, 230 + k * 30, 120), (690 - k * 24, 400 + k * 20, 110), (630 - k * 10, 540 + k * 10, 76), (740 - k * 46, 660 + k * 10, 5)]), tone)
    with p.group(tf='translate(390,390) rotate(-7)'):
        unicorn_head(p, c, rose, lilac)


def unicorn_head(p, c, rose, lilac):
    for s in (-1, 1):
        with relief(p, 70, 0.5, 0.45, COLD):
            p.path(smooth([(s * 60, -120), (s * 90, -210), (s * 160, -260), (s * 184, -180), (s * 150, -80)], True), c)
        p.path(oval(s * 134, -172, 22, 46), '#dca898', f'filter="url(#b4)" transform="rotate({s*20} {s*134} -172)"')
    with relief(p, 260, 0.5, 0.45, COLD):
        fur(p, [(0, -170, 0), (120, -146, 0), (184, -40, 0), (160, 70, 0), (126, 170, 0), (0, 214, 0), (-126, 170, 0), (-160, 70, 0), (-184, -40, 0), (-120, -146, 0)], c, (0, -200), [(oval(0, 180, 130, 70), '#e2bcb4', 10)], 30)
    for s in (-1, 1):
        eye(p, s * 104, 10, 42, '#7a6a9a')
        p.path(oval(s * 40, 140, 11, 15), '#a8746c', f'transform="rotate({s*24} {s*40} 140)" filter="url(#b2)"')
    p.path(ribbon([(-46, 178, 3), (0, 192, 8), (46, 176, 3)]), '#a8746c')
    horn = [(0, -110, 96), (6, -220, 66), (14, -350, 6)]
    with relief(p, 60, 0.5, 0.5):
        p.path(ribbon(horn), '#d8b470')
    bands(p, horn, '#a8824a', (0.2, 0.38, 0.55, 0.7, 0.84), 9, ribbon(horn))
    for k, tone in enumerate((lilac, rose, mix(rose, CREAM, 0.4))):
        with relief(p, 50, 0.5, 0.45):
            p.path(ribbon([(30, -176, 30), (-40 + k * 40, -150, 70), (-100 + k * 60, -90 + k * 6, 50), (-130 + k * 76, -40 - k * 10, 4)]), tone)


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


def poodle_head(p, c, skin, bow):
    with relief(p, 200, 0.45, 0.45, COLD):
        fur(p, [(0, -130, 0), (100, -110, 0), (140, -10, 0), (110, 90, 0), (70, 170, 0), (0, 190, 0), (-70, 170, 0), (-110, 90, 0), (-140, -10, 0), (-100, -110, 0)], skin, (0, -100), n=30)
    for s in (-1, 1):
        puff(p, s * 170, 40, 66, 124, c)
        eye(p, s * 68, 0, 33, '#6a4a38', 0.62)
    puff(p, 0, -150, 160, 108, c)
    nose(p, 0, 92, 36, '#5a4a4c')
    smile(p, 0, 114, 28)
    with relief(p, 50, 0.5, 0.45):
        for s in (-1, 1):
            p.path(ribbon([(90, -110, 20), (90 + s * 50, -124 - s * 10, 70), (90 + s * 84, -124 - s * 16, 60)]), bow)
        p.path(oval(90, -112, 22, 24), lt(bow, 0.2))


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
def leopard(p):
    """is a bush, and nobody has seen it"""
    c, ink, green = '#efb456', '#5c4438', '#8aa254'
    tail = [(860, 720, 76), (950, 640, 66), (940, 520, 60), (860, 480, 54)]
    with relief(p, 70, 0.5, 0.45):
        p.path(limb(tail), c)
    bands(p, tail, ink, (0.3, 0.5, 0.7, 0.86), 24)
    with relief(p, 270, 0.5, 0.4):
        body = fur(p, [(300, 520, 0), (450, 450, 0), (640, 470, 0), (800, 500, 0), (920, 610, 0), (930, 740, 0), (850, 820, 0), (500, 830, 0), (300, 810, 0), (230, 680, 0)], c, (300, 300), rosettes(p.r, 420, 480, 940, 800, ink), 60)
    shade(p, body, 350, 600, 250, 130)
    with relief(p, 150, 0.5, 0.45):
        p.path(smooth([(690, 640), (790, 590), (890, 640), (910, 760), (840, 826), (700, 826), (650, 740)], True), c)
        bar(p, [(800, 790, 80), (640, 796, 76), (590, 798, 84)], c)
        with p.group(clip=oval(780, 710, 110, 100)):
            for d, tone, blur in rosettes(p.r, 690, 620, 880, 800, ink):
                p.path(d, tone, f'filter="url(#b{blur})"')
    toes(p, 572, 828, 24, 24)
    leg(p, [(330, 700, 130), (230, 790, 96), (110, 792, 96)], c, n=0)
    leg(p, [(440, 700, 130), (340, 790, 96), (190, 800, 100)], c, n=0)
    for k in (-1, 0, 1):
        p.path(ribbon([(172, 800 + k * 24, 3), (152, 802 + k * 25, 8), (138, 802 + k * 24, 3)]), ink, 'opacity=".6"')
    with p.group(tf='translate(330,440) rotate(7)'):
        leopard_head(p, c, ink)
        for u, v, w in ((-150, -290, 80), (-40, -340, 90), (80, -330, 84), (170, -260, 74), (-90, -230, 70), (110, -230, 70)):
            with relief(p, 40, 0.45, 0.5):
                p.path(ribbon([(10 + u * 0.1, -176, 10), (u * 0.6, -176 + (v + 176) * 0.55, w), (u, v, 4)]), mix(green, '#c0c08a', abs(u) / 400))


def rosettes(r, left, top, right, bottom, ink, size=80):
    """patches: broken rings around a darker middle"""
    middles = rings = ''
    for k in range(int((right - left) / size) + 1):
        for row in range(int((bottom - top) / size) + 1):
            x, y, a, q = left + (k + row % 2 * 0.5) * size + r.gauss(0, 7), top + row * size + r.gauss(0, 7), r.uniform(0, 6.28), r.uniform(19, 26)
            middles += oval(x, y, q, q * 0.9)
            for start, end in ((0, r.uniform(1.6, 2.6)), (3.2, r.uniform(4.6, 5.6))):
                rings += ribbon([(x + math.cos(a + t) * q, y + math.sin(a + t) * q * 0.9, w) for t, w in ((start, 9), ((start + end) / 2, 20), (end, 9))], 4)
    return [(middles, '#c98a44', 4), (rings, ink, 2)]


def leopard_head(p, c, ink):
    for s in (-1, 1):
        with relief(p, 70, 0.5, 0.45):
            p.path(oval(s * 164, -150, 60, 60), ink)
        p.path(oval(s * 156, -136, 38, 38), c, 'filter="url(#b4)"')
    dots = ''.join(oval(s * x, y, 13, 10) for s in (-1, 1) for x, y in ((30, -150), (76, -120), (26, -104), (120, -80), (70, -76), (204, 20), (186, 64), (216, 100), (160, 100)))
    with relief(p, 270, 0.5, 0.45):
        fur(p, [(0, -190, 0), (130, -160, 0), (210, -50, 0), (230, 60, 10), (190, 150, 20), (80, 200, 6), (-80, 200, 6), (-190, 150, 20), (-230, 60, 10), (-210, -50, 0), (-130, -160, 0)], c, (0, 0), [(oval(0, 150, 120, 80), CREAM, 10), (dots, ink, 2)], 60)
    for s in (-1, 1):
        p.path(ribbon([(s * 60, 30, 5), (s * 52, 70, 15), (s * 74, 120, 4)]), ink, 'filter="url(#b2)"')
        eye(p, s * 98, 0, 38, '#8f9a58', 0.66)
    nose(p, 0, 74, 40, '#b5766c')
    smile(p, 0, 100, 38)


@painted
def rhinoceros(p):
    """stood too near when they threw rings"""
    c, dark, horn, red = '#7aa8ac', '#548086', '#e0d4bf', '#b8605a'
    with relief(p, 40, 0.5, 0.4):
        p.path(limb([(930, 400, 44), (980, 500, 32), (966, 600, 26)]), c)
    for x in (500, 720):
        with relief(p, 90, 0.5, 0.3):
            bar(p, [(x, 680, 160), (x, 790, 140)], dk(c, 0.26))
    with relief(p, 400, 0.5, 0.4):
        body = fur(p, [(300, 400, 0), (420, 260, 0), (560, 200, 0), (700, 240, 0), (850, 230, 0), (950, 390, 0), (940, 620, 0), (800, 740, 0), (560, 760, 0), (380, 720, 0), (300, 580, 0)], c, (500, 100), n=30)
    with p.group(clip=body):  # its plates
        for pts in ([(560, 180), (600, 340), (570, 540), (610, 700)], [(780, 220), (740, 380), (770, 560), (730, 740)]):
            p.line(smooth(pts), dark, 17, 0.6, 'filter="url(#b4)"')
            p.line(smooth(pts), lt(c, 0.5), 9, 0.6, 'filter="url(#b4)" transform="translate(15,6)"')
    shade(p, body, 400, 560, 170, 170)
    for pts in ([(850, 600, 210), (858, 730, 160), (852, 792, 156)], [(440, 630, 190), (430, 740, 156), (424, 792, 156)]):
        leg(p, pts, c, n=0, size=150)
        for k in (-1, 0, 1):
            p.path(oval(pts[2][0] + k * 44 - 6, 852 - abs(k) * 6, 21, 17), horn, 'filter="url(#b2)"')
    p.line('M24 366Q34 322 96 314Q170 310 176 346', dk(red, 0.3), 22)
    with p.group(tf='translate(20,-10)'):
        rhino_head(p, c, dark, horn)
    with relief(p, 34, 0.5, 0.5):
        p.line('M24 366Q28 416 96 408Q176 396 176 346', red, 26)


def rhino_head(p, c, dark, horn):
    for pts in ([(330, 340), (300, 270), (316, 212), (366, 236), (390, 330)], [(400, 340), (404, 250), (448, 200), (482, 250), (470, 350)]):
        with relief(p, 70, 0.5, 0.45):
            p.path(smooth(pts, True), c)
    p.path(oval(442, 270, 20, 38), '#c4a49a', 'filter="url(#b4)" transform="rotate(10 442 270)"')
    with relief(p, 80, 0.5, 0.5):
        p.path(ribbon([(236, 430, 90), (206, 350, 62), (214, 270, 6)]), horn)
        p.path(ribbon([(116, 500, 130), (56, 370, 90), (46, 210, 6)]), horn)
    with relief(p, 250, 0.5, 0.45):
        p.path(smooth([(480, 330), (380, 300), (290, 350), (220, 430), (120, 470), (40, 510), (20, 590), (70, 660), (180, 670), (300, 690), (430, 650), (500, 500)], True), c)
    eye(p, 300, 460, 36, '#7a5638', 0.84)
    p.path(oval(92, 546, 17, 22), '#4c5a5e', 'filter="url(#b2)" transform="rotate(30 92 546)"')
    p.path(ribbon([(46, 618, 3), (130, 610, 10), (210, 574, 3)]), '#4c5a5e')
    for k in (0, 1):
        p.path(ribbon([(380 + k * 36, 420, 3), (400 + k * 36, 500, 12), (370 + k * 36, 590, 3)]), dark, 'filter="url(#b2)" opacity=".7"')


@painted
def orangutan(p):
    """why did it come here? It will remember at once"""
    c, skin = '#cc6c38', '#8f6e60'
    with relief(p, 280, 0.5, 0.4):
        body = fur(p, [(400, 500, 0), (620, 500, 0), (730, 640, 12), (760, 800, 20), (700, 930, 12), (540, 950, 0), (380, 930, 12), (310, 800, 20), (330, 640, 12)], c, (510, 300), [(oval(530, 740, 100, 140), skin, 24)])
    shade(p, body, 520, 560, 220, 80)
    for s in (-1, 1):
        leg(p, [(530 + s * 130, 850, 150), (530 + s * 260, 820, 120), (530 + s * 150, 910, 84)], c, n=0, fade=0.5)
        with relief(p, 50, 0.45, 0.4):
            for k in (0, 1, 2):
                bar(p, [(530 + s * 150, 916, 56), (530 + s * (50 + k * 34), 944 - k * 16, 34)], skin)
    shaggy(p, [(410, 580, 150), (240, 680, 130), (110, 850, 84)], c)
    with relief(p, 50, 0.45, 0.4):
        for k in (-1, 0, 1):
            bar(p, [(90, 880, 60), (60 + k * 36, 930 - abs(k) * 8, 34)], skin)
    with p.group(tf='translate(510,340) rotate(-6)'):
        orangutan_head(p, c, skin)
    shaggy(p, [(680, 560, 150), (850, 400, 130), (820, 200, 110), (660, 100, 80)], c)
    with relief(p, 50, 0.45, 0.4):
        for k in (-1, 0, 1):
            bar(p, [(650, 104, 66), (580, 112 + k * 30, 38), (500 + abs(k) * 16, 128 + k * 40, 32)], skin)


def shaggy(p, points, c):
    """an arm whose hair hangs down"""
    line = curve(points, 4)
    under = [(x + 6, y + w * 0.4, 34) for x, y, w in line]
    over = [(x - 6, y - w * 0.4, 0) for x, y, w in line[::-1]]
    leg(p, points, c, n=0)
    with relief(p, 90, 0.45, 0.4):
        fur(p, under[1:] + over[:-1], c, (points[0][0], points[0][1] - 200), n=60)


def orangutan_head(p, c, skin):
    with relief(p, 300, 0.5, 0.45):
        fur(p, [(0, -236, 40), (120, -196, 20), (200, -80, 14), (214, 70, 20), (150, 190, 26), (0, 240, 40), (-150, 190, 26), (-214, 70, 20), (-200, -80, 14), (-120, -196, 20)], c, (0, -60))
    with relief(p, 200, 0.4, 0.5):  # its cheeks are its pride
        p.path(smooth([(0, -90), (90, -130), (180, -70), (206, 50), (140, 130), (70, 190), (-70, 190), (-140, 130), (-206, 50), (-180, -70), (-90, -130)], True), skin)
    with relief(p, 130, 0.35, 0.45):
        p.path(smooth([(-60, 40), (0, 20), (60, 40), (96, 110), (60, 180), (-60, 180), (-96, 110)], True), lt(skin, 0.34))
    for s in (-1, 1):
        p.path(oval(s * 72, -30, 50, 42), lt(skin, 0.36), 'filter="url(#b4)"')
        eye(p, s * 70, -30, 33, '#7a4a2c')
        p.path(oval(s * 15, 62, 9, 8), '#4f3a34')
    p.path(ribbon([(-60, 124, 3), (-10, 112, 9), (60, 130, 3)]), '#5a3c34')


@painted
def crocodile(p):
    """all its teeth are its own, but the golden one"""
    c, dark, belly = '#859c48', '#566a36', '#e0d8a0'
    for pts in ([(690, 260, 110), (800, 230, 84), (870, 310, 70)], [(520, 430, 120), (400, 400, 84), (330, 470, 70)], [(690, 560, 120), (810, 640, 90), (800, 760, 72)], [(480, 640, 120), (330, 600, 84), (250, 660, 70)]):
        with relief(p, 80, 0.5, 0.45):
            bar(p, pts, dk(c, 0.12))
            x, y, _ = pts[-1]
            for k in (-1, 0, 1):
                bar(p, [(x, y, 50), (x + k * 36 - (10 if x < 500 else -10), y + 46 - abs(k) * 10, 28)], dk(c, 0.12))
    spine = [(70, 270, 6), (150, 130, 66), (330, 70, 120), (520, 120, 180), (640, 290, 250), (650, 480, 280), (570, 650, 240), (480, 740, 190)]
    back = limb(spine)
    with relief(p, 230, 0.5, 0.45):
        p.path(back, c)
        with p.group(clip=back):
            for k, (x, y, w) in enumerate(curve(spine, 5)[3:-2]):
                p.path(oval(x - w * 0.2, y, w * 0.09 + 6, w * 0.07 + 5) + oval(x + w * 0.2, y + w * 0.06, w * 0.09 + 6, w * 0.07 + 5), dark, 'filter="url(#b2)" opacity=".75"')
                p.path(oval(x - w * 0.2 - 4, y - 6, w * 0.06 + 3, w * 0.04 + 3) + oval(x + w * 0.2 - 4, y + w * 0.06 - 6, w * 0.06 + 3, w * 0.04 + 3), lt(c, 0.4), 'filter="url(#b2)" opacity=".7"')
    with p.group(tf='translate(400,770) rotate(-20)'):
        crocodile_head(p, c, dark, belly)


def crocodile_head(p, c, dark, belly):
    with relief(p, 90, 0.5, 0.45):
        p.path(smooth([(160, 60), (0, 110), (-180, 116), (-330, 90), (-350, 50), (-200, 30), (40, 10)], True), belly)
    for k in range(7):
        x = -306 + k * 56
        p.path(f'M{x-18} {34+k%2*4}Q{x-6} 90 {x} 92Q{x+8} 88 {x+20} {34+k%2*4}Z', '#d2a64c' if k == 2 else '#f1e8d8')
    with relief(p, 190, 0.5, 0.45):
        p.path(smooth([(200, 40), (170, -110), (60, -150), (-60, -110), (-200, -60), (-320, -64), (-380, -20), (-360, 40), (-200, 56), (0, 60), (120, 80)], True), c)
    for x in (-336, -300):
        p.path(oval(x, -34, 10, 7), dk(dark, 0.3), 'filter="url(#b2)"')
    for x, y, r in ((-40, -126, 62), (90, -136, 72)):
        with relief(p, 90, 0.5, 0.45):
            p.path(oval(x, y, r, r), c)
        eye(p, x - 8, y + 4, r * 0.58, '#c9a050', 0.8)
    p.path(ribbon([(-350, 36, 3), (-200, 56, 10), (0, 62, 10), (130, 30, 10), (160, -10, 3)]), dark)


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
            flower(p, x, y, r, tone)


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
def bison(p):
    """sleeps on its feet"""
    c, wool, horn = '#a27a62', '#75503f', '#dcc8a6'
    with relief(p, 40, 0.5, 0.4):
        p.path(limb([(880, 490, 40), (940, 560, 30), (936, 660, 26)]), c)
        p.path(ribbon([(936, 640, 26), (946, 710, 60), (924, 780, 4)]), wool)
    for x in (530, 740):
        hoof(p, [(x, 680, 120), (x, 800, 78), (x, 890, 70)], dk(c, 0.28), '#4e4244')
    with relief(p, 310, 0.5, 0.4):
        fur(p, [(460, 300, 0), (640, 320, 0), (820, 400, 0), (910, 520, 0), (890, 660, 0), (800, 730, 6), (600, 740, 10), (460, 700, 0)], c, (500, 200))
    hoof(p, [(830, 590, 180), (846, 760, 92), (836, 890, 76)], c, '#4e4244')
    hoof(p, [(420, 680, 180), (400, 790, 120), (396, 890, 84)], wool, '#4e4244')
    with relief(p, 330, 0.5, 0.45):  # the coat over its hump
        body = fur(p, [(180, 330, 10), (290, 160, 16), (440, 90, 18), (590, 180, 20), (660, 340, 34), (640, 520, 44), (560, 680, 54), (420, 780, 54), (270, 740, 44), (170, 560, 20)], wool, (400, 160), n=220, size=80, wide=34)
    shade(p, body, 320, 560, 250, 170)
    with p.group(tf='translate(300,470) rotate(5)'):
        bison_head(p, c, wool, horn)


def bison_head(p, c, wool, horn):
    for s in (-1, 1):
        with relief(p, 60, 0.5, 0.5):
            p.path(ribbon([(s * 130, -70, 70), (s * 216, -90, 62), (s * 256, -160, 44), (s * 226, -230, 5)]), horn)
    with relief(p, 110, 0.5, 0.4):  # beard
        fur(p, [(-90, 190, 10), (90, 190, 10), (70, 300, 40), (0, 350, 50), (-70, 300, 40)], dk(wool, 0.16), (0, 100), n=40)
    with relief(p, 250, 0.5, 0.45):
        fur(p, [(0, -130, 0), (120, -110, 0), (166, -10, 14), (130, 110, 14), (110, 200, 0), (0, 240, 0), (-110, 200, 0), (-130, 110, 14), (-166, -10, 14), (-120, -110, 0)], mix(c, wool, 0.3), (0, -200))
    with relief(p, 130, 0.4, 0.45):
        p.path(smooth([(-80, 120), (0, 100), (80, 120), (116, 180), (76, 230), (-76, 230), (-116, 180)], True), mix(c, CREAM, 0.3))
    for s in (-1, 1):
        p.path(ribbon([(s * 56, 56, 4), (s * 92, 80, 15), (s * 130, 58, 4)]), '#38262a')
    nose(p, 0, 150, 44, '#4c3a3a')
    p.path(ribbon([(-60, 208, 3), (0, 200, 9), (60, 208, 3)]), '#4c3a3a')
    with relief(p, 170, 0.5, 0.45):  # curls down to its eyes
        fur(p, [(-60, -220, 24), (60, -224, 24), (150, -150, 20), (156, -60, 34), (80, -24, 40), (0, -10, 40), (-80, -24, 40), (-156, -60, 34), (-150, -150, 20)], lt(wool, 0.08), (0, -200), n=110)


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
        flower(p, 30, -190, 56, '#dca0aa')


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
    plumes(p, [[(560, 590 + k * 14, 60), (660, 650 - k * 10, 70), (760 - k * 12, 680 - k * 40, 30)] for k in range(4)], mix(c, pale, 0.35))
    with relief(p, 100, 0.45, 0.45):
        p.path(smooth([(480, 560), (560, 520), (640, 560), (630, 640), (540, 670), (480, 630)], True), lt(c, 0.1))
    with p.group(tf='translate(380,270) rotate(-8)'):
        dodo_head(p, c, pale, gold)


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
