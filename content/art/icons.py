"""Icons: cream signs for buttons, and coloured things."""
import math

from PIL import Image, ImageFilter

from baking.paint import Pic, box, oval, poly
from things import item

import boosters
import figures.magic as magic
import figures.people as people

CREAM, SHADE = '#fff8ea', '#4a2414'


def _gear(x=50, y=50, r=40, teeth=8):
    points = []
    for k in range(teeth):
        for turn, reach in ((-0.30, 0.74), (-0.19, 1), (0.19, 1), (0.30, 0.74)):
            a = (k + turn) * 2 * math.pi / teeth
            points.append((x + r * reach * math.sin(a), y - r * reach * math.cos(a)))
    return poly(points) + oval(x, y, r * 0.34, r * 0.34)


SPEAKER = 'M14 38H30L50 20V80L30 62H14Z'
NOTES = 'M36 70V26L78 18V62'
SLASH = 'M18 18L82 82'
CROSS = 'M26 26L74 74M74 26L26 74'
# name: lines drawn with a pen of that width, filled shapes
GLYPHS = {
    'settings-icon': ('', 0, _gear()),
    'home-icon': ('', 0, 'M50 14L90 50H78V86H60V62H40V86H22V50H10Z'),
    'sound-icon': ('M62 36Q74 50 62 64M74 24Q94 50 74 76', 8, SPEAKER),
    'sound-off-icon': ('M64 38L88 62M88 38L64 62', 9, SPEAKER),
    'music-icon': (NOTES, 9, oval(27, 72, 13, 11) + oval(69, 64, 13, 11)),
    'music-off-icon': (NOTES + SLASH, 9, oval(27, 72, 13, 11) + oval(69, 64, 13, 11)),
    'pause-icon': ('', 0, box(26, 20, 17, 60, 6) + box(57, 20, 17, 60, 6)),
    'play-icon': ('', 0, 'M30 18Q30 12 36 15L82 45Q87 50 82 55L36 85Q30 88 30 82Z'),
    'restart-icon': ('M76 34A32 32 0 1 0 82 54', 11, 'M88 14V46H58Z'),
    'arrow-left-icon': ('M62 20L32 50L62 80', 15, ''),
    'arrow-right-icon': ('M38 20L68 50L38 80', 15, ''),
    'arrow-up-icon': ('M20 62L50 32L80 62', 15, ''),
    'arrow-down-icon': ('M20 38L50 68L80 38', 15, ''),
    'check-icon': ('M18 52L40 74L82 28', 15, ''),
    'cross-icon': (CROSS, 15, ''),
    'plus-icon': ('M50 20V80M20 50H80', 15, ''),
    'minus-icon': ('M20 50H80', 15, ''),
    'info-icon': ('M50 46V80', 15, oval(50, 22, 9, 9)),
    'question-icon': ('M30 34Q32 16 50 16Q70 16 70 34Q70 46 50 54V60', 13, oval(50, 82, 8, 8)),
    'menu-icon': ('M20 26H80M20 50H80M20 74H80', 12, ''),
    'exit-icon': ('M56 16H22V84H56M42 50H84M70 34L86 50L70 66', 10, ''),
    'download-icon': ('M50 14V60M30 42L50 62L70 42M18 80H82', 11, ''),
    'no-connection-icon': ('M14 40Q50 8 86 40M28 56Q50 36 72 56' + SLASH, 9, oval(50, 74, 8, 8)),
    'vibration-icon': ('M14 34V66M86 34V66', 8, box(30, 14, 40, 72, 8)),
    'list-icon': ('M36 26H82M36 50H82M36 74H82', 11, oval(18, 26, 6, 6) + oval(18, 50, 6, 6) + oval(18, 74, 6, 6)),
    'hidden-icon': ('M10 50Q50 12 90 50Q50 88 10 50Z', 9, oval(50, 50, 13, 13)),
}


def glyphs(side=128):
    icons = {}
    for name, (lines, width, shapes) in GLYPHS.items():
        p = Pic((0, 0, 100, 104))
        for c, dy, op in ((SHADE, 5, 0.5), (CREAM, 0, 1)):
            with p.group(move=(0, dy), op=op):
                if lines:
                    p.line(lines, c, width)
                if shapes:
                    p.path(shapes, c, f'fill-rule="evenodd" stroke="{c}" stroke-width="4" stroke-linejoin="round"')
        icons[name] = p.image(side / 100)
    return icons


# icon: the thing that it shows
COLOURED = {
    'booster-01': 'magnifying-glass-tilted-left',
    'pepper-icon': 'hot-pepper',
    'stopwatch-icon': 'stopwatch',
    'energy-icon': 'lightning-bolt',
    'ad-icon': 'clapper-board',
    'timer-icon': 'hourglass-done',
    'clock-icon': 'alarm-clock',
    'gift-icon': 'wrapped-gift',
    'chest-icon': 'treasure-chest',
    'package-icon': 'package',
    'calendar-icon': 'desk-calendar',
    'trophy-icon': 'trophy',
    'medal-icon': 'star-medal',
    'medal-gold-icon': 'gold-medal',
    'medal-silver-icon': 'silver-medal',
    'medal-bronze-icon': 'bronze-medal',
    'heart-icon': 'felt-heart',
    'crown-icon': 'crown',
    'gem-icon': 'gem-stone',
    'key-icon': 'golden-key',
    'bell-icon': 'bell',
    'shop-icon': 'shopping-bags',
    'house-icon': 'cottage',
    'language-icon': 'language-globe',
    'map-icon': 'world-map',
    'pass-icon': 'passport',
    'collection-icon': 'open-book',
    'puzzle-icon': 'puzzle-piece',
    'tasks-icon': 'clipboard',
    'party-icon': 'party-popper',
    'clover-icon': 'four-leaf-clover',
    'fire-icon': 'flame',
    'wardrobe-icon': 'coat',
    'clothes-icon': 't-shirt',
    'hand-held-icon': 'lollipop',
    'ticket-snowball-icon': 'snowflake',
    'ticket-heart-icon': 'heart-shaped-box',
    'ticket-horseshoe-icon': 'horseshoe',
    'ticket-easteregg-icon': 'hatching-chick',
    'ticket-chefshat-icon': 'chefs-hat',
    'ticket-firstprize-icon': 'prize-rosette',
    'ticket-constructionhat-icon': 'hard-hat',
    'ticket-candy-icon': 'candy',
    'ticket-bat-icon': 'bat',
    'hand': 'pointing-hand',
}


def coloured_icons(side=192):
    drawings = {name: item(drawing) for name, drawing in COLOURED.items()} | boosters.icons() | magic.icons()
    icons = {name: shaded(trimmed(drawing), side) for name, drawing in drawings.items()}
    icons |= {name: shaded(period(text), side) for name, text in PERIODS.items()}
    return icons | {
        'no-ads-icon': shaded(forbidden(item('clapper-board')), side),
        'face-icon': shaded(portrait(), side),
        'bag-icon': shaded(bag(), side),
    }


# How long there are no ads: minutes or days.
PERIODS = {'5minutes': '5', '10minutes': '10', 'period-7days': '7', 'period-30days': '30', 'period-180days': '180',
           'period-365days': '365', 'period-lifetime': '∞'}
DIGITS = {
    '0': 'M4 10Q4 2 12 2Q20 2 20 10V26Q20 34 12 34Q4 34 4 26Z',
    '1': 'M6 8L14 2V34',
    '3': 'M4 6Q8 2 12 2Q20 2 20 9Q20 17 11 17Q21 17 21 26Q21 34 12 34Q6 34 3 29',
    '5': 'M19 2H7L5 16Q9 13 13 13Q21 13 21 23Q21 34 11 34Q6 34 3 30',
    '6': 'M18 4Q14 2 12 2Q4 4 4 22Q4 34 12 34Q20 34 20 25Q20 16 12 16Q6 16 4 22',
    '7': 'M3 2H20L9 34',
    '8': 'M12 17Q5 17 5 9.5Q5 2 12 2Q19 2 19 9.5Q19 17 12 17Q3.5 17 3.5 25.5Q3.5 34 12 34Q20.5 34 20.5 25.5Q20.5 17 12 17Z',
    '∞': 'M12 18C0 2 -18 2 -18 18S0 34 12 18S42 2 42 18S24 34 12 18',
}


def period(text):
    """no ads, and a plate that says for how long"""
    sign = trimmed(forbidden(item('clapper-board')))
    plate = Pic((0, 0, 110, 62))
    plate.path(box(1, 1, 108, 60, 25), '#5a3018')
    plate.path(box(6, 6, 98, 50, 20), '#fffaf0')
    for i, digit in enumerate(text):
        with plate.group(move=(55 - 13.5 * len(text) + 27 * i + 1.5, 13)):
            plate.line(DIGITS[digit], '#c8402e', 6.5)
    image = plate.image(sign.width * 0.7 / 110)
    sign.alpha_composite(image, (sign.width - image.width, sign.height - image.height))
    return sign


def bag():
    """a full sack, tied with a cord"""
    p = Pic((0, 0, 200, 210))
    sack, frill = 'M76 62C20 96 4 186 44 200Q100 212 156 200C196 186 180 96 124 62Z', 'M74 60L56 14Q78 26 88 10Q102 24 116 10Q126 26 146 14L126 60Z'
    for d in (sack, frill):
        p.path(d, p.lin((0, '#d8ac6e'), (0.5, '#bf8c4c'), (1, '#8c5c2c'), to=(0.5, 1)))
        with p.group(clip=d):
            p.line(d, '#5e3a18', 16, 0.4)
            p.line(d, '#f4d8a4', 5, 0.5, 'transform="translate(5,6)"')
    p.line('M80 74Q60 110 52 150M120 74Q142 112 146 152M100 76V112', '#7a4e24', 5, 0.5)
    p.line('M74 62Q100 74 126 62', '#c8402e', 13)
    p.line('M112 68L134 96M112 68L116 102', '#c8402e', 8)
    return trimmed(p.image(1.4))


def portrait():
    """of the girl whom the game is about"""
    details = people.clover()
    face = Image.new('RGBA', details['head'].image(0.4).size)
    for name in ('hair2', 'head-happy', 'hair1'):
        face.alpha_composite(details[name].image(0.4))
    return trimmed(face)


def forbidden(image):
    sign = item('forbidding-ring')
    whole = Image.new('RGBA', sign.size)
    image.thumbnail((sign.width * 0.66, sign.height * 0.66), Image.LANCZOS)
    whole.alpha_composite(image, ((sign.width - image.width) // 2, (sign.height - image.height) // 2))
    whole.alpha_composite(sign)
    return whole


def trimmed(image):
    return image.crop(image.getchannel('A').point(lambda alpha: 255 if alpha > 60 else 0).getbbox())


def shaded(image, side):
    """the drawing fitted into a square, with a soft shadow below"""
    image.thumbnail((side - 16, side - 16), Image.LANCZOS)
    whole = Image.new('RGBA', (image.width + 16, image.height + 16), (42, 20, 16, 0))
    shadow = Image.new('L', whole.size)
    shadow.paste(image.getchannel('A'), (8, 13))
    whole.putalpha(shadow.filter(ImageFilter.GaussianBlur(3)).point(lambda alpha: alpha * 0.4))
    whole.alpha_composite(image, (8, 6))
    return whole
