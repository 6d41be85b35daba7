"""Diggers looked for a queen of stone; a sandstorm has buried their camp and laid her free. Pictures from back to front."""
from baking.paint import *
from baking.stage import bake_scene

from desert_life import goat
from dunes import DEEP, PALE, SAND, drift, dune, half_buried, pour, ripples
from figures.brush import form
from furniture import stud
from townsfolk import FAR_ON_HIP, LOOKS, arm, person

STONE, BLUE, GOLD = '#d9ab70', '#4f8f98', '#e2a63c'
HEAD = dict(x=500, y=890, turn=-38, size=1.4)  # her head looks up into the sky
CREST = [(-20, 1060), (150, 1090), (340, 1185), (600, 1240), (860, 1222), (1060, 1262), (1300, 1252), (1640, 1232), (2000, 1250), (2300, 1214), (2752, 1176)]
PIT = dict(x=1670, far=1500, near=1700, narrow=220, wide=350, top=1262)


def on_head(x, y):
    """a point of her upright head in the scene"""
    a = math.radians(HEAD['turn'])
    return HEAD['x'] + HEAD['size'] * (x * math.cos(a) - y * math.sin(a)), HEAD['y'] + HEAD['size'] * (x * math.sin(a) + y * math.cos(a))


def sky(p):
    """the storm moves off to the right, violet, and leaves a clear sky behind"""
    r = p.r
    p.path(box(0, 0, W, 1300), p.lin((0, '#1f6f90'), (0.22, '#4f9fae'), (0.42, '#a8d0c0'), (0.56, '#f2e6c0'), (0.68, '#fbdfa8'), (1, '#eec48a')))
    x, y = 1180, 330
    p.path(oval(x, y, 900, 760), p.rad((0, '#fffbe2/.95'), (0.2, '#fff0c0/.6'), (0.6, '#ffe0a0/.2'), (1, '#ffe0a0/0')))
    p.path(oval(x, y, 92, 92), p.rad((0, '#ffffff'), (0.8, '#fffdee'), (1, '#fff3cc')))
    for _ in range(34):  # dust in long veils
        u, v, w = r.uniform(-200, W), r.uniform(20, 760), r.uniform(300, 900)
        c = r.choice(('#fff0c8', '#d8a878', '#f6cf90'))
        with p.group(tf=f'translate({u:.0f},{v:.0f}) rotate({r.uniform(-9,-2):.1f})'):
            p.path(oval(0, 0, w, r.uniform(8, 34)), c, 'filter="url(#b24)" opacity=".22"')
    for row in range(6):
        with p.group(blur=10 if row < 3 else 4, op=0.9):
            for k in range(15):
                t = k / 14
                u = 1800 + 1100 * t + r.uniform(-50, 50)
                v = 810 - (70 + 400 * t**0.9) * (1 - row / 6) + r.uniform(-30, 30)
                s = r.uniform(70, 160) * (0.5 + 0.7 * t)
                c = mix('#5a3a5e', '#d08a5c', row / 6 + r.uniform(-0.1, 0.12))
                p.path(oval(u, v, s, s * 0.8), p.rad((0, f'{lt(c,.42)}'), (0.45, f'{c}/.9'), (1, f'{dk(c,.12)}/0'), at=(0.34, 0.24, 0.72)))
    for k in range(16):  # its foot drags over the ground
        u = r.uniform(1800, W)
        p.path(oval(u, 800 + r.uniform(-50, 20), r.uniform(120, 300), r.uniform(16, 40)), r.choice(('#f3cf94', '#c98d54')), 'filter="url(#b24)" opacity=".6"')


def column(p, x, foot, w, h, far):
    c = mix(STONE, '#f3cf94', far)
    d = box(x - w / 2, foot - h, w, h)
    p.path(d, p.lin((0, lt(c, 0.5)), (0.4, c), (1, mix(c, '#8a5a48', 0.5 - far * 0.4)), to=(1, 0)))
    for k in range(1, 5):
        p.line(f'M{x-w/2+w*k/5:.0f} {foot-h}V{foot}', dk(c, 0.4), w * 0.05, 0.35 * (1 - far * 0.6))
    top = poly(((x - w * 0.5, foot - h + w * 0.1), (x - w * 0.72, foot - h - w * 0.2), (x + w * 0.3, foot - h - w * 0.3), (x + w * 0.7, foot - h - w * 0.1), (x + w * 0.5, foot - h + w * 0.1)))
    p.path(top, p.lin((0, lt(c, 0.6)), (1, dk(c, 0.15))))


def plain(p):
    dune(p, [(-20, 780), (900, 800), (1300, 770), (1640, 800), (2000, 760), (2400, 800), (2752, 770)], 1300, '#e8bd80')
    for x, h, w in ((1380, 150, 34), (1470, 90, 32), (1560, 190, 36), (1660, 60, 34), (1750, 170, 36), (1850, 110, 36)):
        column(p, x, 872 + (x % 7) * 3, w, h, 0.55)
    dune(
        p, [(940, 890), (1420, 862), (1700, 880), (2000, 850), (2300, 880), (2752, 830)], 1320, '#e2b070',
        [[(1430, 864), (1560, 900), (1700, 960), (1500, 930)], [(2010, 852), (2200, 890), (2420, 980), (2140, 930)]],
    )  # fmt: skip
    for x, h, w in ((1340, 260, 58), (2010, 330, 62)):
        column(p, x, 1010, w, h, 0.3)
    for x, y, w, turn in ((1490, 1010, 200, -6), (1830, 980, 170, 12)):  # fallen drums
        with p.group(tf=f'rotate({turn} {x} {y})'):
            for k in range(3):
                d = box(x + k * w / 3, y - 54, w / 3 - 8, 56, 10)
                p.path(d, p.lin((0, lt(STONE, 0.5)), (0.5, mix(STONE, '#f3cf94', 0.2)), (1, '#a87048')))
    d = smooth([(900, 950), (1500, 1016), (1900, 996), (2300, 1010), (2752, 960)]) + f'L{W+20} 1400H900Z'
    p.path(d, p.lin((0, '#f2cb8c'), (0.5, '#e0ac68'), (1, '#c98d50')))
    ripples(p, d, 1010, 1290, 60, 0.6)


def headdress(p):
    d = 'M128 -470C70 -600 -120 -650 -280 -600C-470 -530 -560 -330 -580 -80C-600 200 -640 420 -700 760L-60 760C-90 560 -150 420 -160 300C-190 120 -180 -100 -120 -260C-60 -380 40 -440 128 -470Z'
    p.shadow(d, 24, 0.5, 10, 30, '#5a2c1c')
    p.path(d, p.rad((0, '#ffe6b0'), (0.4, STONE), (1, '#7a4c3c'), at=(0.95, 0.05, 1.1)))
    with p.group(clip=d):
        pleats = []  # and what is left of their blue
        for k in range(13):
            t = k / 12
            a, b = (128 - 250 * t, -470 - 130 * t**0.6), (-60 - 640 * t, 760)
            m = (-120 - 470 * t, -240 + 40 * t)
            pleats.append(f'M{a[0]:.0f} {a[1]:.0f}C{m[0]+30:.0f} {m[1]-190*(1-t):.0f} {m[0]-50:.0f} {m[1]+260:.0f} {b[0]:.0f} {b[1]}')
        for pleat in pleats[1::2]:
            p.line(pleat, BLUE, 34, 0.62)
        with p.group(blur=2):
            for pleat in pleats:
                p.line(pleat, '#5a2c24', 8, 0.5, 'transform="translate(-18,8)"')
                p.line(pleat, PALE, 6, 0.6, 'transform="translate(17,-6)"')
    return d


def collar(p):
    """neck, and a broad collar of beads"""
    neck = 'M-140 260C-120 420 -90 560 -70 780H330C250 660 226 540 250 414Z'
    p.path(neck, p.rad((0, '#e8bd80'), (0.6, '#b07a4c'), (1, '#5f3a34'), at=(0.9, 0.1, 1)))
    for k, c in enumerate((GOLD, BLUE, '#c9563c', GOLD, BLUE)):
        y = 520 + k * 44
        curve = f'M{-130+k*6} {y-30}Q90 {y+60} {270+k*24} {y-14}'
        p.line(curve, dk(c, 0.3), 40, 0.9)
        p.line(curve, c, 32, 0.95, 'stroke-dasharray="6 38"' if k % 2 else '')


def face(p):
    d = (
        'M100 -462C190 -430 246 -340 262 -250C266 -222 262 -200 254 -178C286 -110 336 -34 390 30C404 54 388 78 354 80C334 80 318 84 312 94C316 108 324 120 330 132'
        'C354 140 372 160 362 182C350 192 334 195 322 199C340 203 362 213 358 237C352 258 322 262 314 280C318 298 344 318 342 354C338 400 300 426 250 426'
        'C160 424 40 396 -70 326C-130 284 -170 200 -172 60C-180 -120 -120 -330 100 -462Z'
    )
    p.shadow(d, 10, 0.5, -10, 14, '#5a2c1c')
    p.path(d, p.rad((0, '#fff3cf'), (0.3, '#f2cf94'), (0.62, STONE), (1, '#8f5a40'), at=(0.96, 0.3, 1.02)))
    soft = lambda q, c, o, n=10: p.path(q, c, f'opacity="{o}" filter="url(#b{n})"')
    with p.group(clip=d):
        soft('M-180 60C-100 260 40 350 250 380L300 440H-220Z', '#6a3a30', 0.5, 24)  # jaw
        soft('M-40 120C60 230 190 250 290 262C220 320 60 300 -60 220Z', '#7a4634', 0.34, 24)  # under the cheekbone
        soft(oval(160, 60, 120, 80), '#fff0c4', 0.55, 24)  # cheek
        soft(oval(180, -320, 90, 60), '#fff6d8', 0.5, 24)
        soft('M248 -186C200 -176 150 -150 120 -120C180 -100 236 -70 262 -30C280 -60 270 -140 248 -186Z', '#7a4634', 0.55)  # the eye's hollow
        soft(oval(300, 330, 44, 60), '#fff6d8', 0.6)
        # brow
        brow = 'M250 -214C180 -250 70 -236 -44 -158L-50 -140C70 -206 170 -214 244 -186Z'
        soft(brow, '#5a2c24', 0.5, 4)
        p.path(brow, p.lin((0, '#fff0c8'), (1, '#b07a4c')))
        with p.group(clip=brow):
            p.path('M260 -230C180 -240 70 -220 -60 -146L-50 -130C70 -196 170 -206 254 -178Z', BLUE, 'opacity=".6"')
        # eye
        eye = 'M226 -104C196 -150 120 -166 46 -112C110 -78 180 -76 226 -104Z'
        soft('M236 -112C196 -166 110 -184 20 -112C60 -150 150 -150 236 -112Z', '#4a241c', 0.6, 4)
        p.path(eye, p.lin((0, '#c99a68'), (0.45, '#fff3d2'), (1, '#d9ab78')))
        with p.group(clip=eye):
            p.path(oval(158, -118, 38, 42), p.rad((0, '#2f6a74'), (0.7, BLUE), (1, '#1f4450')))
            p.path(oval(160, -118, 17, 19), '#23303a')
            p.path(oval(172, -132, 8, 8), '#fff6dc')
            soft('M230 -150H20V-128C110 -160 190 -140 230 -112Z', '#4a241c', 0.5, 4)
        p.line('M228 -104C196 -152 120 -168 46 -112C10 -98 -40 -92 -96 -104', '#31464c', 13, 0.85)
        p.line('M228 -102C180 -76 110 -76 46 -112', '#31464c', 8, 0.7)
        p.line('M222 -90C180 -62 110 -62 50 -92', PALE, 6, 0.6, 'filter="url(#b2)"')
        # wing of the nose, mouth
        p.line('M300 84C270 74 262 34 290 14', '#7a4634', 12, 0.65, 'filter="url(#b2)"')
        soft(oval(296, 46, 20, 26), '#fff3d2', 0.6, 4)
        p.path(oval(338, 76, 16, 7), '#5a2c24', 'opacity=".7"')
        soft('M362 182C330 150 290 160 240 186L322 200Z', '#c9744c', 0.4, 4)
        soft('M358 237C340 262 290 246 244 196L322 200Z', '#d98a5c', 0.4, 4)
        p.line('M330 199C300 192 262 190 226 178', '#5a2c24', 9, 0.85)
        p.line('M226 178q-12 -8 -8 -24', '#5a2c24', 7, 0.5, 'filter="url(#b2)"')
        p.line('M340 226C320 236 290 224 262 206', PALE, 7, 0.6, 'filter="url(#b2)"')
        # large blocks
        for k, v in enumerate((-330, -190, -20, 130, 290)):
            p.line(f'M-200 {v+30}Q60 {v+6} 420 {v-8}', '#5a342a', 4.5, 0.5)
            p.line(f'M-200 {v+36}Q60 {v+12} 420 {v-2}', PALE, 3, 0.4)
            for u in ((-60, 110), (30, 200), (-110, 90, 240), (10, 180), (-40, 120))[k]:
                p.line(f'M{u} {v+12}l6 {(140,170,150,160,130)[k]}', '#5a342a', 4, 0.42)
        for crack in (((-20, -60), (14, -10), (0, 40), (40, 96), (30, 150), (66, 190)), ((150, -470), (140, -400), (170, -350), (150, -300))):
            p.line(poly(crack, False), '#4a2820', 7, 0.75)
            p.line(poly([(x + 5, y + 3) for x, y in crack], False), PALE, 3, 0.5)
    p.texture(d, 'rough', 0.34)
    p.texture(d, 'plaster', 0.2)
    with p.group(clip=d):
        p.line(d, '#fffbe6', 9, 0.75, 'filter="url(#b4)" transform="translate(-3,4)"')
    # ear with a disc of gold
    ear = 'M-60 -110C-10 -140 30 -90 14 -30C4 14 -12 60 -46 76C-76 60 -88 -60 -60 -110Z'
    p.shadow(ear, 10, 0.5, -12, 12, '#5a2c1c')
    p.path(ear, p.rad((0, '#fff0c8'), (0.6, STONE), (1, '#8f5a40'), at=(0.8, 0.2, 0.9)))
    p.line('M-44 -84C-14 -100 0 -70 -8 -30C-14 0 -26 30 -40 40M-40 -50C-24 -50 -24 -20 -40 -8', '#6a3a30', 9, 0.6)
    p.shadow(oval(-46, 118, 46, 46), 4, 0.5, -6, 8, '#5a2c1c')
    p.path(oval(-46, 118, 46, 46), p.rad((0, '#fff6cc'), (0.5, GOLD), (1, '#8a5420'), at=(0.7, 0.2, 0.9)))
    p.path(oval(-46, 118, 24, 24), p.rad((0, '#8fd0d4'), (1, '#2c6a78'), at=(0.7, 0.2, 0.9)))
    # diadem
    band = 'M150 -446C30 -400 -70 -300 -124 -160L-176 -190C-124 -350 -10 -470 118 -512Z'
    p.shadow(band, 4, 0.5, -4, 10, '#5a2c1c')
    p.path(band, p.rad((0, '#fff3c0'), (0.5, GOLD), (1, '#8a5420'), at=(0.95, 0.05, 1.1)))
    for k in range(7):
        t = k / 6
        x, y = 124 - 262 * t**0.86, -474 + 286 * t**1.35
        p.path(oval(x, y, 17, 17), p.rad((0, '#a8e4e4'), (1, '#24606c')) if k % 2 == 0 else p.rad((0, '#ff9a7a'), (1, '#9a2c24')))
    for k in range(5):  # lotus leaves stand on it
        t = k / 4
        x, y, a = 136 - 190 * t, -500 + 150 * t**1.3, -0.75 - 0.62 * t
        p.path(leaf(x, y, 104 - 12 * k, a, 0.3), p.lin((0, '#fff3c0'), (0.5, GOLD), (1, '#9a6428')))
        p.path(leaf(x, y, 74 - 9 * k, a, 0.2), BLUE, 'opacity=".75"')


def queen(p):
    with p.group(tf='translate({x},{y}) rotate({turn}) scale({size})'.format(**HEAD)):
        collar(p)
        p.texture(headdress(p), 'rough', 0.4)
        face(p)


def running_sand(p):
    """what is left on her ledges"""
    for x, y, w, h, lean in ((700, 520, 150, 22, 0.1), (984, 752, 150, 34, 0.1), (1120, 958, 130, 30, 0.1)):
        with p.group(tf=f'rotate(24 {x} {y})'):
            drift(p, x, y, w, h, lt(SAND, 0.2), lean, 0.2)
    pour(p, 1062, 786, 936, 16, SAND, 0)
    pour(p, 1176, 990, 1262, 24, SAND, 1.5)
    pour(p, 1120, 1070, 1268, 9, SAND, 0)


def pit(p):
    """stairs lead down to a door that nobody has opened for three thousand years"""
    x, far, near, a, b, top = PIT['x'], PIT['far'], PIT['near'], PIT['narrow'], PIT['wide'], PIT['top']
    hole = poly(((x - a, top), (x + a, top), (x + b, near), (x - b, near)))
    p.shadow(hole, 10, 0.5, 0, 0, '#5a2c1c')
    p.path(hole, '#3a221c')
    wall = box(x - a, top, 2 * a, far - top)
    y = top
    with p.group(clip=wall):
        for row in range(5):
            for k in range(-1, 7):
                u = x - a + (k + row % 2 * 0.5) * 84
                c = mix('#c08f5c', '#94684a', p.r.random())
                d = box(u + 2, y + 2, 80, 46, 4)
                p.path(d, p.lin((0, lt(c, 0.25)), (1, dk(c, 0.35))))
            y += 50
    p.path(wall, p.lin((0, '#4a2a20/.0'), (1, '#2a1620/.5')))
    for side in (-1, 1):
        tri = [(x + side * b, near), (x + side * a, top), (x + side * a, far)]
        d = poly(tri)
        p.path(d, p.lin((0, '#c99460'), (1, '#7a4e38')) if side > 0 else p.lin((0, '#8a5c44'), (1, '#4a2c28')))
        with p.group(clip=d):
            for k in range(1, 5):
                v = top + (far - top) * k / 5
                p.line(f'M{x+side*a} {v:.0f}L{x+side*b} {near}', '#2f1a18', 4, 0.5)
            for k in range(1, 5):
                u = x + side * (a + (b - a) * k / 5)
                p.line(f'M{u:.0f} {top}V{near}', '#2f1a18', 3, 0.35)
        p.texture(d, 'rough', 0.45)
    n = 8
    edges = [(far + (near - far) * (k / n) ** 1.35, a + (b - a) * (k / n) ** 1.35) for k in range(n + 1)]
    for k, ((y0, w0), (y1, w1)) in enumerate(zip(edges, edges[1:])):
        c = mix('#6a4436', '#e0ae70', (k + 1) / n)
        d = poly(((x - w0, y0), (x + w0, y0), (x + w1, y1), (x - w1, y1)))
        p.path(d, p.lin((0, lt(c, 0.3)), (0.5, c), (1, dk(c, 0.5))))
        p.line(f'M{x-w0} {y0}H{x+w0}', lt(c, 0.55), 4, 0.7)
        p.texture(d, 'rough', 0.4)
    door = lambda w, h: poly(((x - w * 0.43, far - h), (x + w * 0.43, far - h), (x + w / 2, far), (x - w / 2, far)))
    for w, h, c in ((270, 222, '#d9ab70'), (232, 200, GOLD), (216, 190, BLUE)):
        p.shadow(door(w, h), 4, 0.5, 4, 4)
        p.path(door(w, h), p.lin((0, lt(c, 0.4)), (1, dk(c, 0.3))))
    p.path(door(186, 170), p.rad((0, '#fffbd8'), (0.4, '#ffd676'), (1, '#c9742c'), at=(0.5, 0.7, 0.8)))
    for side in (-1, 1):  # its leaves have sprung open
        leaf_ = poly(((x + side * 80, far - 170), (x + side * 36, far - 156), (x + side * 42, far + 4), (x + side * 93, far)))
        p.path(leaf_, p.lin((0, '#3f7f88'), (1, '#1f4450')))
        p.line(leaf_, GOLD, 5)
        for k in range(3):
            stud(p, x + side * 62, far - 134 + k * 48, 8, GOLD)
    p.path(oval(x, far + 50, 330, 120), p.rad((0, '#ffdc80/.75'), (0.5, '#ffc860/.25'), (1, '#ffc860/0')))
    for side in (-1, 1):  # coping, half under sand
        for k in range(6):
            t0, t1 = (k / 6) ** 1.2, ((k + 0.94) / 6) ** 1.2
            q = lambda t, o: (x + side * (a + (b - a) * t + o * (16 + 18 * t)), top + (near - top) * t)
            d = poly((q(t0, 0), q(t0, 1), q(t1, 1), q(t1, 0)))
            p.shadow(d, 4, 0.4, 4, 5)
            p.path(d, p.lin((0, '#ffe6b4'), (1, '#c08c58')))
    for k in range(7):
        d = box(x - a + k * 63, top - 20, 60, 24, 3)
        p.path(d, p.lin((0, '#ffe9bc'), (1, '#b98450')))
    lintel = poly(((x - 172, top - 62), (x + 172, top - 62), (x + 150, top + 14), (x - 150, top + 14)))
    p.shadow(lintel, 10, 0.6, 6, 14)
    p.path(lintel, p.lin((0, '#fff0c8'), (0.5, '#dca869'), (1, '#a87048')))
    bevel(p, lintel, STONE, 4)
    for side in (-1, 1):  # a sun with wings
        for k in range(9):
            feather = leaf(x + side * 16, top - 26, 138 - k * 11, (0 if side > 0 else math.pi) + side * (k * 0.075 - 0.14), 0.09)
            p.path(feather, (BLUE, GOLD, '#c9563c')[k % 3], 'stroke="#5a342a" stroke-width="1.5" stroke-opacity=".5"')
    p.path(oval(x, top - 26, 25, 25), p.rad((0, '#fff6cc'), (0.5, '#f0843c'), (1, '#a83c20')))
    p.line(oval(x, top - 26, 25, 25), GOLD, 4)


def mosaic(p):
    """the wind has swept a floor: fish and waves of small stones"""
    r, eye = p.r, (1366, 900)
    patch = smooth([(600, 1800), (760, 1742), (980, 1760), (1180, 1736), (1330, 1790), (1380, 1880), (1300, 1990), (1080, 2020), (820, 2000), (640, 1940)], True)
    p.path(patch, '#8a6448')
    across = lambda x, y: eye[0] + (x - eye[0]) * (y - eye[1]) / (H - eye[1])
    with p.group(clip=patch):
        y, row = 1730.0, 0
        while y < H:
            h = 15 * (y - eye[1]) / (H - eye[1]) + 3
            for k in range(-56, 8):
                u, v = k + 24, row - 9
                ring = math.hypot(u * 0.92, v * 1.5)
                c = '#2f7f8c' if 15 < ring < 17.5 else '#e2a63c' if 17.5 <= ring < 19 else '#b8452f' if 21 < ring < 22.5 else '#f3e0b8'
                fish = (abs(u / 8) ** 2 + (v / 3.4) ** 2 < 1) or (7 < u < 13 and abs(v) < (u - 6) * 0.7)
                if fish:
                    c = '#e0743c' if (u + v) % 4 else '#f6c060'
                if u == -5 and v == -1:
                    c = '#2a2024'
                c = mix(c, r.choice(('#fff3d8', '#7a5a4c')), r.random() * 0.3)
                a, b = across(1366 + k * 16.5, y), across(1366 + (k + 0.9) * 16.5, y)
                p.path(box(a, y, b - a, h - 2, 2), c)
            y, row = y + h, row + 1
    p.texture(patch, 'rough', 0.4)
    with p.group(clip=patch):
        p.line(patch, '#5a3020', 30, 0.55, 'filter="url(#b10)"')
    with p.group(blur=4):
        for k in range(60):
            a = k / 60 * 2 * math.pi
            u, v = 990 + 400 * math.cos(a) * r.uniform(0.9, 1.1), 1880 + 140 * math.sin(a) * r.uniform(0.92, 1.12)
            p.path(oval(u, v, r.uniform(30, 80), r.uniform(8, 20)), lt(SAND, r.uniform(0, 0.35)), 'opacity=".8"')


def near_sand(p):
    d = smooth(CREST) + f'L{W+20} {H+10}L-20 {H+10}Z'
    with p.group(blur=10, op=0.4, move=(0, -8)):
        p.line(smooth(CREST), '#8a4f2a', 16)
    p.path(d, p.lin((0, '#f6d49a'), (0.14, '#e8b978'), (0.5, '#d9a05c'), (1, '#b57440')))
    p.texture(d, 'rough', 0.16)
    for pts, o in (
        ([(820, 1222), (1000, 1330), (1240, 1420), (1300, 1600), (1130, 1480), (900, 1400)], 0.3),
        ([(2010, 1250), (2200, 1380), (2520, 1480), (2752, 1500), (2752, 1400), (2400, 1330)], 0.3),
        ([(-20, 1420), (300, 1440), (700, 1560), (980, 1690), (600, 1640), (200, 1560)], 0.26),
    ):
        p.path(smooth(pts, True), '#7a4028', f'opacity="{o}" filter="url(#b24)"')
    ripples(p, d, 1260, H, 150, 1.0, (PALE, DEEP), 0.24)
    for x, y, w, h, lean in ((760, 1400, 900, 90, 0.12), (1190, 1520, 620, 80, 0.1), (330, 1500, 760, 90, 0.16), (2420, 1700, 900, 80, -0.1), (1950, 1860, 900, 90, 0.1)):
        drift(p, x, y, w, h, sand_at(y - 40), lean)
    p.line(smooth([(x, y + 4) for x, y in CREST]), '#fff6d4', 7, 0.6, 'filter="url(#b2)"')


def ladder(p, a, b, w, c='#a8764a'):
    """leans from its foot a to its top b"""
    for side in (-1, 1):
        d = poly(((a[0] + side * w / 2 - 6, a[1]), (a[0] + side * w / 2 + 6, a[1]), (b[0] + side * w * 0.42 + 5, b[1]), (b[0] + side * w * 0.42 - 5, b[1])))
        p.shadow(d, 4, 0.45, 10, 8)
        wood(p, d, c, 'V')
    n = int((a[1] - b[1]) / 40)
    for k in range(1, n):
        t = k / n
        x, y, q = a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t, w * (0.5 - 0.08 * t) + 5
        p.line(f'M{x-q:.0f} {y:.0f}h{2*q:.0f}', dk(c, 0.3), 10)
        p.line(f'M{x-q:.0f} {y-2:.0f}h{2*q:.0f}', lt(c, 0.3), 4)


LEVELS = 520, 730, 950  # the scaffold's floors


def scaffold(p, part):
    """poles and planks on the left; 'front' are the boards that keep things from falling down"""
    if part == 'back':
        for x, c in ((24, '#7a5238'), (396, '#7a5238')):
            wood(p, box(x - 9, 380, 18, 800, 5), c, 'V')
        for y in LEVELS:
            d = poly(((10, y - 26), (400, y - 26), (436, y + 6), (-20, y + 6)))
            p.shadow(d, 10, 0.5, 8, 30, '#5a2c1c')
            p.path(d, p.lin((0, '#b08050'), (1, '#dcae74')))
            p.texture(d, 'grainH', 0.6)
            for k in (0.35, 0.7):
                p.line(f'M{10-30*k:.0f} {y-26+32*k:.0f}H{400+36*k:.0f}', '#5a3424', 3, 0.6)
        ladder(p, (486, 1210), (420, 700), 74)
        return
    for y in LEVELS:
        wood(p, box(-20, y + 4, 462, 18, 3), '#b5834f')
    for x in (70, 420):
        d = box(x - 11, 340, 22, 860, 6)
        p.shadow(d, 4, 0.45, 10, 4)
        wood(p, d, '#a8764a', 'V')
        for y in LEVELS:
            for k in range(4):
                p.line(f'M{x-15} {y-4+k*7}q15 8 30 0', '#f0d8a4', 5)
    sheet = 'M226 726Q310 734 398 724Q392 800 404 858Q370 838 338 872Q300 836 262 866Q224 850 218 880Q232 800 226 726Z'
    p.shadow(sheet, 10, 0.45, 8, 14, '#5a2c1c')
    cloth(p, sheet, '#7fa8a4', 30)
    for (x0, y0), (x1, y1) in (((70, 720), (420, 560)),):
        d = poly(((x0, y0 - 8), (x1, y1 - 8), (x1, y1 + 8), (x0, y0 + 8)))
        p.shadow(d, 4, 0.4, 8, 8)
        wood(p, d, '#94653f')


def tent(p, x, y, s, c):
    """x, y: the middle of its entrance on the ground"""
    at = lambda u, v: (x + u * s, y + v * s)
    side = poly((at(0, -260), at(260, -290), at(400, -20), at(170, 10)))
    p.path(side, p.lin((0, lt(c, 0.3)), (1, dk(c, 0.35))))
    p.texture(side, 'cloth', 0.4)
    mouth = poly((at(0, -260), at(170, 10), at(-170, 10)))
    p.path(mouth, p.lin((0, '#5a3428'), (1, '#8a5838')))
    for k in (-1, 1):
        to = lambda u, v: '{:.0f} {:.0f}'.format(*at(u, v))
        flap = f'M{to(0, -264)}L{to(k * 176, 12)}L{to(k * 70, 0)}Q{to(k * 64, -90)} {to(0, -264)}Z'
        p.shadow(flap, 4, 0.4, 4, 4)
        p.path(flap, p.lin((0, lt(c, 0.55)), (0.6, c), (1, dk(c, 0.2))))
        p.texture(flap, 'cloth', 0.4)
    p.line(poly((at(0, -264), at(260, -294)), False), lt(c, 0.6), 6 * s)
    for a, b in ((at(0, -262), at(-260, 20)), (at(260, -290), at(480, -10))):
        p.line(poly((a, b), False), '#f6e2b8', 3, 0.8)


TABLE = dict(x=2120, y=1440, w=520, foot=1580)


def awning(p, part):
    """sand lies in its cloth and runs through a hole onto the table"""
    x, y, w, foot = TABLE.values()
    if part == 'back':
        p.path(poly(((2040, 1210), (2752, 1200), (2752, 1580), (2000, 1640))), '#2e1830', 'opacity=".5" filter="url(#b24)"')
        p.path(oval(x + w / 2 + 30, foot - 20, 430, 120), '#3c1c2c', 'opacity=".75" filter="url(#b24)"')
        wall = 'M2092 1216H2752V1500Q2600 1470 2420 1494T2084 1496Z'
        p.path(wall, p.lin((0, '#2c1830'), (0.5, '#5a3040'), (1, '#8a5240')))
        p.texture(wall, 'cloth', 0.5)
        with p.group(clip=wall):
            for k in range(8):  # it hangs in folds
                p.line(f'M{2130+k*84} 1140Q{2120+k*86} 1330 {2136+k*84} 1510', '#1c0e24', 20, 0.5, 'filter="url(#b10)"')
                p.line(f'M{2164+k*84} 1180Q{2154+k*86} 1330 {2170+k*84} 1510', '#c08a68', 8, 0.25, 'filter="url(#b4)"')
        for u in (2090, 2680):
            wood(p, box(u - 8, 1140, 16, 360, 5), '#7a5238', 'V')
        for u in (x + 20, x + w - 40):
            for dx in (-30, 30):
                wood(p, poly(((u - dx, y + 20), (u - dx + 18, y + 20), (u + dx + 18, foot), (u + dx, foot))), '#8a5c3c', 'V')
        top = poly(((x + 26, y - 34), (x + w - 20, y - 34), (x + w + 14, y + 14), (x - 10, y + 14)))
        p.path(top, p.lin((0, '#a87648'), (1, '#d9a869')))
        p.texture(top, 'grainH', 0.6)
        wood(p, box(x - 12, y + 12, w + 28, 20, 4), '#b07c4c')
        a, b = x + w * 0.42, x + w * 0.82  # a blue cloth, on which they clean what they find
        top = poly(((a + 14, y - 36), (b - 4, y - 36), (b + 12, y + 18), (a - 8, y + 18)))
        p.path(top, p.lin((0, '#2f4f8c'), (1, '#4a74b4')))
        fall = f'M{a-8:.0f} {y+16}H{b+12:.0f}L{b+4:.0f} {y+132}Q{b-50:.0f} {y+108} {b-96:.0f} {y+138}T{a+50:.0f} {y+128}L{a-2:.0f} {y+146}Z'
        p.shadow(fall, 4, 0.5, 5, 8, '#2e1830')
        cloth(p, fall, '#34569a', 24)
        with p.group(clip=fall):
            p.line(f'M{a-10:.0f} {y+92}Q{(a+b)/2:.0f} {y+80} {b+10:.0f} {y+88}', '#f0d8a0', 9, 0.9)
            p.line(f'M{a-10:.0f} {y+106}Q{(a+b)/2:.0f} {y+94} {b+10:.0f} {y+102}', '#f0d8a0', 3, 0.7)
        return
    cloth_ = 'M2078 1136Q2380 1190 2696 1120L2764 1236Q2400 1330 2020 1252Z'
    for u in (2040, 2740):
        d = box(u - 10, 1240, 20, 380, 6)
        p.shadow(d, 4, 0.45, 14, 6)
        wood(p, d, '#a8764a', 'V')
    p.shadow(cloth_, 24, 0.5, 10, 50, '#5a2c1c')
    p.path(cloth_, '#f3dfb4')
    with p.group(clip=cloth_):
        for k in range(6):  # seams
            p.line(f'M{2150+k*96} 1110Q{2140+k*104} 1200 {2110+k*118} 1340', '#b08a5c', 6, 0.6)
        p.path('M2020 1252Q2400 1330 2764 1236L2752 1212Q2400 1300 2034 1226Z', '#5a8f94', 'opacity=".85"')
        p.path('M2000 1240Q2390 1320 2780 1220V1100H2000Z', p.lin((0, '#fff6d8/.35'), (1, '#7a3a28/.3')))
        p.path(oval(2390, 1222, 250, 52), '#7a3a28', 'opacity=".45" filter="url(#b10)"')
    p.texture(cloth_, 'cloth', 0.4)
    drift(p, 2380, 1236, 430, 56, lt(SAND, 0.15), 0.04, 0.24)
    p.line('M2020 1252Q2400 1330 2764 1236', '#fff6dc', 6, 0.8)
    rag = 'M2610 1276L2764 1236Q2740 1340 2760 1470Q2730 1440 2700 1480Q2690 1400 2660 1420Q2664 1330 2610 1276Z'
    p.shadow(rag, 10, 0.45, 10, 12, '#5a2c1c')
    cloth(p, rag, '#ead2a2', 26)
    p.path('M2622 1290L2764 1254V1232L2610 1276Z', '#5a8f94', 'opacity=".8"')
    pour(p, 2384, 1330, y + 4, 15, SAND, 0)
    drift(p, 2384, y + 12, 250, 70, SAND, 0.02, 0.1)


def finger(p, x, foot, w, h, lean, c=STONE):
    """a giant's, of stone: one joint above the other"""
    with p.group(tf=f'translate({x},{foot}) rotate({lean})'):
        d = f'M{-w/2} 0C{-w*.56} {-h*.4} {-w*.5} {-h*.7} {-w*.46} {-h*.86}Q{-w*.3} {-h} 0 {-h}Q{w*.34} {-h} {w*.46} {-h*.86}C{w*.52} {-h*.6} {w*.56} {-h*.3} {w/2} 0Z'
        p.shadow(d, 10, 0.5, 18, 10, '#5a2c1c')
        p.path(d, p.lin((0, '#fff0c8'), (0.34, '#eac488'), (0.66, c), (1, '#8a5640'), to=(1, 0.16)))
        with p.group(clip=d):
            for t in (0.36, 0.68):
                for k in range(2):
                    v = -h * t - k * 13
                    p.line(f'M{-w*.6} {v-6}Q0 {v+16} {w*.6} {v-6}', '#6a3a30', 6, 0.6 - 0.2 * k, 'filter="url(#b2)"')
                    p.line(f'M{-w*.6} {v+2}Q0 {v+24} {w*.6} {v+2}', PALE, 4, 0.5)
            p.path(oval(-w * 0.05, -h * 0.84, w * 0.3, h * 0.09), '#fff6dc', 'opacity=".5" filter="url(#b10)"')
        p.texture(d, 'rough', 0.36)
        p.texture(d, 'plaster', 0.2)


def hand(p, part):
    """the queen holds it up; 'front' is the ball of her thumb"""
    if part == 'back':
        for x, foot, w, h, lean in ((490, 1850, 106, 300, 15), (374, 1840, 118, 400, 5), (244, 1840, 120, 420, -3), (118, 1850, 110, 350, -12)):
            finger(p, x, foot, w, h, lean)
        palm = 'M52 1830Q110 1776 180 1800Q244 1772 312 1796Q380 1770 440 1800Q520 1786 556 1846C580 1940 540 2020 480 2080H110C50 2000 30 1900 52 1830Z'
        p.path(palm, p.lin((0, '#eac488'), (0.3, STONE), (1, '#8f5c42'), to=(0.5, 1)))
        with p.group(clip=palm):
            p.path(oval(290, 1930, 190, 90), '#7a4634', 'opacity=".4" filter="url(#b24)"')
            for line in ('M70 1900Q240 1850 420 1880Q500 1860 540 1830', 'M90 1950Q260 1900 400 1960Q440 1990 450 2050'):
                p.line(line, '#6a3a30', 9, 0.6, 'filter="url(#b2)"')
                p.line(line, PALE, 5, 0.5, 'transform="translate(3,9)"')
        p.texture(palm, 'rough', 0.36)
        p.texture(palm, 'plaster', 0.2)
        return
    thumb = 'M400 2060C420 1960 480 1880 560 1800C600 1750 650 1690 690 1640C742 1600 800 1650 774 1716C730 1810 680 1900 600 2060Z'
    p.shadow(thumb, 10, 0.5, 14, 10, '#5a2c1c')
    p.path(thumb, p.lin((0, '#fff0c8'), (0.4, STONE), (1, '#8f5c42'), to=(0.7, 1)))
    with p.group(clip=thumb):
        p.line('M640 1690q50 10 70 60M520 1850q70 20 100 90', '#6a3a30', 8, 0.55, 'filter="url(#b2)"')
        p.line('M640 1700q50 10 70 60M520 1860q70 20 100 90', PALE, 4, 0.5)
    p.texture(thumb, 'rough', 0.36)
    p.texture(thumb, 'plaster', 0.2)


def digger(p, x, y, s):
    """stands with the back to us and can't believe it: a hand on the helmet"""
    with p.group(tf=f'translate({x},{y}) scale({s})'):
        p.path(oval(14, 0, 60, 12), '#3a1c18', 'opacity=".5" filter="url(#b4)"')
        for k in (-1, 1):
            form(p, f'M{k*4} -100L{k*40} -100C{k*42} -60 {k*36} -30 {k*36} -8H{k*8}Q{k*10} -60 {k*4} -100Z', '#a87c50', 30)
            form(p, f'M{k*6} -34H{k*39}L{k*42} 0H{k*4}Z', '#6a3a28', 20)
        form(p, 'M34 -196C60 -190 74 -160 84 -122L66 -112C56 -140 48 -156 34 -164Z', '#f2e2c0', 24)
        p.path(oval(76, -110, 11, 12), '#c98458')
        form(p, 'M-42 -90C-46 -130 -50 -170 -38 -196Q0 -212 38 -196C50 -170 46 -130 42 -90Q0 -80 -42 -90Z', '#f6e8c8', 70)
        p.line('M-26 -198L24 -94M26 -198L-24 -94', '#8a5230', 7)
        p.line('M-42 -96Q0 -86 42 -96', '#6a3a28', 11)
        p.path(box(-13, -216, 26, 24, 8), '#b8744c')
        form(p, oval(0, -232, 27, 27), '#8a4a2c', 40)
        form(p, 'M-42 -236Q-40 -288 0 -290Q40 -288 42 -236Q62 -230 60 -222Q0 -206 -60 -222Q-62 -230 -42 -236Z', '#f0dcae', 60)
        p.line('M-42 -240Q0 -226 42 -240', '#b9543c', 9)
        form(p, 'M-34 -196C-70 -200 -86 -226 -70 -254L-40 -276L-32 -262L-52 -238C-54 -222 -44 -216 -26 -212Z', '#f2e2c0', 24)
        p.path(oval(-36, -270, 12, 11), '#c98458')


def string(p):
    """pegs and a line around the floor that was found"""
    pegs = [(806, 1756), (1090, 1708), (1400, 1772)]
    p.line(poly([(x, y - 46) for x, y in pegs], False), '#fff6dc', 4, 0.9)
    for x, y in pegs:
        d = box(x - 6, y - 60, 12, 66, 3)
        p.shadow(d, 4, 0.5, 12, 4)
        wood(p, d, '#b5834f', 'V')
        p.path(poly(((x + 4, y - 58), (x + 46, y - 48), (x + 4, y - 34))), '#c9563c')


def sandbags(p, x, y, rows):
    """x: right end"""
    for row in range(rows):
        for k in range(rows - row + 1):
            u, v = x - 150 * (rows - row) + k * 150 + p.r.uniform(-8, 8) - row * 20, y - row * 62
            d = f'M{u-78:.0f} {v-8}Q{u-84:.0f} {v-66} {u-30:.0f} {v-70}Q{u:.0f} {v-76} {u+36:.0f} {v-70}Q{u+86:.0f} {v-64} {u+78:.0f} {v-8}Q{u:.0f} {v+10} {u-78:.0f} {v-8}Z'
            p.shadow(d, 10, 0.5, 6, 8, '#5a2c1c')
            cloth(p, d, p.r.choice(('#cfae78', '#d9bc8a', '#c09c68')), 28)
            p.line(f'M{u-70:.0f} {v-40}Q{u:.0f} {v-30} {u+70:.0f} {v-42}', '#8a6440', 4, 0.5)


def sleeper(p, x, y, s):
    """only the soles of two boots look out of a tent"""
    with p.group(tf=f'translate({x},{y}) scale({s})'):
        for k in (-1, 1):
            with p.group(tf=f'rotate({k*16})'):
                form(p, f'M{k*18-16} 4Q{k*18-20} -50 {k*18} -56Q{k*18+20} -50 {k*18+16} 4Z', '#7a4a30', 26)
                p.line(f'M{k*18-12} -12h24M{k*18-12} -24h24M{k*18-12} -36h24', '#4a2a1c', 4, 0.7)


def sand_at(y):
    """the colour of the ground at a height"""
    return ramp(('#edc284', '#e0ad6c', '#d9a05c', '#cc9050', '#c08048'), (y - 1180) / 870)


def tracks(p):
    """small hoofs went everywhere"""
    for points in ([(2010, 1800), (1840, 1850), (1640, 1830), (1480, 1900), (1300, 1850)], [(1300, 1850), (1080, 1690), (1130, 1520), (1010, 1380), (940, 1280)], [(1990, 1800), (2110, 1720), (2060, 1640)]):
        for (x0, y0), (x1, y1) in zip(points, points[1:]):
            n = int(math.hypot(x1 - x0, y1 - y0) / 42)
            for k in range(n):
                x, y = x0 + (x1 - x0) * k / n + (-1) ** k * 9, y0 + (y1 - y0) * k / n + (-1) ** k * 5
                s = 0.5 + (y - 1250) / 900
                for dx in (-4.5, 4.5):
                    p.path(oval(x + dx * s, y + 3, 4.4 * s, 6 * s), '#fff0c6', 'opacity=".5"')
                    p.path(oval(x + dx * s, y, 4.4 * s, 6 * s), '#7a4024', 'opacity=".62"')


def drum(p, x, y, w, h):
    """of a column, fallen over; x, y: the middle of its foot"""
    d = f'M{x-w/2} {y-h}H{x+w/2}V{y}H{x-w/2}Z'
    p.shadow(oval(x + 30, y - 4, w * 0.56, 26), 10, 0.6, 10, 0, '#5a2c1c')
    p.path(box(x - w / 2, y - h, w, h, 8), p.lin((0, '#fff0cc'), (0.3, '#eac88e'), (0.7, STONE), (1, '#8a5a40')))
    for k in range(7):
        v = y - h + h * (0.5 - 0.5 * math.cos(math.pi * (k + 0.5) / 7))
        p.line(f'M{x-w/2} {v:.0f}H{x+w/2}', '#7a4a34', 9, 0.45)
        p.line(f'M{x-w/2} {v+8:.0f}H{x+w/2}', '#fff6dc', 4, 0.5)
    p.texture(d, 'rough', 0.4)
    face_ = oval(x + w / 2, y - h / 2, h * 0.22, h / 2)
    p.path(face_, p.rad((0, '#f2d6a0'), (1, '#b98452')))
    p.texture(face_, 'rough', 0.5)
    p.path(oval(x + w / 2, y - h / 2, h * 0.05, h * 0.1), '#6a4030')


def back():
    p = Pic((-90, 0, W + 90, H), 301)  # wider than the picture: a blur fades towards the edge of its own
    sky(p)
    plain(p)
    queen(p)
    scaffold(p, 'back')
    running_sand(p)
    tent(p, 2210, 1110, 0.5, '#e0c294')
    tent(p, 2480, 1090, 0.56, '#cfa270')
    sleeper(p, 2480, 1094, 0.8)
    for x, y, w, h in ((2090, 1118, 240, 60), (2330, 1116, 220, 40), (2640, 1100, 300, 80), (2410, 1102, 120, 22)):
        drift(p, x, y, w, h, '#e8bd80', 0.04)
    near_sand(p)
    tracks(p)
    pit(p)
    digger(p, 1560, 1604, 0.86)
    mosaic(p)
    awning(p, 'back')
    return p


def climber():
    """the goat has climbed the queen's nose, in somebody's helmet"""
    p = Pic((640, 300, 1000, 640), 305)
    x, y = on_head(318, -66)
    p.path(oval(x + 10, y + 2, 74, 9), '#6a3a24', 'opacity=".5" filter="url(#b4)" transform="rotate(18 %d %d)"' % (x, y))
    with p.group(tf=f'rotate(9 {x:.0f} {y:.0f})'):
        goat(p, x, y + 4, 0.42)
        with p.group(tf=f'translate({x+61:.0f},{y-186:.0f}) rotate(-6) scale(.82)'):
            form(p, 'M-42 2Q-40 -46 0 -48Q40 -46 42 2Q66 8 62 18Q0 30 -62 18Q-66 8 -42 2Z', '#f0dcae', 60)
            p.line('M-42 0Q0 12 42 0', '#b9543c', 9)
    return p


def professor():
    """whose helmet it is"""
    p = Pic((100, 180, 560, 540), 306)
    look = LOOKS['master'] | dict(robe='#3f7ea4', collar='#fff4dc', sash='#c8603c', skin='#f0c09c', trousers='#8a6a44')
    p.path(oval(258, 512, 50, 8), '#3a1c18', 'opacity=".6" filter="url(#b4)"')
    person(p, 248, 512, 0.15, look, near=arm((340, -1060), (640, -1090), 'open'), far=FAR_ON_HIP, mood='sulk', nod=4, turn=4, sleeve=30, gaze=(0.3, 0.1))
    return p


def mid():
    p = Pic(seed=302)
    scaffold(p, 'front')
    awning(p, 'front')
    hand(p, 'back')
    crate(p, 2110, 1790, 410, 170, '#a8764a')
    drum(p, 1640, 1990, 380, 190)
    return p


def near():
    p = Pic(seed=303)
    hand(p, 'front')
    string(p)
    crate(p, 2110, 1790, 410, 170, '#a8764a', 'front')
    half_buried(p, BURIED, sand_at)
    sandbags(p, 2720, 2010, 2)
    return p


def front():
    """the storm has heaped sand up in the corners"""
    p = Pic(seed=304)
    for x, y, w, h in ((2640, 2070, 620, 150), (1330, 2080, 520, 90), (60, 2090, 520, 110)):
        drift(p, x, y, w, h, sand_at(2000), 0.06)
    return p


def light():
    p = Pic(seed=1)
    p.path(oval(1180, 330, 1300, 1000), p.rad((0, '#fff0c0/.42'), (0.5, '#ffe0a0/.14'), (1, '#ffe0a0/0')))
    return p


FAR_ITEMS = """
vulture 2010 672 130 0 ridge
stone-cat 100 512 176 0 on
storm-lantern 396 722 150 0 on
turquoise-scarab 178 640 92 10 wall
mallet 150 944 150 76 on
leather-tape 310 944 130 0 on
clay-tablet 2330 1440 134 -6 on
canteen 2470 1440 134 0 on
field-book 2630 1442 116 0 on
fennec 1710 1862 190 0 on
turquoise-scarab 1900 1664 92 0 flat
"""
MID_ITEMS = """
golden-mask 2424 1866 200 5 on
jackal-jar 2196 1866 210 0 on
sphinx 2316 1856 150 -8 on
cobra 610 1800 210 0 on
plate-camera 2160 1640 240 0 on
pick 2040 1790 200 -16 on
shovel 2640 1700 210 12 on
bronze-sword 690 1490 230 24 on
jerboa 230 1340 130 0 on
sieve 1440 1960 120 0 on
dusting-brush 880 1900 130 60 flat
trowel 1130 1960 140 -40 flat
sun-helmet 330 1870 100 0 on
turquoise-scarab 1010 1424 92 -20 flat
bone 1290 1560 100 -20 flat
spiral-shell 2060 1960 84 0 on
scorpion 420 1960 100 30 flat
"""
BURIED = (
    (2060, 1800, 200, 80), (2640, 1706, 260, 90), (690, 1484, 230, 84), (240, 1346, 230, 60), (1430, 1966, 280, 70),
    (900, 1930, 240, 56), (1150, 1990, 240, 60), (2170, 1650, 260, 70), (1680, 2000, 560, 60), (1020, 1440, 160, 40), (2060, 1966, 160, 36),
    (1300, 1570, 150, 30),
)  # fmt: skip
FOR_COINS = """
700 1330  1340 1330  1250 1690  1000 1690  700 1560
1000 1740  1400 1740  1400 2030  640 2030  760 1800
1920 1700  2700 1680  2700 2030  1920 2030
"""
LAYERS = [(back, ''), (climber, FAR_ITEMS), (professor, ''), (mid, MID_ITEMS, FOR_COINS), (near, ''), (front, '')]


def bake(folder):
    bake_scene(folder, 'excavation', LAYERS, light)
