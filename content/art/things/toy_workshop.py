"""What is made in the toy workshop, and with what: painted wood, tin with a key in its side; and what one needs before one sleeps."""
from baking.paint import *
from baking.relief import relief
from figures.brush import limb, ribbon
from things import painted
from things.creatures import bead_eye
from things.materials import shine, whole
from things.nature import daisy

CREAM, RED, TEAL, GOLD, PINE, STEEL, INK = '#fff4de', '#d23c34', '#2f8c88', '#f0b43a', '#d8a266', '#b4bfca', '#2a2030'


@painted
def toy_rabbit(p):
    """loved until an ear hung down"""
    c = '#d8c4b4'
    for x, d in ((340, 1), (660, -1)):
        with relief(p, 110):
            p.path(limb([(500 - d * 90, 800, 130), (x - d * 30, 890, 120), (x - d * 60, 930, 110)]), c)
    with relief(p, 80):
        p.path(limb([(420, 260, 80), (360, 130, 110), (340, 40, 80)]), c)
        p.path(limb([(580, 250, 80), (690, 150, 110), (800, 250, 120), (830, 380, 100)]), c)
    p.path(ribbon([(410, 240, 30), (364, 130, 52), (344, 60, 20)]), '#f0a8a0')
    with relief(p, 260):
        p.path(smooth([(380, 560), (500, 520), (620, 560), (680, 740), (620, 900), (500, 930), (380, 900), (320, 740)], True), c)
    p.path(oval(500, 760, 110, 130), CREAM, 'opacity=".7"')
    for d in (-1, 1):
        with relief(p, 80):
            p.path(limb([(500 + d * 120, 600, 100), (500 + d * 220, 700, 96), (500 + d * 250, 790, 90)]), c)
    with relief(p, 240):
        p.path(oval(500, 390, 200, 178), c)
    for x in (420, 570):
        bead_eye(p, x, 370, 24)
    p.path(smooth([(470, 420), (500, 412), (530, 420), (500, 456)], True), '#e07a80')
    p.line('M500 456V486M500 486Q466 510 440 492M500 486Q534 510 560 492', '#7a5a54', 10)
    patch = poly(((560, 640), (640, 630), (650, 720), (572, 726)))
    p.path(patch, '#7aa4c8')
    p.line(patch, CREAM, 8, 0.9, 'stroke-dasharray="16 12"')
    with relief(p, 50):
        p.path(ribbon([(400, 566, 50), (500, 590, 60), (600, 566, 50)]), RED)
        p.path(poly(((500, 590), (430, 540), (430, 650))) + poly(((500, 590), (570, 540), (570, 650))), RED)


@painted
def hot_water_bottle(p):
    """in a knitted cover"""
    whole(p, box(410, 60, 180, 90, 20), RED, 70)
    with relief(p, 60):
        p.path('M430 140H570L590 260H410Z', '#b02c38')
    body = smooth([(400, 240), (600, 240), (740, 330), (770, 560), (740, 860), (620, 940), (380, 940), (260, 860), (230, 560), (260, 330)], True)
    with relief(p, 330):
        p.path(body, '#5a8ab4')
        with p.group(clip=body):
            for y in (430, 770):
                p.path(box(200, y, 600, 66), CREAM)
                for k in range(9):
                    p.path(poly(((230 + k * 64, y + 60), (262 + k * 64, y + 8), (294 + k * 64, y + 60))), RED)
            for row in range(28):
                for k in range(20):
                    x, y = 220 + k * 30, 250 + row * 25
                    p.line(f'M{x} {y}l9 13l9 -13', '#1c2a4a', 4, 0.24)
    p.path(smooth([(500, 700), (400, 610), (420, 540), (480, 540), (500, 570), (520, 540), (580, 540), (600, 610)], True), RED)
    with relief(p, 50):
        p.path(ribbon([(390, 262, 56), (500, 286, 64), (610, 262, 56)]), CREAM)


@painted
def cocoa_mug(p):
    """with cream, and hot"""
    for x, q in ((420, 1), (540, 0.8)):
        p.path(ribbon([(x, 330, 8), (x + 40, 270 - 20 * q, 26), (x - 24, 190 - 40 * q, 30), (x + 30, 110 - 60 * q, 4)]), '#ffffff', 'opacity=".75" filter="url(#b4)"')
    with relief(p, 60):
        p.line('M730 520Q930 500 900 660Q870 800 700 780', TEAL, 66)
    with relief(p, 330):
        p.path('M200 400H760L740 860Q720 930 480 934Q240 930 220 860Z', TEAL)
    for k in range(3):
        for a in range(6):
            t = a * math.pi / 3
            p.line(f'M{320+k*160} 660l{math.cos(t)*56:.0f} {math.sin(t)*56:.0f}', CREAM, 13)
    p.path(oval(480, 400, 280, 76), lt(TEAL, 0.4))
    p.path(oval(480, 404, 246, 60), '#7a4a30')
    with relief(p, 70, 0.4, 0.3):
        p.path(smooth([(290, 400), (340, 330), (430, 340), (480, 270), (560, 330), (650, 330), (680, 400), (580, 440), (400, 444)], True), '#fffaf0')
    for x, y in ((400, 370), (520, 340), (590, 390), (460, 410)):
        p.path(oval(x, y, 13, 9), '#8a5434')


@painted
def slippers(p):
    """with a face each"""
    for x, y in ((300, 0), (0, 130)):
        with relief(p, 200):
            p.path(smooth([(90 + x, 560 + y), (140 + x, 440 + y), (330 + x, 400 + y), (560 + x, 460 + y), (660 + x, 580 + y), (600 + x, 680 + y), (300 + x, 710 + y), (120 + x, 670 + y)], True), '#f0a0b0')
        p.path(smooth([(110 + x, 560 + y), (160 + x, 462 + y), (300 + x, 440 + y), (330 + x, 520 + y), (280 + x, 590 + y), (150 + x, 610 + y)], True), '#6a3040')
        for d in (-1, 1):
            with relief(p, 60):
                p.path(limb([(470 + x + d * 50, 470 + y, 50), (460 + x + d * 90, 340 + y, 76), (430 + x + d * 110, 260 + y, 56)]), '#f0a0b0')
        for d in (-1, 1):
            bead_eye(p, 510 + x + d * 46, 560 + y, 16)
        p.path(oval(530 + x, 606 + y, 22, 16), '#b04a60')
        whole(p, box(100 + x, 664 + y, 540, 46, 20), '#fff0e0', 40)


@painted
def marshmallows(p):
    """on a stick, one of them a little too near to the fire"""
    with relief(p, 36):
        p.path(limb([(60, 940, 34), (500, 500, 28), (900, 100, 20)]), '#9a6a40')
    for k, c in enumerate(('#c88a50', '#fffaf2', '#f8c4cc')):
        with p.group(tf=f'translate({780-k*150},{220+k*150}) rotate(-45)'):
            with relief(p, 130):
                p.path(box(-84, -78, 168, 156, 54), c)
            if not k:
                p.path(smooth([(-40, -60), (50, -64), (70, 20), (10, 40), (-50, 10)], True), '#5a3424', 'opacity=".75"')
            shine(p, oval(-30, -40, 30, 13), 0.6, 4)


@painted
def toothbrush_mug(p):
    """two brushes, and who knows whose is whose"""
    for x, lean, c in ((430, -90, RED), (560, 110, '#3f86c0')):
        with relief(p, 40):
            p.path(limb([(x, 620, 40), (x + lean * 0.5, 330, 42), (x + lean, 100, 50)]), c)
        with p.group(tf=f'rotate({lean*.16:.0f} {x+lean} 150)'):
            whole(p, box(x + lean + (20 if lean > 0 else -86), 70, 66, 150, 10), '#ffffff', 40)
            for k in range(5):
                p.line(f'M{x+lean+(24 if lean>0 else -82)} {90+k*28}h58', '#a8c8e0', 7, 0.8)
    with relief(p, 300):
        p.path('M240 440H760L710 900Q690 950 500 952Q310 950 290 900Z', '#f4e8d0')
    p.path(oval(500, 440, 260, 60), '#fffaf0')
    p.path(oval(500, 446, 228, 46), '#6a8494')
    for x, lean, c in ((430, -90, RED), (560, 110, '#3f86c0')):
        with relief(p, 40):
            p.path(limb([(x + 10, 460, 40), (x + lean * 0.3, 400, 40)]), c)
    for k, c in enumerate((GOLD, TEAL, GOLD)):
        daisy(p, 360 + k * 140, 690, 60, c, RED)


def key(p, x, y, s, turn=0):
    """winds up what is made of tin"""
    with p.group(tf=f'translate({x},{y}) rotate({turn}) scale({s})'), relief(p, 40, 0.6, 0.7):
        p.path(box(-13, -20, 26, 100, 8), GOLD)
        for u in (-48, 48):
            p.path(oval(u, -50, 50, 40) + oval(u, -50, 22, 16), GOLD, 'fill-rule="evenodd"')


@painted
def rocking_horse(p):
    """dapple grey, and not quite dry yet"""
    with relief(p, 60):
        p.path(ribbon([(60, 800, 40), (250, 900, 60), (520, 930, 64), (780, 890, 60), (960, 780, 40)]), RED)
    p.line('M120 826Q500 960 900 820', GOLD, 12)
    coat = '#eef0f2'
    with relief(p, 60):
        for pts in ([(270, 560, 90), (210, 700, 56), (200, 880, 46)], [(700, 560, 80), (790, 690, 54), (830, 840, 44)]):
            p.path(limb(pts), mix(coat, '#7a86a0', 0.35))
    for k in range(4):
        with relief(p, 50):
            p.path(ribbon([(190 - k * 8, 470, 50), (110 - k * 14, 480 + k * 16, 60), (50 - k * 4, 590 + k * 26, 46), (64, 700 + k * 20, 6)]), ('#e8c078', '#f4dca0')[k % 2])
    with relief(p, 200):
        p.path(smooth([(180, 500), (240, 400), (420, 410), (600, 400), (720, 380), (770, 480), (730, 610), (560, 640), (360, 640), (220, 610)], True), coat)
        p.path(limb([(320, 580, 120), (340, 720, 64), (320, 890, 50)]), coat)
        p.path(limb([(650, 580, 100), (690, 720, 58), (720, 880, 48)]), coat)
        p.path(limb([(660, 480, 210), (740, 320, 160), (790, 210, 130)]), coat)
        p.path(smooth([(720, 150), (800, 110), (880, 170), (960, 290), (940, 350), (870, 350), (790, 300), (720, 260)], True), coat)
    for x, y, s in ((260, 520, 22), (310, 460, 16), (290, 590, 16), (380, 590, 20), (430, 480, 14), (640, 600, 18), (690, 510, 20), (720, 400, 16), (350, 540, 12), (250, 450, 12)):
        p.path(oval(x, y, s, s * 0.85), '#8a98b4', 'opacity=".6"')
    for x, y in ((204, 890), (324, 900), (724, 892), (836, 850)):
        p.path(oval(x, y, 34, 18), INK)
    for u, v in ((700, 140), (780, 110)):
        with relief(p, 30):
            p.path(smooth([(u, v), (u + 6, v - 80), (u + 52, v - 20), (u + 40, v + 20)], True), coat)
    for k in range(6):
        with relief(p, 44):
            p.path(ribbon([(740 - k * 14, 120 + k * 56, 30), (670 - k * 12, 150 + k * 58, 62), (620 - k * 8, 230 + k * 54, 50), (600 - k * 10, 290 + k * 46, 6)]), ('#e8c078', '#f4dca0')[k % 2])
    with relief(p, 70):
        p.path(smooth([(400, 400), (480, 420), (580, 396), (620, 440), (600, 560), (500, 590), (420, 550), (380, 450)], True), RED)
    daisy(p, 500, 500, 52)
    p.line('M800 120Q850 220 800 300M850 330Q900 270 960 280M806 210Q860 240 880 320', RED, 17)
    bead_eye(p, 836, 196, 21)
    p.path(oval(930, 306, 10, 12), '#5a4a58')
    p.line('M940 336Q900 348 872 326', '#8a5a60', 8)


def _soldier(p):
    for x in (400, 560):
        whole(p, box(x, 700, 76, 200, 20), CREAM, 90)
        whole(p, box(x - 12, 790, 96, 130, 26), INK, 90)
    whole(p, box(290, 900, 440, 66, 16), TEAL, 60)
    for s in (-1, 1):
        with relief(p, 70):
            p.path(limb([(510 + s * 170, 480, 80), (510 + s * 200, 600, 72), (510 + s * 190, 700, 66)]), RED)
        whole(p, oval(510 + s * 190, 716, 38, 40), '#f4c8a0', 50)
        p.line(f'M{510+s*230} 668L{510+s*152} 664', GOLD, 20)
        whole(p, smooth([(510 + s * 110, 430), (510 + s * 190, 420), (510 + s * 236, 470), (510 + s * 150, 486)], True), GOLD, 50)
    whole(p, smooth([(370, 430), (650, 430), (670, 580), (640, 740), (380, 740), (350, 580)], True), RED, 220)
    for y in (500, 570, 640):
        p.line(f'M410 {y}H610', GOLD, 18)
        for x in (410, 510, 610):
            p.path(oval(x, y, 17, 17), p.rad((0, '#fff8d8'), (1, '#c07a1c'), at=(0.35, 0.3, 0.8)))
    p.line('M366 706H654', INK, 34)
    p.path(box(480, 684, 62, 46, 8), GOLD)
    whole(p, smooth([(370, 300), (380, 200), (640, 200), (650, 300), (640, 420), (510, 456), (380, 420)], True), '#f8cfa6', 190)
    for x in (440, 580):
        p.path(oval(x, 282, 32, 28), '#ffffff')
        bead_eye(p, x + 4, 284, 20, '#2f5f9c')
        p.line(f'M{x-40} 240Q{x} 216 {x+40} 240', INK, 16)
        p.path(oval(x + (x - 510) * 0.5, 342, 28, 24), '#f0705a', 'opacity=".8"')
    whole(p, oval(510, 326, 22, 28), '#f0a884', 30)
    whole(p, box(440, 372, 140, 92, 10), CREAM, 40)  # teeth and jaw
    p.line('M440 414H580', '#7a3a34', 9)
    for x in (468, 496, 524, 552):
        p.line(f'M{x} 376V460', '#b8a090', 5)
    for s in (-1, 1):
        with relief(p, 40):
            p.path(ribbon([(510, 360, 30), (510 + s * 60, 350, 44), (510 + s * 130, 390, 10)]), INK)
        with relief(p, 50):
            p.path(smooth([(510 + s * 130, 250), (510 + s * 170, 290), (510 + s * 160, 420), (510 + s * 120, 430), (510 + s * 124, 340)], True), CREAM)
    hat = 'M376 216Q356 90 380 30Q510 -6 640 30Q664 90 644 216Q510 250 376 216Z'
    whole(p, hat, INK, 220)
    p.line('M374 200Q510 236 646 200', GOLD, 26)
    whole(p, smooth([(510, 70), (560, 110), (550, 170), (510, 196), (470, 170), (460, 110)], True), GOLD, 50)
    with relief(p, 50):
        p.path(ribbon([(620, 60, 30), (690, 0, 60), (740, 60, 50), (730, 130, 8)]), RED)


@painted
def nutcracker(p):
    """a soldier with a strong bite"""
    with p.group(tf='translate(0,40) scale(1,.96)'):
        _soldier(p)


@painted
def jumping_jack(p):
    """he throws his limbs up when one pulls the string"""
    for a, b, c, hand in (((380, 420), (200, 330), (130, 160), 1), ((620, 420), (800, 330), (870, 160), 1), ((430, 700), (250, 760), (210, 920), 0), ((570, 700), (750, 760), (790, 920), 0)):
        with relief(p, 60):
            p.path(limb([(*a, 82), (*b, 74)]), RED if hand else TEAL)
        with relief(p, 60):
            p.path(limb([(*b, 72), (*c, 58)]), CREAM if hand else RED)
            p.path(oval(c[0], c[1], 50, 46), '#f4c8a0' if hand else INK)
        for u, v in (a, b):
            p.path(oval(u, v, 16, 16), p.rad((0, '#fff8d8'), (1, '#b87420'), at=(0.35, 0.3, 0.8)))
    body = smooth([(380, 370), (500, 350), (620, 370), (640, 540), (620, 720), (500, 746), (380, 720), (360, 540)], True)
    with relief(p, 170):
        p.path(body, GOLD)
        with p.group(clip=body):
            for k in range(4):
                p.path(box(372 + k * 74, 330, 36, 460), RED)
    for y in (450, 540, 630):
        p.path(oval(500, y, 22, 22), p.rad((0, '#ffffff'), (1, '#3f8f9c'), at=(0.35, 0.3, 0.8)))
    for k in range(9):
        a = math.pi * (k + 0.5) / 9
        whole(p, oval(500 - math.cos(a) * 120, 352 + math.sin(a) * 34, 34, 38), (CREAM, TEAL)[k % 2], 30)
    whole(p, oval(500, 240, 122, 116), '#f8cfa6', 170)
    for x in (456, 546):
        bead_eye(p, x, 226, 15)
        p.path(oval(x + (x - 500) * 0.7, 276, 25, 22), '#f0604e')
    p.path(oval(500, 256, 18, 18), RED)
    p.line('M450 292Q500 330 552 292', '#7a2c2c', 10)
    whole(p, poly(((388, 170), (500, -20), (612, 170), (500, 196))), TEAL, 150)
    p.line('M390 172Q500 210 610 172', CREAM, 26)
    p.path(oval(500, 20, 27, 27), p.rad((0, '#fff8d8'), (1, '#c07a1c'), at=(0.35, 0.3, 0.8)))
    p.line('M500 744V940', '#8a5a3c', 9)
    whole(p, oval(500, 954, 26, 30), RED, 30)


@painted
def puppet_king(p):
    """a hand belongs into his robe"""
    robe = smooth([(400, 480), (600, 480), (700, 640), (790, 930), (640, 970), (500, 950), (360, 970), (210, 930), (300, 640)], True)
    for s in (-1, 1):
        with relief(p, 100):
            p.path(limb([(500 + s * 90, 540, 120), (500 + s * 220, 620, 130), (500 + s * 310, 560, 120)]), '#3f62b0')
        whole(p, oval(500 + s * 350, 530, 52, 48), '#f8cfa6', 60)
        with relief(p, 40):
            p.path(limb([(500 + s * 296, 616, 50), (500 + s * 340, 500, 50)]), CREAM)
    with relief(p, 280):
        p.path(robe, '#3f62b0')
        with p.group(clip=robe):
            for k in range(16):
                x, y = 240 + k % 4 * 170 + k // 4 % 2 * 80, 560 + k // 4 * 110
                p.path(poly([(x + 30 * (1, 0.42)[j % 2] * math.sin(j * math.pi / 5), y - 30 * (1, 0.42)[j % 2] * math.cos(j * math.pi / 5)) for j in range(10)]), GOLD)
            p.line('M190 920Q350 990 500 950T810 920', CREAM, 60)
    for k in range(7):
        p.path(oval(262 + k * 80, 946 + 12 * (-1) ** k, 9, 15), INK)
    with relief(p, 90):
        p.path(ribbon([(360, 500, 70), (500, 540, 96), (640, 500, 70)]), CREAM)
    whole(p, smooth([(330, 340), (350, 220), (500, 180), (650, 220), (670, 340), (600, 480), (500, 510), (400, 480)], True), '#f8cfa6', 230)
    for s in (-1, 1):
        for k in range(3):
            with relief(p, 50):
                p.path(ribbon([(500 + s * (20 + k * 60), 396, 40), (500 + s * (60 + k * 56), 480 - k * 26, 60), (500 + s * (30 + k * 52), 570 - k * 40, 8)]), '#e8e4e0')
        bead_eye(p, 500 + s * 76, 318, 20)
        p.line(f'M{500+s*40} 272Q{500+s*80} 246 {500+s*120} 276', '#b8b0b0', 18)
        p.path(oval(500 + s * 126, 374, 32, 27), '#f0705a', 'opacity=".8"')
    whole(p, oval(500, 370, 44, 38), '#f08a70', 50)
    p.line('M466 440Q500 460 534 440', '#9a4a44', 12)
    crown = poly(((330, 250), (300, 60), (410, 150), (500, 30), (590, 150), (700, 60), (670, 250)))
    whole(p, crown, GOLD, 120)
    p.line('M334 238Q500 270 666 238', '#b87a1c', 14)
    for x, y, c in ((300, 56, RED), (500, 30, TEAL), (700, 56, RED), (420, 200, TEAL), (500, 208, RED), (580, 200, TEAL)):
        p.path(oval(x, y, 23, 23), p.rad((0, lt(c, 0.6)), (1, c), at=(0.35, 0.3, 0.8)))


@painted
def tin_frog(p):
    """it hops when it is wound up"""
    c = '#5fae3c'
    for s in (-1, 1):
        with relief(p, 90):
            p.path(limb([(500 + s * 210, 700, 170), (500 + s * 330, 800, 110), (500 + s * 250, 880, 80), (500 + s * 400, 900, 60)]), dk(c, 0.12))
    key(p, 860, 520, 1.35, 70)
    body = smooth([(180, 740), (200, 540), (330, 400), (500, 360), (670, 400), (800, 540), (820, 740), (700, 880), (500, 910), (300, 880)], True)
    with relief(p, 380, 0.55, 0.7):
        p.path(body, c)
        with p.group(clip=body):
            p.path(oval(500, 900, 260, 220), '#f4e6a0')
            for x, y, s in ((260, 560, 40), (350, 470, 28), (740, 560, 40), (640, 470, 26), (220, 690, 26), (790, 690, 28)):
                p.path(oval(x, y, s, s * 0.86), '#2f7a34')
    p.line('M210 640Q500 760 790 640', '#2a5a2c', 16)
    for x in (230, 770):
        p.path(oval(x, 640, 22, 22), p.rad((0, '#ffffff'), (1, '#7a8694'), at=(0.35, 0.3, 0.8)))
    for s in (-1, 1):
        whole(p, oval(500 + s * 150, 360, 108, 108), c, 160)
        p.path(oval(500 + s * 150, 350, 76, 78), CREAM)
        bead_eye(p, 500 + s * 138, 350, 46)
        with relief(p, 60):
            p.path(limb([(500 + s * 130, 800, 70), (500 + s * 150, 900, 60), (500 + s * 220, 920, 50)]), c)
    shine(p, oval(380, 470, 90, 30), 0.6)
    for x in (440, 560):
        p.path(oval(x, 560, 10, 7), '#2a5a2c')


@painted
def music_box(p):
    """open; somebody dances on its lid"""
    lid = poly(((210, 480), (790, 480), (830, 230), (170, 230)))
    whole(p, lid, '#8a4a8c', 90)
    p.path(poly(((246, 460), (754, 460), (784, 262), (216, 262))), p.lin((0, '#dff0f8'), (1, '#8fb4cc')))
    shine(p, poly(((300, 460), (400, 460), (500, 262), (400, 262))), 0.5, 4)
    p.path(poly(((170, 490), (830, 490), (880, 620), (120, 620))), '#4a2a3c')
    p.path(oval(500, 560, 190, 40), GOLD)
    p.path(oval(500, 552, 176, 34), lt(GOLD, 0.4))
    with relief(p, 40):
        p.path(limb([(500, 540, 26), (500, 440, 30)]), '#f8d0b0')
        p.path(limb([(500, 450, 26), (590, 470, 20), (600, 420, 14)]), '#f8d0b0')
    for k in range(9):
        a = math.pi * (k + 0.5) / 9
        whole(p, smooth([(500, 360), (500 - math.cos(a) * 150 - 20, 400 + math.sin(a) * 50), (500 - math.cos(a) * 150 + 20, 420 + math.sin(a) * 50)], True), ('#ffd0dc', '#f48aa8')[k % 2], 40)
    whole(p, smooth([(466, 250), (534, 250), (524, 370), (476, 370)], True), '#e8587c', 60)
    for s in (-1, 1):
        with relief(p, 24):
            p.path(limb([(500 + s * 30, 264, 22), (500 + s * 96, 180, 20), (500 + s * 26, 70, 18)]), '#f8d0b0')
    whole(p, oval(500, 176, 50, 54), '#f8d0b0', 70)
    p.path(smooth([(446, 170), (460, 116), (500, 104), (540, 116), (554, 170), (520, 140), (480, 140)], True), '#5a3028')
    whole(p, oval(500, 100, 24, 22), '#5a3028', 30)
    for x in (484, 518):
        p.path(oval(x, 180, 5, 7), INK)
    p.line('M486 202Q500 212 514 202', '#b04050', 5)
    whole(p, box(110, 616, 780, 290, 16), '#8a4a8c', 130)
    p.line(box(150, 656, 700, 210, 10), GOLD, 14)
    for x in (300, 500, 700):
        daisy(p, x, 760, 58, ('#f8c8d8', CREAM, '#f8c8d8')[(x - 300) // 200])
    for x in (150, 790):
        whole(p, oval(x + 30, 920, 44, 36), GOLD, 40)
    with relief(p, 36):
        p.path(limb([(890, 760, 30), (950, 760, 30), (950, 660, 26)]), STEEL)
    whole(p, oval(950, 640, 36, 36), RED, 40)


@painted
def hand_plane(p):
    """with a shaving that curls out of it"""
    whole(p, poly(((70, 620), (930, 620), (960, 800), (40, 800))), PINE, 130, 'grainH', 0.6)
    p.path(box(40, 792, 920, 26, 6), '#8a5a34')
    with relief(p, 70):
        p.path(smooth([(690, 640), (720, 480), (800, 400), (880, 420), (860, 500), (820, 560), (850, 640)], True), '#a8583a')
    with relief(p, 90):
        p.path(smooth([(130, 640), (150, 540), (110, 470), (180, 410), (260, 470), (230, 540), (250, 640)], True), '#a8583a')
    p.path(poly(((400, 630), (590, 630), (560, 690), (400, 690))), '#4a2a20')
    with relief(p, 40):
        p.path(poly(((500, 660), (610, 650), (730, 330), (640, 310))), STEEL)
    whole(p, poly(((470, 660), (540, 660), (640, 430), (580, 410))), '#b87440', 40)
    for k in range(3):
        with relief(p, 36):
            p.path(ribbon([(470 - k * 20, 640, 60), (380 - k * 40, 540 - k * 40, 70), (440 - k * 40, 420 - k * 60, 66), (540 - k * 60, 460 - k * 70, 60), (490 - k * 40, 530 - k * 70, 16)]), ('#fff0cc', '#f4d8a0', '#ffe8b8')[k])


@painted
def hand_drill(p):
    """its wheel turns the bit"""
    with relief(p, 40):
        p.path(limb([(720, 300, 40), (300, 720, 40)]), STEEL)
    p.line('M250 770L110 910', '#8a94a4', 30)
    for k in range(5):
        p.line(f'M{236-k*26} {760+k*26}l22 26', '#e8eef4', 9)
    whole(p, smooth([(300, 660), (360, 720), (260, 800), (220, 760)], True), '#7a8494', 60)
    with relief(p, 80):
        p.path(limb([(730, 290, 80), (820, 200, 110), (870, 150, 90)]), '#b04a34')
    ring = oval(560, 470, 170, 170) + oval(560, 470, 126, 126)
    with relief(p, 50):
        p.path(ring, RED, 'fill-rule="evenodd"')
        for k in range(3):
            a = k * 1.047 + 0.3
            p.line(f'M{560+math.cos(a)*140:.0f} {470+math.sin(a)*140:.0f}L{560-math.cos(a)*140:.0f} {470-math.sin(a)*140:.0f}', RED, 34)
    for k in range(26):
        a = k * 2 * math.pi / 26
        p.line(f'M{560+math.cos(a)*166:.0f} {470+math.sin(a)*166:.0f}L{560+math.cos(a)*184:.0f} {470+math.sin(a)*184:.0f}', '#8a2a28', 17)
    whole(p, oval(560, 470, 40, 40), GOLD, 50)
    with relief(p, 40):
        p.path(limb([(560, 470, 32), (690, 560, 30)]), STEEL)
    with relief(p, 70):
        p.path(limb([(690, 560, 60), (770, 640, 70)]), '#b87440')


@painted
def snow_globe(p):
    """a village after it was shaken"""
    ball = oval(500, 430, 370, 370)
    p.path(ball, p.lin((0, '#3f62ac'), (0.6, '#8fb4e0'), (1, '#d8ecf8')))
    with p.group(clip=ball):
        p.path(smooth([(100, 660), (300, 590), (500, 640), (720, 580), (900, 660), (900, 900), (100, 900)], True), '#f8faff')
        for x, h in ((250, 210), (760, 240), (330, 130)):
            for k in range(3):
                y = 650 - h * 0.28 * k
                p.path(poly(((x - h * (0.4 - k * 0.09), y), (x, y - h * 0.46), (x + h * (0.4 - k * 0.09), y))), ('#2a6a58', '#347a64', '#2a6a58')[k])
        p.path(poly(((420, 680), (420, 520), (520, 430), (620, 520), (620, 680))), RED)
        p.path(smooth([(390, 530), (520, 400), (650, 530), (620, 540), (520, 452), (420, 544)], True), '#ffffff')
        for x in (460, 550):
            p.path(box(x, 560, 44, 54), '#ffe08a')
        for _ in range(90):
            a, q = p.r.uniform(0, 6.28), 350 * math.sqrt(p.r.random())
            s = p.r.uniform(6, 14)
            p.path(oval(500 + math.cos(a) * q, 430 + math.sin(a) * q, s, s), '#ffffff', 'opacity=".92"')
        p.line(oval(500, 430, 370, 370), '#1c2c5c', 60, 0.4, 'filter="url(#b24)"')
    p.path(smooth([(220, 330), (300, 190), (440, 120), (330, 230), (270, 370)], True), '#ffffff', 'opacity=".7"')
    p.path(oval(740, 600, 30, 44), '#ffffff', 'opacity=".4"')
    whole(p, 'M250 740Q500 830 750 740L830 920Q500 990 170 920Z', '#8a4a34', 150, 'grainH', 0.4)
    p.line('M236 780Q500 866 764 780', GOLD, 18)


@painted
def spring_mouse(p):
    """of tin, with a tail of leather"""
    with relief(p, 30):
        p.path(ribbon([(160, 760, 34), (60, 700, 28), (60, 560, 24), (160, 500, 8)]), '#a85a44')
    key(p, 330, 470, 1.3, -20)
    c = '#8fa8c8'
    body = smooth([(110, 800), (150, 620), (330, 510), (540, 500), (760, 600), (930, 760), (900, 820), (600, 850), (240, 850)], True)
    with relief(p, 280, 0.55, 0.8):
        p.path(body, c)
    shine(p, oval(400, 570, 140, 26), 0.7)
    for x in (300, 660):
        whole(p, oval(x, 850, 70, 70), RED, 70)
        p.path(oval(x, 850, 24, 24), GOLD)
    for x, y in ((560, 470), (700, 500)):
        whole(p, oval(x, y, 92, 92), c, 90)
        p.path(oval(x + 8, y + 8, 58, 58), '#f4b0a8')
    bead_eye(p, 780, 664, 26)
    p.path(oval(930, 770, 34, 32), RED)
    for k in (-1, 0, 1):
        p.line(f'M860 {760+k*16}L740 {770+k*50}', INK, 7)


def _face(p, x, y, s):
    for u in (-42, 42):
        bead_eye(p, x + u * s, y, 13 * s)
        p.path(oval(x + u * 1.6 * s, y + 50 * s, 26 * s, 22 * s), '#f0705a', 'opacity=".85"')
    p.path(smooth([(x - 22 * s, y + 66 * s), (x, y + 58 * s), (x + 22 * s, y + 66 * s), (x, y + 86 * s)], True), RED)


@painted
def nesting_doll(p):
    """there is always one more inside"""
    with p.group(tf='translate(500,980) scale(1.26)'):
        body = smooth([(-130, -700), (0, -760), (130, -700), (170, -560), (150, -450), (250, -260), (220, -40), (0, 0), (-220, -40), (-250, -260), (-150, -450), (-170, -560)], True)
        with relief(p, 330, 0.55, 0.7):
            p.path(body, GOLD)
            with p.group(clip=body):
                p.path(box(-300, -440, 600, 500), RED)
                p.path(smooth([(-150, -440), (0, -400), (150, -440), (130, -120), (0, -70), (-130, -120)], True), CREAM)
        p.line('M-238 -190Q0 -130 238 -190', dk(RED, 0.45), 10)
        daisy(p, 0, -290, 74, RED)
        for side in (-1, 1):
            p.path(leaf(side * 30, -220, 90, 1.57 - side, 0.3), '#3f8a4c')
            daisy(p, side * 70, -180, 34, '#3f7ac0')
        p.path(oval(0, -580, 108, 112), '#f8d4ae')
        p.path(smooth([(-108, -580), (-90, -680), (0, -706), (90, -680), (108, -580), (50, -650), (-50, -650)], True), '#5a3428')
        _face(p, 0, -586, 1)


@painted
def smallest_doll(p):
    """a baby in its swaddling clothes: there is none inside"""
    body = smooth([(320, 160), (500, 90), (680, 160), (760, 340), (730, 560), (640, 800), (500, 900), (360, 800), (270, 560), (240, 340)], True)
    with relief(p, 400, 0.55, 0.7):
        p.path(body, '#6fb4c8')
        with p.group(clip=body):
            for k in range(4):
                p.line(f'M200 {560+k*100}L800 {680+k*90}', CREAM, 22)
                p.line(f'M800 {560+k*100}L200 {680+k*90}', '#e8587c', 12)
    whole(p, oval(500, 340, 190, 186), CREAM, 100)
    p.path(oval(500, 350, 156, 154), '#f8d4ae')
    p.line('M500 196Q540 230 500 250Q470 240 486 222', '#8a5434', 13)
    _face(p, 500, 346, 1.4)


@painted
def toy_ark(p):
    """with a ramp that can be folded up"""
    whole(p, poly(((300, 520), (720, 520), (720, 300), (300, 300))), '#f0d090', 120, 'grainV', 0.3)
    for x in (370, 510, 650):
        whole(p, box(x - 36, 360, 72, 90, 30), '#4a6a8c', 30)
    whole(p, poly(((240, 320), (360, 150), (660, 150), (780, 320))), RED, 90)
    for y in (200, 250, 296):
        p.line(f'M{330-(y-200)*.7:.0f} {y}H{690+(y-200)*.7:.0f}', dk(RED, 0.4), 8, 0.6)
    hull = 'M40 480Q200 540 500 540Q800 540 960 480Q940 800 760 880H250Q80 800 40 480Z'
    whole(p, hull, '#3f86a0', 300, 'grainH', 0.4)
    with p.group(clip=hull):
        for y in (610, 700, 790):
            p.line(f'M0 {y-30}Q500 {y+36} 1000 {y-30}', '#1c4a60', 9, 0.6)
        p.line('M30 520Q500 600 970 520', GOLD, 30)
    door = poly(((410, 600), (590, 600), (620, 900), (380, 900)))
    whole(p, door, PINE, 60, 'grainV', 0.5)
    for y in (680, 760, 840):
        p.line(f'M{404-(y-600)*.08:.0f} {y}H{596+(y-600)*.08:.0f}', '#8a5a34', 12)
    for s in (-1, 1):  # giraffes look out
        with relief(p, 40):
            p.path(limb([(840 + s * 26, 500, 44), (850 + s * 34, 330, 36)]), GOLD)
            p.path(smooth([(820 + s * 34, 300), (860 + s * 34, 270), (930 + s * 30, 320), (920 + s * 30, 350), (840 + s * 34, 356)], True), GOLD)
        bead_eye(p, 862 + s * 34, 306, 8)


@painted
def toy_elephant(p):
    """on wheels, with a red blanket"""
    whole(p, box(150, 800, 700, 50, 16), RED, 50)
    for x in (250, 750):
        whole(p, oval(x, 870, 76, 76), GOLD, 80)
        p.path(oval(x, 870, 24, 24), RED)
    c = '#8fa2b8'
    for x in (260, 400, 560, 680):
        whole(p, box(x - 48, 560, 100, 246, 30), dk(c, 0.1) if x in (400, 560) else c, 90)
    with relief(p, 330):
        p.path(smooth([(190, 560), (210, 380), (380, 280), (600, 290), (730, 400), (740, 600), (600, 680), (320, 690)], True), c)
    with relief(p, 110):
        p.path(limb([(800, 420, 130), (890, 560, 92), (900, 700, 66), (960, 730, 54)]), c)
    with relief(p, 260):
        p.path(smooth([(620, 330), (680, 220), (800, 200), (900, 280), (910, 420), (830, 510), (700, 500)], True), c)
    with relief(p, 110):
        p.path(smooth([(560, 270), (650, 230), (730, 300), (730, 460), (640, 540), (550, 480), (520, 370)], True), lt(c, 0.12))
    bead_eye(p, 830, 330, 20)
    p.path(ribbon([(820, 470, 40), (880, 520, 30), (950, 510, 6)]), CREAM)
    blanket = smooth([(310, 300), (440, 276), (540, 290), (540, 460), (500, 540), (330, 540), (290, 450)], True)
    whole(p, blanket, RED, 90)
    p.line('M296 500Q420 540 534 500', GOLD, 20)
    daisy(p, 420, 410, 60)


@painted
def kaleidoscope(p):
    """a tube with coloured glass at its end"""
    with p.group(tf='rotate(-28 500 500)'):
        tube = 'M120 380H760V620H120Z'
        with relief(p, 220):
            p.path(tube, '#3f5fae')
            with p.group(clip=tube):
                for k in range(7):
                    for row in range(3):
                        x, y = 170 + k * 92 + row % 2 * 46, 420 + row * 80
                        p.path(poly([(x + 34 * (1, 0.42)[j % 2] * math.sin(j * math.pi / 5), y - 34 * (1, 0.42)[j % 2] * math.cos(j * math.pi / 5)) for j in range(10)]), GOLD)
        for x, w in ((96, 60), (720, 70)):
            whole(p, box(x, 364, w, 272, 20), GOLD, 70)
        p.path(oval(820, 500, 76, 142), '#b87a1c')
        p.path(oval(832, 500, 62, 122), '#1c1c3c')
        for k in range(12):
            a, b = k * math.pi / 6, (k + 1) * math.pi / 6
            for q, w, c in ((1, 0.6, ('#e8443c', '#f6bc3c')[k % 2]), (0.6, 0.25, ('#3fb0c0', '#8a5ac8')[k % 2]), (0.28, 0, ('#f8f0d0', '#f07aa0')[k % 2])):
                p.path(poly([(832 + 60 * r * math.cos(t), 500 + 118 * r * math.sin(t)) for r, t in ((q, a), (q, b), (w, (a + b) / 2))]), c)


@painted
def fretsaw(p):
    """for what is finer than a saw"""
    with relief(p, 40):
        p.path(ribbon([(770, 300, 40), (700, 180, 40), (420, 110, 40), (170, 190, 40), (90, 420, 40), (170, 650, 40), (420, 740, 40), (640, 700, 40)]), STEEL)
    p.line('M760 310L650 700', '#5a6474', 11)
    for k in range(13):
        x, y = 756 - k * 8.4, 324 + k * 30
        p.path(poly(((x, y), (x + 20, y + 10), (x - 4, y + 20))), '#5a6474')
    with relief(p, 80):
        p.path(limb([(640, 710, 70), (600, 800, 100), (570, 900, 84)]), RED)
    p.line('M610 740L662 756', GOLD, 24)
    for x, y in ((766, 300), (650, 700)):
        whole(p, oval(x, y, 32, 32), GOLD, 36)


@painted
def cuckoo_clock(p):
    """its weights are fir cones"""
    p.line('M400 700V880M600 700V800', '#8a6a3a', 8, 1, 'stroke-dasharray="14 8"')
    for x, y in ((400, 900), (600, 830)):
        whole(p, smooth([(x, y - 70), (x + 44, y - 20), (x + 30, y + 60), (x, y + 90), (x - 30, y + 60), (x - 44, y - 20)], True), '#8a5434', 70)
        for k in range(4):
            p.line(f'M{x-36} {y-20+k*24}Q{x} {y+6+k*24} {x+36} {y-20+k*24}', '#d8a060', 7, 0.8)
    whole(p, poly(((270, 320), (730, 320), (700, 710), (300, 710))), '#9a5c38', 150, 'grainV', 0.5)
    whole(p, poly(((500, 60), (860, 340), (810, 410), (500, 180), (190, 410), (140, 340))), '#7a4428', 80, 'grainH', 0.4)
    for s in (-1, 1):
        for k in range(4):
            x, y = 500 + s * (110 + k * 80), 170 + k * 66
            for a in (-0.7, 0.2, 1.1):
                p.path(leaf(x, y, 70, a if s > 0 else math.pi - a, 0.36), ('#4f9a4c', '#3a7a40', '#6ab05a')[int(a * 2) % 3])
    p.path(box(450, 236, 100, 110, 20), '#3a1c18')
    for s in (-1, 1):
        whole(p, poly(((500 + s * 52, 240), (500 + s * 100, 256), (500 + s * 100, 356), (500 + s * 52, 344))), RED, 24)
    whole(p, oval(500, 520, 142, 142), CREAM, 90)
    for k in range(12):
        a = k * math.pi / 6
        p.line(f'M{500+math.sin(a)*108:.0f} {520-math.cos(a)*108:.0f}L{500+math.sin(a)*126:.0f} {520-math.cos(a)*126:.0f}', '#5a3020', 11)
    p.line('M500 520L500 424M500 520L566 556', '#5a3020', 15)
    p.path(oval(500, 520, 16, 16), RED)


@painted
def cuckoo(p):
    """it has had enough of calling the hours"""
    p.line('M500 730V880', STEEL, 26)
    for k in range(5):
        p.line(f'M456 {760+k*28}Q500 {784+k*28} 544 {756+k*28}', '#7a8494', 15)
    whole(p, box(400, 890, 200, 56, 14), PINE, 40)
    c = '#5f8fc0'
    with relief(p, 60):
        p.path(ribbon([(260, 590, 90), (140, 640, 80), (40, 640, 40)]), dk(c, 0.2))
    with relief(p, 300):
        p.path(smooth([(230, 560), (300, 420), (470, 330), (520, 190), (650, 130), (780, 190), (800, 330), (740, 560), (600, 720), (400, 740), (270, 680)], True), c)
    p.path(smooth([(560, 440), (730, 400), (720, 570), (600, 690), (470, 700), (480, 560)], True), CREAM)
    for k in range(4):
        p.line(f'M{520+k*10} {520+k*44}Q600 {550+k*44} {710-k*24} {500+k*44}', '#8a9ab0', 12, 0.8)
    with relief(p, 110):
        p.path(smooth([(300, 500), (440, 440), (520, 530), (470, 650), (340, 680), (230, 640)], True), dk(c, 0.2))
    whole(p, poly(((790, 200), (930, 170), (800, 280))), GOLD, 40)
    whole(p, poly(((790, 270), (910, 330), (780, 330))), dk(GOLD, 0.2), 30)
    p.path(oval(694, 240, 44, 46), CREAM)
    bead_eye(p, 702, 242, 29)
