"""The way that leads from gift to gift: ground, stones, and the carpet for the owners of a pass. Two rows of it go on without end.

The ground is pale, as RewardTrack.xml gives it the colour of its event.
"""
from baking.paint import *
from baking.textures import CANVAS, Atlas

WIDTH, ROW = 1050, 300  # on the canvas
STAR = 200  # how deep in a row it lies, in the middle of the way
ROWS = 2 * ROW
WAY, CARPET = 320, 400  # how wide they are
SWING = 46  # how far the way leaves the middle
STORED = 0.6
GRASS = '#8f9cc0', '#d8dcea', '#fffdf4'
STONE = '#e8cda0', '#dcbc92', '#f2dcb4', '#d8c4a8'


def endless(paint_row, things):
    """what stands at a border is painted on both sides of it"""
    for thing in sorted(((x, y + lap, *more) for x, y, *more in things for lap in (-ROWS, 0, ROWS)), key=lambda thing: thing[1]):
        if -90 < thing[1] < ROWS + 90:
            paint_row(*thing)


def middle(y):
    """of the way"""
    return SWING * math.sin(math.pi * (y - STAR) / ROW)


def clover_leaf(p, x, y, s):
    for k in range(3):
        a = 2.1 * k + x
        p.path(oval(x + math.cos(a) * s * 0.62, y + math.sin(a) * s * 0.5, s * 0.56, s * 0.46), GRASS[1 + k % 2], 'opacity=".9"')


def ground():
    p = Pic((0, 0, WIDTH, ROWS), 31)
    r = p.r
    p.path(box(0, -60, WIDTH, ROWS + 120), '#c3cade')
    patches = [(r.uniform(0, WIDTH), r.uniform(0, ROWS), r.uniform(70, 190), r.choice(('#a4aecd', '#dfe3ee', '#b2bbd6'))) for _ in range(34)]
    endless(lambda x, y, w, c: p.path(oval(x, y, w, w * 0.45), c, 'opacity=".5" filter="url(#b24)"'), patches)

    def tuft(x, y, h, seed):
        p.r = random.Random(seed)  # the same on both sides of a border
        if seed % 9 == 0:
            flower(p, x, y, 9, '#fffdf4', '#ffe9a0')
        elif seed % 5 == 0:
            clover_leaf(p, x, y, 11)
        else:
            blades(p, x, y, h, 4, 0.6, GRASS, 0.13)

    endless(tuft, [(r.uniform(0, WIDTH), r.uniform(0, ROWS), r.uniform(12, 22), k) for k in range(760)])
    return p


def stones():
    p = Pic((0, 0, WAY, ROWS), 32)
    r, laid = p.r, []
    lines = 13
    for k in range(lines):
        y = (k + 0.5) * ROWS / lines
        widths = [r.uniform(0.8, 1.2) for _ in range(3 if k % 2 else 2)]
        whole, x = 142 + r.uniform(-8, 14), 0
        for share in widths:
            w = whole * share / sum(widths)
            laid.append((WAY / 2 + middle(y) - whole / 2 + x + w / 2, y + r.uniform(-4, 4), w - 7, ROWS / lines - 6, r.choice(STONE), r.random()))
            x += w
    with p.group(blur=10):
        endless(lambda x, y, w, h, *_: p.path(oval(x, y + 4, w * 0.66, h * 0.8), '#2c2038', 'opacity=".42"'), laid)

    def lay(x, y, w, h, c, seed):
        shape = random.Random(seed)
        stone(p, x - w / 2 + 3, y - h / 2 + 6, w, h, '#4a3848', random.Random(seed))
        stone(p, x - w / 2, y - h / 2, w, h, c, shape)

    endless(lay, laid)
    return p


def carpet():
    p = Pic((0, 0, CARPET, ROW), 33)
    red, gold = '#9c2a44', '#f0c050'
    p.path(box(0, -9, 12, ROW + 18), '#1c1020', 'opacity=".01"')
    for inset, colour in ((6, dk(gold, 0.35)), (9, gold), (22, dk(red, 0.4)), (26, red)):
        p.path(box(inset, -9, CARPET - 2 * inset, ROW + 18), colour)
    p.path(box(26, -9, CARPET - 52, ROW + 18), p.lin((0, '#ff9a80/.2'), (0.35, '#ff9a80/0'), (1, '#2a0820/.35'), to=(1, 0)))
    for y in range(0, ROW + 1, 50):
        for x in (44, CARPET - 44):
            p.path(poly(((x, y - 9), (x + 7, y), (x, y + 9), (x - 7, y))), gold, 'opacity=".8"')
    return p


def bake(folder):
    atlas = Atlas('gift-way', round(CANVAS * STORED))
    for name, pic in (('ground', ground()), ('stones', stones())):
        picture = pic.image(STORED)
        for row in range(2):
            atlas.add(f'{name}-{row}', picture.crop((0, round(row * ROW * STORED), picture.width, round((row + 1) * ROW * STORED))))
    atlas.add('carpet', carpet().image(STORED))
    atlas.save(folder)
