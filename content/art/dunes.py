"""What the desert is made of: waves that the wind draws, drifts that half bury things, sand that runs off a ledge."""
from baking.paint import *

SAND = '#dfa763'
PALE, DEEP = '#fff0c6', '#8a4f2a'


def ripples(p, d, y0, y1, n=170, size=1.0, tones=(PALE, DEEP), op=0.34):
    """flat waves inside an outline, larger towards the viewer"""
    r = p.r
    with p.group(clip=d):
        for k in range(n):
            t = (k / n) ** 1.5
            y = y0 + (y1 - y0) * t + r.uniform(-6, 6)
            x, w, b = r.uniform(-300, W), (150 + 420 * t) * size * r.uniform(0.5, 1.2), (2.2 + 8 * t) * size
            bend = r.uniform(-2, 2) * b
            lens = f'Q{x+w*.5:.0f} {y-b*3+bend:.1f} {x+w:.0f} {y:.1f}Q{x+w*.5:.0f} {y-b+bend:.1f} {x:.0f} {y:.1f}Z'
            p.path(f'M{x:.0f} {y:.1f}' + lens, tones[0], f'opacity="{op*1.2:.2f}" filter="url(#b2)"')
            p.path(f'M{x:.0f} {y:.1f}' + lens, tones[1], f'opacity="{op*.6:.2f}" filter="url(#b2)" transform="translate(0,{b*1.7:.1f})"')


def drift(p, x, y, w, h, c=SAND, lean=0.08, soft=0.3, shade=DEEP):
    """a heap that the wind has left against something; x: middle, y: foot, lean: where its crest lies. It fades out into the ground"""
    top = x + w * lean
    d = (
        f'M{x-w/2:.0f} {y:.0f}C{x-w*.34:.0f} {y-h*.1:.0f} {top-w*.2:.0f} {y-h:.0f} {top:.0f} {y-h:.0f}'
        f'C{top+w*.12:.0f} {y-h:.0f} {x+w*.36:.0f} {y-h*.12:.0f} {x+w/2:.0f} {y:.0f}Q{x:.0f} {y+h*soft*2:.0f} {x-w/2:.0f} {y:.0f}Z'
    )
    p.path(d, p.lin((0, lt(c, 0.4)), (0.4, c), (0.66, f'{c}/.9'), (0.9, f'{c}/0')))
    with p.group(clip=d):
        lee = f'M{top:.0f} {y-h:.0f}C{top+w*.02:.0f} {y-h*.5:.0f} {top-w*.08:.0f} {y-h*.2:.0f} {top+w*.04:.0f} {y+h*.3:.0f}H{x+w/2:.0f}V{y-h:.0f}Z'
        p.path(lee, p.lin((0, f'{shade}/.4'), (0.5, f'{shade}/.2'), (0.76, f'{shade}/0')), 'filter="url(#b4)"')
        for k in range(int(h / 12) + 1):
            v, u = y - h + 12 + k * 12, x - w * (0.02 + 0.05 * k) - p.r.uniform(0, 20)
            p.line(f'M{u-w*.2:.0f} {v+8:.0f}q{w*.1:.0f} -8 {w*.24:.0f} -3', PALE, 2.4, 0.3)


def pour(p, x, y, foot, w, c=SAND, heap=1.0):
    """sand still runs off a ledge, and heaps up below"""
    r = p.r
    d = f'M{x-w/2:.0f} {y}H{x+w/2:.0f}Q{x+w*.36:.0f} {(y+foot)/2:.0f} {x+w*.5:.0f} {foot}H{x-w*.5:.0f}Q{x-w*.36:.0f} {(y+foot)/2:.0f} {x-w/2:.0f} {y}Z'
    p.path(d, p.lin((0, f'{lt(c,.5)}/.95'), (0.5, f'{lt(c,.35)}/.6'), (1, f'{lt(c,.35)}/.35')), 'filter="url(#b2)"')
    for _ in range(int(w * 0.8)):
        u, v = x + r.uniform(-0.42, 0.42) * w, r.uniform(y, foot - 30)
        p.line(f'M{u:.0f} {v:.0f}v{r.uniform(20,90):.0f}', r.choice((PALE, PALE, DEEP)), r.uniform(1.4, 3), 0.4)
    if heap:
        drift(p, x + w * 0.1, foot + 8, w * 5 * heap, w * 1.5 * heap, c, -0.02)
    with p.group(blur=10, op=0.5):
        p.path(oval(x, foot - 8, w * 1.5, w * 0.5), lt(c, 0.6))


def dune(p, points, foot, c, lee=(), shade=DEEP, haze='#f6dcaa'):
    """a far ridge; lee: outlines of the slopes that lie in the shade"""
    d = smooth(points) + f'L{points[-1][0]} {foot}L{points[0][0]} {foot}Z'
    p.path(d, p.lin((0, lt(c, 0.3)), (0.5, c), (1, mix(c, haze, 0.4))))
    with p.group(clip=d):
        for slope in lee:
            p.path(smooth(slope, True), p.lin((0, f'{shade}/.5'), (1, f'{shade}/.08')), 'filter="url(#b2)"')
    return d


def half_buried(p, spots, colour):
    """a drift over the foot of each thing: (x, y, width, height); colour(y): of the ground there"""
    for x, y, w, h in sorted(spots, key=lambda spot: spot[1]):
        drift(p, x, y + h * 0.1, w, h, colour(y), p.r.uniform(-0.1, 0.14))
