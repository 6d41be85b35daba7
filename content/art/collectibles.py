"""Things that collections are made of. They belong to nobody's list, so they shimmer: a golden rim, a sheen, a glow around them.

Each has three pictures: as it lies in a level, a large one (big_), and the pencil drawing that stands for it until it is found (sh_).
"""
import numpy as np
from PIL import Image, ImageFilter

from baking.paint import dk, rgb
from baking.textures import Atlas, premultiplied, write_texture
from things import item


# Their ids are saved and stay: the season's number, and the thing's own. Those from 11 on belong to the extended mode.
THINGS = {
    'item01-01': 'sealed-letter',
    'item01-02': 'rosette',
    'item01-03': 'high-heeled-shoe',
    'item01-04': 'clinking-glasses',
    'item01-05': 'wedding',
    'item01-11': 'lighthouse',
    'item01-12': 'ship',
    'item01-13': 'whale',
    'item01-14': 'treasure-chest',
    'item01-15': 'sewing-needle',
    'item01-16': 'ribbon',
    'item01-17': 't-shirt',
    'item01-18': 'watch',
    'item01-21': 'glowing-star',
    'item01-22': 'ringed-planet',
    'item01-23': 'comet',
    'item01-24': 'satellite',
    'item01-25': 'sun',
    'item01-26': 'rainbow',
    'item01-27': 'umbrella-with-rain-drops',
    'item01-28': 'snowflake',
    'item02-01': 'hook',
    'item02-02': 'oyster',
    'item02-03': 'water-wave',
    'item02-04': 'dolphin',
    'item02-05': 'japanese-castle',
    'item02-11': 'seedling',
    'item02-12': 'tanabata-tree',
    'item02-13': 'fallen-leaf',
    'item02-14': 'mount-fuji',
    'item02-15': 'cherry-blossom',
    'item02-16': 'fountain-pen',
    'item02-17': 'notebook-with-decorative-cover',
    'item02-18': 'spiral-notepad',
    'item02-21': 'hot-pepper',
    'item02-22': 'chopsticks',
    'item02-23': 'bowl-with-spoon',
    'item02-24': 'kitchen-knife',
    'item02-25': 'gear',
    'item02-26': 'nut-and-bolt',
    'item02-27': 'wrench',
    'item02-28': 'small-airplane',
    'item03-01': 'goat-bell',
    'item03-02': 'chewed-rope',
    'item03-03': 'nibbled-map',
    'item03-04': 'bitten-hat',
    'item03-05': 'goat-collar',
    'item03-11': 'letter-tube',
    'item03-12': 'ear-of-wheat',
    'item03-13': 'feather',
    'item03-14': 'clay-whistle',
    'item03-15': 'coffee-pot',
    'item03-16': 'sesame-ring',
    'item03-17': 'tea-glass',
    'item03-18': 'flat-bread',
    'item03-21': 'nightcap',
    'item03-22': 'rag-doll',
    'item03-23': 'spinning-top',
    'item03-24': 'paper-kite',
    'item03-25': 'stork',
    'item03-26': 'hoopoe',
    'item03-27': 'sleeping-cat',
    'item03-28': 'young-pigeon',
}
MEDALS = {1: '#7cb342', 2: '#e57373', 3: '#e0a23e'}  # by the number of the season: its colour
SMALL, LARGE = 124, 400  # longest side, without the glow
GOLD, PEARL, DARK = rgb('#ffcf4a'), rgb('#fff6d8'), rgb('#7a4a26')


def fitted(name, side):
    image = item(name, 1024 if side > 256 else 512)
    scale = side / max(image.size)
    return image.resize([max(1, round(a * scale)) for a in image.size], Image.LANCZOS)


def spread(alpha, radius, strength):
    """the shape, larger and soft"""
    soft = alpha.filter(ImageFilter.GaussianBlur(radius))
    return soft.point(lambda a: min(255, int(a * strength)))


def shimmering(image, glow):
    """glow: how far it shines, in pixels"""
    margin = round(glow * 1.6)
    picture = Image.new('RGBA', [a + 2 * margin for a in image.size])
    picture.paste(image, (margin, margin))
    alpha = picture.getchannel('A')

    # a pearly band from the lower left to the upper right
    height, width = picture.height, picture.width
    y, x = np.mgrid[0:height, 0:width]
    band = np.exp(-(((x / width + y / height - 0.82) / 0.13) ** 2)) * 0.55 + np.exp(-(((x / width + y / height - 1.12) / 0.05) ** 2)) * 0.35
    pixels = np.asarray(picture).astype(np.float32)
    pixels[..., :3] += (np.array(PEARL, np.float32) - pixels[..., :3]) * band[..., None]
    shining = Image.fromarray(np.clip(pixels, 0, 255).astype(np.uint8), 'RGBA')

    out = Image.new('RGBA', picture.size, (*GOLD, 0))
    out.putalpha(spread(alpha, glow * 0.5, 0.95))
    for width, colour in ((glow * 0.16, GOLD), (glow * 0.07, PEARL)):
        rim = Image.new('RGBA', picture.size, (*colour, 0))
        rim.putalpha(spread(alpha, width, 2.6))
        out.alpha_composite(rim)
    out.alpha_composite(shining)
    return out


def sketch(image, margin=3):
    """in pencil: its outline, and what can be seen on it from afar"""
    thing = Image.new('RGBA', [a + 2 * margin for a in image.size])
    thing.paste(image, (margin, margin))
    shape = np.asarray(thing.getchannel('A').filter(ImageFilter.GaussianBlur(1.8))) / 255
    grey = Image.alpha_composite(Image.new('RGBA', thing.size, '#b0a090'), thing).convert('L').filter(ImageFilter.GaussianBlur(1.1))
    down, right = np.gradient(np.asarray(grey).astype(np.float32))
    lines = np.clip((np.hypot(right, down) - 7) / 22, 0, 1)
    pencil = np.maximum(np.exp(-(((shape - 0.45) / 0.24) ** 2)) * (shape > 0.1), np.clip(shape * 2 - 1, 0, 1) * (0.24 + 0.5 * lines))
    out = Image.new('RGBA', thing.size, (*DARK, 0))
    out.putalpha(Image.fromarray((np.round(pencil * 12) / 12 * 240).astype(np.uint8)))  # few shades need little room
    return out


def medal(colour, side=420):
    """a disc with soft rays in a golden rim, for a figure to stand before"""
    y, x = (np.mgrid[0 : side * 2, 0 : side * 2] + 0.5) / side - 1
    far, turn = np.hypot(x, y), np.arctan2(y, x)
    light = 1.14 - 0.42 * far + 0.07 * np.sign(np.sin(turn * 12)) * np.clip(far * 2 - 0.3, 0, 1)
    disc = np.array(rgb(colour)) * light[..., None]
    gold = np.array(rgb('#ffd35c')) * (1.02 - 0.30 * (x + y) / 1.5 * np.sign(0.91 - far))[..., None]
    pixels = np.where((far > 0.84)[..., None], gold, disc)
    pixels = pixels * (1 - 0.35 * np.exp(-(((far - 0.83) / 0.03) ** 2)))[..., None]
    alpha = np.clip((0.985 - far) * side, 0, 1) * 255
    image = Image.fromarray(np.clip(np.dstack([pixels, alpha]), 0, 255).astype(np.uint8), 'RGBA')
    return image.resize((side, side), Image.BOX)


def lining(colour, width=470, height=190, tuft=44):
    """quilted velvet in the season's colour, on which a reward lies"""
    y, x = np.mgrid[0:height, 0:width] + 0.5
    u, v = (x + y * 0.9) / tuft, (x - y * 0.9) / tuft
    swell = np.sqrt(np.abs(np.sin(u * np.pi) * np.sin(v * np.pi)))
    down, right = np.gradient(swell)
    light = np.clip(0.72 + 0.3 * swell + 2.2 * (down + right), 0.45, 1.35)
    glow = np.exp(-(((x / width - 0.42) / 0.42) ** 2) - ((y / height - 0.3) / 0.6) ** 2)
    pixels = np.array(rgb(dk(colour, 0.4))) * (light * (0.8 + 0.34 * glow))[..., None] + np.array(GOLD) * (0.2 * glow)[..., None]
    return Image.fromarray(np.clip(pixels, 0, 255).astype(np.uint8)).convert('RGBA')


def bake(folder):
    medals = Atlas('collections')
    for number, colour in MEDALS.items():
        medals.add(f'circle-back-{number}', medal(colour))
        medals.add(f'rw-bg-{number:02}', lining(colour))
    medals.save(folder)
    folder = folder / 'collectibles'
    folder.mkdir(exist_ok=True)
    for name, thing in THINGS.items():
        large = fitted(thing, LARGE)
        write_texture(folder / f'{name}.tex', premultiplied(shimmering(fitted(thing, SMALL), 20)))
        write_texture(folder / f'big_{name}.tex', premultiplied(shimmering(large, 34)))
        write_texture(folder / f'sh_{name}.tex', premultiplied(sketch(large.resize([a // 2 for a in large.size], Image.LANCZOS))))
