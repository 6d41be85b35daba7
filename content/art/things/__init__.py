"""Everything that lies in a scene, is collected or stands on an icon, painted by the function of its name.

    @painted
    def dye_pot(p): ...         # the thing `dye-pot`, on a Pic of 1000 x 1000; it may be smaller, what is empty is cut off

It stands with its like, in the module of its theme or of its place. What several of them need is in materials.py, creatures.py
and nature.py; modules of things don't import from each other. item('dye-pot') is its picture.
"""
from importlib import import_module
from pathlib import Path

from baking.paint import Pic

SIDE = 1000  # of the picture that a thing is painted on
PAINTERS = {}


def painted(function):
    name = function.__name__.replace('_', '-')
    if name in PAINTERS:
        raise ValueError(f'{name} is painted in {PAINTERS[name].__module__} and in {function.__module__}')
    PAINTERS[name] = function
    return function


def item(name, size=512):
    """the drawing at the size, trimmed to what is visible"""
    p = Pic((0, 0, SIDE, SIDE))
    PAINTERS[name](p)
    image = p.image(size / SIDE)
    return image.crop(image.getchannel('A').point(lambda alpha: 255 if alpha > 20 else 0).getbbox())


for file in sorted(Path(__file__).parent.glob('[!_]*.py')):
    import_module(f'things.{file.stem}')
