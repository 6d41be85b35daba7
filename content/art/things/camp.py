"""What people take along for days by the lake: boats and wheels, tools, shoes and spectacles."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from things import painted
from things.barn import ASH, lying, shaft
from things.gadgets import BRASS, CREAM, INK, IRON, ball, polished, worn
from things.toy import daisy

STEEL, TYRE = '#9db0b6', '#4b434c'


def stitches(p, d, c, w=7, gap='16 12', op=0.8):
    p.line(d, c, w, op, f'stroke-dasharray="{gap}"')


# ================================================================ boats, wheels and wings
@painted
def canoe(p):
    """of birch bark, sewn; the heron on its bow knows where the fish are"""
    c, inner = '#b25d34', '#deab66'
    hull = 'M24 520Q56 446 98 516Q280 596 500 596Q720 596 902 516Q944 446 976 520Q950 650 790 738Q660 800 500 800Q340 800 210 738Q50 650 24 520Z'
    p.path('M90 530Q500 490 910 530Q720 630 500 630Q280 630 90 530Z', p.lin((0, dk(inner, 0.62)), (1, dk(inner, 0.25))))
    for x in (230, 372, 500, 628, 770):
        p.line(f'M{x} 510Q{x+(x-500)*.1:.0f} 560 {x} 620', dk(inner, 0.25), 17)
    with relief(p, 36):
        p.line('M92 522Q500 490 908 522', inner, 28)
        p.path(box(286, 512, 74, 60, 12) + box(650, 512, 74, 60, 12), lt(inner, 0.1))
    with relief(p, 250, 0.6, 0.45):
        p.path(hull, c)
    with p.group(clip=hull):
        for x, s in ((40, 1), (960, -1)):
            p.path(f'M{x-s*60} 400H{x+s*70}Q{x+s*70} 620 {x+s*200} 860H{x-s*60}Z', lt(c, 0.16))
            stitches(p, f'M{x+s*70} 480Q{x+s*70} 620 {x+s*200} 860', CREAM, 30, '10 24', 0.95)
        for _ in range(26):
            x, y = p.r.uniform(150, 850), p.r.uniform(640, 800)
            p.line(f'M{x:.0f} {y:.0f}q{p.r.uniform(14, 34):.0f} 5 {p.r.uniform(34, 70):.0f} 0', dk(c, 0.55), 8, 0.45)
    p.texture(hull, 'rough', 0.3)
    with relief(p, 40):
        p.line('M34 520Q60 462 98 522Q280 600 500 600Q720 600 902 522Q940 462 966 520', inner, 34)
    stitches(p, 'M100 528Q280 606 500 606Q720 606 900 528', dk(inner, 0.5), 36, '8 40', 0.6)
    _heron(p)
    _paddle(p, hull)


def _heron(p):
    """in white paint"""
    with p.group(tf='translate(752,678) scale(.94)'):
        p.path(smooth([(-60, -16), (-10, -34), (36, -20), (70, 16), (20, 20), (-30, 12)], True), CREAM)
        p.line('M-50 -8Q-84 -30 -60 -58Q-50 -84 -84 -84M0 16V70M22 16L30 70', CREAM, 11)
        p.path(poly(((-76, -94), (-76, -76), (-128, -76))), CREAM)


def _paddle(p, hull):
    tf = 'translate(402,636) rotate(33)'
    with p.group(clip=hull), p.group(tf=tf):
        soft(p, ribbon([(30, -120, 30), (40, 60, 34), (40, 150, 130), (40, 300, 100)]), SHADE, 0.4)
    with lying(p, 60, tf):
        p.path(ribbon([(0, -384, 44), (0, -340, 40), (0, -100, 38), (0, 80, 44), (0, 140, 96), (0, 240, 150), (0, 330, 140), (0, 374, 90)]), '#deae6c')
        p.path(box(-50, -396, 100, 40, 20), '#deae6c')
    with p.group(tf=tf), p.group(clip=ribbon([(0, 80, 44), (0, 140, 96), (0, 240, 150), (0, 330, 140), (0, 374, 90)])):
        p.path(box(-90, 296, 180, 90), '#b04a3c', 'opacity=".9"')
        p.line('M-90 276H90', '#b04a3c', 12, 0.9)
        for x in (-44, -16, 18, 46):
            p.line(f'M{x*.4} 90Q{x} 200 {x} 380', dk(ASH, 0.5), 5, 0.35)


def _wheel(p, x, y, r):
    """a tyre, a rim and its spokes"""
    for k in range(12):
        a, b = k * math.pi / 6, k * math.pi / 6 + (0.3, -0.3)[k % 2]
        p.line(f'M{x+math.cos(b)*20:.0f} {y+math.sin(b)*20:.0f}L{x+math.cos(a)*r:.0f} {y+math.sin(a)*r:.0f}', '#c3cbc8', 8, 0.9)
    with relief(p, 44, 0.5, 0.5):
        p.line(oval(x, y, r, r), TYRE, 36)
    p.line(oval(x, y, r - 24, r - 24), '#bcc5c3', 13)
    ball(p, x, y, 26, IRON)


@painted
def bicycle(p):
    """a card in its spokes makes it sound like a motorcycle"""
    c, tan = '#4f9aa0', '#8f5a40'
    _wheel(p, 222, 768, 176)
    _wheel(p, 778, 768, 176)
    with p.group(tf='rotate(24 850 700)'):
        with relief(p, 26, 0.35, 0.5):
            p.path(box(800, 640, 86, 118, 12), '#f1e5cb')
        p.path('M843 732C796 700 812 664 843 686C874 664 890 700 843 732Z', '#b9473e')
    p.line('M196 610Q222 566 290 580', lt(c, 0.2), 26)
    with relief(p, 44, 0.5, 0.5):
        p.line('M348 478L222 768M368 540L512 770L656 470M352 486L650 500M512 770H778L640 520', c, 34)
        p.line('M352 500L322 372', c, 34)
        p.line('M662 474L680 410', STEEL, 28)
    with relief(p, 46, 0.5, 0.55):
        p.line('M324 372Q300 318 250 322Q190 330 196 376Q206 404 250 398', STEEL, 28)
        p.line('M206 386Q222 402 262 398', tan, 44)
        p.path(smooth([(580, 372), (640, 344), (760, 330), (800, 356), (790, 404), (720, 412), (660, 410), (600, 398)], True), tan)
    with relief(p, 50, 0.5, 0.5):
        p.path(oval(512, 770, 66, 66) + oval(512, 770, 34, 34), polished(p), 'fill-rule="evenodd"')
    p.line('M512 712L778 744M512 830L778 792', '#6e6468', 11)
    p.line('M512 770L470 856', STEEL, 22)
    p.line('M436 860H506', INK, 30)
    ball(p, 340, 344, 34, BRASS)


@painted
def kick_scooter(p):
    """ribbons show how fast it goes"""
    c = '#3c76ae'
    for k, tone in enumerate(('#c1523f', '#dba849', CREAM)):
        p.path(ribbon([(400, 86, 20), (470, 110 + k * 20, 26), (520 - k * 10, 90 + k * 50, 24), (590 - k * 30, 130 + k * 56, 16)]), tone)
    with relief(p, 70, 0.55, 0.5):
        p.line('M180 764L262 130', STEEL, 46)
        p.line('M170 800L226 380', c, 62)
        p.line('M216 700Q280 900 400 880H820', c, 62)
        p.path(smooth([(340, 830), (600, 826), (800, 830), (830, 870), (780, 900), (380, 904)], True), lt(c, 0.12))
    p.line('M400 842H770', INK, 17, 0.6, 'stroke-dasharray="30 14"')
    with relief(p, 60, 0.55, 0.5):
        p.line('M150 132Q250 70 390 84', STEEL, 36)
        bar(p, [(96, 156, 70), (180, 114, 72)], '#a24a3e')
        bar(p, [(334, 80, 72), (420, 88, 70)], '#a24a3e')
        p.line('M760 800Q850 690 930 800', STEEL, 36)
    for x in (160, 840):
        with relief(p, 60, 0.5, 0.5):
            p.path(oval(x, 868, 100, 100), TYRE)
        p.path(oval(x, 868, 58, 58), p.lin((0, lt(STEEL, 0.4)), (1, dk(STEEL, 0.2))))
        ball(p, x, 868, 24, '#dba849')
    ball(p, 262, 88, 40, BRASS)


@painted
def airplane(p):
    """a gull spares itself the work"""
    tf, blue = 'translate(528,474) rotate(45) scale(.88)', '#4b7da3'
    with lying(p, 90, tf, 0.5, 0.5):
        for s in (-1, 1):
            p.path(smooth([(s * 40, -230), (s * 200, -130), (s * 420, 10), (s * 590, 90), (s * 624, 146), (s * 580, 176), (s * 380, 130), (s * 180, 92), (s * 40, 120)], True), blue)
            p.path(smooth([(s * 20, 390), (s * 130, 430), (s * 240, 490), (s * 252, 546), (s * 130, 550), (s * 20, 560)], True), blue)
    for s in (-1, 1):
        with p.group(tf=tf):
            p.line(f'M{s*90} 56L{s*360} 88L{s*560} 160', dk(blue, 0.5), 8, 0.5)
            p.path(ribbon([(s * 540, 40, 0), (s * 590, 110, 90), (s * 620, 180, 60)]), '#d9a548')
        for u, v in ((210, -150), (400, -30)):
            with lying(p, 60, tf):
                p.path(box(s * u - 40, v - 56, 80, 150, 36), lt(STEEL, 0.2))
                p.path(box(s * u - 40, v - 56, 80, 34, 16), '#b9503f')
    body = ribbon([(0, -660, 20), (0, -636, 84), (0, -560, 146), (0, -400, 180), (0, 0, 184), (0, 260, 160), (0, 480, 84), (0, 610, 24)])
    with lying(p, 190, tf, 0.55, 0.4):
        p.path(body, '#ebe2cf')
    with p.group(tf=tf), p.group(clip=body):
        p.path('M-100 -566Q0 -640 100 -566V-500Q0 -556 -100 -500Z', '#3f5a6c')
        p.line('M0 -640V-480', '#ebe2cf', 12)
        for k in range(11):
            p.path(box(44, -410 + k * 62, 26, 34, 10), '#4d6c80')
        p.line('M-44 -420V330', '#b9503f', 22, 0.9)
    with lying(p, 50, tf):
        p.path(ribbon([(0, 300, 6), (0, 420, 40), (0, 600, 44), (0, 640, 20)]), '#b9503f')
    _gull(p)


def _gull(p):
    """sits on the wing"""
    with p.group(tf='translate(284,240) scale(1.05)'):
        soft(p, oval(16, 58, 80, 24), SHADE, 0.45)
        p.line('M-10 40V66M14 40V66', '#d98f3e', 9)
        with relief(p, 60, 0.45, 0.4):
            p.path(smooth([(-96, 0), (-40, -26), (20, -34), (40, -80), (74, -92), (98, -66), (84, -20), (50, 34), (-10, 48), (-60, 24)], True), '#f2ecdc')
        p.path(smooth([(-118, 0), (-40, -14), (28, -4), (0, 22), (-60, 18)], True), '#8c9aa2')
        p.path(poly(((94, -76), (134, -58), (94, -54))), '#dba044')
        p.path(oval(72, -68, 8, 9), INK)


@painted
def taxi(p):
    """one of its doors comes from another car"""
    c, d = '#dcae44', 'M34 690Q40 600 140 584L270 560Q320 390 430 372Q580 350 700 384Q770 410 820 560Q930 570 956 650L966 800Q966 846 920 850H70Q30 846 30 800Z'
    with relief(p, 60):
        p.path('M440 372L462 304H620L640 372Z', CREAM)
        p.line('M486 340H596', '#4f4650', 17)
    with relief(p, 230, 0.55, 0.45):
        p.path(d, c)
    windows = 'M322 560Q360 430 440 422H520V560Z', 'M560 420Q660 412 700 436Q740 470 766 560H560Z'
    with p.group(clip=d), relief(p, 60, 0.3, 0.4):
        p.path('M544 392Q690 390 724 436Q764 500 786 590Q800 720 700 836H544Z', '#5f949c')
    for w in windows:
        p.path(w, p.lin((0, '#a5c6c6'), (1, '#6f9ba3')))
        p.line(w, dk(c, 0.5), 11, 0.6)
    for k in range(9):
        p.path(box(250 + k * 32, 640 + k % 2 * 32, 32, 32), '#4f4650')
    p.line('M540 430V836M330 580Q310 700 336 836', dk(c, 0.55), 7, 0.6)
    _wheels_and_lamps(p, c)


def _wheels_and_lamps(p, c):
    with relief(p, 40):
        p.line('M470 602H510M700 602H740', STEEL, 18)
        p.path(box(10, 776, 210, 50, 24) + box(790, 776, 192, 50, 24), STEEL)
        p.path(oval(96, 668, 44, 48), '#f4e8c4')
        p.path(box(918, 640, 44, 80, 18), '#b9483a')
    for x in (228, 764):
        p.path(f'M{x-134} 856A134 134 0 0 1 {x+134} 856Z', dk(c, 0.75))
        with relief(p, 70, 0.5, 0.5):
            p.path(oval(x, 860, 110, 110), TYRE)
        p.path(oval(x, 860, 66, 66), CREAM)
        ball(p, x, 860, 50, STEEL)


# ================================================================ to throw, to hit and to play
@painted
def boomerang(p):
    """painted with dots; it comes back, if no tree is in the way"""
    c = '#9c5738'
    arms = [(116, 190, 150), (300, 178, 186), (560, 190, 206), (720, 250, 220), (800, 420, 212), (826, 680, 190), (828, 880, 146)]
    d = limb(arms) + oval(116, 190, 75, 75) + oval(828, 886, 74, 74)
    with relief(p, 200, 0.55, 0.5):
        p.path(d, c)
    line = curve(arms, 12)
    with p.group(clip=limb(arms)):
        for u in (-0.3, -0.12, 0.1, 0.3):
            p.line(smooth([(x - v * u, y + h * u) for (x, y, w), h, v in _ways(line)]), dk(c, 0.5), 6, 0.45)
    for a, b in ((0, 11), (61, 73)):
        with relief(p, 150, 0.4, 0.3):
            bar(p, [*line[a:b]] if a == 0 else [*line[a:b]][::-1], '#dba543')
    for k in (13, 59):
        (x, y, w), h, v = _ways(line)[k]
        p.line(f'M{x+v*.47:.0f} {y-h*.47:.0f}L{x-v*.47:.0f} {y+h*.47:.0f}', CREAM, 20)
    for k in range(17, 57, 3):
        (x, y, w), h, v = _ways(line)[k]
        p.path(oval(x + v * 0.22, y - h * 0.22, 15, 15), CREAM)
        p.path(oval(x - v * 0.06, y + h * 0.06, 12, 12), '#dba543')
    p.path(poly(((742, 428), (694, 456), (712, 486), (686, 520), (744, 540))), '#d9a878')
    p.line(poly(((694, 456), (712, 486), (686, 520)), False), dk(c, 0.6), 7, 0.5)


def _ways(line):
    """each point of a line with its direction, as long as the line is wide there"""
    out = []
    for k, (x, y, w) in enumerate(line):
        (a, b, _), (u, v, _) = line[max(0, k - 1)], line[min(len(line) - 1, k + 1)]
        q = math.hypot(u - a, v - b) or 1
        out.append(((x, y, w), (u - a) / q * w, (v - b) / q * w))
    return out


@painted
def flying_disc(p):
    """fetched by a dog, again and again"""
    c, tf = '#2c9ab2', 'translate(498,500) rotate(-24)'
    with lying(p, 130, tf, 0.6, 0.5):
        p.path(oval(0, 40, 470, 336), dk(c, 0.25))
        p.path(oval(0, -14, 470, 330), c)
    with p.group(tf=tf + 'translate(0,-14) scale(1,.7)'):
        for q in (404, 374, 344):
            p.line(oval(0, 0, q, q), dk(c, 0.5), 9, 0.5)
            p.line(oval(4, 9, q, q), lt(c, 0.6), 7, 0.5)
        p.path(oval(0, 0, 300, 300), p.lin((0, dk(c, 0.16)), (1, lt(c, 0.16))))
        for k in range(12):
            with p.group(tf=f'rotate({k*30})'):
                p.path('M-28 -154L0 -246L28 -154Z', '#ecc673')
        p.path(oval(0, 0, 126, 126), '#ecc673')
        p.line('M-44 -20V-26M44 -20V-26M-50 30Q0 86 50 30', '#a5673c', 18)
        for a, far in ((0.5, 424), (0.66, 430), (0.82, 424), (0.58, 352), (0.74, 352)):
            x, y = far * math.cos(a), far * math.sin(a)
            p.path(oval(x + 5, y + 8, 22, 26), lt(c, 0.5), 'opacity=".7"')
            p.path(oval(x, y, 21, 25), dk(c, 0.65))


@painted
def hammer(p):
    """a beaver has tried its handle"""
    handle = [(352, 330, 92), (520, 510, 84), (700, 690, 98), (880, 872, 116)]
    shaft(p, handle, '#a8683f', 80)
    for x, y, s in ((512, 554, 1), (562, 606, 1.25), (618, 660, 0.9)):
        with p.group(clip=limb(handle)), p.group(tf=f'translate({x},{y}) rotate(-45) scale({s})'):
            p.path('M-36 -24Q40 -20 44 2Q36 22 -36 20Z', '#7a4630')
            p.path('M-36 -14Q30 -8 36 8Q24 22 -36 20Z', '#cf9462')
    with lying(p, 100, 'translate(500,500) rotate(-45)'):
        p.path(limb([(0, 340, 112), (0, 440, 118), (0, 536, 124)]), '#b4493c')
    tf = 'translate(326,264) rotate(-45)'
    with lying(p, 120, tf, 0.6, 0.5):
        p.path(smooth([(-40, -90), (80, -96), (220, -84), (340, -20), (410, 70), (390, 84), (270, 40), (170, 50), (80, 76), (-40, 74)], True), STEEL)
        p.path(box(-190, -70, 180, 130, 10), STEEL)
        p.path(box(-72, -84, 150, 190, 26), lt(STEEL, 0.12))
        p.path(box(-306, -104, 130, 200, 40), lt(STEEL, 0.1))
    with p.group(tf=tf):
        p.path(ribbon([(390, 62, 2), (300, 0, 22), (210, -22, 4)]), INK, 'opacity=".7"')
        p.line('M-196 -90V82', dk(STEEL, 0.5), 9, 0.6)
        p.path(box(-24, -26, 50, 60, 8), dk(ASH, 0.2))


@painted
def flute(p):
    """cut from bamboo and tied with red thread"""
    tf, c, red = 'translate(500,500) rotate(45) scale(1.17,1)', '#dfa945', '#b0412f'
    tube = ribbon([(0, -604, 126), (0, -380, 132), (0, -360, 144), (0, -340, 134), (0, 120, 138), (0, 140, 152), (0, 160, 140), (0, 596, 146)], 4)
    with lying(p, 130, tf, 0.6, 0.5):
        p.path(tube, c)
        p.path(oval(0, -600, 63, 28), c)
        p.path(oval(0, 596, 73, 36), lt(c, 0.2))
    with p.group(tf=tf):
        p.path(oval(0, 598, 50, 23), p.lin((0, '#4a2c28'), (1, '#83593c')))
        with p.group(clip=tube):
            for x in (-46, -30, -8, 16, 38, 52):
                p.line(f'M{x} -600V{p.r.randint(-200, 560)}', dk(c, 0.45), 5, 0.3)
            for v in (-360, 140):
                p.line(f'M-80 {v+10}Q0 {v+30} 80 {v+10}', dk(c, 0.6), 9, 0.6)
        for v in (-250, -150, -50, 50, 240, 340):
            p.path(oval(4, v + 5, 29, 33), lt(c, 0.5), 'opacity=".8"')
            p.path(oval(0, v, 27, 31), '#4a2c28')
    for v in (-500, 470):
        with lying(p, 26, tf):
            for k in range(5):
                p.line(f'M-70 {v+k*20}Q0 {v+22+k*20} 70 {v+k*20}', red, 19)
    with relief(p, 24):
        p.line('M214 846Q300 900 330 850Q350 800 410 836Q440 860 420 900', red, 17)
        ball(p, 420, 912, 34, '#4d8a8c')


@painted
def water_pistol(p):
    """filled to the brim, and already dripping"""
    c, green = '#d8843a', '#5d9a68'
    with relief(p, 60):
        p.path('M20 540L96 508V600L20 580Z', green)
        p.path(box(850, 500, 120, 90, 30), green)
    with relief(p, 150, 0.5, 0.45):
        p.path(smooth([(170, 300), (210, 210), (400, 184), (640, 200), (700, 290), (680, 400), (560, 440), (300, 440), (190, 400)], True), '#e6c06a')
    water = smooth([(206, 320), (360, 300), (500, 326), (664, 306), (640, 380), (540, 408), (310, 408), (220, 380)], True)
    p.path(water, '#6aaab2', 'opacity=".85"')
    for x, y, q in ((300, 360, 14), (420, 372, 10), (560, 350, 15)):
        p.line(oval(x, y, q, q), '#d4e8e0', 6, 0.8)
    with relief(p, 150, 0.55, 0.45):
        p.path('M90 474Q90 452 120 450L700 420V250Q704 216 740 214H800Q834 216 836 250V470Q900 474 900 520V600Q896 626 850 626L900 840Q900 876 870 878H770Q740 876 732 850L690 670H480L420 626H130Q92 626 90 600Z', c)
    with relief(p, 50):
        p.line('M500 660Q520 770 610 770Q690 770 700 690', c, 42)
        p.path(ribbon([(586, 650, 40), (596, 700, 40), (566, 748, 20)]), '#b8483a')
        for k in range(4):
            p.line(f'M{764+k*12} {690+k*42}L{850+k*11} {676+k*42}', '#b8483a', 24)
        p.path(box(200, 430, 60, 200, 14) + box(290, 426, 40, 204, 14), '#e6c06a')
    with relief(p, 30, 0.3, 0.3):
        p.path(smooth([(420, 540), (480, 500), (560, 520), (610, 500), (604, 576), (560, 556), (480, 580)], True), CREAM)
    p.path(oval(464, 536, 9, 9), INK)
    p.path('M34 640C74 690 70 730 36 732C2 730 -2 690 34 640Z', p.lin((0, '#b5d8d6'), (1, '#5f9fae')))


# ================================================================ to wear
@painted
def running_shoe(p):
    """somebody has drawn a wing on it, to be faster"""
    c, white = '#3a7db0', '#ece3d0'
    p.path(smooth([(100, 440), (250, 400), (400, 372), (420, 480), (280, 560), (120, 520)], True), '#4a3c46')
    with relief(p, 90, 0.4, 0.5):
        p.path('M36 760Q20 900 60 940Q300 984 600 966Q900 970 960 900Q984 850 940 800Q500 860 36 760Z', white)
    upper = smooth([(58, 470), (84, 410), (120, 408), (170, 480), (260, 500), (350, 450), (420, 366), (470, 376), (560, 500), (700, 610), (860, 670), (940, 740), (960, 830), (900, 872), (600, 880), (300, 868), (60, 830), (40, 740), (72, 600)], True)
    with relief(p, 220, 0.55, 0.45):
        p.path(upper, c)
    p.texture(upper, 'cloth', 0.25)
    with relief(p, 60, 0.4, 0.5):
        p.path(smooth([(44, 660), (100, 600), (190, 640), (240, 760), (236, 866), (60, 830), (38, 750)], True), dk(c, 0.3))
        p.path(smooth([(690, 876), (720, 760), (800, 690), (880, 690), (944, 750), (962, 836), (900, 872)], True), lt(c, 0.24))
    with relief(p, 30, 0.3, 0.3):
        for k, (x, y) in enumerate(((190, 560), (176, 640), (206, 716), (268, 776))):
            p.path(ribbon([(430 + k * 24, 790, 20), (350 + k * 8, 720 + k * 26, 66), (x + 40, y + 40, 62), (x, y, 6)]), (white, '#e9c478')[k % 2])
    _laces(p, white)
    p.line('M60 890Q500 952 950 872', '#b9503f', 15, 0.85)


def _laces(p, c):
    """one end has come loose"""
    for k in range(4):
        x, y = 436 + k * 66, 430 + k * 56
        p.path(oval(x - 60, y + 66, 13, 13), INK, 'opacity=".6"')
        with relief(p, 26, 0.5, 0.5):
            p.line(f'M{x-60} {y+66}Q{x} {y+40} {x+30} {y-14}', c, 27)
    with relief(p, 24):
        p.line('M440 420Q340 470 300 560Q280 640 340 660', c, 20)
        p.line('M440 420Q500 330 560 390Q570 440 460 430', c, 20)


@painted
def thong_sandal(p):
    """a foot has left its shape, and a daisy came along"""
    c, strap = '#55b2a8', '#2f7aa6'
    sole = [(150, 200, 230), (260, 290, 286), (430, 420, 290), (620, 580, 350), (770, 690, 360), (840, 740, 280)]
    d = limb(sole) + oval(150, 200, 115, 115)
    with relief(p, 100, 0.5, 0.4):
        for k, tone in enumerate((dk(c, 0.4), '#e6d3aa', dk(c, 0.25))):
            p.path(d, tone, f'transform="translate({-6+k*3},{56-k*22})"')
    with relief(p, 60, 0.35, 0.5):
        p.path(d, c)
    with p.group(clip=d):
        soft(p, oval(200, 240, 78, 74) + ribbon([(200, 240, 110), (400, 400, 96), (600, 560, 170), (700, 650, 250), (790, 720, 150)]), dk(c, 0.45), 0.45)
        for x, y, r in ((866, 700, 44), (850, 776, 32), (806, 820, 28), (756, 848, 26), (706, 860, 24)):
            soft(p, oval(x, y, r, r), dk(c, 0.5), 0.55, 4)
    for pts in ([(420, 250, 40), (560, 290, 78), (720, 420, 76), (780, 650, 50)], [(330, 520, 40), (480, 520, 76), (660, 560, 76), (780, 660, 50)]):
        with p.group(clip=d):
            soft(p, ribbon([(x + 14, y + 30, w) for x, y, w in pts]), SHADE, 0.45)
        with relief(p, 70, 0.55, 0.5):
            p.path(ribbon(pts), strap)
        stitches(p, smooth([(x, y) for x, y, _ in curve(pts, 4)[2:-3]]), lt(strap, 0.6), 7, '14 12', 0.7)
    with relief(p, 40, 0.4, 0.3):
        daisy(p, 772, 640, 100, lt(CREAM, 0.4), '#d6a24a', 8)


def _lenses(p, d, frame, width):
    """both lenses of a pair of spectacles, in their frame"""
    with relief(p, width * 1.2, 0.55, 0.5):
        p.line(d, frame, width)
        p.line('M420 446Q500 396 580 446', frame, width * 0.9)
        for s in (-1, 1):
            p.path(smooth([(500 + s * 400, 384), (500 + s * 466, 358), (500 + s * 470, 420), (500 + s * 420, 470)], True), frame)


@painted
def glasses(p):
    """sat on, and mended with a plaster"""
    frame, d = '#8a5238', smooth([(250, 372), (380, 396), (420, 490), (370, 590), (250, 628), (130, 590), (76, 490), (120, 396)], True)
    both = d + smooth([(1000 - x, y) for x, y in ((250, 372), (380, 396), (420, 490), (370, 590), (250, 628), (130, 590), (76, 490), (120, 396))], True)
    p.path(both, p.lin((0, '#a9c0c6'), (1, '#d7e2da')))
    with p.group(clip=both):
        for x in (0, 500):
            p.path(poly(((x + 150, 340), (x + 230, 340), (x + 130, 660), (x + 50, 660))), '#fbf4e2', 'opacity=".55"')
            p.path(poly(((x + 256, 340), (x + 284, 340), (x + 184, 660), (x + 156, 660))), '#fbf4e2', 'opacity=".45"')
    _lenses(p, both, frame, 44)
    for x, y in ((130, 388), (90, 560), (330, 384), (410, 560), (610, 420), (700, 376), (880, 400), (910, 540), (600, 580)):
        soft(p, oval(x, y, 22, 13), '#d9a060', 0.7, 4)
    with relief(p, 30, 0.45, 0.4):
        p.path(smooth([(452, 390), (500, 378), (552, 390), (560, 440), (546, 474), (500, 462), (456, 474), (442, 436)], True), '#ecdcb8')
    p.line('M478 386V458M520 384V460', '#b49a70', 6, 0.6)


@painted
def sunglasses(p):
    """have kept the sunset"""
    frame = '#433a42'
    pts = [(90, 396), (250, 380), (410, 404), (424, 470), (380, 590), (280, 626), (150, 600), (86, 500)]
    both = smooth(pts, True) + smooth([(1000 - x, y) for x, y in pts], True)
    p.path(both, p.lin((0, '#2f2b40'), (0.5, '#5a3d50'), (0.72, '#a8604a'), (0.74, '#3a3448'), (1, '#2c2838')))
    with p.group(clip=both):
        for x in (250, 750):
            p.path(f'M{x+20} 564A46 46 0 0 1 {x+112} 564Z', '#e8b265')
            p.line(f'M{x-60} 570Q{x-76} 500 {x-50} 450', '#28222e', 14)
            for u, v in ((-74, 20), (-50, -14), (10, -20), (40, 10), (60, 36)):
                p.line(f'M{x-50} 450Q{x-50+u*.6:.0f} {440+v*.4:.0f} {x-50+u} {456+v}', '#28222e', 13)
    _lenses(p, both, frame, 46)
    for x in (64, 936):
        p.path(oval(x, 396, 13, 10), lt(BRASS, 0.3))


@painted
def goggles(p):
    """steamed up; whoever wears them has wiped himself a window"""
    strap, frame = '#47666e', '#c3cdca'
    for s in (-1, 1):
        with relief(p, 90, 0.55, 0.4):
            p.path(ribbon([(500, 222, 104), (500 + s * 200, 214, 108), (500 + s * 380, 280, 112), (500 + s * 416, 440, 108), (500 + s * 400, 560, 90)]), strap)
        stitches(p, smooth([(500, 222), (500 + s * 200, 214), (500 + s * 376, 284), (500 + s * 416, 440)]), '#d9a548', 24, '26 30', 0.9)
        with relief(p, 50):
            p.path(box(500 + s * 416 - 52, 420, 104, 150, 24), dk(strap, 0.35))
    shape = lambda k, dy=0: smooth([(500 + (x - 500) * k, 580 + (y - 580) * k + dy) for x, y in ((500, 340), (700, 344), (870, 390), (916, 520), (880, 690), (760, 820), (630, 810), (560, 720), (500, 694), (440, 720), (370, 810), (240, 820), (120, 690), (84, 520), (130, 390), (300, 344))], True)
    with relief(p, 100, 0.55, 0.5):
        p.path(shape(1), frame)
    glass = shape(0.84, -4)
    p.path(glass, p.lin((0, '#c3d9d3'), (1, '#8db4b2')))
    with p.group(clip=glass):
        wiped = ribbon([(570, 640, 110), (610, 520, 150), (710, 462, 160), (810, 530, 150), (830, 650, 90)])
        p.path(wiped, '#3f7480')
        p.line('M596 640Q610 500 710 486Q800 490 812 640', '#6fa3a8', 13, 0.7)
        for x, y in ((230, 470), (330, 560), (200, 610), (420, 460), (290, 690)):
            p.line(f'M{x} {y}v{p.r.randint(20, 70)}', '#5f959a', 13, 0.7)
        soft(p, ribbon([(160, 560, 6), (190, 450, 40), (300, 410, 6)]), '#fffaee', 0.7, 4)
    p.line(glass, dk(frame, 0.55), 14, 0.6)


@painted
def diving_mask(p):
    """a bit of the lake is still in it"""
    blue, glass = '#3f82b4', 'M168 420Q180 380 240 380H640Q700 380 712 420Q740 520 690 610Q640 670 560 650Q500 630 470 560Q440 520 410 560Q380 630 320 650Q240 670 190 610Q140 520 168 420Z'
    with relief(p, 60, 0.55, 0.5):
        p.line('M150 440Q180 250 440 250Q700 250 730 440', dk(blue, 0.45), 52)
    with relief(p, 90, 0.55, 0.5):
        bar(p, [(868, 110, 76), (880, 300, 80), (868, 560, 82), (790, 760, 84), (640, 880, 84), (500, 906, 80)], '#d8a54a')
        bar(p, [(860, 72, 84), (868, 170, 92)], '#c1523f')
        bar(p, [(360, 900, 110), (440, 906, 90), (500, 906, 96)], dk(blue, 0.5))
    for k in range(5):
        a = 0.3 + k * 0.16
        x, y = 560 + 300 * math.cos(a), 560 + 300 * math.sin(a)
        p.line(f'M{x-34*math.cos(a):.0f} {y-20*math.sin(a):.0f}L{x+38*math.cos(a):.0f} {y+50*math.sin(a):.0f}', '#8a5a30', 10, 0.5)
    with relief(p, 120, 0.55, 0.5):
        p.path(smooth([(110, 480), (130, 370), (240, 316), (440, 306), (640, 316), (750, 370), (770, 480), (750, 640), (640, 726), (540, 716), (500, 780), (380, 780), (340, 716), (240, 726), (130, 640)], True), blue)
    p.path(glass, '#cfe0d8')
    with p.group(clip=glass):
        p.path('M120 500Q230 466 340 500T560 500T780 500V760H120Z', p.lin((0, '#6fb0b4'), (1, '#3f8294')))
        _weeds(p)
        soft(p, ribbon([(190, 500, 6), (210, 430, 36), (300, 404, 6)]), '#fffaee', 0.7, 4)
    p.line(glass, dk(blue, 0.5), 15, 0.7)


def _weeds(p):
    for x, y, lean, c in ((600, 640, 30, '#5c8a50'), (650, 640, -24, '#7aa055'), (250, 660, 20, '#5c8a50')):
        p.path(ribbon([(x, y + 20, 24), (x + lean, y - 50, 30), (x - lean * 0.4, y - 110, 26), (x + lean, y - 170, 4)]), c)
    for x, y, q in ((300, 580, 15), (270, 540, 10), (322, 532, 8), (560, 560, 12), (574, 526, 8)):
        p.line(oval(x, y, q, q), '#d4e8e0', 6, 0.9)


# ================================================================ in the tent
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


def _moon_and_grass(p):
    p.path(oval(600, 356, 92, 92), '#fbe0a0', 'opacity=".9"')
    for x, u, v, w in ((300, 250, 520, 34), (340, 400, 400, 38), (380, 560, 470, 34), (420, 690, 620, 30), (330, 330, 620, 28)):
        p.path(ribbon([(x, 900, w), ((x * 2 + u) / 3, (1800 + v) / 3 - 60, w), (u, v, 3)]), '#54222a', 'opacity=".85"')
    for k in range(5):
        p.path(leaf(374 + k * 7, 620 - k * 48, 84, -0.5 - k % 2 * 2.1, 0.3), '#54222a', 'opacity=".85"')


@painted
def world_map(p):
    """the way to the treasure, and where somebody put down a cup"""
    top = [(62, 96), (284, 142), (504, 70), (730, 142), (944, 84)]
    foot = [(34, 884), (268, 932), (500, 858), (744, 932), (968, 872)]
    sheet = poly(top + foot[::-1])
    with relief(p, 40, 0.35, 0.5):
        p.path(sheet, '#efe0bd')
    sea = poly([(x + (500 - x) * 0.07, y + 42) for x, y in top] + [(x + (500 - x) * 0.07, y - 42) for x, y in foot[::-1]])
    p.path(sea, p.lin((0, '#6fbcc6'), (1, '#3f93a6')))
    with p.group(clip=sea):
        for k in range(13):
            x, y = p.r.uniform(100, 860), 170 + k * 56
            p.line(f'M{x:.0f} {y}q16 -16 32 0t32 0', '#d3e6da', 8, 0.7)
        _islands(p)
        stitches(p, smooth([(206, 740), (300, 640), (270, 500), (400, 420), (520, 500), (610, 420), (690, 330)]), '#b03f38', 22, '34 30', 1)
        p.line('M686 246L772 338M774 244L688 340', '#b03f38', 34)
        p.line(oval(650, 770, 92, 86), '#9a6a44', 17, 0.4)
    for k in range(4):  # its folds
        turned = p.lin((0, f'{SHADE}/0'), (1, f'{SHADE}/.26'), to=(1, 0)), p.lin((0, '#fff3d8/.3'), (1, '#fff3d8/0'), to=(1, 0))
        p.path(poly((top[k], top[k + 1], foot[k + 1], foot[k])), turned[k % 2])
    p.line(sheet, dk('#efe0bd', 0.3), 5, 0.5)


def _islands(p):
    for pts, hill in (
        ([(110, 200), (250, 180), (390, 210), (420, 300), (330, 370), (210, 360), (120, 320)], (250, 290)),
        ([(560, 190), (700, 160), (880, 180), (900, 330), (800, 430), (640, 420), (570, 330)], (610, 300)),
        ([(110, 620), (230, 590), (360, 640), (380, 760), (290, 860), (150, 850), (90, 740)], (300, 770)),
        ([(730, 560), (830, 530), (900, 610), (890, 740), (810, 780), (740, 690)], (820, 680)),
    ):
        d = smooth(pts, True)
        p.line(d, '#ead7a4', 30)
        p.path(d, p.lin((0, '#b7bd5e'), (1, '#92a848')))
        x, y = hill
        p.path(poly(((x - 60, y + 34), (x - 16, y - 44), (x + 12, y), (x + 30, y - 24), (x + 66, y + 34))), '#a27c56')


@painted
def mobile_phone(p):
    """fell only once; it still shows the lake at night"""
    body = box(250, 30, 500, 940, 74)
    with relief(p, 90, 0.55, 0.6):
        p.path(body, '#4a424c')
    glass = box(284, 118, 432, 742, 26)
    p.path(glass, p.lin((0, '#2e3a58'), (0.5, '#5a5f80'), (0.68, '#c98f7c'), (0.7, '#54708a'), (1, '#2d4560')))
    with p.group(clip=glass):
        p.path(poly(((270, 640), (370, 500), (440, 580), (540, 440), (640, 570), (690, 520), (740, 640))), '#34384f')
        p.path(oval(590, 270, 56, 56), '#f0dfb4')
        p.path(oval(614, 254, 48, 48), '#36415f')
        for x, y in ((340, 200), (420, 330), (350, 410), (500, 180), (660, 400)):
            p.path(oval(x, y, 7, 7), '#f0dfb4')
        for k in range(3):
            p.line(f'M{360+k*60} {684+k*22}h{150-k*20}', '#d8a58c', 8, 0.6)
        for k, tone in enumerate(('#c1604c', '#d9a94e', '#6f9f62', '#4f97a0')):
            p.path(box(308 + k * 99, 758, 80, 80, 22), p.lin((0, lt(tone, 0.2)), (1, tone)))
            p.path((oval(348, 798, 20, 20), poly(((425, 816), (447, 776), (469, 816))), box(528, 782, 36, 32, 6), oval(645, 798, 12, 22))[k], CREAM)
        for d in ('M720 118L640 190L560 200M640 190L650 300L590 360M650 300L716 340M640 190L716 230', 'M640 190L610 130'):
            p.line(d, '#dfe6e4', 6, 0.75)
    p.line('M440 74H560', dk(STEEL, 0.3), 17)
    p.path(oval(500, 914, 28, 28), '#2f2a36')
    p.line(oval(500, 914, 26, 26), STEEL, 6, 0.6)


@painted
def battery(p):
    """full of zest, as somebody has drawn on it"""
    green = '#76b03c'
    with relief(p, 60, 0.6, 0.5):
        p.path('M420 60Q420 26 500 26Q580 26 580 60V120H420Z', lt(STEEL, 0.15))
    d = 'M266 140Q270 90 500 90Q730 90 734 140V890Q730 964 500 964Q270 964 266 890Z'
    with relief(p, 300, 0.55, 0.45):
        p.path(d, p.lin((0, dk(green, 0.16)), (0.28, lt(green, 0.3)), (0.6, green), (1, dk(green, 0.35)), to=(1, 0)))
        with p.group(clip=d):
            p.path('M200 80H800V196Q500 262 200 196Z', lt(STEEL, 0.2))
            p.path('M200 840Q500 910 800 840V1000H200Z', dk(green, 0.5))
    p.path(oval(500, 128, 208, 34), p.lin((0, lt(STEEL, 0.5)), (1, STEEL)))
    with relief(p, 40):
        p.path('M424 66Q500 84 576 66V124Q500 146 424 124Z' + oval(500, 62, 76, 22), lt(STEEL, 0.3))
    with relief(p, 20, 0.3, 0.3):
        p.path('M470 300H530V366H596V426H530V492H470V426H404V366H470Z', CREAM)
    with p.group(tf='rotate(-7 500 660)'):
        with relief(p, 24, 0.3, 0.4):
            p.path('M286 574L306 560L690 566L708 586L694 610L708 640L692 670L706 720L690 752L300 748L288 720L302 690L286 650L300 610Z', '#ecdcb4')
        p.line('M420 620V640M580 620V640M400 676Q500 752 600 676', '#6a4a48', 20)
    p.line('M446 898H554', CREAM, 26, 0.9)


@painted
def roll_of_paper(p):
    """on long evenings somebody drew on it"""
    c = '#e6e0d0'
    d = 'M150 150Q160 60 500 46Q840 60 850 150V820Q840 900 500 914Q160 900 150 820Z'
    with relief(p, 300, 0.5, 0.35):
        p.path(d, p.lin((0, dk(c, 0.08)), (0.3, lt(c, 0.4)), (1, dk(c, 0.2)), to=(1, 0)))
    with relief(p, 40, 0.3, 0.4):
        p.path(oval(500, 150, 350, 104), lt(c, 0.3))
    for q in (0.9, 0.8, 0.7, 0.6, 0.5):
        p.line(oval(500, 150, 350 * q, 104 * q), dk(c, 0.35), 5, 0.5)
    p.path(oval(500, 150, 126, 40), '#b8946a')
    p.path(oval(500, 156, 106, 32), p.lin((0, '#5a4038'), (1, '#8d6a4c')))
    sheet = 'M152 170Q240 246 500 254Q600 252 690 236Q660 420 690 560Q720 760 700 900Q690 950 660 972L630 950L600 974L570 954L540 976Q330 970 170 900Q140 560 152 170Z'
    p.path(sheet, SHADE, 'opacity=".28" transform="translate(20,8)"')
    with relief(p, 80, 0.35, 0.4):
        p.path(sheet, lt(c, 0.4))
    for y, op in ((470, 0.5), (740, 0.5)):
        stitches(p, f'M156 {y-70}Q300 {y+6} 690 {y}', dk(c, 0.4), 6, '10 14', op)
    _mountains(p)


def _mountains(p):
    """and a tent, in crayon"""
    blue, red = '#4d7f9a', '#b9503f'
    p.line('M236 690L380 500L470 620L540 540L640 700', blue, 19, 0.9)
    p.line('M230 712Q440 760 646 716M260 790Q330 770 400 800T560 800', blue, 17, 0.8)
    p.line(oval(566, 392, 42, 42) + 'M566 320V296M496 392H470M636 392H660M516 342L498 324M616 342L634 324', '#d89a3c', 18, 0.95)
    p.line('M330 700L376 620L424 706Z', red, 18, 0.9)


@painted
def paw_prints(p):
    """somebody with wet paws was here"""
    c = '#5b4640'
    for x, y, turn in ((282, 314, -14), (712, 716, 16)):
        with p.group(tf=f'translate({x},{y}) rotate({turn}) scale(1.1)'):
            d = smooth([(0, -40), (80, 10), (140, 90), (128, 170), (50, 184), (0, 166), (-50, 184), (-128, 170), (-140, 90), (-80, 10)], True)
            for u, v, rx, ry, lean in ((-190, -10, 46, 66, -30), (-76, -120, 50, 74, -8), (76, -120, 50, 74, 8), (190, -10, 46, 66, 30)):
                d += smooth([(u + math.cos(a + math.radians(lean)) * rx * 0.9 + math.sin(a) * lean * 0.6, v + math.sin(a) * ry) for a in (k * math.pi / 5 for k in range(10))], True)
            with relief(p, 46, 0.35, 0.35):
                p.path(d, c)
            p.texture(d, 'rough', 0.5)
            for u, v, q in ((-30, 236, 15), (170, 190, 12), (214, -110, 14), (-200, 120, 11), (6, -226, 10)):
                p.path(oval(u, v, q, q * 0.8), c)


# ================================================================ small things that mice can use
@painted
def spoon(p):
    """Sunday's, with a clover on its handle; there was jam"""
    c, tf = '#c3c4bd', 'translate(492,524) rotate(-43) scale(.94)'
    bowl = smooth([(0, -640), (116, -610), (186, -500), (186, -370), (130, -250), (56, -180), (-56, -180), (-130, -250), (-186, -370), (-186, -500), (-116, -610)], True)
    with lying(p, 100, tf, 0.55, 0.55):
        p.path(bowl, c)
        p.path(ribbon([(0, -230, 150), (0, -130, 96), (0, 60, 84), (0, 330, 110), (0, 500, 150), (0, 590, 150), (0, 636, 80)]), c)
    with p.group(tf=tf):
        hollow = oval(0, -420, 136, 186)
        p.path(hollow, p.lin((0, dk(c, 0.45)), (0.55, c), (1, lt(c, 0.6)), to=(0.6, 1)))
        with p.group(clip=hollow):
            p.path(smooth([(-150, -330), (-80, -350), (-10, -310), (60, -340), (150, -300), (100, -180), (-100, -180)], True), '#8f3040')
            soft(p, oval(-30, -290, 50, 16), '#d98a88', 0.7, 4)
        for k in range(4):
            with p.group(tf=f'translate(0,560) rotate({k*90+45}) scale(.42)'):
                p.path('M0 -8C-70 -50 -76 -130 -34 -134Q-8 -134 0 -108Q8 -134 34 -134C76 -130 70 -50 0 -8Z', dk(c, 0.5))
        p.line('M0 560V470M0 420V0', dk(c, 0.5), 9, 0.5)


@painted
def rock(p):
    """something lived here, a very long time ago"""
    c = '#948d84'
    d = poly(((170, 430), (300, 250), (460, 90), (620, 62), (790, 230), (850, 470), (920, 640), (890, 830), (740, 930), (430, 956), (160, 890), (50, 740), (70, 560)))
    faces = (
        (((170, 430), (300, 250), (460, 90), (620, 62), (560, 300), (390, 430)), 0.34), (((620, 62), (790, 230), (850, 470), (700, 520), (560, 300)), 0.06),
        (((170, 430), (390, 430), (330, 700), (160, 890), (50, 740), (70, 560)), 0.12), (((390, 430), (560, 300), (700, 520), (660, 740), (330, 700)), 0.2),
        (((700, 520), (850, 470), (920, 640), (890, 830), (740, 930), (660, 740)), -0.3), (((330, 700), (660, 740), (740, 930), (430, 956), (160, 890)), -0.2),
    )
    with relief(p, 180, 0.5, 0.4):
        p.path(d, c, f'stroke="{c}" stroke-width="24" stroke-linejoin="round"')
        for points, t in faces:
            p.path(poly(points), p.lin((0, lt(c, t + 0.08) if t > 0 else dk(c, -t)), (1, lt(c, t - 0.08) if t > 0.08 else dk(c, 0.12 - t))))
    p.texture(d, 'rough', 0.4)
    p.texture(d, 'plaster', 0.35)
    for points, _ in faces:
        p.line(poly(points), lt(c, 0.5), 9, 0.16)
    spiral = [(516 + math.cos(a) * a * 7.6, 556 + math.sin(a) * a * 7.2) for a in (k * 0.35 for k in range(2, 51))]
    p.line(smooth(spiral), lt(c, 0.6), 17, 0.8, 'transform="translate(7,8)"')
    p.line(smooth(spiral), dk(c, 0.6), 19, 0.8)
    for k in range(22, 48, 2):
        (x, y), (u, v) = spiral[k], spiral[k - 17]
        p.line(f'M{x:.0f} {y:.0f}L{(x+u*1.4)/2.4:.0f} {(y+v*1.4)/2.4:.0f}', dk(c, 0.5), 9, 0.5)
    with p.group(clip=d), relief(p, 30, 0.5, 0.4):
        for _ in range(150):
            x = p.r.uniform(40, 460)
            p.path(oval(x, 970 - p.r.random() * (350 - x * 0.7), 19, 15), p.r.choice(('#7c8d4c', '#75874a', '#84955a')))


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
        worn(p, ASH, (-150, -360, 17), (200, 100, 20), (-70, -456, 15), (150, 140, 12))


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


@painted
def compass(p):
    """a brass one for the pocket"""
    with relief(p, 60):
        p.line(oval(500, 78, 52, 46), BRASS, 26)
        p.path(box(462, 112, 76, 60, 14), BRASS)
    with relief(p, 160):
        p.path(oval(500, 560, 390, 390), polished(p))
    p.path(oval(500, 560, 322, 322), dk(BRASS, 0.6))
    p.path(oval(500, 566, 310, 310), p.rad((0, CREAM), (0.7, CREAM), (1, dk(CREAM, 0.3))))
    for k in range(16):
        with p.group(tf=f'rotate({k * 22.5} 500 566)'):
            p.line(f'M500 {276}v{(22, 52)[k % 2 == 0]}', dk(BRASS, 0.6), 12 if k % 4 == 0 else 7, 0.8)
    for k in range(4):
        with p.group(tf=f'rotate({k * 90} 500 566)'):
            p.path(poly(((500, 366), (540, 526), (500, 566))), '#c9ad7c')
            p.path(poly(((500, 366), (460, 526), (500, 566))), '#e6d2a6')
    with p.group(tf='rotate(34 500 566)'):
        p.shadow(poly(((500, 310), (548, 566), (500, 822), (452, 566))), 4, 0.4, 10, 16)
        with relief(p, 50):
            p.path(poly(((500, 310), (548, 566), (452, 566))), '#c8483c')
            p.path(poly(((500, 822), (548, 566), (452, 566))), STEEL)
    ball(p, 500, 566, 30, BRASS)
    soft(p, ribbon([(270, 480, 6), (360, 350, 40), (500, 296, 8)]), '#fffaf0', 0.4, 10)
