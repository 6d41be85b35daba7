"""The seasons' pictures: an atlas for each in the lobby, and small ones of all of them, by their shape."""
from PIL import Image, ImageDraw

from baking.paint import CACHE
from baking.textures import Atlas

import asian_adventure
import countryside
import desert_city
import polar_station
from podium import podium_by_day


def round_picture(image, part, side=512):
    """a part of the picture in a circle"""
    mask = Image.new('L', (side * 4, side * 4))
    ImageDraw.Draw(mask).ellipse((4, 4, side * 4 - 5, side * 4 - 5), fill=255)
    out = image.crop(part).resize((side, side), Image.LANCZOS)
    out.putalpha(mask.resize((side, side), Image.BOX))
    return out


def bake(folder):
    rounds, cards = Atlas('seasons'), Atlas('season-cards')
    for season in (countryside, asian_adventure, desert_city, polar_station):
        name = season.__name__
        image, still, parts = season.paint()
        image.convert('RGB').save(CACHE / f'{name}.png')
        large = Atlas(name)
        large.add(name, still)
        for part, picture in parts.items():
            large.add(part, picture)
        large.save(folder)
        cheered = Atlas(f'{name}-podium')
        cheered.add(cheered.name, podium_by_day(image.crop((286, 800, 1762, 2000))))
        cheered.save(folder)
        cards.add(f'{name}-card', image.crop((224, 800, 1824, 2000)).resize((800, 600), Image.LANCZOS))
        rounds.add(f'{name}-round', round_picture(image, season.MIDDLE))
        rounds.add(f'{name}-round-grey', round_picture(image.convert('LA').convert('RGBA'), season.MIDDLE))
    rounds.save(folder)
    cards.save(folder)
