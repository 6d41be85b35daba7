#!/usr/bin/python3
"""Finds places in a scene where something would be half hidden behind a piece of it, but never over or under a thing.

    tools/baking/hiding_places.py kitchen 6

prints six of them in the form that content/levels/ takes: x, y and the order behind which the rest of the scene lies.
"""
import json
import math
import random
import sys
from pathlib import Path

import numpy as np
from PIL import Image

ROOT = Path(__file__).resolve().parents[2]
sys.path.insert(0, str(ROOT / 'tools'))
from baking.textures import read_texture

CELL = 8  # scene pixels
RADIUS = 62
HIDDEN = 0.28, 0.48  # the share that is covered
DISTANCE = 330  # between places
EDGE = 330  # pixels at either side that the HUD's buttons may lie over


def pieces(name):
    """everything in the scene by its order: what it is, its corner in cells, and where it has paint"""
    folder = ROOT / 'build/content'
    if not (folder / f'{name}.atlas').exists():
        folder = next((folder / 'server').glob(f'*/{name}.atlas')).parent
    scene = json.loads(next((ROOT / 'build/content').rglob(f'scenes/{name}.json')).read_text())
    atlas = json.loads((folder / f'{name}.atlas').read_text())
    pages = [read_texture(folder / page).getchannel('A') for page in atlas['pages']]
    sprites = {f'{name}/{sprite["name"]}': sprite for sprite in atlas['sprites']}

    def cells(piece, kind):
        sprite, scale = sprites[piece['sprite']], piece.get('scale', 1)
        x, y, w, h = sprite['rect']
        size = max(1, round(w * scale / CELL)), max(1, round(h * scale / CELL))
        mask = np.asarray(pages[sprite['page']].crop((x, y, x + w, y + h)).resize(size, Image.BOX)) > 110
        corner = [round((at - side * scale / 2) / CELL) for at, side in zip(piece['at'], (w, h))]
        return piece['order'], kind, corner, mask

    for piece in scene['layers']:
        yield cells(piece, 'layer')
    for item in scene['items']:
        yield cells(item, 'item')
        if 'grass' in item:
            yield cells(item['grass'], 'grass')


def paste(target, corner, mask, value):
    height, width = target.shape
    x, y = corner
    left, top = max(0, x), max(0, y)
    right, bottom = min(width, x + mask.shape[1]), min(height, y + mask.shape[0])
    if left < right and top < bottom:
        target[top:bottom, left:right][mask[top - y : bottom - y, left - x : right - x]] = value


def find(name, count, taken=()):
    """places as [x, y, order], the best spread of them"""
    everything = sorted(pieces(name), key=lambda piece: piece[0])
    width, height = 2732 // CELL, 2048 // CELL
    r, radius = random.Random(name), RADIUS // CELL
    v, u = np.mgrid[-radius : radius + 1, -radius : radius + 1]
    disc = u * u + v * v <= radius * radius
    found = []
    above = np.zeros((height, width), bool)  # scenery in front of the place
    things = np.zeros((height, width), bool)
    for _, kind, corner, mask in everything:
        if kind == 'item':
            paste(things, corner, mask, True)
    for order, kind, corner, mask in reversed(everything):
        if kind != 'layer':
            continue
        paste(above, corner, mask, True)
        if mask.sum() > 0.2 * width * height:  # walls and floors
            continue
        tops = [(x, int(np.argmax(mask[:, x]))) for x in range(0, mask.shape[1], 2) if mask[:, x].any()]
        for x, top in tops:
            for dy in (-3, -1, 1):
                cx, cy = corner[0] + x, corner[1] + top + dy
                if not (EDGE < cx * CELL < 2732 - EDGE and radius + 8 < cy < height - radius - 4):
                    continue
                box = slice(cy - radius, cy + radius + 1), slice(cx - radius, cx + radius + 1)
                covered = above[box][disc].mean()
                if HIDDEN[0] <= covered <= HIDDEN[1] and not things[box].any() and above[box][-1].mean() > 0.5:
                    found.append([cx * CELL, cy * CELL, order - 1])
    r.shuffle(found)
    chosen = []
    for distance in range(DISTANCE, 90, -20):
        for place in found:
            if len(chosen) < count and all(math.dist(place[:2], other[:2]) > distance for other in [*chosen, *taken]):
                chosen.append(place)
    return chosen


if __name__ == '__main__':
    print(json.dumps(find(sys.argv[1], int(sys.argv[2]))))
