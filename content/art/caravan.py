"""A caravan rests in the dunes by night; a star falls, and nobody looks at the feast. Pictures from back to front."""
from contextlib import contextmanager

from baking.paint import *
from baking.stage import bake_scene

from desert_life import camel, goat, person
from dunes import drift, dune, ripples
from figures.brush import form, limb as sleeve, ribbon
from things.materials import star

NIGHT, MOONLIT = '#10183c', '#a9b8e0'
RUBY, GOLD, TEAL, CREAM, PLUM = '#b8324a', '#e0a840', '#2c7f8c', '#f2e2c0', '#6a3470'
CAMELS = [  # where they lie, how large, their carpets
    (380, 1490, 1.0, RUBY), (1034, 1290, 0.74, TEAL), (1496, 1150, 0.55, '#d98a34'), (1836, 1052, 0.42, PLUM), (2098, 984, 0.32, RUBY), (2300, 934, 0.24, TEAL),
    (2450, 900, 0.18, '#d98a34'), (2562, 874, 0.13, RUBY),
]  # fmt: skip
LAMPS = [(842, 1420, 1.0), (1376, 1242, 0.74), (1742, 1116, 0.56), (2026, 1028, 0.42), (2244, 968, 0.32), (2404, 924, 0.24), (2528, 892, 0.18), (2620, 868, 0.13)]
FRONT_LAMPS = [(1290, 1800, 1.2), (2660, 1700, 1.15)]
STAR = (1790, 372), (860, 60)  # where it is, and where its tail begins


@contextmanager
def by_night(p, r=0.62, g=0.62, b=0.86):
    """takes the daylight out of what is painted inside"""
    values = f'{r} 0 0 0 0 0 {g} 0 0 0 0 0 {b} 0 0 0 0 0 1 0'
    effect = p._define(f'<filter id="%s" x="-5%%" y="-5%%" width="110%%" height="110%%" color-interpolation-filters="sRGB"><feColorMatrix values="{values}"/></filter>')
    p.add(f'<g filter="{effect}">')
    yield
    p.add('</g>')


def sky(p):
    r = p.r
    p.path(box(0, 0, W, 1000), p.lin((0, '#060a24'), (0.3, '#101c50'), (0.62, '#2c3c82'), (0.84, '#6a6aa4'), (1, '#b08a9c')))
    way = lambda t: (-100 + 2900 * t, 640 - 780 * t + 90 * math.sin(t * 5))
    for k in range(90):  # the milky way: light, and dark clouds in it
        t = r.random()
        x, y = way(t)
        y += r.gauss(0, 60)
        s = r.uniform(60, 190)
        with p.group(tf=f'translate({x:.0f},{y:.0f}) rotate(-15)'):
            p.path(oval(0, 0, s * 1.7, s * 0.5), r.choice(('#a8b8ff', '#d8c8ff', '#ffd8d0', '#8aa0f0')), 'opacity=".11" filter="url(#b24)"')
    for k in range(26):
        x, y = way(r.random())
        with p.group(tf=f'translate({x:.0f},{y+r.gauss(10,26):.0f}) rotate({-15+r.uniform(-14,14):.0f})'):
            p.path(oval(0, 0, r.uniform(60, 170), r.uniform(8, 24)), '#0c1440', 'opacity=".3" filter="url(#b10)"')
    for k in range(1500):
        if k % 2:
            x, y = way(r.random())
            x, y, s = x + r.gauss(0, 60), y + r.gauss(0, 74), r.uniform(0.8, 2.4)
        else:
            x, y, s = r.uniform(0, W), 860 * r.random() ** 1.2, r.uniform(0.9, 3)
        if 0 < y < 860:
            p.path(oval(x, y, s, s), r.choice(('#ffffff', '#fff0d0', '#cfe0ff')), f'opacity="{r.uniform(.35, 1):.2f}"')
    for _ in range(26):
        x, y, s = r.uniform(20, W), r.uniform(20, 640), r.uniform(8, 17)
        p.path(oval(x, y, s * 2.4, s * 2.4), p.rad((0, '#cfe0ff/.55'), (1, '#cfe0ff/0')))
        p.path(star(x, y, s, 4, 0.2), '#ffffff')


def falling_star(p):
    (x, y), (u, v) = STAR
    a = math.atan2(y - v, x - u)
    nx, ny = -math.sin(a), math.cos(a)
    for w, o, blur_ in ((130, 0.4, 24), (64, 0.7, 10), (28, 1, 4)):
        d = poly(((u, v), (x + nx * w / 2, y + ny * w / 2), (x - nx * w / 2, y - ny * w / 2)))
        p.path(d, p.lin((0, '#a8c8ff/0'), (0.5, f'#cfe0ff/{o*.5:.2f}'), (1, f'#fffbe8/{o}'), to=(1, 1)), f'filter="url(#b{blur_})"')
    p.path(oval(x, y, 190, 190), p.rad((0, '#ffffff'), (0.12, '#fff6cc/.9'), (0.4, '#ffe0a0/.3'), (1, '#ffd890/0')))
    p.path(oval(x, y, 30, 24), '#ffffff', 'filter="url(#b4)"')
    p.path(oval(x, y, 17, 17), '#ffffff')
    for _ in range(70):  # sparks that stay behind
        t = p.r.random() ** 1.6
        q, s = p.r.gauss(0, 22 * (1 - t)), p.r.uniform(2, 7) * (1 - t * 0.6)
        p.path(star(x + (u - x) * t * 0.8 + nx * q, y + (v - y) * t * 0.8 + ny * q, s * 1.8, 4, 0.2), '#fff3c8', 'opacity=".9"')


def sand_at(y):
    """the colour of the ground at a height"""
    return ramp(('#5c66a0', '#46508a', '#3a447c', '#303a70', '#262e62'), (y - 930) / 1100)


def land(p):
    shade = '#262e64'
    far = [(-20, 760), (300, 690), (620, 760), (1000, 720), (1500, 800), (2000, 740), (2752, 780)]
    lee = [(300, 692), (470, 740), (640, 830), (380, 800)], [(1010, 722), (1230, 780), (1480, 860), (1120, 820)]
    dune(p, far, 1100, '#5a64a0', lee, shade, '#8a80a8')
    near = [(-20, 880), (360, 850), (800, 870), (1300, 800), (1760, 850), (2200, 800), (2500, 690), (2752, 640)]
    lee = [(2500, 692), (2752, 700), (2752, 960), (2600, 900), (2520, 800)], [(1300, 802), (1540, 850), (1800, 930), (1400, 900)]
    dune(p, near, 1200, '#48548e', lee, shade, '#6a6c9c')
    for pts in (near[4:], near[:4]):
        p.line(smooth(pts), MOONLIT, 4, 0.7, 'filter="url(#b2)"')
    d = smooth([(-20, 1010), (500, 940), (1100, 930), (1700, 900), (2300, 850), (2752, 842)]) + f'L{W+20} {H+20}L-20 {H+20}Z'
    p.path(d, p.lin((0, '#5c66a0'), (0.2, '#444e88'), (0.6, '#303a72'), (1, '#1e2654')))
    p.texture(d, 'rough', 0.2)
    ripples(p, d, 960, H, 120, 1.1, (MOONLIT, '#0c1234'), 0.17)
    for x, y, w, h, lean in ((1500, 1330, 1100, 70, 0.1), (340, 1600, 1100, 90, 0.12), (2300, 1190, 900, 60, -0.1), (1250, 1560, 900, 80, 0.1), (2000, 1960, 1200, 110, -0.1), (500, 1960, 1100, 110, 0.1)):
        drift(p, x, y, w, h, sand_at(y), lean, 0.3, '#141a48')
    for x, y, s in [*LAMPS, *FRONT_LAMPS]:
        p.path(oval(x, y + 20 * s, 560 * s, 170 * s), p.rad((0, '#ffcf80/.85'), (0.3, '#f0a050/.5'), (0.7, '#c97a50/.16'), (1, '#c97a50/0')))


def lamp(p, x, y, s):
    """hangs from a crook in the sand"""
    top = y - 330 * s
    p.path(oval(x + 12 * s, y + 2, 40 * s, 9 * s), '#0c1234', 'opacity=".6" filter="url(#b4)"')
    d = f'M{x:.1f} {y:.1f}L{x:.1f} {top+30*s:.1f}Q{x:.1f} {top-30*s:.1f} {x+44*s:.1f} {top-20*s:.1f}Q{x+62*s:.1f} {top-10*s:.1f} {x+56*s:.1f} {top+12*s:.1f}'
    p.line(d, '#3c2430', 11 * s)
    p.line(d, '#c9905c', 4 * s, 0.8)
    u, v = x + 56 * s, top + 70 * s
    p.path(oval(u, v, 230 * s, 230 * s), p.rad((0, '#fff3c0/.95'), (0.2, '#ffd070/.5'), (0.5, '#ffb050/.16'), (1, '#ffb050/0')))
    body = f'M{u:.1f} {v-58*s:.1f}L{u+34*s:.1f} {v-34*s:.1f}L{u+40*s:.1f} {v+26*s:.1f}L{u+24*s:.1f} {v+48*s:.1f}H{u-24*s:.1f}L{u-40*s:.1f} {v+26*s:.1f}L{u-34*s:.1f} {v-34*s:.1f}Z'
    p.path(body, p.rad((0, '#ffffff'), (0.4, '#ffe08a'), (1, '#e08a34')))
    if s > 0.3:
        for a in (-12, 12):
            p.line(f'M{u+a*s:.1f} {v-46*s:.1f}L{u+a*1.3*s:.1f} {v+46*s:.1f}', '#7a4420', 4 * s)
        p.path(poly(((u, v - 84 * s), (u + 40 * s, v - 32 * s), (u - 40 * s, v - 32 * s))), p.lin((0, '#ffe9a8'), (1, '#a86a28')))
        p.path(box(u - 32 * s, v + 38 * s, 64 * s, 14 * s, 4 * s), '#a86a28')


def rug(p, corners, c, rim, motif=GOLD, n=6):
    """between four corners: top left, top right, bottom right, bottom left"""
    a, b, d_, e = corners
    at = lambda u, v: tuple((a[i] * (1 - u) + b[i] * u) * (1 - v) + (e[i] * (1 - u) + d_[i] * u) * v for i in (0, 1))
    area = lambda u0, v0, u1, v1: poly((at(u0, v0), at(u1, v0), at(u1, v1), at(u0, v1)))
    edge = [at(k / 10, 0) for k in range(10)] + [at(1, k / 5) for k in range(5)] + [at(1 - k / 10, 1) for k in range(10)] + [at(0, 1 - k / 5) for k in range(5)]
    d = smooth([(x + p.r.uniform(-5, 5), y + p.r.uniform(-4, 4)) for x, y in edge], True)
    for k in range(30):
        for u, s in ((0, -1), (1, 1)):
            x, y = at(u, k / 29)
            p.line(f'M{x:.0f} {y:.0f}l{s*24} {p.r.uniform(-3,5):.0f}', CREAM, 5, 0.9)
    p.shadow(d, 10, 0.6, 6, 12, NIGHT)
    p.path(d, rim)
    with p.group(clip=d):
        p.path(area(0.03, 0.06, 0.97, 0.94), motif)
        p.path(area(0.045, 0.09, 0.955, 0.91), rim)
        for k in range(n * 3):
            for v in (0.14, 0.86):
                u = 0.07 + 0.86 * k / (n * 3 - 1)
                p.path(poly((at(u - 0.014, v), at(u, v - 0.04), at(u + 0.014, v), at(u, v + 0.04))), CREAM)
        p.path(area(0.09, 0.2, 0.91, 0.8), motif)
        p.path(area(0.1, 0.22, 0.9, 0.78), c)
        for k in range(n):
            u = 0.16 + 0.68 * k / (n - 1)
            for q, tone in ((1, motif), (0.66, rim), (0.3, CREAM)):
                p.path(poly([at(u + 0.05 * q * math.sin(j * math.pi / 4) * (1, 0.62)[j % 2], 0.5 + 0.2 * q * math.cos(j * math.pi / 4) * (1, 0.62)[j % 2]) for j in range(8)]), tone)
            for v in (0.3, 0.7):
                if k < n - 1:
                    p.path(poly([at(u + 0.068 + 0.02 * math.sin(j * math.pi / 2), v + 0.05 * math.cos(j * math.pi / 2)) for j in range(4)]), motif)
    p.texture(d, 'cloth', 0.4)
    p.path(d, p.lin((0, '#141a48/.5'), (0.5, '#141a48/.28'), (1, '#141a48/.44')))


def resting(x, y, s, c, rider=False):
    """a kneeling camel, on a picture as small as itself; the goat has climbed onto the first one"""
    p = Pic(tuple(int(v) for v in (x - 240 * s, y - (560 if rider else 390) * s, x + 450 * s, y + 30 * s)), 410)
    p.path(oval(x + 30 * s, y - 4 * s, 240 * s, 22 * s), NIGHT, 'opacity=".6" filter="url(#b4)"')
    with by_night(p, 0.7, 0.6, 0.78):
        camel(p, x, y, s, 'kneel', cloth=c, mood='glad')
    if rider:
        with by_night(p, 0.84, 0.78, 0.92):
            goat(p, x - 8, y - 306 * s, 0.5 * s)
    return p


def far_camels():
    """they grow smaller, up to where the next dune hides them"""
    p = Pic((1180, 780, 2700, 1190), 411)
    for (x, y, s, c), lamp_ in zip(CAMELS[:1:-1], LAMPS[:1:-1]):
        with by_night(p, 0.7, 0.64, 0.82):
            camel(p, x, y, s, 'kneel', cloth=c, mood='glad')
        lamp(p, *lamp_)
    return p


TENT = dict(x=2160, y=1390, top=1010)


def tent(p, part):
    """low and wide, of woven strips; 'front' is the flap that hangs down, and what keeps the sand out"""
    x, y, top = TENT.values()
    roof = f'M{x-130} {y-150}Q{x+40} {top+130} {x+150} {top}Q{x+290} {top+90} {x+420} {top+20}Q{x+540} {top+96} {W+60} {top+60}V{y-130}Q{x+330} {y-240} {x-130} {y-150}Z'
    if part == 'back':
        inside = f'M{x-40} {y}V{y-180}Q{x+300} {y-270} {W+40} {y-180}V{y}Z'
        p.path(oval(x + 280, y, 420, 50), NIGHT, 'opacity=".7" filter="url(#b10)"')
        p.path(inside, p.rad((0, '#ffd890'), (0.35, '#d98a4c'), (0.75, '#7a3c40'), (1, '#3c2038'), at=(0.52, 0.5, 0.6)))
        with p.group(clip=inside):
            for k in range(9):
                c = (RUBY, '#7a3040', GOLD)[k % 3]
                p.path(box(x - 60 + k * 76, y - 300, 40, 240), c, 'opacity=".34"')
            p.path(box(x - 60, y - 46, 700, 60), p.lin((0, '#8a3c44'), (1, '#b8545a')))
            for k in range(12):
                p.path(star(x - 20 + k * 56, y - 20, 15, 8, 0.5), GOLD)
        for u in (x - 40, x + 250, x + 520):
            wood(p, box(u, y - 230, 14, 232, 4), '#6a4440', 'V')
        p.shadow(roof, 24, 0.6, 10, 40, NIGHT)
        p.path(roof, p.lin((0, '#5c4474'), (0.5, '#4a3460'), (1, '#2c2048')))
        with p.group(clip=roof):
            for k in range(11):
                a, b = x - 60 + k * 64, x - 170 + k * 82
                p.path(f'M{a} {top-40}L{a+20} {top-40}L{b+30} {y-100}H{b}Z', (RUBY, CREAM, TEAL, CREAM)[k % 4], 'opacity=".55"')
            for u in (x + 150, x + 420):
                p.path(f'M{u} {top-10}Q{u-70} {top+120} {u-150} {y-140}H{u-40}Z', NIGHT, 'opacity=".3" filter="url(#b10)"')
        p.texture(roof, 'cloth', 0.5)
        hem = f'M{x-130} {y-150}Q{x+330} {y-240} {W+60} {y-130}'
        p.line(hem, '#ffcf80', 7, 0.8)
        for k in range(24):
            t = k / 23
            u = (1 - t) ** 2 * (x - 130) + 2 * t * (1 - t) * (x + 330) + t * t * (W + 60)
            v = (1 - t) ** 2 * (y - 150) + 2 * t * (1 - t) * (y - 240) + t * t * (y - 130)
            p.line(f'M{u:.0f} {v+2:.0f}v24', (RUBY, GOLD, TEAL)[k % 3], 9)
        for a, b in (((x - 126, y - 150), (x - 270, y + 16)), ((x + 150, top), (x - 60, y - 200))):
            p.line(poly((a, b), False), '#c9a890', 4, 0.7)
        return
    flap = f'M{x+300} {y-206}Q{x+360} {y-212} {x+436} {y-202}Q{x+400} {y-110} {x+424} {y-20}Q{x+380} {y-50} {x+340} {y-12}Q{x+330} {y-120} {x+300} {y-206}Z'
    p.shadow(flap, 10, 0.6, 10, 10, NIGHT)
    cloth(p, flap, '#6a4070', 30)
    for k in range(3):
        p.line(f'M{x+318+k*36} {y-204}Q{x+346+k*24} {y-110} {x+350+k*26} {y-24}', (GOLD, RUBY, GOLD)[k], 8, 0.8)
    for u, w, c in ((x + 30, 190, RUBY), (x + 200, 170, TEAL), (x + 520, 200, GOLD)):
        bolster(p, u, y + 16, w, c)


def bolster(p, x, y, w, c):
    """a long cushion; x: middle, y: foot"""
    h = 62
    d = f'M{x-w/2} {y-h/2}Q{x-w/2} {y-h} {x-w/2+24} {y-h}H{x+w/2-24}Q{x+w/2} {y-h} {x+w/2} {y-h/2}Q{x+w/2} {y} {x+w/2-24} {y}H{x-w/2+24}Q{x-w/2} {y} {x-w/2} {y-h/2}Z'
    p.shadow(d, 10, 0.55, 6, 8, NIGHT)
    cloth(p, d, dk(c, 0.18), 26)
    for k in (-1, 1):
        p.line(f'M{x+k*(w/2-32)} {y-h+2}Q{x+k*(w/2-22)} {y-h/2} {x+k*(w/2-32)} {y-2}', CREAM, 7, 0.8)
        p.line(f'M{x+k*w/2} {y-h/2}l{k*20} 10', GOLD, 8)
    p.path(star(x, y - h / 2, 20, 8, 0.5), CREAM, 'opacity=".75"')


def cushion(p, x, y, w, turn, c):
    h = w * 0.62
    with p.group(tf=f'translate({x},{y}) rotate({turn})'):
        d = f'M{-w/2} 0Q{-w*.42:.0f} {-h/2:.0f} {-w/2} {-h:.0f}Q0 {-h*.88:.0f} {w/2} {-h:.0f}Q{w*.42:.0f} {-h/2:.0f} {w/2} 0Q0 {-h*.1:.0f} {-w/2} 0Z'
        p.shadow(d, 10, 0.6, 8, 12, NIGHT)
        cloth(p, d, dk(c, 0.14), w * 0.16)
        p.path(star(0, -h / 2, w * 0.17, 8, 0.5), CREAM, 'opacity=".75"')
        p.path(star(0, -h / 2, w * 0.09, 8, 0.5), c)
        for a in (-1, 1):
            for b in (0, -h):
                p.line(f'M{a*w/2:.0f} {b:.0f}l{a*16} {14 if b == 0 else -14}', GOLD, 9)


TRAY = dict(x=2070, y=1620, rx=290, ry=92)


def tray(p, part):
    """brass on low legs, set for many; 'front' is its rim, behind which things stand"""
    x, y, rx, ry = TRAY.values()
    if part == 'back':
        p.path(oval(x + 10, y + 74, rx * 0.95, 46), NIGHT, 'opacity=".7" filter="url(#b10)"')
        for u in (-0.6, 0, 0.6):
            wood(p, box(x + u * rx - 13, y + 30, 26, 66 + (u == 0) * 16, 5), '#7a4434', 'V')
        p.path(oval(x, y + 20, rx, ry), dk(GOLD, 0.6))
        p.path(oval(x, y, rx, ry), p.lin((0, '#8a6434'), (0.4, '#e0b060'), (1, '#b07a34'), to=(1, 0.4)))
        for q in (0.86, 0.6):
            p.line(oval(x, y, rx * q, ry * q), dk(GOLD, 0.45), 5, 0.7)
        for k in range(18):
            a = k * math.pi / 9
            p.path(oval(x + rx * 0.73 * math.cos(a), y + ry * 0.73 * math.sin(a), 13, 5), dk(GOLD, 0.4), 'opacity=".7"')
        return
    rim = f'M{x-rx} {y}A{rx} {ry} 0 0 0 {x+rx} {y}'
    with p.group(move=(0, -10)):
        p.line(rim, dk(GOLD, 0.6), 44, 1, 'style="stroke-linecap:butt"')
        p.line(rim, GOLD, 34, 1, 'style="stroke-linecap:butt"')
        p.line(rim, '#fff0b8', 7, 0.8, 'transform="translate(0,-11)"')
        p.line(rim, dk(GOLD, 0.5), 12, 0.7, 'stroke-dasharray="4 14" transform="translate(0,6)"')


def cup(p, x, y, turn, c):
    """a small one without a handle, tipped over, and what ran out of it"""
    side = 1 if turn > 0 else -1
    p.path(smooth([(x + side * 20, y - 6), (x + side * 70, y - 12), (x + side * 120, y + 2), (x + side * 84, y + 16), (x + side * 30, y + 10)], True), '#7a3c1c', 'opacity=".6"')
    with p.group(tf=f'translate({x},{y}) rotate({turn})'):
        d = 'M-24 -52H24Q26 -16 10 0H-10Q-26 -16 -24 -52Z'
        p.shadow(d, 4, 0.5, 4, 4, NIGHT)
        p.path(d, p.lin((0, dk(c, 0.2)), (0.3, lt(c, 0.6)), (1, dk(c, 0.4)), to=(1, 0)))
        p.path(oval(0, -52, 24, 8), dk(c, 0.5))
        p.line(oval(0, -52, 24, 8), CREAM, 3)


def ewer(p, x, y, s):
    """tall, with a thin spout"""
    with p.group(tf=f'translate({x},{y}) scale({s})'):
        p.line('M40 -150C110 -170 110 -60 44 -50', dk(GOLD, 0.4), 12)
        p.line('M-30 -60C-80 -80 -60 -150 -96 -176', dk(GOLD, 0.3), 15)
        p.line('M-32 -62C-80 -84 -62 -150 -98 -176', '#ffe9a8', 4, 0.8)
        d = 'M-18 -200H18L24 -140C60 -110 66 -50 30 -16L40 0H-40L-30 -16C-66 -50 -60 -110 -24 -140Z'
        p.shadow(d, 10, 0.5, 8, 6, NIGHT)
        p.path(d, p.lin((0, dk(GOLD, 0.4)), (0.28, '#fff0b8'), (0.55, GOLD), (1, dk(GOLD, 0.55)), to=(1, 0)))
        for v in (-140, -34):
            p.line(f'M-36 {v}Q0 {v+12} 36 {v}', TEAL, 8)
        p.path('M-22 -200Q0 -250 22 -200Z', p.lin((0, '#fff0b8'), (1, dk(GOLD, 0.3))))


def loaves(p, x, y):
    """flat bread in a heap"""
    for dx, dy, w in ((-30, 0, 74), (34, -4, 70), (0, -22, 76), (6, -42, 66)):
        d = oval(x + dx, y + dy, w, 22)
        p.shadow(d, 4, 0.5, 3, 6, NIGHT)
        p.path(d, p.lin((0, '#f6d8a0'), (1, '#a86c3c')))
        for j in range(4):
            p.path(oval(x + dx - w * 0.5 + j * w * 0.33, y + dy - 4, 8, 4), '#8a5028', 'opacity=".6"')


SKIN = '#b87c54'
# what an arm does, for the right one: shoulder, elbow, wrist, fingertips
ARMS = {
    'knee': ((56, -204), (140, -128), (146, -66), (160, -44)),
    'ground': ((56, -204), (126, -116), (158, -24), (182, -6)),  # leans on it
    'cup': ((56, -204), (142, -142), (168, -210), (166, -236)),
    'point': ((72, -212), (138, -270), (178, -362), (196, -424)),
    'brow': ((56, -206), (158, -262), (92, -330), (58, -346)),  # against the light
}


def arm(p, side, pose, robe):
    shoulder, elbow, wrist, tip = ((side * x, y) for x, y in ARMS[pose])
    (x, y), (u, v) = wrist, tip
    if pose == 'cup':
        form(p, f'M{u-side*2-22} {v-40}H{u-side*2+22}Q{u-side*2+20} {v-2} {u-side*2+8} {v+6}H{u-side*2-8}Q{u-side*2-20} {v-2} {u-side*2-22} {v-40}Z', '#e8c468', 34)
        p.path(oval(u - side * 2, v - 40, 22, 7), '#6a4420')
    form(p, sleeve([(x, y, 24), ((x + u) / 2, (y + v) / 2, 30), (u, v, 18)]), SKIN, 26)
    if pose == 'point':
        form(p, sleeve([(u - side * 4, v + 14, 13), (u + side * 8, v - 26, 10)]), SKIN, 12)
        form(p, sleeve([(u - side * 14, v + 30, 12), (u - side * 22, v + 8, 10)]), SKIN, 12)
    else:
        for k in (-1, 0, 1):
            form(p, sleeve([(u, v, 10), (u + side * (9 - abs(k) * 2), v + k * 8 + (4 if pose in ('knee', 'ground') else -6), 8)]), SKIN, 10)
    form(p, sleeve([(*shoulder, 66), (*elbow, 58), (elbow[0] + (x - elbow[0]) * 0.8, elbow[1] + (y - elbow[1]) * 0.8, 50)]), robe, 58)


def watcher(p, x, y, s, robe, wrap, left='knee', right='knee', lean=0, look=0, veil=False):
    """sits with the back to us and looks up; left, right: what the arms do; lean, look: how far body and head tilt"""
    with p.group(tf=f'translate({x},{y}) scale({s})'):
        p.path(oval(10, -2, 190, 26), NIGHT, 'opacity=".7" filter="url(#b10)"')
        for side in (-1, 1):  # knees to both sides, a foot below
            form(p, sleeve([(side * 30, -40, 86), (side * 110, -52, 92), (side * 168, -34, 62)]), dk(robe, 0.22), 90)
        form(p, 'M-120 -8C-120 -70 -70 -96 0 -96C70 -96 120 -70 120 -8Q0 16 -120 -8Z', dk(robe, 0.14), 90)
        for u in (-34, 30):
            form(p, sleeve([(u, -8, 20), (u + 34, -4, 17)]), SKIN, 20)
        with p.group(tf=f'rotate({lean})'):
            for side, pose in ((-1, left), (1, right)):
                arm(p, side, pose, robe)
            body = 'M-96 -26C-104 -100 -108 -150 -104 -196Q-92 -236 -44 -246Q0 -252 44 -246Q92 -236 104 -196C108 -150 104 -100 96 -26Q0 0 -96 -26Z'
            form(p, body, robe, 180)
            for k in (-2, -1, 1, 2):  # folds run together at the sash
                p.path(ribbon([(k * 30, -216, 3), (k * 24, -140, 12), (k * 20, -92, 8)]), dk(robe, 0.6), 'opacity=".35" filter="url(#b4)"')
                p.path(ribbon([(k * 20, -70, 6), (k * 30, -40, 14), (k * 38, -12, 16)]), dk(robe, 0.6), 'opacity=".35" filter="url(#b4)"')
            p.path(ribbon([(-98, -88, 30), (0, -72, 34), (98, -88, 30)]), dk(wrap, 0.25))
            p.path(ribbon([(-98, -94, 8), (0, -80, 9), (98, -94, 8)]), lt(wrap, 0.2), 'opacity=".6"')
            with p.group(tf=f'rotate({look} 0 -250)'):
                if veil:
                    form(p, 'M-70 -286C-84 -350 -44 -392 2 -392C50 -392 86 -350 72 -286C70 -240 104 -214 112 -170Q60 -140 0 -134Q-60 -140 -112 -170C-104 -214 -68 -240 -70 -286Z', wrap, 120)
                    for k in (-2, -1, 1, 2):
                        p.path(ribbon([(k * 12, -300, 3), (k * 26, -220, 12), (k * 38, -152, 9)]), dk(wrap, 0.6), 'opacity=".4" filter="url(#b4)"')
                    p.line('M-108 -168Q0 -122 108 -168', GOLD, 6, 0.9)
                    return
                form(p, sleeve([(0, -236, 56), (0, -276, 58)]), SKIN, 50)
                for side in (-1, 1):
                    form(p, oval(side * 60, -290, 12, 16), SKIN, 14)
                form(p, 'M-60 -282C-80 -344 -40 -388 4 -388C56 -388 84 -340 62 -282C48 -262 -46 -262 -60 -282Z', wrap, 110)
                for pts in ([(-62, -290, 10), (-10, -310, 26), (62, -346, 8)], [(-68, -322, 8), (0, -336, 24), (50, -374, 6)], [(-52, -274, 8), (20, -282, 20), (64, -306, 8)]):
                    form(p, ribbon(pts), lt(wrap, 0.16), 24)
                form(p, ribbon([(22, -276, 22), (36, -214, 32), (26, -150, 30), (34, -118, 8)]), dk(wrap, 0.1), 30)


def guests():
    """those whose faces we see"""
    p = Pic((1440, 940, 2010, 1500), 412)
    for x, y in ((1590, 1470), (1820, 1450)):
        p.path(oval(x + 16, y - 4, 90, 15), NIGHT, 'opacity=".6" filter="url(#b4)"')
    with by_night(p, 0.86, 0.74, 0.84):
        person(p, 1820, 1450, 400, '#8a5a3c', '#d98a4c', '#f0c860', '#2c7f8c', near=(430, -1700), far=(-250, -770), mood='joy', veil=True)
        person(p, 1590, 1470, 440, '#9a6442', '#3f74a8', '#f0e0c4', '#b8324a', near=(420, -1720), far=(-260, -760), mood='oh', beard=True, lean=-5)
    return p


def packs(p, part):
    """saddle bags and rolled blankets, taken off the first camel"""
    if part == 'back':
        for x, y, w, c in ((150, 1740, 330, '#8a5a4c'), (300, 1650, 260, TEAL)):
            d = f'M{x-w/2} {y}Q{x-w*.6} {y-w*.5} {x-w*.36} {y-w*.58}Q{x} {y-w*.7} {x+w*.36} {y-w*.58}Q{x+w*.6} {y-w*.5} {x+w/2} {y}Z'
            p.shadow(d, 10, 0.6, 10, 10, NIGHT)
            cloth(p, d, dk(c, 0.2), 50)
            p.line(f'M{x-w*.5} {y-w*.3}Q{x} {y-w*.22} {x+w*.5} {y-w*.3}', '#3c2430', 14)
        return
    for x, y, w, c in ((120, 1930, 340, RUBY), (390, 1900, 300, '#7a5a8a')):
        d = f'M{x-w/2} {y}Q{x-w*.56} {y-w*.34} {x-w*.42} {y-w*.42}Q{x} {y-w*.34} {x+w*.42} {y-w*.42}Q{x+w*.56} {y-w*.34} {x+w/2} {y}Q{x} {y+20} {x-w/2} {y}Z'
        p.shadow(d, 10, 0.6, 10, 12, NIGHT)
        cloth(p, d, dk(c, 0.16), 44)
        with p.group(clip=d):
            for k, tone in enumerate((CREAM, GOLD, CREAM)):
                p.line(f'M{x-w/2} {y-w*.3+k*24}Q{x} {y-w*.2+k*24} {x+w/2} {y-w*.3+k*24}', tone, 10, 0.8)
            for k in range(5):
                p.path(star(x - w * 0.34 + k * w * 0.17, y - 22, 17, 8, 0.5), GOLD)
        for k in range(9):
            p.line(f'M{x-w*.44+k*w*.11:.0f} {y+2:.0f}v22', (GOLD, TEAL, CREAM)[k % 3], 8)


def back():
    p = Pic(seed=401)
    sky(p)
    falling_star(p)
    land(p)
    return p


def camp():
    """tent and carpets"""
    p = Pic(seed=402)
    for lamp_ in LAMPS[1::-1]:
        lamp(p, *lamp_)
    tent(p, 'back')
    rug(p, ((1500, 1470), (2560, 1450), (2790, 1840), (1330, 1870)), '#8a2c44', '#24346a')
    rug(p, ((300, 1560), (860, 1550), (900, 1790), (200, 1820)), '#2c6a74', '#5a2444', GOLD, 4)
    packs(p, 'back')
    tray(p, 'back')
    return p


def near():
    p = Pic(seed=403)
    tent(p, 'front')
    ewer(p, 1960, 1672, 0.86)
    loaves(p, 2190, 1684)
    tray(p, 'front')
    packs(p, 'front')
    for x, y, turn, c in ((1560, 1640, 70, TEAL), (1500, 1760, -74, '#c9d4e0'), (1660, 1760, -80, '#c9d4e0')):
        cup(p, x, y, turn, c)
    for x, y, w, turn, c in ((2560, 1800, 210, -8, PLUM), (2420, 1830, 190, 9, TEAL), (760, 1800, 200, -10, GOLD), (620, 1830, 180, 8, RUBY)):
        cushion(p, x, y, w, turn, c)
    return p


def front():
    """the nearest ones, and the lamps beside them"""
    p = Pic(seed=404)
    watcher(p, 1700, 1985, 1.05, '#4a6a9a', '#d9944c', 'ground', 'cup', lean=-5, look=-6)
    watcher(p, 2190, 2010, 1.15, '#8a3c5c', CREAM, 'knee', 'point', look=8)
    watcher(p, 930, 1960, 0.9, '#3f7a6c', '#c9566a', 'knee', 'brow', lean=4, look=10, veil=True)
    for x, y, s in FRONT_LAMPS:
        lamp(p, x, y, s)
    for x, y, w, h in ((2620, 2080, 560, 130), (1330, 2090, 700, 100), (200, 2100, 700, 120)):
        drift(p, x, y, w, h, sand_at(2000), 0.06, 0.3, '#0c1234')
    return p


def light():
    p = Pic(seed=1)
    for x, y, s in [*LAMPS[:3], *FRONT_LAMPS]:
        p.path(oval(x + 50 * s, y - 200 * s, 560 * s, 460 * s), p.rad((0, '#ffb860/.34'), (0.4, '#ff9a48/.12'), (1, '#ff9a48/0')))
    return p


BEHIND_CAMEL = """
monkey-in-waistcoat 552 1410 200 0 on
falcon 176 1410 200 0 on
"""
CAMP_ITEMS = """
jewel-casket 2330 1384 130 0 on
peacock-fan 2440 1384 150 0 on
hand-mirror 2630 1384 150 0 on
dates 2214 1378 130 0 on
chess-knight 160 1840 150 0 on
perfume-bottle 316 1808 140 0 on
oud 500 1716 230 -12 on
goblet-drum 700 1760 180 0 on
tambourine 440 1830 130 0 on
golden-goblet 1796 1650 150 0 on
baklava 2056 1650 104 0 on
sweetmeats 1884 1636 120 0 on
magic-lamp 2262 1650 130 0 on
backgammon 2420 1716 150 0 on
jewelled-dagger 2620 1744 160 20 on
"""
NEAR_ITEMS = """
cymbals 830 1800 130 0 on
pearls 1900 1846 120 0 flat
"""
FOR_COINS = """
880 1340  1240 1340  1250 1860  1500 1900  2700 1900  2700 2030  20 2030  1080 1900  1080 1560
"""
CAMP_COINS = """
1480 1530  1700 1530  1640 1830  1350 1830
2500 1560  2600 1560  2680 1800  2520 1800
"""
LAYERS = [
    (back, '', FOR_COINS), (far_camels, BEHIND_CAMEL), (lambda: resting(*CAMELS[1]), ''), (lambda: resting(*CAMELS[0], True), ''), (camp, CAMP_ITEMS, CAMP_COINS), (guests, ''),
    (near, NEAR_ITEMS), (front, ''),
]  # fmt: skip


def bake(folder):
    bake_scene(folder, 'caravan', LAYERS, light, night=True)
