"""The fair when the last guests have gone: the watchman sleeps, and somebody has his keys. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.stage import bake_scene

import fair
from fair_folk import CHAIR, arm, folk
from fairground import BOOTH, PEOPLE, awning, booth, cart, floss, keys, seat
from lantern_kit import halo, lamplight, together

DUSK = (0.34, 0.38, 0.72)


LAMPS = (
    (1460, 1010, 560, 460, '#ffb460'), (1460, 560, 620, 420, '#c87a50'), (2400, 960, 470, 380, '#ffd08a'), (452, 560, 520, 520, '#a08ad0'),
    (300, 1560, 420, 300, '#d8905c'), (2380, 1560, 420, 300, '#d8905c'), (1400, 1560, 760, 330, '#b87850'), (860, 1240, 330, 260, '#c88850'), (1180, 1820, 620, 420, '#e09a58'),
)  # fmt: skip
by_lamplight = lamplight(LAMPS, DUSK)


def bulb(p, x, y, r=7, c='#ffd070'):
    p.path(oval(x, y, r * 5, r * 5), p.rad((0, f'{c}/.8'), (0.3, f'{c}/.3'), (1, f'{c}/0')))
    p.path(oval(x, y, r, r), '#fffbe8')


def stars():
    p = Pic(seed=261)
    r = p.r
    for _ in range(240):
        x, y, s = r.uniform(0, W), 780 * r.random() ** 1.4, r.uniform(1, 3.2)
        if math.dist((x, y), fair.HUB) > 450 and abs(x - 1460) > 40 + y * 0.8:
            p.path(oval(x, y, s, s), '#fff8e0', f'opacity="{r.uniform(.3, 1):.2f}"')
    x, y = 2240, 210
    p.path(oval(x, y, 300, 300), p.rad((0, '#dfeaff/.5'), (0.4, '#bcd0f4/.2'), (1, '#bcd0f4/0')))
    p.path(f'M{x+30} {y-78}A84 84 0 1 0 {x+62} {y+62}A70 70 0 0 1 {x+30} {y-78}Z', p.lin((0, '#fffef0'), (1, '#f0e2b0')))
    return p


def ticket_booth():
    x, foot, w, h = BOOTH.values()
    p = Pic((x - 260, foot - h - 190, x + 320, foot + 60), 263)
    booth(p, 'back')
    booth(p, 'front')
    shutter = box(x - w / 2 + 34, foot - h + 70, w - 68, 170, 8)
    wood(p, shutter, '#d8a868')
    for k in range(1, 6):
        p.path(box(x - w / 2 + 36, foot - h + 70 + k * 28, w - 72, 4), '#6a4428', 'opacity=".7"')
    return p


def candy_cart():
    """some of the floss is still there"""
    p = Pic((1380, 1060, 2060, 1960), 264)
    cart(p, 'back')
    awning(p)
    return p


def cart_front():
    p = Pic((1380, 1060, 2060, 1960), 265)
    cart(p, 'front')
    floss(p, [(1560, 1650, 50), (1620, 1600, 66), (1690, 1640, 50)], 0.8)
    return p


def bench():
    p = Pic((820, 1480, 1560, 2040), 266)
    seat(p, 1180, 1980, 560)
    return p


def watchman():
    """he has closed everything, and then his eyes"""
    p = Pic((860, 1200, 1480, 2048), 267)
    seat(p, 1180, 1980, 560, 'front')
    folk(p, 1170, 1980, 0.37, PEOPLE['watchman'], arm((350, -960), (200, -800)), arm((-350, -980), (-260, -790)), CHAIR, 'asleep', nod=14)
    keys(p, 1298, 1680, 0.62)  # the raccoon has them
    return p


def lantern():
    """his, beside the bench"""
    x, y = 880, 2000
    p = Pic((560, 1640, 1200, 2048), 268)
    halo(p, x, y - 80, 300, '#ffb050', 0.8)
    p.path(oval(x, y, 66, 14), '#160c20', 'opacity=".6" filter="url(#b4)"')
    p.line(f'M{x-40} {y-130}Q{x} {y-240} {x+40} {y-130}', '#3a3a4a', 8)
    p.path(box(x - 42, y - 140, 84, 122, 12), p.rad((0, '#fffbe0'), (0.5, '#ffd070'), (1, '#e08a3c')))
    for u in (-42, -4, 34):
        p.path(box(x + u, y - 140, 8, 122), '#3a3a4a')
    for v in (y - 156, y - 20):
        metal(p, box(x - 52, v, 104, 22, 6), '#4a4a5c', (0, 1))
    return p


def lights():
    """on the wheel, along the tent and over the stall"""
    p = Pic(seed=262)
    x, y = fair.HUB
    for k in range(40):
        a = 2 * math.pi * k / 40
        u, v = x + fair.RIM * math.cos(a), y + fair.RIM * math.sin(a)
        if not any(abs(u - cx) < 66 and 10 < v - cy < 170 for cx, cy, _ in fair.cabins()):  # the guests sit in front
            bulb(p, u, v, 6, ('#ffd070', '#ff9a7a', '#8ad8e8', '#e0a0f0')[k % 4])
    for k in range(20):
        a = 2 * math.pi * k / 20
        for q in (0.45, 0.72):
            bulb(p, x + fair.RIM * q * math.cos(a), y + fair.RIM * q * math.sin(a), 4)
    t = fair.TOP
    for k in range(17):
        u = t['x'] + (t['half'] + 56) * math.sin((k / 16 - 0.5) * math.pi)
        bulb(p, u, t['eaves'] + 50, 8)
    for side in (-1, 1):
        for k in range(1, 12):
            q = k / 12
            bulb(p, t['x'] + side * (t['half'] + 56) * q**1.35, t['peak'] + (t['eaves'] - t['peak']) * q, 5)
    s = fair.STALL
    for k in range(14):
        bulb(p, s['x'] - 40 + k * (s['w'] + 80) / 13, s['roof'] + 92, 7, ('#ffd070', '#ff9a7a', '#8ad8e8')[k % 3])
    return p


FAR_ITEMS = """
lion 806 563 98 0 on
bear 806 793 98 0 on
koala 671 979 96 0 on
hamster 452 1050 98 0 on
moose 233 979 96 0 on
ghost 98 793 98 0 on
robot 98 563 98 0 on
wolf 233 377 98 0 on
jack-o-lantern 452 306 98 0 on
horse 671 377 98 0 on
flying-saucer 1030 300 130 -8 air
elephant 1400 1180 180 0 on
zebra 1570 1172 140 0 on
sauropod 2150 922 124 0 on
rocket 2340 922 124 0 on
pinata 2624 906 112 0 nail
slot-machine 2166 1114 130 0 on
trophy 2300 1100 124 0 on
balloon 2030 480 150 0 air
giraffe 1996 1280 250 0 on
"""
MID_ITEMS = """
lollipop 2236 1050 100 0 on
popcorn 2540 1094 120 0 on
hot-dog 2620 1094 84 0 on
donkey 660 1500 190 0 on
"""
NEAR_ITEMS = """
seal 300 1466 180 0 on
poodle 590 1650 160 0 on
kangaroo 2410 1550 230 0 on
accordion 690 1876 190 -10 on
trumpet 850 1860 190 -50 on
bowling 2226 1880 130 0 on
boxing-glove 2100 1886 120 0 on
bullseye 2590 1790 180 0 on
magic-wand 2310 1870 130 14 on
"""
BENCH_ITEMS = """
raccoon 1390 1690 170 0 on
"""
FRONT_ITEMS = """
skunk 1480 2000 130 0 on
beaver 1900 1980 130 0 on
"""
LAYERS = [
    (together(by_lamplight(fair.back), stars), FAR_ITEMS, fair.FOR_COINS),
    *((by_lamplight(fair.flags(part)), '') for part in range(4)),
    (together(by_lamplight(fair.mid), lights), MID_ITEMS),
    (by_lamplight(ticket_booth), ''),
    (by_lamplight(fair.near), NEAR_ITEMS, fair.BEFORE_THE_DRUMS),
    (together(by_lamplight(candy_cart), by_lamplight(cart_front)), ''),
    (by_lamplight(bench), BENCH_ITEMS),
    (by_lamplight(watchman), ''),
    (by_lamplight(fair.front), FRONT_ITEMS, fair.IN_FRONT),
    (by_lamplight(fair.flowers), ''),
    (lantern, ''),
]


def light():
    p = Pic(seed=1)
    p.path(oval(1460, 900, 900, 700), p.rad((0, '#ffb060/.30'), (1, '#ffa050/0')))
    p.path(oval(2400, 960, 620, 520), p.rad((0, '#ffc070/.30'), (1, '#ffa050/0')))
    p.path(oval(452, 560, 620, 620), p.rad((0, '#e0a0e0/.22'), (1, '#e0a0e0/0')))
    return p


def bake(folder):
    bake_scene(folder, 'fair_at_night', LAYERS, light, night=True)
