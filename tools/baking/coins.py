#!/usr/bin/python3
"""Shows a scene with a coin at each place that it has for them: tools/baking/coins.py kitchen coins.png"""
import sys
from pathlib import Path

import numpy as np
from PIL import Image

sys.path.insert(0, str(Path(__file__).resolve().parents[1]))
from baking.overview import put_together, read_scene, read_sprites


def lit(coin, light):
    """as the game shows it there"""
    pixels = np.asarray(coin).astype(np.float32)
    pixels[..., :3] *= [int(light[k : k + 2], 16) / 255 for k in (1, 3, 5)]
    return Image.fromarray(pixels.astype(np.uint8), 'RGBA')


def show(name, file):
    coin = dict(read_sprites('boosters'))['boosters/coin']
    places = read_scene(name)['places']
    put_together(name, [(place['order'] + 0.5, place['at'][0], place['at'][1] - 24, lit(coin, place['light']), 0.72) for place in places]).save(file)


if __name__ == '__main__':
    show(*sys.argv[1:])
