"""What is eaten by the fire, and what the wood around it gives."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from things import painted
from things.barn import lying
from things.gadgets import BRASS, CREAM, worn
from things.treats import glowing, green_leaf

BUN, MEAT, TIN = '#e29d42', '#be4c30', '#adb5b2'


# ================================================================ from the pan and from the bag
@painted
def popcorn(p):
    """well buttered"""
    red = '#c63d2e'
    _heap(p)
    d = poly([(130 + k * 74, 424 + (40 if k % 2 else 0) + 26 * math.sin(k * math.pi / 10)) for k in range(11)] + [(772, 950), (500, 972), (228, 950)])
    with relief(p, 230, 0.5, 0.35):
        p.path(d, CREAM)
        with p.group(clip=d):
            for k in range(0, 11, 2):
                a, b = 104 + k * 74, 210 + k * 53.5
                p.path(f'M{a} 400H{a+74}L{b+53:.0f} 980H{b:.0f}Z', red)
    with p.group(clip=d):
        soft(p, smooth([(640, 640), (720, 620), (770, 720), (740, 840), (650, 860), (610, 740)], True), '#a87838', 0.5, 4)
        for k in range(1, 10, 2):
            soft(p, ribbon([(130 + k * 74, 440, 4), (160 + k * 68, 620, 20), (196 + k * 60, 900, 4)]), SHADE, 0.28, 4)
        soft(p, 'M100 390H900V440Q500 500 100 440Z', '#5a2a28', 0.45)


def _heap(p):
    """of popcorn, each grain burst into a few round lobes"""
    spots = [(500, 130)] + [(x, 400 - 270 * (1 - ((x - 500) / 400) ** 2) * row + (row < 0.4) * 30) for row in (0.95, 0.7, 0.42, 0.14) for x in range(170 + int(row * 90), 850 - int(row * 90), 96)]
    with relief(p, 60, 0.45, 0.3):
        for x, y in sorted(spots, key=lambda s: s[1]):
            x, y, turn = x + p.r.uniform(-16, 16), y + p.r.uniform(-14, 14), p.r.random() * 6
            p.path(oval(x + 5, y + 9, 66, 62), '#a8743c', 'opacity=".5"')
            for k in range(5):
                s = (50, 30, 42, 26, 36)[k]
                u, v = x + math.cos(turn + k * 1.3) * (64 - s), y + math.sin(turn + k * 1.3) * (62 - s)
                p.path(oval(u, v, s, s * 0.92), p.rad((0, '#fae8ac'), (0.5, '#f0c766'), (1, '#c9822e'), at=(0.38, 0.32, 0.7)))
            if p.r.random() < 0.5:
                p.path(oval(0, 0, 20, 9), '#a05a28', f'transform="translate({x+10:.0f},{y+18:.0f}) rotate({turn*57:.0f})" opacity=".7"')


@painted
def hot_dog(p):
    """with more mustard than it can hold"""
    tf, mustard = 'translate(500,490) rotate(36)', '#e2b23f'
    with lying(p, 220, tf, 0.5, 0.45):
        bar(p, [(-350, -60, 190), (-160, -90, 226), (120, -90, 226), (340, -60, 190)], BUN)
        p.path(oval(344, -60, 96, 96), BUN)
    with lying(p, 170, tf, 0.55, 0.45):
        bar(p, [(-446, -20, 164), (-200, -60, 206), (140, -60, 206), (446, -4, 164)], MEAT)
        p.path(oval(446, -4, 82, 82), MEAT)
    front = [(-380, 110, 184), (-180, 124, 256), (140, 126, 256), (380, 116, 180)]
    with p.group(tf=tf):
        soft(p, limb([(x, y - 36, w) for x, y, w in front]), '#5a2a20', 0.5)
    with lying(p, 230, tf, 0.5, 0.45):
        bar(p, front, lt(BUN, 0.1))
        p.path(oval(380, 116, 90, 90), lt(BUN, 0.1))
    with lying(p, 40, tf, 0.5, 0.5):
        p.line(smooth([(-430 + k * 72, -62 + (-38, 38)[k % 2] + abs(k - 6) * 5) for k in range(13)]), mustard, 40)
        p.path(ribbon([(-70, -20, 50), (-64, 60, 40), (-56, 116, 44), (-54, 146, 52), (-50, 172, 10)]), mustard)
    with p.group(tf=tf):
        for _ in range(26):
            x, y = p.r.uniform(-330, 330), p.r.uniform(60, 160)
            p.path(oval(0, 0, 13, 8), '#f2dfb0', f'transform="translate({x:.0f},{y:.0f}) rotate({p.r.randint(0, 180)})"')


@painted
def shallow_pan_of_food(p):
    """beans, sausages and an egg; somebody has begun already"""
    with relief(p, 90, 0.55, 0.5):
        for x, y in ((150, 130), (850, 866)):
            p.line(oval(x, y, 78, 78), '#5f5a62', 50)
        p.path(oval(500, 500, 440, 440), '#5f5a62')
    p.path(oval(500, 500, 392, 392), p.lin((0, '#3c3640'), (1, '#6a6266')))
    sauce = smooth([(500, 122), (700, 160), (850, 320), (876, 500), (800, 560), (740, 700), (640, 740), (610, 850), (480, 876), (280, 810), (150, 660), (122, 480), (180, 290), (320, 160)], True)
    with relief(p, 60, 0.4, 0.4):
        p.path(sauce, '#b8703c')
    with p.group(clip=sauce):
        _beans(p)
    for pts in ([(220, 560, 90), (300, 650, 96), (420, 690, 88)], [(560, 220, 84), (680, 270, 92), (760, 380, 84)], [(240, 330, 80), (330, 250, 88), (440, 210, 80)]):
        p.path(limb([(x + 8, y + 14, w) for x, y, w in pts]), SHADE, 'opacity=".35"')
        with relief(p, 90, 0.55, 0.5):
            bar(p, pts, '#8f4a38')
            p.path(oval(*pts[-1][:2], pts[-1][2] / 2, pts[-1][2] / 2), '#8f4a38')
        for x, y, _ in curve(pts, 2)[1:-1]:
            p.line(f'M{x-18:.0f} {y+20:.0f}L{x+18:.0f} {y-20:.0f}', '#5a2a28', 11, 0.6)
    with relief(p, 50, 0.35, 0.3):
        p.path(smooth([(420, 400), (520, 350), (640, 400), (680, 500), (620, 590), (500, 600), (420, 560), (360, 480)], True), '#f3ead6')
    with relief(p, 90, 0.4, 0.4):
        p.path(oval(520, 480, 74, 70), '#e2a23a')


def _beans(p):
    with relief(p, 34, 0.45, 0.45):
        for k in range(80):
            a, q = k * 2.4, 385 * math.sqrt((k + 0.5) / 80)
            with p.group(tf=f'translate({500+q*math.cos(a):.0f},{500+q*math.sin(a):.0f}) rotate({p.r.randint(0, 180)})'):
                p.path('M-34 6C-34 -26 34 -26 34 6C34 26 14 22 0 14C-14 22 -34 26 -34 6Z', ('#d59a5c', '#c9834a', '#dba868', '#7f9450')[k % 4])


@painted
def bacon(p):
    """crisp at the edges"""
    for w, line in (
        (158, [(60, 400), (180, 330), (300, 350), (420, 250), (540, 262), (660, 170), (780, 196)]),
        (180, [(70, 800), (220, 716), (350, 736), (500, 610), (640, 620), (780, 480), (920, 500)]),
    ):
        strip = lambda at, width: ribbon([(u - at * 0.2 * w, v + at * w, width * w) for u, v in line], 10)
        with relief(p, 90, 0.5, 0.4):
            p.path(strip(0, 1), '#c4472f')
            with p.group(clip=strip(0, 1)):
                for at, wide, c in ((-0.42, 0.12, '#f0c493'), (0.06, 0.17, '#ecae7c'), (0.45, 0.1, '#f0c493')):
                    p.path(strip(at, wide), c)
        p.line(smooth([(u, v - 0.12 * w) for u, v in line]), '#7a2c2c', 11, 0.5)
        for k in (1, 3, 5):
            u, v = line[k]
            with p.group(clip=strip(0, 1)):
                soft(p, ribbon([(u - 20, v - 0.4 * w, 10), (u, v, 50), (u + 10, v + 0.4 * w, 10)]), '#5a2020', 0.4)


@painted
def canned_food(p):
    """the tomato soup is gone; so is a corner of its label"""
    yellow = '#e3a630'
    with relief(p, 50, 0.5, 0.5):
        p.path(oval(560, 140, 214, 108), TIN, 'transform="rotate(10 560 140)"')
    for q in (0.8, 0.6):
        p.line(oval(560, 140, 214 * q, 108 * q), dk(TIN, 0.4), 8, 0.5, 'transform="rotate(10 560 140)"')
    d = 'M216 260H802V890Q790 960 510 972Q228 960 216 890Z'
    with relief(p, 290, 0.5, 0.4):
        p.path(d, p.lin((0, dk(TIN, 0.2)), (0.25, lt(TIN, 0.5)), (0.6, TIN), (1, dk(TIN, 0.35)), to=(1, 0)))
        with p.group(clip=d):
            p.path('M200 350Q500 440 820 350V700L770 740L784 790L720 830L700 880Q420 910 200 846Z', p.lin((0, dk(yellow, 0.1)), (0.3, lt(yellow, 0.2)), (1, dk(yellow, 0.25)), to=(1, 0)))
    for y in (320, 900):
        p.line(f'M222 {y}Q500 {y+76} 796 {y}', dk(TIN, 0.5), 9, 0.5)
    p.path(oval(509, 262, 293, 84), p.lin((0, lt(TIN, 0.4)), (1, TIN)))
    p.path(oval(509, 264, 262, 66), p.lin((0, '#4a4048'), (1, '#8f8a8c')))
    p.path('M280 300Q500 350 738 300Q640 330 509 330Q380 330 280 300Z', '#a9483a')
    with relief(p, 26, 0.25, 0.3):
        p.path(oval(486, 620, 168, 176), CREAM)
    with relief(p, 130, 0.5, 0.4):
        p.path(smooth([(486, 540), (560, 520), (620, 590), (600, 690), (486, 736), (372, 690), (352, 590), (410, 520)], True), '#bd4537')
    with relief(p, 30):
        for k in range(5):
            p.path(leaf(486, 540, 74, k * 1.257 + 0.3, 0.4), '#64834a')
    worn(p, '#96603f', (260, 900, 16), (740, 920, 14), (310, 330, 11))


# ================================================================ from the wood
@painted
def brown_mushroom(p):
    """a beech leaf has settled on it, and a slug was faster than you"""
    c, pale = '#b46436', '#e0cda6'
    stem = smooth([(380, 540), (360, 660), (290, 800), (300, 920), (400, 964), (600, 964), (700, 920), (710, 800), (640, 660), (620, 540)], True)
    with relief(p, 260, 0.5, 0.4):
        p.path(stem, pale)
    with p.group(clip=stem):
        for k in range(-7, 8):
            p.line(f'M{500+k*22} 600Q{500+k*30} 760 {500+k*38} 960', dk(pale, 0.35), 6, 0.4)
        soft(p, oval(520, 610, 190, 70), '#5a3a2c', 0.55, 24)
    p.path('M90 540Q500 740 910 540Q760 690 500 696Q240 690 90 540Z', dk(pale, 0.16))
    cap = smooth([(500, 36), (700, 80), (860, 220), (940, 420), (930, 560), (800, 620), (500, 646), (200, 620), (70, 560), (60, 420), (140, 220), (300, 80)], True)
    with relief(p, 400, 0.5, 0.35):
        p.path(cap, glowing(p, c))
    p.texture(cap, 'rough', 0.16)
    with relief(p, 30, 0.35, 0.3):
        p.path(smooth([(790, 380), (850, 350), (890, 400), (870, 460), (810, 470), (770, 430)], True), lt(pale, 0.2))
    soft(p, ribbon([(150, 400, 8), (200, 250, 60), (330, 140, 8)]), '#ffe8c8', 0.4, 10)
    soft(p, ribbon([(390, 380, 10), (520, 330, 130), (650, 240, 10)]), SHADE, 0.4, 10)
    green_leaf(p, [(350, 370, 10), (470, 310, 150), (590, 220, 120), (680, 130, 6)], '#c98a3c')


@painted
def chestnut(p):
    """just out of its prickles"""
    c = '#96382a'
    with relief(p, 60, 0.5, 0.4):
        p.path(poly([(500 + math.cos(a) * 430, 620 + math.sin(a) * 270) for a in (k * math.pi / 17 for k in range(18))]), '#84924c')
        for k in range(90):
            a, q = p.r.uniform(0, math.pi), p.r.uniform(0.76, 1)
            u, v = math.cos(a), math.sin(a)
            x, y = 500 + u * 420 * q, 620 + v * 260 * q
            p.path(poly(((x - v * 13, y + u * 13), (x + u * 66, y + v * 66), (x + v * 13, y - u * 13))), ('#8f9c50', '#b3b870', '#6c7c42')[k % 3])
    d = smooth([(500, 70), (560, 170), (740, 220), (880, 350), (930, 520), (880, 690), (720, 800), (500, 826), (280, 800), (120, 690), (70, 520), (120, 350), (260, 220), (440, 170)], True)
    with relief(p, 380, 0.5, 0.35):
        p.path(d, glowing(p, c, '#2a1420'))
    with p.group(clip=d):
        for k in range(-4, 5):
            p.path(ribbon([(500 + k * 24, 190, 3), (500 + k * 92, 420, 20), (500 + k * 84, 780, 3)]), dk(c, 0.5), 'opacity=".4"')
        soft(p, oval(500, 850, 330, 96), '#c79a68', 0.95, 4)
    with relief(p, 30, 0.4, 0.4):
        p.path(smooth([(500, 66), (540, 150), (590, 196), (500, 214), (410, 196), (460, 150)], True), '#dcb888')
    soft(p, ribbon([(160, 500, 8), (210, 360, 66), (330, 270, 8)]), '#ffdfc0', 0.5, 10)


@painted
def blueberries(p):
    """with bloom on them, except where fingers were"""
    for x, y, r, turn, c in ((330, 270, 226, -0.9, '#4052aa'), (706, 430, 248, -0.5, '#4c60ba'), (338, 690, 262, -0.7, '#556ac2')):
        d = oval(x, y, r, r)
        with relief(p, r * 1.6, 0.5, 0.3):
            p.path(d, glowing(p, c, '#2a1e46'))
        with p.group(clip=d):
            soft(p, oval(x - r * 0.2, y - r * 0.1, r * 0.7, r * 0.6), '#b4c0d6', 0.4, 24)
            for k in range(4):
                p.line(oval(x + r * 0.4, y + r * 0.5, r * 0.08 * (k + 0.4), r * 0.1 * (k + 0.4)), dk(c, 0.4), 8, 0.4)
        u, v = x + math.cos(turn) * r * 0.3, y + math.sin(turn) * r * 0.42
        with relief(p, 34, 0.5, 0.4):
            p.path(poly([(u + math.cos(a) * q, v + math.sin(a) * q * 0.8) for a, q in ((k * math.pi / 5 + turn, r * (0.46, 0.26)[k % 2]) for k in range(10))]), mix(c, '#c3cde4', 0.5))
        p.path(oval(u, v, r * 0.2, r * 0.16), dk(c, 0.6))
    green_leaf(p, [(500, 180, 10), (620, 130, 120), (740, 110, 110), (850, 60, 6)])


@painted
def kiwi_fruit(p):
    """the sticker shows where it comes from"""
    c, green = '#94704a', '#96ab48'
    d = smooth([(360, 50), (600, 40), (800, 150), (930, 360), (950, 580), (850, 800), (660, 930), (440, 940), (210, 830), (70, 640), (40, 420), (130, 200)], True)
    with relief(p, 300, 0.55, 0.35):
        p.path(d, c)
        for k in range(200):
            a, q = p.r.uniform(-0.9, 2.6), p.r.uniform(0.84, 0.99)
            x, y = 496 + math.cos(a) * 448 * q, 494 + math.sin(a) * 444 * q
            p.line(f'M{x:.0f} {y:.0f}l{math.cos(a)*20+8:.0f} {math.sin(a)*20+8:.0f}', (dk(c, 0.2), lt(c, 0.35))[k % 2], 6, 0.7)
    _sticker(p)
    with p.group(tf='translate(440,440) rotate(-40)'):
        with relief(p, 40, 0.35, 0.4):
            p.path(oval(0, 0, 430, 356), '#c9bd72')
        flesh = oval(0, 0, 410, 336)
        p.path(flesh, p.rad((0, '#cdd07c'), (0.45, '#a9bb55'), (0.85, green), (1, dk(green, 0.16))))
        for k in range(34):
            a = k * math.pi / 17
            p.path(ribbon([(math.cos(a) * 170, math.sin(a) * 130, 3), (math.cos(a) * 290, math.sin(a) * 230, 19), (math.cos(a) * 396, math.sin(a) * 322, 4)]), '#cbd386', 'opacity=".6"')
            q = (0.54, 0.62, 0.5)[k % 3]
            p.path(oval(0, 0, 22, 13), '#3c3230', f'transform="translate({math.cos(a)*400*q:.0f},{math.sin(a)*326*q:.0f}) rotate({math.degrees(a):.0f})"')
        with relief(p, 40, 0.25, 0.4):
            p.path(smooth([(math.cos(k * math.pi / 6) * (150, 124)[k % 2], math.sin(k * math.pi / 6) * (104, 84)[k % 2]) for k in range(12)], True), '#ece3b4')


def _sticker(p):
    with p.group(tf='translate(800,760) rotate(-44)'):
        with relief(p, 20, 0.3, 0.4):
            p.path(oval(0, 0, 110, 74), '#c1503f')
        p.line(oval(0, 0, 92, 56), CREAM, 7)
        p.path(smooth([(-46, 6), (-14, -30), (26, -18), (40, 10), (10, 30), (-26, 28)], True), CREAM)
        p.line('M-40 0L-72 18M-4 28V44M14 26V44', CREAM, 8)


@painted
def peanuts(p):
    """cracked; one is still at home"""
    c, tf = '#e0a040', 'translate(500,500) rotate(-45) scale(.97,1.12)'
    d = smooth([(-560, 0), (-520, -170), (-360, -236), (-180, -200), (-20, -136), (150, -190), (340, -236), (520, -170), (570, 10), (510, 180), (340, 240), (150, 190), (-20, 146), (-180, 206), (-360, 240), (-520, 176)], True)
    with lying(p, 330, tf, 0.5, 0.4):
        p.path(d, c)
    with p.group(tf=tf), p.group(clip=d):
        for k in range(-4, 5):
            p.line(f'M-560 {k*46}Q-350 {k*66} -20 {k*34}Q340 {k*68} 580 {k*40}', dk(c, 0.45), 9, 0.45)
            p.line(f'M-560 {k*46+9}Q-350 {k*66+9} -20 {k*34+9}Q340 {k*68+9} 580 {k*40+9}', lt(c, 0.5), 6, 0.4)
        for k in range(-12, 13):
            p.line(f'M{k*46} -240Q{k*46+20} 0 {k*46} 240', dk(c, 0.4), 6, 0.22)
        hole = smooth([(180, -90), (250, -140), (330, -110), (420, -130), (470, -30), (430, 50), (450, 110), (340, 120), (260, 90), (200, 110), (150, 20)], True)
        p.line(hole, lt(c, 0.5), 22)
        p.path(hole, '#6d452f')
    with lying(p, 150, tf, 0.5, 0.4):
        p.path(oval(316, 6, 122, 88), '#b0603c')


@painted
def mate(p):
    """tea in a gourd, with a straw of silver"""
    c, silver = '#8a5a42', '#bdbfb8'
    with relief(p, 46, 0.55, 0.6):
        p.path(ribbon([(560, 420, 44), (680, 250, 42), (760, 120, 42), (800, 70, 46), (886, 36, 50)]), silver)
        p.path(oval(706, 214, 36, 36), BRASS)
    d = smooth([(330, 330), (610, 330), (640, 420), (760, 560), (796, 720), (730, 880), (600, 958), (480, 968), (350, 958), (220, 880), (176, 720), (210, 560), (310, 420)], True)
    with relief(p, 330, 0.55, 0.4):
        p.path(d, glowing(p, c))
    with p.group(clip=d):
        for y, bend in ((600, 70), (830, 90)):
            p.line(f'M150 {y}Q480 {y+bend} 820 {y}', '#dcb888', 13, 0.85)
        for k in range(7):
            x, y = 216 + k * 90, 722 + 36 * math.sin((k + 0.5) * math.pi / 7)
            for turn in range(4):
                p.path(leaf(x, y, 62, turn * math.pi / 2 + math.pi / 4, 0.4), '#dcb888')
    with relief(p, 70, 0.55, 0.55):
        p.path('M296 306Q300 420 470 430Q640 420 644 306Q640 380 470 380Q300 380 296 306Z' + oval(470, 306, 176, 66), silver)
    herb = oval(470, 304, 140, 46)
    p.path(herb, '#77833f')
    with p.group(clip=herb):
        for _ in range(60):
            x, y = p.r.uniform(330, 610), p.r.uniform(262, 350)
            p.line(f'M{x:.0f} {y:.0f}l{p.r.randint(-16, 16)} 8', p.r.choice(('#a3ad5c', '#58662f', '#8e9a4a')), 8)
    with relief(p, 46, 0.55, 0.6):
        p.path(ribbon([(556, 316, 40), (640, 290, 42), (690, 230, 42)]), silver)
