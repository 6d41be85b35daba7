"""What one wears, from hat to shoe."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from things import painted
from things.materials import (
    BRASS, BRIGHT_GOLD, BRIGHT_RED, CREAM, GOLD, INDIGO, INK, MINT, OAK, OCHRE, RED, ROSE, ball, bow, golden, lit, lying, solid, stitches, tassel,
)
from things.nature import BRICK, CHINA, cherry_blossom, daisy

STRAW_HAT, PINK, DENIM, CLOTH = '#dcb874', '#d98ba2', '#4d6488', '#c9a268'


# ================================================================ on the head
def _bow(p, c, tf):
    """of ribbon, with two long ends"""
    with p.group(tf=tf):
        p.path(oval(120, 16, 60, 40) + oval(320, -20, 60, 50), dk(c, 0.5))
    with lying(p, 80, tf, 0.6, 0.5):
        for pts in ([(220, 60, 40), (270, 160, 86), (250, 270, 96), (290, 340, 100)], [(230, 50, 40), (330, 120, 84), (390, 200, 90), (450, 236, 90)]):
            p.path(ribbon(pts), dk(c, 0.1))
        for pts in ([(214, 40, 30), (130, -20, 130), (70, -10, 120), (90, 60, 40), (214, 50, 20)], [(214, 40, 30), (300, -70, 120), (370, -60, 120), (350, 20, 50), (214, 50, 20)]):
            p.path(ribbon(pts), c)
        p.path(oval(216, 44, 50, 54), lt(c, 0.16))


@painted
def womans_hat(p):
    """worn to pick flowers; some have come along"""
    c, violet, tf = STRAW_HAT, '#7f5fa6', 'translate(478,540) rotate(15)'
    brim = smooth([(-450, 40), (-360, -110), (-140, -180), (120, -180), (340, -110), (450, 50), (390, 210), (180, 300), (-60, 290), (-300, 220)], True)
    crown = smooth([(-236, 60), (-226, -140), (-150, -290), (0, -346), (150, -300), (230, -150), (244, 60), (120, 120), (-110, 120)], True)
    with lying(p, 150, tf):
        p.path(brim, c)
        with p.group(clip=brim):
            for k in range(9):
                p.line(oval(0, 54, 450 - k * 26, 240 - k * 17), (dk(c, 0.42), lt(c, 0.4))[k % 2], 9, 0.55)
    with p.group(tf=tf), p.group(clip=brim):
        soft(p, oval(40, 110, 290, 120), '#5a3424', 0.5, 24)
    with lying(p, 330, tf):
        p.path(crown, lt(c, 0.12))
        with p.group(clip=crown):
            for k in range(11):
                p.line(f'M-260 {90-k*42}Q0 {170-k*44} 260 {90-k*42}', (dk(c, 0.42), lt(c, 0.4))[k % 2], 9, 0.5)
    with lying(p, 80, tf):
        p.path('M-240 -40Q0 60 240 -40L246 62Q120 130 0 130Q-130 130 -238 62Z', violet)
    _bow(p, violet, tf)
    for x, y, s in ((-40, 20, 88), (46, 78, 74), (-116, 74, 66)):
        with lying(p, 34, tf, 0.45, 0.3):
            daisy(p, x, y, s, lt(CREAM, 0.4), '#d6a24a', 8)


@painted
def top_hat(p):
    """of silk; its owner has not used his ticket yet"""
    c, gold = '#4a434e', '#cda045'
    brim = smooth([(30, 600), (60, 540), (140, 560), (240, 640), (500, 690), (760, 640), (860, 560), (940, 540), (970, 600), (930, 730), (780, 850), (500, 904), (220, 850), (70, 730)], True)
    with relief(p, 130, 0.55, 0.45):
        p.path(brim, c)
    p.line('M46 590Q90 740 260 824T500 880T740 824T954 590', lt(c, 0.3), 13, 0.6)
    soft(p, oval(520, 730, 320, 80), SHADE, 0.6, 24)
    crown = 'M206 190Q280 440 258 690Q500 800 742 690Q720 440 794 190Z'
    with relief(p, 330, 0.55, 0.35):
        p.path(crown, p.lin((0, dk(c, 0.3)), (0.2, lt(c, 0.22)), (0.42, c), (0.75, dk(c, 0.24)), (0.88, lt(c, 0.1)), (1, dk(c, 0.3)), to=(1, 0)))
    with p.group(clip=crown):
        soft(p, ribbon([(330, 230, 40), (350, 400, 56), (340, 560, 40)]), lt(c, 0.5), 0.35, 24)
        with relief(p, 90, 0.5, 0.5):
            p.path('M200 560Q500 690 800 560V690Q500 800 200 690Z', gold)
    with relief(p, 60, 0.5, 0.5):
        p.path(oval(500, 190, 296, 66), lt(c, 0.08))
    soft(p, oval(520, 200, 200, 34), dk(c, 0.5), 0.7)
    with p.group(tf='translate(640,590) rotate(14)'):
        p.path(box(-60, -150, 130, 210, 8), SHADE, 'opacity=".4" filter="url(#b4)" transform="translate(8,8)"')
        p.path(box(-64, -150, 130, 206, 8), p.lin((0, '#f2e6c8'), (1, '#d8c49a')))
        p.path(box(-48, -132, 98, 60, 4), RED)
        for y in (-46, -22, 2):
            p.line(f'M-44 {y}H44', '#7a6458', 8, 0.7)
    p.path('M560 676Q650 658 736 622L742 690Q660 730 560 744Z', p.lin((0, gold), (1, dk(gold, 0.2))))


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


@painted
def billed_cap(p):
    """bleached by one long summer"""
    c = '#5b88b0'
    crown = 'M330 690C300 420 440 190 660 180C860 190 960 400 960 690C760 760 520 770 330 690Z'
    woven(p, crown, c, 260, [((860, 330), (900, 480), (890, 640))])
    for d in ('M660 180C560 300 520 500 530 728', 'M660 180C790 300 830 500 810 726'):
        p.line(d, dk(c, 0.45), 11, 0.6)
        sewn(p, d, CREAM, 8, 0.6)
    with relief(p, 50, 0.5, 0.5):
        p.path(oval(660, 180, 50, 28), dk(c, 0.1))
    bill = 'M330 620C200 640 50 740 30 810Q40 850 100 846C300 800 500 780 640 760Q480 740 330 620Z'
    soft(p, bill, INK, 0.4, 10)
    woven(p, bill, lt(c, 0.26), 80, op=0.3)
    for k in (0, 34):
        sewn(p, f'M{320-k} {664+k}C{220-k} {690+k} {120-k*.6} {750+k*.6} {90-k*.4} {800+k*.2}', dk(c, 0.2), 8, 0.7)
    with lying(p, 40, 'translate(430,500) rotate(-12) scale(.8,1)'):
        p.path(oval(0, 0, 104, 104), CREAM)
    with p.group(tf='translate(430,500) rotate(-12) scale(.8,1)'):
        p.line(oval(0, 0, 90, 90), BRIGHT_RED, 11)
        p.path('M-60 0Q-10 -50 40 0L70 -30V30L40 0Q-10 50 -60 0Z', MINT)
        p.path(oval(-30, -6, 7, 7), INK)


@painted
def graduation_cap(p):
    """the last sum was done on it, in chalk"""
    c, gold = '#4c4654', '#d6a044'
    with relief(p, 130, 0.5, 0.5):
        p.path('M270 480L290 740Q380 850 560 840Q740 820 770 700L790 470Z', dk(c, 0.1))
    p.path('M270 500L520 660L790 480V560L530 740L280 590Z', SHADE, 'opacity=".35" filter="url(#b10)"')
    top = 'M29 350L560 104Q580 98 600 106L960 290Q976 300 960 312L500 620Q480 632 460 620L34 374Q20 362 29 350Z'
    p.path(top, dk(c, 0.5), 'transform="translate(0,26)"')
    with relief(p, 50, 0.3, 0.7):
        p.path(top, p.lin((0, lt(c, 0.16)), (1, c), to=(0.6, 1)))
    with p.group(tf='matrix(.74 -.44 .7 .43 466 546)'):
        p.line('M-20 -60Q20 -100 40 -60Q40 -20 -20 20H46M90 -40H140M115 -66V-14M184 -60Q224 -100 244 -60Q244 -20 184 20H250M296 -50H346M296 -20H346M400 -80L380 -10H440M424 -40V30', '#e6dfd2', 17, 0.85)
    with relief(p, 34):
        p.path(ribbon([(500, 320, 26), (340, 400, 28), (190, 480, 28), (160, 560, 28), (160, 700, 30)]), gold)
        p.path(oval(500, 316, 44, 28), gold)
    tassel(p, 160, 690, 250, gold)


@painted
def crown(p):
    """one stone was lost; a button does as well"""
    back = 'M120 560L250 160L380 400L500 200L620 400L750 160L880 560Q500 400 120 560Z'
    p.path(back, p.lin((0, '#c08838'), (1, '#7a4a28')), 'stroke="#a06c30" stroke-width="20" stroke-linejoin="round"')
    d = 'M104 880L44 260Q130 450 250 520Q330 400 320 130Q420 440 500 470Q580 440 680 130Q670 400 750 520Q870 450 956 260L896 880Q500 1000 104 880Z'
    with relief(p, 150, 0.5, 0.45):
        p.path(d, golden(p), 'stroke="#c89038" stroke-width="14" stroke-linejoin="round"')
    with relief(p, 40, 0.5, 0.6):
        for y in (620, 850):
            p.line(f'M{62+(y-560)*.12:.0f} {y}Q500 {y+124} {938-(y-560)*.12:.0f} {y}', GOLD, 32)
    for x, y, r in ((250, 140, 44), (500, 176, 36), (750, 140, 44), (50, 236, 46), (320, 92, 58), (680, 92, 58), (950, 236, 46)):
        ball(p, x, y, r, GOLD if y != 140 and y != 176 else dk(GOLD, 0.3))
    for x, y, rx, ry, c in ((164, 772, 44, 62, '#4f8f7c'), (318, 812, 44, 52, RED), (682, 812, 44, 52, RED), (836, 772, 44, 62, '#4f8f7c')):
        p.path(oval(x, y, rx + 14, ry + 14), '#8f5c28')
        p.path(oval(x, y, rx, ry), p.rad((0, lt(c, 0.5)), (0.5, c), (1, dk(c, 0.4)), at=(0.38, 0.32, 0.75)))
    c = '#5d86a6'
    p.path(oval(506, 830, 94, 94), '#7a4a28', 'filter="url(#b4)" opacity=".7"')
    with relief(p, 80):
        p.path(oval(500, 820, 90, 90), c)
    p.path(oval(500, 820, 60, 60), dk(c, 0.16))
    for x, y in ((-1, -1), (1, -1), (-1, 1), (1, 1)):
        p.path(oval(500 + x * 22, 820 + y * 22, 12, 12), INK)
    p.line('M478 798L522 842M522 798L478 842', CREAM, 11)


# ================================================================ on the body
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
    stitches(p, 'M592 640L700 626', w=7, gap='26 20')


def _sash(p):
    """and the fan that is stuck behind it"""
    with p.group(tf='translate(620,372) rotate(24)'):
        for k in range(5):
            with relief(p, 24):
                p.path(limb([(0, 40, 20), ((k - 2) * 16, -50, 34), ((k - 2) * 27, -110, 40)]), (GOLD, lt(GOLD, 0.4))[k % 2])
    sash = 'M290 350Q500 380 710 350L716 560Q500 590 284 560Z'
    with relief(p, 110):
        p.path(sash, '#7fa3b0')
    with p.group(clip=sash):
        for k in range(12):
            p.path(poly(((300 + k * 40, 372), (320 + k * 40, 392), (300 + k * 40, 412), (280 + k * 40, 392))) + poly(((320 + k * 40, 506), (340 + k * 40, 526), (320 + k * 40, 546), (300 + k * 40, 526))), lt('#7fa3b0', 0.5), 'opacity=".7"')
    with relief(p, 34):
        p.line('M288 458Q500 484 712 458', INDIGO, 32)
        p.path(oval(500, 470, 42, 32), INDIGO)


@painted
def kimono(p):
    """for the blossom festival, with a fan in its sash"""
    c, lining = PINK, '#b84a56'
    body = 'M330 130L500 90L670 130L700 400L716 964Q500 984 284 964L300 400Z'
    for s in (-1, 1):
        at = lambda x: 500 + s * x
        sleeve = f'M{at(130)} 60Q{at(260)} 84 {at(380)} 130L{at(470)} 700Q{at(360)} 760 {at(232)} 744L{at(196)} 430Z'
        p.path(f'M{at(230)} 560L{at(262)} 752L{at(210)} 744L{at(190)} 560Z', lining)
        with relief(p, 150, 0.5, 0.45):
            p.path(sleeve, c)
        with p.group(clip=sleeve):
            p.line(f'M{at(490)} 690Q{at(370)} 752 {at(220)} 734', lining, 24)
            for x, y, r in ((300, 250, 42), (400, 420, 70), (290, 560, 54), (392, 640, 44), (230, 400, 30)):
                cherry_blossom(p, at(x), y, r, turn=x)
            soft(p, ribbon([(at(190), 200, 8), (at(214), 400, 50), (at(240), 620, 8)]), dk(c, 0.6), 0.4)
    with relief(p, 170, 0.5, 0.45):
        p.path(body, lt(c, 0.05))
    with p.group(clip=body):
        for x, y, r in ((390, 870, 86), (560, 760, 66), (640, 900, 74), (352, 690, 44), (500, 930, 44), (380, 250, 40), (630, 220, 36), (640, 640, 36)):
            cherry_blossom(p, x, y, r, turn=x)
        soft(p, ribbon([(560, 560, 6), (580, 760, 34), (590, 990, 50)]), dk(c, 0.6), 0.4)
        p.line('M556 560Q570 780 566 980', dk(c, 0.5), 8, 0.6)
    p.texture(body, 'cloth', 0.16)
    for d, tone in (('M640 50L690 120L500 380L430 330Z', dk(CREAM, 0.06)), ('M360 50L310 120L540 400L584 340Z', CREAM)):
        with relief(p, 50):
            p.path(d, tone)
            p.path(d, INDIGO, 'transform="translate(500,50) scale(.8) translate(-500,-70)"')
    _sash(p)


@painted
def martial_arts_uniform(p):
    """washed so often that it could stand on its own"""
    c, belt = '#eae4d8', '#4a434a'
    for s in (-1, 1):
        at = lambda x: 500 + s * x
        sleeve = f'M{at(110)} 50Q{at(280)} 70 {at(340)} 190L{at(472)} 690L{at(310)} 760L{at(200)} 470Z'
        with relief(p, 140, 0.4, 0.4, '#5a5470'):
            p.path(sleeve, c)
        with p.group(clip=sleeve):
            for x, y, u, v in ((230, 420, 380, 380), (250, 520, 400, 500), (230, 330, 340, 250)):
                soft(p, ribbon([(at(x), y, 6), (at((x + u) / 2), (y + v) / 2 + 20, 26), (at(u), v, 4)]), '#8a8494', 0.5)
            p.line(f'M{at(300)} 726L{at(480)} 654', dk(c, 0.3), 8, 0.8)
    body = 'M390 40H610L690 130L720 560L770 960Q640 990 520 950L500 900L480 960Q360 990 230 960L280 560L310 130Z'
    with relief(p, 170, 0.4, 0.4, '#5a5470'):
        p.path(body, lt(c, 0.2))
    with p.group(clip=body):
        p.path('M500 600L520 1000H800V600Z', '#8a8494', 'opacity=".14"')
        for pts in ([(330, 560, 6), (360, 420, 30), (350, 260, 4)], [(660, 560, 6), (630, 440, 30), (650, 300, 4)], [(370, 700, 6), (340, 820, 34), (330, 950, 10)], [(640, 700, 6), (670, 820, 34), (680, 950, 10)]):
            soft(p, ribbon(pts), '#8a8494', 0.5)
    p.texture(body, 'cloth', 0.16)
    p.path('M410 40Q500 90 590 40L500 240Z', '#a89c98')
    for d in ('M586 30L650 70L470 440L400 400Z', 'M414 30L350 70L560 580L640 560Z'):
        with relief(p, 50, 0.45, 0.5, '#5a5470'):
            p.path(d, lt(c, 0.4))
    with relief(p, 60, 0.5, 0.55):
        p.path(ribbon([(500, 630, 60), (420, 760, 74), (370, 880, 76)]), belt)
        p.path(ribbon([(510, 630, 60), (580, 740, 74), (640, 850, 76)]), belt)
        p.path('M276 550Q500 600 724 550L730 640Q500 690 270 640Z', belt)
        p.path(box(440, 576, 124, 96, 32), lt(belt, 0.1))
    for x, y, a in ((384, 846, 20), (620, 820, -28)):
        p.path(box(x - 37, y - 9, 74, 18), GOLD, f'transform="rotate({a} {x} {y})"')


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
    p.line('M240 480Q250 540 300 560', CREAM, 9)
    with lying(p, 40, 'translate(330,610) rotate(16)'):
        p.path('M-52 -40L-20 -76H20L52 -40V90H-52Z', '#ecd6a4')
    with p.group(tf='translate(330,610) rotate(16)'):
        p.path(oval(0, -48, 10, 10), INK)
        p.line('M-28 0H28M-28 30H28M-28 60H6', BRIGHT_RED, 13)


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
            p.line(f'M-66 {k}H66M{k} -72V72', CREAM, 9, 0.5)
        sewn(p, box(-58, -64, 116, 128), CREAM, 9)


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
        p.line('M500 140C400 160 340 270 420 290Q480 290 500 140C600 160 660 270 580 290Q520 290 500 140L420 440M500 140L590 420', CREAM, 24)
    for side in (-1, 1):
        sewn(p, f'M{500+side*300} 210Q{500+side*300} 380 {500+side*420} 430', CREAM, 9, 0.7)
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
            p.line(f'M{500+side*330} 250L{500+side*300} 640', CREAM, 30, 0.85)
    for side in (-1, 1):
        sewn(p, f'M{500+side*390} 500Q{500+side*140} 570 {500+side*96} 820', lt(c, 0.6), 9)
    solid(p, 'M36 256Q500 280 964 256L960 346Q500 372 42 346Z', dk(c, 0.24), 50)
    with relief(p, 30, 0.5, 0.4):
        p.line('M500 320L440 440M500 320L556 450', CREAM, 20)
    with lying(p, 40, 'translate(300,460) rotate(-8)'):
        p.path(oval(0, 0, 84, 84), CREAM)
    with p.group(tf='translate(300,460) rotate(-8)'):
        p.line('M-50 -14q25 -26 50 0t50 0M-50 20q25 -26 50 0t50 0', c, 16)
        p.line(oval(0, 0, 72, 72), BRIGHT_RED, 9)


def _lapels(p, c):
    p.path('M400 74Q500 10 596 74L550 330L500 400L440 300Z', dk(c, 0.62))
    with relief(p, 50, 0.55, 0.5):
        p.path('M404 60L330 130L300 250L380 260L356 310L536 440Q470 230 404 60Z', lt(c, 0.14))
        p.path('M592 60L664 130L696 250L616 260L640 310L536 440Q570 230 592 60Z', lt(c, 0.08))
        p.path('M400 62Q500 -2 596 62L580 130Q500 70 416 130Z', lt(c, 0.1))
    daisy(p, 356, 214, 44, CREAM, '#d6a24a', 8)


def _paper(p, c):
    with relief(p, 40):
        p.path(poly(((596, 596), (700, 566), (736, 700), (630, 730))), '#e6dcc6')
    for k in range(3):
        p.line(f'M{616+k*5} {624+k*24}L{696+k*5} {602+k*24}', INK, 10, 0.5)
    with relief(p, 40):
        p.path(poly(((590, 696), (730, 660), (744, 716), (604, 752))), lt(c, 0.1))
        p.path(poly(((274, 664), (400, 696), (386, 752), (260, 716))), lt(c, 0.1))


def _sleeves(p, c):
    for s in (-1, 1):
        x = lambda u: 497 + s * u
        with relief(p, 140, 0.55, 0.45):
            p.path(ribbon([(x(100), 150, 60), (x(170), 210, 140), (x(270), 390, 150), (x(324), 540, 130)]), dk(c, 0.05))
        with relief(p, 60):
            p.path(ribbon([(x(304), 500, 152), (x(340), 612, 146)]), dk(c, 0.16))


@painted
def coat(p):
    """with the paper of this morning in its pocket"""
    c = CLOTH
    _sleeves(p, c)
    body = smooth([(330, 120), (430, 76), (570, 76), (664, 120), (716, 300), (674, 520), (730, 740), (770, 930), (500, 964), (226, 930), (266, 740), (322, 520), (280, 300)], True)
    with relief(p, 220, 0.55, 0.45):
        p.path(body, c)
    p.texture(body, 'cloth', 0.2)
    with p.group(clip=body):
        for points in ([(340, 560, 4), (320, 740, 30), (300, 960, 44)], [(640, 560, 4), (660, 740, 26), (690, 960, 40)], [(560, 570, 6), (580, 760, 20), (586, 980, 24)]):
            soft(p, ribbon(points), dk(c, 0.6), 0.5)
        p.line('M560 330Q576 620 574 980', dk(c, 0.5), 9, 0.7)
        stitches(p, 'M246 908Q500 942 752 908', lt(c, 0.6))
    _lapels(p, c)
    for x in (440, 546):
        ball(p, x, 410, 21, '#7a4c38')
    _paper(p, c)
    with relief(p, 50):
        p.path(ribbon([(310, 516, 66), (500, 536, 70), (686, 516, 66)]), dk(c, 0.2))
        p.path(ribbon([(470, 540, 44), (430, 650, 60), (410, 740, 58)]), dk(c, 0.14))
        p.path(ribbon([(490, 540, 44), (520, 640, 58), (514, 700, 58)]), dk(c, 0.14))
        p.path(box(440, 490, 90, 90, 26), dk(c, 0.08))


def knitted(p, points, c, stripes=(), size=120):
    """wool along a line of (x, y, width); stripes: (from, to, colour), counted in rows"""
    d, rows, stitches = ribbon(points), [points[0]], ''
    for q in curve(points, 20):
        if math.dist(q[:2], rows[-1][:2]) > 40:
            rows.append(q)
    rows.append(points[-1])
    for (x, y, w), (u, v, _) in zip(rows, rows[1:]):
        way = math.hypot(u - x, v - y) or 1
        a, b = (u - x) / way, (v - y) / way
        for k in range(-3, 4):
            m, n, q, h = x - b * k * w / 7, y + a * k * w / 7, w / 15, way * 0.42
            stitches += f'M{m+b*q-a*h:.0f} {n-a*q-b*h:.0f}L{m+a*h:.0f} {n+b*h:.0f}L{m-b*q-a*h:.0f} {n+a*q-b*h:.0f}'
    with relief(p, size, 0.55, 0.45):
        p.path(d, c)
        with p.group(clip=d):
            for a, b, tone in stripes:
                p.path(ribbon([(x, y, w * 1.2) for x, y, w in rows[a : b + 1]], 2), tone)
            p.line(stitches, SHADE, 9, 0.2, 'transform="translate(4,6)"')
            p.line(stitches, GLOW, 8, 0.2)


def _loose_end(p, points, c, pale):
    (u, v, _), (x, y, w) = points[-2:]
    a = math.atan2(y - v, x - u)
    with relief(p, 24):
        for k in range(6):
            m, n = x - math.sin(a) * w * (k - 2.5) / 6.2, y + math.cos(a) * w * (k - 2.5) / 6.2
            p.line(f'M{m:.0f} {n:.0f}q{math.cos(a)*50-8:.0f} {math.sin(a)*50:.0f} {math.cos(a)*82:.0f} {math.sin(a)*82:.0f}', (c, pale)[k % 2], 25)
    knitted(p, points, c, ((7, 8, pale), (10, 11, pale)))


@painted
def scarf(p):
    """its last row is coming undone"""
    c, pale = '#d94c38', '#ebbb70'
    knitted(p, [(266, 300, 110), (300, 160, 116), (420, 92, 112), (590, 92, 112), (710, 160, 116), (744, 300, 110)], dk(c, 0.4))
    _loose_end(p, [(610, 380, 150), (640, 560, 190), (670, 730, 200), (676, 868, 204)], dk(c, 0.08), pale)
    knitted(p, [(300, 158, 8), (262, 250, 110), (300, 350, 150), (420, 424, 164), (590, 424, 164), (710, 350, 150), (748, 250, 110), (710, 158, 8)], c)
    _loose_end(p, [(606, 290, 150), (530, 420, 190), (400, 580, 204), (290, 752, 210)], lt(c, 0.08), pale)
    p.line('M196 690Q140 700 176 740Q220 770 180 800Q150 830 190 850', pale, 15)


@painted
def necktie(p):
    """there was tomato soup"""
    cloth_, stripe, tie = '#dfe3dc', '#7099b8', '#dcaa42'
    shirt = 'M29 230Q40 110 200 60L500 40L800 60Q960 110 971 230V920Q971 971 920 971H80Q29 971 29 920Z'
    with relief(p, 150, 0.45, 0.4):
        p.path(shirt, cloth_)
        with p.group(clip=shirt):
            for k in range(9):
                p.path(box(34 + k * 110, 0, 54, 1000), stripe)
    with p.group(clip=shirt):
        p.path(box(440, 300, 120, 700), cloth_)
        for x in (130, 870):
            soft(p, ribbon([(x, 180, 4), (x + (500 - x) * 0.05, 560, 40), (x, 980, 20)]), '#4a5a74', 0.4, 10)
    p.path(oval(500, 150, 190, 110), '#8f8a90')
    p.path('M330 110Q500 250 670 110L640 70Q500 150 360 70Z', dk(cloth_, 0.3))
    with relief(p, 110, 0.5, 0.45):
        p.path('M452 370L548 370L640 840L500 968L360 840Z', tie)
    with relief(p, 80, 0.5, 0.45):
        p.path('M416 250Q500 290 584 250L552 392Q500 410 448 392Z', lt(tie, 0.08))
    for s in (-1, 1):
        with relief(p, 80, 0.5, 0.45):
            p.path(f'M{500+s*160} 29Q{500+s*250} 60 {500+s*270} 130L{500+s*210} 400L{500+s*20} 252Q{500+s*140} 160 {500+s*160} 29Z', '#eee9dc')
    for x, y, q in ((470, 700, 44), (520, 776, 22), (560, 640, 15)):
        p.path(smooth([(x + q * math.cos(k) * p.r.uniform(0.75, 1.2), y + q * math.sin(k) * p.r.uniform(0.75, 1.2)) for k in range(6)], True), '#b5382c')


@painted
def gloves(p):
    """one finger has been darned"""
    c = '#7d9ba6'
    for side, at, turn in ((1, (285, 385), -9), (-1, (710, 585), 10)):
        spin = lambda x, y: (at[0] + side * x * math.cos(math.radians(turn)) - y * math.sin(math.radians(turn)), at[1] + side * x * math.sin(math.radians(turn)) + y * math.cos(math.radians(turn)))
        bend = lambda *pts: [(*spin(x, y), w) for x, y, w in pts]
        with relief(p, 110, 0.5, 0.42):
            for k, (x, top) in enumerate(((-126, -256), (-46, -324), (40, -314), (120, -240))):
                bar(p, bend((x * 0.8, 20, 92), (x * 1.05, top * 0.5, 84), (x * 1.2, top, 76)), c)
                if side < 0 and k == 1:
                    p.path(limb(bend((x * 1.11, top * 0.66, 82), (x * 1.2, top, 76))), BRICK)
            bar(p, bend((90, 140, 110), (190, 60, 84), (236, -30, 74)), c)
            p.path(smooth([spin(*q) for q in ((-160, -20), (0, -60), (150, -10), (150, 160), (130, 240), (-130, 240), (-150, 140))], True), c)
        with relief(p, 90, 0.5, 0.45):
            p.path(smooth([spin(*q) for q in ((-150, 210), (0, 196), (150, 210), (160, 340), (0, 356), (-160, 340))], True), mix(c, CHINA, 0.3))
        for k in range(-5, 6):
            (x, y), (u, v) = spin(k * 27, 220), spin(k * 28, 336)
            p.line(f'M{x:.0f} {y:.0f}L{u:.0f} {v:.0f}', dk(c, 0.45), 9, 0.5)
        for k in range(-4, 5):  # knitted
            for j in range(6):
                (x, y), (u, v), (s, t) = spin(k * 30 - 12, j * 34 - 12), spin(k * 30, j * 34), spin(k * 30 + 12, j * 34 - 12)
                p.line(f'M{x:.0f} {y:.0f}L{u:.0f} {v:.0f}L{s:.0f} {t:.0f}', dk(c, 0.4), 6, 0.35)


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


# ================================================================ on the feet
@painted
def mans_shoe(p):
    """its toe is curious"""
    c = '#a06a48'
    with relief(p, 60, 0.5, 0.4):
        p.path('M44 850L50 946Q52 960 80 960H290L340 926H740Q920 940 956 900Q976 870 950 850Z', '#5a4540')
    p.path(smooth([(56, 530), (110, 496), (230, 490), (340, 500), (330, 600), (200, 640), (80, 600)], True), '#5a3a34')
    d = smooth([(50, 520), (100, 566), (180, 592), (270, 576), (330, 500), (384, 466), (450, 530), (540, 610), (660, 670), (800, 694), (910, 744), (968, 830), (950, 884), (740, 910), (400, 902), (200, 906), (60, 890), (34, 760), (38, 600)], True)
    with relief(p, 220, 0.5, 0.45):
        p.path(d, c)
    with p.group(clip=d):
        p.path('M690 640Q650 790 720 940H1000V640Z', dk(c, 0.12))
        for x, y, u in ((690, 660, 650), (668, 650, 628), (250, 560, 200), (274, 560, 224)):
            p.line(f'M{x} {y}Q{u} 790 {x+30} 940', lt(c, 0.5), 7, 0.8, 'stroke-dasharray="12 10"')
        soft(p, ribbon([(480, 900, 6), (540, 800, 40), (640, 730, 6)]), dk(c, 0.6), 0.35)
        soft(p, ribbon([(730, 720, 6), (820, 724, 30), (900, 770, 6)]), lt(c, 0.7), 0.5)
    hole = smooth([(800, 776), (862, 770), (910, 806), (890, 850), (820, 854), (780, 816)], True)
    p.path(hole, '#4a2c2a')
    with relief(p, 50, 0.4, 0.4):
        p.path(oval(846, 816, 46, 30), '#dfa48a')
    for k in range(4):
        x, y = 392 + k * 50, 540 + k * 40
        p.line(f'M{x-70} {y+60}Q{x-30} {y} {x+30} {y-6}', dk(c, 0.5), 24, 0.4, 'transform="translate(4,8)"')
        p.line(f'M{x-70} {y+60}Q{x-30} {y} {x+30} {y-6}', CREAM, 19)
    p.line('M326 596Q190 610 230 710T170 810M326 596Q250 660 320 760', CREAM, 17)


@painted
def womans_boot(p):
    """one button is missing"""
    c = '#c07247'
    p.path('M214 800L226 960Q300 980 386 962L420 840Z', p.lin((0, dk(c, 0.6)), (0.4, dk(c, 0.45)), (1, dk(c, 0.7)), to=(1, 0)))
    d = smooth([(222, 90), (300, 110), (420, 112), (520, 96), (590, 70), (596, 220), (566, 400), (556, 540), (620, 640), (740, 720), (846, 790), (872, 870), (820, 916), (660, 914), (520, 884), (410, 846), (300, 858), (208, 840), (216, 700), (250, 540), (240, 320)], True)
    sole = smooth([(204, 822), (300, 846), (410, 834), (520, 874), (660, 902), (872, 872), (868, 930), (760, 950), (600, 944), (480, 902), (400, 872), (300, 884), (210, 870)], True)
    with relief(p, 40):
        p.path(sole, dk(c, 0.6))
    p.path(oval(406, 82, 186, 46), dk(c, 0.66))
    with relief(p, 250, 0.55, 0.45):
        p.path(d, c)
    p.texture(d, 'rough', 0.24)
    with p.group(clip=d):
        for a, b, e in (((250, 560), (360, 600), (500, 560)), ((250, 620), (380, 680), (560, 600)), ((600, 690), (660, 740), (640, 850))):
            soft(p, ribbon([(*a, 4), (*b, 26), (*e, 4)]), dk(c, 0.6), 0.45)
            soft(p, ribbon([(a[0], a[1] - 24, 4), (b[0], b[1] - 26, 20), (e[0], e[1] - 24, 4)]), lt(c, 0.6), 0.4)
        soft(p, oval(770, 800, 60, 26), lt(c, 0.8), 0.5)
    edge = [(440, 108), (476, 180), (446, 260), (470, 350), (440, 430), (462, 520), (470, 600), (560, 700)]
    p.line(smooth(edge), dk(c, 0.6), 15, 0.7)
    p.line(smooth([(x - 20, y) for x, y in edge]), lt(c, 0.6), 7, 0.7, 'stroke-dasharray="18 14"')
    for k, (x, y) in enumerate(((424, 178), (408, 262), (414, 350), (400, 432), (416, 520), (442, 606))):
        if k != 3:
            ball(p, x, y, 23, CREAM)
        else:
            p.line(f'M{x} {y}q-14 30 6 52M{x} {y}q20 14 26 40', CREAM, 7)


def _laced(p):
    near, far = [(386 + k * 43, 254 + k * 70) for k in range(5)], [(530 + k * 33, 244 + k * 66) for k in range(5)]
    for k in range(4):
        for a, b in ((far[k], near[k + 1]), (near[k], far[k + 1])):
            p.line(poly((a, b), False), SHADE, 22, 0.35, 'transform="translate(4,11)"')
            p.line(poly((a, b), False), CREAM if k < 1 else '#c2483a', 23)
    for spot in near:
        ball(p, *spot, 22, BRASS)
    with relief(p, 26):
        p.line('M440 256C360 200 300 300 380 330M440 256C540 170 580 290 480 300M440 256L400 400M440 256L500 390', CREAM, 21)


@painted
def hiking_boot(p):
    """when the lace tore, there was only string"""
    c, sole = '#8f5f41', '#d3a244'
    with relief(p, 60, 0.55, 0.45):
        for k in range(8):
            p.path(box(-46, 0, 92, 70, 14), sole, f'transform="translate({92+k*110},{712+k*29-k//6*(k-5)*16}) rotate(14)"')
        p.path(ribbon([(30, 690, 96), (240, 744, 96), (480, 812, 92), (700, 872, 92), (880, 890, 92), (956, 800, 80)]), sole)
    with relief(p, 70, 0.4, 0.4):
        p.path(ribbon([(66, 190, 60), (200, 130, 90), (380, 130, 90), (500, 180, 50)]), '#b9b3a4')
    p.path(oval(280, 170, 190, 48), dk(c, 0.66), 'transform="rotate(-3 280 170)"')
    boot = smooth([(64, 200), (180, 214), (330, 220), (430, 150), (530, 190), (570, 330), (630, 470), (770, 560), (900, 630), (966, 750), (940, 850), (800, 866), (600, 830), (400, 770), (200, 716), (40, 680), (70, 540), (76, 360)], True)
    with relief(p, 230, 0.55, 0.45):
        p.path(boot, c)
    p.texture(boot, 'rough', 0.3)
    with p.group(clip=boot):
        p.path(smooth([(740, 540), (960, 600), (1010, 860), (840, 900), (700, 800), (690, 660)], True), dk(c, 0.24))
        p.path(smooth([(20, 500), (170, 520), (260, 640), (280, 760), (20, 720)], True), dk(c, 0.24))
        soft(p, oval(850, 660, 70, 34), '#dcb48a', 0.6, 10)
        p.path(smooth([(380, 180), (440, 100), (560, 160), (620, 340), (720, 540), (620, 590), (540, 530), (450, 370)], True), dk(c, 0.4))
    for line in ((724, 580), (680, 670), (700, 800)), ((50, 488), (180, 510), (272, 630), (290, 740)), ((90, 280), (220, 292), (330, 280), (400, 410), (500, 590), (600, 640)):
        stitches(p, smooth(line), lt(c, 0.55))
    _laced(p)


def _laces(p, c):
    """one end has come loose"""
    for k in range(4):
        x, y = 436 + k * 66, 430 + k * 56
        p.path(oval(x - 60, y + 66, 13, 13), INK, 'opacity=".6"')
        with relief(p, 26, 0.5, 0.5):
            p.line(f'M{x-60} {y+66}Q{x} {y+40} {x+30} {y-14}', c, 27)
    with relief(p, 24):
        p.line('M440 420Q340 470 300 560Q280 640 340 660', c, 20)
        p.line('M440 420Q500 330 560 390Q570 440 460 430', c, 20)


@painted
def running_shoe(p):
    """somebody has drawn a wing on it, to be faster"""
    c, white = '#3a7db0', '#ece3d0'
    p.path(smooth([(100, 440), (250, 400), (400, 372), (420, 480), (280, 560), (120, 520)], True), '#4a3c46')
    with relief(p, 90, 0.4, 0.5):
        p.path('M36 760Q20 900 60 940Q300 984 600 966Q900 970 960 900Q984 850 940 800Q500 860 36 760Z', white)
    upper = smooth([(58, 470), (84, 410), (120, 408), (170, 480), (260, 500), (350, 450), (420, 366), (470, 376), (560, 500), (700, 610), (860, 670), (940, 740), (960, 830), (900, 872), (600, 880), (300, 868), (60, 830), (40, 740), (72, 600)], True)
    with relief(p, 220, 0.55, 0.45):
        p.path(upper, c)
    p.texture(upper, 'cloth', 0.25)
    with relief(p, 60, 0.4, 0.5):
        p.path(smooth([(44, 660), (100, 600), (190, 640), (240, 760), (236, 866), (60, 830), (38, 750)], True), dk(c, 0.3))
        p.path(smooth([(690, 876), (720, 760), (800, 690), (880, 690), (944, 750), (962, 836), (900, 872)], True), lt(c, 0.24))
    with relief(p, 30, 0.3, 0.3):
        for k, (x, y) in enumerate(((190, 560), (176, 640), (206, 716), (268, 776))):
            p.path(ribbon([(430 + k * 24, 790, 20), (350 + k * 8, 720 + k * 26, 66), (x + 40, y + 40, 62), (x, y, 6)]), (white, '#e9c478')[k % 2])
    _laces(p, white)
    p.line('M60 890Q500 952 950 872', '#b9503f', 15, 0.85)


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


def _shell(p, x, y):
    with lying(p, 60, f'translate({x},{y}) rotate(-16) scale(1.1)', 0.45, 0.45):
        p.path('M0 70L-40 56Q-110 10 -84 -40Q-70 -74 -40 -66Q0 -96 40 -66Q70 -74 84 -40Q110 10 40 56Z', '#f0dfc6')
    with p.group(tf=f'translate({x},{y}) rotate(-16) scale(1.1)'):
        for u in (-66, -34, 0, 34, 66):
            p.line(f'M{u*.2:.0f} 54L{u} {-44+abs(u)*.2:.0f}', '#c08a74', 9, 0.75)


@painted
def womans_sandal(p):
    """danced with on the beach: a shell came home on it"""
    c, sole = '#cc6f46', '#e2b27a'
    with relief(p, 90, 0.5, 0.45):
        p.path('M40 590Q30 560 80 540L300 600L250 810Q140 800 44 750Z', '#8a5138')
        p.path(smooth([(50, 580), (160, 530), (300, 540), (440, 620), (580, 730), (780, 740), (950, 820), (960, 890), (860, 950), (660, 950), (520, 880), (420, 750), (310, 670), (160, 640)], True), '#8a5138')
    d = smooth([(52, 566), (150, 514), (300, 522), (440, 600), (580, 710), (780, 722), (940, 800), (950, 852), (850, 910), (660, 914), (530, 850), (430, 726), (310, 640), (150, 612)], True)
    with relief(p, 50, 0.3, 0.5):
        p.path(d, sole)
    p.line(smooth([(90, 566), (170, 540), (300, 548), (430, 630), (560, 740)]), dk(sole, 0.4), 7, 0.6, 'stroke-dasharray="18 12"')
    with p.group(clip=d):
        soft(p, oval(730, 850, 190, 80), '#5a3028', 0.55, 24)
    with relief(p, 140, 0.5, 0.45):
        p.path('M496 880C500 740 580 620 710 640C830 650 900 690 906 770L880 800C800 760 730 810 712 944Q580 950 496 880Z', c)
    p.line('M536 862C540 750 610 670 710 676C790 680 850 700 874 738', lt(c, 0.5), 8, 0.7, 'stroke-dasharray="18 12"')
    _shell(p, 640, 790)


@painted
def high_heeled_shoe(p):
    """has danced until its tip was bare"""
    tip = 'M104 380L130 950Q160 976 190 950L250 470Z'
    solid(p, tip, dk(BRIGHT_RED, 0.2), 70)
    upper = 'M96 110C70 230 74 380 110 450C250 480 320 570 410 710C510 870 640 964 810 970C910 974 950 930 940 880C920 800 800 790 700 710C560 600 420 390 316 120Q200 0 96 110Z'
    p.path(upper, dk(OAK, 0.45), 'transform="translate(0,16)"')
    with relief(p, 170, 0.55, 0.5):
        p.path(upper, BRIGHT_RED)
    inside = 'M140 120Q210 60 290 136C390 390 530 590 690 712C600 750 480 690 390 540C300 390 240 180 140 120Z'
    p.path(inside, p.lin((0, '#6a3a3c'), (1, '#3c2830')))
    p.line('M150 130C250 190 310 400 396 540C480 680 590 740 680 712', lt(BRIGHT_RED, 0.3), 17, 0.9)
    toe = smooth([(868, 800), (936, 846), (944, 900), (916, 950), (850, 968), (862, 920), (836, 880), (880, 850)], True)
    p.path(toe, '#cf9f78', 'filter="url(#b2)"')
    p.texture(toe, 'rough', 0.4)
    bow(p, 690, 790, 0.62, BRIGHT_GOLD)


@painted
def thong_sandal(p):
    """a foot has left its shape, and a daisy came along"""
    c, strap = '#55b2a8', '#2f7aa6'
    sole = [(150, 200, 230), (260, 290, 286), (430, 420, 290), (620, 580, 350), (770, 690, 360), (840, 740, 280)]
    d = limb(sole) + oval(150, 200, 115, 115)
    with relief(p, 100, 0.5, 0.4):
        for k, tone in enumerate((dk(c, 0.4), '#e6d3aa', dk(c, 0.25))):
            p.path(d, tone, f'transform="translate({-6+k*3},{56-k*22})"')
    with relief(p, 60, 0.35, 0.5):
        p.path(d, c)
    with p.group(clip=d):
        soft(p, oval(200, 240, 78, 74) + ribbon([(200, 240, 110), (400, 400, 96), (600, 560, 170), (700, 650, 250), (790, 720, 150)]), dk(c, 0.45), 0.45)
        for x, y, r in ((866, 700, 44), (850, 776, 32), (806, 820, 28), (756, 848, 26), (706, 860, 24)):
            soft(p, oval(x, y, r, r), dk(c, 0.5), 0.55, 4)
    for pts in ([(420, 250, 40), (560, 290, 78), (720, 420, 76), (780, 650, 50)], [(330, 520, 40), (480, 520, 76), (660, 560, 76), (780, 660, 50)]):
        with p.group(clip=d):
            soft(p, ribbon([(x + 14, y + 30, w) for x, y, w in pts]), SHADE, 0.45)
        with relief(p, 70, 0.55, 0.5):
            p.path(ribbon(pts), strap)
        stitches(p, smooth([(x, y) for x, y, _ in curve(pts, 4)[2:-3]]), lt(strap, 0.6), 7, '14 12', 0.7)
    with relief(p, 40, 0.4, 0.3):
        daisy(p, 772, 640, 100, lt(CREAM, 0.4), '#d6a24a', 8)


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
