"""Colours and materials that many things are made of: metal, paint, wood, cloth, cord, glass; and shapes that come again and again."""
from contextlib import contextmanager

from baking.paint import *
from baking.relief import relief
from desert_life import bar
from figures.brush import curve, limb, ribbon

BRASS, GOLD, IRON, STEEL, SILVER, TIN, RUST = '#c99a4a', '#daa23e', '#8b929a', '#a3b1b4', '#b4bcbf', '#8da3a6', '#96603f'
PINE, OAK, WALNUT, STRING = '#d6ac74', '#b98a58', '#7a5038', '#d9c6a0'
RED, ROSE, OCHRE, GREEN, MINT, TEAL, BLUE, INDIGO, VIOLET = '#b84c3e', '#c98a80', '#d3a04a', '#6f8a5c', '#74b3ac', '#4c8583', '#5a829e', '#3f6790', '#7a6aa8'
CREAM, SLATE, INK = '#efe2c4', '#4c5863', '#3a2d38'
BRIGHT_RED, BRIGHT_GOLD, BRIGHT_GREEN, BRIGHT_BLUE = '#d3433a', '#e8b244', '#5c9150', '#4a86b4'  # for what must be known when it is small
YELLOW_BRASS, BLUE_STEEL, HONEY_OAK = '#e0a93e', '#9aa6b0', '#b9824e'  # under the sun of the desert city and the light of lanterns

HEART = 'M500 930C330 800 60 620 60 360C60 190 190 80 320 80C410 80 470 130 500 200C530 130 590 80 680 80C810 80 940 190 940 360C940 620 670 800 500 930Z'
ASLANT = 'translate(488,512) rotate(-45) scale(.97)'  # from the lower left to the upper right


# ================================================================ light on any shape
def whole(p, d, c, size, texture=None, op=0.4):
    """plain paint, with volume"""
    with relief(p, size):
        p.path(d, c)
    if texture:
        p.texture(d, texture, op)


def shine(p, d, op=0.7, blur=10):
    """a soft white light on it"""
    p.path(d, '#ffffff', f'filter="url(#b{blur})" opacity="{op}"')


def lit(p, c):
    """brighter above"""
    return p.lin((0, lt(c, 0.26)), (0.45, c), (1, dk(c, 0.16)), to=(0.5, 1))


def solid(p, d, c, size=120, extra=''):
    """one piece, such as enamel or wax"""
    with relief(p, size, 0.5, 0.5):
        p.path(d, lit(p, c), extra)


def glowing(p, c, dark='#5a2a30'):
    """what is round: light falls on its upper left"""
    return p.rad((0, lt(c, 0.34)), (0.35, lt(c, 0.08)), (0.75, mix(c, dark, 0.22)), (1, mix(c, dark, 0.5)), at=(0.36, 0.32, 0.74))


def ball(p, x, y, r, c):
    """dull"""
    p.path(oval(x, y, r, r), p.rad((0, lt(c, 0.5)), (0.6, c), (1, dk(c, 0.45)), at=(0.35, 0.3, 0.8)))


def disc(p, x, y, r, c='#eeb240', k=1.0):
    """polished; k: how flat it lies"""
    p.path(oval(x, y, r, r * k), p.rad((0, lt(c, 0.75)), (0.45, c), (1, dk(c, 0.42)), at=(0.34, 0.28, 0.85)))


def turned(p, d, c):
    """a round body: bright on the left, with a pale edge on the right"""
    p.path(d, p.lin((0, dk(c, 0.25)), (0.24, lt(c, 0.5)), (0.52, c), (0.86, dk(c, 0.45)), (1, dk(c, 0.2)), to=(1, 0.1)))


@contextmanager
def lying(p, size, tf, dark=0.55, light=0.45):
    """a relief for what lies askew: the light still comes from where the sun is"""
    with relief(p, size, dark, light), p.group(tf=tf):
        yield


# ================================================================ metal and paint
def polished(p):
    """brass"""
    return p.lin((0, lt(BRASS, 0.5)), (0.5, BRASS), (1, dk(BRASS, 0.45)), to=(0.7, 1))


def golden(p, to=(1, 0.1)):
    """gold, on what is round"""
    return p.lin((0, '#b0742e'), (0.26, '#f7dc94'), (0.52, GOLD), (0.84, '#96602a'), (1, '#b57a34'), to=to)


def tin(p, d, c, size, along=(1, 0.15)):
    """sheet metal with a coat of paint, bent around what it holds"""
    with relief(p, size, 0.6, 0.55):
        p.path(d, p.lin((0, dk(c, 0.06)), (0.25, lt(c, 0.24)), (0.55, c), (1, dk(c, 0.24)), to=along))
    p.texture(d, 'rough', 0.16)


def worn(p, c, *spots):
    """paint has come off: x, y, size"""
    for x, y, s in spots:
        d = smooth([(x + math.cos(a) * s * p.r.uniform(0.5, 1.1), y + math.sin(a) * s * p.r.uniform(0.4, 0.9)) for a in range(6)], True)
        p.path(d, dk(c, 0.5), 'opacity=".7" transform="translate(-2,-3)"')
        p.path(d, c)


def rivets(p, *spots, r=11):
    for x, y in spots:
        p.path(oval(x + r * 0.25, y + r * 0.4, r * 1.25, r * 1.2), INK, 'opacity=".35"')
        p.path(oval(x, y, r, r), p.rad((0, lt(BRASS, 0.6)), (1, dk(BRASS, 0.4)), at=(0.35, 0.3, 0.8)))


@contextmanager
def rusty(p, seed, bare=0.58):
    """iron that stood in the rain; bare: how much of it rust has spared"""
    r, g, b = (v / 255 for v in rgb(RUST))
    effect = p._define(
        '<filter id="%s" x="-5%%" y="-5%%" width="110%%" height="110%%" color-interpolation-filters="sRGB">'
        f'<feTurbulence type="fractalNoise" baseFrequency="0.011" numOctaves="5" seed="{seed}"/>'
        f'<feColorMatrix values="0 0 0 0 {r:.2f} 0 0 0 0 {g:.2f} 0 0 0 0 {b:.2f} 7 0 0 0 {-7*bare:.2f}"/>'
        '<feComposite in2="SourceAlpha" operator="in" result="rust"/>'
        '<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="rust"/></feMerge></filter>'
    )
    p.add(f'<g filter="{effect}">')
    yield
    p.add('</g>')


def rod(p, x0, y0, x1, y1, w, c='#eeb240'):
    """a round bar"""
    for tone, q, o in ((dk(c, 0.5), 1, 0), (c, 0.78, 0), (lt(c, 0.7), 0.24, -0.2)):
        a = math.atan2(y1 - y0, x1 - x0)
        dx, dy = -math.sin(a) * w * o, math.cos(a) * w * o
        if dy > 0:
            dx, dy = -dx, -dy
        p.line(f'M{x0+dx:.1f} {y0+dy:.1f}L{x1+dx:.1f} {y1+dy:.1f}', tone, w * q)


def chest(p, x, y, w, h, c, deep=50):
    """a box of tin: its front, its upper side in the light and its right one in the shade"""
    left, right, top, foot, up = x + 12, x + w - 12, y + 12, y + h - 12, y - deep * 0.55  # 12: half the line that rounds the corners
    upper = ((left, top), (x + deep, up), (right + deep, up), (right, top))
    side = ((right, top), (right + deep, up), (right + deep, up + foot - y), (right, foot))
    for corners, tone in ((upper, lt(c, 0.34)), (side, dk(c, 0.42))):
        p.path(poly(corners), tone, f'stroke="{tone}" stroke-width="24" stroke-linejoin="round"')
    tin(p, box(x, y, w, h, 26), c, 90)


def dial(p, x, y, r, turn, c=CREAM):
    p.path(oval(x, y, r * 1.22, r * 1.22), polished(p))
    p.path(oval(x, y, r, r), p.lin((0, dk(c, 0.22)), (0.5, c)))
    for k in range(7):
        a = 2.5 + k * 0.73
        p.line(f'M{x+math.cos(a)*r*.68:.0f} {y+math.sin(a)*r*.68:.0f}L{x+math.cos(a)*r*.86:.0f} {y+math.sin(a)*r*.86:.0f}', INK, r * 0.09)
    p.line(f'M{x} {y}L{x+math.cos(turn)*r*.66:.0f} {y+math.sin(turn)*r*.66:.0f}', RED, r * 0.17)
    p.path(oval(x, y, r * 0.16, r * 0.16), INK)


# ================================================================ wood and glass
def timber(p, d, c, size=120, along='H', grain=0.45):
    """planed, then waxed for years"""
    with relief(p, size, 0.5, 0.45):
        p.path(d, p.lin((0, lt(c, 0.12)), (0.5, c), (1, dk(c, 0.16)), to=(0.4, 1)))
    p.texture(d, 'grain' + along, grain)


def carved(p, d, c, size, along='V', op=0.4):
    """wood that somebody has rounded and waxed"""
    with relief(p, size, 0.55, 0.5):
        p.path(d, c)
    p.texture(d, 'grain' + along, op)


def shaft(p, points, c=OAK, size=54, n=9):
    """a handle of wood, with its grain along it"""
    line = curve(points, 12)
    with relief(p, size, 0.55, 0.45):
        bar(p, points, c)
    with p.group(clip=limb(points)):
        for k in range(n):
            u, a = p.r.uniform(-0.42, 0.42), p.r.randrange(len(line) * 2 // 3)
            part = []
            for (x, y, w), (s, t, _) in zip(line[a:], line[a + 1 : a + p.r.randint(10, 30)]):
                way = math.hypot(s - x, t - y) or 1
                part.append((x - (t - y) / way * w * u, y + (s - x) / way * w * u))
            if len(part) > 2:
                p.line(smooth(part), (dk(c, 0.5), lt(c, 0.5))[k % 3 == 0], p.r.uniform(4, 7), 0.35)


def glass(p, d, size):
    """clear, and a little green where it is thick"""
    with relief(p, size, 0.34, 0.5, '#3c5258'):
        p.path(d, '#dfe6df', 'opacity=".62"')
    p.line(d, '#8ea5a4', 9, 0.55)


# ================================================================ cloth and cord
def stitches(p, d, c=CREAM, w=8, gap='20 14', op=0.8):
    """thread along a line"""
    p.line(d, c, w, op, f'stroke-dasharray="{gap}"')


def wrapped(p, a, b, width, c, turns):
    """cord around a handle, from a to b"""
    (x, y), (u, v) = a, b
    way = math.hypot(u - x, v - y)
    s, t = -(v - y) / way * width / 2, (u - x) / way * width / 2
    with relief(p, 26, 0.5, 0.5):
        for k in range(turns):
            q, r = (k + 0.2) / turns, (k + 0.8) / turns
            p.line(f'M{x+(u-x)*q+s:.0f} {y+(v-y)*q+t:.0f}L{x+(u-x)*r-s:.0f} {y+(v-y)*r-t:.0f}', c, way / turns * 0.94)


def twisted(p, line, c, width, lean=0.8):
    """willow, twisted along a line of points"""
    with relief(p, width, 0.55, 0.5):
        p.line(smooth(line), c, width)
    for (x, y), (u, v) in zip(line, line[1:]):
        a = math.atan2(v - y, u - x) + lean
        s, t = math.cos(a) * width * 0.46, math.sin(a) * width * 0.46
        p.line(f'M{x-s:.0f} {y-t:.0f}Q{x+t*.3:.0f} {y-s*.3:.0f} {x+s:.0f} {y+t:.0f}', dk(c, 0.55), width * 0.13, 0.6)


def tassel(p, x, y, length, c):
    with relief(p, length * 0.2):
        p.path(oval(x, y, length * 0.11, length * 0.11), lt(c, 0.15))
        p.path(ribbon([(x, y + length * 0.1, length * 0.14), (x, y + length * 0.5, length * 0.26), (x, y + length, length * 0.3)]), c)
    for k in (-1, 0, 1):
        p.line(f'M{x+k*length*.04:.0f} {y+length*.2:.0f}L{x+k*length*.09:.0f} {y+length*.95:.0f}', dk(c, 0.4), length * 0.03, 0.7)


def bow(p, x, y, s, c):
    """a loop and an end on each side, and a knot"""
    with p.group(tf=f'translate({x},{y}) scale({s})'):
        for side in (-1, 1):
            solid(p, poly(((0, 0), (side * 70, 190), (side * 120, 150), (side * 180, 160), (side * 40, -10))), dk(c, 0.14), 60)
            solid(p, f'M0 0C{side*60} -130 {side*190} -150 {side*210} -60C{side*226} 30 {side*120} 70 0 10Z', c, 80)
            p.path(f'M{side*50} -10Q{side*110} -60 {side*160} -46Q{side*150} 6 {side*50} -10Z', dk(c, 0.34))
        solid(p, box(-38, -44, 76, 84, 30), lt(c, 0.1), 60)


def broad_bow(p, x, y, s, c):
    """of broad ribbon, with its ends"""
    with p.group(tf=f'translate({x},{y}) scale({s})'):
        for side in (-1, 1):
            with relief(p, 70, 0.5, 0.4):
                p.path(ribbon([(0, 0, 40), (side * 100, 70, 84), (side * 210, 100, 96), (side * 270, 170, 90)]), dk(c, 0.12))
            with relief(p, 110, 0.5, 0.45):
                p.path(f'M0 10C{side*60} -150 {side*200} -170 {side*270} -110C{side*320} -50 {side*290} 60 {side*230} 80C{side*150} 90 {side*60} 50 0 10Z', c)
            p.path(f'M{side*90} -16C{side*130} -70 {side*200} -84 {side*226} -56C{side*240} -20 {side*210} 20 {side*180} 26C{side*140} 26 {side*110} 6 {side*90} -16Z', dk(c, 0.5))
        with relief(p, 70, 0.5, 0.5):
            p.path(box(-56, -50, 112, 110, 40), lt(c, 0.06))


# ================================================================ outlines
def rounded(c, width=30):
    """a line around a shape that rounds its corners"""
    return f'stroke="{c}" stroke-width="{width}" stroke-linejoin="round"'


def heart(p, x, y, s, c):
    p.path(HEART, c, f'transform="translate({x},{y}) scale({s}) translate(-500,-500)"')


def star(x, y, r, points=5, waist=0.42, turn=0.0):
    return poly([(x + r * (1, waist)[k % 2] * math.sin(k * math.pi / points + turn), y - r * (1, waist)[k % 2] * math.cos(k * math.pi / points + turn)) for k in range(2 * points)])


def mirrored(*parts, size=1):
    """closed, and alike at both sides of x = 500: each part is a curve through its points, and corners are where two parts meet"""
    half = [(u * size, 500 + (y - 500) * size) for part in parts for u, y in curve(part)]
    return poly([(500 + u, y) for u, y in half] + [(500 - u, y) for u, y in half[::-1]])


# ================================================================ boxes, seen from above
def block(x, y, w, d, h, turn, tilt=0.5):
    """A box that stands on x, y, seen from above. Returns where a spot of it is: u along its left front, v along its right one, both from -1 to 1, and how high"""
    c, s = math.cos(turn), math.sin(turn)
    return lambda u, v, z: (x + (u * w * c - v * d * s) / 2, y + (u * w * s + v * d * c) / 2 * tilt - z * h)


def left_side(at, u0=-1, u1=1, z0=0, z1=1):
    return poly([at(u0, 1, z1), at(u1, 1, z1), at(u1, 1, z0), at(u0, 1, z0)])


def right_side(at, v0=1, v1=-1, z0=0, z1=1):
    return poly([at(1, v0, z1), at(1, v1, z1), at(1, v1, z0), at(1, v0, z0)])


def top_side(at, u0=-1, u1=1, v0=-1, v1=1, z=1):
    return poly([at(u0, v0, z), at(u1, v0, z), at(u1, v1, z), at(u0, v1, z)])
