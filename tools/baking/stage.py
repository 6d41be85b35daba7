"""Stage: puts items between painted pictures, with shadows and grading, and bakes the scene for the game.

    bake_scene(folder, 'farm', [(back, FAR_ITEMS), (mid, MID_ITEMS), ...], light)

Each pair is a function that paints a picture and the items that stand in front of it, one a line: name, x of the centre,
y of the foot, height, rotation, place. Places:
    on     stands on wood, stone or cloth          grass  the same, grass blades in front of its feet
    wall   hangs on a wall, door or trunk          hay    sits in straw, some straws in front
    ridge  stands, with only sky or water behind   leaf   hangs among leaves, some leaves in front
    air    flies: no shadow                        bloom  the same among pink blossom
    flat   lies                                    maple  the same among red leaves
    nail   hangs on a wall by a string             water  floats: mirrored below, cut at the waterline
    slant  lies, seen from the side: less high     bath   the same, half under water

What a player may find there besides, such as coins, lies on ground that the scene names. A third text says where the picture has some: a shape a line,
by its corners, also where a later picture hides it: (back, FAR_ITEMS, '300 1400  2400 1400  2700 2040  20 2040').

Close-ups are small upright scenes in which things change while the game runs:

    def chest(n):
        p = Piece(f'chest-{n}', (500, 1200, 900, 1600))     # chest-0, chest-1 … follow each other, the last one is the solved one
        ...
    bake_scene(folder, 'tent', [(back, FAR_ITEMS), (lambda: chest(0), ''), (lambda: chest(1), ''), ...], light, CLOSE_UP, code='374')
"""
import json
import math
import random
from collections import Counter
from concurrent.futures import ThreadPoolExecutor

import numpy as np
from PIL import Image, ImageDraw, ImageFilter

from baking import paint
from baking.ground import find_places
from baking.paint import CACHE, H, W, Pic
from baking.textures import CANVAS, WORLD, Atlas
from things import item

CLOSE_UP = WIDTH, HEIGHT = 1420, 1960
FIELD = 4  # light and haze change slowly: they are computed at a quarter of the size
SHADOW = 3  # shadows are soft: they are stored at a third of the size
DARK, GREEN = paint.rgb('#18101a'), paint.rgb('#22301c')
MARGIN = 60
FOLIAGE = {'leaf': (paint.LEAVES, 0.3), 'bloom': (paint.BLOSSOM, 0.55), 'maple': (paint.MAPLE, 0.3)}  # colours, width of a leaf


def blur(image, radius):
    return image.filter(ImageFilter.GaussianBlur(radius))


def visible(image):
    """the box of what can be seen of a picture"""
    return image.getchannel('A').point(lambda alpha: 255 if alpha > 2 else 0).getbbox()


def padded(mask, n):
    out = Image.new('L', (mask.width + 2 * n, mask.height + 2 * n))
    out.paste(mask, (n, n))
    return out


SUNLIGHT, LAMPLIGHT = np.array([1, 0.93, 0.75], np.float32), np.array([1, 0.74, 0.40], np.float32)


def grade(image, surroundings, shade_foot=True, lamp=None, tint=0.32):
    """fit a sprite to its place: no pure black or white, coloured by its surroundings, lit from the upper left

    By night lamp is where the nearest light is, as a direction (down, right), and things are as dark as the street.
    """
    pixels = np.asarray(image).astype(np.float32) / 255
    c, alpha = pixels[..., :3], pixels[..., 3:]
    c = 0.035 + c * 0.93
    t = surroundings / max(surroundings.max(), 1e-3)
    t = t.mean() + (t - t.mean()) * 0.6
    day = min(surroundings.mean() / 0.55, 1)
    c = c * (1 - tint + tint * t) * (0.80 + 0.36 * day if lamp is None else 0.28 + 0.72 * day)
    soft = np.asarray(blur(padded(image.getchannel('A'), 20), max(2, max(image.size) * 0.035))).astype(np.float32) / 255
    d = max(2, int(max(image.size) * 0.03))
    v, u = (-d, -d) if lamp is None else (round(d * 1.4 * a) for a in lamp)
    edge = (np.roll(soft, (v, u), (0, 1)) - np.roll(soft, (-v, -u), (0, 1)))[20:-20, 20:-20, None]
    colour, relief = (SUNLIGHT, 0.34) if lamp is None else (LAMPLIGHT, 1.2)
    c = np.where(edge > 0, c + (1 - c) * colour * edge * relief, c * (1 + edge * 0.55))
    if shade_foot:
        height = np.linspace(0, 1, image.height, dtype=np.float32)[:, None, None]
        c = c * (1 - 0.20 * np.clip((height - 0.62) / 0.38, 0, 1) ** 1.5)
    return Image.fromarray((np.clip(np.concatenate([c, alpha], 2), 0, 1) * 255 + 0.5).astype(np.uint8), 'RGBA')


def contact(alpha):
    """from where to where a thing touches the ground"""
    columns = np.nonzero(np.asarray(alpha)[int(alpha.height * 0.93) :].max(0) > 60)[0]
    return (int(columns[0]), int(columns[-1])) if len(columns) else (0, alpha.width)


def shadows(alpha, place):
    """the three shadows of a thing as (mask, x, y, strength) relative to its upper left corner"""
    w, h = alpha.size
    around = padded(alpha, MARGIN)
    if place in ('wall', 'nail', *FOLIAGE):
        yield blur(around, 7), 9, 12, 0.5
    if place in ('flat', 'slant'):
        yield blur(around, 3), 3, 6, 0.55
        yield blur(around, 9), 9, 11, 0.35
    if place in ('on', 'hay'):  # on what is behind it
        yield blur(around, 12), 14, 4, 0.30
    if place in ('on', 'grass', 'hay'):  # on the ground: squashed, away from the sun
        q, lean = max(4, int(h * (0.26 if place == 'grass' else 0.20))), 1.6
        flat = Image.new('L', (w + int(q * lean) + 2 * MARGIN, q + 2 * MARGIN))
        flat.paste(alpha.resize((w, q), Image.BILINEAR), (MARGIN, MARGIN))
        flat = flat.transform(flat.size, Image.AFFINE, (1, lean, -lean * (MARGIN + q), 0, 1, 0), Image.BILINEAR)
        yield blur(flat, 6), 0, h - q + 3, 0.45
    if place in ('on', 'grass', 'hay', 'ridge'):  # tight and dark, where it touches
        x0, x1 = contact(alpha)
        width, height = x1 - x0 + 8, max(6, int(h * 0.06))
        spot = Image.new('L', (width + 2 * MARGIN, height + 2 * MARGIN))
        ImageDraw.Draw(spot).ellipse((MARGIN, MARGIN, MARGIN + width, MARGIN + height), fill=255)
        yield blur(spot, max(2.5, h * 0.018)), x0 - 2, round(h - height * 0.62), 0.72


def merged(parts, colour):
    """one picture of all shadows, with its corner"""
    x0 = min(x for _, x, _, _ in parts)
    y0 = min(y for _, _, y, _ in parts)
    x1 = max(x + mask.width for mask, x, _, _ in parts)
    y1 = max(y + mask.height for mask, _, y, _ in parts)
    light = np.ones((y1 - y0, x1 - x0), np.float32)
    for mask, x, y, strength in parts:
        light[y - y0 : y - y0 + mask.height, x - x0 : x - x0 + mask.width] *= 1 - np.asarray(mask) / 255 * strength
    image = Image.new('RGBA', (x1 - x0, y1 - y0), (*colour, 0))
    image.putalpha(Image.fromarray(((1 - light) * 255 + 0.5).astype(np.uint8)))
    return image, x0 - MARGIN, y0 - MARGIN


def reflection(image):
    out = image.transpose(Image.FLIP_TOP_BOTTOM).resize((image.width, max(1, int(image.height * 0.55))))
    out = blur(out, 3)
    out.putalpha(out.getchannel('A').point(lambda alpha: int(alpha * 0.38)))
    return out


def covering(place, image, x, y, seed):
    """what grows or lies in front of a thing: a Pic, or none"""
    w, h = image.size
    foot = y + h
    p = Pic((x - 70, y - 70, x + w + 70, foot + 50), seed)
    r = random.Random(seed * 7 + 1)
    if place == 'grass':
        x0, x1 = contact(image.getchannel('A'))
        for _ in range(int((x1 - x0) / 7) + 3):
            paint.blades(p, x + r.uniform(x0 - 6, x1 + 6), foot + r.uniform(3, 10), 15 + h * 0.07, 3, 0.5)
    if place == 'hay':
        for _ in range(int(w / 5)):
            a, length = r.gauss(0, 0.5), r.uniform(20, 52)
            u, v = x + r.uniform(-0.05, 1.05) * w, foot + r.uniform(-h * 0.14, 8)
            dx, dy = math.cos(a) * length, math.sin(a) * length
            curve = f'M{u - dx / 2:.0f} {v - dy / 2:.0f}q{length * 0.4:.0f} {dy * 0.5 - 6:.0f} {dx:.0f} {dy:.0f}'
            p.line(curve, paint.ramp(paint.STRAW, r.uniform(0.2, 1)), r.uniform(2.4, 4))
    if place in FOLIAGE:
        colours, width = FOLIAGE[place]
        for _ in range(16):
            t = r.gauss(0.4, 0.9)
            u, v = x + w / 2 + math.cos(t) * w * 0.5, y + h / 2 + math.sin(t) * h * 0.5
            p.path(paint.leaf(u, v, r.uniform(24, 40), r.uniform(0, 6.3), width), paint.ramp(colours, r.uniform(0.25, 0.95)))
    if place == 'nail':
        top = np.nonzero(np.asarray(image.getchannel('A'))[: max(6, h // 12)].max(0) > 110)[0] + x
        u, v = (top[0] + top[-1]) / 2, y - 24
        p.line(f'M{top[0] + 3} {y + 7}L{u} {v}L{top[-1] - 3} {y + 7}', '#6e5138', 3)
        p.path(paint.oval(u, v, 7, 7), p.rad((0, '#ffe9a8'), (1, '#8a5f20'), at=(0.35, 0.3, 0.8)))
    if place in ('water', 'bath'):
        for dy, c in ((0, '#2c6a7a'), (3, '#f4fbef')):
            p.path(paint.oval(x + w / 2, foot - 1 + dy, w * 0.46, 3.2), c, 'opacity=".6"')
    return p if p.body else None


def islands(image, cell=16):
    """the separate parts of a picture as (part, x, y): nobody pays for the empty space between them"""
    alpha = np.asarray(image.getchannel('A'))
    rows, columns = -(-alpha.shape[0] // cell), -(-alpha.shape[1] // cell)
    grid = np.zeros((rows * cell, columns * cell), bool)
    grid[: alpha.shape[0], : alpha.shape[1]] = alpha > 2
    free = {(int(r), int(c)) for r, c in np.argwhere(grid.reshape(rows, cell, columns, cell).any((1, 3)))}
    while free:
        edge = [free.pop()]
        part = set(edge)
        while edge:
            r, c = edge.pop()
            near = {(r + i, c + j) for i in (-1, 0, 1) for j in (-1, 0, 1)} & free
            free -= near
            part |= near
            edge += near
        top, left = min(r for r, _ in part), min(c for _, c in part)
        bottom, right = max(r for r, _ in part) + 1, max(c for _, c in part) + 1
        mask = np.zeros((bottom - top, right - left), np.uint8)
        for r, c in part:
            mask[r - top, c - left] = 1
        crop = image.crop((left * cell, top * cell, min(right * cell, image.width), min(bottom * cell, image.height)))
        keep = mask.repeat(cell, 0).repeat(cell, 1)[: crop.height, : crop.width]
        crop.putalpha(Image.fromarray(np.asarray(crop.getchannel('A')) * keep))
        yield crop, left * cell, top * cell


class Piece(Pic):
    """A picture with a name, which stays whole."""

    def __init__(self, name, area=(0, 0, *CLOSE_UP), seed=1):
        super().__init__(area, seed)
        self.name = name


def find_passing(pictures):
    """of pieces that follow each other all but the last: in the end they cover nothing"""
    pieces = sorted((picture for picture in pictures if isinstance(picture, Piece)), key=lambda piece: piece.name)
    last = {piece.name.rpartition('-')[0]: piece for piece in pieces}
    return set(pieces) - set(last.values())


class Stage:
    """The scene as it grows, from back to front."""

    def __init__(self, size=(W, H), night=False):
        self.size, self.night = size, night
        self.canvas = Image.new('RGBA', size)
        self.owner = np.zeros(size[::-1], np.int16)  # which item a tap at this pixel would mean; 0: scenery
        self.pieces = []  # everything in the order of drawing: kind, image, x, y, item, passes
        self.items = []
        self.ground = []  # where something may lie: corners, and the number of the piece that they are painted on

    def put(self, kind, image, x, y, item=None, passes=False):
        """adds a picture on top, unless it passes; what juts out of the scene is cut"""
        box = (max(0, -x), max(0, -y), min(image.width, self.size[0] - x), min(image.height, self.size[1] - y))
        image, x, y = image.crop(box), max(0, x), max(0, y)
        left, top, *_ = box = visible(image)
        image, x, y = image.crop(box), x + left, y + top
        if not passes:
            self.canvas.alpha_composite(image, (x, y))
        if kind != 'shadow' and not passes:
            solid = np.asarray(image.getchannel('A')) > 110
            self.owner[y : y + image.height, x : x + image.width][solid] = item if kind == 'item' else 0
        self.pieces.append(dict(kind=kind, image=image, x=x, y=y, item=item, passes=passes))

    def picture(self, pic):
        for part, x, y in islands(pic.image()):
            self.put('layer', part, pic.area[0] + x, pic.area[1] + y)

    def name_ground(self, text):
        for line in text.strip().splitlines():
            numbers = [*map(float, line.split())]
            self.ground.append(([*zip(numbers[::2], numbers[1::2])], len(self.pieces) - 1))

    def look(self):
        """measures the colours that surround whatever comes next"""
        small = self.canvas.convert('RGB').resize((self.size[0] // 8, self.size[1] // 8), Image.BOX)
        self.surroundings = np.asarray(blur(small, 12)).astype(np.float32) / 255
        light = small.convert('F').resize((self.size[0] // 160, self.size[1] // 160), Image.BOX)
        self.brighter = np.gradient(np.asarray(light.resize(small.size, Image.BICUBIC)))

    def near(self, x, y):
        rows, columns, _ = self.surroundings.shape
        return min(rows - 1, max(0, int(y / 8))), min(columns - 1, max(0, int(x / 8)))

    def place_all(self, text):
        self.look()
        for name, *numbers, place in (line.split() for line in text.strip().splitlines() if line.strip()):
            self.place(name, *map(float, numbers), place)

    def place(self, name, x, y, height, rotation, place):
        image = item(name, 512 if height < 480 else 1024)
        image = image.resize((max(1, round(image.width * height / image.height)), round(height)), Image.LANCZOS)
        if rotation:
            image = image.rotate(-rotation, Image.BICUBIC, expand=True)
            image = image.crop(image.getbbox())
        if place == 'slant':
            image = image.resize((image.width, round(image.height * 0.62)), Image.LANCZOS)
        if place in ('water', 'bath'):
            image = image.crop((0, 0, image.width, int(image.height * (0.93 if place == 'water' else 0.66))))
        w, h = image.size
        left, top = round(x - w / 2), round(y - h)
        at = self.near(x, y - h / 2)
        lamp = np.array([slope[at] for slope in self.brighter]) if self.night else None
        if self.night:
            lamp = lamp / max(np.hypot(*lamp), 1e-3)
        image = grade(image, self.surroundings[at], place in ('on', 'grass', 'hay'), lamp)
        number = len(self.items) + 1
        if place in ('water', 'bath'):
            self.put('shadow', reflection(image), left, top + h, number)
        elif place != 'air':
            shadow, dx, dy = merged(list(shadows(image.getchannel('A'), place)), GREEN if place == 'grass' else DARK)
            self.put('shadow', shadow, left + dx, top + dy, number)
        self.put('item', image, left, top, number)
        cover = covering(place, image, left, top, number)
        if cover:
            self.put('grass', cover.image(), *cover.area[:2], number)
        self.items.append(dict(name=name, x=round(x), y=round(y), pixels=int((np.asarray(image.getchannel('A')) > 110).sum())))

    def light_at(self, x, y, finish):
        """by which colour something has to be multiplied that the game itself puts there"""
        grey = Image.new('RGBA', (32, 32), (180, 180, 180, 255))
        graded = grade(grey, self.surroundings[self.near(x, y)], False, np.zeros(2) if self.night else None)
        light = np.asarray(finish(graded, x, y - 32))[8:24, 8:24, :3].mean((0, 1)) / 180
        return '#%02x%02x%02x' % tuple(round(255 * min(1, part)) for part in light)

    def measure(self):
        """how much is seen of each item in the end: its share, and the box around it"""
        for number, thing in enumerate(self.items, 1):
            rows, columns = np.nonzero(self.owner == number)
            thing['seen'] = round(len(rows) / max(1, thing['pixels']), 2)
            thing['box'] = (int(np.ptp(columns)) + 1, int(np.ptp(rows)) + 1) if len(rows) else (0, 0)

    def hard_to_find(self, share=0.45, side=60):
        """items that too little is seen of, with the reason"""
        for thing in self.items:
            if thing['seen'] < share or min(thing['box']) < side:
                yield '{name} at {x} {y}: {seen:.0%} visible, {box[0]} x {box[1]}'.format(**thing)


class Finish:
    """Light, bloom, vignette and a warm tone, for any piece at its place.

    All but the last step are linear, so pieces that are finished one by one look as if the whole picture had been.
    """

    def __init__(self, canvas, light, warm=(1.03, 1.0, 0.95), vignette=0.30):
        width, height = canvas.size
        size = (width // FIELD, height // FIELD)
        glow = light.image().resize(size, Image.BOX)
        glow = np.asarray(glow).astype(np.float32) / 255
        bloom = np.asarray(blur(canvas.convert('RGB').resize(size, Image.BOX), 10)).astype(np.float32) / 255
        self.dim = (1 - glow[..., :3] * glow[..., 3:]) * (1 - np.clip(bloom - 0.55, 0, 1) * 0.28)
        y, x = np.mgrid[0 : size[1], 0 : size[0]].astype(np.float32) * FIELD
        far = np.clip(np.hypot((x / width - 0.5) / 0.62, (y / height - 0.5) / 0.62) - 0.62, 0, 1)
        self.gain = (1 - vignette * far**1.4)[..., None] * np.array(warm, np.float32)

    @staticmethod
    def _part(field, x, y, width, height):
        box = (x / FIELD, y / FIELD, (x + width) / FIELD, (y + height) / FIELD)
        channels = [Image.fromarray(field[..., k]).resize((width, height), Image.BICUBIC, box) for k in range(3)]
        return np.stack([np.asarray(channel) for channel in channels], 2)

    def __call__(self, image, x, y):
        pixels = np.asarray(image).astype(np.float32) / 255
        f = 1 - (1 - pixels[..., :3]) * self._part(self.dim, x, y, *image.size)
        f = np.clip(f * self._part(self.gain, x, y, *image.size), 0, 1)
        f = f * 0.84 + 0.16 * f * f * (3 - 2 * f)
        f += np.random.default_rng(x * H + y).normal(0, 0.008, f.shape[:2])[..., None]  # grain hides bands
        return Image.fromarray((np.clip(np.concatenate([f, pixels[..., 3:]], 2), 0, 1) * 255 + 0.5).astype(np.uint8), 'RGBA')


def names(layers):
    """what may be looked for in a scene"""
    return {line.split()[0] for _, items, *_ in layers for line in items.strip().splitlines() if line.strip()}


def build(layers, light, size=(W, H), night=False):
    """the filled stage and its finish"""
    pictures = [paint_layer() for paint_layer, *_ in layers]
    with ThreadPoolExecutor() as pool:
        list(pool.map(Pic.image, [*pictures, light()]))
    stage, passing = Stage(size, night), find_passing(pictures)
    for picture, (_, items, *ground) in zip(pictures, layers):
        if isinstance(picture, Piece):
            stage.put('piece', picture.image(), *picture.area[:2], picture.name, picture in passing)
        else:
            stage.picture(picture)
        stage.name_ground(*ground or [''])
        stage.place_all(items)
    return stage, Finish(stage.canvas, light())


def picture(layers, light, size):
    """a scene to look at: one flat picture"""
    stage, finish = build(layers, light, size)
    return finish(stage.canvas, 0, 0)


def living_picture(layers, light, size, moving, things):
    """the same for a picture in which something moves: (all of it, it without what moves, the moving parts by name)

    moving: Pics by name; things: lines as for a layer. Both lie in front of everything, and throw no shadows.
    """
    stage, finish = build(layers, light, size)
    still, first = finish(stage.canvas, 0, 0), len(stage.pieces)
    for pic in moving.values():
        stage.put('layer', pic.image(), *pic.area[:2])
    stage.place_all(things)
    found = list(moving) + [thing['name'] for thing in stage.items[-len(things.strip().splitlines()) :]]
    parts = {name: finish(piece['image'], piece['x'], piece['y']) for name, piece in zip(found, stage.pieces[first:])}
    return finish(stage.canvas, 0, 0), still, parts


def bake_scene(folder, name, layers, light, size=(W, H), night=False, code=None):
    """code: what a safe in it asks for"""
    stage, finish = build(layers, light, size, night)
    stage.measure()
    preview = Image.new('RGBA', size)
    atlas, copies = Atlas(name, CANVAS if size == CLOSE_UP else WORLD), Counter()
    scene, things = dict(size=size, code=code, layers=[], pieces={}), {}
    for order, piece in enumerate(stage.pieces):
        image, x, y = finish(piece['image'], piece['x'], piece['y']), piece['x'], piece['y']
        if not piece['passes']:
            preview.alpha_composite(image, (x, y))
        kind, number = piece['kind'], piece['item']
        row = dict(at=[x + image.width / 2, y + image.height / 2], order=order)
        if kind == 'layer':
            sprite = f'layer-{len(scene["layers"])}'
            scene['layers'].append(row)
        elif kind == 'piece':
            sprite = number
            scene['pieces'][sprite] = row
        else:
            item = stage.items[number - 1]
            thing = things.setdefault(number, dict(id=item['name'], seen=item['seen']))
            if kind == 'item':
                copies[item['name']] += 1
                copy = copies[item['name']]
                sprite = item['name'] + (f'-{copy}' if copy > 1 else '')
                thing.update(row)
                row = thing
            else:
                sprite = f'{kind}-{number}'
                thing[kind] = row
        if kind == 'shadow':
            image = image.resize((-(-image.width // SHADOW), -(-image.height // SHADOW)), Image.BOX)
            row['scale'] = SHADOW
        row['sprite'] = f'{name}/{sprite}'
        atlas.add(sprite, image)
    scene['items'] = list(things.values())
    stage.look()
    scene['places'] = find_places(stage, lambda x, y: stage.light_at(x, y, finish))
    atlas.save(folder)
    (folder / 'scenes').mkdir(exist_ok=True)
    (folder / f'scenes/{name}.json').write_text(json.dumps(scene).replace('}, {', '},\n{') + '\n')
    preview.convert('RGB').save(CACHE / f'{name}.png', compress_level=1)
    if hidden := list(stage.hard_to_find()):
        raise SystemExit(f'{name}: hard to find:\n  ' + '\n  '.join(hidden))
