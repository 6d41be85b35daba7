"""What diggers in the desert use, what they find, and who lives there."""
from baking.paint import *
from figures.brush import form, soft
from furniture import stud
from things import painted
from things.creatures import eyes
from things.materials import turned

GOLD, LAPIS, TURQUOISE, CORAL, CLAY, BRONZE, STEEL, OAK = '#eeb43c', '#2f5fb0', '#38b0ae', '#d9563c', '#c9693c', '#c98a3c', '#9fb0bc', '#b5793f'
LEATHER, FUR = '#8a5230', '#e8b46c'


@painted
def trowel(p):
    blade = 'M500 960Q400 800 330 600Q420 520 500 516Q580 520 670 600Q600 800 500 960Z'
    p.path(blade, p.lin((0, '#f2f7f9'), (0.5, STEEL), (0.5, '#6f828f'), (1, '#4f6472'), to=(1, 0)))
    bevel(p, blade, STEEL, 10)
    p.line('M500 540V430', '#5f7380', 40)
    p.line('M490 540V430', '#d6e2e8', 12)
    grip = 'M452 430C440 340 430 240 452 130Q500 60 548 130C570 240 560 340 548 430Z'
    turned(p, grip, '#d9592f')
    p.path(box(446, 396, 108, 44, 10), p.lin((0, '#fff0b0'), (0.5, GOLD), (1, '#8a5a20'), to=(1, 0)))


@painted
def dusting_brush(p):
    hair = 'M300 560H700C720 700 712 830 690 930Q600 980 500 950Q400 980 310 930C288 830 280 700 300 560Z'
    p.path(hair, p.lin((0, '#b8854a'), (0.4, '#f2d9a0'), (1, '#fff6da')))
    for k in range(26):
        x = 306 + k * 15.4
        p.line(f'M{x:.0f} 566Q{x+(x-500)*.05:.0f} 760 {x+(x-500)*.06:.0f} {900+20*math.sin(k*2.1):.0f}', '#a8743c' if k % 2 else '#fffbe8', 6, 0.55)
    ferrule = box(286, 470, 428, 110, 18)
    p.path(ferrule, p.lin((0, '#8a98a2'), (0.25, '#ffffff'), (0.55, STEEL), (1, '#4f6472'), to=(1, 0)))
    p.line('M290 520H710', '#5f7380', 8, 0.7)
    grip = 'M300 474C330 400 440 400 446 300C450 200 420 130 500 60C580 130 550 200 554 300C560 400 670 400 700 474Z'
    form(p, grip, '#c94f38', 200)
    p.path(oval(500, 150, 22, 22), '#6a2420')


@painted
def sieve(p):
    """a hoop with a net of wire, seen from above"""
    p.path(oval(500, 560, 440, 270), p.lin((0, '#8a5a30'), (1, '#5a3820')))
    p.path(oval(500, 500, 440, 270), p.lin((0, lt(OAK, 0.5)), (0.5, OAK), (1, dk(OAK, 0.2)), to=(1, 0.4)))
    net = oval(500, 520, 376, 214)
    p.path(net, '#f2dca8')
    with p.group(clip=net):
        for k in range(19):
            x, y = 130 + k * 41, 310 + k * 24
            p.line(f'M{x} 280V760', '#6a5a50', 9)
            p.line(f'M100 {y}H900', '#8a7a6c', 8)
        p.path(oval(500, 420, 380, 200), '#3a2418', 'opacity=".22"')
        for x, y, c in ((420, 560, CLAY), (590, 520, TURQUOISE), (520, 640, '#fff3dc')):
            d = poly(((x - 64, y + 20), (x - 30, y - 44), (x + 50, y - 30), (x + 66, y + 26), (x, y + 50)))
            p.shadow(d, 4, 0.5, 6, 10)
            form(p, d, c, 90)
    p.line(oval(500, 520, 376, 214), '#5a3820', 10)
    p.line('M70 470C90 330 280 240 500 236', '#fff0cc', 14, 0.8)


@painted
def golden_mask(p):
    cape = 'M500 50C260 50 170 210 190 420C200 620 120 800 70 960H330L390 760H610L670 960H930C880 800 800 620 810 420C830 210 740 50 500 50Z'
    p.path(cape, p.lin((0, '#fff0a8'), (0.5, GOLD), (1, '#b8741c')))
    with p.group(clip=cape):
        for k in range(12):
            y = 110 + k * 80
            for side in (-1, 1):
                p.line(f'M{500+side*190} {y-20}Q{500+side*300} {y+10} {500+side*470} {y+70}', LAPIS, 34)
        for k in range(5):
            p.line(f'M{300+k*100} 40V190', LAPIS, 32)
    bevel(p, cape, GOLD, 10)
    face = 'M500 180C350 180 300 290 306 440C312 610 400 760 500 770C600 760 688 610 694 440C700 290 650 180 500 180Z'
    p.shadow(face, 10, 0.5, 0, 12)
    form(p, face, '#f6c548', 380, shade='#a8621c', light='#fff8d0')
    p.path('M306 300Q500 130 694 300L690 236Q500 90 310 236Z', p.lin((0, '#fff3b8'), (1, GOLD)))
    for side in (-1, 1):
        at = lambda u: 500 + side * u
        p.path(f'M{at(50)} 410Q{at(110)} 350 {at(170)} 400Q{at(120)} 446 {at(50)} 410Z', '#fffbe8')
        p.path(oval(at(108), 402, 25, 27), '#241c28')
        p.line(f'M{at(44)} 412Q{at(110)} 344 {at(176)} 400L{at(204)} 418', LAPIS, 17)
        p.line(f'M{at(44)} 412Q{at(116)} 456 {at(176)} 400', LAPIS, 10)
        p.line(f'M{at(44)} 344Q{at(110)} 296 {at(190)} 340', LAPIS, 18)
    p.line('M486 420Q470 520 456 548Q500 580 544 548', '#a8621c', 12, 0.8)
    soft(p, 'M492 400H516L520 540H494Z', '#fffbe0', 7, 0.8)
    p.path('M430 632Q470 604 500 616Q530 604 570 632Q500 686 430 632Z', '#c97a24')
    p.line('M430 632Q500 646 570 632', '#7a4212', 8)
    beard = 'M462 760H538L526 950H474Z'
    p.path(beard, LAPIS)
    for k in range(5):
        p.line(f'M466 {790+k*34}H534', GOLD, 11)
    p.path('M500 50q-34 30 -22 90q22 24 44 0q12 -60 -22 -90Z', CORAL)
    stud(p, 500, 150, 26, TURQUOISE)


@painted
def clay_tablet(p):
    d = 'M190 130Q500 70 800 120Q850 130 850 200L870 640L760 700L790 790L690 900Q420 940 200 880Q150 870 146 800L140 200Q146 140 190 130Z'
    with p.group(move=(16, 26)):
        p.path(d, dk(CLAY, 0.5))
    form(p, d, '#d9905a', 260)
    p.texture(d, 'rough', 0.3)
    for row in range(7):
        x = 210
        while x < 780 - (row > 4) * 110:
            y, kind = 200 + row * 96, p.r.randrange(4)
            for u, v, a in (((0, 0, 90), (34, 0, 90)), ((0, 20, 0),), ((0, 0, 90), (36, 26, 0)), ((0, 34, -40), (40, 0, 90)))[kind]:
                with p.group(tf=f'translate({x+u},{y+v}) rotate({a})'):
                    p.path('M0 -15L66 0L0 15L12 0Z', '#6a3420')
                    p.line('M2 17L62 3', '#ffe0b4', 4, 0.7)
            x += (74, 92, 116, 86)[kind]


@painted
def stone_cat(p):
    """sits upright, of black stone with gold"""
    c = '#3f5a5c'
    tail = 'M640 900C800 930 860 860 820 780C800 740 760 760 770 800C790 850 720 860 640 830Z'
    form(p, tail, c, 70)
    body = 'M500 330C380 360 350 520 320 680C290 800 270 880 290 930H720C740 860 720 740 680 620C650 500 640 380 590 330Z'
    form(p, body, c, 330, light='#b9d8d0')
    for x in (420, 520):
        leg = f'M{x-36} 560C{x-44} 700 {x-40} 820 {x-50} 930H{x+44}C{x+36} 820 {x+40} 700 {x+34} 560Z'
        form(p, leg, mix(c, '#7a9a98', 0.2), 90, light='#b9d8d0')
    p.path(box(230, 912, 560, 62, 12), p.lin((0, '#fff0a8'), (0.5, GOLD), (1, '#9a6020')))
    head = 'M350 250C330 180 330 90 350 40Q420 90 440 130Q500 116 560 130Q590 90 650 40C672 90 672 180 650 250C640 350 570 400 500 402C430 400 360 350 350 250Z'
    p.shadow(head, 10, 0.5, 0, 18)
    form(p, head, c, 260, light='#b9d8d0')
    for side in (-1, 1):
        at = lambda u: 500 + side * u
        p.path(f'M{at(132)} 82L{at(80)} 146L{at(140)} 170Z', '#d98a5c')
        p.path(f'M{at(30)} 250Q{at(76)} 200 {at(118)} 230Q{at(80)} 276 {at(30)} 250Z', '#ffe07a')
        p.path(oval(at(74), 238, 10, 24), '#1c2428')
    p.path('M478 300H522L500 326Z', '#e8a07a')
    p.line('M500 326V346M460 352Q480 366 500 346Q520 366 540 352', '#1c2c30', 8)
    p.line('M392 392Q500 470 610 392', GOLD, 40)
    p.line('M392 382Q500 458 610 382', '#fff3b8', 10)
    stud(p, 500, 452, 30, TURQUOISE)
    p.line(oval(668, 150, 26, 34), GOLD, 14)


@painted
def turquoise_scarab(p):
    for side in (-1, 1):
        for x0, y0, x1, y1, x2, y2 in ((250, 330, 110, 300, 90, 180), (290, 560, 100, 560, 60, 700), (250, 700, 140, 790, 170, 930)):
            p.line(f'M{500+side*x0} {y0}L{500+side*x1} {y1}L{500+side*x2} {y2}', '#b8741c', 44)
            p.line(f'M{500+side*x0} {y0-8}L{500+side*x1} {y1-8}L{500+side*x2} {y2-8}', '#ffdf80', 14)
    back = 'M500 300C260 300 180 480 200 660C220 840 360 960 500 964C640 960 780 840 800 660C820 480 740 300 500 300Z'
    form(p, back, TURQUOISE, 460, light='#d8fff4')
    p.line(back, GOLD, 24)
    p.line('M500 400V950', GOLD, 20)
    for side in (-1, 1):
        for k in range(3):
            p.line(f'M{500+side*(80+k*70)} 430Q{500+side*(110+k*80)} 640 {500+side*(60+k*50)} {900-k*60}', '#1c6a70', 11, 0.7)
    neck = 'M270 370C260 260 360 200 500 200C640 200 740 260 730 370Q500 440 270 370Z'
    form(p, neck, '#2c94a0', 200, light='#d8fff4')
    p.line(neck, GOLD, 20)
    head = 'M370 210C360 120 430 80 440 60L500 90L560 60C570 80 640 120 630 210Q500 260 370 210Z'
    form(p, head, TURQUOISE, 150, light='#d8fff4')
    p.line(head, GOLD, 16)
    soft(p, oval(370, 480, 60, 90), '#ffffff', 18, 0.65)


def ears(p, x, y, w, h, lean, c, inner):
    for side in (-1, 1):
        with p.group(tf=f'translate({x+side*w*.62:.0f},{y}) rotate({side*lean})'):
            d = f'M{-w*.5:.0f} 0C{-w*.62:.0f} {-h*.5:.0f} {-w*.2:.0f} {-h*.9:.0f} 0 {-h}C{w*.2:.0f} {-h*.9:.0f} {w*.62:.0f} {-h*.5:.0f} {w*.5:.0f} 0Z'
            form(p, d, c, w)
            p.path(f'M{-w*.3:.0f} {-h*.06:.0f}C{-w*.38:.0f} {-h*.5:.0f} {-w*.1:.0f} {-h*.76:.0f} 0 {-h*.84:.0f}C{w*.1:.0f} {-h*.76:.0f} {w*.38:.0f} {-h*.5:.0f} {w*.3:.0f} {-h*.06:.0f}Z', inner)


@painted
def fennec(p):
    """a small fox with large ears, who sits"""
    tail = 'M640 880C800 960 960 860 930 690C920 620 850 600 830 660C810 740 720 780 630 780Z'
    form(p, tail, FUR, 140)
    p.path('M930 690C920 620 850 600 830 660Q860 720 926 740Z', '#5a3a28')
    body = 'M500 480C370 500 330 640 320 760C310 860 330 940 380 950H640C700 930 710 840 690 740C670 600 620 490 500 480Z'
    form(p, body, FUR, 300)
    form(p, 'M500 560C430 580 410 700 420 800C430 880 460 930 500 930C540 930 570 880 580 800C590 700 570 580 500 560Z', '#fff3dc', 140)
    for x in (430, 570):
        form(p, f'M{x-40} 740C{x-44} 840 {x-50} 900 {x-58} 950H{x+50}C{x+40} 900 {x+44} 840 {x+36} 740Z', lt(FUR, 0.2), 80)
        p.line(f'M{x-16} 930v20M{x+12} 930v20', '#8a5a34', 7, 0.7)
    ears(p, 500, 300, 190, 300, 24, FUR, '#f6b8a0')
    head = 'M500 200C370 200 290 300 270 420C330 470 410 560 500 580C590 560 670 470 730 420C710 300 630 200 500 200Z'
    p.shadow(head, 10, 0.4, 0, 14)
    form(p, head, FUR, 300)
    for side in (-1, 1):
        p.path(f'M{500+side*224} 420C{500+side*170} 400 {500+side*70} 420 500 470V580C{500+side*90} 560 {500+side*170} 470 {500+side*224} 420Z', '#fff6e2')
    eyes(p, 500, 390, 92, 33)
    p.path(oval(500, 520, 34, 26), '#2a1a18')
    p.path(oval(490, 511, 10, 6), '#ffffff', 'opacity=".8"')


@painted
def jerboa(p):
    """a mouse that hops on two long legs"""
    p.line('M300 720C120 740 60 560 130 400C160 330 230 330 240 380', '#a8683a', 30)
    p.line('M240 400C240 340 200 300 150 330', '#5a3a2c', 42)
    p.line('M222 352C206 316 180 314 150 330', '#fff3dc', 42)
    body = 'M640 360C480 340 300 480 270 660C260 780 360 840 480 820C640 800 760 660 760 520C750 420 720 370 640 360Z'
    form(p, body, '#e0a464', 330)
    form(p, 'M720 560C680 660 600 760 480 800C420 790 440 720 520 690C600 660 660 600 720 560Z', '#fff3dc', 100)
    leg = 'M350 700C330 800 440 830 470 860L330 910Q300 960 360 960H600Q640 950 600 920L520 900C560 840 540 720 460 660Z'
    form(p, leg, '#e8b070', 110)
    ears(p, 690, 270, 100, 250, 16, '#e0a464', '#f6b8a0')
    head = 'M600 260C520 330 540 470 660 500C760 520 900 470 930 420C900 340 820 240 720 230C670 226 630 236 600 260Z'
    form(p, head, '#e8b070', 230)
    p.path(oval(752, 350, 36, 42), '#2a1a18')
    p.path(oval(740, 334, 13, 13), '#ffffff')
    p.path(oval(926, 418, 22, 18), '#e87a70')
    p.line('M880 440L960 480M870 452L930 510M886 424L980 436', '#7a5a48', 6, 0.7)
    for x in (690, 740):
        p.line(f'M{x-40} 540Q{x+20} 580 {x+40} 560', '#d99a5c', 26)


@painted
def sun_helmet(p):
    """of cork and cloth, as explorers wear it"""
    brim = 'M60 690C140 560 300 540 500 540C700 540 880 580 950 700C900 800 720 800 500 780C290 800 100 800 60 690Z'
    form(p, brim, '#e8cf9c', 150)
    crown_ = 'M220 640C210 380 330 210 500 204C680 210 800 380 790 640Q500 720 220 640Z'
    p.shadow(crown_, 10, 0.4, 4, 14)
    form(p, crown_, '#f2dcae', 400, light='#fffbe8')
    for x in (340, 500, 664):
        p.line(f'M500 206Q{x} 330 {x+(x-500)*.34:.0f} 660', '#b08a54', 9, 0.6)
    p.line('M222 600Q500 690 790 600', '#a8452f', 56)
    p.line('M222 584Q500 672 790 584', '#e07a54', 12, 0.8)
    stud(p, 500, 200, 30, '#c9a05c')


@painted
def canteen(p):
    p.line('M210 420C140 100 400 50 500 60C640 50 860 110 790 420', LEATHER, 36)
    p.line('M206 410C140 100 400 42 500 52', lt(LEATHER, 0.5), 8, 0.8)
    p.path(box(430, 150, 140, 130, 20), p.lin((0, '#8a98a2'), (0.3, '#ffffff'), (1, '#4f6472'), to=(1, 0)))
    p.path(box(410, 120, 180, 70, 24), p.lin((0, '#5a6a74'), (0.3, '#d6e2e8'), (1, '#3c4c58'), to=(1, 0)))
    d = oval(500, 600, 350, 350)
    form(p, d, '#5f8a6c', 520, light='#cfe8b8')
    p.texture(d, 'cloth', 0.5)
    p.line(oval(500, 600, 330, 330), '#33503c', 12, 0.8, 'stroke-dasharray="34 26"')
    p.line(oval(500, 600, 190, 190), '#33503c', 10, 0.5)
    p.path(poly(((500, 470), (536, 570), (640, 572), (556, 634), (588, 736), (500, 674), (412, 736), (444, 634), (360, 572), (464, 570))), '#f6d06c')


@painted
def plate_camera(p):
    """a box with bellows on three legs"""
    for x0, x1 in ((470, 230), (530, 780), (500, 500)):
        d = poly(((x0 - 20, 470), (x0 + 20, 470), (x1 + 16, 980), (x1 - 16, 980)))
        wood(p, d, OAK, 'V')
    p.path(box(400, 440, 230, 50, 10), p.lin((0, '#fff0a8'), (1, '#9a6020')))
    wood(p, box(560, 90, 270, 350, 14), '#a8622f')
    bevel(p, box(560, 90, 270, 350, 14), '#a8622f', 8)
    for k in range(6):
        x = 560 - k * 34
        d = poly(((x, 120 + k * 10), (x - 30, 132 + k * 10), (x - 30, 400 - k * 8), (x, 410 - k * 8)))
        p.path(d, p.lin((0, '#7a3438'), (0.5, '#3c1c24'), (1, '#6a2c34'), to=(1, 0)))
    wood(p, box(270, 160, 96, 230, 10), '#c07a3c')
    p.path(box(170, 206, 110, 140, 20), p.lin((0, '#fff0a8'), (0.4, GOLD), (1, '#8a5420')))
    p.path(oval(172, 276, 34, 78), p.lin((0, '#8a5420'), (1, '#ffe9a0')))
    p.path(oval(168, 276, 24, 58), p.rad((0, '#a8e0f0'), (0.5, '#2c5a80'), (1, '#141c2c'), at=(0.35, 0.3, 0.8)))
    for y in (130, 390):
        stud(p, 690, y, 16)
    cloth_ = 'M650 60Q860 40 880 130C900 260 910 380 890 470Q850 440 820 476Q800 300 800 180Q760 110 640 110Z'
    form(p, cloth_, '#4a4a66', 90)


@painted
def jackal_jar(p):
    """its lid is a jackal's head"""
    jar = 'M300 520C240 640 270 820 360 950H640C730 820 760 640 700 520Z'
    turned(p, jar, '#f0dcae')
    p.texture(jar, 'plaster', 0.3)
    for k, c in enumerate((LAPIS, GOLD, LAPIS)):
        p.line(f'M{282-k*8} {590+k*26}Q500 {640+k*28} {718+k*8} {590+k*26}', c, 15)
    for k in range(4):
        x = 400 + k * 62
        p.line(f'M{x} 740v90M{x-16} 770h34M{x-14} 820l30 14', '#7a4a30', 10, 0.8)
    p.path(box(280, 490, 440, 52, 20), p.lin((0, '#fff3b8'), (0.5, GOLD), (1, '#9a6020')))
    c = '#38424e'
    head = 'M340 500C330 400 350 320 380 270L370 40Q430 90 460 190L520 190Q560 100 620 50L600 260C700 300 800 340 890 400Q900 450 840 460C740 470 660 440 640 500Z'
    form(p, head, c, 200, light='#a8c0cc')
    p.path('M392 84Q430 130 440 210L400 250Z', '#c98a6c')
    p.path('M600 84Q556 130 546 210L586 244Z', '#c98a6c')
    p.path('M520 310Q570 270 620 310Q570 340 520 310Z', '#ffe07a')
    p.path(oval(572, 308, 14, 17), '#141c24')
    p.line('M500 312Q570 250 650 316', GOLD, 12)
    p.path(oval(874, 404, 24, 20), '#141c24')
    p.line('M860 446Q760 440 690 400', '#141c24', 8, 0.8)
    for k in range(3):
        p.line(f'M{350+k*6} {400+k*34}Q{430+k*10} {440+k*30} {520+k*10} {420+k*34}', (GOLD, LAPIS, GOLD)[k], 18)


@painted
def bronze_sword(p):
    """its blade widens like a leaf"""
    blade = 'M460 640C470 520 400 400 420 260C430 160 480 80 500 40C520 80 570 160 580 260C600 400 530 520 540 640Z'
    p.path(blade, p.lin((0, '#fff0c0'), (0.5, BRONZE), (0.5, '#8a5a28'), (1, '#b07a38'), to=(1, 0)))
    p.line('M500 70V640', '#7a4a20', 10, 0.7)
    p.path('M470 300C480 380 450 420 466 500L440 420Z', '#5aa890', 'opacity=".8"')
    guard = 'M360 620Q500 690 640 620Q660 690 560 700H440Q340 690 360 620Z'
    p.path(guard, p.lin((0, '#fff0a8'), (1, '#9a6020')))
    turned(p, 'M462 690H538L530 880H470Z', CORAL)
    for k in range(4):
        p.line(f'M466 {724+k*42}H534', GOLD, 10)
    form(p, oval(500, 912, 74, 54), GOLD, 90)
    stud(p, 500, 910, 24, LAPIS)


@painted
def storm_lantern(p):
    p.line('M300 430C280 130 400 60 500 60C600 60 720 130 700 430', '#3f6a80', 20)
    p.line('M296 800C230 700 230 420 300 330M704 800C770 700 770 420 700 330', '#3f7a94', 30)
    p.path(oval(500, 560, 210, 210), p.rad((0, '#fff6c0'), (0.45, '#ffd060/.9'), (1, '#ffb040/.1')))
    glass = 'M400 740C320 640 330 480 410 390H590C670 480 680 640 600 740Z'
    p.path(glass, p.lin((0, '#ffffff/.7'), (0.3, '#fff0a8/.4'), (1, '#d0e8f0/.75'), to=(1, 0)))
    p.path('M500 470Q560 580 540 650Q500 700 460 650Q440 580 500 470Z', p.lin((0, '#fffbe0'), (0.6, '#ffc040'), (1, '#f0702c')))
    p.line('M400 480Q370 560 396 660', '#ffffff', 16, 0.8)
    for y in (480, 650):
        p.line(f'M344 {y}Q500 {y+44} 656 {y}', '#3f6a80', 11)
    for d in ('M380 400Q400 300 440 280V200H560V280Q600 300 620 400Z', 'M330 740H670L720 900Q500 960 280 900Z'):
        p.path(d, p.lin((0, '#2c5468'), (0.25, '#a8d8e8'), (0.5, '#4f94b0'), (1, '#24485c'), to=(1, 0)))
    p.path(box(270, 880, 460, 50, 20), p.lin((0, '#a8d8e8'), (1, '#24485c')))
    stud(p, 700, 800, 28)


@painted
def mallet(p):
    turned(p, 'M462 380H538L556 960Q500 990 444 960Z', '#d9a05c')
    head = 'M230 90Q500 40 770 90Q800 250 760 420Q500 480 240 420Q200 250 230 90Z'
    p.path(head, p.lin((0, lt(OAK, 0.6)), (0.4, OAK), (1, dk(OAK, 0.5))))
    p.texture(head, 'grainH', 0.7)
    bevel(p, head, OAK, 9)
    for x in (290, 706):
        p.line(f'M{x} 76Q{x+(x>500)*20-10} 250 {x} 438', '#5a6a74', 34)
        p.line(f'M{x-9} 80Q{x+(x>500)*20-19} 250 {x-9} 434', '#d6e2e8', 9)


@painted
def field_book(p):
    """notes of a dig, with a pencil in its strap"""
    p.path('M190 160H790L850 220V900H240L180 850Z', '#fff3d6')
    for k in range(5):
        p.line(f'M846 {240+k*6}V{890}', '#c9b088', 3, 0.4)
    cover = box(160, 110, 630, 740, 40)
    p.shadow(cover, 10, 0.4, 10, 12)
    form(p, cover, '#a8482f', 300)
    p.texture(cover, 'rough', 0.4)
    p.path(box(160, 110, 90, 740, 30), '#7a2c24', 'opacity=".7"')
    for x, y in ((730, 170), (730, 790)):
        p.path(poly(((x - 70, y + 66 * (1 if y < 500 else -1)), (x + 60, y + 66 * (1 if y < 500 else -1)), (x + 60, y - 60 * (1 if y < 500 else -1)))), GOLD, 'opacity=".9"')
    p.line('M400 600L520 330L640 600Z', '#ffdf9a', 20)
    p.line('M520 330L560 600', '#ffdf9a', 12)
    p.line(oval(640, 300, 44, 44), '#ffdf9a', 16)
    with p.group(tf='rotate(-12 500 720)'):
        p.path(box(120, 700, 620, 54, 8), p.lin((0, '#ffe07a'), (0.5, '#f0b02c'), (1, '#b8741c')))
        p.path(poly(((740, 700), (850, 727), (740, 754))), '#f6dcae')
        p.path(poly(((812, 717), (850, 727), (812, 737))), '#2c2c3c')
        p.path(box(90, 700, 50, 54, 14), '#e8707a')
    p.line('M170 690H780', '#5a2018', 40)


@painted
def cobra(p):
    """rears up from its coils"""
    c = '#c9963c'
    for y, w, h in ((880, 400, 76), (800, 320, 70), (728, 230, 60)):
        form(p, oval(520, y, w, h), c, 150)
        for k in range(9):
            u = 520 - w * 0.8 + k * w * 0.2
            p.path(oval(u, y + h * 0.25 * math.sin(k / 8 * math.pi), 18, 22), '#7a4a24', 'opacity=".6"')
    neck = 'M440 740C400 640 250 560 240 380C240 220 340 110 470 100C600 100 720 220 710 390C700 560 590 620 600 740Z'
    form(p, neck, c, 300)
    belly = 'M480 740C450 640 400 540 400 400Q470 430 550 400C560 540 550 640 570 740Z'
    p.path(belly, p.lin((0, '#fff0c0'), (1, '#e8c078')))
    for k in range(8):
        p.line(f'M{404+k*9} {440+k*36}Q{480+k*4} {462+k*36} {552+k*2} {440+k*36}', '#b07a3c', 8, 0.7)
    for side in (-1, 1):
        p.line(f'M{476+side*150} 260Q{476+side*196} 380 {476+side*120} 500', TURQUOISE, 30, 0.9)
        p.line(f'M{476+side*110} 270Q{476+side*146} 380 {476+side*90} 470', CORAL, 18, 0.9)
    head = 'M360 190C350 90 420 50 476 50C540 50 610 90 596 190C590 270 530 330 476 332C420 330 366 270 360 190Z'
    p.shadow(head, 10, 0.5, 0, 14)
    form(p, head, lt(c, 0.2), 200)
    eyes(p, 476, 190, 70, 24)
    p.line('M420 276Q476 300 534 276', '#6a3a18', 9)
    p.line('M476 300V380L446 414M476 380L506 414', '#d9304a', 13)


@painted
def vulture(p):
    """hunched up, with a bare neck"""
    for x in (440, 560):
        p.line(f'M{x} 820V930M{x} 930l-50 26M{x} 930l46 26M{x} 930v34', '#c98a4c', 24)
    body = 'M500 330C300 330 210 520 250 700C290 860 420 900 520 880C680 870 780 720 770 560C760 420 660 330 500 330Z'
    form(p, body, '#6a4c44', 420, light='#c9a894')
    for side, n in ((-1, 6), (1, 6)):
        for k in range(n):
            x, y = 500 + side * (110 + k * 24), 470 + k * 40
            p.path(leaf(x, y, 330 - k * 30, math.pi / 2 - side * 0.12 + side * k * 0.03, 0.16), mix('#4a3434', '#94705f', k / n))
    for k in range(9):
        a = math.pi * (0.06 + 0.88 * k / 8)
        form(p, oval(500 + 190 * math.cos(a), 380 + 50 * math.sin(a), 62, 50), '#fff0dc', 60)
    neck = 'M460 380C440 280 500 240 560 200L640 240C600 300 560 320 570 390Z'
    form(p, neck, '#e89a80', 90)
    head = 'M520 230C500 130 580 70 670 90C750 100 790 150 790 200C830 210 850 250 830 310C800 280 760 270 710 270C620 290 540 290 520 230Z'
    form(p, head, '#f0a890', 150)
    p.path('M760 160C830 170 880 220 850 330C830 290 790 280 740 270Z', p.lin((0, '#ffe08a'), (1, '#b8702c')))
    p.path(oval(680, 170, 34, 34), '#fff6dc')
    p.path(oval(688, 174, 17, 17), '#2a1a18')
    p.line('M640 140Q690 110 730 146', '#8a4a3c', 14)


@painted
def sphinx(p):
    """a lion with a queen's head, small enough for a shelf"""
    c = '#e8c488'
    p.path(box(60, 820, 880, 110, 12), p.lin((0, lt(TURQUOISE, 0.4)), (0.5, TURQUOISE), (1, '#1c6a70')))
    p.line('M70 850H930', GOLD, 14)
    p.line('M840 700C960 690 960 560 890 540', dk(c, 0.15), 34)
    body = 'M300 500C480 440 720 470 830 560C900 630 900 760 860 820H300Z'
    form(p, body, c, 300)
    form(p, 'M620 640C700 540 850 600 850 720C850 790 800 820 740 820H560Z', lt(c, 0.1), 190)
    form(p, 'M90 740Q80 680 160 690L480 700V820H110Q80 800 90 740Z', lt(c, 0.2), 110)
    for x in (120, 156):
        p.line(f'M{x} 730v50', '#8a5a34', 9, 0.7)
    chest = 'M230 820C190 700 220 560 260 460H460C500 560 500 720 470 820Z'
    form(p, chest, c, 220)
    cape = 'M340 70C200 70 150 200 170 330C180 430 150 500 130 580L260 600L300 480H420L470 600L570 570C530 490 520 420 520 330C530 180 480 70 340 70Z'
    p.shadow(cape, 10, 0.4, 6, 12)
    p.path(cape, p.lin((0, '#fff0a8'), (0.5, GOLD), (1, '#b8741c')))
    with p.group(clip=cape):
        for k in range(8):
            p.line(f'M120 {150+k*66}Q340 {90+k*66} 580 {160+k*66}', LAPIS, 24)
    face = 'M320 150C230 150 210 240 216 320C222 410 270 470 320 474C380 470 426 410 430 320C434 230 410 150 320 150Z'
    form(p, face, '#f2d49c', 190)
    for side in (-1, 1):
        p.path(oval(320 + side * 50, 290, 17, 15), '#2a1a18')
        p.line(f'M{320+side*20} 288Q{320+side*50} 256 {320+side*86} 290', '#2c4a80', 10)
    p.line('M318 300L306 350H330M286 400Q320 420 356 400', '#9a5a34', 9)


@painted
def leather_tape(p):
    """a strip with marks runs out of a leather case"""
    strip = 'M560 820C700 840 860 800 960 860L950 950C850 890 680 930 540 910Z'
    p.path(strip, p.lin((0, '#fffbe8'), (1, '#e8cf9c')))
    for k in range(9):
        p.line(f'M{600+k*40} {836-4*math.sin(k*.8)*4:.0f}v{(28,44)[k%2]}', '#a8352c' if k % 4 == 0 else '#3c3430', 8)
    form(p, oval(420, 520, 380, 400), LEATHER, 560)
    p.texture(oval(420, 520, 380, 400), 'rough', 0.4)
    p.line(oval(420, 520, 344, 362), '#f0c890', 10, 0.8, 'stroke-dasharray="36 26"')
    p.path(oval(420, 520, 180, 190), p.rad((0, '#fff0a8'), (0.6, GOLD), (1, '#8a5420'), at=(0.35, 0.3, 0.8)))
    p.line(oval(420, 520, 130, 138), '#8a5420', 9, 0.7)
    p.line('M420 520L590 440', '#7a4a18', 40)
    p.line('M420 512L590 432', '#ffe9a0', 14)
    stud(p, 596, 436, 40, '#e07a54')
