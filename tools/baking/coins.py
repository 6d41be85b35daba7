#!/usr/bin/python3
"""Shows a scene with a coin at each place that it has for them: tools/baking/coins.py kitchen coins.png"""
import sys
from pathlib import Path

import numpy as np
from PIL import Image

sys.path.insert(0, str(Path(__file__).resolve().parents[1]))
from baking.scenes import CONTENT, paint, read_scene, sprites


def lit(coin, light):
    """as the game shows it there"""
    pixels = np.asarray(coin).astype(np.float32)
    pixels[..., :3] *= [int(light[k : k + 2], 16) / 255 for k in (1, 3, 5)]
    return Image.fromarray(pixels.astype(np.uint8), 'RGBA')


def show(name, file):
    coin = dict(sprites(CONTENT, 'boosters'))['boosters/coin']
    places = read_scene(CONTENT, name)['places']
    coins = [({'order': place['order'] + 0.5, 'at': (place['at'][0], place['at'][1] - 24), 'scale': 0.72}, lit(coin, place['light'])) for place in places]
    paint(CONTENT, name, more=coins).convert('RGB').save(file)


if __name__ == '__main__':
    show(*sys.argv[1:]) if len(sys.argv) == 3 else sys.exit(__doc__)
