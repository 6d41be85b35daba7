"""What knights, pirates and explorers leave behind."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import ribbon
from things import painted
from things.materials import (
    BRASS, CREAM, GOLD, INDIGO, INK, IRON, OCHRE, PINE, RED, ROSE, STEEL, TEAL, ball, block, carved, golden, left_side, mirrored, polished, right_side,
    rivets, stitches, timber, tin, worn,
)
from things.nature import cherry_blossom, speckles

BLADE = '#b9c6c8'


@painted
def crossed_swords(p):
    """they have hung over a fireplace, and are a little blunt"""
    for s, c in ((-1, ROSE), (1, TEAL)):
        turn = f'translate(500,500) rotate({s*45}) translate(0,{(-14, 0)[s > 0]})'
        blade = 'M-50 270L-54 -430Q-44 -530 0 -616Q44 -530 54 -430L50 270Z'
        with p.group(tf=turn):
            p.shadow(blade, 4, 0.35, 4, 4) if s > 0 else None
        with relief(p, 46, 0.5, 0.4), p.group(tf=turn):
            p.path(blade, p.lin((0, '#dde3dc'), (0.5, '#c3d0d0'), (0.5, '#93a9ae'), (1, '#a9babb'), to=(1, 0)))
            p.path('M54 -220l-26 18l26 20Z', dk(BLADE, 0.5))
        with relief(p, 50, 0.5, 0.5), p.group(tf=turn):
            p.path(ribbon([(-164, 236, 40), (-90, 272, 46), (0, 280, 64), (90, 272, 46), (164, 236, 40)]) + oval(-166, 232, 30, 30) + oval(166, 232, 30, 30), BRASS)
            p.path(box(-34, 300, 68, 210, 14), c)
            p.path(oval(0, 540, 56, 54), BRASS)
        with p.group(tf=turn):
            for k in range(5):
                p.line(f'M-34 {334+k*38}L34 {314+k*38}', dk(c, 0.5), 10, 0.8)
            p.line('M0 230V-500', dk(BLADE, 0.45), 9, 0.5)
            ball(p, 0, 540, 22, c)


@painted
def shield(p):
    """of a knight who was never in a hurry"""
    edge = ((0, 30), (190, 90), (376, 120)), ((376, 120), (372, 400), (262, 700), (0, 970))
    tin(p, mirrored(*edge), BLADE, 90)
    p.path(mirrored(*edge, size=0.83), dk(BLADE, 0.5))
    field = mirrored(*edge, size=0.8)
    with relief(p, 160, 0.4, 0.5):
        p.path(field, '#dfe0d0')
        with p.group(clip=field):
            p.path(box(500, 0, 500, 1000), '#8fb0b2')
    p.texture(field, 'grainV', 0.2)
    with relief(p, 60, 0.5, 0.45):  # his snail
        p.path(smooth([(270, 640), (300, 570), (290, 480), (330, 440), (370, 470), (390, 560), (520, 590), (660, 590), (760, 650), (600, 670), (400, 670)], True), OCHRE)
        for x in (290, 350):
            p.line(f'M{x+10} 470L{x-6} 390', OCHRE, 18)
            p.path(oval(x - 8, 384, 17, 17), OCHRE)
        p.path(oval(550, 470, 150, 146), RED)
    p.path(ribbon([(680, 560, 6), (690, 440, 18), (560, 350, 22), (440, 440, 22), (480, 570, 22), (600, 560, 20), (620, 460, 18), (540, 420, 16), (510, 490, 14), (556, 500, 8)]), CREAM)
    rivets(p, *((500 + s * u, v) for s in (-1, 1) for u, v in ((120, 86), (240, 116), (334, 150), (340, 270), (332, 400), (304, 530), (252, 660), (170, 780), (76, 874))), r=15)
    for d in ('M640 250l80 70', 'M300 300l50 -34', 'M430 740l90 50'):
        p.line(d, dk(BLADE, 0.5), 9, 0.6)
        p.line(d, CREAM, 5, 0.7, 'transform="translate(3,7)"')


@painted
def dagger(p):
    """its blade has been sharpened for a hundred years"""
    steel, c = '#a9b9bc', '#8a5040'
    with p.group(tf='translate(500,500) rotate(45) scale(1.02)'):
        left, right = 'M0 -230H-94L-84 300Q-66 480 0 640Z', 'M0 -230H94L84 300Q66 480 0 640Z'
        p.path(left, p.lin((0, lt(steel, 0.4)), (1, lt(steel, 0.1))))
        p.path(right, p.lin((0, dk(steel, 0.1)), (1, dk(steel, 0.28))))
        p.path(ribbon([(0, -220, 30), (0, 100, 24), (0, 420, 3)]), dk(steel, 0.4), 'opacity=".7"')
        p.line('M-90 -200L-80 300Q-62 480 -4 626', lt(steel, 0.7), 9, 0.8)
        for k in range(3):
            cherry_blossom(p, 0, -130 + k * 100, 30 - k * 4, lt(steel, 0.7), k)
    with relief(p, 80, 0.55, 0.45), p.group(tf='translate(500,500) rotate(45) scale(1.02)'):
        p.path('M-58 -260L-48 -540H48L58 -260Z', c)
        p.path(ribbon([(-230, -210, 50), (-150, -250, 62), (0, -250, 84), (150, -250, 62), (230, -210, 50)]), GOLD)
        p.path(oval(0, -580, 66, 54) + oval(-232, -206, 36, 36) + oval(232, -206, 36, 36), GOLD)
    with p.group(tf='translate(500,500) rotate(45) scale(1.02)'):
        for k in range(6):
            p.line(f'M-52 {-316-k*38}L50 {-340-k*38}', dk(c, 0.5), 12, 0.8)
            p.line(f'M-52 {-326-k*38}L50 {-350-k*38}', lt(c, 0.3), 6, 0.6)
        ball(p, 0, -250, 34, INDIGO)
    p.path(ribbon([(905, 130, 14), (960, 210, 24), (900, 280, 26), (950, 360, 30)]), RED)


@painted
def trident_emblem(p):
    """from the gate of a house by the sea"""
    c = '#dcac50'
    with relief(p, 100, 0.55, 0.5):
        p.path(ribbon([(500, 800, 100), (500, 500, 88), (500, 200, 70)]), c)
        for s in (-1, 1):
            p.path(ribbon([(500, 760, 124), (500 + s * 190, 740, 124), (500 + s * 326, 590, 116), (500 + s * 336, 400, 90), (500 + s * 330, 230, 66)]), c)
            p.path(smooth([(500 + s * 330, 60), (500 + s * 376, 200), (500 + s * 436, 300), (500 + s * 340, 270), (500 + s * 246, 290), (500 + s * 290, 190)], True), c)
        p.path(smooth([(500, 26), (550, 170), (610, 280), (500, 240), (390, 280), (450, 170)], True), c)
        p.path(smooth([(430, 800), (570, 800), (590, 960), (500, 974), (410, 960)], True), c)
    with relief(p, 50, 0.5, 0.5):
        p.path(box(400, 800, 200, 54, 24) + box(410, 900, 180, 40, 18), lt(c, 0.15))
        p.path(oval(500, 690, 92, 92), lt(c, 0.1))
    for k in range(-3, 4):  # a shell
        p.path(ribbon([(500, 744, 6), (500 + k * 16, 690, 14), (500 + k * 22, 640 + k * k * 4, 10)]), dk(c, 0.5 if k % 2 else 0.2))
    for x, y, w in ((170, 540, 18), (250, 690, 24), (790, 650, 26), (504, 420, 20), (560, 870, 18), (836, 380, 16)):  # the salt has left its green
        soft(p, oval(x, y, w, w * 1.5), '#7fa596', 0.7, 4)


@painted
def military_helmet(p):
    """the war is over; the daisy has stayed"""
    c, strap = '#74825a', '#96704f'
    for d in ('M300 620Q420 900 600 930Q760 900 800 560', ):
        with relief(p, 46, 0.5, 0.45):
            p.line(d, strap, 54)
    with relief(p, 40):
        p.path(box(548, 880, 110, 96, 14) + box(572, 904, 62, 48, 6), BRASS, 'fill-rule="evenodd"')
    p.path(smooth([(70, 660), (300, 560), (600, 500), (940, 470), (760, 600), (460, 700), (180, 730)], True), dk(c, 0.62))
    shell = smooth([(36, 690), (90, 600), (100, 420), (190, 210), (380, 80), (590, 60), (780, 170), (880, 330), (966, 450), (940, 500), (780, 530), (560, 580), (340, 650), (150, 716)], True)
    with relief(p, 300, 0.6, 0.4):
        p.path(shell, c)
    p.texture(shell, 'rough', 0.25)
    with p.group(clip=shell):
        p.line('M30 650Q500 560 960 420', dk(c, 0.45), 14, 0.7)
        soft(p, oval(690, 250, 70, 50), SHADE, 0.3, 10)
        soft(p, oval(710, 276, 60, 36), lt(c, 0.5), 0.4, 10)
    p.line('M120 560Q460 470 860 330', dk(c, 0.4), 40)
    p.line('M120 552Q460 462 860 322', mix(c, strap, 0.6), 30)
    p.line('M420 500Q400 400 350 330', '#5d7a44', 16)
    p.path(leaf(404, 440, 90, -0.4, 0.3), '#6f8f4c')
    flower(p, 346, 316, 96, '#f3ead8', OCHRE, 11, 1)
    worn(p, lt(IRON, 0.1), (500, 130, 13), (220, 300, 11), (620, 420, 10), (840, 480, 12))


@painted
def pirate_flag(p):
    """its captain winks"""
    c = '#4b4650'
    d = smooth([(30, 190), (180, 130), (360, 150), (520, 220), (700, 230), (850, 180), (966, 150)]) + 'L940 300L972 420L944 560L970 700L950 800' + smooth([(944, 790), (820, 850), (660, 872), (480, 840), (330, 780), (160, 780), (40, 836)]).replace('M', 'L') + 'Z'
    with relief(p, 90, 0.5, 0.35):
        p.path(d, c)
    with p.group(clip=d):
        for x, w in ((250, 60), (600, 80), (880, 50)):
            soft(p, ribbon([(x - 20, 100, w), (x + 10, 500, w * 1.2), (x, 900, w)]), '#8d8794', 0.4, 24)
            soft(p, ribbon([(x + 110, 100, w), (x + 140, 500, w), (x + 130, 900, w)]), SHADE, 0.4, 24)
        p.line('M60 150V860', CREAM, 16, 0.7, 'stroke-dasharray="30 24"')
    p.texture(d, 'cloth', 0.35)
    with relief(p, 50, 0.4, 0.3), p.group(tf='translate(500,500) rotate(3)'):
        for s in (-1, 1):
            bar(p, [(-200 * s, 110, 44), (200 * s, 250, 44)], CREAM)
            for x, y in ((-214, 86), (-224, 126), (214, 276), (224, 236)):
                p.path(oval(x * s, y, 34, 32), CREAM)
        p.path(smooth([(-140, -100), (-110, -200), (0, -240), (110, -200), (140, -100), (116, -10), (70, 20), (66, 80), (0, 94), (-66, 80), (-70, 20), (-116, -10)], True), CREAM)
    with p.group(tf='translate(500,500) rotate(3)'):
        p.path(oval(-54, -74, 40, 44), c)
        p.line('M30 -70Q62 -100 94 -66', c, 18)
        p.path('M-14 8L0 -34L14 8Z', c)
        p.line('M-40 40Q0 62 40 40M-20 50v34M0 54v34M20 50v34', c, 9)
    with p.group(tf='translate(820,330) rotate(-10)'):
        p.path(box(-56, -50, 112, 100, 10), RED)
        stitches(p, box(-44, -38, 88, 76, 6), w=8, gap='26 20')


def _lid(p, at, deep, high, turn, c, iron):
    """turned that far around its hinge"""
    def lid(depth, up):
        return -1 + 2 * (depth * math.cos(turn) - up * math.sin(turn)) / deep, 1 + (depth * math.sin(turn) + up * math.cos(turn)) / high

    dome = [lid(deep * k / 8, 170 * math.sin(math.pi * k / 8)) for k in range(9)]
    strip = lambda a, b, q: poly([at(a, *q[0]), at(b, *q[0]), at(b, *q[1]), at(a, *q[1])])
    with relief(p, 90):
        for q in zip(dome, dome[1:]):
            p.path(strip(-1, 1, q), dk(c, 0.2), f'stroke="{dk(c, 0.2)}" stroke-width="8"')
        p.path(poly([at(1, *q) for q in dome]), dk(c, 0.12), f'stroke="{iron}" stroke-width="26" stroke-linejoin="round"')
    inner = strip(-1, 1, (lid(0, 0), lid(deep, 0)))
    with relief(p, 50, 0.5, 0.5):
        p.path(inner, dk(c, 0.55), f'stroke="{iron}" stroke-width="34" stroke-linejoin="round"')
    p.texture(inner, 'grainH', 0.5)


def _pearls(p, at):
    (x, y), (u, v) = at(0.42, 1, 1.04), at(0.9, 1, 1.04)
    for k in range(13):
        t = k / 12
        ball(p, x + (u - x) * t, y + (v - y) * t + 560 * t * (1 - t), 21, '#e6dccb')


def _riches(p, at):
    """a heap of gold with stones in it"""
    heap = smooth([at(-0.98, 0.9, 1), at(-0.8, 0, 1.2), at(-0.3, 0, 1.5), at(0.2, -0.2, 1.56), at(0.7, -0.4, 1.36), at(0.98, -0.9, 1.06), at(1, 1, 0.9), at(-0.9, 1, 0.9)], True)
    p.path(heap, dk(GOLD, 0.2))
    for k in range(84):
        u, v = (k * 0.618 % 1) * 1.9 - 0.95, -0.9 + k / 84 * 1.85
        x, y = at(u, v, 1.02 + 0.44 * (1 - u * u) * (1 - max(0, v) ** 2 * 0.9))
        turn = p.r.uniform(-30, 30)
        p.path(oval(x, y + 9, 44, 26), dk(GOLD, 0.45), f'transform="rotate({turn:.0f} {x:.0f} {y:.0f})"')
        p.path(oval(x, y, 44, 26), golden(p), f'transform="rotate({turn:.0f} {x:.0f} {y:.0f})"')
    for u, v, z, c in ((-0.5, 0.3, 1.4, RED), (0.1, 0.5, 1.34, '#4f8f7a'), (0.5, 0, 1.5, '#5a7fae')):
        x, y = at(u, v, z)
        gem = [(x + math.cos(k * 1.047) * 44, y + math.sin(k * 1.047) * 38) for k in range(6)]
        with relief(p, 50, 0.5, 0.5):
            p.path(poly(gem), c, f'stroke="{c}" stroke-width="8" stroke-linejoin="round"')
        p.path(poly([(x + (u - x) * 0.5, y + (v - y) * 0.5) for u, v in gem]), lt(c, 0.4), 'opacity=".8"')


@painted
def treasure_chest(p):
    """too full to close"""
    c, iron = '#96583e', '#6a6468'
    deep, high = 340, 272
    at = block(476, 806, 590, deep, high, 0.36, 0.5)
    _lid(p, at, deep, high, 2.24, c, iron)
    _riches(p, at)
    for side, tone in ((left_side(at), c), (right_side(at), dk(c, 0.3))):
        timber(p, side, tone, 100)
    for k in (0.34, 0.68):
        p.line(poly([at(-1, 1, k), at(1, 1, k), at(1, -1, k)], False), dk(c, 0.55), 9, 0.6)
    with relief(p, 40, 0.5, 0.5):
        for u in (-0.94, -0.34, 0.34, 0.94):
            p.line(poly([at(u, 1, 0.02), at(u, 1, 0.98)], False), iron, 42)
        for v in (0.9, -0.9):
            p.line(poly([at(1, v, 0.02), at(1, v, 0.98)], False), dk(iron, 0.2), 36)
        for z in (0.03, 0.97):
            p.line(poly([at(-1, 1, z), at(1, 1, z), at(1, -1, z)], False), iron, 34)
    x, y = at(0, 1, 0.72)
    with relief(p, 50):
        p.path(box(x - 56, y - 54, 112, 130, 26), GOLD)
    p.path(oval(x, y, 18, 18) + poly(((x - 8, y), (x + 8, y), (x + 16, y + 46), (x - 16, y + 46))), INK)
    rivets(p, *(at(u, 1, z) for u in (-0.94, -0.34, 0.34, 0.94) for z in (0.14, 0.86)), r=10)
    _pearls(p, at)


def _brilliant(p, x, y, size, lean, roll, colours):
    """a cut stone, facet by facet: lean turns its table to the viewer, roll lays it on its side"""
    ring = lambda n, r, z, a=0: [(r * math.cos((k + a) * 2 * math.pi / n), r * math.sin((k + a) * 2 * math.pi / n), z) for k in range(n)]
    table, star, girdle, low, tip = ring(8, 0.58, 0.42, 0.5), ring(8, 0.83, 0.24), ring(16, 1, 0), ring(8, 0.42, -0.72), (0, 0, -1.2)
    facets = [table]
    for k in range(8):
        a, b, c = girdle[2 * k - 1], girdle[2 * k], girdle[2 * k + 1]
        facets += [(table[k - 1], table[k], star[k]), (table[k], star[k], c, star[(k + 1) % 8]), (star[k], a, b), (star[k], b, c),
                   (low[k], a, b), (low[k], b, c), (tip, low[k], c, low[(k + 1) % 8])]

    def turned(u, v, z):
        v, z = v * math.sin(lean) + z * math.cos(lean), z * math.sin(lean) - v * math.cos(lean)
        return u * math.cos(roll) + v * math.sin(roll), v * math.cos(roll) - u * math.sin(roll), z

    def flat(points):
        return poly([(x + u * size, y - v * size) for u, v, _ in points])

    def tone(t):  # each facet mirrors something else of the room
        far = mix(ramp(colours, t - 0.16), p.r.choice(('#7d6cae', '#6fc0b4', '#3a74a6')), p.r.uniform(0, 0.4))
        return p.lin((0, ramp(colours, t + 0.14)), (1, far), to=(p.r.uniform(-0.6, 0.8), 1))

    for facet in facets:
        a, b, c = (turned(*q) for q in facet[:3])
        u, v = ([q - r for q, r in zip(other, a)] for other in (b, c))
        normal = [u[k - 2] * v[k - 1] - u[k - 1] * v[k - 2] for k in range(3)]
        out = math.copysign(math.hypot(*normal), sum(q * r for q, r in zip(normal, a)))
        nx, ny, nz = (q / out for q in normal)
        if nz < 0.02:
            continue
        through = max(0, 0.5 * nx - 0.5 * ny)  # light leaves the stone on its far side
        d = flat(turned(*q) for q in facet)
        p.path(d, tone(0.42 - 0.34 * nx + 0.3 * ny + 0.5 * through + p.r.uniform(-0.24, 0.24)))
        p.line(d, colours[-1], 3, 0.3)
    inner, heart = ring(16, 0.58, 0.42), ring(8, 0.27, 0.42)
    with p.group(clip=flat(turned(*q) for q in table)):  # through its table one sees the facets below
        for k in range(8):
            a, b, c = inner[2 * k - 1], inner[2 * k], inner[(2 * k + 1) % 16]
            p.path(flat(turned(*q) for q in (a, b, c, heart[k])), tone((0.85, 0.3)[k % 2]))
            p.path(flat(turned(*q) for q in (heart[k], c, heart[(k + 1) % 8])), tone(0.55))
        p.path(flat(turned(*q) for q in heart), tone(0.72))


@painted
def gem_stone(p):
    """blue, and as large as a fist"""
    with relief(p, 120, 0.45, 0.45, shade='#142a52'):
        _brilliant(p, 500, 430, 470, 0.42, 0, ('#1a3c70', '#2f70ae', '#5fa5d2', '#acd8e6', '#f0f2e2'))


@painted
def moai(p):
    """moss grows on it, and it has got used to that"""
    c = '#9a918c'
    d = smooth([(250, 130), (360, 50), (600, 34), (760, 90), (810, 240), (820, 560), (832, 800), (790, 950), (520, 974), (240, 960), (170, 860), (164, 720), (210, 560), (200, 420), (230, 300)], True)
    with relief(p, 300, 0.6, 0.4):
        p.path(d, c)
    with p.group(clip=d):
        soft(p, smooth([(640, 300), (840, 200), (900, 1000), (600, 1000), (640, 700)], True), SHADE, 0.3, 24)
        for x, y in ((330, 400), (560, 400)):  # below its brow
            soft(p, oval(x, y, 92, 52), SHADE, 0.62, 10)
        soft(p, oval(410, 900, 200, 30), SHADE, 0.3, 10)
    with relief(p, 90, 0.55, 0.45):
        p.path(smooth([(200, 300), (330, 270), (480, 276), (640, 290), (690, 340), (640, 376), (520, 350), (470, 372), (420, 350), (290, 366), (206, 360)], True), lt(c, 0.08))
        p.path(smooth([(410, 330), (480, 330), (500, 480), (540, 590), (500, 640), (340, 640), (304, 590), (370, 480)], True), lt(c, 0.08))
    for x in (362, 470):
        soft(p, oval(x, 626, 26, 12), SHADE, 0.6, 4)
    with relief(p, 60, 0.55, 0.45):
        p.path(smooth([(290, 730), (400, 706), (440, 714), (560, 730), (520, 760), (320, 760)], True), lt(c, 0.06))
        p.path(smooth([(310, 774), (530, 774), (500, 810), (350, 812)], True), lt(c, 0.06))
        p.path(smooth([(720, 330), (780, 300), (786, 560), (760, 680), (724, 640)], True), dk(c, 0.1))
    p.line('M296 766Q420 752 548 766', dk(c, 0.65), 12, 0.8)
    p.texture(d, 'rough', 0.28)
    with relief(p, 40, 0.5, 0.4):
        p.path(smooth([(240, 150), (340, 50), (520, 20), (640, 50), (600, 110), (540, 100), (500, 170), (430, 110), (380, 180), (320, 140), (270, 200)], True), '#7f8f56')
    for x, y in ((330, 110), (450, 76), (560, 66)):
        flower(p, x, y, 30, '#f0e6d4', OCHRE, 6, 1)


@painted
def amphora(p):
    """old; two fishes swim around it"""
    c, dark = '#cf7d50', '#55393a'
    with relief(p, 70, 0.5, 0.45):
        for s in (-1, 1):
            p.path(ribbon([(500 + s * 90, 150, 50), (500 + s * 220, 150, 54), (500 + s * 270, 260, 56), (500 + s * 220, 400, 60)]), c)
    d = smooth([(400, 60), (600, 60), (580, 220), (620, 320), (760, 430), (780, 570), (700, 750), (580, 890), (420, 890), (300, 750), (220, 570), (240, 430), (380, 320), (420, 220)], True)
    with relief(p, 330, 0.5, 0.4):
        p.path(d, c)
        with p.group(clip=d):
            p.path(box(0, 690, 1000, 60) + box(0, 780, 1000, 26) + box(0, 160, 1000, 40) + box(0, 396, 1000, 26), dark)
            for k in range(-4, 5):
                p.path(leaf(500 + k * 44, 312 + abs(k) * 12, 90, 1.57 - k * 0.1, 0.2), dark)
            for x, y, s in ((390, 540, 1), (640, 600, 0.9)):
                p.path(f'M{x-110*s} {y}Q{x-20*s} {y-76*s} {x+60*s} {y}L{x+120*s} {y-46*s}V{y+46*s}L{x+60*s} {y}Q{x-20*s} {y+76*s} {x-110*s} {y}Z', dark)
                p.path(oval(x - 60 * s, y - 8, 10, 10), c)
                p.line(f'M{x-26*s} {y-34*s}q20 34 0 68', c, 9)
            p.line('M190 660Q260 630 330 660T470 660T610 660T750 660T890 660', dark, 15)
    p.texture(d, 'rough', 0.3)
    p.line('M600 230L570 290L610 340L580 400L626 450', dk(c, 0.6), 8, 0.7)
    with relief(p, 60, 0.5, 0.45):
        p.path(box(356, 30, 288, 66, 30), dark)
        p.path(box(390, 870, 220, 50, 18) + box(356, 910, 288, 60, 22), dark)


@painted
def funeral_urn(p):
    """broken once, and mended with care"""
    c, green = '#dca052', '#4f7c66'
    d = 'M360 170Q350 250 280 290Q226 330 228 440C234 640 300 800 340 930Q500 980 660 930C700 800 766 640 772 440Q774 330 720 290Q650 250 640 170Z'
    with relief(p, 330, 0.55, 0.4):
        p.path(d, c)
    p.texture(d, 'rough', 0.2)
    with p.group(clip=d):
        for y, tone, w in ((320, '#a8503c', 20), (560, '#a8503c', 20), (890, '#a8503c', 30)):
            p.line(f'M220 {y-30}Q500 {y+50} 780 {y-30}', tone, w, 0.9)
        for k in range(9):
            x = 248 + k * 63
            y = 412 + math.sin(k / 8 * math.pi) * 42
            for side in (-1, 1):
                p.path(leaf(x - 20, y, 84, side * 0.62, 0.4), green)
        crack = [(690, 620), (620, 660), (640, 730), (560, 770), (580, 850)]
        p.line(poly(crack, False), dk(c, 0.6), 15, 0.6)
        p.line(poly(crack, False) + 'M640 730L720 760', '#f0d8a0', 9)
    soft(p, ribbon([(300, 400, 8), (300, 560, 40), (350, 760, 8)]), lt(c, 0.7), 0.3, 10)
    with relief(p, 60, 0.5, 0.45):
        p.path('M330 170H670L650 220Q500 250 350 220Z', '#a8503c')
        p.path('M318 120Q320 60 500 32Q680 60 682 120L676 176Q500 206 324 176Z', lt(c, 0.12))


@painted
def bone(p):
    """has been buried twice"""
    c, shaft = '#e6d9c0', ribbon([(190, 810, 200), (340, 660, 146), (500, 500, 134), (660, 340, 146), (810, 190, 200)])
    with relief(p, 200, 0.5, 0.45):
        p.path(shaft, c)
        for x, y, r in ((120, 730, 108), (270, 880, 108), (730, 120, 108), (880, 270, 108)):
            p.path(oval(x, y, r, r), c)
    for x, y in ((390, 560), (430, 530), (590, 450), (560, 480)):  # teeth
        p.path(ribbon([(x - 22, y - 20, 3), (x + 4, y + 2, 17), (x + 26, y + 30, 3)]), dk(c, 0.42), 'filter="url(#b2)"')
    for x, y, r in ((120, 770, 60), (270, 900, 46), (880, 280, 46), (500, 510, 34)):  # earth
        soft(p, smooth([(x + math.cos(a) * r * p.r.uniform(0.6, 1.2), y + math.sin(a) * r * p.r.uniform(0.4, 0.9)) for a in range(6)], True), '#7a5a44', 0.4, 4)
    speckles(p, oval(200, 810, 140, 120) + oval(830, 200, 110, 110), (60, 90, 940, 940), 150, 8, '#8a6a50', 0.5)


def _islands(p):
    for pts, hill in (
        ([(110, 200), (250, 180), (390, 210), (420, 300), (330, 370), (210, 360), (120, 320)], (250, 290)),
        ([(560, 190), (700, 160), (880, 180), (900, 330), (800, 430), (640, 420), (570, 330)], (610, 300)),
        ([(110, 620), (230, 590), (360, 640), (380, 760), (290, 860), (150, 850), (90, 740)], (300, 770)),
        ([(730, 560), (830, 530), (900, 610), (890, 740), (810, 780), (740, 690)], (820, 680)),
    ):
        d = smooth(pts, True)
        p.line(d, '#ead7a4', 30)
        p.path(d, p.lin((0, '#b7bd5e'), (1, '#92a848')))
        x, y = hill
        p.path(poly(((x - 60, y + 34), (x - 16, y - 44), (x + 12, y), (x + 30, y - 24), (x + 66, y + 34))), '#a27c56')


@painted
def world_map(p):
    """the way to the treasure, and where somebody put down a cup"""
    top = [(62, 96), (284, 142), (504, 70), (730, 142), (944, 84)]
    foot = [(34, 884), (268, 932), (500, 858), (744, 932), (968, 872)]
    sheet = poly(top + foot[::-1])
    with relief(p, 40, 0.35, 0.5):
        p.path(sheet, '#efe0bd')
    sea = poly([(x + (500 - x) * 0.07, y + 42) for x, y in top] + [(x + (500 - x) * 0.07, y - 42) for x, y in foot[::-1]])
    p.path(sea, p.lin((0, '#6fbcc6'), (1, '#3f93a6')))
    with p.group(clip=sea):
        for k in range(13):
            x, y = p.r.uniform(100, 860), 170 + k * 56
            p.line(f'M{x:.0f} {y}q16 -16 32 0t32 0', '#d3e6da', 8, 0.7)
        _islands(p)
        stitches(p, smooth([(206, 740), (300, 640), (270, 500), (400, 420), (520, 500), (610, 420), (690, 330)]), '#b03f38', 22, '34 30', 1)
        p.line('M686 246L772 338M774 244L688 340', '#b03f38', 34)
        p.line(oval(650, 770, 92, 86), '#9a6a44', 17, 0.4)
    for k in range(4):  # its folds
        turned = p.lin((0, f'{SHADE}/0'), (1, f'{SHADE}/.26'), to=(1, 0)), p.lin((0, '#fff3d8/.3'), (1, '#fff3d8/0'), to=(1, 0))
        p.path(poly((top[k], top[k + 1], foot[k + 1], foot[k])), turned[k % 2])
    p.line(sheet, dk('#efe0bd', 0.3), 5, 0.5)


@painted
def compass(p):
    """a brass one for the pocket"""
    with relief(p, 60):
        p.line(oval(500, 78, 52, 46), BRASS, 26)
        p.path(box(462, 112, 76, 60, 14), BRASS)
    with relief(p, 160):
        p.path(oval(500, 560, 390, 390), polished(p))
    p.path(oval(500, 560, 322, 322), dk(BRASS, 0.6))
    p.path(oval(500, 566, 310, 310), p.rad((0, CREAM), (0.7, CREAM), (1, dk(CREAM, 0.3))))
    for k in range(16):
        with p.group(tf=f'rotate({k * 22.5} 500 566)'):
            p.line(f'M500 {276}v{(22, 52)[k % 2 == 0]}', dk(BRASS, 0.6), 12 if k % 4 == 0 else 7, 0.8)
    for k in range(4):
        with p.group(tf=f'rotate({k * 90} 500 566)'):
            p.path(poly(((500, 366), (540, 526), (500, 566))), '#c9ad7c')
            p.path(poly(((500, 366), (460, 526), (500, 566))), '#e6d2a6')
    with p.group(tf='rotate(34 500 566)'):
        p.shadow(poly(((500, 310), (548, 566), (500, 822), (452, 566))), 4, 0.4, 10, 16)
        with relief(p, 50):
            p.path(poly(((500, 310), (548, 566), (452, 566))), '#c8483c')
            p.path(poly(((500, 822), (548, 566), (452, 566))), STEEL)
    ball(p, 500, 566, 30, BRASS)
    soft(p, ribbon([(270, 480, 6), (360, 350, 40), (500, 296, 8)]), '#fffaf0', 0.4, 10)


@painted
def telescope(p):
    """somebody has stuck the first star that he found on it"""
    for u in (290, 510, 700):
        carved(p, ribbon([(500, 420, 60), (u, 950, 40)]), PINE if u != 510 else dk(PINE, 0.2), 46)
        p.line(f'M{u-4} 956v6', dk(IRON, 0.3), 42)
    p.line('M400 700H600', BRASS, 18)
    ball(p, 500, 420, 74, BRASS)
    turn = 'translate(0,16) rotate(24 500 300)'
    with relief(p, 130, 0.6, 0.5), p.group(tf=turn):
        p.path(box(830, 244, 130, 104, 20), INK)
        p.path(box(740, 226, 110, 140, 14), BRASS)
        p.path(box(120, 196, 640, 200, 20), '#d9dcd0')
        p.path(box(20, 172, 150, 248, 24), '#5d7f8c')
        p.path(box(560, 186, 36, 220, 10) + box(160, 178, 34, 236, 10) + box(340, 150, 30, 60) + box(500, 150, 30, 60) + box(290, 110, 300, 58, 22), BRASS)
    with p.group(tf=turn):
        p.path(oval(24, 296, 34, 110), p.rad((0, '#c9dcd4'), (1, '#3f5f70'), at=(0.4, 0.3, 0.8)))
        p.path(poly([(380 + q * math.sin(k * math.pi / 5), 290 - q * math.cos(k * math.pi / 5)) for k, q in enumerate((66, 30) * 5)]), OCHRE)
