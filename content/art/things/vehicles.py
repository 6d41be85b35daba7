"""What rolls, swims and flies."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from things import painted
from things.creatures import eye, nose
from things.materials import (
    BLUE, BRASS, BRIGHT_RED, CREAM, GOLD, INK, IRON, OAK, RED, RUST, STEEL, STRING, TEAL, ball, golden, lying, polished, rivets, rusty, solid, stitches,
    timber, tin, twisted, worn,
)

TYRE, YELLOW = '#4b434c', '#e3ad34'


# ================================================================ on land
def tyre(p, x, y, r, hub):
    rubber = '#514a4e'
    with relief(p, r * 0.5, 0.5, 0.45):
        p.path(oval(x, y, r * 0.95, r * 0.95), rubber)
        for k in range(20):
            a = k * math.pi / 10
            p.line(f'M{x+math.cos(a)*r*.8:.0f} {y+math.sin(a)*r*.8:.0f}L{x+math.cos(a+.12)*r*.97:.0f} {y+math.sin(a+.12)*r*.97:.0f}', lt(rubber, 0.1), r * 0.13)
    p.path(oval(x, y, r * 0.64, r * 0.64), dk(rubber, 0.5))
    tin(p, oval(x, y, r * 0.58, r * 0.58), hub, r * 0.4)
    p.path(oval(x, y, r * 0.36, r * 0.36), dk(hub, 0.3))
    ball(p, x, y, r * 0.2, lt(hub, 0.2))
    rivets(p, *((x + r * 0.46 * math.cos(k * 1.257), y + r * 0.46 * math.sin(k * 1.257)) for k in range(5)), r=r * 0.05)


@painted
def tractor(p):
    """starts at the third try; the cushion is from the sofa"""
    c, hub = '#55924f', '#dc9544'
    with relief(p, 34):
        p.line('M560 250V560M900 250V640', dk(c, 0.4), 30)
        p.line('M330 470V250Q330 222 300 214', dk(IRON, 0.35), 40)
        p.line('M560 430L624 352', IRON, 22)
    p.line('M596 318L660 382', '#4a4046', 30)
    with relief(p, 70):
        p.path(box(800, 290, 60, 200, 28), '#b8605a')
        p.path(box(680, 384, 180, 70, 30), '#c98a72')
    p.path(box(120, 600, 600, 130, 20), dk(IRON, 0.5))
    tin(p, 'M60 470Q64 430 110 426L530 410Q580 410 600 450L640 560H720V680H470L440 640H80Q56 640 56 610Z', c, 120)
    for k in range(6):
        p.line(f'M150 {470+k*24}H290', dk(c, 0.65), 11, 0.7)
    p.path(box(56, 470, 44, 150, 10), dk(c, 0.6))
    with relief(p, 40):
        p.path(oval(74, 460, 40, 44), BRASS)
    p.path(oval(66, 462, 24, 32), '#f4e4b4')
    tin(p, 'M500 220Q510 186 550 186H910Q960 190 966 236L960 262H506Z', c, 70)
    tin(p, 'M500 650Q540 440 730 430Q900 430 970 590L930 620Q860 500 730 500Q600 510 560 680Z', lt(c, 0.08), 60)
    tyre(p, 740, 730, 240, hub)
    tyre(p, 220, 790, 180, hub)
    worn(p, RUST, (470, 440, 14), (120, 610, 18), (420, 620, 12), (620, 210, 14), (900, 240, 12), (860, 500, 14))
    straws(p, 300, 480, 412, 9, 70)


def _driver(p):
    with relief(p, 40):
        p.path(ribbon([(650, 660, 40), (730, 628, 56), (800, 660, 54), (870, 622, 60), (930, 650, 40)]), '#e6d3a8')
        p.path(ribbon([(650, 668, 40), (720, 680, 50), (790, 700, 40)]), dk('#e6d3a8', 0.12))
    with relief(p, 100):
        p.path(oval(620, 608, 72, 76), '#e0b08c')
        p.path('M546 612Q540 520 624 520Q706 526 700 640L660 668Q664 610 640 590Z', '#7c5440')
    p.line('M552 590Q600 606 690 590', '#4a3430', 18)
    p.path(oval(574, 602, 29, 31), BRASS)
    p.path(oval(572, 602, 20, 22), '#a9cbc8')
    p.line('M560 650Q580 664 600 652', '#7a3c34', 9)


@painted
def racing_car(p):
    """of pressed tin; its driver has never come second"""
    hub = '#d8b25c'
    tyre(p, 300, 800, 96, dk(hub, 0.3))
    tyre(p, 810, 790, 100, dk(hub, 0.3))
    _driver(p)
    d = 'M50 730Q60 690 130 682L470 660Q520 664 540 690H690Q700 640 750 640Q900 660 984 780Q930 850 780 862H170Q60 850 50 800Z'
    tin(p, d, '#c24a3c', 170)
    p.path('M36 712Q56 680 90 688V842Q50 840 38 812Z', polished(p))
    for k in range(4):
        p.line(f'M{48+k*11} {706-k*4}V{822+k*4}', INK, 5, 0.6)
    for k in range(6):
        p.line(f'M{330+k*24} 694l-8 50', dk('#c24a3c', 0.6), 10, 0.7)
    p.path(oval(610, 768, 62, 62), CREAM)
    p.line('M584 740H636L604 806', INK, 16)
    with relief(p, 40):
        p.path(limb([(260, 770, 30), (420, 800, 34), (560, 846, 34), (960, 850, 40)]), lt(IRON, 0.2))
    tyre(p, 200, 850, 118, hub)
    tyre(p, 770, 842, 126, hub)
    worn(p, lt(IRON, 0.2), (140, 720, 12), (480, 690, 10), (900, 730, 14), (740, 670, 9), (390, 840, 10))


def _wheels_and_lamps(p, c):
    with relief(p, 40):
        p.line('M470 602H510M700 602H740', STEEL, 18)
        p.path(box(10, 776, 210, 50, 24) + box(790, 776, 192, 50, 24), STEEL)
        p.path(oval(96, 668, 44, 48), '#f4e8c4')
        p.path(box(918, 640, 44, 80, 18), '#b9483a')
    for x in (228, 764):
        p.path(f'M{x-134} 856A134 134 0 0 1 {x+134} 856Z', dk(c, 0.75))
        with relief(p, 70, 0.5, 0.5):
            p.path(oval(x, 860, 110, 110), TYRE)
        p.path(oval(x, 860, 66, 66), CREAM)
        ball(p, x, 860, 50, STEEL)


@painted
def taxi(p):
    """one of its doors comes from another car"""
    c, d = '#dcae44', 'M34 690Q40 600 140 584L270 560Q320 390 430 372Q580 350 700 384Q770 410 820 560Q930 570 956 650L966 800Q966 846 920 850H70Q30 846 30 800Z'
    with relief(p, 60):
        p.path('M440 372L462 304H620L640 372Z', CREAM)
        p.line('M486 340H596', '#4f4650', 17)
    with relief(p, 230, 0.55, 0.45):
        p.path(d, c)
    windows = 'M322 560Q360 430 440 422H520V560Z', 'M560 420Q660 412 700 436Q740 470 766 560H560Z'
    with p.group(clip=d), relief(p, 60, 0.3, 0.4):
        p.path('M544 392Q690 390 724 436Q764 500 786 590Q800 720 700 836H544Z', '#5f949c')
    for w in windows:
        p.path(w, p.lin((0, '#a5c6c6'), (1, '#6f9ba3')))
        p.line(w, dk(c, 0.5), 11, 0.6)
    for k in range(9):
        p.path(box(250 + k * 32, 640 + k % 2 * 32, 32, 32), '#4f4650')
    p.line('M540 430V836M330 580Q310 700 336 836', dk(c, 0.55), 7, 0.6)
    _wheels_and_lamps(p, c)


def _dalmatian(p):
    white, black = '#efe6d6', '#4a3c40'
    with relief(p, 130, 0.45, 0.35):
        p.path(smooth([(250, 620), (240, 500), (230, 440), (270, 396), (340, 400), (372, 450), (370, 640)], True), white)
        p.path(smooth([(280, 430), (200, 466), (146, 490), (140, 530), (190, 550), (280, 530)], True), white)
    with relief(p, 50):
        p.path(smooth([(320, 400), (372, 420), (392, 510), (350, 540), (320, 480)], True), black)
    for x, y, s in ((290, 574, 16), (340, 580, 13), (250, 500, 10), (212, 500, 7), (300, 530, 9)):
        p.path(oval(x, y, s, s * 0.9), black)
    eye(p, 256, 450, 17)
    nose(p, 152, 492, 19)
    p.path(smooth([(180, 540), (216, 540), (214, 590), (190, 596)], True), '#c9707a')


def _hose(p):
    with relief(p, 40):
        p.line('M640 606Q760 640 900 620', '#dcc48e', 32)
        for k in range(3):
            p.line(oval(610, 562, 32 + k * 36, 24 + k * 26), '#dcc48e', 30)
        p.path(poly(((880, 596), (920, 586), (926, 652), (884, 644))), BRASS)


def _ladder(p):
    with relief(p, 44):
        for y in (244, 330):
            p.line(f'M330 {y+30}L972 {y-6}', '#c99a62', 30)
        for k in range(9):
            p.line(f'M{376+k*70} {266-k*4}l6 82', '#b8864e', 22)


@painted
def fire_engine(p):
    """its dog would like to drive"""
    c = '#c4473a'
    _ladder(p)
    with relief(p, 50):
        p.path(box(500, 350, 40, 90) + box(860, 340, 40, 90), BRASS)
    tin(p, 'M64 560L110 350Q116 326 150 326H420Q440 326 440 350V820H40V600Q40 570 64 560Z', c, 130)
    window = 'M130 566L164 392H390V566Z'
    p.path(window, p.lin((0, '#4c6470'), (1, '#8fb0b0')))
    with p.group(clip=window):
        _dalmatian(p)
    p.line(window, BRASS, 15)
    tin(p, box(430, 420, 540, 400, 30), c, 130)
    p.path(box(470, 468, 460, 190, 16), dk(c, 0.55))
    _hose(p)
    p.path(box(40, 690, 930, 46), p.lin((0, lt(CREAM, 0.3)), (1, dk(CREAM, 0.1))))
    with relief(p, 50):
        p.path(box(20, 800, 960, 54, 20), dk(IRON, 0.25))
        p.path('M196 326Q196 230 250 226Q304 230 304 326L320 340H180Z', BRASS)
    p.path(oval(250, 226, 18, 18) + oval(250, 342, 18, 14), dk(BRASS, 0.35))
    with relief(p, 40):
        p.path(oval(66, 640, 38, 42), BRASS)
    p.path(oval(58, 640, 24, 30), '#f6e6b8')
    for x in (230, 760):
        p.path(oval(x, 830, 140, 130), dk(c, 0.6))
        tyre(p, x, 850, 120, '#d8b25c')
    worn(p, lt(IRON, 0.2), (420, 360, 14), (70, 780, 14), (950, 450, 16), (460, 790, 12), (130, 350, 10))


@painted
def auto_rickshaw(p):
    """with marigolds under its roof, for luck in traffic"""
    c, yellow = '#4c8f5c', '#dcab42'
    for x in (226, 560, 900):
        p.line(f'M{x} 240V640', dk(c, 0.5), 30)
    with relief(p, 60):
        p.path(box(690, 420, 180, 260, 40), '#a8584c')
        p.path(box(560, 590, 280, 76, 30), '#b8685a')
        p.path(box(330, 500, 90, 180, 30), '#a8584c')
    glass = 'M230 250L330 250L300 500H130Z'
    p.path(glass, p.lin((0, '#cfe0dc'), (1, '#8fb4bc')), 'opacity=".85"')
    p.line('M190 470L270 280M230 470L290 330', '#f4f1e4', 14, 0.6)
    tin(p, 'M60 640Q90 520 130 500H320L350 700H620L660 640H960Q980 760 960 860H60Q30 760 60 640Z', c, 130)
    p.line('M350 740H940', yellow, 24)
    p.line(glass, dk(c, 0.3), 20)
    d = 'M130 130Q200 110 300 130H860Q960 140 974 280L970 560H880V330Q880 300 850 300H220Q150 220 130 130Z'
    with relief(p, 130, 0.5, 0.4):
        p.path(d, yellow)
    p.texture(d, 'cloth', 0.3)
    p.line('M330 150V290M600 140V290M860 150Q880 200 880 300', dk(yellow, 0.45), 9, 0.5)
    for a in (250, 470, 690):
        for k in range(9):
            t = k / 8
            ball(p, a + t * 210, 312 + 190 * t * (1 - t), 21, ('#d9803a', '#e2b04a')[k % 2])
    for x in (190, 790):
        with relief(p, 70):
            p.path(oval(x, 850, 120, 120), '#4d464c')
        p.path(oval(x, 850, 70, 70), p.rad((0, lt(IRON, 0.5)), (1, dk(IRON, 0.2)), at=(0.35, 0.3, 0.8)))
        ball(p, x, 850, 27, yellow)
    tin(p, 'M50 800Q80 680 200 680Q320 690 340 800L300 806Q270 740 190 740Q110 740 90 810Z', dk(c, 0.1), 50)
    with relief(p, 40):
        p.path(oval(80, 610, 56, 60), IRON)
    p.path(oval(70, 612, 38, 44), '#f2e2b2')
    p.path(box(860, 690, 70, 36, 10), RED)
    worn(p, '#b98a5c', (420, 820, 16), (560, 790, 10), (930, 800, 15), (120, 570, 11))


def _steering(p, ink):
    with relief(p, 40):
        p.line('M352 330L196 836', IRON, 50)
        p.line('M380 210L436 130', IRON, 20)
        p.path(oval(446, 104, 36, 50), IRON)
        p.path(ribbon([(400, 256, 40), (480, 270, 46), (560, 292, 52)]), ink)


def plain_tyre(p, x, y, r, c='#4f4a50'):
    with relief(p, r * 0.5, 0.55, 0.45):
        p.path(oval(x, y, r, r), c)
    for k in range(2):
        p.line(oval(x, y, r * (0.9 - k * 0.16), r * (0.9 - k * 0.16)), (dk(c, 0.4), lt(c, 0.3))[k], r * 0.035, 0.6)


@painted
def motor_scooter(p):
    """its seat is held together by tape"""
    c, ink = '#dfac3c', '#4a444c'
    for x in (186, 826):
        plain_tyre(p, x, 836, 136)
        tin(p, oval(x, 836, 74, 74), '#b9bcb6', 50)
        ball(p, x, 836, 24, IRON)
    _steering(p, ink)
    tin(p, 'M300 300Q410 300 424 400Q420 520 440 620Q456 716 520 724H700V800H470Q380 790 350 690Q320 560 270 470Z', c, 90)
    tin(p, 'M500 796Q490 610 620 560H880Q980 566 988 680Q990 760 966 806Q916 700 820 700Q716 706 690 806Z', c, 120)
    tin(p, 'M36 790Q50 630 200 614Q340 620 356 760L312 776Q270 694 180 698Q96 706 72 800Z', lt(c, 0.08), 60)
    with relief(p, 60, 0.55, 0.45):
        p.path(smooth([(540, 500), (600, 440), (740, 462), (850, 440), (880, 500), (850, 566), (700, 572), (580, 566)], True), ink)
        p.path(smooth([(250, 240), (290, 176), (390, 190), (440, 250), (420, 316), (320, 320)], True), c)
    with relief(p, 26, 0.4, 0.5):
        p.path(poly(((640, 446), (700, 458), (690, 572), (630, 570))), '#b9c4c0')
    p.path(oval(262, 250, 40, 62), polished(p))
    p.path(oval(254, 250, 28, 48), '#f4e6bc')
    p.path(oval(968, 604, 22, 34), '#c04436')
    for k in range(4):
        p.line(f'M{590+k*30} 640V740', dk(c, 0.5), 11, 0.6)
    p.line('M300 360Q360 560 390 660', CREAM, 20, 0.85)
    worn(p, '#9aa09c', (900, 650, 15), (330, 700, 12), (110, 680, 12), (770, 620, 10))


def _wheel(p, x, y, r):
    """a tyre, a rim and its spokes"""
    for k in range(12):
        a, b = k * math.pi / 6, k * math.pi / 6 + (0.3, -0.3)[k % 2]
        p.line(f'M{x+math.cos(b)*20:.0f} {y+math.sin(b)*20:.0f}L{x+math.cos(a)*r:.0f} {y+math.sin(a)*r:.0f}', '#c3cbc8', 8, 0.9)
    with relief(p, 44, 0.5, 0.5):
        p.line(oval(x, y, r, r), TYRE, 36)
    p.line(oval(x, y, r - 24, r - 24), '#bcc5c3', 13)
    ball(p, x, y, 26, IRON)


@painted
def bicycle(p):
    """a card in its spokes makes it sound like a motorcycle"""
    c, tan = '#4f9aa0', '#8f5a40'
    _wheel(p, 222, 768, 176)
    _wheel(p, 778, 768, 176)
    with p.group(tf='rotate(24 850 700)'):
        with relief(p, 26, 0.35, 0.5):
            p.path(box(800, 640, 86, 118, 12), '#f1e5cb')
        p.path('M843 732C796 700 812 664 843 686C874 664 890 700 843 732Z', '#b9473e')
    p.line('M196 610Q222 566 290 580', lt(c, 0.2), 26)
    with relief(p, 44, 0.5, 0.5):
        p.line('M348 478L222 768M368 540L512 770L656 470M352 486L650 500M512 770H778L640 520', c, 34)
        p.line('M352 500L322 372', c, 34)
        p.line('M662 474L680 410', STEEL, 28)
    with relief(p, 46, 0.5, 0.55):
        p.line('M324 372Q300 318 250 322Q190 330 196 376Q206 404 250 398', STEEL, 28)
        p.line('M206 386Q222 402 262 398', tan, 44)
        p.path(smooth([(580, 372), (640, 344), (760, 330), (800, 356), (790, 404), (720, 412), (660, 410), (600, 398)], True), tan)
    with relief(p, 50, 0.5, 0.5):
        p.path(oval(512, 770, 66, 66) + oval(512, 770, 34, 34), polished(p), 'fill-rule="evenodd"')
    p.line('M512 712L778 744M512 830L778 792', '#6e6468', 11)
    p.line('M512 770L470 856', STEEL, 22)
    p.line('M436 860H506', INK, 30)
    ball(p, 340, 344, 34, BRASS)


@painted
def kick_scooter(p):
    """ribbons show how fast it goes"""
    c = '#3c76ae'
    for k, tone in enumerate(('#c1523f', '#dba849', CREAM)):
        p.path(ribbon([(400, 86, 20), (470, 110 + k * 20, 26), (520 - k * 10, 90 + k * 50, 24), (590 - k * 30, 130 + k * 56, 16)]), tone)
    with relief(p, 70, 0.55, 0.5):
        p.line('M180 764L262 130', STEEL, 46)
        p.line('M170 800L226 380', c, 62)
        p.line('M216 700Q280 900 400 880H820', c, 62)
        p.path(smooth([(340, 830), (600, 826), (800, 830), (830, 870), (780, 900), (380, 904)], True), lt(c, 0.12))
    p.line('M400 842H770', INK, 17, 0.6, 'stroke-dasharray="30 14"')
    with relief(p, 60, 0.55, 0.5):
        p.line('M150 132Q250 70 390 84', STEEL, 36)
        bar(p, [(96, 156, 70), (180, 114, 72)], '#a24a3e')
        bar(p, [(334, 80, 72), (420, 88, 70)], '#a24a3e')
        p.line('M760 800Q850 690 930 800', STEEL, 36)
    for x in (160, 840):
        with relief(p, 60, 0.5, 0.5):
            p.path(oval(x, 868, 100, 100), TYRE)
        p.path(oval(x, 868, 58, 58), p.lin((0, lt(STEEL, 0.4)), (1, dk(STEEL, 0.2))))
        ball(p, x, 868, 24, '#dba849')
    ball(p, 262, 88, 40, BRASS)


def _engine_driver(p, window):
    p.path(box(680, 370, 170, 170, 60), dk(BRASS, 0.2))
    p.path(window, '#4a3c44')
    with p.group(clip=window):
        p.path(oval(765, 540, 66, 60), BLUE)
        p.path(oval(765, 460, 42, 44), '#e3ba90')
        p.path('M712 448Q716 400 766 400T818 448Z', '#57505a')
    p.path(oval(752, 464, 5, 7) + oval(780, 464, 5, 7), INK)


def cart_wheel(p, x, y, r, c):
    with relief(p, r * 0.7, 0.5, 0.45):
        p.path(oval(x, y, r, r), c)
    p.path(oval(x, y, r * 0.7, r * 0.7), dk(c, 0.35))
    for k in range(4):
        u, v = math.cos(k * 0.785 + 0.2) * r * 0.7, math.sin(k * 0.785 + 0.2) * r * 0.7
        p.line(f'M{x-u:.0f} {y-v:.0f}L{x+u:.0f} {y+v:.0f}', lt(c, 0.1), r * 0.16)
    ball(p, x, y, r * 0.24, BRASS)


@painted
def locomotive(p):
    """of wood; its steam is cotton wool"""
    black, green = '#57505a', '#5f8068'
    with relief(p, 130, 0.4, 0.3):
        for x, y, q in ((250, 92, 74), (350, 70, 66), (450, 100, 74), (550, 84, 58), (630, 100, 42), (340, 120, 60)):
            p.path(oval(x, y, q * 1.05, q * 0.9), '#ece2d2')
    with relief(p, 60):
        p.path('M110 180H290L252 300V440H148V300Z', black)
        p.path(box(96, 160, 208, 44, 18), RED)
    with relief(p, 60):
        p.path(poly(((30, 970), (120, 740), (200, 740), (200, 970))), RED)
    for x in (66, 106, 146):
        p.line(f'M{x} 950L{x+40-(x-66)*.1:.0f} 770', dk(RED, 0.45), 11, 0.7)
    timber(p, box(130, 700, 840, 96, 20), black, 80)
    ball(p, 430, 420, 62, GOLD)
    timber(p, box(110, 430, 540, 280, 120), green, 230)
    for x in (250, 420):
        p.path(box(x, 431, 36, 278), golden(p, (0, 1)))
    p.path(oval(152, 570, 40, 96), lt(green, 0.2))
    timber(p, box(600, 290, 330, 430, 16), RED, 130, 'V')
    _engine_driver(p, box(694, 384, 142, 142, 48))
    timber(p, box(560, 236, 410, 70, 26), green, 60)
    for x, q in ((270, 76), (440, 76)):
        cart_wheel(p, x, 900, q, RED)
    for x in (640, 850):
        cart_wheel(p, x, 864, 112, RED)
    with relief(p, 30):
        p.line('M440 880L640 830L850 830', BRASS, 28)


@painted
def wheel(p):
    """a nail has ended its journey"""
    steel = '#a9b0b2'
    plain_tyre(p, 500, 500, 468)
    for k in range(40):
        a = k * math.pi / 20
        p.line(f'M{500+math.cos(a)*436:.0f} {500+math.sin(a)*436:.0f}L{500+math.cos(a+.05)*462:.0f} {500+math.sin(a+.05)*462:.0f}', '#2e2830', 13, 0.6)
    p.path(oval(500, 500, 300, 300), '#35303a')
    with relief(p, 60, 0.55, 0.5):
        p.path(oval(500, 500, 304, 304) + oval(500, 500, 250, 250), steel, 'fill-rule="evenodd"')
        for k in range(5):
            with p.group(tf=f'rotate({k*72} 500 500)'):
                p.path('M440 500L452 240H480L488 400H512L520 240H548L560 500Z', steel)
        p.path(oval(500, 500, 110, 110), steel)
    for k in range(5):
        a = k * 1.2566 + 0.31
        p.path(oval(500 + math.cos(a) * 76, 500 + math.sin(a) * 76, 15, 15), '#4a444c')
    ball(p, 500, 500, 40, lt(steel, 0.1))
    with p.group(tf='rotate(28 760 250)'):
        soft(p, oval(764, 230, 40, 22), '#1c1822', 0.7, 4)
        with relief(p, 30, 0.5, 0.6):
            p.path(box(748, 150, 24, 80, 6), '#d2c7b0')
            p.path(oval(760, 146, 50, 20), '#d2c7b0')
    soft(p, oval(500, 880, 240, 40), '#a08c74', 0.35, 24)


# ================================================================ on water
def _heron(p):
    """in white paint"""
    with p.group(tf='translate(752,678) scale(.94)'):
        p.path(smooth([(-60, -16), (-10, -34), (36, -20), (70, 16), (20, 20), (-30, 12)], True), CREAM)
        p.line('M-50 -8Q-84 -30 -60 -58Q-50 -84 -84 -84M0 16V70M22 16L30 70', CREAM, 11)
        p.path(poly(((-76, -94), (-76, -76), (-128, -76))), CREAM)


def _paddle(p, hull):
    tf = 'translate(402,636) rotate(33)'
    with p.group(clip=hull), p.group(tf=tf):
        soft(p, ribbon([(30, -120, 30), (40, 60, 34), (40, 150, 130), (40, 300, 100)]), SHADE, 0.4)
    with lying(p, 60, tf):
        p.path(ribbon([(0, -384, 44), (0, -340, 40), (0, -100, 38), (0, 80, 44), (0, 140, 96), (0, 240, 150), (0, 330, 140), (0, 374, 90)]), '#deae6c')
        p.path(box(-50, -396, 100, 40, 20), '#deae6c')
    with p.group(tf=tf), p.group(clip=ribbon([(0, 80, 44), (0, 140, 96), (0, 240, 150), (0, 330, 140), (0, 374, 90)])):
        p.path(box(-90, 296, 180, 90), '#b04a3c', 'opacity=".9"')
        p.line('M-90 276H90', '#b04a3c', 12, 0.9)
        for x in (-44, -16, 18, 46):
            p.line(f'M{x*.4} 90Q{x} 200 {x} 380', dk(OAK, 0.5), 5, 0.35)


@painted
def canoe(p):
    """of birch bark, sewn; the heron on its bow knows where the fish are"""
    c, inner = '#b25d34', '#deab66'
    hull = 'M24 520Q56 446 98 516Q280 596 500 596Q720 596 902 516Q944 446 976 520Q950 650 790 738Q660 800 500 800Q340 800 210 738Q50 650 24 520Z'
    p.path('M90 530Q500 490 910 530Q720 630 500 630Q280 630 90 530Z', p.lin((0, dk(inner, 0.62)), (1, dk(inner, 0.25))))
    for x in (230, 372, 500, 628, 770):
        p.line(f'M{x} 510Q{x+(x-500)*.1:.0f} 560 {x} 620', dk(inner, 0.25), 17)
    with relief(p, 36):
        p.line('M92 522Q500 490 908 522', inner, 28)
        p.path(box(286, 512, 74, 60, 12) + box(650, 512, 74, 60, 12), lt(inner, 0.1))
    with relief(p, 250, 0.6, 0.45):
        p.path(hull, c)
    with p.group(clip=hull):
        for x, s in ((40, 1), (960, -1)):
            p.path(f'M{x-s*60} 400H{x+s*70}Q{x+s*70} 620 {x+s*200} 860H{x-s*60}Z', lt(c, 0.16))
            stitches(p, f'M{x+s*70} 480Q{x+s*70} 620 {x+s*200} 860', CREAM, 30, '10 24', 0.95)
        for _ in range(26):
            x, y = p.r.uniform(150, 850), p.r.uniform(640, 800)
            p.line(f'M{x:.0f} {y:.0f}q{p.r.uniform(14, 34):.0f} 5 {p.r.uniform(34, 70):.0f} 0', dk(c, 0.55), 8, 0.45)
    p.texture(hull, 'rough', 0.3)
    with relief(p, 40):
        p.line('M34 520Q60 462 98 522Q280 600 500 600Q720 600 902 522Q940 462 966 520', inner, 34)
    stitches(p, 'M100 528Q280 606 500 606Q720 606 900 528', dk(inner, 0.5), 36, '8 40', 0.6)
    _heron(p)
    _paddle(p, hull)


def _sails(p, c):
    sails = 'M536 90C500 300 350 560 110 690Q330 720 536 706Z', 'M584 70C700 240 820 480 890 690Q730 716 584 700Z'
    for d in sails:
        with relief(p, 190, 0.45, 0.45):
            p.path(d, c)
            with p.group(clip=d):
                for k in range(3):
                    p.line(f'M80 {330+k*134}Q500 {400+k*134} 920 {300+k*134}', CREAM, 46)
        p.texture(d, 'cloth', 0.2)
        with p.group(clip=d):
            p.line(d, dk(c, 0.5), 5, 0.5, 'stroke-dasharray="16 12" transform="translate(10,-16)"')
    with relief(p, 26, 0.4, 0.5):
        p.path(poly(((380, 560), (480, 540), (490, 640), (392, 650))), '#7f9fb0')
    p.line(poly(((390, 570), (472, 552), (480, 630), (400, 640))), CREAM, 7, 0.9, 'stroke-dasharray="14 11"')
    p.path('M574 34L700 66L574 100Z', '#d9a64c')


@painted
def sailboat(p):
    """has crossed the duck pond twice"""
    red, blue = '#c75a48', '#b9cfcd'
    with relief(p, 30):
        p.line('M560 40V780', OAK, 30)
        p.line('M130 716L560 730M580 716H900', OAK, 24)
    _sails(p, red)
    hull = 'M80 770Q300 800 560 796Q800 790 930 760Q900 900 810 960Q500 980 210 960Q110 900 80 770Z'
    with relief(p, 150, 0.55, 0.45):
        p.path(hull, blue)
        with p.group(clip=hull):
            p.line('M60 820Q500 870 950 806', red, 34)
            p.path('M60 900Q500 940 950 890V1000H60Z', dk(blue, 0.45))
    p.texture(hull, 'grainH', 0.35)
    with relief(p, 30):
        p.line('M84 768Q500 820 928 758', OAK, 26)
    worn(p, OAK, (170, 880, 16), (870, 860, 13), (700, 930, 15), (330, 900, 10))


@painted
def ship(p):
    """too late again: the clock on its funnel is slow"""
    white, dark = '#efe6d4', dk(BRIGHT_RED, 0.35)
    for x, y in ((400, 60), (620, 90)):
        with relief(p, 110, 0.55, 0.5):
            p.path(f'M{x} {y}L{x+130} {y}L{x+140} 420H{x-10}Z', BRIGHT_RED)
            p.path(f'M{x} {y}H{x+130}L{x+132} {y+64}H{x-2}Z', INK)
    p.path(oval(465, 212, 62, 62), polished(p))
    p.path(oval(465, 212, 48, 48), CREAM)
    p.line('M465 212V178M465 212L492 226', INK, 12)
    for k, (x, y, w) in enumerate(((300, 290, 460), (236, 390, 600), (180, 490, 740))):
        solid(p, f'M{x+24} {y}H{x+w}V{y+120}H{x}Z', white, 70)
        p.path(f'M{x+22} {y}H{x+w}V{y+20}H{x+18}Z', '#6d9cae')
        for q in range(4 + k):
            p.path(box(x + 44 + q * (w - 90) / (4 + k), y + 42, 60, 40, 12), '#47687a')
    hull = 'M24 560Q110 600 220 596H900Q980 590 974 650C968 780 930 900 880 960H200C110 900 50 740 24 560Z'
    with relief(p, 200, 0.55, 0.45):
        p.path(hull, BRIGHT_RED)
        with p.group(clip=hull):
            p.path(box(0, 840, 1000, 160), dark)
            p.line('M0 836H1000M0 600Q110 640 220 636H980', CREAM, 20)
    for x in range(300, 900, 110):
        p.path(oval(x, 730, 32, 32), polished(p))
        p.path(oval(x, 730, 20, 20), '#47687a')
    with relief(p, 60, 0.4, 0.4, '#24506e'):
        p.path('M10 900C60 820 110 830 130 890C170 840 230 850 250 910C330 880 420 900 480 970H40Q-10 950 10 900Z', '#dfe9e4')


@painted
def ring_buoy(p):
    """many have held on to it"""
    c = '#cf5a3c'
    corner = [(500 + 462 * math.copysign(abs(math.cos(a)) ** 0.55, math.cos(a)), 500 + 462 * math.copysign(abs(math.sin(a)) ** 0.55, math.sin(a))) for a in (k * math.pi / 36 for k in range(73))]
    twisted(p, corner, '#cdb88e', 44)
    ring = oval(500, 500, 416, 416) + oval(500, 500, 210, 210)
    with relief(p, 200, 0.55, 0.5):
        p.path(ring, c, 'fill-rule="evenodd"')
        for k in range(4):
            with p.group(tf=f'rotate({k*90} 500 500)'):
                p.path('M426 24Q500 6 574 24L556 304Q500 290 444 304Z', CREAM)
    worn(p, lt(c, 0.5), (230, 300, 22), (300, 240, 13), (720, 760, 20), (780, 690, 12), (250, 740, 14), (700, 230, 13))


@painted
def anchor(p):
    """it has lain below for a while"""
    c = '#8199a3'
    with relief(p, 110, 0.6, 0.5), rusty(p, 5):
        p.line(oval(500, 140, 84, 84), c, 54)
        p.path(ribbon([(500, 210, 90), (500, 500, 84), (500, 900, 130)]), c)
        p.path(ribbon([(300, 330, 60), (400, 322, 66), (500, 320, 76), (600, 322, 66), (700, 330, 60)]), c)
        for s in (-1, 1):
            p.path(ribbon([(500 - s * 20, 896, 150), (500 + s * 200, 850, 120), (500 + s * 340, 730, 90), (500 + s * 400, 590, 50)]), c)
            p.path(poly([(500 + s * x, y) for x, y in ((420, 478), (250, 622), (336, 646), (456, 706))]), c)
        for x in (300, 700):
            p.path(oval(x, 330, 44, 44), c)
    for points in ([(500, 180), (430, 250), (420, 330), (490, 400), (566, 460), (580, 550), (500, 610), (428, 670), (440, 750), (540, 800), (640, 760), (700, 650)], [(416, 90), (470, 190), (540, 200), (590, 130)]):
        twisted(p, curve(points, 3), '#d6bf92', 46)


@painted
def ships_bell(p):
    """of brass, with a tail of plaited rope"""
    with relief(p, 50):
        p.path(box(440, 20, 120, 110, 30), '#b07c34')
    p.path(oval(500, 70, 24, 24), '#4a2c14')
    with relief(p, 60):
        p.path(oval(500, 720, 70, 66), '#a8742c')
    body = 'M500 110C650 110 690 220 700 420Q710 600 830 690Q500 790 170 690Q290 600 300 420C310 220 350 110 500 110Z'
    with relief(p, 330, 0.6, 0.6):
        p.path(body, p.lin((0, '#fff0b0'), (0.35, '#eeb84a'), (0.75, '#b07a28'), (1, '#eeb84a'), to=(1, 0.1)))
    with p.group(clip=body):
        for y, w in ((250, 10), (610, 16), (650, 9)):
            p.line(f'M150 {y}Q500 {y+80} 850 {y}', '#8a5a1c', w)
    soft(p, ribbon([(390, 200, 8), (360, 400, 40), (320, 590, 10)]), '#fffbe8', 0.8)
    with relief(p, 40):
        for k in range(5):
            p.path(oval(500 + (-1) ** k * 10, 790 + k * 36, 30, 26), '#f4ead2')
    for k in range(7):
        p.line(f'M{470+k*10} 950l{(k-3)*7} 46', ('#d8483a', '#f4ead2')[k % 2], 11)


def _washing(p, red):
    p.line('M540 320Q680 470 850 500', '#6a5a50', 11)
    with relief(p, 40, 0.45, 0.4):
        shirt = 'M566 360Q640 440 716 470L730 580L688 590L680 716L580 690L586 520L540 500Z'
        p.path(shirt, lt(BLUE, 0.3))
        for x in (760, 826):  # socks
            p.path(f'M{x-20} {x*.14+370:.0f}L{x+22} {x*.14+378:.0f}V640Q{x+20} 690 {x-40} 676Q{x-46} 640 {x-20} 620Z', red)
    with p.group(clip=shirt):
        p.line('M540 560L720 610M540 620L720 670', CREAM, 20, 0.9)


@painted
def lighthouse(p):
    """its keeper has washed"""
    red, white, stone_ = '#b9443c', '#eee5d3', '#7c8084'
    beam = 'M520 160L930 76V300L520 230Z'
    p.path(beam, p.lin((0, '#ffe7a0/.95'), (0.6, '#f8e2a8/.7'), (1, '#f8e2a8/.25'), to=(1, 0)))
    with relief(p, 130, 0.5, 0.45):
        p.path(smooth([(90, 971), (160, 906), (250, 890), (330, 820), (600, 820), (700, 870), (820, 890), (890, 971)], True), stone_)
    for d in ('M150 930L230 890L290 920L240 960Z', 'M650 900L720 880L790 930L700 950Z', 'M400 900L520 870L560 930L450 950Z'):
        p.path(d, lt(stone_, 0.3), 'opacity=".5"')
    tower = 'M330 300H540L590 850H280Z'
    with relief(p, 210, 0.5, 0.4):
        p.path(tower, p.lin((0, dk(white, 0.08)), (0.3, white), (1, dk(white, 0.2)), to=(1, 0)))
        with p.group(clip=tower):
            for y in (430, 700):
                p.path(f'M200 {y}Q435 {y+30} 700 {y}V{y+130}Q435 {y+160} 200 {y+130}Z', red)
    p.path('M440 850V770A40 40 0 0 1 520 770V850Z' + 'M400 530V490A28 28 0 0 1 456 490V530Z', '#4a4248')
    p.path(box(372, 130, 130, 140), p.rad((0, '#fff3c4'), (0.5, '#f5cd6c'), (1, '#c8883a')))
    with relief(p, 50):
        p.path('M350 140Q360 60 437 54Q514 60 524 140Z' + oval(437, 46, 20, 24), '#57606c')
        p.path('M300 262H574L546 320H328Z', '#57606c')
        p.line('M437 130V262', '#57606c', 14)
        p.line('M850 930V490', OAK, 24)
    _washing(p, red)


# ================================================================ in the air
def _gull(p):
    """sits on the wing"""
    with p.group(tf='translate(284,240) scale(1.05)'):
        soft(p, oval(16, 58, 80, 24), SHADE, 0.45)
        p.line('M-10 40V66M14 40V66', '#d98f3e', 9)
        with relief(p, 60, 0.45, 0.4):
            p.path(smooth([(-96, 0), (-40, -26), (20, -34), (40, -80), (74, -92), (98, -66), (84, -20), (50, 34), (-10, 48), (-60, 24)], True), '#f2ecdc')
        p.path(smooth([(-118, 0), (-40, -14), (28, -4), (0, 22), (-60, 18)], True), '#8c9aa2')
        p.path(poly(((94, -76), (134, -58), (94, -54))), '#dba044')
        p.path(oval(72, -68, 8, 9), INK)


@painted
def airplane(p):
    """a gull spares itself the work"""
    tf, blue = 'translate(528,474) rotate(45) scale(.88)', '#4b7da3'
    with lying(p, 90, tf, 0.5, 0.5):
        for s in (-1, 1):
            p.path(smooth([(s * 40, -230), (s * 200, -130), (s * 420, 10), (s * 590, 90), (s * 624, 146), (s * 580, 176), (s * 380, 130), (s * 180, 92), (s * 40, 120)], True), blue)
            p.path(smooth([(s * 20, 390), (s * 130, 430), (s * 240, 490), (s * 252, 546), (s * 130, 550), (s * 20, 560)], True), blue)
    for s in (-1, 1):
        with p.group(tf=tf):
            p.line(f'M{s*90} 56L{s*360} 88L{s*560} 160', dk(blue, 0.5), 8, 0.5)
            p.path(ribbon([(s * 540, 40, 0), (s * 590, 110, 90), (s * 620, 180, 60)]), '#d9a548')
        for u, v in ((210, -150), (400, -30)):
            with lying(p, 60, tf):
                p.path(box(s * u - 40, v - 56, 80, 150, 36), lt(STEEL, 0.2))
                p.path(box(s * u - 40, v - 56, 80, 34, 16), '#b9503f')
    body = ribbon([(0, -660, 20), (0, -636, 84), (0, -560, 146), (0, -400, 180), (0, 0, 184), (0, 260, 160), (0, 480, 84), (0, 610, 24)])
    with lying(p, 190, tf, 0.55, 0.4):
        p.path(body, '#ebe2cf')
    with p.group(tf=tf), p.group(clip=body):
        p.path('M-100 -566Q0 -640 100 -566V-500Q0 -556 -100 -500Z', '#3f5a6c')
        p.line('M0 -640V-480', '#ebe2cf', 12)
        for k in range(11):
            p.path(box(44, -410 + k * 62, 26, 34, 10), '#4d6c80')
        p.line('M-44 -420V330', '#b9503f', 22, 0.9)
    with lying(p, 50, tf):
        p.path(ribbon([(0, 300, 6), (0, 420, 40), (0, 600, 44), (0, 640, 20)]), '#b9503f')
    _gull(p)


@painted
def small_airplane(p):
    """folded up from a tea tin, and it flies"""
    body, wing = '#e6dac6', '#4f97a0'
    stripe = lambda pts: p.path(poly(pts), CREAM, 'opacity=".8"')
    with relief(p, 70, 0.5, 0.45):
        p.path(smooth([(560, 330), (700, 180), (880, 10), (960, 20), (985, 90), (860, 240), (700, 440)], True), dk(wing, 0.05))
    stripe(((806, 84), (850, 44), (942, 142), (900, 190)))
    with relief(p, 60, 0.5, 0.45):
        p.path(smooth([(150, 130), (190, 40), (250, 10), (290, 50), (270, 130), (220, 200)], True), wing)
    fuselage = [(60, 110, 50), (200, 200, 110), (400, 330, 190), (600, 440, 236), (760, 530, 220), (850, 580, 170)]
    with relief(p, 200, 0.5, 0.4):
        bar(p, fuselage, body)
    p.path(ribbon([(x - w * 0.1, y + w * 0.2, w * 0.12) for x, y, w in fuselage]), RED)
    for x, y in ((420, 270), (510, 316), (602, 366)):
        p.path(smooth([(x - 34, y - 34), (x + 30, y - 4), (x + 38, y + 52), (x - 28, y + 20)], True), '#4c6474')
        p.line(f'M{x-18} {y-16}l26 14', '#c5d6d4', 9, 0.8)
    with relief(p, 70, 0.5, 0.5):
        p.path(smooth([(30, 300), (140, 230), (230, 220), (250, 260), (180, 330), (80, 390), (30, 370)], True), wing)
    with relief(p, 90, 0.5, 0.5):
        p.path(smooth([(420, 440), (560, 440), (660, 520), (560, 640), (330, 860), (230, 890), (160, 830), (190, 740)], True), lt(wing, 0.08))
    stripe(((254, 664), (306, 606), (420, 756), (362, 808)))
    with relief(p, 60):
        p.path(oval(860, 588, 62, 96), RED, 'transform="rotate(30 860 588)"')
    with relief(p, 40, 0.5, 0.5):
        p.path(ribbon([(960, 420, 20), (950, 510, 62), (908, 606, 26), (870, 700, 62), (830, 800, 20)]), OAK)
    ball(p, 910, 612, 36, BRASS)
    p.line('M600 620L640 730', '#6f7884', 22)
    ball(p, 646, 756, 48, '#5a5056')
    ball(p, 646, 756, 18, BRASS)


def _propeller(p, x, y, c):
    with relief(p, 34):
        for a in (0.6, 2.17, 3.74, 5.31):
            u, v = math.cos(a), math.sin(a)
            p.path(ribbon([(x, y, 14), (x + u * 50, y + v * 62, 34), (x + u * 88, y + v * 110, 20)]), c)
    ball(p, x, y, 20, BRASS)


@painted
def helicopter(p):
    """once it landed on the cat: a plaster holds its tail"""
    c, blade = YELLOW, '#8a929c'
    for s, w in ((-1, 470), (1, 480)):
        with relief(p, 40):
            p.path(ribbon([(430, 386, 26), (430 + s * w * 0.5, 374, 40), (430 + s * w * 0.96, 384 + s * 14, 30)]), blade)
    for x in (60, 800):
        p.line(f'M{x} {376 if x < 100 else 388}h34', RED, 30)
    with relief(p, 40):
        p.path(box(410, 350, 40, 130, 8), dk(IRON, 0.2))
    ball(p, 430, 360, 36, BRASS)
    for x, u in ((280, 240), (520, 560)):
        p.line(f'M{x} 800L{u} 930', dk(IRON, 0.35), 26)
    with relief(p, 34):
        p.path(limb([(90, 884, 26), (120, 936, 30), (400, 944, 32), (690, 940, 28)]), IRON)
    tin(p, smooth([(520, 540), (700, 560), (880, 560), (950, 580), (940, 630), (800, 660), (620, 740)], True), c, 90)
    tin(p, smooth([(850, 580), (890, 420), (964, 400), (980, 430), (950, 560), (960, 660), (920, 670), (880, 620)], True), dk(c, 0.06), 70)
    body = smooth([(50, 700), (90, 580), (210, 480), (380, 456), (540, 490), (640, 590), (640, 720), (540, 820), (330, 850), (140, 816)], True)
    tin(p, body, c, 240)
    glass = smooth([(78, 690), (120, 580), (230, 508), (330, 500), (330, 680), (240, 706)], True)
    for d in (glass, box(376, 540, 150, 130, 34)):
        p.path(d, p.lin((0, '#b3cfca'), (0.6, '#5d878e'), (1, '#3f5d6c')))
        p.line(d, dk(c, 0.4), 12, 0.8)
    soft(p, ribbon([(130, 650, 4), (170, 580, 34), (260, 530, 4)]), '#fff6e4', 0.6, 4)
    with p.group(clip=body):
        p.path('M40 730Q340 780 660 700V742Q340 822 40 772Z', RED)
    _propeller(p, 930, 540, blade)
    with relief(p, 24, 0.3, 0.5), p.group(tf='rotate(-20 740 610)'):
        p.path(box(670, 584, 140, 48, 22), '#dfb48e')
    rivets(p, (350, 480), (560, 560), (590, 660), (360, 700), (530, 700), r=9)


def _pilot(p):
    with relief(p, 34):
        for s in (-1, 1):
            p.path(limb([(500 + s * 16, 850, 30), (500 + s * 56, 830, 28), (500 + s * 40, 764, 24)]), TEAL)
            p.path(limb([(500 + s * 16, 900, 36), (500 + s * 34, 944, 30), (500 + s * 46, 950, 28)]), INK)
    with relief(p, 60):
        p.path(box(464, 816, 72, 100, 26), TEAL)
        p.path(oval(500, 790, 44, 46), '#e6bb92')
    with relief(p, 40):
        p.path('M452 786Q456 730 500 730T548 786Q500 768 452 786Z', RED)
    for x in (486, 516):
        p.path(oval(x, 796, 6, 8), INK)


@painted
def parachute(p):
    """sewn out of what was left of summer dresses"""
    at = lambda a, rx, ry: (500 - math.cos(a) * rx, 430 - math.sin(a) * ry)
    edges = [0.02 + k * (math.pi - 0.04) / 6 for k in range(7)]
    for a in edges:
        x, y = at(a, 362, 170)
        p.line(f'M{x:.0f} {y:.0f}L{500 + (x-500)*.12:.0f} 762', dk(STRING, 0.2), 12)
    for k, (c, mark) in enumerate(((RED, '#e6bcae'), (YELLOW, '#f3e0b4'), (TEAL, '#b7d2c8'), ('#e4d6ba', RED), ('#6f86ae', '#d5dcea'), ('#c9774a', '#f0d2b4'))):
        a, b = edges[k], edges[k + 1]
        d = smooth([at(a, 456, 350), at((a + b) / 2, 470, 376), at(b, 456, 350), at(b, 414, 260), at(b, 362, 170), at((a + b) / 2, 356, 196), at(a, 362, 170), at(a, 414, 260)], True)
        with relief(p, 130, 0.5, 0.4):
            p.path(d, c)
            with p.group(clip=d):
                for i in range(4):
                    for j in range(5):
                        x, y = at(a + (b - a) * (j + 0.5 * (i % 2)) / 4, 424 + i * 12, 210 + i * 50)
                        p.path(oval(x, y, 15, 15) if k % 2 else box(x - 40, y - 7, 80, 14), mark, 'opacity=".8"')
    with p.group(tf='translate(-150,-232) scale(1.3)'):
        _pilot(p)
