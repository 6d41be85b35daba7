"""What people have for lunch, take along for a picnic or order at the bar."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, ribbon
from things import painted
from things.barn import lying
from things.gadgets import BRASS, INK, ball
from things.pantry import CHINA, CRUMB, speckles
from things.signs import clover, rounded, solid
from things.treats import glowing, pores

RED, GREEN, LETTUCE, YOLK, WOOD, STEEL, RICE = '#c04c3e', '#6f8f4e', '#93ad58', '#e4ae48', '#a9744a', '#aab4b6', '#f0e9da'


def steam(p, x, y, high, side=1):
    p.path(ribbon([(x, y, 10), (x + side * high * 0.22, y - high * 0.3, high * 0.17), (x - side * high * 0.12, y - high * 0.62, high * 0.15), (x + side * high * 0.1, y - high, 2)]), '#f8f3ea', 'filter="url(#b4)" opacity=".8"')


def sausage_octopus(p, x, y, s):
    """as parents cut them"""
    with lying(p, 50, f'translate({x},{y}) scale({s})', 0.5, 0.45):
        for k in range(-2, 3):
            bar(p, [(k * 20, 10, 34), (k * 32, 60, 28), (k * 44, 90, 20)], '#c8604a')
        p.path(oval(0, -20, 62, 70), '#c8604a')
    for side in (-1, 1):
        p.path(oval(x + side * 22 * s, y - 14 * s, 8 * s, 10 * s), INK)


# ================================================================ packed and served
@painted
def bento_box(p):
    """two sausages look out of it"""
    lacquer, inside = '#4d4046', '#a4473d'
    solid(p, box(30, 130, 940, 760, 60), dk(lacquer, 0.2), 110)
    solid(p, box(30, 110, 940, 640, 60), lacquer, 80)
    for x, y, w, h in ((76, 154, 400, 552), (506, 154, 420, 262), (506, 444, 420, 262)):
        p.path(box(x, y, w, h, 30), p.lin((0, dk(inside, 0.4)), (0.3, inside)))
    with relief(p, 110, 0.4, 0.4, '#7a6a70'):
        p.path(smooth([(100, 200), (180, 178), (280, 190), (380, 176), (454, 210), (448, 330), (460, 450), (446, 580), (450, 680), (330, 688), (220, 676), (110, 690), (104, 560), (92, 430), (108, 310)], True), RICE)
    speckles(p, box(100, 180, 350, 500), (110, 190, 444, 680), 70, 13, ('#d5cabb', '#fffaf0'), 0.7)
    ball(p, 276, 430, 62, '#b8484e')
    for x, y in ((180, 280), (240, 300), (360, 270), (170, 560), (330, 590), (390, 530), (200, 480)):
        p.path(oval(x, y, 9, 14), '#5a4a40', f'transform="rotate({x} {x} {y})"')
    with relief(p, 60, 0.5, 0.4):
        p.path(smooth([(520, 380), (560, 330), (640, 350), (720, 320), (810, 350), (900, 330), (916, 400), (720, 412)], True), LETTUCE)
    sausage_octopus(p, 630, 280, 1)
    sausage_octopus(p, 806, 290, 0.94)
    for x in (576, 690):
        with relief(p, 80, 0.4, 0.4):
            p.path(box(x - 52, 480, 106, 200, 34), YOLK)
        p.line(f'M{x-26} 516Q{x+4} 580 {x-26} 650M{x+2} 510Q{x+32} 580 {x+2} 656', dk(YOLK, 0.3), 10, 0.5)
    with relief(p, 90, 0.5, 0.45):
        bar(p, [(836, 660, 60), (836, 590, 70)], lt(GREEN, 0.3))
        p.path(''.join(oval(836 + u, 540 + v, 46, 42) for u, v in ((-46, 20), (0, -20), (48, 16), (0, 36))), GREEN)


@painted
def green_salad(p):
    """the flower may be eaten, too"""
    p.path(oval(500, 420, 476, 80), dk(GREEN, 0.4))
    for k, (x, y, long, turn) in enumerate(((240, 400, 190, -2.3), (760, 400, 190, -0.8), (340, 380, 240, -1.9), (660, 380, 240, -1.2), (500, 380, 250, -1.6), (170, 440, 90, -2.4), (830, 440, 90, -0.7))):
        c = (LETTUCE, GREEN, lt(LETTUCE, 0.16))[k % 3]
        tip = [(x + math.cos(turn) * long * t + p.r.uniform(-14, 14), y + math.sin(turn) * long * t, w) for t, w in ((0, 120), (0.25, 190), (0.45, 170), (0.65, 196), (0.85, 150), (1, 70))]
        with relief(p, 110, 0.5, 0.4):
            bar(p, tip, c)
        p.line(smooth([q[:2] for q in tip]), lt(c, 0.5), 13, 0.7)
    for x, y, r in ((300, 330, 92), (640, 300, 100)):
        solid(p, oval(x, y, r, r * 0.86), RED, 70)
        p.path(oval(x, y, r * 0.8, r * 0.66), lt(RED, 0.24))
        for k in range(5):
            p.path(oval(x + math.cos(k * 1.257) * r * 0.46, y + math.sin(k * 1.257) * r * 0.38, r * 0.17, r * 0.14), '#e8b868')
    for x, y in ((450, 380), (800, 390), (160, 400)):
        solid(p, oval(x, y, 84, 66), GREEN, 50)
        p.path(oval(x, y, 70, 53), '#d9e2b4')
        p.line(oval(x, y, 34, 24), '#f0f0d4', 13, 1, 'stroke-dasharray="13 16"')
    with relief(p, 50, 0.45, 0.45):
        for k in range(5):
            p.path(oval(500 + math.cos(k * 1.257 + 0.3) * 50, 262 + math.sin(k * 1.257 + 0.3) * 44, 46, 42), '#df8a3e')
    p.path(oval(500, 262, 22, 20), '#8a4030')
    bowl = 'M20 400Q500 520 980 400C980 640 800 880 640 880H360C200 880 20 640 20 400Z'
    with relief(p, 300, 0.5, 0.35, '#5a5068'):
        p.path(bowl, CHINA)
        with p.group(clip=bowl):
            p.line('M10 470Q500 590 990 470', GREEN, 26, 0.9)
    p.line('M28 404Q500 520 972 404', '#fffaee', 17)


@painted
def steaming_bowl(p):
    """noodles; whoever slurps loudest has cooked best"""
    noodle, broth = '#ecc873', '#c98a4a'
    for side in (-1, 1):
        steam(p, 290 + side * 100, 460, 340, side)
    p.path(oval(500, 500, 462, 150), dk(CHINA, 0.1))
    soup = oval(500, 506, 420, 118)
    p.path(soup, p.lin((0, dk(broth, 0.3)), (1, lt(broth, 0.2))))
    with p.group(clip=soup), relief(p, 26, 0.5, 0.5):
        for k in range(13):
            p.line(f'M{140+k*40} {560-k%4*26}Q{300+k*34} {400+k%3*30} {420+k*40} {560+k%5*16}', (noodle, lt(noodle, 0.2))[k % 2], 19)
    solid(p, poly(((740, 330), (900, 370), (860, 640), (700, 620))), '#46504a', 50, rounded('#46504a', 16))
    with relief(p, 60, 0.45, 0.4):
        p.path(oval(280, 520, 118, 70), RICE)
    ball(p, 286, 520, 42, YOLK)
    with relief(p, 50, 0.45, 0.4):
        p.path(smooth([(660 + (96, 80)[k % 2] * math.cos(k * math.pi / 8), 550 + (60, 48)[k % 2] * math.sin(k * math.pi / 8)) for k in range(16)], True), RICE)
    p.line('M660 548Q640 530 626 550Q640 584 690 570Q730 540 670 518', '#d9748a', 15)
    for x, y in ((420, 590), (470, 570), (520, 600), (400, 460), (360, 600)):
        p.line(oval(x, y, 17, 11), GREEN, 12)
    with relief(p, 26, 0.5, 0.5):
        for k in range(5):
            p.line(f'M{450+k*34} 570C{400+k*40} 440 {540+k*14} 330 {480+k*24} 130', (noodle, lt(noodle, 0.2))[k % 2], 22)
    with relief(p, 40, 0.5, 0.5):
        bar(p, [(400, 186, 28), (960, 60, 46)], WOOD)
        bar(p, [(410, 110, 28), (940, 140, 46)], dk(WOOD, 0.1))
    d = 'M40 500Q500 780 960 500C960 700 840 850 690 880L670 946H330L310 880C160 850 40 700 40 500Z'
    with relief(p, 300, 0.5, 0.35, '#5a5068'):
        p.path(d, CHINA)
        with p.group(clip=d):
            p.line('M20 570Q500 850 980 570', RED, 34)
            p.line('M20 640Q500 920 980 640', RED, 12)


@painted
def fondue(p):
    """whoever loses his bread has to sing"""
    with relief(p, 60, 0.5, 0.55):
        for side in (-1, 1):
            bar(p, [(500 + side * 230, 520, 44), (500 + side * 250, 700, 44), (500 + side * 330, 950, 50)], '#5c5458')
        p.path(box(210, 610, 580, 40, 18) + box(190, 930, 620, 40, 18), '#5c5458')
    solid(p, 'M370 850H630L600 946H400Z', BRASS, 80)
    p.path('M500 660C580 730 600 780 580 850H420C400 790 470 760 500 660Z', p.lin((0, '#e0813c'), (1, '#f6cc6a')))
    p.path('M500 760C540 800 540 820 530 850H470C464 820 490 800 500 760Z', '#fff0c0')
    for a, b in (((430, 320), (90, 50)), ((600, 320), (900, 40)), ((520, 300), (560, 34))):
        with relief(p, 30, 0.5, 0.5):
            p.line(f'M{a[0]} {a[1]}L{b[0]} {b[1]}', STEEL, 21)
            bar(p, [((a[0] + b[0] * 2) / 3, (a[1] + b[1] * 2) / 3, 34), (*b, 50)], WOOD)
    solid(p, 'M40 330Q40 290 90 300L240 330V420L90 400Q40 390 40 330Z', dk(WOOD, 0.1), 70)
    pot = 'M170 320C170 500 260 590 380 596H650C770 590 850 500 850 320Z'
    with relief(p, 230, 0.5, 0.4):
        p.path(pot, RED)
    with relief(p, 40, 0.5, 0.5):
        p.path(oval(510, 320, 350, 88), lt(RED, 0.1))
    cheese = '#f0d48a'
    p.path(oval(510, 324, 308, 66), dk(cheese, 0.2))
    with relief(p, 50, 0.35, 0.4):
        p.path(oval(510, 332, 300, 58) + 'M640 360L770 340Q800 380 776 400V500Q760 540 740 500V430Q724 400 706 430V460Q690 490 672 460V400Z', cheese)
    solid(p, box(-50, -44, 100, 88, 22), CRUMB, 60, 'transform="translate(436,310) rotate(20)"')
    p.path(box(-50, -44, 100, 26, 12), '#b9783e', 'transform="translate(436,310) rotate(20)"')


@painted
def beverage_box(p):
    """the last sip has drawn its sides in"""
    c, orange = '#6aa05a', '#e29440'
    with relief(p, 40, 0.5, 0.5):
        p.line('M430 250L520 80L690 50', RICE, 40)
    p.line('M474 150L500 160M486 124L514 136', RED, 12)
    solid(p, poly(((640, 290), (800, 200), (770, 560), (806, 880), (640, 966))), dk(c, 0.28), 70, rounded(dk(c, 0.28), 12))
    solid(p, poly(((210, 290), (380, 200), (800, 200), (640, 290))), lt(c, 0.34), 50, rounded(lt(c, 0.34), 12))
    front = 'M210 290H640Q600 620 640 966H210Q256 620 210 290Z'
    with relief(p, 150, 0.5, 0.45):
        p.path(front, c, rounded(c, 12))
        with p.group(clip=front):
            p.path('M180 780Q430 720 680 790V1000H180Z', '#dfe3bc')
    with relief(p, 60, 0.45, 0.45):
        p.path(oval(425, 600, 152, 152), orange)
    p.path(oval(425, 600, 126, 126), '#f4dcae')
    for k in range(8):
        p.path('M0 -14L34 -100Q0 -124 -34 -100Z', orange, f'transform="translate(425,600) rotate({k*45})"')
    for points in ([(280, 380, 4), (300, 470, 22), (290, 560, 4)], [(580, 700, 4), (566, 800, 22), (584, 890, 4)]):
        soft(p, ribbon(points), dk(c, 0.6), 0.4)
    p.line('M250 340H600', RICE, 26, 0.9)
    p.path(oval(430, 250, 34, 17), INK)


@painted
def bottle_with_popping_cork(p):
    """to luck"""
    tf, c = 'translate(560,560) rotate(-38)', '#4f7350'
    bottle = 'M-62 -350Q-66 -200 -130 -110Q-150 -60 -150 0V340Q-150 400 -90 400H90Q150 400 150 340V0Q150 -60 130 -110Q66 -200 62 -350Z'
    with lying(p, 210, tf, 0.55, 0.45):
        p.path(bottle, c)
    with lying(p, 90, tf, 0.5, 0.5):
        p.path('M-66 -360L-74 -200Q-40 -170 0 -200T80 -200L66 -360Z', '#d9a94c')
        p.path(box(-150, 20, 300, 230), RICE)
    with p.group(tf=tf):
        p.line('M-146 46H146M-146 224H146', '#d9a94c', 14)
        clover(p, 0, 134, 0.6, GREEN)
        soft(p, ribbon([(-110, -60, 4), (-122, 100, 26), (-120, 330, 4)]), '#e8f0c8', 0.5, 4)
    with relief(p, 80, 0.35, 0.4, '#7a6a50'):
        p.path(''.join(oval(x, y, r, r) for x, y, r in ((330, 290, 62), (270, 250, 50), (340, 220, 46), (260, 320, 44), (210, 200, 38), (300, 160, 34), (230, 390, 36), (160, 290, 28), (380, 130, 22), (250, 100, 22))), '#f3e7c4')
    with lying(p, 60, 'translate(140,110) rotate(-30)', 0.5, 0.45):
        p.path('M-46 -70Q0 -110 46 -70L42 -20Q36 0 40 70H-40Q-36 0 -42 -20Z', '#c8935c')
        p.path(box(-46, -16, 92, 17, 8), '#d9a94c')


# ================================================================ from the grill
@painted
def cut_of_meat(p):
    """with a sprig of rosemary"""
    fat, meat = '#efd9bd', '#b64f48'
    d = smooth([(80, 420), (200, 250), (420, 200), (600, 90), (780, 50), (930, 140), (970, 340), (920, 600), (760, 800), (540, 920), (300, 940), (110, 820), (36, 620)], True)
    solid(p, d, dk(fat, 0.2), 110, 'transform="translate(0,14)"')
    with relief(p, 130, 0.4, 0.4):
        p.path(d, fat)
    for part in ([(130, 450), (240, 320), (440, 270), (600, 190), (680, 290), (640, 430), (500, 520), (330, 560), (160, 590)], [(130, 650), (340, 620), (540, 580), (700, 460), (860, 400), (890, 500), (800, 680), (600, 820), (380, 870), (190, 800)]):
        piece = smooth(part, True)
        with relief(p, 110, 0.45, 0.35):
            p.path(piece, meat)
        with p.group(clip=piece):
            for k in range(6):
                x, y = part[0][0] + 90 + k * 110, part[0][1] + (40, -30, 50, 0, 60, -40)[k]
                p.path(ribbon([(x, y, 2), (x + 40, y - 34, 15), (x + 100, y - 30, 10), (x + 150, y - 74, 1)]), lt(fat, 0.1), 'opacity=".7"')
    solid(p, oval(790, 250, 96, 90), RICE, 60)
    p.path(oval(790, 250, 56, 50), '#d39a88')
    sprig = curve([(240, 760, 0), (400, 700, 0), (560, 600, 0), (700, 460, 0)], 7)
    with relief(p, 30, 0.5, 0.4):
        p.line(smooth([q[:2] for q in sprig]), '#6a6a48', 15)
        for k, (x, y, _) in enumerate(sprig[2:]):
            for side in (-1, 1):
                p.path(leaf(x, y, 86, -0.6 + side * 0.75, 0.15), (GREEN, dk(GREEN, 0.2))[k % 2])


@painted
def poultry_leg(p):
    """in its Sunday collar"""
    c = '#b9713f'
    with relief(p, 90, 0.45, 0.45):
        bar(p, [(130, 130, 90), (230, 240, 72), (420, 430, 90)], '#eedfc2')
        p.path(oval(84, 150, 58, 54) + oval(150, 88, 56, 58), '#eedfc2')
    d = smooth([(300, 290), (400, 300), (560, 300), (760, 370), (900, 520), (950, 720), (880, 890), (720, 966), (540, 920), (400, 780), (320, 600), (290, 420)], True)
    with relief(p, 330, 0.5, 0.4):
        p.path(d, glowing(p, c, '#5a2a20'))
    with p.group(clip=d):
        soft(p, ribbon([(390, 460, 10), (470, 400, 60), (620, 400, 10)]), '#f4cf98', 0.6, 10)
        for points in ([(520, 860), (640, 880), (780, 820)], [(800, 560), (850, 660), (840, 760)], [(420, 640), (470, 740), (560, 800)]):
            (a, b), (u, v), (x, y) = points
            p.path(ribbon([(a, b, 4), (u, v, 30), (x, y, 4)]), '#6a3424', 'filter="url(#b4)" opacity=".5"')
    speckles(p, d, (360, 360, 900, 900), 46, 11, ('#5a3a24', GREEN, '#f0cf9a'), 0.6)
    with relief(p, 40, 0.45, 0.4):
        for k in range(8):
            t = k / 7 - 0.5
            bar(p, [(330 + t * 150, 330 - t * 150, 44), (262 + t * 210, 262 - t * 210, 40)], (RICE, '#dfd6cc')[k % 2])
    p.line('M244 408Q330 350 410 246', RED, 26)


# ================================================================ from the bar and the market
@painted
def lime(p):
    """a wedge for the rim of a glass"""
    c, flesh = '#7f9f3e', '#b9cc6a'
    tf = 'translate(500,300) rotate(14)'
    rind = 'M-470 0C-480 340 -250 530 0 530S480 340 470 0Q0 -60 -470 0Z'
    with lying(p, 200, tf, 0.5, 0.35):
        p.path(rind, glowing(p, c, '#2e4a2a'))
    with p.group(tf=tf):
        pores(p, rind, 0, 100, 450, 390, c, 110, 10)
    face = 'M-470 0Q0 -90 470 0C440 250 240 410 0 410S-440 250 -470 0Z'
    with lying(p, 60, tf, 0.35, 0.45):
        p.path(face, '#edf0cc')
    for k in range(5):
        a, b = math.pi * (0.045 + k * 0.182), math.pi * (0.045 + (k + 1) * 0.182)
        at = lambda t, q: (425 * math.cos(t) * q, -34 + 400 * math.sin(t) * q)
        m = (a + b) / 2
        piece = smooth([at(m, 0.13), at(a + 0.09, 0.5), at(a + 0.05, 0.92), at(m, 1), at(b - 0.05, 0.92), at(b - 0.09, 0.5)], True)
        with lying(p, 70, tf, 0.35, 0.45):
            p.path(piece, flesh)
        with p.group(tf=tf):
            for t in (-0.15, 0, 0.15):
                p.line(poly([at(m + t, 0.4), at(m + t, 0.84)], False), '#e4ecae', 11, 0.6)


@painted
def sake(p):
    """warm, for two who have much to tell"""
    c, glaze = '#e3ded0', '#7fa5a6'
    d = smooth([(470, 50), (500, 36), (640, 36), (670, 50), (650, 130), (640, 220), (690, 330), (800, 480), (840, 680), (810, 900), (720, 960), (420, 960), (330, 900), (300, 680), (340, 480), (450, 330), (500, 220), (490, 130)], True)
    with relief(p, 260, 0.5, 0.35, '#4a4a60'):
        p.path(d, c)
        with p.group(clip=d):
            p.path('M200 640Q330 580 420 650T600 640T760 660T900 620V1000H200Z', glaze)
    p.path(oval(570, 56, 76, 19), '#6f6a70')
    with p.group(clip=d):  # a twig of plum, painted with a brush
        p.path(ribbon([(760, 600, 26), (660, 520, 20), (600, 420, 13), (610, 320, 3)]), '#6a5050')
        p.path(ribbon([(660, 520, 14), (560, 530, 10), (490, 480, 2)]), '#6a5050')
    for x, y in ((604, 420), (500, 490), (690, 480), (580, 560)):
        for k in range(5):
            p.path(oval(x + math.cos(k * 1.257) * 21, y + math.sin(k * 1.257) * 21, 17, 17), '#c8606a')
        p.path(oval(x, y, 10, 10), '#f0d08a')
    cup = 'M140 700C140 850 190 960 250 966H370C430 960 480 850 480 700Z'
    soft(p, cup, '#3a4a50', 0.4, 10)
    with relief(p, 150, 0.5, 0.4, '#4a4a60'):
        p.path(cup, glaze)
        p.path('M140 700C140 760 150 800 160 830Q240 790 310 830T460 826Q480 760 480 700Z', c)
    p.path(oval(310, 700, 170, 50), lt(c, 0.5))
    p.path(oval(310, 706, 144, 36), p.lin((0, '#b9ae94'), (1, '#e9dfbe')))


@painted
def ginger_root(p):
    """wants to become a plant again"""
    c = '#cfa06a'
    parts = (
        [(190, 850, 190), (350, 700, 270), (520, 510, 350), (650, 320, 320), (710, 190, 270)],
        [(460, 540, 240), (310, 420, 240), (220, 290, 210)],
        [(580, 640, 240), (740, 730, 230), (860, 740, 200)],
        [(700, 420, 180), (870, 420, 170)],
    )
    with relief(p, 190, 0.5, 0.4):
        for points in parts:
            bar(p, points, c)
    for points in parts:
        line = curve(points, 4)[2:]
        for (x, y, w), (u, v, _) in zip(line[::2], line[1::2]):
            far = math.hypot(u - x, v - y)
            s, t = -(v - y) / far * w * 0.46, (u - x) / far * w * 0.46
            bend = (u - x) / far * w * 0.2, (v - y) / far * w * 0.2
            p.line(f'M{x+s:.0f} {y+t:.0f}Q{x+bend[0]:.0f} {y+bend[1]:.0f} {x-s:.0f} {y-t:.0f}', dk(c, 0.45), 12, 0.5)
    with relief(p, 50, 0.4, 0.4):
        p.path(oval(0, 0, 70, 100), '#ecd27c', 'transform="translate(160,866) rotate(46)"')
    p.line(oval(0, 0, 46, 72), '#c9a04e', 9, 0.7, 'transform="translate(160,866) rotate(46)"')
    for x, y, turn in ((690, 90, -1.9), (720, 90, -0.9), (200, 220, -1.9)):
        with relief(p, 40, 0.5, 0.4):
            p.path(leaf(x, y + 30, 120, turn, 0.3), '#8aa650')


@painted
def roasted_sweet_potato(p):
    """straight from the embers; nobody could wait"""
    c, flesh = '#9a4f66', '#ecbc5c'
    d = smooth([(50, 500), (60, 300), (200, 150), (400, 130), (600, 260), (760, 460), (880, 690), (966, 830), (920, 880), (760, 880), (540, 950), (300, 920), (120, 760)], True)
    with relief(p, 330, 0.5, 0.4):
        p.path(d, glowing(p, c, '#3a2030'))
    with p.group(clip=d):
        for points in ([(560, 360), (660, 480), (700, 620)], [(420, 880), (560, 860), (690, 800)], [(130, 700), (220, 800), (330, 850)], [(760, 700), (830, 770), (880, 850)]):
            (a, b), (u, v), (x, y) = points
            p.path(ribbon([(a, b, 4), (u, v, 40), (x, y, 4)]), '#40262e', 'filter="url(#b4)" opacity=".7"')
    speckles(p, d, (300, 300, 900, 900), 40, 12, ('#40262e', '#c98a94'), 0.5)
    broken = smooth([(70, 480), (50, 340), (130, 220), (260, 140), (400, 136), (500, 200), (480, 330), (520, 420), (430, 520), (300, 560), (220, 640), (110, 600)], True)
    with relief(p, 90, 0.45, 0.45):
        p.path(broken, flesh)
    with p.group(clip=broken):
        for k in range(9):
            x, y = 110 + k * 44, 560 - k * 34
            p.path(ribbon([(x - 60, y - 160, 2), (x, y - 60, 17), (x + 40, y + 40, 3)]), (lt(flesh, 0.5), dk(flesh, 0.3))[k % 2], 'filter="url(#b2)" opacity=".6"')
