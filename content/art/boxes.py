"""What things are packed into, besides the slatted crate of the painting library. x, y: the upper left corner of the front; paint the back, then what
lies in it, then part='front' in a later picture."""
from baking.paint import *


def tin(p, x, y, w, h, c='#b8503e', part='back'):
    """a picnic box of enamelled tin, its lid open behind it"""
    rim = lambda d: p.path(d, p.lin((0, '#fbf6ea'), (0.4, '#c3bfb8'), (1, '#77747a')))
    if part == 'back':
        p.shadow(oval(x + w * 0.54, y + h, w * 0.58, 20), 10, 0.65, 0, 4)
        lid = f'M{x+14} {y-18}V{y-h*.5:.0f}Q{x+14} {y-h*.5-26:.0f} {x+44} {y-h*.5-26:.0f}H{x+w-44}Q{x+w-14} {y-h*.5-26:.0f} {x+w-14} {y-h*.5:.0f}V{y-18}Z'
        p.shadow(lid, 10, 0.5, 8, 10)
        p.path(lid, p.lin((0, '#e9e2d4'), (0.5, '#cfc6b6'), (1, '#8f877c')))
        p.texture(lid, 'plaster', 0.25)
        p.line(lid, dk(c, 0.1), 12)
        p.line(lid, lt(c, 0.5), 3, 0.7)
        p.path(poly(((x + 10, y - 22), (x + w - 10, y - 22), (x + w, y + 4), (x, y + 4))), p.lin((0, '#2a2428'), (1, '#4a4246')))
        p.path(box(x + 14, y, w - 28, h - 20), '#2a2226')
        return
    d = box(x, y, w, h, 26)
    p.path(d, p.lin((0, lt(c, 0.3)), (0.3, c), (1, dk(c, 0.38))))
    with p.group(clip=d):
        p.path(box(x, y, w, h), p.lin((0, '#fff3d8/.16'), (0.5, '#fff3d8/0'), (1, '#1c1020/.4'), to=(1, 0)))
        for k in (0.34, 0.64):  # beaten ribs
            p.path(box(x, y + h * k, w, 7), dk(c, 0.5), 'opacity=".5"')
            p.path(box(x, y + h * k + 7, w, 4), lt(c, 0.6), 'opacity=".6"')
        for u, v in ((0.1, 0.9), (0.93, 0.22), (0.55, 0.95), (0.06, 0.3)):  # where the enamel has come off
            p.path(oval(x + w * u, y + h * v, p.r.uniform(5, 12), p.r.uniform(4, 8)), '#4a3a3c', 'opacity=".7"')
    p.texture(d, 'plaster', 0.25)
    rim(box(x - 7, y - 8, w + 14, 17, 8))
    for k in (0.24, 0.76):
        p.shadow(box(x + w * k - 17, y - 4, 34, 44, 6), 4, 0.5, 3, 5)
        rim(box(x + w * k - 17, y - 4, 34, 44, 6))
        p.path(oval(x + w * k, y + 26, 6, 6), p.rad((0, '#fff'), (1, '#5a555c')))


def hamper(p, x, y, w, h, c='#c08e54', part='back'):
    """of willow, with leather straps, its lid open behind it"""

    def woven(x, y, w, h, tone):
        rows, columns = max(2, round(h / 21)), max(4, round(w / 38))
        for row in range(rows):
            for k in range(-1, columns + 1):
                a, b = x + (k + row % 2 * 0.5) * w / columns, x + (k + 1 + row % 2 * 0.5) * w / columns
                t = mix(tone, lt(tone, 0.5), p.r.random() * 0.5)
                p.path(box(a + 1, y + row * h / rows + 1, b - a - 2, h / rows - 2, 8), p.lin((0, lt(t, 0.28)), (0.5, t), (1, dk(t, 0.38))))

    if part == 'back':
        p.shadow(oval(x + w * 0.54, y + h, w * 0.58, 20), 10, 0.65, 0, 4)
        lid = poly(((x + 22, y - 16), (x + 4, y - h * 0.62), (x + w - 4, y - h * 0.62), (x + w - 22, y - 16)))
        p.shadow(lid, 10, 0.5, 8, 10)
        p.path(lid, dk(c, 0.6))
        with p.group(clip=lid):
            woven(x, y - h * 0.62, w, h * 0.62, dk(c, 0.24))
        p.line(lid, dk(c, 0.3), 13)
        p.line(lid, lt(c, 0.4), 4, 0.6)
        p.path(poly(((x + 12, y - 20), (x + w - 12, y - 20), (x + w, y + 4), (x, y + 4))), dk(c, 0.72))
        p.path(box(x + 18, y, w - 36, h - 8), dk(c, 0.75))
        return
    d = f'M{x} {y}H{x+w}L{x+w-16} {y+h}H{x+16}Z'
    p.path(d, dk(c, 0.65))
    with p.group(clip=d):
        woven(x, y, w, h, c)
        p.path(d, p.lin((0, '#fff3d8/.14'), (0.5, '#1c1020/0'), (1, '#1c1020/.45'), to=(1, 0.2)))
    for top, height in ((y - 10, 20), (y + h - 12, 16)):
        wood(p, box(x - 6 + (top > y) * 16, top, w + 12 - (top > y) * 32, height, 8), dk(c, 0.08))
    for k in (0.25, 0.75):
        strap = box(x + w * k - 13, y - 10, 26, h * 0.55, 5)
        p.shadow(strap, 4, 0.5, 3, 5)
        p.path(strap, p.lin((0, '#9a5c34'), (1, '#5c3220')))
        metal(p, box(x + w * k - 19, y + h * 0.2, 38, 24, 5), '#c9a04e')
        p.path(box(x + w * k - 11, y + h * 0.2 + 7, 22, 10, 2), '#4a2a1c')
