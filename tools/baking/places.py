"""Pictures of places for windows: parts of the scenes, a little out of focus, which `content/art/places.json` names.

    "attic": {"scene": "attic", "view": [300, 200, 1500], "boards": "day"}

view: from where on, and how much of its width is seen, in scene pixels. What else it may say: `size` on the canvas, `boards` in front that something
stands on, by "day" or by "night", `tidy`, without the things that lie there, how blurred it is, `haze`, and how finely it is stored, `detail`: what is softer
takes less room.
"""
import json
import shutil
from pathlib import Path

from PIL import Image, ImageFilter

from baking.packages import install_packages
from baking.panel import framed
from baking.scenes import digest
from baking.scenes import paint as paint_scene
from baking.textures import CANVAS, premultiplied, write_texture

ROWS = Path(__file__).resolve().parents[2] / 'content/art/places.json'
HEAD = 1022, 430  # of a window that is 1140 wide
STORED = 0.62
HAZE = 0.9
BOARDS = {'day': ('#7a4a3a', '#fff4d0', 0.06, ('#d09a62', '#b07a4a', '#e8bc84')), 'night': ('#2a1c3a', '#ffd08a')}


def boards(kind, size):
    """their far edge lies at four fifths of the height"""
    import podium

    whole = podium.deck(*BOARDS[kind]).image()
    height = whole.width * size[1] / size[0]
    edge = whole.height * podium.FLOOR
    return whole.crop((0, round(edge - height * 0.8), whole.width, round(edge + height * 0.2))).resize(size, Image.LANCZOS)


def view(row):
    """its edges, in scene pixels"""
    (x, y, width), (w, h) = row['view'], row.get('size', HEAD)
    return x, y, x + width, y + width * h / w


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
    for name, row in json.loads(ROWS.read_text()).items():
        baked = cache / f'place-{digest(content, [row["scene"]], code.encode(), json.dumps(row).encode())}.tex'
        if not baked.exists():
            install_packages()
            write_texture(baked, premultiplied(paint(content, row)), screen=round(CANVAS * row.get('detail', STORED)))
        shutil.copyfile(baked, content / f'places/{name}.tex')
