"""What animals have in common: fur and feathers, eyes and noses, legs and hooves."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon

PALE, DARK, COLD, HAIR = '#f4e8d4', '#463634', '#4e4a62', '#3f353c'


# ================================================================ faces
def eye(p, x, y, r, iris='#8a5a30', open=1.0):
    """warm, with a spark; open: how far the lid is"""
    edge = y - r * 1.1 + r * 2.2 * (1 - open)
    lid = f'M{x-2*r} {edge-r*.2:.0f}Q{x} {edge+r*.3 if open < 1 else edge-r:.0f} {x+2*r} {edge-r*.2:.0f}V{y+3*r}H{x-2*r}Z'
    soft(p, oval(x, y + r * 0.1, r * 1.3, r * 1.2), '#3a2422', 0.3, 4)
    with p.group(clip=lid):
        p.path(oval(x, y, r, r * 1.08), '#2a1c1e')
        p.path(oval(x, y + r * 0.06, r * 0.9, r * 0.97), p.rad((0, dk(iris, 0.6)), (0.6, dk(iris, 0.15)), (1, lt(iris, 0.2)), at=(0.5, 0.3, 0.72)))
        p.path(oval(x, y, r * 0.56, r * 0.64), '#261a1c')
    if open < 1:
        w = math.sqrt(r * r - (edge + r * 0.1 - y) ** 2) * 1.1
        p.path(ribbon([(x - w, edge + r * 0.12, 2), (x, edge + r * 0.08, r * 0.26), (x + w, edge + r * 0.12, 2)]), '#3a2624')
    p.path(oval(x - r * 0.32, max(y - r * 0.38, edge + r * 0.5), r * 0.27, r * 0.29), '#fffaf0')
    p.path(oval(x + r * 0.34, y + r * 0.44, r * 0.14, r * 0.14), '#fff2dc', 'opacity=".6"')


def bead_eye(p, x, y, r, c='#241820'):
    """of toys and of small animals"""
    p.path(oval(x, y, r, r), c)
    p.path(oval(x - r * 0.3, y - r * 0.35, r * 0.36, r * 0.36), '#ffffff')


def eyes(p, x, y, apart, r):
    """two beads"""
    for side in (-1, 1):
        p.path(oval(x + side * apart, y, r, r * 1.15), '#2a1a18')
        p.path(oval(x + side * apart - r * 0.3, y - r * 0.4, r * 0.36, r * 0.36), '#ffffff')


def nose(p, x, y, w, c='#3a2c30'):
    d = smooth([(x - w * 0.9, y - w * 0.4), (x, y - w * 0.62), (x + w * 0.9, y - w * 0.4), (x + w * 0.66, y + w * 0.28), (x, y + w * 0.62), (x - w * 0.66, y + w * 0.28)], True)
    with relief(p, w * 1.6, 0.4, 0.3):
        p.path(d, c)
    soft(p, oval(x - w * 0.3, y - w * 0.28, w * 0.34, w * 0.16), '#fff4e4', 0.6, 2)


def mouth(p, x, y, w, c='#5a3830'):
    """below a nose"""
    p.line(f'M{x} {y}V{y+w*.5}Q{x-w*.6} {y+w*1.2} {x-w*1.3} {y+w*.8}M{x} {y+w*.5}Q{x+w*.6} {y+w*1.2} {x+w*1.3} {y+w*.8}', c, 9, 0.85)


def whiskers(p, x, y, long, c):
    for side in (-1, 1):
        for k in (-1, 0, 1):
            u = x + side * 40
            p.path(ribbon([(u, y + k * 12, 5), (u + side * long * 0.5, y + k * 22 - 6, 4), (u + side * long, y + k * 38, 1)]), c, 'opacity=".5"')


def pointed_ear(p, a, tip, b, c, inner, back=None):
    """between two places on the head"""
    def shape(k, drop):
        m = (a[0] + b[0]) / 2, (a[1] + b[1]) / 2
        A, T, B = ((m[0] + (q[0] - m[0]) * k, m[1] + (q[1] - m[1]) * k + drop) for q in (a, tip, b))
        bulge = lambda q, r: ((q[0] + r[0]) / 2 + (q[0] + r[0] - 2 * m[0]) * 0.14, (q[1] + r[1]) / 2 + (q[1] + r[1] - 2 * m[1]) * 0.1)
        (u, v), (s, t) = bulge(A, T), bulge(T, B)
        return f'M{A[0]:.0f} {A[1]:.0f}Q{u:.0f} {v:.0f} {T[0]:.0f} {T[1]:.0f}Q{s:.0f} {t:.0f} {B[0]:.0f} {B[1]:.0f}Z'

    d = shape(1, 0)
    with relief(p, 60):
        p.path(d, c)
        if back:
            with p.group(clip=d):
                p.path(oval(*tip, 70, 90), back, 'filter="url(#b10)"')
    p.path(shape(0.66, 8), inner, 'filter="url(#b4)"')
    x, y = (a[0] + b[0]) / 2, (a[1] + b[1]) / 2
    for k in (-2, -1, 0, 1, 2):  # hair in it
        u = (b[0] - a[0]) * 0.13 * k
        p.path(ribbon([(x + u, y + 10, 22), (x + u * 0.9 + (tip[0] - x) * 0.25, y + (tip[1] - y) * 0.3, 16), (x + u * 0.6 + (tip[0] - x) * 0.5, y + (tip[1] - y) * 0.56, 1)], 4), lt(c, 0.55), 'opacity=".75"')


# ================================================================ fur and legs
def hairs(p, d, around, c, comb, n, size):
    """a few soft strokes within d, which are combed away from a point; around: points on its edge"""
    r, xs, ys = p.r, [q[0] for q in around], [q[1] for q in around]
    with p.group(clip=d), p.group(blur=2):
        for _ in range(n):
            x, y = r.uniform(min(xs), max(xs)), r.uniform(min(ys), max(ys))
            a = math.atan2(y - comb[1], x - comb[0]) + r.gauss(0, 0.14)
            u, v, bend = math.cos(a) * size, math.sin(a) * size, r.uniform(-0.15, 0.15)
            stroke = ribbon([(x, y, 1), (x + u * 0.5 - v * bend, y + v * 0.5 + u * bend, 7), (x + u, y + v, 1)], 3)
            p.path(stroke, r.choice((dk(c, 0.5), lt(c, 0.7))), f'opacity="{r.uniform(.12, .32):.2f}"')


def fur(p, points, c, comb, patches=(), n=130, size=60, wide=24):
    """A coat within (x, y, tuft) around it: where tuft > 0, hair stands out that far. It is combed away from the point `comb`.
    patches: (outline, colour, blur) of other colours on it"""
    r = p.r
    loop = curve([points[-1], *points, *points[:2]], 16)[16:-17]
    turn = 1 if sum(a[0] * b[1] - b[0] * a[1] for a, b in zip(loop, loop[1:])) > 0 else -1
    d = poly([q[:2] for q in loop])
    for (x, y, tuft), (x1, y1, _) in zip(loop, loop[1:] + loop[:1]):
        way = math.hypot(x1 - x, y1 - y)
        if tuft < 3 or not way:
            continue
        u, v = (x1 - x) / way, (y1 - y) / way
        out = v * turn, -u * turn
        for k in range(max(1, round(way / wide * 2.5))):
            t, w, long = r.random() * way, wide * r.uniform(0.5, 1), tuft * r.uniform(0.5, 1.5)
            a, b = x + u * t - out[0] * 5, y + v * t - out[1] * 5
            tip = a + (out[0] + r.gauss(0, 0.12)) * long, b + out[1] * long * 0.7 + long * 0.7 * min(1, 1 + out[1])
            bow = a + out[0] * long * 0.6, b + out[1] * long * 0.6
            d += f'M{a-u*w:.0f} {b-v*w:.0f}Q{bow[0]-u*w*.4:.0f} {bow[1]-v*w*.4:.0f} {tip[0]:.0f} {tip[1]:.0f}Q{bow[0]+u*w*.4:.0f} {bow[1]+v*w*.4:.0f} {a+u*w:.0f} {b+v*w:.0f}Z'
    p.path(d, c)
    with p.group(clip=d):
        for shape, colour, blur in patches:
            p.path(shape, colour, f'filter="url(#b{blur})"' if blur else '')
    hairs(p, d, loop, c, comb, n, size)
    return d


def shade(p, onto, x, y, rx, ry, c='#4a2c2c'):
    """what a head throws on the coat below it"""
    with p.group(clip=onto):
        soft(p, oval(x, y, rx, ry), c, 0.45, 24)


def toes(p, x, y, gap, long=26, n=2, c='#3a2624'):
    for k in range(n):
        u = x + gap * (k - (n - 1) / 2)
        p.path(ribbon([(u, y - long, 2), (u + 2, y - long * 0.4, 8), (u, y, 4)], 3), c, 'opacity=".55"')


def leg(p, points, c, sock=None, n=2, fade=0.8, size=110):
    """grows out of a coat: (x, y, width) from there to its paw with n toes; sock: its colour further down"""
    (x, y, _), (u, v, _) = points[:2]
    fade = p._define(f'<linearGradient id="%s" gradientUnits="userSpaceOnUse" x1="{x}" y1="{y}" x2="{x+(u-x)*fade:.0f}" y2="{y+(v-y)*fade:.0f}">'
                     '<stop stop-color="#000"/><stop offset="1" stop-color="#fff"/></linearGradient>')  # fmt: skip
    everywhere = box(-200, -200, 1400, 1400)
    mask = p._define(f'<mask id="%s" maskUnits="userSpaceOnUse" x="-200" y="-200" width="1400" height="1400"><path d="{everywhere}" fill="{fade}"/></mask>')
    p.add(f'<g mask="{mask}">')
    with relief(p, size, 0.5, 0.4):
        bar(p, points, c)
        d = limb(points)
        if sock:
            with p.group(clip=d):
                p.path(box(x - 300, y * 0.4 + points[-1][1] * 0.6, 600, 400), sock, 'filter="url(#b24)"')
        hairs(p, d, [(u + k * w / 2, v + k * w / 2) for u, v, w in points for k in (-1, 1)], c, (x, y), 40, 50)
    p.add('</g>')
    x, y, w = points[-1]
    if n:
        toes(p, x, y + w * 0.44, w * 0.3, n=n)


def hoof(p, points, c, horn='#6a5650', sock=None, fade=0.5):
    """a leg with a hoof at its end"""
    (u, v, _), (x, y, w) = points[-2:]
    way = math.hypot(x - u, y - v)
    a, b = (x - u) / way * w, (y - v) / way * w
    with relief(p, 50, 0.5, 0.4):
        p.path(ribbon([(x - a * 0.1, y - b * 0.1, w * 0.98), (x + a * 0.3, y + b * 0.3, w * 1.12), (x + a * 0.76, y + b * 0.76, w * 1.28)]), horn)
    leg(p, points, c, sock, n=0, fade=fade)


def bands(p, points, c, at, w=18, within=None):
    """stripes across a limb, at these shares of its length"""
    line = curve(points, 20)
    with p.group(clip=within or limb(points)):
        for t in at:
            (x, y, s), (u, v, _) = line[int(t * (len(line) - 2)) :][:2]
            way = math.hypot(u - x, v - y)
            a, b, s = (u - x) / way, (v - y) / way, s * 0.6
            p.path(ribbon([(x - b * s, y + a * s, w * 0.7), (x + a * w * 0.6, y + b * w * 0.6, w), (x + b * s, y - a * s, w * 0.4)]), c, 'filter="url(#b2)"')


# ================================================================ feathers
def down(p, d, area, c, size=34, op=0.3):
    """the edges of small round feathers within d, here and there; area: left, top, right, bottom"""
    x0, y0, x1, y1 = area
    rows = ''
    for k in range(int((y1 - y0) / size)):
        for n in range(int((x1 - x0) / size) + 1):
            if p.r.random() < 0.5:
                w = size * p.r.uniform(0.6, 1)
                rows += f'M{x0+(n+k%2*.5)*size+p.r.gauss(0, 5):.0f} {y0+k*size+p.r.gauss(0, 5):.0f}q{w*.5:.0f} {w*.8:.0f} {w:.0f} 0'
    with p.group(clip=d):
        p.line(rows, dk(c, 0.5), 6, op, 'filter="url(#b2)"')
        p.line(rows, lt(c, 0.7), 6, op, 'filter="url(#b2)" transform="translate(0,8)"')


def quills(p, feathers, c, size=50, line=True):
    """long feathers, the first lies lowest, each as points with widths"""
    for k, pts in enumerate(feathers):
        with relief(p, size, 0.5, 0.35):
            p.path(limb(pts), mix(c, dk(c, 0.4), k % 2 * 0.2))
        if line:
            p.path(ribbon([(x, y, w) for (x, y, _), w in zip(pts, (6, 5, 1))]), lt(c, 0.5), 'opacity=".35"')


def beak(p, x, y, long, high, c, gape=0, turn=0):
    """from its root to the left"""
    with p.group(tf=f'translate({x},{y}) rotate({turn})'):
        if gape:
            p.path(f'M4 0L{-long*.7:.0f} {high*.2:.0f}L{-long*.5:.0f} {high*.3+gape*.8:.0f}L0 {high*.5:.0f}Z', '#8a4a44')
        with relief(p, high * 0.8, 0.5, 0.45):
            p.path(f'M0 {high*.16:.0f}Q{-long*.3:.0f} {high*.2+gape*.5:.0f} {-long*.72:.0f} {high*.34+gape:.0f}Q{-long*.3:.0f} {high*.5+gape*.9:.0f} 6 {high*.6:.0f}Q24 {high*.4:.0f} 0 {high*.16:.0f}Z', dk(c, 0.16))
            p.path(f'M8 {-high*.5:.0f}Q{-long*.6:.0f} {-high*.44:.0f} {-long} {high*.26:.0f}Q{-long*.5:.0f} {high*.2:.0f} 10 {high*.24:.0f}Q36 {-high*.12:.0f} 8 {-high*.5:.0f}Z', c)


# ================================================================ what people put on them
def collar_bell(p, x, y, r, c='#c09a52'):
    with relief(p, r * 1.6, 0.5, 0.5):
        p.path(oval(x, y, r, r), c)
    p.path(ribbon([(x - r * 0.8, y + r * 0.16, 3), (x, y + r * 0.34, r * 0.2), (x + r * 0.8, y + r * 0.16, 3)]), dk(c, 0.55))
    p.path(oval(x, y + r * 0.56, r * 0.16, r * 0.2), dk(c, 0.65))


def neck_bow(p, x, y, w, c):
    with relief(p, w * 0.6, 0.5, 0.45):
        for s in (-1, 1):
            p.path(ribbon([(x, y, w * 0.3), (x + s * w * 0.3, y + w * 0.6, w * 0.4), (x + s * w * 0.5, y + w * 1.2, w * 0.34)]), dk(c, 0.1))
            p.path(ribbon([(x, y, w * 0.2), (x + s * w * 0.6, y - w * 0.2, w * 0.9), (x + s * w, y - w * 0.2, w * 0.7)]), c)
        p.path(oval(x, y, w * 0.26, w * 0.28), lt(c, 0.1))
