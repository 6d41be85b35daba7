"""A temple that the jungle has taken back: a film is made here, and a butterfly tickles the stone face, which is about to sneeze. Pictures from back to front."""
from baking.paint import *
from baking.relief import relief
from baking.stage import bake_scene

from boxes import tin
from figures.brush import curve, ribbon
from lantern_kit import together
from townsfolk import FAR_ON_HIP, LOOKS, arm, person

STONE = '#b8a468'
JUNGLE = ('#0f382a', '#1c6038', '#3c9440', '#86c444', '#e0ea70')
DEEP = ('#2c5a50', '#3c7260', '#5a9070', '#8cb488', '#c9d8a4')
FACE = 1366, 640  # the middle between its eyes
MOUTH = dict(x=1366, top=906, foot=1290, w=420)
STEPS = [(1290, 560), (1346, 640), (1410, 730), (1484, 830)]  # height of their edge, half their width


def far_trees(p):
    """mist and light between trunks"""
    r = p.r
    p.path(box(0, 0, W, H), p.lin((0, '#9ad698'), (0.3, '#e6f4b0'), (0.55, '#9ccc84'), (1, '#2f5a48')))
    p.path(oval(640, 160, 1200, 900), p.rad((0, '#fffbd8/.95'), (0.4, '#f4f2b4/.5'), (1, '#f4f2b4/0')))
    for k in range(30):
        x, t = r.uniform(-40, W + 40), k / 29
        c = mix('#b9d2a4', '#3a6450', t)
        w = 30 + 60 * t
        limb(p, [(x, 1330), (x + r.uniform(-30, 30), 700), (x + r.uniform(-60, 60), -40)], w * 1.3, w * 0.8, c)
        cols = tuple(mix(q, '#d3e2b0', 0.8 - 0.6 * t) for q in JUNGLE)
        for _ in range(2):
            u, v = x + r.uniform(-220, 220), r.uniform(-20, 620)
            foliage(p, [(u + a * 70, v + b * 34, r.uniform(50, 96), 0.62) for a, b in ((-1, 1), (1, 1), (0, 0))], 19, cols, 0.8, contrast=0.7)
        if k % 7 == 6:
            with p.group(blur=24, op=0.5):
                p.path(box(-80, 700, W + 160, 420), '#e9f0c6')
    for row, (y, size) in enumerate(((1130, 60), (1220, 80))):  # undergrowth
        cols = tuple(mix(q, '#b9d2a0', 0.5 - 0.3 * row) for q in JUNGLE)
        for x in range(-60, W + 100, int(size * 1.5)):
            if x < 420 or x > 2330:
                foliage(p, [(x + r.uniform(-20, 20), y + r.uniform(-50, 40), size * r.uniform(0.8, 1.4), 0.8)], 22 + 8 * row, cols, 0.9)


def waterfall(p, x, top, foot, w):
    """rain runs off somewhere above"""
    d = f'M{x-w*.5} {top}H{x+w*.4}Q{x+w*.5} {(top+foot)/2} {x+w*.7} {foot}H{x-w*.7}Q{x-w*.5} {(top+foot)/2} {x-w*.5} {top}Z'
    p.path(d, p.lin((0, '#ffffff/.2'), (0.2, '#f4fff4/.85'), (1, '#ffffff/.95')))
    with p.group(clip=d):
        for _ in range(60):
            a = p.r.uniform(-0.7, 0.7) * w
            p.line(f'M{x+a*.7:.0f} {top}L{x+a:.0f} {foot}', p.r.choice(('#8fc0a8', '#ffffff', '#c9e6d0')), p.r.uniform(2, 6), 0.6)
    with p.group(blur=24):
        p.path(oval(x, foot, w * 1.5, w * 0.6), '#ffffff', 'opacity=".8"')


def block(p, x, y, w, h, c, moss=0.4):
    """a squared stone, worn at its corners"""
    r = p.r
    k = lambda: r.uniform(2, 9)
    d = smooth([(x + k(), y + k()), (x + w / 2, y + k() * 0.4), (x + w - k(), y + k()), (x + w - k() * 0.4, y + h / 2), (x + w - k(), y + h - k()), (x + w / 2, y + h - k() * 0.4), (x + k(), y + h - k()), (x + k() * 0.4, y + h / 2)], True)
    t = mix(c, r.choice(('#c2ae7e', '#7a8a66', '#94906e')), r.random() * 0.6)
    p.path(d, p.lin((0, lt(t, 0.35)), (0.25, t), (1, dk(t, 0.45)), to=(0.35, 1)))
    bevel(p, d, t, 3)
    if r.random() < moss:
        p.path(oval(x + w * r.uniform(0.2, 0.8), y + r.uniform(2, 14), w * r.uniform(0.2, 0.45), h * 0.16), r.choice(('#7f9c3f', '#a3b552', '#5d8440')), 'opacity=".75" filter="url(#b2)"')


def masonry(p, d, area, row, c=STONE, moss=0.3):
    x0, y0, x1, y1 = area
    p.path(d, '#232c1c')
    with p.group(clip=d):
        y, odd = y0, 0
        while y < y1:
            h = row * p.r.uniform(0.85, 1.15)
            x = x0 - odd * row
            while x < x1:
                w = row * p.r.uniform(1.3, 2.3)
                block(p, x + 2, y + 2, w - 4, h - 4, c, moss)
                x += w
            y, odd = y + h, 1 - odd
    p.texture(d, 'rough', 0.5)


def shrine(p):
    """two side towers and the wall between them"""
    for x, w, top in ((560, 420, 330), (2172, 420, 330)):
        for k, (inset, y, h) in enumerate(((0, 900, 400), (36, 700, 210), (76, 530, 180), (122, 400, 140), (160, 300, 110))):
            d = box(x - w / 2 + inset, y, w - 2 * inset, h, 6)
            p.shadow(d, 10, 0.5, 8, 0, '#0c1c18')
            masonry(p, d, (x - w / 2 + inset, y, x + w / 2 - inset, y + h), 66, STONE, 0.4)
            ledge = box(x - w / 2 + inset - 16, y - 18, w - 2 * inset + 32, 34, 8)
            p.shadow(ledge, 4, 0.6, 4, 14, '#0c1c18')
            p.path(ledge, p.lin((0, '#c9cba8'), (0.4, STONE), (1, dk(STONE, 0.5))))
            p.texture(ledge, 'rough', 0.5)
        niche = f'M{x-70} {1240}V{1010}Q{x} {900} {x+70} {1010}V{1240}Z'
        p.path(niche, p.lin((0, '#0f1c1a'), (1, '#2c3c34')))
        p.line(niche, lt(STONE, 0.3), 12, 0.8)
        p.line(niche, dk(STONE, 0.5), 4, 0.8)
    wall = box(740, 420, 1252, 900)
    masonry(p, wall, (740, 420, 1992, 1320), 78, dk(STONE, 0.08), 0.35)
    p.path(wall, p.lin((0, '#10241e/.1'), (1, '#10241e/.45')))


def face(p):
    """broad and calm, of large blocks; its mouth is a way in"""
    x, y = FACE
    head = smooth([(x - 470, y + 640), (x - 500, y + 300), (x - 490, y - 20), (x - 440, y - 260), (x - 300, y - 420), (x, y - 480), (x + 300, y - 420), (x + 440, y - 260), (x + 490, y - 20), (x + 500, y + 300), (x + 470, y + 640)]) + 'Z'
    p.shadow(head, 24, 0.7, 20, 10, '#0c1c18')
    p.path(head, p.rad((0, '#ffe9a8'), (0.45, '#d0b674'), (1, '#5f6a3c'), at=(0.34, 0.28, 0.85)))
    with p.group(clip=head):
        for row in range(9):  # joints
            v = y - 400 + row * 128
            p.line(f'M{x-520} {v+16}Q{x} {v-22} {x+520} {v+16}', '#3c4a42', 6, 0.45)
            p.line(f'M{x-520} {v+22}Q{x} {v-16} {x+520} {v+22}', '#e6e6c4', 3, 0.35)
            for k in range(-4, 5):
                u = x + (k + row % 2 * 0.5) * 142
                p.line(f'M{u:.0f} {v}l{(u-x)*.02+3:.1f} 128', '#3c4a42', 6, 0.4)
        for side in (-1, 1):
            at = lambda u: x + side * u
            # brow, lid and eye
            p.path(f'M{at(60)} {y-80}Q{at(230)} {y-190} {at(400)} {y-60}Q{at(230)} {y-130} {at(60)} {y-80}Z', '#f0eec8', 'opacity=".75" filter="url(#b4)"')
            p.path(f'M{at(60)} {y-66}Q{at(230)} {y-120} {at(400)} {y-44}Q{at(230)} {y-70} {at(60)} {y-66}Z', '#2c3c34', 'opacity=".6" filter="url(#b4)"')
            eye = f'M{at(84)} {y+30}Q{at(220)} {y-70} {at(370)} {y+16}Q{at(226)} {y+76} {at(84)} {y+30}Z'
            p.path(eye, p.lin((0, '#8a8560'), (0.5, '#e0d6a4'), (1, '#7f7e5a')))
            p.line(eye, '#34443c', 9, 0.75)
            p.path(f'M{at(76)} {y+38}Q{at(226)} {y+92} {at(380)} {y+20}Q{at(226)} {y+70} {at(76)} {y+38}Z', '#f4f2cc', 'opacity=".6" filter="url(#b2)"')
            with p.group(clip=eye):  # it squints at its nose
                p.path(oval(at(146), y + 26, 44, 44), p.rad((0, '#6a7a70'), (1, '#28362f')))
                p.path(oval(at(146) - 14, y + 12, 10, 9), '#f4f2cc', 'opacity=".8"')
            for k in range(3):  # and wrinkles it
                p.line(f'M{at(40+k*12)} {y+44+k*38}Q{at(76+k*14)} {y+38+k*40} {at(100+k*16)} {y+62+k*38}', '#34443c', 8, 0.55)
                p.line(f'M{at(40+k*12)} {y+52+k*38}Q{at(76+k*14)} {y+46+k*40} {at(100+k*16)} {y+70+k*38}', '#f4f2cc', 5, 0.5)
            p.path(oval(at(330), y + 190, 150, 130), p.rad((0, '#e9e8c4/.5'), (1, '#e9e8c4/0')))  # cheek
            ear = f'M{at(452)} {y-60}Q{at(560)} {y-40} {at(530)} {y+120}Q{at(560)} {y+330} {at(490)} {y+360}Q{at(450)} {y+240} {at(456)} {y+100}Z'
            p.path(ear, p.lin((0, '#cdbf90'), (1, '#6f7250')))
            p.line(ear, '#34443c', 6, 0.6)
        nose = f'M{x-46} {y-10}Q{x-56} {y+120} {x-104} {y+176}Q{x-60} {y+226} {x} {y+214}Q{x+60} {y+226} {x+104} {y+176}Q{x+56} {y+120} {x+46} {y-10}Z'
        p.shadow(nose, 10, 0.5, 22, 18, '#1c2c26')
        p.path(nose, p.lin((0, '#b3a67c'), (0.4, '#efe2b0'), (1, '#8a8560'), to=(1, 0.4)))
        for side in (-1, 1):
            p.path(oval(x + side * 56, y + 196, 24, 13), '#2c3a34', 'opacity=".8"')
        band = f'M{x-500} {y-210}Q{x} {y-330} {x+500} {y-210}V{y-290}Q{x} {y-410} {x-500} {y-290}Z'
        p.path(band, p.lin((0, '#ecdca4'), (1, '#8f8a62')))
        p.line(f'M{x-500} {y-210}Q{x} {y-330} {x+500} {y-210}', '#34443c', 8, 0.6)
        for k in range(-5, 6):  # carved flowers
            u, v = x + k * 92, y - 262 - 60 * (1 - (k / 5.4) ** 2)
            for a in range(6):
                p.path(oval(u + 20 * math.cos(a * 1.047), v + 18 * math.sin(a * 1.047), 12, 11), '#e9e6c0' if a > 2 else '#6a7868', 'opacity=".8"')
            p.path(oval(u, v, 10, 10), '#4a5a50')
        p.texture(head, 'rough', 0.36)
        p.texture(head, 'plaster', 0.16)
        for _ in range(60):  # rain and moss have run down
            u = x + p.r.uniform(-480, 480)
            v = p.r.uniform(y - 420, y + 300)
            p.line(f'M{u:.0f} {v:.0f}v{p.r.uniform(60, 260):.0f}', p.r.choice(('#33443a', '#5d7a44', '#26382e')), p.r.uniform(4, 16), 0.16, 'filter="url(#b2)"')


def mouth(p, part):
    x, top, foot, w = MOUTH.values()
    hole = f'M{x-w/2} {foot}V{top+90}Q{x-w*.42} {top+10} {x-w*.2} {top+16}Q{x} {top+46} {x+w*.2} {top+16}Q{x+w*.42} {top+10} {x+w/2} {top+90}V{foot}Z'
    if part == 'back':
        p.path(hole, p.rad((0, '#ffe08a'), (0.3, '#e0a048'), (0.65, '#7a5a34'), (1, '#1c2420'), at=(0.5, 0.62, 0.6)))
        with p.group(clip=hole):
            for k in range(5):
                q = 0.9 - k * 0.13
                p.line(f'M{x-w/2*q} {foot}V{top+100+k*20}Q{x} {top+20+k*26} {x+w/2*q} {top+100+k*20}V{foot}', '#1c1c18', 8, 0.35)
            p.path(poly(((x - w / 2, foot), (x + w / 2, foot), (x + w * 0.3, foot - 80), (x - w * 0.3, foot - 80))), p.lin((0, '#b98a4c'), (1, '#8a7a5c')))
        return
    rim = f'M{x-w/2-12} {foot}V{top+90}Q{x-w*.44} {top-2} {x-w*.2} {top+4}Q{x} {top+34} {x+w*.2} {top+4}Q{x+w*.44} {top-2} {x+w/2+12} {top+90}V{foot}'
    with p.group(clip=box(x - w, top - 100, 2 * w, foot - top + 100)):
        with p.group(move=(10, 16)):
            p.line(rim, '#1c2c26', 70, 0.5, 'filter="url(#b10)"')
        p.line(rim, '#3c4630', 64)
        p.line(rim, '#a39a70', 54)
        with p.group(move=(-9, -9)):
            p.line(rim, '#dcdcb6', 18, 0.7, 'filter="url(#b4)"')
        for k in range(5):
            for side in (-1, 1):
                v = top + 130 + k * 62
                p.line(f'M{x+side*(w/2-16)} {v}h{side*54}', '#3c4a42', 5, 0.6)
    for k in range(6):  # teeth, above
        u = x - 130 + k * 52
        d = box(u - 24, top + 22 + abs(k - 2.5) * -4, 48, 54, 10)
        p.path(d, p.lin((0, '#7a7654'), (1, '#f0e4b8')))
        p.line(d, '#34443c', 4, 0.6)


def floor(p):
    """slabs that run to one point, with grass in their joints and the sky on them"""
    r, eye = p.r, (1366, 860)
    ground = box(-20, 1296, W + 40, H - 1270)
    p.path(ground, '#27402f')
    across = lambda x, y: eye[0] + (x - eye[0]) * (y - eye[1]) / (H - eye[1])
    depths = [eye[1] + (H + 130 - eye[1]) / (1 + 0.14 * k) for k in range(18)][::-1]
    tufts = []
    with p.group(clip=ground):
        for row, (y0, y1) in enumerate(zip(depths, depths[1:])):
            for k in range(-24, 25):
                a, b = eye[0] + (k + row % 2 * 0.5) * 236 + r.uniform(4, 14), eye[0] + (k + 1 + row % 2 * 0.5) * 236 - r.uniform(4, 14)
                if y1 < 1290 or across(b, y0) < -60 or across(a, y0) > W + 60:
                    continue
                t = mix('#a8a268', r.choice(('#5f9068', '#d0b468', '#84944c')), r.random() * 0.8)
                tilt = r.uniform(-5, 5)
                corners = [(across(a, y0), y0 + 4 + tilt), (across(b, y0), y0 + 4 - tilt), (across(b, y1), y1 - 7 - tilt), (across(a, y1), y1 - 7 + tilt)]
                d = poly(corners)
                with p.group(move=(3, 8)):
                    p.path(d, '#14261c')
                p.path(d, p.lin((0, dk(t, 0.1)), (1, lt(t, 0.16))), f'stroke="{t}" stroke-width="7" stroke-linejoin="round"')
                p.line(poly(corners[2:] + corners[:1], False), lt(t, 0.55), 3, 0.5)
                if r.random() < 0.5:
                    u, v = corners[r.randrange(4)]
                    p.path(oval(u, v, (y1 - y0) * r.uniform(0.4, 0.9), (y1 - y0) * 0.24), r.choice(('#6f933a', '#94ac4c', '#4f7a3c')), 'opacity=".7" filter="url(#b2)"')
                tufts += [(y1, across(a, y1) + r.uniform(-8, 8))] * (r.random() < 0.6) + [(y1 + 2, across((a + b) / 2, y1) + r.uniform(-40, 40))] * (r.random() < 0.4)
        for x, y, w, h, c, o in ((1366, 1560, 420, 330, '#ffcf70', 0.6), (760, 1700, 560, 120, '#f6fbd0', 0.5), (1900, 1860, 600, 130, '#e6f4c8', 0.35)):
            p.path(oval(x, y, w, h), p.rad((0, f'{c}/{o}'), (0.5, f'{c}/{o*.4:.2f}'), (1, f'{c}/0')))
    p.texture(ground, 'rough', 0.4)
    for y, x in sorted(tufts):
        k = (y - 1290) / 760
        for _ in range(2):
            blades(p, x + r.uniform(-14, 14), y + 4, 18 + 44 * k, 6, 0.6, ('#2c5a38', '#5d9440', '#b3cc5c'))


def steps(p):
    x = MOUTH['x']
    for (y, half), drop in zip(STEPS, (56, 64, 74, 84)):
        top = poly(((x - half + 30, y - 26), (x + half - 30, y - 26), (x + half, y), (x - half, y)))
        p.path(top, p.lin((0, '#b3aa7c'), (1, '#eee0ac')))
        masonry(p, box(x - half, y, 2 * half, drop), (x - half, y, x + half, y + drop), drop - 4, '#ac9a60', 0.5)
        p.path(box(x - half, y, 2 * half, 8), '#f0eec6', 'opacity=".7"')
        p.texture(top, 'rough', 0.5)


def root(p, points, w0, w1):
    with p.group(blur=10, op=0.5, move=(16, 12)):
        p.line(smooth(points), '#0c1c18', w0)
    limb(p, points, w0, w1, '#a88660')


def back():
    p = Pic(seed=91)
    far_trees(p)
    waterfall(p, 2560, -20, 1240, 150)
    shrine(p)
    face(p)
    mouth(p, 'back')
    floor(p)
    steps(p)
    p.path(box(0, 0, W, H), p.rad((0, '#0f2c1c/0'), (0.62, '#0f2c1c/0'), (1, '#0f2c1c/.62'), at=(0.48, 0.5, 0.66)))
    return p


def mid():
    p = Pic(seed=92)
    mouth(p, 'front')
    # a tree sits on the head and holds it in its roots
    root(p, [(1640, 250), (1630, 120), (1650, -60)], 190, 330)
    for points, w0, w1 in (
        ([(1680, -40), (1770, 200), (1840, 460), (1810, 760), (1880, 1060), (1850, 1330)], 130, 40),
        ([(1620, -40), (1680, 260), (1660, 420), (1740, 640), (1720, 900), (1790, 1180), (1760, 1320)], 74, 22),
        ([(1580, -50), (1400, 150), (1140, 190), (980, 330), (930, 600), (960, 860), (900, 1120), (930, 1300)], 84, 22),
        ([(1730, -50), (1960, 170), (2080, 300), (2120, 560), (2080, 860), (2160, 1130), (2120, 1340)], 90, 26),
        ([(1600, -20), (1560, 220), (1500, 380), (1530, 520)], 50, 10),
        ([(1700, -20), (1860, 120), (2240, 200), (2320, 420), (2290, 700), (2360, 980)], 60, 14),
        ([(1560, -20), (1240, 90), (860, 210), (760, 420), (790, 640)], 54, 12),
        ([(1140, 190), (1060, 420), (1090, 560)], 34, 12),
        ([(1840, 460), (1960, 640), (1950, 900), (2010, 1200)], 44, 14),
    ):
        root(p, points, w0, w1)
    for x, y, n, c in (
        (950, 560, 9, ('#f07aa8', '#f9b4cc')), (1800, 250, 10, ('#f2864a', '#ffc06a')), (2100, 420, 9, ('#f07aa8', '#f9b4cc')),
        (800, 330, 8, ('#b98af0', '#e0c4ff')), (1880, 1010, 8, ('#b98af0', '#e0c4ff')), (1080, 470, 7, ('#f2864a', '#ffc06a')),
    ):  # fmt: skip
        orchids(p, x, y, n, c)
    breath(p)
    return p


def breath(p):
    """air that is drawn into the mouth, with all that is light"""
    x, y = 1366, 1110
    for k in range(34):
        a, far = p.r.uniform(-0.6, 3.5), p.r.uniform(460, 940)
        way = []
        for j in range(9):  # in a spiral
            t = j / 8
            q = far * (1 - t) + 150 * t
            b = a + 0.5 * t
            way.append((x + math.cos(b) * q * 1.05, y + math.sin(b) * q * 0.62))
        w = p.r.uniform(3, 9)
        p.path(ribbon([(u, v, w * math.sin(math.pi * (j + 0.2) / 8.4)) for j, (u, v) in enumerate(way)]), '#fffbe0', f'opacity="{p.r.uniform(.2, .5):.2f}" filter="url(#b2)"')
        (u, v), (u1, v1) = way[k % 6 + 1], way[k % 6 + 2]
        b, size = math.atan2(v1 - v, u1 - u), p.r.uniform(34, 66)
        tone = p.r.choice((*JUNGLE[2:], JUNGLE[3], '#f07aa8', '#ffc06a', '#c8a04a'))
        p.path(leaf(u + 5, v + 12, size, b + p.r.uniform(-0.6, 0.6), 0.3), '#10201a', 'opacity=".3"')
        p.path(leaf(u, v, size, b + p.r.uniform(-0.6, 0.6), 0.3), p.lin((0, lt(tone, 0.3)), (1, dk(tone, 0.1))))


# ================================================================ the film crew
def helmet(p):
    """against the sun"""
    with relief(p, 70):
        p.path(ribbon([(-300, -60, 30), (-130, -120, 80), (120, -126, 80), (330, -40, 24)]), '#e8d4a0')
    with relief(p, 240):
        p.path(smooth([(-222, -110), (-216, -250), (-110, -360), (30, -390), (170, -350), (256, -230), (250, -120), (20, -160)], True), '#f2e2b4')
    p.line('M-224 -140Q20 -206 252 -148', '#a8643c', 36)


def beret(p):
    with relief(p, 200):
        p.path(smooth([(-250, -100), (-330, -210), (-240, -330), (20, -370), (200, -320), (262, -210), (240, -110), (20, -160)], True), '#b8384a')
    p.line('M20 -366l14 -44', '#8a2434', 22)


DIRECTOR = LOOKS['master'] | dict(robe='#7a5a8c', collar='#f4e4c0', sash='#e0a83c', hat=beret, hair='#8a8088', trousers='#4a4468')
ACTRESS = LOOKS['seller'] | dict(robe='#e0c88c', collar='#fff6e4', sash='#a8643c', hat=helmet, hair='#6a3a2c', trousers='#8a6a44', skin='#f0c8a0')
ASSISTANT = LOOKS['girl'] | dict(robe='#4a9ab0', collar='#fff6e4', sash='#f0b83c', trousers='#3c5a7c')


def clinging():
    """she plays the explorer; the root was not in her script"""
    p = Pic((1380, 640, 1960, 1160), 97)
    person(p, 1462, 1030, 0.205, ACTRESS, near=arm((190, -1480), (120, -1790), 'hold', over=True), far=arm((-120, -1480), (20, -1800), 'hold'), mood='oh', turn=62, sleeve=50)
    return p


def shouting():
    p = Pic((640, 1040, 1180, 1700), 98)
    p.path(oval(930, 1650, 130, 18), '#0c1c14', 'opacity=".6" filter="url(#b10)"')
    person(p, 880, 1650, 0.26, DIRECTOR, near=arm((320, -1060), (600, -1180), 'open'), far=FAR_ON_HIP, mood='joy', nod=-6, turn=-8, gaze=(0.3, -0.2))
    return p


def dragged():
    p = Pic((1470, 1080, 1990, 1720), 99)
    p.path(oval(1730, 1676, 120, 16), '#0c1c14', 'opacity=".6" filter="url(#b10)"')
    person(p, 1740, 1674, 0.25, ASSISTANT, near=arm((320, -1120), (600, -1290), 'hold'), far=arm((300, -1180), (560, -1390), 'hold'), mood='strain', flip=True, turn=-15, gaze=(0.2, -0.1))
    return p


def orchids(p, x, y, n, c):
    """they hang from a root"""
    for _ in range(n):
        a = p.r.uniform(0.2, 2.9)
        p.path(leaf(x, y, p.r.uniform(60, 110), a, 0.16), ramp(JUNGLE, p.r.uniform(0.3, 0.9)))
    for k in range(n):
        u, v = x + p.r.gauss(0, 46), y + 14 + p.r.uniform(0, 70)
        p.line(f'M{x:.0f} {y:.0f}Q{u:.0f} {y:.0f} {u:.0f} {v:.0f}', '#5d8440', 3)
        s = p.r.uniform(14, 22)
        p.path(oval(u + 4, v + 8, s, s * 0.8), '#10201a', 'opacity=".35"')
        flower(p, u, v, s, p.r.choice(c), '#ffe27a', 5, 1)


def bush(p, x, y, R, cols=JUNGLE, size=30):
    """x: centre, y: foot"""
    p.path(oval(x + R * 0.2, y, R * 1.2, R * 0.16), '#0c1c14', 'opacity=".6" filter="url(#b10)"')
    foliage(p, [(x + a * R, y - b * R, c * R, 0.85) for a, b, c in ((-0.62, 0.34, 0.46), (0.66, 0.34, 0.46), (0.04, 0.36, 0.5), (-0.3, 0.72, 0.46), (0.34, 0.74, 0.44))], size, cols, 1, gloom=0.15)


def bowl(p, x, y, s, part):
    """of stone, on a foot, full of rain; x: centre, y: foot"""
    if part == 'back':
        p.path(oval(x + 24 * s, y, 120 * s, 22 * s), '#0c1c14', 'opacity=".6" filter="url(#b10)"')
        for a, b, h in ((96, 80, 44), (64, 54, 120)):
            top = y - (44 if a == 64 else 0) * s
            d = poly(((x - a * s, top), (x - b * s, top - h * s), (x + b * s, top - h * s), (x + a * s, top)))
            p.path(d, p.lin((0, lt(STONE, 0.3)), (0.4, STONE), (1, dk(STONE, 0.5)), to=(1, 0.2)))
            p.texture(d, 'rough', 0.5)
        p.path(oval(x, y - 236 * s, 132 * s, 30 * s), '#6f6a48')
        p.path(oval(x, y - 232 * s, 118 * s, 24 * s), p.lin((0, '#2f6450'), (1, '#cfe6b0')))
        return
    d = f'M{x-134*s:.0f} {y-238*s:.0f}Q{x:.0f} {y-178*s:.0f} {x+134*s:.0f} {y-238*s:.0f}Q{x+120*s:.0f} {y-150*s:.0f} {x+50*s:.0f} {y-146*s:.0f}H{x-50*s:.0f}Q{x-120*s:.0f} {y-150*s:.0f} {x-134*s:.0f} {y-238*s:.0f}Z'
    p.path(d, p.lin((0, lt(STONE, 0.35)), (0.4, STONE), (1, dk(STONE, 0.55)), to=(1, 0.4)))
    p.texture(d, 'rough', 0.5)
    p.line(f'M{x-130*s:.0f} {y-234*s:.0f}Q{x:.0f} {y-174*s:.0f} {x+130*s:.0f} {y-234*s:.0f}', lt(STONE, 0.6), 7 * s, 0.8)


def drum(p, x, y, length, r):
    """of a column that has fallen; x: its left end, y: foot"""
    p.path(oval(x + length / 2 + 20, y, length * 0.6, r * 0.3), '#0c1c14', 'opacity=".65" filter="url(#b10)"')
    d = f'M{x} {y-2*r}H{x+length}A{r*.42:.0f} {r} 0 0 1 {x+length} {y}H{x}Z'
    p.path(d, p.lin((0, lt(STONE, 0.4)), (0.3, STONE), (1, dk(STONE, 0.6))))
    for k in range(1, 7):
        v = y - r - r * math.cos(k * math.pi / 7)
        p.line(f'M{x} {v:.0f}H{x+length}', dk(STONE, 0.6), 5, 0.5)
        p.line(f'M{x} {v+6:.0f}H{x+length}', lt(STONE, 0.5), 3, 0.35)
    p.texture(d, 'rough', 0.5)
    p.path(oval(x, y - r, r * 0.42, r), p.rad((0, lt(STONE, 0.5)), (1, dk(STONE, 0.2)), at=(0.4, 0.3, 0.9)))
    p.line(oval(x, y - r, r * 0.3, r * 0.72), dk(STONE, 0.5), 5, 0.5)
    p.path(oval(x, y - r, r * 0.1, r * 0.2), dk(STONE, 0.7))
    for _ in range(5):
        p.path(oval(x + p.r.uniform(0.1, 0.9) * length, y - 2 * r + p.r.uniform(2, 12), p.r.uniform(20, 60), 10), '#7f9c3f', 'opacity=".8" filter="url(#b2)"')


BOX = (2120, 1720, 340, 140)


def near():
    p = Pic(seed=93)
    for x, y, R in ((330, 1400, 190), (2440, 1420, 180)):
        bush(p, x, y, R)
    for x in (520, 2180):
        bowl(p, x, 1600, 1.0, 'back')
    tin(p, *BOX, '#5f7f6a')
    gingham(p, [(1440, 1690), (2010, 1680), (2110, 1850), (1380, 1864)], '#c4583c')
    return p


def nearest():
    p = Pic(seed=95)
    for x in (520, 2180):
        bowl(p, x, 1600, 1.0, 'front')
    tin(p, *BOX, '#5f7f6a', 'front')
    drum(p, 520, 1850, 330, 84)
    bush(p, 980, 1900, 110, size=24)
    return p


def fern(p, x, y, size, n=9):
    """fronds from one root"""
    for k in range(n):
        a = -math.pi / 2 + (k / (n - 1) - 0.5) * 2.5 + p.r.gauss(0, 0.06)
        L = size * p.r.uniform(0.8, 1.1)
        spine = [(x + math.cos(a) * L * t, y + math.sin(a) * L * t + L * 0.42 * t * t * abs(math.cos(a)) ** 0.6) for t in (i / 14 for i in range(15))]
        tone = 0.35 + 0.4 * (1 - (k / (n - 1))) + p.r.gauss(0, 0.06)
        p.line(smooth(spine), ramp(JUNGLE, tone), size * 0.02)
        for i in range(2, 15):
            (u0, v0), (u, v) = spine[i - 1], spine[i]
            b = math.atan2(v - v0, u - u0)
            reach = size * 0.24 * math.sin(math.pi * (0.12 + 0.86 * i / 15))
            for side in (-1, 1):
                p.path(leaf(u, v, reach, b + side * 1.05, 0.17), ramp(JUNGLE, tone + side * 0.07 - 0.1 * (i % 2)))


def jungle_leaf(p, rib, width, c, torn=(), drops=()):
    """a broad leaf along its bent rib; torn: after which of its 27 veins it is slit; drops: at which ones water hangs"""
    points = curve(rib, 27 // (len(rib) - 1) + 1)[:28]
    veins = []
    for k, (x, y) in enumerate(points):
        (x0, y0), (x1, y1) = points[max(0, k - 1)], points[min(27, k + 1)]
        q = math.hypot(x1 - x0, y1 - y0) or 1
        u, v, t = (x1 - x0) / q, (y1 - y0) / q, k / 27
        w = width * math.sin(math.pi * min(1, t * 0.86 + 0.1)) ** 0.8 * (t < 0.995)
        veins.append([(x + (side * -v + 0.5 * u) * w, y + (side * u + 0.5 * v) * w) for side in (-1, 1)])
    outline = poly([left for left, _ in veins] + [right for _, right in veins[::-1]])
    p.shadow(outline, 24, 0.5, 18, 30, '#0c2018')
    for side in (0, 1):
        for k in range(27):
            a, b = veins[k][side], veins[k + 1][side]
            if k in torn:
                b = (a[0] + (b[0] - a[0]) * 0.3, a[1] + (b[1] - a[1]) * 0.3)
            sun = (a[0] - points[k][0]) * SUN[0] + (a[1] - points[k][1]) * SUN[1]
            tone = mix(dk(c, 0.24), mix(c, '#c8dc6a', 0.3), 0.5 + 0.5 * sun / width)
            d = poly((points[k], a, b, points[k + 1]))
            p.path(d, mix(tone, dk(tone, 0.3), k % 2 * 0.22), f'stroke="{tone}" stroke-width="1.5"' if k not in torn else '')
            p.line(poly((points[k], a), False), lt(c, 0.35), 2.2, 0.4)
    with p.group(clip=outline):
        p.line(smooth(points), dk(c, 0.6), 20, 0.5, 'filter="url(#b4)" transform="translate(5,7)"')
        p.line(outline, lt(c, 0.5), 5, 0.35)
    p.line(smooth(points), lt(c, 0.3), 8)
    p.line(smooth(points), lt(c, 0.7), 3, 0.8)
    for k in drops:
        x, y = max(veins[k], key=lambda at: at[1])
        y -= 7
        drop = f'M{x:.0f} {y-6:.0f}Q{x+13:.0f} {y+16:.0f} {x:.0f} {y+25:.0f}Q{x-13:.0f} {y+16:.0f} {x:.0f} {y-6:.0f}Z'
        p.path(drop, p.lin((0, '#e8fbf0/.5'), (0.6, '#b8ecd8/.85'), (1, '#ffffff')))
        p.path(oval(x - 3, y + 9, 2.6, 5), '#ffffff')


def front():
    p = Pic(seed=94)
    for x, y, s in ((140, 2060, 430), (420, 2120, 330), (2600, 2070, 440), (2330, 2130, 320)):
        fern(p, x, y, s, 11)
    jungle_leaf(p, [(-60, 1760), (110, 1590), (270, 1560), (380, 1660)], 92, '#3f8440', (9, 10, 18), (14, 21, 25))  # bent by its own weight
    jungle_leaf(p, [(-50, 1930), (90, 1810), (230, 1790), (350, 1830)], 84, '#357a48', (6, 13, 20), (17,))
    jungle_leaf(p, [(W + 50, 1620), (2640, 1560), (2500, 1590), (2410, 1690)], 78, '#4a8c3c', (12,), (20, 24))
    jungle_leaf(p, [(W + 40, 1960), (2640, 1840), (2510, 1770), (2370, 1790)], 96, '#357a48', (7, 8, 15, 21), (10,))
    for x0, x1 in ((-60, 760), (2060, W + 60)):  # the canopy above
        foliage(p, [(x0 + (x1 - x0) * k / 7, p.r.uniform(-30, 70), p.r.uniform(90, 140), 0.8) for k in range(8)], 42, JUNGLE, 0.9, gloom=0.2)
    for x, n in ((180, 420), (430, 300), (2300, 340), (2560, 460)):
        vine(p, [(x, 40), (x + 14, n * 0.5), (x - 10, n)], 40, JUNGLE[1:])
    return p


def light():
    p = Pic(seed=1)
    for x, w, o in ((420, 120, 0.30), (660, 190, 0.34), (980, 110, 0.26), (1240, 70, 0.2)):
        p.path(poly(((x, -20), (x + w, -20), (x + w * 2.2 + 620, 1900), (x + 480, 1900))), p.lin((0, f'#fffbd0/{o}'), (0.7, f'#fffbd0/{o*.5:.2f}'), (1, '#fffbd0/0')))
    p.path(oval(1150, 520, 620, 560), p.rad((0, '#fff0b4/.30'), (1, '#fff0b4/0')))
    p.path(oval(1366, 1180, 420, 260), p.rad((0, '#ffd880/.3'), (1, '#ffd880/0')))
    return p


FAR_ITEMS = """
leopard 560 286 110 0 ridge
peacock 1950 422 170 0 ridge
kangaroo 566 1234 180 0 on
tiger 2150 1234 190 0 on
moai 1210 1286 210 0 on
genie 1520 1290 210 0 on
gorilla 1752 590 200 0 ridge
snake 1030 860 170 0 wall
llama 624 1408 230 0 on
water-buffalo 2060 1440 210 0 on
beetle 1230 330 76 0 wall
"""
ROOT_ITEMS = """
bison 280 1272 230 0 on
donkey 2370 1300 226 40 on
sauropod 2600 1326 340 0 on
butterfly 1366 700 90 0 air
old-key 1300 1408 90 72 flat
bat 800 740 120 180 wall
nest-with-eggs 1210 150 110 0 on
"""
WIND_ITEMS = """
umbrella 1586 1368 200 -70 air
"""
NEAR_ITEMS = """
otter 500 1416 130 0 on
crown 2190 1404 100 0 on
pick 2180 1764 180 -14 on
flashlight 2400 1772 160 24 on
radio 2290 1762 130 0 on
sandwich 1534 1764 100 0 on
glass-of-milk 1600 1750 110 0 on
strawberry 1762 1766 96 0 on
jar 1690 1764 120 0 on
cheese-wedge 1860 1760 90 0 on
fork-and-knife 1580 1830 80 40 flat
badger 640 1750 180 0 on
open-book 800 1708 92 0 on
wolf 990 1832 180 0 on
"""
NEAREST_ITEMS = """
movie-camera 1160 1720 210 0 on
chair 1080 1750 210 0 on
clapper-board 1240 1766 110 0 on
watch 1720 1960 80 0 flat
boomerang 880 1960 96 0 flat
treasure-chest 564 2010 190 0 on
film-projector 2160 2010 190 0 on
"""
FOR_COINS = """
20 1620  2712 1620  2712 2030  20 2030
"""
LAYERS = [(back, FAR_ITEMS, FOR_COINS), (mid, ROOT_ITEMS), (together(clinging, shouting, dragged), WIND_ITEMS), (near, NEAR_ITEMS), (nearest, NEAREST_ITEMS), (front, '')]


def bake(folder):
    bake_scene(folder, 'temple', LAYERS, light)
