"""The home of a mouse under the kitchen sink, furnished with what people have lost. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.stage import CLOSE_UP, HEIGHT, WIDTH, Piece, bake_scene

from furniture import BRASS, NIGHT, WALNUT, fairy_lights, planks, stud

FLOOR = 1250
CARD = '#d8b070'
FULL = (0, 0, WIDTH, HEIGHT)


def entrance(p):
    """a hole in the wall, with the kitchen behind it"""
    x, w, top = 60, 330, 640
    gap = f'M{x} {FLOOR}V{top+170}Q{x+6} {top} {x+w/2} {top}Q{x+w-6} {top} {x+w} {top+170}V{FLOOR}Z'
    p.path(oval(x + w / 2, 980, 520, 560), p.rad((0, '#ffe0a0/.55'), (0.5, '#ffcf80/.2'), (1, '#ffcf80/0')))
    p.line(gap, '#2a1614', 34, 0.5, 'filter="url(#b10)"')
    with p.group(clip=gap):
        p.path(box(x, top, w, FLOOR - top), p.lin((0, '#c9b488'), (0.55, '#e8cb94'), (1, '#d8a870')))
        for k in range(3):  # a table far away, seen from below
            p.path(box(x + 40 + k * 100, top + 150, 26, 280), p.lin((0, '#8a5a3c'), (1, '#b0805a'), to=(1, 0)))
        p.path(box(x, top + 130, w, 44), p.lin((0, '#c0885a'), (1, '#8a5a3c')))
        p.path(poly(((x, 1090), (x + w, 1090), (x + w, FLOOR), (x, FLOOR))), '#e0a070')
        for row in range(5):
            y0, y1 = 1090 + 160 * (row / 5) ** 1.3, 1090 + 160 * ((row + 1) / 5) ** 1.3
            for k in range(-2, 7):
                at = lambda u, y: x + w * 0.7 + (u - 2.5) * (30 + 90 * (y - 1090) / 160)
                if (k + row) % 2:
                    p.path(poly(((at(k, y0), y0), (at(k + 1, y0), y0), (at(k + 1, y1), y1), (at(k, y1), y1))), '#c4744e')
        p.path(box(x, top, w, FLOOR - top), p.lin((0, '#fff3c8/0'), (1, '#fff3c8/.25')))
    edge = [(x, FLOOR), (x, 1060), (x, 880)]
    edge += [(x + w / 2 - math.cos(k / 12 * math.pi) * w / 2, top + 170 - math.sin(k / 12 * math.pi) * 170) for k in range(13)]
    edge += [(x + w, 880), (x + w, 1060), (x + w, FLOOR)]
    rough = smooth([(u + p.r.uniform(-9, 9), v + p.r.uniform(-6, 6)) for u, v in edge])  # gnawed
    p.line(rough, '#7a4a2e', 30)
    p.line(rough, '#d8a870', 18)
    p.line(rough, '#f6dcae', 6, 0.8, f'stroke-dasharray="26 17"')
    wood(p, box(x - 34, FLOOR - 26, w + 68, 30, 6), '#a8734c')


def stamp(p, x, y, w, h, a, sky, land):
    """a picture on the wall"""
    with p.group(tf=f'translate({x},{y}) rotate({a})'):
        p.shadow(box(0, 0, w, h), 4, 0.5, 6, 8, NIGHT)
        p.path(box(0, 0, w, h), '#f6ecd2')
        for k in range(int(w / 18)):
            for v in (0, h):
                p.path(oval(9 + k * 18, v, 5, 5), '#a87a54')
        for k in range(int(h / 18)):
            for u in (0, w):
                p.path(oval(u, 9 + k * 18, 5, 5), '#a87a54')
        i = box(14, 14, w - 28, h - 28)
        with p.group(clip=i):
            p.path(i, p.lin((0, sky), (1, lt(sky, 0.6))))
            p.path(oval(w * 0.7, h * 0.32, 18, 18), '#fff1b0')
            p.path(smooth([(0, h * 0.7), (w * 0.3, h * 0.52), (w * 0.6, h * 0.68), (w, h * 0.55)]) + f'V{h}H0Z', land)
            p.path(smooth([(0, h * 0.85), (w * 0.5, h * 0.74), (w, h * 0.84)]) + f'V{h}H0Z', dk(land, 0.25))
        for k in range(4):
            p.line(f'M{w*.45} {h*.24+k*9}q22 -8 44 0t44 0', '#3a3048', 3, 0.55)


def ruler(p, x, y, w):
    """a shelf that hangs on threads"""
    for a in (x + 40, x + w - 40):
        p.line(f'M{a} {y}L{a-6} {y-250}', '#f0e2c4', 5, 0.9)
        stud(p, a - 6, y - 252, 11)
    p.shadow(box(x, y, w, 44), 10, 0.55, 12, 22, NIGHT)
    p.path(poly(((x + 16, y - 22), (x + w - 16, y - 22), (x + w, y), (x, y))), lt('#d9a44e', 0.35))
    wood(p, box(x, y, w, 42, 4), '#dba850')
    for k in range(int(w / 14)):
        p.line(f'M{x+12+k*14} {y+2}v{22 if k % 5 == 0 else 12}', '#5a3418', 3, 0.8)


def pipe(p):
    d = f'M{WIDTH+20} 330H1190Q1096 330 1096 236V-20H1010V236Q1010 416 1190 416H{WIDTH+20}Z'
    p.shadow(d, 24, 0.55, 14, 30, NIGHT)
    p.path(d, p.lin((0, '#8f4c30'), (0.35, '#f0a878'), (0.6, '#c8764c'), (1, '#6d3424')))
    for a in (box(992, 100, 122, 44, 10), box(1230, 312, 46, 122, 10)):
        metal(p, a, '#c8804c')


def spool(p, x, y, w, h, thread):
    """a reel as a table; x: centre, y: foot"""
    p.shadow(oval(x + 20, y + 4, w * 0.62, 36), 24, 0.65, 6, 4)
    wood(p, f'M{x-w/2} {y-44}V{y-24}A{w/2} 46 0 0 0 {x+w/2} {y-24}V{y-44}Z', '#9c6a3e')
    wood(p, oval(x, y - 44, w / 2, 46), '#d0a068')
    p.path(oval(x + 12, y - 40, w * 0.4, 32), '#3a2018', 'opacity=".5"')
    side = w * 0.33
    body = f'M{x-side} {y-h+20}V{y-50}A{side} 30 0 0 0 {x+side} {y-50}V{y-h+20}Z'
    p.path(body, p.lin((0, dk(thread, 0.35)), (0.3, lt(thread, 0.3)), (0.6, thread), (1, dk(thread, 0.5)), to=(1, 0)))
    with p.group(clip=body):
        for k in range(int(h / 9)):
            v = y - h + 20 + k * 9
            p.line(f'M{x-w*.34} {v}Q{x} {v+14} {x+w*.34} {v}', dk(thread, 0.45), 2.4, 0.5)
    p.shadow(oval(x, y - h + 22, w * 0.5, 40), 10, 0.5, 0, 16)
    p.path(oval(x, y - h + 14, w / 2, 48), dk('#b98450', 0.35))
    wood(p, oval(x, y - h, w / 2, 48), '#d8a468', 'H', 0.6)


def rug(p):
    """a woollen patch"""
    x, y = 730, 1610
    p.shadow(oval(x, y, 520, 200), 10, 0.5, 8, 12)
    for k, c in enumerate(('#5d7f84', '#e9d6a8', '#c0604e', '#e9d6a8', '#5d7f84', '#e0a850', '#c0604e')):
        s = 1 - k * 0.135
        p.path(oval(x, y, 520 * s, 200 * s), c)
        for j in range(int(110 * s)):
            a = j / (110 * s) * 2 * math.pi
            u, v = x + math.cos(a) * 505 * s, y + math.sin(a) * 192 * s
            p.path(oval(u, v, 12, 6), lt(c, 0.35), 'opacity=".6"')
    p.texture(oval(x, y, 520, 200), 'cloth', 0.6)


def matchbox(p, x, y, w, h, c, label):
    """its outside"""
    p.path(box(x, y, w, h, 4), p.lin((0, lt(c, 0.2)), (1, dk(c, 0.25))))
    p.texture(box(x, y, w, h), 'cloth', 0.3)
    p.path(box(x, y, w, 13), '#5d4038')
    p.path(box(x, y + h - 13, w, 13), '#5d4038')
    bevel(p, box(x, y, w, h, 4), c, 3)
    if label:
        p.path(box(x + 16, y + 28, 40, h - 56, 8), label)


def drawer(p, x, y, w, h, out=0):
    """its inside, pulled out towards the viewer"""
    p.path(box(x, y, w, h), p.lin((0, '#24130f'), (1, '#4a2c20')))
    if out:
        lip = y + h - 46 + out * 0.7
        p.path(poly(((x + 10, y + 30), (x + w - 10, y + 30), (x + w + out * 0.14, lip), (x - out * 0.14, lip))), p.lin((0, '#6d4a34'), (1, '#d8b888')))
        p.shadow(box(x - out * 0.14, lip, w + out * 0.28, 80), 10, 0.55, 6, 16)
        front = box(x - out * 0.14, lip, w + out * 0.28, 78 + out * 0.06, 6)
    else:
        front = box(x + 4, y + 6, w - 8, h - 10, 5)
    p.path(front, p.lin((0, '#f3e2bc'), (1, '#cda878')))
    p.texture(front, 'cloth', 0.35)
    bevel(p, front, '#d8b888', 3)
    top = (y + h / 2) if not out else y + h - 46 + out * 0.7 + 42
    for r, c in ((27, '#7a3434'), (24, '#d4574a')):  # a button as its knob
        p.path(oval(x + w / 2, top, r, r), p.rad((0, lt(c, 0.4)), (1, dk(c, 0.2)), at=(0.4, 0.3, 0.8)))
    for u, v in ((-7, -7), (7, -7), (-7, 7), (7, 7)):
        p.path(oval(x + w / 2 + u, top + v, 3.6, 3.6), '#5a1f24')


DRESSER = dict(x=960, y=846, w=360, h=134)


def label(p, x, y, w, h):
    """the printed side of a matchbox: nobody takes it for a drawer"""
    p.path(box(x, y, w, h, 6), p.lin((0, '#fbeccb'), (1, '#e0c292')))
    p.line(box(x + 9, y + 9, w - 18, h - 18, 4), '#b5503c', 4)
    for k in range(9):
        a = math.pi * k / 8
        u, v = math.cos(a), -math.sin(a)
        p.line(f'M{x+w/2+u*38:.0f} {y+h-16+v*38:.0f}L{x+w/2+u*62:.0f} {y+h-16+v*62:.0f}', '#d98a3a', 6)
    p.path(f'M{x+w/2-30} {y+h-14}a30 30 0 0 1 60 0Z', '#d9574a')
    p.texture(box(x, y, w, h), 'plaster', 0.35)


def dresser(p):
    """three matchboxes, of which one can be opened"""
    x, y, w, h = DRESSER.values()
    p.shadow(box(x, y, w, 3 * h), 24, 0.6, 24, 14, NIGHT)
    for k, c in enumerate(('#d2694e', '#4f8a8c', '#d9a648')):
        matchbox(p, x, y + k * h, w, h, c, None)
        (drawer if k == 1 else label)(p, x + 16, y + k * h + 17, w - 32, h - 34)
    for a in (x + 18, x + w - 62):
        p.path(oval(a + 22, y + 3 * h + 8, 25, 16), p.rad((0, '#b98450'), (1, '#5d3420')))


def pulled(n):
    """the middle drawer, further and further out: each of three taps shows three of the pictures"""
    x, y, w, h = DRESSER.values()
    p = Piece(f'drawer-{n}', (x - 40, y + h, x + w + 40, y + 3 * h + 60), 60 + n)
    drawer(p, x + 16, y + h + 17, w - 32, h - 34, n * 210 / 9)
    return p


GLASS = dict(x=250, y=1720, top=1330, w=250)


def glass(n):
    """the water rises with each of three stones, in two pictures"""
    x, y, top, w = GLASS.values()
    p = Piece(f'glass-{n}', (x - 200, top - 60, x + 220, y + 60), 70 + n)
    level = 1590 - 31 * n
    at = lambda v: w * (0.40 + 0.10 * (y - v) / (y - top))
    outline = f'M{x-at(top)} {top}L{x-at(y)} {y-20}Q{x} {y+26} {x+at(y)} {y-20}L{x+at(top)} {top}Z'
    p.shadow(oval(x + 30, y, w * 0.56, 30), 24, 0.55, 6, 2)
    p.path(outline, p.lin((0, '#dff2ee/.38'), (0.5, '#bfe0e0/.18'), (1, '#dff2ee/.42'), to=(1, 0)))
    wet = f'M{x-at(level)} {level}L{x-at(y)+8} {y-26}Q{x} {y+14} {x+at(y)-8} {y-26}L{x+at(level)} {level}Z'
    p.path(wet, p.lin((0, '#7cc4d4/.70'), (1, '#3d8fae/.82')))
    with p.group(clip=wet):
        for k in range((n + 1) // 2):
            u, v = x + (-46, 44, 0)[k], y - (52, 50, 118)[k]
            stone(p, u - 52, v - 36, 104, 72, ('#a49a94', '#8d8f98', '#b3a590')[k])
            p.path(oval(u, v, 60, 44), '#4a9cba', 'opacity=".35"')
        p.line(f'M{x-at(level)+22} {level+30}L{x-at(y)+30} {y-50}', '#f4ffff', 12, 0.45)
    p.path(oval(x, level, at(level), 24), p.lin((0, '#d4f0f0/.9'), (1, '#7cc4d4/.85')))
    p.line(oval(x, level, at(level) - 4, 21), '#ffffff', 3, 0.6)
    p.line(f'M{x+at(top)-16} {top+40}L{x+at(y)-14} {y-40}', '#ffffff', 9, 0.55)
    p.line(f'M{x-at(top)+14} {top+26}L{x-at(y)+12} {y-60}', '#ffffff', 5, 0.5)
    p.line(oval(x, top, at(top), 30), '#f4ffff', 8, 0.75)
    p.line(oval(x, top + 4, at(top), 30), '#5a8a98', 3, 0.5)
    return p


def back():
    p = Pic(FULL, 51)
    boards(p, box(0, 0, WIDTH, FLOOR), 0, WIDTH, '#b07a50', 170, vary=0.24)
    p.path(box(0, 0, WIDTH, FLOOR), p.rad((0, '#ffdc9a/.30'), (0.5, '#8a4a34/.06'), (1, '#1c0e18/.55'), at=(0.3, 0.6, 0.8)))
    paper = box(440, 440, 480, 640)  # a page of a newspaper as wallpaper
    with p.group(tf='rotate(-1.5 680 760)'):
        p.shadow(paper, 4, 0.45, 5, 7, NIGHT)
        p.path(paper, p.lin((0, '#f3e8cc'), (1, '#dcc6a0')))
        p.path(box(470, 470, 420, 46), '#5a4a48', 'opacity=".5"')
        for column in range(3):
            for row in range(40):
                if not (column == 1 and 8 < row < 22):
                    p.path(box(470 + column * 144, 540 + row * 13, 126 - (row % 5 == 4) * 50, 5), '#5a4a48', 'opacity=".28"')
        p.texture(paper, 'plaster', 0.4)
    planks(p, FLOOR, (700, 640), ('#b98450', '#8a5a3a', '#d09a64'))
    entrance(p)
    stamp(p, 500, 560, 150, 184, -5, '#6fa8cc', '#7aa05a')
    stamp(p, 720, 610, 176, 140, 4, '#e79a7a', '#a86a5c')
    pipe(p)
    ruler(p, 830, 700, 520)
    rug(p)
    with p.group(blur=24, op=0.55):  # light from the kitchen
        p.path(poly(((90, FLOOR), (390, FLOOR), (1000, 1960), (260, 1960))), '#ffd890', 'opacity=".55"')
    dresser(p)
    return p


def mid():
    p = Pic(FULL, 52)
    wood(p, box(-10, -10, WIDTH + 20, 120), '#7d4f34')
    p.shadow(box(0, 100, WIDTH, 30), 24, 0.6, 0, 20)
    fairy_lights(p, [(20, 150), (520, 250), (1000, 150)])
    spool(p, 700, 1500, 330, 270, '#5a8a9c')
    return p


def near():
    """a walnut's shell as an armchair, and half a shell of coconut with moss"""
    p = Pic(FULL, 53)
    x, y = 1190, 1790
    p.shadow(oval(x, y + 6, 230, 40), 24, 0.7, 10, 0)
    d = f'M{x-220} {y-190}Q{x-230} {y+10} {x} {y+16}Q{x+230} {y+10} {x+220} {y-190}Q{x} {y-90} {x-220} {y-190}Z'
    p.path(oval(x, y - 190, 220, 64), '#4a2c1e')
    cloth(p, oval(x, y - 168, 196, 60), '#d8604e', 30)
    return p


def front():
    p = Pic(FULL, 54)
    x, y = 1190, 1790
    d = f'M{x-222} {y-186}Q{x-236} {y+12} {x} {y+18}Q{x+236} {y+12} {x+222} {y-186}Q{x} {y-60} {x-222} {y-186}Z'
    p.path(d, p.lin((0, '#c99560'), (0.5, '#a06c40'), (1, '#5d3824')))
    with p.group(clip=d):
        for k in range(22):
            u = x - 230 + k * 22
            p.line(smooth([(u, y - 200), (u + p.r.uniform(-20, 20), y - 110), (x + (u - x) * 0.7, y + 20)]), p.r.choice(('#5a3420', '#e0b07c')), 5, 0.45)
    p.texture(d, 'rough', 0.6)
    p.line(f'M{x-222} {y-186}Q{x} {y-60} {x+222} {y-186}', '#e8c08c', 14)
    for x0, n in ((40, 13), (WIDTH - 20, 9)):  # parsley in the corners
        for k in range(n):
            a = -math.pi / 2 + (k / (n - 1) - 0.5) * 1.7
            length = p.r.uniform(130, 250)
            u, v = x0 + math.cos(a) * length, HEIGHT + 20 + math.sin(a) * length
            p.line(f'M{x0} {HEIGHT+20}Q{x0+math.cos(a)*length*.3:.0f} {HEIGHT-length*.6:.0f} {u:.0f} {v:.0f}', '#3f7038', 9)
            foliage(p, [(u, v, 44), (u - 30, v + 24, 30), (u + 30, v + 22, 30)], 15)
    return p


def light():
    p = Pic(FULL, 1)
    p.path(oval(225, 980, 760, 860), p.rad((0, '#ffe2a0/.34'), (0.5, '#ffcf80/.12'), (1, '#ffcf80/0')))
    p.path(oval(560, 220, 700, 300), p.rad((0, '#ffd890/.22'), (1, '#ffd890/0')))
    return p


FAR_ITEMS = """
watch 770 566 120 0 nail
love-letter 1290 696 104 6 on
coin 900 696 86 0 on
blueberries 1010 698 92 0 on
candle 1130 698 160 0 on
safety-pin 590 1010 110 24 wall
sewing-needle 880 940 130 10 wall
mushroom 1010 842 104 0 on
potted-plant 1240 842 170 0 on
hair-pick 470 1296 190 -14 on
linked-paperclips 560 410 110 0 nail
spider 1330 620 84 0 air
lady-beetle 1160 350 66 30 wall
honey-pot 860 1330 120 0 on
"""
MID_ITEMS = """
cheese-wedge 650 1250 116 0 on
cherries 780 1256 104 0 on
grapes 136 1300 120 70 on
ring 1140 1126 84 0 on
crayon 930 1430 170 30 flat
spoon 440 1900 210 40 flat
game-die 1010 1560 84 12 on
puzzle-piece 640 1600 92 20 flat
"""
NEAR_ITEMS = """
seedling 1060 1700 150 0 on
snail 1270 1706 124 0 on
cookie 980 1880 110 0 flat
pushpin 820 1860 96 0 on
candy 1150 1530 84 0 flat
ant 640 1900 76 0 flat
"""
FRONT_ITEMS = """
peanuts 250 1424 96 10 on
rock 560 1730 96 0 on
rock 700 1790 92 0 on
rock 470 1640 84 0 on
"""
LAYERS = [
    (back, FAR_ITEMS),
    *((lambda n=n: pulled(n), '') for n in range(10)),
    (mid, MID_ITEMS),
    (near, NEAR_ITEMS),
    (front, ''),
    *((lambda n=n: glass(n), '') for n in range(7)),
    (lambda: Pic(FULL, 55), FRONT_ITEMS),
]


def bake(folder):
    bake_scene(folder, 'mouse_house', LAYERS, light, CLOSE_UP)
