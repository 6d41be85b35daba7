"""The village shop, in pieces that scroll: boards for the cards to stand on, goods for both ends of them, bunting, lamps, and the counter.

Everything is 2048 wide, of which the narrowest screen shows the middle 1229 columns. Cards cover the middle 1080.
"""
from PIL import Image

import figures.head as head
from baking.paint import *
from baking.stage import Stage, visible
from baking.textures import CANVAS, Atlas
from things import item

from fair_folk import folk
from furniture import recess
from townsfolk import arm
from ui import GOLD, NIGHT, RED, WOOD

WIDTH = 2048
SCALE = 0.66  # at which it is stored
SAGE, OAK, CREAM, SKY = '#98a67c', '#b5804c', '#fff3dc', '#5f93a8'


def wall(height):
    """painted boards; all the way down they are the same, so that it may be stretched and needs not move"""
    p = Pic((0, 0, WIDTH, height), 4)
    for x in range(-64, WIDTH, 128):
        c = mix(SAGE, p.r.choice((dk(SAGE, 0.4), lt(SAGE, 0.4))), p.r.uniform(0, 0.12))
        p.path(box(x, 0, 128, height), p.lin((0, lt(c, 0.26)), (0.06, c), (0.92, c), (1, dk(c, 0.2)), to=(1, 0)))
        p.path(box(x + 124, 0, 4, height), dk(SAGE, 0.6), 'opacity=".6"')
    p.texture(box(0, 0, WIDTH, height), 'grainV', 0.13)
    light = p.lin((0, '#5a3a20/.34'), (0.24, '#ffd890/.06'), (0.5, '#ffdc98/.26'), (0.76, '#ffd890/.06'), (1, '#5a3a20/.34'), to=(1, 0))
    p.path(box(0, 0, WIDTH, height), light)
    return p


def plank(p, y, depth, height):
    """seen a little from above"""
    top, front = box(0, y, WIDTH, depth), box(0, y + depth, WIDTH, height)
    p.path(top, p.lin((0, dk(OAK, 0.3)), (0.5, lt(OAK, 0.1)), (1, lt(OAK, 0.34))))
    p.texture(top, 'grainH', 0.4)
    p.path(front, p.lin((0, lt(OAK, 0.2)), (0.15, mix(OAK, WOOD, 0.5)), (0.8, WOOD), (1, dk(WOOD, 0.4))))
    p.texture(front, 'grainH', 0.6)
    p.path(box(0, y + depth - 1, WIDTH, 4), '#ffe3b0', 'opacity=".7"')


def board():
    """with its shadow on the wall"""
    p = Pic((0, 0, WIDTH, 120), 6)
    p.path(box(0, 76, WIDTH, 44), p.lin((0, f'{NIGHT}/.6'), (0.4, f'{NIGHT}/.26'), (1, f'{NIGHT}/0')))
    plank(p, 0, 34, 46)
    return p


def bunting():
    """two swags, to hang side by side"""
    p = Pic((0, 0, WIDTH // 2, 200), 8)
    sag = lambda t: 24 + 330 * t * (1 - t)
    for x in (0, 512):
        for k in range(6):
            t, c = (k + 0.5) / 6, (RED, CREAM, GOLD, SKY, CREAM, GOLD)[k]
            d = poly(((-37, 0), (37, 0), (0, 88)))
            with p.group(tf=f'translate({x + 512 * t:.0f},{sag(t):.0f}) rotate({math.degrees(math.atan(330 * (1 - 2 * t) / 512)):.1f})'):
                p.shadow(d, 4, 0.4, 8, 12, NIGHT)
                p.path(d, p.lin((0, dk(c, 0.12)), (0.25, lt(c, 0.2)), (1, dk(c, 0.1))))
                p.texture(d, 'cloth', 0.25)
                p.path(box(-38, -3, 76, 11, 4), lt(c, 0.35))
        p.line(smooth([(x + 512 * k / 12, sag(k / 12)) for k in range(13)]), '#7a5034', 6)
    return p


def lamp():
    p = Pic((0, 0, 240, 250), 2)
    p.path(oval(120, 130, 120, 120), p.rad((0, '#ffe9a8/.95'), (0.4, '#ffd27a/.6'), (0.7, '#ffc060/.2'), (1, '#ffc060/0')))
    p.line('M120 4V50', '#5d3c24', 6)
    p.path(oval(120, 6, 9, 9), p.rad((0, '#d9d6cf'), (1, '#4a4548'), at=(0.35, 0.3, 0.8)))
    image, lantern = p.image(), item('storm-lantern')
    lantern.thumbnail((200, 190), Image.LANCZOS)
    image.alpha_composite(lantern, (120 - lantern.width // 2, 40))
    return image


# What stands on a board: much on one side, little on the other, in turn. What is next to the cards is seen on all screens.
FOOT, SIDE = 560, 492  # the board's height in the picture; how wide each end is, with a little that lies behind the cards
GOODS = (
    """
potted-basil 96 546 280 0 on
biscuit-tin 236 544 128 0 on
teapot 228 422 120 0 on
jar 384 554 260 0 on
honey-pot 1654 556 170 0 on
bread 1796 556 140 0 on
pie 1940 552 130 0 on
""",
    """
iron-kettle 110 552 170 0 on
red-apple 226 556 92 0 on
biscuit-tin 376 554 150 0 on
porcelain-vase 1666 548 300 0 on
nesting-dolls 1814 556 190 0 on
potted-plant 1956 546 240 0 on
""",
    """
milk-churn 126 544 310 0 on
canned-food 258 546 180 0 on
basket 372 556 250 0 on
cupcake 1640 554 150 0 on
cheese-wedge 1780 556 130 0 on
spice-sack 1930 552 170 0 on
""",
    """
watering-can 112 552 170 0 on
pear 246 554 120 0 on
yarn 382 556 150 0 on
teddy-bear 1676 556 270 0 on
samovar 1862 546 310 0 on
red-apple 1990 556 92 0 on
""",
)

EDGE = 400  # of the counter
ON_COUNTER = """
samovar 130 384 300 0 on
fruit-basket 330 392 190 0 on
bread 520 384 150 0 on
baguette-bread 610 394 190 20 on
balance-scale 752 384 260 0 on
bellhop-bell 1210 394 80 0 on
candied-fruit 1330 394 150 8 on
jar 1412 390 220 0 on
honey-pot 1556 392 160 0 on
bouquet 1730 390 250 0 on
pie 1920 392 120 0 on
"""
KEEPER = dict(skin='#f0c09a', hair='#d9d2c8', style='bun', shirt='#f6ecd8', stripe='#7fa3ad', collar='#fff6e6', apron='#a8483c', skirt='#3f5f7c', hem='#f6e2b0', shoes='#5a3a2a', stout=0.7,
              face=dict(lashes=0.6, iris='#4f7a4a', blush=0.9, brows=16, brow_colour='#b8aca0', age=0.6, outline=head.shape(1.05, 2, 1.04), extra=lambda p: head.glasses(p, '#c8963c')))  # fmt: skip


def keeper():
    p = Pic((700, 0, 1350, 700), 5)
    folk(p, 1010, 700, 0.34, KEEPER, arm((350, -960), (330, -820), 'open'), arm((-350, -960), (-300, -820), 'open'))
    return p


def counter():
    p = Pic((0, 0, WIDTH, 600), 9)
    p.path(box(0, EDGE + 40, WIDTH, 160), dk(SAGE, 0.35))
    for x in range(0, WIDTH, 256):
        recess(p, x + 12, EDGE + 56, 232, 130, dk(SAGE, 0.14), 6, 20)
    p.path(box(0, EDGE + 44, WIDTH, 50), p.lin((0, f'{NIGHT}/.6'), (1, f'{NIGHT}/0')))
    plank(p, EDGE - 40, 40, 46)
    return p


def stand(scenery, things):
    """things on boards or on the counter: all of it before the wall, and the pieces from back to front"""
    stage = Stage((WIDTH, 600))
    stage.put('layer', wall(600).image(), 0, 0)
    for picture, y in scenery:
        stage.put('layer', picture.image(), picture.area[0], y)
    stage.place_all(things)
    return stage.canvas, stage.pieces[1:]


def together(pieces):
    image = Image.new('RGBA', (WIDTH, 600))
    for piece in pieces:
        image.alpha_composite(piece['image'], (piece['x'], piece['y']))
    return image


def bake(folder):
    backdrop, atlas = Atlas('shop-wall', round(CANVAS * SCALE)), Atlas('shop', round(CANVAS * SCALE))

    def add(to, name, image, across=SCALE, down=SCALE):
        to.add(name, image.resize((round(image.width * across), round(image.height * down)), Image.LANCZOS))

    add(backdrop, 'wall', wall(512).image(), down=0.5)
    add(atlas, 'board', board().image(), 0.5, 1)  # its grain runs across
    add(atlas, 'bunting', bunting().image())
    add(atlas, 'lamp', lamp())
    rows = []
    for k, things in enumerate(GOODS):
        row, (_, *goods) = stand([(board(), FOOT - 24)], things)
        for side, x in (('left', 0), ('right', WIDTH - SIDE)):
            end = together(goods).crop((x, 0, x + SIDE, FOOT + 12))
            add(atlas, f'{side}-{k}', end.crop((0, visible(end)[1], *end.size)))
        rows.append(row)
    last, pieces = stand([(keeper(), 0), (counter(), 0)], ON_COUNTER)
    add(atlas, 'counter', together(pieces))
    backdrop.save(folder)
    atlas.save(folder)
    preview = Image.new('RGB', (WIDTH, 600 * (len(rows) + 1)))
    for k, row in enumerate([*rows, last]):
        preview.paste(row, (0, 600 * k))
    preview.save(CACHE / 'shop.png')
