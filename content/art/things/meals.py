"""What people have for lunch, by the fire or at the bar."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from things import painted
from things.materials import BRASS, CREAM, INK, RED, STEEL, ball, glowing, lying, rounded, solid, worn
from things.nature import CHINA, CRUMB, GRASS, RICE, bitten, speckles

LETTUCE, YOLK, WOOD, TIN, BUN, MEAT = '#93ad58', '#e4ae48', '#a9744a', '#adb5b2', '#e29d42', '#be4c30'


def sausage_octopus(p, x, y, s):
    """as parents cut them"""
    with lying(p, 50, f'translate({x},{y}) scale({s})', 0.5, 0.45):
        for k in range(-2, 3):
            bar(p, [(k * 20, 10, 34), (k * 32, 60, 28), (k * 44, 90, 20)], '#c8604a')
        p.path(oval(0, -20, 62, 70), '#c8604a')
    for side in (-1, 1):
        p.path(oval(x + side * 22 * s, y - 14 * s, 8 * s, 10 * s), INK)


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
        bar(p, [(836, 660, 60), (836, 590, 70)], lt(GRASS, 0.3))
        p.path(''.join(oval(836 + u, 540 + v, 46, 42) for u, v in ((-46, 20), (0, -20), (48, 16), (0, 36))), GRASS)


@painted
def green_salad(p):
    """the flower may be eaten, too"""
    p.path(oval(500, 420, 476, 80), dk(GRASS, 0.4))
    for k, (x, y, long, turn) in enumerate(((240, 400, 190, -2.3), (760, 400, 190, -0.8), (340, 380, 240, -1.9), (660, 380, 240, -1.2), (500, 380, 250, -1.6), (170, 440, 90, -2.4), (830, 440, 90, -0.7))):
        c = (LETTUCE, GRASS, lt(LETTUCE, 0.16))[k % 3]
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
        solid(p, oval(x, y, 84, 66), GRASS, 50)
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
            p.line('M10 470Q500 590 990 470', GRASS, 26, 0.9)
    p.line('M28 404Q500 520 972 404', '#fffaee', 17)


def steam(p, x, y, high, side=1):
    p.path(ribbon([(x, y, 10), (x + side * high * 0.22, y - high * 0.3, high * 0.17), (x - side * high * 0.12, y - high * 0.62, high * 0.15), (x + side * high * 0.1, y - high, 2)]), '#f8f3ea', 'filter="url(#b4)" opacity=".8"')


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
        p.line(oval(x, y, 17, 11), GRASS, 12)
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
def pot_of_food(p):
    """has boiled over only a little"""
    c, stew = '#5d6068', '#d0883e'
    soft(p, ribbon([(520, 330, 30), (440, 250, 80), (560, 180, 90), (500, 110, 60), (600, 74, 8)]), '#f8f3ea', 0.75, 10)
    with relief(p, 60, 0.6, 0.5):
        for s in (-1, 1):
            p.line(f'M{500+s*380} 430Q{500+s*480} 400 {500+s*450} 480T{500+s*370} 540', c, 50)
    d = 'M90 400Q90 700 180 820Q260 910 500 910T820 820Q910 700 910 400Z'
    with relief(p, 330, 0.55, 0.4):
        p.path(d, c)
    p.texture(d, 'rough', 0.12)
    with relief(p, 50, 0.55, 0.5):
        p.path(oval(500, 400, 418, 134), lt(c, 0.1))
    inside = oval(500, 404, 378, 108)
    p.path(inside, dk(c, 0.5))
    with p.group(clip=inside):
        p.path(oval(500, 424, 366, 100), p.lin((0, dk(stew, 0.16)), (1, lt(stew, 0.1))))
        chunks = (
            (260, 410, 50, 0), (380, 370, 44, 1), (500, 440, 54, 0), (620, 370, 46, 2), (740, 420, 50, 1), (400, 470, 44, 2),
            (640, 470, 46, 1), (300, 460, 34, 2), (520, 360, 34, 1), (810, 400, 30, 0), (200, 420, 28, 1), (700, 366, 30, 0),
        )  # fmt: skip
        for x, y, s, kind in chunks:
            with relief(p, 44, 0.45, 0.5):
                p.path(oval(x, y, s, s * 0.52) if kind != 1 else box(x - s * 0.8, y - s * 0.4, s * 1.6, s * 0.9, 12), ('#dd7c38', '#e6cf94', '#a6503e')[kind])
        for k in range(16):
            x, y = p.r.uniform(180, 820), p.r.uniform(340, 490)
            p.path(leaf(x, y, 34, p.r.uniform(0, 6), 0.4) if k % 3 else oval(x, y, 14, 11), '#6f8d46')
    with relief(p, 44, 0.5, 0.5):
        p.path('M640 512Q700 500 740 482Q760 560 740 640Q724 680 706 640Q704 590 690 580Q680 640 664 600Q650 560 640 512Z', stew)


def _beans(p):
    with relief(p, 34, 0.45, 0.45):
        for k in range(80):
            a, q = k * 2.4, 385 * math.sqrt((k + 0.5) / 80)
            with p.group(tf=f'translate({500+q*math.cos(a):.0f},{500+q*math.sin(a):.0f}) rotate({p.r.randint(0, 180)})'):
                p.path('M-34 6C-34 -26 34 -26 34 6C34 26 14 22 0 14C-14 22 -34 26 -34 6Z', ('#d59a5c', '#c9834a', '#dba868', '#7f9450')[k % 4])


@painted
def shallow_pan_of_food(p):
    """beans, sausages and an egg; somebody has begun already"""
    with relief(p, 90, 0.55, 0.5):
        for x, y in ((150, 130), (850, 866)):
            p.line(oval(x, y, 78, 78), '#5f5a62', 50)
        p.path(oval(500, 500, 440, 440), '#5f5a62')
    p.path(oval(500, 500, 392, 392), p.lin((0, '#3c3640'), (1, '#6a6266')))
    sauce = smooth([(500, 122), (700, 160), (850, 320), (876, 500), (800, 560), (740, 700), (640, 740), (610, 850), (480, 876), (280, 810), (150, 660), (122, 480), (180, 290), (320, 160)], True)
    with relief(p, 60, 0.4, 0.4):
        p.path(sauce, '#b8703c')
    with p.group(clip=sauce):
        _beans(p)
    for pts in ([(220, 560, 90), (300, 650, 96), (420, 690, 88)], [(560, 220, 84), (680, 270, 92), (760, 380, 84)], [(240, 330, 80), (330, 250, 88), (440, 210, 80)]):
        p.path(limb([(x + 8, y + 14, w) for x, y, w in pts]), SHADE, 'opacity=".35"')
        with relief(p, 90, 0.55, 0.5):
            bar(p, pts, '#8f4a38')
            p.path(oval(*pts[-1][:2], pts[-1][2] / 2, pts[-1][2] / 2), '#8f4a38')
        for x, y, _ in curve(pts, 2)[1:-1]:
            p.line(f'M{x-18:.0f} {y+20:.0f}L{x+18:.0f} {y-20:.0f}', '#5a2a28', 11, 0.6)
    with relief(p, 50, 0.35, 0.3):
        p.path(smooth([(420, 400), (520, 350), (640, 400), (680, 500), (620, 590), (500, 600), (420, 560), (360, 480)], True), '#f3ead6')
    with relief(p, 90, 0.4, 0.4):
        p.path(oval(520, 480, 74, 70), '#e2a23a')


@painted
def canned_food(p):
    """the tomato soup is gone; so is a corner of its label"""
    yellow = '#e3a630'
    with relief(p, 50, 0.5, 0.5):
        p.path(oval(560, 140, 214, 108), TIN, 'transform="rotate(10 560 140)"')
    for q in (0.8, 0.6):
        p.line(oval(560, 140, 214 * q, 108 * q), dk(TIN, 0.4), 8, 0.5, 'transform="rotate(10 560 140)"')
    d = 'M216 260H802V890Q790 960 510 972Q228 960 216 890Z'
    with relief(p, 290, 0.5, 0.4):
        p.path(d, p.lin((0, dk(TIN, 0.2)), (0.25, lt(TIN, 0.5)), (0.6, TIN), (1, dk(TIN, 0.35)), to=(1, 0)))
        with p.group(clip=d):
            p.path('M200 350Q500 440 820 350V700L770 740L784 790L720 830L700 880Q420 910 200 846Z', p.lin((0, dk(yellow, 0.1)), (0.3, lt(yellow, 0.2)), (1, dk(yellow, 0.25)), to=(1, 0)))
    for y in (320, 900):
        p.line(f'M222 {y}Q500 {y+76} 796 {y}', dk(TIN, 0.5), 9, 0.5)
    p.path(oval(509, 262, 293, 84), p.lin((0, lt(TIN, 0.4)), (1, TIN)))
    p.path(oval(509, 264, 262, 66), p.lin((0, '#4a4048'), (1, '#8f8a8c')))
    p.path('M280 300Q500 350 738 300Q640 330 509 330Q380 330 280 300Z', '#a9483a')
    with relief(p, 26, 0.25, 0.3):
        p.path(oval(486, 620, 168, 176), CREAM)
    with relief(p, 130, 0.5, 0.4):
        p.path(smooth([(486, 540), (560, 520), (620, 590), (600, 690), (486, 736), (372, 690), (352, 590), (410, 520)], True), '#bd4537')
    with relief(p, 30):
        for k in range(5):
            p.path(leaf(486, 540, 74, k * 1.257 + 0.3, 0.4), '#64834a')
    worn(p, '#96603f', (260, 900, 16), (740, 920, 14), (310, 330, 11))


@painted
def hot_dog(p):
    """with more mustard than it can hold"""
    tf, mustard = 'translate(500,490) rotate(36)', '#e2b23f'
    with lying(p, 220, tf, 0.5, 0.45):
        bar(p, [(-350, -60, 190), (-160, -90, 226), (120, -90, 226), (340, -60, 190)], BUN)
        p.path(oval(344, -60, 96, 96), BUN)
    with lying(p, 170, tf, 0.55, 0.45):
        bar(p, [(-446, -20, 164), (-200, -60, 206), (140, -60, 206), (446, -4, 164)], MEAT)
        p.path(oval(446, -4, 82, 82), MEAT)
    front = [(-380, 110, 184), (-180, 124, 256), (140, 126, 256), (380, 116, 180)]
    with p.group(tf=tf):
        soft(p, limb([(x, y - 36, w) for x, y, w in front]), '#5a2a20', 0.5)
    with lying(p, 230, tf, 0.5, 0.45):
        bar(p, front, lt(BUN, 0.1))
        p.path(oval(380, 116, 90, 90), lt(BUN, 0.1))
    with lying(p, 40, tf, 0.5, 0.5):
        p.line(smooth([(-430 + k * 72, -62 + (-38, 38)[k % 2] + abs(k - 6) * 5) for k in range(13)]), mustard, 40)
        p.path(ribbon([(-70, -20, 50), (-64, 60, 40), (-56, 116, 44), (-54, 146, 52), (-50, 172, 10)]), mustard)
    with p.group(tf=tf):
        for _ in range(26):
            x, y = p.r.uniform(-330, 330), p.r.uniform(60, 160)
            p.path(oval(0, 0, 13, 8), '#f2dfb0', f'transform="translate({x:.0f},{y:.0f}) rotate({p.r.randint(0, 180)})"')


@painted
def french_fries(p):
    """with a small wooden fork"""
    c, gold = '#c8463a', '#e6b84c'
    p.path('M230 330Q500 200 780 330V560H230Z', dk(gold, 0.35))
    fries = (
        (200, 190, -14), (330, 60, -9), (470, 110, -3), (600, 40, 4), (720, 110, 10), (820, 230, 16), (280, 250, -10), (400, 170, -6),
        (540, 190, 1), (660, 180, 7), (750, 290, 11), (470, 290, -4), (610, 300, 4), (250, 330, -12), (350, 300, -8), (540, 330, 0), (700, 320, 8), (790, 350, 13),
    )  # fmt: skip
    for x, top, lean in fries:
        with relief(p, 60, 0.5, 0.5), p.group(tf=f'rotate({lean} {x} {top})'):
            p.path(box(x - 38, top, 66, 520, 9), mix(gold, '#c8873c', p.r.uniform(0, 0.3)))
            p.path(poly(((x + 6, top + 6), (x + 28, top), (x + 28, top + 520), (x + 6, top + 520))), dk(gold, 0.2), 'opacity=".6"')
            p.path(box(x - 38, top, 66, 24, 9), '#b9783a', 'opacity=".55"')
    with relief(p, 34, 0.5, 0.5):
        p.path('M800 130L824 122L836 190L850 188L846 118L870 116L884 220Q880 260 850 270L800 540L750 530L812 262Q790 240 800 130Z', '#e2c594')
    d = 'M170 390Q500 560 830 390L764 920Q760 964 710 968H290Q240 964 236 920Z'
    with relief(p, 260, 0.55, 0.4):
        p.path(d, p.lin((0, lt(c, 0.08)), (0.6, c), (1, dk(c, 0.2)), to=(1, 0)))
    with p.group(clip=d):
        p.line('M160 440Q500 614 840 440', CREAM, 24)
        for x, y, s in ((330, 860, 60), (690, 780, 44), (640, 900, 30)):
            soft(p, oval(x, y, s, s * 0.8), dk(c, 0.5), 0.35, 4)
    with relief(p, 40, 0.4, 0.4):
        p.path(oval(500, 740, 30, 30) + ''.join(oval(500 + math.cos(a) * 58, 740 + math.sin(a) * 56, 56, 54) for a in (0.8, 2.35, 3.9, 5.5)), CREAM)


def _heap(p):
    """of popcorn, each grain burst into a few round lobes"""
    spots = [(500, 130)] + [(x, 400 - 270 * (1 - ((x - 500) / 400) ** 2) * row + (row < 0.4) * 30) for row in (0.95, 0.7, 0.42, 0.14) for x in range(170 + int(row * 90), 850 - int(row * 90), 96)]
    with relief(p, 60, 0.45, 0.3):
        for x, y in sorted(spots, key=lambda s: s[1]):
            x, y, turn = x + p.r.uniform(-16, 16), y + p.r.uniform(-14, 14), p.r.random() * 6
            p.path(oval(x + 5, y + 9, 66, 62), '#a8743c', 'opacity=".5"')
            for k in range(5):
                s = (50, 30, 42, 26, 36)[k]
                u, v = x + math.cos(turn + k * 1.3) * (64 - s), y + math.sin(turn + k * 1.3) * (62 - s)
                p.path(oval(u, v, s, s * 0.92), p.rad((0, '#fae8ac'), (0.5, '#f0c766'), (1, '#c9822e'), at=(0.38, 0.32, 0.7)))
            if p.r.random() < 0.5:
                p.path(oval(0, 0, 20, 9), '#a05a28', f'transform="translate({x+10:.0f},{y+18:.0f}) rotate({turn*57:.0f})" opacity=".7"')


@painted
def popcorn(p):
    """well buttered"""
    red = '#c63d2e'
    _heap(p)
    d = poly([(130 + k * 74, 424 + (40 if k % 2 else 0) + 26 * math.sin(k * math.pi / 10)) for k in range(11)] + [(772, 950), (500, 972), (228, 950)])
    with relief(p, 230, 0.5, 0.35):
        p.path(d, CREAM)
        with p.group(clip=d):
            for k in range(0, 11, 2):
                a, b = 104 + k * 74, 210 + k * 53.5
                p.path(f'M{a} 400H{a+74}L{b+53:.0f} 980H{b:.0f}Z', red)
    with p.group(clip=d):
        soft(p, smooth([(640, 640), (720, 620), (770, 720), (740, 840), (650, 860), (610, 740)], True), '#a87838', 0.5, 4)
        for k in range(1, 10, 2):
            soft(p, ribbon([(130 + k * 74, 440, 4), (160 + k * 68, 620, 20), (196 + k * 60, 900, 4)]), SHADE, 0.28, 4)
        soft(p, 'M100 390H900V440Q500 500 100 440Z', '#5a2a28', 0.45)


@painted
def bacon(p):
    """crisp at the edges"""
    for w, line in (
        (158, [(60, 400), (180, 330), (300, 350), (420, 250), (540, 262), (660, 170), (780, 196)]),
        (180, [(70, 800), (220, 716), (350, 736), (500, 610), (640, 620), (780, 480), (920, 500)]),
    ):
        strip = lambda at, width: ribbon([(u - at * 0.2 * w, v + at * w, width * w) for u, v in line], 10)
        with relief(p, 90, 0.5, 0.4):
            p.path(strip(0, 1), '#c4472f')
            with p.group(clip=strip(0, 1)):
                for at, wide, c in ((-0.42, 0.12, '#f0c493'), (0.06, 0.17, '#ecae7c'), (0.45, 0.1, '#f0c493')):
                    p.path(strip(at, wide), c)
        p.line(smooth([(u, v - 0.12 * w) for u, v in line]), '#7a2c2c', 11, 0.5)
        for k in (1, 3, 5):
            u, v = line[k]
            with p.group(clip=strip(0, 1)):
                soft(p, ribbon([(u - 20, v - 0.4 * w, 10), (u, v, 50), (u + 10, v + 0.4 * w, 10)]), '#5a2020', 0.4)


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
                p.path(leaf(x, y, 86, -0.6 + side * 0.75, 0.15), (GRASS, dk(GRASS, 0.2))[k % 2])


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
    speckles(p, d, (360, 360, 900, 900), 46, 11, ('#5a3a24', GRASS, '#f0cf9a'), 0.6)
    with relief(p, 40, 0.45, 0.4):
        for k in range(8):
            t = k / 7 - 0.5
            bar(p, [(330 + t * 150, 330 - t * 150, 44), (262 + t * 210, 262 - t * 210, 40)], (RICE, '#dfd6cc')[k % 2])
    p.line('M244 408Q330 350 410 246', RED, 26)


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


@painted
def cheese_wedge(p):
    """somebody small has tried its tip"""
    c, rind = '#e3b452', '#ac6a3c'
    with relief(p, 240, 0.45, 0.4), bitten(p, (40, 560, 66), (46, 668, 58), (60, 774, 64), (100, 470, 40)):
        p.path('M40 500L950 360V700L40 890Z', p.lin((0, lt(c, 0.06)), (1, dk(c, 0.16)), to=(0.3, 1)))
        p.path('M40 500L600 130Q850 170 950 360Z', lt(c, 0.42))
        p.path(ribbon([(590, 142, 34), (780, 206, 40), (936, 366, 34)]) + 'M910 370L950 360V700L910 708Z', rind)
    for x, y, r in ((300, 690, 74), (560, 570, 54), (740, 640, 84), (470, 750, 34), (800, 450, 34), (220, 560, 30), (620, 720, 26)):
        p.path(oval(x + 5, y + 6, r, r * 0.92), lt(c, 0.6))
        p.path(oval(x, y, r, r * 0.92), p.lin((0, dk(c, 0.45)), (0.6, dk(c, 0.2)), (1, lt(c, 0.05)), to=(0.7, 1)))
    for x, y, r in ((560, 260, 56), (420, 380, 44), (760, 300, 40)):
        p.path(oval(x + 4, y + 5, r, r * 0.5), lt(c, 0.7))
        p.path(oval(x, y, r, r * 0.5), p.lin((0, dk(c, 0.36)), (1, dk(c, 0.06)), to=(0.5, 1)))
