"""Behind the curtain of a circus. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.stage import CLOSE_UP, HEIGHT, WIDTH, Piece, bake_scene

from furniture import BRASS, NIGHT, WALNUT, gilded, stud
from things.sport import softball

FULL = (0, 0, WIDTH, HEIGHT)
RED, CREAM, TEAL, IRON = '#c9483f', '#f0e2c4', '#3f8a8c', '#5a6672'
FLOOR = 1200
CODE = '4729'
DIGITS = {  # how a hand writes them, in a box of 1 × 1.6
    '1': [(0.2, 0.4), (0.55, 0), (0.52, 1.6)],
    '2': [(0.05, 0.4), (0.3, 0), (0.8, 0.15), (0.75, 0.6), (0.1, 1.55), (0.9, 1.5)],
    '3': [(0.1, 0.1), (0.75, 0.1), (0.4, 0.7), (0.85, 1.1), (0.5, 1.6), (0.05, 1.4)],
    '4': [(0.6, 0), (0.05, 1.0), (0.95, 0.95), (0.7, 0.9), (0.68, 0.5), (0.66, 1.6)],
    '5': [(0.85, 0), (0.2, 0.05), (0.15, 0.65), (0.7, 0.6), (0.8, 1.2), (0.4, 1.6), (0.05, 1.4)],
    '6': [(0.7, 0), (0.15, 0.8), (0.2, 1.5), (0.7, 1.5), (0.75, 0.95), (0.2, 1.0)],
    '7': [(0.05, 0.05), (0.9, 0), (0.55, 0.75), (0.35, 1.6)],
    '8': [(0.75, 0.2), (0.3, 0), (0.2, 0.5), (0.8, 1.1), (0.5, 1.6), (0.1, 1.2), (0.7, 0.55), (0.75, 0.2)],
    '9': [(0.8, 0.5), (0.3, 0.7), (0.15, 0.25), (0.6, 0), (0.8, 0.4), (0.6, 1.6)],
}


def star(x, y, r, turn=0.0):
    return poly([(x + r * (1, 0.42)[k % 2] * math.sin(k * math.pi / 5 + turn), y - r * (1, 0.42)[k % 2] * math.cos(k * math.pi / 5 + turn)) for k in range(10)])


def wall(p):
    p.path(box(0, 0, WIDTH, FLOOR), CREAM)
    for k in range(-7, 8):
        a, b = 710 + (k - 0.25) * 190, 710 + (k + 0.25) * 190
        d = poly(((710 + (a - 710) * 0.30, -20), (710 + (b - 710) * 0.30, -20), (b, FLOOR), (a, FLOOR)))
        p.path(d, p.lin((0, dk(RED, 0.25)), (0.5, RED), (1, dk(RED, 0.15))))
    d = box(0, 0, WIDTH, FLOOR)
    p.texture(d, 'cloth', 0.45)
    with p.group(clip=d):
        for k in range(-7, 8):
            x = 710 + k * 190 + 95
            p.line(f'M{710+(x-710)*.3} -20L{x} {FLOOR}', '#4a1c28', 44, 0.22, 'filter="url(#b10)"')
    p.path(d, p.rad((0, '#fff0c0/.22'), (0.5, '#3a1a30/.10'), (1, '#1c0c1e/.62'), at=(0.5, 0.52, 0.75)))


def arena(p):
    """the ring, seen through the curtain"""
    x, w, top = 500, 420, 420
    d = f'M{x} {FLOOR}V{top+120}Q{x+w/2} {top-70} {x+w} {top+120}V{FLOOR}Z'
    p.shadow(d, 24, 0.6, 0, 0)
    with p.group(clip=d):
        p.path(d, p.lin((0, '#2a1c44'), (0.5, '#5a3a6c'), (1, '#e0a860')))
        for row in range(6):  # people
            for k in range(12):
                u, v = x + 10 + k * 38 + row % 2 * 19, top + 250 + row * 62
                c = mix('#4a3060', '#9a6080', row / 6)
                p.path(oval(u, v, 15, 18), lt(c, 0.1))
                p.path(f'M{u-24} {v+64}Q{u-22} {v+16} {u} {v+16}Q{u+22} {v+16} {u+24} {v+64}Z', c)
        p.path(oval(x + w / 2, FLOOR - 20, 300, 110), p.lin((0, '#c9483f'), (1, '#8a2c34')))
        p.path(oval(x + w / 2, FLOOR - 4, 270, 90), '#edc88a')
        for u in (-150, 30):
            p.path(poly(((x + w / 2 + u, top - 20), (x + w / 2 + u + 60, top - 20), (x + w / 2 + 120 - u * 0.5, FLOOR), (x + w / 2 - 140 - u * 0.5, FLOOR))), p.lin((0, '#fffbe0/.55'), (1, '#fffbe0/.08')))
    for side, edge in ((1, x - 50), (-1, x + w + 50)):
        at = lambda u: edge + side * u
        c = f'M{at(0)} {top-60}H{at(250)}Q{at(236)} {top+190} {at(96)} {top+440}Q{at(128)} {top+600} {at(130)} {FLOOR+12}H{at(0)}Z'
        p.shadow(c, 10, 0.55, side * 8, 6)
        p.path(c, p.lin((0, lt(TEAL, 0.1)), (0.6, TEAL), (1, dk(TEAL, 0.35))))
        p.texture(c, 'cloth', 0.4)
        with p.group(clip=c):
            for k in range(4):
                p.line(f'M{at(220-k*56)} {top-60}Q{at(170-k*40)} {top+230} {at(80-k*14)} {top+440}L{at(112-k*30)} {FLOOR+12}', dk(TEAL, 0.7), 15, 0.42, 'filter="url(#b4)"')
                p.line(f'M{at(236-k*56)} {top-60}Q{at(186-k*40)} {top+230} {at(90-k*14)} {top+440}L{at(124-k*30)} {FLOOR+12}', lt(TEAL, 0.45), 6, 0.4, 'filter="url(#b2)"')
        p.line(f'M{at(-4)} {top+452}Q{at(50)} {top+480} {at(100)} {top+436}', BRASS, 22)
        p.line(f'M{at(-4)} {top+446}Q{at(50)} {top+474} {at(100)} {top+430}', '#ffe6a0', 6)
    rail = f'M{x-80} {top-40}Q{x+w/2} {top-130} {x+w+80} {top-40}V{top+10}'
    for k in range(9):
        u = x - 70 + k * 62
        v = top - 100 + abs(k - 4) ** 2 * 3.2
        d = f'M{u} {v}h62v46q-31 52 -62 0Z'
        p.shadow(d, 4, 0.4, 3, 7)
        cloth(p, d, (RED, '#e0b04c')[k % 2], 14)


def ground(p):
    d = box(0, FLOOR, WIDTH, HEIGHT - FLOOR)
    p.path(d, p.lin((0, '#b98a58'), (0.3, '#d8ac70'), (1, '#a87a50')))
    p.texture(d, 'rough', 0.5)
    for _ in range(700):
        v = FLOOR + (HEIGHT - FLOOR) * p.r.random() ** 0.8
        s = 3 + 8 * (v - FLOOR) / 760
        p.path(oval(p.r.uniform(0, WIDTH), v, s, s * 0.4), p.r.choice(('#f0d098', '#8a6040', '#e0b878')), 'opacity=".6"')
    x, y = 700, 1590
    p.shadow(oval(x, y, 480, 170), 10, 0.5, 6, 10)
    p.path(oval(x, y, 480, 170), RED)
    p.path(oval(x, y, 440, 153), CREAM)
    p.path(oval(x, y, 415, 144), '#4a6a94')
    with p.group(tf=f'translate({x},{y}) scale(1,0.36) translate({-x},{-y})'):
        p.path(star(x, y, 330), '#edc25c')
    p.texture(oval(x, y, 480, 170), 'cloth', 0.6)


BULBS = [(72, 970 - k * 76) for k in range(6)] + [(140 + k * 76, 562) for k in range(4)] + [(438, 590 + k * 76) for k in range(6)]


def table(p):
    """for make-up, with a mirror between lamps"""
    x, y, w, h = 70, 560, 370, 440
    p.shadow(box(x - 30, y - 30, w + 60, h + 60, 30), 24, 0.6, 14, 14, NIGHT)
    gilded(p, box(x - 30, y - 30, w + 60, h + 60, 34))
    wood(p, box(x - 20, y - 20, w + 40, h + 40, 28), '#8a3c38')
    glass = box(x + 24, y + 24, w - 48, h - 48, 12)
    with p.group(clip=glass):
        p.path(glass, p.lin((0, '#c8dce0'), (0.6, '#8fb0bc'), (1, '#7a98a8'), to=(0.6, 1)))
        p.path(poly(((x + 40, y + 500), (x + 240, y), (x + 320, y), (x + 120, y + 500))), '#ffffff', 'opacity=".35"')
        p.path(poly(((x + 160, y + 500), (x + 360, y), (x + 380, y), (x + 180, y + 500))), '#ffffff', 'opacity=".3"')
    p.line(glass, '#5a2c28', 5, 0.7)
    for u, v in BULBS:
        p.path(oval(u, v, 46, 46), p.rad((0, '#fff6c8/.8'), (0.4, '#ffd880/.3'), (1, '#ffd880/0')))
        p.path(oval(u, v, 13, 13), p.rad((0, '#ffffff'), (1, '#ffd770')))
    for a in (40, 430):
        wood(p, f'M{a} 1120h34l-6 290h-20Z', WALNUT, 'V')
    p.shadow(box(20, 1110, 480, 40), 24, 0.6, 10, 30, NIGHT)
    wood(p, box(24, 1084, 468, 92, 8), WALNUT)
    for a in (56, 276):
        p.path(box(a, 1100, 190, 60, 6), dk(WALNUT, 0.25))
        bevel(p, box(a, 1100, 190, 60, 6), WALNUT, 3)
        stud(p, a + 95, 1130, 10)
    p.path(poly(((40, 1050), (476, 1050), (504, 1086), (12, 1086))), lt(WALNUT, 0.35))
    p.texture(poly(((40, 1050), (476, 1050), (504, 1086), (12, 1086))), 'grainH', 0.5)


def bulbs(n):
    """every other lamp of the mirror shines brighter"""
    p = Piece(f'bulbs-{n}', (0, 490, 510, 1050), 70)
    for k, (x, y) in enumerate(BULBS):
        p.path(oval(x, y, 62, 62), p.rad((0, f'#fffbe0/{0.9 if k % 2 == n else 0.12}'), (0.35, f'#ffe08a/{0.5 if k % 2 == n else 0.06}'), (1, '#ffd070/0')))
    return p


def note():
    """the director can't remember numbers; it hangs so high that the keypad leaves it free"""
    p = Piece('code', (290, 560, 520, 740), 71)
    with p.group(tf='rotate(7 400 650)'):
        d = f'M312 602L484 596L488 688L440 696L316 694Z'
        p.shadow(d, 4, 0.5, 4, 6)
        p.path(d, p.lin((0, '#fff6dc'), (1, '#e0cda4')))
        p.texture(d, 'plaster', 0.3)
        for k, digit in enumerate(CODE):
            s = 30
            p.line(smooth([(330 + k * 38 + u * s, 618 + v * s) for u, v in DIGITS[digit]]), '#3a4a8a', 6)
        p.path(oval(398, 600, 9, 9), p.rad((0, '#ff9a80'), (1, '#b03030')))
    return p


SAFE = dict(x=1000, y=1010, w=350, h=380)


def safe_door(p, turn):
    """its front, with the wheel turned"""
    x, y, w, h = SAFE.values()
    metal(p, box(x + 34, y + 34, w - 68, h - 68, 8), lt(IRON, 0.1), (0.5, 1))
    gilded(p, box(x + 54, y + 54, w - 108, 8))
    gilded(p, box(x + 54, y + h - 62, w - 108, 8))
    cx, cy = x + w / 2, y + h / 2 + 4
    for k in range(4):
        a = k * math.pi / 2 + 0.4 + turn
        p.line(f'M{cx} {cy}L{cx+math.cos(a)*84:.0f} {cy+math.sin(a)*84:.0f}', dk(BRASS, 0.3), 17)
        p.line(f'M{cx} {cy}L{cx+math.cos(a)*84:.0f} {cy+math.sin(a)*84:.0f}', lt(BRASS, 0.3), 8)
        stud(p, cx + math.cos(a) * 88, cy + math.sin(a) * 88, 13)
    stud(p, cx, cy, 36)
    p.path(star(cx, cy, 22), '#8a5a20')
    p.path(box(x + w - 112, y + 84, 62, 46, 8), '#1c2028')
    for k in range(6):
        p.path(oval(x + w - 98 + k % 3 * 17, y + 98 + k // 3 * 17, 5, 5), '#ffd76a')


def safe(n):
    """shut, while its wheel turns, ajar, and open"""
    x, y, w, h = SAFE.values()
    p = Piece(f'safe-{n}', (x - 210, y - 40, x + w + 70, y + h + 110), 72 + n)
    p.shadow(oval(x + w / 2 + 10, y + h + 8, w * 0.6, 30), 24, 0.7, 6, 0)
    for a in (x + 16, x + w - 70):
        metal(p, box(a, y + h - 14, 54, 34, 8), dk(IRON, 0.3))
    metal(p, box(x, y, w, h, 20), IRON, (0.4, 1))
    p.texture(box(x, y, w, h, 20), 'rough', 0.3)
    inner = box(x + 28, y + 28, w - 56, h - 56, 10)
    if n < 3:
        p.path(inner, dk(IRON, 0.6))
        safe_door(p, n * 0.5)
        for v in (y + 76, y + h - 120):
            metal(p, box(x + 18, v, 26, 50, 6), BRASS, (0, 1))
        return p
    p.path(inner, p.lin((0, '#141218'), (1, '#3c3440')))
    p.path(box(x + 28, y + 190, w - 56, 14), p.lin((0, '#9aa4b0'), (1, '#4a5460')))
    for k in range(4):  # gold bars
        u, v = x + 50 + k % 3 * 84 + k // 3 * 40, y + 312 - k // 3 * 34
        gilded(p, poly(((u + 8, v), (u + 74, v), (u + 84, v + 34), (u, v + 34))))
    if n == 3:
        with p.group(tf=f'translate({x+34},{y+h/2}) skewY(-7) scale(.6,1.05) translate({-x-34},{-y-h/2})'):
            safe_door(p, 1)
        return p
    door = poly(((x + 30, y + 26), (x - 150, y - 14), (x - 150, y + h + 18), (x + 30, y + h - 26)))
    p.shadow(door, 10, 0.5, 10, 10)
    metal(p, door, lt(IRON, 0.05), (1, 0))
    p.path(poly(((x + 6, y + 52), (x - 128, y + 20), (x - 128, y + h - 18), (x + 6, y + h - 54))), dk(IRON, 0.35))
    for v in (0.25, 0.5, 0.75):
        metal(p, box(x - 172, y + h * v - 14, 34, 28, 6), BRASS, (0, 1))
    return p


CANNON = (1160, 1740)


def cannon(n):
    """it gives out a ball each time; n: how many it has fired"""
    x, y = CANNON
    p = Piece(f'cannon-{n}', (x - 260, y - 330, x + 260, y + 60), 75 + n)
    p.shadow(oval(x + 10, y, 220, 34), 24, 0.7, 6, 0)
    with p.group(tf=f'rotate(24 {x} {y-130})'):
        barrel = f'M{x-214} {y-196}H{x+90}Q{x+170} {y-190} {x+172} {y-126}Q{x+170} {y-62} {x+90} {y-56}H{x-214}Z'
        p.path(barrel, p.lin((0, dk('#4a6a94', 0.3)), (0.25, lt('#4a6a94', 0.45)), (0.55, '#4a6a94'), (1, dk('#4a6a94', 0.55))))
        for u, c in ((-214, '#e0b04c'), (-90, '#e0b04c'), (52, '#e0b04c')):
            metal(p, box(x + u, y - 206, 40, 160, 8), c, (0, 1))
        p.path(star(x - 10, y - 126, 44), CREAM)
        p.path(oval(x - 214, y - 126, 26, 72), '#1a1620')
        p.path(oval(x + 184, y - 126, 20, 20), p.rad((0, '#ffe6a0'), (1, '#8a5a20')))
    wheel(p, x + 30, y - 84, 86, '#b8483c', 8)
    for k in range(3 - n):  # what is left in its box
        p.path(oval(x + 150 + k * 30, y - 26, 15, 15), p.rad((0, '#f6ff9a'), (1, '#a8b830'), at=(0.35, 0.3, 0.8)))
    return p


RACK = (690, 1560)


def rack(n):
    """three cups on a stand; a medal hangs out when all are full"""
    x, y = RACK
    p = Piece(f'rack-{n}', (x - 260, y - 330, x + 260, y + 50), 85 + n)
    p.shadow(oval(x + 8, y, 170, 28), 24, 0.65, 4, 0)
    wood(p, oval(x, y - 4, 128, 34), dk('#b8483c', 0.25))
    wood(p, oval(x, y - 16, 128, 34), '#c95a48')
    wood(p, box(x - 17, y - 170, 34, 156, 8), '#d9a868', 'V')
    bar = f'M{x-178} {y-206}Q{x-150} {y-124} {x} {y-120}Q{x+150} {y-124} {x+178} {y-206}'
    p.line(bar, dk('#d9a868', 0.5), 40)
    p.line(bar, '#d9a868', 32)
    p.line(bar, lt('#d9a868', 0.5), 9, 0.7)
    for k, u in enumerate((-160, 0, 160)):
        v = y - (196, 166, 196)[k]
        if k < n:
            with p.group(tf=f'translate({x + u - 47},{v - 87}) scale(.094)'):
                softball(p)
        cup = f'M{x+u-46} {v-30}H{x+u+46}Q{x+u+40} {v+26} {x+u} {v+28}Q{x+u-40} {v+26} {x+u-46} {v-30}Z'
        metal(p, cup, ('#3f8a8c', '#e0b04c', '#4a6a94')[k])
    return p


def back():
    p = Pic(FULL, 65)
    wall(p)
    arena(p)
    ground(p)
    table(p)
    with p.group(tf='rotate(3 1180 640)'):  # a poster
        d = box(1030, 480, 290, 390)
        p.shadow(d, 4, 0.5, 6, 9, NIGHT)
        p.path(d, p.lin((0, '#f6e6b8'), (1, '#dcc088')))
        p.path(box(1050, 500, 250, 350), '#3f6a8c')
        p.path(star(1175, 660, 104), '#edc25c')
        p.path(star(1175, 660, 74), RED)
        for k in range(3):
            p.path(box(1080 + k * 6, 790 + k * 18, 190 - k * 12, 9), CREAM)
        p.texture(d, 'plaster', 0.4)
    return p


def mid():
    """a drum to stand on, on the left"""
    p = Pic(FULL, 66)
    x, y, w, h = 250, 1800, 330, 200
    p.shadow(oval(x + 10, y, w * 0.6, 40), 24, 0.7, 6, 0)
    d = f'M{x-w*.44} {y-h}L{x-w/2} {y-14}Q{x} {y+50} {x+w/2} {y-14}L{x+w*.44} {y-h}Z'
    p.path(d, CREAM)
    with p.group(clip=d):
        for k in range(-3, 4):
            a = x + k * 100
            p.path(poly(((x + (a - 25 - x) * 0.86, y - h - 20), (x + (a + 25 - x) * 0.86, y - h - 20), (a + 28, y + 50), (a - 28, y + 50))), TEAL)
        p.path(d, p.lin((0, '#fff6dc/.2'), (0.4, '#1c1020/0'), (1, '#1c1020/.5'), to=(1, 0.1)))
    for v, e in ((y - 14, 50), (y - h + 8, 40)):
        q = w * (0.5 if e > 45 else 0.445)
        p.line(f'M{x-q} {v}Q{x} {v+e+14} {x+q} {v}', dk(BRASS, 0.2), 18)
        p.line(f'M{x-q} {v-4}Q{x} {v+e+10} {x+q} {v-4}', '#ffe09a', 5)
    p.path(oval(x, y - h, w * 0.44, 44), p.lin((0, '#a83a38'), (1, '#d8604e')))
    p.line(oval(x, y - h, w * 0.44, 44), '#ffe09a', 6)
    return p


def front():
    """ropes, and confetti on the floor"""
    p = Pic(FULL, 67)
    for _ in range(130):
        u, v = p.r.uniform(0, WIDTH), p.r.uniform(1420, HEIGHT)
        with p.group(tf=f'translate({u:.0f},{v:.0f}) rotate({p.r.uniform(0,90):.0f})'):
            p.path(box(-7, -4, 14, 8), p.r.choice((RED, TEAL, '#edc25c', '#f6ecd8', '#7a5a9c')))
    for k in range(2):
        a, b = ((-20, 90), (WIDTH + 20, 60)) if k == 0 else ((-20, 190), (WIDTH + 20, 210))
        at = lambda t: (a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t + (420 - k * 200) * t * (1 - t))
        p.line(smooth([at(t / 10) for t in range(11)]), '#5a3a28', 6)
        for j in range(14):
            (u, v), (s, t) = at((j + 0.12) / 14), at((j + 0.88) / 14)
            d = poly(((u, v), (s, t), ((u + s) / 2, (v + t) / 2 + 84)))
            p.shadow(d, 4, 0.4, 4, 8)
            p.path(d, (RED, CREAM, TEAL, '#edc25c')[(j + k) % 4])
            p.texture(d, 'cloth', 0.4)
    return p


def light():
    p = Pic(FULL, 1)
    p.path(oval(710, 900, 620, 760), p.rad((0, '#ffe6b0/.30'), (0.5, '#ffd090/.10'), (1, '#ffd090/0')))
    p.path(oval(255, 780, 420, 420), p.rad((0, '#ffe9b0/.26'), (1, '#ffe9b0/0')))
    return p


FAR_ITEMS = """
lipstick 90 1074 104 0 on
top-hat 330 1070 110 0 on
joker 556 1320 110 -14 flat
rose 200 1072 110 0 on
microphone 1060 1014 150 -24 on
mirror-ball 960 420 150 0 air
flute 1236 1046 200 36 on
ballet-shoes 1090 700 110 0 nail
ribbon 476 880 96 0 wall
boxing-glove 200 1400 120 0 on
headphone 820 1290 110 0 on
"""
SAFE_ITEMS = """
gem-stone 1170 1196 84 -40 on
"""
MID_ITEMS = """
trombone 250 1606 150 10 on
"""
NEAR_ITEMS = """
rosette 690 1496 110 0 wall
softball 850 1700 92 0 on
softball 720 1790 92 0 on
softball 900 1840 92 0 on
"""
FRONT_ITEMS = """
yo-yo 560 1760 90 0 on
high-heeled-shoe 120 1900 120 0 on
popcorn 470 1890 150 0 on
tickets 640 1900 120 16 flat
water-pistol 1290 1900 110 0 flat
clapper-board 980 1940 120 0 on
"""
LAYERS = [
    (back, FAR_ITEMS),
    *((lambda n=n: bulbs(n), '') for n in range(2)),
    (note, ''),
    *((lambda n=n: safe(n), '') for n in range(5)),
    (lambda: Pic(FULL, 68), SAFE_ITEMS),
    (mid, MID_ITEMS),
    *((lambda n=n: cannon(n), '') for n in range(4)),
    *((lambda n=n: rack(n), '') for n in range(4)),
    (lambda: Pic(FULL, 69), NEAR_ITEMS),
    (front, FRONT_ITEMS),
]


def bake(folder):
    bake_scene(folder, 'circus_tent', LAYERS, light, CLOSE_UP, code=CODE)
