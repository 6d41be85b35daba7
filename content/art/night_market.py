"""An old street at nightfall, market time: lanterns over the stalls. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.stage import bake_scene

from boxes import hamper, tin
from eastern import *
from furniture import basket, wicker
from lantern_kit import lamplight, together
from townsfolk import CHIN, FAR_CROSSED, GIGGLE, KNEEL, LOOKS, arm, person, soft_cap, volume

EYE = 1180, 760
STREET = 1330  # where the houses stand
TILES, TIMBER = '#4c5c8c', '#7a4a34'


def sky(p):
    r = p.r
    p.path(box(0, 0, W, 1100), p.lin((0, '#232a5c'), (0.35, '#41458a'), (0.6, '#8a5f9c'), (0.78, '#e08a84'), (1, '#ffc88a')))
    for _ in range(170):
        x, y = r.uniform(600, 2100), r.random() ** 1.5 * 620
        p.path(oval(x, y, 1.6, 1.6), '#fff6dc', f'opacity="{r.uniform(.3,1):.2f}"')
    p.path(oval(1490, 250, 330, 330), p.rad((0, '#fff0c8/.7'), (0.4, '#ffd9b0/.25'), (1, '#ffd9b0/0')))
    p.path(oval(1490, 250, 92, 92), p.rad((0, '#fffdf0'), (0.7, '#fff2cc'), (1, '#ffe0a8'), at=(0.4, 0.35, 0.75)))
    for x, y, s in ((1462, 226, 20), (1520, 272, 14), (1500, 214, 9), (1470, 290, 11)):
        p.path(oval(x, y, s, s * 0.9), '#e8c79a', 'opacity=".45"')
    for x, y, w in ((1250, 330, 420), (1660, 420, 460), (1100, 170, 300)):
        with p.group(op=0.5):
            evening_cloud(p, x, y, w)
    hill(p, [(700, 820), (960, 700), (1180, 760), (1420, 660), (1700, 740), (2000, 690)], '#7d6a9c', 1100, '#ffb890')
    hill(p, [(700, 880), (1000, 840), (1300, 870), (1600, 820), (2000, 860)], '#64558a', 1100, '#ffb890')
    pagoda(p, 1372, 836, 0.86, body='#a85a5c', tiles='#4a4878')


def lit_window(p, x, y, w, h, columns=3, rows=3):
    p.path(oval(x + w / 2, y + h / 2, w, h), p.rad((0, '#ffc870/.4'), (1, '#ffc870/0')))
    wood(p, box(x - 8, y - 8, w + 16, h + 16, 3), dk(TIMBER, 0.3))
    p.path(box(x, y, w, h), p.lin((0, '#ffe9a8'), (0.6, '#ffc668'), (1, '#ee9a48')))
    for k in range(1, columns):
        p.path(box(x + w * k / columns - 2, y, 4, h), dk(TIMBER, 0.4))
    for k in range(1, rows):
        p.path(box(x, y + h * k / rows - 2, w, 4), dk(TIMBER, 0.4))


def small_house(p, x, w, base, top, c):
    """further down the street"""
    wall = box(x, top, w, base - top)
    boards(p, wall, x, x + w, c, 26, y=(top, base), vary=0.1)
    p.path(wall, p.lin((0, '#1c1838/.5'), (0.5, '#1c1838/.1'), (1, '#ffb060/.25')))
    for k in (0.14, 0.58):
        lit_window(p, x + w * k, top + (base - top) * 0.16, w * 0.28, (base - top) * 0.22)
    door = box(x + w * 0.16, base - (base - top) * 0.4, w * 0.68, (base - top) * 0.4)
    p.path(door, p.rad((0, '#fff0b8'), (0.6, '#ffbe62'), (1, '#b5622f'), at=(0.5, 0.5, 0.7)))
    for k in range(9):
        p.path(box(x + w * (0.16 + 0.68 * k / 8) - 3, base - (base - top) * 0.4, 6, (base - top) * 0.4), dk(c, 0.4))
    curtain(p, x + w * 0.14, base - (base - top) * 0.41, w * 0.72, (base - top) * 0.17, 4, ('#3f5a9a', '#a8443c')[w > 240])
    roof(p, Roof(x + w * 0.1, x + w * 0.9, top - 96, top + 8, w * 0.24, 20), TILES, 18, 6)
    roof(p, Roof(x + 6, x + w - 6, base - (base - top) * 0.55, base - (base - top) * 0.42, w * 0.1, 8), TILES, 18, 4, False)


def street_gate(p, x, base, s):
    """three roofs over the street"""
    for side in (-1, 1):
        for dx, h in ((96, 330), (226, 270)):
            d = box(x + side * dx * s - 12 * s, base - h * s, 24 * s, h * s)
            wood(p, d, VERMILION, 'V', 0.3)
            stone(p, x + side * dx * s - 22 * s, base - 24 * s, 44 * s, 30 * s, GRANITE)
    for w, y, c in ((236, 236, '#2f6a74'), (236, 262, VERMILION), (108, 318, '#2f6a74')):
        wood(p, box(x - w * s, base - y * s, 2 * w * s, 22 * s), c, 'H', 0.3)
    p.path(box(x - 66 * s, base - 316 * s, 132 * s, 54 * s, 4), p.lin((0, '#2c2a4a'), (1, '#1e1c38')))
    p.line(box(x - 66 * s, base - 316 * s, 132 * s, 54 * s, 4), '#e0ae54', 5 * s)
    for k in (-36, 0, 36):
        p.path(oval(x + k * s, base - 289 * s, 12 * s, 12 * s), '#e0ae54')
    for cx, half, y in ((-160, 60, 280), (160, 60, 280), (0, 92, 344)):
        roof(
            p,
            Roof(x + (cx - half * 0.7) * s, x + (cx + half * 0.7) * s, base - (y + 62) * s, base - y * s, half * 0.7 * s, 18 * s),
            '#3f7a80',
            16,
            5,
        )


def paving(p):
    """slabs that run to one point, with the lanterns' light on them"""
    r = p.r
    ground = box(-20, 1090, W + 40, H - 1070)
    p.path(ground, '#4a4258')
    across = lambda x, y: EYE[0] + (x - EYE[0]) * (y - EYE[1]) / (H - EYE[1])
    depths = [EYE[1] + (H + 90 - EYE[1]) / (1 + 0.115 * k) for k in range(28)][::-1]
    with p.group(clip=ground):
        for row, (y0, y1) in enumerate(zip(depths, depths[1:])):
            for k in range(-17, 18):
                shift = row % 2 * 0.5
                a, b = EYE[0] + (k + shift) * 176 + 4, EYE[0] + (k + 1 + shift) * 176 - 4
                if y1 < 1080 or across(b, y0) < -20 or across(a, y0) > W + 20:
                    continue
                t = mix('#8f8298', r.choice(('#6f6a8c', '#b09490', '#7a7088')), r.random() * 0.8)
                d = poly(((across(a, y0), y0 + 2), (across(b, y0), y0 + 2), (across(b, y1), y1 - 3), (across(a, y1), y1 - 3)))
                p.path(d, p.lin((0, dk(t, 0.12)), (1, lt(t, 0.12))))
        for x, y, w, h, o in (
            (1190, 1180, 260, 70, 0.7),
            (420, 1400, 520, 90, 0.75),
            (2330, 1400, 520, 90, 0.75),
            (1640, 1690, 460, 80, 0.5),
            (640, 1760, 620, 130, 0.5),
            (1180, 1560, 300, 100, 0.35),
        ):
            p.path(oval(x, y, w, h), p.rad((0, f'#ffcf86/{o}'), (0.5, f'#ffb060/{o*.5:.2f}'), (1, '#ffb060/0')))
    p.texture(ground, 'rough', 0.34)


def jar(p, x, y, w, h, c):
    """large, of glazed clay; x: centre, y: foot"""
    p.path(oval(x + w * 0.14, y, w * 0.6, w * 0.1), '#120c20', 'opacity=".6" filter="url(#b4)"')
    d = f'M{x-w*.3} {y}C{x-w*.62} {y-h*.45} {x-w*.58} {y-h*.8} {x-w*.27} {y-h*.93}H{x+w*.27}'
    d += f'C{x+w*.58} {y-h*.8} {x+w*.62} {y-h*.45} {x+w*.3} {y}Q{x} {y+w*.08} {x-w*.3} {y}Z'
    p.path(d, p.lin((0, dk(c, 0.2)), (0.26, lt(c, 0.4)), (0.5, c), (1, dk(c, 0.6)), to=(1, 0.1)))
    with p.group(clip=d):
        drip = smooth([(x - w * 0.6 + k * w * 0.1, y - h * (0.52 + 0.1 * (k % 2) + p.r.uniform(-0.05, 0.05))) for k in range(13)])
        p.path(drip + f'V{y-h}H{x-w}Z', '#2c3c5c', 'opacity=".55"')
    p.path(oval(x - w * 0.2, y - h * 0.66, w * 0.05, h * 0.1), '#fff6e0', 'opacity=".6" filter="url(#b2)"')
    p.path(oval(x, y - h * 0.94, w * 0.31, w * 0.08), dk(c, 0.3))
    p.path(oval(x, y - h * 0.93, w * 0.25, w * 0.055), '#1c1428')


def bench(p, x0, x1, y):
    """covered with red felt"""
    p.path(oval((x0 + x1) / 2 + 20, y + 118, (x1 - x0) * 0.56, 20), '#120c20', 'opacity=".6" filter="url(#b10)"')
    for x in (x0 + 24, x1 - 52):
        wood(p, box(x, y + 40, 28, 82, 3), dk(TIMBER, 0.1), 'V')
    top = poly(((x0 + 40, y - 34), (x1 - 40, y - 34), (x1, y + 26), (x0, y + 26)))
    for d, c in (
        (top, p.lin((0, '#b03a3c'), (1, '#dc5c4c'))),
        (box(x0, y + 26, x1 - x0, 44), p.lin((0, '#c4443e'), (1, '#7e2a34'))),
    ):
        p.path(d, c)
        p.texture(d, 'cloth', 0.3)
    p.line(f'M{x0} {y+27}H{x1}', '#f0a080', 3, 0.6)


def shelves(p, x, y, w, floors, foot):
    """an open shop front: boards behind, lamplight from above"""
    room = box(x, y, w, foot - y)
    boards(p, room, x, x + w, '#a8683e', 54, y=(y, foot), vary=0.12)
    p.path(room, p.rad((0, '#ffe6a0/.85'), (0.5, '#ffb860/.35'), (1, '#2a1024/.5'), at=(0.5, 0.2, 0.85)))
    for floor in floors:
        p.path(box(x, floor + 16, w, 40), p.lin((0, '#1c0c14/.55'), (1, '#1c0c14/0')))
        wood(p, box(x, floor, w, 20, 3), '#b87c4c')
    p.path(box(x, y, w, 40), p.lin((0, '#1c0c14/.6'), (1, '#1c0c14/0')))


def tins(p, x0, x1, y, h, colours):
    """tea caddies side by side, which fill a shelf"""
    x = x0
    while x < x1 - h * 0.5:
        w, top = h * p.r.uniform(0.56, 0.74), y - h * p.r.choice((0.82, 0.9, 1))
        c = p.r.choice(colours)
        d = box(x, top, w, y - top, 5)
        p.shadow(d, 4, 0.5, 5, 3)
        p.path(d, p.lin((0, dk(c, 0.25)), (0.3, lt(c, 0.25)), (0.55, c), (1, dk(c, 0.5)), to=(1, 0)))
        p.path(box(x - 1, top - 1, w + 2, h * 0.16, 4), p.lin((0, dk(c, 0.3)), (0.3, lt(c, 0.4)), (1, dk(c, 0.5)), to=(1, 0)))
        p.path(box(x + w * 0.24, top + h * 0.3, w * 0.52, h * 0.34, 2), '#e6cf9c', 'opacity=".75"')
        p.path(leaf(x + w * 0.36, top + h * 0.58, h * 0.26, -0.9, 0.34), '#5a6a40', 'opacity=".8"')
        x += w + p.r.uniform(1, 5)


def rolls(p, x0, x1, y, r, colours):
    """bolts of cloth, piled with their ends to the front"""
    for row in range(2):
        x = x0 + r + row * r
        while x < x1 - r - row * r:
            c, v = p.r.choice(colours), y - r - row * r * 1.72
            p.path(oval(x + 3, v + 4, r, r), '#1c0c14', 'opacity=".6"')
            p.path(oval(x, v, r, r), p.rad((0, lt(c, 0.25)), (1, dk(c, 0.3)), at=(0.4, 0.35, 0.75)))
            for k in (0.74, 0.5, 0.26):
                p.line(oval(x, v, r * k, r * k), dk(c, 0.5), 2, 0.7)
            x += 2 * r


TEA, CLOTHS = ('#31574f', '#6f2f36', '#2f3f68', '#7a5a30'), ('#7a3f5c', '#3f5a80', '#8f6a3c', '#4a6a5a')


def tea_shop(p):
    """two floors on the left"""
    # upper floor with a balcony
    wall = box(-20, 230, 770, 360)
    boards(p, wall, -20, 750, '#6d4a54', 44, y=(230, 590), vary=0.1)
    p.path(wall, p.lin((0, '#16142e/.75'), (0.5, '#16142e/.15'), (1, '#ffb060/.12')))
    for x in (40, 290, 540):
        lit_window(p, x, 300, 160, 230, 4, 5)
    for x in (0, 232, 482, 722):
        wood(p, box(x, 230, 24, 360), TIMBER, 'V')
    # ground floor
    p.path(box(-20, 690, 824, 76), dk(TIMBER, 0.35))
    shelves(p, 10, 760, 770, (930, 1106, STREET - 36), STREET)
    tins(p, 40, 300, 930, 92, TEA)
    tins(p, 540, 750, 930, 92, TEA)
    tins(p, 30, 180, 1106, 84, TEA)
    tins(p, 430, 640, 1106, 92, TEA)
    rolls(p, 180, 372, STREET - 36, 30, CLOTHS)
    for x in (-14, 382, 772):
        d = box(x, 740, 32, STREET - 740)
        p.shadow(d, 10, 0.5, 10, 4)
        wood(p, d, TIMBER, 'V')
    wood(p, box(-20, STREET - 16, 840, 26, 3), dk(TIMBER, 0.2))
    roof(p, Roof(-240, 700, 586, 742, 150, 34), TILES, 56, 6, False)
    wood(p, box(-20, 566, 770, 24, 3), lt(TIMBER, 0.2))


def balcony(p):
    """its railing, in front of what stands there"""
    for y in (500, 540):
        d = box(-20, y, 784, 12, 4)
        p.shadow(d, 4, 0.5, 4, 8)
        wood(p, d, VERMILION, 'H', 0.3)
    for k in range(17):
        wood(p, box(2 + k * 46, 506, 10, 66), dk(VERMILION, 0.1), 'V', 0.3)
    for x in (180, 740):
        wood(p, box(x, 478, 20, 98, 3), VERMILION, 'V', 0.3)
    roof(p, Roof(-240, 640, 30, 236, 200, 50), TILES, 52, 8)


def curio_shop(p):
    """on the right, under an awning"""
    wall = box(1950, 120, 820, 600)
    p.path(wall, p.lin((0, '#7a6a8c'), (0.6, '#c9a496'), (1, '#e8bc94')))
    p.texture(wall, 'plaster', 0.4)
    p.path(wall, p.lin((0, '#16142e/.5'), (0.6, '#16142e/0')))
    # a round window
    x, y, R = 2200, 420, 130
    p.path(oval(x, y, R * 2, R * 2), p.rad((0, '#ffc870/.5'), (1, '#ffc870/0')))
    p.path(oval(x, y, R + 18, R + 18), p.lin((0, lt(TIMBER, 0.3)), (1, dk(TIMBER, 0.4))))
    p.path(oval(x, y, R, R), p.rad((0, '#fff3c0'), (0.6, '#ffcc70'), (1, '#e08c3c')))
    with p.group(clip=oval(x, y, R, R)):
        for k in (-2, -1, 1, 2):
            p.path(box(x + k * 44 - 3, y - R, 6, 2 * R) + box(x - R, y + k * 44 - 3, 2 * R, 6), dk(TIMBER, 0.3))
        p.line(oval(x, y, R, R), '#4a1c14', 18, 0.5, 'filter="url(#b4)"')
    wood(p, box(x - 150, y + 126, 300, 22, 4), lt(TIMBER, 0.15))
    for a in (1950, 2716):
        wood(p, box(a, 120, 28, 620), TIMBER, 'V')
    wood(p, box(1940, 560, 820, 24), TIMBER)
    # washing line
    p.line('M2390 250Q2550 286 2710 246', '#3a2a34', 5)
    p.line('M2390 248Q2550 284 2710 244', '#e0c89c', 2.5)
    shelves(p, 1970, 760, 780, (946, 1116, STREET - 36), STREET)
    rolls(p, 1984, 2180, 946, 27, CLOTHS)
    tins(p, 2530, 2700, 946, 84, TEA)
    tins(p, 2180, 2330, 1116, 88, TEA)
    rolls(p, 2372, 2560, 1116, 26, CLOTHS)
    tins(p, 2560, 2700, STREET - 36, 96, TEA)
    for a in (1946, 2336, 2716):
        d = box(a, 700, 32, STREET - 700)
        p.shadow(d, 10, 0.5, 10, 4)
        wood(p, d, TIMBER, 'V')
    wood(p, box(1936, STREET - 16, 830, 26, 3), dk(TIMBER, 0.2))
    roof(p, Roof(2030, 2960, 0, 150, 160, 40), TILES, 50, 6)


def awning(p, x0, x1, y, drop, out, colours, n):
    """striped cloth that hangs forward, with a scalloped edge"""
    p.shadow(poly(((x0, y), (x1, y), (x1 + out, y + drop + 40), (x0 - out, y + drop + 40))), 10, 0.5, 0, 26)
    for k in range(n):
        a, b = k / n, (k + 1) / n
        top, low = (x0 + (x1 - x0) * a, x0 + (x1 - x0) * b), (
            x0 - out + (x1 - x0 + 2 * out) * a,
            x0 - out + (x1 - x0 + 2 * out) * b,
        )
        c, edge, m = colours[k % len(colours)], y + drop, (low[0] + low[1]) / 2
        p.path(
            poly(((top[0], y), (top[1], y), (low[1], edge), (low[0], edge))), p.lin((0, dk(c, 0.35)), (0.6, c), (1, lt(c, 0.25)))
        )
        flap = f'M{low[0]:.1f} {edge}H{low[1]:.1f}V{edge+26}Q{m:.1f} {edge+54} {low[0]:.1f} {edge+26}Z'
        p.path(flap, p.lin((0, dk(c, 0.08)), (1, dk(c, 0.3))))
    p.texture(poly(((x0, y), (x1, y), (x1 + out, y + drop + 40), (x0 - out, y + drop + 40))), 'cloth', 0.14)
    p.line(f'M{x0-out} {y+drop}H{x1+out}', '#fff0d0', 3, 0.5)


def lanterns(p, x0, y0, x1, y1, sag, n, size):
    """round ones of paper on a rope across the street"""
    at = lambda t: (x0 + (x1 - x0) * t, y0 + (y1 - y0) * t + 4 * sag * t * (1 - t))
    p.line(smooth([at(k / 12) for k in range(13)]), '#2a1c30', 4, 0.9)
    for k in range(n):
        x, y = at((k + 0.5) / n)
        c = ('#ffb648', '#ff8f5a', '#ffd98a', '#7fc4b8')[k % 4]
        s = size * (0.92 + 0.16 * (k % 2))
        y += s + 8
        p.path(oval(x, y, s * 3.2, s * 3.2), p.rad((0, c + '/.55'), (0.35, c + '/.22'), (1, c + '/0')))
        p.line(f'M{x:.0f} {y-s-10:.0f}v10M{x:.0f} {y+s:.0f}v{s*.7:.0f}', '#7a3a2a', 4)
        p.path(oval(x, y, s, s * 0.92), p.rad((0, '#fffbe0'), (0.45, lt(c, 0.3)), (1, dk(c, 0.22)), at=(0.45, 0.5, 0.62)))
        for j in (-0.62, -0.24, 0.24, 0.62):
            p.line(f'M{x+j*s:.1f} {y-s*.86:.1f}Q{x+j*s*1.5:.1f} {y:.1f} {x+j*s:.1f} {y+s*.86:.1f}', dk(c, 0.4), 1.6, 0.4)
        for dy in (-0.92, 0.8):
            p.path(box(x - s * 0.34, y + dy * s, s * 0.68, s * 0.14, 2), '#4a2a30')


def heaven():
    """a picture of its own: fireworks rise between it and the roofs"""
    p = Pic(seed=30)
    sky(p)
    return p


def back():
    p = Pic(seed=31)
    paving(p)
    for x, w, base, top, c in (
        (770, 210, 1180, 690, '#7a5058'),
        (1440, 250, 1180, 670, '#6a4a60'),
        (1660, 310, 1270, 610, '#805448'),
    ):
        small_house(p, x, w, base, top, c)
    street_gate(p, 1216, 1112, 0.92)
    lanterns(p, 960, 800, 1480, 780, 46, 8, 15)
    tea_shop(p)
    curio_shop(p)
    return p


CART = dict(left=1290, right=1830, counter=1500, foot=1790)


def cart(p):
    """a stall on wheels: shelf and counter under a cloth roof"""
    a, b, y, foot = CART.values()
    p.path(oval((a + b) / 2 + 30, foot + 6, 360, 34), '#120c20', 'opacity=".65" filter="url(#b10)"')
    inside = box(a + 20, 1130, b - a - 40, y - 1130)
    boards(p, inside, a + 20, b - 20, '#8a5234', 50, y=(1130, y), vary=0.12)
    p.path(inside, p.rad((0, '#ffe6a0/.8'), (0.5, '#ffb860/.3'), (1, '#2a1024/.55'), at=(0.5, 0.25, 0.8)))
    p.path(box(a + 20, 1322, b - a - 40, 36), p.lin((0, '#1c0c14/.5'), (1, '#1c0c14/0')))
    wood(p, box(a + 14, 1306, b - a - 28, 20, 3), '#c08a58')
    for x in (a, b - 26):
        d = box(x, 1090, 26, y - 1090)
        p.shadow(d, 10, 0.5, 8, 4)
        wood(p, d, lt(TIMBER, 0.1), 'V')


def counter(p):
    """what lies on it hides its seller's lower half"""
    a, b, y, _ = CART.values()
    top = poly(((a + 10, y - 56), (b - 10, y - 56), (b + 26, y), (a - 26, y)))
    p.path(top, p.lin((0, dk('#c89060', 0.2)), (1, lt('#c89060', 0.3))))
    p.texture(top, 'grainH', 0.5)


def cart_front(p):
    a, b, y, foot = CART.values()
    d = box(a - 4, y + 28, b - a + 8, 176, 4)
    boards(p, d, a - 4, b + 4, '#a04c3c', 54, y=(y + 28, y + 204), vary=0.1)
    p.path(d, p.lin((0, '#1c0c14/.5'), (0.3, '#1c0c14/0'), (1, '#1c0c14/.35')))
    p.shadow(box(a - 30, y, b - a + 60, 30), 10, 0.6, 0, 14)
    wood(p, box(a - 30, y, b - a + 60, 30, 5), '#c89060')
    for k in range(3):
        x = a + 96 + k * 174
        p.path(oval(x, y + 116, 46, 46), '#f0d8a8', 'opacity=".85"')
        p.path(
            f'M{x-30} {y+124}q15 -26 30 0q15 -26 30 0M{x-22} {y+104}q11 -20 22 0q11 -20 22 0',
            'none',
            'stroke="#4a5f92" stroke-width="6"',
        )
    wood(p, box(a - 70, y + 204, b - a + 140, 22, 6), lt(TIMBER, 0.1))
    for x in (a + 110, b - 110):
        wheel(p, x, foot - 76, 80, '#9a6238', 12)
    awning(p, a - 20, b + 20, 1010, 92, 34, ('#3f5a9a', '#f3e2c4'), 14)


def mid():
    p = Pic(seed=5)
    for x in (20, 416):
        curtain(p, x, 762, 352, 92, 6, '#3a4f92')
    for x, y, w, h in ((290, 1106, 130, 52), (690, 1106, 130, 50), (500, 1294, 170, 66), (2050, 1116, 130, 52), (2640, 1116, 140, 52), (2260, 1294, 150, 62)):
        wicker(p, x, y, w, h, ('#c99c5c', '#a87848')[x % 4 == 0])
    balcony(p)
    awning(p, 1950, 2760, 650, 96, 30, ('#b8403c', '#f3dfc0'), 18)
    lanterns(p, 690, 250, 2060, 190, 120, 13, 32)
    lanterns(p, 760, 640, 1960, 560, 90, 12, 25)
    cart(p)
    for x, y, w, h, c in ((870, 1352, 120, 176, '#8a5a44'), (950, 1372, 90, 120, '#4f7a80'), (1880, 1362, 110, 160, '#6f7f5a')):
        jar(p, x, y, w, h, c)
    bench(p, 2020, 2500, 1520)
    return p


def blanket(p):
    """spread on the ground for what is sold from it"""
    at = patch(((210, 1580), (990, 1568), (1110, 1868), (60, 1884)))
    edge = [(k / 9, 0) for k in range(9)] + [(1, k / 4) for k in range(4)]
    edge += [(1 - u, 1 - v) for u, v in edge]
    d = smooth([(x + p.r.uniform(-5, 5), y + p.r.uniform(-4, 4)) for x, y in (at(u, v) for u, v in edge)], True)
    p.shadow(d, 10, 0.6, 8, 12)
    p.path(d, p.lin((0, '#2f4a86'), (1, '#4a6cb0')))
    with p.group(clip=d):
        for row in range(9):  # waves in rows
            for k in range(27):
                x, y = at((k + row % 2 * 0.5) / 26, (row + 0.7) / 9)
                s = 20 + row * 1.6
                for j, c in ((1, '#dfe6f2'), (0.66, '#dfe6f2'), (0.32, '#dfe6f2')):
                    p.line(f'M{x-s*j:.0f} {y:.0f}A{s*j:.0f} {s*j*.55:.0f} 0 0 1 {x+s*j:.0f} {y:.0f}', c, 2, 0.38)
        p.line(d, '#e8c070', 16, 0.9)
        p.line(d, '#2a3a6a', 4, 0.9)
        for _ in range(5):
            u = p.r.uniform(0.1, 0.9)
            p.line(poly((at(u, -0.1), at(u + 0.06, 1.1)), False), '#141c3a', 26, 0.2, 'filter="url(#b10)"')
    p.texture(d, 'cloth', 0.3)


def low():
    p = Pic(seed=4)
    counter(p)
    blanket(p)
    tin(p, 480, 1690, 270, 84, '#a8503c')
    crate(p, 2060, 1700, 300, 136)
    hamper(p, 2390, 1740, 310, 140, '#b9824c')
    basket(p, 1330, 2030, 360, 150)
    return p


def near():
    p = Pic(seed=6)
    cart_front(p)
    tin(p, 480, 1690, 270, 84, '#a8503c', part='front')
    crate(p, 2060, 1700, 300, 136, part='front')
    hamper(p, 2390, 1740, 310, 140, '#b9824c', part='front')
    basket(p, 1330, 2030, 360, 150, part='front')
    return p


def front():
    p = Pic(seed=8)
    for x, h, w, lean in ((2736, 700, 28, -0.03), (2700, 480, 24, -0.05), (2766, 860, 30, -0.05)):
        bamboo(p, x, 2070, h, w, lean, 84, ('#2c5450', '#56866a', '#a9b878'))
    foliage(p, [(10, 2060, 90), (120, 2080, 76), (40, 1990, 70)], 26, PINE, gloom=0.1)
    blooms(p, 50, 2010, 120, 46, 18, ('#f0a0c0', '#fbd6e0', '#d9709a'))
    return p


# ================================================================ who is there
by_lamplight = lamplight(((390, 1180, 760, 520, '#a87a44'), (2340, 1180, 760, 520, '#a87a44'), (1560, 1380, 560, 460, '#a87a44'), (1216, 1000, 460, 460, '#8a6044'), (420, 420, 620, 300, '#a87a44')), (0.5, 0.5, 0.76))


def headband(p):
    """tied at the side"""
    with volume(p, 60):
        p.path(smooth([(-232, -60), (-90, -150), (110, -152), (256, -70), (254, -140), (110, -222), (-90, -220), (-236, -130)], True), '#f6efe2')
        p.path(smooth([(-228, -100), (-330, -170), (-318, -90), (-350, -30), (-250, -70)], True), '#f6efe2')
    p.path(oval(14, -186, 40, 32), '#d8483c')


COOK = dict(LOOKS['boatman'], skin='#e8b48c', hat=headband, robe='#f2ead8', collar='#3f6a9c', sash='#3f6a9c')
PEDLAR = dict(LOOKS['master'], hat=soft_cap('#6a3a5c'), robe='#4a7a6a', collar='#e8d09a', sash='#c8783c')
CUSTOMER = dict(LOOKS['girl'], robe='#e8b03c', collar='#fff2dc', sash='#c83a4c', trousers='#7a3a4c')
NEIGHBOUR = dict(LOOKS['seller'], hat=None, robe='#5a7ab8', collar='#fbeccb', sash='#e0904c')


def asleep():
    """the cook, while somebody else serves"""
    p = Pic((980, 1230, 1370, 1680), 21)
    p.path(oval(1180, 1650, 130, 18), '#100c20', 'opacity=".6" filter="url(#b10)"')
    person(p, 1180, 1646, 0.31, COOK, KNEEL, near=arm((290, -960), (120, -850), 'hold'), far=arm((-290, -960), (-90, -850), 'hold'), mood='asleep', nod=17, lean=5)
    return p


def served():
    """she has noticed who it is"""
    p = Pic((1690, 1210, 2080, 1760), 22)
    p.path(oval(1932, 1724, 90, 14), '#100c20', 'opacity=".6" filter="url(#b10)"')
    person(p, 1932, 1724, 0.255, CUSTOMER, near=arm((330, -1180), (560, -1330), 'point'), far=arm((-330, -1010), (-90, -870), over=True), nod=-3, flip=True, back=True)
    return p


def pedlar():
    """his wares lie before him"""
    p = Pic((330, 1240, 900, 1620), 23)
    person(p, 600, 1618, 0.29, PEDLAR, KNEEL, near=CHIN, far=arm((-350, -990), (-480, -850)), mood='sulk', nod=8, gaze=(0.4, 0))
    return p


def at_the_window():
    p = Pic((380, 240, 640, 580), 24)
    person(p, 490, 564, 0.16, NEIGHBOUR, near=GIGGLE, far=FAR_CROSSED, mood='blink', nod=9)
    return p


def strollers():
    """a couple, on its way here from the gate"""
    p = Pic((1020, 960, 1260, 1340), 25)
    for x, y in ((1104, 1300), (1186, 1308)):
        p.path(oval(x, y, 44, 8), '#100c20', 'opacity=".6" filter="url(#b4)"')
    person(p, 1104, 1300, 0.142, dict(LOOKS['boatman'], hat=soft_cap('#2f4a6c'), robe='#7a4a5c', sash='#d8a04c'), near=arm((250, -1000), (300, -800), 'open'), far=arm((-310, -1110), (-460, -1330), 'open'), mood='laugh', nod=3)
    person(p, 1186, 1308, 0.134, dict(LOOKS['seller'], robe='#3f8a8a', sash='#f0c060'), near=arm((250, -1000), (280, -800)), far=arm((-330, -1020), (-296, -1300)), mood='whisper', nod=-5, gaze=(-0.4, 0))
    return p


def light():
    p = Pic(seed=1)
    for x, y, rx, ry, o in (
        (390, 1000, 620, 460, 0.26),
        (2340, 1000, 620, 460, 0.26),
        (1560, 1300, 480, 380, 0.22),
        (1216, 900, 500, 400, 0.2),
    ):
        p.path(oval(x, y, rx, ry), p.rad((0, f'#ffb058/{o}'), (1, '#ff9a48/0')))
    return p


BACK_ITEMS = """
bat 1180 130 80 0 air
owl 1566 566 110 0 ridge
dog 90 566 150 0 on
potted-plant 260 566 150 0 on
telescope 330 566 160 0 on
dove 650 566 110 0 on
honey-pot 340 930 110 0 on
teapot 250 930 96 0 on
nesting-dolls 470 930 90 0 on
funeral-urn 540 930 116 0 on
crystal-ball 210 1106 112 0 on
rabbit 290 1086 124 0 on
teddy-bear 700 1086 118 0 on
balance-scale 460 1106 112 0 on
black-cat 96 1294 120 0 on
hamster 500 1262 108 0 on
long-drum 700 1294 146 0 on
cat 2240 548 130 0 on
kimono 2458 440 176 0 wall
socks 2566 372 92 0 wall
martial-arts-uniform 2642 402 140 0 wall
ogre 2230 946 124 0 on
goblin 2290 946 112 0 on
performing-arts 2400 946 104 0 on
crown 2480 946 92 0 on
trophy 2570 946 128 0 on
yo-yo 2050 1092 96 0 on
drum 2170 1116 104 0 on
pinata 2290 1116 116 0 on
magic-wand 2420 1060 104 0 on
gem-stone 2630 1098 104 0 on
harp 2030 1294 156 0 on
top-hat 2120 1294 106 0 on
parrot 2260 1258 126 0 on
carousel-horse 2440 1294 156 0 on
"""
MID_ITEMS = """
bubble-tea 1372 1306 130 0 on
shaved-ice 1434 1306 124 0 on
takeout-box 1640 1306 108 0 on
lollipop 1710 1306 112 0 on
panda 1560 1470 160 0 on
broom 984 1394 160 -58 on
closed-umbrella 774 1392 165 -42 flat
mouse 930 1388 74 0 on
poodle 2110 1520 146 0 on
teacup-without-handle 2230 1528 96 0 on
birthday-cake 2420 1516 120 0 on
fox 2330 1668 124 0 on
"""
LOW_ITEMS = """
steaming-bowl 1400 1492 100 0 on
dumpling 1466 1498 70 0 on
oden 1660 1490 92 -42 flat
fried-shrimp 1766 1498 70 0 on
crossed-swords 430 1694 110 0 on
scroll 540 1710 120 -14 on
camera 850 1690 112 0 on
violin 712 1728 150 20 on
ring 548 1876 90 0 on
maracas 230 1860 130 0 slant
flute 330 1850 120 0 slant
folding-hand-fan 440 1862 92 10 flat
mahjong-red-dragon 900 1858 96 0 on
dagger 720 1880 150 0 slant
pineapple 2126 1746 176 0 on
coconut 2200 1750 104 0 on
watermelon 2480 1772 116 0 on
rooster 2586 1766 176 0 on
lobster 1244 1950 150 -44 on
tropical-fish 1340 1936 110 -50 on
squid 1410 1956 150 24 on
crab 1124 2000 90 0 on
"""
NEAR_ITEMS = """
roller-skate 1556 1800 104 0 on
soccer-ball 1700 1784 110 0 on
motor-scooter 2040 2000 214 0 on
firecracker 480 2000 130 0 slant
raccoon 760 2020 150 0 on
bone 890 2020 104 0 slant
candy 2252 1392 80 10 flat
candy 2352 1410 84 8 flat
candy 2452 1392 84 0 flat
"""
FOR_COINS = """
1010 1180  1260 1180  1260 1360  1010 1360
30 1370  2700 1370  2700 2030  30 2030
"""
LAYERS = [
    (heaven, ''), (together(back, by_lamplight(at_the_window)), BACK_ITEMS, FOR_COINS),
    (by_lamplight(strollers), ''), (mid, ''), (by_lamplight(pedlar), MID_ITEMS), (low, ''), (by_lamplight(asleep), LOW_ITEMS),
    (near, ''), (by_lamplight(served), NEAR_ITEMS), (front, ''),
]  # fmt: skip


def bake(folder):
    bake_scene(folder, 'night_market', LAYERS, light, night=True)
