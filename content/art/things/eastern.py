"""What one wears, plays with and gives away at festivals in East Asia."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from things import painted
from things.beasts import eye
from things.farm_animals import down
from things.gadgets import INK, IRON, ball, rivets, tin, worn
from things.pantry import speckles
from things.parlour import GOLD, OAK, PAPER, RED, WALNUT, block, golden, left_side, right_side, timber
from things.treats import glowing

PINK, JADE, INDIGO, PLUM = '#d98ba2', '#4f9a72', '#3f6790', '#7a6aa8'
HAIR, FACE = '#3f353c', '#f4e6d6'


def cherry_blossom(p, x, y, r, c='#f9e6e2', turn=0.0):
    """five petals, each with a notch"""
    petals = ''
    for k in range(5):
        a = turn + k * 1.2566
        at = lambda far, off: (x + math.cos(a + off) * r * far, y + math.sin(a + off) * r * far)
        petals += smooth([at(0.06, 0), at(0.62, -0.52), at(0.98, -0.24), at(0.84, 0), at(0.98, 0.24), at(0.62, 0.52)], True)
    p.path(petals, c)
    p.path(''.join(oval(x + math.cos(turn + k * 1.2566) * r * 0.34, y + math.sin(turn + k * 1.2566) * r * 0.34, r * 0.07, r * 0.07) for k in range(5)), '#c0606c')
    p.path(oval(x, y, r * 0.15, r * 0.15), '#d9a04c')


# ================================================================ worn
@painted
def kimono(p):
    """for the blossom festival, with a fan in its sash"""
    c, lining = PINK, '#b84a56'
    body = 'M330 130L500 90L670 130L700 400L716 964Q500 984 284 964L300 400Z'
    for s in (-1, 1):
        at = lambda x: 500 + s * x
        sleeve = f'M{at(130)} 60Q{at(260)} 84 {at(380)} 130L{at(470)} 700Q{at(360)} 760 {at(232)} 744L{at(196)} 430Z'
        p.path(f'M{at(230)} 560L{at(262)} 752L{at(210)} 744L{at(190)} 560Z', lining)
        with relief(p, 150, 0.5, 0.45):
            p.path(sleeve, c)
        with p.group(clip=sleeve):
            p.line(f'M{at(490)} 690Q{at(370)} 752 {at(220)} 734', lining, 24)
            for x, y, r in ((300, 250, 42), (400, 420, 70), (290, 560, 54), (392, 640, 44), (230, 400, 30)):
                cherry_blossom(p, at(x), y, r, turn=x)
            soft(p, ribbon([(at(190), 200, 8), (at(214), 400, 50), (at(240), 620, 8)]), dk(c, 0.6), 0.4)
    with relief(p, 170, 0.5, 0.45):
        p.path(body, lt(c, 0.05))
    with p.group(clip=body):
        for x, y, r in ((390, 870, 86), (560, 760, 66), (640, 900, 74), (352, 690, 44), (500, 930, 44), (380, 250, 40), (630, 220, 36), (640, 640, 36)):
            cherry_blossom(p, x, y, r, turn=x)
        soft(p, ribbon([(560, 560, 6), (580, 760, 34), (590, 990, 50)]), dk(c, 0.6), 0.4)
        p.line('M556 560Q570 780 566 980', dk(c, 0.5), 8, 0.6)
    p.texture(body, 'cloth', 0.16)
    for d, tone in (('M640 50L690 120L500 380L430 330Z', dk(PAPER, 0.06)), ('M360 50L310 120L540 400L584 340Z', PAPER)):
        with relief(p, 50):
            p.path(d, tone)
            p.path(d, INDIGO, 'transform="translate(500,50) scale(.8) translate(-500,-70)"')
    _sash(p)


def _sash(p):
    """and the fan that is stuck behind it"""
    with p.group(tf='translate(620,372) rotate(24)'):
        for k in range(5):
            with relief(p, 24):
                p.path(limb([(0, 40, 20), ((k - 2) * 16, -50, 34), ((k - 2) * 27, -110, 40)]), (GOLD, lt(GOLD, 0.4))[k % 2])
    sash = 'M290 350Q500 380 710 350L716 560Q500 590 284 560Z'
    with relief(p, 110):
        p.path(sash, '#7fa3b0')
    with p.group(clip=sash):
        for k in range(12):
            p.path(poly(((300 + k * 40, 372), (320 + k * 40, 392), (300 + k * 40, 412), (280 + k * 40, 392))) + poly(((320 + k * 40, 506), (340 + k * 40, 526), (320 + k * 40, 546), (300 + k * 40, 526))), lt('#7fa3b0', 0.5), 'opacity=".7"')
    with relief(p, 34):
        p.line('M288 458Q500 484 712 458', INDIGO, 32)
        p.path(oval(500, 470, 42, 32), INDIGO)


# ================================================================ played with
@painted
def kite(p):
    """sewn from leftovers, and mended after it met a tree"""
    top, left, right, foot, mid = (356, 60), (26, 340), (700, 246), (440, 940), (404, 300)
    tail = [(440, 930), (540, 900), (620, 800), (740, 780), (800, 690), (790, 560), (850, 440), (930, 350)]
    p.line(smooth(tail), dk(PAPER, 0.25), 16)
    line = curve(tail, 8)
    for k, c in zip((8, 17, 26, 34, 43, 53), ('#7d9c56', '#d8a742', '#5f93ae', '#6f8fb4', PLUM, '#b0788e')):
        (x, y), (u, v) = line[k], line[k + 1]
        with relief(p, 40), p.group(tf=f'translate({x:.0f},{y:.0f}) rotate({math.degrees(math.atan2(v-y, u-x))+90:.0f})'):
            for s in (-1, 1):
                p.path(f'M0 0Q{s*40} -50 {s*78} -46L{s*70} 0L{s*78} 46Q{s*40} 50 0 0Z', c)
            p.path(oval(0, 0, 19, 23), lt(c, 0.2))
    for corners, c in (((top, mid, left), '#d0573f'), ((top, right, mid), '#e0ac42'), ((left, mid, foot), PLUM), ((mid, right, foot), '#dd8a3c')):
        d = poly(corners)
        with relief(p, 110, 0.45, 0.4):
            p.path(d, c, f'stroke="{c}" stroke-width="14" stroke-linejoin="round"')
        p.texture(d, 'cloth', 0.25)
        with p.group(clip=d):
            p.line(d, lt(c, 0.6), 44, 0.8, 'stroke-dasharray="18 14"')
            p.line(d, c, 32)
    with relief(p, 24):
        p.line(poly((top, mid, foot), False), OAK, 20)
        p.line(f'M{left[0]} {left[1]}Q400 250 {right[0]} {right[1]}', OAK, 20)
    with relief(p, 30, 0.4, 0.4):
        p.path(poly(((494, 404), (594, 380), (606, 486), (510, 500))), '#7fa3a0')
    p.line(poly(((504, 414), (584, 394), (594, 476), (518, 488))), PAPER, 8, 1, 'stroke-dasharray="15 12"')


@painted
def dragon(p):
    """not wild at all: it guards a pearl"""
    c, belly, flame = JADE, '#d9cf96', '#d08a44'
    spine = [(420, 330, 150), (560, 430, 170), (560, 560, 170), (400, 620, 180), (270, 720, 190), (340, 860, 190), (540, 880, 180), (700, 780, 150), (720, 620, 110), (760, 470, 76), (850, 360, 46), (880, 270, 20)]
    line = curve(spine, 9)
    for k in (*range(10, 28, 4), *range(64, len(line) - 6, 4)):  # its comb
        (x, y, w), (u, v, _) = line[k], line[k + 2]
        way = math.hypot(u - x, v - y)
        nx, ny = (v - y) / way, -(u - x) / way
        p.path(poly(((x - (u - x), y - (v - y)), (x + nx * w * 0.66 + (u - x) * 0.9, y + ny * w * 0.66 + (v - y) * 0.9), (u, v))), flame)
    for pts in ([(290, 820, 90), (170, 880, 66), (140, 924, 56)], [(620, 850, 90), (740, 880, 66), (760, 924, 56)]):
        _paw(p, pts, dk(c, 0.1))
    with relief(p, 40):
        for u, v in ((0, -160), (60, -110), (-70, -120), (74, -40)):
            p.path(ribbon([(870, 330, 50), (874 + u * 0.5, 310 + v * 0.5, 50), (876 + u, 300 + v, 4)]), flame)
    with relief(p, 170, 0.55, 0.4):
        p.path(limb(spine), c)
        with p.group(clip=limb(spine)):
            p.line(smooth([(x + w * 0.42 * (v - y) / -math.hypot(u - x, v - y), y + w * 0.42 * (u - x) / math.hypot(u - x, v - y)) for (x, y, w), (u, v, _) in zip(line, line[1:])]), belly, 46)
    down(p, limb(spine), (240, 320, 900, 960), c, 42, 0.4)
    _paw(p, [(500, 400, 90), (330, 470, 66), (230, 520, 56)], c)
    with relief(p, 100, 0.4, 0.5):
        p.path(oval(186, 506, 62, 62), '#ebe2d6')
    _dragons_head(p, c, belly, flame)


def _paw(p, pts, c):
    x, y, w = pts[-1]
    with relief(p, 70, 0.55, 0.45):
        bar(p, pts, c)
        for u, v in ((-52, 16), (-20, 44), (30, 36)):
            bar(p, [(x, y, w * 0.6), (x + u, y + v, 26)], c)
    for u, v in ((-52, 16), (-20, 44), (30, 36)):
        p.path(oval(x + u * 1.12, y + v * 1.12, 12, 12), PAPER)


def _dragons_head(p, c, belly, flame):
    with p.group(tf='translate(350,220) rotate(4)'):
        with relief(p, 60, 0.5, 0.45):
            for u, v in ((250, -120), (290, -30), (270, 60), (200, 130), (110, 190)):
                p.path(ribbon([(60, 10, 130), (u * 0.6, v * 0.7, 90), (u, v, 4)]), flame)
            for x in (30, 110):
                p.path(ribbon([(x, -90, 50), (x + 50, -150, 40), (x + 40, -220, 5)]), belly)
        with relief(p, 150, 0.55, 0.4):
            p.path(smooth([(-60, 70), (-150, 90), (-196, 130), (-150, 168), (-20, 176), (90, 130), (60, 50)], True), dk(c, 0.1))
        p.path(smooth([(-40, 60), (-180, 80), (-186, 110), (-60, 130), (40, 90)], True), '#8a3a3c')
        p.path(ribbon([(-30, 100, 40), (-130, 96, 40), (-214, 120, 6)]), '#d0705c')
        with relief(p, 180, 0.5, 0.45):
            p.path(smooth([(120, -20), (60, -110), (-40, -120), (-90, -60), (-160, -50), (-232, -60), (-250, 10), (-216, 62), (-120, 70), (0, 84), (100, 70)], True), c)
        for x in (-190, -140, -90):
            p.path(poly(((x - 14, 58), (x + 16, 62), (x - 2, 94))), PAPER)
        p.path(oval(-214, -20, 17, 13), dk(c, 0.6))
        p.path(ribbon([(-230, 0, 18), (-290, -50, 16), (-300, -130, 12), (-250, -170, 3)]), belly)
        eye(p, -40, -40, 40, '#c98a34', 0.82)
        p.path(ribbon([(-100, -80, 8), (-40, -110, 34), (40, -84, 6)]), flame)
        soft(p, oval(30, 40, 44, 30), '#c98a7a', 0.6)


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
        p.path(ribbon(strip), PAPER)
    with p.group(clip=ribbon(strip)):
        soft(p, oval(520, 830, 70, 60), '#8a7a78', 0.4, 24)
        p.line('M180 880Q300 760 440 800T640 690', '#7fa9b4', 15)
        p.line('M220 930Q310 830 450 870T650 760', '#7fa9b4', 15)
    p.path(oval(330, 838, 22, 22), RED)


@painted
def japanese_dolls(p):
    """she tells him something, as every spring"""
    for x in (40, 530):
        with relief(p, 30):
            p.path(box(x - 24, 850, 476, 84, 8), RED)
        for k in range(6):
            p.path(poly(((x + k * 76, 856), (x + 40 + k * 76, 856), (x + 40 + k * 76, 928), (x + k * 76, 928))), (PAPER, GOLD, '#7d9c76')[k % 3])
    _doll(p, 262, INDIGO, (RED, PAPER), 0)
    _doll(p, 748, '#c8503e', ('#86a468', GOLD), -13)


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
        for k, tone in enumerate((layers[1], layers[0], PAPER)):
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


def _carp(p, x, y, c, scale, turn, s):
    p.line(f'M{x-76} {y+70}L{x+20} {y-70}M{x-76} {y+70}L{x+30} {y+90}', PAPER, 11)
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
            p.path('M0 -200H170Q230 0 170 200H0Z', lt(PAPER, 0.1))
            p.line('M176 -200Q236 0 176 200', RED if c != '#d9763e' else PLUM, 22)
        with relief(p, 40, 0.4, 0.4):
            p.path(oval(30, 0, 44, 130), PAPER)
        p.path(oval(32, 0, 27, 104), dk(c, 0.55))
        p.path(oval(130, -44, 50, 52), PAPER)
        p.line(oval(130, -44, 50, 52), c, 12)
        p.path(oval(126, -42, 25, 27), INK)
        with relief(p, 50, 0.5, 0.4):
            p.path(smooth([(220, 30), (300, 40), (350, 100), (280, 108), (230, 80)], True), scale)


@painted
def maple_leaf(p):
    """the first of autumn, still green where it hung; something has tasted it"""
    c = '#c64a2e'
    half = [(0, 30), (34, 120), (80, 210), (118, 180), (130, 280), (120, 390), (190, 350), (230, 300), (250, 350), (330, 330), (420, 296), (390, 380), (360, 430), (410, 470), (330, 540), (240, 610), (256, 660), (160, 670), (60, 664), (16, 680)]
    d = poly([(500 + x, y) for x, y in half] + [(500 - x, y) for x, y in half[::-1]])
    with relief(p, 40):
        p.path(ribbon([(500, 660, 22), (512, 800, 26), (492, 965, 44)]), '#a5603c')
    tone = p.rad((0, '#a8a04c'), (0.24, '#dd9a40'), (0.5, '#d66c30'), (1, c), at=(0.5, 0.84, 0.8))
    with relief(p, 170, 0.45, 0.4):
        p.path(d + oval(722, 452, 32, 27), tone, f'fill-rule="evenodd" stroke="{c}" stroke-width="10" stroke-linejoin="round"')
    with p.group(clip=d):
        for x, y in ((500, 60), (880, 320), (120, 320), (700, 640), (300, 640)):
            vein = [(500, 664, 22), ((500 + x) / 2, (664 + y) / 2 + 12, 15), (x, y, 3)]
            p.path(ribbon([(u + 7, v + 9, w) for u, v, w in vein]), dk(c, 0.5), 'opacity=".4"')
            p.path(ribbon(vein), '#ecc27c')
            for t in (0.35, 0.55, 0.73):
                u, v = 500 + (x - 500) * t, 664 + (y - 664) * t
                for s in (-1, 1):
                    a = math.atan2(y - 664, x - 500) + s * 0.7
                    p.line(f'M{u:.0f} {v:.0f}l{math.cos(a)*80*(1.2-t):.0f} {math.sin(a)*80*(1.2-t):.0f}', '#ecc27c', 7, 0.7)
    speckles(p, d, (150, 200, 850, 640), 26, 9, '#8a3a2c', 0.45)


@painted
def auto_rickshaw(p):
    """with marigolds under its roof, for luck in traffic"""
    c, yellow = '#4c8f5c', '#dcab42'
    for x in (226, 560, 900):
        p.line(f'M{x} 240V640', dk(c, 0.5), 30)
    with relief(p, 60):
        p.path(box(690, 420, 180, 260, 40), '#a8584c')
        p.path(box(560, 590, 280, 76, 30), '#b8685a')
        p.path(box(330, 500, 90, 180, 30), '#a8584c')
    glass = 'M230 250L330 250L300 500H130Z'
    p.path(glass, p.lin((0, '#cfe0dc'), (1, '#8fb4bc')), 'opacity=".85"')
    p.line('M190 470L270 280M230 470L290 330', '#f4f1e4', 14, 0.6)
    tin(p, 'M60 640Q90 520 130 500H320L350 700H620L660 640H960Q980 760 960 860H60Q30 760 60 640Z', c, 130)
    p.line('M350 740H940', yellow, 24)
    p.line(glass, dk(c, 0.3), 20)
    d = 'M130 130Q200 110 300 130H860Q960 140 974 280L970 560H880V330Q880 300 850 300H220Q150 220 130 130Z'
    with relief(p, 130, 0.5, 0.4):
        p.path(d, yellow)
    p.texture(d, 'cloth', 0.3)
    p.line('M330 150V290M600 140V290M860 150Q880 200 880 300', dk(yellow, 0.45), 9, 0.5)
    for a in (250, 470, 690):
        for k in range(9):
            t = k / 8
            ball(p, a + t * 210, 312 + 190 * t * (1 - t), 21, ('#d9803a', '#e2b04a')[k % 2])
    for x in (190, 790):
        with relief(p, 70):
            p.path(oval(x, 850, 120, 120), '#4d464c')
        p.path(oval(x, 850, 70, 70), p.rad((0, lt(IRON, 0.5)), (1, dk(IRON, 0.2)), at=(0.35, 0.3, 0.8)))
        ball(p, x, 850, 27, yellow)
    tin(p, 'M50 800Q80 680 200 680Q320 690 340 800L300 806Q270 740 190 740Q110 740 90 810Z', dk(c, 0.1), 50)
    with relief(p, 40):
        p.path(oval(80, 610, 56, 60), IRON)
    p.path(oval(70, 612, 38, 44), '#f2e2b2')
    p.path(box(860, 690, 70, 36, 10), RED)
    worn(p, '#b98a5c', (420, 820, 16), (560, 790, 10), (930, 800, 15), (120, 570, 11))


# ================================================================ masks
def glare(p, x, y, r, side):
    """the eye of a mask, wide open under an angry lid; side: -1 on the left"""
    d = f'M{x-side*r*1.3:.0f} {y+r*.1:.0f}Q{x} {y-r*1.2:.0f} {x+side*r*1.3:.0f} {y-r*.7:.0f}Q{x+side*r*1.2:.0f} {y+r:.0f} {x} {y+r*.9:.0f}Q{x-side*r:.0f} {y+r*.8:.0f} {x-side*r*1.3:.0f} {y+r*.1:.0f}Z'
    soft(p, oval(x, y, r * 1.7, r * 1.4), '#4a1c22', 0.5)
    with relief(p, r, 0.4, 0.3):
        p.path(d, '#ead08c')
    p.path(oval(x, y - r * 0.04, r * 0.44, r * 0.46), INK)
    p.line(d, '#5a2428', r * 0.16)


@painted
def goblin(p):
    """its nose is worn: who touches it has luck"""
    c = '#c84c38'
    for s, x in ((-1, 90), (1, 780)):
        p.line(f'M{x} 480Q{x+s*30} 600 {x+s*6} 700T{x+s*10} 860', '#cda45c', 20)
    d = smooth([(430, 40), (620, 50), (740, 90), (800, 220), (810, 460), (790, 680), (700, 880), (560, 956), (430, 968), (300, 956), (160, 880), (80, 680), (66, 460), (80, 220), (130, 90), (250, 50)], True)
    with relief(p, 330, 0.55, 0.35):
        p.path(d, p.rad((0, lt(c, 0.1)), (0.7, c), (1, dk(c, 0.25)), at=(0.42, 0.4, 0.7)))
    p.texture(d, 'grainV', 0.25)
    with p.group(clip=d):
        for s in (-1, 1):
            soft(p, ribbon([(430 + s * 90, 560, 10), (430 + s * 220, 640, 50), (430 + s * 260, 800, 10)]), '#5a1c22', 0.5)
        for k in (-1, 0, 1):
            p.path(ribbon([(430 + k * 30, 90, 6), (430 + k * 34, 170, 20), (430 + k * 26, 250, 6)]), dk(c, 0.5), 'filter="url(#b4)" opacity=".6"')
    for s in (-1, 1):
        glare(p, 430 + s * 166, 390, 78, s)
        with relief(p, 50, 0.5, 0.5):
            for k in range(5):
                x, y = 430 + s * (80 + k * 56), 306 - k * 26
                p.path(ribbon([(x, y + 20, 50), (x + s * 30, y - 40, 44), (x + s * (66 + k * 8), y - 100 + k * 6, 4)]), HAIR)
    _under_the_nose(p, c)
    nose = [(420, 540, 170), (560, 590, 170), (740, 560, 150), (900, 490, 130)]
    soft(p, limb([(x - 4, y + 46, w) for x, y, w in nose[:3]]), '#4a1820', 0.6)
    with relief(p, 190, 0.55, 0.45):
        bar(p, nose, lt(c, 0.06))
        p.path(oval(906, 488, 72, 72), lt(c, 0.06))
    soft(p, oval(920, 470, 44, 46), '#c99a6c', 0.95, 4)
    p.path(oval(386, 594, 24, 14), dk(c, 0.6))


def _under_the_nose(p, c):
    mouth = 'M250 830Q430 690 610 830Q560 900 430 880Q300 900 250 830Z'
    p.path(mouth, '#4a2026')
    with p.group(clip=mouth):
        for k in range(7):
            p.path(box(262 + k * 50, 750, 44, 88, 12), PAPER)
    p.line('M240 836Q430 690 620 836', dk(c, 0.35), 24)
    with relief(p, 80, 0.5, 0.5):
        for s in (-1, 1):
            p.path(ribbon([(430, 690, 60), (430 + s * 130, 690, 90), (430 + s * 250, 760, 56), (430 + s * 320, 700, 4)]), HAIR)


@painted
def ogre(p):
    """has lost a fang, and minds it"""
    c, horn = '#a33a48', '#d8b060'
    with relief(p, 130, 0.5, 0.5):
        for s in (-1, 1):
            for k in range(6):
                x = 500 + s * (230 + k * 27)
                lock = [(500 + s * 150, 210, 150), (x, 280 + k * 20, 130), (x + s * 24, 500 + k * 40, 100), (x - s * (50 - k * 10), 760 + k * 36, 4)]
                p.path(ribbon(lock), mix('#4c5a62', HAIR, k % 2 * 0.4))
        p.path(smooth([(160, 330), (74, 190), (220, 190), (210, 70), (360, 120), (420, 26), (500, 110), (580, 26), (640, 120), (790, 70), (780, 190), (926, 190), (840, 330), (500, 420)], True), '#46525a')
    d = smooth([(500, 190), (680, 220), (790, 340), (800, 520), (790, 700), (680, 880), (500, 960), (320, 880), (210, 700), (200, 520), (210, 340), (320, 220)], True)
    with relief(p, 320, 0.55, 0.35):
        p.path(d, p.rad((0, lt(c, 0.12)), (0.7, c), (1, dk(c, 0.25)), at=(0.42, 0.4, 0.7)))
    p.texture(d, 'grainV', 0.25)
    for s in (-1, 1):
        with relief(p, 90, 0.5, 0.4):
            p.path(ribbon([(500 + s * 150, 320, 120), (500 + s * 200, 210, 100), (500 + s * 210, 110, 66), (500 + s * 160, 30, 6)]), horn)
        for k in range(3):
            p.line(f'M{500+s*184-46} {270-k*44}q46 26 90 0', dk(horn, 0.45), 9, 0.6)
        glare(p, 500 + s * 140, 480, 74, s)
        with relief(p, 70, 0.5, 0.45):
            p.path(ribbon([(500 + s * 40, 440, 30), (500 + s * 140, 370, 66), (500 + s * 260, 380, 10)]), dk(c, 0.12))
            p.path(oval(500 + s * 210, 640, 76, 56), lt(c, 0.14))
    with relief(p, 120, 0.55, 0.45):
        p.path(smooth([(500, 470), (550, 560), (610, 620), (570, 672), (500, 684), (430, 672), (390, 620), (450, 560)], True), lt(c, 0.08))
    p.path(oval(452, 654, 22, 13) + oval(548, 654, 22, 13), dk(c, 0.65))
    _fangs(p, c)


def _fangs(p, c):
    mouth = 'M270 740Q380 700 500 726Q620 700 730 740Q700 880 500 890Q300 880 270 740Z'
    p.path(mouth, '#3f1c24')
    with p.group(clip=mouth):
        p.path(oval(500, 890, 130, 60), '#b8606a')
        for k in range(6):
            if k != 4:
                p.path(box(366 + k * 46, 690, 42, 74, 12), PAPER)
    with relief(p, 36, 0.4, 0.4):
        for x, y, u, v in ((320, 730, 340, 830), (670, 734, 656, 834), (400, 884, 392, 790)):
            p.path(ribbon([(x, y, 62), ((x + u) / 2, (y + v) / 2, 48), (u, v, 4)]), lt(PAPER, 0.2))
    p.line(mouth, lt(c, 0.1), 26)


# ================================================================ given and lost
@painted
def mahjong_red_dragon(p):
    """of bone and bamboo; it has won many evenings"""
    c = '#ebdfc8'
    with relief(p, 120, 0.45, 0.4):
        p.path(box(172, 30, 660, 800, 76), '#cf9a4a')
        p.path(box(172, 84, 660, 800, 76), dk(c, 0.1))
    p.texture('M190 60Q200 34 250 34H750Q800 34 810 60L820 84H180Z', 'grainH', 0.5)
    with relief(p, 150, 0.4, 0.4):
        p.path(box(172, 118, 660, 850, 80), c)
    strokes = ([(300, 372, 46), (316, 520, 52), (330, 660, 40)], [(290, 396, 34), (500, 374, 42), (690, 376, 56), (712, 400, 30)], [(700, 384, 50), (686, 520, 52), (664, 650, 36)], [(322, 610, 34), (500, 594, 44), (690, 596, 34)], [(492, 226, 40), (506, 320, 62), (502, 600, 56), (500, 780, 54), (492, 870, 8)])
    for shift, tone in ((7, lt(c, 0.8)), (-6, dk(RED, 0.5)), (0, '#b93a38')):
        p.path(''.join(ribbon(pts) for pts in strokes), tone, f'transform="translate({shift},{shift})"')
    worn(p, dk(c, 0.18), (218, 190, 18), (780, 920, 22), (744, 934, 12), (800, 470, 10))
    p.line('M180 700Q230 720 240 780T300 860', dk(c, 0.4), 7, 0.6)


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
def mans_shoe(p):
    """its toe is curious"""
    c = '#a06a48'
    with relief(p, 60, 0.5, 0.4):
        p.path('M44 850L50 946Q52 960 80 960H290L340 926H740Q920 940 956 900Q976 870 950 850Z', '#5a4540')
    p.path(smooth([(56, 530), (110, 496), (230, 490), (340, 500), (330, 600), (200, 640), (80, 600)], True), '#5a3a34')
    d = smooth([(50, 520), (100, 566), (180, 592), (270, 576), (330, 500), (384, 466), (450, 530), (540, 610), (660, 670), (800, 694), (910, 744), (968, 830), (950, 884), (740, 910), (400, 902), (200, 906), (60, 890), (34, 760), (38, 600)], True)
    with relief(p, 220, 0.5, 0.45):
        p.path(d, c)
    with p.group(clip=d):
        p.path('M690 640Q650 790 720 940H1000V640Z', dk(c, 0.12))
        for x, y, u in ((690, 660, 650), (668, 650, 628), (250, 560, 200), (274, 560, 224)):
            p.line(f'M{x} {y}Q{u} 790 {x+30} 940', lt(c, 0.5), 7, 0.8, 'stroke-dasharray="12 10"')
        soft(p, ribbon([(480, 900, 6), (540, 800, 40), (640, 730, 6)]), dk(c, 0.6), 0.35)
        soft(p, ribbon([(730, 720, 6), (820, 724, 30), (900, 770, 6)]), lt(c, 0.7), 0.5)
    hole = smooth([(800, 776), (862, 770), (910, 806), (890, 850), (820, 854), (780, 816)], True)
    p.path(hole, '#4a2c2a')
    with relief(p, 50, 0.4, 0.4):
        p.path(oval(846, 816, 46, 30), '#dfa48a')
    for k in range(4):
        x, y = 392 + k * 50, 540 + k * 40
        p.line(f'M{x-70} {y+60}Q{x-30} {y} {x+30} {y-6}', dk(c, 0.5), 24, 0.4, 'transform="translate(4,8)"')
        p.line(f'M{x-70} {y+60}Q{x-30} {y} {x+30} {y-6}', PAPER, 19)
    p.line('M326 596Q190 610 230 710T170 810M326 596Q250 660 320 760', PAPER, 17)


def spark(p, x, y, s=1.0):
    """at the end of a fuse"""
    for r, q, tone in ((150, 62, '#dd8a3c'), (104, 44, '#ecc35c'), (54, 26, '#f8ecc0')):
        tips = [((r, q)[k % 2] * (1, 0.8, 0.86, 1)[k % 4], k * math.pi / 8 + 0.2) for k in range(16)]
        p.path(poly([(x + math.cos(a) * far * s, y + math.sin(a) * far * s) for far, a in tips]), tone, f'stroke="{tone}" stroke-width="10" stroke-linejoin="round"')


@painted
def firecracker(p):
    """with a string that is nearly too short"""
    c, paper = '#c23c38', '#dcb052'
    p.line('M650 190Q700 90 770 130T830 130', '#a98a60', 30)
    spark(p, 820, 150)
    with relief(p, 190, 0.55, 0.45), p.group(tf='translate(350,600) rotate(37)'):
        p.path('M-125 -440Q0 -480 125 -440V360Q0 420 -125 360Z', c)
        p.path('M-128 -430V-300Q0 -250 128 -300V-430ZM-128 290Q0 344 128 290V350Q0 410 -128 350Z', paper)
    with p.group(tf='translate(350,600) rotate(37)'):
        p.path(oval(0, -440, 122, 40), lt(paper, 0.3))
        p.path(oval(0, -440, 90, 26), '#6a4238')
        p.line('M8 -440V-470', '#a98a60', 26)
        with relief(p, 50, 0.4, 0.4):
            p.path(poly(((0, -150), (84, 10), (0, 170), (-84, 10))), paper)
        cherry_blossom(p, 0, 10, 50, lt(paper, 0.6))
        p.line('M-112 -250Q0 -200 112 -250M-112 240Q0 290 112 240', lt(paper, 0.2), 11)


@painted
def scroll(p):
    """a song about a mountain, with a picture of it"""
    c = '#e6cd9c'
    with relief(p, 90, 0.45, 0.4):
        p.path('M170 90H820Q870 100 850 200L830 600L850 800H290L270 500L250 220Z', c)
    with p.group(clip='M170 90H820Q870 100 850 200L830 600L850 800H290L270 500L250 220Z'):
        p.path(smooth([(270, 470), (400, 400), (490, 250), (540, 230), (590, 290), (690, 400), (860, 460)]) + 'Z', '#8f9a92', 'opacity=".8"')
        p.path(smooth([(470, 290), (520, 226), (570, 250), (600, 310), (550, 300), (520, 330)], True), lt(PAPER, 0.2))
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


@painted
def ring(p):
    """it was lost once, and found by a magpie"""
    steel = '#aeb6b8'
    loop = oval(500, 640, 350, 330) + oval(500, 634, 262, 246)
    p.path(oval(500, 634, 270, 254) + oval(512, 656, 256, 240), dk(steel, 0.5), 'fill-rule="evenodd"')
    with relief(p, 90, 0.55, 0.5):
        p.path(loop, p.lin((0, lt(steel, 0.35)), (0.4, steel), (0.7, dk(steel, 0.14)), (1, lt(steel, 0.1)), to=(1, 0.6)), 'fill-rule="evenodd"')
    for k in range(-7, 8):  # a vine is cut into it
        a = math.pi / 2 + k * 0.3
        x, y = 500 + math.cos(a) * 306, 638 + math.sin(a) * 288
        p.path(leaf(x, y, 44, a + 1 + k % 2 * 1.2, 0.5), dk(steel, 0.45), 'opacity=".6"')
    with relief(p, 60):
        for s in (-1, 1):
            p.path(ribbon([(500, 380, 60), (500 + s * 90, 300, 44), (500 + s * 130, 190, 34)]), steel)
        p.path(box(440, 316, 120, 70, 26), steel)
    stone_, edge = '#8fbfce', [(290, 150), (380, 40), (500, 30), (620, 40), (710, 150), (500, 350)]
    with relief(p, 110, 0.45, 0.45, '#2c4a64'):
        p.path(poly(edge), stone_, f'stroke="{stone_}" stroke-width="14" stroke-linejoin="round"')
    for d, tone in (((290, 150), (380, 40), (410, 150)), 0.45), (((380, 40), (500, 30), (410, 150)), 0.2), (((500, 30), (590, 150), (410, 150)), 0.65), (((590, 150), (620, 40), (710, 150)), -0.1), (((290, 150), (410, 150), (500, 350)), 0.1), (((410, 150), (590, 150), (500, 350)), 0.4), (((590, 150), (710, 150), (500, 350)), -0.24):
        p.path(poly(d), lt(stone_, tone) if tone > 0 else mix(stone_, '#34647e', -tone * 2))


@painted
def dagger(p):
    """its blade has been sharpened for a hundred years"""
    steel, c = '#a9b9bc', '#8a5040'
    with p.group(tf='translate(500,500) rotate(45) scale(1.02)'):
        left, right = 'M0 -230H-94L-84 300Q-66 480 0 640Z', 'M0 -230H94L84 300Q66 480 0 640Z'
        p.path(left, p.lin((0, lt(steel, 0.4)), (1, lt(steel, 0.1))))
        p.path(right, p.lin((0, dk(steel, 0.1)), (1, dk(steel, 0.28))))
        p.path(ribbon([(0, -220, 30), (0, 100, 24), (0, 420, 3)]), dk(steel, 0.4), 'opacity=".7"')
        p.line('M-90 -200L-80 300Q-62 480 -4 626', lt(steel, 0.7), 9, 0.8)
        for k in range(3):
            cherry_blossom(p, 0, -130 + k * 100, 30 - k * 4, lt(steel, 0.7), k)
    with relief(p, 80, 0.55, 0.45), p.group(tf='translate(500,500) rotate(45) scale(1.02)'):
        p.path('M-58 -260L-48 -540H48L58 -260Z', c)
        p.path(ribbon([(-230, -210, 50), (-150, -250, 62), (0, -250, 84), (150, -250, 62), (230, -210, 50)]), GOLD)
        p.path(oval(0, -580, 66, 54) + oval(-232, -206, 36, 36) + oval(232, -206, 36, 36), GOLD)
    with p.group(tf='translate(500,500) rotate(45) scale(1.02)'):
        for k in range(6):
            p.line(f'M-52 {-316-k*38}L50 {-340-k*38}', dk(c, 0.5), 12, 0.8)
            p.line(f'M-52 {-326-k*38}L50 {-350-k*38}', lt(c, 0.3), 6, 0.6)
        ball(p, 0, -250, 34, INDIGO)
    p.path(ribbon([(905, 130, 14), (960, 210, 24), (900, 280, 26), (950, 360, 30)]), RED)


@painted
def martial_arts_uniform(p):
    """washed so often that it could stand on its own"""
    c, belt = '#eae4d8', '#4a434a'
    for s in (-1, 1):
        at = lambda x: 500 + s * x
        sleeve = f'M{at(110)} 50Q{at(280)} 70 {at(340)} 190L{at(472)} 690L{at(310)} 760L{at(200)} 470Z'
        with relief(p, 140, 0.4, 0.4, '#5a5470'):
            p.path(sleeve, c)
        with p.group(clip=sleeve):
            for x, y, u, v in ((230, 420, 380, 380), (250, 520, 400, 500), (230, 330, 340, 250)):
                soft(p, ribbon([(at(x), y, 6), (at((x + u) / 2), (y + v) / 2 + 20, 26), (at(u), v, 4)]), '#8a8494', 0.5)
            p.line(f'M{at(300)} 726L{at(480)} 654', dk(c, 0.3), 8, 0.8)
    body = 'M390 40H610L690 130L720 560L770 960Q640 990 520 950L500 900L480 960Q360 990 230 960L280 560L310 130Z'
    with relief(p, 170, 0.4, 0.4, '#5a5470'):
        p.path(body, lt(c, 0.2))
    with p.group(clip=body):
        p.path('M500 600L520 1000H800V600Z', '#8a8494', 'opacity=".14"')
        for pts in ([(330, 560, 6), (360, 420, 30), (350, 260, 4)], [(660, 560, 6), (630, 440, 30), (650, 300, 4)], [(370, 700, 6), (340, 820, 34), (330, 950, 10)], [(640, 700, 6), (670, 820, 34), (680, 950, 10)]):
            soft(p, ribbon(pts), '#8a8494', 0.5)
    p.texture(body, 'cloth', 0.16)
    p.path('M410 40Q500 90 590 40L500 240Z', '#a89c98')
    for d in ('M586 30L650 70L470 440L400 400Z', 'M414 30L350 70L560 580L640 560Z'):
        with relief(p, 50, 0.45, 0.5, '#5a5470'):
            p.path(d, lt(c, 0.4))
    with relief(p, 60, 0.5, 0.55):
        p.path(ribbon([(500, 630, 60), (420, 760, 74), (370, 880, 76)]), belt)
        p.path(ribbon([(510, 630, 60), (580, 740, 74), (640, 850, 76)]), belt)
        p.path('M276 550Q500 600 724 550L730 640Q500 690 270 640Z', belt)
        p.path(box(440, 576, 124, 96, 32), lt(belt, 0.1))
    for x, y, a in ((384, 846, 20), (620, 820, -28)):
        p.path(box(x - 37, y - 9, 74, 18), GOLD, f'transform="rotate({a} {x} {y})"')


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
def nazar_amulet(p):
    """blown by hand, with the breath still in it"""
    c = '#38589c'
    ring = lambda x, y, r, q: smooth([(x + math.cos(k * 0.785) * r * (1, 0.97, 1.01)[k % 3], y + math.sin(k * 0.785) * r * q) for k in range(8)], True)
    with relief(p, 260, 0.5, 0.45, '#1f2450'):
        p.path(ring(500, 500, 454, 1.03), glowing(p, c, '#202858'))
    for d, tone in ((ring(490, 490, 262, 1.04), '#ece8da'), (ring(500, 484, 168, 1), '#78b0c2'), (ring(492, 478, 84, 1.05), '#33303f')):
        with relief(p, 50, 0.35, 0.35, '#1f2450'):
            p.path(d, tone)
    for x, y, r in ((190, 640, 20), (230, 700, 13), (800, 330, 17), (690, 850, 22), (740, 820, 11), (610, 120, 14)):
        p.path(oval(x, y, r, r), lt(c, 0.4), 'opacity=".6"')
        p.path(oval(x + r * 0.3, y + r * 0.3, r * 0.7, r * 0.7), dk(c, 0.2), 'opacity=".6"')
    soft(p, ribbon([(120, 500, 8), (170, 300, 60), (330, 150, 8)]), '#dfe6e4', 0.55)


# ================================================================ from tales
@painted
def phoenix(p):
    """was an egg this morning"""
    red, fire, gold = '#cb3a2e', '#e2692e', '#efbf55'
    tips = (150, 560), (54, 470), (20, 340), (32, 200), (84, 90), (160, 30), (236, 60), (296, 140), (346, 240)
    for s in (-1, 1):
        for far, wide, tone in ((1, 150, red), (0.7, 136, mix(red, fire, 0.5)), (0.42, 110, fire)):
            with relief(p, 60, 0.45, 0.4):
                for k, (x, y) in enumerate(tips):
                    u, v = 250 + k * 16, 470 + k * 6
                    x, y = u + (x - u) * far, v + (y - v) * far
                    feather = [(450, 520, 60), (u, v, wide), ((u + x) / 2 - 14, (v + y) / 2 + 8, wide * 0.9), (x, y, 34)]
                    p.path(limb([(500 + s * (500 - u) * 0.92, v, w) for u, v, w in feather]), mix(tone, (fire, dk(red, 0.2))[k % 2], 0.1))
    for k, (u, v) in enumerate(((-400, 820), (400, 810), (-290, 760), (300, 750), (-170, 770), (180, 780))):
        flame = [(500 + u * 0.5, 960, 30), (500 + u * 0.8, 900, 140), (500 + u * 0.88, v + 50, 80), (500 + u * 1.04, v - 50, 3)]
        if k == 4:
            _phoenix_body(p, red, fire, gold)
        with relief(p, 70, 0.3, 0.4):
            p.path(ribbon(flame), fire)
        p.path(ribbon([(x, y + 10, w * 0.5) for x, y, w in flame]), gold)
    with relief(p, 130, 0.4, 0.4):  # half of the shell
        p.path('M330 860L380 800L430 850L480 790L530 846L590 792L640 846L680 810Q690 966 510 970Q340 966 330 860Z', '#ece0c8')
    speckles(p, 'M330 860L680 850Q690 966 510 970Q340 966 330 860Z', (340, 850, 680, 966), 24, 9, '#b0785a', 0.7)


def _phoenix_body(p, red, fire, gold):
    neck = [(456, 160, 90), (536, 220, 74), (546, 310, 70), (510, 420, 140), (482, 540, 250), (490, 670, 270), (506, 810, 190), (510, 880, 120)]
    with relief(p, 150, 0.5, 0.4):
        p.path(limb(neck), p.lin((0, red), (0.3, fire), (0.6, gold)))
    down(p, limb(neck), (380, 360, 620, 820), fire, 44, 0.45)
    for u, v in ((150, -40), (130, -100), (80, -130)):
        with relief(p, 40, 0.5, 0.45):
            p.path(ribbon([(470, 160, 30), (480 + u * 0.6, 150 + v * 0.8, 36), (480 + u, 160 + v, 3)]), (gold, fire)[u == 130])
    with relief(p, 50, 0.5, 0.5):
        p.path('M440 130Q350 130 326 196Q380 196 436 196Z', gold)
    with relief(p, 110, 0.5, 0.4):
        p.path(oval(468, 166, 70, 62), red)
    eye(p, 450, 156, 19, '#d9a040', 0.85)


@painted
def mermaid(p):
    """the fork is for combing her hair"""
    tail, hair, skin = '#4b9580', '#85689e', '#e2b48e'
    with relief(p, 70, 0.5, 0.4):
        for fin in ([(150, 650, 50), (110, 560, 110), (70, 470, 90), (50, 370, 4)], [(150, 650, 50), (190, 550, 110), (240, 480, 80), (290, 400, 4)]):
            p.path(ribbon(fin), lt(tail, 0.35))
    for u in (50, 90, 200, 240):
        p.line(f'M150 640Q{(150+u)//2} 560 {u} 470', dk(tail, 0.1), 8, 0.6)
    with relief(p, 46):
        p.line('M456 70L410 770', GOLD, 30)
        p.line('M366 70Q350 196 446 200Q540 204 546 84', GOLD, 28)
    with relief(p, 120, 0.5, 0.4):
        p.path(ribbon([(700, 170, 260), (820, 260, 230), (860, 420, 190), (900, 560, 120), (860, 660, 10)]), hair)
        p.path(ribbon([(660, 200, 200), (600, 330, 100), (600, 430, 60), (560, 500, 6)]), hair)
    spine = [(720, 560, 190), (770, 700, 250), (680, 850, 240), (480, 880, 190), (290, 820, 130), (180, 720, 80), (150, 630, 50)]
    with relief(p, 90, 0.35, 0.4, '#8a4a44'):
        bar(p, [(780, 390, 60), (870, 500, 54), (820, 610, 50)], skin)
        p.path(ribbon([(700, 330, 90), (704, 400, 190), (710, 500, 140), (724, 590, 180)]), skin)
    with relief(p, 200, 0.5, 0.4):
        p.path(limb(spine), tail)
    with p.group(clip=limb(spine)):
        for row in range(12):
            for k in range(16):
                x, y = 140 + k * 54 + row % 2 * 27, 560 + row * 38
                p.line(f'M{x-27} {y}Q{x} {y+36} {x+27} {y}', (dk(tail, 0.4), lt(tail, 0.5))[(k + row) % 5 == 0], 8, 0.5)
    with relief(p, 80, 0.35, 0.4, '#8a4a44'):
        bar(p, [(630, 390, 60), (530, 470, 54), (438, 410, 50)], skin)
        p.path(oval(434, 404, 36, 34), skin)
    for x in (664, 754):
        with relief(p, 60, 0.45, 0.4):
            p.path(smooth([(x - 46, 400), (x - 20, 380), (x + 24, 380), (x + 46, 402), (x + 20, 460), (x - 20, 460)], True), '#cf7f86')
        for k in (-1, 0, 1):
            p.line(f'M{x} 452L{x+k*26} 396', dk('#cf7f86', 0.4), 6, 0.6)
    _mermaids_head(p, hair, skin)


def _mermaids_head(p, hair, skin):
    with p.group(tf='translate(690,210) rotate(-6)'):
        with relief(p, 170, 0.35, 0.4, '#8a4a44'):
            p.path(smooth([(0, -130), (100, -96), (126, 10), (80, 100), (0, 136), (-80, 100), (-126, 10), (-100, -96)], True), skin)
        for s in (-1, 1):
            soft(p, oval(s * 74, 60, 28, 18), '#d8806c', 0.6)
            eye(p, s * 52, 14, 23, '#5a8a7a', 0.9)
        p.path(oval(0, 48, 9, 6), '#b9785c', 'opacity=".8"')
        p.path(ribbon([(-32, 78, 3), (0, 94, 11), (34, 76, 3)]), '#9a4a4a')
        with relief(p, 90, 0.5, 0.4):
            p.path(smooth([(-150, 70), (-170, -60), (-90, -166), (40, -180), (150, -110), (170, 60), (124, 40), (110, -40), (30, -96), (-40, -60), (-110, -20), (-126, 40)], True), hair)
        with relief(p, 40):
            p.path(poly([(112 + math.cos(k * 0.628 - 0.3) * (62, 27)[k % 2], -70 + math.sin(k * 0.628 - 0.3) * (62, 27)[k % 2]) for k in range(10)]), '#dd9a58', 'stroke="#dd9a58" stroke-width="12" stroke-linejoin="round"')


@painted
def treasure_chest(p):
    """too full to close"""
    c, iron = '#96583e', '#6a6468'
    deep, high = 340, 272
    at = block(476, 806, 590, deep, high, 0.36, 0.5)
    _lid(p, at, deep, high, 2.24, c, iron)
    _riches(p, at)
    for side, tone in ((left_side(at), c), (right_side(at), dk(c, 0.3))):
        timber(p, side, tone, 100)
    for k in (0.34, 0.68):
        p.line(poly([at(-1, 1, k), at(1, 1, k), at(1, -1, k)], False), dk(c, 0.55), 9, 0.6)
    with relief(p, 40, 0.5, 0.5):
        for u in (-0.94, -0.34, 0.34, 0.94):
            p.line(poly([at(u, 1, 0.02), at(u, 1, 0.98)], False), iron, 42)
        for v in (0.9, -0.9):
            p.line(poly([at(1, v, 0.02), at(1, v, 0.98)], False), dk(iron, 0.2), 36)
        for z in (0.03, 0.97):
            p.line(poly([at(-1, 1, z), at(1, 1, z), at(1, -1, z)], False), iron, 34)
    x, y = at(0, 1, 0.72)
    with relief(p, 50):
        p.path(box(x - 56, y - 54, 112, 130, 26), GOLD)
    p.path(oval(x, y, 18, 18) + poly(((x - 8, y), (x + 8, y), (x + 16, y + 46), (x - 16, y + 46))), INK)
    rivets(p, *(at(u, 1, z) for u in (-0.94, -0.34, 0.34, 0.94) for z in (0.14, 0.86)), r=10)
    _pearls(p, at)


def _lid(p, at, deep, high, turn, c, iron):
    """turned that far around its hinge"""
    def lid(depth, up):
        return -1 + 2 * (depth * math.cos(turn) - up * math.sin(turn)) / deep, 1 + (depth * math.sin(turn) + up * math.cos(turn)) / high

    dome = [lid(deep * k / 8, 170 * math.sin(math.pi * k / 8)) for k in range(9)]
    strip = lambda a, b, q: poly([at(a, *q[0]), at(b, *q[0]), at(b, *q[1]), at(a, *q[1])])
    with relief(p, 90):
        for q in zip(dome, dome[1:]):
            p.path(strip(-1, 1, q), dk(c, 0.2), f'stroke="{dk(c, 0.2)}" stroke-width="8"')
        p.path(poly([at(1, *q) for q in dome]), dk(c, 0.12), f'stroke="{iron}" stroke-width="26" stroke-linejoin="round"')
    inner = strip(-1, 1, (lid(0, 0), lid(deep, 0)))
    with relief(p, 50, 0.5, 0.5):
        p.path(inner, dk(c, 0.55), f'stroke="{iron}" stroke-width="34" stroke-linejoin="round"')
    p.texture(inner, 'grainH', 0.5)


def _riches(p, at):
    """a heap of gold with stones in it"""
    heap = smooth([at(-0.98, 0.9, 1), at(-0.8, 0, 1.2), at(-0.3, 0, 1.5), at(0.2, -0.2, 1.56), at(0.7, -0.4, 1.36), at(0.98, -0.9, 1.06), at(1, 1, 0.9), at(-0.9, 1, 0.9)], True)
    p.path(heap, dk(GOLD, 0.2))
    for k in range(84):
        u, v = (k * 0.618 % 1) * 1.9 - 0.95, -0.9 + k / 84 * 1.85
        x, y = at(u, v, 1.02 + 0.44 * (1 - u * u) * (1 - max(0, v) ** 2 * 0.9))
        turn = p.r.uniform(-30, 30)
        p.path(oval(x, y + 9, 44, 26), dk(GOLD, 0.45), f'transform="rotate({turn:.0f} {x:.0f} {y:.0f})"')
        p.path(oval(x, y, 44, 26), golden(p), f'transform="rotate({turn:.0f} {x:.0f} {y:.0f})"')
    for u, v, z, c in ((-0.5, 0.3, 1.4, RED), (0.1, 0.5, 1.34, '#4f8f7a'), (0.5, 0, 1.5, '#5a7fae')):
        x, y = at(u, v, z)
        gem = [(x + math.cos(k * 1.047) * 44, y + math.sin(k * 1.047) * 38) for k in range(6)]
        with relief(p, 50, 0.5, 0.5):
            p.path(poly(gem), c, f'stroke="{c}" stroke-width="8" stroke-linejoin="round"')
        p.path(poly([(x + (u - x) * 0.5, y + (v - y) * 0.5) for u, v in gem]), lt(c, 0.4), 'opacity=".8"')


def _pearls(p, at):
    (x, y), (u, v) = at(0.42, 1, 1.04), at(0.9, 1, 1.04)
    for k in range(13):
        t = k / 12
        ball(p, x + (u - x) * t, y + (v - y) * t + 560 * t * (1 - t), 21, '#e6dccb')


@painted
def bomb(p):
    """somebody has tied a knot into its fuse, to gain time"""
    c, cord = '#554e57', '#b99c6c'
    with relief(p, 420, 0.55, 0.45):
        p.path(oval(390, 610, 362, 362), p.rad((0, lt(c, 0.24)), (0.5, c), (1, dk(c, 0.4)), at=(0.34, 0.3, 0.8)))
    p.texture(oval(390, 610, 362, 362), 'rough', 0.3)
    soft(p, ribbon([(120, 590, 8), (160, 440, 60), (280, 340, 8)]), '#c9bcb8', 0.45)
    worn(p, lt(c, 0.2), (520, 830, 20), (600, 720, 13), (250, 800, 16))
    with relief(p, 110, 0.55, 0.5), p.group(tf='translate(640,350) rotate(42)'):
        p.path(box(-100, -66, 200, 130, 22), lt(c, 0.06))
    p.path(oval(0, 0, 74, 22), dk(c, 0.6), 'transform="translate(682,304) rotate(42)"')
    with relief(p, 44, 0.5, 0.5):
        p.line('M684 302C740 250 800 236 860 250C940 270 940 372 876 372C812 370 814 290 862 244C920 190 900 118 780 130', cord, 36)
    spark(p, 730, 136, 0.86)
