"""The farm on a winter morning: the snowman was nearly done when the pony came by. Pictures from back to front; things stand between them."""
import numpy as np

from baking.paint import *
from baking.relief import relief
from baking.stage import bake_scene

import farm
from figures.brush import curve, ribbon
from lantern_kit import together
from moods import dark, relit
from snow import *
from townsfolk import FAR_ON_HIP, GIGGLE, arm
from winter_folk import BROTHER, SISTER, child, pony

MORNING = ('#7f98d6', '#aec3ec', '#dde7fa', '#fffaf3')  # snow, from shade to light
BLUE = '#5d7cc8'  # shadows on it
BARK = '#6f5550'
EYE = 640  # horizon, also the far shore of the lake
GLOW = ((2200, 1000, 520, 420, '#e08a30'), (2200, 420, 300, 240, '#c87828'))  # lamps in the barn


def lamps():
    p = dark()
    for x, y, a, b, c in GLOW:
        p.path(oval(x, y, a, b), p.rad((0, c), (0.5, f'{c}/.5'), (1, f'{c}/0')))
    return p


def blue_shadows(colours, alpha):
    """summer's are grey"""
    return np.where(((colours.mean(-1) < 0.32) & (alpha < 0.85))[..., None], np.array([0.34, 0.45, 0.78], np.float32), colours)


def in_winter(paint_layer):
    return relit(paint_layer, (0.98, 0.95, 1.02), lamps, blue_shadows)

SHORE = [(-20, 1020), (300, 1000), (620, 972), (900, 950), (1180, 922), (1500, 892), (1800, 880), (2752, 880)]
LAKE = 'M0 648H1900V940Q1500 900 1150 960T560 1010T0 1060Z'
TRACK = [(2010, 1196), (1900, 1320), (1780, 1450), (1690, 1640), (1660, 1850), (1690, 2070), (1700, 2180)], [(2400, 1196), (2300, 1320), (2140, 1450), (2040, 1640), (2040, 1850), (2110, 2070), (2140, 2180)]


# ================================================================ far away
def sky(p):
    p.path(box(0, 0, W, 720), p.lin((0, '#5a9ad4'), (0.4, '#9ccaea'), (0.68, '#e2e4ea'), (0.84, '#ffdcb4'), (1, '#ffc48c')))
    p.path(oval(620, 610, 900, 420), p.rad((0, '#fff2c8/.95'), (0.3, '#ffe0a8/.5'), (1, '#ffd8a0/0')))
    for x, y, w, h in ((1240, 190, 330, 12), (1420, 226, 240, 9), (960, 330, 300, 11), (1560, 400, 300, 10), (1180, 440, 220, 8), (700, 250, 260, 9)):
        with p.group(blur=4):
            p.path(oval(x, y, w, h), p.lin((0, '#fffaf0'), (1, '#ffc8b0')), 'opacity=".8"')
            p.path(oval(x + 70, y - h, w * 0.6, h * 0.8), '#fff6ea', 'opacity=".7"')
    with p.group(op=0.85):  # the moon is still up
        p.path('M1500 96A48 48 0 1 0 1556 168A40 40 0 1 1 1500 96Z', '#fffdf4')


def far_houses(p):
    """their stoves are lit; smoke rises straight in the frost"""
    for x, w, h, lit in ((690, 62, 26, 1), (764, 50, 22, 1), (1130, 66, 28, 1), (1216, 52, 24, 0), (1420, 70, 28, 1), (1506, 50, 22, 1), (1590, 58, 24, 1)):
        y = 640
        p.path(box(x, y - h, w, h), p.lin((0, '#c88a6a'), (1, '#9a6a62')))
        for k in (0.22, 0.62):
            if lit:
                p.path(oval(x + w * (k + 0.08), y - h * 0.5, 14, 12), p.rad((0, '#ffc860/.9'), (1, '#ffc860/0')))
            p.path(box(x + w * k, y - h * 0.7, w * 0.16, h * 0.42), '#ffe9a0' if lit else '#6a6a88')
        p.path(smooth([(x - 9, y - h + 4), (x + w * 0.24, y - h * 1.75), (x + w * 0.8, y - h * 1.75), (x + w + 9, y - h + 4), (x + w * 0.5, y - h + 7)], True), p.lin((0, '#fffaf2'), (1, '#b8c8ee')))
        if lit:
            u, v = x + w * 0.72, y - h * 1.7
            p.path(box(u - 4, v - 12, 8, 18), '#a8685a')
            q = p.r.uniform(0.8, 1.3)
            p.path(ribbon([(u, v - 10, 5), (u + 5, v - 50 * q, 12), (u - 2, v - 100 * q, 18), (u + 12, v - 170 * q, 26)]), p.lin((0, '#ffffff/0'), (0.6, '#fff4ec/.7'), (1, '#fffaf4/.95')), 'filter="url(#b2)"')
    for q, c in ((box(1292, 592, 58, 50), '#f7ead6'), (box(1276, 556, 24, 86), '#fff6e4'), (poly(((1270, 560), (1288, 512), (1306, 560))), '#f4f6ff'), (poly(((1294, 596), (1312, 568), (1346, 568), (1358, 596))), '#f4f6ff')):
        p.path(q, p.lin((0, c), (1, mix(c, BLUE, 0.25)), to=(1, 0)))
    for x in (1310, 1330):
        p.path(box(x, 606, 9, 22, 4), '#ffd880')


def far_shore(p):
    for points, c, foot in (
        ([(-20, 560), (260, 452), (560, 520), (880, 420), (1180, 520), (1560, 440), (2000, 520), (2752, 470)], '#b4c6ee', 660),
        ([(-20, 600), (340, 552), (700, 590), (1010, 520), (1330, 580), (1700, 536), (2752, 560)], '#c8d6f4', 660),
    ):
        d = smooth(points) + f'L2752 {foot}L-20 {foot}Z'
        p.path(d, p.lin((0, '#fff1e2'), (0.4, mix(c, '#fff4ea', 0.5)), (1, c)))
        with p.group(clip=d):
            for (x0, y0), (x1, y1) in zip(points, points[1:]):
                if y1 > y0:
                    p.path(poly(((x0, y0 - 4), (x1, y1), (x1, y1 + 90), (x0 - 40, y0 + 120))), p.lin((0, '#8aa4de/.6'), (1, '#8aa4de/0')), 'filter="url(#b4)"')
    for x0, x1, y, size in ((-20, 640, 636, 44), (830, 1110, 634, 34), (1650, 1900, 636, 40), (300, 560, 590, 24), (1380, 1640, 584, 22)):
        x = x0
        while x < x1:  # woods
            h, w = size * p.r.uniform(0.7, 1.3), size * 0.24
            p.path(f'M{x-w:.0f} {y+8}L{x:.0f} {y-h:.0f}L{x+w:.0f} {y+8}Z', p.lin((0, '#7a9ab0'), (1, '#54789a')))
            p.path(f'M{x-w*.7:.0f} {y-h*.3:.0f}L{x:.0f} {y-h:.0f}L{x+w*.1:.0f} {y-h*.4:.0f}Z', '#fff2e6', 'opacity=".9"')
            x += w * p.r.uniform(1.0, 2.2)
    far_houses(p)


def ice(p):
    """the lake has frozen over; somebody was out on skates already"""
    r = p.r
    p.path(LAKE, p.lin((0, '#ffe4c0'), (0.16, '#f2e6e0'), (0.4, '#bcdcee'), (1, '#86bcdc')))
    with p.group(clip=LAKE):
        with p.group(blur=10, op=0.5):
            for x, w in ((690, 140), (1130, 150), (1290, 60), (1420, 150), (1590, 70), (300, 420)):
                p.path(box(x, 646, w, 90), p.lin((0, '#9a8aa0/.7'), (1, '#9a8aa0/0')))
            p.path(poly(((420, 650), (860, 650), (1160, 1000), (300, 1060))), p.lin((0, '#fff6d8'), (1, '#fff6d8/.1')), 'opacity=".8"')
        for _ in range(80):  # snow that the wind has swept together
            k = r.random() ** 1.3
            y = 656 + k * 380
            p.path(oval(r.uniform(-60, 1900), y, 30 + 190 * k * r.uniform(0.4, 1), 1.6 + 11 * k), p.lin((0, '#ffffff'), (1, '#e4eefc')), f'opacity="{r.uniform(.5, .95):.2f}"')
        for _ in range(46):
            k = r.random()
            x, y, w = r.uniform(0, 1800), 690 + k * 320, 50 + 240 * k
            p.line(f'M{x:.0f} {y:.0f}q{w/2:.0f} {r.uniform(-22, 22)*k:.0f} {w:.0f} {r.uniform(-8, 8):.0f}', r.choice(('#ffffff', '#ffffff', '#5f98c4')), 1.2 + 2 * k, 0.6)
        for x, y, s in ((250, 930, 1.0), (1290, 800, 0.6), (540, 760, 0.4)):  # cracks
            for a in (0.2, 1.9, 3.3, 4.6):
                u, v = x, y
                for k in range(4):
                    n, m = u + math.cos(a) * 70 * s, v + math.sin(a) * 16 * s
                    p.line(f'M{u:.0f} {v:.0f}L{n:.0f} {m:.0f}', '#ffffff', (4 - k) * s, 0.8)
                    u, v, a = n, m, a + r.uniform(-0.5, 0.5)


def skater(p, x, y, s, coat, scarf, flip=False):
    with p.group(tf=f'translate({x},{y}) scale({-s if flip else s},{s})'):
        p.path(oval(10, 2, 44, 5), BLUE, 'opacity=".5"')
        for d, w in (('M-4 -50L-10 -24L-2 -2', 11), ('M4 -50L20 -30L44 -22', 10)):
            p.line(d, '#4a4a6c', w)
        p.line('M-12 0H14M36 -14L56 -26', '#8a93a4', 4)
        p.line('M-2 -92L4 -52', coat, 30)
        p.line('M-2 -92L0 -56', lt(coat, 0.4), 8, 0.6)
        p.line('M-8 -98L-40 -84M8 -96L40 -106', coat, 11)
        p.line('M-8 -108Q-34 -112 -58 -98M-10 -104Q-34 -100 -50 -88', scarf, 8)
        p.path(oval(4, -124, 16, 17), '#f2c09c')
        p.path('M-13 -126Q-12 -148 6 -146Q22 -142 20 -126Z', scarf)
        p.path(oval(2, -148, 7, 7), '#fffaf0')


def drifted(p, far, near, n):
    """snow as the wind has left it: a few long low waves, bright where they rise and blue behind them"""
    r = p.r
    with p.group(blur=24, op=0.8):
        for _ in range(46):
            k = r.random()
            p.path(oval(r.uniform(0, W), far + (near - far) * k, (120 + 380 * k) * r.uniform(0.6, 1.2), 12 + 40 * k), r.choice(('#fffaf2', '#fff3ea', '#a9bfec', '#b4c8f0')), f'opacity="{r.uniform(.3, .7):.2f}"')
    for y, x in sorted((far + 30 + (near - far) * (j + r.random()) / n, r.uniform(-100, W + 100)) for j in range(n)):
        k = (y - far) / (near - far)
        w, h = (300 + 560 * k) * r.uniform(0.7, 1.2), (14 + 46 * k) * r.uniform(0.7, 1.3)
        q, m = r.uniform(-0.3, 0.3) * w, (-1) ** r.randrange(2)
        crest = smooth([(x - w, y + h * 0.6 * m), (x - w * 0.5 + q, y - h * 0.1), (x + q, y - h * 0.7), (x + w * 0.5 + q, y - h * 0.2), (x + w, y - h * 0.5 * m)])
        with p.group(clip=f'{crest}V{y-300:.0f}H{x-w:.0f}Z'):
            p.path(oval(x + q, y, w * 0.56, h * 0.9), '#809cdc', 'opacity=".5" filter="url(#b10)"')
        with p.group(clip=f'{crest}V{y+400:.0f}H{x-w:.0f}Z'):
            p.path(oval(x + q, y + h * 0.2, w * 0.62, h * 1.3), '#fffcf5', 'opacity=".95" filter="url(#b24)"')
    for _ in range(120):  # it glitters
        x, y, s = r.uniform(0, W), r.uniform(far, near), r.uniform(1, 3.4)
        p.path(f'M{x:.0f} {y-s*2:.0f}L{x+s*.5:.1f} {y:.0f}L{x:.0f} {y+s*2:.0f}L{x-s*.5:.1f} {y:.0f}ZM{x-s*2:.0f} {y:.0f}L{x:.0f} {y-s*.5:.1f}L{x+s*2:.0f} {y:.0f}L{x:.0f} {y+s*.5:.1f}Z', '#ffffff')


def ground(p):
    d = smooth(SHORE) + f'L{W+20} {H}L-20 {H}Z'
    with p.group(blur=4, op=0.7, move=(0, -7)):
        p.line(smooth(SHORE), '#ffffff', 16)
    p.path(d, p.lin((0, '#fff3e6'), (0.16, '#eef0fa'), (0.5, '#d6e1f8'), (1, '#bccff2')))
    with p.group(clip=d):
        drifted(p, 960, H, 17)


def track(p):
    """from the barn to the viewer: shovelled, trodden and marked by runners"""
    r = p.r
    left, right = TRACK
    outline = smooth(left) + 'L' + smooth(right[::-1])[1:] + 'Z'
    with p.group(blur=10, op=0.55):
        p.line(outline, BLUE, 30)
    p.path(outline, p.lin((0, '#c2b4c4'), (0.3, '#b4bfe2'), (1, '#9fb4e2')))
    at = lambda t, y: along(left, y) + ((along(right, y) or 0) - along(left, y)) * t
    with p.group(clip=outline):
        for _ in range(150):
            y = r.uniform(1200, 2060)
            k = (y - 1200) / 860
            x = at(r.uniform(0.02, 0.98), y)
            p.path(oval(x, y, (20 + 60 * k) * r.uniform(0.6, 1.3), (4 + 10 * k) * r.uniform(0.6, 1.3)), r.choice(('#e6ecfa', '#f2f0f6', '#8aa0d6')), f'opacity="{r.uniform(.25, .6):.2f}"')
        for t in (0.3, 0.36, 0.66, 0.72):  # runners of the sledge
            pts = [(at(t, y), y) for y in range(1200, 2066, 60)]
            for a, b in zip(pts, pts[1:]):
                w = 5 + 12 * (a[1] - 1200) / 860
                p.line(poly((a, b), False), '#6f88c8', w, 0.8)
                p.line(poly(((a[0] + w * 0.7, a[1]), (b[0] + w * 0.7, b[1])), False), '#fffaf4', w * 0.4, 0.8)
        for k in range(18):  # boots
            y = 1230 + 46 * k
            q = (y - 1200) / 860
            x, s = at(0.5 + 0.05 * (-1) ** k, y), 9 + 15 * q
            p.path(oval(x, y, s * 0.7, s * 0.8) + oval(x - 2, y + s * 1.2, s * 0.5, s * 0.4), '#7088c6', 'opacity=".8"')
            p.path(oval(x + 2, y + s * 0.5, s * 0.5, s * 0.3), '#dfe6f8', 'opacity=".6"')
        for _ in range(90):  # straw has fallen from the load
            y = 1200 + 500 * r.random() ** 1.8
            x, a = at(r.random(), y), r.uniform(-0.5, 0.5)
            p.line(f'M{x:.0f} {y:.0f}l{26*math.cos(a):.0f} {10*math.sin(a):.0f}', ramp(STRAW, r.uniform(0.3, 1)), 3)
    for side, line in ((-1, left), (1, right)):
        bank(p, line, side)


def bank(p, line, side):
    """what the shovel has thrown aside; the sun comes from the left"""
    r = p.r
    crest, inner, outer = [], [], []
    for y in range(line[0][1], line[-1][1], 34):
        k = (y - line[0][1]) / 900
        x, w = along(line, y), 26 + 84 * k
        inner.append((x - side * w * r.uniform(0.1, 0.34), y + 8 * k))
        crest.append((x + side * w * r.uniform(0.35, 0.6), y - (14 + 40 * k) * r.uniform(0.6, 1.2)))
        outer.append((x + side * w * r.uniform(1.5, 2), y + r.uniform(-8, 8)))
    with p.group(blur=24):
        p.path(smooth(crest) + 'L' + smooth(outer[::-1])[1:] + 'Z', '#fffaf3' if side < 0 else '#c3d2f3', 'opacity=".8"')
    face = smooth(crest) + 'L' + smooth(inner[::-1])[1:] + 'Z'
    p.path(face, '#93a9de' if side < 0 else '#fff6ea')
    with p.group(clip=face):
        p.line(smooth(inner), '#6f88cc' if side < 0 else '#b4c6ee', 30, 0.8, 'filter="url(#b10)"')
    p.line(smooth(crest), '#fffdf8', 9, 0.9, 'filter="url(#b2)"')
    for _ in range(26):  # clods
        i = r.randrange(len(crest) - 1)
        k = i / len(crest)
        t, s = r.random(), (6 + 13 * k) * r.uniform(0.5, 1.4)
        x, y = inner[i][0] + (outer[i][0] - inner[i][0]) * t, inner[i][1] + (crest[i][1] - inner[i][1]) * (1 - abs(2 * t - 1))
        q = [(x + math.cos(a) * s * r.uniform(0.8, 1.2), y + math.sin(a) * s * 0.7 * r.uniform(0.8, 1.2)) for a in (0, 1.1, 2.2, 3.1, 4.2, 5.3)]
        p.path(smooth([(u + s * 0.5, v + s * 0.4) for u, v in q], True), BLUE, 'opacity=".4"')
        p.path(smooth(q, True), p.lin((0, '#ffffff'), (0.5, '#f0f3fc'), (1, '#9fb4e4'), to=(0.7, 1)))


def prints(p, points, size, kind):
    """where something has walked"""
    for (x0, y0), (x1, y1) in zip(points, points[1:]):
        n = max(1, int(math.hypot(x1 - x0, y1 - y0) / (size * 3)))
        for k in range(n):
            x, y, a = x0 + (x1 - x0) * k / n, y0 + (y1 - y0) * k / n, math.atan2(y1 - y0, x1 - x0)
            side = (-1) ** k * size * 0.5
            spots = {'hoof': ((0, side, 0.5),), 'boot': ((0, side, 0.62), (-0.8, side, 0.4)), 'hare': ((0.9, -size * 0.4, 0.42), (0.9, size * 0.4, 0.42), (0, 0, 0.26), (-0.8, 0, 0.26))}[kind]
            for u, v, s in spots:
                X, Y = x + math.cos(a) * u * size - math.sin(a) * v, y + (math.sin(a) * u * size + math.cos(a) * v) * 0.5
                p.path(oval(X, Y, size * s, size * s * 0.55), '#7f98d4', 'opacity=".85"')
                p.path(oval(X + size * 0.1, Y + size * s * 0.34, size * s * 0.8, size * s * 0.24), '#ffffff', 'opacity=".8"')


def jetty(p):
    farm.jetty(p)
    snow_on = smooth([(712, 794), (786, 796), (860, 874), (946, 972), (880, 962), (806, 980), (790, 900), (744, 852)], True)
    p.shadow(snow_on, 4, 0.4, 3, 7, '#3a4c86')
    p.path(snow_on, p.lin((0, '#fff4e8'), (0.6, '#f0f3fc'), (1, '#c4d3f2')))
    for x, y in ((704, 769), (800, 769), (742, 838), (886, 836)):
        p.path(oval(x, y, 14, 9), '#fffaf2')
    farm.boat(p, 'back')
    p.path(smooth([(912, 862), (980, 846), (1060, 850), (1140, 848), (1182, 866), (1100, 890), (980, 888)], True), p.lin((0, '#ffffff'), (1, '#bccdf0')))


def back():
    p = Pic(seed=241)
    sky(p)
    far_shore(p)
    ice(p)
    skater(p, 640, 742, 0.5, '#d2483c', '#f2bc4c')
    skater(p, 548, 800, 0.6, '#3f7aa8', '#e8a83c', True)
    ground(p)
    track(p)
    tree_shadow(p)
    prints(p, [(560, 1010), (700, 1200), (860, 1320), (900, 1420)], 17, 'boot')
    prints(p, [(1120, 2060), (1280, 1960), (1330, 1900)], 30, 'hoof')
    prints(p, [(60, 1420), (260, 1560), (520, 1590), (700, 2060)], 17, 'hare')
    jetty(p)
    return p


# ================================================================ the barn
def barn():
    """a lamp burns inside, somebody is milking"""
    p = Pic((1560, 40, W, 1300), 242)
    for x, y, s in ((2740, 1190, 1.5), (2660, 1130, 0.9)):
        snowy_fir(p, x, y, s, '#2c5a5c', MORNING)
    farm.barn(p)
    p.line('M2200 720V752', '#2a1c20', 5)
    p.path(oval(2200, 790, 150, 130), p.rad((0, '#fff0b0/.9'), (0.3, '#ffd070/.45'), (1, '#ffc050/0')))
    p.path(box(2180, 762, 40, 52, 8), p.lin((0, '#fffbe0'), (1, '#ffd468')))
    for y in (750, 812):
        metal(p, box(2174, y, 52, 13, 5), '#6a5a50', (0, 1))
    return p


def on_the_barn():
    p = Pic((1560, 40, W, 1400), 243)
    a, b, c, d = farm.into((1938, 262), 0.8), (1932, 252), (1704, 588), farm.into((1704, 588), 0.8)
    p.path(poly((a, b, c, (d[0] - 4, d[1] + 10))), p.lin((0, MORNING[3]), (1, MORNING[1])))
    for points, depth in (
        ([(1676, 606), (1770, 450), (1868, 300), (2030, 184), (2196, 84)], 58),
        ([(2196, 84), (2360, 184), (2526, 300), (2610, 450), (2680, 606)], 58),
    ):
        snow(p, points, depth, 0.4, MORNING)
    for points, depth in (([(2014, 512), (2120, 510), (2240, 512), (2386, 512)], 24), ([(2030, 266), (2200, 264), (2374, 266)], 18), ([(1790, 676), (2000, 674), (2300, 676), (2610, 676)], 16)):
        snow(p, points, depth, 0.5, MORNING)
    icicles(p, 2010, 2390, 536, 46)
    icicles(p, 1786, 2610, 654, 40)
    icicles(p, 1600, 1690, 610, 50)
    snowy_fir(p, 2742, 1300, 0.92, '#2c5a5c', MORNING)
    return p


# ================================================================ the yard
def grow():
    """an old tree: its trunk, great boughs with their width at both ends, twigs with theirs, and which of them carry snow"""
    r = random.Random(244)
    lines, caps = [], []

    def twig(x, y, a, length, w, left):
        bend = r.uniform(-0.35, 0.35)
        mx, my = x + math.cos(a) * length * 0.5, y + math.sin(a) * length * 0.5
        ex, ey = mx + math.cos(a + bend) * length * 0.5, my + math.sin(a + bend) * length * 0.5
        lines.append((w, f'M{x:.0f} {y:.0f}Q{mx:.0f} {my:.0f} {ex:.0f} {ey:.0f}'))
        if abs(math.cos(a + bend / 2)) > 0.34:
            caps.append((w, x, y, mx, my, ex, ey))
        if left:
            for t in [r.uniform(-0.75, -0.25), r.uniform(0.2, 0.75)] + [r.uniform(-0.3, 0.3)] * (r.random() < 0.3):
                twig(ex, ey, a + bend + t, length * r.uniform(0.66, 0.86), w * 0.62, left - 1)

    trunk = [(394, 1362), (384, 1180), (398, 960), (412, 740), (424, 500), (408, 280), (430, -60)]
    great = [
        ([(396, 900), (300, 690), (150, 520), (-30, 420)], 78, 26), ([(410, 880), (520, 680), (690, 540), (930, 452)], 76, 10), ([(414, 640), (360, 420), (250, 250), (150, -40)], 66, 18),
        ([(420, 620), (480, 400), (590, 240), (650, -40)], 64, 18), ([(540, 650), (690, 420), (820, 300)], 36, 14), ([(270, 650), (120, 380), (20, 250)], 40, 15),
    ]  # fmt: skip
    for points, w0, w1 in great:
        n = len(points) - 1
        for k in range(1, 8):
            t = 0.3 + 0.7 * k / 7
            i = min(n - 1, int(t * n))
            (x0, y0), (x1, y1) = points[i], points[i + 1]
            f = t * n - i
            x, y, a = x0 + (x1 - x0) * f, y0 + (y1 - y0) * f, math.atan2(y1 - y0, x1 - x0)
            twig(x, y, a + (r.uniform(0.5, 1.0) * (-1) ** k if k < 7 else r.uniform(-0.2, 0.2)), r.uniform(90, 130), w0 * 0.24 * (1.2 - t * 0.5), 4)
    return trunk, great, lines, caps


def tree_shadow(p):
    """the sun is low: it lies far over the snow"""
    trunk, great, lines, _ = grow()
    with p.group(tf='matrix(1 0 -.86 -.2 1175 1639)', op=0.3), p.group(blur=4):
        for points, w0, w1 in [(trunk, 220, 30), *great]:
            p.line(smooth(points), BLUE, (w0 + w1) * 0.8)
        for w, d in lines:
            if w > 7:
                p.line(d, BLUE, w * 2)


def bare_tree(p):
    """snow lies on every bough"""
    trunk, great, lines, caps = grow()
    for w, d in lines:
        p.line(d, dk(BARK, 0.25), w)
    for w, d in lines:
        if w > 5:
            p.line(d, lt(BARK, 0.35), w * 0.35, 0.7, f'transform="translate({-w*.22:.1f},{-w*.2:.1f})"')
    for w, x, y, mx, my, ex, ey in caps:
        u = max(3.2, w * 0.72)
        p.line(f'M{x:.0f} {y-w*.42-u*.2:.1f}Q{mx:.0f} {my-w*.5-u*.6:.1f} {ex:.0f} {ey-w*.3-u*.1:.1f}', MORNING[1], u * 1.25)
        p.line(f'M{x:.0f} {y-w*.5-u*.3:.1f}Q{mx:.0f} {my-w*.55-u*.75:.1f} {ex:.0f} {ey-w*.36-u*.2:.1f}', MORNING[3], u)
    for x, y, e in ((300, 1352, -60), (500, 1350, 70)):
        limb(p, [(390 + (x - 390) * 0.4, 1240), (x, y - 30), (x + e, y)], 66, 14, BARK)
    for points, w0, w1 in great:
        limb(p, points, w0, w1, BARK)
    limb(p, trunk, 146, 12, BARK)
    for points, w0, w1 in great:
        on_bough(p, points, w0, w1)
    p.path(oval(386, 1010, 24, 34), p.lin((0, '#1a0f18'), (1, '#4a3038')))
    p.line(oval(386, 1010, 27, 38), lt(BARK, 0.3), 6, 0.6)
    p.path('M365 1028Q376 1020 388 1026T407 1028Q402 1046 386 1047T365 1028Z', '#fffaf3')


def on_bough(p, points, w0, w1):
    """snow along its upper side, thicker where it lies level"""
    line = curve(points, 10)
    top, n = [], len(line) - 1
    for k, (x, y) in enumerate(line):
        (x0, y0), (x1, y1) = line[max(0, k - 1)], line[min(n, k + 1)]
        q = math.hypot(x1 - x0, y1 - y0) or 1
        level = abs(x1 - x0) / q
        w = (w0 + (w1 - w0) * k / n) / 2
        side = 1 if x1 > x0 else -1
        nx, ny = side * (y1 - y0) / q, -side * (x1 - x0) / q
        thick = max(0, level - 0.3) * 30 * p.r.uniform(0.75, 1.25) * min(1, max(0, k / n - 0.2) * 6) * min(1, (n - k) / 2 + 0.3)
        top.append((x + nx * w * 0.7, y + ny * w * 0.7, thick))
    for dy, c in ((5, MORNING[1]), (0, MORNING[3])):
        p.path(ribbon([(x, y - t * 0.2 + dy, t) for x, y, t in top], 2), c)


def snowy_fence(p, points, h=116, w=28, gap=24, c='#c9a98c'):
    """palings of old wood, each with a cap of snow"""
    y_at = lambda x: next((a[1] + (b[1] - a[1]) * (x - a[0]) / (b[0] - a[0]) for a, b in zip(points, points[1:]) if a[0] <= x <= b[0]), points[-1][1])
    for k in (0.30, 0.72):
        wood(p, poly([(x, y - h * k - 8) for x, y in points] + [(x, y - h * k + 8) for x, y in points[::-1]]), dk(c, 0.16), 'H', 0.25)
        p.line(smooth([(x, y - h * k - 11) for x, y in points]), MORNING[3], 9)
    x = points[0][0]
    while x < points[-1][0] - w:
        y, high = y_at(x) + p.r.uniform(-2, 3), h * p.r.uniform(0.95, 1.04)
        picket(p, x, y, w, high, mix(c, '#a8887a', p.r.random() * 0.5))
        top, s = y - high, p.r.uniform(0.8, 1.25)
        p.path(smooth([(x - 5, top + 19), (x + w * 0.2, top - 2 - 9 * s), (x + w / 2, top - 8 - 9 * s), (x + w * 0.8, top - 2 - 8 * s), (x + w + 5, top + 18), (x + w / 2, top + 13)], True), p.lin((0, MORNING[3]), (1, MORNING[1])))
        x += w + gap
    for x in range(int(points[0][0]), int(points[-1][0]), 44):
        drift(p, x, y_at(x) + 14, p.r.uniform(90, 170), p.r.uniform(18, 42), MORNING)


def fence():
    p = Pic((0, 820, 1800, 1240), 246)
    farm.boat(p, 'front')
    p.path(smooth([(880, 918), (960, 926), (1060, 934), (1160, 926), (1216, 914), (1190, 940), (1050, 950), (920, 940)], True), p.lin((0, '#ffffff'), (1, '#cfe0f4')))
    snowy_fence(p, [(-20, 1166), (500, 1134), (1000, 1098), (1500, 1066), (1742, 1054)])
    return p


def tree():
    """with a swing"""
    p = Pic((0, 0, 1300, 1440), 244)
    bare_tree(p)
    for x, w, h in ((250, 190, 40), (400, 260, 54), (540, 200, 38)):
        drift(p, x, 1386, w, h, MORNING)
    for dx, c in ((0, '#6a5040'), (-1, '#e0c49c')):
        p.line(f'M{196+dx} 530V600', c, 6 + 4 * dx)
    for x in (618, 776):
        p.line(f'M{x} 520L{x+4} 1142', '#6a5040', 8)
        p.line(f'M{x-1} 520L{x+3} 1142', '#e0c49c', 4, 0.9, 'stroke-dasharray="9 6"')
    wood(p, poly(((610, 1128), (782, 1128), (796, 1146), (596, 1146))), '#c0905a')
    wood(p, box(596, 1146, 200, 18, 3), '#9a6a3e')
    return p


def well():
    p = Pic((1080, 640, 1860, 1400), 245)
    p.path(poly(((1300, 1300), (1520, 1270), (1860, 1330), (1860, 1390), (1500, 1350))), BLUE, 'opacity=".45" filter="url(#b10)"')
    farm.well(p)
    snowy_roof(p, (1200, 706), (1506, 706), (1560, 806), (1142, 806), MORNING)
    icicles(p, 1146, 1560, 858, 62)
    snow(p, [(1190, 1104), (1230, 1124), (1300, 1136), (1350, 1138)], 20, 0.7, MORNING)
    snow(p, [(1400, 1138), (1450, 1128), (1500, 1108)], 18, 0.7, MORNING)
    for x, w, h in ((1200, 170, 40), (1350, 260, 34), (1500, 190, 46)):
        drift(p, x, 1298, w, h, MORNING)
    farm.barrel(p, 1668, 1262, 150, 186)
    snow(p, [(1604, 1078), (1640, 1088), (1690, 1088), (1732, 1078)], 30, 0.5, MORNING)
    drift(p, 1668, 1282, 220, 36, MORNING)
    return p


# ================================================================ the snowman
MAN = 1010, 1812


def coal(p, x, y, r):
    p.path(oval(x + r * 0.3, y + r * 0.4, r * 1.1, r), BLUE, 'opacity=".5"')
    p.path(smooth([(x + math.cos(k * 1.05) * r * p.r.uniform(0.8, 1.1), y + math.sin(k * 1.05) * r * p.r.uniform(0.8, 1.1)) for k in range(6)], True), p.lin((0, '#6a6478'), (1, '#1c1824')))


def twig_arm(p, points):
    limb(p, points, 17, 8, BARK)
    (x0, y0), (x, y) = points[-2:]
    a = math.atan2(y - y0, x - x0)
    for t in (-0.7, 0, 0.6):
        limb(p, [(x - math.cos(a) * 6, y - math.sin(a) * 6), (x + math.cos(a + t) * 44, y + math.sin(a + t) * 44)], 8, 4, BARK)


def snowman():
    """it can't believe it: where its nose was there is a hole"""
    x, y = MAN
    p = Pic((700, 1100, 1420, 1900), 251)
    p.path(oval(x + 190, y + 4, 330, 42), BLUE, 'opacity=".5" filter="url(#b10)"')
    twig_arm(p, [(x - 100, y - 400), (x - 200, y - 470), (x - 244, y - 590)])
    for u, v, a, b in ((0, -146, 196, 164), (6, -374, 146, 128), (4, -556, 112, 104)):
        d = smooth([(x + u + a * math.cos(k * 0.5236) * p.r.uniform(0.98, 1.02), y + v + b * math.sin(k * 0.5236) * p.r.uniform(0.98, 1.02)) for k in range(12)], True)
        with relief(p, a * 1.9, 0.7, 0.9, '#6f8ad2', '#ffffff'):
            p.path(d, p.lin((0, '#fffaf2'), (0.5, '#f2f4fd'), (1, '#c9d6f5')))
        with p.group(clip=d):
            for _ in range(26):  # patted by many hands
                q, t = math.sqrt(p.r.random()) * 0.9, p.r.uniform(0, 6.3)
                p.path(oval(x + u + math.cos(t) * q * a, y + v + math.sin(t) * q * b, p.r.uniform(10, 34), p.r.uniform(5, 13)), p.r.choice(('#ffffff', '#a9bdea')), f'opacity="{p.r.uniform(.15, .36):.2f}" filter="url(#b2)"')
        if v < -500:
            p.line(f'M{x-104} {y-474}Q{x+6} {y-430} {x+112} {y-476}', '#3f5a9c', 14, 0.5, 'filter="url(#b4)"')
    for v in (-420, -352, -280):
        coal(p, x + 24, y + v, 14)
    for u in (-34, 52):
        coal(p, x + u, y - 586, 15)
        p.path(oval(x + u - 4, y - 591, 4, 4), '#ffffff')
    for k in range(9):  # a round mouth
        a = k * 0.698
        coal(p, x + 12 + math.cos(a) * 22, y - 498 + math.sin(a) * 20, 7)
    p.path(oval(x + 12, y - 548, 17, 18), p.lin((0, '#5f7cc4'), (1, '#c6d4f4')))
    p.line(f'M{x-2} {y-538}Q{x+12} {y-524} {x+28} {y-540}', '#ffffff', 5)
    for a, b, q, e in ((-58, -616, -20, -636), (36, -640, 74, -620)):  # brows of twigs
        p.line(f'M{x+a} {y+b}Q{x+(a+q)/2} {y+min(b, e)-10} {x+q} {y+e}', BARK, 8)
    red, gold = '#2f8f7c', '#f6e2b0'
    with relief(p, 60):
        p.path(ribbon([(x + 70, y - 452, 52), (x + 106, y - 380, 58), (x + 100, y - 300, 56)]), red)
        p.path(ribbon([(x - 112, y - 486, 46), (x - 50, y - 446, 60), (x + 50, y - 442, 62), (x + 122, y - 482, 48)]), red)
    for k in range(6):
        u = x - 84 + k * 36
        p.line(f'M{u} {y-478+abs(k-2.5)*-7:.0f}q9 24 2 48', gold, 10, 0.9)
    for v in (-360, -326):
        p.line(f'M{x+74} {y+v}L{x+130} {y+v+5}', gold, 9, 0.9)
    for k in range(5):
        p.line(f'M{x+78+k*11} {y-302}l{p.r.uniform(-3, 3):.0f} 24', (red, gold)[k % 2], 6)
    twig_arm(p, [(x + 112, y - 392), (x + 190, y - 350), (x + 236, y - 268)])
    for u, w, h in ((-130, 210, 40), (20, 300, 46), (160, 200, 36)):
        drift(p, x + u, y + 18, w, h, MORNING)
    return p


def felt_hat(p):
    """a grown-up's, held by its brim"""
    with relief(p, 90):
        p.path(ribbon([(-190, -70, 60), (0, -30, 90), (210, -90, 60)]), '#4a6a4c')
    with relief(p, 200):
        p.path(smooth([(-120, -60), (-116, -220), (-50, -290), (10, -262), (70, -300), (130, -230), (136, -80), (0, -40)], True), '#4a6a4c')
        p.path(ribbon([(-124, -96, 50), (0, -66, 56), (140, -112, 50)]), '#c8483c')
    with relief(p, 50):
        p.path(ribbon([(100, -120, 20), (170, -260, 54), (200, -390, 8)]), '#f4e2bc')


def brother():
    """he was about to put the hat on"""
    p = Pic((1080, 1060, 1500, 1860), 252)
    crate(p, 1188, 1690, 190, 92)
    crate(p, 1188, 1690, 190, 92, part='front')
    child(p, 1280, 1692, 0.29, BROTHER, arm((330, -1290), (440, -1590), 'hold', over=True, holds=felt_hat), FAR_ON_HIP, mood='sulk', nod=-4, flip=True, gaze=(-0.4, 0.15))
    return p


def sister():
    p = Pic((560, 1220, 1000, 1960), 253)
    p.path(oval(760, 1906, 150, 16), BLUE, 'opacity=".55" filter="url(#b4)"')
    child(p, 700, 1908, 0.35, SISTER, GIGGLE, arm((-310, -1000), (-300, -780)), mood='blink', nod=4)
    for u, w in ((660, 110), (730, 130)):
        drift(p, u, 1920, w, 22, MORNING)
    return p


PONY = 1560, 1930


def thief():
    p = Pic((1240, 1380, 1960, 2000), 254)
    x, y = PONY
    p.path(oval(x + 60, y + 6, 250, 26), BLUE, 'opacity=".5" filter="url(#b10)"')
    pony(p, x, y, 0.92)
    for _ in range(26):  # snow flies
        u, v, s = x + p.r.uniform(-290, -60), y + 10 - 130 * p.r.random() ** 2, p.r.uniform(3, 13)
        p.path(oval(u, v, s, s * 0.8), p.lin((0, '#ffffff'), (1, '#b8caf0')))
    return p


# ================================================================ hay on a sledge
LOAD = [(2030, 1500), (2080, 1420), (2180, 1362), (2300, 1322), (2430, 1344), (2550, 1326), (2650, 1392), (2760, 1500)]


def sledge():
    p = Pic((1880, 1260, W, 1980), 255)
    p.path(poly(((2010, 1800), (2752, 1780), (2752, 1960), (2160, 1900))), BLUE, 'opacity=".5" filter="url(#b24)"')
    limb(p, [(2760, 1758), (2140, 1762), (2020, 1726), (1976, 1646), (2010, 1596)], 24, 20, '#7a4a38')  # the far runner
    p.path(box(2040, 1500, 712, 180), '#3a2220')
    hay(p, smooth(LOAD) + 'L2760 1660L2034 1660Z', (2030, 1320, 2760, 1650), 2300, LOAD[1:-1], size=74)
    snow(p, [(2300, 1336), (2380, 1340), (2430, 1344), (2550, 1330), (2650, 1392), (2740, 1480)], 40, 1.1, MORNING)
    return p


def sledge_front():
    p = Pic((1880, 1400, W, 1980), 256)
    for x in (2130, 2330, 2530, 2710):  # posts down to the runner
        wood(p, box(x, 1600, 26, 200, 4), '#8a5230', 'V')
    for k, c in enumerate(('#b8483a', '#a83e34')):
        d = box(2016, 1524 + k * 66, 740, 58, 5)
        p.shadow(d, 4, 0.6, 4, 8)
        wood(p, d, c)
        p.line(f'M2030 {1553+k*66}H2752', '#f2d9a0', 5, 0.8)
    for k in range(9):
        u, v = 2070 + k * 80, 1586
        for a in range(4):
            p.path(oval(u + math.cos(a * 1.571) * 11, v + math.sin(a * 1.571) * 11, 9, 9), '#f2d9a0')
        p.path(oval(u, v, 6, 6), '#3f7f8c')
    for x in (2036, 2236, 2436, 2636):
        d = box(x, 1462, 34, 200, 6)
        p.shadow(d, 4, 0.5, 6, 6)
        wood(p, d, '#8a5230', 'V')
        p.path(oval(x + 17, 1458, 22, 11), MORNING[3])
    straws(p, 2030, 2730, 1512, 190, 60)
    straws(p, 2050, 2720, 1516, 110, 54, hang=0.9)
    limb(p, [(2760, 1808), (2140, 1812), (2004, 1776), (1950, 1690), (1984, 1630)], 34, 26, '#a8683c')
    p.line('M2752 1830H2150Q2030 1826 1960 1760', '#8f97ac', 8)
    snow(p, [(2080, 1798), (2200, 1796), (2500, 1794), (2752, 1792)], 14, 0.6, MORNING)
    for x, w, h in ((2180, 260, 40), (2420, 330, 54), (2660, 300, 60)):
        drift(p, x, 1852, w, h, MORNING)
    return p


# ================================================================ the pond
POND = [(-60, 1800), (120, 1770), (290, 1810), (400, 1900), (420, 2010), (380, 2110), (-60, 2110)]


def pond():
    """frozen; a duck has landed on it, and slid"""
    p = Pic((0, 1640, 560, H), 257)
    r = p.r
    d = smooth(POND, True)
    p.line(d, '#8aa4de', 44, 0.7, 'filter="url(#b10)"')
    p.path(d, p.lin((0, '#e6f2fa'), (0.4, '#a9d4e8'), (1, '#6fb0d0')))
    with p.group(clip=d):
        for _ in range(14):
            p.path(oval(r.uniform(0, 400), r.uniform(1790, 2040), r.uniform(30, 110), r.uniform(4, 12)), '#ffffff', f'opacity="{r.uniform(.4, .9):.2f}"')
        for k in range(4):
            p.line(f'M{-20+k*8} {1890+k*9}Q120 {1850+k*10} 250 {1912+k*8}', '#ffffff', 4, 0.8)
        p.line(d, '#3f7fa8', 26, 0.5, 'filter="url(#b4)"')
        for a in (0.3, 1.5, 2.7, 4.0, 5.2):
            u, v = 300, 1960
            for k in range(4):
                n, m = u + math.cos(a) * 46, v + math.sin(a) * 20
                p.line(f'M{u:.0f} {v:.0f}L{n:.0f} {m:.0f}', '#ffffff', 4.5 - k, 0.9)
                u, v, a = n, m, a + r.uniform(-0.5, 0.5)
    for k in range(22):
        u = k / 21 * 5
        i = min(4, int(u))
        x, y = (POND[i][j] + (POND[i + 1][j] - POND[i][j]) * (u - i) for j in (0, 1))
        s = r.uniform(40, 78)
        x, y = x + r.gauss(0, 5) - s / 2, y + r.gauss(0, 5) - s * 0.3
        p.shadow(oval(x + s * 0.55, y + s * 0.5, s * 0.5, 9), 4, 0.5, 3, 4, '#3a4c86')
        stone(p, x, y, s, s * r.uniform(0.5, 0.66), mix('#a8a4ac', r.choice(('#8d93a4', '#a08b88')), r.random()))
        p.path(smooth([(x - 3, y + s * 0.2), (x + s * 0.2, y - s * 0.14), (x + s * 0.6, y - s * 0.17), (x + s + 3, y + s * 0.18), (x + s * 0.7, y + s * 0.26), (x + s * 0.4, y + s * 0.2)], True), p.lin((0, MORNING[3]), (1, '#ccd9f6')))
    return p


def woodpile():
    """by the chopping block, under snow"""
    p = Pic((0, 1280, 620, 1640), 259)
    p.path(poly(((20, 1530), (360, 1530), (600, 1580), (590, 1610), (60, 1570))), BLUE, 'opacity=".5" filter="url(#b10)"')
    for row in range(4):
        x = -20 + row % 2 * 26
        while x < 300 - row * 16:
            s = p.r.uniform(24, 31)
            x += s
            y = 1524 - row * 47
            c = mix('#e8bc84', '#c88a5a', p.r.random())
            p.path(oval(x + 4, y + 5, s, s), '#3a2430')
            p.path(oval(x, y, s, s), p.lin((0, '#8a6450'), (1, '#5a3c34')))
            p.path(oval(x - 1, y - 1, s * 0.82, s * 0.82), p.lin((0, lt(c, 0.3)), (1, dk(c, 0.12))))
            for q in (0.6, 0.38, 0.16):
                p.line(oval(x, y, s * q, s * q), dk(c, 0.4), 2, 0.6)
            x += s - 2
    snow(p, [(-20, 1366), (70, 1360), (170, 1362), (270, 1384), (310, 1440)], 56, 0.5, MORNING)
    block = 'M380 1480V1560Q440 1586 500 1560V1480Z'
    p.path(oval(470, 1566, 90, 16), BLUE, 'opacity=".6" filter="url(#b4)"')
    p.path(block, p.lin((0, '#6a4a3c'), (0.3, '#9a745c'), (1, '#4a3230'), to=(1, 0)))
    p.texture(block, 'grainV', 0.6)
    p.path(oval(440, 1480, 60, 20), p.lin((0, '#f2cc98'), (1, '#cf9a64')))
    for q in (0.7, 0.4):
        p.line(oval(440, 1480, 60 * q, 20 * q), '#9a6a44', 2, 0.6)
    for x, w, h in ((60, 260, 34), (230, 260, 40), (440, 210, 26)):
        drift(p, x, 1574, w, h, MORNING)
    return p


def frozen_reeds(p, x0, x1, y, h, n):
    """dry, each cattail with a cap of snow"""
    for _ in range(n):
        x, length = p.r.uniform(x0, x1), h * p.r.uniform(0.6, 1)
        b = p.r.gauss(0, 0.1) * length
        c = ramp(('#8a6a4a', '#c09a62', '#ecd09a'), p.r.random())
        if p.r.random() < 0.4:
            p.line(f'M{x:.0f} {y}Q{x:.0f} {y-length*.6:.0f} {x+b:.0f} {y-length:.0f}', '#a08050', 6)
            with p.group(tf=f'translate({x+b:.0f},{y-length:.0f}) rotate({math.degrees(math.atan2(b, length)):.0f})'):
                d = box(-11, -6, 22, 84, 11)
                p.path(d, p.lin((0, '#a8704a'), (0.35, '#7a4a32'), (1, '#40231f'), to=(1, 0)))
                p.path(smooth([(-14, 8), (-10, -14), (0, -22), (10, -14), (14, 10), (4, 4), (-4, 10)], True), MORNING[3])
        else:
            q = p.r.uniform(9, 15)
            p.path(f'M{x-q/2:.0f} {y}Q{x-q*.5:.0f} {y-length*.6:.0f} {x+b*2:.0f} {y-length:.0f}Q{x+q*.7:.0f} {y-length*.5:.0f} {x+q/2:.0f} {y}Z', p.lin((0, lt(c, 0.3)), (1, dk(c, 0.3))))


def front():
    p = Pic((0, 1480, W, H), 258)
    frozen_reeds(p, -10, 150, 2060, 500, 30)
    for x, y, length, a in ((2790, 2030, 430, 3.5), (2790, 1930, 330, 3.3), (2700, 2080, 420, 3.75)):
        bough(p, x, y, length, a, '#2c5a5c', MORNING)
    for x, w, h in ((40, 420, 90), (520, 520, 60), (2480, 620, 90), (2720, 420, 130)):
        drift(p, x, 2090, w, h, MORNING)
    return p


def muzzle():
    """the pony doesn't give it back"""
    p = Pic((1800, 1500, 1960, 1660), 254)
    with p.group(clip=oval(1884, 1580, 66, 44)):
        pony(p, *PONY, 0.92)
    return p


def heaps():
    """snow before the feet of what stands there"""
    p = Pic((0, 1200, W, H), 261)
    for items in (DOOR_ITEMS, WELL_ITEMS, NEAR_ITEMS):
        sunk(p, items, MORNING, 1200)
    return p


FAR_ITEMS = """
swan 312 884 116 0 on
llama 130 1076 190 0 on
deer 548 1084 196 0 on
"""
BARN_ITEMS = """
chicken 2140 474 112 0 hay
hay-fork 2262 500 176 0 hay
jar 2046 884 94 0 on
honey-pot 2106 884 82 0 on
radio 2300 884 98 0 on
pig 2176 1072 110 0 on
butter-churn 2046 1192 170 0 on
ram 2204 1196 140 0 on
ox 2292 1200 214 0 on
"""
DOOR_ITEMS = """
black-bird 2330 122 76 0 on
sleigh-bells 2506 960 150 0 nail
ladder 1800 1240 300 10 on
"""
YARD_ITEMS = """
bird-house 196 748 150 0 air
coat 420 1290 136 0 nail
vacuum-flask 700 1138 104 0 on
"""
WELL_ITEMS = """
well-bucket 1358 1096 104 0 on
milk-churn 1590 1306 176 0 on
shovel 1850 1366 200 -30 on
"""
PILE_ITEMS = """
axe 474 1492 130 -84 on
hedgehog 96 1574 96 0 on
rabbit 560 1336 104 0 on
"""
POND_ITEMS = """
wild-duck 200 1940 150 0 on
"""
HAY_ITEMS = """
mouse 2440 1466 96 0 hay
postal-horn 2190 1500 140 14 hay
"""
LOAD_ITEMS = """
horse-blanket 2380 1690 170 0 wall
"""
TWIG_ITEMS = """
robin 754 1216 96 0 ridge
coal-scuttle 822 1836 130 0 on
sled 510 1754 170 22 on
"""
NEAR_ITEMS = """
gloves 930 1900 84 0 flat
felt-boots 2010 1990 130 0 on
dog 2190 1990 176 0 on
fox 2540 1930 180 0 on
"""
MOUTH_ITEMS = """
carrot 1912 1668 134 24 air
"""
FOR_COINS = """
20 1290  1750 1290  2450 1250  2712 1290  2712 2030  20 2030
"""
LAYERS = [
    (back, FAR_ITEMS, FOR_COINS), (in_winter(barn), BARN_ITEMS), (on_the_barn, DOOR_ITEMS), (fence, ''), (tree, YARD_ITEMS), (in_winter(well), WELL_ITEMS), (woodpile, PILE_ITEMS),
    (pond, POND_ITEMS), (sledge, HAY_ITEMS), (sledge_front, LOAD_ITEMS), (snowman, TWIG_ITEMS), (brother, ''), (sister, NEAR_ITEMS), (thief, MOUTH_ITEMS),
    (together(muzzle, heaps, front), ''),
]  # fmt: skip


def light():
    p = Pic(seed=1)
    p.path(box(0, 0, W, H), p.rad((0, '#ffe2b0/.34'), (0.5, '#ffd8b0/.12'), (1, '#ffd0b0/0'), at=(0.05, 0.05, 0.95)))
    return p


def bake(folder):
    bake_scene(folder, 'farm_in_snow', LAYERS, light)
