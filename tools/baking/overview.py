#!/usr/bin/python3
"""Shows all scenes side by side, as one hand should have painted them: tools/baking/overview.py scenes.png"""
import sys
from pathlib import Path

from PIL import Image, ImageOps

ROOT = Path(__file__).resolve().parents[2]
WIDTH, HEIGHT, COLUMNS = 900, 675, 3


def overview(file):
    names = sorted(scene.stem for scene in (ROOT / 'build/content/scenes').glob('*.json'))
    out = Image.new('RGB', (COLUMNS * WIDTH, -(-len(names) // COLUMNS) * HEIGHT))
    for k, name in enumerate(names):
        picture = ImageOps.pad(Image.open(ROOT / f'build/art/{name}.png'), (WIDTH, HEIGHT), Image.LANCZOS)
        out.paste(picture, (k % COLUMNS * WIDTH, k // COLUMNS * HEIGHT))
    out.save(file)


if __name__ == '__main__':
    overview(sys.argv[1])
