"""A mountain village on a winter evening: two children are called in for soup, and somebody else eats it in their hut. Pictures from back to front."""
from baking.paint import *
from baking.stage import bake_scene

from eastern import CEDAR, paper_door
from lantern_kit import lamplight
from snow import SNOW, icicles, snow, snowy_fir
from snow import drift as heap
from townsfolk import CROSSED, FAR_CROSSED, FAR_ON_HIP, arm
from winter_folk import BROTHER, SISTER, child, woolly_hat

THATCH, TIMBER = '#6d5240', '#5d4038'
APEX, EAVE, HALF, BASE = (2170, 200), 1074, 690, 1316
CRATE = (2390, 1690, 330, 130)  # vegetables keep fresh in it
HUT = (640, 1560, 900, 660)
DOOR = (660, 420, 400)  # of the snow hut: its middle, width and height


def drift(p, x, y, w, h, warm=0.0):
    """a heap of snow, in the evening sun"""
    mid = mix(SNOW[2], '#f0b890', warm * 0.8)
    heap(p, x, y, w, h, (SNOW[0], mix(SNOW[1], mid, 0.3), mid, mix(SNOW[3], '#ffdcae', warm)))


def sky(p):
    r = p.r
    p.path(box(0, 0, W, 1100), p.lin((0, '#27346e'), (0.3, '#5566a8'), (0.55, '#a48fbc'), (0.72, '#eba99c'), (0.85, '#ffd3a0')))
    for _ in range(120):
        x, y, s = r.uniform(0, W), 480 * r.random() ** 1.5, r.uniform(1, 3)
        p.path(oval(x, y, s, s), '#fff8e0', f'opacity="{r.uniform(.2, .9):.2f}"')
    with p.group(blur=10):
        for x, y, w in ((420, 300, 380), (980, 420, 460), (1400, 260, 300), (260, 560, 420), (1320, 610, 420)):
            p.path(oval(x, y + 9, w, 13), '#5d5c98', 'opacity=".35"')
            p.path(oval(x, y, w, 10), '#f6b3a6', 'opacity=".55"')
    # the last sun lies on the peaks
    for points, c, lit in (
        ([(-40, 700), (180, 560), (330, 470), (470, 380), (560, 300), (640, 372), (760, 452), (900, 560), (1080, 640), (1300, 700)], '#7b83b8', '#ffd0b4'),
        ([(480, 810), (860, 640), (1020, 560), (1130, 500), (1230, 566), (1400, 640), (1640, 720), (1900, 760)], '#6f7ab4', '#f9c0b0'),
    ):
        ridge = poly(points, False)
        d = ridge + f'L{points[-1][0]} 1000L{points[0][0]} 1000Z'
        p.path(d, p.lin((0, lt(c, 0.12)), (0.5, c), (1, '#c3a9c4')))
        peak = points.index(min(points, key=lambda at: at[1]))
        x, y = points[peak]
        edge = [(x, y), (x + 26, y + 70), (x - 14, y + 130), (x + 34, y + 230), (x - 40, y + 330), (x + 10, 1000)]  # where the sunny side ends
        with p.group(clip=d):
            p.path(poly([*points[: peak + 1], *edge[1:], (points[0][0], 1000)]), p.lin((0, lit), (0.55, mix(lit, c, 0.45)), (1, '#c9aec8')))
            fold = [(x, y), edge[1], edge[2], edge[3], (x + 130, y + 330), (x + 74, y + 160)]  # between the two
            p.path(poly(fold), p.lin((0, mix(lit, c, 0.35)), (1, c)))
            k = peak // 2 + 1  # a shoulder of rock in front of the sunny side
            u, v = points[k]
            p.path(poly(((u, v), (u + 70, v + 100), (u + 30, v + 190), (u + 120, v + 420), (u - 260, v + 420), (u - 90, v + 150))), p.lin((0, mix(lit, c, 0.25)), (1, '#b99cc0')))
        p.line(ridge, '#fff0e0', 5, 0.7)
    hill(p, [(-40, 820), (240, 770), (520, 800), (820, 760), (1120, 820), (1500, 790), (2000, 830)], '#8f98cc', 1060, '#e6c3cc', 0.2)


def far_house(p, x, y, s):
    """a steep roof under snow, with a light; x: centre, y: foot"""
    wall = poly([(x + a * s, y + b * s) for a, b in ((-62, 0), (-62, -50), (0, -150), (62, -50), (62, 0))])
    p.path(wall, p.lin((0, '#6a5468'), (1, '#4a3a54')))
    p.path(oval(x, y - 26 * s, 150 * s, 90 * s), p.rad((0, '#ffcf80/.5'), (1, '#ffb860/0')))
    for a, b, w, h in ((-40, -42, 32, 34), (10, -42, 32, 34), (-13, -92, 26, 24)):
        p.path(box(x + a * s, y + b * s, w * s, h * s), p.lin((0, '#fff0b4'), (1, '#ffb458')))
        p.line(f'M{x+(a+w/2)*s:.1f} {y+b*s:.1f}v{h*s:.1f}', '#7a4a3a', 3 * s)
    for side in (-1, 1):
        slope = [(x + side * a * s, y + b * s) for a, b in ((-4, -188), (94, -26), (80, -14), (0, -146))]
        p.path(poly(slope), p.lin((0, SNOW[3]), (1, SNOW[2] if side < 0 else SNOW[1])), f'stroke="{SNOW[2]}" stroke-width="{8*s:.1f}" stroke-linejoin="round"')


def ground(p):
    r = p.r
    far = [(-20, 980), (300, 950), (700, 968), (1100, 946), (1500, 980), (1900, 1010), (W + 20, 1020)]
    d = smooth(far) + f'L{W+20} {H}L-20 {H}Z'
    p.path(d, p.lin((0, '#e6cfdc'), (0.16, '#c6cbea'), (0.5, '#a3b3de'), (1, '#7388c4')))
    heaps = sorted((1010 + 1040 * r.random() ** 0.9, r.uniform(-100, W + 100)) for _ in range(46))
    for y, x in heaps:
        k = (y - 980) / 1070
        if not (1500 < x < 2900 and y < 1400):
            drift(p, x, y + 20, (200 + 560 * k) * r.uniform(0.7, 1.3), (14 + 50 * k) * r.uniform(0.6, 1.2), max(0, 0.22 - k))
    p.texture(d, 'plaster', 0.16)


def pond(p):
    """frozen, with the tracks of skates"""
    x, y, a, b = 1190, 1236, 330, 92
    d = smooth([(x + a * math.cos(k * 0.5236) * p.r.uniform(0.92, 1.06), y + b * math.sin(k * 0.5236) * p.r.uniform(0.92, 1.06)) for k in range(12)], True)
    with p.group(blur=10, op=0.8, move=(0, -8)):
        p.line(d, SNOW[0], 26)
    p.path(d, p.lin((0, '#ffd9c0'), (0.3, '#c9cfee'), (0.7, '#8fb4dc'), (1, '#6a93c8')))
    with p.group(clip=d):
        p.path(poly(((x - 240, y - 100), (x - 120, y - 100), (x - 260, y + 110), (x - 400, y + 110))), '#ffffff', 'opacity=".3"')
        p.path(poly(((x + 40, y - 100), (x + 80, y - 100), (x - 60, y + 110), (x - 120, y + 110))), '#ffffff', 'opacity=".3"')
        for _ in range(26):
            u, v, q = x + p.r.gauss(0, 170), y + p.r.gauss(0, 40), p.r.uniform(50, 170)
            p.line(f'M{u-q:.0f} {v:.0f}Q{u:.0f} {v+p.r.uniform(-40, 40):.0f} {u+q:.0f} {v+p.r.uniform(-16, 16):.0f}', '#ffffff', 2.4, p.r.uniform(0.3, 0.8))
        p.line(d, '#eef3ff', 14, 0.8, 'filter="url(#b4)"')
        p.path(oval(x - 40, y + 30, 62, 20), '#f4f8ff')
        p.path(oval(x - 40, y + 33, 54, 16), p.lin((0, '#16305c'), (1, '#3f74a4')))


def trodden(p):
    """the way from the door, with steps in the snow"""
    left = [(2010, 1330), (1900, 1450), (1680, 1600), (1420, 1800), (1240, 2070)]
    right = [(2290, 1330), (2260, 1470), (2140, 1640), (2010, 1830), (1960, 2070)]
    d = smooth(left) + 'L' + smooth(right[::-1])[1:] + 'Z'
    with p.group(blur=10, op=0.75):
        p.path(d, '#6478b6')
    with p.group(blur=4):
        p.path(d, p.lin((0, '#d9b9b8'), (0.25, '#9fabd8'), (1, '#6c82c0')))
    with p.group(clip=d):
        for walk, way in ((0.3, 1), (0.52, -1), (0.72, 1)):  # three people went in, one of them came out again
            y, foot = 1350 + 30 * walk, 1
            while y < 2060:
                k = (y - 1300) / 750
                a, b = along(left, y) or 1400, along(right, y) or 1900
                x, s = a + (b - a) * (walk + 0.05 * math.sin(y / 130)) + foot * (9 + 17 * k), 10 + 19 * k
                p.path(oval(x, y, s * 0.62, s * 0.62), '#4a5ea4', 'opacity=".6"')
                p.path(oval(x - 1, y + s * 0.5, s * 0.6, s * 0.22), '#eaf0ff', 'opacity=".6"')
                y, foot = y + 26 + 46 * k, -foot
        p.path(oval(2250, 1340, 420, 190), p.rad((0, '#ffd490/.8'), (1, '#ffc070/0')))
    for line in (left, right):
        for (x0, y0), (x1, y1) in zip(line, line[1:]):
            for k in range(2):
                x, y = x0 + (x1 - x0) * k / 2, y0 + (y1 - y0) * k / 2
                s = 0.4 + (y - 1300) / 750
                drift(p, x + p.r.uniform(-30, 30) * s, y + 18 * s, 210 * s * p.r.uniform(0.7, 1.5), 46 * s * p.r.uniform(0.6, 1.4), 0.25 * max(0, 1.2 - s))


def house(p):
    x, top = APEX
    wall = poly(((x, top + 70), (x + HALF - 90, EAVE - 10), (x + HALF - 90, BASE), (x - HALF + 90, BASE), (x - HALF + 90, EAVE - 10)))
    p.shadow(wall, 24, 0.5, 0, 0, '#141a3c')
    p.path(wall, p.lin((0, '#8a7280'), (1, '#b49a98')))
    p.texture(wall, 'plaster', 0.5)
    with p.group(clip=wall):
        for y, h in ((430, 26), (650, 30), (870, 34)):
            wood(p, box(x - HALF, y, 2 * HALF, h), TIMBER)
        for a in range(-6, 7):
            wood(p, box(x + a * 100 - 11, top, 22, BASE - top), TIMBER, 'V')
        for y, n, h in ((480, 2, 150), (694, 4, 156), (916, 6, 100)):  # lofts, where silk is spun
            for k in range(n):
                u = x + (k - n / 2) * 100 + 13
                p.path(oval(u + 37, y + h / 2, 130, 130), p.rad((0, '#ffcf80/.45'), (1, '#ffb860/0')))
                p.path(box(u, y, 74, h), p.lin((0, '#fff0bc'), (0.6, '#ffd084'), (1, '#f0a050')))
                for j in (1, 2):
                    p.path(box(u + 74 * j / 3 - 2, y, 4, h) + box(u, y + h * j / 3 - 2, 74, 4), dk(TIMBER, 0.2))
    # the ground floor behind a veranda
    room = box(x - HALF + 100, 1090, 2 * HALF, BASE - 1090)
    p.path(room, p.lin((0, '#3c2a30'), (1, '#7a5448')))
    for k in range(5):
        paper_door(p, 1600 + k * 104, 1112, 100, 190, 0.85, 2, 4)
    inside = box(2146, 1104, 250, 204)
    p.path(inside, p.rad((0, '#fff2c0'), (0.45, '#ffc870'), (1, '#b0643c'), at=(0.5, 0.7, 0.8)))
    p.path(poly(((2146, 1308), (2396, 1308), (2350, 1262), (2192, 1262))), p.lin((0, '#8a5438'), (1, '#c98a54')))
    for k in range(3):
        paper_door(p, 2424 + k * 108, 1112, 104, 190, 0.85, 2, 4)
    for u in (1584, 2124, 2396, 2716):
        wood(p, box(u, 1084, 26, BASE - 1084), TIMBER, 'V')
    deck = poly(((1560, 1300), (2120, 1300), (2126, 1342), (1530, 1342)))
    for d in (deck, poly(((2400, 1300), (W + 20, 1300), (W + 20, 1342), (2396, 1342)))):
        p.path(d, p.lin((0, dk(CEDAR, 0.2)), (1, lt(CEDAR, 0.3))))
        p.texture(d, 'grainH', 0.5)
    for a, b in ((1526, 2130), (2392, W + 20)):
        p.shadow(box(a, 1342, b - a, 24), 10, 0.6, 0, 16, '#141a3c')
        wood(p, box(a, 1340, b - a, 26, 4), lt(CEDAR, 0.1))
        p.path(box(a + 10, 1366, b - a - 20, 34), p.lin((0, '#241a30'), (1, '#4a4468')))


def eaves(p):
    """thatch under deep snow; what stands under it is behind it"""
    x, top = APEX
    for side in (-1, 1):
        a, b = (x, top), (x + side * HALF, EAVE)
        n = math.hypot(b[0] - a[0], b[1] - a[1])
        u, v = (b[0] - a[0]) / n, (b[1] - a[1]) / n
        down = (-side * v, side * u)  # into the house
        end = poly(((a[0], a[1]), (b[0], b[1]), (b[0] + down[0] * 96 * 1.1, b[1] + abs(down[1]) * 40), (a[0], a[1] + 160)))
        p.shadow(end, 24, 0.7, 0, 40, '#141a3c')
        p.path(end, p.lin((0, lt(THATCH, 0.12)), (1, dk(THATCH, 0.35))))
        with p.group(clip=end):
            for _ in range(800):
                t, q = p.r.random(), p.r.uniform(0, 100)
                X, Y = a[0] + (b[0] - a[0]) * t + down[0] * q, a[1] + (b[1] - a[1]) * t + down[1] * q
                p.line(f'M{X:.0f} {Y:.0f}l{down[0]*26+p.r.gauss(0, 3):.0f} {down[1]*26+p.r.gauss(0, 3):.0f}', ramp(('#3c2a30', '#7a5c48', '#c09a70'), p.r.random()), 3, 0.8)
        slope = [(a[0] + (b[0] - a[0]) * k / 9 - side * 0, a[1] + (b[1] - a[1]) * k / 9) for k in range(10)]
        # on a slope the snow is as deep as it looks from the front
        outer = [(X - down[0] * 74 * p.r.uniform(0.85, 1.1), Y - down[1] * 74 * p.r.uniform(0.85, 1.1)) for X, Y in slope]
        inner = [(X + down[0] * p.r.uniform(4, 26), Y + down[1] * p.r.uniform(4, 26)) for X, Y in slope]
        tip = (b[0] + u * 50 + down[0] * 10, b[1] + v * 30)
        d = smooth([(x - side * 4, top - 96), *outer[1:], tip, *inner[::-1]], True)
        p.shadow(d, 4, 0.5, 0, 10, '#141a3c')
        p.path(d, p.lin((0, SNOW[3]), (0.5, SNOW[2] if side < 0 else SNOW[1]), (1, SNOW[1] if side < 0 else SNOW[0])))
        with p.group(clip=d):
            p.line(smooth(inner), SNOW[0], 40, 0.7, 'filter="url(#b10)"')
            if side < 0:
                p.line(smooth(outer), '#ffe4d4', 22, 0.8, 'filter="url(#b4)"')
    snow(p, [(x - 70, top - 20), (x - 30, top - 60), (x, top - 70), (x + 30, top - 60), (x + 70, top - 20)], 60, 0.3)
    # a low roof over the veranda
    board = poly(((1560, 1010), (W + 20, 1010), (W + 20, 1092), (1500, 1092)))
    p.shadow(board, 10, 0.7, 0, 26, '#141a3c')
    p.path(board, dk(THATCH, 0.3))
    icicles(p, 1520, W, 1090, 62)
    p.path(oval(1494, 1074, 24, 18), p.lin((0, SNOW[3]), (1, SNOW[1])))
    snow(p, [(1490 + k * 126, 1084 + p.r.uniform(-3, 3)) for k in range(11)], 92, 0.16)


def hut(p, part):
    """of snow, with a table and a lamp in it"""
    x, y, w, h = HUT
    mid, wide, high = DOOR
    a, b = mid - wide / 2, mid + wide / 2
    arch = f'M{a} {y}V{y-high*.5}C{a} {y-high*1.16} {b} {y-high*1.16} {b} {y-high*.5}V{y}Z'
    if part == 'back':
        p.path(arch, p.rad((0, '#fff6d0'), (0.35, '#ffd490'), (0.75, '#e89a60'), (1, '#b46a5c'), at=(0.5, 0.42, 0.62)))
        with p.group(clip=arch):
            for k in range(4):
                p.line(f'M{a} {y-high*.25*k-60}Q{mid} {y-high*.25*k-96} {b} {y-high*.25*k-60}', '#a8604c', 5, 0.28, 'filter="url(#b2)"')
            p.path(poly(((a, y), (b, y), (b - 50, y - 66), (a + 50, y - 66))), p.lin((0, '#d99a6c'), (1, '#ffdcae')))
        return
    dome = f'M{x-w/2} {y+10}C{x-w*.53} {y-h*.72} {x-w*.3} {y-h} {x} {y-h}S{x+w*.53} {y-h*.72} {x+w/2} {y+10}Q{x+w*.3} {y+36} {b+10} {y+16}'
    dome += f'L{b} {y}V{y-high*.5}C{b} {y-high*1.16} {a} {y-high*1.16} {a} {y-high*.5}V{y}L{a-10} {y+16}Q{x-w*.4} {y+36} {x-w/2} {y+10}Z'
    p.shadow(dome, 24, 0.5, 40, 10, '#2c3c78')
    p.path(dome, p.rad((0, '#ffffff'), (0.35, '#dfe6fa'), (0.75, '#a3b3e0'), (1, '#6f84c2'), at=(0.3, 0.22, 0.9)))
    p.texture(dome, 'plaster', 0.14)
    with p.group(clip=dome):
        for row in range(6):  # it was built of blocks
            yy = y - 40 - row * 104
            reach = w * 0.5 * math.sqrt(max(0.05, 1 - ((row * 104 + 40) / h) ** 2))
            p.line(f'M{x-reach:.0f} {yy}Q{x} {yy-34} {x+reach:.0f} {yy}', '#8296cc', 7, 0.3, 'filter="url(#b2)"')
            p.line(f'M{x-reach:.0f} {yy+7}Q{x} {yy-27} {x+reach:.0f} {yy+7}', '#ffffff', 4, 0.5, 'filter="url(#b2)"')
            for k in range(-3, 4):
                u = x + (k + row % 2 * 0.5) * reach * 0.3
                p.line(f'M{u:.0f} {yy-26}l5 -86', '#8296cc', 7, 0.34, 'filter="url(#b2)"')
        inner = f'M{a} {y}V{y-high*.5}C{a} {y-high*1.16} {b} {y-high*1.16} {b} {y-high*.5}V{y}'
        p.line(inner, '#ffb870', 90, 0.34, 'filter="url(#b24)"')
        p.line(inner, '#ffdca0', 34, 0.9, 'filter="url(#b4)"')
        p.line(inner, '#fff4d4', 10, 0.9, 'filter="url(#b2)"')


def table():
    """with a quilt that keeps the feet warm, in the hut"""
    p, x, y = Pic(seed=65), DOOR[0], HUT[1]
    p.path(oval(x, y - 8, 170, 22), '#8a4438', 'opacity=".5" filter="url(#b4)"')
    quilt = f'M{x-150} {y-90}H{x+150}Q{x+160} {y-40} {x+186} {y-8}Q{x+90} {y+8} {x} {y-4}T{x-186} {y-8}Q{x-160} {y-40} {x-150} {y-90}Z'
    p.path(quilt, p.lin((0, '#5c3450'), (0.4, '#b0485a'), (1, '#7c3450')))
    with p.group(clip=quilt):
        for row in range(3):
            for k in range(-6, 7):
                u, v = x + (k + row % 2 * 0.5) * (27 + row * 3), y - 74 + row * 30
                p.line(oval(u, v, 8, 7), '#f6d9b0', 3, 0.7)
        for k in (-110, -40, 50, 120):
            p.line(f'M{x+k*.8:.0f} {y-90}L{x+k*1.1:.0f} {y+6}', '#3c1c38', 16, 0.4, 'filter="url(#b4)"')
    p.texture(quilt, 'cloth', 0.35)
    top = poly(((x - 128, y - 128), (x + 128, y - 128), (x + 156, y - 96), (x - 156, y - 96)))
    p.path(top, p.lin((0, '#a8603c'), (1, '#d98a54')))
    p.texture(top, 'grainH', 0.5)
    wood(p, box(x - 156, y - 98, 312, 16, 4), '#b46a40')
    return p


def snow_lamp(p, x, y, s):
    """a small heap with a candle in it"""
    p.path(oval(x, y, 210 * s, 64 * s), p.rad((0, '#ffcf80/.7'), (0.5, '#ffb060/.25'), (1, '#ffb060/0')))
    d = f'M{x-74*s:.0f} {y}C{x-70*s:.0f} {y-96*s:.0f} {x-40*s:.0f} {y-128*s:.0f} {x} {y-128*s:.0f}S{x+70*s:.0f} {y-96*s:.0f} {x+74*s:.0f} {y}Q{x} {y+20*s:.0f} {x-74*s:.0f} {y}Z'
    p.shadow(d, 4, 0.4, 8, 5, '#2c3c78')
    p.path(d, p.rad((0, '#ffffff'), (0.5, '#d3dcf6'), (1, '#8498d0'), at=(0.3, 0.2, 0.9)))
    hole = f'M{x-32*s:.0f} {y-4*s:.0f}V{y-40*s:.0f}C{x-32*s:.0f} {y-86*s:.0f} {x+32*s:.0f} {y-86*s:.0f} {x+32*s:.0f} {y-40*s:.0f}V{y-4*s:.0f}Z'
    p.path(hole, p.rad((0, '#fffbe0'), (0.5, '#ffcf70'), (1, '#e8864c'), at=(0.5, 0.6, 0.6)))
    p.line(hole, '#ffe6b8', 7 * s, 0.8, 'filter="url(#b2)"')
    p.path(box(x - 7 * s, y - 34 * s, 14 * s, 30 * s, 3), '#fff6e4')
    p.path(f'M{x} {y-66*s:.0f}Q{x+12*s:.0f} {y-44*s:.0f} {x} {y-34*s:.0f}Q{x-12*s:.0f} {y-44*s:.0f} {x} {y-66*s:.0f}Z', '#ffffff')


def fort(p, points, rows=3, h=62):
    """a wall of snow blocks, built in a hurry; points: its foot, from left to right"""
    foot = smooth(points)
    p.line(foot, '#3c4c90', 40, 0.5, 'filter="url(#b10)"')
    for row in range(rows):
        x = points[0][0] + (row % 2) * 40 + row * 12
        while x < points[-1][0] - 60 - row * 16:
            w = p.r.uniform(96, 132)
            if row == rows - 1 and p.r.random() < 0.35:
                x += w
                continue
            y = next((a[1] + (b[1] - a[1]) * (x - a[0]) / (b[0] - a[0]) for a, b in zip(points, points[1:]) if a[0] <= x <= b[0]), points[-1][1]) - row * h * 0.92
            d = smooth([(x + 4, y - h + 4), (x + w / 2, y - h - 5), (x + w - 4, y - h + 3), (x + w, y - h / 2), (x + w - 4, y + 4), (x + w / 2, y + 7), (x + 4, y + 4), (x, y - h / 2)], True)
            p.shadow(d, 4, 0.4, 5, 7, '#2c3c78')
            tone = p.r.random() * 0.3
            p.path(d, p.lin((0, '#ffffff'), (0.3, mix(SNOW[3], SNOW[2], tone)), (1, mix(SNOW[2], SNOW[0], 0.3 + tone)), to=(0.35, 1)))
            p.texture(d, 'plaster', 0.12)
            x += w - 3


def snowballs(p, x, y, s, rows=3):
    """ready to be thrown; x: centre, y: foot"""
    p.path(oval(x + 10, y, rows * s * 1.5, s * 0.8), '#3c4c90', 'opacity=".45" filter="url(#b4)"')
    for row in range(rows):
        for k in range(rows - row):
            u, v = x + (k - (rows - row - 1) / 2) * s * 1.9, y - s * 0.8 - row * s * 1.5
            p.path(oval(u, v, s, s), p.rad((0, '#ffffff'), (0.5, '#dbe3f8'), (1, '#7f94cc'), at=(0.35, 0.28, 0.8)))


def firewood(p, x0, x1, y, rows):
    """logs under snow, sawn ends to the front"""
    r = 30
    p.shadow(oval((x0 + x1) / 2, y, (x1 - x0) / 2 + 20, 16), 10, 0.6, 0, 4, '#141a3c')
    for row in range(rows):
        n = int((x1 - x0) / (2 * r)) - row % 2
        for k in range(n):
            u, v = x0 + r + k * 2 * r + row % 2 * r, y - r - row * r * 1.72
            c = mix('#c9966a', p.r.choice(('#a8744c', '#e0b488')), p.r.random())
            p.path(oval(u, v, r, r), dk('#7a5444', 0.25))
            p.path(oval(u, v, r - 5, r - 5), p.rad((0, lt(c, 0.2)), (0.8, c), (1, dk(c, 0.4))))
            p.line(oval(u, v, r * 0.5, r * 0.5) + oval(u + 2, v, r * 0.22, r * 0.22), dk(c, 0.35), 2, 0.6)
    top = y - 2 * r - (rows - 1) * r * 1.72
    snow(p, [(x0 - 10 + k * (x1 - x0 + 20) / 6, top + 8 + p.r.uniform(-4, 4)) for k in range(7)], 54, 0.3)


def branch(p):
    """of a pine in the upper left corner, bent by the snow"""
    for points, w in (([(-40, 60), (180, 90), (420, 170), (640, 300)], 46), ([(120, 80), (260, 200), (330, 330)], 26), ([(-40, 330), (90, 380), (210, 480)], 30)):
        limb(p, points, w, 10, '#57444c')
        for (x0, y0), (x1, y1) in zip(points, points[1:]):
            for k in range(5):
                x, y = x0 + (x1 - x0) * k / 5, y0 + (y1 - y0) * k / 5
                for _ in range(26):  # needles in tufts
                    a = p.r.gauss(math.pi / 2, 0.9)
                    n = p.r.uniform(46, 84)
                    p.line(f'M{x:.0f} {y+6:.0f}l{math.cos(a)*n:.0f} {math.sin(a)*n:.0f}', ramp(('#14304a', '#24506a', '#5d8a94'), p.r.random()), 4.4)
        for (x0, y0), (x1, y1) in zip(points, points[1:]):
            snow(p, [(x0 + (x1 - x0) * k / 4 - 8, y0 + (y1 - y0) * k / 4 + 8) for k in range(5)], w * 0.6 + 24, 0.6)


def sunk(p, items):
    """what stands in the snow already has some in front of its feet"""
    for line in items.strip().splitlines():
        _, x, y, h, _, place = line.split()
        if place == 'on' and int(y) > 1420:
            drift(p, int(x) + p.r.uniform(-8, 8), int(y) + 12, int(h) * 1.25, int(h) * 0.2 + 8, 0.06)


def back():
    p = Pic(seed=61)
    sky(p)
    ground(p)
    for x, y, s in ((60, 990, 0.42), (180, 1000, 0.5), (700, 985, 0.36), (780, 992, 0.44)):
        snowy_fir(p, x, y, s)
    for x, y, s in ((330, 1000, 0.9), (530, 1020, 1.1), (930, 1000, 0.8), (1110, 1030, 1.0)):
        far_house(p, x, y, s)
    pond(p)
    trodden(p)
    house(p)
    hut(p, 'back')
    return p


def mid():
    p = Pic(seed=62)
    for x, y, s in ((1310, 1012, 0.46), (1410, 1024, 0.54)):
        snowy_fir(p, x, y, s)
    eaves(p)
    hut(p, 'front')
    firewood(p, 2440, 2740, 1420, 4)
    snowy_fir(p, 1430, 1424, 0.56)
    crate(p, *CRATE, '#a07a62')
    return p


def near():
    p = Pic(seed=64)
    sunk(p, MID_ITEMS)
    fort(p, [(150, 1850), (420, 1820), (700, 1830), (1010, 1880)])
    snowballs(p, 1090, 1910, 26)
    snowballs(p, 500, 1976, 92, 1)
    for x, y, s in ((1590, 1540, 0.8), (1370, 1690, 1.0), (1260, 1880, 1.25), (2330, 1500, 0.8), (2250, 1690, 1.0), (2140, 1900, 1.25)):
        snow_lamp(p, x, y, s)
    x, y, w, h = CRATE
    crate(p, x, y, w, h, '#a07a62', 'front')
    snow(p, [(x - 8 + k * (w + 16) / 5, y + 12) for k in range(6)], 40, 0.4)
    drift(p, x + w / 2, y + h + 24, w * 1.4, 70)
    return p


LAMPS = (1370, 1690, 560, 400, '#d88a48'), (1260, 1880, 560, 400, '#d88a48'), (660, 1400, 900, 600, '#8a5a3a')


def builders():
    """it was their hut"""
    p = Pic((1250, 1360, 1860, 2020), 65)
    for x, y in ((1470, 1900), (1630, 1940)):
        p.path(oval(x + 30, y + 4, 120, 14), '#2c3c78', 'opacity=".6" filter="url(#b4)"')
    hat = woolly_hat('#f0e2c8', '#d8483a', '#d8483a'), woolly_hat('#3f8f6c', '#f6c04a', '#fff4e0')
    child(p, 1630, 1936, 0.29, BROTHER | dict(coat='#d8963c', trousers='#4a5f86', scarf='#4f9a7c', hat=hat[1]), CROSSED, FAR_CROSSED, mood='sulk', nod=4, flip=True, gaze=(0.3, 0))
    child(p, 1470, 1896, 0.28, SISTER | dict(coat='#6a5ab4', trousers='#8a3f5c', gloves='#d8483a', scarf='#f6d488', stripe='#d8483a', hair='#2a2230', hat=hat[0]), arm((330, -1080), (590, -1210), 'point'), FAR_ON_HIP, mood='oh', nod=4, flip=True, gaze=(0.3, 0))
    for x, w in ((1430, 120), (1510, 130), (1590, 120), (1670, 140)):
        drift(p, x, 1950 if x > 1550 else 1910, w, 20)
    return p


def front():
    p = Pic(seed=63)
    sunk(p, NEAR_ITEMS)
    for x, y, w, h in ((60, 2070, 760, 170), (2620, 2080, 700, 190)):
        drift(p, x, y, w, h)
    branch(p)
    return p


def light():
    p = Pic(seed=1)
    p.path(box(0, 0, W, H), p.lin((0, '#b9c4f0/.04'), (0.45, '#ffd0b0/.12'), (1, '#b9c4f0/.04')))
    for x, y, r, o in ((660, 1400, 560, 0.26), (2270, 1200, 620, 0.26)):
        p.path(oval(x, y, r, r * 0.8), p.rad((0, f'#ffc878/{o}'), (1, '#ffc878/0')))
    return p


FAR_ITEMS = """
mammoth 150 1130 210 0 on
ox 110 1470 190 0 on
hairy-creature 1234 1022 170 0 on
polar-bear 664 1486 250 0 on
penguin 1316 1268 120 0 on
curling-stone 1236 1300 62 0 on
fish 1120 1300 84 0 flat
womans-boot 1836 1336 106 0 on
mans-shoe 1958 1336 64 0 on
ice-skate 1900 1340 92 0 on
garlic 1664 1236 88 0 nail
ear-of-corn 1740 1250 112 0 nail
onion 1808 1228 82 0 nail
hot-pepper 2010 1240 100 0 nail
"""
TABLE_ITEMS = """
pot-of-food 560 1450 100 0 on
hot-beverage 770 1452 76 0 on
"""
MID_ITEMS = """
goat 1730 1010 150 0 on
rooster 2330 1000 120 0 on
womans-hat 600 924 110 -24 on
skis 1020 1596 190 34 ridge
shovel 1556 1440 230 14 on
postbox 1640 1470 180 0 on
snowman 300 1800 300 0 on
pig 540 1750 190 0 on
koala 850 1726 170 0 on
sled 1088 1642 120 0 on
moose 2496 1702 256 0 on
leafy-green 2420 1706 130 0 on
root-vegetable 2548 1674 120 14 on
cucumber 2650 1700 130 -10 on
bicycle 2590 1460 210 0 on
axe 2416 1450 130 0 on
"""
NEAR_ITEMS = """
helicopter 1130 470 130 0 air
chipmunk 500 222 130 0 on
hatching-chick 700 1698 84 0 on
bucket 500 1826 120 -12 on
carrot 610 1920 80 0 flat
gloves 350 1960 92 0 flat
badminton 880 1980 130 0 flat
wrapped-gift 1820 1760 140 0 on
cookie 1976 1752 66 0 flat
cookie 2000 1834 68 0 flat
cookie 1890 1800 66 0 flat
"""
FOR_COINS = """
20 1760  1000 1760  1120 1430  1420 1430  1420 1510  2120 1460  2700 1480  2700 2030  20 2030
"""
LAYERS = [(back, FAR_ITEMS, FOR_COINS), (table, TABLE_ITEMS), (mid, MID_ITEMS), (near, NEAR_ITEMS), (lamplight(LAMPS, (0.62, 0.66, 0.98))(builders), ''), (front, '')]


def bake(folder):
    bake_scene(folder, 'snow_village', LAYERS, light, night=True)
