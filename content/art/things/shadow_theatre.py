"""What lies about where a shadow play is shown: instruments, what children bring along, sweets, and animals that came to see it."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import ribbon
from puppets import AMBER, EDGE, GREEN, LIGHT, RED, cut, leather
from things import painted
from things.creatures import bead_eye
from things.materials import HONEY_OAK, YELLOW_BRASS, shine, tassel

CRIMSON, GOLD, CANE, JADE, INK = '#cf2f34', '#f2b83c', '#dcb468', '#3f9a7c', '#2a1c28'


def turned(x, y, radius, n, start=0.0, flat=1.0):
    """points on a circle, with their angle"""
    for k in range(n):
        a = start + 2 * math.pi * k / n
        yield x + math.cos(a) * radius, y + math.sin(a) * radius * flat, a


# ================================================================ instruments
@painted
def gong(p):
    """in its frame, with the mallet"""
    with relief(p, 60):
        for s in (-1, 1):
            bar(p, [(500 + s * 370, 930, 60), (500 + s * 370, 500, 54), (500 + s * 380, 150, 50), (500 + s * 430, 90, 34)], CRIMSON)
            bar(p, [(500 + s * 300, 945, 44), (500 + s * 450, 945, 44)], dk(CRIMSON, 0.2))
        bar(p, [(60, 190, 40), (500, 150, 66), (940, 190, 40)], CRIMSON)
        bar(p, [(150, 880, 34), (850, 880, 34)], dk(CRIMSON, 0.15))
    for s in (-1, 1):
        p.line(f'M{500+s*190} 170L{500+s*170} 320', '#f4e0b0', 16)
    with relief(p, 190, 0.6, 0.7):
        p.path(oval(500, 540, 300, 300), p.lin((0, '#ffe9a0'), (0.45, YELLOW_BRASS), (1, '#9a5c24'), to=(0.7, 1)))
    for r, o in ((262, 0.5), (222, 0.3), (182, 0.4), (142, 0.3)):
        p.line(oval(500, 540, r, r), '#8a4c1c', 8, o)
    with relief(p, 90, 0.6, 0.8):
        p.path(oval(500, 540, 92, 92), '#ffd46a')
    for x, y, _ in turned(500, 540, 236, 12):
        p.path(oval(x, y, 12, 12), '#8a4c1c', 'opacity=".6"')
    shine(p, ribbon([(290, 480, 6), (330, 370, 34), (430, 300, 6)]), 0.8)
    with relief(p, 50):
        p.line('M640 900L830 640', HONEY_OAK, 28)
        p.path(oval(842, 620, 56, 52), '#f4ead6')


@painted
def barrel_drum(p):
    """large and red, on three feet"""
    with relief(p, 50):
        for x in (250, 500, 750):
            bar(p, [(x, 780, 60), (x + (x - 500) * 0.14, 950, 44)], '#7a3a28')
    d = 'M190 250C110 420 110 640 210 800Q500 900 790 800C890 640 890 420 810 250Z'
    with relief(p, 420, 0.6, 0.5):
        p.path(d, p.lin((0, '#8a1c28'), (0.3, '#ee5a4a'), (0.6, CRIMSON), (1, '#7a1a28'), to=(1, 0)))
    with p.group(clip=d):
        p.line('M150 520Q500 640 850 520', GOLD, 30)
        for x, y in ((300, 452), (500, 482), (700, 452)):
            for u, v, a in turned(x, y + 110, 40, 5):
                p.path(oval(u, v, 22, 22), GOLD)
    p.path(oval(500, 250, 316, 110), '#9a5c24')
    p.path(oval(500, 236, 306, 102), p.rad((0, '#fffaf0'), (0.7, '#f4e2c0'), (1, '#d0ac78')))
    p.path(oval(500, 236, 92, 32), CRIMSON, 'opacity=".8"')
    for x, y, a in turned(500, 270, 318, 26, 0.06, 0.36):
        if math.sin(a) > -0.2:
            p.path(oval(x, y + 22, 14, 14), p.rad((0, '#fff6c0'), (1, '#a86a20'), at=(0.35, 0.3, 0.8)))


@painted
def fiddle(p):
    """two strings, and the bow between them"""
    with p.group(tf='rotate(14 500 500)'):
        with relief(p, 40):
            bar(p, [(500, 40, 34), (500, 500, 32), (500, 860, 34)], '#7a3428')
            p.path(smooth([(486, 60), (470, 20), (520, -14), (570, 0), (540, 30), (520, 70)], True), '#7a3428')
            for y in (150, 240):
                bar(p, [(400, y, 30), (440, y, 24), (600, y, 20)], '#4a2420')
        with relief(p, 130):
            p.path(poly(((390, 760), (610, 760), (670, 850), (610, 940), (390, 940), (330, 850))), '#8a3a28')
        p.path(poly(((412, 784), (588, 784), (634, 850), (588, 916), (412, 916), (366, 850))), '#e8d0a0')
        for x, y in ((430, 820), (500, 810), (570, 820), (460, 870), (540, 870), (410, 868), (590, 868), (500, 900)):
            p.path(poly(((x - 24, y), (x, y - 19), (x + 24, y), (x, y + 19))), '#7a5a3c', 'opacity=".7"')
        for x in (490, 510):
            p.line(f'M{x} 250V850', '#fff6dc', 6)
        p.path(box(470, 836, 60, 20, 6), '#4a2420')
        with relief(p, 24):
            p.line('M210 690Q500 560 860 640', HONEY_OAK, 22)
        p.line('M214 700L856 660', '#fffaf0', 13)


@painted
def pan_pipes(p):
    for k in range(8):
        x, h = 170 + k * 94, 780 - k * 66
        with relief(p, 80):
            p.path(box(x - 42, 130, 84, h, 30), p.lin((0, lt(CANE, 0.2)), (0.5, CANE), (1, dk(CANE, 0.25)), to=(1, 0)))
        p.path(oval(x, 146, 34, 15), '#5a3a20')
        p.line(f'M{x-38} {130+h*.62:.0f}h76', dk(CANE, 0.35), 9, 0.7)
    for y in (290, 400):
        with relief(p, 44):
            p.path(ribbon([(110, y, 46), (500, y + 12, 50), (880, y - 4, 46)]), CRIMSON)
    tassel(p, 120, 420, 200, GOLD)


@painted
def wooden_frog(p):
    """whoever strokes the ridges on its back hears it croak"""
    c = '#b9733c'
    with relief(p, 90):
        for x, k in ((760, 1.25), (300, 1)):
            p.path(smooth([(x - 130 * k, 850), (x - 90 * k, 700), (x + 40, 620), (x + 130 * k, 700), (x + 110 * k, 850)], True), dk(c, 0.12))
    d = smooth([(90, 520), (170, 400), (330, 350), (520, 340), (740, 420), (890, 600), (900, 770), (700, 830), (400, 800), (180, 700)], True)
    with relief(p, 380):
        p.path(d, c)
    p.texture(d, 'grainH', 0.5)
    with relief(p, 60):
        p.path(smooth([(620, 800), (640, 650), (780, 590), (900, 660), (930, 800), (800, 850)], True), lt(c, 0.06))
        bar(p, [(250, 700, 90), (270, 800, 70), (210, 850, 60)], lt(c, 0.06))
    for k in range(6):
        x, y = 500 + k * 58, 346 + k * k * 5.5
        with relief(p, 40):
            p.path(oval(x, y, 25, 40), lt(c, 0.16))
    for x in (220, 380):
        with relief(p, 100):
            p.path(oval(x, 360, 86, 84), lt(c, 0.12))
        p.path(oval(x - 8, 356, 52, 52), '#fff0c0')
        p.path(oval(x - 16, 360, 28, 34), INK)
        p.path(oval(x - 26, 344, 11, 11), '#ffffff')
    p.line('M100 540Q260 640 470 560', '#5a2c1c', 26)
    with relief(p, 40):
        bar(p, [(60, 610, 36), (330, 600, 36), (600, 500, 40)], '#f0d8a0')


@painted
def clappers(p):
    """boards on a cord, to call everybody to their seats"""
    for a, c in ((-24, dk(CRIMSON, 0.1)), (-4, CRIMSON), (16, lt(CRIMSON, 0.1))):
        with p.group(tf=f'rotate({a} 500 160)'):
            d = smooth([(420, 130), (580, 130), (620, 500), (650, 900), (500, 940), (350, 900), (380, 500)], True)
            with relief(p, 110):
                p.path(d, c)
            p.texture(d, 'grainV', 0.4)
            p.line('M410 800Q500 836 590 800M402 840Q500 876 598 840', GOLD, 13)
            p.path(oval(500, 190, 22, 22), INK)
    p.line('M500 190Q620 60 740 150Q820 230 740 330', JADE, 26)
    tassel(p, 738, 330, 250, JADE)


# ================================================================ of the play
@painted
def stag_puppet(p):
    """of leather, on two sticks"""
    for x, y in ((330, 560), (660, 560)):
        p.line(f'M{x} {y}L{x+60} 985', '#8a5a34', 17)
    for pts in ([(640, 620, 62), (690, 760, 34), (660, 880, 26)], [(330, 620, 60), (290, 760, 34), (330, 880, 26)], [(590, 620, 62), (600, 770, 34), (570, 890, 26)], [(390, 620, 56), (400, 770, 32), (430, 890, 26)]):
        leather(p, ribbon(pts), AMBER, 9)
        x, y, _ = pts[-1]
        p.path(box(x - 20, y - 6, 44, 34, 8), EDGE)
    leather(p, smooth([(300, 500), (420, 440), (600, 460), (730, 470), (790, 560), (740, 660), (560, 670), (400, 680), (290, 620)], True), AMBER, 10)
    leather(p, smooth([(770, 500), (860, 440), (850, 520), (790, 570)], True), LIGHT, 8)
    leather(p, smooth([(290, 600), (270, 440), (250, 330), (310, 280), (390, 330), (410, 470), (430, 560)], True), AMBER, 10)
    leather(p, smooth([(310, 330), (200, 350), (110, 390), (90, 350), (170, 270), (250, 220), (330, 230), (360, 290)], True), AMBER, 10)
    leather(p, smooth([(320, 240), (400, 200), (440, 230), (380, 280)], True), RED, 8)
    for pts in ([(280, 230, 30), (250, 130, 24), (300, 30, 8)], [(262, 170, 20), (190, 110, 16), (170, 40, 6)], [(320, 226, 30), (380, 130, 24), (480, 70, 8)], [(370, 150, 18), (360, 70, 14), (390, 10, 6)], [(420, 110, 16), (490, 130, 12), (540, 110, 5)]):
        p.path(ribbon(pts), GREEN)
        p.line(ribbon(pts), EDGE, 6)
    p.path(smooth([(196, 290), (230, 264), (270, 284), (232, 302)], True), EDGE)
    p.path(oval(236, 283, 8, 8), LIGHT)
    for x, y, r in ((400, 560, 62), (540, 560, 72), (680, 560, 58)):
        cut(p, x, y, r, 7)
    for k in range(5):
        p.path(oval(300 + k * 16, 360 + k * 34, 11, 11), LIGHT)


@painted
def lion_head(p):
    """for the dance at midnight: two people fit below it"""
    fur, gold = '#fff4dc', GOLD
    for x, y, a in turned(500, 560, 400, 26, 0.1, 0.92):  # a fringe all around
        p.path(ribbon([(x - math.cos(a) * 90, y - math.sin(a) * 90, 110), (x, y, 86), (x + math.cos(a) * 54, y + math.sin(a) * 54 + 16, 8)]), mix(fur, '#d8b08a', 0.35 * (1 + math.sin(a)) / 2))
    for s in (-1, 1):  # ears
        with relief(p, 80):
            p.path(smooth([(500 + s * 290, 300), (500 + s * 470, 190), (500 + s * 480, 340), (500 + s * 360, 420)], True), CRIMSON)
        p.path(smooth([(500 + s * 340, 310), (500 + s * 440, 250), (500 + s * 440, 330), (500 + s * 370, 374)], True), fur)
    with relief(p, 420, 0.5, 0.5):
        p.path(smooth([(160, 560), (180, 330), (330, 190), (500, 160), (670, 190), (820, 330), (840, 560), (740, 760), (500, 800), (260, 760)], True), CRIMSON)
    with relief(p, 60):
        p.path(smooth([(440, 190), (470, 60), (500, 20), (530, 60), (560, 190)], True), gold)
    for x, y, r in ((350, 260, 34), (650, 260, 34), (250, 380, 26), (750, 380, 26)):
        with relief(p, 40):
            p.path(oval(x, y, r, r), JADE)
    with relief(p, 60):
        p.path(oval(500, 272, 66, 66), '#cfe4f0')  # a mirror
    p.line(oval(500, 272, 66, 66), gold, 16)
    for s in (-1, 1):
        with relief(p, 60):
            p.path(ribbon([(500 + s * 70, 360, 20), (500 + s * 190, 320, 66), (500 + s * 310, 400, 16)]), fur)
        with relief(p, 120):
            p.path(oval(500 + s * 180, 452, 112, 104), '#ffffff')
        p.line(oval(500 + s * 180, 452, 112, 104), gold, 17)
        p.path(oval(500 + s * 164, 462, 62, 66), INK)
        p.path(oval(500 + s * 164 - 22, 436, 21, 21), '#ffffff')
    with relief(p, 90):
        p.path(smooth([(400, 560), (500, 500), (600, 560), (590, 620), (410, 620)], True), gold)
    for x in (450, 550):
        p.path(oval(x, 588, 17, 13), '#8a4c1c')
    mouth = smooth([(230, 650), (500, 620), (770, 650), (740, 800), (500, 860), (260, 800)], True)
    p.path(mouth, '#6a1420')
    with p.group(clip=mouth):
        for k in range(9):
            p.path(box(236 + k * 60, 600, 52, 92, 14), '#fffaf0')
        p.path(oval(500, 850, 150, 70), '#f06a6a')
    with relief(p, 50):
        p.line(mouth, gold, 26)
    for k in range(11):
        x = 250 + k * 50
        p.path(ribbon([(x, 830 + 30 * math.sin(k * 0.314), 40), (x, 900 + 30 * math.sin(k * 0.314), 44), (x + 6, 960, 6)]), mix(fur, '#d8b08a', 0.2 * (k % 2)))


@painted
def painted_mask(p):
    """a general's face"""
    d = smooth([(170, 330), (260, 130), (500, 80), (740, 130), (830, 330), (800, 600), (680, 820), (500, 930), (320, 820), (200, 600)], True)
    with relief(p, 420):
        p.path(d, '#fff6e8')
    with p.group(clip=d):
        p.path(smooth([(500, 60), (620, 130), (560, 330), (540, 420), (460, 420), (440, 330), (380, 130)], True), CRIMSON)
        for s in (-1, 1):
            p.path(smooth([(500 + s * 60, 400), (500 + s * 180, 250), (500 + s * 350, 170), (500 + s * 340, 300), (500 + s * 320, 440), (500 + s * 200, 480), (500 + s * 90, 460)], True), INK)
            p.path(smooth([(500 + s * 110, 330), (500 + s * 220, 200), (500 + s * 330, 130), (500 + s * 250, 270), (500 + s * 150, 360)], True), GOLD)
            p.path(smooth([(500 + s * 100, 700), (500 + s * 200, 560), (500 + s * 340, 600), (500 + s * 280, 760), (500 + s * 160, 800)], True), CRIMSON)
            p.line(f'M{500+s*130} 690Q{500+s*210} 620 {500+s*270} 660', '#fff6e8', 16)
    for s in (-1, 1):
        p.path(smooth([(500 + s * 110, 420), (500 + s * 190, 380), (500 + s * 270, 400), (500 + s * 190, 444)], True), '#fff6e8')
        p.path(oval(500 + s * 192, 410, 25, 25), INK)
    with relief(p, 60, 0.4, 0.6):
        p.path(smooth([(470, 440), (530, 440), (570, 610), (500, 640), (430, 610)], True), '#fff6e8')
    p.path('M370 706Q440 730 500 716Q560 730 630 706Q590 810 500 812Q410 810 370 706Z', CRIMSON)
    p.line('M370 706Q440 746 500 738Q560 746 630 706', INK, 11)
    for s in (-1, 1):
        p.line(f'M{500+s*330} 420Q{500+s*430} 430 {500+s*440} 560', JADE, 20)


@painted
def lacquer_box(p):
    """for what is precious"""
    dark = '#4a1c2c'
    with relief(p, 200):
        p.path(box(110, 420, 780, 440, 40), dark)
        p.path(smooth([(90, 430), (110, 300), (300, 240), (700, 240), (890, 300), (910, 430)], True), lt(dark, 0.06))
    for y, h in ((400, 40), (800, 34)):
        p.path(box(90, y, 820, h, 12), p.lin((0, lt(GOLD, 0.4)), (0.5, GOLD), (1, dk(GOLD, 0.4))))
    for x, y, r in ((250, 630, 62), (750, 630, 62), (320, 330, 30), (680, 330, 30)):  # gilded blossoms on a twig
        p.line(f'M{x-r*1.7:.0f} {y+r*.9:.0f}Q{x} {y+r*.6:.0f} {x+r*1.7:.0f} {y-r*.5:.0f}', GOLD, r * 0.2)
        for u, v, a in turned(x, y, r * 0.6, 5, 0.3):
            p.path(oval(u, v, r * 0.42, r * 0.42), GOLD)
        p.path(oval(x, y, r * 0.24, r * 0.24), dark)
    with relief(p, 90):
        p.path(oval(500, 470, 96, 96), GOLD)
    p.path(oval(500, 450, 20, 20) + box(488, 456, 24, 56, 8), dark)
    with relief(p, 40):
        for x in (150, 770):
            p.path(box(x, 856, 80, 46, 16), dk(GOLD, 0.2))


# ================================================================ what children bring along
@painted
def wooden_sword(p):
    """to help the hero"""
    with p.group(tf='rotate(18 500 500)'):
        blade = smooth([(440, 690), (430, 260), (500, 20), (570, 260), (560, 690)], True)
        with relief(p, 90):
            p.path(poly(((436, 690), (436, 190), (500, 20), (564, 190), (564, 690))), '#e6c084')
        p.texture(blade, 'grainV', 0.5)
        p.line('M500 90V660', dk('#e6c084', 0.3), 13, 0.7)
        with relief(p, 50):
            bar(p, [(310, 690, 50), (500, 710, 76), (690, 690, 50)], CRIMSON)
            bar(p, [(500, 740, 76), (500, 930, 70)], '#7a4a34')
            p.path(oval(500, 954, 62, 46), GOLD)
        for y in (780, 830, 880):
            p.line(f'M462 {y}L538 {y+26}', GOLD, 13)
        tassel(p, 560, 960, 30, JADE)


@painted
def hobby_horse(p):
    """it carries whoever believes in it"""
    c, mane = '#f4ead6', '#8a3a5c'
    with relief(p, 40):
        bar(p, [(560, 520, 44), (560, 980, 44)], CANE)
    for k, (x, y) in enumerate(((560, 110), (640, 170), (700, 260), (730, 360), (740, 460), (720, 560))):
        with relief(p, 50):
            p.path(ribbon([(x - 60, y + 10, 60), (x + 30, y + 10, 70), (x + 110, y + 70, 8)]), mane if k % 2 else lt(mane, 0.12))
    for x in (440, 530):
        with relief(p, 40):
            p.path(smooth([(x - 40, 170), (x - 6, 40), (x + 44, 160)], True), c)
    with relief(p, 230):
        p.path(smooth([(430, 130), (570, 110), (690, 260), (730, 470), (700, 640), (540, 660), (440, 620), (470, 470), (400, 440), (290, 500), (190, 510), (150, 430), (200, 340), (330, 210)], True), c)
    with relief(p, 40):
        p.path(ribbon([(520, 90, 50), (450, 150, 60), (400, 230, 10)]), mane)
    bead_eye(p, 400, 290, 30)
    p.path(oval(200, 430, 16, 20), '#7a4a44')
    p.line('M170 480Q230 500 280 470', '#7a4a44', 11)
    for d in ('M280 300Q250 400 300 496', 'M280 300Q420 380 560 250', 'M450 590Q560 630 700 590'):
        p.line(d, CRIMSON, 24)
    for x, y in ((280, 300), (560, 250)):
        p.path(oval(x, y, 26, 26), GOLD)


@painted
def feather_ball(p):
    """who keeps it in the air with the feet?"""
    for a, c in ((-0.62, '#3aa0e0'), (0.62, '#ee4a6a'), (-0.24, '#4ac07a'), (0.24, '#ffc23c')):
        u, v = 500 + math.sin(a) * 560, 760 - math.cos(a) * 680
        with relief(p, 50, 0.4, 0.5):
            p.path(ribbon([(500 + math.sin(a) * 60, 740, 12), (500 + math.sin(a) * 230, 500, 90), ((500 + u) / 2 + 60 * math.sin(a), 330, 130), (u, v, 20)]), c)
        p.line(f'M500 760Q{500+math.sin(a)*260:.0f} 460 {u:.0f} {v:.0f}', lt(c, 0.6), 9, 0.8)
        for k in range(5):
            t = 0.35 + k * 0.12
            x, y = 500 + (u - 500) * t, 760 + (v - 760) * t
            p.line(f'M{x:.0f} {y:.0f}l{-40+math.sin(a)*20:.0f} -46M{x:.0f} {y:.0f}l{40+math.sin(a)*20:.0f} -46', dk(c, 0.35), 6, 0.45)
    with relief(p, 90):
        p.path(oval(500, 800, 150, 60), CRIMSON)
        p.path(oval(500, 848, 176, 58), YELLOW_BRASS)
    p.path(box(470, 832, 60, 30, 4), '#7a4a1c')


@painted
def slingshot(p):
    with relief(p, 90):
        bar(p, [(500, 940, 96), (500, 700, 84), (500, 560, 92)], '#a86a3c')
        for s in (-1, 1):
            bar(p, [(500, 580, 84), (500 + s * 150, 420, 70), (500 + s * 210, 200, 74)], '#a86a3c')
    for s in (-1, 1):
        with relief(p, 30):
            p.path(ribbon([(500 + s * 214, 240, 34), (500 + s * 180, 470, 28), (500 + s * 70, 660, 26)]), '#e05a4a')
            p.path(box(500 + s * 212 - 48, 214, 96, 44, 10), '#f4ead6')
    with relief(p, 60):
        p.path(smooth([(400, 640), (500, 610), (600, 640), (590, 740), (500, 770), (410, 740)], True), '#5a3a34')
        p.path(oval(500, 680, 50, 46), '#b8c4cc')


@painted
def fireflies(p):
    """in a glass: they will be free again tonight"""
    glass = smooth([(270, 300), (730, 300), (800, 420), (800, 860), (700, 930), (300, 930), (200, 860), (200, 420)], True)
    p.path(glass, p.lin((0, '#5f9a8c'), (0.5, '#3f7a78'), (1, '#2c5a64')))
    for k in range(5):
        p.path(ribbon([(300 + k * 100, 930, 26), (310 + k * 90, 780, 22), (330 + k * 96 + 40 * math.sin(k * 2), 640 - 50 * (k % 2), 3)]), ('#4a9a4a', '#7ac05a')[k % 2])
    for x, y, r in ((340, 520, 96), (600, 440, 110), (660, 680, 100), (440, 720, 86), (480, 580, 64)):
        p.path(oval(x, y, r, r), p.rad((0, '#ffffd8'), (0.24, '#fff47a/.9'), (0.6, '#e8e84a/.36'), (1, '#e8e84a/0')))
        with relief(p, 30):
            p.path(oval(x - 5, y - 25, 15, 23), '#4a2c2c')
        p.path(oval(x, y + 4, 15, 18), '#ffffc8')
    p.line(glass, '#dff4ee', 16, 0.8)
    shine(p, ribbon([(270, 460, 8), (256, 620, 42), (280, 800, 8)]), 0.6)
    with relief(p, 110):
        p.path(smooth([(230, 300), (240, 180), (400, 130), (600, 130), (760, 180), (770, 300), (860, 380), (700, 350), (500, 380), (300, 350), (140, 380)], True), '#f4a0b0')
    for x in range(250, 800, 90):
        p.path(oval(x, 220 + 26 * math.sin(x), 17, 17), '#fff4e4')
    with relief(p, 30):
        p.path(ribbon([(226, 304, 34), (500, 340, 40), (774, 304, 34)]), CRIMSON)


@painted
def hair_comb(p):
    """red lacquer, with blossoms"""
    with relief(p, 40):
        for k in range(17):
            x = 180 + k * 40
            p.path(ribbon([(x, 500, 24), (x, 700, 22), (x, 850 - 70 * ((k - 8) / 8) ** 2, 9)]), dk(CRIMSON, 0.08))
    with relief(p, 190):
        p.path(smooth([(90, 560), (130, 340), (300, 190), (500, 150), (700, 190), (870, 340), (910, 560), (500, 590)], True), CRIMSON)
    p.line('M130 540Q500 580 870 540', GOLD, 15)
    for x, y, s in ((330, 380, 50), (520, 310, 62), (700, 400, 50)):
        for u, v, a in turned(x, y, s, 5, x):
            with relief(p, 30, 0.3, 0.4):
                p.path(oval(u, v, s * 0.62, s * 0.62), '#fff0f0')
        p.path(oval(x, y, s * 0.36, s * 0.36), GOLD)


@painted
def go_board(p):
    """black has to move"""
    wooden = '#e6b86a'
    top = poly(((170, 250), (830, 250), (960, 700), (40, 700)))
    with relief(p, 90):
        p.path(poly(((40, 700), (960, 700), (950, 860), (50, 860))), dk(wooden, 0.25))
    p.path(top, p.lin((0, dk(wooden, 0.06)), (1, lt(wooden, 0.25))))
    p.texture(top, 'grainH', 0.5)
    at = lambda u, v: (170 - 130 * v + (660 + 260 * v) * u, 250 + 450 * v)
    for k in range(1, 9):
        t = k / 9
        p.line(poly((at(t, 0.06), at(t, 0.94)), False), '#5a3418', 7, 0.8)
        p.line(poly((at(0.07, t * 0.98 + 0.01), at(0.93, t * 0.98 + 0.01)), False), '#5a3418', 7, 0.8)
    for u, v, black in ((2, 3, 1), (3, 3, 0), (3, 4, 1), (4, 4, 0), (5, 3, 1), (5, 5, 0), (6, 4, 1), (4, 6, 0), (6, 6, 1), (7, 3, 0), (2, 6, 0), (3, 7, 1), (7, 7, 0)):
        x, y = at(u / 9, v / 9 * 0.98 + 0.01)
        r = 28 + 10 * v / 9
        p.path(oval(x + 6, y + 9, r, r * 0.66), '#4a2810', 'opacity=".5"')
        c = INK if black else '#fffaf0'
        p.path(oval(x, y - 4, r, r * 0.7), p.rad((0, lt(c, 0.5)), (0.6, c), (1, dk(c, 0.25)), at=(0.38, 0.3, 0.8)))


# ================================================================ from the tea seller's stall
@painted
def rice_tub(p):
    """of cedar with copper hoops: it keeps warm what is in it"""
    c = '#d8a068'
    with relief(p, 330):
        p.path('M130 420V820Q500 960 870 820V420Z', p.lin((0, lt(c, 0.15)), (0.5, c), (1, dk(c, 0.2)), to=(1, 0)))
    for k in range(1, 10):
        x = 130 + k * 74
        p.line(f'M{x} 470V{840+60*(1-((x-500)/370)**2):.0f}', dk(c, 0.45), 7, 0.55)
    for y in (560, 780):
        with relief(p, 40):
            p.path(ribbon([(124, y, 40), (320, y + 80, 40), (500, y + 100, 40), (680, y + 80, 40), (876, y, 40)]), '#d0703c')
    lid = smooth([(90, 400), (200, 300), (500, 260), (800, 300), (910, 400), (800, 490), (500, 530), (200, 490)], True)
    with relief(p, 110):
        p.path(lid, lt(c, 0.18))
    p.texture(lid, 'grainH', 0.45)
    with relief(p, 70):
        p.path(box(230, 330, 540, 80, 24), c)


@painted
def lotus_root(p):
    """cut, so that everybody sees the holes"""
    c = '#ecd0b0'
    with p.group(tf='rotate(-24 500 500)'):
        for x, w in ((760, 210), (520, 250)):
            with relief(p, 200):
                p.path(smooth([(x - w / 2, 420), (x, 380), (x + w / 2, 420), (x + w / 2 + 12, 500), (x + w / 2, 580), (x, 620), (x - w / 2, 580), (x - w / 2 - 12, 500)], True), c)
            p.line(f'M{x+w/2+4} 430Q{x+w/2+24} 500 {x+w/2+4} 570', '#8a5a40', 17, 0.7)
        for a in (-0.5, 0.1, 0.6):
            p.path(ribbon([(870, 500, 26), (930, 500 + a * 60, 18), (990, 500 + a * 140, 4)]), '#8a9a4a')
        with relief(p, 90):
            p.path(oval(300, 500, 150, 158), lt(c, 0.4))
        for x, y, a in turned(300, 500, 86, 8, 0.2):
            with p.group(tf=f'translate({x:.0f},{y:.0f}) rotate({math.degrees(a):.0f})'):
                p.path(oval(0, 0, 34, 22), '#9a6a50')
        p.path(oval(300, 500, 22, 22), '#9a6a50')


@painted
def scent_pouch(p):
    """embroidered; it smells of oranges"""
    c = '#3a78b8'
    p.line('M500 250Q430 120 500 40Q570 120 500 250', CRIMSON, 24)
    with relief(p, 320):
        p.path(smooth([(400, 250), (600, 250), (640, 330), (820, 460), (800, 660), (500, 800), (200, 660), (180, 460), (360, 330)], True), c)
    for u, v, a in turned(500, 520, 92, 5, -1.57):
        with relief(p, 40, 0.3, 0.4):
            p.path(oval(u, v, 62, 62), '#ffd0d8')
    p.path(oval(500, 520, 40, 40), GOLD)
    for s in (-1, 1):
        p.path(leaf(500 + s * 140, 600, 130, 1.57 - s * 1.2, 0.3), '#8ad0a0')
    with relief(p, 40):
        p.path(ribbon([(380, 320, 40), (500, 344, 50), (620, 320, 40)]), GOLD)
        for s in (-1, 1):
            p.path(smooth([(500 + s * 10, 250), (500 + s * 130, 190), (500 + s * 150, 270), (500 + s * 90, 320)], True), lt(c, 0.12))
    for x, length in ((350, 190), (500, 210), (650, 190)):
        tassel(p, x, 720 + (x == 500) * 60, length, (CRIMSON, GOLD)[x == 500])


@painted
def straw_sandals(p):
    """a pair on a cord"""
    p.line('M500 40Q360 90 330 260M500 40Q640 90 670 260', CRIMSON, 24)
    for x, a in ((320, 8), (680, -8)):
        with p.group(tf=f'rotate({a} {x} 500)'):
            sole = smooth([(x, 180), (x + 120, 260), (x + 130, 480), (x + 104, 760), (x, 930), (x - 104, 760), (x - 130, 480), (x - 120, 260)], True)
            with relief(p, 120):
                p.path(sole, CANE)
            with p.group(clip=sole):
                for k in range(17):
                    y = 190 + k * 46
                    p.line(f'M{x-150} {y}Q{x} {y+34} {x+150} {y}', (dk(CANE, 0.35), lt(CANE, 0.4))[k % 2], 15, 0.6)
            with relief(p, 36):
                p.path(ribbon([(x, 330, 34), (x - 80, 470, 40), (x - 112, 620, 30)]), '#a8443c')
                p.path(ribbon([(x, 330, 34), (x + 80, 470, 40), (x + 112, 620, 30)]), '#a8443c')


@painted
def piglet_bun(p):
    """steamed, and too good to eat"""
    d = smooth([(90, 700), (130, 450), (300, 270), (500, 220), (700, 270), (870, 450), (910, 700), (760, 830), (500, 860), (240, 830)], True)
    for s in (-1, 1):
        with relief(p, 80):
            p.path(smooth([(500 + s * 180, 330), (500 + s * 350, 190), (500 + s * 380, 360), (500 + s * 280, 440)], True), '#f6a8a8')
    with relief(p, 460, 0.4, 0.5):
        p.path(d, '#fff2e2')
    with relief(p, 110):
        p.path(oval(500, 600, 130, 92), '#f6a8a8')
    for x in (452, 548):
        p.path(oval(x, 600, 21, 31), '#a8484c')
    for x in (310, 690):
        bead_eye(p, x, 500, 34)
        soft(p, oval(x + (x - 500) * 0.24, 620, 60, 40), '#f08a8a', 0.6)
    p.line('M430 730Q500 770 570 730', '#a8484c', 14)


@painted
def persimmons(p):
    with relief(p, 40):
        bar(p, [(140, 150, 30), (420, 180, 38), (700, 120, 34), (900, 60, 12)], '#7a5238')
    for x, y, a in ((230, 170, 2.3), (760, 110, 0.5), (560, 150, -1.2)):
        with relief(p, 50):
            p.path(leaf(x, y, 240, a, 0.3), '#4f9a4a')
        p.line(f'M{x} {y}l{math.cos(a)*200:.0f} {math.sin(a)*200:.0f}', '#c4e08a', 9, 0.7)
    for x, y, r in ((340, 560, 240), (700, 690, 230)):
        p.line(f'M{x} {y-r*.8:.0f}L{x+30} 180', '#7a5238', 24)
        d = smooth([(x - r, y), (x - r * 0.74, y - r * 0.7), (x, y - r * 0.84), (x + r * 0.74, y - r * 0.7), (x + r, y), (x + r * 0.7, y + r * 0.74), (x, y + r * 0.88), (x - r * 0.7, y + r * 0.74)], True)
        with relief(p, r * 1.7, 0.5, 0.3):
            p.path(d, '#ff8a24')
        shine(p, ribbon([(x - r * 0.7, y - 10, 8), (x - r * 0.6, y - r * 0.4, 40), (x - r * 0.3, y - r * 0.6, 8)]), 0.7)
        with relief(p, 40):
            for k in range(4):
                p.path(leaf(x, y - r * 0.76, r * 0.66, k * 1.57 + 0.4, 0.42), '#6a9a44')


@painted
def tea_whisk(p):
    """cut from one piece of bamboo"""
    with relief(p, 120):
        p.path(box(400, 60, 200, 380, 50), CANE)
    p.line('M404 170H596', dk(CANE, 0.4), 12, 0.7)
    for k in range(21):
        t = (k - 10) / 10
        bottom = 900 - 50 * t * t
        with relief(p, 16):
            p.path(ribbon([(500 + t * 90, 440, 17), (500 + t * 230, 660, 15), (500 + t * 270, 800, 13), (500 + t * 200, bottom, 9)]), (lt(CANE, 0.25), CANE)[k % 2])
    with relief(p, 50):
        p.path(ribbon([(392, 450, 60), (500, 470, 70), (608, 450, 60)]), '#3a3048')
    p.line('M396 440Q500 466 604 440', '#8a7aa0', 9, 0.8)


# ================================================================ who else came
@painted
def red_panda(p):
    """it lies on a bough and looks"""
    c, dark, white = '#d8662c', '#5a2c28', '#fff4e0'
    tail = [(720, 640, 150), (850, 740, 150), (900, 860, 130), (830, 950, 60)]
    with relief(p, 130):
        p.path(ribbon(tail), c)
    with p.group(clip=ribbon(tail)):
        for x, y, a in ((760, 680, 0.7), (840, 750, 0.9), (880, 830, 1.3), (870, 900, 2.0)):
            p.line(f'M{x-math.sin(a)*100:.0f} {y+math.cos(a)*100:.0f}L{x+math.sin(a)*100:.0f} {y-math.cos(a)*100:.0f}', '#f4b06a', 32)
    with relief(p, 260):
        p.path(smooth([(260, 640), (330, 480), (560, 430), (760, 500), (810, 640), (700, 760), (380, 770)], True), c)
    for x in (250, 430):
        with relief(p, 80):
            bar(p, [(x + 40, 660, 110), (x, 780, 96), (x - 10, 880, 92)], dark)
    for s in (-1, 1):
        with relief(p, 70):
            p.path(smooth([(320 + s * 130, 260), (320 + s * 240, 130), (320 + s * 270, 290), (320 + s * 200, 370)], True), white)
        p.path(smooth([(320 + s * 170, 266), (320 + s * 226, 200), (320 + s * 240, 290), (320 + s * 200, 330)], True), dark)
    with relief(p, 280):
        p.path(smooth([(60, 460), (100, 290), (220, 220), (420, 220), (540, 290), (580, 460), (470, 590), (320, 620), (170, 590)], True), c)
    for s in (-1, 1):
        p.path(smooth([(320 + s * 70, 470), (320 + s * 150, 410), (320 + s * 240, 450), (320 + s * 200, 550), (320 + s * 100, 570)], True), white)
        p.path(oval(320 + s * 108, 316, 52, 26), white, f'transform="rotate({s*18} {320+s*108} 316)"')
        p.path(ribbon([(320 + s * 100, 420, 40), (320 + s * 130, 500, 46), (320 + s * 120, 590, 12)]), dk(c, 0.3))
        bead_eye(p, 320 + s * 104, 408, 35)
    with relief(p, 100):
        p.path(oval(320, 508, 92, 72), white)
    p.path(smooth([(286, 470), (354, 470), (320, 514)], True), dark)
    p.line('M320 510V536Q290 566 262 546M320 536Q350 566 378 546', dark, 11)


@painted
def pangolin(p):
    """in armour, but shy"""
    c = '#a87a4c'
    for x in (360, 620):
        with relief(p, 70):
            bar(p, [(x, 680, 110), (x - 16, 800, 84), (x - 40, 850, 76)], dk(c, 0.25))
    body = [(150, 640, 110), (300, 520, 270), (500, 470, 400), (700, 560, 330), (850, 720, 190), (960, 850, 30)]
    with relief(p, 340):
        p.path(ribbon(body), c)
    with p.group(clip=ribbon(body)):
        for row in range(9):  # scales like roof tiles
            for k in range(13):
                x, y = 930 - k * 64 - row % 2 * 32, 250 + row * 66 + 0.0005 * (930 - k * 64 - 480) ** 2
                d = smooth([(x - 46, y), (x, y - 40), (x + 46, y), (x + 30, y + 46), (x, y + 62), (x - 30, y + 46)], True)
                p.path(d, p.lin((0, dk(c, 0.35)), (0.6, lt(c, 0.1)), (1, lt(c, 0.4))))
                p.line(d, dk(c, 0.6), 5, 0.6)
    with relief(p, 110):
        p.path(smooth([(40, 760), (90, 640), (200, 560), (300, 600), (290, 720), (180, 770), (80, 800)], True), '#e8c09a')
    bead_eye(p, 182, 650, 23)
    p.path(oval(52, 770, 24, 20), '#7a4a44')
    with relief(p, 30):
        p.path(oval(262, 640, 26, 34), '#d8a480')


@painted
def pheasant(p):
    """golden, with a tail longer than itself"""
    for dy, c in ((0, '#c8743c'), (26, '#8a4a2c')):
        with relief(p, 40):
            p.path(ribbon([(420, 560 + dy, 70), (640, 640 + dy, 54), (840, 780 + dy, 34), (980, 930 + dy * 0.4, 3)]), c)
    for k in range(9):
        t = k / 9
        x, y = 500 + 420 * t, 590 + 300 * t ** 1.3
        p.line(f'M{x:.0f} {y-20+k*1.4:.0f}l-20 {46-k*3}', '#3a2028', 9, 0.7)
    for x in (330, 400):
        p.line(f'M{x} 720v120m-40 10l40 -10l34 14', '#d8a04a', 17)
    with relief(p, 210):
        p.path(smooth([(190, 560), (220, 440), (340, 420), (480, 500), (540, 600), (430, 720), (290, 730), (210, 660)], True), '#e0342c')
    with relief(p, 70):
        p.path(smooth([(330, 450), (450, 470), (580, 590), (500, 650), (390, 600)], True), '#2f6aa8')
        p.path(smooth([(300, 420), (390, 400), (470, 470), (370, 500)], True), '#3f9a5c')
    with relief(p, 110):
        p.path(smooth([(150, 400), (170, 260), (260, 230), (350, 300), (370, 420), (280, 480), (190, 470)], True), '#ff9a24')
    for k in range(4):
        p.line(f'M{190+k*8} {330+k*34}Q{270+k*10} {310+k*36} {346+k*4} {350+k*30}', INK, 11, 0.8)
    with relief(p, 110):
        p.path(oval(200, 250, 84, 78), '#ffc83c')
        p.path(ribbon([(170, 190, 60), (260, 170, 80), (340, 230, 60), (390, 320, 8)]), '#ffd850')
    p.path(poly(((126, 236), (50, 268), (130, 284))), '#e8b070')
    bead_eye(p, 182, 244, 18)
