"""What somebody holds out as a reward, in the atlas 'rewards'. Each hangs on the place that a fist closes around, like what 'figures/items.py' draws,
and has a pale rim that tells it from the clothes behind it."""
from PIL import Image, ImageFilter, ImageOps

from baking.textures import Atlas
import boosters
import figures.items as held
from icons import COLOURED, trimmed
from things import item

SCALE = 0.45  # of a figure that is 2000 units high
LARGER = 1.3  # than what people carry for themselves: it has to be seen from above
RIM = 10

# name: drawing, its longer side on such a figure, and where the fist is, as a share of it from the upper left corner
SET = {
    'item_key': ('golden-key', 300, (0.14, 0.86)),
    'item_booster_pepper': (COLOURED['pepper-icon'], 280, (0.14, 0.88)),
    'item_metabooster_charger': (COLOURED['fire-icon'], 260, (0.5, 0.98)),
    'item_metabooster_stopwatch': ('stopwatch', 270, (0.5, 0.94)),
    'gift': (COLOURED['gift-icon'], 260, (0.5, 0.96)),
}
BOOSTERS = {
    'item_booster_compass': ('booster-02', 270, (0.5, 0.94)),
    'item_booster_magnet': ('booster-03', 270, (0.12, 0.6)),
    'item_booster_magic': ('magic-wand', 330, (0.2, 0.8)),
    'item_booster_lantern': ('lantern-icon', 330, (0.5, 0.05)),
    'item_booster_supercompass': ('super-compass-icon', 300, (0.5, 0.92)),
    'item_booster_ufo': ('ufo-icon', 340, (0.5, 0.92)),
    'item_booster_extramagic': ('super-wand-icon', 350, (0.2, 0.8)),
}
SPELLS = {  # spelled as saved games have them
    'item_special_staff': held.staff,
    'item_special_fairy': held.fairy,
    'item_special_butterflly': held.butterfly,
    'item_special_magic_crystal': held.crystal,
    'item_special_windhorn': held.windhorn,
    'item_special_magnet': held.magnet,
}


def rimmed(image):
    out = Image.new('RGBA', (image.width + 2 * RIM, image.height + 2 * RIM), (255, 246, 200, 0))
    mask = Image.new('L', out.size)
    mask.paste(image.getchannel('A'), (RIM, RIM))
    out.putalpha(mask.filter(ImageFilter.MaxFilter(7)).filter(ImageFilter.GaussianBlur(3)).point(lambda alpha: int(alpha * 0.85)))
    out.alpha_composite(image, (RIM, RIM))
    return out


def bake(folder):
    atlas = Atlas('rewards')

    def add(name, image, grip):
        """grip: in pixels from the upper left corner"""
        image = rimmed(image)
        atlas.add(name, image, pivot=((grip[0] + RIM) / image.width, 1 - (grip[1] + RIM) / image.height))

    icons = boosters.icons()
    drawings = {name: (item(drawing, 320), *rest) for name, (drawing, *rest) in SET.items()}
    drawings |= {name: (icons[icon], *rest) for name, (icon, *rest) in BOOSTERS.items()}
    drawings['item_booster_search'] = ImageOps.mirror(item(COLOURED['booster-01'], 320)), 290, (0.14, 0.86)
    for name, (image, size, (x, y)) in drawings.items():
        image = trimmed(image)
        k = size * SCALE * LARGER / max(image.size)
        image = image.resize((round(image.width * k), round(image.height * k)), Image.LANCZOS)
        add(name, image, (x * image.width, y * image.height))
    for name, paint in SPELLS.items():
        pic = paint()
        scale = SCALE * (1 if paint == held.staff else LARGER)
        image = pic.image(scale)
        left, top, right, bottom = image.getchannel('A').point(lambda alpha: 255 if alpha > 2 else 0).getbbox()
        add(name, image.crop((left, top, right, bottom)), (-pic.area[0] * scale - left, -pic.area[1] * scale - top))
    atlas.save(folder)
