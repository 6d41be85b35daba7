"""What is eaten at the stalls of a night market."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from things import painted
from things.materials import CREAM, GOLD, OAK, glowing
from things.nature import RICE, bitten, cherry_blossom, speckles

SEAWEED = '#46504a'


def nigiri(p, tf, fish, stripe):
    """fish on rice"""
    with relief(p, 150, 0.42, 0.4, '#6a5a60'), p.group(tf=tf):
        rice = smooth([(-350, 40), (-200, 0), (200, 0), (350, 50), (372, 190), (310, 262), (120, 280), (-130, 280), (-320, 256), (-372, 180)], True)
        p.path(rice, RICE)
    with p.group(tf=tf):
        with p.group(clip=rice):
            for k in range(80):
                x, y, a = p.r.uniform(-350, 350), p.r.uniform(60, 270), p.r.uniform(0, 180)
                for dy, tone in ((7, '#b0a498'), (0, lt(RICE, 0.5))):
                    p.path(oval(x, y + dy, 32, 16), tone, f'transform="rotate({a:.0f} {x:.0f} {y:.0f})" opacity=".75"')
            soft(p, 'M-400 0H400V110Q0 170 -400 100Z', '#6a3a34', 0.4)
    d = smooth([(-392, 100), (-380, 0), (-270, -120), (0, -176), (250, -130), (384, -10), (410, 90), (360, 128), (240, 84), (0, 60), (-240, 86), (-340, 136)], True)
    with relief(p, 190, 0.5, 0.4), p.group(tf=tf):
        p.path(d, fish)
        with p.group(clip=d):
            for k in range(6):
                x = -330 + k * 130
                p.path(ribbon([(x + 90, -200, 6), (x + 20, -60, 22), (x + 10, 40, 24), (x - 40, 150, 8)]), stripe, 'opacity=".75"')
    with p.group(tf=tf):
        soft(p, ribbon([(-300, -30, 6), (-180, -100, 36), (0, -130, 6)]), lt(fish, 0.7), 0.5)


@painted
def sushi(p):
    """one of salmon, one of tuna with a belt of seaweed"""
    nigiri(p, 'translate(594,250) rotate(16) scale(.96)', '#e08a58', '#f4cfae')
    tf = 'translate(410,634) rotate(17) scale(.97)'
    nigiri(p, tf, '#c24a48', '#d87a70')
    belt = 'M-50 -190Q20 -200 84 -184L92 284Q20 298 -54 288Z'
    with relief(p, 120, 0.5, 0.4), p.group(tf=tf):
        p.path(belt, SEAWEED)
    with p.group(tf=tf):
        p.texture(belt, 'rough', 0.5)


@painted
def dango(p):
    """a petal has fallen on the first"""
    with relief(p, 60):
        bar(p, [(700, 700, 60), (950, 946, 50)], '#cfa468')
    below = limb([(700, 700, 60), (950, 946, 50)])
    for x, c in ((650, '#9db25c'), (434, '#f0e2c0'), (222, '#e398a6')):
        d = oval(x, x, 184, 180)
        with p.group(clip=below):
            soft(p, oval(x + 30, x + 34, 180, 176), '#5a3830', 0.5)
        below = d
        with relief(p, 250, 0.42, 0.35):
            p.path(d, glowing(p, c))
        with p.group(clip=d):
            for u, v, w in ((-60, 60, 60), (-10, 90, 70), (50, 110, 54)):  # from the grill
                p.path(ribbon([(x + u - w, x + v + w * 0.5, 4), (x + u, x + v, 24), (x + u + w, x + v - w * 0.5, 4)]), '#96603a', 'filter="url(#b4)" opacity=".65"')
        soft(p, ribbon([(x - 120, x - 20, 6), (x - 100, x - 90, 36), (x - 30, x - 130, 6)]), '#fff6e4', 0.55)
    cherry_blossom(p, 262, 170, 62, '#f8e4e2', 0.4)


@painted
def fortune_cookie(p):
    """lets a corner of its secret show: it is a clover"""
    c = '#dba560'
    right = smooth([(500, 50), (660, 40), (820, 150), (920, 350), (932, 540), (864, 650), (740, 700), (650, 800), (560, 940), (440, 950), (380, 860), (420, 700), (520, 480), (560, 250)], True)
    left = smooth([(500, 44), (600, 70), (620, 190), (560, 400), (460, 600), (350, 690), (200, 720), (80, 690), (34, 560), (60, 400), (180, 240), (340, 110)], True)
    with relief(p, 60):
        p.path(right, dk(c, 0.16), 'transform="translate(40,34)"')
    p.path(right, '#74402a', 'transform="translate(24,20)"')
    with relief(p, 40, 0.4, 0.4), p.group(tf='translate(790,790) rotate(32)'):
        p.path(box(-190, -66, 370, 132, 6), CREAM)
    with p.group(tf='translate(790,790) rotate(32)'):
        p.path(''.join(oval(112 + u, -6 + v, 21, 21) for u in (-17, 17) for v in (-17, 17)), '#6f9a50')
        p.line('M112 -4Q116 30 134 44', '#6f9a50', 9)
        p.line('M-40 -22H60M-40 12H40', '#a8604c', 10, 0.8)
    toasted = p.rad((0, lt(c, 0.28)), (0.6, c), (0.86, dk(c, 0.1)), (1, '#a8683a'), at=(0.42, 0.4, 0.62))
    for d, within in ((right, None), (left, right)):
        with p.group(clip=within):
            if within:
                soft(p, d, '#5a2c1c', 0.7, 24)
            p.path(d, '#74402a', 'transform="translate(22,16)"')
        with relief(p, 220, 0.45, 0.4):
            p.path(d, toasted)
        speckles(p, d, (40, 60, 960, 940), 70, 7, ('#a4683a', '#f2d8a0'), 0.4)
        with p.group(clip=d):
            p.line(d, lt(c, 0.55), 26, 0.75, 'transform="translate(-5,-4)"')
    soft(p, ribbon([(120, 480, 6), (200, 320, 46), (340, 190, 8)]), '#fff0d0', 0.5)


@painted
def dumpling(p):
    """folded by hand, fried on one side"""
    c = '#e9d3a4'
    with p.group(tf='rotate(-28 500 500)'):
        pleats = [(500 + math.cos(a) * 470, 620 + math.sin(a) * 360 * (1, 0.9)[k % 2]) for k, a in enumerate(math.pi * (1 + q / 14) for q in range(15))]
        edge = smooth(pleats + [(900, 730), (500, 790), (100, 730)], True)
        with relief(p, 130, 0.42, 0.4):
            p.path(edge, lt(c, 0.2))
        for k in range(1, 14, 2):
            a = math.pi * (1 + k / 14)
            p.path(ribbon([(500 + math.cos(a) * 460, 620 + math.sin(a) * 330, 14), (500 + math.cos(a + 0.05) * 390, 630 + math.sin(a + 0.05) * 260, 24), (500 + math.cos(a + 0.12) * 340, 640 + math.sin(a + 0.12) * 200, 2)]), dk(c, 0.45), 'filter="url(#b4)" opacity=".7"')
        belly = smooth([(70, 690), (180, 510), (340, 410), (500, 380), (660, 410), (820, 510), (930, 690), (800, 800), (500, 840), (200, 800)], True)
        soft(p, belly, '#7a4a34', 0.3)
        with relief(p, 260, 0.42, 0.4):
            p.path(belly, p.lin((0, lt(c, 0.1)), (0.55, c), (0.8, '#cf9650'), (1, '#a8683a')))
        speckles(p, belly, (120, 700, 880, 830), 50, 12, ('#8a4c2c', '#d9a45c'), 0.4)
        soft(p, ribbon([(240, 560, 6), (380, 470, 40), (540, 440, 6)]), '#fff6e0', 0.7)


@painted
def takeout_box(p):
    """still warm; the noodles want out"""
    c, red = '#e6ddce', '#b8443e'
    left, right = 'M70 250L480 330L450 966L150 800Z', 'M480 330L930 200L820 790L450 966Z'
    top = [(70, 250), (480, 330), (930, 200), (560, 110)]
    with relief(p, 60, 0.45, 0.4):
        p.path(poly(top), dk(c, 0.45), f'stroke="{c}" stroke-width="30" stroke-linejoin="round"')
    with relief(p, 40, 0.45, 0.45):
        for k in range(9):
            x = 250 + k * 56
            p.line(f'M{x-60} 270Q{x-40} {120+k%3*30} {x+30} {150+k%2*40}T{x+80} 270', (GOLD, lt(GOLD, 0.3))[k % 2], 30)
        p.path(oval(400, 196, 50, 30) + oval(640, 200, 46, 26), '#7f9c58')
    for d, tone in ((left, lt(c, 0.3)), (right, dk(c, 0.16))):
        with relief(p, 110, 0.35, 0.4):
            p.path(d, tone, f'stroke="{tone}" stroke-width="16" stroke-linejoin="round"')
    with relief(p, 40, 0.4, 0.4):
        p.path('M484 336L930 200L800 480L700 420Z', c)
        p.path('M66 250L474 332L330 480L250 440Z', lt(c, 0.4))
    p.line('M480 330L450 960M800 480L700 420L484 336', dk(c, 0.35), 8, 0.6)
    with p.group(tf='translate(276,640) skewY(12) scale(1.2)'):  # a pagoda
        for k in range(4):
            w, y = 44 + k * 20, -120 + k * 56
            p.path(f'M{-w} {y+20}Q{-w*.5:.0f} {y+10} 0 {y-16}Q{w*.5:.0f} {y+10} {w} {y+20}L{w*.6:.0f} {y+28}V{y+44}H{-w*.6:.0f}V{y+28}Z', red)
        p.path(box(-5, -176, 10, 50) + box(-74, 96, 148, 16), red)
    with relief(p, 34, 0.5, 0.5):
        p.path(limb([(560, 230, 30), (780, 100, 26), (930, 30, 20)]), OAK)
        p.path(limb([(600, 250, 30), (820, 150, 26), (960, 100, 20)]), OAK)


@painted
def oden(p):
    """straight from the pot, and dripping"""
    c, jelly = '#e2ae56', '#75625f'
    with relief(p, 50):
        bar(p, [(60, 40, 46), (500, 500, 46), (944, 950, 46)], '#cfa468')
    wedge = 'M40 40Q40 26 60 30L480 70Q510 80 490 104L90 480Q64 500 56 470Z'
    with relief(p, 130, 0.5, 0.4):
        p.path(wedge, jelly)
    with p.group(clip=wedge):
        for k in range(8):
            p.line(f'M{k*70} 0L{k*70-60} 560M0 {k*70}L560 {k*70+40}', dk(jelly, 0.35), 11, 0.6)
    speckles(p, wedge, (40, 40, 480, 470), 40, 8, dk(jelly, 0.5), 0.6)
    with p.group(clip=wedge):
        soft(p, oval(440, 440, 200, 196), '#3a2420', 0.5)
    with relief(p, 240, 0.45, 0.35):
        p.path(oval(440, 430, 182, 180), glowing(p, c))
    soft(p, ribbon([(320, 420, 6), (340, 340, 36), (410, 300, 6)]), '#fff2d8', 0.6)
    with p.group(tf='translate(660,700) rotate(-38)'):
        with relief(p, 230, 0.45, 0.4):
            p.path(box(-300, -140, 600, 280, 60), '#f1e0b4')
            p.path(oval(-290, 0, 60, 136), '#f6ecd0')
        for y in (-90, -20, 60):
            p.path(ribbon([(-250, y, 8), (0, y + 10, 30), (290, y, 8)]), '#b9783c', 'filter="url(#b2)" opacity=".75"')
        p.path(oval(-292, 4, 26, 60), '#9a6a48')


@painted
def shaved_ice(p):
    """strawberry runs down first"""
    red, ice, cup = '#cf5f74', '#ece8e2', '#e4ddd0'
    with relief(p, 60, 0.5, 0.5):
        p.path(limb([(640, 460, 50), (740, 260, 54), (830, 100, 62)]), '#5a8cae')
    snow = smooth([(180, 480), (170, 340), (230, 190), (340, 90), (500, 52), (650, 90), (750, 190), (820, 340), (810, 480), (500, 540)], True)
    with relief(p, 300, 0.4, 0.4, '#6a5078'):
        p.path(snow, ice)
    with p.group(clip=snow):
        p.path(smooth([(100, 380), (100, 0), (900, 0), (900, 360), (820, 420), (760, 340), (690, 390), (640, 480), (590, 380), (500, 350), (440, 450), (390, 470), (350, 370), (270, 350), (220, 430), (180, 420)], True), red, 'filter="url(#b10)" opacity=".92"')
        for k in range(150):
            x, y, s = p.r.uniform(170, 820), p.r.uniform(60, 500), p.r.uniform(6, 15)
            p.path(smooth([(x - s, y), (x, y - s), (x + s, y - s * 0.2), (x + s * 0.2, y + s * 0.8)], True), (lt(red, 0.6), dk(red, 0.16), '#f8f1ea')[k % 3], 'opacity=".45"')
    cone = 'M124 450Q500 560 870 450L850 530L530 950Q500 980 470 950L146 530Z'
    with relief(p, 230, 0.42, 0.4):
        p.path(cone, p.lin((0, dk(cup, 0.04)), (0.3, lt(cup, 0.4)), (1, dk(cup, 0.16)), to=(1, 0)))
    with p.group(clip=cone):
        for k in range(7):
            p.path(f'M{90+k*130} 400L{150+k*130} 400L{500+k*4} 980L{494+k*4} 980Z', '#6d9cb0', 'opacity=".6"')
        p.line('M124 470Q500 580 870 470', lt(cup, 0.4), 40)
    with relief(p, 120, 0.5, 0.4):
        p.path(oval(430, 110, 70, 66), '#b8343e')
    p.line('M440 60Q470 10 530 20', '#76904c', 14)


@painted
def fried_shrimp(p):
    """in a coat of crumbs"""
    c, tail = '#d9a04a', '#cf6a4a'
    body = [(330, 540, 110), (300, 690, 230), (440, 780, 280), (640, 740, 300), (780, 560, 310), (760, 330, 300), (600, 230, 250), (500, 250, 200)]
    with relief(p, 90, 0.5, 0.45):
        for u, v in ((30, 190), (120, 110), (250, 130)):
            p.path(ribbon([(290, 560, 70), ((290 + u) / 2 + 10, (560 + v) / 2, 110), (u + 30, v + 40, 84), (u + 14, v, 20)]), tail)
        p.path(ribbon([(220, 420, 120), (290, 540, 130), (320, 640, 150)]), tail)
    for u, v in ((50, 220), (140, 150), (250, 170)):
        p.line(f'M{(290+u)//2+10} {(560+v)//2}L{u+26} {v+20}', dk(tail, 0.35), 9, 0.6)
    crust = limb(body)
    for x, y, w in curve(body, 5):
        for _ in range(7):
            a, q = p.r.uniform(0, 6.28), p.r.uniform(22, 40)
            crust += smooth([(x + math.cos(a) * w * 0.47 + math.cos(b) * q, y + math.sin(a) * w * 0.47 + math.sin(b) * q) for b in (5, 3.8, 2.5, 1.3, 0)], True)
    with relief(p, 210, 0.5, 0.4):
        p.path(crust, c)
    with p.group(clip=crust):
        for k in range(190):
            x, y, s = p.r.uniform(180, 950), p.r.uniform(90, 920), p.r.uniform(12, 26)
            d = poly(((x - s, y), (x - s * 0.2, y - s), (x + s, y - s * 0.4), (x + s * 0.5, y + s * 0.8)))
            p.path(d, dk(c, 0.45), 'opacity=".4" transform="translate(5,7)"')
            p.path(d, (lt(c, 0.35), c, mix(c, '#a8602c', 0.4))[k % 3], 'opacity=".85"')


@painted
def rice_cracker(p):
    """one bite is gone, and so is the mouse"""
    c = '#d3934c'
    d = smooth([(500 + math.cos(k * 0.449) * 470 * (1, 0.985)[k % 2], 500 + math.sin(k * 0.449) * (476, 470)[k % 2]) for k in range(14)], True)
    with bitten(p, (890, 170, 96), (780, 90, 90), (950, 290, 84)):
        with relief(p, 110, 0.5, 0.45):
            p.path(d, p.rad((0, lt(c, 0.3)), (0.7, c), (1, '#a5683a'), at=(0.45, 0.42, 0.6)))
        with p.group(clip=d):
            for k in range(22):
                x, y, s = 500 + math.cos(k * 2.4) * 440 * math.sqrt((k + 4) / 26), 500 + math.sin(k * 2.4) * 440 * math.sqrt((k + 4) / 26), p.r.uniform(22, 54)
                soft(p, oval(x, y, s, s * 0.8), lt(c, 0.5), 0.6, 4)
                p.line(f'M{x-s:.0f} {y+s*.3:.0f}Q{x:.0f} {y+s*1.2:.0f} {x+s:.0f} {y+s*.3:.0f}', '#8a4c2c', 9, 0.4)
        speckles(p, d, (40, 40, 960, 960), 60, 9, ('#f4e4c0', '#5a4038'), 0.7)
    leaf_ = smooth([(190, 330), (200, 320), (500, 312), (820, 322), (828, 332), (836, 600), (826, 930), (700, 960), (300, 960), (186, 920), (180, 600)], True)
    with relief(p, 70, 0.5, 0.5):
        p.path(leaf_, SEAWEED)
    p.texture(leaf_, 'rough', 0.6)
    with p.group(clip=leaf_):
        for k in range(9):
            y = 350 + k * 70
            p.path(ribbon([(p.r.uniform(190, 400), y, 3), (500, y + p.r.uniform(-20, 30), 12), (p.r.uniform(600, 820), y + 20, 3)]), lt(SEAWEED, 0.35), 'filter="url(#b2)" opacity=".5"')
