"""The stargazer's tower at dusk: wind has blown his charts off the table while he slept. Pictures from back to front."""
import figures.head as head
from baking.paint import *
from baking.stage import bake_scene

from desert_life import goat
from figures.brush import form, limb as sleeve, ribbon
from furniture import big_leaf, stud
from things.materials import star  # and all that lies about

BRASS, LAPIS, TILE, PAPER, WINE = '#d9a244', '#2c4f9c', '#3f9aa4', '#f6e6c0', '#a8384c'
LENS, DEPTH, EYE, GROUND, RIM = 1170, 0.35, 930, -0.415, 0.53  # the room is a cylinder of radius 1, seen from inside
SPHERE = dict(x=1366, y=800, r=410, foot=1545)


def at(angle, h, r=1.0):
    """a point of the round wall: angle in degrees from its middle, h above the eye"""
    a = math.radians(angle)
    k = LENS / (DEPTH + r * math.cos(a))
    return 1366 + k * r * math.sin(a), EYE - k * h


def along_wall(a0, a1, h0, h1=None, r=1.0, n=24):
    h1 = h0 if h1 is None else h1
    return [at(a0 + (a1 - a0) * k / n, h0 + (h1 - h0) * k / n, r) for k in range(n + 1)]


def band(a0, a1, low, high, r=1.0):
    return poly(along_wall(a0, a1, low, r=r) + along_wall(a1, a0, high, r=r))


def sky(p):
    r = p.r
    p.path(box(0, 0, W, 900), p.lin((0, '#14285c'), (0.3, '#284c8c'), (0.6, '#4f7cae'), (0.85, '#9a98b4'), (1, '#e8a88c')))
    for _ in range(230):
        x, y, s = r.uniform(0, W), 620 * r.random() ** 1.3, r.uniform(1, 3.4)
        p.path(oval(x, y, s, s), '#fff8e0', f'opacity="{r.uniform(.3, 1):.2f}"')
    for x, y, s in ((420, 90, 10), (980, 150, 8), (1730, 70, 11), (2480, 250, 8), (700, 250, 7), (2020, 300, 7)):
        p.path(oval(x, y, s * 4, s * 4), p.rad((0, '#cfe4ff/.6'), (1, '#cfe4ff/0')))
        p.path(star(x, y, s, 4, 0.24), '#ffffff')
    x, y = 2180, 150
    p.path(oval(x, y, 260, 260), p.rad((0, '#fff2cc/.5'), (0.4, '#dfe8ff/.16'), (1, '#dfe8ff/0')))
    moon = f'M{x+20} {y-66}A68 68 0 1 0 {x+64} {y+36}A58 58 0 0 1 {x+20} {y-66}Z'
    p.path(moon, p.lin((0, '#fffef0'), (1, '#ffe6a8')))


def skyline(p, d, x, y, w):
    """what is seen through a window: the city as its lamps are lit. x, y: the middle of the sill"""
    r = p.r
    with p.group(clip=d):
        p.path(box(x - w, y - 640, 2 * w, 660), p.lin((0, '#2c4f8c'), (0.45, '#7a86b4'), (0.7, '#f0a884'), (0.86, '#ffd09a'), (1, '#c98a7a')))
        for row, c in ((0, '#a07a98'), (1, '#6a5c8a'), (2, '#40446e')):
            u = x - w - r.uniform(0, 60)
            while u < x + w:
                b, h = r.uniform(34, 74), r.uniform(40, 110) - row * 16
                v = y - 96 + row * 44
                p.path(box(u, v - h, b, h + 200), c)
                if r.random() < 0.45:
                    p.path(f'M{u-2:.0f} {v-h:.0f}Q{u-4:.0f} {v-h-b*.5:.0f} {u+b/2:.0f} {v-h-b*.8:.0f}Q{u+b+4:.0f} {v-h-b*.5:.0f} {u+b+2:.0f} {v-h:.0f}Z', lt(c, 0.08))
                    p.line(f'M{u+b/2:.0f} {v-h-b*.76:.0f}v-14', lt(c, 0.2), 3)
                for _ in range(2):
                    if r.random() < 0.5:
                        p.path(box(u + r.uniform(6, b - 14), v - h + r.uniform(10, 60), 7, 11, 3), '#ffd884')
                u += b + r.uniform(-4, 8)


WINDOWS = [(-43, 0.36), (-19, 0.31), (19, 0.31), (42, 0.34)]  # angle, height


def stair_height(angle):
    return GROUND + 0.41 * (angle + 66) / 138


def window(p, angle, h):
    low = stair_height(angle) + 0.1
    wide = 7.6

    def arch(grow):
        left, right = angle - wide - grow * 0.9, angle + wide + grow * 0.9
        low_, spring, top = low - grow * 0.012, low + h * 0.56, low + h + grow * 0.022
        curve = lambda k: spring + (top - spring) * (0.72 * math.sin(k * math.pi / 2) + 0.28 * k)
        up = [at(left + (angle - left) * (0.8 * (1 - math.cos(k / 8 * math.pi / 2)) + 0.2 * k / 8), curve(k / 8)) for k in range(9)]
        down = [at(right + (angle - right) * (0.8 * (1 - math.cos(k / 8 * math.pi / 2)) + 0.2 * k / 8), curve(k / 8)) for k in range(8, -1, -1)]
        return poly([at(left, low_)] + up + down + [at(right, low_)])

    for grow, c in ((2.0, '#e0b070'), (1.3, TILE), (0.6, '#f2d29a')):
        p.shadow(arch(grow), 4, 0.4, 3, 5)
        p.path(arch(grow), p.lin((0, lt(c, 0.15)), (1, dk(c, 0.35))))
    d = arch(0)
    x, y = at(angle, low)
    skyline(p, d, x, y, abs(at(angle + wide, low)[0] - at(angle - wide, low)[0]) * 0.8)
    with p.group(clip=d):  # the wall is thick
        side = angle - wide if angle > 0 else angle + wide
        inner = side + (2.2 if angle > 0 else -2.2)
        p.path(poly([at(side, low - 0.1), at(side, low + h), at(inner, low + h), at(inner, low - 0.1)]), p.lin((0, '#7a6a8a'), (1, '#c99068')))
        p.line(d, '#241c38', 12, 0.5, 'filter="url(#b4)"')
    sill = poly([at(angle - wide - 2.4, low - 0.002), at(angle + wide + 2.4, low - 0.002), at(angle + wide + 2, low - 0.014, 0.94), at(angle - wide - 2, low - 0.014, 0.94)])
    p.path(sill, p.lin((0, '#d9a870'), (1, '#f6d8a4')))
    p.path(poly([at(angle - wide - 2, low - 0.014, 0.94), at(angle + wide + 2, low - 0.014, 0.94), at(angle + wide + 2, low - 0.034, 0.94), at(angle - wide - 2, low - 0.034, 0.94)]), '#a87450')


LAMPS = [(-57, 0.02, 620, 0.9), (-31, 0.02, 480, 0.85), (31, 0.1, 480, 0.85), (55, 0.13, 620, 0.9)]  # angle, height, reach, strength
SIGNS = [  # constellations on the plaster: angle, height, size, stars, lines
    (-56, 0.24, 1.0, [(-4, 0), (-2, 0.05), (1, 0.04), (3, 0.08), (4, 0.02), (0, -0.03), (-3, -0.05)], (0, 1, 2, 3, 4, 5, 6, 0)),
    (-31, 0.24, 0.8, [(-3, 0.06), (0, 0.03), (3, 0.07), (1, -0.02), (2, -0.07), (-2, -0.06)], (0, 1, 2, 1, 3, 4, 3, 5)),
    (31, 0.28, 0.8, [(-3, 0.0), (-1, 0.05), (2, 0.05), (4, 0.0), (1, -0.04), (-1, -0.03)], (0, 1, 2, 3, 4, 5, 0)),
    (57, 0.28, 1.0, [(-4, 0.05), (-2, 0.0), (0, 0.05), (2, 0.0), (4, 0.05), (0, -0.05)], (0, 1, 2, 3, 4, 3, 5, 1)),
]


def fresco(p):
    for angle, h, size, stars, order in SIGNS:
        spots = [at(angle + a * size, h + b * size) for a, b in stars]
        p.line(poly([spots[k] for k in order], False), '#f2cf80', 4, 0.6)
        for k, (x, y) in enumerate(spots):
            p.path(star(x, y, 15 + k % 3 * 5, 4, 0.3), '#ffe6a8', 'opacity=".9"')


def lantern(p, angle, h, s):
    """of pierced brass, on a bracket"""
    x, y = at(angle, h)
    p.line(f'M{x:.0f} {y-150*s:.0f}v{70*s:.0f}M{x-34*s:.0f} {y-150*s:.0f}h{68*s:.0f}', dk(BRASS, 0.3), 7 * s)
    p.path(oval(x, y, 150 * s, 150 * s), p.rad((0, '#fff3c0/.9'), (0.35, '#ffc060/.4'), (1, '#ffb050/0')))
    d = f'M{x} {y-84*s}Q{x+16*s} {y-60*s} {x+44*s} {y-40*s}L{x+52*s} {y+20*s}Q{x+40*s} {y+54*s} {x} {y+70*s}Q{x-40*s} {y+54*s} {x-52*s} {y+20*s}L{x-44*s} {y-40*s}Q{x-16*s} {y-60*s} {x} {y-84*s}Z'
    p.path(d, p.rad((0, '#ffe08a'), (0.6, BRASS), (1, dk(BRASS, 0.5))))
    for row, n in ((-22, 3), (4, 4), (30, 3)):
        for k in range(n):
            p.path(star(x + (k - (n - 1) / 2) * 23 * s, y + row * s, 10 * s, 4, 0.5), '#fffbe0')
    for v in (-40, 46):
        p.line(f'M{x-48*s:.0f} {y+v*s:.0f}Q{x:.0f} {y+(v+12)*s:.0f} {x+48*s:.0f} {y+v*s:.0f}', dk(BRASS, 0.4), 5 * s)


def wall(p):
    d = poly(along_wall(-74, 74, GROUND, n=60) + along_wall(74, -74, RIM, n=60))
    p.path(d, p.lin((0, '#343a76'), (0.3, '#4c4478'), (0.6, '#6a4a6c'), (1, '#63404e')))
    with p.group(clip=d):
        for k in range(-11, 12):  # light falls off towards the sides
            a = k * 6.6
            p.path(poly([at(a - 3.4, GROUND), at(a - 3.4, RIM), at(a + 3.4, RIM), at(a + 3.4, GROUND)]), '#2a2048', f'opacity="{(abs(k)/11)**2*.34:.2f}"')
    for angle, h, r_, o in LAMPS:
        x, y = at(angle, h)
        with p.group(clip=d):
            p.path(oval(x, y, r_, r_), p.rad((0, f'#ffd890/{o}'), (0.3, f'#ffae5c/{o*.6:.2f}'), (0.7, f'#f08a48/{o*.2:.2f}'), (1, '#f08a48/0')))
    p.texture(d, 'plaster', 0.3)
    p.texture(d, 'rough', 0.16)
    fresco(p)
    for low, high, c in ((0.36, 0.375, BRASS), (0.375, 0.47, LAPIS), (0.47, 0.485, BRASS), (0.485, RIM, '#c9a07a')):  # a frieze of tiles with stars
        q = band(-74, 74, low, high)
        p.path(q, p.lin((0, lt(c, 0.1)), (1, dk(c, 0.25))))
    for k in range(-17, 18):
        x, y = at(k * 4.1, 0.422)
        s = abs(at(k * 4.1 + 1.5, 0.42)[0] - x) * 0.85
        p.path(star(x, y, s, 8, 0.42), '#f2cf80')
        p.path(oval(x, y, s * 0.3, s * 0.3), '#d9563c')
        a, b = at(k * 4.1 + 2.05, 0.378), at(k * 4.1 + 2.05, 0.468)
        p.line(poly((a, b), False), '#1c2f66', 3, 0.7)
    p.line(poly(along_wall(-74, 74, RIM, n=60), False), '#ffe6bc', 7, 0.9)
    foot = band(-74, 74, GROUND, GROUND + 0.05)
    p.path(foot, p.lin((0, '#a87454'), (1, '#6a4440')))


def on_floor(x, z):
    k = LENS / (DEPTH + z)
    return 1366 + k * x, EYE - k * GROUND


def floor(p):
    """tiles around the great star under the sphere"""
    d = poly(along_wall(-80, 80, GROUND, n=60) + [(W + 400, H + 40), (-400, H + 40)])
    p.path(d, '#7a4a40')
    centre, r = (0, 0.46), p.r
    spot = lambda a, q: on_floor(centre[0] + q * math.sin(a), max(-0.06, centre[1] + q * math.cos(a)))
    rings = [0.30, 0.335, 0.43, 0.52, 0.61, 0.70, 0.79, 0.88, 0.97, 1.06, 1.15, 1.24, 1.33]
    with p.group(clip=d):
        for row, (q0, q1) in enumerate(zip(rings, rings[1:])):
            n = 48 if row else 96
            for k in range(n):
                a0, a1 = (k + row % 2 * 0.5) * 2 * math.pi / n, (k + 0.93 + row % 2 * 0.5) * 2 * math.pi / n
                if centre[1] + q1 * math.cos((a0 + a1) / 2) < 0.02:
                    continue
                c = (BRASS if k % 2 else LAPIS) if row == 0 else mix('#b8705a', r.choice(('#d9946c', '#8f5450', '#c98a5c')), r.random() * 0.8)
                if row == 5:
                    c = mix(TILE, '#2c6a80', r.random() * 0.5) if k % 2 else mix(PAPER, '#c9a080', r.random() * 0.5)
                q = poly([spot(a0, q0 + 0.004), spot(a1, q0 + 0.004), spot(a1, q1 - 0.003), spot(a0, q1 - 0.003)])
                p.path(q, p.lin((0, dk(c, 0.1)), (1, lt(c, 0.12))))
        p.path(poly([spot(k * math.pi / 24, 0.3) for k in range(48)]), LAPIS)
        for n, q, c in ((16, 0.28, '#f2cf80'), (8, 0.24, WINE), (8, 0.17, '#f0c878')):
            p.path(poly([spot(k * math.pi / n + (q < 0.2) * math.pi / 8, q * (1, 0.45)[k % 2]) for k in range(2 * n)]), c)
        for k in range(8):  # half of each ray lies in shade
            p.path(poly([spot(0, 0), spot((2 * k + 1) * math.pi / 8, 0.17), spot((2 * k + 2) * math.pi / 8, 0.0765)]), '#c07c3c')
    p.texture(d, 'rough', 0.34)
    p.path(d, p.lin((0, '#1c1638/.16'), (0.4, '#1c1638/.12'), (1, '#1c1638/.6')))
    for x, y in ((520, 1660), (2260, 1700)):
        p.path(oval(x, y, 760, 300), p.rad((0, '#ffb058/.4'), (1, '#ffb058/0')))


def stairs(p):
    """climb along the wall"""
    n = 30
    steps = []
    for k in range(n):
        a0, a1 = -66 + k * 138 / n, -66 + (k + 1) * 138 / n
        steps.append((a0, a1, stair_height(a1)))
    for a0, a1, h in sorted(steps, key=lambda step: -math.cos(math.radians((step[0] + step[1]) / 2))):
        inner, thick = 0.82, 0.05
        front = poly([at(a0, h, inner), at(a1, h, inner), at(a1, h - thick, inner), at(a0, h - thick, inner)])
        with p.group(blur=10, op=0.35):
            p.path(poly([at(a0, h - thick), at(a1, h - thick), at(a1, h - thick - 0.07), at(a0, h - thick - 0.07)]), '#1c1430')
        p.path(poly([at(a0, h), at(a0, h, inner), at(a0, h - thick, inner), at(a0, h - thick)]), '#7a4c44')
        p.path(poly([at(a0, h), at(a1, h), at(a1, h, inner), at(a0, h, inner)]), p.lin((0, '#c9946c'), (1, '#f2cc98')))
        p.path(front, p.lin((0, '#e0ae7c'), (1, '#8a5848')))
        p.texture(front, 'rough', 0.3)
        x0, y0 = at(a0, h - thick * 0.5, inner)
        x1, _ = at(a1, h, inner)
        p.path(poly((((x0 * 0.65 + x1 * 0.35), y0), ((x0 + x1) / 2, y0 - 8), ((x0 * 0.35 + x1 * 0.65), y0), ((x0 + x1) / 2, y0 + 8))), TILE, 'opacity=".9"')


def railing(p):
    """posts of brass and a rope, in front of what lies on the steps"""
    top = []
    for k in range(0, 31, 3):
        a = -66 + k * 138 / 30
        h = stair_height(a + 2)
        (x, y), (u, v) = at(a, h, 0.82), at(a, h + 0.115, 0.82)
        w = 7 + 9 * abs(a) / 66
        d = box(x - w / 2, v, w, y - v + 4, 3)
        p.shadow(d, 4, 0.4, 8, 4)
        metal(p, d, BRASS)
        stud(p, u, v, w * 0.95, BRASS)
        top.append((u, v))
    for (x0, y0), (x1, y1) in zip(top, top[1:]):
        sag = f'M{x0:.0f} {y0+8:.0f}Q{(x0+x1)/2:.0f} {(y0+y1)/2+44:.0f} {x1:.0f} {y1+8:.0f}'
        p.line(sag, '#5a2034', 13)
        p.line(sag, WINE, 9)
        p.line(sag, '#f0a0a0', 3, 0.5, 'transform="translate(0,-2)"')


def airing(p):
    """a rug hangs over the rope"""
    d = 'M2130 838Q2250 880 2384 800L2394 968Q2360 990 2330 976Q2250 1016 2140 998Z'
    p.shadow(d, 10, 0.5, 8, 12)
    cloth(p, d, '#2f7f8c', 26)
    with p.group(clip=d):
        for k, c in ((0, BRASS), (1, WINE), (3, WINE), (4, BRASS)):
            p.line(f'M2110 {872+k*30}Q2250 {912+k*30} 2410 {830+k*32}', c, 11)
        for k in range(5):
            p.path(star(2160 + k * 50, 944 - k * 9 + (k - 2) ** 2 * -2, 15, 4, 0.5), '#f6e6c0')


def ring(p, rx, ry, turn, w, part, c=BRASS, marks=True):
    """one of the sphere's; part: 'back' is its far half"""
    x, y = SPHERE['x'], SPHERE['y']
    sweep = 0 if part == 'front' else 1
    d = f'M{x-rx} {y}A{rx} {ry} 0 0 {sweep} {x+rx} {y}'
    with p.group(tf=f'rotate({turn} {x} {y})'):
        if part == 'front':
            p.line(d, '#1c1430', w, 0.4, 'transform="translate(8,12)" filter="url(#b4)"')
        tone = c if part == 'front' else mix(dk(c, 0.35), '#4a5c94', 0.3)
        p.line(d, dk(tone, 0.55), w, 1, 'style="stroke-linecap:butt"')
        p.line(d, tone, w * 0.8, 1, 'style="stroke-linecap:butt"')
        p.line(d, lt(tone, 0.6), w * 0.2, 0.8, f'transform="translate(0,{-w*.24:.1f})" style="stroke-linecap:butt"')
        if marks:
            p.line(d, dk(tone, 0.6), w * 0.34, 0.7, f'stroke-dasharray="2.5 {w*.42:.1f}" transform="translate(0,{w*.18:.1f})" style="stroke-linecap:butt"')


def sphere(p, part):
    x, y, r, foot = SPHERE.values()
    if part == 'back':
        p.path(oval(x, foot - 4, 300, 64), '#140c24', 'opacity=".55" filter="url(#b10)"')
        for side in (-1, 1):  # far feet
            p.line(f'M{x+side*40} {y+r+40}C{x+side*60} {foot-160} {x+side*160} {foot-130} {x+side*170} {foot-44}', dk(BRASS, 0.5), 26)
        ring(p, r * 0.95, r * 0.3, -24, 40, 'back')
        ring(p, r * 0.95, r * 0.2, 16, 26, 'back')
        ring(p, r * 0.95, r * 0.42, 76, 26, 'back')
        ring(p, r * 1.12, r * 0.2, 0, 50, 'back')
        p.line(f'M{x-150} {y+r*.92}L{x+150} {y-r*.92}', dk(BRASS, 0.4), 10)
        p.path(oval(x, y, 108, 108), p.rad((0, '#c9f0ee'), (0.35, '#3f9ab4'), (0.8, '#1f4a84'), (1, '#142a58'), at=(0.36, 0.3, 0.8)))
        with p.group(clip=oval(x, y, 108, 108)):
            for q in ([(-90, -30), (-50, -70), (0, -56), (10, -10), (-30, 20), (-70, 10)], [(20, 20), (70, 0), (100, 40), (60, 90), (30, 60)], [(30, -90), (80, -70), (70, -40), (36, -50)]):
                p.path(smooth([(x + a, y + b) for a, b in q], True), p.lin((0, '#ffe9a8'), (1, '#c98a3c')))
        return
    ring(p, r * 0.95, r * 0.42, 76, 28, 'front')
    ring(p, r * 0.95, r * 0.2, 16, 28, 'front')
    ring(p, r * 0.95, r * 0.3, -24, 44, 'front')
    with p.group(tf=f'rotate(-24 {x} {y})'):  # signs on the way of the sun
        for k in range(9):
            t = math.pi * (0.12 + 0.76 * k / 8)
            u, v = x + r * 0.95 * math.cos(t), y + r * 0.3 * math.sin(t)
            p.path(star(u, v, 15, (4, 5, 6)[k % 3], 0.4), ('#2c4f9c', WINE)[k % 2])
    for w, c in ((46, dk(BRASS, 0.5)), (38, BRASS)):
        p.line(oval(x, y, r, r), c, w)
    p.line(oval(x - 4, y - 5, r, r), '#ffedb8', 8, 0.85)
    p.line(oval(x, y, r - 6, r - 6), dk(BRASS, 0.6), 13, 0.7, 'stroke-dasharray="3 11.3"')
    ring(p, r * 1.12, r * 0.2, 0, 54, 'front')
    for side in (-1, 1):
        stud(p, x + side * r * 1.12, y, 26, BRASS)
        foot_ = f'M{x+side*r*.98:.0f} {y+60}C{x+side*r*.86:.0f} {y+r*.9:.0f} {x+side*60} {y+r+30} {x+side*64} {y+r+130}C{x+side*70} {foot-90} {x+side*220} {foot-90} {x+side*250} {foot}'
        p.line(foot_, '#1c1430', 34, 0.4, 'transform="translate(10,10)" filter="url(#b4)"')
        p.line(foot_, dk(BRASS, 0.55), 36)
        p.line(foot_, BRASS, 27)
        p.line(foot_, '#ffedb8', 7, 0.8, 'transform="translate(-5,-5)"')
        stud(p, x + side * 252, foot - 4, 26, BRASS)
    knot = oval(x, y + r + 96, 92, 40)
    p.shadow(knot, 4, 0.5, 4, 10)
    p.path(knot, p.lin((0, '#ffedb8'), (0.5, BRASS), (1, dk(BRASS, 0.55))))
    for k in (-1, 0, 1):
        stud(p, x + k * 52, y + r + 100 - abs(k) * 6, 14, '#3f9ac4' if k else WINE)


CLOCK = dict(angle=37, w=176, h=262)


def clock(p):
    """stands under the stairs: a disc of stars with a door in its foot"""
    x, y = at(CLOCK['angle'], GROUND, 0.94)
    w, h = CLOCK['w'], CLOCK['h']
    case = f'M{x-w/2:.0f} {y:.0f}V{y-h*.62:.0f}Q{x-w/2:.0f} {y-h:.0f} {x:.0f} {y-h-24:.0f}Q{x+w/2:.0f} {y-h:.0f} {x+w/2:.0f} {y-h*.62:.0f}V{y:.0f}Z'
    p.shadow(case, 10, 0.6, 14, 8)
    wood(p, case, '#7a4034', 'V')
    p.line(case, BRASS, 7)
    v = y - h * 0.66
    k = h / 330
    p.path(oval(x, v, 100, 100), p.rad((0, '#a8d8ff/.5'), (1, '#a8d8ff/0')))
    for r_, c in ((84 * k, BRASS), (74 * k, '#1f3a7c'), (50 * k, '#2f5fa8')):
        p.path(oval(x, v, r_, r_), p.rad((0, lt(c, 0.4)), (0.6, c), (1, dk(c, 0.4)), at=(0.36, 0.3, 0.8)))
    for n in range(12):
        a = n * math.pi / 6
        p.path(star(x + 62 * k * math.sin(a), v - 62 * k * math.cos(a), 8, 4, 0.35), '#fff3c0')
    p.path(star(x, v, 30 * k, 8, 0.4), '#ffdf8a')
    door = box(x - 54, y - h * 0.32, 108, h * 0.26, 10)
    p.path(door, dk('#7a4034', 0.35))
    p.line(door, BRASS, 5)
    stud(p, x + 34, y - h * 0.19, 8)


def sheet(p, x, y, w, h, turn, motif, lies=True, c=PAPER):
    """a chart that the wind has taken; what lies on the floor is seen from the side"""
    r = p.r
    with p.group(tf=f'translate({x},{y})' + (' scale(1,.52)' if lies else '') + f' rotate({turn})'):
        on = lambda u, v: f'{w * u:.0f} {h * v:.0f}'
        d = f'M{on(-0.5, -0.5)}Q{on(-0.1, -0.45)} {on(0.5, -0.5)}Q{on(0.46, 0.1)} {on(0.48, 0.34)}Q{on(0.42, 0.48)} {on(0.3, 0.5)}Q{on(-0.1, 0.45)} {on(-0.5, 0.5)}Q{on(-0.46, 0)} {on(-0.5, -0.5)}Z'
        p.shadow(d, 4 if lies else 10, 0.5, 5, 9 if lies else 30, '#140c24')
        p.path(d, p.lin((0, lt(c, 0.3)), (1, dk(c, 0.16)), to=(1, 1)))
        with p.group(clip=d):
            ink = '#2c4f8c'
            if motif == 'stars':
                spots = [(r.uniform(-0.38, 0.38) * w, r.uniform(-0.36, 0.3) * h) for _ in range(7)]
                p.line(poly(sorted(spots), False), ink, 4, 0.7)
                for a, b in spots:
                    p.path(star(a, b, 15, 4, 0.3), WINE)
            elif motif == 'wheel':
                for q in (0.4, 0.3, 0.12):
                    p.line(oval(0, 0, h * q, h * q), ink, 4, 0.7)
                for k in range(12):
                    a = k * math.pi / 6
                    p.line(f'M{math.cos(a)*h*.12:.0f} {math.sin(a)*h*.12:.0f}L{math.cos(a)*h*.4:.0f} {math.sin(a)*h*.4:.0f}', ink, 3, 0.5)
                p.path(oval(0, 0, h * 0.06, h * 0.06), '#e2a63c')
            else:
                for k in range(6):
                    p.line(f'M{-w*.38:.0f} {-h*.34+k*h*.13:.0f}h{w*r.uniform(.4,.74):.0f}', '#5a4a5c', 5, 0.55)
            p.path(poly(((w * 0.3, h / 2), (w / 2, h * 0.3), (w * 0.28, h * 0.28))), dk(c, 0.2))
        p.texture(d, 'plaster', 0.16)


DESK = dict(x=170, y=1490, w=760, foot=1690)


def cap(p, c=LAPIS):
    """pointed and soft, with stars: the stargazer's"""
    with p.group():
        d = 'M-236 -60C-250 -260 -120 -400 60 -470C200 -540 330 -500 420 -380C330 -400 290 -360 280 -260C270 -180 262 -120 240 -60Q0 -150 -236 -60Z'
        form(p, d, c, 260)
        for x, y, r_ in ((-110, -190, 44), (40, -260, 52), (170, -200, 40), (70, -390, 38), (210, -420, 34)):
            p.path(star(x, y, r_, 5, 0.42, 0.2), '#ffe08a')
        form(p, 'M-262 -50Q0 -170 262 -50Q276 -10 250 20Q0 -90 -250 20Q-276 -10 -262 -50Z', BRASS, 60)


def sleeper():
    """his head has sunk onto his arms"""
    p = Pic((240, 1180, 900, 1600), 316)
    robe = '#4a7f94'
    back_ = 'M292 1512C300 1440 340 1320 450 1262C560 1230 680 1260 740 1340C800 1420 826 1460 832 1512Z'
    form(p, back_, robe, 260)
    for k in range(4):
        p.path(ribbon([(420 + k * 80, 1300, 4), (400 + k * 96, 1400, 20), (390 + k * 110, 1530, 28)]), dk(robe, 0.6), 'opacity=".35" filter="url(#b4)"')
    with p.group(tf='translate(580,1386) rotate(-64) scale(.285)'):
        head.face(p, '#b9805a', '#5a4a48', mood='asleep', lashes=0.2, brows=24, extra=head.beard('#6a5a58'), nose=1.4)
        cap(p)
    for x0, x1, c in ((800, 560, robe), (326, 570, lt(robe, 0.1))):
        form(p, sleeve([(x0, 1466, 56), ((x0 * 2 + x1) / 3, 1474, 74), (x1, 1478, 58)]), c, 80)
    p.line('M556 1452v52', BRASS, 12)
    form(p, oval(606, 1480, 38, 23), '#b9805a', 40)
    return p


def desk(p, part):
    """low, with a carpet over it; he sits behind it on the floor"""
    x, y, w, foot = DESK.values()
    if part == 'back':
        p.path(oval(x + w / 2 + 20, foot - 10, w * 0.6, 60), '#140c24', 'opacity=".6" filter="url(#b10)"')
        top = poly(((x + 50, y - 56), (x + w - 50, y - 56), (x + w + 10, y + 24), (x - 10, y + 24)))
        p.path(top, p.lin((0, '#7a4434'), (1, '#b9744c')))
        p.texture(top, 'grainH', 0.6)
        runner = poly(((x + 196, y - 56), (x + w - 216, y - 56), (x + w - 190, y + 24), (x + 166, y + 24)))
        cloth(p, runner, WINE, 10)
        return
    front = box(x - 6, y + 20, w + 12, 60, 5)
    for u in (x + 10, x + w - 66):
        leg = f'M{u} {y+60}h56Q{u+50} {y+130} {u+60} {foot}h-64Q{u+6} {y+130} {u} {y+60}Z'
        p.shadow(leg, 4, 0.5, 8, 4)
        wood(p, leg, '#7a4434', 'V')
    p.shadow(front, 10, 0.5, 6, 16)
    wood(p, front, '#8f5440')
    for k in range(13):
        u = x + 32 + k * (w - 64) / 12
        p.path(poly(((u - 20, y + 50), (u, y + 32), (u + 20, y + 50), (u, y + 68))), (BRASS, TILE)[k % 2])
    carpet = f'M{x+166} {y+20}H{x+w-190}L{x+w-190} {y+26}L{x+w-200} {foot-42}Q{x+w/2} {foot-20} {x+176} {foot-40}L{x+166} {y+26}Z'
    p.shadow(carpet, 10, 0.5, 8, 12)
    cloth(p, carpet, WINE, 30)
    with p.group(clip=carpet):
        a, b = x + 166, x + w - 190
        for v, c, q in ((foot - 62, BRASS, 12), (foot - 84, LAPIS, 18), (y + 34, BRASS, 8)):
            p.line(f'M{a} {v}Q{(a+b)/2} {v+18} {b} {v}', c, q)
        for k in range(5):
            u = a + 40 + k * (b - a - 80) / 4
            p.path(star(u, y + 92, 26, 8, 0.5), '#f2cf80')
            p.path(oval(u, y + 92, 9, 9), LAPIS)
    for k in range(18):
        u = x + 180 + k * (w - 376) / 17
        p.line(f'M{u:.0f} {foot-36}l{p.r.uniform(-4,4):.0f} 24', '#f2cf80', 5)


def divan(p, part):
    """nobody has slept in it"""
    x, y, foot = 2050, 1560, 1760
    if part == 'back':
        p.path(oval(x + 380, foot - 4, 420, 50), '#140c24', 'opacity=".6" filter="url(#b10)"')
        rest = f'M{x+60} {y}V{y-150}Q{x+80} {y-210} {x+170} {y-204}Q{x+420} {y-250} {W+40} {y-230}V{y}Z'
        p.shadow(rest, 10, 0.5, 8, 8)
        wood(p, rest, '#7a4434')
        inner = f'M{x+96} {y}V{y-130}Q{x+120} {y-176} {x+190} {y-170}Q{x+440} {y-212} {W+40} {y-194}V{y}Z'
        cloth(p, inner, '#35679a', 40)
        with p.group(clip=inner):
            for k in range(9):
                for row in range(3):
                    p.path(star(x + 150 + k * 84 + row % 2 * 42, y - 150 + row * 56, 13, 4, 0.35), '#f2cf80', 'opacity=".8"')
        seat = poly(((x + 60, y - 50), (W + 40, y - 50), (W + 40, y + 30), (x - 10, y + 30)))
        cloth(p, seat, '#5a8fb0', 30)
        return
    front = f'M{x-14} {y+14}H{W+40}V{foot-40}H{x-4}Z'
    p.shadow(front, 10, 0.5, 4, 20)
    wood(p, front, '#8f5440')
    for k in range(7):
        d = f'M{x+30+k*104} {foot-50}V{y+84}Q{x+34+k*104} {y+50} {x+74+k*104} {y+42}Q{x+114+k*104} {y+50} {x+118+k*104} {y+84}V{foot-50}Z'
        p.path(d, '#3c2030')
        p.line(d, BRASS, 4)
    for u in (x + 6, x + 420):
        wood(p, box(u, foot - 50, 44, 52, 8), '#7a4434', 'V')
    blanket = f'M{x+430} {y-46}Q{x+540} {y-70} {W+40} {y-50}V{foot-60}Q{x+620} {foot-90} {x+560} {foot-30}Q{x+500} {foot-70} {x+440} {foot-16}Q{x+410} {y+60} {x+430} {y-46}Z'
    p.shadow(blanket, 10, 0.5, -4, 14)
    cloth(p, blanket, '#d98a4c', 40)
    with p.group(clip=blanket):
        for k in range(4):
            p.line(f'M{x+400} {y+10+k*44}Q{x+560} {y-14+k*44} {W+60} {y+6+k*44}', (WINE, '#f6e6c0')[k % 2], 13, 0.85)
    for u, v, w, h, turn, c in ((x + 150, y - 14, 190, 120, -12, WINE), (x + 300, y + 2, 170, 110, 9, BRASS)):
        with p.group(tf=f'translate({u},{v}) rotate({turn})'):
            d = f'M{-w/2} 0Q{-w*.42:.0f} {-h/2} {-w/2} {-h}Q0 {-h*.86:.0f} {w/2} {-h}Q{w*.42:.0f} {-h/2} {w/2} 0Q0 {-h*.12:.0f} {-w/2} 0Z'
            p.shadow(d, 10, 0.5, 8, 10)
            cloth(p, d, c, 34)
            p.path(star(0, -h / 2, 30, 8, 0.5), lt(c, 0.6), 'opacity=".8"')
            for a, b in ((-w / 2, 0), (w / 2, 0), (-w / 2, -h), (w / 2, -h)):
                p.line(f'M{a:.0f} {b:.0f}l{a*.12:.0f} {14 if b==0 else -14}', '#f2cf80', 9)


def curtain(p, angle, h, to, c):
    """the wind blows it into the room"""
    low = stair_height(angle) + 0.1
    x, y = at(angle + (-8 if to > 0 else 8), low + h * 0.98)
    foot = at(angle, low)[1]
    drop = foot - y
    at_ = lambda u, v: f'{x + to * u:.0f} {y + drop * v:.0f}'
    d = f'M{at_(0, 0)}Q{at_(0.4, 0.1)} {at_(0.62, 0.05)}Q{at_(0.5, 0.5)} {at_(1.2, 0.82)}Q{at_(0.9, 1.06)} {at_(0.55, 0.94)}Q{at_(0.3, 1.1)} {at_(0.06, 0.96)}Q{at_(0.1, 0.5)} {at_(0, 0)}Z'
    p.shadow(d, 10, 0.4, 12, 10)
    cloth(p, d, c, 24)
    for k in range(4):
        q = 0.14 + 0.2 * k
        fold_ = ribbon([(x + to * q * 0.6, y + drop * 0.08, 3), (x + to * q * 0.8, y + drop * 0.5, 16), (x + to * q * 1.4, y + drop * 0.92, 20)])
        p.path(fold_, dk(c, 0.6), 'opacity=".32" filter="url(#b4)"')


def thief():
    """the goat has the map of the moon between its teeth"""
    p = Pic((1560, 1330, 2140, 1880), 317)
    p.path(oval(1736, 1800, 170, 26), '#140c24', 'opacity=".6" filter="url(#b10)"')
    moon = 'M1950 1560C2010 1540 2070 1560 2092 1620C2118 1690 2090 1780 2010 1800C1930 1812 1880 1760 1886 1690C1900 1690 1916 1676 1910 1656C1930 1654 1944 1640 1936 1616C1956 1610 1960 1580 1950 1560Z'
    p.shadow(moon, 10, 0.5, 10, 14)
    p.path(moon, p.rad((0, '#fffbe8'), (0.7, '#f0e2bc'), (1, '#c9b48c'), at=(0.4, 0.3, 0.8)))
    with p.group(clip=moon):
        for x, y, r in ((2030, 1640, 34), (1970, 1720, 26), (2050, 1730, 20), (1990, 1610, 15), (2010, 1780, 24), (2074, 1680, 12)):
            p.path(oval(x, y, r, r * 0.9), '#c9b890')
            p.line(oval(x + 2, y + 3, r, r * 0.9), '#fffbe8', 4, 0.8)
        for k in range(-2, 3):  # it is a map, after all
            p.line(f'M{1990+k*48-20} 1540Q{1990+k*66} 1680 {1990+k*48-20} 1820', '#5a7ab0', 3, 0.45)
            p.line(f'M1860 {1680+k*46}Q1990 {1694+k*54} 2110 {1680+k*46}', '#5a7ab0', 3, 0.45)
    goat(p, 1730, 1800, 0.78, 'tug')
    return p


def back():
    p = Pic(seed=311)
    sky(p)
    wall(p)
    for angle, h in WINDOWS:
        window(p, angle, h)
    floor(p)
    clock(p)
    stairs(p)
    for angle, h, *_ in LAMPS:
        lantern(p, angle, h, 0.8 if abs(angle) > 40 else 0.6)
    sphere(p, 'back')
    return p


def mid():
    p = Pic(seed=312)
    railing(p)
    airing(p)
    curtain(p, -43, 0.36, 210, '#c9a0a0')
    curtain(p, 42, 0.34, -180, '#c9a0a0')
    sphere(p, 'front')
    desk(p, 'back')
    divan(p, 'back')
    return p


def near():
    p = Pic(seed=313)
    desk(p, 'front')
    divan(p, 'front')
    for x, y, w, h, turn, motif in (
        (1010, 1700, 300, 240, 14, 'wheel'), (1250, 1880, 320, 230, -18, 'stars'), (1560, 1950, 300, 220, 10, 'text'), (420, 1860, 320, 240, -10, 'stars'),
        (2240, 1880, 300, 240, 20, 'wheel'),
    ):  # fmt: skip
        sheet(p, x, y, w, h, turn, motif)
    for x, y, w, h, turn, motif in ((300, 1474, 180, 150, 12, 'text'), (880, 1462, 210, 170, -16, 'stars'), (2600, 1560, 190, 150, 10, 'wheel'), (2572, 978, 170, 130, -8, 'text')):
        sheet(p, x, y, w, h, turn, motif)
    for x, y, w, h, turn, motif in ((166, 614, 150, 124, -16, 'text'), (2576, 690, 140, 120, 20, 'stars'), (1010, 620, 190, 150, -24, 'stars'), (1740, 380, 150, 120, 30, 'wheel'), (860, 960, 150, 120, 18, 'text')):
        sheet(p, x, y, w, h, turn, motif, False)
    return p


def books(p, x, y, sizes):
    """a heap of heavy ones; x: middle, y: foot"""
    for w, h, c in sizes:
        x += p.r.uniform(-14, 14)
        d = box(x - w / 2, y - h, w, h, 9)
        p.shadow(d, 10, 0.5, 12, 8)
        p.path(box(x - w / 2 + 14, y - h + 9, w - 10, h - 18), p.lin((0, '#fff3d6'), (1, '#c9a878')))
        for k in range(4):
            p.line(f'M{x-w/2+20:.0f} {y-h+16+k*(h-32)/3:.0f}h{w-34:.0f}', '#a8835a', 2, 0.5)
        for v in (y - h, y - 12):
            p.path(box(x - w / 2, v, w, 12, 4), p.lin((0, lt(c, 0.3)), (1, dk(c, 0.2))))
        spine = f'M{x-w/2+26:.0f} {y-h}H{x-w/2+8:.0f}Q{x-w/2-16:.0f} {y-h/2} {x-w/2+8:.0f} {y}H{x-w/2+26:.0f}Q{x-w/2+8:.0f} {y-h/2} {x-w/2+26:.0f} {y-h}Z'
        p.path(spine, p.lin((0, lt(c, 0.3)), (0.5, c), (1, dk(c, 0.4))))
        y -= h


def palm_pot(p, x, y):
    """a glazed pot with broad leaves, in the corner"""
    for a, n in ((-70, 330), (-48, 420), (-26, 470), (-6, 500), (14, 460), (36, 400), (58, 320)):
        big_leaf(p, x + a * 0.6, y - 150, n * 0.7, a, mix('#1f4f50', '#3f7a62', p.r.random()), 0.15)
    d = f'M{x-120} {y-190}H{x+120}Q{x+170} {y-90} {x+90} {y}H{x-90}Q{x-170} {y-90} {x-120} {y-190}Z'
    p.shadow(d, 10, 0.5, -6, 8)
    p.path(d, p.lin((0, '#1f4a7c'), (0.26, '#7ab0e0'), (0.55, '#2c5f9c'), (1, '#142c54'), to=(1, 0.1)))
    for k in range(-2, 3):
        p.path(star(x + k * 56, y - 100, 24, 8, 0.5), '#f2cf80')
    p.path(box(x - 134, y - 206, 268, 34, 12), p.lin((0, '#a8d0f0'), (1, '#2c5f9c')))


def front():
    p = Pic(seed=314)
    for x, y, w, h, turn, motif in FALLEN:
        sheet(p, x, y, w, h, turn, motif)
    books(p, 190, 2060, ((420, 74, WINE), (380, 62, '#3f7a6c'), (340, 70, LAPIS)))
    palm_pot(p, 2660, 2110)
    return p


def light():
    p = Pic(seed=1)
    for x, y, r, o in ((560, 1240, 800, 0.26), (2250, 1180, 800, 0.24), (1366, 1500, 600, 0.1)):
        p.path(oval(x, y, r, r * 0.8), p.rad((0, f'#ffb860/{o}'), (0.4, f'#ff9a48/{o*.4:.2f}'), (1, '#ff9a48/0')))
    p.path(box(0, 0, W, 900), p.lin((0, '#9ac0ff/.12'), (1, '#9ac0ff/0')))
    return p


FAR_ITEMS = """
weathervane 590 350 190 0 ridge
gecko 110 640 160 -30 wall
moth 2510 720 120 16 wall
spyglass 672 1200 110 0 on
scops-owl 2062 926 170 0 on
sundial 2150 1040 110 0 on
orrery 2560 992 180 0 on
hourglass-done 2414 1004 150 0 on
sextant 800 1326 150 0 on
"""
MID_ITEMS = """
inkwell 262 1478 160 0 on
star-globe 850 1474 200 0 on
glass-prism 2530 1562 170 0 on
"""
NEAR_ITEMS = """
astrolabe 1020 1700 180 0 on
chart-chest 396 1960 270 0 on
rolled-chart 1400 1640 110 0 flat
rolled-chart 2380 1820 120 30 flat
rolled-chart 740 1850 120 -50 flat
dividers 1290 1890 140 60 flat
curled-slippers 2130 1900 120 0 on
wax-seal 960 1980 140 0 on
magnifying-glass-tilted-left 1620 1950 120 0 flat
"""
FALLEN = (
    (1080, 1690, 210, 190, 24, 'text'), (2150, 1904, 240, 190, -12, 'stars'), (1030, 1996, 210, 170, 14, 'wheel'), (2460, 1830, 220, 170, 20, 'text'),
    (710, 1880, 200, 160, 30, 'text'), (1712, 1962, 190, 160, -20, 'text'), (1380, 1912, 180, 150, 12, 'text'), (1480, 1634, 180, 140, -14, 'stars'),
)  # fmt: skip
FOR_COINS = """
20 1640  1000 1420  1900 1400  2100 1480  2120 1720  2500 1740  2700 2030  20 2030
"""
LAYERS = [(back, FAR_ITEMS, FOR_COINS), (mid, ''), (sleeper, MID_ITEMS), (near, ''), (thief, NEAR_ITEMS), (front, '')]


def bake(folder):
    bake_scene(folder, 'observatory', LAYERS, light, night=True)
