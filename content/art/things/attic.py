"""What a family has carried up to its attic: instruments, costumes, toys, and what was once the latest machine."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from things import painted
from things.beasts import eye, fur, leg, nose, pointed_ear, shade
from things.gadgets import BRASS, CREAM, INK, IRON, OCHRE, PINE, RED, TEAL, ball, chest, dial, polished, rivets, tin, worn

STEEL, ROSE, LEATHER = '#b9c6c8', '#c98a80', '#7a5240'


def mirrored(*parts, size=1):
    """closed, and alike at both sides of x = 500: each part is a curve through its points, and corners are where two parts meet"""
    half = [(u * size, 500 + (y - 500) * size) for part in parts for u, y in curve(part)]
    return poly([(500 + u, y) for u, y in half] + [(500 - u, y) for u, y in half[::-1]])


def seam(p, d, c=CREAM, width=9):
    """stitches of thick thread"""
    p.line(d, c, width, 0.85, 'stroke-dasharray="26 20"')


def carved(p, d, c, size, along='V', op=0.4):
    """wood that somebody has rounded and waxed"""
    with relief(p, size, 0.55, 0.5):
        p.path(d, c)
    p.texture(d, 'grain' + along, op)


@painted
def television(p):
    """it has always had a doily"""
    for x, y in ((210, 60), (770, 84)):
        p.line(f'M490 250L{x} {y}', dk(IRON, 0.25), 20)
        p.line(f'M486 248L{x-4} {y}', lt(IRON, 0.5), 6, 0.8)
        ball(p, x, y, 20, IRON)
    for x in (150, 800):
        carved(p, poly(((x - 40, 850), (x + 40, 850), (x + 20, 965), (x - 20, 965))), PINE, 50)
    chest(p, 50, 290, 850, 590, TEAL, 60)
    p.path(box(96, 336, 560, 498, 90), dk(TEAL, 0.5))
    tin(p, box(104, 346, 548, 484, 84), CREAM, 60)
    glass = 'M170 420Q378 380 586 420Q616 588 586 756Q378 796 170 756Q140 588 170 420Z'
    p.path(glass, p.rad((0, '#8fa9a2'), (0.6, '#587673'), (1, '#354c50'), at=(0.4, 0.36, 0.7)))
    with p.group(clip=glass):  # the attic's window
        for x, y in ((240, 450), (316, 444), (244, 532), (318, 528)):
            p.path(box(x, y, 62, 70, 6), '#dfe9d2', 'opacity=".55" filter="url(#b2)" transform="skewY(-4) translate(0,22)"')
    p.path(box(686, 660, 176, 160, 16), dk(TEAL, 0.35))
    for k in range(6):
        p.line(f'M704 {682+k*23}h140', OCHRE, 9, 0.8)
    dial(p, 774, 420, 58, -0.9)
    dial(p, 774, 570, 46, -2.2)
    doily = 'M250 262L730 262Q700 330 650 330' + ''.join(f'Q{x-20} {y+42} {x-50} {y}' for x, y in ((650, 336), (600, 366), (550, 390), (500, 402), (450, 390), (400, 366), (350, 336))) + 'Q270 320 250 262Z'
    p.shadow(doily, 4, 0.4, 4, 10)
    p.path(doily, p.lin((0, lt(CREAM, 0.5)), (1, dk(CREAM, 0.06))))
    for x, y in ((330, 296), (390, 326), (450, 350), (510, 350), (570, 326), (630, 296), (450, 300), (510, 300)):
        p.path(oval(x, y, 12, 12), dk(TEAL, 0.2), 'opacity=".75"')
    ball(p, 490, 262, 36, BRASS)
    worn(p, PINE, (80, 850, 13), (868, 850, 10), (70, 320, 9))


@painted
def harp(p):
    """one string has sprung"""
    for k in range(8):
        x = 322 + k * 62
        top, foot = 190 + 30 * math.sin(k * 0.8), 838 - k * 82
        d = f'M{x} {top:.0f}V{foot}' if k != 4 else f'M{x} {top:.0f}V{foot-190}q4 50 44 40t10 -50t-40 6'
        p.line(d, '#6a4c40', 12, 0.7, 'transform="translate(4,2)"')
        p.line(d, '#efe6cc', 8)
    c = '#d9a658'
    carved(p, ribbon([(262, 900, 146), (420, 730, 124), (640, 450, 96), (848, 178, 56)]), c, 110, 'H')
    p.line('M300 880Q560 590 800 264', dk(c, 0.45), 8, 0.6)
    neck = ribbon([(200, 150, 60), (270, 80, 84), (390, 110, 90), (520, 210, 86), (660, 210, 84), (770, 110, 96), (852, 130, 90), (860, 200, 50)])
    carved(p, ribbon([(222, 150, 70), (216, 500, 62), (226, 900, 74)]), c, 70)
    for x in (204, 226):
        p.line(f'M{x} 250V800', dk(c, 0.4), 7, 0.6)
    with relief(p, 60, 0.5, 0.6):
        p.path(neck + oval(860, 200, 25, 25), lt(c, 0.08))
        p.path(oval(226, 130, 72, 72), lt(c, 0.08))
        for y in (212, 836):
            p.path(box(172, y, 100, 34, 16), BRASS)
        p.path(box(150, 900, 250, 74, 30), dk(c, 0.12))
    p.path(ribbon([(226, 130, 4), (250, 120, 14), (226, 96, 16), (190, 130, 16), (226, 172, 16), (276, 150, 10)]), dk(c, 0.45), 'opacity=".7"')
    rivets(p, *((322 + k * 62, 172 + 30 * math.sin(k * 0.8)) for k in range(8)), r=12)
    for x, y in ((400, 750), (520, 600), (640, 440)):  # painted forget-me-nots
        flower(p, x, y, 34, '#7fa0b4', OCHRE, 5, 1)


@painted
def accordion(p):
    """breathes in; its bellows are patched"""
    x0, y0, inner, outer, left, right = 690, 1030, 250, 850, -35, 5

    def at(a, r):
        a = math.radians(a)
        return x0 + r * math.sin(a), y0 - r * math.cos(a)

    with relief(p, 110, 0.45, 0.35):
        for k in range(10):
            a, b, c = (left + (right - left) * (k + t) / 10 for t in (0, 0.5, 1))
            p.path(poly((at(a, inner + 20), at(b, inner), at(b, outer - 30), at(a, outer - 66))), lt(OCHRE, 0.4))
            p.path(poly((at(b, inner), at(c, inner + 20), at(c, outer - 66), at(b, outer - 30))), dk(OCHRE, 0.34))
            p.line(poly((at(b, inner), at(b, outer - 30)), False), dk(RED, 0.1), 11)
    for a, x in ((left, 480), (right, 685)):
        with relief(p, 90, 0.55, 0.45), p.group(tf=f'rotate({a} {x0} {y0})'):
            p.path(box(x, y0 - outer, 215, outer - inner + 30, 36), RED)
            p.path(box(x + 10, y0 - outer + 22, 195, 10) + box(x + 10, y0 - inner, 195, 10), BRASS)
    with p.group(tf=f'rotate({left} {x0} {y0})'):
        p.path(box(492, 232, 118, 500, 10), INK)
        for k in range(10):
            p.path(box(496, 236 + k * 49.4, 110, 45, 8), p.lin((0, lt(CREAM, 0.4)), (1, dk(CREAM, 0.12))))
        for k in (0, 1, 3, 4, 5, 7, 8):
            p.path(box(546, 268 + k * 49.4, 64, 28, 6), p.lin((0, '#6a5a60'), (1, INK)))
        for k in range(5):
            p.path(oval(654, 300 + k * 88, 16, 28), dk(RED, 0.5))
    with p.group(tf=f'rotate({right} {x0} {y0})'):
        for k in range(18):
            ball(p, 744 + k % 3 * 50, 268 + k // 3 * 78 + k % 3 * 14, 17, CREAM)
    with p.group(tf='translate(560,470) rotate(-16)'):
        p.path(box(-64, -48, 128, 96, 10), '#7d9a94')
        seam(p, box(-52, -36, 104, 72, 6), width=7)


def _leap(p, c):
    """the horse's body, legs and head"""
    with relief(p, 70, 0.5, 0.4):
        for pts in ([(690, 560, 130), (800, 640, 80), (800, 760, 48), (900, 850, 44)], [(330, 560, 100), (210, 600, 70), (130, 700, 46), (210, 770, 40)]):
            bar(p, pts, mix(c, '#8a7a80', 0.36))
    with relief(p, 210, 0.5, 0.45):
        p.path(smooth([(270, 400), (400, 410), (560, 420), (700, 380), (800, 440), (800, 560), (700, 640), (540, 620), (400, 640), (290, 600), (230, 500)], True), c)
        bar(p, [(720, 540, 180), (800, 640, 100), (740, 760, 54), (830, 900, 50)], c)
        bar(p, [(320, 540, 150), (330, 690, 74), (230, 760, 50), (290, 870, 44)], c)
        bar(p, [(330, 470, 230), (250, 330, 170), (220, 200, 130)], c)
        p.path(smooth([(270, 110), (200, 90), (130, 150), (60, 290), (62, 344), (110, 366), (180, 320), (270, 250)], True), c)


@painted
def carousel_horse(p):
    """still leaps, though nothing turns any more"""
    c, mane = '#efe4d2', '#8d7798'
    pole = box(452, 26, 56, 950, 20)
    p.path(pole, p.lin((0, dk(BRASS, 0.3)), (0.3, lt(BRASS, 0.5)), (0.6, BRASS), (1, dk(BRASS, 0.45)), to=(1, 0)))
    with p.group(clip=pole):
        for k in range(16):
            p.line(f'M440 {70+k*62}L520 {20+k*62}', dk(BRASS, 0.5), 11, 0.7)
    with relief(p, 60, 0.5, 0.45):
        for k in range(3):
            p.path(ribbon([(780, 440, 50), (880, 370 + k * 30, 70), (940, 470 + k * 30, 60), (920 + k * 16, 640 + k * 20, 6)]), mix(mane, CREAM, k * 0.12))
    _leap(p, c)
    for x, y, a in ((840, 920, -40), (910, 866, -40), (304, 894, -50), (224, 786, -60)):
        with relief(p, 30):
            p.path(box(-34, -22, 68, 50, 12), '#8a6a54', f'transform="translate({x},{y}) rotate({a})"')
    with relief(p, 50, 0.5, 0.45):
        p.path('M200 120Q214 60 252 24Q286 70 284 130Z', c)
        for k in range(6):
            p.path(ribbon([(262 + k * 14, 92 + k * 50, 30), (340 + k * 12, 110 + k * 54, 58), (370 + k * 10, 200 + k * 50, 46), (350 + k * 12, 262 + k * 44, 6)]), mix(mane, CREAM, k % 2 * 0.2))
        p.path(ribbon([(262, 90, 20), (200, 110, 40), (180, 190, 5)]), mane)
    with relief(p, 60):
        p.path(smooth([(400, 400), (560, 410), (700, 384), (720, 520), (640, 600), (500, 590), (390, 560)], True), TEAL)
        p.path(smooth([(420, 330), (470, 400), (600, 400), (690, 320), (700, 420), (610, 490), (480, 490), (410, 430)], True), RED)
    p.line('M398 552Q500 580 640 590Q700 540 712 500', OCHRE, 20)
    p.line('M300 590Q250 520 270 400M76 300Q130 330 170 330M130 160Q190 220 250 236M240 110Q200 220 176 326', RED, 20)
    for x, y in ((280, 420), (268, 500), (296, 580)):
        ball(p, x, y, 24, BRASS)
    p.path(oval(168, 196, 20, 24), INK)
    p.path(oval(160, 188, 7, 8), CREAM)
    p.path(oval(80, 316, 9, 12), '#8a6a64')
    worn(p, PINE, (760, 480, 14), (330, 660, 11), (120, 250, 9), (700, 610, 10), (770, 600, 8))


@painted
def t_rex(p):
    """of felt; somebody loved it so much that it needed a patch"""
    c, pale = '#8a9a58', '#d6cc94'
    with relief(p, 90, 0.55, 0.4):
        bar(p, [(590, 640, 190), (690, 760, 100), (640, 880, 90)], dk(c, 0.22))
        p.path(oval(620, 920, 100, 36), dk(c, 0.22))
    body = smooth([(400, 240), (520, 330), (640, 400), (760, 420), (840, 370), (850, 270), (790, 220), (830, 160), (930, 190), (970, 300), (930, 440), (820, 560), (700, 690), (560, 780), (420, 770), (330, 660), (320, 520), (300, 420)], True)
    with relief(p, 200, 0.5, 0.4):
        p.path(body, c)
        with p.group(clip=body):
            p.path(smooth([(250, 420), (360, 460), (390, 600), (470, 720), (560, 800), (400, 840), (250, 700)], True), pale)
    mouth = poly(((70, 330), (330, 290), (330, 440), (130, 470)))
    p.path(mouth, '#8a4a44')
    for x, y, s in ((110, 338, 1), (164, 330, 1), (218, 322, 1), (272, 314, 1), (150, 452, -1), (206, 446, -1), (262, 440, -1)):
        p.path(poly(((x - 24, y), (x + 24, y), (x, y + s * 46))), CREAM)
    with relief(p, 150, 0.5, 0.4):
        p.path(smooth([(150, 440), (270, 426), (330, 380), (420, 420), (400, 520), (280, 530), (160, 500), (120, 470)], True), c)
        p.path(smooth([(40, 290), (60, 210), (180, 180), (250, 150), (350, 150), (440, 230), (450, 350), (380, 420), (320, 350), (200, 340), (80, 350)], True), c)
    with relief(p, 60, 0.55, 0.4):
        for x, y in ((430, 560), (360, 540)):
            bar(p, [(x, y, 60), (x - 70, y + 50, 50), (x - 110, y + 20, 44)], lt(c, 0.08))
    with relief(p, 130, 0.55, 0.4):
        bar(p, [(530, 650, 230), (490, 790, 120), (450, 900, 100)], lt(c, 0.05))
        p.path(oval(420, 930, 116, 40), lt(c, 0.05))
    p.texture(body, 'cloth', 0.3)
    stripes = ((480, 312, -10, 110), (580, 376, 0, 110), (690, 416, 10, 110), (790, 420, 50, 90), (866, 380, 80, 60), (856, 270, 90, 10))
    with p.group(clip=body):
        for x, y, u, v in stripes:
            p.path(ribbon([(x, y, 34), (x + u * 0.5, y + v * 0.5, 24), (x + u, y + v, 2)]), dk(c, 0.4), 'opacity=".6"')
    with p.group(tf='translate(560,600) rotate(12)'):
        p.path(box(-56, -50, 112, 100, 12), ROSE)
        seam(p, box(-44, -38, 88, 76, 8), width=8)
    ball(p, 300, 220, 36, '#5a4038')
    p.line('M288 208l24 24m0 -24l-24 24', CREAM, 7)
    p.path(oval(86, 244, 11, 9), dk(c, 0.6))


@painted
def skis(p):
    """the boot has stayed in its binding since the last winter on the hill"""
    turn, blue = 'translate(150,110) rotate(-37 450 450) scale(.84)', '#5d84a0'
    for dx, dy, c in ((80, -66, dk(CREAM, 0.16)), (0, 0, CREAM)):
        d = limb([(870 + dx, 760 + dy, 74), (220 + dx, 760 + dy, 80), (50 + dx, 736 + dy, 78), (-46 + dx, 670 + dy, 62), (-76 + dx, 610 + dy, 40)])
        with relief(p, 60, 0.55, 0.5), p.group(tf=turn):
            p.path(d, c)
            p.line(f'M{60+dx} {742+dy}Q{130+dx} {764+dy} {220+dx} {762+dy}H{860+dx}', RED, 18)
    boot = smooth([(340, 716), (290, 690), (296, 610), (400, 560), (476, 480), (490, 250), (550, 210), (720, 210), (750, 300), (734, 540), (740, 700), (700, 722), (520, 720)], True)
    with relief(p, 130, 0.55, 0.45), p.group(tf=turn):
        p.path(box(468, 80, 290, 180, 50), RED)
        p.path(boot, blue)
    with p.group(tf=turn):
        for k in range(6):
            p.line(f'M{500+k*46} 100V210', dk(RED, 0.4), 11, 0.6)
        p.line('M300 690Q520 700 734 690', dk(LEATHER, 0.55), 30)
        p.line('M404 566Q470 600 490 690M556 250Q590 500 560 600Q600 640 730 620', dk(blue, 0.5), 9, 0.7)
        for k in range(6):
            x, y = 430 + k * 18, 545 - k * 54
            p.line(f'M{x} {y}l70 34M{x+10} {y+34}l66 -26', CREAM, 13)
        for d in ('M380 740Q380 600 440 574Q500 600 540 740', 'M500 700Q620 640 760 730'):
            p.line(d, dk(LEATHER, 0.45), 34)
            p.line(d, LEATHER, 22)
        ball(p, 520, 690, 24, BRASS)


@painted
def framed_picture(p):
    """a lake where somebody was happy once"""
    wide = poly(((30, 30), (970, 30), (970, 970), (30, 970)))
    with relief(p, 70, 0.5, 0.5):
        for d, t in (((30, 30), (970, 30), (800, 200), (200, 200)), -0.2), (((970, 30), (970, 970), (800, 800), (800, 200)), 0.24), (((30, 970), (970, 970), (800, 800), (200, 800)), 0.14), (((30, 30), (30, 970), (200, 800), (200, 200)), -0.06):
            c = dk(BRASS, t) if t > 0 else lt(BRASS, -t)
            p.path(poly(d), c, f'stroke="{c}" stroke-width="2"')
    p.texture(wide, 'rough', 0.2)
    for inset, w, c, o in ((64, 12, lt(BRASS, 0.5), 0.8), (78, 10, dk(BRASS, 0.5), 0.6), (150, 16, dk(BRASS, 0.45), 0.7)):
        p.line(box(inset, inset, 1000 - 2 * inset, 1000 - 2 * inset, 8), c, w, o)
    for x, y in ((114, 114), (886, 114), (886, 886), (114, 886)):  # leaves in its corners
        for k in range(5):
            a = math.atan2(500 - y, 500 - x) + (k - 2) * 0.62
            with relief(p, 26):
                p.path(leaf(x - math.cos(a) * 20, y - math.sin(a) * 20, 96, a, 0.34), lt(BRASS, 0.2))
        ball(p, x, y, 22, BRASS)
    p.path(box(176, 176, 648, 648, 6), dk(CREAM, 0.06))
    view = box(234, 234, 532, 532)
    p.path(view, p.lin((0, '#7fa9bc'), (0.5, '#e8d9b8')))
    with p.group(clip=view):
        for x, y, w in ((400, 330, 90), (470, 306, 70), (650, 370, 60)):
            p.path(oval(x, y, w, 26), CREAM, 'opacity=".85" filter="url(#b4)"')
        p.path(smooth([(200, 480), (330, 400), (440, 450), (580, 350), (700, 440), (800, 420)]) + 'V560H200Z', '#86a2a0')
        p.path(smooth([(200, 530), (330, 480), (500, 520), (800, 480)]) + 'V570H200Z', '#7f9a62')
        p.path(box(200, 550, 600, 240), p.lin((0, '#c9d6c4'), (1, '#5d8a96')))
        p.texture(box(200, 550, 600, 240), 'ripple', 0.4)
        p.path(smooth([(200, 660), (330, 680), (450, 740), (520, 790), (200, 790)], True), '#6f8f4c')
        p.path('M560 640H690Q676 676 650 678H600Q574 676 560 640Z', '#8a5a44')
        p.path('M622 630V480Q690 560 694 630Z', CREAM)
        p.path('M612 630V500Q576 570 564 630Z', RED)
        p.line('M310 690Q316 640 306 540', '#6a4a3c', 18)
        for x, y, w in ((350, 540, 66), (270, 540, 70), (340, 470, 72), (270, 450, 66)):
            p.path(oval(x, y, w, w * 0.86), p.rad((0, '#dba45a'), (1, '#a8643c'), at=(0.35, 0.3, 0.8)))
    p.texture(view, 'cloth', 0.25)
    worn(p, '#9c5c44', (50, 620, 12), (934, 900, 14), (600, 46, 9))


@painted
def dress(p):
    """for the midsummer dance; it still has its pocket full of daisies"""
    c = '#4d6fa0'
    skirt = smooth([(400, 360), (600, 360), (700, 560), (850, 800), (880, 890), (790, 930), (690, 905), (600, 950), (500, 920), (400, 952), (300, 908), (200, 930), (120, 886), (150, 800), (300, 560)], True)
    bodice = 'M352 40Q392 30 410 60L430 170Q500 214 570 170L590 60Q610 30 648 40L650 180Q700 230 640 380H360Q300 230 350 180Z'
    with relief(p, 190, 0.5, 0.4):
        p.path(skirt, c)
    with p.group(clip=skirt):
        for x, u in ((430, 300), (480, 450), (540, 600), (585, 740)):
            soft(p, ribbon([(x, 370, 6), ((x + u) / 2, 650, 40), (u, 940, 90)]), SHADE, 0.32)
            soft(p, ribbon([(x - 24, 390, 4), ((x + u) / 2 - 50, 650, 24), (u - 90, 930, 40)]), '#c4d4e4', 0.36)
        p.line(smooth([(100, 850), (200, 886), (300, 864), (400, 906), (500, 876), (600, 904), (690, 860), (790, 884), (900, 846)]), CREAM, 15, 0.9)
    with relief(p, 130, 0.5, 0.4):
        p.path(bodice, c)
    for x, y in ((410, 270), (470, 310), (530, 270), (590, 310), (400, 470), (520, 470), (460, 570), (590, 560), (350, 650), (530, 690), (430, 770), (680, 700), (260, 780), (610, 800), (760, 800), (340, 840), (520, 830)):
        p.path(oval(x, y, 13, 13), CREAM, 'opacity=".9"')
    p.texture(skirt + bodice, 'cloth', 0.35)
    with relief(p, 46):
        p.path('M430 160Q500 214 570 160L606 214Q500 290 394 214Z', CREAM)
        p.path(ribbon([(350, 378, 50), (500, 396, 56), (650, 378, 50)]), ROSE)
        for s in (-1, 1):
            p.path(smooth([(590, 390), (590 + s * 70, 340), (590 + s * 86, 410)], True), ROSE)
            p.path(ribbon([(590, 400, 20), (590 + s * 26, 470, 34), (590 + s * 50, 540, 40)]), ROSE)
    for x, y in ((620, 606), (676, 596), (650, 570)):
        flower(p, x, y, 36, '#f6ecd8', OCHRE, 7, 1)
    with relief(p, 50):
        p.path('M578 620L706 604L724 720Q660 764 600 736Z', lt(c, 0.12))
    seam(p, 'M592 640L700 626', width=7)


@painted
def shield(p):
    """of a knight who was never in a hurry"""
    edge = ((0, 30), (190, 90), (376, 120)), ((376, 120), (372, 400), (262, 700), (0, 970))
    tin(p, mirrored(*edge), STEEL, 90)
    p.path(mirrored(*edge, size=0.83), dk(STEEL, 0.5))
    field = mirrored(*edge, size=0.8)
    with relief(p, 160, 0.4, 0.5):
        p.path(field, '#dfe0d0')
        with p.group(clip=field):
            p.path(box(500, 0, 500, 1000), '#8fb0b2')
    p.texture(field, 'grainV', 0.2)
    with relief(p, 60, 0.5, 0.45):  # his snail
        p.path(smooth([(270, 640), (300, 570), (290, 480), (330, 440), (370, 470), (390, 560), (520, 590), (660, 590), (760, 650), (600, 670), (400, 670)], True), OCHRE)
        for x in (290, 350):
            p.line(f'M{x+10} 470L{x-6} 390', OCHRE, 18)
            p.path(oval(x - 8, 384, 17, 17), OCHRE)
        p.path(oval(550, 470, 150, 146), RED)
    p.path(ribbon([(680, 560, 6), (690, 440, 18), (560, 350, 22), (440, 440, 22), (480, 570, 22), (600, 560, 20), (620, 460, 18), (540, 420, 16), (510, 490, 14), (556, 500, 8)]), CREAM)
    rivets(p, *((500 + s * u, v) for s in (-1, 1) for u, v in ((120, 86), (240, 116), (334, 150), (340, 270), (332, 400), (304, 530), (252, 660), (170, 780), (76, 874))), r=15)
    for d in ('M640 250l80 70', 'M300 300l50 -34', 'M430 740l90 50'):
        p.line(d, dk(STEEL, 0.5), 9, 0.6)
        p.line(d, CREAM, 5, 0.7, 'transform="translate(3,7)"')


@painted
def drum(p):
    """has been beaten through once, and mended"""
    shell = 'M84 420V800Q500 1080 916 800V420Z'
    tin(p, shell, RED, 260)
    with p.group(clip=shell):
        for k in range(9):
            x, y = 100 + k * 100, (0.58, 0.36, 0.2, 0.08, 0.04, 0.08, 0.2, 0.36, 0.58)[k] * -130
            p.line(f'M{x} {560+y}L{x+50} {880+y}L{x+100} {560+y}', dk(RED, 0.55), 22, 0.5, 'transform="translate(6,8)"')
            p.line(f'M{x} {560+y}L{x+50} {880+y}L{x+100} {560+y}', CREAM, 18)
    for y in (800, 424):
        with relief(p, 60):
            p.path(f'M60 {y-24}Q500 {y+256} 940 {y-24}V{y+44}Q500 {y+324} 60 {y+44}Z', '#7fa0a4')
    with relief(p, 60):
        p.path(oval(500, 400, 440, 168), '#7fa0a4')
    skin = oval(500, 390, 396, 138)
    p.path(skin, p.rad((0, lt(CREAM, 0.3)), (0.7, CREAM), (1, dk(CREAM, 0.24))))
    soft(p, oval(560, 400, 160, 50), '#b89468', 0.35, 24)
    with p.group(tf='translate(290,400) rotate(-20)'):
        for a in (0, 90):
            p.path(box(-70, -17, 140, 34, 14), ROSE, f'transform="scale(1,.7) rotate({a+20})"')
    for x, y, u, v in ((90, 60, 470, 400), (930, 60, 590, 410)):
        with p.group(clip=skin):
            p.line(f'M{x+14} {y+40}L{u+14} {v+20}', SHADE, 30, 0.25, 'filter="url(#b4)"')
        with relief(p, 40):
            p.line(f'M{x} {y}L{u} {v}', PINE, 34)
            p.path(oval(u, v, 34, 28), PINE)


def _violin(p, c):
    """upright, its body below y = 400"""
    body = mirrored(((0, 330), (100, 338), (168, 400), (168, 480), (152, 530), (178, 562)), ((178, 562), (126, 592), (108, 640), (126, 692), (196, 718)),
                    ((196, 718), (190, 746), (216, 806), (204, 884), (120, 940), (0, 950)))  # fmt: skip
    p.path(body, dk(c, 0.3))
    with p.group(tf='translate(500,640) scale(.93) translate(-500,-640)'):
        p.path(body, c)
        p.line(body, dk(c, 0.5), 7, 0.5, 'transform="translate(500,640) scale(.94) translate(-500,-640)"')
        soft(p, oval(500, 660, 70, 300), lt(c, 0.5), 0.5, 24)
        p.texture(body, 'grainV', 0.35)
    for s in (-1, 1):
        p.path(ribbon([(500 + s * 74, 600, 8), (500 + s * 66, 620, 13), (500 + s * 78, 680, 17), (500 + s * 92, 740, 13), (500 + s * 84, 764, 8)]), dk(c, 0.7))
        p.path(oval(500 + s * 84, 604, 11, 11) + oval(500 + s * 74, 758, 13, 13), dk(c, 0.7))
    soft(p, oval(400, 880, 44, 30), CREAM, 0.3, 10)  # a chin has rested here
    p.path(poly(((474, 80), (526, 80), (540, 600), (460, 600))), INK)
    p.path(poly(((460, 780), (540, 780), (522, 920), (478, 920))), INK)
    p.path(box(436, 700, 128, 20, 8), lt(PINE, 0.3))
    for k in range(4):
        p.line(f'M{483+k*11} 60L{473+k*18} 790', CREAM, 5, 0.9)


@painted
def violin(p):
    """its bow has lost some hair"""
    c, turn = '#e07e4c', 'rotate(41 500 500) translate(0,-4)'
    with relief(p, 110, 0.55, 0.45), p.group(tf=turn):
        for y in (-10, 34):
            p.path(box(430, y, 140, 22, 10), INK)
        p.path(ribbon([(500, 100, 48), (500, 0, 46), (500, -60, 44), (470, -84, 30), (462, -56, 16)]), dk(c, 0.2))
        _violin(p, c)
    with relief(p, 34, 0.5, 0.5), p.group(tf='translate(390,60) rotate(-30 300 400)'):
        p.line('M300 -20Q326 400 300 812', '#a8553f', 30)
        p.path(box(262, 740, 50, 76, 10), INK)
    with p.group(tf='translate(390,60) rotate(-30 300 400)'):
        p.line('M290 -16Q280 300 276 760', CREAM, 15)
        p.line('M276 760Q240 640 250 560T210 470', CREAM, 6)


@painted
def crossed_swords(p):
    """they have hung over a fireplace, and are a little blunt"""
    for s, c in ((-1, ROSE), (1, TEAL)):
        turn = f'translate(500,500) rotate({s*45}) translate(0,{(-14, 0)[s > 0]})'
        blade = 'M-50 270L-54 -430Q-44 -530 0 -616Q44 -530 54 -430L50 270Z'
        with p.group(tf=turn):
            p.shadow(blade, 4, 0.35, 4, 4) if s > 0 else None
        with relief(p, 46, 0.5, 0.4), p.group(tf=turn):
            p.path(blade, p.lin((0, '#dde3dc'), (0.5, '#c3d0d0'), (0.5, '#93a9ae'), (1, '#a9babb'), to=(1, 0)))
            p.path('M54 -220l-26 18l26 20Z', dk(STEEL, 0.5))
        with relief(p, 50, 0.5, 0.5), p.group(tf=turn):
            p.path(ribbon([(-164, 236, 40), (-90, 272, 46), (0, 280, 64), (90, 272, 46), (164, 236, 40)]) + oval(-166, 232, 30, 30) + oval(166, 232, 30, 30), BRASS)
            p.path(box(-34, 300, 68, 210, 14), c)
            p.path(oval(0, 540, 56, 54), BRASS)
        with p.group(tf=turn):
            for k in range(5):
                p.line(f'M-34 {334+k*38}L34 {314+k*38}', dk(c, 0.5), 10, 0.8)
            p.line('M0 230V-500', dk(STEEL, 0.45), 9, 0.5)
            ball(p, 0, 540, 22, c)


@painted
def moai(p):
    """moss grows on it, and it has got used to that"""
    c = '#9a918c'
    d = smooth([(250, 130), (360, 50), (600, 34), (760, 90), (810, 240), (820, 560), (832, 800), (790, 950), (520, 974), (240, 960), (170, 860), (164, 720), (210, 560), (200, 420), (230, 300)], True)
    with relief(p, 300, 0.6, 0.4):
        p.path(d, c)
    with p.group(clip=d):
        soft(p, smooth([(640, 300), (840, 200), (900, 1000), (600, 1000), (640, 700)], True), SHADE, 0.3, 24)
        for x, y in ((330, 400), (560, 400)):  # below its brow
            soft(p, oval(x, y, 92, 52), SHADE, 0.62, 10)
        soft(p, oval(410, 900, 200, 30), SHADE, 0.3, 10)
    with relief(p, 90, 0.55, 0.45):
        p.path(smooth([(200, 300), (330, 270), (480, 276), (640, 290), (690, 340), (640, 376), (520, 350), (470, 372), (420, 350), (290, 366), (206, 360)], True), lt(c, 0.08))
        p.path(smooth([(410, 330), (480, 330), (500, 480), (540, 590), (500, 640), (340, 640), (304, 590), (370, 480)], True), lt(c, 0.08))
    for x in (362, 470):
        soft(p, oval(x, 626, 26, 12), SHADE, 0.6, 4)
    with relief(p, 60, 0.55, 0.45):
        p.path(smooth([(290, 730), (400, 706), (440, 714), (560, 730), (520, 760), (320, 760)], True), lt(c, 0.06))
        p.path(smooth([(310, 774), (530, 774), (500, 810), (350, 812)], True), lt(c, 0.06))
        p.path(smooth([(720, 330), (780, 300), (786, 560), (760, 680), (724, 640)], True), dk(c, 0.1))
    p.line('M296 766Q420 752 548 766', dk(c, 0.65), 12, 0.8)
    p.texture(d, 'rough', 0.28)
    with relief(p, 40, 0.5, 0.4):
        p.path(smooth([(240, 150), (340, 50), (520, 20), (640, 50), (600, 110), (540, 100), (500, 170), (430, 110), (380, 180), (320, 140), (270, 200)], True), '#7f8f56')
    for x, y in ((330, 110), (450, 76), (560, 66)):
        flower(p, x, y, 30, '#f0e6d4', OCHRE, 6, 1)


@painted
def telescope(p):
    """somebody has stuck the first star that he found on it"""
    for u in (290, 510, 700):
        carved(p, ribbon([(500, 420, 60), (u, 950, 40)]), PINE if u != 510 else dk(PINE, 0.2), 46)
        p.line(f'M{u-4} 956v6', dk(IRON, 0.3), 42)
    p.line('M400 700H600', BRASS, 18)
    ball(p, 500, 420, 74, BRASS)
    turn = 'translate(0,16) rotate(24 500 300)'
    with relief(p, 130, 0.6, 0.5), p.group(tf=turn):
        p.path(box(830, 244, 130, 104, 20), INK)
        p.path(box(740, 226, 110, 140, 14), BRASS)
        p.path(box(120, 196, 640, 200, 20), '#d9dcd0')
        p.path(box(20, 172, 150, 248, 24), '#5d7f8c')
        p.path(box(560, 186, 36, 220, 10) + box(160, 178, 34, 236, 10) + box(340, 150, 30, 60) + box(500, 150, 30, 60) + box(290, 110, 300, 58, 22), BRASS)
    with p.group(tf=turn):
        p.path(oval(24, 296, 34, 110), p.rad((0, '#c9dcd4'), (1, '#3f5f70'), at=(0.4, 0.3, 0.8)))
        p.path(poly([(380 + q * math.sin(k * math.pi / 5), 290 - q * math.cos(k * math.pi / 5)) for k, q in enumerate((66, 30) * 5)]), OCHRE)


@painted
def pirate_flag(p):
    """its captain winks"""
    c = '#4b4650'
    d = smooth([(30, 190), (180, 130), (360, 150), (520, 220), (700, 230), (850, 180), (966, 150)]) + 'L940 300L972 420L944 560L970 700L950 800' + smooth([(944, 790), (820, 850), (660, 872), (480, 840), (330, 780), (160, 780), (40, 836)]).replace('M', 'L') + 'Z'
    with relief(p, 90, 0.5, 0.35):
        p.path(d, c)
    with p.group(clip=d):
        for x, w in ((250, 60), (600, 80), (880, 50)):
            soft(p, ribbon([(x - 20, 100, w), (x + 10, 500, w * 1.2), (x, 900, w)]), '#8d8794', 0.4, 24)
            soft(p, ribbon([(x + 110, 100, w), (x + 140, 500, w), (x + 130, 900, w)]), SHADE, 0.4, 24)
        p.line('M60 150V860', CREAM, 16, 0.7, 'stroke-dasharray="30 24"')
    p.texture(d, 'cloth', 0.35)
    with relief(p, 50, 0.4, 0.3), p.group(tf='translate(500,500) rotate(3)'):
        for s in (-1, 1):
            bar(p, [(-200 * s, 110, 44), (200 * s, 250, 44)], CREAM)
            for x, y in ((-214, 86), (-224, 126), (214, 276), (224, 236)):
                p.path(oval(x * s, y, 34, 32), CREAM)
        p.path(smooth([(-140, -100), (-110, -200), (0, -240), (110, -200), (140, -100), (116, -10), (70, 20), (66, 80), (0, 94), (-66, 80), (-70, 20), (-116, -10)], True), CREAM)
    with p.group(tf='translate(500,500) rotate(3)'):
        p.path(oval(-54, -74, 40, 44), c)
        p.line('M30 -70Q62 -100 94 -66', c, 18)
        p.path('M-14 8L0 -34L14 8Z', c)
        p.line('M-40 40Q0 62 40 40M-20 50v34M0 54v34M20 50v34', c, 9)
    with p.group(tf='translate(820,330) rotate(-10)'):
        p.path(box(-56, -50, 112, 100, 10), RED)
        seam(p, box(-44, -38, 88, 76, 6), width=8)


@painted
def ballet_shoes(p):
    """worn thin by one great part"""
    c = '#dba594'
    for s in (-1, 1):
        x = 500 + s * 262
        with relief(p, 40, 0.45, 0.4):  # ribbons, tied above
            p.path(ribbon([(x - 90, 560, 50), (x - 40 * s, 400, 46), (500 + s * 30, 230, 40), (500, 170, 36)]), lt(c, 0.2))
            p.path(ribbon([(x + 90, 560, 50), (x + 70 * s, 380, 46), (500 + s * 60, 220, 40), (500, 170, 36)]), dk(c, 0.08))
        turn = f'translate(0,{s*16}) rotate({-s*9} {x} 600)'
        with relief(p, 130, 0.5, 0.45), p.group(tf=turn):
            p.path(smooth([(x, 400), (x + 110, 450), (x + 136, 600), (x + 120, 800), (x + 66, 950), (x, 968), (x - 66, 950), (x - 120, 800), (x - 136, 600), (x - 110, 450)], True), c)
        with p.group(tf=turn):
            inside = smooth([(x, 432), (x + 80, 480), (x + 94, 600), (x + 66, 730), (x, 770), (x - 66, 730), (x - 94, 600), (x - 80, 480)], True)
            p.path(inside, p.lin((0, '#e9d3bc'), (1, '#8f5f58')))
            p.line(inside, dk(c, 0.2), 12)
            for k in (-2, -1, 0, 1, 2):
                p.path(ribbon([(x + k * 22, 780, 2), (x + k * 24, 820, 10), (x + k * 14, 870, 2)]), dk(c, 0.5), 'opacity=".45"')
            soft(p, oval(x, 930, 50, 26), '#f3e3d0', 0.8, 4)
    with relief(p, 50, 0.45, 0.4):
        for s in (-1, 1):
            p.path(smooth([(500, 160), (500 + s * 110, 50), (500 + s * 220, 60), (500 + s * 200, 170), (500 + s * 90, 200)], True), lt(c, 0.14))
            p.path(ribbon([(500, 170, 30), (500 + s * 50, 260, 44), (500 + s * 34, 370, 46)]), c)
        p.path(oval(500, 160, 44, 42), lt(c, 0.1))


@painted
def chipmunk(p):
    """has found the nuts that somebody hid for winter"""
    c, dark = '#b98a62', '#5c4238'
    with relief(p, 130, 0.5, 0.4):
        fur(p, [(640, 880, 0), (760, 860, 0), (830, 740, 10), (800, 560, 10), (790, 380, 14), (860, 240, 20), (934, 270, 24), (954, 420, 24), (944, 640, 24), (920, 820, 20), (820, 940, 14), (680, 950, 4)], dk(c, 0.22), (760, 900),
            [(ribbon([(700, 900, 20), (880, 800, 44), (890, 560, 44), (890, 330, 40)]), '#d9b48a', 10)], 90)  # fmt: skip
    stripes = [(ribbon([(430 + x, 380 + y, 10), (620 + x, 500 + y, w), (700 + x, 720 + y, w), (640 + x, 900 + y, 10)]), tone, 4) for x, y, w, tone in ((0, 0, 96, dark), (0, 0, 44, CREAM), (-80, 90, 34, dark))]
    with relief(p, 260, 0.5, 0.4):
        body = fur(p, [(320, 480, 0), (500, 420, 0), (660, 500, 4), (760, 680, 8), (750, 860, 8), (660, 945, 0), (380, 950, 0), (270, 860, 8), (260, 680, 8)], c, (440, 300), [(oval(310, 740, 100, 190), CREAM, 24), *stripes])
    shade(p, body, 380, 500, 200, 70)
    leg(p, [(560, 790, 210), (480, 880, 130), (390, 920, 76)], c, n=3)
    with p.group(tf='translate(340,330) rotate(-4)'):
        for x, y in ((-70, -166), (140, -170)):
            with relief(p, 60, 0.5, 0.45):
                p.path(oval(x, y, 52, 66), c)
            p.path(oval(x, y + 8, 28, 40), '#d8a898', 'filter="url(#b4)"')
        with relief(p, 240, 0.5, 0.45):
            fur(p, [(30, -180, 0), (150, -140, 0), (220, -20, 4), (240, 110, 12), (150, 190, 8), (0, 200, 0), (-150, 180, 8), (-230, 90, 10), (-190, -30, 0), (-100, -150, 0)], c, (-20, 0),
                [(oval(-10, 170, 190, 90), CREAM, 10), (ribbon([(30, -190, 40), (10, -90, 34), (-10, 20, 8)]), dark, 4)])  # fmt: skip
            for s in (-1, 1):
                p.path(ribbon([(s * 40 - 4, -50, 8), (s * 110, -46, 34), (s * 200 + 4, 50, 6)]), CREAM, 'filter="url(#b4)"')
        for x in (-104, 108):
            eye(p, x, -8, 34, '#5a3a2c')
        nose(p, -8, 62, 26, '#7a4c44')
        p.line('M-8 80V96Q-32 118 -54 106M-8 96Q18 118 42 106', dark, 8, 0.85)
    with relief(p, 90, 0.5, 0.45):
        p.path(smooth([(270, 640), (330, 610), (390, 640), (392, 720), (330, 780), (268, 720)], True), '#a8693f')
        p.path(smooth([(254, 650), (330, 586), (406, 650), (330, 676)], True), '#7a5440')
    for pts in ([(210, 600, 80), (190, 690, 66), (262, 710, 52)], [(470, 600, 90), (480, 700, 70), (400, 712, 52)]):
        leg(p, pts, c, n=0, fade=0.5, size=70)


@painted
def black_cat(p):
    """with one white sock; it brings luck"""
    c = '#55505a'
    with relief(p, 80, 0.5, 0.5, glow='#b9bccb'):
        bar(p, [(740, 520, 90), (850, 420, 74), (880, 260, 66), (800, 130, 62), (700, 150, 54), (710, 220, 44)], c)
        bar(p, [(680, 620, 140), (690, 780, 84), (640, 920, 78)], dk(c, 0.2))
        bar(p, [(470, 640, 110), (500, 780, 74), (500, 920, 74)], dk(c, 0.2))
    with relief(p, 260, 0.5, 0.45, glow='#b9bccb'):
        body = fur(p, [(290, 480, 0), (440, 440, 0), (600, 470, 0), (740, 440, 4), (830, 540, 6), (820, 690, 6), (700, 740, 8), (540, 720, 10), (380, 740, 6), (270, 660, 6)], c, (360, 400))
    shade(p, body, 340, 520, 210, 90, '#1c1420')
    leg(p, [(760, 590, 170), (800, 770, 90), (790, 915, 80)], c, n=2)
    leg(p, [(350, 600, 150), (290, 740, 82), (180, 800, 72)], c, CREAM, n=2, fade=0.5)
    with p.group(tf='translate(300,320) rotate(-5)'):
        pointed_ear(p, (40, -130), (176, -280), (210, -20), c, '#a87c7c')
        pointed_ear(p, (-210, -20), (-176, -280), (-40, -130), c, '#a87c7c')
        with relief(p, 250, 0.5, 0.5, glow='#b9bccb'):
            fur(p, [(0, -150, 0), (120, -130, 0), (210, -30, 0), (240, 90, 16), (160, 170, 12), (0, 194, 0), (-160, 170, 12), (-240, 90, 16), (-210, -30, 0), (-120, -130, 0)], c, (0, 0))
        for x in (-98, 98):
            eye(p, x, 4, 46, '#e0b040', 0.9)
        nose(p, 0, 84, 22, '#b98080')
        p.line('M0 98V114Q-30 140 -56 122M0 114Q30 140 56 122', '#231a24', 9, 0.85)
        for s in (-1, 1):
            for k in (-1, 0, 1):
                p.path(ribbon([(s * 90, 100 + k * 14, 6), (s * 190, 90 + k * 34, 6), (s * 290, 100 + k * 50, 1)]), '#d8d4d2', 'opacity=".75"')


@painted
def flashlight(p):
    """with a plaster where it once fell down the ladder"""
    turn, c = 'rotate(-45 500 500)', TEAL
    with relief(p, 120, 0.6, 0.5), p.group(tf=turn):
        p.path(mirrored(((0, 60), (190, 70), (204, 150), (180, 250), (118, 350), (0, 356))), c)
        p.path(box(384, 340, 232, 780, 60), c)
        for y in (330, 1010):
            p.path(box(374, y, 252, 54, 20), BRASS)
    with p.group(tf=turn):
        for k in range(5):
            p.line(f'M{420+k*40} 770V980', dk(c, 0.45), 15, 0.6)
        p.path(oval(500, 74, 206, 78), polished(p))
        p.path(oval(500, 70, 176, 60), p.rad((0, '#fff3c8'), (0.5, '#f3d58a'), (1, '#b98e48')))
        p.path(oval(500, 74, 44, 20), '#fff6dc')
        p.path(box(452, 450, 96, 190, 44), dk(c, 0.55))
        with relief(p, 40):
            p.path(box(464, 470, 72, 90, 34), RED)
        for a in (20, 110):
            p.path(box(-86, -22, 172, 44, 20), '#dcb794', f'transform="translate(500,706) rotate({a})"')


@painted
def megaphone(p):
    """for calling the children to supper"""
    turn = 'translate(40,56) scale(.93) rotate(17 500 470)'
    with relief(p, 40, 0.55, 0.5):
        p.line('M486 640L500 800Q504 836 540 836H660Q694 836 692 800L690 660', '#8fa9a6', 54)
    with relief(p, 240, 0.6, 0.45), p.group(tf=turn):
        p.path('M130 90Q500 340 880 360Q930 460 880 570Q500 610 130 850Z', RED)
        p.path('M470 272Q560 306 640 322Q670 460 640 606Q560 622 470 656Q520 460 470 272Z', CREAM)
    with relief(p, 60, 0.55, 0.5), p.group(tf=turn):
        p.path('M866 330Q960 320 990 350Q1010 470 990 580Q950 610 866 598Q900 470 866 330Z', BRASS)
        p.path(oval(136, 470, 126, 396), '#8fa9a6')
    with p.group(tf=turn):
        mouth = oval(136, 470, 92, 350)
        p.path(mouth, p.lin((0, dk(TEAL, 0.5)), (1, lt(TEAL, 0.2))))
        with p.group(clip=mouth):
            soft(p, oval(196, 440, 70, 150), INK, 0.6, 24)
        p.path(poly([(574 + q * math.sin(k * math.pi / 5), 464 - q * math.cos(k * math.pi / 5)) for k, q in enumerate((62, 28) * 5)]), TEAL)
        worn(p, lt(IRON, 0.2), (360, 330, 14), (330, 650, 12), (776, 530, 12), (420, 590, 9))


@painted
def boxing_glove(p):
    """has lost every fight but one"""
    c = RED
    with relief(p, 110, 0.55, 0.45):
        p.path(smooth([(300, 740), (500, 710), (690, 740), (700, 850), (690, 950), (500, 972), (300, 950), (290, 850)], True), '#dccdb0')
    with relief(p, 300, 0.6, 0.4):
        p.path(smooth([(300, 760), (250, 620), (200, 420), (210, 200), (310, 70), (500, 28), (680, 70), (770, 190), (770, 420), (720, 600), (690, 760), (500, 786)], True), c)
    with relief(p, 120, 0.6, 0.4):
        p.path(smooth([(690, 220), (780, 190), (850, 270), (850, 430), (790, 560), (690, 620), (640, 540), (690, 420)], True), lt(c, 0.05))
    for d in ('M250 380Q440 440 640 370', 'M290 600Q440 640 600 590'):
        p.line(d, dk(c, 0.5), 12, 0.6)
    for x, y, w in ((300, 150, 30), (360, 110, 22), (560, 100, 26)):  # where it met something
        soft(p, oval(x, y, w * 1.6, w), lt(c, 0.5), 0.35, 4)
    for k in range(4):
        y = 640 + k * 80
        p.line(f'M430 {y}L560 {y+60}M560 {y}L430 {y+60}', dk(c, 0.6), 22, 0.4, 'transform="translate(4,8)"')
        p.line(f'M430 {y}L560 {y+60}M560 {y}L430 {y+60}', CREAM, 20)
    with relief(p, 26):
        p.line('M500 930Q420 900 400 950M500 930Q590 890 604 946', CREAM, 20)
    with p.group(tf='translate(420,270) rotate(-14)'):
        p.path(box(-76, -58, 152, 116, 14), OCHRE)
        seam(p, box(-62, -44, 124, 88, 8), dk(RED, 0.3), 8)


@painted
def socks(p):
    """grandfather darned them, as well as he could"""
    c, blue = '#d6dcd2', '#6f95ac'
    for x, y, turn in ((0, 0, 4), (390, 120, -5)):
        d = f'M{x+230} {y+40}H{x+470}L{x+476} {y+520}Q{x+480} {y+620} {x+400} {y+690}L{x+250} {y+800}Q{x+120} {y+880} {x+66} {y+780}Q{x+20} {y+690} {x+120} {y+610}L{x+230} {y+500}Z'
        with relief(p, 130, 0.5, 0.45), p.group(tf=f'rotate({turn} {x+300} {y+400})'):
            p.path(d, c)
            with p.group(clip=d):
                p.path(oval(x + 60, y + 800, 170, 150), blue)
                p.path(oval(x + 490, y + 610, 120, 130), blue)
                for v in (170, 240):
                    p.path(box(x + 200, y + v, 300, 34), RED)
        with p.group(tf=f'rotate({turn} {x+300} {y+400})'), p.group(clip=d):
            for k in range(9):
                p.line(f'M{x+240+k*28} {y+40}v100', dk(c, 0.5), 8, 0.45)
            soft(p, ribbon([(x + 300, y + 540, 6), (x + 380, y + 580, 24), (x + 440, y + 560, 6)]), SHADE, 0.22, 10)
            p.texture(d, 'cloth', 0.3)
    with p.group(tf='translate(160,720) rotate(-30)'):
        for k in range(-4, 5):
            w = 58 - k * k * 1.6
            p.line(f'M{k*13} {-w}V{w}M{-w} {k*13}H{w}', (OCHRE, dk(OCHRE, 0.3))[k % 2], 6)


@painted
def sled(p):
    """one slat comes from somebody's bed"""

    def at(u, v, h):
        return 145 + u * 520 + v * 262, 690 - u * 338 + v * 156 - h

    for v in (0, 1):
        path = curve([at(u, v, h) for u, h in ((0.1, 250), (-0.12, 262), (-0.2, 160), (-0.08, 30), (0.1, 0), (0.5, 0), (1.06, 0))])
        for u in (0.25, 0.85):
            p.line(poly((at(u, v, 0), at(u, v, 170)), False), dk(RED, 0.3), 38)
        with relief(p, 50, 0.55, 0.45):
            p.line(poly(path, False), RED, 46)
        if not v:
            for u in (0.25, 0.85):
                p.line(poly((at(u, 0, 150), at(u, 1, 150)), False), dk(PINE, 0.45), 44)
    for k in range(5):
        c = '#7fa0a4' if k == 3 else lt(PINE, 0.08 * (k % 2))
        d = poly([at(u, v, 190) for u, v in ((-0.02, k * 0.215 - 0.02), (1.04, k * 0.215 - 0.02), (1.04, k * 0.215 + 0.16), (-0.02, k * 0.215 + 0.16))])
        p.path(d, dk(c, 0.5), 'transform="translate(0,20)"')
        with relief(p, 40, 0.45, 0.5):
            p.path(d, c)
        with p.group(clip=d):
            for j in range(4):
                a, b = at(-0.1, k * 0.215 + j * 0.045, 190), at(1.1, k * 0.215 + j * 0.045 + 0.02, 190)
                p.line(poly((a, b), False), dk(c, 0.4), 4, 0.5)
        rivets(p, *(at(u, k * 0.215 + 0.07, 190) for u in (0.22, 0.84)), r=10)
    (x, y), (u, v) = at(-0.16, 0, 220), at(-0.16, 1, 220)
    p.line(f'M{x:.0f} {y:.0f}C{x} {y+260} {u-140} {v+190} {u:.0f} {v:.0f}', dk(CREAM, 0.5), 22)
    p.line(f'M{x:.0f} {y:.0f}C{x} {y+260} {u-140} {v+190} {u:.0f} {v:.0f}', CREAM, 15, 1, 'stroke-dasharray="16 8"')


@painted
def military_helmet(p):
    """the war is over; the daisy has stayed"""
    c, strap = '#74825a', '#96704f'
    for d in ('M300 620Q420 900 600 930Q760 900 800 560', ):
        with relief(p, 46, 0.5, 0.45):
            p.line(d, strap, 54)
    with relief(p, 40):
        p.path(box(548, 880, 110, 96, 14) + box(572, 904, 62, 48, 6), BRASS, 'fill-rule="evenodd"')
    p.path(smooth([(70, 660), (300, 560), (600, 500), (940, 470), (760, 600), (460, 700), (180, 730)], True), dk(c, 0.62))
    shell = smooth([(36, 690), (90, 600), (100, 420), (190, 210), (380, 80), (590, 60), (780, 170), (880, 330), (966, 450), (940, 500), (780, 530), (560, 580), (340, 650), (150, 716)], True)
    with relief(p, 300, 0.6, 0.4):
        p.path(shell, c)
    p.texture(shell, 'rough', 0.25)
    with p.group(clip=shell):
        p.line('M30 650Q500 560 960 420', dk(c, 0.45), 14, 0.7)
        soft(p, oval(690, 250, 70, 50), SHADE, 0.3, 10)
        soft(p, oval(710, 276, 60, 36), lt(c, 0.5), 0.4, 10)
    p.line('M120 560Q460 470 860 330', dk(c, 0.4), 40)
    p.line('M120 552Q460 462 860 322', mix(c, strap, 0.6), 30)
    p.line('M420 500Q400 400 350 330', '#5d7a44', 16)
    p.path(leaf(404, 440, 90, -0.4, 0.3), '#6f8f4c')
    flower(p, 346, 316, 96, '#f3ead8', OCHRE, 11, 1)
    worn(p, lt(IRON, 0.1), (500, 130, 13), (220, 300, 11), (620, 420, 10), (840, 480, 12))


@painted
def trident_emblem(p):
    """from the gate of a house by the sea"""
    c = '#dcac50'
    with relief(p, 100, 0.55, 0.5):
        p.path(ribbon([(500, 800, 100), (500, 500, 88), (500, 200, 70)]), c)
        for s in (-1, 1):
            p.path(ribbon([(500, 760, 124), (500 + s * 190, 740, 124), (500 + s * 326, 590, 116), (500 + s * 336, 400, 90), (500 + s * 330, 230, 66)]), c)
            p.path(smooth([(500 + s * 330, 60), (500 + s * 376, 200), (500 + s * 436, 300), (500 + s * 340, 270), (500 + s * 246, 290), (500 + s * 290, 190)], True), c)
        p.path(smooth([(500, 26), (550, 170), (610, 280), (500, 240), (390, 280), (450, 170)], True), c)
        p.path(smooth([(430, 800), (570, 800), (590, 960), (500, 974), (410, 960)], True), c)
    with relief(p, 50, 0.5, 0.5):
        p.path(box(400, 800, 200, 54, 24) + box(410, 900, 180, 40, 18), lt(c, 0.15))
        p.path(oval(500, 690, 92, 92), lt(c, 0.1))
    for k in range(-3, 4):  # a shell
        p.path(ribbon([(500, 744, 6), (500 + k * 16, 690, 14), (500 + k * 22, 640 + k * k * 4, 10)]), dk(c, 0.5 if k % 2 else 0.2))
    for x, y, w in ((170, 540, 18), (250, 690, 24), (790, 650, 26), (504, 420, 20), (560, 870, 18), (836, 380, 16)):  # the salt has left its green
        soft(p, oval(x, y, w, w * 1.5), '#7fa596', 0.7, 4)


@painted
def maracas(p):
    """gourds that somebody painted on a hot afternoon"""
    for x, y, turn, c in ((270, 260, -16, '#8fa058'), (690, 330, 20, '#b9663f')):
        with relief(p, 60, 0.5, 0.5), p.group(tf=f'translate({x},{y}) rotate({turn})'):
            p.path(ribbon([(0, 200, 70), (0, 400, 56), (0, 600, 88)]) + oval(0, 596, 46, 46), PINE)
        gourd = smooth([(0, -230), (150, -180), (204, -20), (140, 150), (60, 250), (-60, 250), (-140, 150), (-204, -20), (-150, -180)], True)
        with relief(p, 250, 0.55, 0.4), p.group(tf=f'translate({x},{y}) rotate({turn})'):
            p.path(gourd, c)
            with p.group(clip=gourd):
                p.path('M-260 -90Q0 -20 260 -90V70Q0 140 -260 70Z', OCHRE)
                p.line('M-260 -100Q0 -30 260 -100M-260 80Q0 150 260 80', CREAM, 18)
        with p.group(tf=f'translate({x},{y}) rotate({turn})'):
            for u, v in ((-120, 8), (0, 28), (120, 8)):
                flower(p, u, v, 50, RED, CREAM, 6, 1)
            for k in range(-3, 4):
                p.path(oval(k * 42, -146 + 12 - k * k * 2, 11, 11), CREAM)
            for k in range(4):
                p.line(f'M-38 {244+k*22}Q0 {262+k*22} 38 {244+k*22}', (RED, CREAM)[k % 2], 20)


@painted
def ladder(p):
    """one rung is tied on; mind it"""
    c = '#ddb47e'
    for k in range(5):
        y, w = 130 + k * 178, 190 + k * 11
        with relief(p, 50, 0.55, 0.5):
            p.path(box(500 - w, y, 2 * w, 56, 22), lt(c, 0.1), 'transform="rotate(5 500 500)"' if k == 2 else '')
        soft(p, oval(500, y + 12, w * 0.4, 10), lt(c, 0.7), 0.6, 4)
    for s in (-1, 1):
        carved(p, poly([(500 + s * u, v) for u, v in ((176, 30), (250, 30), (296, 968), (214, 968))]), c, 60)
    for x, y in ((285, 500), (728, 540)):
        for k in range(4):
            p.line(f'M{x-56} {y-26+k*22}L{x+56} {y-40+k*22}', dk(CREAM, 0.5), 20)
            p.line(f'M{x-56} {y-30+k*22}L{x+56} {y-44+k*22}', CREAM, 13)
    for x, y, t in ((262, 300, TEAL), (270, 340, TEAL), (752, 760, CREAM), (460, 676, TEAL), (500, 690, TEAL), (740, 210, CREAM)):
        p.path(oval(x, y, 17, 13), t, 'opacity=".85"')


@painted
def mirror(p):
    """whose photograph is that?"""
    with relief(p, 90, 0.55, 0.5):
        p.path(oval(500, 530, 346, 440), '#b98558')
        p.path(smooth([(340, 130), (400, 60), (460, 80), (500, 26), (540, 80), (600, 60), (660, 130), (500, 160)], True), '#b98558')
    p.texture(oval(500, 530, 340, 434), 'grainV', 0.35)
    p.line(oval(500, 530, 300, 394), dk('#b98558', 0.5), 10, 0.6)
    for s in (-1, 1):
        p.path(ribbon([(500 + s * 20, 110, 4), (500 + s * 80, 110, 14), (500 + s * 110, 84, 4)]), dk('#b98558', 0.5), 'opacity=".7"')
    glass = oval(500, 530, 272, 366)
    p.path(oval(500, 530, 284, 378), dk('#b98558', 0.6))
    p.path(glass, p.lin((0, '#b9d3d8'), (0.5, '#a3c0c8'), (1, '#dbe3d6'), to=(0.5, 1)))
    with p.group(clip=glass):
        for x, w in ((330, 90), (470, 34), (640, 120)):
            p.path(poly(((x + 200, 100), (x + 200 + w, 100), (x - 200 + w, 960), (x - 200, 960))), '#f4f1e2', 'opacity=".4" filter="url(#b4)"')
        for x, y, w in ((260, 760, 46), (300, 830, 40), (730, 300, 36)):  # it has gone blind there
            soft(p, oval(x, y, w, w), '#8a7a68', 0.45, 10)
    with relief(p, 24, 0.4, 0.4), p.group(tf='translate(690,780) rotate(14)'):
        p.path(box(-110, -130, 220, 250, 6), CREAM)
    with p.group(tf='translate(690,780) rotate(14)'):
        p.path(box(-90, -110, 180, 180), p.lin((0, '#c9a983'), (1, '#9a7858')))
        p.path('M-64 70Q-60 10 0 6Q60 10 64 70Z', '#5c4438')
        p.path(oval(0, -30, 38, 44), '#e6cba4')
        p.path('M-50 -52Q0 -70 50 -52L30 -66Q26 -100 0 -98T-30 -66Z', '#5c4438')
        p.line('M-14 -12Q0 -2 14 -12', '#7a5240', 6)


@painted
def telephone_receiver(p):
    """of the old kind, as heavy as a hammer"""
    c, turn = '#5c5560', 'translate(430,560) rotate(-135)'
    cord = smooth([(800 - k * 5.2 + 36 * math.sin(k * 0.7), 925 + 30 * math.cos(k * 0.7)) for k in range(74)])
    p.line(cord, dk(c, 0.4), 20)
    p.line(cord, lt(c, 0.3), 7, 0.7)
    with relief(p, 130, 0.5, 0.5, glow='#d0cad0'), p.group(tf=turn):
        p.path(ribbon([(-400, 10, 140), (-250, -90, 156), (0, -130, 166), (250, -90, 156), (400, 10, 140)]), c)
        for x in (-400, 400):
            p.path(f'M{x-90} -70Q{x} -120 {x+90} -70L{x+128} 90Q{x} 150 {x-128} 90Z', c)
    with p.group(tf=turn):
        for x in (-400, 400):
            p.path(oval(x, 96, 132, 52), polished(p))
            p.path(oval(x, 104, 112, 40), dk(c, 0.4))
            for u, v in ((-66, 0), (-24, -15), (-24, 15), (24, -15), (24, 15), (66, 0)):
                p.path(oval(x + u, 104 + v, 12, 7), lt(c, 0.5))
        p.line('M-150 -96Q0 -128 150 -96', lt(c, 0.3), 8, 0.6)


@painted
def lipstick(p):
    """grandmother's, for the opera"""
    case = '#5f5a6c'
    stick = 'M366 526V250Q366 90 470 40Q560 10 634 220V526Q500 556 366 526Z'
    brass = p.lin((0, dk(BRASS, 0.3)), (0.25, lt(BRASS, 0.5)), (0.55, BRASS), (1, dk(BRASS, 0.45)), to=(1, 0))
    with relief(p, 60):
        p.path('M226 690Q500 600 774 690V930Q500 1010 226 930Z', case)
    p.path(oval(500, 692, 262, 38), lt(case, 0.16))
    with relief(p, 60):
        p.path('M330 520Q500 470 670 520V700Q500 752 330 700Z', brass)
    p.path(oval(500, 521, 160, 24), dk(BRASS, 0.5))
    with relief(p, 170, 0.55, 0.45):
        p.path(stick, RED)
    p.path('M380 250Q384 110 470 64Q550 40 612 220Q560 330 470 320Q390 310 380 250Z', p.lin((0, lt(RED, 0.34)), (1, lt(RED, 0.1))))
    for y in (580, 640):
        p.line(f'M334 {y}Q500 {y+46} 666 {y}', dk(BRASS, 0.5), 10, 0.6)
    p.line('M230 730Q500 800 770 730M230 900Q500 976 770 900', BRASS, 16)
    for k in range(-2, 3):  # engraved
        p.path(leaf(500 + k * 84, 880 - k * k * 7, 90, -1.57 + k * 0.2, 0.3), BRASS)


@painted
def joker(p):
    """its corner is bent, so that the owner knows it"""
    turn = 'rotate(4 500 500)'
    card = 'M176 60Q176 36 200 36H800Q824 36 824 60V830L700 964H200Q176 964 176 940Z'
    with relief(p, 50, 0.45, 0.4), p.group(tf=turn):
        p.path(card, '#ece0c6')
    with p.group(tf=turn):
        p.path('M700 964Q730 880 700 850Q780 860 824 830Z', p.lin((0, '#b8a888'), (1, '#8f6f68')))
        p.line('M224 84H776V800L680 910H224Z', ROSE, 9, 0.7)
        for x, y in ((276, 150), (276, 210)):
            p.path(poly([(x + q * math.sin(k * math.pi / 5), y - q * math.cos(k * math.pi / 5)) for k, q in enumerate((36, 16) * 5)]), (RED, TEAL)[y > 200])
        with relief(p, 70, 0.45, 0.4):
            for d, c in (([(430, 440, 150), (350, 300, 120), (250, 330, 70), (216, 430, 20)], TEAL), ([(570, 440, 150), (650, 300, 120), (750, 330, 70), (784, 430, 20)], OCHRE), ([(500, 440, 190), (500, 300, 140), (520, 190, 60), (560, 130, 16)], RED)):
                p.path(ribbon(d), c)
            p.path(smooth([(360, 430), (500, 400), (640, 430), (630, 580), (500, 690), (370, 580)], True), '#e6c3a0')
        with relief(p, 50, 0.45, 0.4):
            for k in range(-3, 4):
                x, y = 500 + k * 62, 740 - k * k * 10
                p.path(poly(((500 + k * 36, 640 - k * k * 5), (x - 44, y - 20), (x, y + 66), (x + 44, y - 20))), (TEAL, RED, OCHRE)[k % 3])
        for x, y in ((216, 440), (784, 440), (566, 126), *((500 + k * 62, 816 - k * k * 10) for k in range(-3, 4))):
            ball(p, x, y, 24 if y < 500 else 17, BRASS)
        p.line('M420 520Q440 490 464 520M536 520Q560 490 580 520', INK, 14)
        p.path('M420 580Q500 610 580 580Q550 650 500 652Q450 650 420 580Z', dk(RED, 0.15))
        for x in (406, 594):
            soft(p, oval(x, 566, 30, 24), RED, 0.5, 4)


@painted
def american_football(p):
    """signed by the whole class"""
    c, turn = '#9c4f3a', 'rotate(-43 500 500)'
    edge = [(math.cos(k * math.pi / 30), math.sin(k * math.pi / 30) ** 1.45) for k in range(31)]
    d = poly([(500 + 535 * u, 500 - 300 * v) for u, v in edge] + [(500 + 535 * u, 500 + 300 * v) for u, v in edge[::-1]])
    with relief(p, 330, 0.6, 0.45), p.group(tf=turn):
        p.path(d, c)
        with p.group(clip=d):
            for x, u in ((190, 130), (810, 870)):
                p.line(f'M{x} 150Q{u} 500 {x} 850', CREAM, 66)
    with p.group(tf=turn):
        p.line('M30 476Q500 350 970 476', dk(c, 0.5), 10, 0.6)
        p.line('M320 396Q500 372 680 396', CREAM, 24)
        for k in range(7):
            x = 332 + k * 56
            p.line(f'M{x} {352-(3-abs(k-3))*4}V{440-(3-abs(k-3))*4}', dk(c, 0.6), 24, 0.5, 'transform="translate(5,6)"')
            p.line(f'M{x} {352-(3-abs(k-3))*4}V{440-(3-abs(k-3))*4}', lt(CREAM, 0.3), 22)
        for x, y in ((270, 560), (450, 610), (620, 540), (340, 690), (540, 710)):
            p.line(smooth([(x + k * 13, y - k * 3 + (-1) ** k * p.r.uniform(2, 24)) for k in range(9)]), CREAM, 7, 0.7)
    p.texture(oval(500, 500, 290, 290), 'rough', 0.16)


@painted
def test_tube(p):
    """nobody knows any more what it was for"""
    turn = 'rotate(45 500 500)'
    glass = 'M390 20H610V960Q600 1080 500 1084Q400 1080 390 960Z'
    with relief(p, 120, 0.45, 0.5, shade='#29505a'), p.group(tf=turn):
        p.path(glass, '#c3d6d2')
        with p.group(clip=glass):
            p.path(poly(((300, 430), (700, 200), (700, 1100), (300, 1100))), '#5fa08c')
    with p.group(tf=turn):
        with p.group(clip=glass):
            p.line('M390 379L610 251', '#bfe0c6', 20, 0.9)
            for x, y, w in ((460, 470, 22), (540, 560, 30), (470, 660, 18), (530, 410, 16), (550, 760, 20), (470, 900, 24)):
                p.path(oval(x, y, w, w), p.rad((0, '#a9d2ba'), (1, '#d5ead2'), at=(0.6, 0.6, 0.6)), 'opacity=".8"')
            p.line('M424 120V930', '#f4f3e4', 22, 0.5, 'filter="url(#b4)"')
        with relief(p, 50):
            p.path(box(366, 6, 268, 50, 24), '#a9c2c0')
            p.path(poly(((404, -70), (596, -70), (580, 30), (420, 30))), PINE)
        p.path(box(392, 600, 216, 190, 8), p.lin((0, dk(CREAM, 0.2)), (0.3, CREAM), (1, dk(CREAM, 0.25)), to=(1, 0)))
        p.line('M430 650H570M430 700Q450 670 470 700T510 700T550 690', INK, 12, 0.7)
        p.line('M440 750H520', RED, 14, 0.8)


@painted
def alembic(p):
    """for making gold, or at least lavender water"""
    violet = '#9a7fa6'
    for x, u in ((250, 150), (500, 500), (730, 830)):
        p.line(f'M{x} 640L{u} 950', dk(IRON, 0.35), 40)
        p.line(f'M{x-7} 640L{u-7} 950', lt(IRON, 0.3), 10, 0.7)
    d = 'M490 40C620 40 720 90 800 170L950 250Q990 290 960 350Q930 390 890 370L770 340C800 420 800 500 760 570C710 680 610 740 480 740C300 740 150 600 150 400C150 190 300 40 490 40Z'
    with relief(p, 300, 0.4, 0.5, shade='#3a5468'):
        p.path(d, '#b9d0d2')
        with p.group(clip=d):
            p.path(box(100, 400, 720, 400), violet)
    with p.group(clip=d):
        p.path(oval(480, 402, 322, 44), lt(violet, 0.35))
        for x, y, w in ((380, 560, 26), (470, 500, 18), (540, 610, 30), (440, 650, 18), (610, 510, 20)):
            p.path(oval(x, y, w, w), lt(violet, 0.45), 'opacity=".7"')
        soft(p, ribbon([(210, 380, 8), (250, 230, 46), (380, 120, 8)]), '#f6f4e8', 0.7, 10)
        for x, y in ((640, 190), (700, 260), (840, 300)):
            p.path(oval(x, y, 11, 16), '#eef0e4', 'opacity=".8"')
    with relief(p, 50, 0.55, 0.5):
        p.line('M166 560Q480 720 790 560', BRASS, 44)
        p.path(ribbon([(930, 240, 40), (974, 300, 46), (940, 370, 40)]), BRASS)
    rivets(p, (230, 592), (480, 638), (726, 592), r=12)
    for k in range(5):  # lavender, tied to it
        x, y = 250 + k * 22, 760 + abs(k - 2) * 10
        p.line(f'M290 640L{x} {y}', '#6f8f5c', 8)
        for j in range(4):
            p.path(oval(x + (x - 290) * j * 0.1, y + j * 22, 15, 13), mix(violet, '#6a5a8f', j % 2 * 0.6))


@painted
def fax_machine(p):
    """the last message was a child's drawing"""
    c = '#68626e'
    paper = poly(((330, 40), (770, 24), (780, 420), (330, 420)))
    with relief(p, 40, 0.4, 0.3):
        p.path(paper, CREAM)
    p.path(oval(670, 116, 44, 44), OCHRE)
    for k in range(8):
        a = k * math.pi / 4
        p.line(f'M{670+60*math.cos(a):.0f} {116+60*math.sin(a):.0f}l{24*math.cos(a):.0f} {24*math.sin(a):.0f}', OCHRE, 11)
    p.line('M400 300V190H530V300M380 200L465 110L550 200M440 300V240H486V300', RED, 13)
    p.line('M350 306Q480 290 760 310', '#6f8f5c', 15)
    with relief(p, 130, 0.55, 0.5, glow='#d0cad0'):
        p.path('M120 400Q130 340 190 340H850Q900 340 910 400L980 850Q984 960 900 960H100Q20 960 24 850Z', c)
    p.path(box(300, 346, 520, 34, 14), dk(c, 0.6))
    p.path(box(400, 430, 350, 96, 14), dk(c, 0.5))
    p.path(box(416, 444, 318, 68, 8), '#a9b886')
    p.line('M440 480h90m24 0h40m24 0h70', INK, 14, 0.7)
    for k in range(12):
        x, y = 426 + k % 3 * 92 + k // 3 * 3, 566 + k // 3 * 74
        with relief(p, 24):
            p.path(box(x, y, 72, 52, 14), CREAM)
    for k, t in enumerate((TEAL, OCHRE, RED)):
        with relief(p, 30):
            p.path(box(740 + k * 8, 566 + k * 98, 130, 68, 20), t)
    p.path(box(110, 876, 770, 34, 14), dk(c, 0.55))
    with relief(p, 110, 0.55, 0.5, glow='#d0cad0'):
        p.path(ribbon([(230, 440, 130), (180, 600, 104), (160, 760, 130)]), dk(c, 0.42))
        p.path(box(120, 390, 210, 120, 50) + box(50, 720, 220, 120, 50), dk(c, 0.42))
    cord = smooth([(150 + k * 3.2 + 24 * math.sin(k * 0.7), 880 + k * 0.6 + 24 * math.cos(k * 0.7)) for k in range(60)])
    p.line(cord, dk(c, 0.55), 16)
    p.line(cord, lt(c, 0.3), 5, 0.7)
