"""A region as somebody sees it who comes through its gates: the same ground and the same things as on the map, but the way runs to the horizon."""
from PIL import ImageChops

from land.clouds import CLOUDS
from land.parts import *

SIZE = 1268, 1116
SKY = 330  # where the land begins
FAR = 520  # behind it there is nothing but woods
NEAR_SCALE, DEEP = 0.95, 2300  # how large things are in front, and how far away they are half as large
HAZE = 226, 232, 240


def faint(image, share):
    """as if there were air before it"""
    air = Image.new('RGBA', image.size, HAZE)
    air.putalpha(image.getchannel('A'))
    return Image.blend(image, air, share)


def put(canvas, image, scale, x, y):
    """x, y: its upper left corner"""
    image = image.resize([max(1, round(side * scale)) for side in image.size], Image.LANCZOS)
    x, y = round(x), round(y)
    if x + image.width > 0 and y + image.height > 0 and x < canvas.width and y < canvas.height:
        canvas.alpha_composite(image, (max(0, x), max(0, y)), (max(0, -x), max(0, -y)))


def sky():
    w, h = SIZE
    p = Pic((0, 0, w, h), 4)
    p.path(box(0, 0, w, h), p.lin((0, '#8fc4e4'), (0.2, '#cfe6ee'), (0.34, '#fdf0d4')))
    out = p.image()
    for k, (x, y, scale) in enumerate(((110, 60, 0.5), (800, 20, 0.6), (500, 160, 0.36))):
        put(out, CLOUDS[k].image(), scale, x, y)
    return out


def vista(ground, lip, things, woods, stand):
    """ground: half as large, from lip above the region on; things: (picture half as large, prop, x, y); stand: where the viewer stands"""
    (w, h), (middle, near) = SIZE, stand
    fall = (h - SKY) / (1 - 1 / (1 + (near - FAR) / DEEP))  # from the vanishing point to the lower edge
    top = h - fall
    out, r = sky(), random.Random(5)
    for rise, scale, gap, air in ((70, 0.34, 46, 0.74), (34, 0.42, 56, 0.52), (-2, 0.5, 66, 0.28)):
        for x in range(-40, w + 80, gap):
            tree, k = r.choice(woods), scale * r.uniform(0.8, 1.15)
            put(out, faint(tree, air), k, x + r.uniform(-14, 14) - tree.width * k / 2, SKY - rise + 14 + r.uniform(-5, 5) - tree.height * k * 0.91)
    u, v, zoom = middle / 2, (near + DEEP + lip) / 2, fall / NEAR_SCALE / 2
    across = zoom / -top, u / -top, (-w / 2 * zoom - u * top) / -top
    along = 0, v / -top, (-DEEP * fall / 2 - v * top) / -top
    land = ground.transform(SIZE, Image.PERSPECTIVE, (*across, *along, 0, 1 / -top), Image.BICUBIC)
    edge = Image.new('L', SIZE)
    edge.paste(255, (0, SKY + 4, w, h))
    out.paste(land, (0, 0), ImageChops.multiply(edge.filter(ImageFilter.GaussianBlur(3)), land.getchannel('A')))
    for image, prop, x, y in sorted(things, key=lambda thing: thing[3]):
        if FAR < y < near + 300:
            scale = NEAR_SCALE / (1 + (near - y) / DEEP)
            air = min(0.34, max(0, (near - y - 900) / 7000))
            foot = w / 2 + (x - middle) * scale, top + fall * scale / NEAR_SCALE
            put(out, faint(image, air), 2 * scale, foot[0] + prop.area[0] * scale, foot[1] + prop.area[1] * scale)
    return out
