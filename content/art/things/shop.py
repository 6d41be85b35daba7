"""What shops and workshops show in their windows, and the dove above them."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import ribbon
from things import painted
from things.barn import lying, rusty
from things.beasts import eye, fur
from things.farm_animals import COLD, beak, down, quills
from things.gadgets import BRASS, CREAM, INK, ball, polished, rivets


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
def microscope(p):
    """a clover leaf, seen from very near"""
    c, tube = '#6b93a3', '#d8d5c8'
    with relief(p, 110, 0.55, 0.45):
        p.path('M560 210Q800 300 830 520Q840 700 730 880H480V790Q640 760 660 620Q670 460 530 380Z', c)
        p.path('M110 880H870Q930 884 930 930Q930 968 890 968H110Q70 968 70 930Q70 884 110 880Z', c)
    with p.group(tf='rotate(28 380 660)'):
        with relief(p, 50):
            p.path(box(130, 640, 420, 66, 14), dk(c, 0.2))
            p.path(box(300, 700, 70, 90, 14), dk(c, 0.3))
        p.path(box(180, 612, 260, 34, 8), '#c9dcd8')
        for k in range(4):
            p.path(oval(172 + k % 2 * 62, 566 + k // 2 * 40, 37, 27), '#6f9c4a')
    with relief(p, 60):
        p.path(oval(300, 846, 76, 40), tube)
    _barrel(p, tube)
    for x, y, r in ((630, 400, 62), (570, 840, 56)):
        with relief(p, 40):
            p.path(oval(x, y, r, r), INK)
        ball(p, x, y, r * 0.6, BRASS)


def _barrel(p, tube):
    with relief(p, 120, 0.55, 0.45), p.group(tf='rotate(29 480 320)'):
        p.path(box(390, 540, 76, 110, 14) + box(500, 530, 70, 80, 14), dk(BRASS, 0.06))
        p.path(box(370, 470, 230, 90, 26), '#85888a')
        p.path(box(384, 150, 202, 330, 20), tube)
        p.path(box(406, 50, 158, 110, 10), lt(tube, 0.1))
        p.path(box(386, -6, 198, 70, 24), INK)
    with p.group(tf='rotate(29 480 320)'):
        for y in (186, 440):
            p.line(f'M384 {y}H586', BRASS, 20)


@painted
def clutch_bag(p):
    """a handkerchief wants to come along"""
    c = '#dda93a'
    with relief(p, 50, 0.45, 0.45):
        p.path(smooth([(680, 470), (720, 396), (790, 430), (870, 396), (920, 480), (966, 560), (860, 620), (700, 560)], True), CREAM)
    p.line('M722 426Q790 462 862 424Q890 470 936 540', '#7f9fb0', 12, 0.9)
    d = smooth([(90, 700), (140, 540), (270, 430), (440, 402), (620, 410), (790, 470), (900, 570), (960, 740), (930, 880), (860, 950), (500, 962), (200, 950), (120, 860)], True)
    with relief(p, 260, 0.55, 0.4):
        p.path(d, c)
    with p.group(clip=d):
        for k in range(-8, 15):
            for lean in (-1, 1):
                p.line(f'M{k*96+lean*290} 380L{k*96-lean*290} 980', dk(c, 0.45), 8, 0.4)
                p.line(f'M{k*96+lean*290+8} 384L{k*96-lean*290+8} 984', lt(c, 0.6), 6, 0.35)
        for x in (110, 940):
            soft(p, oval(x, 760, 60, 150), dk(c, 0.6), 0.4, 24)
    arc = smooth([(100, 690), (150, 546), (280, 440), (440, 412), (620, 420), (790, 480), (900, 580), (950, 700)])
    with relief(p, 40):
        p.line(arc, '#7894a0', 40)
    p.line(arc, CREAM, 16, 0.9, 'stroke-dasharray="1 25"')
    with relief(p, 40):
        p.path(oval(92, 720, 34, 38), BRASS)
        p.path(ribbon([(84, 740, 30), (66, 810, 50), (52, 900, 66)]), '#7894a0')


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
def long_drum(p):
    """two hands have played it pale"""
    c, skin = '#c98448', '#eddcb8'
    body = 'M216 190C220 420 330 560 392 620Q400 650 392 690C370 800 330 860 320 930Q500 990 690 930C680 860 640 800 616 690Q608 650 616 620C680 560 786 420 792 190Z'
    with relief(p, 270, 0.55, 0.4):
        p.path(body, c)
    p.texture(body, 'grainV', 0.4)
    with p.group(clip=body):
        p.line(poly([(330 + k * 30, 800 + k % 2 * 52 + (1 - ((k - 6) / 6) ** 2) * 14) for k in range(13)], False), CREAM, 17, 0.85)
        p.line('M300 900Q500 960 700 900', '#5a8478', 26)
    rope = '#5c4640'
    for k in range(8):
        a, b = 236 + k * 76, 400 + k * 29.5
        y = 240 + math.sin(k / 7 * math.pi) * 50
        for to in (b - 15, b + 15):
            p.line(f'M{a:.0f} {y:.0f}Q{(a+to)/2+(a-504)*.14:.0f} {420+y*.1:.0f} {to:.0f} {626+math.sin(k/7*math.pi)*16:.0f}', rope, 13)
    with relief(p, 36):
        p.path(ribbon([(388, 632, 44), (504, 660, 46), (620, 632, 44)]), rope)
        p.line('M204 206Q300 290 504 292Q708 290 804 206', '#b8493c', 32)
    with relief(p, 70, 0.5, 0.4):
        p.path('M200 130V170Q230 262 504 266Q778 262 808 170V130Z', lt(c, 0.3))
    with relief(p, 60, 0.4, 0.4):
        p.path(oval(504, 140, 306, 98), skin)
    for x, y in ((400, 150), (610, 140)):
        soft(p, oval(x, y, 84, 34), '#b9966a', 0.55, 10)


@painted
def dove(p):
    """brings a twig, and hopes that it will do"""
    c, green = '#e4e0d6', '#7b9150'
    quills(p, [[(480, 560, 130), (460 + k * 26, 360, 140), (400 + k * 52, 230 - k * 12, 60)] for k in range(4)], dk(c, 0.22))
    quills(p, [[(600, 680, 120), (600 + k * 30, 800 - k * 8, 120), (560 + k * 64, 920 - k * 24, 74)] for k in range(4)], dk(c, 0.08))
    with relief(p, 28, 0.5, 0.4):
        bar(p, [(200, 440, 22), (130, 350, 22), (90, 210, 18)], green)
        for x, y, a in ((96, 240, -1.5), (104, 290, -2.5), (112, 300, -0.6), (130, 360, -2.9), (140, 360, -0.5), (170, 410, 2.4)):
            p.path(leaf(x, y, 116, a, 0.4), mix(green, lt(green, 0.3), p.r.random()))
    with relief(p, 230, 0.5, 0.4, COLD):
        body = fur(p, [(156, 470, 0), (190, 390, 0), (280, 356, 0), (370, 400, 0), (430, 490, 0), (560, 510, 0), (750, 570, 0), (780, 700, 0), (660, 830, 0), (460, 840, 4), (290, 770, 5), (186, 620, 4)], c, (200, 400), n=60, size=40)
    down(p, body, (260, 600, 700, 800), c, 50, 0.22)
    quills(p, [[(560, 680, 110), (690 + k * 22, 440 + k * 40, 140), (930 - k * 14, 156 + k * 84, 66)] for k in range(6)], c)
    quills(p, [[(520, 660, 90), (620 + k * 10, 520 + k * 26, 96), (740 - k * 4, 370 + k * 70, 44)] for k in range(4)], lt(c, 0.25))
    shoulder = smooth([(440, 670), (470, 560), (580, 470), (660, 520), (650, 660), (560, 760)], True)
    with relief(p, 110, 0.4, 0.4, COLD):
        p.path(shoulder, c)
        for k in range(4):
            p.path(ribbon([(580, 540 + k * 50, 60), (650 - k * 6, 520 + k * 56, 66), (700 - k * 16, 500 + k * 66, 34)]), c)
    down(p, shoulder, (440, 480, 660, 760), c, 46, 0.35)
    beak(p, 186, 450, 90, 70, '#d2995a', 0, -6)
    eye(p, 250, 446, 24, '#5a4a44')


@painted
def funeral_urn(p):
    """broken once, and mended with care"""
    c, green = '#dca052', '#4f7c66'
    d = 'M360 170Q350 250 280 290Q226 330 228 440C234 640 300 800 340 930Q500 980 660 930C700 800 766 640 772 440Q774 330 720 290Q650 250 640 170Z'
    with relief(p, 330, 0.55, 0.4):
        p.path(d, c)
    p.texture(d, 'rough', 0.2)
    with p.group(clip=d):
        for y, tone, w in ((320, '#a8503c', 20), (560, '#a8503c', 20), (890, '#a8503c', 30)):
            p.line(f'M220 {y-30}Q500 {y+50} 780 {y-30}', tone, w, 0.9)
        for k in range(9):
            x = 248 + k * 63
            y = 412 + math.sin(k / 8 * math.pi) * 42
            for side in (-1, 1):
                p.path(leaf(x - 20, y, 84, side * 0.62, 0.4), green)
        crack = [(690, 620), (620, 660), (640, 730), (560, 770), (580, 850)]
        p.line(poly(crack, False), dk(c, 0.6), 15, 0.6)
        p.line(poly(crack, False) + 'M640 730L720 760', '#f0d8a0', 9)
    soft(p, ribbon([(300, 400, 8), (300, 560, 40), (350, 760, 8)]), lt(c, 0.7), 0.3, 10)
    with relief(p, 60, 0.5, 0.45):
        p.path('M330 170H670L650 220Q500 250 350 220Z', '#a8503c')
        p.path('M318 120Q320 60 500 32Q680 60 682 120L676 176Q500 206 324 176Z', lt(c, 0.12))


# ================================================================ for work and for the band
ASLANT = 'translate(488,512) rotate(-45) scale(.97)'  # from the lower left to the upper right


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
def trombone(p):
    """the dent is from the parade"""
    c = '#d6a345'
    with lying(p, 50, ASLANT):
        p.line('M250 0H-572A40 40 0 0 0 -572 80H250', c, 52)
        p.line('M170 -10V90M-40 0V76', dk(c, 0.1), 36)
        p.line('M180 -110H510A94 94 0 0 1 510 78H200', c, 66)
        p.line('M430 -110V70', dk(c, 0.1), 30)
    with lying(p, 60, ASLANT):
        p.path('M250 -36L300 -28Q330 -60 370 -60V50Q330 50 300 22L250 30Z', INK)
    bell = 'M330 -146C130 -160 20 -210 -100 -450C-150 -470 -174 -330 -172 -210C-170 -80 -140 34 -96 26C0 -66 150 -70 330 -74Z'
    with lying(p, 190, ASLANT):
        p.path(bell, lt(c, 0.08))
    with p.group(tf=ASLANT):
        p.path(oval(-116, -212, 58, 236), polished(p))
        p.path(oval(-122, -212, 42, 208), p.lin((0, '#7a4a30'), (1, '#b9763c')))
        soft(p, oval(30, -190, 44, 26), dk(c, 0.7), 0.6, 10)
        soft(p, oval(52, -170, 30, 12), lt(c, 0.8), 0.7, 4)


@painted
def microphone(p):
    """somebody loves to sing"""
    c, steel = '#57515a', '#a3a3a3'
    with lying(p, 170, ASLANT):
        p.path('M-560 -92Q-600 -88 -604 0Q-600 88 -560 92L190 128V-128Z', c)
    with lying(p, 60, ASLANT):
        p.path('M150 -140H230V140H150Z', '#6d9cab')
        p.path(box(-130, -44, 170, 88, 30), dk(c, 0.4))
        p.path(oval(0, 0, 42, 36), steel)
    ball_ = 'M220 -150Q270 -226 400 -226Q600 -210 606 0Q600 210 400 226Q270 226 220 150Z'
    with lying(p, 300, ASLANT):
        p.path(ball_, steel)
        with p.group(clip=ball_):
            for k in range(-9, 14):
                for lean in (-1, 1):
                    p.line(f'M{400+k*36-lean*230} -240L{400+k*36+lean*230} 240', dk(steel, 0.5), 9, 0.5)
    with lying(p, 50, ASLANT):
        p.path('M380 -232Q420 -236 450 -224Q490 0 450 224Q420 236 380 232Q430 0 380 -232Z', '#6d9cab')
    with p.group(tf='translate(690,220) rotate(-24)'):
        red = '#b8344a'
        p.path('M-92 -4Q-60 -60 -24 -52Q0 -44 24 -52Q60 -60 92 -4Q50 -18 0 -12Q-50 -18 -92 -4Z', red, 'opacity=".85"')
        p.path('M-80 14Q-40 8 0 10Q40 8 80 14Q40 66 0 64Q-40 66 -80 14Z', red, 'opacity=".85"')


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
