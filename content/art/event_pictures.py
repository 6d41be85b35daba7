"""Cards of live events and premium seasons, and the premium seasons' round pictures and those for the lobby."""
from baking.paint import H, W
from baking.stage import build
from baking.textures import Atlas
from PIL import Image

import lantern_river
import quiet_hours
import winter_market
from seasons import round_picture

PORTRAIT = 224, 800, 1824, 2000  # what a card shows of a picture for the lobby
WIDE = 1000, 515  # the card of a live event


def look_at(scene):
    stage, finish = build(scene.LAYERS, scene.light, (W, H), night=True)
    return finish(stage.canvas, 0, 0)


def bake(folder):
    rounds, cards = Atlas('premium-rounds'), Atlas('event-cards')

    def add(name, image, card, size=WIDE):
        cards.add(f'{name}-card', image.crop(card).resize(size, Image.LANCZOS))

    add('WinterFair', look_at(winter_market), (200, 470, 2530, 1670))
    add('LanternNight', look_at(lantern_river), (260, 520, 2600, 1725))
    image, still, parts = quiet_hours.paint()
    add('quiet_hours', image, PORTRAIT, (800, 600))
    rounds.add('quiet_hours-round', round_picture(image, quiet_hours.MIDDLE))
    rounds.add('quiet_hours-round-grey', round_picture(image.convert('LA').convert('RGBA'), quiet_hours.MIDDLE))
    large = Atlas('quiet_hours')
    large.add('quiet_hours', still)
    for part, picture in parts.items():
        large.add(part, picture)
    for atlas in (rounds, cards, large):
        atlas.save(folder)
