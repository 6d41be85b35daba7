"""Soft brushes for figures, on top of tools/baking/paint.py: volume without outlines, strokes that swell, hair in locks."""
import math

from baking import paint
from baking.paint import Pic, box, dk, lt, mix, oval, poly, rgb, smooth

BIG = 'M-3000 -3000h6000v6000h-6000Z'


def curve(pts, n=10):
    """points along the Catmull-Rom curve through pts (of any dimension), n for each piece"""
    out = []
    for i in range(len(pts) - 1):
        a, b, e, f = pts[max(0, i - 1)], pts[i], pts[i + 1], pts[min(len(pts) - 1, i + 2)]
        for k in range(n):
            t = k / n
            out.append(
                tuple(
                    0.5 * (2 * b[j] + (e[j] - a[j]) * t + (2 * a[j] - 5 * b[j] + 4 * e[j] - f[j]) * t * t
                           + (3 * b[j] - a[j] - 3 * e[j] + f[j]) * t**3)
                    for j in range(len(b))
                )
            )
    return out + [tuple(pts[-1])]


def ribbon(pts, n=8):
    """a stroke that swells and tapers: points (x, y, width). Returns its outline"""
    P = curve(pts, n)
    A, B = [], []
    for i, (x, y, w) in enumerate(P):
        u, v = P[max(0, i - 1)], P[min(len(P) - 1, i + 1)]
        q = math.hypot(v[0] - u[0], v[1] - u[1]) or 1
        nx, ny = -(v[1] - u[1]) / q * max(0, w) / 2, (v[0] - u[0]) / q * max(0, w) / 2
        A.append((x + nx, y + ny))
        B.append((x - nx, y - ny))
    return poly(A + B[::-1])


def skin_shade(c, t):
    """skin darkens towards red, not grey: light shines through it"""
    r, g, b = rgb(c)
    deep = '#%02x%02x%02x' % (int(r * 0.66), int(g * 0.40), int(b * 0.36))
    return mix(c, deep, t)


def blur(p, n):
    return p._define(f'<filter id="%s" x="-60%%" y="-60%%" width="220%%" height="220%%"><feGaussianBlur stdDeviation="{n}"/></filter>')


def form(p, d, c, size=100, shade=None, light=None, dark=0.55, glow=0.5, base=True, at=(1, 1.1)):
    """any shape as a rounded body: dark where it turns from the sun, bright where it faces it. size: about its thickness"""
    shade, light = shade or dk(c, 0.62), light or lt(c, 0.6)
    if base:
        p.path(d, p.lin((0, mix(c, light, 0.22)), (0.5, c), (1, mix(c, shade, 0.25)), to=(0.45, 1)))
    s = size * 0.16
    for k, col, op, r in ((-1, shade, dark, s), (1, light, glow, s * 0.6)):
        x, y = k * at[0] * s * (1 if k < 0 else 0.45), k * at[1] * s * (1 if k < 0 else 0.45)
        f = p._define(  # what lies around the shape, blurred and moved into it
            '<filter id="%s" x="-100%%" y="-100%%" width="300%%" height="300%%" color-interpolation-filters="sRGB">'
            '<feComponentTransfer in="SourceAlpha"><feFuncA type="table" tableValues="1 0"/></feComponentTransfer>'
            f'<feOffset dx="{x:.1f}" dy="{y:.1f}"/><feGaussianBlur stdDeviation="{r:.1f}" result="around"/>'
            f'<feFlood flood-color="{col}" flood-opacity="{op}"/><feComposite in2="around" operator="in"/>'
            '<feComposite in2="SourceAlpha" operator="in"/></filter>'
        )
        p.path(d, '#000', f'filter="{f}"')


def soft(p, d, c, r, op=1.0, extra=''):
    """a blurred patch"""
    p.path(d, c, f'filter="{blur(p, r)}" opacity="{op}" {extra}')


def cast(p, onto, d, c, r=8, op=0.5, dx=6, dy=10):
    """the shadow that d throws on a shape that lies under it"""
    with p.group(clip=onto):
        soft(p, d, c, r, op, f'transform="translate({dx},{dy})"')


def outline(pts):
    """a closed shape, always clockwise: clips join such shapes instead of cutting holes where they overlap"""
    area = sum(x0 * y1 - x1 * y0 for (x0, y0), (x1, y1) in zip(pts, pts[1:] + pts[:1]))
    return poly(pts if area > 0 else pts[::-1])


def under(p, *outlines):
    """a clip to all that was painted so far (and to outlines of pictures that lie below this one): shadows fall on it, not beside it"""
    p.below = getattr(p, 'below', []) + list(outlines)
    return p._define('<clipPath id="%s">' + ''.join(f'<path d="{d}"/>' for d in p.below) + '</clipPath>') if p.below else ''


def between(a, b, u):
    """a line between two lines of as many points"""
    return [(x0 + (x1 - x0) * u, y0 + (y1 - y0) * u) for (x0, y0), (x1, y1) in zip(a, b)]


def cap(a, b):
    """the round end between the last points of two edges"""
    (x0, y0), (x1, y1) = a[-1], b[-1]
    ux, uy = x0 - a[-2][0] + x1 - b[-2][0], y0 - a[-2][1] + y1 - b[-2][1]
    q, r = math.hypot(ux, uy) or 1, math.hypot(x1 - x0, y1 - y0) / 2
    turn = [(-math.cos(math.pi * k / 6), math.sin(math.pi * k / 6)) for k in range(1, 6)]
    return [((x0 + x1) / 2 + (x1 - x0) / 2 * c + ux / q * r * s, (y0 + y1) / 2 + (y1 - y0) / 2 * c + uy / q * r * s) for c, s in turn]


def sheen_of(c):
    """the light on hair: golden, but the sky's blue on black"""
    black = max(0, 1 - sum(rgb(c)) / 230)
    return mix(mix(lt(c, 0.5), '#ffd9a0', 0.25), '#7d8cb4', black)


def lock(p, a, b, c, n=None, gloss=(0.18, 0.48), shadow=True, sheen=1.0, stray=0):
    """hair between two edges that run from the root to the tip: strands, a band of light, a dark far edge"""
    d = outline(curve(a) + cap(a, b) + curve(b)[::-1])
    dark, light = dk(c, 0.55), sheen_of(c)
    if shadow and under(p):
        p.add(f'<g clip-path="{under(p)}">')
        soft(p, d, dark, 7, 0.55, 'transform="translate(5,9)"')
        p.add('</g>')
    p.below.append(d)
    p.path(d, p.lin((0, mix(c, dark, 0.15)), (0.35, c), (1, mix(c, dark, 0.45)), to=(0.35, 1)))
    width = max(math.hypot(x1 - x0, y1 - y0) for (x0, y0), (x1, y1) in zip(a, b))
    r = p.r
    with p.group(clip=d):
        for k in range(n or int(width / 3.4)):
            u = min(1.03, max(-0.03, r.random() * 1.1 - 0.05))
            L = curve(between(a, b, u), 6)
            i, j = sorted((r.randrange(len(L)), r.randrange(len(L))))
            if j - i < 4:
                continue
            part = L[i : j + 1]
            w = r.uniform(1.4, 5)
            col = mix(dark, light, min(1, max(0, 0.52 + r.gauss(0, 0.26))))
            p.path(ribbon([(x, y, w * math.sin(math.pi * (m + 0.2) / len(part))) for m, (x, y) in enumerate(part)], 1), col, 'opacity=".33"')
        f = blur(p, max(4, width * 0.07))
        p.add(f'<path d="{smooth(between(a, b, 1.0))}" fill="none" stroke="{dark}" stroke-width="{width*.34:.1f}" opacity=".55" filter="{f}"/>')
        A, B = curve(a, 8), curve(b, 8)  # the band of light: a soft glow, then single strands in it
        i, j = int(gloss[0] * (len(A) - 1)), int(gloss[1] * (len(A) - 1)) + 1
        edge = lambda u: [between(A, B, u)[m] for m in range(i, j + 1)]
        soft(p, poly(edge(0.12) + edge(0.78)[::-1]), light, 13, 0.26 * min(1, sheen))
        for k in range(int(width / 3.2 * sheen)):
            u = 0.06 + 0.8 * r.random()
            L = between(A, B, u)
            m = (gloss[0] + gloss[1]) / 2 + r.gauss(0, 0.025)
            h = (gloss[1] - gloss[0]) / 2 * r.uniform(0.5, 1.15)
            part = L[int(max(0, m - h) * (len(L) - 1)) : int(min(1, m + h) * (len(L) - 1)) + 2]
            if len(part) > 2:
                w = r.uniform(1.4, 4.4)
                p.path(ribbon([(x, y, w * math.sin(math.pi * (q + 0.2) / len(part))) for q, (x, y) in enumerate(part)], 1), light, 'opacity=".34"')
    for _ in range(stray):
        L = curve(between(a, b, p.r.choice((-0.03, -0.05, 1.03, 1.05))), 6)
        i = r.randrange(len(L) // 3, len(L) - 6)
        part = L[i : i + r.randint(5, 12)]
        p.path(ribbon([(x, y, 2.4 * math.sin(math.pi * (m + 0.1) / len(part))) for m, (x, y) in enumerate(part)], 1), mix(c, light, 0.25), 'opacity=".8"')
    return d


def mane(p, a, b, c, k=5, wave=0.0, ragged=0.12, tip=0.12, **kw):
    """a head of hair: k overlapping locks from edge a to edge b, each narrow at its tip"""
    for i in range(k):
        e = [between(a, b, u) for u in ((i - 0.12) / k, (i + 1.12) / k)]
        n = len(a) - 1
        cut = 1 + p.r.uniform(-ragged, ragged)
        for j in range(n + 1):
            t = j / n
            sway = wave * t * math.sin(j * 2.1 + i * 1.7)
            close = (1 - tip) / 2 * max(0, (t - 0.7) / 0.3) ** 1.4  # the last third closes to a tip
            (x, y), (u, v) = e[0][j], e[1][j]
            e[0][j], e[1][j] = (x + (u - x) * close + sway, y + (v - y) * close), (u + (x - u) * close + sway, v + (y - v) * close)
        for q in (0, 1):
            (x, y), (u, v) = e[q][-1], e[q][-2]
            e[q][-1] = (u + (x - u) * cut, v + (y - v) * cut)
        lock(p, e[0], e[1], mix(c, dk(c, 0.5) if i % 2 else lt(c, 0.3), p.r.uniform(0, 0.12)), **kw)


def limb(pts, n=8):
    """a ribbon with a round end, for fingers and arms"""
    x, y, w = pts[-1]
    u, v, _ = pts[-2]
    q = math.hypot(x - u, y - v) or 1
    end = [(x + (x - u) / q * w / 2 * math.sin(t), y + (y - v) / q * w / 2 * math.sin(t), w * math.cos(t)) for t in (0.35, 0.7, 1.05, 1.35, 1.57)]
    return ribbon([(*p, ) for p in curve(pts, n)] + end, 1)


def fold(p, pts, c, w=14, op=0.42):
    """a crease in cloth: a soft valley with light on the ridge above it. pts: (x, y) along it"""
    n = len(pts) - 1
    P = [(x, y, w * math.sin(math.pi * (i + 0.12) / (n + 0.24)) ** 0.8) for i, (x, y) in enumerate(pts)]
    soft(p, ribbon(P), dk(c, 0.66), round(w * 0.3, 1), op)
    soft(p, ribbon(P), lt(c, 0.7), round(w * 0.34, 1), op * 0.7, f'transform="translate({-w*.7:.1f},{-w*.75:.1f})"')


def melt(p, y0, y1):
    """the picture fades out between two heights: cloth that goes on in the next detail shows no seam, however that one turns"""
    x, _, w, _ = p.area
    g = p._define(f'<linearGradient id="%s" gradientUnits="userSpaceOnUse" x1="0" x2="0" y1="{y0}" y2="{y1}"><stop stop-color="#fff"/>'
                  '<stop offset="1" stop-color="#000"/></linearGradient>')
    m = p._define(f'<mask id="%s" maskUnits="userSpaceOnUse" x="-2000" y="-3000" width="4000" height="6000"><path d="{BIG}" fill="{g}"/></mask>')
    p.body = [f'<g mask="{m}">', *p.body, '</g>']


def fabric(p, d, c, size=200, folds=(), texture='cloth', rough=0.35, **kw):
    """cloth over a body"""
    form(p, d, c, size, **kw)
    with p.group(clip=d):
        for f in folds:
            fold(p, f[0], c, *f[1:])
    if texture:
        p.texture(d, texture, rough)


def pattern(p, w, h, shapes, turn=0):
    """a fill that repeats: shapes is SVG inside a tile of w × h"""
    return p._define(f'<pattern id="%s" width="{w}" height="{h}" patternUnits="userSpaceOnUse" patternTransform="rotate({turn})">{shapes}</pattern>')


def fan(p, guides, c, k=2, **kw):
    """hair that is combed along several lines, each from root to tip"""
    for a, b in zip(guides, guides[1:]):
        mane(p, a, b, c, k, **kw)


def curls(p, d, spots, c, size=26):
    """tight curls: balls of hair over a dark shape, those below first"""
    pale = sum(rgb(c)) > 250
    dark, light = dk(c, 0.4 if pale else 0.6), lt(c, 0.6) if pale else mix(lt(c, 0.3), '#b98a62', 0.25)
    p.path(d, dark)
    for x, y in sorted(spots, key=lambda q: -q[1]):
        r = size * p.r.uniform(0.75, 1.25)
        p.path(oval(x, y, r, r), p.rad((0, mix(c, light, 0.5)), (0.45, c), (0.9, dark), (1, dark + '/0'), at=(0.4, 0.36, 0.6)))
        for q in (0.72, 0.42):
            a = p.r.uniform(2.4, 3.6)
            A = [(x + math.cos(a + t) * r * q, y + math.sin(a + t) * r * q) for t in (0, 0.7, 1.4, 2.1)]
            p.path(ribbon([(*A[0], 0), (*A[1], r * 0.13), (*A[2], r * 0.12), (*A[3], 0)], 4), light, 'opacity=".5"')
