"""An attic at sunset: grandmother's things under the roof. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.relief import relief
from baking.stage import bake_scene

from fair_folk import folk, paper_hat
from farm_folk import BOY, GIRL
from furniture import *
from townsfolk import arm

FLOOR = 1236
EYE = (1366, 800)
RIDGE, LEFT, RIGHT = (1366, -60), (330, 930), (2402, 930)  # the gable at the far end
BEAM = '#7d5238'


def towards(point, k):
    """the same point nearer to the viewer: k = 1 at the far end"""
    return into(point, k, EYE)


def slope(p, eaves, shade):
    """one side of the roof: boards that run towards the viewer, rafters across them"""
    at = lambda t, k: towards((RIDGE[0] + (eaves[0] - RIDGE[0]) * t, RIDGE[1] + (eaves[1] - RIDGE[1]) * t), k)
    far = 3.4
    for k in range(15):
        c = mix('#8a5c42', '#6d4434', p.r.random())
        board = poly((at(k / 15, 1), at((k + 1) / 15, 1), at((k + 1) / 15, far), at(k / 15, far)))
        p.path(board, c, 'stroke="#2c1614" stroke-width="3.5" stroke-opacity=".7"')
    roof = poly((at(0, 1), at(1, 1), at(1, far), at(0, far)))
    p.texture(roof, 'rough', 0.5)
    for k, w in ((1.02, 0.035), (1.26, 0.045), (1.62, 0.06), (2.15, 0.08)):
        d = poly((at(-0.02, k), at(1.04, k), at(1.04, k + w), at(-0.02, k + w)))
        p.shadow(d, 10, 0.6, 12 if shade else -4, 20)
        p.path(d, p.lin((0, dk(BEAM, 0.1)), (0.5, lt(BEAM, 0.22 - shade * 0.2)), (1, dk(BEAM, 0.3 + shade * 0.1))))
        p.texture(d, 'grainH', 0.5)
    p.path(roof, p.lin((0, '#1a0e1e/.55'), (0.5, f'#1a0e1e/{0.15 + shade * 0.2:.2f}'), (1, f'#1a0e1e/{0.1 + shade * 0.3:.2f}')))


def round_window(p, x, y, r):
    """sunset over the fields"""
    p.path(oval(x, y, r * 2.1, r * 2.1), p.rad((0, '#ffca7a/.75'), (0.55, '#ff9f5a/.28'), (1, '#ff9f5a/0')))
    gap = oval(x, y, r, r)
    p.shadow(oval(x, y, r + 30, r + 30), 10, 0.6, 6, 12, NIGHT)
    wood(p, oval(x, y, r + 32, r + 32), '#9a6a48')
    with p.group(clip=gap):
        p.path(gap, p.lin((0, '#8a7cb0'), (0.3, '#e79a8c'), (0.52, '#ffc884'), (0.66, '#fff0b4')))
        for dy, w in ((-86, 150), (-52, 210), (-20, 120)):
            p.path(oval(x + dy, y + dy, w, 7), '#ffe0b8', 'opacity=".75"')
        p.path(oval(x + 40, y + 46, 34, 34), '#fffbe0')
        p.path(oval(x + 40, y + 46, 130, 130), p.rad((0, '#fff6c0/.8'), (1, '#ffe09a/0')))
        hill(p, [(x - r, y + 76), (x - 60, y + 52), (x + 50, y + 78), (x + r, y + 54)], '#a8748c', y + r, '#e8a88a')
        hill(p, [(x - r, y + 106), (x - 20, y + 92), (x + r, y + 112)], '#6f5a70', y + r, '#a87a78')
        foliage(p, [(x - r + 20 + k * 26, y + 122 + k % 3 * 9, 18) for k in range(13)], 8, ('#3a2a44', '#5a4054', '#8a5c5c', '#c48a62', '#f0b878'))
        p.line(gap, '#2a1424', 16, 0.5, 'filter="url(#b4)"')
    for d in (box(x - 7, y - r, 14, 2 * r), box(x - r, y - 7, 2 * r, 14)):
        wood(p, d, '#a87850', 'V')


def gable(p):
    wall = poly((RIDGE, LEFT, (LEFT[0], FLOOR), (RIGHT[0], FLOOR), RIGHT))
    boards(p, wall, LEFT[0], RIGHT[0], '#a06e50', 74, y=(RIDGE[1], FLOOR), vary=0.3)
    p.path(wall, p.rad((0, '#ffc27a/.42'), (0.45, '#c4705a/.10'), (1, '#1a0e1e/.62'), at=(0.5, 0.42, 0.62)))
    round_window(p, 1366, 400, 168)
    for a in (LEFT, RIGHT):  # low walls at the sides
        d = poly((a, (a[0], FLOOR), towards((a[0], FLOOR), 3.2), towards(a, 3.2)))
        p.path(d, p.lin((0, '#7a4f3c'), (1, '#593a34')))
        p.texture(d, 'plaster', 0.5)
        p.path(d, p.lin((0, '#1a0e1e/.6'), (0.3, '#1a0e1e/.15'), (1, '#1a0e1e/.45')))
    wood(p, box(LEFT[0], FLOOR - 30, RIGHT[0] - LEFT[0], 34), '#6d4434')


def chimney(p, x, w):
    """the kitchen's chimney on its way up"""
    d = poly(((x, x - 1440), (x + w, x + w - 1440), (x + w, FLOOR + 20), (x, FLOOR + 20)))
    p.shadow(d, 24, 0.6, 22, 6)
    p.path(d, '#4c2a28')
    with p.group(clip=d):
        for row in range(36):
            for k in range(-1, 7):
                a, y = x + k * 52 + row % 2 * 26, 230 + row * 29
                c = mix('#a85a44', p.r.choice(('#7d4038', '#c4805e', '#8f5a50')), p.r.random() * 0.8)
                p.path(box(a + 2, y + 2, 48, 25, 4), p.lin((0, lt(c, 0.15)), (1, dk(c, 0.2))))
        p.texture(d, 'rough', 0.5)
        p.path(d, p.lin((0, '#ffc27a/.30'), (0.3, '#ffc27a/0'), (1, '#1a0e1e/.6'), to=(1, 0)))


def wardrobe(p):
    """both doors stand open: shelves on the left, clothes on the right"""
    x, w, y, foot, c = 560, 470, 690, FLOOR + 46, '#7a4636'
    p.shadow(box(x, y, w, foot - y), 24, 0.65, 24, 10, NIGHT)
    wood(p, box(x, y, w, foot - y, 6), c, 'V')
    inner = box(x + 24, y + 34, w - 48, foot - y - 80)
    p.path(inner, p.lin((0, '#1c0f14'), (1, '#4a2a26')))
    p.texture(inner, 'grainV', 0.5)
    half = x + 222
    for k, (colour, length) in enumerate((('#5d6f94', 330), ('#b56a6a', 390), ('#7d8a5c', 300), ('#c99a52', 360), ('#7a5a84', 340))):
        a = half + 24 + k * 34
        d = f'M{a+14} {y+62}Q{a-10} {y+74} {a-6} {y+110}L{a-14} {y+length}Q{a+16} {y+length+14} {a+44} {y+length}L{a+36} {y+110}Q{a+38} {y+74} {a+14} {y+62}Z'
        p.shadow(d, 4, 0.6, 5, 4)
        cloth(p, d, colour, 14)
        p.line(f'M{a+12} {y+66}q-6 -12 4 -16', '#b9a27a', 4)
    metal(p, box(half + 12, y + 52, 202, 9, 4), BRASS, (0, 1))
    wood(p, box(half - 6, y + 34, 18, foot - y - 80), dk(c, 0.1), 'V')
    for shelf in (860, 1010, 1160):
        p.path(box(x + 24, shelf + 16, 192, 26), p.lin((0, '#0a0508/.7'), (1, '#0a0508/0')))
        wood(p, box(x + 20, shelf, 198, 16, 3), lt(c, 0.25))
    for a, b in ((x, x - 104), (x + w, x + w + 104)):  # the doors, seen at an angle
        d = poly(((a, y + 24), (b, y - 4), (b, foot + 22), (a, foot - 34)))
        p.shadow(d, 10, 0.5, 8, 10)
        wood(p, d, lt(c, 0.1), 'V')
        m = (a + b) / 2
        q = (b - a) * 0.32
        for top, end in ((y + 60, y + 260), (y + 300, foot - 60)):
            p.path(poly(((m - q, top + 6), (m + q, top - 10), (m + q, end + 10), (m - q, end))), dk(c, 0.28), 'stroke="#b98058" stroke-width="3" stroke-opacity=".6"')
    wood(p, f'M{x-20} {y+18}Q{x+w/2} {y-64} {x+w+20} {y+18}V{y+36}H{x-20}Z', lt(c, 0.18))
    stud(p, x + w / 2, y - 4, 14)


def rack(p):
    """shelves on the right, with boxes that nobody has opened for years"""
    x, w, y, foot, c = 1996, 372, 776, FLOOR + 26, '#8a6044'
    p.shadow(box(x, y, w, foot - y), 24, 0.5, -10, 12, NIGHT)
    p.path(box(x, y, w, foot - y), '#2c1818', 'opacity=".6"')
    for a in (x, x + w - 22):
        wood(p, box(a, y - 20, 22, foot - y + 20), c, 'V')
    for k, shelf in enumerate((900, 1060, 1216)):
        if k == 1:
            for a, b, h, colour in ((x + 30, 108, 84, '#b58a5c'), (x + 250, 90, 70, '#9c7a78')):
                wood(p, box(a, shelf - h, b, h, 3), colour, 'H', 0.2)
                wood(p, box(a - 5, shelf - h - 6, b + 10, 22, 3), lt(colour, 0.15), 'H', 0.2)
        p.shadow(box(x - 8, shelf, w + 16, 18), 4, 0.5, 3, 10)
        wood(p, box(x - 8, shelf, w + 16, 20, 3), lt(c, 0.16))


def dresser(p):
    """a low chest of drawers under the window, one drawer pulled out"""
    x, w, y, foot, c = 1130, 470, 932, FLOOR + 50, '#5d7478'
    p.shadow(box(x, y, w, foot - y), 24, 0.6, 18, 10, NIGHT)
    wood(p, box(x + 8, y + 14, w - 16, foot - y - 44, 4), c, 'V', 0.3)
    for row in range(2):
        for k in range(2):
            recess(p, x + 24 + k * 215, y + 44 + row * 122, 206, 112, c, 5, 14)
            stud(p, x + 127 + k * 215, y + 100 + row * 122, 11)
    p.path(box(x + 239, y + 44, 206, 112, 5), p.lin((0, '#0e080c'), (1, '#3a2422')))  # of the one that is pulled out
    for a in (x + 20, x + w - 60):
        wood(p, f'M{a} {foot-34}h40l-6 38h-26Z', dk(c, 0.3), 'V')
    p.path(poly(((x + 14, y - 20), (x + w - 14, y - 20), (x + w + 8, y), (x - 8, y))), lt(WALNUT, 0.4))
    wood(p, box(x - 10, y, w + 20, 24, 5), lt(WALNUT, 0.2))


def carpet(p):
    """rolled out halfway"""
    q = [(880, 1500), (1800, 1500), (2060, 1810), (640, 1810)]
    at = lambda u, v: ((q[0][0] + (q[1][0] - q[0][0]) * u) * (1 - v) + (q[3][0] + (q[2][0] - q[3][0]) * u) * v, 1500 + 310 * v)
    field = lambda a, b: poly((at(a, b), at(1 - a, b), at(1 - a, 1 - b), at(a, 1 - b)))
    p.shadow(poly(q), 10, 0.55, 6, 10)
    for a, b, c in ((0, 0, '#c9a878'), (0.012, 0.035, '#5a3a5c'), (0.075, 0.15, '#d3ac74'), (0.085, 0.175, '#96504e'), (0.16, 0.32, '#d3ac74'), (0.168, 0.34, '#48566e')):
        p.path(field(a, b), c)
    for k in range(25):
        for v in (0.09, 0.91):
            x, y = at(0.04 + k * 0.0383, v)
            p.path(poly(((x - 12, y), (x, y - 7), (x + 12, y), (x, y + 7))), '#e0b878')
    for k in range(9):
        x, y = at(0.22 + k * 0.07, 0.5)
        p.path(oval(x, y, 22, 12), '#d3ac74', 'opacity=".8"')
        p.path(oval(x, y, 12, 6), '#96504e')
    p.texture(poly(q), 'cloth', 0.6)
    for side in (0, 1):
        for k in range(44):
            x, y = at(side, k / 43)
            p.line(f'M{x:.0f} {y:.0f}l{26 if side else -26} 3', '#e0cda4', 4, 0.9)


def back():
    p = Pic(seed=31)
    p.path(box(0, 0, W, H), '#3a2230')
    gable(p)
    slope(p, LEFT, 0)
    slope(p, RIGHT, 1)
    planks(p, FLOOR, (1366, 800), ('#9c6a4a', '#70483a', '#b5805a'))
    chimney(p, 1690, 236)
    wardrobe(p)
    dresser(p)
    rack(p)
    carpet(p)
    with p.group(blur=10, op=0.5):  # the window's light on the floor
        p.path(poly(((1180, 1300), (1360, 1300), (1290, 1720), (960, 1720))) + poly(((1400, 1300), (1560, 1300), (1700, 1720), (1340, 1720))), '#ffb868', 'opacity=".6"')
    return p


def loft(p):
    """boards laid over the beams on the right, as a place for what is too good to throw away"""
    x, y = 2150, 548
    for a in (x + 60, 2640):
        p.line(f'M{a} {y}L{a-10} {y-420}', '#3a241c', 13)
        p.line(f'M{a-2} {y}L{a-12} {y-420}', '#d0a878', 6, 0.9, 'stroke-dasharray="10 6"')
    p.path(poly(((x + 40, y - 34), (W, y - 34), (W, y), (x, y))), p.lin((0, '#6d4636'), (1, '#b58260')))
    p.shadow(box(x, y, W - x, 40), 24, 0.7, 0, 30)
    wood(p, box(x - 6, y, W - x + 20, 34, 4), '#a0704e')


def hammock(p, part):
    """hangs between two rafters on the left; 'front' is the near side of the cloth"""
    rim = [(-40, 420), (90, 500), (260, 534), (430, 500), (580, 392)]
    if part == 'back':
        p.shadow(smooth(rim) + 'Q300 720 -40 420Z', 24, 0.6, 26, 40)
        p.path(smooth([(x, y - 46 * (1 - abs(x - 270) / 310)) for x, y in rim]) + smooth(rim[::-1]).replace('M', 'L', 1) + 'Z', '#5a3440')
        return
    d = smooth(rim) + 'Q480 590 270 648Q80 620 -40 420Z'
    cloth(p, d, '#b86a5c', 26)
    with p.group(clip=d):
        for k in range(9):
            p.line(f'M{-60+k*80} 380Q{20+k*62} 560 {150+k*28} 680', '#f3dcae', 12, 0.6)
    p.line(smooth(rim), '#f0d6a8', 9, 0.9)
    for k in range(5):
        p.line(f'M{580-k*7} {392+k*11}L706 318', '#d0a878', 3, 0.9)
    stud(p, 706, 318, 9)


def dust_sheet(p):
    """an armchair under a sheet"""
    p.shadow(oval(330, 1786, 330, 44), 24, 0.7, 10, 0)
    d = (
        'M92 1776Q60 1640 76 1530Q88 1462 150 1462Q160 1330 176 1290Q196 1246 320 1242Q450 1246 470 1290Q488 1330 496 1460'
        'Q556 1464 570 1530Q586 1650 566 1780Q520 1800 486 1776Q440 1806 390 1782Q340 1808 290 1784Q240 1806 196 1780Q150 1802 92 1776Z'
    )
    c = '#d8cbd0'
    p.path(d, p.lin((0, '#fdf0e0'), (0.4, c), (1, '#9a869c'), to=(0.8, 1)))
    with p.group(clip=d):
        p.path('M150 1500Q330 1440 500 1500L480 1610Q330 1570 170 1610Z', '#8a7690', 'opacity=".38" filter="url(#b10)"')
        for a, b, e in (
            ('M170 1500', 'Q150 1620 176 1790', 22), ('M250 1600', 'Q236 1700 246 1800', 24), ('M340 1598', 'Q352 1700 340 1800', 26),
            ('M424 1600', 'Q440 1700 436 1800', 24), ('M498 1500', 'Q520 1640 506 1790', 24), ('M110 1540', 'Q100 1660 116 1790', 16),
            ('M220 1290', 'Q200 1380 212 1490', 20), ('M330 1262', 'Q344 1380 330 1480', 18), ('M430 1290', 'Q452 1380 436 1490', 20),
        ):  # fmt: skip
            p.line(a + b, '#705c80', e, 0.42, 'filter="url(#b4)"')
            p.line(a + b, '#fff6e8', e * 0.45, 0.7, f'filter="url(#b4)" transform="translate({-e * .8:.0f},0)"')
        p.line(d, '#5a4668', 26, 0.35, 'filter="url(#b10)"')
    p.texture(d, 'cloth', 0.25)


def suitcase(p, x, y, w, h, c):
    """lies on its side; x, y: upper left"""
    d = box(x, y, w, h, 14)
    p.shadow(d, 10, 0.5, 8, 8)
    p.path(d, p.lin((0, lt(c, 0.35)), (0.3, c), (1, dk(c, 0.4))))
    p.texture(d, 'cloth', 0.5)
    p.line(f'M{x+6} {y+h*.45:.0f}H{x+w-6}', dk(c, 0.6), 4, 0.8)
    for a in (x + w * 0.2, x + w * 0.8 - 18):
        p.path(box(a, y, 18, h), dk(c, 0.45))
        gilded(p, box(a - 3, y + h * 0.36, 24, 18, 4))
    for a, b in ((0, 0), (w - 26, 0), (0, h - 20), (w - 26, h - 20)):
        p.path(box(x + a, y + b, 26, 20, 8), dk(c, 0.55))
    p.line(f'M{x+w/2-34} {y+h*.4:.0f}q0 26 34 26t34 -26', dk(c, 0.7), 9)


CHEST = dict(x=2030, y=1540, w=540, h=250)


def chest(p, part):
    """its lid leans back; 'front' hides what lies in it"""
    x, y, w, h = CHEST.values()
    c = '#7d4a34'
    if part == 'back':
        p.shadow(oval(x + w / 2 + 20, y + h, w * 0.6, 40), 24, 0.75, 0, 0)
        lid = f'M{x+10} {y-20}L{x+34} {y-210}Q{x+w/2} {y-262} {x+w-34} {y-210}L{x+w-10} {y-20}Z'
        wood(p, lid, dk(c, 0.2))
        inside = f'M{x+36} {y-24}L{x+56} {y-190}Q{x+w/2} {y-232} {x+w-56} {y-190}L{x+w-36} {y-24}Z'
        p.path(inside, p.lin((0, '#4a2438'), (1, '#7a4458')))
        p.texture(inside, 'cloth', 0.5)
        p.path(poly(((x + 20, y - 34), (x + w - 20, y - 34), (x + w, y + 10), (x, y + 10))), '#1c0e12')
        return
    d = box(x, y, w, h, 8)
    boards(p, d, y, y + h, c, 62, 'H', (x, x + w))
    bevel(p, d, c)
    for a in (x + 60, x + w - 96):
        p.shadow(box(a, y - 6, 36, h + 10), 4, 0.5, 5, 3)
        gilded(p, box(a, y - 6, 36, h + 10, 4))
        [stud(p, a + 18, y + 30 + k * 62, 6) for k in range(4)]
    wood(p, box(x - 8, y - 8, w + 16, 26, 6), lt(c, 0.15))
    gilded(p, box(x + w / 2 - 36, y - 12, 72, 80, 10))
    p.path(oval(x + w / 2, y + 22, 9, 9) + box(x + w / 2 - 4, y + 24, 8, 24), '#20120e')


def mid():
    """what things lie in and behind"""
    p = Pic(seed=12)
    x, y, c = 1356, 1046, '#5d7478'
    p.shadow(box(x, y, 232, 118), 10, 0.6, 8, 20)
    recess(p, x, y, 232, 118, lt(c, 0.1), 5, 16)
    stud(p, x + 116, y + 60, 12)
    loft(p)
    hammock(p, 'back')
    chest(p, 'back')
    return p


BOAT = 1180, 1586, 560, 176  # the upper left corner of its side, width and height


def oar(p):
    """a broomstick, and the lid of a box"""
    wood(p, box(-13, -520, 26, 900, 10), '#b98a58', 'V')
    d = smooth([(-70, 350), (-86, 520), (0, 580), (86, 520), (70, 350)], True)
    with relief(p, 60):
        p.path(d, '#d9b070')
    for k in range(9):
        p.line(f'M{-56+k*14} 370L{-66+k*17} 540', '#8a5a30', 6, 0.6)
    p.line('M-72 400Q0 420 72 400M-78 450Q0 474 78 450', '#c8483c', 12)


def voyage():
    """two children sail the carpet in a cardboard box"""
    x, y, w, h = BOAT
    p = Pic((1040, 1030, 1900, 1900), 117)
    p.path(oval(x + w / 2 + 20, y + h + 4, w * 0.6, 24), '#1c1020', 'opacity=".6" filter="url(#b10)"')
    c = '#c79a68'
    p.path(poly(((x + 30, y - 40), (x + w - 20, y - 40), (x + w, y + 10), (x, y + 10))), p.lin((0, '#6a4830'), (1, '#8f6742')))
    flap = poly(((x + 30, y - 40), (x + w - 20, y - 40), (x + w + 10, y - 104), (x + 6, y - 100)))
    p.path(flap, p.lin((0, lt(c, 0.1)), (1, dk(c, 0.2))))
    p.texture(flap, 'grainH', 0.3)
    # mast and sail: a curtain pole and somebody's quilt
    wood(p, box(x + 270, 1090, 16, 540, 6), '#a87848', 'V')
    sail = f'M{x+286} 1110Q{x+420} 1190 {x+520} 1420Q{x+420} 1452 {x+286} 1440Z'
    p.shadow(sail, 10, 0.45, 10, 14)
    with relief(p, 120, 0.5, 0.45):
        p.path(sail, '#f0dcb4')
        with p.group(clip=sail):
            tones = '#c8583f', '#3f7f92', '#e8b04c', '#7a5a8c', '#6a9a5c'
            for row in range(7):
                for k in range(5):
                    if (row + k) % 2:
                        p.path(box(x + 286 + k * 52, 1096 + row * 52, 52, 52), tones[(row * 2 + k) % 5])
    p.texture(sail, 'cloth', 0.35)
    p.line(f'M{x+286} 1110L{x+40} {y-30}M{x+520} 1420L{x+w-30} {y-30}', '#e8d8b8', 4, 0.9)
    folk(p, x + 130, y + 170, 0.31, GIRL | dict(hat=paper_hat), arm((330, -1110), (300, -1440), 'open', turn=-40, over=True), arm((-330, -1010), (-430, -780), 'hold'), mood='joy', nod=-4, gaze=(-0.3, -0.1), flip=True)
    folk(p, x + 440, y + 176, 0.3, BOY, arm((300, -960), (420, -830), 'hold', holds=oar), arm((190, -900), (400, -980), 'hold'), mood='strain', lean=6)
    side = poly(((x, y), (x + w, y), (x + w - 10, y + h), (x + 8, y + h)))
    p.shadow(side, 4, 0.5, 4, 6)
    p.path(side, p.lin((0, lt(c, 0.2)), (0.4, c), (1, dk(c, 0.28))))
    p.texture(side, 'grainH', 0.35)
    with p.group(clip=side):  # what a brush can do: waves, a whale, portholes
        for row, tone in ((0, '#5fa8c0'), (1, '#3f7f9c')):
            for k in range(9):
                u = x - 20 + k * 70 + row * 34
                p.path(f'M{u} {y+h-50+row*26}q18 -34 44 -8q-18 -4 -10 16q18 12 40 -4V{y+h+10}H{u}Z', tone, 'opacity=".92"')
        for k in (0.16, 0.5, 0.84):
            p.line(oval(x + w * k, y + 58, 30, 30), '#f6ead0', 11)
            p.path(oval(x + w * k, y + 58, 24, 24), p.lin((0, '#8fd0e0'), (1, '#4a8fb0')))
    p.line(f'M{x} {y}H{x+w}', lt(c, 0.5), 5, 0.7)
    return p


def near():
    p = Pic(seed=13)
    hammock(p, 'front')
    dust_sheet(p)
    suitcase(p, 596, 1590, 250, 84, '#5f7a80')
    suitcase(p, 580, 1674, 292, 96, '#9a5a48')
    basket(p, 1960, 2010, 330, 170)
    basket(p, 420, 2020, 360, 150, '#b08a6a')
    return p


def front():
    p = Pic(seed=14)
    chest(p, 'front')
    basket(p, 1960, 2010, 330, 170, part='front')
    basket(p, 420, 2020, 360, 150, '#b08a6a', 'front')
    for k, c in enumerate(('#7a4a5a', '#4f6a74')):  # rolled carpets in the corner
        x, y = 2640 + k * 76, 1500 + k * 60
        d = box(x - 44, y, 88, 600, 20)
        p.shadow(d, 10, 0.6, -10, 6)
        p.path(d, p.lin((0, dk(c, 0.2)), (0.3, lt(c, 0.35)), (1, dk(c, 0.5)), to=(1, 0)))
        for j in range(9):
            p.path(poly(((x - 44, y + 60 + j * 60), (x, y + 84 + j * 60), (x + 44, y + 60 + j * 60), (x, y + 40 + j * 60))), '#dcb888', 'opacity=".5"')
        p.texture(d, 'cloth', 0.6)
        p.path(oval(x, y + 6, 44, 16), lt(c, 0.3))
        p.line(oval(x, y + 6, 26, 9) + oval(x, y + 6, 10, 3), dk(c, 0.5), 4)
    return p


def light():
    p = Pic(seed=1)
    with p.group(blur=24):
        p.path('M1230 330L1500 330L1960 1900L820 1900Z', p.lin((0, '#ffd08a/.42'), (0.5, '#ffb870/.17'), (1, '#ffa860/0')))
    p.path(box(0, 0, W, H), p.rad((0, '#ffb878/.22'), (0.5, '#ff9a70/.07'), (1, '#a070c0/0'), at=(0.5, 0.25, 0.7)))
    return p


FAR_ITEMS = """
military-helmet 636 864 88 0 on
handbag 728 864 108 0 on
musical-score 636 1012 90 0 on
thread 728 1012 102 0 on
soap 640 1162 64 0 on
lipstick 724 1162 104 0 on
boxing-glove 838 1236 108 0 on
ice-skate 940 1238 106 0 on
accordion 816 668 126 14 on
luggage 944 672 148 -8 on
necktie 506 1000 150 0 nail
film-projector 1240 944 156 0 on
framed-picture 1330 926 140 0 on
crystal-ball 1440 944 108 0 on
mirror 1526 944 150 0 on
socks 1516 1104 130 0 on
alembic 2122 896 122 0 on
test-tube 2050 904 104 0 on
bell 2248 902 96 0 on
telephone-receiver 2190 1062 96 0 on
books 2070 1218 92 0 on
fax-machine 2180 1218 98 0 on
camera-with-flash 2249 1218 90 0 on
shield 1760 780 136 0 nail
crossed-swords 1860 980 126 0 nail
ballet-shoes 1190 790 108 0 nail
bat 1010 270 90 -8 wall
bat 760 420 90 0 wall
bat 1096 580 84 0 wall
skis 176 1250 270 36 on
television 1030 1368 170 0 on
harp 1792 1350 240 0 on
ladder 2500 1440 420 8 on
sled 2230 1370 130 0 on
carousel-horse 1880 1480 220 0 on
"""
MID_ITEMS = """
owl 2236 534 150 0 on
globe-showing-europe-africa 2370 536 138 0 on
saxophone 2480 538 170 0 on
pirate-flag 2544 536 130 0 on
sloth 130 560 160 0 on
american-football 262 556 110 20 on
ghost 390 560 160 10 on
trident-emblem 2130 1580 170 -14 on
telescope 2260 1610 190 0 on
dress 2390 1590 180 8 on
maracas 2500 1585 150 0 on
"""
NEAR_ITEMS = """
hamster 684 1594 110 0 on
black-cat 330 1262 160 0 on
moai 748 1592 150 0 on
t-rex 930 1710 180 0 on
rocket 1840 1700 150 8 on
joker 1110 1780 96 -16 slant
mouse 1458 1102 84 0 on
ice-hockey 520 1900 170 0 on
skateboard 440 1950 190 -60 on
artist-palette 770 1970 110 0 slant
paintbrush 620 2010 120 10 flat
megaphone 350 1940 150 -20 on
hiking-boot 130 1880 120 0 on
drum 1790 1970 140 0 on
yarn 1896 1880 120 0 on
knot 2006 1884 124 0 on
chipmunk 1440 1920 120 0 on
nesting-dolls 2150 1950 136 0 on
"""
FRONT_ITEMS = """
magnet 2320 1960 96 30 flat
flashlight 2436 1990 130 20 flat
robot 2488 2012 140 0 on
chess-pawn 2210 2010 120 0 on
"""
FOR_COINS = """
60 1340  2700 1340  2700 2030  60 2030
"""
LAYERS = [(back, FAR_ITEMS, FOR_COINS), (mid, MID_ITEMS), (voyage, ''), (near, NEAR_ITEMS), (front, FRONT_ITEMS)]


def bake(folder):
    bake_scene(folder, 'attic', LAYERS, light)
