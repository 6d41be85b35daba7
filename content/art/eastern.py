"""What towns and gardens in East Asia are made of: curved roofs, paper doors, bridges, lanterns, blossom, bamboo."""
import math

from baking.paint import *

SLATE, CEDAR, VERMILION, PAPER, GRANITE = '#566a90', '#8c5a38', '#cf4a34', '#fbeccb', '#a29c9a'
MOSS = ('#4a6a40', '#80914a', '#bdb35e')
MISTY_BLOSSOM = ('#b98aa4', '#cf9fb0', '#e5b6bd', '#f3cdc8', '#fbe3d3')
PINE = ('#1d3c38', '#2b5546', '#437150', '#7a9a5c', '#b9bd74')


def evening_cloud(p, x, y, w):
    """long and thin, lit from below"""
    with p.group(blur=4):
        for _ in range(9):
            k = p.r.uniform(-0.5, 0.5)
            reach, high = w * p.r.uniform(0.24, 0.5) * (1.1 - abs(k)), w * p.r.uniform(0.018, 0.034)
            dy = p.r.uniform(-0.05, 0.05) * w * (1 - abs(k))
            p.path(oval(x + k * w, y + dy + high * 0.9, reach * 0.9, high), '#c793b4', 'opacity=".30"')
            p.path(oval(x + k * w, y + dy, reach, high), '#fff0da', 'opacity=".62"')


def misty_hill(p, points, c, foot):
    """its lower half fades into warm mist"""
    d = hill(p, points, c, foot, '#ffe2c4', 0.2)
    p.path(d, p.lin((0, '#ffe6c8/0'), (0.45, '#ffe6c8/.12'), (1, '#ffe6c8/.9')))
    return d


def patch(corners):
    """a function from (0, 0) … (1, 1) to the points between four corners: top left, top right, bottom right, bottom left"""
    a, b, c, d = corners
    return lambda u, v: tuple((a[i] * (1 - u) + b[i] * u) * (1 - v) + (d[i] * (1 - u) + c[i] * u) * v for i in (0, 1))


# ================================================================ buildings
class Roof:
    """A hipped roof seen from the front: its sides swing out and its corners turn up."""

    def __init__(self, left, right, ridge, eave, reach, lift):
        self.left, self.right, self.ridge, self.eave, self.reach, self.lift = left, right, ridge, eave, reach, lift

    def at(self, u, v):
        """u: 0 left to 1 right, v: 0 ridge to 1 eave"""
        out = self.reach * (0.45 * v + 0.55 * v**2.4)
        x = self.left - out + (self.right - self.left + 2 * out) * u
        return x, self.ridge + (self.eave - self.ridge) * v - self.lift * v**2 * abs(2 * u - 1) ** 5

    def across(self, v, n=28):
        return [self.at(k / n, v) for k in range(n + 1)]

    def outline(self):
        sides = [[self.at(u, k / 8) for k in range(1, 8)] for u in (0, 1)]
        return poly(self.across(0) + sides[1] + self.across(1)[::-1] + sides[0][::-1])


def roof(p, shape, c=SLATE, columns=44, rows=11, crowned=True):
    """rows of half-round tiles; crowned: under a heavy ridge with horns"""
    d, s = shape.outline(), (shape.eave - shape.ridge) / 330
    eave = smooth(shape.across(1))
    p.shadow(eave + f'L{shape.right} {shape.ridge + 20}L{shape.left} {shape.ridge + 20}Z', 10, 0.55, 8 * s, 40 * s)
    for width, tone, drop in ((26, dk(CEDAR, 0.45), 16), (9, lt(CEDAR, 0.1), 8)):  # the boards under the tiles
        with p.group(move=(0, drop * s)):
            p.line(eave, tone, width * s)
    p.path(d, p.lin((0, dk(c, 0.35)), (0.5, dk(c, 0.15)), (1, c)))
    step = (shape.right - shape.left + 2 * shape.reach) / columns
    with p.group(clip=d):
        for k in range(columns + 1):
            curve = [shape.at(k / columns, v / 10) for v in range(11)]
            tone = mix(c, p.r.choice((dk(c, 0.4), lt(c, 0.35))), p.r.random() * 0.4)
            p.line(smooth([(x + step * 0.2, y) for x, y in curve]), dk(c, 0.7), step * 0.62, 0.7)
            p.line(smooth(curve), tone, step * 0.52)
            p.line(smooth([(x - step * 0.12, y) for x, y in curve]), lt(tone, 0.5), step * 0.13, 0.75)
        for k in range(1, rows):
            line = smooth(shape.across((k / rows) ** 0.85))
            p.line(line, dk(c, 0.75), 3.4 * s, 0.5)
            with p.group(move=(0, 4 * s)):
                p.line(line, lt(c, 0.5), 2 * s, 0.35)
    p.texture(d, 'rough', 0.3)
    for k in range(columns + 1):
        x, y = shape.at(k / columns, 1)
        p.path(oval(x, y + 3 * s, step * 0.3, step * 0.26), p.lin((0, lt(c, 0.2)), (1, dk(c, 0.4))))
        p.line(oval(x, y + 3 * s, step * 0.18, step * 0.15), dk(c, 0.6), 2 * s, 0.6)
    for u in (0, 1):  # ridges down to the corners
        curve = [shape.at(u, k / 10) for k in range(11)]
        tip = curve[-1][0] + (30 if u else -30) * s, curve[-1][1] - 24 * s
        for width, tone, dy in ((30, dk(c, 0.6), 5), (24, dk(c, 0.1), 0), (6, lt(c, 0.5), -7)):
            p.line(smooth([(x, y + dy * s) for x, y in [*curve, tip]]), tone, width * s)
    if not crowned:
        return
    x, w, y = shape.left - 26 * s, shape.right - shape.left + 52 * s, shape.ridge
    for k in range(3):
        p.path(
            box(x + k * 5 * s, y - (k + 1) * 13 * s, w - k * 10 * s, 15 * s, 5 * s),
            p.lin((0, lt(c, 0.32)), (0.4, c), (1, dk(c, 0.5))),
        )
    for side, end in ((-1, x), (1, x + w)):
        horn = smooth([(end + side * a * s, y + b * s) for a, b in ((-16, -4), (8, -18), (13, -44), (38, -70))])
        p.line(horn, dk(c, 0.45), 30 * s)
        p.line(horn, lt(c, 0.12), 20 * s)
        p.line(horn, lt(c, 0.5), 5 * s, 0.7)


def paper_door(p, x, y, w, h, glow=0.5, columns=3, rows=5):
    """paper on a lattice, lit from behind; glow: how much"""
    d = box(x, y, w, h)
    p.shadow(d, 4, 0.5, 5, 5)
    wood(p, d, dk(CEDAR, 0.2), 'V')
    foot = h * 0.24
    a, b, c, e = x + 12, y + 12, w - 24, h - foot - 16
    p.path(
        box(a, b, c, e),
        p.lin((0, mix('#d9c6a8', '#ffd894', glow)), (0.6, mix(PAPER, '#fff0c0', glow)), (1, mix('#e0c8a4', '#ffc878', glow))),
    )
    p.texture(box(a, b, c, e), 'plaster', 0.14)
    for k in range(1, columns):
        p.path(box(a + c * k / columns - 2.5, b, 5, e), p.lin((0, dk(CEDAR, 0.35)), (1, dk(CEDAR, 0.1)), to=(1, 0)))
    for k in range(1, rows):
        p.path(box(a, b + e * k / rows - 2.5, c, 5), dk(CEDAR, 0.25))
    p.path(box(a, b, c, 14), p.lin((0, '#2a1410/.4'), (1, '#2a1410/0')))
    wood(p, box(a, y + h - foot + 4, c, foot - 16), lt(CEDAR, 0.12), 'H')


def curtain(p, x, y, w, h, n, c):
    """short panels over a door, a white ring on each"""
    for k in range(n):
        a, b = x + w * k / n + 1.5, w / n - 3
        d = f'M{a:.1f} {y:.1f}h{b:.1f}l{b*.04:.1f} {h:.1f}q{-b*.5:.1f} {h*.06:.1f} {-b*1.06:.1f} 0Z'
        p.shadow(d, 4, 0.4, 3, 6)
        p.path(d, p.lin((0, dk(c, 0.35)), (0.3, c), (0.6, lt(c, 0.12)), (1, dk(c, 0.25)), to=(1, 0.3)))
        p.line(oval(a + b / 2, y + h * 0.52, min(b, h) * 0.24, min(b, h) * 0.24), '#f3e6cc', min(b, h) * 0.09, 0.85)
    p.path(box(x - 6, y - 5, w + 12, 8, 4), '#c99a60')


def tower(p, x, y, s, storeys=4, c=VERMILION):
    """a pagoda from near by; x: centre, y: foot"""
    p.path(
        poly([(x + a * s, y + b * s) for a, b in ((-270, 44), (-232, 0), (232, 0), (270, 44))]),
        p.lin((0, '#c9bfba'), (1, '#7d747c')),
    )
    p.line(f'M{x-250*s} {y+21*s}H{x+250*s}', '#5a525c', 3 * s, 0.6)
    k = s
    for storey in range(storeys):
        half, high = 196 * k, (128 if storey == 0 else 96) * k
        wall = box(x - half, y - high, 2 * half, high)
        p.path(wall, p.lin((0, '#d9b48c'), (0.3, '#fff0d0'), (1, '#c99a78'), to=(1, 0)))
        for a in range(5):
            u, w = x - half * 0.9 + a * half * 0.36, half * 0.36
            lit = box(u + w * 0.16, y - high * 0.78, w * 0.68, high * (0.78 if a == 2 else 0.56))
            p.path(lit, p.lin((0, '#fff3c0'), (1, '#ffb868')))
            for j in range(1, 4):
                p.path(
                    box(u + w * (0.16 + 0.17 * j) - 1.2 * k, y - high * 0.78, 2.4 * k, high * (0.78 if a == 2 else 0.56)),
                    dk(c, 0.5),
                )
        for a in range(6):
            wood(p, box(x - half + a * (2 * half - 16 * k) / 5, y - high, 16 * k, high), c, 'V', 0.3)
        for dy in (high, 10 * k):
            wood(p, box(x - half - 6 * k, y - dy, 2 * half + 12 * k, 10 * k), c, 'H', 0.3)
        p.path(wall, p.lin((0, '#2a1020/.55'), (0.5, '#2a1020/0')))
        if storey:  # a balcony
            for dy in (34, 18):
                p.path(box(x - half * 1.16, y - dy * k, half * 2.32, 6 * k), p.lin((0, lt(c, 0.3)), (1, dk(c, 0.3))))
            for a in range(11):
                p.path(box(x - half * 1.16 + a * half * 0.2283, y - 36 * k, 7 * k, 38 * k), dk(c, 0.1))
        y -= high
        last = storey == storeys - 1
        top = 12 * k if last else 186 * k
        shape = Roof(x - top, x + top, y - (120 if last else 84) * k, y + 8 * k, (324 if last else 158) * k, 34 * k)
        roof(p, shape, '#4f6690', 24, 6, last)
        y, k = shape.ridge + 4 * k, k * 0.83
    p.line(f'M{x} {y}v{-150*k}', '#8a6a34', 9 * k)
    for j in range(7):
        ring = oval(x, y - (34 + j * 14) * k, (26 - j * 2.4) * k, 6 * k)
        p.path(ring, p.lin((0, '#ffe6a0'), (0.5, '#c9953f'), (1, '#6f4a20'), to=(1, 0)))
    p.path(oval(x, y - 152 * k, 9 * k, 12 * k), p.rad((0, '#fff3c0'), (1, '#b5812f'), at=(0.35, 0.3, 0.8)))


def pagoda(p, x, y, s, storeys=5, body='#a8564e', tiles='#66688a'):
    """far away, so in few strokes; x: centre, y: foot"""
    w, h = 96 * s, 62 * s
    p.path(poly(((x - w * 0.8, y + 16 * s), (x - w * 0.66, y), (x + w * 0.66, y), (x + w * 0.8, y + 16 * s))), lt(tiles, 0.3))
    for k in range(storeys):
        half = w * (0.52 - 0.062 * k)
        wall = box(x - half, y - h, 2 * half, h)
        p.path(wall, p.lin((0, dk(body, 0.3)), (0.35, lt(body, 0.25)), (1, dk(body, 0.35)), to=(1, 0)))
        for j in range(1, 4):
            p.path(box(x - half + half * j / 2 - 2 * s, y - h, 4 * s, h), dk(body, 0.4), 'opacity=".6"')
        p.path(box(x - half * 0.42, y - h * 0.66, half * 0.84, h * 0.66), '#ffdf9c', 'opacity=".75"')
        p.path(box(x - half * 1.1, y - 9 * s, half * 2.2, 6 * s), lt(body, 0.25))
        top, out, rise = y - h - 24 * s, half * 1.62, 13 * s
        edge = f'M{x-out} {y-h-rise}Q{x-half*.9} {y-h+6*s} {x} {y-h+7*s}Q{x+half*.9} {y-h+6*s} {x+out} {y-h-rise}'
        d = edge + f'Q{x+half*1.02} {y-h-12*s} {x+half*.72} {top}H{x-half*.72}Q{x-half*1.02} {y-h-12*s} {x-out} {y-h-rise}Z'
        p.path(d, p.lin((0, lt(tiles, 0.3)), (0.5, tiles), (1, dk(tiles, 0.3)), to=(1, 0.4)))
        p.line(edge, dk(tiles, 0.5), 3.4 * s, 0.8)
        y, h = top, h * 0.88
    p.line(f'M{x} {y}v{-78*s}', dk(tiles, 0.1), 6 * s)
    for k in range(5):
        p.path(oval(x, y - (16 + k * 11) * s, (13 - k * 1.7) * s, 3.4 * s), lt(tiles, 0.1))


class Arch:
    """The line of an arched bridge between two ends."""

    def __init__(self, left, right, foot, top):
        self.left, self.right, self.foot, self.top = left, right, foot, top

    def y(self, x):
        t = (x - self.left) / (self.right - self.left) * 2 - 1
        return self.top + (self.foot - self.top) * t * t * (1.35 - 0.35 * t * t)

    def line(self, dy=0, n=24):
        xs = [self.left + (self.right - self.left) * k / n for k in range(n + 1)]
        return [(x, self.y(x) + dy) for x in xs]


def railing(p, arch, posts, h, c=VERMILION, s=1):
    """posts with dark caps, two rails and short struts between them"""
    for dy, width in ((-h * 0.86, 17), (-h * 0.46, 11)):
        d = smooth(arch.line(dy))
        with p.group(blur=4, op=0.4, move=(5, 9)):
            p.line(d, '#160f1c', width * s)
        p.line(d, dk(c, 0.42), width * s)
        with p.group(move=(0, -width * s * 0.14)):
            p.line(d, c, width * s * 0.72)
        with p.group(move=(0, -width * s * 0.3)):
            p.line(d, lt(c, 0.55), width * s * 0.2, 0.8)
    xs = [arch.left + (arch.right - arch.left) * k / (posts - 1) for k in range(posts)]
    for a, b in zip(xs, xs[1:]):
        for t in (1 / 3, 2 / 3):
            x = a + (b - a) * t
            wood(p, box(x - 5 * s, arch.y(x) - h * 0.46, 10 * s, h * 0.46), dk(c, 0.1), 'V', 0.3)
    for x in xs:
        y, w = arch.y(x), 26 * s
        d = box(x - w / 2, y - h, w, h + 12 * s, 3)
        p.shadow(d, 4, 0.45, 6, 6)
        wood(p, d, c, 'V', 0.35)
        cap = f'M{x-w*.56} {y-h+4}V{y-h-8*s}Q{x-w*.7} {y-h-26*s} {x} {y-h-42*s}Q{x+w*.7} {y-h-26*s} {x+w*.56} {y-h-8*s}V{y-h+4}Z'
        p.path(cap, p.lin((0, '#6b5a4c'), (0.3, '#f0cf8c'), (0.55, '#8f6c3c'), (1, '#3a2a24'), to=(1, 0)))


def deck(p, front, back, water):
    """an arched bridge without its near railing"""
    for t in (0.22, 0.5, 0.78):  # piles
        for arch, dx in ((back, -17), (front, 17)):
            x = arch.left + (arch.right - arch.left) * t + dx
            wood(p, box(x - 12, arch.y(x), 24, water - arch.y(x)), dk(VERMILION, 0.42), 'V')
            p.path(oval(x, water, 22, 5), '#fff0d8', 'opacity=".5"')
    railing(p, back, 8, 96, dk(VERMILION, 0.08), 0.82)
    top = smooth(back.line()) + 'L' + smooth(front.line()[::-1])[1:] + 'Z'
    p.path(top, p.lin((0, '#c08a5c'), (1, '#e2b184')))
    with p.group(clip=top):
        for k in range(62):
            a, b = (arch.left + (arch.right - arch.left) * k / 61 for arch in (back, front))
            p.line(f'M{a:.0f} {back.y(a):.0f}L{b:.0f} {front.y(b):.0f}', '#5a3420', 3, 0.75)
    p.texture(top, 'rough', 0.35)
    beam = smooth(front.line(2)) + 'L' + smooth(front.line(40)[::-1])[1:] + 'Z'
    p.shadow(beam, 10, 0.5, 0, 16)
    p.path(beam, p.lin((0, lt(VERMILION, 0.2)), (0.5, VERMILION), (1, dk(VERMILION, 0.5)), to=(1, 0.3)))
    p.texture(beam, 'grainH', 0.4)
    p.line(smooth(front.line(5)), lt(VERMILION, 0.6), 4, 0.8)
    p.line(smooth(front.line(38)), dk(VERMILION, 0.7), 6, 0.7)


def stone_lantern(p, x, y, s, c=GRANITE):
    """x: centre, y: foot"""
    p.shadow(oval(x + 24 * s, y, 96 * s, 18 * s), 10, 0.6, 0, 0)

    def block(d, t=c):
        p.path(d, p.lin((0, lt(t, 0.42)), (0.35, t), (1, dk(t, 0.5)), to=(1, 0.25)))
        p.texture(d, 'rough', 0.5)

    at = lambda *points: poly([(x + a * s, y + b * s) for a, b in points])
    block(at((-76, 0), (-64, -30), (64, -30), (76, 0)))
    block(at((-30, -28), (-24, -190), (24, -190), (30, -28)))
    p.path(box(x - 34 * s, y - 124 * s, 68 * s, 14 * s, 4), p.lin((0, lt(c, 0.4)), (1, dk(c, 0.4))))
    block(at((-70, -206), (-46, -184), (46, -184), (70, -206), (70, -222), (-70, -222)), lt(c, 0.06))
    block(at((-44, -220), (-42, -302), (42, -302), (44, -220)), dk(c, 0.08))
    p.path(oval(x, y - 260 * s, 96 * s, 96 * s), p.rad((0, '#ffd98a/.6'), (1, '#ffb858/0')))
    p.path(box(x - 25 * s, y - 292 * s, 50 * s, 60 * s, 8 * s), p.rad((0, '#fff8d8'), (0.55, '#ffd47a'), (1, '#e08c3c')))
    p.path(box(x - 2 * s, y - 292 * s, 4 * s, 60 * s) + box(x - 25 * s, y - 264 * s, 50 * s, 4 * s), dk(c, 0.5))
    lid = (
        f'M{x-104*s} {y-316*s}Q{x-62*s} {y-296*s} {x} {y-296*s}Q{x+62*s} {y-296*s} {x+104*s} {y-316*s}'
        f'Q{x+50*s} {y-342*s} {x+20*s} {y-378*s}H{x-20*s}Q{x-50*s} {y-342*s} {x-104*s} {y-316*s}Z'
    )
    p.shadow(lid, 4, 0.5, 4, 10)
    block(lid, lt(c, 0.08))
    block(f'M{x-18*s} {y-376*s}Q{x-30*s} {y-404*s} {x} {y-430*s}Q{x+30*s} {y-404*s} {x+18*s} {y-376*s}Z')
    for a, b, r in ((-70, -322, 30), (14, -366, 20), (-50, -218, 20), (-58, -20, 26)):  # moss
        p.path(oval(x + a * s, y + b * s, r * s, 6 * s), '#8fa05a', 'opacity=".55" filter="url(#b2)"')


def parasol(p, x, y, r, c='#c23a3a', ribs=28):
    """paper on bamboo ribs, seen from a little above; x, y: middle of its rim"""
    flat, top = 0.3, (x + r * 0.06, y - r * 0.5)
    rim = lambda a, k=1: (x + math.cos(a) * r * k + (top[0] - x) * (1 - k), y + math.sin(a) * r * flat * k + (top[1] - y) * (1 - k))
    p.path(poly([rim(2 * math.pi * k / 60) for k in range(60)]), dk(c, 0.6))
    for k in sorted(range(ribs), key=lambda k: math.sin(2 * math.pi * (k + 0.5) / ribs)):
        a, b = 2 * math.pi * k / ribs, 2 * math.pi * (k + 1) / ribs
        m = (a + b) / 2
        t = 0.5 - 0.42 * math.cos(m - 3.7)  # darkest away from the sun
        tone = mix(lt(c, 0.36), dk(c, 0.36), t)
        for k0, k1, colour in ((1, 0, tone), (0.72, 0.56, mix('#fff0d8', '#c99a8c', t))):
            sag = rim(m, k0 - 0.03)
            d = f'M{rim(a,k0)[0]:.1f} {rim(a,k0)[1]:.1f}Q{sag[0]:.1f} {sag[1]:.1f} {rim(b,k0)[0]:.1f} {rim(b,k0)[1]:.1f}'
            d += f'L{rim(b,k1)[0]:.1f} {rim(b,k1)[1]:.1f}L{rim(a,k1)[0]:.1f} {rim(a,k1)[1]:.1f}Z'
            p.path(d, colour)
        p.line(poly((rim(a), top), False), dk(c, 0.5), 2.6, 0.55)
        p.line(poly((rim(a + 0.02), (top[0] - 1, top[1])), False), lt(c, 0.6), 1.6, 0.4)
    p.path(poly([rim(2 * math.pi * k / 40, 0.12) for k in range(40)]), '#3a2430')
    p.path(oval(top[0], top[1] - 6, r * 0.035, r * 0.06), p.lin((0, '#f0cf8c'), (1, '#7a5428')))


def water_gate(p, x, y, s, c=VERMILION):
    """two pillars and two beams that stand in water; x: centre, y: waterline"""
    for side in (-1, 1):
        d = poly([(x + side * a * s, y + b * s) for a, b in ((74, 0), (50, 0), (46, -206), (64, -206))])
        wood(p, d, c, 'V', 0.3)
        p.path(box(x + side * 62 * s - 17 * s, y - 22 * s, 34 * s, 24 * s, 3), '#3a2a34')
    wood(p, box(x - 92 * s, y - 160 * s, 184 * s, 16 * s), c, 'H', 0.3)
    wood(p, box(x - 9 * s, y - 204 * s, 18 * s, 46 * s), dk(c, 0.1), 'V', 0.3)
    for dy, h, tone in ((-206, 20, c), (-226, 20, '#4a3a48')):
        a, b = 112 * s, 18 * s
        top = y + dy * s
        d = f'M{x-a} {top-b}Q{x} {top+b*.7} {x+a} {top-b}L{x+a-6*s} {top-b+h*s}Q{x} {top+b*.7+h*s} {x-a+6*s} {top-b+h*s}Z'
        p.path(d, p.lin((0, lt(tone, 0.3)), (0.5, tone), (1, dk(tone, 0.35))))


# ================================================================ stones and water
def boulder(p, x, y, w, h, c=GRANITE, moss=0.5):
    """x: centre, y: foot; flat enough on top to carry something"""
    r = p.r
    shape = [
        (-0.5, 0),
        (-0.53, -0.28),
        (-0.42, -0.7),
        (-0.2, -0.96),
        (0.12, -1),
        (0.36, -0.86),
        (0.5, -0.46),
        (0.52, 0),
        (0.2, 0.09),
        (-0.2, 0.08),
    ]
    pts = [(x + (a + r.uniform(-0.04, 0.04)) * w, y + (b + r.uniform(-0.05, 0.05)) * h) for a, b in shape]
    d = smooth(pts, True)
    p.path(d, p.lin((0, lt(c, 0.42)), (0.35, c), (1, dk(c, 0.55)), to=(0.55, 1)))
    with p.group(clip=d):
        edge = smooth(
            [(x - w * 0.5, y - h * 0.5), (x - w * 0.1, y - h * 0.62), (x + w * 0.2, y - h * 0.5), (x + w * 0.5, y - h * 0.66)]
        )
        p.path(edge + f'V{y+h}H{x-w}Z', dk(c, 0.6), f'opacity=".28" filter="url(#b{4 if w > 90 else 2})"')
        p.line(smooth(pts[1:6]), lt(c, 0.8), max(2, h * 0.06), 0.6, 'filter="url(#b2)"')
        for _ in range(3 if r.random() < moss else 0):
            p.path(
                oval(x + r.uniform(-0.4, 0.3) * w, y - h * r.uniform(0.8, 1), w * 0.2, h * 0.13),
                '#98a550',
                'opacity=".65" filter="url(#b2)"',
            )
    p.texture(d, 'rough', 0.5)


def flagstone(p, x, y, w):
    """one to step on, with grass around it"""
    h = w * 0.36
    c = mix('#a49aa4', p.r.choice(('#8b93a0', '#b5a396')), p.r.random())
    pts = [
        (x + math.cos(a * 0.785) * w / 2 * p.r.uniform(0.88, 1.06), y + math.sin(a * 0.785) * h / 2 * p.r.uniform(0.88, 1.06))
        for a in range(8)
    ]
    d = smooth(pts, True)
    p.shadow(d, 4, 0.6, 6, 12)
    with p.group(move=(0, w * 0.05)):
        p.path(d, dk(c, 0.5))
    p.path(d, p.lin((0, lt(c, 0.45)), (0.5, lt(c, 0.15)), (1, dk(c, 0.12)), to=(0.7, 1)))
    p.texture(d, 'rough', 0.4)
    bevel(p, d, c, 3)
    for _ in range(int(w / 14)):
        a = p.r.uniform(0, 6.28)
        blades(p, x + math.cos(a) * w * 0.52, y + math.sin(a) * h * 0.55 + 8, 14 + w * 0.05, 3, 0.6, MOSS)


def waterline(p, x, y, w):
    """where something stands in the water: its shadow and a bright line that breaks off"""
    p.path(oval(x + w * 0.07, y + w * 0.03, w * 0.58, w * 0.09), '#0c2a34', 'opacity=".55" filter="url(#b4)"')
    for a, b in ((-0.54, -0.2), (-0.1, 0.3), (0.38, 0.6)):
        p.path(oval(x + (a + b) / 2 * w, y + w * 0.045 * (1 - abs(a + b)), (b - a) / 2 * w, 2.4), '#fff0d8', 'opacity=".45"')


def rocks(p, points, size, c='#9c9298'):
    """boulders along a shore; size(y) in pixels"""
    for (x0, y0), (x1, y1) in zip(points, points[1:]):
        t, n = 0, math.hypot(x1 - x0, y1 - y0)
        while t < n:
            x, y = x0 + (x1 - x0) * t / n, y0 + (y1 - y0) * t / n
            s = size(y) * p.r.choice((0.6, 0.8, 1, 1.2, 1.6))
            p.path(oval(x + s * 0.1, y + s * 0.2, s * 0.66, s * 0.15), '#123038', 'opacity=".55" filter="url(#b2)"')
            boulder(
                p,
                x + p.r.uniform(-0.1, 0.1) * s,
                y + s * 0.18,
                s,
                s * p.r.uniform(0.42, 0.64),
                mix(c, p.r.choice(('#7f8a86', '#b39a8c', '#8a7f92')), p.r.random()),
            )
            t += s * 0.66


def koi(p, x, y, s, a, c=('#f6efe2', '#ee7a3c')):
    """under water, from above"""
    with p.group(tf=f'translate({x},{y}) scale(1,.62) rotate({a}) scale({s})', op=0.86):
        p.path('M-62 6C-30 34 34 34 66 8C34 -10 -30 -16 -62 6Z', '#0e3038', 'opacity=".35" transform="translate(8,26)"')
        p.path('M-52 0C-76 -22 -98 -24 -108 -16C-96 -8 -94 6 -106 20C-90 22 -72 14 -52 0Z', c[0], 'opacity=".85"')
        for k in (-1, 1):
            p.path(f'M18 {k*14}Q8 {k*40} -14 {k*38}Q-8 {k*24} -2 {k*14}Z', c[0], 'opacity=".8"')
        d = 'M-56 0C-30 -26 34 -28 66 -8Q74 0 66 8C34 28 -30 26 -56 0Z'
        p.path(d, p.lin((0, lt(c[0], 0.4)), (1, dk(c[0], 0.25))))
        with p.group(clip=d):
            for u, v, w, h in ((46, -4, 18, 16), (2, 8, 26, 14), (-36, -6, 14, 12)):
                p.path(oval(u, v, w, h), c[1])
        for k in (-1, 1):
            p.path(oval(56, k * 9, 3, 3), '#2a1a20')


# ================================================================ plants
def lily_pad(p, x, y, s):
    p.path(oval(x + 6, y + 9, s, s * 0.4), '#0f2c34', 'opacity=".5"')
    d = f'M{x} {y}L{x+s*.95:.0f} {y-s*.1:.0f}A{s} {s*.4:.0f} 0 1 1 {x+s*.8:.0f} {y-s*.24:.0f}Z'
    p.path(d, p.lin((0, '#b4c470'), (0.5, '#7da057'), (1, '#3f7450')))
    for k in range(7):
        a = 0.6 + k * 0.72
        p.line(f'M{x} {y}L{x+s*.88*math.cos(a):.0f} {y+s*.35*math.sin(a):.0f}', '#e2e09a', 2, 0.45)


def petal(x, y, s, a):
    """a rounded one from x, y in direction a (radians)"""
    u, v = math.cos(a) * s, math.sin(a) * s
    return (
        f'M{x:.1f} {y:.1f}C{x+u*.2-v*.75:.1f} {y+v*.2+u*.75:.1f} {x+u*1.1-v*.55:.1f} {y+v*1.1+u*.55:.1f}'
        f' {x+u*.95:.1f} {y+v*.95:.1f}'
        f'C{x+u*1.1+v*.55:.1f} {y+v*1.1-u*.55:.1f} {x+u*.2+v*.75:.1f} {y+v*.2-u*.75:.1f} {x:.1f} {y:.1f}Z'
    )


def blossom(p, clumps, size=17, cols=BLOSSOM, flowers=0.05, gloom=0.15):
    """a cherry tree's crown: petals on spheres (x, y, r), from the bottom to the top, whole flowers where the sun falls"""
    r = p.r
    x0, y0 = (sum(c[k] for c in clumps) / len(clumps) for k in (0, 1))
    reach = max(max(abs(x - x0), abs(y - y0)) for x, y, _ in clumps) + 1
    done = ''
    for x, y, R in clumps:
        shade = gloom * ((x - x0) * 0.4 + (y - y0) * 0.7) / reach
        if done and R > 40:
            with p.group(clip=done):
                p.shadow(oval(x, y, R, R * 0.9), 24, 0.36, R * 0.14, R * 0.26, dk(cols[0], 0.35))
        body = oval(x, y, R * 0.86, R * 0.78)
        done += body
        p.path(body, cols[0])
        spots = []
        for _ in range(int(15 * R * R / (size * size))):
            a, q = r.uniform(0, 2 * math.pi), math.sqrt(r.random()) * (1 + r.gauss(0, 0.09))
            u, v = math.cos(a) * q, math.sin(a) * q
            t = 0.29 - shade + 0.70 * (u * SUN[0] + v * SUN[1] + math.sqrt(max(0, 1 - q * q)) * SUN[2]) + r.gauss(0, 0.09)
            spots.append((t, x + u * R, y + v * R * 0.9))
        for t, X, Y in sorted(spots):
            if t > 0.45 and r.random() < flowers * 2:
                a0, k = r.random() * 6, size * r.uniform(0.8, 1.1)
                for j in range(5):
                    p.path(petal(X, Y, k, a0 + j * 1.257), ramp(cols, t + 0.12 + 0.06 * (j % 2)))
                p.path(oval(X, Y, k * 0.2, k * 0.2), mix(ramp(cols, t), '#c23a68', 0.6))
            else:
                p.path(petal(X, Y, size * r.uniform(0.7, 1.15), r.uniform(0, 6.3)), ramp(cols, t))


def fallen_petals(p, inside, y0, y1, n, size=(4, 13)):
    """over ground or water, larger towards the viewer; inside(x, y) says where they lie"""
    for _ in range(n):
        x, y = p.r.uniform(p.area[0], p.area[2]), y0 + (y1 - y0) * p.r.random()
        if inside(x, y):
            s = size[0] + (size[1] - size[0]) * (y - y0) / (y1 - y0)
            with p.group(tf=f'translate({x:.0f},{y:.0f}) scale(1,.55)'):
                p.path(petal(0, 0, s, p.r.uniform(0, 6.3)), ramp(BLOSSOM[2:], p.r.random()), f'opacity="{p.r.uniform(.6,1):.2f}"')


def azaleas(p, x, y, R, cols):
    p.shadow(oval(x + 26, y + R * 0.6, R * 1.15, 16), 10, 0.5, 0, 0)
    foliage(
        p,
        [(x + R * 0.62, y + R * 0.14, R * 0.62), (x - R * 0.58, y + R * 0.14, R * 0.62), (x, y - R * 0.06, R * 0.84)],
        15,
        PINE,
        1.1,
    )
    blooms(p, x, y - R * 0.04, R, 60, 10, cols, 0.8)


GREEN_BAMBOO = ('#3d6a3c', '#6f9a45', '#b4c565')


def bamboo_leaves(p, x, y, n, size, cols=GREEN_BAMBOO, spread=1.1):
    """a bunch that hangs from a twig"""
    for _ in range(n):
        a = math.pi / 2 + p.r.gauss(0, spread)
        p.path(leaf(x, y, size * p.r.uniform(0.6, 1.15), a, 0.1), ramp(cols, p.r.uniform(0, 1) * (0.6 + 0.4 * abs(math.cos(a)))))


def bamboo(p, x, y, h, w, lean=0.0, leaves=60, cols=GREEN_BAMBOO):
    """one cane from its foot, with bunches of leaves on the upper two thirds"""
    c = mix(cols[0], cols[2], p.r.uniform(0.2, 0.75))
    at = lambda t: (x + lean * h * t**1.6, y - h * t)
    joints = max(4, int(h / (w * 5.2)))
    for k in range(joints):
        (x0, y0), (x1, y1) = at(k / joints), at((k + 1) / joints)
        a, b = w * (1 - 0.4 * k / joints) / 2, w * (1 - 0.4 * (k + 1) / joints) / 2
        d = poly(((x0 - a, y0), (x1 - b, y1 + 3), (x1 + b, y1 + 3), (x0 + a, y0)))
        p.path(d, p.lin((0, dk(c, 0.2)), (0.3, lt(c, 0.45)), (0.55, c), (1, dk(c, 0.5)), to=(1, 0)))
        p.line(f'M{x0-a-1:.1f} {y0:.1f}h{2*a+2:.1f}', dk(c, 0.45), w * 0.16)
        p.line(f'M{x0-a:.1f} {y0-w*.16:.1f}h{2*a:.1f}', lt(c, 0.6), w * 0.1, 0.8)
    for _ in range(leaves // 7):
        t = p.r.uniform(0.3, 1)
        X, Y = at(t)
        side, reach = p.r.choice((-1, 1)), w * p.r.uniform(1.5, 5)
        p.line(f'M{X:.0f} {Y:.0f}q{side*reach*.5:.0f} {-reach*.6:.0f} {side*reach:.0f} {-reach*.4:.0f}', dk(c, 0.1), w * 0.12)
        bamboo_leaves(p, X + side * reach, Y - reach * 0.4, 7, w * 4.2, cols)


def iris(p, x, y, h, c):
    """sword-shaped leaves and one flower; x, y: foot"""
    r = p.r
    for _ in range(5):
        a, L = r.gauss(0, 0.17), h * r.uniform(0.6, 0.98)
        tone = ramp(('#2c5a48', '#5c8a4c', '#a9b864'), r.random())
        q, tx = h * 0.035, x + math.sin(a) * L
        p.path(
            f'M{x-q:.0f} {y}Q{x-q:.0f} {y-L*.6:.0f} {tx:.0f} {y-L:.0f}Q{x+q*1.4:.0f} {y-L*.5:.0f} {x+q:.0f} {y}Z',
            p.lin((0, lt(tone, 0.2)), (1, dk(tone, 0.4))),
        )
    top, s = x + r.uniform(-0.06, 0.06) * h, h * 0.14
    p.line(f'M{x} {y}Q{x} {y-h*.6:.0f} {top:.0f} {y-h:.0f}', '#5f8a48', h * 0.024)
    with p.group(tf=f'translate({top:.0f},{y-h:.0f}) scale({s/40:.2f})'):
        for a in (-26, 26, 0):
            p.path('M0 6C-16 -14 -14 -44 0 -54C14 -44 16 -14 0 6Z', p.lin((0, lt(c, 0.45)), (1, c)), f'transform="rotate({a})"')
        for a in (-1, 1, 0):
            d = f'M0 0C{a*30-16} -4 {a*52-18} 20 {a*46} 46C{a*30+12} 44 {a*16+14} 22 0 0Z'
            p.path(d, p.lin((0, lt(c, 0.15)), (1, dk(c, 0.25))))
            p.line(f'M0 2Q{a*20} 8 {a*30} 24', '#ffd860', 5)
