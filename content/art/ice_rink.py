"""A frozen lake on a bright winter's morning: a mammoth has come to light in the ice, and two children think that it is cold. Somebody has landed in a heap of snow,
and something other than a fish looks out of the hole. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.relief import relief
from baking.stage import bake_scene

import figures.head as head
from fair_folk import STEP, arm, folk, volume
from figures.brush import ribbon
from furniture import stud
from snow import *
from winter_folk import BROTHER, SISTER, child, woolly_hat

DAY = ('#86a9d6', '#b4cfec', '#dfecf9', '#ffffff')
LOG, RED, GOLD = '#a8724a', '#d4523f', '#f2bc4c'
SHORE = 1010
LAKE = [(-40, 1300), (180, 1180), (640, 1120), (1200, 1096), (1760, 1110), (2280, 1170), (2600, 1260), (2790, 1390), (2640, 1540), (2200, 1640), (1500, 1690), (800, 1670), (260, 1590), (-40, 1480)]
HUT = dict(x=1930, w=690, eaves=690, foot=1150)
HATCH = (2000, 830, 340, 150)
CASTLE = (70, 1180)  # the left end of its foot
HOLE = (1990, 1830)


def sky(p):
    r = p.r
    p.path(box(0, 0, W, 1100), p.lin((0, '#4fa8dc'), (0.4, '#9fd8ec'), (0.7, '#fbe9cf'), (1, '#ffdcc0')))
    p.path(oval(1000, 360, 560, 480), p.rad((0, '#fffdf0'), (0.12, '#fff8d8/.9'), (0.4, '#fff0c0/.35'), (1, '#fff0c0/0')))
    for x, y, s in ((520, 250, 0.9), (1560, 190, 1.0), (2380, 300, 0.7), (1240, 420, 0.5)):
        cloud(p, x, y, s)
    for points, c, bottom in (
        ([(-40, 700), (220, 520), (380, 570), (620, 360), (820, 520), (1000, 470), (1240, 640), (1440, 700)], '#8fb0dc', 1000),
        ([(1000, 720), (1300, 520), (1460, 580), (1720, 330), (1920, 490), (2120, 420), (2400, 600), (2780, 520)], '#9cb8e2', 1000),
    ):
        ridge = poly(points, False)
        d = ridge + f'L{points[-1][0]} {bottom}L{points[0][0]} {bottom}Z'
        p.path(d, p.lin((0, '#ffffff'), (0.35, mix(c, '#ffffff', 0.72)), (1, '#f4e4e4')))
        with p.group(clip=d):
            for a, b in zip(points, points[1:]):  # the side away from the sun, and ribs of rock
                if b[1] > a[1]:
                    p.path(poly((a, b, (b[0] - 60, b[1] + 300), (a[0] - 30, a[1] + 320), (a[0] + 30, a[1] + 150))), p.lin((0, c), (1, f'{c}/.1')))
            for _ in range(46):
                k = r.randrange(len(points) - 1)
                t = r.random()
                x, y = (u + (v - u) * t for u, v in zip(points[k], points[k + 1]))
                n = r.uniform(40, 150)
                p.path(poly(((x, y + 14), (x + n * 0.5, y + n), (x + n * 0.2, y + n * 0.9), (x - 8, y + n * 0.4))), r.choice(('#6f8fc4', '#7f9ccc', '#ffffff')), f'opacity="{r.uniform(.3, .7):.2f}"')


def wood_edge(p, points, colour, size, tip):
    """snowy firs far away"""
    d = caps = ''
    for a, b in zip(points, points[1:]):
        x = a[0]
        while x < b[0]:
            y = a[1] + (b[1] - a[1]) * (x - a[0]) / (b[0] - a[0])
            h, w = size * p.r.uniform(0.7, 1.35), size * 0.25
            d += f'M{x-w:.0f} {y+20:.0f}L{x-w*.4:.0f} {y-h*.4:.0f}H{x-w*.6:.0f}L{x:.0f} {y-h:.0f}L{x+w*.6:.0f} {y-h*.4:.0f}H{x+w*.4:.0f}L{x+w:.0f} {y+20:.0f}Z'
            caps += f'M{x:.0f} {y-h:.0f}L{x+w*.2:.0f} {y-h*.66:.0f}L{x-w*.5:.0f} {y-h*.46:.0f}ZM{x-w*.2:.0f} {y-h*.4:.0f}L{x+w*.3:.0f} {y-h*.2:.0f}L{x-w*.8:.0f} {y-h*.06:.0f}Z'
            x += w * p.r.uniform(0.8, 1.5)
    p.path(d, p.lin((0, colour), (1, tip)))
    p.path(caps, '#f4f9ff', 'opacity=".8"')


def ground(p):
    r = p.r
    d = smooth([(-20, SHORE - 20), (500, SHORE - 50), (1100, SHORE - 70), (1800, SHORE - 50), (W + 20, SHORE - 30)]) + f'L{W+20} {H}L-20 {H}Z'
    p.path(d, p.lin((0, '#fff4e8'), (0.2, '#eef4fc'), (0.6, '#d8e6f6'), (1, '#b4cdec')))
    for y, x in sorted((SHORE + 10 + 1000 * r.random(), r.uniform(-60, W + 60)) for _ in range(60)):
        k = (y - SHORE) / 1000
        drift(p, x, y, (180 + 560 * k) * r.uniform(0.7, 1.3), (10 + 36 * k) * r.uniform(0.6, 1.2), ('#a9c4e6', '#c4daf2', '#e6f0fb', '#ffffff'))


def lake(p):
    d = smooth(LAKE, True)
    with p.group(blur=10, op=0.9, move=(0, -10)):
        p.line(d, '#8fb0d8', 34)
    p.path(d, p.lin((0, '#ffe9d4'), (0.18, '#cfe8f2'), (0.55, '#9fd0e6'), (1, '#74b4d8')))
    with p.group(clip=d):
        with p.group(blur=24):  # the hut, the castle and the sun stand on their heads in it
            for x, w, c, o in ((2270, 560, '#a8785c', 0.35), (420, 620, '#6fb4dc', 0.5), (1000, 300, '#fffbe0', 0.9), (1500, 200, '#5d8aa0', 0.25)):
                p.path(box(x - w / 2, 1090, w, 420), p.lin((0, f'{c}/{o}'), (1, f'{c}/0')))
            for _ in range(16):
                p.path(oval(p.r.uniform(0, W), p.r.uniform(1150, 1650), p.r.uniform(80, 260), p.r.uniform(14, 40)), p.r.choice(('#ffffff', '#5fa0cc')), 'opacity=".35"')
        for _ in range(130):  # what skates have drawn
            x, y, w = p.r.uniform(0, W), p.r.uniform(1130, 1670), p.r.uniform(60, 300)
            p.line(f'M{x:.0f} {y:.0f}q{w/2:.0f} {p.r.uniform(-60, 60):.0f} {w:.0f} {p.r.uniform(-24, 24):.0f}', p.r.choice(('#ffffff', '#ffffff', '#ffffff', '#5f9cc4')), p.r.uniform(2, 4), p.r.uniform(0.4, 0.8))
        for x, w in ((800, 60), (940, 130), (1620, 40), (1700, 90)):
            p.path(poly(((x, 1080), (x + w, 1080), (x + w - 420, 1700), (x - 420, 1700))), '#ffffff', 'opacity=".16"')
        p.line(d, '#ffffff', 18, 0.85, 'filter="url(#b4)"')
    for k, (x, y) in enumerate(LAKE):  # snow has been swept to its edge
        if y < 1400:
            for j in range(5):
                u, v = LAKE[(k + 1) % len(LAKE)]
                drift(p, x + (u - x) * j / 5, y + (v - y) * j / 5 + 8, p.r.uniform(150, 250), p.r.uniform(18, 34), DAY)


def ice_block(p, x, y, w, h, op=1.0):
    d = box(x, y, w, h, 9)
    p.path(d, p.lin((0, f'#f2fcff/{op}'), (0.3, f'#bfe6f6/{op * .9:.2f}'), (0.7, f'#8fcbea/{op * .85:.2f}'), (1, f'#5fa4d2/{op}'), to=(0.5, 1)))
    with p.group(clip=d):
        p.path(poly(((x + w * 0.14, y), (x + w * 0.4, y), (x + w * 0.1, y + h), (x - w * 0.16, y + h))), '#ffffff', 'opacity=".3"')
        for _ in range(3):
            u, v = x + p.r.uniform(0.1, 0.9) * w, y + p.r.uniform(0.1, 0.9) * h
            p.line(f'M{u:.0f} {v:.0f}l{p.r.uniform(-30, 30):.0f} {p.r.uniform(10, 34):.0f}l{p.r.uniform(-20, 20):.0f} {p.r.uniform(6, 24):.0f}', '#ffffff', 2, 0.7)
        p.line(d, '#ffffff', 7, 0.8)
        p.line(d, '#4f90c0', 4, 0.35, 'transform="translate(-3,-3)"')


TOWERS = ((0, 210, 560), (500, 210, 470))  # from the castle's left end: x, width, height


def castle(p, part):
    """of blocks of ice; in the large ones somebody found something"""
    X, foot = CASTLE
    if part == 'back':
        p.shadow(oval(X + 380, foot + 6, 430, 34), 10, 0.5, 20, 0, '#3a5c94')
        p.path(oval(X + 360, foot - 260, 560, 420), p.rad((0, '#d8f6ff/.8'), (1, '#d8f6ff/0')))
        for row in range(5):
            for k in range(4):
                ice_block(p, X + 180 + k * 90 + (row % 2) * 12 - 8, foot - 330 + row * 66, 88, 64)
        gate = f'M{X+265} {foot}V{foot-130}A95 95 0 0 1 {X+455} {foot-130}V{foot}Z'
        p.path(gate, p.lin((0, '#2f6c9c'), (1, '#5fa0c8')))
        p.line(gate, '#eefaff', 14)
        for x, w, h in TOWERS:
            x, n = X + x, h // 94
            for row in range(n):
                y = foot - h + row * h / n
                step = (w / 2, w / 3)[row % 2]
                for k in range(round(w / step)):
                    ice_block(p, x + k * step, y, step - 3, h / n - 3)
            for k in range(4):
                ice_block(p, x - 12 + k * (w + 24) / 4 + 5, foot - h - 52, (w + 24) / 4 - 14, 56)
        for x, y, w, h in ICE:  # cut smooth, so that one can look in
            p.path(box(x, y, w, h, 10), p.lin((0, '#c8ecf8'), (1, '#5fa8d2'), to=(0.5, 1)))
        return
    for x, w, h in TOWERS:
        snow(p, [(X + x - 14 + k * (w + 28) / 8, foot - h - 50) for k in range(9)], 22, 0.5, DAY)
    for dx, w, h in ((-50, 170, 60), (44, 190, 72)):  # somebody looks out over it
        drift(p, X + 360 + dx, foot + 14, w, h, DAY)
    for x, y, w, h in ICE:
        ice_block(p, x, y, w, h, 0.34)


ICE = ((92, 724, 170, 166), (590, 806, 176, 160), (92, 980, 170, 170), (590, 1010, 176, 150), (330, 868, 190, 74))  # something is frozen in each
BLOCK = (980, 1160, 440, 400)  # the largest, out on the lake


def hut(p, part):
    x, w, eaves, foot = HUT.values()
    u, v, a, b = HATCH
    if part == 'back':
        p.shadow(box(x, eaves, w, foot - eaves), 24, 0.5, 14, 14, '#3a4c74')
        y = eaves - 30
        while y < foot:  # logs
            d = box(x - 14 + p.r.uniform(-6, 6), y, w + 28, 46, 22)
            c = mix(LOG, p.r.choice((dk(LOG, 0.4), lt(LOG, 0.4))), p.r.random() * 0.4)
            p.path(d, p.lin((0, lt(c, 0.35)), (0.4, c), (1, dk(c, 0.5))))
            p.texture(d, 'grainH', 0.5)
            y += 43
        p.path(box(u, v, a, b), p.lin((0, '#4a2c24'), (1, '#9a6444')))
        p.path(box(u, v, a, b), p.rad((0, '#ffdc90/.8'), (1, '#ffb060/0'), at=(0.5, 0.3, 0.7)))
        p.shadow(box(x + 480, foot - 330, 160, 330), 10, 0.5, 4, 6)
        wood(p, box(x + 470, foot - 342, 180, 342, 4), dk(LOG, 0.2), 'V')
        boards(p, box(x + 484, foot - 328, 152, 328), x + 484, x + 636, '#3f7f8c', 38, y=(foot - 328, foot), vary=0.1)
        heart = f'M{x+560} {foot-236}c-16 -26 -44 -10 -32 14c6 12 20 22 32 34c12 -12 26 -22 32 -34c12 -24 -16 -40 -32 -14Z'
        p.path(heart, p.lin((0, '#fff0b8'), (1, '#ffc060')))
        stud(p, x + 614, foot - 150, 9)
        return
    wood(p, box(u - 18, v - 18, a + 36, 20, 3), lt(LOG, 0.3))
    for q in (u - 18, u + a - 2):
        wood(p, box(q, v - 10, 20, b + 14, 3), lt(LOG, 0.3), 'V')
    p.shadow(box(u - 40, v + b, a + 80, 26), 10, 0.5, 4, 16)
    wood(p, box(u - 40, v + b - 6, a + 80, 30, 5), lt(LOG, 0.4))
    for k in range(9):  # an awning over it
        c = (RED, '#fff4e4')[k % 2]
        q0, q1 = u - 34 + k * (a + 68) / 9, u - 34 + (k + 1) * (a + 68) / 9
        p.path(f'M{q0+8:.0f} {v-74}H{q1+(8 if k < 8 else -4):.0f}L{q1:.0f} {v-8}Q{(q0+q1)/2:.0f} {v+22} {q0:.0f} {v-8}Z', p.lin((0, dk(c, 0.15)), (1, lt(c, 0.1))))
    for q in (x - 10, x + w - 18):
        wood(p, box(q, eaves - 10, 30, foot - eaves + 10), dk(LOG, 0.1), 'V')
    chimney = box(x + 500, eaves - 330, 90, 180)
    p.path(chimney, p.lin((0, '#a88a84'), (0.4, '#8a6e70'), (1, '#5f4c58'), to=(1, 0)))
    for k in range(5):
        for j in range(3):
            stone(p, x + 498 + j * 31, eaves - 328 + k * 34, 31, 33, mix('#b09890', '#8a7078', p.r.random()))
    snow(p, [(x + 490 + k * 18, eaves - 328) for k in range(7)], 24, 0.4, DAY)
    wood(p, box(x - 60, eaves - 2, w + 120, 24, 5), dk(LOG, 0.2))
    icicles(p, x - 46, x + w + 50, eaves + 18, 56)
    snowy_roof(p, (x + 60, eaves - 216), (x + w - 60, eaves - 216), (x + w + 74, eaves), (x - 74, eaves), DAY)


def pennants(p, a, b, sag):
    at = lambda t: (a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t + sag * 4 * t * (1 - t))
    n = int(math.dist(a, b) / 58)
    for k in range(n):
        (x0, y0), (x1, y1) = at((k + 0.12) / n), at((k + 0.88) / n)
        c = (RED, '#fff6e6', '#3f9ac0', GOLD)[k % 4]
        p.path(poly(((x0, y0), (x1, y1), ((x0 + x1) / 2, (y0 + y1) / 2 + 56))), p.lin((0, dk(c, 0.1)), (0.4, lt(c, 0.15)), (1, c)))
    p.line(smooth([at(k / 12) for k in range(13)]), '#7a5a4a', 4)


def pole(p, x, y, h):
    wood(p, box(x - 8, y - h, 16, h, 5), '#c88a5c', 'V')
    stud(p, x, y - h - 6, 13, GOLD)


def rail(p, x0, x1, y):
    """the boards round the rink, where those stand who only watch"""
    p.shadow(box(x0, y - 10, x1 - x0, 20), 10, 0.5, 10, 8, '#3a5c94')
    n = round((x1 - x0) / 116)
    sag = lambda x: 10 * math.sin((x - x0) / (x1 - x0) * math.pi)
    for k in range(n):
        a, b = x0 + (x1 - x0) * k / n, x0 + (x1 - x0) * (k + 1) / n
        c = ('#f6efe2', '#4f9fc0', '#f6efe2', RED)[k % 4]
        d = poly(((a + 2, y - 96 + sag(a)), (b - 2, y - 96 + sag(b)), (b - 2, y + sag(b)), (a + 2, y + sag(a))))
        wood(p, d, c, 'V', 0.28)
        star = poly([((a + b) / 2 + (22 if j % 2 else 9) * math.sin(j * 0.6283), y - 42 + sag(a) - (22 if j % 2 else 9) * math.cos(j * 0.6283)) for j in range(10)])
        p.path(star, '#fff6e6' if k % 2 else '#7fb4cc', 'opacity=".85"')
    edge = [x0 - 8 + k * (x1 - x0 + 16) / 12 for k in range(13)]
    wood(p, poly([(x, y - 104 + sag(x)) for x in edge] + [(x, y - 86 + sag(x)) for x in edge[::-1]]), LOG)
    snow(p, [(x, y - 102 + sag(x)) for x in edge], 15, 0.3, DAY)


def back():
    p = Pic(seed=221)
    sky(p)
    wood_edge(p, [(-20, 880), (500, 900), (1000, 930), (1500, 920), (2100, 890), (2752, 860)], '#6f98b4', 110, '#b9d2e4')
    wood_edge(p, [(-20, 960), (600, 970), (1200, 970), (1900, 960), (2752, 940)], '#3f7486', 150, '#8fb6c8')
    ground(p)
    lake(p)
    for x, y, s in ((930, 1040, 0.62), (1090, 1030, 0.46), (1780, 1060, 0.7), (2690, 1130, 1.0)):
        snowy_fir(p, x, y, s, '#2f6a6c', DAY)
    castle(p, 'back')
    hut(p, 'back')
    return p


def mid():
    p = Pic(seed=222)
    castle(p, 'front')
    hut(p, 'front')
    rail(p, 1180, 1840, 1146)
    pole(p, 860, 1130, 470)
    pole(p, 1900, 1150, 420)
    pennants(p, (284, 604), (860, 670), 26)
    pennants(p, (860, 670), (1900, 740), 46)
    return p


def block():
    """sawn out of the lake, with who was in it"""
    x, y, w, h = BLOCK
    p = Pic((x - 120, y - 80, x + w + 260, y + h + 60), 225)
    p.path(oval(x + w / 2 + 50, y + h, w * 0.6, 26), '#3a5c94', 'opacity=".55" filter="url(#b10)"')
    p.path(poly(((x, y), (x + 56, y - 48), (x + w + 46, y - 48), (x + w, y))), '#f4fcff')
    p.path(poly(((x + w, y), (x + w + 46, y - 48), (x + w + 46, y + h - 48), (x + w, y + h))), p.lin((0, '#8fc8e6'), (1, '#5f9fcc')))
    p.path(box(x, y, w, h, 6), p.lin((0, '#d4f0fa'), (1, '#7fbce0'), to=(0.5, 1)))
    p.path(oval(x + w * 0.5, y + h * 0.56, w * 0.42, h * 0.4), p.rad((0, '#f4fdff/.9'), (1, '#f4fdff/0')))
    return p


def wrapped_up():
    """a scarf round the ice, and a hat on it"""
    x, y, w, h = BLOCK
    p = Pic((x - 60, y - 250, x + w + 110, y + h + 30), 226)
    ice_block(p, x, y, w, h, 0.3)
    snow(p, [(x + k * w / 6, y + 4) for k in range(7)], 22, 0.4, DAY)
    red, cream = '#d8443c', '#fff2da'
    v = y + 72
    with relief(p, 70, 0.5, 0.5):
        p.path(ribbon([(x + w - 4, v + 6, 64), (x + w + 28, v - 20, 62), (x + w + 50, v - 42, 58)]), dk(red, 0.2))
        p.path(ribbon([(x - 10, v - 8, 62), (x + w * 0.3, v + 12, 70), (x + w * 0.7, v + 14, 70), (x + w + 8, v - 2, 64)]), red)
    for k in range(11):
        u = x + 14 + k * 40
        p.line(f'M{u} {v-26+12*math.sin(k*.31):.0f}q10 30 2 62', cream, 11, 0.95)
    for lean, long in ((-16, 190), (34, 150)):  # its ends, from the knot
        u = x + w * 0.76
        tail = ribbon([(u, v + 16, 46), (u + lean, v + long * 0.5, 62), (u + lean * 1.4, v + long, 62)])
        with relief(p, 60, 0.5, 0.5):
            p.path(tail, red)
        with p.group(clip=tail):
            for k in range(4):
                p.line(f'M{u-60+lean} {v+50+k*36}h140', cream, 11)
        for k in range(5):
            p.line(f'M{u+lean*1.4-24+k*12:.0f} {v+long-2}l{p.r.uniform(-4, 4):.0f} 26', (red, cream)[k % 2], 6)
    with relief(p, 60, 0.5, 0.5):
        p.path(oval(x + w * 0.76, v + 10, 42, 36), red)
    with p.group(tf=f'translate({x+w*.36:.0f},{y-24}) rotate(-5) scale(.4)'):
        woolly_hat('#4f9a6c', cream, '#f6c04a')(p)
    return p


def tea(p):
    """a steaming mug"""
    p.line('M70 -60q70 0 60 60t-70 50', '#d8443c', 22)
    with relief(p, 120):
        p.path(box(-70, -100, 140, 170, 24), '#d8443c')
    p.path(oval(0, -98, 62, 18), '#6a3420')
    for u in (-20, 26):
        p.path(ribbon([(u, -120, 8), (u + 26, -180, 26), (u - 20, -240, 28), (u + 16, -310, 4)]), '#ffffff', 'opacity=".85"')


def children():
    x, y, w, h = BLOCK
    p = Pic((640, 1130, 1760, 1730), 227)
    for u, v in ((850, 1656), (1560, 1640)):
        p.path(oval(u + 20, v + 8, 120, 13), '#3a6aa0', 'opacity=".5" filter="url(#b4)"')
    child(p, 846, 1650, 0.3, SISTER, arm((330, -1130), (500, -1420), 'hold', holds=tea), arm((-330, -1060), (-300, -800), 'open'), mood='joy', nod=-8, gaze=(0.25, -0.15), skates=True, step=20)
    child(p, 1566, 1634, 0.28, BROTHER, arm((350, -1180), (640, -1230), 'open', over=True), arm((330, -1250), (600, -1420), 'open'), mood='laugh', nod=-6, flip=True, skates=True, step=30, lean=6)
    return p


SLOPE = (890, 1792), (290, 1960)  # the toboggan's near edge, from its end to where the snow begins


def toboggan(p):
    """straight over the ice, and then there was no more ice"""
    (x0, y0), (x1, y1) = SLOPE
    at = lambda t, u, v=0: (x0 + (x1 - x0) * t - 62 * u, y0 + (y1 - y0) * t - 66 * u + v)
    for u, v in ((0.05, 1130), (0.95, 1010)):  # what it has drawn into the snow
        p.line(smooth([(v, 1668 + u * 6), at(-0.16, u, 4), at(0.3, u, 16)]), '#7f9fd0', 17, 0.6, 'filter="url(#b4)"')
        p.line(smooth([(v, 1674 + u * 6), at(-0.16, u, 11), at(0.3, u, 22)]), '#ffffff', 5, 0.7)
    p.path(poly((at(0, 0, 24), at(1, 0, 24), at(1, 1, 26), at(0, 1, 26))), '#3a5c94', 'opacity=".6" filter="url(#b10)"')
    for k in range(5):
        wood(p, poly((at(0, k / 5), at(1, k / 5), at(1, (k + 0.94) / 5), at(0, (k + 0.94) / 5))), mix(lt(LOG, 0.4), lt(LOG, 0.1), k % 2))
    for t in (0.03, 0.34, 0.66):
        wood(p, poly((at(t, -0.04), at(t + 0.04, -0.04), at(t + 0.04, 1.04), at(t, 1.04))), dk(LOG, 0.1))
    wood(p, poly((at(-0.01, 0), at(1, 0), at(1, 0, 18), at(-0.01, 0, 18))), dk(LOG, 0.25))


HEAP = (250, 2040)  # the middle of its foot


def heap(p):
    """soft enough"""
    x, y = HEAP
    top = [(x - 380, y - 80), (x - 290, y - 150), (x - 200, y - 178), (x - 110, y - 160), (x - 30, y - 132), (x + 50, y - 150), (x + 130, y - 168), (x + 210, y - 120), (x + 290, y - 50), (x + 380, y - 4)]
    d = smooth(top) + f'Q{x} {y+46} {x-380} {y-4}Z'
    p.path(oval(x + 60, y + 4, 380, 30), '#4a6ca8', 'opacity=".5" filter="url(#b10)"')
    p.shadow(d, 10, 0.4, 2, -6, '#5a7cb8')
    p.path(d, p.lin((0, '#ffffff'), (0.45, '#e4eefa'), (1, '#a4bfe4')))
    with p.group(clip=d):
        p.line(smooth([(u, v + 12) for u, v in top]), '#ffffff', 22, 0.9, 'filter="url(#b4)"')
        for u, v, w, h in ((-150, -70, 120, 26), (60, -60, 150, 24), (-40, -20, 200, 22), (230, -24, 110, 16)):  # lumps
            p.path(oval(x + u + 8, y + v + 10, w, h), '#8fb0dc', 'opacity=".55" filter="url(#b4)"')
            p.path(oval(x + u, y + v, w, h), '#ffffff', 'opacity=".8" filter="url(#b4)"')
    for _ in range(34):  # it still flies about
        a, n = p.r.uniform(-2.6, -0.9), p.r.uniform(170, 400)
        u, v, s = x + n * 0.8 * math.cos(a), y - 110 + n * 0.8 * math.sin(a), (440 - n) / 40 * p.r.uniform(0.4, 1.3)
        clod = smooth([(u + s * p.r.uniform(0.7, 1.2) * math.cos(k * 1.05), v + s * p.r.uniform(0.6, 1) * math.sin(k * 1.05)) for k in range(6)], True)
        with p.group(move=(2, 3)):
            p.path(clod, '#7f9fd0', 'opacity=".7"')
        p.path(clod, '#ffffff')


def hole(p):
    """sawn into the ice of a bay"""
    x, y = HOLE
    bay = smooth([(x - 330, y + 30), (x - 220, y - 70), (x + 60, y - 96), (x + 330, y - 50), (x + 400, y + 40), (x + 220, y + 110), (x - 160, y + 116)], True)
    with p.group(blur=10, op=0.8, move=(0, -8)):
        p.line(bay, '#86a9d6', 22)
    p.path(bay, p.lin((0, '#d8eef6'), (1, '#8fc8e4')))
    with p.group(clip=bay):
        for _ in range(24):
            u, v, w = p.r.uniform(x - 330, x + 360), p.r.uniform(y - 90, y + 100), p.r.uniform(40, 150)
            p.line(f'M{u:.0f} {v:.0f}q{w/2:.0f} {p.r.uniform(-30, 30):.0f} {w:.0f} {p.r.uniform(-14, 14):.0f}', '#ffffff', 3, 0.6)
        p.line(bay, '#ffffff', 14, 0.8, 'filter="url(#b4)"')
    p.path(oval(x, y, 128, 46), '#f4fbff')
    p.path(oval(x, y + 5, 114, 38), p.lin((0, '#123a5c'), (1, '#2f7aa4')))
    for k in (0.8, 0.5):
        p.line(oval(x + 8, y + 10, 90 * k, 24 * k), '#bfe6f6', 3, 0.6)


def lip(p):
    """the hole's near side, and the water in it"""
    x, y = HOLE
    p.path(f'M{x-114} {y+5}A114 38 0 0 0 {x+114} {y+5}Q{x} {y+20} {x-114} {y+5}Z', p.lin((0, '#3a84ae/.9'), (0.5, '#2a6a94'), (1, '#245e88')))
    p.line(f'M{x-108} {y+8}Q{x} {y+24} {x+108} {y+8}', '#d8f2fa', 4, 0.8)
    p.path(f'M{x-128} {y}A128 46 0 0 0 {x+128} {y}L{x+114} {y+5}A114 38 0 0 1 {x-114} {y+5}Z', p.lin((0, '#ffffff'), (1, '#cfe4f4')))
    for u, v, s in ((-150, 10, 9), (-170, 34, 6), (140, 30, 8), (172, 12, 6), (60, 62, 7), (-60, 66, 6)):  # it has splashed
        p.path(oval(x + u, y + v, s * 1.7, s * 0.6), '#5fa8d0', 'opacity=".7"')


def fur_hat(p):
    """with flaps over the ears"""
    fur, cloth = '#8a5f42', '#3f5f7c'
    with volume(p, 200):
        p.path(smooth([(-216, -130), (-214, -270), (-110, -360), (20, -380), (160, -356), (246, -260), (248, -130), (20, -170)], True), cloth)
    with volume(p, 80):
        for pts in ([(-232, -120, 110), (-262, 0, 120), (-240, 130, 90)], [(258, -130, 90), (276, -20, 90), (256, 90, 70)]):
            p.path(ribbon(pts), dk(fur, 0.1))
        p.path(ribbon([(-250, -90, 130), (-110, -170, 150), (110, -174, 150), (270, -98, 130)]), fur)
    for k in range(40):
        t = k / 39
        u, v = -262 + 540 * t, -88 - 84 * math.sin(math.pi * t)
        p.line(f'M{u:.0f} {v+p.r.uniform(-50, 30):.0f}l{p.r.uniform(-12, 12):.0f} 34', p.r.choice((dk(fur, 0.35), lt(fur, 0.35))), 7, 0.6)


ANGLER = dict(skin='#eebc98', hair='#8a5a3c', style='crop', shirt='#c8842c', collar='#8a5f42', scarf='#3f7f6c', gloves='#4a5f8a', trousers='#4f5a78', shoes='#5a4034', stout=0.9, hat=fur_hat,
              face=dict(lashes=0, brows=26, nose=1.4, blush=0.95, iris='#4a6a8a', extra=head.beard('#a8683c'), outline=head.shape(1.06, 6, 1.04, head.BROAD)))  # fmt: skip


def angler():
    """he waited for a fish"""
    p = Pic((2130, 1200, W, 2048), 228)
    p.path(oval(2480, 1984, 190, 20), '#3a5c94', 'opacity=".55" filter="url(#b10)"')
    folk(p, 2460, 1976, 0.35, ANGLER, arm((360, -1040), (470, -1340), 'open'), arm((-370, -1060), (-430, -1360), 'open'), STEP, 'oh', nod=10, lean=-9, gaze=(0.2, 0.22), flip=True)
    return p


def near():
    p = Pic(seed=223)
    toboggan(p)
    hole(p)
    return p


def nearer():
    p = Pic(seed=229)
    heap(p)
    lip(p)
    return p


def front():
    p = Pic(seed=224)
    sunk(p, SNOW_ITEMS, ('#a9c4e6', '#c4daf2', '#e6f0fb', '#ffffff'), 1745)
    for x, w in ((60, 620), (2700, 640), (1240, 860)):
        drift(p, x, 2092, w, 112, ('#9fbce2', '#bfd6f0', '#e2edfa', '#ffffff'))
    for x, sign in ((-30, 1), (W + 30, -1)):
        for k in range(3):
            bough(p, x, 14 + k * 92, 500 - k * 120, math.pi / 2 - sign * (math.pi / 2 - 0.24 - k * 0.04), '#2f6a64', DAY)
    return p


def light():
    p = Pic(seed=1)
    p.path(oval(1000, 360, 1500, 1300), p.rad((0, '#fff0c8/.38'), (0.5, '#ffe2b0/.12'), (1, '#ffe2b0/0')))
    return p


FAR_ITEMS = """
eagle 176 566 120 0 on
ram 680 656 120 0 on
crown 178 870 100 -10 wall
lobster 678 950 130 12 wall
amphora 178 1136 140 0 wall
spiral-shell 678 1146 116 0 wall
banana 424 936 70 0 wall
bear 430 1177 130 0 on
gorilla 1530 1122 190 0 on
camel 1350 1122 190 0 on
flamingo 1650 1124 190 0 on
radio 2076 980 96 0 on
cheese-wedge 2140 980 74 0 on
glass-of-milk 2306 980 114 0 on
steaming-bowl 2240 980 96 0 on
skis 2010 1190 210 36 on
wood 2200 1166 96 0 on
coat 2372 1060 100 0 nail
broom 2600 1170 210 8 on
"""
MID_ITEMS = """
baby-chick 2476 356 74 0 on
chipmunk 2130 486 110 0 on
bird 860 652 66 0 on
seal 204 1400 150 0 on
goal-net 190 1420 220 0 on
ice-hockey 356 1466 120 -12 on
kick-scooter 420 1510 150 0 on
umbrella 2190 1270 150 12 air
tiger 2106 1326 150 0 on
hippopotamus 2096 1458 190 0 on
ice-skate 2036 1476 88 0 on
ice-skate 2160 1472 88 0 on
curling-stone 1830 1530 110 0 on
turtle 1826 1476 120 0 on
bucket 2500 1224 110 0 on
snail 2420 1230 84 0 on
"""
SLED_ITEMS = """
badger 724 1806 140 -15 on
guide-dog 500 1872 210 -14 on
wolf 236 1976 200 8 on
octopus 1990 1872 200 0 air
womans-hat 2030 1720 100 0 on
"""
SNOW_ITEMS = """
penguin 1806 1800 140 0 on
camera 1680 1826 96 0 on
chair 2630 1800 190 74 on
fishing-pole 2340 1900 220 0 ridge
hiking-boot 2330 1930 96 0 ridge
toolbox 2270 1986 120 0 on
canned-food 2170 1996 100 0 on
otter 1560 1950 140 0 on
fish 1660 1940 92 -20 flat
backpack 640 2016 140 24 on
pancakes 750 2020 84 0 on
goggles 1010 1890 100 0 slant
gloves 1080 1940 80 0 flat
boomerang 930 1970 84 20 flat
"""
FROZEN_ITEMS = """
mammoth 1204 1546 316 0 wall
"""
LAYERS = [
    (back, FAR_ITEMS), (mid, MID_ITEMS), (block, FROZEN_ITEMS), (wrapped_up, ''), (children, ''), (near, SLED_ITEMS), (nearer, SNOW_ITEMS), (angler, ''), (front, ''),
]  # fmt: skip


def bake(folder):
    bake_scene(folder, 'ice_rink', LAYERS, light)
