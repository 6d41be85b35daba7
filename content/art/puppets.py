"""Puppets of painted leather, so thin that the lamp shines through: as they appear on the screen, and as they hang behind it.

All look to the right, or to the left with flip. Light falls through what is cut out of them.
"""
from baking.paint import *
from figures.brush import curve, limb, ribbon

EDGE, LIGHT = '#3c1620', '#ffedb4'
RED, GREEN, AMBER, BLUE, ROSE = '#c8202c', '#1f7a4c', '#e8942c', '#2a5a9a', '#d8486a'


def leather(p, d, c, w=4.0):
    """translucent: brighter in the middle"""
    p.path(d, p.rad((0, lt(c, 0.28)), (0.7, c), (1, dk(c, 0.25)), at=(0.5, 0.45, 0.7)))
    p.line(d, EDGE, w)


def cut(p, x, y, r, petals=6, tone=LIGHT):
    """a flower that light falls through"""
    d = oval(x, y, r * 0.2, r * 0.2)
    for k in range(petals):
        a = 2 * math.pi * k / petals + 0.3
        d += leaf(x + math.cos(a) * r * 0.3, y + math.sin(a) * r * 0.3, r * 0.72, a, 0.36)
    p.path(d, tone)


def along(pts, n):
    """points on a curve with their direction"""
    out = []
    for k in range(n):
        t = (k + 0.5) / n * (len(pts) - 1)
        i = min(int(t), len(pts) - 2)
        a, b = pts[i], pts[i + 1]
        f = t - i
        out.append((a[0] + (b[0] - a[0]) * f, a[1] + (b[1] - a[1]) * f, math.atan2(b[1] - a[1], b[0] - a[0])))
    return out


# ================================================================ people: 320 high
def face(p):
    d = smooth([(-6, -218), (-22, -234), (-24, -262), (-4, -280), (18, -276), (25, -260), (36, -247), (27, -241), (28, -233), (22, -222), (6, -214)], True)
    leather(p, d, '#f8cf94', 3.4)
    p.path(smooth([(2, -255), (10, -261), (22, -256), (12, -251)], True), EDGE)
    p.path(oval(13, -256, 2.4, 2.4), LIGHT)
    p.line('M0 -266Q10 -274 22 -266', EDGE, 3)
    p.path(oval(6, -240, 6, 5), '#e0584a', 'opacity=".6"')
    p.line('M27 -236l-9 2', RED, 3)


def feathers(p):
    """a general with two plumes"""
    for dx, top in ((0, -30), (10, 6)):
        pts = [(-6 + dx, -290, 4), (-24 + dx, -356 - top, 8), (-92 + dx, -384 - top, 10), (-160 + dx, -330 - top, 9), (-186 + dx, -262 - top, 2)]
        p.path(ribbon(pts), AMBER)
        for x, y, a in along([q[:2] for q in pts], 15):
            p.line(f'M{x-6:.0f} {y-5:.0f}l12 10', EDGE, 3, 0.8)
    leather(p, smooth([(-30, -258), (-32, -286), (-8, -308), (16, -304), (30, -282), (26, -270), (2, -276)], True), RED, 3.6)
    for x, y in ((-20, -284), (0, -294), (18, -286)):
        p.path(oval(x, y, 4.5, 4.5), LIGHT)
    leather(p, oval(4, -316, 9, 9), '#f2c040', 3)


def combs(p):
    """a lady with pins in her hair"""
    p.path(smooth([(-8, -280), (14, -282), (4, -262), (-12, -240), (-24, -226), (-40, -240), (-36, -270)], True), EDGE)
    for x, y, r in ((-16, -298, 17), (-36, -284, 14), (8, -296, 12)):
        p.path(oval(x, y, r, r), EDGE)
    for x, y, c in ((-16, -320, RED), (-46, -300, AMBER), (14, -312, GREEN)):
        p.line(f'M{x*.8:.0f} {y+22}L{x} {y}', '#f2c040', 3)
        cut(p, x, y, 10, 5, lt(c, 0.2))
    p.line('M-36 -262q-8 20 -2 34', '#f2c040', 3)


def scholar(p):
    """a hat with two wings"""
    for s in (-1, 1):
        leather(p, smooth([(s * 22 - 2, -286), (s * 54, -296), (s * 70, -288), (s * 54, -280)], True), BLUE, 3)
    leather(p, smooth([(-28, -262), (-26, -290), (-8, -296), (-6, -312), (14, -312), (18, -284), (22, -270), (0, -274)], True), BLUE, 3.6)


HATS = dict(feathers=feathers, combs=combs, scholar=scholar)


def arm(p, shoulder, elbow, wrist, c, holds=None):
    if holds:
        with p.group(tf=f'translate({wrist[0]},{wrist[1]})'):
            holds(p)
    p.path(limb([(*elbow, 12), (*wrist, 11), (wrist[0] + (wrist[0] - elbow[0]) * 0.2, wrist[1] + (wrist[1] - elbow[1]) * 0.2, 9)]), '#f8cf94')
    a = math.atan2(wrist[1] - elbow[1], wrist[0] - elbow[0])
    cx, cy = elbow[0] + (wrist[0] - elbow[0]) * 0.66, elbow[1] + (wrist[1] - elbow[1]) * 0.66
    d = smooth([(shoulder[0] - 12, shoulder[1] - 6), (shoulder[0] + 10, shoulder[1] - 10), (elbow[0] + 6, elbow[1] - 13), (cx - math.sin(a) * -13, cy - math.cos(a) * 13), (cx, cy + 34), (elbow[0] - 8, elbow[1] + 22),
                (shoulder[0] - 14, shoulder[1] + 16)], True)  # fmt: skip
    leather(p, d, c, 3.6)
    p.line(f'M{cx-6:.0f} {cy-10:.0f}L{cx-3:.0f} {cy+28:.0f}', LIGHT, 3.4, 0.9)


def figure(p, x, y, s, hat, robe, second, near=((26, -160), (64, -170)), far=((30, -170), (70, -200)), flip=False, turn=0, holds=None):
    """near, far: elbow and wrist of each arm; x, y: where it stands"""
    with p.group(tf=f'translate({x:.0f},{y:.0f}) scale({-s if flip else s},{s}) rotate({turn} 0 -120)'):
        arm(p, (6, -196), *far, dk(second, 0.1))
        for dx, lean in ((18, 8), (-16, -6)):  # boots
            leather(p, smooth([(dx - 9, -50), (dx + 9, -50), (dx + 10 + lean, -14), (dx + 30 + lean, -4), (dx + 28 + lean, 2), (dx - 8 + lean, 2)], True), EDGE, 2)
        skirt = smooth([(-22, -128), (22, -128), (34, -80), (54, -26), (22, -16), (-4, -22), (-30, -16), (-56, -28), (-36, -80)], True)
        leather(p, skirt, robe)
        with p.group(clip=skirt):
            p.line('M-60 -34Q-28 -20 0 -28Q28 -20 60 -34', second, 12)
            for k in range(7):
                p.path(oval(-42 + k * 14, -29 + abs(k - 3) * -1.5, 3.6, 3.6), LIGHT)
            for k in (-1, 0, 1):
                p.path(ribbon([(k * 12, -120, 2), (k * 20, -80, 6), (k * 27, -48, 2)]), LIGHT, 'opacity=".85"')
        body = smooth([(-26, -204), (0, -214), (26, -204), (30, -170), (24, -124), (-24, -124), (-30, -170)], True)
        leather(p, body, robe)
        cut(p, 0, -166, 22)
        leather(p, smooth([(-27, -134), (27, -134), (29, -116), (-29, -116)], True), second, 3)
        for k in range(5):
            p.path(box(-20 + k * 9, -129, 5, 8), LIGHT)
        face(p)
        HATS[hat](p)
        arm(p, (-8, -194), *near, second, holds)


def spear(p):
    p.line('M-90 70L70 -150', EDGE, 6)
    leather(p, smooth([(66, -144), (72, -176), (96, -196), (92, -160), (76, -140)], True), '#e8d8b0', 3)
    p.path(ribbon([(62, -138, 8), (44, -126, 18), (40, -104, 4)]), RED)


def fan(p):
    leather(p, oval(24, -30, 26, 28), ROSE, 3.4)
    cut(p, 24, -30, 20, 7)
    p.line('M0 4L14 -10', EDGE, 4)


# ================================================================ beasts
def dragon(p, spine, c=GREEN, belly=AMBER, flames=RED):
    """spine: points with a width, from the tail to the neck; its head is painted apart"""
    line = curve(spine, 12)
    steps = along([(x, y) for x, y, _ in line], 34)
    wide = lambda k: line[min(len(line) - 1, round((k + 0.5) / 34 * (len(line) - 1)))][2]
    for k, (x, y, a) in enumerate(steps[:-2]):  # the crest
        up = a - math.pi / 2
        w = wide(k) * 0.42
        p.path(leaf(x + math.cos(up) * w, y + math.sin(up) * w, 14 + w * 0.9, up - 0.7, 0.34), flames)
    d = ribbon(spine)
    leather(p, d, c, 5)
    with p.group(clip=d):
        p.path(ribbon([(x - math.sin(a) * wide(k) * 0.4, y + math.cos(a) * wide(k) * 0.4, wide(k) * 0.36) for k, (x, y, a) in enumerate(steps)], 1), belly)
        for k, (x, y, a) in enumerate(steps):
            w = wide(k)
            for q in (-0.3, -0.04):
                u, v, r = x - math.sin(a) * w * q + math.cos(a) * 6 * (q > -0.1), y + math.cos(a) * w * q + math.sin(a) * 6 * (q > -0.1), w * 0.15
                p.line(f'M{u-math.sin(a)*r:.1f} {v+math.cos(a)*r:.1f}A{r:.1f} {r:.1f} 0 0 0 {u+math.sin(a)*r:.1f} {v-math.cos(a)*r:.1f}', LIGHT, 3.4, 0.9)
            u, v = x - math.sin(a) * w * 0.42, y + math.cos(a) * w * 0.42
            p.line(f'M{u+math.sin(a)*w*.16:.1f} {v-math.cos(a)*w*.16:.1f}L{u-math.sin(a)*w*.2:.1f} {v+math.cos(a)*w*.2:.1f}', EDGE, 2.4, 0.6)
    p.line(d, EDGE, 5)


def claw(p, x, y, s, flip=False, c=GREEN):
    with p.group(tf=f'translate({x},{y}) scale({-s if flip else s},{s})'):
        leather(p, smooth([(-20, -10), (16, -16), (40, 20), (30, 50), (10, 56), (14, 28), (-16, 16)], True), c, 4)
        for a in (0.6, 1.3, 2.0):
            p.path(ribbon([(20, 52, 12), (20 + math.cos(a) * 20, 52 + math.sin(a) * 18, 9), (20 + math.cos(a) * 36, 52 + math.sin(a) * 34, 1)]), EDGE)


def dragon_head(p, x, y, s, turn=0, c=GREEN):
    with p.group(tf=f'translate({x},{y}) scale({s}) rotate({turn})'):
        for k, a in enumerate((2.2, 2.6, 3.0, 3.4, 3.8)):  # mane
            p.path(ribbon([(-30, -6 + k * 4, 22), (-30 + math.cos(a) * 50, -math.sin(a) * -40 + 10, 20), (-30 + math.cos(a) * 104, 10 + math.sin(a) * 74, 1)]), (RED, AMBER)[k % 2])
        p.path(ribbon([(-6, -46, 14), (-30, -86, 11), (-66, -108, 2)]), '#e8b050')
        p.path(ribbon([(-30, -84, 8), (-26, -108, 2)]), '#e8b050')
        jaw = smooth([(-30, 20), (10, 34), (50, 50), (92, 50), (104, 38), (70, 30), (30, 12)], True)
        leather(p, jaw, c, 4.4)
        skull = smooth([(-48, 16), (-50, -22), (-20, -52), (18, -46), (44, -30), (80, -34), (108, -44), (124, -28), (116, -8), (80, 4), (40, 8), (10, 16)], True)
        leather(p, skull, c, 4.6)
        for u, v, h in ((52, 10, 16), (70, 8, 14), (88, 4, 14), (104, -2, 12)):
            p.path(poly(((u - 5, v - 4), (u + 5, v - 4), (u, v + h))), LIGHT)
        for u, v in ((56, 38), (76, 40)):
            p.path(poly(((u - 5, v + 4), (u + 5, v + 4), (u, v - 12))), LIGHT)
        p.path(ribbon([(20, 22, 8), (60, 26, 11), (110, 16, 9), (132, 26, 1)]), RED)
        p.path(oval(12, -22, 17, 17), LIGHT)
        p.line(oval(12, -22, 17, 17), EDGE, 4)
        p.path(oval(17, -22, 8, 9), EDGE)
        p.path(ribbon([(-10, -42, 4), (12, -48, 12), (36, -34, 2)]), RED)
        p.path(oval(110, -30, 5, 4), EDGE)
        for k in range(4):
            p.path(oval(-32 + k * 9, -4 + k * 2, 4, 4), LIGHT)
        for b in (-34, 40):
            p.path(ribbon([(112, -20, 5), (150, -20 + b, 5), (188, b * 1.3, 4), (204, b * 0.7, 1)]), AMBER)


def crane(p, x, y, s, flip=False):
    """in flight"""
    white = '#fffaf0'
    with p.group(tf=f'translate({x},{y}) scale({-s if flip else s},{s})'):
        p.line('M-44 8Q-90 14 -128 30M-44 14Q-84 26 -118 48', EDGE, 7)
        for lift, tone in ((1, '#f4c86a'), (0, white)):
            tip = -18 - lift * 34
            wing = smooth([(24 + lift * 10, -8), (10, -60), (-14 + tip, -116), (-40 + tip, -132), (-44 + tip, -100), (-60 + tip * 0.6, -84), (-52, -60), (-62, -44), (-36, -6)], True)
            leather(p, wing, tone, 6)
            for k in range(6):
                p.path(ribbon([(8 - k * 9, -26, 3), (-8 + tip * 0.5 - k * 8, -64, 9), (-24 + tip - k * 5, -102 + k * 10, 2)]), (RED, AMBER, BLUE)[k % 3], 'opacity=".85"')
        leather(p, smooth([(-60, 10), (-30, -14), (20, -16), (48, -4), (30, 14), (-20, 20)], True), white, 6)
        for k in range(4):
            p.path(leaf(-34 + k * 18, 6, 20, -0.3, 0.36), RED, 'opacity=".7"')
        neck = [(36, -4, 20), (72, -18, 13), (88, -44, 11), (112, -50, 12)]
        p.path(ribbon([(a, b, w + 10) for a, b, w in neck]), EDGE)
        p.path(ribbon(neck), white)
        p.path(oval(114, -50, 16, 14), EDGE)
        p.path(oval(114, -50, 11, 9.4), white)
        p.path(oval(112, -60, 10, 6), RED)
        p.path(poly(((124, -56), (160, -44), (123, -44))), EDGE)
        p.path(oval(117, -51, 2.6, 2.6), EDGE)


# ================================================================ scenery
def pavilion(p, x, y, s):
    """with a curved roof; x: middle, y: foot"""
    with p.group(tf=f'translate({x},{y}) scale({s})'):
        leather(p, box(-110, -24, 220, 24), AMBER, 4)
        for k in range(9):
            p.path(box(-98 + k * 23, -18, 12, 12), LIGHT)
        for u in (-94, -40, 28, 82):
            leather(p, box(u, -190, 12, 168), RED, 3)
        p.line('M-94 -50H94M-94 -62H94', EDGE, 4)
        for k in range(14):
            p.line(f'M{-86+k*13.4:.0f} -62v12', EDGE, 3)
        for w, top, low in ((150, -262, -190), (88, -336, -268)):
            roof = f'M{-w-14} {low-20}Q{-w*.7:.0f} {low-8} {-w*.5:.0f} {top}H{w*.5:.0f}Q{w*.7:.0f} {low-8} {w+14} {low-20}Q{w*.9:.0f} {low+8} {w*.6:.0f} {low+6}H{-w*.6:.0f}Q{-w*.9:.0f} {low+8} {-w-14} {low-20}Z'
            leather(p, roof, GREEN, 4)
            for k in range(-4, 5):
                p.path(ribbon([(k * w * 0.1, top + 8, 3), (k * w * 0.14, (top + low) / 2, 6), (k * w * 0.17, low - 6, 3)]), LIGHT, 'opacity=".8"')
        leather(p, box(-34, -270, 68, 20), RED, 3)
        p.line('M0 -336v-34', EDGE, 5)
        p.path(oval(0, -372, 8, 10), AMBER)


def pine(p, x, y, s, flip=False):
    with p.group(tf=f'translate({x},{y}) scale({-s if flip else s},{s})'):
        p.path(ribbon([(0, 0, 34), (16, -120, 26), (-6, -230, 20), (40, -330, 14), (110, -380, 4)]), EDGE)
        p.path(ribbon([(-4, -220, 14), (-60, -270, 10), (-110, -280, 3)]), EDGE)
        for u, v, r in ((120, -392, 62), (40, -350, 50), (-110, -296, 52), (-30, -420, 46), (70, -270, 40)):
            d = smooth([(u - r, v + 10), (u - r * 0.7, v - r * 0.34), (u, v - r * 0.5), (u + r * 0.7, v - r * 0.34), (u + r, v + 10), (u, v + r * 0.2)], True)
            leather(p, d, GREEN, 3.6)
            for k in range(5):
                a = -2.6 + k * 0.52
                p.line(f'M{u+math.cos(a)*r*.2:.0f} {v+2:.0f}L{u+math.cos(a)*r*.7:.0f} {v+math.sin(a)*r*.34:.0f}', LIGHT, 3, 0.8)


def cloud(p, x, y, s, c=ROSE):
    with p.group(tf=f'translate({x},{y}) scale({s})'):
        d = 'M-90 0Q-120 -4 -116 -28Q-108 -50 -80 -44Q-74 -78 -36 -74Q-14 -98 16 -78Q52 -86 60 -50Q98 -54 100 -24Q98 0 70 0Z'
        leather(p, d, c, 4)
        for u, v, r in ((-60, -28, 18), (-14, -44, 22), (44, -34, 18)):
            p.line(f'M{u-r} {v+6}A{r} {r} 0 1 1 {u+r*.8:.0f} {v+8}A{r*.5:.0f} {r*.5:.0f} 0 1 1 {u} {v}', LIGHT, 4, 0.9)


def waves(p, x0, x1, y, h, c=BLUE):
    n = round((x1 - x0) / (h * 1.5))
    w = (x1 - x0) / n
    for row in (1, 0):
        for k in range(-1, n + 1):
            x, v = x0 + (k + row * 0.5 + 0.5) * w, y - row * h * 0.42
            for q in (1, 0.7, 0.4):
                d = oval(x, v, w * 0.62 * q, h * 0.72 * q)
                p.path(d, (lt(c, 0.15), LIGHT, c)[round((1 - q) / 0.3)], 'opacity=".9"')
                p.line(d, EDGE, 3, 0.7)
