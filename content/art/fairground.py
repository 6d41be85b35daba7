"""What stands on the path of the fair: the booth with its tickets, a cart for candy floss, and more floss than was wanted. And who is there."""
import figures.head as head
from baking.paint import *

from desert_life import soft
from fair_folk import volume
from figures.brush import curve, ribbon
from furniture import stud

RED, CREAM, TEAL, SUNNY, PINK = '#d9503f', '#fff3dc', '#3f9a98', '#f2b63c', '#f59ac0'
FLOSS = ('#c85a98', '#ee88b8', '#fbb4d2', '#ffe2ee')  # shade to light


def striped(p, d, x0, x1, n, tones, y0, y1, lean=0.0):
    """upright stripes inside an outline"""
    with p.group(clip=d):
        for k in range(n):
            a, b = x0 + (x1 - x0) * k / n, x0 + (x1 - x0) * (k + 1) / n
            c = tones[k % len(tones)]
            p.path(poly(((a, y0), (b + 1, y0), (b + 1 + lean, y1), (a + lean, y1))), p.lin((0, lt(c, 0.12)), (1, dk(c, 0.14))))


# ================================================================ the booth
BOOTH = dict(x=900, foot=1620, w=300, h=500)


def booth(p, part):
    """where one pays; its window is open"""
    x, foot, w, h = BOOTH.values()
    left, top = x - w / 2, foot - h
    hole = box(left + 34, top + 70, w - 68, 210, 16)
    if part == 'back':
        p.shadow(oval(x + 40, foot, w * 0.66, 34), 10, 0.6, 0, 0, '#22401c')
        p.path(hole, p.lin((0, '#2c2a44'), (1, '#6a5a70')))
        for k in range(3):  # rolls of tickets
            p.path(oval(left + 80 + k * 70, top + 112, 26, 26), p.lin((0, lt((RED, SUNNY, TEAL)[k], 0.3)), (1, (RED, SUNNY, TEAL)[k])))
            p.path(oval(left + 80 + k * 70, top + 112, 8, 8), CREAM)
        return
    body = box(left, top, w, h, 6) + hole
    with volume(p, 90, 0.4, 0.35):
        p.path(body, TEAL, 'fill-rule="evenodd"')
    lower = box(left + 14, top + 316, w - 28, h - 336, 6)
    striped(p, lower, left + 14, left + w - 14, 8, (CREAM, RED), top + 316, foot)
    p.texture(body, 'grainV', 0.3)
    p.line(lower, '#8a5a30', 7)
    sign = smooth([(x - 74, top + 400), (x - 62, top + 366), (x + 62, top + 366), (x + 74, top + 400), (x + 62, top + 434), (x - 62, top + 434)], True)  # a ticket
    p.shadow(sign, 4, 0.5, 3, 6)
    p.path(sign, p.lin((0, '#ffe9a8'), (1, SUNNY)))
    p.line(f'M{x+28} {top+372}v58', '#a86c28', 5, 0.9, 'stroke-dasharray="8 8"')
    p.path(poly([(x - 22 + 26 * (1, 0.42)[j % 2] * math.sin(j * math.pi / 5), top + 400 - 26 * (1, 0.42)[j % 2] * math.cos(j * math.pi / 5)) for j in range(10)]), RED)
    counter = box(left - 20, top + 282, w + 40, 28, 6)
    p.shadow(counter, 10, 0.5, 4, 14)
    wood(p, counter, '#c98a54')
    p.line(hole, '#f4dca0', 12)
    p.line(hole, '#a8742c', 3)
    h1 = 150
    roof = poly(((x, top - h1), (left + w + 44, top + 26), (left - 44, top + 26)))
    p.shadow(roof, 10, 0.5, 4, 24)
    for k in range(8):
        a, b = left - 44 + (w + 88) * k / 8, left - 44 + (w + 88) * (k + 1) / 8
        c = (RED, CREAM)[k % 2]
        p.path(poly(((x, top - h1), (a, top + 26), (b, top + 26))), p.lin((0, lt(c, 0.15)), (1, dk(c, 0.05 + k * 0.03))))
        p.path(f'M{a:.0f} {top+22}H{b:.0f}v14Q{(a+b)/2:.0f} {top+74} {a:.0f} {top+36}Z', p.lin((0, lt((SUNNY, TEAL)[k % 2], 0.25)), (1, (SUNNY, TEAL)[k % 2])))
    stud(p, x, top - h1, 17, SUNNY)


# ================================================================ candy floss
CART = dict(x=1700, foot=1900, w=400)


def cart(p, part):
    """a pan, a motor and two wheels; 'back' is what stands behind who sells"""
    x, foot, w = CART.values()
    left, top = x - w / 2, foot - 250
    if part == 'back':
        p.shadow(oval(x + 30, foot, w * 0.62, 36), 10, 0.6, 0, 0, '#3a3018')
        for u in (left + 22, left + w - 34):
            p.path(box(u, top - 420, 13, 430), p.lin((0, '#f4efe4'), (1, '#a8a4a8'), to=(1, 0)))
        return
    d = f'M{left} {top}H{left+w}L{left+w-24} {foot-60}H{left+24}Z'
    striped(p, d, left, left + w, 9, (CREAM, PINK), top, foot)
    p.texture(d, 'grainV', 0.2)
    p.line(d, '#b84a78', 9)
    crest = oval(x, top + 90, 62, 54)
    p.shadow(crest, 4, 0.4, 3, 6)
    p.path(crest, CREAM)
    p.line(crest, SUNNY, 9)
    for u, v, r in ((0, -8, 26), (-20, 4, 19), (20, 4, 19)):
        p.path(oval(x + u, top + 80 + v, r, r * 0.86), FLOSS[1])
    p.line(f'M{x} {top+92}V{top+128}', '#b07a48', 7)
    for u in (left + 70, left + w - 70):
        wheel(p, u, foot - 62, 62, RED, 8)
    pan = f'M{left-14} {top-54}H{left+w+14}L{left+w-16} {top+10}H{left+16}Z'
    p.shadow(pan, 4, 0.5, 3, 10)
    metal(p, pan, '#c4ccd6', (0, 1))
    p.path(oval(x, top - 54, w / 2 + 14, 26), p.lin((0, '#8a94a4'), (1, '#e8eef4')))
    handle = [(left + w + 4, top + 30), (left + w + 60, top + 24), (left + w + 74, top - 30)]
    with volume(p, 24):  # the switch has come off
        p.path(ribbon([(*handle[0], 17), (*handle[1], 17), (*handle[2], 17)]), '#b8c4ce')


def awning(p):
    """over the cart"""
    x, foot, w = CART.values()
    left, top = x - w / 2 - 30, foot - 670
    for k in range(8):
        a, b = left + (w + 60) * k / 8, left + (w + 60) * (k + 1) / 8
        c = (PINK, CREAM)[k % 2]
        (a1, b1) = (x + (u - x) * 0.72 for u in (a, b))
        p.path(poly(((a1, top - 74), (b1, top - 74), (b, top), (a, top))), p.lin((0, dk(c, 0.06)), (0.5, lt(c, 0.2)), (1, c)))
        p.path(f'M{a:.0f} {top}H{b:.0f}v14Q{(a+b)/2:.0f} {top+46} {a:.0f} {top+14}Z', p.lin((0, c), (1, dk(c, 0.2))))


def floss(p, spine, wisps=1.0, seed=5):
    """a cloud of it along a curve of points (x, y, half its thickness)"""
    r = random.Random(seed)
    points = curve(spine, 7)
    lobes = []
    for x, y, w in points:
        for _ in range(3):
            a, q = r.uniform(0, 6.28), r.uniform(0.15, 0.55) * w
            lobes.append((x + math.cos(a) * q, y + math.sin(a) * q, w * r.uniform(0.5, 0.78)))
    size = max(w for _, _, w in points)
    with volume(p, size, 0.42, 0.7):
        for x, y, w in lobes:
            p.path(oval(x, y, w, w * 0.92), FLOSS[1])
    for x, y, w in sorted(lobes, key=lambda q: q[1]):  # each lobe catches the light
        soft(p, oval(x + w * 0.2, y + w * 0.42, w * 0.7, w * 0.42), FLOSS[0], 0.3, 10)
        soft(p, oval(x - w * 0.24, y - w * 0.34, w * 0.56, w * 0.42), FLOSS[3], 0.5, 10)
    for _ in range(int(len(lobes) * 6 * wisps)):  # it is spun of threads
        x, y, w = r.choice(lobes)
        a, q = r.uniform(2.6, 5.4), w * r.uniform(0.4, 0.96)  # they catch the light above
        b = a + r.uniform(0.7, 1.6)
        p.line(f'M{x+math.cos(a)*q:.0f} {y+math.sin(a)*q*.92:.0f}A{q:.0f} {q*.92:.0f} 0 0 1 {x+math.cos(b)*q:.0f} {y+math.sin(b)*q*.92:.0f}', r.choice((FLOSS[3], FLOSS[3], '#ffffff', FLOSS[0])), r.uniform(1.2, 2.8), r.uniform(0.2, 0.5))


def on_stick(s):
    """held in a fist"""
    def paint(p):
        p.line('M0 84L0 -150', '#a87850', 34)
        p.line('M-3 84L-3 -150', '#fff8ea', 22)
        floss(p, [(0, -210, 90 * s), (10, -330, 120 * s), (0, -430, 70 * s)], 0.5)
    return paint


# ================================================================ people
def straw_boater(p):
    """of who sells something"""
    with volume(p, 120):
        p.path(smooth([(-180, -120), (-170, -300), (20, -330), (200, -300), (214, -120), (20, -90)], True), '#f0d28a')
    p.line('M-176 -150Q20 -110 210 -150', RED, 50)
    with volume(p, 60):
        p.path(smooth([(-310, -96), (-150, -150), (20, -164), (200, -150), (350, -96), (200, -56), (20, -40), (-160, -56)], True), '#f0d28a')


def peaked_cap(c):
    def paint(p):
        with volume(p, 190):
            p.path(smooth([(-246, -120), (-280, -260), (-150, -376), (30, -398), (200, -376), (310, -250), (270, -120), (20, -160)], True), c)
        with volume(p, 50):
            p.path(ribbon([(-238, -96, 66), (-100, -140, 78), (110, -142, 78), (258, -100, 66)]), dk(c, 0.3))
            p.path(smooth([(-40, -120), (110, -120), (262, -90), (290, -30), (180, -56), (60, -60)], True), '#2a2a38')
        p.path(oval(40, -236, 34, 34), p.rad((0, '#fff0b4'), (1, '#b97a28'), at=(0.36, 0.3, 0.8)))
    return paint


def floss_hair(p):
    """it has landed on his head"""
    floss(p, [(-190, -170, 70), (-60, -280, 110), (110, -280, 110), (240, -170, 70)], 0.5, 8)


PEOPLE = {
    'seller': dict(skin='#e8b088', hair='#3a2a28', style='crop', shirt='#fff0f4', stripe='#f08ab0', collar='#ffffff', trousers='#5a6a9a', apron='#fff6f0', hat=floss_hair,
                   face=dict(lashes=0.1, brows=24, nose=1.25, iris='#4a3a30', blush=0.6, extra=head.moustache('#3a2a28'), outline=head.shape(1.0, 12, 1.0, head.LONG))),
    'cashier': dict(skin='#c08a60', hair='#2c1c1c', style='waves', shirt='#d9503f', collar='#fff3dc', trousers='#3f4a6a', hat=straw_boater, face=dict(lashes=1.0, iris='#5a3a28', lips='#c04850', blush=0.5, brows=16)),
    'girl': dict(skin='#f4cca8', hair='#e0b050', style='braid', child=True, head=1.22, shirt='#fff3dc', collar='#ffffff', skirt='#3f9a98', hem='#fff3dc', socks='#fff6ea', shoes='#c8443a',
                 face=dict(lashes=0.7, iris='#4a7ab0', blush=0.8, eyes=1.12, nose=0.8, brows=14, freckles=10)),
    'boy': dict(skin='#8a5a3c', hair='#241a1c', style='crop', child=True, head=1.22, shirt='#5f82c4', stripe='#fff3dc', collar='#fff3dc', trousers='#c8743a', socks='#fff3dc', shoes='#f2f0ea',
                face=dict(lashes=0.4, iris='#4a2f20', blush=0.4, eyes=1.1, nose=0.9, brows=18)),
    'watchman': dict(skin='#f0c29c', hair='#b8b0b0', style='crop', shirt='#3f4f8a', collar='#f0c050', trousers='#2f3a64', stout=0.7, hat=peaked_cap('#3f4f8a'),
                     face=dict(lashes=0, brows=24, age=1, nose=1.4, blush=0.8, brow_colour='#d8d0d0', extra=head.moustache('#e0dad8'), outline=head.shape(1.06, 6, 1.04, head.BROAD))),
}  # fmt: skip


# ================================================================ late at night
def seat(p, x, foot, w, part='back'):
    """a bench of planks on iron feet; x: its middle"""
    left = x - w / 2
    if part == 'back':
        p.path(oval(x + 14, foot, w * 0.58, 28), '#160c20', 'opacity=".6" filter="url(#b10)"')
        for u in (left + 24, left + w - 40):
            metal(p, box(u, foot - 330, 16, 300, 5), '#4a4a5c')
        for k in range(3):
            d = box(left, foot - 330 + k * 52, w, 38, 8)
            p.shadow(d, 4, 0.4, 4, 6)
            wood(p, d, '#b8683c')
        return
    top = poly(((left + 14, foot - 186), (left + w - 14, foot - 186), (left + w + 6, foot - 140), (left - 6, foot - 140)))
    p.path(top, p.lin((0, '#8a4c30'), (1, '#c87c4c')))
    p.texture(top, 'grainH', 0.5)
    wood(p, box(left - 8, foot - 142, w + 16, 22, 5), '#b8683c')
    for u in (left + 12, left + w - 34):
        metal(p, f'M{u} {foot-120}h22l8 120h-38Z', '#4a4a5c')


def keys(p, x, y, s=1.0):
    """of all cages, on a ring"""
    with p.group(tf=f'translate({x},{y}) scale({s})'):
        for c, w in (('#6a4414', 17), ('#e8b040', 10)):
            p.line(oval(0, 0, 38, 38), c, w)
        for turn in (-34, 0, 30):
            with p.group(tf=f'rotate({turn})'):
                for c, w in (('#6a4414', 17), ('#f4cc60', 10)):
                    p.line('M0 40V124M0 122H20M0 100H16', c, w)
                    p.line(oval(0, 52, 12, 12), c, w * 0.8)
