"""Things to hide: animals, food, toys and tools. Our own modules paint them, or they come from the openly licensed set."""
import json
import re
from functools import lru_cache
from pathlib import Path

import numpy as np
from PIL import ImageColor

from baking.own import OWN, SIDE
from baking.paint import SHADE, Pic, dk, lt, rgb
from baking.relief import relief

import barn_things  # these take the place of drawings of the set, so everybody has to know them
import bath_things
import attic_things  # these take the place of drawings of the set, so everybody has to know them
import beasts
import camp_food
import camp_things
import cupboard_things
import evening_things
import fair_things
import eastern_food
import eastern_things
import gadgets
import garden_things
import home_things
import keepsakes
import meals
import pantry_things
import parlour_things
import pastimes
import signs
import farm_animals
import gadgets
import garden_things
import shop_things
import stall_things
import street_things
import treats
import zoo_animals
import sea_animals
import treats
import wood_animals

SET = Path(__file__).resolve().parents[2] / 'build/npm/node_modules/@iconify-json/noto/icons.json'
PAPER = '#fffaee'  # our white


@lru_cache(None)
def _drawings():
    return json.loads(SET.read_text())


def _mixed(colour):
    """the same colour out of our own paint box: vivid ones are calmer, none is black or pure white"""
    c = np.array(ImageColor.getrgb(colour)) / 255
    grey, vivid = c @ (0.30, 0.59, 0.11), np.ptp(c)
    c = np.clip(grey + (c - grey) * (1.25 - 0.48 * vivid), 0, 1)
    return '#%02x%02x%02x' % tuple(int(max(dark, bright * part)) for part, dark, bright in zip(c, rgb(SHADE), rgb(PAPER)))


def _repaint(p, name):
    """a drawing of the set in our own hand: our colours, each shape brighter towards the sun, and one relief for the whole"""
    drawings = _drawings()
    icon = drawings['icons'].get(name) or drawings['icons'][drawings['aliases'][name]['parent']]

    def paint(found):
        use, c = found[1], _mixed(found[2])
        return f'{use}="{p.lin((0, lt(c, 0.14)), (0.5, c), (1, dk(c, 0.13)), to=(0.5, 1)) if use == "fill" else c}"'

    body = re.sub(r'(fill|stroke|stop-color)="(?!none|url)(.+?)"', paint, icon['body'])
    with relief(p, 160, 0.4, 0.35):
        p.add(f'<g fill="{SHADE}" transform="scale({SIDE / 128})">{body}</g>')


def item(name, size=512):
    """the drawing at the size, trimmed to what is visible"""
    p = Pic((0, 0, SIDE, SIDE))
    OWN[name](p) if name in OWN else _repaint(p, name)
    image = p.image(size / SIDE)
    return image.crop(image.getchannel('A').point(lambda alpha: 255 if alpha > 20 else 0).getbbox())
