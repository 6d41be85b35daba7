"""Inside the pigeons' tower: a messenger has flown all night, and somebody wants to get out of an egg. A close-up."""
from baking.paint import *
from baking.relief import relief
from baking.stage import CLOSE_UP, Piece, bake_scene
from desert_life import soft
from figures.brush import ribbon
from things.roofs import pigeon

FULL = 0, 0, *CLOSE_UP
WIDTH, HEIGHT = CLOSE_UP
CLAY, SHADY, DAWN = '#d9a27c', '#6a4a68', '#ffdca4'
EYE = 960  # what is above it curves upwards, what is below downwards: the wall is round
PERCH = 500, 1130  # where the messenger sits
EGG = 1060, 1560
WINDOW = 700, 210
SLEEPY = 1124, 757


def around(x, y):
    """the height of a ring of the wall, y in its middle, at x"""
    return y + (y - EYE) * 0.34 * ((x - WIDTH / 2) / (WIDTH / 2)) ** 2


def ring(p, y, c, w, op=1.0, extra=''):
    p.line(smooth([(x, around(x, y)) for x in range(-40, WIDTH + 60, 100)]), c, w, op, extra)


def niche(p, x, y, w, h):
    d = lambda q, up=0: f'M{x-w*q:.0f} {y+up:.0f}V{y-h*.5*q:.0f}Q{x-w*q:.0f} {y-h*q:.0f} {x:.0f} {y-h*1.12*q:.0f}Q{x+w*q:.0f} {y-h*q:.0f} {x+w*q:.0f} {y-h*.5*q:.0f}V{y+up:.0f}Z'
    p.path(d(0.62), p.lin((0, mix(CLAY, SHADY, 0.3)), (1, lt(CLAY, 0.5)), to=(1, 1)))
    hole = d(0.5)
    p.path(hole, p.lin((0, '#2c1c34'), (1, '#6a4458')))
    with p.group(clip=hole):
        p.line(hole, '#1c1024', 26, 0.7, 'filter="url(#b10)" transform="translate(10,12)"')
        for _ in range(16):  # straw at the bottom of each
            a = p.r.gauss(0, 0.4)
            u = x + p.r.uniform(-0.5, 0.5) * w
            p.line(f'M{u:.0f} {y-p.r.uniform(0,14):.0f}l{34*math.cos(a):.0f} {20*math.sin(a):.0f}', ramp(STRAW, p.r.random()), 4)


def wall(p):
    p.path(box(0, 0, WIDTH, HEIGHT), p.lin((0, mix(CLAY, SHADY, 0.25)), (0.24, '#f0c296'), (0.6, CLAY), (1, mix(CLAY, SHADY, 0.6)), to=(1, 0.3)))
    p.texture(box(0, 0, WIDTH, HEIGHT), 'plaster', 0.35)
    p.texture(box(0, 0, WIDTH, HEIGHT), 'rough', 0.2)
    sleepers = []
    for row in range(5):
        y = 250 + row * 262
        for k in range(-4, 5):
            x = WIDTH / 2 + (k + 0.5 * (row % 2)) * 204
            u = (x - WIDTH / 2) / (WIDTH / 2)
            if abs(u) > 1.15 or row == 0 and abs(x - WINDOW[0]) < 230:
                continue
            q = 1 + 0.16 * u * u
            niche(p, x, around(x, y), 116 * q, 156 * q)
            sleepers.append((x, around(x, y), row, k))
        ring(p, y + 40, '#2c1830', 40, 0.4, 'filter="url(#b10)"')
        ring(p, y + 16, mix(CLAY, SHADY, 0.3), 34)
        ring(p, y + 8, lt(CLAY, 0.45), 20)
    for x, y, row, k in sleepers:
        if (row, k) in ((0, -2), (0, 1), (1, 2), (2, -4), (3, -3), (1, -3), (0, 3)):
            pigeon(p, x + 6, y + 4, 1.18, (row + k) % 2, ('#8d93ac', '#d8c8c4', '#a8899c')[(row * 2 + k) % 3], (row * 3 + k) % 4 == 0)


def window(p):
    """where they fly in and out"""
    x, y = WINDOW
    d = f'M{x-150} {y}V{y-90}Q{x-150} {y-260} {x} {y-300}Q{x+150} {y-260} {x+150} {y-90}V{y}Z'
    with p.group(clip=box(0, -60, WIDTH, 400)):
        p.path(d, p.lin((0, '#8a9ad8'), (0.5, '#f0b8c0'), (1, '#ffe0a8')), f'stroke="{lt(CLAY,0.5)}" stroke-width="44"')
        p.path(oval(x - 60, y - 30, 200, 120), p.rad((0, '#fff6d0/.9'), (1, '#ffe0a8/0')))


def ground(p):
    d = f'M-20 1500Q{WIDTH/2} 1400 {WIDTH+20} 1500V{HEIGHT+20}H-20Z'
    p.path(d, p.lin((0, '#a8745c'), (0.3, '#c9946c'), (1, '#9a6a58')))
    p.texture(d, 'rough', 0.35)
    with p.group(blur=24, op=0.5):
        p.path(f'M-20 1490Q{WIDTH/2} 1390 {WIDTH+20} 1490V1540Q{WIDTH/2} 1440 -20 1540Z', '#3a1c34')
    straw = []
    for _ in range(900):
        x, y = p.r.uniform(-20, WIDTH + 20), 1450 + p.r.random() ** 0.8 * 520
        if y > 1500 - 80 * (1 - ((x - 710) / 710) ** 2) and math.sin(x * 0.009 + 1) * math.cos(y * 0.011) > -0.25:
            straw.append((y, x))
    for y, x in sorted(straw):
        a, L = p.r.gauss(0, 0.5), (30 + (y - 1450) * 0.1) * p.r.uniform(0.7, 1.5)
        p.line(f'M{x:.0f} {y:.0f}q{L/2:.0f} {-6+L*.2*math.sin(a):.0f} {L*math.cos(a):.0f} {L*.5*math.sin(a):.0f}', ramp(STRAW, p.r.uniform(0.1, 1)), p.r.uniform(3, 6))


def perch(p):
    x, y = PERCH
    with p.group(blur=10, op=0.5, move=(30, 26)):
        p.line(f'M-30 {y+46}L{WIDTH+30} {y-20}', '#2c1830', 40)
    limb(p, [(-40, y + 42), (500, y + 14), (1000, y - 6), (WIDTH + 40, y - 26)], 58, 46, '#a8744c')
    for u in (180, 830):
        for k in range(4):
            p.line(f'M{u+k*12} {y-16+(500-u)*.04:.0f}q8 34 -4 70', '#e0c08a', 9)


def back():
    p = Pic(FULL, 71)
    wall(p)
    window(p)
    ground(p)
    return p


def sleepy(n):
    """it nods off again and again"""
    x, y = SLEEPY
    p = Piece(f'sleepy-{n}', (x - 150, y - 190, x + 130, y + 60), 74)
    p.path(oval(x, y - 66, 70, 62), '#2c1c34', 'opacity=".06" filter="url(#b10)"')  # makes both pictures equally large
    pigeon(p, x, y, 1.18, asleep=n == 1)
    return p


def beam():
    p = Pic((0, 960, WIDTH, 1300), 72)
    perch(p)
    return p


def messenger(n):
    """it has come to itself after three ears of wheat"""
    x, y = PERCH
    p = Piece(f'messenger-{n}', (x - 350, y - 600, x + 420, y + 130), 73)
    lift = (0, 34, 74, 116)[n]  # how high it carries its head
    white, grey, strap = '#f6f0ea', '#8f9ab8', '#c23a42'
    with p.group(tf=f'translate({x},{y})'):
        with relief(p, 70, 0.55):  # the tail
            for k in range(4):
                p.path(ribbon([(-150, -110 + k * 8, 60), (-240, -30 + k * 16, 76), (-316, 50 + k * 12, 50)]), mix(grey, '#4a5070', k * 0.2))
        with relief(p, 24):
            for u in (-30, 44):
                p.line(f'M{u} -60V6M{u-40} 16L{u} -2L{u+50} 18M{u} -2L{u+16} 24', '#e06a60', 20)
        hx, hy = 128 - lift * 0.12, -262 - lift
        body = smooth([(-190, -110), (-160, -220), (-40, -272 - lift * 0.2), (70, -290 - lift * 0.5), (150, -250 - lift * 0.4), (184, -150 - lift * 0.2), (130, -50), (0, -16), (-120, -36)], True)
        with relief(p, 260, 0.5, 0.45):
            p.path(body, white)
            p.path(ribbon([(90, -180, 190), (118, (hy - 180) / 2, 160), (hx, hy, 150)]), white)
            p.path(oval(hx, hy, 86, 80), white)
        soft(p, ribbon([(60, -230 - lift * 0.5, 40), (120, -200 - lift * 0.4, 60), (180, -200 - lift * 0.4, 30)]), '#5fb0a0', 0.5, 10)
        soft(p, ribbon([(90, -180 - lift * 0.4, 30), (150, -160 - lift * 0.3, 40)]), '#b078b0', 0.45, 10)
        tip = (-250, -60) if n else (-230, 10)  # its wings hang down as long as it is weak
        wing = smooth([(-170, -180), (-60, -236), (70, -210), (92, -140), (20, -70), (-110, -40), tip], True)
        with relief(p, 120, 0.5, 0.5):
            p.path(wing, grey)
        for k in range(3):
            q = 0.36 + k * 0.2
            p.path(ribbon([(80 - k * 66, -196, 6), (60 - k * 70, -130, 24), (0 - k * 76, -72 + k * 8, 6)]), ('#f6f0ea', '#4a5070', '#f6f0ea')[k], f'opacity="{1-q*.3:.2f}"')
        for k in range(4):
            p.line(smooth([(-60 - k * 26, -66 + k * 2), (-140 - k * 18, -56 + k * 6), (tip[0] + 26 + k * 10, tip[1] - 6 + k * 2)]), '#5a6488', 6, 0.7)
        with relief(p, 30, 0.6, 0.6):  # a bag, as all have who bring letters
            p.line(f'M-20 {-262-lift*.3:.0f}Q110 -170 120 -70', strap, 20)
        with relief(p, 60, 0.6, 0.6):
            p.path(box(62, -108, 120, 92, 18), '#a8643c')
            p.path('M56 -112H188V-76Q122 -40 56 -76Z', '#c07a48')
        p.path(oval(122, -62, 10, 10), '#f6cc5a')
        beak = [(hx + 70, hy - 4, 46), (hx + 110, hy + 8, 34), (hx + 146, hy + 26, 8)]
        with relief(p, 40, 0.5, 0.6):
            p.path(ribbon(beak), '#e8946a')
        p.line(f'M{hx+72:.0f} {hy+10:.0f}Q{hx+110:.0f} {hy+16:.0f} {hx+142:.0f} {hy+28:.0f}', '#8a4434', 5)
        with relief(p, 26):
            p.path(oval(hx + 78, hy - 22, 24, 16), '#fff4ee')
        u, v = hx + 26, hy - 12
        if n == 0:
            p.line(f'M{u-24:.0f} {v:.0f}q24 20 48 2', '#4a2c3c', 8)
            soft(p, oval(u, v + 26, 30, 12), '#a888b0', 0.7, 4)
        else:
            p.path(oval(u, v, 29, 29), '#f08a3a')
            p.path(oval(u + 3, v, 18, 20), '#241620')
            p.path(oval(u - 4, v - 8, 7, 7), '#ffffff')
            if n == 1:
                p.path(f'M{u-34:.0f} {v+2:.0f}Q{u:.0f} {v-44:.0f} {u+34:.0f} {v+2:.0f}Q{u:.0f} {v-8:.0f} {u-34:.0f} {v+2:.0f}Z', '#e0d4d8')
        if n == 3:
            for a in (-2.5, -2.0, -1.5):  # proud
                p.line(f'M{hx+math.cos(a)*118:.0f} {hy+math.sin(a)*118:.0f}L{hx+math.cos(a)*160:.0f} {hy+math.sin(a)*160:.0f}', '#fff0b8', 12)
    return p


def egg(n):
    """in a nest on the floor: knock three times"""
    x, y = EGG
    p = Piece(f'egg-{n}', (x - 210, y - 300, x + 210, y + 60), 80 + n)
    shell = '#f4e6da'
    if n < 3:
        lean = (0, -7, 8)[n]
        with p.group(tf=f'rotate({lean} {x} {y})'):
            d = f'M{x} {y-250}C{x+90} {y-250} {x+128} {y-130} {x+118} {y-70}C{x+104} {y+6} {x-104} {y+6} {x-118} {y-70}C{x-128} {y-130} {x-90} {y-250} {x} {y-250}Z'
            with relief(p, 230, 0.45, 0.5):
                p.path(d, shell)
            for k in range(24):
                a, q = p.r.uniform(0, 6.28), math.sqrt(p.r.random())
                p.path(oval(x + math.cos(a) * 90 * q, y - 110 + math.sin(a) * 100 * q, p.r.uniform(3, 8), p.r.uniform(3, 6)), '#b99080', 'opacity=".6"')
            cracks = (((-112, -120), (-70, -150), (-40, -116), (0, -150), (30, -120)), ((30, -120), (62, -154), (84, -122), (116, -140)), ((0, -150), (14, -190), (-8, -216)))
            for crack in cracks[: n + (n > 1)]:
                line = poly([(x + a, y + b) for a, b in crack], False)
                p.line(line, '#4a2c30', 8)
                p.line(line, '#ffffff', 3, 0.9, 'transform="translate(4,4)"')
            if n == 2:
                p.path(poly([(x + a, y + b) for a, b in ((-44, -112), (0, -150), (34, -120), (4, -92))]), '#2c1a20')
                with relief(p, 20):
                    p.path(poly(((x - 8, y - 128), (x + 44, y - 118), (x - 4, y - 104))), '#8a7484')
        return p
    for a, b, w, turn in ((-112, -18, 92, -28), (118, -10, 84, 24)):
        with p.group(tf=f'translate({x+a},{y+b}) rotate({turn})'):
            d = f'M{-w} -26L{-w*.6:.0f} -56L{-w*.2:.0f} -28L{w*.1:.0f} -62L{w*.5:.0f} -30L{w*.8:.0f} -52L{w} -24Q{w*.8:.0f} 50 0 54Q{-w*.8:.0f} 50 {-w} -26Z'
            with relief(p, 70, 0.5, 0.5):
                p.path(d, shell)
            p.path(f'M{-w} -26L{-w*.6:.0f} -56L{-w*.2:.0f} -28L{w*.1:.0f} -62L{w*.5:.0f} -30L{w*.8:.0f} -52L{w} -24Q0 30 {-w} -26Z', mix(shell, '#8a6878', 0.45))
    return p


def nest(part):
    x, y = EGG
    p = Pic((x - 330, y - 180, x + 330, y + 170), 90 + len(part))
    if part == 'back':
        p.path(oval(x + 20, y + 30, 270, 66), '#2c1430', 'opacity=".6" filter="url(#b10)"')
        p.path(oval(x, y - 20, 226, 64), '#5a3828')
    for _ in range(220 if part == 'front' else 120):
        a = p.r.uniform(0.1, math.pi - 0.1) if part == 'front' else p.r.uniform(math.pi, 2 * math.pi)
        q = p.r.uniform(0.86, 1.06)
        u, v = x + math.cos(a) * 226 * q, y - 10 + math.sin(a) * (84 if part == 'front' else 60) * q + p.r.uniform(-26, 20)
        t = a + math.pi / 2 + p.r.gauss(0, 0.4)
        L = p.r.uniform(50, 110)
        p.line(f'M{u-math.cos(t)*L/2:.0f} {v-math.sin(t)*L*.3:.0f}q{L*.2:.0f} {p.r.uniform(-10,10):.0f} {math.cos(t)*L:.0f} {math.sin(t)*L*.6:.0f}', p.r.choice((*STRAW, '#7a5238', '#9a6a48')), p.r.uniform(5, 10))
    return p


def front():
    """a ladder, near and dark, and feathers in the air"""
    p = Pic(FULL, 95)
    for x0, x1 in ((-20, 60), (150, 214)):
        with p.group(blur=10, op=0.5, move=(22, 10)):
            p.line(f'M{x0} {HEIGHT+20}L{x1} -20', '#20102a', 44)
    for k in range(9):
        y = 1890 - k * 236
        t = y / HEIGHT
        a, b = 60 - 80 * t, 214 - 64 * t
        wood(p, poly(((a, y - 18), (b, y - 26), (b, y + 6), (a, y + 16))), '#8a5a44')
    for x0, x1 in ((-20, 60), (150, 214)):
        wood(p, poly(((x0 - 24, HEIGHT + 20), (x1 - 20, -20), (x1 + 20, -20), (x0 + 24, HEIGHT + 20))), '#9a684a', 'V')
    return p


def light():
    p = Pic(FULL, 1)
    for x, w, o in ((560, 90, 0.26), (690, 120, 0.28), (840, 60, 0.2)):
        p.path(poly(((x, 0), (x + w, 0), (x + w * 2.6 + 330, 1760), (x + 200, 1760))), p.lin((0, f'#fff0c4/{o}'), (0.8, f'#ffe6b0/{o*.4:.2f}'), (1, '#ffe6b0/0')))
    p.path(oval(560, 900, 800, 900), p.rad((0, '#ffcf90/.16'), (1, '#ffcf90/0')))
    return p


FLOOR_ITEMS = """
clay-whistle 420 1590 130 0 on
"""
PERCH_ITEMS = """
letter-tube 800 846 136 0 air
young-pigeon 1060 1556 210 0 on
"""
NEAR_ITEMS = """
grain-scoop 660 1810 130 0 on
ear-of-wheat 330 1850 190 40 flat
ear-of-wheat 1240 1860 200 -50 flat
ear-of-wheat 730 1640 190 30 flat
earring 960 1880 110 40 flat
feather 520 1930 120 20 flat
nazar-amulet 1190 1360 90 0 on
"""
LAYERS = [
    (back, FLOOR_ITEMS),
    *((lambda n=n: sleepy(n), '') for n in range(2)),
    (beam, ''),
    *((lambda n=n: messenger(n), '') for n in range(4)),
    (lambda: nest('back'), ''),
    *((lambda n=n: egg(n), '') for n in range(4)),
    (lambda: Pic(FULL, 64), PERCH_ITEMS),
    (lambda: nest('front'), NEAR_ITEMS),
    (front, ''),
]


def bake(folder):
    bake_scene(folder, 'pigeon_house', LAYERS, light, CLOSE_UP)
