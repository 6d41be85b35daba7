"""A carpet weaver's loft, late in the morning: a kitten and the young goat have unrolled all the wool. Pictures from back to front."""
from baking.paint import *
from baking.relief import relief
from baking.stage import Piece, bake_scene

from desert_city import dome
from desert_kit import *
from desert_life import bar, goat, person, soft
from eyelids import blinking
from figures.brush import ribbon
from furniture import basket

WALL, CEDAR, PLASTER = '#5f9490', '#a4683e', '#f0dcb8'
FLOOR, EYE = 1290, (1366, 560)
WOOL = dict(madder='#c8323e', indigo='#2f56b4', saffron='#f2ac26', moss='#5c9a3e', rose='#e8709a', sea='#1f9a98', plum='#8a4a9c', cream='#f4e6c8')
LOOM = dict(left=1000, right=2110, beam=214, woven=930, foot=1560)


def star(x, y, r, inner=0.62, n=8, turn=0.0):
    points = []
    for k in range(2 * n):
        a, q = math.pi * k / n + turn, r if k % 2 == 0 else r * inner
        points.append((x + math.cos(a) * q, y + math.sin(a) * q))
    return points


def across(x, y):
    """a point of the floor, given by where its line meets the lower edge of the picture"""
    return EYE[0] + (x - EYE[0]) * (y - EYE[1]) / (H - EYE[1]), y


def plaster(p):
    r = p.r
    d = box(0, 0, W, FLOOR)
    p.path(d, p.lin((0, dk(WALL, 0.25)), (0.35, WALL), (1, lt(WALL, 0.12))))
    p.texture(d, 'plaster', 0.34)
    p.path(d, p.rad((0, '#fff0c0/.5'), (0.5, '#fff0c0/.12'), (1, '#1c2038/.3'), at=(0.22, 0.5, 0.8)))
    top = 1040  # tiles
    p.path(box(0, top, W, FLOOR - top), '#f2e4c6')
    for row in range(3):
        for k in range(34):
            x, y = k * 84 + row % 2 * 42, top + 52 + row * 78
            c = ('#1f6f8c', '#c8623a', '#2f8f7c', '#e0a53c')[(k + row * 2) % 4]
            p.path(poly(star(x, y, 40, 0.7)), c)
            p.path(poly(star(x, y, 20, 0.7)), '#fff6dc')
    p.path(box(0, top, W, FLOOR - top), p.lin((0, '#2a2440/.05'), (1, '#2a2440/.4')))
    for y, h, c in ((top - 22, 24, '#1f6f8c'), (FLOOR - 20, 22, '#8a4a34')):
        p.path(box(0, y, W, h), p.lin((0, lt(c, 0.4)), (1, dk(c, 0.3))))


def floor(p):
    r = p.r
    p.path(box(0, FLOOR, W, H - FLOOR), '#8a5038')
    y, row = H + 60.0, 0
    while y > FLOOR:
        step = (y - EYE[1]) * 0.084
        for k in range(-12, 13):
            a, b = 1366 + (k + row % 2 * 0.5) * 250, 1366 + (k + 1 + row % 2 * 0.5) * 250
            t = mix('#c8805a', r.choice(('#b06a4a', '#dc9a70', '#a8644c')), r.random() * 0.8)
            q = across(a + 5, y - step), across(b - 5, y - step), across(b - 5, y - 4), across(a + 5, y - 4)
            p.path(poly(q), p.lin((0, dk(t, 0.04)), (1, lt(t, 0.14))))
        y, row = y - step, row + 1
    d = box(0, FLOOR, W, H - FLOOR)
    p.texture(d, 'rough', 0.26)
    p.path(d, p.lin((0, '#2a1630/.5'), (0.2, '#2a1630/.12'), (1, '#2a1630/.2')))


def sun_stars(p):
    """the lattice's pattern on the floor"""
    with p.group(blur=2):
        for j in range(7):
            for i in range(9):
                u, v = 520 + i * 170 + j * 60, 1350 + j * 66 + j * j * 4
                if v < H and (i + j) % 9:
                    flat = [across(x, v + (y - v) * 0.34 * (v - EYE[1]) / 1100) for x, y in star(u, v, 66, 0.64)]
                    p.path(poly(flat), '#fff2bc', 'opacity=".78"')


WINDOW = dict(x=440, foot=930, w=620, h=740)


def window(p):
    """sun and the city's domes behind a lattice of stars"""
    x, foot, w, h = WINDOW.values()
    hole = pointed(x, foot, w, h)
    p.shadow(pointed(x, foot + 10, w + 90, h + 70), 24, 0.5, 10, 10)
    p.path(pointed(x, foot + 6, w + 96, h + 76), p.lin((0, '#fbecc8'), (1, '#c99a70')))
    p.texture(pointed(x, foot + 6, w + 96, h + 76), 'plaster', 0.2)
    p.path(hole, p.lin((0, '#a4dcec'), (0.5, '#fff3cc'), (1, '#ffe2a0')))
    with p.group(clip=hole):
        for u, v, s, c in ((250, 900, 90, '#3f9aa8'), (520, 930, 120, '#3f9aa8'), (680, 880, 60, '#e0b070')):
            p.path(box(u - s * 1.2, v, s * 2.4, 200), '#f0d09a')
            dome(p, u, v + 8, s, c, 0.25)
        holes, step = '', 92
        for row in range(9):
            for k in range(9):
                u, v = x - w / 2 + k * step + row % 2 * step / 2 - 40, foot - h + row * step * 0.94
                holes += poly(star(u, v, 45, 0.66))
                holes += oval(u + step / 2, v, 9, 9)
        wooden = box(x - w / 2 - 10, foot - h - 10, w + 20, h + 20)
        with relief(p, 26, 0.5, 0.7):
            p.path(wooden + holes, '#8a5230', 'fill-rule="evenodd"')
        p.line(f'M{x} {foot-h}V{foot}', '#6a3a22', 26)
        p.line(f'M{x-w/2} {foot-h*.42:.0f}H{x+w/2}', '#6a3a22', 22)
        p.line(hole, '#5a301c', 36)
    for u, v, q in ((150, 800, 130), (440, 300, 160), (700, 700, 120)):
        p.path(oval(u, v, q, q), p.rad((0, '#fff6d0/.5'), (1, '#fff6d0/0')))


SEAT = 70, 1010, 790  # left, upper edge, width


def niches():
    return [SEAT[0] + SEAT[2] * (k + 0.5) / 3 for k in range(3)]


def seat_front():
    """the wall with its openings, and cushions"""
    p = Pic((0, 860, 940, 1340), 231)
    x, y, w = SEAT
    holes = ''.join(pointed(u, FLOOR + 40, 172, 178) for u in niches())
    d = box(x, y + 70, w, FLOOR - y - 40)
    with relief(p, 24):
        p.path(d + holes, p.lin((0, '#f6e6c4'), (1, '#cba282')), 'fill-rule="evenodd"')
    for u, v, a, h, c in ((170, 1034, 170, 130, 'indigo'), (330, 1040, 150, 104, 'saffron'), (640, 1036, 160, 124, 'moss'), (790, 1040, 140, 104, 'rose')):
        cushion(p, u, v, a, h, WOOL[c])
    return p


def seat(p):
    """a low wall to sit on, with a mattress"""
    x, y, w = SEAT
    p.path(box(x, y + 50, w, FLOOR - y - 20, 8), p.lin((0, '#f4e2be'), (1, '#c49a78')))
    p.texture(box(x, y + 50, w, FLOOR - y - 20), 'plaster', 0.25)
    for u in niches():
        p.path(pointed(u, FLOOR + 30, 200, 190), p.lin((0, '#3a2430'), (1, '#7a4a44')))
    d = box(x - 10, y, w + 20, 74, 30)
    p.shadow(d, 10, 0.4, 0, 12)
    with relief(p, 70):
        p.path(d, '#b8404c')
        for k in range(12):
            p.path(box(x + 14 + k * 66, y, 22, 74), '#f0c068' if k % 2 else '#2f7f8c')
    p.texture(d, 'cloth', 0.3)


def ceiling(p):
    wood(p, box(0, 0, W, 62), dk(CEDAR, 0.3))
    for k in range(8):
        x = 60 + k * 372
        d = box(x, -10, 92, 116, 8)
        p.shadow(d, 10, 0.5, 10, 18)
        wood(p, d, CEDAR, 'V')
        p.path(poly(star(x + 46, 52, 28, 0.66)), '#f2c860', 'opacity=".9"')
        p.path(poly(star(x + 46, 52, 13, 0.66)), '#1f6f8c')
    wood(p, box(0, 104, W, 18), lt(CEDAR, 0.1))


DOOR = 2440, 1290, 330, 700


def doorway(p):
    """to the stairs and the roofs"""
    x, y, w, h = DOOR
    p.path(pointed(x, y, w + 100, h + 70), p.lin((0, '#fbecc8'), (1, '#c99a70')))
    d = pointed(x, y, w, h)
    p.path(d, p.lin((0, '#8ccfe2'), (0.4, '#fff0c8'), (0.6, '#f2cf9c'), (1, '#c8926a')))
    with p.group(clip=d):
        for k in range(6):
            p.path(box(x - w, y - 60 * (k + 1), 2 * w, 60), p.lin((0, '#f8deb0'), (0.25, '#e0b482'), (1, '#b8845e')))
        p.line(d, '#5a3428', 40, 0.5, 'filter="url(#b10)"')


def room():
    p = Pic(seed=221)
    plaster(p)
    ceiling(p)
    doorway(p)
    floor(p)
    window(p)
    seat(p)
    sun_stars(p)
    return p


# ================================================================ the loom
KID = ('..........#.#', '..........###.', '#.........####', '##########.###', '.###########..', '.##########...', '.#.#.....#.#..', '.#.#.....#.#..')


def carpet(p):
    left, right, _, top, foot = LOOM.values()
    a, b = left + 40, right - 40
    edge = [(a + (b - a) * k / 16, top + (0, 4, -6, 10, -4, 2, 26, 30, 24, 28, 2, -6, 4, -2, 6, 0, 4)[k]) for k in range(17)]
    d = poly(edge + [(b, foot), (a, foot)])
    red, blue, gold, cream = '#a8283a', '#20407c', '#e8b04a', '#f4e4c0'
    p.shadow(d, 24, 0.5, 20, 10)
    p.path(d, red)
    with p.group(clip=d):
        for side, tone, w in ((0, blue, 132), (12, gold, 10), (112, gold, 10)):
            p.path(box(a + side, top - 40, w, 800) + box(b - side - w, top - 40, w, 800), tone)
            p.path(box(a + side, foot - side - w, b - a - 2 * side, w), tone)
        for k in range(12):
            for x in (a + 66, b - 66):
                p.path(poly(star(x, foot - 70 - k * 78, 30, 0.6)), (cream, '#d86a4a')[k % 2])
        for k in range(1, 11):
            p.path(poly(star(a + 66 + k * (b - a - 132) / 11, foot - 66, 30, 0.6)), (cream, '#d86a4a')[k % 2])
        for row in range(4):
            for k in range(6):
                x, y = a + 210 + k * 122, foot - 216 - row * 126
                if (row, k) == (1, 4):  # what is that?
                    for j, line in enumerate(KID):
                        for i, knot in enumerate(line):
                            if knot == '#':
                                p.path(box(x - 49 + i * 7, y - 30 + j * 8, 7.5, 8.5), cream)
                    continue
                p.path(poly(((x - 56, y), (x, y - 58), (x + 56, y), (x, y + 58))), (blue, '#1f7a78')[(row + k) % 2])
                p.path(poly(star(x, y, 34, 0.62)), gold)
                p.path(poly(star(x, y, 16, 0.62)), red)
        for k in range(100):  # rows of knots
            y = top - 30 + k * 7
            p.line(f'M{a} {y}H{b}', '#2a0c1c', 2.4, 0.26)
        p.path(d, p.lin((0, '#fff0d0/.18'), (0.5, '#fff0d0/0'), (1, '#1c0c20/.4')))
    p.texture(d, 'cloth', 0.4)
    for k in range(26):  # ends that nobody has cut yet
        x = a + (b - a) * (k + 0.5) / 26
        c = p.r.choice(list(WOOL.values()))
        p.line(f'M{x:.0f} {top+18}q{p.r.uniform(-14, 14):.0f} 20 {p.r.uniform(-18, 18):.0f} {p.r.uniform(24, 58):.0f}', c, 6)


def warp(p):
    left, right, beam, woven, _ = LOOM.values()
    n = 66
    for k in range(n):
        x = left + 46 + (right - left - 92) * k / (n - 1)
        p.line(f'M{x:.1f} {beam}V{woven+12}', '#8a7058', 6)
        p.line(f'M{x-1:.1f} {beam}V{woven+12}', '#fbf0d4', 3.6)


def log(p, x0, x1, y, r, c, cap=True):
    d = box(x0, y - r, x1 - x0, 2 * r, r * 0.4)
    p.shadow(d, 10, 0.5, 6, 22)
    p.path(d, p.lin((0, lt(c, 0.1)), (0.25, lt(c, 0.45)), (0.6, c), (1, dk(c, 0.6))))
    p.texture(d, 'grainH', 0.5)


def frame():
    """the posts, the threads, and what is woven of the carpet"""
    p = Pic(seed=223)
    left, right, beam, woven, foot = LOOM.values()
    warp(p)
    carpet(p)
    for y, r in ((560, 15), (742, 12)):  # rods that part the threads
        log(p, left - 40, right + 40, y, r, '#c99462')
    for x in (left - 30, right - 46):
        d = poly(((x, 150), (x + 76, 150), (x + 84, 1660), (x - 8, 1660)))
        p.shadow(d, 10, 0.5, 18, 8)
        wood(p, d, CEDAR, 'V')
        with relief(p, 50):
            p.path(oval(x + 38, 140, 50, 46), CEDAR)
        for k in range(5):
            p.path(poly(star(x + 38, 330 + k * 270, 22, 0.6)), '#f0c880', 'opacity=".75"')
        wood(p, box(x - 40, 1630, 160, 50, 10), dk(CEDAR, 0.15))
    log(p, left - 70, right + 70, beam, 48, '#b87a4a')
    for k in range(44):
        x = left + 60 + k * (right - left - 120) / 43
        p.line(f'M{x:.0f} {beam-44}Q{x+8:.0f} {beam} {x:.0f} {beam+46}', '#f6ead0', 11, 0.9)
    log(p, left - 60, right + 60, foot, 52, '#a8283a')
    for k in range(15):
        p.path(poly(star(left + 40 + k * 74, foot, 22, 0.6)), ('#e8b04a', '#f4e4c0')[k % 2])
    return p


def hank(p, x, y, w, h, c):
    """wool that hangs from a hook; x: middle, y: hook"""
    d = smooth([(x - w * 0.2, y), (x + w * 0.2, y), (x + w * 0.42, y + h * 0.4), (x + w * 0.46, y + h * 0.8), (x + w * 0.2, y + h), (x - w * 0.2, y + h), (x - w * 0.46, y + h * 0.8), (x - w * 0.42, y + h * 0.4)], True)
    p.shadow(d, 10, 0.4, 12, 14)
    with relief(p, w * 0.8):
        p.path(d, c)
    with p.group(clip=d):
        for k in range(9):
            t = (k - 4) / 4.4
            p.line(f'M{x+t*w*.18:.0f} {y}Q{x+t*w*.56:.0f} {y+h*.5:.0f} {x+t*w*.34:.0f} {y+h}', (dk(c, 0.4), lt(c, 0.45), c)[k % 3], w * 0.05, 0.7)
    p.path(box(x - w * 0.26, y + h * 0.12, w * 0.52, h * 0.07, 6), lt(c, 0.6))


def hanks():
    """they hang from the beams"""
    p = Pic(seed=224)
    pole(p, (-20, 150), (930, 150), 17)
    pole(p, (2200, 150), (W + 20, 150), 17)
    names = list(WOOL)
    for k, x in enumerate((40, 850, 2258, 2350, 2440, 2534, 2622, 2706)):
        hank(p, x, 150, 92, (250, 300, 330, 260, 350, 290, 340, 270)[k], WOOL[names[(k * 3 + 1) % 8]])
    return p


def ball(p, x, y, r, c):
    """of wool; y: foot"""
    y -= r
    p.path(oval(x + r * 0.3, y + r * 0.94, r, r * 0.24), '#2a1428', 'opacity=".5" filter="url(#b4)"')
    with relief(p, r * 2):
        p.path(oval(x, y, r, r), c)
    with p.group(clip=oval(x, y, r, r)):
        for k in range(5):
            for turn, tone in ((0.5, lt(c, 0.45)), (2.2, dk(c, 0.35))):
                o = (k - 2) * r * 0.34
                a, b = math.cos(turn), math.sin(turn)
                p.line(f'M{x-a*r*1.1-b*o:.0f} {y-b*r*1.1+a*o:.0f}Q{x-b*o*1.5:.0f} {y+a*o*1.5:.0f} {x+a*r*1.1-b*o:.0f} {y+b*r*1.1+a*o:.0f}', tone, r * 0.075, 0.6)


def thread(p, points, c, w=8):
    d = smooth(points)
    with p.group(move=(4, 8)):
        p.line(d, '#2a1428', w, 0.35, 'filter="url(#b2)"')
    p.line(d, dk(c, 0.2), w)
    p.line(d, lt(c, 0.35), w * 0.4)


def spinning_wheel(p, x, y, r):
    """x, y: its hub"""
    for a, b in (((x - 60, y + r * 1.5), (x, y)), ((x + 90, y + r * 1.5), (x, y)), ((x + r * 1.9, y + r * 1.5), (x + r * 1.7, y + r * 0.7))):
        pole(p, a, b, 26, CEDAR)
    wood(p, poly(((x - r * 0.5, y + r * 0.86), (x + r * 2.1, y + r * 0.6), (x + r * 2.1, y + r * 0.78), (x - r * 0.5, y + r * 1.06))), lt(CEDAR, 0.1))
    pole(p, (x + r * 1.7, y + r * 0.66), (x + r * 1.7, y - r * 0.2), 18, CEDAR)
    wheel(p, x, y, r, '#b4784a', 12)
    c = WOOL['rose']
    with relief(p, 50):
        p.path(smooth([(x + r * 1.58, y - r * 0.16), (x + r * 1.82, y - r * 0.16), (x + r * 1.9, y + r * 0.1), (x + r * 1.7, y + r * 0.24), (x + r * 1.5, y + r * 0.1)], True), c)
    thread(p, [(x + r * 1.7, y - r * 0.12), (x + r * 0.6, y - r * 0.9), (x, y - r * 0.98)], c, 5)


KITTEN = 1700, 2000, 0.9
GINGER = '#f0a04a'


def kitten_tail():
    x, y, s = KITTEN
    p = Piece('tail-0', (1450, 1820, 1700, 2010))
    with p.group(tf=f'translate({x},{y}) scale({s})'), relief(p, 40):
        p.path(ribbon([(-70, -30, 50), (-170, -24, 46), (-220, -70, 42), (-200, -130, 32), (-170, -146, 14)]), GINGER)
    return p


def kitten(p, x, y, s, c=GINGER):
    """sits with a paw on a ball of wool; x, y: where it sits"""
    dark, white = dk(c, 0.35), '#fff4e0'
    with p.group(tf=f'translate({x},{y}) scale({s})'):
        p.path(oval(20, 0, 190, 20), '#2a1428', 'opacity=".5" filter="url(#b10)"')
        with relief(p, 180):
            p.path(smooth([(-120, -20), (-112, -100), (-70, -190), (0, -230), (70, -190), (112, -100), (120, -20), (0, 4)], True), c)
        soft(p, oval(0, -120, 46, 66), white, 0.95, 4)
        for u in (-92, 92):
            with relief(p, 50):
                p.path(oval(u, -20, 54, 26), c)
        ball(p, 150, 6, 74, WOOL['sea'])
        with relief(p, 50):
            bar(p, [(-36, -130, 64), (-38, -60, 50), (-40, -20, 56)], c)
        with relief(p, 50):
            bar(p, [(46, -140, 64), (96, -150, 50), (142, -138, 56)], c)
        for k in range(3):
            p.line(f'M{-54+k*14} -14v12M{134+k*13} -124v12', dark, 3.5, 0.7)
        for side in (-1, 1):
            with relief(p, 36):
                p.path(poly(((side * 96, -290), (side * 104, -410), (side * 14, -346))), c)
            p.path(poly(((side * 82, -310), (side * 92, -382), (side * 34, -344))), '#f0a0a0')
        with relief(p, 170):
            p.path(oval(0, -268, 122, 100), c)
        for k in (-1, 0, 1):
            p.line(f'M{k*30} -366Q{k*24} -340 {k*18} -322', dark, 15, 0.8)
        for side in (-1, 1):
            p.line(f'M{side*118} -264Q{side*96} -262 {side*84} -250M{side*112} -236Q{side*94} -238 {side*84} -230', dark, 11, 0.7)
        soft(p, oval(0, -230, 62, 42), white, 0.95, 4)
        for side in (-1, 1):
            p.path(oval(side * 50, -276, 27, 30), '#fff8e4')
            p.path(oval(side * 48 + 3, -276, 22, 26), '#2f8a4a')
            p.path(oval(side * 48 + 6, -276, 12, 22), '#1c1418')
            p.path(oval(side * 48, -286, 7, 7), '#ffffff')
            for j in (-8, 4, 16):
                p.line(f'M{side*38} {-232+j*.4:.0f}l{side*98} {j-12}', '#fff4e0', 3.5, 0.9)
        p.path(oval(0, -244, 12, 8), '#e0708a')
        p.line('M0 -238Q-2 -220 -24 -224M0 -238Q2 -220 24 -224', '#6a3a2a', 5)


def peeping():
    """somebody behind the threads"""
    p = Pic((1560, 560, 1960, 1300), 226)
    person(p, 1750, 1290, 640, skin='#a8704a', robe='#e0a83c', scarf='#c8404a', mood='laugh', near=(300, -1300), far=(-260, -1330))
    return p


def weaver():
    p = Pic((2130, 780, 2560, 1480), 227)
    p.path(oval(2350, 1440, 130, 20), '#2a1428', 'opacity=".5" filter="url(#b10)"')
    person(p, 2330, 1444, 700, skin='#c08860', robe='#4a5aa8', scarf='#f0e2c4', sash='#c8503a', veil=True, mood='sad', flip=True, near=(190, -1300), far=(-260, -780), over=True)
    return p


def culprit():
    """all tangled up"""
    p = Pic((560, 1330, 1160, 1880), 228)
    p.path(oval(840, 1836, 190, 24), '#2a1428', 'opacity=".5" filter="url(#b10)"')
    goat(p, 810, 1834, 1.02)
    for points, c in (([(650, 1600), (720, 1640), (860, 1560), (960, 1640)], 'madder'), ([(664, 1560), (760, 1540), (880, 1660), (950, 1600)], 'indigo'), ([(880, 1520), (960, 1500), (1000, 1470)], 'saffron'), ([(930, 1380), (980, 1330), (1040, 1370), (990, 1420)], 'rose')):
        thread(p, points, WOOL[c], 9)
    return p


def playful():
    p = Pic((900, 1560, 2000, H), 229)
    kitten(p, *KITTEN)
    ball(p, 1012, 2044, 46, WOOL['sea'])
    return p


KITTEN_BLINKS = blinking('kitten', (1622, 1714, 1778, 1788), ((-50, -276, 28, 31), (50, -276, 28, 31)), GINGER, 'translate(1700,2000) scale(.9)')


def light():
    p = Pic(seed=1)
    for x, w, o in ((190, 90, 0.2), (330, 120, 0.26), (500, 110, 0.22), (650, 80, 0.18)):
        p.path(poly(((x, 260), (x + w, 260), (x + w + 900, 1900), (x + 620, 1900))), p.lin((0, f'#fff3c4/{o}'), (1, '#fff3c4/0')))
    p.path(oval(440, 560, 800, 700), p.rad((0, '#fff0c0/.26'), (1, '#fff0c0/0')))
    return p


def hearth():
    """what stands around: a wheel, baskets, a bench"""
    p = Pic(seed=225)
    x0, x1 = LOOM['left'] - 20, LOOM['right'] + 20
    for x in (x0 + 110, x1 - 150):
        wood(p, box(x, 1700, 46, 110), dk(CEDAR, 0.2), 'V')
    d = box(x0, 1670, x1 - x0, 44, 8)
    p.shadow(d, 10, 0.5, 10, 40)
    wood(p, d, lt(CEDAR, 0.22))
    spinning_wheel(p, 270, 1560, 210)
    return p


def near():
    p = Pic(seed=230)
    for x, y, r, c in ((1200, 1960, 66, 'madder'), (1080, 1900, 50, 'saffron'), (2180, 1800, 60, 'plum'), (620, 1980, 74, 'indigo'), (1960, 2010, 58, 'rose')):
        ball(p, x, y, r, WOOL[c])
    for points, c in (
        ([(1200, 1940), (1300, 2010), (1460, 1900), (1340, 1800), (1100, 1850), (960, 1780)], 'madder'), ([(620, 1960), (760, 2010), (900, 1900), (820, 1800), (960, 1700)], 'indigo'),
        ([(1080, 1880), (1160, 1790), (1420, 1840), (1560, 1760), (1800, 1780), (2000, 1700)], 'saffron'), ([(2180, 1780), (2300, 1816), (2440, 1750), (2360, 1640), (2160, 1560)], 'plum'),
    ):  # fmt: skip
        thread(p, points, WOOL[c])
    return p


def roll(p, x, y, w, h, c, tone):
    """a carpet that stands in the corner; x: middle, y: foot"""
    d = f'M{x-w/2} {y-h}V{y}Q{x} {y+w*.3:.0f} {x+w/2} {y}V{y-h}Z'
    p.shadow(d, 10, 0.5, 14, 6)
    p.path(d, p.lin((0, dk(c, 0.2)), (0.3, lt(c, 0.25)), (0.6, c), (1, dk(c, 0.6)), to=(1, 0)))
    with p.group(clip=d):
        for k in range(int(h / 90) + 1):
            v = y - h + 60 + k * 90
            for u in (-0.26, 0.2):
                p.path(poly(star(x + u * w, v + (45 if u > 0 else 0), 24, 0.6)), tone)
        p.line(f'M{x-w/2} {y-h+26}Q{x} {y-h+26+w*.3:.0f} {x+w/2} {y-h+26}', tone, 12)
    p.texture(d, 'cloth', 0.35)
    p.path(oval(x, y - h, w / 2, w * 0.16), lt(c, 0.2))
    for q in (0.38, 0.26, 0.13):
        p.line(oval(x, y - h, w * q, w * q * 0.32), (tone, dk(c, 0.5), tone)[int(q * 10) % 3], 5)


def rolls():
    p = Pic((2540, 640, W, 1520), 232)
    roll(p, 2700, 1470, 110, 700, '#20407c', '#e8b04a')
    roll(p, 2610, 1500, 100, 560, '#a8283a', '#f4e4c0')
    return p


def table(p, x, y, w):
    """a tray of brass on folding legs; x: middle, y: its edge"""
    p.path(oval(x + 30, y + 170, w * 0.5, 26), '#2a1428', 'opacity=".5" filter="url(#b10)"')
    for a, b in ((-0.34, 0.26), (0.34, -0.26), (-0.1, -0.4), (0.1, 0.4)):
        pole(p, (x + a * w, y + 10), (x + b * w, y + 170), 18, CEDAR)
    top = oval(x, y, w / 2, w * 0.15)
    p.path(oval(x, y + 14, w / 2, w * 0.15), '#8a5a20')
    p.path(top, p.lin((0, '#fff0b8'), (0.4, '#e6b04a'), (1, '#b87a2c'), to=(1, 0.3)))
    for q in (0.43, 0.3):
        p.line(oval(x, y, w * q, w * q * 0.3), '#9a6420', 5, 0.6)
    p.line(top, '#fff4cc', 7, 0.8)


BASKETS = (2110, 2010, 290, 150), (130, 2030, 260, 150)


def around():
    """what stands in front on the floor"""
    p = Pic(seed=233)
    table(p, 2420, 1640, 430)
    for spot in BASKETS:
        basket(p, *spot)
    return p


def puff(p, x, y, r, c):
    """wool that has not been spun"""
    with relief(p, r):
        for k in range(11):
            a = k * 0.571
            p.path(oval(x + math.cos(a) * r * 0.7, y - r * 0.5 + math.sin(a) * r * 0.36, r * 0.4, r * 0.34), c)
        p.path(oval(x, y - r * 0.5, r * 0.8, r * 0.5), c)
    for k in range(7):
        u, v = x + p.r.uniform(-0.7, 0.6) * r, y - p.r.uniform(0.2, 0.8) * r
        p.line(f'M{u:.0f} {v:.0f}q{r*.14:.0f} {-r*.14:.0f} {r*.24:.0f} {r*.02:.0f}', dk(c, 0.25), 5, 0.5)


def in_front():
    p = Pic(seed=234)
    for spot in BASKETS:
        basket(p, *spot, part='front')
    for x, y, r, c in ((2660, 2060, 170, 'cream'), (2480, 2080, 120, 'rose'), (2730, 1900, 110, 'plum')):
        puff(p, x, y, r, WOOL[c])
    return p


SEAT_ITEMS = """
pincushion 434 1032 116 0 on
felt-mouse 540 1034 90 0 on
biscuit-tin 142 1314 112 0 on
mitten 522 1312 136 -10 on
reading-glasses 752 1316 60 0 on
embroidery-hoop 1420 760 170 0 nail
bobble-hat 1964 724 150 0 nail
woolly-ram 2044 176 130 0 ridge
sock-puppet 1066 178 120 0 ridge
coat-hanger 752 300 120 0 nail
"""
LOOM_ITEMS = """
coat-button 1104 1330 78 0 wall
spindle 1560 740 180 0 wall
spider 1250 500 84 0 wall
"""
HANK_ITEMS = """
hair-bow 850 420 74 0 wall
feather-duster 2524 1200 220 -16 on
"""
BENCH_ITEMS = """
patchwork-cushion 512 1474 150 8 on
weaving-comb 1236 1812 176 6 on
"""
TOP_ITEMS = """
shuttle 1930 1676 66 0 on
thimble 2058 1676 100 0 on
thread 1330 1676 104 0 on
sewing-machine 2400 1884 180 0 on
"""
FLOOR_ITEMS = """
caterpillar 2540 1656 96 0 on
samovar 2400 1662 270 0 on
cookie 2286 1664 100 0 slant
saucer-of-milk 1330 1990 84 0 on
sheep-shears 2100 1930 180 -24 on
knitting-needles 130 1934 180 0 on
tape-measure 716 1976 120 0 on
darning-mushroom 2560 1940 150 -12 on
"""
NEAR_ITEMS = """
safety-pin 470 1920 80 0 flat
"""
FOR_COINS = """
30 1350  2700 1350  2700 2030  1540 2030  1540 1985  560 1985  560 1940  30 1940
"""
IN_FRONT = """
300 1950  540 1950  540 2030  300 2030
540 1995  1540 1995  1540 2040  540 2040
"""
LAYERS = [
    (room, SEAT_ITEMS, FOR_COINS), (seat_front, ''), (peeping, ''), (frame, LOOM_ITEMS), (hanks, HANK_ITEMS), (rolls, ''), (weaver, BENCH_ITEMS), (hearth, TOP_ITEMS), (culprit, ''),
    (around, FLOOR_ITEMS), (in_front, NEAR_ITEMS), (near, '', IN_FRONT), (kitten_tail, ''), (playful, ''), *KITTEN_BLINKS,
]  # fmt: skip


def bake(folder):
    bake_scene(folder, 'loom', LAYERS, light)
