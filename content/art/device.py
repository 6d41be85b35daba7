"""What the device shows by itself: the hand that the mouse points with, and the icons of notices."""
from PIL import Image

from baking.paint import Pic, oval
from baking.stage import blur
from baking.textures import premultiplied, write_texture
from things import item

SIDE, SCREEN = 96, 2160  # pixels, on a screen of that height
FINE = 4  # painted so much larger
OUTLINE = (74, 36, 20, 0)


def hand(height):
    """the tip of its finger lies in the middle of the upper edge"""
    drawing = item('pointing-hand', 512).rotate(5, Image.BICUBIC, expand=True)
    drawing = drawing.crop(drawing.getchannel('A').point(lambda a: 255 if a > 60 else 0).getbbox())
    drawing.thumbnail((height * FINE, height * FINE), Image.LANCZOS)
    margin = 2 * FINE
    whole = Image.new('RGBA', (drawing.width + 2 * margin, drawing.height + 2 * margin), OUTLINE)
    mask = Image.new('L', whole.size)
    mask.paste(drawing.getchannel('A'), (margin, margin))
    whole.putalpha(blur(mask, margin / 2).point(lambda a: min(255, a * 6)))
    whole.alpha_composite(drawing, (margin, margin))
    left, top, right, _ = whole.crop((0, 0, whole.width, margin * 2)).getchannel('A').point(lambda a: 255 if a > 127 else 0).getbbox()
    picture = Image.new('RGBA', (SIDE * FINE, SIDE * FINE), OUTLINE)
    picture.paste(whole, (picture.width // 2 - (left + right) // 2, -top))
    return picture.resize((SIDE, SIDE), Image.LANCZOS)


def small_icon():
    """phones colour it: only its shape counts"""
    shape = item('four-leaf-clover', 96)
    icon = Image.new('RGBA', shape.size, '#ffffff')
    icon.putalpha(shape.getchannel('A'))
    return icon


def large_icon():
    plate = Pic((0, 0, 256, 256))
    plate.path(oval(128, 128, 126, 126), '#e0a23c')
    plate.path(oval(128, 128, 113, 113), '#fff6e0')
    icon, clover = plate.image(), item('four-leaf-clover', 176)
    icon.alpha_composite(clover, ((icon.width - clover.width) // 2, (icon.height - clover.height) // 2))
    return icon


def bake(folder):
    small_icon().save(folder / 'icon_small.png')
    large_icon().save(folder / 'icon_large.png')
    for name, height in {'pointer': 78, 'pointer-pressed': 68}.items():
        write_texture(folder / f'{name}.tex', premultiplied(hand(height)), lossless=True, screen=SCREEN)
