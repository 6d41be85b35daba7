"""What one finds in drawers, on desks and in the music corner of a home."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import limb, ribbon
from things import painted
from things.barn import lying, wrapped
from things.beasts import eye, fur, leg, shade
from things.gadgets import BRASS, INK, ball, star
from things.garden import frond
from things.pantry import glass
from things.parlour import BLUE, GOLD, OAK, PAPER, RED, timber
from things.theatre import tassel
from things.treats import glowing

STEEL, ROSE = '#a3b1b4', '#c9637a'


# ================================================================ for a birthday
def tulip(p, x, y, size, turn, c):
    """on its stalk at x, y"""
    tf = f'translate({x},{y}) rotate({turn}) scale({size})'
    with lying(p, 70, tf):
        p.path('M-60 -100L-36 -262L0 -200L36 -262L60 -100Z', dk(c, 0.26))
        for s in (-1, 1):
            p.path(f'M0 0C{s*-150} -10 {s*-132} -150 {s*-96} -258C{s*-20} -210 {s*40} -120 0 0Z', (c, dk(c, 0.12))[s > 0])
    with lying(p, 60, tf, 0.45, 0.5):
        p.path('M0 2C-80 -20 -84 -130 0 -232C84 -130 80 -20 0 2Z', lt(c, 0.14))
    with p.group(tf=tf):
        p.path(ribbon([(-4, -190, 2), (-10, -110, 9), (0, -30, 4)]), dk(c, 0.4), 'opacity=".4"')


@painted
def bouquet(p):
    """picked by a child: a dandelion had to come along"""
    green, foot = '#74943f', (760, 760)
    heads = ((320, 290, 1.06, -34, '#8571b4'), (654, 330, 1.14, -6, '#cf5b3e'), (370, 470, 1.1, -52, '#d9798c'), (490, 340, 1.18, -22, '#e0a23c'), (410, 690, 1.06, -72, '#b84470'))
    with relief(p, 60, 0.5, 0.45):
        for u, v, w in ((870, 40, 130), (740, 120, 110), (936, 230, 130), (200, 560, 120), (470, 850, 100)):
            p.path(ribbon([(*foot, 50), ((760 + u) / 2 + 24, (760 + v) / 2, w), (u, v, 3)]), mix(green, '#a3b04e', p.r.random() * 0.5))
        for x, y, _, _, _ in heads:
            p.path(ribbon([(x, y, 26), ((x + 760) / 2 + 20, (y + 760) / 2 - 30, 27), (*foot, 28)]), lt(green, 0.08))
    with relief(p, 40):
        for u, v in ((810, 975), (930, 900), (880, 950)):
            p.path(ribbon([(750, 740, 44), ((750 + u) / 2, (740 + v) / 2, 42), (u, v, 36)]), lt(green, 0.08))
    for head in heads:
        tulip(p, *head)
    _dandelion(p, 600, 540)
    with relief(p, 44):
        bar(p, [(690, 806, 70), (760, 762, 62), (836, 700, 70)], BLUE)
        for u, v, s, t in ((590, 740, 620, 900), (740, 930, 840, 850)):  # a bow
            p.path(smooth([(752, 768), (u, v), ((u + s) / 2 - 24, (v + t) / 2 + 20), (s, t)], True), lt(BLUE, 0.08))
        p.path(oval(752, 772, 40, 42), lt(BLUE, 0.2))


def _dandelion(p, x, y):
    p.line(f'M{x} {y}Q{x+110} {y+130} 760 760', '#94a45a', 20)
    with relief(p, 80, 0.45, 0.4):
        for ring, n, c in ((96, 21, '#dba032'), (70, 17, '#ecbc48'), (42, 11, '#f3cf66')):
            for k in range(n):
                p.path(leaf(x, y, ring, k * 6.283 / n + ring, 0.17), c)


@painted
def ice_cream(p):
    """who was to watch it has tried it"""
    c = '#f0deb4'
    p.path(oval(500, 420, 340, 84), '#b9c6c4', 'opacity=".6"')
    scoop = smooth([(500, 100), (660, 140), (760, 270), (790, 410), (740, 500), (500, 540), (260, 500), (210, 410), (240, 270), (340, 140)], True)
    with relief(p, 330, 0.45, 0.4):
        p.path(scoop, c)
    with p.group(clip=scoop):
        for x, y, u in ((330, 250, 90), (420, 190, 120), (300, 340, 130), (470, 300, 110)):  # how the scoop went through it
            p.path(ribbon([(x, y, 2), (x + u * 0.5, y - 16, 13), (x + u, y - 8, 2)]), dk(c, 0.4), 'opacity=".3"')
        soft(p, oval(690, 268, 104, 92), '#9a7048', 0.6, 10)
        p.path(oval(694, 264, 92, 80), p.lin((0, dk(c, 0.32)), (1, lt(c, 0.3))))
        for k in range(9):
            p.path(oval(p.r.uniform(270, 600), p.r.uniform(180, 400), 8, 7), '#7a5038', 'opacity=".6"')
    bowl = 'M146 420C170 600 300 690 450 710C480 760 470 830 440 860C330 880 270 900 266 930Q500 1010 734 930C730 900 670 880 560 860C530 830 520 760 550 710C700 690 830 600 854 420Q500 560 146 420Z'
    p.path(bowl, '#a9c3c8', 'opacity=".75"')
    glass(p, bowl, 210)
    with p.group(clip=bowl):
        soft(p, 'M190 400H810Q760 640 500 640Q240 640 190 400Z', c, 0.75, 10)
    p.path(ribbon([(146, 420, 16), (300, 478, 22), (500, 498, 24), (700, 478, 22), (854, 420, 16)]), '#eef0e8')
    soft(p, ribbon([(220, 500, 6), (290, 600, 36), (400, 670, 6)]), '#fffaf0', 0.8, 4)
    with relief(p, 50, 0.45, 0.45):  # it is melting
        p.path(ribbon([(640, 430, 120), (650, 500, 70), (656, 590, 46), (656, 640, 60)]) + oval(656, 640, 31, 36), c)
    p.line('M520 100Q530 40 610 30', '#7a5a3a', 15)
    with relief(p, 110, 0.5, 0.35):
        p.path(oval(500, 126, 84, 78), glowing(p, '#b93a40'))


# ================================================================ music
@painted
def headphone(p):
    """whoever wears it dances: tape holds its band"""
    c, felt = '#544c54', '#9a5a4c'
    with relief(p, 70, 0.5, 0.6):
        p.line('M108 640V430C108 160 290 70 500 70S892 160 892 430V640', c, 64)
    with relief(p, 90, 0.5, 0.6):
        p.path(ribbon([(160, 270, 50), (270, 140, 96), (500, 84, 110), (730, 140, 96), (840, 270, 50)]), lt(c, 0.06))
    p.line('M214 244C300 140 400 116 500 116S700 140 786 244', lt(c, 0.4), 7, 0.6, 'stroke-dasharray="20 15"')
    with relief(p, 26, 0.4, 0.4):
        p.path(poly(((596, 22), (716, 54), (706, 96), (714, 164), (690, 172), (570, 142), (584, 90))), '#d8c39a')
    p.line('M610 50L690 74M600 98L690 120', dk('#d8c39a', 0.4), 6, 0.4)
    for s in (-1, 1):
        at = f'translate({500+s*274},746) rotate({s*9}) scale(1.12)'
        with relief(p, 40, 0.5, 0.6):
            p.path(box(500 + s * 392 - 40, 480, 80, 150, 24), STEEL)
        with lying(p, 130, at, 0.5, 0.6):
            p.path(oval(s * 66, -10, 116, 176), c)
        with lying(p, 100, at, 0.55, 0.6):
            p.path(oval(s * -30, 0, 128, 212), lt(c, 0.08))
        with p.group(tf=at):
            p.path(oval(s * -52, 4, 66, 142), dk(c, 0.4))
            p.path(oval(s * -58, 8, 54, 126), p.lin((0, dk(felt, 0.35)), (1, felt)))
            p.texture(oval(s * -58, 8, 54, 126), 'cloth', 0.6)


@painted
def studio_microphone(p):
    """after the concert somebody has kissed it"""
    c, dark, tf = '#88aeb2', '#424c58', 'translate(476,416) rotate(-10) scale(1.1,1)'
    with relief(p, 90, 0.5, 0.55):
        p.path('M560 820H716L726 985H548Z', dk(c, 0.2))
    with lying(p, 60, tf):
        p.path('M-120 260H120L170 410Q160 470 90 480H-30Q-110 470 -130 410Z', dk(c, 0.28))
    body = 'M-240 -150C-240 -320 -150 -392 0 -392S240 -320 240 -150V190C240 310 150 372 0 372S-240 310 -240 190Z'
    with lying(p, 260, tf, 0.55, 0.5):
        p.path(body, p.lin((0, dk(c, 0.1)), (0.3, lt(c, 0.3)), (1, dk(c, 0.14)), to=(1, 0)))
    with p.group(tf=tf):
        with p.group(clip=body):
            for k in range(9):
                y = -310 + k * 76
                if k == 5:
                    continue
                for a, b in ((-214, -62), (62, 214)):
                    p.line(f'M{a} {y-8 if a<0 else y+8}Q{(a+b)/2} {y+8} {b} {y+8 if a<0 else y-8}', dark, 36)
                    p.line(f'M{a} {y+14 if a<0 else y+30}Q{(a+b)/2} {y+30} {b} {y+30 if a<0 else y+14}', lt(c, 0.6), 7, 0.7)
    with lying(p, 50, tf, 0.5, 0.6):
        p.path('M-248 40Q0 80 248 40V102Q0 142 -248 102Z', lt(c, 0.1))
        p.path('M-34 -392Q0 -400 34 -392V56H-34Z M-30 120H30V370H-30Z', lt(c, 0.2))
    with p.group(tf=tf + ' translate(76,-170) rotate(-14) scale(1.25)'):
        p.path('M-86 0C-60 -30 -34 -56 -16 -54Q0 -50 0 -42Q0 -50 16 -54C34 -56 60 -30 86 0C50 -10 30 -14 0 -6C-30 -14 -50 -10 -86 0Z', ROSE)
        p.path('M-80 8C-46 4 -30 0 0 8C30 0 46 4 80 8C50 50 30 60 0 60S-50 50 -80 8Z', ROSE)
        p.line('M-40 20L-34 44M-10 20V50M20 20L18 48M46 18L38 38M-36 -38L-40 -18M30 -42L34 -20', lt(ROSE, 0.4), 5, 0.6)


# ================================================================ from the desk
@painted
def abacus(p):
    """one bead was lost; a blue one from a necklace counts as well"""
    c = '#96584a'
    rods = (212, 404, 596, 788)
    for x in rods:
        p.line(f'M{x} 90V910', dk(OAK, 0.1), 30)
        p.line(f'M{x-5} 90V910', lt(OAK, 0.4), 9, 0.8)
    at = ((1, 4), (0, 2), (1, 3), (0, 1))  # what counts: above the bar, and below it
    for half in (0, 1):
        with relief(p, 70, 0.5, 0.45):
            for k, (x, (up, low)) in enumerate(zip(rods, at)):
                beads = [156 + up * 74] + [432 + (j + (j >= low)) * 84 for j in range(5)]
                for j, y in enumerate(beads):
                    if j % 2 == half:
                        p.path(smooth([(x - 84, y), (x - 34, y - 42), (x + 34, y - 42), (x + 84, y), (x + 34, y + 42), (x - 34, y + 42)], True), BLUE if (k, j) == (2, 2) else lt(RED, 0.04))
    timber(p, box(90, 308, 820, 60, 8), c, 56)
    for x in (29, 889):
        timber(p, box(x, 40, 82, 920, 22), c, 80, 'V')
    for y in (29, 889):
        timber(p, box(29, y, 942, 82, 22), lt(c, 0.05), 80)
    for x in (70, 930):
        for y in (70, 930):
            ball(p, x, y, 17, BRASS)


@painted
def stopwatch(p):
    """times the races of snails"""
    x, y = 509, 562
    with relief(p, 60, 0.5, 0.6):
        p.path(box(x - 40, 110, 80, 100), dk(STEEL, 0.2))
        p.path(box(x - 70, 29, 140, 106, 30), STEEL)
    with lying(p, 60, f'translate({x},{y}) rotate(41)', 0.5, 0.6):
        p.path(box(-32, -470, 64, 100), dk(STEEL, 0.2))
        p.path(box(-60, -530, 120, 84, 22), RED)
    for k in range(5):
        p.line(f'M{x-46+k*23} 56V112', dk(STEEL, 0.5), 8, 0.5)
    with relief(p, 150, 0.5, 0.5):
        p.path(oval(x, y, 409, 409), p.lin((0, lt(STEEL, 0.3)), (1, dk(STEEL, 0.1))))
    p.path(oval(x, y, 336, 336), dk(STEEL, 0.55))
    p.path(oval(x + 4, y + 6, 326, 326), p.lin((0, dk(PAPER, 0.08)), (0.3, lt(PAPER, 0.4)), (1, lt(PAPER, 0.2))))
    for k in range(60):
        u, v, far = math.sin(k * math.pi / 30), -math.cos(k * math.pi / 30), 244 if k % 5 == 0 else 280
        if k % 5 == 0 or k % 5 == 2:
            p.line(f'M{x+u*far:.0f} {y+v*far:.0f}L{x+u*302:.0f} {y+v*302:.0f}', '#6a4a40', 20 if k % 15 == 0 else 14 if k % 5 == 0 else 7, 0.9)
    _racer(p, x, y + 150)
    for c, dx, w, op in ((SHADE, 9, 26, 0.25), ('#54383a', 0, 26, 1)):
        p.path(ribbon([(x - 26 + dx, y + 80 + dx, 34), (x + dx, y + dx, w), (x + 74 + dx, y - 230 + dx, 8)]), c, f'opacity="{op}"')
    ball(p, x, y, 34, BRASS)


def _racer(p, x, y):
    p.line(f'M{x-190} {y+46}h66M{x-196} {y+10}h40', '#a08a74', 11, 0.8)
    with relief(p, 50, 0.4, 0.4):
        p.path(ribbon([(x - 110, y + 54, 8), (x, y + 44, 44), (x + 90, y + 34, 44), (x + 126, y - 14, 40), (x + 136, y - 36, 30)]), '#d0a878')
        p.line(f'M{x+126} {y-30}L{x+112} {y-82}M{x+140} {y-30}L{x+160} {y-78}', '#d0a878', 12)
        p.path(oval(x - 4, y - 16, 76, 70), '#b5664a')
    spiral = [(x - 4 + math.cos(k * 0.6) * (62 - k * 3.6), y - 16 + math.sin(k * 0.6) * (57 - k * 3.3)) for k in range(16)]
    p.line(smooth(spiral), '#7a3e34', 9, 0.8)


# ================================================================ for the stage
@painted
def magic_wand(p):
    """it broke in the middle of a spell, and was bound with red thread"""
    c = '#4f444e'
    for pts in ([(110, 420, 4), (150, 250, 34), (290, 170, 46), (440, 250, 40), (560, 420, 30), (640, 600, 20), (650, 760, 3)], [(240, 330, 3), (300, 250, 20), (400, 330, 22), (480, 480, 16), (530, 640, 3)]):
        p.path(ribbon(pts), lt(GOLD, 0.18))
    with relief(p, 76, 0.5, 0.6):
        bar(p, [(70, 930, 72), (440, 560, 70), (800, 200, 66)], c)
    with relief(p, 76, 0.5, 0.4):
        bar(p, [(70, 930, 76), (170, 830, 76)], PAPER)
        bar(p, [(800, 200, 70), (706, 294, 70)], PAPER)
    wrapped(p, (390, 610), (510, 490), 90, RED, 6)
    for x, y, r, turn in ((846, 150, 136, 12), (540, 160, 100, -14), (750, 560, 84, 10)):
        with relief(p, 70, 0.45, 0.5), p.group(tf=f'rotate({turn} {x} {y})'):
            p.path(star(x, y, r), GOLD, f'stroke="{GOLD}" stroke-width="20" stroke-linejoin="round"')


@painted
def folding_hand_fan(p):
    """three swallows fly along with each wave"""
    c, wood_ = '#b83a38', '#d2a274'
    x, y, a0, a1, n = 490, 762, math.radians(208), math.radians(331), 16
    at = lambda far, t: (x + math.cos(a0 + (a1 - a0) * t) * far, y + math.sin(a0 + (a1 - a0) * t) * far)
    with relief(p, 26, 0.5, 0.4):
        for k in range(n // 2 + 1):
            (u, v), (s, t) = at(-70, k * 2 / n), at(280, k * 2 / n)
            p.path(ribbon([(u, v, 46), (x, y, 34), (s, t, 34)]), mix(wood_, dk(wood_, 0.4), k % 2 * 0.4))
    for k in range(n):
        q, r = k / n, (k + 1) / n
        tone = (lt(c, 0.1), dk(c, 0.14))[k % 2]
        far = [536, 522][:: 1 if k % 2 else -1]
        d = poly([at(226, q), at(far[0], q), at(far[1], r), at(226, r)])
        p.path(d, tone, f'stroke="{tone}" stroke-width="2"')
    _swallows(p, at)
    for far, w in ((500, 11), (246, 8)):
        p.line(poly([at(far, k / 30) for k in range(31)], False), lt(GOLD, 0.2), w, 0.9)
    with relief(p, 40, 0.5, 0.5):
        (u, v), (s, t) = at(-86, 1), at(548, 1)
        p.path(ribbon([(u, v, 60), (x, y, 44), (s, t, 40)]), lt(wood_, 0.12))
    ball(p, x, y, 19, BRASS)


def _swallows(p, at):
    for far, t, s in ((410, 0.2, 1), (352, 0.48, 0.86), (430, 0.74, 1.1)):
        u, v = at(far, t)
        with p.group(tf=f'translate({u:.0f},{v:.0f}) rotate({(t-.5)*100:.0f}) scale({s})'):
            for wing in ([(0, 0, 26), (-50, -46, 26), (-104, -46, 2)], [(0, 0, 26), (40, -56, 26), (90, -76, 2)], [(46, 14, 4), (0, 0, 34), (-70, 26, 12), (-104, 50, 2)], [(-40, 12, 16), (-110, 22, 2)]):
                p.path(ribbon(wing), PAPER)


# ================================================================ from the window sill
@painted
def teacup_without_handle(p):
    """a carp lives on it"""
    c, tea, ink = '#c9d5d0', '#93a552', '#4f7896'
    for pts in ([(440, 300, 30), (390, 220, 44), (470, 140, 40), (420, 20, 6)], [(580, 300, 26), (620, 220, 40), (560, 150, 34), (610, 70, 4)]):
        soft(p, ribbon(pts), '#ece6dc', 0.75, 4)
    p.path(box(350, 900, 300, 72, 20), dk(c, 0.3))
    cup = 'M196 290C190 560 220 760 300 880Q340 940 400 944H600Q660 940 700 880C780 760 806 560 800 290Q500 400 196 290Z'
    with relief(p, 300, 0.5, 0.45):
        p.path(cup, c)
    with p.group(clip=cup):
        p.path(ribbon([(180, 390, 16), (500, 466, 18), (820, 390, 16)]), ink, 'opacity=".7"')
        _carp(p, 520, 660, ink)
    with relief(p, 40, 0.4, 0.5):
        p.path(oval(498, 290, 302, 88), lt(c, 0.3))
    p.path(oval(498, 296, 270, 68), dk(c, 0.35))
    p.path(oval(498, 306, 256, 56), p.lin((0, dk(tea, 0.2)), (1, lt(tea, 0.16))))
    p.path(ribbon([(360, 310, 4), (450, 332, 12), (540, 330, 3)]), lt(tea, 0.5), 'opacity=".6"')


def _carp(p, x, y, c):
    """with a wet brush"""
    for pts in ([(x - 170, y - 70, 20), (x - 60, y - 40, 110), (x + 60, y + 20, 110), (x + 150, y - 30, 36), (x + 200, y - 110, 8)], [(x + 140, y - 20, 30), (x + 190, y + 10, 34), (x + 250, y + 4, 4)], [(x - 20, y + 30, 40), (x - 10, y + 90, 30), (x + 40, y + 120, 3)], [(x - 20, y - 70, 40), (x + 40, y - 110, 30), (x + 100, y - 100, 3)]):
        p.path(ribbon(pts), c, 'opacity=".9"')
    p.path(oval(x - 118, y - 62, 13, 13), '#e9ece4')
    for k in range(3):
        p.line(f'M{x-50+k*46} {y-56+k*14}q26 26 4 60', '#c9d5d0', 9, 0.8)
    for k in range(3):
        p.line(f'M{x-250+k*60} {y+120+k*20}q30 -26 60 0t60 0', c, 9, 0.6)


# ================================================================ from long ago
@painted
def mammoth(p):
    """it has snowed on it, and it does not mind"""
    c, ivory, snow = '#94624c', '#ecd9b4', '#eeeae2'
    for x, y in ((400, 860), (700, 800)):
        leg(p, [(x + 10, 560, 170), (x, 720, 150), (x, y, 150)], dk(c, 0.2), n=3, fade=0.4)
    p.path(ribbon([(900, 460, 40), (950, 560, 30), (964, 650, 46), (950, 690, 4)]), dk(c, 0.25))
    with relief(p, 330, 0.5, 0.4):
        body = fur(p, [(460, 190, 12), (560, 120, 14), (660, 200, 10), (820, 280, 8), (920, 420, 8), (930, 600, 22), (800, 690, 40), (600, 690, 44), (440, 660, 30), (400, 500, 0), (400, 300, 0)], c, (560, 60),
                   [(smooth([(440, 140), (560, 90), (680, 180), (840, 270), (760, 290), (680, 250), (600, 220), (540, 250), (470, 220)], True), snow, 4)], n=190, size=90)  # fmt: skip
    shade(p, body, 440, 440, 120, 260)
    for x, y in ((850, 850), (540, 900)):
        leg(p, [(x - 10, 560, 190), (x, 740, 164), (x, y, 166)], c, n=3, fade=0.5)
    with relief(p, 60, 0.5, 0.5):  # the far tusk
        p.path(ribbon([(210, 560, 50), (110, 590, 50), (50, 540, 40), (52, 440, 8)]), dk(ivory, 0.16))
    with relief(p, 130, 0.5, 0.4):
        bar(p, [(250, 450, 200), (180, 600, 130), (150, 740, 96), (190, 850, 76), (262, 836, 66)], c)
    for k in range(6):
        p.path(ribbon([(124 - k * 3, 560 + k * 42, 3), (164 - k * 2, 582 + k * 42, 10), (214 - k * 6, 570 + k * 42, 3)]), dk(c, 0.5), 'opacity=".4"')
    with relief(p, 280, 0.5, 0.4):
        fur(p, [(320, 60, 20), (420, 110, 12), (490, 240, 6), (480, 420, 16), (400, 540, 20), (270, 540, 8), (170, 460, 0), (150, 330, 0), (180, 170, 8), (240, 80, 16)], lt(c, 0.04), (320, 20),
            [(smooth([(190, 120), (320, 30), (440, 110), (420, 160), (350, 140), (310, 180), (250, 150), (200, 190)], True), snow, 4)], n=120)  # fmt: skip
    with relief(p, 110, 0.5, 0.45):
        fur(p, [(430, 210, 4), (520, 220, 8), (560, 320, 12), (530, 440, 18), (460, 480, 20), (410, 400, 6), (400, 290, 0)], dk(c, 0.08), (440, 200), n=50)
    eye(p, 254, 300, 30, '#6a4630', 0.85)
    with relief(p, 70, 0.5, 0.5):
        p.path(ribbon([(360, 500, 84), (370, 620, 80), (290, 720, 76), (180, 690, 60), (110, 580, 40), (100, 470, 6)]), ivory)
    p.path(oval(362, 500, 46, 18), dk(c, 0.3), 'filter="url(#b4)"')


@painted
def sauropod(p):
    """never looks up from its meal for long"""
    c, pale = '#43984a', '#c6c968'
    tail = [(640, 640, 240), (760, 740, 190), (880, 730, 120), (940, 640, 76), (900, 560, 54), (830, 572, 40)]
    for x, y in ((250, 900), (560, 860)):
        leg(p, [(x + 50, 640, 130), (x + 14, 760, 116), (x, y, 120)], dk(c, 0.3), n=3, fade=0.3)
    spine = [(330, 130, 130), (190, 130, 130), (110, 230, 120), (130, 370, 140), (220, 520, 200), (340, 640, 290), (480, 680, 330), (620, 680, 290), *tail[1:]]
    with relief(p, 190, 0.5, 0.4):
        bar(p, spine, c)
        p.path(smooth([(180, 90), (220, 30), (290, 30), (330, 70), (380, 110), (376, 180), (310, 206), (220, 190)], True), c)
        with p.group(clip=limb(spine)):
            p.path(ribbon([(390, 212, 60), (230, 214, 60), (196, 300, 66), (236, 420, 74), (330, 600, 90), (400, 780, 110), (560, 830, 110), (760, 850, 90), (900, 800, 60)]), pale, 'filter="url(#b4)"')
    for x, y, q in ((400, 580, 30), (480, 620, 22), (500, 556, 26), (580, 600, 30), (650, 650, 22), (720, 680, 26), (560, 680, 20), (150, 200, 16), (120, 290, 18), (146, 390, 20), (800, 700, 18), (210, 490, 22)):
        p.path(oval(x, y, q, q * 0.9), dk(c, 0.3), 'opacity=".55"')
    for x in (340, 660):
        leg(p, [(x + 20, 660, 190), (x + 4, 780, 140), (x, 890, 146)], c, n=3, fade=0.5)
    eye(p, 276, 100, 29, '#8a6a30', 0.9)
    p.path(ribbon([(376, 150, 3), (330, 168, 10), (270, 160, 3)]), '#3a4a34')
    with relief(p, 30, 0.5, 0.4):
        frond(p, [(330, 164, 14), (430, 180, 14), (520, 240, 6)], '#a8883a', 5, 62)


@painted
def lighthouse(p):
    """its keeper has washed"""
    red, white, stone_ = '#b9443c', '#eee5d3', '#7c8084'
    beam = 'M520 160L930 76V300L520 230Z'
    p.path(beam, p.lin((0, '#ffe7a0/.95'), (0.6, '#f8e2a8/.7'), (1, '#f8e2a8/.25'), to=(1, 0)))
    with relief(p, 130, 0.5, 0.45):
        p.path(smooth([(90, 971), (160, 906), (250, 890), (330, 820), (600, 820), (700, 870), (820, 890), (890, 971)], True), stone_)
    for d in ('M150 930L230 890L290 920L240 960Z', 'M650 900L720 880L790 930L700 950Z', 'M400 900L520 870L560 930L450 950Z'):
        p.path(d, lt(stone_, 0.3), 'opacity=".5"')
    tower = 'M330 300H540L590 850H280Z'
    with relief(p, 210, 0.5, 0.4):
        p.path(tower, p.lin((0, dk(white, 0.08)), (0.3, white), (1, dk(white, 0.2)), to=(1, 0)))
        with p.group(clip=tower):
            for y in (430, 700):
                p.path(f'M200 {y}Q435 {y+30} 700 {y}V{y+130}Q435 {y+160} 200 {y+130}Z', red)
    p.path('M440 850V770A40 40 0 0 1 520 770V850Z' + 'M400 530V490A28 28 0 0 1 456 490V530Z', '#4a4248')
    p.path(box(372, 130, 130, 140), p.rad((0, '#fff3c4'), (0.5, '#f5cd6c'), (1, '#c8883a')))
    with relief(p, 50):
        p.path('M350 140Q360 60 437 54Q514 60 524 140Z' + oval(437, 46, 20, 24), '#57606c')
        p.path('M300 262H574L546 320H328Z', '#57606c')
        p.line('M437 130V262', '#57606c', 14)
        p.line('M850 930V490', OAK, 24)
    _washing(p, red)


def _washing(p, red):
    p.line('M540 320Q680 470 850 500', '#6a5a50', 11)
    with relief(p, 40, 0.45, 0.4):
        shirt = 'M566 360Q640 440 716 470L730 580L688 590L680 716L580 690L586 520L540 500Z'
        p.path(shirt, lt(BLUE, 0.3))
        for x in (760, 826):  # socks
            p.path(f'M{x-20} {x*.14+370:.0f}L{x+22} {x*.14+378:.0f}V640Q{x+20} 690 {x-40} 676Q{x-46} 640 {x-20} 620Z', red)
    with p.group(clip=shirt):
        p.line('M540 560L720 610M540 620L720 670', PAPER, 20, 0.9)


# ================================================================ from the sewing box and the school bag
@painted
def thread(p):
    """the needle is where it belongs"""
    c, wood_ = '#3f7eaa', '#c99a68'
    with relief(p, 120, 0.5, 0.45):
        p.path('M211 830Q211 780 500 780T789 830V880Q789 940 500 940T211 880Z', wood_)
    body = 'M290 220H710V800Q500 860 290 800Z'
    with relief(p, 300, 0.5, 0.4):
        p.path(body, c)
    with p.group(clip=body):
        for k in range(19):
            y = 232 + k * 32
            p.line(f'M270 {y+8*(k%3-1)}Q500 {y+58} 730 {y}', (dk(c, 0.45), dk(c, 0.3))[k % 2], 8, 0.6)
            p.line(f'M270 {y+12+8*(k%3-1)}Q500 {y+70} 730 {y+12}', lt(c, 0.5), 7, 0.4)
    with relief(p, 120, 0.5, 0.45):
        p.path('M211 120V170Q211 240 500 240T789 170V120Z', wood_)
        p.path(oval(500, 122, 289, 84), lt(wood_, 0.24))
    p.texture(oval(500, 122, 280, 78), 'grainH', 0.4)
    p.path(oval(500, 122, 70, 24), '#5a3c30')
    with relief(p, 30, 0.5, 0.6):
        p.path(ribbon([(760, 330, 34), (640, 480, 30), (420, 750, 6)]), '#c9cfca')
    p.line('M752 340L724 376', '#4a4a54', 11)
    with relief(p, 22, 0.5, 0.4):
        p.line('M300 740C180 760 200 900 260 960S520 990 640 950S800 700 790 520S776 340 738 358', lt(c, 0.1), 22)


@painted
def graduation_cap(p):
    """the last sum was done on it, in chalk"""
    c, gold = '#4c4654', '#d6a044'
    with relief(p, 130, 0.5, 0.5):
        p.path('M270 480L290 740Q380 850 560 840Q740 820 770 700L790 470Z', dk(c, 0.1))
    p.path('M270 500L520 660L790 480V560L530 740L280 590Z', SHADE, 'opacity=".35" filter="url(#b10)"')
    top = 'M29 350L560 104Q580 98 600 106L960 290Q976 300 960 312L500 620Q480 632 460 620L34 374Q20 362 29 350Z'
    p.path(top, dk(c, 0.5), 'transform="translate(0,26)"')
    with relief(p, 50, 0.3, 0.7):
        p.path(top, p.lin((0, lt(c, 0.16)), (1, c), to=(0.6, 1)))
    with p.group(tf='matrix(.74 -.44 .7 .43 466 546)'):
        p.line('M-20 -60Q20 -100 40 -60Q40 -20 -20 20H46M90 -40H140M115 -66V-14M184 -60Q224 -100 244 -60Q244 -20 184 20H250M296 -50H346M296 -20H346M400 -80L380 -10H440M424 -40V30', '#e6dfd2', 17, 0.85)
    with relief(p, 34):
        p.path(ribbon([(500, 320, 26), (340, 400, 28), (190, 480, 28), (160, 560, 28), (160, 700, 30)]), gold)
        p.path(oval(500, 316, 44, 28), gold)
    tassel(p, 160, 690, 250, gold)


@painted
def crayon(p):
    """small hands have torn its paper"""
    c, ink = '#bf352f', '#5a3a44'
    tf = 'translate(500,500) rotate(45)'
    with lying(p, 190, tf, 0.5, 0.4):
        p.path('M-104 330L-44 560Q0 600 44 560L104 330Z', dk(c, 0.06))
        p.path(box(-122, -570, 244, 920, 40), c)
    with lying(p, 190, tf, 0.4, 0.4):
        p.path('M-130 -500H130V250L92 222L60 268L10 210L-36 256L-80 190L-130 236Z', lt(c, 0.13))
    with p.group(tf=tf):
        for y in (-450, 110):
            p.path(box(-130, y, 260, 44), ink)
        p.path(oval(0, -170, 78, 170), ink)
        for k in range(3):
            p.line(f'M{-40+k*4} {-250+k*70}q20 -24 40 0t40 0', lt(c, 0.5), 15)
        p.path('M-46 548Q0 510 48 552Q20 594 0 590Q-30 590 -46 548Z', lt(c, 0.3), 'opacity=".6"')


@painted
def ledger(p):
    """what it says is secret, but the cat on it is not"""
    c = '#dba63c'
    p.path(box(180, 100, 700, 850, 50), dk(c, 0.35))
    for k in (2, 1, 0):
        p.path(box(190, 86, 656 + k * 10, 826 + k * 12, 20), dk(PAPER, 0.04 + k * 0.09))
    with relief(p, 90, 0.5, 0.45):
        p.path(box(160, 50, 660, 846, 50), c)
    p.texture(box(160, 50, 660, 846, 50), 'rough', 0.2)
    p.line('M262 62V884', dk(c, 0.4), 10, 0.5)
    p.path(box(340, 170, 400, 290, 30), PAPER)
    p.line('M390 390H690', '#8a9aa0', 9, 0.7)
    p.line('M400 330q30 -60 40 0t50 -20t50 20t60 -10t60 0', '#4f6a88', 13)
    with p.group(tf='translate(540,680)'):  # drawn during a long lesson
        p.line('M-70 120C-120 40 -90 -20 -70 -40L-76 -120L-30 -80H30L76 -120L70 -40C90 -20 120 40 70 120ZM70 110C150 110 160 50 130 10', INK, 15, 0.8)
        p.line('M-30 -30v8M30 -30v8M-12 6Q0 18 12 6M-60 0H-110M60 0H110', INK, 13, 0.8)
    for k in range(8):
        y = 130 + k * 98
        p.path(oval(214, y, 17, 17), '#5a4038')
        with relief(p, 24, 0.5, 0.6):
            p.line(f'M212 {y}C190 {y-54} 110 {y-44} 118 {y}Q124 {y+24} 164 {y+18}', STEEL, 22)
