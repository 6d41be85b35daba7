"""What stands on shelves and is on no list: books, frames, crockery, tins. x: middle, if nothing else is said; foot: the board's height."""
import math

from baking.paint import *
from baking.relief import relief

from furniture import gilded

BOOKS = '#9c3b34 #2f5d62 #c7923e #54683f #7b4b6a #35466b #b8694a #d8c39a #6b2f2f #86753f #3f7277 #a85b6d'.split()
GOLD = '#e9c877'


def spine(p, x, foot, w, h, c):
    """a book that stands; x: its left edge"""
    y = foot - h
    p.path(box(x, y, w, h, 2), p.lin((0, dk(c, 0.35)), (0.25, lt(c, 0.18)), (0.6, c), (1, dk(c, 0.40)), to=(1, 0)))
    style = p.r.random()
    if style < 0.45:
        for k in (0.12, 0.16, 0.84):
            p.path(box(x + 1, y + h * k, w - 2, 3), GOLD, 'opacity=".8"')
        p.path(box(x + w * 0.25, y + h * 0.28, w * 0.5, h * 0.22, 1), GOLD, 'opacity=".45"')
    elif style < 0.75:
        p.path(box(x + 1, y + h * 0.2, w - 2, h * 0.2), dk(c, 0.5), 'opacity=".7"')
        p.path(box(x + w * 0.3, y + h * 0.24, w * 0.4, 3) + box(x + w * 0.3, y + h * 0.32, w * 0.4, 3), GOLD)
    else:
        for k in range(4):
            p.path(box(x + 1, y + h * (0.1 + 0.2 * k), w - 2, 4), lt(c, 0.35), 'opacity=".5"')


def book_row(p, x, end, foot, tallest):
    """returns where it ends"""
    while (w := p.r.choice((20, 24, 28, 32, 38, 44))) + x <= end:
        spine(p, x, foot, w, tallest * p.r.uniform(0.62, 0.96), p.r.choice(BOOKS))
        x += w + p.r.choice((0, 0, 1, 2))
    return x


def leaning(p, x, foot, h, turn, count=1):
    """books that lean on what ends at x: to the left, if turn is less than 0"""
    side, slope = math.copysign(1, turn), math.radians(abs(turn))
    x -= side * h * math.sin(slope)
    for _ in range(count):
        w, c = p.r.choice((22, 26, 30)), p.r.choice(BOOKS)
        with p.group(tf=f'rotate({turn} {x:.0f} {foot})'):
            p.shadow(box(x - w * (side > 0), foot - h, w, h), 4, 0.5, 5, 3)
            spine(p, x - w * (side > 0), foot, w, h, c)
        x -= side * w / math.cos(slope)
        h *= p.r.uniform(0.86, 0.98)


def book_stack(p, x, foot, heights, w):
    """books that lie; x: left edge. Returns the height of the uppermost"""
    p.shadow(box(x, foot - 14, w, 14), 4, 0.6, 5, 4)
    for h in heights:
        c, dx, width = p.r.choice(BOOKS[:7]), p.r.randint(-7, 7), w * p.r.uniform(0.88, 1)
        foot -= h
        p.path(box(x + dx, foot, width, h, 3), p.lin((0, lt(c, 0.2)), (0.5, c), (1, dk(c, 0.35))))
        p.path(box(x + dx + width - 16, foot + 4, 14, h - 8, 1), '#efe0c0')
        p.path(box(x + dx + 12, foot + 3, 5, h - 6), GOLD, 'opacity=".8"')
    return foot


COUPLE = (-0.15, 0.46, '#7a6450', '#5f4a3c'), (0.17, 0.52, '#cdbfa8', '#93785c')  # from the middle, down, hair, coat
AUNT = ((0, 0.44, '#a8603c', '#4f6a6c'),)


def photograph(p, x, foot, h, turn=0, people=COUPLE):
    """of relatives, in a standing frame"""
    w, y = h * 0.76, foot - h
    with p.group(tf=f'rotate({turn} {x} {foot})'):
        p.shadow(box(x - w / 2, y, w, h, 5), 4, 0.6, 7, 4)
        gilded(p, box(x - w / 2, y, w, h, 5))
        inner = box(x - w * 0.38, y + h * 0.1, w * 0.76, h * 0.8, 2)
        p.path(inner, p.lin((0, '#e8d6b4'), (1, '#b99a72')))
        with p.group(clip=inner):
            for u, v, hair, coat in people:
                p.path(oval(x + u * w, y + h * (v + 0.42), w * 0.23, h * 0.3), coat)
                p.path(oval(x + u * w, y + h * (v - 0.02), w * 0.13, h * 0.12), hair)
                p.path(oval(x + u * w, y + h * (v + 0.02), w * 0.1, h * 0.1), '#e6c8a0')
            p.path(f'M{x-w*.1:.0f} {y}h{w*.2:.0f}l{-w*.4:.0f} {h}h{-w*.2:.0f}Z', '#ffffff', 'opacity=".2"')


def bowl(p, x, foot, w, c, band='#f6ecd8'):
    h = w * 0.44
    p.path(oval(x + 4, foot, w * 0.34, 6), '#160f1c', 'opacity=".55" filter="url(#b4)"')
    d = f'M{x-w/2:.0f} {foot-h:.0f}H{x+w/2:.0f}Q{x+w*.46:.0f} {foot-h*.3:.0f} {x+w*.2:.0f} {foot-6}V{foot}H{x-w*.2:.0f}V{foot-6}Q{x-w*.46:.0f} {foot-h*.3:.0f} {x-w/2:.0f} {foot-h:.0f}Z'
    with relief(p, w * 0.5):
        p.path(d, c)
        with p.group(clip=d):
            p.line(f'M{x-w} {foot-h*.72:.0f}H{x+w}', band, h * 0.12)
            for k in range(-4, 5):
                p.path(oval(x + k * w * 0.12, foot - h * 0.48, w * 0.03, w * 0.03), band)


def jug(p, x, foot, h, c, band='#3f6c96', part='front'):
    """what stands in it goes between its back and its front"""
    y, neck = foot - h, h * 0.25
    if part == 'back':
        p.path(oval(x + 5, foot, h * 0.3, 7), '#160f1c', 'opacity=".6" filter="url(#b4)"')
        p.path(oval(x, y, neck, h * 0.07), dk(c, 0.6))
        return
    for colour, width in ((dk(c, 0.3), 0.11), (lt(c, 0.2), 0.05)):
        p.line(f'M{x+neck*.9:.0f} {y+h*.14:.0f}C{x+h*.56:.0f} {y+h*.06:.0f} {x+h*.54:.0f} {y+h*.6:.0f} {x+h*.3:.0f} {y+h*.64:.0f}', colour, h * width)
    d = (
        f'M{x-neck:.0f} {y}Q{x:.0f} {y+h*.14:.0f} {x+neck:.0f} {y}Q{x+neck*.7:.0f} {y+h*.24:.0f} {x+h*.32:.0f} {y+h*.5:.0f}Q{x+h*.42:.0f} {y+h*.84:.0f} {x+h*.22:.0f} {foot}'
        f'H{x-h*.22:.0f}Q{x-h*.42:.0f} {y+h*.84:.0f} {x-h*.32:.0f} {y+h*.5:.0f}Q{x-neck*.7:.0f} {y+h*.24:.0f} {x-neck:.0f} {y}Z'
    )
    with relief(p, h * 0.5):
        p.path(d, c)
        with p.group(clip=d):
            for v, width in ((0.46, 0.05), (0.9, 0.03)):
                p.line(f'M{x-h} {y+h*v:.0f}H{x+h}', band, h * width)
            for k in range(-2, 3):
                p.path(oval(x + k * h * 0.15, y + h * 0.68, h * 0.045, h * 0.08), band)


def canister(p, x, foot, w, h, c, turn=0, lid=True):
    """a tin for tea or sugar"""
    with p.group(tf=f'rotate({turn} {x} {foot})'):
        p.shadow(box(x - w / 2, foot - h, w, h, 8), 4, 0.5, 6, 4)
        with relief(p, w * 0.6):
            p.path(box(x - w / 2, foot - h * 0.84, w, h * 0.84, 6), c)
            if lid:
                p.path(box(x - w * 0.54, foot - h, w * 1.08, h * 0.22, 8), lt(c, 0.25))
            p.path(box(x - w * 0.34, foot - h * 0.62, w * 0.68, h * 0.42, 8), '#f4e8cc')
            p.line(box(x - w * 0.28, foot - h * 0.57, w * 0.56, h * 0.32, 6), c, 3)


def runner(p, x, end, y, drop, c='#f4ead4', trim='#b9604f'):
    """lace that hangs over a board's edge"""
    n = round((end - x) / 36)
    step = (end - x) / n
    d = f'M{x} {y}H{end}V{y+drop}' + ''.join(f'q{-step/2:.1f} {drop*.5:.0f} {-step:.1f} 0' for _ in range(n)) + 'Z'
    p.shadow(d, 4, 0.5, 4, 7)
    p.path(d, p.lin((0, lt(c, 0.3)), (0.2, c), (1, dk(c, 0.14))))
    p.line(f'M{x+5} {y+drop*.62:.0f}H{end-5}', trim, 4, 0.8, 'stroke-dasharray="8 8"')
    for k in range(n):
        p.path(oval(x + (k + 0.5) * step, y + drop * 1.02, 4, 4), dk(c, 0.5), 'opacity=".7"')
    p.texture(d, 'cloth', 0.2)


def scarf(p, x, y, w, drop, c='#b5524a', stripe='#ecd6a4'):
    """knitted; its end hangs over a board's edge; x: left edge"""
    d = f'M{x} {y-16}Q{x+w/2} {y-26} {x+w} {y-14}L{x+w+5} {y+drop}L{x-4} {y+drop-7}Z'
    for k in range(8):
        a = x + (k + 0.4) * w / 8
        p.line(f'M{a:.0f} {y+drop-6}q3 12 {p.r.uniform(-4, 4):.0f} 25', stripe if k % 2 else c, 5)
    p.shadow(d, 4, 0.55, 6, 6)
    with relief(p, w * 0.5):
        p.path(d, c)
        with p.group(clip=d):
            for k in (0.52, 0.66, 0.8):
                p.line(f'M{x-9} {y+drop*k:.0f}l{w+20} 5', stripe, 10)
            for k in range(9):
                p.line(f'M{x+k*w/8:.0f} {y-26}V{y+drop}', dk(c, 0.5), 2.5, 0.4)
    p.texture(d, 'cloth', 0.4)
