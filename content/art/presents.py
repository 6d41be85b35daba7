"""Presents as large as the windows show them that open them."""
from baking.items import item
from baking.textures import Atlas

from icons import COLOURED, shaded, trimmed

SIDES = {'chest': 620, 'gift': 480}  # on the canvas


def bake(folder):
    atlas = Atlas('presents')
    for name, side in SIDES.items():
        atlas.add(name, shaded(trimmed(item(COLOURED[f'{name}-icon'], side * 5 // 4)), side))
    atlas.save(folder)
