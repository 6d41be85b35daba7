"""What an offer lies in: a trader's open case, and a chest from the sand. Goods are seen before the lid, a name is written on the front.

OfferCard.xml puts both on it: whoever moves the lid or the front moves those, too.
"""
from baking.paint import *
from baking.relief import relief
from baking.textures import CANVAS, Atlas

from furniture import gilded, stud

SIZE = 740, 620  # on the canvas
STORED = 0.5
LEATHER, VELVET, WOOD, SAND = '#9a5232', '#a02c48', '#a4683a', '#e6b062'
RIM = 464  # where the lid ends and the front begins


def inside(p, lid, c, light):
    """lined, and lit as if by what lies there"""
    with p.group(clip=lid):
        p.path(lid, p.lin((0, dk(c, 0.42)), (1, c)))
        for x in range(0, SIZE[0], 74):  # folds
            p.path(f'M{x} 0Q{x+10} {RIM/2} {x} {RIM}H{x+26}Q{x+34} {RIM/2} {x+22} 0Z', dk(c, 0.6), 'opacity=".3" filter="url(#b4)"')
        p.path(oval(370, 270, 390, 290), p.rad((0, f'{light}/.95'), (0.45, f'{light}/.5'), (1, f'{light}/0')))
        for width in (90, 40):
            p.line(lid, '#2a0a18', width, 0.4, 'filter="url(#b24)" transform="translate(3,8)"')


def ground(p, foot, c='#140a14'):
    p.path(oval(374, foot - 6, 330, 32), c, 'opacity=".6" filter="url(#b10)"')


def corner(p, x, y, sx, sy, size=58):
    """of brass"""
    d = poly([(x, y), (x + sx * size, y), (x + sx * size * 0.72, y + sy * size * 0.34), (x + sx * size * 0.34, y + sy * size * 0.72), (x, y + sy * size)])
    with relief(p, 20):
        p.path(d, '#e0ac4c')
    stud(p, x + sx * 17, y + sy * 17, 5)


def clasp(p, x, y):
    with relief(p, 24):
        p.path(box(x - 24, y - 20, 48, 74, 10), '#e0ac4c')
    p.path(box(x - 11, y + 12, 22, 26, 6), '#7a4a1c')


def case():
    p = Pic((0, 0, *SIZE), 3)
    ground(p, 600)
    with relief(p, 60):
        p.path(box(46, 10, 648, RIM + 20, 44), LEATHER)
    p.texture(box(46, 10, 648, RIM + 20, 44), 'rough', 0.2)
    lid = box(78, 40, 584, RIM, 26)
    gilded(p, box(72, 34, 596, RIM + 6, 30), True)
    inside(p, lid, VELVET, '#ff9a6a')
    for x, side in ((46, 1), (694, -1)):
        corner(p, x, 10, side, 1)
    # the lower half stands out towards the viewer
    p.path(poly([(70, RIM - 34), (670, RIM - 34), (712, RIM), (28, RIM)]), p.lin((0, dk(VELVET, 0.62)), (1, dk(VELVET, 0.1))))
    front = box(24, RIM - 4, 692, 138, 26)
    p.shadow(front, 10, 0.5, 0, -8)
    with relief(p, 70):
        p.path(front, LEATHER)
    p.texture(front, 'rough', 0.22)
    p.line(box(38, RIM + 10, 664, 110, 16), '#f0c890', 3, 0.55, 'stroke-dasharray="13 9"')
    p.path(box(24, RIM - 8, 692, 14, 6), p.lin((0, '#f8dc90'), (1, '#a8702c')))
    for x, side in ((24, 1), (716, -1)):
        corner(p, x, RIM + 134, side, -1)
    for x in (128, 612):
        clasp(p, x, RIM)
    return p


def coins(p, y):
    """along the rim, in the light"""
    for k in range(46):
        x, up = 66 + p.r.random() * 608, p.r.random()
        lift = up * 40 * math.sin(math.pi * (x - 40) / 660)
        rx, ry, turn = 25, p.r.uniform(11, 20), p.r.uniform(-24, 24)
        with p.group(tf=f'translate({x:.0f},{y-lift:.0f}) rotate({turn:.0f})'):
            p.path(oval(1, 5, rx, ry), '#8a5218')
            p.path(oval(0, 0, rx, ry), p.lin((0, '#fff0a8'), (0.6, '#f2bc3e'), (1, '#c98622'), to=(0.7, 1)))
            p.line(oval(0, 0, rx * 0.7, ry * 0.7), '#b87a20', 2.5, 0.8)


def heap(p, x, y, w, h, c):
    points = [(x - w, y + h), (x - w * 0.55, y + h * 0.3), (x - w * 0.1, y), (x + w * 0.45, y + h * 0.36), (x + w, y + h)]
    d = smooth(points) + 'Z'
    p.path(d, p.lin((0, lt(c, 0.42)), (0.5, lt(c, 0.1)), (1, dk(c, 0.08)), to=(0.5, 1)))
    p.texture(d, 'rough', 0.12)


def chest():
    p = Pic((0, 0, *SIZE), 8)
    ground(p, 590, '#5a3210')
    dome = lambda x, y, r: f'M{x} {RIM+40}V{y+r}Q{x} {y} {x+r*1.2:.0f} {y}H{740-x-r*1.2:.0f}Q{740-x} {y} {740-x} {y+r}V{RIM+40}Z'
    with relief(p, 60):
        p.path(dome(40, 8, 110), WOOD)
    p.texture(dome(40, 8, 110), 'grainH', 0.3)
    gilded(p, dome(66, 34, 90), True)
    inside(p, dome(76, 44, 82), '#8a4426', '#ffd25a')
    p.path(poly([(70, RIM - 34), (670, RIM - 34), (712, RIM + 10), (28, RIM + 10)]), '#5a2a14')
    coins(p, RIM + 2)
    front = box(26, RIM + 4, 688, 136, 14)
    with relief(p, 60):
        p.path(front, WOOD)
    with p.group(clip=front):
        for y in (RIM + 50, RIM + 92):
            p.line(f'M0 {y}H740', '#4a2410', 5, 0.7)
            p.line(f'M0 {y+4}H740', '#e0a468', 3, 0.5)
        p.texture(front, 'grainH', 0.34)
    gilded(p, box(20, RIM, 700, 20, 6), True)
    for x in (64, 628):
        with relief(p, 24):
            p.path(box(x, RIM - 4, 48, 146, 6), '#e0ac4c')
        for y in (30, 74, 118):
            stud(p, x + 24, RIM + y, 7)
    # it is still half in the sand
    for x, y, w, h in ((112, 566, 110, 54), (606, 552, 132, 68), (360, 590, 350, 30)):
        heap(p, x, y, w, h, SAND)
    return p


def bake(folder):
    for name, pic in ('offer-case', case()), ('offer-chest', chest()):
        atlas = Atlas(name, round(CANVAS * STORED))
        atlas.add('open', pic.image(STORED))
        atlas.save(folder)
