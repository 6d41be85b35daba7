"""Animals of woods, ice and far countries, each as a whole."""
from baking.own import painted
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon

CREAM, DARK = '#f4e8d4', '#463634'


def fur(p, points, c, comb, patches=(), hairs=110, size=60, step=34):
    """A coat within (x, y, tuft) around it: where tuft > 0, hair stands out that far. It is combed away from the point `comb`.
    patches: (outline, colour, blur) of other colours on it"""
    r = p.r
    loop = curve([points[-1], *points, *points[:2]], 12)[12:-13]
    turn = 1 if sum(a[0] * b[1] - b[0] * a[1] for a, b in zip(loop, loop[1:])) > 0 else -1
    d, last, reach = f'M{loop[0][0]:.0f} {loop[0][1]:.0f}', loop[0], step
    for x, y, tuft in [*loop[1:], loop[0]]:
        way = math.hypot(x - last[0], y - last[1])
        if tuft < 3:
            d += f'L{x:.0f} {y:.0f}'
        elif way < reach and (x, y) != loop[0][:2]:
            continue
        else:
            long = tuft * r.uniform(0.6, 1.2)
            u, v = (y - last[1]) / (way or 1) * turn, (last[0] - x) / (way or 1) * turn  # away from the coat, and down
            tip = (x + last[0]) / 2 + u * long, (y + last[1]) / 2 + v * long * 0.7 + long * 0.6
            d += f'Q{last[0]+u*long*.5:.0f} {last[1]+v*long*.4+long*.3:.0f} {tip[0]:.0f} {tip[1]:.0f}Q{x+u*long*.3:.0f} {y+v*long*.3:.0f} {x:.0f} {y:.0f}'
        last, reach = (x, y), step * r.uniform(0.7, 1.5)
    d += 'Z'
    p.path(d, c)
    xs, ys = [q[0] for q in loop], [q[1] for q in loop]
    with p.group(clip=d):
        for shape, colour, blur in patches:
            p.path(shape, colour, f'filter="url(#b{blur})"' if blur else '')
        with p.group(blur=2):
            for _ in range(hairs):
                x, y = r.uniform(min(xs), max(xs)), r.uniform(min(ys), max(ys))
                a = math.atan2(y - comb[1], x - comb[0]) + r.gauss(0, 0.16)
                u, v, bend = math.cos(a) * size, math.sin(a) * size, r.uniform(-0.15, 0.15)
                stroke = ribbon([(x, y, 1), (x + u * 0.5 - v * bend, y + v * 0.5 + u * bend, 9), (x + u, y + v, 1)], 3)
                p.path(stroke, r.choice(('#3a2420', '#fff2d8')), f'opacity="{r.uniform(.08, .22):.2f}"')
    return d


def eye(p, x, y, r, iris='#8a5a30', lid=None, open=1.0, look=(0, 0)):
    """warm, with a spark; lid: its colour, where the eye isn't quite open"""
    d = oval(x, y, r, r * 1.08)
    soft(p, oval(x, y + r * 0.1, r * 1.3, r * 1.3), '#3a2422', 0.35, 4)
    p.path(d, '#2a1c1e')
    with p.group(clip=d):
        p.path(oval(x + look[0] * r, y + r * (0.12 + look[1]), r * 0.86, r * 0.9), p.rad((0, dk(iris, 0.5)), (0.6, iris), (1, lt(iris, 0.35)), at=(0.5, 0.36, 0.66)))
        p.path(oval(x + look[0] * r, y + r * (0.02 + look[1]), r * 0.52, r * 0.6), '#261a1c')
        if lid:
            edge = y - r * 1.1 + r * 2.2 * (1 - open)
            p.path(f'M{x-2*r} {y-2*r}H{x+2*r}V{edge:.0f}Q{x} {edge+r*.5:.0f} {x-2*r} {edge:.0f}Z', lid)
            p.line(f'M{x-2*r} {edge:.0f}Q{x} {edge+r*.5:.0f} {x+2*r} {edge:.0f}', '#3a2624', r * 0.22)
    p.path(oval(x - r * 0.3, y - r * (0.38 if open > 0.9 else 0), r * 0.28, r * 0.3), '#fffaf0')
    p.path(oval(x + r * 0.34, y + r * 0.42, r * 0.14, r * 0.14), '#fff2dc', 'opacity=".7"')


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


def leg(p, points, c, sock=None, size=90):
    """from (x, y, width) to its paw; sock: the colour that it has further down"""
    with relief(p, size, 0.5, 0.4):
        bar(p, points, c)
        if sock:
            (x, top, _), (_, foot, w) = points[0], points[-1]
            with p.group(clip=limb(points)):
                p.path(box(x - 200, (top + foot * 1.4) / 2.4, 400, 400), sock, 'filter="url(#b24)"')
    x, y, w = points[-1]
    toes(p, x, y + w * 0.44, w * 0.3)


def toes(p, x, y, gap, long=26, n=2, c='#3a2624'):
    for k in range(n):
        u = x + gap * (k - (n - 1) / 2)
        p.path(ribbon([(u, y - long, 2), (u + 2, y - long * 0.4, 8), (u, y, 4)], 3), c, 'opacity=".55"')


@painted
def fox(p):
    """has its tail around its feet, and a plan"""
    c = '#c67f52'
    with relief(p, 300, 0.5, 0.4):
        fur(p, [(380, 480, 0), (560, 460, 0), (700, 580, 8), (780, 740, 10), (790, 900, 6), (680, 950, 0), (360, 950, 0), (310, 800, 0), (310, 620, 0)], c, (480, 300),
            [(oval(390, 640, 110, 190), CREAM, 10)])  # fmt: skip
    soft(p, ribbon([(640, 640, 4), (600, 760, 26), (620, 900, 6)]), '#5a3028', 0.4)
    for x in (480, 360):
        leg(p, [(x + 10, 640, 90), (x, 800, 78), (x - 6, 910, 84)], c, DARK)
    with relief(p, 150, 0.5, 0.45):  # the tail
        fur(p, [(820, 700, 0), (900, 780, 16), (900, 900, 18), (780, 968, 8), (560, 976, 6), (360, 976, 10), (190, 940, 6), (130, 890, 0), (220, 860, 14), (400, 850, 12), (600, 856, 12), (740, 830, 0)],
            c, (900, 780), [(oval(190, 900, 130, 130), CREAM, 10)], 70)  # fmt: skip
    with p.group(tf='translate(440,330) rotate(-7)'):
        pointed_ear(p, (60, -120), (176, -300), (236, -30), c, '#5a4038', DARK)
        pointed_ear(p, (-214, -40), (-196, -296), (-56, -130), c, '#5a4038', DARK)
        with relief(p, 260, 0.5, 0.45):
            fur(p, [(-60, -150, 0), (60, -152, 0), (170, -104, 0), (244, 0, 8), (300, 100, 40), (190, 164, 34), (50, 206, 0), (-40, 244, 0), (-110, 220, 0), (-190, 150, 24), (-270, 84, 34), (-226, -20, 6), (-160, -112, 0)],
                c, (-40, 0), [(smooth([(-330, 60), (-170, 50), (-100, 110), (-50, 160), (10, 110), (110, 60), (340, 80), (240, 260), (-40, 290), (-260, 220)], True), CREAM, 4)])  # fmt: skip
        soft(p, ribbon([(-130, 30, 6), (-96, 110, 22), (-110, 170, 4)]), '#6a3a2c', 0.3)
        soft(p, ribbon([(30, 30, 6), (0, 110, 22), (10, 170, 4)]), '#6a3a2c', 0.3)
        eye(p, -130, 10, 34, '#b07a34', c, 0.72)
        eye(p, 76, 10, 36, '#b07a34', c, 0.72)
        nose(p, -56, 172, 36)
        p.path(ribbon([(-56, 196, 8), (-50, 216, 9), (0, 216, 8), (44, 186, 2)]), '#4a2c2a')


@painted
def bear(p):
    """sits and holds its toes"""
    c = '#8a6650'
    pale = mix(c, CREAM, 0.42)
    with relief(p, 330, 0.5, 0.4):
        fur(p, [(340, 470, 0), (660, 470, 0), (760, 600, 10), (790, 760, 12), (740, 920, 6), (500, 950, 0), (260, 920, 6), (210, 760, 12), (240, 600, 10)], c, (500, 300),
            [(oval(500, 760, 150, 170), mix(c, pale, 0.7), 24)])  # fmt: skip
    for s in (-1, 1):  # soles
        x = 500 + s * 232
        with relief(p, 160, 0.5, 0.45):
            p.path(oval(x, 842, 122, 128), mix(c, DARK, 0.12))
        p.path(oval(x, 874, 66, 54), pale, 'filter="url(#b4)"')
        for k in (-1, 0, 1):
            p.path(oval(x + k * 50, 796 + abs(k) * 14, 19, 21), pale, 'filter="url(#b2)"')
        with relief(p, 100, 0.5, 0.45):
            bar(p, [(500 + s * 200, 570, 130), (500 + s * 292, 660, 112), (500 + s * 262, 745, 96)], c)
        toes(p, 500 + s * 258, 786, 30, 26, 3)
    with p.group(tf='translate(500,310) rotate(6)'):
        for s in (-1, 1):
            with relief(p, 90, 0.5, 0.45):
                p.path(oval(s * 196, -166, 82, 82), c)
            p.path(oval(s * 190, -152, 46, 48), pale, 'filter="url(#b10)"')
        with relief(p, 300, 0.5, 0.45):
            fur(p, [(0, -214, 0), (150, -186, 0), (246, -76, 4), (280, 60, 20), (226, 164, 18), (100, 220, 0), (-100, 220, 0), (-226, 164, 18), (-280, 60, 20), (-246, -76, 4), (-150, -186, 0)], c, (10, 10))
        with relief(p, 150, 0.4, 0.5):
            p.path(smooth([(-92, 70), (-50, 10), (70, 10), (112, 70), (120, 140), (60, 196), (-40, 196), (-100, 140)], True), pale)
        eye(p, -104, -10, 33, '#7a4a2c')
        eye(p, 124, -10, 33, '#7a4a2c')
        nose(p, 10, 56, 52)
        p.line('M10 86V116Q-22 150 -54 132M10 116Q42 150 74 132', '#4a322c', 9, 0.85)


@painted
def panda(p):
    """leans back, as it does all day, and eats"""
    c, ink, green = '#efe5d4', '#4c4346', '#8f9c62'
    with relief(p, 330, 0.5, 0.4, '#4a4058'):
        fur(p, [(330, 450, 0), (670, 450, 0), (790, 600, 8), (820, 780, 12), (750, 930, 6), (480, 955, 0), (240, 920, 6), (190, 760, 12), (220, 580, 8)], c, (500, 300),
            [(smooth([(150, 420), (850, 420), (860, 590), (680, 640), (500, 610), (320, 640), (140, 590)], True), ink, 10)])  # fmt: skip
    for x, y, turn in ((250, 850, -16), (742, 846, 22)):
        with p.group(tf=f'translate({x},{y}) rotate({turn})'):
            with relief(p, 160, 0.5, 0.4):
                p.path(oval(0, 0, 112, 128), ink)
            p.path(oval(0, 34, 56, 46), '#8a7a78', 'filter="url(#b4)"')
            for k in (-1, 0, 1):
                p.path(oval(k * 44, -44 + abs(k) * 14, 16, 18), '#8a7a78', 'filter="url(#b2)"')
    with p.group(tf='translate(490,300) rotate(-9)'):
        for s in (-1, 1):
            with relief(p, 90, 0.5, 0.4):
                fur(p, [(s * 200 + math.cos(a) * 84, -168 + math.sin(a) * 84, 6) for a in (0, 1.05, 2.1, 3.14, 4.2, 5.24)], ink, (s * 200, -168), hairs=20)
        with relief(p, 300, 0.5, 0.45, '#4a4058'):
            fur(p, [(0, -210, 0), (150, -186, 0), (250, -80, 4), (292, 66, 22), (226, 170, 18), (100, 222, 0), (-100, 222, 0), (-226, 170, 18), (-292, 66, 22), (-250, -80, 4), (-150, -186, 0)], c, (0, 10))
        for s in (-1, 1):
            p.path(oval(0, 0, 64, 84), ink, f'transform="translate({s*118-8},2) rotate({s*32})" filter="url(#b4)"')
            eye(p, s * 108 - 8, -6, 31, '#8a5a3a')
        with relief(p, 140, 0.25, 0.5):
            p.path(oval(-8, 112, 100, 76), lt(c, 0.4))
        nose(p, -8, 76, 42)
        p.line('M-8 100V124Q-40 156 -70 134M-8 124Q24 156 54 134', '#4a3a3a', 9, 0.85)
    with relief(p, 34, 0.5, 0.6):  # bamboo
        p.path(ribbon([(470, 440, 36), (620, 560, 38), (800, 690, 40)]), green)
    for t in (0.3, 0.66):
        x, y = 470 + 330 * t, 440 + 250 * t
        p.line(f'M{x+12:.0f} {y-16:.0f}L{x-12:.0f} {y+16:.0f}', dk(green, 0.4), 7, 0.7)
    for x, y, u, v in ((800, 690, 120, -30), (800, 690, 130, 60), (780, 680, 60, -110)):
        with relief(p, 30, 0.4, 0.5):
            p.path(ribbon([(x, y, 4), (x + u * 0.5, y + v * 0.5, 40), (x + u, y + v, 2)]), mix(green, '#c0c08a', 0.25))
    with relief(p, 110, 0.5, 0.4):
        bar(p, [(760, 570, 130), (800, 690, 116), (690, 640, 104)], ink)
        bar(p, [(230, 560, 130), (240, 700, 120), (370, 740, 104)], ink)


@painted
def polar_bear(p):
    """comes to see who is there"""
    c, far, cold = '#ebe4d6', '#bdbcbc', '#54586c'
    with relief(p, 110, 0.5, 0.3, cold):
        bar(p, [(800, 640, 190), (830, 800, 140), (820, 890, 130)], far)
        bar(p, [(600, 640, 170), (640, 780, 130), (650, 850, 130)], far)
    with relief(p, 420, 0.5, 0.4, cold):
        fur(p, [(230, 300, 0), (360, 140, 0), (560, 96, 0), (760, 160, 0), (900, 320, 8), (930, 520, 14), (880, 700, 16), (700, 740, 22), (480, 750, 20), (260, 700, 10), (180, 500, 8)], c, (480, 200))
    for pts in ([(300, 600, 190), (270, 780, 150), (250, 880, 150)], [(510, 620, 190), (520, 800, 150), (510, 900, 156)]):
        with relief(p, 150, 0.5, 0.4, cold):
            bar(p, pts, c)
        toes(p, pts[-1][0] - 6, pts[-1][1] + 70, 36, 34, 3, cold)
    with p.group(tf='translate(380,390) rotate(-5)'):
        for x in (-168, 176):
            with relief(p, 70, 0.5, 0.45, cold):
                p.path(oval(x, -166, 58, 58), c)
            p.path(oval(x + 2, -156, 32, 32), '#9a8f92', 'filter="url(#b10)"')
        soft(p, oval(20, 60, 270, 240), cold, 0.4, 24)
        with relief(p, 300, 0.5, 0.45, cold):
            fur(p, [(0, -206, 0), (130, -186, 0), (214, -80, 0), (254, 60, 18), (210, 170, 20), (100, 250, 0), (-90, 250, 0), (-210, 170, 20), (-254, 60, 18), (-214, -80, 0), (-130, -186, 0)], c, (0, -20))
        with relief(p, 190, 0.35, 0.5, cold):
            p.path(smooth([(-84, 40), (-40, -20), (30, -20), (74, 40), (104, 150), (60, 220), (-70, 220), (-114, 150)], True), lt(c, 0.35))
        eye(p, -104, -8, 27, '#6a4a38')
        eye(p, 94, -8, 27, '#6a4a38')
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
        fur(p, [(300, 480, 0), (520, 470, 0), (640, 600, 0), (670, 780, 0), (640, 920, 6), (440, 960, 8), (250, 920, 14), (170, 780, 16), (200, 600, 12)], c, (440, 300),
            [(oval(560, 740, 110, 170), '#d8d0c4', 24)])  # fmt: skip
    with relief(p, 110, 0.5, 0.45):
        bar(p, [(430, 840, 170), (560, 880, 130), (740, 880, 90)], c)
        bar(p, [(360, 610, 150), (520, 690, 110), (770, 640, 86)], c)
    for y in (640, 880):
        for k in (-1, 0, 1):
            p.path(ribbon([(770 - (y > 700) * 30, y + k * 24, 12), (806 - (y > 700) * 30, y + 4 + k * 25, 16), (830 - (y > 700) * 30, y + 12 + k * 26, 3)]), '#4a4244')
    with p.group(tf='translate(430,330) rotate(10)'):
        for s in (-1, 1):
            with relief(p, 130, 0.5, 0.45):
                fur(p, [(s * 232 + math.cos(a) * 116, -100 + math.sin(a) * 112, 26) for a in (0, 0.8, 1.6, 2.4, 3.14, 3.9, 4.7, 5.5)], c, (s * 200, -90),
                    [(oval(s * 222, -84, 66, 68), '#d8b8ac', 10)], 50)  # fmt: skip
        with relief(p, 290, 0.5, 0.45):
            fur(p, [(0, -196, 0), (140, -170, 0), (224, -60, 0), (240, 70, 16), (190, 166, 16), (80, 212, 0), (-80, 212, 0), (-190, 166, 16), (-240, 70, 16), (-224, -60, 0), (-140, -170, 0)], c, (0, 0),
                [(oval(0, 200, 120, 60), '#e0d8cc', 10)])  # fmt: skip
        for x in (-118, 122):
            eye(p, x, 6, 32, '#8a5a3a', c, 0.5)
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
        fur(p, [(330, 420, 0), (680, 420, 0), (800, 600, 10), (820, 780, 14), (720, 920, 8), (500, 945, 0), (290, 920, 8), (180, 780, 14), (200, 600, 10)], c, (500, 300),
            [(smooth([(360, 480), (640, 480), (700, 700), (640, 960), (360, 960), (300, 700)], True), white, 24)])  # fmt: skip
    with p.group(tf='translate(500,340) rotate(-5)'):
        for s in (-1, 1):
            with relief(p, 80, 0.5, 0.45):
                p.path(oval(s * 204, -206, 80, 88), c, f'transform="rotate({s*20} {s*204} -206)"')
            p.path(oval(s * 198, -190, 48, 56), pink, f'filter="url(#b4)" transform="rotate({s*20} {s*198} -190)"')
        with relief(p, 330, 0.5, 0.45):
            fur(p, [(0, -244, 0), (150, -220, 0), (246, -110, 0), (300, 40, 10), (330, 160, 16), (240, 262, 10), (80, 260, 0), (-90, 256, 0), (-230, 240, 10), (-300, 140, 14), (-280, 20, 10), (-240, -110, 0), (-150, -220, 0)], c, (0, 0),
                [(oval(190, 190, 170, 120), white, 10), (oval(-180, 180, 150, 110), white, 10), (ribbon([(0, -250, 60), (0, -100, 66), (0, 120, 190)]), white, 10)])  # fmt: skip
        eye(p, -128, -20, 40, '#5a3a2c')
        eye(p, 132, -20, 40, '#5a3a2c')
        nose(p, 0, 66, 28, '#b8766c')
        p.line('M0 84V106Q-26 132 -52 116M0 106Q26 132 52 116', '#7a4c42', 9, 0.85)
        for s in (-1, 1):
            for k in (-1, 0, 1):
                p.path(ribbon([(s * 90, 96 + k * 16, 6), (s * 190, 90 + k * 34, 5), (s * 290, 96 + k * 54, 1)]), '#8a6450', 'opacity=".4"')
    with relief(p, 60, 0.5, 0.5):  # a sunflower seed
        p.path(smooth([(500, 560), (556, 660), (540, 750), (500, 772), (460, 750), (444, 660)], True), '#5c5250')
    for x in (478, 502, 526):
        p.path(ribbon([(500 + (x - 500) * 0.3, 580, 1), (x, 670, 9), (500 + (x - 500) * 0.6, 756, 1)]), white, 'opacity=".7"')
    for s in (-1, 1):
        with relief(p, 80, 0.5, 0.4):
            bar(p, [(500 + s * 210, 640, 90), (500 + s * 150, 720, 76), (500 + s * 80, 700, 56)], c)
        with relief(p, 34, 0.4, 0.4):
            for k in (-1, 0, 1):
                bar(p, [(500 + s * 70, 696 + k * 18, 20), (500 + s * 40, 690 + k * 22, 17)], pink)


@painted
def lion(p):
    """washes: first this paw"""
    c, mane, dark = '#d2a872', '#94664a', '#6e4a3c'
    with relief(p, 60, 0.5, 0.4):  # the tail
        p.path(limb([(700, 920, 50), (860, 920, 44), (920, 800, 36), (880, 690, 34)]), c)
    with relief(p, 80, 0.5, 0.4):
        fur(p, [(880, 720, 0), (830, 660, 10), (850, 570, 16), (900, 510, 0), (950, 590, 16), (930, 680, 10)], dark, (880, 720), hairs=20)
    with relief(p, 320, 0.5, 0.4):
        fur(p, [(360, 480, 0), (600, 470, 0), (730, 620, 0), (790, 780, 6), (780, 910, 6), (660, 950, 0), (380, 950, 0), (320, 800, 0), (310, 620, 0)], c, (480, 300),
            [(oval(440, 660, 120, 160), mix(c, CREAM, 0.5), 24)])  # fmt: skip
    soft(p, ribbon([(660, 680, 4), (600, 800, 26), (630, 920, 6)]), '#5a3028', 0.4)
    leg(p, [(700, 850, 130), (660, 900, 100), (600, 912, 80)], c)
    leg(p, [(500, 660, 110), (500, 800, 96), (490, 904, 100)], c)
    with p.group(tf='translate(470,330) rotate(-8)'):
        ring = lambda rx, ry, tuft, n=14: [(math.cos(k * 2 * math.pi / n) * rx, 10 + math.sin(k * 2 * math.pi / n) * ry, tuft) for k in range(n)]
        with relief(p, 260, 0.5, 0.4):
            fur(p, ring(336, 300, 60), dark, (0, 0), hairs=120, size=110, step=56)
        with relief(p, 200, 0.4, 0.4):
            fur(p, ring(268, 244, 56), mane, (0, 0), hairs=120, size=100, step=50)
        for s in (-1, 1):
            with relief(p, 70, 0.5, 0.45):
                p.path(oval(s * 178, -150, 58, 56), c)
            p.path(oval(s * 174, -142, 32, 30), dark, 'filter="url(#b10)"')
        with relief(p, 260, 0.5, 0.45):
            fur(p, [(0, -176, 14), (110, -160, 10), (176, -60, 0), (190, 60, 8), (140, 160, 10), (60, 206, 0), (-60, 206, 0), (-140, 160, 10), (-190, 60, 8), (-176, -60, 0), (-110, -160, 10)], c, (0, 0), hairs=70)
        soft(p, ribbon([(-52, -30, 4), (-40, 40, 20), (-52, 90, 4)]), '#6a3a2c', 0.3)
        soft(p, ribbon([(52, -30, 4), (40, 40, 20), (52, 90, 4)]), '#6a3a2c', 0.3)
        with relief(p, 100, 0.3, 0.5):
            p.path(oval(-48, 124, 62, 50) + oval(48, 124, 62, 50), CREAM)
        eye(p, -94, -14, 30, '#a87434', c, 0.7)
        eye(p, 94, -14, 30, '#a87434', c, 0.7)
        nose(p, 0, 78, 44, '#6a4440')
        p.line('M0 104V130Q-30 160 -64 142M0 130Q30 160 64 142', '#5a3830', 9, 0.85)
        with relief(p, 40, 0.35, 0.4):
            p.path(limb([(0, 146, 50), (-10, 180, 54), (-26, 214, 48)]), '#cf8f86')
    with relief(p, 110, 0.5, 0.45):
        bar(p, [(330, 720, 110), (250, 670, 100), (400, 590, 110)], c)
    toes(p, 420, 640, 34, 34, 2)


@painted
def wolf(p):
    """an itch behind the ear"""
    c, pale = '#8f8b8c', '#e4dcd0'
    with relief(p, 130, 0.5, 0.4):
        fur(p, [(640, 860, 0), (800, 850, 10), (920, 790, 20), (960, 860, 10), (900, 940, 20), (760, 970, 14), (600, 950, 0)], mix(c, DARK, 0.25), (700, 900), hairs=50)
    with relief(p, 310, 0.5, 0.4):
        fur(p, [(330, 470, 0), (560, 460, 0), (680, 600, 10), (760, 760, 10), (750, 910, 6), (640, 950, 0), (340, 950, 0), (290, 800, 0), (270, 620, 12)], c, (480, 260),
            [(smooth([(300, 420), (500, 420), (510, 700), (420, 860), (330, 760)], True), pale, 24)])  # fmt: skip
    for x in (470, 350):
        leg(p, [(x + 10, 680, 96), (x, 820, 80), (x - 6, 908, 88)], mix(c, pale, 0.4))
    with p.group(tf='translate(440,340) rotate(14)'):
        pointed_ear(p, (60, -120), (170, -290), (226, -30), c, '#b89a90', DARK)
        pointed_ear(p, (-226, -30), (-190, -296), (-60, -120), c, '#b89a90', DARK)
        with relief(p, 270, 0.5, 0.45):
            fur(p, [(-60, -150, 0), (60, -150, 0), (170, -106, 0), (236, 0, 20), (290, 110, 46), (200, 190, 40), (70, 210, 0), (0, 240, 0), (-70, 210, 0), (-200, 190, 40), (-290, 110, 46), (-236, 0, 20), (-170, -106, 0)],
                c, (0, -20), [(smooth([(-330, 50), (-190, 20), (-100, 70), (-50, 50), (0, 110), (50, 50), (100, 70), (190, 20), (330, 50), (260, 280), (0, 300), (-260, 280)], True), pale, 10),
                              (ribbon([(0, -170, 20), (0, -60, 70), (0, 60, 60)]), mix(c, DARK, 0.45), 10)])  # fmt: skip
        for s in (-1, 1):
            p.path(oval(s * 92, -52, 30, 15), pale, f'filter="url(#b4)" transform="rotate({s*16} {s*92} -52)"')
        with relief(p, 130, 0.35, 0.45):
            p.path(smooth([(-60, 60), (0, 36), (60, 60), (86, 150), (50, 204), (-50, 204), (-86, 150)], True), pale)
        eye(p, -104, 6, 31, '#b98a40', c, 0.6)
        eye(p, 104, 6, 31, '#b98a40', c, 0.6)
        with relief(p, 40, 0.35, 0.4):
            p.path(limb([(26, 176, 40), (36, 210, 48), (42, 240, 42)]), '#cf8f86')
        nose(p, 0, 98, 46)
        p.line('M0 126V152Q-30 184 -66 164M0 152Q30 184 66 164', '#4a3a3a', 9, 0.85)
    with relief(p, 130, 0.5, 0.45):  # the hind leg reaches up
        bar(p, [(660, 800, 190), (810, 690, 130), (830, 560, 84), (720, 400, 70), (670, 330, 78)], c)
    toes(p, 660, 318, 26, 26, 2)


@painted
def frog(p):
    """brown, of the meadow, and waits for a fly"""
    c, belly = '#928a5a', '#e2d8b8'
    with relief(p, 90, 0.5, 0.4):
        p.path(ribbon([(800, 900, 60), (640, 940, 56), (480, 950, 30)]), dk(c, 0.2))
        bar(p, [(520, 700, 90), (560, 820, 60), (530, 920, 50)], dk(c, 0.2))
    with relief(p, 100, 0.5, 0.4):
        p.path(oval(214, 214, 84, 84), c)
    body = smooth([(70, 380), (150, 280), (300, 220), (460, 200), (600, 300), (740, 460), (880, 700), (930, 880), (800, 930), (560, 900), (380, 780), (260, 600), (130, 500)], True)
    with relief(p, 330, 0.5, 0.45):
        p.path(body, c)
        with p.group(clip=body):
            p.path(smooth([(60, 440), (200, 460), (420, 450), (500, 560), (560, 760), (640, 960), (300, 960), (60, 600)], True), belly, 'filter="url(#b10)"')
            p.path(smooth([(400, 300), (520, 330), (570, 440), (500, 460), (420, 400)], True), '#5e4a3a', 'filter="url(#b4)"')
            for x, y, q in ((600, 420, 34), (690, 540, 40), (600, 560, 26), (780, 660, 36), (700, 680, 24), (860, 800, 28)):
                p.path(oval(x, y, q * 1.2, q * 0.8), '#5e5038', f'filter="url(#b4)" opacity=".7" transform="rotate(40 {x} {y})"')
    thigh = smooth([(620, 760), (740, 640), (880, 680), (940, 820), (880, 930), (700, 930), (610, 860)], True)
    with relief(p, 170, 0.5, 0.45):
        p.path(thigh, c)
        p.path(limb([(880, 930, 60), (720, 950, 60), (560, 952, 34)]), c)
        with p.group(clip=thigh):
            for x in (700, 790, 880):
                p.path(ribbon([(x - 20, 620, 20), (x + 10, 760, 34), (x - 30, 860, 8)]), '#5e5038', 'filter="url(#b4)" opacity=".6"')
    with relief(p, 90, 0.5, 0.45):
        bar(p, [(400, 640, 120), (420, 780, 76), (350, 900, 56)], c)
        for u, v in ((-100, 40), (-40, 62), (30, 56)):
            bar(p, [(350, 900, 30), (350 + u, 900 + v, 28)], c)
    with relief(p, 120, 0.5, 0.45):
        p.path(oval(400, 236, 116, 112), c)
    p.path(oval(196, 214, 44, 52), '#c9a050')
    p.path(oval(186, 216, 26, 38), '#2a2020')
    eye(p, 396, 232, 78, '#c9a050')
    p.path(ribbon([(84, 420, 4), (220, 450, 14), (400, 430, 13), (500, 350, 3)]), '#5a4434')
    p.path(oval(118, 336, 9, 6), '#4a3a2c')


@painted
def moose(p):
    """has lain down, with its supper"""
    c, horn = '#80675a', '#c8ab86'
    with relief(p, 330, 0.5, 0.4):
        fur(p, [(250, 620, 0), (440, 520, 0), (650, 520, 0), (820, 600, 0), (920, 740, 6), (920, 900, 8), (780, 955, 0), (240, 955, 0), (150, 860, 6), (170, 720, 0)], c, (480, 400))
    for pts in ([(780, 850, 150), (640, 910, 90), (500, 926, 64)], [(250, 830, 130), (150, 910, 84), (300, 930, 64)]):
        with relief(p, 90, 0.5, 0.4):
            bar(p, pts, mix(c, '#b8a898', 0.3))
            bar(p, [pts[-1], (pts[-1][0] + (30 if pts[-1][0] < 400 else -30), pts[-1][1] + 4, 60)], DARK)
    with p.group(tf='translate(480,360) rotate(5)'):
        for s in (-1, 1):
            with relief(p, 90, 0.5, 0.5):
                p.path(limb([(s * 60, -150, 50), (s * 160, -140, 60), (s * 260, -190, 130), (s * 350, -270, 110)]), horn)
                for x, y, u, v in ((190, -190, 190, -290), (250, -220, 262, -340), (320, -260, 340, -360), (370, -260, 420, -320), (350, -200, 430, -210)):
                    p.path(limb([(s * x, y, 70), (s * (x + u) / 2, (y + v) / 2, 52), (s * u, v, 26)]), horn)
            with relief(p, 60, 0.5, 0.4):
                p.path(ribbon([(s * 90, -90, 40), (s * 180, -80, 84), (s * 270, -40, 4)]), c)
            p.path(ribbon([(s * 110, -84, 10), (s * 180, -74, 40), (s * 240, -50, 2)]), '#c0a494', 'filter="url(#b4)"')
        with relief(p, 60, 0.5, 0.4):
            fur(p, [(-60, 250, 0), (60, 250, 0), (50, 340, 20), (0, 400, 16), (-50, 340, 20)], dk(c, 0.25), (0, 200), hairs=30)
        with relief(p, 270, 0.5, 0.45):
            fur(p, [(0, -176, 20), (90, -160, 8), (130, -60, 0), (116, 60, 0), (150, 170, 0), (140, 270, 0), (0, 310, 0), (-140, 270, 0), (-150, 170, 0), (-116, 60, 0), (-130, -60, 0), (-90, -160, 8)], c, (0, -200),
                [(oval(0, 250, 170, 100), '#b49c8a', 24)])  # fmt: skip
        for s in (-1, 1):
            eye(p, s * 92, -40, 30, '#6a4630', c, 0.8)
            p.path(oval(s * 66, 200, 20, 27), '#4a3632', f'transform="rotate({s*24} {s*66} 200)" filter="url(#b2)"')
        p.path(ribbon([(-110, 260, 3), (0, 282, 10), (110, 256, 3)]), '#4a3430')
        p.path(ribbon([(70, 270, 10), (170, 290, 10), (250, 250, 6)]), '#8f9c62')
        for a in range(5):
            p.path(oval(252 + math.cos(a * 1.257) * 20, 244 + math.sin(a * 1.257) * 20, 15, 15), '#f0e4d0')
        p.path(oval(252, 244, 13, 13), '#d0a04c')
