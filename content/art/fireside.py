"""The living room late at night, by the light of its fire. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.stage import bake_scene

import living_room as room
from moods import relit

LATE = (0.34, 0.36, 0.56)


def lamps():
    p = Pic()
    p.path(box(0, 0, W, H), '#000000')
    for x, y, a, b, c in (
        (1750, 1120, 900, 700, '#e0803c'), (1750, 1140, 330, 300, '#ffb870'), (2098, 500, 520, 460, '#ffc880'), (1500, 1500, 1000, 420, '#b86a38'), (1020, 560, 330, 420, '#4a5a9a'),
    ):  # fmt: skip
        p.path(oval(x, y, a, b), p.rad((0, c), (0.45, f'{c}/.5'), (1, f'{c}/0')))
    return p


FAR_ITEMS = """
rescue-workers-helmet 150 172 100 0 on
moai 300 172 110 0 on
world-map 424 172 100 0 on
joker 545 172 100 0 on
globe-showing-europe-africa 290 426 110 0 on
locomotive 400 426 120 0 on
helicopter 290 646 100 0 on
racing-car 410 646 80 0 on
dragon 560 646 150 0 on
alarm-clock 262 866 110 0 on
light-bulb 370 866 100 0 on
gem-stone 566 866 90 0 on
sailboat 136 1094 140 0 on
duck 240 1094 100 0 on
t-rex 474 1094 130 0 on
toolbox 560 1094 80 0 on
cat 900 870 180 0 on
telescope 1090 870 190 0 on
ballet-shoes 972 1130 124 0 nail
scissors 1140 1126 110 8 nail
feather 1484 510 120 0 nail
bird 1510 660 94 0 on
candle 1620 660 162 0 on
anchor 1744 660 130 0 on
razor 1870 660 96 0 on
candle 1976 660 162 0 on
accordion 2230 374 110 0 on
artist-palette 2340 372 96 0 on
trophy 2460 372 120 0 on
boxing-glove 2590 372 116 0 on
hammer 2240 610 120 0 on
microphone 2360 610 120 0 on
maracas 2480 610 120 0 on
basketball 2600 610 110 0 on
fax-machine 2206 864 110 0 on
bouquet 2336 864 150 0 on
saxophone 2462 864 140 0 on
teddy-bear 2600 864 150 0 on
kimono 2292 1096 130 0 on
dog 1150 1356 190 0 on
socks 1440 1240 100 0 nail
wood 1330 1336 100 0 on
basket 1930 1400 150 0 on
"""
MID_ITEMS = """
sloth 340 1210 150 0 on
yarn 244 1636 120 0 on
open-book 392 1628 110 0 on
glass-of-milk 1130 1520 120 0 on
cookie 1010 1510 80 0 flat
puzzle-piece 1050 1574 98 0 flat
hot-beverage 1238 1564 100 0 on
game-die 1370 1520 90 0 on
cherries 1334 1580 90 0 flat
pear 1470 1574 110 0 on
mushroom 1570 1574 90 0 on
magnet 1640 1512 94 0 flat
hourglass-done 1110 1742 110 0 on
rat 1290 1744 100 0 on
crayon 1466 1744 90 0 flat
thread 1600 1744 104 0 on
violin 2140 1650 226 -8 on
pirate-flag 2034 1622 112 -8 on
umbrella 2312 1686 250 4 on
"""
NEAR_ITEMS = """
newspaper 128 1466 96 0 on
headphone 606 1470 104 0 on
kite 720 1880 120 0 flat
skateboard 830 1930 90 0 on
banana 1350 1920 84 0 flat
parrot 1250 1900 140 0 on
old-key 1700 1900 110 60 flat
soccer-ball 1910 1890 136 0 on
scarf 1460 1900 110 0 slant
chess-pawn 1800 1960 130 0 on
lady-beetle 1540 1980 80 0 on
running-shoe 560 1990 120 0 on
lizard 640 1840 104 0 on
wastebasket 2164 2014 130 0 on
cactus 2330 2016 150 0 on
knot 440 2026 124 0 flat
"""
LAYERS = [
    (relit(room.back, LATE, lamps), FAR_ITEMS, room.FOR_COINS),
    (relit(room.mid, LATE, lamps), MID_ITEMS),
    (relit(room.front, LATE, lamps), NEAR_ITEMS),
]


def light():
    p = Pic(seed=1)
    p.path(oval(1750, 1180, 900, 620), p.rad((0, '#ff9a48/.42'), (0.5, '#ff8a38/.14'), (1, '#ff8a38/0')))
    p.path(oval(2098, 520, 560, 560), p.rad((0, '#ffcf80/.34'), (1, '#ffcf80/0')))
    p.path(oval(1020, 560, 420, 520), p.rad((0, '#a9c0ff/.16'), (1, '#a9c0ff/0')))
    return p


def bake(folder):
    bake_scene(folder, 'fireside', LAYERS, light, night=True)
