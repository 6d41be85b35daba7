"""A spring between palms at noon: a caravan has just arrived and dropped all it carried. Pictures from back to front."""
from baking.paint import *
from baking.relief import relief
from baking.stage import bake_scene

from desert_city import dome, fronds, palm
from desert_kit import *
from desert_life import bar, camel, goat, person, soft
from figures.brush import ribbon
from eastern import lily_pad, patch
from hot_spring import inside

SAND, SKY = '#f0c88a', ('#7fcfd8', '#c9efe6', '#fffbe4')
POOL = [
    (560, 1260), (640, 1130), (860, 1050), (1180, 1020), (1500, 1030), (1800, 1020), (2120, 1010), (2330, 1060), (2380, 1180), (2240, 1300), (1960, 1370),
    (1700, 1480), (1340, 1540), (980, 1500), (700, 1410),
]  # fmt: skip
PALMY = ('#123f34', '#1f6a44', '#3f9448', '#86bf50', '#d8e47a')
OLEANDER = ('#f06a9a', '#ff9abc', '#ffd0dc')
WHEEL = dict(x=2120, y=770, r=330)
HOUSE = dict(x=2570, foot=1090, w=330, h=420)


def dune(p, points, c, foot):
    """a line of crests and valleys in turn; the far side of each crest lies in shade"""
    d = smooth(points) + f'L{points[-1][0]} {foot}L{points[0][0]} {foot}Z'
    p.path(d, p.lin((0, lt(c, 0.45)), (0.5, c), (1, dk(c, 0.06))))
    with p.group(clip=d):
        for (x, y), (u, v) in zip(points[1::2], points[2::2]):
            w = u - x
            p.path(f'M{x} {y-30}H{u+30}V{v}Q{x+w*.5:.0f} {v+6} {x+w*.24:.0f} {v+50}Q{x+w*.3:.0f} {(y+v)/2+10:.0f} {x} {y+3}Z', dk(mix(c, '#c88a6a', 0.5), 0.1), 'opacity=".5" filter="url(#b2)"')
            p.line(f'M{x} {y+3}Q{x+w*.3:.0f} {(y+v)/2+10:.0f} {x+w*.24:.0f} {v+50}', lt(c, 0.8), 5, 0.6, 'filter="url(#b2)"')


def tent(p, x, y, w, c):
    """x: middle, y: foot"""
    h = w * 0.62
    p.path(oval(x + w * 0.2, y, w * 0.6, w * 0.06), '#a87a50', 'opacity=".5" filter="url(#b4)"')
    p.path(f'M{x-w*.5} {y}Q{x-w*.2} {y-h*.5} {x} {y-h}Q{x+w*.2} {y-h*.5} {x+w*.5} {y}Z', p.lin((0, lt(c, 0.3)), (0.5, c), (1, dk(c, 0.3)), to=(1, 0)))
    for k in (-0.34, -0.12, 0.12, 0.34):
        p.path(f'M{x} {y-h}Q{x+w*k*.4:.0f} {y-h*.5:.0f} {x+w*k:.0f} {y}h{w*.1:.0f}Q{x+w*(k+.1)*.5:.0f} {y-h*.5:.0f} {x} {y-h}Z', '#fff4dc', 'opacity=".8"')
    p.path(f'M{x-w*.1} {y}Q{x-w*.02} {y-h*.4} {x} {y-h*.6}Q{x+w*.03} {y-h*.4} {x+w*.08} {y}Z', dk(c, 0.6))
    p.line(f'M{x} {y-h}v{-w*.14}', '#7a4a2c', w * 0.02)
    p.path(poly(((x, y - h - w * 0.14), (x + w * 0.14, y - h - w * 0.1), (x, y - h - w * 0.05))), '#e0483c')


def sky(p):
    p.path(box(0, 0, W, 900), p.lin((0, SKY[0]), (0.3, SKY[1]), (0.6, SKY[2])))
    p.path(oval(1180, 130, 1000, 620), p.rad((0, '#ffffff'), (0.12, '#fffef0/.95'), (0.5, '#fffbe0/.4'), (1, '#fffbe0/0')))
    dune(p, [(-40, 560), (330, 452), (760, 560), (1140, 440), (1560, 560), (1930, 462), (2300, 560), (2560, 470), (W + 60, 540)], '#f4d6a4', 900)
    for x, y, w, c in ((960, 606, 150, '#d8584a'), (1130, 622, 190, '#2f8fa0'), (1330, 612, 160, '#e09a34')):
        tent(p, x, y, w, c)
    dune(p, [(-40, 660), (220, 590), (640, 660), (1010, 636), (1420, 668), (1760, 596), (2240, 650), (2600, 610), (W + 60, 640)], '#f0ca90', 1100)


def ground(p):
    r = p.r
    d = f'M-20 760Q700 700 1400 730T{W+20} 720V{H+20}H-20Z'
    p.path(d, p.lin((0, '#f6dcaa'), (0.4, SAND), (1, '#d99c5e')))
    p.texture(d, 'rough', 0.14)
    with p.group(clip=d, blur=4):
        for k in range(110):
            y = 800 + k * k * 0.11 + r.uniform(-6, 6)
            x, w = r.uniform(-300, W), (200 + (y - 700) * 0.5) * r.uniform(0.5, 1.1)
            b = 3 + (y - 700) * 0.01
            wave = f'M{x:.0f} {y:.0f}Q{x+w*.5:.0f} {y-b*3:.0f} {x+w:.0f} {y:.0f}Q{x+w*.5:.0f} {y-b:.0f} {x:.0f} {y:.0f}Z'
            p.path(wave, '#fff3cf', 'opacity=".55"')
            with p.group(move=(0, b * 1.6)):
                p.path(wave, '#a8692f', 'opacity=".2"')
    for x, y, rx, ry in ((1420, 960, 1120, 170), (1420, 1300, 1080, 360)):  # green where the water reaches
        p.path(oval(x, y, rx, ry), p.rad((0, '#4f9440/.95'), (0.72, '#6faa48/.8'), (1, '#b8c868/0')))
    turf(p, lambda x, y: not inside(POOL, x, y) and (x - 1420) ** 2 / 1080**2 + (y - 1260) ** 2 / 390**2 < 1, 880, 1660, 5200, (12, 34), ('#2c7040', '#5fa348', '#b8d05c'))


def pool(p):
    r = p.r
    d = smooth(POOL, True)
    with p.group(blur=10, op=0.7):
        p.line(d, '#2c4a30', 44)
    p.path(d, p.lin((0, '#8fe4d4'), (0.22, '#38c0b8'), (0.6, '#129aa4'), (1, '#0b7488')))
    with p.group(clip=d):
        with p.group(blur=24, op=0.6):  # palms and the wheel lie in it
            for x, w, h in ((700, 90, 240), (930, 110, 260), (1560, 120, 280), (1760, 90, 220)):
                p.path(oval(x, 1060 + h * 0.5, w, h * 0.5), '#1a5a48')
            p.path(oval(2120, 1130, 190, 110), '#6a4a34')
            p.path(oval(1240, 1200, 260, 110), '#eafff4')
        p.line(d, '#e0fff0', 60, 0.5, 'filter="url(#b10)"')
        for _ in range(360):
            y = 1020 + 520 * r.random()
            k = (y - 1020) / 520
            p.path(oval(r.uniform(560, 2380), y, 14 + k * 80 * r.random(), 1.4 + k * 2.6), r.choice(('#ffffff', '#c4fff0', '#0b6a7c')), f'opacity="{r.uniform(.2,.6):.2f}"')
        for _ in range(40):  # rings of light on the ground of it
            x, y = r.uniform(620, 2300), r.uniform(1180, 1520)
            w = r.uniform(40, 110)
            p.line(f'M{x-w:.0f} {y:.0f}Q{x-w*.5:.0f} {y-w*.24:.0f} {x:.0f} {y:.0f}T{x+w:.0f} {y:.0f}', '#dcfff0', 4, 0.4)
    p.texture(d, 'ripple', 0.3)


def bushes():
    """deep shade behind the water"""
    p = Pic((300, 760, 2100, 1120), 251)
    r = p.r
    for x, y, s in ((480, 1010, 90), (640, 980, 110), (820, 960, 90), (980, 940, 74), (1560, 930, 84), (1700, 950, 110), (1850, 940, 90)):
        p.path(oval(x + 20, y + s * 0.4, s * 1.3, s * 0.24), '#0c2c24', 'opacity=".55" filter="url(#b10)"')
        foliage(p, [(x - s * 0.6, y, s * 0.6, 0.85), (x + s * 0.6, y, s * 0.6, 0.85), (x, y - s * 0.4, s * 0.8, 0.85)], 20, PALMY, 1, gloom=0.15)
        if r.random() < 0.7:
            blooms(p, x, y - s * 0.3, s * 0.9, 30, 11, OLEANDER, 0.8)
    return p


def house(p):
    """where the wheel's shaft ends"""
    x, foot, w, h = HOUSE.values()
    c = '#e2ac78'
    d = box(x - w / 2, foot - h, w, h, 14)
    p.shadow(oval(x + 30, foot, w * 0.66, 26), 10, 0.5, 0, 0)
    p.path(d, p.lin((0, lt(c, 0.35)), (0.5, c), (1, dk(c, 0.35)), to=(1, 0.2)))
    p.texture(d, 'plaster', 0.25)
    dome(p, x, foot - h + 20, 150, '#f0dcb8')
    for k in range(7):
        p.path(box(x - w / 2 + 10 + k * 48, foot - h - 26, 28, 32, 5), p.lin((0, lt(c, 0.5)), (1, c)))
    p.path(pointed(x - 20, foot, 176, 270), lt(c, 0.45))
    hole = pointed(x - 20, foot, 138, 240)
    p.path(hole, p.lin((0, '#1c2a38'), (1, '#4a4a50')))
    with p.group(clip=hole):  # a cogwheel in the dark
        p.line(oval(x - 20, foot - 90, 74, 74), '#a8744a', 22)
        for k in range(10):
            a = k * 0.628
            p.line(f'M{x-20+math.cos(a)*80:.0f} {foot-90+math.sin(a)*80:.0f}l{math.cos(a)*22:.0f} {math.sin(a)*22:.0f}', '#c08a58', 16)
        p.line(f'M{x-90} {foot-90}H{x+60}M{x-20} {foot-170}V{foot}', '#8a5c3c', 13)
    p.path(oval(x + 90, foot - 250, 26, 26), '#4a4050')


def noria(p, part):
    """a wheel with jugs that lifts the water; its far half first"""
    x, y, r = WHEEL.values()
    oak = '#a06a40'
    if part == 'back':
        for u, w in ((x - 250, 74), (x + 250, 74)):  # what carries it
            d = poly(((u - w, 1092), (u - w * 0.6, y - 30), (u + w * 0.6, y - 30), (u + w, 1092)))
            p.shadow(d, 10, 0.4, 14, 8)
            masonry = lt('#d8a070', 0.1)
            p.path(d, p.lin((0, lt(masonry, 0.4)), (0.5, masonry), (1, dk(masonry, 0.4)), to=(1, 0)))
            with p.group(clip=d):
                for row in range(11):
                    for k in range(4):
                        stone(p, u - w + k * 44 - row % 2 * 20, y - 30 + row * 38, 40, 34, mix(masonry, '#b98a6a', p.r.random()))
        trough = poly(((x - 60, 404), (W + 20, 430), (W + 20, 480), (x - 60, 452)))
        for u in (2440, 2690):
            pole(p, (u, 1080 if u < 2500 else 700), (u, 460), 30, oak)
        p.shadow(trough, 10, 0.4, 8, 22)
        wood(p, trough, lt(oak, 0.15))
        p.path(poly(((x - 56, 398), (W + 20, 424), (W + 20, 436), (x - 56, 410))), '#7fe0dc')
        with p.group(move=(34, -14)):
            for q in (1, 0.76):
                p.line(oval(x, y, r * q, r * q), dk(oak, 0.45), 30)
            for k in range(16):
                a = k * math.pi / 8 + 0.1
                p.line(f'M{x} {y}L{x+math.cos(a)*r:.0f} {y+math.sin(a)*r:.0f}', dk(oak, 0.45), 15)
        return
    for k in range(8):
        a = k * math.pi / 8
        u, v = math.cos(a) * r * 0.98, math.sin(a) * r * 0.98
        pole(p, (x - u, y - v), (x + u, y + v), 19, oak)
    for q, w in ((0.5, 17), (0.76, 26), (1, 34)):
        ring = oval(x, y, r * q, r * q)
        with p.group(move=(7, 10)):
            p.line(ring, '#241420', w, 0.3, 'filter="url(#b4)"')
        p.line(ring, dk(oak, 0.45), w)
        p.line(ring, oak, w * 0.74)
        p.line(oval(x - 3, y - 4, r * q, r * q), lt(oak, 0.5), w * 0.2, 0.8)
    for k in range(16):  # jugs
        a = k * math.pi / 8 + 0.2
        u, v = x + math.cos(a) * r * 1.02, y + math.sin(a) * r * 1.02
        if v > 1060:
            continue
        with p.group(tf=f'translate({u:.0f},{v:.0f}) rotate({math.degrees(a)+100:.0f})'), relief(p, 50):
            p.path(smooth([(-17, -46), (17, -46), (13, -30), (30, 0), (20, 34), (-20, 34), (-30, 0), (-13, -30)], True), ('#d0764a', '#b8603c')[k % 2])
    with relief(p, 80):
        p.path(oval(x, y, 62, 62), lt(oak, 0.1))
    p.path(oval(x, y, 22, 22), '#4a3428')


def far():
    p = Pic(seed=241)
    sky(p)
    ground(p)
    for x, y, s, lean in ((760, 960, 0.78, 0.4), (560, 1000, 0.92, -0.5), (1660, 950, 0.86, -0.3), (1800, 950, 0.66, 0.6), (2330, 900, 0.9, 0.5)):
        palm(p, x, y, s, lean)
    house(p)
    pool(p)
    noria(p, 'back')
    return p


def bitten_hat(p, x, y, s):
    """what is left of it"""
    c = '#ecc468'
    with p.group(tf=f'translate({x},{y}) scale({s}) rotate(-16)'):
        with relief(p, 30):
            p.path(smooth([(-90, 0), (-60, 30), (0, 36), (34, 20), (22, 6), (40, -4), (24, -16), (36, -30), (-20, -34), (-70, -24)], True), c)
            p.path(smooth([(-50, -16), (-46, -66), (0, -74), (20, -50), (10, -36), (26, -24), (10, -10)], True), c)
        p.line('M-48 -22Q-20 -12 14 -18', '#d8405a', 12)


def hungry():
    p = Pic((960, 560, 1480, 1000), 242)
    p.path(oval(1260, 966, 190, 18), '#1c3a28', 'opacity=".5" filter="url(#b10)"')
    camel(p, 1280, 960, 0.7, flip=True, cloth='#e0903a', mood='glad')
    bitten_hat(p, 1002, 668, 0.62)
    return p


def hatless():
    p = Pic((780, 640, 1040, 1010), 243)
    p.path(oval(900, 994, 70, 10), '#1c3a28', 'opacity=".5" filter="url(#b4)"')
    person(p, 890, 994, 320, skin='#d8a078', robe='#e8dcc0', scarf=None, hair='#4a2c20', mood='sulk', near=(210, -850), far=(-200, -850))
    return p


def bather():
    p = Pic((1440, 960, 1800, 1300), 244)
    with p.group(clip='M1440 900H1800V1262H1700A84 20 0 0 1 1536 1262H1440Z'):
        person(p, 1618, 1262, 430, cut=880, skin='#9a6040', robe='#f4ecd8', scarf='#e05a3c', mood='laugh', near=(380, -1560), far=(-380, -1560))
    for w, o in ((92, 0.9), (124, 0.6), (156, 0.35)):
        p.line(oval(1618, 1264, w, w * 0.24), '#eafff8', 4, o)
    return p


def thirsty():
    p = Pic((120, 740, 920, 1400), 245)
    p.path(oval(460, 1352, 290, 28), '#1c3a28', 'opacity=".55" filter="url(#b10)"')
    camel(p, 430, 1340, 1.06, 'drink', cloth='#b8303c', harness='#2f7f92', mood='glad')
    for w in (30, 56, 84):
        p.line(oval(838, 1322, w, w * 0.26), '#eafff8', 4, 0.7 - w * 0.006)
    return p


def resting():
    """a camel, and somebody on top of its load"""
    p = Pic((1800, 1040, 2640, 1900), 246)
    p.path(oval(2240, 1846, 330, 34), '#6a3a20', 'opacity=".55" filter="url(#b10)"')
    camel(p, 2260, 1842, 1.1, 'kneel', flip=True, cloth='#2f6f9a', harness='#c8404a', mood='asleep')
    goat(p, 2266, 1478, 0.74, flip=True)
    for x, y, w, h, c in ((2262, 1540, 300, 66, '#c8503a'), (2266, 1490, 270, 56, '#e8b04a')):
        d = box(x - w / 2, y - h / 2, w, h, 30)
        p.shadow(d, 4, 0.4, 4, 8)
        with relief(p, h):
            p.path(d, c)
            for k in range(5):
                p.path(box(x - w * 0.4 + k * w * 0.19, y - h / 2, 16, h), lt(c, 0.6))
    return p


def mid():
    p = Pic(seed=247)
    noria(p, 'front')
    with p.group(clip=smooth(POOL, True)):  # it stands in the water
        p.path(box(1780, 1050, 700, 130), p.lin((0, '#38c0b8/0'), (0.4, '#2aaeae/.85'), (1, '#1fa0a6/0')))
        for w in (150, 230, 320):
            p.line(oval(2120, 1078, w, w * 0.12), '#eafff8', 5, 0.6)
    for x, y, s in ((1160, 1410, 60), (1290, 1450, 74), (1060, 1350, 46), (2000, 1250, 50), (1900, 1290, 62), (1330, 1110, 34), (1250, 1096, 28)):
        lily_pad(p, x, y, s)
    for x, y, s in ((1230, 1400, 26), (1940, 1238, 22)):
        for a in (-1.25, 1.25, -0.85, 0.85, -0.42, 0.42, 0):
            with relief(p, 14, 0.5, 0.6):
                p.path(leaf(x, y, s * 2, a - math.pi / 2, 0.3), '#ff9ac0' if abs(a) > 1 else '#ffb8d2' if abs(a) > 0.5 else '#ffd8e6')
    return p


def bale(p, x, y, w, h, c, tone='#f4dca4'):
    """wrapped in cloth and tied; x: middle, y: foot"""
    d = smooth([(x - w * 0.5, y - h * 0.1), (x - w * 0.52, y - h * 0.5), (x - w * 0.46, y - h * 0.94), (x, y - h), (x + w * 0.46, y - h * 0.94), (x + w * 0.52, y - h * 0.5), (x + w * 0.5, y - h * 0.1), (x, y)], True)
    p.path(oval(x + w * 0.08, y - h * 0.03, w * 0.58, h * 0.12), '#5a3020', 'opacity=".6" filter="url(#b4)"')
    with relief(p, h * 0.8):
        p.path(d, c)
        with p.group(clip=d):
            for t in (0.2, 0.74):
                p.path(box(x - w, y - h * t - h * 0.1, 2 * w, h * 0.09), tone)
            for k in range(-3, 4):
                v, u = y - h * 0.54, x + k * w * 0.17
                p.path(poly(((u - w * 0.06, v), (u, v - h * 0.13), (u + w * 0.06, v), (u, v + h * 0.13))), tone)
    p.texture(d, 'cloth', 0.3)
    for k in (-0.26, 0.28):
        for width, colour in ((15, '#6a4a2c'), (10, '#d8b478')):
            p.line(f'M{x+w*k:.0f} {y-h*.97:.0f}Q{x+w*k*1.2:.0f} {y-h*.5:.0f} {x+w*k:.0f} {y-h*.03:.0f}', colour, width)


def rug_roll(p, x, y, w, r, c, tone='#f4dca4'):
    """it lies; x: its left end, y: foot"""
    p.path(oval(x + w / 2 + 14, y - 2, w * 0.54, r * 0.24), '#5a3020', 'opacity=".6" filter="url(#b4)"')
    d = box(x, y - 2 * r, w, 2 * r, r * 0.5)
    p.path(d, p.lin((0, lt(c, 0.3)), (0.4, c), (1, dk(c, 0.5))))
    with p.group(clip=d):
        for k in range(int(w / 60)):
            u = x + 60 + k * 60
            p.path(poly(((u - 22, y - r), (u, y - r * 1.7), (u + 22, y - r), (u, y - r * 0.3))), tone)
            p.path(poly(((u - 10, y - r), (u, y - r * 1.34), (u + 10, y - r), (u, y - r * 0.66))), dk(c, 0.3))
    p.texture(d, 'cloth', 0.35)
    p.path(oval(x + 6, y - r, r * 0.46, r), lt(c, 0.15))
    for q, colour in ((0.76, tone), (0.5, dk(c, 0.4)), (0.26, tone)):
        p.line(oval(x + 6, y - r, r * 0.46 * q, r * q), colour, 5)


def rug(p, q, c, tone, inner):
    """it lies flat between four corners"""
    at = patch(q)
    d = poly(q)
    p.shadow(d, 4, 0.5, 6, 8)
    p.path(d, c)
    ring = lambda a, b: poly([at(a, b), at(1 - a, b), at(1 - a, 1 - b), at(a, 1 - b)])
    p.path(ring(0.04, 0.07), tone)
    p.path(ring(0.07, 0.12), inner)
    p.path(ring(0.14, 0.24), c)
    for k in range(5):
        u = 0.22 + k * 0.14
        p.path(poly([at(u - 0.05, 0.5), at(u, 0.3), at(u + 0.05, 0.5), at(u, 0.7)]), tone)
        p.path(poly([at(u - 0.024, 0.5), at(u, 0.4), at(u + 0.024, 0.5), at(u, 0.6)]), inner)
    p.texture(d, 'cloth', 0.35)
    for k in range(30):
        (a, b), (e, f) = at(0, k / 29), at(1, k / 29)
        p.line(f'M{a:.0f} {b:.0f}l-16 3M{e:.0f} {f:.0f}l16 3', '#f8ecd0', 4)


def thicket(p, x0, x1, y, h, n):
    """reeds with grass at their feet"""
    reeds(p, x0, x1, y, h, n, 0.33)
    for k in range(int((x1 - x0) / 9)):
        blades(p, x0 + k * 9, y + p.r.uniform(0, 14), 46, 5, 0.5, PALMY[1:4])


def load():
    """what the camels have carried, behind the things"""
    p = Pic(seed=248)
    rug(p, [(1180, 1700), (1760, 1690), (1860, 1900), (1110, 1916)], '#b8303c', '#f0c46a', '#1f4f7c')
    bale(p, 300, 1760, 300, 190, '#2f7f8c')
    bale(p, 560, 1740, 250, 160, '#c8503a')
    rug_roll(p, 640, 1800, 330, 52, '#7a2c50')
    thicket(p, 2270, 2420, 1286, 210, 24)
    for x, y, s in ((2520, 1400, 1.0), (2660, 1420, 1.1)):
        bale(p, x, y, 220 * s, 150 * s, ('#e0a03c', '#8a4a8c')[x > 2600])
    return p


def agave(p, x, y, s):
    """x: middle, y: foot"""
    p.path(oval(x + 20 * s, y, 150 * s, 22 * s), '#5a3020', 'opacity=".5" filter="url(#b10)"')
    for k in sorted(range(15), key=lambda k: -abs(k - 7)):
        a = -math.pi / 2 + (k - 7) * 0.2 + p.r.gauss(0, 0.03)
        L = (250 - abs(k - 7) * 9) * s * p.r.uniform(0.9, 1.08)
        c = ramp(('#1f5f58', '#3f9080', '#8cc4a4'), 0.7 - 0.05 * k + p.r.uniform(-0.1, 0.1))
        d = leaf(x + (k - 7) * 5 * s, y, L, a, 0.12)
        with relief(p, 34 * s, 0.6, 0.6):
            p.path(d, c)
        u, v = x + (k - 7) * 5 * s + math.cos(a) * L, y + math.sin(a) * L
        p.path(oval(u, v, 4 * s, 4 * s), '#7a3a2c')


def over_load():
    p = Pic(seed=249)
    cushion(p, 1250, 1876, 190, 110, '#2f7f92')
    cushion(p, 1690, 1800, 180, 100, '#e09a34')
    bale(p, 2640, 1870, 260, 190, '#c8503a')
    bale(p, 2520, 1990, 250, 150, '#2f7f8c')
    bale(p, 180, 1930, 300, 170, '#d8903a', '#fff0d0')
    rug_roll(p, 330, 1960, 380, 56, '#24507c')
    agave(p, 1960, 2060, 0.9)
    jar(p, 790, 1950, 130, 170, '#c8744a')
    jar(p, 900, 1976, 100, 120, '#3f8f9c')
    thicket(p, 560, 720, 1446, 230, 26)
    thicket(p, 1500, 1690, 1546, 220, 30)
    return p


def near():
    """shade of large palms"""
    p = Pic(seed=250)
    for x, y, w, h in ((330, 2010, 620, 70), (2480, 2010, 420, 60)):
        p.path(oval(x, y, w, h), '#2a3a5a', 'opacity=".3" filter="url(#b10)"')
    for x, lean, top in ((-10, 0.08, 236), (2800, -0.073, 126)):
        points = [(x, 2080), (x + lean * 500, 1400), (x + lean * 900, 800), (x + lean * 1500, top)]
        limb(p, points, 130, 84, '#a07048')
        for k in range(30):
            t = k / 30
            u, v = x + lean * 1500 * t**1.1, 2060 - (2060 - top) * t
            w = 62 - 22 * t
            p.line(f'M{u-w:.0f} {v:.0f}q{w:.0f} 20 {2*w:.0f} 0', '#5f3d28', 9, 0.6)
    for x, y, s in ((110, 240, 1.86), (2690, 130, 1.5)):
        fronds(p, x, y, s, 13, PALMY)
    return p


def light():
    p = Pic(seed=1)
    p.path(box(0, 0, W, H), p.rad((0, '#fffbe8/.34'), (0.5, '#fffbe8/.08'), (1, '#fffbe8/0'), at=(0.43, 0.06, 0.8)))
    return p


FAR_ITEMS = """
sunshade 1500 880 240 0 on
deck-chair 1500 950 180 0 on
prickly-pear 300 1000 200 0 on
cooking-pot 1404 760 110 0 on
coconut 1668 430 62 0 wall
"""
BANK_ITEMS = """
beach-ball 1370 1200 120 0 water
goldfish 1010 1222 110 0 bath
otter 1010 1486 130 0 bath
tortoise 2160 1000 120 0 on
"""
WATER_ITEMS = """
pond-frog 1296 1452 110 0 on
newt 1900 1300 74 0 flat
flippers 1130 1190 120 180 water
"""
SHORE_ITEMS = """
shepherds-crook 262 1676 320 10 on
camel-saddle 566 1634 186 0 on
spice-sack 712 1640 200 0 on
dragonfly 690 1290 140 0 air
heron 1556 1512 290 0 on
water-skin 2600 1326 200 0 on
carpet-bag 900 1752 170 0 on
"""
LOAD_ITEMS = """
saddle-bag 400 1590 170 0 on
fruit-basket 1290 1790 200 0 on
fig 1500 1790 90 0 on
fig 2480 1260 90 0 on
camel-bell 1090 1960 120 0 on
camel-bell 1400 1640 100 0 on
straw-fan 1620 1800 150 -30 on
melon-slice 1390 1890 90 0 on
rope-coil 990 1976 130 0 on
leather-sandal 1800 1976 80 0 on
"""
FRONT_ITEMS = """
fig 140 1766 90 0 on
camel-bell 2640 1688 110 0 on
"""
FOR_COINS = """
60 1390  640 1420  860 1590  1300 1620  1700 1580  2100 1460  2380 1400  2650 1440  2650 2030  60 2030
"""
LAYERS = [
    (far, FAR_ITEMS, FOR_COINS), (bushes, ''), (hungry, ''), (hatless, BANK_ITEMS), (bather, ''), (mid, WATER_ITEMS), (thirsty, SHORE_ITEMS), (load, LOAD_ITEMS), (resting, ''), (over_load, FRONT_ITEMS), (near, ''),
]  # fmt: skip


def bake(folder):
    bake_scene(folder, 'oasis', LAYERS, light)
