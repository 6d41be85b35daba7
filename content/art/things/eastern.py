"""What belongs to festivals in East Asia."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import limb, ribbon
from things import painted
from things.creatures import HAIR
from things.materials import BRASS, BRIGHT_GOLD, BRIGHT_RED, CREAM, GOLD, INDIGO, INK, OAK, RED, VIOLET, ball, heart, lying, rounded, solid, star
from things.nature import cherry_blossom

FACE, CORAL = '#f4e6d6', '#dc8468'


def _dolls_head(p, lady):
    with relief(p, 150, 0.5, 0.5):
        if lady:
            p.path(smooth([(0, 150), (130, 180), (196, 300), (180, 410), (90, 470), (-90, 470), (-180, 410), (-196, 300), (-130, 180)], True), HAIR)
        else:
            p.path(box(-54, 74, 108, 150, 40) + oval(0, 240, 130, 66) + box(-132, 240, 264, 130, 50), HAIR)
    with relief(p, 200, 0.3, 0.4, '#8a5a50'):
        p.path(smooth([(0, 236), (96, 256), (124, 340), (96, 430), (0, 478), (-96, 430), (-124, 340), (-96, 256)], True), FACE)
    p.path('M-134 336Q-130 220 0 216Q130 220 134 336Q70 262 0 270Q-70 262 -134 336Z', HAIR)
    for s in (-1, 1):
        p.path(ribbon([(s * 28, 354, 5), (s * 56, 368, 15), (s * 86, 352, 4)]), HAIR)
        p.path(oval(s * 54, 304, 16, 8), HAIR, 'opacity=".6"')
        soft(p, oval(s * 74, 398, 24, 18), '#dc8a80', 0.6)
    p.path(smooth([(-22, 422), (0, 414), (22, 422), (0, 440)], True), '#b83e40')
    if lady:
        with relief(p, 30):
            p.path(poly(((-60, 160), (-72, 96), (-30, 124), (0, 66), (30, 124), (72, 96), (60, 160))), GOLD, f'stroke="{GOLD}" stroke-width="14" stroke-linejoin="round"')
        ball(p, 0, 132, 16, RED)


def _doll(p, x, c, layers, nod):
    lady = nod != 0
    with p.group(move=(x, 0)):
        for k, tone in enumerate((*layers, c)):
            w = 244 - k * 22
            with relief(p, 120, 0.5, 0.4):
                side = [(110, 470), (w * 0.82, 620), (w, 800), (w * 0.95, 850), (w * 0.9, 862)]
                p.path(smooth([(0, 440), *side, *((-u, v) for u, v in side[::-1])], True), tone)
        for s in (-1, 1):
            with relief(p, 90, 0.5, 0.4):
                p.path(f'M{s*60} 500Q{s*190} 560 {s*206} 790Q{s*120} 830 {s*30} 760Z', lt(c, 0.1))
            p.line(f'M{s*200} 784Q{s*120} 822 {s*36} 756', layers[0], 22)
            cherry_blossom(p, s * 126, 680, 40, lt(GOLD, 0.3), s)
        for k, tone in enumerate((layers[1], layers[0], CREAM)):
            p.line(f'M{-70+k*14} {470-k*6}L0 {590-k*26}L{70-k*14} {470-k*6}', tone, 22)
        if lady:
            for k in range(5):
                with relief(p, 24):
                    p.path(limb([(0, 770, 24), ((k - 2) * 36, 710 + abs(k - 2) * 8, 44), ((k - 2) * 58, 660 + abs(k - 2) * 20, 52)]), (lt(GOLD, 0.45), GOLD)[k % 2])
        else:
            with relief(p, 26):
                p.path(poly(((-22, 540), (30, 546), (20, 760), (-16, 756))), lt(OAK, 0.4))
        with p.group(tf=f'translate(0,450) rotate({nod}) translate(0,-450)'):
            _dolls_head(p, lady)


@painted
def japanese_dolls(p):
    """she tells him something, as every spring"""
    for x in (40, 530):
        with relief(p, 30):
            p.path(box(x - 24, 850, 476, 84, 8), RED)
        for k in range(6):
            p.path(poly(((x + k * 76, 856), (x + 40 + k * 76, 856), (x + 40 + k * 76, 928), (x + k * 76, 928))), (CREAM, GOLD, '#7d9c76')[k % 3])
    _doll(p, 262, INDIGO, (RED, CREAM), 0)
    _doll(p, 748, '#c8503e', ('#86a468', GOLD), -13)


def _carp(p, x, y, c, scale, turn, s):
    p.line(f'M{x-76} {y+70}L{x+20} {y-70}M{x-76} {y+70}L{x+30} {y+90}', CREAM, 11)
    with p.group(tf=f'translate({x},{y}) rotate({turn}) scale({s})'):
        d = 'M20 -126C200 -190 330 -110 470 -130C590 -150 660 -170 770 -150Q690 -60 680 -10Q720 60 790 130C640 150 560 120 440 130C300 146 170 150 20 126Z'
        with relief(p, 240, 0.5, 0.4):
            p.path(d, c)
        with p.group(clip=d):
            for col in range(5):
                for row in range(5 - col % 2):
                    u, v = 330 + col * 62, -104 + row * 56 + col % 2 * 28
                    p.path(f'M{u} {v-25}Q{u+56} {v} {u} {v+25}Q{u+14} {v} {u} {v-25}Z', scale)
            for v in (-90, -30, 30, 90):
                p.line(f'M640 {v*.7:.0f}Q710 {v} 790 {v*1.2:.0f}', scale, 14, 0.8)
            soft(p, ribbon([(20, 120, 10), (300, 130, 60), (640, 110, 30)]), dk(c, 0.6), 0.4)
            p.path('M0 -200H170Q230 0 170 200H0Z', lt(CREAM, 0.1))
            p.line('M176 -200Q236 0 176 200', RED if c != '#d9763e' else VIOLET, 22)
        with relief(p, 40, 0.4, 0.4):
            p.path(oval(30, 0, 44, 130), CREAM)
        p.path(oval(32, 0, 27, 104), dk(c, 0.55))
        p.path(oval(130, -44, 50, 52), CREAM)
        p.line(oval(130, -44, 50, 52), c, 12)
        p.path(oval(126, -42, 25, 27), INK)
        with relief(p, 50, 0.5, 0.4):
            p.path(smooth([(220, 30), (300, 40), (350, 100), (280, 108), (230, 80)], True), scale)


@painted
def carp_streamer(p):
    """the whole family swims in the wind"""
    with relief(p, 60):
        bar(p, [(100, 110, 50), (120, 500, 50), (144, 960, 50)], '#c79a54')
    for y in (300, 520, 760):
        p.line(f'M{86+y*.05:.0f} {y}h52', dk(OAK, 0.4), 10, 0.6)
    ball(p, 98, 104, 56, GOLD)
    _carp(p, 200, 290, '#3f7294', '#a5cdd0', 8, 1)
    _carp(p, 232, 670, '#d9763e', '#f0cf8a', -4, 0.96)


@painted
def wind_chime(p):
    """of glass; its paper sings when the wind turns"""
    c, cord = '#77b3c4', '#4f8aa0'
    p.line('M520 40V700', cord, 22)
    with relief(p, 34):
        p.path(oval(520, 54, 40, 34), cord)
    d = 'M330 556C200 470 210 130 520 110C830 130 840 470 710 556Q520 620 330 556Z'
    with relief(p, 330, 0.45, 0.45, '#2c4a64'):
        p.path(d, p.rad((0, lt(c, 0.45)), (0.6, c), (1, dk(c, 0.14)), at=(0.4, 0.36, 0.7)))
    with p.group(clip=d):
        soft(p, oval(600, 480, 130, 80), '#cfe4dc', 0.5, 24)
        p.line('M520 100V620', cord, 14, 0.7)
        p.line('M820 180Q650 260 600 400Q580 480 470 520', '#7a5a50', 17)
        p.line('M640 290Q560 270 510 300M610 380Q690 400 730 380', '#7a5a50', 11)
        for x, y, r in ((700, 230, 66), (500, 300, 50), (600, 410, 64), (740, 390, 44), (450, 516, 42)):
            cherry_blossom(p, x, y, r, '#f3cdd0', x)
    p.path(oval(520, 560, 186, 34), dk(c, 0.35), 'opacity=".7"')
    p.line(oval(520, 560, 186, 34), lt(c, 0.5), 10, 0.8)
    soft(p, ribbon([(290, 440, 6), (290, 300, 46), (390, 180, 6)]), '#fbf6ea', 0.65, 10)
    ball(p, 520, 590, 32, '#e6d7b4')
    with relief(p, 80, 0.4, 0.4):
        strip = [(530, 650, 150), (540, 770, 160), (430, 850, 170), (280, 850, 170), (190, 950, 150)]
        p.path(ribbon(strip), CREAM)
    with p.group(clip=ribbon(strip)):
        soft(p, oval(520, 830, 70, 60), '#8a7a78', 0.4, 24)
        p.line('M180 880Q300 760 440 800T640 690', '#7fa9b4', 15)
        p.line('M220 930Q310 830 450 870T650 760', '#7fa9b4', 15)
    p.path(oval(330, 838, 22, 22), RED)


def _moon_and_grass(p):
    p.path(oval(600, 356, 92, 92), '#fbe0a0', 'opacity=".9"')
    for x, u, v, w in ((300, 250, 520, 34), (340, 400, 400, 38), (380, 560, 470, 34), (420, 690, 620, 30), (330, 330, 620, 28)):
        p.path(ribbon([(x, 900, w), ((x * 2 + u) / 3, (1800 + v) / 3 - 60, w), (u, v, 3)]), '#54222a', 'opacity=".85"')
    for k in range(5):
        p.path(leaf(374 + k * 7, 620 - k * 48, 84, -0.5 - k % 2 * 2.1, 0.3), '#54222a', 'opacity=".85"')


@painted
def red_paper_lantern(p):
    """a moon and some grass, each done with one stroke of a brush"""
    red, dark, n = '#b02a22', '#4d3a3c', 9
    p.line('M330 150Q330 44 500 44Q670 44 670 150', dark, 26)
    edge = [(250 - 34 * math.sin(math.pi * k / 2 / n) - (26 if k % 2 else 0), 150 + k * 700 / 2 / n) for k in range(2 * n + 1)]
    d = smooth(edge) + 'L' + smooth([(1000 - x, y) for x, y in edge[::-1]])[1:] + 'Z'
    with relief(p, 200, 0.55, 0.35):
        p.path(d, p.rad((0, '#f8cf78'), (0.24, '#eb8f45'), (0.52, '#cb4732'), (1, red), at=(0.5, 0.56, 0.62)))
    with p.group(clip=d):
        _moon_and_grass(p)
        for k in range(n):
            y = 150 + k * 700 / n
            p.path(f'M160 {y:.0f}Q500 {y+70:.0f} 840 {y:.0f}V{y+32:.0f}Q500 {y+102:.0f} 160 {y+32:.0f}Z', '#ffd9a0', 'opacity=".1"')
            p.line(f'M160 {y:.0f}Q500 {y+70:.0f} 840 {y:.0f}', '#7a2a26', 9, 0.6)
    with relief(p, 60, 0.6, 0.5):
        p.path('M286 116H714V178Q500 230 286 178Z', dark)
        p.path('M276 834Q500 900 724 834V900Q500 966 276 900Z', dark)


def _swallows(p, at):
    for far, t, s in ((410, 0.2, 1), (352, 0.48, 0.86), (430, 0.74, 1.1)):
        u, v = at(far, t)
        with p.group(tf=f'translate({u:.0f},{v:.0f}) rotate({(t-.5)*100:.0f}) scale({s})'):
            for wing in ([(0, 0, 26), (-50, -46, 26), (-104, -46, 2)], [(0, 0, 26), (40, -56, 26), (90, -76, 2)], [(46, 14, 4), (0, 0, 34), (-70, 26, 12), (-104, 50, 2)], [(-40, 12, 16), (-110, 22, 2)]):
                p.path(ribbon(wing), CREAM)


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


@painted
def red_envelope(p):
    """for a child at new year; the coin is too big for it"""
    c, gold = '#bb3a38', '#e2b458'
    with relief(p, 60):
        p.path(box(216, 40, 590, 260, 30), dk(c, 0.4))
        p.path(oval(640, 130, 104, 100), gold)
    p.line(oval(640, 130, 78, 74), dk(gold, 0.35), 11, 0.7)
    p.path(box(612, 84, 56, 56, 6), dk(c, 0.4))
    front = 'M192 130Q400 230 510 230Q620 230 828 130V950Q828 968 808 968H212Q192 968 192 950Z'
    with relief(p, 90, 0.5, 0.4):
        p.path(front, c)
    p.line('M200 150Q400 250 510 250Q620 250 820 150', gold, 13, 0.9)
    p.line(oval(510, 560, 226, 226), gold, 24)
    for x, y, a in ((256, 880, 0), (764, 880, 90)):
        p.line(f'M{x-26} {y-70}V{y+30}H{x+74}', gold, 13, 0.9, f'transform="rotate({-a} {x} {y})"')
    for d in ('M400 408L424 436M352 476H452L366 590M410 540V690M430 566L462 602', 'M500 440H666M528 484H640V544H528ZM510 588H658V684H510ZM584 588V684M510 636H658'):
        p.line(d, dk(c, 0.5), 24, 0.4, 'transform="translate(4,6)"')
        p.line(d, gold, 22)


@painted
def pine_decoration(p):
    """stands at the door for the new year"""
    c, straw, needle = '#8ba45a', '#d9b46a', '#4f7448'
    for x, top, w in ((400, 70, 120), (606, 190, 120), (500, 300, 130)):
        d = f'M{x-w/2} {top+120}L{x+w/2} {top}V760H{x-w/2}Z'
        with relief(p, 110, 0.5, 0.45):
            p.path(d, p.lin((0, lt(c, 0.3)), (0.4, c), (1, dk(c, 0.28)), to=(1, 0)))
        for y in (top + 200, top + 390):
            p.line(f'M{x-w/2+6} {y}Q{x} {y+16} {x+w/2-6} {y}', dk(c, 0.5), 11, 0.7)
            p.line(f'M{x-w/2+6} {y+12}Q{x} {y+28} {x+w/2-6} {y+12}', lt(c, 0.5), 7, 0.6)
        with p.group(tf=f'translate({x},{top+60}) rotate(-45)'):
            p.path(oval(0, 0, w * 0.7, w * 0.42), lt(c, 0.5))
            p.path(oval(0, 0, w * 0.5, w * 0.27), p.lin((0, '#a98c58'), (1, '#e0c68c')))
    for x, y, turn, n in ((330, 620, -2.5, 9), (680, 630, -0.7, 9), (420, 560, -2, 8), (600, 560, -1.1, 8), (360, 720, 2.9, 8), (650, 720, 0.3, 8), (500, 640, -1.57, 11)):
        with relief(p, 26, 0.5, 0.4):
            for k in range(n * 2):
                p.path(leaf(x, y + 40, p.r.uniform(70, 112), turn + (k / (n * 2 - 1) - 0.5) * 2.4, 0.07), mix(needle, '#7d9a58', p.r.random()))
    for x, y in ((410, 660), (600, 680), (500, 610)):
        for k in range(5):
            p.path(oval(x + math.cos(k * 1.257) * 24, y + math.sin(k * 1.257) * 24, 20, 20), '#e3b0a8')
        p.path(oval(x, y, 11, 11), '#d9a94e')
    with relief(p, 170, 0.5, 0.4):
        p.path('M330 740H670L690 950Q500 990 310 950Z', straw)
    for k in range(22):
        x = 334 + k * 16
        p.line(f'M{x} 744L{x+(x-500)*.06:.0f} 956', (dk(straw, 0.4), lt(straw, 0.5))[k % 2], 6, 0.5)
    for y in (790, 880):
        with relief(p, 30, 0.5, 0.5):
            p.line(f'M322 {y}Q500 {y+36} 678 {y}', RED if y < 800 else '#b98d50', 30)


@painted
def tanabata_tree(p):
    """bamboo with wishes; one is for two"""
    c = '#7f9f58'
    stalk = [(330, 960, 84), (336, 640, 78), (400, 360, 66), (540, 180, 50), (740, 100, 30)]
    twigs = ([(344, 600, 26), (230, 470, 20), (190, 380, 12)], [(380, 420, 26), (600, 360, 22), (800, 400, 14)], [(340, 700, 24), (500, 620, 20), (640, 640, 12)])
    with relief(p, 60, 0.5, 0.45):
        for points in (*twigs, stalk):
            bar(p, points, c)
    for x, y, w in ((331, 820, 46), (335, 650, 44), (356, 490, 40), (414, 340, 36)):
        p.line(f'M{x-w} {y}Q{x} {y+14} {x+w} {y-4}', lt(c, 0.5), 17)
        p.line(f'M{x-w} {y+14}Q{x} {y+28} {x+w} {y+10}', dk(c, 0.4), 9, 0.7)
    with relief(p, 50, 0.5, 0.4):
        for k, (x, y, turns) in enumerate(((190, 390, (-2.6, -1.9, -1.2)), (250, 490, (2.7, 2.1)), (520, 196, (-2.4, -1.7)), (740, 104, (-0.4, 0.2, 0.8)), (400, 350, (-2.7, -2)), (800, 400, (-0.6, 0.2)), (336, 700, (2.6, 2)), (640, 640, (-0.5, 0.3)))):
            for turn in turns:
                p.path(leaf(x, y, 190, turn, 0.36), (c, dk(c, 0.2), lt(c, 0.14))[k % 3])
    for x, y, long, tone, lean in ((500, 250, 190, BRIGHT_RED, 3), (640, 180, 200, BRIGHT_GOLD, -4), (760, 420, 210, '#7ba6c0', 4), (600, 390, 200, CREAM, -3), (500, 640, 200, '#c98aa4', 3), (230, 500, 190, BRIGHT_GOLD, -5), (630, 660, 190, '#7ba6c0', -4)):
        with lying(p, 40, f'translate({x},{y}) rotate({lean})', 0.45, 0.45):
            p.line('M0 -20V50', CREAM, 8)
            p.path(box(-40, 40, 80, long, 8), tone)
        with p.group(tf=f'translate({x},{y}) rotate({lean})'):
            if tone == CREAM:
                heart(p, 0, 130, 0.064, BRIGHT_RED)
            else:
                p.line(f'M-12 76V{long-10}M14 76V{long-40}', dk(tone, 0.5), 9, 0.6, 'stroke-dasharray="20 17"')


@painted
def japanese_castle(p):
    """the Sea King's: it stands on coral, and fish guard its roof"""
    wall, roof = '#efe4cc', '#4f7f84'
    with relief(p, 170, 0.5, 0.4):
        p.path('M170 700H830Q860 860 950 970H50Q140 860 170 700Z', '#b58a7c')
    for row in range(4):
        for k in range(9 + row):
            w = (660 + row * 76) / (9 + row)
            stone(p, 500 - w * (9 + row) / 2 + k * w + 5, 712 + row * 63, w - 9, 56, p.r.choice(('#d9a58e', '#c98672', '#e2c3a4', '#b98a80')))
    for y, w, h, wide in ((590, 300, 130, 450), (400, 226, 110, 350), (256, 150, 90, 256)):
        solid(p, box(500 - w, y - 10, 2 * w, h), wall, 70)
        n = w // 50
        for k in range(n):
            p.path(box(500 - w + (k + 0.5) * 2 * w / n - 20, y + h * 0.42, 40, h * 0.34, 18), INK)
        eaves = f'M{500-wide} {y-26}Q{500-w*.8:.0f} {y-50} {500-w*.62:.0f} {y-150}H{500+w*.62:.0f}Q{500+w*.8:.0f} {y-50} {500+wide} {y-26}Q{500+wide-30} {y+34} {500+w} {y+24}H{500-w}Q{500-wide+30} {y+34} {500-wide} {y-26}Z'
        with relief(p, 80, 0.55, 0.45):
            p.path(eaves, roof)
            with p.group(clip=eaves):
                for k in range(-7, 8):
                    p.line(f'M{500+k*w*.09:.0f} {y-150}Q{500+k*w*.12:.0f} {y-50} {500+k*wide/7:.0f} {y+40}', dk(roof, 0.35), 9, 0.6)
        p.line(f'M{500-wide+16} {y-14}Q{500-w} {y+14} 500 {y+12}T{500+wide-16} {y-14}', BRIGHT_GOLD, 15)
    for side in (-1, 1):
        with relief(p, 50, 0.5, 0.5):
            bar(p, [(500 + side * 70, 100, 66), (500 + side * 130, 84, 44), (500 + side * 142, 50, 16)], BRIGHT_GOLD)
            p.path(poly(((500 + side * 142, 60), (500 + side * 96, 16), (500 + side * 196, 22))), BRIGHT_GOLD, rounded(BRIGHT_GOLD, 14))
    with relief(p, 40, 0.5, 0.45):
        for points in ([(150, 960, 50), (130, 860, 42), (150, 740, 34)], [(134, 880, 36), (70, 830, 30), (50, 760, 28)], [(140, 830, 34), (206, 790, 28), (214, 730, 26)]):
            bar(p, points, CORAL)
        p.path(star(800, 860, 84, waist=0.5), '#e2b25c', rounded('#e2b25c', 30))


@painted
def mount_fuji(p):
    """asleep until spring, under a blanket of cloud"""
    c, snow = '#5f7ba6', '#f0ece0'
    d = 'M60 850C210 750 310 520 384 240Q400 184 456 200L500 184L548 202Q602 184 616 240C690 520 790 750 940 850Z'
    with relief(p, 330, 0.5, 0.4):
        p.path(d, p.lin((0, lt(c, 0.1)), (1, dk(c, 0.16))))
    with p.group(clip=d), relief(p, 90, 0.4, 0.35, '#3a4a70'):
        p.path('M240 90H760V440Q720 520 670 440L630 370L590 480Q566 516 540 460L500 380L464 490Q440 530 418 470L390 380L340 450Q280 520 240 440Z', snow)
    for side in (-1, 1):
        x = 500 + side * 84
        p.line(f'M{x-44} 590Q{x} 636 {x+44} 590', INK, 19)
        soft(p, oval(500 + side * 140, 656, 44, 30), '#d98a94', 0.6)
    p.line('M474 656Q500 680 526 656', INK, 17)
    with relief(p, 170, 0.45, 0.35, '#54607e'):
        for x, y, r in ((130, 860, 104), (270, 810, 110), (430, 850, 120), (590, 820, 112), (740, 800, 110), (870, 864, 102)):
            p.path(oval(x, y, r, r * 0.92), snow)
        p.path(box(40, 850, 920, 116, 58), snow)
    for x, y, r in ((150, 250, 22), (260, 400, 17), (760, 200, 20), (860, 400, 24), (230, 120, 15)):
        ball(p, x, y, r, snow)
