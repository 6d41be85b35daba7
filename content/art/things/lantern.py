"""What lies about at the feast of lanterns: tools of their maker, toys, sweets, what one needs on the river."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar
from figures.brush import limb, ribbon
from things import painted
from things.creatures import bead_eye
from things.materials import YELLOW_BRASS, shine, whole

BAMBOO, CEDAR, CLAY, RED, PAPER = '#e2bc74', '#b0703e', '#b8684a', '#d8382e', '#fbf2dc'


# ================================================================ the workshop
@painted
def glue_pot(p):
    """rice glue has run over its rim"""
    with relief(p, 50):
        p.path(limb([(560, 420, 46), (700, 220, 42), (810, 60, 40)]), CEDAR)
    body = smooth([(170, 420), (140, 600), (220, 800), (360, 880), (640, 880), (780, 800), (860, 600), (830, 420)], True)
    whole(p, body, '#5a86a0', 330)
    p.line('M160 640Q500 740 840 640', '#e8dcc0', 18, 0.85)
    p.path(oval(500, 416, 336, 96), '#3f6478')
    p.path(oval(500, 424, 290, 72), p.lin((0, '#e6d8b8'), (1, '#fffaec')))
    drip = smooth([(180, 430), (240, 480), (340, 508), (346, 620), (380, 660), (410, 610), (416, 516), (520, 524), (528, 580), (556, 600), (580, 570), (588, 518), (700, 500), (660, 470), (400, 470)], True)
    whole(p, drip, '#fff8e6', 50)
    p.path(smooth([(510, 450), (560, 380), (620, 440), (590, 480), (530, 482)], True), '#fffaf0')


@painted
def bamboo_knife(p):
    """a short broad one that splits canes"""
    blade = smooth([(150, 330), (600, 300), (640, 420), (620, 560), (560, 620), (180, 600), (120, 540), (110, 400)], True)
    with relief(p, 60):
        p.path(blade, p.lin((0, '#8a96a4'), (0.5, '#c4d0da'), (1, '#f2f8fc')))
    p.line('M140 566Q360 610 580 588', '#ffffff', 14, 0.8)
    p.line('M190 380Q400 350 590 360', '#5a6674', 10, 0.5)
    with relief(p, 80):
        p.path(smooth([(610, 370), (700, 350), (930, 390), (960, 450), (930, 510), (700, 530), (610, 520)], True), CEDAR)
    for x in range(680, 920, 44):
        p.line(f'M{x} {366+(x-680)*.1:.0f}q14 80 0 150', '#f0d8a8', 16, 0.9)
    p.path(box(594, 350, 40, 190, 10), YELLOW_BRASS)


@painted
def ink_stone(p):
    """ink in its well, and the stick that one rubs on it"""
    slab = poly(((170, 420), (830, 420), (960, 700), (40, 700)))
    with relief(p, 60):
        p.path(slab + box(40, 700, 920, 90, 20), '#4a5266')
    inner = poly(((240, 460), (760, 460), (850, 660), (150, 660)))
    p.path(inner, '#2c3344')
    p.path(smooth([(270, 474), (500, 466), (730, 474), (760, 540), (500, 570), (240, 540)], True), p.lin((0, '#0c0e18'), (1, '#1c2440')))
    shine(p, oval(380, 500, 90, 12), 0.7, 4)
    p.path(smooth([(150, 660), (240, 620), (760, 620), (850, 660)], True), '#5a6680', 'opacity=".7"')
    with p.group(tf='rotate(-38 620 440)'):
        with relief(p, 50):
            p.path(box(560, 110, 110, 430, 12), '#2a2430')
        for y in (180, 240, 300):
            p.path(oval(615, y, 26, 22), '#f0c050')
        p.path(box(560, 130, 110, 16), '#f0c050')


@painted
def lion_stamp(p):
    """its foot is red"""
    p.path(box(270, 800, 460, 70, 10), RED)
    with relief(p, 120):
        p.path(box(260, 560, 480, 250, 26), '#7fb89a')
    p.line('M290 620H710M290 756H710', '#d8f0dc', 9, 0.8)
    jade = '#8fc8a8'
    with relief(p, 60):
        p.path(ribbon([(690, 480, 70), (780, 400, 70), (770, 300, 60), (700, 300, 16)]), jade)
    with relief(p, 170):
        p.path(smooth([(300, 560), (290, 430), (380, 340), (560, 350), (690, 440), (710, 560)], True), jade)
        p.path(smooth([(250, 330), (280, 210), (390, 160), (500, 210), (530, 330), (480, 430), (380, 460), (290, 420)], True), jade)
    with relief(p, 50):
        for k in range(9):  # its mane
            a = -2.7 + k * 0.5
            p.path(oval(400 + math.cos(a) * 140, 300 + math.sin(a) * 130, 42, 42), '#7ab494')
    with relief(p, 80):
        p.path(oval(376, 310, 104, 100), jade)
        p.path(oval(346, 354, 70, 50), lt(jade, 0.3))
    for x in (330, 420):
        bead_eye(p, x, 286, 17)
    p.path(oval(340, 330, 20, 13), '#3f6a58')
    p.line('M300 366Q350 400 410 366', '#3f6a58', 11)


@painted
def paper_crane(p):
    """folded of red paper with golden clouds"""
    c = '#e04a42'
    for d, tone in (
        (((480, 560), (930, 220), (700, 640)), dk(c, 0.28)), (((60, 420), (200, 330), (520, 700), (440, 720)), lt(c, 0.2)), (((200, 330), (60, 420), (40, 470), (130, 430)), dk(c, 0.2)),
        (((440, 720), (560, 520), (860, 700), (640, 820)), dk(c, 0.12)), (((640, 760), (960, 560), (800, 800)), lt(c, 0.12)),
        (((430, 700), (330, 90), (640, 640), (600, 800)), c), (((430, 700), (330, 90), (440, 560)), lt(c, 0.34)), (((430, 700), (600, 800), (520, 860)), dk(c, 0.3)),
    ):  # fmt: skip
        p.path(poly(d), p.lin((0, lt(tone, 0.12)), (1, dk(tone, 0.1)), to=(1, 0.6)))
        p.line(poly(d), lt(c, 0.5), 5, 0.6)
    for x, y, s in ((420, 400, 26), (500, 560, 32), (540, 680, 28), (800, 380, 26), (700, 500, 22), (240, 460, 18), (740, 720, 22)):
        for q in (1, 0.55):
            p.line(f'M{x-s*q:.0f} {y}A{s*q:.0f} {s*q:.0f} 0 0 1 {x+s*q:.0f} {y}', '#ffd884', 8, 0.9)


@painted
def pinwheel(p):
    with relief(p, 30):
        p.path(limb([(520, 420, 30), (500, 700, 30), (480, 950, 30)]), BAMBOO)
    for k, c in enumerate(('#e8443c', '#f6bc3c', '#3f9ac0', '#6ab85a', '#e86a9c', '#8a6ac8')):
        with p.group(tf=f'rotate({k*60} 520 380)'):
            with relief(p, 50):
                p.path('M520 380C460 300 440 170 520 60C600 90 700 130 690 210C660 300 590 340 520 380Z', c)
            p.path('M520 380C540 300 600 220 690 210C660 300 590 340 520 380Z', dk(c, 0.3), 'opacity=".8"')
    p.path(oval(520, 380, 40, 40), p.rad((0, '#fff6d0'), (0.6, YELLOW_BRASS), (1, '#8a5a20'), at=(0.35, 0.3, 0.8)))


@painted
def rabbit_lantern(p):
    """of white paper, on wheels, to be pulled through the streets"""
    for x in (300, 700):
        with relief(p, 40):
            p.path(oval(x, 840, 90, 90), '#d8483a')
        p.path(oval(x, 840, 34, 34), YELLOW_BRASS)
    with relief(p, 50):
        p.path(box(170, 760, 660, 46, 20), CEDAR)
    body = smooth([(200, 620), (230, 470), (360, 400), (600, 410), (780, 480), (850, 620), (800, 740), (500, 770), (240, 740)], True)
    headd = smooth([(110, 420), (130, 310), (240, 250), (360, 290), (410, 400), (360, 510), (230, 540), (130, 500)], True)
    for pts in ([(300, 290, 60), (360, 160, 90), (440, 50, 70), (470, 20, 10)], [(220, 280, 60), (230, 150, 90), (260, 40, 70), (270, 0, 10)]):
        with relief(p, 70):
            p.path(ribbon(pts), '#fffaea')
        p.path(ribbon([(x, y, w * 0.4) for x, y, w in pts]), '#f4a0a0')
    with relief(p, 260):
        p.path(body, p.rad((0, '#fff6c0'), (0.5, '#fffbea'), (1, '#f0dcc0'), at=(0.5, 0.55, 0.6)))
    for k in range(5):
        p.line(f'M{300+k*110} {416+abs(k-2)*16}Q{330+k*100} 600 {300+k*110} {750-abs(k-2)*8}', '#d8a878', 8, 0.6)
    with relief(p, 50):
        p.path(oval(842, 580, 60, 60), '#ffffff')
    with relief(p, 170):
        p.path(headd, '#fffaea')
    p.path(oval(240, 380, 27, 30), RED)
    p.path(oval(232, 370, 9, 9), '#ffffff')
    p.path(oval(122, 416, 22, 15), '#e8707a')
    for u in (180, 320):
        p.path(oval(u, 466, 34, 20), '#f4a0a0', 'opacity=".7"')
    with relief(p, 50):
        p.path(ribbon([(330, 520, 50), (260, 560, 60), (190, 540, 40)]), '#e0483c')
    p.path(oval(250, 590, 30, 32), YELLOW_BRASS)


@painted
def silk_cord(p):
    """red, on a wooden reel"""
    with relief(p, 60):
        p.path(oval(500, 230, 330, 90), CEDAR)
        p.path(oval(500, 820, 330, 90), CEDAR)
    core = 'M230 260Q500 350 770 260V790Q500 880 230 790Z'
    with relief(p, 260):
        p.path(core, '#d02f3a')
    with p.group(clip=core):
        for k in range(13):
            y = 270 + k * 46
            p.line(f'M220 {y}Q500 {y+92} 780 {y}', '#7a1424', 10, 0.7)
            p.line(f'M220 {y-16}Q500 {y+76} 780 {y-16}', '#ff8a80', 9, 0.6)
    with relief(p, 60):
        p.path(oval(500, 216, 330, 88), lt(CEDAR, 0.2))
    p.path(oval(500, 214, 90, 26), '#5a3020')
    with relief(p, 40):
        p.path(limb([(760, 640, 34), (860, 700, 34), (840, 830, 34), (900, 900, 34)]), '#d02f3a')
    with relief(p, 50):
        p.path(ribbon([(896, 880, 50), (910, 940, 80), (915, 1000, 90)]), '#f0b840')


@painted
def fox_mask(p):
    d = smooth([(170, 100), (260, 240), (400, 290), (500, 280), (600, 290), (740, 240), (830, 100), (880, 330), (850, 560), (700, 740), (560, 900), (500, 930), (440, 900), (300, 740), (150, 560), (120, 330)], True)
    with relief(p, 260):
        p.path(d, '#fffaf0')
    for s in (-1, 1):
        at = lambda x, y: (500 + s * x, y)
        p.path(smooth([at(310, 170), at(340, 300), at(250, 300), at(230, 270)], True), '#e0483c')
        p.path(smooth([at(90, 510), at(190, 430), at(310, 420), at(250, 500), at(160, 540)], True), '#2a1c28')
        p.line(smooth([at(70, 540), at(180, 400), at(350, 380)]), '#e0483c', 26)
        for k in range(3):
            p.line(smooth([at(120 + k * 20, 700 - k * 36), at(220 + k * 18, 670 - k * 50), at(290 + k * 10, 610 - k * 56)]), '#e8a83c', 17, 0.95)
    p.path(smooth([(500, 300), (545, 350), (500, 440), (455, 350)], True), '#e0483c')
    p.path(smooth([(450, 800), (550, 800), (530, 860), (500, 880), (470, 860)], True), '#2a1c28')
    p.line('M500 880V900', '#2a1c28', 10)
    for s in (-1, 1):
        with relief(p, 30):
            p.path(ribbon([(500 + s * 366, 430, 30), (500 + s * 420, 600, 26), (500 + s * 400, 790, 24)]), '#d8382e')


@painted
def cricket_cage(p):
    """of bamboo; whoever sings in it has leaves for supper"""
    dark = '#6a4a30'
    p.path(box(240, 330, 520, 470), '#5a4034', 'opacity=".55"')
    for k in range(7):
        p.line(f'M{262+k*79} 340V800', dark, 14, 0.7)
    c = '#5aa83c'
    with relief(p, 60):
        p.path(leaf(330, 760, 280, -0.3, 0.24), '#8ac85a')
        p.path(smooth([(360, 640), (440, 580), (600, 590), (680, 640), (600, 690), (430, 690)], True), c)
        p.path(ribbon([(560, 640, 34), (640, 520, 26), (700, 740, 16)]), c)
    bead_eye(p, 404, 626, 17)
    p.line('M400 600Q350 480 420 420M420 600Q420 500 500 440', '#3a6a2c', 8)
    for k in range(7):
        with relief(p, 22):
            p.line(f'M{240+k*87} 320V810', BAMBOO, 22)
    with relief(p, 60):
        for y in (300, 800):
            p.path(box(190, y, 620, 60, 26), BAMBOO)
        p.path(smooth([(210, 310), (330, 190), (500, 150), (670, 190), (790, 310)], True), '#c8944c')
    p.line(oval(500, 110, 44, 44), YELLOW_BRASS, 18)


@painted
def rattle_drum(p):
    with relief(p, 40):
        p.path(limb([(500, 600, 44), (500, 800, 44), (500, 960, 52)]), '#d8382e')
    for s in (-1, 1):
        p.line(f'M{500+s*250} 380Q{500+s*380} 340 {500+s*400} 470', '#8a4a30', 13)
        with relief(p, 50):
            p.path(oval(500 + s * 404, 500, 48, 48), '#f0b840')
    with relief(p, 120):
        p.path(oval(500, 380, 282, 282), '#d8382e')
    for k in range(20):
        a = k * math.pi / 10
        p.path(oval(500 + math.cos(a) * 258, 380 + math.sin(a) * 258, 13, 13), '#ffe08a')
    with relief(p, 60):
        p.path(oval(500, 380, 226, 226), '#fff3d6')
    for k in range(3):  # three commas that chase each other
        with p.group(tf=f'rotate({k*120} 500 380)'):
            p.path('M500 380C470 290 500 220 580 230C660 250 660 340 600 350C560 354 530 350 500 380Z', ('#d8382e', '#2f7fb0', '#f0b03c')[k])


@painted
def brush_stand(p):
    """all sizes hang from it"""
    with relief(p, 60):
        p.path(box(170, 850, 660, 70, 24), '#7a2f34')
        for x in (210, 730):
            p.path(box(x, 180, 56, 690, 16), '#8a3a3c')
        p.path(smooth([(110, 190), (160, 110), (500, 150), (840, 110), (890, 190), (820, 220), (180, 220)], True), '#9a4442')
    p.line('M170 150Q500 190 830 150', '#f0b860', 10, 0.8)
    for k, (c, length) in enumerate((('#2a2430', 250), ('#d8382e', 330), ('#3f6ab0', 270), ('#4a8a5a', 350))):
        x = 330 + k * 114
        p.line(f'M{x} 206v40', '#f0d8a0', 8)
        with relief(p, 30):
            p.path(box(x - 19, 244, 38, length, 14), ('#c9935a', '#5a3428', '#d8b070', '#8a4a34')[k])
        with relief(p, 36):
            p.path(smooth([(x - 20, 240 + length), (x + 20, 240 + length), (x + 32, 300 + length), (x, 400 + length), (x - 32, 300 + length)], True), '#f6ead2')
        p.path(smooth([(x - 29, 318 + length), (x + 29, 318 + length), (x, 402 + length)], True), c)


@painted
def cloth_tiger(p):
    """with a bell, for the smallest"""
    c = '#f4b63c'
    with relief(p, 60):
        p.path(ribbon([(800, 640, 70), (910, 560, 70), (930, 430, 60), (880, 380, 50)]), c)
    for x in (330, 460, 660, 780):
        with relief(p, 70):
            p.path(box(x - 52, 680, 104, 190, 46), c if x in (330, 660) else dk(c, 0.12))
    with relief(p, 240):
        p.path(smooth([(300, 480), (560, 430), (800, 480), (860, 620), (790, 760), (500, 780), (290, 740)], True), c)
    for x in (600, 690, 780):
        p.path(ribbon([(x, 450, 6), (x + 16, 540, 32), (x - 4, 640, 4)]), '#2a2030')
    with relief(p, 60):
        for x in (170, 470):
            p.path(oval(x, 230, 74, 74), c)
    for x in (170, 470):
        p.path(oval(x, 232, 38, 38), '#e8567a')
    with relief(p, 240):
        p.path(smooth([(70, 430), (110, 270), (320, 200), (530, 270), (570, 430), (500, 590), (320, 640), (140, 590)], True), c)
    for s in (-1, 1):
        for k in range(2):
            p.path(ribbon([(320 + s * 250, 390 + k * 80, 4), (320 + s * 200, 400 + k * 70, 26), (320 + s * 160, 410 + k * 60, 4)]), '#2a2030')
        p.path(oval(320 + s * 96, 400, 58, 64), '#fffaf0')
        p.path(oval(320 + s * 88, 410, 34, 40), '#2a8a5a')
        bead_eye(p, 320 + s * 84, 412, 21)
    for y, w in ((262, 80), (300, 60)):
        p.line(f'M{320-w} {y}Q320 {y-20} {320+w} {y}', '#2a2030', 20)
    p.line('M320 250V340', '#2a2030', 20)
    with relief(p, 50):
        p.path(oval(320, 520, 110, 66), '#fffaf0')
    p.path(oval(320, 482, 34, 22), '#e8567a')
    p.line('M320 500V530M250 540Q290 570 320 532Q350 570 390 540', '#5a2a30', 12)
    with relief(p, 40):
        p.path(ribbon([(190, 630, 40), (330, 680, 50), (470, 630, 40)]), RED)
    p.path(oval(330, 706, 42, 44), p.rad((0, '#fff0b0'), (0.6, YELLOW_BRASS), (1, '#8a5a20'), at=(0.35, 0.3, 0.8)))


# ================================================================ the river
@painted
def paddle(p):
    with relief(p, 60):
        p.path(limb([(170, 60, 60), (420, 400, 46), (620, 640, 54)]), CEDAR)
        p.path(limb([(110, 130, 50), (230, 30, 50)]), CEDAR)
    blade = smooth([(560, 560), (660, 590), (860, 740), (960, 900), (930, 960), (860, 950), (680, 830), (560, 680)], True)
    whole(p, blade, lt(CEDAR, 0.12), 90, 'grainH')
    p.line(smooth([(780, 690), (760, 780), (690, 810)]), RED, 34)
    p.line(smooth([(840, 740), (820, 840), (750, 870)]), '#fff0d0', 20)


@painted
def silk_fan(p):
    """a round one, with a crane before the moon"""
    with relief(p, 50):
        p.path(limb([(500, 640, 40), (500, 800, 40), (500, 900, 48)]), CEDAR)
    with relief(p, 50):
        p.path(oval(500, 370, 340, 330), YELLOW_BRASS)
    face = oval(500, 370, 308, 298)
    p.path(face, p.lin((0, '#a8dce0'), (1, '#fbeef0')))
    with p.group(clip=face):
        p.path(oval(600, 300, 130, 130), '#fff0b0')
        p.path(smooth([(160, 640), (300, 540), (460, 600), (640, 530), (840, 620), (840, 720), (160, 720)], True), '#5fa8a0')
        p.path(ribbon([(290, 270, 8), (400, 330, 50), (500, 350, 76), (620, 330, 44), (700, 300, 4)]), '#ffffff')
        p.path(smooth([(440, 340), (380, 180), (480, 250), (560, 340)], True), '#ffffff')
        p.path(smooth([(430, 350), (470, 480), (540, 420), (560, 350)], True), '#e4e8f0')
        p.path(ribbon([(640, 320, 20), (700, 260, 16), (730, 250, 22), (800, 262, 3)]), '#2a2838')
        p.path(oval(728, 240, 14, 9), RED)
        p.texture(face, 'cloth', 0.3)
    with relief(p, 50):
        p.path(ribbon([(500, 900, 30), (500, 940, 60), (500, 1000, 70)]), RED)


@painted
def candied_fruit(p):
    """red, in a coat of sugar"""
    with p.group(tf='rotate(24 500 500)'):
        with relief(p, 26):
            p.path(box(484, 40, 32, 940, 14), BAMBOO)
        for k in range(5):
            y = 170 + k * 142
            with relief(p, 110):
                p.path(oval(500, y, 92 - k % 2 * 6, 84), ('#d42a2c', '#e23a30')[k % 2])
            p.path(oval(500, y - 70, 20, 11), '#7a3a2a')
            shine(p, oval(462, y - 28, 22, 30), 0.9, 4)
            p.line(f'M{426} {y+36}Q500 {y+86} {576} {y+32}', '#ffd0a0', 9, 0.7)


@painted
def lantern_boat(p):
    """it sails with a candle in its cabin"""
    p.path(oval(500, 520, 330, 300), p.rad((0, '#ffd070/.35'), (1, '#ffd070/0')))
    with relief(p, 80):
        p.path(smooth([(40, 560), (130, 660), (300, 690), (700, 690), (870, 650), (960, 520), (900, 760), (780, 850), (240, 850), (110, 770)], True), '#c8503a')
    p.line('M130 720Q500 790 880 700', '#ffe0a0', 18, 0.9)
    house = box(310, 430, 380, 270, 14)
    p.path(house, p.rad((0, '#fffbe0'), (0.5, '#ffd670'), (1, '#f0964a'), at=(0.5, 0.65, 0.6)))
    for x in (310, 430, 550, 672):
        p.line(f'M{x} 430V700', '#8a4a2c', 19)
    p.line('M300 560H700', '#8a4a2c', 14)
    with relief(p, 70):
        p.path(smooth([(210, 440), (300, 380), (370, 270), (500, 230), (630, 270), (700, 380), (790, 440), (500, 400)], True), '#2f6a74')
    p.path(oval(500, 222, 30, 34), YELLOW_BRASS)


@painted
def fish_basket(p):
    """somebody has caught his supper"""
    with relief(p, 60):
        p.path(smooth([(560, 330), (640, 120), (740, 60), (760, 110), (830, 110), (740, 190), (690, 350)], True), '#7ab0c8')
        p.path(smooth([(380, 330), (360, 170), (290, 110), (360, 100), (400, 50), (440, 140), (490, 330)], True), '#f09a5a')
    body = smooth([(330, 320), (670, 320), (690, 440), (830, 640), (800, 860), (500, 920), (200, 860), (170, 640), (310, 440)], True)
    c = '#c99a58'
    whole(p, body, dk(c, 0.35), 300)
    with p.group(clip=body):
        for row in range(13):
            for k in range(-1, 15):
                x, y = 150 + k * 52 + row % 2 * 26, 340 + row * 46
                p.path(box(x, y + 30 * (1 - ((x - 480) / 330) ** 2), 46, 36, 14), p.lin((0, lt(c, 0.3)), (1, dk(c, 0.15))))
        p.line(body, '#3a2418', 70, 0.5, 'filter="url(#b24)"')
    with relief(p, 40):
        p.path(oval(500, 322, 196, 50), lt(c, 0.1))
    p.path(oval(500, 318, 150, 30), '#3a2418')
    with relief(p, 60):
        p.path(smooth([(420, 320), (440, 190), (500, 130), (570, 200), (580, 322)], True), '#8ac0d0')
    bead_eye(p, 496, 206, 17)
    with relief(p, 30):
        p.line('M310 440Q60 420 190 660', '#8a3a30', 28)


@painted
def gourd_bottle(p):
    c = '#dc9a44'
    with relief(p, 40):
        p.path(ribbon([(500, 160, 50), (510, 90, 44), (560, 40, 30)]), '#7a8a3c')
    with relief(p, 330):
        p.path(smooth([(500, 130), (600, 170), (660, 290), (620, 410), (640, 470), (790, 590), (810, 760), (690, 910), (500, 945), (310, 910), (190, 760), (210, 590), (360, 470), (380, 410), (340, 290), (400, 170)], True), c)
    shine(p, oval(350, 660, 50, 90), 0.5)
    shine(p, oval(430, 250, 28, 50), 0.5)
    with relief(p, 50):
        p.path(ribbon([(366, 430, 50), (500, 470, 56), (634, 430, 50)]), RED)
        p.path(ribbon([(600, 450, 40), (700, 520, 40), (690, 640, 46), (720, 700, 70)]), RED)
    p.path(oval(500, 720, 90, 90), '#8a3428', 'opacity=".85"')
    p.line('M460 690H540M500 680V770M456 730H544M464 768H536', '#ffe6b0', 13)


@painted
def bamboo_steamer(p):
    """three buns are left"""
    with relief(p, 40):
        p.path(oval(500, 392, 400, 70), '#dcae64')
    p.path(oval(500, 396, 366, 54), '#8a6234')
    for x, y in ((360, 330), (640, 330), (500, 290)):
        with relief(p, 120):
            p.path(smooth([(x - 130, y + 40), (x - 90, y - 60), (x, y - 100), (x + 90, y - 60), (x + 130, y + 40), (x, y + 70)], True), '#fff8ec')
        p.path(oval(x, y - 70, 16, 12), RED)
        for a in (-0.7, 0, 0.7):
            p.line(f'M{x} {y-70}q{a*50:.0f} 20 {a*90:.0f} 60', '#d8c0a8', 8, 0.6)
    for row in (1, 0):
        y = 390 + row * 176
        d = f'M100 {y}Q500 {y+130} 900 {y}V{y+170}Q500 {y+300} 100 {y+170}Z'
        with relief(p, 110):
            p.path(d, '#dcae64')
        p.texture(d, 'grainH', 0.5)
        for v in (40, 140):
            p.line(f'M100 {y+v}Q500 {y+v+130} 900 {y+v}', '#9a6a34', 13, 0.7)
        for x in (300, 700):
            p.line(f'M{x} {y+70}v110', '#8a5a2c', 18, 0.8)


@painted
def cormorant(p):
    """it fishes for its master, and gets every seventh one"""
    c = '#343c58'
    for x in (470, 580):
        with relief(p, 36):
            p.path(smooth([(x - 70, 900), (x, 860), (x + 80, 900), (x + 30, 930), (x - 40, 930)], True), '#e08a3c')
        p.line(f'M{x} 800V890', '#e08a3c', 30)
    with relief(p, 70):
        p.path(ribbon([(640, 720, 120), (760, 860, 100), (820, 960, 70)]), dk(c, 0.2))
    with relief(p, 220):
        p.path(smooth([(400, 520), (500, 400), (640, 440), (720, 600), (700, 780), (560, 850), (430, 790)], True), c)
        bar(p, [(500, 520, 190), (430, 370, 96), (470, 240, 78), (440, 150, 100)], c)
    with relief(p, 90):
        p.path(smooth([(560, 470), (680, 500), (780, 700), (830, 880), (700, 820), (600, 700)], True), '#4a5880')
    for k in range(4):
        p.line(f'M{600+k*30} {560+k*50}q50 50 90 {110-k*10}', '#8aa0c8', 9, 0.6)
    with relief(p, 40):
        p.path(ribbon([(410, 140, 70), (300, 150, 40), (150, 160, 26), (130, 200, 10)]), '#f0b040')
    p.path(smooth([(330, 170), (420, 160), (470, 210), (420, 240), (350, 210)], True), '#fff0c8')
    bead_eye(p, 432, 122, 20, '#1c7a5a')
    with relief(p, 30):
        p.path(ribbon([(396, 336, 26), (440, 360, 32), (486, 344, 26)]), RED)
    with relief(p, 44):  # this one is the seventh
        p.path(smooth([(60, 160), (120, 120), (230, 130), (270, 170), (230, 215), (120, 220)], True), '#9ad0e0')
        p.path(smooth([(70, 165), (0, 110), (10, 170), (0, 230)], True), '#9ad0e0')
    bead_eye(p, 234, 160, 9)


@painted
def moon_lute(p):
    with relief(p, 60):
        p.path(box(450, 40, 100, 420, 18), '#7a3a2c')
    for k, y in enumerate((90, 160)):
        for s in (-1, 1):
            with relief(p, 26):
                p.path(box(500 + (46 if s > 0 else -146), y, 100, 34, 16), '#f0e0c0')
    with relief(p, 150):
        p.path(oval(500, 660, 320, 300), '#8a4430')
    top = oval(500, 652, 286, 266)
    whole(p, top, '#ecc07a', 60, 'grainV')
    for s in (-1, 1):
        p.path(oval(500 + s * 150, 620, 44, 44), '#5a2c20')
        p.line(oval(500 + s * 150, 620, 56, 56), '#a8562c', 9)
    for k in range(4):
        p.line(f'M{476+k*16} 100V800', '#fffbe8', 5, 0.95)
    for k in range(6):
        p.path(box(446, 300 + k * 56, 108, 13, 5), '#fff0c8')
    with relief(p, 30):
        p.path(box(390, 780, 220, 44, 12), '#5a2c20')


@painted
def cake_mould(p):
    """of wood; it makes cakes for the feast, with a flower on each"""
    with relief(p, 80):
        p.path(smooth([(70, 520), (110, 330), (290, 210), (490, 240), (610, 350), (900, 420), (960, 500), (900, 580), (610, 650), (490, 780), (290, 810), (110, 700)], True), CEDAR)
    p.texture(box(70, 200, 900, 620), 'grainH', 0.0)
    hollow = smooth([(340 + math.cos(k * math.pi / 8) * 208 * (1, 0.9)[k % 2], 514 + math.sin(k * math.pi / 8) * 208 * (1, 0.9)[k % 2]) for k in range(16)], True)
    p.path(hollow, p.lin((0, '#5a3018'), (1, '#a86a3c')))
    for k in range(8):
        a = k * math.pi / 4
        with relief(p, 30):
            p.path(oval(340 + math.cos(a) * 104, 514 + math.sin(a) * 104, 46, 46), '#c98850')
    with relief(p, 40):
        p.path(oval(340, 514, 52, 52), '#e0a868')
    p.path(oval(880, 500, 24, 24), '#4a2818')


@painted
def incense_burner(p):
    for k, x in enumerate((380, 500, 620)):
        p.line(f'M{x} 400L{x+(k-1)*36} 120', '#a83a34', 15)
        p.path(oval(x + (k - 1) * 36, 112, 15, 18), '#ffb040')
    p.path(oval(500, 410, 270, 56), '#5a4a48')
    bronze = '#b08a3c'
    for x in (300, 700):
        with relief(p, 60):
            p.path(ribbon([(x, 720, 100), (x + (x - 500) * 0.16, 840, 70), (x + (x - 500) * 0.24, 920, 84)]), bronze)
    for s in (-1, 1):
        p.line(f'M{500+s*270} 470Q{500+s*440} 420 {500+s*400} 300', bronze, 44)
        p.line(f'M{500+s*270} 462Q{500+s*430} 414 {500+s*392} 300', '#f8e0a0', 11, 0.8)
    with relief(p, 250):
        p.path('M190 410Q500 500 810 410Q860 620 720 740Q500 830 280 740Q140 620 190 410Z', bronze)
    p.line('M186 430Q500 530 814 430', '#f8e0a0', 20, 0.8)
    for k in range(5):
        x = 290 + k * 105
        for q in (36, 20):
            p.line(f'M{x-q} {620+abs(k-2)*-9}a{q} {q} 0 1 1 {q} {q}', '#5f4418', 11, 0.8)


@painted
def mandarin_duck(p):
    with relief(p, 220):
        p.path(smooth([(200, 600), (380, 540), (640, 560), (860, 480), (900, 560), (820, 740), (600, 820), (350, 800), (210, 720)], True), '#e8943c')
    p.path(smooth([(210, 640), (330, 590), (400, 680), (370, 780), (260, 750)], True), '#6a3a7a')
    for k in range(2):
        p.line(f'M{330+k*44} {600-k*8}Q{380+k*44} 680 {350+k*44} {780+k*8}', '#ffffff', 20)
    with relief(p, 80):  # the sail of its wing
        p.path(smooth([(520, 600), (600, 420), (720, 330), (760, 480), (700, 620)], True), '#f4883a')
        p.path(smooth([(600, 610), (760, 540), (900, 560), (760, 670)], True), '#2f6a8c')
    p.line('M560 590Q620 450 714 350', '#ffe6b0', 14)
    with relief(p, 130):
        p.path(smooth([(200, 400), (230, 270), (350, 220), (480, 270), (560, 400), (470, 470), (420, 600), (280, 620), (230, 500)], True), '#f0a048')
    p.path(smooth([(230, 290), (350, 210), (480, 260), (590, 420), (470, 380), (380, 300)], True), '#2f7a5a')
    p.path(smooth([(260, 350), (340, 300), (460, 370), (540, 440), (400, 430), (290, 420)], True), '#fff8ea')
    for k in range(5):
        p.line(f'M{290+k*32} 470q-10 60 {-30+k*8} 110', '#a84a28', 11, 0.8)
    with relief(p, 40):
        p.path(smooth([(240, 360), (170, 390), (110, 430), (150, 455), (240, 430)], True), '#d83c34')
    bead_eye(p, 312, 358, 20)


@painted
def lucky_knot(p):
    c = '#d8302e'
    p.line('M500 40V220', c, 26)
    with relief(p, 50):
        for a, b in (((500, 220), (250, 470)), ((580, 300), (330, 550)), ((660, 380), (410, 630)), ((740, 460), (490, 710))):
            p.line(poly((a, b), False), c, 44)
    with relief(p, 50):
        for a, b in (((500, 220), (750, 470)), ((420, 300), (670, 550)), ((340, 380), (590, 630)), ((260, 460), (510, 710))):
            p.line(poly((a, b), False), '#e8453c', 44)
    for x, y in ((215, 465), (785, 465), (330, 300), (670, 300), (330, 640), (670, 640)):
        p.line(oval(x, y, 52, 52), c, 30)
        p.line(oval(x - 3, y - 4, 52, 52), '#ff9a88', 8, 0.7)
    with relief(p, 40):
        p.path(oval(500, 750, 50, 46), YELLOW_BRASS)
    for k in range(-3, 4):
        p.line(f'M{500+k*12} 790L{500+k*26} 980', ('#e8453c', c, '#b01c28')[k % 3], 22)


@painted
def sugar_dragon(p):
    """drawn with syrup on a thin sheet of sugar, on a stick"""
    c = '#c8701c'
    with relief(p, 26):
        p.path(limb([(500, 620, 34), (500, 800, 34), (496, 980, 34)]), BAMBOO)
    sheet = smooth([(500, 40), (740, 70), (900, 230), (910, 440), (790, 640), (560, 730), (300, 700), (120, 540), (90, 320), (200, 130)], True)
    with relief(p, 70, 0.5, 0.8):
        p.path(sheet, p.rad((0, '#ffe9a0'), (0.6, '#ffc850'), (1, '#f0a02c')))
    with relief(p, 40, 0.5, 0.8):
        p.line(smooth([(700, 220), (580, 170), (480, 230), (540, 320), (690, 350), (720, 460), (600, 540), (430, 520), (310, 560), (230, 500)]), c, 58)
        p.path(smooth([(640, 180), (720, 120), (810, 150), (850, 220), (800, 270), (720, 280), (650, 250)], True), c)
        for a, b in (((730, 130), (690, 80)), ((780, 140), (790, 84)), ((480, 230), (410, 200)), ((540, 320), (470, 360)), ((720, 400), (800, 400)), ((600, 540), (610, 620)), ((430, 520), (400, 440)), ((310, 560), (280, 630))):
            p.line(poly((a, b), False), c, 30)
    bead_eye(p, 764, 190, 17, '#4a1c10')
    shine(p, ribbon([(170, 400, 4), (200, 260, 26), (320, 140, 4)]), 0.8)


@painted
def wooden_fish(p):
    """one beats it to keep time"""
    c = '#c23a2c'
    with relief(p, 60):
        p.path(smooth([(130, 820), (300, 760), (700, 760), (870, 820), (800, 900), (200, 900)], True), '#e8b040')
    with relief(p, 330):
        p.path(smooth([(140, 640), (170, 440), (330, 290), (560, 270), (760, 370), (860, 560), (820, 740), (640, 820), (330, 820), (180, 770)], True), c)
    p.path(smooth([(120, 650), (300, 630), (560, 640), (700, 690), (560, 700), (300, 690)], True), '#3a1418')
    with relief(p, 50):
        p.path(oval(340, 480, 76, 76), '#f4c460')
    bead_eye(p, 340, 480, 38)
    for row in range(3):
        for k in range(4 - row % 2):
            x, y = 540 + k * 84 + row % 2 * 42, 400 + row * 70
            p.line(f'M{x-34} {y}A36 36 0 0 0 {x+34} {y}', '#f4c460', 11, 0.85)
    with relief(p, 50):
        p.path(limb([(960, 120, 30), (780, 210, 30), (660, 270, 34)]), '#8a5a34')
        p.path(oval(630, 250, 76, 60), '#a83028')


@painted
def iron_kettle(p):
    c = '#4c5264'
    p.line('M250 400Q290 70 500 70Q710 70 750 400', '#2c3040', 40)
    p.line('M262 390Q304 84 500 82Q690 84 738 380', '#8a94ac', 9, 0.7)
    with relief(p, 80):
        p.path(ribbon([(260, 640, 130), (130, 520, 84), (70, 400, 64)]), c)
    with relief(p, 330):
        p.path(smooth([(500, 340), (740, 390), (850, 570), (800, 790), (640, 880), (360, 880), (200, 790), (150, 570), (260, 390)], True), c)
    for row in range(4):
        for k in range(9 - row % 2):
            x, y = 230 + k * 66 + row % 2 * 33, 560 + row * 62
            p.path(oval(x, y, 13, 13), p.rad((0, '#98a2b8'), (1, '#343a4c'), at=(0.35, 0.3, 0.8)))
    with relief(p, 60):
        p.path(oval(500, 380, 180, 54), '#5f667a')
        p.path(oval(500, 316, 36, 34), YELLOW_BRASS)
