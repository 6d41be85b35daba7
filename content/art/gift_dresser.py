"""The dresser on which the gifts of a week stand, and the gifts: each is richer than the one before, and stays there open and empty.

UIWindowDailyReward.xml and DailyRewardView.xml put gifts and words on it: whoever moves a place moves those, too.
"""
from baking.paint import *
from baking.panel import cut_corners
from baking.relief import relief
from baking.stage import Stage
from baking.textures import CANVAS, Atlas
from PIL import Image
from things import item
from things.materials import CREAM, block, broad_bow, left_side, right_side, rounded, star, top_side

from furniture import fairy_lights, gilded

SIZE = 1012, 1730  # on the canvas
STORED = 0.7
PAINT, INSIDE, PAPER = '#5b9391', '#e9c898', '#fbf0d8'
EDGE = 33  # of the dresser's sides
PLACE = 306, 262  # of a gift
STEP = 320, 400
ROWS = 176, 576  # where places begin
LAST = 976, 270  # the seventh: where it begins, and how high it is
CHEST = 1298, 402  # the lower part: the same of it
FLOOR = 32  # of a place, as high as it is seen
FOOT = 900  # of a gift, on its picture


# ---------------------------------------------------------------- the dresser
def hollow(p, d, x, y, w, h):
    """a place with a back of boards; the light comes from the upper left"""
    with p.group(clip=d):
        p.path(d, p.lin((0, dk(INSIDE, 0.2)), (0.5, INSIDE), (1, lt(INSIDE, 0.25))))
        n = round(w / 51)
        for k in range(1, n):
            u = x + k * w / n
            p.line(f'M{u:.0f} {y}V{y+h}', dk(INSIDE, 0.5), 2.5, 0.4)
            p.line(f'M{u+2.5:.0f} {y}V{y+h}', lt(INSIDE, 0.6), 2, 0.5)
        p.texture(d, 'grainV', 0.16)
        p.path(box(x, y + h - FLOOR, w, FLOOR), p.lin((0, dk(INSIDE, 0.34)), (0.2, dk(INSIDE, 0.12)), (1, lt(INSIDE, 0.4))))
        p.line(d, '#3a1c14', 46, 0.5, 'filter="url(#b10)" transform="translate(6,10)"')
        p.line(d, '#3a1c14', 8, 0.5, 'filter="url(#b2)" transform="translate(1,3)"')


def shade(p, x, y, r):
    """of the gift: there always is one, full or empty"""
    p.path(oval(x, y, r, r * 0.36), '#3a1c14', 'opacity=".6" filter="url(#b10)"')


def plate(p, x, y, w, h, r=16):
    """of paper, for words"""
    p.shadow(box(x, y, w, h, r), 4, 0.45, 3, 5)
    gilded(p, box(x, y, w, h, r), True)
    p.path(box(x + 4, y + 4, w - 8, h - 8, r - 4), p.lin((0, lt(PAPER, 0.6)), (1, dk(PAPER, 0.05))))


def board(p, x, y, w, h, c=PAINT):
    """painted wood that juts out"""
    p.shadow(box(x, y, w, h, 4), 10, 0.5, 4, 12)
    p.path(box(x, y, w, h, 4), p.lin((0, lt(c, 0.55)), (0.2, lt(c, 0.16)), (0.7, c), (1, dk(c, 0.4))))
    p.texture(box(x, y, w, h, 4), 'grainH', 0.2)


def sprig(p, x, y, turn, s, green, bloom, bud):
    """painted by hand: a flower between leaves"""
    with p.group(tf=f'translate({x},{y}) rotate({turn}) scale({s})'):
        p.line('M-78 14Q-40 -12 0 0Q40 -12 78 14', green, 5)
        for u, a in ((-70, -2.6), (-48, -0.9), (-42, 2.4), (70, -0.54), (48, -2.24), (42, 0.74)):
            p.path(leaf(u, 2, 30, a, 0.34), green)
        for u, v, size, c in ((-80, 14, 12, bud), (80, 14, 12, bud), (0, 0, 25, bloom)):
            flower(p, u, v, size, c, '#f8dc90')


def drawer(p, x, y, w, h):
    p.path(box(x - 3, y - 3, w + 6, h + 6, 12), dk(PAINT, 0.62))
    with relief(p, 30, 0.35, 0.6):
        p.path(box(x, y, w, h, 10), p.lin((0, lt(PAPER, 0.4)), (1, dk(PAPER, 0.06))))
    p.line(box(x + 9, y + 9, w - 18, h - 18, 6), '#d9b679', 2.5, 0.9)


def cornice(p):
    w = SIZE[0]
    p.path(box(0, 0, w, 126), p.lin((0, lt(PAPER, 0.3)), (1, dk(PAPER, 0.07))))
    for x, turn in ((96, -5), (w - 96, 5)):
        sprig(p, x, 86, turn, 0.8, '#86a566', '#e58a7c', '#f0c060')
    board(p, 0, 118, w, 50, lt(PAINT, 0.06))
    for k in range(24):
        p.path(oval(22 + k * 42, 156, 13, 7), dk(PAINT, 0.3), 'opacity=".5"')
    fairy_lights(p, [(-30, 122), (w / 4 - 4, 122), (w / 2, 122), (w * 3 / 4 + 4, 122), (w + 30, 122)])


def ivy(p, points, size):
    """hangs down from the cornice"""
    line = smooth(points)
    p.line(line, '#2a1c14', 12, 0.35, 'filter="url(#b4)" transform="translate(9,9)"')
    p.line(line, '#4f7a3c', 5)
    leaves = []
    for (x, y), (u, v) in zip(points, points[1:]):
        for t in range(5):
            k = t / 5
            leaves.append((x + (u - x) * k + p.r.gauss(0, 5), y + (v - y) * k, p.r.choice((0.4, 1.1, 2.0, 2.7)) + p.r.gauss(0, 0.2), size * p.r.uniform(0.75, 1.2)))
    for x, y, a, s in leaves:
        p.path(leaf(x + 7, y + 9, s, a, 0.42), '#2a1c14', 'opacity=".35" filter="url(#b4)"')
    for x, y, a, s in leaves:
        c = ramp(LEAVES[1:], 0.5 - 0.35 * math.cos(a) + p.r.gauss(0, 0.1))
        p.path(leaf(x, y, s, a, 0.42), p.lin((0, lt(c, 0.14)), (1, dk(c, 0.12))))
        p.line(f'M{x:.0f} {y:.0f}L{x+math.cos(a)*s*.8:.0f} {y+math.sin(a)*s*.8:.0f}', lt(c, 0.4), 1.6, 0.6)


def lower(p):
    """behind the chest hangs velvet, beside it a sign for its words"""
    x, u, y, v = EDGE, SIZE[0] - 2 * EDGE, *CHEST
    d = box(x, y, u, v, 14)
    gilded(p, box(x - 8, y - 8, u + 16, v + 16, 20))
    with p.group(clip=d):
        p.path(d, p.lin((0, '#7c2f38'), (0.7, '#a8483f'), (1, '#7a2c30')))
        for k in range(24):
            a = x + k * u / 23
            p.path(f'M{a-16:.0f} {y}Q{a-8:.0f} {y+v-170} {a-16:.0f} {y+v-50}H{a+6:.0f}Q{a+10:.0f} {y+v-170} {a+4:.0f} {y}Z', '#4c1524', 'opacity=".34" filter="url(#b4)"')
        p.path(oval(812, y + 190, 330, 300), p.rad((0, '#fff0b0/1'), (0.4, '#ffc860/.6'), (1, '#ff9a40/0')))
        for k in range(14):  # all that gold shines on it
            a, b = (k * math.pi / 7 + e for e in (-0.09, 0.09))
            ray = poly([(812, y + 190), *((812 + math.cos(q) * 420, y + 190 + math.sin(q) * 420) for q in (a, b))])
            p.path(ray, p.rad((0, '#fff3c0/.5'), (1, '#ffd070/0')), 'filter="url(#b4)"')
        p.path(box(x, y + v - 66, u, 66), p.lin((0, dk(INSIDE, 0.45)), (0.25, dk(INSIDE, 0.2)), (1, lt(INSIDE, 0.2))))
        p.texture(box(x, y + v - 66, u, 66), 'grainH', 0.3)
        p.path(oval(812, y + v - 26, 210, 30), p.rad((0, '#ffe7a0/.9'), (1, '#ffe7a0/0')))
        p.line(d, '#2a0a14', 50, 0.55, 'filter="url(#b10)" transform="translate(5,8)"')
    for k in (170, 470):
        p.line(f'M{k} {y-4}V{y+40}', '#f0cf86', 5)
    plate(p, 52, y + 30, 560, 224, 22)
    p.line(box(66, y + 44, 532, 196, 12), '#dcb97c', 3)


def back():
    w, h = SIZE
    p = Pic((0, 0, w, h), 4)
    p.path(box(0, 0, w, h), p.lin((0, lt(PAINT, 0.14)), (0.4, PAINT), (1, dk(PAINT, 0.26)), to=(0.7, 1)))
    p.texture(box(0, 0, w, h), 'grainV', 0.22)
    for row in ROWS:
        for k in range(3):
            x, (u, v) = EDGE + k * STEP[0], PLACE
            hollow(p, box(x, row, u, v, 10), x, row, u, v)
            shade(p, x + u / 2 + 8, row + 214, 104)
            board(p, x - 6, row + v - 2, u + 12, 18, lt(PAINT, 0.1))
            plate(p, x + u / 2 - 78, row + 5, 156, 46)
            drawer(p, x + 4, row + v + 22, u - 8, 100)
    x, u, (y, v) = EDGE, SIZE[0] - 2 * EDGE, LAST
    hollow(p, box(x, y, u, v, 10), x, y, u, v)
    shade(p, 482, y + 212, 140)
    board(p, 0, y + v - 2, w, 28, lt(PAINT, 0.1))
    plate(p, x + 75, y + 5, 156, 46)
    p.path(oval(826, y + v - 10, 160, 14), '#2a1010', 'opacity=".6" filter="url(#b4)"')
    drawer(p, 676, y + v - 124, 294, 112)
    lower(p)
    cornice(p)
    return p


def front():
    p = Pic((0, 0, *SIZE), 9)
    w, h = SIZE
    ivy(p, [(2, 150), (16, 230), (8, 320), (20, 410), (14, 446)], 34)
    ivy(p, [(w - 4, 150), (w - 14, 220), (w - 6, 300), (w - 18, 380)], 34)
    p.path(poly([(0, 0), (430, 0), (w, 900), (w, 1500), (0, 420)]), p.lin((0, '#ffe9b0/.3'), (1, '#ffe9b0/0'), to=(0.8, 1)), 'filter="url(#b24)"')
    p.path(box(w - 60, 120, 60, h), p.lin((0, '#1c1020/0'), (1, '#1c1020/.3'), to=(1, 0)))
    p.path(box(0, h - 90, w, 90), p.lin((0, '#1c1020/0'), (1, '#1c1020/.3')))
    p.line(box(0, -60, w, h + 60, 56), '#2a1410', 22, 0.4, 'filter="url(#b10)"')
    return p


THINGS = """
nutcracker 716 1124 118 0 on
snow-globe 808 1126 92 0 on
nesting-doll 896 1124 84 0 on
sleeping-cat 176 1280 136 0 wall
teddy-bear 110 1690 136 0 on
locomotive 232 1692 96 0 on
spinning-top 330 1692 62 0 on
rocking-horse 490 1690 124 0 on
"""


def dresser():
    stage = Stage(SIZE)
    stage.picture(back())
    stage.place_all(THINGS)
    stage.picture(front())
    return cut_corners(stage.canvas, SIZE)


# ---------------------------------------------------------------- gifts
def dots(p, at, c):
    for u in (-0.72, -0.24, 0.24, 0.72):
        for k, z in enumerate((0.14, 0.38, 0.62)):
            for x, y in (at(u + (k % 2) * 0.2 - 0.1, 1, z), at(1, u + (k % 2) * 0.2 - 0.1, z)):
                p.path(oval(x, y, 17, 18), c, 'opacity=".9"')


def stars(p, at, c):
    for u in (-0.68, 0.68, -0.34, 0.34):
        for z in (0.16, 0.4, 0.64):
            for x, y in (at(u, 1, z), at(1, u, z)):
                p.path(star(x, y, 27, waist=0.45), c, 'opacity=".9"')


def hearts(p, at, c):
    for u in (-0.66, 0.66):
        for z in (0.12, 0.34, 0.56):
            for x, y in (at(u, 1, z), at(1, u, z)):
                p.path(f'M{x} {y+22}C{x-50} {y-12} {x-22} {y-42} {x} {y-16}C{x+22} {y-42} {x+50} {y-12} {x} {y+22}Z', c, 'opacity=".9"')


def plain(p, at, c):
    p.texture(left_side(at) + right_side(at), 'rough', 0.2)


def faces(p, at, c, size=80, top=True):
    with relief(p, size, 0.4, 0.5):
        for face, tone in ((left_side(at), lt(c, 0.06)), (right_side(at), dk(c, 0.26)), (top_side(at), lt(c, 0.34)))[: 3 if top else 2]:
            p.path(face, tone, rounded(tone, 8))


def bands(p, at, c, k, top=False):
    p.path(left_side(at, -k, k), c)
    p.path(right_side(at, k, -k), dk(c, 0.24))
    if top:
        p.path(top_side(at, -k, k) + top_side(at, -1, 1, -k, k), lt(c, 0.18))


def square(p, w, h, c, pattern, ink, ribbon, k, is_open):
    """returns how high its lid is"""
    foot = FOOT - w * 0.354
    at = block(500, foot, w, w, h, math.pi / 4)
    p.path(poly([at(-1, 1, 0), at(1, 1, 0), at(1, -1, 0)]), '#2a1010', 'opacity=".7" filter="url(#b10)" transform="translate(4,12)"')
    faces(p, at, c, top=False)
    pattern(p, at, ink)
    bands(p, at, ribbon, k)
    if is_open:
        mouth = top_side(at)
        p.path(mouth, dk(c, 0.62), rounded(lt(c, 0.4), 14))
        with p.group(clip=mouth):
            p.path(poly([at(-1, -1, 1), at(1, -1, 1), at(1, -1, 0.2), at(-1, -1, 0.2)]), dk(c, 0.34))
            p.path(poly([at(-1, -1, 1), at(-1, 1, 1), at(-1, 1, 0.2), at(-1, -1, 0.2)]), dk(c, 0.5))
            p.line(mouth, '#2a1018', 26, 0.5, 'filter="url(#b10)"')
        return None
    lid = block(500, foot - h * 0.8, w + 44, w + 44, h * 0.06 + 74, math.pi / 4)
    p.path(left_side(lid, z0=-0.3, z1=0) + right_side(lid, z0=-0.3, z1=0), dk(c, 0.6), 'filter="url(#b10)" opacity=".55"')
    faces(p, lid, c, 50)
    bands(p, lid, ribbon, k, True)
    return lid(0, 0, 1)[1]


def hat_box(p, w, h, c, _, ink, ribbon, k, is_open):
    """round, with stripes"""
    r, foot = w * 0.6, FOOT - w * 0.3
    side = lambda y, h, r: f'M{500-r} {y-h}V{y}A{r} {r/2} 0 0 0 {500+r} {y}V{y-h}A{r} {r/2} 0 0 1 {500-r} {y-h}Z'
    tone = lambda c: p.lin((0, dk(c, 0.08)), (0.26, lt(c, 0.24)), (0.55, c), (1, dk(c, 0.34)), to=(1, 0))
    p.path(oval(504, foot + 12, r, r / 2), '#2a1010', 'opacity=".7" filter="url(#b10)"')
    p.path(side(foot, h, r), tone(c))
    with p.group(clip=side(foot, h, r)):
        for n in range(-6, 7):
            u = math.sin(n * 0.24)
            p.line(f'M{500+u*r:.0f} {foot-h-r}V{foot+r}', mix(ink, dk(c, 0.3), max(0, u) * 0.5), 30 * math.cos(n * 0.24))
        p.path(box(440 - k * r * 1.3, foot - h - r, k * r * 2.6, h + 2 * r), ribbon)
    if is_open:
        mouth = oval(500, foot - h, r, r / 2)
        p.path(mouth, p.lin((0, dk(c, 0.3)), (1, dk(c, 0.68)), to=(0.3, 1)))
        with p.group(clip=mouth):
            p.line(mouth, '#2a1018', 30, 0.5, 'filter="url(#b10)"')
        p.line(mouth, lt(c, 0.4), 14)
        return None
    y, R = foot - h + 50, r + 24
    with p.group(clip=side(foot, h, r)):
        p.path(side(y + 26, 60, R), '#2a1018', 'opacity=".5" filter="url(#b10)"')
    p.path(side(y, 96, R), tone(ribbon))
    p.path(oval(500, y - 96, R, R / 2), p.lin((0, lt(c, 0.5)), (1, lt(c, 0.16)), to=(0.6, 1)))
    p.line(oval(500, y - 96, R - 6, R / 2 - 4), lt(ribbon, 0.4), 8, 0.8)
    return y - 96


# bow, shape, width, height, paper, its pattern and that one's colour, ribbon and how broad it is
GIFTS = [
    (0.56, square, 520, 280, '#c99a62', plain, CREAM, '#f0e2c2', 0.06),
    (0.74, square, 500, 350, '#5f9cc4', dots, '#f4f6ee', '#f6ecd6', 0.12),
    (0.84, hat_box, 520, 330, '#8fbf7c', None, '#f5f0d8', '#e5695c', 0.14),
    (0.86, square, 470, 450, '#ec93a0', hearts, '#fff0ea', '#fff0d6', 0.15),
    (0.98, square, 540, 410, '#8b6fb8', stars, '#f6d27a', '#f0bc4c', 0.16),
    (1.08, square, 570, 430, '#2f8f88', dots, '#f5d88c', '#e2574a', 0.18),
    (1.14, square, 560, 430, '#cf4038', stars, '#f8d684', '#f2c04e', 0.2),
]


def twig(p, x, y):
    """with berries"""
    for a in (-2.7, -2.2, -0.9, -0.4, 0.3, 2.8):
        c = '#6f9a52' if a < 0 else '#4f7c40'
        p.path(leaf(x, y - 10, 170, a, 0.26), p.lin((0, lt(c, 0.2)), (1, dk(c, 0.1))))
    for u, v in ((-50, 30), (56, 24), (6, 52)):
        p.path(oval(x + u, y + v, 19, 19), p.rad((0, '#f6a08c'), (1, '#b83c34'), at=(0.35, 0.3, 0.8)))


def closed(p, number):
    bow, shape, *look = GIFTS[number]
    top = shape(p, *look, False)
    if number == 0:
        twig(p, 500, top)
    broad_bow(p, 500, top - 34 * bow, bow, look[-2])


def opened(p, number):
    """its lid leans behind it"""
    _, shape, *look = GIFTS[number]
    w, h, c, _, _, ribbon, k = look
    with p.group(tf=f'translate({500+w*0.46},{FOOT-w*0.4-h*0.5}) rotate(15) scale({w/560})'):
        lid = oval(0, 0, 250, 250) if shape is hat_box else box(-235, -235, 470, 470, 16)
        with relief(p, 70, 0.45, 0.5):
            p.path(lid, lt(c, 0.12))
        with p.group(clip=lid):
            p.path(box(-280 * k, -260, 560 * k, 520) + box(-260, -280 * k, 520, 560 * k), ribbon)
        broad_bow(p, 0, 0, 0.6, ribbon)
    shape(p, *look, True)


def gift(number, is_open):
    p = Pic((0, 0, 1000, 1000), number + 2)
    (opened if is_open else closed)(p, number)
    if number == 6 and not is_open:  # it isn't alone
        for other, x, y, size in ((4, 150, 950, 0.36), (1, 850, 960, 0.33)):
            with p.group(tf=f'translate({x-500*size:.0f},{y-FOOT*size:.0f}) scale({size})'):
                closed(p, other)
    return p


def chest():
    """of the whole week"""
    p = Pic((0, 0, 1000, 1000))
    p.path(oval(470, 890, 330, 60), '#2a0a10', 'opacity=".6" filter="url(#b10)"')
    image, riches = p.image(0.26), item('treasure-chest', 512)
    riches.thumbnail((250, 236), Image.LANCZOS)
    image.alpha_composite(riches, ((260 - riches.width) // 2, 242 - riches.height))
    return image


def light():
    """falls into the place of today's gift"""
    w, h = PLACE
    p = Pic((0, 0, w, h))
    p.path(box(0, 0, w, h), p.rad((0, '#fffbe0/1'), (0.4, '#fff0ac/.8'), (0.75, '#ffdf80/.4'), (1, '#ffd970/0'), at=(0.5, 0.56, 0.56)))
    return p


def bake(folder):
    large = Atlas('gift-dresser', round(CANVAS * STORED))
    large.add('dresser', dresser().resize([round(side * STORED) for side in SIZE], Image.LANCZOS))
    large.save(folder)
    atlas = Atlas('week-gifts', round(CANVAS * STORED))
    atlas.add('light', light().image(0.3))
    atlas.add('chest', chest())
    for number in range(len(GIFTS)):
        for name, is_open in ('gift', False), ('open', True):
            atlas.add(f'{name}-{number+1}', gift(number, is_open).image(0.145 if is_open else 0.16))
    atlas.save(folder)
