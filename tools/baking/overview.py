#!/usr/bin/python3
"""Shows all scenes side by side, as one hand should have painted them, or one of them in its full size:

    tools/baking/overview.py scenes.png
    tools/baking/overview.py farm farm.png
"""
import sys
from pathlib import Path

from PIL import Image, ImageOps

sys.path.insert(0, str(Path(__file__).resolve().parents[1]))
from baking.scenes import CONTENT, paint, scene_names

WIDTH, HEIGHT, COLUMNS = 900, 675, 3


def overview():
    names = scene_names(CONTENT)
    out = Image.new('RGB', (COLUMNS * WIDTH, -(-len(names) // COLUMNS) * HEIGHT))
    for k, name in enumerate(names):
        out.paste(ImageOps.pad(paint(CONTENT, name).convert('RGB'), (WIDTH, HEIGHT), Image.LANCZOS), (k % COLUMNS * WIDTH, k // COLUMNS * HEIGHT))
    return out


if __name__ == '__main__':
    if len(sys.argv) not in (2, 3):
        sys.exit(__doc__)
    *name, file = sys.argv[1:]
    (paint(CONTENT, *name) if name else overview()).convert('RGB').save(file)
