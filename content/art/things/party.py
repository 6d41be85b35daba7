"""What is hung up, given away and lit when there is something to celebrate."""
from baking.paint import *
from baking.relief import relief
from desert_life import soft
from figures.brush import ribbon as band
from things import painted
from things.materials import (
    BRASS, BRIGHT_GOLD, BRIGHT_GREEN, BRIGHT_RED, CREAM, GOLD, INK, OAK, OCHRE, RED, SILVER, STRING, TEAL, WALNUT, ball, block, broad_bow, golden, heart,
    left_side, lying, polished, right_side, rounded, solid, star, timber, top_side, worn,
)
from things.nature import cherry_blossom

ROSE = '#d4708c'


@painted
def balloon(p):
    """of thin rubber: the light falls through it"""
    red = '#d03c32'
    string = smooth([(500, 770), (484, 820), (512, 870), (498, 920), (470, 954), (500, 984), (540, 970)])
    p.line(string, dk(STRING, 0.45), 20)
    p.line(string, STRING, 13)
    with p.group(tf='translate(0,20) scale(1,.92)'):
        d = smooth([(500, 0), (660, 34), (784, 140), (836, 310), (800, 490), (690, 640), (560, 762), (500, 784), (440, 762), (310, 640), (200, 490), (164, 310), (216, 140), (340, 34)], True)
        with relief(p, 130, 0.45, 0.3):
            p.path(d, p.rad((0, '#f2a070'), (0.3, '#e4735a'), (0.66, red), (1, dk(red, 0.28)), at=(0.62, 0.64, 0.7)))
        with p.group(clip=d):
            for x in (-190, -90, 100, 200):  # it is thicker towards its neck
                soft(p, band([(500 + x, 540, 2), (500 + x * 0.5, 680, 22), (500 + x * 0.1, 790, 6)]), dk(red, 0.4), 0.4, 4)
            soft(p, band([(262, 350, 8), (282, 230, 66), (390, 120, 10)]), '#ffe4cc', 0.62, 10)
        with relief(p, 40):
            p.path(smooth([(470, 766), (530, 766), (524, 800), (572, 846), (500, 862), (428, 846), (476, 800)], True), dk(red, 0.06))
        p.line('M474 800Q500 812 526 800', STRING, 14)


@painted
def wrapped_gift(p):
    """wrapped by somebody with patience"""
    c = '#d8a24e'
    at = block(500, 788, 560, 560, 470, math.pi / 4)
    with relief(p, 80, 0.4, 0.5):
        for face, tone in ((left_side(at), c), (right_side(at), dk(c, 0.26)), (top_side(at), lt(c, 0.3))):
            p.path(face, tone, f'stroke="{tone}" stroke-width="8" stroke-linejoin="round"')
    for u in (-0.72, -0.36, 0.36, 0.72):  # stars on the paper
        for z in (0.1, 0.33, 0.56):
            shift = 0.1 if z == 0.33 else 0
            for x, y in (at(u + shift, 1, z), at(1, u + shift, z)):
                p.path(star(x, y, 24, waist=0.45), CREAM, 'opacity=".85"')
    top = block(500, 470, 612, 612, 140, math.pi / 4)
    p.path(left_side(at, z0=0.54, z1=0.7) + right_side(at, z0=0.54, z1=0.7), dk(c, 0.6), 'filter="url(#b10)" opacity=".6"')
    with relief(p, 50, 0.4, 0.5):
        for face, tone in ((left_side(top), lt(c, 0.1)), (right_side(top), dk(c, 0.18)), (top_side(top), lt(c, 0.36))):
            p.path(face, tone, f'stroke="{tone}" stroke-width="8" stroke-linejoin="round"')
    for box_, z1 in ((at, 0.76), (top, 1)):
        p.path(left_side(box_, -0.17, 0.17, 0, z1), RED)
        p.path(right_side(box_, 0.17, -0.17, 0, z1), dk(RED, 0.26))
    p.path(top_side(top, -0.17, 0.17), lt(RED, 0.1))
    p.path(top_side(top, -1, 1, -0.17, 0.17), lt(RED, 0.1))
    broad_bow(p, 500, 236, 1.12, RED)


@painted
def ribbon(p):
    """a bow for a stranger: nobody knows yet who that will be"""
    c = '#d2688c'
    for side in (-1, 1):
        end = [(500, 420, 60), (500 + side * 110, 600, 150), (500 + side * 190, 760, 170), (500 + side * 330, 900, 160)]
        with relief(p, 90, 0.5, 0.45):
            p.path(band(end), dk(c, 0.14))
        with p.group(clip=band(end)):
            p.line(band(end), '#ecc478', 24, 0.85)
        loop = f'M500 380C{500+side*120} 160 {500+side*330} 70 {500+side*440} 130C{500+side*500} 200 {500+side*490} 480 {500+side*420} 560C{500+side*320} 600 {500+side*130} 500 500 420Z'
        with relief(p, 150, 0.5, 0.45):
            p.path(loop, c)
        with p.group(clip=loop):
            p.line(loop, '#ecc478', 30, 0.9)
            p.path(f'M{500+side*150} 370C{500+side*230} 250 {500+side*330} 200 {500+side*390} 230C{500+side*420} 300 {500+side*410} 420 {500+side*370} 470C{500+side*300} 480 {500+side*220} 430 {500+side*150} 370Z', p.lin((0, dk(c, 0.46)), (1, dk(c, 0.26))))
    with relief(p, 90, 0.5, 0.5):
        p.path(box(404, 306, 192, 190, 60), lt(c, 0.06))
    p.line('M560 480Q640 560 660 640', CREAM, 11)
    with lying(p, 50, 'translate(690,730) rotate(24)'):
        p.path('M-70 -70L-30 -116H30L70 -70V110H-70Z', '#e4cfa4')
    with p.group(tf='translate(690,730) rotate(24)'):
        p.path(oval(0, -80, 13, 13), INK)
        p.line('M-26 -16Q-20 -46 6 -44Q36 -38 26 -6Q4 12 2 36M2 70V72', BRIGHT_RED, 17)


@painted
def rosette(p):
    """the silk flower from her hair, still on its pin"""
    with relief(p, 40, 0.5, 0.6):
        p.line('M560 560L960 900M540 600L900 950', SILVER, 26)
    for r, c, n, turn in ((1, BRIGHT_GOLD, 6, 0), (0.68, '#dc8a48', 6, 30), (0.38, '#f0d28c', 5, 10)):
        for k in range(n):
            tf = f'translate(490,490) rotate({turn+k*360/n:.0f}) scale({r})'
            with lying(p, 110 * r, tf, 0.4, 0.4):
                p.path('M0 0C-120 -100 -226 -230 -214 -330Q-190 -430 -116 -436T-20 -468Q30 -440 84 -456T214 -330C226 -230 120 -100 0 0Z', c)
            with p.group(tf=tf):
                soft(p, 'M0 0C-90 -100 -130 -200 -110 -260Q0 -300 110 -260C130 -200 90 -100 0 0Z', dk(c, 0.4), 0.5, 24)
                p.line('M0 -180L-10 -400M30 -180L110 -370M-30 -180L-120 -360', dk(c, 0.4), 10, 0.3)
    for x, y in ((0, 0), (64, 10), (-60, 24), (20, 66), (-24, -58), (44, -50), (-40, 78)):
        ball(p, 490 + x, 484 + y, 36, CREAM)


@painted
def trophy(p):
    """for the second-best cake; who won it tied the ribbon"""
    for s in (-1, 1):
        with relief(p, 54):
            p.line(f'M{500+s*200} 160C{500+s*330} 50 {500+s*500} 110 {500+s*450} 280C{500+s*410} 410 {500+s*250} 420 {500+s*170} 500', GOLD, 50)
            p.line(f'M{500+s*300} 400Q{500+s*370} 470 {500+s*310} 480', GOLD, 36)
    timber(p, 'M290 850H710L740 980H260Z', WALNUT, 90)
    p.path(box(410, 882, 180, 62, 10), polished(p))
    with relief(p, 90):
        p.path('M360 856Q370 780 456 760Q478 700 450 620H550Q522 700 544 760Q630 780 640 856Z', golden(p))
    ball(p, 500, 668, 56, GOLD)
    d = 'M246 50C250 330 330 600 500 620C670 600 750 330 754 50Z'
    with relief(p, 220, 0.4, 0.3):
        p.path(d, golden(p))
    p.path(oval(500, 56, 262, 48), p.lin((0, '#f7dc94'), (1, GOLD)))
    p.path(oval(500, 62, 226, 33), p.lin((0, dk(GOLD, 0.6)), (1, dk(GOLD, 0.15))))
    for s in (-1, 1):  # a wreath
        for k in range(6):
            a = 0.5 + k * 0.42
            x, y = 500 + s * 130 * math.sin(a), 300 + 140 * math.cos(a)
            for dx, dy, tone in ((3, 5, dk(GOLD, 0.55)), (0, 0, lt(GOLD, 0.45))):
                p.path(leaf(x + dx, y + dy, 74, -math.pi / 2 + s * (1.5 - a * 0.9), 0.3), tone)
    with p.group(tf='translate(112,300) rotate(4)'), relief(p, 40, 0.5, 0.4):
        for side in (-1, 1):
            p.path(band([(0, 0, 36), (side * 34, 120, 46), (side * 20, 210, 40), (side * 44, 300, 54)]), RED)
            p.path(leaf(0, 0, 120, -1.57 + side * 1.1, 0.5), lt(RED, 0.08))
        p.path(oval(0, 0, 30, 32), dk(RED, 0.1))


@painted
def wedding(p):
    """the chapel in which two said yes"""
    wall, roof = '#f0e4d2', '#cf7a8a'
    p.line('M690 430Q600 340 566 300M720 430Q790 330 800 250', dk(OAK, 0.2), 10)
    for x, y, size, c in ((560, 240, 0.19, BRIGHT_RED), (800, 160, 0.26, ROSE)):
        with relief(p, 110, 0.5, 0.45):
            heart(p, x, y, size, c)
    solid(p, box(330, 560, 610, 390, 10), wall, 110)
    solid(p, poly(((340, 590), (390, 400), (890, 400), (976, 590))), roof, 80, rounded(roof, 24))
    for k in range(3):
        p.line(f'M{360-k*12} {452+k*48}H{910+k*24}', dk(roof, 0.4), 10, 0.5)
    for x in (480, 640, 800):
        p.path(f'M{x-46} 860V720A46 46 0 0 1 {x+46} 720V860Z', dk(OAK, 0.1))
        p.path(f'M{x-32} 848V722A32 32 0 0 1 {x+32} 722V848Z', p.lin((0, '#fbe6a4'), (1, '#eeb05c')))
    solid(p, box(90, 320, 290, 630, 10), wall, 110)
    solid(p, poly(((60, 340), (235, 40), (410, 340))), roof, 90, rounded(roof, 24))
    p.path('M160 500V424A75 75 0 0 1 310 424V500Z', '#5a4450')
    with relief(p, 40, 0.5, 0.6):
        p.path('M184 490Q200 470 200 430A35 40 0 0 1 270 430Q270 470 286 490Z' + oval(235, 494, 16, 14), BRIGHT_GOLD)
    solid(p, 'M150 950V700A85 85 0 0 1 320 700V950Z', '#9c6a4c', 60)
    p.line('M235 630V940', dk(OAK, 0.5), 10)
    for k in range(11):  # a garland around the door
        a = math.pi * (1 + k / 10)
        ball(p, 235 + 112 * math.cos(a), 716 + 118 * math.sin(a), 34, (ROSE, '#f4e6da', BRIGHT_GREEN)[k % 3])
    for x, w in ((100, 66), (380, 60), (900, 74)):
        solid(p, oval(x, 920, w, 56), BRIGHT_GREEN, 70)


def _across(x, y, ends):
    """where a point lies in a thick line, measured from its middle: one radius away is its edge"""
    (x0, y0, r0), (x1, y1, r1) = ends
    t = min(1, max(0, ((x - x0) * (x1 - x0) + (y - y0) * (y1 - y0)) / ((x1 - x0) ** 2 + (y1 - y0) ** 2)))
    r = r0 + (r1 - r0) * t
    return (x - x0 - (x1 - x0) * t) / r, (y - y0 - (y1 - y0) * t) / r


@painted
def pinata(p):
    """a donkey of fringed paper, full of sweets"""
    bands = ('#bd5c78', OCHRE, TEAL, '#cf6e4c', CREAM, '#7f7099')
    p.line('M470 440C480 300 440 200 470 110C490 40 560 60 540 120C526 160 480 150 470 110', '#94714c', 18)
    p.line('M464 440C474 300 434 200 464 110', '#c9a878', 6, 0.8)
    parts = (
        (0.34, (400, 640, 56), (410, 900, 48)), (0.34, (660, 640, 56), (670, 900, 48)), (0.1, (210, 500, 30), (110, 690, 44)), (0, (280, 640, 70), (260, 920, 56)), (0, (560, 640, 70), (550, 920, 56)),
        (0, (310, 560, 140), (590, 570, 150)), (0.34, (800, 190, 46), (860, 50, 22)), (0, (610, 490, 130), (730, 300, 100)), (0, (740, 280, 108), (890, 370, 76)), (0, (716, 200, 50), (690, 50, 24)),
    )
    with relief(p, 120, 0.4, 0.3):
        for gloom, *ends in parts:
            left, top = (int(min(q[k] - q[2] for q in ends)) for k in (0, 1))
            right, low = (int(max(q[k] + q[2] for q in ends)) for k in (0, 1))
            for row in range(low // 22, top // 22 - 1, -1):
                for x in range(left + row % 2 * 7, right, 14):
                    u, v = _across(x, row * 22, ends)
                    if math.hypot(u, v) > 1:
                        continue
                    light = -0.5 * u - 0.6 * v + p.r.uniform(-0.16, 0.16) - gloom
                    c = bands[row // 3 % len(bands)]
                    c = lt(c, light * 0.45) if light > 0 else dk(c, -light * 0.62)
                    y, bend = row * 22, u * 10 + p.r.uniform(-4, 4)
                    p.path(f'M{x-9} {y-6}H{x+9}L{x+8+bend:.0f} {y+26}Q{x+bend:.0f} {y+36} {x-8+bend:.0f} {y+26}Z', p.lin((0, dk(c, 0.2)), (0.5, c), (1, lt(c, 0.16))))
    p.path(oval(790, 270, 34, 36), CREAM)
    p.path(oval(796, 274, 20, 24), INK)
    p.path(oval(930, 356, 11, 15), INK)


@painted
def mirror_ball(p):
    """one of its mirrors has seen too much"""
    c = '#74a6c6'
    with relief(p, 40):
        p.line('M500 130V30', BRASS, 26)
        p.path(box(430, 96, 140, 70, 24), BRASS)
    disc = oval(500, 560, 410, 410)
    p.path(disc, dk(c, 0.62))
    for j in range(12):
        low, high = (-90 + j * 15, -75 + j * 15)
        n = max(5, round(28 * math.cos(math.radians((low + high) / 2))))
        for i in range(n):
            a, b = (i / n * 360 + j * 7, (i + 0.93) / n * 360 + j * 7)
            corner = lambda u, v: (math.cos(v) * math.sin(u), math.sin(v), math.cos(v) * math.cos(u))
            tile = [corner(math.radians(u), math.radians(v)) for u, v in ((a, low), (b, low), (b, high - 1.2), (a, high - 1.2))]
            tilt = [(x, y * 0.94 - z * 0.34, y * 0.34 + z * 0.94) for x, y, z in tile]
            if min(q[2] for q in tilt) < 0.02 or math.hypot(tilt[0][0] - 0.42, tilt[0][1] - 0.42) < 0.13:
                continue
            x, y, _ = tilt[0]
            light = 0.22 - 0.4 * x - 0.45 * y + p.r.gauss(0, 0.2)
            hue = p.r.choice((c, c, c, '#6f88bc', '#9a86b8', '#c795a4'))
            p.path(poly([(500 + u * 406, 560 + v * 406) for u, v, _ in tilt]), lt(hue, min(0.75, light)) if light > 0 else dk(hue, min(0.5, -light)))
    p.path(disc, p.rad((0, '#fff3dc/.2'), (0.5, '#fff3dc/0'), (1, '#2c2048/.55'), at=(0.36, 0.32, 0.74)))
    for x, y, s in ((330, 380, 80), (600, 640, 56), (690, 330, 44)):
        soft(p, oval(x, y, s * 0.6, s * 0.6), '#fff8e6', 0.5, 10)
        p.path(''.join(f'M{x-u*s} {y-v*s}Q{x} {y} {x+v*s*.16} {y-u*s*.16}Q{x} {y} {x+u*s} {y+v*s}Q{x} {y} {x-v*s*.16} {y+u*s*.16}Z' for u, v in ((1, 0), (0, 1))), '#fff8e6')


def mask(p, c, glad):
    """of papier-mâché, 440 wide, around 0, 0"""
    d = smooth([(-216, -230), (0, -200), (216, -230), (236, -60), (190, 140), (90, 260), (0, 296), (-90, 260), (-190, 140), (-236, -60)], True)
    with relief(p, 230, 0.5, 0.45):
        p.path(d, c)
    p.texture(d, 'rough', 0.14)
    for s in (-1, 1):
        soft(p, oval(s * 126, 50, 54, 44), RED, 0.45, 10)
        high, low = (-150, -96) if glad else (-120, -150)
        brow = [(s * 46, low if glad else low - 10, 8), (s * 104, high - 16, 34), (s * 172, high + (46 if glad else 34), 8)]
        with relief(p, 36, 0.5, 0.6):
            p.path(band(brow), dk(c, 0.12))
        hole = f'M{s*48} -44Q{s*104} -116 {s*164} -36Q{s*104} -66 {s*48} -44Z' if glad else f'M{s*50} -84Q{s*90} -20 {s*168} -34Q{s*120} -90 {s*50} -84Z'
        p.path(hole, dk(c, 0.75), f'stroke="{dk(c, 0.75)}" stroke-width="12" stroke-linejoin="round"')
        p.line(hole, lt(c, 0.6), 5, 0.4, 'transform="translate(5,8)"')
    with relief(p, 60, 0.5, 0.6):
        p.path(smooth([(-22, -70), (20, -70), (30, 30), (46, 66), (0, 84), (-46, 66), (-28, 30)], True), lt(c, 0.06))
    lips = 'M-130 110Q0 150 130 110Q110 226 0 232Q-110 226 -130 110Z' if glad else 'M-116 212Q-90 110 0 110T116 212Q60 168 0 168T-116 212Z'
    p.path(lips, dk(c, 0.75), f'stroke="{lt(c, 0.3)}" stroke-width="16" stroke-linejoin="round"')


@painted
def performing_arts(p):
    """one laughs, one weeps: they share a nail in the wardrobe"""
    with relief(p, 50, 0.5, 0.5):
        p.path(band([(90, 420, 30), (60, 560, 56), (110, 680, 60), (60, 790, 56), (110, 880, 60)]), RED)
        p.path(band([(900, 500, 30), (930, 380, 56), (880, 270, 60), (920, 170, 56), (870, 90, 60)]), RED)
    with p.group(tf='translate(700,620) rotate(13) scale(1.08)'):
        mask(p, '#d9a944', False)
        with relief(p, 30, 0.4, 0.6):
            p.path('M-120 0Q-90 50 -104 74T-142 68Q-146 40 -120 0Z', '#a9cbd2')
    soft(p, oval(510, 560, 90, 170), SHADE, 0.35, 24)
    with p.group(tf='translate(300,366) rotate(-11) scale(1.12)'):
        mask(p, '#4f8eac', True)
        p.path(box(20, 126, 40, 40, 6), BRASS)


def spark(p, x, y, s=1.0):
    """at the end of a fuse"""
    for r, q, tone in ((150, 62, '#dd8a3c'), (104, 44, '#ecc35c'), (54, 26, '#f8ecc0')):
        tips = [((r, q)[k % 2] * (1, 0.8, 0.86, 1)[k % 4], k * math.pi / 8 + 0.2) for k in range(16)]
        p.path(poly([(x + math.cos(a) * far * s, y + math.sin(a) * far * s) for far, a in tips]), tone, f'stroke="{tone}" stroke-width="10" stroke-linejoin="round"')


@painted
def firecracker(p):
    """with a string that is nearly too short"""
    c, paper = '#c23c38', '#dcb052'
    p.line('M650 190Q700 90 770 130T830 130', '#a98a60', 30)
    spark(p, 820, 150)
    with relief(p, 190, 0.55, 0.45), p.group(tf='translate(350,600) rotate(37)'):
        p.path('M-125 -440Q0 -480 125 -440V360Q0 420 -125 360Z', c)
        p.path('M-128 -430V-300Q0 -250 128 -300V-430ZM-128 290Q0 344 128 290V350Q0 410 -128 350Z', paper)
    with p.group(tf='translate(350,600) rotate(37)'):
        p.path(oval(0, -440, 122, 40), lt(paper, 0.3))
        p.path(oval(0, -440, 90, 26), '#6a4238')
        p.line('M8 -440V-470', '#a98a60', 26)
        with relief(p, 50, 0.4, 0.4):
            p.path(poly(((0, -150), (84, 10), (0, 170), (-84, 10))), paper)
        cherry_blossom(p, 0, 10, 50, lt(paper, 0.6))
        p.line('M-112 -250Q0 -200 112 -250M-112 240Q0 290 112 240', lt(paper, 0.2), 11)


@painted
def bomb(p):
    """somebody has tied a knot into its fuse, to gain time"""
    c, cord = '#554e57', '#b99c6c'
    with relief(p, 420, 0.55, 0.45):
        p.path(oval(390, 610, 362, 362), p.rad((0, lt(c, 0.24)), (0.5, c), (1, dk(c, 0.4)), at=(0.34, 0.3, 0.8)))
    p.texture(oval(390, 610, 362, 362), 'rough', 0.3)
    soft(p, band([(120, 590, 8), (160, 440, 60), (280, 340, 8)]), '#c9bcb8', 0.45)
    worn(p, lt(c, 0.2), (520, 830, 20), (600, 720, 13), (250, 800, 16))
    with relief(p, 110, 0.55, 0.5), p.group(tf='translate(640,350) rotate(42)'):
        p.path(box(-100, -66, 200, 130, 22), lt(c, 0.06))
    p.path(oval(0, 0, 74, 22), dk(c, 0.6), 'transform="translate(682,304) rotate(42)"')
    with relief(p, 44, 0.5, 0.5):
        p.line('M684 302C740 250 800 236 860 250C940 270 940 372 876 372C812 370 814 290 862 244C920 190 900 118 780 130', cord, 36)
    spark(p, 730, 136, 0.86)
