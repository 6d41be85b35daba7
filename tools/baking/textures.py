"""Textures and atlases in the form the game reads.

A .tex file: "TEX3", little-endian u32 width, height and how high a screen has to be to show all pixels, then for each strip of
rows a u32 size and a WebP picture: the game unpacks them side by side, no larger than they are seen. A .atlas file: JSON with its
pages and where each sprite lies on them.
"""
import json
import struct
from io import BytesIO

import numpy as np
from PIL import Image

GUTTER = 4
PAGE = 2048
STRIP = 256
# A higher quality keeps nothing but grain, which takes a third of the file. Method 6 packs thirty times as long for 2 % less.
LOSSY = dict(quality=90, method=5)
# How high a screen has to be to show all pixels of a picture: one on a canvas, and one that the player can come close to.
CANVAS, WORLD = 2732, 800


def premultiplied(image):
    pixels = np.asarray(image.convert('RGBA')).astype(np.uint16)
    alpha = pixels[..., 3:]
    pixels[..., :3] = (pixels[..., :3] * alpha + 127) // 255
    return pixels.astype(np.uint8)


def write_texture(file, pixels, lossless=False, screen=CANVAS):
    """pixels: premultiplied, height x width x 4; screen: CANVAS or WORLD"""
    with open(file, 'wb') as out:
        out.write(b'TEX3' + struct.pack('<3I', pixels.shape[1], pixels.shape[0], screen))
        for top in range(0, len(pixels), STRIP):
            strip = BytesIO()
            Image.fromarray(pixels[top : top + STRIP], 'RGBa').convert('RGBA').save(strip, 'WEBP', lossless=lossless, **LOSSY)
            out.write(struct.pack('<I', strip.tell()) + strip.getvalue())


def read_texture(file):
    data = file.read_bytes()
    image, at = Image.new('RGBA', struct.unpack('<2I', data[4:12])), 16
    for top in range(0, image.height, STRIP):
        (size,) = struct.unpack('<I', data[at : at + 4])
        image.paste(Image.open(BytesIO(data[at + 4 : at + 4 + size])), (0, top))
        at += 4 + size
    return image


class Atlas:
    """Collects sprites and packs them: shelves sorted by height, large pictures on pages of their own."""

    def __init__(self, name, screen=CANVAS):
        self.name, self.screen = name, screen
        self.sprites = []

    def add(self, name, image, border=None, pivot=(0.5, 0.5)):
        """border: left, bottom, right and top margin that keep their size when the sprite is stretched"""
        self.sprites.append(dict(name=name, image=image, border=border, pivot=pivot))

    def _place_best(self):
        """on as few pages as possible, as narrow as it saves room: what is empty takes as much memory as what isn't"""
        widest = max((s['image'].width + 2 * GUTTER for s in self.sprites), default=0)
        widths = range(min(widest, PAGE), PAGE + 1, 32)
        best = min(widths, key=lambda width: (len(pages := self._place(width)), sum(w * h for w, h in pages)))
        return self._place(best)

    def _place(self, page_width):
        """gives each sprite its page and corner, returns the sizes of the pages"""
        pages, shelves = [], []
        page_open = None
        for sprite in sorted(self.sprites, key=lambda s: (-s['image'].height, s['name'])):
            width, height = (side + 2 * GUTTER for side in sprite['image'].size)
            if width > PAGE or height > PAGE:
                pages.append(list(sprite['image'].size))
                sprite['page'], sprite['at'] = len(pages) - 1, (0, 0)
                continue
            shelf = next((s for s in shelves if s['height'] >= height and s['right'] + width <= page_width), None)
            if not shelf:
                if page_open is None or pages[page_open][1] + height > PAGE:
                    pages.append([page_width, 0])
                    page_open = len(pages) - 1
                shelf = dict(page=page_open, top=pages[page_open][1], height=height, right=0)
                shelves.append(shelf)
                pages[page_open][1] += height
            sprite['page'], sprite['at'] = shelf['page'], (shelf['right'] + GUTTER, shelf['top'] + GUTTER)
            shelf['right'] += width
        return pages

    def save(self, folder):
        folder.mkdir(parents=True, exist_ok=True)
        pages = [np.zeros((height, width, 4), np.uint8) for width, height in self._place_best()]
        for sprite in self.sprites:
            pixels = premultiplied(sprite['image'])
            (x, y), (height, width) = sprite['at'], pixels.shape[:2]
            page = pages[sprite['page']]
            if (x, y) != (0, 0):  # the edge goes on into the gutter, so that no seam shows where sprites touch
                x, y, pixels = x - 2, y - 2, np.pad(pixels, ((2, 2), (2, 2), (0, 0)), 'edge')
            page[y : y + pixels.shape[0], x : x + pixels.shape[1]] = pixels
        files = [f'{self.name}_{k}.tex' for k in range(len(pages))]
        lossless = any(sprite['border'] for sprite in self.sprites)  # the interface has fine lines, and stretches them
        for file, page in zip(files, pages):
            write_texture(folder / file, page, lossless, self.screen)
        rows = []
        for sprite in sorted(self.sprites, key=lambda s: s['name']):
            name = sprite['name'].removeprefix(self.name + '/')
            row = dict(name=name, page=sprite['page'], rect=[*sprite['at'], *sprite['image'].size], pivot=sprite['pivot'])
            if sprite['border']:
                row['border'] = sprite['border']
            rows.append(json.dumps(row))
        text = '{"pages":%s,"sprites":[\n%s\n]}\n' % (json.dumps(files), ',\n'.join(rows))
        (folder / f'{self.name}.atlas').write_text(text)
