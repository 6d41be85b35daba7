"""What a home's cupboards hold: for parties and trips, for the street, and for when something goes wrong."""
from baking.paint import *
from baking.relief import relief
from desert_life import soft
from figures.brush import curve, ribbon
from things import painted
from things.barn import lying
from things.gadgets import BRASS, INK, ball, polished, rivets, tin, worn
from things.parlour import BLUE, GOLD, GREEN, OCHRE, PAPER, RED, WALNUT, golden, timber

STEEL, SLATE = '#a3b1b4', '#4f5f6c'


# ================================================================ for guests
@painted
def bellhop_bell(p):
    """whoever answers it is hard of hearing: ring twice"""
    timber(p, 'M60 730H940L970 870Q972 911 930 911H70Q28 911 30 870Z', '#8a5138', 130)
    p.path('M90 700Q500 800 910 700V740Q500 830 90 740Z', dk(WALNUT, 0.5))
    with relief(p, 60, 0.5, 0.6):
        p.path(box(462, 150, 76, 130), dk(GOLD, 0.25))
        p.path(oval(500, 132, 104, 50), GOLD)
    dome = 'M130 640C140 400 290 250 500 250S860 400 870 640Q940 660 910 720Q500 810 90 720Q60 660 130 640Z'
    with relief(p, 260, 0.45, 0.4):
        p.path(dome, golden(p, (1, 0.4)))
    p.path(ribbon([(124, 644, 4), (500, 712, 15), (876, 644, 4)]), dk(GOLD, 0.5), 'opacity=".7"')
    soft(p, ribbon([(220, 590, 8), (262, 430, 54), (390, 320, 8)]), '#fbe9b4', 0.8, 10)
    p.line('M520 190Q640 230 640 400', RED, 13)
    with lying(p, 40, 'translate(640,500) rotate(-8)', 0.45, 0.4):
        p.path('M-40 -130H40L96 -70V130H-96V-70Z', lt(PAPER, 0.2))
    with p.group(tf='translate(640,500) rotate(-8)'):
        p.path(oval(0, -92, 15, 15), RED)
        p.line('M-60 -10Q-30 -50 -8 -16Q0 10 -60 76H0M26 10L72 72M72 10L26 72', INK, 17, 0.85)


def flute(p, tf, berry):
    """a tall glass of lemonade"""
    drink = '#e6bd52'
    bowl = 'M-118 -440L-106 -120C-100 20 -60 90 -17 120V370Q-30 390 -130 408Q-140 440 0 444Q140 440 130 408Q30 390 17 370V120C60 90 100 20 106 -120L118 -440Z'
    with lying(p, 120, tf, 0.4, 0.5):
        p.path(bowl, '#cfdad6', 'opacity=".8"')
    with p.group(tf=tf):
        full = 'M-96 -270Q0 -230 96 -300L88 -120C80 10 50 60 0 84C-50 60 -80 10 -88 -120Z'
        p.path(full, p.lin((0, lt(drink, 0.3)), (0.5, drink), (1, dk(drink, 0.16)), to=(1, 0.3)))
        for x, y, q in ((-40, -160, 13), (30, -210, 11), (10, -90, 14), (-20, -20, 10), (44, -130, 9), (-56, -220, 9)):
            p.path(oval(x, y, q, q), '#fbf0c8', 'opacity=".8"')
        if berry:
            p.path('M-40 -250Q10 -300 56 -250Q50 -170 4 -150Q-40 -180 -40 -250Z', p.lin((0, lt(RED, 0.2)), (1, RED)))
            for x, y in ((-10, -240), (26, -230), (6, -200)):
                p.path(oval(x, y, 5, 7), '#f0d49a')
        p.line(bowl, '#93a7a6', 9, 0.7)
        p.path(ribbon([(-88, -400, 4), (-80, -240, 17), (-74, -100, 4)]), '#fffaf0', 'opacity=".8"')


@painted
def clinking_glasses(p):
    """lemonade; one got the strawberry"""
    flute(p, 'translate(306,530) rotate(24)', False)
    flute(p, 'translate(722,508) rotate(-14)', True)
    with relief(p, 34, 0.45, 0.5):
        for x, y, u, v, w in ((800, 110, 860, 40, 40), (850, 190, 950, 130, 46), (860, 290, 960, 290, 40)):  # it spills
            p.path(ribbon([(x, y, 4), ((x + u) / 2, (y + v) / 2, w * 0.6), (u, v, w)]) + oval(u, v, w / 2, w / 2), '#e6bd52')


# ================================================================ for the holidays
@painted
def video_camera(p):
    """holds last summer"""
    c = SLATE
    with lying(p, 90, 'translate(772,226) rotate(-38)', 0.5, 0.6):
        p.path(box(-150, -70, 260, 140, 26), c)
        p.path(box(80, -92, 84, 184, 30), dk(c, 0.3))
    with relief(p, 90, 0.5, 0.6):
        p.path(box(150, 370, 120, 340, 30), dk(c, 0.2))
        p.path(box(29, 336, 150, 400, 46), c)
    p.path(box(50, 380, 46, 310, 20), p.lin((0, '#9cc3c8'), (0.5, '#4a7884'), (1, '#2f4a58')))
    tin(p, box(200, 300, 771, 618, 90), c, 150)
    p.path(box(300, 400, 590, 430, 44), dk(c, 0.4))
    p.path(box(308, 410, 582, 420, 40), lt(c, 0.06))
    with lying(p, 40, 'translate(600,600) rotate(-4)', 0.4, 0.4):
        p.path(box(-230, -130, 460, 270, 18), PAPER)
    with p.group(tf='translate(600,600) rotate(-4)'):
        p.path(oval(-110, 0, 52, 52), OCHRE)
        for k in range(8):
            u, v = math.cos(k * 0.785), math.sin(k * 0.785)
            p.line(f'M{-110+u*72:.0f} {v*72:.0f}L{-110+u*98:.0f} {v*98:.0f}', OCHRE, 15)
        p.line('M20 -40q26 -30 50 0t50 0t50 0M20 20q26 -30 50 0t50 0t50 0M20 76q26 -30 50 0t50 0', BLUE, 16)
    p.path(oval(270, 366, 36, 36), dk(c, 0.5))
    ball(p, 270, 364, 29, RED)
    p.path(box(390, 330, 300, 34, 16), dk(c, 0.35))
    worn(p, lt(STEEL, 0.1), (930, 840, 14), (240, 860, 12), (940, 380, 10))


@painted
def camera_with_flash(p):
    """watch the birdie!"""
    c, hide = '#b3b6ac', '#4f4750'
    for x in (240, 760):
        p.path(box(x, 150, 110, 90, 20), dk(STEEL, 0.2))
    with relief(p, 130, 0.5, 0.55):
        p.path(box(29, 220, 942, 751, 70), c)
    with relief(p, 60, 0.4, 0.5):
        p.path(box(29, 410, 942, 440, 10), hide)
    p.texture(box(29, 410, 942, 440), 'rough', 0.5)
    p.path(box(760, 262, 170, 116, 20), dk(c, 0.5))
    p.path(box(780, 280, 130, 80, 10), p.lin((0, '#3c5664'), (1, '#8fb4b8'), to=(1, 1)))
    for r, fill in ((284, polished(p)), (244, dk(hide, 0.2)), (200, p.lin((0, dk(c, 0.3)), (1, lt(c, 0.3)))), (168, '#2f3442')):
        p.path(oval(548, 660, r, r), fill)
    p.path(oval(548, 660, 140, 140), p.rad((0, '#7fb0b4'), (0.5, '#3f7280'), (1, '#27384a'), at=(0.4, 0.7, 0.7)))
    p.path(ribbon([(450, 650, 4), (480, 580, 28), (556, 548, 4)]), '#dcebe6', 'opacity=".7"')
    flash = poly([(560 + (250, 120)[k % 2] * math.cos(k * 0.3927 + 0.2), 280 + (206, 110)[k % 2] * math.sin(k * 0.3927 + 0.2)) for k in range(16)])
    with relief(p, 60, 0.4, 0.4):
        p.path(flash, p.rad((0, '#fff0b8'), (0.4, '#f4c95c'), (1, '#d9843a')), 'stroke="#d9843a" stroke-width="14" stroke-linejoin="round"')
    _birdie(p, 180, 150)


def _birdie(p, x, y):
    """on a spring"""
    p.line(smooth([(x + (-26, 26)[k % 2], y + 96 - k * 9) for k in range(5)]), dk(STEEL, 0.3), 12)
    with relief(p, 90, 0.45, 0.4):
        p.path(smooth([(x - 96, y - 40), (x - 40, y - 20), (x - 10, y - 76), (x + 40, y - 90), (x + 76, y - 50), (x + 66, y + 20), (x, y + 60), (x - 60, y + 30)], True), OCHRE)
    p.path(poly(((x + 70, y - 60), (x + 116, y - 40), (x + 72, y - 24))), RED)
    p.path(oval(x + 36, y - 50, 11, 12), INK)
    p.path(ribbon([(x + 30, y + 4, 4), (x - 10, y + 10, 40), (x - 70, y - 10, 3)]), dk(OCHRE, 0.3))


# ================================================================ for the telephone
@painted
def card_index(p):
    """always open at the baker's"""
    c, card = '#4e4c56', '#a9c6c8'
    for x in (150, 850):
        with relief(p, 70, 0.5, 0.6):
            p.line(f'M{x} 560L{500+(x-500)*.66:.0f} 930', c, 60)
    for k in range(4, -1, -1):
        tone = (lt(card, 0.2), dk(card, 0.1))[k % 2]
        with relief(p, 30, 0.4, 0.4):
            p.path(f'M{210-k*4} 560H{790+k*4}L{750-k*6} {780+k*30}Q500 {810+k*30} {250+k*6} {780+k*30}Z', tone)
    with relief(p, 60, 0.4, 0.4):
        p.path('M220 540H780L850 700Q852 730 820 730H180Q148 730 150 700Z', PAPER)
    for x in (140, 860):
        with relief(p, 130, 0.5, 0.6):
            p.path(oval(x, 500, 108, 130), c)
        ball(p, x, 500, 36, STEEL)
    p.path(box(190, 470, 620, 70, 30), dk(c, 0.3))
    with relief(p, 50, 0.4, 0.4):
        p.path(box(190, 79, 620, 410, 50), card)
    p.path(box(226, 116, 250, 300, 24), PAPER)
    with relief(p, 40, 0.5, 0.5):
        p.line('M300 350C220 280 240 180 310 190C360 200 380 270 430 320M402 350C482 280 462 180 392 190C342 200 322 270 272 320', '#a8683a', 32)
    for y, w in ((180, 230), (250, 180), (320, 230)):
        p.line(f'M530 {y}h{w}', '#5b7d84', 22, 0.8)
    with relief(p, 30, 0.5, 0.6):
        for x in (360, 640):
            p.line(f'M{x} 440V560', STEEL, 40)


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
def trumpet(p):
    """the neighbours sleep: there is a sock in it"""
    c, tf = '#dca63c', 'translate(528,462) rotate(-45) scale(.93)'
    with lying(p, 50, tf):
        p.line('M-170 0Q-240 0 -240 80T-170 170H300Q370 170 370 90T300 0', c, 46)
        for x in (0, 104, 208):
            p.path(box(x - 16, -150, 32, 130), STEEL)
            p.path(box(x - 36, -172, 72, 40, 18), PAPER)
    with lying(p, 70, tf):
        for x in (0, 104, 208):
            p.path(box(x - 38, -74, 76, 290, 22), lt(c, 0.16))
    with lying(p, 44, tf):
        p.path(ribbon([(-60, 0, 50), (200, 0, 46), (540, 0, 40)]), c)
        p.path('M520 -24H560L640 -52V52L560 24H520Z', '#b9bfb8')
    with lying(p, 230, tf, 0.45, 0.4):
        p.path('M-440 -236C-380 -90 -230 -36 20 -28V28C-230 36 -380 90 -440 236Q-500 0 -440 -236Z', p.lin((0, '#a86c2c'), (0.3, '#f7dc94'), (0.6, c), (1, '#96602a')))
    with lying(p, 40, tf):
        p.path(oval(-446, 0, 74, 240), lt(c, 0.2))
    with p.group(tf=tf):
        p.path(oval(-452, 0, 52, 208), p.lin((0, '#6a3a26'), (1, '#b0702e')))
    _sock(p, tf)


def _sock(p, tf):
    d = ribbon([(-430, 0, 270), (-500, 10, 240), (-550, 50, 200)]) + oval(-552, 52, 100, 100)
    with lying(p, 110, tf, 0.5, 0.4):
        p.path(d, BLUE)
        with p.group(clip=d):
            for x in (-460, -510):
                p.line(f'M{x} -160L{x-20} 190', PAPER, 24)
            p.path(oval(-620, 100, 84, 90), RED)


# ================================================================ for the street
@painted
def roller_skate(p):
    """one wheel came from a toy cart"""
    c, yellow = '#4583ad', '#dda83e'
    with relief(p, 60, 0.5, 0.5):
        p.path('M870 700L957 740L930 860L820 800Z', '#7a6f70')
        p.path('M110 690H880V760H760L730 850H600L570 760H330L300 850H160L130 760H110Z', '#6e7680')
    boot = 'M60 120Q230 80 400 110C420 200 440 290 540 370C660 450 850 470 880 620Q890 700 860 720H120Q80 720 84 650C100 470 80 300 60 120Z'
    with relief(p, 240, 0.5, 0.45):
        p.path(boot, c)
        with p.group(clip=boot):
            for k, tone in enumerate((RED, OCHRE, GREEN)):
                p.path(ribbon([(40, 400 + k * 56, 58), (260, 410 + k * 56, 58), (420, 560 + k * 44, 58), (520, 740 + k * 30, 58)]), tone)
    with p.group(clip=boot):
        for y in (180, 240):
            p.path(ribbon([(50, y, 4), (200, y + 24, 16), (370, y - 6, 4)]), dk(c, 0.5), 'opacity=".5"')
        p.line('M640 700C650 580 740 540 880 590', lt(c, 0.5), 9, 0.7, 'stroke-dasharray="22 14"')
    for k in range(5):
        x, y = (404, 424, 466, 536, 620)[k], 170 + k * 64
        p.line(f'M{x-70} {y+26}L{x+16} {y+4}', '#f0dfb4', 22)
        ball(p, x - 74, y + 28, 15, BRASS)
    with relief(p, 24):
        p.line('M420 170C520 60 600 110 430 176C560 160 600 240 440 190', '#f0dfb4', 21)
    for x, tone in ((230, yellow), (660, RED)):
        with relief(p, 120, 0.5, 0.5):
            p.path(oval(x, 856, 116, 115), tone)
        p.path(oval(x, 856, 62, 62), dk(tone, 0.35))
        ball(p, x, 856, 38, STEEL)


@painted
def skateboard(p):
    """the dog rides it better than anybody else"""
    c, tf = '#4d4850', 'translate(500,470) rotate(-25)'
    with p.group(tf=tf):
        for x, y in ((-250, 120), (270, 120)):
            p.path(box(x - 60, 40, 120, 70), dk(STEEL, 0.3))
    for x, y, q in ((-330, 136, 66), (-190, 150, 74), (240, 136, 66), (380, 150, 74)):
        with lying(p, 90, tf, 0.5, 0.5):
            p.path(oval(x, y, q, q), RED)
        with p.group(tf=tf):
            p.path(oval(x, y, q * 0.46, q * 0.46), dk(RED, 0.3))
            ball(p, x, y, q * 0.28, STEEL)
    deck = 'M-530 -70C-530 -150 -440 -140 -370 -110H370C440 -140 530 -150 530 -70C530 40 460 110 370 100H-370C-460 110 -530 40 -530 -70Z'
    with p.group(tf=tf):
        p.path(deck, '#c9935a', 'transform="translate(4,26)"')
    with lying(p, 70, tf, 0.4, 0.6):
        p.path(deck, c)
    with p.group(tf=tf):
        p.texture(deck, 'rough', 0.5)
        rivets(p, *((s * 300 + u, v) for s in (-1, 1) for u in (-34, 34) for v in (-30, 30)), r=11)
        for x, y in ((-190, 30), (-70, -50), (60, 34), (180, -46)):
            _paw(p, x, y)


def _paw(p, x, y):
    p.path(oval(x, y, 30, 24), '#cbbda8', 'opacity=".9"')
    for u, v in ((22, -34), (42, -14), (42, 14), (22, 34)):
        p.path(oval(x + u + 4, y + v, 13, 11), '#cbbda8', 'opacity=".9"')


# ================================================================ when something goes wrong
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
    p.path(oval(570, 200, 50, 50), lt(PAPER, 0.3))
    p.line('M570 200L590 164', RED, 13)
    p.path(box(446, 400, 250, 250, 20), PAPER)
    _cake(p, 571, 530)
    worn(p, lt(STEEL, 0.1), (430, 930, 14), (700, 900, 10), (716, 360, 10))


def _cake(p, x, y):
    p.path(box(x - 84, y, 168, 84, 16), '#c98a78')
    p.path(f'M{x-88} {y+34}V{y+6}Q{x-88} {y-14} {x-66} {y-14}H{x+66}Q{x+88} {y-14} {x+88} {y+6}V{y+34}Q{x+66} {y+60} {x+44} {y+32}Q{x+20} {y+64} {x} {y+32}Q{x-20} {y+60} {x-44} {y+32}Q{x-66} {y+62} {x-88} {y+34}Z', RED)
    for u in (-44, 0, 44):
        p.line(f'M{x+u} {y-18}v-34', BLUE, 14)
        p.path(f'M{x+u} {y-110}Q{x+u+26} {y-74} {x+u} {y-60}Q{x+u-26} {y-74} {x+u} {y-110}Z', '#e09a34')


# ================================================================ for bath and balcony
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


def _hole(p, x, y, r, flat, c):
    p.path(oval(x + r * 0.1, y + r * 0.12, r * 1.08, r * flat * 1.1), lt(c, 0.45))
    p.path(oval(x, y, r, r * flat), p.lin((0, dk(c, 0.6)), (1, dk(c, 0.26))))


@painted
def seedling(p):
    """its seed's shell is still on, like a hat"""
    c = '#86ad43'
    with relief(p, 70, 0.5, 0.45):
        p.path(ribbon([(492, 420, 60), (510, 600, 74), (500, 800, 84), (470, 975, 104)]), lt(c, 0.06))
    for tip, mid, w, tone in (((56, 130), (260, 300), 300, c), ((940, 60), (740, 250), 330, lt(c, 0.1))):
        leaf_ = [(500, 480, 40), ((500 + mid[0]) / 2, (440 + mid[1]) / 2 + 6, w * 0.72), (*mid, w), ((tip[0] + mid[0]) / 2, (tip[1] + mid[1]) / 2, w * 0.74), (*tip, 8)]
        d = ribbon(leaf_)
        with relief(p, 150, 0.5, 0.45):
            p.path(d, tone)
        line = curve(leaf_, 8)
        with p.group(clip=d):
            p.path(ribbon([(x, y, 20 - k * 0.5) for k, (x, y, _) in enumerate(line)], 1), lt(tone, 0.55))
            for k in range(6, 28, 4):
                (x, y, w_), (u, v, _) = line[k], line[min(k + 4, len(line) - 1)]
                for s in (-1, 1):
                    p.line(f'M{x:.0f} {y:.0f}Q{u:.0f} {v:.0f} {u+(u-x)*.5-s*(v-y)*w_/90:.0f} {v+(v-y)*.5+s*(u-x)*w_/90:.0f}', lt(tone, 0.45), 9, 0.6)
    with lying(p, 90, 'translate(118,176) rotate(-52)', 0.5, 0.5):
        d = 'M0 -170C60 -120 104 -20 92 70Q0 120 -92 70C-104 -20 -60 -120 0 -170Z'
        p.path(d, '#6a5448')
        with p.group(clip=d):
            for k in (-2, 0, 2):
                p.path(ribbon([(k * 4, -160, 6), (k * 24, -40, 24), (k * 27, 100, 18)]), '#e3d4b4')


# ================================================================ from the wardrobe
@painted
def womans_sandal(p):
    """danced with on the beach: a shell came home on it"""
    c, sole = '#cc6f46', '#e2b27a'
    with relief(p, 90, 0.5, 0.45):
        p.path('M40 590Q30 560 80 540L300 600L250 810Q140 800 44 750Z', '#8a5138')
        p.path(smooth([(50, 580), (160, 530), (300, 540), (440, 620), (580, 730), (780, 740), (950, 820), (960, 890), (860, 950), (660, 950), (520, 880), (420, 750), (310, 670), (160, 640)], True), '#8a5138')
    d = smooth([(52, 566), (150, 514), (300, 522), (440, 600), (580, 710), (780, 722), (940, 800), (950, 852), (850, 910), (660, 914), (530, 850), (430, 726), (310, 640), (150, 612)], True)
    with relief(p, 50, 0.3, 0.5):
        p.path(d, sole)
    p.line(smooth([(90, 566), (170, 540), (300, 548), (430, 630), (560, 740)]), dk(sole, 0.4), 7, 0.6, 'stroke-dasharray="18 12"')
    with p.group(clip=d):
        soft(p, oval(730, 850, 190, 80), '#5a3028', 0.55, 24)
    with relief(p, 140, 0.5, 0.45):
        p.path('M496 880C500 740 580 620 710 640C830 650 900 690 906 770L880 800C800 760 730 810 712 944Q580 950 496 880Z', c)
    p.line('M536 862C540 750 610 670 710 676C790 680 850 700 874 738', lt(c, 0.5), 8, 0.7, 'stroke-dasharray="18 12"')
    _shell(p, 640, 790)


def _shell(p, x, y):
    with lying(p, 60, f'translate({x},{y}) rotate(-16) scale(1.1)', 0.45, 0.45):
        p.path('M0 70L-40 56Q-110 10 -84 -40Q-70 -74 -40 -66Q0 -96 40 -66Q70 -74 84 -40Q110 10 40 56Z', '#f0dfc6')
    with p.group(tf=f'translate({x},{y}) rotate(-16) scale(1.1)'):
        for u in (-66, -34, 0, 34, 66):
            p.line(f'M{u*.2:.0f} 54L{u} {-44+abs(u)*.2:.0f}', '#c08a74', 9, 0.75)


@painted
def necktie(p):
    """there was tomato soup"""
    cloth_, stripe, tie = '#dfe3dc', '#7099b8', '#dcaa42'
    shirt = 'M29 230Q40 110 200 60L500 40L800 60Q960 110 971 230V920Q971 971 920 971H80Q29 971 29 920Z'
    with relief(p, 150, 0.45, 0.4):
        p.path(shirt, cloth_)
        with p.group(clip=shirt):
            for k in range(9):
                p.path(box(34 + k * 110, 0, 54, 1000), stripe)
    with p.group(clip=shirt):
        p.path(box(440, 300, 120, 700), cloth_)
        for x in (130, 870):
            soft(p, ribbon([(x, 180, 4), (x + (500 - x) * 0.05, 560, 40), (x, 980, 20)]), '#4a5a74', 0.4, 10)
    p.path(oval(500, 150, 190, 110), '#8f8a90')
    p.path('M330 110Q500 250 670 110L640 70Q500 150 360 70Z', dk(cloth_, 0.3))
    with relief(p, 110, 0.5, 0.45):
        p.path('M452 370L548 370L640 840L500 968L360 840Z', tie)
    with relief(p, 80, 0.5, 0.45):
        p.path('M416 250Q500 290 584 250L552 392Q500 410 448 392Z', lt(tie, 0.08))
    for s in (-1, 1):
        with relief(p, 80, 0.5, 0.45):
            p.path(f'M{500+s*160} 29Q{500+s*250} 60 {500+s*270} 130L{500+s*210} 400L{500+s*20} 252Q{500+s*140} 160 {500+s*160} 29Z', '#eee9dc')
    for x, y, q in ((470, 700, 44), (520, 776, 22), (560, 640, 15)):
        p.path(smooth([(x + q * math.cos(k) * p.r.uniform(0.75, 1.2), y + q * math.sin(k) * p.r.uniform(0.75, 1.2)) for k in range(6)], True), '#b5382c')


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
