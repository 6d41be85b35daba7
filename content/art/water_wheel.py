"""In the house of the oasis' water wheel: its cogwheel lacks three teeth, and something shines in the basin. Pictures from back to front."""
from baking.paint import *
from baking.relief import relief
from baking.stage import CLOSE_UP, HEIGHT, WIDTH, Piece, bake_scene

from desert_city import palm
from desert_kit import jar, pointed, pole

FULL = (0, 0, WIDTH, HEIGHT)
CLAY, OAK, STONE = '#c98a5c', '#a06a40', '#b8a088'
FLOOR = 1330
GEAR = dict(x=740, y=640, r=330)
GAPS = 3, 9, 13  # which of its sixteen teeth are lost
BOWL = dict(x=1170, y=1600, w=360)
BASIN = dict(left=90, right=930, back=1470, front=1690)
TROUGH = 1094, 926  # where the water leaves it


def walls(p):
    d = box(0, 0, WIDTH, FLOOR)
    p.path(d, p.rad((0, '#f2c48c'), (0.5, CLAY), (1, '#4a3040'), at=(0.2, 0.3, 0.95)))
    p.texture(d, 'plaster', 0.4)
    r = p.r
    for x, y in ((880, 130), (1230, 700), (560, 1180), (120, 1080), (1330, 1130)):  # bricks where the clay has come off
        for row in range(3):
            for k in range(4 - row % 2):
                stone(p, x + k * 62 + row % 2 * 30 - 110, y + row * 36, 58, 32, mix('#b8683f', '#8a4a38', r.random()))
    wood(p, box(-10, 30, WIDTH + 20, 54), dk(OAK, 0.3))
    for x in (120, 600, 1080):
        wood(p, box(x, -10, 74, 130, 6), OAK, 'V')


def window(p):
    """outside, the wheel turns no more"""
    x, foot, w, h = 240, 900, 330, 600
    p.path(pointed(x, foot + 8, w + 84, h + 64), p.lin((0, '#fbe4b8'), (1, '#c08c64')))
    d = pointed(x, foot, w, h)
    p.path(d, p.lin((0, '#7fd0dc'), (0.45, '#fff8dc'), (0.62, '#f4d29c'), (0.66, '#2fb0b0'), (1, '#0f8290')))
    with p.group(clip=d):
        palm(p, 330, 700, 0.42, -0.4, 9)
        for q, width in ((250, 24), (190, 17)):
            p.line(oval(110, 700, q, q), '#7a4a30', width)
            p.line(oval(108, 698, q, q), '#c08a58', width * 0.5)
        for k in range(16):
            a = k * math.pi / 8
            p.line(f'M110 700L{110+math.cos(a)*250:.0f} {700+math.sin(a)*250:.0f}', '#9a6440', 12)
        for _ in range(30):
            p.path(oval(p.r.uniform(80, 420), p.r.uniform(790, 900), p.r.uniform(10, 40), 2.4), '#e4fff4', 'opacity=".6"')
        p.line(d, '#3a2430', 36, 0.5, 'filter="url(#b10)"')
    wood(p, box(x - w / 2 - 50, foot, w + 100, 40, 6), lt(OAK, 0.1))


def floor(p):
    p.path(box(0, FLOOR, WIDTH, HEIGHT - FLOOR), '#3c2a30')
    eye, y, row = (710, 500), HEIGHT + 50.0, 0
    across = lambda x, v: eye[0] + (x - eye[0]) * (v - eye[1]) / (HEIGHT - eye[1])
    while y > FLOOR:
        step = (y - eye[1]) * 0.09
        for k in range(-7, 8):
            a, b = 710 + (k + row % 2 * 0.5) * 250 + 6, 710 + (k + 1 + row % 2 * 0.5) * 250 - 6
            t = mix(STONE, p.r.choice(('#9a8474', '#ccb498', '#8f8a84')), p.r.random() * 0.8)
            p.path(poly(((across(a, y - step), y - step), (across(b, y - step), y - step), (across(b, y), y - 6), (across(a, y), y - 6))), p.lin((0, dk(t, 0.12)), (1, lt(t, 0.1))))
        y, row = y - step, row + 1
    d = box(0, FLOOR, WIDTH, HEIGHT - FLOOR)
    p.texture(d, 'rough', 0.4)
    p.path(d, p.lin((0, '#1c1430/.55'), (0.2, '#1c1430/.1'), (1, '#1c1430/.2')))
    p.path(oval(480, 1420, 520, 90), '#fff0c0', 'opacity=".25" filter="url(#b24)"')


def fall(p, left, right):
    """water that runs down between two edges of as many points each, and foams where they end"""
    between = lambda t: [(a + (c - a) * t, b + (d - b) * t) for (a, b), (c, d) in zip(left, right)]
    d = smooth(left) + 'L' + smooth(right[::-1])[1:] + 'Z'
    w, (x, y) = right[-1][0] - left[-1][0], between(0.5)[-1]
    p.path(d, p.lin((0, '#7cdcde'), (0.3, '#6fd0d6'), (0.75, '#8fe0e2'), (1, '#eefffc')))
    with p.group(clip=d):
        for k in range(round(w / 5)):
            p.line(smooth(between(p.r.random())), ('#ffffff', '#2f9cb0')[k % 2], p.r.uniform(2, 7), p.r.uniform(0.25, 0.6))
    for k in range(round(w / 4)):
        a, size = p.r.uniform(-0.62, 0.62), w * p.r.uniform(0.07, 0.15)
        p.path(oval(x + a * w, y + p.r.uniform(-0.08, 0.08) * w, size * 1.3, size * 0.8), ('#ffffff', '#d4f6f4')[k % 2], 'opacity=".9"')


def back():
    p = Pic(FULL, 261)
    walls(p)
    window(p)
    floor(p)
    # the bowl below the channel, without its front
    x, y, w = BOWL.values()
    p.path(oval(x + 20, y, w * 0.5, 24), '#140c18', 'opacity=".6" filter="url(#b10)"')
    p.path(oval(x, y - 130, w / 2, 46), dk(STONE, 0.4))
    p.path(oval(x, y - 122, w * 0.45, 36), p.lin((0, '#1f7f8c'), (1, '#8ae4e4')))
    # a channel that brings the water in
    pole(p, (1330, 1340), (1330, 940), 34, OAK)
    u, v = TROUGH
    trough = poly(((u, v), (WIDTH + 10, 860), (WIDTH + 10, 930), (u, v + 70)))
    p.shadow(trough, 10, 0.5, 8, 22)
    wood(p, trough, lt(OAK, 0.12))
    p.path(poly(((u, v), (WIDTH + 10, 860), (WIDTH + 10, 872), (u + 12, v + 12))), '#4a3428')
    # the shaft comes in through the wall
    shaft = box(330, GEAR['y'] - 34, 420, 68, 10)
    p.shadow(shaft, 10, 0.5, 6, 26)
    wood(p, shaft, OAK)
    for x in (420, 520):
        p.path(box(x, GEAR['y'] - 38, 22, 76, 5), p.lin((0, '#a8adb8'), (1, '#4a4a58')))
    for x in (GEAR['x'] - 56, GEAR['x'] + 56):  # what carries the wheel
        pole(p, (x + (x - GEAR['x']) * 3.4, FLOOR + 40), (x, GEAR['y']), 44, dk(OAK, 0.12))
    return p


def tooth(p, k, c):
    x, y, r = GEAR.values()
    a = math.degrees(k * math.pi / 8)
    with p.group(tf=f'translate({x},{y}) rotate({a:.1f}) translate({r+26},0)'):
        d = smooth([(-34, -40), (40, -28), (52, 0), (40, 28), (-34, 40)], True)
        p.shadow(d, 4, 0.5, 4, 8)
        with relief(p, 60):
            p.path(d, c)
        p.texture(d, 'grainH', 0.5)


def gear(n):
    """with n of its lost teeth; whole, it lifts water"""
    p = Piece(f'gear-{n}', (330, 210, WIDTH, 1640), 270 + n)
    x, y, r = GEAR.values()
    for k in range(16):
        if k not in GAPS:
            tooth(p, k, OAK)
        elif k in GAPS[:n]:
            tooth(p, k, lt(OAK, 0.35))
        else:
            a = k * math.pi / 8
            u, v = x + math.cos(a) * (r + 56), y + math.sin(a) * (r + 56)
            p.path(oval(u, v, 90, 90), p.rad((0, '#fff4b0/.95'), (0.4, '#ffe08a/.5'), (1, '#ffe08a/0')))
            p.line(oval(u, v, 36, 36), '#fff8dc', 5, 0.9, 'stroke-dasharray="12 12"')
    for k in range(4):
        a = k * math.pi / 4 + 0.2
        u, v = math.cos(a) * r * 0.9, math.sin(a) * r * 0.9
        pole(p, (x - u, y - v), (x + u, y + v), 46, dk(OAK, 0.08))
    ring = oval(x, y, r, r)
    with p.group(move=(10, 16)):
        p.line(ring, '#1c1020', 84, 0.4, 'filter="url(#b10)"')
    for width, c in ((84, dk(OAK, 0.5)), (74, OAK)):
        p.line(ring, c, width)
    p.line(oval(x - 6, y - 8, r - 6, r - 6), lt(OAK, 0.45), 12, 0.5)
    for k in range(16):  # sockets
        a = k * math.pi / 8
        u, v = x + math.cos(a) * r, y + math.sin(a) * r
        p.path(oval(u, v, 16, 16), '#2c1a18' if k in GAPS[n:] else '#c8ccd4')
        p.path(oval(u - 3, v - 4, 7, 7), '#5a3a30' if k in GAPS[n:] else '#ffffff')
    for k in range(8):
        a = k * math.pi / 4 + 0.4
        p.line(f'M{x+math.cos(a)*(r-40):.0f} {y+math.sin(a)*(r-40):.0f}L{x+math.cos(a)*(r+40):.0f} {y+math.sin(a)*(r+40):.0f}', dk(OAK, 0.7), 5, 0.6)
    with relief(p, 110):
        p.path(oval(x, y, 92, 92), lt(OAK, 0.08))
    with relief(p, 40):
        p.path(oval(x, y, 46, 46), '#8a909c')
    if n == 3:  # water runs
        u, v = TROUGH
        above = [(WIDTH, 858), (u + 100, v - 24), (u + 30, v - 9), (u - 18, v + 6), (u - 46, v + 60), (u - 54, v + 200), (u - 58, 1486)]
        below = [(WIDTH, 874), (u + 104, v - 7), (u + 40, v + 7), (u + 14, v + 24), (u + 3, v + 70), (u + 4, v + 200), (u + 12, 1490)]
        fall(p, above, below)
    return p


def bowl():
    """its front: the water falls behind it"""
    p = Pic((940, 1400, WIDTH, 1660), 265)
    x, y, w = BOWL.values()
    d = f'M{x-w/2} {y-130}Q{x} {y-30} {x+w/2} {y-130}Q{x+w*.42} {y-10} {x+w*.2} {y}H{x-w*.2}Q{x-w*.42} {y-10} {x-w/2} {y-130}Z'
    p.path(d, p.lin((0, lt(STONE, 0.4)), (0.4, STONE), (1, dk(STONE, 0.5)), to=(1, 0.4)))
    p.texture(d, 'rough', 0.5)
    p.line(f'M{x-w/2} {y-130}Q{x} {y-30} {x+w/2} {y-130}', lt(STONE, 0.6), 9, 0.8)
    return p


def sluice(n):
    """a gate that is pulled up in three steps, while the basin runs dry"""
    p = Piece(f'sluice-{n}', (40, 1200, 1010, HEIGHT), 280 + n)
    a, b, top, front = BASIN.values()
    depth = (16, 52, 92, 122)[n]
    rim = poly(((a - 10, top - 26), (b + 10, top - 26), (b + 50, front + 20), (a - 40, front + 20)))
    p.shadow(rim, 10, 0.5, 8, 30)
    p.path(rim, p.lin((0, lt(STONE, 0.1)), (1, lt(STONE, 0.35))))
    p.texture(rim, 'rough', 0.4)
    hole = poly(((a + 30, top), (b - 30, top), (b, front - 16), (a, front - 16)))
    p.path(hole, '#2a3a44')
    with p.group(clip=hole):
        wall = box(a, top, b - a, depth + 10)
        p.path(wall, p.lin((0, '#5a6a6c'), (1, '#33505a')))
        for row in range(4):
            for k in range(15):
                p.path(box(a + k * 62 - row % 2 * 30, top + row * 34, 58, 30, 5), ('#4f8a94', '#6aa0a0', '#3f7480')[(k + row) % 3], 'opacity=".6"')
        ground = poly(((a + 10, top + depth), (b - 10, top + depth), (b + 20, front + 40), (a - 20, front + 40)))
        if n < 3:
            p.path(ground, p.lin((0, '#0f7484'), (1, '#4fd0cc')))
            for _ in range(26):
                p.path(oval(p.r.uniform(a, b), p.r.uniform(top + depth, front), p.r.uniform(20, 70), 3), '#d4fff4', 'opacity=".5"')
            p.path(oval(430, 1640 + depth * 0.1, 60, 12), p.rad((0, '#ffffff'), (1, '#ffd0e0/0')), 'opacity=".9"')  # something shines down there
        else:
            p.path(ground, p.lin((0, '#8a9a90'), (1, '#b8c0a8')))
            for k in range(12):
                p.path(oval(a + 40 + k * 60, top + depth + 16 + k % 3 * 18, 22, 8), ('#e0d4b0', '#6f8a84')[k % 2], 'opacity=".7"')
            p.path(oval(800, front - 34, 150, 15), '#5fc4c4')
    x, foot, lift = 880, 1720, n * 62
    if n:  # what has run out
        y, w, h = front + 202, 66 + n * 16, 20 + n * 4
        p.path(oval(x, y, w + 8, h + 6), '#1c2430', 'opacity=".45" filter="url(#b4)"')
        p.path(oval(x, y, w, h), p.lin((0, '#2f9aa4'), (1, '#6fd4d4')))
        p.line(oval(x, y, w, h), '#d4fff8', 4, 0.8)
        for u in (x - w + 20, x + w - 20):
            p.path(oval(u, y + 4, 14, 2.5), '#f4fffc', 'opacity=".8"')
    p.path(poly(((a - 40, front + 16), (b + 50, front + 16), (b + 44, front + 190), (a - 30, front + 190))), '#4a3c3c')
    for k in range(10):  # the wall that faces the viewer
        u, w = a - 40 + k * 103, 99
        if k < 9:
            stone(p, u, front + 16, w, 92, mix(STONE, ('#9a8474', '#d0bca0')[k % 2], 0.5))
        stone(p, u - 51 if k else u + 4, front + 104, w if 0 < k < 9 else 46, 84, mix(STONE, ('#c4ac90', '#8f8478')[k % 2], 0.5))
    p.line(poly(((a - 40, front + 20), (b + 50, front + 20)), False), lt(STONE, 0.6), 7, 0.7)
    gate = box(x - 66, foot - 250 - lift, 132, 250, 6)
    if n:
        p.path(box(x - 64, foot - lift, 128, lift), p.lin((0, '#16202c/.85'), (1, '#16202c/.2')))
        w = (56, 46, 18)[n - 1]
        edge = lambda w: [(x + w * 0.5, front - 40), (x + w * 0.9, front - 24), (x + w, foot + 20), (x + w, front + 196)]
        fall(p, edge(-w), edge(w))
    p.shadow(gate, 10, 0.5, 8, 10)
    boards(p, gate, x - 66, x + 66, '#b87c4c', 44, y=(foot - 260 - lift, foot))
    for v in (foot - 200 - lift, foot - 70 - lift):
        p.path(box(x - 66, v, 132, 22), p.lin((0, '#9aa0ac'), (1, '#4a4a58')))
    with relief(p, 40):
        p.line(f'M{x-34} {foot-250-lift}v-50h68v50', '#d04a3c', 24)
    for u in (x - 92, x + 68):
        wood(p, box(u, 1330, 26, foot - 1320, 5), lt(OAK, 0.1), 'V')
    wood(p, box(x - 104, 1316, 210, 30, 6), OAK)
    return p


def near():
    p = Pic(FULL, 267)
    jar(p, 1330, 1960, 240, 330, '#b8603c')
    for x, n in ((1180, 420), (1290, 560)):
        vine(p, [(x, 60), (x + 14, n * 0.5), (x - 10, n)], 34, LEAVES[1:])
    return p


def light():
    p = Pic(FULL, 1)
    for x, w, o in ((110, 120, 0.34), (280, 90, 0.28)):
        p.path(poly(((x, 330), (x + w, 330), (x + w + 760, 1800), (x + 420, 1800))), p.lin((0, f'#fff3c0/{o}'), (1, '#fff3c0/0')))
    p.path(oval(240, 600, 620, 640), p.rad((0, '#fff0c0/.3'), (1, '#fff0c0/0')))
    return p


FAR_ITEMS = """
donkey-hat 184 1200 150 0 nail
well-bucket 300 900 120 0 on
"""
NEAR_ITEMS = """
silver-anklet 1170 1530 96 0 on
pearl-shell 430 1672 110 0 on
wooden-cog 600 1424 120 70 flat
wooden-cog 180 1420 120 -30 flat
wooden-cog 1080 1860 130 -60 flat
clay-cup 590 1925 110 0 on
carrot 1150 1780 130 50 flat
"""
LAYERS = [
    (back, FAR_ITEMS),
    *((lambda n=n: gear(n), '') for n in range(4)),
    (bowl, ''),
    *((lambda n=n: sluice(n), '') for n in range(4)),
    (lambda: Pic(FULL, 266), NEAR_ITEMS),
    (near, ''),
]


def bake(folder):
    bake_scene(folder, 'water_wheel', LAYERS, light, CLOSE_UP)
