"""What stands and hangs at home."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import limb, ribbon
from things import painted
from things.materials import BLUE, BRASS, CREAM, INK, RED, STEEL, TEAL, ball, mirrored, polished, shine, tin, twisted, worn


@painted
def chair(p):
    """its seat is woven of rushes; the cat has sharpened its claws on a leg"""
    c, rush = '#cd9250', '#d9b874'
    for x, y, foot in ((420, 540, 850), (770, 520, 830)):
        with relief(p, 46):
            p.path(limb([(x, y, 50), (x + 4, foot, 42)]), dk(c, 0.22))
    with relief(p, 30):
        p.line('M420 730L770 712M270 810L420 740M660 800L770 720', dk(c, 0.15), 26)
    with relief(p, 54, 0.55, 0.5):
        for y in (150, 300):
            p.path(f'M330 {y-56}Q540 {y-96} 760 {y-66}V{y+34}Q540 {y+4} 330 {y+44}Z', c)
        p.path(limb([(400, 560, 56), (350, 320, 54), (322, 80, 50)]) + limb([(790, 540, 56), (776, 300, 54), (770, 60, 50)]), lt(c, 0.05))
    p.path('M546 176C500 146 506 112 528 112Q544 114 548 128Q552 114 568 112C590 112 594 146 546 176Z', dk(c, 0.72))
    seat = ((400, 510), (800, 486), (720, 640), (240, 664))
    mid = (540, 576)
    with relief(p, 60, 0.5, 0.4):
        p.path(poly(seat), rush, f'stroke="{rush}" stroke-width="44" stroke-linejoin="round"')
    for a, b in zip(seat, seat[1:] + seat[:1]):
        for k in range(8):
            q = k / 8
            at = lambda s: (s[0] + (mid[0] - s[0]) * q, s[1] + (mid[1] - s[1]) * q)
            p.line(poly((at(a), at(b)), False), dk(rush, 0.45), 6, 0.6)
        p.line(poly((a, mid), False), dk(rush, 0.5), 8, 0.6)
    with relief(p, 60, 0.55, 0.5):
        for x, y in ((256, 650), (690, 640)):
            p.path(limb([(x, y, 62), (x + 4, 820, 56), (x, 940, 44)]), lt(c, 0.05))
    for k in range(5):
        p.line(f'M{240+k*9} {744+k%2*12}l-4 {70-k%3*14}', lt(c, 0.6), 5, 0.8)


@painted
def mirror(p):
    """whose photograph is that?"""
    with relief(p, 90, 0.55, 0.5):
        p.path(oval(500, 530, 346, 440), '#b98558')
        p.path(smooth([(340, 130), (400, 60), (460, 80), (500, 26), (540, 80), (600, 60), (660, 130), (500, 160)], True), '#b98558')
    p.texture(oval(500, 530, 340, 434), 'grainV', 0.35)
    p.line(oval(500, 530, 300, 394), dk('#b98558', 0.5), 10, 0.6)
    for s in (-1, 1):
        p.path(ribbon([(500 + s * 20, 110, 4), (500 + s * 80, 110, 14), (500 + s * 110, 84, 4)]), dk('#b98558', 0.5), 'opacity=".7"')
    glass = oval(500, 530, 272, 366)
    p.path(oval(500, 530, 284, 378), dk('#b98558', 0.6))
    p.path(glass, p.lin((0, '#b9d3d8'), (0.5, '#a3c0c8'), (1, '#dbe3d6'), to=(0.5, 1)))
    with p.group(clip=glass):
        for x, w in ((330, 90), (470, 34), (640, 120)):
            p.path(poly(((x + 200, 100), (x + 200 + w, 100), (x - 200 + w, 960), (x - 200, 960))), '#f4f1e2', 'opacity=".4" filter="url(#b4)"')
        for x, y, w in ((260, 760, 46), (300, 830, 40), (730, 300, 36)):  # it has gone blind there
            soft(p, oval(x, y, w, w), '#8a7a68', 0.45, 10)
    with relief(p, 24, 0.4, 0.4), p.group(tf='translate(690,780) rotate(14)'):
        p.path(box(-110, -130, 220, 250, 6), CREAM)
    with p.group(tf='translate(690,780) rotate(14)'):
        p.path(box(-90, -110, 180, 180), p.lin((0, '#c9a983'), (1, '#9a7858')))
        p.path('M-64 70Q-60 10 0 6Q60 10 64 70Z', '#5c4438')
        p.path(oval(0, -30, 38, 44), '#e6cba4')
        p.path('M-50 -52Q0 -70 50 -52L30 -66Q26 -100 0 -98T-30 -66Z', '#5c4438')
        p.line('M-14 -12Q0 -2 14 -12', '#7a5240', 6)


@painted
def framed_picture(p):
    """a lake where somebody was happy once"""
    wide = poly(((30, 30), (970, 30), (970, 970), (30, 970)))
    with relief(p, 70, 0.5, 0.5):
        for d, t in (((30, 30), (970, 30), (800, 200), (200, 200)), -0.2), (((970, 30), (970, 970), (800, 800), (800, 200)), 0.24), (((30, 970), (970, 970), (800, 800), (200, 800)), 0.14), (((30, 30), (30, 970), (200, 800), (200, 200)), -0.06):
            c = dk(BRASS, t) if t > 0 else lt(BRASS, -t)
            p.path(poly(d), c, f'stroke="{c}" stroke-width="2"')
    p.texture(wide, 'rough', 0.2)
    for inset, w, c, o in ((64, 12, lt(BRASS, 0.5), 0.8), (78, 10, dk(BRASS, 0.5), 0.6), (150, 16, dk(BRASS, 0.45), 0.7)):
        p.line(box(inset, inset, 1000 - 2 * inset, 1000 - 2 * inset, 8), c, w, o)
    for x, y in ((114, 114), (886, 114), (886, 886), (114, 886)):  # leaves in its corners
        for k in range(5):
            a = math.atan2(500 - y, 500 - x) + (k - 2) * 0.62
            with relief(p, 26):
                p.path(leaf(x - math.cos(a) * 20, y - math.sin(a) * 20, 96, a, 0.34), lt(BRASS, 0.2))
        ball(p, x, y, 22, BRASS)
    p.path(box(176, 176, 648, 648, 6), dk(CREAM, 0.06))
    view = box(234, 234, 532, 532)
    p.path(view, p.lin((0, '#7fa9bc'), (0.5, '#e8d9b8')))
    with p.group(clip=view):
        for x, y, w in ((400, 330, 90), (470, 306, 70), (650, 370, 60)):
            p.path(oval(x, y, w, 26), CREAM, 'opacity=".85" filter="url(#b4)"')
        p.path(smooth([(200, 480), (330, 400), (440, 450), (580, 350), (700, 440), (800, 420)]) + 'V560H200Z', '#86a2a0')
        p.path(smooth([(200, 530), (330, 480), (500, 520), (800, 480)]) + 'V570H200Z', '#7f9a62')
        p.path(box(200, 550, 600, 240), p.lin((0, '#c9d6c4'), (1, '#5d8a96')))
        p.texture(box(200, 550, 600, 240), 'ripple', 0.4)
        p.path(smooth([(200, 660), (330, 680), (450, 740), (520, 790), (200, 790)], True), '#6f8f4c')
        p.path('M560 640H690Q676 676 650 678H600Q574 676 560 640Z', '#8a5a44')
        p.path('M622 630V480Q690 560 694 630Z', CREAM)
        p.path('M612 630V500Q576 570 564 630Z', RED)
        p.line('M310 690Q316 640 306 540', '#6a4a3c', 18)
        for x, y, w in ((350, 540, 66), (270, 540, 70), (340, 470, 72), (270, 450, 66)):
            p.path(oval(x, y, w, w * 0.86), p.rad((0, '#dba45a'), (1, '#a8643c'), at=(0.35, 0.3, 0.8)))
    p.texture(view, 'cloth', 0.25)
    worn(p, '#9c5c44', (50, 620, 12), (934, 900, 14), (600, 46, 9))


@painted
def candle(p):
    """tells the hours: one from ring to ring"""
    wax = '#eadfc8'
    with p.group(tf='translate(-160,0) scale(1.32,1)'):
        soft(p, oval(500, 200, 96, 150), '#ffd27a', 0.3, 24)
        d = smooth([(350, 400), (420, 376), (520, 392), (600, 366), (650, 392), (652, 600), (650, 960), (590, 986), (410, 986), (350, 960), (346, 600)], True)
        with relief(p, 190, 0.45, 0.35):
            p.path(d, p.lin((0, '#fbe3b0'), (0.2, wax), (1, dk(wax, 0.08))))
        with p.group(clip=d):
            for y in (600, 730, 860):
                p.line(f'M340 {y}Q500 {y+36} 660 {y}', '#b8604c', 20, 0.85)
        with relief(p, 50, 0.4, 0.5):
            for x, y, w in ((372, 560, 50), (436, 470, 40), (612, 690, 54), (560, 470, 36)):
                bar(p, [(x, 400, w * 0.9), (x + 2, (400 + y) / 2, w * 0.7), (x, y, w)], lt(wax, 0.3))
        p.path(oval(500, 392, 128, 26), '#fff0cc')
        p.line('M500 396Q494 350 506 310', '#4a3638', 17)
        flame = 'M500 20C530 110 600 170 590 260C582 330 540 352 500 352C456 352 416 326 412 262C408 180 480 130 500 20Z'
        p.path(flame, p.rad((0, '#fff4cc'), (0.4, '#ffdc84'), (0.8, '#eda24a'), (1, '#d97a38'), at=(0.5, 0.7, 0.62)))


@painted
def diya_lamp(p):
    """the thumb that shaped it can still be seen"""
    c, oil = '#b8503a', '#8f4a2c'
    soft(p, oval(800, 300, 130, 200), '#f2c060', 0.4, 24)
    bowl = smooth([(30, 560), (60, 720), (170, 880), (350, 960), (520, 960), (690, 880), (800, 740), (900, 560), (880, 500), (500, 460), (100, 480)], True)
    with relief(p, 230, 0.55, 0.4):
        p.path(bowl, c)
    rim = smooth([(30, 540), (110, 450), (320, 400), (560, 410), (740, 450), (880, 440), (936, 490), (870, 570), (720, 660), (480, 710), (220, 690), (70, 620)], True)
    with relief(p, 60, 0.5, 0.5):
        p.path(rim, lt(c, 0.16))
    pool = smooth([(110, 550), (190, 480), (350, 450), (560, 460), (730, 500), (860, 490), (800, 560), (660, 620), (470, 650), (250, 636), (140, 600)], True)
    p.path(pool, p.lin((0, dk(oil, 0.4)), (1, '#d98f44')))
    with p.group(clip=pool):
        soft(p, oval(700, 560, 120, 40), '#f6cc70', 0.8, 10)
    for k, (x, y) in enumerate(((110, 700), (190, 748), (284, 778), (386, 792), (490, 790), (592, 768), (688, 724), (772, 662), (844, 588))):
        p.path(oval(x, y, 24, 25), (CREAM, '#7fa08c', '#e0ad50')[k % 3])
    soft(p, oval(410, 880, 66, 40), dk(c, 0.6), 0.6, 10)
    soft(p, oval(420, 902, 50, 16), lt(c, 0.6), 0.5, 4)
    with relief(p, 30):
        p.path(ribbon([(560, 560, 30), (700, 540, 36), (800, 480, 36), (820, 430, 26)]), '#e6d6b4')
    flame = smooth([(812, 46), (850, 170), (920, 300), (900, 420), (820, 470), (740, 420), (724, 310), (776, 180)], True)
    p.path(flame, p.lin((0, '#dd8a34'), (0.5, '#eeb048'), (1, '#f0c468')))
    p.path(smooth([(816, 210), (858, 320), (850, 410), (816, 440), (780, 410), (780, 320)], True), '#fbe9b0', 'filter="url(#b4)"')


@painted
def light_bulb(p):
    """its wire is bent into a clover, for luck"""
    c = '#eebb38'
    with relief(p, 130, 0.5, 0.55):
        p.path('M360 690H640L620 880Q600 960 500 971Q400 960 380 880Z', '#8c9ba0')
    for k in range(4):
        p.line(f'M{362+k*6} {726+k*46}Q500 {776+k*46} {638-k*6} {712+k*46}', '#566470', 15, 0.8)
    p.path('M430 930H570Q560 971 500 971T430 930Z', INK)
    bulb = 'M500 29C320 29 200 160 200 330C200 480 330 560 350 700Q500 740 650 700C670 560 800 480 800 330C800 160 680 29 500 29Z'
    with relief(p, 300, 0.4, 0.45, '#8a4a24'):
        p.path(bulb, p.rad((0, '#fff2bc'), (0.4, '#f8d877'), (1, c), at=(0.5, 0.42, 0.6)))
    with p.group(clip=bulb):
        p.path('M450 720L462 560H538L550 720Z', '#f7e5ae', 'opacity=".8"')
        soft(p, ribbon([(262, 360, 8), (290, 200, 50), (420, 96, 8)]), '#fffaf0', 0.85, 10)
    lobe = 'M0 0C-60 -50 -104 -120 -52 -146Q-10 -158 0 -112Q10 -158 52 -146C104 -120 60 -50 0 0'
    for glow, w, op in (('#fffbe6', 38, 0.6), ('#b5642c', 16, 1)):
        p.line('M460 690C470 600 440 500 500 330M540 690C550 600 520 520 508 440', glow, w, op)
        with p.group(move=(500, 330)):
            for turn in (45, 135, 225, 315):
                p.line(lobe, glow, w, op, f'transform="rotate({turn})"')


@painted
def flashlight(p):
    """with a plaster where it once fell down the ladder"""
    turn, c = 'rotate(-45 500 500)', TEAL
    with relief(p, 120, 0.6, 0.5), p.group(tf=turn):
        p.path(mirrored(((0, 60), (190, 70), (204, 150), (180, 250), (118, 350), (0, 356))), c)
        p.path(box(384, 340, 232, 780, 60), c)
        for y in (330, 1010):
            p.path(box(374, y, 252, 54, 20), BRASS)
    with p.group(tf=turn):
        for k in range(5):
            p.line(f'M{420+k*40} 770V980', dk(c, 0.45), 15, 0.6)
        p.path(oval(500, 74, 206, 78), polished(p))
        p.path(oval(500, 70, 176, 60), p.rad((0, '#fff3c8'), (0.5, '#f3d58a'), (1, '#b98e48')))
        p.path(oval(500, 74, 44, 20), '#fff6dc')
        p.path(box(452, 450, 96, 190, 44), dk(c, 0.55))
        with relief(p, 40):
            p.path(box(464, 470, 72, 90, 34), RED)
        for a in (20, 110):
            p.path(box(-86, -22, 172, 44, 20), '#dcb794', f'transform="translate(500,706) rotate({a})"')


@painted
def porcelain_vase(p):
    """blue and white, packed in straw"""
    d = smooth([(390, 60), (610, 60), (590, 150), (580, 230), (740, 370), (790, 560), (700, 780), (620, 930), (380, 930), (300, 780), (210, 560), (260, 370), (420, 230), (410, 150)], True)
    with relief(p, 330, 0.5, 0.4, '#28406a'):
        p.path(d, '#f6fbff')
        blue = '#2f5cac'
        with p.group(clip=d):
            for y, w in ((84, 26), (214, 14), (250, 8), (800, 12), (890, 34)):
                p.line(f'M200 {y}Q500 {y+44} 800 {y}', blue, w)
            for k in range(9):
                p.line(f'M{220+k*70} 832q35 46 70 0', blue, 9)
            p.line('M230 690Q300 600 380 640T560 590T780 620', blue, 12)  # a junk under sail
            p.path('M390 640H640L600 700H430Z', blue)
            p.path('M500 400Q420 500 430 620H512Z', blue)
            p.path('M530 440Q640 520 620 620H530Z', '#6a92d8')
            for x, y in ((300, 470), (690, 440), (620, 360)):
                p.path(f'M{x-34} {y}Q{x-14} {y-20} {x} {y}Q{x+14} {y-20} {x+34} {y}Q{x+12} {y-6} {x} {y+8}Q{x-12} {y-6} {x-34} {y}Z', blue)
    shine(p, ribbon([(330, 380, 10), (280, 540, 44), (330, 720, 8)]), 0.9, 4)
    p.path(oval(500, 62, 104, 20), '#28406a')


def _checked(p, d, c):
    p.path(d, CREAM)
    with p.group(clip=d):
        for k in range(22):
            p.line(f'M{k*52-40} 360Q{k*50} 520 {k*44+70} 800', c, 23, 0.5)
            p.line(f'M40 {370+k*46}Q300 {430+k*46} 500 {400+k*46}T970 {410+k*46}', c, 20, 0.5)


def _woven(p, top, foot, rows, n, c):
    """willow around n stakes; top, foot: (x, y, rx, ry) of the basket's rings"""
    at = lambda a, t: tuple(
        (p0 + (p1 - p0) * t) + (r0 + (r1 - r0) * t) * f for p0, p1, r0, r1, f in zip(top[:2], foot[:2], top[2:], foot[2:], (math.sin(a), math.cos(a)))
    )
    with relief(p, 40, 0.5, 0.5):
        for row in range(rows):
            for k in range(-n, n + 1):
                if (row + k) % 2:
                    continue
                a, b = (max(-1.57, min(1.57, (k + e) * math.pi / 2 / n)) for e in (-0.92, 0.92))
                t0, t1 = (row + 0.07) / rows, (row + 0.93) / rows
                m, tone = (a + b) / 2, mix(lt(c, p.r.uniform(0.05, 0.35)), dk(c, 0.5), max(0, math.sin((a + b) / 2)) * 0.6)
                p.path(smooth([at(a, (t0 + t1) / 2 - 0.02), at(m, t0), at(b, (t0 + t1) / 2 - 0.02), at(b, (t0 + t1) / 2 + 0.02), at(m, t1), at(a, (t0 + t1) / 2 + 0.02)], True), tone)


@painted
def basket(p):
    """of willow, lined with a checked cloth"""
    c, red = '#d3a362', '#bb5a4c'
    arc = lambda x, y, rx, ry, a, b, n: [(x + rx * math.cos(a + (b - a) * k / n), y + ry * math.sin(a + (b - a) * k / n)) for k in range(n + 1)]
    twisted(p, arc(500, 490, 400, 350, math.pi, 2 * math.pi, 26), dk(c, 0.08), 74)
    p.path(oval(500, 480, 440, 96), dk(c, 0.6))
    p.path('M60 480A440 96 0 0 0 940 480L850 890A350 60 0 0 1 150 890Z', dk(c, 0.55))
    _woven(p, (500, 490, 444, 94), (500, 886, 352, 62), 8, 7, c)
    _checked(p, oval(500, 474, 424, 84), red)
    with p.group(clip=oval(500, 474, 424, 84)):
        soft(p, oval(540, 500, 330, 50), '#4a2c2c', 0.55, 10)
    twisted(p, arc(500, 888, 354, 62, 0.05, math.pi - 0.05, 22), c, 50)
    twisted(p, arc(500, 480, 444, 96, 0, 2 * math.pi, 54), c, 58)
    with relief(p, 60, 0.55, 0.45):
        _checked(p, smooth([(500, 530), (620, 500), (760, 490), (880, 500), (900, 570), (850, 620), (770, 790), (660, 660), (540, 600)], True), red)


@painted
def wastebasket(p):
    """five letters that were not good enough"""
    c = '#6f9cae'
    inside = 'M108 130A392 68 0 0 0 892 130L770 940Q500 1000 230 940Z'
    for x, y, r in ((420, 690, 128), (610, 700, 118), (330, 850, 96), (500, 860, 116), (680, 850, 100)):
        ring = [(x + math.cos(a * 0.7) * r * p.r.uniform(0.82, 1.04), y + math.sin(a * 0.7) * r * p.r.uniform(0.8, 1)) for a in range(9)]
        with relief(p, r * 0.8, 0.45, 0.4):
            p.path(poly(ring), '#e3dac6')
        for k in range(0, 9, 2):
            p.line(f'M{x+r*.1:.0f} {y-r*.1:.0f}L{(ring[k][0]+x)/2:.0f} {(ring[k][1]+y)/2:.0f}L{ring[k][0]*.9+x*.1:.0f} {ring[k][1]*.9+y*.1:.0f}', dk('#e3dac6', 0.4), 7, 0.5)
    with relief(p, 36, 0.55, 0.5), p.group(clip=inside):
        for k in range(-5, 6):
            for lean in (-1, 1):
                a, b = 500 + (k - lean * 2.5) * 112, 500 + (k + lean * 2.5) * 76
                p.line(f'M{a:.0f} 130L{b:.0f} 960', mix(c, dk(c, 0.3), (lean + 1) / 3), 25)
    with relief(p, 50, 0.55, 0.5):
        p.line('M108 130L238 920M892 130L762 920', c, 30)
        p.path('M216 880Q500 970 784 880L770 940Q500 1000 230 940Z', c)
        p.line(oval(500, 120, 392, 68), c, 50)


@painted
def mouse_trap(p):
    """a crate on a stick: whoever set it wants to hurt nobody"""
    c, cheese = '#b4835a', '#e6b950'
    with p.group(blur=10, op=0.5):
        p.path(poly(((110, 890), (780, 880), (700, 960), (200, 960))), '#2f2024')
    p.path(poly(((152, 470), (242, 610), (770, 892), (560, 730))), '#3a2628')
    p.path(poly(((352, 90), (442, 230), (972, 512), (882, 372))), lt(c, 0.3), f'stroke="{lt(c, 0.3)}" stroke-width="10" stroke-linejoin="round"')
    p.path(poly(((352, 90), (442, 230), (242, 610), (152, 470))), dk(c, 0.2), f'stroke="{dk(c, 0.2)}" stroke-width="10" stroke-linejoin="round"')
    for t in (0.34, 0.67):
        p.line(f'M{352-200*t:.0f} {90+380*t:.0f}L{442-200*t:.0f} {230+380*t:.0f}', dk(c, 0.6), 13)
    with p.group(tf='translate(770,892) rotate(28)'):
        p.path(box(-596, -428, 596, 428), dk(c, 0.6))
        for k in range(3):
            wood(p, box(-600, -430 + k * 147, 600, 136, 8), mix(c, lt(c, 0.3), k % 2 * 0.5))
        for x in (-590, -80):
            wood(p, box(x, -430, 70, 430, 8), lt(c, 0.12), 'V')
            for y in (-362, -215, -70):
                p.path(oval(x + 35, y, 12, 12), '#5a4a48')
    with relief(p, 90, 0.45, 0.45):
        p.path('M330 880L520 800L560 850V930L330 960Z', cheese)
    for x, y, r in ((400, 910, 22), (490, 884, 28), (440, 870, 12)):
        p.path(oval(x, y, r, r), dk(cheese, 0.34))
    with relief(p, 40, 0.5, 0.5):
        bar(p, [(240, 610, 44), (232, 760, 46), (240, 930, 44)], '#c9a273')
    p.line('M236 800Q150 850 110 920T20 960', '#e0d0ac', 17)
    p.line('M214 792H262M212 808H260', '#e0d0ac', 14)


def _cake(p, x, y):
    p.path(box(x - 84, y, 168, 84, 16), '#c98a78')
    p.path(f'M{x-88} {y+34}V{y+6}Q{x-88} {y-14} {x-66} {y-14}H{x+66}Q{x+88} {y-14} {x+88} {y+6}V{y+34}Q{x+66} {y+60} {x+44} {y+32}Q{x+20} {y+64} {x} {y+32}Q{x-20} {y+60} {x-44} {y+32}Q{x-66} {y+62} {x-88} {y+34}Z', RED)
    for u in (-44, 0, 44):
        p.line(f'M{x+u} {y-18}v-34', BLUE, 14)
        p.path(f'M{x+u} {y-110}Q{x+u+26} {y-74} {x+u} {y-60}Q{x+u-26} {y-74} {x+u} {y-110}Z', '#e09a34')


@painted
def fire_extinguisher(p):
    """it was only needed for a birthday cake"""
    c, black = '#bb3e34', '#4c4650'
    hose = smooth([(560, 150), (440, 116), (366, 170), (350, 300), (356, 520), (342, 700)])
    with relief(p, 50, 0.5, 0.6):
        p.line(hose, black, 46)
        p.path('M314 690H370L384 850H294Z', black)
    with relief(p, 50, 0.5, 0.6):
        p.path('M480 110L730 29Q760 40 740 76L560 150Z', black)
        p.path('M560 160L760 210Q780 240 740 256L560 230Z', black)
        p.path(box(500, 180, 140, 120, 20), STEEL)
    body = 'M400 400C400 300 470 270 570 270S740 300 740 400V900Q740 971 670 971H470Q400 971 400 900Z'
    tin(p, body, c, 200)
    p.path(box(396, 690, 348, 44, 14), black)
    p.path(oval(570, 200, 66, 66), polished(p))
    p.path(oval(570, 200, 50, 50), lt(CREAM, 0.3))
    p.line('M570 200L590 164', RED, 13)
    p.path(box(446, 400, 250, 250, 20), CREAM)
    _cake(p, 571, 530)
    worn(p, lt(STEEL, 0.1), (430, 930, 14), (700, 900, 10), (716, 360, 10))
