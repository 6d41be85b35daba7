"""The cottage's kitchen on the morning of a birthday: the dough has left its pot. Pictures from back to front; things stand between them."""
import figures.head as head
from baking.paint import *
from baking.relief import relief
from baking.stage import bake_scene

from dough import risen
from fair_folk import STEP, arm, folk, volume
from furniture import *
from shelves import bowl, canister, jug, scarf
from townsfolk import FAR_ON_HIP

FLOOR = 1290
COUNTER = 950  # the worktop's front edge
SAGE, CREAM, OAK, COPPER, ENAMEL = '#86a08a', '#f4ead4', '#b5804c', '#c8703c', '#35566a'


def tiles(p, x, y, w, h, c, columns, rows, spread=0.14):
    """glazed tiles on a wall"""
    p.path(box(x, y, w, h), dk(c, 0.26))
    a, b = w / columns, h / rows
    for row in range(rows):
        for k in range(columns):
            t = mix(c, p.r.choice((dk(c, 0.3), lt(c, 0.6))), p.r.random() * spread)
            d = box(x + k * a + 2, y + row * b + 2, a - 4, b - 4, 4)
            p.path(d, p.lin((0, lt(t, 0.3)), (0.4, t), (1, dk(t, 0.10)), to=(0.5, 1)))


def wall(p):
    p.path(box(0, 0, W, FLOOR), p.lin((0, '#e6c893'), (0.4, '#f4dfb4'), (0.7, '#ecd0a0'), (1, '#c99f70'), to=(1, 0)))
    p.texture(box(0, 0, W, FLOOR), 'plaster', 0.26)
    p.path(box(0, 0, W, FLOOR), p.lin((0, '#3a1c14/.45'), (0.2, '#3a1c14/.06'), (1, '#3a1c14/.12')))
    tiles(p, 0, 640, W, 340, '#f1ebdc', 38, 5)
    for k in range(38):  # a row of blue ones
        if k % 2:
            x = k * W / 38 + 36
            p.path(oval(x, 674, 20, 20), '#6f93b4', 'opacity=".55"')
            for angle in range(0, 360, 90):
                p.path(
                    'M0 -4C-9 -12 -7 -24 0 -27C7 -24 9 -12 0 -4Z',
                    '#3f6c96',
                    f'opacity=".75" transform="translate({x:.0f},674) rotate({angle + 45})"',
                )
    wood(p, box(0, 622, W, 18), lt(OAK, 0.2))
    for x in range(-60, W, 470):  # beams that run towards the viewer, and the one they rest on
        d = poly(((x + 60, 0), (x + 170, 0), (x + 150, 84), (x + 84, 84)))
        p.shadow(d, 10, 0.5, 10, 10)
        wood(p, d, '#7d5030', 'V', 0.6)
    p.shadow(box(-20, 84, W + 40, 52), 10, 0.5, 0, 18)
    wood(p, box(-20, 84, W + 40, 52), '#8a5a36', 'H', 0.65)


def stone_floor(p):
    """square tiles that run to one vanishing point"""
    eye_x, eye_y = 1366, 430
    across = lambda x, y: eye_x + (x - eye_x) * (y - eye_y) / (H - eye_y)
    p.path(box(0, FLOOR, W, H - FLOOR), '#7d5640')
    depths = [eye_y + (H + 60 - eye_y) / (1 + 0.125 * k) for k in range(9)][::-1]
    for row, (y0, y1) in enumerate(zip(depths, depths[1:])):
        for k in range(-24, 25):
            a, b = eye_x + k * 212 + 4, eye_x + (k + 1) * 212 - 4
            if y1 < FLOOR or across(b, y0) < -20 or across(a, y0) > W + 20:
                continue
            t = mix('#c98258' if (row + k) % 2 else '#e3b98a', '#a5623e', p.r.random() * 0.28)
            d = poly(((across(a, y0), y0 + 2), (across(b, y0), y0 + 2), (across(b, y1), y1 - 3), (across(a, y1), y1 - 3)))
            p.path(d, p.lin((0, dk(t, 0.1)), (1, lt(t, 0.12))))
    floor = box(0, FLOOR, W, H - FLOOR)
    p.texture(floor, 'rough', 0.26)
    p.path(floor, p.lin((0, '#2a1420/.5'), (0.14, '#2a1420/.12'), (0.5, '#2a1420/0'), (1, '#2a1420/.34')))


def rug(p):
    """of plaited rags, under the table"""
    x, y = 1385, 1800
    p.shadow(oval(x, y, 900, 200), 10, 0.5, 6, 10)
    colours = ('#9a6454', '#d9c4a0', '#b98a68', '#d9c4a0', '#8f6a5c', '#cbb08c', '#b98a68')
    for k, c in enumerate(colours):
        size = 1 - k / (len(colours) + 1)
        for j in range(2):
            s = size - j * 0.05
            p.path(oval(x, y, 900 * s, 200 * s), dk(c, 0.35))
            p.path(oval(x, y - 2, 900 * s - 4, 200 * s - 4), p.lin((0, dk(c, 0.1)), (1, lt(c, 0.12))))
    p.texture(oval(x, y, 900, 200), 'cloth', 0.5)


def cupboard(p, x, w, doors, c=SAGE, drawers=True):
    """below the worktop"""
    y, foot = COUNTER + 30, FLOOR + 24
    p.path(box(x, y, w, foot - y), dk(c, 0.4))
    p.path(box(x, foot - 34, w, 34), '#2a1c18')
    each = w / doors
    for k in range(doors):
        a = x + k * each + 5
        top = y + 8
        if drawers:
            recess(p, a, top, each - 10, 74, c, 4, 12)
            stud(p, a + each / 2 - 5, top + 37, 9)
            top += 84
        recess(p, a, top, each - 10, foot - 40 - top, c, 4, 20)
        p.texture(box(a, top, each - 10, foot - 40 - top), 'grainV', 0.16)
        stud(p, a + (each - 34 if k % 2 == 0 else 24), top + 44, 9)


def worktop(p, x, w):
    p.shadow(box(x, COUNTER, w, 44), 10, 0.5, 0, 16)
    p.path(poly(((x + 10, COUNTER - 52), (x + w - 10, COUNTER - 52), (x + w + 6, COUNTER), (x - 6, COUNTER))), lt(OAK, 0.30))
    p.texture(poly(((x + 10, COUNTER - 52), (x + w - 10, COUNTER - 52), (x + w + 6, COUNTER), (x - 6, COUNTER))), 'grainH', 0.45)
    wood(p, box(x - 6, COUNTER, w + 12, 32, 5), OAK)


def sink(p, x, w):
    """a deep white one, with a brass tap"""
    p.path(box(x - 4, COUNTER - 44, w + 8, 40, 8), '#b9b2a4')
    p.path(box(x + 6, COUNTER - 36, w - 12, 30, 8), p.lin((0, '#8f8a80'), (1, '#e9e4d8')))
    d = box(x, COUNTER - 12, w, 196, 14)
    p.shadow(d, 10, 0.45, 6, 12)
    p.path(d, p.lin((0, '#ffffff'), (0.3, '#f6f1e6'), (1, '#c9c1b0')))
    p.line(box(x + 18, COUNTER + 22, w - 36, 142, 12), '#d8d0c0', 4)
    m = x + w / 2
    pipe = f'M{m} {COUNTER-46}v-104q0 -56 50 -56q46 0 46 46v20'
    for c, width in (('#5d3c14', 24), (BRASS, 18), ('#f6dc95', 5)):
        p.line(pipe, c, width)
    for side in (-1, 1):
        p.line(f'M{m} {COUNTER-66}h{side*56}v-22', BRASS, 12)
        stud(p, m + side * 56, COUNTER - 96, 13, '#f4ead4')


def window(p):
    x, y, w, h = 740, 196, 460, 400
    p.shadow(box(x - 34, y - 34, w + 68, h + 68, 6), 24, 0.45, 0, 0, NIGHT)
    p.path(box(x - 30, y - 30, w + 60, h + 60, 5), p.lin((0, lt(SAGE, 0.5)), (1, dk(SAGE, 0.1))))
    p.path(box(x - 12, y - 12, w + 24, h + 24, 4), p.lin((0, dk(SAGE, 0.3)), (1, lt(SAGE, 0.4))))
    with p.group(clip=box(x, y, w, h)):
        with p.group(tf=f'translate({x},{y - 250})'):
            garden(p, 0, 0, w, 650)
        p.path(box(x, y, w, h), p.lin((0, '#ffffff/.24'), (0.5, '#ffffff/.02'), (1, '#ffffff/.12'), to=(1, 1)))
    frame = p.lin((0, dk(SAGE, 0.12)), (0.4, lt(SAGE, 0.6)), (1, dk(SAGE, 0.2)), to=(1, 0))
    p.path(box(x + w / 2 - 9, y, 18, h), frame)
    p.path(box(x, y + 190, w, 13), p.lin((0, lt(SAGE, 0.6)), (1, dk(SAGE, 0.2))))
    p.shadow(box(x - 60, y + h + 30, w + 120, 30), 10, 0.5, 0, 12, NIGHT)
    wood(p, poly(((x - 36, y + h + 8), (x + w + 36, y + h + 8), (x + w + 60, y + h + 40), (x - 60, y + h + 40))), lt(OAK, 0.35))
    wood(p, box(x - 60, y + h + 40, w + 120, 20, 4), OAK)
    # a short checked curtain on a rod
    top, drop, folds = y - 40, 132, 16
    p.shadow(box(x - 40, top, w + 80, drop), 10, 0.4, 8, 14)
    for k in range(folds):
        a, step = x - 40 + k * (w + 80) / folds, (w + 80) / folds
        d = f'M{a:.0f} {top}h{step:.1f}V{top+drop-8}Q{a+step/2:.0f} {top+drop+14} {a:.0f} {top+drop-8}Z'
        p.path(d, p.lin((0, '#d9c6b0'), (0.4, '#fffaf0'), (1, '#cdb8a4'), to=(1, 0)))
        for j in range(5):
            p.path(box(a, top + 10 + j * 26, step, 11), '#cf5648', 'opacity=".55"')
        p.path(box(a + step * 0.3, top, step * 0.4, drop), '#cf5648', 'opacity=".45"')
    gilded(p, box(x - 64, top - 10, w + 128, 14, 7), True)
    for side in (x - 66, x + w + 66):
        stud(p, side, top - 3, 15)


def plate(p, x, y, r, c):
    """crockery that leans in a rack"""
    p.shadow(oval(x, y, r, r), 4, 0.5, 5, 5)
    p.path(oval(x, y, r, r), p.lin((0, '#ffffff'), (1, '#d5cfc2'), to=(0.6, 1)))
    p.line(oval(x, y, r * 0.82, r * 0.82), c, r * 0.10, 0.75)
    p.line(oval(x, y, r * 0.58, r * 0.58), '#c9c1b2', 2, 0.8)
    for angle in range(0, 360, 60):
        place = f'translate({x:.0f},{y:.0f}) rotate({angle}) scale({r / 100:.2f})'
        p.path('M0 -10C-14 -20 -10 -36 0 -40C10 -36 14 -20 0 -10Z', c, f'opacity=".7" transform="{place}"')


PLATES = {430: ((134, 62, '#3f6c96'), (206, 64, '#3f6c96'), (272, 48, '#b9604f')), 668: ((132, 58, '#b9604f'),)}  # by shelf, from the left


def dresser(p):
    x, w, y, foot, c = 44, 600, 190, FLOOR + 40, '#7f9aa6'
    p.shadow(box(x, y, w, foot - y), 24, 0.55, 24, 12, NIGHT)
    wood(p, box(x, y, w, foot - y, 4), c, 'V', 0.2)
    above = y + 40
    for shelf in (430, 668, 900):
        left, width = x + 28, w - 56
        back = box(left, above, width, shelf - above)
        boards(p, back, left, left + width, lt(c, 0.28), 58, y=(above, shelf), gap=dk(c, 0.6), vary=0.06)
        p.path(back, p.lin((0, '#1c2a34/.55'), (0.35, '#1c2a34/.12'), (1, '#1c2a34/.2')))
        for u, r, tone in PLATES.get(shelf, ()):
            plate(p, u, shelf - r - 4, r, tone)
        p.path(box(left, above, 40, shelf - above), p.lin((0, '#0a1014/.45'), (1, '#0a1014/0'), to=(1, 0)))
        wood(p, box(x + 12, shelf, w - 24, 20, 3), lt(c, 0.2), 'H', 0.2)
        above = shelf + 20
    wood(p, box(x - 14, 900, w + 28, 30, 5), lt(OAK, 0.1))
    for k in (0, 2):
        recess(p, x + 24 + k * 186, 944, 178, 84, c, 4, 12)
        stud(p, x + 113 + k * 186, 986, 10)
    p.path(box(x + 210, 944, 178, 84, 3), p.lin((0, '#0c0a0c'), (1, '#3a2c28')))
    for k in range(2):
        recess(p, x + 24 + k * 279, 1040, 271, 236, c, 4, 24)
        stud(p, x + (262 if k == 0 else 334), 1150, 10)
    wood(p, box(x - 8, foot - 30, w + 16, 32, 3), dk(c, 0.15), 'H', 0.2)
    wood(p, box(x - 20, y - 12, w + 40, 28, 6), lt(c, 0.25), 'H', 0.2)
    wood(p, box(x - 8, y + 16, w + 16, 16, 3), dk(c, 0.05), 'H', 0.2)


def spilt(p):
    """somebody has looked for the yeast in a hurry"""
    powder = '#fbf3e0'
    canister(p, 124, 664, 80, 126, '#b9604f')
    canister(p, 198, 666, 62, 92, '#d9a94e', 4)
    canister(p, 436, 636, 58, 84, '#5f8f86', 90, lid=False)
    p.path(oval(507, 636, 9, 28), '#33504c')
    p.path('M502 646Q524 640 540 656Q550 664 562 674H504Z', powder)
    with p.group(blur=2):
        p.path(poly(((522, 670), (554, 670), (546, 890), (534, 890))), p.lin((0, f'{powder}/.9'), (0.25, f'{powder}/.5'), (1, f'{powder}/.4')))
    heap = 'M452 910Q512 900 540 866Q572 900 630 910Q540 928 452 910Z'
    p.shadow(heap, 4, 0.4, 4, 4)
    with relief(p, 50, 0.3, 0.5):
        p.path(heap, powder)


def drawer(p):
    """pulled out; what lies in it stands behind its front"""
    x, y, c = 340, 984, '#7f9aa6'
    p.shadow(box(x - 99, y, 198, 90, 5), 10, 0.6, 6, 20, NIGHT)
    recess(p, x - 99, y, 198, 90, c, 5, 13)
    stud(p, x, y + 46, 11)


def stove(p):
    x, w, y, foot = 1560, 470, COUNTER - 30, FLOOR + 26
    # the hood, with a shelf around it
    hood = poly(((x + 110, 136), (x + w - 110, 136), (x + w + 10, 470), (x - 10, 470)))
    p.shadow(hood, 24, 0.5, 14, 16)
    p.path(hood, p.lin((0, '#fff6e2'), (0.5, '#f2e2c2'), (1, '#cdb48c'), to=(1, 0.2)))
    p.texture(hood, 'plaster', 0.3)
    p.shadow(box(x - 36, 470, w + 72, 40), 10, 0.55, 4, 18)
    wood(p, box(x - 36, 466, w + 72, 40, 6), '#96643c', 'H', 0.6)
    # body of blue enamel
    d = box(x, y, w, foot - y - 14, 16)
    p.shadow(d, 10, 0.6, 12, 14)
    p.path(d, p.lin((0, dk(ENAMEL, 0.2)), (0.25, lt(ENAMEL, 0.25)), (0.6, ENAMEL), (1, dk(ENAMEL, 0.4)), to=(1, 0)))
    for k in (x + 18, x + w - 56):
        p.path(box(k, foot - 20, 38, 24, 4), '#241a1c')
    p.path(
        poly(((x + 16, y - 40), (x + w - 16, y - 40), (x + w + 6, y + 8), (x - 6, y + 8))), p.lin((0, '#5a5a60'), (1, '#2f2e34'))
    )
    for k in (0.27, 0.73):
        p.path(oval(x + w * k, y - 18, 74, 12), '#17161a')
        p.line(oval(x + w * k, y - 18, 58, 9), '#77767c', 3)
    metal(p, box(x - 10, y + 4, w + 20, 22, 6), '#a8a49c', (0, 1))
    for k in range(5):
        stud(p, x + 70 + k * 82, y + 54, 15, '#d8cfbe')
    for a, width in ((x + 24, 262), (x + 304, 142)):
        door = box(a, y + 92, width, 200, 10)
        p.path(box(a - 3, y + 89, width + 6, 206, 12), dk(ENAMEL, 0.6))
        p.path(door, p.lin((0, lt(ENAMEL, 0.3)), (0.3, ENAMEL), (1, dk(ENAMEL, 0.25))))
        bevel(p, door, ENAMEL)
        p.shadow(box(a + 20, y + 112, width - 40, 14, 7), 4, 0.5, 2, 8)
        metal(p, box(a + 20, y + 112, width - 40, 14, 7), BRASS, (0, 1))
    glass = box(x + 62, y + 152, 186, 104, 14)
    p.path(glass, p.rad((0, '#ffb650'), (0.5, '#d2581c'), (1, '#35130c'), at=(0.5, 0.85, 0.85)))
    with p.group(clip=glass):
        p.line(glass, '#1a0a08', 16, 0.8, 'filter="url(#b4)"')
        p.path(f'M{x+80} {y+150}h40l-50 110h-40Z', '#ffffff', 'opacity=".16"')
    p.line(glass, dk(BRASS, 0.2), 5)


def pans(p):
    """copper on a rail under the hood's shelf; no two at the same height"""
    metal(p, box(1240, 300, 268, 10, 5), '#6b6a70', (0, 1))
    for x, r, drop in ((1286, 40, 62), (1382, 50, 76), (1472, 32, 56)):
        p.line(f'M{x} 302v{drop}', '#4a3226', 12)
        p.line(f'M{x-2} 302v{drop}', '#a8805c', 4, 0.7)
        y = 302 + drop + r
        p.shadow(oval(x, y, r, r), 4, 0.5, 8, 10)
        p.path(oval(x, y, r, r), p.rad((0, '#ffd9b0'), (0.35, lt(COPPER, 0.2)), (1, dk(COPPER, 0.45)), at=(0.35, 0.3, 0.85)))
        p.line(oval(x, y, r * 0.78, r * 0.78), dk(COPPER, 0.4), 3, 0.5)


FALLEN = (2142, 770), (2752, 694)  # the larder's second shelf


def larder(p):
    """open shelves on the right"""
    x, w, y, foot = 2110, 640, 250, FLOOR + 40
    p.shadow(box(x, y, w, foot - y), 24, 0.5, -14, 14, NIGHT)
    wood(p, box(x, y, w, foot - y, 4), '#9c6a42', 'V')
    above = y + 34
    for shelf in (470, 930, FLOOR - 6):
        left, width = x + 30, w - 30
        back = box(left, above, width, shelf - above)
        boards(p, back, left, left + width, '#6a4328', 70, y=(above, shelf), vary=0.12)
        p.path(back, p.lin((0, '#120808/.62'), (0.4, '#120808/.2'), (1, '#120808/.12')))
        p.path(box(left, above, 46, shelf - above), p.lin((0, '#0a0508/.5'), (1, '#0a0508/0'), to=(1, 0)))
        wood(p, box(x + 10, shelf, w, 24, 3), '#b27c4c')
        above = shelf + 24
    wood(p, box(x - 18, y - 10, w + 30, 28, 5), '#b27c4c')
    wood(p, box(x - 8, foot - 26, w + 16, 28, 3), '#7d5232')
    # one has come off its peg, and all that stood on it has slid to the left
    (x0, y0), (x1, y1) = FALLEN
    d = poly(((x0, y0), (x1, y1), (x1, y1 + 24), (x0, y0 + 24)))
    p.path(poly(((x0, y0 + 20), (x1, y1 + 20), (x1, 930), (x0, 930))), p.lin((0, '#120808/.3'), (0.3, '#120808/.5'), (0.7, '#120808/.1'), (1, '#120808/0')))
    p.shadow(d, 10, 0.6, 4, 18, NIGHT)
    wood(p, d, '#b27c4c')


def back():
    p = Pic(seed=11)
    wall(p)
    stone_floor(p)
    rug(p)
    window(p)
    cupboard(p, 660, 300, 1)
    cupboard(p, 1280, 270, 1)
    p.path(box(960, COUNTER + 30, 320, FLOOR - COUNTER - 6), p.lin((0, '#1a1210'), (1, '#3f2c24')))  # open, behind a curtain
    worktop(p, 656, 896)
    sink(p, 962, 316)
    stove(p)
    pans(p)
    dresser(p)
    spilt(p)
    larder(p)
    with p.group(tf=APRON):
        apron(p, 0, 0)
    fairy_lights(p, [(2060, 138), (2400, 140), (2760, 138)])
    return p


TABLE = dict(left=760, right=2010, y=1500, depth=170)


def chair(p, x, y, s=1, c='#7f9aa6'):
    """seen from behind; x: centre, y: foot"""
    with p.group(tf=f'translate({x},{y}) scale({s})'):
        p.shadow(oval(0, 0, 170, 26), 10, 0.6, 14, 0)
        for side in (-1, 1):
            d = poly(((side * 128, 0), (side * 104, 0), (side * 96, -560), (side * 126, -560)))
            p.shadow(d, 4, 0.4, 6, 6)
            wood(p, d, c, 'V', 0.2)
        for k in range(5):
            d = box(-72 + k * 34, -520, 14, 300, 6)
            p.shadow(d, 4, 0.35, 5, 5)
            wood(p, d, lt(c, 0.1), 'V', 0.2)
        for top, h in ((-580, 64), (-250, 34)):
            d = f'M-132 {top+14}Q0 {top-22} 132 {top+14}V{top+h+10}Q0 {top+h-20} -132 {top+h+10}Z'
            p.shadow(d, 4, 0.45, 4, 10)
            wood(p, d, lt(c, 0.14), 'H', 0.2)
        d = box(-146, -214, 292, 34, 12)
        p.shadow(d, 4, 0.5, 2, 12)
        wood(p, d, c, 'H', 0.25)
        wood(p, box(-112, -90, 224, 16, 6), dk(c, 0.12), 'H', 0.2)


def table(p):
    a, b, y, depth = TABLE.values()
    p.shadow(oval((a + b) / 2, 1926, 620, 50), 24, 0.7, 0, 0)
    for x in (a + 92, b - 140):
        wood(p, poly(((x, y + depth), (x + 48, y + depth), (x + 42, 1830), (x + 6, 1830))), dk(OAK, 0.3), 'V')
    for x in (a + 10, b - 82):
        wood(p, poly(((x, y + depth), (x + 72, y + depth), (x + 58, 1936), (x + 14, 1936))), dk(OAK, 0.08), 'V')
    wood(p, box(a + 24, y + depth + 30, b - a - 48, 64, 3), dk(OAK, 0.2))
    top = poly(((a + 84, y), (b - 84, y), (b + 16, y + depth), (a - 16, y + depth)))
    p.path(top, p.lin((0, dk(OAK, 0.05)), (1, lt(OAK, 0.3))))
    p.texture(top, 'grainH', 0.5)
    for k in (0.25, 0.5, 0.75):
        e = 100 * k
        p.line(f'M{a+84-e:.0f} {y+depth*k:.0f}H{b-84+e:.0f}', dk(OAK, 0.6), 2.5, 0.5)
    wood(p, box(a - 18, y + depth, b - a + 36, 34, 6), OAK)
    gingham(p, ((a + 309, y + 6), (b - 309, y + 6), (b - 250, y + depth + 8), (a + 250, y + depth + 8)), '#4f80a8', n=(25, 7))


def table_cloth(p):
    """hangs over the near edge"""
    a, b, y = TABLE['left'] + 250, TABLE['right'] - 250, TABLE['y'] + TABLE['depth'] + 2
    low = [(a + (b - a) * k / 12, y + 104 + (18 if k % 2 else -4)) for k in range(13)]
    d = f'M{a} {y}L' + smooth(low)[1:] + f'L{b} {y}Z'
    p.shadow(d, 10, 0.5, 4, 16)
    p.path(d, '#f6eddb')
    with p.group(clip=d):
        for k in range(0, 26, 2):
            p.path(box(a + k * (b - a) / 25, y, (b - a) / 25, 140), '#4f80a8', 'opacity=".5"')
        for k in range(0, 5, 2):
            p.path(box(a, y + k * 30, b - a, 30), '#4f80a8', 'opacity=".5"')
        for k in range(12):
            x = a + (b - a) * (k + 0.5) / 12
            p.line(f'M{x:.0f} {y}v130', '#3a1a20' if k % 2 else '#fff8e8', 26, 0.22, 'filter="url(#b10)"')
    p.texture(d, 'cloth', 0.24)
    p.path(d, p.lin((0, '#1c1020/.3'), (0.25, '#1c1020/0')))


def sink_curtain(p):
    """half drawn, before what stands under the sink"""
    x, y, w, h = 960, 1128, 320, 164
    for a, b in ((x, x + 104), (x + 236, x + w)):
        folds = 5
        for k in range(folds):
            u, step = a + (b - a) * k / folds, (b - a) / folds
            p.path(f'M{u:.0f} {y}h{step:.1f}v{h}q{-step/2:.1f} 12 {-step:.1f} 0Z', p.lin((0, '#b9a98f'), (0.4, '#f6ecd8'), (1, '#b09c84'), to=(1, 0)))
            for j in range(6):
                p.path(oval(u + step / 2 + (j % 2 * 8 - 4), y + 16 + j * 26, 4, 4), '#cf5648', 'opacity=".75"')
    metal(p, box(x - 2, y - 4, w + 4, 9, 4), BRASS, (0, 1))


def bowls(p, x, y, w, c, n=4):
    """stacked; x: centre, y: foot"""
    p.shadow(oval(x, y, w * 0.4, 6), 4, 0.6, 4, 2)
    rim = lambda k: y - w * 0.34 - k * w * 0.13
    p.path(oval(x, rim(n - 1), w / 2, w * 0.07), p.lin((0, dk(c, 0.35)), (1, lt(c, 0.3))))
    for top in map(rim, reversed(range(n))):
        d = f'M{x-w/2} {top}H{x+w/2}Q{x+w*.42} {top+w*.32} {x+w*.2} {top+w*.34}H{x-w*.2}Q{x-w*.42} {top+w*.32} {x-w/2} {top}Z'
        p.path(d, p.lin((0, lt(c, 0.3)), (0.3, lt(c, 0.6)), (0.6, c), (1, dk(c, 0.4)), to=(1, 0)))
        p.line(f'M{x-w/2} {top}H{x+w/2}', lt(c, 0.75), 4)


def sack(p, x, y, w, h, c='#d2b98a'):
    """of flour, its top rolled down; x: centre, y: foot"""
    p.shadow(oval(x + 12, y, w * 0.58, 16), 10, 0.65, 0, 0)
    d = f'M{x-w*.42} {y-h}C{x-w*.62} {y-h*.5} {x-w*.58} {y-h*.1} {x-w*.44} {y}Q{x} {y+14} {x+w*.44} {y}C{x+w*.58} {y-h*.1} {x+w*.62} {y-h*.5} {x+w*.42} {y-h}Z'
    cloth(p, d, c, 50)
    with p.group(clip=d):
        for k in (-0.2, 0.1, 0.3):
            p.line(f'M{x+k*w} {y-h}Q{x+k*w*1.6} {y-h*.6} {x+k*w*1.2} {y-h*.3}', dk(c, 0.6), 12, 0.3, 'filter="url(#b4)"')
        for dy in (0.3, 0.36):
            p.path(box(x - w, y - h * dy, 2 * w, h * 0.03), '#7f4038', 'opacity=".6"')
    p.path(oval(x, y - h, w * 0.43, w * 0.12), p.lin((0, '#e9e2d2'), (1, '#fffdf6')))
    p.line(oval(x, y - h, w * 0.43, w * 0.12), dk(c, 0.25), 20)
    p.line(oval(x, y - h - 3, w * 0.43, w * 0.12), lt(c, 0.25), 9)


def apron(p, x, y):
    """on a hook; its pocket holds things"""
    c = '#c9685a'
    p.line(f'M{x-44} {y+40}Q{x} {y-50} {x+44} {y+40}', '#f4ead4', 9)
    d = f'M{x-46} {y+36}H{x+46}L{x+58} {y+120}Q{x+100} {y+150} {x+104} {y+190}L{x+112} {y+400}Q{x} {y+430} {x-112} {y+400}L{x-104} {y+190}Q{x-100} {y+150} {x-58} {y+120}Z'
    p.shadow(d, 10, 0.5, 12, 14)
    cloth(p, d, c, 44)
    for k in (-0.5, 0, 0.5):
        p.line(f'M{x+k*80} {y+160}L{x+k*130} {y+410}', dk(c, 0.6), 16, 0.25, 'filter="url(#b4)"')
    stud(p, x, y - 4, 11)


APRON = 'translate(1440,520) scale(.84)'


def pocket(p, x, y):
    d = f'M{x-72} {y}H{x+72}L{x+70} {y+88}Q{x} {y+112} {x-70} {y+88}Z'
    p.shadow(d, 4, 0.4, 3, 6)
    cloth(p, d, '#d27a68', 26)
    p.line(f'M{x-72} {y+3}H{x+72}', '#f4ead4', 10)


def fronts():
    """of shelves, curtain and pocket: what stands behind them is half hidden"""
    p = Pic(seed=9)
    for shelf in (430, 668):
        for k in range(7):
            wood(p, box(74 + k * 88, shelf - 46, 10, 46), lt('#7f9aa6', 0.25), 'V', 0.2)
        d = box(70, shelf - 52, 548, 13, 5)
        p.shadow(d, 4, 0.5, 3, 6)
        wood(p, d, lt('#7f9aa6', 0.3), 'H', 0.2)
    drawer(p)
    bowl(p, 476, 180, 130, '#d9a05a')
    bowls(p, 186, 912, 120, '#7fa0b8')
    bowls(p, 606, 900, 84, '#d9a05a', 3)
    scarf(p, 210, 626, 54, 120, '#e8dcc4', '#b9604f')
    with p.group(tf='translate(2244,757) rotate(-7)'):
        wicker(p, 0, 0, 190, 76)
    wicker(p, 2590, 928, 230, 84, '#b98a50')
    wicker(p, 2640, 468, 170, 66, '#d4ab6c')
    sack(p, 2260, 1300, 210, 210)
    sack(p, 2680, 1310, 190, 170, '#c4a878')
    sink_curtain(p)
    with p.group(tf=APRON):
        pocket(p, 0, 240)
    return p


def dough():
    """the recipe said a spoon of yeast, not a bag"""
    p = Pic((1440, 480, 2120, 1460), 12)
    risen(p, 1700, 916)
    return p


MOTHER = dict(skin='#f2c6a2', hair='#8a4a2c', style='bun', shirt='#f2b53c', collar='#fff6e6', skirt='#3f7f86', hem='#f6e2b0', apron='#fbf2e0', shoes='#a8483c',
              face=dict(lashes=0.9, iris='#4f7a4a', lips='#c8505a', blush=0.8, brows=15, freckles=10, outline=head.shape(1.0, -4, 1.02)))  # fmt: skip


def spoon(p):
    with volume(p, 40):
        p.path(poly(((-150, 22), (310, -82), (316, -50), (-142, 58))), '#a8703c')
    with volume(p, 80):
        p.path(oval(366, -80, 92, 64), '#b57c48')


def cook():
    p = Pic((1040, 740, 1800, 1540), 13)
    p.shadow(oval(1364, 1478, 130, 18), 10, 0.6, 0, 0)
    folk(p, 1352, 1480, 0.335, MOTHER, arm((400, -1020), (640, -1120), 'hold', holds=spoon, over=True), FAR_ON_HIP, STEP, 'strain', nod=-6, lean=-4, gaze=(0.3, -0.1))
    return p


def mid():
    p = Pic(seed=5)
    chair(p, 560, 1690, 0.92)
    table(p)
    table_cloth(p)
    return p


def low():
    """what the things at the front stand in"""
    p = Pic(seed=6)
    crate(p, 2070, 1700, 430, 190)
    basket(p, 330, 1990, 400, 210)
    return p


def near():
    p = Pic(seed=7)
    crate(p, 2070, 1700, 430, 190, part='front')
    basket(p, 330, 1990, 400, 210, part='front')
    chair(p, 1850, 2034, 0.98, '#a85a4c')
    house_plant(p, 2690, 2040, 0.84, 10)
    vine(p, [(2736, 236), (2690, 262), (2704, 340), (2680, 420)], 40)
    vine(p, [(40, 176), (64, 200), (50, 280), (70, 350)], 38)
    return p


def light():
    p = Pic(seed=1)
    beam = p.lin((0, '#fff0c0/.30'), (0.55, '#ffe2a0/.12'), (1, '#ffd78a/0'))
    with p.group(blur=24):
        p.path('M740 210L960 210L1000 1900L420 1900Z', beam)
        p.path('M980 210L1200 210L1500 1950L1090 1950Z', beam)
    p.path(box(0, 0, W, H), p.rad((0, '#ffe9a8/.20'), (0.5, '#ffdf9a/.07'), (1, '#ffd890/0'), at=(0.34, 0.2, 0.7)))
    p.path(oval(1715, 1130, 360, 260), p.rad((0, '#ff9a40/.26'), (1, '#ff8a30/0')))
    return p


BACK_ITEMS = """
bottle-with-popping-cork 196 180 130 0 on
teapot 118 180 112 0 on
rooster 366 180 140 0 on
pineapple 476 146 128 0 on
honey-pot 354 428 124 0 on
garlic 424 430 96 0 on
hot-beverage 562 430 100 0 on
salt 276 666 120 0 on
alarm-clock 362 666 136 0 on
radio 124 906 128 0 on
bread 290 914 120 0 on
cheese-wedge 366 920 92 0 on
hamster 604 866 96 0 on
seedling 780 632 110 0 on
green-salad 900 632 110 0 on
butterfly 1010 420 80 14 air
fondue 1576 474 130 0 on
hourglass-done 1664 474 118 0 on
trumpet 1900 474 108 0 on
timer-clock 1990 474 116 0 on
wine-glass 700 940 136 0 on
melon 770 944 112 0 on
balance-scale 878 944 128 0 on
sponge 1010 912 70 0 on
duck 1206 914 116 0 on
glass-of-milk 1392 944 108 0 on
steaming-bowl 1984 910 104 0 on
gloves 340 1024 112 0 wall
scissors 1462 752 116 180 wall
mouse 1416 740 92 0 wall
jack-o-lantern 2196 240 136 0 on
mango 2570 240 104 0 on
parrot 2650 240 150 0 on
jar 2190 468 132 0 on
coconut 2270 468 104 0 on
chocolate-bar 2352 470 116 -24 on
sake 2546 468 136 0 on
onion 2620 430 106 0 on
rabbit 2240 734 158 -7 on
beverage-box 2364 744 140 -20 on
bento-box 2452 732 96 -7 on
cupcake 2528 724 116 -30 on
toolbox 2210 928 126 0 on
magnet 2300 928 96 0 on
books 2400 928 120 0 on
light-bulb 2540 898 132 0 on
pretzel 2640 880 114 0 on
amphora 2452 1282 232 0 on
raccoon 2500 1288 124 0 on
mouse-trap 1120 1290 112 0 on
poultry-leg 1250 1890 110 0 on
womans-sandal 1110 1896 84 0 on
dog 1390 1934 190 0 on
robot 1604 1908 140 0 on
"""
FRONT_ITEMS = """
lemon 446 920 72 0 on
fire-extinguisher 744 1400 150 0 on
oyster 860 1424 96 0 on
bird 1166 742 84 0 ridge
lobster 980 1428 200 74 slant
squid 1110 1404 130 60 slant
"""
MID_ITEMS = """
womans-hat 640 1270 108 8 wall
bowl-with-spoon 950 1600 130 0 on
egg 1000 1634 86 0 on
pancakes 1070 1596 124 0 on
birthday-cake 1380 1612 190 0 on
strawberry 1286 1620 82 0 on
wrapped-gift 1520 1606 136 0 on
custard 1480 1652 80 0 on
peach 1640 1586 96 0 on
tomato 1694 1616 90 0 on
avocado 1640 1652 90 0 on
crab 1150 1650 84 0 on
croissant 900 1656 74 0 flat
lime 1556 1650 70 0 on
"""
LOW_ITEMS = """
baguette-bread 236 1834 230 -20 on
ear-of-corn 322 1868 184 0 on
leafy-green 420 1860 160 10 on
pickle 2150 1726 150 20 on
broccoli 2280 1722 140 0 on
cut-of-meat 2410 1730 120 0 on
skateboard 2000 1990 104 13 on
"""
NEAR_ITEMS = """
potato 560 1960 84 0 on
carrot 630 2010 76 0 flat
root-vegetable 500 2016 104 0 on
bone 1250 1960 100 0 slant
roller-skate 2280 1990 140 0 on
doughnut 2470 1996 100 0 slant
"""
FOR_COINS = """
30 1350  2700 1350  2700 2030  30 2030
"""
LAYERS = [(back, BACK_ITEMS, FOR_COINS), (fronts, FRONT_ITEMS), (dough, ''), (cook, ''), (mid, MID_ITEMS), (low, LOW_ITEMS), (near, NEAR_ITEMS)]


def bake(folder):
    bake_scene(folder, 'kitchen', LAYERS, light)
