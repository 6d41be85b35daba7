"""Drinks, and what a kitchen eats, cooks and measures with."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import limb, ribbon
from things import painted
from things.materials import BRASS, BRIGHT_GOLD, CREAM, GOLD, INK, OCHRE, RED, ball, glass, glowing, golden, lying, rivets, rounded, solid
from things.nature import BRICK, BROWN, CHINA, GRASS, HONEY, RICE, SAGE, clover, speckles


# ================================================================ to drink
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
            p.line(f'M{x} {y}Q{x-20} 620 430 660', CREAM, 8, 0.7)
            for k in range(5):
                a = k * 1.257 + x
                p.path(oval(x + math.cos(a) * s * 0.6, y + math.sin(a) * s * 0.6, s * 0.44, s * 0.44), CREAM)
            p.path(oval(x, y, s * 0.3, s * 0.3), OCHRE)
        for seam in ([(640, 230, 12), (676, 310, 14), (650, 390, 15), (720, 470, 16), (690, 560, 13), (740, 640, 8)], [(652, 390, 14), (580, 410, 12), (540, 380, 5)], [(716, 470, 12), (800, 450, 8)]):
            p.path(ribbon(seam, 1), dk(BRASS, 0.4), 'transform="translate(3,5)"')
            p.path(ribbon(seam, 1), lt(BRASS, 0.35))
        soft(p, ribbon([(226, 460, 8), (260, 360, 44), (350, 290, 8)]), '#ffe4cc', 0.5, 10)
    with relief(p, 90, 0.5, 0.4):
        p.path('M290 232Q300 130 470 124Q640 130 650 232Q470 290 290 232Z', c)
    p.path(ribbon([(282, 232, 16), (470, 272, 22), (658, 232, 16)]), lt(BRASS, 0.2))
    ball(p, 470, 84, 50, c)


def _carp(p, x, y, c):
    """with a wet brush"""
    for pts in ([(x - 170, y - 70, 20), (x - 60, y - 40, 110), (x + 60, y + 20, 110), (x + 150, y - 30, 36), (x + 200, y - 110, 8)], [(x + 140, y - 20, 30), (x + 190, y + 10, 34), (x + 250, y + 4, 4)], [(x - 20, y + 30, 40), (x - 10, y + 90, 30), (x + 40, y + 120, 3)], [(x - 20, y - 70, 40), (x + 40, y - 110, 30), (x + 100, y - 100, 3)]):
        p.path(ribbon(pts), c, 'opacity=".9"')
    p.path(oval(x - 118, y - 62, 13, 13), '#e9ece4')
    for k in range(3):
        p.line(f'M{x-50+k*46} {y-56+k*14}q26 26 4 60', '#c9d5d0', 9, 0.8)
    for k in range(3):
        p.line(f'M{x-250+k*60} {y+120+k*20}q30 -26 60 0t60 0', c, 9, 0.6)


@painted
def teacup_without_handle(p):
    """a carp lives on it"""
    c, tea, ink = '#c9d5d0', '#93a552', '#4f7896'
    for pts in ([(440, 300, 30), (390, 220, 44), (470, 140, 40), (420, 20, 6)], [(580, 300, 26), (620, 220, 40), (560, 150, 34), (610, 70, 4)]):
        soft(p, ribbon(pts), '#ece6dc', 0.75, 4)
    p.path(box(350, 900, 300, 72, 20), dk(c, 0.3))
    cup = 'M196 290C190 560 220 760 300 880Q340 940 400 944H600Q660 940 700 880C780 760 806 560 800 290Q500 400 196 290Z'
    with relief(p, 300, 0.5, 0.45):
        p.path(cup, c)
    with p.group(clip=cup):
        p.path(ribbon([(180, 390, 16), (500, 466, 18), (820, 390, 16)]), ink, 'opacity=".7"')
        _carp(p, 520, 660, ink)
    with relief(p, 40, 0.4, 0.5):
        p.path(oval(498, 290, 302, 88), lt(c, 0.3))
    p.path(oval(498, 296, 270, 68), dk(c, 0.35))
    p.path(oval(498, 306, 256, 56), p.lin((0, dk(tea, 0.2)), (1, lt(tea, 0.16))))
    p.path(ribbon([(360, 310, 4), (450, 332, 12), (540, 330, 3)]), lt(tea, 0.5), 'opacity=".6"')


@painted
def hot_beverage(p):
    """coffee; a heart of milk swims on it"""
    blue, coffee = '#6f8f98', '#6e4632'
    for x, s in ((420, 1), (560, -1)):
        p.path(ribbon([(x, 300, 10), (x + s * 56, 220, 46), (x - s * 30, 130, 40), (x + s * 30, 30, 2)]), '#f8f3ea', 'filter="url(#b4)" opacity=".8"')
    with relief(p, 100, 0.5, 0.4):
        p.path(oval(480, 830, 440, 132), CHINA)
    p.line(oval(480, 822, 396, 108), blue, 13, 0.8)
    soft(p, oval(520, 836, 290, 74), '#4a3a48', 0.45, 10)
    with relief(p, 70, 0.5, 0.5):
        p.line('M770 470C960 400 980 640 730 690', CHINA, 64)
    d = 'M150 380C150 640 260 850 390 860H570C700 850 810 640 810 380Z'
    with relief(p, 330, 0.5, 0.35):
        p.path(d, CHINA)
        with p.group(clip=d):
            p.line('M130 560Q480 720 830 560', blue, 22)
            for k in range(9):
                t = k / 4 - 1
                p.path(oval(480 + 310 * math.sin(t * 1.35), 556 + 74 * math.cos(t * 1.35), 15 * (1.1 - abs(t) * 0.5), 17), blue)
    with relief(p, 40, 0.4, 0.5):
        p.path(oval(480, 380, 334, 112), CHINA)
    inside = oval(480, 384, 300, 92)
    p.path(inside, dk(CHINA, 0.34))
    with p.group(clip=inside):
        p.path(oval(480, 408, 300, 92), p.rad((0, lt(coffee, 0.2)), (0.8, coffee), (1, dk(coffee, 0.3))))
        p.path('M480 462C330 424 330 356 410 358Q466 360 480 388Q494 360 550 358C630 356 630 424 480 462Z', '#ecdcc0')


@painted
def glass_of_milk(p):
    """the first gulp is gone"""
    milk = '#f1ead9'
    d = 'M200 110L270 890Q276 950 350 955H650Q724 950 730 890L800 110Z'
    glass(p, d, 250)
    inside = 'M226 130L296 870Q300 904 350 906H650Q700 904 704 870L774 130Z'
    with p.group(clip=inside):
        p.path('M150 300Q300 200 420 290Q560 370 660 270Q740 220 850 260V480H150Z', milk, 'opacity=".5"')
        with relief(p, 260, 0.3, 0.4, '#6a6a80'):
            p.path('M150 400H850V1000H150Z', milk)
        p.path(oval(500, 400, 254, 44), lt(milk, 0.6))
        p.line(oval(500, 400, 250, 44), '#cdc3b2', 7, 0.7)
    with relief(p, 60, 0.5, 0.45):
        p.line('M560 396L640 40L760 14', '#efe4d2', 46)
    for t in (0.1, 0.34, 0.58, 0.82):
        x, y = 560 + 80 * t, 396 - 356 * t
        p.line(f'M{x-18:.0f} {y+6:.0f}L{x+26:.0f} {y-20:.0f}', BRICK, 24)
    p.line('M690 40L704 14', BRICK, 24)
    p.line('M200 112Q500 184 800 112', '#f4f5ee', 16, 0.9)
    p.line('M200 108Q500 44 800 108', '#a9bcb8', 9, 0.7)
    for x in (350, 500, 650):  # pressed glass
        p.path(ribbon([(500 + (x - 500) * 1.1, 560, 4), (500 + (x - 500) * 1.04, 720, 22), (500 + (x - 500) * 0.96, 880, 6)]), '#b4b4ac', 'filter="url(#b4)" opacity=".55"')
    soft(p, ribbon([(310, 800, 4), (284, 500, 36), (256, 180, 6)]), '#fffaf0', 0.8, 4)


@painted
def wine_glass(p):
    """with a ribbon, so that everybody finds their own"""
    wine = '#a0182e'
    with relief(p, 70, 0.45, 0.5, '#3c5258'):
        p.path(oval(500, 920, 230, 52), '#ccd6d0')
        p.path(ribbon([(500, 520, 110), (500, 600, 38), (500, 800, 34), (500, 880, 50), (500, 916, 190)]), '#ccd6d0')
    bowl = 'M310 50C240 260 220 540 500 560C780 540 760 260 690 50Z'
    glass(p, bowl, 170)
    with p.group(clip='M336 80C270 270 260 510 500 532C740 510 730 270 664 80Z'):
        p.path(box(200, 290, 600, 300), p.lin((0, lt(wine, 0.1)), (1, dk(wine, 0.3))))
        p.path(oval(500, 290, 234, 42), lt(wine, 0.16))
        soft(p, oval(580, 420, 60, 70), '#c8604c', 0.4, 24)
    p.line(oval(500, 50, 190, 30), '#f0f3ea', 13, 0.85)
    soft(p, ribbon([(320, 420, 4), (304, 290, 32), (336, 130, 4)]), '#fdf6e6', 0.75, 4)
    with relief(p, 40, 0.5, 0.45):
        for s in (-1, 1):
            p.path(ribbon([(500, 690, 20), (500 + s * 50, 760, 38), (500 + s * 62, 850, 34)]), dk(SAGE, 0.1))
            p.path(ribbon([(500, 684, 16), (500 + s * 70, 630, 60), (500 + s * 120, 680, 40), (500 + s * 60, 710, 30), (500, 690, 14)]), SAGE)
        p.path(box(472, 662, 56, 50, 14), SAGE)


def flute(p, tf, berry):
    """a tall glass of lemonade"""
    drink = '#e6bd52'
    bowl = 'M-118 -440L-106 -120C-100 20 -60 90 -17 120V370Q-30 390 -130 408Q-140 440 0 444Q140 440 130 408Q30 390 17 370V120C60 90 100 20 106 -120L118 -440Z'
    with lying(p, 120, tf, 0.4, 0.5):
        p.path(bowl, '#cfdad6', 'opacity=".8"')
    with p.group(tf=tf):
        full = 'M-96 -270Q0 -230 96 -300L88 -120C80 10 50 60 0 84C-50 60 -80 10 -88 -120Z'
        p.path(full, p.lin((0, lt(drink, 0.3)), (0.5, drink), (1, dk(drink, 0.16)), to=(1, 0.3)))
        for x, y, q in ((-40, -160, 13), (30, -210, 11), (10, -90, 14), (-20, -20, 10), (44, -130, 9), (-56, -220, 9)):
            p.path(oval(x, y, q, q), '#fbf0c8', 'opacity=".8"')
        if berry:
            p.path('M-40 -250Q10 -300 56 -250Q50 -170 4 -150Q-40 -180 -40 -250Z', p.lin((0, lt(RED, 0.2)), (1, RED)))
            for x, y in ((-10, -240), (26, -230), (6, -200)):
                p.path(oval(x, y, 5, 7), '#f0d49a')
        p.line(bowl, '#93a7a6', 9, 0.7)
        p.path(ribbon([(-88, -400, 4), (-80, -240, 17), (-74, -100, 4)]), '#fffaf0', 'opacity=".8"')


@painted
def clinking_glasses(p):
    """lemonade; one got the strawberry"""
    flute(p, 'translate(306,530) rotate(24)', False)
    flute(p, 'translate(722,508) rotate(-14)', True)
    with relief(p, 34, 0.45, 0.5):
        for x, y, u, v, w in ((800, 110, 860, 40, 40), (850, 190, 950, 130, 46), (860, 290, 960, 290, 40)):  # it spills
            p.path(ribbon([(x, y, 4), ((x + u) / 2, (y + v) / 2, w * 0.6), (u, v, w)]) + oval(u, v, w / 2, w / 2), '#e6bd52')


@painted
def bottle_with_popping_cork(p):
    """to luck"""
    tf, c = 'translate(560,560) rotate(-38)', '#4f7350'
    bottle = 'M-62 -350Q-66 -200 -130 -110Q-150 -60 -150 0V340Q-150 400 -90 400H90Q150 400 150 340V0Q150 -60 130 -110Q66 -200 62 -350Z'
    with lying(p, 210, tf, 0.55, 0.45):
        p.path(bottle, c)
    with lying(p, 90, tf, 0.5, 0.5):
        p.path('M-66 -360L-74 -200Q-40 -170 0 -200T80 -200L66 -360Z', '#d9a94c')
        p.path(box(-150, 20, 300, 230), RICE)
    with p.group(tf=tf):
        p.line('M-146 46H146M-146 224H146', '#d9a94c', 14)
        clover(p, 0, 134, 0.6, GRASS)
        soft(p, ribbon([(-110, -60, 4), (-122, 100, 26), (-120, 330, 4)]), '#e8f0c8', 0.5, 4)
    with relief(p, 80, 0.35, 0.4, '#7a6a50'):
        p.path(''.join(oval(x, y, r, r) for x, y, r in ((330, 290, 62), (270, 250, 50), (340, 220, 46), (260, 320, 44), (210, 200, 38), (300, 160, 34), (230, 390, 36), (160, 290, 28), (380, 130, 22), (250, 100, 22))), '#f3e7c4')
    with lying(p, 60, 'translate(140,110) rotate(-30)', 0.5, 0.45):
        p.path('M-46 -70Q0 -110 46 -70L42 -20Q36 0 40 70H-40Q-36 0 -42 -20Z', '#c8935c')
        p.path(box(-46, -16, 92, 17, 8), '#d9a94c')


@painted
def beverage_box(p):
    """the last sip has drawn its sides in"""
    c, orange = '#6aa05a', '#e29440'
    with relief(p, 40, 0.5, 0.5):
        p.line('M430 250L520 80L690 50', RICE, 40)
    p.line('M474 150L500 160M486 124L514 136', RED, 12)
    solid(p, poly(((640, 290), (800, 200), (770, 560), (806, 880), (640, 966))), dk(c, 0.28), 70, rounded(dk(c, 0.28), 12))
    solid(p, poly(((210, 290), (380, 200), (800, 200), (640, 290))), lt(c, 0.34), 50, rounded(lt(c, 0.34), 12))
    front = 'M210 290H640Q600 620 640 966H210Q256 620 210 290Z'
    with relief(p, 150, 0.5, 0.45):
        p.path(front, c, rounded(c, 12))
        with p.group(clip=front):
            p.path('M180 780Q430 720 680 790V1000H180Z', '#dfe3bc')
    with relief(p, 60, 0.45, 0.45):
        p.path(oval(425, 600, 152, 152), orange)
    p.path(oval(425, 600, 126, 126), '#f4dcae')
    for k in range(8):
        p.path('M0 -14L34 -100Q0 -124 -34 -100Z', orange, f'transform="translate(425,600) rotate({k*45})"')
    for points in ([(280, 380, 4), (300, 470, 22), (290, 560, 4)], [(580, 700, 4), (566, 800, 22), (584, 890, 4)]):
        soft(p, ribbon(points), dk(c, 0.6), 0.4)
    p.line('M250 340H600', RICE, 26, 0.9)
    p.path(oval(430, 250, 34, 17), INK)


@painted
def tropical_drink(p):
    """with the last sunshine of the day in it"""
    orange, red = '#e3a044', '#c9503e'
    with relief(p, 50, 0.5, 0.5):
        p.line('M540 430L660 110L790 70', '#c2504a', 34)
    for t in (0.2, 0.45, 0.7, 0.92):
        p.line(f'M{540+120*t-14:.0f} {430-320*t-8:.0f}l30 12', CREAM, 14)
    with relief(p, 70, 0.45, 0.5, '#3c5258'):
        p.path(ribbon([(500, 690, 120), (500, 760, 50), (500, 850, 46), (500, 900, 70), (500, 930, 250)]) + oval(500, 930, 170, 42), '#ccd6d0')
    glass(p, 'M286 160C330 300 260 380 270 500C280 640 400 710 500 716C600 710 720 640 730 500C740 380 670 300 714 160Z', 200)
    inside = 'M314 200C350 310 284 390 296 500C306 620 410 690 500 694C590 690 694 620 704 500C716 390 650 310 686 200Z'
    with p.group(clip=inside):
        p.path(box(250, 250, 500, 460), p.lin((0, lt(orange, 0.3)), (0.35, orange), (0.85, red)))
        p.path(oval(500, 250, 190, 28), lt(orange, 0.5))
        for x, y, a in ((410, 320, 12), (590, 350, -18), (470, 430, 30)):
            p.path(box(x - 46, y - 46, 92, 92, 18), '#fbeed2', f'opacity=".45" transform="rotate({a} {x} {y})"')
    soft(p, ribbon([(320, 600, 6), (296, 490, 34), (330, 360, 6)]), '#fff6e4', 0.7)
    p.line(oval(500, 160, 212, 26), '#eef2e8', 13, 0.85)
    with p.group(tf='translate(318,170) rotate(-24)'):
        with relief(p, 50, 0.4, 0.4):
            p.path(oval(0, 0, 128, 128), '#d98a38')
        p.path(oval(0, 0, 106, 106), '#f4dfb2')
        for k in range(8):
            p.path(limb([(math.cos(k * 0.785) * 32, math.sin(k * 0.785) * 32, 10), (math.cos(k * 0.785) * 74, math.sin(k * 0.785) * 74, 46)]), orange)
    with relief(p, 90, 0.5, 0.4):
        p.path(oval(286, 62, 50, 48), '#b23a42')


@painted
def bubble_tea(p):
    """one pearl is on its way up"""
    tea, lid, straw = '#d99c6a', '#7fb592', '#8e72a4'
    cup = 'M220 300H780L716 900Q706 966 640 968H360Q294 966 284 900Z'
    with relief(p, 70, 0.5, 0.4):
        p.path(ribbon([(560, 480, 84), (610, 240, 84), (652, 40, 84)]), straw)
    p.path(cup, '#dfe5de')
    with p.group(clip=cup):
        p.path(box(200, 400, 600, 600), p.lin((0, lt(tea, 0.34)), (0.5, tea), (1, dk(tea, 0.2))))
        for pts in ([(230, 470, 10), (380, 540, 70), (520, 480, 50), (700, 560, 8)], [(300, 640, 8), (460, 620, 44), (640, 680, 8)]):
            soft(p, ribbon(pts), '#f2e2c8', 0.6, 10)
        soft(p, ribbon([(566, 420, 84), (540, 560, 84), (500, 800, 84)]), straw, 0.5, 4)
    with relief(p, 230, 0.5, 0.35), p.group(op=0.15):
        p.path(cup, '#fff6e4')
    for x, y in ((360, 900), (450, 912), (545, 910), (640, 896), (330, 810), (415, 826), (510, 820), (600, 812), (680, 800), (370, 730), (470, 736), (660, 710), (576, 728), (320, 650), (549, 520)):
        ball(p, x, y, 42, '#5c4040')
    soft(p, ribbon([(272, 420, 8), (300, 600, 34), (330, 800, 8)]), '#fffaf0', 0.5, 4)
    with relief(p, 90, 0.5, 0.45):
        p.path('M200 300Q210 180 500 176T800 300L812 330' + ''.join(f'q-34 {44 - abs(k - 4) * 2} -68 {(9, 7, 5, 3, 0, -3, -5, -7, -9)[k]}' for k in range(9)) + 'Z', lid)
    p.line('M214 286Q500 346 786 286', dk(lid, 0.4), 9, 0.6)
    with relief(p, 70, 0.5, 0.4):
        p.path(ribbon([(602, 268, 84), (626, 160, 84), (652, 40, 84)]), straw)
    p.path(oval(654, 42, 42, 14), dk(straw, 0.55), 'transform="rotate(10 654 42)"')
    p.line('M572 190L660 208M586 120L676 138', lt(straw, 0.5), 14, 0.6)


@painted
def mate(p):
    """tea in a gourd, with a straw of silver"""
    c, silver = '#8a5a42', '#bdbfb8'
    with relief(p, 46, 0.55, 0.6):
        p.path(ribbon([(560, 420, 44), (680, 250, 42), (760, 120, 42), (800, 70, 46), (886, 36, 50)]), silver)
        p.path(oval(706, 214, 36, 36), BRASS)
    d = smooth([(330, 330), (610, 330), (640, 420), (760, 560), (796, 720), (730, 880), (600, 958), (480, 968), (350, 958), (220, 880), (176, 720), (210, 560), (310, 420)], True)
    with relief(p, 330, 0.55, 0.4):
        p.path(d, glowing(p, c))
    with p.group(clip=d):
        for y, bend in ((600, 70), (830, 90)):
            p.line(f'M150 {y}Q480 {y+bend} 820 {y}', '#dcb888', 13, 0.85)
        for k in range(7):
            x, y = 216 + k * 90, 722 + 36 * math.sin((k + 0.5) * math.pi / 7)
            for turn in range(4):
                p.path(leaf(x, y, 62, turn * math.pi / 2 + math.pi / 4, 0.4), '#dcb888')
    with relief(p, 70, 0.55, 0.55):
        p.path('M296 306Q300 420 470 430Q640 420 644 306Q640 380 470 380Q300 380 296 306Z' + oval(470, 306, 176, 66), silver)
    herb = oval(470, 304, 140, 46)
    p.path(herb, '#77833f')
    with p.group(clip=herb):
        for _ in range(60):
            x, y = p.r.uniform(330, 610), p.r.uniform(262, 350)
            p.line(f'M{x:.0f} {y:.0f}l{p.r.randint(-16, 16)} 8', p.r.choice(('#a3ad5c', '#58662f', '#8e9a4a')), 8)
    with relief(p, 46, 0.55, 0.6):
        p.path(ribbon([(556, 316, 40), (640, 290, 42), (690, 230, 42)]), silver)


@painted
def sake(p):
    """warm, for two who have much to tell"""
    c, glaze = '#e3ded0', '#7fa5a6'
    d = smooth([(470, 50), (500, 36), (640, 36), (670, 50), (650, 130), (640, 220), (690, 330), (800, 480), (840, 680), (810, 900), (720, 960), (420, 960), (330, 900), (300, 680), (340, 480), (450, 330), (500, 220), (490, 130)], True)
    with relief(p, 260, 0.5, 0.35, '#4a4a60'):
        p.path(d, c)
        with p.group(clip=d):
            p.path('M200 640Q330 580 420 650T600 640T760 660T900 620V1000H200Z', glaze)
    p.path(oval(570, 56, 76, 19), '#6f6a70')
    with p.group(clip=d):  # a twig of plum, painted with a brush
        p.path(ribbon([(760, 600, 26), (660, 520, 20), (600, 420, 13), (610, 320, 3)]), '#6a5050')
        p.path(ribbon([(660, 520, 14), (560, 530, 10), (490, 480, 2)]), '#6a5050')
    for x, y in ((604, 420), (500, 490), (690, 480), (580, 560)):
        for k in range(5):
            p.path(oval(x + math.cos(k * 1.257) * 21, y + math.sin(k * 1.257) * 21, 17, 17), '#c8606a')
        p.path(oval(x, y, 10, 10), '#f0d08a')
    cup = 'M140 700C140 850 190 960 250 966H370C430 960 480 850 480 700Z'
    soft(p, cup, '#3a4a50', 0.4, 10)
    with relief(p, 150, 0.5, 0.4, '#4a4a60'):
        p.path(cup, glaze)
        p.path('M140 700C140 760 150 800 160 830Q240 790 310 830T460 826Q480 760 480 700Z', c)
    p.path(oval(310, 700, 170, 50), lt(c, 0.5))
    p.path(oval(310, 706, 144, 36), p.lin((0, '#b9ae94'), (1, '#e9dfbe')))


# ================================================================ to eat and to cook with
@painted
def fork_and_knife(p):
    """tied together for a picnic"""
    c = '#b9bdb9'
    with relief(p, 60, 0.6, 0.6):
        p.path('M274 60Q288 30 302 60L306 250H328L330 50Q344 22 358 50L360 250H382L390 60Q420 20 424 70L430 300Q430 400 374 430L386 700Q400 900 380 950Q350 980 320 950Q300 900 314 700L326 430Q270 400 270 300Z', c)
        p.path('M600 70Q680 30 720 190Q744 320 720 520H668L684 700Q700 900 682 950Q650 980 620 950Q600 900 612 700Z', c)
    p.line('M700 200Q718 330 698 490', lt(c, 0.8), 9, 0.7)
    for x in (350, 650):
        p.line(f'M{x} 800V910', dk(c, 0.45), 7, 0.6)
        p.path(leaf(x, 850, 60, -0.7, 0.3) + leaf(x, 850, 60, -2.44, 0.3) + leaf(x, 900, 50, -0.7, 0.3) + leaf(x, 900, 50, -2.44, 0.3), dk(c, 0.4), 'opacity=".6"')
    with relief(p, 60, 0.5, 0.5):
        p.path(ribbon([(290, 600, 70), (500, 618, 62), (716, 596, 70)]), RED)
        for s in (-1, 1):
            p.path(smooth([(500, 610), (500 + s * 70, 540), (500 + s * 130, 560), (500 + s * 120, 640), (500 + s * 60, 650)], True), RED)
            p.path(ribbon([(500, 620, 34), (500 + s * 40, 700, 50), (500 + s * 66, 780, 54)]), dk(RED, 0.06))
        p.path(oval(500, 612, 34, 36), lt(RED, 0.1))
    for x in range(310, 720, 40):
        if not 400 < x < 600:
            p.path(oval(x, 606, 8, 8), CREAM)


@painted
def spoon(p):
    """Sunday's, with a clover on its handle; there was jam"""
    c, tf = '#c3c4bd', 'translate(492,524) rotate(-43) scale(.94)'
    bowl = smooth([(0, -640), (116, -610), (186, -500), (186, -370), (130, -250), (56, -180), (-56, -180), (-130, -250), (-186, -370), (-186, -500), (-116, -610)], True)
    with lying(p, 100, tf, 0.55, 0.55):
        p.path(bowl, c)
        p.path(ribbon([(0, -230, 150), (0, -130, 96), (0, 60, 84), (0, 330, 110), (0, 500, 150), (0, 590, 150), (0, 636, 80)]), c)
    with p.group(tf=tf):
        hollow = oval(0, -420, 136, 186)
        p.path(hollow, p.lin((0, dk(c, 0.45)), (0.55, c), (1, lt(c, 0.6)), to=(0.6, 1)))
        with p.group(clip=hollow):
            p.path(smooth([(-150, -330), (-80, -350), (-10, -310), (60, -340), (150, -300), (100, -180), (-100, -180)], True), '#8f3040')
            soft(p, oval(-30, -290, 50, 16), '#d98a88', 0.7, 4)
        for k in range(4):
            with p.group(tf=f'translate(0,560) rotate({k*90+45}) scale(.42)'):
                p.path('M0 -8C-70 -50 -76 -130 -34 -134Q-8 -134 0 -108Q8 -134 34 -134C76 -130 70 -50 0 -8Z', dk(c, 0.5))
        p.line('M0 560V470M0 420V0', dk(c, 0.5), 9, 0.5)


@painted
def chopsticks(p):
    """a cook's lucky ones"""
    for a, b in (((930, 60), (60, 740)), ((960, 260), (260, 950))):
        turn = math.degrees(math.atan2(b[1] - a[1], b[0] - a[0]))
        long = math.dist(a, b)
        with lying(p, 60, f'translate({a[0]},{a[1]}) rotate({turn:.1f})', 0.5, 0.5):
            p.path(f'M0 -42Q-20 0 0 42L{long:.0f} 22Q{long+16:.0f} 0 {long:.0f} -22Z', '#b5413a')
            p.path('M0 -42Q-20 0 0 42L250 38V-38Z', '#4d3a40')
            p.path(box(250, -40, 22, 80) + box(290, -40, 12, 78), BRIGHT_GOLD)
        with p.group(tf=f'translate({a[0]},{a[1]}) rotate({turn:.1f})'):
            clover(p, 130, 0, 0.24, BRIGHT_GOLD)
    fish = 'M200 560C260 470 420 520 480 640Q520 700 560 700L600 790L500 790Q440 860 330 800C220 740 160 640 200 560Z'
    with p.group(tf='translate(-40,30)'):
        solid(p, fish, '#dfe5df', 120)
        with p.group(clip=fish):
            p.line('M300 500Q240 620 330 720M400 560Q330 660 420 780M500 640Q440 700 500 790', '#5f86a0', 17, 0.8)
        p.path(oval(248, 590, 15, 15), INK)


@painted
def kitchen_knife(p):
    """so sharp that it cuts tension"""
    steel, tf = '#b9c3c4', 'translate(494,506) rotate(45) scale(.95)'
    blade = 'M-70 -100H640Q560 60 330 96Q100 120 -70 100Z'
    with lying(p, 90, tf, 0.5, 0.5):
        p.path(blade, steel)
    with p.group(tf=tf):
        with p.group(clip=blade):
            p.path('M-70 70Q300 90 640 -100V200H-70Z', lt(steel, 0.5))
            for k in range(3):
                p.line(smooth([(x, -50 + k * 36 + 11 * math.sin(x / 34 + k)) for x in range(-70, 620, 20)]), dk(steel, 0.34), 7, 0.45)
    grip = 'M-60 -108V70Q-90 90 -150 60Q-300 20 -430 60Q-560 110 -640 60Q-676 -20 -630 -90Q-560 -120 -440 -100H-60Z'
    with lying(p, 120, tf, 0.55, 0.5):
        p.path(grip, '#80594a')
        p.path(box(-100, -112, 56, 190, 14), BRIGHT_GOLD)
    with p.group(tf=tf):
        p.texture(grip, 'grainH', 0.5)
        rivets(p, (-190, -26), (-350, -34), (-520, -20), r=20)


@painted
def bowl_with_spoon(p):
    """dough; who stirs may lick"""
    c, dough, wood_ = '#6c94b4', '#ecd7a6', '#b98a58'
    d = 'M40 330C50 640 230 800 380 830H620C770 800 950 640 960 330Z'
    with relief(p, 70, 0.5, 0.4):
        p.path(box(350, 790, 300, 66, 24), dk(c, 0.14))
    with relief(p, 400, 0.5, 0.4):
        p.path(d, c)
        with p.group(clip=d):
            for y in (500, 556):
                p.line(f'M0 {y-110}Q500 {y+170} 1000 {y-110}', CHINA, 24, 0.9)
    with relief(p, 50, 0.4, 0.5):
        p.path(oval(500, 320, 466, 146), lt(c, 0.36))
    inside = oval(500, 326, 424, 118)
    p.path(inside, dk(c, 0.3))
    with p.group(clip=inside):
        with relief(p, 200, 0.3, 0.4, '#7a4a30'):
            p.path(smooth([(40, 380), (240, 290), (500, 270), (780, 300), (980, 390), (900, 600), (100, 600)], True), dough)
        for k, (w, h) in enumerate(((270, 56), (180, 36), (90, 17))):
            p.line(f'M{480-w} {366+k*2}A{w} {h} 0 0 1 {480+w} {366+k*2}', dk(dough, 0.3), 12, 0.5)
    soft(p, ribbon([(600, 400, 20), (520, 390, 60), (440, 380, 10)]), '#7a5a40', 0.4, 10)
    with relief(p, 60, 0.5, 0.45):
        bar(p, [(560, 350, 90), (640, 250, 52), (760, 120, 46), (860, 40, 56)], wood_)
    p.texture(limb([(560, 350, 90), (640, 250, 52), (760, 120, 46), (860, 40, 56)]), 'grainV', 0.3)
    with relief(p, 40, 0.35, 0.45):
        p.path(smooth([(480, 380), (530, 300), (600, 290), (640, 340), (600, 396), (540, 410)], True), dough)
        p.path('M180 420C190 470 176 560 206 564C240 566 226 490 240 440Z', dough)


@painted
def salt(p):
    """with a few grains of rice, so that it stays dry"""
    tin_ = '#a9a9a4'
    d = 'M330 330L210 850Q200 950 290 960H710Q800 950 790 850L670 330Z'
    with relief(p, 230, 0.45, 0.5, '#3c5258'):
        p.path(d, '#b9d0cc')
    inner = 'M350 380L262 850Q256 900 310 904H690Q744 900 738 850L650 380Z'
    with p.group(clip=inner):
        p.path(inner, '#8fa9a8')
        with relief(p, 240, 0.3, 0.4, '#6a6a80'):
            p.path('M200 640Q340 560 480 610T820 570V1000H200Z', '#f2ecdf')
    speckles(p, inner, (260, 660, 740, 900), 60, 6, '#bcb6ac', 0.7)
    for x, y, a in ((380, 720, 20), (560, 690, -50), (620, 820, 10), (440, 850, 70), (310, 820, -20), (670, 710, 60)):
        p.path(oval(x, y, 26, 10), '#c9a870', f'transform="rotate({a} {x} {y})"')
    for x in (420, 580):  # cut glass
        p.line(f'M{x} 380L{500+(x-500)*1.5} 930', '#7e9a9a', 9, 0.6)
        p.line(f'M{x-9} 380L{490+(x-500)*1.5} 930', '#f4f5ec', 9, 0.6)
    top = 'M310 340C290 120 380 40 500 40C620 40 710 120 690 340Q500 400 310 340Z'
    with relief(p, 200, 0.5, 0.5):
        p.path(top, p.lin((0, lt(tin_, 0.4)), (0.4, tin_), (1, dk(tin_, 0.4)), to=(1, 0.2)))
    for y in (270, 306):
        p.line(f'M300 {y}Q500 {y+60} 700 {y}', dk(tin_, 0.45), 9, 0.6)
    for x, y in ((500, 90), (410, 120), (590, 120), (460, 150), (545, 152)):
        p.path(oval(x, y, 19, 13), '#4c4a50')


@painted
def jar(p):
    """marbles, as many as were won"""
    glass = '#a3c2bf'
    d = 'M230 210H770V270Q870 300 870 400V860Q870 984 750 984H250Q130 984 130 860V400Q130 300 230 270Z'
    p.path(d, p.lin((0, lt(glass, 0.3)), (0.5, lt(glass, 0.16)), (1, dk(glass, 0.16)), to=(1, 0.2)))
    with p.group(clip=d):
        p.path(box(130, 700, 740, 300), dk(glass, 0.35), 'filter="url(#b10)" opacity=".7"')
        tones = ('#b9574a', '#5884a4', '#d5a651', '#7b9866', '#e2d6c0', '#80668e')
        for k, (x, y) in enumerate(((330, 700), (640, 690), (790, 760), (210, 780), (480, 750), (360, 830), (620, 810), (760, 880), (220, 900), (490, 890), (350, 940), (630, 930))):
            c = tones[k % 6]
            ball(p, x, y, 76, c)
            p.path(ribbon([(x - 44, y + 20, 4), (x - 6, y - 16, 26), (x + 46, y - 14, 4)]), lt(c, 0.6), 'opacity=".7"')
        p.line(d, dk(glass, 0.55), 40, 0.5, 'filter="url(#b10)"')
        soft(p, box(196, 400, 46, 400, 23), '#fff8ea', 0.65, 4)
        soft(p, box(790, 420, 20, 320, 10), '#fff8ea', 0.5, 4)
    with relief(p, 110, 0.5, 0.45):
        p.path(box(180, 20, 640, 190, 56), golden(p))
    for k in range(16):
        p.line(f'M{226+k*36.5:.0f} 80V186', dk(GOLD, 0.5), 9, 0.35)
    p.path(box(200, 214, 600, 28, 14), '#b8604c')


@painted
def balance_scale(p):
    """a clover outweighs three weights"""
    c = '#5a828c'
    with relief(p, 70, 0.5, 0.5):
        p.path(box(270, 890, 460, 84, 34), c)
        p.path(box(350, 830, 300, 90, 34), c)
        p.path(ribbon([(500, 140, 60), (500, 230, 84), (500, 280, 50), (500, 600, 60), (500, 740, 96), (500, 800, 60), (500, 870, 130)]), c)
        p.path(oval(500, 90, 58, 64), HONEY)
        bar(p, [(144, 178, 46), (330, 200, 66), (500, 222, 84), (670, 250, 66), (856, 290, 46)], c)
    for x, y in ((150, 182), (850, 290)):
        for u in (-126, 0, 126):
            p.line(f'M{x} {y}L{x+u} {y+390}', dk(c, 0.2), 18)
        if x > 500:
            with relief(p, 80, 0.5, 0.45):
                p.path(''.join(leaf(x, y + 320, 120, a, 0.56) for a in (-2.7, -1.95, -1.2, -0.45)), '#7f9a54')
            p.line(f'M{x} {y+320}Q{x+10} {y+370} {x+40} {y+400}', '#7f9a54', 17)
        else:
            with relief(p, 50, 0.5, 0.5):
                for u, w, h in ((-72, 56, 90), (0, 70, 124), (76, 52, 70)):
                    p.path(box(x + u - w / 2, y + 396 - h, w, h, 8) + oval(x + u, y + 386 - h, w * 0.28, 20), mix(HONEY, BROWN, 0.3))
        with relief(p, 90, 0.5, 0.5):
            p.path(f'M{x-148} {y+384}H{x+148}C{x+120} {y+520} {x-120} {y+520} {x-148} {y+384}Z', HONEY)
        p.path(oval(x, y, 28, 28), glowing(p, HONEY))
