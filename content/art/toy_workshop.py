"""Where the toys of the winter fair are made, late in the evening: a bench with tools, a stove, snow outside. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.stage import bake_scene

from furniture import *
from living_room import fire
from snow import *

FLOOR = 1210
PLUM, PINE, TEAL, GOLD = '#8a5a6a', '#b9824f', '#3f7a80', '#f0bc54'
SHELF = dict(x=60, y=250, w=620, rows=4, gap=232)
WINDOW = (800, 270, 520, 560)
BENCH = dict(x=1700, w=1060, top=930)
STOVE = (1500, 1250)
RUG = (1330, 1570, 700, 250)
NIGHTFALL = ('#34478a', '#5f76b4', '#9db0de', '#d8e2f8')


def wall(p):
    boards(p, box(0, 0, W, FLOOR), 0, W, PLUM, 92, y=(0, FLOOR), gap='#3a2030', vary=0.12)
    p.path(box(0, 0, W, FLOOR), p.lin((0, '#1c1030/.55'), (0.3, '#1c1030/.05'), (0.8, '#1c1030/0'), (1, '#1c1030/.35')))
    for x in (720, 1640):  # posts and beams
        p.shadow(box(x, 0, 60, FLOOR), 10, 0.5, 10, 0)
        wood(p, box(x, 0, 60, FLOOR), '#7a4c34', 'V')
    p.shadow(box(0, 90, W, 70), 24, 0.6, 0, 24)
    wood(p, box(-10, 84, W + 20, 76), '#7a4c34')
    wood(p, box(0, FLOOR - 44, W, 46), '#7a4c34')


def snowy_window(p):
    x, y, w, h = WINDOW
    p.shadow(box(x - 36, y - 36, w + 72, h + 72), 24, 0.5, 0, 0)
    wood(p, box(x - 34, y - 34, w + 68, h + 68, 5), lt(PINE, 0.12), 'V')
    with p.group(clip=box(x, y, w, h)):
        p.path(box(x, y, w, h), p.lin((0, '#1f2f6c'), (0.5, '#5468b0'), (0.8, '#a08cc0')))
        for _ in range(50):
            p.path(oval(x + p.r.random() * w, y + p.r.random() * h * 0.6, 2, 2), '#fff8e0', f'opacity="{p.r.uniform(.4, 1):.2f}"')
        hill(p, [(x, y + 350), (x + 160, y + 300), (x + 330, y + 350), (x + w, y + 290)], '#6a7cc0', y + h, '#b4b4dc')
        for u, v, s in ((x + 60, y + 470, 0.5), (x + 150, y + 440, 0.34), (x + 470, y + 470, 0.56)):
            snowy_fir(p, u, v, s, '#2c4a7a', NIGHTFALL)
        for u, v, s in ((x + 290, y + 430, 1.0),):  # a neighbour is still awake
            p.path(oval(u, v - 30, 150 * s, 110 * s), p.rad((0, '#ffcf80/.6'), (1, '#ffb860/0')))
            p.path(poly(((u - 60, v), (u - 60, v - 56), (u, v - 116), (u + 60, v - 56), (u + 60, v))), '#5a4468')
            for a in (-38, 10):
                p.path(box(u + a, v - 46, 28, 32), p.lin((0, '#fff0b4'), (1, '#ffb458')))
            snow(p, [(u - 74, v - 50), (u - 36, v - 88), (u, v - 122), (u + 36, v - 88), (u + 74, v - 50)], 22, 0.4, NIGHTFALL)
        for k in range(9):
            drift(p, x + k * 66, y + h + 10 - p.r.uniform(0, 50), 190, 60, NIGHTFALL)
        for _ in range(70):  # it snows
            s = p.r.uniform(2, 5)
            p.path(oval(x + p.r.random() * w, y + p.r.random() * h, s, s), '#ffffff', f'opacity="{p.r.uniform(.5, .95):.2f}"')
        p.path(poly(((x + 60, y), (x + 170, y), (x - 40, y + h), (x - 150, y + h))), '#ffffff', 'opacity=".08"')
    for k in (1, 2):
        p.path(box(x + w * k / 3 - 7, y, 14, h), p.lin((0, lt(PINE, 0.3)), (1, dk(PINE, 0.3)), to=(1, 0)))
    p.path(box(x, y + h * 0.46, w, 14), p.lin((0, lt(PINE, 0.3)), (1, dk(PINE, 0.3))))
    for u in range(3):  # frost in the corners
        p.path(f'M{x+u*w/3+7:.0f} {y+h}v-70q26 46 84 70Z', '#f4f8ff', 'opacity=".7"')
    p.shadow(box(x - 60, y + h + 30, w + 120, 30), 10, 0.5, 0, 16)
    wood(p, poly(((x - 40, y + h + 4), (x + w + 40, y + h + 4), (x + w + 60, y + h + 36), (x - 60, y + h + 36))), lt(PINE, 0.35))
    wood(p, box(x - 60, y + h + 34, w + 120, 22, 4), PINE)


def shelf(p):
    x, y, w, rows, gap = SHELF.values()
    h = rows * gap + 40
    p.shadow(box(x, y, w, h), 24, 0.6, 22, 12)
    p.path(box(x, y, w, h), p.lin((0, '#3a2018'), (1, '#5a3424')))
    p.texture(box(x, y, w, h), 'grainV', 0.4)
    p.path(box(x, y, w, h), p.rad((0, '#ffb868/.42'), (1, '#ffb060/0'), at=(0.8, 0.3, 0.8)))
    for k in range(rows + 1):
        s = y + k * gap
        if k:
            p.path(poly(((x + 34, s - 12), (x + w - 34, s - 12), (x + w - 18, s), (x + 18, s))), dk(PINE, 0.12))
        p.path(box(x + 20, s + 20, w - 40, 40), p.lin((0, '#140810/.6'), (1, '#140810/0')))
        wood(p, box(x, s, w, 24, 3), PINE)
    for u in (x - 6, x + w - 20):
        wood(p, box(u, y - 8, 26, h + 8, 3), lt(PINE, 0.08), 'V')


def pegboard(p):
    x, y, w, h = 1770, 420, 900, 400
    p.shadow(box(x, y, w, h), 10, 0.5, 8, 12)
    wood(p, box(x, y, w, h, 6), lt(PINE, 0.25))
    for row in range(6):
        for k in range(15):
            p.path(oval(x + 40 + k * 58.5, y + 40 + row * 64, 4, 4), '#6d4226', 'opacity=".7"')


def bench(p):
    x, w, top = BENCH.values()
    p.shadow(box(x, top, w, FLOOR + 90 - top), 24, 0.6, -14, 14)
    p.shadow(box(x + 10, FLOOR + 66, w, 26), 10, 0.8, -6, 8)
    boards(p, box(x + 20, top + 30, w, FLOOR + 60 - top), x + 20, x + w, '#5d7f80', 300, y=(top + 30, FLOOR + 90), vary=0.05)
    for k in range(3):
        for row in range(2):
            u, v = x + 50 + k * 340, top + 60 + row * 130
            recess(p, u, v, 310, 112, '#5d8a8c')
            stud(p, u + 155, v + 56, 14)
    wood(p, poly(((x + 20, top - 30), (W + 10, top - 30), (W + 10, top + 10), (x - 14, top + 10))), lt(PINE, 0.3))
    wood(p, box(x - 14, top + 8, w + 40, 34, 4), PINE)
    for _ in range(150):  # shavings
        u, v = x + 30 + p.r.random() * (w - 60), top - 22 + p.r.random() * 26
        p.line(f'M{u:.0f} {v:.0f}q8 -9 14 0', p.r.choice(('#f4d8a4', '#dcb478', '#fff0cc')), 3)


def stove(p):
    """iron, with a fire behind its door"""
    x, y = STOVE
    p.path(oval(x, y - 160, 360, 330), p.rad((0, '#ff9a48/.5'), (1, '#ff8a40/0')))
    metal(p, box(x - 26, 100, 52, 740), '#4c4a58')
    for v in (300, 560):
        metal(p, box(x - 33, v, 66, 20, 5), '#5f5c6c')
    p.shadow(oval(x, y, 190, 30), 10, 0.7, 10, 4)
    for u in (-104, 86):
        metal(p, box(x + u, y - 40, 18, 44, 5), '#3c3a48')
    body = box(x - 140, y - 380, 280, 350, 34)
    p.path(body, p.lin((0, '#34323f'), (0.25, '#6d6a7c'), (0.6, '#4a4858'), (1, '#24222e'), to=(1, 0)))
    bevel(p, body, '#4a4858')
    door = box(x - 88, y - 300, 176, 200, 80)
    p.path(door, p.rad((0, '#ffd27a'), (0.5, '#ff8a3c'), (1, '#7a2c1c'), at=(0.5, 0.7, 0.6)))
    with p.group(clip=door), p.group(tf=f'translate({x},{y - 112}) scale(.6)'):
        fire(p, 0, 0)
    p.line(door, '#2c2a38', 16)
    p.line(door, '#8a8698', 4)
    for k in (-1, 0, 1):
        p.line(f'M{x+k*44} {y-296}V{y-104}', '#2c2a38', 8)
    metal(p, box(x - 160, y - 398, 320, 28, 8), '#5f5c6c', (0, 1))


def rug(p):
    """with a railway round it"""
    x, y, a, b = RUG
    p.shadow(oval(x, y, a, b), 10, 0.5, 4, 10)
    for k, c in ((1, '#a8423c'), (0.94, '#f0dcb4'), (0.88, TEAL), (0.6, '#f0dcb4'), (0.56, '#a8423c'), (0.3, GOLD), (0.26, TEAL)):
        p.path(oval(x, y, a * k, b * k), p.lin((0, dk(c, 0.12)), (1, lt(c, 0.12))))
    p.texture(oval(x, y, a, b), 'cloth', 0.5)
    q = 0.76
    for k in range(66):
        t = 2 * math.pi * k / 66
        u, v = math.cos(t), math.sin(t)
        p.line(f'M{x+a*(q-.055)*u:.0f} {y+b*(q-.055)*v:.0f}L{x+a*(q+.055)*u:.0f} {y+b*(q+.055)*v:.0f}', '#6d4028', 12)
    for k in (q - 0.035, q + 0.035):
        p.line(oval(x, y + 3, a * k, b * k), '#2c2028', 8, 0.6)
        p.line(oval(x, y, a * k, b * k), '#c8ccd8', 6)


def lamp(p, x, y):
    """hangs over the bench"""
    with p.group(blur=24):
        p.path(poly(((x - 60, y), (x + 60, y), (x + 420, 940), (x - 420, 940))), p.lin((0, '#ffe6a4/.6'), (1, '#ffe09a/.1')))
    p.path(oval(x, y + 30, 260, 200), p.rad((0, '#fff0b8/.9'), (0.4, '#ffd88a/.35'), (1, '#ffd88a/0')))
    p.line(f'M{x} 150V{y-70}', '#2c2028', 6)
    p.path(oval(x, y + 4, 44, 26), '#fffbe4')
    shade = f'M{x-26} {y-72}H{x+26}Q{x+110} {y-50} {x+130} {y+6}H{x-130}Q{x-110} {y-50} {x-26} {y-72}Z'
    p.path(shade, p.lin((0, lt(TEAL, 0.4)), (0.6, TEAL), (1, dk(TEAL, 0.4)), to=(1, 0.3)))
    bevel(p, shade, TEAL)


def back():
    p = Pic(seed=231)
    wall(p)
    planks(p, FLOOR, (1366, 560))
    snowy_window(p)
    shelf(p)
    pegboard(p)
    bench(p)
    stove(p)
    rug(p)
    lamp(p, 2220, 330)
    garland(p, 0, W, 150)
    fairy_lights(p, [(30, 150), (750, 150), (1480, 150), (2090, 150), (2710, 150)])
    return p


TABLE = (110, 1560, 620)


def table(p, part):
    """for wrapping: its cloth hangs down"""
    x, y, w = TABLE
    if part == 'back':
        p.shadow(oval(x + w / 2, y + 300, w * 0.56, 34), 10, 0.7, 8, 0)
        for u in (x + 20, x + w - 56):
            wood(p, box(u, y + 20, 36, 280, 4), dk(PINE, 0.25), 'V')
        wood(p, poly(((x + 40, y - 60), (x + w - 40, y - 60), (x + w + 10, y + 10), (x - 10, y + 10))), lt(PINE, 0.2))
        p.path(poly(((x + 130, y - 60), (x + w - 130, y - 60), (x + w - 110, y + 10), (x + 110, y + 10))), '#f4e6cc')
        for k, c in enumerate(('#d4523f', TEAL, GOLD)):  # ribbons on their reel
            u = x + w - 150 + k * 40
            p.path(oval(u, y - 76, 24, 46), p.lin((0, lt(c, 0.4)), (0.5, c), (1, dk(c, 0.4))))
            p.path(oval(u + 5, y - 76, 9, 18), '#f4e6cc')
        return
    d = f'M{x+100} {y+6}H{x+w-100}L{x+w-80} {y+170}Q{x+w-150} {y+200} {x+w-220} {y+176}T{x+w-380} {y+184}T{x+80} {y+170}Z'
    p.shadow(d, 10, 0.5, 4, 12)
    cloth(p, d, '#e8d4ac', 24)
    with p.group(clip=d):
        for k in range(9):
            p.path(box(x + 96 + k * 52, y, 20, 220), '#b8483e', 'opacity=".6"')
    wood(p, box(x - 14, y + 8, w + 28, 20, 4), PINE)


def low():
    p = Pic(seed=232)
    table(p, 'back')
    return p


SACK = (2270, 1890, 440, 330)


def sack(p, part):
    """full of toys that are ready; x: centre, y: foot"""
    x, y, w, h = SACK
    c = '#b8483e'
    if part == 'back':
        p.shadow(oval(x + 20, y, w * 0.6, 36), 10, 0.7, 0, 0)
        p.path(oval(x, y - h, w * 0.42, 52), p.lin((0, dk(c, 0.7)), (1, dk(c, 0.5))))
        p.line(oval(x, y - h, w * 0.42, 52), dk(c, 0.25), 26)
        return
    d = f'M{x-w*.43} {y-h}Q{x} {y-h+116} {x+w*.43} {y-h}C{x+w*.5} {y-h*.7} {x+w*.62} {y-h*.3} {x+w*.5} {y-20}Q{x} {y+44} {x-w*.5} {y-20}C{x-w*.62} {y-h*.3} {x-w*.5} {y-h*.7} {x-w*.43} {y-h}Z'
    p.shadow(d, 10, 0.5, 8, 6)
    cloth(p, d, c, 60)
    with p.group(clip=d):
        for k in range(-3, 4):
            p.line(f'M{x+k*44} {y-h+60}Q{x+k*80} {y-h*.5} {x+k*62} {y+10}', dk(c, 0.5), 16, 0.32, 'filter="url(#b4)"')
            p.line(f'M{x+k*44-18} {y-h+60}Q{x+k*80-24} {y-h*.5} {x+k*62-18} {y+10}', lt(c, 0.5), 8, 0.3, 'filter="url(#b4)"')
    for width, tone in ((34, '#e8d4ac'), (10, '#fff4dc')):
        p.line(f'M{x-w*.43} {y-h}Q{x} {y-h+116} {x+w*.43} {y-h}', tone, width, 1 if width > 20 else 0.6)


def near():
    p = Pic(seed=233)
    table(p, 'front')
    sack(p, 'back')
    crate(p, 1560, 1850, 380, 130, '#a8744a')
    return p


def front():
    p = Pic(seed=234)
    sack(p, 'front')
    crate(p, 1560, 1850, 380, 130, '#a8744a', 'front')
    return p


def light():
    p = Pic(seed=1)
    p.path(oval(2220, 700, 900, 700), p.rad((0, '#ffd890/.36'), (0.5, '#ffc070/.12'), (1, '#ffc070/0')))
    p.path(oval(1500, 1160, 800, 620), p.rad((0, '#ff9a50/.34'), (0.5, '#ff8a40/.1'), (1, '#ff8a40/0')))
    p.path(oval(1060, 560, 420, 420), p.rad((0, '#a9c4ff/.18'), (1, '#a9c4ff/0')))
    return p


FAR_ITEMS = """
rocket 146 482 170 0 on
sailboat 290 482 150 0 on
racing-car 376 482 84 0 on
duck 600 482 110 0 on
japanese-dolls 516 482 96 0 on
sauropod 166 714 180 0 on
taxi 284 714 92 0 on
peacock 424 714 150 0 on
pinata 570 714 160 0 on
yo-yo 246 946 100 0 on
teddy-bear 150 946 150 0 on
helicopter 510 946 110 0 on
robot 388 946 140 0 on
nesting-dolls 620 946 120 0 on
t-rex 150 1178 170 0 on
basketball 420 1178 120 0 on
tractor 310 1178 124 0 on
dragon 586 1178 160 0 on
red-paper-lantern 750 400 130 0 nail
wind-chime 1670 460 160 0 nail
mouse 930 856 90 0 on
potted-plant 846 858 150 0 on
cactus 1080 856 120 0 on
teacup-without-handle 1200 856 96 0 on
teapot 1452 856 96 0 on
hammer 1860 600 130 -20 wall
carpentry-saw 2010 580 130 0 wall
wrench 2160 620 120 20 wall
screwdriver 2300 610 120 0 wall
performing-arts 2450 620 110 0 wall
clamp 2600 610 120 0 wall
straight-ruler 1960 770 110 70 wall
magic-wand 2360 790 120 0 wall
kite 2560 800 130 0 wall
alarm-clock 1890 922 120 0 on
artist-palette 1806 922 90 0 on
telephone 2030 922 84 0 on
carousel-horse 2170 924 180 0 on
light-bulb 2290 922 100 0 on
thread 2382 922 100 0 on
microscope 2590 922 170 0 on
abacus 2510 922 110 0 on
cat 1310 1290 150 0 on
ladder 2650 1340 330 8 on
necktie 2232 1180 130 0 nail
locomotive 1240 1404 130 0 on
railway-car 1400 1400 70 0 on
"""
LOW_ITEMS = """
monkey 1120 1600 170 0 on
chess-pawn 1318 1600 140 0 on
drum 1260 1640 100 0 on
puzzle-piece 1530 1560 76 20 flat
skateboard 1900 1380 84 0 on
scissors 276 1556 104 104 flat
globe-showing-europe-africa 200 1560 130 0 on
glasses 450 1552 66 0 flat
guitar 260 1850 230 16 on
basket 470 1850 130 0 on
poodle 660 1870 170 0 on
"""
NEAR_ITEMS = """
giraffe 2160 1690 270 -6 on
koala 2280 1640 140 0 on
violin 2400 1640 220 14 on
soccer-ball 1640 1900 130 0 on
boxing-glove 1750 1900 124 0 on
trumpet 1860 1900 150 -50 on
maracas 560 1980 110 0 slant
roller-skate 1080 1940 120 0 on
crayon 1260 1880 90 0 flat
saxophone 1420 1980 130 30 flat
hedgehog 800 2000 110 0 on
magnet 300 2010 90 0 flat
turtle 2590 1900 120 0 on
balloon 2630 1700 190 0 air
mantelpiece-clock 2500 2010 120 0 on
game-die 2380 2016 84 0 on
top-hat 160 2000 120 0 on
"""
LAYERS = [(back, FAR_ITEMS), (low, LOW_ITEMS), (near, NEAR_ITEMS), (front, '')]


def bake(folder):
    bake_scene(folder, 'toy_workshop', LAYERS, light)
