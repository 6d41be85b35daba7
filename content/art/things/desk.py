"""What one writes, paints and reckons with, reads and sends."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import ribbon
from things import painted
from things.materials import (
    BLUE, BRASS, BRIGHT_BLUE, BRIGHT_GOLD, BRIGHT_GREEN, BRIGHT_RED, CREAM, GOLD, GREEN, INK, OAK, OCHRE, RED, SILVER, STEEL, WALNUT, ball, block,
    glowing, heart, left_side, lying, right_side, solid, star, timber, tin, top_side, worn,
)

CORNFLOWER = '#5585ad'
LANDS = (
    ((-6, 35), (10, 37), (11, 33), (20, 31), (25, 32), (33, 31), (37, 21), (43, 12), (51, 12), (48, 5), (41, -2), (39, -7), (41, -15), (35, -20), (33, -27), (28, -33), (20, -35), (15, -27), (12, -18), (13, -10), (9, -1), (9, 4), (5, 6), (-4, 5), (-8, 4), (-13, 9), (-17, 14), (-16, 20), (-13, 27)),
    ((-9, 37), (-9, 43), (-2, 43), (-1, 46), (-4, 48), (2, 51), (8, 54), (10, 57), (11, 54), (19, 54), (24, 59), (29, 60), (22, 61), (25, 65), (21, 65), (17, 61), (16, 57), (13, 56), (11, 59), (6, 58), (5, 62), (14, 68), (25, 71), (40, 67), (60, 69), (80, 73), (95, 70), (98, 40), (92, 22), (80, 13), (77, 8), (73, 18), (67, 25), (57, 26), (50, 30), (56, 25), (59, 22), (52, 16), (44, 13), (35, 28), (36, 36), (28, 36), (26, 40), (36, 42), (41, 42), (38, 47), (31, 46), (28, 42), (23, 40), (23, 37), (19, 42), (13, 45), (18, 40), (16, 38), (9, 44), (3, 43), (0, 39), (-5, 36)),
    ((-5, 50), (1, 51), (0, 53), (-2, 56), (-5, 58), (-4, 54)),
    ((44, -25), (47, -25), (50, -15), (44, -17)),
    ((-45, 60), (-20, 70), (-20, 80), (-60, 80), (-55, 67)),
    ((-35, -7), (-39, -15), (-48, -26), (-58, -38), (-66, -40), (-66, 6), (-50, 0)),
)  # fmt: skip


# ================================================================ to read
def book(p, x, y, w, d, h, turn, c, spine='left'):
    at = block(x, y, w, d, h, turn)
    with relief(p, 60, 0.45, 0.5):
        for side, name, tone in ((left_side, 'left', 0.1), (right_side, 'right', 0.3)):
            p.path(side(at), dk(c, tone), f'stroke="{dk(c, tone)}" stroke-width="10" stroke-linejoin="round"')
            if name != spine:
                p.path(side(at, *((-0.97, 1) if name == 'left' else (1, -0.97)), 0.14, 0.86), dk(CREAM, tone * 0.8))
        p.path(top_side(at), lt(c, 0.14), f'stroke="{lt(c, 0.14)}" stroke-width="10" stroke-linejoin="round"')
    for k in range(5):
        z = 0.24 + k * 0.13
        a, b, e, f = (at(-0.95, 1, z), at(0.98, 1, z)) + (at(1, 0.98, z), at(1, -0.95, z))
        (x0, y0), (x1, y1) = (a, b) if spine == 'right' else (e, f)
        p.line(f'M{x0:.0f} {y0:.0f}L{x1:.0f} {y1:.0f}', '#8a6a4c', 4, 0.4)
    for q in (-0.74, -0.6, 0.6, 0.74):
        p.path(left_side(at, q - 0.025, q + 0.025) if spine == 'left' else right_side(at, q + 0.025, q - 0.025), lt(BRASS, 0.2))
    return at


@painted
def books(p):
    """read up to the leaf"""
    book(p, 490, 780, 720, 520, 120, 0.3, '#58809c', 'right')
    book(p, 510, 636, 660, 480, 104, 0.62, '#b04c3e')
    book(p, 480, 506, 700, 470, 92, 0.2, '#5a5056')
    at = book(p, 500, 380, 700, 500, 128, 0.5, '#6f9060', 'right')
    p.line(top_side(at, -0.84, 0.84, -0.8, 0.8), lt(BRASS, 0.3), 9, 0.8)
    x, y = at(0.1, 1, 0.55)
    with relief(p, 40):
        p.path(leaf(x, y, 190, 2.0, 0.36), '#c98a4a')
    p.line(f'M{x:.0f} {y:.0f}l-66 144', dk('#c98a4a', 0.4), 7, 0.7)


@painted
def open_book(p):
    """somebody has pressed a flower in it"""
    cover = '#54809c'
    with p.group(tf='translate(0,60) scale(1,.8)'):
        with relief(p, 60):
            p.path('M30 170Q40 130 90 132H910Q960 130 970 170V830Q760 800 560 850Q500 880 440 850Q240 800 30 830Z', cover)
        for s in (-1, 1):
            for k in (2, 1, 0):
                page = f'M500 {190+k*8}Q{500+s*200} {60+k*10} {500+s*(430+k*12)} {110+k*14}V{720+k*22}Q{500+s*210} {680+k*22} 500 {806+k*12}Z'
                p.path(page, p.lin((0, dk(CREAM, 0.3)), (0.22, CREAM), (0.6, lt(CREAM, 0.5)), (1, dk(CREAM, 0.08)), to=(s, 0)) if s > 0 else p.lin((0, dk(CREAM, 0.04)), (0.5, lt(CREAM, 0.5)), (0.8, CREAM), (1, dk(CREAM, 0.34))))
                p.line(page, '#a08868', 4, 0.6)
        for k in range(9):
            y = 200 + k * 56
            p.line(f'M110 {y-20}Q290 {y-60} {450 if k % 4 < 3 else 330} {y+(30 if k % 4 < 3 else -26)}', '#7f736c', 13, 0.7)
        p.line('M740 640C720 520 730 420 752 300', GREEN, 15)
        for x, y, a in ((738, 560, -0.5), (732, 500, 3.6), (734, 430, -0.6)):
            p.path(leaf(x, y, 120, a, 0.28), GREEN)
        for k in range(7):
            p.path(leaf(752, 270, 104, k * 0.9, 0.36), '#c4697a')
        p.path(oval(752, 270, 30, 30), OCHRE)
        with relief(p, 30):
            p.path(ribbon([(500, 190, 26), (514, 420, 30), (490, 640, 30), (520, 830, 32), (500, 940, 34)]), RED)


@painted
def newspaper(p):
    """has been read at breakfast"""
    c, ink = '#dcd6c8', '#6f6a6c'
    for k in (2, 1, 0):
        d = f'M{30+k*14} {90+k*12}Q300 {70+k*12} 900 {100+k*12}Q980 {110+k*12} {950+k*12} 200L{930+k*16} {830+k*12}Q600 {800+k*20} {70+k*10} {840+k*16}Q20 {830+k*12} 30 780Z'
        with relief(p, 60, 0.45, 0.4):
            p.path(d, p.lin((0, lt(c, 0.4)), (0.5, c), (1, dk(c, 0.14)), to=(0.8, 1)) if not k else dk(c, 0.16))
    with p.group(tf='rotate(1 500 500)'):
        for x, w in ((100, 150), (270, 260), (550, 130), (700, 190)):  # its name, in thick letters
            p.path(box(x, 150, w, 80, 8), ink)
        for x in (150, 330, 420, 610, 770, 840):
            p.path(box(x, 172, 22, 36, 8), c)
        p.line('M96 264H892M96 284H892', ink, 7, 0.8)
        p.path(box(100, 320, 420, 290, 6), '#a8a49c')
        with p.group(clip=box(100, 320, 420, 290, 6)):  # the largest pumpkin of the year
            p.path(box(100, 520, 420, 90), '#85817c')
            with relief(p, 130, 0.5, 0.4):
                for x, q in ((200, 84), (420, 84), (254, 96), (366, 96), (310, 92)):
                    p.path(oval(x, 490, q, 98), '#c8c2b4')
            p.line('M310 400V580M262 408Q200 490 254 580M358 408Q420 490 366 580', ink, 8, 0.6)
            p.line('M310 396Q312 356 350 350', ink, 22)
        for x, y0, y1, long in ((560, 326, 800, 330), (100, 650, 800, 420)):
            for k, y in enumerate(range(y0, y1, 37)):
                p.line(f'M{x} {y}h{long * (0.6 if k % 5 == 4 else 1):.0f}', ink, 13 if k else 24, 0.6 if k else 0.9)
    with p.group(blur=2):
        p.line(oval(716, 610, 140, 126), '#a5744c', 20, 0.55, 'stroke-dasharray="560 34 190 60"')


@painted
def rolled_up_newspaper(p):
    """somebody is stuck in the crossword"""
    c, tf = '#ddd6c6', 'translate(500,500) rotate(38)'
    roll = 'M-430 -200H400Q450 -190 450 0T400 200H-430Q-490 190 -490 0T-430 -200Z'
    with lying(p, 300, tf, 0.55, 0.4):
        p.path(roll, c)
    with p.group(tf=tf):
        with p.group(clip=roll):
            p.path(box(-360, -120, 250, 40), '#6a6468')
            p.path(box(-366, -56, 172, 172), '#6a6468')
            for k in range(16):
                if k not in (2, 5, 11, 12):
                    p.path(box(-360 + k % 4 * 41, -50 + k // 4 * 41, 36, 36), lt(c, 0.5))
            p.line('M-352 -38l20 14M-318 3l-20 18M-270 -40v18M-270 44l16 14M-228 88l16 12M-228 10v16', CORNFLOWER, 9)
            for y in (-50, -16, 18, 52, 86, 120, 154):
                p.line(f'M-170 {y}H-70M90 {y}H200M230 {y}H{340 if y % 4 else 300}', '#8a8688', 11)
            p.path(box(90, -130, 260, 50), '#6a6468')
            p.line('M-360 152H-220', '#8a8688', 11)
    with lying(p, 60, tf, 0.5, 0.4):
        p.path(oval(410, 0, 70, 196), lt(c, 0.14))
    with p.group(tf=tf):
        for q in (0.78, 0.56, 0.34):
            p.line(oval(410 + (1 - q) * 10, (1 - q) * 20, 70 * q, 196 * q), '#8a8284', 13, 0.7)
        p.path(oval(414, 8, 15, 40), '#5c5458')
    with lying(p, 40, tf, 0.5, 0.5):
        p.path('M-20 -206Q20 -100 20 0T-20 206H30Q70 100 70 0T30 -206Z', '#d07a4c')


@painted
def scroll(p):
    """a song about a mountain, with a picture of it"""
    c = '#e6cd9c'
    with relief(p, 90, 0.45, 0.4):
        p.path('M170 90H820Q870 100 850 200L830 600L850 800H290L270 500L250 220Z', c)
    with p.group(clip='M170 90H820Q870 100 850 200L830 600L850 800H290L270 500L250 220Z'):
        p.path(smooth([(270, 470), (400, 400), (490, 250), (540, 230), (590, 290), (690, 400), (860, 460)]) + 'Z', '#8f9a92', 'opacity=".8"')
        p.path(smooth([(470, 290), (520, 226), (570, 250), (600, 310), (550, 300), (520, 330)], True), lt(CREAM, 0.2))
        p.path(oval(720, 250, 46, 46), RED, 'opacity=".85"')
        for x in range(5):
            for k in range(3 + x % 2):
                y = 530 + k * 54
                u = 770 - x * 100
                p.line(f'M{u-18} {y}h38M{u+2} {y-16}q-4 22 {-18 + k * 12} 34', '#5a4540', 11, 0.85)
        soft(p, box(150, 740, 760, 90), '#7a4a34', 0.5)
        soft(p, box(150, 80, 160, 180), '#7a4a34', 0.3, 24)
    p.path(box(330, 690, 44, 44, 8), RED)
    for x, y, w, left in ((40, 130, 200, True), (150, 850, 800, False)):
        with relief(p, 120, 0.5, 0.5):
            p.path(box(x + 40, y - 76, w, 156, 60), lt(c, 0.1))
        if not left:
            p.line(f'M{x+190} {y+30}H{x+w-50}', dk(c, 0.35), 8, 0.5)
        with relief(p, 90, 0.5, 0.5):
            p.path(oval(x + 60, y, 84, 90), WALNUT)
        p.line(oval(x + 56, y, 50, 54), lt(WALNUT, 0.35), 12, 0.8)
        ball(p, x + 54, y, 24, GOLD)


def _on_globe(lon, lat, x=500, y=500, r=486, middle=12, tilt=0.3):
    a, b = math.radians(lon - middle), math.radians(lat)
    u, v, z = math.cos(b) * math.sin(a), math.sin(b), math.cos(b) * math.cos(a)
    return x + r * u, y - r * (v * math.cos(tilt) - z * math.sin(tilt))


@painted
def globe_showing_europe_africa(p):
    """who drew it has met the sea serpent"""
    sea, land = '#5d95a8', '#a3ac68'
    d = oval(500, 500, 486, 486)
    with relief(p, 500, 0.5, 0.35):
        p.path(d, glowing(p, sea, '#2c3c58'))
    with p.group(clip=d):
        for k in range(-80, 100, 20):
            p.line(smooth([_on_globe(12 + k, lat) for lat in range(-60, 91, 10)]), lt(sea, 0.5), 5, 0.4)
            if abs(k) < 70:
                p.line(smooth([_on_globe(lon, k) for lon in range(-78, 103, 12)]), lt(sea, 0.5), 5, 0.4)
        coasts = [poly([_on_globe(*q) for q in coast]) for coast in LANDS]
        for coast in coasts:
            p.path(coast, dk(sea, 0.3), f'stroke="{dk(sea, 0.3)}" stroke-width="34" stroke-linejoin="round" opacity=".5"')
        with relief(p, 40, 0.35, 0.5):
            for coast in coasts:
                p.path(coast, land, f'stroke="{land}" stroke-width="12" stroke-linejoin="round"')
        for lon, lat, rx, ry, c in ((8, 23, 170, 60, '#dcc48a'), (46, 23, 60, 60, '#dcc48a'), (22, -2, 80, 60, '#71905a'), (50, 60, 170, 50, '#7f9a62'), (22, -25, 50, 40, '#cdb67c')):
            x, y = _on_globe(lon, lat)
            with p.group(clip=coasts[0] if lat < 40 and lon < 40 else coasts[1]):
                soft(p, oval(x, y, rx, ry), c, 0.85, 24)
        with relief(p, 26, 0.5, 0.4):  # it looks out of the ocean in three humps
            p.path(ribbon([(134, 690, 20), (150, 590, 40), (200, 560, 44), (226, 600, 34)]) + oval(214, 586, 34, 25), '#b8685a')
            for x, w in ((214, 36), (296, 28)):
                p.line(f'M{x-34} 712A38 54 0 0 1 {x+42} 712', '#b8685a', w)
        for x in (134, 246, 330):
            p.line(f'M{x-70} 722q24 -14 44 0t44 0', CREAM, 9, 0.8)
        p.path(oval(206, 578, 7, 8), INK)


# ================================================================ to write and to paint
@painted
def pencil(p):
    """sharpened with a pocket knife"""
    c = '#d9a443'
    with p.group(tf='rotate(-45 500 500) translate(-70,92) scale(1.14,.86)'):
        with relief(p, 130, 0.45, 0.4):
            p.path('M400 -130Q400 -176 440 -176H560Q600 -176 600 -130V-40H400Z', '#cf8a86')
        p.path('M400 -130Q430 -100 470 -130T600 -150V-176H400Z', '#b06a68', 'opacity=".35"')
        p.path(poly(((400, 780), (600, 780), (560, 940), (500, 1110), (440, 940))), p.lin((0, lt(OAK, 0.5)), (0.5, lt(OAK, 0.3)), (1, OAK), to=(1, 0)))
        for x, a in ((400, 800), (466, 850), (534, 850)):
            p.path(f'M{x} 760H{x+67}V{a}Q{x+34} {a+70} {x} {a-8}Z', (lt(c, 0.3), c, dk(c, 0.3))[(x > 400) + (x > 500)])
        for k, tone in enumerate((lt(c, 0.3), c, dk(c, 0.3))):
            p.path(box(400 + k * 66.6, 70, 67.4, 710), tone)
        p.path('M458 1000Q500 980 542 1000L500 1122Z', '#4a4048')
        p.path('M392 -50H608V90H392Z', p.lin((0, '#7f9294'), (0.3, '#dfe2da'), (0.6, '#a9b6b4'), (1, '#6a7880'), to=(1, 0)))
        for y in (-16, 20, 56):
            p.line(f'M394 {y}H606', '#5f6c74', 9, 0.6)
        p.path(star(500, 190, 40, waist=0.45), CREAM, 'opacity=".9"')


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
def fountain_pen(p):
    """knows the words; she has thought with its end between her teeth"""
    tf, c = 'translate(500,500) rotate(45)', '#4a4a5c'
    with lying(p, 90, tf, 0.5, 0.55):
        p.path('M-50 380Q-64 500 0 650Q64 500 50 380Z', BRIGHT_GOLD)
    with lying(p, 110, tf, 0.5, 0.55):
        p.path('M-78 30L-56 400Q0 424 56 400L78 30Z', dk(c, 0.2))
        barrel = 'M-86 20L-74 -560Q-66 -640 0 -640T74 -560L86 20Q0 50 -86 20Z'
        p.path(barrel, c)
        with p.group(clip=barrel):
            for k in range(9):
                y = -620 + k * 74
                p.path(ribbon([(-90, y + 60, 4), (-20, y + 20, 26), (40, y + 44, 20), (96, y - 10, 4)]), (BRIGHT_BLUE, '#7d6f94')[k % 2], 'filter="url(#b4)" opacity=".6"')
    with lying(p, 60, tf, 0.5, 0.6):
        p.path(box(-88, -4, 176, 44, 16) + box(-80, -330, 160, 30, 12) + box(-58, 386, 116, 30, 12), BRIGHT_GOLD)
        bar(p, [(34, -320, 34), (40, -150, 30), (36, -60, 46)], BRIGHT_GOLD)
    with p.group(tf=tf):
        p.line('M0 470V630', dk(BRIGHT_GOLD, 0.6), 10)
        heart(p, 0, 462, 0.05, dk(BRIGHT_GOLD, 0.6))
        for x, y in ((-40, -590), (10, -570), (44, -600), (-10, -612)):
            p.path(oval(x, y, 15, 9), dk(c, 0.6))
            p.path(oval(x + 3, y + 8, 13, 5), lt(c, 0.5), 'opacity=".7"')
    p.path('M44 950Q20 976 46 992Q74 994 72 966Z', BRIGHT_BLUE)


@painted
def paintbrush(p):
    """whoever paints with it chews on its end"""
    c = '#4f7fa2'
    with p.group(tf='rotate(45 500 500) translate(-140,0) scale(1.28,1)'):
        with relief(p, 80, 0.5, 0.45):
            p.path('M440 560L436 200Q440 -20 462 -120Q480 -170 500 -172T538 -120Q560 -20 564 200L560 560Z', c)
        p.path('M462 -120Q480 -170 500 -172T538 -120L544 -66L520 -80L500 -56L478 -78L458 -62Z', lt(OAK, 0.2))
        for x, y in ((452, 60), (530, 20), (470, 130)):
            p.path(smooth([(x, y), (x + 26, y + 8), (x + 16, y + 34), (x - 8, y + 22)], True), lt(OAK, 0.1), 'opacity=".9"')
        tip = 'M420 740C360 840 380 960 430 1020Q480 1070 500 1170Q540 1060 580 1010C630 940 640 840 580 740Z'
        with relief(p, 140, 0.5, 0.4):
            p.path(tip, '#a8764a')
            with p.group(clip=tip):
                p.path('M340 930Q420 880 500 940T660 920V1200H340Z', '#d49a3e')
        for x in (430, 464, 500, 536, 570):
            p.path(ribbon([(x, 750, 4), (500 + (x - 500) * 1.5, 860, 9), (500 + (x - 500) * 0.8, 1010, 2)]), '#6a4432', 'opacity=".5"')
        p.path('M432 540H568L584 760H416Z', p.lin((0, '#77828a'), (0.3, '#dcdfda'), (0.6, '#a9b2b2'), (1, '#666f7a'), to=(1, 0)))
        for y in (590, 700):
            p.line(f'M{430-(y-590)*.06:.0f} {y}Q500 {y+14} {570+(y-590)*.06:.0f} {y}', '#5c6670', 10, 0.6)


@painted
def artist_palette(p):
    """the sky is nearly mixed"""
    c = '#c08a58'
    d = smooth([(60, 300), (180, 110), (400, 30), (660, 80), (880, 260), (980, 500), (950, 720), (820, 760), (700, 680), (590, 690), (570, 790), (660, 880), (600, 950), (400, 910), (180, 730), (60, 520)], True)
    hole = oval(710, 500, 78, 64)
    with relief(p, 70, 0.5, 0.4):
        p.path(d + hole, dk(c, 0.4), 'fill-rule="evenodd" transform="translate(-8,22)"')
    with relief(p, 90, 0.4, 0.5):
        p.path(d + hole, p.lin((0, lt(c, 0.22)), (1, c)), 'fill-rule="evenodd"')
    with p.group(clip=d):
        p.texture(box(0, 0, 1000, 440) + box(0, 560, 1000, 440), 'grainH', 0.4)
    for x, y, q, tone in ((400, 480, 130, '#6f98b4'), (450, 450, 104, '#9dbcc8'), (500, 430, 66, '#e3e4d8')):
        p.path(smooth([(x + q * math.cos(a * 0.785) * p.r.uniform(0.8, 1.3), y + q * 0.6 * math.sin(a * 0.785) * p.r.uniform(0.8, 1.25)) for a in range(8)], True), tone)
    for far, tone, w in ((0, '#f0ece0', 17), (9, '#6f98b4', 11)):  # stirred
        p.line(smooth([(440 + far + math.cos(k * 0.7) * k * 8, 452 + far + math.sin(k * 0.7) * k * 4.6) for k in range(14)]), tone, w, 0.7)
    for x, y, q, tone in ((270, 230, 88, '#b94a3e'), (500, 160, 80, '#dfb04a'), (730, 270, 76, '#6f915a'), (200, 450, 84, '#4c7896'), (420, 740, 92, '#efe6d4'), (860, 560, 60, '#7a5488')):
        with relief(p, 90, 0.5, 0.55):
            p.path(smooth([(x + q * math.cos(a * 0.9) * p.r.uniform(0.86, 1.1), y + q * 0.8 * math.sin(a * 0.9) * p.r.uniform(0.86, 1.1)) for a in range(7)], True), tone)
        p.path(ribbon([(x - q * 0.4, y + q * 0.1, 3), (x - q * 0.1, y - q * 0.3, q * 0.22), (x + q * 0.3, y - q * 0.2, 3)]), lt(tone, 0.5), 'opacity=".8"')


@painted
def ledger(p):
    """what it says is secret, but the cat on it is not"""
    c = '#dba63c'
    p.path(box(180, 100, 700, 850, 50), dk(c, 0.35))
    for k in (2, 1, 0):
        p.path(box(190, 86, 656 + k * 10, 826 + k * 12, 20), dk(CREAM, 0.04 + k * 0.09))
    with relief(p, 90, 0.5, 0.45):
        p.path(box(160, 50, 660, 846, 50), c)
    p.texture(box(160, 50, 660, 846, 50), 'rough', 0.2)
    p.line('M262 62V884', dk(c, 0.4), 10, 0.5)
    p.path(box(340, 170, 400, 290, 30), CREAM)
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


def _blossom(p, x, y, size, c):
    for k in range(5):
        a = k * 1.257 + 0.2
        p.path(oval(x + math.cos(a) * size, y + math.sin(a) * size, size * 0.74, size * 0.74), c)
    p.path(oval(x, y, size * 0.4, size * 0.4), BRIGHT_GOLD)


@painted
def notebook_with_decorative_cover(p):
    """her first book: the title can wait"""
    c = '#d19a50'
    with p.group(tf='translate(500,500) rotate(-4) scale(.96) translate(-500,-500)'):
        solid(p, box(150, 60, 730, 900, 30), dk(c, 0.4), 70)
        solid(p, box(180, 56, 680, 880, 14), CREAM, 50)
        for x in (826, 842):
            p.line(f'M{x} 70V920', dk(CREAM, 0.4), 6, 0.6)
        p.path(poly(((600, 900), (660, 900), (660, 996), (630, 970), (600, 996))), BRIGHT_RED)
        cover = box(130, 40, 690, 880, 34)
        solid(p, cover, c, 120)
        p.texture(cover, 'rough', 0.22)
        solid(p, 'M164 40H270V920H164Q130 920 130 886V74Q130 40 164 40Z', '#7f4f3a', 70)
        p.line('M300 50V910', dk(c, 0.5), 9, 0.5)
        for d in ('M700 40H786Q820 40 820 74V160Z', 'M700 920H786Q820 920 820 886V800Z'):
            solid(p, d, BRIGHT_GOLD, 40)
        solid(p, oval(546, 440, 190, 230), CREAM, 40)
        p.line(oval(546, 440, 160, 200), '#7f4f3a', 11, 0.7)
        p.line('M530 590Q560 500 546 410', BRIGHT_GREEN, 15)
        p.path(leaf(548, 540, 90, -0.5, 0.4), BRIGHT_GREEN)
        _blossom(p, 546, 390, 54, '#d890a2')


@painted
def spiral_notepad(p):
    """all that she left out; one word may stay"""
    c = '#f1e8d2'
    with p.group(tf='translate(500,500) rotate(3) scale(.97) translate(-500,-500)'):
        solid(p, box(130, 120, 750, 850, 30), '#7ba0ae', 70)
        solid(p, box(130, 110, 740, 830, 20), dk(c, 0.1), 50)
        sheet = 'M130 100H870V780L740 920Q430 930 130 916Z'
        solid(p, sheet, c, 60)
        for y in range(300, 860, 120):
            p.line(f'M170 {y+36}H{830 if y < 700 else 760}', '#8db0ba', 9, 0.7)
            if y != 540:
                w = (560, 480, 0, 540, 380)[(y - 300) // 120]
                p.line(smooth([(200 + x, y + 17 * math.sin(x / 14)) for x in range(0, w, 11)]), INK, 13, 0.6)
                p.line(f'M180 {y+10}Q{200+w//2} {y-18} {230+w} {y+4}', BRIGHT_RED, 20, 0.9)
        with relief(p, 40, 0.4, 0.4):
            heart(p, 330, 540, 0.12, BRIGHT_RED)
        with relief(p, 50, 0.5, 0.4):
            p.path('M740 920Q760 820 740 776Q800 800 870 780Z', lt(c, 0.1))
        for x in range(190, 840, 124):
            p.path(oval(x, 176, 25, 25), INK)
            with relief(p, 30, 0.5, 0.6):
                p.line(f'M{x} 176C{x-46} 130 {x-36} 46 {x} 46S{x+34} 100 {x+16} 130', SILVER, 26)


# ================================================================ to keep order
@painted
def card_index(p):
    """always open at the baker's"""
    c, card = '#4e4c56', '#a9c6c8'
    for x in (150, 850):
        with relief(p, 70, 0.5, 0.6):
            p.line(f'M{x} 560L{500+(x-500)*.66:.0f} 930', c, 60)
    for k in range(4, -1, -1):
        tone = (lt(card, 0.2), dk(card, 0.1))[k % 2]
        with relief(p, 30, 0.4, 0.4):
            p.path(f'M{210-k*4} 560H{790+k*4}L{750-k*6} {780+k*30}Q500 {810+k*30} {250+k*6} {780+k*30}Z', tone)
    with relief(p, 60, 0.4, 0.4):
        p.path('M220 540H780L850 700Q852 730 820 730H180Q148 730 150 700Z', CREAM)
    for x in (140, 860):
        with relief(p, 130, 0.5, 0.6):
            p.path(oval(x, 500, 108, 130), c)
        ball(p, x, 500, 36, STEEL)
    p.path(box(190, 470, 620, 70, 30), dk(c, 0.3))
    with relief(p, 50, 0.4, 0.4):
        p.path(box(190, 79, 620, 410, 50), card)
    p.path(box(226, 116, 250, 300, 24), CREAM)
    with relief(p, 40, 0.5, 0.5):
        p.line('M300 350C220 280 240 180 310 190C360 200 380 270 430 320M402 350C482 280 462 180 392 190C342 200 322 270 272 320', '#a8683a', 32)
    for y, w in ((180, 230), (250, 180), (320, 230)):
        p.line(f'M530 {y}h{w}', '#5b7d84', 22, 0.8)
    with relief(p, 30, 0.5, 0.6):
        for x in (360, 640):
            p.line(f'M{x} 440V560', STEEL, 40)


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
def pushpin(p):
    """the note that it held is gone, but for a corner"""
    red, tf = '#b9403a', 'translate(500,500) rotate(45)'
    with lying(p, 40, tf):
        p.path(ribbon([(0, 150, 62), (0, 400, 58), (0, 560, 36), (0, 650, 4)]), STEEL)
    with lying(p, 40, tf, 0.4, 0.4):
        p.path(poly(((-130, 290), (-20, 230), (120, 280), (150, 390), (70, 370), (30, 420), (-30, 370), (-100, 400))), '#ecdcb4')
    with p.group(tf=tf):
        p.line('M-84 320L90 326M-70 350L20 350', '#8f7a62', 9, 0.6)
        p.line('M0 170V290', STEEL, 58)
    with lying(p, 140, tf, 0.6, 0.5):
        p.path('M-280 110Q-270 40 -140 20Q-90 -20 -100 -160Q-104 -300 -150 -340H150Q104 -300 100 -160Q90 -20 140 20Q270 40 280 110Q230 210 0 214Q-230 210 -280 110Z', red)
    with lying(p, 90, tf, 0.6, 0.5):
        p.path('M-206 -430Q-200 -500 0 -504Q200 -500 206 -430V-380Q190 -306 0 -302Q-190 -306 -206 -380Z', red)
        p.path(oval(0, -440, 196, 62), lt(red, 0.16))
    with p.group(tf=tf):
        p.line('M-60 -290Q0 -276 60 -290M-120 26Q0 60 120 26', dk(red, 0.5), 9, 0.5)
        worn(p, OAK, (-150, -360, 17), (200, 100, 20), (-70, -456, 15), (150, 140, 12))


@painted
def linked_paperclips(p):
    """two that got on well"""
    d = 'M78 -230V210A92 92 0 0 1 -106 210V-270A120 120 0 0 1 134 -270V280A150 150 0 0 1 -166 280V-130'
    clips = ('translate(690,500) rotate(-20) scale(1.02)', '#6c9ca6'), ('translate(310,500) rotate(20) scale(-1.02,1.02)', '#c9cbbb')
    for tf, c in clips:
        with lying(p, 52, tf, 0.6, 0.6):
            p.line(d, c, 46)
    with p.group(clip=box(300, 0, 210, 330)), lying(p, 52, clips[0][0], 0.6, 0.6):
        p.line(d, clips[0][1], 46)


# ================================================================ to send
@painted
def love_letter(p):
    """a forget-me-not has come with it"""
    c, sky = '#f0e6d4', '#8fb4c6'
    with relief(p, 90, 0.4, 0.4):
        p.path(box(34, 190, 932, 624, 34), sky)
    with relief(p, 40, 0.3, 0.4):
        p.path(box(66, 220, 868, 564, 14), c)
    p.line('M70 776L400 500M930 776L600 500', dk(c, 0.3), 11, 0.7)
    flap = 'M66 224Q70 220 80 220H920Q930 220 934 224L540 560Q500 590 460 560Z'
    soft(p, flap, '#6a5060', 0.4)
    with relief(p, 80, 0.4, 0.4):
        p.path(flap, lt(c, 0.3))
    p.line('M90 232L466 550Q500 576 534 550L910 232', sky, 12, 0.9)
    with p.group(tf='translate(772,452) rotate(24) scale(1.25)'):
        p.line('M-110 90Q-40 60 20 0M-60 70Q0 80 50 60', '#6f8f58', 13)
        for x, y, s in ((26, -16, 30), (74, 58, 26)):
            p.path(''.join(oval(x + math.cos(k * 1.257) * s, y + math.sin(k * 1.257) * s, s * 0.68, s * 0.68) for k in range(5)), '#6d92c0')
            p.path(oval(x, y, s * 0.42, s * 0.42), '#e8c45c')
    heart = 'M500 720C330 590 280 500 310 410C340 320 450 320 500 420C550 320 660 320 690 410C720 500 670 590 500 720Z'
    with relief(p, 190, 0.5, 0.45):
        p.path(heart, '#c23f40')
    p.texture(heart, 'cloth', 0.3)
    with p.group(clip=heart):
        p.line(heart, '#eec2ae', 50, 0.9, 'stroke-dasharray="20 16"')
        p.line(heart, '#c23f40', 36)


@painted
def package(p):
    """the string has travelled before"""
    c = '#c2945f'
    at = block(500, 724, 610, 610, 480, math.pi / 4)
    with relief(p, 80, 0.4, 0.45):
        for face, tone in ((left_side(at), c), (right_side(at), dk(c, 0.26)), (top_side(at), lt(c, 0.3))):
            p.path(face, tone, f'stroke="{tone}" stroke-width="26" stroke-linejoin="round"')
    for face in (left_side(at), right_side(at), top_side(at)):
        p.texture(face, 'rough', 0.2)
    for a, b in ((at(1, 1, 1), at(0.7, 0.74, 1)), (at(-1, 1, 0.9), at(-0.5, 1, 0.6)), (at(1, -1, 0.9), at(1, -0.6, 0.5))):  # creases of the paper
        p.line(f'M{a[0]:.0f} {a[1]:.0f}L{b[0]:.0f} {b[1]:.0f}', dk(c, 0.5), 7, 0.35)
    spots = [[at(0, 1, 0), at(0, 1, 1), at(0, -1, 1)], [at(1, 0, 0), at(1, 0, 1), at(-1, 0, 1)], [at(-1, 1, 0.5), at(1, 1, 0.5), at(1, -1, 0.5)]]
    for line in spots:
        p.line(poly(line, False), dk(c, 0.6), 24, 0.4, 'transform="translate(5,9)"')
        p.line(poly(line, False), '#e9d7b0', 20)
        p.line(poly(line, False), dk('#e9d7b0', 0.45), 8, 0.6, 'stroke-dasharray="5 17"')
    x, y = at(0, 0, 1)
    with relief(p, 24):
        p.line(f'M{x} {y}C{x-150} {y-130} {x-190} {y+10} {x} {y}C{x+150} {y-130} {x+190} {y+10} {x} {y}L{x-90} {y+84}M{x} {y}L{x+80} {y+90}', '#e9d7b0', 20)
        p.path(oval(x, y, 26, 22), '#e9d7b0')
    for u0, u1, z0, z1, tone in ((0.3, 0.86, 0.6, 0.94, CREAM), (0.36, 0.8, 0.64, 0.9, '#b86052')):
        p.path(left_side(at, u0, u1, z0, z1), tone)
    x, y = at(0.58, 1, 0.77)
    p.path(star(x, y, 34, waist=0.45), CREAM)
    p.path(right_side(at, 0.86, 0.16, 0.1, 0.4), CREAM)
    for z in (0.32, 0.25, 0.18):
        a, b = at(1, 0.76, z), at(1, 0.3 if z > 0.2 else 0.5, z)
        p.line(f'M{a[0]:.0f} {a[1]:.0f}L{b[0]:.0f} {b[1]:.0f}', '#6a5a5c', 9, 0.8)


def _love_letter(p):
    letter = poly(((322, 344), (676, 344), (724, 640), (300, 664)))
    soft(p, letter, '#3a1420', 0.55, 10)
    with relief(p, 60, 0.4, 0.4):
        p.path(letter, '#efe4cc')
    p.line('M302 660L470 500M722 636L540 490M330 350L506 536L672 350', dk(CREAM, 0.45), 10, 0.7)
    with relief(p, 36):
        p.path('M508 600C430 550 424 490 464 478Q494 474 508 504Q522 474 554 478C592 490 586 550 508 600Z', '#b04450')


@painted
def postbox(p):
    """a love letter is too big for it"""
    c = '#c5402f'
    with relief(p, 90):
        p.path(box(400, 800, 200, 168, 10), '#6f8288')
    tin(p, 'M190 230Q196 150 250 100Q340 34 500 34Q660 34 750 100Q804 150 810 230L822 830Q820 862 790 862H210Q180 862 178 830Z', c, 180)
    with relief(p, 50, 0.5, 0.5):
        p.path('M180 226Q186 140 244 92Q340 28 500 28Q660 28 756 92Q814 140 820 226Q820 250 796 250H204Q180 250 180 226Z', dk(c, 0.18))
    p.line(box(232, 560, 536, 254, 30), dk(c, 0.5), 12, 0.7)
    p.line(box(236, 565, 536, 254, 30), lt(c, 0.4), 6, 0.5)
    with relief(p, 60):
        p.path(box(256, 286, 488, 130, 26), dk(c, 0.1))
    p.path(box(290, 326, 420, 60, 14), INK)
    _love_letter(p)
    with relief(p, 60):
        p.path('M240 300Q240 268 272 268H728Q760 268 760 300L776 344Q500 366 224 344Z', lt(c, 0.1))
    ball(p, 700, 736, 30, BRASS)
    p.path(box(694, 726, 12, 34, 5), INK)
    p.path(box(290, 706, 210, 74, 10), CREAM)
    p.line('M316 730H470M316 756H430', INK, 9, 0.55)
    worn(p, '#8a8c88', (214, 800, 18), (790, 640, 13), (300, 130, 13), (640, 840, 15), (206, 480, 11))
