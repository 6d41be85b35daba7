"""What characters are made of: a sheet for each face, costume and thing to hold, with a picture for each detail."""
import json
from multiprocessing import Pool

from baking.textures import Atlas

import figures.adventurers as adventurers
import figures.callings as callings
import figures.costumes as costumes
import figures.items as items
import figures.people as people
import figures.trades as trades
import figures.villagers as villagers

SCALE = 0.45  # a tall figure is 900 pixels high
MASCOT = 'Japanese'
MARGIN = 4  # seen from afar, as on the map, a hat would show its neighbour on the sheet otherwise


def visible(image):
    left, top, right, bottom = image.getchannel('A').point(lambda a: 255 if a > 2 else 0).getbbox()
    return left - MARGIN, top - MARGIN, right + MARGIN, bottom + MARGIN


def save(job):
    """details: name -> picture, in whose coordinates the joint lies at 0, 0"""
    name, details, folder = job
    sheet = Atlas(name)
    for detail, pic in details.items():
        image = pic.image(SCALE)
        left, top, right, bottom = visible(image)
        x, y = -pic.area[0] * SCALE - left, -pic.area[1] * SCALE - top
        sheet.add(f'[{detail}]', image.crop((left, top, right, bottom)), pivot=(x / (right - left), 1 - y / (bottom - top)))
    sheet.save(folder)


def number(value):
    """a record as the game reads it: angles of a limb are a vector"""
    if isinstance(value, dict):
        return {key: number(part) for key, part in value.items()}
    return dict(zip('xyz', value)) if isinstance(value, tuple) else value


def sheets():
    """what each piece of the wardrobe is made of"""
    made = {f'face-{one.__name__}': one() for one in people.ALL + villagers.PEOPLE}
    made |= {f'costume-{one.__name__}': one() for one in costumes.ALL + trades.ALL + villagers.COSTUMES + adventurers.ALL + callings.COSTUMES}
    made |= {f'item-{one.__name__}': {'item': one()} for one in items.ALL + callings.ITEMS}
    made[MASCOT] = people.mei() | costumes.kimono() | {'item': items.lantern()}
    return made


def bake(folder):
    made = sheets()
    pictures = {name: {key: part for key, part in details.items() if hasattr(part, 'image')} for name, details in made.items()}
    numbers = {name: {key: number(part) for key, part in details.items() if not hasattr(part, 'image')} for name, details in made.items()}
    with Pool(4) as pool:
        pool.map(save, [(name, details, folder) for name, details in pictures.items()])
    (folder / 'characters.json').write_text(json.dumps(numbers, indent=1))
