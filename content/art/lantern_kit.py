"""What the feast of lanterns is made of: paper that glows, on frames of split bamboo."""
from concurrent.futures import ThreadPoolExecutor

from PIL import Image

from baking.paint import *

from moods import relit

RED, AMBER, GOLD, ROSE, JADE, INDIGO = '#e0482e', '#f08a2c', '#f6b93c', '#e8687c', '#5fae8c', '#5a7ad0'
CANE, LACQUER = '#e0b878', '#4a2028'


# lamps: places as x, y, how far they reach to the side and up, and their colour
def lamplight(lamps, night):
    """lets a function paint a layer by their light; night: the colour of what light there is everywhere"""
    def light():
        p = Pic()
        p.path(box(0, 0, W, H), '#000000')
        for x, y, a, b, c in lamps:
            p.path(oval(x, y, a, b), p.rad((0, c), (0.35, f'{c}/.62'), (0.7, f'{c}/.18'), (1, f'{c}/0')))
        return p

    return lambda paint_layer: relit(paint_layer, night, light)


class Together(Pic):
    """Pictures between which no thing lies, as one: nobody pays for what they cover of each other."""

    def __init__(self, pictures):
        edges = list(zip(*(picture.area for picture in pictures)))
        super().__init__((min(edges[0]), min(edges[1]), max(edges[2]), max(edges[3])))
        self.pictures = pictures

    def image(self, scale=1):
        left, top, right, bottom = (round(edge * scale) for edge in self.area)
        out = Image.new('RGBA', (right - left, bottom - top))
        with ThreadPoolExecutor() as pool:
            images = list(pool.map(lambda picture: picture.image(scale), self.pictures))
        for picture, image in zip(self.pictures, images):
            out.alpha_composite(image, (round(picture.area[0] * scale) - left, round(picture.area[1] * scale) - top))
        return out


def together(*paint_layers):
    return lambda: Together([paint_layer() for paint_layer in paint_layers])


def haze(lamps):
    """the air around them"""
    p = Pic(seed=1)
    for x, y, a, b, _ in lamps:
        p.path(oval(x, y, a * 0.8, b * 0.8), p.rad((0, '#ffb060/.24'), (0.5, '#ff9a48/.08'), (1, '#ff9a48/0')))
    return p


def halo(p, x, y, r, c=AMBER, op=0.5):
    p.path(oval(x, y, r, r), p.rad((0, f'{lt(c, 0.5)}/{op}'), (0.3, f'{c}/{op*.5:.2f}'), (0.65, f'{c}/{op*.14:.2f}'), (1, f'{c}/0')))


def lit(p, c, at=(0.5, 0.58, 0.62)):
    """paper with a flame behind it"""
    return p.rad((0, '#fffbe2'), (0.3, mix('#ffe9a0', c, 0.28)), (0.68, mix(c, '#ffb04a', 0.25)), (1, mix(c, '#5a1430', 0.36)), at=at)


def tassel(p, x, y, length, c):
    p.line(f'M{x:.1f} {y:.1f}v{length*.3:.1f}', dk(c, 0.2), max(2, length * 0.06))
    p.path(oval(x, y + length * 0.3, length * 0.09, length * 0.09), lt(c, 0.3))
    for k in range(-2, 3):
        p.line(f'M{x+k*length*.03:.1f} {y+length*.36:.1f}l{k*length*.035:.1f} {length*.6:.1f}', (c, dk(c, 0.3), lt(c, 0.25))[k % 3], max(1.6, length * 0.05))


BODIES = {  # half widths from the upper rim to the lower one, and how high it is
    'globe': ((0.42, 0.78, 0.96, 1.0, 0.96, 0.78, 0.42), 0.86),
    'tube': ((0.6, 0.72, 0.72, 0.72, 0.72, 0.72, 0.6), 1.2),
    'melon': ((0.34, 0.82, 1.06, 1.14, 1.06, 0.82, 0.34), 0.7),
    'drop': ((0.3, 0.52, 0.72, 0.88, 0.96, 0.84, 0.46), 1.05),
}


def lantern(p, x, y, r, c=RED, body='globe', hang=40, motif=None, glow=0.5, tail=1.0):
    """x, y: its middle; hang: how long its string is; motif: paints on its front, around 0, 0 for a radius of 100"""
    widths, high = BODIES[body]
    h = r * high
    if glow:
        halo(p, x, y, r * 3.2, c, glow)
    n = len(widths) - 1
    edge = [(x + widths[k] * r, y - h + 2 * h * k / n) for k in range(n + 1)]
    d = smooth(edge) + 'L' + smooth([(2 * x - u, v) for u, v in edge[::-1]])[1:] + 'Z'
    if hang:
        p.line(f'M{x:.1f} {y-h-hang:.1f}V{y-h:.1f}', '#3a2430', max(2, r * 0.05))
    p.path(d, lit(p, c))
    with p.group(clip=d):
        if motif:
            with p.group(tf=f'translate({x:.1f},{y:.1f}) scale({r/100:.3f})'):
                motif(p)
        rows = 9 if r > 30 else 6
        for k in range(1, rows):  # hoops show through
            v = y - h + 2 * h * k / rows
            p.line(f'M{x-r*1.2:.1f} {v-r*.03:.1f}Q{x:.1f} {v+r*.16:.1f} {x+r*1.2:.1f} {v-r*.03:.1f}', dk(c, 0.55), max(1, r * 0.022), 0.4)
            p.line(f'M{x-r*1.2:.1f} {v-r*.06:.1f}Q{x:.1f} {v+r*.13:.1f} {x+r*1.2:.1f} {v-r*.06:.1f}', '#fff6d8', max(0.8, r * 0.018), 0.3)
        p.line(d, mix(c, '#4a1030', 0.55), r * 0.12, 0.4, 'filter="url(#b4)"' if r > 30 else '')
    for v, w, s in ((y - h, widths[0], -1), (y + h, widths[-1], 1)):
        cap = box(x - w * r * 1.02, v - r * 0.07, w * r * 2.04, r * 0.15, r * 0.05)
        p.path(cap, p.lin((0, '#8a4a30'), (0.4, LACQUER), (1, '#2a1020')))
        p.path(box(x - w * r * 0.96, v - r * 0.02, w * r * 1.92, max(1.5, r * 0.035)), '#f2c460', 'opacity=".9"')
    if tail:
        tassel(p, x, y + h + r * 0.06, r * 0.9 * tail, c)


def string(p, points, sag=40, c='#2a1c30', w=5):
    """a rope from point to point; returns a function that tells where it hangs, 0 to 1 within each part"""
    def at(part, t):
        (x0, y0), (x1, y1) = points[part], points[part + 1]
        return x0 + (x1 - x0) * t, y0 + (y1 - y0) * t + 4 * sag * t * (1 - t)

    for part in range(len(points) - 1):
        d = smooth([at(part, k / 10) for k in range(11)])
        p.line(d, c, w)
        p.line(d, '#d8a878', w * 0.35, 0.6, 'transform="translate(0,-1)"')
    return at


# ================================================================ what is painted on them
def blossom(c='#c8304a', core='#ffe08a', n=5, s=46):
    def paint(p):
        for k in range(n):
            a = k * 2 * math.pi / n - math.pi / 2
            p.path(oval(math.cos(a) * s * 0.62, math.sin(a) * s * 0.62, s * 0.46, s * 0.46), c, 'opacity=".8"')
        p.path(oval(0, 0, s * 0.26, s * 0.26), core)
    return paint


def swallow(c='#3a2a50'):
    def paint(p):
        p.path('M-60 -10Q-20 -34 6 -6Q30 -40 66 -30Q36 -10 24 14Q20 40 34 60Q8 44 -2 20Q-30 22 -60 -10Z', c, 'opacity=".75"')
    return paint


def carp(c='#b8382c'):
    def paint(p):
        p.path('M-60 6Q-20 -40 34 -18Q56 -10 62 6Q40 30 0 30Q-30 28 -60 6Z', c, 'opacity=".8"')
        p.path('M-50 6Q-84 -30 -92 -20Q-80 0 -92 30Q-76 34 -50 6Z', c, 'opacity=".8"')
        p.path(oval(40, -2, 5, 5), '#fff3c8')
    return paint


# ================================================================ frames without paper
def cane(p, d, w, c=CANE, shade=0.6, dark=0.55):
    """a split of bamboo along a line"""
    p.line(d, dk(c, dark), w)
    p.line(d, c, w * 0.68, 1, f'transform="translate({-w*.08:.1f},{-w*.1:.1f})"')
    p.line(d, lt(c, shade), w * 0.22, 0.9, f'transform="translate({-w*.14:.1f},{-w*.2:.1f})"')


def globe_frame(p, x, y, r, part='all', w=None, c=CANE, n=9):
    """a round one of hoops that meet at both poles; part: 'back' or 'front' half, for things inside"""
    w = w or max(4, r * 0.045)
    far = mix(dk(c, 0.45), '#4a3a60', 0.3)
    meridians = [math.cos(math.pi * (k + 0.5) / n) for k in range(n)]
    if part in ('all', 'back'):
        for m in meridians[::2]:
            cane(p, f'M{x} {y-r}A{abs(m)*r:.1f} {r} 0 0 {1 if m > 0 else 0} {x} {y+r}', w * 0.8, far, 0.3)
        for v in (-0.5, 0, 0.5):
            q = math.sqrt(1 - v * v) * r
            cane(p, f'M{x-q:.1f} {y+v*r:.1f}A{q:.1f} {q*.2:.1f} 0 0 1 {x+q:.1f} {y+v*r:.1f}', w * 0.8, far, 0.3)
    if part in ('all', 'front'):
        for v in (-0.5, 0, 0.5):
            q = math.sqrt(1 - v * v) * r
            cane(p, f'M{x-q:.1f} {y+v*r:.1f}A{q:.1f} {q*.2:.1f} 0 0 0 {x+q:.1f} {y+v*r:.1f}', w, c)
        for m in meridians:
            cane(p, f'M{x} {y-r}A{abs(m)*r:.1f} {r} 0 0 {1 if m > 0 else 0} {x} {y+r}', w, c)
        for v in (-1, 1):
            cane(p, oval(x, y + v * r * 0.97, r * 0.2, r * 0.06), w * 1.2, c)


# ================================================================ houses by night, in few strokes
def house(p, x, foot, w, h, c='#2c3668', tiles='#1c2450', lit=0.7, rim='#6a7ab8'):
    """x: its middle; lit: how many of its windows have a lamp behind them"""
    top, out, rise = foot - h, w * 0.66, h * 0.5
    p.path(box(x - w / 2, top, w, h), p.lin((0, dk(c, 0.3)), (0.4, c), (1, mix(c, '#c87a5a', 0.2))))
    n = max(2, round(w / (h * 0.52)))
    for k in range(n):
        if p.r.random() < lit:
            u, a, b = x - w / 2 + (k + 0.5) * w / n, w / n * 0.56, h * 0.46
            p.path(oval(u, top + h * 0.54, a * 1.6, b * 1.3), p.rad((0, '#ffb860/.5'), (1, '#ffb860/0')))
            p.path(box(u - a / 2, top + h * 0.32, a, b), p.lin((0, '#ffe9a8'), (1, '#f09a48')))
            p.path(box(u - w * 0.004, top + h * 0.32, w * 0.008, b) + box(u - a / 2, top + h * 0.52, a, w * 0.008), dk(c, 0.4))
    eave = f'M{x-out:.1f} {top-h*.08:.1f}Q{x-w*.4:.1f} {top+h*.1:.1f} {x:.1f} {top+h*.1:.1f}Q{x+w*.4:.1f} {top+h*.1:.1f} {x+out:.1f} {top-h*.08:.1f}'
    p.path(eave + f'Q{x+w*.46:.1f} {top-rise*.4:.1f} {x+w*.36:.1f} {top-rise:.1f}H{x-w*.36:.1f}Q{x-w*.46:.1f} {top-rise*.4:.1f} {x-out:.1f} {top-h*.08:.1f}Z', p.lin((0, mix(tiles, rim, 0.5)), (1, tiles)))
    for k in range(1, 12):
        t = k / 12
        p.line(f'M{x-w*.36+w*.72*t:.1f} {top-rise:.1f}Q{x-w*.42+w*.84*t:.1f} {top-rise*.4:.1f} {x-out*.96+out*1.92*t:.1f} {top:.1f}', dk(tiles, 0.4), max(1, w * 0.008), 0.6)
    p.line(f'M{x-w*.4:.1f} {top-rise:.1f}H{x+w*.4:.1f}', rim, max(2, h * 0.05), 0.9)
    p.line(eave, '#c88a6a', max(1, h * 0.02), 0.6)


def sky_lantern(p, x, y, s):
    """one that has risen"""
    p.path(oval(x, y, s * 3.4, s * 3.4), p.rad((0, '#ffc870/.8'), (0.4, '#ff9a50/.26'), (1, '#ff9a50/0')))
    p.path(f'M{x-s*.7:.1f} {y+s:.1f}L{x-s:.1f} {y-s*.4:.1f}Q{x:.1f} {y-s*1.7:.1f} {x+s:.1f} {y-s*.4:.1f}L{x+s*.7:.1f} {y+s:.1f}Z', p.lin((0, '#f08a48'), (1, '#fff2c0')))
