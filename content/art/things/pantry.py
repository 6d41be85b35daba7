"""What a kitchen keeps: bread and sweets, fruit and roots, and those who steal from it."""
from contextlib import contextmanager

from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import limb, ribbon
from things import painted
from things.beasts import eye, fur, leg, nose, shade
from things.gadgets import worn
from things.treats import glowing, green_leaf

CRUMB, CRUST, BROWN, LEAF, CHINA = '#eeddb8', '#c98a44', '#7a4a2e', '#66834a', '#e9e2d4'
RED, TEAL, GOLD, BLUSH = '#b9564c', '#5d8f8e', '#d8a94e', '#dca898'


def meridian(k, x, top, foot, r, w):
    """a line over something round, from its upper pole to its lower one; k: -1 at its left edge, 1 at its right one"""
    return ribbon([(x + k * r * math.sin(math.pi * t) ** 0.7, top + (foot - top) * t, w * math.sin(math.pi * t) + 1) for t in (0.02, 0.15, 0.35, 0.55, 0.75, 0.9, 0.98)], 5)


def speckles(p, d, area, n, size, c, op=0.5):
    """crumbs, seeds or holes that are strewn over d; area: left, top, right, bottom"""
    with p.group(clip=d):
        for _ in range(n):
            x, y, s = p.r.uniform(area[0], area[2]), p.r.uniform(area[1], area[3]), p.r.uniform(0.4, 1) * size
            p.path(oval(x, y, s * p.r.uniform(0.8, 1.6), s * 0.8), p.r.choice(c) if isinstance(c, tuple) else c, f'opacity="{op}"')


@contextmanager
def bitten(p, *bites):
    """what is painted inside lacks these rounds: x, y, radius"""
    rounds = ''.join(f'<circle cx="{x}" cy="{y}" r="{r}" fill="#000"/>' for x, y, r in bites)
    mask = p._define(f'<mask id="%s" maskUnits="userSpaceOnUse" x="-100" y="-100" width="1200" height="1200"><path d="{box(-100, -100, 1200, 1200)}" fill="#fff"/>{rounds}</mask>')
    p.add(f'<g mask="{mask}">')
    yield
    p.add('</g>')


# ================================================================ from the oven
LOAF = (-186, 280), (-200, 40), (-246, -60), (-232, -190), (-110, -262), (110, -262), (232, -190), (246, -60), (200, 40), (186, 280), (0, 290)


def slice_of_bread(x, y, s, slim):
    return smooth([(x + u * s * slim, y + v * s) for u, v in LOAF], True)


@painted
def bread(p):
    """one slice is cut, and leans away"""
    with relief(p, 330, 0.5, 0.45):
        for k in range(34, -1, -1):
            p.path(slice_of_bread(450 + k * 8.4, 580 - k * 6, 1.16, 0.84), CRUST)
        for k in range(4):  # where it was slashed, it has risen
            x, y = 480 + k * 74, 262 - k * 49
            p.path(ribbon([(x - 80, y + 66, 4), (x + 10, y + 18, 56), (x + 110, y + 40, 50), (x + 160, y + 130, 6)]), lt(CRUST, 0.5), 'filter="url(#b4)"')
            p.path(ribbon([(x - 74, y + 84, 2), (x + 16, y + 42, 13), (x + 106, y + 64, 13), (x + 150, y + 140, 2)]), dk(CRUST, 0.45), 'filter="url(#b4)" opacity=".7"')
    face = slice_of_bread(450, 582, 1.06, 0.82)
    p.path(face, dk(CRUMB, 0.1))
    slant = lambda x, s: smooth([(x + u * 0.88 * s + v * 0.1, 606 + v * s) for u, v in LOAF], True)  # cut, it leans to the left
    with p.group(clip=face):
        soft(p, slant(352, 1.12), '#6a3a24', 0.75, 10)
    with relief(p, 60, 0.5, 0.5):
        p.path(slant(304, 1.12) + slant(276, 1.12), dk(CRUST, 0.14))
    inner = slant(276, 1.01)
    p.path(inner, p.lin((0, lt(CRUMB, 0.4)), (1, dk(CRUMB, 0.08)), to=(0.6, 1)))
    speckles(p, inner, (40, 300, 520, 900), 70, 13, dk(CRUMB, 0.3), 0.45)


@painted
def cheese_wedge(p):
    """somebody small has tried its tip"""
    c, rind = '#e3b452', '#ac6a3c'
    with relief(p, 240, 0.45, 0.4), bitten(p, (40, 560, 66), (46, 668, 58), (60, 774, 64), (100, 470, 40)):
        p.path('M40 500L950 360V700L40 890Z', p.lin((0, lt(c, 0.06)), (1, dk(c, 0.16)), to=(0.3, 1)))
        p.path('M40 500L600 130Q850 170 950 360Z', lt(c, 0.42))
        p.path(ribbon([(590, 142, 34), (780, 206, 40), (936, 366, 34)]) + 'M910 370L950 360V700L910 708Z', rind)
    for x, y, r in ((300, 690, 74), (560, 570, 54), (740, 640, 84), (470, 750, 34), (800, 450, 34), (220, 560, 30), (620, 720, 26)):
        p.path(oval(x + 5, y + 6, r, r * 0.92), lt(c, 0.6))
        p.path(oval(x, y, r, r * 0.92), p.lin((0, dk(c, 0.45)), (0.6, dk(c, 0.2)), (1, lt(c, 0.05)), to=(0.7, 1)))
    for x, y, r in ((560, 260, 56), (420, 380, 44), (760, 300, 40)):
        p.path(oval(x + 4, y + 5, r, r * 0.5), lt(c, 0.7))
        p.path(oval(x, y, r, r * 0.5), p.lin((0, dk(c, 0.36)), (1, dk(c, 0.06)), to=(0.5, 1)))


@painted
def hot_beverage(p):
    """coffee; a heart of milk swims on it"""
    blue, coffee = '#6f8f98', '#6e4632'
    for x, s in ((420, 1), (560, -1)):
        p.path(ribbon([(x, 300, 10), (x + s * 56, 220, 46), (x - s * 30, 130, 40), (x + s * 30, 30, 2)]), '#f8f3ea', 'filter="url(#b4)" opacity=".8"')
    with relief(p, 100, 0.5, 0.4):
        p.path(oval(480, 830, 440, 132), CHINA)
    p.line(oval(480, 822, 396, 108), blue, 13, 0.8)
    soft(p, oval(520, 836, 290, 74), '#4a3a48', 0.45, 10)
    with relief(p, 70, 0.5, 0.5):
        p.line('M770 470C960 400 980 640 730 690', CHINA, 64)
    d = 'M150 380C150 640 260 850 390 860H570C700 850 810 640 810 380Z'
    with relief(p, 330, 0.5, 0.35):
        p.path(d, CHINA)
        with p.group(clip=d):
            p.line('M130 560Q480 720 830 560', blue, 22)
            for k in range(9):
                t = k / 4 - 1
                p.path(oval(480 + 310 * math.sin(t * 1.35), 556 + 74 * math.cos(t * 1.35), 15 * (1.1 - abs(t) * 0.5), 17), blue)
    with relief(p, 40, 0.4, 0.5):
        p.path(oval(480, 380, 334, 112), CHINA)
    inside = oval(480, 384, 300, 92)
    p.path(inside, dk(CHINA, 0.34))
    with p.group(clip=inside):
        p.path(oval(480, 408, 300, 92), p.rad((0, lt(coffee, 0.2)), (0.8, coffee), (1, dk(coffee, 0.3))))
        p.path('M480 462C330 424 330 356 410 358Q466 360 480 388Q494 360 550 358C630 356 630 424 480 462Z', '#ecdcc0')


@painted
def croissant(p):
    """rolled up out of one sheet of dough, with its tips bent together"""
    c = '#d09448'
    for x, y in ((760, 860), (850, 800), (790, 930)):
        with relief(p, 20):
            p.path(smooth([(x - 26, y), (x, y - 16), (x + 28, y + 4), (x, y + 14)], True), c)
    for k in (0, 6, 1, 5, 2, 4, 3):
        turn, wide = math.radians(4 - 42 * k), (70, 120, 172, 196, 172, 124, 74)[k]
        at = lambda r, a: (590 + math.cos(turn + a) * (276 + r * wide), 580 + math.sin(turn + a) * (276 + r * wide))
        d = smooth([at(1.02, -0.2), at(1.02, 0.2), at(0.7, 0.47), at(0, 0.58), at(-1, 0.46), at(-1, -0.46), at(0, -0.58), at(0.7, -0.47)], True)
        soft(p, d, '#4a2418', 0.4, 4)
        with relief(p, 190, 0.5, 0.45):
            p.path(d, p.rad((0, lt(c, 0.32)), (0.45, c), (1, mix(c, BROWN, 0.62)), at=(0.46, 0.42, 0.62)))
        with p.group(clip=d):  # its leaves of dough
            for q in (-0.44, -0.3, -0.14, 0.02, 0.18, 0.33, 0.46):
                p.path(ribbon([(*at(1.05, q * 0.7), 2), (*at(0.2, q), 13), (*at(-1.05, q * 0.8), 2)]), dk(c, 0.45), 'opacity=".32"')
                p.path(ribbon([(*at(1.05, q * 0.7 + 0.04), 2), (*at(0.2, q + 0.05), 12), (*at(-1.05, q * 0.8 + 0.05), 2)]), lt(c, 0.7), 'opacity=".36"')


@painted
def cookie(p):
    """still warm: nobody could wait"""
    c, dark = '#d29a5c', '#5e3e34'
    d = smooth([(490 + math.cos(k * 0.449) * (450 + 10 * math.sin(k * 2.3)), 510 + math.sin(k * 0.449) * (440 + 10 * math.cos(k * 1.7))) for k in range(14)], True)
    bites = (690, 40, 96), (800, 140, 100), (900, 250, 92)
    with relief(p, 260, 0.5, 0.45), bitten(p, *bites):
        p.path(d, glowing(p, c, '#6a3a24'))
        with p.group(clip=d):
            for x, y, r in bites:
                p.path(oval(x, y, r + 26, r + 26), lt(c, 0.5), 'filter="url(#b2)"')
        for pts in ([(110, 420), (240, 500), (300, 600), (420, 640)], [(560, 880), (600, 740), (720, 710), (840, 640)], [(330, 190), (400, 280), (520, 290)]):
            p.path(ribbon([(x, y, 3 + 13 * (0 < i < len(pts) - 1)) for i, (x, y) in enumerate(pts)]), dk(c, 0.5), 'filter="url(#b4)" opacity=".6"')
    for x, y, s, a in ((250, 320, 76, 20), (480, 420, 90, -30), (230, 690, 80, 50), (460, 800, 70, 10), (670, 590, 92, 70), (720, 800, 60, 0), (400, 590, 46, 30), (850, 480, 52, 15), (480, 170, 56, 40)):
        with p.group(tf=f'translate({x},{y}) rotate({a})'):
            soft(p, oval(6, 10, s * 1.05, s * 0.9), '#6a3a24', 0.5, 4)
        spot = [(-s, -s * 0.3), (-s * 0.2, -s * 0.8), (s * 0.8, -s * 0.5), (s * 0.9, s * 0.4), (0, s * 0.8), (-s * 0.8, s * 0.5)]
        turn = math.radians(a)
        with relief(p, 70, 0.5, 0.5):
            p.path(smooth([(x + u * math.cos(turn) - v * math.sin(turn), y + u * math.sin(turn) + v * math.cos(turn)) for u, v in spot], True), dark)


@painted
def cupcake(p):
    """with a clover of marzipan"""
    cream, paper, cake = '#ecd5c6', '#7f9fae', '#c08a54'
    with relief(p, 300, 0.5, 0.35):
        p.path(oval(500, 560, 350, 120), cake)
    case = [(500 + 330 * math.sin(k * math.pi / 16), 570 + 60 * math.cos(k * math.pi / 16)) for k in range(-8, 9)]
    foot = [(500 + 240 * math.sin(k * math.pi / 16), 900 + 54 * math.cos(k * math.pi / 16)) for k in range(-8, 9)]
    with relief(p, 260, 0.45, 0.35):
        for k in range(16):
            p.path(poly((case[k], case[k + 1], foot[k + 1], foot[k])), (mix(paper, CHINA, 0.75), paper)[k % 2])
            if k % 2:
                p.line(poly((case[k], foot[k]), False), dk(paper, 0.4), 7, 0.5)
    for y, w, h in ((476, 344, 190), (340, 258, 180), (214, 160, 170)):  # piped in one go
        d = smooth([(500 - w, y + 10), (500 - w * 0.86, y - h * 0.4), (500, y - h * 0.5), (500 + w * 0.86, y - h * 0.5), (500 + w, y - 10), (500 + w * 0.8, y + h * 0.4), (500, y + h * 0.56), (500 - w * 0.8, y + h * 0.48)], True)
        soft(p, oval(510, y + h * 0.4, w * 0.86, h * 0.3), '#7a4a48', 0.4, 10)
        with relief(p, 150, 0.42, 0.45, '#6a4058'):
            p.path(d, cream)
        with p.group(clip=d):
            for k in range(-3, 4):
                x = 500 + k * w * 0.3
                p.path(ribbon([(x + 60, y - h * 0.5, 2), (x + 20, y, 20), (x - 40, y + h * 0.56, 4)]), '#9a6a6c', 'filter="url(#b4)" opacity=".34"')
    for x, y, a, c in ((270, 460, 30, RED), (390, 530, -20, TEAL), (560, 510, 60, GOLD), (710, 460, 10, RED), (350, 330, 70, GOLD), (500, 380, 0, TEAL), (640, 330, -50, RED), (440, 220, 20, RED), (570, 230, 80, GOLD)):
        u, v = math.cos(a) * 22, math.sin(a) * 22
        p.line(f'M{x-u:.0f} {y-v+6:.0f}L{x+u:.0f} {y+v+6:.0f}', '#7a4a48', 20, 0.4)
        p.line(f'M{x-u:.0f} {y-v:.0f}L{x+u:.0f} {y+v:.0f}', c, 19)
    with relief(p, 60, 0.5, 0.45):
        p.path(''.join(oval(500 + math.cos(a) * 46, 98 + math.sin(a) * 42, 46, 42) for a in (0.8, 2.35, 3.9, 5.5)), '#8fa35c')
    p.line('M464 64L536 132M536 64L464 132', dk('#8fa35c', 0.4), 7, 0.6)


@painted
def pancakes(p):
    """for Sunday: butter, syrup and two blueberries"""
    c, syrup = '#dba250', '#9c5c2c'
    for k in range(5):
        x, y, w = 500 + (0, 22, -16, 14, -6)[k], 830 - k * 108, 430 - k * 7
        if k:
            soft(p, oval(x, y + 22, w * 0.93, 140), '#5a2c1c', 0.5, 10)
        with relief(p, 110, 0.4, 0.4):
            p.path(oval(x, y, w, 150) + f'M{x-w} {y-46}V{y}H{x+w}V{y-46}Z' + oval(x, y - 46, w, 150), '#f3dca8')
        p.path(oval(x, y - 52, w * 0.985, 140), p.rad((0, lt(c, 0.16)), (0.7, c), (0.93, dk(c, 0.24)), (1, lt(c, 0.3))))
    with relief(p, 60, 0.45, 0.55):
        p.path('M190 380C170 300 330 262 500 262C690 262 830 300 820 380C816 430 790 420 784 480C780 560 790 640 752 640C712 640 726 540 716 500C700 450 640 470 620 500C600 540 616 760 570 764C520 764 540 600 524 530C510 480 420 470 396 460C360 450 370 560 330 556C290 550 310 450 280 430C240 410 200 420 190 380Z', syrup)
    soft(p, ribbon([(250, 370, 4), (330, 310, 26), (460, 286, 4)]), '#f0c080', 0.7, 4)
    with relief(p, 60, 0.35, 0.5):
        p.path(poly(((380, 300), (520, 240), (660, 300), (660, 344), (520, 410), (380, 344))), '#e6c26a', 'stroke="#e6c26a" stroke-width="20" stroke-linejoin="round"')
        p.path(poly(((380, 300), (520, 240), (660, 300), (520, 362))), '#f6e2a4', 'stroke="#f6e2a4" stroke-width="16" stroke-linejoin="round"')
    for x, y in ((716, 300), (776, 342)):
        with relief(p, 70, 0.5, 0.4):
            p.path(oval(x, y, 46, 44), '#5f6688')
        p.path(''.join(leaf(x + 6, y - 10, 24, a * 1.257, 0.5) for a in range(5)), '#3c4060')


@painted
def pretzel(p):
    """bakers know by its crack whether it was a good day"""
    c = '#c27a3e'
    arm = [(240, 770, 80), (380, 660, 102), (500, 510, 106), (600, 350, 110), (740, 220, 118), (870, 270, 132), (900, 440, 146), (820, 640, 166), (680, 770, 184), (500, 806, 192)]
    other = [(1000 - x, y, w) for x, y, w in arm]
    with relief(p, 130, 0.55, 0.45):
        for half in (arm, other):
            p.path(limb(half[::-1]) + oval(500, 806, 96, 96), c)
        for half, below in ((arm, other), (other, arm)):  # they lie across
            with p.group(clip=limb(below[::-1])):
                p.path(limb(half[4::-1]), '#4a2014', 'filter="url(#b10)" opacity=".8"')
            p.path(limb(half[4::-1]), c)
            p.path(ribbon([(x - w * 0.2, y - w * 0.24, w * 0.2) for x, y, w in half[:5]]), lt(c, 0.5), 'filter="url(#b4)" opacity=".6"')
    with relief(p, 40, 0.3, 0.4):
        p.path(ribbon([(350, 806, 4), (430, 836, 44), (560, 840, 48), (670, 800, 4)]), CRUMB)
    for x, y, a in ((120, 400, 10), (170, 270, 40), (270, 216, 0), (380, 300, 60), (160, 560, 30), (280, 700, 20), (610, 350, 30), (700, 230, 50), (820, 230, 10), (900, 360, 30), (890, 540, 70), (770, 690, 15), (590, 600, 40), (430, 590, 0), (300, 720, 50), (700, 700, 0)):
        p.path(box(x - 12, y - 6, 32, 30, 7), '#5a2c1c', f'opacity=".5" transform="rotate({a} {x} {y})"')
        p.path(box(x - 16, y - 14, 31, 29, 7), '#f3eadb', f'transform="rotate({a} {x} {y})"')


@painted
def doughnut(p):
    """dipped in chocolate"""
    c, glaze = '#cf9a5a', '#7a5140'
    d = oval(500, 510, 460, 450)
    hole = oval(506, 500, 128, 112)
    with relief(p, 260, 0.5, 0.45):
        p.path(d + hole, p.rad((0, lt(c, 0.2)), (0.8, c), (1, dk(c, 0.2))), 'fill-rule="evenodd"')
    edge = smooth([(500 + math.cos(k * math.pi / 9) * (396 + 26 * math.sin(k * 2.6)), 486 + math.sin(k * math.pi / 9) * (378 + 28 * math.sin(k * 2.6))) for k in range(18)], True)
    with relief(p, 210, 0.5, 0.42):
        p.path(edge + oval(506, 494, 156, 138), glaze, 'fill-rule="evenodd"')
    soft(p, ribbon([(190, 520, 6), (220, 350, 44), (380, 210, 8)]), '#f0d0b0', 0.45, 10)
    for k in range(26):
        a, q, turn = k * 2.4, (0.46, 0.62, 0.78, 0.54, 0.7)[k % 5], k * 1.9
        x, y, u, v = 500 + math.cos(a) * 440 * q, 490 + math.sin(a) * 420 * q, math.cos(turn) * 24, math.sin(turn) * 24
        p.line(f'M{x-u+3:.0f} {y-v+7:.0f}L{x+u+3:.0f} {y+v+7:.0f}', '#3a2020', 22, 0.4)
        p.line(f'M{x-u:.0f} {y-v:.0f}L{x+u:.0f} {y+v:.0f}', ('#d98a80', '#ecdcbc', '#7fa9a6', '#dcb060')[k % 4], 21)


@painted
def chocolate_bar(p):
    """just one more piece"""
    c, paper, foil = '#74503f', '#b44a46', '#cfccc4'
    with p.group(tf='rotate(45 500 500)'):
        with relief(p, 90, 0.5, 0.45):
            p.path('M150 290H560V710H20V430H150Z', c)
        for row in range(3):
            for k in range(4):
                if row or k:
                    x, y = 30 + k * 132, 300 + row * 136
                    with relief(p, 60, 0.5, 0.5):
                        p.path(box(x, y, 116, 124, 14), lt(c, 0.08))
                    p.line(box(x + 26, y + 26, 64, 72, 8), dk(c, 0.4), 7, 0.5)
        with relief(p, 60, 0.5, 0.5):
            p.path(poly([(450, 280), (500, 330), (470, 390), (520, 440), (480, 500), (530, 560), (470, 620), (500, 670), (460, 722), (640, 722), (640, 280)]), foil)
        for x, y in ((530, 320), (560, 450), (540, 600)):
            p.path(poly(((x, y), (x + 60, y - 20), (x + 30, y + 60))), '#8f9296', 'opacity=".5"')
        with relief(p, 90, 0.5, 0.45):
            p.path(box(570, 268, 400, 464, 18), paper)
        p.path(box(640, 268, 26, 464) + box(880, 268, 26, 464), '#e0bf78')
        p.path(''.join(leaf(772, 500, 96, a, 0.56) for a in (0, 1.57, 3.14, 4.71)), '#ecd8a8')


@painted
def custard(p):
    """wobbles"""
    c, sauce = '#e6c47c', '#a5602e'
    with relief(p, 90, 0.5, 0.4):
        p.path(oval(500, 650, 470, 144), CHINA)
    p.line(oval(500, 640, 420, 112), '#6f8f98', 13, 0.8)
    with relief(p, 40, 0.4, 0.5):
        p.path(smooth([(130, 640), (300, 560), (700, 560), (880, 630), (800, 720), (560, 736), (300, 726)], True), sauce)
    d = 'M300 190C270 330 210 500 190 620Q210 690 500 700Q790 690 812 620C800 500 770 330 760 190Z'
    soft(p, oval(520, 670, 320, 50), '#4a2418', 0.5, 10)
    with relief(p, 330, 0.45, 0.35, '#7a3a28'):
        p.path(d, p.lin((0, lt(c, 0.14)), (1, c)))
        with p.group(clip=d):
            for k in range(-4, 5):  # its mould was fluted
                p.path(ribbon([(530 + k * 56, 190, 10), (515 + k * 70, 420, 22), (500 + k * 80, 700, 20)]), dk(c, 0.35), 'filter="url(#b10)" opacity=".45"')
    with relief(p, 70, 0.45, 0.5):
        p.path('M296 180C300 100 400 76 530 76C660 76 764 100 766 180C772 250 780 300 752 306C716 310 730 236 690 240C650 246 664 350 622 356C580 356 600 260 550 256C500 254 510 306 470 306C430 306 440 244 400 246C360 250 372 390 330 392C286 390 290 260 296 180Z', sauce)
    soft(p, ribbon([(350, 180, 6), (420, 126, 40), (560, 112, 6)]), '#f0c88c', 0.7, 4)


# ================================================================ on the table
def glass(p, d, size):
    """clear, and a little green where it is thick"""
    with relief(p, size, 0.34, 0.5, '#3c5258'):
        p.path(d, '#dfe6df', 'opacity=".62"')
    p.line(d, '#8ea5a4', 9, 0.55)


@painted
def wine_glass(p):
    """with a ribbon, so that everybody finds their own"""
    wine = '#a0182e'
    with relief(p, 70, 0.45, 0.5, '#3c5258'):
        p.path(oval(500, 920, 230, 52), '#ccd6d0')
        p.path(ribbon([(500, 520, 110), (500, 600, 38), (500, 800, 34), (500, 880, 50), (500, 916, 190)]), '#ccd6d0')
    bowl = 'M310 50C240 260 220 540 500 560C780 540 760 260 690 50Z'
    glass(p, bowl, 170)
    with p.group(clip='M336 80C270 270 260 510 500 532C740 510 730 270 664 80Z'):
        p.path(box(200, 290, 600, 300), p.lin((0, lt(wine, 0.1)), (1, dk(wine, 0.3))))
        p.path(oval(500, 290, 234, 42), lt(wine, 0.16))
        soft(p, oval(580, 420, 60, 70), '#c8604c', 0.4, 24)
    p.line(oval(500, 50, 190, 30), '#f0f3ea', 13, 0.85)
    soft(p, ribbon([(320, 420, 4), (304, 290, 32), (336, 130, 4)]), '#fdf6e6', 0.75, 4)
    with relief(p, 40, 0.5, 0.45):
        for s in (-1, 1):
            p.path(ribbon([(500, 690, 20), (500 + s * 50, 760, 38), (500 + s * 62, 850, 34)]), dk(TEAL, 0.1))
            p.path(ribbon([(500, 684, 16), (500 + s * 70, 630, 60), (500 + s * 120, 680, 40), (500 + s * 60, 710, 30), (500, 690, 14)]), TEAL)
        p.path(box(472, 662, 56, 50, 14), TEAL)


@painted
def glass_of_milk(p):
    """the first gulp is gone"""
    milk = '#f1ead9'
    d = 'M200 110L270 890Q276 950 350 955H650Q724 950 730 890L800 110Z'
    glass(p, d, 250)
    inside = 'M226 130L296 870Q300 904 350 906H650Q700 904 704 870L774 130Z'
    with p.group(clip=inside):
        p.path('M150 300Q300 200 420 290Q560 370 660 270Q740 220 850 260V480H150Z', milk, 'opacity=".5"')
        with relief(p, 260, 0.3, 0.4, '#6a6a80'):
            p.path('M150 400H850V1000H150Z', milk)
        p.path(oval(500, 400, 254, 44), lt(milk, 0.6))
        p.line(oval(500, 400, 250, 44), '#cdc3b2', 7, 0.7)
    with relief(p, 60, 0.5, 0.45):
        p.line('M560 396L640 40L760 14', '#efe4d2', 46)
    for t in (0.1, 0.34, 0.58, 0.82):
        x, y = 560 + 80 * t, 396 - 356 * t
        p.line(f'M{x-18:.0f} {y+6:.0f}L{x+26:.0f} {y-20:.0f}', RED, 24)
    p.line('M690 40L704 14', RED, 24)
    p.line('M200 112Q500 184 800 112', '#f4f5ee', 16, 0.9)
    p.line('M200 108Q500 44 800 108', '#a9bcb8', 9, 0.7)
    for x in (350, 500, 650):  # pressed glass
        p.path(ribbon([(500 + (x - 500) * 1.1, 560, 4), (500 + (x - 500) * 1.04, 720, 22), (500 + (x - 500) * 0.96, 880, 6)]), '#b4b4ac', 'filter="url(#b4)" opacity=".55"')
    soft(p, ribbon([(310, 800, 4), (284, 500, 36), (256, 180, 6)]), '#fffaf0', 0.8, 4)


@painted
def salt(p):
    """with a few grains of rice, so that it stays dry"""
    tin_ = '#a9a9a4'
    d = 'M330 330L210 850Q200 950 290 960H710Q800 950 790 850L670 330Z'
    with relief(p, 230, 0.45, 0.5, '#3c5258'):
        p.path(d, '#b9d0cc')
    inner = 'M350 380L262 850Q256 900 310 904H690Q744 900 738 850L650 380Z'
    with p.group(clip=inner):
        p.path(inner, '#8fa9a8')
        with relief(p, 240, 0.3, 0.4, '#6a6a80'):
            p.path('M200 640Q340 560 480 610T820 570V1000H200Z', '#f2ecdf')
    speckles(p, inner, (260, 660, 740, 900), 60, 6, '#bcb6ac', 0.7)
    for x, y, a in ((380, 720, 20), (560, 690, -50), (620, 820, 10), (440, 850, 70), (310, 820, -20), (670, 710, 60)):
        p.path(oval(x, y, 26, 10), '#c9a870', f'transform="rotate({a} {x} {y})"')
    for x in (420, 580):  # cut glass
        p.line(f'M{x} 380L{500+(x-500)*1.5} 930', '#7e9a9a', 9, 0.6)
        p.line(f'M{x-9} 380L{490+(x-500)*1.5} 930', '#f4f5ec', 9, 0.6)
    top = 'M310 340C290 120 380 40 500 40C620 40 710 120 690 340Q500 400 310 340Z'
    with relief(p, 200, 0.5, 0.5):
        p.path(top, p.lin((0, lt(tin_, 0.4)), (0.4, tin_), (1, dk(tin_, 0.4)), to=(1, 0.2)))
    for y in (270, 306):
        p.line(f'M300 {y}Q500 {y+60} 700 {y}', dk(tin_, 0.45), 9, 0.6)
    for x, y in ((500, 90), (410, 120), (590, 120), (460, 150), (545, 152)):
        p.path(oval(x, y, 19, 13), '#4c4a50')


@painted
def bowl_with_spoon(p):
    """dough; who stirs may lick"""
    c, dough, wood_ = '#6c94b4', '#ecd7a6', '#b98a58'
    d = 'M40 330C50 640 230 800 380 830H620C770 800 950 640 960 330Z'
    with relief(p, 70, 0.5, 0.4):
        p.path(box(350, 790, 300, 66, 24), dk(c, 0.14))
    with relief(p, 400, 0.5, 0.4):
        p.path(d, c)
        with p.group(clip=d):
            for y in (500, 556):
                p.line(f'M0 {y-110}Q500 {y+170} 1000 {y-110}', CHINA, 24, 0.9)
    with relief(p, 50, 0.4, 0.5):
        p.path(oval(500, 320, 466, 146), lt(c, 0.36))
    inside = oval(500, 326, 424, 118)
    p.path(inside, dk(c, 0.3))
    with p.group(clip=inside):
        with relief(p, 200, 0.3, 0.4, '#7a4a30'):
            p.path(smooth([(40, 380), (240, 290), (500, 270), (780, 300), (980, 390), (900, 600), (100, 600)], True), dough)
        for k, (w, h) in enumerate(((270, 56), (180, 36), (90, 17))):
            p.line(f'M{480-w} {366+k*2}A{w} {h} 0 0 1 {480+w} {366+k*2}', dk(dough, 0.3), 12, 0.5)
    soft(p, ribbon([(600, 400, 20), (520, 390, 60), (440, 380, 10)]), '#7a5a40', 0.4, 10)
    with relief(p, 60, 0.5, 0.45):
        bar(p, [(560, 350, 90), (640, 250, 52), (760, 120, 46), (860, 40, 56)], wood_)
    p.texture(limb([(560, 350, 90), (640, 250, 52), (760, 120, 46), (860, 40, 56)]), 'grainV', 0.3)
    with relief(p, 40, 0.35, 0.45):
        p.path(smooth([(480, 380), (530, 300), (600, 290), (640, 340), (600, 396), (540, 410)], True), dough)
        p.path('M180 420C190 470 176 560 206 564C240 566 226 490 240 440Z', dough)


@painted
def balance_scale(p):
    """a clover outweighs three weights"""
    c = '#5a828c'
    with relief(p, 70, 0.5, 0.5):
        p.path(box(270, 890, 460, 84, 34), c)
        p.path(box(350, 830, 300, 90, 34), c)
        p.path(ribbon([(500, 140, 60), (500, 230, 84), (500, 280, 50), (500, 600, 60), (500, 740, 96), (500, 800, 60), (500, 870, 130)]), c)
        p.path(oval(500, 90, 58, 64), GOLD)
        bar(p, [(144, 178, 46), (330, 200, 66), (500, 222, 84), (670, 250, 66), (856, 290, 46)], c)
    for x, y in ((150, 182), (850, 290)):
        for u in (-126, 0, 126):
            p.line(f'M{x} {y}L{x+u} {y+390}', dk(c, 0.2), 18)
        if x > 500:
            with relief(p, 80, 0.5, 0.45):
                p.path(''.join(leaf(x, y + 320, 120, a, 0.56) for a in (-2.7, -1.95, -1.2, -0.45)), '#7f9a54')
            p.line(f'M{x} {y+320}Q{x+10} {y+370} {x+40} {y+400}', '#7f9a54', 17)
        else:
            with relief(p, 50, 0.5, 0.5):
                for u, w, h in ((-72, 56, 90), (0, 70, 124), (76, 52, 70)):
                    p.path(box(x + u - w / 2, y + 396 - h, w, h, 8) + oval(x + u, y + 386 - h, w * 0.28, 20), mix(GOLD, BROWN, 0.3))
        with relief(p, 90, 0.5, 0.5):
            p.path(f'M{x-148} {y+384}H{x+148}C{x+120} {y+520} {x-120} {y+520} {x-148} {y+384}Z', GOLD)
        p.path(oval(x, y, 28, 28), glowing(p, GOLD))


@painted
def timer_clock(p):
    """enamelled; an egg marks how long an egg takes"""
    c, face = '#86b0a6', '#eee6d4'
    d = smooth([(60, 900), (70, 560), (160, 250), (340, 90), (500, 60), (660, 90), (840, 250), (930, 560), (940, 900), (880, 950), (500, 956), (120, 950)], True)
    with relief(p, 400, 0.5, 0.45):
        p.path(d, p.lin((0, lt(c, 0.2)), (0.5, c), (1, dk(c, 0.16)), to=(0.6, 1)))
    worn(p, '#7c7470', (110, 900, 26), (900, 880, 22), (240, 180, 16), (850, 940, 18))
    with relief(p, 40, 0.5, 0.5):
        p.path(oval(500, 530, 374, 374), '#b9b3a6')
    p.path(oval(500, 530, 340, 340), p.lin((0, dk(face, 0.14)), (0.3, face)))
    for k in range(12):
        a = k * math.pi / 6 - math.pi / 2
        x, y = math.cos(a), math.sin(a)
        p.line(f'M{500+x*(250 if k % 3 else 232):.0f} {530+y*(250 if k % 3 else 232):.0f}L{500+x*304:.0f} {530+y*304:.0f}', '#4c5658', 15 if k % 3 else 24)
    with relief(p, 40, 0.4, 0.3):
        p.path(oval(640, 318, 36, 46), '#d9a878', 'transform="rotate(24 640 318)"')
    p.path(poly(((500, 204), (462, 120), (538, 120))), RED, f'stroke="{RED}" stroke-width="14" stroke-linejoin="round"')
    soft(p, oval(516, 552, 180, 180), '#3a3a40', 0.4, 10)
    with relief(p, 170, 0.45, 0.5):
        p.path(oval(500, 530, 168, 168), lt(c, 0.3))
    with relief(p, 70, 0.5, 0.5):
        bar(p, [(438, 664, 70), (500, 530, 88), (560, 400, 70)], lt(c, 0.06))
    p.line('M552 424L560 402', RED, 20)


@painted
def gloves(p):
    """one finger has been darned"""
    c = '#7d9ba6'
    for side, at, turn in ((1, (285, 385), -9), (-1, (710, 585), 10)):
        spin = lambda x, y: (at[0] + side * x * math.cos(math.radians(turn)) - y * math.sin(math.radians(turn)), at[1] + side * x * math.sin(math.radians(turn)) + y * math.cos(math.radians(turn)))
        bend = lambda *pts: [(*spin(x, y), w) for x, y, w in pts]
        with relief(p, 110, 0.5, 0.42):
            for k, (x, top) in enumerate(((-126, -256), (-46, -324), (40, -314), (120, -240))):
                bar(p, bend((x * 0.8, 20, 92), (x * 1.05, top * 0.5, 84), (x * 1.2, top, 76)), c)
                if side < 0 and k == 1:
                    p.path(limb(bend((x * 1.11, top * 0.66, 82), (x * 1.2, top, 76))), RED)
            bar(p, bend((90, 140, 110), (190, 60, 84), (236, -30, 74)), c)
            p.path(smooth([spin(*q) for q in ((-160, -20), (0, -60), (150, -10), (150, 160), (130, 240), (-130, 240), (-150, 140))], True), c)
        with relief(p, 90, 0.5, 0.45):
            p.path(smooth([spin(*q) for q in ((-150, 210), (0, 196), (150, 210), (160, 340), (0, 356), (-160, 340))], True), mix(c, CHINA, 0.3))
        for k in range(-5, 6):
            (x, y), (u, v) = spin(k * 27, 220), spin(k * 28, 336)
            p.line(f'M{x:.0f} {y:.0f}L{u:.0f} {v:.0f}', dk(c, 0.45), 9, 0.5)
        for k in range(-4, 5):  # knitted
            for j in range(6):
                (x, y), (u, v), (s, t) = spin(k * 30 - 12, j * 34 - 12), spin(k * 30, j * 34), spin(k * 30 + 12, j * 34 - 12)
                p.line(f'M{x:.0f} {y:.0f}L{u:.0f} {v:.0f}L{s:.0f} {t:.0f}', dk(c, 0.4), 6, 0.35)


# ================================================================ vegetables
@painted
def tomato(p):
    """ripened on the window sill; its shoulders are still green"""
    c = '#cf4234'
    d = smooth([(500, 260), (620, 214), (760, 236), (910, 350), (960, 540), (900, 750), (740, 890), (500, 924), (260, 890), (100, 750), (40, 540), (90, 350), (240, 236), (380, 214)], True)
    with relief(p, 440, 0.5, 0.3):
        p.path(d, glowing(p, c))
    with p.group(clip=d):
        soft(p, oval(500, 270, 320, 90), '#c0a04e', 0.75, 24)
        for k, x in ((-0.6, 250), (0.16, 560), (0.72, 800)):  # its folds end half way down
            p.path(ribbon([(500 + (x - 500) * 0.3, 250, 10), (500 + (x - 500) * 0.8, 330, 44), (x, 480, 26), (x + k * 30, 620, 2)]), '#5a1c24', 'filter="url(#b10)" opacity=".42"')
        soft(p, oval(510, 300, 120, 44), '#5a3020', 0.6, 10)
    soft(p, ribbon([(120, 590, 8), (150, 440, 56), (240, 330, 8)]), '#ffe6d0', 0.5, 10)
    with relief(p, 50, 0.5, 0.4):
        for a, long in ((-3.0, 300), (-0.12, 300), (0.5, 300), (2.6, 310), (1.25, 230), (1.95, 210)):
            x, y = math.cos(a) * long, math.sin(a) * long * 0.66
            p.path(ribbon([(500, 270, 56), (500 + x * 0.5, 258 + y * 0.6, 62), (500 + x * 0.86, 270 + y, 26), (500 + x, 250 + y, 2)]), LEAF)
        bar(p, [(500, 270, 56), (510, 160, 42), (580, 70, 56)], dk(LEAF, 0.06))


def papery(p, d, c, x, top, foot, r, n, dark):
    """dry skin over a bulb, with its veins"""
    with relief(p, r, 0.5, 0.35):
        p.path(d, glowing(p, c, dark))
    with p.group(clip=d):
        for k in range(n):
            q = math.sin((-1 + 2 * (k + 0.5) / n) * 1.5)
            p.path(meridian(q, x, top, foot, r, 9 * (1.3 - abs(q))), dk(c, 0.45), 'opacity=".5"')
            p.path(meridian(q - 0.03, x, top, foot, r, 12 * (1.2 - abs(q))), lt(c, 0.6), 'opacity=".3"')


def rootlets(p, x, y, c, n=9):
    for k in range(n):
        u = (k - (n - 1) / 2) * 17
        p.path(ribbon([(x + u * 0.5, y - 14, 9), (x + u, y + 20, 8), (x + u * 1.6 + p.r.uniform(-12, 12), y + p.r.uniform(44, 66), 3)]), c)


@painted
def onion(p):
    """a piece of its skin has come off"""
    c = '#dca766'
    rootlets(p, 500, 905, '#a5835c')
    d = smooth([(520, 40), (560, 180), (640, 290), (800, 400), (900, 580), (850, 770), (680, 890), (500, 916), (320, 890), (150, 770), (100, 580), (200, 400), (360, 290), (430, 180), (440, 70)], True)
    papery(p, d, c, 500, 170, 930, 420, 13, '#6a3020')
    bare = smooth([(560, 330), (700, 420), (770, 560), (740, 720), (650, 810), (610, 690), (640, 600), (580, 500), (600, 420)], True)
    with p.group(clip=d):
        soft(p, bare, '#5a2c20', 0.5, 10)
        p.path(bare, p.lin((0, '#f3e4c4'), (1, '#c9ba86'), to=(1, 0.4)))
        with p.group(clip=bare):
            for k in (0.2, 0.36, 0.5, 0.64):
                p.path(meridian(k, 500, 170, 930, 420, 9), '#8a8a54', 'opacity=".45"')
    with relief(p, 40, 0.45, 0.5):  # it curls up
        p.path(smooth([(650, 810), (740, 720), (770, 560), (850, 640), (846, 760), (770, 850), (700, 880)], True), lt(c, 0.3))
    for pts in ([(470, 250, 20), (450, 150, 22), (400, 50, 4)], [(520, 250, 26), (536, 140, 20), (590, 40, 3)]):
        p.path(ribbon(pts), dk(c, 0.25))


@painted
def garlic(p):
    """one clove has been taken out, and forgotten"""
    c, mauve = '#e6dace', '#a07c90'
    rootlets(p, 440, 880, '#a08a70', 7)
    d = smooth([(430, 20), (490, 30), (500, 200), (560, 320), (740, 460), (800, 640), (730, 810), (580, 880), (440, 896), (290, 880), (140, 810), (70, 640), (130, 460), (320, 320), (410, 200)], True)
    with relief(p, 330, 0.5, 0.35, '#4a3048'):
        p.path(d, c)
    with p.group(clip=d):
        for k in (-0.72, -0.24, 0.3, 0.76):  # between the cloves
            p.path(meridian(k, 440, 250, 900, 370, 46), mauve, 'filter="url(#b10)" opacity=".7"')
            p.path(meridian(k, 440, 250, 900, 370, 12), dk(mauve, 0.35), 'filter="url(#b2)" opacity=".7"')
        for k in (-0.94, -0.56, -0.42, -0.08, 0.08, 0.48, 0.6, 0.93):
            p.path(meridian(k, 440, 120, 880, 370, 13), mauve, 'opacity=".5"')
        p.path(ribbon([(480, 30, 12), (486, 200, 20), (540, 340, 2)]), dk(mauve, 0.2), 'filter="url(#b4)" opacity=".6"')
    with p.group(tf='translate(760,850) rotate(64)'):
        soft(p, oval(14, 10, 90, 150), '#3a2430', 0.35, 10)
        with relief(p, 130, 0.5, 0.45, '#4a3048'):
            p.path(smooth([(-10, -180), (70, -60), (84, 50), (40, 120), (-40, 120), (-84, 40), (-60, -70)], True), mix(c, mauve, 0.3))
        for k in (-0.5, 0, 0.5):
            p.path(meridian(k, 0, -170, 120, 80, 12), mauve, 'opacity=".6"')


@painted
def potato(p):
    """was kept too long: it wants to grow"""
    c, sprout = '#c69d6c', '#d6c2a8'
    d = smooth([(90, 640), (130, 460), (290, 330), (450, 210), (640, 110), (820, 130), (930, 270), (910, 450), (790, 600), (650, 720), (500, 850), (310, 910), (150, 830)], True)
    with relief(p, 40, 0.5, 0.45):
        for pts in ([(690, 150, 46), (680, 90, 44), (710, 40, 54)], [(660, 150, 36), (610, 90, 36), (570, 80, 44)], [(730, 150, 36), (790, 100, 34), (820, 70, 42)]):
            bar(p, pts, sprout)
            p.path(oval(*pts[-1][:2], 29, 29), '#96789c')
    with relief(p, 400, 0.5, 0.35):
        p.path(d, glowing(p, c, '#4a2a28'))
    speckles(p, d, (90, 110, 930, 910), 90, 9, (dk(c, 0.5), lt(c, 0.4)), 0.35)
    with p.group(clip=d):
        for x, y, r in ((260, 760, 110), (820, 400, 90), (560, 780, 70), (360, 400, 50)):  # earth
            soft(p, smooth([(x + math.cos(a) * r * p.r.uniform(0.6, 1.3), y + math.sin(a) * r * p.r.uniform(0.4, 0.8)) for a in range(6)], True), '#6a4a38', 0.42, 4)
    for x, y, a in ((320, 560, -30), (540, 420, -40), (460, 680, -20), (720, 300, -40), (690, 560, -50), (220, 680, -10)):
        u, v = math.cos(math.radians(a)) * 44, math.sin(math.radians(a)) * 44
        p.path(ribbon([(x - u, y - v, 2), (x + v * 0.3, y - u * 0.3 + 12, 18), (x + u, y + v, 2)]), dk(c, 0.62), 'filter="url(#b2)" opacity=".8"')
        p.path(ribbon([(x - u, y - v + 12, 2), (x + v * 0.3, y - u * 0.3 + 28, 14), (x + u, y + v + 12, 2)]), lt(c, 0.5), 'filter="url(#b2)" opacity=".7"')


@painted
def jack_o_lantern(p):
    """has one tooth, and is proud of it"""
    c = '#d98636'
    d = smooth([(500, 250), (620, 210), (780, 230), (920, 360), (965, 560), (910, 780), (760, 910), (500, 935), (240, 910), (90, 780), (35, 560), (80, 360), (220, 230), (380, 210)], True)
    with relief(p, 430, 0.5, 0.3):
        p.path(d, glowing(p, c))
        with p.group(clip=d):
            for k in (-0.82, -0.46, 0.02, 0.5, 0.84):
                p.path(meridian(k, 500, 230, 930, 465, 40), '#7a3420', 'filter="url(#b10)" opacity=".6"')
                p.path(meridian(k - 0.12, 500, 240, 920, 465, 40), '#f2b878', 'filter="url(#b10)" opacity=".4"')
    with relief(p, 70, 0.5, 0.45):
        bar(p, [(500, 260, 120), (490, 170, 72), (540, 80, 84)], '#7d8656')
    holes = ('M190 520Q290 340 400 520Q300 570 190 520Z', 'M600 520Q710 340 810 520Q700 570 600 520Z', 'M450 620L504 540L556 620Z',
             'M170 640Q330 720 440 712V770H540V716Q680 716 830 640Q800 840 500 862Q200 840 170 640Z')  # fmt: skip
    for hole in holes:
        p.path(hole, lt(c, 0.45), 'stroke="#8a4526" stroke-width="26" stroke-linejoin="round"')
        p.path(hole, p.lin((0, '#e29a3c'), (0.5, '#f3c560'), (1, '#fae6a4')))


@painted
def broccoli(p):
    """the market's rubber band is still around it"""
    green, stalk = '#587f4c', '#9fae6c'
    with relief(p, 130, 0.5, 0.4):
        for pts in ([(330, 940, 200), (400, 700, 170), (430, 480, 130)], [(420, 760, 130), (590, 640, 100), (720, 560, 90)], [(380, 740, 120), (270, 600, 100), (210, 480, 90)]):
            p.path(ribbon(pts), stalk)
    for x, y, r in ((770, 520, 190), (180, 400, 170), (660, 270, 210), (380, 210, 210), (480, 430, 180)):
        soft(p, oval(x, y + 24, r * 0.9, r * 0.8), '#24382c', 0.35, 10)
        with relief(p, r * 1.6, 0.5, 0.35):
            p.path(smooth([(x + math.cos(k * 0.483) * r * (1 + 0.07 * (-1) ** k), y + math.sin(k * 0.483) * r * 0.86 * (1 + 0.07 * (-1) ** k)) for k in range(13)], True), green)
            for k in range(44):  # buds
                q = math.sqrt((k + 0.5) / 44) * 0.92
                u, v, s = x + math.cos(k * 2.4) * r * q, y + math.sin(k * 2.4) * r * q * 0.86, r * 0.13
                p.path(oval(u + 4, v + 6, s, s), dk(green, 0.36))
                p.path(oval(u, v, s * 0.86, s * 0.84), mix(green, '#a2b86a', 0.1 + 0.4 * p.r.random()))
    with relief(p, 40, 0.5, 0.5):
        p.path(ribbon([(246, 812, 46), (350, 850, 48), (462, 826, 46)]), '#6a8fb0')


@painted
def root_vegetable(p):
    """a beet; its rings tell how often the moon has changed"""
    c, flesh = '#9a3a54', '#a43c5c'
    with relief(p, 60, 0.5, 0.4):
        for pts in ([(560, 440, 46), (660, 300, 50), (740, 120, 4)], [(580, 440, 46), (740, 340, 50), (880, 280, 10)]):
            p.path(ribbon(pts), '#b05068')
    for (x, y), (u, v), w in (((660, 310), (740, 20), 220), ((740, 350), (990, 250), 200)):
        green_leaf(p, [(x, y, 10), (x + (u - x) * 0.35, y + (v - y) * 0.35, w), (x + (u - x) * 0.7, y + (v - y) * 0.7, w * 0.86), (u, v, 6)])
        p.line(f'M{x} {y}L{x+(u-x)*.8:.0f} {y+(v-y)*.8:.0f}', '#b05068', 17)
    d = smooth([(580, 380), (720, 460), (770, 630), (700, 800), (540, 890), (380, 880), (260, 890), (130, 950), (30, 940), (130, 870), (190, 760), (210, 590), (310, 430), (450, 370)], True)
    with relief(p, 360, 0.5, 0.35):
        p.path(d, glowing(p, c, '#30182c'))
    cut = lambda q: smooth([(520 + math.cos(k * 0.628) * 205 * q + math.sin(k * 0.628) * 40 * q, 650 + math.sin(k * 0.628) * 190 * q) for k in range(10)], True)
    with relief(p, 40, 0.4, 0.5):
        p.path(cut(1), flesh)
    for q in (0.82, 0.6, 0.38, 0.16):
        p.line(cut(q), '#dc98a4', 17, 0.6)


@painted
def pickle(p):
    """a gherkin, and the dill it lay in"""
    c = '#78904c'
    body = [(170, 800, 190), (330, 700, 250), (520, 560, 270), (690, 380, 250), (810, 220, 180)]
    for k in range(9):
        t = 0.15 + k * 0.1
        x, y = 420 + t * 500, 930 - t * 330
        for side in (-1, 1):
            p.line(f'M{x:.0f} {y:.0f}q{20+side*30} {-side*50-10} {50+side*40} {-side*90+10}', dk(LEAF, 0.1), 13)
    p.line('M380 950Q620 850 940 580', dk(LEAF, 0.2), 18)
    with relief(p, 250, 0.5, 0.4):
        bar(p, body, c)
    d = limb(body) + oval(170, 800, 95, 95)
    with p.group(clip=d):
        for k in (-0.34, -0.12, 0.12, 0.34):
            p.path(ribbon([(x + w * k, y + w * k, 20) for x, y, w in body]), lt(c, 0.4), 'filter="url(#b10)" opacity=".4"')
        for k in range(24):
            t, q = (k + 0.5) / 24, (-0.32, 0.1, 0.32, -0.1)[k % 4]
            x, y = 180 + t * 620 + q * 210, 790 - t * 560 + q * 210 + 90 * math.sin(t * 3.14)
            p.path(oval(x + 6, y + 8, 19, 18), dk(c, 0.5), 'opacity=".6"')
            p.path(oval(x, y, 16, 15), lt(c, 0.34))


# ================================================================ fruit
@painted
def pineapple(p):
    """wears its crown at an angle"""
    c, green = '#dfb04a', '#5f7f52'
    with p.group(tf='rotate(7 500 430)'):
        for row, (y, wide, long) in enumerate(((420, 1.25, 250), (400, 0.95, 330), (420, 0.6, 400), (430, 0.3, 350))):
            n = 6 - row % 2
            with relief(p, 50, 0.5, 0.45):
                for k in range(n):
                    a = (k - (n - 1) / 2) / (n - 1) * 2 * wide
                    x, y1 = math.sin(a) * long, y - math.cos(a * 0.7) * long
                    p.path(ribbon([(500 + x * 0.15, y, 80), (500 + x * 0.5, y - (y - y1) * 0.6, 74), (500 + x * 1.1, y1 + abs(x) * 0.12, 2)]), mix(dk(green, 0.3), lt(green, 0.16), row / 3))
    d = smooth([(500, 380), (640, 396), (740, 500), (776, 680), (730, 860), (620, 960), (500, 980), (380, 960), (270, 860), (224, 680), (260, 500), (360, 396)], True)
    with relief(p, 330, 0.5, 0.3):
        p.path(d, mix(c, BROWN, 0.5))
        with p.group(clip=d), relief(p, 60, 0.5, 0.5):
            for row in range(9):
                for k in range(-3, 4):
                    q = (k + row % 2 / 2) / 3.3
                    if abs(q) < 1.05:
                        x, y = 500 + 282 * math.sin(q * 1.45), 420 + row * 66 + 30 * math.cos(q * 1.5)
                        w = 50 * math.cos(q * 1.25) + 6
                        p.path(poly(((x, y - 56), (x + w, y), (x, y + 56), (x - w, y))), mix(c, '#a8923c', row / 20), f'stroke="{c}" stroke-width="8" stroke-linejoin="round"')
                        p.path(ribbon([(x - w * 0.3, y + 22, 2), (x, y - 4, 20), (x + 4, y - 34, 2)]), dk(c, 0.5))


@painted
def honey_pot(p):
    """its potter has put a bee on it"""
    c, honey, wood_ = '#cf8440', '#eab548', '#a5754a'
    with relief(p, 60, 0.5, 0.45):
        bar(p, [(560, 260, 46), (700, 110, 46), (790, 30, 54)], wood_)
    d = smooth([(250, 250), (750, 250), (830, 400), (890, 590), (840, 800), (720, 950), (500, 975), (280, 950), (160, 800), (110, 590), (170, 400)], True)
    with relief(p, 400, 0.5, 0.35):
        p.path(d, glowing(p, c, '#4a2424'))
    p.texture(d, 'rough', 0.25)
    with relief(p, 60, 0.5, 0.45):
        p.path(oval(500, 216, 316, 92), lt(c, 0.1))
    p.path(oval(500, 214, 262, 62), dk(honey, 0.34))
    p.path(oval(500, 226, 240, 48), honey)
    p.path(ribbon([(560, 236, 70), (600, 196, 60), (640, 158, 40)]), wood_)
    with relief(p, 70, 0.4, 0.5, '#7a3a18'):  # it runs down
        p.path('M250 240Q330 300 500 296Q680 296 760 230Q830 250 806 330C800 400 806 470 770 472C730 470 740 400 730 360C720 330 690 330 684 380C680 480 690 640 650 644C606 640 620 480 612 400C606 350 560 350 552 390C546 440 550 480 520 480C486 478 496 420 488 380C480 350 440 346 424 380C410 440 420 560 380 560C336 556 356 440 336 370C320 320 250 330 222 300Q206 250 250 240Z', honey)
    for x, y, h in ((636, 400, 170), (366, 400, 100)):
        soft(p, ribbon([(x, y, 4), (x - 2, y + h * 0.6, 14), (x, y + h, 4)]), '#fbe6b0', 0.8, 4)
    with relief(p, 50, 0.5, 0.5):
        for x, a in ((440, -0.6), (540, 0.6)):
            p.path(leaf(490 + math.copysign(16, a), 770, 130, -1.57 + a, 0.34), lt(c, 0.62))
        p.path(oval(490, 800, 92, 66), GOLD)
    for x in (456, 500, 544):
        p.line(f'M{x} {742+abs(x-490)*.2:.0f}Q{x+12} 800 {x} {858-abs(x-490)*.2:.0f}', '#5a3a30', 20)


@painted
def strawberry(p):
    """its flower has come along"""
    c = '#c9423c'
    d = smooth([(300, 230), (470, 180), (680, 210), (850, 330), (900, 500), (850, 690), (830, 850), (700, 960), (540, 920), (360, 830), (190, 690), (110, 500), (160, 330)], True)
    with relief(p, 420, 0.5, 0.35):
        p.path(d, glowing(p, c))
    with p.group(clip=d):
        soft(p, oval(330, 260, 240, 90), '#e8b48c', 0.5, 24)
        for row in range(7):
            for k in range(6):
                x, y = 120 + k * 150 + row % 2 * 75 + row * 14, 300 + row * 96 + k * 10
                p.path(leaf(x + 3, y - 30, 62, 1.4, 0.36), '#6a1c24', 'opacity=".5"')
                p.path(leaf(x, y - 18, 44, 1.4, 0.32), '#e8c878')
    soft(p, ribbon([(180, 560, 8), (190, 430, 46), (270, 340, 8)]), '#ffe6d0', 0.45, 10)
    with relief(p, 50, 0.5, 0.4):
        for a, long in ((-0.15, 330), (0.5, 300), (1.15, 250), (1.9, 250), (2.55, 230), (-2.9, 170)):
            x, y = math.cos(a) * long, math.sin(a) * long
            p.path(ribbon([(350, 200, 60), (350 + x * 0.55, 190 + y * 0.6, 96), (350 + x, 210 + y, 2)]), LEAF)
        bar(p, [(350, 200, 60), (320, 120, 36), (240, 50, 40)], dk(LEAF, 0.05))
        bar(p, [(350, 190, 40), (460, 110, 24), (600, 110, 24)], dk(LEAF, 0.05))
    with relief(p, 60, 0.35, 0.4):
        p.path(''.join(oval(640 + math.cos(a * 1.257) * 62, 106 + math.sin(a * 1.257) * 56, 48, 46) for a in range(5)), '#f0e6d6')
    p.path(oval(640, 106, 34, 32), glowing(p, GOLD))


@painted
def peach(p):
    """the sun has kissed one cheek"""
    c = '#e89c5e'
    d = smooth([(500, 250), (620, 196), (800, 230), (930, 390), (940, 580), (860, 770), (700, 900), (530, 968), (380, 910), (180, 790), (70, 600), (70, 400), (190, 236), (380, 196)], True)
    with relief(p, 440, 0.42, 0.35, '#6a2a3a'):
        p.path(d, p.rad((0, '#f1c98c'), (0.45, c), (1, '#b8605a'), at=(0.3, 0.36, 0.8)))
        with p.group(clip=d):
            soft(p, oval(760, 520, 190, 260), '#b84a48', 0.62, 60)
            p.path(ribbon([(500, 240, 60), (610, 400, 54), (640, 620, 44), (580, 840, 26), (520, 960, 4)]), '#7a2a34', 'filter="url(#b10)" opacity=".6"')
            p.path(ribbon([(470, 250, 10), (570, 400, 30), (600, 620, 28), (540, 840, 10)]), '#f6cf9c', 'filter="url(#b10)" opacity=".55"')
            soft(p, oval(510, 262, 150, 50), '#5a3020', 0.6, 10)
    p.line(d, '#f8e4c8', 12, 0.35, 'filter="url(#b4)"')  # down
    with relief(p, 40):
        bar(p, [(506, 270, 44), (500, 200, 38), (470, 130, 50)], '#7a5840')
    green_leaf(p, [(490, 200, 8), (360, 90, 130), (240, 80, 110), (110, 150, 6)])
    green_leaf(p, [(510, 200, 8), (640, 80, 140), (780, 70, 120), (920, 130, 6)], mix(LEAF, '#8a9a50', 0.4))


@painted
def melon(p):
    """lies on straw, so that it stays clean"""
    c, net = '#9aa86c', '#ddd6ac'
    d = oval(500, 560, 400, 386)
    with relief(p, 400, 0.5, 0.3):
        p.path(d, glowing(p, c, '#2c3a30'))
        with p.group(clip=d):
            for k in (-0.9, -0.56, -0.18, 0.22, 0.6, 0.92):
                p.path(meridian(k, 500, 170, 950, 400, 50), '#51683f', 'filter="url(#b4)" opacity=".75"')
            knot = {(i, j): (500 + 400 * math.sin(max(-1.5, min(1.5, (i + j % 2 / 2 - 6) * 0.26 + p.r.uniform(-0.07, 0.07)))) * math.sin(math.pi * (j + 0.5) / 13) ** 0.6,
                             180 + j * 62 + p.r.uniform(-16, 16)) for i in range(13) for j in range(13)}  # fmt: skip
            for (i, j), (x, y) in knot.items():
                for u, v in (knot[other] for other in ((i + 1, j), (i, j + 1)) if other in knot):
                    bend = p.r.uniform(-16, 16)
                    p.line(f'M{x:.0f} {y:.0f}Q{(x+u)/2+bend:.0f} {(y+v)/2+bend:.0f} {u:.0f} {v:.0f}', net, p.r.uniform(8, 15), 0.8)
    with relief(p, 50):
        bar(p, [(510, 190, 60), (500, 120, 40), (506, 60, 44)], dk(LEAF, 0.05))
        bar(p, [(370, 76, 36), (506, 56, 42), (650, 40, 36)], dk(LEAF, 0.05))
    for k in range(46):
        x, a = 500 + p.r.uniform(-270, 270), p.r.gauss(0, 0.3)
        u, v = math.cos(a) * 130, math.sin(a) * 90
        p.line(f'M{x-u:.0f} {936-v:.0f}Q{x:.0f} {966:.0f} {x+u:.0f} {936+v:.0f}', ramp(('#a57c3c', '#d6b064', '#ecd498'), p.r.random()), 12)


@painted
def coconut(p):
    """still has its water"""
    c, flesh = '#7c5844', '#f1e9da'
    with relief(p, 300, 0.5, 0.4):
        ring = [(500 + math.cos(k * 0.524) * 410, 530 + math.sin(k * 0.524) * 400, 30 if k < 6 else 20) for k in range(12)]
        fur(p, ring, c, (420, 380), n=200, size=90)
    at = lambda q: smooth([(470 + math.cos(k * 0.628) * 390 * q + math.sin(k * 0.628) * 60 * q, 450 + math.sin(k * 0.628) * 290 * q - math.cos(k * 0.628) * 130 * q) for k in range(10)], True)
    with relief(p, 50, 0.5, 0.45):
        p.path(at(0.94), dk(c, 0.35))
    with relief(p, 70, 0.35, 0.4):
        p.path(at(0.84), flesh)
    p.path(at(0.54), p.lin((0, '#a89a88'), (0.5, '#dcd2c0'), (1, flesh), to=(0.4, 1)))
    with p.group(clip=at(0.54)):
        p.path(smooth([(100, 540), (330, 500), (560, 450), (820, 370), (900, 700), (200, 800)], True), '#d3d6c8')


@painted
def mango(p):
    """one half is cut into cubes"""
    c = '#e2a03e'
    d = smooth([(800, 180), (900, 300), (900, 480), (800, 680), (620, 840), (400, 930), (190, 920), (60, 810), (70, 650), (190, 500), (330, 350), (490, 210), (660, 150)], True)
    with relief(p, 400, 0.5, 0.35):
        p.path(d, glowing(p, c))
        with p.group(clip=d):
            soft(p, oval(800, 260, 230, 190), '#b8483c', 0.75, 60)
            soft(p, oval(130, 880, 190, 110), '#8f9a48', 0.75, 60)
    speckles(p, d, (90, 200, 880, 900), 80, 7, '#f6dc9c', 0.55)
    with relief(p, 60, 0.4, 0.45):
        p.path(smooth([(470, 380), (640, 420), (720, 560), (620, 720), (440, 820), (260, 820), (200, 700), (300, 520)], True), '#f0c25c')
    with relief(p, 70, 0.5, 0.5):
        for i in range(4):
            for j in range(4):
                x, y = 462 + i * 62 - j * 62, 452 + i * 50 + j * 76
                if (x - 450) ** 2 / 56000 + (y - 610) ** 2 / 40000 < 1.05:
                    p.path(poly(((x, y - 44), (x + 48, y - 4), (x, y + 50), (x - 48, y + 6))), '#f3c95e', 'stroke="#f3c95e" stroke-width="12" stroke-linejoin="round"')
    with relief(p, 40):
        bar(p, [(800, 200, 50), (830, 140, 40), (880, 110, 46)], '#7a5840')
    green_leaf(p, [(830, 156, 8), (680, 96, 130), (500, 90, 126), (320, 170, 6)])


@painted
def avocado(p):
    """ripe today, and only today"""
    skin, flesh, stone = '#4c5a40', '#d9d288', '#8a5a40'
    body = lambda q, x=0, y=0: smooth([(430 + x + (u - 430) * q, 570 + y + (v - 570) * q) for u, v in ((830, 50), (930, 110), (940, 260), (850, 450), (800, 640), (670, 850), (450, 950), (210, 900), (60, 720), (90, 480), (270, 300), (480, 200), (650, 80))], True)
    with relief(p, 300, 0.5, 0.4):
        p.path(body(1), skin)
    speckles(p, body(1), (60, 60, 940, 950), 160, 9, lt(skin, 0.35), 0.4)
    cut = body(0.9, -14, -16)
    p.path(cut, '#8fa05a')
    with relief(p, 50, 0.25, 0.35):
        p.path(body(0.85, -14, -16), p.rad((0, lt(flesh, 0.3)), (0.6, flesh), (1, '#a9b468'), at=(0.42, 0.6, 0.62)))
    soft(p, oval(424, 590, 206, 204), '#7a6a34', 0.5, 10)
    with relief(p, 300, 0.5, 0.4):
        p.path(oval(414, 570, 186, 184), glowing(p, stone))
    p.path(ribbon([(300, 640, 3), (400, 600, 11), (470, 480, 3)]), dk(stone, 0.4), 'filter="url(#b2)" opacity=".6"')
    soft(p, ribbon([(270, 560, 4), (310, 470, 40), (400, 420, 4)]), '#f2d8b8', 0.6, 4)


# ================================================================ thieves
@painted
def mouse(p):
    """a crumb is a meal"""
    c, pale = '#bcb5b2', '#e9e0d4'
    with relief(p, 40, 0.5, 0.4):
        bar(p, [(640, 880, 44), (800, 940, 38), (930, 880, 32), (940, 740, 26), (860, 700, 18)], BLUSH)
    with relief(p, 320, 0.5, 0.4):
        body = fur(p, [(330, 470, 0), (540, 470, 0), (700, 620, 4), (760, 800, 6), (690, 930, 4), (480, 955, 0), (300, 930, 0), (250, 780, 0), (270, 600, 0)], c, (450, 280),
                   [(oval(370, 770, 110, 190), pale, 24)])  # fmt: skip
    shade(p, body, 430, 540, 240, 80)
    with relief(p, 50, 0.5, 0.4):
        bar(p, [(520, 940, 56), (400, 944, 54)], BLUSH)
        bar(p, [(340, 946, 50), (260, 944, 46)], BLUSH)
    with p.group(tf='translate(400,350) rotate(-6)'):
        for x, y, r in ((226, -190, 136), (-130, -220, 126)):
            with relief(p, 130, 0.5, 0.45):
                p.path(oval(x, y, r, r * 1.02), c)
            p.path(oval(x - 4, y + 12, r * 0.7, r * 0.74), BLUSH, 'filter="url(#b4)"')
        with relief(p, 270, 0.5, 0.45):
            fur(p, [(40, -200, 0), (180, -130, 0), (250, 10, 8), (220, 140, 10), (90, 206, 4), (-90, 200, 0), (-230, 150, 0), (-290, 90, 0), (-230, -10, 0), (-110, -150, 0)], c, (60, -40),
                [(smooth([(-330, 110), (-160, 80), (0, 130), (200, 130), (160, 280), (-200, 280)], True), pale, 10)])  # fmt: skip
        eye(p, -126, 0, 36, '#4a3a38')
        eye(p, 70, 10, 42, '#4a3a38')
        nose(p, -272, 92, 32, '#c27f78')
        p.line('M-256 120Q-220 160 -160 150', '#5a4444', 9, 0.8)
        for k in (-1, 0, 1):
            p.path(ribbon([(-150, 110 + k * 14, 6), (-20, 110 + k * 30, 6), (110, 130 + k * 50, 1)]), '#6a5a5a', 'opacity=".5"')
    with relief(p, 80, 0.5, 0.45):
        p.path(poly(((170, 660), (330, 590), (350, 700), (200, 770))), '#e3b452', 'stroke="#e3b452" stroke-width="26" stroke-linejoin="round"')
    p.path(oval(250, 690, 20, 18), dk('#e3b452', 0.36))
    leg(p, [(470, 620, 120), (430, 740, 70), (330, 730, 48)], c, n=0)
    with relief(p, 30, 0.4, 0.4):
        for k in (-1, 0, 1):
            bar(p, [(330, 726 + k * 16, 22), (296, 716 + k * 20, 19)], BLUSH)


@painted
def raccoon(p):
    """on tiptoe, with a biscuit that was not its own"""
    c, dark, pale = '#98918f', '#453c42', '#e6ddd0'
    with relief(p, 130, 0.5, 0.4):
        tail = [(700, 300, 0), (800, 220, 12), (920, 200, 16), (990, 260, 14), (980, 350, 16), (880, 390, 16), (740, 400, 0)]
        fur(p, tail, c, (700, 320), [(ribbon([(x, 150, 44), (x + 26, 300, 50), (x - 10, 440, 44)]), dark, 4) for x in (780, 868, 954)], 60)
    for pts in ([(640, 400, 110), (690, 480, 56), (740, 530, 50)], [(400, 400, 90), (420, 490, 50), (400, 540, 46)]):
        with relief(p, 60, 0.5, 0.3):
            bar(p, pts, mix(c, dark, 0.7))
    with relief(p, 240, 0.5, 0.4):
        fur(p, [(300, 260, 0), (420, 170, 6), (570, 130, 10), (710, 190, 10), (780, 320, 8), (740, 430, 8), (560, 450, 12), (400, 450, 10), (300, 400, 0)], c, (300, 250),
            [(ribbon([(330, 200, 40), (540, 130, 80), (740, 220, 40)]), mix(c, dark, 0.5), 24)], 110)  # fmt: skip
    leg(p, [(620, 360, 150), (640, 470, 66), (590, 536, 54)], c, dark, n=3, size=80)
    leg(p, [(380, 360, 120), (330, 470, 62), (290, 536, 52)], c, dark, n=3, size=80)
    with p.group(tf='translate(226,270) rotate(-4) scale(.78)'):
        for x, y in ((-150, -160), (150, -166)):
            with relief(p, 80, 0.5, 0.45):
                p.path(oval(x, y, 70, 72), mix(c, dark, 0.3))
            p.path(oval(x, y + 8, 42, 46), pale, 'filter="url(#b4)"')
        with relief(p, 250, 0.5, 0.45):
            fur(p, [(0, -190, 0), (130, -160, 0), (216, -50, 8), (270, 70, 30), (170, 150, 24), (60, 200, 0), (-60, 200, 0), (-170, 150, 24), (-270, 70, 30), (-216, -50, 8), (-130, -160, 0)], c, (0, -40),
                [(ribbon([(-260, -10, 90), (0, -70, 90), (260, -10, 90)]), pale, 10), (smooth([(-290, 60), (-170, -50), (-60, -30), (0, 20), (60, -30), (170, -50), (290, 60), (150, 110), (0, 60), (-150, 110)], True), dark, 4),
                 (oval(0, 170, 130, 90), pale, 10)])  # fmt: skip
        eye(p, -100, 10, 34, '#8a5a34')
        eye(p, 100, 10, 34, '#8a5a34')
        with relief(p, 90, 0.35, 0.4):
            p.path(smooth([(-50, 60), (0, 20), (50, 60), (70, 130), (0, 170), (-70, 130)], True), pale)
        nose(p, 0, 78, 36)
        with relief(p, 60, 0.5, 0.45):
            p.path(oval(0, 200, 96, 62), '#d09a5a')
        for x, y in ((-40, 196), (10, 222), (50, 190)):
            p.path(oval(x, y, 13, 11), '#5e3e34')
        p.path(ribbon([(-74, 142, 4), (0, 168, 20), (74, 142, 4)]), pale)


# ================================================================ with wings, with claws
@painted
def butterfly(p):
    """a bird was nearly quick enough"""
    blue, dark = '#5d93b8', '#3d3c4a'
    for side in (-1, 1):
        at = lambda *pts: [(500 + side * x, y, *w) for x, y, *w in pts]
        for shape, c, size in (
            (at((30, 560), (180, 540), (330, 610), (360, 740), (290, 880), (190, 850), (90, 760)), dk(blue, 0.1), 190),
            (at((20, 480), (120, 280), (300, 150), (450, 130), (480, 230), (430, 440), (330, 580), (140, 590)), blue, 230),
        ):
            d = smooth(shape, True)
            with relief(p, size, 0.45, 0.4), bitten(p, *(((800, 900, 64),) if side > 0 else ())):
                p.path(d, dark)
                x, y = shape[0]
                middle = smooth([(x + (u - x) * 0.82, y + (v - y) * 0.82) for u, v in shape], True)
                p.path(middle, p.rad((0, lt(c, 0.45)), (0.7, c), (1, dk(c, 0.22)), at=(0.5, 0.5, 0.6)))
                for u, v in shape[1:-1]:
                    p.path(ribbon([(x, y, 14), ((x + u) / 2, (y + v) / 2 - 12, 11), (u, v, 8)]), dark, 'opacity=".75"')
                for (u, v), (s, t) in zip(shape[1:], shape[2:]):
                    p.path(oval(x + ((u + s) / 2 - x) * 0.93, y + ((v + t) / 2 - y) * 0.93, 17, 16), CHINA)
        p.path(ribbon(at((14, 360, 9), (60, 230, 11), (130, 130, 9))), dark)
        p.path(oval(500 + side * 134, 124, 20, 20), dark)
    with relief(p, 80, 0.5, 0.5):
        p.path(ribbon([(500, 360, 40), (500, 440, 80), (500, 530, 66), (500, 640, 60), (500, 800, 14)]) + oval(500, 366, 50, 46), '#5c5058')
    for y in (580, 630, 680, 730):
        p.line(f'M{470+(y-580)*.1:.0f} {y}Q500 {y+14} {530-(y-580)*.1:.0f} {y}', '#a89a94', 9, 0.6)


def plumage(p, d, c, rows, size):
    """feathers like tiles; rows: x, y of the first and of the last one, how many"""
    with p.group(clip=d):
        for x, y, u, v, n in rows:
            for k in range(n):
                a, b = x + (u - x) * k / max(1, n - 1), y + (v - y) * k / max(1, n - 1)
                p.path(f'M{a-size*.6:.0f} {b-size*.5:.0f}Q{a-size*.5:.0f} {b+size*.5:.0f} {a} {b+size*.5:.0f}Q{a+size*.5:.0f} {b+size*.5:.0f} {a+size*.6:.0f} {b-size*.5:.0f}', 'none', f'stroke="{dk(c, 0.45)}" stroke-width="9" stroke-opacity=".45"')


@painted
def parrot(p):
    """thinks about what it will say next"""
    green, red, yellow = '#6f9a5a', '#bd5244', '#d2b45c'
    with relief(p, 60, 0.5, 0.4):
        for k, c in enumerate((dk(green, 0.3), '#5f8796', green)):
            bar(p, [(560 + k * 20, 640 - k * 10, 100), (740 + k * 16, 800 - k * 20, 80), (900 + k * 14, 920 - k * 44, 36)], c)
    with relief(p, 60, 0.5, 0.4):
        bar(p, [(140, 890, 60), (420, 876, 66), (700, 900, 56)], '#94705a')
        bar(p, [(240, 880, 30), (180, 820, 24)], '#94705a')
    d = smooth([(200, 300), (330, 210), (470, 290), (600, 450), (680, 620), (640, 760), (500, 850), (330, 830), (210, 700), (180, 500)], True)
    with relief(p, 330, 0.5, 0.4):
        p.path(d, p.lin((0, lt(green, 0.1)), (1, green)))
        with p.group(clip=d):
            soft(p, oval(270, 640, 110, 190), '#b5bd74', 0.8, 24)
    plumage(p, d, green, [(200 + j % 2 * 36, 470 + j * 64, 420 + j % 2 * 36, 470 + j * 64, 4) for j in range(6)], 70)
    wing = smooth([(430, 400), (560, 420), (680, 560), (760, 740), (780, 850), (640, 800), (480, 700), (400, 540)], True)
    with p.group(clip=d):
        soft(p, wing, '#2c4030', 0.5, 10)
    with relief(p, 150, 0.5, 0.45):
        for k, c in enumerate(('#5f8796', '#5f8796', yellow, green)):
            p.path(ribbon([(480, 480 - k * 6, 90), (600 - k * 22, 640 - k * 16, 116), (770 - k * 54, 850 - k * 46, 10)]), c)
        p.path(smooth([(410, 420), (540, 410), (640, 520), (640, 620), (520, 640), (420, 560)], True), dk(green, 0.1))
    plumage(p, wing, green, [(440, 490, 590, 490, 3), (470, 560, 620, 560, 3)], 66)
    for x in (330, 450):
        with relief(p, 40, 0.5, 0.4):
            for u in (-30, 2, 34):
                bar(p, [(x + u * 0.6, 836, 30), (x + u, 892, 28)], '#a8998e')
    with p.group(tf='translate(290,240) rotate(-8)'):
        with relief(p, 250, 0.5, 0.4):
            fur(p, [(0, -180, 0), (130, -140, 0), (196, 0, 0), (170, 130, 18), (40, 190, 22), (-100, 160, 18), (-170, 40, 0), (-140, -110, 0)], red, (-40, -60), n=70, size=44)
        p.path(oval(-20, -10, 84, 78), '#f0e4d0', 'filter="url(#b4)"')
        with relief(p, 90, 0.5, 0.45):
            p.path('M-130 60C-130 110 -110 140 -80 140L-60 60Z', '#6a5c5c')
            p.path('M-90 -70C-210 -70 -270 30 -226 160C-200 90 -140 90 -80 90Q-40 10 -90 -70Z', '#ddc79a')
        eye(p, -10, -14, 36, '#b07a34', 0.86)


def pincer(p, x, y, turn, s, c):
    """opens upwards"""
    a = math.radians(turn)
    at = lambda pts: smooth([(x + s * (u * math.cos(a) - v * math.sin(a)), y + s * (u * math.sin(a) + v * math.cos(a))) for u, v in pts], True)
    with relief(p, 120 * s, 0.5, 0.45):
        p.path(at([(10, -60), (60, -130), (70, -230), (110, -160), (120, -60), (70, 40), (20, 40)]), dk(c, 0.08))
        p.path(at([(0, 70), (-80, 20), (-120, -90), (-90, -220), (-10, -300), (-20, -200), (20, -90), (70, -20), (50, 50)]), c)
    for u, v in ((-24, -190), (-14, -140), (8, -94)):
        p.path(oval(x + s * (u * math.cos(a) - v * math.sin(a)), y + s * (u * math.sin(a) + v * math.cos(a)), 12 * s, 12 * s), '#f0d8c0')


@painted
def lobster(p):
    """one claw wears a bow"""
    c = '#cb4a3c'
    for side in (-1, 1):
        p.path(ribbon([(500 + side * 30, 360, 13), (500 + side * 90, 200, 13), (500 + side * 60, 60, 11), (500 + side * 110, 10, 5)]), dk(c, 0.1))
        with relief(p, 36, 0.5, 0.4):
            for k in range(4):
                y = 440 + k * 52
                p.path(limb([(500 + side * 60, y, 30), (500 + side * 200, y + 6 + k * 14, 28), (500 + side * (270 - k * 14), y + 90 + k * 10, 17)]), dk(c, 0.08))
            bar(p, [(500 + side * 70, 390, 54), (500 + side * 200, 400, 48), (500 + side * 250, 310, 56)], c)
        pincer(p, 500 + side * 244, 270, side * 8, 0.92 if side < 0 else 0.8, c)
    with relief(p, 60, 0.5, 0.4):
        for a in (-0.95, 0.95, -0.5, 0.5, 0):
            p.path(leaf(500, 836, 156, 1.57 + a, 0.5), dk(c, 0.06))
    for k in range(6, -1, -1):
        y, w = 560 + k * 48, 124 - k * 9
        with relief(p, 90, 0.5, 0.45):
            p.path(smooth([(500 - w, y), (500, y - 36), (500 + w, y), (500 + w * 0.9, y + 50), (500, y + 70), (500 - w * 0.9, y + 50)], True), mix(c, '#d98a62', 0.1 + k % 2 * 0.16))
    with relief(p, 190, 0.5, 0.45):
        p.path(smooth([(500, 270), (570, 330), (636, 440), (630, 560), (500, 610), (370, 560), (364, 440), (430, 330)], True), c)
    p.path(ribbon([(386, 500, 3), (500, 560, 15), (614, 500, 3)]), dk(c, 0.5), 'opacity=".6"')
    speckles(p, oval(500, 440, 110, 110), (400, 340, 600, 540), 22, 8, '#eab08c', 0.5)
    for x in (446, 554):
        eye(p, x, 344, 26, '#5a3a2c')
    with relief(p, 40, 0.5, 0.45):
        for s in (-1, 1):
            p.path(ribbon([(740, 320, 20), (740 + s * 34, 370, 30), (740 + s * 40, 430, 34)]), dk(TEAL, 0.12))
            p.path(f'M740 316L{740+s*96} 262Q{740+s*112} 316 {740+s*96} 372Z', TEAL, f'stroke="{TEAL}" stroke-width="14" stroke-linejoin="round"')
        p.path(oval(740, 316, 28, 30), lt(TEAL, 0.2))


@painted
def crab(p):
    """waves with the larger claw"""
    c = '#d96e38'
    for side in (-1, 1):
        with relief(p, 46, 0.5, 0.4):
            for k in range(4):
                y = 470 + k * 40
                p.path(limb([(500 + side * 200, y, 46), (500 + side * (400 - k * 34), y - 30 + k * 34, 42), (500 + side * (470 - k * 50), y + 120 + k * 16, 16)]), dk(c, 0.12))
            bar(p, [(500 + side * 210, 420, 70), (500 + side * 330, 350, 60), (500 + side * 330, 270, 66)], c)
        pincer(p, 500 + side * 320, 236, side * -14, 0.66 if side < 0 else 0.84, c)
        with relief(p, 30, 0.5, 0.4):
            bar(p, [(500 + side * 80, 360, 36), (500 + side * 92, 260, 34)], c)
    d = smooth([(210, 400), (350, 320), (500, 304), (650, 320), (790, 400), (800, 500), (700, 630), (500, 690), (300, 630), (200, 500)], True)
    with relief(p, 300, 0.5, 0.45):
        p.path(d, glowing(p, c))
        with p.group(clip=d):
            soft(p, oval(500, 690, 240, 90), '#f0c898', 0.75, 24)
    speckles(p, d, (240, 330, 760, 460), 26, 12, '#f2c49c', 0.55)
    for x in (408, 592):
        with relief(p, 60, 0.35, 0.4):
            p.path(oval(x, 236, 52, 54), '#f0e4d2')
        eye(p, x + 6, 240, 34, '#5a3a2c')
    p.path(ribbon([(400, 520, 4), (450, 566, 13), (530, 572, 14), (610, 520, 4)]), '#6a2c24')


# ================================================================ in corners
@painted
def mouse_trap(p):
    """a crate on a stick: whoever set it wants to hurt nobody"""
    c, cheese = '#b4835a', '#e6b950'
    with p.group(blur=10, op=0.5):
        p.path(poly(((110, 890), (780, 880), (700, 960), (200, 960))), '#2f2024')
    p.path(poly(((152, 470), (242, 610), (770, 892), (560, 730))), '#3a2628')
    p.path(poly(((352, 90), (442, 230), (972, 512), (882, 372))), lt(c, 0.3), f'stroke="{lt(c, 0.3)}" stroke-width="10" stroke-linejoin="round"')
    p.path(poly(((352, 90), (442, 230), (242, 610), (152, 470))), dk(c, 0.2), f'stroke="{dk(c, 0.2)}" stroke-width="10" stroke-linejoin="round"')
    for t in (0.34, 0.67):
        p.line(f'M{352-200*t:.0f} {90+380*t:.0f}L{442-200*t:.0f} {230+380*t:.0f}', dk(c, 0.6), 13)
    with p.group(tf='translate(770,892) rotate(28)'):
        p.path(box(-596, -428, 596, 428), dk(c, 0.6))
        for k in range(3):
            wood(p, box(-600, -430 + k * 147, 600, 136, 8), mix(c, lt(c, 0.3), k % 2 * 0.5))
        for x in (-590, -80):
            wood(p, box(x, -430, 70, 430, 8), lt(c, 0.12), 'V')
            for y in (-362, -215, -70):
                p.path(oval(x + 35, y, 12, 12), '#5a4a48')
    with relief(p, 90, 0.45, 0.45):
        p.path('M330 880L520 800L560 850V930L330 960Z', cheese)
    for x, y, r in ((400, 910, 22), (490, 884, 28), (440, 870, 12)):
        p.path(oval(x, y, r, r), dk(cheese, 0.34))
    with relief(p, 40, 0.5, 0.5):
        bar(p, [(240, 610, 44), (232, 760, 46), (240, 930, 44)], '#c9a273')
    p.line('M236 800Q150 850 110 920T20 960', '#e0d0ac', 17)
    p.line('M214 792H262M212 808H260', '#e0d0ac', 14)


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
