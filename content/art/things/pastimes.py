"""What one plays with, travels with and works with at home."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import ribbon
from things import painted
from things.gadgets import BRASS, INK, ball, polished, star, tin, worn
from things.parlour import BLUE, GOLD, OAK, OCHRE, PAPER, RED, WALNUT, block, golden, left_side, right_side, timber, top_side


# ================================================================ for play and for the road
@painted
def game_die(p):
    """whoever carved it loved the one"""
    c = '#ebe0cc'
    at = block(500, 726, 600, 600, 460, math.pi / 4)
    with relief(p, 150, 0.35, 0.4):
        for face, tone in ((left_side(at), c), (right_side(at), dk(c, 0.24)), (top_side(at), lt(c, 0.6))):
            p.path(face, tone, f'stroke="{tone}" stroke-width="60" stroke-linejoin="round"')
    flat = lambda spot, q: smooth([spot(math.cos(k * 0.785) * q, math.sin(k * 0.785) * q) for k in range(8)], True)
    for u, v in ((-0.5, 0.22), (0.5, 0.78)):
        p.path(flat(lambda a, b: at(u + a, 1, v + b / 2), 0.19), '#54464a')
    for u, v in ((-0.52, 0.22), (0.52, 0.22), (0, 0.5), (-0.52, 0.78), (0.52, 0.78)):
        p.path(flat(lambda a, b: at(1, u + a, v + b / 2), 0.18), '#473a40')
    heart = [(0, 0.62), (-0.22, 0.3), (-0.4, 0.0), (-0.42, -0.3), (-0.2, -0.46), (0, -0.2), (0.2, -0.46), (0.42, -0.3), (0.4, 0.0), (0.22, 0.3)]
    p.path(smooth([at((a + b) * 0.62, (b - a) * 0.62, 1) for a, b in heart], True), RED)


@painted
def chess_pawn(p):
    """waits long for its turn, and somebody has knitted it a scarf"""
    c = '#54484e'
    p.path(box(214, 950, 572, 34, 16), '#6f8a5c')
    with relief(p, 170, 0.5, 0.55):
        p.path('M430 380H570C576 560 640 660 720 740H280C360 660 424 560 430 380Z', c)
    for y, w, h in ((720, 236, 76), (786, 262, 60), (838, 304, 128)):
        with relief(p, h * 1.3, 0.5, 0.55):
            p.path(box(500 - w, y, 2 * w, h, h / 2), lt(c, 0.06))
    with relief(p, 260, 0.5, 0.55):
        p.path(oval(500, 190, 176, 176), lt(c, 0.06))
    soft(p, oval(430, 130, 50, 34), '#cbb8b0', 0.5, 10)
    scarf = '#c0604c'
    with relief(p, 60, 0.5, 0.45):
        p.path(ribbon([(580, 400, 70), (640, 500, 84), (650, 640, 90)]), dk(scarf, 0.1))
        for x in (616, 640, 664, 688):
            p.line(f'M{x} 630v50', dk(scarf, 0.1), 13)
    with relief(p, 80, 0.5, 0.45):
        p.path(box(354, 340, 292, 90, 44), scarf)
    for k in range(9):
        p.line(f'M{384+k*29} 352q14 30 0 64', (PAPER, dk(scarf, 0.4))[k % 3 > 0], 9, 0.6)
    for y in (480, 530, 580):
        p.line(f'M{592+(y-480)*.1:.0f} {y+6}L{686+(y-480)*.1:.0f} {y-10}', PAPER, 13, 0.7)


@painted
def luggage(p):
    """packed in a hurry: a sleeve wants to stay"""
    c, hide = '#5786a2', '#9a6a48'
    with p.group(tf='rotate(16 500 500)'):
        sleeve = smooth([(770, 500), (870, 530), (930, 620), (960, 800), (850, 820), (820, 700), (770, 660)], True)
        with relief(p, 110):
            p.path(sleeve, PAPER)
            p.path('M838 794L968 770L980 840L850 866Z', '#d8b0a0')
        with p.group(clip=sleeve):
            for k in range(4):
                p.line(f'M{780+k*36} {480+k*20}Q{850+k*34} {600+k*10} {850+k*36} 800', '#c98a80', 9, 0.7)
        with relief(p, 50):
            p.line('M390 150V70Q390 30 430 30H570Q610 30 610 70V150', hide, 50)
        for x in (330, 590):
            p.path(box(x, 920, 90, 44, 12), dk(hide, 0.4))
        with relief(p, 150, 0.5, 0.45):
            p.path(box(200, 130, 600, 806, 70), c)
        p.texture(box(200, 130, 600, 806, 70), 'cloth', 0.25)
        p.line('M742 150V916', dk(c, 0.5), 14, 0.7)
        p.line('M752 150V916', lt(c, 0.4), 7, 0.5)
        for x in (290, 590):
            with relief(p, 34):
                p.path(box(x, 128, 66, 810), hide)
            p.path(box(x - 12, 270, 90, 76, 12), polished(p))
            p.path(box(x + 12, 290, 42, 36, 6), dk(hide, 0.2))
        with relief(p, 40):
            for x, y, a, b in ((200, 130, 1, 1), (800, 130, -1, 1), (200, 936, 1, -1), (800, 936, -1, -1)):
                p.path(f'M{x+a*4} {y+b*130}V{y+b*60}Q{x+a*4} {y+b*4} {x+a*60} {y+b*4}H{x+a*130}Q{x+a*120} {y+b*120} {x+a*4} {y+b*130}Z', lt(hide, 0.1))
        _stickers(p)


def _stickers(p):
    """where it has been"""
    with p.group(tf='rotate(-12 470 520)'):
        p.path(box(374, 430, 190, 150, 14), PAPER)
        p.path(box(388, 444, 162, 122, 8), '#d8a46a')
        p.path(oval(500, 494, 30, 30), '#f4e0a8')
        p.path('M388 566V540L440 480L490 540L520 510L550 540V566Z', '#5c7f78')
    p.path(oval(470, 730, 84, 84), PAPER)
    p.path(oval(470, 730, 70, 70), '#b85c4c')
    for y in (700, 734, 768):
        p.line(f'M424 {y}q23 -22 46 0t46 0', PAPER, 12)


@painted
def ice_skate(p):
    """with a bobble, so that one finds it again"""
    hide, steel = '#e6dac8', '#a3b1b4'
    with relief(p, 46, 0.5, 0.6):
        p.line('M130 890H900Q980 890 976 830', steel, 44)
        for x in (230, 690):
            p.path(f'M{x-70} 760H{x+90}L{x+50} 890H{x-30}Z', steel)
    boot = 'M150 60Q300 20 440 70C470 200 460 330 540 420C680 500 900 520 930 680Q940 740 900 750H120Q80 740 96 640C150 460 150 260 150 60Z'
    with relief(p, 260, 0.45, 0.4):
        p.path(boot, p.lin((0, lt(hide, 0.4)), (0.6, hide), (1, dk(hide, 0.12))))
    with relief(p, 50):
        p.path('M96 700Q500 730 934 700V764Q930 782 900 782H420Q400 782 390 810H130Q90 806 92 770Z', WALNUT)
    p.line('M170 470Q290 480 330 700', dk(hide, 0.4), 8, 0.6, 'stroke-dasharray="22 14"')
    p.path('M430 120L380 130Q390 360 500 470L640 520Q560 440 520 400Q460 320 430 120Z', dk(hide, 0.3))
    for k in range(6):
        x, y = 376 + (0, 4, 16, 42, 86, 150)[k], 140 + k * 66
        p.line(f'M{x} {y+26}L{x+84} {y-14}', dk(hide, 0.55), 22, 0.5, 'transform="translate(4,9)"')
        p.line(f'M{x} {y+26}L{x+84} {y-14}', RED, 20)
        ball(p, x - 4, y + 28, 13, BRASS)
    with relief(p, 90, 0.45, 0.45):  # wool that keeps warm
        for k in range(8):
            p.path(oval(158 + k * 40, 66 - 22 * math.sin(k * 0.45), 38, 44), PAPER)
    p.line('M460 130Q560 150 560 230', RED, 16)
    with relief(p, 90, 0.5, 0.4):
        p.path(poly([(566 + q * math.cos(k * 0.1257), 286 + q * math.sin(k * 0.1257)) for k, q in enumerate((82, 72) * 25)]), RED)
    for k in range(15):
        u, v = math.cos(k * 2.4) * k * 4.4, math.sin(k * 2.4) * k * 4.4
        p.line(f'M{566+u:.0f} {286+v:.0f}l{u*.26:.0f} {v*.26-8:.0f}', (lt(RED, 0.3), dk(RED, 0.35))[k % 2], 9, 0.6)


def cart_wheel(p, x, y, r, c):
    with relief(p, r * 0.7, 0.5, 0.45):
        p.path(oval(x, y, r, r), c)
    p.path(oval(x, y, r * 0.7, r * 0.7), dk(c, 0.35))
    for k in range(4):
        u, v = math.cos(k * 0.785 + 0.2) * r * 0.7, math.sin(k * 0.785 + 0.2) * r * 0.7
        p.line(f'M{x-u:.0f} {y-v:.0f}L{x+u:.0f} {y+v:.0f}', lt(c, 0.1), r * 0.16)
    ball(p, x, y, r * 0.24, BRASS)


@painted
def locomotive(p):
    """of wood; its steam is cotton wool"""
    black, green = '#57505a', '#5f8068'
    with relief(p, 130, 0.4, 0.3):
        for x, y, q in ((250, 92, 74), (350, 70, 66), (450, 100, 74), (550, 84, 58), (630, 100, 42), (340, 120, 60)):
            p.path(oval(x, y, q * 1.05, q * 0.9), '#ece2d2')
    with relief(p, 60):
        p.path('M110 180H290L252 300V440H148V300Z', black)
        p.path(box(96, 160, 208, 44, 18), RED)
    with relief(p, 60):
        p.path(poly(((30, 970), (120, 740), (200, 740), (200, 970))), RED)
    for x in (66, 106, 146):
        p.line(f'M{x} 950L{x+40-(x-66)*.1:.0f} 770', dk(RED, 0.45), 11, 0.7)
    timber(p, box(130, 700, 840, 96, 20), black, 80)
    ball(p, 430, 420, 62, GOLD)
    timber(p, box(110, 430, 540, 280, 120), green, 230)
    for x in (250, 420):
        p.path(box(x, 431, 36, 278), golden(p, (0, 1)))
    p.path(oval(152, 570, 40, 96), lt(green, 0.2))
    timber(p, box(600, 290, 330, 430, 16), RED, 130, 'V')
    _driver(p, box(694, 384, 142, 142, 48))
    timber(p, box(560, 236, 410, 70, 26), green, 60)
    for x, q in ((270, 76), (440, 76)):
        cart_wheel(p, x, 900, q, RED)
    for x in (640, 850):
        cart_wheel(p, x, 864, 112, RED)
    with relief(p, 30):
        p.line('M440 880L640 830L850 830', BRASS, 28)


def _driver(p, window):
    p.path(box(680, 370, 170, 170, 60), dk(BRASS, 0.2))
    p.path(window, '#4a3c44')
    with p.group(clip=window):
        p.path(oval(765, 540, 66, 60), BLUE)
        p.path(oval(765, 460, 42, 44), '#e3ba90')
        p.path('M712 448Q716 400 766 400T818 448Z', '#57505a')
    p.path(oval(752, 464, 5, 7) + oval(780, 464, 5, 7), INK)


@painted
def small_airplane(p):
    """folded up from a tea tin, and it flies"""
    body, wing = '#e6dac6', '#4f97a0'
    stripe = lambda pts: p.path(poly(pts), PAPER, 'opacity=".8"')
    with relief(p, 70, 0.5, 0.45):
        p.path(smooth([(560, 330), (700, 180), (880, 10), (960, 20), (985, 90), (860, 240), (700, 440)], True), dk(wing, 0.05))
    stripe(((806, 84), (850, 44), (942, 142), (900, 190)))
    with relief(p, 60, 0.5, 0.45):
        p.path(smooth([(150, 130), (190, 40), (250, 10), (290, 50), (270, 130), (220, 200)], True), wing)
    fuselage = [(60, 110, 50), (200, 200, 110), (400, 330, 190), (600, 440, 236), (760, 530, 220), (850, 580, 170)]
    with relief(p, 200, 0.5, 0.4):
        bar(p, fuselage, body)
    p.path(ribbon([(x - w * 0.1, y + w * 0.2, w * 0.12) for x, y, w in fuselage]), RED)
    for x, y in ((420, 270), (510, 316), (602, 366)):
        p.path(smooth([(x - 34, y - 34), (x + 30, y - 4), (x + 38, y + 52), (x - 28, y + 20)], True), '#4c6474')
        p.line(f'M{x-18} {y-16}l26 14', '#c5d6d4', 9, 0.8)
    with relief(p, 70, 0.5, 0.5):
        p.path(smooth([(30, 300), (140, 230), (230, 220), (250, 260), (180, 330), (80, 390), (30, 370)], True), wing)
    with relief(p, 90, 0.5, 0.5):
        p.path(smooth([(420, 440), (560, 440), (660, 520), (560, 640), (330, 860), (230, 890), (160, 830), (190, 740)], True), lt(wing, 0.08))
    stripe(((254, 664), (306, 606), (420, 756), (362, 808)))
    with relief(p, 60):
        p.path(oval(860, 588, 62, 96), RED, 'transform="rotate(30 860 588)"')
    with relief(p, 40, 0.5, 0.5):
        p.path(ribbon([(960, 420, 20), (950, 510, 62), (908, 606, 26), (870, 700, 62), (830, 800, 20)]), OAK)
    ball(p, 910, 612, 36, BRASS)
    p.line('M600 620L640 730', '#6f7884', 22)
    ball(p, 646, 756, 48, '#5a5056')
    ball(p, 646, 756, 18, BRASS)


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
    for u0, u1, z0, z1, tone in ((0.3, 0.86, 0.6, 0.94, PAPER), (0.36, 0.8, 0.64, 0.9, '#b86052')):
        p.path(left_side(at, u0, u1, z0, z1), tone)
    x, y = at(0.58, 1, 0.77)
    p.path(star(x, y, 34), PAPER)
    p.path(right_side(at, 0.86, 0.16, 0.1, 0.4), PAPER)
    for z in (0.32, 0.25, 0.18):
        a, b = at(1, 0.76, z), at(1, 0.3 if z > 0.2 else 0.5, z)
        p.line(f'M{a[0]:.0f} {a[1]:.0f}L{b[0]:.0f} {b[1]:.0f}', '#6a5a5c', 9, 0.8)


@painted
def handbag(p):
    """grandmother's: there is a sweet in it for everybody"""
    c, dark = '#cf8d54', '#945a3e'
    with relief(p, 44):
        p.line('M300 400C290 60 420 30 500 30S710 60 700 400', dk(c, 0.3), 46)
    hanky = smooth([(560, 340), (590, 240), (660, 200), (720, 236), (790, 226), (850, 270), (860, 350)], True)  # a handkerchief
    with relief(p, 70, 0.5, 0.4):
        p.path(hanky, '#8fabb8')
    with p.group(clip=hanky):
        p.line('M640 190L620 340M724 220L716 340M800 210L810 340', PAPER, 13, 0.8)
        p.line('M560 280Q700 250 870 300', PAPER, 13, 0.8)
    body = 'M150 300H850Q890 300 900 350L966 880Q970 970 890 976H110Q30 970 34 880L100 350Q110 300 150 300Z'
    with relief(p, 250, 0.5, 0.45):
        p.path(body, p.lin((0, lt(c, 0.1)), (1, dk(c, 0.08))))
    p.texture(body, 'rough', 0.25)
    with p.group(clip=body):
        with relief(p, 60, 0.5, 0.4):
            p.path('M0 760Q180 760 200 1000H0ZM1000 760Q820 760 800 1000H1000Z', dark)
            p.path('M60 280H940L900 520Q500 700 100 520Z', dark)
        p.line('M118 492Q500 664 882 492', '#e3c08c', 9, 0.8, 'stroke-dasharray="26 16"')
    with relief(p, 50):
        p.line('M250 520C250 180 380 130 500 130S750 180 750 520', lt(c, 0.1), 50)
        for x in (250, 750):
            p.path(box(x - 44, 440, 88, 130, 30), lt(c, 0.1))
    for x in (250, 750):
        ball(p, x, 526, 16, BRASS)
    p.path(box(430, 540, 140, 120, 34), polished(p))
    ball(p, 500, 600, 32, GOLD)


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
        p.path(star(500, 190, 40), PAPER, 'opacity=".9"')


# ================================================================ about the house
@painted
def jar(p):
    """marbles, as many as were won"""
    glass = '#a3c2bf'
    d = 'M230 210H770V270Q870 300 870 400V860Q870 984 750 984H250Q130 984 130 860V400Q130 300 230 270Z'
    p.path(d, p.lin((0, lt(glass, 0.3)), (0.5, lt(glass, 0.16)), (1, dk(glass, 0.16)), to=(1, 0.2)))
    with p.group(clip=d):
        p.path(box(130, 700, 740, 300), dk(glass, 0.35), 'filter="url(#b10)" opacity=".7"')
        tones = ('#b9574a', '#5884a4', '#d5a651', '#7b9866', '#e2d6c0', '#80668e')
        for k, (x, y) in enumerate(((330, 700), (640, 690), (790, 760), (210, 780), (480, 750), (360, 830), (620, 810), (760, 880), (220, 900), (490, 890), (350, 940), (630, 930))):
            c = tones[k % 6]
            ball(p, x, y, 76, c)
            p.path(ribbon([(x - 44, y + 20, 4), (x - 6, y - 16, 26), (x + 46, y - 14, 4)]), lt(c, 0.6), 'opacity=".7"')
        p.line(d, dk(glass, 0.55), 40, 0.5, 'filter="url(#b10)"')
        soft(p, box(196, 400, 46, 400, 23), '#fff8ea', 0.65, 4)
        soft(p, box(790, 420, 20, 320, 10), '#fff8ea', 0.5, 4)
    with relief(p, 110, 0.5, 0.45):
        p.path(box(180, 20, 640, 190, 56), golden(p))
    for k in range(16):
        p.line(f'M{226+k*36.5:.0f} 80V186', dk(GOLD, 0.5), 9, 0.35)
    p.path(box(200, 214, 600, 28, 14), '#b8604c')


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
def toolbox(p):
    """has been dropped on every toe of the family"""
    c = '#b4463a'
    with relief(p, 56, 0.5, 0.5):
        p.line('M340 210V120Q340 60 400 60H600Q660 60 660 120V210', '#5f5a62', 52)
        p.path(box(420, 26, 160, 72, 34), OAK)
    tin(p, 'M130 180H870Q900 180 912 206L976 380H24L88 206Q100 180 130 180Z', lt(c, 0.08), 130)
    tin(p, box(24, 400, 952, 520, 36), c, 170)
    p.path(box(24, 380, 952, 30), dk(c, 0.6))
    with relief(p, 40, 0.5, 0.5):
        for y in (470, 850):
            p.line(f'M80 {y}H920', c, 22)
    for x in (230, 770):
        p.path(box(x - 62, 330, 124, 190, 18), INK, 'opacity=".35" transform="translate(8,12)"')
        p.path(box(x - 62, 330, 124, 190, 18), p.lin((0, '#dadbd2'), (0.5, '#9fabaa'), (1, '#6b767c')))
        p.path(box(x - 34, 420, 68, 76, 10), '#7c888c')
        ball(p, x, 366, 15, '#c9cdc6')
    worn(p, '#a3a09c', (60, 890, 26), (930, 440, 18), (110, 420, 14), (880, 890, 22), (470, 900, 14), (110, 200, 15), (620, 196, 12), (560, 640, 12))
    with p.group(tf='translate(500,664) rotate(-6)'):
        p.path(box(-130, -74, 260, 148, 16), PAPER)
        p.path(smooth([(-70, 10), (-40, -22), (20, -30), (60, -34), (74, 0), (50, 30), (0, 26), (-50, 40)], True), '#a8604c')
        for k, q in enumerate((17, 12, 11, 10, 9)):
            p.path(oval(98 - k * k * 2, -36 + k * 23, q, q * 0.84), '#a8604c')


@painted
def tennis(p):
    """one string has been mended with a knot"""
    blue, wire = '#4e7ca0', '#ece2cc'
    with p.group(tf='rotate(38 600 440)'):
        head = oval(600, 330, 236, 306)
        with p.group(clip=head):
            for k in range(-5, 6):
                p.line(f'M{600+k*44} 0V660M340 {330+k*54}H860', '#8a7868', 13, 0.5, 'transform="translate(4,6)"')
                p.line(f'M{600+k*44} 0V660M340 {330+k*54}H860', wire, 12)
            p.line('M622 416l44 44m0 -44l-44 44', RED, 15)
        with relief(p, 50, 0.5, 0.5):
            p.line('M470 580Q560 680 574 780M730 580Q640 680 626 780', blue, 52)
            p.line(head, blue, 58)
        for a in (-2.2, -0.94):
            p.path(ribbon([(600 + 236 * math.cos(a + k * 0.12), 330 + 306 * math.sin(a + k * 0.12), 58) for k in (-1, 0, 1)]), OCHRE)
        with relief(p, 70, 0.5, 0.45):
            p.path('M562 740H638L650 1080Q650 1106 600 1106T550 1080Z', '#7d5a4a')
        for k in range(8):
            p.line(f'M556 {800+k*38}L646 {774+k*38}', '#4f3834', 9, 0.6)
    ball_ = oval(160, 170, 140, 140)
    with relief(p, 190, 0.45, 0.35):
        p.path(ball_, '#c3c266')
    p.texture(ball_, 'cloth', 0.4)
    with p.group(clip=ball_):
        p.line('M40 60Q190 130 130 330M230 0Q210 130 330 190', '#f0ead2', 20)
