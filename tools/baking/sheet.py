#!/usr/bin/python3
"""Shows what an atlas holds: tools/baking/sheet.py ui sheet.png"""
import json
import sys
from pathlib import Path

from PIL import Image, ImageDraw

from textures import read_texture

CONTENT = Path(__file__).resolve().parents[2] / 'build/content'


def sprites(name):
    atlas = json.loads((CONTENT / f'{name}.atlas').read_text())
    pages = [read_texture(CONTENT / file) for file in atlas['pages']]
    for sprite in atlas['sprites']:
        x, y, width, height = sprite['rect']
        yield sprite['name'], pages[sprite['page']].crop((x, y, x + width, y + height))


def sheet(name, file, columns=12, cell=150):
    found = list(sprites(name))
    out = Image.new('RGB', (columns * cell, -(-len(found) // columns) * (cell + 16)), '#96b06e')
    draw = ImageDraw.Draw(out)
    for k, (label, image) in enumerate(found):
        x, y = k % columns * cell, k // columns * (cell + 16)
        image.thumbnail((cell - 8, cell - 8), Image.LANCZOS)
        out.paste(image, (x + (cell - image.width) // 2, y + (cell - image.height) // 2), image)
        draw.text((x + cell / 2, y + cell + 6), label[:24], fill='#14200a', anchor='mm')
    out.save(file)


if __name__ == '__main__':
    sheet(*sys.argv[1:])
