"""Animals of woods, ice and far countries, each as a whole."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from things import painted

CREAM, DARK = '#f4e8d4', '#463634'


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


def nose(p, x, y, w, c='#3a2c30'):
    d = smooth([(x - w * 0.9, y - w * 0.4), (x, y - w * 0.62), (x + w * 0.9, y - w * 0.4), (x + w * 0.66, y + w * 0.28), (x, y + w * 0.62), (x - w * 0.66, y + w * 0.28)], True)
    with relief(p, w * 1.6, 0.4, 0.3):
        p.path(d, c)
    soft(p, oval(x - w * 0.3, y - w * 0.28, w * 0.34, w * 0.16), '#fff4e4', 0.6, 2)


def toes(p, x, y, gap, long=26, n=2, c='#3a2624'):
    for k in range(n):
        u = x + gap * (k - (n - 1) / 2)
        p.path(ribbon([(u, y - long, 2), (u + 2, y - long * 0.4, 8), (u, y, 4)], 3), c, 'opacity=".55"')


@painted
def fox(p):
    """has its tail around its feet, and a plan"""
    c = '#c67f52'
    with relief(p, 300, 0.5, 0.4):
        body = fur(p, [(380, 480, 0), (560, 460, 0), (700, 580, 8), (780, 740, 10), (790, 900, 6), (680, 950, 0), (360, 950, 0), (310, 800, 0), (310, 620, 0)], c, (480, 300),
                   [(oval(410, 570, 120, 120), CREAM, 10), (oval(420, 800, 50, 160), CREAM, 10)])  # fmt: skip
    shade(p, body, 460, 500, 230, 90)
    soft(p, ribbon([(640, 640, 4), (600, 760, 26), (620, 900, 6)]), '#5a3028', 0.4)
    for x in (490, 360):
        leg(p, [(x + 20, 610, 110), (x, 780, 84), (x - 6, 910, 80)], c, DARK, fade=0.5)
    with relief(p, 150, 0.5, 0.45):  # the tail
        fur(p, [(820, 700, 0), (900, 780, 14), (900, 900, 14), (780, 962, 6), (560, 970, 4), (360, 970, 8), (190, 940, 6), (130, 890, 0), (220, 860, 12), (400, 850, 10), (600, 856, 10), (740, 830, 0)],
            c, (900, 780), [(oval(190, 900, 130, 130), CREAM, 10)], 90)  # fmt: skip
    with p.group(tf='translate(440,330) rotate(-7)'):
        pointed_ear(p, (60, -120), (176, -300), (236, -30), c, '#5a4038', DARK)
        pointed_ear(p, (-214, -40), (-196, -296), (-56, -130), c, '#5a4038', DARK)
        with relief(p, 260, 0.5, 0.45):
            fur(p, [(-60, -150, 0), (60, -152, 0), (170, -104, 0), (244, 0, 8), (300, 100, 34), (190, 164, 30), (50, 206, 0), (-40, 244, 0), (-110, 220, 0), (-190, 150, 20), (-270, 84, 30), (-226, -20, 6), (-160, -112, 0)],
                c, (-40, 0), [(smooth([(-330, 60), (-170, 50), (-100, 110), (-50, 160), (10, 110), (110, 60), (340, 80), (240, 260), (-40, 290), (-260, 220)], True), CREAM, 4)])  # fmt: skip
        soft(p, ribbon([(-130, 30, 6), (-96, 110, 22), (-110, 170, 4)]), '#6a3a2c', 0.3)
        soft(p, ribbon([(30, 30, 6), (0, 110, 22), (10, 170, 4)]), '#6a3a2c', 0.3)
        eye(p, -130, 10, 36, '#b07a34', 0.72)
        eye(p, 76, 10, 38, '#b07a34', 0.72)
        nose(p, -56, 172, 36)
        p.path(ribbon([(-56, 196, 8), (-50, 216, 9), (0, 216, 8), (44, 186, 2)]), '#4a2c2a')


@painted
def bear(p):
    """sits and holds its toes"""
    c = '#8a6650'
    pale = mix(c, CREAM, 0.42)
    with relief(p, 330, 0.5, 0.4):
        body = fur(p, [(340, 470, 0), (660, 470, 0), (760, 600, 8), (790, 760, 10), (740, 920, 6), (500, 950, 0), (260, 920, 6), (210, 760, 10), (240, 600, 8)], c, (500, 300),
                   [(oval(500, 760, 150, 170), mix(c, pale, 0.7), 24)])  # fmt: skip
    shade(p, body, 500, 510, 250, 80)
    for s in (-1, 1):  # soles
        x = 500 + s * 232
        with relief(p, 160, 0.5, 0.45):
            p.path(oval(x, 842, 122, 128), mix(c, DARK, 0.12))
        p.path(oval(x, 874, 66, 54), pale, 'filter="url(#b4)"')
        for k in (-1, 0, 1):
            p.path(oval(x + k * 50, 796 + abs(k) * 14, 19, 21), pale, 'filter="url(#b2)"')
        leg(p, [(500 + s * 170, 540, 130), (500 + s * 280, 650, 116), (500 + s * 256, 745, 100)], c, n=3)
    with p.group(tf='translate(500,310) rotate(6)'):
        for s in (-1, 1):
            with relief(p, 90, 0.5, 0.45):
                p.path(oval(s * 196, -166, 82, 82), c)
            p.path(oval(s * 190, -152, 46, 48), pale, 'filter="url(#b10)"')
        with relief(p, 300, 0.5, 0.45):
            fur(p, [(0, -214, 0), (150, -186, 0), (246, -76, 4), (280, 60, 18), (226, 164, 18), (100, 220, 0), (-100, 220, 0), (-226, 164, 18), (-280, 60, 18), (-246, -76, 4), (-150, -186, 0)], c, (10, 10))
        with relief(p, 150, 0.4, 0.5):
            p.path(smooth([(-92, 70), (-50, 10), (70, 10), (112, 70), (120, 140), (60, 196), (-40, 196), (-100, 140)], True), pale)
        eye(p, -104, -10, 35, '#7a4a2c')
        eye(p, 124, -10, 35, '#7a4a2c')
        nose(p, 10, 56, 52)
        p.line('M10 86V116Q-22 150 -54 132M10 116Q42 150 74 132', '#4a322c', 9, 0.85)


@painted
def panda(p):
    """leans back, as it does all day, and eats"""
    c, ink, green = '#efe5d4', '#4c4346', '#8f9c62'
    with relief(p, 330, 0.5, 0.4, '#4a4058'):
        body = fur(p, [(330, 450, 0), (670, 450, 0), (780, 600, 6), (810, 780, 10), (750, 930, 6), (480, 955, 0), (240, 920, 6), (190, 760, 10), (220, 580, 6)], c, (500, 300),
                   [(smooth([(150, 420), (850, 420), (860, 590), (680, 640), (500, 610), (320, 640), (140, 590)], True), ink, 10)])  # fmt: skip
    shade(p, body, 490, 500, 250, 70)
    for x, y, turn in ((250, 850, -16), (742, 846, 22)):
        with p.group(tf=f'translate({x},{y}) rotate({turn})'):
            with relief(p, 160, 0.5, 0.4):
                p.path(oval(0, 0, 112, 128), ink)
            p.path(oval(0, 34, 56, 46), '#8a7a78', 'filter="url(#b4)"')
            for k in (-1, 0, 1):
                p.path(oval(k * 44, -44 + abs(k) * 14, 16, 18), '#8a7a78', 'filter="url(#b2)"')
    leg(p, [(330, 520, 130), (264, 680, 124), (390, 740, 104)], ink, n=0, fade=0.5)
    with p.group(tf='translate(490,300) rotate(-9)'):
        for s in (-1, 1):
            with relief(p, 90, 0.5, 0.4):
                p.path(oval(s * 200, -168, 86, 84), ink)
        with relief(p, 300, 0.5, 0.45, '#4a4058'):
            fur(p, [(0, -210, 0), (150, -186, 0), (250, -80, 4), (292, 66, 20), (226, 170, 18), (100, 222, 0), (-100, 222, 0), (-226, 170, 18), (-292, 66, 20), (-250, -80, 4), (-150, -186, 0)], c, (0, 10))
        for s in (-1, 1):
            p.path(oval(0, 0, 64, 84), ink, f'transform="translate({s*118-8},2) rotate({s*32})" filter="url(#b4)"')
            eye(p, s * 108 - 8, -6, 33, '#8a5a3a')
        with relief(p, 140, 0.25, 0.5):
            p.path(oval(-8, 112, 100, 76), lt(c, 0.4))
        nose(p, -8, 76, 42)
        p.line('M-8 100V124Q-40 156 -70 134M-8 124Q24 156 54 134', '#4a3a3a', 9, 0.85)
        p.path(oval(26, 150, 36, 24), '#5a3c3c')
    with relief(p, 34, 0.5, 0.6):  # bamboo
        p.path(limb([(534, 442, 34), (680, 560, 38), (860, 690, 36)]), green)
    for t in (0.2, 0.76):
        x, y = 534 + 326 * t, 442 + 248 * t
        p.line(f'M{x+12:.0f} {y-16:.0f}L{x-12:.0f} {y+16:.0f}', dk(green, 0.4), 7, 0.7)
    for u, v in ((110, -80), (120, 10), (70, 100), (10, -130)):
        with relief(p, 30, 0.4, 0.5):
            p.path(ribbon([(850, 684, 4), (850 + u * 0.5, 684 + v * 0.5, 44), (850 + u, 684 + v, 2)]), mix(green, '#c0c08a', 0.25))
    leg(p, [(620, 520, 130), (770, 610, 130), (752, 650, 120)], ink, n=0, fade=0.6)
    with relief(p, 100, 0.5, 0.45):
        bar(p, [(770, 650, 110), (716, 622, 108)], ink)
    for k in (-1, 0, 1):
        p.path(ribbon([(700 - k * 14, 620 + k * 26, 3), (676 - k * 12, 606 + k * 26, 9), (662 - k * 10, 600 + k * 24, 2)]), '#8a7a78', 'opacity=".8"')


@painted
def polar_bear(p):
    """comes to see who is there"""
    c, far, cold = '#ebe4d6', '#c4c1be', '#54586c'
    with relief(p, 110, 0.5, 0.3, cold):
        bar(p, [(800, 640, 190), (830, 800, 150), (816, 880, 150)], far)
        bar(p, [(620, 640, 170), (660, 780, 130), (660, 850, 130)], far)
    with relief(p, 420, 0.5, 0.4, cold):
        body = fur(p, [(230, 300, 0), (360, 140, 0), (560, 96, 0), (760, 160, 0), (900, 320, 6), (930, 520, 12), (880, 700, 14), (700, 740, 16), (480, 740, 10), (260, 700, 6), (190, 500, 6)], c, (480, 200))
    for pts in ([(290, 560, 190), (270, 760, 154), (250, 880, 156)], [(510, 580, 190), (520, 780, 154), (510, 900, 160)]):
        leg(p, pts, c, n=3, size=170)
    shade(p, body, 430, 480, 270, 220, cold)
    with p.group(tf='translate(380,390) rotate(-5)'):
        for x in (-168, 176):
            with relief(p, 70, 0.5, 0.45, cold):
                p.path(oval(x, -166, 58, 58), c)
            p.path(oval(x + 2, -156, 32, 32), '#a89c9a', 'filter="url(#b10)"')
        with relief(p, 300, 0.5, 0.45, cold):
            fur(p, [(0, -206, 0), (130, -186, 0), (214, -80, 0), (254, 60, 16), (210, 170, 18), (100, 250, 0), (-90, 250, 0), (-210, 170, 18), (-254, 60, 16), (-214, -80, 0), (-130, -186, 0)], c, (0, -20))
        with relief(p, 190, 0.35, 0.5, cold):
            p.path(smooth([(-84, 40), (-40, -20), (30, -20), (74, 40), (104, 150), (60, 220), (-70, 220), (-114, 150)], True), lt(c, 0.35))
        eye(p, -104, -8, 30, '#6a4a38')
        eye(p, 94, -8, 30, '#6a4a38')
        nose(p, -6, 104, 56)
        p.line('M-6 136V160Q-36 192 -66 176M-6 160Q24 192 54 176', '#5a4a4c', 9, 0.8)


@painted
def koala(p):
    """has found something to hold on to, and sleeps soon"""
    c, bark = '#9a9694', '#9c7c62'
    with relief(p, 160, 0.55, 0.45):
        p.path(smooth([(640, 300), (800, 290), (812, 560), (830, 860), (880, 960), (590, 960), (630, 800), (620, 500)], True), bark)
    for k in range(7):
        x = 652 + k * 23
        p.path(ribbon([(x, 340 + k % 3 * 90, 2), (x + 6, 520 + k % 2 * 60, 9), (x, 880 - k % 3 * 70, 2)]), dk(bark, 0.5), 'opacity=".4"')
    with relief(p, 40):
        p.path(oval(720, 300, 84, 28), lt(bark, 0.4))
    p.line(oval(720, 300, 48, 14), dk(bark, 0.3), 5, 0.5)
    with relief(p, 320, 0.5, 0.4):
        body = fur(p, [(300, 480, 0), (520, 470, 0), (640, 600, 0), (670, 780, 0), (640, 920, 4), (440, 960, 6), (250, 920, 12), (170, 780, 14), (200, 600, 10)], c, (440, 300),
                   [(oval(580, 740, 90, 170), '#d8d0c4', 24)])  # fmt: skip
    shade(p, body, 440, 510, 230, 80)
    for pts in ([(380, 800, 210), (560, 880, 130), (740, 880, 96)], [(320, 600, 170), (520, 690, 116), (770, 640, 92)]):
        leg(p, pts, c, n=0)
        x, y, _ = pts[-1]
        for k in (-1, 0, 1):
            p.path(ribbon([(x + 10, y + k * 24, 14), (x + 44, y + 4 + k * 25, 16), (x + 66, y + 14 + k * 26, 3)]), '#4a4244')
    with p.group(tf='translate(430,330) rotate(10)'):
        for s in (-1, 1):
            with relief(p, 130, 0.5, 0.45):
                fur(p, [(s * 232 + math.cos(a) * 116, -100 + math.sin(a) * 112, 22) for a in (0, 0.8, 1.6, 2.4, 3.14, 3.9, 4.7, 5.5)], c, (s * 200, -90),
                    [(oval(s * 222, -84, 66, 68), '#d8b8ac', 10)], 50)  # fmt: skip
        with relief(p, 290, 0.5, 0.45):
            fur(p, [(0, -196, 0), (140, -170, 0), (224, -60, 0), (240, 70, 14), (190, 166, 14), (80, 212, 0), (-80, 212, 0), (-190, 166, 14), (-240, 70, 14), (-224, -60, 0), (-140, -170, 0)], c, (0, 0),
                [(oval(0, 200, 120, 60), '#e0d8cc', 10)])  # fmt: skip
        for x in (-118, 122):
            eye(p, x, 6, 34, '#8a5a3a', 0.5)
        with relief(p, 90, 0.4, 0.4):
            p.path(smooth([(-44, -10), (4, -40), (52, -10), (66, 80), (40, 122), (-32, 122), (-58, 80)], True), '#4a4044')
        soft(p, oval(-16, 14, 16, 40), '#fff0e0', 0.4)
        p.line('M-50 156Q4 186 56 156', '#4a3c3c', 9, 0.75)


@painted
def hamster(p):
    """no room is left in its cheeks, but a seed is left"""
    c, white, pink = '#cda274', '#f5ead8', '#dca898'
    for x in (400, 610):
        with relief(p, 60, 0.5, 0.4):
            p.path(oval(x, 935, 84, 38), pink)
        toes(p, x, 960, 34, 22, 3, '#8a5448')
    with relief(p, 380, 0.5, 0.4):
        body = fur(p, [(330, 420, 0), (680, 420, 0), (800, 600, 8), (820, 780, 12), (720, 920, 6), (500, 945, 0), (290, 920, 6), (180, 780, 12), (200, 600, 8)], c, (500, 300),
                   [(smooth([(360, 480), (640, 480), (700, 700), (640, 960), (360, 960), (300, 700)], True), white, 24)])  # fmt: skip
    shade(p, body, 500, 560, 290, 80)
    with p.group(tf='translate(500,340) rotate(-5)'):
        for s in (-1, 1):
            with relief(p, 80, 0.5, 0.45):
                p.path(oval(s * 204, -206, 80, 88), c, f'transform="rotate({s*20} {s*204} -206)"')
            p.path(oval(s * 198, -190, 48, 56), pink, f'filter="url(#b4)" transform="rotate({s*20} {s*198} -190)"')
        with relief(p, 330, 0.5, 0.45):
            fur(p, [(0, -244, 0), (150, -220, 0), (246, -110, 0), (300, 40, 8), (330, 160, 14), (240, 262, 10), (80, 260, 0), (-90, 256, 0), (-230, 240, 10), (-300, 140, 12), (-280, 20, 8), (-240, -110, 0), (-150, -220, 0)], c, (0, 0),
                [(smooth([(-360, 110), (-170, 70), (-60, 60), (0, -80), (60, 60), (180, 70), (380, 120), (300, 330), (-300, 330)], True), white, 10), (ribbon([(0, -260, 66), (0, -100, 60), (0, 60, 120)]), white, 10)])  # fmt: skip
        eye(p, -128, -20, 42, '#5a3a2c')
        eye(p, 132, -20, 42, '#5a3a2c')
        for s in (-1, 1):  # how full they are
            soft(p, ribbon([(s * 90, 120, 4), (s * 110, 190, 18), (s * 70, 244, 4)]), '#8a6450', 0.35)
        nose(p, 0, 66, 28, '#b8766c')
        p.line('M0 84V106Q-26 132 -52 116M0 106Q26 132 52 116', '#7a4c42', 9, 0.85)
        for s in (-1, 1):
            for k in (-1, 0, 1):
                p.path(ribbon([(s * 100, 96 + k * 16, 5), (s * 190, 90 + k * 34, 4), (s * 290, 96 + k * 54, 1)]), '#8a6450', 'opacity=".4"')
    with relief(p, 60, 0.5, 0.5):  # a sunflower seed
        p.path(smooth([(500, 580), (556, 680), (540, 770), (500, 792), (460, 770), (444, 680)], True), '#5c5250')
    for x in (478, 502, 526):
        p.path(ribbon([(500 + (x - 500) * 0.3, 600, 1), (x, 690, 9), (500 + (x - 500) * 0.6, 776, 1)]), white, 'opacity=".7"')
    for s in (-1, 1):
        leg(p, [(500 + s * 240, 610, 110), (500 + s * 176, 740, 84), (500 + s * 80, 720, 60)], c, n=0)
        with relief(p, 34, 0.4, 0.4):
            for k in (-1, 0, 1):
                bar(p, [(500 + s * 70, 716 + k * 18, 20), (500 + s * 40, 710 + k * 22, 17)], pink)


@painted
def lion(p):
    """washes: first this paw"""
    c, mane, dark = '#d2a872', '#94664a', '#6e4a3c'
    with relief(p, 60, 0.5, 0.4):  # the tail
        p.path(limb([(700, 920, 50), (860, 920, 44), (920, 800, 36), (880, 690, 34)]), c)
    with relief(p, 80, 0.5, 0.4):
        fur(p, [(880, 720, 0), (840, 660, 10), (860, 580, 12), (900, 530, 0), (940, 590, 12), (924, 680, 10)], dark, (880, 720), n=20)
    with relief(p, 320, 0.5, 0.4):
        body = fur(p, [(360, 480, 0), (600, 470, 0), (730, 620, 0), (790, 780, 4), (780, 910, 4), (660, 950, 0), (380, 950, 0), (320, 800, 0), (310, 620, 0)], c, (480, 300),
                   [(oval(440, 660, 120, 160), mix(c, CREAM, 0.5), 24)])  # fmt: skip
    shade(p, body, 480, 600, 260, 80)
    leg(p, [(700, 760, 190), (690, 890, 110), (600, 908, 86)], c, fade=1)
    leg(p, [(510, 620, 120), (505, 800, 100), (495, 904, 102)], c)
    with p.group(tf='translate(470,335) rotate(-8)'):
        ring = lambda rx, ry, tuft, n=14: [(math.cos(k * 2 * math.pi / n) * rx, 10 + math.sin(k * 2 * math.pi / n) * ry, tuft) for k in range(n)]
        with relief(p, 260, 0.5, 0.4):
            fur(p, ring(330, 290, 60), dark, (0, 0), n=160, size=110, wide=44)
        with relief(p, 200, 0.4, 0.4):
            fur(p, ring(270, 244, 54), mane, (0, 0), n=160, size=100, wide=40)
        for s in (-1, 1):
            with relief(p, 70, 0.5, 0.45):
                p.path(oval(s * 196, -160, 60, 58), c)
            p.path(oval(s * 190, -152, 34, 32), dark, 'filter="url(#b10)"')
        with relief(p, 260, 0.5, 0.45):
            fur(p, [(0, -186, 12), (120, -166, 8), (196, -60, 0), (214, 60, 6), (160, 170, 10), (70, 222, 0), (-70, 222, 0), (-160, 170, 10), (-214, 60, 6), (-196, -60, 0), (-120, -166, 8)], c, (0, 0), n=80)
        soft(p, ribbon([(-60, -40, 4), (-52, 30, 18), (-74, 90, 4)]), '#6a3a2c', 0.35)
        soft(p, ribbon([(60, -40, 4), (52, 30, 18), (74, 90, 4)]), '#6a3a2c', 0.35)
        soft(p, ribbon([(0, -120, 10), (-8, -20, 50), (-4, 60, 40)]), lt(c, 0.5), 0.6)
        with relief(p, 40, 0.35, 0.4):
            p.path(limb([(-6, 130, 60), (-20, 190, 62), (-36, 214, 56)]), '#cf8f86')
        with relief(p, 100, 0.3, 0.5):
            p.path(oval(-56, 124, 74, 52) + oval(56, 124, 74, 52), CREAM)
        p.path(ribbon([(-146, 4, 4), (-110, -20, 15), (-70, 6, 4)]), '#3a2624')
        eye(p, 108, -14, 35, '#a87434')
        nose(p, 0, 80, 54, '#6a4440')
        p.line('M0 112V136Q-34 168 -74 148M0 136Q34 168 74 148', '#5a3830', 9, 0.85)
    with relief(p, 120, 0.5, 0.45):
        bar(p, [(330, 730, 120), (290, 700, 124)], c)
        bar(p, [(286, 694, 122), (410, 626, 122)], c)
    toes(p, 436, 664, 36, 36, 2)


@painted
def wolf(p):
    """an itch behind the ear"""
    c, pale = '#8f8b8c', '#e4dcd0'
    with relief(p, 130, 0.5, 0.4):
        fur(p, [(640, 860, 0), (800, 850, 10), (920, 790, 18), (960, 860, 10), (900, 930, 18), (760, 960, 12), (600, 950, 0)], mix(c, DARK, 0.25), (700, 900), n=50)
    with relief(p, 310, 0.5, 0.4):
        body = fur(p, [(330, 470, 0), (560, 460, 0), (680, 600, 10), (760, 760, 10), (750, 910, 6), (640, 950, 0), (340, 950, 0), (290, 800, 0), (270, 620, 12)], c, (480, 260),
                   [(smooth([(300, 420), (500, 420), (510, 700), (420, 860), (330, 760)], True), pale, 24)])  # fmt: skip
    shade(p, body, 450, 540, 240, 90)
    leg(p, [(640, 800, 130), (620, 900, 90), (560, 916, 80)], c)
    for x in (470, 350):
        leg(p, [(x + 16, 620, 110), (x, 800, 84), (x - 6, 906, 90)], mix(c, pale, 0.4))
    with p.group(tf='translate(440,340) rotate(14)'):
        pointed_ear(p, (60, -120), (170, -290), (226, -30), c, '#b89a90', DARK)
        pointed_ear(p, (-226, -30), (-190, -296), (-60, -120), c, '#b89a90', DARK)
        with relief(p, 270, 0.5, 0.45):
            fur(p, [(-60, -150, 0), (60, -150, 0), (170, -106, 0), (236, 0, 16), (280, 110, 40), (200, 180, 36), (70, 210, 0), (0, 240, 0), (-70, 210, 0), (-200, 180, 36), (-280, 110, 40), (-236, 0, 16), (-170, -106, 0)],
                c, (0, -20), [(smooth([(-330, 50), (-190, 20), (-100, 70), (-50, 50), (0, 110), (50, 50), (100, 70), (190, 20), (330, 50), (260, 280), (0, 300), (-260, 280)], True), pale, 10),
                              (ribbon([(0, -170, 20), (0, -60, 70), (0, 60, 60)]), mix(c, DARK, 0.45), 10)])  # fmt: skip
        for s in (-1, 1):
            p.path(oval(s * 92, -52, 30, 15), pale, f'filter="url(#b4)" transform="rotate({s*16} {s*92} -52)"')
        with relief(p, 130, 0.35, 0.45):
            p.path(smooth([(-60, 60), (0, 36), (60, 60), (86, 150), (50, 204), (-50, 204), (-86, 150)], True), pale)
        eye(p, -104, 6, 33, '#b98a40', 0.62)
        eye(p, 104, 6, 33, '#b98a40', 0.62)
        with relief(p, 40, 0.35, 0.4):
            p.path(limb([(31, 168, 24), (35, 204, 46), (42, 238, 42)]), '#cf8f86')
        nose(p, 0, 98, 46)
        p.line('M0 126V152Q-30 184 -66 164M0 152Q30 184 66 164', '#4a3a3a', 9, 0.85)
    with relief(p, 120, 0.5, 0.45):  # the hind leg reaches up, from its heel on
        bar(p, [(850, 520, 76), (780, 440, 68), (690, 372, 92)], c)
    leg(p, [(620, 820, 220), (800, 690, 170), (850, 520, 80)], c, n=0)
    for k in (-1, 0, 1):
        p.path(ribbon([(690 + k * 18, 366 - k * 20, 3), (670 + k * 20, 352 - k * 22, 8), (652 + k * 22, 342 - k * 22, 3)]), DARK, 'opacity=".6"')


@painted
def frog(p):
    """brown, of the meadow, and waits for a fly"""
    c, belly, spot = '#928a5a', '#e2d8b8', '#5e5038'
    with relief(p, 90, 0.5, 0.4):
        bar(p, [(520, 700, 90), (560, 820, 60), (530, 910, 50)], dk(c, 0.2))
    with relief(p, 100, 0.5, 0.4):
        p.path(oval(214, 214, 84, 84), c)
    eye(p, 196, 214, 50, '#c9a050')
    body = smooth([(70, 380), (150, 280), (300, 220), (460, 200), (600, 300), (740, 460), (880, 700), (930, 880), (800, 930), (560, 900), (380, 780), (260, 600), (130, 500)], True)
    with relief(p, 330, 0.5, 0.45):
        p.path(body, c)
        with p.group(clip=body):
            p.path(smooth([(60, 440), (200, 460), (420, 450), (500, 560), (560, 760), (640, 960), (300, 960), (60, 600)], True), belly, 'filter="url(#b10)"')
            p.path(smooth([(400, 300), (520, 330), (570, 440), (500, 460), (420, 400)], True), '#5e4a3a', 'filter="url(#b10)"')
            for x, y, q in ((600, 420, 34), (690, 540, 40), (600, 560, 26), (780, 660, 36), (700, 680, 24), (860, 800, 28)):
                p.path(oval(x, y, q * 1.2, q * 0.8), spot, f'filter="url(#b4)" opacity=".7" transform="rotate(40 {x} {y})"')
            p.path(ribbon([(500, 250, 4), (680, 440, 20), (850, 720, 6)]), lt(c, 0.4), 'filter="url(#b4)" opacity=".6"')
    thigh = smooth([(620, 760), (740, 640), (880, 680), (940, 820), (890, 930), (700, 930), (610, 860)], True)
    with relief(p, 170, 0.5, 0.45):
        p.path(thigh, c)
        bar(p, [(860, 916, 60), (720, 926, 60), (540, 934, 34)], c)
        with p.group(clip=thigh):
            for x in (700, 790, 880):
                p.path(ribbon([(x - 20, 620, 20), (x + 10, 760, 34), (x - 30, 860, 8)]), spot, 'filter="url(#b4)" opacity=".6"')
    with relief(p, 60, 0.5, 0.45):
        for u, v in ((-100, 30), (-40, 46), (30, 40)):
            bar(p, [(350, 900, 30), (350 + u, 900 + v, 28)], c)
    leg(p, [(540, 540, 150), (440, 740, 92), (350, 900, 54)], c, n=0, fade=0.6)
    with relief(p, 120, 0.5, 0.45):
        p.path(oval(400, 236, 112, 108), c)
    eye(p, 392, 236, 74, '#c9a050')
    p.path(ribbon([(84, 420, 4), (220, 450, 14), (400, 430, 13), (500, 350, 3)]), '#5a4434')
    p.path(oval(118, 336, 9, 6), '#4a3a2c')


@painted
def moose(p):
    """has lain down, with its supper"""
    c, horn = '#80675a', '#c8ab86'
    with relief(p, 330, 0.5, 0.4):
        body = fur(p, [(250, 660, 0), (440, 560, 0), (650, 540, 0), (820, 620, 0), (920, 750, 6), (920, 900, 6), (780, 955, 0), (240, 955, 0), (150, 860, 6), (170, 730, 0)], c, (480, 400))
    shade(p, body, 490, 700, 200, 110)
    for pts in ([(830, 800, 170), (680, 900, 96), (500, 920, 66)], [(270, 760, 150), (150, 890, 90), (300, 920, 66)]):
        with relief(p, 60, 0.5, 0.4):
            x, y, _ = pts[-1]
            bar(p, [(x, y, 62), (x + (34 if x < 400 else -34), y + 4, 62)], DARK)
        leg(p, pts, mix(c, '#b8a898', 0.2), n=0, fade=0.5)
    with p.group(tf='translate(490,420) rotate(5)'):
        for s in (-1, 1):
            with relief(p, 90, 0.5, 0.5):
                p.path(limb([(s * 60, -150, 50), (s * 160, -140, 60), (s * 260, -190, 130), (s * 350, -270, 110)]), horn)
                for x, y, u, v in ((190, -190, 190, -290), (250, -220, 262, -340), (320, -260, 340, -360), (370, -260, 420, -320), (350, -200, 430, -210)):
                    p.path(limb([(s * x, y, 70), (s * (x + u) / 2, (y + v) / 2, 52), (s * u, v, 26)]), horn)
            with relief(p, 60, 0.5, 0.4):
                p.path(ribbon([(s * 90, -90, 40), (s * 180, -80, 84), (s * 270, -40, 4)]), c)
            p.path(ribbon([(s * 110, -84, 10), (s * 180, -74, 40), (s * 240, -50, 2)]), '#c0a494', 'filter="url(#b4)"')
        with relief(p, 60, 0.5, 0.4):
            fur(p, [(-60, 250, 0), (60, 250, 0), (50, 340, 16), (0, 390, 14), (-50, 340, 16)], dk(c, 0.25), (0, 200), n=30)
        with relief(p, 270, 0.5, 0.45):
            fur(p, [(0, -176, 16), (90, -160, 8), (134, -60, 0), (118, 60, 0), (140, 170, 0), (130, 270, 0), (0, 300, 0), (-130, 270, 0), (-140, 170, 0), (-118, 60, 0), (-134, -60, 0), (-90, -160, 8)], c, (0, -200))
        with relief(p, 190, 0.4, 0.45):  # its soft nose
            p.path(smooth([(-112, 150), (0, 110), (112, 150), (158, 230), (110, 290), (0, 284), (-110, 290), (-158, 230)], True), mix(c, '#c8b4a2', 0.45))
        for s in (-1, 1):
            eye(p, s * 92, -40, 34, '#6a4630', 0.8)
            p.path(oval(s * 76, 206, 20, 27), '#4a3632', f'transform="rotate({s*24} {s*76} 206)" filter="url(#b2)"')
        p.path(ribbon([(-120, 284, 3), (0, 300, 12), (120, 280, 3)]), '#4a3430')
        p.path(ribbon([(70, 288, 10), (170, 310, 10), (250, 260, 6)]), '#8f9c62')
        for a in range(5):
            p.path(oval(252 + math.cos(a * 1.257) * 22, 254 + math.sin(a * 1.257) * 22, 17, 17), '#f0e4d0')
        p.path(oval(252, 254, 14, 14), '#d0a04c')
