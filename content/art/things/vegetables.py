"""What grows in beds, in fields and in the wood's shade."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from things import painted
from things.materials import CREAM, ball, glowing
from things.nature import LEAF, bitten, frond, green_leaf, meridian, speckles


@painted
def tomato(p):
    """ripened on the window sill; its shoulders are still green"""
    c = '#cf4234'
    d = smooth([(500, 260), (620, 214), (760, 236), (910, 350), (960, 540), (900, 750), (740, 890), (500, 924), (260, 890), (100, 750), (40, 540), (90, 350), (240, 236), (380, 214)], True)
    with relief(p, 440, 0.5, 0.3):
        p.path(d, glowing(p, c))
    with p.group(clip=d):
        soft(p, oval(500, 270, 320, 90), '#c0a04e', 0.75, 24)
        for k, x in ((-0.6, 250), (0.16, 560), (0.72, 800)):  # its folds end half way down
            p.path(ribbon([(500 + (x - 500) * 0.3, 250, 10), (500 + (x - 500) * 0.8, 330, 44), (x, 480, 26), (x + k * 30, 620, 2)]), '#5a1c24', 'filter="url(#b10)" opacity=".42"')
        soft(p, oval(510, 300, 120, 44), '#5a3020', 0.6, 10)
    soft(p, ribbon([(120, 590, 8), (150, 440, 56), (240, 330, 8)]), '#ffe6d0', 0.5, 10)
    with relief(p, 50, 0.5, 0.4):
        for a, long in ((-3.0, 300), (-0.12, 300), (0.5, 300), (2.6, 310), (1.25, 230), (1.95, 210)):
            x, y = math.cos(a) * long, math.sin(a) * long * 0.66
            p.path(ribbon([(500, 270, 56), (500 + x * 0.5, 258 + y * 0.6, 62), (500 + x * 0.86, 270 + y, 26), (500 + x, 250 + y, 2)]), LEAF)
        bar(p, [(500, 270, 56), (510, 160, 42), (580, 70, 56)], dk(LEAF, 0.06))


def _slice(p, tf, rx, ry, skin, flesh):
    with p.group(tf=tf):
        p.path(oval(14, 26, rx, ry), dk(skin, 0.35))
    with relief(p, 40, 0.4, 0.4), p.group(tf=tf):
        p.path(oval(0, 0, rx, ry), skin)
        p.path(oval(0, 0, rx * 0.9, ry * 0.9), flesh)
    with p.group(tf=tf):
        p.path(oval(0, 0, rx * 0.62, ry * 0.62), lt(flesh, 0.3))
        for k in range(9):
            a = k * 0.698
            p.path(leaf(math.cos(a) * rx * 0.22, math.sin(a) * ry * 0.22, rx * 0.34, math.atan2(math.sin(a) * ry, math.cos(a) * rx), 0.34), '#f2efcc')
            u, v = math.cos(a + 0.35) * rx, math.sin(a + 0.35) * ry
            p.line(f'M{u*.16:.0f} {v*.16:.0f}L{u*.6:.0f} {v*.6:.0f}', dk(flesh, 0.25), 6, 0.5)


@painted
def cucumber(p):
    """cut for a salad; one slice has been tried"""
    skin, flesh = '#4f7a3c', '#d3dda0'
    body = [(430, 470, 320), (560, 360, 336), (740, 220, 290), (880, 130, 170), (920, 110, 90)]
    with relief(p, 280, 0.5, 0.4):
        p.path(limb(body), skin)
    with p.group(clip=limb(body)):
        for k in (-0.4, -0.2, 0, 0.2, 0.4):
            p.path(ribbon([(x + w * k * 0.7, y + w * k * 0.8, 4 + w * 0.05) for x, y, w in body]), lt(skin, 0.5), 'opacity=".45" filter="url(#b2)"')
        for _ in range(26):
            x, y = p.r.uniform(450, 950), p.r.uniform(80, 560)
            ball(p, x, y, 8, lt(skin, 0.2))
    for x, y, rx, ry, turn in ((430, 470, 146, 176, 40), (180, 700, 160, 120, -14), (194, 624, 158, 118, -4), (430, 716, 170, 142, 24)):
        _slice(p, f'translate({x},{y}) rotate({turn})', rx, ry, skin, flesh)
    with bitten(p, (800, 720, 64), (846, 806, 58)):
        _slice(p, 'translate(660,800) rotate(10)', 172, 158, skin, flesh)


@painted
def pickle(p):
    """a gherkin, and the dill it lay in"""
    c = '#78904c'
    body = [(170, 800, 190), (330, 700, 250), (520, 560, 270), (690, 380, 250), (810, 220, 180)]
    for k in range(9):
        t = 0.15 + k * 0.1
        x, y = 420 + t * 500, 930 - t * 330
        for side in (-1, 1):
            p.line(f'M{x:.0f} {y:.0f}q{20+side*30} {-side*50-10} {50+side*40} {-side*90+10}', dk(LEAF, 0.1), 13)
    p.line('M380 950Q620 850 940 580', dk(LEAF, 0.2), 18)
    with relief(p, 250, 0.5, 0.4):
        bar(p, body, c)
    d = limb(body) + oval(170, 800, 95, 95)
    with p.group(clip=d):
        for k in (-0.34, -0.12, 0.12, 0.34):
            p.path(ribbon([(x + w * k, y + w * k, 20) for x, y, w in body]), lt(c, 0.4), 'filter="url(#b10)" opacity=".4"')
        for k in range(24):
            t, q = (k + 0.5) / 24, (-0.32, 0.1, 0.32, -0.1)[k % 4]
            x, y = 180 + t * 620 + q * 210, 790 - t * 560 + q * 210 + 90 * math.sin(t * 3.14)
            p.path(oval(x + 6, y + 8, 19, 18), dk(c, 0.5), 'opacity=".6"')
            p.path(oval(x, y, 16, 15), lt(c, 0.34))


@painted
def bell_pepper(p):
    """not quite ripe: one cheek is turning red"""
    c = '#62a22e'
    with p.group(tf='translate(70,0) scale(.86,1)'):
        d = smooth([(500, 236), (600, 206), (760, 214), (890, 310), (910, 480), (860, 700), (790, 880), (680, 910), (600, 880), (500, 944), (400, 880), (320, 906), (210, 880), (140, 700), (90, 480), (110, 310), (240, 214), (400, 206)], True)
        with relief(p, 330, 0.5, 0.35):
            p.path(d, p.lin((0, lt(c, 0.12)), (1, dk(c, 0.1))))
            with p.group(clip=d):
                soft(p, oval(850, 560, 130, 270), '#c0603a', 0.9, 60)
        with p.group(clip=d):
            for side in (-1, 1):  # between its lobes
                pts = [(500 + side * x, y) for x, y in ((60, 230), (170, 330), (180, 560), (130, 800), (104, 930))]
                soft(p, ribbon([(x + 40, y, w) for (x, y), w in zip(pts, (4, 50, 50, 50, 60))]), lt(c, 0.5), 0.3, 10)
                soft(p, ribbon([(x, y, w) for (x, y), w in zip(pts, (4, 34, 30, 34, 70))]), dk(c, 0.6), 0.6, 10)
            for x in (210, 430):
                soft(p, ribbon([(x - 14, 610, 6), (x - 30, 440, 50), (x + 14, 310, 6)]), '#e8eccc', 0.42, 10)
        soft(p, oval(500, 262, 150, 40), dk(c, 0.6), 0.7, 10)
        with relief(p, 60):
            p.path(smooth([(400, 250), (450, 210), (550, 210), (610, 250), (560, 290), (500, 272), (440, 292)], True), '#98a55c')
            bar(p, [(506, 250, 96), (500, 150, 72), (420, 60, 92)], '#98a55c')


@painted
def hot_pepper(p):
    """not for beginners"""
    c, green = '#c93a2c', '#6f8f42'
    body = [(806, 330, 230), (814, 430, 310), (758, 600, 340), (630, 744, 310), (450, 826, 240), (270, 816, 160), (120, 724, 84), (40, 630, 24)]
    with relief(p, 230, 0.55, 0.4):
        bar(p, body, p.lin((0, lt(c, 0.1)), (0.5, c), (1, '#d9602c'), to=(-1, 0.4)))
    with p.group(clip=limb(body)):
        for k, tone, w in ((0.26, dk(c, 0.5), 30), (-0.04, dk(c, 0.4), 16)):
            soft(p, ribbon([(x + wd * k, y + wd * k * 0.7, 3 + w * (0 < i < 6)) for i, (x, y, wd) in enumerate(body)]), tone, 0.45)
        soft(p, ribbon([(720, 400, 6), (716, 520, 44), (640, 640, 44), (520, 720, 8)]), '#ffe0c4', 0.6, 10)
        soft(p, ribbon([(420, 776, 4), (300, 770, 20), (210, 720, 4)]), '#ffe0c4', 0.5, 4)
    with relief(p, 70, 0.5, 0.45):
        p.path(smooth([(660, 270), (720, 190), (810, 170), (900, 210), (950, 300), (930, 370), (880, 330), (840, 400), (780, 330), (720, 380), (710, 310)], True), green)
        p.path(ribbon([(810, 230, 80), (850, 160, 56), (920, 110, 50), (900, 50, 56), (830, 40, 66)]), lt(green, 0.08))
    p.path(oval(828, 40, 17, 34), lt(green, 0.5))


@painted
def eggplant(p):
    """with a scar from the wind"""
    c, green = '#81429a', '#6f9438'
    with relief(p, 330, 0.55, 0.3):
        p.path(ribbon([(200, 200, 200), (290, 340, 240), (450, 540, 320), (620, 680, 400), (740, 730, 430)]) + oval(760, 730, 216, 216), c)
    soft(p, ribbon([(250, 420, 8), (370, 590, 60), (540, 760, 70), (640, 830, 8)]), '#c9a8c8', 0.45, 24)
    for k in range(4):
        p.path(ribbon([(600 + k * 26, 470 + k * 26, 2), (660 + k * 16, 540 + k * 20, 12), (700 + k * 12, 610 + k * 14, 2)]), '#c3a58e', 'opacity=".55"')
    with relief(p, 80, 0.5, 0.45):
        for u, v in ((430, 190), (430, 330), (330, 430), (190, 430), (280, 170)):
            p.path(ribbon([(170, 190, 120), ((170 + u) / 2, (190 + v) / 2, 120), (u, v, 4)]), green)
        bar(p, [(180, 190, 110), (120, 130, 70), (76, 60, 84)], green)


@painted
def leafy_green(p):
    """others have been at it before"""
    c = '#8ab53a'
    for x, a, long, wide, tone in ((430, -1.92, 740, 0.5, dk(c, 0.24)), (470, -1.08, 770, 0.5, dk(c, 0.2)), (430, -1.72, 870, 0.54, dk(c, 0.08)), (450, -1.34, 880, 0.54, c), (420, -1.5, 660, 0.62, lt(c, 0.2))):
        with p.group(tf=f'translate({x},900) rotate({math.degrees(a):.0f})'):
            edge = [(-20, -34)]
            for k in range(-15, 16):
                a, frill = k * 0.172, 1.04 if k % 2 else 0.95
                edge.append((long * (0.57 + 0.43 * math.cos(a) * frill), long * wide * 0.56 * math.sin(a) * frill))
            edge.append((-20, 34))
            d = smooth(edge, True)
            with relief(p, 120, 0.5, 0.4):
                p.path(d, tone)
            rib = '#dfe2b8'
            with p.group(clip=d):
                for t, side in ((t, side) for t in (0.2, 0.34, 0.48, 0.62, 0.76) for side in (-1, 1)):
                    u = long * t
                    p.path(ribbon([(u, 0, 20 * (1 - t * 0.6)), (u + long * 0.09, side * long * wide * 0.22, 12), (u + long * 0.2, side * long * wide * 0.4, 2)], 4), rib, 'opacity=".75"')
            p.path(ribbon([(-20, 0, 110), (long * 0.3, 0, 54), (long * 0.9, 0, 4)]), p.lin((0, lt(rib, 0.4)), (1, dk(rib, 0.16))))
    for x, y, q in ((650, 330, 40), (690, 420, 28)):
        p.path(smooth([(x - q, y), (x, y - q * 0.8), (x + q, y - q * 0.2), (x + q * 0.5, y + q), (x - q * 0.5, y + q * 0.8)], True), p.lin((0, dk(c, 0.66)), (1, dk(c, 0.36))))


@painted
def broccoli(p):
    """the market's rubber band is still around it"""
    green, stalk = '#587f4c', '#9fae6c'
    with relief(p, 130, 0.5, 0.4):
        for pts in ([(330, 940, 200), (400, 700, 170), (430, 480, 130)], [(420, 760, 130), (590, 640, 100), (720, 560, 90)], [(380, 740, 120), (270, 600, 100), (210, 480, 90)]):
            p.path(ribbon(pts), stalk)
    for x, y, r in ((770, 520, 190), (180, 400, 170), (660, 270, 210), (380, 210, 210), (480, 430, 180)):
        soft(p, oval(x, y + 24, r * 0.9, r * 0.8), '#24382c', 0.35, 10)
        with relief(p, r * 1.6, 0.5, 0.35):
            p.path(smooth([(x + math.cos(k * 0.483) * r * (1 + 0.07 * (-1) ** k), y + math.sin(k * 0.483) * r * 0.86 * (1 + 0.07 * (-1) ** k)) for k in range(13)], True), green)
            for k in range(44):  # buds
                q = math.sqrt((k + 0.5) / 44) * 0.92
                u, v, s = x + math.cos(k * 2.4) * r * q, y + math.sin(k * 2.4) * r * q * 0.86, r * 0.13
                p.path(oval(u + 4, v + 6, s, s), dk(green, 0.36))
                p.path(oval(u, v, s * 0.86, s * 0.84), mix(green, '#a2b86a', 0.1 + 0.4 * p.r.random()))
    with relief(p, 40, 0.5, 0.5):
        p.path(ribbon([(246, 812, 46), (350, 850, 48), (462, 826, 46)]), '#6a8fb0')


@painted
def carrot(p):
    """a stone was in its way: it has two legs"""
    c = '#e67f28'
    with relief(p, 60, 0.5, 0.4):
        for x, y, u, v in ((630, 90, 0, -30), (920, 360, 20, 30), (750, 50, -10, -20), (940, 230, 30, 10), (870, 110, 0, 0)):
            frond(p, [(620, 380, 40), ((620 + x) / 2 + u, (380 + y) / 2 + v, 26), (x, y, 8)], '#589430')
    root = [(676, 330, 60), (656, 352, 170), (620, 386, 232), (550, 446, 254), (420, 560, 220), (290, 670, 158), (150, 776, 90), (20, 866, 14)]
    other = [(410, 600, 150), (350, 730, 110), (366, 840, 58), (430, 930, 8)]
    with relief(p, 170, 0.5, 0.4):
        p.path(ribbon(other), mix(c, '#8a4a30', 0.14))
        p.path(ribbon(root), p.lin((0, lt(c, 0.16)), (1, c)))
    line = curve(root, 12)
    with p.group(clip=ribbon(root)):
        soft(p, oval(676, 330, 76, 76), '#7a5c34', 0.6, 24)
        for k in range(7, 66, 4):
            x, y, w = line[k]
            a, b = p.r.choice(((-0.6, 0.05), (-0.1, 0.6), (0.1, 0.6), (-0.6, -0.2)))
            at = lambda t: (x + t * w * 0.66 + (0.25 - t * t) * 26, y + t * w * 0.76 - (0.25 - t * t) * 26)
            ring = ribbon([(*at(a), 1), (*at((a + b) / 2), 11), (*at(b), 1)], 4)
            p.path(ring, dk(c, 0.5), 'opacity=".5"')
            p.path(ring, lt(c, 0.6), 'opacity=".4" transform="translate(-7,9)"')


@painted
def root_vegetable(p):
    """a beet; its rings tell how often the moon has changed"""
    c, flesh = '#9a3a54', '#a43c5c'
    with relief(p, 60, 0.5, 0.4):
        for pts in ([(560, 440, 46), (660, 300, 50), (740, 120, 4)], [(580, 440, 46), (740, 340, 50), (880, 280, 10)]):
            p.path(ribbon(pts), '#b05068')
    for (x, y), (u, v), w in (((660, 310), (740, 20), 220), ((740, 350), (990, 250), 200)):
        green_leaf(p, [(x, y, 10), (x + (u - x) * 0.35, y + (v - y) * 0.35, w), (x + (u - x) * 0.7, y + (v - y) * 0.7, w * 0.86), (u, v, 6)])
        p.line(f'M{x} {y}L{x+(u-x)*.8:.0f} {y+(v-y)*.8:.0f}', '#b05068', 17)
    d = smooth([(580, 380), (720, 460), (770, 630), (700, 800), (540, 890), (380, 880), (260, 890), (130, 950), (30, 940), (130, 870), (190, 760), (210, 590), (310, 430), (450, 370)], True)
    with relief(p, 360, 0.5, 0.35):
        p.path(d, glowing(p, c, '#30182c'))
    cut = lambda q: smooth([(520 + math.cos(k * 0.628) * 205 * q + math.sin(k * 0.628) * 40 * q, 650 + math.sin(k * 0.628) * 190 * q) for k in range(10)], True)
    with relief(p, 40, 0.4, 0.5):
        p.path(cut(1), flesh)
    for q in (0.82, 0.6, 0.38, 0.16):
        p.line(cut(q), '#dc98a4', 17, 0.6)


@painted
def potato(p):
    """was kept too long: it wants to grow"""
    c, sprout = '#c69d6c', '#d6c2a8'
    d = smooth([(90, 640), (130, 460), (290, 330), (450, 210), (640, 110), (820, 130), (930, 270), (910, 450), (790, 600), (650, 720), (500, 850), (310, 910), (150, 830)], True)
    with relief(p, 40, 0.5, 0.45):
        for pts in ([(690, 150, 46), (680, 90, 44), (710, 40, 54)], [(660, 150, 36), (610, 90, 36), (570, 80, 44)], [(730, 150, 36), (790, 100, 34), (820, 70, 42)]):
            bar(p, pts, sprout)
            p.path(oval(*pts[-1][:2], 29, 29), '#96789c')
    with relief(p, 400, 0.5, 0.35):
        p.path(d, glowing(p, c, '#4a2a28'))
    speckles(p, d, (90, 110, 930, 910), 90, 9, (dk(c, 0.5), lt(c, 0.4)), 0.35)
    with p.group(clip=d):
        for x, y, r in ((260, 760, 110), (820, 400, 90), (560, 780, 70), (360, 400, 50)):  # earth
            soft(p, smooth([(x + math.cos(a) * r * p.r.uniform(0.6, 1.3), y + math.sin(a) * r * p.r.uniform(0.4, 0.8)) for a in range(6)], True), '#6a4a38', 0.42, 4)
    for x, y, a in ((320, 560, -30), (540, 420, -40), (460, 680, -20), (720, 300, -40), (690, 560, -50), (220, 680, -10)):
        u, v = math.cos(math.radians(a)) * 44, math.sin(math.radians(a)) * 44
        p.path(ribbon([(x - u, y - v, 2), (x + v * 0.3, y - u * 0.3 + 12, 18), (x + u, y + v, 2)]), dk(c, 0.62), 'filter="url(#b2)" opacity=".8"')
        p.path(ribbon([(x - u, y - v + 12, 2), (x + v * 0.3, y - u * 0.3 + 28, 14), (x + u, y + v + 12, 2)]), lt(c, 0.5), 'filter="url(#b2)" opacity=".7"')


def papery(p, d, c, x, top, foot, r, n, dark):
    """dry skin over a bulb, with its veins"""
    with relief(p, r, 0.5, 0.35):
        p.path(d, glowing(p, c, dark))
    with p.group(clip=d):
        for k in range(n):
            q = math.sin((-1 + 2 * (k + 0.5) / n) * 1.5)
            p.path(meridian(q, x, top, foot, r, 9 * (1.3 - abs(q))), dk(c, 0.45), 'opacity=".5"')
            p.path(meridian(q - 0.03, x, top, foot, r, 12 * (1.2 - abs(q))), lt(c, 0.6), 'opacity=".3"')


def rootlets(p, x, y, c, n=9):
    for k in range(n):
        u = (k - (n - 1) / 2) * 17
        p.path(ribbon([(x + u * 0.5, y - 14, 9), (x + u, y + 20, 8), (x + u * 1.6 + p.r.uniform(-12, 12), y + p.r.uniform(44, 66), 3)]), c)


@painted
def onion(p):
    """a piece of its skin has come off"""
    c = '#dca766'
    rootlets(p, 500, 905, '#a5835c')
    d = smooth([(520, 40), (560, 180), (640, 290), (800, 400), (900, 580), (850, 770), (680, 890), (500, 916), (320, 890), (150, 770), (100, 580), (200, 400), (360, 290), (430, 180), (440, 70)], True)
    papery(p, d, c, 500, 170, 930, 420, 13, '#6a3020')
    bare = smooth([(560, 330), (700, 420), (770, 560), (740, 720), (650, 810), (610, 690), (640, 600), (580, 500), (600, 420)], True)
    with p.group(clip=d):
        soft(p, bare, '#5a2c20', 0.5, 10)
        p.path(bare, p.lin((0, '#f3e4c4'), (1, '#c9ba86'), to=(1, 0.4)))
        with p.group(clip=bare):
            for k in (0.2, 0.36, 0.5, 0.64):
                p.path(meridian(k, 500, 170, 930, 420, 9), '#8a8a54', 'opacity=".45"')
    with relief(p, 40, 0.45, 0.5):  # it curls up
        p.path(smooth([(650, 810), (740, 720), (770, 560), (850, 640), (846, 760), (770, 850), (700, 880)], True), lt(c, 0.3))
    for pts in ([(470, 250, 20), (450, 150, 22), (400, 50, 4)], [(520, 250, 26), (536, 140, 20), (590, 40, 3)]):
        p.path(ribbon(pts), dk(c, 0.25))


@painted
def garlic(p):
    """one clove has been taken out, and forgotten"""
    c, mauve = '#e6dace', '#a07c90'
    rootlets(p, 440, 880, '#a08a70', 7)
    d = smooth([(430, 20), (490, 30), (500, 200), (560, 320), (740, 460), (800, 640), (730, 810), (580, 880), (440, 896), (290, 880), (140, 810), (70, 640), (130, 460), (320, 320), (410, 200)], True)
    with relief(p, 330, 0.5, 0.35, '#4a3048'):
        p.path(d, c)
    with p.group(clip=d):
        for k in (-0.72, -0.24, 0.3, 0.76):  # between the cloves
            p.path(meridian(k, 440, 250, 900, 370, 46), mauve, 'filter="url(#b10)" opacity=".7"')
            p.path(meridian(k, 440, 250, 900, 370, 12), dk(mauve, 0.35), 'filter="url(#b2)" opacity=".7"')
        for k in (-0.94, -0.56, -0.42, -0.08, 0.08, 0.48, 0.6, 0.93):
            p.path(meridian(k, 440, 120, 880, 370, 13), mauve, 'opacity=".5"')
        p.path(ribbon([(480, 30, 12), (486, 200, 20), (540, 340, 2)]), dk(mauve, 0.2), 'filter="url(#b4)" opacity=".6"')
    with p.group(tf='translate(760,850) rotate(64)'):
        soft(p, oval(14, 10, 90, 150), '#3a2430', 0.35, 10)
        with relief(p, 130, 0.5, 0.45, '#4a3048'):
            p.path(smooth([(-10, -180), (70, -60), (84, 50), (40, 120), (-40, 120), (-84, 40), (-60, -70)], True), mix(c, mauve, 0.3))
        for k in (-0.5, 0, 0.5):
            p.path(meridian(k, 0, -170, 120, 80, 12), mauve, 'opacity=".6"')


@painted
def ginger_root(p):
    """wants to become a plant again"""
    c = '#cfa06a'
    parts = (
        [(190, 850, 190), (350, 700, 270), (520, 510, 350), (650, 320, 320), (710, 190, 270)],
        [(460, 540, 240), (310, 420, 240), (220, 290, 210)],
        [(580, 640, 240), (740, 730, 230), (860, 740, 200)],
        [(700, 420, 180), (870, 420, 170)],
    )
    with relief(p, 190, 0.5, 0.4):
        for points in parts:
            bar(p, points, c)
    for points in parts:
        line = curve(points, 4)[2:]
        for (x, y, w), (u, v, _) in zip(line[::2], line[1::2]):
            far = math.hypot(u - x, v - y)
            s, t = -(v - y) / far * w * 0.46, (u - x) / far * w * 0.46
            bend = (u - x) / far * w * 0.2, (v - y) / far * w * 0.2
            p.line(f'M{x+s:.0f} {y+t:.0f}Q{x+bend[0]:.0f} {y+bend[1]:.0f} {x-s:.0f} {y-t:.0f}', dk(c, 0.45), 12, 0.5)
    with relief(p, 50, 0.4, 0.4):
        p.path(oval(0, 0, 70, 100), '#ecd27c', 'transform="translate(160,866) rotate(46)"')
    p.line(oval(0, 0, 46, 72), '#c9a04e', 9, 0.7, 'transform="translate(160,866) rotate(46)"')
    for x, y, turn in ((690, 90, -1.9), (720, 90, -0.9), (200, 220, -1.9)):
        with relief(p, 40, 0.5, 0.4):
            p.path(leaf(x, y + 30, 120, turn, 0.3), '#8aa650')


@painted
def jack_o_lantern(p):
    """has one tooth, and is proud of it"""
    c = '#d98636'
    d = smooth([(500, 250), (620, 210), (780, 230), (920, 360), (965, 560), (910, 780), (760, 910), (500, 935), (240, 910), (90, 780), (35, 560), (80, 360), (220, 230), (380, 210)], True)
    with relief(p, 430, 0.5, 0.3):
        p.path(d, glowing(p, c))
        with p.group(clip=d):
            for k in (-0.82, -0.46, 0.02, 0.5, 0.84):
                p.path(meridian(k, 500, 230, 930, 465, 40), '#7a3420', 'filter="url(#b10)" opacity=".6"')
                p.path(meridian(k - 0.12, 500, 240, 920, 465, 40), '#f2b878', 'filter="url(#b10)" opacity=".4"')
    with relief(p, 70, 0.5, 0.45):
        bar(p, [(500, 260, 120), (490, 170, 72), (540, 80, 84)], '#7d8656')
    holes = ('M190 520Q290 340 400 520Q300 570 190 520Z', 'M600 520Q710 340 810 520Q700 570 600 520Z', 'M450 620L504 540L556 620Z',
             'M170 640Q330 720 440 712V770H540V716Q680 716 830 640Q800 840 500 862Q200 840 170 640Z')  # fmt: skip
    for hole in holes:
        p.path(hole, lt(c, 0.45), 'stroke="#8a4526" stroke-width="26" stroke-linejoin="round"')
        p.path(hole, p.lin((0, '#e29a3c'), (0.5, '#f3c560'), (1, '#fae6a4')))


@painted
def ear_of_corn(p):
    """a mouse began at its tip"""
    c, husk = '#f0b42c', '#74993c'
    with p.group(tf='translate(500,500) rotate(-43) scale(.94)'):
        with relief(p, 80, 0.5, 0.4):
            p.path(ribbon([(-500, 0, 60), (-330, -152, 150), (-60, -190, 150), (330, -330, 4)]), dk(husk, 0.1))
        ripe = [p.lin((0, lt(t, 0.4)), (0.6, t), (1, dk(t, 0.2))) for t in (c, c, lt(c, 0.26), mix(c, '#cf8f34', 0.5))]
        cob = smooth([(-480, 0), (-380, -130), (-120, -190), (200, -180), (450, -110), (600, 0), (450, 110), (200, 180), (-120, 190), (-380, 130)], True)
        with relief(p, 260, 0.5, 0.35):
            p.path(cob, dk(c, 0.42))
            with p.group(clip=cob):
                for row in range(-4, 5):
                    for k in range(21):
                        x = -440 + k * 50 + row % 2 * 25
                        y, h = 190 * math.sin(row * 0.37) * (1 - max(0, x / 600) ** 3 * 0.6), 34 * math.cos(row * 0.3) * (1 - max(0, x / 600) ** 3 * 0.5)
                        gone = x > 330 and -3 < row < 1 and x + row * 40 < 500
                        p.path(box(x - 23, y - h, 46, h * 2, 17), '#d8c49a' if gone else p.r.choice(ripe))
        with relief(p, 90, 0.5, 0.45):
            p.path(ribbon([(-520, 10, 90), (-330, 130, 190), (-60, 190, 190), (220, 200, 110), (420, 300, 4)]), husk)
            bar(p, [(-510, 0, 110), (-620, 0, 90)], husk)
        for k in range(6):
            p.line(f'M-490 {k*8-10}C-340 {70+k*26} -80 {120+k*26} {180-k*12} {160+k*16}', lt(husk, 0.5), 7, 0.45)


@painted
def sheaf_of_rice(p):
    """wheat; a cornflower was cut with it"""
    c, blue = '#e2b044', '#5c80c4'
    heads = [(490 + 256 * math.cos(a), 620 + 300 * math.sin(a)) for a in (-2.68, -0.46, -2.28, -0.88, -1.85, -1.3)]
    with relief(p, 40, 0.5, 0.4):
        for k, (x, y) in enumerate(heads):
            p.path(ribbon([(900 - x * 0.8, 960 - k % 3 * 16, 34), (490, 690, 30), ((x + 490) / 2, (y + 580) / 2, 28), (x, y, 20)]), mix(c, '#a8a05a', 0.4 * (k % 2)))
        for x, y in ((360, 940), (620, 950), (490, 970)):
            p.path(ribbon([(x, y, 50), (485, 690, 50), (980 - x, 500, 10)]), dk(c, 0.14))
    for x, y in heads:
        a = math.atan2(y - 640, x - 490)
        with p.group(tf=f'translate({x},{y}) rotate({math.degrees(a):.0f}) scale(1.12)'), relief(p, 50, 0.5, 0.45):
            for k in range(6):
                for side in (-1, 1):
                    p.line(f'M{k*34-70} {side*20}L{k*34+60} {side*(58-k*4)}', lt(c, 0.2), 7)
                    p.path(leaf(k * 36 - 130, side * 4, 108, side * 0.44, 0.36), mix(c, '#c08438', 0.25 * (k % 2)))
            p.path(leaf(80, 0, 100, 0, 0.3), c)
    with relief(p, 50, 0.5, 0.5):
        p.path(ribbon([(390, 690, 60), (480, 716, 66), (580, 690, 60)]), '#b98a44')
        p.path(ribbon([(560, 700, 40), (650, 740, 34), (700, 820, 6)]), '#b98a44')
    with relief(p, 40, 0.5, 0.4):
        p.path(ribbon([(480, 690, 16), (420, 560, 16), (390, 470, 20)]), '#7d8f56')
        for k in range(11):
            u, v = math.cos(k * 0.571), math.sin(k * 0.571)
            p.path(ribbon([(386, 440, 10), (386 + u * 50, 440 + v * 44, 40), (386 + u * 94, 440 + v * 84, 24)], 3), mix(blue, '#8aa0cc', k % 2))
        p.path(oval(386, 440, 32, 30), '#5a5690')


def toadstool(p, x, y, w, tilt):
    """x, y: the middle of its brim"""
    red, flesh = '#d44a2e', '#eadfc8'
    with p.group(tf=f'translate({x},{y}) rotate({tilt}) scale({w/920:.3f})'):
        with relief(p, 190, 0.5, 0.3):
            p.path(smooth([(-100, 0), (100, 0), (104, 200), (150, 350), (120, 430), (0, 450), (-120, 430), (-156, 350), (-110, 200)], True), flesh)
        for k in range(7):
            p.line(f'M{k*24-76} {300+k%3*20}q6 50 {k*4-12} 90', '#a8927a', 9, 0.4)
        soft(p, oval(0, 70, 130, 70), '#5a3c34', 0.5, 10)
        with relief(p, 60, 0.45, 0.4):
            p.path('M-96 70Q0 110 96 70L150 190Q120 170 90 206Q50 176 10 214Q-40 178 -80 206Q-120 172 -156 186Z', lt(flesh, 0.3))
        p.path(oval(0, 0, 440, 92), '#cfb99c')
        for k in range(-12, 13):
            p.line(f'M{k*6} 60Q{k*22} 60 {k*36} {20+70*math.sqrt(1-(k/13)**2):.0f}', '#8a6c58', 8, 0.5)
        cap = smooth([(-458, 20), (-440, -160), (-320, -370), (-130, -480), (60, -490), (270, -410), (420, -220), (460, 10), (400, 46), (220, 4), (0, -10), (-220, 4), (-400, 50)], True)
        with relief(p, 330, 0.5, 0.3):
            p.path(cap, glowing(p, red))
        with p.group(clip=cap), relief(p, 46, 0.5, 0.5):
            for u, v, r in ((-30, -360, 84), (-250, -250, 76), (190, -300, 66), (-90, -140, 92), (150, -120, 78), (-340, -60, 66), (340, -90, 70), (60, -470, 50), (-170, -420, 40), (300, -230, 30), (10, -30, 34), (-220, -20, 30)):
                pts = [(u + math.cos(a * 0.9) * r * p.r.uniform(0.82, 1.1) * (1 - abs(u) / 900), v + math.sin(a * 0.9) * r * p.r.uniform(0.7, 0.95)) for a in range(7)]
                p.path(smooth(pts, True), CREAM)


@painted
def mushroom(p):
    """a fly agaric with its child"""
    toadstool(p, 470, 520, 900, -5)
    toadstool(p, 800, 840, 290, 9)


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
