"""What bakers and confectioners make."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import limb, ribbon
from things import painted
from things.materials import CREAM, glass, glowing
from things.nature import BRICK, BROWN, CHINA, CRUMB, HONEY, SAGE, bitten, speckles

CRUST = '#c98a44'
LOAF = (-186, 280), (-200, 40), (-246, -60), (-232, -190), (-110, -262), (110, -262), (232, -190), (246, -60), (200, 40), (186, 280), (0, 290)


# ================================================================ bread
def slice_of_bread(x, y, s, slim):
    return smooth([(x + u * s * slim, y + v * s) for u, v in LOAF], True)


@painted
def bread(p):
    """one slice is cut, and leans away"""
    with relief(p, 330, 0.5, 0.45):
        for k in range(34, -1, -1):
            p.path(slice_of_bread(450 + k * 8.4, 580 - k * 6, 1.16, 0.84), CRUST)
        for k in range(4):  # where it was slashed, it has risen
            x, y = 480 + k * 74, 262 - k * 49
            p.path(ribbon([(x - 80, y + 66, 4), (x + 10, y + 18, 56), (x + 110, y + 40, 50), (x + 160, y + 130, 6)]), lt(CRUST, 0.5), 'filter="url(#b4)"')
            p.path(ribbon([(x - 74, y + 84, 2), (x + 16, y + 42, 13), (x + 106, y + 64, 13), (x + 150, y + 140, 2)]), dk(CRUST, 0.45), 'filter="url(#b4)" opacity=".7"')
    face = slice_of_bread(450, 582, 1.06, 0.82)
    p.path(face, dk(CRUMB, 0.1))
    slant = lambda x, s: smooth([(x + u * 0.88 * s + v * 0.1, 606 + v * s) for u, v in LOAF], True)  # cut, it leans to the left
    with p.group(clip=face):
        soft(p, slant(352, 1.12), '#6a3a24', 0.75, 10)
    with relief(p, 60, 0.5, 0.5):
        p.path(slant(304, 1.12) + slant(276, 1.12), dk(CRUST, 0.14))
    inner = slant(276, 1.01)
    p.path(inner, p.lin((0, lt(CRUMB, 0.4)), (1, dk(CRUMB, 0.08)), to=(0.6, 1)))
    speckles(p, inner, (40, 300, 520, 900), 70, 13, dk(CRUMB, 0.3), 0.45)


@painted
def baguette_bread(p):
    """did not come home whole"""
    c, crumb = '#dc9842', '#f0dfba'
    with p.group(tf='translate(500,500) rotate(-45) scale(.95,1.1)'):
        loaf = smooth([(-640, 0), (-590, -70), (-420, -118), (0, -134), (380, -124), (530, -104), (556, -50), (524, -10), (560, 40), (530, 108), (380, 124), (0, 134), (-420, 118), (-590, 70)], True)
        with relief(p, 210, 0.5, 0.35):
            p.path(loaf, p.lin((0, lt(c, 0.12)), (0.5, c), (1, dk(c, 0.16))))
        with relief(p, 60, 0.4, 0.4):
            p.path(smooth([(530, -104), (600, -86), (640, -40), (606, 0), (640, 50), (590, 92), (530, 108), (500, 40), (490, -40)], True), crumb)
        for _ in range(16):
            x, y = p.r.uniform(520, 610), p.r.uniform(-70, 70)
            p.path(oval(x, y, p.r.uniform(5, 13), p.r.uniform(5, 15)), '#c09a66', 'opacity=".7"')
        for k in range(5):
            x = -440 + k * 196
            d = smooth([(x - 76, 70), (x - 40, -10), (x + 40, -78), (x + 118, -100), (x + 104, -30), (x + 40, 40), (x - 30, 84)], True)
            with relief(p, 50, 0.5, 0.5):
                p.path(d, p.lin((0, '#ecd3a0'), (1, lt(c, 0.24)), to=(0.4, 1)))
        with p.group(clip=loaf):
            for _ in range(150):
                p.path(oval(p.r.uniform(-620, 500), p.r.gauss(-50, 40), p.r.uniform(3, 9), p.r.uniform(3, 7)), '#f6ead0', 'opacity=".5"')


@painted
def croissant(p):
    """rolled up out of one sheet of dough, with its tips bent together"""
    c = '#d09448'
    for x, y in ((760, 860), (850, 800), (790, 930)):
        with relief(p, 20):
            p.path(smooth([(x - 26, y), (x, y - 16), (x + 28, y + 4), (x, y + 14)], True), c)
    for k in (0, 6, 1, 5, 2, 4, 3):
        turn, wide = math.radians(4 - 42 * k), (70, 120, 172, 196, 172, 124, 74)[k]
        at = lambda r, a: (590 + math.cos(turn + a) * (276 + r * wide), 580 + math.sin(turn + a) * (276 + r * wide))
        d = smooth([at(1.02, -0.2), at(1.02, 0.2), at(0.7, 0.47), at(0, 0.58), at(-1, 0.46), at(-1, -0.46), at(0, -0.58), at(0.7, -0.47)], True)
        soft(p, d, '#4a2418', 0.4, 4)
        with relief(p, 190, 0.5, 0.45):
            p.path(d, p.rad((0, lt(c, 0.32)), (0.45, c), (1, mix(c, BROWN, 0.62)), at=(0.46, 0.42, 0.62)))
        with p.group(clip=d):  # its leaves of dough
            for q in (-0.44, -0.3, -0.14, 0.02, 0.18, 0.33, 0.46):
                p.path(ribbon([(*at(1.05, q * 0.7), 2), (*at(0.2, q), 13), (*at(-1.05, q * 0.8), 2)]), dk(c, 0.45), 'opacity=".32"')
                p.path(ribbon([(*at(1.05, q * 0.7 + 0.04), 2), (*at(0.2, q + 0.05), 12), (*at(-1.05, q * 0.8 + 0.05), 2)]), lt(c, 0.7), 'opacity=".36"')


@painted
def pretzel(p):
    """bakers know by its crack whether it was a good day"""
    c = '#c27a3e'
    arm = [(240, 770, 80), (380, 660, 102), (500, 510, 106), (600, 350, 110), (740, 220, 118), (870, 270, 132), (900, 440, 146), (820, 640, 166), (680, 770, 184), (500, 806, 192)]
    other = [(1000 - x, y, w) for x, y, w in arm]
    with relief(p, 130, 0.55, 0.45):
        for half in (arm, other):
            p.path(limb(half[::-1]) + oval(500, 806, 96, 96), c)
        for half, below in ((arm, other), (other, arm)):  # they lie across
            with p.group(clip=limb(below[::-1])):
                p.path(limb(half[4::-1]), '#4a2014', 'filter="url(#b10)" opacity=".8"')
            p.path(limb(half[4::-1]), c)
            p.path(ribbon([(x - w * 0.2, y - w * 0.24, w * 0.2) for x, y, w in half[:5]]), lt(c, 0.5), 'filter="url(#b4)" opacity=".6"')
    with relief(p, 40, 0.3, 0.4):
        p.path(ribbon([(350, 806, 4), (430, 836, 44), (560, 840, 48), (670, 800, 4)]), CRUMB)
    for x, y, a in ((120, 400, 10), (170, 270, 40), (270, 216, 0), (380, 300, 60), (160, 560, 30), (280, 700, 20), (610, 350, 30), (700, 230, 50), (820, 230, 10), (900, 360, 30), (890, 540, 70), (770, 690, 15), (590, 600, 40), (430, 590, 0), (300, 720, 50), (700, 700, 0)):
        p.path(box(x - 12, y - 6, 32, 30, 7), '#5a2c1c', f'opacity=".5" transform="rotate({a} {x} {y})"')
        p.path(box(x - 16, y - 14, 31, 29, 7), '#f3eadb', f'transform="rotate({a} {x} {y})"')


@painted
def sandwich(p):
    """for the way"""
    crust, bread = '#c88a42', '#f0d8a4'
    line = lambda y, swing=0, n=13: [(72 + 856 * k / (n - 1), y + 170 * (1 - abs(k / (n - 1) - 0.5) * 2) ** 0.9 + (swing if k % 2 else -swing)) for k in range(n)]

    def slab(y, c, width, swing=0, n=13, size=60):
        with relief(p, size, 0.5, 0.45):
            p.path(poly([(60, y), (500, y - 160), (940, y)]), c)
            p.line(smooth(line(y, swing, n)), c, width)

    for layer in ((660, crust, 120, 0, 13, 90), (640, bread, 76), (590, '#d69a8c', 50, 12), (556, '#e6bc58', 34)):
        slab(*layer)
    with relief(p, 40, 0.5, 0.5):
        p.path(poly(((560, 700), (760, 630), (690, 800))), '#e6bc58')
    with relief(p, 60, 0.5, 0.45):
        for x, y in ((180, 560), (360, 640), (600, 660), (800, 580)):
            p.path(oval(x, y, 110, 36), '#c2513f')
    slab(490, '#8aa650', 56, 18, 21, 40)
    slab(420, crust, 110, size=90)
    top = smooth([(60, 370), (120, 300), (420, 170), (500, 150), (590, 170), (880, 300), (940, 372), (880, 430), (590, 560), (500, 580), (410, 560), (120, 430)], True)
    with relief(p, 60, 0.4, 0.5):
        p.path(top, lt(crust, 0.1))
    face = smooth([(110, 366), (160, 306), (430, 196), (500, 184), (570, 196), (840, 306), (890, 368), (840, 416), (570, 522), (500, 538), (430, 522), (160, 416)], True)
    p.path(face, p.lin((0, lt(bread, 0.3)), (1, bread)))
    with p.group(clip=face):
        for _ in range(90):
            p.path(oval(p.r.uniform(100, 900), p.r.uniform(190, 530), p.r.uniform(5, 15), p.r.uniform(3, 9)), '#c8a46c', 'opacity=".5"')
    soft(p, oval(540, 372, 90, 30), '#6a4a34', 0.4, 10)
    with relief(p, 70, 0.5, 0.45):
        bar(p, [(500, 350, 18), (512, 60, 18)], '#d2b486')
        p.path(oval(504, 270, 84, 66), '#8f9450')
    p.path(oval(532, 256, 20, 16), '#b8503e')


# ================================================================ cakes
@painted
def pie(p):
    """of cherries; it boiled over a little"""
    crust, fruit, tin = '#e2a044', '#8c3a40', '#dcd6c6'
    for x, y, k in ((460, 340, 1), (600, 360, 0.7)):
        soft(p, ribbon([(x, y, 20 * k), (x - 46, y - 90 * k, 90 * k), (x + 34, y - 190 * k, 84 * k), (x + 10, y - 300 * k, 6)]), '#f4eee2', 0.6, 10)
    dish = 'M60 610L170 880Q180 910 220 918Q500 960 780 918Q820 910 830 880L940 610Z'
    with relief(p, 200, 0.5, 0.4):
        p.path(dish, tin)
    with p.group(clip=dish):
        p.line('M150 846Q500 930 850 846', '#6c8aa2', 26)
    with relief(p, 110, 0.5, 0.45):
        p.path(oval(500, 590, 440, 200), crust)
        for k in range(30):
            a = k * math.pi / 15
            p.path(oval(500 + 430 * math.cos(a), 600 + 190 * math.sin(a), 58, 46), crust)
    for k in range(30):
        a = (k + 0.5) * math.pi / 15
        p.line(f'M{500+math.cos(a)*400:.0f} {596+math.sin(a)*172:.0f}L{500+math.cos(a)*462:.0f} {602+math.sin(a)*212:.0f}', dk(crust, 0.5), 10, 0.4)
    top = oval(500, 566, 372, 152)
    p.path(top, p.lin((0, dk(fruit, 0.2)), (1, fruit)))
    with p.group(clip=top):
        for k in range(40):
            x, y = p.r.uniform(140, 860), p.r.uniform(420, 710)
            p.path(oval(x, y, 34, 24), p.rad((0, lt(fruit, 0.4)), (1, dk(fruit, 0.2)), at=(0.36, 0.3, 0.8)))
        for way in (-1, 1):
            with relief(p, 60, 0.6, 0.5):
                for k in range(-3, 4):
                    x = 500 + k * 150
                    p.path(ribbon([(x - way * 210, 400, 60), (x, 540, 68), (x + way * 210, 740, 72)]), lt(crust, 0.12))
    with relief(p, 40, 0.5, 0.5):
        p.path(smooth([(640, 700), (730, 680), (770, 740), (760, 830), (736, 860), (716, 820), (706, 770), (676, 790), (656, 760)], True), fruit)


def _strawberry(p, c):
    soft(p, oval(560, 350, 150, 40), '#8a5a4a', 0.5, 10)
    d = smooth([(520, 34), (640, 90), (690, 220), (650, 330), (540, 366), (430, 340), (380, 230), (420, 100)], True)
    with relief(p, 230, 0.5, 0.35):
        p.path(d, glowing(p, c))
    for row, n in enumerate((2, 3, 4, 3)):
        for k in range(n):
            x, y = 532 + (k - (n - 1) / 2) * 76, 110 + row * 66
            p.path(oval(x + 3, y + 4, 12, 15), dk(c, 0.5), 'opacity=".6"')
            p.path(oval(x, y, 8, 12), '#ecc97c')


@painted
def shortcake(p):
    """a finger has been in the cream"""
    sponge, red, white = '#dfa95e', '#cc4434', '#f3e8d6'
    side = 'M90 520L850 436V860Q850 880 830 884L110 966Q88 966 88 944Z'
    with relief(p, 110, 0.45, 0.35):
        p.path(poly(((850, 420), (924, 310), (924, 730), (850, 880))), dk(white, 0.14))
    with relief(p, 130, 0.45, 0.4):
        p.path(side, sponge)
        with p.group(clip=side):
            p.line('M60 760L880 664', white, 110)
            for k in range(4):
                x = 190 + k * 186
                p.path(oval(x, 748 - k * 22, 70, 46), red)
                p.path(oval(x, 752 - k * 22, 36, 24), '#eea590')
    with p.group(clip=side):
        for _ in range(46):
            x, y, s = p.r.uniform(100, 840), p.r.choice((p.r.uniform(580, 660), p.r.uniform(830, 930))), p.r.uniform(5, 11)
            p.path(oval(x, y - (x - 90) * 0.1, s * 1.3, s), dk(sponge, 0.35), 'opacity=".5"')
    with relief(p, 90, 0.4, 0.4):
        p.path(smooth([(84, 500), (300, 370), (560, 240), (700, 206), (850, 240), (930, 300), (926, 400), (870, 440), (846, 500), (780, 470), (690, 486), (640, 560), (580, 500), (480, 516), (400, 590), (330, 534), (220, 546), (110, 580)], True), white)
        for k in range(5):
            p.path(oval(700 + k * 52, 216 + k * 26 - (k == 0) * 6, 50, 46), white)
    soft(p, ribbon([(210, 484, 10), (330, 440, 50), (450, 420, 4)]), '#a88a78', 0.7, 4)
    soft(p, ribbon([(220, 506, 6), (340, 466, 26), (450, 446, 10)]), '#fff6e6', 0.9, 4)
    _strawberry(p, red)


def _berry(p, x, y, c):
    with relief(p, 80, 0.45, 0.4):
        p.path(smooth([(x, y - 96), (x + 44, y - 40), (x + 50, y + 6), (x, y + 30), (x - 50, y + 6), (x - 44, y - 40)], True), c)
    for u, v in ((-14, -46), (16, -40), (-24, -12), (4, -14), (28, -8)):
        p.path(oval(x + u, y + v, 5, 7), '#efcf98')


@painted
def birthday_cake(p):
    """one berry short: nobody knows anything"""
    sponge, icing, berry = '#d9a468', '#f5e6cd', '#bd4640'
    soft(p, oval(500, 170, 180, 90), '#ffd27a', 0.3, 24)
    with relief(p, 240, 0.5, 0.35):
        p.path('M130 500V880Q160 980 500 984Q840 980 870 880V500Z', sponge)
        p.path('M130 690Q500 800 870 690V760Q500 870 130 760Z', berry)
    p.texture('M130 500V880Q160 980 500 984Q840 980 870 880V500Z', 'rough', 0.3)
    drips = 'M120 480C120 380 300 340 500 340S880 380 880 480V600Q870 660 830 640T770 680Q740 750 690 730T640 690Q590 680 570 730T490 770Q440 760 430 720T340 700Q300 760 250 730T210 650Q150 690 120 600Z'
    with relief(p, 130, 0.45, 0.4):
        p.path(drips, icing)
    p.path(oval(500, 470, 350, 108), lt(icing, 0.5))
    p.path(oval(590, 546, 52, 24), dk(icing, 0.22))
    p.path(oval(594, 552, 42, 16), mix(icing, berry, 0.6))
    berries = [(500 + 300 * math.cos(a), 462 + 92 * math.sin(a)) for a in (3.5, 4.1, 5.3, 5.9, 3.0, 2.45, 1.85, 0.55)]
    candles = ((400, 440, '#7b9cb0'), (510, 470, '#cf8a96'), (610, 440, '#d8aa58'))
    for x, y in berries[:4]:
        _berry(p, x, y, berry)
    for x, y, c in candles:
        with relief(p, 40):
            p.path(box(x - 25, y - 230, 50, 240, 12), c)
        for k in range(4):
            p.line(f'M{x-20} {y-176+k*52}L{x+20} {y-200+k*52}', CREAM, 13, 0.85)
        p.line(f'M{x} {y-230}v-30', '#4a3638', 11)
        p.path(f'M{x} {y-400}Q{x+54} {y-310} {x+36} {y-276}Q{x} {y-236} {x-36} {y-276}Q{x-50} {y-310} {x} {y-400}Z', p.rad((0, '#fff4cc'), (0.5, '#ffd880'), (1, '#e08c40'), at=(0.5, 0.7, 0.6)))
    for x, y in berries[4:]:
        _berry(p, x, y, berry)


@painted
def cupcake(p):
    """with a clover of marzipan"""
    cream, paper, cake = '#ecd5c6', '#7f9fae', '#c08a54'
    with relief(p, 300, 0.5, 0.35):
        p.path(oval(500, 560, 350, 120), cake)
    case = [(500 + 330 * math.sin(k * math.pi / 16), 570 + 60 * math.cos(k * math.pi / 16)) for k in range(-8, 9)]
    foot = [(500 + 240 * math.sin(k * math.pi / 16), 900 + 54 * math.cos(k * math.pi / 16)) for k in range(-8, 9)]
    with relief(p, 260, 0.45, 0.35):
        for k in range(16):
            p.path(poly((case[k], case[k + 1], foot[k + 1], foot[k])), (mix(paper, CHINA, 0.75), paper)[k % 2])
            if k % 2:
                p.line(poly((case[k], foot[k]), False), dk(paper, 0.4), 7, 0.5)
    for y, w, h in ((476, 344, 190), (340, 258, 180), (214, 160, 170)):  # piped in one go
        d = smooth([(500 - w, y + 10), (500 - w * 0.86, y - h * 0.4), (500, y - h * 0.5), (500 + w * 0.86, y - h * 0.5), (500 + w, y - 10), (500 + w * 0.8, y + h * 0.4), (500, y + h * 0.56), (500 - w * 0.8, y + h * 0.48)], True)
        soft(p, oval(510, y + h * 0.4, w * 0.86, h * 0.3), '#7a4a48', 0.4, 10)
        with relief(p, 150, 0.42, 0.45, '#6a4058'):
            p.path(d, cream)
        with p.group(clip=d):
            for k in range(-3, 4):
                x = 500 + k * w * 0.3
                p.path(ribbon([(x + 60, y - h * 0.5, 2), (x + 20, y, 20), (x - 40, y + h * 0.56, 4)]), '#9a6a6c', 'filter="url(#b4)" opacity=".34"')
    for x, y, a, c in ((270, 460, 30, BRICK), (390, 530, -20, SAGE), (560, 510, 60, HONEY), (710, 460, 10, BRICK), (350, 330, 70, HONEY), (500, 380, 0, SAGE), (640, 330, -50, BRICK), (440, 220, 20, BRICK), (570, 230, 80, HONEY)):
        u, v = math.cos(a) * 22, math.sin(a) * 22
        p.line(f'M{x-u:.0f} {y-v+6:.0f}L{x+u:.0f} {y+v+6:.0f}', '#7a4a48', 20, 0.4)
        p.line(f'M{x-u:.0f} {y-v:.0f}L{x+u:.0f} {y+v:.0f}', c, 19)
    with relief(p, 60, 0.5, 0.45):
        p.path(''.join(oval(500 + math.cos(a) * 46, 98 + math.sin(a) * 42, 46, 42) for a in (0.8, 2.35, 3.9, 5.5)), '#8fa35c')
    p.line('M464 64L536 132M536 64L464 132', dk('#8fa35c', 0.4), 7, 0.6)


@painted
def pancakes(p):
    """for Sunday: butter, syrup and two blueberries"""
    c, syrup = '#dba250', '#9c5c2c'
    for k in range(5):
        x, y, w = 500 + (0, 22, -16, 14, -6)[k], 830 - k * 108, 430 - k * 7
        if k:
            soft(p, oval(x, y + 22, w * 0.93, 140), '#5a2c1c', 0.5, 10)
        with relief(p, 110, 0.4, 0.4):
            p.path(oval(x, y, w, 150) + f'M{x-w} {y-46}V{y}H{x+w}V{y-46}Z' + oval(x, y - 46, w, 150), '#f3dca8')
        p.path(oval(x, y - 52, w * 0.985, 140), p.rad((0, lt(c, 0.16)), (0.7, c), (0.93, dk(c, 0.24)), (1, lt(c, 0.3))))
    with relief(p, 60, 0.45, 0.55):
        p.path('M190 380C170 300 330 262 500 262C690 262 830 300 820 380C816 430 790 420 784 480C780 560 790 640 752 640C712 640 726 540 716 500C700 450 640 470 620 500C600 540 616 760 570 764C520 764 540 600 524 530C510 480 420 470 396 460C360 450 370 560 330 556C290 550 310 450 280 430C240 410 200 420 190 380Z', syrup)
    soft(p, ribbon([(250, 370, 4), (330, 310, 26), (460, 286, 4)]), '#f0c080', 0.7, 4)
    with relief(p, 60, 0.35, 0.5):
        p.path(poly(((380, 300), (520, 240), (660, 300), (660, 344), (520, 410), (380, 344))), '#e6c26a', 'stroke="#e6c26a" stroke-width="20" stroke-linejoin="round"')
        p.path(poly(((380, 300), (520, 240), (660, 300), (520, 362))), '#f6e2a4', 'stroke="#f6e2a4" stroke-width="16" stroke-linejoin="round"')
    for x, y in ((716, 300), (776, 342)):
        with relief(p, 70, 0.5, 0.4):
            p.path(oval(x, y, 46, 44), '#5f6688')
        p.path(''.join(leaf(x + 6, y - 10, 24, a * 1.257, 0.5) for a in range(5)), '#3c4060')


@painted
def waffle(p):
    """the butter has begun to slide"""
    c = '#d99b4a'
    corners = (36, 450), (530, 150), (964, 420), (470, 780)
    at = lambda u, v: tuple((corners[0][i] * (1 - u) + corners[1][i] * u) * (1 - v) + (corners[3][i] * (1 - u) + corners[2][i] * u) * v for i in (0, 1))
    patch = lambda a, b, e, f: [at(a, b), at(e, b), at(e, f), at(a, f)]
    with relief(p, 70, 0.55, 0.4):
        p.path(poly(((36, 450), (964, 420), (960, 500), (470, 864), (40, 530))), dk(c, 0.24), f'stroke="{dk(c, 0.24)}" stroke-width="30" stroke-linejoin="round"')
    with relief(p, 60, 0.45, 0.45):
        p.path(poly(corners), c, f'stroke="{c}" stroke-width="30" stroke-linejoin="round"')
    for i in range(5):
        for j in range(5):
            a, b, e, f = 0.05 + i * 0.186, 0.05 + j * 0.186, 0.19 + i * 0.186, 0.19 + j * 0.186
            q = patch(a, b, e, f)
            p.path(poly(q), dk(c, 0.5), f'stroke="{dk(c, 0.5)}" stroke-width="12" stroke-linejoin="round"')
            p.path(poly([(x, y + 24) for x, y in patch(a + 0.02, b + 0.01, e - 0.01, f - 0.02)]), dk(c, 0.12))
    syrup = '#a5602c'
    with relief(p, 40, 0.4, 0.5):
        p.path(smooth([(300, 440), (420, 340), (600, 330), (720, 420), (690, 520), (740, 640), (700, 740), (650, 640), (560, 600), (430, 610), (330, 540)], True), syrup, 'opacity=".88"')
    with relief(p, 70, 0.45, 0.45):
        p.path(poly(((390, 420), (560, 350), (670, 440), (664, 500), (500, 580), (386, 480))), '#e6c15c', 'stroke="#e6c15c" stroke-width="26" stroke-linejoin="round"')
    p.path(poly(((392, 418), (560, 350), (668, 438), (500, 512))), '#f6e3a0', 'stroke="#f6e3a0" stroke-width="16" stroke-linejoin="round"')


@painted
def doughnut(p):
    """dipped in chocolate"""
    c, glaze = '#cf9a5a', '#7a5140'
    d = oval(500, 510, 460, 450)
    hole = oval(506, 500, 128, 112)
    with relief(p, 260, 0.5, 0.45):
        p.path(d + hole, p.rad((0, lt(c, 0.2)), (0.8, c), (1, dk(c, 0.2))), 'fill-rule="evenodd"')
    edge = smooth([(500 + math.cos(k * math.pi / 9) * (396 + 26 * math.sin(k * 2.6)), 486 + math.sin(k * math.pi / 9) * (378 + 28 * math.sin(k * 2.6))) for k in range(18)], True)
    with relief(p, 210, 0.5, 0.42):
        p.path(edge + oval(506, 494, 156, 138), glaze, 'fill-rule="evenodd"')
    soft(p, ribbon([(190, 520, 6), (220, 350, 44), (380, 210, 8)]), '#f0d0b0', 0.45, 10)
    for k in range(26):
        a, q, turn = k * 2.4, (0.46, 0.62, 0.78, 0.54, 0.7)[k % 5], k * 1.9
        x, y, u, v = 500 + math.cos(a) * 440 * q, 490 + math.sin(a) * 420 * q, math.cos(turn) * 24, math.sin(turn) * 24
        p.line(f'M{x-u+3:.0f} {y-v+7:.0f}L{x+u+3:.0f} {y+v+7:.0f}', '#3a2020', 22, 0.4)
        p.line(f'M{x-u:.0f} {y-v:.0f}L{x+u:.0f} {y+v:.0f}', ('#d98a80', '#ecdcbc', '#7fa9a6', '#dcb060')[k % 4], 21)


@painted
def cookie(p):
    """still warm: nobody could wait"""
    c, dark = '#d29a5c', '#5e3e34'
    d = smooth([(490 + math.cos(k * 0.449) * (450 + 10 * math.sin(k * 2.3)), 510 + math.sin(k * 0.449) * (440 + 10 * math.cos(k * 1.7))) for k in range(14)], True)
    bites = (690, 40, 96), (800, 140, 100), (900, 250, 92)
    with relief(p, 260, 0.5, 0.45), bitten(p, *bites):
        p.path(d, glowing(p, c, '#6a3a24'))
        with p.group(clip=d):
            for x, y, r in bites:
                p.path(oval(x, y, r + 26, r + 26), lt(c, 0.5), 'filter="url(#b2)"')
        for pts in ([(110, 420), (240, 500), (300, 600), (420, 640)], [(560, 880), (600, 740), (720, 710), (840, 640)], [(330, 190), (400, 280), (520, 290)]):
            p.path(ribbon([(x, y, 3 + 13 * (0 < i < len(pts) - 1)) for i, (x, y) in enumerate(pts)]), dk(c, 0.5), 'filter="url(#b4)" opacity=".6"')
    for x, y, s, a in ((250, 320, 76, 20), (480, 420, 90, -30), (230, 690, 80, 50), (460, 800, 70, 10), (670, 590, 92, 70), (720, 800, 60, 0), (400, 590, 46, 30), (850, 480, 52, 15), (480, 170, 56, 40)):
        with p.group(tf=f'translate({x},{y}) rotate({a})'):
            soft(p, oval(6, 10, s * 1.05, s * 0.9), '#6a3a24', 0.5, 4)
        spot = [(-s, -s * 0.3), (-s * 0.2, -s * 0.8), (s * 0.8, -s * 0.5), (s * 0.9, s * 0.4), (0, s * 0.8), (-s * 0.8, s * 0.5)]
        turn = math.radians(a)
        with relief(p, 70, 0.5, 0.5):
            p.path(smooth([(x + u * math.cos(turn) - v * math.sin(turn), y + u * math.sin(turn) + v * math.cos(turn)) for u, v in spot], True), dark)


@painted
def moon_cake(p):
    """with the rabbit that lives up there"""
    c = '#d8994a'
    scallop = lambda y, rx, ry: smooth([(500 + (1 + 0.045 * math.cos(k * math.pi)) * rx * math.cos(k * math.pi / 12), y + (1 + 0.05 * math.cos(k * math.pi)) * ry * math.sin(k * math.pi / 12)) for k in range(24)], True)
    with relief(p, 150, 0.55, 0.4):
        p.path(scallop(610, 442, 340) + box(74, 370, 852, 250), dk(c, 0.04))
    for k in range(1, 12, 2):
        x, y = 500 + 424 * math.cos(k * math.pi / 12), 380 + 316 * math.sin(k * math.pi / 12)
        soft(p, ribbon([(x, y + 20, 14), (x, y + 130, 20), (x, y + 216, 6)]), dk(c, 0.6), 0.55, 4)
    with relief(p, 90, 0.5, 0.45):
        p.path(scallop(366, 450, 320), '#b06a34')
    p.path(oval(500, 366, 364, 252), dk('#b06a34', 0.35))
    with relief(p, 34, 0.5, 0.5):
        p.line(oval(500, 360, 366, 254), c, 26)
        for k in range(12):
            a = k * math.pi / 6
            p.path(oval(500 + 306 * math.cos(a), 362 + 206 * math.sin(a), 34, 24), c)
        p.path(oval(500, 400, 140, 88) + oval(390, 326, 74, 54) + oval(634, 414, 32, 28), lt(c, 0.1))
        for line in ([(400, 300, 30), (450, 240, 52), (540, 200, 10)], [(410, 320, 30), (490, 280, 52), (590, 254, 10)], [(420, 450, 40), (390, 490, 44), (350, 490, 30)], [(540, 470, 50), (500, 500, 44), (450, 502, 30)]):
            p.path(ribbon(line), lt(c, 0.1))
    p.path(oval(372, 318, 11, 11), '#6a3a24')


# ================================================================ sweets
@painted
def chocolate_bar(p):
    """just one more piece"""
    c, paper, foil = '#74503f', '#b44a46', '#cfccc4'
    with p.group(tf='rotate(45 500 500)'):
        with relief(p, 90, 0.5, 0.45):
            p.path('M150 290H560V710H20V430H150Z', c)
        for row in range(3):
            for k in range(4):
                if row or k:
                    x, y = 30 + k * 132, 300 + row * 136
                    with relief(p, 60, 0.5, 0.5):
                        p.path(box(x, y, 116, 124, 14), lt(c, 0.08))
                    p.line(box(x + 26, y + 26, 64, 72, 8), dk(c, 0.4), 7, 0.5)
        with relief(p, 60, 0.5, 0.5):
            p.path(poly([(450, 280), (500, 330), (470, 390), (520, 440), (480, 500), (530, 560), (470, 620), (500, 670), (460, 722), (640, 722), (640, 280)]), foil)
        for x, y in ((530, 320), (560, 450), (540, 600)):
            p.path(poly(((x, y), (x + 60, y - 20), (x + 30, y + 60))), '#8f9296', 'opacity=".5"')
        with relief(p, 90, 0.5, 0.45):
            p.path(box(570, 268, 400, 464, 18), paper)
        p.path(box(640, 268, 26, 464) + box(880, 268, 26, 464), '#e0bf78')
        p.path(''.join(leaf(772, 500, 96, a, 0.56) for a in (0, 1.57, 3.14, 4.71)), '#ecd8a8')


@painted
def candy(p):
    """in waxed paper, twisted at both ends"""
    red, paper = '#c8403c', '#f0dfc2'
    with p.group(tf='rotate(45 500 500)'):
        for side in (-1, 1):
            edge = [(500 + side * x, 500 + y) for x, y in ((430, -190), (500, -176), (486, -112), (556, -84), (526, -30), (566, 22), (520, 70), (546, 126), (476, 146), (440, 196))]
            neck = [(500 + side * 226, 500 + y * 5) for y in range(-5, 5)]
            with relief(p, 60, 0.5, 0.4):
                for k in range(9):
                    p.path(poly((neck[k], edge[k], edge[k + 1], neck[k + 1])), (paper, dk(paper, 0.2))[k % 2])
                    a, b = ([(u + (x - u) * q, v + (y - v) * q) for q in (0.66, 0.84)] for (u, v), (x, y) in zip(neck[k : k + 2], edge[k : k + 2]))
                    p.path(poly((a[0], a[1], b[1], b[0])), (red, dk(red, 0.2))[k % 2])
        d = smooth([(236, 500), (286, 350), (410, 270), (590, 270), (714, 350), (764, 500), (714, 650), (590, 730), (410, 730), (286, 650)], True)
        with relief(p, 280, 0.5, 0.3):
            p.path(d, paper)
            with p.group(clip=d):
                for k in range(-4, 5):
                    p.path(ribbon([(440 + k * 112, 240, 40), (510 + k * 112, 420, 62), (490 + k * 112, 590, 62), (570 + k * 112, 760, 40)]), red)
                soft(p, oval(600, 620, 150, 90), '#e88a5c', 0.5, 24)
        for side in (-1, 1):  # the paper is pulled together
            for y in (-110, -50, 10, 70, 120):
                p.line(f'M{500+side*256} {500+y*.3:.0f}Q{500+side*200} {500+y*.8:.0f} {500+side*p.r.randint(120, 170)} {500+y*1.3:.0f}', dk(red, 0.5), 8, 0.35)
        soft(p, ribbon([(330, 420, 6), (420, 340, 40), (560, 322, 6)]), '#fff2dc', 0.65, 4)


@painted
def lollipop(p):
    """three ropes of boiled sugar, rolled up together"""
    x, y, pitch = 410, 410, 192
    with relief(p, 50):
        bar(p, [(600, 620, 56), (936, 960, 56)], '#c9a273')

    def spiral(shift, up=0):
        for k in range(4, 62):
            a, r = (k / 24 - shift) * 2 * math.pi, pitch * k / 24
            yield x + math.cos(a) * r - up, y + math.sin(a) * r - up

    disc = oval(x, y, 382, 382)
    with relief(p, 180, 0.5, 0.35):
        p.path(disc, '#c75868')
        with p.group(clip=disc):
            for k, c in enumerate(('#c75868', CREAM, '#6fa5a6')):
                p.line(smooth([*spiral(k / 3)]), c, pitch / 3 + 2)
            soft(p, oval(560, 570, 190, 150), '#f0b060', 0.35, 24)
    with p.group(clip=disc):
        for k in range(3):
            p.line(smooth([*spiral((k + 0.5) / 3)]), '#5a2834', 15, 0.5, 'filter="url(#b4)"')
            p.line(smooth([*spiral(k / 3, 9)]), '#fff0dc', 14, 0.42, 'filter="url(#b4)"')


@painted
def ice_cream(p):
    """who was to watch it has tried it"""
    c = '#f0deb4'
    p.path(oval(500, 420, 340, 84), '#b9c6c4', 'opacity=".6"')
    scoop = smooth([(500, 100), (660, 140), (760, 270), (790, 410), (740, 500), (500, 540), (260, 500), (210, 410), (240, 270), (340, 140)], True)
    with relief(p, 330, 0.45, 0.4):
        p.path(scoop, c)
    with p.group(clip=scoop):
        for x, y, u in ((330, 250, 90), (420, 190, 120), (300, 340, 130), (470, 300, 110)):  # how the scoop went through it
            p.path(ribbon([(x, y, 2), (x + u * 0.5, y - 16, 13), (x + u, y - 8, 2)]), dk(c, 0.4), 'opacity=".3"')
        soft(p, oval(690, 268, 104, 92), '#9a7048', 0.6, 10)
        p.path(oval(694, 264, 92, 80), p.lin((0, dk(c, 0.32)), (1, lt(c, 0.3))))
        for k in range(9):
            p.path(oval(p.r.uniform(270, 600), p.r.uniform(180, 400), 8, 7), '#7a5038', 'opacity=".6"')
    bowl = 'M146 420C170 600 300 690 450 710C480 760 470 830 440 860C330 880 270 900 266 930Q500 1010 734 930C730 900 670 880 560 860C530 830 520 760 550 710C700 690 830 600 854 420Q500 560 146 420Z'
    p.path(bowl, '#a9c3c8', 'opacity=".75"')
    glass(p, bowl, 210)
    with p.group(clip=bowl):
        soft(p, 'M190 400H810Q760 640 500 640Q240 640 190 400Z', c, 0.75, 10)
    p.path(ribbon([(146, 420, 16), (300, 478, 22), (500, 498, 24), (700, 478, 22), (854, 420, 16)]), '#eef0e8')
    soft(p, ribbon([(220, 500, 6), (290, 600, 36), (400, 670, 6)]), '#fffaf0', 0.8, 4)
    with relief(p, 50, 0.45, 0.45):  # it is melting
        p.path(ribbon([(640, 430, 120), (650, 500, 70), (656, 590, 46), (656, 640, 60)]) + oval(656, 640, 31, 36), c)
    p.line('M520 100Q530 40 610 30', '#7a5a3a', 15)
    with relief(p, 110, 0.5, 0.35):
        p.path(oval(500, 126, 84, 78), glowing(p, '#b93a40'))


@painted
def custard(p):
    """wobbles"""
    c, sauce = '#e6c47c', '#a5602e'
    with relief(p, 90, 0.5, 0.4):
        p.path(oval(500, 650, 470, 144), CHINA)
    p.line(oval(500, 640, 420, 112), '#6f8f98', 13, 0.8)
    with relief(p, 40, 0.4, 0.5):
        p.path(smooth([(130, 640), (300, 560), (700, 560), (880, 630), (800, 720), (560, 736), (300, 726)], True), sauce)
    d = 'M300 190C270 330 210 500 190 620Q210 690 500 700Q790 690 812 620C800 500 770 330 760 190Z'
    soft(p, oval(520, 670, 320, 50), '#4a2418', 0.5, 10)
    with relief(p, 330, 0.45, 0.35, '#7a3a28'):
        p.path(d, p.lin((0, lt(c, 0.14)), (1, c)))
        with p.group(clip=d):
            for k in range(-4, 5):  # its mould was fluted
                p.path(ribbon([(530 + k * 56, 190, 10), (515 + k * 70, 420, 22), (500 + k * 80, 700, 20)]), dk(c, 0.35), 'filter="url(#b10)" opacity=".45"')
    with relief(p, 70, 0.45, 0.5):
        p.path('M296 180C300 100 400 76 530 76C660 76 764 100 766 180C772 250 780 300 752 306C716 310 730 236 690 240C650 246 664 350 622 356C580 356 600 260 550 256C500 254 510 306 470 306C430 306 440 244 400 246C360 250 372 390 330 392C286 390 290 260 296 180Z', sauce)
    soft(p, ribbon([(350, 180, 6), (420, 126, 40), (560, 112, 6)]), '#f0c88c', 0.7, 4)


@painted
def honey_pot(p):
    """its potter has put a bee on it"""
    c, honey, wood_ = '#cf8440', '#eab548', '#a5754a'
    with relief(p, 60, 0.5, 0.45):
        bar(p, [(560, 260, 46), (700, 110, 46), (790, 30, 54)], wood_)
    d = smooth([(250, 250), (750, 250), (830, 400), (890, 590), (840, 800), (720, 950), (500, 975), (280, 950), (160, 800), (110, 590), (170, 400)], True)
    with relief(p, 400, 0.5, 0.35):
        p.path(d, glowing(p, c, '#4a2424'))
    p.texture(d, 'rough', 0.25)
    with relief(p, 60, 0.5, 0.45):
        p.path(oval(500, 216, 316, 92), lt(c, 0.1))
    p.path(oval(500, 214, 262, 62), dk(honey, 0.34))
    p.path(oval(500, 226, 240, 48), honey)
    p.path(ribbon([(560, 236, 70), (600, 196, 60), (640, 158, 40)]), wood_)
    with relief(p, 70, 0.4, 0.5, '#7a3a18'):  # it runs down
        p.path('M250 240Q330 300 500 296Q680 296 760 230Q830 250 806 330C800 400 806 470 770 472C730 470 740 400 730 360C720 330 690 330 684 380C680 480 690 640 650 644C606 640 620 480 612 400C606 350 560 350 552 390C546 440 550 480 520 480C486 478 496 420 488 380C480 350 440 346 424 380C410 440 420 560 380 560C336 556 356 440 336 370C320 320 250 330 222 300Q206 250 250 240Z', honey)
    for x, y, h in ((636, 400, 170), (366, 400, 100)):
        soft(p, ribbon([(x, y, 4), (x - 2, y + h * 0.6, 14), (x, y + h, 4)]), '#fbe6b0', 0.8, 4)
    with relief(p, 50, 0.5, 0.5):
        for x, a in ((440, -0.6), (540, 0.6)):
            p.path(leaf(490 + math.copysign(16, a), 770, 130, -1.57 + a, 0.34), lt(c, 0.62))
        p.path(oval(490, 800, 92, 66), HONEY)
    for x in (456, 500, 544):
        p.line(f'M{x} {742+abs(x-490)*.2:.0f}Q{x+12} 800 {x} {858-abs(x-490)*.2:.0f}', '#5a3a30', 20)
