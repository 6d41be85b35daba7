"""Things to hide: animals, food, toys, tools of the openly licensed set, and what our own modules paint.

    @painted
    def dye_pot(p): ...         # the thing `dye-pot`, on a Pic of 1000 x 1000; it may be smaller, what is empty is cut off
"""
import json
from functools import lru_cache
from pathlib import Path

from baking.paint import Pic, rasterise

SET = Path(__file__).resolve().parents[2] / 'build/npm/node_modules/@iconify-json/noto/icons.json'
SIDE = 1000  # of the picture that a thing of our own is painted on
OWN = {}


def painted(function):
    """names a thing after the function that paints it"""
    name = function.__name__.replace('_', '-')
    if name in OWN:
        raise ValueError(f'{name} is painted in {OWN[name].__module__} and in {function.__module__}')
    OWN[name] = function
    return function


@lru_cache(None)
def _drawings():
    return json.loads(SET.read_text())


def _from_set(name, size):
    drawings = _drawings()
    icon = drawings['icons'].get(name) or drawings['icons'][drawings['aliases'][name]['parent']]
    return rasterise(icon['body'], (0, 0, 128, 128), size / 128)


def _own(name, size):
    p = Pic((0, 0, SIDE, SIDE))
    OWN[name](p)
    return p.image(size / SIDE)


def item(name, size=512):
    """the drawing at the size, trimmed to what is visible"""
    image = (_own if name in OWN else _from_set)(name, size)
    return image.crop(image.getchannel('A').point(lambda alpha: 255 if alpha > 20 else 0).getbbox())
