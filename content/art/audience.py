"""Children who watch a lit screen: seen from behind, with the light in front of them. Each has a pose, hands and clothes of its own.

    child(p, x, y, 0.9, 'buns', '#b8384a', arms=((-150, -420, 'point'), REST))

Whoever sits has the bench's edge at x, y, who stands has the feet there; 420 units from the seat to the crown.
"""
from contextlib import contextmanager

from baking.paint import *
from figures.brush import limb, ribbon

GLOW, DUSK = '#ffc982', '#120c28'
SKIN, INK = '#c98a66', '#2a1d28'
LEFT, RIGHT = (-80, -196), (80, -196)  # the shoulders
REST, REST_LEFT = (118, -6, 'rest'), (-118, -6, 'rest')  # on the bench


@contextmanager
def against_light(p, size, glow=0.85, shade=0.5):
    """a warm line along the edge, broad above, and shade below; size: about the thickness of what is painted inside"""
    s = size * 0.1
    effect = p._define(
        '<filter id="%s" x="-25%%" y="-25%%" width="150%%" height="150%%" color-interpolation-filters="sRGB">'
        '<feComponentTransfer in="SourceAlpha" result="out"><feFuncA type="table" tableValues="1 0"/></feComponentTransfer>'
        f'<feGaussianBlur in="out" stdDeviation="{s*1.6:.1f}"/><feOffset dy="{-s*1.8:.1f}" result="low"/>'
        f'<feFlood flood-color="{DUSK}" flood-opacity="{shade}"/><feComposite in2="low" operator="in"/><feComposite in2="SourceAlpha" operator="in" result="dark"/>'
        f'<feGaussianBlur in="out" stdDeviation="{s*.55:.1f}"/><feOffset dy="{s*.5:.1f}" result="edge"/>'
        f'<feFlood flood-color="{GLOW}" flood-opacity="{glow}"/><feComposite in2="edge" operator="in"/><feComposite in2="SourceAlpha" operator="in" result="light"/>'
        '<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="dark"/><feMergeNode in="light"/></feMerge></filter>'
    )
    p.add(f'<g filter="{effect}">')
    yield
    p.add('</g>')


def elbow_of(shoulder, wrist, length=112):
    """arms bend outwards and down"""
    (x0, y0), (x1, y1) = shoulder, wrist
    reach = min(math.hypot(x1 - x0, y1 - y0), 2 * length - 2) or 1
    out = math.sqrt(length**2 - (reach / 2) ** 2)
    ways = [((x0 + x1) / 2 + (y1 - y0) / reach * q, (y0 + y1) / 2 - (x1 - x0) / reach * q) for q in (out, -out)]
    return max(ways, key=lambda at: abs(at[0]) + at[1] * 0.4)


def hand(p, x, y, a, how, skin, side):
    """a: where the arm points, in radians; how: open, point, fist, rest"""
    fingers = {
        'open': [((18, -13), (40, -24), 11), ((22, -4), (50, -8), 12), ((22, 5), (50, 8), 12), ((18, 13), (40, 22), 10)],
        'point': [((20, -8), (56, -12), 12), ((20, 2), (30, 4), 14), ((18, 10), (27, 12), 13)],
        'fist': [((16, -10), (27, -9), 14), ((19, 0), (30, 1), 15), ((16, 10), (26, 10), 14)],
        'rest': [((16, -12), (30, -17), 11), ((20, -4), (37, -5), 12), ((20, 5), (37, 6), 12), ((16, 13), (30, 17), 10)],
    }[how]
    with p.group(tf=f'translate({x:.0f},{y:.0f}) rotate({math.degrees(a):.0f}) scale(1,{side})'), against_light(p, 40, 0.9, 0.3):
        for (x0, y0), (x1, y1), w in fingers:
            p.path(limb([(x0, y0, w + 1), ((x0 + x1) / 2, (y0 + y1) / 2, w + 1), (x1, y1, w - 1)]), skin)
        p.path(limb([(4, 12, 14), (16, 22, 13), (26, 14, 11)] if how in ('fist', 'point') else [(4, 12, 14), (16, 26, 13), (28, 32, 10)]), skin)
        p.path(smooth([(-12, -13), (8, -18), (22, -15), (26, 0), (22, 15), (8, 17), (-12, 12)], True), skin)


def arm(p, shoulder, to, c, skin, cuff, holds=None):
    x, y, how = to
    side = 1 if shoulder[0] > 0 else -1
    u, v = elbow_of(shoulder, (x, y))
    a = math.atan2(y - v, x - u)
    if holds:
        with p.group(tf=f'translate({x + math.cos(a) * 14:.0f},{y + math.sin(a) * 14:.0f})'):
            holds(p)
    hand(p, x, y, a, how, skin, side * (1 if y < -200 else -1))
    k = 0.86
    cx, cy = u + (x - u) * k, v + (y - v) * k
    with against_light(p, 64):
        p.path(oval(*shoulder, 31, 31), c)
        p.path(ribbon([(*shoulder, 62), ((shoulder[0] + u) / 2, (shoulder[1] + v) / 2, 60), (u, v, 58), ((u + cx) / 2, (v + cy) / 2, 52), (cx, cy, 50)]), c)
        nx, ny = -math.sin(a) * 26, math.cos(a) * 26
        p.line(f'M{cx-nx:.0f} {cy-ny:.0f}L{cx+nx:.0f} {cy+ny:.0f}', cuff, 13)
    for q in (-7, 9):  # folds in the bend
        p.line(f'M{u-side*4:.0f} {v+q:.0f}Q{u-side*14:.0f} {v+q+3:.0f} {u-side*24:.0f} {v+q-5:.0f}', dk(c, 0.7), 4, 0.4)


def trunk(p, c, trim, sash, motif, low):
    """low: how far the jacket comes down"""
    d = smooth([(-46, -236), (46, -236), (92, -214), (100, -150), (90, -80), (100, -10), (104, low), (0, low + 12), (-104, low), (-100, -10), (-90, -80), (-100, -150), (-92, -214)], True)
    with against_light(p, 170):
        p.path(d, p.lin((0, lt(c, 0.1)), (1, dk(c, 0.16))))
        with p.group(clip=d):
            if motif:
                motif(p)
            p.line('M0 -230Q4 -110 0 20', dk(c, 0.5), 4, 0.5)
            for s in (-1, 1):
                p.path(ribbon([(s * 76, -176, 4), (s * 56, -110, 18), (s * 66, -50, 6)]), dk(c, 0.75), 'opacity=".3" filter="url(#b4)"')
            p.line(f'M-120 {low-6}Q0 {low+10} 120 {low-6}', trim, 16)
            if sash:
                p.line('M-110 -62Q0 -48 110 -62', dk(sash, 0.3), 34)
                p.line('M-110 -66Q0 -52 110 -66', sash, 26)
    if sash:
        with against_light(p, 30):
            p.path(ribbon([(20, -56, 22), (34, -20, 26), (30, 26, 32)]), sash)
            p.path(ribbon([(14, -56, 20), (4, -10, 24), (-10, 10, 28)]), dk(sash, 0.1))
    with against_light(p, 40):
        p.path(smooth([(-44, -244), (0, -252), (44, -244), (50, -218), (0, -208), (-50, -218)], True), trim)


# ================================================================ heads: the middle of the skull lies at 0, 0
def mass(p, d, c, whorl=(0, -62), n=70):
    """hair that falls from a whorl, with a band of light above"""
    r = p.r
    with against_light(p, 150, 0.95, 0.35):
        p.path(d, c)
        with p.group(clip=d):
            for k in range(n):
                a = 2 * math.pi * (k + r.uniform(-0.4, 0.4)) / n
                start, end = r.uniform(0.1, 0.5), r.uniform(0.75, 1.15)
                at = lambda t: (whorl[0] + math.cos(a) * 116 * t + 18 * math.cos(a) * t * t, whorl[1] + math.sin(a) * 112 * t + 26 * t * t)
                pts = [(*at(start + (end - start) * j / 3), (1, 5, 4, 1)[j]) for j in range(4)]
                p.path(ribbon(pts), r.choice((lt(c, 0.3), lt(c, 0.16), dk(c, 0.6), dk(c, 0.5))), 'opacity=".4"')
            p.path(ribbon([(-78, -44, 4), (-40, -72, 20), (0, -82, 24), (40, -72, 20), (78, -44, 4)]), lt(c, 0.5), 'opacity=".3" filter="url(#b4)"')


def ears(p, skin):
    with against_light(p, 40):
        for s in (-1, 1):
            p.path(smooth([(s * 88, -6), (s * 108, -14), (s * 112, 12), (s * 100, 32), (s * 86, 28)], True), skin)


SKULL = smooth([(0, -104), (66, -88), (98, -30), (92, 36), (58, 82), (0, 94), (-58, 82), (-92, 36), (-98, -30), (-66, -88)], True)


def bow(p, x, y, s, c):
    with p.group(tf=f'translate({x},{y}) scale({s})'), against_light(p, 30):
        for k in (-1, 1):
            p.path(smooth([(0, 0), (k * 26, -20), (k * 38, 0), (k * 26, 16)], True), c)
            p.path(ribbon([(0, 4, 8), (k * 12, 26, 11), (k * 20, 44, 5)]), dk(c, 0.12))
        p.path(oval(0, 0, 9, 9), lt(c, 0.2))


def crop(p, hair, skin, bright):
    ears(p, skin)
    mass(p, smooth([(0, -108), (70, -92), (102, -34), (96, 24), (66, 62), (20, 72), (-22, 70), (-66, 60), (-96, 22), (-102, -34), (-70, -92)], True), hair)


def buns(p, hair, skin, bright):
    for s in (-1, 1):
        with against_light(p, 70, 0.95, 0.3):
            p.path(oval(s * 72, -96, 42, 39), hair)
        p.line(f'M{s*72-24} -100q24 -26 46 4M{s*72-18} -84q20 -18 36 4', lt(hair, 0.4), 5, 0.45)
    mass(p, smooth([(0, -104), (70, -90), (102, -30), (96, 34), (62, 84), (0, 96), (-62, 84), (-96, 34), (-102, -30), (-70, -90)], True), hair, (0, -20))
    p.line('M0 -102Q3 -10 0 92', mix(skin, hair, 0.4), 4, 0.8)
    for s in (-1, 1):
        bow(p, s * 62, -66, 0.7, bright)


def bob(p, hair, skin, bright):
    """cut straight at the neck"""
    mass(p, smooth([(0, -106), (72, -92), (108, -30), (114, 40), (106, 96), (0, 104), (-106, 96), (-114, 40), (-108, -30), (-72, -92)], True), hair, (0, -50))


def tail(p, hair, skin, bright):
    ears(p, skin)
    mass(p, smooth([(0, -106), (70, -92), (102, -32), (94, 26), (60, 66), (0, 76), (-60, 66), (-94, 26), (-102, -32), (-70, -92)], True), hair, (0, -30))
    with against_light(p, 60, 0.9, 0.3):
        p.path(ribbon([(0, -34, 34), (10, 10, 56), (8, 70, 60), (-4, 124, 44), (-14, 160, 4)]), hair)
    for k in range(5):
        p.line(f'M{-8+k*5} -20Q{-14+k*12} 50 {-16+k*6} 130', (dk(hair, 0.6), lt(hair, 0.35))[k % 2], 5, 0.5)
    bow(p, 0, -30, 0.85, bright)


def tuft(p, hair, skin, bright):
    """of a small one whose head is shaved but for the crown"""
    ears(p, skin)
    with against_light(p, 150, 0.95, 0.35):
        p.path(SKULL, skin)
    p.path(SKULL, mix(skin, hair, 0.6), 'opacity=".3"')
    with against_light(p, 40, 0.9, 0.2):
        p.path(oval(0, -66, 46, 38), hair)
        for a in (-0.7, -0.2, 0.3, 0.8):
            p.path(ribbon([(0, -92, 22), (math.sin(a) * 34, -124, 18), (math.sin(a) * 62, -142 + abs(a) * 20, 2)]), hair)
    bow(p, 0, -96, 0.6, bright)


def cap(p, hair, skin, bright):
    """a round one with a knob, in six parts"""
    crop(p, hair, skin, bright)
    d = smooth([(0, -126), (72, -106), (108, -40), (108, -16), (0, -2), (-108, -16), (-108, -40), (-72, -106)], True)
    with against_light(p, 150, 0.95, 0.35):
        p.path(d, bright)
    for u in (-64, 0, 64):
        p.line(f'M0 -124Q{u*1.1} -80 {u*1.2} -8', dk(bright, 0.5), 4, 0.6)
    with against_light(p, 30):
        p.line('M-106 -20Q0 0 106 -20', dk(bright, 0.45), 24)
        p.path(oval(0, -128, 14, 13), '#f0c050')


def ear_flaps(p, hair, skin, bright):
    """a warm hat that looks like a tiger, even from behind"""
    d = smooth([(0, -122), (74, -104), (112, -36), (112, 40), (84, 88), (0, 70), (-84, 88), (-112, 40), (-112, -36), (-74, -104)], True)
    for s in (-1, 1):
        with against_light(p, 50):
            p.path(oval(s * 78, -106, 32, 32), bright)
        p.path(oval(s * 78, -102, 15, 16), dk(bright, 0.6))
    with against_light(p, 160, 0.95, 0.35):
        p.path(d, bright)
        with p.group(clip=d):
            for y in (-66, -20, 28):
                for s in (-1, 1):
                    p.path(ribbon([(s * 118, y - 6, 26), (s * 70, y + 4, 18), (s * 26, y + 2, 2)]), dk(bright, 0.7))
            p.path(ribbon([(0, -124, 16), (0, -60, 12), (0, -20, 2)]), dk(bright, 0.7))
            p.line('M-120 84Q0 54 120 84', '#f4e2c0', 26)


HEADS = dict(crop=crop, buns=buns, bob=bob, tail=tail, tuft=tuft, cap=cap, tiger=ear_flaps)


def legs(p, trousers, shoes, dangle):
    """of who stands; or below a bench, where they don't reach the ground"""
    for s in (-1, 1):
        x = s * 44
        with against_light(p, 56, 0.6):
            if dangle:
                p.path(ribbon([(x, 30, 52), (x + s * 4, 70, 48), (x + s * 6, 104, 44)]), trousers)
            else:
                p.path(ribbon([(x * 0.9, 0, 78), (x, 90, 66), (x, 176, 58)]), trousers)
        y = 112 if dangle else 190
        with against_light(p, 36, 0.5):
            p.path(smooth([(x - 26, y - 8), (x + 26, y - 8), (x + 28, y + 16), (x, y + 24), (x - 28, y + 16)], True), shoes)


def bench(p, x0, x1, y, s, sitters=(), c='#9a6440'):
    """from behind, with the legs of those who sit on it; x0, x1: its ends; y: the edge of its seat; sitters: x, trousers, shoes"""
    for x, trousers, shoes in sitters:
        with p.group(tf=f'translate({x},{y}) scale({s})'):
            legs(p, trousers, shoes, True)
    for x in (x0 + 40 * s, x1 - 70 * s):
        with against_light(p, 40, 0.5):
            p.path(poly(((x, y + 10), (x + 34 * s, y + 10), (x + 40 * s, y + 176 * s), (x - 6 * s, y + 176 * s))), dk(c, 0.35))
    with against_light(p, 50 * s, 0.9, 0.3):
        p.path(poly(((x0 + 16 * s, y - 34 * s), (x1 - 16 * s, y - 34 * s), (x1, y), (x0, y))), lt(c, 0.12))
    plank = box(x0, y, x1 - x0, 30 * s, 4)
    p.path(plank, p.lin((0, c), (1, dk(c, 0.4))))
    p.texture(plank, 'grainH', 0.5)


def child(p, x, y, s, head, jacket, arms=(REST_LEFT, REST), bright='#e0483c', trim='#e8c070', sash=None, trousers='#3c4068', shoes='#5a3038', hair=INK, skin=SKIN, lean=0, nod=0, motif=None,
          stands=False, holds=(None, None)):  # fmt: skip
    """arms: where each wrist is, and what its hand does; nod: how far the head leans to a side"""
    skin = mix(skin, DUSK, 0.2)
    jacket, trim, bright, hair = (mix(c, '#1c1844', q) for c, q in ((jacket, 0.26), (trim, 0.2), (bright, 0.12), (hair, 0.1)))
    with p.group(tf=f'translate({x:.0f},{y:.0f}) scale({s})' + (' translate(0,-206)' if stands else '')):
        if stands:
            legs(p, trousers, shoes, False)
        with p.group(tf=f'rotate({lean})'):
            behind = [k for k in (0, 1) if arms[k] and arms[k][1] > -190 and arms[k][2] != 'rest']  # in front of the body, as seen from there
            for k in behind:
                arm(p, (LEFT, RIGHT)[k], arms[k], jacket, skin, trim, holds[k])
            with against_light(p, 60):
                p.path(box(-32, -262, 64, 50, 16), dk(skin, 0.15))
            trunk(p, jacket, trim, sash, motif, 20 if stands else 8)
            with p.group(tf=f'translate(0,-322) rotate({nod} 0 70)'):
                HEADS[head](p, hair, skin, bright)
            for k in (0, 1):
                if arms[k] and k not in behind:
                    arm(p, (LEFT, RIGHT)[k], arms[k], jacket, skin, trim, holds[k])


def flowers(c, size=22):
    """a pattern for a jacket"""
    def paint(p):
        for row in range(7):
            for k in range(5):
                x, y = -96 + k * 48 + row % 2 * 24, -216 + row * 38
                for j in range(5):
                    a = j * 1.257 + row
                    p.path(oval(x + math.cos(a) * size * 0.34, y + math.sin(a) * size * 0.34, size * 0.27, size * 0.27), c, 'opacity=".8"')
                p.path(oval(x, y, size * 0.16, size * 0.16), '#f4d080')
    return paint


def crest(c, tone='#f4e2b8'):
    """a round sign on the back"""
    def paint(p):
        p.line(oval(0, -132, 46, 46), c, 8)
        for k in range(4):
            a = k * math.pi / 2 + 0.78
            p.path(oval(math.cos(a) * 20, -132 + math.sin(a) * 20, 15, 15), c)
        p.path(oval(0, -132, 9, 9), tone)
    return paint


def stripes(c):
    def paint(p):
        for k in range(-4, 5):
            p.line(f'M{k*26} -240Q{k*22} -120 {k*27} 20', c, 8, 0.7)
    return paint


def patches(c):
    """mended at the elbows' height, with long stitches"""
    def paint(p):
        d = poly(((-70, -120), (-16, -128), (-10, -74), (-66, -66)))
        p.path(d, c)
        p.line(d, '#f4e2b8', 4, 0.8, 'stroke-dasharray="8 7"')
    return paint


def coins(c):
    """rings in rows"""
    def paint(p):
        for row in range(6):
            for k in range(5):
                x, y = -96 + k * 48 + row % 2 * 24, -206 + row * 40
                p.line(oval(x, y, 14, 14), c, 5, 0.8)
                p.path(poly(((x, y - 6), (x + 6, y), (x, y + 6), (x - 6, y))), c, 'opacity=".8"')
    return paint
