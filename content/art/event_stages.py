"""Where whoever has won a level of an event is cheered: the event's place out of focus, and in front of it boards, lit for one."""
from baking.paint import *
from baking.stage import build, picture
from baking.textures import Atlas

import evening_fair as fair
import lantern_river as river
import winter_market as market
from lantern_kit import lantern, together
from podium import BY_NIGHT, SIZE, deck, podium
from snow import bough

lit = river.by_lamplight
MARKET = together(market.back, market.mid)
RIVER = together(
    river.sky, river.town, lit(river.houses), lit(river.stairs), lit(river.bank), lit(river.stall_front), lit(river.bridge), lit(river.parapet), river.small_lights,
    lit(river.tea_house), lit(river.railing), river.tea_lights, river.river, river.afloat,
)  # fmt: skip


def boughs():
    p = Pic(seed=872)
    for x, sign in ((-30, 1), (W + 30, -1)):
        for k in range(3):
            bough(p, x, 40 + k * 130, 660 - k * 150, math.pi / 2 - sign * (math.pi / 2 - 0.3 - k * 0.06), '#24466a', market.NIGHT)
    return p


def lanterns():
    p = Pic(seed=873)
    for x, y, r in ((190, 420, 120), (470, 250, 86), (2560, 400, 116), (2290, 240, 84)):
        lantern(p, x, y, r, hang=y)
    return p


def stage(place, light, corner, width, edges, night, lamp):
    left, top = corner
    built, finish = build([(place, '')], light, (W, H), night=True)
    place = finish(built.canvas, 0, 0).crop((left, top, left + width, top + round(width * SIZE[1] / SIZE[0])))
    return podium(place, deck(night, lamp), edges())


def any_fair():
    """for events that have none of their own"""
    place = picture(fair.LAYERS, fair.light, fair.SIZE).crop((100, 700, 1948, 2201))
    return podium(place, deck(*BY_NIGHT))


def bake(folder):
    atlas = Atlas('event-stages')
    for name, stage_picture in (
        ('WinterFair', stage(MARKET, market.light, (566, 330), 1600, boughs, '#2a3566', '#ffd08a')),
        ('LanternNight', stage(RIVER, river.light, (1010, 596), 1337, lanterns, '#241c4a', '#ffb870')),
        ('fair', any_fair()),
    ):
        stage_picture.convert('RGB').save(CACHE / f'{name}-stage.png')
        atlas.add(name, stage_picture)
    atlas.save(folder)
