"""What belongs to a bath, and to the barber."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from things import painted
from things.materials import BRASS, BRIGHT_RED, CREAM, INK, MINT, SILVER, STRING, heart, lit, lying, rivets, solid, stitches, tin
from things.nature import CHINA

SKIN, PINE = '#e6b28c', '#c88f56'


@painted
def bathtub(p):
    """taken"""
    with relief(p, 40, 0.5, 0.6):
        p.line('M880 420V110Q880 50 810 50Q740 50 740 120', BRASS, 30)
        p.path('M680 190Q680 116 740 116T800 190Z', BRASS)
    for x, y in ((700, 212), (744, 236), (784, 208), (716, 262)):
        p.line(f'M{x} {y}v26', '#a9cbd8', 13)
    for x in (230, 760):
        with relief(p, 60, 0.55, 0.5):
            bar(p, [(x, 830, 90), (x + (-30 if x < 500 else 30), 900, 56), (x + (-50 if x < 500 else 50), 940, 66)], BRASS)
    with relief(p, 90, 0.4, 0.4):
        for x, side in ((650, -1), (778, 1)):
            p.path(limb([(x, 540, 84), (x, 404, 104)]) + ''.join(oval(x + side * u, v - 36, r, r * 1.2) for u, v, r in ((-36, 374, 23), (-4, 366, 16), (20, 374, 14), (39, 386, 13), (54, 402, 12))), SKIN)
    with relief(p, 90, 0.4, 0.35, '#5a7086'):
        p.path(''.join(oval(x, y, r, r) for x, y, r in ((180, 470, 70), (270, 420, 84), (370, 440, 76), (460, 400, 72), (550, 450, 74), (330, 350, 54), (620, 480, 50), (420, 330, 36), (860, 490, 50))), '#e3ecea')
    for x, y, r in ((250, 390, 20), (450, 380, 17), (340, 330, 13), (560, 430, 15)):
        p.line(oval(x, y, r, r), '#a9cbd8', 7, 0.8)
    tub = 'M60 500H930C930 700 880 860 740 870H270C120 860 60 700 60 500Z'
    with relief(p, 290, 0.5, 0.35, '#4e4e68'):
        p.path(tub, CHINA)
    with relief(p, 50, 0.5, 0.45):
        p.path(box(24, 470, 950, 62, 31), CHINA)
    p.line('M110 640Q130 760 210 810', '#fffaee', 20, 0.5)
    p.path(oval(620, 690, 24, 17) + oval(654, 706, 11, 9), '#6f6a70', 'opacity=".7"')


@painted
def bucket(p):
    """of tin, painted blue long ago, with a rope to carry it"""
    blue, tin = '#5b8fae', '#a9b3b4'
    d = 'M76 170L190 880Q194 910 230 920Q500 980 770 920Q806 910 810 880L924 170Z'
    with relief(p, 330, 0.5, 0.35):
        p.path(d, p.lin((0, dk(blue, 0.12)), (0.25, lt(blue, 0.25)), (0.55, blue), (1, dk(blue, 0.4)), to=(1, 0)))
    with p.group(clip=d):
        for y, q in ((340, 40), (800, 0), (866, 0)):
            with relief(p, 36, 0.6, 0.6):
                p.line(f'M{80+q} {y}Q500 {y+110} {920-q} {y}', blue, 26)
        for _ in range(34):  # where it was knocked, the tin shows
            a, y = p.r.uniform(-1, 1), p.r.choice((330, 350, 800, 880, 890, 250))
            x, s = 500 + a * 370, p.r.uniform(8, 26)
            p.path(smooth([(x - s, y + 60 * (1 - a * a)), (x, y - s * 0.6 + 60 * (1 - a * a)), (x + s * 1.2, y + 60 * (1 - a * a)), (x + s * 0.2, y + s * 0.7 + 60 * (1 - a * a))], True), tin, 'opacity=".85"')
    p.texture(d, 'rough', 0.22)
    with relief(p, 40):
        p.path(oval(500, 170, 446, 130), tin)
    p.path(oval(500, 176, 404, 104), p.lin((0, '#4f5c66'), (1, '#93a0a4')))
    rope = curve([(96, 260), (150, 420), (330, 560), (540, 590), (740, 520), (870, 380), (904, 260)], 8)
    p.line(smooth([(x + 14, y + 34) for x, y in rope]), SHADE, 40, 0.35, 'filter="url(#b10)"')
    with relief(p, 50):
        p.line(smooth(rope), STRING, 50)
        for x in (96, 904):
            p.path(oval(x, 262, 50, 54), STRING)
    for (x, y), (u, v) in zip(rope[1:-1:2], rope[3::2]):
        a = math.atan2(v - y, u - x) + 0.9
        p.line(f'M{x-math.cos(a)*24:.0f} {y-math.sin(a)*24:.0f}L{x+math.cos(a)*24:.0f} {y+math.sin(a)*24:.0f}', dk(STRING, 0.5), 9, 0.6)


def _hole(p, x, y, r, flat, c):
    p.path(oval(x + r * 0.1, y + r * 0.12, r * 1.08, r * flat * 1.1), lt(c, 0.45))
    p.path(oval(x, y, r, r * flat), p.lin((0, dk(c, 0.6)), (1, dk(c, 0.26))))


@painted
def sponge(p):
    """somebody still lives in it"""
    c = '#ecc748'
    top = [(36, 500), (180, 420), (330, 360), (420, 210), (560, 175), (760, 210), (930, 320), (965, 440), (900, 510), (760, 530), (650, 620), (560, 710), (420, 736), (250, 690), (90, 600)]
    d = smooth(top[:8] + [(966, 600), (880, 664), (750, 670), (650, 770), (560, 890), (400, 908), (250, 860), (90, 760), (44, 640)], True)
    with relief(p, 200, 0.5, 0.4):
        p.path(d, dk(c, 0.2))
    with p.group(clip=d):
        for _ in range(26):
            x, y = p.r.uniform(40, 960), p.r.uniform(560, 880)
            _hole(p, x, y, p.r.uniform(12, 30), 1.25, dk(c, 0.2))
    with relief(p, 60, 0.25, 0.5):
        p.path(smooth(top, True), p.lin((0, lt(c, 0.22)), (1, c)))
    with p.group(clip=smooth(top, True)):
        for k in range(70):
            x, y = 60 + k * 137 % 880, p.r.uniform(190, 730)
            _hole(p, x, y, p.r.uniform(7, 14) if k % 3 else p.r.uniform(20, 36), 0.6, c)
    _hole(p, 400, 520, 116, 0.62, c)
    for x in (362, 438):
        p.path(oval(x, 520, 30, 34), '#f2ead6')
        p.path(oval(x + 8, 514, 14, 17), INK)


def froth(p, x, y, w, h):
    """a heap of bubbles"""
    with relief(p, 60, 0.4, 0.3):
        for k in range(26):
            q, r = k / 26, p.r.uniform(0.17, 0.36) * h
            u, v = x + p.r.uniform(-1, 1) * w * (1 - q), y - h * q
            p.path(oval(u, v, r, r), p.rad((0, '#f8f2e8'), (0.6, '#e9e6de'), (1, '#bccaca'), at=(0.4, 0.36, 0.66)))


@painted
def soap(p):
    """wet, with a clover stamped into it"""
    c = '#d98f93'
    with p.group(tf='rotate(-12 500 500)'):
        with relief(p, 200, 0.5, 0.4):
            p.path(box(80, 250, 840, 500, 190), dk(c, 0.16))
        with relief(p, 90, 0.3, 0.5):
            p.path(box(90, 236, 820, 410, 170), p.lin((0, lt(c, 0.32)), (1, c), to=(0.6, 1)))
        p.line(box(150, 286, 700, 306, 130), dk(c, 0.4), 10, 0.35)
        p.line(box(154, 291, 700, 306, 130), lt(c, 0.7), 8, 0.6)
        for dx, tone in ((-5, dk(c, 0.45)), (6, lt(c, 0.75)), (0, mix(c, lt(c, 0.3), 0.3))):
            with p.group(tf=f'translate({500+dx},{440+dx}) scale(1.2,.9)'):
                for k in range(4):
                    with p.group(tf=f'rotate({45+90*k})'):
                        p.path('M0 -8C-70 -50 -76 -130 -34 -134Q-8 -134 0 -108Q8 -134 34 -134C76 -130 70 -50 0 -8Z', tone)
    froth(p, 210, 880, 170, 150)
    for x, y, r in ((330, 740, 74), (790, 270, 92), (890, 370, 58), (690, 212, 50), (910, 250, 34)):
        p.path(oval(x, y, r, r), p.rad((0, '#f6ece4/.12'), (0.62, '#e8dce2/.3'), (0.86, '#a9bfcc/.8'), (1, '#e4e6e6/.95')))
        soft(p, ribbon([(x - r * 0.6, y, 2), (x - r * 0.5, y - r * 0.4, r * 0.24), (x - r * 0.1, y - r * 0.66, 2)]), '#fffaee', 0.8, 2)


@painted
def lotion_bottle(p):
    """smells of lavender"""
    with relief(p, 56, 0.5, 0.5):
        p.path('M390 60H610Q640 60 640 90V130H390L310 150Q270 150 270 110Q300 66 390 60Z', '#66797c')
        p.path(box(470, 120, 70, 110) + box(400, 200, 210, 100, 20), '#66797c')
    d = 'M380 290H630Q760 330 760 470V880Q760 966 680 966H330Q250 966 250 880V470Q250 330 380 290Z'
    with relief(p, 260, 0.5, 0.45):
        p.path(d, lit(p, MINT))
    soft(p, ribbon([(300, 460, 6), (294, 620, 34), (300, 860, 6)]), '#e6f4e8', 0.5, 4)
    solid(p, oval(515, 640, 176, 210), CREAM, 40)
    with relief(p, 26, 0.4, 0.4):
        for x, lean in ((440, -50), (515, 0), (590, 50)):
            p.line(f'M515 800Q515 700 {x} 600', '#6f8f5c', 13)
            for k in range(6):
                u, v = x + lean * k * 0.13, 610 - k * 27
                p.path(oval(u - 13, v, 15, 13) + oval(u + 13, v - 6, 15, 13), '#8a78b4')
    p.line('M470 780Q515 806 560 780', BRIGHT_RED, 17)


@painted
def toothbrush(p):
    """ready: it is bedtime"""
    c, tf = '#d98c48', 'translate(480,520) rotate(-45) scale(.93)'
    with lying(p, 60, tf, 0.45, 0.4):
        for k in range(8):
            p.path(box(300 + k * 38, -150 + (k % 2) * 10, 34, 130, 10), ('#e9eee8', '#7fb0b8')[k in (3, 4)])
    with lying(p, 70, tf, 0.5, 0.5):
        p.path(limb([(-590, 20, 100), (-420, 24, 122), (-200, 10, 108), (60, 0, 78), (240, -6, 76), (330, 0, 92), (590, 0, 88)]) + oval(-590, 20, 50, 50), c)
    with lying(p, 60, tf, 0.4, 0.45):
        bar(p, [(330, -164, 44), (430, -184, 74), (540, -180, 64), (600, -200, 10)], '#f3efe2')
        p.path(ribbon([(330, -172, 4), (430, -198, 20), (540, -192, 18), (600, -202, 2)]), BRIGHT_RED)
    with p.group(tf=tf):
        p.line('M-480 24H-260', lt(c, 0.5), 22, 0.7)
        p.path(oval(-560, 20, 15, 15), dk(c, 0.6))


def _mountains(p):
    """and a tent, in crayon"""
    blue, red = '#4d7f9a', '#b9503f'
    p.line('M236 690L380 500L470 620L540 540L640 700', blue, 19, 0.9)
    p.line('M230 712Q440 760 646 716M260 790Q330 770 400 800T560 800', blue, 17, 0.8)
    p.line(oval(566, 392, 42, 42) + 'M566 320V296M496 392H470M636 392H660M516 342L498 324M616 342L634 324', '#d89a3c', 18, 0.95)
    p.line('M330 700L376 620L424 706Z', red, 18, 0.9)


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


@painted
def razor(p):
    """and the beard is gone"""
    tf = 'translate(470,530) rotate(45)'
    with lying(p, 90, tf, 0.5, 0.5):
        p.path('M-36 -200L-50 480Q-56 610 0 610T50 480L36 -200Z', PINE)
        p.path(box(-44, -230, 88, 70, 20) + box(-54, 420, 108, 30, 12), SILVER)
    with p.group(tf=tf):
        p.texture('M-36 -160L-50 410H50L36 -160Z', 'grainV', 0.5)
    with lying(p, 90, tf, 0.5, 0.5):
        p.path('M-60 -220Q0 -300 60 -220L40 -190H-40Z', SILVER)
        p.path(box(-230, -430, 460, 210, 50), SILVER)
    with p.group(tf=tf):
        p.path(box(-200, -400, 400, 150, 20), '#66707a')
        for y in (-372, -324, -276):
            p.line(f'M-180 {y}H180', lt(SILVER, 0.5), 22)
    with relief(p, 70, 0.4, 0.4, '#5a7086'):
        p.path(''.join(oval(x, y, r, r) for x, y, r in ((560, 130, 50), (610, 90, 54), (660, 130, 46), (590, 170, 40), (690, 80, 34), (640, 190, 30))), '#f0efe6')


@painted
def hair_pick(p):
    """has met its master: one tooth is gone"""
    c, tf = '#5c4a4c', 'translate(446,554) rotate(45) scale(.92)'
    with lying(p, 60, tf, 0.5, 0.55):
        for k in range(8):
            x, tip = -196 + k * 56, (-566, -290)[k == 5]
            p.path(f'M{x-19} -40L{x-12} {tip}Q{x} {tip-34} {x+12} {tip}L{x+19} -40Z', c)
        p.path('M-226 -70H226Q240 90 130 170Q90 220 100 330Q170 420 130 520Q90 600 0 600T-130 520Q-170 420 -100 330Q-90 220 -130 170Q-240 90 -226 -70Z', c)
    with p.group(tf=tf):
        for points in ([(-190, 0, 4), (-60, 60, 40), (60, 20, 30), (190, 60, 4)], [(-60, 200, 4), (10, 250, 34), (40, 330, 4)]):
            p.path(ribbon(points), '#b9784a', 'filter="url(#b4)" opacity=".55"')
        for d, tone in ((-5, dk(c, 0.6)), (5, lt(c, 0.5)), (0, '#d9a860')):
            heart(p, d, 460 + d, 0.13, tone)


@painted
def barber_pole(p):
    """the moustache is the barber's own"""
    steel, red, blue = '#b9b8b0', '#bf4038', '#4c7bad'
    tube = 'M330 220H670V780H330Z'
    with relief(p, 260, 0.55, 0.4):
        p.path(tube, CREAM)
        with p.group(clip=tube):
            for k in range(7):
                p.line(f'M260 {250+k*130}L740 {20+k*130}', (red, blue)[k % 2], 64)
    for y, h in ((180, 70), (750, 70)):
        tin(p, box(284, y, 432, h, 30), steel, 60, (1, 0))
    tin(p, 'M316 184Q310 40 500 34Q690 40 684 184Z', steel, 150, (1, 0))
    tin(p, 'M316 816Q310 960 500 968Q690 960 684 816Z', steel, 150, (1, 0))
    with relief(p, 40):
        p.path(oval(500, 490, 150, 92), BRASS)
    p.path(oval(500, 490, 130, 74), CREAM)
    for s in (-1, 1):
        p.path(ribbon([(500, 484, 34), (500 + s * 44, 500, 48), (500 + s * 84, 496, 26), (500 + s * 104, 462, 4)]), '#5a3c34')
    rivets(p, (310, 215), (690, 215), (310, 785), (690, 785), r=10)
