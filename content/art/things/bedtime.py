"""What one needs at night, before one sleeps."""
from baking.paint import *
from baking.relief import relief
from figures.brush import limb, ribbon
from things import painted
from things.lantern import eye, shine, whole
from things.toy import daisy

CREAM, RED, TEAL, GOLD, INK = '#fff4de', '#d23c34', '#2f8c88', '#f0b43a', '#2a2030'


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
        eye(p, x, 370, 24)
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
            eye(p, 510 + x + d * 46, 560 + y, 16)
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
