"""Fog over a region that is still closed: soft haze, outlines of what waits there, and the sky's own clouds, thickest at the border."""
from functools import lru_cache

from land.parts import *

PAD = 200
ABOVE = 2400  # how far the fog reaches up, in pixels of the map
CLOUDS = []
for k, (s, n) in enumerate(((1.5, 9), (1.9, 11), (1.25, 8), (1.7, 10), (1.05, 7), (2.1, 12))):
    p = Pic((-460, -330, 460, 90), 80 + k)
    with p.group(blur=24, op=0.42, move=(26, 40)):  # its shade on the haze
        p.path(oval(0, -40 * s, 165 * s, 46 * s), '#7f8fc8')
    cloud(p, 0, 0, s, n)
    CLOUDS.append(p)


def ghost(image, strength=0.96):
    """the outline of something that waits behind the fog; its foot drowns"""
    a = np.asarray(image).astype(np.float32)
    grey = (a[..., :3] @ np.array([0.3, 0.59, 0.11], np.float32))[..., None] / 255
    c = np.array([158, 175, 220], np.float32) * (0.86 + 0.26 * grey)
    h = np.clip(np.linspace(1.5, 0, a.shape[0]), 0, 1)[:, None, None]
    return Image.fromarray(np.concatenate([np.clip(c, 0, 255), a[..., 3:] * strength * h], 2).astype(np.uint8), 'RGBA')


def haze(size, edge, thick=0.74):
    """calm, lighter towards the border, where it runs out"""
    w, h = size
    p = Pic((-PAD, -PAD, w + PAD, h + PAD), 1)  # a blur fades at the picture's own edges
    low = edge(w / 2)
    d = poly([(-300, -300), (w + 300, -300)] + [(x, edge(min(w, max(0, x))) - 40) for x in range(w + 300, -300, -64)])
    with p.group(blur=24, op=thick):
        p.path(d, p.lin((0, '#a9bbe6'), (0.4, '#c6d3f0'), (0.8, '#e6eaf6'), (1, '#fbf3ea')))
    with p.group(clip=d):
        for c, op, n in (('#ffffff', 0.55, 22), ('#93a4da', 0.30, 16), ('#ffeede', 0.5, 9)):
            with p.group(blur=60, op=op):
                p.path(''.join(oval(p.r.uniform(0, w), p.r.uniform(0, low), q, q * 0.3) for q in [p.r.uniform(160, 520) for _ in range(n)]), c)
    return p


def bank(land, edge, ghosts=(), seed=4):
    """the whole fog as one picture. land: what lies below it, tiny; edge: function x -> y where it ends; ghosts: (picture, x, y of the foot)"""
    r = random.Random(seed)
    out = land.copy()
    size = out.size
    fog = haze(size, edge).image(0.25).resize((size[0] + 2 * PAD, size[1] + 2 * PAD), Image.BICUBIC)
    out.alpha_composite(fog, (0, 0), (PAD, PAD))
    low = edge(size[0] / 2)
    puffs = [q.image() for q in CLOUDS]
    things = [(y, im, round(x - im.width / 2), round(y - im.height)) for im, x, y in ghosts]

    def add(x, y, im, k=1.0):
        if k != 1:
            im = im.resize((int(im.width * k), int(im.height * k)), Image.LANCZOS)
        things.append((y, im, round(x - im.width / 2), round(y - im.height * 0.8)))

    for _, x, y in ghosts:  # a cloud hides each foot
        add(x + r.gauss(0, 60), y + 30, r.choice(puffs))
    row = 0
    y = 120
    while y < low - 260:
        x = r.uniform(-200, 300) + row % 2 * 330
        while x < size[0] + 200:
            add(x, y + r.gauss(0, 40), r.choice(puffs))
            x += r.uniform(560, 980)
        y, row = y + 170, row + 1
    for dy, step in ((-210, 330), (-110, 300), (-20, 270)):  # the border itself is closed
        x = r.uniform(-200, 0)
        while x < size[0] + 200:
            add(x, edge(min(size[0], max(0, x))) + dy + r.gauss(0, 14), r.choice(puffs))
            x += step * r.uniform(0.8, 1.2)
    for _, im, X, Y in sorted(things, key=lambda t: t[0]):
        a, b = max(0, -X), max(0, -Y)
        if a < im.width and b < im.height and X < size[0] and Y < size[1]:
            out.alpha_composite(im.crop((a, b, im.width, im.height)), (max(0, X), max(0, Y)))
    return out


@lru_cache(None)
def fog():
    """a bank of clouds in which the next region's trees can be made out"""
    lip = lambda x: next((a[1] + (b[1] - a[1]) * (x - a[0]) / (b[0] - a[0]) for a, b in zip(TOP, TOP[1:]) if a[0] <= x <= b[0]), 60) + ABOVE + 40
    trees = woods((FRESH, OLIVE, COOL))
    ghosts = [(ghost(trees[k].image()), x, y + ABOVE - 1500) for k, x, y in (
        (4, 250, 1180), (4, 480, 1270), (0, 830, 1160), (4, 1240, 1330), (5, 1440, 1270), (4, 2640, 1360), (1, 2870, 1290), (5, 3080, 1330), (4, 3420, 1290), (5, 3620, 1240), (0, 3900, 1200),
        (4, 700, 760), (4, 1500, 700), (0, 2560, 740), (4, 2900, 660), (4, 3500, 760), (1, 1900, 420), (4, 1100, 380), (4, 3200, 330),
    )]  # fmt: skip
    whole = bank(Image.new('RGBA', (4096, ABOVE + 100), '#c3cdde'), lip, ghosts)
    # it ends behind the cliff's grass
    ground = Image.new('L', whole.size, 255)
    ImageDraw.Draw(ground).polygon([(x, y + ABOVE - 6) for x, y in TOP] + [(4200, ABOVE + 200), (-200, ABOVE + 200)], fill=0)
    whole.putalpha(blur(ground, 6))
    return whole
