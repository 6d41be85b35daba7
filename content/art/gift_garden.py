"""The garden behind a ring of gifts: a way leads from one to the next, up to an arch of roses. Above, where the window writes, it ends in haze.

UIWindowProgressiveOfferChain.xml puts gifts and clover on it: whoever moves the way moves them, too.
"""
from baking.panel import CORNER, cut_corners
from baking.textures import CANVAS, Atlas
from land.mapping import *
from land.plants import *

SIZE = 1052, 1740  # on the canvas
STORED = 0.75
HAZE = 130, 330  # from where nothing is seen to where all is
# where gifts cover the way, and the way itself
GIFTS = [(174, 706), (174, 1181), (526, 1491), (878, 1181), (878, 706), (526, 426)]
WAY = [
    *((-80, 330), (70, 350), (166, 450), GIFTS[0], (280, 820), (362, 945), (280, 1070), GIFTS[1], (196, 1400), (330, 1530)),
    *(GIFTS[2], (722, 1530), (856, 1400), GIFTS[3], (772, 1070), (690, 945), (772, 820), GIFTS[4], (730, 690), (610, 762), (526, 700), (526, 480)),
]
ROSES = '#f7a8b8', '#fbd6de', '#fff1ee'
MEADOW = '#fff6e4', '#f7dc74', '#f7b3c0', '#cdd6f8'


def rose_arch(p, x, y):
    """x, y: the middle of its foot"""
    half, high = 220, 532
    points = [(x - half, y), (x - half - 4, y - high * 0.62), (x - half * 0.74, y - high * 0.92), (x, y - high), (x + half * 0.74, y - high * 0.92), (x + half + 4, y - high * 0.62), (x + half, y)]
    leaves = [(u + p.r.gauss(0, 5), v + p.r.gauss(0, 5), p.r.uniform(30, 42)) for u, v in sample(points, 34)]
    clumps(p, sorted(leaves, key=lambda q: -q[1]), 15, FRESH, 0.1)
    for u, v, R in leaves:
        blooms(p, u, v, R, 7, 10, ROSES)


def upright(draw, half, high, base, head=None, **more):
    """what stands on the ground: its box, and the radius of its foot"""
    return Prop(draw, (-half, -high, half, 60), ring(base), high * 0.6, head, **more)


def apple_tree(p, x, y):
    tree(p, x, y, 0.62, fruit='#d9482f')


def rose_bush(p, x, y):
    bush(p, x, y, 1, flowers=ROSES)


def dark_bush(p, x, y):
    bush(p, x, y, 1.1, COOL)


def tall_flowers(p, x, y):
    wildflowers(p, x, y, 100, 110, 26, MEADOW, 13)


def meadow_with_way():
    p = Pic((0, 0, *SIZE), 6)
    r = p.r
    p.path(box(0, 0, *SIZE), p.lin((0, '#c9d88c'), (0.25, '#a9cb68'), (1, '#88b552')))
    for _ in range(60):
        x, y = r.uniform(0, SIZE[0]), r.uniform(0, SIZE[1])
        p.path(oval(x, y, r.uniform(60, 170), r.uniform(30, 80)), r.choice(('#7fae4c', '#a8cb66', '#b9d474')), 'opacity=".35" filter="url(#b24)"')
    for y in sorted(r.uniform(0, SIZE[1]) for _ in range(900)):
        blades(p, r.uniform(0, SIZE[0]), y, r.uniform(7, 13), 3, 0.6, ('#6a9c42', '#93bd56', '#b5d06c'), 0.16)
    way(p, [ribbon(WAY, 112, r, 0.04)], p.area)
    for x, y, w in ((440, 850, 60), (620, 900, 50), (420, 1300, 60), (640, 1290, 60), (60, 960, 70), (990, 940, 70), (240, 1660, 90), (800, 1670, 90), (980, 480, 60)):
        drift(p, x, y, w, MEADOW, 16)
    return p


def pond(x, y):
    p = Pic((x - 200, y - 150, x + 200, y + 150), 8)
    shore = [(x + math.cos(a) * 140 * p.r.uniform(0.92, 1.06), y + math.sin(a) * 78 * p.r.uniform(0.92, 1.06)) for a in (k * math.pi / 6 for k in range(12))]
    pool(p, [shore], [(x - 66, y + 22, 26), (x + 74, y - 26, 20), (x - 30, y - 36, 16)])
    return p


def light(p):
    p.path(oval(526, 440, 460, 420), p.rad((0, '#fff2c0/.75'), (0.5, '#ffeaa8/.3'), (1, '#ffeaa8/0')))
    for x in (306, 746):
        p.path(oval(x + 14, 692, 56, 18), '#14241e', 'opacity=".5" filter="url(#b4)"')


def garden():
    land = Region(*SIZE, 0, seed=4)
    land.flat += [meadow_with_way(), pond(526, 1180)]
    land.glow.append(light)
    for thing, x, y in (
        (upright(apple_tree, 150, 330, 24, (115, 190)), 926, 462),
        (Prop(rose_arch, (-300, -600, 300, 60), ring(10), soft=True, grass=False), 526, 690),
        (animal('wrapped-gift', 108), 404, 766),
        (animal('swan', 78), 548, 1190),
        (animal('rabbit', 88), 530, 950),
        (upright(rose_bush, 110, 140, 60), 54, 1570),
        (upright(dark_bush, 120, 150, 60), 16, 1706),
        (upright(tall_flowers, 160, 170, 40), 160, 1724),
        (upright(rose_bush, 110, 140, 60), 1002, 1576),
        (upright(dark_bush, 120, 150, 60), 1044, 1710),
        (upright(tall_flowers, 160, 170, 40), 886, 1728),
    ):
        land.put(thing, x, y)
    return land


def hazy(ground):
    """clear above, where the haze is"""
    top, end = (v * STORED for v in HAZE)
    seen = np.clip((np.arange(ground.height) - top) / (end - top), 0, 1)
    seen = seen * seen * (3 - 2 * seen) * 255
    ground.putalpha(Image.fromarray(np.repeat(seen.astype(np.uint8)[:, None], ground.width, 1)))


def on_paper(picture):
    """of the window, in the shade of its frame"""
    seen, frame = picture.getchannel('A'), Pic((0, 0, *SIZE))
    frame.line(box(0, -100, SIZE[0], SIZE[1] + 100, CORNER), '#5a3a18', 30, 0.4, 'filter="url(#b10)"')
    picture.alpha_composite(frame.image(STORED))
    picture.putalpha(seen)
    return cut_corners(picture, SIZE, upper=False)


def paint():
    land, k = garden(), STORED
    canvas = Image.new('RGBA', (round(SIZE[0] * k), round(SIZE[1] * k)))
    for pic in land.flat:
        canvas.alpha_composite(pic.image(k), (round(pic.area[0] * k), round(pic.area[1] * k)))
    canvas.alpha_composite(land.lightmap().image(1 / LIGHTMAP).resize(canvas.size, Image.BICUBIC))
    hazy(canvas)
    for _, _, thing, x, y in sorted(land.things, key=lambda row: row[:2]):
        picture, u, v = small(thing.image(), k), round((x + thing.area[0]) * k), round((y + thing.area[1]) * k)
        canvas.alpha_composite(picture, (max(0, u), max(0, v)), (max(0, -u), max(0, -v)))
    return on_paper(finish(canvas))


def step(grown):
    """clover on the way, or the trace where it will grow"""
    picture = item('four-leaf-clover', 256)
    picture = picture.resize((78, round(78 * picture.height / picture.width * 0.9)), Image.LANCZOS)
    alpha = picture.getchannel('A')
    below = Image.new('L', (picture.width + 16, picture.height + 16))
    below.paste(alpha, (11, 14) if grown else (9, 10))
    if not grown:  # a hollow, whose lower edge is lit
        picture = Image.new('RGBA', picture.size, '#c9a167')
        picture.putalpha(alpha)
    out = Image.new('RGBA', below.size, '#4a2c10' if grown else '#fff4d4')
    out.putalpha(blur(below, 4 if grown else 1).point(lambda v: int(v * 0.8)))
    out.alpha_composite(picture, (8, 8))
    return out


def bake(folder):
    atlas = Atlas('gift-garden', round(CANVAS * STORED))
    atlas.add('garden', paint())
    atlas.save(folder)
    atlas = Atlas('garden-way', round(CANVAS * STORED))
    for name in ('clover', 'print'):
        atlas.add(name, step(name == 'clover'))
    atlas.save(folder)
