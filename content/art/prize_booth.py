"""Behind the wheel of fortune: a booth at an evening fair, with what can be won there in all corners.

Narrow screens see the middle 1229 columns of it. Its curtains hang at the edges of any screen, so they are a picture of their own.
"""
from baking.paint import *
from baking.stage import picture
from baking.textures import CANVAS, Atlas

from fair import CREAM, RED, SUNNY, TEAL
from fair_at_night import bulb
from furniture import gilded
from lantern_kit import AMBER, GOLD, ROSE, lantern, tassel
from moods import relit

SIZE = WIDTH, HEIGHT = 2048, 2900  # higher than the canvas, as windows keep clear of a phone's camera
AREA = (0, 0, *SIZE)
HUB, RIM = (1024, 1330), 548  # the wheel hangs here, with lamps around it
EAVES, SHELVES, COUNTER, FRONT, GROUND = 262, (885, 1235, 1585), 1884, 1968, 2600
EVENING = (0.5, 0.42, 0.6)
VELVET, PLUM, STAR = '#b8324a', '#2a1746', '#f0c870'
SCALE = 0.5


def lamps():
    p = Pic(AREA)
    p.path(box(0, 0, *SIZE), '#000000')
    for x, y, a, b, c in (
        (*HUB, 1000, 1000, '#d89a68'), (1024, 330, 1300, 420, '#e0a060'), (1024, 2250, 1900, 900, '#8a5a40'), (564, 2700, 520, 330, '#d88a50'), (1484, 2700, 520, 330, '#d88a50'),
        (254, 1200, 420, 800, '#8a5a48'), (1794, 1200, 420, 800, '#8a5a48'),
    ):  # fmt: skip
        p.path(oval(x, y, a, b), p.rad((0, f'{c}/.9'), (0.35, f'{c}/.55'), (0.7, f'{c}/.16'), (1, f'{c}/0')))
    return p


def lit(paint_layer):
    return relit(paint_layer, EVENING, lamps)


def around(share, r):
    """a point on a ring around the wheel's hub"""
    a = 2 * math.pi * share
    return HUB[0] + r * math.sin(a), HUB[1] - r * math.cos(a)


def star(p, x, y, r):
    d = poly([(x + r * (1, 0.44)[j % 2] * math.sin(j * math.pi / 5), y - r * (1, 0.44)[j % 2] * math.cos(j * math.pi / 5)) for j in range(10)])
    p.path(d, '#120a28', 'opacity=".4" transform="translate(2,4)"')
    p.path(d, p.lin((0, lt(STAR, 0.4)), (1, dk(STAR, 0.15))))


def wall():
    """boards that run to the wheel like rays"""
    p = Pic(AREA, 801)
    p.path(box(0, 0, *SIZE), PLUM)
    n = 36
    for k in range(n):
        (x, y), far = around((k - 0.5) / n, 1900), around((k + 0.5) / n, 1900)
        p.path(poly((HUB, (x, y), far)), mix(('#5a4a9c', '#7a5cac')[k % 2], '#4a3a80', p.r.random() * 0.3))
        p.line(f'M{HUB[0]} {HUB[1]}L{x:.0f} {y:.0f}', '#1c1440', 5, 0.5)
        p.line(f'M{HUB[0]+4} {HUB[1]+3}L{x+4:.0f} {y+3:.0f}', '#c0a8e8', 3, 0.35)
    p.path(oval(*HUB, 1000, 1000), p.rad((0.54, '#ffb060/.45'), (0.66, '#f09060/.2'), (1, '#e08070/0')))
    for k in range(n):
        for r in (760, 1010):
            x, y = around(k / n, r + 60 * (k % 2))
            if y < 800:
                star(p, x, y, 19)
    p.path(box(0, EAVES, WIDTH, 330), p.lin((0, '#120a28/.75'), (1, '#120a28/0')))
    return p


def shelves():
    p = Pic(AREA, 802)
    for y, w in zip(SHELVES, (670, 400, 400)):
        for left in (0, WIDTH - w):
            p.shadow(box(left, y, w, 34), 24, 0.6, 8, 34)
            for x in (left + 90, left + w - 90):
                d = f'M{x-12} {y+26}h24v70q-12 18 -24 0Z'
                p.shadow(d, 4, 0.5, 5, 6)
                gilded(p, d)
            p.path(box(left, y - 14, w, 18, 4), p.lin((0, '#a86a3c'), (1, '#d89a5c')))
            wood(p, box(left - 6, y, w + 12, 30, 6), '#c98a50')
    return p


def ring():
    """what the wheel hangs on"""
    p = Pic(AREA, 803)
    p.shadow(oval(*HUB, RIM + 14, RIM + 14), 24, 0.7, 16, 30)
    gilded(p, oval(*HUB, RIM + 16, RIM + 16))
    p.path(oval(*HUB, RIM + 7, RIM + 7), p.lin((0, lt(VELVET, 0.1)), (1, dk(VELVET, 0.45))))
    return p


def ground():
    p = Pic(AREA, 805)
    p.path(box(0, GROUND, WIDTH, HEIGHT - GROUND), p.lin((0, '#86a858'), (1, '#4f8a3c')))
    turf(p, lambda x, y: True, GROUND + 6, HEIGHT, 800, (12, 34))
    p.path(box(0, GROUND, WIDTH, 50), p.lin((0, '#101a18/.7'), (1, '#101a18/0')))
    for _ in range(60):  # confetti
        x, y = p.r.uniform(0, WIDTH), p.r.uniform(GROUND + 30, HEIGHT)
        p.path(box(x, y, 14, 8), p.r.choice((RED, TEAL, SUNNY, '#e88ab0', CREAM)), f'opacity=".9" transform="rotate({p.r.randrange(180)} {x:.0f} {y:.0f})"')
    return p


def counter():
    p = Pic(AREA, 804)
    top = box(0, COUNTER, WIDTH, 90)
    p.path(top, p.lin((0, '#8a5230'), (0.25, '#c08048'), (1, '#e0a868')))
    p.texture(top, 'grainH', 0.5)
    p.path(box(0, COUNTER, WIDTH, 26), p.lin((0, '#1c1020/.5'), (1, '#1c1020/0')))
    for k in range(25):
        c = (CREAM, RED)[k % 2]
        p.path(box(k * 88 - 76, FRONT, 89, GROUND - FRONT), p.lin((0, dk(c, 0.1)), (0.5, c), (1, dk(c, 0.16)), to=(1, 0)))
    p.path(box(0, FRONT, WIDTH, 120), p.lin((0, '#1c1020/.6'), (1, '#1c1020/0')))
    p.path(box(0, GROUND - 90, WIDTH, 90), p.lin((0, '#1c1020/0'), (1, '#1c1020/.5')))
    wood(p, box(0, GROUND - 44, WIDTH, 44), '#8a4a34')
    sign(p)
    edge = box(-20, FRONT - 8, WIDTH + 40, 34, 8)
    p.shadow(edge, 10, 0.6, 0, 14)
    gilded(p, edge, True)
    return p


def sign(p):
    """Words stand on it; while the wheel turns, none does."""
    x, y, w, h = 472, FRONT + 20, 1104, 492
    frame, face = box(x, y, w, h, 46), box(x + 17, y + 17, w - 34, h - 34, 32)
    p.shadow(frame, 10, 0.6, 8, 16)
    gilded(p, frame)
    p.path(box(x + 12, y + 12, w - 24, h - 24, 36), '#6a4214')
    p.path(face, p.lin((0, PLUM), (1, '#3a2158')))
    u, v = x + w / 2, y + h / 2 + 16
    for a in (45, 135, 225, 315):  # clover, woven into it
        p.path('M0 -8C-10 -64 -92 -78 -92 -130C-92 -178 -30 -188 0 -146C30 -188 92 -178 92 -130C92 -78 10 -64 0 -8Z', '#8a62b0', f'opacity=".26" transform="translate({u},{v}) rotate({a})"')
    for side in (-1, 1):
        for k in range(3):
            star(p, u + side * (486 - 44 * k), y + h - 52, 20 - 5 * k)


def awning():
    p = Pic(AREA, 806)
    n, x = 18, WIDTH / 2
    p.shadow(box(0, 0, WIDTH, EAVES + 20), 24, 0.7, 0, 40)
    for k in range(n):
        (a, a1), (b, b1) = ((x + (j / n - 0.5) * 2000, x + (j / n - 0.5) * 2340) for j in (k, k + 1))
        c = (RED, CREAM)[k % 2]
        p.path(poly(((a, 0), (b, 0), (b1, EAVES - 60), (a1, EAVES - 60))), p.lin((0, dk(c, 0.3)), (0.7, c), (1, lt(c, 0.2))))
        d = f'M{a1:.0f} {EAVES-62}H{b1:.0f}V{EAVES-10}Q{(a1+b1)/2:.0f} {EAVES+56} {a1:.0f} {EAVES-10}Z'
        p.shadow(d, 4, 0.5, 0, 9)
        p.path(d, p.lin((0, lt(c, 0.1)), (1, dk(c, 0.12))))
        p.line(f'M{b1:.0f} {EAVES-10}Q{(a1+b1)/2:.0f} {EAVES+56} {a1:.0f} {EAVES-10}', SUNNY, 7)
    gilded(p, box(-20, EAVES - 72, WIDTH + 40, 16, 6), True)
    return p


def bulbs():
    p = Pic(AREA, 807)
    for k in range(40):
        bulb(p, *around((k + 0.5) / 40, RIM - 8), 11)
    for k in range(19):
        bulb(p, WIDTH / 2 + (k / 18 - 0.5) * 2340, EAVES - 4, 15)
    p.path(oval(*HUB, RIM - 62, RIM - 62), PLUM)  # nobody sees behind the wheel
    return p


def lanterns():
    p = Pic(AREA, 808)
    for x, y, c in ((794, 2706, AMBER), (1254, 2706, ROSE), (224, 2720, GOLD), (1824, 2720, GOLD)):
        p.path(oval(x, y, 250, 80), p.rad((0, '#ffc878/.7'), (0.5, '#ff9a50/.24'), (1, '#ff9a50/0')))
        p.path(oval(x, y, 48, 12), '#160c20', 'opacity=".6" filter="url(#b4)"')
        lantern(p, x, y - 56, 56, c, 'globe', 0, None, 0.7, 0)
    return p


def light():
    p = Pic(AREA, 1)
    p.path(oval(*HUB, 1000, 1000), p.rad((0, '#ffb868/0'), (0.46, '#ffb868/0'), (0.56, '#ffb868/.16'), (0.72, '#ffa060/.07'), (1, '#ffa050/0')))
    p.path(oval(1024, EAVES, 1300, 260), p.rad((0, '#ffc070/.3'), (1, '#ffa050/0')))
    return p


PRIZES = """
teddy-bear 592 885 220 0 on
tin-frog 686 885 84 0 on
toy-rabbit 1472 885 220 0 on
snow-globe 1374 885 100 0 on
rocket 404 885 210 0 on
nutcracker 304 885 210 0 on
toy-elephant 174 885 170 0 on
koala 1640 885 190 0 on
unicorn 1764 885 190 0 on
trophy 1894 885 180 0 on
lion 264 1235 210 0 on
drum 124 1235 150 0 on
music-box 1774 1235 180 0 on
penguin 1924 1235 200 0 on
toy-ark 254 1585 180 0 on
sauropod 104 1585 200 0 on
nesting-dolls 1774 1585 180 0 on
jumping-jack 1924 1585 200 0 on
"""
ON_COUNTER = """
robot 574 1938 230 0 on
popcorn 690 1950 150 0 on
nutcracker 1496 1938 260 0 on
lollipop 1386 1950 140 0 on
carousel-horse 294 1940 230 0 on
wrapped-gift 140 1936 150 0 on
toy-elephant 1752 1940 180 0 on
balloon 1896 1890 210 0 air
"""
ON_GRASS = """
panda 564 2780 290 0 grass
wrapped-gift 1508 2780 240 0 grass
wrapped-gift 1376 2792 150 0 grass
"""
LAYERS = [
    (lit(wall), ''),
    (lit(shelves), PRIZES),
    (lit(ring), ''),
    (lit(ground), ''),
    (lit(counter), ON_COUNTER),
    (lit(awning), ''),
    (bulbs, ''),
    (lanterns, ON_GRASS),
]


def curtain():
    """the left one, from the awning to the counter"""
    p = Pic((0, 0, 200, 1640), 809)
    folds, bottom, tie = 6, 1604, 800

    def edge(t):
        for k in range(33):
            y = bottom * k / 32
            tied = math.exp(-(((y - tie) / 330) ** 2))
            yield t * ((150 if y < tie else 92) * (1 - tied) + 48 * tied), y

    hem = list(edge(1))
    p.shadow(poly([(-40, 0), *hem, (-40, bottom)]), 10, 0.5, 12, 8, '#120a28')
    for k in range(folds):
        left, right = list(edge(k / folds)), list(edge((k + 1) / folds))[::-1]
        d = f'{poly(left, False)}Q{(left[-1][0]+right[0][0])/2:.0f} {bottom+24} {right[0][0]:.1f} {bottom}L' + poly(right)[1:]
        p.path(d, p.lin((0, dk(VELVET, 0.62)), (0.4, dk(VELVET, 0.12)), (0.66, lt(VELVET, 0.22)), (1, dk(VELVET, 0.4)), to=(1, 0)))
    p.line(poly(hem, False), '#e8b860', 9)
    p.line(poly(hem, False), '#fff0b8', 3, 0.7)
    with p.group(clip=poly([(-40, 0), *((x + 5, y) for x, y in hem), (-40, bottom)])):
        p.path(box(-20, 0, 200, 170), p.lin((0, '#120a28/.75'), (1, '#120a28/0')))
        p.path(box(-20, tie + 20, 200, 120), p.lin((0, '#120a28/.5'), (1, '#120a28/0')))
    for y in (tie - 8, tie + 8):  # a cord
        d = f'M-10 {y-16}Q24 {y+14} 54 {y-6}'
        p.line(d, '#5a3410', 19, 0.7, 'transform="translate(1,4)"')
        p.line(d, '#c9963f', 15)
        p.line(d, '#ffe9a8', 5, 0.9, 'stroke-dasharray="5 9" transform="translate(0,-3)"')
    tassel(p, 44, tie + 6, 130, '#e0a848')
    return p


def bake(folder):
    atlas = Atlas('prize-booth', round(CANVAS * SCALE))
    atlas.add('booth', picture(LAYERS, light, SIZE).resize([round(side * SCALE) for side in SIZE]))
    atlas.add('curtain', curtain().image(SCALE))
    atlas.save(folder)
