"""Tools and toys, and what else people leave in a barn."""
from contextlib import contextmanager

from baking.own import painted
from baking.paint import *
from baking.relief import relief
from beasts import fur, hairs
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from gadgets import BRASS, CREAM, INK, IRON, RED, ball, polished, rivets, tin, worn
from toy_things import daisy

ASH, STRAW_HAT, RUST, EARTH = '#c0905e', '#dcb874', '#96603f', '#64483a'


@contextmanager
def lying(p, size, tf, dark=0.55, light=0.45):
    """a relief for what lies askew: the light still comes from where the sun is"""
    with relief(p, size, dark, light), p.group(tf=tf):
        yield


def shaft(p, points, c=ASH, size=54, n=9):
    """a handle of wood, with its grain along it"""
    line = curve(points, 12)
    with relief(p, size, 0.55, 0.45):
        bar(p, points, c)
    with p.group(clip=limb(points)):
        for k in range(n):
            u, a = p.r.uniform(-0.42, 0.42), p.r.randrange(len(line) * 2 // 3)
            part = []
            for (x, y, w), (s, t, _) in zip(line[a:], line[a + 1 : a + p.r.randint(10, 30)]):
                way = math.hypot(s - x, t - y) or 1
                part.append((x - (t - y) / way * w * u, y + (s - x) / way * w * u))
            if len(part) > 2:
                p.line(smooth(part), (dk(c, 0.5), lt(c, 0.5))[k % 3 == 0], p.r.uniform(4, 7), 0.35)


def wrapped(p, a, b, width, c, turns):
    """cord around a handle, from a to b"""
    (x, y), (u, v) = a, b
    way = math.hypot(u - x, v - y)
    s, t = -(v - y) / way * width / 2, (u - x) / way * width / 2
    with relief(p, 26, 0.5, 0.5):
        for k in range(turns):
            q, r = (k + 0.2) / turns, (k + 0.8) / turns
            p.line(f'M{x+(u-x)*q+s:.0f} {y+(v-y)*q+t:.0f}L{x+(u-x)*r-s:.0f} {y+(v-y)*r-t:.0f}', c, way / turns * 0.94)


# ================================================================ from the house
@painted
def alarm_clock(p):
    """with every second the hen on its dial pecks a grain"""
    red = '#cd3f35'
    with relief(p, 56):
        for s in (-1, 1):
            p.path(limb([(484 + s * 190, 860, 76), (484 + s * 276, 940, 50)]), IRON)
        p.line('M366 230Q484 -20 602 230', IRON, 30)
        p.path(box(466, 130, 36, 150) + box(430, 104, 108, 62, 24), lt(IRON, 0.2))
    for s in (-1, 1):
        with lying(p, 150, f'translate({484+s*214},226) rotate({s*38})'):
            p.path('M-152 36Q-146 -124 0 -130Q146 -124 152 36Q0 80 -152 36Z', red)
        ball(p, 484 + s * 298, 120, 30, BRASS)
    p.path(oval(520, 604, 346, 346), dk(red, 0.5))
    tin(p, oval(484, 590, 354, 354), red, 130)
    p.path(oval(484, 590, 284, 284), polished(p))
    p.path(oval(484, 590, 264, 264), dk(CREAM, 0.4))
    p.path(oval(490, 598, 256, 256), p.rad((0, lt(CREAM, 0.5)), (0.8, CREAM), (1, dk(CREAM, 0.14))))
    for k in range(12):
        u, v, far = math.sin(k * math.pi / 6), -math.cos(k * math.pi / 6), 196 if k % 3 else 176
        p.line(f'M{487+u*far:.0f} {594+v*far:.0f}L{487+u*226:.0f} {594+v*226:.0f}', '#7a4a38', 15 if k % 3 else 24, 0.85)
    with p.group(tf='translate(470,722) scale(1.12)'):
        p.line('M-14 40V74M12 40V74M-66 76H90', '#7a5a3c', 8)
        p.path(smooth([(-60, -6), (-88, -58), (-40, -36), (6, -34), (44, -50), (72, -44), (78, -24), (56, 16), (16, 46), (-34, 36)], True), '#b06c44')
        p.path(oval(-4, 2, 34, 20), '#8a4c34')
        p.path(oval(62, -58, 18, 13) + oval(84, -8, 9, 13), red)
        p.path(poly(((76, -44), (104, -26), (74, -22))), '#dca04a')
    for hand, w in ('M487 594L364 520', 30), ('M487 594L650 494', 22):
        p.line(hand, SHADE, w, 0.25, 'transform="translate(7,10)"')
        p.line(hand, '#4a3438', w)
    ball(p, 487, 594, 27, BRASS)
    worn(p, lt(IRON, 0.2), (200, 770, 15), (226, 802, 9), (760, 400, 10), (196, 226, 12), (740, 832, 13))


@painted
def closed_umbrella(p):
    """put away in haste: its strap holds it, but nobody has rolled it"""
    c, tf = '#695cb8', 'translate(530,500) rotate(-45) scale(.97)'
    with lying(p, 50, tf):
        p.path(box(-13, 460, 26, 180, 13), IRON)
        p.line('M0 -250V-506Q-4 -590 -76 -590Q-146 -590 -146 -510', ASH, 58)
    tips = [(-196, -300), (-118, -350), (-30, -318), (62, -362), (140, -312), (204, -336)]
    with p.group(tf=tf):
        p.path(poly(tips + [(60, 420), (-60, 420)]), dk(c, 0.62))
    for k in (0, 4, 1, 3, 2):
        (x, y), (u, v) = tips[k : k + 2]
        d = f'M{x} {y}Q{(x+u)/2:.0f} {(y+v)/2+56:.0f} {u} {v}C{u*1.06:.0f} 20 {u*.5+18:.0f} 330 18 520H-18C{x*.5-18:.0f} 330 {x*1.06:.0f} 20 {x} {y}Z'
        with lying(p, 110, tf, 0.6, 0.4):
            p.path(d, (c, mix(c, '#8a86c4', 0.3))[k % 2])
            with p.group(clip=d):
                p.line(f'M{x} {y+54}Q{(x+u)/2:.0f} {(y+v)/2+110:.0f} {u} {v+54}', '#cbbfda', 20, 0.9)
    with lying(p, 40, tf):
        p.path('M-134 30Q0 96 140 40L128 106Q0 160 -124 96Z', dk(c, 0.25))
        p.path(box(-30, 470, 60, 60, 16), IRON)
        for x, y in tips:
            p.path(oval(x, y - 4, 13, 16), lt(IRON, 0.2))
    with p.group(tf=tf):
        ball(p, 50, 100, 24, BRASS)
        p.line('M0 -300V-420', dk(ASH, 0.5), 8, 0.3)


@painted
def womans_hat(p):
    """worn to pick flowers; some have come along"""
    c, violet, tf = STRAW_HAT, '#7f5fa6', 'translate(478,540) rotate(15)'
    brim = smooth([(-450, 40), (-360, -110), (-140, -180), (120, -180), (340, -110), (450, 50), (390, 210), (180, 300), (-60, 290), (-300, 220)], True)
    crown = smooth([(-236, 60), (-226, -140), (-150, -290), (0, -346), (150, -300), (230, -150), (244, 60), (120, 120), (-110, 120)], True)
    with lying(p, 150, tf):
        p.path(brim, c)
        with p.group(clip=brim):
            for k in range(9):
                p.line(oval(0, 54, 450 - k * 26, 240 - k * 17), (dk(c, 0.42), lt(c, 0.4))[k % 2], 9, 0.55)
    with p.group(tf=tf), p.group(clip=brim):
        soft(p, oval(40, 110, 290, 120), '#5a3424', 0.5, 24)
    with lying(p, 330, tf):
        p.path(crown, lt(c, 0.12))
        with p.group(clip=crown):
            for k in range(11):
                p.line(f'M-260 {90-k*42}Q0 {170-k*44} 260 {90-k*42}', (dk(c, 0.42), lt(c, 0.4))[k % 2], 9, 0.5)
    with lying(p, 80, tf):
        p.path('M-240 -40Q0 60 240 -40L246 62Q120 130 0 130Q-130 130 -238 62Z', violet)
    with lying(p, 80, tf, 0.6, 0.5):
        for pts in ([(220, 60, 40), (270, 160, 86), (250, 270, 96), (290, 340, 100)], [(230, 50, 40), (330, 120, 84), (390, 200, 90), (450, 236, 90)]):
            p.path(ribbon(pts), dk(violet, 0.1))
        for pts in ([(214, 40, 30), (130, -20, 130), (70, -10, 120), (90, 60, 40), (214, 50, 20)], [(214, 40, 30), (300, -70, 120), (370, -60, 120), (350, 20, 50), (214, 50, 20)]):
            p.path(ribbon(pts), violet)
        p.path(oval(216, 44, 50, 54), lt(violet, 0.16))
    with p.group(tf=tf):
        for x, y, s in ((-40, 20, 84), (40, 76, 70), (-110, 70, 62)):
            daisy(p, x, y, s, lt(CREAM, 0.4), '#d6a24a', 9)


@painted
def shovel(p):
    """earth still sticks to it"""
    tf = 'translate(474,526) rotate(45) scale(.92)'
    shaft(p, [(396, 604, 94), (560, 440, 88), (750, 250, 84)], size=72)
    blade = 'M-216 176Q-218 124 -160 122H-70L-58 40H58L70 122H160Q218 124 216 176L200 400Q180 570 0 664Q-180 570 -200 400Z'
    c = '#93a6ad'
    with lying(p, 130, tf):
        p.path(blade, p.lin((0, lt(c, 0.25)), (0.5, c), (1, dk(c, 0.12)), to=(1, 0)))
        with p.group(clip=blade):
            p.path(smooth([(-230, 470), (-150, 430), (-80, 480), (-10, 420), (60, 470), (130, 400), (230, 430), (200, 720), (-200, 720)], True), EARTH)
    with p.group(tf=tf), p.group(clip=blade):
        soft(p, ribbon([(0, 70, 50), (0, 220, 60), (0, 370, 6)]), dk(c, 0.6), 0.5)
        p.line('M-214 176Q-212 142 -160 140H160Q212 142 214 176', lt(c, 0.6), 10, 0.7)
        for _ in range(34):
            x, y, s = p.r.uniform(-160, 160), p.r.uniform(440, 640), p.r.uniform(7, 16)
            p.path(oval(x, y, s, s * 0.8), p.r.choice((lt(EARTH, 0.25), dk(EARTH, 0.35))), 'opacity=".7"')
    with lying(p, 50, tf):
        p.path('M-34 -420L-150 -560V-610H-96V-570L0 -470L96 -570V-610H150V-560L34 -420V-330H-34Z', c)
    with lying(p, 70, tf):
        p.path(box(-146, -650, 292, 82, 38), '#a8503f')
    with p.group(tf=tf):
        rivets(p, (0, -380), (0, 110), r=13)


# ================================================================ from the nursery
@painted
def teddy_bear(p):
    """wants to be picked up, and has often been mended"""
    c, pale = '#a86f47', '#dcb283'
    with relief(p, 130, 0.55, 0.45):
        for points in ([(360, 560, 130), (250, 540, 130), (160, 470, 116)], [(640, 560, 130), (760, 560, 130), (840, 500, 116)]):
            bar(p, points, c)
    with relief(p, 300, 0.5, 0.4):
        body = fur(p, [(370, 480, 0), (630, 480, 0), (730, 640, 5), (740, 800, 5), (660, 930, 0), (500, 950, 0), (340, 930, 0), (260, 800, 5), (270, 640, 5)], c, (500, 420), n=100, size=34, wide=14)
    with p.group(clip=body):
        soft(p, oval(500, 540, 220, 70), '#4a2c2c', 0.45, 24)
        p.line('M500 560Q512 740 500 960', dk(c, 0.55), 9, 0.7)
    for s in (-1, 1):
        x = 500 + s * 262
        with relief(p, 150, 0.55, 0.45):
            bar(p, [(500 + s * 140, 840, 170), (x, 846, 236)], c)
        with relief(p, 30, 0.35, 0.4):
            p.path(oval(x + s * 8, 852, 80, 84), pale if s < 0 else '#8fa7b4')
        p.line(oval(x + s * 8, 852, 68, 72), dk(c, 0.5), 7, 0.6, 'stroke-dasharray="16 15"')
    for s in (-1, 1):
        with relief(p, 90, 0.55, 0.45):
            p.path(oval(500 + s * 182, 130, 92, 92), c)
        soft(p, oval(500 + s * 178, 146, 50, 50), pale, 0.9, 4)
    with relief(p, 300, 0.5, 0.45):
        fur(p, [(500, 70, 0), (640, 100, 4), (734, 220, 5), (740, 360, 6), (640, 480, 5), (500, 506, 0), (360, 480, 5), (260, 360, 6), (266, 220, 5), (360, 100, 4)], c, (500, 300), n=130, size=34, wide=14)
    p.line('M500 74Q506 150 500 270', dk(c, 0.55), 9, 0.6)
    with relief(p, 130, 0.4, 0.5):
        p.path(oval(500, 378, 116, 94), pale)
    p.path(smooth([(446, 324), (500, 312), (554, 324), (530, 366), (500, 384), (470, 366)], True), '#4a3230')
    p.line('M500 380V416Q466 446 432 424M500 416Q534 446 568 424', '#5a3a32', 12)
    for x, tone in ((392, '#33262a'), (608, '#33262a')):
        ball(p, x, 276, 34, tone)
    _mended(p, c)


def _mended(p, c):
    """a teddy's bow and the stitches around it"""
    yellow = '#dcb04c'
    with relief(p, 70, 0.55, 0.45):
        for s in (-1, 1):
            p.path(ribbon([(500, 540, 30), (500 + s * 80, 610, 70), (500 + s * 96, 690, 76)]), dk(yellow, 0.08))
            p.path(ribbon([(500, 536, 40), (500 + s * 90, 530, 130), (500 + s * 160, 526, 120), (500 + s * 176, 526, 40)]), yellow)
        p.path(oval(500, 536, 40, 44), lt(yellow, 0.2))
    for k in range(4):
        p.line(f'M{282+k*26} {186-k*20}l22 26', CREAM, 8, 0.85)


# ================================================================ from the yard
def _rope(p, line, c, width, lean=0.8):
    """willow, twisted along a line of points"""
    with relief(p, width, 0.55, 0.5):
        p.line(smooth(line), c, width)
    for (x, y), (u, v) in zip(line, line[1:]):
        a = math.atan2(v - y, u - x) + lean
        s, t = math.cos(a) * width * 0.46, math.sin(a) * width * 0.46
        p.line(f'M{x-s:.0f} {y-t:.0f}Q{x+t*.3:.0f} {y-s*.3:.0f} {x+s:.0f} {y+t:.0f}', dk(c, 0.55), width * 0.13, 0.6)


def _woven(p, top, foot, rows, n, c):
    """willow around n stakes; top, foot: (x, y, rx, ry) of the basket's rings"""
    at = lambda a, t: tuple(
        (p0 + (p1 - p0) * t) + (r0 + (r1 - r0) * t) * f for p0, p1, r0, r1, f in zip(top[:2], foot[:2], top[2:], foot[2:], (math.sin(a), math.cos(a)))
    )
    with relief(p, 40, 0.5, 0.5):
        for row in range(rows):
            for k in range(-n, n + 1):
                if (row + k) % 2:
                    continue
                a, b = (max(-1.57, min(1.57, (k + e) * math.pi / 2 / n)) for e in (-0.92, 0.92))
                t0, t1 = (row + 0.07) / rows, (row + 0.93) / rows
                m, tone = (a + b) / 2, mix(lt(c, p.r.uniform(0.05, 0.35)), dk(c, 0.5), max(0, math.sin((a + b) / 2)) * 0.6)
                p.path(smooth([at(a, (t0 + t1) / 2 - 0.02), at(m, t0), at(b, (t0 + t1) / 2 - 0.02), at(b, (t0 + t1) / 2 + 0.02), at(m, t1), at(a, (t0 + t1) / 2 + 0.02)], True), tone)


@painted
def basket(p):
    """of willow, lined with a checked cloth"""
    c, red = '#d3a362', '#bb5a4c'
    arc = lambda x, y, rx, ry, a, b, n: [(x + rx * math.cos(a + (b - a) * k / n), y + ry * math.sin(a + (b - a) * k / n)) for k in range(n + 1)]
    _rope(p, arc(500, 490, 400, 350, math.pi, 2 * math.pi, 26), dk(c, 0.08), 74)
    p.path(oval(500, 480, 440, 96), dk(c, 0.6))
    p.path('M60 480A440 96 0 0 0 940 480L850 890A350 60 0 0 1 150 890Z', dk(c, 0.55))
    _woven(p, (500, 490, 444, 94), (500, 886, 352, 62), 8, 7, c)
    _checked(p, oval(500, 474, 424, 84), red)
    with p.group(clip=oval(500, 474, 424, 84)):
        soft(p, oval(540, 500, 330, 50), '#4a2c2c', 0.55, 10)
    _rope(p, arc(500, 888, 354, 62, 0.05, math.pi - 0.05, 22), c, 50)
    _rope(p, arc(500, 480, 444, 96, 0, 2 * math.pi, 54), c, 58)
    with relief(p, 60, 0.55, 0.45):
        _checked(p, smooth([(500, 530), (620, 500), (760, 490), (880, 500), (900, 570), (850, 620), (770, 790), (660, 660), (540, 600)], True), red)


def _checked(p, d, c):
    p.path(d, CREAM)
    with p.group(clip=d):
        for k in range(22):
            p.line(f'M{k*52-40} 360Q{k*50} 520 {k*44+70} 800', c, 23, 0.5)
            p.line(f'M40 {370+k*46}Q300 {430+k*46} 500 {400+k*46}T970 {410+k*46}', c, 20, 0.5)


@painted
def old_key(p):
    """iron, and nobody knows for which door; the wool is to remember it by"""
    c, tf = '#8d9ba3', 'translate(478,508) rotate(45) scale(.97)'
    with lying(p, 70, tf):
        for x, y in ((0, -530), (-116, -370), (116, -370)):
            p.line(oval(x, y, 88, 88), c, 62)
        p.path(box(-36, -320, 72, 900, 30), c)
        p.path('M20 250H176V330H104V372H176V460H20Z', c)
        for y, w in ((-250, 76), (-180, 58), (176, 54)):
            p.path(box(-w, y, w * 2, 46, 22), lt(c, 0.14))
    with p.group(tf=tf):
        worn(p, RUST, (-14, -60, 20), (12, 40, 14), (-150, -290, 18), (60, -590, 16), (146, 290, 14), (0, 520, 18), (8, 130, 10))
    red = '#b84c46'
    with relief(p, 34, 0.5, 0.5):
        p.line('M700 250Q650 170 740 180Q800 200 740 262Q700 330 716 420M740 262Q800 320 790 390', red, 30)
        p.path(oval(738, 262, 32, 30), lt(red, 0.1))


@painted
def pick(p):
    """its handle has cracked once"""
    shaft(p, [(240, 190, 110), (480, 450, 98), (740, 740, 102), (890, 906, 126)], size=84, n=14)
    wrapped(p, (520, 492), (660, 650), 114, '#d8c49c', 8)
    c = '#7f8f98'
    head = ribbon([(50, 612, 6), (96, 430, 72), (184, 274, 108), (290, 176, 126), (460, 90, 104), (720, 44, 6)])
    with relief(p, 96, 0.6, 0.5):
        p.path(head, c)
        with p.group(clip=head):
            for x, y in ((60, 570), (690, 40)):
                soft(p, oval(x, y, 130, 130), '#c9d1d0', 0.9, 24)
        p.path(smooth([(176, 250), (262, 168), (390, 286), (300, 372)], True), dk(c, 0.12))
    with relief(p, 40, 0.3, 0.5):
        p.path(smooth([(196, 214), (224, 184), (256, 214), (226, 246)], True), lt(ASH, 0.2))
    worn(p, RUST, (150, 380, 16), (330, 170, 18), (430, 116, 12), (120, 440, 10), (300, 320, 14))
