"""What sounds, and what makes it louder."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import ribbon
from things import painted
from things.materials import (
    ASLANT, BLUE, BRASS, CREAM, GOLD, INK, IRON, OCHRE, PINE, RED, ROSE, STEEL, TEAL, WALNUT, ball, broad_bow, carved, golden, lying, mirrored, polished,
    rivets, shaft, star, stitches, tassel, timber, tin, worn, wrapped,
)

RASPBERRY = '#c9637a'
CLEF = [(0.12, 0.72, 0.1), (-0.5, 0.85, 0.14), (-0.5, 1.65, 0.2), (0.3, 1.95, 0.24), (1.05, 1.3, 0.3), (0.85, 0.2, 0.26), (-0.1, -0.12, 0.2), (-1.15, 0.45, 0.3), (-1.25, 1.7, 0.44),
        (-0.5, 2.9, 0.4), (0.42, 3.9, 0.32), (0.78, 5.0, 0.26), (0.5, 5.9, 0.2), (0.05, 5.3, 0.34), (-0.02, 4.3, 0.3), (0.2, 2.0, 0.2), (0.5, -0.6, 0.2), (0.4, -1.5, 0.2), (-0.15, -1.75, 0.2), (-0.55, -1.4, 0.2)]


# ================================================================ with strings and keys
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
            p.line(body, CREAM, 22, 0.85)
        for r, tone in ((106, CREAM), (88, '#8a4a38'), (74, '#2f2028')):
            p.path(oval(500, 700, r, r), tone)
        timber(p, 'M452 90H548L558 640H442Z', '#8f6448', 60, 'V')
        for y in range(150, 620, 56):
            p.line(f'M{454-y*.014:.0f} {y}H{546+y*.014:.0f}', '#e6d3a8', 8, 0.85)
        with relief(p, 40):
            for y in (-30, 18, 66):
                bar(p, [(404, y, 44), (596, y, 44)], CREAM)
            p.path('M440 100L426 -70Q500 -100 574 -70L560 100Z', WALNUT)
        timber(p, box(390, 890, 220, 50, 16), dk(WALNUT, 0.2), 40)
        for x in (472, 500, 528):
            p.line(f'M{x} 20L{500+(x-500)*1.5:.0f} 906', '#f3e4c0', 8)
        sprung = 'M574 906C650 840 610 740 690 760S710 860 660 830S700 700 780 700'
        p.line(sprung, '#6a2c2c', 13, 0.5, 'transform="translate(7,7)"')
        p.line(sprung, '#f3e4c0', 12)


def _strings(p):
    """three are tight, one curls"""
    for k in (-1.5, -0.5, 0.5):
        x, y = k * 15, k * 15
        p.line(f'M{214+x:.0f} {774+y:.0f}L{870+x:.0f} {118+y:.0f}', dk(IRON, 0.1), 7, 0.85)
    p.line('M236 796Q330 730 330 660Q330 590 390 610Q440 640 400 690Q350 730 420 770', dk(IRON, 0.1), 9)
    with relief(p, 30):
        p.line('M212 692L300 780', '#6a4434', 34)
    for k in range(6):
        x, y = 520 + k * 50, 480 - k * 50
        p.line(f'M{x-26} {y-26}L{x+26} {y+26}', lt(BRASS, 0.3), 9, 0.8)


@painted
def banjo(p):
    """one string has had enough"""
    c = '#8f5c40'
    shaft(p, [(400, 600, 100), (640, 360, 84), (790, 210, 78)], c, 80)
    with relief(p, 90):
        bar(p, [(770, 230, 100), (850, 150, 130), (920, 90, 100)], dk(c, 0.16))
    for k, (x, y) in enumerate(((770, 120), (850, 50), (880, 230), (950, 150))):
        p.line(f'M{x} {y}L{850+k%2*50} {150-k%2*50}', IRON, 22)
        ball(p, x, y, 32, CREAM)
    with relief(p, 120, 0.6, 0.5):
        p.path(oval(326, 686, 290, 280), c)
    for k in range(16):
        a = k * math.pi / 8
        with p.group(tf=f'translate({320+272*math.cos(a):.0f},{674+264*math.sin(a):.0f}) rotate({k*22.5})'):
            p.path(box(-22, -13, 44, 26, 10), polished(p))
    p.path(oval(318, 670, 250, 242), polished(p))
    skin = oval(318, 670, 226, 218)
    with relief(p, 90, 0.35, 0.4):
        p.path(skin, lt(CREAM, 0.2))
    with p.group(clip=skin):
        soft(p, oval(380, 610, 80, 60), '#c09a68', 0.5, 24)
    _strings(p)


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
        stitches(p, box(-52, -36, 104, 72, 6), w=7, gap='26 20')


# ================================================================ to beat and to shake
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


@painted
def long_drum(p):
    """two hands have played it pale"""
    c, skin = '#c98448', '#eddcb8'
    body = 'M216 190C220 420 330 560 392 620Q400 650 392 690C370 800 330 860 320 930Q500 990 690 930C680 860 640 800 616 690Q608 650 616 620C680 560 786 420 792 190Z'
    with relief(p, 270, 0.55, 0.4):
        p.path(body, c)
    p.texture(body, 'grainV', 0.4)
    with p.group(clip=body):
        p.line(poly([(330 + k * 30, 800 + k % 2 * 52 + (1 - ((k - 6) / 6) ** 2) * 14) for k in range(13)], False), CREAM, 17, 0.85)
        p.line('M300 900Q500 960 700 900', '#5a8478', 26)
    rope = '#5c4640'
    for k in range(8):
        a, b = 236 + k * 76, 400 + k * 29.5
        y = 240 + math.sin(k / 7 * math.pi) * 50
        for to in (b - 15, b + 15):
            p.line(f'M{a:.0f} {y:.0f}Q{(a+to)/2+(a-504)*.14:.0f} {420+y*.1:.0f} {to:.0f} {626+math.sin(k/7*math.pi)*16:.0f}', rope, 13)
    with relief(p, 36):
        p.path(ribbon([(388, 632, 44), (504, 660, 46), (620, 632, 44)]), rope)
        p.line('M204 206Q300 290 504 292Q708 290 804 206', '#b8493c', 32)
    with relief(p, 70, 0.5, 0.4):
        p.path('M200 130V170Q230 262 504 266Q778 262 808 170V130Z', lt(c, 0.3))
    with relief(p, 60, 0.4, 0.4):
        p.path(oval(504, 140, 306, 98), skin)
    for x, y in ((400, 150), (610, 140)):
        soft(p, oval(x, y, 84, 34), '#b9966a', 0.55, 10)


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
                    p.path(star(x + far, y + far, 44, waist=0.45), tone)
    broad_bow(p, 542, 116, 0.66, BLUE)


@painted
def bellhop_bell(p):
    """whoever answers it is hard of hearing: ring twice"""
    timber(p, 'M60 730H940L970 870Q972 911 930 911H70Q28 911 30 870Z', '#8a5138', 130)
    p.path('M90 700Q500 800 910 700V740Q500 830 90 740Z', dk(WALNUT, 0.5))
    with relief(p, 60, 0.5, 0.6):
        p.path(box(462, 150, 76, 130), dk(GOLD, 0.25))
        p.path(oval(500, 132, 104, 50), GOLD)
    dome = 'M130 640C140 400 290 250 500 250S860 400 870 640Q940 660 910 720Q500 810 90 720Q60 660 130 640Z'
    with relief(p, 260, 0.45, 0.4):
        p.path(dome, golden(p, (1, 0.4)))
    p.path(ribbon([(124, 644, 4), (500, 712, 15), (876, 644, 4)]), dk(GOLD, 0.5), 'opacity=".7"')
    soft(p, ribbon([(220, 590, 8), (262, 430, 54), (390, 320, 8)]), '#fbe9b4', 0.8, 10)
    p.line('M520 190Q640 230 640 400', RED, 13)
    with lying(p, 40, 'translate(640,500) rotate(-8)', 0.45, 0.4):
        p.path('M-40 -130H40L96 -70V130H-96V-70Z', lt(CREAM, 0.2))
    with p.group(tf='translate(640,500) rotate(-8)'):
        p.path(oval(0, -92, 15, 15), RED)
        p.line('M-60 -10Q-30 -50 -8 -16Q0 10 -60 76H0M26 10L72 72M72 10L26 72', INK, 17, 0.85)


# ================================================================ to blow
@painted
def flute(p):
    """cut from bamboo and tied with red thread"""
    tf, c, red = 'translate(500,500) rotate(45) scale(1.17,1)', '#dfa945', '#b0412f'
    tube = ribbon([(0, -604, 126), (0, -380, 132), (0, -360, 144), (0, -340, 134), (0, 120, 138), (0, 140, 152), (0, 160, 140), (0, 596, 146)], 4)
    with lying(p, 130, tf, 0.6, 0.5):
        p.path(tube, c)
        p.path(oval(0, -600, 63, 28), c)
        p.path(oval(0, 596, 73, 36), lt(c, 0.2))
    with p.group(tf=tf):
        p.path(oval(0, 598, 50, 23), p.lin((0, '#4a2c28'), (1, '#83593c')))
        with p.group(clip=tube):
            for x in (-46, -30, -8, 16, 38, 52):
                p.line(f'M{x} -600V{p.r.randint(-200, 560)}', dk(c, 0.45), 5, 0.3)
            for v in (-360, 140):
                p.line(f'M-80 {v+10}Q0 {v+30} 80 {v+10}', dk(c, 0.6), 9, 0.6)
        for v in (-250, -150, -50, 50, 240, 340):
            p.path(oval(4, v + 5, 29, 33), lt(c, 0.5), 'opacity=".8"')
            p.path(oval(0, v, 27, 31), '#4a2c28')
    for v in (-500, 470):
        with lying(p, 26, tf):
            for k in range(5):
                p.line(f'M-70 {v+k*20}Q0 {v+22+k*20} 70 {v+k*20}', red, 19)
    with relief(p, 24):
        p.line('M214 846Q300 900 330 850Q350 800 410 836Q440 860 420 900', red, 17)
        ball(p, 420, 912, 34, '#4d8a8c')


def _sock(p, tf):
    d = ribbon([(-430, 0, 270), (-500, 10, 240), (-550, 50, 200)]) + oval(-552, 52, 100, 100)
    with lying(p, 110, tf, 0.5, 0.4):
        p.path(d, BLUE)
        with p.group(clip=d):
            for x in (-460, -510):
                p.line(f'M{x} -160L{x-20} 190', CREAM, 24)
            p.path(oval(-620, 100, 84, 90), RED)


@painted
def trumpet(p):
    """the neighbours sleep: there is a sock in it"""
    c, tf = '#dca63c', 'translate(528,462) rotate(-45) scale(.93)'
    with lying(p, 50, tf):
        p.line('M-170 0Q-240 0 -240 80T-170 170H300Q370 170 370 90T300 0', c, 46)
        for x in (0, 104, 208):
            p.path(box(x - 16, -150, 32, 130), STEEL)
            p.path(box(x - 36, -172, 72, 40, 18), CREAM)
    with lying(p, 70, tf):
        for x in (0, 104, 208):
            p.path(box(x - 38, -74, 76, 290, 22), lt(c, 0.16))
    with lying(p, 44, tf):
        p.path(ribbon([(-60, 0, 50), (200, 0, 46), (540, 0, 40)]), c)
        p.path('M520 -24H560L640 -52V52L560 24H520Z', '#b9bfb8')
    with lying(p, 230, tf, 0.45, 0.4):
        p.path('M-440 -236C-380 -90 -230 -36 20 -28V28C-230 36 -380 90 -440 236Q-500 0 -440 -236Z', p.lin((0, '#a86c2c'), (0.3, '#f7dc94'), (0.6, c), (1, '#96602a')))
    with lying(p, 40, tf):
        p.path(oval(-446, 0, 74, 240), lt(c, 0.2))
    with p.group(tf=tf):
        p.path(oval(-452, 0, 52, 208), p.lin((0, '#6a3a26'), (1, '#b0702e')))
    _sock(p, tf)


@painted
def trombone(p):
    """the dent is from the parade"""
    c = '#d6a345'
    with lying(p, 50, ASLANT):
        p.line('M250 0H-572A40 40 0 0 0 -572 80H250', c, 52)
        p.line('M170 -10V90M-40 0V76', dk(c, 0.1), 36)
        p.line('M180 -110H510A94 94 0 0 1 510 78H200', c, 66)
        p.line('M430 -110V70', dk(c, 0.1), 30)
    with lying(p, 60, ASLANT):
        p.path('M250 -36L300 -28Q330 -60 370 -60V50Q330 50 300 22L250 30Z', INK)
    bell = 'M330 -146C130 -160 20 -210 -100 -450C-150 -470 -174 -330 -172 -210C-170 -80 -140 34 -96 26C0 -66 150 -70 330 -74Z'
    with lying(p, 190, ASLANT):
        p.path(bell, lt(c, 0.08))
    with p.group(tf=ASLANT):
        p.path(oval(-116, -212, 58, 236), polished(p))
        p.path(oval(-122, -212, 42, 208), p.lin((0, '#7a4a30'), (1, '#b9763c')))
        soft(p, oval(30, -190, 44, 26), dk(c, 0.7), 0.6, 10)
        soft(p, oval(52, -170, 30, 12), lt(c, 0.8), 0.7, 4)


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
        p.path(oval(x, y, q * 0.6, q * 0.6), CREAM)


@painted
def postal_horn(p):
    """dented ever since the coach turned over"""
    c, red = '#d0a048', '#bc463c'
    with relief(p, 66, 0.6, 0.6):
        p.line(oval(420, 400, 236, 236), dk(c, 0.12), 66)
        p.path(ribbon([(80, 376, 56), (116, 410, 46), (240, 530, 56), (410, 636, 66)]), c)
        p.path(ribbon([(48, 340, 124), (74, 362, 96), (104, 392, 46)]), lt(c, 0.15))
    with relief(p, 100, 0.6, 0.6):
        p.path(ribbon([(390, 638, 66), (530, 628, 74), (650, 574, 98), (750, 494, 170), (826, 420, 300), (850, 396, 372)]), c)
    with p.group(tf='translate(850,396) rotate(-42)'):
        p.path(oval(0, 0, 62, 192), p.lin((0, lt(c, 0.6)), (1, c)))
        p.path(oval(6, 2, 45, 168), p.lin((0, dk(c, 0.72)), (1, dk(c, 0.25))))
    soft(p, oval(700, 560, 34, 22), dk(c, 0.7), 0.6, 4)
    soft(p, oval(712, 576, 30, 12), lt(c, 0.7), 0.7, 4)
    for x, lean in ((310, 24), (530, -24)):
        p.line(f'M420 640L{x} 740', red, 24)
        with p.group(tf=f'rotate({lean} {x} 740)'):
            tassel(p, x, 740, 190, red)
    wrapped(p, (320, 622), (530, 626), 104, red, 6)


# ================================================================ to sing and to listen
def _stave(p, base, s, notes, wave, ink):
    """base: its lowest line; s: from line to line; notes: x, how high, and which beam joins it to its neighbour"""
    for k in range(5):
        p.line(smooth([(x, base - k * s + wave(x)) for x in range(100, 921, 60)]), ink, 7, 0.75)
    x, y = 185, base + wave(185)
    p.path(ribbon([(x + u * s, y - v * s, w * s * 1.2) for u, v, w in CLEF]) + oval(x - 0.45 * s, y + 1.3 * s, s * 0.32, s * 0.32), ink)
    heads = [(x, base - n * s + wave(x), beam) for x, n, beam in notes]
    for x, y, _ in heads:
        p.path(oval(0, 0, s * 0.7, s * 0.5), ink, f'transform="translate({x:.0f},{y:.0f}) rotate(-18)"')
        p.line(f'M{x+s*.6:.0f} {y-6:.0f}V{y-s*2.9:.0f}', ink, 12)
    for (x, y, a), (u, v, b) in zip(heads, heads[1:]):
        if a and a == b:
            p.line(f'M{x+s*.6:.0f} {y-s*2.8:.0f}L{u+s*.6:.0f} {v-s*2.8:.0f}', ink, 26)


@painted
def musical_score(p):
    """yellowed, and curled from lying in a violin case"""
    ink, wave = '#4a3430', lambda x: 20 * math.sin((x - 60) / 135)
    sheet = smooth([(x, 120 + wave(x)) for x in range(60, 941, 80)]) + 'C960 330 930 500 950 650L770 880L' + smooth([(x, 872 + wave(x)) for x in range(740, 39, -70)])[1:] + 'C40 640 80 360 60 120Z'
    with relief(p, 60, 0.5, 0.5, shade='#5a3018'):
        p.path(sheet, p.lin((0, '#e6d2a2'), (0.4, '#f0e1ba'), (1, '#dcc18c'), to=(1, 0.6)))
    p.texture(sheet, 'plaster', 0.25)
    with p.group(clip=sheet):
        p.line(sheet, '#a8743c', 50, 0.4, 'filter="url(#b24)"')
        for x in (190, 460, 740):
            soft(p, box(x, 80, 70, 900), '#8a5a34', 0.2, 24)
            soft(p, box(x + 130, 80, 60, 900), '#fff6dc', 0.5, 24)
        for base, notes in ((400, ((330, 1, 0), (450, 2, 1), (560, 3, 1), (690, 1, 0), (790, 3, 2), (880, 2, 2))), (764, ((330, 3, 1), (450, 2, 1), (560, 1, 0), (670, 2, 0)))):
            _stave(p, base, 46, notes, wave, ink)
    flap = 'M956 640C880 626 800 650 724 700C712 770 738 840 766 886Q900 800 956 640Z'
    soft(p, flap, '#5a3018', 0.5, 10)
    p.path(flap, p.lin((0, '#b8945c'), (0.35, '#e8d4a4'), (0.7, '#f4e8c6'), (1, '#c8a66c'), to=(1, 0.8)))


@painted
def microphone(p):
    """somebody loves to sing"""
    c, steel = '#57515a', '#a3a3a3'
    with lying(p, 170, ASLANT):
        p.path('M-560 -92Q-600 -88 -604 0Q-600 88 -560 92L190 128V-128Z', c)
    with lying(p, 60, ASLANT):
        p.path('M150 -140H230V140H150Z', '#6d9cab')
        p.path(box(-130, -44, 170, 88, 30), dk(c, 0.4))
        p.path(oval(0, 0, 42, 36), steel)
    ball_ = 'M220 -150Q270 -226 400 -226Q600 -210 606 0Q600 210 400 226Q270 226 220 150Z'
    with lying(p, 300, ASLANT):
        p.path(ball_, steel)
        with p.group(clip=ball_):
            for k in range(-9, 14):
                for lean in (-1, 1):
                    p.line(f'M{400+k*36-lean*230} -240L{400+k*36+lean*230} 240', dk(steel, 0.5), 9, 0.5)
    with lying(p, 50, ASLANT):
        p.path('M380 -232Q420 -236 450 -224Q490 0 450 224Q420 236 380 232Q430 0 380 -232Z', '#6d9cab')
    with p.group(tf='translate(690,220) rotate(-24)'):
        red = '#b8344a'
        p.path('M-92 -4Q-60 -60 -24 -52Q0 -44 24 -52Q60 -60 92 -4Q50 -18 0 -12Q-50 -18 -92 -4Z', red, 'opacity=".85"')
        p.path('M-80 14Q-40 8 0 10Q40 8 80 14Q40 66 0 64Q-40 66 -80 14Z', red, 'opacity=".85"')


@painted
def studio_microphone(p):
    """after the concert somebody has kissed it"""
    c, dark, tf = '#88aeb2', '#424c58', 'translate(476,416) rotate(-10) scale(1.1,1)'
    with relief(p, 90, 0.5, 0.55):
        p.path('M560 820H716L726 985H548Z', dk(c, 0.2))
    with lying(p, 60, tf):
        p.path('M-120 260H120L170 410Q160 470 90 480H-30Q-110 470 -130 410Z', dk(c, 0.28))
    body = 'M-240 -150C-240 -320 -150 -392 0 -392S240 -320 240 -150V190C240 310 150 372 0 372S-240 310 -240 190Z'
    with lying(p, 260, tf, 0.55, 0.5):
        p.path(body, p.lin((0, dk(c, 0.1)), (0.3, lt(c, 0.3)), (1, dk(c, 0.14)), to=(1, 0)))
    with p.group(tf=tf):
        with p.group(clip=body):
            for k in range(9):
                y = -310 + k * 76
                if k == 5:
                    continue
                for a, b in ((-214, -62), (62, 214)):
                    p.line(f'M{a} {y-8 if a<0 else y+8}Q{(a+b)/2} {y+8} {b} {y+8 if a<0 else y-8}', dark, 36)
                    p.line(f'M{a} {y+14 if a<0 else y+30}Q{(a+b)/2} {y+30} {b} {y+30 if a<0 else y+14}', lt(c, 0.6), 7, 0.7)
    with lying(p, 50, tf, 0.5, 0.6):
        p.path('M-248 40Q0 80 248 40V102Q0 142 -248 102Z', lt(c, 0.1))
        p.path('M-34 -392Q0 -400 34 -392V56H-34Z M-30 120H30V370H-30Z', lt(c, 0.2))
    with p.group(tf=tf + ' translate(76,-170) rotate(-14) scale(1.25)'):
        p.path('M-86 0C-60 -30 -34 -56 -16 -54Q0 -50 0 -42Q0 -50 16 -54C34 -56 60 -30 86 0C50 -10 30 -14 0 -6C-30 -14 -50 -10 -86 0Z', RASPBERRY)
        p.path('M-80 8C-46 4 -30 0 0 8C30 0 46 4 80 8C50 50 30 60 0 60S-50 50 -80 8Z', RASPBERRY)
        p.line('M-40 20L-34 44M-10 20V50M20 20L18 48M46 18L38 38M-36 -38L-40 -18M30 -42L34 -20', lt(RASPBERRY, 0.4), 5, 0.6)


@painted
def headphone(p):
    """whoever wears it dances: tape holds its band"""
    c, felt = '#544c54', '#9a5a4c'
    with relief(p, 70, 0.5, 0.6):
        p.line('M108 640V430C108 160 290 70 500 70S892 160 892 430V640', c, 64)
    with relief(p, 90, 0.5, 0.6):
        p.path(ribbon([(160, 270, 50), (270, 140, 96), (500, 84, 110), (730, 140, 96), (840, 270, 50)]), lt(c, 0.06))
    p.line('M214 244C300 140 400 116 500 116S700 140 786 244', lt(c, 0.4), 7, 0.6, 'stroke-dasharray="20 15"')
    with relief(p, 26, 0.4, 0.4):
        p.path(poly(((596, 22), (716, 54), (706, 96), (714, 164), (690, 172), (570, 142), (584, 90))), '#d8c39a')
    p.line('M610 50L690 74M600 98L690 120', dk('#d8c39a', 0.4), 6, 0.4)
    for s in (-1, 1):
        at = f'translate({500+s*274},746) rotate({s*9}) scale(1.12)'
        with relief(p, 40, 0.5, 0.6):
            p.path(box(500 + s * 392 - 40, 480, 80, 150, 24), STEEL)
        with lying(p, 130, at, 0.5, 0.6):
            p.path(oval(s * 66, -10, 116, 176), c)
        with lying(p, 100, at, 0.55, 0.6):
            p.path(oval(s * -30, 0, 128, 212), lt(c, 0.08))
        with p.group(tf=at):
            p.path(oval(s * -52, 4, 66, 142), dk(c, 0.4))
            p.path(oval(s * -58, 8, 54, 126), p.lin((0, dk(felt, 0.35)), (1, felt)))
            p.texture(oval(s * -58, 8, 54, 126), 'cloth', 0.6)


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
