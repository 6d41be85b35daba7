"""Small round pictures of all scenes, for the days of the daily levels."""
import hashlib
import json
import shutil
from pathlib import Path

from PIL import Image, ImageDraw

from baking import textures
from baking.textures import Atlas, read_texture

SIDE = 256
MIDDLE = (800, 360, 2000, 1560)  # what is shown of it, in scene pixels


def sprites(folder, name):
    atlas = json.loads((folder / f'{name}.atlas').read_text())
    pages = [read_texture(folder / page) for page in atlas['pages']]
    for sprite in atlas['sprites']:
        x, y, width, height = sprite['rect']
        yield f'{name}/{sprite["name"]}', pages[sprite['page']].crop((x, y, x + width, y + height))


def paint(folder, name, view, size, with_things=True):
    """the part of a scene that lies in the view, in scene pixels"""
    scene = json.loads((folder / f'scenes/{name}.json').read_text())
    pictures = dict(sprites(folder, name))
    last = {series.rpartition('-')[0]: piece for series, piece in sorted(scene['pieces'].items())}  # of what a close-up's puzzles change
    pieces = [*scene['layers'], *last.values()]
    if with_things:
        pieces += [piece for item in scene['items'] for piece in (item, item.get('shadow'), item.get('grass')) if piece]
    whole = Image.new('RGBA', size)
    zoom = size[0] / (view[2] - view[0])
    for piece in sorted(pieces, key=lambda piece: piece['order']):
        picture = pictures[piece['sprite']].convert('RGBA')
        scale = zoom * piece.get('scale', 1)
        picture = picture.resize([max(1, round(side * scale)) for side in picture.size], Image.BOX)
        corner = [round((at - edge) * zoom - side / 2) for at, edge, side in zip(piece['at'], view, picture.size)]
        whole.paste(picture, corner, picture)
    return whole


def cut_round(picture):
    mask = Image.new('L', (SIDE * 4, SIDE * 4))
    ImageDraw.Draw(mask).ellipse((6, 6, SIDE * 4 - 7, SIDE * 4 - 7), fill=255)
    picture.putalpha(mask.resize((SIDE, SIDE), Image.BOX))
    return picture


def make_pictures(content, cache):
    scenes = sorted(content.glob('scenes/*.json'))
    digest = hashlib.sha256(b''.join(file.read_bytes() for file in [Path(__file__), Path(textures.__file__), *scenes]))
    baked = cache / f'days-{digest.hexdigest()[:16]}'
    if not baked.exists():
        atlas = Atlas('daily-days')
        for scene in scenes:
            atlas.add(scene.stem, cut_round(paint(content, scene.stem, MIDDLE, (SIDE, SIDE))))
        atlas.save(baked)
    for file in baked.iterdir():
        shutil.copyfile(file, content / file.name)
