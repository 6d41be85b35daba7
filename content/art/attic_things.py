"""What a family has carried up to its attic: instruments, costumes, toys, and what was once the latest machine."""
from baking.own import painted
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from gadgets import BRASS, CREAM, INK, IRON, OCHRE, PINE, RED, TEAL, TIN, ball, chest, dial, polished, rivets, tin, worn

STEEL, ROSE, AMBER, LEATHER = '#b9c6c8', '#c98a80', '#c87c48', '#7a5240'


def mirrored(*half):
    """a closed curve through points at both sides of x = 500"""
    return smooth([(500 + u, y) for u, y in half] + [(500 - u, y) for u, y in half[::-1] if u], True)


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
    carved(p, ribbon([(240, 930, 150), (420, 730, 124), (640, 450, 96), (850, 170, 64)]), c, 110, 'H')
    p.line('M300 880Q560 590 800 264', dk(c, 0.45), 8, 0.6)
    neck = ribbon([(200, 150, 60), (270, 80, 84), (390, 110, 90), (520, 210, 86), (660, 210, 84), (770, 110, 96), (852, 130, 90), (860, 200, 50)])
    carved(p, ribbon([(222, 150, 70), (216, 500, 62), (226, 900, 74)]), c, 70)
    for x in (204, 226):
        p.line(f'M{x} 250V800', dk(c, 0.4), 7, 0.6)
    with relief(p, 60, 0.5, 0.6):
        p.path(neck, lt(c, 0.08))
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
        p.path(smooth([(270, 120), (262, 30), (214, 100)], True), c)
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
    for k in range(7):
        x, y = ((390, 176), (490, 320), (590, 386), (700, 428), (800, 426), (880, 370), (920, 270))[k]
        p.line(f'M{x} {y}l{10-k*6} 70', dk(c, 0.4), 24, 0.6)
    with p.group(tf='translate(560,600) rotate(12)'):
        p.path(box(-56, -50, 112, 100, 12), ROSE)
        seam(p, box(-44, -38, 88, 76, 8), width=8)
    ball(p, 300, 220, 36, '#5a4038')
    p.line('M288 208l24 24m0 -24l-24 24', CREAM, 7)
    p.path(oval(86, 244, 11, 9), dk(c, 0.6))


@painted
def skis(p):
    """the boot has stayed in its binding since the last winter on the hill"""
    turn, blue = 'translate(112,128) rotate(-37 450 450) scale(.83)', '#5d84a0'
    for dx, dy, c in ((80, -66, dk(CREAM, 0.16)), (0, 0, CREAM)):
        d = ribbon([(-70 + dx, 600 + dy, 16), (-46 + dx, 670 + dy, 62), (50 + dx, 736 + dy, 78), (220 + dx, 760 + dy, 80), (980 + dx, 760 + dy, 74)])
        with relief(p, 60, 0.55, 0.5), p.group(tf=turn):
            p.path(d, c)
            p.line(f'M{60+dx} {742+dy}Q{130+dx} 764 {220+dx} {762+dy}H{970+dx}', RED, 18)
    boot = smooth([(340, 716), (290, 690), (296, 610), (400, 560), (480, 500), (500, 330), (560, 300), (700, 300), (730, 380), (724, 560), (740, 700), (700, 722), (520, 720)], True)
    with relief(p, 130, 0.55, 0.45), p.group(tf=turn):
        p.path(box(478, 190, 260, 160, 50), RED)
        p.path(boot, blue)
    with p.group(tf=turn):
        for k in range(6):
            p.line(f'M{510+k*42} 210V300', dk(RED, 0.4), 11, 0.6)
        p.line('M300 690Q520 700 734 690', dk(LEATHER, 0.55), 30)
        p.line('M404 566Q470 600 490 690M560 330Q590 520 560 600Q600 640 730 620', dk(blue, 0.5), 9, 0.7)
        for k in range(5):
            x, y = 430 + k * 25, 545 - k * 50 + max(0, k - 3) * 10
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
    worn(p, CREAM, (56, 620, 12), (930, 930, 14), (600, 60, 9))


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


def _heater(k):
    """the shield's outline, k times as large"""
    return f'M500 {500-470*k:.0f}Q{500+200*k:.0f} {500-390*k:.0f} {500+376*k:.0f} {500-380*k:.0f}C{500+400*k:.0f} {500+60*k:.0f} {500+260*k:.0f} {500+340*k:.0f} 500 {500+470*k:.0f}C{500-260*k:.0f} {500+340*k:.0f} {500-400*k:.0f} {500+60*k:.0f} {500-376*k:.0f} {500-380*k:.0f}Q{500-200*k:.0f} {500-390*k:.0f} 500 {500-470*k:.0f}Z'


@painted
def shield(p):
    """of a knight who was never in a hurry"""
    tin(p, _heater(1), STEEL, 90)
    field = _heater(0.8)
    p.path(_heater(0.83), dk(STEEL, 0.5))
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
    body = mirrored((0, 396), (80, 404), (136, 460), (128, 530), (88, 590), (86, 660), (146, 720), (176, 800), (150, 890), (80, 930), (0, 936))
    p.path(body, dk(c, 0.3))
    with p.group(tf='translate(500,668) scale(.92) translate(-500,-668)'):
        p.path(body, c)
        soft(p, oval(500, 660, 70, 300), lt(c, 0.5), 0.5, 24)
        p.texture(body, 'grainV', 0.35)
    for s in (-1, 1):
        p.path(ribbon([(500 + s * 66, 610, 16), (500 + s * 62, 650, 10), (500 + s * 86, 710, 13), (500 + s * 80, 752, 18)]), dk(c, 0.7))
    soft(p, oval(400, 880, 44, 30), CREAM, 0.3, 10)  # a chin has rested here
    p.path(poly(((474, 80), (526, 80), (540, 600), (460, 600))), INK)
    p.path(poly(((460, 780), (540, 780), (522, 920), (478, 920))), INK)
    p.path(box(436, 700, 128, 20, 8), lt(PINE, 0.3))
    for k in range(4):
        p.line(f'M{483+k*11} 60L{473+k*18} 790', CREAM, 5, 0.9)


@painted
def violin(p):
    """its bow has lost some hair"""
    c, turn = '#c0693e', 'rotate(41 500 500) translate(0,-4)'
    with relief(p, 110, 0.55, 0.45), p.group(tf=turn):
        for y in (-10, 34):
            p.path(box(430, y, 140, 22, 10), INK)
        p.path(ribbon([(500, 100, 48), (500, 0, 46), (500, -60, 44), (470, -84, 30), (462, -56, 16)]), dk(c, 0.2))
        _violin(p, c)
    with relief(p, 34, 0.5, 0.5), p.group(tf='translate(390,60) rotate(-30 300 400)'):
        p.line('M300 -20Q326 400 300 812', LEATHER, 26)
        p.path(box(262, 740, 50, 76, 10), INK)
    with p.group(tf='translate(390,60) rotate(-30 300 400)'):
        p.line('M290 -16Q280 300 276 760', CREAM, 15)
        p.line('M276 760Q240 640 250 560T210 470', CREAM, 6)


@painted
def crossed_swords(p):
    """they have hung over a fireplace, and are a little blunt"""
    for s, c in ((-1, ROSE), (1, TEAL)):
        turn = f'translate(500,500) rotate({s*45}) translate(0,{(-14, 0)[s > 0]})'
        blade = poly(((-50, 270), (-54, -480), (0, -610), (54, -480), (50, 270)))
        with p.group(tf=turn):
            p.shadow(blade, 4, 0.35, 4, 4) if s > 0 else None
        with relief(p, 46, 0.5, 0.4), p.group(tf=turn):
            p.path(blade, p.lin((0, '#dde3dc'), (0.5, '#c3d0d0'), (0.5, '#93a9ae'), (1, '#a9babb'), to=(1, 0)))
            p.path('M54 -220l-26 18l26 20Z', dk(STEEL, 0.5))
        with relief(p, 50, 0.5, 0.5), p.group(tf=turn):
            p.path(ribbon([(-180, 232, 50), (-100, 272, 46), (0, 280, 64), (100, 272, 46), (180, 232, 50)]), BRASS)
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
    p.texture(d, 'rough', 0.5)
    with relief(p, 40, 0.5, 0.4):
        p.path(smooth([(240, 150), (340, 50), (520, 20), (640, 50), (600, 110), (540, 100), (500, 170), (430, 110), (380, 180), (320, 140), (270, 200)], True), '#7f8f56')
    for x, y, h in ((560, 60, 60), (470, 40, 44)):
        blades(p, x, y, h, 5, 0.5, ('#5f7a44', '#8a9f58', '#b0b86a'), 0.16)


@painted
def telescope(p):
    """somebody has stuck the first star that he found on it"""
    for u in (290, 510, 700):
        carved(p, ribbon([(500, 420, 60), (u, 950, 40)]), PINE if u != 510 else dk(PINE, 0.2), 46)
        p.line(f'M{u-4} 956v6', dk(IRON, 0.3), 42)
    p.line('M400 700H600', BRASS, 18)
    ball(p, 500, 420, 74, BRASS)
    turn = 'rotate(24 500 300)'
    with relief(p, 130, 0.6, 0.5), p.group(tf=turn):
        p.path(box(830, 244, 130, 104, 20), INK)
        p.path(box(740, 226, 110, 140, 14), BRASS)
        p.path(box(120, 196, 640, 200, 20), '#d9dcd0')
        p.path(box(20, 172, 150, 248, 24), '#5d7f8c')
        p.path(box(560, 186, 36, 220, 10) + box(160, 178, 34, 236, 10), BRASS)
    with p.group(tf=turn):
        p.path(oval(24, 296, 34, 110), p.rad((0, '#c9dcd4'), (1, '#3f5f70'), at=(0.4, 0.3, 0.8)))
        p.path(poly([(380 + q * math.sin(k * math.pi / 5), 290 - q * math.cos(k * math.pi / 5)) for k, q in enumerate((66, 30) * 5)]), OCHRE)
        p.line('M300 130H560', dk(BRASS, 0.25), 44)
        p.line('M300 122H560', lt(BRASS, 0.4), 14, 0.7)
