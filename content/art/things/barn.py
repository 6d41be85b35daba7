"""Tools and toys, and what else people leave in a barn."""
from contextlib import contextmanager

from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from things import painted
from things.beasts import fur, hairs
from things.gadgets import BRASS, CREAM, INK, IRON, ball, polished, rivets, tin, worn
from things.theatre import tassel
from things.toy import daisy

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


@contextmanager
def rusty(p, seed, bare=0.58):
    """iron that stood in the rain; bare: how much of it rust has spared"""
    r, g, b = (v / 255 for v in rgb(RUST))
    effect = p._define(
        '<filter id="%s" x="-5%%" y="-5%%" width="110%%" height="110%%" color-interpolation-filters="sRGB">'
        f'<feTurbulence type="fractalNoise" baseFrequency="0.011" numOctaves="5" seed="{seed}"/>'
        f'<feColorMatrix values="0 0 0 0 {r:.2f} 0 0 0 0 {g:.2f} 0 0 0 0 {b:.2f} 7 0 0 0 {-7*bare:.2f}"/>'
        '<feComposite in2="SourceAlpha" operator="in" result="rust"/>'
        '<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="rust"/></feMerge></filter>'
    )
    p.add(f'<g filter="{effect}">')
    yield
    p.add('</g>')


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
    _hen(p, red)
    for hand, w in ('M487 594L364 520', 30), ('M487 594L650 494', 22):
        p.line(hand, SHADE, w, 0.25, 'transform="translate(7,10)"')
        p.line(hand, '#4a3438', w)
    ball(p, 487, 594, 27, BRASS)
    worn(p, lt(IRON, 0.2), (200, 770, 15), (226, 802, 9), (760, 400, 10), (196, 226, 12), (740, 832, 13))


def _hen(p, red):
    with p.group(tf='translate(470,722) scale(1.12)'):
        p.line('M-14 40V74M12 40V74M-66 76H90', '#7a5a3c', 8)
        p.path(smooth([(-60, -6), (-88, -58), (-40, -36), (6, -34), (44, -50), (72, -44), (78, -24), (56, 16), (16, 46), (-34, 36)], True), '#b06c44')
        p.path(oval(-4, 2, 34, 20), '#8a4c34')
        p.path(oval(62, -58, 18, 13) + oval(84, -8, 9, 13), red)
        p.path(poly(((76, -44), (104, -26), (74, -22))), '#dca04a')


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
    _bow(p, violet, tf)
    for x, y, s in ((-40, 20, 88), (46, 78, 74), (-116, 74, 66)):
        with lying(p, 34, tf, 0.45, 0.3):
            daisy(p, x, y, s, lt(CREAM, 0.4), '#d6a24a', 8)


def _bow(p, c, tf):
    """of ribbon, with two long ends"""
    with p.group(tf=tf):
        p.path(oval(120, 16, 60, 40) + oval(320, -20, 60, 50), dk(c, 0.5))
    with lying(p, 80, tf, 0.6, 0.5):
        for pts in ([(220, 60, 40), (270, 160, 86), (250, 270, 96), (290, 340, 100)], [(230, 50, 40), (330, 120, 84), (390, 200, 90), (450, 236, 90)]):
            p.path(ribbon(pts), dk(c, 0.1))
        for pts in ([(214, 40, 30), (130, -20, 130), (70, -10, 120), (90, 60, 40), (214, 50, 20)], [(214, 40, 30), (300, -70, 120), (370, -60, 120), (350, 20, 50), (214, 50, 20)]):
            p.path(ribbon(pts), c)
        p.path(oval(216, 44, 50, 54), lt(c, 0.16))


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
            hairs(p, limb(points), [(x, y + k) for x, y, _ in points for k in (-60, 60)], c, (500, 600), 34, 34)
    with relief(p, 300, 0.5, 0.4):
        body = fur(p, [(370, 480, 0), (630, 480, 0), (730, 640, 5), (740, 800, 5), (660, 930, 0), (500, 950, 0), (340, 930, 0), (260, 800, 5), (270, 640, 5)], c, (500, 420), n=100, size=34, wide=14)
    with p.group(clip=body):
        soft(p, oval(500, 540, 220, 70), '#4a2c2c', 0.45, 24)
        p.line('M500 560Q512 740 500 960', dk(c, 0.55), 9, 0.7)
    for s in (-1, 1):
        x = 500 + s * 262
        with relief(p, 150, 0.55, 0.45):
            foot = [(500 + s * 140, 840, 170), (x, 846, 236)]
            bar(p, foot, c)
            hairs(p, limb(foot), [(x, 740), (500 + s * 80, 940)], c, (500, 800), 50, 34)
        with relief(p, 30, 0.35, 0.4):
            p.path(oval(x + s * 8, 852, 80, 84), pale if s < 0 else '#8fa7b4')
        p.line(oval(x + s * 8, 852, 68, 72), dk(c, 0.5), 7, 0.6, 'stroke-dasharray="16 15"')
    _teddys_head(p, c, pale)
    _mended(p, c)


def _teddys_head(p, c, pale):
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
    for x in (392, 608):
        ball(p, x, 276, 34, '#33262a')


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
    with lying(p, 70, tf), rusty(p, 4):
        for x, y in ((0, -510), (-140, -330), (140, -330)):
            p.line(oval(x, y, 102, 102), c, 68)
        p.path(box(-40, -300, 80, 850, 32), c)
        p.path('M20 240H196V326H112V368H196V460H20Z', c)
        for y, w in ((-220, 80), (-150, 62), (166, 58)):
            p.path(box(-w, y, w * 2, 46, 22), lt(c, 0.14))
    red = '#cc4238'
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
    with relief(p, 96, 0.6, 0.5), rusty(p, 9):
        p.path(head, c)
        with p.group(clip=head):
            for x, y in ((60, 570), (690, 40)):
                soft(p, oval(x, y, 130, 130), '#c9d1d0', 0.9, 24)
        p.path(smooth([(176, 250), (262, 168), (390, 286), (300, 372)], True), dk(c, 0.12))
    with relief(p, 40, 0.3, 0.5):
        p.path(smooth([(196, 214), (224, 184), (256, 214), (226, 246)], True), lt(ASH, 0.2))


@painted
def axe(p):
    """with a notch for every winter"""
    shaft(p, [(440, 170, 120), (500, 320, 136), (590, 540, 130), (740, 760, 132), (880, 890, 172)], '#d2a873', 110, 16)
    for k in range(5):
        x, y = 596 + k * 27, 566 + k * 42
        p.line(f'M{x-48} {y+16}L{x+2} {y-10}', dk(ASH, 0.6), 11, 0.7)
        p.line(f'M{x-46} {y+26}L{x+4} {y}', lt(ASH, 0.7), 6, 0.7)
    red = '#d0443a'
    head = 'M468 34Q520 30 540 70L588 214Q590 244 556 254Q420 288 352 360Q300 420 268 530Q90 440 32 244Q180 208 268 140Q370 60 468 34Z'
    with relief(p, 130, 0.6, 0.5):
        p.path(head, red)
        with p.group(clip=head):
            p.path('M0 200L96 204Q150 380 330 500L268 560L0 400Z', lt(IRON, 0.35))
    with p.group(clip=head):
        soft(p, ribbon([(60, 230, 20), (130, 390, 34), (270, 520, 20)]), '#f2ece0', 0.6, 10)
    worn(p, lt(IRON, 0.1), (180, 236, 22), (250, 190, 13), (214, 380, 18), (500, 60, 16), (560, 210, 17), (330, 330, 12), (420, 90, 10))
    with relief(p, 40, 0.3, 0.5):
        p.path(smooth([(372, 92), (428, 66), (452, 92), (400, 124)], True), lt(ASH, 0.3))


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
def womans_boot(p):
    """one button is missing"""
    c = '#c07247'
    p.path('M214 800L226 960Q300 980 386 962L420 840Z', p.lin((0, dk(c, 0.6)), (0.4, dk(c, 0.45)), (1, dk(c, 0.7)), to=(1, 0)))
    d = smooth([(222, 90), (300, 110), (420, 112), (520, 96), (590, 70), (596, 220), (566, 400), (556, 540), (620, 640), (740, 720), (846, 790), (872, 870), (820, 916), (660, 914), (520, 884), (410, 846), (300, 858), (208, 840), (216, 700), (250, 540), (240, 320)], True)
    sole = smooth([(204, 822), (300, 846), (410, 834), (520, 874), (660, 902), (872, 872), (868, 930), (760, 950), (600, 944), (480, 902), (400, 872), (300, 884), (210, 870)], True)
    with relief(p, 40):
        p.path(sole, dk(c, 0.6))
    p.path(oval(406, 82, 186, 46), dk(c, 0.66))
    with relief(p, 250, 0.55, 0.45):
        p.path(d, c)
    p.texture(d, 'rough', 0.24)
    with p.group(clip=d):
        for a, b, e in (((250, 560), (360, 600), (500, 560)), ((250, 620), (380, 680), (560, 600)), ((600, 690), (660, 740), (640, 850))):
            soft(p, ribbon([(*a, 4), (*b, 26), (*e, 4)]), dk(c, 0.6), 0.45)
            soft(p, ribbon([(a[0], a[1] - 24, 4), (b[0], b[1] - 26, 20), (e[0], e[1] - 24, 4)]), lt(c, 0.6), 0.4)
        soft(p, oval(770, 800, 60, 26), lt(c, 0.8), 0.5)
    edge = [(440, 108), (476, 180), (446, 260), (470, 350), (440, 430), (462, 520), (470, 600), (560, 700)]
    p.line(smooth(edge), dk(c, 0.6), 15, 0.7)
    p.line(smooth([(x - 20, y) for x, y in edge]), lt(c, 0.6), 7, 0.7, 'stroke-dasharray="18 14"')
    for k, (x, y) in enumerate(((424, 178), (408, 262), (414, 350), (400, 432), (416, 520), (442, 606))):
        if k != 3:
            ball(p, x, y, 23, CREAM)
        else:
            p.line(f'M{x} {y}q-14 30 6 52M{x} {y}q20 14 26 40', CREAM, 7)


@painted
def postal_horn(p):
    """dented ever since the coach turned over"""
    c, red = '#d0a048', '#bc463c'
    with relief(p, 66, 0.6, 0.6):
        p.line(oval(420, 400, 236, 236), dk(c, 0.12), 66)
        p.path(ribbon([(80, 376, 56), (116, 410, 46), (240, 530, 56), (410, 636, 66)]), c)
        p.path(ribbon([(48, 340, 124), (74, 362, 96), (104, 392, 46)]), lt(c, 0.15))
    with relief(p, 100, 0.6, 0.6):
        p.path(ribbon([(390, 638, 66), (530, 628, 74), (650, 574, 98), (750, 494, 170), (826, 420, 300), (850, 396, 372)]), c)
    with p.group(tf='translate(850,396) rotate(-42)'):
        p.path(oval(0, 0, 62, 192), p.lin((0, lt(c, 0.6)), (1, c)))
        p.path(oval(6, 2, 45, 168), p.lin((0, dk(c, 0.72)), (1, dk(c, 0.25))))
    soft(p, oval(700, 560, 34, 22), dk(c, 0.7), 0.6, 4)
    soft(p, oval(712, 576, 30, 12), lt(c, 0.7), 0.7, 4)
    for x, lean in ((310, 24), (530, -24)):
        p.line(f'M420 640L{x} 740', red, 24)
        with p.group(tf=f'rotate({lean} {x} 740)'):
            tassel(p, x, 740, 190, red)
    wrapped(p, (320, 622), (530, 626), 104, red, 6)


@painted
def clamp(p):
    """holds together what was broken until the glue is dry"""
    c = '#789fa2'
    frame = 'M700 50Q760 60 760 130V250H600V190H370V700H620V650H800V830H330Q200 830 200 700V190Q200 50 340 46Z'
    with relief(p, 120, 0.6, 0.5):
        p.path(frame, c)
    for d in 'M300 230V690', 'M340 120H660':
        p.line(d, dk(c, 0.45), 30, 0.6)
    for y, h, tone in ((262, 80, '#c9955c'), (342, 84, '#b07a48')):
        with relief(p, 70):
            p.path(box(500, y, 330, h, 8), tone)
        p.texture(box(500, y, 330, h, 8), 'grainH', 0.5)
    with relief(p, 24, 0.3, 0.5):
        p.path('M500 336H830V350H790Q786 392 772 392Q758 390 756 350H610Q604 376 594 374Q584 372 582 350H500Z', CREAM)
    screw = box(656, 470, 88, 440)
    with relief(p, 80):
        p.path(screw, lt(IRON, 0.15))
    for k in range(6):
        p.line(f'M652 {506+k*28}L748 {488+k*28}', dk(IRON, 0.6), 11, 0.7)
    with relief(p, 80, 0.6, 0.5):
        p.path(box(610, 424, 180, 56, 22), lt(IRON, 0.15))
        p.path(box(596, 640, 210, 200, 36), c)
        p.path(box(640, 880, 120, 80, 24), lt(IRON, 0.1))
    with relief(p, 44):
        bar(p, [(470, 950, 38), (890, 886, 38)], IRON)
    for x, y in ((464, 950), (892, 884)):
        ball(p, x, y, 46, '#b4563f')
    worn(p, lt(IRON, 0.1), (260, 126, 20), (236, 420, 13), (350, 796, 17), (726, 92, 14), (640, 790, 13), (250, 740, 12))


def tyre(p, x, y, r, hub):
    rubber = '#514a4e'
    with relief(p, r * 0.5, 0.5, 0.45):
        p.path(oval(x, y, r * 0.95, r * 0.95), rubber)
        for k in range(20):
            a = k * math.pi / 10
            p.line(f'M{x+math.cos(a)*r*.8:.0f} {y+math.sin(a)*r*.8:.0f}L{x+math.cos(a+.12)*r*.97:.0f} {y+math.sin(a+.12)*r*.97:.0f}', lt(rubber, 0.1), r * 0.13)
    p.path(oval(x, y, r * 0.64, r * 0.64), dk(rubber, 0.5))
    tin(p, oval(x, y, r * 0.58, r * 0.58), hub, r * 0.4)
    p.path(oval(x, y, r * 0.36, r * 0.36), dk(hub, 0.3))
    ball(p, x, y, r * 0.2, lt(hub, 0.2))
    rivets(p, *((x + r * 0.46 * math.cos(k * 1.257), y + r * 0.46 * math.sin(k * 1.257)) for k in range(5)), r=r * 0.05)


@painted
def tractor(p):
    """starts at the third try; the cushion is from the sofa"""
    c, hub = '#55924f', '#dc9544'
    with relief(p, 34):
        p.line('M560 250V560M900 250V640', dk(c, 0.4), 30)
        p.line('M330 470V250Q330 222 300 214', dk(IRON, 0.35), 40)
        p.line('M560 430L624 352', IRON, 22)
    p.line('M596 318L660 382', '#4a4046', 30)
    with relief(p, 70):
        p.path(box(800, 290, 60, 200, 28), '#b8605a')
        p.path(box(680, 384, 180, 70, 30), '#c98a72')
    p.path(box(120, 600, 600, 130, 20), dk(IRON, 0.5))
    tin(p, 'M60 470Q64 430 110 426L530 410Q580 410 600 450L640 560H720V680H470L440 640H80Q56 640 56 610Z', c, 120)
    for k in range(6):
        p.line(f'M150 {470+k*24}H290', dk(c, 0.65), 11, 0.7)
    p.path(box(56, 470, 44, 150, 10), dk(c, 0.6))
    with relief(p, 40):
        p.path(oval(74, 460, 40, 44), BRASS)
    p.path(oval(66, 462, 24, 32), '#f4e4b4')
    tin(p, 'M500 220Q510 186 550 186H910Q960 190 966 236L960 262H506Z', c, 70)
    tin(p, 'M500 650Q540 440 730 430Q900 430 970 590L930 620Q860 500 730 500Q600 510 560 680Z', lt(c, 0.08), 60)
    tyre(p, 740, 730, 240, hub)
    tyre(p, 220, 790, 180, hub)
    worn(p, RUST, (470, 440, 14), (120, 610, 18), (420, 620, 12), (620, 210, 14), (900, 240, 12), (860, 500, 14))
    straws(p, 300, 480, 412, 9, 70)


@painted
def sailboat(p):
    """has crossed the duck pond twice"""
    red, blue = '#c75a48', '#b9cfcd'
    with relief(p, 30):
        p.line('M560 40V780', ASH, 30)
        p.line('M130 716L560 730M580 716H900', ASH, 24)
    _sails(p, red)
    hull = 'M80 770Q300 800 560 796Q800 790 930 760Q900 900 810 960Q500 980 210 960Q110 900 80 770Z'
    with relief(p, 150, 0.55, 0.45):
        p.path(hull, blue)
        with p.group(clip=hull):
            p.line('M60 820Q500 870 950 806', red, 34)
            p.path('M60 900Q500 940 950 890V1000H60Z', dk(blue, 0.45))
    p.texture(hull, 'grainH', 0.35)
    with relief(p, 30):
        p.line('M84 768Q500 820 928 758', ASH, 26)
    worn(p, ASH, (170, 880, 16), (870, 860, 13), (700, 930, 15), (330, 900, 10))


def _sails(p, c):
    sails = 'M536 90C500 300 350 560 110 690Q330 720 536 706Z', 'M584 70C700 240 820 480 890 690Q730 716 584 700Z'
    for d in sails:
        with relief(p, 190, 0.45, 0.45):
            p.path(d, c)
            with p.group(clip=d):
                for k in range(3):
                    p.line(f'M80 {330+k*134}Q500 {400+k*134} 920 {300+k*134}', CREAM, 46)
        p.texture(d, 'cloth', 0.2)
        with p.group(clip=d):
            p.line(d, dk(c, 0.5), 5, 0.5, 'stroke-dasharray="16 12" transform="translate(10,-16)"')
    with relief(p, 26, 0.4, 0.5):
        p.path(poly(((380, 560), (480, 540), (490, 640), (392, 650))), '#7f9fb0')
    p.line(poly(((390, 570), (472, 552), (480, 630), (400, 640))), CREAM, 7, 0.9, 'stroke-dasharray="14 11"')
    p.path('M574 34L700 66L574 100Z', '#d9a64c')


@painted
def ring_buoy(p):
    """many have held on to it"""
    c = '#cf5a3c'
    corner = [(500 + 462 * math.copysign(abs(math.cos(a)) ** 0.55, math.cos(a)), 500 + 462 * math.copysign(abs(math.sin(a)) ** 0.55, math.sin(a))) for a in (k * math.pi / 36 for k in range(73))]
    _rope(p, corner, '#cdb88e', 44)
    ring = oval(500, 500, 416, 416) + oval(500, 500, 210, 210)
    with relief(p, 200, 0.55, 0.5):
        p.path(ring, c, 'fill-rule="evenodd"')
        for k in range(4):
            with p.group(tf=f'rotate({k*90} 500 500)'):
                p.path('M426 24Q500 6 574 24L556 304Q500 290 444 304Z', CREAM)
    worn(p, lt(c, 0.5), (230, 300, 22), (300, 240, 13), (720, 760, 20), (780, 690, 12), (250, 740, 14), (700, 230, 13))


# ================================================================ for long days out
@painted
def anchor(p):
    """it has lain below for a while"""
    c = '#8199a3'
    with relief(p, 110, 0.6, 0.5), rusty(p, 5):
        p.line(oval(500, 140, 84, 84), c, 54)
        p.path(ribbon([(500, 210, 90), (500, 500, 84), (500, 900, 130)]), c)
        p.path(ribbon([(300, 330, 60), (400, 322, 66), (500, 320, 76), (600, 322, 66), (700, 330, 60)]), c)
        for s in (-1, 1):
            p.path(ribbon([(500 - s * 20, 896, 150), (500 + s * 200, 850, 120), (500 + s * 340, 730, 90), (500 + s * 400, 590, 50)]), c)
            p.path(poly([(500 + s * x, y) for x, y in ((420, 478), (250, 622), (336, 646), (456, 706))]), c)
        for x in (300, 700):
            p.path(oval(x, 330, 44, 44), c)
    for points in ([(500, 180), (430, 250), (420, 330), (490, 400), (566, 460), (580, 550), (500, 610), (428, 670), (440, 750), (540, 800), (640, 760), (700, 650)], [(416, 90), (470, 190), (540, 200), (590, 130)]):
        _rope(p, curve(points, 3), '#d6bf92', 46)


@painted
def backpack(p):
    """with a badge from the mountains"""
    c, hide = '#cf4137', '#9a6844'
    _straps(p, c, hide)
    d = smooth([(440, 100), (620, 130), (730, 260), (780, 520), (800, 780), (760, 920), (600, 960), (300, 960), (110, 920), (66, 780), (90, 520), (140, 260), (260, 130)], True)
    with relief(p, 320, 0.55, 0.4):
        p.path(d, c)
    with p.group(clip=d):
        for x in (190, 700):
            soft(p, ribbon([(x, 200, 6), (x + 12, 420, 40), (x - 6, 600, 6)]), dk(c, 0.6), 0.4, 10)
    with relief(p, 120, 0.55, 0.45):
        p.path(smooth([(180, 640), (430, 626), (680, 640), (706, 760), (690, 900), (430, 924), (170, 900), (154, 760)], True), lt(c, 0.06))
    flap = smooth([(440, 86), (630, 120), (730, 250), (756, 420), (720, 500), (430, 540), (140, 500), (106, 420), (140, 250), (250, 120)], True)
    with relief(p, 150, 0.6, 0.45):
        p.path(flap, lt(c, 0.1))
    for shape in (d, flap):
        p.texture(shape, 'cloth', 0.22)
    p.line(smooth([(140, 470), (430, 510), (724, 470)]), lt(c, 0.6), 7, 0.7, 'stroke-dasharray="20 14"')
    for x in (260, 610):
        with relief(p, 40):
            p.path(box(x - 32, 400, 64, 300, 20), hide)
        p.line(box(x - 42, 560, 84, 70, 12), dk(BRASS, 0.2), 20)
        p.line(box(x - 44, 557, 84, 70, 12), lt(BRASS, 0.25), 12)
    _badge(p)


def _straps(p, c, hide):
    with relief(p, 70, 0.55, 0.45):
        p.path(ribbon([(890, 440, 52), (880, 600, 50), (820, 740, 50), (740, 830, 50)]), hide)
        p.path(ribbon([(884, 540, 46), (930, 620, 44), (944, 700, 40)]), lt(hide, 0.12))
        p.path(ribbon([(600, 170, 90), (740, 96, 124), (860, 190, 134), (896, 340, 126), (892, 500, 96)]), dk(c, 0.12))
        p.path(ribbon([(300, 170, 90), (200, 110, 110), (116, 200, 104), (96, 340, 96), (170, 470, 60)]), dk(c, 0.2))
        p.line('M360 130Q370 40 450 44Q530 48 530 130', hide, 44)
    p.line(smooth([(740, 130), (826, 210), (858, 340), (858, 480)]), lt(c, 0.5), 7, 0.6, 'stroke-dasharray="20 14"')
    p.line(box(842, 500, 90, 60, 12), BRASS, 20)


def _badge(p):
    with relief(p, 30):
        p.path(oval(436, 300, 116, 104), CREAM)
    with p.group(clip=oval(436, 300, 98, 86)):
        p.path(box(330, 200, 220, 200), '#8fb0b4')
        p.path(poly(((320, 380), (410, 236), (462, 310), (500, 270), (560, 380))), '#6a6f80')
        p.path(poly(((380, 284), (410, 236), (446, 286), (410, 276))), CREAM)
        p.path(box(320, 350, 240, 60), '#6f8f58')


@painted
def banjo(p):
    """one string has had enough"""
    c = '#8f5c40'
    shaft(p, [(400, 600, 100), (640, 360, 84), (790, 210, 78)], c, 80)
    with relief(p, 90):
        bar(p, [(770, 230, 100), (850, 150, 130), (920, 90, 100)], dk(c, 0.16))
    for k, (x, y) in enumerate(((770, 120), (850, 50), (880, 230), (950, 150))):
        p.line(f'M{x} {y}L{850+k%2*50} {150-k%2*50}', IRON, 22)
        ball(p, x, y, 32, CREAM)
    with relief(p, 120, 0.6, 0.5):
        p.path(oval(326, 686, 290, 280), c)
    for k in range(16):
        a = k * math.pi / 8
        with p.group(tf=f'translate({320+272*math.cos(a):.0f},{674+264*math.sin(a):.0f}) rotate({k*22.5})'):
            p.path(box(-22, -13, 44, 26, 10), polished(p))
    p.path(oval(318, 670, 250, 242), polished(p))
    skin = oval(318, 670, 226, 218)
    with relief(p, 90, 0.35, 0.4):
        p.path(skin, lt(CREAM, 0.2))
    with p.group(clip=skin):
        soft(p, oval(380, 610, 80, 60), '#c09a68', 0.5, 24)
    _strings(p)


def _strings(p):
    """three are tight, one curls"""
    for k in (-1.5, -0.5, 0.5):
        x, y = k * 15, k * 15
        p.line(f'M{214+x:.0f} {774+y:.0f}L{870+x:.0f} {118+y:.0f}', dk(IRON, 0.1), 7, 0.85)
    p.line('M236 796Q330 730 330 660Q330 590 390 610Q440 640 400 690Q350 730 420 770', dk(IRON, 0.1), 9)
    with relief(p, 30):
        p.line('M212 692L300 780', '#6a4434', 34)
    for k in range(6):
        x, y = 520 + k * 50, 480 - k * 50
        p.line(f'M{x-26} {y-26}L{x+26} {y+26}', lt(BRASS, 0.3), 9, 0.8)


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
def wood(p):
    """two people have cut a heart into it, long ago"""
    c, core = '#9f6c4c', '#dfb67c'
    d = smooth([(182, 150), (190, 330), (186, 560), (196, 760), (160, 900), (250, 920), (320, 966), (420, 920), (540, 960), (640, 920), (760, 916), (776, 760), (778, 600), (782, 470), (790, 300), (796, 150)]) + 'Z'
    with relief(p, 260, 0.6, 0.4):
        p.path(d, c)
        p.path(smooth([(700, 640), (790, 600), (850, 500), (922, 350), (872, 316), (822, 292), (780, 370), (740, 400), (640, 420)], True), c)
    p.path(oval(0, 0, 52, 30), lt(core, 0.15), 'transform="translate(872,322) rotate(28)"')
    p.line(oval(0, 0, 26, 14), dk(core, 0.4), 7, 0.6, 'transform="translate(872,322) rotate(28)"')
    p.texture(d, 'rough', 0.35)
    with p.group(clip=d):
        for k in range(26):
            x, y, h = 190 + k * 23.5, p.r.uniform(180, 700), p.r.uniform(130, 320)
            p.path(ribbon([(x, y, 2), (x + p.r.uniform(-14, 14), y + h / 2, 15), (x + p.r.uniform(-10, 10), y + h, 2)]), (dk(c, 0.55), lt(c, 0.45))[k % 3 == 0], 'opacity=".5"')
        soft(p, oval(220, 900, 150, 80), '#7c9150', 0.75, 10)
    heart = 'M470 720C330 620 300 520 360 470Q430 430 470 510Q510 430 580 470C640 520 610 620 470 720Z'
    p.line(heart, lt(core, 0.2), 34, 1, 'transform="translate(4,6)"')
    p.line(heart, dk(c, 0.5), 14, 0.7, 'transform="translate(-7,-9)"')
    with relief(p, 70, 0.5, 0.5):
        p.path(oval(489, 150, 308, 116), c)
    p.path(oval(488, 148, 280, 98), p.lin((0, lt(core, 0.3)), (1, core)))
    for k, q in enumerate((0.9, 0.76, 0.64, 0.5, 0.36, 0.24, 0.1)):
        p.line(oval(488 - k * 5, 148 - k * 2, 286 * q, 100 * q), dk(core, 0.45), 9 if k % 2 else 14, 0.5)
    p.line('M480 146L700 190M470 142L380 70', dk(core, 0.6), 9, 0.6)


@painted
def camera(p):
    """a plaster holds its lid"""
    steel, hide = '#a9b3b4', '#463c43'
    with relief(p, 60):
        p.path(box(110, 222, 130, 70, 18) + box(290, 204, 90, 80, 20) + box(780, 226, 110, 60, 16), dk(steel, 0.16))
    with relief(p, 130, 0.55, 0.5):
        p.path(box(40, 264, 920, 690, 76), steel)
    grip = 'M40 436H960V840H40Z'
    with relief(p, 60, 0.5, 0.3):
        p.path(grip, hide)
    p.texture(grip, 'cloth', 0.35)
    p.path(box(470, 300, 190, 96, 16), p.lin((0, '#f8ecc8'), (1, '#d9b678')))
    for k in range(5):
        p.line(f'M{500+k*32} 312V384', dk(BRASS, 0.1), 6, 0.5)
    p.path(box(720, 296, 160, 106, 18), dk(steel, 0.5))
    p.path(box(740, 312, 120, 74, 10), p.lin((0, '#33424e'), (1, '#6d8d98')))
    for r, tone in ((270, steel), (226, dk(hide, 0.3)), (190, steel)):
        with relief(p, 60, 0.6, 0.5):
            p.path(oval(500, 640, r, r), tone)
    p.path(oval(500, 640, 160, 160), p.rad((0, '#a5d0c6'), (0.45, '#4f8890'), (0.8, '#2c5164'), (1, '#2c2e40'), at=(0.62, 0.68, 0.7)))
    soft(p, ribbon([(390, 640, 4), (410, 570, 34), (480, 530, 4)]), '#f4efe0', 0.75, 4)
    with p.group(tf='rotate(-32 190 360)'):
        with relief(p, 24, 0.35, 0.5):
            p.path(box(50, 318, 290, 88, 40), '#dfb48e')
        p.path(box(150, 326, 90, 72, 8), lt('#dfb48e', 0.4))
        for x in (80, 110, 280, 310):
            p.path(oval(x, 346, 6, 6) + oval(x, 376, 6, 6), dk('#dfb48e', 0.4), 'opacity=".7"')
