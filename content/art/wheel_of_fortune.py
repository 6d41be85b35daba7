"""The large wheel of fortune, which is only needed in its window."""
from baking.paint import Pic, oval
from baking.textures import Atlas

from ui import NIGHT, knob_of_wheel, wheel

SIDE = 1130  # on the canvas


def hub():
    p = Pic((0, 0, 100, 100))
    p.shadow(oval(50, 50, 40, 40), 4, 0.5, 0, 5, NIGHT)
    knob_of_wheel(p, 50)
    return p


def bake(folder):
    atlas = Atlas('daily-wheel')
    atlas.add('wheel', wheel(hub=False).image(SIDE / 420))
    atlas.add('hub', hub().image(2.5))
    atlas.save(folder)
