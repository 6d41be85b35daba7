"""The first morning in the desert city: everybody slept on the roofs, and has just jumped up. Pictures from back to front."""
from baking.paint import *
from baking.relief import relief
from baking.stage import bake_scene
from desert_life import goat, person, soft
from figures.brush import ribbon
from furniture import basket
from things.roofs import pigeon

EYE = 1366, 640  # where all lines lead that go away from the viewer
HAZE, MUD, COOL, SUNNY, TILE = '#d9b4c8', '#d8a884', '#7d74a4', '#ffd9a6', '#2f9aa6'


def away(x, y, k):
    return into((x, y), k, EYE)


# ================================================================ the city
def arch(x, y, w, h):
    """a pointed opening; x: middle, y: foot"""
    a, top = w / 2, y - h
    return f'M{x-a:.1f} {y:.1f}V{top+w*.6:.1f}Q{x-a:.1f} {top+w*.16:.1f} {x:.1f} {top:.1f}Q{x+a:.1f} {top+w*.16:.1f} {x+a:.1f} {top+w*.6:.1f}V{y:.1f}Z'


def window(p, x, y, w, h, far=0.0, lit=False):
    p.path(arch(x, y + w * 0.12, w * 1.4, h * 1.16), mix('#f6d6b4', HAZE, far))
    p.path(arch(x, y, w, h), p.lin((0, '#ffcf7a'), (1, '#e8803c')) if lit else p.lin((0, mix('#4a4070', HAZE, far)), (1, mix('#7a6288', HAZE, far))))
    if lit:
        p.path(oval(x, y - h / 2, w * 1.6, h), p.rad((0, '#ffb85a/.5'), (1, '#ffb85a/0')))
    else:
        with p.group(clip=arch(x, y, w, h)):
            for k in (-1, 0, 1):
                p.line(f'M{x+k*w*.26:.1f} {y}V{y-h:.1f}', mix('#2f2848', HAZE, far), max(1, w * 0.06), 0.5)


def dome(p, x, y, r, c=TILE, far=0.0, sun=0.8):
    """x: middle, y: foot; the first sun lies on its left side"""
    c = mix(c, HAZE, far)
    drum = box(x - r * 0.9, y - r * 0.36, r * 1.8, r * 0.38)
    p.path(drum, p.lin((0, mix(SUNNY, HAZE, far * 0.6)), (0.4, mix(MUD, HAZE, far)), (1, mix(COOL, HAZE, far)), to=(1, 0)))
    for k in range(7):
        u = x + (k - 3) * r * 0.25
        p.path(arch(u, y - r * 0.05, r * 0.09, r * 0.22), mix('#5a4a78', HAZE, far))
    y -= r * 0.34
    d = (
        f'M{x-r*.86:.1f} {y:.1f}C{x-r*1.22:.1f} {y-r*.62:.1f} {x-r*.66:.1f} {y-r*1.12:.1f} {x:.1f} {y-r*1.5:.1f}'
        f'C{x+r*.66:.1f} {y-r*1.12:.1f} {x+r*1.22:.1f} {y-r*.62:.1f} {x+r*.86:.1f} {y:.1f}Z'
    )
    p.path(d, p.rad((0, mix(lt(c, 0.7), SUNNY, sun)), (0.28, mix(lt(c, 0.35), SUNNY, sun * 0.45)), (0.55, c), (1, mix(dk(c, 0.42), COOL, 0.35)), at=(0.24, 0.34, 0.86)))
    with p.group(clip=d):
        for k in range(-5, 6):  # ribs, and tiles between them
            u = k / 5.4
            p.line(f'M{x+u*r*.9:.1f} {y:.1f}Q{x+u*r*1.46:.1f} {y-r*.84:.1f} {x:.1f} {y-r*1.5:.1f}', lt(c, 0.5), max(1, r * 0.016), 0.45)
        for row in range(3):
            v = y - r * (0.2 + row * 0.2)
            for k in range(-9, 10):
                u = x + math.sin(k * 0.17) * r * (1.06 - row * 0.07)
                s = r * 0.05 * math.cos(k * 0.17)
                p.path(poly(((u - s, v), (u, v - r * 0.07), (u + s, v), (u, v + r * 0.07))), mix('#f2c86a', c, 0.15 + far), 'opacity=".75"')
        p.path(box(x - r * 1.2, y - r * 0.07, r * 2.4, r * 0.07), mix('#f0b84a', HAZE, far))
    for dy, s in ((1.6, 0.075), (1.72, 0.05), (1.82, 0.03)):
        p.path(oval(x, y - r * dy + r * 0.06, r * s, r * s), p.rad((0, '#fff6cf'), (0.5, '#f2b335'), (1, '#a8682c'), at=(0.35, 0.3, 0.8)))


def block(p, x, y, w, h, c, far, windows=(2, 2)):
    """a distant house: its front, and a strip of its roof; x: left, y: foot"""
    c = mix(c, HAZE, far)
    top = y - h
    p.path(poly(((x, top), (x + w, top), away(x + w, top, 0.93), away(x, top, 0.93))), mix(SUNNY, c, 0.35 + far * 0.4))
    p.path(box(x, top, w, h), p.lin((0, mix(c, SUNNY, 0.45 - far * 0.3)), (0.25, c), (1, mix(c, mix(COOL, HAZE, far), 0.6))))
    p.path(box(x, top, w * 0.05 + 3, h), mix(SUNNY, c, 0.2), 'opacity=".7"')
    p.texture(box(x, top, w, h), 'plaster', 0.2 * (1 - far))
    rows, columns = windows
    size = min(w / columns * 0.3, h / rows * 0.3)
    for row in range(rows):
        for k in range(columns):
            if p.r.random() < 0.8:
                window(p, x + (k + 0.5) * w / columns, top + (row + 0.78) * h / rows, size, size * 1.7, far, p.r.random() < 0.22)


def mist(p, y, h, op, c='#f4d4d8', x0=-100, x1=W + 100):
    """it lies between the houses"""
    with p.group(blur=24, op=op):
        for k in range(9):
            x = x0 + (x1 - x0) * (k + p.r.uniform(0.1, 0.9)) / 9
            p.path(oval(x, y + p.r.uniform(-0.3, 0.3) * h, (x1 - x0) * 0.1, h * p.r.uniform(0.4, 0.8)), c)


def sky(p):
    p.path(box(0, 0, W, 900), p.lin((0, '#5a78bc'), (0.26, '#9aa0d4'), (0.45, '#dcb0cc'), (0.6, '#ffc0a8'), (0.72, '#ffdca4'), (1, '#f6c6b4')))
    p.path(oval(560, 620, 1200, 560), p.rad((0, '#fff6cc/.95'), (0.2, '#ffe6a4/.75'), (0.55, '#ffc890/.3'), (1, '#ffc890/0')))
    for _ in range(60):  # the last stars
        x, y = p.r.uniform(900, W), p.r.random() ** 1.6 * 330
        p.path(oval(x, y, *[p.r.uniform(1.5, 3.6)] * 2), '#ffffff', f'opacity="{0.75*(1-y/340):.2f}"')
    p.path('M2390 120A62 62 0 1 0 2450 214A52 52 0 0 1 2390 120Z', '#fff8e6', 'opacity=".95"')
    for x, y, w, h in ((420, 300, 560, 20), (820, 220, 420, 14), (1640, 330, 620, 20), (2240, 420, 460, 18), (1180, 430, 380, 12), (180, 440, 360, 14)):
        for k in range(5):  # long clouds, pink from below
            u, v, q = x + p.r.uniform(-0.5, 0.5) * w, y + k * h * 0.55, w * p.r.uniform(0.35, 0.7)
            p.path(oval(u, v, q, h * 0.6), ('#b9a4cc', '#e2acc0', '#f8b4aa', '#ffc8a4', '#ffdcae')[k], 'filter="url(#b4)" opacity=".62"')


def city(p):
    r = p.r
    hill(p, [(-20, 600), (420, 560), (900, 602), (1500, 566), (2100, 596), (2760, 556)], '#c9a4c4', 900, '#f0c6c4', 0.3)
    tones = '#e2b490', '#d8a48c', '#e8c09c', '#cf9c90'
    for row, (foot, far, low, high, w0, w1) in enumerate(((760, 0.74, 80, 170, 70, 130), (830, 0.55, 90, 190, 100, 190), (910, 0.34, 90, 190, 150, 260))):
        if row == 1:
            dome(p, 2130, 720, 96, '#4f9a8e', 0.5)
            dome(p, 880, 736, 74, '#b9745c', 0.5)
            tower(p, 1120, 800, 52, 420, 0.45)
            tower(p, 2420, 790, 52, 380, 0.45)
        if row == 2:  # the great one that the sun has reached first
            block(p, 1330, 900, 470, 210, '#eec49c', 0.2, (2, 6))
            dome(p, 1565, 706, 196, TILE, 0.12, 1.0)
            for x in (1352, 1778):
                dome(p, x, 700, 52, TILE, 0.2, 0.9)
        x = -60
        while x < W + 40:
            w = r.uniform(w0, w1)
            if row < 2 or not 1200 < x + w / 2 < 1900:
                block(p, x, foot, w, r.uniform(low, high), r.choice(tones), far, (2, max(1, round(w / 70))))
                if r.random() < 0.22:
                    dome(p, x + w / 2, foot - low, w * 0.22, r.choice((TILE, '#c9885c', '#7fae9c')), far)
            x += w + r.uniform(-8, 14)
        mist(p, foot + 6, 44, 0.85 - row * 0.14)


def tower(p, x, y, w, h, far=0.0):
    """slender, with a balcony; x: middle, y: foot"""
    c = mix('#e8bc96', HAZE, far)
    shaft = poly(((x - w / 2, y), (x - w * 0.38, y - h), (x + w * 0.38, y - h), (x + w / 2, y)))
    p.path(shaft, p.lin((0, mix(SUNNY, c, far * 0.5)), (0.45, c), (1, mix(COOL, c, 0.35)), to=(1, 0)))
    p.path(shaft, p.lin((0, f'{SUNNY}/.7'), (0.4, f'{SUNNY}/0')))
    for k in (0.3, 0.6):
        p.path(box(x - w * 0.46, y - h * k, w * 0.92, w * 0.14), mix(TILE, HAZE, far))
    p.path(box(x - w * 0.66, y - h - 8, w * 1.32, 14, 3), mix(SUNNY, c, 0.3))
    p.path(box(x - w * 0.28, y - h - w * 0.8, w * 0.56, w * 0.8), c)
    p.path(arch(x, y - h - 8, w * 0.24, w * 0.5), mix('#5a4a78', HAZE, far))
    dome(p, x, y - h - w * 0.7, w * 0.36, far=far, sun=1)


# ================================================================ roofs that one can look down on
def roof(p, x0, x1, y, k, c, h=70):
    """floor and the walls around it, without the one in front; y: its near edge, k: how far it goes back"""
    a, b, e, f = (x0, y), (x1, y), away(x1, y, k), away(x0, y, k)
    floor = poly((a, b, e, f))
    p.path(floor, p.lin((0, mix(c, SUNNY, 0.3)), (1, mix(c, COOL, 0.22))))
    p.texture(floor, 'plaster', 0.25)
    up = lambda q, t: (q[0], q[1] - h * t)
    back = poly((f, e, up(e, k), up(f, k)))
    p.path(back, p.lin((0, mix(c, COOL, 0.2)), (1, mix(c, COOL, 0.55))))
    for q, s, tone in ((a, f, COOL), (b, e, SUNNY)):  # the right wall faces the sun
        d = poly((q, s, up(s, k), up(q, 1)))
        p.path(d, p.lin((0, mix(c, tone, 0.4)), (1, mix(c, tone, 0.25))))
    with p.group(blur=4, op=0.5):
        p.line(poly((a, f, e), False), '#4a3a68', 12)
    rim = poly((up(a, 1), up(f, k), up(e, k), up(b, 1)), False)
    p.line(rim, mix(c, COOL, 0.3), 20)
    p.line(rim, mix(SUNNY, c, 0.15), 12)


def front(p, x0, x1, y, foot, c, h=70, windows=3):
    """the wall in front of a roof, with the house below it"""
    top = y - h
    for x, side in ((x1, 1), (x0, -1)):
        if side * (EYE[0] - x) > 0:
            d = poly(((x, top), away(x, top, 0.8), away(x, foot, 0.8), (x, foot)))
            p.path(d, mix(c, COOL if side > 0 else SUNNY, 0.5))
    d = box(x0, top, x1 - x0, foot - top)
    p.shadow(box(x0, top, x1 - x0, 30), 10, 0.25, 0, -8, '#3a2a58')
    p.path(d, p.lin((0, mix(c, SUNNY, 0.34)), (0.3, c), (1, mix(c, COOL, 0.6))))
    p.texture(d, 'plaster', 0.22)
    p.path(poly(((x0 - 6, top), (x1 + 6, top), away(x1 + 6, top, 0.965), away(x0 - 6, top, 0.965))), mix(SUNNY, c, 0.1))
    p.path(box(x0 - 6, top, x1 - x0 + 12, 12, 3), p.lin((0, lt(c, 0.7)), (1, dk(c, 0.1))))
    n = max(3, round((x1 - x0) / 74))
    for k in range(n):  # beams stick out
        x = x0 + (k + 0.5) * (x1 - x0) / n
        p.path(oval(x + 8, y + 24, 11, 12), '#4a3350', 'opacity=".45" filter="url(#b2)"')
        p.path(oval(x, y + 16, 10, 10), p.rad((0, '#c9936a'), (1, '#6a4440'), at=(0.35, 0.3, 0.8)))
    for k in range(windows):
        window(p, x0 + (k + 0.5) * (x1 - x0) / windows, y + 128, 44, 74, 0.05, k == windows // 2)


def wind_tower(p, x, y, w, h):
    """it catches the wind and sends it into the house; x: middle, y: foot"""
    c = MUD
    side = poly(((x + w / 2, y), (x + w / 2, y - h), (x + w * 0.78, y - h + 26), (x + w * 0.78, y - 40)))
    p.path(side, p.lin((0, mix(c, COOL, 0.45)), (1, mix(c, COOL, 0.75))))
    p.texture(side, 'plaster', 0.4)
    d = box(x - w / 2, y - h, w, h)
    p.path(d, p.lin((0, mix(c, SUNNY, 0.85)), (0.45, mix(c, SUNNY, 0.35)), (1, mix(c, COOL, 0.4))))
    p.texture(d, 'plaster', 0.25)
    for k in range(4):  # slits
        u = x - w / 2 + (k + 0.5) * w / 4
        slit = arch(u, y - h * 0.42, w * 0.14, h * 0.44)
        p.path(arch(u, y - h * 0.41, w * 0.2, h * 0.475), mix(SUNNY, '#ffffff', 0.2))
        p.path(slit, p.lin((0, '#4a3f70'), (1, '#8a6a90')))
        with p.group(clip=slit):
            p.line(slit, '#241c40', 9, 0.6, 'filter="url(#b2)" transform="translate(4,4)"')
    for k in range(3):
        v = y - h * 0.32 + k * 22
        for j in range(9):
            u = x - w / 2 + (j + 0.5 * (k % 2)) * w / 8.5 + 6
            p.path(poly(((u, v), (u + 9, v - 15), (u + 18, v))), mix(c, COOL, 0.6), 'opacity=".7"')
    for v in (y - h * 0.94, y - h * 0.38):  # poles to climb on
        for u in (-0.3, 0.06, 0.4):
            p.path(oval(x + u * w + 12, v + 14, 13, 12), '#4a3350', 'opacity=".4" filter="url(#b2)"')
            p.path(box(x + u * w - 8, v - 8, 30, 16, 7), p.lin((0, '#d9a878'), (1, '#7a5048')))
    for yy, q in ((y - h, 1.0), (y - h * 0.36, 0.9)):
        p.path(box(x - w / 2 - 12, yy - 16, w + 24, 24, 5), p.lin((0, lt(c, 0.8)), (1, mix(c, COOL, 0.2))))
        p.path(poly(((x + w / 2 + 12, yy - 16), (x + w * 0.8, yy + 8), (x + w * 0.8, yy + 28), (x + w / 2 + 12, yy + 8))), mix(c, COOL, 0.5))


def nest(p, x, y, w, part):
    """of a stork: twigs; x: middle, y: foot"""
    for _ in range(70 if part == 'front' else 40):
        a, u = p.r.gauss(0, 0.28), p.r.uniform(-0.42, 0.42)
        L = w * p.r.uniform(0.2, 0.5)
        v = y - p.r.uniform(0.02, 0.26 if part == 'front' else 0.34) * w * (1 - u * u)
        u = x + u * w
        p.line(f'M{u-L/2*math.cos(a):.0f} {v-L/2*math.sin(a):.0f}q{L/2:.0f} {p.r.uniform(-8,8):.0f} {L*math.cos(a):.0f} {L*math.sin(a):.0f}', p.r.choice(('#8a6248', '#b98a5c', '#6a4a48', '#d9ae78')), p.r.uniform(4, 8))


ROOFS = (  # left, right, near edge, how far back, colour, foot of the house
    (1296, 1960, 1040, 0.58, '#dcae90', 1330),
    (1930, 2800, 970, 0.58, '#e0b494', 1330),
    (-80, 700, 1050, 0.6, '#e2b08a', 1330),
    (730, 1296, 1130, 0.62, '#d6a58c', 1330),
)

# left, right, near edge, how far back; colours of the mat and of its blanket
SLEEPERS = (
    (((1320, 1560, 1024, 0.74), ('#8a5a9c', '#e8a04c')),),
    (((2520, 2760, 950, 0.76), ('#c8605a', '#4f8fa6')),),
    (((380, 640, 1036, 0.8), ('#4f8a8a', '#d8607a')),),
    (((1000, 1250, 1110, 0.78), ('#5a6ab0', '#f0c46a')),),
)


def back():
    p = Pic(seed=31)
    sky(p)
    city(p)
    for k, (x0, x1, y, depth, c, foot) in enumerate(ROOFS):
        if k == 3:
            wind_tower(p, 330, 930, 230, 660)
            nest(p, 336, 262, 250, 'back')
            mist(p, 1060, 60, 0.6, x0=600, x1=1400)
        roof(p, x0, x1, y, depth, c)
        for place, colours in SLEEPERS[k]:
            left_bed(p, Ground(*place), *colours)
    return p


def left_bed(p, ground, c, blanket):
    """a mat on another roof, with its pillow and what one threw off"""
    d = ground.strip(0, 0, 1, 1, 8)
    p.shadow(d, 4, 0.5, 5, 8, '#3a2450')
    with relief(p, 18, 0.5, 0.5):
        p.path(d, c)
    for k in range(6):
        p.line(poly([ground.at(0.1 + k * 0.16, 0, 8), ground.at(0.1 + k * 0.16, 1, 8)], False), lt(c, 0.6), 5, 0.7)
    x, y = ground.at(0.14, 0.5, 16)
    with relief(p, 26, 0.5, 0.5):
        p.path(smooth([(x - 34, y + 10), (x - 26, y - 16), (x + 24, y - 18), (x + 32, y + 10), (x, y + 16)], True), '#fbf0ea')
    x, y = ground.at(0.72, 0.45, 20)
    with relief(p, 44, 0.55, 0.5):
        p.path(smooth([(x - 70, y + 26), (x - 50, y - 20), (x - 6, y - 34), (x + 50, y - 26), (x + 74, y + 20), (x + 10, y + 34)], True), blanket)
    soft(p, ribbon([(x - 46, y + 18, 3), (x - 10, y - 6, 14), (x + 36, y - 14, 3)]), dk(blanket, 0.6), 0.6, 4)


# ================================================================ our own roof
class Ground:
    """a rectangle on the floor, seen in perspective: at(u, v, height), v from the viewer away"""

    def __init__(self, x0, x1, y, far):
        self.x0, self.x1, self.y, self.far = x0, x1, y, far

    def at(self, u, v, height=0):
        k = 1 / (1 + (1 / self.far - 1) * v)
        x, y = away(self.x0 + (self.x1 - self.x0) * u, self.y, k)
        return x, y - height * k

    def strip(self, u0, v0, u1, v1, height=0):
        return poly([self.at(*q, height) for q in ((u0, v0), (u0, v1), (u1, v1), (u1, v0))])


def tiles(p):
    """of burnt clay, still cold from the night"""
    floor = box(-20, 1290, W + 40, H - 1270)
    p.path(floor, '#8a6a74')
    ground = Ground(-3300, 6000, 2200, 0.36)
    n, m = 56, 15
    for row in range(m):
        for k in range(n):
            u, v = k / n, row / m
            q = [ground.at(u + a / n, v + b / m) for a, b in ((0.03, 0.04), (0.97, 0.04), (0.97, 0.96), (0.03, 0.96))]
            if q[1][0] < -30 and q[2][0] < -30 or q[0][0] > W + 30 and q[3][0] > W + 30 or q[0][1] < 1285:
                continue
            c = mix(mix('#d8a08a', '#c08a8c', p.r.random()), '#e6b894', 0.5 * p.r.random() * ((k + row) % 2))
            p.path(poly(q), p.lin((0, dk(c, 0.05)), (1, lt(c, 0.12))))
            p.line(poly((q[0], q[3], q[2]), False), lt(c, 0.55), 2.4, 0.5)
    p.texture(floor, 'plaster', 0.3)
    for x, y, w, h, c, o in ((700, 1480, 900, 150, '#ffcf9a', 0.4), (1400, 1760, 1100, 200, '#ffd8b0', 0.26), (2300, 2000, 800, 200, '#5a4a8a', 0.35), (200, 2000, 700, 200, '#5a4a8a', 0.3)):
        p.path(oval(x, y, w, h), p.rad((0, f'{c}/{o}'), (1, f'{c}/0')))


def parapet(p):
    c, foot, high = '#dca98c', 1306, 140
    top = foot - high
    left, right = (190, foot), (2520, foot)
    for (x, y), edge in ((left, -60), (right, W + 60)):
        k = (edge - EYE[0]) / (x - EYE[0])
        d = poly(((x, y), (edge, EYE[1] + (y - EYE[1]) * k), (edge, EYE[1] + (top - EYE[1]) * k), (x, top)))
        tone = COOL if edge < 0 else SUNNY
        p.path(d, p.lin((0, mix(c, tone, 0.2)), (1, mix(c, tone, 0.5)), to=(1, 0)))
        p.texture(d, 'plaster', 0.25)
        p.line(poly(((x, top), (edge, EYE[1] + (top - EYE[1]) * k)), False), mix(SUNNY, c, 0.1), 30)
    d = box(left[0], top, right[0] - left[0], high)
    p.path(d, p.lin((0, mix(c, SUNNY, 0.2)), (0.4, c), (1, mix(c, COOL, 0.5))))
    p.texture(d, 'plaster', 0.25)
    for k in range(29):  # a lattice of bricks: one looks into the mist
        x = left[0] + 60 + k * 78
        for row in (0, 1):
            y, u = top + 48 + row * 40, x + row * 39
            hole = poly(((u, y + 30), (u + 27, y), (u + 54, y + 30)))
            p.path(hole, p.lin((0, '#8a6f9c'), (1, '#d8b0c4')))
            p.line(poly(((u, y + 30), (u + 27, y)), False), '#5a4468', 5, 0.7)
            p.line(poly(((u + 54, y + 31), (u, y + 31)), False), mix(SUNNY, c, 0.1), 4, 0.9)
    p.path(poly(((left[0], top), (right[0], top), away(*(right[0], top), 0.945), away(left[0], top, 0.945))), p.lin((0, mix(SUNNY, '#ffffff', 0.2)), (1, mix(SUNNY, c, 0.2))))
    p.path(box(left[0], top, right[0] - left[0], 14), p.lin((0, lt(c, 0.6)), (1, dk(c, 0.1))))
    with p.group(blur=10, op=0.5):
        p.path(box(left[0], foot - 6, right[0] - left[0], 26), '#4a3560')


def kilim(p, ground, cols, n=7):
    """a flat carpet: borders, diamonds, fringes"""
    whole = ground.strip(0, 0, 1, 1)
    a, b, e, f = (ground.at(*q) for q in ((0, 0), (0, 1), (1, 1), (1, 0)))
    for q, s, side in ((a, b, -1), (f, e, 1)):  # fringes
        for k in range(44):
            t = k / 43
            x, y = q[0] + (s[0] - q[0]) * t, q[1] + (s[1] - q[1]) * t
            p.line(f'M{x:.0f} {y:.0f}l{side*p.r.uniform(18,30):.0f} {p.r.uniform(-3,6):.0f}', '#f2dcc0', 4, 0.9)
    p.shadow(whole, 4, 0.5, 3, 7, '#3a2450')
    p.path(whole, cols[0])
    for inset, c in ((0.02, cols[1]), (0.045, cols[2]), (0.085, cols[0]), (0.1, cols[3])):
        p.path(ground.strip(inset, inset * 1.9, 1 - inset, 1 - inset * 1.9), c)
    for side in (0.062, 0.938):  # small triangles in the border
        for k in range(16):
            v = 0.1 + k * 0.052
            p.path(poly([ground.at(side - 0.011, v), ground.at(side, v + 0.04), ground.at(side + 0.011, v)]), cols[4])
    for k in range(n):
        u = 0.12 + (k + 0.5) * 0.76 / n
        for s, c in ((1, cols[2]), (0.72, cols[4]), (0.42, cols[1]), (0.2, cols[0])):
            p.path(poly([ground.at(u - 0.052 * s, 0.5), ground.at(u, 0.5 + 0.28 * s), ground.at(u + 0.052 * s, 0.5), ground.at(u, 0.5 - 0.28 * s)]), c)
        for v in (0.25, 0.75):
            w = u + 0.38 / n
            if w < 0.86:
                p.path(poly([ground.at(w - 0.02, v), ground.at(w, v + 0.09), ground.at(w + 0.02, v), ground.at(w, v - 0.09)]), cols[4])
    p.texture(whole, 'cloth', 0.5)
    p.path(whole, p.lin((0, '#5a4a8a/.25'), (1, '#5a4a8a/0')))


BED = Ground(90, 860, 1836, 0.74)
HIGH = 150


def bed_leg(p, u, v, height):
    (x, foot), (_, top) = BED.at(u, v), BED.at(u, v, height)
    w = 36 * (foot - EYE[1]) / 1200
    with relief(p, 34, 0.6):
        p.path(ribbon([(x, foot, w * 0.7), (x, foot - 24, w * 1.3), (x, foot - 50, w * 0.7), (x, (foot + top) / 2, w * 1.4), (x, top + 30, w * 0.8), (x, top + 8, w * 1.3), (x, top - 34, w), (x, top - 52, w * 0.5)]), '#8f4f3a')


def bed(p, part):
    """a wooden frame under the open sky; the sleeper has thrown back the quilt"""
    if part == 'back':
        with p.group(blur=10, op=0.6):
            p.path(BED.strip(0.01, -0.05, 1.03, 1), '#33204a')
        for u in (0.03, 0.97):
            bed_leg(p, u, 1, HIGH)
        rail = poly([BED.at(0, 1, HIGH + 14), BED.at(1, 1, HIGH + 14), BED.at(1, 1, HIGH - 16), BED.at(0, 1, HIGH - 16)])
        wood(p, rail, '#9a5a40')
        for u in (0, 1):
            wood(p, poly([BED.at(u, 0, HIGH + 16), BED.at(u, 1, HIGH + 16), BED.at(u, 1, HIGH - 12), BED.at(u, 0, HIGH - 18)]), '#8f4f3a')
        mattress(p)
        return
    rail = poly([BED.at(0, 0, HIGH + 16), BED.at(1, 0, HIGH + 16), BED.at(1, 0, HIGH - 20), BED.at(0, 0, HIGH - 20)])
    p.shadow(rail, 4, 0.5, 3, 8)
    wood(p, rail, '#a8644a')
    for k in range(17):  # carved
        x, y = BED.at(0.06 + k * 0.055, 0, HIGH - 2)
        p.path(poly(((x - 13, y), (x, y - 9), (x + 13, y), (x, y + 9))), '#e8b87a', 'opacity=".8"')
    for u in (0.02, 0.98):
        bed_leg(p, u, 0, HIGH)


def mattress(p):
    top = smooth([BED.at(u, v, HIGH + 46) for u, v in ((0.01, 0.04), (0.01, 0.5), (0.015, 0.96), (0.3, 0.99), (0.7, 0.99), (0.985, 0.96), (0.99, 0.5), (0.99, 0.04), (0.7, 0.0), (0.3, 0.0))], True)
    side = poly([BED.at(0.01, 0, HIGH + 46), BED.at(0.99, 0, HIGH + 46), BED.at(0.99, 0, HIGH), BED.at(0.01, 0, HIGH)])
    with relief(p, 60):
        p.path(side, '#d9c0c8')
        p.path(top, '#f0dcd8')
    with p.group(clip=top):
        for k in range(22):
            u = k / 21
            p.line(poly([BED.at(u, 0, HIGH + 46), BED.at(u, 1, HIGH + 46)], False), '#b06a80', 7 if k % 3 else 14, 0.45)
        for pts in ([(0.2, 0.4), (0.4, 0.55), (0.6, 0.45)], [(0.25, 0.7), (0.45, 0.75), (0.55, 0.7)]):
            q = [BED.at(*t, HIGH + 46) for t in pts]
            soft(p, ribbon([(*q[0], 4), (*q[1], 26), (*q[2], 4)]), '#8a6a90', 0.5)
    x, y = BED.at(0.15, 0.62, HIGH + 50)
    pillow = smooth([(x - 130, y + 30), (x - 110, y - 50), (x - 20, y - 62), (x + 90, y - 74), (x + 130, y - 30), (x + 112, y + 40), (x, y + 50), (x - 80, y + 56)], True)
    p.shadow(pillow, 10, 0.4, 8, 12, '#4a3560')
    with relief(p, 100, 0.5):
        p.path(pillow, '#fbf0e6')
    soft(p, oval(x + 10, y - 10, 60, 26), '#a88aa8', 0.5, 10)  # a head lay there
    p.line(smooth([(x - 112, y + 22), (x - 96, y - 40), (x - 20, y - 50)]), '#d8607a', 6, 0.8)


def quilt(p):
    """it hangs over the edge down to the floor"""
    at = lambda u, v, h=60: BED.at(u, v, HIGH + h)
    lies = [at(0.5, 0.9, 70), at(0.7, 1.0, 90), at(0.98, 0.96, 76), at(1.03, 0.5, 80), at(1.0, 0.02, 66), at(0.86, -0.02, 70), at(0.62, -0.02, 74), at(0.47, 0.1, 90), at(0.56, 0.4, 110), at(0.46, 0.66, 84)]
    x0, x1 = at(0.6, 0)[0], at(1.0, 0)[0]
    y = at(0, 0)[1]
    hangs = [(x0, y - 20), (x0 - 16, y + 80), (x0 - 34, y + 176), (x0 + 50, y + 196), (x0 + 120, y + 168), (x0 + 200, y + 200), (x1 - 40, y + 176), (x1 + 36, y + 192), (x1 + 22, y + 70), (x1 + 2, y - 30)]
    p.shadow(smooth(hangs, True), 10, 0.5, 12, 10, '#33204a')
    cols = '#c8405a', '#f0a83c', '#2f8f96', '#f6e2c4', '#7a4f9c'
    for pts, thick in ((hangs, 120), (lies, 130)):
        d = smooth(pts, True)
        with relief(p, thick, 0.5, 0.5):
            p.path(d, cols[0])
            with p.group(clip=d):
                patches(p, pts is lies, cols, x0, x1, y, at)
        p.texture(d, 'cloth', 0.35)
        with p.group(clip=d):
            folds = ((0.6, 0.1, 0.7, 0.9), (0.78, 0.0, 0.86, 0.9)) if pts is lies else ()
            for u0, v0, u1, v1 in folds:
                a, b = at(u0, v0, 80), at(u1, v1, 80)
                soft(p, ribbon([(*a, 6), ((a[0] + b[0]) / 2 + 20, (a[1] + b[1]) / 2, 30), (*b, 6)]), '#4a1c40', 0.45)
                soft(p, ribbon([(a[0] - 26, a[1], 4), ((a[0] + b[0]) / 2 - 12, (a[1] + b[1]) / 2, 18), (b[0] - 24, b[1], 4)]), '#fff0e0', 0.45)
            if pts is hangs:
                for k in range(5):
                    u = x0 + 10 + k * (x1 - x0) / 4.4
                    soft(p, ribbon([(u, y, 4), (u + 8, y + 90, 26), (u - 4, y + 200, 34)]), '#4a1c40', 0.4)
    turned = smooth([at(0.47, 0.08, 92), at(0.57, 0.4, 116), at(0.46, 0.68, 88), at(0.53, 0.7, 84), at(0.655, 0.42, 100), at(0.58, 0.04, 84)], True)
    with relief(p, 60, 0.5, 0.5):
        p.path(turned, '#f8e6d0')


def patches(p, lies, cols, x0, x1, y, at):
    n = 7
    for row in range(-1, 8):
        for k in range(-1, n + 1):
            c = cols[(k * 2 + row * 3) % 5]
            if lies:
                q = [at(0.44 + (k + a) * 0.6 / n, (row + b) / 5, 76) for a, b in ((0, 0), (0, 1), (1, 1), (1, 0))]
            else:
                w = (x1 - x0 + 60) / 5
                q = [(x0 - 30 + (k + a) * w, y - 20 + (row + b) * 62) for a, b in ((0, 0), (0, 1), (1, 1), (1, 0))]
            p.path(poly(q), c)
            m = [((q[i][0] + q[(i + 1) % 4][0]) / 2, (q[i][1] + q[(i + 1) % 4][1]) / 2) for i in range(4)]
            p.path(poly(m), cols[(k + row * 2 + 3) % 5], 'opacity=".8"')


def neighbour():
    """he stretches himself"""
    p = Pic((2440, 560, W, 1000), 42)
    person(p, 2640, 944, 330, '#a8714c', '#f2ece4', '#5f9a94', '#f2ece4', near=(330, -1760), far=(-330, -1720), flip=True, mood='laugh', lean=-4)
    return p


POLE, HOOK = (960, 1352, 806), (2130, 900)  # x, foot, top; where the other end is tied


def line_at(x):
    t = (x - POLE[0]) / (HOOK[0] - POLE[0])
    return POLE[2] + 14 + (HOOK[1] - POLE[2]) * t + 150 * t * (1 - t)


def peg(p, x, y):
    with relief(p, 12, 0.6):
        p.path(box(x - 5, y - 12, 10, 34, 4), '#e8c08a')


def hanging(p, x, w, h, c, pattern=None, wind=0.0):
    """cloth on the line; x: its left end"""
    a, b = line_at(x), line_at(x + w)
    lean = wind * h
    hem = [(x + w + lean + 6, b + h * 0.98), (x + w * 0.75 + lean, b + h * 1.03), (x + w * 0.5 + lean, (a + b) / 2 + h * 0.98), (x + w * 0.25 + lean, a + h * 1.03), (x + lean - 6, a + h)]
    d = f'M{x} {a-6:.0f}Q{x+w/2} {(a+b)/2+8:.0f} {x+w} {b-6:.0f}L' + smooth(hem)[1:] + 'Z'
    p.shadow(d, 10, 0.35, 26, 20, '#4a3560')
    with relief(p, 60, 0.45, 0.45):
        p.path(d, p.lin((0, lt(c, 0.2)), (1, c)))
        with p.group(clip=d):
            if pattern:
                pattern(x, a, w, h)
    with p.group(clip=d):
        n = max(2, round(w / 56))
        for k in range(n + 1):
            u = x + k * w / n
            soft(p, ribbon([(u, a, 4), (u + 8 + lean * 0.5, a + h * 0.5, 20), (u + lean - 4, a + h * 1.04, 34)]), dk(c, 0.6), 0.34)
            soft(p, ribbon([(u + 24, a, 4), (u + 28 + lean * 0.5, a + h * 0.5, 12), (u + 24 + lean, a + h * 1.04, 22)]), '#fff8ec', 0.5)
    p.texture(d, 'cloth', 0.2)
    for u in (x + 12, x + w - 12) if w < 160 else (x + 12, x + w / 2, x + w - 12):
        peg(p, u, line_at(u))


GOAT = 1800, 1600


def tugged(p):
    """the goat has one end of the sheet in her mouth"""
    x0, x1 = 1610, 1850
    a, b = line_at(x0), line_at(x1)
    mouth = GOAT[0] - 306, GOAT[1] - 262
    c = '#f6ecea'
    d = (
        f'M{x0} {a-6:.0f}Q{(x0+x1)/2} {(a+b)/2+10:.0f} {x1} {b-6:.0f}C{x1+10} {b+150:.0f} {x1-30} {b+250:.0f} {x1-70} {b+300:.0f}'
        f'Q{x1-150} {b+270:.0f} {mouth[0]+110} {mouth[1]-50}Q{mouth[0]+40} {mouth[1]-4} {mouth[0]+14} {mouth[1]+16}Q{mouth[0]-14} {mouth[1]+66} {mouth[0]-46} {mouth[1]+74}'
        f'Q{mouth[0]-40} {mouth[1]+20} {mouth[0]-12} {mouth[1]-14}Q{x0-40} {a+260:.0f} {x0} {a-6:.0f}Z'
    )
    p.shadow(d, 10, 0.35, 22, 22, '#4a3560')
    with relief(p, 90, 0.45, 0.45):
        p.path(d, p.lin((0, '#fffaf4'), (1, '#e4d4e0')))
    with p.group(clip=d):
        for k in range(8):  # folds run together in her mouth
            u = x0 + (k + 0.4) * (x1 - x0) / 8
            q = [(u, line_at(u), 5), (u - 20 - k * 4, a + 200 + k * 8, 20), (mouth[0] + 50 + k * 6, mouth[1] - 60 - k * 2, 14), (mouth[0], mouth[1], 4)]
            soft(p, ribbon(q), '#7a6498', 0.42, 4)
            soft(p, ribbon([(u + 18, v + 2, w * 0.5) for u, v, w in q]), '#ffffff', 0.7, 4)
        p.line(f'M{x1+4} {b+20:.0f}C{x1-6} {b+150:.0f} {x1-40} {b+240:.0f} {x1-80} {b+286:.0f}', '#c8607c', 9, 0.6)
    for u in (x0 + 10, x0 + 120, x1 - 12):
        peg(p, u, line_at(u))


def laundry():
    p = Pic((900, 760, 2200, 1420), 35)
    x, foot, top = POLE
    p.path(oval(x + 30, foot, 70, 14), '#33204a', 'opacity=".5" filter="url(#b4)"')
    limb(p, [(x, foot), (x + 4, (foot + top) / 2), (x, top - 30)], 26, 20, '#b98260')
    p.line(smooth([(u, line_at(u)) for u in range(POLE[0], HOOK[0] + 1, 90)]), '#f4e4cc', 5)

    def stripes(x, y, w, h):
        for k, c in enumerate(('#f0b45a', '#f6e6cc', '#b8405a', '#f6e6cc', '#f0b45a')):
            p.line(f'M{x-40} {y+h*.62+k*18:.0f}q{w/2+40} 20 {w+80} 0', c, 13)
        for k in range(12):
            p.path(poly([(x + k * w / 11 + a, y + h * 0.4 + b) for a, b in ((-11, 0), (0, -16), (11, 0), (0, 16))]), '#f0b45a')

    def dots(x, y, w, h):
        for k in range(40):
            p.path(oval(x + (k % 5 + 0.5 + 0.5 * (k // 5 % 2)) * w / 5, y + (k // 5 + 0.6) * h / 8, 8, 8), '#fff2dc')

    hanging(p, 1040, 250, 330, '#3f5aa8', stripes, 0.03)
    hanging(p, 1318, 120, 210, '#e0805a', dots, 0.05)
    hanging(p, 1462, 110, 250, '#f0c85a', None, 0.04)
    tugged(p)
    return p


def kid():
    p = Pic((1400, 1180, 2020, 1640), 36)
    p.path(oval(GOAT[0] + 10, GOAT[1] - 4, 150, 18), '#33204a', 'opacity=".55" filter="url(#b10)"')
    goat(p, *GOAT, 0.92, 'tug', flip=True)
    return p


HOUSE = dict(x=2330, foot=1610, top=720, r=212)


def pigeon_tower():
    """round, of clay, with a hole for each pair"""
    p = Pic((2040, 420, W, 1760), 37)
    x, foot, top, r = HOUSE.values()
    c = '#e6b592'
    p.path(oval(x + 60, foot + 10, r * 1.3, 50), '#33204a', 'opacity=".6" filter="url(#b10)"')
    body = f'M{x-r*.9:.0f} {top}L{x-r} {foot}Q{x} {foot+86} {x+r} {foot}L{x+r*.9:.0f} {top}Z'
    p.shadow(body, 24, 0.35, 30, 10, '#33204a')
    p.path(body, p.lin((0, mix(c, SUNNY, 0.5)), (0.22, mix(SUNNY, '#ffffff', 0.1)), (0.5, c), (1, mix(c, COOL, 0.7)), to=(1, 0)))
    p.texture(body, 'plaster', 0.28)
    p.texture(body, 'rough', 0.16)
    ring = lambda y, q=1.0: f'M{x-r*q:.0f} {y}Q{x} {y+80*q:.0f} {x+r*q:.0f} {y}'
    holes = []
    for row in range(5):
        y = top + 96 + row * 118
        q = 0.91 + 0.02 * row
        p.line(ring(y + 40, q + 0.045), '#6a4a78', 22, 0.35, 'filter="url(#b4)"')
        p.line(ring(y + 26, q + 0.05), mix(c, COOL, 0.25), 18)
        p.line(ring(y + 20, q + 0.05), mix(SUNNY, c, 0.2), 9)
        for k in range(-3, 4):
            a = (k + 0.5 * (row % 2)) * 0.4
            if abs(a) > 1.25:
                continue
            u, v, w = x + math.sin(a) * r * q, y + 20 + 40 * (math.cos(a) - 0.0) - 12, 46 * math.cos(a)
            p.path(arch(u, v + 3, w * 1.36, 72), mix(SUNNY, c, 0.25 + 0.3 * (a > 0)))
            p.path(arch(u, v, w, 60), p.lin((0, '#3a2a50'), (1, '#7a5578')))
            holes.append((u, v, math.cos(a)))
    for k in range(7):  # small spikes around the roof, to sit on
        a = (k - 3) * 0.44
        u, v = x + math.sin(a) * r * 0.92, top + 26 * math.cos(a)
        p.path(poly(((u - 20, v + 6), (u, v - 62), (u + 20, v + 6))), p.lin((0, lt(c, 0.5)), (1, mix(c, COOL, 0.2 + 0.2 * (a > 0)))))
    cap = f'M{x-r*.82:.0f} {top+8}Q{x-r*.8:.0f} {top-150} {x} {top-196}Q{x+r*.8:.0f} {top-150} {x+r*.82:.0f} {top+8}Q{x} {top+60} {x-r*.82:.0f} {top+8}Z'
    p.path(cap, p.rad((0, '#fff0cc'), (0.35, SUNNY), (0.7, c), (1, mix(c, COOL, 0.6)), at=(0.28, 0.3, 0.9)))
    p.texture(cap, 'plaster', 0.25)
    p.path(poly(((x - 16, top - 186), (x, top - 262), (x + 16, top - 186))), p.lin((0, '#fff0cc'), (1, c)))
    for k, s, flip, asleep in ((1, 0.8, 0, 0), (5, 0.8, 1, 1), (9, 0.8, 1, 0), (16, 0.84, 0, 0), (24, 0.84, 1, 1), (21, 0.8, 0, 0)):
        u, v, q = holes[k % len(holes)]
        pigeon(p, u + 4, v + 24, s * 0.85, flip, ('#8d93ac', '#c9b8b4', '#a8899c')[k % 3], asleep)
    for u, v, s, flip, q in ((x - 60, top - 154, 0.9, 0, '#f2ece8'), (x + 96, top - 108, 0.85, 1, '#8d93ac')):
        pigeon(p, u, v, s, flip, q)
    # its door, and light behind it
    u, v = x - 56, foot + 30
    p.path(arch(u, v + 6, 176, 216), p.lin((0, mix(SUNNY, '#ffffff', 0.2)), (1, mix(c, COOL, 0.2))))
    hole = arch(u, v, 134, 184)
    p.path(hole, p.rad((0, '#ffe6a0'), (0.5, '#e89a50'), (1, '#6a3a48'), at=(0.5, 0.7, 0.7)))
    with p.group(clip=hole):
        p.line(hole, '#3a2038', 26, 0.6, 'filter="url(#b4)" transform="translate(8,8)"')
    leafdoor = poly(((u + 66, v - 128), (u + 150, v - 118), (u + 156, v + 10), (u + 66, v + 2)))
    p.shadow(leafdoor, 4, 0.5, 8, 8, '#33204a')
    boards(p, leafdoor, u + 60, u + 160, '#5f8f94', 30, 'V', (v - 140, v + 20))
    for dy in (-100, -30):
        p.line(f'M{u+70} {v+dy}l80 5', '#3a3048', 9)
    return p


def tea():
    """on a round tray; somebody has jumped up"""
    p = Pic((880, 1560, 1560, 1960), 38)
    x, y, r = 1216, 1716, 236
    p.path(oval(x + 24, y + 130, r * 0.9, 44), '#2a1030', 'opacity=".6" filter="url(#b10)"')
    for a, b in ((-150, 120), (150, -110), (-60, 40), (70, -50)):
        with relief(p, 24, 0.6):
            p.line(f'M{x+a} {y+20}L{x+b} {y+128}', '#8a4a38', 20)
    with relief(p, 60, 0.6, 0.6):
        p.path(oval(x, y + 14, r, 74), '#b97a2c')
        p.path(oval(x, y, r, 74), p.lin((0, '#ffe6a0'), (0.4, '#e0a03c'), (1, '#f8d27a'), to=(1, 0.6)))
    p.path(oval(x, y + 2, r * 0.88, 60), p.lin((0, '#c98a30'), (0.5, '#f6cc74'), (1, '#d99a3c'), to=(1, 0.8)))
    for q in (0.8, 0.56, 0.3):
        p.line(oval(x, y + 2, r * q, 60 * q / 0.88), '#9a6420', 3.5, 0.6)
    for k in range(20):
        a = k * 0.314
        u, v = x + math.cos(a) * r * 0.68, y + 2 + math.sin(a) * 46
        p.path(poly(((u - 9, v), (u, v - 6), (u + 9, v), (u, v + 6))), '#9a6420', 'opacity=".6"')
    soft(p, oval(x + 96, y + 18, 66, 20), '#a8401c', 0.75, 2)  # spilt
    p.path(oval(x + 96, y + 16, 60, 16), '#d8742c', 'opacity=".55"')
    return p


BASKET = 2560, 1990


def corners():
    """a mat on the floor where somebody else slept; jars that keep water cool"""
    p = Pic((0, 1500, W, H), 39)
    mat = Ground(1800, 2450, 2010, 0.87)
    body = smooth([mat.at(u, v, 20) for u, v in ((0, 0), (0, 0.5), (0, 1), (0.5, 1.03), (1, 1), (1, 0.5), (1, 0), (0.5, -0.03))], True)
    p.shadow(body, 10, 0.6, 8, 16, '#2a1838')
    with relief(p, 60, 0.5, 0.5):
        p.path(body, '#4f7f9a')
        with p.group(clip=body):
            for k in range(14):
                u = 0.02 + k * 0.074
                p.line(poly([mat.at(u, -0.1, 20), mat.at(u, 1.1, 20)], False), ('#f0e2cc', '#d8904a', '#2f5a7c')[k % 3], 15)
    p.texture(body, 'cloth', 0.4)
    basket(p, *BASKET, 330, 190, '#d9a868')
    return p


def ridge(p, pts, c, stripes):
    """one fold of a heap of cloth: points (x, y, width); stripes run across it"""
    d = ribbon(pts)
    p.shadow(d, 4, 0.45, 5, 9, '#2a1838')
    with relief(p, 62, 0.6, 0.5):
        p.path(d, c)
        with p.group(clip=d):
            for k, tone in enumerate(stripes):
                t = (k + 1) / (len(stripes) + 1) * (len(pts) - 1)
                (x0, y0, _), (x1, y1, _) = pts[int(t)], pts[min(int(t) + 1, len(pts) - 1)]
                x, y = x0 + (x1 - x0) * (t % 1), y0 + (y1 - y0) * (t % 1)
                n = math.hypot(x1 - x0, y1 - y0) or 1
                u, v = -(y1 - y0) / n * 60, (x1 - x0) / n * 60
                p.line(f'M{x-u:.0f} {y-v:.0f}Q{x+(x1-x0)/n*14:.0f} {y+(y1-y0)/n*14:.0f} {x+u:.0f} {y+v:.0f}', tone, 11)


def blanket():
    """kicked to the end of the mat; and what is still to be hung up"""
    p = Pic((1700, 1560, W, H), 41)
    wool, dark, light = '#b0486c', '#f0b45a', '#f6e4c8'
    flat = smooth([(2096, 1996), (2140, 1912), (2230, 1884), (2340, 1866), (2440, 1884), (2450, 1960), (2410, 2030), (2290, 2040), (2180, 2030)], True)
    p.shadow(flat, 10, 0.5, 8, 10, '#2a1838')
    for k in range(13):  # its fringe
        x, y = 2098 + k * 3.4, 1994 - k * 6.6
        p.line(f'M{x:.0f} {y:.0f}l{-22-3*(k%2)} {6+2*(k%3)}', light, 5)
    with relief(p, 50, 0.5, 0.5):
        p.path(flat, wool)
        with p.group(clip=flat):
            for x, tone, w in ((2128, dark, 13), (2152, light, 10), (2176, dark, 13)):
                p.line(f'M{x-30} 2060Q{x-10} 1960 {x+50} 1860', tone, w)
    for pts in (
        [(2216, 2026, 16), (2226, 1960, 50), (2270, 1900, 58), (2330, 1868, 30)],
        [(2290, 2036, 20), (2280, 1966, 62), (2320, 1904, 66), (2396, 1872, 26)],
        [(2372, 2032, 18), (2346, 1970, 58), (2380, 1916, 62), (2440, 1890, 24)],
        [(2430, 2010, 14), (2410, 1960, 46), (2436, 1920, 40), (2456, 1900, 12)],
    ):
        ridge(p, pts, wool, (dark, light, dark))
    x, y = BASKET
    for c, folds in (
        ('#efe4ec', ([(-150, -150, 40), (-120, -214, 76), (-60, -196, 60), (-20, -130, 30)], [(-120, -140, 40), (-80, -176, 66), (-20, -190, 56), (20, -140, 30)])),
        ('#5f8fb8', ([(10, -130, 30), (30, -216, 70), (90, -226, 64), (150, -150, 36)], [(30, -130, 40), (70, -176, 62), (120, -170, 50), (146, -130, 26)])),
    ):
        for fold in folds:
            ridge(p, [(x + u, y + v, w) for u, v, w in fold], c, (lt(c, 0.5),) if c == '#5f8fb8' else ())
    return p


def jar(p, x, y, s, c, band):
    """x: middle, y: foot"""
    d = (
        f'M{x-46*s:.0f} {y-270*s:.0f}Q{x-40*s:.0f} {y-236*s:.0f} {x-110*s:.0f} {y-180*s:.0f}Q{x-150*s:.0f} {y-70*s:.0f} {x-62*s:.0f} {y}H{x+62*s:.0f}'
        f'Q{x+150*s:.0f} {y-70*s:.0f} {x+110*s:.0f} {y-180*s:.0f}Q{x+40*s:.0f} {y-236*s:.0f} {x+46*s:.0f} {y-270*s:.0f}Z'
    )
    p.path(oval(x + 26 * s, y, 120 * s, 22 * s), '#2a1838', 'opacity=".6" filter="url(#b10)"')
    with relief(p, 200 * s, 0.6, 0.5):
        p.path(d, p.lin((0, lt(c, 0.3)), (0.5, c), (1, mix(c, COOL, 0.4)), to=(1, 0)))
        with p.group(clip=d):
            for k, q in enumerate((150, 128, 60)):
                p.line(f'M{x-170*s:.0f} {y-q*s:.0f}q{170*s:.0f} {40*s:.0f} {340*s:.0f} 0', band, (12, 5, 8)[k] * s)
            for k in range(9):
                u = x + (k - 4) * 32 * s
                v = y - (98 - 16 * (1 - ((k - 4) / 4.4) ** 2)) * s
                p.path(poly(((u - 14 * s, v), (u, v - 20 * s), (u + 14 * s, v), (u, v + 20 * s))), band)
    p.texture(d, 'rough', 0.18)
    with relief(p, 24 * s, 0.6):
        p.path(oval(x, y - 272 * s, 62 * s, 17 * s), lt(c, 0.2))
    p.path(oval(x, y - 273 * s, 46 * s, 11 * s), dk(c, 0.7))


def front_corners():
    p = Pic((0, 1450, W, H), 40)
    basket(p, *BASKET, 330, 190, '#d9a868', 'front')
    x, y = BASKET
    sleeve = ribbon([(x - 96, y - 196, 44), (x - 112, y - 150, 54), (x - 104, y - 96, 52), (x - 116, y - 60, 58)])
    p.shadow(sleeve, 4, 0.5, 6, 8, '#2a1838')
    with relief(p, 54, 0.55, 0.5):
        p.path(sleeve, '#efe4ec')
        p.path(ribbon([(x - 107, y - 78, 58), (x - 117, y - 54, 62)]), '#d8607a')
    jar(p, 96, 2070, 1.35, '#c9805a', '#f2dcb8')
    jar(p, 330, 2090, 0.9, '#3f8f94', '#f2d28a')
    return p


def mid():
    p = Pic((0, 150, W, 1400), 32)
    nest(p, 336, 262, 250, 'front')
    for x0, x1, y, _, c, foot in ROOFS:
        front(p, x0, x1, y, foot, c)
    mist(p, 1230, 60, 0.75, '#e8c4d8')
    return p


def terrace():
    p = Pic((0, 1080, W, H), 33)
    tiles(p)
    parapet(p)
    kilim(p, Ground(820, 1720, 1960, 0.74), ('#a8324a', '#f0b45a', '#2f7f8f', '#7a2444', '#f6e6cc'))
    bed(p, 'back')
    return p


def near():
    p = Pic((0, 1000, 1400, H), 34)
    bed(p, 'front')
    quilt(p)
    return p


def light():
    """the sun is about to rise, on the left; it has reached what is high"""
    p = Pic(seed=1)
    p.path(oval(560, 600, 900, 420), p.rad((0, '#ffdf9c/.5'), (0.5, '#ffc890/.2'), (1, '#ffc890/0')))
    for x, w, o in ((300, 160, 0.12), (760, 240, 0.14), (1300, 160, 0.1)):
        p.path(poly(((x + 200, 560), (x + 200 + w * 0.4, 560), (x + w * 2 + 900, 1700), (x + 700, 1700))), p.lin((0, f'#ffe6b4/{o}'), (1, '#ffe6b4/0')))
    return p


FAR_ITEMS = """
stork 330 236 196 0 on
paper-kite 478 610 170 14 wall
brazier 640 1026 130 0 on
bird-cage 2020 926 170 0 on
"""
WALL_ITEMS = """
cockerel 110 984 170 0 ridge
bolster 846 1066 80 0 ridge
pepper-string 1996 1140 160 0 wall
"""
TERRACE_ITEMS = """
sleeping-cat 520 1184 120 0 ridge
water-jug 1012 1172 170 0 ridge
mortar 2076 1172 120 0 ridge
potted-basil 262 1172 130 0 ridge
palm-fan 1420 1170 110 24 ridge
nightcap 470 1540 130 0 on
rag-doll 590 1480 160 -24 on
bath-clogs 300 1812 104 0 on
old-alarm-clock 500 1816 104 0 on
laundry-peg 1400 1420 84 20 flat
"""
LINE_ITEMS = """
hoopoe 958 786 150 0 ridge
"""
GOAT_ITEMS = """
tea-glass 2010 1700 110 0 on
"""
TOWER_ITEMS = """
palm-broom 2604 1640 230 -45 on
"""
TEA_ITEMS = """
coffee-pot 1120 1716 190 0 on
tea-glass 1060 1734 110 0 on
flat-bread 1340 1716 84 0 on
sesame-ring 1216 1750 96 0 slant
"""
MAT_ITEMS = """
spinning-top 1730 1850 96 0 on
carpet-beater 150 1800 230 0 wall
woolly-socks 2260 1900 110 0 on
"""
FOR_COINS = """
1020 1370  2110 1370  2090 1660  2540 1660  2700 1560  2700 2030  600 2030  600 1880  1020 1830
"""
LAYERS = [
    (back, FAR_ITEMS), (neighbour, ''), (mid, WALL_ITEMS), (terrace, TERRACE_ITEMS, FOR_COINS), (laundry, LINE_ITEMS), (kid, GOAT_ITEMS), (pigeon_tower, TOWER_ITEMS), (near, ''),
    (tea, TEA_ITEMS), (corners, MAT_ITEMS), (blanket, ''), (front_corners, ''),
]  # fmt: skip


def bake(folder):
    bake_scene(folder, 'roofs', LAYERS, light)
