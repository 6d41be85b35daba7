"""What stands on shelves and lies on tables at home, each thing with its story."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, ribbon
from things import painted
from things.gadgets import BRASS, INK, ball, polished, star, tin
from things.treats import glowing

GOLD, RED, OCHRE, GREEN, BLUE, OAK, WALNUT, PAPER = '#daa23e', '#b54a3c', '#cf9c48', '#6f8a5c', '#5a829e', '#b98a58', '#7a5038', '#efe2c6'


def timber(p, d, c, size=120, along='H', grain=0.45):
    """planed, then waxed for years"""
    with relief(p, size, 0.5, 0.45):
        p.path(d, p.lin((0, lt(c, 0.12)), (0.5, c), (1, dk(c, 0.16)), to=(0.4, 1)))
    p.texture(d, 'grain' + along, grain)


def golden(p, to=(1, 0.1)):
    """for what is round"""
    return p.lin((0, '#b0742e'), (0.26, '#f7dc94'), (0.52, GOLD), (0.84, '#96602a'), (1, '#b57a34'), to=to)


def block(x, y, w, d, h, turn, tilt=0.5):
    """A box that stands on x, y, seen from above. Returns where a spot of it is: u along its left front, v along its right one, both from -1 to 1, and how high"""
    c, s = math.cos(turn), math.sin(turn)
    return lambda u, v, z: (x + (u * w * c - v * d * s) / 2, y + (u * w * s + v * d * c) / 2 * tilt - z * h)


def left_side(at, u0=-1, u1=1, z0=0, z1=1):
    return poly([at(u0, 1, z1), at(u1, 1, z1), at(u1, 1, z0), at(u0, 1, z0)])


def right_side(at, v0=1, v1=-1, z0=0, z1=1):
    return poly([at(1, v0, z1), at(1, v1, z1), at(1, v1, z0), at(1, v0, z0)])


def top_side(at, u0=-1, u1=1, v0=-1, v1=1, z=1):
    return poly([at(u0, v0, z), at(u1, v0, z), at(u1, v1, z), at(u0, v1, z)])


# ================================================================ on the shelf
@painted
def teapot(p):
    """was broken once, and mended with gold"""
    c = '#b9523f'
    with relief(p, 66):
        p.line('M730 300C800 150 950 190 940 340C930 470 820 560 700 580', c, 62)
    with relief(p, 110, 0.5, 0.4):
        p.path(ribbon([(380, 560, 200), (210, 500, 150), (130, 370, 92), (62, 262, 78), (40, 226, 96)]), c)
    p.path(oval(38, 222, 47, 20), '#5a2c28', 'transform="rotate(-32 38 222)"')
    d = smooth([(470, 210), (640, 236), (770, 340), (796, 480), (720, 620), (600, 700), (620, 744), (330, 744), (350, 700), (230, 620), (150, 480), (176, 340), (306, 236)], True)
    with relief(p, 330, 0.5, 0.35):
        p.path(d, glowing(p, c))
    with p.group(clip=d):
        p.path(box(100, 708, 800, 60), dk(c, 0.3), 'filter="url(#b4)" opacity=".6"')
        for x, y, s in ((400, 470, 44), (560, 520, 36), (480, 590, 28), (300, 540, 26)):  # a spray of blossom
            p.line(f'M{x} {y}Q{x-20} 620 430 660', PAPER, 8, 0.7)
            for k in range(5):
                a = k * 1.257 + x
                p.path(oval(x + math.cos(a) * s * 0.6, y + math.sin(a) * s * 0.6, s * 0.44, s * 0.44), PAPER)
            p.path(oval(x, y, s * 0.3, s * 0.3), OCHRE)
        for seam in ([(640, 230, 12), (676, 310, 14), (650, 390, 15), (720, 470, 16), (690, 560, 13), (740, 640, 8)], [(652, 390, 14), (580, 410, 12), (540, 380, 5)], [(716, 470, 12), (800, 450, 8)]):
            p.path(ribbon(seam, 1), dk(BRASS, 0.4), 'transform="translate(3,5)"')
            p.path(ribbon(seam, 1), lt(BRASS, 0.35))
        soft(p, ribbon([(226, 460, 8), (260, 360, 44), (350, 290, 8)]), '#ffe4cc', 0.5, 10)
    with relief(p, 90, 0.5, 0.4):
        p.path('M290 232Q300 130 470 124Q640 130 650 232Q470 290 290 232Z', c)
    p.path(ribbon([(282, 232, 16), (470, 272, 22), (658, 232, 16)]), lt(BRASS, 0.2))
    ball(p, 470, 84, 50, c)


@painted
def radio(p):
    """fell once: its plaster holds"""
    c = '#d9852f'
    p.line('M560 240L900 60', '#6f7884', 24)
    p.line('M556 234L896 54', '#c3c8c6', 8)
    ball(p, 902, 56, 27, '#a3aaac')
    for x in (130, 760):
        p.path(box(x, 880, 120, 56, 16), dk(WALNUT, 0.3))
    tin(p, box(24, 230, 952, 674, 110), c, 170)
    p.path(box(80, 284, 840, 566, 66), dk(c, 0.5), 'opacity=".6"')
    tin(p, box(88, 292, 832, 560, 60), mix(c, PAPER, 0.62), 60)
    grille = box(126, 334, 376, 474, 40)
    p.path(grille, '#7a5a40')
    with p.group(clip=grille):  # woven cloth
        for k in range(-14, 30):
            p.line(f'M{126+k*28} 334l480 480', '#b8946a', 9, 0.75)
            p.line(f'M{126+k*28} 814l480 -480', '#94704c', 9, 0.75)
        soft(p, box(126, 320, 376, 50), INK, 0.5, 10)
    with relief(p, 30):
        for y in (452, 570, 688):
            p.line(f'M132 {y}H496', BRASS, 22)
    _stations(p)
    for x, a in ((626, -2.2), (800, -0.7)):
        p.path(oval(x + 8, 692, 82, 82), INK, 'opacity=".4" filter="url(#b4)"')
        with relief(p, 110):
            p.path(oval(x, 680, 78, 78), WALNUT)
        p.line(f'M{x+math.cos(a)*26:.0f} {680+math.sin(a)*26:.0f}L{x+math.cos(a)*58:.0f} {680+math.sin(a)*58:.0f}', PAPER, 14)
    plaster(p, 880, 262, 40)


def _stations(p):
    p.path(box(540, 334, 344, 196, 28), polished(p))
    p.path(box(556, 350, 312, 164, 18), p.lin((0, '#3f3a40'), (1, '#5c4a44')))
    for k in range(9):
        p.line(f'M{580+k*33} {424-k%2*12}V450', '#f0d69c', 8)
    p.line('M580 478H846', '#f0d69c', 7, 0.7)
    p.line('M690 366V500', '#d9644c', 13)


def plaster(p, x, y, turn):
    with p.group(tf=f'translate({x},{y}) rotate({turn})'):
        with relief(p, 40, 0.45, 0.4):
            p.path(box(-110, -37, 220, 74, 36), '#e2b795')
        p.path(box(-36, -30, 72, 60, 8), '#efd0b2')
        for u in (-84, -62, 62, 84):
            for v in (-14, 14):
                p.path(oval(u, v, 6, 6), '#b08464')


@painted
def mantelpiece_clock(p):
    """a mouse has moved in, and has a door of its own"""
    c = '#8a573a'
    for x in (50, 770):
        timber(p, box(x, 800, 180, 62, 14), dk(c, 0.3), 50)
    case = 'M60 700C60 610 150 640 190 520C220 180 330 20 500 20C670 20 780 180 810 520C850 640 940 610 940 700V740H60Z'
    timber(p, case, c, 220, 'H', 0.5)
    p.line('M130 690C190 660 220 610 240 520C262 230 360 76 500 76C640 76 738 230 760 520C780 610 810 660 870 690', lt(OAK, 0.1), 13, 0.75)
    timber(p, box(20, 690, 960, 130, 26), lt(c, 0.08), 80)
    p.path(oval(500, 362, 262, 262), polished(p))
    face = oval(500, 362, 222, 222)
    p.path(face, p.lin((0, dk(PAPER, 0.14)), (0.4, PAPER), (1, lt(PAPER, 0.3))))
    for k in range(12):
        a, far = k * math.pi / 6, 148 if k % 3 == 0 else 168
        p.line(f'M{500+math.cos(a)*far:.0f} {362+math.sin(a)*far:.0f}L{500+math.cos(a)*194:.0f} {362+math.sin(a)*194:.0f}', '#5a4038', 17 if k % 3 == 0 else 11)
    for a, far, w in ((3.9, 108, 22), (-0.42, 160, 17)):
        x, y = math.cos(a), math.sin(a)
        p.path(ribbon([(500 - x * 30, 362 - y * 30, 8), (500 + x * far * 0.6, 362 + y * far * 0.6, w * 1.5), (500 + x * far, 362 + y * far, 3)]), '#4a3430')
    ball(p, 500, 362, 22, BRASS)
    p.path('M424 820V758A76 76 0 0 1 576 758V820Z', lt(OAK, 0.2))
    timber(p, 'M440 820V760A60 62 0 0 1 560 760V820Z', '#a8503c', 40, 'V')
    p.path(oval(500, 748, 22, 22), '#ffdf94')
    p.line('M500 726V770M478 748H522', WALNUT, 6)
    ball(p, 540, 786, 9, BRASS)


def book(p, x, y, w, d, h, turn, c, spine='left'):
    at = block(x, y, w, d, h, turn)
    with relief(p, 60, 0.45, 0.5):
        for side, name, tone in ((left_side, 'left', 0.1), (right_side, 'right', 0.3)):
            p.path(side(at), dk(c, tone), f'stroke="{dk(c, tone)}" stroke-width="10" stroke-linejoin="round"')
            if name != spine:
                p.path(side(at, *((-0.97, 1) if name == 'left' else (1, -0.97)), 0.14, 0.86), dk(PAPER, tone * 0.8))
        p.path(top_side(at), lt(c, 0.14), f'stroke="{lt(c, 0.14)}" stroke-width="10" stroke-linejoin="round"')
    for k in range(5):
        z = 0.24 + k * 0.13
        a, b, e, f = (at(-0.95, 1, z), at(0.98, 1, z)) + (at(1, 0.98, z), at(1, -0.95, z))
        (x0, y0), (x1, y1) = (a, b) if spine == 'right' else (e, f)
        p.line(f'M{x0:.0f} {y0:.0f}L{x1:.0f} {y1:.0f}', '#8a6a4c', 4, 0.4)
    for q in (-0.74, -0.6, 0.6, 0.74):
        p.path(left_side(at, q - 0.025, q + 0.025) if spine == 'left' else right_side(at, q + 0.025, q - 0.025), lt(BRASS, 0.2))
    return at


@painted
def books(p):
    """read up to the leaf"""
    book(p, 490, 780, 720, 520, 120, 0.3, '#58809c', 'right')
    book(p, 510, 636, 660, 480, 104, 0.62, '#b04c3e')
    book(p, 480, 506, 700, 470, 92, 0.2, '#5a5056')
    at = book(p, 500, 380, 700, 500, 128, 0.5, '#6f9060', 'right')
    p.line(top_side(at, -0.84, 0.84, -0.8, 0.8), lt(BRASS, 0.3), 9, 0.8)
    x, y = at(0.1, 1, 0.55)
    with relief(p, 40):
        p.path(leaf(x, y, 190, 2.0, 0.36), '#c98a4a')
    p.line(f'M{x:.0f} {y:.0f}l-66 144', dk('#c98a4a', 0.4), 7, 0.7)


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
            p.path(ribbon([(0, 0, 36), (side * 34, 120, 46), (side * 20, 210, 40), (side * 44, 300, 54)]), RED)
            p.path(leaf(0, 0, 120, -1.57 + side * 1.1, 0.5), lt(RED, 0.08))
        p.path(oval(0, 0, 30, 32), dk(RED, 0.1))


@painted
def guitar(p):
    """a string has gone"""
    c, top = '#ab362f', '#d0603c'
    with p.group(tf='translate(60,-40) rotate(43 500 500) translate(25,25) scale(.95)'):
        body = smooth([(500, 476), (624, 466), (694, 540), (656, 650), (676, 720), (770, 800), (782, 930), (674, 1040), (500, 1064), (326, 1040), (218, 930), (230, 800), (324, 720), (344, 650), (306, 540), (376, 466)], True)
        with relief(p, 90, 0.5, 0.4):
            p.path(body, dk(c, 0.45), 'transform="translate(16,10)"')
        with relief(p, 110, 0.5, 0.5):
            p.path(body, p.rad((0, lt(top, 0.2)), (0.45, top), (0.8, c), (1, dk(c, 0.2)), at=(0.5, 0.6, 0.56)))
        p.texture(body, 'grainV', 0.3)
        with p.group(clip=body):
            p.line(body, PAPER, 22, 0.85)
        for r, tone in ((106, PAPER), (88, '#8a4a38'), (74, '#2f2028')):
            p.path(oval(500, 700, r, r), tone)
        timber(p, 'M452 90H548L558 640H442Z', '#8f6448', 60, 'V')
        for y in range(150, 620, 56):
            p.line(f'M{454-y*.014:.0f} {y}H{546+y*.014:.0f}', '#e6d3a8', 8, 0.85)
        with relief(p, 40):
            for y in (-30, 18, 66):
                bar(p, [(404, y, 44), (596, y, 44)], PAPER)
            p.path('M440 100L426 -70Q500 -100 574 -70L560 100Z', WALNUT)
        timber(p, box(390, 890, 220, 50, 16), dk(WALNUT, 0.2), 40)
        for x in (472, 500, 528):
            p.line(f'M{x} 20L{500+(x-500)*1.5:.0f} 906', '#f3e4c0', 8)
        sprung = 'M574 906C650 840 610 740 690 760S710 860 660 830S700 700 780 700'
        p.line(sprung, '#6a2c2c', 13, 0.5, 'transform="translate(7,7)"')
        p.line(sprung, '#f3e4c0', 12)


@painted
def crown(p):
    """one stone was lost; a button does as well"""
    back = 'M120 560L250 160L380 400L500 200L620 400L750 160L880 560Q500 400 120 560Z'
    p.path(back, p.lin((0, '#c08838'), (1, '#7a4a28')), 'stroke="#a06c30" stroke-width="20" stroke-linejoin="round"')
    d = 'M104 880L44 260Q130 450 250 520Q330 400 320 130Q420 440 500 470Q580 440 680 130Q670 400 750 520Q870 450 956 260L896 880Q500 1000 104 880Z'
    with relief(p, 150, 0.5, 0.45):
        p.path(d, golden(p), 'stroke="#c89038" stroke-width="14" stroke-linejoin="round"')
    with relief(p, 40, 0.5, 0.6):
        for y in (620, 850):
            p.line(f'M{62+(y-560)*.12:.0f} {y}Q500 {y+124} {938-(y-560)*.12:.0f} {y}', GOLD, 32)
    for x, y, r in ((250, 140, 44), (500, 176, 36), (750, 140, 44), (50, 236, 46), (320, 92, 58), (680, 92, 58), (950, 236, 46)):
        ball(p, x, y, r, GOLD if y != 140 and y != 176 else dk(GOLD, 0.3))
    for x, y, rx, ry, c in ((164, 772, 44, 62, '#4f8f7c'), (318, 812, 44, 52, RED), (682, 812, 44, 52, RED), (836, 772, 44, 62, '#4f8f7c')):
        p.path(oval(x, y, rx + 14, ry + 14), '#8f5c28')
        p.path(oval(x, y, rx, ry), p.rad((0, lt(c, 0.5)), (0.5, c), (1, dk(c, 0.4)), at=(0.38, 0.32, 0.75)))
    c = '#5d86a6'
    p.path(oval(506, 830, 94, 94), '#7a4a28', 'filter="url(#b4)" opacity=".7"')
    with relief(p, 80):
        p.path(oval(500, 820, 90, 90), c)
    p.path(oval(500, 820, 60, 60), dk(c, 0.16))
    for x, y in ((-1, -1), (1, -1), (-1, 1), (1, 1)):
        p.path(oval(500 + x * 22, 820 + y * 22, 12, 12), INK)
    p.line('M478 798L522 842M522 798L478 842', PAPER, 11)


@painted
def yarn(p):
    """a cat has had its end"""
    c = '#c44470'
    end = smooth([(190, 640), (120, 760), (110, 880), (230, 940), (430, 936), (640, 900), (800, 890), (880, 930), (850, 975), (780, 960)])
    with relief(p, 34):
        p.line(end, lt(c, 0.16), 34)
        for u, v in ((-50, -24), (-54, 8), (-34, 30)):
            p.line(f'M786 962l{u} {v}', lt(c, 0.16), 11)
    p.line(end, dk(c, 0.4), 8, 0.5, 'stroke-dasharray="3 22"')
    ball_ = oval(500, 440, 412, 412)
    with relief(p, 420, 0.5, 0.3):
        p.path(ball_, dk(c, 0.5))
        with p.group(clip=ball_):
            for k, (turn, shift, n, bend) in enumerate(((10, -150, 9, -30), (-70, -420, 9, -190), (74, -420, 8, -200), (15, 110, 8, 170), (-48, 60, 6, 130), (62, 50, 5, 90), (-30, -210, 6, -110))):
                _strands(p, turn, shift, n, bend, mix(c, lt(c, 0.4), (k * 2 % 5) * 0.07))


def _strands(p, turn, shift, n, bend, c, gap=46):
    """side by side around the ball, on top of those below"""
    with p.group(tf=f'translate(500,440) rotate({turn})'):
        soft(p, f'M-440 {shift-40}Q0 {shift+bend*2-50} 440 {shift-40}V{shift+n*gap}Q0 {shift+n*gap+bend*1.4:.0f} -440 {shift+n*gap}Z', dk(c, 0.75), 0.75, 10)
        for k in range(n):
            d = f'M-440 {shift+k*gap}Q0 {shift+k*gap+bend*(2-k/n*.6):.0f} 440 {shift+k*gap}'
            p.line(d, dk(c, 0.42), gap)
            p.line(d, c, gap * 0.76)
            p.line(d, dk(c, 0.3), gap * 0.3, 0.45, 'stroke-dasharray="3 24"')


@painted
def hourglass_done(p):
    """whoever has time builds a castle"""
    sand, glass = '#dfa94e', '#9dbcc0'
    with p.group(tf='translate(104,0) scale(.79,1)'):
        bulb = 'M180 130C180 330 300 400 450 480Q470 500 450 520C300 600 180 670 180 870H820C820 670 700 600 550 520Q530 500 550 480C700 400 820 330 820 130Z'
        for x in (130, 870):
            timber(p, f'M{x-24} 110H{x+24}L{x+17} 300Q{x+44} 500 {x+17} 700L{x+24} 890H{x-24}L{x-17} 700Q{x-44} 500 {x-17} 300Z', WALNUT, 46, 'V')
        p.path(bulb, p.lin((0, lt(glass, 0.42)), (0.5, lt(glass, 0.18)), (1, dk(glass, 0.16)), to=(1, 0.3)))
        with p.group(clip=bulb):
            with relief(p, 90, 0.4, 0.4):
                p.path(smooth([(150, 900), (200, 820), (340, 770), (500, 750), (680, 780), (800, 830), (860, 900)], True), sand)
                for x, y, w, h in ((400, 640, 70, 150), (600, 640, 70, 150), (500, 560, 90, 230), (500, 700, 260, 110)):
                    p.path(box(x - w / 2, y, w, h) + ''.join(box(x - w / 2 - 6 + k * (w + 12) * 0.39, y - 22, (w + 12) * 0.22, 26) for k in range(3)), sand)
            p.path('M474 812V756A26 28 0 0 1 526 756V812Z', dk(sand, 0.55))
            p.line('M500 548V470', WALNUT, 9)
            p.path('M504 470L566 492L504 516Z', RED)
            p.line(bulb, dk(glass, 0.5), 26, 0.5, 'filter="url(#b4)"')
            soft(p, ribbon([(234, 180, 8), (262, 280, 44), (350, 370, 6)]), '#fff6e4', 0.75, 4)
            soft(p, ribbon([(240, 850, 6), (262, 740, 36), (340, 650, 6)]), '#fff6e4', 0.6, 4)
        for y in (24, 870):
            timber(p, box(90, y, 820, 106, 40), lt(WALNUT, 0.08), 90)
            p.line(f'M130 {y+74}H870', dk(WALNUT, 0.5), 8, 0.6)


@painted
def open_book(p):
    """somebody has pressed a flower in it"""
    cover = '#54809c'
    with p.group(tf='translate(0,60) scale(1,.8)'):
        with relief(p, 60):
            p.path('M30 170Q40 130 90 132H910Q960 130 970 170V830Q760 800 560 850Q500 880 440 850Q240 800 30 830Z', cover)
        for s in (-1, 1):
            for k in (2, 1, 0):
                page = f'M500 {190+k*8}Q{500+s*200} {60+k*10} {500+s*(430+k*12)} {110+k*14}V{720+k*22}Q{500+s*210} {680+k*22} 500 {806+k*12}Z'
                p.path(page, p.lin((0, dk(PAPER, 0.3)), (0.22, PAPER), (0.6, lt(PAPER, 0.5)), (1, dk(PAPER, 0.08)), to=(s, 0)) if s > 0 else p.lin((0, dk(PAPER, 0.04)), (0.5, lt(PAPER, 0.5)), (0.8, PAPER), (1, dk(PAPER, 0.34))))
                p.line(page, '#a08868', 4, 0.6)
        for k in range(9):
            y = 200 + k * 56
            p.line(f'M110 {y-20}Q290 {y-60} {450 if k % 4 < 3 else 330} {y+(30 if k % 4 < 3 else -26)}', '#7f736c', 13, 0.7)
        p.line('M740 640C720 520 730 420 752 300', GREEN, 15)
        for x, y, a in ((738, 560, -0.5), (732, 500, 3.6), (734, 430, -0.6)):
            p.path(leaf(x, y, 120, a, 0.28), GREEN)
        for k in range(7):
            p.path(leaf(752, 270, 104, k * 0.9, 0.36), '#c4697a')
        p.path(oval(752, 270, 30, 30), OCHRE)
        with relief(p, 30):
            p.path(ribbon([(500, 190, 26), (514, 420, 30), (490, 640, 30), (520, 830, 32), (500, 940, 34)]), RED)


@painted
def telephone(p):
    """rings when the soup is on the table"""
    c = '#b8463a'
    cord = smooth([(190 - 40 * t + 34 * math.cos(t * 7), 400 + t * 130 + 26 * math.sin(t * 7)) for t in [k / 14 for k in range(50)]])
    p.line(cord, dk(c, 0.5), 24)
    p.line(cord, dk(c, 0.2), 14)
    with relief(p, 190, 0.5, 0.4):
        p.path('M330 250H670Q720 250 740 310L880 780Q910 870 820 880H180Q90 870 120 780L260 310Q280 250 330 250Z', c)
    timber(p, box(110, 836, 780, 54, 24), dk(c, 0.45), 40, 'H', 0.1)
    p.path(oval(500, 590, 226, 218), polished(p))
    p.path(oval(500, 590, 204, 196), lt(PAPER, 0.2))
    with relief(p, 40, 0.5, 0.5):
        holes = ''.join(oval(500 + 146 * math.cos(0.9 + k * 0.56), 590 + 140 * math.sin(0.9 + k * 0.56), 35, 34) for k in range(10))
        p.path(oval(500, 590, 196, 188) + holes, mix(INK, c, 0.2), 'fill-rule="evenodd"')
    p.path(oval(500, 590, 84, 80), PAPER)
    p.path('M500 640C430 590 450 546 480 552Q496 556 500 572Q504 556 520 552C550 546 570 590 500 640Z', c)
    for x in (330, 610):
        p.path(box(x, 180, 60, 96, 16), polished(p))
    with relief(p, 110, 0.5, 0.45):
        p.path('M130 120Q500 -60 870 120Q980 160 984 270Q980 330 900 330H790Q730 330 724 270Q716 200 660 190Q500 160 340 190Q284 200 276 270Q270 330 210 330H100Q20 330 16 270Q20 160 130 120Z', lt(c, 0.04))
    for x in (146, 854):
        p.line(f'M{x-104} 288H{x+104}', dk(c, 0.4), 12, 0.6)


@painted
def saxophone(p):
    """its dent dates from the wedding"""
    c = '#dfa338'
    with relief(p, 60):
        p.path(ribbon([(800, 110, 46), (880, 130, 52), (950, 190, 66), (970, 214, 60)]), '#5a4a4c')
    tube = [(800, 106, 44), (720, 84, 56), (660, 130, 66), (620, 260, 84), (560, 440, 106), (480, 680, 134), (400, 832, 168), (276, 876, 190), (180, 800, 214), (166, 650, 216), (168, 520, 226), (170, 430, 258), (172, 380, 306), (172, 350, 342)]
    with relief(p, 150, 0.5, 0.4):
        p.path(ribbon([(x + 16, y, w * 1.03) for x, y, w in tube]), p.lin((0, lt(c, 0.3)), (0.5, c), (1, '#b4762e'), to=(0.4, 1)))
    soft(p, ribbon([(650, 180, 4), (560, 390, 18), (470, 640, 22), (400, 780, 4)]), '#fbe6ac', 0.8, 4)
    soft(p, ribbon([(250, 400, 40), (232, 520, 60), (240, 680, 66), (300, 800, 30)]), '#8f5524', 0.7, 10)
    soft(p, ribbon([(84, 396, 30), (122, 500, 48), (120, 660, 46), (160, 800, 10)]), '#fdeab4', 0.95, 10)
    soft(p, ribbon([(292, 400, 4), (274, 520, 13), (272, 660, 4)]), '#fbe0a0', 0.8, 4)
    with relief(p, 40):
        p.path(oval(186, 344, 184, 70), lt(c, 0.3), 'transform="rotate(-4 184 344)"')
    p.path(oval(184, 352, 150, 48), p.lin((0, '#5e3424'), (1, '#b0702e')), 'transform="rotate(-4 184 352)"')
    for k in range(5):  # a wreath below its rim
        x, y = 92 + k * 38, 486 + 14 * math.sin(k * 0.785)
        p.path(leaf(x, y, 44, 0.5, 0.34) + leaf(x, y, 44, -0.5, 0.34), dk(c, 0.5), 'opacity=".6"')
    soft(p, oval(320, 880, 40, 26), '#7a4a24', 0.5, 10)
    p.line('M700 260L500 800', dk(c, 0.4), 17)
    for k in range(6):
        x, y, q = 640 - k * 33, 250 + k * 96, 40 + k * 5
        p.path(oval(x + 7, y + 9, q, q), '#7a4a24', 'opacity=".5"')
        ball(p, x, y, q, lt(c, 0.2))
        p.path(oval(x, y, q * 0.6, q * 0.6), PAPER)



# Outlines of the land by longitude and latitude, as a schoolbook has them.
LANDS = (
    ((-6, 35), (10, 37), (11, 33), (20, 31), (25, 32), (33, 31), (37, 21), (43, 12), (51, 12), (48, 5), (41, -2), (39, -7), (41, -15), (35, -20), (33, -27), (28, -33), (20, -35), (15, -27), (12, -18), (13, -10), (9, -1), (9, 4), (5, 6), (-4, 5), (-8, 4), (-13, 9), (-17, 14), (-16, 20), (-13, 27)),
    ((-9, 37), (-9, 43), (-2, 43), (-1, 46), (-4, 48), (2, 51), (8, 54), (10, 57), (11, 54), (19, 54), (24, 59), (29, 60), (22, 61), (25, 65), (21, 65), (17, 61), (16, 57), (13, 56), (11, 59), (6, 58), (5, 62), (14, 68), (25, 71), (40, 67), (60, 69), (80, 73), (95, 70), (98, 40), (92, 22), (80, 13), (77, 8), (73, 18), (67, 25), (57, 26), (50, 30), (56, 25), (59, 22), (52, 16), (44, 13), (35, 28), (36, 36), (28, 36), (26, 40), (36, 42), (41, 42), (38, 47), (31, 46), (28, 42), (23, 40), (23, 37), (19, 42), (13, 45), (18, 40), (16, 38), (9, 44), (3, 43), (0, 39), (-5, 36)),
    ((-5, 50), (1, 51), (0, 53), (-2, 56), (-5, 58), (-4, 54)),
    ((44, -25), (47, -25), (50, -15), (44, -17)),
    ((-45, 60), (-20, 70), (-20, 80), (-60, 80), (-55, 67)),
    ((-35, -7), (-39, -15), (-48, -26), (-58, -38), (-66, -40), (-66, 6), (-50, 0)),
)  # fmt: skip


def _on_globe(lon, lat, x=500, y=500, r=486, middle=12, tilt=0.3):
    a, b = math.radians(lon - middle), math.radians(lat)
    u, v, z = math.cos(b) * math.sin(a), math.sin(b), math.cos(b) * math.cos(a)
    return x + r * u, y - r * (v * math.cos(tilt) - z * math.sin(tilt))


@painted
def globe_showing_europe_africa(p):
    """who drew it has met the sea serpent"""
    sea, land = '#5d95a8', '#a3ac68'
    d = oval(500, 500, 486, 486)
    with relief(p, 500, 0.5, 0.35):
        p.path(d, glowing(p, sea, '#2c3c58'))
    with p.group(clip=d):
        for k in range(-80, 100, 20):
            p.line(smooth([_on_globe(12 + k, lat) for lat in range(-60, 91, 10)]), lt(sea, 0.5), 5, 0.4)
            if abs(k) < 70:
                p.line(smooth([_on_globe(lon, k) for lon in range(-78, 103, 12)]), lt(sea, 0.5), 5, 0.4)
        coasts = [poly([_on_globe(*q) for q in coast]) for coast in LANDS]
        for coast in coasts:
            p.path(coast, dk(sea, 0.3), f'stroke="{dk(sea, 0.3)}" stroke-width="34" stroke-linejoin="round" opacity=".5"')
        with relief(p, 40, 0.35, 0.5):
            for coast in coasts:
                p.path(coast, land, f'stroke="{land}" stroke-width="12" stroke-linejoin="round"')
        for lon, lat, rx, ry, c in ((8, 23, 170, 60, '#dcc48a'), (46, 23, 60, 60, '#dcc48a'), (22, -2, 80, 60, '#71905a'), (50, 60, 170, 50, '#7f9a62'), (22, -25, 50, 40, '#cdb67c')):
            x, y = _on_globe(lon, lat)
            with p.group(clip=coasts[0] if lat < 40 and lon < 40 else coasts[1]):
                soft(p, oval(x, y, rx, ry), c, 0.85, 24)
        with relief(p, 26, 0.5, 0.4):  # it looks out of the ocean in three humps
            p.path(ribbon([(134, 690, 20), (150, 590, 40), (200, 560, 44), (226, 600, 34)]) + oval(214, 586, 34, 25), '#b8685a')
            for x, w in ((214, 36), (296, 28)):
                p.line(f'M{x-34} 712A38 54 0 0 1 {x+42} 712', '#b8685a', w)
        for x in (134, 246, 330):
            p.line(f'M{x-70} 722q24 -14 44 0t44 0', PAPER, 9, 0.8)
        p.path(oval(206, 578, 7, 8), INK)


@painted
def magnifying_glass_tilted_left(p):
    """has found a clue"""
    with p.group(tf='rotate(-45 400 400)'):
        timber(p, 'M356 760H444L470 1090Q468 1150 400 1150T330 1090Z', '#8a5a40', 90, 'V')
        with relief(p, 50):
            p.path(box(352, 700, 96, 96, 16), golden(p))
            p.line('M346 790H454', GOLD, 26)
    glass = oval(400, 400, 320, 320)
    p.path(glass, p.rad((0, '#dfe9e0'), (0.6, '#b9d2d2'), (1, '#86a9b2'), at=(0.4, 0.36, 0.7)))
    with p.group(clip=glass), p.group(tf='translate(410,430) rotate(22)'):
        for k in range(6):
            q = 26 + k * 33
            p.line(f'M{-q} {q*1.5:.0f}V0A{q} {q*1.15:.0f} 0 0 1 {q} 0V{q*(1.5 if k%2 else .8):.0f}', '#7d5a54', 16, 0.8, f'stroke-dasharray="{300+k*90} 26"')
    soft(p, ribbon([(140, 420, 8), (170, 260, 54), (300, 150, 8)]), '#fff8e8', 0.65, 4)
    with relief(p, 70, 0.55, 0.6):
        p.line(oval(400, 400, 352, 352), GOLD, 70)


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
                p.path(star(x, y, 24), PAPER, 'opacity=".85"')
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
    bow(p, 500, 236, 1.12, RED)


def bow(p, x, y, s, c):
    """of broad ribbon, with its ends"""
    with p.group(tf=f'translate({x},{y}) scale({s})'):
        for side in (-1, 1):
            with relief(p, 70, 0.5, 0.4):
                p.path(ribbon([(0, 0, 40), (side * 100, 70, 84), (side * 210, 100, 96), (side * 270, 170, 90)]), dk(c, 0.12))
            with relief(p, 110, 0.5, 0.45):
                p.path(f'M0 10C{side*60} -150 {side*200} -170 {side*270} -110C{side*320} -50 {side*290} 60 {side*230} 80C{side*150} 90 {side*60} 50 0 10Z', c)
            p.path(f'M{side*90} -16C{side*130} -70 {side*200} -84 {side*226} -56C{side*240} -20 {side*210} 20 {side*180} 26C{side*140} 26 {side*110} 6 {side*90} -16Z', dk(c, 0.5))
        with relief(p, 70, 0.5, 0.5):
            p.path(box(-56, -50, 112, 110, 40), lt(c, 0.06))


@painted
def potted_plant(p):
    """a fern in the good soup bowl"""
    c = '#bf6a48'
    with p.group(tf='translate(130,190) scale(.74)'):
        for k, (a, long) in enumerate(((-0.5, 640), (0.5, 640), (0.06, 660), (-1.35, 480), (1.35, 480), (-0.9, 560), (0.9, 560), (-1.95, 400), (1.95, 400), (-0.3, 430), (0.34, 420), (-1.2, 330), (1.2, 330))):
            _frond(p, 500, 730, a, long, ramp(('#2c5a40', '#4d8344', '#97b655'), k / 12))
    with relief(p, 40):
        for x in (246, 754):
            p.line(oval(x, 800, 46, 40), c, 28)
    with relief(p, 210, 0.5, 0.4):
        p.path('M256 720H744C744 860 660 930 610 950V984H390V950C340 930 256 860 256 720Z', c)
    with relief(p, 50):
        p.path(box(226, 700, 548, 74, 34), lt(c, 0.1))
    for k in range(9):
        p.path(leaf(300 + k * 50, 854 - abs(k - 4) * 4, 62, -0.8 + k % 2 * 1.6, 0.3), PAPER, 'opacity=".8"')


def _frond(p, x, y, a, long, c):
    """grows towards a (0: up) and bends down"""
    u, v, bend = math.sin(a) * long, -math.cos(a) * long, abs(math.sin(a)) ** 0.5
    spine = curve([(x, y), (x + u * 0.36, y + v * 0.5 - 100 * bend), (x + u * 0.76, y + v * 0.9 - 90 * bend), (x + u, y + v)], 4)
    with relief(p, 44, 0.6, 0.45):
        p.line(smooth(spine), c, 13)
        for k in range(4, len(spine) - 1):
            (u, v), (s, t) = spine[k - 1], spine[k + 1]
            way, size = math.atan2(t - v, s - u), 34 + long * 0.19 * math.sin(math.pi * (k - 1) / (len(spine) + 1))
            for side in (-1, 1):
                p.path(ribbon([(*spine[k], 16), (spine[k][0] + math.cos(way + side * 1.1) * size * 0.6, spine[k][1] + math.sin(way + side * 1.1) * size * 0.6, 44), (spine[k][0] + math.cos(way + side * 0.8) * size, spine[k][1] + math.sin(way + side * 0.8) * size, 14)]), c)
        p.path(leaf(*spine[-2], 90, way, 0.36), c)


@painted
def cactus(p):
    """blooms one night in the year"""
    c = '#74945a'
    for stem in (
        [(500, 660, 130), (340, 650, 150), (226, 580, 150), (206, 440, 146), (206, 340, 130)],
        [(500, 580, 130), (680, 560, 146), (780, 480, 146), (796, 350, 140), (796, 250, 124)],
        [(500, 880, 200), (496, 620, 250), (500, 360, 240), (500, 210, 220)],
    ):
        with relief(p, 190, 0.55, 0.4):
            bar(p, stem, c)
        line = curve(stem, 10)
        for side in (-0.34, -0.12, 0.12, 0.34):  # ribs, with their thorns
            rib = []
            for (x, y, w), (u, v, _) in zip(line, line[1:]):
                far = math.hypot(u - x, v - y)
                rib.append((x - (v - y) / far * w * side, y + (u - x) / far * w * side))
            rib = rib[12 if len(stem) == 5 else 0 :]
            p.line(smooth(rib), dk(c, 0.45), 12, 0.5)
            for x, y in rib[4 if side in (-0.34, 0.12) else 9 :: 10]:
                p.line(f'M{x-16:.0f} {y-14:.0f}l32 28m0 -28l-32 28', PAPER, 9, 0.95)
    _blossom(p, 500, 112, 1, '#cf7488')
    _blossom(p, 200, 280, 0.6, '#cf7488')


def _blossom(p, x, y, s, c):
    with p.group(tf=f'translate({x},{y}) scale({s})'):
        with relief(p, 40, 0.4, 0.5):
            for a in (-2.9, -0.24, -2.4, -0.74, -1.9, -1.24, -1.57):
                p.path(leaf(0, 46, 140, a, 0.34), c)
        with relief(p, 30, 0.4, 0.5):
            for a in (-2.3, -0.84, -1.57):
                p.path(leaf(0, 50, 92, a, 0.36), lt(c, 0.4))
        p.path(oval(0, 8, 20, 16), OCHRE)


@painted
def candle(p):
    """tells the hours: one from ring to ring"""
    wax = '#eadfc8'
    with p.group(tf='translate(-160,0) scale(1.32,1)'):
        soft(p, oval(500, 200, 96, 150), '#ffd27a', 0.3, 24)
        d = smooth([(350, 400), (420, 376), (520, 392), (600, 366), (650, 392), (652, 600), (650, 960), (590, 986), (410, 986), (350, 960), (346, 600)], True)
        with relief(p, 190, 0.45, 0.35):
            p.path(d, p.lin((0, '#fbe3b0'), (0.2, wax), (1, dk(wax, 0.08))))
        with p.group(clip=d):
            for y in (600, 730, 860):
                p.line(f'M340 {y}Q500 {y+36} 660 {y}', '#b8604c', 20, 0.85)
        with relief(p, 50, 0.4, 0.5):
            for x, y, w in ((372, 560, 50), (436, 470, 40), (612, 690, 54), (560, 470, 36)):
                bar(p, [(x, 400, w * 0.9), (x + 2, (400 + y) / 2, w * 0.7), (x, y, w)], lt(wax, 0.3))
        p.path(oval(500, 392, 128, 26), '#fff0cc')
        p.line('M500 396Q494 350 506 310', '#4a3638', 17)
        flame = 'M500 20C530 110 600 170 590 260C582 330 540 352 500 352C456 352 416 326 412 262C408 180 480 130 500 20Z'
        p.path(flame, p.rad((0, '#fff4cc'), (0.4, '#ffdc84'), (0.8, '#eda24a'), (1, '#d97a38'), at=(0.5, 0.7, 0.62)))


@painted
def scissors(p):
    """one handle has been wound with yarn"""
    steel = '#a3b1b4'
    for s in (1, -1):
        tone = lt(steel, 0.3 if s < 0 else 0.06)
        with relief(p, 80, 0.5, 0.5):
            p.path(f'M{500+s*100} 400L{500-s*30} 590L{500-s*236} 970Q{500-s*276} 900 {500-s*226} 780L{500-s*60} 430L{500+s*30} 340Z', tone, f'stroke="{tone}" stroke-width="34" stroke-linejoin="round"')
        p.line(f'M{500+s*16} 490L{500-s*222} 930', '#f2efe2', 10, 0.8)
        with relief(p, 66, 0.5, 0.45):
            p.line(f'M{500+s*50} 400L{500+s*150} 320', RED, 90)
            p.line(f'M{500+s*150} 300C{500+s*90} 150 {500+s*190} 40 {500+s*310} 50S{500+s*450} 200 {500+s*380} 300S{500+s*200} 390 {500+s*150} 300Z', RED, 72)
    ball(p, 500, 470, 36, BRASS)
    grip = curve([(812, 50), (880, 80), (914, 140), (914, 220), (884, 300)], 5)
    with relief(p, 70, 0.5, 0.45):
        bar(p, [(x, y, 88) for x, y in grip[::4]], PAPER)
    for (x, y), (u, v) in zip(grip[1:], grip[2:]):
        q = 40 / math.hypot(u - x, v - y)
        p.line(f'M{x-(v-y)*q:.0f} {y+(u-x)*q:.0f}L{x+(v-y)*q:.0f} {y-(u-x)*q:.0f}', BLUE, 9, 0.8)


@painted
def birthday_cake(p):
    """one berry short: nobody knows anything"""
    sponge, icing, berry = '#d9a468', '#f5e6cd', '#bd4640'
    soft(p, oval(500, 170, 180, 90), '#ffd27a', 0.3, 24)
    with relief(p, 240, 0.5, 0.35):
        p.path('M130 500V880Q160 980 500 984Q840 980 870 880V500Z', sponge)
        p.path('M130 690Q500 800 870 690V760Q500 870 130 760Z', berry)
    p.texture('M130 500V880Q160 980 500 984Q840 980 870 880V500Z', 'rough', 0.3)
    drips = 'M120 480C120 380 300 340 500 340S880 380 880 480V600Q870 660 830 640T770 680Q740 750 690 730T640 690Q590 680 570 730T490 770Q440 760 430 720T340 700Q300 760 250 730T210 650Q150 690 120 600Z'
    with relief(p, 130, 0.45, 0.4):
        p.path(drips, icing)
    p.path(oval(500, 470, 350, 108), lt(icing, 0.5))
    p.path(oval(590, 546, 52, 24), dk(icing, 0.22))
    p.path(oval(594, 552, 42, 16), mix(icing, berry, 0.6))
    berries = [(500 + 300 * math.cos(a), 462 + 92 * math.sin(a)) for a in (3.5, 4.1, 5.3, 5.9, 3.0, 2.45, 1.85, 0.55)]
    candles = ((400, 440, '#7b9cb0'), (510, 470, '#cf8a96'), (610, 440, '#d8aa58'))
    for x, y in berries[:4]:
        _berry(p, x, y, berry)
    for x, y, c in candles:
        with relief(p, 40):
            p.path(box(x - 25, y - 230, 50, 240, 12), c)
        for k in range(4):
            p.line(f'M{x-20} {y-176+k*52}L{x+20} {y-200+k*52}', PAPER, 13, 0.85)
        p.line(f'M{x} {y-230}v-30', '#4a3638', 11)
        p.path(f'M{x} {y-400}Q{x+54} {y-310} {x+36} {y-276}Q{x} {y-236} {x-36} {y-276}Q{x-50} {y-310} {x} {y-400}Z', p.rad((0, '#fff4cc'), (0.5, '#ffd880'), (1, '#e08c40'), at=(0.5, 0.7, 0.6)))
    for x, y in berries[4:]:
        _berry(p, x, y, berry)


def _berry(p, x, y, c):
    with relief(p, 80, 0.45, 0.4):
        p.path(smooth([(x, y - 96), (x + 44, y - 40), (x + 50, y + 6), (x, y + 30), (x - 50, y + 6), (x - 44, y - 40)], True), c)
    for u, v in ((-14, -46), (16, -40), (-24, -12), (4, -14), (28, -8)):
        p.path(oval(x + u, y + v, 5, 7), '#efcf98')


@painted
def bell(p):
    """hung up with a ribbon, and swings"""
    with p.group(tf='translate(26,10) rotate(10 500 300) scale(.965,.88)'):
        with relief(p, 40):
            p.line(oval(500, 90, 50, 54), dk(GOLD, 0.16), 30)
        with relief(p, 100):
            p.path(oval(560, 880, 84, 84), dk(GOLD, 0.3))
        d = 'M500 120C680 120 750 260 764 430C780 620 830 720 930 790Q960 870 880 880Q500 960 120 880Q40 870 70 790C170 720 220 620 236 430C250 260 320 120 500 120Z'
        with relief(p, 260, 0.5, 0.35):
            p.path(d, golden(p))
        with p.group(clip=d):
            for y, w in ((740, 22), (780, 12), (330, 16)):
                p.line(f'M0 {y}Q500 {y+110} 1000 {y}', dk(GOLD, 0.5), w, 0.55)
                p.line(f'M0 {y+9}Q500 {y+119} 1000 {y+9}', '#fbe6ac', w * 0.5, 0.7)
            for k in range(-3, 4):
                x, y = 500 + k * 92, 590 - k * k * 5
                for far, tone in ((5, '#fbe6ac'), (0, dk(GOLD, 0.5))):
                    p.path(star(x + far, y + far, 44), tone)
    bow(p, 542, 116, 0.66, BLUE)
