"""The cottage's kitchen in the morning. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.stage import bake_scene

from furniture import *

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
        if shelf == 430:
            for k, r in enumerate((62, 62, 62)):
                plate(p, left + 250 + k * 122, shelf - 66, r, '#3f6c96')
        if shelf == 668:
            for k in range(2):
                plate(p, left + 64 + k * 116, shelf - 62, 58, '#b9604f')
        p.path(box(left, above, 40, shelf - above), p.lin((0, '#0a1014/.45'), (1, '#0a1014/0'), to=(1, 0)))
        wood(p, box(x + 12, shelf, w - 24, 20, 3), lt(c, 0.2), 'H', 0.2)
        above = shelf + 20
    wood(p, box(x - 14, 900, w + 28, 30, 5), lt(OAK, 0.1))
    for k in range(3):
        recess(p, x + 24 + k * 186, 944, 178, 84, c, 4, 12)
        stud(p, x + 113 + k * 186, 986, 10)
    for k in range(2):
        recess(p, x + 24 + k * 279, 1040, 271, 236, c, 4, 24)
        stud(p, x + (262 if k == 0 else 334), 1150, 10)
    wood(p, box(x - 8, foot - 30, w + 16, 32, 3), dk(c, 0.15), 'H', 0.2)
    wood(p, box(x - 20, y - 12, w + 40, 28, 6), lt(c, 0.25), 'H', 0.2)
    wood(p, box(x - 8, y + 16, w + 16, 16, 3), dk(c, 0.05), 'H', 0.2)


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


def larder(p):
    """open shelves on the right"""
    x, w, y, foot = 2110, 640, 250, FLOOR + 40
    p.shadow(box(x, y, w, foot - y), 24, 0.5, -14, 14, NIGHT)
    wood(p, box(x, y, w, foot - y, 4), '#9c6a42', 'V')
    above = y + 34
    for shelf in (470, 700, 930, FLOOR - 6):
        left, width = x + 30, w - 30
        back = box(left, above, width, shelf - above)
        boards(p, back, left, left + width, '#6a4328', 70, y=(above, shelf), vary=0.12)
        p.path(back, p.lin((0, '#120808/.62'), (0.4, '#120808/.2'), (1, '#120808/.12')))
        p.path(box(left, above, 46, shelf - above), p.lin((0, '#0a0508/.5'), (1, '#0a0508/0'), to=(1, 0)))
        wood(p, box(x + 10, shelf, w, 24, 3), '#b27c4c')
        above = shelf + 24
    wood(p, box(x - 18, y - 10, w + 30, 28, 5), '#b27c4c')
    wood(p, box(x - 8, foot - 26, w + 16, 28, 3), '#7d5232')


def back():
    p = Pic(seed=11)
    wall(p)
    stone_floor(p)
    window(p)
    cupboard(p, 660, 300, 1)
    cupboard(p, 1280, 270, 1)
    cupboard(p, 960, 320, 2, drawers=False)
    worktop(p, 656, 896)
    sink(p, 962, 316)
    stove(p)
    pans(p)
    dresser(p)
    larder(p)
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
    gingham(p, ((a + 430, y + 6), (b - 430, y + 4), (b - 380, y + depth - 10), (a + 380, y + depth - 8)), '#4f80a8', n=(15, 5))


def mid():
    p = Pic(seed=5)
    chair(p, 560, 1690, 0.92)
    table(p)
    return p


def basket(p, x, y, w, h, c='#c79a5a', part='back'):
    """woven; x: centre, y: foot. The back first, then what lies in it, then the front"""
    q = w * 0.46
    if part == 'back':
        p.shadow(oval(x + 14, y, q * 1.1, 24), 10, 0.65, 0, 0)
        p.path(oval(x, y - h, w / 2, w * 0.13), dk(c, 0.7))
        p.line(oval(x, y - h, w / 2, w * 0.13), dk(c, 0.3), 16)
        return
    body = f'M{x-w/2} {y-h}Q{x} {y-h+w*.26} {x+w/2} {y-h}L{x+q} {y-16}Q{x} {y+w*.08} {x-q} {y-16}Z'
    p.path(body, dk(c, 0.55))
    with p.group(clip=body):
        for row in range(int(h / 24) + 3):
            for k in range(-1, int(w / 34) + 1):
                sx, sy = x - w / 2 + k * 34 + (row % 2) * 17, y - h + row * 24
                sag = w * 0.13 * (1 - ((sx + 17 - x) / (w / 2)) ** 2)
                t = mix(c, lt(c, 0.5), p.r.random() * 0.5)
                p.path(box(sx, sy + sag, 31, 20, 9), p.lin((0, lt(t, 0.3)), (0.5, t), (1, dk(t, 0.35))))
    p.path(body, p.lin((0, '#fff3d8/.14'), (0.4, '#1c1020/0'), (1, '#1c1020/.45'), to=(1, 0.2)))
    rim = f'M{x-w/2} {y-h}Q{x} {y-h+w*.26} {x+w/2} {y-h}'
    for colour, width in ((dk(c, 0.5), 26), (c, 20), (lt(c, 0.5), 5)):
        p.line(rim, colour, width)


def low():
    """what the things at the front stand in"""
    p = Pic(seed=6)
    crate(p, 2040, 1640, 430, 190)
    basket(p, 330, 1990, 400, 210)
    return p


def near():
    p = Pic(seed=7)
    crate(p, 2040, 1640, 430, 190, part='front')
    basket(p, 330, 1990, 400, 210, part='front')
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


FAR_ITEMS = """
rooster 128 180 134 0 on
teapot 270 180 118 0 on
canned-food 400 180 112 0 on
pineapple 548 180 156 0 on
hot-beverage 122 428 104 0 on
honey-pot 222 428 116 0 on
alarm-clock 392 666 138 0 on
salt 488 666 128 0 on
teddy-bear 576 666 150 0 on
bread 126 914 116 0 on
cheese-wedge 244 914 96 0 on
radio 366 914 128 0 on
birthday-cake 512 914 164 0 on
lemon 602 914 70 0 on
cactus 774 632 134 0 on
potted-plant 910 632 150 0 on
cat 1086 634 168 0 on
honeybee 850 440 68 10 air
butterfly 1010 420 80 14 air
nesting-dolls 1602 474 126 0 on
hourglass-done 1722 474 124 0 on
trumpet 1850 474 112 0 on
fire-extinguisher 1984 476 150 0 on
green-salad 726 944 100 0 on
wine-glass 836 944 142 0 on
balance-scale 916 944 126 0 on
sponge 1016 912 70 0 on
duck 1216 914 110 0 on
roll-of-paper 1330 944 124 0 on
melon 1432 944 110 0 on
glass-of-milk 1516 944 116 0 on
scissors 1410 800 116 0 nail
spoon 1530 800 126 -116 nail
pot-of-food 1678 910 124 0 on
steaming-bowl 1900 910 104 0 on
magnet 1780 740 96 80 nail
old-key 1966 800 112 -40 nail
gloves 1932 1122 112 0 wall
jack-o-lantern 2196 240 140 0 on
watermelon 2350 240 106 0 on
parrot 2500 240 150 0 on
jar 2200 468 138 0 on
coconut 2320 468 108 0 on
chocolate-bar 2432 468 112 0 on
sake 2550 468 142 0 on
garlic 2660 468 104 0 on
beverage-box 2200 698 146 0 on
owl 2326 698 162 0 on
bento-box 2460 698 96 0 on
cupcake 2576 698 118 0 on
mouse 2676 698 82 0 on
toolbox 2218 928 130 0 on
bottle-with-popping-cork 2346 928 172 0 on
pretzel 2456 928 100 0 on
books 2570 928 124 0 on
light-bulb 2672 928 124 0 on
bucket 2224 1282 176 0 on
potato 2342 1282 92 0 on
onion 2430 1282 104 0 on
broom 2516 1284 262 -38 on
amphora 2640 1282 190 0 on
dog 828 1470 196 0 on
mouse-trap 1030 1410 120 0 on
turtle 1230 1440 92 0 on
bird 1420 1420 96 0 on
skateboard 1640 1440 104 0 on
rabbit 1960 1466 168 0 on
yarn 1000 1880 108 0 on
hedgehog 1350 1880 110 0 on
robot 1700 1884 116 0 on
"""
MID_ITEMS = """
womans-hat 640 1270 104 8 wall
pancakes 950 1576 112 0 on
strawberry 1072 1640 98 0 on
pizza 890 1654 104 20 flat
waffle 1280 1584 92 0 flat
fork-and-knife 1176 1664 126 0 flat
custard 1400 1654 88 0 on
croissant 1440 1566 84 0 flat
snail 1540 1540 80 0 on
avocado 1630 1576 106 0 on
crab 1576 1660 90 0 on
broccoli 1752 1566 108 0 on
tomato 1716 1660 94 0 on
grapes 1880 1652 112 0 on
"""
LOW_ITEMS = """
baguette-bread 236 1850 214 -20 on
ear-of-corn 330 1868 178 0 on
leafy-green 432 1860 160 10 on
red-apple 2124 1680 118 0 on
pear 2226 1684 138 0 on
banana 2330 1674 124 0 on
"""
NEAR_ITEMS = """
bone 690 1806 104 0 flat
locomotive 640 2022 164 0 on
game-die 860 2000 98 14 on
paintbrush 1010 2022 136 20 flat
umbrella 1190 2012 170 0 on
tangerine 1390 2000 100 0 on
doughnut 1530 2024 94 0 flat
roller-skate 1690 2004 136 0 on
magnifying-glass-tilted-left 1880 2022 118 0 flat
lobster 2046 2022 140 0 on
soccer-ball 2230 2016 140 0 on
top-hat 2404 2020 132 0 on
"""
LAYERS = [(back, FAR_ITEMS), (mid, MID_ITEMS), (low, LOW_ITEMS), (near, NEAR_ITEMS)]


def bake(folder):
    bake_scene(folder, 'kitchen', LAYERS, light)
