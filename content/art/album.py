"""What collections look like: an album that lies on a desk, its leaves, the places for pieces on them, and a casket for the reward."""
import math

from baking.paint import *
from baking.panel import cut_corners, framed
from baking.relief import relief
from baking.stage import Stage
from baking.textures import CANVAS, Atlas
from PIL import Image

from furniture import BRASS, WALNUT, garden, planks, stud, wall_shelf
from things import item

DESK, LEAF, SHEET, PLACE, CASKET, SHED = (2048, 2732), (1002, 1860), (1160, 500), (300, 300), (1080, 450), (1000, 600)
MOUNT, POSTCARD, SHELF, LABEL, TAG = (360, 372), (720, 580), (332, 282), (312, 72), (172, 180)
PAGE = 1022, 760
HEAD = 1022  # the width of a window's head
FRONT = (20, 245, 490, 475)  # of a sheet
LINEN, PAPER, INK = '#477a68', '#f8ecd2', '#6a3b1e'
TAPES = ('#e8a79a', '#e27f70'), ('#a9cdbb', '#6fae99'), ('#f0d48c', '#dfae4c')


# ---------------------------------------------------------------- what an album is made of
def worn(p, x, y, w, h, rough=3.5, step=26):
    """a sheet that was torn off along a ruler"""
    r = p.r
    side = lambda n: [r.uniform(-rough, rough) for _ in range(int(n / step))]
    top = [(x + k * step, y + d) for k, d in enumerate(side(w))]
    right = [(x + w + d, y + k * step) for k, d in enumerate(side(h))]
    foot = [(x + w - k * step, y + h + d) for k, d in enumerate(side(w))]
    left = [(x + d, y + h - k * step) for k, d in enumerate(side(h))]
    return smooth(top + right + foot + left, True)


def aged(p, d, area, c=PAPER):
    """old paper: brown towards its edges, with a few stains"""
    x, y, w, h = area
    p.path(d, p.lin((0, lt(c, 0.5)), (0.5, c), (1, mix(c, '#e2c592', 0.5)), to=(0.3, 1)))
    with p.group(clip=d):
        for _ in range(7):
            u, v, s = x + p.r.random() * w, y + p.r.random() * h, p.r.uniform(60, 190)
            p.path(oval(u, v, s, s * 0.8), p.rad((0, '#d9a860/.16'), (0.7, '#d9a860/.10'), (1, '#d9a860/0')))
        p.line(d, '#b07c3c', 46, 0.32, 'filter="url(#b24)"')
        p.line(d, '#8a5a28', 7, 0.3, 'filter="url(#b4)"')


def tape(p, x, y, length, turn, colours, width=54):
    """masking tape, through which the paper shows"""
    a, b, n = -length / 2, length / 2, 5
    tooth = width / n
    right = [(b + (4 if k % 2 else 0), -width / 2 + k * tooth) for k in range(n + 1)]
    left = [(a - (4 if k % 2 else 0), width / 2 - k * tooth) for k in range(n + 1)]
    d = poly(right + left)
    with p.group(tf=f'translate({x},{y}) rotate({turn})'):
        p.path(d, '#3a2010', 'opacity=".28" filter="url(#b4)" transform="translate(2,5)"')
        p.path(d, p.lin((0, f'{lt(colours[0], .3)}/.92'), (1, f'{colours[0]}/.86')))
        with p.group(clip=d):
            for k in range(-2, int(length / 22) + 2):
                p.line(f'M{a+k*22} {width/2}l{width*.6} {-width}', colours[1], 7, 0.55)
            p.path(box(a - 6, -width / 2, length + 12, 4), '#ffffff', 'opacity=".45"')


def corners(p, x, y, w, h, size=46, c='#5f4130'):
    """of dark paper, into which a picture is put"""
    for u, v, a in ((x, y, 0), (x + w, y, 90), (x + w, y + h, 180), (x, y + h, 270)):
        with p.group(tf=f'translate({u},{v}) rotate({a})'):
            d = f'M-5 -5H{size}L-5 {size}Z'
            p.path(d, '#2a1408', 'opacity=".4" filter="url(#b2)" transform="translate(2,3)"')
            p.path(d, p.lin((0, lt(c, 0.3)), (1, dk(c, 0.1)), to=(1, 1)))
            p.line(f'M{size-9} 0L0 {size-9}', lt(c, 0.55), 2, 0.6)


def pressed(name, x, y, height, turn):
    """a plant that has lain in a book for years, and where its upper left corner is"""
    plant = item(name, 512)
    plant = plant.resize((round(plant.width * height / plant.height), height), Image.LANCZOS).rotate(-turn, Image.BICUBIC, expand=True)
    faded = Image.blend(plant.convert('RGB'), Image.new('RGB', plant.size, '#9a7a4a'), 0.42)
    faded.putalpha(plant.getchannel('A'))
    shade = Image.new('RGBA', plant.size, '#5a341c')
    shade.putalpha(plant.getchannel('A').point(lambda a: a // 3))
    both = Image.new('RGBA', (plant.width + 4, plant.height + 6))
    both.alpha_composite(shade, (3, 5))
    both.alpha_composite(faded)
    return both, (x - plant.width // 2, y - plant.height // 2)


def perforated(x, y, w, h, n, m):
    """the outline of a stamp with so many teeth on its sides"""
    a, b = w / n, h / m
    r = min(a, b) * 0.27
    return (
        f'M{x} {y}'
        + f'h{a/2-r:.2f}a{r:.2f} {r:.2f} 0 0 0 {2*r:.2f} 0h{a/2-r:.2f}' * n
        + f'v{b/2-r:.2f}a{r:.2f} {r:.2f} 0 0 0 0 {2*r:.2f}v{b/2-r:.2f}' * m
        + f'h{r-a/2:.2f}a{r:.2f} {r:.2f} 0 0 0 {-2*r:.2f} 0h{r-a/2:.2f}' * n
        + f'v{r-b/2:.2f}a{r:.2f} {r:.2f} 0 0 0 0 {-2*r:.2f}v{r-b/2:.2f}' * m
        + 'Z'
    )


def clover(p, scale, c):
    with p.group(tf=f'scale({scale})'):
        for a in (20, 110, 200, 290):
            p.path('M0 -5C-22 -18 -31 -44 -14 -48Q-4 -49 0 -39Q4 -49 14 -48C31 -44 22 -18 0 -5Z', c, f'transform="rotate({a})"')
        p.line('M0 0Q16 24 10 58', c, 6)


def tooled(p, x, y):
    """a clover between two twigs, pressed into the linen with gold"""
    for c, dx, dy, op in (('#183a30', 3, 5, 0.5), ('#e0bb68', 0, 0, 0.75)):
        with p.group(tf=f'translate({x+dx},{y+dy})', op=op):
            clover(p, 1.9, c)
            p.line(oval(0, 0, 142, 142), c, 5)
            p.line(oval(0, 0, 158, 158), c, 2.5)
            for side in (-1, 1):
                with p.group(tf=f'scale({side},1)'):
                    p.line('M176 0C230 -70 300 60 420 -10C450 -30 430 -64 404 -48', c, 5)
                    for u, v, a in ((224, -22, -70), (262, -4, 40), (306, 16, -30), (352, 12, 50), (388, -2, -60)):
                        p.path(leaf(u, v, 46, math.radians(a), 0.34), c)


def postmark(p, x, y, r, turn=-14, op=0.3):
    with p.group(tf=f'translate({x},{y}) rotate({turn})', op=op):
        p.line(oval(0, 0, r, r), INK, 4)
        p.line(oval(0, 0, r * 0.68, r * 0.68), INK, 3)
        for k in range(4):
            wave = ''.join(f'q{r*.16:.0f} {-r*.13:.0f} {r*.32:.0f} 0t{r*.32:.0f} 0' for _ in range(3))
            p.line(f'M{r*1.08:.0f} {(k-1.5)*r*.36:.0f}{wave}', INK, 4)
        clover(p, r / 100, INK)


# ---------------------------------------------------------------- behind all collections
def table():
    w, h = DESK
    p = Pic((0, 0, w, h), 5)
    boards(p, box(0, 0, w, h), 0, w, '#a06c42', 250, 'V', (0, h), vary=0.3)
    p.path(box(0, 0, w, h), p.rad((0, '#ffd890/.4'), (1, '#ffd890/0'), at=(0.1, 0.12, 0.6)))
    x, y, wide, high = 300, 34, 1448, 2800
    cover = box(x, y, wide, high, 46)
    p.shadow(cover, 24, 0.75, 26, 26)
    p.path(cover, p.lin((0, '#9a5238'), (0.5, '#7c3d2b'), (1, '#5c2a20'), to=(1, 0.2)))
    bevel(p, cover, '#7c3d2b', 5)
    for k in range(7, 0, -1):  # leaves below the uppermost one
        p.path(box(x + 26 - k * 1.5, y + 26, wide - 52 + k * 3, high, 18), ('#e8d6ae', '#c9ad7c')[k % 2])
    page = box(x + 28, y + 28, wide - 56, high, 16)
    p.path(page, p.lin((0, lt(LINEN, 0.16)), (0.4, LINEN), (1, '#2f5a4c'), to=(0.5, 1)))
    with p.group(clip=page):
        p.path(oval(620, 330, 1000, 900), p.rad((0, '#ffe6a8/.42'), (0.5, '#ffe0a0/.16'), (1, '#ffe0a0/0')))
        p.line(page, '#12262a', 40, 0.5, 'filter="url(#b24)"')
    pane = lambda u, v: (150 + 900 * u + 260 * v, 60 + 1500 * v - 150 * u)
    with p.group(blur=10, op=0.2):  # the sun falls through a window
        for u in (0, 0.52):
            for v in (0, 0.35, 0.7):
                p.path(poly((pane(u, v), pane(u + 0.46, v), pane(u + 0.46, v + 0.31), pane(u, v + 0.31))), '#ffe6a0')
    frame = box(x + 62, y + 62, wide - 124, high, 24)
    p.line(frame, '#1f3a36', 5, 0.6, 'transform="translate(2,3)"')
    p.line(frame, '#d9b25e', 5, 0.85)
    tooled(p, 1024, 2196)
    return p


def tea(p, x, y):
    """a cup, seen from above"""
    for r, c, depth in ((146, '#e9dfca', 34), (92, '#f4ecda', 26)):
        p.shadow(oval(x, y, r, r), 10, 0.5, 12, 14)
        with relief(p, depth):
            p.path(oval(x, y, r, r), c)
            if r < 100:
                with p.group(tf=f'translate({x},{y}) rotate(-38)'):
                    p.line('M84 -30Q150 -34 150 0Q150 34 84 30', c, 20)
    p.line(oval(x, y, 128, 128), '#5f948a', 6, 0.7)
    p.path(oval(x, y, 76, 76), p.rad((0, '#e8a04a'), (0.7, '#c87830'), (1, '#8a4a20'), at=(0.42, 0.4, 0.62)))
    p.line(f'M{x-50} {y-22}Q{x-36} {y-50} {x-8} {y-56}', '#fff0d0', 7, 0.6, 'filter="url(#b2)"')


def desk():
    stage = Stage(DESK)
    stage.picture(table())
    stage.place_all(ON_DESK)
    for x, y, size, turn, name in LOOSE:
        print_ = stamp(name).resize((size, size), Image.LANCZOS).rotate(turn, Image.BICUBIC, expand=True)
        stage.canvas.alpha_composite(print_, (x - print_.width // 2, y - print_.height // 2))
    for name, x, y, height, turn in (('four-leaf-clover', 520, 300, 200, -14), ('crocus', 1592, 390, 200, 16)):
        stage.canvas.alpha_composite(*pressed(name, x, y, height, turn))
    p = Pic((0, 0, *DESK), 9)
    tea(p, 1890, 560)
    tape(p, 506, 214, 120, -24, TAPES[2], 44)
    tape(p, 1600, 322, 110, 20, TAPES[0], 44)
    stage.picture(p)
    return stage.canvas


LOOSE = (  # stamps that have no place yet
    (1880, 1560, 220, -12, 'sailboat'),
    (1960, 1690, 220, 16, 'koala'),
    (130, 2080, 230, 14, 'hibiscus'),
    (210, 2250, 220, -9, 'locomotive'),
    (1900, 2330, 230, 8, 'parrot'),
)
ON_DESK = """
scissors 140 700 420 18 flat
passport 130 1150 260 -12 flat
thread 190 1420 150 20 flat
pencil 110 1850 380 -24 flat
magnifying-glass-tilted-left 1900 1180 380 12 flat
reading-glasses 1910 2060 190 -16 flat
"""


# ---------------------------------------------------------------- at the head of a window
def spread(h, things):
    """the open album, with all that lies around it"""
    w, wood = HEAD, 58
    stage = Stage((w, h))
    p = Pic((0, 0, w, h), 61)
    boards(p, box(0, 0, w, h), 0, w, '#a06c42', 128, 'V', (0, h), vary=0.3)
    p.path(box(0, 0, w, h), p.rad((0, '#ffd890/.4'), (1, '#ffd890/0'), at=(0.1, 0.12, 0.6)))
    cover = box(wood, -60, w - 2 * wood, h + 20, 26)
    p.shadow(cover, 24, 0.75, 16, 18)
    p.path(cover, p.lin((0, '#9a5238'), (0.5, '#7c3d2b'), (1, '#5c2a20'), to=(1, 0.2)))
    bevel(p, cover, '#7c3d2b', 4)
    for k in range(5, 0, -1):
        p.path(box(wood + 16 - k * 1.5, -60, w - 2 * wood - 32 + k * 3, h + 4 + k * 1.5, 12), ('#e8d6ae', '#c9ad7c')[k % 2])
    page = box(wood + 18, -60, w - 2 * wood - 36, h + 2, 10)
    p.path(page, p.lin((0, lt(LINEN, 0.2)), (0.5, LINEN), (1, '#376656'), to=(0.5, 1)))
    with p.group(clip=page):
        p.path(oval(330, 160, 640, 560), p.rad((0, '#ffe6a8/.45'), (0.5, '#ffe0a0/.16'), (1, '#ffe0a0/0')))
        p.line(page, '#12262a', 30, 0.5, 'filter="url(#b10)"')
    pane = lambda u, v: (150 + 620 * u + 120 * v, -40 + 900 * v - 90 * u)
    with p.group(blur=10, op=0.2):
        for u in (0, 0.52):
            for v in (0, 0.42):
                p.path(poly((pane(u, v), pane(u + 0.46, v), pane(u + 0.46, v + 0.37), pane(u, v + 0.37))), '#ffe6a0')
    frame = box(wood + 40, -60, w - 2 * wood - 80, h - 22, 16)
    p.line(frame, '#1f3a36', 4, 0.6, 'transform="translate(2,3)"')
    p.line(frame, '#d9b25e', 4, 0.85)
    stage.picture(p)
    stage.place_all(things)
    return framed(stage.canvas, (w, h))


BY_THE_ALBUM = """
scissors 140 260 200 18 flat
pencil 132 520 200 30 flat
thread 900 190 90 20 flat
magnifying-glass-tilted-left 890 440 190 12 flat
"""
BELOW_THE_ROW = """
pencil 450 474 130 -44 flat
thread 630 468 84 60 flat
"""


def mount():
    """of a portrait: a card with a round window, held by tape"""
    w, h = MOUNT
    p = Pic((0, 0, w, h), 63)
    d = box(16, 22, w - 32, h - 44, 5)
    p.shadow(d, 10, 0.5, 7, 12, '#0c1a1a')
    p.path(d, p.lin((0, '#fffdf6'), (1, '#f0e2c4'), to=(0.4, 1)))
    p.line(box(25, 31, w - 50, h - 62, 3), '#c9a46a', 2.5, 0.7)
    corners(p, 16, 22, w - 32, h - 44, 50)
    p.path(oval(w / 2, h / 2, 152, 152), '#a57a48')
    tape(p, w / 2 + 6, 24, 120, -5, TAPES[1], 40)
    return p.image()


def postcard():
    """from where something lies hidden"""
    w, h = POSTCARD
    p = Pic((0, 0, w, h), 64)
    d = box(16, 12, w - 32, h - 34, 6)
    p.shadow(d, 10, 0.55, 8, 14, '#0c1a1a')
    p.path(d, p.lin((0, '#fffef8'), (1, '#f2e6cc'), to=(0.4, 1)))
    return p.image().rotate(2, Image.BICUBIC, expand=True)


def page_with_postcard():
    """UIWindowCollectionBuy.xml puts a season's picture on it"""
    page, card = spread(720, ''), postcard()
    page.alpha_composite(card, (HEAD // 2 - 24 - card.width // 2, 370 - card.height // 2))
    return page


def note():
    """a slip with a drawing of what is missing"""
    p = Pic((0, 0, *PLACE), 65)
    area = 20, 26, 260, 250
    d = worn(p, *area)
    p.shadow(d, 10, 0.5, 6, 10, '#3a1e0c')
    aged(p, d, area, '#fff4d8')
    tape(p, 152, 30, 110, 6, TAPES[0], 40)
    return p.image()


# ---------------------------------------------------------------- a collection among others
def sheet():
    w, h = SHEET
    p = Pic((0, 0, w, h), 12)
    area = 14, 10, w - 28, h - 30
    d = worn(p, *area)
    p.shadow(d, 10, 0.55, 5, 10, '#0c1a1a')
    aged(p, d, area)
    postmark(p, 1010, 442, 84, -16, 0.13)
    x, y, s = 256, 244, 412  # a portrait in a mount with a round window
    with p.group(tf=f'rotate(-2.5 {x} {y})'):
        mount = box(x - s / 2, y - s / 2, s, s, 5)
        p.shadow(mount, 4, 0.4, 5, 7, '#3a1e0c')
        p.path(mount, p.lin((0, '#fffdf6'), (1, '#f0e2c4'), to=(0.4, 1)))
        p.line(box(x - s / 2 + 9, y - s / 2 + 9, s - 18, s - 18, 3), '#c9a46a', 2.5, 0.7)
        corners(p, x - s / 2, y - s / 2, s, s, 58)
    p.path(oval(x, y, 186, 186), '#a57a48')
    p.path(oval(x + 1, y + 2, 183, 183), p.rad((0, '#f7e3b6'), (0.6, '#e3c28a'), (1, '#b98d56'), at=(0.42, 0.36, 0.7)))
    tape(p, x + 6, 34, 150, -5, TAPES[1], 48)
    strip = box(470, 48, 628, 126, 10)  # for the pieces
    p.path(strip, '#c9a46a', 'opacity=".26"')
    with p.group(clip=strip):
        p.line(strip, '#6a3b1e', 10, 0.3, 'filter="url(#b4)" transform="translate(2,3)"')
    return p.image()


def front():
    """the lower half of the mount: whoever is portrayed stands behind it, and before its upper half"""
    x, y, r = 256, 244, 186
    p = Pic(FRONT)
    p.path(f'M0 {y}H{x-r}A{r} {r} 0 0 0 {x+r} {y}H600V600H0Z', '#ffffff')
    image = sheet().crop(FRONT)
    image.putalpha(p.image().getchannel('A'))
    return image


# ---------------------------------------------------------------- one collection
def leaf_of_album():
    w, h = LEAF
    stage = Stage(LEAF)
    p = Pic((0, 0, w, h), 21)
    aged(p, box(0, 0, w, h), (0, 0, w, h))
    p.path(oval(180, 160, 800, 700), p.rad((0, '#fffaf0/.7'), (1, '#fffaf0/0')))
    for x in (26, w - 26):  # two fine lines in old ink
        p.line(f'M{x} 70V{h-70}', '#b98d56', 3, 0.45)
        p.line(f'M{x + (9 if x < 500 else -9)} 84V{h-84}', '#b98d56', 2, 0.35)
    postmark(p, 900, 800, 64, -22, 0.26)
    stage.picture(p)
    stage.place_all(ON_LEAF)
    for name, x, y, height, turn in PRESSED:
        stage.canvas.alpha_composite(*pressed(name, x, y, height, turn))
    p = Pic((0, 0, w, h), 22)
    tape(p, 100, 968, 104, -12, TAPES[1], 40)
    tape(p, 906, 1010, 96, 14, TAPES[0], 40)
    p.path(box(0, 0, w, 60), p.lin((0, '#5a341c/.4'), (1, '#5a341c/0')))
    stage.picture(p)
    return cut_corners(stage.canvas, (w, h))


ON_LEAF = """
coin 74 1682 66 0 flat
coin 128 1706 70 0 flat
coin 82 1742 70 0 flat
gem-stone 134 1778 66 -14 flat
coin 66 1806 70 0 flat
pearls 908 1806 120 10 flat
coin 870 1690 66 0 flat
coin 926 1712 70 0 flat
"""


PRESSED = ('four-leaf-clover', 94, 870, 150, -10), ('crocus', 906, 930, 180, 12)


def empty():
    """four corners wait for a picture"""
    p = Pic((0, 0, *PLACE), 31)
    x, y, w = 22, 20, 256
    d = box(x, y, w, w, 4)
    p.path(d, '#c9a46a', 'opacity=".2"')
    with p.group(clip=d):
        p.line(d, '#6a3b1e', 14, 0.22, 'filter="url(#b4)" transform="translate(2,3)"')
    p.line(d, '#8a5a38', 2.5, 0.5, 'stroke-dasharray="9 9"')
    corners(p, x, y, w, w, 44)
    return p.image()


def stamp(name=None, scale=1):
    """for a piece that was found, or with something on it"""
    p = Pic((0, 0, *PLACE), 32)
    d = perforated(14, 10, 272, 272, 13, 13)
    p.shadow(d, 10, 0.42, 7, 11, '#3a1e0c')
    p.path(d, p.lin((0, '#fffef8'), (1, '#f3e6cb'), to=(0.4, 1)))
    face = box(36, 32, 228, 228, 3)
    p.path(face, p.rad((0, '#fff6d8'), (0.6, '#d8e6d2'), (1, '#9cc4b4'), at=(0.42, 0.38, 0.72)))
    p.line(face, '#5f948a', 3, 0.8)
    image = p.image(scale)
    if name:
        thing = item(name, 512)
        thing.thumbnail((190, 190), Image.LANCZOS)
        image.alpha_composite(thing, (150 - thing.width // 2, 146 - thing.height // 2))
    return image


def new_page():
    """where a piece goes that was just found, at the head of a window"""
    w, h = PAGE
    stage = Stage(PAGE)
    p = Pic((0, 0, w, h), 61)
    p.path(box(0, 0, w, h), p.lin((0, lt(LINEN, 0.12)), (0.5, LINEN), (1, '#2f5a4c'), to=(0.5, 1)))
    p.path(oval(300, 160, 800, 640), p.rad((0, '#ffe6a8/.5'), (0.5, '#ffe0a0/.2'), (1, '#ffe0a0/0')))
    area = 96, -40, w - 192, h - 6
    d = worn(p, *area)
    p.shadow(d, 14, 0.55, 8, 12, '#0c1a1a')
    aged(p, d, area)
    postmark(p, 196, 560, 84, -18, 0.2)
    stage.picture(p)
    for x, y, size, turn, name in BESIDE:
        print_ = stamp(name).resize((size, size), Image.LANCZOS).rotate(turn, Image.BICUBIC, expand=True)
        stage.canvas.alpha_composite(print_, (x - print_.width // 2, y - print_.height // 2))
    for name, x, y, height, turn in (('four-leaf-clover', 162, 330, 160, -14), ('crocus', 858, 250, 190, 14)):
        stage.canvas.alpha_composite(*pressed(name, x, y, height, turn))
    place = stamp(scale=2)
    stage.canvas.alpha_composite(place, ((w - place.width) // 2, 112))
    p = Pic((0, 0, w, h), 62)
    tape(p, 168, 424, 110, -12, TAPES[1], 42)
    tape(p, 856, 342, 108, 14, TAPES[0], 42)
    stage.picture(p)
    stage.place_all('magnifying-glass-tilted-left 912 700 230 12 flat')
    return framed(stage.canvas, PAGE)


BESIDE = (72, 640, 180, 14, 'locomotive'), (964, 470, 180, -12, 'hibiscus')


def casket():
    """a frame of wood and brass around what lies in it"""
    w, h = CASKET
    p = Pic((0, 0, w, h), 41)
    outer, inner = box(14, 12, w - 28, h - 30, 26), box(44, 42, w - 88, h - 90, 12)
    ring = outer + inner
    hollow = 'fill-rule="evenodd"'
    p.path(ring, '#1c0d0a', hollow + ' opacity=".7" filter="url(#b10)" transform="translate(6,10)"')
    p.path(ring, p.lin((0, lt(WALNUT, 0.25)), (0.25, '#9a6238'), (1, dk(WALNUT, 0.2))), hollow)
    p.path(ring, '#000', hollow + ' filter="url(#grainH)" opacity=".4"')
    p.line(box(16, 14, w - 32, h - 34, 24), lt(WALNUT, 0.75), 3, 0.5)
    p.line(inner, BRASS, 5)
    for x, y, a in ((14, 12, 0), (w - 14, 12, 90), (w - 14, h - 18, 180), (14, h - 18, 270)):
        with p.group(tf=f'translate({x},{y}) rotate({a})'):
            d = 'M-4 20Q-4 -4 20 -4H104Q112 12 100 32H46Q32 32 32 46V100Q12 112 -4 104Z'
            with relief(p, 16):
                p.path(d, '#d8a848')
            stud(p, 82, 13, 7)
            stud(p, 13, 82, 7)
            stud(p, 16, 16, 8)
    return p.image()


# ---------------------------------------------------------------- whoever keeps what others have lost
def shed_wall():
    w, h = SHED
    p = Pic((0, 0, w, h), 51)
    boards(p, box(0, 0, w, h), 0, w, '#a87e54', 74, 'V', (0, h))
    p.path(oval(500, 230, 460, 380), p.rad((0, '#ffe2a4/.6'), (0.5, '#ffd890/.26'), (1, '#ffd890/0')))
    x, y, k = 82, 74, 0.46  # a window on the left
    frame = box(x - 16, y - 16, 440 * k + 32, 600 * k + 32, 6)
    p.shadow(frame, 10, 0.5, 10, 14)
    wood(p, frame, '#e6d7b8', 'V', 0.25)
    with p.group(clip=box(x, y, 440 * k, 600 * k)), p.group(tf=f'translate({x},{y}) scale({k})'):
        garden(p, 0, 0, 440, 620)
    p.path(box(x + 220 * k - 5, y, 10, 600 * k) + box(x, y + 250 * k, 440 * k, 10), '#e6d7b8')
    wood(p, box(x - 30, y + 600 * k + 8, 440 * k + 60, 22, 4), '#d8c49c')
    for u, v, width in ((694, 206, 262), (668, 372, 288)):
        wall_shelf(p, u, v, width)
    with p.group(tf='translate(-183,-46) scale(.5)'):
        planks(p, 1000, (1366, 300))
    p.path(box(0, 442, w, 14), p.lin((0, '#8a5a36'), (1, '#5a341c')))
    return p


def shed():
    """a photograph of a shed in which everything has found its place"""
    w, h = SHED
    stage = Stage(SHED)
    stage.picture(shed_wall())
    stage.place_all(IN_SHED)
    p = Pic((0, 0, w, h), 52)
    p.path(poly(((110, 60), (290, 60), (760, 600), (330, 600))), p.lin((0, '#ffe6a8/.4'), (1, '#ffe6a8/.05'), to=(0.6, 1)), 'filter="url(#b24)"')
    p.line(box(0, 0, w, h), '#3a1e10', 120, 0.42, 'filter="url(#b60)"')
    rim = box(8, 6, w - 16, h - 16, 4) + box(30, 28, w - 60, h - 60, 2)
    p.path(rim, p.lin((0, '#fffdf6'), (1, '#efe0c0'), to=(0.4, 1)), 'fill-rule="evenodd"')
    p.line(box(30, 28, w - 60, h - 60, 2), '#6a4020', 2, 0.5)
    corners(p, 8, 6, w - 16, h - 16, 70)
    stage.picture(p)
    mask = Pic((0, 0, w, h))
    mask.path(box(8, 6, w - 16, h - 16, 4), '#ffffff')
    stage.canvas.putalpha(mask.image().getchannel('A'))
    return stage.canvas


IN_SHED = """
old-alarm-clock 748 208 84 0 on
globe-showing-europe-africa 832 208 92 0 on
top-hat 918 208 66 0 on
teddy-bear 730 374 96 0 on
bird-cage 824 374 116 0 on
storm-lantern 912 374 98 0 on
horseshoe 352 236 74 0 nail
luggage 818 552 130 0 on
rocking-horse 190 556 170 0 on
barrel-drum 690 530 96 0 on
"""

def shelf():
    """a place in the shed for each find; they stand side by side"""
    w, h = SHELF
    p = Pic((0, 0, w, h), 53)
    back, floor = h - 82, 34
    boards(p, box(0, 0, w, back), 0, w, '#a87e54', 83, 'V', (0, back))
    p.path(box(0, 0, w, back), p.rad((0, '#ffe2a4/.5'), (1, '#ffd890/0'), at=(0.42, 0.6, 0.6)))
    p.path(box(0, 0, w, 90), p.lin((0, '#2a140c/.7'), (1, '#2a140c/0')))
    p.path(box(0, back - floor, w, floor), p.lin((0, '#6a4428'), (0.25, '#a87448'), (1, '#d8a874')))
    for x, c in ((0, lt(WALNUT, 0.2)), (w - 12, dk(WALNUT, 0.1))):
        p.shadow(box(x, 0, 12, back), 10, 0.5, 8, 0)
        wood(p, box(x, 0, 12, back), c, 'V', 0.25)
    front = box(0, back, w, h - back)
    wood(p, front, '#a8703f', 'H', 0.3)
    p.path(box(0, back, w, 5), '#ffe4b0', 'opacity=".6"')
    p.path(box(0, h - 8, w, 8), '#2a140c', 'opacity=".5"')
    return p.image()


def label():
    """on the shelf's edge, for the name of what stands there"""
    w, h = LABEL
    p = Pic((0, 0, w, h), 55)
    plate = box(4, 2, w - 8, h - 8, 8)
    p.shadow(plate, 4, 0.5, 2, 4)
    with relief(p, 12):
        p.path(plate, '#d8a848')
    p.path(box(12, 9, w - 24, h - 22, 4), p.lin((0, '#f0e2c4'), (0.3, '#fffaec')))
    return p.image()


def tag():
    """waits on its nail for something to hang on"""
    p = Pic((0, 0, *TAG), 54)
    d = 'M46 56L66 34H106L126 56V158Q126 166 118 166H54Q46 166 46 158Z'
    with p.group(tf='rotate(-5 86 10)'):
        p.shadow(d, 4, 0.5, 6, 9, '#1c0d0a')
        p.path(d, p.lin((0, '#fff4d8'), (1, '#e8cf9c'), to=(0.4, 1)))
        p.line(d, '#a87c48', 2.5, 0.6)
        p.path(oval(86, 54, 9, 9), '#6a4020')
        p.line('M86 52Q74 30 86 12Q98 30 86 52', '#f4e6c8', 4)
    stud(p, 86, 12, 8)
    return p.image()


PIECES = {'sheet': sheet, 'front': front, 'empty': empty, 'stamp': stamp, 'casket': casket, 'mount': mount, 'note': note, 'shelf': shelf, 'label': label, 'tag': tag}


def bake(folder):
    # of a unit on the canvas
    for name, pieces, scale in (
        ('album-desk', {'desk': desk}, 0.55),
        ('album-leaf', {'leaf': leaf_of_album}, 0.6),
        ('album-shed', {'shed': shed}, 0.6),
        ('album-page', {'page': lambda: spread(880, BY_THE_ALBUM)}, 0.6),
        ('album-postcard', {'postcard': page_with_postcard}, 0.6),
        ('album-row', {'row': lambda: spread(560, BELOW_THE_ROW)}, 0.6),
        ('album-find', {'page': new_page}, 0.52),
        ('album', PIECES, 0.6),
    ):
        atlas = Atlas(name, round(CANVAS * scale))
        for piece, paint in pieces.items():
            image = paint()
            atlas.add(piece, image.resize([round(side * scale) for side in image.size], Image.LANCZOS))
        atlas.save(folder)
