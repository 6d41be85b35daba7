"""What belongs to an evening out: theatre and films, a good supper, and who one meets on the way."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import limb, ribbon
from things import painted
from things.beasts import eye, fur
from things.gadgets import BRASS, CREAM, IRON, RED, ball, rivets, tin
from things.pantry import bitten
from things.treats import glowing


# ================================================================ on the stage
@painted
def top_hat(p):
    """of silk; its owner has not used his ticket yet"""
    c, gold = '#4a434e', '#cda045'
    brim = smooth([(30, 600), (60, 540), (140, 560), (240, 640), (500, 690), (760, 640), (860, 560), (940, 540), (970, 600), (930, 730), (780, 850), (500, 904), (220, 850), (70, 730)], True)
    with relief(p, 130, 0.55, 0.45):
        p.path(brim, c)
    p.line('M46 590Q90 740 260 824T500 880T740 824T954 590', lt(c, 0.3), 13, 0.6)
    soft(p, oval(520, 730, 320, 80), SHADE, 0.6, 24)
    crown = 'M206 190Q280 440 258 690Q500 800 742 690Q720 440 794 190Z'
    with relief(p, 330, 0.55, 0.35):
        p.path(crown, p.lin((0, dk(c, 0.3)), (0.2, lt(c, 0.22)), (0.42, c), (0.75, dk(c, 0.24)), (0.88, lt(c, 0.1)), (1, dk(c, 0.3)), to=(1, 0)))
    with p.group(clip=crown):
        soft(p, ribbon([(330, 230, 40), (350, 400, 56), (340, 560, 40)]), lt(c, 0.5), 0.35, 24)
        with relief(p, 90, 0.5, 0.5):
            p.path('M200 560Q500 690 800 560V690Q500 800 200 690Z', gold)
    with relief(p, 60, 0.5, 0.5):
        p.path(oval(500, 190, 296, 66), lt(c, 0.08))
    soft(p, oval(520, 200, 200, 34), dk(c, 0.5), 0.7)
    with p.group(tf='translate(640,590) rotate(14)'):
        p.path(box(-60, -150, 130, 210, 8), SHADE, 'opacity=".4" filter="url(#b4)" transform="translate(8,8)"')
        p.path(box(-64, -150, 130, 206, 8), p.lin((0, '#f2e6c8'), (1, '#d8c49a')))
        p.path(box(-48, -132, 98, 60, 4), RED)
        for y in (-46, -22, 2):
            p.line(f'M-44 {y}H44', '#7a6458', 8, 0.7)
    p.path('M560 676Q650 658 736 622L742 690Q660 730 560 744Z', p.lin((0, gold), (1, dk(gold, 0.2))))


def mask(p, c, glad):
    """of papier-mâché, 440 wide, around 0, 0"""
    d = smooth([(-216, -230), (0, -200), (216, -230), (236, -60), (190, 140), (90, 260), (0, 296), (-90, 260), (-190, 140), (-236, -60)], True)
    with relief(p, 230, 0.5, 0.45):
        p.path(d, c)
    p.texture(d, 'rough', 0.14)
    for s in (-1, 1):
        soft(p, oval(s * 126, 50, 54, 44), RED, 0.45, 10)
        high, low = (-150, -96) if glad else (-120, -150)
        brow = [(s * 46, low if glad else low - 10, 8), (s * 104, high - 16, 34), (s * 172, high + (46 if glad else 34), 8)]
        with relief(p, 36, 0.5, 0.6):
            p.path(ribbon(brow), dk(c, 0.12))
        hole = f'M{s*48} -44Q{s*104} -116 {s*164} -36Q{s*104} -66 {s*48} -44Z' if glad else f'M{s*50} -84Q{s*90} -20 {s*168} -34Q{s*120} -90 {s*50} -84Z'
        p.path(hole, dk(c, 0.75), f'stroke="{dk(c, 0.75)}" stroke-width="12" stroke-linejoin="round"')
        p.line(hole, lt(c, 0.6), 5, 0.4, 'transform="translate(5,8)"')
    with relief(p, 60, 0.5, 0.6):
        p.path(smooth([(-22, -70), (20, -70), (30, 30), (46, 66), (0, 84), (-46, 66), (-28, 30)], True), lt(c, 0.06))
    lips = 'M-130 110Q0 150 130 110Q110 226 0 232Q-110 226 -130 110Z' if glad else 'M-116 212Q-90 110 0 110T116 212Q60 168 0 168T-116 212Z'
    p.path(lips, dk(c, 0.75), f'stroke="{lt(c, 0.3)}" stroke-width="16" stroke-linejoin="round"')


@painted
def performing_arts(p):
    """one laughs, one weeps: they share a nail in the wardrobe"""
    with relief(p, 50, 0.5, 0.5):
        p.path(ribbon([(90, 420, 30), (60, 560, 56), (110, 680, 60), (60, 790, 56), (110, 880, 60)]), RED)
        p.path(ribbon([(900, 500, 30), (930, 380, 56), (880, 270, 60), (920, 170, 56), (870, 90, 60)]), RED)
    with p.group(tf='translate(700,620) rotate(13) scale(1.08)'):
        mask(p, '#d9a944', False)
        with relief(p, 30, 0.4, 0.6):
            p.path('M-120 0Q-90 50 -104 74T-142 68Q-146 40 -120 0Z', '#a9cbd2')
    soft(p, oval(510, 560, 90, 170), SHADE, 0.35, 24)
    with p.group(tf='translate(300,366) rotate(-11) scale(1.12)'):
        mask(p, '#4f8eac', True)
        p.path(box(20, 126, 40, 40, 6), BRASS)


@painted
def mirror_ball(p):
    """one of its mirrors has seen too much"""
    c = '#74a6c6'
    with relief(p, 40):
        p.line('M500 130V30', BRASS, 26)
        p.path(box(430, 96, 140, 70, 24), BRASS)
    disc = oval(500, 560, 410, 410)
    p.path(disc, dk(c, 0.62))
    for j in range(12):
        low, high = (-90 + j * 15, -75 + j * 15)
        n = max(5, round(28 * math.cos(math.radians((low + high) / 2))))
        for i in range(n):
            a, b = (i / n * 360 + j * 7, (i + 0.93) / n * 360 + j * 7)
            corner = lambda u, v: (math.cos(v) * math.sin(u), math.sin(v), math.cos(v) * math.cos(u))
            tile = [corner(math.radians(u), math.radians(v)) for u, v in ((a, low), (b, low), (b, high - 1.2), (a, high - 1.2))]
            tilt = [(x, y * 0.94 - z * 0.34, y * 0.34 + z * 0.94) for x, y, z in tile]
            if min(q[2] for q in tilt) < 0.02 or math.hypot(tilt[0][0] - 0.42, tilt[0][1] - 0.42) < 0.13:
                continue
            x, y, _ = tilt[0]
            light = 0.22 - 0.4 * x - 0.45 * y + p.r.gauss(0, 0.2)
            hue = p.r.choice((c, c, c, '#6f88bc', '#9a86b8', '#c795a4'))
            p.path(poly([(500 + u * 406, 560 + v * 406) for u, v, _ in tilt]), lt(hue, min(0.75, light)) if light > 0 else dk(hue, min(0.5, -light)))
    p.path(disc, p.rad((0, '#fff3dc/.2'), (0.5, '#fff3dc/0'), (1, '#2c2048/.55'), at=(0.36, 0.32, 0.74)))
    for x, y, s in ((330, 380, 80), (600, 640, 56), (690, 330, 44)):
        soft(p, oval(x, y, s * 0.6, s * 0.6), '#fff8e6', 0.5, 10)
        p.path(''.join(f'M{x-u*s} {y-v*s}Q{x} {y} {x+v*s*.16} {y-u*s*.16}Q{x} {y} {x+u*s} {y+v*s}Q{x} {y} {x-v*s*.16} {y+u*s*.16}Z' for u, v in ((1, 0), (0, 1))), '#fff8e6')


@painted
def movie_camera(p):
    """one cranks it by hand, and always too fast"""
    c = '#57505a'
    for x, y, r in ((236, 372, 172), (620, 290, 256)):
        tin(p, oval(x, y, r, r), c, r * 0.7)
        p.line(oval(x, y, r * 0.8, r * 0.8), dk(c, 0.5), 12, 0.7)
        for k in range(5):
            a = k * 1.257 + 0.4
            p.path(oval(x + math.cos(a) * r * 0.48, y + math.sin(a) * r * 0.48, r * 0.17, r * 0.17), dk(c, 0.55))
            p.line(oval(x + math.cos(a) * r * 0.48 + 3, y + math.sin(a) * r * 0.48 + 4, r * 0.17, r * 0.17), lt(c, 0.4), 5, 0.5)
        ball(p, x, y, r * 0.16, BRASS)
    with relief(p, 60):
        p.path(box(30, 600, 110, 90, 24), dk(BRASS, 0.1))
    with relief(p, 110, 0.6, 0.5):
        p.path('M660 670L880 560Q970 600 970 760T880 960L660 870Z', lt(c, 0.04))
    p.path(oval(890, 760, 66, 180), p.lin((0, dk(c, 0.7)), (1, dk(c, 0.3))))
    p.path(oval(880, 770, 34, 96), p.rad((0, '#9cc4bc'), (0.6, '#4b7a88'), (1, '#38384c'), at=(0.6, 0.66, 0.7)))
    tin(p, box(110, 520, 570, 420, 30), c, 170)
    p.line(box(140, 550, 510, 360, 16), BRASS, 12, 0.8)
    rivets(p, (166, 576), (624, 576), (166, 884), (624, 884), r=11)
    with relief(p, 50):
        p.path(oval(330, 740, 84, 84), BRASS)
        p.path(limb([(330, 740, 44), (440, 700, 36), (500, 640, 36)]), lt(IRON, 0.15))
    with relief(p, 60):
        p.path(limb([(500, 650, 60), (550, 600, 66)]), '#b0693f')
    star = poly([(540 + 62 * (1, 0.46)[k % 2] * math.sin(k * math.pi / 5 + 0.2), 810 - 62 * (1, 0.46)[k % 2] * math.cos(k * math.pi / 5 + 0.2)) for k in range(10)])
    p.path(star, '#e0b556', 'stroke="#e0b556" stroke-width="10" stroke-linejoin="round"')


@painted
def film_projector(p):
    """the end of the film has escaped"""
    c, film = '#6f9290', '#5a4a4c'
    p.path('M880 650L1000 560V840L880 740Z', p.lin((0, '#fff0c0/.95'), (1, '#fff0c0/.2'), to=(1, 0)))
    for x, y, r in ((220, 290, 190), (770, 240, 190)):
        with relief(p, 60):
            p.path(limb([(500, 520, 70), ((500 + x) / 2, (480 + y) / 2, 60), (x, y, 50)]), dk(c, 0.2))
        _reel(p, x, y, r, film)
    with relief(p, 80, 0.55, 0.5):
        p.path(box(720, 640, 80, 110, 14), dk(c, 0.25))
        p.path(box(780, 620, 110, 150, 18), BRASS)
    p.path(box(866, 640, 24, 110, 8), '#fff0c0')
    tin(p, 'M250 930V520Q250 430 350 430H640Q740 430 740 520V930Z', c, 200)
    tin(p, box(210, 890, 570, 56, 24), dk(c, 0.3), 50)
    for k in range(5):
        p.line(f'M560 {520+k*34}H680', dk(c, 0.6), 13, 0.7)
    with relief(p, 34):
        p.line(box(320, 500, 180, 170, 26), BRASS, 16)
    p.path(box(328, 508, 164, 154, 20), p.lin((0, '#ffe6a8'), (1, '#e0a050')))
    strip = [(70, 400, 66), (60, 560, 70), (140, 680, 70), (240, 760, 70), (180, 860, 70), (300, 930, 66), (430, 880, 66)]
    with relief(p, 40, 0.4, 0.5):
        p.path(ribbon(strip), film)
    line = [(x + (u - x) * t, y + (v - y) * t) for (x, y, _), (u, v, _) in zip(strip, strip[1:]) for t in (0.15, 0.5, 0.85)]
    for x, y in line:
        p.path(box(x - 17, y - 15, 34, 30, 5), '#d9b88a')


def _reel(p, x, y, r, film):
    p.path(oval(x, y, r * 0.72, r * 0.72), film)
    for k in range(4):
        p.line(oval(x, y, r * (0.3 + k * 0.12), r * (0.3 + k * 0.12)), lt(film, 0.3), 6, 0.4)
    with relief(p, 30, 0.55, 0.55):
        p.line(oval(x, y, r * 0.92, r * 0.92), lt(IRON, 0.05), 28)
        for k in range(3):
            a = k * math.pi / 3 + 0.3
            p.line(f'M{x-math.cos(a)*r*.9:.0f} {y-math.sin(a)*r*.9:.0f}L{x+math.cos(a)*r*.9:.0f} {y+math.sin(a)*r*.9:.0f}', lt(IRON, 0.05), 24)
    ball(p, x, y, 34, BRASS)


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


# ================================================================ to wear and to sit on
@painted
def watch(p):
    """it knows the moon, too"""
    hide, steel, x, y = '#a2683f', '#b3bbbc', 510, 500
    _strap(p, x, y, hide)
    with relief(p, 60, 0.6, 0.6):
        for s in (-1, 1):
            for u in (-1, 1):
                p.path(limb([(x + u * 200, y + s * 200, 90), (x + u * 214, y + s * 340, 56)]), steel)
        p.path(box(880, 448, 62, 104, 16), steel)
    for k in range(4):
        p.line(f'M890 {468+k*21}h46', dk(steel, 0.5), 7, 0.7)
    with relief(p, 130, 0.6, 0.6):
        p.path(oval(x, y, 380, 380), steel)
    p.path(oval(x, y, 318, 318), dk(steel, 0.55))
    p.path(oval(x + 4, y + 6, 306, 306), p.rad((0, lt(CREAM, 0.5)), (0.8, CREAM), (1, dk(CREAM, 0.16))))
    for k in range(12):
        u, v = math.sin(k * math.pi / 6), -math.cos(k * math.pi / 6)
        p.line(f'M{x+u*(226 if k % 3 else 206):.0f} {y+v*(226 if k % 3 else 206):.0f}L{x+u*268:.0f} {y+v*268:.0f}', '#a77a3c', 14 if k % 3 else 24)
    _moon(p, x, y)
    for hand, w in ((-140, -84), 26), ((190, -106), 19):
        p.line(f'M{x+7} {y+10}l{hand[0]} {hand[1]}', SHADE, w, 0.22)
        p.line(f'M{x} {y}l{hand[0]} {hand[1]}', '#5c4038', w)
    ball(p, x, y, 24, BRASS)


def _strap(p, x, y, hide):
    for s in (-1, 1):
        d = smooth([(x - 190, y + s * 250), (x + 190, y + s * 250), (x + 170, y + s * 400), (x + 160, y + s * 470), (x - 160, y + s * 470), (x - 170, y + s * 400)], True)
        with relief(p, 130, 0.55, 0.45):
            p.path(d, hide)
        p.texture(d, 'rough', 0.2)
        for u in (-138, 138):
            p.line(f'M{x+u} {y+s*340}L{x+u*.96:.0f} {y+s*450}', lt(hide, 0.6), 9, 0.8, 'stroke-dasharray="20 17"')
        for k in (370, 430):
            p.path(oval(x, y + s * k, 20, 16), dk(hide, 0.65))


def _moon(p, x, y):
    night = f'M{x-104} {y+156}A104 104 0 0 1 {x+104} {y+156}Z'
    p.path(night, '#46587c')
    with p.group(clip=night):
        p.path(oval(x + 20, y + 108, 42, 42), '#ecd28c')
        for u, v in ((-60, 124), (-34, 92), (80, 134)):
            p.path(oval(x + u, y + v, 7, 7), '#ecd28c')
    p.line(night, '#a77a3c', 9)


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


# ================================================================ supper
@painted
def fork_and_knife(p):
    """tied together for a picnic"""
    c = '#b9bdb9'
    with relief(p, 60, 0.6, 0.6):
        p.path('M274 60Q288 30 302 60L306 250H328L330 50Q344 22 358 50L360 250H382L390 60Q420 20 424 70L430 300Q430 400 374 430L386 700Q400 900 380 950Q350 980 320 950Q300 900 314 700L326 430Q270 400 270 300Z', c)
        p.path('M600 70Q680 30 720 190Q744 320 720 520H668L684 700Q700 900 682 950Q650 980 620 950Q600 900 612 700Z', c)
    p.line('M700 200Q718 330 698 490', lt(c, 0.8), 9, 0.7)
    for x in (350, 650):
        p.line(f'M{x} 800V910', dk(c, 0.45), 7, 0.6)
        p.path(leaf(x, 850, 60, -0.7, 0.3) + leaf(x, 850, 60, -2.44, 0.3) + leaf(x, 900, 50, -0.7, 0.3) + leaf(x, 900, 50, -2.44, 0.3), dk(c, 0.4), 'opacity=".6"')
    with relief(p, 60, 0.5, 0.5):
        p.path(ribbon([(290, 600, 70), (500, 618, 62), (716, 596, 70)]), RED)
        for s in (-1, 1):
            p.path(smooth([(500, 610), (500 + s * 70, 540), (500 + s * 130, 560), (500 + s * 120, 640), (500 + s * 60, 650)], True), RED)
            p.path(ribbon([(500, 620, 34), (500 + s * 40, 700, 50), (500 + s * 66, 780, 54)]), dk(RED, 0.06))
        p.path(oval(500, 612, 34, 36), lt(RED, 0.1))
    for x in range(310, 720, 40):
        if not 400 < x < 600:
            p.path(oval(x, 606, 8, 8), CREAM)


@painted
def french_fries(p):
    """with a small wooden fork"""
    c, gold = '#c8463a', '#e6b84c'
    p.path('M230 330Q500 200 780 330V560H230Z', dk(gold, 0.35))
    fries = (
        (200, 190, -14), (330, 60, -9), (470, 110, -3), (600, 40, 4), (720, 110, 10), (820, 230, 16), (280, 250, -10), (400, 170, -6),
        (540, 190, 1), (660, 180, 7), (750, 290, 11), (470, 290, -4), (610, 300, 4), (250, 330, -12), (350, 300, -8), (540, 330, 0), (700, 320, 8), (790, 350, 13),
    )  # fmt: skip
    for x, top, lean in fries:
        with relief(p, 60, 0.5, 0.5), p.group(tf=f'rotate({lean} {x} {top})'):
            p.path(box(x - 38, top, 66, 520, 9), mix(gold, '#c8873c', p.r.uniform(0, 0.3)))
            p.path(poly(((x + 6, top + 6), (x + 28, top), (x + 28, top + 520), (x + 6, top + 520))), dk(gold, 0.2), 'opacity=".6"')
            p.path(box(x - 38, top, 66, 24, 9), '#b9783a', 'opacity=".55"')
    with relief(p, 34, 0.5, 0.5):
        p.path('M800 130L824 122L836 190L850 188L846 118L870 116L884 220Q880 260 850 270L800 540L750 530L812 262Q790 240 800 130Z', '#e2c594')
    d = 'M170 390Q500 560 830 390L764 920Q760 964 710 968H290Q240 964 236 920Z'
    with relief(p, 260, 0.55, 0.4):
        p.path(d, p.lin((0, lt(c, 0.08)), (0.6, c), (1, dk(c, 0.2)), to=(1, 0)))
    with p.group(clip=d):
        p.line('M160 440Q500 614 840 440', CREAM, 24)
        for x, y, s in ((330, 860, 60), (690, 780, 44), (640, 900, 30)):
            soft(p, oval(x, y, s, s * 0.8), dk(c, 0.5), 0.35, 4)
    with relief(p, 40, 0.4, 0.4):
        p.path(oval(500, 740, 30, 30) + ''.join(oval(500 + math.cos(a) * 58, 740 + math.sin(a) * 56, 56, 54) for a in (0.8, 2.35, 3.9, 5.5)), CREAM)


@painted
def bubble_tea(p):
    """one pearl is on its way up"""
    tea, lid, straw = '#d99c6a', '#7fb592', '#8e72a4'
    cup = 'M220 300H780L716 900Q706 966 640 968H360Q294 966 284 900Z'
    with relief(p, 70, 0.5, 0.4):
        p.path(ribbon([(560, 480, 84), (610, 240, 84), (652, 40, 84)]), straw)
    p.path(cup, '#dfe5de')
    with p.group(clip=cup):
        p.path(box(200, 400, 600, 600), p.lin((0, lt(tea, 0.34)), (0.5, tea), (1, dk(tea, 0.2))))
        for pts in ([(230, 470, 10), (380, 540, 70), (520, 480, 50), (700, 560, 8)], [(300, 640, 8), (460, 620, 44), (640, 680, 8)]):
            soft(p, ribbon(pts), '#f2e2c8', 0.6, 10)
        soft(p, ribbon([(566, 420, 84), (540, 560, 84), (500, 800, 84)]), straw, 0.5, 4)
    with relief(p, 230, 0.5, 0.35), p.group(op=0.15):
        p.path(cup, '#fff6e4')
    for x, y in ((360, 900), (450, 912), (545, 910), (640, 896), (330, 810), (415, 826), (510, 820), (600, 812), (680, 800), (370, 730), (470, 736), (660, 710), (576, 728), (320, 650), (549, 520)):
        ball(p, x, y, 42, '#5c4040')
    soft(p, ribbon([(272, 420, 8), (300, 600, 34), (330, 800, 8)]), '#fffaf0', 0.5, 4)
    with relief(p, 90, 0.5, 0.45):
        p.path('M200 300Q210 180 500 176T800 300L812 330' + ''.join(f'q-34 {44 - abs(k - 4) * 2} -68 {(9, 7, 5, 3, 0, -3, -5, -7, -9)[k]}' for k in range(9)) + 'Z', lid)
    p.line('M214 286Q500 346 786 286', dk(lid, 0.4), 9, 0.6)
    with relief(p, 70, 0.5, 0.4):
        p.path(ribbon([(602, 268, 84), (626, 160, 84), (652, 40, 84)]), straw)
    p.path(oval(654, 42, 42, 14), dk(straw, 0.55), 'transform="rotate(10 654 42)"')
    p.line('M572 190L660 208M586 120L676 138', lt(straw, 0.5), 14, 0.6)


@painted
def pot_of_food(p):
    """has boiled over only a little"""
    c, stew = '#5d6068', '#d0883e'
    soft(p, ribbon([(520, 330, 30), (440, 250, 80), (560, 180, 90), (500, 110, 60), (600, 74, 8)]), '#f8f3ea', 0.75, 10)
    with relief(p, 60, 0.6, 0.5):
        for s in (-1, 1):
            p.line(f'M{500+s*380} 430Q{500+s*480} 400 {500+s*450} 480T{500+s*370} 540', c, 50)
    d = 'M90 400Q90 700 180 820Q260 910 500 910T820 820Q910 700 910 400Z'
    with relief(p, 330, 0.55, 0.4):
        p.path(d, c)
    p.texture(d, 'rough', 0.12)
    with relief(p, 50, 0.55, 0.5):
        p.path(oval(500, 400, 418, 134), lt(c, 0.1))
    inside = oval(500, 404, 378, 108)
    p.path(inside, dk(c, 0.5))
    with p.group(clip=inside):
        p.path(oval(500, 424, 366, 100), p.lin((0, dk(stew, 0.16)), (1, lt(stew, 0.1))))
        chunks = (
            (260, 410, 50, 0), (380, 370, 44, 1), (500, 440, 54, 0), (620, 370, 46, 2), (740, 420, 50, 1), (400, 470, 44, 2),
            (640, 470, 46, 1), (300, 460, 34, 2), (520, 360, 34, 1), (810, 400, 30, 0), (200, 420, 28, 1), (700, 366, 30, 0),
        )  # fmt: skip
        for x, y, s, kind in chunks:
            with relief(p, 44, 0.45, 0.5):
                p.path(oval(x, y, s, s * 0.52) if kind != 1 else box(x - s * 0.8, y - s * 0.4, s * 1.6, s * 0.9, 12), ('#dd7c38', '#e6cf94', '#a6503e')[kind])
        for k in range(16):
            x, y = p.r.uniform(180, 820), p.r.uniform(340, 490)
            p.path(leaf(x, y, 34, p.r.uniform(0, 6), 0.4) if k % 3 else oval(x, y, 14, 11), '#6f8d46')
    with relief(p, 44, 0.5, 0.5):
        p.path('M640 512Q700 500 740 482Q760 560 740 640Q724 680 706 640Q704 590 690 580Q680 640 664 600Q650 560 640 512Z', stew)


@painted
def cucumber(p):
    """cut for a salad; one slice has been tried"""
    skin, flesh = '#4f7a3c', '#d3dda0'
    body = [(430, 470, 320), (560, 360, 336), (740, 220, 290), (880, 130, 170), (920, 110, 90)]
    with relief(p, 280, 0.5, 0.4):
        p.path(limb(body), skin)
    with p.group(clip=limb(body)):
        for k in (-0.4, -0.2, 0, 0.2, 0.4):
            p.path(ribbon([(x + w * k * 0.7, y + w * k * 0.8, 4 + w * 0.05) for x, y, w in body]), lt(skin, 0.5), 'opacity=".45" filter="url(#b2)"')
        for _ in range(26):
            x, y = p.r.uniform(450, 950), p.r.uniform(80, 560)
            ball(p, x, y, 8, lt(skin, 0.2))
    for x, y, rx, ry, turn in ((430, 470, 146, 176, 40), (180, 700, 160, 120, -14), (194, 624, 158, 118, -4), (430, 716, 170, 142, 24)):
        _slice(p, f'translate({x},{y}) rotate({turn})', rx, ry, skin, flesh)
    with bitten(p, (800, 720, 64), (846, 806, 58)):
        _slice(p, 'translate(660,800) rotate(10)', 172, 158, skin, flesh)


def _slice(p, tf, rx, ry, skin, flesh):
    with p.group(tf=tf):
        p.path(oval(14, 26, rx, ry), dk(skin, 0.35))
    with relief(p, 40, 0.4, 0.4), p.group(tf=tf):
        p.path(oval(0, 0, rx, ry), skin)
        p.path(oval(0, 0, rx * 0.9, ry * 0.9), flesh)
    with p.group(tf=tf):
        p.path(oval(0, 0, rx * 0.62, ry * 0.62), lt(flesh, 0.3))
        for k in range(9):
            a = k * 0.698
            p.path(leaf(math.cos(a) * rx * 0.22, math.sin(a) * ry * 0.22, rx * 0.34, math.atan2(math.sin(a) * ry, math.cos(a) * rx), 0.34), '#f2efcc')
            u, v = math.cos(a + 0.35) * rx, math.sin(a + 0.35) * ry
            p.line(f'M{u*.16:.0f} {v*.16:.0f}L{u*.6:.0f} {v*.6:.0f}', dk(flesh, 0.25), 6, 0.5)


@painted
def hot_pepper(p):
    """not for beginners"""
    c, green = '#c93a2c', '#6f8f42'
    body = [(806, 330, 230), (814, 430, 310), (758, 600, 340), (630, 744, 310), (450, 826, 240), (270, 816, 160), (120, 724, 84), (40, 630, 24)]
    with relief(p, 230, 0.55, 0.4):
        bar(p, body, p.lin((0, lt(c, 0.1)), (0.5, c), (1, '#d9602c'), to=(-1, 0.4)))
    with p.group(clip=limb(body)):
        for k, tone, w in ((0.26, dk(c, 0.5), 30), (-0.04, dk(c, 0.4), 16)):
            soft(p, ribbon([(x + wd * k, y + wd * k * 0.7, 3 + w * (0 < i < 6)) for i, (x, y, wd) in enumerate(body)]), tone, 0.45)
        soft(p, ribbon([(720, 400, 6), (716, 520, 44), (640, 640, 44), (520, 720, 8)]), '#ffe0c4', 0.6, 10)
        soft(p, ribbon([(420, 776, 4), (300, 770, 20), (210, 720, 4)]), '#ffe0c4', 0.5, 4)
    with relief(p, 70, 0.5, 0.45):
        p.path(smooth([(660, 270), (720, 190), (810, 170), (900, 210), (950, 300), (930, 370), (880, 330), (840, 400), (780, 330), (720, 380), (710, 310)], True), green)
        p.path(ribbon([(810, 230, 80), (850, 160, 56), (920, 110, 50), (900, 50, 56), (830, 40, 66)]), lt(green, 0.08))
    p.path(oval(828, 40, 17, 34), lt(green, 0.5))


@painted
def pear(p):
    """with red wax on its stalk, so that it lasts until Christmas"""
    c = '#b4c04a'
    d = smooth([(500, 170), (590, 200), (640, 320), (690, 470), (800, 610), (828, 760), (740, 910), (600, 960), (500, 950), (400, 960), (260, 910), (172, 760), (200, 610), (310, 470), (360, 320), (410, 200)], True)
    with relief(p, 420, 0.5, 0.3):
        p.path(d, glowing(p, c, '#5a6a2a'))
    with p.group(clip=d):
        soft(p, oval(700, 720, 160, 210), '#cf7a3c', 0.45, 60)
        soft(p, oval(500, 186, 110, 60), '#8a6a3c', 0.7, 24)
        soft(p, oval(500, 960, 90, 34), '#6a4c30', 0.7, 10)
        for _ in range(90):
            x, y = p.r.uniform(190, 820), p.r.uniform(260, 940)
            p.path(oval(x, y, p.r.uniform(4, 9), 6), '#7a6630', 'opacity=".45"')
    soft(p, ribbon([(280, 760, 8), (290, 620, 60), (390, 460, 10)]), '#fff4d4', 0.5, 10)
    with relief(p, 44):
        bar(p, [(500, 186, 36), (510, 120, 32), (540, 60, 40)], '#7a5a40')
    with relief(p, 50, 0.5, 0.5):
        p.path(smooth([(506, 50), (530, 24), (574, 28), (576, 66), (560, 104), (546, 90), (528, 116), (512, 90)], True), RED)


@painted
def pine_decoration(p):
    """stands at the door for the new year"""
    c, straw, needle = '#8ba45a', '#d9b46a', '#4f7448'
    for x, top, w in ((400, 70, 120), (606, 190, 120), (500, 300, 130)):
        d = f'M{x-w/2} {top+120}L{x+w/2} {top}V760H{x-w/2}Z'
        with relief(p, 110, 0.5, 0.45):
            p.path(d, p.lin((0, lt(c, 0.3)), (0.4, c), (1, dk(c, 0.28)), to=(1, 0)))
        for y in (top + 200, top + 390):
            p.line(f'M{x-w/2+6} {y}Q{x} {y+16} {x+w/2-6} {y}', dk(c, 0.5), 11, 0.7)
            p.line(f'M{x-w/2+6} {y+12}Q{x} {y+28} {x+w/2-6} {y+12}', lt(c, 0.5), 7, 0.6)
        with p.group(tf=f'translate({x},{top+60}) rotate(-45)'):
            p.path(oval(0, 0, w * 0.7, w * 0.42), lt(c, 0.5))
            p.path(oval(0, 0, w * 0.5, w * 0.27), p.lin((0, '#a98c58'), (1, '#e0c68c')))
    for x, y, turn, n in ((330, 620, -2.5, 9), (680, 630, -0.7, 9), (420, 560, -2, 8), (600, 560, -1.1, 8), (360, 720, 2.9, 8), (650, 720, 0.3, 8), (500, 640, -1.57, 11)):
        with relief(p, 26, 0.5, 0.4):
            for k in range(n * 2):
                p.path(leaf(x, y + 40, p.r.uniform(70, 112), turn + (k / (n * 2 - 1) - 0.5) * 2.4, 0.07), mix(needle, '#7d9a58', p.r.random()))
    for x, y in ((410, 660), (600, 680), (500, 610)):
        for k in range(5):
            p.path(oval(x + math.cos(k * 1.257) * 24, y + math.sin(k * 1.257) * 24, 20, 20), '#e3b0a8')
        p.path(oval(x, y, 11, 11), '#d9a94e')
    with relief(p, 170, 0.5, 0.4):
        p.path('M330 740H670L690 950Q500 990 310 950Z', straw)
    for k in range(22):
        x = 334 + k * 16
        p.line(f'M{x} 744L{x+(x-500)*.06:.0f} 956', (dk(straw, 0.4), lt(straw, 0.5))[k % 2], 6, 0.5)
    for y in (790, 880):
        with relief(p, 30, 0.5, 0.5):
            p.line(f'M322 {y}Q500 {y+36} 678 {y}', RED if y < 800 else '#b98d50', 30)
