"""A tea garden by a pond, late in the afternoon. The wind has caught a parasol, and the parasol a girl. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.relief import relief
from baking.stage import bake_scene

import figures.head as head
from eastern import *
from lantern_kit import together
from townsfolk import KNEEL, LOOKS, WHISPER, arm, person

FAR_SHORE = 742
HAZY = ('#8f8f92', '#a09c92', '#b3aa94', '#cbb998', '#e2cba2')
SHORE = [
    (1090, 780),
    (1106, 900),
    (1130, 1030),
    (1180, 1150),
    (1300, 1270),
    (1440, 1380),
    (1540, 1500),
    (1680, 1640),
    (1880, 1760),
    (2090, 1880),
    (2230, 2080),
]
ISLAND = [(2790, 1010), (2520, 1000), (2300, 1044), (2150, 1130), (2180, 1240), (2340, 1318), (2560, 1350), (2790, 1340)]
BRIDGE = Arch(1190, 2250, 1196, 956)
HOUSE = dict(floor=1082, veranda=1152, ground=1310, right=1010)
EAVES = Roof(-150, 800, 196, 566, 330, 70)


def on_land(x, y):
    edge = along(SHORE, y)
    return edge is not None and x < edge - 12


def on_island(x, y):
    return 1020 < y < 1330 and x > 2190 + abs(y - 1170) ** 2 / 120


def sky(p):
    r = p.r
    p.path(box(0, 0, W, 800), p.lin((0, '#7f8fc4'), (0.3, '#b8a4cc'), (0.58, '#f0b6ae'), (0.8, '#fdd2a0'), (1, '#ffe9b8')))
    p.path(oval(1330, 420, 760, 560), p.rad((0, '#fff2c4/.95'), (0.3, '#ffdc9c/.6'), (1, '#ffc890/0')))
    p.path(oval(1330, 420, 104, 104), p.rad((0, '#fffdf0'), (0.8, '#fff3cc'), (1, '#ffe9b0')))
    for x, y, w in ((1290, 140, 480), (1700, 90, 420), (1560, 300, 300), (1130, 330, 260), (1840, 200, 260)):
        evening_cloud(p, x, y, w)
    far = [
        (900, 560),
        (1080, 470),
        (1240, 520),
        (1500, 400),
        (1700, 250),
        (1760, 238),
        (1830, 262),
        (2010, 410),
        (2300, 520),
        (2760, 470),
    ]
    with p.group(clip=misty_hill(p, far, '#a79cc6', 720)):
        snow = (
            'M1560 380L1690 250L1760 220L1840 250L1990 400L1930 372L1900 396L1868 340L1846 380L1812 318L1780 366L1750 322L1716 384'
        )
        p.path(snow + 'L1694 340L1656 396L1640 356Z', p.lin((0, '#fffaf2'), (0.6, '#fff0e6/.95'), (1, '#e6cfe0/.6')))
        p.path('M1770 220L1990 400L1930 372L1900 396L1868 340L1846 380L1812 318Z', '#a98cc0', 'opacity=".42"')
    misty_hill(
        p, [(900, 590), (1120, 560), (1330, 610), (1560, 540), (1800, 590), (2080, 500), (2330, 570), (2760, 520)], '#a58cb0', 740
    )
    misty_hill(p, [(900, 690), (1180, 640), (1400, 672), (1640, 600), (1900, 650), (2200, 620), (2760, 640)], '#947f9c', 760)
    with p.group(blur=10):
        for _ in range(16):
            p.path(
                oval(r.uniform(1050, 2732), r.uniform(560, 700), r.uniform(120, 330), r.uniform(5, 14)), '#ffeed8', 'opacity=".5"'
            )
    pagoda(p, 1600, 716, 0.98)
    blossom(p, [(x, 728 + r.uniform(-12, 4), r.uniform(22, 46)) for x in range(1060, 2760, 30)], 8, HAZY, 0)
    blossom(
        p,
        [
            (x, 716 + r.uniform(-14, 6), r.uniform(24, 50))
            for x in (1130, 1180, 1290, 1330, 1470, 1520, 1760, 1810, 1850, 1980, 2040, 2100)
        ],
        8,
        MISTY_BLOSSOM,
        0,
    )


def pond(p):
    r = p.r
    d = box(1040, FAR_SHORE, W - 1040, H - FAR_SHORE)
    p.path(d, p.lin((0, '#ffdcae'), (0.12, '#efb9a4'), (0.3, '#a99ca4'), (0.55, '#56868a'), (1, '#1f5560')))
    with p.group(clip=d):
        with p.group(blur=4, op=0.5, tf=f'translate(0,{2*FAR_SHORE}) scale(1,-1)'):
            for x in range(1060, 2760, 30):
                p.path(oval(x, 726, 32, r.uniform(30, 56)), r.choice(('#8b8f86', '#d9a8b0', '#a9a48c')))
            pagoda(p, 1600, 716, 0.98)
        with p.group(blur=4, op=0.42, tf='translate(0,2010) scale(1,-.62)'):  # the bridge, upside down
            p.line(smooth(BRIDGE.line()), '#6f2030', 46)
            p.line(smooth(BRIDGE.line(-70)), '#b8403a', 20)
            for k in range(9):
                x = BRIDGE.left + (BRIDGE.right - BRIDGE.left) * k / 8
                p.line(f'M{x} {BRIDGE.y(x)}v-120', '#b8403a', 24)
        with p.group(blur=2, op=0.4, tf='translate(0,1700) scale(1,-.95)'):
            water_gate(p, 1950, 872, 0.74)
        with p.group(blur=24, op=0.34):
            p.path(oval(2540, 1490, 340, 130), '#e795b0')
        p.path(oval(1940, 1010, 800, 50), '#ffe6c0', 'opacity=".12" filter="url(#b10)"')
        for _ in range(520):
            k = r.random() ** 1.4
            y = FAR_SHORE + 6 + k * 1290
            w = 14 + k * 150 * r.random()
            tone = r.choice(('#fff0d0', '#ffd9c0', '#ffffff', '#1c4a58', '#2a5f6a'))
            p.path(oval(r.uniform(1050, W + 40), y, w, 1.2 + k * 3), tone, f'opacity="{r.uniform(.14,.42):.2f}"')
        for _ in range(330):  # the sun's road
            k = r.random()
            y = FAR_SHORE + 4 + k * 420
            p.path(
                oval(1345 + r.gauss(0, 26 + k * 90), y, 6 + k * 20, 1.4 + k * 2.4), '#fff6d4', f'opacity="{r.uniform(.4,.95):.2f}"'
            )
        for x, y, s, a, c in (
            (1760, 1420, 0.9, 20, ('#f6efe2', '#ee7a3c')),
            (1900, 1500, 1.0, 160, ('#ffb24a', '#f6863a')),
            (2010, 1330, 0.75, -30, ('#f6efe2', '#d8483c')),
            (1790, 1680, 1.1, 200, ('#f6efe2', '#d8483c')),
            (2100, 1690, 1.1, 40, ('#f4c04a', '#f0a23a')),
            (2330, 1710, 1.1, 10, ('#f6efe2', '#ee7a3c')),
            (1630, 1330, 0.7, 70, ('#ffb24a', '#f6863a')),
        ):
            koi(p, x, y, s, a, c)
    p.texture(d, 'ripple', 0.34)
    p.texture(d, 'rippleD', 0.3)


def ground(p):
    r = p.r
    land = smooth(SHORE) + f'L-20 {H+20}L-20 780Z'
    island = smooth(ISLAND) + 'Z'
    for d in (land, island):
        with p.group(blur=10, op=0.6, move=(14, 16)):
            p.path(d, '#12343c')
        p.path(d, p.lin((0, '#d8bc6c'), (0.35, '#9c9f52'), (1, '#4c7048')))
        p.texture(d, 'meadowD', 0.42)
        p.texture(d, 'meadowL', 0.30)
    turf(p, lambda x, y: on_land(x, y) and not on_gravel(x, y), 800, 2060, 7500, (6, 26), MOSS)
    turf(p, on_island, 1020, 1340, 2200, (8, 16), MOSS)
    with p.group(blur=24):  # low sun between long shadows
        for x, y, w, h in ((420, 1600, 560, 34), (1330, 1890, 330, 40), (600, 1960, 460, 46)):
            p.path(oval(x, y, w, h), '#24383c', 'opacity=".34"')
        for x, y, w, h in ((1180, 1440, 200, 40), (880, 1900, 300, 26), (1500, 1760, 200, 40), (2450, 1130, 240, 30)):
            p.path(oval(x, y, w, h), '#ffe08c', 'opacity=".5"')
    gravel(p)
    flagstones(p)
    rocks(p, SHORE, lambda y: 20 + (y - 780) * 0.062)
    rocks(p, ISLAND, lambda y: 40 + (y - 1000) * 0.05)
    fallen_petals(p, lambda x, y: on_land(x, y) or x > 1900, 1000, 2040, 900)


GRAVEL = [(-40, 1290), (1040, 1290), (1180, 1350), (1200, 1430), (1080, 1510), (820, 1548), (420, 1540), (-40, 1560)]


def on_gravel(x, y):
    return 1290 < y < 1545 and x < 1190 - abs(y - 1410) ** 2 / 150


def gravel(p):
    """raked into lines that run around the stones"""
    d = smooth(GRAVEL) + 'Z'
    with p.group(blur=4, op=0.5):
        p.line(d, '#4f5a30', 14)
    p.path(d, p.lin((0, '#c2ab9c'), (0.4, '#ecd9c2'), (1, '#f3e3cc')))
    p.texture(d, 'cloth', 0.4)
    with p.group(clip=d):
        for k in range(17):
            y = 1296 + k**1.18 * 9.4
            wave = smooth([(x, y + 5 * math.sin(x / 130 + k * 0.16)) for x in range(-40, 1260, 44)])
            p.line(wave, '#a58a80', 3 + k * 0.12, 0.55)
            with p.group(move=(0, 4)):
                p.line(wave, '#fffaf0', 2.6, 0.7)
    for a, b in zip(GRAVEL[1:], GRAVEL[2:]):  # an edging of small stones
        for k in range(int(math.hypot(b[0] - a[0], b[1] - a[1]) / 30)):
            t = k * 30 / math.hypot(b[0] - a[0], b[1] - a[1])
            x, y = a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t
            boulder(p, x, y + 10, 40, 24, mix('#a79c9c', '#7f7480', p.r.random()))


def flagstones(p):
    """from the house to the bridge, and to the viewer"""
    for x, y, w in (
        (880, 1392, 150), (1010, 1356, 130), (1120, 1306, 120), (1172, 1250, 110), (1010, 1452, 160), (1120, 1530, 184),
        (1190, 1630, 206), (1330, 1730, 226), (1420, 1850, 250), (1600, 1970, 280), (1340, 1990, 230),
    ):  # fmt: skip
        flagstone(p, x, y, w)


def house(p):
    floor, veranda, base, right = HOUSE.values()
    top = 560
    # under the floor
    p.path(box(-20, veranda, right + 60, base - veranda), p.lin((0, '#1c1216'), (1, '#4a3430')))
    for x in range(20, right, 46):
        p.path(box(x, veranda, 9, base - veranda - 14), '#5a3c2c', 'opacity=".5"')
    # the room: back wall with an alcove and shelves, mats on the floor
    room = box(330, top, 670, floor - top)
    p.path(room, p.lin((0, '#7a5236'), (0.5, '#d39a5c'), (1, '#b9803f')))
    p.texture(room, 'plaster', 0.3)
    p.path(oval(640, 800, 420, 300), p.rad((0, '#ffe2a0/.75'), (1, '#ffc870/0')))
    mats = poly(((330, floor), (1000, floor), (940, 992), (390, 992)))
    p.path(mats, p.lin((0, '#a89a58'), (1, '#d8c883')))
    p.texture(mats, 'grainH', 0.35)
    for a, b in ((480, 500), (662, 666), (848, 832)):
        p.line(f'M{a} {floor}L{b} 992', '#3a4a3c', 9, 0.9)
    alcove = box(396, 620, 236, 350)
    p.path(alcove, p.lin((0, '#8f6a40'), (1, '#c99a5e')))
    p.path(box(396, 620, 60, 350), p.lin((0, '#2a1410/.4'), (1, '#2a1410/0'), to=(1, 0)))
    hanging_picture(p, 458, 640, 112, 244)
    wood(p, box(386, 968, 256, 26, 3), '#5a3524')
    for x, y, w in ((652, 750, 160), (760, 866, 190), (652, 984, 298)):
        p.shadow(box(x, y, w, 14), 10, 0.5, 4, 14)
        wood(p, box(x, y, w, 16, 3), '#6b4028')
    wood(p, box(806, 750, 10, 118), '#5a3524', 'V')
    wood(p, box(632, 580, 22, 414), lt(CEDAR, 0.12), 'V')
    p.path(room, p.lin((0, '#1c1014/.6'), (0.3, '#1c1014/.1'), (1, '#1c1014/0')))
    paper_door(p, -150, 640, 166, floor - 640, 0.6)
    paper_door(p, 14, 640, 166, floor - 640, 0.75)
    paper_door(p, 174, 640, 166, floor - 640, 0.9)
    paper_door(p, 852, 640, 152, floor - 640, 0.55)
    # frieze, beams and posts
    p.path(box(-20, top, right + 20, 82), p.lin((0, '#a88a68'), (1, '#f0dcb4')))
    for x in range(-10, right, 22):
        p.path(box(x, top, 6, 82), dk(CEDAR, 0.2))
    p.shadow(box(-20, 630, right + 20, 18), 10, 0.5, 0, 12)
    wood(p, box(-20, 626, right + 30, 22), lt(CEDAR, 0.05))
    # veranda
    planks = poly(((-20, floor), (right, floor), (right + 36, veranda), (-20, veranda)))
    p.path(planks, p.lin((0, dk(CEDAR, 0.1)), (1, lt(CEDAR, 0.42))))
    with p.group(clip=planks):
        for k in range(1, 4):
            y = floor + (veranda - floor) * (k / 4) ** 1.2
            p.line(f'M-20 {y:.0f}H{right+60}', dk(CEDAR, 0.6), 3, 0.7)
    p.texture(planks, 'grainH', 0.5)
    p.path(planks, p.lin((0, '#1c1014/.5'), (0.5, '#1c1014/0')))
    p.shadow(box(-20, veranda, right + 56, 26), 10, 0.6, 0, 18)
    wood(p, box(-20, veranda, right + 58, 28, 4), lt(CEDAR, 0.16))
    for x in (60, 370, 680, 990):
        stone(p, x - 34, base - 34, 84, 46, GRANITE)
        wood(p, box(x, veranda + 28, 30, base - veranda - 56), dk(CEDAR, 0.15), 'V')
    # the step before the open door
    p.shadow(oval(730, 1318, 170, 16), 10, 0.7, 10, 4)
    p.path(box(572, 1262, 310, 54, 12), p.lin((0, '#8f8688'), (1, '#4a4248')))
    top = poly(((604, 1222), (850, 1222), (884, 1268), (570, 1268)))
    p.path(top, p.lin((0, '#a59a9a'), (1, '#d8ccc4')), 'stroke="#c9bdb6" stroke-width="8" stroke-linejoin="round"')
    p.texture(box(566, 1218, 322, 98, 12), 'rough', 0.45)
    roof(p, EAVES)
    for x in (14, 986):
        d = box(x, 596, 28, veranda - 596)
        p.shadow(d, 10, 0.5, 14, 4)
        wood(p, d, CEDAR, 'V')


def hanging_picture(p, x, y, w, h):
    """a mountain in ink"""
    p.shadow(box(x, y, w, h), 4, 0.5, 6, 7)
    p.path(box(x, y, w, h), p.lin((0, '#5f7a70'), (1, '#46605a')))
    p.path(box(x + 12, y + 34, w - 24, h - 62), '#f3e6c8')
    with p.group(clip=box(x + 12, y + 34, w - 24, h - 62)):
        p.path(oval(x + 74, y + 74, 15, 15), '#d9583f')
        for dx, top, c in ((20, 84, '#b3aba0'), (56, 108, '#8a8684'), (30, 146, '#5f5f62')):
            p.path(
                f'M{x+dx-60} {y+210}Q{x+dx-16} {y+top+20} {x+dx} {y+top}Q{x+dx+16} {y+top+30} {x+dx+70} {y+210}Z',
                p.lin((0, c), (1, c + '/0')),
            )
    for dy in (-4, h - 5):
        p.path(box(x - 8, y + dy, w + 16, 10, 5), p.lin((0, '#a8764a'), (1, '#4a2a1c')))


def back():
    p = Pic(seed=21)
    sky(p)
    with p.group(blur=10):
        p.path(oval(1900, FAR_SHORE, 1000, 9), '#fff0d4', 'opacity=".8"')
    pond(p)
    water_gate(p, 1950, 872, 0.74)
    ground(p)
    for x, h, w, lean in ((1046, 560, 20, 0.10), (1080, 470, 17, 0.16), (1018, 640, 22, 0.05)):
        bamboo(p, x, 1190, h, w, lean, 90)
    house(p)
    deck(p, BRIDGE, Arch(1236, 2204, 1150, 906), 1262)
    return p


def cherry_tree(p):
    c = '#6f4c50'
    with p.group(blur=24, op=0.5):
        p.path(oval(2560, 1290, 300, 46), '#2a3020')
    for q, w in (
        ([(2490, 980), (2400, 800), (2200, 660), (2010, 540)], 76),
        ([(2500, 860), (2560, 690), (2660, 560), (2740, 480)], 76),
        ([(2490, 960), (2430, 760), (2350, 560), (2290, 330)], 62),
    ):
        limb(p, q, w, 20, c)
    for root in (
        [(2500, 1120), (2462, 1222), (2390, 1276), (2330, 1288)],
        [(2530, 1130), (2566, 1230), (2630, 1280), (2690, 1286)],
    ):
        limb(p, root, 90, 12, c)
    limb(p, [(2508, 1302), (2540, 1160), (2476, 1010), (2492, 860), (2530, 640)], 140, 66, c)
    for x in range(2380, 2640, 10):
        blades(p, x, 1310 + p.r.uniform(-8, 8), 26, 4, 0.5, MOSS)
    crown = []
    for y, x0, R in (
        (630, 2060, 84),
        (560, 1950, 92),
        (470, 1890, 100),
        (380, 1930, 108),
        (280, 1960, 112),
        (180, 2040, 114),
        (80, 2130, 112),
        (-10, 2240, 112),
    ):
        for x in range(x0, 2790, 118):
            crown.append((x + p.r.uniform(-30, 30), y + p.r.uniform(-46, 46), R * p.r.uniform(0.78, 1.16)))
    blossom(p, sorted(crown, key=lambda clump: -clump[1]), 19)


def mid():
    p = Pic(seed=9)
    railing(p, BRIDGE, 9, 112)
    cherry_tree(p)
    stone_lantern(p, 2300, 1264, 0.8)
    azaleas(p, 1092, 1250, 66, ('#d9567c', '#f08aa4'))
    azaleas(p, 2690, 1300, 70, ('#fff0ea', '#f6c9d2'))
    return p


# ================================================================ who is there
GIRL = dict(LOOKS['girl'], robe='#e8507a', collar='#fff2dc', sash='#f0b23c', trousers='#8a3a5c')
MOTHER = dict(LOOKS['seller'], hat=None, hair='#2a2030', robe='#4f86a8', collar='#fbeccb', sash='#e8b04c')
AUNT = dict(LOOKS['seller'], hat=None, hair='#4a3030', robe='#7a9a5c', collar='#fbeccb', sash='#c8504a', face=dict(lashes=0.8, iris='#4a3a28', lips='#c8505a', blush=0.6, nose=0.9, brows=15, outline=head.shape(1.06, 0, 1.0, head.BROAD)))


def cup(p):
    """of tea"""
    with relief(p, 70):
        p.path(smooth([(-64, -70), (64, -70), (58, 30), (30, 62), (-30, 62), (-58, 30)], True), '#dfe8d8')
    p.path(oval(0, -68, 54, 15), '#8aa04a')


def flying():
    """she didn't let go; her grandfather has a foot"""
    p = Pic((1160, 100, 1990, 980), 11)
    turn, s, x, y = math.radians(-30), 0.22, 1566, 788
    u, v = 392 * s, -1900 * s
    hand = x + u * math.cos(turn) - v * math.sin(turn), y + u * math.sin(turn) + v * math.cos(turn)
    with p.group(tf=f'translate({hand[0]:.0f},{hand[1]:.0f}) rotate(-16)'):
        bamboo(p, 0, 56, 190, 11, 0, 0)
        parasol(p, 0, -120, 176, '#2f8f94', 22)
    person(p, 1806, 984, 0.2, MOTHER, near=arm((330, -1130), (500, -1390), 'open'), far=arm((-320, -1000), (-340, -800), 'open'), mood='oh', nod=-5, flip=True, gaze=(0.3, -0.2))
    person(p, x, y, s, GIRL, near=arm((350, -1420), (384, -1800), 'hold', over=True), far=arm((-330, -1100), (-470, -1330), 'open'), mood='joy', nod=6, gaze=(0.1, 0.35), turn=-30)
    person(p, 1690, 988, 0.2, LOOKS['master'], near=arm((330, -1150), (540, -1080), 'hold'), far=arm((250, -1050), (440, -960), 'open'), mood='strain', nod=-4, lean=6, gaze=(0.3, -0.2), flip=True)
    return p


def guests():
    """one has seen it, one still enjoys her tea"""
    p = Pic((110, 1380, 1160, 1850), 12)
    for x in (262, 976):
        p.path(oval(x, 1812, 120, 16), '#1c2c20', 'opacity=".45" filter="url(#b10)"')
    person(p, 262, 1806, 0.29, AUNT, KNEEL, near=arm((320, -1010), (250, -1170), 'hold', over=True, holds=cup), far=arm((260, -960), (330, -1150), 'hold'), mood='blink', nod=3)
    person(p, 976, 1806, 0.29, dict(LOOKS['boatman'], hat=None, robe='#5c5a94', collar='#e8d8b4', sash='#c8783c'), KNEEL, near=WHISPER, far=arm((-310, -1180), (-360, -1500), 'point'), mood='whisper', nod=-6, flip=True, gaze=(0.4, 0))
    return p


def punt(p, part):
    """a flat boat by the shore; 'front' is the near side, which hides what lies in it"""
    x, y = 2270, 1560
    if part == 'back':
        p.path(oval(x + 16, y + 66, 260, 22), '#0c2a34', 'opacity=".6" filter="url(#b10)"')
        inside = f'M{x-262} {y-30}L{x-190} {y-44}H{x+190}L{x+262} {y-30}L{x+214} {y+14}H{x-214}Z'
        p.path(inside, p.lin((0, '#4a2c20'), (1, '#7a5036')))
        p.texture(inside, 'grainH', 0.5)
        for dx in (-120, 90):
            wood(p, poly(((x + dx, y - 46), (x + dx + 40, y - 46), (x + dx + 46, y + 14), (x + dx - 6, y + 14))), '#b98a5c', 'H')
        return
    side = f'M{x-268} {y-34}L{x-216} {y+8}H{x+216}L{x+268} {y-34}L{x+232} {y+54}Q{x+214} {y+66} {x+190} {y+66}'
    side += f'H{x-190}Q{x-214} {y+66} {x-232} {y+54}Z'
    wood(p, side, '#a06a44')
    for k in (0.3, 0.62):
        p.line(f'M{x-244} {y+8+k*52:.0f}H{x+244}', dk('#a06a44', 0.6), 3, 0.6)
    wood(
        p,
        poly(
            (
                (x - 272, y - 38),
                (x - 216, y + 2),
                (x + 216, y + 2),
                (x + 272, y - 38),
                (x + 280, y - 26),
                (x + 220, y + 18),
                (x - 220, y + 18),
                (x - 280, y - 26),
            )
        ),
        '#c99a68',
    )
    p.line(f'M{x-196} {y+67}h120M{x-40} {y+68}h150M{x+136} {y+67}h50', '#fff0d8', 4, 0.5)


def mat(p):
    """woven, with dark borders; on it a lacquered table and two cushions"""
    q = ((250, 1640), (1000, 1628), (1090, 1872), (130, 1890))
    at = patch(q)
    d = poly(q)
    p.shadow(d, 10, 0.6, 8, 14)
    p.path(d, p.lin((0, '#cbbd78'), (1, '#e6d89c')))
    with p.group(clip=d):
        for k in range(150):
            v = k / 150
            p.line(poly((at(0, v), at(1, v)), False), p.r.choice(('#8f8a4a', '#fff4c4', '#a89c58')), 2, 0.35)
    p.texture(d, 'grainH', 0.3)
    for u0, u1, v0, v1 in ((0, 1, 0, 0.07), (0, 1, 0.91, 1), (0.488, 0.512, 0, 1)):
        border = poly((at(u0, v0), at(u1, v0), at(u1, v1), at(u0, v1)))
        p.path(border, p.lin((0, '#2f5560'), (1, '#24414e')))
        for k in range(40 if u1 - u0 > 0.5 else 0):
            x, y = at((k + 0.5) / 40, (v0 + v1) / 2)
            p.path(poly(((x - 7, y), (x, y - 4), (x + 7, y), (x, y + 4))), '#d9b25e', 'opacity=".8"')
    for x, y, c in ((262, 1812, '#d99436'), (960, 1790, '#4a5f92')):
        d = smooth(
            [
                (x - 84, y - 26),
                (x, y - 34),
                (x + 84, y - 26),
                (x + 98, y + 4),
                (x + 92, y + 32),
                (x, y + 40),
                (x - 92, y + 32),
                (x - 98, y + 4),
            ],
            True,
        )
        p.shadow(d, 10, 0.6, 6, 10)
        p.path(d, p.lin((0, lt(c, 0.4)), (0.45, c), (1, dk(c, 0.45))))
        with p.group(clip=d):
            for k in range(-9, 10):
                for j in range(-3, 4):
                    p.path(oval(x + k * 22 + j % 2 * 11, y - 2 + j * 12, 4.5, 2.6), lt(c, 0.65), 'opacity=".6"')
        p.texture(d, 'cloth', 0.3)
        p.line(f'M{x-97} {y+6}Q{x} {y+22} {x+97} {y+6}', dk(c, 0.5), 3, 0.6)
        p.path(oval(x, y - 8, 9, 5), lt(c, 0.6))
    p.shadow(poly(((390, 1770), (860, 1770), (880, 1822), (370, 1822))), 10, 0.7, 10, 0)
    c = '#7a2a2c'
    for x in (386, 812):
        wood(p, f'M{x} 1750h54q-8 30 2 64h-56q10 -34 0 -64Z', dk(c, 0.25), 'V', 0.3)
    top = poly(((408, 1642), (842, 1642), (892, 1738), (358, 1738)))
    p.path(top, p.lin((0, '#8f3a34'), (0.5, '#a8493c'), (1, '#c8674c')))
    with p.group(clip=top):
        p.path(poly(((520, 1630), (640, 1630), (560, 1750), (420, 1750))), '#ffe0b8', 'opacity=".20" filter="url(#b10)"')
        p.line(top, '#e0a860', 5, 0.8)
    wood(p, box(354, 1738, 542, 24, 5), c, 'H', 0.3)
    p.line('M362 1741H888', '#f0b890', 3, 0.7)


def basin(p, x, y):
    """a hollowed stone that a bamboo pipe fills"""
    p.shadow(oval(x + 30, y, 116, 20), 10, 0.6, 0, 0)
    boulder(p, x, y, 190, 118, '#9c949c')
    p.path(oval(x - 4, y - 98, 66, 17), '#5a5560')
    p.path(oval(x - 4, y - 95, 58, 13), p.lin((0, '#3f7078'), (1, '#a8cfc8')))
    p.path(oval(x - 14, y - 95, 20, 4), '#fff8e4', 'opacity=".7"')
    bamboo(p, x + 92, y - 10, 210, 22, 0, 0)
    with p.group(tf=f'translate({x+100},{y-196}) rotate(-104)'):
        bamboo(p, 0, 0, 130, 18, 0, 0)
    p.line(f'M{x-22} {y-160}Q{x-28} {y-130} {x-24} {y-98}', '#eaf6ee', 5, 0.85)


def low():
    p = Pic(seed=4)
    mat(p)
    basin(p, 1400, 1540)
    for x, y, w, h in ((1830, 1420, 150, 50), (1960, 1462, 190, 62), (2620, 1764, 240, 84), (2420, 1810, 170, 56)):
        boulder(p, x, y, w, h, '#948c96', 1)
        waterline(p, x, y, w)
    punt(p, 'back')
    for x, y, s in (
        (1700, 1500, 44),
        (1790, 1560, 56),
        (2060, 1590, 50),
        (2180, 1740, 66),
        (2330, 1920, 78),
        (2080, 1800, 54),
        (2690, 1640, 60),
        (2520, 1440, 40),
        (1660, 1250, 30),
        (1950, 1290, 34),
    ):
        lily_pad(p, x, y, s)
    return p


def near():
    p = Pic(seed=6)
    punt(p, 'front')
    p.path(oval(250, 1712, 110, 9), '#1c2c20', 'opacity=".5" filter="url(#b4)"')
    bamboo(p, 160, 1716, 300, 20, 0.08, 0)
    for x in range(140, 184, 7):
        blades(p, x, 1722, 26, 4, 0.5, MOSS)
    parasol(p, 196, 1416, 330)
    return p


def front():
    """plants at the lower edge frame the scene"""
    p = Pic(seed=8)
    r = p.r
    for x in range(2380, 2760, 30):
        iris(p, x + r.uniform(-12, 12), 2070, r.uniform(190, 330), r.choice(('#7a5cc0', '#9a7ad8', '#5a4aa8', '#d8c8f4')))
    foliage(p, [(-10, 2040, 120), (150, 2070, 100), (40, 1960, 90)], 30, PINE, gloom=0.1)
    blooms(p, 50, 1990, 150, 60, 20, ('#e0607f', '#f49ab0', '#fbd0d4'))
    for x in range(180, 420, 12):
        blades(p, x, 2064, r.uniform(50, 110), 4, 0.4)
    limb(p, [(-30, 40), (120, 66), (260, 44), (400, 78)], 34, 10, '#6f4c50')  # a bough of another tree
    limb(p, [(110, 64), (190, 120), (250, 180)], 16, 6, '#6f4c50')
    clumps = (
        (20, 130, 62),
        (150, 150, 46),
        (250, 190, 40),
        (390, 96, 42),
        (300, 70, 52),
        (200, 60, 60),
        (90, 50, 74),
        (-10, 30, 80),
        (180, -10, 70),
        (310, -6, 54),
    )
    blossom(p, clumps, 22, gloom=0.05)
    return p


FAR_ITEMS = """
dragon 1110 250 200 0 air
parachute 1700 210 150 8 air
black-cat 490 160 116 0 ridge
monkey 730 162 140 0 ridge
kite 620 460 160 24 wall
maple-leaf 330 430 86 -20 flat
sailboat 1420 812 92 0 water
swan 1290 900 92 0 water
amphora 600 968 130 0 on
japanese-dolls 706 750 92 0 on
crystal-ball 790 750 84 0 on
abacus 806 866 86 0 on
books 700 992 88 0 on
banjo 452 1072 190 8 on
kimono 170 960 210 0 nail
folding-hand-fan 930 800 92 0 nail
red-paper-lantern 256 756 110 0 wall
red-paper-lantern 620 756 110 0 wall
red-paper-lantern 930 756 110 0 wall
wind-chime 426 772 126 0 air
cat 80 1140 150 0 on
basket 300 1142 116 0 on
drum 900 1140 110 0 on
raccoon 470 1300 110 0 on
mans-shoe 800 1258 60 0 on
thong-sandal 690 1256 66 0 on
panda 1096 1224 118 0 on
fox 2430 1120 112 0 grass
"""
MID_ITEMS = """
parrot 2130 470 140 0 bloom
sloth 2330 300 140 0 bloom
peach 2010 370 84 0 bloom
peach 2460 590 84 10 bloom
peach 2240 130 84 -8 bloom
peach 2640 230 84 0 bloom
love-letter 2290 560 78 -12 bloom
balloon 2480 180 150 10 bloom
old-key 2500 1190 112 -40 nail
lizard 2500 1020 116 20 wall
peacock 2420 1304 150 0 grass
carp-streamer 2644 1180 158 0 grass
"""
LOW_ITEMS = """
teapot 462 1690 104 0 on
sushi 580 1676 72 0 on
sake 764 1684 108 0 on
teacup-without-handle 660 1720 98 0 on
dango 560 1732 80 0 on
fortune-cookie 816 1732 74 0 on
mouse 626 1824 78 0 on
mahjong-red-dragon 480 1876 92 0 on
auto-rickshaw 700 1500 170 0 on
duck 1836 1382 96 0 on
flamingo 1980 1412 180 0 on
octopus 2640 1480 90 0 water
luggage 2170 1590 130 0 on
fishing-pole 2380 1590 180 0 on
"""
NEAR_ITEMS = """
snail 330 1350 76 0 on
rabbit 1290 1660 136 0 grass
backpack 1500 1830 150 0 grass
camera 1590 1850 110 0 grass
goose 1960 2010 180 0 grass
"""
FOR_COINS = """
20 1390  1180 1390  1230 1560  1560 1620  1800 1760  1920 1900  2040 2030  20 2030
"""
LAYERS = [(back, FAR_ITEMS, FOR_COINS), (together(flying, mid), MID_ITEMS), (together(low, guests), LOW_ITEMS), (near, NEAR_ITEMS), (front, '')]


def light():
    p = Pic(seed=1)
    p.path(box(0, 0, W, H), p.rad((0, '#ffd09a/.30'), (0.45, '#ffb98a/.12'), (1, '#ffb080/0'), at=(0.42, 0.2, 0.7)))
    return p


def bake(folder):
    bake_scene(folder, 'asian_garden', LAYERS, light)
