"""Every thing that a scene hides, clean and crisp, for lists of what to find: a file each, since a level needs few of them."""
from concurrent.futures import ThreadPoolExecutor

from PIL import Image

from baking.stage import names
from baking.textures import premultiplied, write_texture
from things import item

import asian_garden
import attic
import camp
import camp_tent
import caravan
import circus_tent
import dyers
import excavation
import fair
import fair_at_night
import farm
import farm_in_snow
import fireside
import garden_by_moonlight
import hot_spring
import ice_rink
import kitchen
import lantern_river
import lantern_workshop
import living_room
import loom
import mouse_house
import night_market
import oasis
import observatory
import opera
import pigeon_house
import roofs
import shadow_theatre
import ship
import snow_house
import snow_village
import star_clock
import street
import street_in_fog
import temple
import temple_chamber
import toy_workshop
import water_wheel
import winter_market

SCENES = (
    asian_garden, attic, camp, camp_tent, circus_tent, fair, farm, hot_spring, kitchen, living_room, mouse_house, night_market,
    opera, ship, snow_house, snow_village, street, temple, temple_chamber,
    roofs, pigeon_house,
    fair_at_night, farm_in_snow, fireside, garden_by_moonlight, street_in_fog,
    ice_rink, toy_workshop, winter_market,
    lantern_workshop, lantern_river, shadow_theatre,
    dyers, loom, oasis, water_wheel,
    excavation, observatory, star_clock, caravan,
)  # fmt: skip
SIDE = 192


def bake(folder):
    folder = folder / 'items'
    folder.mkdir(exist_ok=True)

    def paint(name):
        image = item(name)
        image.thumbnail((SIDE, SIDE), Image.LANCZOS)
        write_texture(folder / f'{name}.tex', premultiplied(image))

    with ThreadPoolExecutor() as pool:
        list(pool.map(paint, sorted(names([layer for scene in SCENES for layer in scene.LAYERS]))))
