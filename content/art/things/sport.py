"""Balls, bats and blades, and what else one needs to win."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from things import painted
from things.materials import BRASS, CREAM, GREEN, INK, IRON, OCHRE, PINE, RED, STEEL, TEAL, WALNUT, ball, lying, rivets, shaft, stitches, worn, wrapped

LEATHER = '#7a5240'


# ================================================================ balls and their goals
def _football():
    """the corners of its 12 dark pieces, and the seams between the light ones, on a ball of radius 1 that is turned a little"""
    g, (c, d), (e, f) = (1 + 5**0.5) / 2, (math.cos(0.42), math.sin(0.42)), (math.cos(0.5), math.sin(0.5))
    corners = [q[k:] + q[:k] for a in (-1, 1) for b in (-g, g) for q in [(0, a, b)] for k in range(3)]
    corners = [(x * e + (y * d + z * c) * f, y * c - z * d, (y * d + z * c) * e - x * f) for x, y, z in corners]
    third = lambda a, b: tuple(u + (v - u) / 3 for u, v in zip(a, b))
    for a in corners:
        near = [b for b in corners if 0 < math.dist(a, b) < 2.1]
        ring = near[:1]
        while len(ring) < 5:
            ring.append(next(b for b in near if b not in ring and math.dist(b, ring[-1]) < 2.1))
        yield [third(a, b) for b in ring], [(third(a, b), third(b, a)) for b in near if a < b]


def on_ball(points, size):
    """a line on a ball, as it is seen; nothing where all of it lies behind"""
    line = [[u + (v - u) * k / 8 for u, v in zip(a, b)] for a, b in zip(points, points[1:]) for k in range(9)]
    far = [math.hypot(*q) if q[2] > 0 else math.hypot(*q[:2]) for q in line]
    return [(500 + q[0] / r * size, 500 + q[1] / r * size) for q, r in zip(line, far)] if max(q[2] for q in line) > 0 else []


@painted
def soccer_ball(p):
    """of leather; it has been in the mud, and once on the roof"""
    c, ink, size = '#efe4ca', '#50464e', 468
    disc = oval(500, 500, size, size)
    with relief(p, 420, 0.55, 0.3):
        p.path(disc, p.rad((0, lt(c, 0.4)), (0.6, c), (1, dk(c, 0.24)), at=(0.36, 0.32, 0.74)))
        with p.group(clip=disc):
            for corners, seams in _football():
                for line in filter(None, (on_ball(seam, size) for seam in seams)):
                    p.line(poly(line, False), dk(c, 0.55), 13, 0.7)
                    p.line(poly([(x + 8, y + 9) for x, y in line], False), lt(c, 0.7), 7, 0.7)
                if line := on_ball(corners + corners[:1], size):
                    p.path(poly(line), ink, f'stroke="{ink}" stroke-width="16" stroke-linejoin="round"')
                    p.line(poly([(x + 4, y + 5) for x, y in line]), lt(ink, 0.4), 6, 0.45)
    p.texture(disc, 'rough', 0.1)
    with p.group(clip=disc):
        soft(p, smooth([(560, 860), (700, 800), (880, 660), (980, 640), (960, 860), (760, 1000), (560, 980)], True), '#8a6a4a', 0.6, 10)
        for _ in range(26):
            a, q, s = p.r.uniform(0.3, 1.4), size * p.r.uniform(0.62, 0.98), p.r.uniform(5, 17)
            p.path(oval(500 + math.cos(a) * q, 500 + math.sin(a) * q, s, s * 0.8), '#7c5c40', 'opacity=".65"')


@painted
def american_football(p):
    """signed by the whole class"""
    c, turn = '#9c4f3a', 'rotate(-43 500 500)'
    edge = [(math.cos(k * math.pi / 30), math.sin(k * math.pi / 30) ** 1.45) for k in range(31)]
    d = poly([(500 + 535 * u, 500 - 300 * v) for u, v in edge] + [(500 + 535 * u, 500 + 300 * v) for u, v in edge[::-1]])
    with relief(p, 330, 0.6, 0.45), p.group(tf=turn):
        p.path(d, c)
        with p.group(clip=d):
            for x, u in ((190, 130), (810, 870)):
                p.line(f'M{x} 150Q{u} 500 {x} 850', CREAM, 66)
    with p.group(tf=turn):
        p.line('M30 476Q500 350 970 476', dk(c, 0.5), 10, 0.6)
        p.line('M320 396Q500 372 680 396', CREAM, 24)
        for k in range(7):
            x = 332 + k * 56
            p.line(f'M{x} {352-(3-abs(k-3))*4}V{440-(3-abs(k-3))*4}', dk(c, 0.6), 24, 0.5, 'transform="translate(5,6)"')
            p.line(f'M{x} {352-(3-abs(k-3))*4}V{440-(3-abs(k-3))*4}', lt(CREAM, 0.3), 22)
        for x, y in ((270, 560), (450, 610), (620, 540), (340, 690), (540, 710)):
            p.line(smooth([(x + k * 13, y - k * 3 + (-1) ** k * p.r.uniform(2, 24)) for k in range(9)]), CREAM, 7, 0.7)
    p.texture(oval(500, 500, 290, 290), 'rough', 0.16)


def turned(points, a, b, c=0):
    """points on a ball, turned about the axes that go to the right, up and to the viewer"""
    out = []
    for x, y, z in points:
        y, z = y * math.cos(a) - z * math.sin(a), y * math.sin(a) + z * math.cos(a)
        x, z = x * math.cos(b) + z * math.sin(b), z * math.cos(b) - x * math.sin(b)
        out.append((x * math.cos(c) - y * math.sin(c), x * math.sin(c) + y * math.cos(c), z))
    return out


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


def seam(p, line, c, w, dark=0.6):
    """a groove: its lower edge catches the light"""
    if line:
        d = poly(line, False)
        p.line(d, lt(c, 0.6), w, 0.5, f'transform="translate({w*.3:.0f},{w*.4:.0f})"')
        p.line(d, dk(c, dark), w, 0.95)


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
def softball(p):
    """where the dog held it, it has eyes now"""
    c = '#c3c94e'
    disc = stitched_ball(p, c, '#b2443c', (-0.35, 0.45, 0.9))
    with p.group(clip=disc):
        for x, y in (510, 270), (690, 262):
            p.path(oval(x + 7, y + 8, 32, 44), lt(c, 0.6), 'opacity=".7"')
            p.path(oval(x, y, 30, 42), dk(c, 0.62))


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
def tennis(p):
    """one string has been mended with a knot"""
    blue, wire = '#4e7ca0', '#ece2cc'
    with p.group(tf='rotate(38 600 440)'):
        head = oval(600, 330, 236, 306)
        with p.group(clip=head):
            for k in range(-5, 6):
                p.line(f'M{600+k*44} 0V660M340 {330+k*54}H860', '#8a7868', 13, 0.5, 'transform="translate(4,6)"')
                p.line(f'M{600+k*44} 0V660M340 {330+k*54}H860', wire, 12)
            p.line('M622 416l44 44m0 -44l-44 44', RED, 15)
        with relief(p, 50, 0.5, 0.5):
            p.line('M470 580Q560 680 574 780M730 580Q640 680 626 780', blue, 52)
            p.line(head, blue, 58)
        for a in (-2.2, -0.94):
            p.path(ribbon([(600 + 236 * math.cos(a + k * 0.12), 330 + 306 * math.sin(a + k * 0.12), 58) for k in (-1, 0, 1)]), OCHRE)
        with relief(p, 70, 0.5, 0.45):
            p.path('M562 740H638L650 1080Q650 1106 600 1106T550 1080Z', '#7d5a4a')
        for k in range(8):
            p.line(f'M556 {800+k*38}L646 {774+k*38}', '#4f3834', 9, 0.6)
    ball_ = oval(160, 170, 140, 140)
    with relief(p, 190, 0.45, 0.35):
        p.path(ball_, '#c3c266')
    p.texture(ball_, 'cloth', 0.4)
    with p.group(clip=ball_):
        p.line('M40 60Q190 130 130 330M230 0Q210 130 330 190', '#f0ead2', 20)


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


# ================================================================ in summer
@painted
def roller_skate(p):
    """one wheel came from a toy cart"""
    c, yellow = '#4583ad', '#dda83e'
    with relief(p, 60, 0.5, 0.5):
        p.path('M870 700L957 740L930 860L820 800Z', '#7a6f70')
        p.path('M110 690H880V760H760L730 850H600L570 760H330L300 850H160L130 760H110Z', '#6e7680')
    boot = 'M60 120Q230 80 400 110C420 200 440 290 540 370C660 450 850 470 880 620Q890 700 860 720H120Q80 720 84 650C100 470 80 300 60 120Z'
    with relief(p, 240, 0.5, 0.45):
        p.path(boot, c)
        with p.group(clip=boot):
            for k, tone in enumerate((RED, OCHRE, GREEN)):
                p.path(ribbon([(40, 400 + k * 56, 58), (260, 410 + k * 56, 58), (420, 560 + k * 44, 58), (520, 740 + k * 30, 58)]), tone)
    with p.group(clip=boot):
        for y in (180, 240):
            p.path(ribbon([(50, y, 4), (200, y + 24, 16), (370, y - 6, 4)]), dk(c, 0.5), 'opacity=".5"')
        p.line('M640 700C650 580 740 540 880 590', lt(c, 0.5), 9, 0.7, 'stroke-dasharray="22 14"')
    for k in range(5):
        x, y = (404, 424, 466, 536, 620)[k], 170 + k * 64
        p.line(f'M{x-70} {y+26}L{x+16} {y+4}', '#f0dfb4', 22)
        ball(p, x - 74, y + 28, 15, BRASS)
    with relief(p, 24):
        p.line('M420 170C520 60 600 110 430 176C560 160 600 240 440 190', '#f0dfb4', 21)
    for x, tone in ((230, yellow), (660, RED)):
        with relief(p, 120, 0.5, 0.5):
            p.path(oval(x, 856, 116, 115), tone)
        p.path(oval(x, 856, 62, 62), dk(tone, 0.35))
        ball(p, x, 856, 38, STEEL)


def _paw(p, x, y):
    p.path(oval(x, y, 30, 24), '#cbbda8', 'opacity=".9"')
    for u, v in ((22, -34), (42, -14), (42, 14), (22, 34)):
        p.path(oval(x + u + 4, y + v, 13, 11), '#cbbda8', 'opacity=".9"')


@painted
def skateboard(p):
    """the dog rides it better than anybody else"""
    c, tf = '#4d4850', 'translate(500,470) rotate(-25)'
    with p.group(tf=tf):
        for x, y in ((-250, 120), (270, 120)):
            p.path(box(x - 60, 40, 120, 70), dk(STEEL, 0.3))
    for x, y, q in ((-330, 136, 66), (-190, 150, 74), (240, 136, 66), (380, 150, 74)):
        with lying(p, 90, tf, 0.5, 0.5):
            p.path(oval(x, y, q, q), RED)
        with p.group(tf=tf):
            p.path(oval(x, y, q * 0.46, q * 0.46), dk(RED, 0.3))
            ball(p, x, y, q * 0.28, STEEL)
    deck = 'M-530 -70C-530 -150 -440 -140 -370 -110H370C440 -140 530 -150 530 -70C530 40 460 110 370 100H-370C-460 110 -530 40 -530 -70Z'
    with p.group(tf=tf):
        p.path(deck, '#c9935a', 'transform="translate(4,26)"')
    with lying(p, 70, tf, 0.4, 0.6):
        p.path(deck, c)
    with p.group(tf=tf):
        p.texture(deck, 'rough', 0.5)
        rivets(p, *((s * 300 + u, v) for s in (-1, 1) for u in (-34, 34) for v in (-30, 30)), r=11)
        for x, y in ((-190, 30), (-70, -50), (60, 34), (180, -46)):
            _paw(p, x, y)


@painted
def boxing_glove(p):
    """has lost every fight but one"""
    c = RED
    with relief(p, 110, 0.55, 0.45):
        p.path(smooth([(300, 740), (500, 710), (690, 740), (700, 850), (690, 950), (500, 972), (300, 950), (290, 850)], True), '#dccdb0')
    with relief(p, 300, 0.6, 0.4):
        p.path(smooth([(300, 760), (250, 620), (200, 420), (210, 200), (310, 70), (500, 28), (680, 70), (770, 190), (770, 420), (720, 600), (690, 760), (500, 786)], True), c)
    with relief(p, 120, 0.6, 0.4):
        p.path(smooth([(690, 220), (780, 190), (850, 270), (850, 430), (790, 560), (690, 620), (640, 540), (690, 420)], True), lt(c, 0.05))
    for d in ('M250 380Q440 440 640 370', 'M290 600Q440 640 600 590'):
        p.line(d, dk(c, 0.5), 12, 0.6)
    for x, y, w in ((300, 150, 30), (360, 110, 22), (560, 100, 26)):  # where it met something
        soft(p, oval(x, y, w * 1.6, w), lt(c, 0.5), 0.35, 4)
    for k in range(4):
        y = 640 + k * 80
        p.line(f'M430 {y}L560 {y+60}M560 {y}L430 {y+60}', dk(c, 0.6), 22, 0.4, 'transform="translate(4,8)"')
        p.line(f'M430 {y}L560 {y+60}M560 {y}L430 {y+60}', CREAM, 20)
    with relief(p, 26):
        p.line('M500 930Q420 900 400 950M500 930Q590 890 604 946', CREAM, 20)
    with p.group(tf='translate(420,270) rotate(-14)'):
        p.path(box(-76, -58, 152, 116, 14), OCHRE)
        stitches(p, box(-62, -44, 124, 88, 8), dk(RED, 0.3), 8, '26 20')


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


def _ways(line):
    """each point of a line with its direction, as long as the line is wide there"""
    out = []
    for k, (x, y, w) in enumerate(line):
        (a, b, _), (u, v, _) = line[max(0, k - 1)], line[min(len(line) - 1, k + 1)]
        q = math.hypot(u - a, v - b) or 1
        out.append(((x, y, w), (u - a) / q * w, (v - b) / q * w))
    return out


@painted
def boomerang(p):
    """painted with dots; it comes back, if no tree is in the way"""
    c = '#9c5738'
    arms = [(116, 190, 150), (300, 178, 186), (560, 190, 206), (720, 250, 220), (800, 420, 212), (826, 680, 190), (828, 880, 146)]
    d = limb(arms) + oval(116, 190, 75, 75) + oval(828, 886, 74, 74)
    with relief(p, 200, 0.55, 0.5):
        p.path(d, c)
    line = curve(arms, 12)
    with p.group(clip=limb(arms)):
        for u in (-0.3, -0.12, 0.1, 0.3):
            p.line(smooth([(x - v * u, y + h * u) for (x, y, w), h, v in _ways(line)]), dk(c, 0.5), 6, 0.45)
    for a, b in ((0, 11), (61, 73)):
        with relief(p, 150, 0.4, 0.3):
            bar(p, [*line[a:b]] if a == 0 else [*line[a:b]][::-1], '#dba543')
    for k in (13, 59):
        (x, y, w), h, v = _ways(line)[k]
        p.line(f'M{x+v*.47:.0f} {y-h*.47:.0f}L{x-v*.47:.0f} {y+h*.47:.0f}', CREAM, 20)
    for k in range(17, 57, 3):
        (x, y, w), h, v = _ways(line)[k]
        p.path(oval(x + v * 0.22, y - h * 0.22, 15, 15), CREAM)
        p.path(oval(x - v * 0.06, y + h * 0.06, 12, 12), '#dba543')
    p.path(poly(((742, 428), (694, 456), (712, 486), (686, 520), (744, 540))), '#d9a878')
    p.line(poly(((694, 456), (712, 486), (686, 520)), False), dk(c, 0.6), 7, 0.5)


@painted
def flying_disc(p):
    """fetched by a dog, again and again"""
    c, tf = '#2c9ab2', 'translate(498,500) rotate(-24)'
    with lying(p, 130, tf, 0.6, 0.5):
        p.path(oval(0, 40, 470, 336), dk(c, 0.25))
        p.path(oval(0, -14, 470, 330), c)
    with p.group(tf=tf + 'translate(0,-14) scale(1,.7)'):
        for q in (404, 374, 344):
            p.line(oval(0, 0, q, q), dk(c, 0.5), 9, 0.5)
            p.line(oval(4, 9, q, q), lt(c, 0.6), 7, 0.5)
        p.path(oval(0, 0, 300, 300), p.lin((0, dk(c, 0.16)), (1, lt(c, 0.16))))
        for k in range(12):
            with p.group(tf=f'rotate({k*30})'):
                p.path('M-28 -154L0 -246L28 -154Z', '#ecc673')
        p.path(oval(0, 0, 126, 126), '#ecc673')
        p.line('M-44 -20V-26M44 -20V-26M-50 30Q0 86 50 30', '#a5673c', 18)
        for a, far in ((0.5, 424), (0.66, 430), (0.82, 424), (0.58, 352), (0.74, 352)):
            x, y = far * math.cos(a), far * math.sin(a)
            p.path(oval(x + 5, y + 8, 22, 26), lt(c, 0.5), 'opacity=".7"')
            p.path(oval(x, y, 21, 25), dk(c, 0.65))


def _weeds(p):
    for x, y, lean, c in ((600, 640, 30, '#5c8a50'), (650, 640, -24, '#7aa055'), (250, 660, 20, '#5c8a50')):
        p.path(ribbon([(x, y + 20, 24), (x + lean, y - 50, 30), (x - lean * 0.4, y - 110, 26), (x + lean, y - 170, 4)]), c)
    for x, y, q in ((300, 580, 15), (270, 540, 10), (322, 532, 8), (560, 560, 12), (574, 526, 8)):
        p.line(oval(x, y, q, q), '#d4e8e0', 6, 0.9)


@painted
def diving_mask(p):
    """a bit of the lake is still in it"""
    blue, glass = '#3f82b4', 'M168 420Q180 380 240 380H640Q700 380 712 420Q740 520 690 610Q640 670 560 650Q500 630 470 560Q440 520 410 560Q380 630 320 650Q240 670 190 610Q140 520 168 420Z'
    with relief(p, 60, 0.55, 0.5):
        p.line('M150 440Q180 250 440 250Q700 250 730 440', dk(blue, 0.45), 52)
    with relief(p, 90, 0.55, 0.5):
        bar(p, [(868, 110, 76), (880, 300, 80), (868, 560, 82), (790, 760, 84), (640, 880, 84), (500, 906, 80)], '#d8a54a')
        bar(p, [(860, 72, 84), (868, 170, 92)], '#c1523f')
        bar(p, [(360, 900, 110), (440, 906, 90), (500, 906, 96)], dk(blue, 0.5))
    for k in range(5):
        a = 0.3 + k * 0.16
        x, y = 560 + 300 * math.cos(a), 560 + 300 * math.sin(a)
        p.line(f'M{x-34*math.cos(a):.0f} {y-20*math.sin(a):.0f}L{x+38*math.cos(a):.0f} {y+50*math.sin(a):.0f}', '#8a5a30', 10, 0.5)
    with relief(p, 120, 0.55, 0.5):
        p.path(smooth([(110, 480), (130, 370), (240, 316), (440, 306), (640, 316), (750, 370), (770, 480), (750, 640), (640, 726), (540, 716), (500, 780), (380, 780), (340, 716), (240, 726), (130, 640)], True), blue)
    p.path(glass, '#cfe0d8')
    with p.group(clip=glass):
        p.path('M120 500Q230 466 340 500T560 500T780 500V760H120Z', p.lin((0, '#6fb0b4'), (1, '#3f8294')))
        _weeds(p)
        soft(p, ribbon([(190, 500, 6), (210, 430, 36), (300, 404, 6)]), '#fffaee', 0.7, 4)
    p.line(glass, dk(blue, 0.5), 15, 0.7)


def _fish(p):
    """hangs by its mouth"""
    c = '#5d8fa8'
    with relief(p, 60, 0.5, 0.4):
        for x, y in ((626, 944), (830, 940)):
            p.path(ribbon([(722, 780, 60), ((722 + x) / 2, 880, 88), (x, y, 40), (x * 1.1 - 74, 976, 6)]), dk(c, 0.2))
        p.path(smooth([(820, 520), (910, 560), (950, 680), (900, 700), (820, 740)], True), dk(c, 0.2))
        p.path(smooth([(600, 620), (540, 700), (550, 760), (620, 730)], True), dk(c, 0.2))
    d = smooth([(706, 380), (750, 400), (840, 510), (870, 620), (820, 740), (750, 830), (700, 840), (640, 760), (580, 640), (580, 520), (660, 410)], True)
    with relief(p, 220, 0.5, 0.45):
        p.path(d, c)
        with p.group(clip=d):
            p.path(smooth([(560, 470), (640, 520), (650, 660), (700, 850), (560, 850), (500, 600)], True), '#dfe2d2', 'filter="url(#b10)"')
    with p.group(clip=d):
        for row in range(8):
            for k in range(6):
                x, y = 640 + k * 40 + row % 2 * 20, 560 + row * 34
                p.line(f'M{x-18} {y}Q{x} {y+24} {x+18} {y}', dk(c, 0.45), 6, 0.4)
        p.line('M570 560Q700 600 880 520', dk(c, 0.5), 10, 0.5)
    with relief(p, 40):
        p.path(smooth([(690, 600), (750, 640), (760, 720), (700, 690)], True), dk(c, 0.12))
    p.path(oval(700, 486, 40, 42), '#f4ead2')
    p.path(oval(700, 480, 22, 24), INK)
    p.path(oval(706, 392, 26, 18), dk(c, 0.65))


@painted
def fishing_pole(p):
    """the fish is as surprised as the fisherman"""
    rod = [(80, 900, 76), (136, 640, 68), (226, 330, 60), (384, 126, 52), (560, 74, 44), (712, 190, 34)]
    p.line('M150 740Q300 560 270 300Q300 150 430 110', dk(CREAM, 0.12), 12)
    p.line('M708 190V400', dk(CREAM, 0.12), 13)
    shaft(p, rod, '#c2964f', 56, 12)
    line = curve(rod, 10)
    for k in (17, 25, 33, 41):
        (x, y, w), (u, v, _) = line[k], line[k + 1]
        a, q = math.atan2(v - y, u - x), w * 0.62
        p.line(f'M{x-math.sin(a)*q:.0f} {y+math.cos(a)*q:.0f}L{x+math.sin(a)*q:.0f} {y-math.cos(a)*q:.0f}', '#8a4a3c', 22)
    with relief(p, 70):
        p.path(limb([(108, 750, 92), (84, 850, 104), (74, 914, 106)]), '#cfa57a')
    with relief(p, 100, 0.6, 0.5):
        bar(p, [(130, 690, 50), (210, 720, 60)], BRASS)
        p.path(oval(236, 744, 88, 88), BRASS)
    p.path(oval(236, 744, 54, 54), p.lin((0, dk(BRASS, 0.5)), (1, BRASS)))
    p.line('M236 744L320 830', IRON, 24)
    ball(p, 326, 836, 34, '#b4563f')
    _fish(p)


# ================================================================ in winter
@painted
def skis(p):
    """the boot has stayed in its binding since the last winter on the hill"""
    turn, blue = 'translate(150,110) rotate(-37 450 450) scale(.84)', '#5d84a0'
    for dx, dy, c in ((80, -66, dk(CREAM, 0.16)), (0, 0, CREAM)):
        d = limb([(870 + dx, 760 + dy, 74), (220 + dx, 760 + dy, 80), (50 + dx, 736 + dy, 78), (-46 + dx, 670 + dy, 62), (-76 + dx, 610 + dy, 40)])
        with relief(p, 60, 0.55, 0.5), p.group(tf=turn):
            p.path(d, c)
            p.line(f'M{60+dx} {742+dy}Q{130+dx} {764+dy} {220+dx} {762+dy}H{860+dx}', RED, 18)
    boot = smooth([(340, 716), (290, 690), (296, 610), (400, 560), (476, 480), (490, 250), (550, 210), (720, 210), (750, 300), (734, 540), (740, 700), (700, 722), (520, 720)], True)
    with relief(p, 130, 0.55, 0.45), p.group(tf=turn):
        p.path(box(468, 80, 290, 180, 50), RED)
        p.path(boot, blue)
    with p.group(tf=turn):
        for k in range(6):
            p.line(f'M{500+k*46} 100V210', dk(RED, 0.4), 11, 0.6)
        p.line('M300 690Q520 700 734 690', dk(LEATHER, 0.55), 30)
        p.line('M404 566Q470 600 490 690M556 250Q590 500 560 600Q600 640 730 620', dk(blue, 0.5), 9, 0.7)
        for k in range(6):
            x, y = 430 + k * 18, 545 - k * 54
            p.line(f'M{x} {y}l70 34M{x+10} {y+34}l66 -26', CREAM, 13)
        for d in ('M380 740Q380 600 440 574Q500 600 540 740', 'M500 700Q620 640 760 730'):
            p.line(d, dk(LEATHER, 0.45), 34)
            p.line(d, LEATHER, 22)
        ball(p, 520, 690, 24, BRASS)


@painted
def sled(p):
    """one slat comes from somebody's bed"""

    def at(u, v, h):
        return 145 + u * 520 + v * 262, 690 - u * 338 + v * 156 - h

    for v in (0, 1):
        path = curve([at(u, v, h) for u, h in ((0.1, 250), (-0.12, 262), (-0.2, 160), (-0.08, 30), (0.1, 0), (0.5, 0), (1.06, 0))])
        for u in (0.25, 0.85):
            p.line(poly((at(u, v, 0), at(u, v, 170)), False), dk(RED, 0.3), 38)
        with relief(p, 50, 0.55, 0.45):
            p.line(poly(path, False), RED, 46)
        if not v:
            for u in (0.25, 0.85):
                p.line(poly((at(u, 0, 150), at(u, 1, 150)), False), dk(PINE, 0.45), 44)
    for k in range(5):
        c = '#7fa0a4' if k == 3 else lt(PINE, 0.08 * (k % 2))
        d = poly([at(u, v, 190) for u, v in ((-0.02, k * 0.215 - 0.02), (1.04, k * 0.215 - 0.02), (1.04, k * 0.215 + 0.16), (-0.02, k * 0.215 + 0.16))])
        p.path(d, dk(c, 0.5), 'transform="translate(0,20)"')
        with relief(p, 40, 0.45, 0.5):
            p.path(d, c)
        with p.group(clip=d):
            for j in range(4):
                a, b = at(-0.1, k * 0.215 + j * 0.045, 190), at(1.1, k * 0.215 + j * 0.045 + 0.02, 190)
                p.line(poly((a, b), False), dk(c, 0.4), 4, 0.5)
        rivets(p, *(at(u, k * 0.215 + 0.07, 190) for u in (0.22, 0.84)), r=10)
    (x, y), (u, v) = at(-0.16, 0, 220), at(-0.16, 1, 220)
    p.line(f'M{x:.0f} {y:.0f}C{x} {y+260} {u-140} {v+190} {u:.0f} {v:.0f}', dk(CREAM, 0.5), 22)
    p.line(f'M{x:.0f} {y:.0f}C{x} {y+260} {u-140} {v+190} {u:.0f} {v:.0f}', CREAM, 15, 1, 'stroke-dasharray="16 8"')


@painted
def ice_skate(p):
    """with a bobble, so that one finds it again"""
    hide, steel = '#e6dac8', '#a3b1b4'
    with relief(p, 46, 0.5, 0.6):
        p.line('M130 890H900Q980 890 976 830', steel, 44)
        for x in (230, 690):
            p.path(f'M{x-70} 760H{x+90}L{x+50} 890H{x-30}Z', steel)
    boot = 'M150 60Q300 20 440 70C470 200 460 330 540 420C680 500 900 520 930 680Q940 740 900 750H120Q80 740 96 640C150 460 150 260 150 60Z'
    with relief(p, 260, 0.45, 0.4):
        p.path(boot, p.lin((0, lt(hide, 0.4)), (0.6, hide), (1, dk(hide, 0.12))))
    with relief(p, 50):
        p.path('M96 700Q500 730 934 700V764Q930 782 900 782H420Q400 782 390 810H130Q90 806 92 770Z', WALNUT)
    p.line('M170 470Q290 480 330 700', dk(hide, 0.4), 8, 0.6, 'stroke-dasharray="22 14"')
    p.path('M430 120L380 130Q390 360 500 470L640 520Q560 440 520 400Q460 320 430 120Z', dk(hide, 0.3))
    for k in range(6):
        x, y = 376 + (0, 4, 16, 42, 86, 150)[k], 140 + k * 66
        p.line(f'M{x} {y+26}L{x+84} {y-14}', dk(hide, 0.55), 22, 0.5, 'transform="translate(4,9)"')
        p.line(f'M{x} {y+26}L{x+84} {y-14}', RED, 20)
        ball(p, x - 4, y + 28, 13, BRASS)
    with relief(p, 90, 0.45, 0.45):  # wool that keeps warm
        for k in range(8):
            p.path(oval(158 + k * 40, 66 - 22 * math.sin(k * 0.45), 38, 44), CREAM)
    p.line('M460 130Q560 150 560 230', RED, 16)
    with relief(p, 90, 0.5, 0.4):
        p.path(poly([(566 + q * math.cos(k * 0.1257), 286 + q * math.sin(k * 0.1257)) for k, q in enumerate((82, 72) * 25)]), RED)
    for k in range(15):
        u, v = math.cos(k * 2.4) * k * 4.4, math.sin(k * 2.4) * k * 4.4
        p.line(f'M{566+u:.0f} {286+v:.0f}l{u*.26:.0f} {v*.26-8:.0f}', (lt(RED, 0.3), dk(RED, 0.35))[k % 2], 9, 0.6)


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
