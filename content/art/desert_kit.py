"""What the desert city is made of: cloth that hangs or lies, clay jars, pointed arches."""
import math

from baking.paint import *
from baking.relief import relief
from eastern import patch


def sheet(p, corners, c, folds=5, wet=0.0, wave=0.05, shade=True, stripes=()):
    """cloth between four corners (top left, top right, bottom right, bottom left); its folds run down. stripes: colours with their place and width"""
    at = patch(corners)
    height = math.dist(corners[0], corners[3])
    r = p.r
    top = [at(k / 12, 0.012 * math.sin(k * 1.9)) for k in range(13)]
    foot = [at(k / 24, 1 + wave * math.sin(k * math.pi * folds / 12 + 1) + r.uniform(-0.006, 0.006)) for k in range(25)]
    d = smooth(top) + 'L' + smooth(foot[::-1])[1:] + 'Z'
    if shade:
        p.shadow(d, 10, 0.4, 12, 16)
    p.path(d, p.lin((0, lt(c, 0.22)), (0.5, c), (1, dk(c, 0.16 + 0.2 * wet))))
    width = math.dist(corners[0], corners[1])
    with p.group(clip=d):
        for place, w, tone in stripes:
            p.path(poly([at(k / 10, place) for k in range(11)] + [at(k / 10, place + w) for k in range(10, -1, -1)]), tone)
        for k in range(folds + 1):
            u = (k + r.uniform(-0.2, 0.2)) / folds
            for side, tone, op in ((0, dk(c, 0.75), 0.5), (-0.36 / folds, lt(c, 0.85), 0.45)):
                line = [at(u + side + 0.03 * math.sin(k * 2 + t * 3) * t, t * 1.08) for t in (0.0, 0.3, 0.6, 1)]
                p.line(smooth(line), tone, width / folds * 0.3, op, f'filter="url(#b{10 if width > 260 else 4})"')
    p.texture(d, 'cloth', 0.3)
    for _ in range(int(wet * 9)):  # it drips
        u, v = at(r.random(), 1.03)
        p.path(oval(u, v + r.uniform(0, height * 0.22), 3, 6), c, 'opacity=".8"')
    return d


def pole(p, a, b, w=14, c='#9a6a42'):
    with p.group(move=(6, 10)):
        p.line(poly((a, b), False), '#241420', w, 0.35, 'filter="url(#b4)"')
    for width, tone, dy in ((w, dk(c, 0.5), 0), (w * 0.72, c, -w * 0.1), (w * 0.24, lt(c, 0.5), -w * 0.26)):
        p.line(poly(((a[0], a[1] + dy), (b[0], b[1] + dy)), False), tone, width)


def pointed(x, y, w, h):
    """an arch; x: middle, y: foot"""
    a, top = w / 2, y - h
    return f'M{x-a:.1f} {y:.1f}V{top+w*.56:.1f}Q{x-a:.1f} {top+w*.14:.1f} {x:.1f} {top:.1f}Q{x+a:.1f} {top+w*.14:.1f} {x+a:.1f} {top+w*.56:.1f}V{y:.1f}Z'


JAR = ((0.0, 0.30), (0.06, 0.34), (0.3, 0.5), (0.55, 0.46), (0.76, 0.26), (0.84, 0.2), (0.92, 0.22), (1.0, 0.3))  # height, half width


def jar(p, x, y, w, h, c='#c97a4a', band='#f4e2b8', shape=JAR, handles=False, fill=None):
    """of clay, wide in the middle; x: middle, y: foot. fill: the colour of what it holds"""
    side = [(x + q * w, y - t * h) for t, q in shape]
    d = smooth([(2 * x - u, v) for u, v in side[::-1]]) + 'L' + smooth(side)[1:] + 'Z'
    p.shadow(oval(x + w * 0.14, y, w * 0.44, w * 0.1), 4, 0.6, 0, 0)
    if handles:
        for s in (-1, 1):
            p.line(f'M{x+s*w*.2:.0f} {y-h*.88:.0f}Q{x+s*w*.52:.0f} {y-h*.9:.0f} {x+s*w*.42:.0f} {y-h*.6:.0f}', dk(c, 0.2), w * 0.08)
    p.path(d, p.lin((0, dk(c, 0.15)), (0.3, lt(c, 0.35)), (0.55, c), (1, dk(c, 0.55)), to=(1, 0.1)))
    if band:
        with p.group(clip=d):
            for t, k in ((0.62, 0.02), (0.5, 0.045), (0.4, 0.02)):
                p.line(f'M{x-w*.6:.0f} {y-h*t:.0f}Q{x:.0f} {y-h*t+w*.13:.0f} {x+w*.6:.0f} {y-h*t:.0f}', band, h * k, 0.75)
    p.texture(d, 'rough', 0.35)
    q = shape[-1][1] * w
    p.path(oval(x, y - h, q, q * 0.3), lt(c, 0.3))
    p.path(oval(x, y - h + q * 0.03, q * 0.8, q * 0.22), p.lin((0, dk(c, 0.7)), (1, dk(c, 0.45))) if not fill else p.lin((0, dk(fill, 0.3)), (1, lt(fill, 0.2))))
    return d


def cushion(p, x, y, w, h, c, tone='#f6e4bc'):
    """x: middle, y: foot"""
    d = smooth([(x - w / 2, y), (x - w * 0.44, y - h * 0.5), (x - w / 2, y - h), (x, y - h * 0.9), (x + w / 2, y - h), (x + w * 0.45, y - h * 0.5), (x + w / 2, y), (x, y - h * 0.02)], True)
    p.shadow(d, 10, 0.45, 8, 8)
    with relief(p, h):
        p.path(d, c)
        with p.group(clip=d):
            p.path(poly(((x - w * 0.3, y - h * 0.47), (x, y - h * 0.86), (x + w * 0.3, y - h * 0.47), (x, y - h * 0.08))), tone)
            p.path(poly(((x - w * 0.17, y - h * 0.47), (x, y - h * 0.69), (x + w * 0.17, y - h * 0.47), (x, y - h * 0.25))), dk(c, 0.2))
    p.texture(d, 'cloth', 0.25)
