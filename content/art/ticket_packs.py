"""An event's tickets as the shop sells them: some, more, and as many as somebody can bring home."""
from PIL import Image, ImageChops, ImageFilter

from baking.paint import Pic, dk, lt, poly
from baking.relief import relief
from baking.textures import Atlas
from things import item

from icons import shaded, trimmed

SIDE = 640
ALL, NOTHING = poly(((0, 0), (SIDE, 0), (SIDE, SIDE), (0, SIDE))), 'M0 0'
BAG = poly([(150 + k * 34, 262 + (k % 2) * 18) for k in range(11)] + [(470, 610), (170, 610)])


def lay(picture, x, y, width, turn=0):
    """alone, with its centre there"""
    whole = Image.new('RGBA', (SIDE, SIDE))
    picture = picture.resize((width, picture.height * width // picture.width), Image.LANCZOS).rotate(turn, Image.BICUBIC, expand=True)
    whole.alpha_composite(picture, (max(0, x - picture.width // 2), max(0, y - picture.height // 2)))
    return whole


def fill(container, front, ticket, *places):
    """front: outline of what hides the foot of the tickets; places: x, y, width and turn of each, from back to front"""
    whole = container.copy()
    for place in places:
        one = lay(ticket, *place)
        shadow = Image.new('RGBA', one.size, '#2a1410')
        shadow.putalpha(ImageChops.offset(one.getchannel('A'), 3, 8).filter(ImageFilter.GaussianBlur(6)).point(lambda alpha: alpha * 0.55))
        whole.alpha_composite(shadow)
        whole.alpha_composite(one)
    mask = Pic((0, 0, SIDE, SIDE))
    mask.path(front, '#ffffff')
    before = container.copy()
    before.putalpha(ImageChops.multiply(container.getchannel('A'), mask.image().getchannel('A')))
    whole.alpha_composite(before)
    return trimmed(whole)


def paper_bag(c='#d9a866'):
    p = Pic((0, 0, SIDE, SIDE))
    with relief(p, 60):
        p.path(BAG, c)
    p.texture(BAG, 'plaster', 0.2)
    for fold, tone in (('M206 300L222 596', dk(c, 0.3)), ('M434 300L418 596', lt(c, 0.4)), ('M210 420Q320 440 430 414', dk(c, 0.25))):
        p.line(fold, tone, 5, 0.6)
    return p.image()


def packs():
    """by event, smallest first"""
    flake, candy = item('snowflake'), item('candy')
    mitten, basket, sledge = lay(item('mitten'), 320, 480, 250, -14), lay(item('basket'), 320, 340, 560), lay(item('sled'), 320, 400, 600)
    tin, boat = lay(item('biscuit-tin'), 320, 420, 520), lay(item('paper-boat'), 320, 400, 620)
    rim = poly(((0, 372), (SIDE, 372), (SIDE, SIDE), (0, SIDE)))
    hull = poly(((0, 374), (320, 542), (SIDE, 374), (500, SIDE), (140, SIDE)))
    return {
        'winterfair': (
            fill(mitten, ALL, flake, (196, 200, 230, 10), (440, 186, 230, -8), (322, 120, 240, 24), (300, 300, 230, -20)),
            fill(basket, rim, flake, (180, 300, 200, 12), (320, 236, 220, -10), (450, 290, 210, 22), (250, 356, 200, 30), (390, 350, 210, 4)),
            fill(sledge, NOTHING, flake, (440, 190, 210, 8), (300, 250, 210, -14), (190, 330, 200, 20), (350, 150, 200, 30), (230, 200, 210, -4), (400, 290, 210, 16), (290, 350, 200)),
        ),
        'lanternnight': (
            fill(paper_bag(), BAG, candy, (250, 230, 230, 20), (400, 220, 230, -60), (320, 170, 230, 70), (310, 300, 220, -10)),
            fill(tin, NOTHING, candy, (200, 300, 210, 10), (440, 290, 210, -40), (320, 230, 220, 60), (270, 350, 200, 30), (390, 350, 200, -70)),
            fill(boat, hull, candy, (150, 380, 200, 30), (490, 380, 200, -60), (240, 350, 210, 80), (410, 356, 210, 10), (310, 420, 220, -30)),
        ),
    }


def bake(folder):
    atlas = Atlas('ticket-packs')
    for event, pictures in packs().items():
        for size, picture in zip(('small', 'medium', 'large'), pictures):
            atlas.add(f'{event}-tickets-{size}-bundle', shaded(picture, 256))
    atlas.save(folder)
