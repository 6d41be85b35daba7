"""What a kitchen keeps: bread and sweets, fruit and roots, and those who steal from it."""
from contextlib import contextmanager

from baking.own import painted
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from beasts import eye, fur, leg, nose, shade, toes
from figures.brush import curve, ribbon
from treats import green_leaf, pores

CRUMB, CRUST, BROWN, LEAF, CHINA = '#eeddb8', '#c68d4e', '#7a4a2e', '#66834a', '#e9e2d4'
RED, TEAL, GOLD, BLUSH = '#b9564c', '#5d8f8e', '#d8a94e', '#dca898'


def round_light(p, c, dark='#5a2a30', at=(0.36, 0.32, 0.74)):
    return p.rad((0, lt(c, 0.34)), (0.35, lt(c, 0.08)), (0.75, mix(c, dark, 0.2)), (1, mix(c, dark, 0.46)), at=at)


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
    p.path(slice_of_bread(450, 582, 1.07, 0.83), '#cfa470')
    slant = lambda x, s: smooth([(x + u * 0.88 * s + v * 0.1, 606 + v * s) for u, v in LOAF], True)  # cut, it leans to the left
    soft(p, slant(326, 1.12), '#5a3020', 0.5, 10)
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
        p.path(d, round_light(p, c, '#6a3a24', (0.42, 0.4, 0.66)))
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


# ================================================================ vegetables
@painted
def tomato(p):
    """ripened on the window sill; its shoulders are still green"""
    c = '#cf4234'
    d = smooth([(500, 260), (620, 214), (760, 236), (910, 350), (960, 540), (900, 750), (740, 890), (500, 924), (260, 890), (100, 750), (40, 540), (90, 350), (240, 236), (380, 214)], True)
    with relief(p, 440, 0.5, 0.3):
        p.path(d, round_light(p, c))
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
        p.path(d, round_light(p, c, dark))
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
    c = '#d39a5a'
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
        p.path(d, round_light(p, c, '#4a2a28'))
    speckles(p, d, (90, 110, 930, 910), 90, 9, (dk(c, 0.5), lt(c, 0.4)), 0.35)
    with p.group(clip=d):
        for x, y, r in ((260, 760, 110), (820, 400, 90), (560, 780, 70), (360, 400, 50)):  # earth
            soft(p, smooth([(x + math.cos(a) * r * p.r.uniform(0.6, 1.3), y + math.sin(a) * r * p.r.uniform(0.4, 0.8)) for a in range(6)], True), '#6a4a38', 0.42, 4)
    for x, y, a in ((320, 560, -30), (540, 420, -40), (460, 680, -20), (720, 300, -40), (690, 560, -50), (220, 680, -10)):
        u, v = math.cos(math.radians(a)) * 44, math.sin(math.radians(a)) * 44
        p.path(ribbon([(x - u, y - v, 2), (x + v * 0.3, y - u * 0.3 + 12, 18), (x + u, y + v, 2)]), dk(c, 0.62), 'filter="url(#b2)" opacity=".8"')
        p.path(ribbon([(x - u, y - v + 12, 2), (x + v * 0.3, y - u * 0.3 + 28, 14), (x + u, y + v + 12, 2)]), lt(c, 0.5), 'filter="url(#b2)" opacity=".7"')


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
    c, honey, wood_ = '#c8854a', '#e6ae44', '#a5754a'
    with relief(p, 60, 0.5, 0.45):
        bar(p, [(560, 260, 46), (700, 110, 46), (790, 30, 54)], wood_)
    d = smooth([(250, 250), (750, 250), (830, 400), (890, 590), (840, 800), (720, 950), (500, 975), (280, 950), (160, 800), (110, 590), (170, 400)], True)
    with relief(p, 400, 0.5, 0.35):
        p.path(d, round_light(p, c, '#4a2424'))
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
        p.path(d, round_light(p, c))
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
    p.path(oval(640, 106, 34, 32), round_light(p, GOLD))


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
        p.path(d, round_light(p, c, '#2c3a30'))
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
