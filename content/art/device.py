"""What the device shows by itself: the hand that the mouse points with."""
from PIL import Image

from baking.items import item
from baking.stage import blur
from baking.textures import premultiplied, write_texture

SIDE, SCREEN = 96, 2160  # pixels, on a screen of that height
FINE = 4  # painted so much larger
OUTLINE = (74, 36, 20, 0)


def hand(height):
    """the tip of its finger lies in the middle of the upper edge"""
    drawing = item('backhand-index-pointing-up', 512).rotate(10, Image.BICUBIC, expand=True)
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


def bake(folder):
    for name, height in {'pointer': 78, 'pointer-pressed': 68}.items():
        write_texture(folder / f'{name}.tex', premultiplied(hand(height)), lossless=True, screen=SCREEN)
