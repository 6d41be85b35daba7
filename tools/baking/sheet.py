#!/usr/bin/python3
"""Shows what an atlas holds: tools/baking/sheet.py ui sheet.png"""
import sys
from pathlib import Path

from PIL import Image, ImageDraw

sys.path.insert(0, str(Path(__file__).resolve().parents[1]))
from baking.scenes import CONTENT, sprites


def sheet(name, file, columns=12, cell=150):
    found = list(sprites(CONTENT, name))
    out = Image.new('RGB', (columns * cell, -(-len(found) // columns) * (cell + 16)), '#96b06e')
    draw = ImageDraw.Draw(out)
    for k, (label, image) in enumerate(found):
        x, y = k % columns * cell, k // columns * (cell + 16)
        image.thumbnail((cell - 8, cell - 8), Image.LANCZOS)
        out.paste(image, (x + (cell - image.width) // 2, y + (cell - image.height) // 2), image)
        draw.text((x + cell / 2, y + cell + 6), label.removeprefix(f'{name}/')[:24], fill='#14200a', anchor='mm')
    out.save(file)


if __name__ == '__main__':
    sheet(*sys.argv[1:]) if len(sys.argv) == 3 else sys.exit(__doc__)
