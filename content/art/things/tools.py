"""Tools, and what one mends things with."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from things import painted
from things.materials import (
    ASLANT, BLUE, BRASS, BRIGHT_GOLD, BRIGHT_RED, CREAM, INK, IRON, OAK, RED, STEEL, TEAL, ball, carved, lying, rivets, rounded, rusty, shaft, tin, worn,
    wrapped,
)

EARTH = '#64483a'


# ================================================================ from the shed
@painted
def shovel(p):
    """earth still sticks to it"""
    tf = 'translate(474,526) rotate(45) scale(.92)'
    shaft(p, [(396, 604, 94), (560, 440, 88), (750, 250, 84)], size=72)
    blade = 'M-216 176Q-218 124 -160 122H-70L-58 40H58L70 122H160Q218 124 216 176L200 400Q180 570 0 664Q-180 570 -200 400Z'
    c = '#93a6ad'
    with lying(p, 130, tf):
        p.path(blade, p.lin((0, lt(c, 0.25)), (0.5, c), (1, dk(c, 0.12)), to=(1, 0)))
        with p.group(clip=blade):
            p.path(smooth([(-230, 470), (-150, 430), (-80, 480), (-10, 420), (60, 470), (130, 400), (230, 430), (200, 720), (-200, 720)], True), EARTH)
    with p.group(tf=tf), p.group(clip=blade):
        soft(p, ribbon([(0, 70, 50), (0, 220, 60), (0, 370, 6)]), dk(c, 0.6), 0.5)
        p.line('M-214 176Q-212 142 -160 140H160Q212 142 214 176', lt(c, 0.6), 10, 0.7)
        for _ in range(34):
            x, y, s = p.r.uniform(-160, 160), p.r.uniform(440, 640), p.r.uniform(7, 16)
            p.path(oval(x, y, s, s * 0.8), p.r.choice((lt(EARTH, 0.25), dk(EARTH, 0.35))), 'opacity=".7"')
    with lying(p, 50, tf):
        p.path('M-34 -420L-150 -560V-610H-96V-570L0 -470L96 -570V-610H150V-560L34 -420V-330H-34Z', c)
    with lying(p, 70, tf):
        p.path(box(-146, -650, 292, 82, 38), '#a8503f')
    with p.group(tf=tf):
        rivets(p, (0, -380), (0, 110), r=13)


@painted
def pick(p):
    """its handle has cracked once"""
    shaft(p, [(240, 190, 110), (480, 450, 98), (740, 740, 102), (890, 906, 126)], size=84, n=14)
    wrapped(p, (520, 492), (660, 650), 114, '#d8c49c', 8)
    c = '#7f8f98'
    head = ribbon([(50, 612, 6), (96, 430, 72), (184, 274, 108), (290, 176, 126), (460, 90, 104), (720, 44, 6)])
    with relief(p, 96, 0.6, 0.5), rusty(p, 9):
        p.path(head, c)
        with p.group(clip=head):
            for x, y in ((60, 570), (690, 40)):
                soft(p, oval(x, y, 130, 130), '#c9d1d0', 0.9, 24)
        p.path(smooth([(176, 250), (262, 168), (390, 286), (300, 372)], True), dk(c, 0.12))
    with relief(p, 40, 0.3, 0.5):
        p.path(smooth([(196, 214), (224, 184), (256, 214), (226, 246)], True), lt(OAK, 0.2))


@painted
def axe(p):
    """with a notch for every winter"""
    shaft(p, [(440, 170, 120), (500, 320, 136), (590, 540, 130), (740, 760, 132), (880, 890, 172)], '#d2a873', 110, 16)
    for k in range(5):
        x, y = 596 + k * 27, 566 + k * 42
        p.line(f'M{x-48} {y+16}L{x+2} {y-10}', dk(OAK, 0.6), 11, 0.7)
        p.line(f'M{x-46} {y+26}L{x+4} {y}', lt(OAK, 0.7), 6, 0.7)
    red = '#d0443a'
    head = 'M468 34Q520 30 540 70L588 214Q590 244 556 254Q420 288 352 360Q300 420 268 530Q90 440 32 244Q180 208 268 140Q370 60 468 34Z'
    with relief(p, 130, 0.6, 0.5):
        p.path(head, red)
        with p.group(clip=head):
            p.path('M0 200L96 204Q150 380 330 500L268 560L0 400Z', lt(IRON, 0.35))
    with p.group(clip=head):
        soft(p, ribbon([(60, 230, 20), (130, 390, 34), (270, 520, 20)]), '#f2ece0', 0.6, 10)
    worn(p, lt(IRON, 0.1), (180, 236, 22), (250, 190, 13), (214, 380, 18), (500, 60, 16), (560, 210, 17), (330, 330, 12), (420, 90, 10))
    with relief(p, 40, 0.3, 0.5):
        p.path(smooth([(372, 92), (428, 66), (452, 92), (400, 124)], True), lt(OAK, 0.3))


@painted
def ladder(p):
    """one rung is tied on; mind it"""
    c = '#ddb47e'
    for k in range(5):
        y, w = 130 + k * 178, 190 + k * 11
        with relief(p, 50, 0.55, 0.5):
            p.path(box(500 - w, y, 2 * w, 56, 22), lt(c, 0.1), 'transform="rotate(5 500 500)"' if k == 2 else '')
        soft(p, oval(500, y + 12, w * 0.4, 10), lt(c, 0.7), 0.6, 4)
    for s in (-1, 1):
        carved(p, poly([(500 + s * u, v) for u, v in ((176, 30), (250, 30), (296, 968), (214, 968))]), c, 60)
    for x, y in ((285, 500), (728, 540)):
        for k in range(4):
            p.line(f'M{x-56} {y-26+k*22}L{x+56} {y-40+k*22}', dk(CREAM, 0.5), 20)
            p.line(f'M{x-56} {y-30+k*22}L{x+56} {y-44+k*22}', CREAM, 13)
    for x, y, t in ((262, 300, TEAL), (270, 340, TEAL), (752, 760, CREAM), (460, 676, TEAL), (500, 690, TEAL), (740, 210, CREAM)):
        p.path(oval(x, y, 17, 13), t, 'opacity=".85"')


@painted
def broom(p):
    """swept slanting by somebody who is always in a hurry"""
    straw, green = '#dcb04e', '#5f8a7c'
    shaft(p, [(430, 560, 60), (660, 330, 58), (962, 42, 62)], '#a9744c', 60)
    with relief(p, 60):
        p.path(ribbon([(800, 197, 64), (900, 101, 66), (958, 46, 66)]) + oval(954, 50, 34, 34), green)
    worn(p, '#b98558', (830, 176, 17), (856, 130, 12), (906, 108, 11))
    head = 'M372 500Q430 470 480 520Q540 574 500 630Q470 760 300 966Q240 960 190 900Q110 840 34 720Q250 600 372 500Z'
    with relief(p, 150, 0.55, 0.4), p.group(clip=head):
        p.path(head, straw)
        for k in range(15):
            t = k / 14
            u, v = 40 + t * 260, 716 + t * 256
            p.path(ribbon([(400 + t * 70, 530 + t * 70, 16), (300 + t * 90, 640 + t * 110, 24), (u + p.r.uniform(-14, 14), v + p.r.uniform(-22, 14), 10)], 4), mix(lt(straw, 0.25), '#a87a34', k * 7 % 10 / 10))
    with relief(p, 40):
        for k, c in enumerate(('#b8493c', '#b8493c')):
            p.line(f'M{322-k*54} {546+k*44}Q{420-k*40} {590+k*50} {470-k*30} {694+k*56}', c, 25)
        p.path(ribbon([(470, 520, 90), (430, 562, 130), (400, 592, 150)]), '#8a5a3c')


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
        p.path(box(-130, -74, 260, 148, 16), CREAM)
        p.path(smooth([(-70, 10), (-40, -22), (20, -30), (60, -34), (74, 0), (50, 30), (0, 26), (-50, 40)], True), '#a8604c')
        for k, q in enumerate((17, 12, 11, 10, 9)):
            p.path(oval(98 - k * k * 2, -36 + k * 23, q, q * 0.84), '#a8604c')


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
        p.path(box(-24, -26, 50, 60, 8), dk(OAK, 0.2))


@painted
def carpentry_saw(p):
    """it once met a nail"""
    c, steel = '#b5713f', '#b9cbc9'
    teeth = [(150 - k * 35 - k % 2 * 4, 214 - k * 4.6 - k % 2 * 44) for k in range(21) if k not in (9, 11)]
    blade = poly([(190, -170), (-570, -92), (-600, 96), *teeth[::-1], (200, 220)])
    with lying(p, 60, ASLANT), rusty(p, 6, 0.7):
        p.path(blade, steel)
    with p.group(tf=ASLANT), p.group(clip=blade):
        p.line('M190 -130L-560 -60', lt(steel, 0.7), 16, 0.6)
        p.path(oval(-530, -30, 22, 22), dk(steel, 0.6))
    outline = smooth([(90, -176), (230, -190), (390, -140), (486, -176), (560, -110), (548, -30), (566, 60), (540, 140), (460, 190), (380, 170), (270, 236), (180, 236), (120, 130), (160, 0)], True)
    grip = smooth([(270, 20), (330, 108), (448, 86), (466, 10), (424, -62), (300, -66)], True)
    with lying(p, 110, ASLANT):
        p.path(outline + grip, c)
    with p.group(tf=ASLANT):
        p.texture(outline + grip, 'grainV', 0.5)
        rivets(p, (190, -110), (210, 150), (226, 20), r=20)


@painted
def clamp(p):
    """holds together what was broken until the glue is dry"""
    c = '#789fa2'
    frame = 'M700 50Q760 60 760 130V250H600V190H370V700H620V650H800V830H330Q200 830 200 700V190Q200 50 340 46Z'
    with relief(p, 120, 0.6, 0.5):
        p.path(frame, c)
    for d in 'M300 230V690', 'M340 120H660':
        p.line(d, dk(c, 0.45), 30, 0.6)
    for y, h, tone in ((262, 80, '#c9955c'), (342, 84, '#b07a48')):
        with relief(p, 70):
            p.path(box(500, y, 330, h, 8), tone)
        p.texture(box(500, y, 330, h, 8), 'grainH', 0.5)
    with relief(p, 24, 0.3, 0.5):
        p.path('M500 336H830V350H790Q786 392 772 392Q758 390 756 350H610Q604 376 594 374Q584 372 582 350H500Z', CREAM)
    screw = box(656, 470, 88, 440)
    with relief(p, 80):
        p.path(screw, lt(IRON, 0.15))
    for k in range(6):
        p.line(f'M652 {506+k*28}L748 {488+k*28}', dk(IRON, 0.6), 11, 0.7)
    with relief(p, 80, 0.6, 0.5):
        p.path(box(610, 424, 180, 56, 22), lt(IRON, 0.15))
        p.path(box(596, 640, 210, 200, 36), c)
        p.path(box(640, 880, 120, 80, 24), lt(IRON, 0.1))
    with relief(p, 44):
        bar(p, [(470, 950, 38), (890, 886, 38)], IRON)
    for x, y in ((464, 950), (892, 884)):
        ball(p, x, y, 46, '#b4563f')
    worn(p, lt(IRON, 0.1), (260, 126, 20), (236, 420, 13), (350, 796, 17), (726, 92, 14), (640, 790, 13), (250, 740, 12))


@painted
def wrench(p):
    """a neighbour lends it, and mostly comes along"""
    c, tf = '#8aa2aa', 'translate(506,506) rotate(-45) scale(.9)'
    jaw = 'M-74 -230C-200 -290 -250 -420 -206 -540L-120 -640L-104 -470L0 -410L104 -470L120 -640L206 -540C250 -420 200 -290 74 -230L62 320H-62Z'
    with lying(p, 110, tf, 0.55, 0.5), rusty(p, 8, 0.66):
        p.path(jaw + oval(0, 450, 158, 158) + poly([(84 * math.cos(k * math.pi / 3), 450 + 84 * math.sin(k * math.pi / 3)) for k in range(6)]), c, 'fill-rule="evenodd"')
    with lying(p, 40, tf):
        p.path(box(-34, -190, 68, 470, 30), dk(c, 0.2))
    wrapped(p, (450, 450), (640, 640), 138, '#b9584a', 9)


# ================================================================ small parts
@painted
def gear(p):
    """has driven a cart; now it would like to rest"""
    c, n = '#86989d', 8
    at = lambda a, r: (500 + r * math.cos(a), 500 + r * math.sin(a))
    step = 2 * math.pi / n
    teeth = [at((k + q) * step, r) for k in range(n) for q, r in ((-0.28, 352), (-0.14, 466), (0.14, 466), (0.28, 352))]
    holes = ''.join(smooth([at(k * math.pi / 2 + a, r) for a, r in ((0.4, 130), (0.22, 244), (0.785, 262), (1.35, 244), (1.17, 130))], True) for k in range(4))
    with relief(p, 110, 0.6, 0.5), rusty(p, 12, 0.64):
        p.path(poly(teeth) + holes, c, 'fill-rule="evenodd" ' + rounded(c, 22))
    for r, tone in ((316, dk(c, 0.4)), (310, lt(c, 0.5))):
        p.line(oval(500, 500, r, r), tone, 9, 0.6)
    with relief(p, 70, 0.5, 0.5):
        p.path(oval(500, 500, 132, 132) + oval(500, 500, 58, 58), BRIGHT_RED, 'fill-rule="evenodd"')
    rivets(p, *(at(k * math.pi / 2 + 0.785, 94) for k in range(4)), r=15)


def _hexagon(p, x, w, h, c):
    """the head of a bolt, or a nut, from its side"""
    for y0, y1, tone in ((-h, -h * 0.46, lt(c, 0.3)), (-h * 0.46, h * 0.46, c), (h * 0.46, h, dk(c, 0.26))):
        bulge = (y1 - y0) * 0.07
        p.path(f'M{x+bulge:.0f} {y0:.0f}H{x+w-bulge:.0f}Q{x+w+bulge:.0f} {(y0+y1)/2:.0f} {x+w-bulge:.0f} {y1:.0f}H{x+bulge:.0f}Q{x-bulge:.0f} {(y0+y1)/2:.0f} {x+bulge:.0f} {y0:.0f}Z', tone, rounded(tone, 8))


@painted
def nut_and_bolt(p):
    """the one that was left over when everything was put together"""
    c, tf = '#93a9ad', 'translate(512,512) rotate(45) scale(.83)'
    with lying(p, 100, tf, 0.5, 0.5):
        p.path(box(-360, -96, 900, 192, 34), c)
        for k in range(12):
            p.line(f'M{-90+k*52} -100L{-110+k*52} 100', dk(c, 0.5), 20)
            p.line(f'M{-72+k*52} -100L{-92+k*52} 100', lt(c, 0.4), 9)
    for x, w, h in ((-560, 230, 250), (180, 210, 232)):
        with lying(p, 120, tf, 0.5, 0.5), rusty(p, 3 + w, 0.66):
            _hexagon(p, x, w, h, c)


def nail(p, x, y, turn, length=200):
    """x, y: its head"""
    with p.group(tf=f'translate({x},{y}) rotate({turn})'):
        shaft, head = f'M-12 0H12L11 {length-34}L0 {length}L-11 {length-34}Z', box(-32, -14, 64, 20, 8)
        p.path(shaft + head, INK, 'opacity=".4" filter="url(#b4)" transform="translate(6,8)"')
        for d in (shaft, head):
            p.path(d, p.lin((0, '#5c5d68'), (0.35, '#cfd0cf'), (1, '#565560'), to=(1, 0)))


@painted
def magnet(p):
    """nails cling to its bare ends"""
    d = 'M90 900V480A390 390 0 0 1 870 480V900H650V480A170 170 0 0 0 310 480V900Z'
    side = p.lin((0, lt(RED, 0.22)), (0.25, dk(RED, 0.1)), (0.6, dk(RED, 0.48)))
    for k in range(10, 0, -1):
        p.path(d, side, f'transform="translate({k*5},{-k*3})"')
    for x in (90, 650):
        p.path(poly(((x + 220, 740), (x + 270, 710), (x + 270, 870), (x + 220, 900))), dk(IRON, 0.5))
    with relief(p, 170, 0.55, 0.55):
        p.path(d, p.lin((0, lt(RED, 0.1)), (0.5, RED), (1, dk(RED, 0.16)), to=(0.8, 1)))
    p.texture(d, 'rough', 0.22)
    for x in (90, 650):
        end = f'M{x} 740Q{x+60} 730 {x+110} 742T{x+220} 738V900H{x}Z'
        with relief(p, 70, 0.55, 0.6):
            p.path(end, p.lin((0, lt(IRON, 0.4)), (1, IRON), to=(1, 0.4)))
        p.texture(end, 'grainH', 0.3)
    worn(p, lt(IRON, 0.1), (116, 620, 22), (108, 668, 12), (270, 170, 18), (660, 640, 14), (848, 560, 16), (560, 280, 11))
    for x, y, a in ((300, 876, -74), (250, 770, -118), (60, 760, -20), (630, 930, 100), (720, 790, 40), (906, 800, 16)):
        nail(p, x, y, a)


@painted
def hook(p):
    """of pure gold; the fisherman tied it himself"""
    with relief(p, 100, 0.55, 0.6):
        p.line(oval(330, 130, 74, 74), BRIGHT_GOLD, 62)
        bar(p, [(330, 210, 84), (330, 420, 96), (336, 660, 116), (420, 850, 136), (560, 890, 142), (710, 800, 130), (770, 640, 112), (790, 420, 8)], BRIGHT_GOLD)
        p.path('M800 500L726 640L610 500Q700 560 740 500Z', lt(BRIGHT_GOLD, 0.06))
    soft(p, ribbon([(304, 560, 4), (320, 700, 26), (420, 840, 22), (540, 864, 4)]), '#fff0bc', 0.7, 4)
    for k in range(5):
        p.line(f'M{436+k*60} {862+(14, 28, 24, 6, -30)[k]}q26 -40 50 -6', dk(BRIGHT_GOLD, 0.45), 11, 0.7)
    wrapped(p, (330, 270), (330, 450), 116, BRIGHT_RED, 7)
    ball(p, 330, 500, 58, '#5f9ea0')


@painted
def old_key(p):
    """iron, and nobody knows for which door; the wool is to remember it by"""
    c, tf = '#8d9ba3', 'translate(478,508) rotate(45) scale(.97)'
    with lying(p, 70, tf), rusty(p, 4):
        for x, y in ((0, -510), (-140, -330), (140, -330)):
            p.line(oval(x, y, 102, 102), c, 68)
        p.path(box(-40, -300, 80, 850, 32), c)
        p.path('M20 240H196V326H112V368H196V460H20Z', c)
        for y, w in ((-220, 80), (-150, 62), (166, 58)):
            p.path(box(-w, y, w * 2, 46, 22), lt(c, 0.14))
    red = '#cc4238'
    with relief(p, 34, 0.5, 0.5):
        p.line('M700 250Q650 170 740 180Q800 200 740 262Q700 330 716 420M740 262Q800 320 790 390', red, 30)
        p.path(oval(738, 262, 32, 30), lt(red, 0.1))


def rope(p, points, c):
    """laid of three strands"""
    with relief(p, 110, 0.5, 0.45):
        p.path(ribbon(points), c)
    line = curve(points, 12)
    with p.group(clip=ribbon(points)):
        for k in range(3, len(line) - 6, 7):
            (x, y, w), (u, v, _) = line[k], line[k + 5]
            way = math.hypot(u - x, v - y) or 1
            s, t = (v - y) / way * w * 0.55, (x - u) / way * w * 0.55
            for dx, tone, op in ((0, dk(c, 0.5), 0.6), (9, lt(c, 0.5), 0.45)):
                p.line(f'M{x+s+dx:.0f} {y+t+dx:.0f}Q{(x+u)/2+s*.2+dx:.0f} {(y+v)/2+t*.2+dx:.0f} {u-s+dx:.0f} {v-t+dx:.0f}', tone, 9, op)


@painted
def knot(p):
    """a sailor's child has learned it today"""
    red, blue = '#bd4a42', '#6fa6bf'
    up = [(394, 860, 104), (462, 740, 104), (446, 610, 104), (340, 460, 106), (302, 330, 106), (370, 214, 104), (500, 190, 100), (630, 214, 104), (698, 330, 106), (660, 460, 106), (554, 610, 104), (538, 740, 104), (636, 962, 110)]
    down = [(384, 34, 110), (428, 250, 104), (424, 390, 104), (330, 520, 104), (310, 640, 106), (390, 740, 104), (500, 764, 100), (610, 740, 104), (690, 640, 106), (670, 520, 104), (576, 390, 104), (572, 250, 104), (620, 130, 108)]
    for x, y, a, c in ((620, 130, -1.05, blue), (394, 860, 2.1, red)):  # frayed
        for k in range(7):
            b = a + (k - 3) * 0.16
            u, v = x - math.sin(a) * (k - 3) * 16, y + math.cos(a) * (k - 3) * 16
            p.path(ribbon([(u, v, 22), (u + math.cos(b) * 60, v + math.sin(b) * 60, 14), (u + math.cos(b) * 84, v + math.sin(b) * 84, 3)]), (lt(c, 0.2), dk(c, 0.12))[k % 2])
    rope(p, up, red)
    rope(p, down, blue)
    with p.group(clip=oval(348, 480, 130, 130) + oval(652, 480, 130, 130)):
        rope(p, up, red)
    for x, y, u, v, c in ((560, 130, 670, 190, red), (350, 790, 470, 850, blue)):
        with relief(p, 30):
            p.line(f'M{x} {y}L{u} {v}', c, 34)


# ================================================================ from the sewing box
@painted
def scissors(p):
    """one handle has been wound with yarn"""
    steel = '#a3b1b4'
    for s in (1, -1):
        tone = lt(steel, 0.3 if s < 0 else 0.06)
        with relief(p, 80, 0.5, 0.5):
            p.path(f'M{500+s*100} 400L{500-s*30} 590L{500-s*236} 970Q{500-s*276} 900 {500-s*226} 780L{500-s*60} 430L{500+s*30} 340Z', tone, f'stroke="{tone}" stroke-width="34" stroke-linejoin="round"')
        p.line(f'M{500+s*16} 490L{500-s*222} 930', '#f2efe2', 10, 0.8)
        with relief(p, 66, 0.5, 0.45):
            p.line(f'M{500+s*50} 400L{500+s*150} 320', RED, 90)
            p.line(f'M{500+s*150} 300C{500+s*90} 150 {500+s*190} 40 {500+s*310} 50S{500+s*450} 200 {500+s*380} 300S{500+s*200} 390 {500+s*150} 300Z', RED, 72)
    ball(p, 500, 470, 36, BRASS)
    grip = curve([(812, 50), (880, 80), (914, 140), (914, 220), (884, 300)], 5)
    with relief(p, 70, 0.5, 0.45):
        bar(p, [(x, y, 88) for x, y in grip[::4]], CREAM)
    for (x, y), (u, v) in zip(grip[1:], grip[2:]):
        q = 40 / math.hypot(u - x, v - y)
        p.line(f'M{x-(v-y)*q:.0f} {y+(u-x)*q:.0f}L{x+(v-y)*q:.0f} {y-(u-x)*q:.0f}', BLUE, 9, 0.8)


@painted
def sewing_needle(p):
    """his finest: it has sewn on every button of the town"""
    blue = '#4f86aa'
    thread = [(800, 230), (640, 130), (480, 190), (470, 330), (640, 440), (850, 520), (900, 690), (760, 800), (640, 790)]
    with relief(p, 30, 0.5, 0.5):
        p.line(smooth(thread), blue, 32)
    with relief(p, 56, 0.6, 0.6):
        p.path(ribbon([(40, 966, 4), (300, 690, 50), (600, 390, 72), (780, 206, 92), (880, 108, 100), (950, 44, 40)]) + smooth([(736, 282), (740, 244), (830, 150), (866, 134), (862, 172), (772, 272)], True), '#aeb9bd', 'fill-rule="evenodd"')
    p.line('M800 222L862 264', blue, 32)
    with relief(p, 70, 0.5, 0.5):
        p.path(oval(600, 800, 128, 124), '#c85a48')
    p.line(oval(600, 800, 92, 88), dk(BRIGHT_RED, 0.35), 13, 0.7)
    for x, y in ((566, 766), (634, 766), (566, 834), (634, 834)):
        p.path(oval(x, y, 17, 17), '#5a2a2c')
    p.line('M566 766L634 834M634 766L566 834', blue, 18)


@painted
def safety_pin(p):
    """the jumper is still looking for it"""
    c = '#7b9cab'
    with lying(p, 46, ASLANT):
        p.path(ribbon([(-556, -64, 46), (-200, -110, 50), (200, -104, 50), (420, -76, 50)]), c)
        p.path(ribbon([(-556, 54, 46), (-200, 104, 48), (200, 100, 46), (440, 50, 34)]), lt(c, 0.12))
        p.line(oval(-562, -4, 64, 64), c, 50)
    with lying(p, 90, ASLANT):
        p.path('M330 -126Q360 -156 470 -148Q634 -120 636 0Q630 114 510 120Q420 116 400 70L360 30Q440 20 470 0Q440 -30 350 -40Z', dk(c, 0.08))
    with relief(p, 26):
        p.line('M130 770Q250 800 240 880Q210 960 150 900Q110 850 190 820Q290 800 320 900Q330 950 390 930', '#c2483a', 24)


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


def _strands(p, turn, shift, n, bend, c, gap=46):
    """side by side around the ball, on top of those below"""
    with p.group(tf=f'translate(500,440) rotate({turn})'):
        soft(p, f'M-440 {shift-40}Q0 {shift+bend*2-50} 440 {shift-40}V{shift+n*gap}Q0 {shift+n*gap+bend*1.4:.0f} -440 {shift+n*gap}Z', dk(c, 0.75), 0.75, 10)
        for k in range(n):
            d = f'M-440 {shift+k*gap}Q0 {shift+k*gap+bend*(2-k/n*.6):.0f} 440 {shift+k*gap}'
            p.line(d, dk(c, 0.42), gap)
            p.line(d, c, gap * 0.76)
            p.line(d, dk(c, 0.3), gap * 0.3, 0.45, 'stroke-dasharray="3 24"')


@painted
def yarn(p):
    """a cat has had its end"""
    c = '#c44470'
    end = smooth([(190, 640), (120, 760), (110, 880), (230, 940), (430, 936), (640, 900), (800, 890), (880, 930), (850, 975), (780, 960)])
    with relief(p, 34):
        p.line(end, lt(c, 0.16), 34)
        for u, v in ((-50, -24), (-54, 8), (-34, 30)):
            p.line(f'M786 962l{u} {v}', lt(c, 0.16), 11)
    p.line(end, dk(c, 0.4), 8, 0.5, 'stroke-dasharray="3 22"')
    ball_ = oval(500, 440, 412, 412)
    with relief(p, 420, 0.5, 0.3):
        p.path(ball_, dk(c, 0.5))
        with p.group(clip=ball_):
            for k, (turn, shift, n, bend) in enumerate(((10, -150, 9, -30), (-70, -420, 9, -190), (74, -420, 8, -200), (15, 110, 8, 170), (-48, 60, 6, 130), (62, 50, 5, 90), (-30, -210, 6, -110))):
                _strands(p, turn, shift, n, bend, mix(c, lt(c, 0.4), (k * 2 % 5) * 0.07))
