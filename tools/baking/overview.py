#!/usr/bin/python3
"""Shows all scenes side by side, as one hand should have painted them, or one of them in its full size:

    tools/baking/overview.py scenes.png
    tools/baking/overview.py farm.png farm
"""
import json
import sys
from pathlib import Path

from PIL import Image, ImageOps

sys.path.insert(0, str(Path(__file__).resolve().parents[1]))
from baking.days import sprites

CONTENT = Path(__file__).resolve().parents[2] / 'build/content'
WIDTH, HEIGHT, COLUMNS = 900, 675, 3


def read_scene(name):
    return json.loads((CONTENT / f'scenes/{name}.json').read_text())


def read_sprites(atlas):
    """wherever it lies: what is downloaded is packed into bundles"""
    return sprites(next(CONTENT.rglob(f'{atlas}.atlas')).parent, atlas)


def put_together(name, more=()):
    """the picture of a scene out of what is baked; more: (order, x, y, picture, scale) of what else is to lie in it"""
    scene = read_scene(name)
    pictures = dict(read_sprites(name))
    last = {series.rpartition('-')[0]: piece for series, piece in sorted(scene['pieces'].items())}
    pieces = [*scene['layers'], *last.values()]
    pieces += [piece for item in scene['items'] for piece in (item, item.get('shadow'), item.get('grass')) if piece]
    pieces = [(piece['order'], *piece['at'], pictures[piece['sprite']], piece.get('scale', 1)) for piece in pieces]
    whole = Image.new('RGBA', scene['size'])
    for _, x, y, picture, scale in sorted([*pieces, *more], key=lambda piece: piece[0]):
        picture = picture.resize([round(side * scale) for side in picture.size], Image.BICUBIC)
        whole.paste(picture, (round(x - picture.width / 2), round(y - picture.height / 2)), picture)
    return whole.convert('RGB')


def overview(file):
    names = sorted(scene.stem for scene in (CONTENT / 'scenes').glob('*.json'))
    out = Image.new('RGB', (COLUMNS * WIDTH, -(-len(names) // COLUMNS) * HEIGHT))
    for k, name in enumerate(names):
        out.paste(ImageOps.pad(put_together(name), (WIDTH, HEIGHT), Image.LANCZOS), (k % COLUMNS * WIDTH, k // COLUMNS * HEIGHT))
    out.save(file)


if __name__ == '__main__':
    file, *name = sys.argv[1:]
    put_together(*name).save(file) if name else overview(file)
