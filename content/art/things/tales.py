"""Who lives in tales, in space and in times long past."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from things import painted
from things.creatures import COLD, HAIR, PALE, bands, down, eye, fur, hoof, leg, shade
from things.materials import (
    BRASS, CREAM, GOLD, INK, IRON, OCHRE, PINE, RED, ROSE, TEAL, TIN, ball, chest, dial, polished, rivets, star, stitches, tin, worn, wrapped,
)
from things.nature import frond, speckles

JADE = '#4f9a72'


# ================================================================ in tales
def unicorn_head(p, c, rose, lilac):
    for s in (-1, 1):
        with relief(p, 70, 0.5, 0.45, COLD):
            p.path(smooth([(s * 60, -120), (s * 90, -210), (s * 160, -260), (s * 184, -180), (s * 150, -80)], True), c)
        p.path(oval(s * 134, -172, 22, 46), '#dca898', f'filter="url(#b4)" transform="rotate({s*20} {s*134} -172)"')
    with relief(p, 260, 0.5, 0.45, COLD):
        fur(p, [(0, -170, 0), (120, -146, 0), (184, -40, 0), (160, 70, 0), (126, 170, 0), (0, 214, 0), (-126, 170, 0), (-160, 70, 0), (-184, -40, 0), (-120, -146, 0)], c, (0, -200), [(oval(0, 180, 130, 70), '#e2bcb4', 10)], 30)
    for s in (-1, 1):
        eye(p, s * 104, 10, 42, '#7a6a9a')
        p.path(oval(s * 40, 140, 11, 15), '#a8746c', f'transform="rotate({s*24} {s*40} 140)" filter="url(#b2)"')
    p.path(ribbon([(-46, 178, 3), (0, 192, 8), (46, 176, 3)]), '#a8746c')
    horn = [(0, -110, 96), (6, -220, 66), (14, -350, 6)]
    with relief(p, 60, 0.5, 0.5):
        p.path(ribbon(horn), '#d8b470')
    bands(p, horn, '#a8824a', (0.2, 0.38, 0.55, 0.7, 0.84), 9, ribbon(horn))
    for k, tone in enumerate((lilac, rose, mix(rose, PALE, 0.4))):
        with relief(p, 50, 0.5, 0.45):
            p.path(ribbon([(30, -176, 30), (-40 + k * 40, -150, 70), (-100 + k * 60, -90 + k * 6, 50), (-130 + k * 76, -40 - k * 10, 4)]), tone)


@painted
def unicorn(p):
    """a foal; its horn is new, and it wonders what it is good for"""
    c, rose, lilac = '#ece3dc', '#e67a9c', '#a48cce'
    with relief(p, 90, 0.5, 0.45):
        for k, tone in enumerate((lilac, rose, mix(rose, PALE, 0.4))):
            p.path(ribbon([(720, 850, 60), (870, 870 - k * 30, 110), (930 - k * 20, 740, 100), (860 + k * 26, 640 + k * 20, 66), (930 + k * 20, 570 + k * 40, 5)]), tone)
    with relief(p, 280, 0.5, 0.4, COLD):
        body = fur(p, [(360, 540, 0), (520, 530, 0), (660, 600, 0), (780, 740, 0), (800, 880, 0), (700, 945, 0), (420, 945, 0), (340, 840, 0), (320, 680, 0)], c, (400, 300), n=50)
    shade(p, body, 430, 610, 200, 70, COLD)
    with relief(p, 50, 0.5, 0.4):
        bar(p, [(560, 926, 66), (530, 928, 68)], '#b9a27a')
    leg(p, [(690, 780, 240), (680, 890, 130), (580, 920, 74)], c, n=0)
    for x in (490, 376):
        hoof(p, [(x + 10, 680, 110), (x, 810, 76), (x - 6, 900, 70)], c, '#b9a27a')
    for k, tone in enumerate((lilac, rose, mix(rose, PALE, 0.25), rose)):  # the mane falls to the right
        with relief(p, 70, 0.5, 0.45):
            p.path(ribbon([(440, 190 + k * 20, 50), (630 - k * 14, 230 + k * 30, 120), (690 - k * 24, 400 + k * 20, 110), (630 - k * 10, 540 + k * 10, 76), (740 - k * 46, 660 + k * 10, 5)]), tone)
    with p.group(tf='translate(390,390) rotate(-7)'):
        unicorn_head(p, c, rose, lilac)


def _dragons_head(p, c, belly, flame):
    with p.group(tf='translate(350,220) rotate(4)'):
        with relief(p, 60, 0.5, 0.45):
            for u, v in ((250, -120), (290, -30), (270, 60), (200, 130), (110, 190)):
                p.path(ribbon([(60, 10, 130), (u * 0.6, v * 0.7, 90), (u, v, 4)]), flame)
            for x in (30, 110):
                p.path(ribbon([(x, -90, 50), (x + 50, -150, 40), (x + 40, -220, 5)]), belly)
        with relief(p, 150, 0.55, 0.4):
            p.path(smooth([(-60, 70), (-150, 90), (-196, 130), (-150, 168), (-20, 176), (90, 130), (60, 50)], True), dk(c, 0.1))
        p.path(smooth([(-40, 60), (-180, 80), (-186, 110), (-60, 130), (40, 90)], True), '#8a3a3c')
        p.path(ribbon([(-30, 100, 40), (-130, 96, 40), (-214, 120, 6)]), '#d0705c')
        with relief(p, 180, 0.5, 0.45):
            p.path(smooth([(120, -20), (60, -110), (-40, -120), (-90, -60), (-160, -50), (-232, -60), (-250, 10), (-216, 62), (-120, 70), (0, 84), (100, 70)], True), c)
        for x in (-190, -140, -90):
            p.path(poly(((x - 14, 58), (x + 16, 62), (x - 2, 94))), CREAM)
        p.path(oval(-214, -20, 17, 13), dk(c, 0.6))
        p.path(ribbon([(-230, 0, 18), (-290, -50, 16), (-300, -130, 12), (-250, -170, 3)]), belly)
        eye(p, -40, -40, 40, '#c98a34', 0.82)
        p.path(ribbon([(-100, -80, 8), (-40, -110, 34), (40, -84, 6)]), flame)
        soft(p, oval(30, 40, 44, 30), '#c98a7a', 0.6)


def _paw(p, pts, c):
    x, y, w = pts[-1]
    with relief(p, 70, 0.55, 0.45):
        bar(p, pts, c)
        for u, v in ((-52, 16), (-20, 44), (30, 36)):
            bar(p, [(x, y, w * 0.6), (x + u, y + v, 26)], c)
    for u, v in ((-52, 16), (-20, 44), (30, 36)):
        p.path(oval(x + u * 1.12, y + v * 1.12, 12, 12), CREAM)


@painted
def dragon(p):
    """not wild at all: it guards a pearl"""
    c, belly, flame = JADE, '#d9cf96', '#d08a44'
    spine = [(420, 330, 150), (560, 430, 170), (560, 560, 170), (400, 620, 180), (270, 720, 190), (340, 860, 190), (540, 880, 180), (700, 780, 150), (720, 620, 110), (760, 470, 76), (850, 360, 46), (880, 270, 20)]
    line = curve(spine, 9)
    for k in (*range(10, 28, 4), *range(64, len(line) - 6, 4)):  # its comb
        (x, y, w), (u, v, _) = line[k], line[k + 2]
        way = math.hypot(u - x, v - y)
        nx, ny = (v - y) / way, -(u - x) / way
        p.path(poly(((x - (u - x), y - (v - y)), (x + nx * w * 0.66 + (u - x) * 0.9, y + ny * w * 0.66 + (v - y) * 0.9), (u, v))), flame)
    for pts in ([(290, 820, 90), (170, 880, 66), (140, 924, 56)], [(620, 850, 90), (740, 880, 66), (760, 924, 56)]):
        _paw(p, pts, dk(c, 0.1))
    with relief(p, 40):
        for u, v in ((0, -160), (60, -110), (-70, -120), (74, -40)):
            p.path(ribbon([(870, 330, 50), (874 + u * 0.5, 310 + v * 0.5, 50), (876 + u, 300 + v, 4)]), flame)
    with relief(p, 170, 0.55, 0.4):
        p.path(limb(spine), c)
        with p.group(clip=limb(spine)):
            p.line(smooth([(x + w * 0.42 * (v - y) / -math.hypot(u - x, v - y), y + w * 0.42 * (u - x) / math.hypot(u - x, v - y)) for (x, y, w), (u, v, _) in zip(line, line[1:])]), belly, 46)
    down(p, limb(spine), (240, 320, 900, 960), c, 42, 0.4)
    _paw(p, [(500, 400, 90), (330, 470, 66), (230, 520, 56)], c)
    with relief(p, 100, 0.4, 0.5):
        p.path(oval(186, 506, 62, 62), '#ebe2d6')
    _dragons_head(p, c, belly, flame)


def _phoenix_body(p, red, fire, gold):
    neck = [(456, 160, 90), (536, 220, 74), (546, 310, 70), (510, 420, 140), (482, 540, 250), (490, 670, 270), (506, 810, 190), (510, 880, 120)]
    with relief(p, 150, 0.5, 0.4):
        p.path(limb(neck), p.lin((0, red), (0.3, fire), (0.6, gold)))
    down(p, limb(neck), (380, 360, 620, 820), fire, 44, 0.45)
    for u, v in ((150, -40), (130, -100), (80, -130)):
        with relief(p, 40, 0.5, 0.45):
            p.path(ribbon([(470, 160, 30), (480 + u * 0.6, 150 + v * 0.8, 36), (480 + u, 160 + v, 3)]), (gold, fire)[u == 130])
    with relief(p, 50, 0.5, 0.5):
        p.path('M440 130Q350 130 326 196Q380 196 436 196Z', gold)
    with relief(p, 110, 0.5, 0.4):
        p.path(oval(468, 166, 70, 62), red)
    eye(p, 450, 156, 19, '#d9a040', 0.85)


@painted
def phoenix(p):
    """was an egg this morning"""
    red, fire, gold = '#cb3a2e', '#e2692e', '#efbf55'
    tips = (150, 560), (54, 470), (20, 340), (32, 200), (84, 90), (160, 30), (236, 60), (296, 140), (346, 240)
    for s in (-1, 1):
        for far, wide, tone in ((1, 150, red), (0.7, 136, mix(red, fire, 0.5)), (0.42, 110, fire)):
            with relief(p, 60, 0.45, 0.4):
                for k, (x, y) in enumerate(tips):
                    u, v = 250 + k * 16, 470 + k * 6
                    x, y = u + (x - u) * far, v + (y - v) * far
                    feather = [(450, 520, 60), (u, v, wide), ((u + x) / 2 - 14, (v + y) / 2 + 8, wide * 0.9), (x, y, 34)]
                    p.path(limb([(500 + s * (500 - u) * 0.92, v, w) for u, v, w in feather]), mix(tone, (fire, dk(red, 0.2))[k % 2], 0.1))
    for k, (u, v) in enumerate(((-400, 820), (400, 810), (-290, 760), (300, 750), (-170, 770), (180, 780))):
        flame = [(500 + u * 0.5, 960, 30), (500 + u * 0.8, 900, 140), (500 + u * 0.88, v + 50, 80), (500 + u * 1.04, v - 50, 3)]
        if k == 4:
            _phoenix_body(p, red, fire, gold)
        with relief(p, 70, 0.3, 0.4):
            p.path(ribbon(flame), fire)
        p.path(ribbon([(x, y + 10, w * 0.5) for x, y, w in flame]), gold)
    with relief(p, 130, 0.4, 0.4):  # half of the shell
        p.path('M330 860L380 800L430 850L480 790L530 846L590 792L640 846L680 810Q690 966 510 970Q340 966 330 860Z', '#ece0c8')
    speckles(p, 'M330 860L680 850Q690 966 510 970Q340 966 330 860Z', (340, 850, 680, 966), 24, 9, '#b0785a', 0.7)


def _mermaids_head(p, hair, skin):
    with p.group(tf='translate(690,210) rotate(-6)'):
        with relief(p, 170, 0.35, 0.4, '#8a4a44'):
            p.path(smooth([(0, -130), (100, -96), (126, 10), (80, 100), (0, 136), (-80, 100), (-126, 10), (-100, -96)], True), skin)
        for s in (-1, 1):
            soft(p, oval(s * 74, 60, 28, 18), '#d8806c', 0.6)
            eye(p, s * 52, 14, 23, '#5a8a7a', 0.9)
        p.path(oval(0, 48, 9, 6), '#b9785c', 'opacity=".8"')
        p.path(ribbon([(-32, 78, 3), (0, 94, 11), (34, 76, 3)]), '#9a4a4a')
        with relief(p, 90, 0.5, 0.4):
            p.path(smooth([(-150, 70), (-170, -60), (-90, -166), (40, -180), (150, -110), (170, 60), (124, 40), (110, -40), (30, -96), (-40, -60), (-110, -20), (-126, 40)], True), hair)
        with relief(p, 40):
            p.path(poly([(112 + math.cos(k * 0.628 - 0.3) * (62, 27)[k % 2], -70 + math.sin(k * 0.628 - 0.3) * (62, 27)[k % 2]) for k in range(10)]), '#dd9a58', 'stroke="#dd9a58" stroke-width="12" stroke-linejoin="round"')


@painted
def mermaid(p):
    """the fork is for combing her hair"""
    tail, hair, skin = '#4b9580', '#85689e', '#e2b48e'
    with relief(p, 70, 0.5, 0.4):
        for fin in ([(150, 650, 50), (110, 560, 110), (70, 470, 90), (50, 370, 4)], [(150, 650, 50), (190, 550, 110), (240, 480, 80), (290, 400, 4)]):
            p.path(ribbon(fin), lt(tail, 0.35))
    for u in (50, 90, 200, 240):
        p.line(f'M150 640Q{(150+u)//2} 560 {u} 470', dk(tail, 0.1), 8, 0.6)
    with relief(p, 46):
        p.line('M456 70L410 770', GOLD, 30)
        p.line('M366 70Q350 196 446 200Q540 204 546 84', GOLD, 28)
    with relief(p, 120, 0.5, 0.4):
        p.path(ribbon([(700, 170, 260), (820, 260, 230), (860, 420, 190), (900, 560, 120), (860, 660, 10)]), hair)
        p.path(ribbon([(660, 200, 200), (600, 330, 100), (600, 430, 60), (560, 500, 6)]), hair)
    spine = [(720, 560, 190), (770, 700, 250), (680, 850, 240), (480, 880, 190), (290, 820, 130), (180, 720, 80), (150, 630, 50)]
    with relief(p, 90, 0.35, 0.4, '#8a4a44'):
        bar(p, [(780, 390, 60), (870, 500, 54), (820, 610, 50)], skin)
        p.path(ribbon([(700, 330, 90), (704, 400, 190), (710, 500, 140), (724, 590, 180)]), skin)
    with relief(p, 200, 0.5, 0.4):
        p.path(limb(spine), tail)
    with p.group(clip=limb(spine)):
        for row in range(12):
            for k in range(16):
                x, y = 140 + k * 54 + row % 2 * 27, 560 + row * 38
                p.line(f'M{x-27} {y}Q{x} {y+36} {x+27} {y}', (dk(tail, 0.4), lt(tail, 0.5))[(k + row) % 5 == 0], 8, 0.5)
    with relief(p, 80, 0.35, 0.4, '#8a4a44'):
        bar(p, [(630, 390, 60), (530, 470, 54), (438, 410, 50)], skin)
        p.path(oval(434, 404, 36, 34), skin)
    for x in (664, 754):
        with relief(p, 60, 0.45, 0.4):
            p.path(smooth([(x - 46, 400), (x - 20, 380), (x + 24, 380), (x + 46, 402), (x + 20, 460), (x - 20, 460)], True), '#cf7f86')
        for k in (-1, 0, 1):
            p.line(f'M{x} 452L{x+k*26} 396', dk('#cf7f86', 0.4), 6, 0.6)
    _mermaids_head(p, hair, skin)


def _genies_head(p, c, gold):
    hair = '#44425c'
    with relief(p, 50):
        p.path(ribbon([(330, 130, 60), (330, 70, 40), (400, 30, 70), (480, 60, 50), (500, 120, 6)]), hair)
        p.path(box(296, 96, 70, 40, 14), gold)
        for s in (-1, 1):
            p.path(smooth([(336 + s * 124, 230), (336 + s * 180, 196), (336 + s * 176, 260), (336 + s * 126, 290)], True), c)
    with relief(p, 190, 0.5, 0.45):
        p.path(smooth([(336, 114), (440, 140), (476, 240), (446, 350), (336, 410), (226, 350), (196, 240), (232, 140)], True), c)
    for s in (-1, 1):
        p.line(oval(336 + s * 160, 296, 22, 24), gold, 13)
        eye(p, 336 + s * 58, 244, 24, '#8a5a30', 0.74)
        p.path(ribbon([(336 + s * 24, 204, 10), (336 + s * 66, 178 - (s > 0) * 16, 22), (336 + s * 116, 206 - (s > 0) * 14, 4)]), hair)
        with relief(p, 30):
            p.path(ribbon([(336, 318, 20), (336 + s * 60, 326, 32), (336 + s * 116, 310, 22), (336 + s * 140, 270, 3)]), hair)
    with relief(p, 44, 0.5, 0.6):
        p.path(oval(336, 286, 36, 28), lt(c, 0.1))
    p.line('M306 354Q340 372 376 348', dk(c, 0.6), 9)
    with relief(p, 30):
        p.path(poly(((310, 384), (362, 384), (340, 450))), hair)


@painted
def genie(p):
    """three wishes, and not one more"""
    c, gold, red = '#5b95b8', '#d5a343', RED
    with relief(p, 50):
        p.path('M740 880Q760 836 820 830Q850 800 880 830Q920 836 940 870Q970 850 990 824Q990 890 930 920Q900 940 900 960H800V930Q760 920 740 880Z', gold)
        p.line('M756 850Q710 830 716 880Q730 910 790 900', gold, 18)
    tail = [(320, 560, 280), (300, 700, 300), (250, 820, 220), (330, 920, 130), (480, 880, 120), (580, 740, 120), (700, 620, 110), (830, 620, 90), (890, 720, 64), (858, 836, 40)]
    with relief(p, 170, 0.5, 0.45):
        p.path(ribbon(tail), p.lin((0, c), (1, lt(c, 0.16)), to=(1, 0)))
    for q in (-0.24, 0.05, 0.3):
        p.path(ribbon([(x + w * q, y + w * q * 0.6, 3 + 11 * (0 < k < 6)) for k, (x, y, w) in enumerate(tail[2:-1])]), lt(c, 0.6), 'opacity=".4" filter="url(#b4)"')
    with relief(p, 240, 0.5, 0.45):
        p.path(smooth([(150, 460), (250, 370), (340, 360), (430, 370), (530, 460), (500, 620), (430, 720), (240, 720), (180, 620)], True), c)
    with relief(p, 60, 0.5, 0.5):
        p.path(ribbon([(180, 690, 60), (330, 740, 76), (490, 680, 60)]), red)
        for s in (-1, 1):
            p.path(smooth([(336 + s * 40, 420), (336 + s * 110, 380), (336 + s * 200, 440), (336 + s * 190, 620), (336 + s * 120, 660), (336 + s * 96, 520)], True), red)
    ball(p, 330, 742, 34, gold)
    for arm in ([(510, 460, 110), (560, 580, 104), (420, 620, 92), (250, 560, 80)], [(160, 460, 110), (104, 580, 104), (240, 640, 94), (420, 566, 80)]):
        with relief(p, 90, 0.55, 0.45):
            bar(p, arm, c)
        x, y, w = arm[2]
        p.line(f'M{x} {y-40}Q{x+14} {y} {x} {y+42}', gold, 24)
    _genies_head(p, c, gold)


def _far_side(p, c, skin):
    """a leg, and the arm with the mitten"""
    with relief(p, 130, 0.5, 0.4):
        fur(p, [(520, 600, 0), (640, 600, 8), (720, 760, 14), (750, 900, 10), (640, 910, 0), (600, 800, 10), (520, 720, 0)], c, (560, 500), n=40)
    with relief(p, 60):
        p.path(smooth([(620, 890), (760, 880), (800, 920), (760, 960), (640, 960), (600, 930)], True), skin)
    with relief(p, 130, 0.5, 0.4):
        fur(p, [(640, 300, 0), (730, 330, 12), (800, 470, 14), (826, 620, 8), (760, 650, 0), (700, 560, 12), (620, 460, 0)], c, (640, 250), n=40)
    with relief(p, 80):
        p.path(limb([(790, 620, 90), (800, 690, 96), (790, 720, 80)]) + limb([(770, 640, 40), (730, 690, 42)]), RED)
    p.line('M750 634L834 622', CREAM, 34)


def _yetis_head(p, c, skin):
    with relief(p, 210, 0.5, 0.45):
        fur(p, [(440, 30, 20), (540, 50, 18), (610, 140, 16), (620, 260, 24), (540, 350, 26), (430, 370, 26), (330, 330, 26), (290, 230, 16), (310, 110, 14), (370, 50, 12)], c, (450, 120), n=80)
    with relief(p, 120, 0.4, 0.4):
        p.path(smooth([(350, 150), (420, 130), (440, 150), (470, 130), (540, 160), (550, 240), (500, 310), (430, 324), (360, 300), (326, 230)], True), skin)
    for x in (392, 486):
        eye(p, x, 208, 22, '#6a4a30')
        p.path(ribbon([(x - 36, 170, 6), (x, 156, 20), (x + 36, 172, 6)]), dk(c, 0.2))
    with relief(p, 30, 0.5, 0.5):
        p.path(oval(436, 246, 32, 22), dk(skin, 0.16))
    p.path('M380 278Q436 300 494 274Q470 312 436 312T380 278Z', '#5a3430')
    p.path(box(418, 286, 18, 13, 3) + box(440, 286, 18, 13, 3), '#f2e8d4')


@painted
def hairy_creature(p):
    """its other mitten must be somewhere"""
    c, skin = '#82604c', '#c79c80'
    with p.group(tf='translate(60,0) scale(.88,1)'):
        _far_side(p, dk(c, 0.16), skin)
        with relief(p, 330, 0.5, 0.42):  # its body
            belly = smooth([(400, 420), (520, 400), (590, 500), (560, 640), (440, 650), (380, 540)], True)
            fur(p, [(480, 190, 0), (620, 220, 10), (700, 340, 14), (700, 520, 16), (670, 680, 14), (560, 730, 10), (420, 740, 14), (340, 660, 14), (330, 480, 14), (350, 300, 10), (400, 210, 0)],
                c, (500, 150), [(belly, lt(c, 0.16), 24)], n=200)  # fmt: skip
        with relief(p, 140, 0.5, 0.4):  # the leg and the arm that are nearer
            fur(p, [(360, 620, 0), (490, 640, 8), (470, 780, 12), (420, 910, 10), (300, 910, 0), (290, 780, 14), (320, 680, 10)], c, (420, 500), n=50)
        with relief(p, 60):
            p.path(smooth([(290, 880), (430, 884), (440, 940), (380, 964), (230, 964), (190, 930), (230, 896)], True), skin)
        with relief(p, 130, 0.5, 0.42):
            fur(p, [(380, 300, 0), (450, 360, 12), (400, 500, 14), (290, 610, 10), (210, 590, 0), (240, 480, 14), (290, 360, 12)], c, (400, 260), n=50)
        with relief(p, 60):
            p.path(limb([(246, 600, 80), (216, 660, 84), (206, 690, 70)]) + limb([(270, 610, 34), (290, 660, 34)]), skin)
        _yetis_head(p, c, skin)


@painted
def ghost(p):
    """a sheet with two holes, and nobody below it"""
    sheet, hem, shade = '#e8e2d4', '#7d98ac', '#6a6880'
    p.path(smooth([(200, 880), (380, 830), (620, 830), (800, 880), (640, 945), (360, 945)], True), dk(sheet, 0.62))
    d = ('M500 40C640 40 714 130 724 256C800 246 860 200 920 184C990 176 996 244 962 300C910 390 840 430 800 480C796 620 826 760 872 890'
         'Q800 960 736 892Q660 1000 566 900Q480 1000 400 900Q310 980 250 892Q190 950 128 894C174 760 204 620 200 480C160 430 90 390 38 300C4 244 10 176 80 184C140 200 200 246 276 256C286 130 360 40 500 40Z')
    with relief(p, 230, 0.5, 0.45, shade=shade):
        p.path(d, sheet)
        with p.group(clip=d):
            for y, w in ((806, 26), (846, 10)):
                p.line(smooth([(x, y + 14 * math.sin(x / 27)) for x in range(100, 901, 40)]), hem, w, 0.75)
    with p.group(clip=d):
        for x, u, top in ((736, 640, 430), (566, 540, 480), (400, 452, 470), (250, 350, 420)):  # valleys of the cloth, which end at its hem
            soft(p, ribbon([(u, top, 4), ((x + u) / 2 + 6, (top + 900) / 2, 34), (x + 8, 920, 74)]), shade, 0.5, 10)
            soft(p, ribbon([(u - 34, top + 30, 4), ((x + u) / 2 - 44, (top + 900) / 2, 26), (x - 64, 920, 50)]), '#fffaf0', 0.6, 10)
        for s in (-1, 1):  # and those that the arms lift
            for a, b, c in (((390, 260), (270, 330), (190, 440)), ((370, 330), (270, 420), (215, 600))):
                soft(p, ribbon([(500 + s * x, y, w) for (x, y), w in zip((a, b, c), (6, 34, 6))]), shade, 0.45, 10)
        soft(p, ribbon([(330, 130, 6), (288, 230, 30), (296, 330, 6)]), '#fffaf0', 0.5, 10)
    p.texture(d, 'cloth', 0.15)
    for x, y, w, h in ((428, 262, 42, 62), (586, 256, 48, 70)):
        p.path(oval(x + 3, y + 5, w + 7, h + 7), '#fffaf0', 'opacity=".7"')
        p.path(oval(x, y, w, h), p.lin((0, '#2a2030'), (1, '#514660')))


def _under_the_nose(p, c):
    mouth = 'M250 830Q430 690 610 830Q560 900 430 880Q300 900 250 830Z'
    p.path(mouth, '#4a2026')
    with p.group(clip=mouth):
        for k in range(7):
            p.path(box(262 + k * 50, 750, 44, 88, 12), CREAM)
    p.line('M240 836Q430 690 620 836', dk(c, 0.35), 24)
    with relief(p, 80, 0.5, 0.5):
        for s in (-1, 1):
            p.path(ribbon([(430, 690, 60), (430 + s * 130, 690, 90), (430 + s * 250, 760, 56), (430 + s * 320, 700, 4)]), HAIR)


def glare(p, x, y, r, side):
    """the eye of a mask, wide open under an angry lid; side: -1 on the left"""
    d = f'M{x-side*r*1.3:.0f} {y+r*.1:.0f}Q{x} {y-r*1.2:.0f} {x+side*r*1.3:.0f} {y-r*.7:.0f}Q{x+side*r*1.2:.0f} {y+r:.0f} {x} {y+r*.9:.0f}Q{x-side*r:.0f} {y+r*.8:.0f} {x-side*r*1.3:.0f} {y+r*.1:.0f}Z'
    soft(p, oval(x, y, r * 1.7, r * 1.4), '#4a1c22', 0.5)
    with relief(p, r, 0.4, 0.3):
        p.path(d, '#ead08c')
    p.path(oval(x, y - r * 0.04, r * 0.44, r * 0.46), INK)
    p.line(d, '#5a2428', r * 0.16)


@painted
def goblin(p):
    """its nose is worn: who touches it has luck"""
    c = '#c84c38'
    for s, x in ((-1, 90), (1, 780)):
        p.line(f'M{x} 480Q{x+s*30} 600 {x+s*6} 700T{x+s*10} 860', '#cda45c', 20)
    d = smooth([(430, 40), (620, 50), (740, 90), (800, 220), (810, 460), (790, 680), (700, 880), (560, 956), (430, 968), (300, 956), (160, 880), (80, 680), (66, 460), (80, 220), (130, 90), (250, 50)], True)
    with relief(p, 330, 0.55, 0.35):
        p.path(d, p.rad((0, lt(c, 0.1)), (0.7, c), (1, dk(c, 0.25)), at=(0.42, 0.4, 0.7)))
    p.texture(d, 'grainV', 0.25)
    with p.group(clip=d):
        for s in (-1, 1):
            soft(p, ribbon([(430 + s * 90, 560, 10), (430 + s * 220, 640, 50), (430 + s * 260, 800, 10)]), '#5a1c22', 0.5)
        for k in (-1, 0, 1):
            p.path(ribbon([(430 + k * 30, 90, 6), (430 + k * 34, 170, 20), (430 + k * 26, 250, 6)]), dk(c, 0.5), 'filter="url(#b4)" opacity=".6"')
    for s in (-1, 1):
        glare(p, 430 + s * 166, 390, 78, s)
        with relief(p, 50, 0.5, 0.5):
            for k in range(5):
                x, y = 430 + s * (80 + k * 56), 306 - k * 26
                p.path(ribbon([(x, y + 20, 50), (x + s * 30, y - 40, 44), (x + s * (66 + k * 8), y - 100 + k * 6, 4)]), HAIR)
    _under_the_nose(p, c)
    nose = [(420, 540, 170), (560, 590, 170), (740, 560, 150), (900, 490, 130)]
    soft(p, limb([(x - 4, y + 46, w) for x, y, w in nose[:3]]), '#4a1820', 0.6)
    with relief(p, 190, 0.55, 0.45):
        bar(p, nose, lt(c, 0.06))
        p.path(oval(906, 488, 72, 72), lt(c, 0.06))
    soft(p, oval(920, 470, 44, 46), '#c99a6c', 0.95, 4)
    p.path(oval(386, 594, 24, 14), dk(c, 0.6))


def _fangs(p, c):
    mouth = 'M270 740Q380 700 500 726Q620 700 730 740Q700 880 500 890Q300 880 270 740Z'
    p.path(mouth, '#3f1c24')
    with p.group(clip=mouth):
        p.path(oval(500, 890, 130, 60), '#b8606a')
        for k in range(6):
            if k != 4:
                p.path(box(366 + k * 46, 690, 42, 74, 12), CREAM)
    with relief(p, 36, 0.4, 0.4):
        for x, y, u, v in ((320, 730, 340, 830), (670, 734, 656, 834), (400, 884, 392, 790)):
            p.path(ribbon([(x, y, 62), ((x + u) / 2, (y + v) / 2, 48), (u, v, 4)]), lt(CREAM, 0.2))
    p.line(mouth, lt(c, 0.1), 26)


@painted
def ogre(p):
    """has lost a fang, and minds it"""
    c, horn = '#a33a48', '#d8b060'
    with relief(p, 130, 0.5, 0.5):
        for s in (-1, 1):
            for k in range(6):
                x = 500 + s * (230 + k * 27)
                lock = [(500 + s * 150, 210, 150), (x, 280 + k * 20, 130), (x + s * 24, 500 + k * 40, 100), (x - s * (50 - k * 10), 760 + k * 36, 4)]
                p.path(ribbon(lock), mix('#4c5a62', HAIR, k % 2 * 0.4))
        p.path(smooth([(160, 330), (74, 190), (220, 190), (210, 70), (360, 120), (420, 26), (500, 110), (580, 26), (640, 120), (790, 70), (780, 190), (926, 190), (840, 330), (500, 420)], True), '#46525a')
    d = smooth([(500, 190), (680, 220), (790, 340), (800, 520), (790, 700), (680, 880), (500, 960), (320, 880), (210, 700), (200, 520), (210, 340), (320, 220)], True)
    with relief(p, 320, 0.55, 0.35):
        p.path(d, p.rad((0, lt(c, 0.12)), (0.7, c), (1, dk(c, 0.25)), at=(0.42, 0.4, 0.7)))
    p.texture(d, 'grainV', 0.25)
    for s in (-1, 1):
        with relief(p, 90, 0.5, 0.4):
            p.path(ribbon([(500 + s * 150, 320, 120), (500 + s * 200, 210, 100), (500 + s * 210, 110, 66), (500 + s * 160, 30, 6)]), horn)
        for k in range(3):
            p.line(f'M{500+s*184-46} {270-k*44}q46 26 90 0', dk(horn, 0.45), 9, 0.6)
        glare(p, 500 + s * 140, 480, 74, s)
        with relief(p, 70, 0.5, 0.45):
            p.path(ribbon([(500 + s * 40, 440, 30), (500 + s * 140, 370, 66), (500 + s * 260, 380, 10)]), dk(c, 0.12))
            p.path(oval(500 + s * 210, 640, 76, 56), lt(c, 0.14))
    with relief(p, 120, 0.55, 0.45):
        p.path(smooth([(500, 470), (550, 560), (610, 620), (570, 672), (500, 684), (430, 672), (390, 620), (450, 560)], True), lt(c, 0.08))
    p.path(oval(452, 654, 22, 13) + oval(548, 654, 22, 13), dk(c, 0.65))
    _fangs(p, c)


@painted
def magic_wand(p):
    """it broke in the middle of a spell, and was bound with red thread"""
    c = '#4f444e'
    for pts in ([(110, 420, 4), (150, 250, 34), (290, 170, 46), (440, 250, 40), (560, 420, 30), (640, 600, 20), (650, 760, 3)], [(240, 330, 3), (300, 250, 20), (400, 330, 22), (480, 480, 16), (530, 640, 3)]):
        p.path(ribbon(pts), lt(GOLD, 0.18))
    with relief(p, 76, 0.5, 0.6):
        bar(p, [(70, 930, 72), (440, 560, 70), (800, 200, 66)], c)
    with relief(p, 76, 0.5, 0.4):
        bar(p, [(70, 930, 76), (170, 830, 76)], CREAM)
        bar(p, [(800, 200, 70), (706, 294, 70)], CREAM)
    wrapped(p, (390, 610), (510, 490), 90, RED, 6)
    for x, y, r, turn in ((846, 150, 136, 12), (540, 160, 100, -14), (750, 560, 84, 10)):
        with relief(p, 70, 0.45, 0.5), p.group(tf=f'rotate({turn} {x} {y})'):
            p.path(star(x, y, r, waist=0.45), GOLD, f'stroke="{GOLD}" stroke-width="20" stroke-linejoin="round"')


@painted
def crystal_ball(p):
    """mist turns in it"""
    lilac, wood_ = '#7c5cb4', '#7a5038'
    with relief(p, 90):
        for side in (-1, 1):
            p.path(ribbon([(500 + side * 150, 770, 110), (500 + side * 270, 850, 96), (500 + side * 290, 930, 70), (500 + side * 350, 950, 60), (500 + side * 366, 910, 30)]), wood_)
    ball = oval(500, 410, 390, 390)
    p.path(ball, p.rad((0, '#d4b4e4'), (0.4, '#a080d0'), (0.78, lilac), (1, '#45357c'), at=(0.56, 0.6, 0.62)))
    with p.group(clip=ball):
        for pts, c, op, b in (
            ([(120, 560, 20), (300, 640, 120), (520, 560, 130), (640, 400, 90), (560, 280, 50), (450, 320, 10)], '#f4e4ee', 0.7, 24),
            ([(880, 300, 10), (800, 520, 110), (620, 680, 120), (400, 740, 40)], '#d9b0cc', 0.7, 24),
            ([(200, 300, 10), (330, 200, 80), (540, 150, 90), (720, 220, 10)], '#5c5894', 0.6, 24),
            ([(330, 560, 4), (470, 520, 30), (560, 420, 34), (500, 340, 4)], '#fff2e6', 0.75, 10),
        ):
            soft(p, ribbon(pts), c, op, b)
        p.line(ball, '#2c2450', 60, 0.5, 'filter="url(#b24)"')
        soft(p, ribbon([(560, 770, 4), (740, 690, 34), (850, 520, 4)]), '#f0d0d8', 0.7, 10)
        soft(p, ribbon([(180, 360, 6), (230, 230, 60), (350, 130, 8)]), '#fff2e6', 0.7, 10)
    with relief(p, 110):
        p.path('M210 680Q500 880 790 680Q810 760 700 830Q500 900 300 830Q190 760 210 680Z', wood_)
        p.path(ribbon([(500, 800, 150), (500, 900, 110), (500, 970, 150)]), wood_)
    for k in range(-4, 5):
        x, y = 500 + k * 58, 812 - k * k * 5
        p.path(leaf(x, y + 44, 74, -1.57 + k * 0.07, 0.28), dk(wood_, 0.45))
        p.line(f'M{x+12} {y+40}Q{x+24} {y+10} {x+8} {y-22}', lt(wood_, 0.45), 7, 0.6)


# ================================================================ in space
@painted
def robot(p):
    """of tin; whoever winds it up has to run after it"""
    p.line('M770 655H850', dk(BRASS, 0.3), 30)
    with relief(p, 46):
        p.path(oval(880, 606, 46, 54) + oval(880, 606, 18, 24) + oval(880, 708, 46, 54) + oval(880, 708, 18, 24), BRASS, 'fill-rule="evenodd"')
        p.path(box(846, 634, 60, 46, 14), BRASS)
    for x in (330, 530):
        tin(p, box(x + 14, 740, 120, 170, 10), dk(TIN, 0.16), 70)
        for y in (770, 806, 842):
            p.line(f'M{x+22} {y}h104', dk(TIN, 0.55), 7, 0.6)
        chest(p, x - 20, 890, 186, 84, RED, 40)
    for arm, turn in (([(300, 500, 80), (180, 560, 74), (170, 690, 70)], 0), ([(740, 490, 74), (858, 480, 74), (880, 350, 70)], 180)):
        _, (x, y, _), (u, v, _) = arm
        with relief(p, 66):
            bar(p, arm, dk(TIN, 0.08))
        for k in range(4):
            t = 0.25 + k * 0.24
            p.line(f'M{x+(u-x)*t-30:.0f} {y+(v-y)*t:.0f}q30 10 60 0', dk(TIN, 0.55), 7, 0.6)
        rivets(p, (x, y), r=14)
        with relief(p, 40, tf=f'translate({u},{v}) rotate({turn})'):
            p.line('M-34 116A62 62 0 1 1 34 116', RED, 40)
    chest(p, 300, 430, 410, 320, TIN, 56)
    p.path(box(340, 474, 330, 232, 22), dk(TIN, 0.4))
    p.path(box(346, 482, 324, 224, 20), p.lin((0, dk(CREAM, 0.1)), (1, CREAM)))
    dial(p, 432, 572, 58, -0.8)
    for k, c in enumerate((RED, OCHRE, TEAL)):
        ball(p, 540 + k * 48, 538, 19, c)
    for k in range(3):
        p.line(f'M528 {596+k*32}h118', dk(TIN, 0.5), 12)
    rivets(p, (322, 452), (688, 452), (322, 728), (688, 728))
    p.path(box(430, 384, 170, 50), p.lin((0, dk(BRASS, 0.5)), (0.3, BRASS), (1, dk(BRASS, 0.5)), to=(1, 0)))
    p.line('M530 150V60', dk(BRASS, 0.25), 22)
    ball(p, 530, 46, 40, RED)
    tin(p, box(222, 210, 70, 130, 24), RED, 60)
    tin(p, box(740, 196, 70, 130, 24), dk(RED, 0.15), 60)
    chest(p, 270, 140, 460, 262, TIN, 56)
    for x in (395, 605):
        p.path(oval(x, 236, 72, 72), polished(p))
        p.path(oval(x, 236, 56, 56), p.rad((0, '#fff0c0'), (0.55, '#f0cf86'), (1, '#b98642'), at=(0.42, 0.4, 0.7)))
        p.path(oval(x + 6, 240, 22, 22), INK)
    p.path(poly(((500, 262), (526, 308), (474, 308))), RED)
    p.path(box(390, 328, 220, 48, 14), dk(TIN, 0.6))
    for k in range(6):
        p.path(box(400 + k * 34, 335, 28, 34, 5), p.lin((0, dk(CREAM, 0.15)), (1, CREAM)))
    rivets(p, (292, 162), (708, 162), (292, 380), (708, 380))
    worn(p, lt(IRON, 0.2), (286, 300, 12), (450, 158, 10), (702, 300, 14), (318, 620, 12), (690, 560, 9), (350, 930, 12), (640, 950, 9))


@painted
def rocket(p):
    """of turned wood and tin"""
    for s in (-1, 1):
        d = smooth([(500 + s * 120, 560), (500 + s * 250, 660), (500 + s * 330, 800), (500 + s * 336, 970), (500 + s * 290, 976), (500 + s * 230, 880), (500 + s * 110, 820)], True)
        tin(p, d, RED if s < 0 else dk(RED, 0.14), 110)
    p.path('M420 800H580L610 900Q500 936 390 900Z', p.lin((0, dk(BRASS, 0.4)), (0.3, lt(BRASS, 0.4)), (0.6, BRASS), (1, dk(BRASS, 0.5)), to=(1, 0)))
    body = 'M400 236C320 360 300 560 350 800Q500 860 650 800C700 560 680 360 600 236Q500 200 400 236Z'
    with relief(p, 260, 0.6, 0.5):
        p.path(body, p.lin((0, dk(CREAM, 0.1)), (0.3, CREAM), (1, dk(CREAM, 0.22)), to=(1, 0)))
        with p.group(clip=body):
            p.path('M250 610Q500 680 750 610V720Q500 790 250 720Z', TEAL)
            p.line('M250 600Q500 670 750 600M250 730Q500 800 750 730', OCHRE, 16)
    p.texture(body, 'grainV', 0.32)
    for x, y in ((392, 692), (608, 692)):
        p.path(star(x, y, 38, waist=0.45), CREAM)
    nose = 'M500 40C440 90 410 160 392 252Q500 296 608 252C590 160 560 90 500 40Z'
    tin(p, nose, RED, 180)
    rivets(p, (424, 246), (474, 262), (526, 262), (576, 246), r=9)
    ball(p, 500, 40, 30, BRASS)
    p.path(oval(500, 440, 116, 116), polished(p))
    glass = oval(500, 440, 88, 88)
    p.path(glass, p.lin((0, '#33506a'), (1, '#6f9cac')))
    with p.group(clip=glass):  # who flies it: a peg of wood
        p.path(oval(500, 540, 80, 70), OCHRE)
        p.path(oval(500, 458, 54, 54), '#e8bf94')
        p.path('M440 450Q440 386 500 386T560 450Q500 420 440 450Z', '#7a4636')
        for x in (482, 520):
            p.path(oval(x, 462, 7, 9), INK)
        p.line('M486 484Q500 496 514 484', '#8a4a40', 6)
        soft(p, poly(((420, 420), (470, 360), (520, 350), (430, 500))), '#e8f4f0', 0.45, 4)
    rivets(p, *((500 + 102 * math.cos(k * 0.785), 440 + 102 * math.sin(k * 0.785)) for k in range(8)), r=7)
    tin(p, smooth([(500, 660), (526, 740), (530, 970), (500, 984), (470, 970), (474, 740)], True), RED, 46)
    worn(p, PINE, (350, 520, 15), (366, 560, 9), (640, 560, 12), (600, 300, 12))
    worn(p, lt(IRON, 0.2), (190, 950, 12), (800, 930, 12), (470, 120, 9))


@painted
def flying_saucer(p):
    """of enamel and brass; somebody is at home"""
    for x, u, y in ((270, 190, 800), (730, 810, 800), (500, 500, 826)):
        p.line(f'M{x} 640L{u} {y}', dk(BRASS, 0.35), 30)
        p.line(f'M{x-6} 640L{u-6} {y}', lt(BRASS, 0.3), 9, 0.8)
        ball(p, u, y + 14, 42, BRASS)
    p.line('M500 130V50', dk(BRASS, 0.2), 16)
    ball(p, 500, 44, 30, RED)
    dome = 'M310 360C300 200 380 120 500 120C620 120 700 200 690 360Z'
    p.path(dome, p.lin((0, '#b4d2bc'), (0.6, '#68a294'), (1, '#35646a')))
    with p.group(clip=dome):
        p.path(oval(500, 410, 100, 90), dk(RED, 0.25))
        p.path(oval(500, 264, 70, 76), p.rad((0, '#cbd892'), (1, '#728f52'), at=(0.4, 0.3, 0.8)))
        for s in (-1, 1):
            p.path(oval(500 + s * 30, 262, 17, 25), INK)
        p.line('M478 310Q500 322 522 310', '#4a5c38', 7)
        soft(p, 'M330 330C330 220 380 160 450 140L470 170C400 200 370 260 370 340Z', '#f4f8e4', 0.6, 4)
    for d in ('M500 120Q350 180 362 360', 'M500 120Q650 180 638 360'):
        p.line(d, BRASS, 14)
    hull = 'M20 520C100 410 280 330 500 330C720 330 900 410 980 520C860 620 700 680 500 680C300 680 140 620 20 520Z'
    with relief(p, 170, 0.6, 0.6):
        p.path(hull, CREAM)
        with p.group(clip=hull):
            p.path(oval(500, 436, 400, 106), TEAL)
            p.path(oval(500, 412, 310, 72), CREAM)
            p.path(oval(500, 396, 270, 56), RED)
            p.path('M0 500Q500 620 1000 500V720H0Z', dk(TEAL, 0.55))
    soft(p, ribbon([(150, 470, 4), (290, 400, 34), (450, 372, 4)]), '#fffaf0', 0.5, 10)
    p.path('M306 344Q500 400 694 344L704 374Q500 434 296 374Z', p.lin((0, dk(BRASS, 0.3)), (0.3, lt(BRASS, 0.5)), (1, dk(BRASS, 0.4)), to=(1, 0)))
    with relief(p, 40):
        p.line('M34 516Q500 622 966 516', BRASS, 36)
    rivets(p, *((34 + 932 * t, 516 + 212 * t * (1 - t)) for t in (0.08, 0.22, 0.36, 0.5, 0.64, 0.78, 0.92)), r=9)
    for k in range(-3, 4):
        x, y, w = 500 + 410 * math.sin(k * 0.37), 636 - 8 * k * k, 36 * math.cos(k * 0.3)
        soft(p, oval(x, y, w + 14, 34), '#ffc870', 0.5, 10)
        p.path(oval(x, y, w, 27), p.rad((0, '#fff3c4'), (0.7, '#ffd682'), (1, '#e09a4c')))


# ================================================================ long ago
@painted
def t_rex(p):
    """of felt; somebody loved it so much that it needed a patch"""
    c, pale = '#8a9a58', '#d6cc94'
    with relief(p, 90, 0.55, 0.4):
        bar(p, [(590, 640, 190), (690, 760, 100), (640, 880, 90)], dk(c, 0.22))
        p.path(oval(620, 920, 100, 36), dk(c, 0.22))
    body = smooth([(400, 240), (520, 330), (640, 400), (760, 420), (840, 370), (850, 270), (790, 220), (830, 160), (930, 190), (970, 300), (930, 440), (820, 560), (700, 690), (560, 780), (420, 770), (330, 660), (320, 520), (300, 420)], True)
    with relief(p, 200, 0.5, 0.4):
        p.path(body, c)
        with p.group(clip=body):
            p.path(smooth([(250, 420), (360, 460), (390, 600), (470, 720), (560, 800), (400, 840), (250, 700)], True), pale)
    mouth = poly(((70, 330), (330, 290), (330, 440), (130, 470)))
    p.path(mouth, '#8a4a44')
    for x, y, s in ((110, 338, 1), (164, 330, 1), (218, 322, 1), (272, 314, 1), (150, 452, -1), (206, 446, -1), (262, 440, -1)):
        p.path(poly(((x - 24, y), (x + 24, y), (x, y + s * 46))), CREAM)
    with relief(p, 150, 0.5, 0.4):
        p.path(smooth([(150, 440), (270, 426), (330, 380), (420, 420), (400, 520), (280, 530), (160, 500), (120, 470)], True), c)
        p.path(smooth([(40, 290), (60, 210), (180, 180), (250, 150), (350, 150), (440, 230), (450, 350), (380, 420), (320, 350), (200, 340), (80, 350)], True), c)
    with relief(p, 60, 0.55, 0.4):
        for x, y in ((430, 560), (360, 540)):
            bar(p, [(x, y, 60), (x - 70, y + 50, 50), (x - 110, y + 20, 44)], lt(c, 0.08))
    with relief(p, 130, 0.55, 0.4):
        bar(p, [(530, 650, 230), (490, 790, 120), (450, 900, 100)], lt(c, 0.05))
        p.path(oval(420, 930, 116, 40), lt(c, 0.05))
    p.texture(body, 'cloth', 0.3)
    stripes = ((480, 312, -10, 110), (580, 376, 0, 110), (690, 416, 10, 110), (790, 420, 50, 90), (866, 380, 80, 60), (856, 270, 90, 10))
    with p.group(clip=body):
        for x, y, u, v in stripes:
            p.path(ribbon([(x, y, 34), (x + u * 0.5, y + v * 0.5, 24), (x + u, y + v, 2)]), dk(c, 0.4), 'opacity=".6"')
    with p.group(tf='translate(560,600) rotate(12)'):
        p.path(box(-56, -50, 112, 100, 12), ROSE)
        stitches(p, box(-44, -38, 88, 76, 8), w=8, gap='26 20')
    ball(p, 300, 220, 36, '#5a4038')
    p.line('M288 208l24 24m0 -24l-24 24', CREAM, 7)
    p.path(oval(86, 244, 11, 9), dk(c, 0.6))


@painted
def sauropod(p):
    """never looks up from its meal for long"""
    c, pale = '#43984a', '#c6c968'
    tail = [(640, 640, 240), (760, 740, 190), (880, 730, 120), (940, 640, 76), (900, 560, 54), (830, 572, 40)]
    for x, y in ((250, 900), (560, 860)):
        leg(p, [(x + 50, 640, 130), (x + 14, 760, 116), (x, y, 120)], dk(c, 0.3), n=3, fade=0.3)
    spine = [(330, 130, 130), (190, 130, 130), (110, 230, 120), (130, 370, 140), (220, 520, 200), (340, 640, 290), (480, 680, 330), (620, 680, 290), *tail[1:]]
    with relief(p, 190, 0.5, 0.4):
        bar(p, spine, c)
        p.path(smooth([(180, 90), (220, 30), (290, 30), (330, 70), (380, 110), (376, 180), (310, 206), (220, 190)], True), c)
        with p.group(clip=limb(spine)):
            p.path(ribbon([(390, 212, 60), (230, 214, 60), (196, 300, 66), (236, 420, 74), (330, 600, 90), (400, 780, 110), (560, 830, 110), (760, 850, 90), (900, 800, 60)]), pale, 'filter="url(#b4)"')
    for x, y, q in ((400, 580, 30), (480, 620, 22), (500, 556, 26), (580, 600, 30), (650, 650, 22), (720, 680, 26), (560, 680, 20), (150, 200, 16), (120, 290, 18), (146, 390, 20), (800, 700, 18), (210, 490, 22)):
        p.path(oval(x, y, q, q * 0.9), dk(c, 0.3), 'opacity=".55"')
    for x in (340, 660):
        leg(p, [(x + 20, 660, 190), (x + 4, 780, 140), (x, 890, 146)], c, n=3, fade=0.5)
    eye(p, 276, 100, 29, '#8a6a30', 0.9)
    p.path(ribbon([(376, 150, 3), (330, 168, 10), (270, 160, 3)]), '#3a4a34')
    with relief(p, 30, 0.5, 0.4):
        frond(p, [(330, 164, 14), (430, 180, 14), (520, 240, 6)], '#a8883a', 5, 62)


@painted
def mammoth(p):
    """it has snowed on it, and it does not mind"""
    c, ivory, snow = '#94624c', '#ecd9b4', '#eeeae2'
    for x, y in ((400, 860), (700, 800)):
        leg(p, [(x + 10, 560, 170), (x, 720, 150), (x, y, 150)], dk(c, 0.2), n=3, fade=0.4)
    p.path(ribbon([(900, 460, 40), (950, 560, 30), (964, 650, 46), (950, 690, 4)]), dk(c, 0.25))
    with relief(p, 330, 0.5, 0.4):
        body = fur(p, [(460, 190, 12), (560, 120, 14), (660, 200, 10), (820, 280, 8), (920, 420, 8), (930, 600, 22), (800, 690, 40), (600, 690, 44), (440, 660, 30), (400, 500, 0), (400, 300, 0)], c, (560, 60),
                   [(smooth([(440, 140), (560, 90), (680, 180), (840, 270), (760, 290), (680, 250), (600, 220), (540, 250), (470, 220)], True), snow, 4)], n=190, size=90)  # fmt: skip
    shade(p, body, 440, 440, 120, 260)
    for x, y in ((850, 850), (540, 900)):
        leg(p, [(x - 10, 560, 190), (x, 740, 164), (x, y, 166)], c, n=3, fade=0.5)
    with relief(p, 60, 0.5, 0.5):  # the far tusk
        p.path(ribbon([(210, 560, 50), (110, 590, 50), (50, 540, 40), (52, 440, 8)]), dk(ivory, 0.16))
    with relief(p, 130, 0.5, 0.4):
        bar(p, [(250, 450, 200), (180, 600, 130), (150, 740, 96), (190, 850, 76), (262, 836, 66)], c)
    for k in range(6):
        p.path(ribbon([(124 - k * 3, 560 + k * 42, 3), (164 - k * 2, 582 + k * 42, 10), (214 - k * 6, 570 + k * 42, 3)]), dk(c, 0.5), 'opacity=".4"')
    with relief(p, 280, 0.5, 0.4):
        fur(p, [(320, 60, 20), (420, 110, 12), (490, 240, 6), (480, 420, 16), (400, 540, 20), (270, 540, 8), (170, 460, 0), (150, 330, 0), (180, 170, 8), (240, 80, 16)], lt(c, 0.04), (320, 20),
            [(smooth([(190, 120), (320, 30), (440, 110), (420, 160), (350, 140), (310, 180), (250, 150), (200, 190)], True), snow, 4)], n=120)  # fmt: skip
    with relief(p, 110, 0.5, 0.45):
        fur(p, [(430, 210, 4), (520, 220, 8), (560, 320, 12), (530, 440, 18), (460, 480, 20), (410, 400, 6), (400, 290, 0)], dk(c, 0.08), (440, 200), n=50)
    eye(p, 254, 300, 30, '#6a4630', 0.85)
    with relief(p, 70, 0.5, 0.5):
        p.path(ribbon([(360, 500, 84), (370, 620, 80), (290, 720, 76), (180, 690, 60), (110, 580, 40), (100, 470, 6)]), ivory)
    p.path(oval(362, 500, 46, 18), dk(c, 0.3), 'filter="url(#b4)"')
