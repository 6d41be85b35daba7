"""What a stargazer measures, writes and sees with, and who visits him by night."""
from baking.paint import *
from figures.brush import form
from furniture import stud
from things import painted
from things.creatures import eyes
from things.materials import disc, rod, star, turned

BRASS, LAPIS, WINE, PAPER, OAK = '#eeb240', '#2f58a8', '#c23a4a', '#fbecc8', '#a8643a'


@painted
def astrolabe(p):
    p.line(oval(500, 84, 52, 52), dk(BRASS, 0.3), 22)
    p.line(oval(497, 81, 52, 52), '#ffe9a8', 7)
    p.path('M400 190Q420 130 500 126Q580 130 600 190Z', p.lin((0, '#ffe9a8'), (1, BRASS)))
    disc(p, 500, 570, 410)
    p.path(oval(500, 570, 350, 350), '#7a4c1c')
    disc(p, 500, 570, 340, '#f6cf74')
    for k in range(72):
        a = k * math.pi / 36
        q = 366 if k % 6 else 352
        p.line(f'M{500+q*math.cos(a):.0f} {570+q*math.sin(a):.0f}L{500+396*math.cos(a):.0f} {570+396*math.sin(a):.0f}', '#6a4016', 6 if k % 6 else 11)
    for q in (300, 210):
        p.line(oval(500, 570, q, q), '#8a5a20', 7, 0.8)
    p.path(oval(500, 660, 190, 190) + oval(500, 650, 140, 140), LAPIS, 'fill-rule="evenodd"')
    for a, q in ((0.3, 280), (1.4, 250), (2.3, 290), (3.4, 260), (4.4, 284), (5.5, 262)):  # pointers to stars
        x, y = 500 + q * math.cos(a), 570 + q * math.sin(a)
        p.line(f'M{500+130*math.cos(a+.5):.0f} {570+130*math.sin(a+.5):.0f}Q{500+230*math.cos(a+.4):.0f} {570+230*math.sin(a+.4):.0f} {x:.0f} {y:.0f}', '#9a6424', 17)
        p.path(star(x, y, 26, 4), WINE)
    with p.group(tf='rotate(-32 500 570)'):
        p.shadow(box(110, 538, 780, 64, 20), 4, 0.5, 6, 12)
        p.path(box(110, 538, 780, 64, 20), p.lin((0, '#fff3c0'), (0.5, BRASS), (1, '#8a5420')))
    stud(p, 500, 570, 44, WINE)


@painted
def sextant(p):
    """an arc with marks, two arms and a small telescope"""
    p.line('M150 720Q500 1000 850 720', dk(BRASS, 0.45), 96)
    p.line('M150 712Q500 992 850 712', BRASS, 76)
    p.line('M140 684Q500 960 860 684', '#fff0b8', 14)
    for k in range(21):
        t = k / 20
        x, y = 150 + 700 * t, 720 + 280 * 2 * t * (1 - t)
        p.line(f'M{x:.0f} {y+8:.0f}l{(x-500)*.04:.0f} {30 if k % 5 else 44}', '#5a3414', 8)
    for x in (160, 840):
        rod(p, 500, 130, x, 726, 44)
    rod(p, 326, 440, 674, 440, 30)
    rod(p, 500, 120, 620, 880, 50, '#d9793c')
    stud(p, 500, 130, 58, BRASS)
    with p.group(tf='rotate(-14 400 380)'):
        turned_ = box(190, 280, 380, 96, 20)
        p.path(turned_, p.lin((0, '#8fb8d8'), (0.3, '#ffffff'), (0.5, '#4f7fb0'), (1, '#24446c')))
        for x, h in ((180, 130), (540, 120)):
            p.path(box(x, 328 - h / 2, 50, h, 10), p.lin((0, '#fff0b8'), (0.5, BRASS), (1, '#8a5420')))
    p.path(box(620, 250, 90, 120, 8), p.lin((0, '#d8f4ff'), (1, '#5a94b8')))
    p.line(box(620, 250, 90, 120, 8), dk(BRASS, 0.3), 12)


@painted
def dividers(p):
    """a pair of compasses"""
    for side, c in ((-1, BRASS), (1, BRASS)):
        leg = poly(((500 + side * 4, 190), (500 + side * 60, 200), (500 + side * 236, 730), (500 + side * 190, 744)))
        p.path(leg, p.lin((0, lt(c, 0.6)), (0.5, c), (1, dk(c, 0.4)), to=(1, 0.3)))
        tip = poly(((500 + side * 236, 730), (500 + side * 190, 744), (500 + side * 262, 960)))
        p.path(tip, p.lin((0, '#f2f7f9'), (1, '#5f7380'), to=(1, 0)))
    p.line('M384 560Q500 470 616 560', dk(BRASS, 0.4), 26)
    p.line('M384 552Q500 462 616 552', '#fff0b8', 8)
    p.path(box(464, 30, 72, 120, 20), p.lin((0, '#fff0b8'), (0.4, BRASS), (1, '#8a5420'), to=(1, 0)))
    disc(p, 500, 196, 90)
    stud(p, 500, 196, 36, WINE)


@painted
def star_globe(p):
    """the sky as a ball, in a stand"""
    turned(p, 'M440 790H560L580 880Q700 900 720 960H280Q300 900 420 880Z', OAK)
    p.line('M120 440C130 640 300 810 500 812C700 810 870 640 880 440', dk(BRASS, 0.45), 60)
    p.line('M120 434C130 634 300 804 500 806C700 804 870 634 880 434', BRASS, 46)
    p.line('M126 446C140 620 300 786 490 790', '#fff0b8', 9)
    form(p, oval(500, 420, 330, 330), '#2a56b4', 460, light='#a8d4ff')
    with p.group(clip=oval(500, 420, 330, 330)):
        for pts in ([(300, 250), (400, 200), (480, 280), (440, 380), (320, 360), (300, 250)], [(560, 340), (660, 300), (720, 400), (640, 480), (700, 580)], [(300, 520), (400, 560), (500, 520), (540, 640)]):
            p.line(poly(pts, False), '#ffe08a', 8, 0.8)
            for x, y in pts:
                p.path(star(x, y, 34, 4, 0.36), '#fff6c8')
        p.line('M160 470Q500 600 840 400', '#ffd060', 18, 0.9)
    for x in (116, 884):
        stud(p, x, 430, 44, BRASS)
    stud(p, 500, 70, 32, BRASS)


@painted
def inkwell(p):
    """with a feather to write with"""
    feather = 'M560 640C520 480 560 260 700 120C760 60 850 30 900 40C900 140 860 260 800 360C740 470 660 560 590 650Z'
    form(p, feather, '#f2f6fa', 160, shade='#6a86b0')
    for k in range(9):
        t = k / 9
        x, y = 590 + 250 * t**1.2, 600 - 480 * t
        p.line(f'M{x:.0f} {y:.0f}l{70-30*t:.0f} {-30+10*t:.0f}M{x:.0f} {y:.0f}l{-34:.0f} {-50:.0f}', '#8aa4c8', 7, 0.7)
    p.line('M520 760Q620 440 880 70', '#d9b070', 16)
    jar = 'M330 620H590C600 680 720 720 730 830Q730 940 620 950H300Q190 940 190 830C200 720 320 680 330 620Z'
    p.path(jar, p.lin((0, '#4a78c4'), (0.24, '#c9e4ff'), (0.5, '#2f58a8'), (1, '#142c60'), to=(1, 0.2)))
    p.path('M210 850Q460 800 712 850Q700 930 620 934H300Q216 926 210 850Z', '#141a3c', 'opacity=".6"')
    p.path(oval(460, 620, 136, 34), p.lin((0, '#fff0b8'), (0.5, BRASS), (1, '#8a5420')))
    p.path(oval(460, 616, 100, 22), '#141a3c')
    p.line('M270 760Q240 800 244 870', '#ffffff', 22, 0.75)


@painted
def spyglass(p):
    """three tubes of brass, pulled out"""
    with p.group(tf='rotate(-28 500 500)'):
        for x, w, h, c in ((60, 300, 150, '#c9803c'), (330, 320, 200, '#8a3c34'), (620, 330, 256, '#a84a3a')):
            d = box(x, 500 - h / 2, w, h, 14)
            p.path(d, p.lin((0, dk(c, 0.2)), (0.24, lt(c, 0.7)), (0.5, c), (1, dk(c, 0.55))))
        for x, w, h in ((30, 60, 170), (310, 50, 216), (600, 50, 270), (900, 70, 290)):
            p.path(box(x, 500 - h / 2, w, h, 16), p.lin((0, '#b97a28'), (0.22, '#fffbe0'), (0.5, BRASS), (1, '#7a4818')))
        p.path(oval(966, 500, 34, 132), p.rad((0, '#d8f8ff'), (0.5, '#5aa8d8'), (1, '#1c3c6c'), at=(0.4, 0.3, 0.8)))


@painted
def sundial(p):
    p.path(oval(500, 760, 440, 170), dk('#c9b898', 0.5))
    p.path(oval(500, 710, 440, 170), p.lin((0, '#fff6e0'), (0.6, '#d9c8a4'), (1, '#a89474')))
    p.line(oval(500, 708, 380, 140), '#7a6448', 9, 0.8)
    p.line(oval(500, 708, 270, 98), '#7a6448', 6, 0.6)
    for k in range(12):
        a = k * math.pi / 6
        p.line(f'M{500+300*math.cos(a):.0f} {708+110*math.sin(a):.0f}L{500+366*math.cos(a):.0f} {708+134*math.sin(a):.0f}', WINE if k % 3 == 0 else '#5a4a38', 18)
    p.path(poly(((500, 720), (800, 650), (760, 690))), '#5a4a58', 'opacity=".5"')
    fin = 'M330 720L520 230Q560 420 700 700Q520 660 330 720Z'
    p.path(fin, p.lin((0, '#fff0b8'), (0.5, BRASS), (1, '#9a6020'), to=(1, 0.6)))
    bevel(p, fin, BRASS, 10)
    p.path('M430 660Q500 480 526 380Q560 500 610 650Q520 630 430 660Z', '#8a5420', 'opacity=".55"')


@painted
def moth(p):
    """with an eye on each wing"""
    c = '#b98ad0'
    for side in (-1, 1):
        at = lambda u: 500 + side * u
        low = f'M{at(30)} 520C{at(160)} 500 {at(340)} 560 {at(330)} 680C{at(320)} 800 {at(260)} 860 {at(230)} 930C{at(170)} 860 {at(60)} 760 {at(30)} 620Z'
        form(p, low, mix(c, '#f0c890', 0.5), 200)
        up = f'M{at(30)} 500C{at(60)} 330 {at(260)} 180 {at(460)} 200C{at(470)} 330 {at(420)} 500 {at(330)} 580C{at(230)} 620 {at(90)} 600 {at(30)} 560Z'
        p.shadow(up, 10, 0.4, 0, 12)
        form(p, up, c, 240)
        p.line(f'M{at(70)} 420Q{at(260)} 280 {at(436)} 270', '#f6e0c0', 17, 0.9)
        p.line(f'M{at(90)} 560Q{at(280)} 560 {at(404)} 410', '#6a4484', 14, 0.8)
        for x, y, r in ((264, 420, 62), (210, 700, 44)):
            for q, k in ((1, '#3c2a54'), (0.74, '#ffd070'), (0.44, '#2a1c3c')):
                p.path(oval(at(x), y, r * q, r * q), k)
            p.path(oval(at(x) - 12, y - 14, r * 0.16, r * 0.16), '#ffffff')
        p.line(f'M{at(16)} 330Q{at(60)} 200 {at(150)} 190', '#6a4a38', 12)
        for k in range(6):
            p.line(f'M{at(34+k*20)} {264-k*13}l{side*4} -36', '#6a4a38', 7)
    form(p, 'M500 320C440 330 440 420 452 520C460 660 480 760 500 780C520 760 540 660 548 520C560 420 560 330 500 320Z', '#f2dcc0', 110)
    for k in range(5):
        p.line(f'M{456+k*6} {560+k*40}Q500 {580+k*40} {544-k*6} {560+k*40}', '#a87c5c', 9, 0.7)
    eyes(p, 500, 366, 30, 15)


@painted
def orrery(p):
    """the sun and its planets on arms"""
    turned(p, 'M440 560H560L550 820Q680 860 700 950H300Q320 860 450 820Z', OAK)
    p.path(oval(500, 950, 210, 34), dk(OAK, 0.4))
    for x, y, h in ((110, 360, 130), (880, 470, 80), (760, 260, 190), (270, 620, 0)):
        rod(p, 500, 566, x, 566 - h * 0.2 + (30 if h == 0 else 0), 20)
        rod(p, x, 566 - h * 0.2 + (30 if h == 0 else 0), x, y + 40, 16)
    p.path(oval(500, 380, 230, 230), p.rad((0, '#fff6b0/.8'), (1, '#ffd040/0')))
    for k in range(12):
        a = k * math.pi / 6
        p.path(poly([(500 + q * math.cos(a + d), 380 + q * math.sin(a + d)) for q, d in ((140, -0.14), (206, 0), (140, 0.14))]), '#f6a030')
    form(p, oval(500, 380, 150, 150), '#ffc93c', 240, light='#fffbd0')
    for x, y, r, c in ((110, 340, 84, '#3f94d0'), (880, 450, 70, '#d9563c'), (760, 230, 96, '#d9a868'), (270, 600, 54, '#58b890')):
        form(p, oval(x, y, r, r), c, r * 1.7)
    p.line('M620 262Q760 190 900 196', '#fff0b8', 22)
    p.line('M620 262Q700 290 900 196', BRASS, 16)
    p.line('M54 320Q110 370 168 330', '#b8f0b0', 16, 0.8)


@painted
def rolled_chart(p):
    """tied with a ribbon"""
    with p.group(tf='rotate(-24 500 500)'):
        roll = box(90, 400, 820, 200, 20)
        p.path(roll, p.lin((0, '#c9a878'), (0.24, '#fffbe8'), (0.55, PAPER), (1, '#a8835a')))
        p.line('M150 440H840', LAPIS, 9, 0.5, 'stroke-dasharray="60 30 14 30"')
        p.line('M180 540H830', LAPIS, 7, 0.4, 'stroke-dasharray="34 26"')
        p.path(oval(904, 500, 40, 100), p.lin((0, '#fff3d6'), (1, '#c9a878')))
        p.line('M904 430Q930 500 904 560Q880 520 898 480', '#8a6440', 9)
        p.path(oval(92, 500, 34, 100), '#d9bc90')
        p.path(box(450, 392, 96, 216, 10), p.lin((0, '#8a2434'), (0.25, '#f0808a'), (0.55, WINE), (1, '#7a1c2c')))
        for d in ('M498 500Q420 380 360 420Q360 500 498 500Z', 'M498 500Q580 380 640 420Q640 500 498 500Z', 'M480 500L420 640L470 620L500 660Z', 'M516 500L590 650L540 630L510 660Z'):
            form(p, d, WINE, 60)
        stud(p, 498, 500, 30, WINE)


@painted
def chart_chest(p):
    """open, full of rolled paper"""
    lid = 'M120 330L180 120Q500 60 820 120L880 330Z'
    wood(p, lid, '#8a4a34')
    p.path('M170 320L214 160Q500 110 786 160L830 320Z', '#3c5a9c')
    for x, y in ((330, 220), (500, 190), (670, 220), (416, 280), (584, 280)):
        p.path(star(x, y, 32), '#ffe08a')
    p.line(lid, BRASS, 20)
    p.path(box(110, 330, 780, 120), '#3c1c20')
    for x, y, a in ((250, 330, -18), (370, 290, 6), (480, 320, -8), (610, 280, 14), (730, 330, 22)):
        with p.group(tf=f'translate({x},{y+110}) rotate({a})'):
            p.path(box(-50, -210, 100, 240, 10), p.lin((0, '#c9a878'), (0.3, '#fffbe8'), (0.6, PAPER), (1, '#a8835a'), to=(1, 0)))
            p.path(oval(0, -210, 50, 20), '#e8cfa0')
            p.line('M-26 -212Q0 -196 22 -212Q0 -222 -12 -208', '#8a6440', 7)
            p.path(box(-52, -120, 104, 34), (WINE, LAPIS)[x % 20 == 10])
    front = box(90, 430, 820, 470, 16)
    wood(p, front, '#a85c3a')
    bevel(p, front, '#a85c3a', 10)
    for x in (90, 440, 830):
        p.path(box(x, 430, 80 if x != 440 else 120, 470, 8), p.lin((0, '#fff0b8'), (0.4, BRASS), (1, '#9a6020'), to=(1, 0.4)))
    for x in (270, 690):
        p.path(star(x, 660, 96, 8, 0.5), '#ffe08a')
        p.path(oval(x, 660, 30, 30), LAPIS)
    p.path(box(430, 410, 140, 160, 20), p.lin((0, '#fff6cc'), (1, '#b97a28')))
    p.path(oval(500, 474, 20, 20), '#3c1c20')
    p.path(poly(((492, 480), (508, 480), (516, 530), (484, 530))), '#3c1c20')
    for x in (80, 820):
        stud(p, x + 50, 900, 44, BRASS)


@painted
def scops_owl(p):
    """small, with tufts like ears"""
    c = '#a87850'
    body = 'M500 240C290 250 210 440 230 620C250 800 370 920 500 920C630 920 750 800 770 620C790 440 710 250 500 240Z'
    form(p, body, c, 420)
    form(p, 'M500 480C380 480 350 640 380 760C410 860 460 890 500 890C540 890 590 860 620 760C650 640 620 480 500 480Z', '#f2e0c0', 220)
    for row in range(5):
        for k in range(-2, 3):
            x, y = 500 + k * 50 + row % 2 * 25, 600 + row * 56
            p.line(f'M{x-16} {y}Q{x} {y+26} {x+16} {y}', '#8a5c3c', 10, 0.7)
    for side in (-1, 1):
        at = lambda u: 500 + side * u
        wing = f'M{at(230)} 440C{at(310)} 560 {at(300)} 740 {at(170)} 860C{at(190)} 720 {at(160)} 560 {at(170)} 440Z'
        form(p, wing, dk(c, 0.15), 110)
        p.path(f'M{at(90)} 280C{at(130)} 200 {at(220)} 120 {at(270)} 60C{at(290)} 180 {at(270)} 290 {at(220)} 350Z', dk(c, 0.1))
        form(p, oval(at(106), 380, 128, 128), '#e8c898', 180)
        p.path(oval(at(100), 380, 86, 86), '#ffc030')
        p.path(oval(at(96), 380, 52, 54), '#1c1418')
        p.path(oval(at(96) - 18, 360, 19, 19), '#ffffff')
        for k in (-1, 0, 1):
            p.line(f'M{at(80)+k*28} 900v46', '#e09a3c', 22)
    p.path('M470 420Q500 396 530 420L500 500Z', p.lin((0, '#ffe08a'), (1, '#b8702c')))


@painted
def gecko(p):
    """climbs with round toes"""
    c = '#6fc06a'
    p.line('M500 660C520 800 640 800 660 900C664 960 590 970 580 930', dk(c, 0.1), 52)
    p.line('M496 660C516 800 630 800 650 900', lt(c, 0.3), 16, 0.7)
    for x0, y0, x1, y1, x2, y2 in ((430, 360, 260, 330, 200, 200), (570, 360, 740, 400, 800, 290), (440, 640, 280, 660, 220, 790), (560, 640, 720, 620, 790, 740)):
        p.line(f'M{x0} {y0}Q{x1} {y1} {x2} {y2}', c, 54)
        for a in (-1.0, -0.35, 0.35, 1.0):
            b = math.atan2(y2 - y1, x2 - x1) + a
            u, v = x2 + 62 * math.cos(b), y2 + 62 * math.sin(b)
            p.line(f'M{x2} {y2}L{u:.0f} {v:.0f}', c, 20)
            p.path(oval(u, v, 19, 19), lt(c, 0.4))
    form(p, 'M500 250C400 280 390 440 410 560C430 660 470 700 500 710C530 700 570 660 590 560C610 440 600 280 500 250Z', c, 190)
    form(p, 'M500 40C420 50 370 130 380 220C400 290 450 310 500 310C550 310 600 290 620 220C630 130 580 50 500 40Z', lt(c, 0.1), 190)
    for x, y in ((500, 380), (460, 460), (540, 470), (500, 550), (470, 620), (530, 630), (500, 250)):
        p.path(oval(x, y, 22, 20), '#f0843c')
    for x in (392, 608):
        form(p, oval(x, 160, 42, 44), '#ffe070', 60)
        p.path(oval(x, 160, 11, 32), '#1c2418')
    p.path(oval(480, 66, 7, 5), '#2c4a2c')
    p.path(oval(520, 66, 7, 5), '#2c4a2c')


@painted
def curled_slippers(p):
    """their tips curl up"""
    for x, y, s in ((80, -60, 0.86), (0, 60, 1.0)):
        with p.group(tf=f'translate({x},{y}) scale({s})'):
            sole = 'M120 800Q440 880 760 800Q900 760 900 600Q900 520 850 540L840 700Q500 760 130 700Z'
            p.path(sole, '#7a4a2c')
            shoe = 'M130 560C120 660 110 740 130 780Q440 850 740 780C880 740 930 620 900 520C880 440 800 450 810 520C830 500 850 530 830 570C790 640 680 600 560 500Q500 460 430 540Q280 640 130 560Z'
            form(p, shoe, WINE, 200)
            p.path('M150 570Q300 640 430 548Q470 500 520 500Q420 660 160 640Z', '#5a1c2c')
            p.line('M132 562Q290 640 430 544Q500 466 556 500', '#ffd66a', 20)
            for u, v in ((600, 640), (500, 690), (690, 690)):
                p.path(star(u, v, 36), '#ffd66a')
            form(p, oval(846, 506, 40, 40), '#ffd66a', 60)


@painted
def wax_seal(p):
    """a stamp, and the red wax that it has marked"""
    wax = 'M180 800C120 720 200 660 290 680C330 600 470 590 520 660C620 640 680 720 640 790C680 880 580 940 500 900C430 970 300 950 270 890C200 900 150 860 180 800Z'
    form(p, wax, '#d93040', 260)
    p.line(oval(410, 790, 130, 96), '#8a1424', 14)
    p.path(star(410, 790, 74, 8, 0.5), '#f68088')
    with p.group(tf='translate(640,420) rotate(28)'):
        turned(p, 'M-60 130C-90 20 -40 -40 -56 -130C-90 -230 -60 -330 0 -340C60 -330 90 -230 56 -130C40 -40 90 20 60 130Z', OAK)
        p.path(box(-110, 120, 220, 60, 12), p.lin((0, '#fff0b8'), (0.4, BRASS), (1, '#8a5420'), to=(1, 0)))
        p.path(box(-90, 180, 180, 50, 10), p.lin((0, '#c98a30'), (0.4, BRASS), (1, '#6a3c14'), to=(1, 0)))


@painted
def glass_prism(p):
    """throws a rainbow"""
    for k, c in enumerate(('#e84a4a', '#f5943c', '#f8dc4a', '#58c470', '#4a9ce0', '#8a5ad0')):
        p.path(poly(((560, 560 + k * 14), (980, 560 + k * 62), (980, 626 + k * 62), (560, 576 + k * 14))), c, 'opacity=".92"')
    p.path(poly(((20, 660), (400, 560), (400, 590), (20, 710))), '#fffbe8', 'opacity=".95"')
    side = poly(((440, 120), (560, 70), (860, 720), (760, 820)))
    p.path(side, p.lin((0, '#c8f0ff/.9'), (1, '#6aa4d0/.9')))
    d = poly(((440, 120), (120, 820), (760, 820)))
    p.path(d, p.lin((0, '#f4fdff/.92'), (0.5, '#b4e0f4/.8'), (1, '#7ab8dc/.92'), to=(0.6, 1)))
    p.line(d, '#ffffff', 17)
    p.line(side, '#e8faff', 9)
    p.path(poly(((430, 250), (250, 660), (330, 660), (460, 340))), '#ffffff', 'opacity=".65"')


@painted
def golden_bird(p):
    """sings when it is wound up"""
    tail = 'M280 560L40 400L70 500L20 520L90 600L50 650L300 680Z'
    form(p, tail, '#e0942c', 120)
    body = 'M240 600C260 420 420 330 560 330C560 200 660 130 760 160C850 180 880 270 850 350C840 560 700 760 500 770C360 770 260 700 240 600Z'
    form(p, body, BRASS, 330, light='#fffbd0')
    wing = 'M330 560C400 450 560 430 650 500C600 620 470 690 340 660Z'
    p.shadow(wing, 10, 0.5, 4, 12)
    form(p, wing, '#3f9ab0', 150, light='#d8fff4')
    for k in range(4):
        p.line(f'M{370+k*50} {580-k*16}Q{430+k*50} {640-k*14} {400+k*56} {664-k*26}', '#ffe08a', 12)
    p.path(poly(((846, 270), (970, 300), (850, 340))), '#e0603c')
    p.path(oval(760, 256, 34, 34), '#fff6dc')
    p.path(oval(764, 256, 20, 20), '#24161c')
    for k in range(3):
        p.path(leaf(720 - k * 26, 170 + k * 12, 120, -1.9 - k * 0.24, 0.2), WINE)
    for x in (440, 540):
        rod(p, x, 760, x, 880, 20)
    p.path(box(300, 870, 380, 70, 20), p.lin((0, '#fff0b8'), (0.5, BRASS), (1, '#8a5420')))
    p.line('M480 350V250', dk(BRASS, 0.4), 24)  # its key
    for x in (430, 530):
        p.line(oval(x, 210, 46, 40), dk(BRASS, 0.3), 24)
        p.line(oval(x - 4, 206, 46, 40), '#ffe9a8', 8)


@painted
def weathervane(p):
    """a cock on an arrow"""
    rod(p, 500, 560, 500, 980, 30)
    disc(p, 500, 760, 50)
    for side, c in ((-1, WINE), (1, '#3f9ab0')):
        rod(p, 500, 760, 500 + side * 190, 790, 18)
        p.path(oval(500 + side * 200, 792, 38, 38), p.rad((0, lt(c, 0.6)), (1, dk(c, 0.3)), at=(0.35, 0.3, 0.8)))
    rod(p, 110, 620, 880, 620, 28)
    p.path(poly(((860, 540), (990, 620), (860, 700))), p.lin((0, '#fff0b8'), (1, '#b97a28')))
    p.path(poly(((60, 550), (190, 590), (190, 650), (60, 690), (110, 620))), p.lin((0, '#fff0b8'), (1, '#b97a28')))
    for k in range(5):
        a = -2.5 + k * 0.28
        form(p, leaf(360, 480, 330, a, 0.22), ('#3f9ab0', BRASS, '#2f7f8c', BRASS, '#3f9ab0')[k], 60)
    body = 'M300 430C320 560 420 610 520 600C660 590 720 480 700 330C700 240 690 180 640 160C570 150 540 220 560 320C520 420 400 460 300 430Z'
    form(p, body, BRASS, 240, light='#fffbd0')
    for x, y in ((600, 120), (648, 100), (692, 130)):
        p.path(oval(x, y, 32, 48), WINE)
    p.path(poly(((694, 200), (790, 230), (694, 264))), '#e08a30')
    p.path(oval(680, 292, 22, 40), WINE)
    p.path(oval(650, 206, 17, 17), '#24161c')
    p.line('M400 480Q500 540 590 450', '#9a6020', 14, 0.7)


@painted
def fallen_star(p):
    """out of the clock's sky"""
    d = star(500, 520, 470, 5, 0.46)
    with p.group(move=(0, 40)):
        p.path(d, '#9a5a1c', 'stroke="#9a5a1c" stroke-width="60" stroke-linejoin="round"')
    p.path(d, '#ffd34a', 'stroke="#ffd34a" stroke-width="60" stroke-linejoin="round"')
    for k in range(5):  # facets
        a = k * 2 * math.pi / 5
        tip = 500 + 470 * math.sin(a), 520 - 470 * math.cos(a)
        for side, c in ((-1, '#fff3a8'), (1, '#f0a430')):
            b = a + side * math.pi / 5
            p.path(poly(((500, 520), tip, (500 + 216 * math.sin(b), 520 - 216 * math.cos(b)))), c)
    p.path(oval(500, 520, 92, 92), p.rad((0, '#ffffff'), (0.5, '#a8dcff'), (1, '#3f84c8'), at=(0.36, 0.3, 0.8)))


@painted
def oil_can(p):
    """for clocks that creak"""
    p.line('M300 560C120 520 120 800 290 790', '#8a4a1c', 44)
    p.line('M296 552C126 520 126 786 286 780', '#f0c070', 14)
    spout = poly(((470, 430), (540, 440), (900, 130), (870, 104)))
    p.path(spout, p.lin((0, '#fff0b8'), (0.5, '#d9793c'), (1, '#8a3c1c')))
    d = 'M300 900C250 760 290 560 440 420H560C710 560 750 760 700 900Q500 970 300 900Z'
    p.path(d, p.lin((0, '#8a3c1c'), (0.24, '#ffd0a0'), (0.5, '#d9693c'), (1, '#7a2c18'), to=(1, 0.1)))
    p.path(box(420, 380, 160, 60, 16), p.lin((0, '#fff0b8'), (0.5, BRASS), (1, '#8a5420'), to=(1, 0)))
    p.line('M276 780Q500 840 724 780', '#ffe0b0', 14, 0.8)
    p.path('M920 150Q960 210 920 240Q880 210 920 150Z', '#5a4a2c')


@painted
def winding_key(p):
    for x in (330, 670):
        p.line(oval(x, 240, 150, 130), '#8a5420', 84)
        p.line(oval(x, 240, 150, 130), BRASS, 62)
        p.line(oval(x - 6, 232, 150, 130), '#fff3c0', 15)
    rod(p, 500, 250, 500, 800, 80, BRASS)
    p.path(box(420, 420, 160, 50, 16), p.lin((0, '#fff0b8'), (0.4, BRASS), (1, '#8a5420'), to=(1, 0)))
    d = box(400, 780, 200, 170, 20)
    p.path(d, p.lin((0, '#fff0b8'), (0.4, BRASS), (1, '#8a5420'), to=(1, 0)))
    p.path(box(456, 850, 88, 100, 6), '#4a2c14')
    stud(p, 500, 244, 40, WINE)


@painted
def moon_pendant(p):
    """a crescent of silver on a chain"""
    for side in (-1, 1):
        for k in range(11):
            t = k / 10
            p.line(oval(500 + side * (20 + 260 * math.sin(t * 1.5)), 330 - 290 * t, 18, 24), '#7a94b4', 12)
            p.line(oval(498 + side * (20 + 260 * math.sin(t * 1.5)), 327 - 290 * t, 17, 23), '#f0f6fc', 5)
    moon = 'M560 350C280 330 170 520 210 700C260 900 520 1000 740 860C800 820 830 770 840 730C700 800 520 760 470 620C430 500 480 390 560 350Z'
    form(p, moon, '#e8f2ff', 200, shade='#6a8ab8', light='#ffffff')
    p.line(moon, '#7a94b4', 10)
    p.path(star(620, 560, 110, 5, 0.44), '#ffd34a', 'stroke="#c98a24" stroke-width="10" stroke-linejoin="round"')
    p.path(oval(330, 610, 20, 26), '#2c4468')
    p.line('M320 720Q370 770 430 760', '#2c4468', 14)
    stud(p, 520, 350, 32, '#7ab0e0')
