"""The openly licensed set of drawn things: animals, food, toys, tools."""
import json
from functools import lru_cache
from pathlib import Path

from baking.paint import rasterise

SET = Path(__file__).resolve().parents[2] / 'build/npm/node_modules/@iconify-json/noto/icons.json'


@lru_cache(None)
def _drawings():
    return json.loads(SET.read_text())


def item(name, size=512):
    """the drawing at the size, trimmed to what is visible"""
    drawings = _drawings()
    icon = drawings['icons'].get(name) or drawings['icons'][drawings['aliases'][name]['parent']]
    image = rasterise(
        '<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="0 0 128 128" '
        f'width="128" height="128">{icon["body"]}</svg>',
        size / 128,
    )
    return image.crop(image.getchannel('A').point(lambda alpha: 255 if alpha > 20 else 0).getbbox())
