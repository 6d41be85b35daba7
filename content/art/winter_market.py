"""A winter fair at night, under northern lights: a snowball has met somebody who carries too many presents. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.stage import bake_scene

import figures.head as head
from boxes import hamper
from fair_folk import LOOKS, STEP, arm, folk, volume
from figures.brush import ribbon
from furniture import fairy_lights, gilded, stud
from lantern_kit import lamplight, together
from living_room import fire
from snow import *
from townsfolk import CROSSED, FAR_CROSSED, FAR_ON_HIP, GIGGLE, ON_HIP
from winter_folk import BROTHER, SISTER, child, woolly_hat

NIGHT = ('#32407e', '#5568ac', '#8496d2', '#c3cff2')  # snow far from any lamp
RED, CREAM, TEAL, GOLD = '#b8403c', '#f4e3c4', '#2f7a84', '#f0bc54'
SQUARE = 1190  # where the houses stand
RIDE = dict(x=1366, y=1330, a=410, b=88, eaves=790, peak=540)
TOYS = dict(x=70, w=680, eaves=770, counter=1170, foot=1400)
SWEETS = dict(x=1990, w=680, eaves=770, counter=1170, foot=1400)


def sky(p):
    r = p.r
    p.path(box(0, 0, W, 1200), p.lin((0, '#0e1740'), (0.35, '#22357a'), (0.62, '#4a5aa4'), (0.85, '#8a7ab4')))
    for _ in range(240):
        x, y, s = r.uniform(0, W), 760 * r.random() ** 1.3, r.uniform(1, 3.2)
        p.path(oval(x, y, s, s), '#fff8e0', f'opacity="{r.uniform(.3, 1):.2f}"')
    for points, c, o, h in (  # curtains of light
        ([(-60, 430), (300, 330), (700, 400), (1100, 300), (1500, 350), (1900, 240), (2300, 290), (2800, 200)], '#58e6b0', 0.62, 330),
        ([(-60, 240), (500, 170), (1000, 220), (1600, 120), (2200, 170), (2800, 80)], '#7fd0f0', 0.4, 220),
        ([(1300, 440), (1700, 400), (2100, 430), (2500, 340), (2860, 380)], '#c58af0', 0.42, 260),
    ):
        ends = points[0][0], points[-1][0]
        with p.group(blur=10):
            for a, b in zip(points, points[1:]):
                for k in range(14):
                    t = (k + r.random()) / 14
                    x, y = a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t + 26 * math.sin(t * math.pi * 2)
                    q = o * min(1, (x - ends[0]) / 260, (ends[1] - x) / 260) * r.uniform(0.3, 1)
                    n = h * r.uniform(0.6, 1.15)
                    p.path(box(x, y - n, r.uniform(20, 60), n + 46), p.lin((0, f'{c}/0'), (0.72, f'{c}/{max(0, q):.2f}'), (1, f'{c}/0')))


def pane(p, x, y, w, h):
    p.path(oval(x + w / 2, y + h / 2, w * 1.5, h * 1.2), p.rad((0, '#ffcf80/.35'), (1, '#ffb860/0')))
    p.path(box(x - 5, y - 5, w + 10, h + 10, 3), '#3a2c44')
    p.path(box(x, y, w, h), p.lin((0, '#fff0b8'), (1, '#f7a850')))
    p.path(box(x + w / 2 - 2.5, y, 5, h) + box(x, y + h * 0.4, w, 5), '#5a3c44')
    p.path(box(x - 9, y + h + 4, w + 18, 9, 4), NIGHT[3])


def town_house(p, x, w, top, c, windows):
    """its gable looks at the square; x: its left edge"""
    rise, m = w * 0.62, x + w / 2
    wall = poly(((x, SQUARE + 30), (x, top + rise), (m, top), (x + w, top + rise), (x + w, SQUARE + 30)))
    p.path(wall, p.lin((0, c), (1, dk(c, 0.3))))
    p.texture(wall, 'plaster', 0.4)
    with p.group(clip=wall):
        for y in (top + rise, top + rise + 170):
            wood(p, box(x, y, w, 13), '#4a3444', edge=False)
        for k in range(windows + 1):
            wood(p, box(x + w * k / windows - 6, top + rise, 12, 600), '#4a3444', 'V', edge=False)
    pane(p, m - 20, top + rise * 0.52, 40, 52)
    for row in range(2):
        for k in range(windows):
            if p.r.random() < 0.82:
                pane(p, x + w * (k + 0.5) / windows - 24, top + rise + 46 + row * 170, 48, 74)
    for side in (-1, 1):
        edge = [(m + side * a * w, top + b * rise) for a, b in ((-0.03, -0.1), (0.14, 0.22), (0.3, 0.53), (0.44, 0.82), (0.57, 1.08))]
        p.line(smooth(edge), '#2c2440', 22)
        snow(p, edge, 30, 0.4, NIGHT)


def square(p):
    r = p.r
    d = f'M-20 {SQUARE}H{W+20}V{H}H-20Z'
    p.path(d, p.lin((0, '#8a92cc'), (0.2, '#7f90cc'), (0.6, '#6a7ec0'), (1, '#4a5ca0')))
    for y, x in sorted((SQUARE + 60 + 800 * r.random(), r.uniform(-60, W + 60)) for _ in range(56)):
        k = (y - SQUARE) / 860
        drift(p, x, y, (200 + 560 * k) * r.uniform(0.7, 1.3), (12 + 34 * k) * r.uniform(0.6, 1.2), ('#4a5ca0', '#6a7ec0', '#8090cc', '#9dacde'))
    for x in range(-40, W + 60, 84):  # against the houses
        drift(p, x + r.uniform(-30, 30), SQUARE + 26, r.uniform(150, 260), r.uniform(34, 70), ('#5a6cb0', '#7f90cc', '#a0aee0', '#c3cff2'))
    for x, y, a, b, o in ((1366, 1430, 760, 230, 0.75), (410, 1500, 560, 210, 0.8), (2330, 1500, 560, 210, 0.8)):  # the lamps shine on it
        p.path(oval(x, y, a, b), p.rad((0, f'#ffd08a/{o}'), (0.5, f'#ffb070/{o * .45:.2f}'), (1, '#ffa060/0')))
    for x0, y0, x1, y1 in ((1366, 1480, 700, 2060), (1500, 1470, 2240, 2060), (820, 1500, 1240, 1760), (2000, 1520, 1560, 1800)):  # steps
        n = int(math.hypot(x1 - x0, y1 - y0) / 46)
        for k in range(n):
            t = (k + r.uniform(0, 0.4)) / n
            x, y = x0 + (x1 - x0) * t + (18 if k % 2 else -18), y0 + (y1 - y0) * t
            s = 9 + 15 * (y - SQUARE) / 860
            p.path(oval(x, y, s, s * 0.5), '#34468c', 'opacity=".5"')
            p.path(oval(x + 2, y + s * 0.4, s, s * 0.36), '#d8e0fa', 'opacity=".35"')
    p.texture(d, 'plaster', 0.2)


def carousel(p, part, snowy=True):
    x, y, a, b, eaves, peak = RIDE.values()
    if part == 'back':
        with p.group(blur=24, op=0.6):
            p.path(oval(x + 20, y + 60, a * 1.08, b * 1.1), '#1c2860')
        p.path(oval(x, eaves + 260, a * 1.7, 520), p.rad((0, '#ffc878/.5'), (0.6, '#ffb060/.2'), (1, '#ffb060/0')))
        p.path(oval(x, y, a, b), p.rad((0, '#ffd490'), (0.7, '#c98a54'), (1, '#8a5a44')))
        for k in range(11):
            t = math.pi * k / 11
            p.line(f'M{x} {y-10}L{x+a*math.cos(t):.0f} {y+b*math.sin(t):.0f}M{x} {y-10}L{x-a*math.cos(t):.0f} {y-b*math.sin(t):.0f}', '#6d4234', 3, 0.4)
        drum = box(x - 130, eaves, 260, y - eaves - 10)
        p.path(drum, p.lin((0, dk(RED, 0.35)), (0.3, lt(RED, 0.2)), (0.7, RED), (1, dk(RED, 0.45)), to=(1, 0)))
        for k in range(4):  # mirrors
            w = (44, 62, 62, 44)[k]
            u = x - 120 + (0, 52, 122, 192)[k]
            gilded(p, box(u - 5, eaves + 96, w + 10, 300, 24))
            p.path(box(u, eaves + 102, w, 288, 20), p.lin((0, '#fff0c4'), (0.5, '#f0c080'), (1, '#a8705a')))
            p.path(poly(((u + 6, eaves + 340), (u + 6, eaves + 240), (u + w - 6, eaves + 150), (u + w - 6, eaves + 230))), '#ffffff', 'opacity=".3"')
        gilded(p, box(x - 138, y - 50, 276, 30, 8), True)
        for t in (-0.86, -0.45, 0.45, 0.86):
            u = x + a * t
            metal(p, box(u - 6, eaves - 10, 12, y - b * math.sqrt(1 - t * t) * 0.7 - eaves, 4), '#c99a4a')
        return
    n, edge = 18, a + 46
    rim = f'M{x-a} {y}A{a} {b} 0 0 0 {x+a} {y}v46A{a} {b} 0 0 1 {x-a} {y+46}Z'
    p.path(rim, p.lin((0, dk(RED, 0.3)), (0.3, lt(RED, 0.15)), (0.7, RED), (1, dk(RED, 0.4)), to=(1, 0)))
    for dy, w in ((2, 12), (46, 10)):
        p.line(f'M{x-a} {y+dy}A{a} {b} 0 0 0 {x+a} {y+dy}', '#8a5a24', w)
        p.line(f'M{x-a} {y+dy-2}A{a} {b} 0 0 0 {x+a} {y+dy-2}', '#ffdc90', w * 0.5)
    for k in range(1, 16):
        t = math.pi * k / 16
        u, v = x - a * math.cos(t), y + b * math.sin(t) + 24
        p.path(oval(u, v, 22, 22), p.rad((0, '#fff4c0/.9'), (0.3, '#ffd070/.4'), (1, '#ffd070/0')))
        p.path(oval(u, v, 6, 6), '#fffbe8')
    for t in (-0.93, -0.62, -0.22, 0.22, 0.62, 0.93):  # twisted poles, in front of who rides
        u, foot = x + a * t, y + b * math.sqrt(1 - t * t) - 4
        metal(p, box(u - 7, eaves - 10, 14, foot - eaves + 10, 5), '#e0b050')
        for v in range(int(eaves) + 10, int(foot) - 10, 34):
            p.line(f'M{u-6:.0f} {v+12}L{u+6:.0f} {v}', '#8a5a24', 4, 0.6)
    slices = [x + edge * math.sin((j / n - 0.5) * math.pi) for j in range(n + 1)]
    for k, (u, v) in enumerate(zip(slices, slices[1:])):
        c = RED if k % 2 else CREAM
        shade = 0.12 + max(0, (k + 0.5) / n - 0.4) * 0.7
        p.path(f'M{x} {peak}Q{(u+x)/2+(u-x)*.06:.0f} {eaves-90} {u:.0f} {eaves}H{v:.0f}Q{(v+x)/2+(v-x)*.06:.0f} {eaves-90} {x} {peak}Z', p.lin((0, dk(c, shade)), (1, dk(c, shade * 0.6))))
    if snowy:
        snow(p, [(x - 250, eaves - 96), (x - 170, eaves - 150), (x - 90, eaves - 204), (x, peak + 4), (x + 90, eaves - 204), (x + 160, eaves - 156), (x + 210, eaves - 122)], 40, 0.9, NIGHT)
    for k, (u, v) in enumerate(zip(slices, slices[1:])):
        c = TEAL if k % 2 else GOLD
        d = f'M{u:.0f} {eaves-8}H{v:.0f}V{eaves+42}Q{(u+v)/2:.0f} {eaves+82} {u:.0f} {eaves+42}Z'
        p.shadow(d, 4, 0.45, 3, 12)
        p.path(d, p.lin((0, lt(c, 0.25)), (1, dk(c, 0.25))))
        p.path(oval((u + v) / 2, eaves + 66, 30, 30), p.rad((0, '#fff4c0/.9'), (0.3, '#ffd070/.4'), (1, '#ffd070/0')))
        p.path(oval((u + v) / 2, eaves + 66, 7, 7), '#fffbe8')
    gilded(p, box(x - edge, eaves - 20, 2 * edge, 18, 8), True)
    if snowy:
        snow(p, [(x - edge + k * (2 * edge) / 12, eaves - 20) for k in range(13)], 22, 0.4, NIGHT)
    stud(p, x, peak - 24, 20)


def stall(p, place, c, part):
    x, w, eaves, counter, foot = place.values()
    if part == 'back':
        p.shadow(box(x, eaves, w, foot - eaves), 24, 0.6, 10, 14, '#10183c')
        boards(p, box(x, eaves - 40, w, foot - eaves), x, x + w, '#a8683c', 56, y=(eaves - 40, foot), vary=0.2)
        p.path(box(x, eaves - 40, w, foot - eaves), p.rad((0, '#ffe6a0/.75'), (0.5, '#ffb45c/.3'), (1, '#2a1430/.5'), at=(0.5, 0.3, 0.75)))
        for y in (964,):
            p.shadow(box(x + 20, y, w - 40, 18), 4, 0.5, 2, 12)
            wood(p, box(x + 16, y, w - 32, 20, 4), '#c98a54')
        return
    front = box(x - 14, counter, w + 28, foot - counter)
    p.shadow(front, 10, 0.55, 6, 12, '#10183c')
    boards(p, front, x - 14, x + w + 14, c, 66, y=(counter, foot), vary=0.14)
    p.path(front, p.lin((0, '#ffd890/.25'), (0.4, '#1a1840/.05'), (1, '#1a1840/.45')))
    wood(p, box(x - 32, counter - 8, w + 64, 34, 6), '#c98a54')
    garland(p, x - 24, x + w + 24, counter + 34)
    for u in (x - 12, x + w - 16):
        wood(p, box(u, eaves - 30, 28, counter - eaves + 30), '#a8683c', 'V')
    roof = poly(((x + 50, eaves - 190), (x + w - 50, eaves - 190), (x + w + 60, eaves + 6), (x - 60, eaves + 6)))
    p.shadow(roof, 24, 0.6, 0, 44)
    boards(p, roof, eaves - 190, eaves + 6, dk(c, 0.25), 40, 'H', (x - 60, x + w + 60))
    wood(p, box(x - 64, eaves - 4, w + 128, 22, 5), '#7a4a34')
    icicles(p, x - 40, x + w + 50, eaves + 16, 42)
    snowy_roof(p, (x + 44, eaves - 196), (x + w - 44, eaves - 196), (x + w + 66, eaves), (x - 66, eaves), NIGHT)
    for k in range(13):
        u, v = x - 40 + k * (w + 80) / 12, eaves + 34 + 12 * math.sin(k * math.pi / 2) ** 2
        p.path(oval(u, v, 36, 36), p.rad((0, '#fff0b0/.8'), (0.35, '#ffc860/.3'), (1, '#ffc860/0')))
        p.path(oval(u, v, 8, 10), p.rad((0, '#ffffff'), (1, ('#ffd36a', '#ff9a7a', '#9ae0d0')[k % 3])))


def lamp_post(p, x, y, h=620):
    p.path(oval(x, y - h, 300, 280), p.rad((0, '#ffe6a4/.8'), (0.3, '#ffcf78/.35'), (1, '#ffcf78/0')))
    metal(p, box(x - 8, y - h + 50, 16, h - 50, 5), '#34405e')
    metal(p, poly(((x - 30, y), (x + 30, y), (x + 15, y - 70), (x - 15, y - 70))), '#34405e')
    p.path(poly(((x - 36, y - h - 50), (x + 36, y - h - 50), (x + 24, y - h + 50), (x - 24, y - h + 50))), p.lin((0, '#fffbe4'), (1, '#ffc668')))
    p.line(f'M{x} {y-h-50}v100M{x-36} {y-h-50}l12 100M{x+36} {y-h-50}l-12 100', '#2c3650', 6)
    metal(p, poly(((x - 48, y - h - 48), (x + 48, y - h - 48), (x + 14, y - h - 90), (x - 14, y - h - 90))), '#34405e')
    snow(p, [(x - 44, y - h - 52), (x - 22, y - h - 74), (x, y - h - 92), (x + 22, y - h - 74), (x + 44, y - h - 52)], 20, 0.4, NIGHT)


def back():
    p = Pic(seed=211)
    sky(p)
    hill(p, [(-20, 900), (400, 820), (900, 880), (1500, 800), (2200, 880), (2752, 820)], '#5a6cb4', 1240, '#a9a0cc', 0.3)
    for x, y, s in ((860, 1010, 0.62), (1010, 1000, 0.5), (1700, 1000, 0.54), (1880, 1010, 0.64)):
        snowy_fir(p, x, y, s, '#2c4a7a', NIGHT)
    for x, w, top, c, n in (
        (-60, 300, 470, '#8a5a68', 3), (210, 260, 540, '#6d7a9a', 2), (450, 300, 440, '#9a7a6a', 3), (740, 240, 600, '#7a5a7a', 2),
        (1760, 240, 590, '#6d7a9a', 2), (1980, 290, 450, '#9a6a64', 3), (2250, 250, 550, '#8a7a74', 2), (2480, 310, 460, '#6a6a94', 3),
    ):  # fmt: skip
        town_house(p, x, w, top, c, n)
    square(p)
    carousel(p, 'back')
    stall(p, TOYS, '#4a7a8a', 'back')
    stall(p, SWEETS, '#a8504a', 'back')
    return p


def mid():
    p = Pic(seed=212)
    carousel(p, 'front')
    stall(p, TOYS, '#4a7a8a', 'front')
    stall(p, SWEETS, '#a8504a', 'front')
    fairy_lights(p, [(810, 640), (1366, 510), (1930, 640)])
    for x in (850, 1890):
        lamp_post(p, x, 1420)
    return p


def bench(p, x, y, w):
    """x, y: the left end of its seat"""
    p.shadow(oval(x + w / 2, y + 112, w * 0.56, 24), 10, 0.7, 0, 0, '#10183c')
    for u in (x + 24, x + w - 40):
        metal(p, f'M{u} {y-130}h16V{y+112}h-16Z', '#3a4660')
    for dy in (-130, -84):
        wood(p, box(x, y + dy, w, 32, 6), '#7a5a58')
    wood(p, poly(((x + 8, y - 12), (x + w - 8, y - 12), (x + w + 12, y + 26), (x - 12, y + 26))), '#9a7464')
    snow(p, [(x + k * w / 8, y - 130) for k in range(9)], 24, 0.4, NIGHT)


SLEIGH = (90, 1590)


def sleigh(p, part):
    """for what has been bought; its upper left corner is the end of its back"""
    x, y = SLEIGH
    if part == 'back':
        p.shadow(oval(x + 290, y + 236, 330, 30), 10, 0.7, 0, 0, '#10183c')
        inside = f'M{x} {y}Q{x+40} {y+60} {x+60} {y+130}H{x+500}Q{x+560} {y+120} {x+590} {y+20}L{x+560} {y-6}Q{x+520} {y+60} {x+440} {y+60}H{x+130}Q{x+90} {y+40} {x+60} {y-30}Z'
        p.path(inside, p.lin((0, dk(RED, 0.5)), (1, dk(RED, 0.7))))
        return
    for u in (x + 130, x + 430):
        metal(p, box(u, y + 150, 14, 74, 4), '#c99a4a')
    runner = f'M{x+20} {y+226}H{x+520}Q{x+640} {y+222} {x+640} {y+130}Q{x+634} {y+90} {x+604} {y+104}'
    p.line(runner, '#4a2a24', 22)
    p.line(runner, '#e0b050', 12)
    side = f'M{x-14} {y+4}Q{x+30} {y+80} {x+44} {y+166}Q{x+50} {y+186} {x+76} {y+186}H{x+500}Q{x+580} {y+180} {x+612} {y+60}Q{x+616} {y+40} {x+596} {y+36}Q{x+560} {y+106} {x+470} {y+106}H{x+170}Q{x+110} {y+96} {x+60} {y+10}Q{x+20} {y-34} {x-14} {y+4}Z'
    p.shadow(side, 10, 0.5, 2, 10, '#10183c')
    p.path(side, p.lin((0, lt(RED, 0.25)), (0.5, RED), (1, dk(RED, 0.4))))
    with p.group(clip=side):
        p.line(side, GOLD, 18)
        p.line(side, '#8a5a24', 5, 0.7)
    for k in range(3):
        u, v = x + 190 + k * 120, y + 146
        p.path(poly([(u + (24 if j % 2 == 0 else 9) * math.sin(j * math.pi / 6), v - (24 if j % 2 == 0 else 9) * math.cos(j * math.pi / 6)) for j in range(12)]), GOLD)


def brazier(p, x, y):
    """to warm one's hands"""
    p.path(oval(x, y - 120, 330, 260), p.rad((0, '#ffb45c/.7'), (0.4, '#ff8a40/.28'), (1, '#ff8a40/0')))
    p.path(oval(x, y, 300, 74), p.rad((0, '#ffc070/.7'), (1, '#ff9a50/0')))
    p.shadow(oval(x, y, 96, 20), 10, 0.7, 0, 0, '#10183c')
    for u in (-58, 58, 0):
        metal(p, poly(((x + u * 0.8 - 7, y - 110), (x + u * 0.8 + 7, y - 110), (x + u * 1.25 + 7, y + (12 if u == 0 else 0)), (x + u * 1.25 - 7, y + (12 if u == 0 else 0)))), '#4a4a5c')
    with p.group(tf=f'translate({x},{y - 130}) scale(.62)'):
        fire(p, 0, 0)
    bowl = f'M{x-92} {y-150}H{x+92}Q{x+80} {y-74} {x} {y-70}Q{x-80} {y-74} {x-92} {y-150}Z'
    p.path(bowl, p.lin((0, '#6a5a64'), (0.5, '#4a4456'), (1, '#2a2840')))
    for k in range(-3, 4):
        p.path(box(x + k * 24 - 6, y - 136, 12, 34, 5), p.lin((0, '#ffd070'), (1, '#ff7a2c')))
    metal(p, box(x - 98, y - 158, 196, 14, 6), '#7a6a74')


def present(p, x, y, w, h, turn, c, band):
    """x, y: the middle of its foot"""
    with p.group(tf=f'translate({x},{y}) rotate({turn})'):
        d = box(-w / 2, -h, w, h, 4)
        with volume(p, 60, 0.5, 0.4):
            p.path(d, c)
            with p.group(clip=d):
                for k in range(18):
                    p.path(oval(-w / 2 + 14 + k % 6 * 32 + k // 6 % 2 * 16, -h + 16 + k // 6 * 34, 5, 5), lt(c, 0.5))
        lid = box(-w / 2 - 7, -h - 6, w + 14, h * 0.3, 4)
        p.shadow(lid, 4, 0.4, 2, 6)
        with volume(p, 30, 0.5, 0.4):
            p.path(lid, lt(c, 0.12))
        p.path(box(-13, -h - 6, 26, h + 6), p.lin((0, lt(band, 0.3)), (0.5, band), (1, dk(band, 0.2)), to=(1, 0)))
        with volume(p, 26, 0.5, 0.5):
            for side in (-1, 1):
                p.path(ribbon([(0, -h - 8, 10), (side * 30, -h - 38, 26), (side * 52, -h - 22, 18), (side * 22, -h - 8, 8)]), band)
            p.path(oval(0, -h - 10, 11, 10), band)


TOWER = (  # what he carries, from his hands up, and what has left it: x, y, width, height, turn, colour, ribbon
    (1420, 1700, 190, 112, 3, RED, CREAM), (1436, 1586, 160, 92, 7, TEAL, GOLD), (1462, 1492, 134, 96, 13, '#7a5aa8', '#f4c0d0'), (1506, 1396, 120, 76, 21, GOLD, RED),
    (1596, 1380, 104, 84, 50, '#4f86c0', CREAM), (1716, 1450, 96, 74, 98, '#e0708a', GOLD), (1846, 1440, 90, 80, 150, '#5a9a68', CREAM),
)  # fmt: skip


def bakers_cap(p):
    with volume(p, 200):
        p.path(smooth([(-210, -130), (-300, -250), (-250, -390), (-90, -400), (20, -450), (150, -404), (300, -390), (340, -250), (240, -130), (20, -170)], True), '#fffaf2')
    with volume(p, 60):
        p.path(ribbon([(-236, -84, 90), (-100, -144, 100), (110, -146, 100), (258, -90, 90)]), '#f4ead8')


MAKER = LOOKS['toymaker'] | dict(scarf='#b8403c', gloves='#3f7a84')
CONFECTIONER = dict(skin='#a8704c', hair='#2a1c1c', style='bun', shirt='#b8503e', collar='#fff3dc', scarf='#f0bc54', trousers='#4a4468', apron='#fff6ea', hat=bakers_cap, face=dict(lashes=0.9, iris='#4a2f20', lips='#b84848', blush=0.5, brows=16))


def sellers():
    """behind their counters"""
    p = Pic((200, 760, W, 1240), 219)
    folk(p, 410, 1420, 0.31, MAKER, ON_HIP, FAR_ON_HIP, mood='proud', nod=-7)
    folk(p, 2330, 1420, 0.31, CONFECTIONER, GIGGLE, arm((-240, -970), (40, -930), over=True), mood='blink')
    return p


RIDER = SISTER | dict(hair='#3a2a34', coat='#7a56a8', scarf='#f4c04c', stripe='#fff4dc', gloves='#f4c04c', hat=woolly_hat('#fff4e4', '#7a56a8', '#f4c04c'))


def rider():
    """the horse hides her legs"""
    p = Pic((1220, 980, 1500, 1310), 222)
    with p.group(clip=box(1220, 980, 280, 322)):
        child(p, 1372, 1386, 0.24, RIDER, arm((330, -1300), (420, -1590), 'open'), arm((-320, -1300), (-400, -1590), 'open'), mood='joy', nod=-4)
    return p


def tower():
    p = Pic((1280, 1120, 1960, 1760), 215)
    for row in TOWER:
        present(p, *row)
    for x, y in ((1650, 1296), (1780, 1370), (1900, 1400)):  # how they fly
        p.line(f'M{x-40} {y+20}Q{x-10} {y-18} {x+34} {y-4}', '#ffffff', 6, 0.45)
    return p


CARRIER = dict(skin='#f0c29c', hair='#7a4a30', style='crop', shirt='#2f6f86', collar='#f4e3c4', trousers='#4a4468', shoes='#6a3a30', scarf='#e8a03c', gloves='#b8403c', stout=0.5, hat=woolly_hat('#b8403c', '#f4e3c4', '#fffaf0'),
               face=dict(lashes=0.1, brows=22, nose=1.35, iris='#4a3a30', blush=0.9, extra=head.moustache('#7a4a30'), outline=head.shape(1.04, 6, 1.03, head.BROAD)))  # fmt: skip


def carrier():
    """he can't see where he steps"""
    p = Pic((900, 1160, 1560, 2048), 216)
    ice = smooth([(1060, 1960), (1180, 1930), (1330, 1936), (1420, 1966), (1330, 1996), (1160, 2000)], True)
    p.path(ice, p.lin((0, '#c8dcff'), (1, '#8fb0e8')))
    p.line('M1110 1962Q1200 1944 1290 1950M1240 1980l90 -6', '#ffffff', 5, 0.8)
    folk(p, 1190, 1960, 0.375, CARRIER, arm((300, -940), (520, -860), turn=-20), arm((-60, -900), (420, -800)), STEP, 'strain', turn=-7, gaze=(0.3, -0.3))
    for x, y, s in ((1094, 1290, 40), (1060, 1316, 26), (1124, 1262, 24)):  # it has hit his hat
        p.path(oval(x, y, s, s * 0.86), p.rad((0, '#ffffff'), (0.7, '#e8eeff'), (1, '#a9b8e8'), at=(0.4, 0.34, 0.8)))
    for x, y, s in ((1010, 1250, 12), (1050, 1216, 9), (1000, 1300, 8), (1030, 1360, 10), (1100, 1206, 7)):
        p.path(oval(x, y, s, s), '#f4f7ff')
    return p


def who_threw():
    """and who saw it"""
    p = Pic((1480, 1360, 2160, 2048), 217)
    child(p, 1700, 2130, 0.34, BROTHER, CROSSED, FAR_CROSSED, 'grin', nod=6, gaze=(-0.4, -0.1), flip=True)
    child(p, 1950, 2140, 0.34, SISTER, GIGGLE, arm((-330, -960), (-300, -780)), 'oh', nod=-4, gaze=(0.3, 0), flip=True)
    return p


def bulwark():
    """of snow, with a store of snowballs"""
    p = Pic((1420, 1780, 2240, 2048), 218)
    r = p.r
    wall = smooth([(1450, 2070), (1446, 1900), (1500, 1866), (1640, 1872), (1800, 1862), (1960, 1874), (2100, 1866), (2156, 1900), (2160, 2070)], True)
    p.shadow(wall, 10, 0.5, 6, 8, '#10183c')
    with volume(p, 90, 0.4, 0.6):
        p.path(wall, p.lin((0, NIGHT[3]), (0.6, NIGHT[2]), (1, mix(NIGHT[1], NIGHT[2], 0.4))))
    with p.group(clip=wall):
        for row in range(4):  # it was patted into blocks
            y = 1928 + row * 58
            p.line(f'M1430 {y}Q1800 {y+r.uniform(-10, 10):.0f} 2180 {y}', NIGHT[1], 7, 0.7)
            p.line(f'M1430 {y+8}Q1800 {y+8} 2180 {y+8}', '#ffffff', 5, 0.5)
            for k in range(8):
                x = 1480 + k * 104 + row % 2 * 52 + r.uniform(-8, 8)
                p.line(f'M{x:.0f} {y-50}q{r.uniform(-8, 8):.0f} 24 0 46', NIGHT[1], 6, 0.6)
    for x, y, s in ((1500, 1868, 27), (1550, 1872, 27), (1524, 1828, 27), (2070, 1872, 29)):
        p.path(oval(x + 4, y + 5, s, s), '#10183c', 'opacity=".35"')
        p.path(oval(x, y, s, s), p.rad((0, '#ffffff'), (0.6, NIGHT[3]), (1, NIGHT[1]), at=(0.38, 0.32, 0.8)))
    return p


def near():
    p = Pic(seed=213)
    sunk(p, MID_ITEMS, NIGHT, 1400)
    bench(p, 760, 1600, 400)
    hamper(p, 2170, 1730, 400, 150, '#b08658')
    sleigh(p, 'back')
    brazier(p, 2080, 1600)
    return p


def front():
    p = Pic(seed=214)
    sunk(p, NEAR_ITEMS, NIGHT, 1780)
    hamper(p, 2170, 1730, 400, 150, '#b08658', 'front')
    sleigh(p, 'front')
    for x, w in ((40, 560), (400, 700), (2700, 620)):
        drift(p, x, 2090, w, 110, ('#3a4c94', '#5a6cb4', '#7f90cc', '#a9b8e8'))
    for x, sign in ((-30, 1), (W + 30, -1)):
        for k in range(4):
            bough(p, x, 20 + k * 96, 560 - k * 110, math.pi / 2 - sign * (math.pi / 2 - 0.24 - k * 0.04), '#24466a', NIGHT)
    return p


def light():
    p = Pic(seed=1)
    p.path(oval(1366, 1060, 760, 620), p.rad((0, '#ffc070/.34'), (0.5, '#ff9a50/.12'), (1, '#ff9a50/0')))
    for x in (410, 2330):
        p.path(oval(x, 1060, 620, 560), p.rad((0, '#ffc070/.30'), (1, '#ffb060/0')))
    p.path(box(0, 0, W, H), p.lin((0, '#7fe0c8/.10'), (0.5, '#a9b8ff/.10'), (1, '#a9b8ff/.05')))
    return p


FAR_ITEMS = """
owl 600 436 110 0 on
black-bird 2362 540 80 0 on
deer 862 1296 200 0 on
giraffe 1072 1344 210 0 on
carousel-horse 1364 1386 200 0 on
zebra 1700 1344 180 0 on
violin 180 966 136 12 on
accordion 600 966 104 0 on
trophy 690 966 110 0 on
robot 210 1196 190 0 on
locomotive 630 1194 130 0 on
pretzel 2056 966 92 0 on
honey-pot 2136 966 110 0 on
lollipop 2500 966 128 10 on
teapot 2590 966 100 0 on
pot-of-food 2096 1190 130 0 on
waffle 2206 1202 104 0 on
hot-beverage 2500 1202 112 0 on
roasted-sweet-potato 2590 1186 96 0 on
"""
MID_ITEMS = """
black-cat 250 566 130 0 on
raccoon 2510 566 118 0 on
dove 850 706 70 0 ridge
postal-horn 640 1340 110 0 nail
bell 110 1170 84 0 on
candle 700 1172 164 0 on
hedgehog 440 1492 92 0 on
socks 2180 1346 90 -18 nail
service-dog 2420 1480 160 0 on
fox 2306 1659 160 0 on
"""
NEAR_ITEMS = """
harp 250 1752 220 -8 on
luggage 390 1750 150 0 on
pine-decoration 520 1750 190 6 on
penguin 826 1592 130 0 on
shopping-bags 930 1592 110 0 on
newspaper 1030 1592 84 -8 on
red-apple 2216 1756 104 0 on
pineapple 2410 1786 170 8 on
pear 2514 1750 116 0 on
polar-bear 420 2050 190 0 on
bowling 640 1990 124 0 on
rabbit 2440 2034 140 0 on
snowman 2640 1690 260 0 on
"""
SLEIGH_ITEMS = """
ballet-shoes 460 1782 94 0 wall
"""
DIM = (0.66, 0.68, 0.9)  # people were painted by day
by_lamplight = lamplight(((1366, 1200, 820, 620, '#a87040'), (2080, 1560, 460, 380, '#b87038'), (410, 1000, 460, 400, '#5a4428'), (2330, 1000, 460, 400, '#8a6038'), (1250, 1700, 460, 420, '#6a5030'), (1840, 1740, 420, 360, '#6a5030')), DIM)
LAYERS = [
    (together(back, rider), FAR_ITEMS), (by_lamplight(sellers), ''), (mid, MID_ITEMS), (near, NEAR_ITEMS), (front, SLEIGH_ITEMS), (by_lamplight(carrier), ''), (by_lamplight(tower), ''), (by_lamplight(who_threw), ''), (bulwark, ''),
]


def bake(folder):
    bake_scene(folder, 'winter_market', LAYERS, light, night=True)
