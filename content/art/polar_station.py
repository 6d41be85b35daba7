"""The fourth season in the lobby: a station at the end of the world, under northern lights.

The middle 1229 columns are always seen. The sky above and the snow below stay calm for what the lobby writes there.
"""
from baking.paint import *
from baking.relief import relief
from baking.stage import living_picture

from countryside import AREA, HEIGHT, SIZE, WIDTH
from snow import SNOW, drift, icicles, sunk

RED, DARK, LAMP = '#d8503c', '#1c2a54', '#ffd27a'


def aurora(p):
    """curtains of light"""
    for x0, y0, x1, bend, cols, op in (
        (-100, 1010, 1500, 150, ('#5ff0b0', '#4fc8d8', '#8a7ae8'), 0.34),
        (500, 900, 2200, -130, ('#7af8a8', '#58d8c8', '#a070e0'), 0.4),
        (900, 1080, 2200, 90, ('#9affb8', '#60c8e8', '#c878d8'), 0.24),
    ):
        with p.group(blur=10, op=op):
            n = 90
            for k in range(n):
                t = k / n
                x = x0 + (x1 - x0) * t
                y = y0 + bend * math.sin(t * 7) + 40 * math.sin(t * 17 + x0)
                h = 330 + 190 * math.sin(t * 11 + 1) + p.r.uniform(-60, 60)
                w = (x1 - x0) / n * 1.5
                p.path(box(x, y - h, w, h), p.lin((0, f'{cols[2]}/0'), (0.4, f'{cols[1]}/.5'), (0.86, f'{cols[0]}/.95'), (1, f'{cols[0]}/0')))


def sky():
    p = Pic(AREA, 44)
    p.path(box(0, 0, *SIZE), p.lin((0, '#12194a'), (0.2, '#1f3a78'), (0.36, '#3f74a8'), (0.46, '#a8b8d4'), (0.52, '#f4c8bc')))
    for _ in range(190):
        x, y = p.r.uniform(0, WIDTH), p.r.random() ** 1.3 * 1050
        p.path(oval(x, y, *[p.r.uniform(1.6, 4.6)] * 2), p.r.choice(('#ffffff', '#dfe8ff', '#fff0d0')), f'opacity="{p.r.uniform(.4,1)*(1-y/1200):.2f}"')
    aurora(p)
    for row, (y, high, c, n) in enumerate(((1330, 330, '#8a9ccc', 7), (1390, 210, '#6c86bc', 9))):
        for k in range(n + 1):
            x = (k + p.r.uniform(-0.3, 0.3)) * WIDTH / n
            h, w = high * p.r.uniform(0.5, 1), WIDTH / n * p.r.uniform(0.8, 1.2)
            peak = x + p.r.uniform(-0.1, 0.1) * w, y - h
            p.path(poly(((x - w, y), (x - w * 0.4, y - h * 0.46), peak, (x + w * 0.46, y - h * 0.4), (x + w, y))), p.lin((0, '#f4f2ff'), (0.5, mix(c, '#dfe6fa', 0.5)), (1, c)))
            p.path(poly((peak, (x + w * 0.06, y - h * 0.5), (x + w * 0.02, y - h * 0.3), (x + w * 0.3, y), (x + w, y), (x + w * 0.46, y - h * 0.4))), c, 'opacity=".65"')
    sea = box(-10, 1380, WIDTH + 20, 260)
    p.path(sea, p.lin((0, '#8fb4d4'), (0.3, '#3f78a4'), (1, '#1f4a7c')))
    p.texture(sea, 'ripple', 0.4)
    for _ in range(34):  # floes
        y = 1392 + p.r.random() ** 1.4 * 160
        x, w = p.r.uniform(-40, WIDTH), 26 + (y - 1380) * p.r.uniform(0.5, 1.2)
        d = poly([(x + a * w, y + b * w * 0.2) for a, b in ((-1, 0), (-0.6, -0.8), (0.1, -1), (0.8, -0.6), (1, 0.1), (0.3, 0.9), (-0.6, 0.7))])
        with p.group(move=(0, w * 0.1)):
            p.path(d, '#4f88b4')
        p.path(d, p.lin((0, '#ffffff'), (1, '#c4d4f0')))
    for x, y, s in ((330, 1450, 1.0), (1740, 1430, 0.8)):  # icebergs
        d = poly([(x + a * s, y + b * s) for a, b in ((-150, 0), (-130, -70), (-70, -100), (-40, -190), (20, -220), (70, -130), (130, -90), (160, 0))])
        p.path(d, p.lin((0, '#ffffff'), (0.6, '#b4d4f0'), (1, '#5fa0cc')))
        p.path(poly([(x + a * s, y + b * s) for a, b in ((20, -220), (70, -130), (130, -90), (160, 0), (50, 0), (34, -90))]), '#5f94c4', 'opacity=".6"')
    return p


def lamp(p, x, y, r, op=0.6):
    p.path(oval(x, y, r, r), p.rad((0, f'{LAMP}/{op}'), (0.4, f'{LAMP}/{op*.35:.2f}'), (1, f'{LAMP}/0')))


def porthole(p, x, y, r):
    lamp(p, x, y, r * 3.4, 0.5)
    with relief(p, r * 0.6, 0.6, 0.7):
        p.path(oval(x, y, r * 1.3, r * 1.3), '#e8ecf6')
    p.path(oval(x, y, r, r), p.rad((0, '#fff6cc'), (0.6, '#ffc866'), (1, '#d8843c'), at=(0.4, 0.36, 0.7)))
    p.line(f'M{x-r} {y}h{2*r}M{x} {y-r}v{2*r}', '#a86434', r * 0.14, 0.7)


def module(p, x, y, w, h, c, n):
    """a hut on legs, so that the snow blows through below it; x: left, y: its floor"""
    for k in range(4):
        u = x + w * (0.1 + k * 0.266)
        with relief(p, 12, 0.6):
            p.path(box(u - 8, y - 4, 16, 82), '#5a6484')
        p.line(f'M{u} {y+8}l{w*.2:.0f} 60', '#48527a', 7)
    body = box(x, y - h, w, h, h * 0.34)
    p.shadow(body, 10, 0.4, 14, 16, '#101a44')
    with relief(p, h * 0.9, 0.55, 0.5):
        p.path(body, p.lin((0, lt(c, 0.18)), (0.5, c), (1, dk(c, 0.2))))
        with p.group(clip=body):
            p.path(box(x, y - h * 0.3, w, h * 0.09), '#f4f0f4')
            for k in range(1, n + 1):
                p.line(f'M{x+k*w/(n+1):.0f} {y-h}V{y}', dk(c, 0.3), 4, 0.5)
    for k in range(n):
        porthole(p, x + (k + 0.5) * w / n, y - h * 0.6, h * 0.14)
    roof = smooth([(x + h * 0.2, y - h + 8), (x + h * 0.3, y - h - 20), (x + w * 0.4, y - h - 30), (x + w * 0.75, y - h - 22), (x + w - h * 0.24, y - h + 4), (x + w * 0.6, y - h + 16), (x + w * 0.3, y - h + 10)], True)
    with relief(p, 34, 0.3, 0.5):
        p.path(roof, SNOW[3])
    icicles(p, x + h * 0.4, x + w - h * 0.4, y - h + 12, 34)


def dome(p, x, y, r):
    """of triangles, warm inside"""
    lamp(p, x, y - r * 0.4, r * 1.9, 0.5)
    d = f'M{x-r} {y}A{r} {r} 0 0 1 {x+r} {y}Z'
    p.path(d, p.rad((0, '#fff4cc'), (0.5, '#ffcf80'), (1, '#e0804c'), at=(0.46, 0.75, 0.8)))
    points = {}
    for row in range(5):
        a = row * math.pi / 8.6
        for k in range(-5, 6):
            b = (k + 0.5 * (row % 2)) * 0.36
            if abs(b) < 1.62:
                points[row, k] = x + r * math.cos(a) * math.sin(b), y - r * math.sin(a)
    with p.group(clip=d):
        for (row, k), q in points.items():
            near = [(row, k + 1), (row + 1, k), (row + 1, k + (1 if row % 2 else -1))]
            for other in near:
                if other in points:
                    p.line(poly((q, points[other]), False), '#f4f6ff', 9)
                    p.line(poly((q, points[other]), False), '#7c88b4', 2.5, 0.6, 'transform="translate(2,3)"')
    p.line(f'M{x-r} {y}A{r} {r} 0 0 1 {x+r} {y}', '#f4f6ff', 14)
    door = f'M{x-54} {y+4}V{y-90}Q{x} {y-150} {x+54} {y-90}V{y+4}Z'
    with relief(p, 40, 0.6):
        p.path(door, RED)
    p.path(oval(x, y - 84, 20, 20), '#ffe6a0')
    p.path(oval(x + 34, y - 44, 7, 7), '#f6d27a')
    cap = smooth([(x - r * 0.42, y - r * 0.88), (x - r * 0.2, y - r * 1.03), (x + r * 0.1, y - r * 1.06), (x + r * 0.36, y - r * 0.94), (x + r * 0.2, y - r * 0.88), (x - r * 0.1, y - r * 0.93)], True)
    with relief(p, 26, 0.3, 0.5):
        p.path(cap, SNOW[3])


def mast(p, x, y, h):
    for u in (-250, 230):
        p.line(f'M{x} {y-h*.86:.0f}L{x+u} {y}', '#dfe6fa', 3, 0.7)
    for side in (-1, 1):
        p.line(f'M{x+side*34} {y}L{x+side*6} {y-h}', '#e8ecf8', 8)
    for k in range(14):
        t, s = k / 14, k % 2 * 2 - 1
        a, b = 34 - 28 * t, 34 - 28 * (k + 1) / 14
        p.line(f'M{x+s*a:.0f} {y-h*t:.0f}L{x-s*b:.0f} {y-h*(k+1)/14:.0f}', (RED, '#f4f6ff')[k // 3 % 2], 6)
    lamp(p, x, y - h - 8, 70, 0.9)
    p.path(oval(x, y - h - 8, 11, 11), '#ff6a4c')


def dish(p, x, y, s):
    with relief(p, 20, 0.6):
        p.line(f'M{x} {y}L{x+10*s} {y-110*s}', '#7c88ac', 20 * s)
    with p.group(tf=f'translate({x+10*s},{y-150*s}) rotate(-38) scale({s})'):
        with relief(p, 60, 0.5, 0.5):
            p.path(oval(0, 0, 116, 52), '#f0f4ff')
        p.path(oval(0, -8, 98, 38), p.lin((0, '#8a9cc8'), (1, '#dfe8fc')))
        p.line('M-60 -10L0 -90L60 -10', '#5a6a94', 6)
        p.path(oval(0, -92, 12, 12), RED)


def tractor(p, x, y, s):
    """a snow cat; x: middle, y: foot"""
    with p.group(tf=f'translate({x},{y}) scale({s})'):
        p.path(oval(10, 0, 190, 22), '#1c2a64', 'opacity=".5" filter="url(#b10)"')
        with relief(p, 50, 0.6):
            p.path(box(-170, -70, 330, 72, 36), '#2c3454')
        for k in range(5):
            with relief(p, 22, 0.6, 0.7):
                p.path(oval(-130 + k * 62, -36, 22, 22), '#a8b4d4')
        with relief(p, 110, 0.5, 0.5):
            p.path('M-176 -78V-140H20L30 -214Q34 -230 56 -230H130Q160 -226 164 -190L172 -78Z', '#f09a34')
            p.path(box(-180, -112, 352, 14), '#f8ecd8')
        p.path('M46 -206H126Q140 -204 142 -186L146 -146H40Z', p.lin((0, '#fff0b4'), (1, '#8ac0dc')))
        p.path(box(-150, -196, 130, 62, 8), '#4f6ab0')
        lamp(p, 186, -104, 130, 0.8)
        p.path(oval(172, -104, 13, 15), '#fff6d0')


def station():
    p = Pic(AREA, 45)
    ground = smooth([(-30, 1560), (300, 1530), (760, 1590), (1100, 1560), (1560, 1588), (2080, 1540)]) + f'L{WIDTH+20} {HEIGHT+20}L-20 {HEIGHT+20}Z'
    p.path(ground, p.lin((0, '#f4ecf6'), (0.12, '#d4dcf4'), (0.5, '#aebfe4'), (1, '#7c92cc')))
    with p.group(clip=ground):
        for k in range(60):  # the wind has combed the snow
            y = 1600 + k * k * 0.32 + p.r.uniform(-6, 6)
            x, w = p.r.uniform(-200, 1900), 260 + (y - 1600) * 0.8
            d = f'M{x:.0f} {y:.0f}Q{x+w*.5:.0f} {y-18:.0f} {x+w:.0f} {y:.0f}Q{x+w*.5:.0f} {y+10:.0f} {x:.0f} {y:.0f}Z'
            p.path(d, p.r.choice(('#ffffff', '#8fa4d8')), 'opacity=".38" filter="url(#b4)"')
    mast(p, 560, 1660, 640)
    module(p, 1190, 1620, 420, 170, RED, 4)
    module(p, 470, 1660, 300, 140, '#3f7fa8', 3)
    dome(p, 1000, 1740, 220)
    dish(p, 1560, 1440, 0.7)
    for x, y, w in ((1000, 1752, 520), (620, 1748, 380), (1400, 1708, 460)):
        drift(p, x, y, w, 34)
    for x, y, w, h in ((1000, 1800, 300, 46), (1400, 1730, 360, 30), (600, 1770, 260, 24)):
        p.path(oval(x, y, w, h), p.rad((0, '#ffd890/.7'), (1, '#ffd890/0')))
    return p


def way():
    """small flags show where it is safe to walk"""
    p = Pic(AREA, 46)
    for k in range(4):
        t = k / 11
        y = 1830 + 900 * t**1.5
        for side in (-1, 1):
            x, s = 1010 + 40 * math.sin(t * 3) + side * (96 + 260 * t), 0.5 + 1.3 * t
            p.path(oval(x + 20 * s, y, 30 * s, 6 * s), '#3c4c8c', 'opacity=".4"')
            p.line(f'M{x:.0f} {y:.0f}v{-110*s:.0f}', '#8a5a4c', 6 * s)
            d = f'M{x:.0f} {y-110*s:.0f}q{30*s:.0f} {-10*s:.0f} {56*s:.0f} {8*s:.0f}l{-6*s:.0f} {32*s:.0f}q{-26*s:.0f} {-14*s:.0f} {-50*s:.0f} 0Z'
            p.path(d, p.lin((0, '#ff8a5c'), (1, '#c83c34')))
    for k in range(16):  # footprints
        t = k / 15
        y = 1800 + 930 * t**1.4
        s = 0.5 + 1.2 * t
        x = 1010 + 40 * math.sin(t * 3) + (26 if k % 2 else -26) * s
        p.path(oval(x, y, 15 * s, 9 * s), '#6c80bc', 'opacity=".6"')
        p.path(oval(x, y + 4 * s, 14 * s, 5 * s), '#e4ecff', 'opacity=".6"')
    tractor(p, 1440, 1880, 0.95)
    return p


def corners():
    p = Pic(AREA, 47)
    for x, y, s in ((60, 2760, 1.5), (320, 2800, 1.0), (1990, 2760, 1.6), (1730, 2810, 1.0)):
        d = poly([(x + a * s, y + b * s) for a, b in ((-190, 0), (-170, -150), (-90, -220), (-50, -360), (30, -400), (90, -240), (170, -170), (200, 0))])
        p.shadow(d, 24, 0.4, 20, 10, '#1c2a64')
        p.path(d, p.lin((0, '#ffffff'), (0.4, '#b8dcf8'), (1, '#5f94cc')))
        p.path(poly([(x + a * s, y + b * s) for a, b in ((30, -400), (90, -240), (170, -170), (200, 0), (70, 0), (44, -180))]), '#4f80bc', 'opacity=".6"')
        p.path(poly([(x + a * s, y + b * s) for a, b in ((-50, -360), (30, -400), (44, -180), (-40, -150))]), '#ffffff', 'opacity=".55"')
        drift(p, x, y + 10, 560 * s, 70 * s)
    sunk(p, LIFE)
    return p


def balloon():
    """it carries instruments into the sky"""
    p = Pic((1380, 560, 1560, 900), 48)
    p.line('M1470 730Q1462 790 1470 846', '#e8ecf8', 3)
    with relief(p, 130, 0.5, 0.6):
        p.path('M1470 580C1540 580 1550 650 1530 684Q1500 722 1474 734H1466Q1440 722 1410 684C1390 650 1400 580 1470 580Z', '#f4f0f6')
    with relief(p, 26, 0.6):
        p.path(box(1450, 846, 40, 32, 6), RED)
    return p


def light():
    p = Pic(AREA, 1)
    p.path(oval(1000, 1660, 900, 420), p.rad((0, '#ffca80/.26'), (1, '#ffca80/0')))
    p.path(oval(1300, 760, 1100, 500), p.rad((0, '#80ffc0/.12'), (1, '#80ffc0/0')))
    return p


LIFE = """
penguin 700 1900 150 0 on
penguin 610 1866 110 0 on
seal 470 1960 130 0 on
"""
MIDDLE = 474, 900, 1574, 2000  # what the round preview shows
LAYERS = [(sky, ''), (station, ''), (way, LIFE), (corners, '')]


def paint():
    return living_picture(LAYERS, light, SIZE, {'balloon': balloon()}, '')
