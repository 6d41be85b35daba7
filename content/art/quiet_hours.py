"""The first premium season in the lobby: the cottage on a winter's night, and somebody is still awake."""
from baking.paint import *
from baking.stage import living_picture

import countryside
from countryside import AREA, HEIGHT, MIDDLE, MILL, SIZE, WIDTH
from moods import relit, snowed_in
from snow import *

MOONLIGHT = (0.42, 0.5, 0.78)
MOON = (1480, 560)
NIGHT = ('#32407e', '#5a6db4', '#94a6de', '#d0dafa')


def lamps():
    p = Pic(AREA)
    p.path(box(0, 0, *SIZE), '#000000')
    for x, y, a, b, c in ((840, 1560, 300, 260, '#ffc878'), (1308, 1560, 300, 260, '#ffc878'), (985, 1330, 110, 110, '#ffc878'), (1170, 1560, 340, 300, '#e8a050'), (1110, 1840, 640, 260, '#b88050')):
        p.path(oval(x, y, a, b), p.rad((0, f'{c}/.9'), (0.3, f'{c}/.55'), (0.65, f'{c}/.16'), (1, f'{c}/0')))
    return p


def moon():
    p = Pic(AREA, 291)
    x, y = MOON
    p.path(oval(x, y, 520, 520), p.rad((0, '#dfeaff/.5'), (0.4, '#bcd0f4/.2'), (1, '#bcd0f4/0')))
    p.path(oval(x, y, 104, 104), p.rad((0, '#fffef0'), (0.7, '#f6efd2'), (1, '#d9d4c4'), at=(0.4, 0.35, 0.7)))
    for dx, dy, s in ((-34, -22, 22), (30, 16, 30), (-16, 46, 16), (42, -38, 14)):
        p.path(oval(x + dx, y + dy, s, s * 0.9), '#cfc8b8', 'opacity=".55"')
    for _ in range(260):
        u, v, s = p.r.uniform(0, WIDTH), 1040 * p.r.random() ** 1.2, p.r.uniform(1, 3.4)
        if math.dist((u, v), MOON) > 130:
            p.path(oval(u, v, s, s), '#fff8e0', f'opacity="{p.r.uniform(.3, 1):.2f}"')
    return p


def snow_on_the_roof():
    p = Pic((560, 1000, 1560, 1520), 292)
    snowy_roof(p, (800, 1160), (1322, 1160), (1486, 1412), (622, 1412), NIGHT)
    gable = poly(((890, 1400), (890, 1300), (985, 1206), (1080, 1300), (1080, 1400)))
    p.shadow(gable, 10, 0.5, 8, 10)
    p.path(gable, p.lin((0, '#8d8fb4'), (1, '#a89aa4')))
    p.path(oval(985, 1332, 120, 120), p.rad((0, '#ffd890/.6'), (1, '#ffc070/0')))
    p.path(box(944, 1286, 82, 88, 38), '#6a5a78')
    p.path(box(954, 1296, 62, 70, 30), p.lin((0, '#fff0b8'), (1, '#f7a850')))
    p.path(box(982, 1296, 6, 70) + box(954, 1330, 62, 6), '#6a5a78')
    snow(p, [(850, 1312), (900, 1262), (985, 1172), (1070, 1262), (1120, 1312)], 40, 0.5, NIGHT)
    snow(p, [(1212 + k * 17, 1026) for k in range(7)], 24, 0.4, NIGHT)
    return p


def near():
    """a calm field of snow, where the lobby has its button"""
    p = Pic(AREA, 293)
    edge = [(-20, 2150), (340, 2120), (700, 2160), (1080, 2190), (1460, 2140), (2070, 2130)]
    field = smooth(edge) + f'L{WIDTH+20} {HEIGHT+20}L-20 {HEIGHT+20}Z'
    with p.group(blur=24, op=0.8, move=(0, -14)):
        p.path(field, '#5a6db4')
    p.path(field, p.lin((0, '#c3cff6'), (0.12, '#94a6de'), (0.5, '#7084c8'), (1, '#4c5fa8')))
    for y, x in sorted((p.r.uniform(2240, 2740), p.r.uniform(-100, WIDTH + 100)) for _ in range(26)):
        k = (y - 2240) / 500
        drift(p, x, y, (500 + 500 * k) * p.r.uniform(0.7, 1.3), (22 + 46 * k) * p.r.uniform(0.7, 1.2), ('#5468b0', '#7084c8', '#8fa2dc', '#b0c0ee'))
    for k in range(12):  # steps lead to the door
        x, y, s = 1060 + (16 if k % 2 else -16) * (1 + k * 0.12) + 6 * k, 2190 + k * 46, 10 + k * 1.1
        p.path(oval(x, y, s, s * 0.5), '#3c4e98', 'opacity=".55"')
    return p


def light():
    p = Pic(AREA, 1)
    p.path(box(0, 0, *SIZE), p.rad((0, '#b9ccff/.26'), (0.5, '#a9c4ff/.08'), (1, '#a9c4ff/0'), at=(0.72, 0.2, 0.7)))
    p.path(oval(1080, 1560, 620, 420), p.rad((0, '#ffc070/.34'), (0.5, '#ffb060/.1'), (1, '#ffb060/0')))
    return p


def lit(paint_layer):
    return relit(paint_layer, MOONLIGHT, lamps, snowed_in)


LAYERS = [
    (lit(lambda: countryside.sky_and_hills(MILL)), ''),
    (moon, ''),
    (lit(countryside.meadow_and_path), ''),
    (lit(countryside.cottage), ''),
    (snow_on_the_roof, ''),
    (lit(countryside.trees_and_fence), ''),
    (near, ''),
]


def paint():
    return living_picture(LAYERS, light, SIZE, {'sails': lit(lambda: countryside.sails(*MILL))()}, '')
