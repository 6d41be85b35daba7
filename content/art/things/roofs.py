"""What lies on roofs where people sleep in summer, and in the houses of pigeons."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import ribbon
from things import painted

COPPER, GOLD, CLAY, WOOD = '#c9743e', '#e0a93c', '#c98a5c', '#a06a3e'


def shine(p, d, op=0.7, blur=4):
    soft(p, d, '#fff8e4', op, blur)


def bands(p, d, rows):
    """coloured stripes across a shape: (y, sag, width, colour)"""
    with p.group(clip=d):
        for y, sag, w, c in rows:
            p.line(f'M0 {y}Q500 {y+2*sag} 1000 {y}', c, w)


# ================================================================ birds and beasts
def pigeon(p, x, y, s, flip=False, c='#8d93ac', asleep=False):
    """x, y: its feet; 100 high"""
    with p.group(tf=f'translate({x:.0f},{y:.0f}) scale({-s if flip else s},{s})'):
        with relief(p, 14):
            p.path(ribbon([(-34, -34, 22), (-62, -18, 24), (-84, -8, 14)]), dk(c, 0.45))
            for u in (-6, 8):
                p.line(f'M{u} -16V-2h8', '#d9605a', 5)
        with relief(p, 46, 0.5):
            p.path(smooth([(-50, -34), (-34, -60), (0, -70), (18, -80), (30, -62), (34, -40), (16, -18), (-20, -14)], True), c)
            p.path(oval(22, -84 if not asleep else -74, 16, 15), c)
        soft(p, ribbon([(12, -74, 22), (24, -60, 26), (26, -48, 14)]), '#3fa08a', 0.75, 4)
        soft(p, ribbon([(22, -62, 10), (30, -52, 12)]), '#a85aa0', 0.7, 2)
        wing = smooth([(-60, -28), (-34, -56), (2, -54), (12, -38), (-10, -26)], True)
        with relief(p, 26):
            p.path(wing, lt(c, 0.2))
        for k in (0, 1):
            p.line(f'M{-30+k*16} -52q4 12 -8 24', '#3a3a4e', 6)
        y = -84 if not asleep else -74
        p.path(poly(((36, y - 4), (50, y + 4), (35, y + 6))), '#4a4452')
        p.path(oval(33, y - 3, 4, 3), '#f4ece4')
        if asleep:
            p.line(f'M20 {y-2}q5 5 10 0', '#3a2430', 3)
        else:
            p.path(oval(25, y - 3, 4.4, 4.4), '#f08a3a')
            p.path(oval(25.5, y - 3, 2.4, 2.4), '#20161c')


@painted
def stork(p):
    with relief(p, 24):
        for pts in ([(470, 640), (500, 780), (470, 960)], [(560, 640), (610, 780), (570, 960)]):
            p.line(smooth(pts), '#e2603a', 24)
            x, y = pts[-1]
            p.line(f'M{x-34} {y+10}L{x} {y-6}L{x+52} {y+10}', '#d2502f', 20)
    with relief(p, 90):
        p.path(ribbon([(430, 520, 60), (260, 590, 130), (110, 690, 90), (60, 730, 6)]), '#37323e')
    with relief(p, 200, 0.45):
        p.path(smooth([(300, 520), (400, 420), (560, 400), (670, 460), (690, 570), (600, 670), (440, 680), (320, 620)], True), '#fbf4ea')
        p.path(ribbon([(600, 560, 190), (690, 430, 110), (650, 300, 76), (640, 200, 84)]), '#fbf4ea')
        p.path(oval(664, 176, 74, 66), '#fbf4ea')
    with relief(p, 110, 0.5):
        p.path(smooth([(290, 560), (400, 470), (560, 470), (600, 540), (500, 620), (330, 640), (210, 670)], True), '#fffaf0')
    for k in range(6):
        p.path(ribbon([(470 - k * 34, 570 + k * 8, 10), (330 - k * 34, 620 + k * 12, 38), (190 - k * 12, 690 + k * 8, 6)]), mix('#37323e', '#5a5264', k % 2))
    with relief(p, 40):
        p.path(poly(((716, 150), (960, 236), (712, 204))), '#e86a3c')
    p.line('M718 180L950 234', '#9a3a20', 6, 0.7)
    p.path(oval(690, 164, 17, 17), '#2a1a1c')
    p.path(oval(685, 158, 6, 6), '#fff')
    for k in range(4):
        p.path(ribbon([(610 + k * 22, 500, 14), (616 + k * 22, 560, 18), (606 + k * 24, 610, 2)]), '#e6dccf')


@painted
def hoopoe(p):
    pink, dark = '#eda46a', '#332a32'
    with relief(p, 60):
        for k in range(4):
            p.path(ribbon([(330, 640 + k * 14, 40), (200, 740 + k * 20, 56), (90, 850 + k * 14, 44)]), '#fbf0e0' if k == 2 else dark)
    with relief(p, 18):
        for x in (500, 570):
            p.line(f'M{x} 760L{x+16} 900l-40 16M{x+16} 900l44 16', '#8a6a5c', 18)
    for k in range(7):  # the crest stands up like a fan
        a = -2.75 + k * 0.27
        tip = 640 + math.cos(a) * 300, 300 + math.sin(a) * 260
        with relief(p, 46):
            p.path(ribbon([(640, 300, 30), ((640 + tip[0]) / 2, (300 + tip[1]) / 2, 52), (*tip, 44)]), pink)
        p.path(oval(*tip, 27, 27), dark)
    with relief(p, 190, 0.5):
        p.path(smooth([(320, 640), (380, 500), (520, 430), (590, 330), (680, 290), (750, 340), (740, 430), (720, 560), (660, 720), (540, 790), (400, 750)], True), pink)
    wing = smooth([(300, 700), (360, 540), (500, 490), (600, 560), (560, 680), (420, 740)], True)
    with relief(p, 100, 0.5):
        p.path(wing, dark)
        with p.group(clip=wing):
            for k in range(4):
                p.line(f'M{330+k*74} 460Q{400+k*76} 600 {300+k*80} 780', '#fbf0e0', 30)
    with relief(p, 30):
        p.path(ribbon([(740, 360, 40), (850, 380, 24), (960, 440, 5)]), '#4a4048')
    p.path(oval(690, 350, 21, 21), '#241a1c')
    p.path(oval(684, 343, 7, 7), '#fff')


@painted
def sleeping_cat(p):
    fur, dark = '#e3a25c', '#a5632f'
    with relief(p, 70):
        p.path(ribbon([(190, 690, 90), (120, 780, 84), (130, 900, 76), (180, 960, 50), (230, 950, 30)]), fur)
    for k in range(3):
        p.path(ribbon([(84, 790 + k * 56, 10), (150, 800 + k * 56, 26), (190, 786 + k * 56, 6)]), dark, 'opacity=".75"')
    body = smooth([(140, 700), (170, 520), (330, 420), (540, 430), (700, 520), (780, 640), (760, 740), (500, 760), (240, 760)], True)
    with relief(p, 240, 0.5):
        p.path(body, fur)
    with p.group(clip=body):
        for k in range(5):
            x = 270 + k * 88
            p.path(ribbon([(x, 400, 44), (x + 16, 500, 34), (x - 10, 590, 4)]), dark, 'opacity=".8"')
    with relief(p, 80):
        for x in (640, 740):
            bar(p, [(x - 60, 734, 76), (x + 90, 746, 70)], mix(fur, CLAY, 0.1))
            p.path(oval(x + 104, 748, 40, 34), '#fdf0dc')
    with relief(p, 60):
        for pts in (((610, 470), (620, 330), (720, 430)), ((790, 420), (890, 340), (890, 480))):
            p.path(poly(pts), fur)
    for pts in (((640, 440), (642, 376), (690, 424)), ((824, 420), (868, 382), (868, 450))):
        p.path(poly(pts), '#e89a8a', 'opacity=".8"')
    head = smooth([(590, 560), (620, 450), (740, 400), (860, 440), (910, 550), (870, 660), (750, 700), (630, 660)], True)
    with relief(p, 180, 0.45):
        p.path(head, fur)
    with p.group(clip=head):
        for x in (700, 750, 800):
            p.path(ribbon([(x, 390, 26), (x + (750 - x) * 0.2, 480, 4)]), dark, 'opacity=".8"')
        soft(p, oval(752, 640, 90, 56), '#fff4e2', 0.9, 10)
    p.path('M736 592h34l-17 20Z', '#c8605a')
    p.line('M753 612v14M753 626q-18 22 -42 8M753 626q18 22 42 8', '#6a3a2c', 7)
    for x, w in ((646, 62), (796, 62)):
        p.line(f'M{x} 556q{w/2} 28 {w} 0', '#5a2c20', 9)
    for s in (-1, 1):
        for k in (0, 1):
            p.line(f'M{753+s*60} {622+k*16}q{s*60} {-8+k*10} {s*128} {-2+k*26}', '#fff8ea', 5, 0.8)


@painted
def young_pigeon(p):
    """just out of its egg: more beak than bird"""
    with relief(p, 40):
        for x in (430, 560):
            p.line(f'M{x} 860l10 70m-44 22l44 -22l52 22', '#e88a6a', 24)
    with relief(p, 320, 0.45):
        p.path(smooth([(250, 700), (300, 520), (440, 440), (620, 460), (740, 590), (730, 760), (600, 890), (400, 890), (280, 810)], True), '#f4cf7a')
        p.path(oval(600, 330, 190, 176), '#f4cf7a')
    for _ in range(130):
        a, q = p.r.uniform(0, 6.28), p.r.uniform(0.7, 1.06)
        x, y = (500 + math.cos(a) * 236 * q, 670 + math.sin(a) * 220 * q) if p.r.random() < 0.65 else (600 + math.cos(a) * 184 * q, 330 + math.sin(a) * 170 * q)
        p.line(f'M{x:.0f} {y:.0f}l{math.cos(a)*26:.0f} {math.sin(a)*26:.0f}', p.r.choice(('#fff0bc', '#e2b052', '#f8dc94')), 7, 0.8)
    with relief(p, 100):
        p.path(ribbon([(340, 600, 70), (270, 720, 110), (330, 830, 30)]), '#ecc064')
    with relief(p, 70):
        p.path(ribbon([(740, 340, 110), (850, 370, 90), (930, 410, 40)]), '#8a7484')
        p.path(oval(768, 322, 44, 34), '#f0d8cc')
    p.line('M760 384Q850 410 920 420', '#4a3a48', 7)
    p.path(oval(650, 300, 40, 44), '#2a1c22')
    p.path(oval(638, 284, 14, 14), '#fff')


# ================================================================ morning on the roof
def brass(p, d, c=GOLD, thick=120):
    with relief(p, thick, 0.6, 0.6):
        p.path(d, p.lin((0, dk(c, 0.12)), (0.25, lt(c, 0.5)), (0.5, c), (0.8, dk(c, 0.25)), (1, c), to=(1, 0)))


@painted
def coffee_pot(p):
    """with a beak like a bird"""
    brass(p, ribbon([(680, 300, 40), (850, 300, 44), (890, 470, 44), (800, 650, 42), (690, 690, 30)]), thick=50)
    brass(p, smooth([(400, 420), (270, 380), (150, 250), (70, 200), (130, 350), (250, 520), (400, 560)], True), thick=90)
    body = 'M380 330Q360 420 320 560Q250 720 300 850Q330 910 380 930H650Q700 910 730 850Q780 720 710 560Q670 420 650 330Z'
    brass(p, body, thick=260)
    bands(p, body, ((350, 10, 16, '#8a5a1c'), (560, 26, 12, '#8a5a1c'), (800, 30, 12, '#8a5a1c')))
    with p.group(clip=body):
        for k in range(9):
            x = 290 + k * 56
            p.path(poly(((x, 690), (x + 26, 640), (x + 52, 690), (x + 26, 740))), '#fff0b8', 'opacity=".55"')
    brass(p, 'M360 330Q380 230 510 180Q650 230 670 330Z', thick=130)
    brass(p, ribbon([(514, 190, 20), (514, 140, 46), (514, 90, 40), (514, 50, 6)]), thick=40)
    shine(p, ribbon([(400, 460, 6), (350, 640, 34), (370, 800, 10)]), 0.8)
    brass(p, box(350, 915, 330, 46, 20), thick=40)


@painted
def tea_glass(p):
    with relief(p, 60):
        p.path(oval(500, 870, 360, 92), '#f8f0e4')
    p.line(oval(500, 866, 320, 74), '#c23a4a', 12)
    p.path(oval(500, 872, 210, 46), '#cbb9a8')
    glass = 'M300 180Q330 380 390 500Q300 640 360 800Q400 860 500 862Q600 860 640 800Q700 640 610 500Q670 380 700 180Z'
    tea = 'M318 290Q340 400 390 500Q300 640 360 800Q400 860 500 862Q600 860 640 800Q700 640 610 500Q660 400 682 290Z'
    p.path(glass, '#eef6f4', 'opacity=".55"')
    with relief(p, 170, 0.45, 0.4):
        p.path(tea, p.lin((0, '#e88a2c'), (0.5, '#c8501c'), (1, '#8f2c14')))
    p.path(oval(500, 292, 182, 34), '#f2a648')
    p.line(glass, '#ffffff', 12, 0.8)
    p.line(oval(500, 182, 200, 38), '#ffffff', 14, 0.9)
    p.line('M322 240Q500 280 680 240', '#e0a93c', 12, 0.9)
    for x, y, a in ((470, 250, -2.2), (530, 260, -0.8), (500, 240, -1.5)):
        with relief(p, 40):
            p.path(leaf(x, y, 170, a, 0.36), '#5f9a3c')
    shine(p, ribbon([(350, 330, 6), (400, 480, 20), (350, 660, 26), (380, 780, 6)]), 0.85)


@painted
def nightcap(p):
    """striped, with a tassel"""
    cap = smooth([(170, 800), (190, 560), (300, 340), (480, 210), (690, 230), (830, 380), (880, 590), (800, 590), (720, 500), (740, 640), (760, 800)], True)
    with relief(p, 250, 0.55, 0.5):
        p.path(cap, '#4f7fb8')
        with p.group(clip=cap):
            for k in range(9):
                x = 130 + k * 96
                p.line(f'M{x} 830Q{x+10+k*8} 560 {420+k*46} {150+k*k*5}', '#f6ecd8', 36)
    with relief(p, 90):
        bar(p, [(170, 820, 120), (460, 856, 130), (770, 820, 120)], '#f6ecd8')
    for k in range(18):
        p.line(f'M{140+k*38} {786+14*math.sin(k*.35)}q8 46 0 92', '#d8c4a8', 7, 0.7)
    with relief(p, 100):
        p.path(oval(850, 620, 62, 62), '#e0604a')
        for k in range(9):
            p.path(ribbon([(850, 640, 26), (816 + k * 9, 740, 24), (800 + k * 13, 820 + 14 * (k % 2), 8)]), mix('#e0604a', '#f09a5c', k % 3 / 3))


@painted
def carpet_beater(p):
    """of cane, bent into a flower"""
    with p.group(tf='rotate(38 500 500)'):
        for pts in ([(500, 960), (500, 560), (300, 420), (330, 170), (500, 210), (560, 400), (700, 430)], [(500, 960), (500, 560), (700, 420), (670, 170), (500, 210), (440, 400), (300, 430)],
                    [(500, 560), (230, 480), (200, 280), (420, 300), (580, 300), (800, 280), (770, 480), (500, 560)]):  # fmt: skip
            with relief(p, 40, 0.7, 0.6):
                p.line(smooth(pts), '#d9a255', 36)
        for k in range(9):
            with relief(p, 30, 0.6, 0.5):
                p.line(f'M470 {600+k*22}l60 8', '#8f5a2c', 20)
        with relief(p, 50):
            p.path(box(476, 800, 48, 190, 20), '#b9773c')


@painted
def brazier(p):
    """there are still embers in it"""
    with relief(p, 50, 0.6):
        for x, dx in ((240, -40), (500, 0), (760, 40)):
            p.path(ribbon([(x, 690, 50), (x + dx * 0.4, 800, 34), (x + dx, 920, 50), (x + dx * 1.8, 940, 20)]), dk(COPPER, 0.2))
    p.path(oval(500, 470, 380, 110), dk(COPPER, 0.7))
    for k in range(34):
        a, q = p.r.uniform(0, 6.28), math.sqrt(p.r.random())
        x, y, s = 500 + math.cos(a) * 310 * q, 452 + math.sin(a) * 76 * q, p.r.uniform(36, 60)
        p.path(stone(p, x - s, y - s * 0.8, 2 * s, 1.4 * s, '#4a3c40'), p.rad((0, '#ffe27a'), (0.4, '#f2762a'), (1, '#5a2c2c'), at=(0.5, 0.7, 0.6)))
    p.path(oval(500, 420, 330, 140), p.rad((0, '#ffb040/.6'), (1, '#ff8030/0')))
    bowl = 'M110 460Q140 640 300 730Q500 800 700 730Q860 640 890 460Q860 590 500 596Q140 590 110 460Z'
    brass(p, bowl, COPPER, 180)
    with relief(p, 40, 0.6, 0.7):
        p.line(oval(500, 470, 390, 116), lt(COPPER, 0.25), 34)
    bands(p, bowl, ((620, 40, 12, dk(COPPER, 0.5)), (660, 40, 7, lt(COPPER, 0.6))))
    for x in (96, 904):
        with relief(p, 30):
            p.line(oval(x, 560, 46, 62), GOLD, 24)


@painted
def bath_clogs(p):
    """of wood, as high as a step"""
    for dx, dy in ((150, -190), (0, 0)):
        with p.group(move=(dx, dy)):
            with relief(p, 60, 0.6):
                for x in (230, 560):
                    p.path(poly(((x, 700), (x + 110, 700), (x + 100, 880), (x + 10, 880))), dk(WOOD, 0.2))
            sole = smooth([(110, 680), (180, 600), (420, 620), (680, 590), (800, 640), (790, 710), (640, 730), (420, 720), (180, 740)], True)
            with relief(p, 90, 0.6):
                p.path(sole, lt(WOOD, 0.1))
            for k in range(5):
                x = 220 + k * 60
                p.path(poly(((x - 18, 660), (x, 644), (x + 18, 660), (x, 676))), '#f6f0e4')
            strap = 'M470 640Q520 450 640 470Q760 500 780 650Q700 690 470 640Z'
            with relief(p, 120, 0.55):
                p.path(strap, '#b8324a')
            with p.group(clip=strap):
                p.line('M480 650Q540 480 640 500Q740 520 764 660', '#f0c04a', 12)
                for k in range(4):
                    p.path(oval(560 + k * 56, 580 - 26 * math.sin(k), 14, 14), '#f0c04a')


@painted
def paper_kite(p):
    corners = (480, 60), (840, 330), (500, 760), (150, 350)
    tail = [(500, 760), (440, 830), (540, 880), (470, 960)]
    p.line(smooth(tail), '#6a4a3c', 9)
    for (x, y), c in zip(tail[1:], ('#4f9ab0', '#f0b43c', '#d9503c')):
        with relief(p, 30):
            p.path(poly(((x - 60, y - 28), (x, y), (x - 60, y + 28))) + poly(((x + 60, y - 28), (x, y), (x + 60, y + 28))), c)
    cols = '#e2553c', '#f6c04a', '#e2553c', '#f6c04a'
    with relief(p, 70, 0.4, 0.5):
        for k in range(4):
            p.path(poly((corners[k], corners[(k + 1) % 4], (490, 370))), cols[k])
    for a, b in ((corners[0], corners[2]), (corners[1], corners[3])):
        p.line(poly((a, b), False), '#8a5a34', 13)
    for x, y in ((400, 280), (590, 280)):
        p.path(oval(x, y, 36, 42), '#fff8e8')
        p.path(oval(x + 6, y + 6, 18, 22), '#2c2030')
    p.line('M390 450Q490 560 600 450', '#5a2430', 18)


@painted
def rag_doll(p):
    with relief(p, 70):
        for pts in ([(430, 760, 76), (400, 880, 66), (390, 950, 70)], [(570, 760, 76), (600, 880, 66), (620, 950, 70)]):
            p.path(ribbon(pts), '#f2d0a8')
        for pts in ([(380, 500, 80), (260, 580, 70), (170, 660, 62)], [(620, 500, 80), (740, 560, 70), (840, 600, 62)]):
            p.path(ribbon(pts), '#f2d0a8')
    dress = smooth([(400, 440), (600, 440), (660, 600), (760, 810), (500, 850), (240, 810), (340, 600)], True)
    with relief(p, 240):
        p.path(dress, '#3f8f8a')
        with p.group(clip=dress):
            for k in range(26):
                x, y = p.r.uniform(260, 740), p.r.uniform(480, 760)
                flower(p, x, y, 26, '#f6d67a', '#d9503c', 5)
            p.line('M220 790Q500 850 780 790', '#f0b43c', 34)
    with relief(p, 130):
        for side in (-1, 1):
            p.path(ribbon([(500 + side * 150, 190, 80), (500 + side * 230, 330, 90), (500 + side * 220, 470, 60), (500 + side * 230, 530, 20)]), '#8a3a2c')
    with relief(p, 240, 0.4):
        p.path(oval(500, 270, 190, 180), '#f6d8b4')
    with relief(p, 110):
        p.path('M312 260Q330 70 500 76Q670 70 688 260Q620 170 500 176Q380 170 312 260Z', '#8a3a2c')
    for x in (430, 570):
        p.line(f'M{x-20} {250}l40 40m0 -40l-40 40', '#3a2430', 13)
    p.line('M430 350Q500 404 570 350', '#b8402f', 12)
    for x in (384, 616):
        soft(p, oval(x, 330, 34, 26), '#f08a7a', 0.8)
    for side in (-1, 1):
        with relief(p, 30):
            p.path(oval(500 + side * 226, 440, 44, 26), '#f0b43c')


@painted
def water_jug(p):
    with relief(p, 50):
        p.line('M640 250Q860 240 820 440Q790 540 700 560', dk(CLAY, 0.1), 56)
    body = 'M420 150Q430 250 400 330Q200 430 190 650Q190 850 380 940H620Q810 850 810 650Q800 430 600 330Q570 250 580 150Z'
    with relief(p, 320, 0.6):
        p.path(body, p.lin((0, lt(CLAY, 0.2)), (1, CLAY)))
    bands(p, body, ((470, 30, 12, '#8a4a34'), (500, 30, 22, '#f0dcb8'), (534, 30, 12, '#8a4a34'), (760, 40, 14, '#8a4a34')))
    with p.group(clip=body):
        for k in range(8):
            p.line(f'M{190+k*84} 610l42 60l42 -60', '#8a4a34', 14)
    with relief(p, 70):
        p.path('M380 150Q330 130 290 70Q400 90 500 96Q600 90 640 130Q600 176 500 176Q420 176 380 150Z', lt(CLAY, 0.12))
    p.path(oval(490, 124, 110, 22), dk(CLAY, 0.6))
    for x, y in ((300, 700), (340, 800), (650, 840)):
        p.path(oval(x, y, 12, 18), '#e4f4f6', 'opacity=".9"')


@painted
def sesame_ring(p):
    with relief(p, 190, 0.6, 0.55):
        p.line(oval(500, 500, 310, 300), '#c9762c', 190)
    for k in range(12):
        a = k * 0.5236
        u, v = math.cos(a), math.sin(a)
        p.line(f'M{500+u*225:.0f} {500+v*216:.0f}Q{500+u*300-v*50:.0f} {500+v*290+u*50:.0f} {500+math.cos(a+.34)*396:.0f} {500+math.sin(a+.34)*386:.0f}', '#7a3c14', 14, 0.55)
    for _ in range(150):
        a, q = p.r.uniform(0, 6.28), p.r.gauss(0, 32)
        x, y = 500 + math.cos(a) * (306 + q), 492 + math.sin(a) * (296 + q)
        p.path(leaf(x, y, 34, p.r.uniform(0, 6.28), 0.3), p.r.choice(('#fff2cc', '#f6dca0', '#e8c27a')))


@painted
def spinning_top(p):
    with p.group(tf='rotate(16 500 900)'):
        with relief(p, 50):
            p.path(box(474, 70, 52, 300, 20), '#d9a255')
            p.path(poly(((470, 820), (530, 820), (500, 950))), '#8a8a94')
        body = 'M150 420Q160 330 330 320H670Q840 330 850 420Q830 620 540 860H460Q170 620 150 420Z'
        with relief(p, 330, 0.6):
            p.path(body, '#d8453c')
            bands(p, body, ((400, 30, 46, '#f6c84e'), (490, 50, 44, '#3f8fa6'), (580, 50, 40, '#f8ecd4'), (670, 40, 36, '#f6c84e')))
        shine(p, ribbon([(220, 420, 6), (270, 560, 40), (370, 700, 8)]), 0.7)


@painted
def mortar(p):
    brass(p, ribbon([(600, 420, 60), (720, 220, 50), (800, 80, 80), (820, 50, 40)]), '#d9b45a', 60)
    body = 'M190 400Q230 560 300 690Q320 800 250 880H750Q680 800 700 690Q770 560 810 400Z'
    p.path(oval(500, 400, 310, 84), '#5a3a1c')
    brass(p, body, '#d29a3e', 260)
    with relief(p, 36, 0.6, 0.6):
        p.line('M186 400Q210 484 500 486Q790 484 814 400', lt('#d29a3e', 0.3), 40)
    bands(p, body, ((600, 30, 16, '#8a5a1c'), (700, 20, 16, '#8a5a1c')))
    brass(p, box(230, 870, 540, 60, 24), '#d29a3e', 50)
    p.line('M190 396Q220 318 500 316Q780 318 810 396', '#b07a2c', 20)


@painted
def bolster(p):
    """a round cushion with tassels"""
    roll = box(150, 330, 700, 340, 120)
    with relief(p, 40):
        for x, s in ((120, -1), (880, 1)):
            for k in range(7):
                p.path(ribbon([(x, 500, 20), (x + s * 40, 560 + k * 10, 20), (x + s * (20 + k * 8), 700 + 8 * (k % 2), 8)]), '#f0b43c')
    with relief(p, 330, 0.6):
        p.path(roll, '#8a3f78')
        with p.group(clip=roll):
            for x, c, w in ((230, '#f0b43c', 30), (280, '#3f9a94', 34), (720, '#3f9a94', 34), (770, '#f0b43c', 30)):
                p.line(f'M{x} 320Q{x+40} 500 {x} 690', c, w)
            for k in range(3):
                x = 390 + k * 120
                p.path(poly(((x - 56, 500), (x, 390), (x + 56, 500), (x, 610))), '#f0b43c')
                p.path(poly(((x - 30, 500), (x, 440), (x + 30, 500), (x, 560))), '#c8405a')
    with relief(p, 60):
        for x in (150, 850):
            p.path(oval(x, 500, 40, 90), '#f0b43c')


@painted
def pepper_string(p):
    """they dry in the sun"""
    p.line('M500 30V900', '#b08a54', 14)
    for k in range(22):
        y, side = 110 + k * 34, 1 if k % 2 else -1
        a = math.pi / 2 - side * p.r.uniform(0.5, 1.0)
        L = 230 - 3 * k
        u, v = math.cos(a) * L, math.sin(a) * L
        with relief(p, 60, 0.55, 0.7):
            p.path(ribbon([(500, y, 30), (500 + u * 0.5, y + v * 0.4, 70), (500 + u * 0.9, y + v * 0.85, 40), (500 + u, y + v * 1.1, 4)]), p.r.choice(('#d8322c', '#c02424', '#e2502c')))
        p.path(oval(502, y, 20, 16), '#5f8a3c')


@painted
def palm_broom(p):
    with relief(p, 46):
        p.path(ribbon([(820, 60, 40), (560, 440, 44)]), '#b07a44')
    for k in range(30):
        t = k / 29 - 0.5
        p.path(ribbon([(560 + t * 60, 430 + t * 50, 16), (400 + t * 250, 650 + t * 180, 22), (250 + t * 430, 900 + t * 230 - 90 * t * t, 6)]), mix('#d9b45c', '#a07a34', (k * 7 % 10) / 10))
    for q in (0, 1, 2):
        with relief(p, 30):
            p.line(f'M{486-q*34} {436+q*42}L{596-q*26+q*10} {508+q*46}', '#b8324a', 22)


@painted
def laundry_peg(p):
    with p.group(tf='rotate(24 500 500)'):
        for side in (1, -1):
            with relief(p, 90, 0.6):
                x = lambda u: 500 + side * u
                p.path(smooth([(x(30), 90), (x(120), 110), (x(130), 330), (x(96), 470), (x(130), 700), (x(110), 920), (x(40), 900), (x(50), 640), (x(20), 560), (x(20), 330)], True), '#e2b878')
        with relief(p, 40, 0.6, 0.9):
            for k in range(4):
                p.line(f'M380 {384+k*26}q120 30 240 0', '#a8b0b8', 20)


@painted
def palm_fan(p):
    with p.group(tf='rotate(18 500 500)'):
        with relief(p, 40):
            p.path(box(478, 560, 44, 410, 20), '#b9824c')
        d = smooth([(500, 60), (690, 130), (800, 300), (760, 480), (500, 610), (240, 480), (200, 300), (310, 130)], True)
        with relief(p, 80, 0.5, 0.5):
            p.path(d, '#e0bc6c')
        with p.group(clip=d):
            for k in range(13):  # woven of strips
                for j in range(13):
                    x, y = 190 + k * 50 + (j % 2) * 25, 50 + j * 46
                    p.path(poly(((x - 24, y), (x, y - 22), (x + 24, y), (x, y + 22))), ('#c8904a', '#f2dc9c', '#b8404a')[(k + j * 2) % 3 if 3 < k < 9 and 3 < j < 9 else (k + j) % 2])
        with relief(p, 30):
            p.line(d, '#b8404a', 26)


@painted
def bird_cage(p):
    """its door is open, and nobody is in it"""
    with relief(p, 40, 0.6, 0.6):
        p.line(oval(500, 90, 44, 44), GOLD, 22)
    p.path(oval(500, 880, 300, 70), '#6a4430')
    for k in range(9):  # the bars behind
        x = 220 + k * 70
        p.line(f'M{x} 860V420Q{x} 240 500 150', '#9a6a34', 12, 0.7)
    with relief(p, 40):
        p.line('M340 600H660', '#a06a3e', 26)
    with relief(p, 26, 0.6, 0.7):
        for k in range(10):
            a = -1.4 + k * 0.31
            x = 500 + math.sin(a) * 310
            if k not in (5, 6):
                p.line(f'M{x:.0f} {880+60*math.cos(a):.0f}V430Q{x:.0f} 230 500 146', GOLD, 19)
        for y in (430, 640):
            p.line(f'M190 {y}Q500 {y+110} 810 {y}', GOLD, 20)
        p.line('M640 690L800 640V850L640 920Z', GOLD, 20)
        p.line('M720 668V884', GOLD, 16)
    brass(p, 'M186 870Q500 1010 814 870L800 940Q500 1040 200 940Z', '#c98a3a', 60)


@painted
def flat_bread(p):
    """a stack, still warm"""
    for k in range(4):
        x, y = 500 + (14, -18, 10, -4)[k], 760 - k * 74
        with relief(p, 70, 0.6, 0.5):
            p.path(smooth([(x + math.cos(a * 0.7) * 390 * (1 + 0.03 * math.sin(3 * a)), y + math.sin(a * 0.7) * 130) for a in range(9)], True), mix('#e8b46c', '#d8964c', p.r.random()))
    for _ in range(30):
        a, q = p.r.uniform(0, 6.28), math.sqrt(p.r.random())
        x, y, s = 496 + math.cos(a) * 320 * q, 530 + math.sin(a) * 96 * q, p.r.uniform(14, 36)
        p.path(oval(x, y, s * 1.5, s * 0.6), p.r.choice(('#a85f28', '#c98040', '#f6d8a0')), 'opacity=".75" filter="url(#b4)"')


@painted
def potted_basil(p):
    foliage(p, [(500, 430, 250), (340, 380, 150), (660, 380, 150), (500, 260, 190)], 84, ('#1f5030', '#3a8038', '#6cb044', '#b4dc6c'), 0.9)
    pot = 'M270 560H730L670 930H330Z'
    with relief(p, 230, 0.6):
        p.path(pot, '#3f8fa6')
        bands(p, pot, ((640, 16, 20, '#f6ead0'), (860, 12, 16, '#f6ead0')))
        with p.group(clip=pot):
            for k in range(6):
                x = 290 + k * 84
                p.path(poly(((x - 34, 750), (x, 690), (x + 34, 750), (x, 810))), '#f0b43c')
    with relief(p, 50):
        p.path(box(240, 530, 520, 76, 24), '#4fa0b4')


# ================================================================ what pigeons have
@painted
def letter_tube(p):
    """what a pigeon carries on its leg"""
    with p.group(tf='rotate(-28 500 500)'):
        with relief(p, 150, 0.5):
            p.path(box(170, 400, 660, 200, 90), '#f8ecd0')
        p.path(oval(820, 500, 40, 94), '#e0cba0')
        p.line('M826 430Q850 500 812 540Q790 500 820 470', '#a88a5c', 9)
        with relief(p, 70):
            p.path(box(420, 386, 90, 228, 30), '#c8323c')
            p.path(oval(466, 500, 74, 74), '#d8424a')
        p.path(oval(466, 500, 42, 42), '#a8242f')
        p.path('M446 508l16 18l30 -42', '#a8242f', 'stroke="#f0a0a0" stroke-width="9"')


@painted
def clay_whistle(p):
    """a bird that sings when one blows into its tail"""
    with relief(p, 300, 0.55):
        p.path(smooth([(120, 500), (250, 470), (420, 400), (560, 300), (680, 200), (800, 220), (840, 330), (800, 430), (820, 600), (700, 780), (480, 820), (290, 720), (180, 600)], True), '#d98a4c')
    with relief(p, 50):
        p.path(poly(((836, 270), (950, 320), (836, 350))), '#f0b43c')
        p.path(box(70, 470, 110, 90, 24), '#b9683a')
    for x, y in ((480, 520), (600, 560), (540, 680)):
        p.path(oval(x, y, 34, 34), '#5a2c1c')
        p.line(oval(x, y, 40, 40), '#f6dcb0', 8)
    p.path(oval(740, 290, 24, 24), '#3a1c18')
    for k in range(5):
        p.path(oval(300 + k * 20, 620 + k * 26, 12, 12), '#f6ecd8')
    p.line('M620 400Q720 470 800 440', '#3f8fa6', 22)


@painted
def earring(p):
    with relief(p, 40, 0.6, 0.8):
        p.line('M470 230Q420 90 520 70Q620 90 560 230', GOLD, 22)
        p.line(oval(514, 270, 40, 40), GOLD, 22)
    drop = 'M514 320Q760 520 700 680Q640 800 514 800Q390 800 330 680Q270 520 514 320Z'
    brass(p, drop, thick=160)
    with relief(p, 160, 0.5, 0.9):
        p.path('M514 430Q660 570 624 660Q590 730 514 730Q440 730 404 660Q370 570 514 430Z', '#1f9aa8')
    shine(p, oval(460, 600, 30, 50), 0.9)
    for k in range(5):
        x = 360 + k * 78
        y = 790 + 20 * math.sin(k * 0.8)
        p.line(f'M{x} {y}v70', GOLD, 10)
        with relief(p, 50, 0.5, 0.9):
            p.path(oval(x, y + 96, 28, 34), '#f8f0ea')


@painted
def grain_scoop(p):
    with p.group(tf='rotate(-14 500 500)'):
        with relief(p, 80):
            p.path(ribbon([(640, 560, 70), (800, 560, 60), (940, 560, 80)]), WOOD)
        with relief(p, 160, 0.6):
            p.path('M80 420Q90 700 360 740Q620 740 690 560Q660 430 560 420Z', lt(WOOD, 0.15))
        p.path('M80 420Q320 300 560 420Q600 500 560 560Q320 600 110 520Z', dk(WOOD, 0.5))
        for _ in range(120):
            a, q = p.r.uniform(0, 6.28), math.sqrt(p.r.random())
            x, y = 330 + math.cos(a) * 220 * q, 440 + math.sin(a) * 84 * q
            p.path(leaf(x, y, 44, p.r.uniform(0, 6.28), 0.34), p.r.choice(('#f6d27a', '#e8b04a', '#fbe6a8', '#c98a34')))


@painted
def ear_of_wheat(p):
    with p.group(tf='rotate(28 500 500)'):
        with relief(p, 24):
            p.path(ribbon([(500, 980, 22), (510, 700, 20), (500, 420, 16)]), '#c8a04a')
            p.path(leaf(506, 820, 260, -0.7, 0.12), '#b8a84c')
        for k in range(8):
            y = 640 - k * 62
            for side in (-1, 1):
                with relief(p, 50, 0.55, 0.6):
                    p.path(leaf(500, y + 40, 150, -math.pi / 2 + side * 0.62, 0.34), '#e8b44a')
                p.line(f'M{500+side*82:.0f} {y-70}l{side*60} -90', '#f0d080', 6)
        with relief(p, 50):
            p.path(leaf(500, 190, 150, -math.pi / 2, 0.34), '#f0c25a')


@painted
def old_alarm_clock(p):
    """it rang at the wrong time: one bell is dented"""
    with relief(p, 44, 0.6):
        for x in (300, 700):
            p.path(ribbon([(x, 800, 60), (x + (x - 500) * 0.36, 920, 50)]), dk(COPPER, 0.25))
        p.line('M360 230Q500 60 640 230', '#7a5a44', 34)
        p.path(ribbon([(500, 250, 20), (496, 170, 24), (500, 120, 64)]), '#7a5a44')
    for x, a in ((300, -32), (700, 32)):
        with p.group(tf=f'rotate({a} {x} 250)'):
            brass(p, f'M{x-136} 292Q{x-120} 130 {x} 126Q{x+120} 130 {x+136} 292Q{x} 330 {x-136} 292Z', COPPER, 150)
    brass(p, oval(500, 560, 350, 350), COPPER, 130)
    with relief(p, 60, 0.35, 0.3):
        p.path(oval(500, 560, 270, 270), '#f8ecd2')
    for k in range(12):
        u, v = math.sin(k * 0.5236), -math.cos(k * 0.5236)
        p.line(f'M{500+u*(196 if k % 3 else 176):.0f} {560+v*(196 if k % 3 else 176):.0f}L{500+u*228:.0f} {560+v*228:.0f}', '#5a3a34', 12 if k % 3 else 22)
    p.line('M500 560L392 460M500 560L610 398', '#4a2c34', 26)
    p.path(oval(500, 560, 34, 34), '#c8402f')
    soft(p, smooth([(290, 560), (330, 400), (470, 320), (430, 400), (350, 480)], True), '#ffffff', 0.7, 10)


@painted
def woolly_socks(p):
    """knitted by somebody who loves stripes"""
    for dx, dy, c in ((250, -40, '#4f8fa8'), (0, 0, '#5fa0b6')):
        sock = smooth([(190, 160), (430, 150), (440, 330), (450, 560), (620, 700), (640, 820), (560, 890), (420, 860), (230, 740), (180, 600), (190, 360)], True)
        with p.group(move=(dx, dy)):
            with relief(p, 220, 0.6, 0.5):
                p.path(sock, c)
                with p.group(clip=sock):
                    for k in range(4):
                        p.line(f'M150 {300+k*96}Q320 {330+k*96} 480 {292+k*96}', ('#f4e6c8', '#d9603f')[k % 2], 38)
                    p.path(oval(600, 860, 130, 140), '#d9603f')
                    p.path(oval(190, 720, 120, 96), '#d9603f')
            with p.group(clip=sock):  # the stitches
                for j in range(14):
                    for k in range(12):
                        p.line(f'M{170+k*40} {230+j*48}l10 16l10 -16', '#2a4a58', 5, 0.28)
            with relief(p, 80, 0.6, 0.5):
                p.path(smooth([(172, 100), (320, 120), (452, 92), (456, 200), (320, 226), (176, 208)], True), '#f4e6c8')
            for k in range(10):
                p.line(f'M{194+k*27} 116v94', '#c8b08c', 8, 0.7)


@painted
def cockerel(p):
    tail = ('#2f6f62', '#c8643a', '#3f8a72', '#e0a03c', '#2a5a5c')
    for k, c in enumerate(tail):
        with relief(p, 60, 0.6, 0.5):
            p.path(ribbon([(640, 560, 40), (780 + k * 14, 300 + k * 46, 90), (900 + k * 8, 250 + k * 92, 70), (930 - k * 10, 400 + k * 84, 6)]), c)
    with relief(p, 30):
        for x in (430, 540):
            p.line(f'M{x} 780L{x-6} 930m-54 14L{x-6} 926L{x+44} 944M{x-6} 926l-12 26', '#e0963c', 28)
    body = smooth([(250, 420), (330, 330), (420, 420), (560, 500), (720, 540), (700, 700), (560, 820), (380, 800), (260, 680), (220, 540)], True)
    with relief(p, 300, 0.55):
        p.path(body, '#b8502e')
    with relief(p, 150, 0.5, 0.5):  # the collar
        for k in range(7):
            p.path(ribbon([(330 + k * 8, 280, 50), (270 + k * 34, 450, 64), (250 + k * 52, 590 - abs(k - 3) * 12, 8)]), mix('#f0b03c', '#d9762c', k % 2))
    with relief(p, 150, 0.5):
        p.path(smooth([(420, 600), (520, 540), (690, 580), (640, 700), (500, 740)], True), '#7a3428')
    for k in range(4):
        p.path(ribbon([(470 + k * 46, 640, 20), (560 + k * 44, 690, 30), (600 + k * 44, 676, 5)]), ('#e0a03c', '#2f6f62')[k % 2])
    with relief(p, 130, 0.5):
        p.path(oval(330, 260, 104, 100), '#e08a34')
    with relief(p, 60, 0.55):
        p.path('M240 190Q230 90 290 130Q300 40 350 110Q390 30 410 120Q470 90 430 200Q340 150 240 190Z', '#d8382f')
        p.path(smooth([(250, 320), (290, 330), (286, 420), (246, 430), (226, 380)], True), '#d8382f')
        p.path(poly(((236, 236), (130, 290), (240, 306))), '#f0b84a')
    p.path(oval(300, 246, 19, 20), '#26181c')
    p.path(oval(294, 240, 7, 7), '#fff')
