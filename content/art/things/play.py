"""Toys and games."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import curve, limb, ribbon
from things import painted
from things.creatures import fur, hairs
from things.materials import (
    BRASS, CREAM, INK, IRON, OAK, OCHRE, PINE, RED, ROSE, STRING, TEAL, VIOLET, ball, block, chest, left_side, lying, polished, right_side, rivets, tin,
    top_side, worn,
)
from things.nature import daisy


# ================================================================ from the nursery
def _mended(p, c):
    """a teddy's bow and the stitches around it"""
    yellow = '#dcb04c'
    with relief(p, 70, 0.55, 0.45):
        for s in (-1, 1):
            p.path(ribbon([(500, 540, 30), (500 + s * 80, 610, 70), (500 + s * 96, 690, 76)]), dk(yellow, 0.08))
            p.path(ribbon([(500, 536, 40), (500 + s * 90, 530, 130), (500 + s * 160, 526, 120), (500 + s * 176, 526, 40)]), yellow)
        p.path(oval(500, 536, 40, 44), lt(yellow, 0.2))
    for k in range(4):
        p.line(f'M{282+k*26} {186-k*20}l22 26', CREAM, 8, 0.85)


def _teddys_head(p, c, pale):
    for s in (-1, 1):
        with relief(p, 90, 0.55, 0.45):
            p.path(oval(500 + s * 182, 130, 92, 92), c)
        soft(p, oval(500 + s * 178, 146, 50, 50), pale, 0.9, 4)
    with relief(p, 300, 0.5, 0.45):
        fur(p, [(500, 70, 0), (640, 100, 4), (734, 220, 5), (740, 360, 6), (640, 480, 5), (500, 506, 0), (360, 480, 5), (260, 360, 6), (266, 220, 5), (360, 100, 4)], c, (500, 300), n=130, size=34, wide=14)
    p.line('M500 74Q506 150 500 270', dk(c, 0.55), 9, 0.6)
    with relief(p, 130, 0.4, 0.5):
        p.path(oval(500, 378, 116, 94), pale)
    p.path(smooth([(446, 324), (500, 312), (554, 324), (530, 366), (500, 384), (470, 366)], True), '#4a3230')
    p.line('M500 380V416Q466 446 432 424M500 416Q534 446 568 424', '#5a3a32', 12)
    for x in (392, 608):
        ball(p, x, 276, 34, '#33262a')


@painted
def teddy_bear(p):
    """wants to be picked up, and has often been mended"""
    c, pale = '#a86f47', '#dcb283'
    with relief(p, 130, 0.55, 0.45):
        for points in ([(360, 560, 130), (250, 540, 130), (160, 470, 116)], [(640, 560, 130), (760, 560, 130), (840, 500, 116)]):
            bar(p, points, c)
            hairs(p, limb(points), [(x, y + k) for x, y, _ in points for k in (-60, 60)], c, (500, 600), 34, 34)
    with relief(p, 300, 0.5, 0.4):
        body = fur(p, [(370, 480, 0), (630, 480, 0), (730, 640, 5), (740, 800, 5), (660, 930, 0), (500, 950, 0), (340, 930, 0), (260, 800, 5), (270, 640, 5)], c, (500, 420), n=100, size=34, wide=14)
    with p.group(clip=body):
        soft(p, oval(500, 540, 220, 70), '#4a2c2c', 0.45, 24)
        p.line('M500 560Q512 740 500 960', dk(c, 0.55), 9, 0.7)
    for s in (-1, 1):
        x = 500 + s * 262
        with relief(p, 150, 0.55, 0.45):
            foot = [(500 + s * 140, 840, 170), (x, 846, 236)]
            bar(p, foot, c)
            hairs(p, limb(foot), [(x, 740), (500 + s * 80, 940)], c, (500, 800), 50, 34)
        with relief(p, 30, 0.35, 0.4):
            p.path(oval(x + s * 8, 852, 80, 84), pale if s < 0 else '#8fa7b4')
        p.line(oval(x + s * 8, 852, 68, 72), dk(c, 0.5), 7, 0.6, 'stroke-dasharray="16 15"')
    _teddys_head(p, c, pale)
    _mended(p, c)


def _leap(p, c):
    """the horse's body, legs and head"""
    with relief(p, 70, 0.5, 0.4):
        for pts in ([(690, 560, 130), (800, 640, 80), (800, 760, 48), (900, 850, 44)], [(330, 560, 100), (210, 600, 70), (130, 700, 46), (210, 770, 40)]):
            bar(p, pts, mix(c, '#8a7a80', 0.36))
    with relief(p, 210, 0.5, 0.45):
        p.path(smooth([(270, 400), (400, 410), (560, 420), (700, 380), (800, 440), (800, 560), (700, 640), (540, 620), (400, 640), (290, 600), (230, 500)], True), c)
        bar(p, [(720, 540, 180), (800, 640, 100), (740, 760, 54), (830, 900, 50)], c)
        bar(p, [(320, 540, 150), (330, 690, 74), (230, 760, 50), (290, 870, 44)], c)
        bar(p, [(330, 470, 230), (250, 330, 170), (220, 200, 130)], c)
        p.path(smooth([(270, 110), (200, 90), (130, 150), (60, 290), (62, 344), (110, 366), (180, 320), (270, 250)], True), c)


@painted
def carousel_horse(p):
    """still leaps, though nothing turns any more"""
    c, mane = '#efe4d2', '#8d7798'
    pole = box(452, 26, 56, 950, 20)
    p.path(pole, p.lin((0, dk(BRASS, 0.3)), (0.3, lt(BRASS, 0.5)), (0.6, BRASS), (1, dk(BRASS, 0.45)), to=(1, 0)))
    with p.group(clip=pole):
        for k in range(16):
            p.line(f'M440 {70+k*62}L520 {20+k*62}', dk(BRASS, 0.5), 11, 0.7)
    with relief(p, 60, 0.5, 0.45):
        for k in range(3):
            p.path(ribbon([(780, 440, 50), (880, 370 + k * 30, 70), (940, 470 + k * 30, 60), (920 + k * 16, 640 + k * 20, 6)]), mix(mane, CREAM, k * 0.12))
    _leap(p, c)
    for x, y, a in ((840, 920, -40), (910, 866, -40), (304, 894, -50), (224, 786, -60)):
        with relief(p, 30):
            p.path(box(-34, -22, 68, 50, 12), '#8a6a54', f'transform="translate({x},{y}) rotate({a})"')
    with relief(p, 50, 0.5, 0.45):
        p.path('M200 120Q214 60 252 24Q286 70 284 130Z', c)
        for k in range(6):
            p.path(ribbon([(262 + k * 14, 92 + k * 50, 30), (340 + k * 12, 110 + k * 54, 58), (370 + k * 10, 200 + k * 50, 46), (350 + k * 12, 262 + k * 44, 6)]), mix(mane, CREAM, k % 2 * 0.2))
        p.path(ribbon([(262, 90, 20), (200, 110, 40), (180, 190, 5)]), mane)
    with relief(p, 60):
        p.path(smooth([(400, 400), (560, 410), (700, 384), (720, 520), (640, 600), (500, 590), (390, 560)], True), TEAL)
        p.path(smooth([(420, 330), (470, 400), (600, 400), (690, 320), (700, 420), (610, 490), (480, 490), (410, 430)], True), RED)
    p.line('M398 552Q500 580 640 590Q700 540 712 500', OCHRE, 20)
    p.line('M300 590Q250 520 270 400M76 300Q130 330 170 330M130 160Q190 220 250 236M240 110Q200 220 176 326', RED, 20)
    for x, y in ((280, 420), (268, 500), (296, 580)):
        ball(p, x, y, 24, BRASS)
    p.path(oval(168, 196, 20, 24), INK)
    p.path(oval(160, 188, 7, 8), CREAM)
    p.path(oval(80, 316, 9, 12), '#8a6a64')
    worn(p, PINE, (760, 480, 14), (330, 660, 11), (120, 250, 9), (700, 610, 10), (770, 600, 8))


def _shell(p, y, rx, h, c):
    """the lower half of a doll, in front of what stands in it"""
    ry, foot = rx * 0.26, rx * 0.66
    d = (f'M{500-rx} {y}A{rx} {ry:.0f} 0 0 0 {500+rx} {y}C{500+rx*1.04:.0f} {y+h*.5:.0f} {500+rx*.9:.0f} {y+h:.0f} {500+foot:.0f} {y+h}'
         f'Q500 {y+h+ry*.5:.0f} {500-foot:.0f} {y+h}C{500-rx*.9:.0f} {y+h:.0f} {500-rx*1.04:.0f} {y+h*.5:.0f} {500-rx} {y}Z')  # fmt: skip
    with relief(p, rx * 0.7, 0.55, 0.4):
        p.path(d, c)
    with relief(p, 30):
        p.line(f'M{500-rx} {y}A{rx} {ry:.0f} 0 0 0 {500+rx} {y}', '#d9b27c', 30)
    return d


def _surprised(p):
    p.path(oval(500, 200, 120, 126), '#f0cfa6')
    p.path('M380 200Q376 78 500 74Q624 78 620 200Q600 120 500 100Q400 120 380 200Z', '#5c3a30')
    for s in (-1, 1):
        p.path(oval(500 + s * 46, 200, 19, 24), INK)
        p.path(oval(494 + s * 46, 191, 6, 7), CREAM)
        p.path(oval(500 + s * 78, 244, 26, 21), '#d97a62', 'opacity=".7"')
        p.line(f'M{500+s*28} 156Q{500+s*46} 140 {500+s*66} 156', '#5c3a30', 9)
    p.path(oval(500, 266, 17, 20), '#a83c3c')


@painted
def nesting_dolls(p):
    """the smallest did not expect anybody"""
    red, green = '#bf4536', '#3f7868'
    for y, rx in ((600, 384), (480, 270)):
        p.path(oval(500, y, rx + 14, rx * 0.26 + 14), '#d9b27c')
        p.path(oval(500, y, rx - 10, rx * 0.26 - 8), p.lin((0, '#5a3a2c'), (1, '#94683f')))
        if rx > 300:
            p.path(oval(500, 600, 290, 70), '#3a2424', 'opacity=".5"')
    with relief(p, 200, 0.55, 0.4):
        p.path(smooth([(500, 32), (622, 74), (664, 210), (640, 320), (690, 480), (500, 560), (310, 480), (360, 320), (336, 210), (378, 74)], True), green)
        p.path(smooth([(500, 356), (600, 390), (630, 560), (500, 600), (370, 560), (400, 390)], True), CREAM)
    with relief(p, 40):
        for s in (-1, 1):
            p.path(leaf(500, 356, 110, 1.57 - s * 0.55, 0.4), lt(green, 0.1))
    _surprised(p)
    daisy(p, 500, 494, 40, red)
    _shell(p, 480, 270, 250, '#cf9a48')
    _shell(p, 600, 384, 330, red)
    for x, y, s, c in ((500, 832, 92, CREAM), (300, 790, 54, '#e0b25c'), (700, 790, 54, '#e0b25c')):
        for side in (-1, 1):
            p.path(leaf(x + side * s * 0.6, y + 20, s * 1.3, 1.57 - side * 1.2, 0.34), green)
        daisy(p, x, y, s, c, '#94503c')


@painted
def yo_yo(p):
    """turned of beech; many hands have worn its red"""
    red = '#c8423a'
    half = lambda x0, x1: f'M{x0} 20A280 380 0 0 0 {x0} 780H{x1}A280 380 0 0 0 {x1} 20Z'
    with relief(p, 200):
        p.path(half(560, 660), dk(red, 0.1))
    p.path(oval(548, 400, 272, 368), p.lin((0, '#4a2c28'), (1, '#8a6044')))
    string = smooth([(700, 560), (716, 720), (690, 850), (560, 900), (380, 880), (270, 920), (330, 972), (450, 940), (480, 900)])
    p.line(string, dk(STRING, 0.5), 36)
    with relief(p, 30):
        p.line(string, STRING, 26)
    with relief(p, 200, 0.5, 0.45):
        p.path(half(360, 470), red)
    p.texture(half(360, 470), 'grainV', 0.22)
    soft(p, ribbon([(120, 330, 6), (170, 190, 40), (290, 100, 6)]), '#ffe4cc', 0.5, 10)
    face = oval(360, 400, 176, 240)
    p.line(oval(360, 400, 268, 366), lt(red, 0.5), 9, 0.5)
    with relief(p, 60, 0.45, 0.6):
        p.path(face, lt(OAK, 0.4))
    p.texture(face, 'grainV', 0.5)
    for q in (1, 0.66, 0.58):
        p.line(oval(360, 400, 176 * q, 240 * q), dk(OAK, 0.45), 9, 0.5)
    with relief(p, 50):
        p.path(oval(360, 400, 44, 60), red)


@painted
def kite(p):
    """sewn from leftovers, and mended after it met a tree"""
    top, left, right, foot, mid = (356, 60), (26, 340), (700, 246), (440, 940), (404, 300)
    tail = [(440, 930), (540, 900), (620, 800), (740, 780), (800, 690), (790, 560), (850, 440), (930, 350)]
    p.line(smooth(tail), dk(CREAM, 0.25), 16)
    line = curve(tail, 8)
    for k, c in zip((8, 17, 26, 34, 43, 53), ('#7d9c56', '#d8a742', '#5f93ae', '#6f8fb4', VIOLET, '#b0788e')):
        (x, y), (u, v) = line[k], line[k + 1]
        with relief(p, 40), p.group(tf=f'translate({x:.0f},{y:.0f}) rotate({math.degrees(math.atan2(v-y, u-x))+90:.0f})'):
            for s in (-1, 1):
                p.path(f'M0 0Q{s*40} -50 {s*78} -46L{s*70} 0L{s*78} 46Q{s*40} 50 0 0Z', c)
            p.path(oval(0, 0, 19, 23), lt(c, 0.2))
    for corners, c in (((top, mid, left), '#d0573f'), ((top, right, mid), '#e0ac42'), ((left, mid, foot), VIOLET), ((mid, right, foot), '#dd8a3c')):
        d = poly(corners)
        with relief(p, 110, 0.45, 0.4):
            p.path(d, c, f'stroke="{c}" stroke-width="14" stroke-linejoin="round"')
        p.texture(d, 'cloth', 0.25)
        with p.group(clip=d):
            p.line(d, lt(c, 0.6), 44, 0.8, 'stroke-dasharray="18 14"')
            p.line(d, c, 32)
    with relief(p, 24):
        p.line(poly((top, mid, foot), False), OAK, 20)
        p.line(f'M{left[0]} {left[1]}Q400 250 {right[0]} {right[1]}', OAK, 20)
    with relief(p, 30, 0.4, 0.4):
        p.path(poly(((494, 404), (594, 380), (606, 486), (510, 500))), '#7fa3a0')
    p.line(poly(((504, 414), (584, 394), (594, 476), (518, 488))), CREAM, 8, 1, 'stroke-dasharray="15 12"')


@painted
def water_pistol(p):
    """filled to the brim, and already dripping"""
    c, green = '#d8843a', '#5d9a68'
    with relief(p, 60):
        p.path('M20 540L96 508V600L20 580Z', green)
        p.path(box(850, 500, 120, 90, 30), green)
    with relief(p, 150, 0.5, 0.45):
        p.path(smooth([(170, 300), (210, 210), (400, 184), (640, 200), (700, 290), (680, 400), (560, 440), (300, 440), (190, 400)], True), '#e6c06a')
    water = smooth([(206, 320), (360, 300), (500, 326), (664, 306), (640, 380), (540, 408), (310, 408), (220, 380)], True)
    p.path(water, '#6aaab2', 'opacity=".85"')
    for x, y, q in ((300, 360, 14), (420, 372, 10), (560, 350, 15)):
        p.line(oval(x, y, q, q), '#d4e8e0', 6, 0.8)
    with relief(p, 150, 0.55, 0.45):
        p.path('M90 474Q90 452 120 450L700 420V250Q704 216 740 214H800Q834 216 836 250V470Q900 474 900 520V600Q896 626 850 626L900 840Q900 876 870 878H770Q740 876 732 850L690 670H480L420 626H130Q92 626 90 600Z', c)
    with relief(p, 50):
        p.line('M500 660Q520 770 610 770Q690 770 700 690', c, 42)
        p.path(ribbon([(586, 650, 40), (596, 700, 40), (566, 748, 20)]), '#b8483a')
        for k in range(4):
            p.line(f'M{764+k*12} {690+k*42}L{850+k*11} {676+k*42}', '#b8483a', 24)
        p.path(box(200, 430, 60, 200, 14) + box(290, 426, 40, 204, 14), '#e6c06a')
    with relief(p, 30, 0.3, 0.3):
        p.path(smooth([(420, 540), (480, 500), (560, 520), (610, 500), (604, 576), (560, 556), (480, 580)], True), CREAM)
    p.path(oval(464, 536, 9, 9), INK)
    p.path('M34 640C74 690 70 730 36 732C2 730 -2 690 34 640Z', p.lin((0, '#b5d8d6'), (1, '#5f9fae')))


@painted
def snowman(p):
    """has found a pot that fits"""
    snow, shade_ = '#e9eaea', '#5a6a8c'
    with relief(p, 30):
        for s in (-1, 1):
            p.line(f'M{500+s*210} 600L{500+s*340} 520L{500+s*392} 440M{500+s*330} 524L{500+s*388} 540M{500+s*356} 500L{500+s*350} 430', '#7a5a48', 24)
    for x, y, rx, ry in ((500, 780, 296, 190), (500, 540, 222, 170), (500, 330, 172, 156)):
        d = smooth([(x + math.cos(k * 0.6283) * rx * p.r.uniform(0.98, 1.03), y + math.sin(k * 0.6283) * ry * p.r.uniform(0.98, 1.03)) for k in range(10)], True)
        with relief(p, ry * 1.5, 0.45, 0.4, shade=shade_):
            p.path(d, snow)
        for k in range(4):
            u, v = x + p.r.uniform(-0.7, 0.7) * rx, y + p.r.uniform(-0.5, 0.7) * ry
            soft(p, oval(u, v, 26, 12), shade_, 0.16, 4)
    with relief(p, 70, 0.5, 0.4):
        p.path(ribbon([(340, 410, 50), (500, 462, 74), (660, 410, 50)]), RED)
        p.path(ribbon([(590, 440, 60), (640, 540, 70), (630, 650, 74)]), dk(RED, 0.05))
    for y in (500, 570, 640):
        p.line(f'M{604+(y-500)*.08:.0f} {y}l66 -8', '#e8d8b4', 13)
    for x, y, s in ((440, 296, 18), (556, 292, 18), (480, 600, 20), (490, 700, 22), (492, 810, 22)):
        ball(p, x, y, s, '#50464e')
    for k in range(5):
        p.path(oval(430 + k * 34, 384 + 16 * math.sin(k * 0.785), 9, 9), '#50464e')
    with relief(p, 44):
        p.path(ribbon([(500, 330, 54), (430, 346, 36), (350, 370, 6)]), '#dd8440')
    with lying(p, 120, 'rotate(8 500 180)'):
        p.path(limb([(640, 130, 34), (760, 120, 34), (850, 130, 44)]), '#51606e')
        p.path('M344 50Q500 16 656 50L666 200Q500 250 334 200Z', '#51606e')
        p.line('M326 206Q500 262 674 206', lt('#51606e', 0.2), 26)
    worn(p, '#a9b4b8', (420, 90, 14), (590, 170, 11), (380, 190, 10))


# ================================================================ at the table
@painted
def game_die(p):
    """whoever carved it loved the one"""
    c = '#ebe0cc'
    at = block(500, 726, 600, 600, 460, math.pi / 4)
    with relief(p, 150, 0.35, 0.4):
        for face, tone in ((left_side(at), c), (right_side(at), dk(c, 0.24)), (top_side(at), lt(c, 0.6))):
            p.path(face, tone, f'stroke="{tone}" stroke-width="60" stroke-linejoin="round"')
    flat = lambda spot, q: smooth([spot(math.cos(k * 0.785) * q, math.sin(k * 0.785) * q) for k in range(8)], True)
    for u, v in ((-0.5, 0.22), (0.5, 0.78)):
        p.path(flat(lambda a, b: at(u + a, 1, v + b / 2), 0.19), '#54464a')
    for u, v in ((-0.52, 0.22), (0.52, 0.22), (0, 0.5), (-0.52, 0.78), (0.52, 0.78)):
        p.path(flat(lambda a, b: at(1, u + a, v + b / 2), 0.18), '#473a40')
    heart = [(0, 0.62), (-0.22, 0.3), (-0.4, 0.0), (-0.42, -0.3), (-0.2, -0.46), (0, -0.2), (0.2, -0.46), (0.42, -0.3), (0.4, 0.0), (0.22, 0.3)]
    p.path(smooth([at((a + b) * 0.62, (b - a) * 0.62, 1) for a, b in heart], True), RED)


@painted
def chess_pawn(p):
    """waits long for its turn, and somebody has knitted it a scarf"""
    c = '#54484e'
    p.path(box(214, 950, 572, 34, 16), '#6f8a5c')
    with relief(p, 170, 0.5, 0.55):
        p.path('M430 380H570C576 560 640 660 720 740H280C360 660 424 560 430 380Z', c)
    for y, w, h in ((720, 236, 76), (786, 262, 60), (838, 304, 128)):
        with relief(p, h * 1.3, 0.5, 0.55):
            p.path(box(500 - w, y, 2 * w, h, h / 2), lt(c, 0.06))
    with relief(p, 260, 0.5, 0.55):
        p.path(oval(500, 190, 176, 176), lt(c, 0.06))
    soft(p, oval(430, 130, 50, 34), '#cbb8b0', 0.5, 10)
    scarf = '#c0604c'
    with relief(p, 60, 0.5, 0.45):
        p.path(ribbon([(580, 400, 70), (640, 500, 84), (650, 640, 90)]), dk(scarf, 0.1))
        for x in (616, 640, 664, 688):
            p.line(f'M{x} 630v50', dk(scarf, 0.1), 13)
    with relief(p, 80, 0.5, 0.45):
        p.path(box(354, 340, 292, 90, 44), scarf)
    for k in range(9):
        p.line(f'M{384+k*29} 352q14 30 0 64', (CREAM, dk(scarf, 0.4))[k % 3 > 0], 9, 0.6)
    for y in (480, 530, 580):
        p.line(f'M{592+(y-480)*.1:.0f} {y+6}L{686+(y-480)*.1:.0f} {y-10}', CREAM, 13, 0.7)


def _piece(x, y, s, tabs):
    """its outline; tabs: 1 juts out, -1 is a hollow; above, on the right, below, on the left"""
    d = f'M{x} {y}'
    for k, t in enumerate(tabs):
        a = k * math.pi / 2
        at = lambda u, v: f'{x+(u*math.cos(a)-v*math.sin(a))*s:.0f} {y+(u*math.sin(a)+v*math.cos(a))*s:.0f}'
        d += ''.join('C' + ' '.join(at(u, -v * t) for u, v in q) for q in (((0.2, 0.0), (0.46, -0.08), (0.39, 0.06)), ((0.24, 0.34), (0.76, 0.34), (0.61, 0.06)), ((0.54, -0.08), (0.8, 0), (1, 0))))
        x, y = (float(q) for q in at(1, 0).split())
    return d + 'Z'


@painted
def puzzle_piece(p):
    """of a summer's day: a meadow, and somebody's house"""
    with p.group(tf='rotate(-14 500 500)'):
        d = _piece(200, 290, 540, (1, 1, -1, -1))
        for k in range(9, 0, -1):
            p.path(d, mix('#7a5436', '#c39a68', k % 3 / 2), f'transform="translate({k*3.4},{k*5})"')
        with relief(p, 60, 0.5, 0.6):
            p.path(d, TEAL)
            with p.group(clip=d):
                p.path(box(0, 0, 1000, 460), p.lin((0, '#7fa9b8'), (1, '#e6e0bc')))
                for x, y, w in ((400, 330, 90), (480, 310, 70)):
                    p.path(oval(x, y, w, 32), '#f2ead4', 'opacity=".8"')
                p.path(smooth([(0, 430), (250, 360), (480, 400), (720, 330), (1000, 400)]) + 'V1000H0Z', '#8dab7c')
                p.path(smooth([(0, 520), (300, 470), (560, 520), (1000, 450)]) + 'V1000H0Z', p.lin((0, '#a9bd66'), (1, '#557f40')))
                p.path(smooth([(600, 560), (560, 640), (480, 700), (440, 900), (640, 900), (590, 720), (650, 640), (650, 560)], True), '#dcc491')
                p.path(box(520, 400, 210, 170), p.lin((0, CREAM), (1, dk(CREAM, 0.2)), to=(1, 0)))
                p.path(poly(((490, 416), (560, 290), (700, 290), (770, 416))), p.lin((0, lt(RED, 0.1)), (1, dk(RED, 0.15))))
                p.path(box(594, 470, 56, 100, 26), '#6a4a40')
                p.path(box(670, 450, 40, 50) + box(538, 450, 40, 50), '#5d7f8c')
                foliage(p, [(290, 480, 84), (370, 430, 76), (310, 390, 80)], 30, ('#45653f', '#5f8148', '#7f9b54', '#a3b566'))
                for _ in range(34):
                    x, y = p.r.uniform(200, 860), p.r.uniform(620, 840)
                    p.path(oval(x, y, 9, 8), p.r.choice((CREAM, OCHRE, '#c8685c')))
        p.texture(d, 'rough', 0.16)


@painted
def joker(p):
    """its corner is bent, so that the owner knows it"""
    turn = 'rotate(4 500 500)'
    card = 'M176 60Q176 36 200 36H800Q824 36 824 60V830L700 964H200Q176 964 176 940Z'
    with relief(p, 50, 0.45, 0.4), p.group(tf=turn):
        p.path(card, '#ece0c6')
    with p.group(tf=turn):
        p.path('M700 964Q730 880 700 850Q780 860 824 830Z', p.lin((0, '#b8a888'), (1, '#8f6f68')))
        p.line('M224 84H776V800L680 910H224Z', ROSE, 9, 0.7)
        for x, y in ((276, 150), (276, 210)):
            p.path(poly([(x + q * math.sin(k * math.pi / 5), y - q * math.cos(k * math.pi / 5)) for k, q in enumerate((36, 16) * 5)]), (RED, TEAL)[y > 200])
        with relief(p, 70, 0.45, 0.4):
            for d, c in (([(430, 440, 150), (350, 300, 120), (250, 330, 70), (216, 430, 20)], TEAL), ([(570, 440, 150), (650, 300, 120), (750, 330, 70), (784, 430, 20)], OCHRE), ([(500, 440, 190), (500, 300, 140), (520, 190, 60), (560, 130, 16)], RED)):
                p.path(ribbon(d), c)
            p.path(smooth([(360, 430), (500, 400), (640, 430), (630, 580), (500, 690), (370, 580)], True), '#e6c3a0')
        with relief(p, 50, 0.45, 0.4):
            for k in range(-3, 4):
                x, y = 500 + k * 62, 740 - k * k * 10
                p.path(poly(((500 + k * 36, 640 - k * k * 5), (x - 44, y - 20), (x, y + 66), (x + 44, y - 20))), (TEAL, RED, OCHRE)[k % 3])
        for x, y in ((216, 440), (784, 440), (566, 126), *((500 + k * 62, 816 - k * k * 10) for k in range(-3, 4))):
            ball(p, x, y, 24 if y < 500 else 17, BRASS)
        p.line('M420 520Q440 490 464 520M536 520Q560 490 580 520', INK, 14)
        p.path('M420 580Q500 610 580 580Q550 650 500 652Q450 650 420 580Z', dk(RED, 0.15))
        for x in (406, 594):
            soft(p, oval(x, 566, 30, 24), RED, 0.5, 4)


@painted
def mahjong_red_dragon(p):
    """of bone and bamboo; it has won many evenings"""
    c = '#ebdfc8'
    with relief(p, 120, 0.45, 0.4):
        p.path(box(172, 30, 660, 800, 76), '#cf9a4a')
        p.path(box(172, 84, 660, 800, 76), dk(c, 0.1))
    p.texture('M190 60Q200 34 250 34H750Q800 34 810 60L820 84H180Z', 'grainH', 0.5)
    with relief(p, 150, 0.4, 0.4):
        p.path(box(172, 118, 660, 850, 80), c)
    strokes = ([(300, 372, 46), (316, 520, 52), (330, 660, 40)], [(290, 396, 34), (500, 374, 42), (690, 376, 56), (712, 400, 30)], [(700, 384, 50), (686, 520, 52), (664, 650, 36)], [(322, 610, 34), (500, 594, 44), (690, 596, 34)], [(492, 226, 40), (506, 320, 62), (502, 600, 56), (500, 780, 54), (492, 870, 8)])
    for shift, tone in ((7, lt(c, 0.8)), (-6, dk(RED, 0.5)), (0, '#b93a38')):
        p.path(''.join(ribbon(pts) for pts in strokes), tone, f'transform="translate({shift},{shift})"')
    worn(p, dk(c, 0.18), (218, 190, 18), (780, 920, 22), (744, 934, 12), (800, 470, 10))
    p.line('M180 700Q230 720 240 780T300 860', dk(c, 0.4), 7, 0.6)


@painted
def slot_machine(p):
    """of cast iron; it has stood on many fairs"""
    c = '#5d7a74'
    p.line('M770 640L880 360', dk(IRON, 0.2), 34)
    p.line('M764 636L874 360', lt(IRON, 0.4), 9, 0.8)
    ball(p, 884, 330, 58, RED)
    crest = 'M170 360C170 180 300 70 450 70C600 70 730 180 730 360Z'
    with p.group(move=(44, -20)):
        p.path(crest, dk(c, 0.45))
    tin(p, crest, c, 120)
    fan = 'M230 360C236 220 330 130 450 130C570 130 664 220 670 360Z'
    p.path(fan, dk(OCHRE, 0.3))
    with p.group(clip=fan):
        for k in range(9):
            a = math.pi + k * math.pi / 9
            with relief(p, 40):
                p.path(poly(((450, 372), (450 + 330 * math.cos(a + 0.04), 372 + 330 * math.sin(a + 0.04)), (450 + 330 * math.cos(a + 0.31), 372 + 330 * math.sin(a + 0.31)))), (OCHRE, CREAM)[k % 2])
    p.line(fan, BRASS, 16)
    ball(p, 450, 66, 46, RED)
    chest(p, 130, 340, 640, 560, c, 48)
    ball(p, 790, 640, 50, IRON)
    p.path(box(176, 390, 548, 270, 24), polished(p))
    p.path(box(200, 414, 500, 222, 12), INK)
    for k in range(3):
        x = 208 + k * 164
        p.path(box(x, 418, 156, 214, 8), p.lin((0, dk(CREAM, 0.5)), (0.25, CREAM), (0.7, CREAM), (1, dk(CREAM, 0.45))))
    p.line('M262 560Q270 500 320 460M316 570Q310 500 320 460', '#5a7a44', 10)
    p.path(leaf(318, 462, 60, -0.1, 0.34), '#6f9450')
    for x, y in ((258, 570), (316, 580)):
        ball(p, x, y, 33, RED)
    p.path(smooth([(386, 530), (410, 490), (450, 474), (492, 490), (516, 530), (492, 570), (450, 586), (410, 570)], True), p.rad((0, '#f6e19a'), (0.6, '#e3bb4e'), (1, '#b08432'), at=(0.35, 0.3, 0.8)))
    p.path(oval(614, 536, 52, 56), p.rad((0, '#a58ab8'), (0.6, '#6f5488'), (1, '#43325c'), at=(0.35, 0.3, 0.8)))
    p.line('M614 484Q616 460 634 450', '#5a7a44', 10)
    for k in (0, 1):
        p.path(box(240 + k * 340, 694, 90, 40, 10), BRASS)
    p.path(box(210, 760, 480, 100, 30), dk(c, 0.6))
    for x, y in ((300, 836), (370, 846), (450, 838), (336, 820), (420, 822), (540, 846)):
        p.path(oval(x, y, 38, 15), p.lin((0, lt(BRASS, 0.5)), (1, dk(BRASS, 0.3))))
    with relief(p, 30):
        p.path('M196 846Q450 866 704 846L716 892H184Z', BRASS)
    chest(p, 90, 900, 720, 76, dk(c, 0.1), 52)
    rivets(p, (156, 366), (744, 366), (156, 874), (744, 874), r=12)
