"""Finds places where something could lie in a scene: on its ground, half behind what stands there, and never over a thing that the player looks for."""
import math
import random

import numpy as np
from PIL import Image, ImageDraw

CELL = 8  # pixels: so coarse is the search
WIDE, HIGH = 5, 7  # cells to either side of a place and above it that a coin takes
ROOM = 15  # cells above a place that stay free, for what is higher than a coin
HIDDEN, MOST = 0.25, 0.5  # the share that is covered where something lies hidden, and at most
DISTANCE = 105  # pixels between two places
ENOUGH = 18  # places: what lies in a classic level
EDGE = 300  # pixels at either side of a wide scene, where buttons may be in the way


def coarse(image, x, y, shape):
    """where a picture at this corner has paint"""
    left, top = x % CELL, y % CELL
    columns, rows = -(-(image.width + left) // CELL), -(-(image.height + top) // CELL)
    alpha = Image.new('L', (columns * CELL, rows * CELL))
    alpha.paste(image.getchannel('A'), (left, top))
    solid = np.asarray(alpha.resize((columns, rows), Image.BOX)) > 110
    out = np.zeros(shape, bool)
    part = out[y // CELL : y // CELL + rows, x // CELL : x // CELL + columns]
    part[:] = solid[: part.shape[0], : part.shape[1]]
    return out


def inside(corners, shape):
    image = Image.new('1', shape[::-1])
    ImageDraw.Draw(image).polygon([(x / CELL, y / CELL) for x, y in corners], fill=1)
    return np.array(image)


def moved(cells, right, down):
    """what each cell finds so far from it; nothing beyond the edges"""
    out = np.zeros_like(cells)
    height, width = cells.shape
    there = slice(max(0, down), height + min(0, down)), slice(max(0, right), width + min(0, right))
    here = slice(max(0, -down), height + min(0, -down)), slice(max(0, -right), width + min(0, -right))
    out[here] = cells[there]
    return out


def lower_ends(cells):
    """for each cell the row in which what it belongs to ends"""
    ends = np.zeros(cells.shape, np.int16)
    below = np.full(cells.shape[1], len(cells), np.int16)
    for row in range(len(cells) - 1, -1, -1):
        below = np.where(cells[row], below, row)
        ends[row] = below
    return ends


def search(corners, front, kept, things):
    """the share that is covered for each cell on which something could stand, and where that may be high; front: what is painted later; kept: where it would be in
    the way; things: where a tap means one of them"""
    rows = np.arange(len(front))[:, None]
    stands = inside(corners, front.shape)
    for side in (-WIDE, WIDE):
        stands &= moved(stands, side, 0)
    stands &= ~(moved(front, 1 - WIDE, -1) & moved(front, WIDE - 1, -1))  # one sees that it lies on the ground, not on what hides it
    for down in range(-ROOM, 1):
        for right in range(-WIDE, WIDE + 1):
            stands &= ~moved(kept, right, down)
    for down in (-4, -7):  # the middle of what lies there, be it low or high
        stands &= ~moved(things, 0, down)
    ends, covered, count, high = lower_ends(front), np.zeros(front.shape), 0, np.ones(front.shape, bool)
    for down in range(-ROOM, 1):
        for right in range(-WIDE, WIDE + 1):
            hides = moved(front, right, down)
            hangs = hides & (moved(ends, right, down) <= rows + 1)  # it would stand further back, or hang
            high &= ~hangs
            if (right / (WIDE + 0.5)) ** 2 + ((down + HIGH / 2) / (HIGH / 2 + 0.5)) ** 2 <= 1:
                stands &= ~hangs
                covered, count = covered + hides, count + 1
    return np.where(stands, covered / count, 1), high


def around(stage, number):
    """what is painted after a piece; and where something on it would be in the way: over things behind it, or in the gaps of those before it; and all things"""
    shape = -(-stage.size[1] // CELL), -(-stage.size[0] // CELL)
    front, behind, gaps, things = (np.zeros(shape, bool) for _ in range(4))
    for order, piece in enumerate(stage.pieces):
        if piece['kind'] == 'shadow' or piece['passes']:
            continue
        paint = coarse(piece['image'], piece['x'], piece['y'], shape)
        if piece['kind'] == 'item':
            things |= paint
        if order > number:
            front |= paint
            if piece['kind'] == 'item':
                gaps |= ~paint & np.logical_or.accumulate(paint, 1) & np.logical_or.accumulate(paint[:, ::-1], 1)[:, ::-1]
        elif piece['kind'] in ('layer', 'piece'):
            behind &= ~paint
        else:
            behind |= paint
    return front, behind | gaps, things


def spread(spots, width):
    """some that keep their distance, those that hide best first"""
    found = []
    for x, y, *more in sorted(spots, key=lambda spot: spot[3] < HIDDEN):
        if EDGE < x < width - EDGE and all(math.dist((x, y), other[:2]) > DISTANCE for other in found):
            found.append((x, y, *more))
    return found


def find_places(stage, light_at):
    """rows for the scene's file, those that hide best first; light_at: the light at a point, as a colour"""
    spots = []
    for number in {number for _, number in stage.ground}:
        surroundings = around(stage, number)
        for corners in (corners for corners, other in stage.ground if other == number):
            covered, high = search(corners, *surroundings)
            spots += [(x * CELL, y * CELL, number, covered[y, x], bool(high[y, x])) for y, x in np.argwhere(covered <= MOST).tolist()]
    for seed in range(1, 30):  # where ground is scarce, some ways to spread them take in more than others
        random.Random(seed).shuffle(spots)
        found = spread(spots, stage.size[0])
        if len(found) >= ENOUGH:
            break
    return [dict(at=[x, y], order=number, seen=round(1 - share, 2), high=high, light=light_at(x, y)) for x, y, number, share, high in found]
