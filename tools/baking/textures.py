"""Textures and atlases in the form the game reads.

A .tex file: "TEX1", little-endian u32 width, height and number of levels, then for each mip level a u32 size and an LZ4 block of
premultiplied RGBA rows, top row first. A .atlas file: JSON with its pages and where each sprite lies on them.
"""
import json
import struct

import lz4.block
import numpy as np
from PIL import Image

GUTTER = 4
PAGE = 2048


def premultiplied(image):
    pixels = np.asarray(image.convert('RGBA')).astype(np.uint16)
    alpha = pixels[..., 3:]
    pixels[..., :3] = (pixels[..., :3] * alpha + 127) // 255
    return pixels.astype(np.uint8)


def write_texture(file, pixels):
    """pixels: premultiplied, height x width x 4"""
    # Pillow would treat the fourth channel of 'RGBA' as alpha and scale straight colours; 'CMYK' has four plain channels.
    level = Image.fromarray(pixels, 'CMYK')
    levels = [level]
    while max(level.size) > 1:
        level = level.resize((max(1, level.width // 2), max(1, level.height // 2)), Image.BOX)
        levels.append(level)
    with open(file, 'wb') as out:
        out.write(b'TEX1' + struct.pack('<3I', *levels[0].size, len(levels)))
        for level in levels:
            block = lz4.block.compress(level.tobytes(), store_size=False)
            out.write(struct.pack('<I', len(block)) + block)


class Atlas:
    """Collects sprites and packs them: shelves sorted by height, large pictures on pages of their own."""

    def __init__(self, name):
        self.name = name
        self.sprites = []

    def add(self, name, image, border=None, pivot=(0.5, 0.5)):
        """border: left, bottom, right and top margin that keep their size when the sprite is stretched"""
        self.sprites.append(dict(name=name, image=image, border=border, pivot=pivot))

    def _place(self):
        """gives each sprite its page and corner, returns the sizes of the pages"""
        pages, shelves = [], []
        page_open = None
        for sprite in sorted(self.sprites, key=lambda s: (-s['image'].height, s['name'])):
            width, height = (side + 2 * GUTTER for side in sprite['image'].size)
            if width > PAGE or height > PAGE:
                pages.append(list(sprite['image'].size))
                sprite['page'], sprite['at'] = len(pages) - 1, (0, 0)
                continue
            shelf = next((s for s in shelves if s['height'] >= height and s['right'] + width <= PAGE), None)
            if not shelf:
                if page_open is None or pages[page_open][1] + height > PAGE:
                    pages.append([PAGE, 0])
                    page_open = len(pages) - 1
                shelf = dict(page=page_open, top=pages[page_open][1], height=height, right=0)
                shelves.append(shelf)
                pages[page_open][1] += height
            sprite['page'], sprite['at'] = shelf['page'], (shelf['right'] + GUTTER, shelf['top'] + GUTTER)
            shelf['right'] += width
        return pages

    def save(self, folder):
        folder.mkdir(parents=True, exist_ok=True)
        pages = [np.zeros((height, width, 4), np.uint8) for width, height in self._place()]
        for sprite in self.sprites:
            pixels = premultiplied(sprite['image'])
            (x, y), (height, width) = sprite['at'], pixels.shape[:2]
            page = pages[sprite['page']]
            if (x, y) != (0, 0):  # the edge goes on into the gutter, so that no seam shows where sprites touch
                x, y, pixels = x - 2, y - 2, np.pad(pixels, ((2, 2), (2, 2), (0, 0)), 'edge')
            page[y : y + pixels.shape[0], x : x + pixels.shape[1]] = pixels
        files = [f'{self.name}_{k}.tex' for k in range(len(pages))]
        for file, page in zip(files, pages):
            write_texture(folder / file, page)
        rows = []
        for sprite in sorted(self.sprites, key=lambda s: s['name']):
            name = sprite['name'].removeprefix(self.name + '/')
            row = dict(name=name, page=sprite['page'], rect=[*sprite['at'], *sprite['image'].size], pivot=sprite['pivot'])
            if sprite['border']:
                row['border'] = sprite['border']
            rows.append(json.dumps(row))
        text = '{"pages":%s,"sprites":[\n%s\n]}\n' % (json.dumps(files), ',\n'.join(rows))
        (folder / f'{self.name}.atlas').write_text(text)
