#!/usr/bin/python3
"""Shows a scene with a coin at each place that it has for them: tools/baking/coins.py kitchen coins.png"""
import json
import sys
from pathlib import Path

import numpy as np
from PIL import Image

sys.path.insert(0, str(Path(__file__).resolve().parents[1]))
from baking.days import sprites

CONTENT = Path(__file__).resolve().parents[2] / 'build/content'


def lit(coin, light):
    """as the game shows it there"""
    pixels = np.asarray(coin).astype(np.float32)
    pixels[..., :3] *= [int(light[k : k + 2], 16) / 255 for k in (1, 3, 5)]
    return Image.fromarray(pixels.astype(np.uint8), 'RGBA')


def show(name, file):
    scene = json.loads(next(CONTENT.rglob(f'scenes/{name}.json')).read_text())
    pictures = dict(sprites(next(CONTENT.rglob(f'{name}.atlas')).parent, name))
    coin = dict(sprites(CONTENT, 'boosters'))['boosters/coin']
    coins = [(place['order'] + 0.5, place['at'][0], place['at'][1] - 24, lit(coin, place['light']), 0.72) for place in scene['places']]
    pieces = scene['layers'] + [piece for item in scene['items'] for piece in (item, item.get('shadow'), item.get('grass')) if piece]
    pieces = [(piece['order'], *piece['at'], pictures[piece['sprite']], piece.get('scale', 1)) for piece in pieces]
    whole = Image.new('RGBA', scene['size'])
    for _, x, y, picture, scale in sorted(pieces + coins, key=lambda piece: piece[0]):
        picture = picture.resize([round(side * scale) for side in picture.size], Image.BICUBIC)
        whole.paste(picture, (round(x - picture.width / 2), round(y - picture.height / 2)), picture)
    whole.convert('RGB').save(file)


if __name__ == '__main__':
    show(*sys.argv[1:])
