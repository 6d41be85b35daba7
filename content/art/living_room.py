"""A living room late in the afternoon: one of the children counts to twenty, the other one hides. Pictures from back to front; things stand between them."""
import math

from baking.paint import *
from baking.stage import bake_scene

from fair_folk import folk
from farm_folk import BOY, GIRL
from furniture import *
from shelves import *
from townsfolk import arm

FLOOR = 1250  # where the wall ends
MUSTARD, SEA = '#cf9a3f', '#4f7480'

DAMASK = '''<pattern id="damask" width="150" height="210" patternUnits="userSpaceOnUse"><g fill="#e9f0d6" opacity=".17">
<path d="M75 12C58 34 52 52 75 74C98 52 92 34 75 12ZM75 82C40 70 20 96 30 128C44 108 58 104 75 108C92 104 106 108 120 128C130 96 110 70 75 82Z"/>
<path d="M75 116C62 132 62 150 75 170C88 150 88 132 75 116ZM48 150Q60 178 75 186Q90 178 102 150Q84 168 75 170Q66 168 48 150Z"/>
<path d="M0 48C-12 66 -12 78 0 98C12 78 12 66 0 48ZM150 48C138 66 138 78 150 98C162 78 162 66 150 48Z"/>
<circle cx="30" cy="146" r="6"/><circle cx="120" cy="146" r="6"/></g></pattern>'''
BLOSSOMS = '''<pattern id="blossoms" width="92" height="104" patternUnits="userSpaceOnUse"><g fill="#fbe3cf"><circle cx="24" cy="22" r="7"/>
<circle cx="34" cy="30" r="7"/><circle cx="30" cy="42" r="7"/><circle cx="17" cy="42" r="7"/><circle cx="13" cy="30" r="7"/></g>
<circle cx="24" cy="33" r="5" fill="#c9503f"/><path d="M68 72q14 -16 22 0q-12 14 -22 0M66 74q-16 -10 -20 6q14 8 20 -6" fill="#7f9a6c"/>
<circle cx="66" cy="74" r="5" fill="#fbe3cf"/></pattern>'''


def wall(p):
    p.defs += [DAMASK, BLOSSOMS]
    p.path(box(0, 0, W, FLOOR), p.lin((0, '#5f8f86'), (0.36, '#8fb7a3'), (0.55, '#7fa896'), (1, '#4f7c78'), to=(1, 0)))
    p.path(box(0, 0, W, FLOOR), 'url(#damask)')
    p.texture(box(0, 0, W, FLOOR), 'plaster', 0.28)
    p.path(box(0, 0, W, FLOOR), p.lin((0, '#1a2030/.42'), (0.16, '#1a2030/.05'), (0.8, '#1a2030/0'), (1, '#1a2030/.25')))
    for y, h in ((0, 34), (34, 10), (44, 26), (70, 8)):
        moulding(p, 0, y, W, h)
    p.path(box(0, 78, W, 40), p.lin((0, '#0e1a20/.4'), (1, '#0e1a20/0')))
    top = 930  # of the panelling
    p.path(box(0, top, W, FLOOR - top), p.lin((0, IVORY), (1, dk(IVORY, 0.16))))
    moulding(p, 0, top - 4, W, 14)
    moulding(p, 0, top + 10, W, 12, dk(IVORY, 0.14))
    p.path(box(0, top + 22, W, 16), p.lin((0, '#8a7d66/.5'), (1, '#8a7d66/0')))
    for k in range(10):
        recess(p, 12 + k * 274, top + 52, 250, 206, IVORY)
    p.path(box(0, FLOOR - 42, W, 42), p.lin((0, '#fbf3e2'), (0.2, '#e2d6bd'), (0.85, '#cbbd9f'), (1, '#7d6f58')))


def window(p):
    x, y, w, h = 800, 190, 440, 640
    p.shadow(box(x - 34, y - 34, w + 68, h + 68, 6), 24, 0.45, 0, 0, NIGHT)
    p.path(box(x - 30, y - 30, w + 60, h + 60, 5), p.lin((0, '#fffaf0'), (1, '#d7caaf')))
    p.path(box(x - 14, y - 14, w + 28, h + 28, 4), p.lin((0, '#b3a78f'), (1, '#efe6d4')))
    with p.group(clip=box(x, y, w, h)):
        garden(p, x, y, w, h)
        p.path(box(x, y, w, h), p.lin((0, '#ffffff/.22'), (0.5, '#ffffff/.02'), (1, '#ffffff/.12'), to=(1, 1)))
        for dx in (40, 230):
            p.path(f'M{x+dx} {y}h70l-190 {h}h-70Z', '#ffffff', 'opacity=".09"')
    p.path(box(x + w / 2 - 9, y, 18, h), p.lin((0, '#cfc3aa'), (0.4, '#fffaf0'), (1, '#bfb297'), to=(1, 0)))
    for bar in (200, 420):
        p.path(box(x, y + bar, w, 13), p.lin((0, '#fffaf0'), (1, '#b9ac90')))
    gilded(p, box(x + w / 2 - 13, y + 300, 26, 40, 6))
    stud(p, x + w / 2, y + 328, 8)
    sill = y + h
    p.shadow(box(x - 66, sill + 40, w + 132, 40), 10, 0.5, 0, 14, NIGHT)
    p.path(
        poly(((x - 40, sill + 10), (x + w + 40, sill + 10), (x + w + 64, sill + 46), (x - 64, sill + 46))),
        p.lin((0, '#dccfb6'), (1, '#fffaf0')),
    )
    p.path(box(x - 64, sill + 46, w + 128, 24, 4), p.lin((0, '#f7eedd'), (1, '#b8ab8f')))


def curtain(p, x, w, gathered):
    """hangs from the rod in folds, tied back towards the side: gathered is 0 for left, 1 for right"""
    top, bottom, folds = 150, 1200, 8

    def edge(t):
        for k in range(17):
            y = top + (bottom - top) * k / 16
            pull = math.exp(-(((y - 830) / 230) ** 2)) * 0.52
            yield x + w * (t + (gathered - t) * pull), y

    for k in range(folds):
        left, right = list(edge(k / folds)), list(edge((k + 1) / folds))[::-1]
        hem = bottom + 18 + (12 if k % 2 else -6)
        d = f'{poly(left, False)}Q{(left[-1][0] + right[0][0]) / 2:.0f} {hem} {right[0][0]:.1f} {bottom}L' + poly(right)[1:]
        c = mix('#e3a184', '#cf7f68', p.r.random() * 0.6)
        p.path(d, p.lin((0, dk(c, 0.34)), (0.35, c), (0.6, lt(c, 0.28)), (1, dk(c, 0.22)), to=(1, 0)))
        p.path(d, 'url(#blossoms)', 'opacity=".5"')
        p.texture(d, 'cloth', 0.18)
    p.path(box(x - 4, top - 6, w + 8, 60), p.lin((0, '#1c1020/.35'), (1, '#1c1020/0')))
    tie = x - 4 if gathered == 0 else x + w - 92
    d = f'M{tie} 812Q{tie+48} 852 {tie+96} 812V842Q{tie+48} 884 {tie} 842Z'
    p.shadow(d, 4, 0.4, 2, 8)
    gilded(p, d)


def curtains(p):
    p.shadow(box(660, 160, 190, 1030) + box(1190, 160, 190, 1030), 24, 0.4, 16, 14, NIGHT)
    curtain(p, 668, 170, 0)
    curtain(p, 1200, 170, 1)
    p.shadow(box(640, 132, 760, 18, 9), 4, 0.5, 6, 12)
    gilded(p, box(640, 132, 760, 18, 9), True)
    for x in (632, 1408):
        stud(p, x, 141, 22)
    for k in range(9):
        for x in (676, 1212):
            p.line(oval(x + k * 19, 141, 6, 15), '#8a5c1f', 4)


HATBOX = 322, 108, 156, 64


def hatbox(p):
    """on top of the bookcase"""
    x, y, w, h = HATBOX
    p.shadow(box(x, y, w, h, 6), 10, 0.5, 10, 4)
    with relief(p, 60):
        p.path(box(x, y, w, h, 6), '#e4d2ae')
        for k in range(6):
            p.path(box(x + 12 + k * 26, y + 20, 12, h - 20), '#b8705c')
        p.path(box(x - 5, y, w + 10, 22, 6), '#8f5a54')


def belongings(p, row, foot):
    """what fills the bookcase, behind whatever has been put down in front of it"""
    if row == 0:
        leaning(p, book_row(p, 80, 184, foot, 210), foot, 156, -9, 2)
        book_stack(p, 446, foot, (26, 24, 28), 140)
    elif row == 1:
        book_stack(p, 96, foot, (22, 20), 170)
        book_row(p, 396, 560, foot, 186)
        leaning(p, 396, foot, 148, 11, 1)
    elif row == 2:
        book_stack(p, 84, foot, (28, 24, 30), 150)
        photograph(p, 150, foot - 82, 92, -3)
        book_row(p, 400, 520, foot, 186)
    else:
        leaning(p, book_row(p, 80, 140, foot, 190), foot, 150, -12, 1)
        book_row(p, 440, 592, foot, 176)


def bookcase(p):
    x, y, w, foot = 46, 178, 578, 1318
    p.shadow(box(x, y, w, foot - y), 24, 0.6, 26, 12, NIGHT)
    wood(p, box(x, y, w, foot - y, 4), WALNUT, 'V')
    above = y + 30
    for row, shelf in enumerate((430, 650, 872, 1098)):
        left, width, height = x + 28, w - 56, shelf - above
        p.path(box(left, above, width, height), p.lin((0, '#24140f'), (0.5, '#3d2417'), (1, '#4d2f1e')))
        p.texture(box(left, above, width, height), 'grainV', 0.4)
        belongings(p, row, shelf - 4)
        p.path(box(left, above, width, 46), p.lin((0, '#0a0508/.75'), (1, '#0a0508/0')))
        p.path(box(left, above, 40, height), p.lin((0, '#0a0508/.55'), (1, '#0a0508/0'), to=(1, 0)))
        if (rise := (shelf - 560) * 0.035) > 0:  # below the eye the top of the board shows
            p.path(
                poly(((left + 10, shelf - rise - 2), (left + width - 10, shelf - rise - 2), (left + width, shelf), (left, shelf))),
                lt(WALNUT, 0.06),
            )
        wood(p, box(x + 12, shelf, w - 24, 22, 3), lt(WALNUT, 0.10))
        above = shelf + 22
    for k in (0, 1):
        door = x + 28 + k * 262
        wood(p, box(door, 1124, 258, 170, 4), lt(WALNUT, 0.04), 'V')
        recess(p, door + 22, 1146, 214, 126, WALNUT)
        p.texture(box(door + 22, 1146, 214, 126), 'grainV', 0.5)
        stud(p, door + (246 if k == 0 else 12), 1205, 9)
    wood(p, box(x - 8, foot - 26, w + 16, 30, 3), dk(WALNUT, 0.12))
    wood(p, box(x - 20, y - 10, w + 40, 26, 5), lt(WALNUT, 0.16))
    wood(p, box(x - 10, y + 14, w + 20, 14, 3), dk(WALNUT, 0.08))


def flame(x, y, w, h):
    return (
        f'M{x} {y}C{x-w} {y-h*.1} {x-w*.9} {y-h*.5} {x-w*.25} {y-h*.72}C{x-w*.1} {y-h*.85} {x} {y-h*.9} {x+w*.05} {y-h}'
        f'C{x+w*.3} {y-h*.78} {x+w*.35} {y-h*.66} {x+w*.55} {y-h*.52}C{x+w*1.05} {y-h*.3} {x+w*.8} {y-h*.05} {x} {y}Z'
    )


def fire(p, x, y):
    p.path(oval(x, y - 70, 170, 150), p.rad((0, '#ffb04a/.9'), (0.5, '#ff7a1f/.45'), (1, '#ff7a1f/0')))
    for k in range(3):  # logs behind
        a = (-120, 8, 90, -4), (-80, -2, 122, 12), (-100, 26, 106, 26)
        x0, y0, x1, y1 = a[k]
        p.line(poly(((x + x0, y + y0), (x + x1, y + y1)), False), '#35190f', 34)
        p.line(poly(((x + x0, y + y0 - 8), (x + x1, y + y1 - 8)), False), '#9a5126', 9, 0.9)
        p.line(
            poly(((x + x0 + 20, y + y0 + 8), (x + x1 - 20, y + y1 + 8)), False), '#ff6a1a', 5, 0.75, 'stroke-dasharray="22 14 8 18"'
        )
        p.path(oval(x + x1, y + y1, 13, 16), '#c98f56')
        p.line(oval(x + x1, y + y1, 7, 9), '#9a6434', 3)
    with p.group(blur=2):
        for dx, w, h in ((-70, 46, 150), (64, 48, 170), (0, 66, 240), (-32, 36, 120), (36, 38, 130)):
            p.path(flame(x + dx, y, w, h), p.lin((0, '#e2381a/.75'), (0.5, '#ff7a1f'), (1, '#ffb63c')))
        for dx, w, h in ((-60, 26, 90), (56, 28, 100), (0, 40, 150)):
            p.path(flame(x + dx, y, w, h), p.lin((0, '#ffb02e/.9'), (1, '#ffe680')))
        p.path(flame(x, y, 20, 78), '#fffbd0')
    for _ in range(16):
        p.path(
            oval(x + p.r.gauss(0, 60), y - p.r.uniform(90, 290), p.r.uniform(1.5, 3.5), p.r.uniform(1.5, 3.5)),
            '#ffd27a',
            'opacity=".9"',
        )


def fireplace(p):
    x, w, y = 1450, 600, 660
    inner = dict(x=x + 146, y=y + 190, w=w - 292, h=FLOOR - y - 180)
    p.shadow(box(x, y, w, 620), 24, 0.55, 20, 10, NIGHT)
    body = box(x + 20, y + 50, w - 40, FLOOR - 30 - y)
    p.path(body, p.lin((0, '#efe6d6'), (1, '#c9bba0')))
    p.texture(body, 'plaster', 0.25)
    for pillar in (x + 34, x + w - 124):
        p.path(
            box(pillar, y + 96, 90, FLOOR - y - 76, 3),
            p.lin((0, '#b7a98e'), (0.2, '#fffaf0'), (0.7, '#e6dac3'), (1, '#a89a7e'), to=(1, 0)),
        )
        for k in range(4):
            p.path(box(pillar + 14 + k * 17, y + 150, 9, FLOOR - y - 190, 4), p.lin((0, '#a89a7e'), (1, '#fffaf0'), to=(1, 0)))
        for top, height in ((y + 92, 30), (FLOOR - 22, 42)):
            p.path(box(pillar - 8, top, 106, height, 4), p.lin((0, '#fffaf0'), (1, '#b3a589')))
    p.path(box(x + 142, y + 100, w - 284, 70, 3), p.lin((0, '#d8cbb2'), (1, '#f5ecda')))
    for k in range(4):  # carved festoons
        cx = x + 188 + k * 75
        p.path(f'M{cx-34} {y+112}Q{cx} {y+168} {cx+34} {y+112}Q{cx} {y+142} {cx-34} {y+112}Z', '#b9ab8e')
        stud(p, cx, y + 144, 9, '#d8cbb2')
    arch = 'M{a} {foot}V{s}Q{a} {t} {m} {t}Q{b} {t} {b} {s}V{foot}Z'.format
    a, b, t, foot = inner['x'], inner['x'] + inner['w'], inner['y'], inner['y'] + inner['h']
    p.path(arch(a=a - 12, b=b + 12, m=(a + b) / 2, t=t - 14, s=t + 70, foot=foot), p.lin((0, '#a4967a'), (1, '#7c6f59')))
    hole = arch(a=a, b=b, m=(a + b) / 2, t=t, s=t + 74, foot=foot)
    with p.group(clip=hole):
        p.path(hole, '#2b1712')
        for row in range(14):
            for k in range(-1, 8):
                brick = box(a + k * 52 + (26 if row % 2 else 0) + 2, t + row * 30 + 2, 48, 26, 2)
                p.path(brick, mix('#7c3a26', '#4b2219', p.r.random()))
        p.texture(hole, 'rough', 0.4)
        p.path(hole, p.rad((0, '#ff9a3a/.75'), (0.45, '#d2491a/.35'), (1, '#140808/.85'), at=(0.5, 0.95, 0.85)))
        fire(p, (a + b) / 2, foot - 46)
    p.path(box(x + 6, y + 44, w - 12, 24, 3), p.lin((0, '#a89a7e'), (1, '#e6dac3')))
    p.path(box(x + 20, y + 68, w - 40, 26), p.lin((0, '#7d7059/.7'), (1, '#7d7059/0')))
    p.path(poly(((x + 10, y - 8), (x + w - 10, y - 8), (x + w + 24, y + 8), (x - 24, y + 8))), '#fff6e4')
    p.path(box(x - 24, y + 6, w + 48, 40, 5), p.lin((0, '#fffaf0'), (0.35, '#ece1cb'), (1, '#b0a184')))
    hearth = poly(((x + 10, FLOOR + 6), (x + w - 10, FLOOR + 6), (x + w + 46, FLOOR + 76), (x - 46, FLOOR + 76)))
    p.shadow(hearth, 10, 0.5, 4, 24)
    p.path(hearth, p.lin((0, '#8d8478'), (1, '#bdb3a3')))
    p.texture(hearth, 'rough', 0.25)
    p.path(box(x - 46, FLOOR + 76, w + 92, 22, 3), p.lin((0, '#a2988a'), (1, '#665d52')))
    p.path(oval(x + w / 2, FLOOR + 40, 260, 46), p.rad((0, '#ffa84a/.75'), (1, '#ff9a3a/0')))


def painting(p):
    """a landscape in a gilded frame"""
    x, y, w, h = 1590, 190, 320, 360
    p.shadow(box(x - 34, y - 34, w + 68, h + 68), 10, 0.6, 12, 18, NIGHT)
    gilded(p, box(x - 36, y - 36, w + 72, h + 72, 6))
    p.path(box(x - 26, y - 26, w + 52, h + 52, 4), '#8a5f20')
    p.path(box(x - 20, y - 20, w + 40, h + 40, 4), p.lin((0, '#b5822f'), (1, '#f3d68d'), to=(1, 1)))
    for k in range(13):
        for side in (0, 1):
            stud(p, x - 20 + k * 30, y - 31 + side * (h + 62), 6, '#dcb65c')
            stud(p, x - 31 + side * (w + 62), y - 4 + k * 30.5, 6, '#dcb65c')
    with p.group(clip=box(x, y, w, h)):
        p.path(box(x, y, w, h), p.lin((0, '#d99a78'), (0.35, '#f3cfa0'), (0.55, '#f8e3b8')))
        p.path(oval(x + 216, y + 140, 90, 90), p.rad((0, '#fffbe0'), (0.3, '#fff0c0/.9'), (1, '#fff0c0/0')))
        hill(
            p,
            [(x, y + 190), (x + 70, y + 120), (x + 120, y + 168), (x + 190, y + 96), (x + 250, y + 160), (x + w, y + 130)],
            '#93a2b4',
            y + h,
            '#f3d9b8',
        )
        hill(p, [(x, y + 214), (x + 110, y + 188), (x + 220, y + 216), (x + w, y + 196)], '#7f9a86', y + h, '#e6d3a8')
        foliage(p, [(x + k * 17, y + 226 + p.r.uniform(-4, 3), p.r.uniform(10, 20), 0.8) for k in range(20)], 7, FAR)
        water(p, box(x, y + 232, w, h - 232), '#dfe3c8', '#3f7688')
        foliage(p, [(x + 14, y + 330, 50), (x + 58, y + 350, 40), (x + 8, y + 280, 36)], 13, gloom=0.2)
        foliage(p, [(x + w - 6, y + 344, 46), (x + w - 44, y + 362, 30)], 13, gloom=0.2)
        p.path(box(x, y, w, h), p.lin((0, '#6a3a1a/.16'), (1, '#6a3a1a/.10')))
    p.path(box(x, y, w, 12), p.lin((0, '#1c1020/.5'), (1, '#1c1020/0')))


def round_mirror(p, x, y, r):
    p.shadow(oval(x, y, r + 14, r + 14), 10, 0.55, 9, 13, NIGHT)
    gilded(p, oval(x, y, r + 14, r + 14))
    p.path(oval(x, y, r + 4, r + 4), '#7a5219')
    p.path(oval(x, y, r, r), p.lin((0, '#dfeee8'), (0.5, '#9fc0b6'), (1, '#6f9a94'), to=(0.7, 1)))
    with p.group(clip=oval(x, y, r, r)):
        for dx, w in ((-34, 20), (2, 8)):
            p.path(f'M{x+dx} {y-r}h{w}l-50 {2*r}h{-w}Z', '#ffffff', 'opacity=".35"')


def lamp(p, x=2098):
    p.path(oval(x, 480, 420, 400), p.rad((0, '#ffd58a/.62'), (0.45, '#ffcf7a/.25'), (1, '#ffcf7a/0')))
    metal(p, box(x - 6, 520, 12, 800, 4), BRASS)
    p.shadow(oval(x, 1330, 70, 16), 10, 0.6, 8, 6)
    gilded(p, oval(x, 1330, 70, 16), True)
    shade = f'M{x-62} 400H{x+62}L{x+104} 560Q{x} 586 {x-104} 560Z'
    p.path(shade, p.lin((0, '#d79a55'), (0.25, '#ffe2a6'), (0.5, '#fff3cf'), (0.75, '#ffe0a0'), (1, '#cf8f4a'), to=(1, 0)))
    p.texture(shade, 'cloth', 0.12)
    for k in range(-4, 5):
        p.line(f'M{x+k*14} 401L{x+k*23.5} 571', '#b97c3c', 2, 0.35)
    p.path(f'M{x-104} 560Q{x} 586 {x+104} 560l2 8Q{x} 596 {x-106} 568Z', '#a4632e')
    p.path(f'M{x-62} 400H{x+62}l1 6H{x-63}Z', '#a4632e')
    stud(p, x, 388, 11)


OPEN = 1, 0  # the drawer that somebody has pulled out


def sideboard(p):
    x, y, w, foot, c = 2120, 862, 640, 1330, SEA
    p.shadow(box(x, y, w, foot - y), 24, 0.6, -16, 14, NIGHT)
    d = box(x + 8, y + 26, w, foot - y - 60, 4)
    p.path(d, p.lin((0, dk(c, 0.12)), (0.3, lt(c, 0.1)), (1, dk(c, 0.25)), to=(1, 0)))
    p.texture(d, 'grainH', 0.25)
    for row in range(3):
        for k in range(2):
            left, top = x + 34 + k * 296, y + 52 + row * 120
            if (row, k) == OPEN:
                p.path(box(left, top, 276, 104, 3), p.lin((0, '#0c0a0c'), (1, '#3a2418')))
                continue
            p.path(box(left - 3, top - 3, 282, 110, 6), dk(c, 0.55))
            p.path(box(left, top, 276, 104, 5), p.lin((0, lt(c, 0.24)), (0.2, c), (1, dk(c, 0.2))))
            p.line(box(left + 14, top + 12, 248, 80, 4), dk(c, 0.35), 3)
            p.line(box(left + 15, top + 14, 248, 80, 4), lt(c, 0.4), 1.5, 0.7)
            stud(p, left + 138, top + 48, 13)
    for k in (x + 24, x + 560):
        wood(p, f'M{k} {foot-36}h44l-8 40h-26Z', dk(WALNUT, 0.2), 'V')
    p.path(poly(((x + 6, y - 10), (W, y - 10), (W, y + 6), (x - 14, y + 6))), lt(WALNUT, 0.34))
    wood(p, box(x - 14, y + 4, w + 20, 26, 5), lt(WALNUT, 0.2))


def drawer(p):
    """the front of the open one, which hides what hangs out of it"""
    d = box(2140, 1072, 304, 116, 6)
    p.shadow(d, 10, 0.6, 6, 22, NIGHT)
    p.path(poly(((2154, 1040), (2430, 1040), (2440, 1076), (2144, 1076))), dk(SEA, 0.6), 'opacity=".5"')
    p.path(d, p.lin((0, lt(SEA, 0.34)), (0.14, lt(SEA, 0.06)), (1, dk(SEA, 0.18))))
    p.texture(d, 'grainH', 0.25)
    p.line(box(2156, 1086, 272, 88, 4), dk(SEA, 0.35), 3)
    p.line(box(2157, 1088, 272, 88, 4), lt(SEA, 0.4), 1.5, 0.7)
    stud(p, 2292, 1130, 14)


def cake_stand(p, x, foot):
    p.path(oval(x + 4, foot, 52, 7), '#160f1c', 'opacity=".6" filter="url(#b4)"')
    with relief(p, 40):
        p.path(f'M{x-12} {foot-30}H{x+12}Q{x+10} {foot-10} {x+44} {foot}H{x-44}Q{x-10} {foot-10} {x-12} {foot-30}Z', '#dfe9ea')
        p.path(oval(x, foot - 32, 78, 12), '#eef4f2')


def clutter():
    """on the shelves, in front of things"""
    p = Pic((0, 0, W, 1200), 22)
    with relief(p, 20):
        p.path('M494 156Q532 172 570 156L560 168L578 179H486L504 168Z', '#a86f3e')  # the globe's stand
    bowl(p, 330, 648, 92, '#6f93a8')
    book_stack(p, 292, 870, (24,), 120)
    jug(p, 544, 868, 84, '#c98a5c', '#f4e2ba')
    book_stack(p, 190, 1096, (24, 26), 132)
    photograph(p, 2404, 866, 96, 4, AUNT)
    jug(p, 2306, 866, 108, '#e9ecea')
    return p


def drawing(p):
    """a sheet on the rug: a house, a tree, and whoever lives there"""
    d = poly(((1236, 1880), (1448, 1868), (1476, 1972), (1230, 1988)))
    p.shadow(d, 4, 0.5, 4, 6)
    p.path(d, p.lin((0, '#efe6d0'), (1, '#fffaf0')))
    chalk = lambda d, c, w=5: p.line(d, c, w, 0.85)
    chalk('M1262 1962Q1340 1950 1454 1958', '#5f9a4a', 7)
    chalk('M1300 1956V1918H1352V1954M1290 1920L1326 1890L1362 1918', '#c8463a')
    chalk('M1318 1956V1934H1332V1955', '#4a6fa8', 4)
    chalk('M1406 1954V1926', '#8a5a34', 6)
    chalk(oval(1406, 1912, 17, 14), '#4f8f46', 6)
    chalk(oval(1266, 1902, 11, 8), '#eaa52c', 6)
    for x, c in ((1372, '#4a6fa8'), (1386, '#b8568a')):
        chalk(oval(x, 1932, 5, 4) + f'M{x} 1937V1950M{x-6} 1942H{x+6}', c, 3)


def rug(p):
    x, y = 1390, 1716
    ring = lambda s: oval(x, y, 890 * s, 250 * s)
    dashes = lambda s, c, w, dash: p.line(ring(s), c, w, 1, f'stroke-dasharray="{dash}"')
    p.shadow(oval(x, y + 8, 905, 262), 10, 0.6, 0, 0, '#1b0c10')
    p.line(oval(x, y, 900, 258), '#ead9b6', 26, 1, 'stroke-dasharray="5 5" style="stroke-linecap:butt"')
    for s, c in (
        (1, '#873a34'), (0.95, '#d9c092'), (0.925, '#35566a'), (0.80, '#d9c092'), (0.785, '#9a443a'),
        (0.52, '#d9c092'), (0.50, '#35566a'), (0.27, '#cc9f55'), (0.245, '#873a34'),
    ):  # fmt: skip
        p.path(ring(s), c)
    for s, c, w, dash in (
        (0.865, '#dfcb9f', 22, '1 58'), (0.865, '#c0544a', 10, '1 58'), (0.905, '#cc9f55', 5, '16 12'),
        (0.82, '#cc9f55', 5, '16 12'), (0.56, '#dfcb9f', 7, '2 20'), (0.745, '#35566a', 8, '24 18'),
        (0.385, '#d0ab66', 26, '1 64'), (0.385, '#873a34', 10, '1 64'), (0.45, '#c4aa78', 4, '12 10'),
        (0.31, '#c4aa78', 4, '12 10'),
    ):  # fmt: skip
        dashes(s, c, w, dash)
    for k in range(30):
        a = 2 * math.pi * k / 30
        cx, cy = x + 890 * 0.655 * math.cos(a), y + 250 * 0.655 * math.sin(a)
        for j in range(6):
            b = 2 * math.pi * j / 6
            p.path(oval(cx + 26 * math.cos(b), cy + 8.5 * math.sin(b), 13, 5), '#dfc188')
        p.path(oval(cx, cy, 12, 4.5), '#35566a')
    p.texture(ring(1), 'cloth', 0.7)
    p.path(ring(1), p.lin((0, '#ffffff/.10'), (0.5, '#ffffff/0'), (1, '#180a14/.38')))


def sun_on_the_floor(p):
    """the window's panes, stretched towards the viewer"""
    pane = lambda u, v: (690 + 330 * u + v * (260 * u - 60), 1300 + 560 * v)
    with p.group(blur=4, op=0.34):
        for u in (0.02, 0.52):
            for v in (0.01, 0.35, 0.69):
                p.path(poly((pane(u, v), pane(u + 0.46, v), pane(u + 0.46, v + 0.3), pane(u, v + 0.3))), '#ffd27a')


def back():
    p = Pic(seed=7)
    wall(p)
    planks(p, FLOOR)
    window(p)
    curtains(p)
    bookcase(p)
    painting(p)
    hatbox(p)
    scarf(p, 486, 650, 76, 96)
    round_mirror(p, 1478, 270, 52)
    fireplace(p)
    lamp(p)
    wall_shelf(p, 2170, 372, 500)
    wall_shelf(p, 2170, 610, 500)
    sideboard(p)
    book_row(p, 2470, 2560, 372, 130)
    leaning(p, 2470, 372, 106, 12)
    book_stack(p, 2200, 610, (26, 22), 170)
    book_row(p, 2600, 2666, 610, 130)
    runner(p, 2440, 2716, 862, 46)
    cake_stand(p, 2626, 864)
    jug(p, 2306, 866, 108, '#e9ecea', part='back')
    fairy_lights(p, [(1410, 92), (1750, 88), (2110, 92), (2440, 88), (2760, 92)])
    rug(p)
    sun_on_the_floor(p)
    return p


def padded(p, d, c=MUSTARD, volume=46, op=0.5):
    """upholstery: a dark, soft line inside the edge gives the volume"""
    p.path(d, p.lin((0, lt(c, 0.22)), (0.35, c), (1, dk(c, 0.30))))
    p.texture(d, 'cloth', 0.5)
    with p.group(clip=d):
        p.line(d, dk(c, 0.72), volume, op, 'filter="url(#b10)"')
        p.line(d, lt(c, 0.75), volume * 0.35, 0.35, 'filter="url(#b4)" transform="translate(-3,7)"')


CHAIR = 'translate(70,1196)'


def armchair(p):
    with p.group(tf=CHAIR):
        p.shadow(oval(290, 690, 330, 46), 10, 0.65, 0, 0)
        for x in (60, 470):
            wood(p, f'M{x} 640h56l-12 66h-30Z', '#4a2816', 'V')
        padded(p, 'M70 440V150Q66 10 190 6Q290 -16 390 6Q514 10 510 150V440Z')
        for row in range(3):
            for k in range(4 if row % 2 else 5):
                x, y = 290 + (k - (1.5 if row % 2 else 2)) * 84, 82 + row * 84
                for dx in (-42, 42):
                    fold = f'M{x} {y}Q{x+dx*.55} {y+30} {x+dx} {y+84}' if row < 2 else f'M{x} {y}Q{x+dx*.2} {y+60} {x+dx*.3} {y+120}'
                    p.line(fold, dk(MUSTARD, 0.55), 5, 0.42)
                stud(p, x, y, 10, lt(MUSTARD, 0.1))
        padded(p, 'M70 400Q290 372 510 400V520H70Z', op=0.55)
        padded(p, 'M84 420Q290 396 496 420Q514 470 500 508Q290 530 80 508Q66 470 84 420Z', lt(MUSTARD, 0.10), 34, 0.40)
        padded(p, 'M60 505H520V650Q290 664 60 650Z', op=0.55)
        for k in range(17):
            stud(p, 76 + k * 27, 640, 6)


def arms(p):
    """in front of whatever sits in the chair"""
    with p.group(tf=CHAIR):
        for side in ('', 'translate(580,0) scale(-1,1)'):
            with p.group(tf=side):
                padded(p, 'M-6 330Q-14 262 52 256Q124 256 122 330Q122 360 108 380V652Q50 664 6 652V384Q-6 360 -6 330Z', volume=36)
                p.line(oval(57, 324, 40, 40), dk(MUSTARD, 0.5), 4, 0.5)
                stud(p, 57, 324, 14, MUSTARD)


def cushion(p):
    with p.group(tf='rotate(-14 520 1600)'):
        d = 'M440 1500Q520 1516 606 1498Q592 1586 608 1676Q520 1660 438 1678Q454 1588 440 1500Z'
        p.shadow(d, 10, 0.5, 8, 12)
        padded(p, d, '#4f7d8c', 30)
        for k in range(3):
            p.line(f'M{450+k*2} {1540+k*44}Q524 {1552+k*44} {597-k*2} {1538+k*44}', '#f0dcb4', 9, 0.75)


def table(p):
    left, right, y, depth = 905, 1765, 1452, 132
    leg = lambda x, y0, y1, w: p.path(
        f'M{x} {y0}h{w}l{-w*.18:.0f} {y1-y0}h{-w*.64:.0f}Z', p.lin((0, '#4a2716'), (0.3, '#a4683c'), (1, '#3e2012'), to=(1, 0))
    )
    p.shadow(oval(1335, 1800, 480, 54), 24, 0.75, 0, 0)
    for x in (left + 70, right - 120):
        leg(x, 1560, 1730, 44)
    p.path(
        poly(((left + 60, 1700), (right - 60, 1700), (right - 36, 1748), (left + 36, 1748))), p.lin((0, '#6b3d22'), (1, '#8f5831'))
    )
    wood(p, box(left + 34, 1746, right - left - 68, 20, 3), '#80492a')
    for x in (left + 4, right - 62):
        leg(x, 1590, 1830, 58)
    top = poly(((left + 56, y), (right - 56, y), (right + 14, y + depth), (left - 14, y + depth)))
    p.path(top, p.lin((0, '#9c6238'), (1, '#c98b56')))
    p.texture(top, 'grainH', 0.55)
    wood(p, box(left - 16, y + depth, right - left + 32, 30, 6), '#9a5f36')
    p.path(box(left + 20, y + depth + 30, right - left - 40, 44, 3), p.lin((0, '#4a2716'), (1, '#6b3d22')))
    scallops = 'l-16 14 -16 -14' * 11
    p.path(poly(((1180, y), (1490, y), (1512, y + depth), (1158, y + depth))), p.lin((0, '#e9dcc0'), (1, '#fbf2df')))
    fall = f'M1158 {y+depth}H1512V{y+depth+62}{scallops}Z'
    p.shadow(fall, 4, 0.4, 3, 6)
    p.path(fall, p.lin((0, '#f6ecd8'), (1, '#cdbf9f')))
    p.texture(fall, 'cloth', 0.2)
    for dy in (14, 44):
        p.line(f'M1166 {y+depth+dy}H1504', '#b9604f', 5, 1, 'stroke-dasharray="12 9"')


TRUNK = dict(left=1960, right=2450, y=1590, c='#8a4f2c')


def trunk_lid(p):
    a, b, y, c = TRUNK.values()
    lid = lambda i, top: f'M{a+i} {y}V{y-150+i/4}Q{a+i} {top} {a+i+72} {top}H{b-i-72}Q{b-i} {top} {b-i} {y-150+i/4}V{y}Z'
    p.shadow(oval((a + b) / 2, 1880, 320, 40), 10, 0.7, 0, 0)
    wood(p, lid(18, y - 236), c)
    p.path(lid(44, y - 206), p.lin((0, '#3f1d24'), (1, '#7a3440')))
    p.texture(lid(44, y - 206), 'cloth', 0.6)
    with p.group(clip=lid(44, y - 206)):
        p.line(lid(44, y - 206), '#12060a', 40, 0.6, 'filter="url(#b10)"')
    for x in (a + 100, b - 136):
        metal(p, box(x, y - 240, 36, 240, 3), BRASS)
    p.path(poly(((a, y), (b, y), (b - 16, y - 26), (a + 16, y - 26))), '#1c0e0a')


def trunk_front(p):
    a, b, y, c = TRUNK.values()
    wood(p, box(a, y, b - a, 300, 6), c, op=0.6)
    for dy in (96, 196):
        p.path(box(a, y + dy, b - a, 4), dk(c, 0.6), 'opacity=".6"')
        p.path(box(a, y + dy + 4, b - a, 2), lt(c, 0.4), 'opacity=".4"')
    for top, h in ((y - 6, 30), (y + 276, 28)):
        metal(p, box(a - 6, top, b - a + 12, h, 4), BRASS, (0, 1))
    for x in (a + 100, b - 136):
        metal(p, box(x, y, 36, 300, 3), BRASS)
        for dy in range(30, 290, 50):
            stud(p, x + 18, y + dy, 6)
    m = (a + b) / 2
    p.shadow(box(m - 38, y + 4, 76, 88, 10), 4, 0.5, 4, 6)
    gilded(p, box(m - 38, y + 4, 76, 88, 10))
    p.path(oval(m, y + 42, 12, 12) + f'M{m-6} {y+46}h12l4 26h-20Z', '#3b2410')


def mid():
    """furniture in the room"""
    p = Pic(seed=3)
    drawer(p)
    armchair(p)
    table(p)
    trunk_lid(p)
    drawing(p)
    return p


def seeker():
    """doesn't look, or nearly"""
    p = Pic((960, 880, 1340, 1480), 21)
    p.path(oval(1150, 1434, 96, 13), '#1c1020', 'opacity=".5" filter="url(#b4)"')
    folk(p, 1146, 1436, 0.315, BOY, arm((340, -1120), (236, -1490), 'open', turn=-62, over=True), arm((-330, -1010), (-420, -1330), 'point', turn=-10), mood='grin', nod=3, gaze=(0.4, 0.1))
    return p


def hider():
    """in the trunk; she has found a crown there"""
    p = Pic((1980, 1120, 2440, 1700), 22)
    folk(p, 2196, 1786, 0.33, GIRL | dict(hat=None), arm((300, -1010), (96, -1262), 'point', turn=36, over=True), arm((-290, -960), (-420, -1060), 'hold'), mood='whisper', nod=-5, flip=True, gaze=(0.4, 0))
    return p


def plants(p):
    house_plant(p, 2655, 2016, 1.08, 12)
    for points, size in (
        ([(30, 160), (70, 176), (58, 260), (76, 330), (60, 420)], 40),
        ([(2668, 362), (2640, 380), (2662, 450), (2646, 520)], 40),
        ([(2176, 604), (2196, 622), (2180, 690), (2192, 740)], 34),
        ([(1430, 650), (1470, 664), (1452, 730), (1462, 800), (1450, 850)], 34),
        ([(2040, 652), (2052, 676), (2046, 740)], 32),
    ):
        vine(p, points, size)


def front():
    """what hides things: the trunk's front, the arms of the chair, plants"""
    p = Pic(seed=4)
    trunk_front(p)
    plants(p)
    cushion(p)
    arms(p)
    return p


def light():
    """sun through the panes, the lamp and the fire: screened over everything"""
    p = Pic(seed=1)
    beam = p.lin((0, '#fff0c0/.30'), (0.55, '#ffe2a0/.13'), (1, '#ffd78a/0'))
    with p.group(blur=24):
        p.path('M800 200L1010 200L900 1900L330 1900Z', beam)
        p.path('M1030 200L1240 200L1330 1980L960 1980Z', beam)
    p.path(oval(1750, 1230, 620, 420), p.rad((0, '#ff9a40/.34'), (0.5, '#ff8a30/.12'), (1, '#ff8a30/0')))
    p.path(oval(2098, 520, 480, 520), p.rad((0, '#ffcf80/.30'), (1, '#ffcf80/0')))
    return p


FAR_ITEMS = """
luggage 196 172 134 0 on
package 112 170 112 0 on
globe-showing-europe-africa 532 166 112 0 on
graduation-cap 396 112 70 8 on
card-index 366 426 120 0 on
jar 512 350 92 0 on
hourglass-done 458 428 112 0 on
mammoth 190 604 124 0 on
trophy 540 648 136 0 on
camera 290 868 112 0 on
magic-wand 562 836 120 -30 on
sauropod 266 1084 132 0 on
ledger 478 1094 108 0 on
lighthouse 556 1096 140 0 on
stopwatch 428 986 82 0 nail
cat 902 870 192 0 on
potted-plant 1062 870 184 0 on
honeybee 960 430 68 12 air
folding-hand-fan 1484 492 106 0 nail
candle 1510 660 162 0 on
clinking-glasses 1570 660 104 0 on
spiral-shell 1842 660 78 0 on
mantelpiece-clock 1744 660 166 0 on
candle 1976 660 162 0 on
guitar 2252 376 192 -24 on
radio 2354 374 108 0 on
cactus 2636 372 136 0 on
small-airplane 2290 532 124 0 nail
video-camera 2500 612 96 0 on
studio-microphone 2580 612 120 0 on
telephone 2216 864 126 0 on
bouquet 2310 806 164 36 on
abacus 2484 864 112 0 on
birthday-cake 2626 834 140 0 on
handbag 2300 1084 124 -6 on
old-key 1426 1130 112 -40 nail
ice-skate 708 1350 130 0 on
closed-umbrella 650 1346 200 14 on
yarn 1258 1340 92 0 on
basket 1362 1340 164 0 on
"""
SHELF_ITEMS = """
bell 354 1100 96 0 on
"""
MID_ITEMS = """
newspaper 250 1630 130 -8 on
wrapped-gift 420 1628 168 0 on
teacup-without-handle 1172 1530 100 0 on
teapot 1084 1530 126 0 on
cookie 1252 1392 84 0 flat
ice-cream 1232 1586 110 0 on
chess-pawn 1396 1574 108 0 on
open-book 1540 1524 96 0 flat
magnifying-glass-tilted-left 1594 1560 98 0 flat
thread 1170 1744 104 0 on
toolbox 1102 1742 110 0 on
tennis 2510 1850 190 0 on
"""
TRUNK_ITEMS = """
crown 2190 1300 92 6 on
sailboat 2034 1640 200 -14 on
saxophone 2384 1622 260 16 on
"""
NEAR_ITEMS = """
headphone 606 1470 104 0 on
crayon 1238 1846 100 24 flat
scissors 1176 1996 132 56 flat
pencil 1300 2020 110 20 flat
paintbrush 1520 1900 130 20 flat
artist-palette 1556 1990 136 0 flat
feather 720 1890 104 0 flat
bellhop-bell 1796 1876 100 0 on
locomotive 1906 1954 192 0 on
game-die 1850 2010 100 14 on
yo-yo 1966 2024 104 0 on
dog 2250 2034 230 0 on
"""
FOR_COINS = """
30 1370  2700 1370  2700 2030  30 2030
"""
LAYERS = [(back, FAR_ITEMS, FOR_COINS), (clutter, SHELF_ITEMS), (seeker, ''), (mid, MID_ITEMS), (hider, TRUNK_ITEMS), (front, NEAR_ITEMS)]


def bake(folder):
    bake_scene(folder, 'living_room', LAYERS, light)
