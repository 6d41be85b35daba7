"""An old lantern maker's workshop on the evening of the feast: the cat has crossed the wet paper. Pictures from back to front."""
from baking.paint import *
from baking.relief import relief
from baking.stage import bake_scene

from desert_kit import jar, pole
from figures.brush import curve, ribbon
from furniture import basket, planks, stud
from lantern_kit import *
from townsfolk import LOOKS, STAND, arm, cat, person, soft_cap, volume

EYE, FLOOR = (1366, 640), 1215
PLASTER, TIMBER, CEDAR, PAPER = '#cfa27c', '#7a4a34', '#a8683e', '#fbf1da'
NIGHT = (0.25, 0.29, 0.58)
WINDOW = 1280, 560, 400
# what shines: x, y, its reach to the side and up, its colour
LAMPS = (
    (1420, 640, 980, 760, '#c8804a'), (2400, 470, 760, 660, '#ffac60'), (330, 520, 620, 560, '#f8ac60'), (960, 1240, 560, 480, '#ffb468'),
    (1420, 1640, 1100, 420, '#b07848'), (2330, 1560, 700, 520, '#f0a058'), (420, 1760, 560, 420, '#c08048'), (2480, 1960, 460, 260, '#a87048'),
)  # fmt: skip
by_lamplight = lamplight(LAMPS, NIGHT)


def across(x, y):
    """a point of the floor, given by where its line meets the lower edge of the picture"""
    return EYE[0] + (x - EYE[0]) * (y - EYE[1]) / (H - EYE[1]), y


# ================================================================ the room
def wall(p):
    d = box(0, 0, W, FLOOR)
    p.path(d, p.lin((0, dk(PLASTER, 0.25)), (0.5, PLASTER), (1, dk(PLASTER, 0.12))))
    p.texture(d, 'plaster', 0.42)
    p.texture(d, 'rough', 0.16)
    for x in (-20, 700, 1880, 2690):
        u = box(x, 0, 62, FLOOR)
        p.shadow(u, 10, 0.5, 14, 4)
        wood(p, u, TIMBER, 'V')
    for y, h in ((150, 46), (1010, 34)):
        for x0, x1 in ((42, 700), (1942, 2690)):
            u = box(x0, y, x1 - x0, h)
            p.shadow(u, 10, 0.45, 4, 14)
            wood(p, u, TIMBER)
    boards(p, box(0, 1044, W, FLOOR - 1044), 0, W, dk(CEDAR, 0.12), 84, y=(1044, FLOOR), vary=0.12)
    wood(p, box(0, 1032, W, 24), TIMBER)
    wood(p, box(0, FLOOR - 34, W, 36), dk(TIMBER, 0.1))


def round_hole(p):
    """the wall around the window"""
    x, y, r = WINDOW
    for grow, c in ((74, lt(PLASTER, 0.2)), (52, TIMBER), (18, CEDAR)):
        ring = oval(x, y, r + grow, r + grow)
        p.shadow(ring, 10, 0.45, 8, 12)
        p.path(ring, p.lin((0, lt(c, 0.35)), (0.5, c), (1, dk(c, 0.35)), to=(0.6, 1)))
        p.texture(ring, 'rough', 0.3)
    for k in range(24):  # pegs
        a = k * math.pi / 12 + 0.13
        stud(p, x + math.cos(a) * (r + 35), y + math.sin(a) * (r + 35), 7, '#c98a4a')


def ceiling(p):
    d = box(-20, -20, W + 40, 104)
    p.shadow(d, 24, 0.6, 0, 26)
    wood(p, d, dk(TIMBER, 0.15))
    for x in (330, 1290, 2290):
        u = box(x, -20, 84, 134, 10)
        p.shadow(u, 10, 0.5, 10, 14)
        wood(p, u, TIMBER, 'V')


def mat(p):
    """of rushes, with a border of blue cloth"""
    at = lambda x, y: '%.1f %.1f' % across(x, y)
    d = f'M{at(470, 1300)}L{at(2140, 1300)}L{at(2290, 1900)}L{at(330, 1900)}Z'
    p.shadow(d, 10, 0.5, 4, 12)
    p.path(d, p.lin((0, '#b8a05c'), (1, '#d8c47c')))
    with p.group(clip=d):
        for k in range(150):
            x = 300 + k * 13.6
            p.line(f'M{at(x, 1290)}L{at(x, 1910)}', ('#8f7a40', '#f0e2a0')[k % 2], 2.6, 0.4)
        for k in range(46):
            y = 1300 + 600 * (k / 46) ** 1.25
            p.line(f'M0 {y:.0f}H{W}', '#7a6636', 2, 0.35)
    for x0, x1, y0, y1 in ((470, 560, 1300, 1900), (2050, 2140, 1300, 1900)):
        lean = -140 if x0 < 1000 else 150
        edge = f'M{at(x0, y0)}L{at(x1, y0)}L{at(x1 + lean, y1)}L{at(x0 + lean, y1)}Z'
        p.path(edge, p.lin((0, '#2f4a7c'), (1, '#3f64a4')))
        p.texture(edge, 'cloth', 0.4)


def room():
    p = Pic(seed=501)
    wall(p)
    planks(p, FLOOR, EYE, ('#b87a4a', '#8a5434', '#cc9560'))
    mat(p)
    round_hole(p)
    ceiling(p)
    return p


def outside():
    """blue night over the roofs; the first lanterns rise"""
    x, y, R = WINDOW
    p = Pic((x - R - 4, y - R - 4, x + R + 4, y + R + 4), 502)
    r = p.r
    with p.group(clip=oval(x, y, R, R)):
        p.path(box(x - R, y - R, 2 * R, 2 * R), p.lin((0, '#0c1748'), (0.35, '#1f3a86'), (0.62, '#4a68b4'), (0.8, '#8a88c4'), (1, '#c89ab0')))
        for _ in range(90):
            u, v, s = x + r.uniform(-R, R), y - R + 1.1 * R * r.random() ** 1.3, r.uniform(1, 2.8)
            p.path(oval(u, v, s, s), '#fff8e0', f'opacity="{r.uniform(.35, 1):.2f}"')
        u, v = x + 60, y - 220
        p.path(oval(u, v, 330, 330), p.rad((0, '#e8f0ff/.6'), (0.35, '#b8ccff/.2'), (1, '#b8ccff/0')))
        p.path(oval(u, v, 88, 88), p.rad((0, '#fffef2'), (0.7, '#fbf2d0'), (1, '#e8d8b0'), at=(0.4, 0.36, 0.72)))
        for a, b, s in ((-30, -14, 20), (20, 22, 26), (-8, 44, 14), (38, -30, 12), (-46, 24, 10)):
            p.path(oval(u + a, v + b, s, s * 0.9), '#d8c8a0', 'opacity=".5"')
        for a, b, w in ((x - 200, y - 130, 420), (x + 260, y - 60, 380)):
            for k in range(5):
                p.path(oval(a + r.uniform(-0.4, 0.4) * w, b + k * 7, w * r.uniform(0.2, 0.42), 7), '#c8d0f4', 'opacity=".34" filter="url(#b4)"')
        hill(p, [(x - R, y + 170), (x - 180, y + 90), (x, y + 150), (x + 200, y + 70), (x + R, y + 150)], '#4a5c9c', y + R, '#a898c4', 0.1)
        for a, b, w, h, c in (
            (-340, 300, 150, 60, '#4a5694'), (-190, 290, 120, 56, '#46528e'), (-40, 300, 150, 62, '#4a5694'), (130, 292, 130, 58, '#46528e'), (290, 300, 160, 62, '#4a5694'),
            (-270, 372, 200, 84, '#34407c'), (-60, 380, 190, 88, '#303c78'), (160, 372, 210, 84, '#34407c'), (340, 390, 150, 90, '#303c78'),
        ):  # fmt: skip
            house(p, x + a, y + b, w, h, c, dk(c, 0.3))
        for k in range(15):
            a, b, s = x + r.uniform(-0.85, 0.85) * R, y + r.uniform(-0.62, 0.3) * R, r.uniform(6, 17)
            if math.dist((a, b), (u, v)) > 130:
                sky_lantern(p, a, b, s)
    return p


BODY = [(880, 452, 54), (985, 556, 180), (1150, 648, 300), (1350, 694, 366), (1540, 676, 350), (1686, 622, 270), (1780, 582, 168), (1826, 566, 96)]
SPINE = curve(BODY, 12)


def on_carp(u, v):
    """u: 0 at the tail to 1 at the mouth, v: -1 at the belly's edge to 1 at the back's"""
    k = min(max(u, 0), 0.9999) * (len(SPINE) - 1)
    i = int(k)
    (x0, y0, w0), (x1, y1, w1) = SPINE[i], SPINE[i + 1]
    f = k - i
    a = math.atan2(y1 - y0, x1 - x0)
    w = (w0 + (w1 - w0) * f) / 2
    return x0 + (x1 - x0) * f + math.sin(a) * w * v, y0 + (y1 - y0) * f - math.cos(a) * w * v


def hull(u0, u1, n=40):
    side = lambda v: [on_carp(u0 + (u1 - u0) * k / n, v) for k in range(n + 1)]
    return poly(side(1) + side(-1)[::-1])


BARE = 0.37  # up to here there is no paper yet


def hoop(u, part, bow=0.16):
    """half of a ring around the body"""
    points = []
    for k in range(13):
        t = math.pi * k / 12
        q = bow * math.sin(t) * (1 if part == 'front' else -1)
        points.append(on_carp(u - q * 0.32, math.cos(t)))
    return smooth(points)


def fin(p, root, tips, c, paper=1.0):
    """rays of bamboo with paper between them"""
    web = smooth([root[0], *tips, root[-1]]) + 'Z'
    if paper:
        p.path(web, p.lin((0, f'{lt(c, 0.5)}/{paper}'), (1, f'{c}/{paper*.86:.2f}')))
        p.texture(web, 'plaster', 0.2)
    n = len(tips)
    for k, tip in enumerate(tips):
        t = k / (n - 1)
        base = root[0][0] + (root[-1][0] - root[0][0]) * t, root[0][1] + (root[-1][1] - root[0][1]) * t
        bend = (base[0] + tip[0]) / 2 + 8, (base[1] + tip[1]) / 2 - 8
        cane(p, f'M{base[0]:.0f} {base[1]:.0f}Q{bend[0]:.0f} {bend[1]:.0f} {tip[0]:.0f} {tip[1]:.0f}', 9 if paper < 0.3 else 6, '#e8b070')
    cane(p, smooth([root[0], *tips, root[-1]]), 9, '#e8b070')


def carp_frame():
    """the great carp's far side, which shows where there is no paper"""
    p = Pic((640, 80, 1960, 960), 503)
    for x, u in ((1010, 0.17), (1640, 0.78)):
        a, b = on_carp(u, 0.96)
        p.line(f'M{x} 84L{a:.0f} {b:.0f}', '#2a1c28', 9)
        p.line(f'M{x-2} 84L{a-2:.0f} {b:.0f}', '#d8a878', 3, 0.7)
    fin(p, [(892, 440), (878, 474)], [(760, 258), (716, 316), (700, 384), (690, 450), (704, 520), (742, 578)], '#f0a050', 0)
    for k in range(7):
        cane(p, hoop(0.02 + k * 0.058, 'back'), 8, '#8a5a40', 0.25)
    for v in (-0.7, 0, 0.7):
        cane(p, smooth([on_carp(k * 0.04, v * 0.9) for k in range(11)]), 7, '#8a5a40', 0.25)
    halo(p, 1120, 640, 240, AMBER, 0.8)
    return p


def carp_near():
    """its near side: paper in front, bare bamboo behind"""
    p = Pic((640, 240, 1960, 960), 504)
    back_fin = [on_carp(u, 0.97) for u in (0.46, 0.76)]
    fin(p, back_fin, [(1180, 470), (1250, 412), (1340, 386), (1440, 388), (1530, 420), (1588, 470)], '#f0683a', 0.95)
    d = hull(BARE, 1)
    x, y = on_carp(0.62, -0.1)
    p.path(d, p.rad((0, '#fffce0'), (0.22, '#fff0b0'), (0.5, '#ffc060'), (0.8, '#f0803c'), (1, '#b83c34'), at=(0.46, 0.56, 0.62)))
    with p.group(clip=d):
        rows, columns = 7, 12
        for i in range(columns, -1, -1):
            for j in range(rows + 1):
                u = BARE - 0.01 + (i + 0.5 * (j % 2)) * (0.80 - BARE) / columns
                angle = (j / rows - 0.5) * math.pi
                v, du, dv = math.sin(angle), 0.052, 0.28 * math.cos(angle * 0.88) + 0.02
                spot = math.sin(u * 21 + 1.2) + math.sin(v * 3.4 + u * 9)
                c = '#e23c2c' if spot > 0.45 else '#fff6d0' if spot < -0.7 else '#ffb04a'
                e = [on_carp(u + du, v - dv * 0.7), on_carp(u + du * 0.1, v - dv * 0.94), on_carp(u - du * 0.62, v), on_carp(u + du * 0.1, v + dv * 0.94), on_carp(u + du, v + dv * 0.7)]
                p.path(smooth(e) + 'Z', p.lin((0, f'{c}/{0.86 if spot > .45 else 0.4}'), (1, f'{lt(c, 0.3)}/.1'), to=(1, 0)))
                p.line(smooth(e[1:4]), '#b03a28', 5, 0.7)
                p.line(smooth([(x + 6, y) for x, y in e[1:4]]), '#fffbe4', 4, 0.55)
        for k in range(1, 10, 2):  # the frame shows through
            p.line(hoop(BARE + 0.02 + k * 0.058, 'front'), '#8a3424', 7, 0.2)
        p.line(smooth([on_carp(u, 1) for u in (0.4, 0.5, 0.6, 0.7, 0.8, 0.9, 1)]), '#8a1c34', 70, 0.42, 'filter="url(#b24)"')
        p.line(smooth([on_carp(u, -1) for u in (0.4, 0.5, 0.6, 0.7, 0.8, 0.9, 1)]), '#7a1c3c', 64, 0.4, 'filter="url(#b24)"')
    head = smooth([on_carp(0.80, 1), on_carp(0.88, 1.02), (1806, 496), (1866, 516), (1898, 548), (1902, 574), (1884, 590), (1896, 606), (1880, 636), (1820, 672), on_carp(0.84, -1.02), on_carp(0.78, -1),
                   on_carp(0.755, -0.5), on_carp(0.75, 0), on_carp(0.765, 0.55)], True)  # fmt: skip
    p.path(head, p.rad((0, '#fff3bc'), (0.4, '#ffc258'), (0.8, '#f0703a'), (1, '#b8342e'), at=(0.3, 0.52, 0.72)))
    with p.group(clip=head):
        p.path(smooth([(1640, 470), (1760, 470), (1900, 540), (1840, 560), (1740, 530), (1660, 550)], True), '#e23c2c', 'opacity=".72"')
        p.line(head, '#8a1c34', 30, 0.4, 'filter="url(#b10)"')
    gill = smooth([on_carp(0.80, 1), on_carp(0.765, 0.55), on_carp(0.75, 0), on_carp(0.755, -0.5), on_carp(0.78, -1)])
    p.line(gill, '#a82c28', 12, 0.95)
    p.line(gill, '#fff0b8', 5, 0.8, 'transform="translate(14,0)"')
    p.line(gill, '#c8442c', 4, 0.6, 'transform="translate(34,2)"')
    for s, c in ((56, '#a82c28'), (49, '#ffe08a'), (38, '#fffdf0')):
        p.path(oval(1756, 566, s, s), c)
    p.path(oval(1762, 560, 19, 19), '#2a1830')  # he has just begun it
    p.line('M1898 588Q1862 592 1838 578', '#8a1c2c', 9, 0.9)
    p.path(oval(1868, 540, 5, 4), '#8a1c2c')
    for q in (0, 1):
        cane(p, f'M{1872-q*10} {606+q*14}C{1920+q*6} {630+q*16} {1900-q*10} {700+q*8} {1950-q*30} {716+q*22}', 6, '#f0b45a')
    under = [on_carp(u, -0.62) for u in (0.7, 0.56)]
    fin(p, under, [(1560, 850), (1500, 892), (1420, 896), (1376, 860)], '#f0683a', 0.96)
    for k in range(7):  # bare bamboo
        cane(p, hoop(0.02 + k * 0.058, 'front'), 11, CANE)
    for v in (-0.98, -0.5, 0, 0.5, 0.98):
        cane(p, smooth([on_carp(k * 0.0385, v) for k in range(11)]), 10, CANE)
    edge = hoop(BARE, 'front')
    p.line(edge, '#fff6dc', 16)
    p.line(edge, '#e8a860', 3, 0.8, 'transform="translate(-7,0)"')
    return p


# ================================================================ paper on the line
def drying(p, x, y, w, h, motif, c=PAPER, turn=0):
    """a painted sheet that hangs from two pegs; x: middle, y: the line"""
    r = p.r
    with p.group(tf=f'translate({x},{y}) rotate({turn})'):
        a = w / 2
        d = f'M{-a} 0Q0 {h*.02:.0f} {a} 0Q{a*.96:.0f} {h*.5:.0f} {a} {h*.95:.0f}Q{a*.5:.0f} {h*1.05:.0f} 0 {h*.97:.0f}T{-a} {h:.0f}Q{-a*.95:.0f} {h*.5:.0f} {-a} 0Z'
        p.shadow(d, 10, 0.5, 18, 16)
        p.path(d, p.lin((0, lt(c, 0.4)), (0.6, c), (1, dk(c, 0.08))))
        with p.group(clip=d):
            motif(p, w, h)
            for k in range(4):  # it has warped
                u = -a + w * (k + 0.6) / 4.2
                p.line(f'M{u:.0f} 0Q{u+r.uniform(-14, 14):.0f} {h*.5:.0f} {u+r.uniform(-8, 8):.0f} {h*1.05:.0f}', '#8a6a70', w * 0.07, 0.2, 'filter="url(#b4)"')
                p.line(f'M{u-w*.07:.0f} 0Q{u-w*.07+r.uniform(-14, 14):.0f} {h*.5:.0f} {u-w*.07:.0f} {h*1.05:.0f}', '#ffffff', w * 0.05, 0.3, 'filter="url(#b4)"')
            p.line(d, '#a8806a', 7, 0.4, 'filter="url(#b2)"')
        for s in (-0.72, 0.72):
            peg = box(s * a - 9, -20, 18, 52, 6)
            p.shadow(peg, 4, 0.4, 4, 5)
            wood(p, peg, '#c98a50', 'V')


def waves(p, w, h):
    for row in range(7):
        y = h * (0.34 + row * 0.1)
        for k in range(-3, 4):
            x = (k + row % 2 * 0.5) * w * 0.24
            for q, c in ((0.13, '#2f5fa8'), (0.09, '#f4ecd8'), (0.055, '#4a86c0')):
                p.path(oval(x, y + h * 0.05, w * q, w * q), c)
    p.path(oval(w * 0.14, h * 0.2, w * 0.15, w * 0.15), '#e0482e')


def plum(p, w, h):
    p.line(f'M{-w*.5:.0f} {h*.92:.0f}Q{-w*.1:.0f} {h*.66:.0f} {w*.02:.0f} {h*.42:.0f}T{w*.34:.0f} {h*.1:.0f}', '#4a3038', w * 0.05)
    p.line(f'M{-w*.04:.0f} {h*.56:.0f}Q{w*.2:.0f} {h*.5:.0f} {w*.36:.0f} {h*.56:.0f}M{-w*.2:.0f} {h*.72:.0f}Q{-w*.3:.0f} {h*.5:.0f} {-w*.2:.0f} {h*.3:.0f}', '#4a3038', w * 0.028)
    for u, v, s in ((0.3, 0.14, 1), (0.1, 0.3, 0.9), (0.34, 0.55, 1.1), (0.16, 0.52, 0.7), (-0.2, 0.32, 1), (-0.27, 0.52, 0.8), (-0.02, 0.5, 0.9), (-0.16, 0.72, 0.8), (0.24, 0.3, 0.6)):
        with p.group(tf=f'translate({u*w:.0f},{v*h:.0f}) scale({s*w/360:.2f})'):
            blossom('#d8405c')(p)


def canes(p, w, h):
    for x, lean, c in ((-0.26, 0.04, '#4a7a4c'), (0.02, -0.03, '#5f8f58'), (0.28, 0.02, '#3f6a50')):
        for k in range(5):
            y0, y1 = h * (1 - k * 0.22), h * (1 - (k + 1) * 0.22) + 5
            p.line(f'M{(x+lean*k)*w:.0f} {y0:.0f}L{(x+lean*(k+1))*w:.0f} {y1:.0f}', c, w * 0.052, 0.9)
        for k in range(7):
            u, v = (x + lean * 3) * w + p.r.uniform(-0.05, 0.05) * w, h * p.r.uniform(0.1, 0.7)
            p.path(leaf(u, v, w * 0.26, p.r.choice((0.5, 2.5, 0.9, 2.2)), 0.12), c, 'opacity=".85"')


LINE = (-20, 214), (716, 244)


def rack(p):
    """a bench with rolls and stacks of coloured paper"""
    x, w, top = -20, 700, 1000
    p.path(box(x, top + 20, w, 300), p.lin((0, '#3a2028'), (1, '#5a3430')))
    for k in range(3):
        wood(p, box(x + k * 345, top, 26, 330), TIMBER, 'V')
    for y in (top + 160, top + 318):
        p.path(box(x, y - 60, w, 60), p.lin((0, '#1c0c1c/0'), (1, '#1c0c1c/.5')))
        wood(p, box(x, y, w, 22, 3), CEDAR)
    for x0, y, n in ((20, top + 160, 6), (360, top + 160, 4), (180, top + 318, 5)):  # rolls, seen from their ends
        for k in range(n):
            c, q = p.r.choice(('#e8dcc0', '#d8604a', '#e0a840', '#6a9a8c', '#8a6aa0')), 24
            u, v = x0 + 26 + k * 46 + p.r.uniform(-3, 3), y - q
            for u, v in ((u, v), (u + 23, v - 40)) if k < n - 1 else ((u, v),):
                p.path(oval(u + 4, v + 4, q, q), '#1c0c1c', 'opacity=".5"')
                p.path(oval(u, v, q, q), p.rad((0, lt(c, 0.4)), (1, dk(c, 0.25)), at=(0.4, 0.35, 0.75)))
                for s in (0.7, 0.45, 0.2):
                    p.line(oval(u, v, q * s, q * s), dk(c, 0.5), 2.4, 0.7)
    for x0, y, w0 in ((470, top + 318, 170), (30, top + 318, 130)):
        for k in range(9):
            c = p.r.choice(('#e0582e', '#f0b43c', '#f4e4c4', '#4f8f9c', '#c8506c'))
            p.path(box(x0 + p.r.uniform(-8, 8), y - 10 - k * 9, w0, 9, 2), p.lin((0, lt(c, 0.3)), (1, dk(c, 0.2))))
    p.shadow(box(x, top, w + 20, 30), 10, 0.6, 4, 16)
    wood(p, poly(((x, top - 40), (x + w - 24, top - 40), (x + w + 16, top + 4), (x, top + 4))), lt(CEDAR, 0.12))
    wood(p, box(x, top + 2, w + 18, 30, 4), CEDAR)


def left():
    p = Pic((0, 120, 780, 1420), 505)
    rack(p)
    return p


def sheets():
    p = Pic((0, 120, 800, 1340), 506)
    at = string(p, LINE, 22, '#6a4a40', 6)
    for t, w, h, motif, turn in ((0.16, 232, 610, waves, 1), (0.49, 206, 500, plum, -1.5), (0.81, 200, 640, canes, 1)):
        x, y = at(0, t)
        drying(p, round(x), round(y), w, h, motif, turn=turn)
    for k in range(8):  # what stands in front on the bench
        c = ('#f0b43c', '#f4e4c4', '#4f8f9c', '#e0582e')[k % 4]
        p.path(box(176 + p.r.uniform(-5, 5), 996 - k * 7, 132, 7, 2), p.lin((0, lt(c, 0.3)), (1, dk(c, 0.2))))
    pot(p, 366, 1000, 66, '#f0b43c', '#8a5a50', 14)
    pot(p, 56, 1002, 78, '#2f6fc0', '#c8b89c', -10)
    return p


# ================================================================ where he works
TABLE = dict(x=800, y=1396, w=660, foot=1520)


def table(p, part):
    x, y, w, foot = TABLE.values()
    if part == 'back':
        p.path(oval(x + w / 2 + 10, foot, w * 0.58, 40), '#160c20', 'opacity=".6" filter="url(#b10)"')
        for u in (x + 40, x + w - 76):
            wood(p, box(u, y, 36, foot - y - 24), dk(CEDAR, 0.35), 'V')
        top = poly(((x + 46, y - 84), (x + w - 46, y - 84), (x + w + 6, y), (x - 6, y)))
        p.path(top, p.lin((0, '#9a5c3a'), (1, '#d0905c')))
        p.texture(top, 'grainH', 0.6)
        for _ in range(26):  # years of paint
            u, v, c = x + p.r.uniform(0.08, 0.92) * w, y - p.r.uniform(6, 76), p.r.choice(('#d8402c', '#3f7ab0', '#f0b83c', '#4f9a6c'))
            p.path(oval(u, v, p.r.uniform(3, 15), p.r.uniform(2, 5)), c, 'opacity=".65"')
        return
    front = box(x - 6, y - 2, w + 12, 40, 5)
    for u in (x + 8, x + w - 52):
        leg = f'M{u} {y+30}h46q-4 40 4 {foot-y-30}h-52q6 -50 2 {30-foot+y}Z'
        p.shadow(leg, 4, 0.5, 8, 4)
        wood(p, leg, CEDAR, 'V')
    p.shadow(front, 10, 0.55, 4, 18)
    wood(p, front, CEDAR)


# the sheet that he has painted for weeks: its middle from the table to the viewer, and half its width
SHEET = curve([(1196, 1500, 118), (1180, 1580, 140), (1230, 1680, 176), (1400, 1776, 214), (1660, 1834, 236), (1930, 1850, 246)], 12)
FLAT = 0.5


def on_sheet(t, v):
    """t: 0 at the table to 1, v: -1 on its left side to 1"""
    k = min(max(t, 0), 0.9999) * (len(SHEET) - 1)
    i = int(k)
    (x0, y0, w0), (x1, y1, w1) = SHEET[i], SHEET[i + 1]
    f = k - i
    dx, dy = x1 - x0, (y1 - y0) / FLAT
    q = math.hypot(dx, dy)
    w = w0 + (w1 - w0) * f
    return x0 + (x1 - x0) * f + dy / q * w * v * -1, y0 + (y1 - y0) * f + dx / q * w * v * FLAT


def heading(t):
    (x0, y0), (x1, y1) = on_sheet(t - 0.02, 0), on_sheet(t + 0.02, 0)
    return math.degrees(math.atan2((y1 - y0) / FLAT, x1 - x0))


def paw(p, x, y, s, turn, c='#d22f26', op=0.9):
    """turn: where it walks, in degrees; 0 to the right"""
    with p.group(tf=f'translate({x:.0f},{y:.0f}) scale({s},{s*FLAT:.2f}) rotate({turn:.0f})'):
        d = smooth([(-16, 0), (-12, -17), (6, -15), (12, 0), (6, 15), (-12, 17)], True)
        for u, v in ((14, -22), (25, -8), (25, 8), (14, 22)):
            d += oval(u, v, 8.5, 7)
        p.path(d, c, f'opacity="{op}"')


def long_sheet():
    p = Pic((960, 1300, 2260, H), 507)
    x, y, _, _ = TABLE.values()
    fall = f'M1098 {y-78}H1288L1310 {y+2}Q1318 {y+10} 1316 {y+30}L1313 1504Q1196 1520 1077 1500L1076 {y+30}Q1074 {y+10} 1082 {y+2}Z'
    p.shadow(fall, 10, 0.5, 12, 8)
    p.path(fall, p.lin((0, '#fff8ea'), (0.4, '#fffdf4'), (0.48, '#f2e4cc'), (1, '#cdb8a4')))
    for v0, v1 in ((y - 70, y - 8), (y + 2, y + 56), (y + 60, 1500)):
        p.line(f'M1124 {v0}V{v1}', '#4a6a7c', 24, 0.85, 'style="stroke-linecap:butt"')
    for u, v, turn in ((1130, y + 56, 0.5), (1130, y + 60, 1.2), (1126, y - 20, 0.3)):
        p.path(leaf(u, v, 110, turn, 0.13), '#3c5470', 'opacity=".85"')
    side = lambda v, a=0, b=1, n=40: [on_sheet(a + (b - a) * k / n, v) for k in range(n + 1)]
    d = poly(side(-1) + side(1)[::-1])
    p.shadow(d, 10, 0.5, 6, 14)
    p.path(d, p.lin((0, '#e6d4b8'), (0.3, PAPER), (1, '#fffaf0')))
    with p.group(clip=d):
        ink = lambda pts, w, c='#3c4668': p.path(ribbon([(*on_sheet(t, v), w * q) for t, v, q in pts]), c)
        for k in range(6):  # canes of bamboo, a joint at a time
            ink([(0.005 + k * 0.11, 0.62, 0.9), (0.055 + k * 0.11, 0.6, 0.8), (0.107 + k * 0.11, 0.62, 0.9)], 25 - k * 2, '#4a6a7c')
        for t, v, turn in ((0.1, 0.55, 0.6), (0.12, 0.6, 2.4), (0.23, 0.6, 0.9), (0.33, 0.6, 0.2), (0.34, 0.6, 0.9), (0.45, 0.6, 2.6), (0.55, 0.6, 0.3), (0.56, 0.6, 0.9), (0.66, 0.6, -0.1), (0.67, 0.6, 0.6), (0.68, 0.62, 1.2)):
            x, y = on_sheet(t, v)
            with p.group(tf=f'translate({x:.0f},{y:.0f}) scale(1,{FLAT})'):
                p.path(leaf(0, 0, 130, turn, 0.13), '#3c5470', 'opacity=".85"')
        for v in (-1, 1):
            p.line(poly(side(v), False), '#a88a7c', 12, 0.5, 'filter="url(#b4)"')
        p.path(d, p.lin((0, '#3a2040/.32'), (0.2, '#3a2040/0')))
    end = [on_sheet(0.985, v / 10) for v in range(-10, 11)]  # its end rolls up again
    for w, c, dx in ((46, '#c8b090', 0), (36, PAPER, -3), (10, '#ffffff', -8)):
        p.line(poly([(x + dx, y) for x, y in end], False), c, w)
    puddle = smooth([(1040, 1634), (1070, 1612), (1130, 1620), (1180, 1604), (1240, 1614), (1262, 1634), (1226, 1650), (1180, 1646), (1150, 1668), (1100, 1660), (1060, 1676), (1030, 1660)], True)
    p.path(puddle, p.lin((0, '#a81c22'), (1, '#e23c30')))
    p.line('M1070 1630Q1110 1624 1150 1632M1190 1622l36 2', '#ffb8a8', 5, 0.8)
    for x, y, s in ((1004, 1690, 9), (1290, 1640, 7), (1130, 1694, 6), (1262, 1600, 5)):
        p.path(oval(x, y, s * 1.5, s * 0.8), '#c8282a')
    for k in range(8):
        t = 0.27 + k * 0.062
        x, y = on_sheet(t, (-0.42, 0.06)[k % 2])
        paw(p, x, y, 0.96 + t * 0.6, heading(t), op=0.95 - k * 0.045)
    return p


def pot(p, x, y, w, c, glaze='#5f8fa0', tool=None):
    """of paint; x: middle, y: foot. tool: how many degrees the brush in it leans"""
    h = w * 0.78
    p.path(oval(x + w * 0.1, y, w * 0.52, w * 0.1), '#160c20', 'opacity=".6" filter="url(#b2)"')
    if tool is not None:
        with p.group(tf=f'translate({x},{y-h:.0f}) rotate({tool})'):
            p.line(f'M0 {h*.3:.0f}V{-w*1.15:.0f}', '#7a4a2c', w * 0.14)
            p.line(f'M{-w*.025:.1f} {h*.3:.0f}V{-w*1.15:.0f}', '#f0c890', w * 0.05)
    d = f'M{x-w*.46:.0f} {y-h:.0f}Q{x-w*.56:.0f} {y-h*.3:.0f} {x-w*.34:.0f} {y:.0f}Q{x:.0f} {y+w*.08:.0f} {x+w*.34:.0f} {y:.0f}Q{x+w*.56:.0f} {y-h*.3:.0f} {x+w*.46:.0f} {y-h:.0f}Z'
    p.path(d, p.lin((0, dk(glaze, 0.1)), (0.3, lt(glaze, 0.45)), (0.6, glaze), (1, dk(glaze, 0.5)), to=(1, 0.1)))
    p.path(oval(x, y - h, w * 0.47, w * 0.14), lt(glaze, 0.4))
    p.path(oval(x, y - h + w * 0.015, w * 0.39, w * 0.1), p.lin((0, dk(c, 0.25)), (1, lt(c, 0.12))))
    u = x - w * 0.2
    p.path(smooth([(u - w * 0.08, y - h + w * 0.08), (u + w * 0.12, y - h + w * 0.11), (u + w * 0.08, y - h * 0.6), (u + w * 0.02, y - h * 0.46), (u - w * 0.03, y - h * 0.62)], True), c)


def tipped_pot(p, x, y, c='#d22f26'):
    """what the cat has knocked over"""
    p.path(oval(x, y + 4, 70, 12), '#160c20', 'opacity=".6" filter="url(#b4)"')
    d = f'M{x-62} {y-40}Q{x-66} {y-6} {x-40} {y}L{x+40} {y+4}Q{x+62} {y-30} {x+44} {y-76}L{x-40} {y-84}Q{x-62} {y-72} {x-62} {y-40}Z'
    with volume(p, 80):
        p.path(d, '#5f8fa0')
    p.path(oval(x + 44, y - 36, 20, 40), dk(c, 0.45))
    p.line(oval(x + 44, y - 36, 20, 40), '#a8c8d0', 7)
    p.path(smooth([(x + 40, y - 10), (x + 62, y - 14), (x + 90, y + 2), (x + 60, y + 14), (x + 34, y + 8)], True), c)


def culprit():
    p = Pic((1440, 1380, 2000, 1900), 508)
    cat(p, 1716, 1820, 0.86)
    return p


CHEST = dict(x=2110, y=930, w=640, foot=1350, rows=4, columns=5)
OPEN = {(0, 1): '#d8402c', (1, 3): '#2f6fc0', (2, 0): '#f0b43c', (2, 2): '#4f9a6c'}  # drawers that stand open, and the colour in them


def drawer(row, column):
    x, y, w, foot, rows, columns = CHEST.values()
    a, b = (w - 40) / columns, (foot - y - 90) / rows
    return x + 20 + column * a, y + 48 + row * b, a, b


def chest(p):
    """of pigments, with a drawer for each colour"""
    x, y, w, foot, rows, columns = CHEST.values()
    p.path(oval(x + w / 2, foot + 4, w * 0.56, 34), '#160c20', 'opacity=".7" filter="url(#b10)"')
    p.shadow(box(x, y, w, foot - y), 24, 0.6, -20, 10)
    d = box(x, y + 20, w, foot - y - 40, 5)
    wood(p, d, dk(CEDAR, 0.16), 'V')
    for u in (x + 4, x + w - 60):
        wood(p, box(u, foot - 50, 54, 52, 5), dk(CEDAR, 0.3), 'V')
    for row in range(rows):
        for column in range(columns):
            u, v, a, b = drawer(row, column)
            p.path(box(u + 3, v + 3, a - 6, b - 6, 4), dk(CEDAR, 0.75))
            if (row, column) in OPEN:
                continue
            face = box(u + 6, v + 6, a - 12, b - 12, 5)
            wood(p, face, mix(CEDAR, lt(CEDAR, 0.4), p.r.random() * 0.6))
            c = p.r.choice(('#c8402c', '#2f6fa8', '#e8b040', '#4f9070', '#8a5aa0', '#e87a4a', '#e8e0d0', '#3a3448'))
            p.path(box(u + a / 2 - 24, v + 16, 48, 22, 3), '#f4e6c8')
            p.path(oval(u + a / 2, v + 27, 8, 8), c)
            p.path(oval(u + a / 2 + 2, v + b - 25, 15, 15), '#1c0c1c', 'opacity=".5"')
            p.line(oval(u + a / 2, v + b - 28, 13, 13), '#e0b050', 5)
    p.shadow(box(x - 16, y, w + 32, 30), 10, 0.6, -4, 16)
    wood(p, poly(((x + 16, y - 46), (x + w, y - 46), (x + w + 30, y + 4), (x - 18, y + 4))), lt(CEDAR, 0.1))
    wood(p, box(x - 18, y + 2, w + 50, 28, 5), CEDAR)


def drawers():
    """those that stand open, in front of what lies in them"""
    p = Pic((2100, 760, W, 1400), 512)
    for (row, column), c in OPEN.items():
        u, v, a, b = drawer(row, column)
        q = 34  # how far it comes out
        p.path(poly(((u + 6, v + 14), (u + a - 6, v + 14), (u + a + 2, v + q + 20), (u - 2, v + q + 20))), dk(CEDAR, 0.6))
        heap = smooth([(u + 8, v + q + 20), (u + a * 0.3, v + 18), (u + a * 0.55, v + 10), (u + a * 0.8, v + 22), (u + a - 8, v + q + 20)]) + 'Z'
        with volume(p, 40, 0.4, 0.5):
            p.path(heap, c)
        face = box(u - 4, v + q + 8, a + 8, b - 8, 5)
        p.shadow(face, 10, 0.6, -2, 16)
        wood(p, face, lt(CEDAR, 0.38))
        p.path(box(u + a / 2 - 26, v + q + 20, 52, 24, 3), '#f4e6c8')
        p.path(oval(u + a / 2, v + q + 32, 9, 9), c)
        p.line(oval(u + a / 2, v + q + b - 26, 14, 14), '#e0b050', 6)
    y = CHEST['y']
    pot(p, 2150, y - 6, 58, '#4f9a6c', '#c8b89c')
    pot(p, 2390, y - 2, 74, '#d8402c', '#5f8fa0', -14)
    pot(p, 2462, y - 4, 56, '#f0b43c', '#8a5a50')
    pot(p, 2706, y - 2, 76, '#8a5aa0', '#c8b89c', -12)
    for u, v, c in ((2526, y - 16, '#f0e2c4'), (2562, y - 18, '#e0785a'), (2544, y - 48, '#8fb4c0')):  # rolls
        p.path(oval(u + 3, v + 5, 19, 19), '#1c0c1c', 'opacity=".5"')
        p.path(oval(u, v, 18, 18), p.rad((0, lt(c, 0.4)), (1, dk(c, 0.25)), at=(0.4, 0.35, 0.75)))
        for s in (12, 7):
            p.line(oval(u, v, s, s), dk(c, 0.5), 2, 0.7)
    return p


CLUSTER = (  # finished ones under the beam, those behind first: x, y, radius, colour, form, motif
    (2070, 240, 52, GOLD, 'tube', None), (2268, 236, 74, JADE, 'globe', None), (2640, 250, 92, ROSE, 'melon', blossom('#b8304a')), (2450, 312, 98, AMBER, 'globe', carp()),
    (2190, 440, 86, RED, 'globe', blossom('#ffe08a', '#fff6d0')), (2700, 500, 80, INDIGO, 'drop', None), (2560, 560, 92, GOLD, 'drop', swallow()), (2344, 600, 60, RED, 'tube', None),
)  # fmt: skip

def cluster():
    p = Pic((1960, 60, W, 900), 513)
    for x, y, r, c, body, motif in CLUSTER:
        lantern(p, x, y, r, c, body, y - r * BODIES[body][1] - 82, motif, 0)
    return p


def glows():
    """around what shines, on the wall behind it"""
    p = Pic((820, 0, W, 1160), 518)
    halo(p, 1330, 680, 470, AMBER, 0.5)
    for x, y, r, c, _, _ in CLUSTER:
        halo(p, x, y, r * 3.2, c, 0.42)
    return p


def stool(p, x, y, w, h):
    p.path(oval(x + 10, y, w * 0.7, 20), '#160c20', 'opacity=".65" filter="url(#b4)"')
    for u in (-0.34, 0.34, -0.1, 0.14):
        front = abs(u) > 0.2
        pole(p, (x + u * w * 0.8, y - h + 12), (x + u * w * 1.3, y - (0 if front else 16)), 18 if front else 14, dk(CEDAR, 0 if front else 0.35))
    wood(p, box(x - w * 0.42, y - h * 0.4, w * 0.84, 14, 5), CEDAR)
    p.path(oval(x, y - h + 20, w * 0.56, w * 0.16), dk(CEDAR, 0.45))
    p.path(oval(x, y - h + 4, w * 0.56, w * 0.16), p.lin((0, lt(CEDAR, 0.1)), (1, lt(CEDAR, 0.4))))


def brush(length, turn, c='#d22f26'):
    """held in a fist at 0, 0; the tip points away from the holder"""
    def paint(p):
        with p.group(tf=f'rotate({turn})'):
            p.line(f'M{-length*.5:.0f} 0H{length*.6:.0f}', '#7a4a2c', 21)
            p.line(f'M{-length*.5:.0f} -4H{length*.6:.0f}', '#e8b878', 8)
            p.path(smooth([(length * 0.58, -16), (length * 0.74, -24), (length * 0.98, 0), (length * 0.74, 22), (length * 0.58, 16)], True), '#f4e2c4')
            p.path(smooth([(length * 0.74, -22), (length * 0.86, -14), (length, 0), (length * 0.86, 13), (length * 0.74, 21)], True), c)
    return paint


def bowl(c):
    def paint(p):
        with volume(p, 70):
            p.path('M-86 -30Q-70 56 0 60Q70 56 86 -30Z', '#e8e4dc')
        p.path(oval(0, -30, 86, 24), '#c8c0bc')
        p.path(oval(0, -28, 72, 18), c)
    return paint


def master():
    """on his stool, about to give the carp its eye"""
    p = Pic((1700, 420, 2180, 1440), 514)
    stool(p, 1986, 1404, 190, 236)
    person(p, 1980, 1196, 0.37, LOOKS['master'] | dict(hat=soft_cap('#3a4a78', '#c8553c')), STAND, flip=True, mood='calm', nod=-9, gaze=(0.22, -0.3),
           near=arm((350, -1150), (390, -1480), 'hold', holds=brush(290, -34, '#2a1830')), far=arm((-310, -1000), (-170, -810), 'hold', holds=bowl('#2a1830')))
    return p


def girl():
    """she has seen it"""
    p = Pic((420, 820, 960, 1560), 515)
    p.path(oval(664, 1500, 110, 20), '#160c20', 'opacity=".6" filter="url(#b4)"')
    person(p, 650, 1500, 0.32, LOOKS['girl'], STAND, mood='oh', nod=6, gaze=(0.2, 0.2), near=arm((360, -1060), (640, -960), 'point'), far=arm((-350, -1010), (-226, -850), 'open'))
    return p


def floor_lamp(p, x, y, s):
    """paper on four posts, with a flame inside"""
    p.path(oval(x, y, 130 * s, 26 * s), '#160c20', 'opacity=".6" filter="url(#b4)"')
    halo(p, x, y - 170 * s, 300 * s, AMBER, 0.7)
    d = poly([(x + a * s, y + b * s) for a, b in ((-78, -30), (-64, -300), (64, -300), (78, -30))])
    p.path(d, lit(p, AMBER, (0.5, 0.66, 0.6)))
    with p.group(clip=d), p.group(tf=f'translate({x},{y-190*s}) scale({s*.9})'):
        blossom('#c8404a')(p)
    for a, b in (((-78, -6), (-64, -312)), ((78, -6), (64, -312)), ((-82, -32), (82, -32)), ((-68, -300), (68, -300)), ((-72, -166), (72, -166))):
        p.line(f'M{x+a[0]*s:.0f} {y+a[1]*s:.0f}L{x+b[0]*s:.0f} {y+b[1]*s:.0f}', '#5a2a24', 12 * s)
        p.line(f'M{x+a[0]*s-2:.0f} {y+a[1]*s-2:.0f}L{x+b[0]*s-2:.0f} {y+b[1]*s-2:.0f}', '#d88a50', 4 * s, 0.8)


FRAMES = (1510, 1200, 92), (1676, 1208, 66), (1380, 1206, 58)  # along the wall: x, foot, radius
FRAME = 196, 1800, 232


def shavings(p, x, y, w, n):
    """what split bamboo leaves"""
    for _ in range(n):
        u, v = x + p.r.gauss(0, 0.3) * w, y + p.r.gauss(0, 0.08) * w
        a, c = p.r.uniform(-0.5, 0.5), p.r.choice(('#e8c880', '#c89a54', '#f6e0a8'))
        p.line(f'M{u:.0f} {v+4:.0f}q{18*math.cos(a):.0f} {18*math.sin(a)-5:.0f} {36*math.cos(a):.0f} {30*math.sin(a):.0f}', '#160c20', 6, 0.4)
        p.line(f'M{u:.0f} {v:.0f}q{18*math.cos(a):.0f} {18*math.sin(a)-5:.0f} {36*math.cos(a):.0f} {30*math.sin(a):.0f}', c, 5)


def scrap(p, x, y, w, turn, c):
    """a cut-off of coloured paper on the floor"""
    with p.group(tf=f'translate({x},{y}) scale(1,.5) rotate({turn})'):
        d = f'M{-w/2:.0f} {-w*.3:.0f}L{w*.5:.0f} {-w*.36:.0f}Q{w*.36:.0f} 0 {w*.44:.0f} {w*.3:.0f}L{-w*.1:.0f} {w*.24:.0f}L{-w*.4:.0f} {w*.36:.0f}Z'
        p.shadow(d, 4, 0.5, 4, 9)
        p.path(d, p.lin((0, lt(c, 0.2)), (1, dk(c, 0.1)), to=(1, 1)))


def low():
    p = Pic(seed=509)
    chest(p)
    for x, y, r in FRAMES:
        p.path(oval(x + 12, y, r, 14), '#160c20', 'opacity=".65" filter="url(#b4)"')
        globe_frame(p, x, y - r, r, 'back', 6, n=6)
    table(p, 'back')
    return p


def along_wall():
    p = Pic((1260, 980, 1760, 1240), 517)
    for x, y, r in FRAMES:
        globe_frame(p, x, y - r, r, 'front', 7, n=6)
    return p


def near():
    p = Pic(seed=510)
    table(p, 'front')
    shavings(p, 560, 1690, 420, 46)
    shavings(p, 1620, 1420, 300, 24)
    for x, y, w, turn, c in ((740, 1660, 130, 20, '#e0563c'), (640, 1730, 110, -30, '#f0b848'), (2060, 1480, 100, 12, '#4f8fa4'), (1960, 1560, 90, -24, '#f4e6c8'), (2140, 1760, 120, 30, '#e0563c')):
        scrap(p, x, y, w, turn, c)
    y = TABLE['y']
    for x, w, c, glaze, tool in ((958, 56, '#2f6fc0', '#c8b89c', None), (834, 62, '#4f9a6c', '#c8b89c', -18)):
        pot(p, x, y - 6, w, c, glaze, tool)
    tipped_pot(p, 1000, 1640)
    x, y, r = FRAME
    p.path(oval(x + 20, y + r, r * 0.9, 34), '#160c20', 'opacity=".65" filter="url(#b10)"')
    globe_frame(p, x, y, r, 'back', 13, n=7)
    basket(p, 2330, 2010, 420, 170, '#c8945a')
    return p


def lamps_standing():
    p = Pic((760, 1000, W, 1900), 516)
    floor_lamp(p, 1030, 1352, 0.42)
    floor_lamp(p, 2250, 1600, 0.95)
    return p


def front():
    p = Pic(seed=511)
    x, y, r = FRAME
    globe_frame(p, x, y, r, 'front', 15, n=7)
    basket(p, 2330, 2010, 420, 170, '#c8945a', 'front')
    for k in range(9):  # canes that nobody has split yet
        u, lean = 2560 + k * 21, p.r.uniform(-40, 50)
        pole(p, (u, 1900), (u + lean, 1240 + abs(k - 4) * 40 + p.r.uniform(-60, 60)), p.r.uniform(20, 28), p.r.choice(('#c8a050', '#a8b058', '#d8b868', '#8aa050')))
    jar(p, 2640, 2070, 330, 330, '#3f6a8c', '#e8dcc0')
    return p


WINDOW_ITEMS = """
scops-owl 1030 876 124 0 ridge
"""
CARP_ITEMS = """
chipmunk 1128 782 134 0 ridge
"""
RACK_ITEMS = """
cloth-tiger 270 992 160 0 on
biscuit-tin 506 992 100 0 on
rice-cracker 430 998 70 0 on
mortar 112 1158 116 0 on
silk-cord 436 1156 106 0 on
spinning-top 552 1318 120 0 on
letter-tube 96 1316 90 0 on
red-envelope 212 1316 80 12 on
"""
LANTERN_ITEMS = """
moth 2232 506 92 12 wall
wind-chime 731 760 160 0 nail
"""
CHEST_ITEMS = """
cricket-cage 2212 916 164 0 on
fox-mask 2440 906 156 0 on
iron-kettle 2624 916 156 0 on
pinwheel 2318 1070 190 10 on
peacock-feather 2552 1140 150 -8 on
hamster 1510 1192 116 0 on
brush-stand 900 1384 160 0 on
ink-stone 1388 1388 88 0 on
lion-stamp 1424 1346 124 0 on
cloth-bundle 1940 1398 140 0 on
"""
STOOL_ITEMS = """
dango 2060 1404 86 0 on
"""
NEAR_ITEMS = """
bath-clogs 772 1590 84 0 on
glue-pot 2080 1560 130 0 on
paper-crane 1590 1560 124 0 on
rabbit-lantern 190 2010 260 0 on
felt-mouse 318 1998 96 0 on
bamboo-knife 600 1724 110 12 slant
paper-kite 2300 1950 240 -14 on
tape-measure 2420 1930 150 0 on
rattle-drum 2180 1960 250 -30 on
"""
FLOOR_ITEMS = """
broad-brush 740 1800 130 60 flat
glasses 1500 1900 84 12 flat
"""
FRONT_ITEMS = """
gecko 2610 1640 150 10 wall
"""
LAYERS = [
    (together(by_lamplight(room), outside, glows), WINDOW_ITEMS), (carp_frame, CARP_ITEMS), (carp_near, ''), (by_lamplight(left), RACK_ITEMS), (by_lamplight(sheets), ''), (cluster, LANTERN_ITEMS),
    (by_lamplight(low), CHEST_ITEMS), (by_lamplight(drawers), ''), (by_lamplight(along_wall), ''), (by_lamplight(master), STOOL_ITEMS), (by_lamplight(girl), ''),
    (by_lamplight(near), NEAR_ITEMS), (by_lamplight(long_sheet), FLOOR_ITEMS), (lamps_standing, ''), (by_lamplight(culprit), ''), (by_lamplight(front), FRONT_ITEMS),
]  # fmt: skip


def light():
    return haze(LAMPS[:4])


def bake(folder):
    bake_scene(folder, 'lantern_workshop', LAYERS, light, night=True)
