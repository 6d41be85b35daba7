"""What a caravan has dropped at the spring, what travellers wear, fruit, and who lives in the water."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import limb, ribbon
from things import painted
from things.creatures import bead_eye
from things.materials import BLUE_STEEL, HONEY_OAK, YELLOW_BRASS, shine


@painted
def saddle_bag(p):
    """of carpet, with two pockets that bulge"""
    with relief(p, 60):
        p.path(box(90, 240, 820, 150, 40), '#8a2c3c')
    for s in (-1, 1):
        x = 500 + s * 220
        d = smooth([(x - 190, 330), (x, 350), (x + 190, 330), (x + 214, 620), (x + 170, 860), (x, 890), (x - 170, 860), (x - 214, 620)], True)
        with relief(p, 260):
            p.path(d, '#c23a44')
            with p.group(clip=d):
                for y, c, w in ((440, '#f2c060', 34), (480, '#24507c', 40), (760, '#24507c', 40), (800, '#f2c060', 34)):
                    p.line(f'M{x-240} {y}Q{x} {y+40} {x+240} {y}', c, w)
                for k in (-1, 0, 1):
                    p.path(poly(((x + k * 116 - 54, 630), (x + k * 116, 552), (x + k * 116 + 54, 630), (x + k * 116, 708))), '#f6e6c0')
                    p.path(poly(((x + k * 116 - 26, 630), (x + k * 116, 592), (x + k * 116 + 26, 630), (x + k * 116, 668))), '#2f8f8c')
        p.texture(d, 'cloth', 0.4)
        for k in range(7):
            p.line(f'M{x-150+k*50} {876 - abs(k-3)*6}v62', ('#f2c060', '#2f8f8c', '#c23a44')[k % 3], 17)
        with relief(p, 30):
            p.path(box(x - 30, 380, 60, 110, 20), '#6a3a24')
        p.path(oval(x, 470, 20, 20), YELLOW_BRASS)


@painted
def fruit_basket(p):
    """with a lid"""
    c = '#d8a050'
    with relief(p, 30):
        p.line('M190 470Q200 90 500 90Q800 90 810 470', dk(c, 0.2), 46)
    d = smooth([(140, 460), (500, 520), (860, 460), (820, 780), (740, 900), (500, 920), (260, 900), (180, 780)], True)
    with relief(p, 330):
        p.path(d, c)
    with p.group(clip=d):
        for row in range(9):
            for k in range(13):
                u, v = 120 + k * 62 + row % 2 * 31, 470 + row * 52 + 26 * (1 - ((120 + k * 62 - 500) / 400) ** 2)
                p.path(box(u, v, 54, 42, 16), mix(lt(c, 0.3), dk(c, 0.3), p.r.random()), 'opacity=".7"')
    lid = smooth([(110, 450), (200, 330), (500, 280), (800, 330), (890, 450), (700, 510), (500, 524), (300, 510)], True)
    with relief(p, 150):
        p.path(lid, lt(c, 0.12))
    for q in (0.8, 0.55, 0.3):
        p.line(oval(500, 400 - 20 * (1 - q), 360 * q, 96 * q), dk(c, 0.35), 11, 0.6)
    with relief(p, 50):
        p.path(oval(500, 318, 46, 36), '#c8503a')


@painted
def water_skin(p):
    c = '#a8683c'
    p.line('M300 260Q500 20 760 330', '#6a3c24', 30)
    with relief(p, 330):
        p.path(smooth([(250, 250), (350, 210), (420, 330), (620, 360), (830, 470), (890, 660), (780, 840), (540, 890), (300, 820), (200, 640), (230, 430)], True), c)
        p.path(smooth([(240, 270), (230, 150), (330, 130), (360, 250)], True), c)
    with relief(p, 40):
        p.path(box(232, 90, 106, 70, 22), '#e6c890')
        p.path(ribbon([(226, 240, 40), (300, 270, 44), (380, 244, 40)]), '#e6c890')
    p.line('M360 380Q420 640 340 810', dk(c, 0.5), 10, 0.8, 'stroke-dasharray="34 20"')
    for x, y in ((520, 560), (660, 600), (590, 700)):
        p.path(poly(((x - 44, y), (x, y - 52), (x + 44, y), (x, y + 52))), '#f0c878', 'opacity=".85"')
    for k in range(3):
        p.path(smooth([(250 + k * 14, 930 - k * 20), (262 + k * 14, 880 - k * 20), (276 + k * 14, 930 - k * 20), (262 + k * 14, 948 - k * 20)], True), '#5ac0e0')


@painted
def camel_saddle(p):
    """wood, leather and a cushion on top"""
    for s in (-1, 1):
        with relief(p, 50):
            p.path(ribbon([(500 + s * 120, 420, 60), (500 + s * 260, 640, 56), (500 + s * 340, 900, 64)]), HONEY_OAK)
            p.path(ribbon([(500 + s * 50, 420, 60), (500 + s * 130, 660, 56), (500 + s * 180, 920, 64)]), dk(HONEY_OAK, 0.15))
        p.line(f'M{500+s*130} 700L{500+s*310} 760', HONEY_OAK, 40)
    with relief(p, 200):
        p.path(smooth([(150, 300), (260, 380), (500, 400), (740, 380), (850, 300), (880, 480), (700, 600), (500, 620), (300, 600), (120, 480)], True), '#2f7f92')
    for k in range(11):
        u = 150 + k * 70
        p.line(f'M{u} {540+60*(1-((u-500)/380)**2):.0f}v74', ('#f2c060', '#c8404a')[k % 2], 18)
    with relief(p, 90):
        bar(p, [(170, 330, 80), (130, 180, 60), (170, 90, 84)], HONEY_OAK)
        bar(p, [(830, 330, 80), (870, 180, 60), (830, 90, 84)], HONEY_OAK)
    p.path(poly(((430, 490), (500, 430), (570, 490), (500, 550))), '#f2c060')


@painted
def camel_bell(p):
    p.line('M500 240Q330 30 500 30Q670 30 500 240', '#b8343c', 56)
    with relief(p, 300):
        p.path(smooth([(400, 240), (600, 240), (700, 420), (730, 650), (830, 780), (500, 840), (170, 780), (270, 650), (300, 420)], True), p.lin((0, '#ffe6a0'), (0.4, YELLOW_BRASS), (1, '#9a601c'), to=(1, 0)))
    p.path(oval(500, 800, 320, 60), '#7a4a18')
    with relief(p, 60):
        p.path(oval(500, 860, 76, 76), '#c98a30')
    for y, w in ((440, 200), (650, 236)):
        p.line(f'M{500-w} {y}Q500 {y+50} {500+w} {y}', '#8a5418', 13, 0.7)
    for k in range(5):
        p.path(poly(((350 + k * 75 - 24, 560), (350 + k * 75, 530), (350 + k * 75 + 24, 560), (350 + k * 75, 590))), '#8a5418', 'opacity=".7"')
    shine(p, ribbon([(380, 330, 8), (350, 480, 44), (340, 620, 8)]), 0.8)


@painted
def leather_sandal(p):
    with relief(p, 70):
        p.path(smooth([(60, 640), (200, 560), (500, 600), (800, 540), (940, 620), (900, 740), (600, 770), (300, 770), (100, 740)], True), '#8a5230')
    with relief(p, 40):
        p.path(smooth([(90, 620), (220, 550), (500, 588), (790, 530), (910, 600), (860, 680), (560, 700), (260, 700)], True), '#d89a5c')
    for a, b, c in (((220, 690), (300, 400), (430, 690)), ((400, 700), (330, 420), (200, 560)), ((660, 690), (760, 330), (880, 640))):
        with relief(p, 40):
            p.path(ribbon([(*a, 60), (*b, 66), (*c, 60)]), '#b8482e')
    with relief(p, 50):
        p.path(oval(318, 440, 50, 50), YELLOW_BRASS)


@painted
def pond_frog(p):
    c = '#5ab83c'
    for s in (-1, 1):
        with relief(p, 110):
            p.path(smooth([(500 + s * 140, 620), (500 + s * 300, 520), (500 + s * 410, 640), (500 + s * 380, 800), (500 + s * 220, 840)], True), dk(c, 0.12))
            p.path(smooth([(500 + s * 200, 820), (500 + s * 430, 800), (500 + s * 470, 870), (500 + s * 260, 880)], True), dk(c, 0.05))
    with relief(p, 330):
        p.path(smooth([(250, 420), (500, 330), (750, 420), (790, 640), (690, 830), (500, 860), (310, 830), (210, 640)], True), c)
    soft(p, oval(500, 690, 170, 140), '#f0f4b0', 0.95)
    for s in (-1, 1):
        with relief(p, 60):
            bar(p, [(500 + s * 150, 690, 84), (500 + s * 130, 850, 64)], c)
            for k in (-1, 0, 1):
                bar(p, [(500 + s * 130, 860, 40), (500 + s * 130 + k * 54, 894, 34)], c)
        with relief(p, 120):
            p.path(oval(500 + s * 150, 330, 106, 104), c)
        p.path(oval(500 + s * 154, 320, 72, 74), '#fff6c8')
        p.path(oval(500 + s * 150, 326, 42, 48), '#1c2418')
        p.path(oval(500 + s * 150 - 14, 306, 15, 17), '#ffffff')
    p.line('M290 500Q500 640 710 500', '#2a5a20', 17)
    for x, y in ((320, 600), (690, 590), (630, 440), (360, 430)):
        p.path(oval(x, y, 26, 20), dk(c, 0.3), 'opacity=".6"')


@painted
def heron(p):
    c = '#7f9ab8'
    p.line('M530 640L540 800L520 960M600 640L640 780L560 800', '#d8a03c', 20)
    with relief(p, 150):
        p.path(smooth([(380, 520), (470, 440), (640, 460), (800, 580), (900, 720), (740, 700), (560, 690), (430, 640)], True), c)
    with relief(p, 70):
        p.path(smooth([(520, 500), (680, 520), (900, 720), (920, 790), (740, 690), (600, 630)], True), '#4a5f84')
    with relief(p, 66):
        p.path(ribbon([(430, 600, 110), (400, 470, 70), (480, 340, 56), (470, 220, 50), (400, 140, 66), (340, 120, 60)]), '#eef2f4')
    with relief(p, 30):
        p.path(ribbon([(350, 104, 44), (220, 130, 32), (60, 170, 4)]), '#f0a830')
    p.path(ribbon([(330, 92, 6), (430, 90, 30), (560, 150, 14), (640, 210, 2)]), '#2c3450')
    bead_eye(p, 358, 112, 14)
    for k in range(4):
        p.line(f'M{430+k*12} 600Q{440+k*16} 680 {420+k*20} 740', '#eef2f4', 9, 0.9)


@painted
def dragonfly(p):
    for a, L in ((3.0, 420), (-2.72, 440), (0.14, 420), (-0.42, 440)):
        d = leaf(470, 430, L, a, 0.16)
        p.path(d, '#c4f0f8', 'opacity=".85"')
        p.line(d, '#3a8aa8', 8, 0.8)
        p.line(f'M470 430L{470+math.cos(a)*L*.9:.0f} {430+math.sin(a)*L*.9:.0f}', '#3a8aa8', 6, 0.6)
    with relief(p, 60):
        p.path(limb([(470, 420, 90), (500, 560, 60), (530, 720, 46), (560, 900, 40)]), '#1f8fb8')
    for k in range(6):
        p.line(f'M{478+k*12} {570+k*54}h50', '#0f4a6a', 11, 0.8)
    with relief(p, 110):
        p.path(oval(466, 400, 82, 96), '#2fb0c8')
        p.path(oval(456, 290, 80, 70), '#2fb0c8')
    for s in (-1, 1):
        with relief(p, 50):
            p.path(oval(456 + s * 58, 276, 44, 50), '#e0483c')


@painted
def goldfish(p):
    c = '#ff8a28'
    with relief(p, 60, 0.4, 0.6):
        p.path(smooth([(640, 500), (800, 330), (950, 280), (900, 440), (960, 520), (900, 620), (950, 780), (780, 700), (640, 560)], True), '#ffb45a')
        p.path(smooth([(340, 330), (460, 190), (640, 210), (620, 360)], True), '#ffb45a')
    with relief(p, 260):
        p.path(smooth([(70, 500), (200, 360), (420, 300), (620, 380), (720, 500), (610, 640), (400, 710), (200, 650)], True), c)
    with relief(p, 40):
        p.path(smooth([(400, 570), (520, 640), (540, 780), (420, 720)], True), '#ffb45a')
    for row in range(4):
        for k in range(5):
            u, v = 340 + k * 64 + row % 2 * 32, 400 + row * 64
            p.line(f'M{u} {v-24}q34 24 0 48', '#d8581c', 8, 0.6)
    p.path(oval(190, 450, 44, 46), '#fffaf0')
    p.path(oval(180, 454, 24, 28), '#1c1418')
    p.path(oval(172, 444, 9, 10), '#ffffff')
    p.line('M80 530Q120 560 150 540', '#a83c14', 12)


@painted
def fig(p):
    """one whole and one cut"""
    with relief(p, 260):
        p.path(smooth([(390, 120), (440, 130), (480, 300), (640, 470), (620, 700), (430, 800), (220, 740), (160, 540), (260, 370), (370, 260)], True), '#6a3a7c')
    for k in (-2, -1, 0, 1):
        p.line(f'M410 190Q{330+k*90} 440 {380+k*74} 780', '#3c1c50', 8, 0.5)
    with relief(p, 150):
        p.path(smooth([(640, 400), (700, 430), (860, 580), (880, 760), (740, 890), (540, 880), (450, 740), (500, 580)], True), '#7a4a8c')
    p.path(smooth([(640, 460), (790, 590), (820, 750), (720, 840), (570, 830), (500, 720), (540, 590)], True), '#f8ecc8')
    core = smooth([(650, 540), (750, 640), (760, 750), (690, 800), (600, 790), (560, 710), (590, 620)], True)
    with relief(p, 60):
        p.path(core, '#e0506a')
    for k in range(24):
        a, q = k * 2.4, 21 * math.sqrt(k)
        p.path(oval(660 + math.cos(a) * q * 0.9, 680 + math.sin(a) * q * 1.1, 9, 12), '#ffe0a0')


@painted
def prickly_pear(p):
    """a cactus that bears fruit"""
    c = '#5aa85a'
    for x, y, rx, ry, t in ((500, 700, 220, 240, 0), (320, 380, 150, 180, -24), (690, 390, 150, 190, 22)):
        with p.group(tf=f'rotate({t} {x} {y})'):
            with relief(p, 200):
                p.path(oval(x, y, rx, ry), c)
            for row in range(5):
                for k in range(4):
                    u, v = x - rx * 0.6 + k * rx * 0.4 + row % 2 * rx * 0.2, y - ry * 0.7 + row * ry * 0.34
                    p.line(f'M{u:.0f} {v:.0f}l-12 -18M{u:.0f} {v:.0f}l14 -16M{u:.0f} {v:.0f}v-22', '#fff4cc', 5, 0.9)
    for x, y, a in ((230, 230, -30), (340, 190, 0), (640, 200, 6), (770, 230, 30), (500, 450, 0)):
        with p.group(tf=f'rotate({a} {x} {y})'), relief(p, 80):
            p.path(oval(x, y, 50, 70), '#e83c5a')
            p.path(oval(x, y - 60, 30, 12), '#ffb040')


@painted
def spice_sack(p):
    c = '#d8bc8c'
    d = smooth([(240, 360), (500, 420), (760, 360), (850, 620), (830, 850), (660, 910), (500, 900), (330, 910), (170, 850), (150, 620)], True)
    with relief(p, 330):
        p.path(d, c)
    p.texture(d, 'cloth', 0.6)
    heap = smooth([(230, 350), (380, 240), (500, 150), (620, 240), (770, 350), (500, 440)], True)
    with relief(p, 130):
        p.path(heap, '#e0561c')
    p.texture(heap, 'rough', 0.5)
    with relief(p, 60):
        p.path(ribbon([(224, 350, 60), (360, 424, 74), (500, 440, 76), (640, 424, 74), (776, 350, 60)]), lt(c, 0.25))
    with relief(p, 40):
        bar(p, [(560, 280, 70), (660, 160, 40), (720, 90, 44)], HONEY_OAK)


@painted
def carpet_bag(p):
    d = smooth([(130, 430), (300, 370), (700, 370), (870, 430), (920, 760), (860, 880), (500, 900), (140, 880), (80, 760)], True)
    p.line('M330 390Q340 170 500 170Q660 170 670 390', '#5a3020', 46)
    with relief(p, 300):
        p.path(d, '#2f6a5c')
        with p.group(clip=d):
            for k, (x, y, r) in enumerate(((290, 620, 120), (700, 600, 130), (500, 800, 90), (500, 470, 70), (130, 800, 90), (880, 830, 90))):
                for j in range(6):
                    a = j * 1.047
                    p.path(oval(x + math.cos(a) * r * 0.56, y + math.sin(a) * r * 0.56, r * 0.42, r * 0.42), ('#e0506a', '#f0a840')[k % 2])
                p.path(oval(x, y, r * 0.34, r * 0.34), '#fff0c0')
    p.texture(d, 'cloth', 0.4)
    with relief(p, 50):
        p.path(box(180, 350, 640, 70, 30), '#7a4a2c')
        p.path(box(450, 330, 100, 120, 18), YELLOW_BRASS)
    p.path(oval(500, 400, 15, 18), '#5a3a18')


@painted
def shepherds_crook(p):
    with relief(p, 44):
        p.path(limb([(420, 960, 44), (450, 600, 44), (500, 300, 48), (560, 130, 48), (690, 70, 48), (790, 150, 46), (780, 270, 42), (700, 300, 36)]), HONEY_OAK)
    for y in (640, 690, 740):
        p.line(f'M{416+ (740-y)*.1:.0f} {y}l66 -12', '#c8404a', 20)


@painted
def rope_coil(p):
    c = '#dcb878'
    for k in range(4):
        with relief(p, 60):
            p.line(oval(500, 640 - k * 76, 330 - k * 8, 150), dk(c, 0.06 * (k % 2)), 74)
    for k in range(4):
        for j in range(22):
            a = j * 0.2856 + k * 0.1
            u, v = 500 + math.cos(a) * (330 - k * 8), 640 - k * 76 + math.sin(a) * 150
            if math.sin(a) > -0.2 or k == 3:
                p.line(f'M{u-16:.0f} {v-22:.0f}l32 44', dk(c, 0.4), 8, 0.55)
    with relief(p, 50):
        p.path(limb([(760, 540, 66), (900, 660, 62), (860, 850, 58)]), c)


@painted
def flippers(p):
    for s, t, c in ((-1, -10, '#f0602c'), (1, 9, '#ff7a3a')):
        x = 500 + s * 190
        with p.group(tf=f'rotate({t} {x} 900)'):
            d = smooth([(x - 80, 470), (x + 80, 470), (x + 190, 90), (x + 60, 60), (x, 90), (x - 60, 60), (x - 190, 90)], True)
            with relief(p, 110):
                p.path(d, c)
            for k in (-1, 0, 1):
                p.line(f'M{x+k*40} 450L{x+k*100} 120', dk(c, 0.35), 17, 0.7)
            with relief(p, 130):
                p.path(smooth([(x - 96, 440), (x + 96, 440), (x + 100, 700), (x + 70, 880), (x - 70, 880), (x - 100, 700)], True), dk(c, 0.12))
            p.path(oval(x, 760, 62, 96), '#5a2010')


@painted
def beach_ball(p):
    d = oval(500, 500, 400, 400)
    with relief(p, 420):
        p.path(d, '#fffaf0')
        with p.group(clip=d):
            for k, c in enumerate(('#e8403c', '#2f8ad0', '#f8c02c')):
                a = 0.3 + k * 2.094
                b = a + 1.047
                tip = lambda t, q: (420 + math.cos(t) * q, 380 + math.sin(t) * q)
                (x0, y0), (x1, y1) = tip(a, 900), tip(b, 900)
                m, n = tip(a - 0.34, 330), tip(b - 0.34, 330)
                p.path(f'M420 380Q{m[0]:.0f} {m[1]:.0f} {x0:.0f} {y0:.0f}L{x1:.0f} {y1:.0f}Q{n[0]:.0f} {n[1]:.0f} 420 380Z', c)
    p.path(oval(420, 380, 50, 46), '#fffaf0')
    shine(p, oval(330, 250, 90, 50), 0.8)


@painted
def deck_chair(p):
    for a, b in (((180, 930), (640, 110)), ((800, 930), (330, 480)), ((250, 930), (710, 110)), ((870, 930), (400, 480))):
        with relief(p, 36):
            p.line(poly((a, b), False), HONEY_OAK, 44)
    cloth = smooth([(640, 110), (600, 380), (520, 600), (380, 660), (290, 560), (330, 480), (400, 480), (420, 560), (500, 500), (600, 300), (710, 110)], True)
    seat = f'M620 130L726 130Q700 420 560 640Q470 760 380 640L310 500L410 480Q460 600 520 540Q620 380 620 130Z'
    with relief(p, 60):
        p.path(seat, '#f6ead0')
        with p.group(clip=seat):
            for k in range(3):
                p.line(f'M{640+k*36} 100Q{614+k*36} 420 {500+k*30} {590+k*24}Q{440+k*14} {680+k*20} {330+k*30} 490', '#2f8ab8', 17)
    for y in (800, 900):
        p.line(f'M{246 if y > 850 else 300} {y}H{850 if y > 850 else 740}', HONEY_OAK, 34)


@painted
def newt(p):
    c = '#3a4a6a'
    for x, y, s in ((360, 430, -1), (380, 560, 1), (600, 440, -1), (610, 570, 1)):
        with relief(p, 30):
            bar(p, [(x, y, 46), (x + 30, y + s * 110, 34), (x - 30, y + s * 150, 40)], c)
    with relief(p, 130):
        p.path(limb([(180, 480, 130), (280, 490, 130), (450, 500, 160), (620, 510, 120), (760, 480, 70), (870, 380, 44), (930, 270, 14)]), c)
        p.path(oval(180, 480, 100, 74), c)
    for k in range(12):
        p.path(oval(260 + k * 46, 470 + (k * 37) % 60 - 10, 18, 15), '#ff9a2c')
    for k in range(14):
        u = 330 + k * 32
        p.path(poly(((u, 432 + abs(k - 5) * 3), (u + 16, 396 + abs(k - 5) * 4), (u + 32, 432 + abs(k - 5) * 3))), '#ff9a2c')
    bead_eye(p, 150, 450, 19)
    p.line('M86 500Q140 530 200 514', '#1c2438', 9)


@painted
def tortoise(p):
    skin, shell = '#c8b068', '#8a6a34'
    for x in (270, 700):
        with relief(p, 60):
            bar(p, [(x, 700, 130), (x - 10, 840, 110)], skin)
    with relief(p, 60):
        p.path(ribbon([(820, 720, 70), (930, 780, 10)]), skin)
        bar(p, [(210, 680, 120), (110, 570, 110), (90, 520, 140)], skin)
    d = smooth([(160, 730), (200, 500), (360, 330), (560, 290), (760, 380), (880, 570), (900, 730), (500, 780)], True)
    with relief(p, 330):
        p.path(d, shell)
    with p.group(clip=d):
        for x, y, r in ((380, 500, 110), (580, 450, 120), (760, 560, 104), (480, 680, 110), (680, 710, 110), (270, 670, 96), (880, 720, 90)):
            with relief(p, 60, 0.5, 0.5):
                p.path(poly([(x + math.cos(k * 1.047 + 0.5) * r, y + math.sin(k * 1.047 + 0.5) * r * 0.86) for k in range(6)]), '#c89a4a')
            p.path(poly([(x + math.cos(k * 1.047 + 0.5) * r * 0.5, y + math.sin(k * 1.047 + 0.5) * r * 0.43) for k in range(6)]), '#8a5c28', 'opacity=".7"')
    with relief(p, 40):
        p.path(ribbon([(156, 730, 50), (500, 790, 60), (904, 730, 50)]), '#b08a44')
    bead_eye(p, 66, 500, 17)
    p.line('M30 560Q80 584 120 560', '#6a5420', 10)


@painted
def sunshade(p):
    """of cloth, with a fringe"""
    with relief(p, 24):
        p.line('M500 120V930Q500 980 450 970', HONEY_OAK, 32)
    n = 8
    for k in range(n):
        a, b = 60 + 880 * k / n, 60 + 880 * (k + 1) / n
        m = (a + b) / 2
        d = f'M500 100Q{500+(a-500)*.8:.0f} 170 {a:.0f} 470Q{m:.0f} 400 {b:.0f} 470Q{500+(b-500)*.8:.0f} 170 500 100Z'
        with relief(p, 60, 0.5, 0.4):
            p.path(d, ('#e8a02c', '#fff4dc')[k % 2])
        for j in range(4):
            u = a + (b - a) * (j + 0.5) / 4
            p.line(f'M{u:.0f} {452 - 30*math.sin(math.pi*(j+.5)/4):.0f}v44', '#c8483a', 11)
    with relief(p, 40):
        p.path(oval(500, 92, 30, 42), '#c8483a')


@painted
def straw_fan(p):
    c = '#e6c070'
    with relief(p, 40):
        bar(p, [(500, 560, 50), (500, 950, 44)], HONEY_OAK)
    d = smooth([(500, 60), (720, 150), (830, 360), (700, 560), (500, 640), (300, 560), (170, 360), (280, 150)], True)
    with relief(p, 120):
        p.path(d, c)
    with p.group(clip=d):
        for k in range(11):
            for j in range(9):
                if (k + j) % 2:
                    p.path(box(150 + k * 64, 60 + j * 66, 64, 66, 8), '#c8503a' if (k * j) % 3 == 0 else '#c89a48', 'opacity=".75"')
        p.line(d, '#c8503a', 40)


@painted
def cooking_pot(p):
    with relief(p, 40):
        p.line('M200 400Q500 -60 800 400', '#4a4a58', 34)
    with relief(p, 360):
        p.path('M150 420Q110 860 400 880H600Q890 860 850 420Z', p.lin((0, '#7a7c8c'), (0.4, '#50525f'), (1, '#2c2c3a'), to=(1, 0.2)))
    p.path(oval(500, 420, 352, 96), '#8a8c9a')
    p.path(oval(500, 430, 306, 74), '#e8a848')
    for x, y, c in ((380, 420, '#e0562c'), (480, 446, '#6ab04a'), (590, 416, '#e0562c'), (660, 446, '#f8e0a0'), (320, 446, '#f8e0a0')):
        with relief(p, 24):
            p.path(oval(x, y, 38, 20), c)
    for x in (330, 500, 670):
        with relief(p, 36):
            bar(p, [(x, 880, 56), (x, 930, 44)], '#3a3a48')


# ================================================================ in the house of the water wheel
@painted
def well_bucket(p):
    with relief(p, 30):
        p.line('M190 330Q500 -120 810 330', '#e0c088', 40)
    d = 'M160 330L270 880Q500 940 730 880L840 330Z'
    with relief(p, 330):
        p.path(d, HONEY_OAK)
        with p.group(clip=d):
            for k in range(1, 8):
                p.line(f'M{160+k*85} 330L{270+k*57.5:.0f} 900', dk(HONEY_OAK, 0.5), 9, 0.7)
    p.texture(d, 'grainV', 0.5)
    with p.group(clip=d):
        for y in (440, 760):
            with relief(p, 40):
                p.line(f'M120 {y-20}Q500 {y+70} 880 {y-20}', BLUE_STEEL, 50)
    p.path(oval(500, 330, 342, 92), lt(HONEY_OAK, 0.2))
    p.path(oval(500, 342, 300, 70), p.lin((0, '#1f8090'), (1, '#7fe0e0')))


@painted
def wooden_cog(p):
    """a tooth for a large wheel"""
    with relief(p, 120):
        p.path(smooth([(360, 560), (640, 560), (620, 920), (500, 950), (380, 920)], True), dk(HONEY_OAK, 0.1))
    d = smooth([(260, 130), (500, 70), (740, 130), (790, 560), (500, 620), (210, 560)], True)
    with relief(p, 240):
        p.path(d, lt(HONEY_OAK, 0.15))
    p.texture(d, 'grainV', 0.6)
    with relief(p, 40):
        p.path(ribbon([(216, 540, 60), (500, 604, 66), (784, 540, 60)]), BLUE_STEEL)


@painted
def clay_cup(p):
    c = '#d0764a'
    with relief(p, 40):
        p.line('M720 400Q920 400 880 580Q850 720 700 720', c, 56)
    with relief(p, 300):
        p.path('M200 300Q220 700 300 860Q500 910 700 860Q780 700 800 300Z', p.lin((0, lt(c, 0.3)), (0.4, c), (1, dk(c, 0.4)), to=(1, 0)))
    p.path(oval(500, 300, 300, 76), lt(c, 0.25))
    p.path(oval(500, 312, 256, 58), p.lin((0, '#2f8a9c'), (1, '#8ae0e4')))
    n = 9
    p.line(poly([(226 + k * 68, 560 + (36 if k % 2 else -20)) for k in range(n)], False), '#fff0cc', 24)


@painted
def donkey_hat(p):
    """with room for long ears"""
    c = '#ecc468'
    with relief(p, 90):
        p.path(oval(500, 660, 440, 150), c)
    crown = smooth([(230, 640), (280, 360), (400, 250), (600, 250), (720, 360), (770, 640), (500, 700)], True)
    with relief(p, 280):
        p.path(crown, c)
    with p.group(clip=crown):
        for k in range(8):
            p.line(f'M200 {280+k*52}Q500 {340+k*52} 800 {280+k*52}', dk(c, 0.35), 8, 0.5)
    with relief(p, 50):
        p.path(ribbon([(234, 590, 90), (500, 656, 96), (766, 590, 90)]), '#d8405a')
    for s in (-1, 1):
        p.path(oval(500 + s * 130, 330, 62, 40), '#7a4a24')
    with relief(p, 60):
        for k in range(5):
            p.path(oval(330 + math.cos(k * 1.257) * 50, 600 + math.sin(k * 1.257) * 50, 40, 40), '#fff4ec')
        p.path(oval(330, 600, 34, 34), '#f0b030')


@painted
def silver_anklet(p):
    with relief(p, 50, 0.7, 0.9):
        p.line(oval(500, 400, 360, 170), '#c8d4e0', 60)
    for k in range(9):
        a = 0.2 + k * 0.34
        u, v = 500 + math.cos(a) * 360, 400 + math.sin(a) * 170
        p.line(f'M{u:.0f} {v:.0f}v70', '#8a9ab0', 14)
        with relief(p, 60, 0.6, 0.9):
            p.path(oval(u, v + 110, 46, 50), '#dfe8f0')
        p.line(f'M{u-26:.0f} {v+124:.0f}h52', '#5a6a84', 11)
    for k in range(3):
        p.path(oval(360 + k * 140, 568, 24, 18), '#2f8fd0')


@painted
def pearl_shell(p):
    for s, t in ((-1, 0), (1, 1)):
        fan = [(500, 620)]
        for k in range(11):
            a = math.pi * (1.06 + 0.088 * k) if not t else math.pi * (0.94 - 0.088 * k)
            q = 430 * (1 + 0.05 * (k % 2))
            fan.append((500 + math.cos(a) * q, 620 + math.sin(a) * q * (1.05 if not t else 0.62)))
        d = smooth(fan, True)
        with relief(p, 120):
            p.path(d, '#f0b8c4' if not t else '#f8dcd8')
        for k in range(1, 11):
            p.line(f'M500 620L{500+(fan[k][0]-500)*.92:.0f} {620+(fan[k][1]-620)*.92:.0f}', '#c87a90', 9, 0.5)
    with relief(p, 130, 0.5, 0.9):
        p.path(oval(500, 680, 100, 100), '#f4f0f8')
    shine(p, oval(464, 640, 28, 22), 1, 4)


@painted
def melon_slice(p):
    """somebody has taken a bite"""
    rind = 'M60 380Q120 860 500 880Q880 860 940 380Z'
    with relief(p, 120, 0.6, 0.5):
        p.path(rind, '#3f7f42')
        with p.group(clip=rind):
            for k in range(7):
                p.line(f'M{90+k*136} 360Q{200+k*100} 700 {330+k*56} 900', '#8fbf5a', 22)
    p.path('M104 380Q160 800 500 816Q840 800 896 380Z', '#f2f0c8')
    flesh = 'M136 380Q190 760 500 772Q810 760 864 380L720 380Q716 470 640 466Q620 540 540 510Q470 520 470 440Q410 440 420 380Z'
    with relief(p, 260, 0.4, 0.5):
        p.path(flesh, p.lin((0, '#f2604a'), (1, '#e0404a')))
    for x, y, a in ((230, 470, 20), (330, 560, 10), (300, 660, 30), (430, 620, 0), (520, 690, -6), (610, 600, -10), (700, 640, -30), (760, 500, -20), (400, 720, 12)):
        p.path(oval(x, y, 13, 22), '#3a1c20', f'transform="rotate({a} {x} {y})"')
