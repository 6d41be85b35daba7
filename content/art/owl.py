"""The owl that robs the camp by the lake. It needs a Pic of its own."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import ribbon

BROWN, CREAM, AMBER = '#b07a4c', '#f8e6c4', '#f6b23c'


def feather(p, x, y, length, a, w, c, bars=3):
    """from its root; a: where it points, in radians"""
    with p.group(tf=f'translate({x:.0f},{y:.0f}) rotate({math.degrees(a):.1f})'):
        d = smooth([(0, -w * 0.3), (length * 0.4, -w * 0.5), (length * 0.86, -w * 0.42), (length, 0), (length * 0.86, w * 0.42), (length * 0.4, w * 0.5), (0, w * 0.3)], True)
        p.path(d, p.lin((0, lt(c, 0.16)), (1, dk(c, 0.2))))
        with p.group(clip=d):
            for k in range(bars):
                u = length * (0.42 + k * 0.52 / max(1, bars))
                p.line(f'M{u:.0f} {-w*.6:.0f}q{w*.3:.0f} {w*.6:.0f} 0 {w*1.2:.0f}', CREAM if k % 2 else dk(c, 0.5), w * 0.22, 0.55)
        p.line(f'M{length*.1:.0f} 0H{length*.94:.0f}', dk(c, 0.5), 2.5, 0.6)


def wing(p, c=BROWN):
    """the right one, spread; its joint is 0, 0"""
    bone = [(0, 0), (110, -96), (250, -130), (352, -84)]
    at = lambda t: next(((a[0] + (b[0] - a[0]) * (t * 3 - k), a[1] + (b[1] - a[1]) * (t * 3 - k)) for k, (a, b) in enumerate(zip(bone, bone[1:])) if t * 3 <= k + 1), bone[-1])
    for row, (n, long, w, tone) in enumerate(((13, 250, 50, dk(c, 0.12)), (13, 150, 46, c), (12, 84, 40, lt(c, 0.16)))):
        with relief(p, 50, 0.5, 0.3):
            for k in range(n):
                t = 0.04 + 0.96 * k / (n - 1)
                a = 1.62 - 1.5 * t ** 1.7
                x, y = at(t)
                feather(p, x, y, long * (0.7 + 0.42 * t), a, w, mix(tone, dk(tone, 0.3), k % 2 * 0.5), 3 - row)
    with relief(p, 56, 0.4, 0.5):
        p.path(ribbon([(-6, 10, 70), (110, -92, 60), (250, -126, 46), (356, -84, 22)]), lt(c, 0.22))


def owl(p, x, y, s=1.0):
    """it comes out of the night with spread wings; its claws are at -30, 196 and 44, 196"""
    with p.group(tf=f'translate({x},{y}) scale({s})'):
        for side in (-1, 1):
            with p.group(tf=f'translate({side*70},-20) scale({side},1) rotate({-20 if side < 0 else -14})'):
                wing(p)
        with relief(p, 60):  # tail
            for k in range(7):
                feather(p, (k - 3) * 15, 110, 120, math.pi / 2 - (k - 3) * 0.13, 42, dk(BROWN, 0.1 + k % 2 * 0.15), 3)
        body = smooth([(-96, -60), (-110, 30), (-82, 120), (0, 166), (82, 120), (110, 30), (96, -60), (0, -110)], True)
        with relief(p, 170, 0.55, 0.5):
            p.path(body, lt(BROWN, 0.1))
            with p.group(clip=body):
                soft(p, oval(0, 50, 78, 120), CREAM, 1, 10)
                for row in range(7):
                    for k in range(-4, 5):
                        u, v = (k + row % 2 * 0.5) * 26, -30 + row * 26
                        p.path(smooth([(u - 8, v), (u, v + 18), (u + 8, v), (u, v + 5)], True), BROWN, 'opacity=".8"')
        for u in (-34, 44):  # legs and claws
            with relief(p, 44):
                bar(p, [(u, 130, 50), (u, 176, 36)], CREAM)
            with relief(p, 20):
                for dx in (-18, 0, 18):
                    p.path(ribbon([(u + dx * 0.5, 180, 16), (u + dx, 200, 15), (u + dx * 0.8, 222, 4)]), '#6a5a60')
        with p.group(tf='translate(0,-112) rotate(-5)'):
            with relief(p, 40):
                for side in (-1, 1):  # tufts
                    p.path(smooth([(side * 50, -64), (side * 112, -132), (side * 104, -40)], True), dk(BROWN, 0.15))
            skull = smooth([(-112, -10), (-96, -74), (-40, -96), (0, -84), (40, -96), (96, -74), (112, -10), (84, 66), (0, 94), (-84, 66)], True)
            with relief(p, 150, 0.5, 0.5):
                p.path(skull, BROWN)
            for side in (-1, 1):
                with relief(p, 40, 0.3, 0.4):
                    p.path(oval(side * 47, 4, 56, 62), CREAM)
                for k in range(18):
                    a = k * math.pi / 9
                    p.line(f'M{side*47+math.cos(a)*40:.0f} {4+math.sin(a)*44:.0f}L{side*47+math.cos(a)*54:.0f} {4+math.sin(a)*59:.0f}', '#b98a5c', 3.5, 0.6)
                p.path(oval(side * 44, 0, 36, 38), dk(BROWN, 0.6))
                p.path(oval(side * 44, 0, 32, 34), p.rad((0, '#ffe27a'), (1, AMBER)))
                p.path(oval(side * 42, 5, 18, 21), '#20141c')
                p.path(oval(side * 42 - 8, -6, 7, 8), '#ffffff')
                p.line(f'M{side*8} -42Q{side*46} -58 {side*92} -66', dk(BROWN, 0.45), 15)  # it knows what it does
            with relief(p, 24, 0.5, 0.7):
                p.path(smooth([(-15, 16), (15, 16), (10, 46), (0, 62), (-10, 46)], True), '#e8a83c')


def sausages(p, points, w=30):
    """a string of them hangs along the points"""
    for (x, y), (u, v) in zip(points, points[1:]):
        a, n = math.atan2(v - y, u - x), math.hypot(u - x, v - y)
        with p.group(tf=f'translate({(x+u)/2:.0f},{(y+v)/2:.0f}) rotate({math.degrees(a):.0f})'):
            d = smooth([(-n * 0.44, 0), (-n * 0.36, -w * 0.42), (0, -w * 0.4), (n * 0.36, -w * 0.42), (n * 0.44, 0), (n * 0.36, w * 0.46), (0, w * 0.58), (-n * 0.36, w * 0.46)], True)
            p.line(f'M{-n*.52:.0f} 0H{n*.52:.0f}', '#e8c8a0', 5)
            with relief(p, w, 0.55, 0.8):
                p.path(d, '#c8583c')
            for k in (-0.2, 0, 0.2):
                p.line(f'M{n*k-5:.0f} {-w*.24:.0f}l8 {w*.4:.0f}', '#7a2a24', 3.5, 0.6)
