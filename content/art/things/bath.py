"""What belongs to a bath, and what one takes off before it."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import limb, ribbon
from things import painted
from things.barn import lying
from things.gadgets import BRASS, INK, ball
from things.signs import PAPER, RED, SILVER, heart, lit, solid
from things.toy import daisy

ENAMEL, BLUE, DENIM, TEAL, PINE, SKIN = '#ece6da', '#5585ad', '#4d6488', '#74b3ac', '#c88f56', '#e6b28c'


def sewn(p, d, c, width=10, op=0.85):
    p.line(d, c, width, op, 'stroke-dasharray="24 18"')


def woven(p, d, c, size, folds=(), op=0.35):
    """a garment; folds: valleys in it, each from x, y over x, y to x, y"""
    with relief(p, size, 0.5, 0.4):
        p.path(d, lit(p, c))
    p.texture(d, 'cloth', op)
    with p.group(clip=d):
        for (a, b), (u, v), (x, y) in folds:
            soft(p, ribbon([(a, b, 4), (u, v, 34), (x, y, 4)]), dk(c, 0.6), 0.45)
            soft(p, ribbon([(a - 26, b - 8, 4), (u - 30, v - 14, 26), (x - 24, y - 8, 4)]), lt(c, 0.6), 0.35)


# ================================================================ to get clean
@painted
def bathtub(p):
    """taken"""
    with relief(p, 40, 0.5, 0.6):
        p.line('M880 420V110Q880 50 810 50Q740 50 740 120', BRASS, 30)
        p.path('M680 190Q680 116 740 116T800 190Z', BRASS)
    for x, y in ((700, 212), (744, 236), (784, 208), (716, 262)):
        p.line(f'M{x} {y}v26', '#a9cbd8', 13)
    for x in (230, 760):
        with relief(p, 60, 0.55, 0.5):
            bar(p, [(x, 830, 90), (x + (-30 if x < 500 else 30), 900, 56), (x + (-50 if x < 500 else 50), 940, 66)], BRASS)
    with relief(p, 90, 0.4, 0.4):
        for x, side in ((650, -1), (778, 1)):
            p.path(limb([(x, 540, 84), (x, 404, 104)]) + ''.join(oval(x + side * u, v - 36, r, r * 1.2) for u, v, r in ((-36, 374, 23), (-4, 366, 16), (20, 374, 14), (39, 386, 13), (54, 402, 12))), SKIN)
    with relief(p, 90, 0.4, 0.35, '#5a7086'):
        p.path(''.join(oval(x, y, r, r) for x, y, r in ((180, 470, 70), (270, 420, 84), (370, 440, 76), (460, 400, 72), (550, 450, 74), (330, 350, 54), (620, 480, 50), (420, 330, 36), (860, 490, 50))), '#e3ecea')
    for x, y, r in ((250, 390, 20), (450, 380, 17), (340, 330, 13), (560, 430, 15)):
        p.line(oval(x, y, r, r), '#a9cbd8', 7, 0.8)
    tub = 'M60 500H930C930 700 880 860 740 870H270C120 860 60 700 60 500Z'
    with relief(p, 290, 0.5, 0.35, '#4e4e68'):
        p.path(tub, ENAMEL)
    with relief(p, 50, 0.5, 0.45):
        p.path(box(24, 470, 950, 62, 31), ENAMEL)
    p.line('M110 640Q130 760 210 810', '#fffaee', 20, 0.5)
    p.path(oval(620, 690, 24, 17) + oval(654, 706, 11, 9), '#6f6a70', 'opacity=".7"')


@painted
def toothbrush(p):
    """ready: it is bedtime"""
    c, tf = '#d98c48', 'translate(480,520) rotate(-45) scale(.93)'
    with lying(p, 60, tf, 0.45, 0.4):
        for k in range(8):
            p.path(box(300 + k * 38, -150 + (k % 2) * 10, 34, 130, 10), ('#e9eee8', '#7fb0b8')[k in (3, 4)])
    with lying(p, 70, tf, 0.5, 0.5):
        p.path(limb([(-590, 20, 100), (-420, 24, 122), (-200, 10, 108), (60, 0, 78), (240, -6, 76), (330, 0, 92), (590, 0, 88)]) + oval(-590, 20, 50, 50), c)
    with lying(p, 60, tf, 0.4, 0.45):
        bar(p, [(330, -164, 44), (430, -184, 74), (540, -180, 64), (600, -200, 10)], '#f3efe2')
        p.path(ribbon([(330, -172, 4), (430, -198, 20), (540, -192, 18), (600, -202, 2)]), RED)
    with p.group(tf=tf):
        p.line('M-480 24H-260', lt(c, 0.5), 22, 0.7)
        p.path(oval(-560, 20, 15, 15), dk(c, 0.6))


@painted
def lotion_bottle(p):
    """smells of lavender"""
    with relief(p, 56, 0.5, 0.5):
        p.path('M390 60H610Q640 60 640 90V130H390L310 150Q270 150 270 110Q300 66 390 60Z', '#66797c')
        p.path(box(470, 120, 70, 110) + box(400, 200, 210, 100, 20), '#66797c')
    d = 'M380 290H630Q760 330 760 470V880Q760 966 680 966H330Q250 966 250 880V470Q250 330 380 290Z'
    with relief(p, 260, 0.5, 0.45):
        p.path(d, lit(p, TEAL))
    soft(p, ribbon([(300, 460, 6), (294, 620, 34), (300, 860, 6)]), '#e6f4e8', 0.5, 4)
    solid(p, oval(515, 640, 176, 210), PAPER, 40)
    with relief(p, 26, 0.4, 0.4):
        for x, lean in ((440, -50), (515, 0), (590, 50)):
            p.line(f'M515 800Q515 700 {x} 600', '#6f8f5c', 13)
            for k in range(6):
                u, v = x + lean * k * 0.13, 610 - k * 27
                p.path(oval(u - 13, v, 15, 13) + oval(u + 13, v - 6, 15, 13), '#8a78b4')
    p.line('M470 780Q515 806 560 780', RED, 17)


@painted
def razor(p):
    """and the beard is gone"""
    tf = 'translate(470,530) rotate(45)'
    with lying(p, 90, tf, 0.5, 0.5):
        p.path('M-36 -200L-50 480Q-56 610 0 610T50 480L36 -200Z', PINE)
        p.path(box(-44, -230, 88, 70, 20) + box(-54, 420, 108, 30, 12), SILVER)
    with p.group(tf=tf):
        p.texture('M-36 -160L-50 410H50L36 -160Z', 'grainV', 0.5)
    with lying(p, 90, tf, 0.5, 0.5):
        p.path('M-60 -220Q0 -300 60 -220L40 -190H-40Z', SILVER)
        p.path(box(-230, -430, 460, 210, 50), SILVER)
    with p.group(tf=tf):
        p.path(box(-200, -400, 400, 150, 20), '#66707a')
        for y in (-372, -324, -276):
            p.line(f'M-180 {y}H180', lt(SILVER, 0.5), 22)
    with relief(p, 70, 0.4, 0.4, '#5a7086'):
        p.path(''.join(oval(x, y, r, r) for x, y, r in ((560, 130, 50), (610, 90, 54), (660, 130, 46), (590, 170, 40), (690, 80, 34), (640, 190, 30))), '#f0efe6')


@painted
def hair_pick(p):
    """has met its master: one tooth is gone"""
    c, tf = '#5c4a4c', 'translate(446,554) rotate(45) scale(.92)'
    with lying(p, 60, tf, 0.5, 0.55):
        for k in range(8):
            x, tip = -196 + k * 56, (-566, -290)[k == 5]
            p.path(f'M{x-19} -40L{x-12} {tip}Q{x} {tip-34} {x+12} {tip}L{x+19} -40Z', c)
        p.path('M-226 -70H226Q240 90 130 170Q90 220 100 330Q170 420 130 520Q90 600 0 600T-130 520Q-170 420 -100 330Q-90 220 -130 170Q-240 90 -226 -70Z', c)
    with p.group(tf=tf):
        for points in ([(-190, 0, 4), (-60, 60, 40), (60, 20, 30), (190, 60, 4)], [(-60, 200, 4), (10, 250, 34), (40, 330, 4)]):
            p.path(ribbon(points), '#b9784a', 'filter="url(#b4)" opacity=".55"')
        for d, tone in ((-5, dk(c, 0.6)), (5, lt(c, 0.5)), (0, '#d9a860')):
            heart(p, d, 460 + d, 0.13, tone)


# ================================================================ to wear
@painted
def billed_cap(p):
    """bleached by one long summer"""
    c = '#5b88b0'
    crown = 'M330 690C300 420 440 190 660 180C860 190 960 400 960 690C760 760 520 770 330 690Z'
    woven(p, crown, c, 260, [((860, 330), (900, 480), (890, 640))])
    for d in ('M660 180C560 300 520 500 530 728', 'M660 180C790 300 830 500 810 726'):
        p.line(d, dk(c, 0.45), 11, 0.6)
        sewn(p, d, PAPER, 8, 0.6)
    with relief(p, 50, 0.5, 0.5):
        p.path(oval(660, 180, 50, 28), dk(c, 0.1))
    bill = 'M330 620C200 640 50 740 30 810Q40 850 100 846C300 800 500 780 640 760Q480 740 330 620Z'
    soft(p, bill, INK, 0.4, 10)
    woven(p, bill, lt(c, 0.26), 80, op=0.3)
    for k in (0, 34):
        sewn(p, f'M{320-k} {664+k}C{220-k} {690+k} {120-k*.6} {750+k*.6} {90-k*.4} {800+k*.2}', dk(c, 0.2), 8, 0.7)
    with lying(p, 40, 'translate(430,500) rotate(-12) scale(.8,1)'):
        p.path(oval(0, 0, 104, 104), PAPER)
    with p.group(tf='translate(430,500) rotate(-12) scale(.8,1)'):
        p.line(oval(0, 0, 90, 90), RED, 11)
        p.path('M-60 0Q-10 -50 40 0L70 -30V30L40 0Q-10 50 -60 0Z', TEAL)
        p.path(oval(-30, -6, 7, 7), INK)


@painted
def shorts(p):
    """for the beach; there is always sand in them"""
    c = '#5fa3c0'
    d = 'M110 120H890C910 300 940 600 966 880Q800 960 590 940Q560 780 520 640H480Q440 780 410 940Q200 960 34 880C60 600 90 300 110 120Z'
    with relief(p, 260, 0.5, 0.4):
        p.path(d, lit(p, c))
        with p.group(clip=d):
            for k, tone in enumerate(('#dfe9d8', '#7fb8a4', '#3f6f9c')):
                wave = smooth([(x, 740 + k * 56 + 20 * math.sin(x / 38 + k)) for x in range(0, 1001, 30)])
                p.path(wave + 'V1100H0Z', tone)
    p.texture(d, 'cloth', 0.35)
    with p.group(clip=d):
        for points in ([(500, 200, 6), (496, 400, 30), (500, 650, 20)], [(480, 640, 4), (330, 620, 34), (200, 560, 4)], [(520, 640, 4), (680, 620, 34), (800, 560, 4)]):
            soft(p, ribbon(points), dk(c, 0.6), 0.45)
    solid(p, 'M100 60H900L904 190Q500 220 96 190Z', '#3f6f9c', 60)
    for x in range(130, 900, 44):
        p.line(f'M{x} 80V180', dk('#3f6f9c', 0.4), 9, 0.5)
    with relief(p, 30, 0.5, 0.4):
        p.line('M500 140C400 160 340 270 420 290Q480 290 500 140C600 160 660 270 580 290Q520 290 500 140L420 440M500 140L590 420', PAPER, 24)
    for side in (-1, 1):
        sewn(p, f'M{500+side*300} 210Q{500+side*300} 380 {500+side*420} 430', PAPER, 9, 0.7)
    for _ in range(40):
        p.path(oval(p.r.uniform(640, 930), p.r.uniform(830, 920), 7, 6), '#e3c48c')


@painted
def swim_brief(p):
    """its owner has just learned to swim"""
    c = '#4a80ad'
    d = 'M40 270H960C956 380 930 470 900 520C760 560 650 680 620 830H380C350 680 240 560 100 520C70 470 44 380 40 270Z'
    woven(p, d, c, 190, [((420, 800), (440, 640), (400, 480)), ((580, 800), (570, 640), (620, 480))])
    with p.group(clip=d):
        for side in (-1, 1):
            p.line(f'M{500+side*330} 250L{500+side*300} 640', PAPER, 30, 0.85)
    for side in (-1, 1):
        sewn(p, f'M{500+side*390} 500Q{500+side*140} 570 {500+side*96} 820', lt(c, 0.6), 9)
    solid(p, 'M36 256Q500 280 964 256L960 346Q500 372 42 346Z', dk(c, 0.24), 50)
    with relief(p, 30, 0.5, 0.4):
        p.line('M500 320L440 440M500 320L556 450', PAPER, 20)
    with lying(p, 40, 'translate(300,460) rotate(-8)'):
        p.path(oval(0, 0, 84, 84), PAPER)
    with p.group(tf='translate(300,460) rotate(-8)'):
        p.line('M-50 -14q25 -26 50 0t50 0M-50 20q25 -26 50 0t50 0', c, 16)
        p.line(oval(0, 0, 72, 72), RED, 9)


@painted
def flat_shoe(p):
    """for people who like to walk home barefoot"""
    c = '#4d83a6'
    solid(p, 'M40 640C40 760 50 840 90 880C300 900 420 940 640 960C840 976 960 950 966 890L500 780Z', '#8a5c44', 60)
    inside = 'M40 530C150 452 330 520 480 622Q590 700 700 712L560 800L80 700Z'
    p.path(inside, p.lin((0, '#7a5a50'), (1, '#4a343a')))
    upper = 'M36 520C20 640 30 780 76 850C300 860 440 910 640 926C820 944 960 930 968 870C960 790 860 730 700 706C600 740 470 740 380 690C260 620 160 520 36 520Z'
    with relief(p, 150, 0.5, 0.45):
        p.path(upper, lit(p, c))
    p.texture(upper, 'cloth', 0.35)
    p.line('M44 532C170 540 270 630 384 700C480 748 600 748 696 716', lt(c, 0.4), 17, 0.9)
    with relief(p, 30, 0.4, 0.4):
        daisy(p, 760, 800, 60, '#f0e9da', '#d6a24a', 8)


@painted
def jeans(p):
    """the knee has been mended, and mended again"""
    c = DENIM
    d = 'M290 40H710C724 300 744 640 736 950H540C540 700 530 480 508 330H492C470 480 460 700 460 950H264C256 640 276 300 290 40Z'
    woven(p, d, c, 170, [((470, 330), (390, 350), (310, 320)), ((530, 330), (610, 350), (690, 320)), ((300, 600), (360, 640), (440, 620)), ((560, 760), (640, 790), (720, 760))], 0.6)
    with p.group(clip=d):
        for x in (360, 640):
            soft(p, ribbon([(x, 300, 10), (x, 480, 90), (x, 800, 10)]), lt(c, 0.5), 0.35, 24)
    solid(p, 'M284 30H716L718 104H282Z', dk(c, 0.1), 40)
    for x in (340, 430, 570, 660):
        p.path(box(x - 13, 24, 26, 90, 6), lt(c, 0.1))
    p.line('M500 110V330', dk(c, 0.5), 9, 0.7)
    for line in ('M300 210Q390 220 410 112', 'M700 210Q610 220 590 112', 'M526 112V260Q526 300 504 310'):
        sewn(p, line, '#dfa75c', 9)
    ball(p, 500, 68, 21, BRASS)
    for x in (258, 536):
        solid(p, box(x, 880, 206, 90, 12), lt(c, 0.42), 50)
    with lying(p, 40, 'translate(366,560) rotate(-7)'):
        p.path(box(-70, -76, 140, 152, 10), '#b9584a')
    with p.group(tf='translate(366,560) rotate(-7)'):
        for k in (-36, 0, 36):
            p.line(f'M-66 {k}H66M{k} -72V72', PAPER, 9, 0.5)
        sewn(p, box(-58, -64, 116, 128), PAPER, 9)


@painted
def t_shirt(p):
    """still with its price: nobody has ever bought it"""
    c, trim = '#b9deda', '#5b9ab4'
    p.path(oval(500, 150, 150, 60), dk(trim, 0.4))
    d = 'M340 90Q500 230 660 90L790 130Q860 160 890 230L966 420L800 490L760 410C750 580 760 760 770 900Q500 940 230 900C240 760 250 580 240 410L200 490L34 420L110 230Q140 160 210 130Z'
    with relief(p, 230, 0.5, 0.4):
        p.path(d, lit(p, c))
        with p.group(clip=d):
            p.line('M34 420L200 490M966 420L800 490', trim, 90)
    p.texture(d, 'cloth', 0.3)
    with p.group(clip=d):
        for points in ([(250, 400, 4), (330, 500, 34), (350, 640, 4)], [(750, 400, 4), (690, 500, 34), (670, 640, 4)], [(300, 880, 4), (360, 760, 30), (380, 640, 4)], [(640, 890, 4), (620, 780, 30), (640, 690, 4)]):
            soft(p, ribbon(points), dk(c, 0.6), 0.4)
    with relief(p, 40, 0.5, 0.45):
        p.line('M340 96Q500 236 660 96', trim, 50)
    solid(p, 'M570 370H730V520Q650 590 570 520Z', lt(c, 0.14), 40)
    sewn(p, 'M586 400H714M586 510Q650 566 714 510', trim, 9)
    p.line('M240 480Q250 540 300 560', PAPER, 9)
    with lying(p, 40, 'translate(330,610) rotate(16)'):
        p.path('M-52 -40L-20 -76H20L52 -40V90H-52Z', '#ecd6a4')
    with p.group(tf='translate(330,610) rotate(16)'):
        p.path(oval(0, -48, 10, 10), INK)
        p.line('M-28 0H28M-28 30H28M-28 60H6', RED, 13)


@painted
def rolled_up_newspaper(p):
    """somebody is stuck in the crossword"""
    c, tf = '#ddd6c6', 'translate(500,500) rotate(38)'
    roll = 'M-430 -200H400Q450 -190 450 0T400 200H-430Q-490 190 -490 0T-430 -200Z'
    with lying(p, 300, tf, 0.55, 0.4):
        p.path(roll, c)
    with p.group(tf=tf):
        with p.group(clip=roll):
            p.path(box(-360, -120, 250, 40), '#6a6468')
            p.path(box(-366, -56, 172, 172), '#6a6468')
            for k in range(16):
                if k not in (2, 5, 11, 12):
                    p.path(box(-360 + k % 4 * 41, -50 + k // 4 * 41, 36, 36), lt(c, 0.5))
            p.line('M-352 -38l20 14M-318 3l-20 18M-270 -40v18M-270 44l16 14M-228 88l16 12M-228 10v16', BLUE, 9)
            for y in (-50, -16, 18, 52, 86, 120, 154):
                p.line(f'M-170 {y}H-70M90 {y}H200M230 {y}H{340 if y % 4 else 300}', '#8a8688', 11)
            p.path(box(90, -130, 260, 50), '#6a6468')
            p.line('M-360 152H-220', '#8a8688', 11)
    with lying(p, 60, tf, 0.5, 0.4):
        p.path(oval(410, 0, 70, 196), lt(c, 0.14))
    with p.group(tf=tf):
        for q in (0.78, 0.56, 0.34):
            p.line(oval(410 + (1 - q) * 10, (1 - q) * 20, 70 * q, 196 * q), '#8a8284', 13, 0.7)
        p.path(oval(414, 8, 15, 40), '#5c5458')
    with lying(p, 40, tf, 0.5, 0.5):
        p.path('M-20 -206Q20 -100 20 0T-20 206H30Q70 100 70 0T30 -206Z', '#d07a4c')
