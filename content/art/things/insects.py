"""Whatever has six legs, and its neighbours with eight or none."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from things import painted
from things.creatures import COLD, eye, fur
from things.materials import CREAM
from things.nature import CHINA, bitten


@painted
def honeybee(p):
    """on the way home, with full baskets"""
    gold, dark = '#eaac2c', '#4a362e'
    for pts, vein in (([(440, 360), (390, 190), (440, 60), (530, 20), (590, 80), (580, 220), (510, 360)], (510, 60)),
                      ([(490, 370), (580, 210), (740, 90), (860, 90), (890, 180), (810, 300), (620, 390)], (830, 140))):  # fmt: skip
        d = smooth(pts, True)
        with relief(p, 50, 0.3, 0.6, '#4a5a6a'):
            p.path(d, p.lin((0, '#eef0ea/.92'), (1, '#b4c4c8/.88')))
        for k in (-1, 0, 1):
            p.line(f'M490 380Q{(490+vein[0])/2+k*50:.0f} {(380+vein[1])/2+k*24:.0f} {vein[0]+k*30} {vein[1]+k*k*30}', '#7e8c90', 8, 0.6)
    for x, y, u, v, s, t in ((330, 590, 230, 690, 250, 800), (410, 620, 370, 740, 420, 850), (500, 610, 560, 760, 520, 890)):
        with relief(p, 34):
            bar(p, [(x, y, 44), (u, v, 40), (s, t, 26)], dark)
    with relief(p, 90, 0.5, 0.4):
        p.path(oval(574, 770, 62, 76), '#dd9440')
    with p.group(tf='rotate(22 470 520)'):
        d = smooth([(430, 440), (560, 370), (740, 370), (880, 440), (1000, 530), (880, 620), (740, 690), (560, 690), (430, 620)], True)
        with relief(p, 260, 0.5, 0.4):
            p.path(d, gold)
            with p.group(clip=d):
                for x, w in ((606, 56), (732, 60), (854, 56), (960, 50)):
                    p.line(f'M{x-20} 340Q{x+44} 530 {x-20} 720', dark, w)
    with relief(p, 230, 0.5, 0.4):
        fur(p, [(330, 330, 20), (450, 290, 26), (560, 340, 26), (610, 460, 26), (580, 590, 26), (460, 650, 26), (340, 610, 20), (290, 470, 0)], '#b98a4c', (430, 440), n=90, size=50)
    for x, y, u, v in ((150, 190, 60, 130), (230, 170, 190, 70)):
        with relief(p, 30):
            bar(p, [(x + 40, 330, 26), (x, y, 26), (u, v, 34)], dark)
    with relief(p, 220, 0.5, 0.4):
        fur(p, [(110, 320, 0), (220, 260, 6), (320, 300, 12), (360, 430, 12), (320, 560, 12), (220, 610, 8), (130, 570, 0), (90, 450, 0)], gold, (200, 420), n=50, size=40)
    eye(p, 196, 410, 58, '#6a4630')
    p.line('M120 528Q160 566 214 540', dark, 12, 0.9)


@painted
def lady_beetle(p):
    """has just landed: a wing still looks out"""
    red, dark = '#d03a2c', '#443438'
    with p.group(tf='translate(500,510) rotate(14) scale(.9)'):
        with relief(p, 44):
            for side in (-1, 1):
                for y, u, v, s, t in ((-210, 330, -300, 380, -400), (0, 420, -20, 480, 90), (170, 380, 270, 400, 400)):
                    bar(p, [(side * 200, y, 50), (side * u, v, 46), (side * s, t, 30)], dark)
                bar(p, [(side * 50, -390, 24), (side * 90, -450, 24), (side * 150, -480, 36)], dark)
            p.path(oval(0, -340, 130, 110), dark)
        for side in (-1, 1):
            p.path(oval(side * 74, -380, 24, 26), CREAM)
        with relief(p, 40, 0.3, 0.5):
            p.path(smooth([(0, 100), (120, 260), (176, 420), (120, 496), (40, 480), (-20, 390)], True), '#cfc8ba')
        for k in (0, 40, 80):
            p.line(f'M30 300Q{50+k*.6:.0f} 390 {44+k} 462', '#8a8078', 8, 0.7)
        for side in (-1, 1):
            with p.group(tf=f'rotate({-8 if side > 0 else 2}) scale({side},1)'):
                d = smooth([(0, -260), (130, -270), (270, -170), (336, 20), (290, 220), (160, 370), (50, 410), (4, 300)], True)
                with relief(p, 230, 0.5, 0.35):
                    p.path(d, p.rad((0, lt(red, 0.26)), (0.5, red), (1, dk(red, 0.3)), at=(0.4 + 0.2 * (side < 0), 0.3, 0.8)))
                    with p.group(clip=d):
                        for x, y, r in ((160, -80, 68), (90, 110, 72), (220, 170, 56)):
                            p.path(oval(x, y, r * 0.9, r), dark)
        p.path(oval(2, -180, 70, 78), dark)
        with relief(p, 130, 0.5, 0.4):
            p.path(smooth([(-190, -240), (-170, -330), (-70, -372), (70, -372), (170, -330), (190, -240), (100, -214), (0, -206), (-100, -214)], True), dark)
        for side in (-1, 1):
            p.path(oval(side * 136, -292, 32, 42), CREAM, 'filter="url(#b2)"')


def wing(p, rays, c, edge):
    """rays: (degrees, length) from its root; light cells between dark veins, and a border with dots"""
    at = lambda a, r: (math.cos(math.radians(a)) * r, math.sin(math.radians(a)) * r)
    d = smooth([(0, 0), *(at(a, r) for a, r in rays), (0, 10)], True)
    with relief(p, 60, 0.45, 0.35):
        p.path(d, edge)
    for (a, r), (b, q) in zip(rays, rays[1:]):
        mid, far, wide = (a + b) / 2, (r + q) / 2, math.radians(b - a)
        cell = [(*at(mid, far * t), max(3, far * t * wide * 0.9 * s)) for t, s in ((0.14, 0.7), (0.34, 1), (0.56, 1), (0.7, 0.86), (0.78, 0.2))]
        p.path(ribbon(cell), p.lin((0, lt(c, 0.22)), (1, c)))
        for t, s in ((0.86, 11), (0.93, 8)):
            for u in (-0.24, 0.24):
                p.path(oval(*at(mid + u * (b - a), far * t), s, s), CREAM)


@painted
def monarch_butterfly(p):
    """has flown far: a wing is torn"""
    c, edge = '#e8892a', '#463434'
    with p.group(tf='translate(482,520) rotate(12) scale(.92,.78)'):
        for side, torn in ((-0.86, 1), (1, 0.8)):
            with p.group(tf=f'scale({side},1)'):
                wing(p, [(12, 300), (30, 360), (48, 376), (66, 366 * torn), (84, 330), (98, 260)], mix(c, '#e0a040', 0.3), edge)
                wing(p, [(-50, 470), (-38, 560), (-26, 540), (-12, 450), (2, 390), (16, 320)], c, edge)
        with relief(p, 50):
            for side in (-1, 1):
                bar(p, [(side * 10, -120, 14), (side * 50, -230, 13), (side * 130, -300, 28)], edge)
            bar(p, [(0, -110, 74), (0, -20, 84), (0, 60, 60), (4, 260, 36)], edge)
        for x, y in ((-18, -120), (18, -120), (-16, -50), (16, -50), (0, -20)):
            p.path(oval(x, y, 8, 8), CREAM)


@painted
def butterfly(p):
    """a bird was nearly quick enough"""
    blue, dark = '#5d93b8', '#3d3c4a'
    for side in (-1, 1):
        at = lambda *pts: [(500 + side * x, y, *w) for x, y, *w in pts]
        for shape, c, size in (
            (at((30, 560), (180, 540), (330, 610), (360, 740), (290, 880), (190, 850), (90, 760)), dk(blue, 0.1), 190),
            (at((20, 480), (120, 280), (300, 150), (450, 130), (480, 230), (430, 440), (330, 580), (140, 590)), blue, 230),
        ):
            d = smooth(shape, True)
            with relief(p, size, 0.45, 0.4), bitten(p, *(((800, 900, 64),) if side > 0 else ())):
                p.path(d, dark)
                x, y = shape[0]
                middle = smooth([(x + (u - x) * 0.82, y + (v - y) * 0.82) for u, v in shape], True)
                p.path(middle, p.rad((0, lt(c, 0.45)), (0.7, c), (1, dk(c, 0.22)), at=(0.5, 0.5, 0.6)))
                for u, v in shape[1:-1]:
                    p.path(ribbon([(x, y, 14), ((x + u) / 2, (y + v) / 2 - 12, 11), (u, v, 8)]), dark, 'opacity=".75"')
                for (u, v), (s, t) in zip(shape[1:], shape[2:]):
                    p.path(oval(x + ((u + s) / 2 - x) * 0.93, y + ((v + t) / 2 - y) * 0.93, 17, 16), CHINA)
        p.path(ribbon(at((14, 360, 9), (60, 230, 11), (130, 130, 9))), dark)
        p.path(oval(500 + side * 134, 124, 20, 20), dark)
    with relief(p, 80, 0.5, 0.5):
        p.path(ribbon([(500, 360, 40), (500, 440, 80), (500, 530, 66), (500, 640, 60), (500, 800, 14)]) + oval(500, 366, 50, 46), '#5c5058')
    for y in (580, 630, 680, 730):
        p.line(f'M{470+(y-580)*.1:.0f} {y}Q500 {y+14} {530-(y-580)*.1:.0f} {y}', '#a89a94', 9, 0.6)


@painted
def bug(p):
    """stands up to see what it will be"""
    c, dark = '#b0cb3c', '#463f36'
    line = [(930, 850, 110), (800, 856, 170), (640, 850, 196), (480, 800, 206), (390, 670, 206), (370, 520, 200), (360, 390, 190)]
    with relief(p, 50):
        for x, y in ((850, 950), (730, 964), (600, 956), (470, 920), (260, 600), (250, 500), (240, 400)):
            bar(p, [(x + (60 if x < 300 else 0), y - (0 if x < 300 else 50), 56), (x, y, 44)], dk(c, 0.3))
    beads = curve(line, 4)
    with relief(p, 180, 0.5, 0.4):
        for x, y, w in beads[::2]:
            p.path(oval(x, y, w * 0.54, w * 0.54), c)
    for k in range(1, len(beads) - 1, 2):
        (x, y, w), (u, v, _) = beads[k], beads[k + 1]
        a = math.degrees(math.atan2(v - y, u - x))
        with p.group(tf=f'translate({x:.0f},{y:.0f}) rotate({a:.0f})'):
            p.path(ribbon([(0, -w * 0.46, 6), (-14, -w * 0.2, 34), (-14, w * 0.2, 34), (0, w * 0.46, 6)]), dark)
            for q in (-0.24, 0.24):
                p.path(oval(-14, w * q, 17, 17), '#dd8c3c')
    with relief(p, 30):
        for x, u in ((330, 250), (400, 450)):
            bar(p, [(x, 180, 22), (u, 80, 22), (u - 20, 40, 34)], dark)
    with relief(p, 200, 0.5, 0.4):
        p.path(oval(350, 270, 148, 140), lt(c, 0.16))
    eye(p, 286, 262, 34, '#6a5a30')
    eye(p, 404, 262, 34, '#6a5a30')
    p.line('M300 338Q340 366 384 336', dark, 11, 0.9)


@painted
def beetle(p):
    """its petticoat shows"""
    c, leg_, lace = '#4f8f58', '#6a6a48', '#e6e0cc'
    with p.group(tf='translate(500,492) rotate(-32) scale(.94)'):
        for s in (-1, 1):
            for pts in ([(s * 120, -180, 50), (s * 270, -250, 44), (s * 290, -380, 34)], [(s * 180, 20, 50), (s * 330, -20, 44), (s * 420, 80, 32)], [(s * 170, 200, 54), (s * 290, 260, 46), (s * 290, 420, 32)]):
                with relief(p, 44, 0.5, 0.45):
                    bar(p, pts, leg_)
            with relief(p, 30, 0.5, 0.45):
                bar(p, [(s * 40, -380, 26), (s * 90, -460, 24), (s * 150, -480, 40)], leg_)
        with relief(p, 60, 0.4, 0.4, COLD):
            p.path(smooth([(-150, 240), (150, 240), (170, 360), (110, 430), (50, 400), (0, 450), (-50, 400), (-110, 430), (-170, 360)], True), lace)
        for k in range(-3, 4):
            p.path(ribbon([(k * 34, 330, 3), (k * 40, 380, 8), (k * 44, 420 - abs(k) * 8, 3)]), '#9a9484', 'opacity=".7"')
        with relief(p, 120, 0.5, 0.45):
            p.path(smooth([(-80, -300), (-70, -400), (0, -430), (70, -400), (80, -300)], True), dk(c, 0.3))
        for s in (-1, 1):
            with relief(p, 260, 0.5, 0.45):
                p.path(smooth([(s * 4, -150), (s * 150, -150), (s * 226, 0), (s * 210, 200), (s * 100, 350), (s * 18, 370)], True), c)
            for x in (80, 140):
                p.path(ribbon([(s * x, -90, 3), (s * (x + 16), 80, 13), (s * x * 0.8, 260, 3)]), dk(c, 0.4), 'filter="url(#b2)" opacity=".6"')
            soft(p, ribbon([(s * 60 - 40, -110, 10), (s * 70 - 50, 0, 50), (s * 60 - 30, 120, 6)]), '#c8d08a', 0.4)
        with relief(p, 180, 0.5, 0.45):
            p.path(smooth([(-190, -160), (-150, -290), (0, -340), (150, -290), (190, -160), (0, -120)], True), mix(c, '#b08a4c', 0.25))
        soft(p, ribbon([(-120, -230, 8), (-60, -290, 40), (20, -300, 6)]), '#d8d89a', 0.5)
        for s in (-1, 1):
            eye(p, s * 62, -368, 33, '#a8743c')


@painted
def ant(p):
    """has the sugar; the others bring the tea"""
    c = '#5e585c'
    for x, u, far in ((500, 330, 1), (540, 560, 1), (580, 760, 1), (480, 250, 0), (530, 470, 0), (580, 690, 0)):
        with relief(p, 44, 0.5, 0.45):
            y = 860 if far else 920
            bar(p, [(x, 590, 54), ((x + u) / 2 + (u - x) * 0.2, 640, 48), (u, y - 30, 38), (u - 34, y, 36)], dk(c, 0.24) if far else c)
    with relief(p, 260, 0.5, 0.45):
        abdomen = fur(p, [(640, 560, 0), (700, 430, 0), (820, 390, 0), (940, 480, 0), (966, 620, 0), (900, 740, 0), (780, 740, 0), (680, 670, 0)], c, (640, 560), n=0)
    with p.group(clip=abdomen):
        for x in (760, 850, 930):
            p.path(ribbon([(x + 10, 370, 10), (x + 30, 560, 22), (x - 40, 780, 10)]), lt(c, 0.4), 'filter="url(#b4)" opacity=".6"')
    with relief(p, 150, 0.5, 0.45):
        bar(p, [(650, 590, 80), (600, 590, 70)], c)
        p.path(smooth([(400, 560), (470, 480), (570, 490), (630, 570), (590, 660), (460, 670)], True), c)
    for pts in ([(300, 260, 28), (330, 150, 26), (440, 110, 40)], [(200, 250, 28), (190, 140, 26), (260, 70, 40)]):
        with relief(p, 30, 0.5, 0.45):
            bar(p, pts, c)
    with relief(p, 250, 0.5, 0.45):
        p.path(smooth([(80, 420), (130, 280), (270, 230), (410, 290), (450, 430), (390, 560), (250, 600), (120, 550)], True), c)
    for x in (160, 300):
        eye(p, x, 390, 46, '#a8743c')
    with relief(p, 60, 0.5, 0.45, COLD):
        p.path(poly([(60, 560), (150, 520), (240, 560), (240, 660), (150, 710), (60, 660)]), '#ece4d6')
    p.path(poly([(60, 560), (150, 520), (240, 560), (150, 602)]), '#f8f0e2')
    p.path(poly([(150, 602), (240, 560), (240, 660), (150, 710)]), '#cfc8c2')
    with relief(p, 30, 0.5, 0.45):
        for pts in ([(250, 560, 34), (290, 610, 34), (236, 640, 20)], [(130, 540, 34), (80, 560, 30), (76, 600, 18)]):
            bar(p, pts, dk(c, 0.1))


def stocking(p, a, b, c):
    (x, y, w), (u, v, _) = a, b
    with relief(p, 40, 0.5, 0.45):
        bar(p, [(x * 0.6 + u * 0.4, y * 0.6 + v * 0.4, w + 10), (u, v, w + 10), (u + (24 if u > 500 else -24), v + 10, w + 6)], c)
    p.path(ribbon([(x * 0.66 + u * 0.34 - w * 0.62, y * 0.66 + v * 0.34, 15), (x * 0.66 + u * 0.34 + w * 0.62, y * 0.66 + v * 0.34, 15)]), '#eadcc4')


@painted
def spider(p):
    """has one cold foot, and looks for the eighth sock"""
    c, sock = '#6c686c', '#b0645a'
    legs = [[(400, 520, 60), (230, 330, 54), (80, 470, 44), (46, 560, 38)], [(390, 560, 60), (180, 480, 54), (70, 680, 44), (60, 770, 38)],
            [(400, 610, 60), (230, 620, 54), (180, 810, 44), (190, 900, 38)], [(440, 650, 60), (340, 740, 52), (350, 880, 42), (380, 950, 38)]]  # fmt: skip
    for s in (-1, 1):
        for k, pts in enumerate(legs):
            pts = [(500 + s * (500 - x), y, w) for x, y, w in pts]
            with relief(p, 60, 0.5, 0.45):
                bar(p, pts, mix(c, dk(c, 0.4), k % 2 * 0.3))
            if (s, k) != (1, 2):
                stocking(p, pts[-2], pts[-1], sock)
    with relief(p, 300, 0.5, 0.4):
        fur(p, [(500, 80, 8), (640, 120, 8), (710, 260, 8), (670, 420, 8), (500, 500, 0), (330, 420, 8), (290, 260, 8), (360, 120, 8)], c, (500, 300),
            [(smooth([(500, 150), (550, 210), (510, 250), (570, 330), (500, 420), (430, 330), (490, 250), (450, 210)], True), lt(c, 0.42), 4)], 90)  # fmt: skip
    with relief(p, 240, 0.5, 0.45):
        fur(p, [(500, 430, 6), (630, 470, 6), (676, 590, 8), (610, 710, 8), (500, 740, 6), (390, 710, 8), (324, 590, 8), (370, 470, 6)], lt(c, 0.06), (500, 560), n=70)
    for s in (-1, 1):
        eye(p, 500 + s * 70, 590, 48, '#8a9a6a')
        eye(p, 500 + s * 106, 500, 21, '#8a9a6a')
    p.path(ribbon([(456, 672, 3), (500, 690, 11), (544, 672, 3)]), '#2e282c')


@painted
def scorpion(p):
    """safety first, hence the cork"""
    c, dark = '#d29258', '#9c6644'
    for s in (-1, 1):
        for k in range(3):
            with relief(p, 44, 0.5, 0.45):
                bar(p, [(490 + s * 90, 500 + k * 70, 46), (490 + s * 250, 400 + k * 80, 40), (490 + s * 370, 500 + k * 90, 22)], mix(c, dark, 0.4))
        with relief(p, 70, 0.5, 0.45):
            bar(p, [(490 + s * 110, 680, 70), (490 + s * 280, 660, 66), (490 + s * 330, 760, 76)], c)
        with relief(p, 100, 0.5, 0.45):
            p.path(limb([(490 + s * 336, 750, 70), (490 + s * 370, 840, 120), (490 + s * 290, 920, 74), (490 + s * 196, 914, 12)]), c)
            p.path(limb([(490 + s * 310, 770, 60), (490 + s * 250, 816, 66), (490 + s * 190, 860, 12)]), mix(c, dark, 0.3))
    tail = [(490, 400, 150), (520, 300, 128), (590, 220, 116), (600, 130, 108), (520, 76, 104), (430, 110, 100)]
    for x, y, w in tail:
        with relief(p, 100, 0.5, 0.45):
            p.path(oval(x, y, w * 0.54, w * 0.5), c)
    with relief(p, 60, 0.5, 0.45):
        p.path(ribbon([(420, 130, 70), (390, 200, 44), (400, 250, 6)]), dark)
        p.path(smooth([(344, 190), (452, 190), (440, 296), (356, 296)], True), '#dcc298')
    for x, y in ((370, 220), (410, 240), (384, 268), (424, 272), (430, 214), (396, 204)):
        p.path(oval(x, y, 7, 5), '#9c7a54', 'opacity=".7"')
    for k in range(3):
        with relief(p, 120, 0.5, 0.45):
            p.path(oval(490, 440 + k * 66, 110 + k * 22, 62), c)
    with relief(p, 230, 0.5, 0.45):
        p.path(smooth([(490, 540), (610, 570), (660, 680), (610, 790), (490, 820), (370, 790), (320, 680), (370, 570)], True), lt(c, 0.08))
    for s in (-1, 1):
        eye(p, 490 + s * 72, 670, 42, '#7a8a5a')
    p.path(ribbon([(446, 746, 3), (490, 766, 11), (534, 746, 3)]), '#6a4030')


@painted
def snail(p):
    """looks both ways"""
    skin, shell = '#dcae88', '#a8603f'
    tube = []
    for k in range(131):
        grown = math.exp(-0.09 * math.radians((130 - k) * 8))
        a, r, w = math.radians(110 + (130 - k) * 8), 372 * grown, 372 * grown * 0.45
        tube.append((630 + math.cos(a) * (r - w / 2), 510 + math.sin(a) * (r - w / 2), w * 1.04))
    with relief(p, 150, 0.6, 0.45):
        p.path(oval(630, 510, 80, 80), shell)
        p.path(ribbon(tube, 1), shell)
    p.path(ribbon([(x, y, w * 0.24) for x, y, w in tube], 1), '#6a4032', 'opacity=".6" filter="url(#b4)"')
    edge = [(x + (x - 630) * w / 2 / math.hypot(x - 630, y - 510), y + (y - 510) * w / 2 / math.hypot(x - 630, y - 510), 16) for x, y, w in tube[:-28]]
    p.path(ribbon(edge, 1), dk(shell, 0.6), 'opacity=".5" filter="url(#b4)"')
    with relief(p, 130, 0.5, 0.4):
        for pts in ([(180, 480, 70), (130, 300, 50), (120, 160, 46)], [(250, 470, 70), (300, 300, 50), (390, 190, 46)]):
            bar(p, pts, skin)
        p.path(smooth([(80, 520), (190, 410), (320, 450), (370, 620), (480, 740), (680, 780), (880, 820), (990, 900), (900, 940), (500, 950), (200, 944), (90, 860), (60, 680)], True), skin)
    for k in range(60):
        p.path(oval(p.r.uniform(110, 300), p.r.uniform(690, 920), 12, 9), dk(skin, 0.4), 'opacity=".16"')
    eye(p, 120, 140, 54)
    eye(p, 400, 166, 54)
    mouth = 'M78 560Q160 600 244 548Q236 668 160 676Q88 664 78 560Z'
    p.path(mouth, '#6a3a34')
    with p.group(clip=mouth):
        soft(p, oval(170, 670, 56, 40), '#d8806e', 1, 4)
