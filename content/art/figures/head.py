"""Heads, seen from a little to their right. Origin: the middle of the skull; the face lies around x = 70."""
from figures.brush import *

SKULL = [(0, -255), (150, -222), (226, -120), (236, -20), (227, 52), (233, 112), (206, 194), (150, 254), (88, 276), (10, 268),
         (-90, 236), (-170, 172), (-212, 84), (-230, -60), (-180, -200)]
# what lies below the eyes, from the far temple to the near one; above, all heads share the place of their hair
LONG = [(226, 40), (226, 108), (198, 194), (150, 262), (92, 292), (24, 286), (-84, 240), (-164, 166), (-210, 80)]
BROAD = [(230, 50), (235, 120), (220, 200), (172, 258), (94, 279), (-6, 277), (-118, 246), (-188, 184), (-218, 86)]
HAIRLINE = [(-200, 96), (-186, 40), (-184, -20), (-156, -120), (-50, -196), (90, -222), (186, -176), (222, -90), (232, 0), (300, 20), (300, -300), (-300, -300), (-300, 120)]


def shape(jaw=1.0, chin=0, cheek=1.0, face=None):
    """jaw: its width; chin: how far it comes down; cheek: how full; face: LONG or BROAD, else oval"""
    out = []
    for x, y in SKULL[:4] + face + SKULL[13:] if face else SKULL:
        k = min(1, max(0, (y - 20) / 200))
        f = (1 + (jaw - 1) * k) * (1 + (cheek - 1) * max(0, 1 - abs(y - 130) / 90))
        out.append((70 + (x - 70) * f, y + chin * k * k))
    return smooth(out, True)


FACE = shape()


def bezier(a, b, c, d, n=24):
    f = lambda t, j: a[j] * (1 - t) ** 3 + 3 * b[j] * t * (1 - t) ** 2 + 3 * c[j] * t * t * (1 - t) + d[j] * t**3
    return [(f(k / n, 0), f(k / n, 1)) for k in range(n + 1)]


def eye(p, x, y, a, b, side, look, iris, skin, lash, lashes=1.0, lid=0.0, squint=0.0):
    """a, b: half its width and height. side: -1 with the outer corner to the left, 1 to the right.
    lid: how far the upper lid hangs, 1 is shut and 2 asleep; squint: how far a smile pushes the lower one up"""
    s = side
    shade = skin_shade(skin, 1)
    soft(p, oval(x, y - b * 0.15, a * 1.25, b * 1.2), shade, a * 0.28, 0.2)  # the socket
    if lid >= 1:  # shut, and glad of it; or hanging, with the lashes on the cheek
        high, corner = (-0.62, 0.2) if lid < 2 else (0.78, 0.06)
        bow = bezier((x + s * a * 1.1, y + b * corner), (x + s * a * 0.6, y + b * high), (x - s * a * 0.6, y + b * high), (x - s * a, y + b * (corner + 0.04)))
        p.path(ribbon([(u, v, b * 0.24 * math.sin(math.pi * min(1, i / 24 + 0.06)) ** 0.6) for i, (u, v) in enumerate(bow) if i % 3 == 0]), lash)
        if lid >= 2:
            for i in (3, 8, 13):
                u, v = bow[i]
                p.path(ribbon([(u, v, b * 0.14), (u + s * a * (0.2 - i * 0.016), v + b * 0.3, 0)]), lash)
        return
    out, inn = (x + s * a, y - b * 0.02 + b * 0.3 * lid), (x - s * a * 0.98, y + b * 0.22)
    h = 1.4 * (1 - lid)
    top = bezier(out, (x + s * a * 0.82, y - b * h), (x - s * a * 0.62, y - b * h * 0.97), inn)
    low = bezier(out, (x + s * a * 0.66, y + b * (1.06 - squint)), (x - s * a * 0.5, y + b * (1.02 - squint)), inn)
    d = poly(top + low[::-1])
    p.path(d, p.lin((0, '#e3d3d6'), (0.35, '#fffaf4'), (1, '#fdf1ea')))
    with p.group(clip=d):
        r = b * 0.83
        rx = r * min(1, a / b * 1.08)
        ix, iy = x + look[0] * a, y + look[1] * b
        p.path(oval(ix, iy, rx, r), p.lin((0, dk(iris, 0.7)), (0.42, dk(iris, 0.12)), (1, lt(iris, 0.55))))
        p.line(oval(ix, iy, rx * 0.97, r * 0.97), dk(iris, 0.82), r * 0.1, 0.75)
        soft(p, oval(ix, iy + r * 0.52, rx * 0.62, r * 0.3), lt(iris, 0.75), r * 0.1, 0.75)
        for k in range(22):
            t = math.pi * (k / 21 * 1.5 - 0.25)
            u, v = math.cos(t) * rx, math.sin(t) * r
            p.line(f'M{ix+u*.5:.1f} {iy+v*.5:.1f}L{ix+u*.86:.1f} {iy+v*.86:.1f}', lt(iris, 0.6), r * 0.04, 0.2)
        p.path(oval(ix, iy - r * 0.04, rx * 0.56, r * 0.56), p.rad((0, '#1d1016'), (0.76, '#1d1016'), (1, '#1d1016/0')))
        soft(p, poly([(u, v - b * 0.5) for u, v in top] + [(u, v + b * 0.32) for u, v in top[::-1]]), '#3a2030', b * 0.12, 0.5)  # the lid's shadow
        p.path(oval(ix - rx * 0.34, iy - r * 0.34, rx * 0.29, r * 0.29), '#ffffff')
        p.path(oval(ix + rx * 0.36, iy + r * 0.36, rx * 0.13, r * 0.13), '#ffffff', 'opacity=".85"')
    n = len(top) - 1  # the upper lashes: a line that swells towards the outer corner and flicks beyond it
    tip = (out[0] + s * a * 0.30 * lashes, out[1] - b * 0.30 * lashes)
    root = (out[0] + s * a * 0.10 * lashes, out[1] - b * 0.05 * lashes)
    p.path(ribbon([(*tip, 0), (*root, b * 0.10)] + [(u, v, b * (0.22 - 0.15 * i / n) * (i < n)) for i, (u, v) in enumerate(top) if i % 3 == 1 or i == n], 6), lash)
    if lashes > 0.5:
        for t, q in ((2, 0.34), (4, 0.32), (7, 0.24)):
            u, v = top[t]
            p.path(ribbon([(u, v, b * 0.10), (u + s * a * q * 0.55, v - b * q * 0.28, b * 0.07), (u + s * a * q * 0.95, v - b * q * 0.95, 0)], 6), lash)
    soft(p, oval(inn[0] - s * a * -0.06, inn[1] - b * 0.02, a * 0.07, b * 0.07), '#e58a7c', 1.5, 0.8)
    p.path(ribbon([(u, v, b * 0.07 * math.sin(math.pi * i / n)) for i, (u, v) in enumerate(low) if i % 3 == 0], 4), shade, 'opacity=".65"')
    crease = [(u, v - b * 0.28, b * 0.09 * math.sin(math.pi * min(1, i / n * 1.1 + 0.05))) for i, (u, v) in enumerate(top) if 2 < i < n - 3 and i % 3 == 0]
    p.path(ribbon(crease, 4), shade, 'opacity=".55"')


def brow(p, x, y, w, colour, thick, side, raised=0, worry=0):
    """from its inner end outwards; worry > 0 lifts the inner end, < 0 lowers it"""
    s = side
    P = [(x - s * w * 0.98, y + 8 - worry, 3), (x - s * w * 0.78, y - worry * 0.9, thick * 0.75), (x - s * w * 0.2, y - 13 - raised, thick),
         (x + s * w * 0.5, y - 10 - raised, thick * 0.78), (x + s * w * 1.08, y + 12 - raised * 0.4, 2)]
    d = ribbon(P)
    p.path(d, colour, f'opacity=".88" filter="{blur(p, 0.8)}"')
    C = curve(P, 8)
    for k in range(40):
        i = int(k / 40 * (len(C) - 1))
        u, v, t = C[i]
        (x1, y1, _), q, h = C[min(len(C) - 1, i + 6)], p.r.uniform(0.6, 1.1), p.r.uniform(-0.42, 0.38)
        hair = [(u, v + t * h, 0), ((u + x1) / 2, (v + y1) / 2 + t * (h - 0.16 * q), 2.4), (x1, y1 + t * (h * 0.6 - 0.16 * q), 0)]
        p.path(ribbon(hair, 4), mix(colour, lt(colour, 0.5) if k % 3 else dk(colour, 0.5), 0.6), 'opacity=".5"')


MOODS = {  # mouth, upper lids, squint, brows raised, worry
    'smile': ('smile', 0.08, 0.24, 0, 3),
    'laugh': ('open', 1, 0, 12, 4),
    'joy': ('open', 0.02, 0.30, 12, 4),
    'oh': ('oh', -0.06, 0, 20, 12),
    'blink': ('smile', 1, 0, -3, 3),
    'calm': ('smile', 0.2, 0.16, 0, 5),
    'smirk': ('smirk', 0.18, 0.2, 4, -5),
    'grin': ('grin', 0.3, 0.34, 12, -16),
    'proud': ('smirk', 1, 0, 26, 0),
    'sulk': ('pout', 0.42, 0, -24, -36),
    'sad': ('frown', 0.2, 0, 0, 42),
    'whisper': ('pursed', 0.26, 0.1, 14, -6),
    'strain': ('teeth', 1, 0, -14, -8),
    'asleep': ('doze', 2, 0, 6, 10),
}


def face(p, skin, hair, iris='#5b8a4a', lips=None, lashes=1.0, freckles=0, mood='smile', look=(-0.05, 0.06), blush=0.45, outline=None, eyes=1.0, brows=17,
         brow_colour=None, nose=1.0, age=0.0, scalp=True, extra=None, tilt=0, narrow=1.0, ridge=0.0, wide=1.0):
    """tilt: how many degrees the eyes rise outwards; narrow: their height; ridge: how much a nose stands out above its tip; wide: the mouth"""
    shade = skin_shade(skin, 1)
    red = mix(skin, '#f0524e', 0.75)
    d = outline or FACE
    mouth_, lid, squint, raised, worry = MOODS[mood]
    ear = smooth([(-192, 18), (-232, 10), (-254, 50), (-242, 104), (-208, 130), (-182, 112)], True)
    form(p, ear, skin, 70, shade)
    soft(p, smooth([(-204, 40), (-230, 34), (-236, 70), (-218, 100), (-202, 96)], True), shade, 6, 0.6)
    p.path(ribbon([(-206, 34, 2), (-228, 30, 6), (-240, 60, 6), (-232, 96, 3)]), lt(skin, 0.5), 'opacity=".5"')
    p.path(d, p.lin((0, lt(skin, 0.2)), (0.55, skin), (1, mix(skin, shade, 0.18)), to=(0.5, 1)))
    form(p, d, skin, 430, shade, base=False, dark=0.42, glow=0.5)
    with p.group(clip=d):
        soft(p, oval(-20, -60, 150, 120), lt(skin, 0.65), 50, 0.3)  # forehead
        soft(p, oval(-84, 146, 60, 42), red, 22, blush)  # cheeks
        soft(p, oval(192, 142, 40, 40), red, 20, blush * 0.9)
        soft(p, oval(-90, 116, 36, 17), '#fff4e4', 12, 0.34)
        soft(p, oval(84, 244, 34, 16), lt(skin, 0.7), 12, 0.3)  # chin
        if scalp:  # short hair that stays when a hat hides the rest
            H = smooth(HAIRLINE, True)
            soft(p, H, dk(hair, 0.2), 5, 0.95)
            for k in range(60):
                u = p.r.random()
                x, y = curve(HAIRLINE[:9], 6)[int(u * 47)]
                p.line(f'M{x:.0f} {y:.0f}q{(x-30)*.06:.0f} {-22} {(x-30)*.2:.0f} {-46}', lt(hair, 0.2), 3, 0.35)
    b = brow_colour or dk(hair, 0.4)
    ink = dk(mix(hair, '#4a2a20', 0.4), 0.7)
    for x, a, s in ((-30, 52, -1), (156, 41, 1)):
        with p.group(tf=f'rotate({-tilt * s} {x} 62)'):
            eye(p, x, 62, a * eyes, 56 * eyes * narrow, s, look, iris, skin, ink, lashes, lid, squint)
        brow(p, x - s * 4, -32 - 56 * (eyes - 1) - (3 if s < 0 else 0), a * 1.12, b, brows, s, raised, worry)
    if age:  # lines that smiling leaves
        ln = lambda pts, w, o: p.path(ribbon([(x, y, w * math.sin(math.pi * (i + 0.2) / (len(pts) - 0.6))) for i, (x, y) in enumerate(pts)]), shade, f'opacity="{o*age:.2f}" filter="{blur(p, 1.2)}"')
        for k in (-1, 0, 1):
            ln([(-98, 66 + k * 12), (-112, 64 + k * 17), (-128, 58 + k * 24)], 5, 0.6)
        ln([(-74, 122), (-40, 136), (0, 128)], 6, 0.55)
        ln([(124, 126), (152, 134), (182, 124)], 6, 0.5)
        ln([(34, 138), (2, 164), (-8, 198)], 8, 0.6)
        ln([(122, 138), (152, 162), (160, 194)], 8, 0.55)
        ln([(-10, -112), (60, -124), (140, -112)], 6, 0.4)
        ln([(4, -84), (60, -94), (126, -84)], 6, 0.35)
    k = nose
    N = lambda x, y: (84 + (x - 84) * k, 130 + (y - 130) * k)
    if ridge:  # its shaded side from the brow down, and the light along it
        soft(p, ribbon([(86, -20, 4), (102, 40, 13), (112, 96, 20), (110, 132, 12)]), shade, 5, 0.5 * ridge)
        soft(p, ribbon([(72, -10, 3), (80, 40, 9), (84, 96, 13), (82, 122, 8)]), lt(skin, 0.8), 4, 0.6 * ridge)
    soft(p, smooth([N(94, 62), N(114, 100), N(120, 136), N(98, 150), N(90, 110)], True), shade, 8, 0.4)
    soft(p, oval(84, 131, 28 * k, 21 * k), mix(skin, red, 0.4), 8, 0.55)
    soft(p, oval(*N(76, 121), 12 * k, 8 * k), '#fffaf0', 4.5, 0.62)
    p.path(ribbon([(*N(62, 143), 2), (*N(77, 152), 6), (*N(96, 152), 6), (*N(110, 142), 2)]), shade, 'opacity=".62"')
    with p.group(tf=f'translate(82,205) scale({wide},1) translate(-82,-205)'):
        mouth(p, skin, lips or mix(skin, '#c04a48', 0.5), mouth_, bool(lips))
    spots = []
    while len(spots) < freckles:
        x, y = p.r.uniform(-130, 214), p.r.gauss(118, 13)
        if (x < 6 or 64 < x < 104 and y < 116 or x > 130) and all((x - u) ** 2 + (y - v) ** 2 > 190 for u, v in spots):
            spots.append((x, y))
            p.path(oval(x, y, *[p.r.uniform(1.8, 3.6)] * 2), mix(skin, '#a8532c', 0.6), 'opacity=".5"')
    if extra:
        extra(p)


def mouth(p, skin, lips, kind, painted):
    shade = skin_shade(skin, 1)
    line = mix(shade, '#5a1a20', 0.55)
    if kind in ('smile', 'smirk'):
        q = 10 if kind == 'smirk' else 0
        if painted:
            p.path(ribbon([(34, 196 + q, 0), (62, 201, 10), (82, 205, 7), (100, 201, 10), (126, 195 - q, 0)]), lips, f'filter="{blur(p, 1.5)}" opacity=".75"')
        p.path(smooth([(44, 205), (82, 213), (120, 204), (104, 224), (82, 229), (60, 225)], True), lips, f'filter="{blur(p, 3)}" opacity="{.75 if painted else .4}"')
        soft(p, oval(76, 219, 14, 4), '#fff2e6', 2.5, 0.5 if painted else 0.25)
        p.path(ribbon([(14, 179 + q, 3), (40, 202 + q * 0.6, 7), (82, 212, 7.5), (122, 202 - q * 0.6, 7), (148, 178 - q, 3)]), line)
        for x, y, s in ((9, 176 + q, -1), (153, 175 - q, 1)):
            p.path(ribbon([(x - 2 * s, y - 9, 0), (x + 3 * s, y, 6), (x, y + 9, 0)]), shade, 'opacity=".7"')
    if kind == 'oh':
        d = smooth([(82, 186), (106, 200), (104, 228), (82, 238), (60, 228), (58, 200)], True)
        soft(p, smooth([(82, 178), (114, 198), (112, 232), (82, 246), (52, 232), (50, 198)], True), lips, 2.5, 0.75)
        p.path(d, p.lin((0, '#4a1020'), (1, '#8a2c34')))
        with p.group(clip=d):
            p.path(oval(82, 238, 22, 13), '#e27a76')
    if kind == 'pursed':  # at the near side
        soft(p, smooth([(84, 192), (112, 194), (124, 212), (110, 230), (84, 232), (66, 212)], True), lips, 2.5, 0.8)
        p.path(oval(98, 212, 17, 10), '#5a1420')
        for x, s in ((58, -1), (134, 1)):
            p.path(ribbon([(x, 190, 0), (x + 6 * s, 210, 7), (x, 230, 0)]), shade, 'opacity=".6"')
    if kind in ('pout', 'frown'):
        deep = 26 if kind == 'frown' else 18
        if kind == 'pout':  # the lower lip is out
            soft(p, oval(82, 246, 44, 12), shade, 5, 0.6)
            p.path(smooth([(36, 216), (82, 202), (128, 216), (116, 238), (82, 246), (48, 238)], True), lips, f'filter="{blur(p, 2)}"')
            soft(p, oval(74, 224, 22, 6), '#fff2e6', 3, 0.6)
        p.path(ribbon([(20, 212 + deep, 3), (44, 206, 9), (82, 198, 10), (120, 206, 9), (144, 212 + deep, 3)]), line)
    if kind == 'doze':
        d = smooth([(52, 206), (82, 200), (114, 206), (104, 226), (82, 232), (62, 226)], True)
        soft(p, smooth([(44, 204), (82, 192), (122, 204), (110, 234), (82, 242), (54, 234)], True), lips, 2.5, 0.6)
        p.path(d, '#6a1c28')
    if kind in ('teeth', 'grin'):
        if kind == 'grin':
            top, low = [(0, 168), (44, 190), (112, 188), (168, 154)], [(22, 214), (60, 240), (128, 236), (168, 154)]
            top, low = bezier(*top), bezier(top[0], *low[1:])
        else:
            top, low = bezier((18, 226), (36, 178), (128, 178), (146, 226)), bezier((18, 226), (40, 240), (124, 240), (146, 226))
        d = poly(top + low[::-1])
        soft(p, d, lips, 6, 0.7)
        p.path(d, p.lin((0, '#ddd0ce'), (0.4, '#fffdf8'), (1, '#e8dcd8')))
        with p.group(clip=d):
            middle = [((x + u) / 2, (y + v) / 2) for (x, y), (u, v) in zip(top, low)]
            p.line(poly(middle, False), '#8a5a5c', 5, 0.8)
            for x in range(20, 160, 22):
                p.line(f'M{x} 150V250', '#8a5a5c', 3.5, 0.5)
        p.line(d, line, 8)
    if kind == 'open':
        a, b = (8, 178), (152, 178)
        top = bezier(a, (46, 196), (114, 196), b)
        low = bezier(a, (24, 254), (132, 254), b)
        d = poly(top + low[::-1])
        soft(p, poly([(x, y + 8) for x, y in top] + [(x, y + 9) for x, y in low[::-1]]), lips, 3, 0.6)
        p.path(d, p.lin((0, '#4a1020'), (1, '#8a2c34')))
        with p.group(clip=d):
            p.path(oval(86, 244, 44, 22), p.lin((0, '#f2918a'), (1, '#c8504e')))
            p.path(poly(top + [(x, y + 20 - abs(x - 80) * 0.1) for x, y in top[::-1]]), p.lin((0, '#ddd0ce'), (0.5, '#fffdf8')))
        p.path(ribbon([(2, 173, 2), *[(x, y, 7) for x, y in top[4:-4:4]], (158, 173, 2)]), line)
        for x, s in ((0, -1), (160, 1)):
            p.path(ribbon([(x - 2 * s, 164, 0), (x + 4 * s, 174, 7), (x, 184, 0)]), shade, 'opacity=".7"')


def glasses(p, c='#b5483e'):
    for x, w in ((-30, 74), (158, 60)):
        d = oval(x, 66, w, 70)
        with p.group(clip=d):
            p.path(d, '#ffffff', 'opacity=".10"')
            p.line(f'M{x-w*.75:.0f} 96L{x+w*.05:.0f} 0', '#ffffff', 16, 0.22)
        p.line(d, skin_shade('#e0a080', 1), 10, 0.35, f'transform="translate(4,8)" filter="{blur(p, 3)}"')
        p.line(d, dk(c, 0.25), 11)
        p.line(d, lt(c, 0.45), 4, 0.8, 'transform="translate(-1.5,-2)"')
    p.line('M44 56Q70 40 98 56', dk(c, 0.15), 10)
    p.line('M-104 52L-200 40', dk(c, 0.25), 10)


def moustache(c):
    def paint(p):
        for s in (1, -1):
            q = 0.82 if s > 0 else 1
            P = lambda x, y: (82 + s * x * q, y)
            mane(p, [P(0, 158), P(34, 152), P(76, 170), P(104, 166), P(112, 148)], [P(2, 196), P(30, 206), P(70, 206), P(106, 186), P(116, 150)], c, 3, gloss=(0.2, 0.5), tip=0.1)
    return paint


def beard(c):
    """from ear to ear around the chin, and over the lip"""
    def paint(p):
        outer = [(-206, 40), (-196, 130), (-140, 224), (-40, 288), (70, 316), (160, 290), (222, 210), (236, 120), (232, 40)]
        inner = [(-178, 44), (-150, 120), (-92, 172), (-26, 206), (70, 246), (150, 210), (196, 160), (214, 110), (222, 44)]
        soft(p, smooth(inner + outer[::-1], True), dk(c, 0.3), 8, 0.95)
        for k in range(8):
            a, b = outer[k : k + 2], inner[k : k + 2]
            lock(p, [b[0], ((a[0][0] + b[0][0]) / 2, (a[0][1] + b[0][1]) / 2), (a[0][0], a[0][1] + 8)], [b[1], ((a[1][0] + b[1][0]) / 2, (a[1][1] + b[1][1]) / 2), (a[1][0], a[1][1] + 8)], c, gloss=(0.2, 0.6), sheen=0.5)
        moustache(c)(p)
    return paint


def earrings(c='#f0c04a'):
    def paint(p):
        form(p, oval(-218, 146, 15, 15), c, 28)
        form(p, smooth([(-226, 164), (-210, 164), (-200, 204), (-218, 222), (-236, 204)], True), '#d8505a', 30)
    return paint
