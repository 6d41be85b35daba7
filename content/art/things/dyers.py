"""What lies about in the dyers' yard: tools, what colours are made of, what people wore, birds that came to drink; and what the young goat left behind."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import limb, ribbon
from things import painted
from things.creatures import bead_eye
from things.materials import BLUE_STEEL, HONEY_OAK, YELLOW_BRASS, shine

COPPER, GOLD = '#d07a46', '#e6ae40'


@painted
def pelican(p):
    for x in (520, 610):
        p.line(f'M{x} 740V900', '#e08a3c', 28)
        with relief(p, 24):
            p.path(smooth([(x - 10, 880), (x + 20, 900), (x + 30, 930), (x - 90, 940), (x - 70, 910)], True), '#f0a04a')
    with relief(p, 190):
        p.path(smooth([(380, 560), (460, 440), (640, 430), (800, 520), (930, 640), (800, 720), (620, 770), (460, 730)], True), '#fbf4e8')
        bar(p, [(450, 580, 170), (390, 420, 96), (440, 270, 84), (390, 170, 110)], '#fbf4e8')
    with relief(p, 70):
        p.path(smooth([(560, 540), (700, 530), (900, 640), (780, 700), (620, 680)], True), '#e4dcd8')
        p.path(smooth([(740, 600), (860, 620), (960, 660), (820, 700)], True), '#4a4658')
    with relief(p, 90):
        p.path(smooth([(380, 200), (250, 230), (60, 300), (120, 400), (240, 430), (340, 370), (390, 260)], True), '#f2863c')
        p.path(ribbon([(390, 176, 60), (230, 216, 44), (40, 290, 20), (30, 320, 8)]), '#ffc04a')
    bead_eye(p, 388, 150, 16)
    for a in (-0.3, 0.1, 0.5):
        p.path(leaf(430, 130, 90, -0.6 + a, 0.14), '#fbf4e8')


@painted
def kingfisher(p):
    with relief(p, 50):
        p.path(ribbon([(760, 660, 90), (860, 780, 76), (920, 880, 50)]), '#1c5fb0')
    for x in (560, 630):
        p.line(f'M{x} 780v80m-34 8h70', '#e0502e', 20)
    with relief(p, 230):
        p.path(smooth([(360, 430), (460, 350), (620, 420), (780, 600), (800, 720), (660, 800), (500, 780), (390, 640)], True), '#f08a34')
    with relief(p, 80):
        p.path(smooth([(480, 400), (620, 420), (760, 560), (860, 780), (720, 740), (580, 660), (500, 540)], True), '#1f7fd0')
    for k in range(6):
        p.path(oval(560 + k * 40, 500 + k * 36, 13, 11), '#8ae0ff')
    with relief(p, 210):
        p.path(smooth([(280, 330), (330, 210), (460, 170), (580, 230), (600, 360), (500, 450), (360, 440)], True), '#1f7fd0')
    with relief(p, 30):
        p.path(ribbon([(330, 330, 80), (200, 330, 44), (40, 340, 4)]), '#33384a')
    p.path(smooth([(330, 350), (420, 330), (520, 370), (440, 410), (350, 400)], True), '#f6a04a')
    p.path(smooth([(480, 400), (560, 350), (580, 400), (520, 450)], True), '#fff4e4')
    bead_eye(p, 392, 290, 22)


@painted
def chameleon(p):
    """it does not know which colour to take"""
    tail = [(700, 560, 110), (820, 640, 74), (880, 760, 56), (810, 860, 46), (710, 840, 38), (700, 760, 30), (762, 740, 22), (782, 780, 8)]
    for x in (390, 620):
        with relief(p, 40):
            bar(p, [(x + 40, 600, 76), (x - 10, 700, 50), (x + 40, 800, 40)], '#3a8a4a')
            bar(p, [(x + 60, 800, 36), (x - 20, 812, 36)], '#3a8a4a')
    body = smooth([(240, 470), (320, 350), (500, 280), (680, 350), (780, 520), (700, 650), (500, 690), (330, 640)], True)
    with relief(p, 200):
        p.path(ribbon(tail), '#e0568a')
        p.path(body, p.lin((0, '#5ab84a'), (0.35, '#7acb4a'), (0.55, '#f0c040'), (0.75, '#ee7a50'), (1, '#e0568a'), to=(1, 0.2)))
        p.path(smooth([(100, 520), (130, 420), (240, 340), (330, 250), (400, 330), (380, 480), (300, 580), (170, 580)], True), '#5ab84a')
    for k in range(9):
        p.path(oval(400 + k * 44, 420 + (k * 67) % 170, 17, 17), '#fff6c0', 'opacity=".55"')
    for k in range(12):
        p.path(poly(((400 + k * 30, 300 + abs(k - 4) ** 1.7 * 2.4), (414 + k * 30, 268 + abs(k - 4) ** 1.7 * 2.4), (428 + k * 30, 302 + abs(k - 4) ** 1.7 * 2.4))), '#4a9a4a')
    p.line('M112 536Q200 556 300 520', '#2a5a34', 10, 0.8)
    with relief(p, 90):
        p.path(oval(248, 430, 74, 70), '#c9e070')
    bead_eye(p, 226, 424, 24)


@painted
def fez(p):
    d = 'M270 330L190 760Q500 880 810 760L730 330Z'
    with relief(p, 300):
        p.path(d, p.lin((0, '#c22a38'), (0.35, '#e04a4a'), (1, '#a01c34'), to=(1, 0)))
    p.texture(d, 'cloth', 0.3)
    p.path(oval(500, 330, 230, 66), p.lin((0, '#d8404a'), (1, '#ee6a5c')))
    p.line('M500 326Q690 320 750 400L770 520', '#2a2030', 18)
    with relief(p, 50):
        p.path(ribbon([(770, 500, 44), (776, 600, 76), (784, 720, 90)]), '#33283c')
    for k in range(5):
        p.line(f'M{752+k*10} 560L{744+k*20} 716', '#6a5a78', 6, 0.8)
    p.path(oval(500, 326, 22, 13), '#2a2030')


@painted
def pointed_slipper(p):
    sole = smooth([(60, 520), (90, 620), (300, 730), (640, 750), (900, 730), (930, 660), (800, 640), (400, 640)], True)
    p.path(sole, '#8a5230')
    with relief(p, 160):
        p.path(smooth([(56, 430), (110, 560), (260, 680), (560, 710), (900, 700), (920, 600), (860, 560), (600, 560), (500, 420), (360, 400), (220, 500), (130, 500)], True), '#f2b62e')
    with relief(p, 60):
        p.path(smooth([(510, 430), (600, 560), (860, 570), (900, 640), (720, 650), (540, 610), (460, 520)], True), '#a85a2c')
    p.line('M506 424Q560 540 700 584Q820 600 906 590', '#fff0b0', 16, 0.9)
    for x, y in ((300, 560), (380, 500), (400, 610)):
        p.path(oval(x, y, 20, 20), '#d8402e')
    shine(p, ribbon([(170, 560, 4), (260, 530, 26), (360, 440, 4)]), 0.6)


@painted
def ladle(p):
    with relief(p, 50):
        p.path(limb([(700, 120, 50), (560, 400, 40), (420, 640, 44)]), COPPER)
        p.path(limb([(700, 130, 46), (770, 90, 40), (800, 150, 34)]), COPPER)
    p.path(oval(350, 700, 220, 88), '#7a3a24')
    with relief(p, 180):
        p.path('M130 700A220 220 0 0 0 570 700Q350 820 130 700Z', p.lin((0, '#f0a070'), (0.5, COPPER), (1, '#8a3f28'), to=(1, 0.3)))
    p.path(oval(350, 708, 186, 66), p.lin((0, '#8a1c3a'), (1, '#e0406a')))
    p.line(oval(350, 700, 214, 84), '#ffd0a0', 13)


@painted
def watering_can(p):
    zinc = '#a8bcc4'
    with relief(p, 50):
        p.line('M700 380Q960 380 900 640Q860 760 740 780', zinc, 50)
        p.line('M390 380Q560 160 720 370', zinc, 44)
    with relief(p, 60):
        p.path(poly(((430, 700), (430, 790), (150, 330), (210, 300))), zinc)
        p.path(ribbon([(210, 270, 60), (140, 340, 150), (124, 360, 160)]), '#c4d3d8')
    for k in range(9):
        p.path(oval(84 + k % 3 * 30 + k // 3 * 8, 300 + k // 3 * 42 + k % 3 * 26, 8, 8), '#4a5a64')
    with relief(p, 260):
        p.path('M370 380H740L790 860Q560 900 340 860Z', p.lin((0, '#c9d8dc'), (0.4, zinc), (1, '#6f8490'), to=(1, 0)))
    for y in (450, 800):
        p.line(f'M360 {y}Q560 {y+34} {755 if y < 500 else 786} {y}', '#e8f2f4', 12, 0.9)
    p.path(oval(555, 380, 186, 40), '#5f737e')


@painted
def washboard(p):
    with relief(p, 50):
        for x in (230, 690):
            p.path(box(x, 90, 80, 840, 16), HONEY_OAK)
        p.path(box(230, 100, 540, 170, 20), lt(HONEY_OAK, 0.1))
        p.path(box(230, 780, 540, 70, 10), HONEY_OAK)
    p.texture(box(230, 90, 540, 840), 'grainV', 0.4)
    p.path(box(310, 270, 380, 510), '#7a98a8')
    for k in range(11):
        with relief(p, 30, 0.7, 0.8):
            p.path(box(310, 276 + k * 46, 380, 34, 16), '#b4cdd8')


@painted
def clothes_peg(p):
    for x, t in ((400, -7), (600, 7)):
        with p.group(tf=f'rotate({t} {x} 300)'), relief(p, 90):
            d = f'M{x-66} 130Q{x} 90 {x+66} 130V520Q{x+(50 if t < 0 else 66)} 600 {x+(66 if t < 0 else 40)} 700V880Q{x} 920 {x-(40 if t < 0 else 66)} 880V700Q{x-(66 if t < 0 else 50)} 600 {x-66} 520Z'
            p.path(d, '#e2b070')
            p.texture(d, 'grainV', 0.4)
    with relief(p, 30):
        for k in range(3):
            p.line(f'M350 {440+k*36}Q500 {470+k*36} 650 {440+k*36}', BLUE_STEEL, 26)


@painted
def flat_iron(p):
    iron = '#59606e'
    with relief(p, 70):
        p.line('M330 560V380M690 560V380', iron, 50)
        p.path(box(250, 290, 520, 110, 54), '#b8503a')
    with relief(p, 200):
        p.path(smooth([(60, 790), (180, 640), (400, 540), (820, 530), (880, 560), (900, 760), (890, 820), (500, 840), (120, 836)], True), p.lin((0, '#7a8494'), (1, '#454a58')))
    p.path('M56 800Q70 850 130 852H880Q910 850 908 800Z', p.lin((0, '#dbe3ea'), (1, '#8a94a2')))
    shine(p, ribbon([(200, 690, 6), (400, 600, 36), (700, 580, 6)]), 0.5)


@painted
def bellows(p):
    with relief(p, 50):
        p.path(ribbon([(500, 800, 70), (500, 950, 44)]), YELLOW_BRASS)
    with relief(p, 60):
        p.path(smooth([(500, 110), (760, 240), (790, 480), (640, 700), (560, 820), (440, 820), (360, 700), (210, 480), (240, 240)], True), '#8a3c34')
    for k in range(4):
        p.line(f'M{222+k*8} {330+k*70}Q500 {250+k*70} {778-k*8} {330+k*70}', '#5a2428', 10, 0.5)
    top = smooth([(500, 160), (690, 260), (710, 470), (580, 690), (540, 800), (460, 800), (420, 690), (290, 470), (310, 260)], True)
    with relief(p, 130):
        p.path(top, '#c98a50')
        bar(p, [(500, 190, 86), (500, 60, 70)], '#c98a50')
    p.texture(top, 'grainV', 0.5)
    with relief(p, 40):
        p.path(oval(500, 430, 76, 76), YELLOW_BRASS)
    p.path(oval(500, 430, 34, 34), '#5a3428')


@painted
def broad_brush(p):
    with relief(p, 80):
        bar(p, [(500, 90, 70), (500, 260, 90), (500, 380, 120)], '#d8a060')
        p.path(box(270, 380, 460, 130, 24), '#d8a060')
    with relief(p, 30):
        p.path(box(262, 490, 476, 70, 8), BLUE_STEEL)
    hair = 'M276 556H724L750 860Q690 900 640 868Q590 920 520 874Q450 930 400 872Q330 910 250 860Z'
    with relief(p, 90):
        p.path(hair, '#f2e2c0')
        with p.group(clip=hair):
            p.path('M200 740Q350 690 500 750T800 720V980H200Z', '#3858c0')
    for k in range(16):
        p.line(f'M{292+k*28} 566L{276+k*30} 860', '#5a4a50', 5, 0.3)


@painted
def pomegranate(p):
    red = '#c8283c'
    with relief(p, 60):
        for a in (-0.7, -0.25, 0.25, 0.7):
            p.path(leaf(500, 270, 170, -1.57 + a, 0.24), red)
    with relief(p, 420):
        p.path(smooth([(500, 210), (720, 270), (850, 460), (830, 690), (660, 860), (500, 880), (330, 850), (170, 690), (150, 460), (280, 270)], True), red)
    cut = smooth([(420, 400), (560, 340), (720, 440), (740, 620), (620, 770), (460, 760), (370, 620)], True)
    with relief(p, 50):
        p.path(cut, '#ffe9c0')
    with p.group(clip=cut):
        for k in range(34):
            a, q = k * 2.4, 26 * math.sqrt(k)
            u, v = 556 + math.cos(a) * q * 1.15, 560 + math.sin(a) * q * 1.25
            p.path(oval(u, v, 25, 29), p.rad((0, '#ff9aa8'), (0.5, '#e02a50'), (1, '#8a1030'), at=(0.35, 0.3, 0.8)))
    shine(p, oval(300, 420, 50, 90), 0.5)


@painted
def walnut(p):
    shell, nut = '#b07a44', '#ecc98e'
    with relief(p, 360):
        p.path(oval(500, 520, 350, 390), shell)
    with relief(p, 60):
        p.path(oval(500, 520, 290, 326), '#7a4a2a')
    with relief(p, 110, 0.7, 0.6):
        for s in (-1, 1):
            p.path(smooth([(500 + s * x, y) for x, y in ((14, 260), (120, 240), (210, 330), (190, 420), (250, 500), (190, 600), (220, 690), (120, 790), (14, 780), (44, 640), (20, 520), (50, 390))], True), nut)
    for s in (-1, 1):
        for y in (360, 480, 600, 700):
            p.line(f'M{500+s*50} {y}Q{500+s*110} {y-40} {500+s*180} {y+14}', '#9a6a3a', 13, 0.6)
    p.line('M500 240V800', '#6a3c22', 14, 0.8)


@painted
def beetroot(p):
    for a, h in ((-0.5, 360), (0, 420), (0.45, 370)):
        with relief(p, 60):
            p.path(leaf(500, 430, h, -1.57 + a, 0.26), '#4a9a44')
        p.line(f'M500 440L{500+math.sin(a)*h*.86:.0f} {430-math.cos(a)*h*.86:.0f}', '#c22a5c', 16)
    with relief(p, 380):
        p.path(smooth([(500, 410), (690, 440), (780, 580), (720, 740), (560, 830), (510, 960), (490, 960), (440, 830), (280, 740), (220, 580), (310, 440)], True), '#a01c50')
    for k in range(3):
        p.line(f'M{330+k*10} {560+k*70}Q500 {620+k*66} {670-k*10} {560+k*70}', '#5a0c34', 9, 0.4)
    shine(p, oval(360, 560, 40, 60), 0.5)


@painted
def crocus(p):
    for a in (-0.5, -0.2, 0.3, 0.55):
        p.path(leaf(500, 950, 560, -1.57 + a, 0.05), '#4a8a4a')
    p.line('M500 950V600', '#d8e0c0', 44)
    for a, c in ((-0.62, '#7a3cb0'), (0.62, '#7a3cb0'), (0, '#8a4cc4')):
        with relief(p, 90):
            p.path(leaf(500, 660, 540, -1.57 + a, 0.36), c)
    for a in (-0.22, 0, 0.22):
        p.line(f'M500 560L{500+math.sin(a)*420:.0f} {560-math.cos(a)*420:.0f}', '#f0641e', 26)
    for a, c in ((-0.34, '#a468dc'), (0.34, '#9a5cd4')):
        with relief(p, 90):
            p.path(leaf(500, 680, 450, -1.57 + a, 0.38), c)


@painted
def peacock_feather(p):
    p.line('M480 960Q560 700 520 330', '#b8a060', 18)
    for k in range(44):
        t = k / 43
        y, w = 900 - 560 * t, 40 + 190 * t**1.4
        for s in (-1, 1):
            p.line(f'M{510+20*math.sin(t*3):.0f} {y:.0f}q{s*w*.4:.0f} -10 {s*w:.0f} {-110-60*t:.0f}', mix('#7aa84a', '#2a8a6a', (k * 7 % 10) / 10), 9, 0.9)
    for rx, ry, c, dy in ((200, 230, '#3c9a5a', 0), (160, 186, '#d8a040', 10), (122, 140, '#1fa8a8', 22), (78, 90, '#2438a0', 34)):
        with relief(p, 40, 0.3, 0.5):
            p.path(oval(516, 290 + dy, rx, ry), c)
    shine(p, oval(480, 290, 26, 34), 0.6)


@painted
def bandana(p):
    c = '#d83a3a'
    d = smooth([(90, 330), (300, 290), (500, 306), (700, 290), (910, 330), (760, 560), (600, 760), (500, 860), (400, 760), (240, 560)], True)
    with relief(p, 170):
        p.path(d, c)
        for s in (-1, 1):
            p.path(smooth([(500 + s * x, y) for x, y in ((400, 330), (470, 230), (440, 190), (370, 260), (350, 330))], True), dk(c, 0.15))
    with p.group(clip=d):
        for row in range(6):
            for k in range(-5, 6):
                p.path(oval(500 + k * 92 + row % 2 * 46, 370 + row * 84, 19, 17), '#fff4e4')
        p.line('M90 320Q500 400 910 320', '#fff4e4', 14, 0.9)
        for x in (330, 520, 680):
            soft(p, ribbon([(x, 300, 6), (x + 10, 500, 40), (520, 800, 6)]), '#5a0c24', 0.4)


@painted
def tie_dyed_shirt(p):
    d = smooth([(330, 150), (420, 200), (580, 200), (670, 150), (800, 210), (940, 440), (800, 520), (730, 440), (740, 880), (500, 904), (260, 880), (270, 440), (200, 520), (60, 440), (200, 210)], True)
    with relief(p, 170):
        p.path(d, '#f7f0e0')
        with p.group(clip=d):
            for k, c in enumerate(('#3a58c8', '#8a40b8', '#e0487a', '#f0a428', '#4aa84a', '#2aa0a8', '#e0487a', '#f6e27a')):
                R = 620 - k * 78
                n = 26
                p.path(smooth([(500 + math.cos(a * 2 * math.pi / n) * R * (1 + 0.07 * (-1) ** a), 520 + math.sin(a * 2 * math.pi / n) * R * (1 + 0.07 * (-1) ** a)) for a in range(n)], True), c)
    p.path(smooth([(414, 190), (500, 260), (586, 190), (560, 206), (500, 220), (440, 206)], True), '#7a4a80')
    for s in (-1, 1):
        soft(p, ribbon([(500 + s * 236, 430, 4), (500 + s * 200, 640, 34), (500 + s * 230, 880, 4)]), '#2a1840', 0.4)


@painted
def striped_stocking(p):
    d = smooth([(380, 80), (640, 80), (650, 300), (640, 560), (600, 700), (480, 800), (300, 900), (180, 880), (160, 780), (260, 700), (370, 600), (390, 400)], True)
    with relief(p, 210):
        p.path(d, '#f4ead2')
        with p.group(clip=d):
            for k in range(5):
                p.path(ribbon([(340, 230 + k * 100, 50), (520, 250 + k * 104, 50), (720, 230 + k * 118, 50)]), '#2f9a5a' if k % 2 else '#d8482e')
            p.path(oval(190, 850, 110, 110), '#d8482e')
            p.path(oval(620, 720, 90, 110), '#d8482e')
    with relief(p, 50):
        p.path(box(366, 66, 288, 90, 26), '#d8482e')
    p.texture(d, 'cloth', 0.4)


@painted
def tassel(p):
    c = '#8a3cb8'
    p.line('M500 190Q420 60 500 50Q580 60 500 190', YELLOW_BRASS, 24)
    with relief(p, 120):
        p.path(oval(500, 280, 120, 110), YELLOW_BRASS)
        p.path(ribbon([(500, 370, 150), (500, 420, 170)]), c)
    skirt = smooth([(420, 410), (580, 410), (660, 620), (690, 900), (500, 930), (310, 900), (340, 620)], True)
    with relief(p, 200):
        p.path(skirt, c)
    for k in range(13):
        p.line(f'M{440+k*10} 430Q{380+k*20} 640 {330+k*28} {900+8*(k%2)}', ('#c98af0', '#5a1c84', '#a860dc')[k % 3], 9, 0.7)
    with relief(p, 40):
        p.path(ribbon([(410, 410, 50), (500, 424, 54), (590, 410, 50)]), YELLOW_BRASS)


@painted
def rubber_duck(p):
    c = '#ffcf2a'
    with relief(p, 330):
        p.path(smooth([(250, 560), (200, 700), (300, 860), (560, 900), (800, 820), (880, 640), (900, 500), (780, 580), (600, 580), (420, 520)], True), c)
        p.path(oval(380, 350, 200, 190), c)
    with relief(p, 60):
        p.path(smooth([(230, 350), (110, 370), (90, 420), (170, 450), (260, 430)], True), '#f07a24')
    with relief(p, 110):
        p.path(smooth([(520, 660), (640, 620), (780, 680), (700, 790), (560, 790)], True), dk(c, 0.08))
    p.path(oval(316, 310, 32, 40), '#2a1a20')
    p.path(oval(304, 294, 12, 14), '#ffffff')
    shine(p, oval(440, 240, 60, 30), 0.8)


@painted
def paper_boat(p):
    a, b, c = '#fdfaf2', '#d9dde8', '#bcc4d6'
    p.path(poly(((500, 160), (310, 600), (690, 600))), p.lin((0, a), (1, b)))
    p.path(poly(((500, 160), (500, 600), (690, 600))), c)
    p.path(poly(((60, 470), (310, 600), (690, 600), (940, 470), (740, 830), (260, 830))), p.lin((0, a), (1, b)))
    p.path(poly(((60, 470), (500, 700), (940, 470), (740, 830), (260, 830))), a)
    p.path(poly(((500, 700), (940, 470), (740, 830))), b)
    p.line('M60 470L500 700L940 470', '#9aa4bc', 7, 0.8)
    p.line('M500 700L740 830M500 700L260 830', '#9aa4bc', 5, 0.5)


@painted
def apron(p):
    c = '#3f86b8'
    p.line('M350 180Q500 -20 650 180', dk(c, 0.2), 30)
    p.line('M260 470L90 520M740 470L910 520', dk(c, 0.2), 28)
    d = smooth([(350, 170), (500, 200), (650, 170), (680, 400), (790, 480), (810, 860), (500, 900), (190, 860), (210, 480), (320, 400)], True)
    with relief(p, 160):
        p.path(d, c)
    with relief(p, 60):
        p.path(smooth([(350, 560), (500, 576), (650, 560), (640, 720), (500, 750), (360, 720)], True), lt(c, 0.3))
    p.texture(d, 'cloth', 0.4)
    for x, y, r, tone in ((300, 800, 46, '#e0487a'), (690, 770, 38, '#f0b030'), (430, 340, 34, '#f0b030'), (600, 470, 24, '#e0487a'), (250, 620, 26, '#8ad04a')):
        p.path(smooth([(x + math.cos(a) * r * (1 + 0.24 * (-1) ** k), y + math.sin(a) * r * (1 + 0.24 * (-1) ** k)) for k, a in enumerate(i * 0.628 for i in range(10))], True), tone, 'opacity=".9"')


@painted
def keg(p):
    """with a run of blue"""
    d = 'M280 200Q200 520 280 850Q500 930 720 850Q800 520 720 200Z'
    with relief(p, 330):
        p.path(d, '#b07a48')
    p.texture(d, 'grainV', 0.5)
    with p.group(clip=d):
        for y in (300, 740):
            with relief(p, 40):
                p.line(f'M200 {y-14}Q500 {y+80} 800 {y-14}', BLUE_STEEL, 50)
    p.path(oval(500, 204, 222, 66), '#5a3424')
    p.path(oval(500, 214, 196, 52), p.lin((0, '#1c3a90'), (1, '#4a78e0')))
    with relief(p, 40, 0.4, 0.4):
        p.path(limb([(616, 236, 100), (610, 330, 64), (616, 470, 54), (616, 560, 62)]), '#3a62d0')


@painted
def cloth_bundle(p):
    """knotted at its corners: something is inside"""
    c = '#e2903a'
    with relief(p, 90):
        p.path(smooth([(500, 330), (330, 250), (200, 90), (330, 120), (470, 210)], True), lt(c, 0.1))
        p.path(smooth([(500, 330), (650, 230), (830, 110), (760, 240), (600, 320)], True), dk(c, 0.08))
    d = smooth([(500, 300), (700, 390), (860, 560), (900, 760), (780, 890), (500, 920), (220, 890), (100, 760), (140, 560), (300, 390)], True)
    with relief(p, 420):
        p.path(d, c)
    with p.group(clip=d):
        for k in range(-4, 5):
            soft(p, ribbon([(500, 300, 4), (500 + k * 70, 520, 26), (500 + k * 112, 900, 34)]), '#7a2c1c', 0.4)
        for row in range(5):
            for k in range(-5, 6):
                u, v = 500 + k * (70 + row * 14) + row % 2 * 40, 440 + row * 108
                p.path(poly(((u - 22, v), (u, v - 24), (u + 22, v), (u, v + 24))), '#fff0cc', 'opacity=".85"')
    with relief(p, 90):
        p.path(ribbon([(400, 310, 60), (500, 350, 130), (600, 310, 60)]), dk(c, 0.05))


def bite(x, y, r):
    """where teeth have been: three round notches, as a path to cut out"""
    return ''.join(oval(x + a * r, y + b * r, r * 0.62, r * 0.62) for a, b in ((-0.6, 0.5), (0, 0), (0.66, -0.36)))


def without(p, d, holes):
    """a mask: d, but for the holes"""
    return p._define(f'<mask id="%s"><path d="{d}" fill="#fff"/><path d="{holes}" fill="#000"/></mask>')


@painted
def goat_bell(p):
    with relief(p, 60, 0.6, 0.6):
        p.line('M300 250Q300 60 500 60Q700 60 700 250', '#a83a44', 60)
    for k in range(9):
        a = math.pi * (k + 0.5) / 9
        p.path(oval(500 - math.cos(a) * 200, 252 - math.sin(a) * 190, 13, 13), '#f6d27a')
    body = 'M500 200C640 200 690 320 710 500Q730 700 830 790Q500 880 170 790Q270 700 290 500C310 320 360 200 500 200Z'
    with relief(p, 40):
        p.path(oval(500, 850, 80, 84), '#a8742c')
    with relief(p, 330, 0.6, 0.6):
        p.path(body, p.lin((0, lt(GOLD, 0.4)), (0.35, GOLD), (0.75, dk(GOLD, 0.3)), (1, GOLD), to=(1, 0.1)))
    with p.group(clip=body):
        for y, w in ((420, 16), (690, 22), (730, 10)):
            p.line(f'M150 {y}Q500 {y+90} 850 {y}', '#8a5a1c', w)
        for k in range(7):
            x, y = 290 + k * 70, 590 + 40 * math.sin(math.pi * (k + 0.5) / 7)
            p.path(poly(((x - 26, y), (x, y - 36), (x + 26, y), (x, y + 36))), '#a83a44')
    soft(p, ribbon([(390, 290, 8), (350, 500, 40), (300, 700, 10)]), '#fff8e0', 0.8)


@painted
def chewed_rope(p):
    pts = [(180, 720), (330, 860), (600, 840), (780, 650), (700, 420), (450, 380), (330, 540), (480, 690), (700, 600), (830, 360), (760, 130)]
    for c, w in (('#8a5a34', 92), ('#d9a868', 80)):
        p.line(smooth(pts), c, w)
    curve = smooth(pts)
    p.line(curve, '#fff0cc', 18, 0.6, 'transform="translate(-16,-16)"')
    n = 60
    for k in range(n):  # its strands
        t = k / n * (len(pts) - 1)
        i = int(t)
        (x0, y0), (x1, y1) = pts[i], pts[i + 1]
        x, y, a = x0 + (x1 - x0) * (t - i), y0 + (y1 - y0) * (t - i), math.atan2(y1 - y0, x1 - x0) + 0.9
        p.line(f'M{x-math.cos(a)*34:.0f} {y-math.sin(a)*34:.0f}Q{x+8:.0f} {y:.0f} {x+math.cos(a)*34:.0f} {y+math.sin(a)*34:.0f}', '#8a5a34', 9, 0.75)
    for x, y, a0 in ((180, 720, 2.5), (760, 130, -1.9)):
        for k in range(11):  # frayed where she chewed
            a = a0 + (k - 5) * 0.16
            L = p.r.uniform(90, 150)
            with relief(p, 16):
                p.path(ribbon([(x, y, 22), (x + math.cos(a) * L * 0.6, y + math.sin(a) * L * 0.6, 13), (x + math.cos(a + 0.2) * L, y + math.sin(a + 0.2) * L, 3)]), p.r.choice(('#d9a868', '#c08a50', '#f0c88c')))


@painted
def nibbled_map(p):
    """of the moon"""
    sheet = 'M120 170Q500 90 890 190L850 850Q500 770 150 880Z'
    with p.group():
        p.add(f'<g mask="{without(p, sheet, bite(850, 760, 120) + bite(150, 300, 90))}">')
        with relief(p, 60, 0.45, 0.5):
            p.path(sheet, '#f4e2b8')
        p.path(oval(500, 490, 270, 270), '#2f4a86')
        p.path(oval(500, 490, 236, 236), p.rad((0, '#fffbe8'), (0.7, '#e8dcc0'), (1, '#b8a890'), at=(0.4, 0.36, 0.7)))
        for x, y, r in ((430, 420, 54), (570, 530, 70), (470, 610, 40), (590, 390, 30), (390, 540, 26)):
            p.path(oval(x, y, r, r * 0.9), '#b0a088')
            p.path(oval(x + 5, y + 6, r * 0.84, r * 0.74), '#d8ccb0')
        p.line('M230 640Q340 700 430 600T640 460', '#c23a3a', 13, 1, 'stroke-dasharray="26 24"')
        p.line('M620 420l60 70m0 -70l-60 70', '#c23a3a', 18)
        for x, y in ((210, 260), (800, 300), (780, 700), (240, 800)):
            p.path('M0 -34Q4 -4 34 0Q4 4 0 34Q-4 4 -34 0Q-4 -4 0 -34Z', '#c8903c', f'transform="translate({x},{y})"')
        p.texture(sheet, 'plaster', 0.25)
        p.add('</g>')


@painted
def bitten_hat(p):
    """a camel took the other half"""
    brim = oval(500, 650, 430, 150)
    p.add(f'<g mask="{without(p, box(0, 0, 1000, 1000), bite(890, 650, 150) + oval(980, 600, 120, 140))}">')
    with relief(p, 90, 0.6, 0.5):
        p.path(brim, '#e6c070')
    crown = 'M250 640Q260 300 400 260Q500 300 600 256Q740 300 750 640Q500 740 250 640Z'
    with relief(p, 300, 0.55, 0.5):
        p.path(crown, '#eccb80')
    for d in (brim, crown):
        with p.group(clip=d):
            for k in range(26):  # plaited straw
                y = 240 + k * 24
                p.line(f'M40 {y}Q500 {y+110} 960 {y}', '#a87a34', 5, 0.45)
            for k in range(30):
                x = 60 + k * 32
                p.line(f'M{x} 230L{x+40} 820', '#fff0c0', 4, 0.4)
    with p.group(clip=crown):
        p.line('M220 560Q500 680 780 560', '#2f8a94', 84)
        p.line('M220 520Q500 640 780 520', '#f6e6c4', 9)
    p.add('</g>')


@painted
def goat_collar(p):
    """with the sign of her herd"""
    with relief(p, 80, 0.6, 0.6):
        p.line(oval(500, 400, 330, 250), '#b83a44', 110)
    for k in range(20):
        a = k * 0.314
        x, y = 500 + math.cos(a) * 330, 400 + math.sin(a) * 250
        p.path(poly(((x - 20, y), (x, y - 24), (x + 20, y), (x, y + 24))), ('#f6cc5a', '#3f9aa0')[k % 2])
    with relief(p, 30, 0.6, 0.8):
        p.line(oval(500, 690, 34, 40), GOLD, 18)
    with relief(p, 200, 0.6, 0.6):
        p.path(oval(500, 820, 130, 130), GOLD)
    p.line(oval(500, 820, 104, 104), '#9a6420', 9, 0.8)
    p.path(poly([(500 + math.sin(k * 0.6283) * (78 if k % 2 == 0 else 34), 822 - math.cos(k * 0.6283) * (78 if k % 2 == 0 else 34)) for k in range(10)]), '#8a5218')
