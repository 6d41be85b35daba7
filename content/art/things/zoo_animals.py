"""Animals of the menagerie, from the elephant to the sloth, each as a whole."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from things import painted
from things.creatures import COLD, DARK, PALE, bands, eye, fur, hoof, leg, mouth, nose, shade, toes
from things.nature import marguerite


# ================================================================ that graze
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
            p.path(ribbon([(s * 84, 70, 46), (s * 120, 150, 42), (s * 176, 190, 6)]), PALE)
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


def giraffe_head(p, c, patch, hair):
    for s in (-1, 1):
        with relief(p, 40, 0.5, 0.45):
            p.path(limb([(s * 34, -70, 34), (s * 46, -130, 28)]), c)
            p.path(oval(s * 48, -146, 25, 25), hair)
        with relief(p, 50, 0.5, 0.45):
            p.path(ribbon([(s * 66, -50, 30), (s * 120, -80, 60), (s * 180, -86, 6)]), c)
    with relief(p, 180, 0.5, 0.45):
        fur(p, [(0, -110, 0), (74, -90, 0), (104, -10, 0), (84, 70, 0), (90, 140, 0), (0, 180, 0), (-90, 140, 0), (-84, 70, 0), (-104, -10, 0), (-74, -90, 0)], c, (0, -200),
            [(oval(0, -84, 44, 36), patch, 4), (oval(0, 150, 110, 66), PALE, 10)], 30)  # fmt: skip
    for s in (-1, 1):
        eye(p, s * 64, 0, 30, '#6a4630', 0.76)
        p.path(oval(s * 32, 112, 9, 13), '#7a5040', 'filter="url(#b2)"')
    soft(p, oval(0, 110, 60, 34), '#c8786c', 0.45)
    p.path(ribbon([(-40, 150, 3), (0, 142, 8), (40, 152, 3)]), '#7a5040')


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
        bands(p, pts, PALE, (0.3, 0.7) if pts is not end else (0.6, 0.8), 13)
    with p.group(tf='translate(240,170) rotate(-6) scale(.86)'):
        giraffe_head(p, c, patch, hair)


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
        p.path(box(70, 206, 46, 48, 16), PALE)
    p.path(limb([(-60, 216, 14), (-150, 236, 16), (-210, 206, 14)]), '#8f9c62')
    marguerite(p, -230, 190, 62, '#d99aa6')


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
        p.path(smooth([(-90, 100), (0, 76), (94, 100), (136, 170), (80, 206), (10, 196), (-60, 206), (-130, 170)], True), mix(c, PALE, 0.45))
    with relief(p, 60, 0.4, 0.45):  # the lower jaw is on its way to the right
        p.path(smooth([(-40, 206), (30, 196), (110, 196), (104, 250), (40, 270), (-20, 250)], True), mix(c, PALE, 0.3))
    for s in (-1, 1):
        p.path(ribbon([(s * 20, 140, 3), (s * 44, 124, 13), (s * 66, 130, 3)]), '#7a5040')
    p.path(ribbon([(0, 150, 6), (2, 180, 9), (6, 200, 6)]) + ribbon([(-110, 190, 3), (0, 204, 10), (116, 188, 3)]), '#7a5040')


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


def llama_head(p, c, tan):
    for s in (-1, 1):
        with relief(p, 60, 0.5, 0.45):
            p.path(ribbon([(s * 70, -80, 40), (s * 110, -170, 64), (s * 90, -240, 6)]), tan)
        p.path(ribbon([(s * 74, -100, 10), (s * 104, -166, 30), (s * 92, -216, 4)]), '#dca898', 'filter="url(#b2)"')
    with relief(p, 200, 0.5, 0.45, COLD):
        fur(p, [(0, -120, 0), (110, -90, 12), (140, 10, 16), (110, 110, 16), (0, 160, 0), (-110, 110, 16), (-140, 10, 16), (-110, -90, 12)], c, (0, -100), n=50)
    with relief(p, 120, 0.4, 0.45):
        p.path(smooth([(-60, 20), (0, 0), (60, 20), (80, 100), (50, 156), (-50, 156), (-80, 100)], True), mix(tan, PALE, 0.5))
    for s in (-1, 1):
        eye(p, s * 86, 20, 28, '#6a4a38', 0.8)
    nose(p, 0, 66, 26, '#6a5048')
    mouth(p, 0, 82, 28)
    with relief(p, 100, 0.5, 0.45, COLD):  # the hair
        fur(p, [(-60, -150, 12), (40, -160, 12), (110, -90, 10), (116, -20, 30), (50, -2, 36), (-30, 4, 36), (-106, -16, 30), (-116, -90, 10)], lt(c, 0.2), (0, -170), n=70)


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


def bison_head(p, c, wool, horn):
    for s in (-1, 1):
        with relief(p, 60, 0.5, 0.5):
            p.path(ribbon([(s * 130, -70, 70), (s * 216, -90, 62), (s * 256, -160, 44), (s * 226, -230, 5)]), horn)
    with relief(p, 110, 0.5, 0.4):  # beard
        fur(p, [(-90, 190, 10), (90, 190, 10), (70, 300, 40), (0, 350, 50), (-70, 300, 40)], dk(wool, 0.16), (0, 100), n=40)
    with relief(p, 250, 0.5, 0.45):
        fur(p, [(0, -130, 0), (120, -110, 0), (166, -10, 14), (130, 110, 14), (110, 200, 0), (0, 240, 0), (-110, 200, 0), (-130, 110, 14), (-166, -10, 14), (-120, -110, 0)], mix(c, wool, 0.3), (0, -200))
    with relief(p, 130, 0.4, 0.45):
        p.path(smooth([(-80, 120), (0, 100), (80, 120), (116, 180), (76, 230), (-76, 230), (-116, 180)], True), mix(c, PALE, 0.3))
    for s in (-1, 1):
        p.path(ribbon([(s * 56, 56, 4), (s * 92, 80, 15), (s * 130, 58, 4)]), '#38262a')
    nose(p, 0, 150, 44, '#4c3a3a')
    p.path(ribbon([(-60, 208, 3), (0, 200, 9), (60, 208, 3)]), '#4c3a3a')
    with relief(p, 170, 0.5, 0.45):  # curls down to its eyes
        fur(p, [(-60, -220, 24), (60, -224, 24), (150, -150, 20), (156, -60, 34), (80, -24, 40), (0, -10, 40), (-80, -24, 40), (-156, -60, 34), (-150, -150, 20)], lt(wool, 0.08), (0, -200), n=110)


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
    mouth(p, 0, 124, 30)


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


# ================================================================ that hunt
@painted
def lion(p):
    """washes: first this paw"""
    c, mane, dark = '#d2a872', '#94664a', '#6e4a3c'
    with relief(p, 60, 0.5, 0.4):  # the tail
        p.path(limb([(700, 920, 50), (860, 920, 44), (920, 800, 36), (880, 690, 34)]), c)
    with relief(p, 80, 0.5, 0.4):
        fur(p, [(880, 720, 0), (840, 660, 10), (860, 580, 12), (900, 530, 0), (940, 590, 12), (924, 680, 10)], dark, (880, 720), n=20)
    with relief(p, 320, 0.5, 0.4):
        body = fur(p, [(360, 480, 0), (600, 470, 0), (730, 620, 0), (790, 780, 4), (780, 910, 4), (660, 950, 0), (380, 950, 0), (320, 800, 0), (310, 620, 0)], c, (480, 300),
                   [(oval(440, 660, 120, 160), mix(c, PALE, 0.5), 24)])  # fmt: skip
    shade(p, body, 480, 600, 260, 80)
    leg(p, [(700, 760, 190), (690, 890, 110), (600, 908, 86)], c, fade=1)
    leg(p, [(510, 620, 120), (505, 800, 100), (495, 904, 102)], c)
    with p.group(tf='translate(470,335) rotate(-8)'):
        ring = lambda rx, ry, tuft, n=14: [(math.cos(k * 2 * math.pi / n) * rx, 10 + math.sin(k * 2 * math.pi / n) * ry, tuft) for k in range(n)]
        with relief(p, 260, 0.5, 0.4):
            fur(p, ring(330, 290, 60), dark, (0, 0), n=160, size=110, wide=44)
        with relief(p, 200, 0.4, 0.4):
            fur(p, ring(270, 244, 54), mane, (0, 0), n=160, size=100, wide=40)
        for s in (-1, 1):
            with relief(p, 70, 0.5, 0.45):
                p.path(oval(s * 196, -160, 60, 58), c)
            p.path(oval(s * 190, -152, 34, 32), dark, 'filter="url(#b10)"')
        with relief(p, 260, 0.5, 0.45):
            fur(p, [(0, -186, 12), (120, -166, 8), (196, -60, 0), (214, 60, 6), (160, 170, 10), (70, 222, 0), (-70, 222, 0), (-160, 170, 10), (-214, 60, 6), (-196, -60, 0), (-120, -166, 8)], c, (0, 0), n=80)
        soft(p, ribbon([(-60, -40, 4), (-52, 30, 18), (-74, 90, 4)]), '#6a3a2c', 0.35)
        soft(p, ribbon([(60, -40, 4), (52, 30, 18), (74, 90, 4)]), '#6a3a2c', 0.35)
        soft(p, ribbon([(0, -120, 10), (-8, -20, 50), (-4, 60, 40)]), lt(c, 0.5), 0.6)
        with relief(p, 40, 0.35, 0.4):
            p.path(limb([(-6, 130, 60), (-20, 190, 62), (-36, 214, 56)]), '#cf8f86')
        with relief(p, 100, 0.3, 0.5):
            p.path(oval(-56, 124, 74, 52) + oval(56, 124, 74, 52), PALE)
        p.path(ribbon([(-146, 4, 4), (-110, -20, 15), (-70, 6, 4)]), '#3a2624')
        eye(p, 108, -14, 35, '#a87434')
        nose(p, 0, 80, 54, '#6a4440')
        p.line('M0 112V136Q-34 168 -74 148M0 136Q34 168 74 148', '#5a3830', 9, 0.85)
    with relief(p, 120, 0.5, 0.45):
        bar(p, [(330, 730, 120), (290, 700, 124)], c)
        bar(p, [(286, 694, 122), (410, 626, 122)], c)
    toes(p, 436, 664, 36, 36, 2)


def tiger_head(p, c, ink):
    for s in (-1, 1):
        with relief(p, 80, 0.5, 0.45):
            p.path(oval(s * 172, -166, 70, 70), ink)
        p.path(oval(s * 164, -150, 44, 44), PALE, 'filter="url(#b4)"')
    marks = [(ribbon([(s * 290, y, 34), (s * 210, y - 4, 26), (s * 150, y + 14, 2)]), ink, 2) for s in (-1, 1) for y in (10, 74, 136)]
    marks += [(ribbon([(-90, y, 3), (0, y + 20, 26), (90, y, 3)]), ink, 2) for y in (-180, -134, -92)]
    with relief(p, 290, 0.5, 0.45):
        fur(p, [(0, -206, 0), (140, -174, 0), (228, -60, 0), (256, 60, 20), (222, 160, 36), (90, 214, 10), (-90, 214, 10), (-222, 160, 36), (-256, 60, 20), (-228, -60, 0), (-140, -174, 0)], c, (0, 0),
            [(oval(s * 110, -64, 52, 34), PALE, 10) for s in (-1, 1)] + [(smooth([(-300, 110), (-120, 70), (0, 90), (120, 70), (300, 110), (180, 280), (-180, 280)], True), PALE, 10)] + marks)  # fmt: skip
    with relief(p, 100, 0.3, 0.5):
        p.path(oval(-48, 120, 68, 50) + oval(48, 120, 68, 50), lt(PALE, 0.3))
    for s in (-1, 1):
        eye(p, s * 104, -4, 40, '#b99444')
    nose(p, 0, 74, 46, '#b5766c')
    mouth(p, 0, 104, 44)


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


def leopard_head(p, c, ink):
    for s in (-1, 1):
        with relief(p, 70, 0.5, 0.45):
            p.path(oval(s * 164, -150, 60, 60), ink)
        p.path(oval(s * 156, -136, 38, 38), c, 'filter="url(#b4)"')
    dots = ''.join(oval(s * x, y, 13, 10) for s in (-1, 1) for x, y in ((30, -150), (76, -120), (26, -104), (120, -80), (70, -76), (204, 20), (186, 64), (216, 100), (160, 100)))
    with relief(p, 270, 0.5, 0.45):
        fur(p, [(0, -190, 0), (130, -160, 0), (210, -50, 0), (230, 60, 10), (190, 150, 20), (80, 200, 6), (-80, 200, 6), (-190, 150, 20), (-230, 60, 10), (-210, -50, 0), (-130, -160, 0)], c, (0, 0), [(oval(0, 150, 120, 80), PALE, 10), (dots, ink, 2)], 60)
    for s in (-1, 1):
        p.path(ribbon([(s * 60, 30, 5), (s * 52, 70, 15), (s * 74, 120, 4)]), ink, 'filter="url(#b2)"')
        eye(p, s * 98, 0, 38, '#8f9a58', 0.66)
    nose(p, 0, 74, 40, '#b5766c')
    mouth(p, 0, 100, 38)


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


# ================================================================ that climb or sit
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
    marguerite(p, 176, -110, 52)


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


def shaggy(p, points, c):
    """an arm whose hair hangs down"""
    line = curve(points, 4)
    under = [(x + 6, y + w * 0.4, 34) for x, y, w in line]
    over = [(x - 6, y - w * 0.4, 0) for x, y, w in line[::-1]]
    leg(p, points, c, n=0)
    with relief(p, 90, 0.45, 0.4):
        fur(p, under[1:] + over[:-1], c, (points[0][0], points[0][1] - 200), n=60)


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


@painted
def sloth(p):
    """is about to be overtaken"""
    c, mask, ink, bark = '#a78c72', '#e8d8bc', '#5c4a42', '#7e8054'
    for pts in ([(250, 500, 130), (210, 300, 100), (290, 110, 80)], [(830, 560, 140), (850, 340, 104), (800, 170, 80)]):
        leg(p, pts, dk(c, 0.16), n=0, fade=0.3)
    with relief(p, 70, 0.5, 0.45):
        p.path(limb([(56, 70, 70), (360, 110, 76), (700, 130, 74), (946, 190, 66)]), bark)
    p.path(ribbon([(70, 54, 3), (360, 96, 12), (900, 170, 3)]), lt(bark, 0.5), 'opacity=".5"')
    with relief(p, 360, 0.5, 0.4):
        body = fur(p, [(170, 460, 0), (400, 440, 0), (620, 440, 0), (820, 430, 6), (900, 560, 16), (880, 730, 26), (730, 870, 34), (500, 920, 36), (280, 870, 30), (130, 740, 20), (100, 580, 10)], c, (500, 300), n=170, size=90)
    shade(p, body, 330, 620, 250, 110)
    leg(p, [(580, 620, 170), (600, 380, 116), (590, 130, 90)], c, n=0, fade=0.7)
    for x, y in ((286, 84), (590, 100), (804, 140)):
        for k in (-1, 0, 1):
            with relief(p, 20, 0.5, 0.45):
                p.path(ribbon([(x + k * 30, y - 30, 24), (x + k * 31, y + 26, 26), (x + k * 32 - 6, y + 84, 5)]), mask)
    with p.group(tf='translate(300,450) rotate(-9)'):
        with relief(p, 260, 0.5, 0.45):
            fur(p, [(0, -190, 10), (130, -160, 8), (210, -50, 8), (220, 70, 14), (150, 170, 14), (0, 200, 10), (-150, 170, 14), (-220, 70, 14), (-210, -50, 8), (-130, -160, 8)], c, (0, 0),
                [(smooth([(0, -130), (110, -110), (180, 0), (150, 110), (0, 160), (-150, 110), (-180, 0), (-110, -110)], True), mask, 4)]
                + [(ribbon([(s * 60, -20, 60), (s * 130, 20, 76), (s * 210, 80, 50)]), ink, 4) for s in (-1, 1)])  # fmt: skip
        for s in (-1, 1):
            eye(p, s * 82, -6, 31, '#a8743c', 0.6)
        nose(p, 0, 50, 46)
        p.path(ribbon([(-90, 70, 4), (-40, 106, 11), (40, 106, 11), (90, 70, 4)]), ink)
    with p.group(tf='translate(440,66) scale(.92)'):  # a snail
        with relief(p, 26, 0.5, 0.45):
            p.path(limb([(60, 14, 16), (0, 14, 30), (-60, 8, 28), (-74, -24, 22)]), '#d8b890')
            p.path(limb([(-74, -24, 9), (-90, -52, 10)]) + limb([(-66, -24, 9), (-62, -54, 10)]), '#d8b890')
        with relief(p, 50, 0.5, 0.45):
            p.path(oval(8, -18, 44, 40), '#b8705a')
        p.line('M-20 -14Q-14 -44 14 -42T36 -14T10 4T-4 -18T14 -22', '#7c443a', 7, 0.8)


@painted
def koala(p):
    """has found something to hold on to, and sleeps soon"""
    c, bark = '#9a9694', '#9c7c62'
    with relief(p, 160, 0.55, 0.45):
        p.path(smooth([(640, 300), (800, 290), (812, 560), (830, 860), (880, 960), (590, 960), (630, 800), (620, 500)], True), bark)
    for k in range(7):
        x = 652 + k * 23
        p.path(ribbon([(x, 340 + k % 3 * 90, 2), (x + 6, 520 + k % 2 * 60, 9), (x, 880 - k % 3 * 70, 2)]), dk(bark, 0.5), 'opacity=".4"')
    with relief(p, 40):
        p.path(oval(720, 300, 84, 28), lt(bark, 0.4))
    p.line(oval(720, 300, 48, 14), dk(bark, 0.3), 5, 0.5)
    with relief(p, 320, 0.5, 0.4):
        body = fur(p, [(300, 480, 0), (520, 470, 0), (640, 600, 0), (670, 780, 0), (640, 920, 4), (440, 960, 6), (250, 920, 12), (170, 780, 14), (200, 600, 10)], c, (440, 300),
                   [(oval(580, 740, 90, 170), '#d8d0c4', 24)])  # fmt: skip
    shade(p, body, 440, 510, 230, 80)
    for pts in ([(380, 800, 210), (560, 880, 130), (740, 880, 96)], [(320, 600, 170), (520, 690, 116), (770, 640, 92)]):
        leg(p, pts, c, n=0)
        x, y, _ = pts[-1]
        for k in (-1, 0, 1):
            p.path(ribbon([(x + 10, y + k * 24, 14), (x + 44, y + 4 + k * 25, 16), (x + 66, y + 14 + k * 26, 3)]), '#4a4244')
    with p.group(tf='translate(430,330) rotate(10)'):
        for s in (-1, 1):
            with relief(p, 130, 0.5, 0.45):
                fur(p, [(s * 232 + math.cos(a) * 116, -100 + math.sin(a) * 112, 22) for a in (0, 0.8, 1.6, 2.4, 3.14, 3.9, 4.7, 5.5)], c, (s * 200, -90),
                    [(oval(s * 222, -84, 66, 68), '#d8b8ac', 10)], 50)  # fmt: skip
        with relief(p, 290, 0.5, 0.45):
            fur(p, [(0, -196, 0), (140, -170, 0), (224, -60, 0), (240, 70, 14), (190, 166, 14), (80, 212, 0), (-80, 212, 0), (-190, 166, 14), (-240, 70, 14), (-224, -60, 0), (-140, -170, 0)], c, (0, 0),
                [(oval(0, 200, 120, 60), '#e0d8cc', 10)])  # fmt: skip
        for x in (-118, 122):
            eye(p, x, 6, 34, '#8a5a3a', 0.5)
        with relief(p, 90, 0.4, 0.4):
            p.path(smooth([(-44, -10), (4, -40), (52, -10), (66, 80), (40, 122), (-32, 122), (-58, 80)], True), '#4a4044')
        soft(p, oval(-16, 14, 16, 40), '#fff0e0', 0.4)
        p.line('M-50 156Q4 186 56 156', '#4a3c3c', 9, 0.75)


@painted
def panda(p):
    """leans back, as it does all day, and eats"""
    c, ink, green = '#efe5d4', '#4c4346', '#8f9c62'
    with relief(p, 330, 0.5, 0.4, '#4a4058'):
        body = fur(p, [(330, 450, 0), (670, 450, 0), (780, 600, 6), (810, 780, 10), (750, 930, 6), (480, 955, 0), (240, 920, 6), (190, 760, 10), (220, 580, 6)], c, (500, 300),
                   [(smooth([(150, 420), (850, 420), (860, 590), (680, 640), (500, 610), (320, 640), (140, 590)], True), ink, 10)])  # fmt: skip
    shade(p, body, 490, 500, 250, 70)
    for x, y, turn in ((250, 850, -16), (742, 846, 22)):
        with p.group(tf=f'translate({x},{y}) rotate({turn})'):
            with relief(p, 160, 0.5, 0.4):
                p.path(oval(0, 0, 112, 128), ink)
            p.path(oval(0, 34, 56, 46), '#8a7a78', 'filter="url(#b4)"')
            for k in (-1, 0, 1):
                p.path(oval(k * 44, -44 + abs(k) * 14, 16, 18), '#8a7a78', 'filter="url(#b2)"')
    leg(p, [(330, 520, 130), (264, 680, 124), (390, 740, 104)], ink, n=0, fade=0.5)
    with p.group(tf='translate(490,300) rotate(-9)'):
        for s in (-1, 1):
            with relief(p, 90, 0.5, 0.4):
                p.path(oval(s * 200, -168, 86, 84), ink)
        with relief(p, 300, 0.5, 0.45, '#4a4058'):
            fur(p, [(0, -210, 0), (150, -186, 0), (250, -80, 4), (292, 66, 20), (226, 170, 18), (100, 222, 0), (-100, 222, 0), (-226, 170, 18), (-292, 66, 20), (-250, -80, 4), (-150, -186, 0)], c, (0, 10))
        for s in (-1, 1):
            p.path(oval(0, 0, 64, 84), ink, f'transform="translate({s*118-8},2) rotate({s*32})" filter="url(#b4)"')
            eye(p, s * 108 - 8, -6, 33, '#8a5a3a')
        with relief(p, 140, 0.25, 0.5):
            p.path(oval(-8, 112, 100, 76), lt(c, 0.4))
        nose(p, -8, 76, 42)
        p.line('M-8 100V124Q-40 156 -70 134M-8 124Q24 156 54 134', '#4a3a3a', 9, 0.85)
        p.path(oval(26, 150, 36, 24), '#5a3c3c')
    with relief(p, 34, 0.5, 0.6):  # bamboo
        p.path(limb([(534, 442, 34), (680, 560, 38), (860, 690, 36)]), green)
    for t in (0.2, 0.76):
        x, y = 534 + 326 * t, 442 + 248 * t
        p.line(f'M{x+12:.0f} {y-16:.0f}L{x-12:.0f} {y+16:.0f}', dk(green, 0.4), 7, 0.7)
    for u, v in ((110, -80), (120, 10), (70, 100), (10, -130)):
        with relief(p, 30, 0.4, 0.5):
            p.path(ribbon([(850, 684, 4), (850 + u * 0.5, 684 + v * 0.5, 44), (850 + u, 684 + v, 2)]), mix(green, '#c0c08a', 0.25))
    leg(p, [(620, 520, 130), (770, 610, 130), (752, 650, 120)], ink, n=0, fade=0.6)
    with relief(p, 100, 0.5, 0.45):
        bar(p, [(770, 650, 110), (716, 622, 108)], ink)
    for k in (-1, 0, 1):
        p.path(ribbon([(700 - k * 14, 620 + k * 26, 3), (676 - k * 12, 606 + k * 26, 9), (662 - k * 10, 600 + k * 24, 2)]), '#8a7a78', 'opacity=".8"')


@painted
def polar_bear(p):
    """comes to see who is there"""
    c, far, cold = '#ebe4d6', '#c4c1be', '#54586c'
    with relief(p, 110, 0.5, 0.3, cold):
        bar(p, [(800, 640, 190), (830, 800, 150), (816, 880, 150)], far)
        bar(p, [(620, 640, 170), (660, 780, 130), (660, 850, 130)], far)
    with relief(p, 420, 0.5, 0.4, cold):
        body = fur(p, [(230, 300, 0), (360, 140, 0), (560, 96, 0), (760, 160, 0), (900, 320, 6), (930, 520, 12), (880, 700, 14), (700, 740, 16), (480, 740, 10), (260, 700, 6), (190, 500, 6)], c, (480, 200))
    for pts in ([(290, 560, 190), (270, 760, 154), (250, 880, 156)], [(510, 580, 190), (520, 780, 154), (510, 900, 160)]):
        leg(p, pts, c, n=3, size=170)
    shade(p, body, 430, 480, 270, 220, cold)
    with p.group(tf='translate(380,390) rotate(-5)'):
        for x in (-168, 176):
            with relief(p, 70, 0.5, 0.45, cold):
                p.path(oval(x, -166, 58, 58), c)
            p.path(oval(x + 2, -156, 32, 32), '#a89c9a', 'filter="url(#b10)"')
        with relief(p, 300, 0.5, 0.45, cold):
            fur(p, [(0, -206, 0), (130, -186, 0), (214, -80, 0), (254, 60, 16), (210, 170, 18), (100, 250, 0), (-90, 250, 0), (-210, 170, 18), (-254, 60, 16), (-214, -80, 0), (-130, -186, 0)], c, (0, -20))
        with relief(p, 190, 0.35, 0.5, cold):
            p.path(smooth([(-84, 40), (-40, -20), (30, -20), (74, 40), (104, 150), (60, 220), (-70, 220), (-114, 150)], True), lt(c, 0.35))
        eye(p, -104, -8, 30, '#6a4a38')
        eye(p, 94, -8, 30, '#6a4a38')
        nose(p, -6, 104, 56)
        p.line('M-6 136V160Q-36 192 -66 176M-6 160Q24 192 54 176', '#5a4a4c', 9, 0.8)
