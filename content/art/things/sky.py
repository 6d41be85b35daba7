"""Stars, weather and waves."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, ribbon
from things import painted
from things.materials import BRIGHT_GOLD, BRIGHT_RED, CREAM, INK, SILVER, ball, lying, polished, rounded, solid, star

ICE = '#a9cbd8'
HOOK = 'M330 230V640C330 960 770 960 770 640V520'


@painted
def glowing_star(p):
    """a cushion with a pocket for the wish"""
    c, lining = '#edc04c', '#7ba6c0'
    for k in range(5):
        with p.group(tf=f'translate(500,530) rotate({36+72*k})'):
            solid(p, 'M0 -330Q44 -400 0 -490Q-44 -400 0 -330Z', lt(BRIGHT_GOLD, 0.1), 50)
    outline = [(500 + r * math.sin(k * math.pi / 5), 530 - r * math.cos(k * math.pi / 5)) for k, r in enumerate((430, 242) * 5)]
    with relief(p, 300, 0.5, 0.45):
        p.path(poly(outline), c, rounded(c, 90))
    p.texture(poly(outline), 'cloth', 0.3)
    p.line(poly([(500 + (x - 500) * 0.9, 530 + (y - 530) * 0.9) for x, y in outline]), '#fff0c4', 13, 0.9, 'stroke-dasharray="30 24"')
    with lying(p, 50, 'translate(540,500) rotate(14)'):
        p.path(box(-44, -110, 88, 210, 34), CREAM)
        p.path(box(-48, -70, 96, 28, 8), BRIGHT_RED)
    solid(p, 'M390 510Q500 540 610 510V620Q600 700 500 710Q400 700 390 620Z', lining, 70)
    p.line('M412 544Q500 570 588 544', CREAM, 11, 0.9, 'stroke-dasharray="22 18"')


@painted
def ringed_planet(p):
    """turned out of wood; its maker thought that it must be cold out there"""
    c, tilt = '#dfb27c', 'translate(500,530) rotate(20)'
    ring = oval(0, 0, 500, 128) + oval(0, 0, 350, 70)
    halves = [box(-520, y, 1040, 200) for y in (-200, 0)]

    def half(d):
        with lying(p, 50, tilt, 0.5, 0.5), p.group(clip=d):
            p.path(ring, '#6d9cae', 'fill-rule="evenodd"')
            p.line(oval(0, 0, 440, 104), CREAM, 18, 0.8)

    half(halves[0])
    disc = oval(0, 0, 256, 256)
    with lying(p, 300, tilt, 0.55, 0.4):
        p.path(disc, c)
        with p.group(clip=disc):
            for y, w, tone in ((-190, 60, '#c98a5c'), (-90, 36, CREAM), (-20, 50, '#c98a5c'), (90, 44, '#b8704e'), (150, 20, CREAM), (210, 60, '#c98a5c')):
                p.line(f'M-300 {y}Q0 {y+64} 300 {y}', tone, w, 0.85)
    with p.group(tf=tilt):
        p.texture(disc, 'grainH', 0.35)
        with p.group(clip=disc):
            soft(p, 'M-300 20Q0 150 300 20V90Q0 220 -300 90Z', '#4a2c2c', 0.4)
    half(halves[1])
    with lying(p, 80, 'translate(566,290) rotate(16)', 0.5, 0.45):
        p.path('M-116 30C-120 -90 -50 -130 0 -130S120 -90 116 30Z', BRIGHT_RED)
        p.line('M-116 30Q0 64 116 30', lt(BRIGHT_RED, 0.3), 56)
        p.path(oval(0, -140, 42, 40), CREAM)


@painted
def comet(p):
    """in a hurry: its ribbons hardly keep up"""
    strips = (
        ('#7ba6c0', [(210, 700, 60), (330, 470, 96), (520, 330, 100), (640, 150, 96), (750, 54, 84)]),
        ('#c9dfe2', [(330, 830, 60), (560, 700, 96), (700, 500, 100), (850, 430, 96), (940, 290, 84)]),
        (BRIGHT_GOLD, [(230, 740, 60), (390, 540, 100), (560, 440, 106), (700, 230, 100), (870, 90, 90)]),
        ('#5f88ac', [(290, 800, 60), (480, 640, 100), (640, 480, 106), (800, 360, 100), (950, 160, 90)]),
    )
    for c, points in strips:
        soft(p, ribbon(points), '#2c3450', 0.35, 10)
        with relief(p, 70, 0.5, 0.5):
            p.path(ribbon(points), c)
    for x, y, r in ((480, 470, 34), (640, 300, 28), (790, 170, 32), (560, 580, 26), (740, 420, 32), (880, 270, 26)):
        p.path(star(x, y, r, waist=0.5), CREAM, rounded(CREAM, 8))
    with relief(p, 230, 0.5, 0.45):
        p.path(oval(222, 782, 196, 196), ICE)
    p.path(star(216, 790, 128, waist=0.5), CREAM, rounded(CREAM, 26))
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
        p.path(box(-140, -190, 280, 370, 50), BRIGHT_GOLD)
        p.path(box(-148, -120, 296, 34, 14) + box(-148, 80, 296, 34, 14), dk(BRIGHT_GOLD, 0.2))
        p.path(box(-14, -290, 28, 110), SILVER)
    p.path(oval(514, 500, 104, 104), polished(p))
    glass = oval(514, 500, 80, 80)
    p.path(glass, '#3d5a70')
    with p.group(clip=glass):
        p.path(oval(490, 568, 56, 74), BRIGHT_RED)
        p.path(oval(486, 500, 40, 40), '#e8bf94')
        p.path('M446 496Q450 456 486 456T526 496Q486 476 446 496Z', '#7a4636')
        bar(p, [(520, 590, 32), (566, 540, 28), (566, 506, 26)], BRIGHT_RED)
        p.path(oval(564, 476, 20, 23), '#e8bf94')
        for x in (472, 498):
            p.path(oval(x, 504, 6, 8), INK)
    with lying(p, 100, 'translate(330,690) rotate(-50)'):
        p.line('M0 -160V40', SILVER, 30)
        p.path('M-170 -40Q0 -90 170 -40C150 90 80 130 0 130S-150 90 -170 -40Z', CREAM)
        p.path(oval(0, -44, 164, 42), dk(CREAM, 0.2))
    ball(p, 614, 214, 34, BRIGHT_RED)


@painted
def sun(p):
    """carved for Sundays, when nobody has to get up"""
    with relief(p, 90, 0.5, 0.5):
        for k in range(16):
            with p.group(tf=f'translate(500,500) rotate({k*22.5})'):
                p.path('M-74 -250L0 -476L74 -250Z' if k % 2 == 0 else 'M-40 -250C-70 -320 10 -340 -16 -420C60 -370 70 -300 44 -250Z', (BRIGHT_GOLD, '#d98a44')[k % 2], rounded((BRIGHT_GOLD, '#d98a44')[k % 2], 12))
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
                p.line(f'M{x-26} {foot}H{x+26}M{x-26} {foot+20}H{x+26}', CREAM, 20)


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
def water_wave(p):
    """it has come for the golden hook, and got it"""
    c, foam = '#3f7f9f', '#efeadb'
    body = 'M30 640C20 300 240 70 540 80C760 90 900 200 950 350C820 270 680 300 620 410C550 550 680 700 972 730C900 880 700 944 460 944C190 944 36 850 30 640Z'
    with relief(p, 230, 0.5, 0.45, '#17304e'):
        p.path(body, p.lin((0, lt(c, 0.2)), (1, dk(c, 0.2))))
        with p.group(clip=body):
            for k, tone in enumerate(('#74aebc', '#2f6488', '#8fc0c4', '#2f6488')):
                d = k * 74
                p.path(ribbon([(640 - d, 250 + d * 0.4, 4), (500 - d, 400 + d * 0.3, 34), (480 - d, 580 + d * 0.2, 44), (600 - d, 760 + d * 0.3, 40), (900 - d, 840 + d * 0.4, 6)]), tone)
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
        p.line(HOOK, BRIGHT_GOLD, 110)
