"""What one plays with at a fair: balls and bats, tin cars, and what is in the air above them."""
from baking.paint import *
from baking.relief import relief
from desert_life import soft
from figures.brush import limb, ribbon
from things import painted
from things.barn import lying, on_ball, shaft, tyre, wrapped
from things.beasts import eye, nose
from things.gadgets import BRASS, CREAM, INK, IRON, RED, TEAL, ball, polished, rivets, tin, worn

YELLOW, STRING = '#e3ad34', '#d9c6a0'


# ================================================================ balls
def turned(points, a, b, c=0):
    """points on a ball, turned about the axes that go to the right, up and to the viewer"""
    out = []
    for x, y, z in points:
        y, z = y * math.cos(a) - z * math.sin(a), y * math.sin(a) + z * math.cos(a)
        x, z = x * math.cos(b) + z * math.sin(b), z * math.cos(b) - x * math.sin(b)
        out.append((x * math.cos(c) - y * math.sin(c), x * math.sin(c) + y * math.cos(c), z))
    return out


def seam(p, line, c, w, dark=0.6):
    """a groove: its lower edge catches the light"""
    if line:
        d = poly(line, False)
        p.line(d, lt(c, 0.6), w, 0.5, f'transform="translate({w*.3:.0f},{w*.4:.0f})"')
        p.line(d, dk(c, dark), w, 0.95)


def front(points):
    """what of a line on a ball the viewer sees, in pieces"""
    piece = []
    for q in points:
        if q[2] > 0:
            piece.append((500 + q[0] * 468, 500 + q[1] * 468))
        elif piece:
            yield piece
            piece = []
    if piece:
        yield piece


@painted
def volleyball(p):
    """comes from the beach: it has brought some sand"""
    c, disc = '#e9dfca', oval(500, 500, 468, 468)
    p.path(disc, dk(c, 0.62))
    for normal in ((1, 0, 0), (0, 1, 0), (0, 0, 1), (-1, 0, 0), (0, -1, 0), (0, 0, -1)):
        u, v = normal[1:] + normal[:1], normal[2:] + normal[:2]
        at = lambda s, t: tuple(a + b * s + d * t for a, b, d in zip(normal, u, v))
        for k in (-1, 0, 1):
            low, high = k * 2 / 3 - 1 / 3 + 0.035, k * 2 / 3 + 1 / 3 - 0.035
            corners = turned([at(low, -0.96), at(low, 0), at(low, 0.96), at(high, 0.96), at(high, 0), at(high, -0.96), at(low, -0.96)], 0.62, -0.52, 0.2)
            corners = [tuple(a / math.hypot(*q) for a in q) for q in corners]
            if line := on_ball(corners, 466):
                with relief(p, 90, 0.34, 0.4):
                    p.path(poly(line), c)
    p.path(disc, p.rad((0, '#fff3dc/.3'), (0.5, '#fff3dc/0'), (0.75, '#4a3040/.12'), (1, '#4a3040/.5'), at=(0.36, 0.32, 0.74)))
    with p.group(clip=disc):
        soft(p, oval(640, 900, 260, 90), '#c9a468', 0.7, 24)
        for _ in range(70):
            a, q, s = p.r.uniform(0.5, 2), 468 * p.r.uniform(0.66, 1), p.r.uniform(4, 9)
            p.path(oval(500 + math.cos(a) * q, 500 + math.sin(a) * q, s, s * 0.8), p.r.choice(('#b08a50', '#e8cf9c', '#8a6a44')), 'opacity=".8"')


@painted
def basketball(p):
    """the whole team has signed it"""
    c, disc = '#d77a3a', oval(500, 500, 468, 468)
    with relief(p, 400, 0.5, 0.3):
        p.path(disc, p.rad((0, lt(c, 0.3)), (0.5, c), (1, dk(c, 0.36)), at=(0.36, 0.32, 0.74)))
    p.texture(disc, 'cloth', 0.4)
    with p.group(clip=disc):
        turns = [k * math.pi / 40 for k in range(81)]
        rings = [[(0, math.sin(t), math.cos(t)) for t in turns], [(math.sin(t), 0, math.cos(t)) for t in turns]]
        for s in (-1, 1):
            rings.append([(s * x, math.sin(t) * (1 - x * x) ** 0.5, math.cos(t) * (1 - x * x) ** 0.5) for t in turns for x in [0.66 - 0.2 * math.cos(2 * t)]])
        for ring in rings:
            for line in front(turned(ring, 0.5, 0.42, 0.5)):
                seam(p, line, c, 21, 0.78)
        for x, y, a, s in ((330, 690, -16, 1.1), (640, 420, 24, 0.9), (600, 720, -6, 1)):
            with p.group(tf=f'translate({x},{y}) rotate({a}) scale({s})'):
                p.line('M-70 20Q-60 -50 -40 -30T-46 24Q-20 -20 -8 6T14 4Q26 -24 34 4T60 2Q78 -40 84 6M-60 48Q20 28 90 44', '#3f3f66', 10, 0.8)
    soft(p, ribbon([(140, 400, 6), (200, 250, 50), (330, 150, 6)]), '#ffe8cc', 0.4, 10)


def stitched_ball(p, c, thread, turn):
    """two pieces of leather, sewn together"""
    disc = oval(500, 500, 468, 468)
    with relief(p, 400, 0.5, 0.3):
        p.path(disc, p.rad((0, lt(c, 0.4)), (0.6, c), (1, dk(c, 0.3)), at=(0.36, 0.32, 0.74)))
    turns = [k * math.pi / 200 for k in range(401)]
    groove = [(0.7 * math.cos(t) + 0.3 * math.cos(3 * t), 0.7 * math.sin(t) - 0.3 * math.sin(3 * t), 0.9165 * math.sin(2 * t)) for t in turns]
    with p.group(clip=disc):
        for line in front(turned(groove, *turn)):
            seam(p, line, c, 11, 0.5)
            way = 30
            for (x, y), (u, v) in zip(line, line[1:]):
                way += math.hypot(u - x, v - y)
                if way < 62:
                    continue
                way, a = 0, math.atan2(v - y, u - x)
                for side in (-1, 1):
                    b = a + side * 2.1
                    p.line(f'M{x+4:.0f} {y+6:.0f}l{math.cos(b)*50:.0f} {math.sin(b)*50:.0f}', dk(c, 0.5), 17, 0.4)
                    p.line(f'M{x:.0f} {y:.0f}l{math.cos(b)*50:.0f} {math.sin(b)*50:.0f}', thread, 17)
    return disc


@painted
def baseball(p):
    """home run: it went through the hedge"""
    disc = stitched_ball(p, '#eae0cc', '#c2503c', (0.3, 0.2, -0.3))
    with p.group(clip=disc):
        for x, y, w, a in ((640, 830, 190, -14), (720, 760, 120, -20), (560, 900, 130, -8)):
            p.path(oval(x, y, w, 26), '#7f9a4e', f'opacity=".5" filter="url(#b4)" transform="rotate({a} {x} {y})"')
        for k in range(12):
            x, y = 520 + k * 24, 870 - k * 12 + p.r.uniform(-40, 40)
            p.line(f'M{x:.0f} {y:.0f}l{p.r.uniform(40,90):.0f} {p.r.uniform(-40,-10):.0f}', '#5f7a3c', 7, 0.5)


@painted
def bowling(p):
    """the last one still thinks about it"""
    for x, y, lean in ((770, 950, 4), (540, 930, -1), (330, 900, -7)):
        _pin(p, x, y, lean)
    c, disc = '#4a5062', oval(350, 690, 272, 272)
    soft(p, oval(366, 684, 272, 262), SHADE, 0.5)
    with relief(p, 260, 0.55, 0.35):
        p.path(disc, p.rad((0, lt(c, 0.28)), (0.5, c), (1, dk(c, 0.5)), at=(0.36, 0.32, 0.74)))
        with p.group(clip=disc):
            for pts in ([(90, 640), (220, 560), (330, 620), (470, 540), (620, 600)], [(120, 820), (260, 760), (380, 840), (600, 740)], [(240, 440), (300, 520), (440, 470)]):
                p.path(ribbon([(x, y, 12 + 34 * (0 < i < len(pts) - 1)) for i, (x, y) in enumerate(pts)]), '#7d86a4', 'opacity=".4" filter="url(#b4)"')
    for x, y in ((330, 570), (430, 600), (350, 672)):
        p.path(oval(x + 4, y + 5, 34, 32), lt(c, 0.35))
        p.path(oval(x, y, 32, 30), dk(c, 0.65))


def _pin(p, x, y, lean):
    d = smooth([(-46, -900), (0, -936), (46, -900), (58, -830), (44, -700), (70, -560), (112, -380), (106, -200), (62, 0), (-62, 0), (-106, -200), (-112, -380), (-70, -560), (-44, -700), (-58, -830)], True)
    with relief(p, 170, 0.5, 0.4), p.group(tf=f'translate({x},{y}) rotate({lean}) scale(1.12,.94)'):
        p.path(d, '#ecdfc6')
        with p.group(clip=d):
            for k in (-690, -620):
                p.line(f'M-90 {k}Q0 {k+26} 90 {k}', RED, 40)
            soft(p, oval(0, 0, 140, 60), '#a8845c', 0.6, 24)
    with p.group(tf=f'translate({x},{y}) rotate({lean}) scale(1.12,.94)'):
        worn(p, '#c49a68', (50, -330, 18), (-30, -150, 14), (20, -820, 10))


# ================================================================ on wheels and in the air
@painted
def racing_car(p):
    """of pressed tin; its driver has never come second"""
    hub = '#d8b25c'
    tyre(p, 300, 800, 96, dk(hub, 0.3))
    tyre(p, 810, 790, 100, dk(hub, 0.3))
    _driver(p)
    d = 'M50 730Q60 690 130 682L470 660Q520 664 540 690H690Q700 640 750 640Q900 660 984 780Q930 850 780 862H170Q60 850 50 800Z'
    tin(p, d, '#c24a3c', 170)
    p.path('M36 712Q56 680 90 688V842Q50 840 38 812Z', polished(p))
    for k in range(4):
        p.line(f'M{48+k*11} {706-k*4}V{822+k*4}', INK, 5, 0.6)
    for k in range(6):
        p.line(f'M{330+k*24} 694l-8 50', dk('#c24a3c', 0.6), 10, 0.7)
    p.path(oval(610, 768, 62, 62), CREAM)
    p.line('M584 740H636L604 806', INK, 16)
    with relief(p, 40):
        p.path(limb([(260, 770, 30), (420, 800, 34), (560, 846, 34), (960, 850, 40)]), lt(IRON, 0.2))
    tyre(p, 200, 850, 118, hub)
    tyre(p, 770, 842, 126, hub)
    worn(p, lt(IRON, 0.2), (140, 720, 12), (480, 690, 10), (900, 730, 14), (740, 670, 9), (390, 840, 10))


def _driver(p):
    with relief(p, 40):
        p.path(ribbon([(650, 660, 40), (730, 628, 56), (800, 660, 54), (870, 622, 60), (930, 650, 40)]), '#e6d3a8')
        p.path(ribbon([(650, 668, 40), (720, 680, 50), (790, 700, 40)]), dk('#e6d3a8', 0.12))
    with relief(p, 100):
        p.path(oval(620, 608, 72, 76), '#e0b08c')
        p.path('M546 612Q540 520 624 520Q706 526 700 640L660 668Q664 610 640 590Z', '#7c5440')
    p.line('M552 590Q600 606 690 590', '#4a3430', 18)
    p.path(oval(574, 602, 29, 31), BRASS)
    p.path(oval(572, 602, 20, 22), '#a9cbc8')
    p.line('M560 650Q580 664 600 652', '#7a3c34', 9)


@painted
def fire_engine(p):
    """its dog would like to drive"""
    c = '#c4473a'
    _ladder(p)
    with relief(p, 50):
        p.path(box(500, 350, 40, 90) + box(860, 340, 40, 90), BRASS)
    tin(p, 'M64 560L110 350Q116 326 150 326H420Q440 326 440 350V820H40V600Q40 570 64 560Z', c, 130)
    window = 'M130 566L164 392H390V566Z'
    p.path(window, p.lin((0, '#4c6470'), (1, '#8fb0b0')))
    with p.group(clip=window):
        _dalmatian(p)
    p.line(window, BRASS, 15)
    tin(p, box(430, 420, 540, 400, 30), c, 130)
    p.path(box(470, 468, 460, 190, 16), dk(c, 0.55))
    _hose(p)
    p.path(box(40, 690, 930, 46), p.lin((0, lt(CREAM, 0.3)), (1, dk(CREAM, 0.1))))
    with relief(p, 50):
        p.path(box(20, 800, 960, 54, 20), dk(IRON, 0.25))
        p.path('M196 326Q196 230 250 226Q304 230 304 326L320 340H180Z', BRASS)
    p.path(oval(250, 226, 18, 18) + oval(250, 342, 18, 14), dk(BRASS, 0.35))
    with relief(p, 40):
        p.path(oval(66, 640, 38, 42), BRASS)
    p.path(oval(58, 640, 24, 30), '#f6e6b8')
    for x in (230, 760):
        p.path(oval(x, 830, 140, 130), dk(c, 0.6))
        tyre(p, x, 850, 120, '#d8b25c')
    worn(p, lt(IRON, 0.2), (420, 360, 14), (70, 780, 14), (950, 450, 16), (460, 790, 12), (130, 350, 10))


def _ladder(p):
    with relief(p, 44):
        for y in (244, 330):
            p.line(f'M330 {y+30}L972 {y-6}', '#c99a62', 30)
        for k in range(9):
            p.line(f'M{376+k*70} {266-k*4}l6 82', '#b8864e', 22)


def _hose(p):
    with relief(p, 40):
        p.line('M640 606Q760 640 900 620', '#dcc48e', 32)
        for k in range(3):
            p.line(oval(610, 562, 32 + k * 36, 24 + k * 26), '#dcc48e', 30)
        p.path(poly(((880, 596), (920, 586), (926, 652), (884, 644))), BRASS)


def _dalmatian(p):
    white, black = '#efe6d6', '#4a3c40'
    with relief(p, 130, 0.45, 0.35):
        p.path(smooth([(250, 620), (240, 500), (230, 440), (270, 396), (340, 400), (372, 450), (370, 640)], True), white)
        p.path(smooth([(280, 430), (200, 466), (146, 490), (140, 530), (190, 550), (280, 530)], True), white)
    with relief(p, 50):
        p.path(smooth([(320, 400), (372, 420), (392, 510), (350, 540), (320, 480)], True), black)
    for x, y, s in ((290, 574, 16), (340, 580, 13), (250, 500, 10), (212, 500, 7), (300, 530, 9)):
        p.path(oval(x, y, s, s * 0.9), black)
    eye(p, 256, 450, 17)
    nose(p, 152, 492, 19)
    p.path(smooth([(180, 540), (216, 540), (214, 590), (190, 596)], True), '#c9707a')


@painted
def helicopter(p):
    """once it landed on the cat: a plaster holds its tail"""
    c, blade = YELLOW, '#8a929c'
    for s, w in ((-1, 470), (1, 480)):
        with relief(p, 40):
            p.path(ribbon([(430, 386, 26), (430 + s * w * 0.5, 374, 40), (430 + s * w * 0.96, 384 + s * 14, 30)]), blade)
    for x in (60, 800):
        p.line(f'M{x} {376 if x < 100 else 388}h34', RED, 30)
    with relief(p, 40):
        p.path(box(410, 350, 40, 130, 8), dk(IRON, 0.2))
    ball(p, 430, 360, 36, BRASS)
    for x, u in ((280, 240), (520, 560)):
        p.line(f'M{x} 800L{u} 930', dk(IRON, 0.35), 26)
    with relief(p, 34):
        p.path(limb([(90, 884, 26), (120, 936, 30), (400, 944, 32), (690, 940, 28)]), IRON)
    tin(p, smooth([(520, 540), (700, 560), (880, 560), (950, 580), (940, 630), (800, 660), (620, 740)], True), c, 90)
    tin(p, smooth([(850, 580), (890, 420), (964, 400), (980, 430), (950, 560), (960, 660), (920, 670), (880, 620)], True), dk(c, 0.06), 70)
    body = smooth([(50, 700), (90, 580), (210, 480), (380, 456), (540, 490), (640, 590), (640, 720), (540, 820), (330, 850), (140, 816)], True)
    tin(p, body, c, 240)
    glass = smooth([(78, 690), (120, 580), (230, 508), (330, 500), (330, 680), (240, 706)], True)
    for d in (glass, box(376, 540, 150, 130, 34)):
        p.path(d, p.lin((0, '#b3cfca'), (0.6, '#5d878e'), (1, '#3f5d6c')))
        p.line(d, dk(c, 0.4), 12, 0.8)
    soft(p, ribbon([(130, 650, 4), (170, 580, 34), (260, 530, 4)]), '#fff6e4', 0.6, 4)
    with p.group(clip=body):
        p.path('M40 730Q340 780 660 700V742Q340 822 40 772Z', RED)
    _propeller(p, 930, 540, blade)
    with relief(p, 24, 0.3, 0.5), p.group(tf='rotate(-20 740 610)'):
        p.path(box(670, 584, 140, 48, 22), '#dfb48e')
    rivets(p, (350, 480), (560, 560), (590, 660), (360, 700), (530, 700), r=9)


def _propeller(p, x, y, c):
    with relief(p, 34):
        for a in (0.6, 2.17, 3.74, 5.31):
            u, v = math.cos(a), math.sin(a)
            p.path(ribbon([(x, y, 14), (x + u * 50, y + v * 62, 34), (x + u * 88, y + v * 110, 20)]), c)
    ball(p, x, y, 20, BRASS)


@painted
def parachute(p):
    """sewn out of what was left of summer dresses"""
    at = lambda a, rx, ry: (500 - math.cos(a) * rx, 430 - math.sin(a) * ry)
    edges = [0.02 + k * (math.pi - 0.04) / 6 for k in range(7)]
    for a in edges:
        x, y = at(a, 362, 170)
        p.line(f'M{x:.0f} {y:.0f}L{500 + (x-500)*.12:.0f} 762', dk(STRING, 0.2), 12)
    for k, (c, mark) in enumerate(((RED, '#e6bcae'), (YELLOW, '#f3e0b4'), (TEAL, '#b7d2c8'), ('#e4d6ba', RED), ('#6f86ae', '#d5dcea'), ('#c9774a', '#f0d2b4'))):
        a, b = edges[k], edges[k + 1]
        d = smooth([at(a, 456, 350), at((a + b) / 2, 470, 376), at(b, 456, 350), at(b, 414, 260), at(b, 362, 170), at((a + b) / 2, 356, 196), at(a, 362, 170), at(a, 414, 260)], True)
        with relief(p, 130, 0.5, 0.4):
            p.path(d, c)
            with p.group(clip=d):
                for i in range(4):
                    for j in range(5):
                        x, y = at(a + (b - a) * (j + 0.5 * (i % 2)) / 4, 424 + i * 12, 210 + i * 50)
                        p.path(oval(x, y, 15, 15) if k % 2 else box(x - 40, y - 7, 80, 14), mark, 'opacity=".8"')
    with p.group(tf='translate(-150,-232) scale(1.3)'):
        _pilot(p)


def _pilot(p):
    with relief(p, 34):
        for s in (-1, 1):
            p.path(limb([(500 + s * 16, 850, 30), (500 + s * 56, 830, 28), (500 + s * 40, 764, 24)]), TEAL)
            p.path(limb([(500 + s * 16, 900, 36), (500 + s * 34, 944, 30), (500 + s * 46, 950, 28)]), INK)
    with relief(p, 60):
        p.path(box(464, 816, 72, 100, 26), TEAL)
        p.path(oval(500, 790, 44, 46), '#e6bb92')
    with relief(p, 40):
        p.path('M452 786Q456 730 500 730T548 786Q500 768 452 786Z', RED)
    for x in (486, 516):
        p.path(oval(x, 796, 6, 8), INK)


# ================================================================ games
@painted
def bullseye(p):
    """those who missed it have left holes"""
    x, y = 500, 500
    p.path(oval(x + 16, y + 14, 432, 420), '#8a6840')
    with relief(p, 90, 0.5, 0.45):
        for k, r in enumerate((432, 346, 260, 174, 88)):
            p.path(oval(x, y, r, r * 0.98), (CREAM, '#c9473a')[k % 2 == 0])
    p.texture(oval(x, y, 432, 423), 'cloth', 0.3)
    for r in (432, 346, 260, 174, 88):
        p.line(oval(x, y, r - 4, r * 0.98 - 4), SHADE, 6, 0.2)
    for u, v in ((300, 330), (360, 700), (690, 760), (240, 560), (590, 250), (430, 390), (640, 640)):
        p.path(oval(u + 4, v + 4, 14, 13), '#f4e6c8', 'opacity=".6"')
        p.path(oval(u, v, 12, 11), '#4a2c2c')
    p.line('M520 530L860 440', SHADE, 30, 0.4, 'filter="url(#b4)"')
    with relief(p, 30):
        p.line('M500 500L620 440', lt(IRON, 0.3), 20)
        p.path(ribbon([(600, 450, 30), (660, 420, 52), (760, 370, 44), (800, 350, 24)]), BRASS)
    for pts, c in (([(770, 366, 10), (850, 250, 90), (940, 210, 60)], '#4d7ba3'), ([(770, 366, 10), (880, 390, 90), (980, 330, 60)], '#3d6488'), ([(770, 366, 16), (870, 315, 60), (975, 262, 40)], '#6a97bb')):
        with relief(p, 50):
            p.path(ribbon(pts), c)
        for k in range(4):
            (u, v, _), (s, t, w) = pts[1:]
            q = k / 3.4
            p.line(f'M{u+(s-u)*q-30:.0f} {v+(t-v)*q+16:.0f}l{26+w*.2:.0f} {-30}', dk(c, 0.35), 5, 0.5)


@painted
def pool_8_ball(p):
    """the cue has left its blue chalk on it"""
    c, disc = '#46414c', oval(500, 500, 470, 470)
    with relief(p, 420, 0.55, 0.3):
        p.path(disc, p.rad((0, lt(c, 0.3)), (0.45, c), (1, dk(c, 0.5)), at=(0.36, 0.32, 0.74)))
    with relief(p, 60, 0.25, 0.3), p.group(tf='rotate(-24 370 300)'):
        p.path(oval(370, 300, 206, 186), '#efe4cc')
    with p.group(tf='translate(372,300) rotate(-8)'):
        for y, r, w in ((-54, 46, 40), (52, 58, 44)):
            p.line(oval(0, y, r, r * 0.86), c, w * 0.86)
    with p.group(clip=disc):
        soft(p, ribbon([(180, 760, 6), (360, 890, 44), (640, 900, 50), (840, 760, 6)]), '#9a8a9c', 0.5, 24)
        soft(p, oval(710, 610, 50, 44), '#7fa3b8', 0.4, 4)
        p.line(oval(710, 610, 46, 40), '#8fb4c6', 20, 0.6, 'filter="url(#b4)" stroke-dasharray="90 16 50 24"')


@painted
def softball(p):
    """where the dog held it, it has eyes now"""
    c = '#c3c94e'
    disc = stitched_ball(p, c, '#b2443c', (-0.35, 0.45, 0.9))
    with p.group(clip=disc):
        for x, y in (510, 270), (690, 262):
            p.path(oval(x + 7, y + 8, 32, 44), lt(c, 0.6), 'opacity=".7"')
            p.path(oval(x, y, 30, 42), dk(c, 0.62))


@painted
def goal_net(p):
    """what a shot: it went through the net, too"""
    c, cord = '#c4473a', '#adb3b0'
    with relief(p, 30):
        p.line('M60 800L170 740V270H830V740L940 800M170 270L60 200M830 270L940 200M170 740H830', IRON, 24)
    at = lambda i, j: (170 + i * 66, 276 + j * 58 + 16 * math.sin(i * math.pi / 10) * (1 + j * 0.2))
    hole = {(6, 3), (7, 3), (6, 4), (7, 4), (5, 4)}
    for i in range(11):
        for j in range(9):
            for to in ((i + 1, j), (i, j + 1)):
                if to[0] > 10 or to[1] > 8 or {(i, j), to} <= hole:
                    continue
                (x, y), (u, v) = at(i, j), at(*to)
                if (i, j) in hole:
                    x, y = x + (u - x) * 0.5, y + (v - y) * 0.5 + 12
                elif to in hole:
                    u, v = x + (u - x) * 0.5, y + (v - y) * 0.5 + 12
                p.line(f'M{x:.0f} {y:.0f}L{u:.0f} {v:.0f}', cord, 11)
    for side in (0, 1):
        X = lambda x: 1000 - x if side else x
        for k in range(9):
            p.line(f'M{X(170)} {276+k*58}L{X(70)} {220+k*72}', cord, 10)
        for k in (1, 2):
            p.line(f'M{X(170-k*34)} {276-k*20}V{740+k*24}', cord, 10)
    with relief(p, 70, 0.55, 0.5):
        p.line('M60 828V200H940V828', c, 62)
        for x, y, w, h in ((300, 169, 90, 62), (610, 169, 90, 62), (29, 470, 62, 90), (909, 470, 62, 90)):
            p.path(box(x, y, w, h), CREAM)
    worn(p, lt(IRON, 0.2), (60, 330, 14), (300, 194, 12), (760, 206, 15), (944, 470, 13), (936, 760, 12))


@painted
def ping_pong(p):
    """tells where it likes to hit the ball"""
    c, wood_ = '#c95a40', '#cfa068'
    tf = 'translate(590,370) rotate(42)'
    with lying(p, 70, tf):
        p.path('M-60 250L-50 560Q0 600 50 560L60 250Z', wood_)
        p.path(smooth([(0, -322), (210, -260), (310, -60), (270, 130), (130, 260), (70, 320), (-70, 320), (-130, 260), (-270, 130), (-310, -60), (-210, -260)], True), wood_)
    face = smooth([(0, -304), (200, -246), (292, -60), (256, 120), (150, 214), (-150, 214), (-256, 120), (-292, -60), (-200, -246)], True)
    with lying(p, 50, tf, 0.4, 0.4):
        p.path(face, c)
    with p.group(tf=tf):
        p.texture(face, 'cloth', 0.35)
        with p.group(clip=face):
            soft(p, oval(20, -70, 130, 120), lt(c, 0.5), 0.4, 24)
            for x, y in ((10, -110), (70, -30)):
                soft(p, oval(x, y, 44, 42), lt(c, 0.6), 0.35, 4)
        with p.group(clip=box(-50, 280, 100, 276)):
            for y in range(290, 580, 44):
                p.line(f'M-70 {y}L70 {y+30}', TEAL, 20, 0.85)
    p.path(oval(790, 744, 116, 116), SHADE, 'opacity=".35" filter="url(#b10)"')
    with relief(p, 110, 0.5, 0.3):
        p.path(oval(784, 730, 118, 118), '#efe6d2')
    p.line('M690 700Q790 776 886 700', '#c9b99a', 7, 0.7)


@painted
def badminton(p):
    """one string has snapped; that shuttle was out, by the way"""
    c, tf = '#4f86a4', 'translate(680,300) rotate(45)'
    with p.group(tf=tf):
        ring = oval(0, 0, 190, 250)
        with p.group(clip=ring):
            for k in range(-5, 6):
                p.line(f'M{k*36} -250V250', '#bfc0b6', 12)
                if k != 1:
                    p.line(f'M-190 {k*44}H190', '#bfc0b6', 12)
            p.line('M-190 44H-60Q-30 50 -40 90M190 44H90Q60 40 64 10', '#bfc0b6', 12)
    with lying(p, 40, tf):
        p.line(oval(0, 0, 200, 262), c, 42)
        p.path(poly(((-70, 250), (0, 330), (70, 250), (18, 400), (-18, 400))), c)
        p.line('M0 340V620', lt(IRON, 0.1), 30)
    with lying(p, 60, tf):
        p.path(box(-33, 600, 66, 260, 24), '#7a4c3c')
    with p.group(tf=tf):
        for k in range(7):
            p.line(f'M-30 {630+k*32}L30 {650+k*32}', lt('#7a4c3c', 0.4), 7, 0.7)
    with p.group(tf='translate(700,800) rotate(-8)'):
        for k in (-3, 3, -2, 2, -1, 1, 0):
            with relief(p, 40, 0.4, 0.4):
                p.path(ribbon([(k * 12, -70, 14), (k * 27, 30, 46), (k * 38, 140, 54), (k * 40, 156, 20)]), '#efe6d4')
            p.line(f'M{k*12} -70L{k*38} 140', '#b8a888', 6, 0.8)
        for y, w in ((-10, 64), (50, 84)):
            p.line(f'M{-w} {y}Q0 {y+26} {w} {y}', RED, 8, 0.8)
        with relief(p, 80):
            p.path('M-60 -70Q-60 -160 0 -160T60 -70Q0 -40 -60 -70Z', '#e4cfa4')
        p.line('M-60 -78Q0 -50 60 -78', RED, 18)


@painted
def curling_stone(p):
    """of granite; its handle has a sleeve for cold hands"""
    c, red = '#8f8f98', '#bc4238'
    d = smooth([(20, 640), (60, 480), (230, 390), (500, 366), (770, 390), (940, 480), (980, 640), (930, 800), (760, 890), (500, 910), (240, 890), (70, 800)], True)
    with relief(p, 330, 0.55, 0.45):
        p.path(d, c)
    with p.group(clip=d):
        for _ in range(190):
            x, y, s = p.r.uniform(20, 980), p.r.uniform(370, 910), p.r.uniform(4, 13)
            p.path(oval(x, y, s * 1.3, s), p.r.choice((dk(c, 0.5), lt(c, 0.6), '#b08f90')), 'opacity=".5"')
        p.path('M0 610Q500 780 1000 610V700Q500 870 0 700Z', lt(c, 0.4), 'opacity=".5"')
        p.line('M0 700Q500 870 1000 700', dk(c, 0.5), 9, 0.5)
    with relief(p, 60, 0.5, 0.5):
        p.path(oval(500, 484, 350, 108), red)
    soft(p, oval(540, 486, 180, 40), dk(red, 0.6), 0.5)
    with relief(p, 90, 0.55, 0.5):
        p.path(limb([(420, 490, 120), (400, 350, 100), (440, 240, 96), (600, 196, 104), (780, 166, 110), (850, 158, 104)]), red)
    line = [(580 + k * 30, 200 - k * 5.6) for k in range(10)]
    with relief(p, 110, 0.5, 0.4):
        for k, (x, y) in enumerate(line):
            p.line(f'M{x-10:.0f} {y-52:.0f}Q{x+8:.0f} {y} {x+8:.0f} {y+52:.0f}', ('#e6d8b8', '#5f8488')[k in (2, 3, 6, 7)], 34)
    for x, y in line:
        for v in range(-40, 50, 20):
            p.line(f'M{x-8:.0f} {y+v-6:.0f}l9 8l9 -8', '#4a4a50', 5, 0.4)


@painted
def ice_hockey(p):
    """taped anew for every match"""
    shaft(p, [(940, 104, 64), (700, 440, 62), (470, 764, 66)], '#cf9a58', 56)
    with relief(p, 70, 0.5, 0.45):
        p.path(ribbon([(500, 724, 70), (440, 806, 104), (330, 850, 126), (170, 850, 130), (50, 812, 100), (30, 804, 80)]), '#cf9a58')
    for k in range(6):
        x, y = 330 - k * 46, 856 - k * k * 1.6
        p.line(f'M{x+14:.0f} {y-58:.0f}L{x-14:.0f} {y+58:.0f}', '#54494f', 34)
    with relief(p, 60, 0.5, 0.45):
        p.path(ribbon([(820, 276, 68), (710, 428, 66), (600, 580, 66)]), '#bc463c')
    wrapped(p, (905, 152), (836, 250), 76, '#54494f', 6)
    with relief(p, 60, 0.5, 0.5):
        p.path('M640 850V920Q640 970 790 972T946 920V850Z', '#54494f')
    for k in range(12):
        p.line(f'M{654+k*25} {886+24*math.sin(k*.285):.0f}l8 50', lt('#54494f', 0.25), 7, 0.5)
    p.path(oval(793, 850, 153, 52), '#6b6068')
    p.line(oval(793, 850, 110, 34), lt('#6b6068', 0.4), 7, 0.5)


@painted
def snowman(p):
    """has found a pot that fits"""
    snow, shade_ = '#e9eaea', '#5a6a8c'
    with relief(p, 30):
        for s in (-1, 1):
            p.line(f'M{500+s*210} 600L{500+s*340} 520L{500+s*392} 440M{500+s*330} 524L{500+s*388} 540M{500+s*356} 500L{500+s*350} 430', '#7a5a48', 24)
    for x, y, rx, ry in ((500, 780, 296, 190), (500, 540, 222, 170), (500, 330, 172, 156)):
        d = smooth([(x + math.cos(k * 0.6283) * rx * p.r.uniform(0.98, 1.03), y + math.sin(k * 0.6283) * ry * p.r.uniform(0.98, 1.03)) for k in range(10)], True)
        with relief(p, ry * 1.5, 0.45, 0.4, shade=shade_):
            p.path(d, snow)
        for k in range(4):
            u, v = x + p.r.uniform(-0.7, 0.7) * rx, y + p.r.uniform(-0.5, 0.7) * ry
            soft(p, oval(u, v, 26, 12), shade_, 0.16, 4)
    with relief(p, 70, 0.5, 0.4):
        p.path(ribbon([(340, 410, 50), (500, 462, 74), (660, 410, 50)]), RED)
        p.path(ribbon([(590, 440, 60), (640, 540, 70), (630, 650, 74)]), dk(RED, 0.05))
    for y in (500, 570, 640):
        p.line(f'M{604+(y-500)*.08:.0f} {y}l66 -8', '#e8d8b4', 13)
    for x, y, s in ((440, 296, 18), (556, 292, 18), (480, 600, 20), (490, 700, 22), (492, 810, 22)):
        ball(p, x, y, s, '#50464e')
    for k in range(5):
        p.path(oval(430 + k * 34, 384 + 16 * math.sin(k * 0.785), 9, 9), '#50464e')
    with relief(p, 44):
        p.path(ribbon([(500, 330, 54), (430, 346, 36), (350, 370, 6)]), '#dd8440')
    with lying(p, 120, 'rotate(8 500 180)'):
        p.path(limb([(640, 130, 34), (760, 120, 34), (850, 130, 44)]), '#51606e')
        p.path('M344 50Q500 16 656 50L666 200Q500 250 334 200Z', '#51606e')
        p.line('M326 206Q500 262 674 206', lt('#51606e', 0.2), 26)
    worn(p, '#a9b4b8', (420, 90, 14), (590, 170, 11), (380, 190, 10))
