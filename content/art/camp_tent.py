"""Inside a tent in the woods, by lamplight. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.stage import CLOSE_UP, HEIGHT, WIDTH, Piece, bake_scene

from camp import BARK, NEEDLES, fir
from furniture import BRASS, stud
from things.devices import battery

FULL = (0, 0, WIDTH, HEIGHT)
CANVAS = '#cf8a52'
TOP, LEFT, RIGHT = (710, 250), (270, 1190), (1150, 1190)  # the far wall
NEAR_TOP, NEAR_LEFT, NEAR_RIGHT = (710, -900), (-560, 1900), (1980, 1900)


def window(p):
    """a net, and the moonlit woods behind it"""
    x, y, w, h = 580, 650, 260, 250
    d = box(x, y, w, h, 46)
    p.shadow(d, 10, 0.4, 0, 0)
    with p.group(clip=d):
        p.path(d, p.lin((0, '#22346c'), (0.6, '#5c7fae'), (1, '#9db4c0')))
        for _ in range(40):
            u, v = x + p.r.random() * w, y + p.r.random() * 150
            p.path(oval(u, v, 1.8, 1.8), '#fff8e0')
        p.path(oval(x + 190, y + 66, 70, 70), p.rad((0, '#dfeaff/.7'), (1, '#dfeaff/0')))
        p.path(oval(x + 190, y + 66, 30, 30), '#fbf4d8')
        p.path(box(x, y + 176, w, 80), p.lin((0, '#9db4c4'), (1, '#3c5f84')))
        for u, s in ((x + 20, 0.30), (x + 92, 0.22), (x + 150, 0.26), (x + 236, 0.34)):
            fir(p, u, y + h + 6, s)
        for k in range(14):
            p.line(f'M{x+k*20} {y}v{h}M{x} {y+k*20}h{w}', '#1c2440', 1.4, 0.28)
    p.line(d, dk(CANVAS, 0.35), 16)
    p.line(d, lt(CANVAS, 0.35), 5, 0.8, 'stroke-dasharray="13 9"')
    roll = box(x - 16, y - 46, w + 32, 42, 21)
    p.shadow(roll, 4, 0.5, 3, 8)
    cloth(p, roll, lt(CANVAS, 0.1), 14)
    for u in (x + 40, x + w - 40):
        p.line(f'M{u} {y-50}v50', '#6d3f2a', 9)


def walls(p):
    for near, far, shade in ((NEAR_LEFT, LEFT, 0), (NEAR_RIGHT, RIGHT, 0.16)):
        d = poly((NEAR_TOP, TOP, far, near))
        c = dk(CANVAS, shade)
        p.path(d, p.lin((0, dk(c, 0.35)), (0.5, c), (1, dk(c, 0.3))))
        p.texture(d, 'cloth', 0.5)
        with p.group(clip=d):
            for t in (0.16, 0.42, 0.74):  # seams, and folds beside them
                a, b = ((u[0] + (v[0] - u[0]) * t, u[1] + (v[1] - u[1]) * t) for u, v in ((TOP, NEAR_TOP), (far, near)))
                p.line(poly((a, b), False), dk(c, 0.6), 40, 0.3, 'filter="url(#b10)"')
                p.line(poly((a, b), False), lt(c, 0.35), 7, 0.7)
                p.line(poly(((a[0] + 9, a[1]), (b[0] + 9, b[1])), False), dk(c, 0.5), 4, 0.6)
    wall = poly((TOP, LEFT, RIGHT))
    p.path(wall, p.lin((0, lt(CANVAS, 0.1)), (1, dk(CANVAS, 0.15))))
    p.texture(wall, 'cloth', 0.5)
    with p.group(clip=wall):
        for u in (560, 860):
            p.line(f'M{710+(u-710)*.2} 250L{u+(u-710)*.5} 1200', dk(CANVAS, 0.5), 34, 0.25, 'filter="url(#b10)"')
    for far in (LEFT, RIGHT):
        p.line(poly((TOP, far), False), dk(CANVAS, 0.5), 16, 0.7)
        p.line(poly((TOP, far), False), lt(CANVAS, 0.4), 4, 0.7)


def ground(p):
    d = poly((LEFT, RIGHT, (1990, 1990), (-570, 1990)))
    p.path(d, p.lin((0, '#4c5a5c'), (0.5, '#6d7a74'), (1, '#4a5654')))
    p.texture(d, 'cloth', 0.55)
    with p.group(clip=d):
        for k in range(7):
            x = 80 + k * 210
            p.line(f'M{710+(x-710)*.7} 1190L{710+(x-710)*2} 1990', '#26302f', 30, 0.22, 'filter="url(#b10)"')
    gingham(p, [(450, 1330), (1000, 1330), (1230, 1800), (250, 1800)], '#b8483c', '#f1e3c4', (11, 7))


def cot(p):
    """a bed of poles and canvas with a sleeping bag on it, along the left side"""
    for x, y, h in ((30, 1560, 150), (300, 1560, 150), (286, 1290, 90), (440, 1290, 90)):
        wood(p, box(x - 9, y - 20, 18, h, 5), '#9a6c48', 'V')
    p.shadow(poly(((270, 1330), (470, 1330), (360, 1720), (-120, 1720))), 24, 0.55, 20, 10)
    frame = poly(((262, 1236), (456, 1236), (340, 1560), (-90, 1560)))
    p.path(frame, '#5d6d58')
    bag = f'M274 1200Q360 1168 450 1200L352 1500Q330 1566 250 1566H-70Q-60 1360 274 1200Z'
    p.shadow(bag, 10, 0.5, 8, 14)
    cloth(p, bag, '#4a7f96', 46)
    with p.group(clip=bag):
        for k in range(7):
            y = 1230 + k * 52
            p.line(f'M{250-k*56} {y+10}Q{320-k*24} {y+44} {460-k*14} {y}', dk('#4a7f96', 0.5), 9, 0.55)
            p.line(f'M{250-k*56} {y+22}Q{320-k*24} {y+56} {460-k*14} {y+12}', lt('#4a7f96', 0.5), 5, 0.4)
        p.path(f'M-70 1380L330 1440L300 1500L-80 1450Z', '#e0a850', 'opacity=".9"')
    pillow = f'M286 1206Q296 1140 372 1146Q446 1142 446 1200Q400 1236 286 1206Z'
    p.shadow(pillow, 4, 0.5, 4, 8)
    cloth(p, pillow, '#efe3cc', 18)


def line(p):
    """for what has to dry"""
    d = 'M330 560Q700 700 1090 560'
    p.line(d, '#4a3028', 6, 0.9)
    p.line(d, '#e9dcc0', 3)


def pegs(p):
    for t in (0.17, 0.28, 0.71, 0.84, 0.9):
        x, y = 330 + 760 * t, 560 + 140 * 2 * t * (1 - t)
        wood(p, box(x - 6, y - 14, 12, 36, 3), '#d9a868', 'V', 0.2)


def lamp(p, x, y):
    p.line(f'M{x} 100V{y-96}', '#3a2820', 6)
    p.path(oval(x, y, 330, 330), p.rad((0, '#fff2b8/.85'), (0.3, '#ffd080/.35'), (1, '#ffd080/0')))
    p.line(f'M{x-44} {y-60}Q{x} {y-130} {x+44} {y-60}', '#5a6a70', 7)
    metal(p, box(x - 48, y - 66, 96, 22, 9), '#6f8288')
    p.path(box(x - 40, y - 46, 80, 106, 20), p.lin((0, '#fffdf0'), (1, '#ffcf70')))
    for u in (-40, 0, 37):
        p.path(box(x + u, y - 46, 4, 106), '#6f8288')
    metal(p, box(x - 52, y + 56, 104, 28, 9), '#6f8288')


TRUNK = dict(x=420, y=1500, w=480, h=230)


def trunk(n):
    """two buckles, then the lid"""
    x, y, w, h = TRUNK.values()
    c = '#8a5236'
    p = Piece(f'trunk-{n}', (x - 60, y - 260, x + w + 100, y + h + 60), 80 + n)
    p.shadow(oval(x + w / 2 + 20, y + h, w * 0.56, 34), 24, 0.7, 6, 0)
    lid_open = n == 3
    if lid_open:
        lid = f'M{x-6} {y+6}L{x+18} {y-170}Q{x+w/2} {y-212} {x+w-18} {y-170}L{x+w+6} {y+6}Z'
        wood(p, lid, dk(c, 0.1), 'H')
        inner = f'M{x+26} {y}L{x+46} {y-146}Q{x+w/2} {y-180} {x+w-46} {y-146}L{x+w-26} {y}Z'
        cloth(p, inner, '#c8a05c', 30)
        p.path(poly(((x + 8, y), (x + w - 8, y), (x + w, y + 54), (x, y + 54))), p.lin((0, '#1c0f10'), (1, '#4a2c22')))
    front = box(x, y + (40 if lid_open else 60), w, h - (40 if lid_open else 60), 8)
    wood(p, front, c)
    for u in (x, x + w - 34):
        metal(p, box(u, y + 66, 34, h - 66, 6), BRASS, (0, 1))
    p.path(box(x, y + h - 28, w, 28, 6), dk(c, 0.35))
    if not lid_open:
        lid = f'M{x-8} {y+70}V{y+24}Q{x-4} {y-34} {x+60} {y-36}H{x+w-60}Q{x+w+4} {y-34} {x+w+8} {y+24}V{y+70}Z'
        p.shadow(box(x, y + 66, w, 18), 4, 0.6, 0, 8)
        wood(p, lid, lt(c, 0.12))
        for u in (x - 8, x + w - 30):
            metal(p, box(u, y + 10, 38, 60, 8), BRASS, (0, 1))
    for k, u in enumerate((x + 120, x + w - 164)):
        undone = n > k
        strap = '#4f2c22'
        if not undone:
            p.path(box(u, y - 34, 44, 170, 5), p.lin((0, lt(strap, 0.2)), (1, strap)))
            metal(p, box(u - 10, y + 56, 64, 52, 8), BRASS)
            p.path(box(u + 6, y + 70, 32, 24, 4), strap)
            p.path(box(u + 18, y + 66, 8, 34, 3), '#f3dfa0')
        else:
            p.path(f'M{u} {y+130}h44l10 60h-44Z', p.lin((0, lt(strap, 0.2)), (1, strap)))
            metal(p, box(u - 6, y + 118, 58, 34, 8), BRASS)
            if not lid_open:
                p.path(f'M{u} {y-34}h44v84q-20 22 -44 2Z', p.lin((0, lt(strap, 0.2)), (1, strap)))
    return p


TORCH = dict(x=1170, y=1640)


def torch(n):
    """a big lantern with room for three batteries"""
    x, y = TORCH.values()
    p = Piece(f'lantern-{n}', (x - 250, y - 460, x + 250, y + 60), 90 + n)
    lit, c = n == 3, '#c8463a'
    if lit:
        p.path(oval(x, y - 230, 246, 226), p.rad((0, '#fffbe0/.9'), (0.35, '#ffe9a0/.5'), (1, '#ffe9a0/0')))
    p.shadow(oval(x + 20, y, 150, 30), 24, 0.7, 4, 0)
    p.line(f'M{x-96} {y-330}Q{x-100} {y-436} {x} {y-440}Q{x+100} {y-436} {x+96} {y-330}', '#5a646c', 13)
    metal(p, f'M{x-84} {y-330}Q{x} {y-400} {x+84} {y-330}V{y-300}H{x-84}Z', c)
    glass = box(x - 76, y - 304, 152, 140, 26)
    p.path(glass, p.rad((0, '#ffffff'), (0.6, '#fff0a8'), (1, '#ffcf60')) if lit else p.lin((0, '#7f8f98'), (0.4, '#b9c8cc'), (1, '#5a6a74'), to=(1, 0.3)))
    for u in (-76, -30, 22, 68):
        p.path(box(x + u, y - 304, 8, 140), '#5a646c')
    p.path(box(x - 62, y - 290, 16, 108, 8), '#ffffff', 'opacity=".4"')
    body = f'M{x-96} {y-166}H{x+96}L{x+116} {y-14}Q{x} {y+16} {x-116} {y-14}Z'
    metal(p, body, c)
    p.path(box(x - 84, y - 136, 168, 96, 12), '#2a2228')
    for k in range(3):
        u = x - 76 + k * 54
        slot = box(u, y - 128, 44, 80, 6)
        p.path(slot, p.lin((0, '#140e14'), (1, '#3c3238')))
        if k < n:
            with p.group(tf=f'translate({u - 18},{y - 127}) scale(.08)'):
                battery(p)
        else:
            p.line(f'M{u+13} {y-88}h18M{u+22} {y-97}v18', '#8a7a80', 4, 0.8)
    return p


def back():
    p = Pic(FULL, 61)
    p.path(box(0, 0, WIDTH, HEIGHT), '#6d4434')
    walls(p)
    window(p)
    ground(p)
    wood(p, box(698, 250, 24, 400, 6), '#a87850', 'V')
    cot(p)
    crate(p, 960, 1180, 330, 150, '#a87850')
    crate(p, 960, 1180, 330, 150, '#a87850', 'front')
    line(p)
    return p


def mid():
    p = Pic(FULL, 62)
    lamp(p, 710, 400)
    pegs(p)
    return p


def front():
    """the flaps of the entrance, tied back, and a blanket"""
    p = Pic(FULL, 63)
    for side, edge in ((1, 0), (-1, WIDTH)):
        at = lambda u: edge + side * u
        d = f'M{at(-20)} -20H{at(380)}Q{at(250)} 420 {at(96)} 900Q{at(60)} 1010 {at(120)} 1180Q{at(150)} 1560 {at(126)} {HEIGHT+20}H{at(-20)}Z'
        p.shadow(d, 24, 0.55, side * 16, 6)
        p.path(d, p.lin((0, dk(CANVAS, 0.12)), (0.5, dk(CANVAS, 0.3)), (1, dk(CANVAS, 0.45))))
        p.texture(d, 'cloth', 0.5)
        with p.group(clip=d):
            for k in range(4):
                p.line(f'M{at(330-k*70)} -20Q{at(190-k*30)} 500 {at(60)} 960Q{at(70-k*16)} 1400 {at(110-k*30)} {HEIGHT}', dk(CANVAS, 0.7), 16, 0.4, 'filter="url(#b4)"')
                p.line(f'M{at(350-k*70)} -20Q{at(214-k*30)} 500 {at(74)} 960', lt(CANVAS, 0.3), 6, 0.35, 'filter="url(#b2)"')
        tie = f'M{at(-10)} 940Q{at(60)} 990 {at(112)} 930'
        p.line(tie, '#5a3a28', 24)
        p.line(tie, '#e9cf9c', 15)
    return p


def light():
    p = Pic(FULL, 1)
    p.path(oval(710, 420, 900, 1000), p.rad((0, '#ffd890/.40'), (0.4, '#ffb868/.16'), (1, '#ffb868/0')))
    return p


FAR_ITEMS = """
scarf 502 794 190 0 wall
glasses 700 1268 84 0 on
teddy-bear 350 1190 150 0 on
toothbrush 1216 1152 130 30 on
mate 1000 1148 110 0 on
sandwich 1110 1150 104 0 on
ledger 1040 1330 96 0 on
socks 990 716 124 0 wall
framed-picture 868 716 104 4 wall
ping-pong 958 1346 120 -20 on
roll-of-paper 880 1310 96 0 on
hot-pepper 300 1420 104 0 flat
"""
MID_ITEMS = """
sealed-letter 240 1290 84 20 flat
"""
NEAR_ITEMS = """
scroll 660 1548 130 0 on
battery 456 1900 132 0 on
battery 820 1890 132 0 on
battery 950 1450 132 0 on
"""
FRONT_ITEMS = """
beetle 1276 1440 104 20 wall
kiwi-fruit 1140 1836 84 0 flat
mans-shoe 270 1800 150 0 on
paw-prints 580 1846 104 -20 flat
water-pistol 1040 1890 104 0 flat
"""
LAYERS = [
    (back, FAR_ITEMS),
    (mid, MID_ITEMS),
    *((lambda n=n: trunk(n), '') for n in range(4)),
    *((lambda n=n: torch(n), '') for n in range(4)),
    (lambda: Pic(FULL, 64), NEAR_ITEMS),
    (front, FRONT_ITEMS),
]


def bake(folder):
    bake_scene(folder, 'camp_tent', LAYERS, light, CLOSE_UP)
