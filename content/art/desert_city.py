"""The third season in the lobby: a golden city with blue domes behind a pool and palms, at noon.

The middle 1229 columns are always seen. The sky above and the sand below stay calm for what the lobby writes there.
"""
from baking.paint import *
from baking.stage import living_picture
from desert_life import camel, goat

from countryside import AREA, HEIGHT, SIZE, WIDTH

SAND, TILE, GOLD, HAZE = '#e7bb78', '#2f94a8', '#f2b335', '#f3dcae'
PALM = ('#2a4c2e', '#44702f', '#6f9a3a', '#a9c552', '#e2e08a')
POOL = [(240, 1890), (380, 1842), (600, 1826), (800, 1840), (890, 1880), (800, 1936), (590, 1956), (350, 1942)]


def arch(x, y, w, h):
    """a pointed opening; x: middle, y: foot"""
    a, top = w / 2, y - h
    return f'M{x-a:.1f} {y:.1f}V{top+w*.6:.1f}Q{x-a:.1f} {top+w*.16:.1f} {x:.1f} {top:.1f}Q{x+a:.1f} {top+w*.16:.1f} {x+a:.1f} {top+w*.6:.1f}V{y:.1f}Z'


def opening(p, x, y, w, h, lit=False):
    p.path(arch(x, y + w * 0.1, w * 1.36, h * 1.14), p.lin((0, '#fff3d6'), (1, '#d9b27a')))
    p.path(arch(x, y, w, h), p.lin((0, '#ffdf94'), (1, '#e08a3c')) if lit else p.lin((0, '#3f4a6a'), (1, '#7a5f72')))
    with p.group(clip=arch(x, y, w, h)):
        p.line(arch(x, y, w, h), '#2a1c30', w * 0.28, 0.4, 'filter="url(#b2)" transform="translate(2,3)"')


def dome(p, x, y, r, c=TILE, far=0):
    """x: middle, y: foot"""
    c = mix(c, HAZE, far)
    wall = box(x - r * 0.86, y - r * 0.34, r * 1.72, r * 0.36)
    p.path(wall, p.lin((0, lt(SAND, 0.5)), (0.5, mix(SAND, HAZE, far)), (1, dk(SAND, 0.28)), to=(1, 0)))
    y -= r * 0.3
    shape = (
        f'M{x-r*.84:.1f} {y:.1f}C{x-r*1.24:.1f} {y-r*.62:.1f} {x-r*.66:.1f} {y-r*1.12:.1f} {x:.1f} {y-r*1.52:.1f}'
        f'C{x+r*.66:.1f} {y-r*1.12:.1f} {x+r*1.24:.1f} {y-r*.62:.1f} {x+r*.84:.1f} {y:.1f}Z'
    )
    p.shadow(shape, 4, 0.3, r * 0.06, r * 0.05)
    p.path(shape, p.rad((0, lt(c, 0.66)), (0.42, c), (1, dk(c, 0.5)), at=(0.32, 0.34, 0.78)))
    with p.group(clip=shape):
        for k in (-0.78, -0.46, -0.15, 0.16, 0.47, 0.79):
            p.line(f'M{x+k*r:.1f} {y:.1f}Q{x+k*r*1.4:.1f} {y-r*.8:.1f} {x:.1f} {y-r*1.52:.1f}', lt(c, 0.6), max(1.2, r * 0.02), 0.4)
        p.path(box(x - r * 1.2, y - r * 0.13, r * 2.4, r * 0.13), mix(GOLD, HAZE, far))
    p.path(box(x - r * 0.03, y - r * 1.86, r * 0.06, r * 0.36), GOLD)
    for dy, s in ((1.6, 0.1), (1.76, 0.066), (1.88, 0.04)):
        p.path(oval(x, y - r * dy, r * s, r * s), p.rad((0, '#fff6cf'), (0.5, GOLD), (1, '#b8701c'), at=(0.35, 0.3, 0.8)))


def house(p, x, y, w, h, c, rows, columns, far=0.0):
    """x: left, y: foot"""
    c = mix(c, HAZE, far)
    d = box(x, y - h, w, h)
    p.shadow(d, 10, 0.34, w * 0.06, 8)
    p.path(d, p.lin((0, lt(c, 0.42)), (0.55, c), (1, dk(c, 0.3)), to=(1, 0)))
    p.texture(d, 'plaster', 0.16 * (1 - far))
    p.path(box(x, y - h * 0.3, w, h * 0.3), p.lin((0, '#7a4a34/0'), (1, '#7a4a34/.26')))
    p.path(box(x - 5, y - h - 9, w + 10, 15, 3), p.lin((0, lt(c, 0.7)), (1, dk(c, 0.16))))
    teeth = max(3, round(w / 26))
    for k in range(teeth):
        p.path(box(x + (k + 0.22) * w / teeth, y - h - 22, w / teeth * 0.56, 15, 3), p.lin((0, lt(c, 0.6)), (1, c)))
    size = min(w / columns * 0.36, h / rows * 0.34)
    for row in range(rows):
        for k in range(columns):
            if p.r.random() < 0.84:
                at = x + (k + 0.5) * w / columns, y - h + (row + 0.74) * h / rows
                opening(p, *at, size, size * 1.7, p.r.random() < 0.16)


def awning(p, x, y, w, c):
    """striped cloth over a stall; x: left, y: upper edge"""
    n = max(4, round(w / 24))
    p.shadow(poly(((x, y), (x + w, y), (x + w + 18, y + 56), (x - 18, y + 56))), 10, 0.5, 8, 22)
    for k in range(n):
        a, b = k / n, (k + 1) / n
        q = (x + a * w, y), (x + b * w, y), (x - 18 + b * (w + 36), y + 48), (x - 18 + a * (w + 36), y + 48)
        colour = c if k % 2 else '#fff4de'
        m = (q[2][0] + q[3][0]) / 2
        d = f'M{q[0][0]:.1f} {y}L{q[1][0]:.1f} {y}L{q[2][0]:.1f} {y+48}Q{m:.1f} {y+68} {q[3][0]:.1f} {y+48}Z'
        p.path(d, p.lin((0, lt(colour, 0.3)), (1, dk(colour, 0.18))))


def tower(p, x, y, w, h, far=0.0):
    """x: middle, y: foot"""
    c = mix('#f0cf98', HAZE, far)
    shaft = poly(((x - w / 2, y), (x - w * 0.4, y - h), (x + w * 0.4, y - h), (x + w / 2, y)))
    p.shadow(shaft, 10, 0.35, 12, 6)
    p.path(shaft, p.lin((0, lt(c, 0.55)), (0.45, c), (1, dk(c, 0.36)), to=(1, 0)))
    p.texture(shaft, 'plaster', 0.14)
    for k in range(1, 5):
        yy = y - h * k / 5
        p.path(box(x - w * 0.47, yy, w * 0.94, 9, 3), mix(TILE, HAZE, far + 0.1))
        p.path(arch(x, yy + h * 0.12, w * 0.2, w * 0.44), '#4a4a66')
    balcony = y - h
    p.path(poly(((x - w * 0.42, balcony + 22), (x - w * 0.72, balcony), (x + w * 0.72, balcony), (x + w * 0.42, balcony + 22))), dk(c, 0.2))
    p.path(box(x - w * 0.74, balcony - 14, w * 1.48, 15, 4), p.lin((0, lt(c, 0.7)), (1, c)))
    lantern = box(x - w * 0.32, balcony - w * 0.98, w * 0.64, w * 0.86)
    p.path(lantern, p.lin((0, lt(c, 0.5)), (0.5, c), (1, dk(c, 0.32)), to=(1, 0)))
    p.path(arch(x, balcony - 14, w * 0.26, w * 0.6), '#4a4a66')
    dome(p, x, balcony - w * 0.84, w * 0.42, far=far)


def sky():
    p = Pic(AREA, 12)
    p.path(box(0, 0, *SIZE), p.lin((0, '#2388ad'), (0.2, '#56b3c2'), (0.36, '#a6d8c8'), (0.47, '#fbe6b4'), (0.56, '#f8d391')))
    p.path(oval(560, 660, 900, 760), p.rad((0, '#fffbe0/.95'), (0.16, '#fff3bd/.7'), (0.5, '#ffe49a/.28'), (1, '#ffe49a/0')))
    p.path(oval(560, 660, 96, 96), p.rad((0, '#ffffff'), (0.8, '#fffbe2'), (1, '#fff0b0')))
    for x, y, s in ((1490, 470, 1.2), (240, 930, 0.9), (1770, 800, 1.0), (1080, 300, 0.7)):
        cloud(p, x, y, s, 7)
    hill(p, [(-20, 1230), (260, 1160), (540, 1210), (900, 1130), (1300, 1200), (1640, 1120), (2070, 1190)], '#d9b49a', 1500, '#f8dfb6')
    hill(p, [(-20, 1330), (420, 1240), (760, 1300), (1180, 1260), (1560, 1310), (2070, 1230)], '#e6bd84', 1780, '#f8dca6')
    return p


def city():
    """from the back to the front, each row nearer and clearer"""
    p = Pic(AREA, 31)
    r = p.r
    tones = ('#eac387', '#f2d3a0', '#e0ae74', '#f4dcb4', '#e9b98c')
    for x, w, h in ((380, 130, 250), (520, 120, 330), (640, 150, 390), (1250, 150, 400), (1410, 120, 310), (1530, 150, 240)):
        house(p, x, 1560, w, h, r.choice(tones), 3, 2, 0.46)
    for x, y, s in ((580, 1240, 46), (1330, 1172, 56), (1600, 1330, 40)):
        dome(p, x, y, s, r.choice((TILE, '#4fae9c')), 0.4)
    tower(p, 760, 1570, 62, 560, 0.2)
    tower(p, 1292, 1570, 62, 610, 0.2)
    # the palace
    house(p, 800, 1620, 450, 380, '#f3d4a0', 2, 5, 0.12)
    for x, s in ((862, 62), (1188, 62)):
        dome(p, x, 1228, s)
    dome(p, 1025, 1232, 152)
    for x, y, w, h, rows, columns in (
        (250, 1650, 170, 210, 2, 2),
        (400, 1662, 210, 290, 3, 3),
        (590, 1670, 190, 230, 2, 3),
        (1270, 1668, 200, 260, 3, 3),
        (1450, 1660, 190, 310, 3, 2),
        (1630, 1650, 180, 200, 2, 2),
    ):
        house(p, x, y, w, h, r.choice(tones), rows, columns, 0.05)
    dome(p, 505, 1366, 66, '#4fae9c')
    dome(p, 1545, 1344, 62)
    dome(p, 1370, 1402, 48, '#d9764c')
    # the wall and its gate
    wall = box(200, 1612, 1650, 130)
    p.shadow(wall, 10, 0.4, 0, 12)
    p.path(wall, p.lin((0, '#f6dcae'), (0.6, '#e5b678'), (1, '#bf8850')))
    for row in range(5):
        for k in range(42):
            x = 200 + k * 40 + row % 2 * 20
            p.path(box(x, 1618 + row * 25, 37, 22, 4), mix('#eec48a', r.choice(('#d39f64', '#f7dfb6')), r.random() * 0.7), 'opacity=".5"')
    p.path(wall, p.lin((0, '#7a4a34/0'), (1, '#7a4a34/.34')))
    for k in range(41):
        p.path(box(206 + k * 40, 1590, 24, 26, 4), p.lin((0, '#fff0cc'), (1, '#e5b678')))
    for x in (880, 1090):
        house(p, x, 1750, 80, 236, '#eec48a', 2, 1)
    gate = arch(1025, 1750, 130, 184)
    p.path(arch(1025, 1752, 176, 222), p.lin((0, TILE), (1, dk(TILE, 0.3))))
    p.path(arch(1025, 1752, 150, 202), GOLD)
    p.path(gate, p.lin((0, '#5a3a4a'), (0.5, '#a86a48'), (1, '#ffd08a')))
    for x, w, c in ((330, 150, '#d4573f'), (610, 170, '#2f94a8'), (1250, 160, '#e89a34'), (1520, 150, '#8a5aa8')):
        awning(p, x, 1664, w, c)
        for k in range(5):
            p.path(oval(x + 12 + k * w / 5, 1742, w / 12, 13), r.choice(('#e2703a', '#f2b335', '#a8442f', '#6f9a3a')))
        p.path(box(x - 6, 1746, w + 12, 30, 4), p.lin((0, '#b5834f'), (1, '#7a4e30')))
    return p


def sand():
    p = Pic(AREA, 5)
    r = p.r
    edge = [(-20, 1742), (420, 1764), (1000, 1750), (1600, 1768), (2070, 1740)]
    d = smooth(edge) + f'L{WIDTH+20} {HEIGHT+20}L-20 {HEIGHT+20}Z'
    p.path(d, p.lin((0, '#f7dda6'), (0.35, '#edc384'), (1, '#d09a5a')))
    p.texture(d, 'rough', 0.14)
    with p.group(clip=d, blur=4):
        for k in range(130):  # waves that the wind has left
            y = 1790 + k * k * 0.056 + r.uniform(-6, 6)
            x = r.uniform(-300, 1950)
            w = (240 + (y - 1700) * 0.9) * r.uniform(0.5, 1.1)
            b = 3 + (y - 1700) * 0.012
            bend = r.uniform(-1, 1) * b * 2
            d2 = f'M{x:.0f} {y:.0f}Q{x+w*.5:.0f} {y-b*3+bend:.0f} {x+w:.0f} {y:.0f}Q{x+w*.5:.0f} {y-b+bend:.0f} {x:.0f} {y:.0f}Z'
            p.path(d2, '#fff3cf', 'opacity=".5"')
            with p.group(move=(0, b * 1.6)):
                p.path(d2, '#a8692f', 'opacity=".2"')
    y, row = 1762.0, 0
    while y < 2740:  # a way of flat stones to the gate, half under the sand
        t = (y - 1762) / 980
        h = 13 + t * 46
        middle, half, x = 1030 + 40 * math.sin(t * 2.4), 56 + t * 150, 0.0
        x = -half - r.uniform(0, 30) - row % 2 * 24
        while x < half:
            w = h * r.uniform(1.7, 3.1)
            if r.random() < 0.9:
                stone(p, middle + x, y + r.uniform(-3, 3), w, h, mix('#f3dcb0', '#c2935f', r.random() ** 1.4))
            x += w + h * 0.22
        y, row = y + h * 1.14, row + 1
    for side in (-1, 1):
        for _ in range(90):
            t = r.random()
            y = 1770 + t * 960
            x = 1030 + 40 * math.sin(t * 2.4) + side * (70 + t * 190 + r.uniform(0, 30))
            p.path(oval(x, y, 20 + t * 70, 7 + t * 16), '#e9be80', 'filter="url(#b4)" opacity=".4"')
    # the pool
    q = smooth(POOL, True)
    with p.group(blur=10, op=0.6):
        p.line(q, '#9c6a3c', 40)
    p.path(q, p.lin((0, '#c9efe0'), (0.4, '#58b8bd'), (1, '#1f7f96')))
    with p.group(clip=q):
        with p.group(blur=4, op=0.45, tf='translate(0,3560) scale(1,-1)'):
            for x, w, h, c in ((300, 120, 110, '#e9b98c'), (440, 150, 150, '#f2d3a0'), (640, 120, 100, '#eac387')):
                p.path(box(x, 1730 - h, w, h), c)
            p.path(oval(515, 1560, 50, 60), TILE)
        for _ in range(130):
            y = r.uniform(1826, 1966)
            p.path(oval(r.uniform(240, 890), y, r.uniform(12, 60), 1.6), r.choice(('#ffffff', '#e4fbef', '#14687e')), f'opacity="{r.uniform(.2,.55):.2f}"')
    for x, y in POOL + [(300, 1862), (490, 1832), (710, 1830), (856, 1856), (856, 1912), (700, 1950), (460, 1954), (280, 1918)]:
        s = r.uniform(34, 60)
        p.shadow(oval(x + 6, y + s * 0.2, s * 0.7, s * 0.2), 4, 0.4, 4, 6)
        stone(p, x - s / 2, y - s * 0.3, s, s * 0.56, mix('#e0b888', '#a87c5c', r.random()))
    for x, y, h in ((248, 1876, 90), (290, 1934, 80), (886, 1876, 84), (830, 1934, 70), (470, 1966, 60)):
        blades(p, x, y, h, 16, 0.4, ('#3f6b3a', '#6f9a3a', '#c9d46a'))
    return p


def fronds(p, x, y, s, n=11, cols=PALM):
    """a palm's crown"""
    r = p.r
    order = sorted((-math.pi * 1.13 + math.pi * 1.26 * k / (n - 1) for k in range(n)), key=lambda a: -abs(a + math.pi / 2))
    for a in order:
        L = r.uniform(290, 390) * s
        out = math.cos(a), math.sin(a)
        end = x + out[0] * L, y + out[1] * L * 0.62 + abs(out[0]) * 150 * s
        mid = x + out[0] * L * 0.55, y + out[1] * L * 0.74 - 60 * s
        at = lambda t: tuple((1 - t) ** 2 * (x, y)[i] + 2 * t * (1 - t) * mid[i] + t * t * end[i] for i in (0, 1))
        for k in range(34):
            t = 0.06 + 0.94 * k / 33
            (u, v), (u2, v2) = at(t), at(min(1, t + 0.04) if t < 1 else t)
            along = math.atan2(v2 - v, u2 - u) if t < 1 else math.atan2(end[1] - mid[1], end[0] - mid[0])
            size = (58 + 46 * math.sin(t * math.pi)) * s * (1 - 0.4 * t)
            for side in (-1, 1):
                turn = along + side * (0.95 - 0.5 * t) + 0.3 * math.cos(along)
                light = 0.56 + 0.34 * (math.cos(turn) * SUN[0] + math.sin(turn) * SUN[1]) - 0.16 * (side * out[0] > 0) + r.gauss(0, 0.07)
                p.path(leaf(u, v, size, turn, 0.085), ramp(cols, light))
        p.line(f'M{x:.1f} {y:.1f}Q{mid[0]:.1f} {mid[1]:.1f} {end[0]:.1f} {end[1]:.1f}', '#c9b45a', 5 * s, 0.8)


def palm(p, x, y, s, lean, n=11):
    """x, y: foot"""
    top = x + lean * 150 * s, y - 640 * s
    with p.group(blur=10, op=0.4):
        p.path(oval(x + 90 * s, y + 4, 190 * s, 22 * s), '#7a4a2c')
    trunk = [(x, y), (x + lean * 34 * s, y - 220 * s), (x + lean * 90 * s, y - 440 * s), top]
    limb(p, trunk, 66 * s, 36 * s, '#a9794c')
    for k in range(22):
        t = k / 22
        a = x + lean * 150 * s * t**1.4
        w = (64 - 28 * t) * s / 2
        p.line(f'M{a-w:.1f} {y-640*s*t:.1f}q{w:.1f} {12*s:.1f} {2*w:.1f} 0', '#5f3d28', 5 * s, 0.6)
    fronds(p, *top, s, n)
    for dx, dy in ((-26, 18), (0, 30), (26, 16), (-10, 6), (14, 8)):
        p.path(oval(top[0] + dx * s, top[1] + dy * s, 19 * s, 21 * s), p.rad((0, '#e8a860'), (1, '#6a3d22'), at=(0.35, 0.3, 0.8)))


def palms():
    p = Pic(AREA, 9)
    palm(p, 1700, 1790, 0.66, 0.5)
    palm(p, 330, 1800, 0.74, -0.4)
    palm(p, 90, 1960, 1.3, 0.6)
    palm(p, 1960, 1930, 1.25, -0.7)
    return p


def corners():
    """jars, a carpet and large plants"""
    p = Pic(AREA, 8)
    r = p.r
    for x, y, s, c in ((1500, 1900, 1.0, '#c9693c'), (1590, 1930, 1.25, '#2f94a8'), (1440, 1940, 0.8, '#e0a050')):
        d = (
            f'M{x-20*s} {y-120*s}Q{x-16*s} {y-100*s} {x-50*s} {y-74*s}Q{x-66*s} {y-20*s} {x-26*s} {y}H{x+26*s}'
            f'Q{x+66*s} {y-20*s} {x+50*s} {y-74*s}Q{x+16*s} {y-100*s} {x+20*s} {y-120*s}Z'
        )
        p.shadow(oval(x + 20 * s, y, 60 * s, 12 * s), 10, 0.6, 10, 4)
        p.path(d, p.lin((0, lt(c, 0.55)), (0.4, c), (1, dk(c, 0.5)), to=(1, 0)))
        with p.group(clip=d):
            for k, band in enumerate(('#fff0cc', GOLD, '#fff0cc')):
                p.line(f'M{x-80*s} {y-(78-k*13)*s}q{80*s} {16*s} {160*s} 0', band, 5 * s, 0.8)
        p.path(oval(x, y - 121 * s, 27 * s, 8 * s), p.lin((0, lt(c, 0.6)), (1, dk(c, 0.1))))
        p.path(oval(x, y - 121 * s, 19 * s, 5 * s), dk(c, 0.7))
    for x0, side in ((-30, 1), (2078, -1)):
        for k in range(26):
            a = -math.pi / 2 + side * (0.02 + 1.2 * k / 26) + r.gauss(0, 0.05)
            base = x0 + side * r.uniform(0, 150), 2760
            p.path(leaf(*base, r.uniform(300, 520), a, 0.07), ramp(('#3a6648', '#5f9466', '#9cc48a', '#dcebb4'), r.uniform(0.1, 0.95)))
    return p


def travellers():
    """a camel of the caravan, and the young goat that came with it"""
    p = Pic((600, 1380, 1660, 1860), 10)
    p.path(oval(1446, 1782, 150, 15), '#7a4a2c', 'opacity=".5" filter="url(#b10)"')
    camel(p, 1406, 1784, 0.5, cloth='#c23a4a', mood='glad')
    goat(p, 740, 1594, 0.3)  # on the wall, of course
    return p


def carpet():
    """a flying one"""
    p = Pic((880, 560, 1210, 730))
    with p.group(move=(880, 560)):
        _carpet(p)
    return p


def _carpet(p):
    d = 'M18 92Q70 40 140 62T300 40Q318 70 306 96Q240 130 168 116T36 140Q14 120 18 92Z'
    p.path(d, p.lin((0, '#e8604a'), (0.5, '#c43a4a'), (1, '#7a2450')))
    with p.group(clip=d):
        inner = 'M44 98Q84 62 142 80T284 62Q292 76 284 86Q232 112 166 98T54 122Q40 112 44 98Z'
        p.path(inner, p.lin((0, '#2f94a8'), (1, '#1f5f88')))
        p.line(inner, GOLD, 6)
        for x, y in ((96, 88), (150, 92), (206, 88), (256, 78)):
            p.path(poly(((x - 15, y), (x, y - 11), (x + 15, y), (x, y + 11))), '#ffe08a')
        p.line(d, '#ffd65a', 8, 0.9)
    for k in range(7):
        p.line(f'M{20-k*.6} {96+k*6.4}l-14 {5+k}', '#ffe9b0', 3)
        p.line(f'M{303+k*.6} {44+k*7}l15 {-4+k}', '#ffe9b0', 3)


def light():
    p = Pic(AREA, 1)
    p.path(box(0, 0, *SIZE), p.rad((0, '#fff0b0/.34'), (0.5, '#ffdf9a/.10'), (1, '#ffb870/0'), at=(0.27, 0.24, 0.8)))
    return p


NEAR_LIFE = """
lizard 640 2070 96 0 on
"""
MOVING = """
dove 1290 900 84 0 air
"""
MIDDLE = 474, 900, 1574, 2000  # what the round preview shows
LAYERS = [(sky, ''), (city, ''), (sand, ''), (travellers, ''), (palms, ''), (corners, NEAR_LIFE)]


def paint():
    return living_picture(LAYERS, light, SIZE, {'carpet': carpet()}, MOVING)
