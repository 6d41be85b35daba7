"""Puts a region together from parts: turf, flat pictures, one light map, upright props that the game sorts by their feet.

A Prop is painted around its foot at 0, 0 and used as often as one likes. Nothing but its base and height is said about shadows.
"""
import random
from concurrent.futures import ThreadPoolExecutor

import numpy as np
from PIL import ImageFilter

from baking.stage import blur, grade
from land.ground import *
from land.things import ITEMS, JUNK
from things import item

SUNK = 0.50, 0.17  # where the shadow of a point falls, for each pixel of its height
AROUND = np.array([0.52, 0.62, 0.36], np.float32)  # the colour of turf in the sun
LIGHTMAP = 4  # light and shadows are soft: painted at a quarter of the size
GROUND, PROPS = 0.5, 0.75  # how large the game stores them: 50 and 75 pixels to a world unit

TOP = [(-40, 60), (400, 30), (900, 84), (1400, 40), (1800, 70), (2048, 64), (2300, 70), (2800, 30), (3320, 70), (3700, 30), (4140, 70)]
FOOT = [(-40, 420), (400, 400), (900, 440), (1400, 404), (1800, 430), (2048, 440), (2300, 430), (2800, 400), (3320, 440), (3700, 400), (4140, 420)]  # the cliff at the upper border of every region


def hull(points):
    P = sorted(set(points))
    if len(P) < 3:
        return P * 3

    def half(P):
        out = []
        for q in P:
            while len(out) > 1 and (out[-1][0] - out[-2][0]) * (q[1] - out[-2][1]) - (out[-1][1] - out[-2][1]) * (q[0] - out[-2][0]) <= 0:
                out.pop()
            out.append(q)
        return out[:-1]

    return half(P) + half(P[::-1])


def ring(rx, ry=None, x=0, y=0, n=16):
    return [(x + rx * math.cos(k * 2 * math.pi / n), y + (ry or rx * DEPTH) * math.sin(k * 2 * math.pi / n)) for k in range(n)]


def footprint(turn, w, d):
    s = Solid(None, 0, 0, turn)
    return [s.at(*q) for q in ((0, 0), (w, 0), (w, d), (0, d))]


def small(image, k):
    """as it is stored"""
    return image.convert('RGBa').resize((max(1, round(image.width * k)), max(1, round(image.height * k))), Image.LANCZOS).convert('RGBA')


class Prop:
    """draw: function(p, 0, 0); area: its box around the foot; base: where it stands; height: of what casts the shadow; head: a crown
    (radius, height) that casts one too"""

    def __init__(self, draw, area, base, height=0, head=None, scale=1, grass=True, seed=3, flowers=(), soft=False):
        self.base = [(x * scale, y * scale) for x, y in base]
        self.height, self.scale, self.soft = height * scale, scale, soft
        self.head = head and [v * scale for v in head]
        self.area = tuple(int(v * scale) for v in area)
        p = Pic(self.area, seed)
        with p.group(tf=f'scale({scale})'):
            draw(p, 0, 0)
        if grass:
            self.feet(p, flowers)
        self.pic = p

    def feet(self, p, flowers):
        """blades in front of where it stands"""
        P = hull([(round(x, 1), round(y, 1)) for x, y in self.base])
        for a, b in zip(P, P[1:] + P[:1]):
            if a[0] < b[0]:
                a, b = b, a
            if (a[1] + b[1]) / 2 < sum(y for _, y in P) / len(P) + 2:
                continue
            for _ in range(int((a[0] - b[0]) / 6)):
                t = p.r.random()
                x, y = a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t
                blades(p, x, y + p.r.uniform(2, 9), p.r.uniform(11, 24), 4, 0.5, ('#4f7f38', '#7fae4a', '#aecb64'), 0.13)
                if flowers and p.r.random() < 0.14:
                    flower(p, x, y - p.r.uniform(6, 20), p.r.uniform(6, 9), p.r.choice(flowers), petals=5)

    def image(self):
        return self.pic.image()

    def shade(self, x, y):
        """outlines of its shadow"""
        B = [(x + u, y + v) for u, v in self.base]
        if self.soft:
            return
        yield poly(hull(B + [(u + self.height * SUNK[0], v + self.height * SUNK[1]) for u, v in B]))
        if self.head:
            r, h = self.head
            yield oval(x + h * SUNK[0], y + h * SUNK[1], r, r * DEPTH * 0.9)

    def contact(self, x, y):
        return poly([(x + u, y + v) for u, v in hull(self.base)])


class Region:
    def __init__(self, width=4096, height=4096, above=1500, seed=1):
        self.width, self.height, self.above = width, height, above
        self.r = random.Random(seed)
        self.flat, self.things, self.taken = [], [], []  # pictures on the ground; (y, prop, x, y); outlines nobody may stand on
        self.glow = []  # painters for the light map
        self.seen = np.zeros(((height + above) // 16 + 1, width // 16 + 1), np.int32)  # the foot of what must stay visible, by place

    def border(self):
        """the cliff with its stairs, below the next region"""
        p = Pic((0, -120, self.width, 620), 36)
        cliff(p, TOP, FOOT, (1860, 2236))
        stairs(p, 2048, 470, 50)
        self.flat.append(p)
        self.taken.append([(0, -200), (self.width, -200), (self.width, 440), (0, 440)])
        return p

    def put(self, prop, x, y, landmark=False):
        self.things.append((y, len(self.things), prop, x, y))
        self.taken.append([(x + u * 1.15, y + v * 1.15) for u, v in hull(prop.base)])
        if landmark:  # what grows in front must not cover it
            self.guard(prop.image().getchannel('A'), x + prop.area[0], y + prop.area[1], y)

    def guard(self, alpha, x, y, foot):
        small = np.asarray(alpha.resize((max(1, alpha.width // 16), max(1, alpha.height // 16)), Image.BOX)) > 90
        u, v = int(x / 16), int((y + self.above) / 16)
        a, b = max(0, -u), max(0, -v)
        part = self.seen[v + b : v + small.shape[0], u + a : u + small.shape[1]]
        part[:] = np.where(small[b : b + part.shape[0], a : a + part.shape[1]], np.maximum(part, foot + self.above), part)

    def is_clear(self, x, y):
        """whether nothing solid stands there"""
        feet = [[(u + a, v + b) for a, b in hull(prop.base)] for v, _, prop, u, _ in self.things if prop.height]
        return 0 < x < self.width and not any(all((c[0] - a[0]) * (y - a[1]) >= (c[1] - a[1]) * (x - a[0]) for a, c in zip(P, P[1:] + P[:1])) for P in feet)

    def person(self, x, y):
        """keeps a place free for somebody to stand, 2.3 units tall"""
        self.guard(Image.new('L', (130, 240), 255), x - 65, y - 240, y)
        self.taken.append([(x - 80, y - 50), (x + 80, y - 50), (x + 80, y + 40), (x - 80, y + 40)])

    def guard_ground(self, outlines):
        """ways and water, which nothing may cover either"""
        m = mask((self.width, self.height), outlines, 16)
        self.guard(m.resize((m.width * 16, m.height * 16)), 0, 0, 1 - self.above)

    def covers(self, prop, x, y):
        """how much of a crown would hide something worth seeing"""
        if not prop.head:
            return 0
        r, h = prop.head
        x0, x1 = max(0, int((x - r * 0.8) / 16)), int((x + r * 0.8) / 16) + 1
        y0, y1 = max(0, int((y + self.above - h * 1.2 - r * 1.2) / 16)), int((y + self.above - h * 1.2 + r) / 16) + 1
        part = self.seen[y0:y1, x0:x1]
        return float(((part > 0) & (part < y + self.above)).mean()) if part.size else 0

    def free_mask(self, grow):
        return mask((self.width, self.height), self.taken).filter(ImageFilter.MaxFilter(grow * 2 + 1))

    def free(self, m, x, y):
        return not inside(m, min(max(x, 0), self.width - 9), min(y, self.height - 9))

    def scatter(self, props, n, apart, where=lambda x, y: 1, grow=3, margin=0, cover=0.06):
        """n more things on free ground, at least `apart` from each other; where gives their likelihood"""
        m, done, r = self.free_mask(grow), [], self.r
        for _ in range(n * 40):
            if len(done) >= n:
                break
            x, y, prop = r.uniform(margin, self.width - margin), r.uniform(60, self.height + 40), r.choice(props)
            if r.random() > where(x, y) or not self.free(m, x, y) or self.covers(prop, x, y) > cover:
                continue
            if any(abs(x - u) < apart and math.hypot(x - u, (y - v) / DEPTH) < apart for u, v in done):
                continue
            done.append((x, y))
            self.put(prop, x, y)
        return done

    def groups(self, n, apart, themes, where=lambda x, y: 1):
        """things lie together: each theme is a list of (prop, dx, dy) around its middle"""
        m, done, r = self.free_mask(2), [], self.r
        for _ in range(n * 40):
            if len(done) >= n:
                break
            x, y = r.uniform(120, self.width - 120), r.uniform(520, self.height - 60)
            if r.random() > where(x, y) or any(math.hypot(x - u, (y - v) / DEPTH) < apart for u, v in done) or not self.free(m, x, y):
                continue
            done.append((x, y))
            side = r.choice((-1, 1))
            for prop, dx, dy in r.choice(themes):
                u, v = x + side * dx + r.gauss(0, 8), y + dy + r.gauss(0, 5)
                if self.free(m, u, v) and self.free(m, u - 50, v) and self.free(m, u + 50, v):
                    self.put(prop, u, v)

    def places(self, n, apart=260, box_=(58, 116), hidden=0.2, seed=5, y0=540, extra=()):
        """where something to pick up can lie: on free ground, mostly visible, not all in the open: [(x, y)]"""
        front = np.zeros_like(self.seen)
        keep, self.seen = self.seen, front
        for _, _, prop, x, y in self.things:
            self.guard(prop.image().getchannel('A'), x + prop.area[0], y + prop.area[1], y)
        self.seen = keep
        m, out, r = self.free_mask(1), [], random.Random(seed)
        for _ in range(n * 200):
            if len(out) >= n:
                break
            x, y = r.uniform(330, self.width - 330), r.uniform(y0, self.height - 150)
            if self.height > 4096 and abs(x - 2048) < 470 and y > 3130:  # behind the gatehouse of the region below
                continue
            if not self.free(m, x, y) or any(math.hypot(x - u, (y - v) / DEPTH) < apart for u, v in [*out, *extra]):
                continue
            u, v = int((y + self.above - box_[1]) / 16), int((x - box_[0]) / 16)
            part = front[u : int((y + self.above) / 16) + 1, v : int((x + box_[0]) / 16) + 1]
            behind, beside = (part > y + self.above).mean(), ((part > 0) & (part <= y + self.above)).mean()
            if behind <= hidden and 0.08 < beside + behind < 0.75:  # near something, neither lost in it nor alone
                out.append((round(x), round(y)))
        return out

    def lightmap(self):
        p = Pic((0, -self.above, self.width, self.height), 5)
        for paint in self.glow:
            paint(p)
        with p.group(blur=10, op=0.44):
            p.path(''.join(d for _, _, prop, x, y in self.things for d in prop.shade(x, y)), '#1b2c48')
        with p.group(blur=4, op=0.62):
            p.path(''.join(prop.contact(x, y) for _, _, prop, x, y in self.things if not prop.soft), '#14241e', 'stroke="#14241e" stroke-width="12"')
        return p

    def flat_picture(self, tile, tint=(1, 1, 1), turf_from=0):
        """what lies: turf, flat pictures and the light map, as small as the game stores them. Above turf_from the picture stays empty"""
        k = GROUND
        size = int(self.width * k), int((self.height + self.above) * k)
        canvas = Image.new('RGBA', size)
        turf = tile.image(k)
        if tint != (1, 1, 1):
            turf = Image.merge('RGBA', [c.point(lambda v, f=f: min(255, int(v * f))) for c, f in zip(turf.split(), (*tint, 1))])
        step = int(TILE * k)
        for x in range(0, size[0], step):
            for y in range(int(self.above * k) % step - step, size[1], step):
                canvas.paste(turf, (x, y))
        canvas.paste((0, 0, 0, 0), (0, 0, size[0], int((self.above + turf_from) * k)))
        for pic in self.flat:
            x, y, im = int(pic.area[0] * k), int((pic.area[1] + self.above) * k), pic.image(k)
            canvas.alpha_composite(im, (max(0, x), max(0, y)), (max(0, -x), max(0, -y)))
        light = self.lightmap().image(1 / LIGHTMAP).resize(size, Image.BICUBIC)
        # it belongs to the ground, and ends with it
        alpha = np.asarray(light.getchannel('A')).astype(np.uint16) * np.asarray(canvas.getchannel('A')) // 255
        light.putalpha(Image.fromarray(alpha.astype(np.uint8)))
        canvas.alpha_composite(light)
        return canvas

    def warm_up(self, tile):
        """paints everything that is not in the cache, three at a time"""
        pics = {id(t[2].pic): t[2].pic for t in self.things if isinstance(t[2].pic, Pic)}
        with ThreadPoolExecutor(3) as pool:
            flat = [pool.submit(q.image, GROUND) for q in (*self.flat, tile)]
            for job in [*flat, *(pool.submit(q.image) for q in pics.values())]:
                job.result()


def finish(image):
    """the last tone, the same for every piece: warm, a little more contrast"""
    a = np.asarray(image)
    x = np.arange(256) / 255
    out = a.copy()
    for k, gain in enumerate((1.035, 1.0, 0.955)):
        f = np.clip(x * gain, 0, 1)
        f = f * 0.74 + 0.26 * f * f * (3 - 2 * f)
        out[..., k] = (f * 255 + 0.5).astype(np.uint8)[a[..., k]]
    return Image.fromarray(out, image.mode)


def snow_on(image, amount):
    """what is green turns white where the light falls on it, and stays dark in the shade; amount: 0 to 1, may differ by place"""
    a = np.asarray(image).astype(np.float32) / 255
    r, g, b = a[..., 0], a[..., 1], a[..., 2]
    green = np.clip((g - np.maximum(b, r * 0.86)) * 9, 0, 1) * amount
    light = r * 0.3 + g * 0.59 + b * 0.11
    t = np.clip((light - 0.14) / 0.42, 0, 1)[..., None]
    white = np.array([0.42, 0.55, 0.70], np.float32) * (1 - t) + np.array([0.955, 0.975, 1.0], np.float32) * t
    a[..., :3] += (white * (0.72 + 0.28 * t) - a[..., :3]) * (green * np.clip(t[..., 0] * 1.6 + 0.12, 0, 1))[..., None]
    return Image.fromarray((np.clip(a, 0, 1) * 255 + 0.5).astype(np.uint8), 'RGBA')


class Drawn(Prop):
    """a ready picture that stands on its lower edge: an animal, an item, a figure"""

    def __init__(self, picture, height, flat=False, tint=0.22):
        w = max(1, round(picture.width * height / picture.height))
        self.picture = grade(picture.resize((w, height), Image.LANCZOS), AROUND, not flat, tint=tint)
        self.area = (-w // 2, -height + 4, w - w // 2, 4)
        self.base, self.height, self.head, self.soft, self.scale = ring(w * 0.32, w * 0.13, 0, -4), height * 0.7, None, flat, 1
        self.pic = self

    def image(self):
        return self.picture


def thing(name):
    """what can be picked up: in the map's light, with a pale rim that tells it from the scenery"""
    height = (ITEMS | JUNK)[name]
    drawing = item(name, 512)
    k = height / max(drawing.height, drawing.width * 0.8)
    picture = grade(drawing.resize((round(drawing.width * k), round(drawing.height * k)), Image.LANCZOS), AROUND, tint=0.1)
    pad = 14
    out = Image.new('RGBA', (picture.width + 2 * pad, picture.height + 2 * pad), (255, 246, 200, 0))
    mask_ = Image.new('L', out.size)
    mask_.paste(picture.getchannel('A'), (pad, pad))
    out.putalpha(blur(mask_.filter(ImageFilter.MaxFilter(7)), 5).point(lambda v: int(v * 0.8)))
    out.alpha_composite(picture, (pad, pad))
    return out


def animal(name, height):
    return Drawn(item(name, 512), height)
