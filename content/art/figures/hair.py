"""Hair styles: *_back is the detail hair2, behind the whole figure; *_front is hair1, over the head."""
from figures.brush import *
from figures.head import FACE


def waves_back(p, c):
    dark = dk(c, 0.28)
    d = smooth([(0, -262), (190, -236), (286, -60), (300, 150), (296, 300), (220, 392), (110, 372), (0, 400), (-130, 380), (-240, 410),
                (-326, 320), (-318, 130), (-318, -40), (-220, -220)], True)
    form(p, d, dark, 260)
    mid = [(10, -200), (0, 0), (0, 160), (10, 300), (-30, 400)]
    mane(p, [(180, -220), (290, -20), (296, 160), (316, 290), (214, 404)], mid, dark, 4, wave=14, gloss=(0.5, 0.7), sheen=0.4, tip=0.3)
    mane(p, [(-200, -220), (-318, -20), (-318, 160), (-350, 300), (-246, 424)], mid, dark, 4, wave=14, gloss=(0.5, 0.7), sheen=0.5, tip=0.3)


def waves_front(p, c):
    under(p, FACE)
    mane(p, [(104, -262), (176, -214), (212, -120), (226, -20), (222, 60)], [(96, -312), (238, -282), (292, -130), (290, 10), (262, 130)], c, 3, gloss=(0.3, 0.55))
    mane(p, [(116, -308), (-70, -352), (-240, -250), (-318, -60), (-322, 130), (-350, 270), (-300, 390)],
         [(118, -268), (20, -212), (-88, -120), (-152, 0), (-178, 120), (-206, 240), (-196, 330)], c, 6, wave=8, gloss=(0.24, 0.42), stray=2)
    mane(p, [(122, -302), (-10, -306), (-120, -226), (-170, -100), (-196, 0)], [(128, -268), (84, -190), (20, -122), (-62, -82), (-160, -48)], lt(c, 0.05), 4, gloss=(0.25, 0.55), stray=2)


def bun(p, c):
    x, y, r = -6, -372, 104
    at = lambda a, q: (x + math.cos(a) * r * q, y + math.sin(a) * r * q * 0.88)
    form(p, oval(x, y, r, r * 0.88), c, 170)
    under(p, oval(x, y, r, r * 0.88))
    for k in range(11):
        a = 1.2 + k * 0.571
        lock(p, [at(a, 1.02), at(a + 0.5, 0.96), at(a + 1.0, 0.7), at(a + 1.5, 0.3)], [at(a + 0.62, 1.04), at(a + 1.0, 0.86), at(a + 1.4, 0.56), at(a + 1.8, 0.22)], c, gloss=(0.05, 0.5), sheen=0.8)


def bun_front(p, c):
    """all of it in front, bun and all, so that a hat hides it"""
    bun(p, c)
    under(p, FACE)
    fan(p, [[(-190, 86), (-246, 10), (-262, -150), (-120, -300)], [(-172, -60), (-216, -150), (-190, -262), (-80, -318)], [(-80, -176), (-120, -240), (-100, -300), (-40, -330)],
            [(40, -222), (20, -280), (10, -318), (0, -336)]], c, 3, gloss=(0.3, 0.62))
    fan(p, [[(236, 10), (276, -110), (224, -262), (50, -330)], [(206, -150), (216, -230), (150, -296), (36, -336)], [(130, -214), (116, -274), (70, -318), (20, -338)],
            [(40, -222), (20, -280), (10, -318), (0, -336)]], c, 3, gloss=(0.3, 0.62))
    lock(p, [(-150, -120), (-206, -60), (-210, 30), (-170, 96)], [(-128, -136), (-168, -70), (-178, 20), (-164, 92)], lt(c, 0.1), gloss=(0.2, 0.5))


def crop_front(p, c):
    """tight curls, short at the sides"""
    under(p, FACE)
    top, low = (lambda t: -376 + 176 * abs(t) ** 2.4 + 12 * t), (lambda t: -204 + 74 * t * t)
    edge = [k / 10 for k in range(-10, 11)]
    d = smooth([(8 + 226 * t, top(t) + 14) for t in edge] + [(8 + 214 * t, low(t) - 10) for t in edge[::-1]], True)
    with p.group(clip=FACE):
        soft(p, d, dk(c, 0.5), 12, 0.45, 'transform="translate(6,16)"')
    spots = []
    for _ in range(2500):
        t, v = p.r.uniform(-1, 1), p.r.random()
        x, y = 8 + 224 * t, top(t) + 18 + (low(t) - top(t) - 22) * v
        if all((x - u) ** 2 + (y - w) ** 2 > 500 for u, w in spots):
            spots.append((x, y))
    curls(p, d, spots, c, 28)


def bob_back(p, c):
    d = smooth([(20, -300), (210, -250), (290, -60), (292, 120), (262, 250), (120, 268), (-120, 276), (-268, 262), (-300, 110), (-296, -70), (-200, -250)], True)
    form(p, d, dk(c, 0.3), 260)


def bob_front(p, c):
    under(p, FACE)
    g = (0.36, 0.54)
    mane(p, [(60, -330), (206, -290), (282, -110), (284, 80), (238, 236)], [(60, -310), (180, -250), (222, -100), (226, 50), (222, 200)], c, 3, gloss=g)
    mane(p, [(0, -332), (-200, -284), (-292, -90), (-292, 90), (-240, 250)], [(10, -310), (-100, -240), (-176, -100), (-172, 60), (-164, 226)], c, 4, gloss=g)
    mane(p, [(0, -330), (-130, -276), (-196, -150), (-202, -30)], [(60, -330), (176, -284), (232, -180), (236, -44)], c, 5, gloss=(0.40, 0.60), tip=0.85, ragged=0.03)


def bald_back(p, c):
    """a wreath of hair around a bald head: it stands out behind the skull"""
    for x, s, q in ((-170, -1, 1), (208, 1, 0.62)):
        P = lambda u, v: (x + s * u * q, v)
        form(p, smooth([P(-30, -126), P(40, -124), P(90, -70), P(104, 10), P(84, 84), P(36, 112), P(-30, 100)], True), dk(c, 0.1), 150)
        for t in (40, 0, -40, -80):
            lock(p, [P(-20, t - 50), P(50, t - 54), P(94, t - 14), P(104, t + 34)], [P(-20, t + 14), P(34, t + 14), P(66, t + 36), P(84, t + 52)], c, gloss=(0.4, 0.85), sheen=0.7, stray=1)


def bald_front(p, c):
    """short hair over the ears, thin where it starts, and what is left on top"""
    under(p, FACE)
    for x, s, q in ((-148, -1, 1), (238, 1, 0.4)):
        P = lambda u, v: (x + s * u * q, v)
        n = len(p.body)
        for t in (92, 56, 16, -24, -64):
            k = 1 - abs(t - 10) / 260
            lock(p, [P(0, t - 66), P(46, t - 62), P(88 * k, t - 34), P(98 * k, t + 14)], [P(0, t - 10), P(30, t - 4), P(58 * k, t + 18), P(78 * k, t + 34)], c, gloss=(0.35, 0.8), sheen=0.8)
        fade = p._define(f'<linearGradient id="%s" gradientUnits="userSpaceOnUse" x1="{P(6, 0)[0]}" x2="{P(62, 0)[0]}" y1="0" y2="0"><stop stop-color="#000"/><stop offset="1" stop-color="#fff"/></linearGradient>')
        mask = p._define(f'<mask id="%s" maskUnits="userSpaceOnUse" x="-900" y="-900" width="1800" height="1800"><path d="{BIG}" fill="{fade}"/></mask>')
        p.body[n:] = [f'<g mask="{mask}">', *p.body[n:], '</g>']
    mane(p, [(46, -246), (10, -292), (-50, -300), (-96, -270)], [(76, -244), (60, -270), (0, -268), (-66, -244)], c, 3, gloss=(0.2, 0.6))


def plait(p, x, y, c):
    for k in range(10):
        w, s = 46 - k * 2.4, (-1) ** k
        lock(p, [(x - s * w, y - 10), (x - s * w * 0.9, y + 34), (x + s * w * 0.5, y + 66)], [(x + s * w * 0.2, y - 16), (x + s * w * 0.7, y + 20), (x + s * w * 0.9, y + 50)], c, gloss=(0.2, 0.5), sheen=0.5)
        x, y = x + 6, y + 38
    form(p, smooth([(x - 28, y - 2), (x + 30, y - 2), (x + 28, y + 20), (x - 26, y + 20)], True), '#d8453e', 26)
    mane(p, [(x - 22, y + 18), (x - 34, y + 50), (x - 10, y + 96)], [(x + 22, y + 18), (x + 34, y + 50), (x + 6, y + 96)], c, 3, gloss=(0.1, 0.5), tip=0.2)


def braid_back(p, c):
    d = smooth([(0, -290), (200, -240), (276, -70), (256, 90), (180, 170), (-160, 190), (-264, 100), (-280, -70), (-190, -250)], True)
    form(p, d, dk(c, 0.3), 260)
    plait(p, -222, 150, c)  # it hangs behind the shoulder, so that hats leave it


def braid_front(p, c):
    under(p, FACE)
    g = (0.3, 0.5)
    mane(p, [(86, -296), (220, -262), (276, -110), (272, 30), (232, 130)], [(84, -246), (170, -190), (214, -90), (228, 20), (226, 110)], c, 4, gloss=g)
    mane(p, [(96, -296), (-90, -326), (-250, -220), (-298, -30), (-276, 130), (-232, 252)], [(88, -246), (0, -190), (-100, -110), (-160, 0), (-180, 110), (-186, 250)], c, 5, gloss=g, tip=0.7, ragged=0.02)


def behind(p, skin, c, style):
    """a whole head that is seen from behind"""
    skull = smooth([(6, -262), (150, -226), (228, -110), (234, 40), (196, 160), (110, 222), (6, 236), (-98, 222), (-184, 160), (-222, 40), (-216, -110), (-138, -226)], True)
    for s in (-1, 1):
        form(p, smooth([(6 + s * u, v) for u, v in ((206, 18), (246, 10), (262, 50), (250, 104), (220, 130), (196, 112))], True), skin, 70, skin_shade(skin, 1))
    form(p, skull, skin, 430, skin_shade(skin, 1))
    under(p, skull)
    turned = lambda guides: [[(6 + s * x, y) for x, y in g] for s, part in ((-1, guides), (1, guides[-2::-1])) for g in part]  # the other half, too
    if style == 'crop':
        spots = []
        for _ in range(3000):
            a, q = p.r.uniform(0, 6.283), p.r.random() ** 0.5
            x, y = 6 + math.cos(a) * 222 * q, -74 + math.sin(a) * 244 * q
            if all((x - u) ** 2 + (y - v) ** 2 > 560 for u, v in spots):
                spots.append((x, y))
        curls(p, oval(6, -74, 228, 252), spots, c, 30)
    elif style == 'bald':
        fan(p, turned([[(222, -60), (256, 10), (240, 90), (190, 150)], [(130, -30), (150, 50), (130, 130), (100, 196)], [(0, -16), (0, 70), (0, 140), (0, 206)]]), c, 2, gloss=(0.2, 0.6), tip=0.5)
    elif style == 'bun':
        fan(p, turned([[(216, 90), (256, -60), (190, -250), (30, -330)], [(120, 206), (150, 0), (110, -220), (14, -330)], [(0, 220), (0, 20), (0, -200), (0, -330)]]), c, 3, gloss=(0.3, 0.6), tip=0.5)
        bun(p, c)
    else:
        low, wide = {'braid': (214, 120), 'waves': (410, 300)}.get(style, (256, 268))  # else a bob
        guides = [[(10, -300), (210, -250), (290, -60), (284, low * 0.5), (wide, low)], [(0, -290), (110, -190), (150, -20), (150, low * 0.5), (wide * 0.5, low + 14)], [(0, -280), (0, -150), (0, 0), (0, low * 0.5), (0, low + 20)]]
        fan(p, turned(guides), c, 3, gloss=(0.24, 0.42), tip=0.7, ragged=0.03)
        if style == 'braid':
            plait(p, 6, 200, c)


def clover_pin(p, x, y, s=30):
    """four leaves and a light on each"""
    shape = lambda a: smooth([(x + math.cos(a + t) * s * q, y + math.sin(a + t) * s * q) for t, q in ((0, 0.1), (-0.5, 0.75), (-0.42, 1.22), (-0.14, 1.3), (0, 1.1), (0.14, 1.3), (0.42, 1.22), (0.5, 0.75))], True)
    leaves = [shape(0.5 + k * math.pi / 2) for k in range(4)]
    soft(p, ''.join(leaves), '#3a1a14', 6, 0.55, 'transform="translate(4,7)"')
    for d in leaves:
        form(p, d, '#5da24a', 40, dark=0.6, glow=0.8)
    form(p, oval(x, y, s * 0.2, s * 0.2), '#f2d06a', 14)
