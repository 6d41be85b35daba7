"""Where somebody is cheered: boards, lit for one, and behind them a place out of focus."""
from baking.paint import *
from baking.stage import blur

from furniture import planks

SIZE = 640, 520
FLOOR = 0.79  # where the boards begin, as a share of the height
BY_DAY = '#7a4a3a', '#fff4d0', 0.06, ('#d09a62', '#b07a4a', '#e8bc84')
BY_NIGHT = '#2a1c3a', '#ffd08a'


def deck(shade, lamp, dark=0.36, wood=('#a86c42', '#7d4a30', '#c08a58')):
    """dark at its ends, with a light that falls on the middle"""
    p, floor = Pic(seed=871), H * FLOOR
    p.shadow(box(0, floor - 24, W, 60), 24, 0.6, 0, 0, shade)
    planks(p, floor, (1366, 900), wood)
    p.path(box(0, floor, W, H - floor), shade, f'opacity="{dark}"')
    p.path(oval(1366, H * 0.91, 1120, 230), p.rad((0, f'{lamp}/.95'), (0.55, f'{lamp}/.42'), (1, f'{lamp}/0')))
    return p


def podium(place, *near, haze=1.6):
    picture = blur(place.convert('RGBA').resize(SIZE, Image.LANCZOS), haze)
    for pic in near:
        picture.alpha_composite(pic.image().resize(SIZE, Image.LANCZOS))
    return picture


def podium_by_day(place):
    return podium(place, deck(*BY_DAY), haze=3)
