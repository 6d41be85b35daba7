"""The clock of the stargazer, close by: its sky has lost four stars, and its cupboard counts them. Pictures from back to front."""
from baking.paint import *
from baking.stage import CLOSE_UP, HEIGHT, WIDTH, Piece, bake_scene

from desert_life import goat
from figures.brush import form
from furniture import stud
from things.materials import disc, rod, star

FULL = (0, 0, WIDTH, HEIGHT)
BRASS, LAPIS, WINE, CEDAR, TILE = '#e0a83c', '#1f3f8c', '#a8384c', '#8a4a32', '#3f9aa4'
FLOOR = 1660
SKY = dict(x=710, y=660, r=372)
FIGURE = dict(x=664, y=890, s=1.0)  # the goat that the stars draw: its feet, its size
STARS = {'tail': (-148, -360), 'back': (-120, -280), 'neck': (92, -270), 'horn': (140, -478), 'nose': (262, -384), 'fore': (92, -16), 'hind': (-108, -16)}
MISSING = 'horn', 'hind', 'tail', 'fore'  # in the order in which they come back
LINES = ('tail', 'back'), ('back', 'neck'), ('neck', 'horn'), ('horn', 'nose'), ('nose', 'neck'), ('neck', 'fore'), ('back', 'hind')
CODE = '3524'
MEDALLIONS = (252, 222), (560, 106), (860, 106), (1168, 222)
GROUPS = {  # stars on a medallion: as many as the digit
    '2': [(-26, 18), (24, -20)],
    '3': [(-30, 20), (0, -28), (30, 16)],
    '4': [(-34, -14), (-6, 24), (20, -26), (38, 18)],
    '5': [(-38, 8), (-16, -30), (4, 4), (26, -24), (30, 32)],
}


def spot(name):
    u, v = STARS[name]
    return FIGURE['x'] + FIGURE['s'] * u, FIGURE['y'] + FIGURE['s'] * v


def tower_wall(p):
    p.path(box(0, 0, WIDTH, FLOOR), p.lin((0, '#3c3a70'), (0.5, '#6a4a6c'), (1, '#6a4450')))
    for x in (40, 1380):
        p.path(oval(x, 900, 460, 800), p.rad((0, '#ffc878/.85'), (0.4, '#f09a50/.4'), (1, '#f09a50/0')))
    p.texture(box(0, 0, WIDTH, FLOOR), 'plaster', 0.3)
    p.texture(box(0, 0, WIDTH, FLOOR), 'rough', 0.2)


def case(p):
    """of cedar, inlaid with tiles and brass"""
    body = f'M130 {FLOOR+20}V300Q130 20 710 -10Q1290 20 1290 300V{FLOOR+20}Z'
    p.shadow(body, 24, 0.7, 24, 0)
    wood(p, body, CEDAR, 'V')
    inner = f'M190 {FLOOR}V330Q190 70 710 40Q1230 70 1230 330V{FLOOR}Z'
    for w, c in ((26, dk(CEDAR, 0.5)), (16, BRASS), (5, '#fff0b8')):
        p.line(inner, c, w)
    wood(p, inner, dk(CEDAR, 0.14), 'V')
    for side in (-1, 1):  # inlaid stars down the sides
        for k in range(9):
            x, y = 710 + side * 548, 360 + k * 148
            p.path(star(x, y, 30, 8, 0.55), '#f2d28a')
            p.path(oval(x, y, 9, 9), TILE)
    for u, v in MEDALLIONS:
        disc(p, u, v, 92, BRASS)
    for y in (1080, 1352):
        ledge = box(150, y, 1120, 44, 8)
        p.shadow(ledge, 10, 0.6, 6, 18)
        wood(p, ledge, lt(CEDAR, 0.12))
        p.path(box(150, y + 34, 1120, 8), BRASS)
    for x in (214, 1206):  # small pillars
        for y0, y1 in ((1124, 1352), (1396, FLOOR)):
            d = box(x - 24, y0, 48, y1 - y0)
            p.path(d, p.lin((0, dk(BRASS, 0.35)), (0.3, '#fff0b8'), (0.55, BRASS), (1, dk(BRASS, 0.5)), to=(1, 0)))
            for k in range(5):
                v = y0 + 20 + k * (y1 - y0 - 40) / 4
                p.line(f'M{x-24} {v-14:.0f}Q{x} {v:.0f} {x+24} {v+10:.0f}', WINE, 9, 0.8)


def dial(p):
    x, y, r = SKY.values()
    disc(p, x, y, r + 92, BRASS)
    p.path(oval(x, y, r + 66, r + 66), dk(BRASS, 0.45))
    disc(p, x, y, r + 60, '#f2cf80')
    for k in range(24):
        a = k * math.pi / 12
        u, v = x + (r + 30) * math.sin(a), y - (r + 30) * math.cos(a)
        p.path(star(u, v, 24 if k % 6 == 0 else 13, 8 if k % 6 == 0 else 4, 0.45), WINE if k % 6 == 0 else LAPIS)
    for k in range(120):
        a = k * math.pi / 60
        p.line(f'M{x+(r+56)*math.sin(a):.0f} {y-(r+56)*math.cos(a):.0f}L{x+(r+48)*math.sin(a):.0f} {y-(r+48)*math.cos(a):.0f}', '#7a4a20', 3)
    p.path(oval(x, y, r + 5, r + 5), '#4a2c14')


def back():
    p = Pic(FULL, 321)
    tower_wall(p)
    case(p)
    dial(p)
    d = box(0, FLOOR, WIDTH, HEIGHT - FLOOR)
    p.path(d, '#5a3440')
    across = lambda x, y: 710 + (x - 710) * (y - 900) / (HEIGHT - 900)
    rows = [FLOOR, 1730, 1826, HEIGHT + 20]
    for row, (y0, y1) in enumerate(zip(rows, rows[1:])):
        for k in range(-7, 8):
            a, b = 710 + (k + row % 2 * 0.5) * 220 + 5, 710 + (k + 1 + row % 2 * 0.5) * 220 - 5
            t = mix('#b06a58', p.r.choice(('#c98a68', '#8a5050')), p.r.random())
            p.path(poly(((across(a, y0), y0 + 3), (across(b, y0), y0 + 3), (across(b, y1), y1 - 4), (across(a, y1), y1 - 4))), p.lin((0, dk(t, 0.2)), (1, t)))
    p.texture(d, 'rough', 0.4)
    p.path(box(0, FLOOR, WIDTH, 60), p.lin((0, '#140c24/.7'), (1, '#140c24/0')))
    return p


def sky(n):
    """with n of its four stars; with all of them the goat wakes, and the doors below spring open"""
    x, y, r = SKY.values()
    p = Piece(f'sky-{n}', (x - r - 10, y - r - 10, x + r + 10, 1352), 330 + n)
    d = oval(x, y, r, r)
    p.path(d, p.rad((0, '#3f7ac8'), (0.5, '#24509c'), (1, '#101f50'), at=(0.42, 0.36, 0.7)))
    with p.group(clip=d):
        with p.group(tf=f'rotate(-32 {x} {y})'):
            p.path(oval(x, y - 40, 420, 70), '#a8c8ff', 'opacity=".3" filter="url(#b24)"')
        for _ in range(130):
            u, v, s = p.r.uniform(x - r, x + r), p.r.uniform(y - r, y + r), p.r.uniform(1, 3)
            p.path(oval(u, v, s, s), '#ffffff', f'opacity="{p.r.uniform(.3, .9):.2f}"')
        if n == 4:
            with p.group(op=0.5):
                goat(p, FIGURE['x'], FIGURE['y'], FIGURE['s'])
            p.path(oval(x, y, r, r), p.rad((0, '#ffe9a8/.35'), (1, '#ffe9a8/0')))
    found = {*STARS} - {*MISSING[n:]}
    for a, b in LINES:
        lit = a in found and b in found
        p.line(poly((spot(a), spot(b)), False), '#fff3b8' if lit else '#8ab0e0', 7 if lit else 4, 0.95 if lit else 0.4, '' if lit else 'stroke-dasharray="4 16"')
    for name in STARS:
        u, v = spot(name)
        if name in found:
            p.path(oval(u, v, 62, 62), p.rad((0, '#fff6c0/.9'), (0.4, '#ffe08a/.35'), (1, '#ffe08a/0')))
            p.path(star(u, v, 34, 5, 0.46), '#ffe27a', 'stroke="#ffe27a" stroke-width="7" stroke-linejoin="round"')
            p.path(oval(u, v, 8, 8), '#ffffff')
        else:  # a socket
            p.path(star(u, v, 38, 5, 0.5), '#0c1638', 'stroke="#e0b050" stroke-width="8" stroke-linejoin="round"')
    with p.group(clip=d):
        p.line(d, '#050a20', 26, 0.6, 'filter="url(#b10)"')
        p.path(f'M{x-r*.8:.0f} {y-r*.3:.0f}Q{x-r*.6:.0f} {y-r*.86:.0f} {x} {y-r*.93:.0f}Q{x-r*.5:.0f} {y-r*.7:.0f} {x-r*.8:.0f} {y-r*.3:.0f}Z', '#ffffff', 'opacity=".2"')
    doors(p, n == 4)
    return p


def doors(p, opened):
    """a small stage under the dial"""
    x, top, foot, w = 710, 1140, 1350, 190
    frame = f'M{x-w-26} {foot}V{top+70}Q{x-w-20} {top-8} {x} {top-12}Q{x+w+20} {top-8} {x+w+26} {top+70}V{foot}Z'
    p.path(frame, p.lin((0, '#fff0b8'), (0.5, BRASS), (1, '#8a5420')))
    hole = f'M{x-w} {foot}V{top+80}Q{x-w+6} {top+14} {x} {top+10}Q{x+w-6} {top+14} {x+w} {top+80}V{foot}Z'
    p.path(hole, p.rad((0, '#fffbe0'), (0.4, '#ffd060'), (1, '#c9642c'), at=(0.5, 0.6, 0.7)) if opened else '#2c1420')
    with p.group(clip=hole):
        for side in (-1, 1):
            at = lambda u: x + side * u
            if opened:
                d = poly(((at(w), top), (at(w - 50), top + 26), (at(w - 50), foot - 14), (at(w), foot)))
            else:
                d = box(min(at(2), at(w)), top, w - 2, foot - top)
            wood(p, d, '#a84a3c', 'V')
            p.line(d, BRASS, 7)
            if not opened:
                p.path(star(at(98), top + 124, 52, 8, 0.55), '#f2d28a')
                p.path(oval(at(98), top + 124, 16, 16), TILE)
                stud(p, at(24), top + 130, 11)


def code():
    """four medallions with stars on them: to be counted"""
    p = Piece('code', (150, 10, 1270, 320), 340)
    for (u, v), digit in zip(MEDALLIONS, CODE):
        p.path(oval(u, v, 78, 78), p.rad((0, '#4a8ad0'), (0.7, '#24509c'), (1, '#142a60'), at=(0.4, 0.34, 0.8)))
        spots = [(u + a * 1.15, v + b * 1.15) for a, b in GROUPS[digit]]
        p.line(poly(spots, False), '#a8d0ff', 4, 0.7)
        for a, b in spots:
            p.path(oval(a, b, 32, 32), p.rad((0, '#fff6c0/.8'), (1, '#ffe08a/0')))
            p.path(star(a, b, 19, 5, 0.46), '#ffe98a', 'stroke="#ffe98a" stroke-width="5" stroke-linejoin="round"')
    return p


CUPBOARD = dict(x=450, y=1410, w=520, h=236)


def cupboard_door(p):
    x, y, w, h = CUPBOARD.values()
    wood(p, box(x, y, w, h, 6), '#a8583c')
    for u in (x + 90, x + w - 90):
        p.path(star(u, y + h / 2, 66, 8, 0.55), '#f2d28a')
        p.path(oval(u, y + h / 2, 22, 22), LAPIS)
    cx, cy = x + w / 2, y + h / 2
    disc(p, cx, cy, 88, BRASS)
    p.path(oval(cx, cy, 70, 70), LAPIS)
    for k in range(4):  # wheels to turn
        u = cx - 42 + k * 28
        p.path(box(u - 11, cy - 30, 22, 60, 6), p.lin((0, '#8a5420'), (0.5, '#fff3c0'), (1, '#8a5420')))
        p.path(star(u, cy, 8, 5, 0.46), WINE)


def cupboard(n):
    """shut, twice ajar, and open"""
    x, y, w, h = CUPBOARD.values()
    p = Piece(f'cupboard-{n}', (x - 190, y - 14, x + w + 30, y + h + 30), 341 + n)
    frame = box(x - 10, y - 10, w + 20, h + 20, 10)
    p.path(frame, p.lin((0, '#fff0b8'), (0.5, BRASS), (1, '#8a5420')))
    if n == 0:
        cupboard_door(p)
        return p
    inner = box(x, y, w, h, 6)
    p.path(inner, p.lin((0, '#1c0f18'), (1, '#5a3034')))
    p.path(oval(x + w / 2, y + h - 20, 230, 90), p.rad((0, '#a8d8ff/.5'), (1, '#a8d8ff/0')))
    for k in range(4):  # a lining of velvet
        p.line(f'M{x+10} {y+h-30+k*8}Q{x+w/2} {y+h-46+k*9} {x+w-10} {y+h-30+k*8}', WINE, 10)
    if n < 3:
        with p.group(tf=f'translate({x},{y+h/2}) skewY({-2*n}) scale({1-.3*n:.1f},{1+.02*n}) translate({-x},{-y-h/2})'):
            cupboard_door(p)
        return p
    door = poly(((x + 4, y + 2), (x - 150, y - 8), (x - 150, y + h + 20), (x + 4, y + h)))
    p.shadow(door, 10, 0.5, 10, 10)
    wood(p, door, '#8a4430', 'V')
    p.line(door, BRASS, 7)
    p.path(star(x - 74, y + h / 2 + 4, 44, 8, 0.55), '#f2d28a')
    return p


def pendulum(n):
    """swings in a slit beside the doors"""
    x, top = 1080, 1130
    p = Piece(f'pendulum-{n}', (x - 96, top - 4, x + 96, 1350), 345 + n)
    slit = box(x - 84, top, 168, 210, 30)
    p.path(slit, '#24121c')
    p.line(slit, BRASS, 9)
    with p.group(clip=slit):
        with p.group(tf=f'rotate({(-11, 11)[n]} {x} {top-200})'):
            rod(p, x, top - 20, x, top + 120, 13, BRASS)
            disc(p, x, top + 138, 46, BRASS)
            p.path(star(x, top + 138, 30, 8, 0.5), LAPIS)
    return p


def gears(p, x, y, r, c, teeth):
    d = poly([(x + r * (1, 0.84)[k // 2 % 2] * math.cos(k * math.pi / (2 * teeth)), y + r * (1, 0.84)[k // 2 % 2] * math.sin(k * math.pi / (2 * teeth))) for k in range(4 * teeth)])
    p.shadow(d, 4, 0.5, 4, 6)
    p.path(d, p.rad((0, lt(c, 0.6)), (0.6, c), (1, dk(c, 0.4)), at=(0.36, 0.3, 0.8)))
    for k in range(5):
        a = k * 2 * math.pi / 5
        p.path(oval(x + r * 0.5 * math.cos(a), y + r * 0.5 * math.sin(a), r * 0.16, r * 0.16), '#24121c')
    stud(p, x, y, r * 0.16, WINE)


def works(p):
    """wheels behind a slit on the other side"""
    slit = box(256, 1130, 168, 210, 30)
    p.path(slit, '#24121c')
    with p.group(clip=slit):
        for x, y, r, c, n in ((300, 1200, 66, BRASS, 12), (390, 1260, 56, '#c9743c', 10), (306, 1310, 46, '#b8c4cc', 9), (400, 1160, 34, BRASS, 8)):
            gears(p, x, y, r, c, n)
    p.line(slit, BRASS, 9)


def near():
    p = Pic(FULL, 350)
    works(p)
    for d in ('M0 0H260Q60 40 0 260Z', 'M0 0L170 170M0 90Q60 70 90 0M0 180Q120 130 180 0M0 60L230 20M60 0L24 236'):  # a web in the corner
        p.line(d, '#f0f4ff', 3, 0.45)
    return p


def front():
    """the corner of a carpet, and a chart that fell down"""
    p = Pic(FULL, 351)
    carpet = 'M-20 1800L300 1780L470 1980H-20Z'
    p.shadow(carpet, 10, 0.5, 8, 8)
    cloth(p, carpet, WINE, 16)
    p.line('M-20 1826L286 1806L440 1990', '#f2cf80', 12)
    p.line('M-20 1856L270 1836L400 1990', '#2f7f8c', 14)
    for x, y in ((60, 1910), (170, 1902), (280, 1930)):
        p.path(star(x, y, 34, 8, 0.55), '#f2cf80')
    for k in range(14):
        p.line(f'M{304+k*12} {1786+k*14.4:.0f}l26 -4', '#f6e6c0', 6)
    chart = 'M1020 1900L1330 1790L1440 1850V1980H1060Z'
    p.shadow(chart, 10, 0.5, 6, 10)
    p.path(chart, p.lin((0, '#fff6dc'), (1, '#d9bc90')))
    for k in range(4):
        p.line(f'M{1090+k*60} {1916-k*20}l90 -30l40 50', '#2c4f8c', 5, 0.6)
        p.path(star(1180 + k * 60, 1886 - k * 20, 16, 4, 0.3), WINE)
    return p


def light():
    p = Pic(FULL, 1)
    p.path(oval(710, 640, 700, 700), p.rad((0, '#a8d0ff/.2'), (1, '#a8d0ff/0')))
    for x in (0, 1420):
        p.path(oval(x, 1000, 620, 900), p.rad((0, '#ffb860/.3'), (1, '#ffb860/0')))
    return p


NEAR_ITEMS = """
golden-bird 710 1336 190 0 on
moon-pendant 710 1624 196 0 wall
spider 170 170 120 0 air
fallen-star 1170 1080 110 12 on
fallen-star 300 1352 110 -20 on
fallen-star 900 1790 120 20 flat
fallen-star 340 1800 120 -30 flat
oil-can 560 1800 190 0 on
winding-key 1200 1790 190 70 flat
"""
LAYERS = [
    (back, ''),
    *((lambda n=n: sky(n), '') for n in range(5)),
    (code, ''),
    *((lambda n=n: cupboard(n), '') for n in range(4)),
    *((lambda n=n: pendulum(n), '') for n in range(2)),
    (near, NEAR_ITEMS),
    (front, ''),
]


def bake(folder):
    bake_scene(folder, 'star_clock', LAYERS, light, CLOSE_UP, code=CODE)
