"""What grows, flies and creeps in a garden, and what is baked of it."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, ribbon
from things import painted
from things.beasts import eye, fur
from things.treats import CREAM, glowing, green_leaf


# ================================================================ from the beds
def frond(p, points, c, n=7, size=90):
    """a stalk with leaflets on both sides: (x, y, width) from its foot to its tip"""
    line = curve(points, 10)
    p.path(ribbon(points), c)
    for k in range(n):
        t = 0.3 + 0.7 * k / n
        (x, y, _), (u, v, _) = line[int(t * (len(line) - 2))], line[int(t * (len(line) - 2)) + 1]
        a, long = math.atan2(v - y, u - x), size * (1.25 - t * 0.6)
        for side in (-1, 1):
            p.path(leaf(x, y, long, a + side * 0.85, 0.42), mix(c, lt(c, 0.3), p.r.random()))
    (x, y, _), (u, v, _) = line[-1], line[-2]
    p.path(leaf(u, v, size * 0.7, math.atan2(y - v, x - u), 0.42), lt(c, 0.15))


@painted
def carrot(p):
    """a stone was in its way: it has two legs"""
    c = '#e67f28'
    with relief(p, 60, 0.5, 0.4):
        for x, y, u, v in ((630, 90, 0, -30), (920, 360, 20, 30), (750, 50, -10, -20), (940, 230, 30, 10), (870, 110, 0, 0)):
            frond(p, [(620, 380, 40), ((620 + x) / 2 + u, (380 + y) / 2 + v, 26), (x, y, 8)], '#589430')
    root = [(676, 330, 60), (656, 352, 170), (620, 386, 232), (550, 446, 254), (420, 560, 220), (290, 670, 158), (150, 776, 90), (20, 866, 14)]
    other = [(410, 600, 150), (350, 730, 110), (366, 840, 58), (430, 930, 8)]
    with relief(p, 170, 0.5, 0.4):
        p.path(ribbon(other), mix(c, '#8a4a30', 0.14))
        p.path(ribbon(root), p.lin((0, lt(c, 0.16)), (1, c)))
    line = curve(root, 12)
    with p.group(clip=ribbon(root)):
        soft(p, oval(676, 330, 76, 76), '#7a5c34', 0.6, 24)
        for k in range(7, 66, 4):
            x, y, w = line[k]
            a, b = p.r.choice(((-0.6, 0.05), (-0.1, 0.6), (0.1, 0.6), (-0.6, -0.2)))
            at = lambda t: (x + t * w * 0.66 + (0.25 - t * t) * 26, y + t * w * 0.76 - (0.25 - t * t) * 26)
            ring = ribbon([(*at(a), 1), (*at((a + b) / 2), 11), (*at(b), 1)], 4)
            p.path(ring, dk(c, 0.5), 'opacity=".5"')
            p.path(ring, lt(c, 0.6), 'opacity=".4" transform="translate(-7,9)"')


@painted
def ear_of_corn(p):
    """a mouse began at its tip"""
    c, husk = '#f0b42c', '#74993c'
    with p.group(tf='translate(500,500) rotate(-43) scale(.94)'):
        with relief(p, 80, 0.5, 0.4):
            p.path(ribbon([(-500, 0, 60), (-330, -152, 150), (-60, -190, 150), (330, -330, 4)]), dk(husk, 0.1))
        ripe = [p.lin((0, lt(t, 0.4)), (0.6, t), (1, dk(t, 0.2))) for t in (c, c, lt(c, 0.26), mix(c, '#cf8f34', 0.5))]
        cob = smooth([(-480, 0), (-380, -130), (-120, -190), (200, -180), (450, -110), (600, 0), (450, 110), (200, 180), (-120, 190), (-380, 130)], True)
        with relief(p, 260, 0.5, 0.35):
            p.path(cob, dk(c, 0.42))
            with p.group(clip=cob):
                for row in range(-4, 5):
                    for k in range(21):
                        x = -440 + k * 50 + row % 2 * 25
                        y, h = 190 * math.sin(row * 0.37) * (1 - max(0, x / 600) ** 3 * 0.6), 34 * math.cos(row * 0.3) * (1 - max(0, x / 600) ** 3 * 0.5)
                        gone = x > 330 and -3 < row < 1 and x + row * 40 < 500
                        p.path(box(x - 23, y - h, 46, h * 2, 17), '#d8c49a' if gone else p.r.choice(ripe))
        with relief(p, 90, 0.5, 0.45):
            p.path(ribbon([(-520, 10, 90), (-330, 130, 190), (-60, 190, 190), (220, 200, 110), (420, 300, 4)]), husk)
            bar(p, [(-510, 0, 110), (-620, 0, 90)], husk)
        for k in range(6):
            p.line(f'M-490 {k*8-10}C-340 {70+k*26} -80 {120+k*26} {180-k*12} {160+k*16}', lt(husk, 0.5), 7, 0.45)


@painted
def eggplant(p):
    """with a scar from the wind"""
    c, green = '#81429a', '#6f9438'
    with relief(p, 330, 0.55, 0.3):
        p.path(ribbon([(200, 200, 200), (290, 340, 240), (450, 540, 320), (620, 680, 400), (740, 730, 430)]) + oval(760, 730, 216, 216), c)
    soft(p, ribbon([(250, 420, 8), (370, 590, 60), (540, 760, 70), (640, 830, 8)]), '#c9a8c8', 0.45, 24)
    for k in range(4):
        p.path(ribbon([(600 + k * 26, 470 + k * 26, 2), (660 + k * 16, 540 + k * 20, 12), (700 + k * 12, 610 + k * 14, 2)]), '#c3a58e', 'opacity=".55"')
    with relief(p, 80, 0.5, 0.45):
        for u, v in ((430, 190), (430, 330), (330, 430), (190, 430), (280, 170)):
            p.path(ribbon([(170, 190, 120), ((170 + u) / 2, (190 + v) / 2, 120), (u, v, 4)]), green)
        bar(p, [(180, 190, 110), (120, 130, 70), (76, 60, 84)], green)


@painted
def bell_pepper(p):
    """not quite ripe: one cheek is turning red"""
    c = '#62a22e'
    with p.group(tf='translate(70,0) scale(.86,1)'):
        d = smooth([(500, 236), (600, 206), (760, 214), (890, 310), (910, 480), (860, 700), (790, 880), (680, 910), (600, 880), (500, 944), (400, 880), (320, 906), (210, 880), (140, 700), (90, 480), (110, 310), (240, 214), (400, 206)], True)
        with relief(p, 330, 0.5, 0.35):
            p.path(d, p.lin((0, lt(c, 0.12)), (1, dk(c, 0.1))))
            with p.group(clip=d):
                soft(p, oval(850, 560, 130, 270), '#c0603a', 0.9, 60)
        with p.group(clip=d):
            for side in (-1, 1):  # between its lobes
                pts = [(500 + side * x, y) for x, y in ((60, 230), (170, 330), (180, 560), (130, 800), (104, 930))]
                soft(p, ribbon([(x + 40, y, w) for (x, y), w in zip(pts, (4, 50, 50, 50, 60))]), lt(c, 0.5), 0.3, 10)
                soft(p, ribbon([(x, y, w) for (x, y), w in zip(pts, (4, 34, 30, 34, 70))]), dk(c, 0.6), 0.6, 10)
            for x in (210, 430):
                soft(p, ribbon([(x - 14, 610, 6), (x - 30, 440, 50), (x + 14, 310, 6)]), '#e8eccc', 0.42, 10)
        soft(p, oval(500, 262, 150, 40), dk(c, 0.6), 0.7, 10)
        with relief(p, 60):
            p.path(smooth([(400, 250), (450, 210), (550, 210), (610, 250), (560, 290), (500, 272), (440, 292)], True), '#98a55c')
            bar(p, [(506, 250, 96), (500, 150, 72), (420, 60, 92)], '#98a55c')


@painted
def leafy_green(p):
    """others have been at it before"""
    c = '#8ab53a'
    for x, a, long, wide, tone in ((430, -1.92, 740, 0.5, dk(c, 0.24)), (470, -1.08, 770, 0.5, dk(c, 0.2)), (430, -1.72, 870, 0.54, dk(c, 0.08)), (450, -1.34, 880, 0.54, c), (420, -1.5, 660, 0.62, lt(c, 0.2))):
        with p.group(tf=f'translate({x},900) rotate({math.degrees(a):.0f})'):
            edge = [(-20, -34)]
            for k in range(-15, 16):
                a, frill = k * 0.172, 1.04 if k % 2 else 0.95
                edge.append((long * (0.57 + 0.43 * math.cos(a) * frill), long * wide * 0.56 * math.sin(a) * frill))
            edge.append((-20, 34))
            d = smooth(edge, True)
            with relief(p, 120, 0.5, 0.4):
                p.path(d, tone)
            rib = '#dfe2b8'
            with p.group(clip=d):
                for t, side in ((t, side) for t in (0.2, 0.34, 0.48, 0.62, 0.76) for side in (-1, 1)):
                    u = long * t
                    p.path(ribbon([(u, 0, 20 * (1 - t * 0.6)), (u + long * 0.09, side * long * wide * 0.22, 12), (u + long * 0.2, side * long * wide * 0.4, 2)], 4), rib, 'opacity=".75"')
            p.path(ribbon([(-20, 0, 110), (long * 0.3, 0, 54), (long * 0.9, 0, 4)]), p.lin((0, lt(rib, 0.4)), (1, dk(rib, 0.16))))
    for x, y, q in ((650, 330, 40), (690, 420, 28)):
        p.path(smooth([(x - q, y), (x, y - q * 0.8), (x + q, y - q * 0.2), (x + q * 0.5, y + q), (x - q * 0.5, y + q * 0.8)], True), p.lin((0, dk(c, 0.66)), (1, dk(c, 0.36))))


@painted
def sheaf_of_rice(p):
    """wheat; a cornflower was cut with it"""
    c, blue = '#e2b044', '#5c80c4'
    heads = [(490 + 256 * math.cos(a), 620 + 300 * math.sin(a)) for a in (-2.68, -0.46, -2.28, -0.88, -1.85, -1.3)]
    with relief(p, 40, 0.5, 0.4):
        for k, (x, y) in enumerate(heads):
            p.path(ribbon([(900 - x * 0.8, 960 - k % 3 * 16, 34), (490, 690, 30), ((x + 490) / 2, (y + 580) / 2, 28), (x, y, 20)]), mix(c, '#a8a05a', 0.4 * (k % 2)))
        for x, y in ((360, 940), (620, 950), (490, 970)):
            p.path(ribbon([(x, y, 50), (485, 690, 50), (980 - x, 500, 10)]), dk(c, 0.14))
    for x, y in heads:
        a = math.atan2(y - 640, x - 490)
        with p.group(tf=f'translate({x},{y}) rotate({math.degrees(a):.0f}) scale(1.12)'), relief(p, 50, 0.5, 0.45):
            for k in range(6):
                for side in (-1, 1):
                    p.line(f'M{k*34-70} {side*20}L{k*34+60} {side*(58-k*4)}', lt(c, 0.2), 7)
                    p.path(leaf(k * 36 - 130, side * 4, 108, side * 0.44, 0.36), mix(c, '#c08438', 0.25 * (k % 2)))
            p.path(leaf(80, 0, 100, 0, 0.3), c)
    with relief(p, 50, 0.5, 0.5):
        p.path(ribbon([(390, 690, 60), (480, 716, 66), (580, 690, 60)]), '#b98a44')
        p.path(ribbon([(560, 700, 40), (650, 740, 34), (700, 820, 6)]), '#b98a44')
    with relief(p, 40, 0.5, 0.4):
        p.path(ribbon([(480, 690, 16), (420, 560, 16), (390, 470, 20)]), '#7d8f56')
        for k in range(11):
            u, v = math.cos(k * 0.571), math.sin(k * 0.571)
            p.path(ribbon([(386, 440, 10), (386 + u * 50, 440 + v * 44, 40), (386 + u * 94, 440 + v * 84, 24)], 3), mix(blue, '#8aa0cc', k % 2))
        p.path(oval(386, 440, 32, 30), '#5a5690')


# ================================================================ fruit, and what grows by itself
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


def toadstool(p, x, y, w, tilt):
    """x, y: the middle of its brim"""
    red, flesh = '#d44a2e', '#eadfc8'
    with p.group(tf=f'translate({x},{y}) rotate({tilt}) scale({w/920:.3f})'):
        with relief(p, 190, 0.5, 0.3):
            p.path(smooth([(-100, 0), (100, 0), (104, 200), (150, 350), (120, 430), (0, 450), (-120, 430), (-156, 350), (-110, 200)], True), flesh)
        for k in range(7):
            p.line(f'M{k*24-76} {300+k%3*20}q6 50 {k*4-12} 90', '#a8927a', 9, 0.4)
        soft(p, oval(0, 70, 130, 70), '#5a3c34', 0.5, 10)
        with relief(p, 60, 0.45, 0.4):
            p.path('M-96 70Q0 110 96 70L150 190Q120 170 90 206Q50 176 10 214Q-40 178 -80 206Q-120 172 -156 186Z', lt(flesh, 0.3))
        p.path(oval(0, 0, 440, 92), '#cfb99c')
        for k in range(-12, 13):
            p.line(f'M{k*6} 60Q{k*22} 60 {k*36} {20+70*math.sqrt(1-(k/13)**2):.0f}', '#8a6c58', 8, 0.5)
        cap = smooth([(-458, 20), (-440, -160), (-320, -370), (-130, -480), (60, -490), (270, -410), (420, -220), (460, 10), (400, 46), (220, 4), (0, -10), (-220, 4), (-400, 50)], True)
        with relief(p, 330, 0.5, 0.3):
            p.path(cap, glowing(p, red))
        with p.group(clip=cap), relief(p, 46, 0.5, 0.5):
            for u, v, r in ((-30, -360, 84), (-250, -250, 76), (190, -300, 66), (-90, -140, 92), (150, -120, 78), (-340, -60, 66), (340, -90, 70), (60, -470, 50), (-170, -420, 40), (300, -230, 30), (10, -30, 34), (-220, -20, 30)):
                pts = [(u + math.cos(a * 0.9) * r * p.r.uniform(0.82, 1.1) * (1 - abs(u) / 900), v + math.sin(a * 0.9) * r * p.r.uniform(0.7, 0.95)) for a in range(7)]
                p.path(smooth(pts, True), CREAM)


@painted
def mushroom(p):
    """a fly agaric with its child"""
    toadstool(p, 470, 520, 900, -5)
    toadstool(p, 800, 840, 290, 9)


@painted
def four_leaf_clover(p):
    """found"""
    c = '#86c22c'
    with relief(p, 50):
        bar(p, [(440, 400, 34), (500, 640, 36), (590, 780, 40), (680, 880, 56)], dk(c, 0.08))
    for a, q in ((-42, 1.02), (49, 0.97), (137, 0.93), (228, 1)):
        with p.group(tf=f'translate(440,410) rotate({a}) scale({q*2.78:.2f})'):
            d = 'M0 -4C-60 -50 -82 -124 -40 -140Q-10 -146 0 -118Q10 -146 40 -140C82 -124 60 -50 0 -4Z'
            with relief(p, 46, 0.5, 0.4, tf=''):
                p.path(d, p.lin((0, lt(c, 0.08)), (1, dk(c, 0.12))))
            with p.group(clip=d):
                p.line('M-66 -74Q-30 -104 0 -66Q30 -104 66 -74', '#dfe89a', 14, 0.85, 'filter="url(#b2)"')
                for side in (-1, 1):
                    for k in range(4):
                        p.line(f'M0 {-24-k*20}Q{side*20} {-46-k*22} {side*(52-k*8)} {-64-k*24}', dk(c, 0.4), 1.6, 0.35)
            p.line('M0 -6V-112', '#cdd89c', 3, 0.7)


@painted
def lotus(p):
    """a water lily with a drop of dew"""
    c, gold = '#e27488', '#e8b038'

    def petals(spots, y, tone):
        stops = f'<stop offset=".2" stop-color="{lt(tone, 0.62)}"/><stop offset="1" stop-color="{tone}"/>'
        paint = p._define(f'<radialGradient id="%s" gradientUnits="userSpaceOnUse" cx="500" cy="{y}" r="480">{stops}</radialGradient>')
        for a, long, wide in spots:
            with relief(p, 90, 0.45, 0.45):
                t = math.radians(a)
                u, v = math.cos(t), math.sin(t)
                at = lambda s, q: (500 + u * long * s - v * q * wide, y + v * long * s * 0.92 + u * q * wide * 0.9)
                p.path(smooth([at(0, -0.3), at(0.4, -1), at(0.75, -0.8), at(1, 0), at(0.75, 0.8), at(0.4, 1), at(0, 0.3)], True), paint)
            p.line(poly([at(0.3, 0), at(0.86, 0)], False), dk(tone, 0.3), 7, 0.25)

    petals([(-90, 500, 110), (-128, 480, 110), (-52, 480, 110)], 560, dk(c, 0.14))
    petals([(-168, 490, 104), (-12, 490, 104), (-150, 470, 104), (-30, 470, 104), (-110, 420, 104), (-70, 420, 104)], 570, c)
    with relief(p, 50, 0.5, 0.5):
        p.path(oval(500, 500, 150, 80), gold)
        for k in range(15):
            x = 370 + k * 18.6
            bar(p, [(x, 500, 20), (500 + (x - 500) * 1.2, 400 + abs(k - 7) * 7 + k % 2 * 20, 26)], mix(gold, '#c98a3a', k % 3 * 0.3))
    petals([(172, 490, 100), (8, 490, 100), (150, 440, 104), (30, 440, 104), (122, 360, 110), (58, 360, 110), (90, 330, 116)], 560, lt(c, 0.14))
    with relief(p, 40, 0.3, 0.3):
        p.path(oval(700, 690, 22, 24), '#d9d8dc')


# ================================================================ insects and their neighbours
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


@painted
def turtle(p):
    """has found a dandelion"""
    skin, shell = '#a2b84a', '#526a30'
    with relief(p, 80, 0.5, 0.3):
        for x in (520, 690):
            bar(p, [(x, 640, 140), (x + 10, 780, 116)], dk(skin, 0.3))
    with relief(p, 110, 0.5, 0.4):
        bar(p, [(880, 620, 90), (974, 690, 20)], skin)
        for x, y in ((380, 800), (800, 790)):
            bar(p, [(x, 640, 170), (x - 20, y, 140)], skin)
        bar(p, [(400, 600, 170), (270, 480, 150), (200, 360, 170)], skin)
        p.path(smooth([(20, 330), (60, 200), (200, 120), (340, 180), (386, 320), (320, 430), (170, 460), (50, 420)], True), skin)
    for pts in ([(256, 250, 4), (320, 280, 26), (366, 350, 4)], [(290, 400, 4), (340, 470, 22), (400, 540, 4)], [(230, 440, 4), (290, 520, 22), (360, 590, 4)]):
        p.path(ribbon(pts), '#cfbf6c', 'opacity=".75"')
    eye(p, 190, 270, 50, '#8a6a30')
    p.line('M40 372Q150 420 270 356', '#4c5434', 11, 0.9)
    d = smooth([(290, 650), (330, 480), (470, 320), (660, 270), (830, 350), (940, 520), (970, 660), (640, 720)], True)
    with relief(p, 300, 0.55, 0.35):
        p.path(d, shell)
    with p.group(clip=d):
        plates = [(500, 400, 660, 370, 740, 540, 560, 580), (690, 370, 850, 410, 920, 560, 770, 540), (350, 500, 470, 420, 530, 580, 360, 620)]
        for q in plates:
            pts = list(zip(q[::2], q[1::2]))
            with relief(p, 60, 0.5, 0.45):
                p.path(poly(pts), mix(shell, '#a3a668', 0.42), f'stroke="{mix(shell, "#a3a668", 0.42)}" stroke-width="24" stroke-linejoin="round"')
    with relief(p, 50):
        p.path(ribbon([(282, 650, 50), (460, 700, 66), (640, 716, 66), (830, 700, 66), (972, 650, 50)]), '#8a8d56')
    for x in range(370, 930, 92):
        y = 714 - (x - 640) ** 2 / 2100
        p.line(f'M{x} {y-26:.0f}L{x+(x-640)*.03:.0f} {y+26:.0f}', dk(shell, 0.4), 9, 0.5)
    with relief(p, 30):
        bar(p, [(130, 390, 22), (90, 480, 22), (100, 580, 22)], '#7c9450')
    for k in range(26):
        a = k * 2.4
        p.path(leaf(100, 620, 62 + k % 3 * 16, a, 0.3), ('#e6b83c', '#f0cc5e', '#d39f34')[k % 3])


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


# ================================================================ from the kitchen
@painted
def pie(p):
    """of cherries; it boiled over a little"""
    crust, fruit, tin = '#e2a044', '#8c3a40', '#dcd6c6'
    for x, y, k in ((460, 340, 1), (600, 360, 0.7)):
        soft(p, ribbon([(x, y, 20 * k), (x - 46, y - 90 * k, 90 * k), (x + 34, y - 190 * k, 84 * k), (x + 10, y - 300 * k, 6)]), '#f4eee2', 0.6, 10)
    dish = 'M60 610L170 880Q180 910 220 918Q500 960 780 918Q820 910 830 880L940 610Z'
    with relief(p, 200, 0.5, 0.4):
        p.path(dish, tin)
    with p.group(clip=dish):
        p.line('M150 846Q500 930 850 846', '#6c8aa2', 26)
    with relief(p, 110, 0.5, 0.45):
        p.path(oval(500, 590, 440, 200), crust)
        for k in range(30):
            a = k * math.pi / 15
            p.path(oval(500 + 430 * math.cos(a), 600 + 190 * math.sin(a), 58, 46), crust)
    for k in range(30):
        a = (k + 0.5) * math.pi / 15
        p.line(f'M{500+math.cos(a)*400:.0f} {596+math.sin(a)*172:.0f}L{500+math.cos(a)*462:.0f} {602+math.sin(a)*212:.0f}', dk(crust, 0.5), 10, 0.4)
    top = oval(500, 566, 372, 152)
    p.path(top, p.lin((0, dk(fruit, 0.2)), (1, fruit)))
    with p.group(clip=top):
        for k in range(40):
            x, y = p.r.uniform(140, 860), p.r.uniform(420, 710)
            p.path(oval(x, y, 34, 24), p.rad((0, lt(fruit, 0.4)), (1, dk(fruit, 0.2)), at=(0.36, 0.3, 0.8)))
        for way in (-1, 1):
            with relief(p, 60, 0.6, 0.5):
                for k in range(-3, 4):
                    x = 500 + k * 150
                    p.path(ribbon([(x - way * 210, 400, 60), (x, 540, 68), (x + way * 210, 740, 72)]), lt(crust, 0.12))
    with relief(p, 40, 0.5, 0.5):
        p.path(smooth([(640, 700), (730, 680), (770, 740), (760, 830), (736, 860), (716, 820), (706, 770), (676, 790), (656, 760)], True), fruit)


@painted
def baguette_bread(p):
    """did not come home whole"""
    c, crumb = '#dc9842', '#f0dfba'
    with p.group(tf='translate(500,500) rotate(-45) scale(.95,1.1)'):
        loaf = smooth([(-640, 0), (-590, -70), (-420, -118), (0, -134), (380, -124), (530, -104), (556, -50), (524, -10), (560, 40), (530, 108), (380, 124), (0, 134), (-420, 118), (-590, 70)], True)
        with relief(p, 210, 0.5, 0.35):
            p.path(loaf, p.lin((0, lt(c, 0.12)), (0.5, c), (1, dk(c, 0.16))))
        with relief(p, 60, 0.4, 0.4):
            p.path(smooth([(530, -104), (600, -86), (640, -40), (606, 0), (640, 50), (590, 92), (530, 108), (500, 40), (490, -40)], True), crumb)
        for _ in range(16):
            x, y = p.r.uniform(520, 610), p.r.uniform(-70, 70)
            p.path(oval(x, y, p.r.uniform(5, 13), p.r.uniform(5, 15)), '#c09a66', 'opacity=".7"')
        for k in range(5):
            x = -440 + k * 196
            d = smooth([(x - 76, 70), (x - 40, -10), (x + 40, -78), (x + 118, -100), (x + 104, -30), (x + 40, 40), (x - 30, 84)], True)
            with relief(p, 50, 0.5, 0.5):
                p.path(d, p.lin((0, '#ecd3a0'), (1, lt(c, 0.24)), to=(0.4, 1)))
        with p.group(clip=loaf):
            for _ in range(150):
                p.path(oval(p.r.uniform(-620, 500), p.r.gauss(-50, 40), p.r.uniform(3, 9), p.r.uniform(3, 7)), '#f6ead0', 'opacity=".5"')


@painted
def sandwich(p):
    """for the way"""
    crust, bread = '#c88a42', '#f0d8a4'
    line = lambda y, swing=0, n=13: [(72 + 856 * k / (n - 1), y + 170 * (1 - abs(k / (n - 1) - 0.5) * 2) ** 0.9 + (swing if k % 2 else -swing)) for k in range(n)]

    def slab(y, c, width, swing=0, n=13, size=60):
        with relief(p, size, 0.5, 0.45):
            p.path(poly([(60, y), (500, y - 160), (940, y)]), c)
            p.line(smooth(line(y, swing, n)), c, width)

    for layer in ((660, crust, 120, 0, 13, 90), (640, bread, 76), (590, '#d69a8c', 50, 12), (556, '#e6bc58', 34)):
        slab(*layer)
    with relief(p, 40, 0.5, 0.5):
        p.path(poly(((560, 700), (760, 630), (690, 800))), '#e6bc58')
    with relief(p, 60, 0.5, 0.45):
        for x, y in ((180, 560), (360, 640), (600, 660), (800, 580)):
            p.path(oval(x, y, 110, 36), '#c2513f')
    slab(490, '#8aa650', 56, 18, 21, 40)
    slab(420, crust, 110, size=90)
    top = smooth([(60, 370), (120, 300), (420, 170), (500, 150), (590, 170), (880, 300), (940, 372), (880, 430), (590, 560), (500, 580), (410, 560), (120, 430)], True)
    with relief(p, 60, 0.4, 0.5):
        p.path(top, lt(crust, 0.1))
    face = smooth([(110, 366), (160, 306), (430, 196), (500, 184), (570, 196), (840, 306), (890, 368), (840, 416), (570, 522), (500, 538), (430, 522), (160, 416)], True)
    p.path(face, p.lin((0, lt(bread, 0.3)), (1, bread)))
    with p.group(clip=face):
        for _ in range(90):
            p.path(oval(p.r.uniform(100, 900), p.r.uniform(190, 530), p.r.uniform(5, 15), p.r.uniform(3, 9)), '#c8a46c', 'opacity=".5"')
    soft(p, oval(540, 372, 90, 30), '#6a4a34', 0.4, 10)
    with relief(p, 70, 0.5, 0.45):
        bar(p, [(500, 350, 18), (512, 60, 18)], '#d2b486')
        p.path(oval(504, 270, 84, 66), '#8f9450')
    p.path(oval(532, 256, 20, 16), '#b8503e')
