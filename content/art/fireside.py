"""The living room late at night: the children sleep in a tent of quilts, or would, if the dog hadn't got under a sheet. Pictures from back to front."""
import figures.head as head
import living_room as room
from baking.paint import *
from baking.stage import bake_scene

from desert_life import bar, soft
from fair_folk import CHAIR, SIT, arm, folk, volume
from farm_folk import BOY, GIRL
from figures.brush import curve, ribbon
from furniture import fairy_lights
from lantern_kit import lamplight, together
from things.nature import daisy
from townsfolk import GIGGLE

LATE = (0.34, 0.36, 0.56)
CREAM, RED, GOLD, FUR = '#fff2dc', '#c8443a', '#f0b43a', '#c89058'
LAMPS = (
    (1750, 1120, 900, 700, '#e0803c'), (1750, 1140, 330, 300, '#ffb870'), (2098, 500, 520, 460, '#ffc880'), (1500, 1500, 1000, 420, '#b86a38'), (1020, 560, 330, 420, '#2c3a70'),
    (1130, 1900, 760, 260, '#c08048'), (420, 1500, 420, 460, '#9a6844'),
)  # fmt: skip
by_firelight = lamplight(LAMPS, LATE)
by_torchlight = lamplight((*LAMPS, (1130, 1620, 700, 620, '#e8a860')), LATE)  # within the tent, and before it


def chest():
    """a drawer and a trunk stand open"""
    p = Pic(seed=3)
    room.drawer(p)
    room.trunk_lid(p)
    room.armchair(p)
    return p


def night():
    """moon and stars behind the panes, and lamps that are still on"""
    p = Pic((760, 60, W, 860), 310)
    fairy_lights(p, [(1410, 92), (1750, 88), (2110, 92), (2440, 88), (2760, 92)])
    for x0, x1, y0, y1 in ((812, 1010, 196, 384), (1032, 1180, 196, 384), (812, 1010, 410, 560), (1032, 1180, 410, 560)):
        for _ in range(9):
            x, y, s = p.r.uniform(x0, x1), p.r.uniform(y0, y1), p.r.uniform(1.5, 3.5)
            p.path(oval(x, y, s, s), '#fff8e0', f'opacity="{p.r.uniform(.5, 1):.2f}"')
    x, y = 1110, 292
    p.path(oval(x, y, 190, 190), p.rad((0, '#dfe8ff/.6'), (0.4, '#b8ccff/.2'), (1, '#b8ccff/0')))
    p.path(oval(x, y, 46, 46), p.rad((0, '#fffef2'), (0.7, '#fbf2d0'), (1, '#e8d8b0'), at=(0.4, 0.36, 0.72)))
    for a, b, s in ((-14, -8, 10), (12, 10, 13), (-4, 22, 7)):
        p.path(oval(x + a, y + b, s, s * 0.9), '#d8c8a0', 'opacity=".6"')
    return p


# ================================================================ the tent: two poles, and every quilt of the house
TENT = dict(x=1130, top=1030, foot=1810, half=470)


def quilt(p, d, at, tones, n=(3, 12)):
    """patchwork; at: its point for two numbers from 0 to 1"""
    cells = [(i, j, tones[(i * 5 + j * 3 + i * j % 2) % len(tones)]) for i in range(n[0]) for j in range(n[1])]
    with volume(p, 110, 0.5, 0.35):
        p.path(d, tones[0])
        with p.group(clip=d):
            for i, j, c in cells:
                p.path(poly([at(a / n[0], b / n[1]) for a, b in ((i, j), (i + 1, j), (i + 1, j + 1), (i, j + 1))]), c)
            for i, j, c in cells:
                u, v = at((i + 0.5) / n[0], (j + 0.5) / n[1])
                p.line(poly([at(a / n[0], b / n[1]) for a, b in ((i, j), (i + 1, j), (i + 1, j + 1), (i, j + 1))]), CREAM, 3, 0.7, 'stroke-dasharray="9 8"')
                if (i + j) % 3 == 0:
                    daisy(p, u, v, 22, lt(c, 0.65), GOLD)
                elif (i + j) % 3 == 1:
                    for k in range(4):
                        p.path(oval(u + (k % 2 - 0.5) * 34, v + (k // 2 - 0.5) * 34, 6, 6), lt(c, 0.65))
    p.texture(d, 'cloth', 0.35)


def tent():
    """its inside"""
    x, top, foot, half = TENT.values()
    p = Pic((x - half - 140, top - 120, x + half + 180, foot + 90), 311)
    d = poly(((x, top + 40), (x + half - 20, foot), (x - half + 20, foot)))
    p.path(oval(x + 10, foot + 4, half + 60, 50), '#160c20', 'opacity=".6" filter="url(#b10)"')
    p.path(d, p.rad((0, '#ffe2a0'), (0.4, '#f0a860'), (1, '#8a4a48'), at=(0.5, 0.68, 0.6)))
    p.texture(d, 'cloth', 0.35)
    with p.group(clip=d):
        for k in range(-5, 6):
            p.line(f'M{x} {top}L{x+k*100} {foot-120}', '#7a3c40', 18, 0.28, 'filter="url(#b10)"')
    mattress = smooth([(x - half + 40, foot - 40), (x - half + 110, foot - 116), (x, foot - 132), (x + half - 110, foot - 116), (x + half - 40, foot - 40), (x + half - 60, foot + 24), (x, foot + 36), (x - half + 60, foot + 24)], True)
    with volume(p, 90):
        p.path(mattress, '#ecd6b8')
        with p.group(clip=mattress):
            for k in range(12):
                p.line(f'M{x-half+20+k*84} {foot-140}q-20 90 -34 190', '#c8605a', 10, 0.6)
    return p


def flaps():
    x, top, foot, half = TENT.values()
    p = Pic((x - half - 140, top - 130, x + half + 180, foot + 90), 312)
    for s, tones in ((-1, ('#c8504a', '#e8c070', '#5a8a9c', '#f0e0c4', '#8a5a8c')), (1, ('#4f7fa8', '#f0e0c4', '#d87a5a', '#6a9a7c', '#e8b860'))):
        inner = curve([(x + s * 6, top + 30), (x + s * 110, top + 270), (x + s * 226, top + 500), (x + s * 310, foot - 130), (x + s * 326, foot + 8)], 8)
        outer = curve([(x + s * 30, top - 26), (x + s * 200, top + 210), (x + s * 334, top + 460), (x + s * 440, foot - 160), (x + s * (half + 60), foot + 14)], 8)

        def at(u, v):
            k = min(int(v * (len(inner) - 1)), len(inner) - 2)
            f = v * (len(inner) - 1) - k
            (a, b), (c, d) = (tuple(edge[k][j] + (edge[k + 1][j] - edge[k][j]) * f for j in (0, 1)) for edge in (inner, outer))
            return a + (c - a) * u, b + (d - b) * u

        d = poly(inner + [(inner[-1][0] + s * 60, foot + 22), (outer[-1][0] - s * 70, foot + 26)] + outer[::-1])
        p.shadow(d, 24, 0.5, 10, 10)
        quilt(p, d, at, tones)
        with p.group(clip=d):
            for u in (0.3, 0.72):
                p.line(smooth([at(u, t / 6) for t in range(7)]), '#2a1430', 26, 0.3, 'filter="url(#b10)"')
        p.line(smooth(inner), CREAM, 13)
        p.line(smooth(inner), RED, 5, 0.8, 'stroke-dasharray="16 14"')
    for s in (-1, 1):  # the poles cross
        for dx, c, w in ((0, '#5a3424', 21), (-4, '#c88a54', 8)):
            p.line(f'M{x+s*40+dx} {top+30}L{x-s*34+dx} {top-92}', c, w)
    with volume(p, 30):
        p.path(ribbon([(x - 44, top - 26, 20), (x, top - 14, 26), (x + 44, top - 26, 20)]), GOLD)
    return p


# ================================================================ who is awake, and who isn't
def sleeping_cap(c, stripe):
    def paint(p):
        cap = ribbon([(10, -190, 430), (-60, -330, 320), (-220, -420, 190), (-360, -330, 110), (-410, -180, 40)])
        with volume(p, 200):
            p.path(cap, c)
            with p.group(clip=cap):
                for k in range(8):
                    p.line(f'M{130-k*74} {-160-k*10}Q{60-k*80} {-330+k*6} {-30-k*70} {-520+k*40}', stripe, 20, 0.85)
        with volume(p, 70):
            p.path(oval(-414, -150, 56, 56), '#fff6e6')
            p.path(ribbon([(-240, -56, 70), (-190, -100, 96), (0, -136, 106), (180, -116, 96), (260, -66, 70)]), '#fff6e6')
    return paint


def in_pyjamas(look, c, stripe, hat=None):
    return {part: look[part] for part in ('skin', 'hair', 'style', 'head', 'face', 'child')} | dict(shirt=c, stripe=stripe, collar='#fff6e6', trousers=c, shoes=look['skin'], hat=hat)


FATHER = dict(skin='#e8b890', hair='#6a3c26', style='crop', shirt='#8a3f4a', collar='#e8c890', trousers='#5a6a8a', shoes='#a86a4a', stout=0.4,
              face=dict(lashes=0, brows=24, nose=1.25, blush=0.6, extra=head.beard('#6a3c26'), outline=head.shape(1.04, 8, 1.0, head.BROAD)))  # fmt: skip


def torch(p):
    with volume(p, 50):
        p.path(box(-110, -42, 230, 84, 16), RED)
        p.path(poly(((120, -42), (200, -84), (200, 84), (120, 42))), '#c8ccd4')
    p.path(oval(200, 0, 24, 84), '#fffbe0')


def father():
    """he wanted to wait until they sleep"""
    p = Pic((60, 1060, 760, 1960), 313)
    folk(p, 330, 1880, 0.43, FATHER, arm((350, -960), (230, -770)), arm((-350, -980), (-280, -780)), CHAIR, 'asleep', nod=-15)
    return p


def sister():
    p = Pic((1000, 1300, 1500, 1860), 314)
    folk(p, 1164, 1790, 0.33, in_pyjamas(GIRL, '#7fb0d8', '#e8f2f8'), arm((320, -1040), (480, -1020), 'hold', turn=10, holds=torch), arm((-300, -1000), (-100, -980)), SIT, 'grin', gaze=(0.24, 0.2))
    return p


def brother():
    p = Pic((740, 1260, 1240, 1860), 315)
    x, top, foot, half = TENT.values()
    with p.group(clip=poly(((x, top), (x + half, foot + 20), (x - half, foot + 20)))):  # his cap stays inside
        folk(p, 970, 1776, 0.33, in_pyjamas(BOY, '#e88a4a', '#f8d8a8', sleeping_cap('#4f6fb0', '#f0c050')), GIGGLE, arm((-320, -1000), (-270, -800)), SIT, 'oh', gaze=(0.24, 0.2))
    return p


GHOST = 1760, 1964


def ghost():
    """the dog is under the sheet that was left over"""
    x, y = GHOST
    p = Pic((x - 260, y - 480, x + 290, y + 50), 316)
    with p.group(tf=f'translate({x},{y}) scale(.86)'):
        p.path(oval(0, 0, 200, 26), '#160c20', 'opacity=".6" filter="url(#b10)"')
        for u in (-96, -40, 56, 112):
            with volume(p, 44):
                bar(p, [(u, -90, 56), (u, -30, 50), (u - 16, -18, 44)], FUR if u in (-96, 56) else dk(FUR, 0.2))
        with volume(p, 40):  # its tail wags
            p.path(ribbon([(150, -190, 40), (230, -230, 44), (270, -310, 36), (256, -350, 8)]), FUR)
        sheet = smooth([(-190, -60), (-214, -190), (-226, -300), (-216, -404), (-206, -476), (-168, -454), (-132, -452), (-96, -486), (-70, -430), (-20, -350), (80, -300), (160, -290), (200, -200), (214, -70),
                        (170, -44), (130, -72), (80, -38), (30, -70), (-20, -36), (-70, -66), (-120, -34), (-160, -60)], True)  # fmt: skip
        with volume(p, 230, 0.5, 0.6):
            p.path(sheet, '#f4f0ee')
            with p.group(clip=sheet):
                for pts in ([(-90, -430), (-110, -250), (-96, -50)], [(0, -330), (-10, -190), (10, -50)], [(100, -290), (110, -170), (90, -50)], [(-180, -330), (-190, -200), (-170, -60)]):
                    soft(p, ribbon([(u, v, (8, 30, 44)[k]) for k, (u, v) in enumerate(pts)]), '#7a6a90', 0.42, 4)
                p.line('M-240 -92Q0 -60 240 -104', '#7aa4c8', 13, 0.8)
                p.line('M-240 -116Q0 -84 240 -128', '#7aa4c8', 5, 0.8)
        for u, q in ((-190, 0.8), (-128, 1)):
            p.path(oval(u, -372, 18 * q, 25), '#2a1830')
            p.path(oval(u - 5, -382, 6, 7), '#ffffff')
        with volume(p, 40):
            p.path(oval(-214, -306, 44, 34), FUR)
        p.path(oval(-244, -318, 17, 14), '#2a1830')
        p.path(smooth([(-224, -284), (-206, -290), (-196, -262), (-206, -240), (-222, -256)], True), '#f07a80')
    return p


def beam():
    """of the torch"""
    p = Pic((1300, 1400, 1990, 2048), 317)
    with p.group(blur=10):
        p.path(poly(((1412, 1664), (1400, 1712), (1660, 2010), (1850, 1540))), p.lin((0, '#fff2b8/.75'), (0.6, '#ffe8a0/.32'), (1, '#ffe8a0/.1'), to=(1, 0.4)))
    return p


def front():
    p = Pic(seed=4)
    room.trunk_front(p)
    room.plants(p)
    room.arms(p)
    return p


FAR_ITEMS = """
bird-cage 532 168 140 0 on
alarm-clock 520 352 108 0 on
dragon 546 648 150 0 on
toothbrush-mug 440 868 126 0 on
nightcap 470 1094 116 0 on
toy-rabbit 900 868 176 0 on
sloth 1226 280 150 0 wall
candle 1510 660 174 0 on
biscuit-tin 1600 660 96 0 on
candle 1976 660 174 0 on
marshmallows 1640 1290 210 0 wall
bellows 2010 1310 150 20 on
television 2262 374 130 0 on
movie-camera 2374 374 116 0 on
pincushion 2300 566 84 0 on
sewing-machine 2540 612 140 0 on
bouquet 2310 806 164 36 on
hot-water-bottle 2506 866 150 6 on
fruit-basket 2626 836 130 0 on
"""
TRUNK_ITEMS = """
striped-stocking 2230 1212 156 0 wall
pirate-flag 2060 1650 200 -10 on
violin 2230 1660 260 16 on
"""
LAP_ITEMS = """
teddy-bear 222 1700 176 -6 on
"""
NEAR_ITEMS = """
cocoa-mug 128 1466 116 0 on
slippers 800 1960 100 0 on
storm-lantern 640 1980 170 0 on
puzzle-piece 1240 1950 80 18 flat
"""
FOR_COINS = """
640 1350  900 1350  820 1520  640 1520
1330 1370  1900 1370  1900 1490  1400 1490
60 1890  1560 1890  1560 2030  60 2030
1960 1900  2640 1900  2640 2030  1960 2030
"""
LAYERS = [
    (together(by_firelight(room.back), night), FAR_ITEMS, FOR_COINS), (by_firelight(room.clutter), ''), (by_firelight(chest), TRUNK_ITEMS), (by_firelight(father), LAP_ITEMS), 
    (together(*map(by_torchlight, (tent, brother, sister, flaps))), ''), (by_firelight(front), NEAR_ITEMS), (by_torchlight(ghost), ''), (beam, ''),
]  # fmt: skip


def light():
    p = Pic(seed=1)
    p.path(oval(1750, 1180, 900, 620), p.rad((0, '#ff9a48/.42'), (0.5, '#ff8a38/.14'), (1, '#ff8a38/0')))
    p.path(oval(2098, 520, 560, 560), p.rad((0, '#ffcf80/.34'), (1, '#ffcf80/0')))
    p.path(oval(1020, 560, 420, 520), p.rad((0, '#a9c0ff/.16'), (1, '#a9c0ff/0')))
    p.path(oval(1130, 1640, 460, 380), p.rad((0, '#ffd080/.22'), (1, '#ffd080/0')))
    for x in (1511, 1976):  # candles
        p.path(oval(x, 524, 90, 100), p.rad((0, '#ffb84a/.75'), (0.3, '#ffa838/.4'), (1, '#ff9a30/0')))
    return p


def bake(folder):
    bake_scene(folder, 'fireside', LAYERS, light, night=True)
