"""The loading picture, the plate for the game's name, and the application's icon.

The sky leaves room for the plate, the grass at the lower end for a progress bar.
"""
import math

from PIL import Image

from baking.paint import *
from baking.stage import blur, living_picture
from baking.textures import Atlas
from things import item

from countryside import AREA, HEIGHT, SIZE, WIDTH, sails, sky_and_hills
from living_room import trunk_front, trunk_lid
from ui import GOLD, NIGHT, WOOD, paper, wooden

TRUNK = 'translate(-3276,-1340) scale(1.95)'  # the living room's trunk, large and in the middle; its rim lies at y = 1760


def hilltop():
    p = Pic(AREA, 14)
    r = p.r
    edge = [(-20, 1560), (420, 1490), (1000, 1460), (1600, 1490), (2070, 1570)]
    ground = smooth(edge) + f'L{WIDTH+20} {HEIGHT}L-20 {HEIGHT}Z'
    meadow(p, ground, '#b9cc70', '#4f8a3c')
    top = lambda x: 1460 + 105 * ((x - 1000) / 1020) ** 2
    turf(p, lambda x, y: y > top(x) + 6, 1466, 2745, 9000, (10, 44))
    for _ in range(420):
        x, y = r.uniform(0, WIDTH), r.uniform(1520, 2700)
        if y > top(x) + 40:
            flower(p, x, y, 4 + 13 * (y - 1450) / 1280, r.choice(('#fff6e4', '#fff6e4', '#f5d35c', '#f0a3b4', '#a9b8ee')), petals=5)
    with p.group(blur=60, op=0.55):
        p.path(oval(1060, 2400, 700, 90), '#1d2f1a')
    return p


def open_trunk():
    p = Pic(AREA, 3)
    with p.group(blur=10):  # a glow comes out of it
        for angle in range(-75, 76, 15):
            a, b = (math.radians(angle + d) for d in (-3.6, 3.6))
            tips = [(1024 + 1150 * math.sin(t), 1700 - 1150 * math.cos(t)) for t in (a, b)]
            p.path(poly(((1000, 1740), *tips, (1048, 1740))), p.rad((0, '#fff3c0/.75'), (1, '#fff3c0/0'), at=(0.5, 1, 1)))
    p.path(oval(1024, 1560, 820, 700), p.rad((0, '#fff3c0'), (0.45, '#ffe79a/.55'), (1, '#ffe08a/0')))
    with p.group(tf=TRUNK):
        trunk_lid(p)
    return p


def front_of_trunk():
    p = Pic(AREA, 4)
    with p.group(tf=TRUNK):
        trunk_front(p)
    for x in range(500, 1580, 9):
        blades(p, x + p.r.uniform(-8, 8), 2372 + p.r.uniform(-6, 12), p.r.uniform(34, 64), 4)
    return p


def corners():
    p = Pic(AREA, 8)
    for x in list(range(-10, 620, 13)) + list(range(1440, 2060, 13)):
        blades(p, x, 2745 + p.r.uniform(-6, 6), p.r.uniform(90, 190), 4, 0.35)
    for side, c in ((0, ('#f2b5c4', '#fbe3dc', '#e58aa2')), (1, ('#c3b0ec', '#efe6fb', '#9f8ad6'))):
        at = lambda x: WIDTH - x if side else x
        foliage(p, [(at(-10), 2700, 140), (at(170), 2740, 120), (at(50), 2590, 120)], 46, gloom=0.1)
        blooms(p, at(80), 2640, 190, 36, 34, c)
    for x, y, c in (
        (420, 2700, ('#e2593f', '#fdf6e6')),
        (1640, 2710, ('#6f8fd6', '#fdf6e6')),
        (250, 2100, ('#fdf6e6', '#f5d35c')),
        (1820, 2060, ('#ee7a52', '#fdf6e6')),
    ):
        wildflowers(p, x, y, 190, 170, 14, c, 19)
    return p


def light():
    p = Pic(AREA, 1)
    p.path(box(0, 0, *SIZE), p.rad((0, '#ffe9a8/.30'), (0.5, '#ffdf9a/.08'), (1, '#ffd890/0'), at=(0.16, 0.32, 0.75)))
    return p


IN_TRUNK = """
guitar 740 1760 620 -26 wall
closed-umbrella 1356 1850 540 50 wall
globe-showing-europe-africa 1330 1700 320 0 wall
rocket 950 1700 560 6 wall
telescope 1166 1606 310 0 wall
teddy-bear 1130 1850 430 0 wall
trumpet 830 1800 320 -20 wall
mantelpiece-clock 1326 1860 290 6 wall
crown 690 1840 220 -14 wall
red-apple 960 1850 180 0 wall
"""
AROUND = """
cat 560 2400 320 0 grass
dog 1480 2400 290 0 grass
wrapped-gift 1720 2360 260 0 grass
soccer-ball 330 2380 190 0 grass
"""
MOVING = """
balloon 1500 1200 300 10 air
kite 1150 1040 250 8 air
butterfly 440 1640 130 -14 air
honeybee 1640 1600 100 0 air
"""
MILL = 566, 1300, 1.35


def plate():
    """a carved wooden sign with a lens and leaves; the game writes its name on it"""
    p = Pic((0, 60, 1180, 560), 5)
    d = smooth(
        [
            (90, 130),
            (330, 96),
            (590, 86),
            (850, 96),
            (1090, 130),
            (1120, 290),
            (1086, 444),
            (850, 476),
            (590, 486),
            (330, 476),
            (94, 444),
            (60, 290),
        ],
        True,
    )
    wooden(p, d, WOOD, 0.6)
    i = smooth(
        [
            (126, 164),
            (340, 134),
            (590, 126),
            (840, 134),
            (1054, 164),
            (1080, 290),
            (1050, 412),
            (840, 438),
            (590, 446),
            (340, 438),
            (130, 412),
            (100, 290),
        ],
        True,
    )
    p.path(i, dk(WOOD, 0.55), f'stroke="{dk(WOOD, .6)}" stroke-width="10"')
    paper(p, i, '#fff6df', '#f4dca6')
    with p.group(clip=i):
        p.line(i, GOLD, 16, 0.55)
    for x, y in ((104, 300), (1076, 300)):
        p.path(oval(x - 16, y, 12, 12), p.rad((0, '#ffe9a8'), (1, '#8a5f20'), at=(0.35, 0.3, 0.8)))
    for points in (
        [(60, 420), (130, 470), (250, 492), (360, 482)],
        [(1120, 420), (1050, 470), (930, 492), (820, 482)],
        [(84, 160), (160, 118), (270, 102)],
    ):
        vine(p, points, 58, every=22)
    flower(p, 150, 470, 30, '#f2b5c4', petals=6)
    flower(p, 1030, 470, 30, '#fbe3dc', petals=6)
    flower(p, 210, 494, 22, '#fff6e4', petals=6)
    return p


def icon(side=1024):
    """a lens over the meadow, and what it finds"""
    p = Pic((0, 0, side, side), 6)
    p.path(box(0, 0, side, side), p.lin((0, '#6fb7dc'), (0.5, '#cfe9dc'), (0.56, '#fdeec0')))
    p.path(oval(250, 330, 420, 380), p.rad((0, '#fff6c8'), (1, '#fff6c8/0')))
    cloud(p, 760, 250, 0.8)
    foliage(p, [(x, 560 + p.r.uniform(-8, 8), p.r.uniform(40, 80), 0.8) for x in range(-20, 1060, 60)], 18, FAR)
    ground = f'M0 580Q500 530 {side} 590V{side}H0Z'
    meadow(p, ground, '#b9cf6c', '#4f8a3c')
    for y in range(590, 1060, 12):
        for _ in range(14):
            blades(p, p.r.uniform(0, side), y, 20 + (y - 580) * 0.14, 4)
    for _ in range(70):
        flower(
            p,
            p.r.uniform(0, side),
            p.r.uniform(640, 1000),
            p.r.uniform(10, 22),
            p.r.choice(('#fff6e4', '#f5d35c', '#f0a3b4')),
            petals=5,
        )
    image = p.image()
    lens = Pic((0, 0, side, side))
    x, y, r = 440, 440, 300
    handle = poly(((648, 700), (700, 648), (930, 878), (878, 930)))
    lens.shadow(oval(x, y, r, r) + handle, 24, 0.5, 16, 34, NIGHT)
    lens.line('M672 672L896 896', dk(WOOD, 0.5), 118)
    lens.line('M672 672L896 896', WOOD, 96)
    lens.line('M660 684L880 904', lt(WOOD, 0.5), 18, 0.7, 'transform="translate(14,-34)"')
    lens.line('M668 668L716 716', '#b8701c', 124, 1, 'style="stroke-linecap:butt"')
    lens.line('M664 676L708 720', '#ffe9a0', 34, 0.8, 'style="stroke-linecap:butt" transform="translate(16,-34)"')
    lens.path(oval(x, y, r + 34, r + 34), lens.lin((0, '#fff0ac'), (0.5, GOLD), (1, '#b8701c'), to=(0.7, 1)))
    lens.path(oval(x, y, r, r), lens.rad((0, '#f4fdff'), (0.7, '#c9ecf2'), (1, '#7fc0d0')))
    image.alpha_composite(lens.image())
    thing = item('teddy-bear', 1024)
    thing.thumbnail((430, 430), Image.LANCZOS)
    shadow = Image.new('RGBA', image.size, (42, 20, 16, 0))
    mask = Image.new('L', image.size)
    mask.paste(thing.getchannel('A'), (x - thing.width // 2 + 8, y - thing.height // 2 + 18))
    shadow.putalpha(blur(mask, 14).point(lambda a: a * 0.45))
    image.alpha_composite(shadow)
    image.alpha_composite(thing, (x - thing.width // 2, y - thing.height // 2))
    gloss = Pic((0, 0, side, side))
    gloss.path(f'M{x-236} {y-40}A240 240 0 0 1 {x+20} {y-240}A330 330 0 0 0 {x-236} {y-40}Z', '#ffffff', 'opacity=".75"')
    gloss.line(oval(x, y, r - 4, r - 4), '#2a5a6a', 14, 0.35, 'filter="url(#b4)"')
    image.alpha_composite(gloss.image())
    mask = Pic((0, 0, side, side))
    mask.path(box(0, 0, side, side, 220), '#ffffff')
    image.putalpha(mask.image().getchannel('A'))
    return image


LAYERS = [(lambda: sky_and_hills(MILL), ''), (hilltop, ''), (open_trunk, IN_TRUNK), (front_of_trunk, AROUND), (corners, '')]


def bake(folder):
    image, still, parts = living_picture(LAYERS, light, SIZE, {'sails': sails(*MILL)}, MOVING)
    image.convert('RGB').save(CACHE / 'cover.png')
    atlas = Atlas('loading')
    atlas.add('loading', still)
    for name, part in parts.items():
        atlas.add(name, part)
    atlas.save(folder)
    atlas = Atlas('logo')
    atlas.add('logo-plate', plate().image())
    atlas.save(folder)
    icon().resize((512, 512), Image.LANCZOS).save(folder / 'icon.png')
