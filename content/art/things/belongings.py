"""What people carry with them: bags, umbrellas, spectacles, jewellery."""
from baking.paint import *
from baking.relief import relief
from desert_life import soft
from figures.brush import limb, ribbon
from things import painted
from things.materials import BRASS, BRIGHT_RED, CREAM, GOLD, HEART, INK, IRON, OAK, RED, ball, glowing, heart, lying, polished, stitches

HIDE = '#8a5238'


# ================================================================ to carry
@painted
def umbrella(p):
    """one panel is from another umbrella"""
    c, tips = '#6355b4', [(34, 500), (206, 556), (398, 582), (602, 582), (794, 556), (966, 500)]
    with relief(p, 46):
        p.path(box(480, 40, 40, 110, 20), BRASS)
        p.path(box(478, 480, 44, 300), IRON)
    with relief(p, 70, 0.55, 0.5):
        p.line('M500 700V850Q496 924 430 924Q366 920 366 850', OAK, 72)
    p.path('M34 500Q120 440 206 540Q300 470 398 566Q500 490 602 566Q700 470 794 540Q880 440 966 500Q720 330 500 330Q280 330 34 500Z', dk(c, 0.6))
    for k in (0, 4, 1, 3, 2):
        (x, y), (u, v) = tips[k : k + 2]
        side = lambda a: (500 + (a - 500) * 0.56, 500 + (a - 500) * 0.96)
        d = f'M500 124C{side(x)[0]:.0f} 126 {side(x)[1]:.0f} 280 {x} {y}Q{(x+u)/2:.0f} {(y+v)/2-88:.0f} {u} {v}C{side(u)[1]:.0f} 280 {side(u)[0]:.0f} 126 500 124Z'
        tone = '#b3849c' if k == 3 else (c, lt(c, 0.12))[k % 2]
        with relief(p, 120, 0.5, 0.4):
            p.path(d, tone)
            with p.group(clip=d):
                p.line(f'M{x} {y-40}Q{(x+u)/2:.0f} {(y+v)/2-128:.0f} {u} {v-40}', '#cbbfda', 15, 0.8)
                for spot in ((650, 316), (704, 404), (632, 424), (610, 222)) if k == 3 else ():
                    p.path(oval(*spot, 19, 19), CREAM)
    for x, y in tips:
        ball(p, x, y + 2, 17, BRASS)


@painted
def closed_umbrella(p):
    """put away in haste: its strap holds it, but nobody has rolled it"""
    c, tf = '#695cb8', 'translate(530,500) rotate(-45) scale(.97)'
    with lying(p, 50, tf):
        p.path(box(-13, 460, 26, 180, 13), IRON)
        p.line('M0 -250V-506Q-4 -590 -76 -590Q-146 -590 -146 -510', OAK, 58)
    tips = [(-196, -300), (-118, -350), (-30, -318), (62, -362), (140, -312), (204, -336)]
    with p.group(tf=tf):
        p.path(poly(tips + [(60, 420), (-60, 420)]), dk(c, 0.62))
    for k in (0, 4, 1, 3, 2):
        (x, y), (u, v) = tips[k : k + 2]
        d = f'M{x} {y}Q{(x+u)/2:.0f} {(y+v)/2+56:.0f} {u} {v}C{u*1.06:.0f} 20 {u*.5+18:.0f} 330 18 520H-18C{x*.5-18:.0f} 330 {x*1.06:.0f} 20 {x} {y}Z'
        with lying(p, 110, tf, 0.6, 0.4):
            p.path(d, (c, mix(c, '#8a86c4', 0.3))[k % 2])
            with p.group(clip=d):
                p.line(f'M{x} {y+54}Q{(x+u)/2:.0f} {(y+v)/2+110:.0f} {u} {v+54}', '#cbbfda', 20, 0.9)
    with lying(p, 40, tf):
        p.path('M-134 30Q0 96 140 40L128 106Q0 160 -124 96Z', dk(c, 0.25))
        p.path(box(-30, 470, 60, 60, 16), IRON)
        for x, y in tips:
            p.path(oval(x, y - 4, 13, 16), lt(IRON, 0.2))
    with p.group(tf=tf):
        ball(p, 50, 100, 24, BRASS)
        p.line('M0 -300V-420', dk(OAK, 0.5), 8, 0.3)


@painted
def umbrella_with_rain_drops(p):
    """large enough for two"""
    c = '#6d62b4'
    with relief(p, 46):
        p.line('M500 180V850C500 970 370 970 370 860', OAK, 50)
    edge = (64, 236, 412, 588, 764, 936)
    hem = 'M64 600' + ''.join(f'Q{(a+b)/2:.0f} {516 if 1 < k < 4 else 530} {b} 600' for k, (a, b) in enumerate(zip(edge, edge[1:])))
    with relief(p, 260, 0.5, 0.4):
        p.path(hem + 'C920 360 760 200 500 196C240 200 80 360 64 600Z', c)
        for a, b, u, v in ((236, 412, 440, 480), (588, 764, 520, 560)):
            p.path(f'M500 196C{u} 260 {a+20} 400 {a} 600Q{(a+b)/2:.0f} 522 {b} 600C{b-10} 400 {v} 260 500 196Z', mix(c, '#a9a4d4', 0.5))
    with lying(p, 40, 'translate(500,400) rotate(-8)'):
        heart(p, 0, 0, 0.2, BRIGHT_RED)
    with p.group(tf='translate(500,400) rotate(-8) scale(.16) translate(-500,-500)'):
        p.line(HEART, CREAM, 50, 0.9, 'stroke-dasharray="120 110"')
    p.line('M500 200V150', OAK, 40)
    for x, y, s in ((110, 250, 1), (300, 130, 0.9), (500, 60, 0), (700, 130, 1), (890, 250, 0.9)):
        if s:
            with relief(p, 70, 0.45, 0.5, '#24506e'):
                p.path(f'M{x} {y-110*s}C{x+20*s} {y-50*s} {x+62*s} {y-20*s} {x+62*s} {y+24*s}A{62*s} {62*s} 0 0 1 {x-62*s} {y+24*s}C{x-62*s} {y-20*s} {x-20*s} {y-50*s} {x} {y-110*s}Z', '#7db4cc')


@painted
def handbag(p):
    """grandmother's: there is a sweet in it for everybody"""
    c, dark = '#cf8d54', '#945a3e'
    with relief(p, 44):
        p.line('M300 400C290 60 420 30 500 30S710 60 700 400', dk(c, 0.3), 46)
    hanky = smooth([(560, 340), (590, 240), (660, 200), (720, 236), (790, 226), (850, 270), (860, 350)], True)  # a handkerchief
    with relief(p, 70, 0.5, 0.4):
        p.path(hanky, '#8fabb8')
    with p.group(clip=hanky):
        p.line('M640 190L620 340M724 220L716 340M800 210L810 340', CREAM, 13, 0.8)
        p.line('M560 280Q700 250 870 300', CREAM, 13, 0.8)
    body = 'M150 300H850Q890 300 900 350L966 880Q970 970 890 976H110Q30 970 34 880L100 350Q110 300 150 300Z'
    with relief(p, 250, 0.5, 0.45):
        p.path(body, p.lin((0, lt(c, 0.1)), (1, dk(c, 0.08))))
    p.texture(body, 'rough', 0.25)
    with p.group(clip=body):
        with relief(p, 60, 0.5, 0.4):
            p.path('M0 760Q180 760 200 1000H0ZM1000 760Q820 760 800 1000H1000Z', dark)
            p.path('M60 280H940L900 520Q500 700 100 520Z', dark)
        p.line('M118 492Q500 664 882 492', '#e3c08c', 9, 0.8, 'stroke-dasharray="26 16"')
    with relief(p, 50):
        p.line('M250 520C250 180 380 130 500 130S750 180 750 520', lt(c, 0.1), 50)
        for x in (250, 750):
            p.path(box(x - 44, 440, 88, 130, 30), lt(c, 0.1))
    for x in (250, 750):
        ball(p, x, 526, 16, BRASS)
    p.path(box(430, 540, 140, 120, 34), polished(p))
    ball(p, 500, 600, 32, GOLD)


@painted
def clutch_bag(p):
    """a handkerchief wants to come along"""
    c = '#dda93a'
    with relief(p, 50, 0.45, 0.45):
        p.path(smooth([(680, 470), (720, 396), (790, 430), (870, 396), (920, 480), (966, 560), (860, 620), (700, 560)], True), CREAM)
    p.line('M722 426Q790 462 862 424Q890 470 936 540', '#7f9fb0', 12, 0.9)
    d = smooth([(90, 700), (140, 540), (270, 430), (440, 402), (620, 410), (790, 470), (900, 570), (960, 740), (930, 880), (860, 950), (500, 962), (200, 950), (120, 860)], True)
    with relief(p, 260, 0.55, 0.4):
        p.path(d, c)
    with p.group(clip=d):
        for k in range(-8, 15):
            for lean in (-1, 1):
                p.line(f'M{k*96+lean*290} 380L{k*96-lean*290} 980', dk(c, 0.45), 8, 0.4)
                p.line(f'M{k*96+lean*290+8} 384L{k*96-lean*290+8} 984', lt(c, 0.6), 6, 0.35)
        for x in (110, 940):
            soft(p, oval(x, 760, 60, 150), dk(c, 0.6), 0.4, 24)
    arc = smooth([(100, 690), (150, 546), (280, 440), (440, 412), (620, 420), (790, 480), (900, 580), (950, 700)])
    with relief(p, 40):
        p.line(arc, '#7894a0', 40)
    p.line(arc, CREAM, 16, 0.9, 'stroke-dasharray="1 25"')
    with relief(p, 40):
        p.path(oval(92, 720, 34, 38), BRASS)
        p.path(ribbon([(84, 740, 30), (66, 810, 50), (52, 900, 66)]), '#7894a0')


def _paper_bag(p, x, y, w, h, c, deep):
    """x, y: the upper left corner of its front; its side is to the left"""
    up = deep * 0.34
    p.path(poly(((x, y), (x + w, y), (x + w - deep, y - up), (x - deep, y - up))), dk(c, 0.66))
    back = f'M{x+w*.24-deep*.8:.0f} {y-up+16:.0f}C{x+w*.2-deep*.8:.0f} {y-up-w*.46:.0f} {x+w*.8-deep*.8:.0f} {y-up-w*.46:.0f} {x+w*.76-deep*.8:.0f} {y-up+16:.0f}'
    with relief(p, 26):
        p.line(back, dk(c, 0.3), 28)
    with relief(p, 60, 0.5, 0.35):
        p.path(poly(((x, y), (x - deep, y - up), (x - deep, y + h - up), (x, y + h))), dk(c, 0.26))
    p.path(poly(((x, y), (x - deep * 0.5, y + h * 0.62), (x - deep * 0.5, y - up * 0.5))), dk(c, 0.5), 'opacity=".5"')
    front = box(x, y, w, h, 8)
    with relief(p, 90, 0.45, 0.45):
        p.path(front, p.lin((0, lt(c, 0.12)), (1, dk(c, 0.06))))
    with p.group(clip=front):
        soft(p, poly(((x, y + h * 0.84), (x + w, y + h * 0.78), (x + w, y + h * 0.82), (x, y + h * 0.87))), dk(c, 0.5), 0.35, 4)
        soft(p, poly(((x + w * 0.7, y), (x + w * 0.76, y), (x + w, y + h * 0.4), (x + w, y + h * 0.5))), lt(c, 0.6), 0.4, 4)
    with relief(p, 26):
        p.line(f'M{x+w*.24:.0f} {y+36}C{x+w*.2:.0f} {y-w*.44:.0f} {x+w*.8:.0f} {y-w*.44:.0f} {x+w*.76:.0f} {y+36}', lt(c, 0.25), 30)


@painted
def shopping_bags(p):
    """from the shop with the clover"""
    green, pink = '#5fa98a', '#dc8f92'
    with p.group(tf='rotate(-4 400 600)'):
        _paper_bag(p, 200, 236, 460, 700, green, 130)
        for k in range(4):
            with p.group(tf=f'translate(400,470) rotate({k*90+45})'):
                p.path('M0 -8C-90 -60 -80 -150 -30 -140Q-6 -136 0 -110Q6 -136 30 -140C80 -150 90 -60 0 -8Z', lt(green, 0.66))
        p.line('M404 480Q420 580 476 620', lt(green, 0.66), 22)
        with p.group(clip=box(200, 236, 460, 700)):
            soft(p, box(440, 470, 300, 480), dk(green, 0.7), 0.5, 24)
    with p.group(tf='rotate(4 700 700)'):
        _paper_bag(p, 540, 484, 380, 450, pink, 90)
        for k in range(14):
            p.path(oval(588 + k % 7 * 94 - k % 7 // 4 * 330, 590 + k // 7 * 170 + k % 7 // 4 * 85, 20, 20), CREAM, 'opacity=".8"')


def _lock(p):
    with relief(p, 40):
        p.path(box(430, 600, 140, 130, 20), BRASS)
    p.path(box(456, 650, 88, 16, 8), dk(BRASS, 0.5))
    p.path(oval(500, 696, 14, 14), INK)


def _tie(p):
    c = '#5d7f95'
    d = poly(((690, 600), (790, 600), (840, 800), (770, 892), (690, 816)))
    with relief(p, 60, 0.5, 0.45):
        p.path(d, c)
        with p.group(clip=d):
            for k in range(5):
                p.line(f'M660 {700+k*62}L860 {610+k*62}', '#dcc48e', 19)


@painted
def briefcase(p):
    """closed in a hurry, and the tie was in the way"""
    c = HIDE
    with relief(p, 60, 0.55, 0.5):
        p.line('M360 310V240Q360 170 430 166H570Q640 170 640 240V310', dk(c, 0.12), 64)
    for x in (360, 640):
        p.line(box(x - 38, 270, 76, 50, 12), BRASS, 18)
    case = 'M100 290H900Q950 292 954 340L968 900Q966 966 900 968H100Q34 966 32 900L46 340Q50 292 100 290Z'
    with relief(p, 150, 0.55, 0.4):
        p.path(case, c)
    flap = 'M100 284H900Q950 286 954 340L960 540Q940 640 800 660Q500 700 200 660Q60 640 40 540L46 340Q50 286 100 284Z'
    with p.group(clip=case):
        soft(p, flap, '#2e1818', 0.6, 10)
    _tie(p)
    with relief(p, 90, 0.55, 0.45):
        p.path(flap, lt(c, 0.08))
    for d in (case, flap):
        p.texture(d, 'rough', 0.22)
    stitches(p, 'M76 540Q100 610 210 626Q500 662 790 626Q900 610 924 540', lt(c, 0.5))
    stitches(p, 'M70 860Q74 930 120 932H880Q926 930 930 860', lt(c, 0.5))
    with p.group(clip=case):
        for x, y in ((50, 950), (950, 950), (80, 296), (920, 296)):
            soft(p, oval(x, y, 60, 44), '#c99468', 0.6, 10)
    _lock(p)


def _badge(p):
    with relief(p, 30):
        p.path(oval(436, 300, 116, 104), CREAM)
    with p.group(clip=oval(436, 300, 98, 86)):
        p.path(box(330, 200, 220, 200), '#8fb0b4')
        p.path(poly(((320, 380), (410, 236), (462, 310), (500, 270), (560, 380))), '#6a6f80')
        p.path(poly(((380, 284), (410, 236), (446, 286), (410, 276))), CREAM)
        p.path(box(320, 350, 240, 60), '#6f8f58')


def _straps(p, c, hide):
    with relief(p, 70, 0.55, 0.45):
        p.path(ribbon([(890, 440, 52), (880, 600, 50), (820, 740, 50), (740, 830, 50)]), hide)
        p.path(ribbon([(884, 540, 46), (930, 620, 44), (944, 700, 40)]), lt(hide, 0.12))
        p.path(ribbon([(600, 170, 90), (740, 96, 124), (860, 190, 134), (896, 340, 126), (892, 500, 96)]), dk(c, 0.12))
        p.path(ribbon([(300, 170, 90), (200, 110, 110), (116, 200, 104), (96, 340, 96), (170, 470, 60)]), dk(c, 0.2))
        p.line('M360 130Q370 40 450 44Q530 48 530 130', hide, 44)
    p.line(smooth([(740, 130), (826, 210), (858, 340), (858, 480)]), lt(c, 0.5), 7, 0.6, 'stroke-dasharray="20 14"')
    p.line(box(842, 500, 90, 60, 12), BRASS, 20)


@painted
def backpack(p):
    """with a badge from the mountains"""
    c, hide = '#cf4137', '#9a6844'
    _straps(p, c, hide)
    d = smooth([(440, 100), (620, 130), (730, 260), (780, 520), (800, 780), (760, 920), (600, 960), (300, 960), (110, 920), (66, 780), (90, 520), (140, 260), (260, 130)], True)
    with relief(p, 320, 0.55, 0.4):
        p.path(d, c)
    with p.group(clip=d):
        for x in (190, 700):
            soft(p, ribbon([(x, 200, 6), (x + 12, 420, 40), (x - 6, 600, 6)]), dk(c, 0.6), 0.4, 10)
    with relief(p, 120, 0.55, 0.45):
        p.path(smooth([(180, 640), (430, 626), (680, 640), (706, 760), (690, 900), (430, 924), (170, 900), (154, 760)], True), lt(c, 0.06))
    flap = smooth([(440, 86), (630, 120), (730, 250), (756, 420), (720, 500), (430, 540), (140, 500), (106, 420), (140, 250), (250, 120)], True)
    with relief(p, 150, 0.6, 0.45):
        p.path(flap, lt(c, 0.1))
    for shape in (d, flap):
        p.texture(shape, 'cloth', 0.22)
    p.line(smooth([(140, 470), (430, 510), (724, 470)]), lt(c, 0.6), 7, 0.7, 'stroke-dasharray="20 14"')
    for x in (260, 610):
        with relief(p, 40):
            p.path(box(x - 32, 400, 64, 300, 20), hide)
        p.line(box(x - 42, 560, 84, 70, 12), dk(BRASS, 0.2), 20)
        p.line(box(x - 44, 557, 84, 70, 12), lt(BRASS, 0.25), 12)
    _badge(p)


def _stickers(p):
    """where it has been"""
    with p.group(tf='rotate(-12 470 520)'):
        p.path(box(374, 430, 190, 150, 14), CREAM)
        p.path(box(388, 444, 162, 122, 8), '#d8a46a')
        p.path(oval(500, 494, 30, 30), '#f4e0a8')
        p.path('M388 566V540L440 480L490 540L520 510L550 540V566Z', '#5c7f78')
    p.path(oval(470, 730, 84, 84), CREAM)
    p.path(oval(470, 730, 70, 70), '#b85c4c')
    for y in (700, 734, 768):
        p.line(f'M424 {y}q23 -22 46 0t46 0', CREAM, 12)


@painted
def luggage(p):
    """packed in a hurry: a sleeve wants to stay"""
    c, hide = '#5786a2', '#9a6a48'
    with p.group(tf='rotate(16 500 500)'):
        sleeve = smooth([(770, 500), (870, 530), (930, 620), (960, 800), (850, 820), (820, 700), (770, 660)], True)
        with relief(p, 110):
            p.path(sleeve, CREAM)
            p.path('M838 794L968 770L980 840L850 866Z', '#d8b0a0')
        with p.group(clip=sleeve):
            for k in range(4):
                p.line(f'M{780+k*36} {480+k*20}Q{850+k*34} {600+k*10} {850+k*36} 800', '#c98a80', 9, 0.7)
        with relief(p, 50):
            p.line('M390 150V70Q390 30 430 30H570Q610 30 610 70V150', hide, 50)
        for x in (330, 590):
            p.path(box(x, 920, 90, 44, 12), dk(hide, 0.4))
        with relief(p, 150, 0.5, 0.45):
            p.path(box(200, 130, 600, 806, 70), c)
        p.texture(box(200, 130, 600, 806, 70), 'cloth', 0.25)
        p.line('M742 150V916', dk(c, 0.5), 14, 0.7)
        p.line('M752 150V916', lt(c, 0.4), 7, 0.5)
        for x in (290, 590):
            with relief(p, 34):
                p.path(box(x, 128, 66, 810), hide)
            p.path(box(x - 12, 270, 90, 76, 12), polished(p))
            p.path(box(x + 12, 290, 42, 36, 6), dk(hide, 0.2))
        with relief(p, 40):
            for x, y, a, b in ((200, 130, 1, 1), (800, 130, -1, 1), (200, 936, 1, -1), (800, 936, -1, -1)):
                p.path(f'M{x+a*4} {y+b*130}V{y+b*60}Q{x+a*4} {y+b*4} {x+a*60} {y+b*4}H{x+a*130}Q{x+a*120} {y+b*120} {x+a*4} {y+b*130}Z', lt(hide, 0.1))
        _stickers(p)


@painted
def money_bag(p):
    """a coin is on its way out"""
    c, ink = '#dfb050', '#6e4a3c'
    with relief(p, 110, 0.55, 0.45):
        p.path(smooth([(560, 250), (500, 130), (560, 110), (630, 50), (690, 96), (790, 34), (810, 110), (880, 140), (790, 230), (700, 300)], True), c)
    for points in ([(640, 250, 4), (640, 170, 20), (630, 90, 4)], [(690, 250, 4), (740, 170, 20), (780, 90, 4)]):
        soft(p, ribbon(points), dk(c, 0.7), 0.6, 4)
    sack = smooth([(560, 270), (720, 300), (800, 440), (900, 600), (910, 790), (820, 920), (600, 962), (360, 962), (160, 920), (84, 800), (110, 610), (240, 470), (400, 360), (470, 270)], True)
    with relief(p, 330, 0.5, 0.4):
        p.path(sack, c)
    p.texture(sack, 'cloth', 0.3)
    with p.group(clip=sack):
        for points in ([(560, 300, 10), (420, 430, 34), (270, 540, 4)], [(620, 300, 10), (640, 400, 28), (690, 500, 4)], [(680, 300, 10), (760, 420, 30), (820, 560, 4)]):
            soft(p, ribbon(points), dk(c, 0.6), 0.45)
    with p.group(tf='translate(470,670) rotate(9)'):
        p.line('M92 -98C60 -160 -90 -160 -92 -72C-90 10 92 -16 94 76C90 160 -70 164 -104 92M0 -196V200', ink, 48, 0.88)
    with relief(p, 50):
        p.path(ribbon([(480, 280, 60), (610, 306, 66), (740, 276, 60)]), '#94603f')
        p.path(ribbon([(700, 290, 40), (790, 340, 34), (800, 430, 40)]), '#94603f')
    p.path(smooth([(690, 800), (760, 770), (830, 800), (800, 870), (720, 880)], True), dk(c, 0.72))
    with relief(p, 40, 0.5, 0.6):
        p.path(oval(784, 836, 52, 58), '#e8c870')
    p.line(oval(784, 836, 32, 38), dk(BRASS, 0.25), 8, 0.7)
    p.line('M676 786l26 26M676 830l28 6', CREAM, 9, 0.8)


# ================================================================ to wear
def _lenses(p, d, frame, width):
    """both lenses of a pair of spectacles, in their frame"""
    with relief(p, width * 1.2, 0.55, 0.5):
        p.line(d, frame, width)
        p.line('M420 446Q500 396 580 446', frame, width * 0.9)
        for s in (-1, 1):
            p.path(smooth([(500 + s * 400, 384), (500 + s * 466, 358), (500 + s * 470, 420), (500 + s * 420, 470)], True), frame)


@painted
def glasses(p):
    """sat on, and mended with a plaster"""
    frame, d = '#8a5238', smooth([(250, 372), (380, 396), (420, 490), (370, 590), (250, 628), (130, 590), (76, 490), (120, 396)], True)
    both = d + smooth([(1000 - x, y) for x, y in ((250, 372), (380, 396), (420, 490), (370, 590), (250, 628), (130, 590), (76, 490), (120, 396))], True)
    p.path(both, p.lin((0, '#a9c0c6'), (1, '#d7e2da')))
    with p.group(clip=both):
        for x in (0, 500):
            p.path(poly(((x + 150, 340), (x + 230, 340), (x + 130, 660), (x + 50, 660))), '#fbf4e2', 'opacity=".55"')
            p.path(poly(((x + 256, 340), (x + 284, 340), (x + 184, 660), (x + 156, 660))), '#fbf4e2', 'opacity=".45"')
    _lenses(p, both, frame, 44)
    for x, y in ((130, 388), (90, 560), (330, 384), (410, 560), (610, 420), (700, 376), (880, 400), (910, 540), (600, 580)):
        soft(p, oval(x, y, 22, 13), '#d9a060', 0.7, 4)
    with relief(p, 30, 0.45, 0.4):
        p.path(smooth([(452, 390), (500, 378), (552, 390), (560, 440), (546, 474), (500, 462), (456, 474), (442, 436)], True), '#ecdcb8')
    p.line('M478 386V458M520 384V460', '#b49a70', 6, 0.6)


@painted
def sunglasses(p):
    """have kept the sunset"""
    frame = '#433a42'
    pts = [(90, 396), (250, 380), (410, 404), (424, 470), (380, 590), (280, 626), (150, 600), (86, 500)]
    both = smooth(pts, True) + smooth([(1000 - x, y) for x, y in pts], True)
    p.path(both, p.lin((0, '#2f2b40'), (0.5, '#5a3d50'), (0.72, '#a8604a'), (0.74, '#3a3448'), (1, '#2c2838')))
    with p.group(clip=both):
        for x in (250, 750):
            p.path(f'M{x+20} 564A46 46 0 0 1 {x+112} 564Z', '#e8b265')
            p.line(f'M{x-60} 570Q{x-76} 500 {x-50} 450', '#28222e', 14)
            for u, v in ((-74, 20), (-50, -14), (10, -20), (40, 10), (60, 36)):
                p.line(f'M{x-50} 450Q{x-50+u*.6:.0f} {440+v*.4:.0f} {x-50+u} {456+v}', '#28222e', 13)
    _lenses(p, both, frame, 46)
    for x in (64, 936):
        p.path(oval(x, 396, 13, 10), lt(BRASS, 0.3))


@painted
def goggles(p):
    """steamed up; whoever wears them has wiped himself a window"""
    strap, frame = '#47666e', '#c3cdca'
    for s in (-1, 1):
        with relief(p, 90, 0.55, 0.4):
            p.path(ribbon([(500, 222, 104), (500 + s * 200, 214, 108), (500 + s * 380, 280, 112), (500 + s * 416, 440, 108), (500 + s * 400, 560, 90)]), strap)
        stitches(p, smooth([(500, 222), (500 + s * 200, 214), (500 + s * 376, 284), (500 + s * 416, 440)]), '#d9a548', 24, '26 30', 0.9)
        with relief(p, 50):
            p.path(box(500 + s * 416 - 52, 420, 104, 150, 24), dk(strap, 0.35))
    shape = lambda k, dy=0: smooth([(500 + (x - 500) * k, 580 + (y - 580) * k + dy) for x, y in ((500, 340), (700, 344), (870, 390), (916, 520), (880, 690), (760, 820), (630, 810), (560, 720), (500, 694), (440, 720), (370, 810), (240, 820), (120, 690), (84, 520), (130, 390), (300, 344))], True)
    with relief(p, 100, 0.55, 0.5):
        p.path(shape(1), frame)
    glass = shape(0.84, -4)
    p.path(glass, p.lin((0, '#c3d9d3'), (1, '#8db4b2')))
    with p.group(clip=glass):
        wiped = ribbon([(570, 640, 110), (610, 520, 150), (710, 462, 160), (810, 530, 150), (830, 650, 90)])
        p.path(wiped, '#3f7480')
        p.line('M596 640Q610 500 710 486Q800 490 812 640', '#6fa3a8', 13, 0.7)
        for x, y in ((230, 470), (330, 560), (200, 610), (420, 460), (290, 690)):
            p.line(f'M{x} {y}v{p.r.randint(20, 70)}', '#5f959a', 13, 0.7)
        soft(p, ribbon([(160, 560, 6), (190, 450, 40), (300, 410, 6)]), '#fffaee', 0.7, 4)
    p.line(glass, dk(frame, 0.55), 14, 0.6)


def _moon(p, x, y):
    night = f'M{x-104} {y+156}A104 104 0 0 1 {x+104} {y+156}Z'
    p.path(night, '#46587c')
    with p.group(clip=night):
        p.path(oval(x + 20, y + 108, 42, 42), '#ecd28c')
        for u, v in ((-60, 124), (-34, 92), (80, 134)):
            p.path(oval(x + u, y + v, 7, 7), '#ecd28c')
    p.line(night, '#a77a3c', 9)


def _strap(p, x, y, hide):
    for s in (-1, 1):
        d = smooth([(x - 190, y + s * 250), (x + 190, y + s * 250), (x + 170, y + s * 400), (x + 160, y + s * 470), (x - 160, y + s * 470), (x - 170, y + s * 400)], True)
        with relief(p, 130, 0.55, 0.45):
            p.path(d, hide)
        p.texture(d, 'rough', 0.2)
        for u in (-138, 138):
            p.line(f'M{x+u} {y+s*340}L{x+u*.96:.0f} {y+s*450}', lt(hide, 0.6), 9, 0.8, 'stroke-dasharray="20 17"')
        for k in (370, 430):
            p.path(oval(x, y + s * k, 20, 16), dk(hide, 0.65))


@painted
def watch(p):
    """it knows the moon, too"""
    hide, steel, x, y = '#a2683f', '#b3bbbc', 510, 500
    _strap(p, x, y, hide)
    with relief(p, 60, 0.6, 0.6):
        for s in (-1, 1):
            for u in (-1, 1):
                p.path(limb([(x + u * 200, y + s * 200, 90), (x + u * 214, y + s * 340, 56)]), steel)
        p.path(box(880, 448, 62, 104, 16), steel)
    for k in range(4):
        p.line(f'M890 {468+k*21}h46', dk(steel, 0.5), 7, 0.7)
    with relief(p, 130, 0.6, 0.6):
        p.path(oval(x, y, 380, 380), steel)
    p.path(oval(x, y, 318, 318), dk(steel, 0.55))
    p.path(oval(x + 4, y + 6, 306, 306), p.rad((0, lt(CREAM, 0.5)), (0.8, CREAM), (1, dk(CREAM, 0.16))))
    for k in range(12):
        u, v = math.sin(k * math.pi / 6), -math.cos(k * math.pi / 6)
        p.line(f'M{x+u*(226 if k % 3 else 206):.0f} {y+v*(226 if k % 3 else 206):.0f}L{x+u*268:.0f} {y+v*268:.0f}', '#a77a3c', 14 if k % 3 else 24)
    _moon(p, x, y)
    for hand, w in ((-140, -84), 26), ((190, -106), 19):
        p.line(f'M{x+7} {y+10}l{hand[0]} {hand[1]}', SHADE, w, 0.22)
        p.line(f'M{x} {y}l{hand[0]} {hand[1]}', '#5c4038', w)
    ball(p, x, y, 24, BRASS)


@painted
def ring(p):
    """it was lost once, and found by a magpie"""
    steel = '#aeb6b8'
    loop = oval(500, 640, 350, 330) + oval(500, 634, 262, 246)
    p.path(oval(500, 634, 270, 254) + oval(512, 656, 256, 240), dk(steel, 0.5), 'fill-rule="evenodd"')
    with relief(p, 90, 0.55, 0.5):
        p.path(loop, p.lin((0, lt(steel, 0.35)), (0.4, steel), (0.7, dk(steel, 0.14)), (1, lt(steel, 0.1)), to=(1, 0.6)), 'fill-rule="evenodd"')
    for k in range(-7, 8):  # a vine is cut into it
        a = math.pi / 2 + k * 0.3
        x, y = 500 + math.cos(a) * 306, 638 + math.sin(a) * 288
        p.path(leaf(x, y, 44, a + 1 + k % 2 * 1.2, 0.5), dk(steel, 0.45), 'opacity=".6"')
    with relief(p, 60):
        for s in (-1, 1):
            p.path(ribbon([(500, 380, 60), (500 + s * 90, 300, 44), (500 + s * 130, 190, 34)]), steel)
        p.path(box(440, 316, 120, 70, 26), steel)
    stone_, edge = '#8fbfce', [(290, 150), (380, 40), (500, 30), (620, 40), (710, 150), (500, 350)]
    with relief(p, 110, 0.45, 0.45, '#2c4a64'):
        p.path(poly(edge), stone_, f'stroke="{stone_}" stroke-width="14" stroke-linejoin="round"')
    for d, tone in (((290, 150), (380, 40), (410, 150)), 0.45), (((380, 40), (500, 30), (410, 150)), 0.2), (((500, 30), (590, 150), (410, 150)), 0.65), (((590, 150), (620, 40), (710, 150)), -0.1), (((290, 150), (410, 150), (500, 350)), 0.1), (((410, 150), (590, 150), (500, 350)), 0.4), (((590, 150), (710, 150), (500, 350)), -0.24):
        p.path(poly(d), lt(stone_, tone) if tone > 0 else mix(stone_, '#34647e', -tone * 2))


@painted
def nazar_amulet(p):
    """blown by hand, with the breath still in it"""
    c = '#38589c'
    ring = lambda x, y, r, q: smooth([(x + math.cos(k * 0.785) * r * (1, 0.97, 1.01)[k % 3], y + math.sin(k * 0.785) * r * q) for k in range(8)], True)
    with relief(p, 260, 0.5, 0.45, '#1f2450'):
        p.path(ring(500, 500, 454, 1.03), glowing(p, c, '#202858'))
    for d, tone in ((ring(490, 490, 262, 1.04), '#ece8da'), (ring(500, 484, 168, 1), '#78b0c2'), (ring(492, 478, 84, 1.05), '#33303f')):
        with relief(p, 50, 0.35, 0.35, '#1f2450'):
            p.path(d, tone)
    for x, y, r in ((190, 640, 20), (230, 700, 13), (800, 330, 17), (690, 850, 22), (740, 820, 11), (610, 120, 14)):
        p.path(oval(x, y, r, r), lt(c, 0.4), 'opacity=".6"')
        p.path(oval(x + r * 0.3, y + r * 0.3, r * 0.7, r * 0.7), dk(c, 0.2), 'opacity=".6"')
    soft(p, ribbon([(120, 500, 8), (170, 300, 60), (330, 150, 8)]), '#dfe6e4', 0.55)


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
