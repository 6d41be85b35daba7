"""Pictures of scenes out of what is baked, whole or in part."""
import hashlib
import json
from pathlib import Path

from PIL import Image

from baking.textures import read_texture

CONTENT = Path(__file__).resolve().parents[2] / 'build/content'


def scene_names(content):
    return sorted(file.stem for file in content.glob('scenes/*.json'))


def read_scene(content, name):
    file = content / f'scenes/{name}.json'
    if not file.exists():
        raise ValueError(f'There is no scene {name}. There are: {", ".join(scene_names(content))}')
    return json.loads(file.read_text())


def read_atlas(content, name):
    """its description, and the folder in which it lies: what is downloaded is packed into bundles"""
    for folder in (content, *content.glob('server/*')):
        if (file := folder / f'{name}.atlas').exists():
            return json.loads(file.read_text()), folder
    raise ValueError(f'There is no atlas {name}')


def sprites(content, name):
    atlas, folder = read_atlas(content, name)
    pages = [read_texture(folder / page) for page in atlas['pages']]
    for sprite in atlas['sprites']:
        x, y, width, height = sprite['rect']
        yield f'{name}/{sprite["name"]}', pages[sprite['page']].crop((x, y, x + width, y + height))


def digest(content, names, *more):
    """changes with all that the scenes show; more: what else the pictures depend on"""
    found = hashlib.sha256(b''.join(more))
    for name in names:
        found.update((content / f'scenes/{name}.json').read_bytes())
        atlas, folder = read_atlas(content, name)
        for page in atlas['pages']:
            found.update((folder / page).read_bytes())
    return found.hexdigest()[:16]


def paint(content, name, view=None, size=None, with_things=True, more=()):
    """the part of a scene that lies in the view, in scene pixels; more: (piece, picture) of what else is to lie there"""
    scene = read_scene(content, name)
    pictures = dict(sprites(content, name))
    view, size = view or (0, 0, *scene['size']), size or scene['size']
    last = {series.rpartition('-')[0]: piece for series, piece in sorted(scene['pieces'].items())}  # of what a close-up's puzzles change
    pieces = [*scene['layers'], *last.values()]
    if with_things:
        pieces += [piece for item in scene['items'] for piece in (item, item.get('shadow'), item.get('grass')) if piece]
    whole = Image.new('RGB', size)
    zoom = size[0] / (view[2] - view[0])
    for piece, picture in sorted([*((piece, pictures[piece['sprite']]) for piece in pieces), *more], key=lambda each: each[0]['order']):
        scale = zoom * piece.get('scale', 1)
        picture = picture.convert('RGBA').resize([max(1, round(side * scale)) for side in picture.size], Image.BOX)
        corner = [round((at - edge) * zoom - side / 2) for at, edge, side in zip(piece['at'], view, picture.size)]
        whole.paste(picture, corner, picture)
    return whole.convert('RGBA')
