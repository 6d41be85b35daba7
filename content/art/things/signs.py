"""Things that stand for something: the interface shows them as icons, so they are simple, and bright enough for wood and paper."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import limb, ribbon, skin_shade
from things import painted
from things.materials import BRIGHT_BLUE, BRIGHT_GOLD, BRIGHT_GREEN, BRIGHT_RED, CREAM, HEART, OAK, SILVER, SLATE, bow, heart, lit, rounded, solid, star
from things.nature import clover

BRONZE, PLUM = '#c67c4a', '#8a5a96'


# ================================================================ what buttons say
@painted
def felt_heart(p):
    """cut out of felt and stuffed"""
    solid(p, HEART, BRIGHT_RED, 360)
    p.texture(HEART, 'cloth', 0.4)
    soft(p, ribbon([(180, 400, 20), (220, 270, 110), (360, 200, 20)]), '#ffd9c0', 0.4, 24)
    for dy, c in ((7, dk(BRIGHT_RED, 0.5)), (0, '#f6dcc0')):
        p.line(HEART, c, 21, 1, f'stroke-dasharray="52 46" transform="translate(500,{486+dy}) scale(.82) translate(-500,-486)"')


@painted
def golden_key(p):
    """whoever made it liked clover"""
    with p.group(tf='rotate(45 500 500)'):
        hole = poly([(500 + r * math.cos(a), 150 + r * math.sin(a)) for a, r in ((-k * math.pi / 24, 84 + 36 * math.cos(k * math.pi / 6)) for k in range(48))])
        with relief(p, 120, 0.6, 0.6):
            p.path(box(530, 740, 180, 90, 18) + box(530, 880, 140, 100, 18), dk(BRIGHT_GOLD, 0.08))
            p.path(box(430, 340, 140, 680, 50), lit(p, BRIGHT_GOLD))
            p.path(oval(500, 150, 250, 250) + hole, lit(p, BRIGHT_GOLD), 'fill-rule="evenodd"')
        with relief(p, 60, 0.5, 0.6):
            p.path(box(390, 390, 220, 70, 32) + box(406, 484, 188, 50, 24), lt(BRIGHT_GOLD, 0.12))
        soft(p, ribbon([(300, 200, 6), (310, 60, 34), (420, -44, 6)]) + box(456, 560, 24, 380, 12), '#fff2c4', 0.6, 4)


@painted
def sealed_letter(p):
    """its seal is a heart"""
    with p.group(tf='rotate(-5 500 500)'):
        solid(p, box(40, 180, 920, 640, 36), dk(CREAM, 0.1), 90)
        p.line('M60 800L400 500M940 800L600 500', dk(CREAM, 0.5), 14, 0.55)
        flap = 'M56 190H944Q950 220 930 240L545 560Q500 594 455 560L70 240Q50 220 56 190Z'
        soft(p, flap, '#6a4030', 0.5, 10)
        solid(p, flap, lt(CREAM, 0.2), 80)
        wax = smooth([(500 + q * math.cos(a), 540 + q * math.sin(a)) for a, q in ((k * 0.698, (146, 128, 152, 134)[k % 4]) for k in range(9))], True)
        soft(p, wax, '#4a2020', 0.5, 10)
        solid(p, wax, BRIGHT_RED, 90)
        for dx, c in ((-6, dk(BRIGHT_RED, 0.5)), (5, lt(BRIGHT_RED, 0.4)), (0, dk(BRIGHT_RED, 0.12))):
            heart(p, 500 + dx, 546 + dx, 0.16, c)


@painted
def lightning_bolt(p):
    """of amber glass, set in brass"""
    points = ((690, 60), (170, 560), (440, 560), (300, 940), (830, 410), (560, 410))
    with relief(p, 70, 0.5, 0.5):
        p.path(poly(points), '#b8732c', rounded('#b8732c', 110))
    p.path(poly(points), p.lin((0, '#fbd566'), (0.5, '#f4b83c'), (1, '#ea9a30')), rounded('#f0b440', 30))
    p.path(poly(((690, 60), (170, 560), (440, 560), (530, 500))), '#fff0b8', 'opacity=".55"')
    p.path(poly(((300, 940), (830, 410), (560, 410), (530, 500))), '#c4622a', 'opacity=".28"')


@painted
def flame(p):
    """dances"""
    outer = 'M430 20C570 70 710 220 690 400C740 370 770 310 764 230C850 320 900 450 900 590C900 830 730 980 500 980C270 980 100 820 100 590C100 460 140 360 210 290C210 380 240 450 300 490C420 400 480 200 430 20Z'
    with relief(p, 200, 0.35, 0.4, shade='#7a1c24'):
        p.path(outer, p.lin((0, '#c8382e'), (0.5, '#dd5a2e'), (1, '#e8843a')))
    middle = 'M500 300C620 400 640 520 620 600C670 590 700 550 704 500C770 580 790 650 780 730C760 880 640 960 500 960C340 960 220 860 220 700C220 640 236 590 270 550C290 600 330 630 370 630C460 560 520 440 500 300Z'
    with relief(p, 110, 0.15, 0.4, shade='#a83020'):
        p.path(middle, p.lin((0, '#ee8a34'), (0.6, '#f4b044'), (1, '#f6c65c')))
    core = 'M510 590C600 680 640 740 630 820C620 910 560 950 496 950C420 950 360 900 360 820C360 770 390 740 420 720C480 700 510 660 510 590Z'
    p.path(core, p.lin((0, '#fbd970'), (1, '#fff0c0')), 'filter="url(#b4)"')


def striped(p, d, x0, x1, y0, y1):
    with relief(p, 70, 0.5, 0.5):
        p.path(d, CREAM)
        with p.group(clip=d):
            for x in range(x0, x1, 216):
                p.path(poly(((x, y1), (x + 108, y1), (x + 178, y0), (x + 70, y0))), SLATE)


@painted
def clapper_board(p):
    """chalk on slate: the film begins"""
    with p.group(tf='rotate(-13 110 300)'):
        striped(p, box(80, 190, 850, 126, 20), 100, 900, 190, 316)
    solid(p, box(80, 330, 850, 620, 36), SLATE, 110)
    striped(p, box(80, 330, 850, 126, 20), 10, 900, 456, 330)
    solid(p, oval(130, 322, 46, 46), BRIGHT_GOLD, 60)
    play = poly(((410, 560), (410, 830), (640, 695)))
    p.path(play, CREAM, rounded(CREAM, 50))
    p.texture(play, 'rough', 0.3)


@painted
def tickets(p):
    """two, as one doesn't go alone"""
    stub = 'M60 250H940V420A86 86 0 0 0 940 590V760H60V590A86 86 0 0 0 60 420Z'
    for turn, c, y in ((12, BRIGHT_GOLD, -30), (-10, BRIGHT_RED, 30)):
        with p.group(tf=f'translate(0,{y}) rotate({turn} 500 500)'):
            soft(p, stub, '#3a1c20', 0.4, 10)
            solid(p, stub, c, 80, rounded(c, 36))
            p.line('M760 270V740', CREAM, 20, 0.9, 'stroke-dasharray="8 46"')
            p.line('M130 300H690V710H130Z', CREAM, 18, 0.75)
    with p.group(tf='translate(0,30) rotate(-10 500 500)'):
        p.path(star(410, 515, 150, waist=0.5), CREAM, rounded(CREAM, 24))


@painted
def desk_calendar(p):
    """somebody looks forward to a day"""
    for k in range(2):
        solid(p, box(80 + k * 10, 170 - k * 20, 840, 800 - k * 26, 44), (dk(CREAM, 0.3), CREAM)[k], 80)
    head = 'M90 340V194Q90 150 134 150H886Q930 150 930 194V340Z'
    solid(p, head, BRIGHT_RED, 100)
    for y in range(3):
        for x in range(4):
            p.path(box(160 + x * 182, 410 + y * 170, 136, 122, 22), (BRIGHT_BLUE, dk(CREAM, 0.22))[(x, y) in ((0, 0), (3, 2))], 'opacity=".62"')
    heart(p, 592, 640, 0.21, BRIGHT_RED)
    for x in (230, 416, 602, 788):
        p.path(oval(x, 236, 32, 32), dk(BRIGHT_RED, 0.6))
        with relief(p, 50, 0.6, 0.6):
            p.line(f'M{x} 236C{x-60} 180 {x-50} 50 {x} 50S{x+44} 120 {x+20} 160', BRIGHT_GOLD, 36)


@painted
def clipboard(p):
    """two done, one to go"""
    board = box(90, 100, 800, 880, 70)
    solid(p, board, OAK, 110)
    p.texture(board, 'grainV', 0.45)
    soft(p, box(170, 220, 650, 690, 16), '#3a2018', 0.45, 10)
    solid(p, box(165, 210, 650, 690, 16), CREAM, 60)
    for k, y in enumerate((400, 570, 740)):
        p.line(f'M450 {y}H{730-k*50}', dk(CREAM, 0.5), 38)
        p.line(box(230, y - 50, 100, 100, 14), dk(CREAM, 0.42), 18)
        if k < 2:
            p.line(f'M240 {y-10}L286 {y+40}L390 {y-86}', BRIGHT_GREEN, 42)
    with relief(p, 80, 0.6, 0.6):
        p.path(oval(490, 96, 92, 84) + oval(490, 92, 36, 34), BRIGHT_GOLD, 'fill-rule="evenodd"')
        p.path('M270 270V200Q270 130 340 130H640Q710 130 710 200V270Z', lit(p, BRIGHT_GOLD))


# ================================================================ medals
def medal(p, metal, band, sign):
    """sign: lines for a pen, or an outline that ends with Z"""
    for tone, points in ((dk(band, 0.25), ((560, 10), (800, 10), (610, 410), (450, 350))), (band, ((200, 10), (440, 10), (610, 410), (400, 410)))):
        solid(p, poly(points), tone, 90)
        (ax, ay), (bx, by), (cx, cy), (dx, dy) = points
        p.path(poly(((ax * 0.6 + bx * 0.4, ay), (ax * 0.4 + bx * 0.6, ay), (dx * 0.4 + cx * 0.6, dy * 0.4 + cy * 0.6), (dx * 0.6 + cx * 0.4, dy * 0.6 + cy * 0.4))), CREAM, 'opacity=".85"')
    solid(p, box(390, 370, 220, 74, 34), dk(metal, 0.08), 60)
    rim = smooth([(500 + q * math.cos(a), 700 + q * math.sin(a)) for a, q in ((k * math.pi / 18, (302, 286)[k % 2]) for k in range(36))], True)
    solid(p, rim, metal, 130)
    p.path(oval(500, 700, 226, 226), p.lin((0, dk(metal, 0.34)), (1, lt(metal, 0.2)), to=(0.6, 1)))
    p.path(oval(500, 700, 212, 212), p.lin((0, lt(metal, 0.3)), (1, dk(metal, 0.06)), to=(0.6, 1)))
    for d, c in ((10, dk(metal, 0.3)), (-5, lt(metal, 0.7)), (0, dk(metal, 0.42))):
        with p.group(move=(500 + d, 700 + d)):
            p.path(sign, c, rounded(c, 26)) if sign[-1] == 'Z' else p.line(sign, c, 62)


@painted
def star_medal(p):
    medal(p, BRIGHT_GOLD, BRIGHT_BLUE, star(0, 6, 140, waist=0.5))


@painted
def gold_medal(p):
    medal(p, BRIGHT_GOLD, BRIGHT_RED, 'M-56 -66L14 -116V116')


@painted
def silver_medal(p):
    medal(p, SILVER, BRIGHT_GREEN, 'M-70 -56C-60 -140 76 -134 70 -46C66 10 -40 60 -74 112H78')


@painted
def bronze_medal(p):
    medal(p, BRONZE, PLUM, 'M-68 -96C-10 -136 70 -112 64 -56C60 -14 20 -4 -14 -4C30 -4 74 14 72 58C66 124 -20 136 -76 94')


@painted
def prize_rosette(p):
    """the biggest pumpkin has won it"""
    for side in (-1, 1):
        solid(p, poly(((500 - side * 40, 560), (500 + side * 150, 520), (500 + side * 270, 920), (500 + side * 160, 890), (500 + side * 90, 980))), dk(BRIGHT_BLUE, 0.12), 80)
    for r, c, n in ((400, BRIGHT_BLUE, 18), (300, lt(BRIGHT_BLUE, 0.3), 14)):
        with relief(p, 70, 0.5, 0.45):
            for k in range(n):
                a, b, m = (((k + q) * 2 * math.pi / n) for q in (0, 1, 0.5))
                at = lambda t, q: f'{500+q*math.cos(t):.0f} {400+q*math.sin(t):.0f}'
                p.path(f'M500 400L{at(a, r * 0.92)}Q{at(m, r * 1.1)} {at(b, r * 0.92)}Z', (c, dk(c, 0.2))[k % 2])
    solid(p, oval(500, 400, 206, 206), BRIGHT_GOLD, 80)
    p.path(oval(500, 400, 170, 170), lit(p, CREAM))
    p.line('M450 350L514 306V496', BRIGHT_RED, 54)


# ================================================================ places
@painted
def cottage(p):
    """somebody is at home"""
    for x, y, r, c in ((190, 460, 150, BRIGHT_GREEN), (140, 610, 130, dk(BRIGHT_GREEN, 0.1)), (250, 640, 130, BRIGHT_GREEN)):
        solid(p, oval(x, y, r, r * 1.1), c, 190)
    solid(p, box(660, 150, 110, 260, 12), dk(BRIGHT_RED, 0.3), 60)
    wall = poly(((250, 480), (530, 230), (810, 480), (810, 900), (250, 900)))
    solid(p, wall, CREAM, 110)
    soft(p, limb([(190, 560, 70), (530, 250, 70), (870, 560, 70)], 1), '#5a3024', 0.4, 10)
    with relief(p, 90, 0.5, 0.5):
        p.line('M170 510L530 170L890 510', BRIGHT_RED, 108)
    solid(p, 'M450 900V680Q450 600 530 600T610 680V900Z', BRIGHT_BLUE, 70)
    p.path(oval(582, 770, 15, 15), BRIGHT_GOLD)
    for x in (318, 654):
        p.path(box(x - 12, 608, 112, 142, 14), dk(OAK, 0.2))
        p.path(box(x + 4, 624, 80, 110, 6), p.lin((0, '#fbe6a4'), (1, '#f0b654')))
        p.line(f'M{x+44} 624V734M{x+4} 676H{x+84}', dk(OAK, 0.2), 12)
    p.path(oval(530, 440, 50, 50), dk(OAK, 0.2))
    p.path(oval(530, 440, 34, 34), '#f5cf78')
    solid(p, 'M40 930Q40 840 130 850Q180 780 270 830Q350 790 430 880H630Q700 790 790 830Q880 780 920 850Q990 860 980 930Q960 970 500 970T40 930Z', dk(BRIGHT_GREEN, 0.06), 90)


@painted
def language_globe(p):
    """how one says it elsewhere"""
    ball = oval(450, 460, 410, 410)
    with relief(p, 380, 0.5, 0.35):
        p.path(ball, p.rad((0, lt(BRIGHT_BLUE, 0.3)), (0.5, BRIGHT_BLUE), (1, dk(BRIGHT_BLUE, 0.3)), at=(0.36, 0.32, 0.75)))
        with p.group(clip=ball):
            p.line('M450 50V870' + oval(450, 460, 210, 410) + 'M40 460H860M90 250Q450 330 810 250M90 670Q450 590 810 670', CREAM, 30)
            p.line(ball, CREAM, 60)
    talk = 'M560 560H900Q970 560 970 630V810Q970 880 900 880H720L600 980V880H560Q490 880 490 810V630Q490 560 560 560Z'
    soft(p, talk, '#22283a', 0.5, 10)
    solid(p, talk, CREAM, 70)
    p.line('M590 810L660 630L730 810M616 750H704', BRIGHT_RED, 40)
    p.line('M870 740A48 48 0 1 0 870 780M874 700V812', BRIGHT_RED, 36)


@painted
def big_top(p):
    """the show is about to begin"""
    strips = [(-1 + k * 2 / 9, -1 + (k + 1) * 2 / 9, (BRIGHT_RED, CREAM)[k % 2]) for k in range(9)]
    at = lambda u, y0, y1, w0, w1, v: (500 + u * (w0 + (w1 - w0) * v), y0 + (y1 - y0) * v + 40 * (1 - u * u) * v)
    p.line('M500 200V40', dk(OAK, 0.3), 22)
    solid(p, 'M508 30Q580 10 620 50T730 60Q690 100 720 140Q640 150 600 130T508 130Z', BRIGHT_BLUE, 50)
    with relief(p, 130, 0.5, 0.4):
        for a, b, c in strips:
            p.path(poly((at(a, 540, 930, 400, 430, 0), at(b, 540, 930, 400, 430, 0), at(b, 540, 930, 400, 430, 1), at(a, 540, 930, 400, 430, 1))), c)
    solid(p, 'M500 560C500 700 430 830 340 950Q500 990 660 950C570 830 500 700 500 560Z', '#6a3040', 60)
    for side in (-1, 1):
        bar(p, [(500 + side * 60, 790, 12), (500 + side * 110, 870, 30)], BRIGHT_GOLD)
    with relief(p, 130, 0.5, 0.4):
        for a, b, c in strips:
            (x, y), (u, v) = at(a, 0, 540, 30, 460, 1), at(b, 0, 540, 30, 460, 1)
            p.path(f'M{500+a*24:.0f} 170Q{500+a*150:.0f} 400 {x:.0f} {y:.0f}V{y+30:.0f}Q{(x+u)/2:.0f} {max(y,v)+110:.0f} {u:.0f} {v+30:.0f}V{v:.0f}Q{500+b*150:.0f} 400 {500+b*24:.0f} 170Z', c)
    p.line(smooth([at(k / 8 - 1, 0, 540, 30, 460, 1) for k in range(17)]), BRIGHT_GOLD, 24)


# ================================================================ feasts and tickets
@painted
def party_popper(p):
    """has just gone off"""
    for x, y, turn, c in ((270, 150, 20, BRIGHT_BLUE), (250, 290, 50, BRIGHT_GOLD), (640, 60, 10, BRIGHT_GOLD), (700, 140, 40, BRIGHT_GREEN), (930, 330, 20, BRIGHT_RED), (840, 420, 60, BRIGHT_GOLD), (900, 500, 10, BRIGHT_GREEN), (730, 770, 30, BRIGHT_RED), (860, 720, 50, PLUM)):
        solid(p, box(-38, -32, 76, 64, 10), c, 40, f'transform="translate({x},{y}) rotate({turn})"')
    cone = 'M50 930L290 360Q400 360 520 480T640 710L90 965Q40 975 50 930Z'
    with relief(p, 170, 0.5, 0.45):
        p.path(cone, BRIGHT_GOLD)
        with p.group(clip=cone):
            for k in range(4):
                p.line(f'M{100+k*100} {480-k*20}Q{260+k*90} {640+k*6} {300+k*130} {980-k*20}', BRIGHT_RED, 50)
    for rx, ry, c in ((244, 96, lt(BRIGHT_GOLD, 0.15)), (206, 62, '#5a2c34')):
        solid(p, oval(0, 0, rx, ry), c, 60, 'transform="translate(466,534) rotate(45)"')
    for c, pts in (
        (BRIGHT_RED, [(390, 450, 20), (410, 330, 62), (480, 240, 66), (560, 150, 62), (500, 50, 58), (420, 90, 46), (470, 180, 20)]),
        (PLUM, [(470, 530, 20), (570, 390, 66), (690, 350, 66), (720, 250, 62), (820, 200, 60), (850, 90, 30)]),
        (BRIGHT_BLUE, [(550, 620, 20), (660, 560, 64), (730, 620, 64), (820, 580, 62), (950, 630, 30)]),
    ):
        solid(p, ribbon(pts), c, 60)


@painted
def heart_shaped_box(p):
    """of chocolates"""
    pink = '#d9688c'
    solid(p, HEART, dk(pink, 0.3), 120, 'transform="translate(0,56)"')
    with relief(p, 260, 0.45, 0.45):
        p.path(HEART, lit(p, pink))
        with p.group(clip=HEART):
            for w, c in ((150, BRIGHT_GOLD), (60, lt(BRIGHT_GOLD, 0.4))):
                p.line('M0 500Q500 400 1000 300', c, w)
    bow(p, 330, 416, 1.25, BRIGHT_GOLD)


@painted
def horseshoe(p):
    """hung up the right way, so that the luck stays in"""
    shoe = [(236, 60, 130), (150, 260, 170), (130, 520, 206), (260, 790, 226), (500, 890, 236), (740, 790, 226), (870, 520, 206), (850, 260, 170), (764, 60, 130)]
    with relief(p, 170, 0.6, 0.55):
        p.path(ribbon(shoe), BRIGHT_GOLD)
        for x in (236, 764):
            p.path(box(x - 88, 20, 176, 96, 30), BRIGHT_GOLD)
    line = smooth([(x, y) for x, y, _ in shoe[1:-1]])
    for dx, c in ((-6, dk(BRIGHT_GOLD, 0.6)), (6, lt(BRIGHT_GOLD, 0.6)), (0, dk(BRIGHT_GOLD, 0.32))):
        p.line(line, c, 62, 1, f'transform="translate({dx},{dx})"')
    for x, y in ((146, 330), (140, 560), (256, 780), (744, 780), (860, 560), (854, 330)):
        p.path(box(x - 22, y - 22, 44, 44, 8), '#4a2c20')


@painted
def chefs_hat(p):
    """starched this morning"""
    white, sag = '#f3eada', lambda x, y: (x, y + 50 * (1 - ((x - 500) / 280) ** 2))
    with relief(p, 210, 0.5, 0.35, shade='#6a5060'):
        for x, y, r in ((230, 390, 190), (770, 390, 190), (380, 260, 200), (620, 260, 200), (500, 420, 240)):
            p.path(oval(x, y, r, r * 0.96), white)
        p.path('M200 480H800L760 800H240Z', white)
    for x, u in ((320, 240), (440, 420), (560, 580), (680, 760)):
        for dx, c, op in ((0, '#6a5468', 0.5), (-24, '#fffaee', 0.9)):
            soft(p, ribbon([(x + dx, 740, 26), ((x + u) / 2 + dx, 560, 24), (u + dx, 410, 4)]), c, op, 4)
    edge = lambda y: [sag(222 + k * 55.6, y) for k in range(11)]
    with relief(p, 90, 0.5, 0.4):
        p.path(poly(edge(700) + edge(910)[::-1]), white)
        for k in range(10):
            for row in range(2):
                if (k + row) % 2:
                    (x, a), (u, b), y = *(sag(222 + q * 55.6, 750) for q in (k, k + 1)), row * 56
                    p.path(poly(((x, a + y), (u, b + y), (u, b + y + 56), (x, a + y + 56))), BRIGHT_RED)


@painted
def hard_hat(p):
    """even here somebody has found a clover"""
    c = '#eeb233'
    dome = 'M120 700C110 330 290 150 500 150S890 330 880 700Z'
    with relief(p, 330, 0.5, 0.45):
        p.path(dome, lit(p, c))
    for x0, x1 in ((330, 250), (670, 750)):
        with relief(p, 60, 0.5, 0.5):
            bar(p, [(x0 + (500 - x0) * 0.3, 240, 40), (x0, 380, 56), (x1, 640, 62)], lt(c, 0.06))
    with relief(p, 90, 0.5, 0.55):
        bar(p, [(500, 190, 140), (500, 340, 156), (500, 640, 166)], lt(c, 0.16))
    brim = 'M70 660Q500 540 930 660Q990 690 970 760Q950 800 900 790Q500 690 100 790Q50 800 30 760Q10 690 70 660Z'
    soft(p, brim, '#6a3a1c', 0.45, 10)
    solid(p, brim, c, 90)
    solid(p, oval(500, 440, 130, 130), CREAM, 60)
    clover(p, 500, 440, 0.76, BRIGHT_GREEN)


@painted
def passport(p):
    """for those who travel after their luck"""
    c = '#4d7f5e'
    solid(p, box(130, 60, 760, 920, 40), dk(c, 0.3), 70)
    solid(p, box(130, 50, 734, 900, 20), CREAM, 40)
    for y in (912, 930):
        p.line(f'M170 {y}H850', dk(CREAM, 0.4), 8, 0.6)
    cover = box(110, 20, 740, 870, 44)
    solid(p, cover, c, 110)
    p.texture(cover, 'rough', 0.2)
    p.line(box(166, 78, 628, 754, 26), BRIGHT_GOLD, 20, 0.9)
    p.line('M480 380Q484 560 560 640', '#f0c458', 36)
    clover(p, 480, 380, 1.66, '#f0c458')
    p.line('M300 736H660', '#f0c458', 40)


@painted
def forbidding_ring(p):
    """what lies in it is not allowed, or gone"""
    with relief(p, 100, 0.5, 0.55):
        p.line('M220 220L780 780', BRIGHT_RED, 92)
        p.line(oval(500, 500, 420, 420), BRIGHT_RED, 104)


# ================================================================ lost by people of another time
@painted
def floppy_disk(p):
    """holds a whole love letter"""
    c = '#56616c'
    solid(p, 'M140 20H930Q980 20 980 70V930Q980 980 930 980H70Q20 980 20 930V140Z', c, 90)
    solid(p, box(250, 24, 530, 330, 20), SILVER, 60)
    p.path(box(590, 70, 120, 230, 14), dk(c, 0.4))
    solid(p, box(160, 470, 680, 500, 20), CREAM, 40)
    p.path(box(160, 470, 680, 90, 16), BRIGHT_RED)
    for y, w in ((660, 520), (770, 300)):
        p.line(smooth([(230 + x, y + 16 * math.sin(x / 19)) for x in range(0, w, 14)]), BRIGHT_BLUE, 18)
    heart(p, 700, 820, 0.18, BRIGHT_RED)


@painted
def videocassette(p):
    """somebody has watched it too often"""
    c = '#515660'
    p.line('M300 780C280 930 420 900 470 830S640 960 700 780', '#7a4e3c', 34)
    solid(p, box(10, 210, 980, 610, 40), c, 90)
    p.line('M60 280H940M60 750H940', dk(c, 0.45), 14, 0.8)
    window = box(110, 350, 780, 310, 60)
    p.path(window, '#2c2630')
    with p.group(clip=window):
        for x, r in ((230, 150), (770, 190)):
            p.path(oval(x, 505, r, r), '#7a4e3c')
            for q in (0.82, 0.66):
                p.line(oval(x, 505, r * q, r * q), '#5a3830', 7)
            p.path(oval(x, 505, 76, 76), lit(p, SILVER))
            p.line(oval(x, 505, 44, 44), '#2c2630', 34, 1, 'stroke-dasharray="1 45"')
            p.path(oval(x, 505, 36, 36), '#2c2630')
    solid(p, box(340, 330, 320, 350, 20), CREAM, 40)
    p.path(box(340, 330, 320, 90, 16), BRIGHT_RED)
    clover(p, 500, 548, 0.6, BRIGHT_GREEN)


# ================================================================ the hand
@painted
def pointing_hand(p):
    """of somebody who helps; a clover holds her sleeve together"""
    skin, sleeve = '#f2bf94', '#3f8a76'
    deep, fingers = skin_shade(skin, 0.7), (
        [(360, 700, 190), (236, 590, 150), (140, 480, 126)],
        [(420, 560, 172), (378, 330, 156), (352, 96, 136)],
        [(546, 570, 160), (540, 452, 150)],
        [(660, 590, 150), (664, 484, 142)],
        [(752, 630, 136), (766, 552, 126)],
    )
    with relief(p, 160, 0.6, 0.5, shade=deep):
        for finger in fingers:
            bar(p, finger, skin)
        p.path(smooth([(330, 560), (440, 490), (620, 510), (790, 570), (820, 670), (740, 850), (390, 850), (290, 710)], True), skin)
    for finger in fingers:  # warm where the blood is near
        x, y, w = finger[-1]
        with p.group(clip=limb(finger)):
            soft(p, oval(x, y - w * 0.2, w * 0.5, w * 0.5), '#e2806a', 0.45, 24)
    for line in ([(474, 428, 6), (480, 540, 19), (494, 650, 2)], [(604, 438, 6), (606, 550, 19), (608, 650, 2)], [(730, 500, 6), (722, 590, 17), (710, 670, 2)], [(300, 556, 6), (336, 630, 17), (410, 680, 2)]):
        p.path(ribbon([(x + 16, y + 20, w * 0.9) for x, y, w in line]), lt(skin, 0.5), 'filter="url(#b4)" opacity=".7"')
        p.path(ribbon(line), deep, 'filter="url(#b2)" opacity=".9"')
    for y in (310, 336):
        p.line(f'M346 {y}q28 13 60 0', deep, 9, 0.6)
    for x, y, turn in ((349, 88, -6), (138, 478, -42)):
        with p.group(tf=f'translate({x},{y}) rotate({turn})'), relief(p, 24, 0.4, 0.4, shade=deep):
            p.path(box(-32, -38, 64, 80, 30), '#f6cdb2')
    shirt = 'M360 780Q560 820 766 780Q790 780 790 810V880H336V810Q336 780 360 780Z'
    soft(p, shirt, deep, 0.5, 10)
    solid(p, shirt, CREAM, 70)
    solid(p, 'M330 846Q560 890 796 846Q826 846 826 880V970Q826 990 800 990H326Q300 990 300 970V880Q300 846 330 846Z', sleeve, 120)
    solid(p, oval(700, 928, 46, 46), BRIGHT_GOLD, 50)
    clover(p, 700, 928, 0.22, dk(BRIGHT_GOLD, 0.4))


@painted
def coin(p):
    """it stands on its edge"""
    p.path(oval(540, 500, 420, 440), dk(BRIGHT_GOLD, 0.45))
    solid(p, oval(480, 500, 420, 440), BRIGHT_GOLD, 150)
    p.line(oval(480, 500, 340, 356), dk(BRIGHT_GOLD, 0.3), 18, 0.7)
    clover(p, 480, 500, 1.6, BRIGHT_GOLD)
