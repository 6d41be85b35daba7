"""Presents, and the sign that one is ready, as large as windows show them."""
from baking.textures import Atlas
from things import item

from icons import COLOURED, shaded, trimmed
from ui import done

SIDES = {'chest': 620, 'gift': 480}  # on the canvas


def bake(folder):
    atlas = Atlas('presents')
    for name, side in SIDES.items():
        atlas.add(name, shaded(trimmed(item(COLOURED[f'{name}-icon'], side * 5 // 4)), side))
    sign = done()
    sign.area = (-10, -10, 86, 86)  # with room for its whole shadow
    atlas.add('done', sign.image(4))
    atlas.save(folder)
