"""What lies behind the stone face's mouth: a golden frog that lacks its jewels, and what the last explorer dropped when he saw it. Pictures from back to front;
things stand between them."""
from baking.paint import *
from baking.stage import CLOSE_UP, HEIGHT, WIDTH, Piece, bake_scene

from furniture import BRASS, stud

FULL = (0, 0, WIDTH, HEIGHT)
STONE, GOLD = '#8f7a58', '#e0a83c'
FLOOR = 1270
IDOL = dict(x=710, y=1240)
URN = dict(x=1150, y=1640)


def block(p, x, y, w, h, c):
    r = p.r
    k = lambda: r.uniform(2, 9)
    d = smooth([(x + k(), y + k()), (x + w / 2, y + k() * 0.4), (x + w - k(), y + k()), (x + w - k() * 0.4, y + h / 2), (x + w - k(), y + h - k()), (x + w / 2, y + h - k() * 0.4), (x + k(), y + h - k()), (x + k() * 0.4, y + h / 2)], True)
    t = mix(c, r.choice(('#b39a68', '#6f6a54', '#8a6f50')), r.random() * 0.6)
    p.path(d, p.lin((0, lt(t, 0.3)), (0.25, t), (1, dk(t, 0.45)), to=(0.35, 1)))
    bevel(p, d, t, 3)


def walls(p):
    p.path(box(0, 0, WIDTH, FLOOR), '#1c1812')
    y = -10
    while y < FLOOR:
        h, x = p.r.uniform(84, 108), -p.r.uniform(0, 120)
        while x < WIDTH:
            w = p.r.uniform(130, 240)
            block(p, x + 2, y + 2, w - 4, h - 4, STONE)
            x += w
        y += h
    p.texture(box(0, 0, WIDTH, FLOOR), 'rough', 0.45)
    # a niche with light from above
    niche = f'M300 {FLOOR}V420Q310 130 710 110Q1110 130 1120 420V{FLOOR}Z'
    p.shadow(niche, 24, 0.6, 0, 0)
    p.path(niche, p.rad((0, '#ffe6a0'), (0.4, '#d99a48'), (0.8, '#6a4a2c'), (1, '#3c2c1c'), at=(0.5, 0.42, 0.62)))
    with p.group(clip=niche):
        for k in range(16):  # rays behind the idol
            a = k * math.pi / 8
            p.path(poly(((710, 620), (710 + math.cos(a) * 900, 620 + math.sin(a) * 900), (710 + math.cos(a + 0.18) * 900, 620 + math.sin(a + 0.18) * 900))), '#fff0b4', 'opacity=".20"')
        p.texture(niche, 'rough', 0.4)
    for width, tone in ((60, '#5a4a34'), (46, '#a88f64'), (8, '#f0dca4')):
        p.line(niche, tone, width)
    for k in range(9):  # carved beads on its frame
        for side in (-1, 1):
            stud(p, 710 + side * 411, 480 + k * 88, 13, '#c9a868')
    for x in (130, 1290):  # pillars
        d = box(x - 86, -20, 172, FLOOR + 20)
        p.shadow(d, 24, 0.5, 14, 0)
        p.path(d, p.lin((0, dk(STONE, 0.2)), (0.3, lt(STONE, 0.35)), (0.6, STONE), (1, dk(STONE, 0.6)), to=(1, 0)))
        for k in range(6):
            y = 120 + k * 200
            p.path(box(x - 96, y, 192, 34, 8), p.lin((0, lt(STONE, 0.4)), (1, dk(STONE, 0.4))))
            for j in range(4):
                p.line(f'M{x-60+j*40-14} {y+120}A14 14 0 1 1 {x-60+j*40+14} {y+120}A8 8 0 1 1 {x-60+j*40} {y+118}', '#3c3020', 6, 0.5)
        p.texture(d, 'rough', 0.5)


def ground(p):
    d = box(0, FLOOR, WIDTH, HEIGHT - FLOOR)
    p.path(d, '#2a2014')
    eye = (710, 760)
    across = lambda x, y: eye[0] + (x - eye[0]) * (y - eye[1]) / (HEIGHT - eye[1])
    rows = [FLOOR, 1350, 1450, 1580, 1750, HEIGHT + 30]
    for row, (y0, y1) in enumerate(zip(rows, rows[1:])):
        for k in range(-8, 9):
            a, b = 710 + (k + row % 2 * 0.5) * 270 + 5, 710 + (k + 1 + row % 2 * 0.5) * 270 - 5
            t = mix('#a08a60', p.r.choice(('#7f7458', '#b89a64')), p.r.random())
            q = poly(((across(a, y0), y0 + 3), (across(b, y0), y0 + 3), (across(b, y1), y1 - 5), (across(a, y1), y1 - 5)))
            p.path(q, p.lin((0, dk(t, 0.05)), (1, lt(t, 0.12))))
    p.path(oval(710, 1420, 620, 230), p.rad((0, '#ffe090/.6'), (1, '#ffd070/0')))
    p.texture(d, 'rough', 0.45)
    for x, y, w in ((190, 1480, 150), (1240, 1400, 130)):  # gold has run out of the walls' cracks
        for _ in range(70):
            u, v = x + p.r.gauss(0, w * 0.42), y + p.r.gauss(0, w * 0.12)
            p.path(oval(u, v + 4, 17, 8), '#3c2c14', 'opacity=".5"')
            p.path(oval(u, v, 17, 8), p.lin((0, '#fff0b0'), (0.5, GOLD), (1, '#a87024')))


def gold(p, d, flat=False):
    p.path(d, p.lin((0, '#fff0b4'), (0.3, GOLD), (0.7, '#b97a28'), (1, '#6f4418'), to=(0, 1) if flat else (0.7, 1)))
    bevel(p, d, GOLD, 4)


def body(p):
    """sits on a lotus; its head is a piece of its own"""
    x, y = IDOL.values()
    p.shadow(oval(x + 20, y + 60, 400, 60), 24, 0.7, 0, 0)
    for n, w, top in ((9, 380, y + 64), (8, 344, y + 24)):
        for k in range(n):
            u = x + (k / (n - 1) - 0.5) * 2 * (w - 40)
            d = f'M{u-52:.0f} {top-6}Q{u-56:.0f} {top-64} {u:.0f} {top-84}Q{u+56:.0f} {top-64} {u+52:.0f} {top-6}Q{u:.0f} {top+14} {u-52:.0f} {top-6}Z'
            p.shadow(d, 4, 0.4, 3, 6)
            gold(p, d, True)
    trunk = f'M{x-230} {y-20}C{x-330} {y-230} {x-250} {y-430} {x} {y-440}S{x+330} {y-230} {x+230} {y-20}Z'
    p.shadow(trunk, 10, 0.5, 8, 8)
    gold(p, trunk)
    belly = f'M{x-130} {y-30}C{x-190} {y-180} {x-140} {y-330} {x} {y-336}S{x+190} {y-180} {x+130} {y-30}Z'
    p.path(belly, p.rad((0, '#fff6cc'), (0.6, '#f4c868'), (1, '#c98a34'), at=(0.4, 0.3, 0.8)))
    for k in range(5):
        p.line(f'M{x-150} {y-60-k*52}Q{x} {y-30-k*52} {x+150} {y-60-k*52}', '#b97a28', 6, 0.5)
    for side in (-1, 1):
        at = lambda u: x + side * u
        thigh = f'M{at(150)} {y-10}C{at(120)} {y-220} {at(330)} {y-270} {at(370)} {y-120}Q{at(390)} {y-20} {at(300)} {y-6}Z'
        p.shadow(thigh, 10, 0.5, 4, 10)
        gold(p, thigh)
        for k in range(3):
            stud(p, at(262 + k * 30), y - 150 + k * 26, 13, '#58a08c')
        arm = f'M{at(214)} {y-330}Q{at(240)} {y-170} {at(150)} {y-40}L{at(86)} {y-30}Q{at(130)} {y-160} {at(126)} {y-300}Z'
        p.shadow(arm, 10, 0.5, 4, 8)
        gold(p, arm)
        for dx in (40, 86, 132, 176):
            toe = oval(at(dx), y - 14, 32, 20)
            p.shadow(toe, 4, 0.4, 2, 5)
            gold(p, toe, True)
        for dx in (236, 284, 332):
            toe = oval(at(dx), y - 2, 34, 20)
            p.shadow(toe, 4, 0.4, 2, 5)
            gold(p, toe, True)


def head(n):
    """with n of its three jewels"""
    x, y = IDOL['x'], IDOL['y'] - 500
    p = Piece(f'frog-{n}', (x - 380, y - 420, x + 380, y + 220), 80 + n)
    if n:
        p.path(oval(x, y - 110, 370, 300), p.rad((0, f'#9fd8ff/{.2*n:.2f}'), (1, '#9fd8ff/0')))
    for k in range(5):  # a crown of leaves
        u, h = x + (k - 2) * 44, (70, 110, 150, 110, 70)[k]
        d = f'M{u-32} {y-130}Q{u-36} {y-130-h*.6:.0f} {u} {y-130-h}Q{u+36} {y-130-h*.6:.0f} {u+32} {y-130}Z'
        p.shadow(d, 4, 0.4, 3, 5)
        gold(p, d)
    for side in (-1, 1):
        bump = oval(x + side * 178, y - 130, 108, 112)
        p.shadow(bump, 10, 0.5, 6, 8)
        p.path(bump, p.rad((0, '#fff4c0'), (0.45, '#f0bc54'), (1, '#8a5420'), at=(0.36, 0.3, 0.8)))
    face = f'M{x-300} {y+10}C{x-310} {y-130} {x-150} {y-170} {x} {y-166}S{x+310} {y-130} {x+300} {y+10}C{x+290} {y+130} {x+140} {y+176} {x} {y+176}S{x-290} {y+130} {x-300} {y+10}Z'
    p.shadow(face, 10, 0.5, 8, 14)
    p.path(face, p.rad((0, '#fff4c0'), (0.4, '#f0bc54'), (0.8, '#b97a28'), (1, '#7a4a18'), at=(0.36, 0.26, 0.85)))
    bevel(p, face, GOLD, 4)
    mouth = f'M{x-262} {y+16}Q{x-130} {y+84} {x} {y+80}T{x+262} {y+16}'
    with p.group(move=(0, 7)):
        p.line(mouth, '#fff0b4', 7, 0.8)
    p.line(mouth, '#6a3a14', 11, 0.85)
    for side in (-1, 1):
        p.line(f'M{x+side*262} {y+16}q{side*16} -14 {side*6} -30', '#6a3a14', 9, 0.8)
        p.path(oval(x + side * 26, y - 22, 8, 5), '#6a3a14', 'opacity=".8"')
        for k in range(3):
            p.path(oval(x + side * (150 + k * 38), y - 34 + k * 12, 10, 7), '#fff0b4', 'opacity=".6"')
    for k, (u, v, r) in enumerate(((-178, -136, 62), (178, -136, 62), (0, -106, 38))):
        socket = oval(x + u, y + v, r, r)
        p.path(socket, p.lin((0, '#2c1a0c'), (1, '#6a4218')))
        p.line(socket, '#fff0b4', 9)
        if k < n:
            p.path(oval(x + u, y + v, r * 1.8, r * 1.8), p.rad((0, '#a8e0ff/.8'), (1, '#a8e0ff/0')))
            p.path(oval(x + u, y + v, r * 0.86, r * 0.86), p.rad((0, '#f4fcff'), (0.4, '#5fb8f0'), (1, '#1c5a9c'), at=(0.36, 0.3, 0.8)))
            for a in range(6):
                b = a * math.pi / 3
                p.line(f'M{x+u+math.cos(b)*r*.4:.0f} {y+v+math.sin(b)*r*.4:.0f}L{x+u+math.cos(b)*r*.84:.0f} {y+v+math.sin(b)*r*.84:.0f}', '#f4fcff', 3, 0.5)
    return p


def urn(n):
    """of clay, sealed: it cracks, and falls to pieces"""
    x, y = URN.values()
    p = Piece(f'urn-{n}', (x - 220, y - 370, x + 220, y + 60), 90 + n)
    p.path(oval(x + 16, y, 170, 34), '#140c08', 'opacity=".6" filter="url(#b10)"')
    c = '#b9683c'
    if n < 3:
        d = f'M{x-76} {y}C{x-190} {y-120} {x-160} {y-240} {x-66} {y-262}H{x+66}C{x+160} {y-240} {x+190} {y-120} {x+76} {y}Q{x} {y+22} {x-76} {y}Z'
        p.path(d, p.lin((0, dk(c, 0.2)), (0.3, lt(c, 0.4)), (0.55, c), (1, dk(c, 0.6)), to=(1, 0.1)))
        with p.group(clip=d):
            for v, w in ((-210, 16), (-70, 16)):
                p.line(f'M{x-190} {y+v}Q{x} {y+v+36} {x+190} {y+v}', '#3c2418', w, 0.7)
            for k in range(-4, 5):
                u = x + k * 42
                p.line(f'M{u-18} {y-112+abs(k)*-3}l18 -34l18 34', '#f0d8a0', 8, 0.75)
        p.texture(d, 'rough', 0.45)
        rim = box(x - 82, y - 296, 164, 38, 14)
        p.shadow(rim, 4, 0.5, 0, 6)
        p.path(rim, p.lin((0, lt(c, 0.35)), (1, dk(c, 0.4))))
        wax = f'M{x-70} {y-292}Q{x-60} {y-340} {x} {y-342}Q{x+60} {y-340} {x+70} {y-292}L{x+50} {y-270}L{x+26} {y-286}L{x} {y-262}L{x-30} {y-286}L{x-52} {y-268}Z'
        if n < 1:
            p.path(wax, p.lin((0, '#d9584a'), (1, '#7c2428')))
        for crack in (((-60, -200), (-24, -160), (-46, -110), (-6, -64), (-30, -20)), ((40, -230), (22, -176), (70, -130), (44, -84)))[:n]:
            line = poly([(x + a, y + b) for a, b in crack], False)
            p.line(line, '#1c100a', 9)
            p.line(line, '#f4c890', 2.4, 0.7, 'transform="translate(4,3)"')
        return p
    for a, b, w, h, turn in ((-120, -6, 150, 90, -24), (120, -2, 140, 96, 18), (-30, 24, 90, 50, 6), (66, 30, 70, 40, -12)):
        with p.group(tf=f'translate({x+a},{y+b}) rotate({turn})'):
            d = poly(((-w / 2, 0), (-w * 0.36, -h * 0.7), (-w * 0.05, -h), (w * 0.3, -h * 0.66), (w / 2, 0), (w * 0.1, h * 0.14)))
            p.shadow(d, 4, 0.5, 5, 8)
            p.path(d, p.lin((0, lt(c, 0.3)), (0.6, c), (1, dk(c, 0.5))))
            p.texture(d, 'rough', 0.45)
            p.line(f'M{-w*.3:.0f} {-h*.3:.0f}Q0 {-h*.1:.0f} {w*.3:.0f} {-h*.3:.0f}', '#f0d8a0', 7, 0.7)
    return p


def back():
    p = Pic(FULL, 61)
    walls(p)
    ground(p)
    body(p)
    return p


def front():
    """roots hang in, and a torch burns on the near wall"""
    p = Pic(FULL, 63)
    for points, w in (([(70, -30), (110, 300), (60, 620), (120, 900)], 56), ([(190, -30), (170, 160), (230, 360), (200, 520)], 30), ([(1380, -30), (1330, 260), (1390, 560), (1340, 760)], 50), ([(1230, -30), (1250, 140), (1200, 300)], 26)):
        with p.group(blur=10, op=0.5, move=(16, 12)):
            p.line(smooth(points), '#140c08', w)
        limb(p, points, w, w * 0.3, '#8a7050')
    vine(p, [(60, 40), (96, 260), (50, 470)], 34, LEAVES[1:])
    return p


def light():
    p = Pic(FULL, 1)
    for x, w, o in ((560, 130, 0.34), (760, 80, 0.26)):
        p.path(poly(((x, -20), (x + w, -20), (x + w * 2.4, 1500), (x - w, 1500))), p.lin((0, f'#fff3c0/{o}'), (1, f'#fff3c0/{o*.2:.2f}')))
    p.path(oval(710, 900, 900, 900), p.rad((0, '#ffcf70/.3'), (1, '#ffcf70/0')))
    return p


FAR_ITEMS = """
storm-lantern 176 1720 220 -8 on
rope-coil 300 1744 130 0 on
sun-helmet 318 1668 100 10 on
flashlight 612 1344 110 -70 flat
sunglasses 420 1400 64 0 on
"""
NEAR_ITEMS = """
diya-lamp 710 1226 120 0 on
compass 1150 1640 110 12 on
gem-stone 230 1500 104 24 flat
gem-stone 610 1860 116 -30 flat
gem-stone 1270 1430 100 16 flat
bone 860 1560 120 0 flat
magnifying-glass-tilted-left 400 1780 130 0 flat
canteen 1110 1888 170 76 on
spiral-notepad 1000 1860 130 20 flat
"""
LAYERS = [
    (back, FAR_ITEMS),
    *((lambda n=n: head(n), '') for n in range(4)),
    *((lambda n=n: urn(n), '') for n in range(4)),
    (lambda: Pic(FULL, 64), NEAR_ITEMS),
    (front, ''),
]


def bake(folder):
    bake_scene(folder, 'temple_chamber', LAYERS, light, CLOSE_UP)
