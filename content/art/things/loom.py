"""What lies about in the weaver's loft: tools for wool and thread, what was made of them, tea, a cat's toys."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import limb, ribbon
from things import painted
from things.creatures import bead_eye
from things.materials import BLUE_STEEL, HONEY_OAK, YELLOW_BRASS, shine


def wound(p, d, c, area, turns, lean=14, width=15):
    """thread around something"""
    x0, y0, x1, y1 = area
    with p.group(clip=d):
        for k in range(turns):
            y = y0 + (y1 - y0) * (k + 0.5) / turns
            p.line(f'M{x0} {y-lean:.0f}Q{(x0+x1)/2:.0f} {y+lean:.0f} {x1} {y-lean*.4:.0f}', (dk(c, 0.3), lt(c, 0.35), c)[k % 3], width, 0.8)


@painted
def spindle(p):
    """a stick with a whorl, full of yarn"""
    with relief(p, 50):
        bar(p, [(500, 60, 30), (500, 500, 44), (500, 940, 20)], HONEY_OAK)
    c = '#2f9a8c'
    d = smooth([(470, 260), (530, 260), (640, 480), (660, 640), (600, 700), (400, 700), (340, 640), (360, 480)], True)
    with relief(p, 240):
        p.path(d, c)
    wound(p, d, c, (330, 270, 670, 710), 19)
    with relief(p, 60):
        p.path(oval(500, 740, 190, 54), '#c9503a')
    p.line('M520 300Q700 200 760 330T900 420', c, 13)


@painted
def shuttle(p):
    """a boat of wood with a bobbin in it"""
    d = smooth([(40, 520), (200, 400), (500, 360), (800, 400), (960, 520), (800, 640), (500, 680), (200, 640)], True)
    with relief(p, 200):
        p.path(d, '#c98a52')
    p.texture(d, 'grainH', 0.6)
    for s in (-1, 1):
        with relief(p, 30):
            p.path(poly(((500 + s * 462, 520), (500 + s * 380, 470), (500 + s * 380, 570))), BLUE_STEEL)
    hole = box(290, 440, 420, 160, 70)
    p.path(hole, '#4a2c20')
    with relief(p, 90):
        p.path(box(330, 466, 340, 108, 44), '#e0486a')
    wound(p, box(330, 466, 340, 108, 44), '#e0486a', (330, 440, 670, 600), 1)
    for k in range(14):
        p.line(f'M{344+k*24} 466q12 54 0 108', ('#a82a4a', '#ff8aa0')[k % 2], 8, 0.7)


@painted
def thimble(p):
    d = 'M330 330Q340 130 500 130T670 330L740 840Q500 900 260 840Z'
    with relief(p, 300):
        p.path(d, p.lin((0, '#e4ebf2'), (0.45, '#a9b6c4'), (1, '#6c7a8c'), to=(1, 0)))
    for row in range(8):
        for k in range(-4, 5):
            w = 130 + row * 11
            p.path(oval(500 + k * w / 5 * 0.9 + row % 2 * 14, 250 + row * 58 + 14 * (1 - abs(k) / 5), 13, 13), '#55637a', 'opacity=".75"')
    with relief(p, 44):
        p.path(ribbon([(262, 800, 70), (500, 850, 76), (738, 800, 70)]), YELLOW_BRASS)


@painted
def pincushion(p):
    red = '#d8343c'
    for k, (x, y, c) in enumerate(((330, 190, '#f4c030'), (430, 110, '#3a8ad0'), (560, 130, '#f4f0e4'), (680, 200, '#4ab05a'), (780, 330, '#f4c030'), (230, 300, '#e080c0'))):
        p.line(f'M{x} {y}L{500+(x-500)*.4:.0f} 480', '#c4ccd4', 12)
        p.path(oval(x, y, 36, 36), p.rad((0, '#ffffff'), (0.3, c), (1, dk(c, 0.4)), at=(0.35, 0.3, 0.8)))
    d = smooth([(500, 360), (760, 400), (900, 600), (800, 820), (500, 880), (200, 820), (100, 600), (240, 400)], True)
    with relief(p, 420):
        p.path(d, red)
    for a in (-0.9, -0.45, 0, 0.45, 0.9):
        p.line(f'M500 390Q{500+a*460:.0f} {560} {500+a*330:.0f} 866', dk(red, 0.5), 15, 0.7)
    with relief(p, 50):
        for a in (-0.9, -0.3, 0.3, 0.9, 1.6, -1.6):
            p.path(leaf(500, 400, 190, -1.57 + a * 1.4 + 3.14 * (abs(a) > 1.5) * 0, 0.2), '#3c9a4a')


@painted
def sheep_shears(p):
    """two blades and a spring of one piece"""
    iron = '#8494a4'
    with relief(p, 50):
        p.line('M400 520Q250 700 300 820Q380 950 500 950Q620 950 700 820Q750 700 600 520', iron, 60)
    for s in (-1, 1):
        with relief(p, 90):
            p.path(poly(((500 + s * 112, 560), (500 + s * 20, 40), (500 - s * 40, 120), (500 - s * 10, 540))), lt(iron, 0.45 if s > 0 else 0.2))
    for s in (-1, 1):
        with relief(p, 60):
            bar(p, [(500 + s * 130, 570, 80), (500 + s * 180, 720, 84)], '#b8482e')


@painted
def coat_button(p):
    c = '#3a8ac4'
    with relief(p, 200):
        p.path(oval(500, 500, 420, 420), c)
    with relief(p, 110, 0.6, 0.3):
        p.path(oval(500, 500, 300, 300), dk(c, 0.14))
    for x, y in ((420, 420), (580, 420), (420, 580), (580, 580)):
        p.path(oval(x, y, 44, 44), dk(c, 0.7))
    p.line('M420 420L580 580M580 420L420 580', '#f6ead0', 34)
    p.line('M420 420L580 580M580 420L420 580', '#c8b48c', 6, 0.7)
    shine(p, ribbon([(170, 400, 4), (250, 250, 40), (410, 150, 4)]), 0.8)


@painted
def tape_measure(p):
    c = '#ffd23c'
    tape = ribbon([(560, 700, 130), (700, 830, 130), (850, 790, 130), (960, 850, 130)])
    with relief(p, 60):
        p.path(tape, c)
    with relief(p, 160):
        p.path(oval(420, 480, 350, 350), c)
    for r in (290, 230, 170, 110):
        p.line(oval(420, 480, r, r), '#b9801c', 15, 0.7)
    p.path(oval(420, 480, 60, 60), '#8a5a1c')
    for k in range(30):
        a = k * 0.2094
        q = 290 if k % 3 else 268
        p.line(f'M{420+math.cos(a)*346:.0f} {480+math.sin(a)*346:.0f}L{420+math.cos(a)*q*1.06:.0f} {480+math.sin(a)*q*1.06:.0f}', '#3a2a20', 12)


@painted
def knitting_needles(p):
    """with a piece of what is to become a jumper"""
    c = '#e86a3c'
    d = smooth([(240, 400), (760, 400), (780, 640), (760, 930), (500, 940), (240, 930), (220, 640)], True)
    with relief(p, 110):
        p.path(d, c)
    with p.group(clip=d):
        for row in range(13):
            for k in range(13):
                u, v = 236 + k * 44, 410 + row * 42
                tone = '#fff0d0' if row % 6 == 2 else lt(c, 0.22) if (row + k) % 2 else dk(c, 0.14)
                p.line(f'M{u-15} {v}L{u} {v+26}L{u+15} {v}', tone, 13)
    for s in (-1, 1):
        with relief(p, 30):
            p.line(f'M{500-s*330} 460L{500+s*330} 150', '#c9d2dc' if s > 0 else '#a8b4c0', 30)
            p.path(oval(500 + s * 344, 136, 44, 44), '#3a9ab0')


@painted
def weaving_comb(p):
    """heavy, with teeth of iron"""
    with relief(p, 90):
        bar(p, [(500, 90, 90), (500, 300, 76), (500, 480, 110)], '#a86a3c')
        p.path(smooth([(210, 470), (500, 420), (790, 470), (800, 620), (500, 640), (200, 620)], True), '#a86a3c')
    for k in range(11):
        with relief(p, 22):
            p.path(ribbon([(232 + k * 54, 600, 30), (232 + k * 54, 800, 26), (232 + k * 54, 920, 6)]), BLUE_STEEL)
    p.line('M230 520Q500 470 770 520', YELLOW_BRASS, 26)
    for x in (300, 400, 500, 600, 700):
        p.path(oval(x, 560 - 12 * (x == 500), 15, 15), YELLOW_BRASS)


@painted
def samovar(p):
    """it keeps the teapot warm on its top"""
    c, china = '#e0a53c', '#f6f2ea'
    with relief(p, 24):  # the teapot
        p.line('M610 130Q710 110 690 190Q670 240 600 236', china, 24)
        p.path(ribbon([(410, 210, 50), (340, 170, 32), (300, 100, 24)]), china)
    with relief(p, 110):
        p.path(smooth([(400, 130), (500, 96), (600, 130), (640, 200), (590, 270), (410, 270), (360, 200)], True), china)
        p.path(oval(500, 84, 30, 26), '#3a6ac0')
    for x, y in ((450, 190), (500, 210), (550, 190)):
        p.path(oval(x, y, 17, 17), '#3a6ac0')
    with relief(p, 40):
        for s in (-1, 1):
            p.line(f'M{500+s*220} 430Q{500+s*370} 400 {500+s*370} 500T{500+s*230} 570', dk(c, 0.3), 34)
        p.path(smooth([(370, 280), (630, 280), (660, 330), (340, 330)], True), dk(c, 0.1))
    with relief(p, 300):
        p.path(smooth([(340, 330), (660, 330), (750, 420), (740, 600), (650, 740), (600, 800), (400, 800), (350, 740), (260, 600), (250, 420)], True), p.lin((0, '#ffe9a8'), (0.4, c), (1, '#9a6420'), to=(1, 0)))
    for y, w in ((400, 236), (660, 216)):
        p.line(f'M{500-w} {y}Q500 {y+50} {500+w} {y}', '#fff0c0', 12, 0.8)
    shine(p, ribbon([(320, 430, 10), (300, 520, 46), (340, 620, 10)]), 0.8)
    with relief(p, 40):
        p.path(box(400, 800, 200, 50, 14), c)
        p.path(box(290, 850, 420, 50, 20), dk(c, 0.12))
        for x in (310, 630):
            p.path(box(x, 890, 60, 50, 20), dk(c, 0.25))
    with relief(p, 40):  # the tap
        p.path(limb([(500, 640, 70), (500, 700, 54), (500, 770, 40)]), '#c08428')
        p.path(box(420, 606, 160, 40, 18), '#33282c')
    p.path(smooth([(500, 800), (518, 836), (500, 856), (482, 836)], True), '#c8702c')


@painted
def mitten(p):
    c = '#c8323c'
    with relief(p, 170):
        p.path(smooth([(330, 700), (310, 480), (330, 250), (480, 130), (640, 200), (690, 380), (680, 700)], True), c)
        bar(p, [(380, 640, 150), (220, 480, 130), (180, 400, 120)], c)
    for k in range(3):
        u, v = 510, 300 + k * 130
        p.line(f'M{u-90} {v}L{u} {v-60}L{u+90} {v}L{u} {v+60}Z', '#fff0dc', 20)
    with relief(p, 80):
        p.path(box(290, 680, 420, 220, 50), '#f6ead4')
    for k in range(9):
        p.line(f'M{322+k*45} 706V876', '#c4b08c', 10, 0.7)


@painted
def bobble_hat(p):
    c = '#3a78c0'
    d = smooth([(180, 720), (200, 420), (340, 260), (500, 220), (660, 260), (800, 420), (820, 720)], True)
    with relief(p, 320):
        p.path(d, c)
    with p.group(clip=d):
        for y, t in ((440, '#fff0dc'), (560, '#f0a830')):
            n = 12
            p.line(poly([(140 + k * 62, y + (36 if k % 2 else -8)) for k in range(n + 1)], False), t, 34)
    with relief(p, 90):
        p.path(box(140, 690, 720, 170, 70), '#f6ead4')
    for k in range(15):
        p.line(f'M{180+k*46} 716V836', '#c4b08c', 11, 0.7)
    with relief(p, 130):
        for k in range(16):
            a = k * 0.3927
            p.path(oval(500 + math.cos(a) * 80, 160 + math.sin(a) * 76, 50, 50), '#f0a830')
        p.path(oval(500, 160, 96, 92), '#f4b848')


@painted
def felt_mouse(p):
    """a toy: its tail is a string"""
    c = '#9aa4b8'
    p.line('M780 760Q930 740 900 610T960 480', '#e08aa0', 26)
    with relief(p, 300):
        p.path(smooth([(90, 760), (180, 580), (400, 430), (650, 450), (820, 620), (820, 790), (500, 830), (180, 820)], True), c)
    for x, y, r in ((470, 420, 110), (330, 470, 100)):
        with relief(p, 60):
            p.path(oval(x, y, r, r), dk(c, 0.1))
        p.path(oval(x, y + 8, r * 0.62, r * 0.62), '#f0a8b8')
    bead_eye(p, 226, 640, 28)
    p.path(oval(88, 764, 34, 30), '#e06a88')
    p.line('M560 560L650 520M590 620L690 590M600 690L700 680', '#5a6478', 14, 0.8)
    for y in (-30, 10, 50):
        p.line(f'M140 {760+y*.3:.0f}L20 {740+y}', '#5a6478', 7, 0.8)


@painted
def saucer_of_milk(p):
    with relief(p, 90):
        p.path('M70 480Q500 640 930 480Q860 780 660 800H340Q140 780 70 480Z', '#4a86c8')
    p.path(oval(500, 480, 432, 130), '#6aa2dc')
    p.path(oval(500, 492, 372, 100), p.lin((0, '#e8e2d8'), (0.5, '#fffdf6'), (1, '#ffffff')))
    for k in range(9):
        x = 180 + k * 80
        p.path(oval(x, 640 + 60 * (1 - ((x - 500) / 400) ** 2), 18, 26), '#f6ead4')
    p.line(oval(500, 480, 428, 127), '#dcecfc', 13, 0.9)


@painted
def patchwork_cushion(p):
    d = smooth([(110, 190), (500, 240), (890, 190), (850, 500), (890, 830), (500, 790), (110, 830), (150, 500)], True)
    colours = ('#e0584a', '#f2b83c', '#3f9a8c', '#6a6ac0', '#f4e6c8', '#d87aa8')
    with relief(p, 420):
        p.path(d, '#e0584a')
        with p.group(clip=d):
            for row in range(4):
                for k in range(4):
                    p.path(box(100 + k * 200, 190 + row * 164, 200, 164), colours[(row * 5 + k * 2 + row // 2) % 6])
    with p.group(clip=d):
        for k in range(1, 4):
            p.line(f'M{100+k*200} 100V900M100 {190+k*164}H900', '#fff4e0', 9, 0.9, 'stroke-dasharray="22 16"')
    for x, y in ((110, 190), (890, 190), (890, 830), (110, 830)):
        with relief(p, 40):
            p.path(oval(x, y, 46, 46), '#f2b83c')


@painted
def coat_hanger(p):
    with relief(p, 24):
        p.line('M500 400V300Q500 260 550 230T560 110Q490 60 440 140', BLUE_STEEL, 30)
    with relief(p, 80):
        p.path(smooth([(500, 360), (640, 430), (900, 600), (960, 700), (900, 740), (700, 610), (500, 520), (300, 610), (100, 740), (40, 700), (100, 600), (360, 430)], True), '#c98a52')
    p.line('M110 712H890', '#c98a52', 26)


@painted
def embroidery_hoop(p):
    p.path(oval(500, 540, 360, 360), '#fbf3e2')
    p.texture(oval(500, 540, 360, 360), 'cloth', 0.5)
    p.line('M500 800Q470 640 500 520', '#3c8a4a', 22)
    for a in (-0.9, 0.9):
        p.path(leaf(494, 740, 170, -1.57 + a, 0.3), '#4aa058')
    for k in range(6):
        a = k * 1.047
        with relief(p, 40):
            p.path(oval(500 + math.cos(a) * 90, 430 + math.sin(a) * 90, 66, 66), '#e0486a')
    p.path(oval(500, 430, 56, 56), '#f4c030')
    with relief(p, 40):
        p.line(oval(500, 540, 376, 376), '#d8a060', 50)
        p.path(box(440, 100, 120, 80, 20), YELLOW_BRASS)
    p.line('M620 560L900 860', '#c4ccd4', 17)
    p.line('M640 580Q560 700 640 760T560 880', '#e0486a', 11)


@painted
def caterpillar(p):
    c = '#8ac83c'
    with relief(p, 40):
        p.path(leaf(60, 800, 900, -0.12, 0.26), '#3c8a44')
    p.line('M80 800L900 700', '#a8d070', 11, 0.8)
    spots = [(820, 590), (720, 540), (610, 480), (500, 450), (390, 490), (290, 560)]
    for k, (x, y) in enumerate(spots):
        with relief(p, 130):
            p.path(oval(x, y, 92, 96), c if k % 2 else '#a8dc4a')
        p.path(oval(x, y - 40, 20, 20), '#f0a830')
    for s, x in ((-1, 150), (1, 250)):
        p.line(f'M{200+s*24} 440Q{200+s*40} 370 {200+s*80} 330', '#4a3a20', 13)
        p.path(oval(200 + s * 80, 326, 21, 21), '#e0486a')
    with relief(p, 170):
        p.path(oval(200, 540, 124, 122), '#c4ec6a')
    bead_eye(p, 160, 520, 24)
    bead_eye(p, 240, 520, 24)
    p.line('M160 584Q200 620 240 584', '#4a3a20', 11)


@painted
def woolly_ram(p):
    """small, of brass and wool: it holds the door"""
    wool, face = '#f6ecd8', '#5a4a44'
    for x in (330, 420, 640, 730):
        with relief(p, 40):
            bar(p, [(x, 700, 60), (x, 890, 52)], face)
    with relief(p, 110):
        for k in range(15):
            a = k * 0.4189
            p.path(oval(530 + math.cos(a) * 260, 560 + math.sin(a) * 170, 100, 96), wool)
        p.path(oval(530, 560, 280, 190), wool)
    for k in range(12):
        a = k * 2.4
        u, v = 540 + math.cos(a) * k * 19, 560 + math.sin(a) * k * 12
        p.line(f'M{u-34:.0f} {v:.0f}q34 -50 60 4q-8 30 -34 10', '#c9b48e', 11, 0.8)
    with relief(p, 110):
        p.path(smooth([(150, 420), (240, 320), (330, 340), (350, 480), (270, 620), (190, 640), (140, 560)], True), face)
    with relief(p, 50):
        p.path(ribbon([(290, 330, 70), (400, 300, 84), (440, 400, 76), (370, 480, 56), (310, 440, 36), (330, 400, 10)]), '#e0a53c')
    bead_eye(p, 236, 460, 24)
    p.path(oval(162, 600, 14, 11), '#2a1a20')


@painted
def hair_bow(p):
    c = '#e0508a'
    for s in (-1, 1):
        with relief(p, 110):
            p.path(smooth([(500, 480), (500 + s * 190, 300), (500 + s * 400, 260), (500 + s * 430, 500), (500 + s * 400, 700), (500 + s * 190, 640)], True), c)
        soft(p, ribbon([(500 + s * 70, 480, 6), (500 + s * 230, 450, 60), (500 + s * 380, 440, 6)]), dk(c, 0.6), 0.5)
        with relief(p, 60):
            p.path(poly(((500 + s * 10, 520), (500 + s * 90, 540), (500 + s * 250, 880), (500 + s * 150, 850), (500 + s * 90, 910))), dk(c, 0.1))
    with relief(p, 90):
        p.path(box(420, 390, 160, 180, 50), lt(c, 0.1))
    for x, y in ((230, 380), (300, 560), (180, 540), (770, 380), (700, 560), (820, 540)):
        p.path(oval(x, y, 24, 24), '#fff4ec')


@painted
def feather_duster(p):
    with relief(p, 50):
        bar(p, [(150, 930, 50), (330, 700, 44), (450, 560, 56)], HONEY_OAK)
    r = p.r
    for k in range(64):
        a = -0.85 + r.gauss(0, 0.62)
        L = r.uniform(260, 480)
        p.path(leaf(450, 560, L, a, 0.13), ramp(('#8a3c7a', '#c85aa0', '#f08ac0', '#ffd0e4'), r.random()))
    with relief(p, 60):
        p.path(ribbon([(400, 600, 90), (470, 520, 110)]), YELLOW_BRASS)


@painted
def sewing_machine(p):
    iron = '#2f3448'
    with relief(p, 90):
        p.path(box(90, 740, 820, 110, 24), '#b0703c')
    p.texture(box(90, 740, 820, 110), 'grainH', 0.5)
    with relief(p, 110):
        p.path(smooth([(180, 250), (330, 220), (640, 220), (820, 250), (840, 420), (830, 740), (600, 740), (650, 560), (630, 420), (500, 400), (340, 400), (300, 560), (190, 560)], True), iron)
    with relief(p, 50):
        p.path(oval(870, 400, 60, 150), '#4a5068')
        p.path(box(296, 130, 60, 100, 10), '#e0486a')
    p.line('M246 560V740', BLUE_STEEL, 20)
    p.path(box(200, 690, 100, 26, 8), BLUE_STEEL)
    for x in (420, 520, 620):
        p.line(f'M{x-40} 320q20 -40 40 0q20 40 40 0', YELLOW_BRASS, 11)
    p.line('M326 150Q180 110 230 300L246 600', '#e0486a', 7)
    p.path(smooth([(210, 730), (120, 700), (60, 800), (40, 900), (200, 880), (300, 740)], True), '#3f9a8c')


@painted
def darning_mushroom(p):
    with relief(p, 80):
        bar(p, [(500, 560, 90), (500, 900, 110)], '#d8a060')
    with relief(p, 260):
        p.path(smooth([(110, 520), (180, 300), (500, 190), (820, 300), (890, 520), (760, 600), (500, 620), (240, 600)], True), '#c8503a')
    for x, y, w in ((330, 360, 50), (560, 290, 44), (700, 440, 50), (440, 480, 40)):
        p.path(oval(x, y, w, w * 0.8), '#fff0dc')


@painted
def biscuit_tin(p):
    """nobody has ever found biscuits in one"""
    c = '#2f5aa8'
    with relief(p, 200):
        p.path('M120 430V760Q500 930 880 760V430Z', p.lin((0, '#4a7ac8'), (0.4, c), (1, '#1c3a7a'), to=(1, 0)))
    p.line('M122 700Q500 866 878 700', YELLOW_BRASS, 20)
    for k in range(5):
        u, v = 220 + k * 140, 620 + 62 * (1 - ((220 + k * 140 - 500) / 380) ** 2)
        with relief(p, 30):
            p.path(oval(u, v, 46, 46), ('#f2c478', '#e0a050')[k % 2])
        p.path(oval(u, v, 16, 16), '#c8343c' if k % 2 else '#7a4a2c')
    with relief(p, 70):
        p.path('M100 390V450Q500 640 900 450V390Z', c)
        p.path(oval(500, 390, 400, 130), '#4a7ac8')
    p.line(oval(500, 390, 340, 104), YELLOW_BRASS, 16)
    for dx, dy, t in ((-120, 0, '#f2c478'), (110, -14, '#e0a050'), (0, 36, '#f6d49a')):
        with relief(p, 40):
            p.path(oval(500 + dx, 380 + dy, 96, 36), t)


@painted
def sock_puppet(p):
    c = '#7ab648'
    with relief(p, 230):
        p.path(smooth([(420, 940), (430, 640), (400, 470), (220, 450), (110, 380), (130, 250), (330, 180), (560, 190), (700, 320), (720, 600), (700, 940)], True), c)
    p.path(smooth([(120, 350), (260, 350), (430, 400), (410, 450), (230, 450), (120, 400)], True), '#a82a3c')
    with relief(p, 40):
        p.path(smooth([(170, 390), (290, 390), (370, 420), (300, 450), (200, 436)], True), '#f08a9a')
    for x in (340, 470):
        with relief(p, 50):
            p.path(oval(x, 190, 66, 66), '#fffaf0')
        p.path(oval(x - 14, 194, 28, 28), '#2a1a20')
    for k in range(9):
        a = -2.2 + k * 0.2
        p.line(f'M{590+k*8} {210+k*13}Q{640+k*10} {120+k*20} {700+math.cos(a)*20:.0f} {130+k*26}', '#e0583c', 22)
    with relief(p, 60):
        p.path(box(410, 860, 304, 90, 30), '#f4ead2')
    for k in range(3):
        p.line(f'M424 {640+k*64}Q570 {680+k*64} 716 {640+k*64}', '#f4ead2', 20)


@painted
def reading_glasses(p):
    """of horn, mended with red thread"""
    for x in (280, 720):
        p.path(oval(x, 520, 190, 170), '#cfe6ea', 'opacity=".65"')
        p.path(f'M{x-110} 600L{x+10} 400h60L{x-50} 620Z', '#ffffff', 'opacity=".6"')
    with relief(p, 60, 0.65, 0.6):
        for x in (280, 720):
            p.line(oval(x, 520, 196, 176), '#8a5230', 52)
        p.line('M464 470Q500 420 536 470', '#8a5230', 48)
        p.line('M92 450Q40 420 60 300M908 450Q960 420 940 300', '#8a5230', 40)
    for k in range(5):
        p.line(f'M{476+k*13} 424l8 56', '#c8384a', 11)
