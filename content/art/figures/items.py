"""Things to hold. 0, 0 is where the fist closes; the hand covers it."""
from PIL import Image, ImageOps

from desert_life import goat
from figures.brush import *
import figures.magic as magic
from figures.magic import staff
from things import item

AREA = (-260, -420, 260, 260)


def ice_cream():
    p = Pic(AREA, 2)
    d = poly(((-46, -70), (46, -70), (4, 74), (-4, 74)))
    form(p, d, '#dca25e', 80)
    with p.group(clip=d):
        for k in range(-6, 12):
            for s in (1, -1):
                p.line(f'M{k*20*s} -80l{s*60} 160', '#a86a34', 3.5, 0.6)
    for x, y, r, c in ((-24, -108, 48, '#f6b6c0'), (28, -110, 46, '#fbeccb'), (2, -168, 48, '#a9d8b8')):
        d = smooth([(x + math.cos(a) * r * (1 + 0.05 * math.sin(5 * a)), y + math.sin(a) * r * (1 + 0.05 * math.cos(7 * a))) for a in [k * 0.42 for k in range(15)]], True)
        soft(p, d, '#4a2030', 6, 0.3, 'transform="translate(3,6)"')
        form(p, d, c, 90)
        soft(p, oval(x - 16, y - 18, 12, 8), '#ffffff', 3, 0.8)
    form(p, oval(10, -222, 17, 17), '#d5343c', 34)
    p.line('M14 -236q8 -26 28 -30', '#6a8a3a', 5)
    return p


def lens():
    p = Pic(AREA, 2)
    d = ribbon([(0, 80, 26), (0, 40, 32), (0, -40, 26), (0, -86, 20)])
    form(p, d, '#8a5230', 34)
    p.texture(d, 'grainV', 0.5)
    form(p, box(-13, -104, 26, 26, 5), '#e0b04c', 24)
    p.path(oval(0, -194, 88, 88), '#dff2f4', 'opacity=".38"')
    p.path(smooth([(-60, -220), (-20, -256), (20, -254), (-30, -200), (-56, -170)], True), '#ffffff', 'opacity=".55"')
    p.line(oval(0, -194, 88, 88), '#8f6420', 22)
    p.line(oval(-1, -196, 88, 88), '#e9bf5c', 15)
    p.line('M-74 -240A88 88 0 0 1 -10 -284', '#fff3cf', 6, 0.9)
    return p


def bouquet():
    p = Pic(AREA, 4)
    for k in range(9):
        a = -0.85 + k * 0.21
        p.line(f'M{-math.sin(a)*50:.0f} {100}Q0 0 {math.sin(a)*150:.0f} {-math.cos(a)*150:.0f}', '#5c8a3f', 7)
    for _ in range(46):
        a, q = p.r.uniform(-1.15, 1.15), p.r.uniform(70, 190)
        p.path(paint.leaf(math.sin(a) * q, -math.cos(a) * q, 60, a - 1.57 + p.r.gauss(0, 0.5), 0.34), mix('#3f6d38', '#9dbb58', p.r.random()))
    for x, y, s, c in ((-96, -120, 44, '#f2a7b8'), (92, -130, 46, '#f6d26a'), (-54, -196, 46, '#f7efe6'), (48, -206, 48, '#e8707a'), (0, -140, 52, '#f08a5a'), (-6, -252, 38, '#b99ae0')):
        soft(p, oval(x + 4, y + 10, s * 0.9, s * 0.8), '#22301c', 7, 0.4)
        for ring, n in ((1, 9), (0.66, 7)):
            for k in range(n):
                a = 2 * math.pi * k / n + ring
                u, v = x + math.cos(a) * s * 0.56 * ring, y + math.sin(a) * s * 0.5 * ring
                p.path(oval(u, v, s * 0.36 * ring ** 0.5, s * 0.34 * ring ** 0.5), mix(dk(c, 0.32), lt(c, 0.55), 0.5 - 0.4 * (math.cos(a) + math.sin(a)) * 0.7))
        form(p, oval(x, y, s * 0.25, s * 0.22), '#e0a23c', 18)
    d = smooth([(-30, 6), (30, 6), (44, 100), (0, 112), (-44, 100)], True)
    fabric(p, d, '#f4ead6', 60)
    return p


def lantern():
    p = Pic(AREA, 3)
    p.line('M0 -16V44', '#5a3a2a', 7)
    p.line('M-90 -14Q0 -40 80 -2', '#8a5a38', 14)
    d = oval(80, 90, 72, 82)
    p.line('M80 -4V16', '#5a3a2a', 5)
    soft(p, d, '#ffb45a', 24, 0.5)
    p.path(d, p.rad((0, '#ffe9a8'), (0.5, '#f58a4a'), (1, '#c43a2e'), at=(0.45, 0.5, 0.6)))
    with p.group(clip=d):
        for k in range(-3, 4):
            p.line(f'M{80} 0Q{80+k*34} 90 80 180', '#a82a24', 3, 0.5)
    for y in (12, 160):
        form(p, box(44, y, 72, 16, 5), '#5a3327', 22)
    p.line('M80 176V220', '#e0b04c', 8)
    return p


def lollipop():
    p = Pic(AREA, 5)
    form(p, ribbon([(0, 84, 13), (0, 0, 13), (0, -120, 13)]), '#f6efe2', 16)
    d = oval(0, -190, 88, 88)
    form(p, d, '#f4ead8', 150)
    with p.group(clip=d):
        for arm in range(5):
            turn = arm * 2 * math.pi / 5
            spiral = [(math.cos(turn + q * 0.32) * q * 9, -190 + math.sin(turn + q * 0.32) * q * 9, 4 + q * 3.4) for q in range(12)]
            p.path(ribbon(spiral), ('#e8505a', '#f2a03c', '#5cb36c', '#4a94d0', '#a866c4')[arm])
    form(p, d, '#f4ead8', 150, base=False)
    soft(p, oval(-34, -236, 26, 14), '#ffffff', 4, 0.85, 'transform="rotate(-35 -34 -236)"')
    return p


class Drawn:
    """a ready picture, or the name of a thing; hold: where the fist closes on it, as a share of its size"""

    def __init__(self, drawing, width, hold):
        self.drawing = item(drawing, 320) if isinstance(drawing, str) else drawing
        height = width * self.drawing.height / self.drawing.width
        self.area = (-hold[0] * width, -hold[1] * height, (1 - hold[0]) * width, (1 - hold[1]) * height)

    def image(self, scale):
        x0, y0, x1, y1 = self.area
        return self.drawing.resize((round((x1 - x0) * scale), round((y1 - y0) * scale)), Image.LANCZOS)


def balloon():
    return Drawn('balloon', 230, (0.5, 0.93))


def butterfly():
    return Drawn(magic.with_wings(magic.butterfly_body, magic.butterfly_wing), 290, (0.5, 1.06))


def crystal():
    return Drawn(magic.trimmed(magic.crystal()), 220, (0.5, 0.98))


def fairy():
    return Drawn(magic.with_wings(magic.fairy, magic.fairy_wing), 330, (0.42, 1.04))


def magnet():
    """its ends point away from who holds it"""
    return Drawn(magic.trimmed(magic.magnet()).rotate(90, Image.BICUBIC, True), 230, (0.12, 0.5))


def windhorn():
    return Drawn(magic.trimmed(magic.windhorn()), 380, (0.3, 0.72))


def teddy():
    return Drawn('teddy-bear', 240, (0.14, 0.5))


def umbrella():
    return Drawn('umbrella', 420, (0.5, 0.9))


def parrot():
    """it sits on the hand"""
    return Drawn('parrot', 250, (0.52, 0.98))


def aeroplane():
    return Drawn('small-airplane', 300, (0.3, 0.84))


def megaphone():
    return Drawn(ImageOps.mirror(item('megaphone', 320)), 270, (0.4, 0.9))


def basket():
    return Drawn('basket', 240, (0.5, 0.05))


def guitar():
    """by its neck"""
    return Drawn('guitar', 400, (0.68, 0.32))


def kid():
    """a young goat that lies in one's arm"""
    p = Pic((-230, -500, 330, 30), 6)
    goat(p, 0, 0, 1, 'lie')
    return Drawn(magic.trimmed(p), 300, (0.36, 0.86))


ALL = [ice_cream, lollipop, lens, bouquet, lantern, staff, balloon, butterfly, crystal, windhorn, fairy, magnet, teddy, umbrella, parrot, aeroplane, megaphone, basket, guitar, kid]
