"""Behind the live events: a fair in the evening, when its lamps are lit. No snow lies, as any event may be on.

Cards cover the middle. On a phone the wheel looks out above them, and two lanterns below; wider screens show what stands at their sides.
"""
from baking.paint import *
from baking.stage import picture
from baking.textures import CANVAS, Atlas

import fair
from countryside import AREA, SIZE, WIDTH
from fair_at_night import bulb
from fairground import cart, floss
from furniture import gilded
from lantern_kit import AMBER, GOLD, JADE, RED, ROSE, lantern, sky_lantern, string
from moods import relit
from winter_market import carousel

DUSK = (0.46, 0.46, 0.8)
GROUND = 1720
HUB, RIM, CABINS = (1024, 868), 770, 9  # two of these hang beside the title
PAINTS = fair.RED, fair.TEAL, fair.SUNNY, '#e07aa0', '#5f82c4'
SCALE = 2 / 3  # nobody misses more of what lies behind cards


def lamps():
    p = Pic(AREA)
    p.path(box(0, 0, *SIZE), '#000000')
    for x, y, a, b, c in (
        (1024, 900, 1100, 1000, '#7a5a80'), (300, 1660, 640, 560, '#ffb468'), (1760, 1660, 640, 560, '#ffb468'), (1024, 1900, 800, 260, '#b87a58'),
        (1024, 2300, 820, 520, '#d88a58'), (420, 2440, 520, 300, '#d88a58'), (1628, 2440, 520, 300, '#d88a58'),
    ):  # fmt: skip
        p.path(oval(x, y, a, b), p.rad((0, f'{c}/.9'), (0.35, f'{c}/.55'), (0.7, f'{c}/.16'), (1, f'{c}/0')))
    return p


def lit(paint_layer):
    return relit(paint_layer, DUSK, lamps)


def sky():
    p = Pic(AREA, 701)
    r = p.r
    p.path(box(0, 0, WIDTH, GROUND + 40), p.lin((0, '#131c54'), (0.25, '#2a3a86'), (0.5, '#5a5cae'), (0.74, '#a87ab4'), (0.9, '#ee9c98'), (1, '#ffc890')))
    for _ in range(260):
        x, y, s = r.uniform(0, WIDTH), 900 * r.random() ** 1.4, r.uniform(1.2, 3.4)
        p.path(oval(x, y, s, s), r.choice(('#ffffff', '#fff0d0', '#cfe0ff')), f'opacity="{r.uniform(.3, 1) * (1 - y / 1000):.2f}"')
    for x, y, w in ((300, 1130, 620), (1800, 1010, 560), (1500, 1350, 760), (500, 1460, 700)):
        with p.group(blur=10, op=0.5):
            for _ in range(8):
                k = r.uniform(-0.5, 0.5)
                p.path(oval(x + k * w, y + r.uniform(-14, 14), w * r.uniform(0.2, 0.4), w * 0.022), r.choice(('#ffc0b0', '#d890b8', '#ffd8b8')), 'opacity=".6"')
    for _ in range(34):
        t = r.random()
        x, y = r.uniform(0, WIDTH), 130 + 1200 * t
        sky_lantern(p, x, y, 4 + 13 * (1 - t) * r.random() + 4 * r.random())
    return p


def land():
    p = Pic(AREA, 702)
    hill(p, [(-20, 1590), (300, 1530), (760, 1610), (1200, 1540), (1660, 1600), (2070, 1520)], '#8a9ac8', GROUND + 60, '#f4c8b8')
    foliage(p, [(x, GROUND - 6 + p.r.uniform(-16, 10), p.r.uniform(30, 64), 0.9) for x in range(-10, WIDTH + 20, 46)], 11, FAR, contrast=0.5)
    with p.group(tf=f'translate(-144,{GROUND-1000}) scale(.8,1)'):
        fair.ground(p)
    return p


def cabins():
    for k in range(CABINS):
        a = 2 * math.pi * k / CABINS
        yield HUB[0] + RIM * math.sin(a), HUB[1] - RIM * math.cos(a), PAINTS[k % 5]


def wheel():
    p = Pic(AREA, 703)
    x, y = HUB
    for side in (-1, 1):
        p.path(oval(x + side * 430, GROUND + 130, 120, 20), '#22401c', 'opacity=".6" filter="url(#b10)"')
        metal(p, poly(((x - 22, y), (x + 22, y), (x + side * 430 + 30, GROUND + 130), (x + side * 430 - 30, GROUND + 130))), '#d8dcdc')
    for r, w, c in ((RIM, 26, '#f4efe4'), (RIM - 110, 15, '#e4e0d8'), (RIM * 0.42, 10, '#e4e0d8')):
        p.line(oval(x + 4, y + 9, r, r), '#2a4058', w, 0.25)
        p.line(oval(x, y, r, r), c, w)
        p.line(oval(x, y, r, r), '#b9b4b0', 4, 0.7)
    for k in range(CABINS * 2):
        a = math.pi * k / CABINS
        p.line(f'M{x} {y}L{x+RIM*math.sin(a):.0f} {y-RIM*math.cos(a):.0f}', '#f0ece2', 5 if k % 2 == 0 else 9)
    gilded(p, oval(x, y, 96, 96))
    return p


def lit_cabins():
    p = Pic(AREA, 704)
    for x, y, _ in cabins():
        p.path(oval(x, y + 84, 180, 170), p.rad((0, '#ffd890/.6'), (0.5, '#ffb060/.2'), (1, '#ffb060/0')))
        p.path(box(x - 57, y + 30, 114, 120, 12), p.rad((0, '#fff2c0'), (0.6, '#ffc878'), (1, '#c87a58'), at=(0.5, 0.2, 0.8)))
    return p


def cabin_fronts():
    p = Pic(AREA, 705)
    for x, y, c in cabins():
        with p.group(tf=f'translate({x:.1f},{y:.1f})'):
            for u in (-60, 60):
                p.line(f'M{u} 40V124', '#e4e0d8', 6)
            roof = 'M-76 48Q-44 -12 0 -16Q44 -12 76 48Q0 34 -76 48Z'
            front = 'M-68 122H68Q64 184 32 188H-32Q-64 184 -68 122Z'
            for d in (roof, front):
                p.shadow(d, 4, 0.5, 4, 8)
                p.path(d, p.lin((0, lt(c, 0.45)), (0.4, c), (1, dk(c, 0.3))))
            p.line('M-68 123H68', fair.CREAM, 9)
            p.line('M-50 156H50', fair.CREAM, 5, 0.8)
    return p


def wheel_lights():
    p = Pic(AREA, 706)
    rim = [(2 * math.pi * (k + 0.5) / 72, 1, 8, ('#ffd070', '#ff9a7a', '#8ad8e8', '#e0a0f0')[k % 4]) for k in range(72)]
    spokes = [(math.pi * k / CABINS, q, 5, '#ffd070') for k in range(CABINS * 2) for q in (0.42, 0.64, 0.857)]
    for a, q, r, c in rim + spokes:
        x, y = HUB[0] + RIM * q * math.sin(a), HUB[1] - RIM * q * math.cos(a)
        if not any(abs(x - u) < 76 and -16 < y - v < 190 for u, v, _ in cabins()):
            bulb(p, x, y, r, c)
    return p


def attractions():
    p = Pic(AREA, 707)
    with p.group(tf='translate(-836,1006) scale(.8)'):
        fair.big_top(p, 'back')
        fair.big_top(p, 'front')
    with p.group(tf='translate(640,790) scale(.84)'):
        carousel(p, 'back')
        carousel(p, 'front', snowy=False)
    fair.podium(p, 350, 2170, 216, 96, fair.TEAL)
    return p


def near():
    p = Pic(AREA, 708)
    with p.group(tf='translate(742,1098) scale(.57)'):
        p.shadow(oval(1730, 1900, 250, 36), 10, 0.6, 0, 0, '#3a3018')
        cart(p, 'front')
        floss(p, [(1560, 1650, 50), (1620, 1600, 66), (1690, 1640, 50)], 0.8)
    for x in (90, 1958):
        wildflowers(p, x, 2500, 330, 260, 26, ('#f8c83c', '#f2a02c', '#fff0d0', '#e8604c'), 26)
    return p


def way():
    """lanterns on both sides of the path"""
    p = Pic(AREA, 709)
    for k, (x, y, s) in enumerate(((215, 1960, 0.4), (250, 2020, 0.5), (296, 2096, 0.62), (376, 2220, 0.82), (540, 2505, 1.3))):
        for side in (-1, 1):
            u = 1024 + side * x
            p.path(oval(u, y, 230 * s, 70 * s), p.rad((0, '#ffc878/.7'), (0.5, '#ff9a50/.24'), (1, '#ff9a50/0')))
            p.path(oval(u, y, 44 * s, 11 * s), '#160c20', 'opacity=".6" filter="url(#b4)"')
            lantern(p, u, y - 56 * s, 54 * s, (ROSE, JADE, GOLD, AMBER, RED)[(k + side) % 5], ('globe', 'tube')[k % 2], 0, None, 0.8, 0)
    return p


def garlands():
    p = Pic((0, 0, WIDTH, 620), 710)
    for side in (-1, 1):
        at = string(p, [(1024 + side * 1060, 210), (1024 + side * 330, -60)], 60)
        for k, t in enumerate((0.1, 0.28, 0.46, 0.64)):
            x, y = at(0, t)
            lantern(p, x, y + 70, 42 - 3 * k, (RED, GOLD, ROSE, JADE, AMBER)[(k + (side > 0)) % 5], ('globe', 'melon', 'drop', 'globe')[k], 24, None, 0.4, 0.7)
    return p


def light():
    p = Pic(AREA, 1)
    p.path(oval(1024, 1780, 1200, 560), p.rad((0, '#ffb070/.34'), (0.5, '#ffa060/.12'), (1, '#ffa050/0')))
    p.path(oval(*HUB, 1000, 1000), p.rad((0, '#e0a0e0/.2'), (1, '#e0a0e0/0')))
    return p


GUESTS = """
bear 529 420 90 0 on
penguin 1519 420 90 0 on
"""
ARTIST = """
seal 350 2086 130 0 on
"""
LAYERS = [
    (sky, ''),
    (lit(land), ''),
    (lit(wheel), ''),
    (lit_cabins, GUESTS),
    (lit(cabin_fronts), ''),
    (wheel_lights, ''),
    (lit(attractions), ARTIST),
    (lit(near), ''),
    (way, ''),
    (garlands, ''),
]


def bake(folder):
    image = picture(LAYERS, light, SIZE)
    atlas = Atlas('evening_fair', round(CANVAS * SCALE))
    atlas.add('evening_fair', image.resize([round(side * SCALE) for side in SIZE]))
    atlas.save(folder)
