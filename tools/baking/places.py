"""Pictures of places for windows: parts of the scenes, a little out of focus, which `content/art/places.json` names.

    "attic": {"scene": "attic", "view": [300, 200, 1500], "boards": "day"}

view: from where on, and how much of its width is seen, in scene pixels. What else it may say: `size` on the canvas, `boards` in front that something
stands on, by "day" or by "night", `tidy`, without the things that lie there, how blurred it is, `haze`, and how finely it is stored, `detail`: what is softer
takes less room.
"""
import json
import shutil
from pathlib import Path
from xml.etree import ElementTree

from PIL import Image, ImageFilter

from baking.packages import install_packages
from baking.panel import framed
from baking.scenes import digest, read_scene
from baking.scenes import paint as paint_scene
from baking.textures import CANVAS, premultiplied, write_texture

ROWS = Path(__file__).resolve().parents[2] / 'content/art/places.json'
KNOWN = {'scene', 'view', 'size', 'boards', 'tidy', 'haze', 'detail'}
HEAD = 1022, 430  # of a window that is 1140 wide
STORED = 0.62
HAZE = 0.9
BOARDS = 'day', 'night'


def boards(kind, size):
    """their far edge lies at four fifths of the height"""
    import podium

    whole = podium.deck(*(podium.BY_DAY if kind == 'day' else podium.BY_NIGHT)).image()
    height = whole.width * size[1] / size[0]
    edge = whole.height * podium.FLOOR
    return whole.crop((0, round(edge - height * 0.8), whole.width, round(edge + height * 0.2))).resize(size, Image.LANCZOS)


def view(row):
    """its edges, in scene pixels"""
    (x, y, width), (w, h) = row['view'], row.get('size', HEAD)
    return x, y, x + width, y + width * h / w


def refuse_faults(content, name, row):
    if unknown := {*row} - KNOWN:
        raise ValueError(f'places.json: {name} says {", ".join(unknown)}, which nobody knows')
    if row.get('boards', 'day') not in BOARDS:
        raise ValueError(f'places.json: the boards of {name} are by {" or by ".join(BOARDS)}')
    width, height = read_scene(content, row['scene'])['size']
    left, top, right, bottom = view(row)
    if left < 0 or top < 0 or right > width or bottom > height:
        raise ValueError(f'places.json: {name} shows {left}, {top} to {right}, {bottom:.0f}, but {row["scene"]} has only {width} x {height} pixels')


def refuse_misfits(rows):
    """what a template shows is there, and as large as the head of its window"""
    templates = {file.stem: ElementTree.parse(file).getroot() for file in (ROWS.parents[1] / 'templates').rglob('*.xml')}
    for template, root in templates.items():
        for use in root.iter('use'):
            for place in (value.removeprefix('places/') for value in use.attrib.values() if value.startswith('places/')):
                if place not in rows:
                    raise ValueError(f'{template} shows {place}, which places.json does not name')
                head = use if use.get('template') == 'WindowHead' else templates[use.get('template')].find('.//use[@template="WindowHead"]')
                size = [int(side) for side in head.get('size', templates['WindowHead'].get('size')).split()]
                if size != [*rows[place].get('size', HEAD)]:
                    raise ValueError(f'places.json: {place} must have the size {size}, as it has in {template}')


def paint(content, row):
    size = row.get('size', HEAD)
    stored = tuple(round(side * row.get('detail', STORED)) for side in size)
    picture = paint_scene(content, row['scene'], view(row), stored, not row.get('tidy')).filter(ImageFilter.GaussianBlur(row.get('haze', HAZE)))
    if kind := row.get('boards'):
        picture.alpha_composite(boards(kind, stored))
    return framed(picture, size)


def make_pictures(content, cache, code):
    """code: the digest of what makes them"""
    (content / 'places').mkdir()
    rows = json.loads(ROWS.read_text())
    refuse_misfits(rows)
    for name, row in rows.items():
        refuse_faults(content, name, row)
        baked = cache / f'place-{digest(content, [row["scene"]], code.encode(), json.dumps(row).encode())}.tex'
        if not baked.exists():
            install_packages()
            write_texture(baked, premultiplied(paint(content, row)), screen=round(CANVAS * row.get('detail', STORED)))
        baked.touch()
        shutil.copyfile(baked, content / f'places/{name}.tex')
