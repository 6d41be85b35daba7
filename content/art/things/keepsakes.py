"""What collections are made of: keepsakes that somebody has carved, enamelled, sewn or kept in a drawer, each with its story."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve
from figures.brush import ribbon as band
from things import painted
from things.barn import lying, rusty, wrapped
from things.gadgets import ball, polished, rivets
from things.signs import BLUE, GOLD, GREEN, HEART, INK, PAPER, PINE, RED, SILVER, bow, clover, heart, rounded, solid, star

ROSE, ICE, CORAL = '#d4708c', '#a9cbd8', '#dc8468'
HOOK = 'M330 230V640C330 960 770 960 770 640V520'


# ================================================================ wishes
@painted
def glowing_star(p):
    """a cushion with a pocket for the wish"""
    c, lining = '#edc04c', '#7ba6c0'
    for k in range(5):
        with p.group(tf=f'translate(500,530) rotate({36+72*k})'):
            solid(p, 'M0 -330Q44 -400 0 -490Q-44 -400 0 -330Z', lt(GOLD, 0.1), 50)
    outline = [(500 + r * math.sin(k * math.pi / 5), 530 - r * math.cos(k * math.pi / 5)) for k, r in enumerate((430, 242) * 5)]
    with relief(p, 300, 0.5, 0.45):
        p.path(poly(outline), c, rounded(c, 90))
    p.texture(poly(outline), 'cloth', 0.3)
    p.line(poly([(500 + (x - 500) * 0.9, 530 + (y - 530) * 0.9) for x, y in outline]), '#fff0c4', 13, 0.9, 'stroke-dasharray="30 24"')
    with lying(p, 50, 'translate(540,500) rotate(14)'):
        p.path(box(-44, -110, 88, 210, 34), PAPER)
        p.path(box(-48, -70, 96, 28, 8), RED)
    solid(p, 'M390 510Q500 540 610 510V620Q600 700 500 710Q400 700 390 620Z', lining, 70)
    p.line('M412 544Q500 570 588 544', PAPER, 11, 0.9, 'stroke-dasharray="22 18"')


@painted
def ringed_planet(p):
    """turned out of wood; its maker thought that it must be cold out there"""
    c, tilt = '#dfb27c', 'translate(500,530) rotate(20)'
    ring = oval(0, 0, 500, 128) + oval(0, 0, 350, 70)
    halves = [box(-520, y, 1040, 200) for y in (-200, 0)]

    def half(d):
        with lying(p, 50, tilt, 0.5, 0.5), p.group(clip=d):
            p.path(ring, '#6d9cae', 'fill-rule="evenodd"')
            p.line(oval(0, 0, 440, 104), PAPER, 18, 0.8)

    half(halves[0])
    disc = oval(0, 0, 256, 256)
    with lying(p, 300, tilt, 0.55, 0.4):
        p.path(disc, c)
        with p.group(clip=disc):
            for y, w, tone in ((-190, 60, '#c98a5c'), (-90, 36, PAPER), (-20, 50, '#c98a5c'), (90, 44, '#b8704e'), (150, 20, PAPER), (210, 60, '#c98a5c')):
                p.line(f'M-300 {y}Q0 {y+64} 300 {y}', tone, w, 0.85)
    with p.group(tf=tilt):
        p.texture(disc, 'grainH', 0.35)
        with p.group(clip=disc):
            soft(p, 'M-300 20Q0 150 300 20V90Q0 220 -300 90Z', '#4a2c2c', 0.4)
    half(halves[1])
    with lying(p, 80, 'translate(566,290) rotate(16)', 0.5, 0.45):
        p.path('M-116 30C-120 -90 -50 -130 0 -130S120 -90 116 30Z', RED)
        p.line('M-116 30Q0 64 116 30', lt(RED, 0.3), 56)
        p.path(oval(0, -140, 42, 40), PAPER)


@painted
def comet(p):
    """in a hurry: its ribbons hardly keep up"""
    strips = (
        ('#7ba6c0', [(210, 700, 60), (330, 470, 96), (520, 330, 100), (640, 150, 96), (750, 54, 84)]),
        ('#c9dfe2', [(330, 830, 60), (560, 700, 96), (700, 500, 100), (850, 430, 96), (940, 290, 84)]),
        (GOLD, [(230, 740, 60), (390, 540, 100), (560, 440, 106), (700, 230, 100), (870, 90, 90)]),
        ('#5f88ac', [(290, 800, 60), (480, 640, 100), (640, 480, 106), (800, 360, 100), (950, 160, 90)]),
    )
    for c, points in strips:
        soft(p, band(points), '#2c3450', 0.35, 10)
        with relief(p, 70, 0.5, 0.5):
            p.path(band(points), c)
    for x, y, r in ((480, 470, 34), (640, 300, 28), (790, 170, 32), (560, 580, 26), (740, 420, 32), (880, 270, 26)):
        p.path(star(x, y, r), PAPER, rounded(PAPER, 8))
    with relief(p, 230, 0.5, 0.45):
        p.path(oval(222, 782, 196, 196), ICE)
    p.path(star(216, 790, 128), PAPER, rounded(PAPER, 26))
    for x in (184, 250):
        p.path(oval(x, 782, 13, 18), INK)
    p.line('M196 824Q216 842 238 824', INK, 11)


@painted
def satellite(p):
    """somebody waves out of it"""
    tf = 'translate(500,500) rotate(20)'
    with lying(p, 50, tf):
        p.path(box(-420, -16, 840, 32), SILVER)
        for x in (-496, 196):
            p.path(box(x, -136, 300, 272, 22), lt(SILVER, 0.1))
    with p.group(tf=tf):
        for x in (-496, 196):
            for k in range(6):
                p.path(box(x + 18 + k % 3 * 91, -118 + k // 3 * 122, 82, 113, 8), p.lin((0, '#78a9ae'), (0.5, '#3f737e'), (1, '#2f5668'), to=(1, 1)))
    with lying(p, 120, tf):
        p.path(box(-140, -190, 280, 370, 50), GOLD)
        p.path(box(-148, -120, 296, 34, 14) + box(-148, 80, 296, 34, 14), dk(GOLD, 0.2))
        p.path(box(-14, -290, 28, 110), SILVER)
    p.path(oval(514, 500, 104, 104), polished(p))
    glass = oval(514, 500, 80, 80)
    p.path(glass, '#3d5a70')
    with p.group(clip=glass):
        p.path(oval(490, 568, 56, 74), RED)
        p.path(oval(486, 500, 40, 40), '#e8bf94')
        p.path('M446 496Q450 456 486 456T526 496Q486 476 446 496Z', '#7a4636')
        bar(p, [(520, 590, 32), (566, 540, 28), (566, 506, 26)], RED)
        p.path(oval(564, 476, 20, 23), '#e8bf94')
        for x in (472, 498):
            p.path(oval(x, 504, 6, 8), INK)
    with lying(p, 100, 'translate(330,690) rotate(-50)'):
        p.line('M0 -160V40', SILVER, 30)
        p.path('M-170 -40Q0 -90 170 -40C150 90 80 130 0 130S-150 90 -170 -40Z', PAPER)
        p.path(oval(0, -44, 164, 42), dk(PAPER, 0.2))
    ball(p, 614, 214, 34, RED)


# ================================================================ the sky at home
@painted
def sun(p):
    """carved for Sundays, when nobody has to get up"""
    with relief(p, 90, 0.5, 0.5):
        for k in range(16):
            with p.group(tf=f'translate(500,500) rotate({k*22.5})'):
                p.path('M-74 -250L0 -476L74 -250Z' if k % 2 == 0 else 'M-40 -250C-70 -320 10 -340 -16 -420C60 -370 70 -300 44 -250Z', (GOLD, '#d98a44')[k % 2], rounded((GOLD, '#d98a44')[k % 2], 12))
    with relief(p, 260, 0.45, 0.45):
        p.path(oval(500, 500, 282, 282), '#ecc057')
    p.texture(oval(500, 500, 282, 282), 'grainV', 0.3)
    p.line(oval(500, 500, 246, 246), '#c4763c', 13, 0.6)
    for s in (-1, 1):
        soft(p, oval(500 + s * 140, 560, 50, 40), '#d8603c', 0.5)
        p.line(f'M{500+s*60} 470Q{500+s*104} 416 {500+s*148} 470', '#7a4230', 22)
    p.line('M420 574Q500 654 580 574', '#7a4230', 22)
    p.path('M500 490Q526 540 500 556Q474 540 500 490Z', '#c4763c', 'opacity=".7"')


@painted
def rainbow(p):
    """cords wrapped with wool"""
    for k, c in enumerate(('#c4564a', '#de9550', '#e8c66c', '#7fa36c', '#6795b4')):
        r, foot = 404 - k * 66, 830 - k * 16
        arch = f'M{500-r} {foot}V450A{r} {r} 0 0 1 {500+r} 450V{foot}'
        with relief(p, 30, 0.5, 0.4):
            for x in (500 - r, 500 + r):
                for i in range(-3, 4):
                    p.line(f'M{x+i*7} {foot}Q{x+i*9} {foot+60} {x+i*12} {foot+112+10*math.sin(i*2+k)}', (c, lt(c, 0.2))[i % 2], 13)
        with relief(p, 66, 0.55, 0.45):
            p.line(arch, c, 66)
        for shift, tone in ((0, dk(c, 0.5)), (5, lt(c, 0.5))):
            p.path(arch, 'none', f'stroke="{tone}" stroke-width="62" stroke-dasharray="4 13" stroke-dashoffset="{shift}" opacity=".4"')
        for x in (500 - r, 500 + r):
            with relief(p, 30, 0.5, 0.5):
                p.line(f'M{x-26} {foot}H{x+26}M{x-26} {foot+20}H{x+26}', PAPER, 20)


@painted
def snowflake(p):
    """cut out of glass"""
    def kite(x, y, turn, long, wide):
        for side in (-1, 1):
            light = math.sin(math.radians(turn) + (0 if side > 0 else math.pi) - 0.66)
            p.path(f'M{x} {y}L{x+side*wide} {y-long*.6:.0f}L{x} {y-long}Z', lt(ICE, -0.8 * light) if light < 0 else mix(ICE, '#4a7f9e', 0.75 * light))

    with relief(p, 60, 0.45, 0.4, '#24506e'):
        for k in range(6):
            with p.group(tf=f'translate(500,500) rotate({k*60})'):
                for side in (-1, 1):
                    for y, long in ((-210, 190), (-320, 150)):
                        with p.group(tf=f'translate(0,{y}) rotate({side*52})'):
                            kite(0, 0, k * 60 + side * 52, long, 54)
                kite(0, -40, k * 60, 440, 70)
    with relief(p, 60, 0.4, 0.5, '#24506e'):
        p.path(poly([(500 + 110 * math.sin(k * math.pi / 3 + 0.52), 500 - 110 * math.cos(k * math.pi / 3 + 0.52)) for k in range(6)]), lt(ICE, 0.3))
    p.path(poly([(500 + 62 * math.sin(k * math.pi / 3), 500 - 62 * math.cos(k * math.pi / 3)) for k in range(6)]), '#7fb0c6')


@painted
def umbrella_with_rain_drops(p):
    """large enough for two"""
    c = '#6d62b4'
    with relief(p, 46):
        p.line('M500 180V850C500 970 370 970 370 860', PINE, 50)
    edge = (64, 236, 412, 588, 764, 936)
    hem = 'M64 600' + ''.join(f'Q{(a+b)/2:.0f} {516 if 1 < k < 4 else 530} {b} 600' for k, (a, b) in enumerate(zip(edge, edge[1:])))
    with relief(p, 260, 0.5, 0.4):
        p.path(hem + 'C920 360 760 200 500 196C240 200 80 360 64 600Z', c)
        for a, b, u, v in ((236, 412, 440, 480), (588, 764, 520, 560)):
            p.path(f'M500 196C{u} 260 {a+20} 400 {a} 600Q{(a+b)/2:.0f} 522 {b} 600C{b-10} 400 {v} 260 500 196Z', mix(c, '#a9a4d4', 0.5))
    with lying(p, 40, 'translate(500,400) rotate(-8)'):
        heart(p, 0, 0, 0.2, RED)
    with p.group(tf='translate(500,400) rotate(-8) scale(.16) translate(-500,-500)'):
        p.line(HEART, PAPER, 50, 0.9, 'stroke-dasharray="120 110"')
    p.line('M500 200V150', PINE, 40)
    for x, y, s in ((110, 250, 1), (300, 130, 0.9), (500, 60, 0), (700, 130, 1), (890, 250, 0.9)):
        if s:
            with relief(p, 70, 0.45, 0.5, '#24506e'):
                p.path(f'M{x} {y-110*s}C{x+20*s} {y-50*s} {x+62*s} {y-20*s} {x+62*s} {y+24*s}A{62*s} {62*s} 0 0 1 {x-62*s} {y+24*s}C{x-62*s} {y-20*s} {x-20*s} {y-50*s} {x} {y-110*s}Z', '#7db4cc')


# ================================================================ from the sea
@painted
def ship(p):
    """too late again: the clock on its funnel is slow"""
    white, dark = '#efe6d4', dk(RED, 0.35)
    for x, y in ((400, 60), (620, 90)):
        with relief(p, 110, 0.55, 0.5):
            p.path(f'M{x} {y}L{x+130} {y}L{x+140} 420H{x-10}Z', RED)
            p.path(f'M{x} {y}H{x+130}L{x+132} {y+64}H{x-2}Z', INK)
    p.path(oval(465, 212, 62, 62), polished(p))
    p.path(oval(465, 212, 48, 48), PAPER)
    p.line('M465 212V178M465 212L492 226', INK, 12)
    for k, (x, y, w) in enumerate(((300, 290, 460), (236, 390, 600), (180, 490, 740))):
        solid(p, f'M{x+24} {y}H{x+w}V{y+120}H{x}Z', white, 70)
        p.path(f'M{x+22} {y}H{x+w}V{y+20}H{x+18}Z', '#6d9cae')
        for q in range(4 + k):
            p.path(box(x + 44 + q * (w - 90) / (4 + k), y + 42, 60, 40, 12), '#47687a')
    hull = 'M24 560Q110 600 220 596H900Q980 590 974 650C968 780 930 900 880 960H200C110 900 50 740 24 560Z'
    with relief(p, 200, 0.55, 0.45):
        p.path(hull, RED)
        with p.group(clip=hull):
            p.path(box(0, 840, 1000, 160), dark)
            p.line('M0 836H1000M0 600Q110 640 220 636H980', PAPER, 20)
    for x in range(300, 900, 110):
        p.path(oval(x, 730, 32, 32), polished(p))
        p.path(oval(x, 730, 20, 20), '#47687a')
    with relief(p, 60, 0.4, 0.4, '#24506e'):
        p.path('M10 900C60 820 110 830 130 890C170 840 230 850 250 910C330 880 420 900 480 970H40Q-10 950 10 900Z', '#dfe9e4')


@painted
def water_wave(p):
    """it has come for the golden hook, and got it"""
    c, foam = '#3f7f9f', '#efeadb'
    body = 'M30 640C20 300 240 70 540 80C760 90 900 200 950 350C820 270 680 300 620 410C550 550 680 700 972 730C900 880 700 944 460 944C190 944 36 850 30 640Z'
    with relief(p, 230, 0.5, 0.45, '#17304e'):
        p.path(body, p.lin((0, lt(c, 0.2)), (1, dk(c, 0.2))))
        with p.group(clip=body):
            for k, tone in enumerate(('#74aebc', '#2f6488', '#8fc0c4', '#2f6488')):
                d = k * 74
                p.path(band([(640 - d, 250 + d * 0.4, 4), (500 - d, 400 + d * 0.3, 34), (480 - d, 580 + d * 0.2, 44), (600 - d, 760 + d * 0.3, 40), (900 - d, 840 + d * 0.4, 6)]), tone)
    crest = curve([(44, 520), (80, 360), (180, 220), (330, 120), (540, 80), (740, 112), (870, 210), (944, 350)], 4)
    outer, inner = [], []
    for k, ((x, y), (u, v)) in enumerate(zip(crest, crest[1:])):
        way, deep = math.hypot(u - x, v - y), (50, 92, 150, 92)[k % 4] * (0.5 + math.sin(math.pi * (k + 3) / 34))
        out = (8, -16)[k % 2]
        outer.append((x + (v - y) / way * out, y - (u - x) / way * out))
        inner.append((x - (v - y) / way * deep + 0.3 * deep, y + (u - x) / way * deep))
    with relief(p, 100, 0.5, 0.4, '#3f6078'):
        p.path(smooth(outer + [(950, 356)] + inner[::-1], True), foam)
    for x, y, r in ((720, 470, 24), (800, 430, 17), (850, 510, 20)):
        ball(p, x, y, r, foam)
    with lying(p, 40, 'translate(330,420) rotate(-30) scale(.3) translate(-500,-500)'):
        p.line(HOOK, GOLD, 110)


@painted
def hook(p):
    """of pure gold; the fisherman tied it himself"""
    with relief(p, 100, 0.55, 0.6):
        p.line(oval(330, 130, 74, 74), GOLD, 62)
        bar(p, [(330, 210, 84), (330, 420, 96), (336, 660, 116), (420, 850, 136), (560, 890, 142), (710, 800, 130), (770, 640, 112), (790, 420, 8)], GOLD)
        p.path('M800 500L726 640L610 500Q700 560 740 500Z', lt(GOLD, 0.06))
    soft(p, band([(304, 560, 4), (320, 700, 26), (420, 840, 22), (540, 864, 4)]), '#fff0bc', 0.7, 4)
    for k in range(5):
        p.line(f'M{436+k*60} {862+(14, 28, 24, 6, -30)[k]}q26 -40 50 -6', dk(GOLD, 0.45), 11, 0.7)
    wrapped(p, (330, 270), (330, 450), 116, RED, 7)
    ball(p, 330, 500, 58, '#5f9ea0')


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
        p.line(f'M{500-wide+16} {y-14}Q{500-w} {y+14} 500 {y+12}T{500+wide-16} {y-14}', GOLD, 15)
    for side in (-1, 1):
        with relief(p, 50, 0.5, 0.5):
            bar(p, [(500 + side * 70, 100, 66), (500 + side * 130, 84, 44), (500 + side * 142, 50, 16)], GOLD)
            p.path(poly(((500 + side * 142, 60), (500 + side * 96, 16), (500 + side * 196, 22))), GOLD, rounded(GOLD, 14))
    with relief(p, 40, 0.5, 0.45):
        for points in ([(150, 960, 50), (130, 860, 42), (150, 740, 34)], [(134, 880, 36), (70, 830, 30), (50, 760, 28)], [(140, 830, 34), (206, 790, 28), (214, 730, 26)]):
            bar(p, points, CORAL)
        p.path(star(800, 860, 84), '#e2b25c', rounded('#e2b25c', 30))


# ================================================================ the seasons
@painted
def cherry_blossom(p):
    """pressed between two pages; a drop of ink fell on it"""
    c = '#e6b2bc'
    for k in range(5):
        petal = 'M0 -30C-90 -110 -230 -220 -214 -350C-200 -450 -90 -500 -24 -470L0 -430L30 -472C100 -500 210 -440 216 -340C224 -210 90 -110 0 -30Z'
        tf = f'translate(500,510) rotate({k*72+4})'
        with lying(p, 150, tf, 0.4, 0.4):
            p.path(petal, c)
        with p.group(tf=tf), p.group(clip=petal):
            soft(p, oval(0, -30, 130, 180), '#b85078', 0.6, 24)
            for x in (-110, -56, 0, 56, 110):
                p.line(f'M{x*.2:.0f} -90Q{x*.8:.0f} -220 {x*1.2:.0f} {-400+abs(x)*.5:.0f}', '#c87c94', 8, 0.5)
    p.path(smooth([(690, 330), (736, 310), (770, 344), (812, 352), (776, 392), (730, 410), (700, 380)], True), '#55689a', 'opacity=".8"')
    for k in range(10):
        a, far = k * 0.628 + 0.3, (150, 190)[k % 2]
        u, v = 500 + math.cos(a) * far, 510 + math.sin(a) * far
        p.line(f'M500 510L{u:.0f} {v:.0f}', '#a8426a', 13)
        ball(p, u, v, 24, '#e8bc5c')
    ball(p, 500, 510, 44, '#a8a65c')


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
    for x, y, long, tone, lean in ((500, 250, 190, RED, 3), (640, 180, 200, GOLD, -4), (760, 420, 210, '#7ba6c0', 4), (600, 390, 200, PAPER, -3), (500, 640, 200, '#c98aa4', 3), (230, 500, 190, GOLD, -5), (630, 660, 190, '#7ba6c0', -4)):
        with lying(p, 40, f'translate({x},{y}) rotate({lean})', 0.45, 0.45):
            p.line('M0 -20V50', PAPER, 8)
            p.path(box(-40, 40, 80, long, 8), tone)
        with p.group(tf=f'translate({x},{y}) rotate({lean})'):
            if tone == PAPER:
                heart(p, 0, 130, 0.064, RED)
            else:
                p.line(f'M-12 76V{long-10}M14 76V{long-40}', dk(tone, 0.5), 9, 0.6, 'stroke-dasharray="20 17"')


@painted
def fallen_leaf(p):
    """a letter from the tree, with everything that a letter needs"""
    c = '#bd6a3c'
    half = [(30, 400), (120, 350), (90, 270), (230, 230), (170, 130), (330, 40), (210, -60), (300, -190), (170, -230), (170, -350), (60, -390), (0, -480)]
    d = smooth([(-x, y) for x, y in half] + half[-2::-1], True)
    tf = 'translate(540,450) rotate(48) scale(.94)'
    with lying(p, 200, tf, 0.5, 0.45):
        bar(p, [(0, 340, 40), (10, 480, 36), (50, 590, 50)], dk(c, 0.3))
        p.path(d, p.lin((0, '#d99a4c'), (0.6, c), (1, '#9c4c34')))
    with p.group(tf=tf):
        p.line('M0 400V-420', dk(c, 0.45), 20, 0.7)
        for y, x, up in ((270, 180, 60), (130, 250, 80), (-40, 240, 110), (-200, 140, 90)):
            for side in (-1, 1):
                p.line(f'M0 {y}Q{side*x*.5:.0f} {y-20} {side*x} {y-up}', dk(c, 0.45), 13, 0.55)
    with lying(p, 40, 'translate(610,330) rotate(8)', 0.45, 0.4):
        p.line(box(-84, -100, 168, 200), PAPER, 28, 1, 'stroke-dasharray="1 27"')
        p.path(box(-84, -100, 168, 200), PAPER)
    with p.group(tf='translate(610,330) rotate(8)'):
        p.path(box(-66, -82, 132, 164), '#7f9f86')
        clover(p, 0, 0, 0.5, PAPER)
        for y in (-40, -6, 28):
            p.line(f'M-270 {y+40}q24 -20 48 0t48 0t48 0t48 0t48 0', INK, 11, 0.7)
    for y, w in ((560, 250), (630, 190), (700, 130)):
        p.line(smooth([(330 + x, y - x * 0.1 + 11 * math.sin(x / 13)) for x in range(0, w, 9)]), PAPER, 14, 0.9)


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


# ================================================================ two who danced
@painted
def rosette(p):
    """the silk flower from her hair, still on its pin"""
    with relief(p, 40, 0.5, 0.6):
        p.line('M560 560L960 900M540 600L900 950', SILVER, 26)
    for r, c, n, turn in ((1, GOLD, 6, 0), (0.68, '#dc8a48', 6, 30), (0.38, '#f0d28c', 5, 10)):
        for k in range(n):
            tf = f'translate(490,490) rotate({turn+k*360/n:.0f}) scale({r})'
            with lying(p, 110 * r, tf, 0.4, 0.4):
                p.path('M0 0C-120 -100 -226 -230 -214 -330Q-190 -430 -116 -436T-20 -468Q30 -440 84 -456T214 -330C226 -230 120 -100 0 0Z', c)
            with p.group(tf=tf):
                soft(p, 'M0 0C-90 -100 -130 -200 -110 -260Q0 -300 110 -260C130 -200 90 -100 0 0Z', dk(c, 0.4), 0.5, 24)
                p.line('M0 -180L-10 -400M30 -180L110 -370M-30 -180L-120 -360', dk(c, 0.4), 10, 0.3)
    for x, y in ((0, 0), (64, 10), (-60, 24), (20, 66), (-24, -58), (44, -50), (-40, 78)):
        ball(p, 490 + x, 484 + y, 36, PAPER)


@painted
def high_heeled_shoe(p):
    """has danced until its tip was bare"""
    tip = 'M104 380L130 950Q160 976 190 950L250 470Z'
    solid(p, tip, dk(RED, 0.2), 70)
    upper = 'M96 110C70 230 74 380 110 450C250 480 320 570 410 710C510 870 640 964 810 970C910 974 950 930 940 880C920 800 800 790 700 710C560 600 420 390 316 120Q200 0 96 110Z'
    p.path(upper, dk(PINE, 0.45), 'transform="translate(0,16)"')
    with relief(p, 170, 0.55, 0.5):
        p.path(upper, RED)
    inside = 'M140 120Q210 60 290 136C390 390 530 590 690 712C600 750 480 690 390 540C300 390 240 180 140 120Z'
    p.path(inside, p.lin((0, '#6a3a3c'), (1, '#3c2830')))
    p.line('M150 130C250 190 310 400 396 540C480 680 590 740 680 712', lt(RED, 0.3), 17, 0.9)
    toe = smooth([(868, 800), (936, 846), (944, 900), (916, 950), (850, 968), (862, 920), (836, 880), (880, 850)], True)
    p.path(toe, '#cf9f78', 'filter="url(#b2)"')
    p.texture(toe, 'rough', 0.4)
    bow(p, 690, 790, 0.62, GOLD)


@painted
def wedding(p):
    """the chapel in which two said yes"""
    wall, roof = '#f0e4d2', '#cf7a8a'
    p.line('M690 430Q600 340 566 300M720 430Q790 330 800 250', dk(PINE, 0.2), 10)
    for x, y, size, c in ((560, 240, 0.19, RED), (800, 160, 0.26, ROSE)):
        with relief(p, 110, 0.5, 0.45):
            heart(p, x, y, size, c)
    solid(p, box(330, 560, 610, 390, 10), wall, 110)
    solid(p, poly(((340, 590), (390, 400), (890, 400), (976, 590))), roof, 80, rounded(roof, 24))
    for k in range(3):
        p.line(f'M{360-k*12} {452+k*48}H{910+k*24}', dk(roof, 0.4), 10, 0.5)
    for x in (480, 640, 800):
        p.path(f'M{x-46} 860V720A46 46 0 0 1 {x+46} 720V860Z', dk(PINE, 0.1))
        p.path(f'M{x-32} 848V722A32 32 0 0 1 {x+32} 722V848Z', p.lin((0, '#fbe6a4'), (1, '#eeb05c')))
    solid(p, box(90, 320, 290, 630, 10), wall, 110)
    solid(p, poly(((60, 340), (235, 40), (410, 340))), roof, 90, rounded(roof, 24))
    p.path('M160 500V424A75 75 0 0 1 310 424V500Z', '#5a4450')
    with relief(p, 40, 0.5, 0.6):
        p.path('M184 490Q200 470 200 430A35 40 0 0 1 270 430Q270 470 286 490Z' + oval(235, 494, 16, 14), GOLD)
    solid(p, 'M150 950V700A85 85 0 0 1 320 700V950Z', '#9c6a4c', 60)
    p.line('M235 630V940', dk(PINE, 0.5), 10)
    for k in range(11):  # a garland around the door
        a = math.pi * (1 + k / 10)
        ball(p, 235 + 112 * math.cos(a), 716 + 118 * math.sin(a), 34, (ROSE, '#f4e6da', GREEN)[k % 3])
    for x, w in ((100, 66), (380, 60), (900, 74)):
        solid(p, oval(x, 920, w, 56), GREEN, 70)


# ================================================================ out of his workshop
@painted
def sewing_needle(p):
    """his finest: it has sewn on every button of the town"""
    blue = '#4f86aa'
    thread = [(800, 230), (640, 130), (480, 190), (470, 330), (640, 440), (850, 520), (900, 690), (760, 800), (640, 790)]
    with relief(p, 30, 0.5, 0.5):
        p.line(smooth(thread), blue, 32)
    with relief(p, 56, 0.6, 0.6):
        p.path(band([(40, 966, 4), (300, 690, 50), (600, 390, 72), (780, 206, 92), (880, 108, 100), (950, 44, 40)]) + smooth([(736, 282), (740, 244), (830, 150), (866, 134), (862, 172), (772, 272)], True), '#aeb9bd', 'fill-rule="evenodd"')
    p.line('M800 222L862 264', blue, 32)
    with relief(p, 70, 0.5, 0.5):
        p.path(oval(600, 800, 128, 124), '#c85a48')
    p.line(oval(600, 800, 92, 88), dk(RED, 0.35), 13, 0.7)
    for x, y in ((566, 766), (634, 766), (566, 834), (634, 834)):
        p.path(oval(x, y, 17, 17), '#5a2a2c')
    p.line('M566 766L634 834M634 766L566 834', blue, 18)


@painted
def ribbon(p):
    """a bow for a stranger: nobody knows yet who that will be"""
    c = '#d2688c'
    for side in (-1, 1):
        end = [(500, 420, 60), (500 + side * 110, 600, 150), (500 + side * 190, 760, 170), (500 + side * 330, 900, 160)]
        with relief(p, 90, 0.5, 0.45):
            p.path(band(end), dk(c, 0.14))
        with p.group(clip=band(end)):
            p.line(band(end), '#ecc478', 24, 0.85)
        loop = f'M500 380C{500+side*120} 160 {500+side*330} 70 {500+side*440} 130C{500+side*500} 200 {500+side*490} 480 {500+side*420} 560C{500+side*320} 600 {500+side*130} 500 500 420Z'
        with relief(p, 150, 0.5, 0.45):
            p.path(loop, c)
        with p.group(clip=loop):
            p.line(loop, '#ecc478', 30, 0.9)
            p.path(f'M{500+side*150} 370C{500+side*230} 250 {500+side*330} 200 {500+side*390} 230C{500+side*420} 300 {500+side*410} 420 {500+side*370} 470C{500+side*300} 480 {500+side*220} 430 {500+side*150} 370Z', p.lin((0, dk(c, 0.46)), (1, dk(c, 0.26))))
    with relief(p, 90, 0.5, 0.5):
        p.path(box(404, 306, 192, 190, 60), lt(c, 0.06))
    p.line('M560 480Q640 560 660 640', PAPER, 11)
    with lying(p, 50, 'translate(690,730) rotate(24)'):
        p.path('M-70 -70L-30 -116H30L70 -70V110H-70Z', '#e4cfa4')
    with p.group(tf='translate(690,730) rotate(24)'):
        p.path(oval(0, -80, 13, 13), INK)
        p.line('M-26 -16Q-20 -46 6 -44Q36 -38 26 -6Q4 12 2 36M2 70V72', RED, 17)




# ================================================================ from her desk
@painted
def fountain_pen(p):
    """knows the words; she has thought with its end between her teeth"""
    tf, c = 'translate(500,500) rotate(45)', '#4a4a5c'
    with lying(p, 90, tf, 0.5, 0.55):
        p.path('M-50 380Q-64 500 0 650Q64 500 50 380Z', GOLD)
    with lying(p, 110, tf, 0.5, 0.55):
        p.path('M-78 30L-56 400Q0 424 56 400L78 30Z', dk(c, 0.2))
        barrel = 'M-86 20L-74 -560Q-66 -640 0 -640T74 -560L86 20Q0 50 -86 20Z'
        p.path(barrel, c)
        with p.group(clip=barrel):
            for k in range(9):
                y = -620 + k * 74
                p.path(band([(-90, y + 60, 4), (-20, y + 20, 26), (40, y + 44, 20), (96, y - 10, 4)]), (BLUE, '#7d6f94')[k % 2], 'filter="url(#b4)" opacity=".6"')
    with lying(p, 60, tf, 0.5, 0.6):
        p.path(box(-88, -4, 176, 44, 16) + box(-80, -330, 160, 30, 12) + box(-58, 386, 116, 30, 12), GOLD)
        bar(p, [(34, -320, 34), (40, -150, 30), (36, -60, 46)], GOLD)
    with p.group(tf=tf):
        p.line('M0 470V630', dk(GOLD, 0.6), 10)
        heart(p, 0, 462, 0.05, dk(GOLD, 0.6))
        for x, y in ((-40, -590), (10, -570), (44, -600), (-10, -612)):
            p.path(oval(x, y, 15, 9), dk(c, 0.6))
            p.path(oval(x + 3, y + 8, 13, 5), lt(c, 0.5), 'opacity=".7"')
    p.path('M44 950Q20 976 46 992Q74 994 72 966Z', BLUE)


def _blossom(p, x, y, size, c):
    for k in range(5):
        a = k * 1.257 + 0.2
        p.path(oval(x + math.cos(a) * size, y + math.sin(a) * size, size * 0.74, size * 0.74), c)
    p.path(oval(x, y, size * 0.4, size * 0.4), GOLD)


@painted
def notebook_with_decorative_cover(p):
    """her first book: the title can wait"""
    c = '#d19a50'
    with p.group(tf='translate(500,500) rotate(-4) scale(.96) translate(-500,-500)'):
        solid(p, box(150, 60, 730, 900, 30), dk(c, 0.4), 70)
        solid(p, box(180, 56, 680, 880, 14), PAPER, 50)
        for x in (826, 842):
            p.line(f'M{x} 70V920', dk(PAPER, 0.4), 6, 0.6)
        p.path(poly(((600, 900), (660, 900), (660, 996), (630, 970), (600, 996))), RED)
        cover = box(130, 40, 690, 880, 34)
        solid(p, cover, c, 120)
        p.texture(cover, 'rough', 0.22)
        solid(p, 'M164 40H270V920H164Q130 920 130 886V74Q130 40 164 40Z', '#7f4f3a', 70)
        p.line('M300 50V910', dk(c, 0.5), 9, 0.5)
        for d in ('M700 40H786Q820 40 820 74V160Z', 'M700 920H786Q820 920 820 886V800Z'):
            solid(p, d, GOLD, 40)
        solid(p, oval(546, 440, 190, 230), PAPER, 40)
        p.line(oval(546, 440, 160, 200), '#7f4f3a', 11, 0.7)
        p.line('M530 590Q560 500 546 410', GREEN, 15)
        p.path(leaf(548, 540, 90, -0.5, 0.4), GREEN)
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
                p.line(f'M180 {y+10}Q{200+w//2} {y-18} {230+w} {y+4}', RED, 20, 0.9)
        with relief(p, 40, 0.4, 0.4):
            heart(p, 330, 540, 0.12, RED)
        with relief(p, 50, 0.5, 0.4):
            p.path('M740 920Q760 820 740 776Q800 800 870 780Z', lt(c, 0.1))
        for x in range(190, 840, 124):
            p.path(oval(x, 176, 25, 25), INK)
            with relief(p, 30, 0.5, 0.6):
                p.line(f'M{x} 176C{x-46} 130 {x-36} 46 {x} 46S{x+34} 100 {x+16} 130', SILVER, 26)


# ================================================================ from his kitchen
@painted
def chopsticks(p):
    """a cook's lucky ones"""
    for a, b in (((930, 60), (60, 740)), ((960, 260), (260, 950))):
        turn = math.degrees(math.atan2(b[1] - a[1], b[0] - a[0]))
        long = math.dist(a, b)
        with lying(p, 60, f'translate({a[0]},{a[1]}) rotate({turn:.1f})', 0.5, 0.5):
            p.path(f'M0 -42Q-20 0 0 42L{long:.0f} 22Q{long+16:.0f} 0 {long:.0f} -22Z', '#b5413a')
            p.path('M0 -42Q-20 0 0 42L250 38V-38Z', '#4d3a40')
            p.path(box(250, -40, 22, 80) + box(290, -40, 12, 78), GOLD)
        with p.group(tf=f'translate({a[0]},{a[1]}) rotate({turn:.1f})'):
            clover(p, 130, 0, 0.24, GOLD)
    fish = 'M200 560C260 470 420 520 480 640Q520 700 560 700L600 790L500 790Q440 860 330 800C220 740 160 640 200 560Z'
    with p.group(tf='translate(-40,30)'):
        solid(p, fish, '#dfe5df', 120)
        with p.group(clip=fish):
            p.line('M300 500Q240 620 330 720M400 560Q330 660 420 780M500 640Q440 700 500 790', '#5f86a0', 17, 0.8)
        p.path(oval(248, 590, 15, 15), INK)


@painted
def kitchen_knife(p):
    """so sharp that it cuts tension"""
    steel, tf = '#b9c3c4', 'translate(494,506) rotate(45) scale(.95)'
    blade = 'M-70 -100H640Q560 60 330 96Q100 120 -70 100Z'
    with lying(p, 90, tf, 0.5, 0.5):
        p.path(blade, steel)
    with p.group(tf=tf):
        with p.group(clip=blade):
            p.path('M-70 70Q300 90 640 -100V200H-70Z', lt(steel, 0.5))
            for k in range(3):
                p.line(smooth([(x, -50 + k * 36 + 11 * math.sin(x / 34 + k)) for x in range(-70, 620, 20)]), dk(steel, 0.34), 7, 0.45)
    grip = 'M-60 -108V70Q-90 90 -150 60Q-300 20 -430 60Q-560 110 -640 60Q-676 -20 -630 -90Q-560 -120 -440 -100H-60Z'
    with lying(p, 120, tf, 0.55, 0.5):
        p.path(grip, '#80594a')
        p.path(box(-100, -112, 56, 190, 14), GOLD)
    with p.group(tf=tf):
        p.texture(grip, 'grainH', 0.5)
        rivets(p, (-190, -26), (-350, -34), (-520, -20), r=20)


# ================================================================ off his cart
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
        p.path(oval(500, 500, 132, 132) + oval(500, 500, 58, 58), RED, 'fill-rule="evenodd"')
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
