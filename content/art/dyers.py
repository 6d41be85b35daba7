"""The dyers' yard from the roofs on a clear morning: a young goat has run through all its colours. Pictures from back to front."""
from baking.paint import *
from baking.relief import relief
from baking.stage import bake_scene

from desert_city import dome, palm
from desert_kit import *
from furniture import basket
from desert_life import goat, person

SKY, FAR = -1000, 4700  # where the horizon lies, far above the picture; how flat circles on the ground are
CLAY, SUNNY, COOL = '#d9a877', '#f2cf9c', '#7f7a9c'
LEFT, RIGHT, END = -1450, 1590, 1.74  # the yard: its walls, and how far it goes back
TALL, HIGH, LOW, STEP = 780, 640, 430, 52  # the houses on its left, behind it and on its right; the vats' block
DYES = dict(
    indigo='#2b4aa8', madder='#b8283a', saffron='#f0a81e', sea='#17a09a', leaf='#4c9a3c', violet='#8440a4', rose='#e8608e', lime='#f2ead8', rust='#d8602a', night='#3a2c5e',
)  # fmt: skip
ROWS = (  # from the front to the back
    ('lime', 'madder', 'sea', 'saffron', 'indigo'),
    ('saffron', 'indigo', 'rose', 'leaf', 'rust'),
    ('madder', 'leaf', 'violet', 'saffron', 'sea'),
    ('indigo', 'rust', 'lime', 'madder', 'violet'),
    ('rose', 'saffron', 'sea', 'indigo', 'leaf'),
)


def at(x, z, up=0.0):
    """a point of the yard: x from its middle, z: 1 at the picture's lower edge, more further back; all in pixels of the lower edge"""
    return 1366 + x / z, SKY + (H - SKY - up) / z


def quad(p, points, c):
    d = poly([at(*point) for point in points])
    p.path(d, c)
    return d


def house(p, x0, x1, z0, z1, up, c, haze=0.0, windows=2, base=0.0):
    """a cube of clay, seen from above"""
    c = mix(c, '#f0dcc4', haze)
    front = quad(p, ((x0, z0, base), (x1, z0, base), (x1, z0, up), (x0, z0, up)), p.lin((0, lt(c, 0.06)), (1, dk(c, 0.2 * (1 - haze)))))
    if x1 < 0:
        quad(p, ((x1, z0, base), (x1, z1, base), (x1, z1, up), (x1, z0, up)), mix(dk(c, 0.36), '#8f86a8', 0.4))
    if x0 > 0:
        quad(p, ((x0, z0, base), (x0, z1, base), (x0, z1, up), (x0, z0, up)), lt(c, 0.3))
    roof = quad(p, ((x0, z0, up), (x1, z0, up), (x1, z1, up), (x0, z1, up)), p.lin((0, lt(c, 0.5)), (1, lt(c, 0.28))))
    p.line(roof, lt(c, 0.65), 12 / z0, 0.9)
    with p.group(clip=roof):
        a, b = at(x0 + 16, z0 * 1.004, up), at(x0 + 16, z1, up)
        p.line(poly((b, a), False), dk(c, 0.5), 16 / z0, 0.4, 'filter="url(#b4)"')
        p.line(poly((b, at(x1, z1, up)), False), dk(c, 0.5), 20 / z0, 0.4, 'filter="url(#b4)"')
    p.texture(front + roof, 'plaster', 0.2 * (1 - haze))
    for k in range(windows):
        u, v = at(x0 + (x1 - x0) * (k + 0.5) / windows, z0, base + (up - base) * 0.42)
        s = 62 / z0
        p.path(pointed(u, v, s * 1.3, s * 1.9), lt(c, 0.4))
        p.path(pointed(u, v - 2, s * 0.9, s * 1.6), p.lin((0, mix('#3a3450', c, haze * 0.7)), (1, mix('#6a5470', c, haze * 0.7))))


def town(p):
    """it climbs behind the yard"""
    r = p.r
    p.path(box(0, 0, W, 1000), p.lin((0, '#f4e2cc'), (1, CLAY)))
    for row, z in enumerate((3.5, 3.2, 2.9, 2.62, 2.36)):
        x = -1400 * z
        while x < 1400 * z:
            w = r.uniform(380, 640)
            up = r.uniform(260, 640)
            house(p, x, x + w - r.choice((0, 0, 60)), z, z + 0.24, up, r.choice(('#e9b98a', '#d99a6c', '#f4d2a4', '#cf8a68', '#e8d8c0')), 0.44 - 0.1 * row, r.randint(1, 3))
            if r.random() < 0.34:
                u, v = at(x + w / 2, z + 0.12, up)
                dome(p, u, v, 150 / z, r.choice(('#2f94a8', '#4fae9c', '#e8d8c0')), 0.3 - 0.06 * row)
            elif r.random() < 0.3:
                u, v = at(x + w * 0.96, z - 0.04, 0)
                palm(p, u, v, 0.34 - 0.04 * (4 - row), r.uniform(-0.5, 0.5), 9)
            x += w
    with p.group(blur=24, op=0.34):
        p.path(box(-50, -20, W + 100, 130), '#fdf0dc')


def walls(p):
    """the houses around the yard with their flat roofs"""
    house(p, LEFT - 200, RIGHT + 200, END, 2.3, HIGH, '#d08a5e', 0, 0)
    house(p, RIGHT, RIGHT + 2600, 0.9, END + 0.2, LOW, '#e8b684', 0, 0)
    house(p, LEFT - 2600, LEFT, 0.9, END + 0.3, TALL, '#e6cdb4', 0, 0)


def arcade(p, part):
    """an open hall at the far end, where cloth is beaten and folded"""
    n, start = 6, LEFT + 230
    w = (RIGHT - start) / n
    if part == 'back':
        for k in range(n):
            x, y = at(start + (k + 0.5) * w, END)
            d = pointed(x, y, w * 0.76 / END, 400 / END)
            p.path(d, p.lin((0, '#3a2c48'), (0.6, '#6a4a58'), (1, '#a87a62')))
            with p.group(clip=d):
                p.path(box(x - 200, y - 70, 400, 24), '#2c2038', 'opacity=".55"')
                for j in range(5):  # folded cloth lies in the dark
                    c = mix(p.r.choice(list(DYES.values())), '#4a3448', 0.45)
                    p.path(box(x - 96 + j * 42, y - 70 - 16 * (1 + j * 3 % 4), 38, 16 * (1 + j * 3 % 4), 5), c)
        return
    for k in range(n + 1):
        x, y = at(start + k * w, END)
        a = w * 0.12 / END
        d = poly(((x - a, y + 6), (x - a, y - 190), (x + a, y - 190), (x + a, y + 6)))
        p.shadow(d, 4, 0.5, 8, 6)
        p.path(d, p.lin((0, '#f0cfa2'), (0.4, '#d9a878'), (1, '#9a7068'), to=(1, 0)))
        p.texture(d, 'plaster', 0.2)
        for top, h, out in ((y - 196, 16, 8), (y - 8, 16, 8)):
            p.path(box(x - a - out, top, 2 * a + 2 * out, h, 3), p.lin((0, '#f8dcb0'), (1, '#b98a68')))


def ground(p):
    floor = quad(p, ((LEFT, 0.98), (RIGHT, 0.98), (RIGHT, END), (LEFT, END)), p.lin((0, '#e2bc92'), (1, '#d0a074')))
    with p.group(clip=floor):
        z = END
        while z > 0.97:  # worn slabs
            step, x = 0.036 * z, LEFT - p.r.uniform(0, 100)
            while x < RIGHT:
                w = p.r.uniform(120, 260)
                t = mix('#dcb28a', p.r.choice(('#cc9c74', '#e6c69c', '#c49c84')), p.r.random() * 0.7)
                quad(p, ((x + 5, z), (x + w - 5, z), (x + w - 5, z - step * 0.92), (x + 5, z - step * 0.92)), t)
                x += w
            z -= step
    p.texture(floor, 'plaster', 0.24)


def vats():
    """where they are: x, z, colour"""
    for row, colours in enumerate(ROWS):
        for k, c in enumerate(colours):
            yield -860 + k * 460 + row % 2 * 230, 1.17 + 0.1 * row, DYES[c], 150 + (row * 37 + k * 53) % 30


def platform(p):
    """the block of clay that the vats are set into"""
    edge = [(-1090, 1.64), (-1110, 1.4), (-1090, 1.13), (-900, 1.087), (-300, 1.08), (500, 1.09), (1180, 1.082), (1420, 1.12), (1450, 1.3), (1440, 1.62), (800, 1.64), (-400, 1.645)]
    foot, top = smooth([at(x, z) for x, z in edge], True), smooth([at(x, z, STEP) for x, z in edge], True)
    p.shadow(foot, 24, 0.5, 26, 14)
    p.path(foot, '#a87458')
    p.path(poly([at(x, z) for x, z in edge[2:8]] + [at(x, z, STEP) for x, z in edge[7:1:-1]]), p.lin((0, '#c99874'), (1, '#8a5c50')))
    p.path(top, p.lin((0, '#ecc898'), (1, '#dcb084')))
    p.texture(top, 'rough', 0.22)
    with p.group(clip=top):
        for x, z, c, _ in vats():  # years of colour around each of them
            for _ in range(5):
                u, v = at(x + p.r.gauss(0, 210), z + p.r.gauss(0, 0.026), STEP)
                w = p.r.uniform(30, 110) / z
                p.path(oval(u, v, w, w * 0.45), c, f'opacity="{p.r.uniform(.12,.32):.2f}" filter="url(#b{p.r.choice((2, 4))})"')
    return top


def vat(p, x, z, c, r, part='back'):
    """x, z: its middle"""
    u, v = at(x, z, STEP + 26)
    a = r / z
    b = a * (v - SKY) / FAR
    rim = 0.24 * a
    if part == 'back':
        p.path(oval(u + a * 0.16, v + b * 0.3 + 20 / z, a + rim, b + rim * 0.7), '#4a2c38', 'opacity=".45" filter="url(#b10)"')
        p.path(oval(u, v + 24 / z, a + rim * 1.16, b + rim * 0.8), p.lin((0, '#c08c68'), (1, '#94644e'), to=(1, 0.6)))
        ring = oval(u, v, a + rim, b + rim * 0.7)
        p.path(ring, p.lin((0, '#fbe4bc'), (0.5, '#eccaa0'), (1, '#cf9f78'), to=(0.8, 1)))
        p.texture(ring, 'rough', 0.24)
        hole = oval(u, v, a, b)
        p.path(hole, p.lin((0, dk(mix(CLAY, c, 0.5), 0.5)), (1, mix(CLAY, c, 0.6))))
        with p.group(clip=hole):
            dye = oval(u, v + 26 / z, a * 0.99, b)
            p.path(dye, p.lin((0, dk(c, 0.42)), (0.45, c), (1, lt(c, 0.2))))
            p.path(oval(u + a * 0.2, v + b * 0.62, a * 0.5, b * 0.2), lt(c, 0.8), 'opacity=".5" filter="url(#b4)"')
            for _ in range(7):
                q = p.r.uniform(0.1, 0.5)
                m, n = u + p.r.uniform(-0.7, 0.7) * a, v + 26 / z + p.r.uniform(-0.5, 0.6) * b
                p.line(f'M{m-a*q*.4:.0f} {n:.0f}q{a*q*.4:.0f} {b*.07:.0f} {a*q*.8:.0f} 0', lt(c, 0.7), 3, 0.4)
        runs(p, u, v, a, b, rim, c, 7)
        return
    d = f'M{u-a-rim:.1f} {v:.1f}A{a+rim:.1f} {b+rim*.7:.1f} 0 0 0 {u+a+rim:.1f} {v:.1f}H{u+a:.1f}A{a:.1f} {b:.1f} 0 0 1 {u-a:.1f} {v:.1f}Z'
    p.path(d, p.lin((0, '#efd0a4'), (0.5, '#f2d2a6'), (1, '#d0a078'), to=(1, 0.3)))
    p.texture(d, 'rough', 0.24)
    runs(p, u, v, a, b, rim, c, 4)


def runs(p, u, v, a, b, rim, c, n):
    """where it has run over the rim"""
    for _ in range(n):
        t, w = p.r.uniform(0.1, 3.04), rim * p.r.uniform(0.16, 0.42)
        m, k = u + math.cos(t) * a, v + math.sin(t) * b
        out = math.cos(t) * rim * 0.9, rim * (0.5 * math.sin(t) + p.r.uniform(0.1, 0.9))
        p.line(f'M{m:.1f} {k:.1f}Q{m+out[0]:.1f} {k+out[1]*.4:.1f} {m+out[0]*1.1:.1f} {k+out[1]:.1f}', c, w, 0.8)
        p.path(oval(m, k + 1, w * 1.1, w * 0.5), c, 'opacity=".8"')


TRACK = (  # where the goat has run, from vat to vat: x, z, up
    (('leaf', [(980, 1.62), (850, 1.6)]), ('indigo', [(400, 1.6), (290, 1.54), (170, 1.5)]), ('lime', [(60, 1.44), (-60, 1.42), (-100, 1.4)]),
     ('violet', [(-60, 1.33), (10, 1.31), (60, 1.3)]), ('rose', [(330, 1.24), (290, 1.22), (380, 1.19)]),
     ('saffron', [(470, 1.13), (420, 1.1), (330, 1.06), (60, 1.046), (-300, 1.05), (-700, 1.06), (-1080, 1.1), (-1260, 1.15), (-1330, 1.2)]))
)  # fmt: skip


def hoofprint(p, at, size, turn, c):
    with p.group(tf=f'translate({at[0]:.0f},{at[1]:.0f}) scale({size:.2f},{.62*size:.2f}) rotate({turn:.0f})'):
        for side in (-1, 1):
            p.path(f'M-15 {side*4}Q-13 {side*17} 4 {side*15}Q20 {side*10} 23 {side*3}Q6 {side*2} -15 {side*4}Z', c, 'opacity=".88"')


def hoofprints(p):
    for colour, way in TRACK:
        for (x0, z0), (x1, z1) in zip(way, way[1:]):
            n = max(2, int(math.dist((x0, z0 * FAR), (x1, z1 * FAR)) / 64))
            for k in range(n):
                x, z = x0 + (x1 - x0) * k / n, z0 + (z1 - z0) * k / n
                a = math.atan2((z1 - z0) * FAR, x1 - x0) + math.pi / 2
                s = 1 if k % 2 else -1
                spot = at(x + s * math.cos(a) * 26, z + s * math.sin(a) * 26 / FAR, STEP if z > 1.085 and x > -1080 else 0)
                hoofprint(p, spot, 1 / z, math.degrees(math.atan2(-(z1 - z0) * FAR * 0.5, x1 - x0)), DYES[colour])


def prints_up(p):
    """to the roof, where it is still"""
    for k in range(1, 14):
        z = 1.22 + 0.034 * k
        hoofprint(p, at(LEFT + 60 + k % 2 * 50, z, TALL * k / 13), 1 / z, -70, DYES['saffron'])
    for k in range(5):
        hoofprint(p, at(LEFT - 30 - k * 34, 1.64 - k * 0.022, TALL), 0.62, 160, DYES['saffron'])


def shade(p):
    """the tall house keeps the morning cool on its side"""
    edge = [(LEFT + 600, 0.96), (LEFT + 560, 1.41), (LEFT + 420, 1.41), (LEFT + 420, 1.58), (LEFT + 560, 1.58), (LEFT + 560, END)]
    d = poly([at(LEFT, 0.96), *[at(*q) for q in edge], at(LEFT, END)])
    p.path(d, '#2c3a8a', 'opacity=".36"')
    p.path(d, '#5a3a70', 'opacity=".12" filter="url(#b4)"')


def stairs(p):
    """from the yard up to the tall house's roof"""
    n = 13
    for k in range(n, 0, -1):
        z = 1.2 + 0.034 * k
        up, low, a, b = TALL * k / n, TALL * (k - 1) / n, LEFT, LEFT + 180
        quad(p, ((b, z, 0), (b, z + 0.036, 0), (b, z + 0.036, up), (b, z, up)), '#7a6a8c')
        quad(p, ((a, z, low), (b, z, low), (b, z, up), (a, z, up)), p.lin((0, '#9c8496'), (1, '#85708a')))
        tread = quad(p, ((a, z, up), (b, z, up), (b, z + 0.035, up), (a, z + 0.035, up)), '#d0b4ae')
        p.line(poly((at(a, z, up), at(b, z, up)), False), '#ecd6c8', 4, 0.8)
        p.texture(tread, 'rough', 0.3)


def roofs(p):
    """what is laid out to dry on them"""
    for x, z, w, h, up, c in (
        (LEFT - 620, 1.34, 360, 0.075, TALL, 'rose'), (LEFT - 1010, 1.38, 330, 0.1, TALL, 'saffron'), (LEFT - 600, 1.5, 420, 0.1, TALL, 'sea'),
        (RIGHT + 130, 1.44, 320, 0.1, LOW, 'indigo'), (RIGHT + 520, 1.5, 360, 0.09, LOW, 'lime'),
        (-760, 1.9, 420, 0.15, HIGH, 'leaf'), (560, 1.96, 500, 0.13, HIGH, 'violet'),
    ):  # fmt: skip
        q = at(x, z + h, up), at(x + w, z + h, up), at(x + w, z, up), at(x, z, up)
        sheet(p, q, mix(DYES[c], '#f0d8b0', 0.12), 4, 0, 0.02, True, ((0.08, 0.05, lt(DYES[c], 0.6)), (0.86, 0.05, lt(DYES[c], 0.6))))


def back():
    p = Pic(seed=201)
    town(p)
    walls(p)
    arcade(p, 'back')
    ground(p)
    platform(p)
    for place in sorted(vats(), key=lambda v: -v[1]):
        vat(p, *place)
    hoofprints(p)
    shade(p)
    stairs(p)
    roofs(p)
    prints_up(p)
    return p


def hall():
    p = Pic(seed=202)
    arcade(p, 'front')
    for k, (x, w, h, c) in enumerate(((-1130, 300, 420, 'madder'), (-690, 330, 300, 'saffron'), (-260, 360, 470, 'indigo'), (190, 260, 330, 'rose'), (560, 380, 450, 'sea'), (1090, 300, 350, 'rust'))):
        a, b = at(x, END - 0.002, HIGH), at(x + w, END - 0.002, HIGH)
        sheet(p, (a, b, (b[0], b[1] + h / END), (a[0], a[1] + h / END)), DYES[c], 4, 0.6)
        q = at(x, END + 0.05, HIGH), at(x + w, END + 0.05, HIGH)
        p.path(poly((*q, b, a)), lt(DYES[c], 0.25))
    return p


def frame(p, x0, x1, z, up, cloths):
    """two posts and a pole with wet cloth; cloths: from where to where on the pole, how long, colour"""
    for a, b, length, _ in cloths:  # their shadows on the clay
        fall = lambda u, h: at(u + 0.5 * (h - STEP), z - 0.26 * (h - STEP) / FAR, STEP)
        u, v = x0 + (x1 - x0) * a, x0 + (x1 - x0) * b
        p.path(poly((fall(u, up), fall(v, up), fall(v, up - length), fall(u, up - length))), '#3a2a60', 'opacity=".3" filter="url(#b4)"')
    for x in (x0, x1):
        pole(p, at(x, z, STEP), at(x, z, up + 40), 24 / z)
    for a, b, length, c in cloths:
        u, v = at(x0 + (x1 - x0) * a, z, up), at(x0 + (x1 - x0) * b, z, up)
        sheet(p, (u, v, (v[0], v[1] + length / z), (u[0], u[1] + length / z)), DYES[c], 4, 1.0)
    pole(p, at(x0 - 60, z, up), at(x1 + 60, z, up), 20 / z)


def drying():
    p = Pic(seed=203)
    frame(p, 640, 1390, 1.22, 450, ((0.04, 0.34, 330, 'violet'), (0.4, 0.66, 250, 'saffron'), (0.7, 0.98, 360, 'madder')))
    return p


def bowl(p, x, y, w, c, powder=True):
    """of clay, with a heap of colour; x: middle, y: foot"""
    h = w * 0.3
    p.path(oval(x + w * 0.12, y, w * 0.46, w * 0.12), '#3a2030', 'opacity=".5" filter="url(#b4)"')
    p.path(oval(x, y - h, w * 0.5, w * 0.17), '#7a4a34')
    if powder:
        heap = smooth([(x - w * 0.46, y - h), (x - w * 0.2, y - h - w * 0.2), (x, y - h - w * 0.34), (x + w * 0.2, y - h - w * 0.2), (x + w * 0.46, y - h), (x, y - h + w * 0.13)], True)
        p.path(heap, p.lin((0, lt(c, 0.35)), (0.45, c), (1, dk(c, 0.4)), to=(1, 0.5)))
        p.texture(heap, 'rough', 0.3)
    front = f'M{x-w*.5:.0f} {y-h:.0f}Q{x:.0f} {y-h+w*.34:.0f} {x+w*.5:.0f} {y-h:.0f}Q{x+w*.4:.0f} {y:.0f} {x+w*.2:.0f} {y:.0f}H{x-w*.2:.0f}Q{x-w*.4:.0f} {y:.0f} {x-w*.5:.0f} {y-h:.0f}Z'
    p.path(front, p.lin((0, '#e8a878'), (0.4, '#c47a4e'), (1, '#7a4434'), to=(1, 0.4)))
    p.line(f'M{x-w*.5:.0f} {y-h:.0f}Q{x:.0f} {y-h+w*.34:.0f} {x+w*.5:.0f} {y-h:.0f}', '#f4c49a', w * 0.03, 0.9)


def spill(p):
    """a tub has been knocked over"""
    c = DYES['sea']
    d = smooth([(860, 1880), (1000, 1846), (1180, 1872), (1330, 1850), (1420, 1890), (1390, 1934), (1230, 1938), (1130, 1990), (960, 1976), (800, 1990), (640, 1950), (700, 1900)], True)
    p.path(d, dk(c, 0.4), 'opacity=".5" filter="url(#b4)"')
    p.path(d, p.lin((0, lt(c, 0.3)), (0.4, c), (1, dk(c, 0.25))), 'opacity=".92"')
    with p.group(clip=d):
        p.path(oval(960, 1890, 220, 22), '#ffffff', 'opacity=".5" filter="url(#b4)"')
        p.path(oval(1200, 1950, 160, 12), '#dffaf0', 'opacity=".5" filter="url(#b4)"')
        p.line(d, lt(c, 0.8), 7, 0.5)
    for x, y, q in ((600, 1990, 16), (560, 1940, 10), (1460, 1920, 14), (1500, 1880, 8), (760, 2014, 12)):
        p.path(oval(x, y, q, q * 0.6), c)


def tub(p, x, y, s):
    """it lies on its side, open to the left; x, y: where it rests"""
    oak = '#b07c4c'
    with p.group(tf=f'translate({x},{y}) scale({s}) rotate(4)'):
        p.path(oval(20, 0, 190, 26), '#2a1830', 'opacity=".55" filter="url(#b10)"')
        d = 'M-130 -196L150 -160A46 80 0 0 1 150 0L-130 6Z'
        p.path(d, p.lin((0, lt(oak, 0.4)), (0.35, oak), (1, dk(oak, 0.6))))
        p.texture(d, 'grainH', 0.5)
        with p.group(clip=d):
            for k in range(1, 8):
                p.line(f'M-130 {-196+k*25}L190 {-162+k*20}', dk(oak, 0.6), 4, 0.6)
        for u, top, h in ((-84, -190, 190), (96, -166, 164)):
            p.line(f'M{u} {top}Q{u+50} {top+h/2} {u} {top+h}', '#5a5a66', 17)
            p.line(f'M{u-3} {top+6}Q{u+40} {top+h*.4:.0f} {u+18} {top+h*.6:.0f}', '#c4c8d0', 4, 0.8)
        p.path(oval(-130, -95, 52, 101), lt(oak, 0.25))
        p.path(oval(-130, -95, 41, 88), p.lin((0, '#1c3438'), (0.7, dk(DYES['sea'], 0.4)), (1, DYES['sea'])))
        p.path('M-164 -50Q-130 -10 -98 -40L-100 4Q-150 30 -216 20Z', DYES['sea'])


def skeins(p):
    """yarn on poles along the sunny wall"""
    for k, (z, c) in enumerate(((1.64, 'leaf'), (1.56, 'rose'), (1.48, 'saffron'), (1.4, 'sea'), (1.32, 'violet'), (1.24, 'madder'))):
        a, b = at(RIGHT, z, 350), at(RIGHT - 150, z, 340)
        pole(p, a, b, 18 / z)
        for j in range(2):
            u, v, h = b[0] + (a[0] - b[0]) * (0.2 + j * 0.4), b[1] + 4, 190 / z
            w = 32 / z
            for i in range(6):
                o = (i - 2.5) * w * 0.3
                p.line(f'M{u+o*.4:.1f} {v:.1f}Q{u+o*1.7-w*.3:.1f} {v+h*.6:.1f} {u+o:.1f} {v+h+6*math.sin(i*2):.1f}', mix(DYES[c], (dk(DYES[c], 0.5), lt(DYES[c], 0.5))[i % 2], 0.4), w * 0.42)


def folded(p, x, y, w, colours):
    """cloth in a pile; x: middle, y: foot"""
    p.path(oval(x + w * 0.1, y, w * 0.56, w * 0.1), '#3a2030', 'opacity=".5" filter="url(#b4)"')
    for k, c in enumerate(colours):
        h = w * 0.17
        a, b = x + p.r.uniform(-0.04, 0.04) * w, y - k * h
        d = smooth([(a - w / 2, b - h * 0.5), (a - w * 0.46, b - h), (a, b - h * 1.12), (a + w * 0.46, b - h), (a + w / 2, b - h * 0.5), (a + w * 0.46, b), (a, b + h * 0.1), (a - w * 0.46, b)], True)
        p.path(d, p.lin((0, lt(DYES[c], 0.45)), (0.5, DYES[c]), (1, dk(DYES[c], 0.45))))
        p.line(f'M{a-w*.44:.0f} {b-h*.46:.0f}Q{a:.0f} {b-h*.3:.0f} {a+w*.47:.0f} {b-h*.5:.0f}', dk(DYES[c], 0.6), 3, 0.6)


BASKETS = (2540, 790, 210, 110), (150, 850, 200, 110), (700, 1890, 220, 110)  # x: middle, y: foot, width, height


def props():
    """what stands on the roofs and in the lanes, behind the things"""
    p = Pic(seed=209)
    for spot in BASKETS:
        basket(p, *spot)
    a, b = at(-60, 1.93, HIGH), at(860, 1.93, HIGH)  # washing on the far roof
    for x, y in (a, b):
        pole(p, (x, y), (x, y - 150), 11)
    p.line(f'M{a[0]:.0f} {a[1]-142:.0f}Q{(a[0]+b[0])/2:.0f} {a[1]-116:.0f} {b[0]:.0f} {b[1]-142:.0f}', '#6a4a3a', 4)
    return p


def over_props():
    """what things hide behind there"""
    p = Pic(seed=210)
    for spot in BASKETS:
        basket(p, *spot, part='front')
    a = at(-60, 1.93, HIGH)
    for k, (w, h, c) in enumerate(((130, 100, 'lime'), (90, 76, 'saffron'), (110, 92, 'indigo'))):
        x, y = a[0] + 24 + k * 148, a[1] - 134 + 6 * k * (2 - k)
        sheet(p, ((x, y), (x + w, y + 4), (x + w, y + h), (x, y + h)), DYES[c], 3, 0)
    for x, y, w, colours in ((2400, 620, 150, ('madder', 'lime', 'indigo')), (2680, 1010, 170, ('saffron', 'sea', 'rose', 'lime')), (2120, 268, 130, ('rust', 'violet', 'lime'))):
        folded(p, x, y, w, colours)
    for x, y, w, h, c in ((2290, 470, 90, 120, '#c8744a'), (2370, 490, 70, 86, '#3f8f9c'), (40, 900, 110, 150, '#c8744a'), (800, 300, 76, 100, '#e0b070')):
        jar(p, x, y, w, h, c)
    return p


BATHS = 3, 5, 8, 17, 20, 21


def rims():
    """the near edge of those in which something swims"""
    p = Pic(seed=211)
    for number, place in enumerate(vats()):
        if number in BATHS:
            vat(p, *place, part='front')
    return p


def dyer(p, x, z, height, sink, **look):
    """stands in a vat up to his hips"""
    u, v = at(x, z, STEP)
    v += 20 / z
    w = 110 / z
    with p.group(clip=f'M{u-300:.0f} {v-600:.0f}H{u+300:.0f}V{v:.0f}H{u+w:.0f}A{w:.0f} {w*.3:.0f} 0 0 1 {u-w:.0f} {v:.0f}H{u-300:.0f}Z'):
        person(p, u, v, height, cut=sink, **look)


def over_rim(p, number, turn, c, reach=150):
    """cloth that has been pulled half out of a vat; turn: to which side it hangs"""
    x, z, _, r = list(vats())[number]
    u, v = at(x, z, STEP + 26)
    a = r / z
    b = a * (v - SKY) / FAR
    m, n = u + turn * a, v + b * math.sqrt(1 - turn * turn)
    w, k = a * 0.5, reach / z
    d = smooth([(m - w * 0.8, n - b * 0.7), (m, n - b * 0.86), (m + w * 0.8, n - b * 0.66), (m + w * 0.92, n), (m + w * 1.14, n + k * 0.9), (m + w * 0.9, n + k * 1.06), (m + w * 0.56, n + k * 0.96), (m + w * 0.2, n + k * 1.1), (m - w * 0.2, n + k), (m - w * 0.6, n + k * 1.12), (m - w * 1.08, n + k * 0.94), (m - w * 0.9, n)], True)
    p.shadow(d, 4, 0.5, 10, 9)
    with relief(p, 22, 0.5, 0.5):
        p.path(d, c)
    with p.group(clip=d):
        for j in range(-2, 3):
            p.line(f'M{m+j*w*.34:.0f} {n-b:.0f}Q{m+j*w*.3:.0f} {n:.0f} {m+j*w*.56:.0f} {n+k:.0f}', (dk(c, 0.6), lt(c, 0.7))[j % 2], w * 0.13, 0.5, 'filter="url(#b2)"')
        p.line(f'M{m-w*1.2:.0f} {n-2:.0f}Q{m:.0f} {n+b*.2:.0f} {m+w*1.2:.0f} {n-2:.0f}', lt(c, 0.8), 9, 0.5, 'filter="url(#b4)"')


def wet_cloth():
    p = Pic(seed=212)
    for number, turn, c in ((1, -0.5, 'madder'), (4, 0.3, 'indigo'), (6, 0.1, 'indigo'), (10, -0.5, 'madder'), (14, 0.6, 'sea'), (15, -0.2, 'indigo'), (24, 0.4, 'leaf')):
        over_rim(p, number, turn, DYES[c])
    for number, lean in ((0, 40), (11, -50), (18, 46)):  # paddles
        x, z, _, r = list(vats())[number]
        (u, v), c = at(x, z, STEP), '#a87448'
        pole(p, (u, v + 6), (u + lean, v - 190 / z), 18 / z, c)
    return p


def in_the_vat():
    x, y = at(290, 1.27, STEP)
    p = Pic((round(x) - 260, round(y) - 330, round(x) + 260, round(y) + 60), 205)
    dyer(p, 290, 1.27, 390, 560, skin='#a86a44', robe='#e9dcc0', scarf='#2f8f9a', mood='sulk', near=(330, -1010), far=(-420, -1500), stained=((DYES['rose'], -640),))
    return p


def laughing():
    x, y = at(-420, END + 0.02, HIGH)
    p = Pic((round(x) - 160, round(y) - 330, round(x) + 160, round(y) + 20), 206)
    person(p, x, y, 290, skin='#c88a5e', robe='#d8503c', scarf='#f2c050', sash='#3a6a9a', veil=True, mood='laugh', near=(270, -800), far=(-250, -820))
    return p


def thief():
    """with somebody's best cloth"""
    x, y = at(LEFT - 210, 1.5, TALL)
    p = Pic((round(x) - 200, round(y) - 230, round(x) + 240, round(y) + 60), 207)
    p.path(oval(x + 20, y, 80, 12), '#5a3a3a', 'opacity=".5" filter="url(#b4)"')
    goat(p, x - 30, y, 0.5, 'tug', dye=[DYES[c] for c in ('saffron', 'rose', 'violet', 'indigo')])
    sheet(p, ((x + 92, y - 136), (x + 124, y - 140), (x + 190, y + 6), (x + 96, y + 16)), DYES['violet'], 3, 0, 0.06)
    return p


def yard():
    p = Pic(seed=204)
    skeins(p)
    spill(p)
    tub(p, 1560, 1930, 1.12)
    for x, y, w, c in ((2150, 1900, 150, 'indigo'), (2330, 1880, 160, 'saffron'), (2240, 1970, 170, 'rose'), (2440, 1960, 180, 'leaf'), (2560, 1880, 150, 'rust')):
        bowl(p, x, y, w, DYES[c])
    return p


def front():
    p = Pic(seed=208)
    jar(p, 110, 2070, 300, 420, '#c8744a')
    jar(p, 330, 2090, 230, 290, '#3f8f9c')
    foliage(p, [(2700, 2020, 150), (2560, 2080, 110), (2740, 1860, 110)], 34, LEAVES, 1, gloom=0.15)
    blooms(p, 2670, 1980, 190, 70, 26, ('#e83a8a', '#f870a8', '#d02a78'))
    return p


def light():
    p = Pic(seed=1)
    p.path(box(0, 0, W, H), p.rad((0, '#fff4d0/.16'), (1, '#fff4d0/0'), at=(0.6, 0.2, 0.7)))
    return p


FAR_ITEMS = """
washboard 1000 756 150 0 on
onion 1256 754 100 0 on
flat-iron 1532 752 92 0 on
fez 1106 690 80 0 on
broad-brush 2060 754 156 8 on
sponge 1800 752 76 0 on
watering-can 846 302 124 0 on
tie-dyed-shirt 1626 262 130 0 nail
pelican 2180 290 170 0 on
beetroot 2470 736 140 -10 on
pomegranate 2556 730 110 0 on
lemon 2640 710 80 0 on
peacock-feather 2306 410 180 8 on
crocus 120 796 130 -12 on
pointed-slipper 2552 1012 84 0 on
grapes 206 780 110 0 on
"""
ROOF_ITEMS = """
soap 446 752 76 0 on
bandana 1840 250 84 0 flat
walnut 2330 1744 100 0 on
ladle 1040 1700 210 -14 on
bellows 344 1110 160 0 slant
chameleon 2668 902 108 0 on
lady-beetle 800 520 66 20 wall
flamingo 812 916 176 0 bath
paper-boat 1570 1046 100 0 bath
rubber-duck 1812 1580 130 0 bath
rubber-duck 872 1372 116 0 bath
rubber-duck 1112 912 98 0 bath
"""
CLAY_ITEMS = """
bandana 1230 1430 96 0 flat
"""
YARD_ITEMS = """
bucket 2190 1430 130 0 on
cloth-bundle 480 1690 210 0 on
apron 1880 1336 184 0 nail
bandana 288 1412 100 0 flat
kingfisher 2236 1134 116 0 on
"""
DRYING_ITEMS = """
clothes-peg 2440 1196 126 24 wall
striped-stocking 2130 1290 150 0 nail
keg 268 1900 230 0 on
tassel 780 1850 130 60 flat
paintbrush 2300 1850 150 24 on
hibiscus 2560 1880 96 0 on
"""
FRONT_ITEMS = """
gloves 1700 1790 110 0 on
"""
FOR_COINS = """
480 1740  2560 1740  2560 1776  480 1776
600 1850  2450 1850  2450 2030  600 2030
"""
LAYERS = [
    (back, '', FOR_COINS), (props, FAR_ITEMS), (hall, ''), (laughing, ''), (thief, ''), (over_props, ROOF_ITEMS), (rims, ''), (in_the_vat, ''), (wet_cloth, CLAY_ITEMS), (yard, YARD_ITEMS), (drying, DRYING_ITEMS), (front, FRONT_ITEMS),
]  # fmt: skip


def bake(folder):
    bake_scene(folder, 'dyers', LAYERS, light)
