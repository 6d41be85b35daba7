"""What people wear, carry and leave in a street."""
from baking.paint import *
from baking.relief import relief
from desert_life import soft
from figures.brush import curve, ribbon
from things import painted
from things.barn import ASH, shaft
from things.gadgets import BRASS, CREAM, INK, IRON, ball, polished, rivets, tin, worn
from things.toy import daisy

CLOTH, HIDE = '#c9a268', '#8a5238'


def seam(p, d, c, width=8, dash='20 14'):
    p.line(d, c, width, 0.7, f'stroke-dasharray="{dash}"')


# ================================================================ against rain and cold
@painted
def umbrella(p):
    """one panel is from another umbrella"""
    c, tips = '#6355b4', [(34, 500), (206, 556), (398, 582), (602, 582), (794, 556), (966, 500)]
    with relief(p, 46):
        p.path(box(480, 40, 40, 110, 20), BRASS)
        p.path(box(478, 480, 44, 300), IRON)
    with relief(p, 70, 0.55, 0.5):
        p.line('M500 700V850Q496 924 430 924Q366 920 366 850', ASH, 72)
    p.path('M34 500Q120 440 206 540Q300 470 398 566Q500 490 602 566Q700 470 794 540Q880 440 966 500Q720 330 500 330Q280 330 34 500Z', dk(c, 0.6))
    for k in (0, 4, 1, 3, 2):
        (x, y), (u, v) = tips[k : k + 2]
        side = lambda a: (500 + (a - 500) * 0.56, 500 + (a - 500) * 0.96)
        d = f'M500 124C{side(x)[0]:.0f} 126 {side(x)[1]:.0f} 280 {x} {y}Q{(x+u)/2:.0f} {(y+v)/2-88:.0f} {u} {v}C{side(u)[1]:.0f} 280 {side(u)[0]:.0f} 126 500 124Z'
        tone = '#b3849c' if k == 3 else (c, lt(c, 0.12))[k % 2]
        with relief(p, 120, 0.5, 0.4):
            p.path(d, tone)
            with p.group(clip=d):
                p.line(f'M{x} {y-40}Q{(x+u)/2:.0f} {(y+v)/2-128:.0f} {u} {v-40}', '#cbbfda', 15, 0.8)
                for spot in ((650, 316), (704, 404), (632, 424), (610, 222)) if k == 3 else ():
                    p.path(oval(*spot, 19, 19), CREAM)
    for x, y in tips:
        ball(p, x, y + 2, 17, BRASS)


def knitted(p, points, c, stripes=(), size=120):
    """wool along a line of (x, y, width); stripes: (from, to, colour), counted in rows"""
    d, rows, stitches = ribbon(points), [points[0]], ''
    for q in curve(points, 20):
        if math.dist(q[:2], rows[-1][:2]) > 40:
            rows.append(q)
    rows.append(points[-1])
    for (x, y, w), (u, v, _) in zip(rows, rows[1:]):
        way = math.hypot(u - x, v - y) or 1
        a, b = (u - x) / way, (v - y) / way
        for k in range(-3, 4):
            m, n, q, h = x - b * k * w / 7, y + a * k * w / 7, w / 15, way * 0.42
            stitches += f'M{m+b*q-a*h:.0f} {n-a*q-b*h:.0f}L{m+a*h:.0f} {n+b*h:.0f}L{m-b*q-a*h:.0f} {n+a*q-b*h:.0f}'
    with relief(p, size, 0.55, 0.45):
        p.path(d, c)
        with p.group(clip=d):
            for a, b, tone in stripes:
                p.path(ribbon([(x, y, w * 1.2) for x, y, w in rows[a : b + 1]], 2), tone)
            p.line(stitches, SHADE, 9, 0.2, 'transform="translate(4,6)"')
            p.line(stitches, GLOW, 8, 0.2)


@painted
def scarf(p):
    """its last row is coming undone"""
    c, pale = '#d94c38', '#ebbb70'
    knitted(p, [(266, 300, 110), (300, 160, 116), (420, 92, 112), (590, 92, 112), (710, 160, 116), (744, 300, 110)], dk(c, 0.4))
    _loose_end(p, [(610, 380, 150), (640, 560, 190), (670, 730, 200), (676, 868, 204)], dk(c, 0.08), pale)
    knitted(p, [(300, 158, 8), (262, 250, 110), (300, 350, 150), (420, 424, 164), (590, 424, 164), (710, 350, 150), (748, 250, 110), (710, 158, 8)], c)
    _loose_end(p, [(606, 290, 150), (530, 420, 190), (400, 580, 204), (290, 752, 210)], lt(c, 0.08), pale)
    p.line('M196 690Q140 700 176 740Q220 770 180 800Q150 830 190 850', pale, 15)


def _loose_end(p, points, c, pale):
    (u, v, _), (x, y, w) = points[-2:]
    a = math.atan2(y - v, x - u)
    with relief(p, 24):
        for k in range(6):
            m, n = x - math.sin(a) * w * (k - 2.5) / 6.2, y + math.cos(a) * w * (k - 2.5) / 6.2
            p.line(f'M{m:.0f} {n:.0f}q{math.cos(a)*50-8:.0f} {math.sin(a)*50:.0f} {math.cos(a)*82:.0f} {math.sin(a)*82:.0f}', (c, pale)[k % 2], 25)
    knitted(p, points, c, ((7, 8, pale), (10, 11, pale)))


@painted
def coat(p):
    """with the paper of this morning in its pocket"""
    c = CLOTH
    _sleeves(p, c)
    body = smooth([(330, 120), (430, 76), (570, 76), (664, 120), (716, 300), (674, 520), (730, 740), (770, 930), (500, 964), (226, 930), (266, 740), (322, 520), (280, 300)], True)
    with relief(p, 220, 0.55, 0.45):
        p.path(body, c)
    p.texture(body, 'cloth', 0.2)
    with p.group(clip=body):
        for points in ([(340, 560, 4), (320, 740, 30), (300, 960, 44)], [(640, 560, 4), (660, 740, 26), (690, 960, 40)], [(560, 570, 6), (580, 760, 20), (586, 980, 24)]):
            soft(p, ribbon(points), dk(c, 0.6), 0.5)
        p.line('M560 330Q576 620 574 980', dk(c, 0.5), 9, 0.7)
        seam(p, 'M246 908Q500 942 752 908', lt(c, 0.6))
    _lapels(p, c)
    for x in (440, 546):
        ball(p, x, 410, 21, '#7a4c38')
    _paper(p, c)
    with relief(p, 50):
        p.path(ribbon([(310, 516, 66), (500, 536, 70), (686, 516, 66)]), dk(c, 0.2))
        p.path(ribbon([(470, 540, 44), (430, 650, 60), (410, 740, 58)]), dk(c, 0.14))
        p.path(ribbon([(490, 540, 44), (520, 640, 58), (514, 700, 58)]), dk(c, 0.14))
        p.path(box(440, 490, 90, 90, 26), dk(c, 0.08))


def _sleeves(p, c):
    for s in (-1, 1):
        x = lambda u: 497 + s * u
        with relief(p, 140, 0.55, 0.45):
            p.path(ribbon([(x(100), 150, 60), (x(170), 210, 140), (x(270), 390, 150), (x(324), 540, 130)]), dk(c, 0.05))
        with relief(p, 60):
            p.path(ribbon([(x(304), 500, 152), (x(340), 612, 146)]), dk(c, 0.16))


def _lapels(p, c):
    p.path('M400 74Q500 10 596 74L550 330L500 400L440 300Z', dk(c, 0.62))
    with relief(p, 50, 0.55, 0.5):
        p.path('M404 60L330 130L300 250L380 260L356 310L536 440Q470 230 404 60Z', lt(c, 0.14))
        p.path('M592 60L664 130L696 250L616 260L640 310L536 440Q570 230 592 60Z', lt(c, 0.08))
        p.path('M400 62Q500 -2 596 62L580 130Q500 70 416 130Z', lt(c, 0.1))
    daisy(p, 356, 214, 44, CREAM, '#d6a24a', 8)


def _paper(p, c):
    with relief(p, 40):
        p.path(poly(((596, 596), (700, 566), (736, 700), (630, 730))), '#e6dcc6')
    for k in range(3):
        p.line(f'M{616+k*5} {624+k*24}L{696+k*5} {602+k*24}', INK, 10, 0.5)
    with relief(p, 40):
        p.path(poly(((590, 696), (730, 660), (744, 716), (604, 752))), lt(c, 0.1))
        p.path(poly(((274, 664), (400, 696), (386, 752), (260, 716))), lt(c, 0.1))


# ================================================================ at the corner
@painted
def postbox(p):
    """a love letter is too big for it"""
    c = '#c5402f'
    with relief(p, 90):
        p.path(box(400, 800, 200, 168, 10), '#6f8288')
    tin(p, 'M190 230Q196 150 250 100Q340 34 500 34Q660 34 750 100Q804 150 810 230L822 830Q820 862 790 862H210Q180 862 178 830Z', c, 180)
    with relief(p, 50, 0.5, 0.5):
        p.path('M180 226Q186 140 244 92Q340 28 500 28Q660 28 756 92Q814 140 820 226Q820 250 796 250H204Q180 250 180 226Z', dk(c, 0.18))
    p.line(box(232, 560, 536, 254, 30), dk(c, 0.5), 12, 0.7)
    p.line(box(236, 565, 536, 254, 30), lt(c, 0.4), 6, 0.5)
    with relief(p, 60):
        p.path(box(256, 286, 488, 130, 26), dk(c, 0.1))
    p.path(box(290, 326, 420, 60, 14), INK)
    _love_letter(p)
    with relief(p, 60):
        p.path('M240 300Q240 268 272 268H728Q760 268 760 300L776 344Q500 366 224 344Z', lt(c, 0.1))
    ball(p, 700, 736, 30, BRASS)
    p.path(box(694, 726, 12, 34, 5), INK)
    p.path(box(290, 706, 210, 74, 10), CREAM)
    p.line('M316 730H470M316 756H430', INK, 9, 0.55)
    worn(p, '#8a8c88', (214, 800, 18), (790, 640, 13), (300, 130, 13), (640, 840, 15), (206, 480, 11))


def _love_letter(p):
    letter = poly(((322, 344), (676, 344), (724, 640), (300, 664)))
    soft(p, letter, '#3a1420', 0.55, 10)
    with relief(p, 60, 0.4, 0.4):
        p.path(letter, '#efe4cc')
    p.line('M302 660L470 500M722 636L540 490M330 350L506 536L672 350', dk(CREAM, 0.45), 10, 0.7)
    with relief(p, 36):
        p.path('M508 600C430 550 424 490 464 478Q494 474 508 504Q522 474 554 478C592 490 586 550 508 600Z', '#b04450')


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


# ================================================================ out of the shops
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


def _surprised(p):
    p.path(oval(500, 200, 120, 126), '#f0cfa6')
    p.path('M380 200Q376 78 500 74Q624 78 620 200Q600 120 500 100Q400 120 380 200Z', '#5c3a30')
    for s in (-1, 1):
        p.path(oval(500 + s * 46, 200, 19, 24), INK)
        p.path(oval(494 + s * 46, 191, 6, 7), CREAM)
        p.path(oval(500 + s * 78, 244, 26, 21), '#d97a62', 'opacity=".7"')
        p.line(f'M{500+s*28} 156Q{500+s*46} 140 {500+s*66} 156', '#5c3a30', 9)
    p.path(oval(500, 266, 17, 20), '#a83c3c')


def _paper_bag(p, x, y, w, h, c, deep):
    """x, y: the upper left corner of its front; its side is to the left"""
    up = deep * 0.34
    p.path(poly(((x, y), (x + w, y), (x + w - deep, y - up), (x - deep, y - up))), dk(c, 0.66))
    back = f'M{x+w*.24-deep*.8:.0f} {y-up+16:.0f}C{x+w*.2-deep*.8:.0f} {y-up-w*.46:.0f} {x+w*.8-deep*.8:.0f} {y-up-w*.46:.0f} {x+w*.76-deep*.8:.0f} {y-up+16:.0f}'
    with relief(p, 26):
        p.line(back, dk(c, 0.3), 28)
    with relief(p, 60, 0.5, 0.35):
        p.path(poly(((x, y), (x - deep, y - up), (x - deep, y + h - up), (x, y + h))), dk(c, 0.26))
    p.path(poly(((x, y), (x - deep * 0.5, y + h * 0.62), (x - deep * 0.5, y - up * 0.5))), dk(c, 0.5), 'opacity=".5"')
    front = box(x, y, w, h, 8)
    with relief(p, 90, 0.45, 0.45):
        p.path(front, p.lin((0, lt(c, 0.12)), (1, dk(c, 0.06))))
    with p.group(clip=front):
        soft(p, poly(((x, y + h * 0.84), (x + w, y + h * 0.78), (x + w, y + h * 0.82), (x, y + h * 0.87))), dk(c, 0.5), 0.35, 4)
        soft(p, poly(((x + w * 0.7, y), (x + w * 0.76, y), (x + w, y + h * 0.4), (x + w, y + h * 0.5))), lt(c, 0.6), 0.4, 4)
    with relief(p, 26):
        p.line(f'M{x+w*.24:.0f} {y+36}C{x+w*.2:.0f} {y-w*.44:.0f} {x+w*.8:.0f} {y-w*.44:.0f} {x+w*.76:.0f} {y+36}', lt(c, 0.25), 30)


@painted
def shopping_bags(p):
    """from the shop with the clover"""
    green, pink = '#5fa98a', '#dc8f92'
    with p.group(tf='rotate(-4 400 600)'):
        _paper_bag(p, 200, 236, 460, 700, green, 130)
        for k in range(4):
            with p.group(tf=f'translate(400,470) rotate({k*90+45})'):
                p.path('M0 -8C-90 -60 -80 -150 -30 -140Q-6 -136 0 -110Q6 -136 30 -140C80 -150 90 -60 0 -8Z', lt(green, 0.66))
        p.line('M404 480Q420 580 476 620', lt(green, 0.66), 22)
        with p.group(clip=box(200, 236, 460, 700)):
            soft(p, box(440, 470, 300, 480), dk(green, 0.7), 0.5, 24)
    with p.group(tf='rotate(4 700 700)'):
        _paper_bag(p, 540, 484, 380, 450, pink, 90)
        for k in range(14):
            p.path(oval(588 + k % 7 * 94 - k % 7 // 4 * 330, 590 + k // 7 * 170 + k % 7 // 4 * 85, 20, 20), CREAM, 'opacity=".8"')


@painted
def briefcase(p):
    """closed in a hurry, and the tie was in the way"""
    c = HIDE
    with relief(p, 60, 0.55, 0.5):
        p.line('M360 310V240Q360 170 430 166H570Q640 170 640 240V310', dk(c, 0.12), 64)
    for x in (360, 640):
        p.line(box(x - 38, 270, 76, 50, 12), BRASS, 18)
    case = 'M100 290H900Q950 292 954 340L968 900Q966 966 900 968H100Q34 966 32 900L46 340Q50 292 100 290Z'
    with relief(p, 150, 0.55, 0.4):
        p.path(case, c)
    flap = 'M100 284H900Q950 286 954 340L960 540Q940 640 800 660Q500 700 200 660Q60 640 40 540L46 340Q50 286 100 284Z'
    with p.group(clip=case):
        soft(p, flap, '#2e1818', 0.6, 10)
    _tie(p)
    with relief(p, 90, 0.55, 0.45):
        p.path(flap, lt(c, 0.08))
    for d in (case, flap):
        p.texture(d, 'rough', 0.22)
    seam(p, 'M76 540Q100 610 210 626Q500 662 790 626Q900 610 924 540', lt(c, 0.5))
    seam(p, 'M70 860Q74 930 120 932H880Q926 930 930 860', lt(c, 0.5))
    with p.group(clip=case):
        for x, y in ((50, 950), (950, 950), (80, 296), (920, 296)):
            soft(p, oval(x, y, 60, 44), '#c99468', 0.6, 10)
    _lock(p)


def _lock(p):
    with relief(p, 40):
        p.path(box(430, 600, 140, 130, 20), BRASS)
    p.path(box(456, 650, 88, 16, 8), dk(BRASS, 0.5))
    p.path(oval(500, 696, 14, 14), INK)


def _tie(p):
    c = '#5d7f95'
    d = poly(((690, 600), (790, 600), (840, 800), (770, 892), (690, 816)))
    with relief(p, 60, 0.5, 0.45):
        p.path(d, c)
        with p.group(clip=d):
            for k in range(5):
                p.line(f'M660 {700+k*62}L860 {610+k*62}', '#dcc48e', 19)


@painted
def money_bag(p):
    """a coin is on its way out"""
    c, ink = '#dfb050', '#6e4a3c'
    with relief(p, 110, 0.55, 0.45):
        p.path(smooth([(560, 250), (500, 130), (560, 110), (630, 50), (690, 96), (790, 34), (810, 110), (880, 140), (790, 230), (700, 300)], True), c)
    for points in ([(640, 250, 4), (640, 170, 20), (630, 90, 4)], [(690, 250, 4), (740, 170, 20), (780, 90, 4)]):
        soft(p, ribbon(points), dk(c, 0.7), 0.6, 4)
    sack = smooth([(560, 270), (720, 300), (800, 440), (900, 600), (910, 790), (820, 920), (600, 962), (360, 962), (160, 920), (84, 800), (110, 610), (240, 470), (400, 360), (470, 270)], True)
    with relief(p, 330, 0.5, 0.4):
        p.path(sack, c)
    p.texture(sack, 'cloth', 0.3)
    with p.group(clip=sack):
        for points in ([(560, 300, 10), (420, 430, 34), (270, 540, 4)], [(620, 300, 10), (640, 400, 28), (690, 500, 4)], [(680, 300, 10), (760, 420, 30), (820, 560, 4)]):
            soft(p, ribbon(points), dk(c, 0.6), 0.45)
    with p.group(tf='translate(470,670) rotate(9)'):
        p.line('M92 -98C60 -160 -90 -160 -92 -72C-90 10 92 -16 94 76C90 160 -70 164 -104 92M0 -196V200', ink, 48, 0.88)
    with relief(p, 50):
        p.path(ribbon([(480, 280, 60), (610, 306, 66), (740, 276, 60)]), '#94603f')
        p.path(ribbon([(700, 290, 40), (790, 340, 34), (800, 430, 40)]), '#94603f')
    p.path(smooth([(690, 800), (760, 770), (830, 800), (800, 870), (720, 880)], True), dk(c, 0.72))
    with relief(p, 40, 0.5, 0.6):
        p.path(oval(784, 836, 52, 58), '#e8c870')
    p.line(oval(784, 836, 32, 38), dk(BRASS, 0.25), 8, 0.7)
    p.line('M676 786l26 26M676 830l28 6', CREAM, 9, 0.8)


@painted
def hiking_boot(p):
    """when the lace tore, there was only string"""
    c, sole = '#8f5f41', '#d3a244'
    with relief(p, 60, 0.55, 0.45):
        for k in range(8):
            p.path(box(-46, 0, 92, 70, 14), sole, f'transform="translate({92+k*110},{712+k*29-k//6*(k-5)*16}) rotate(14)"')
        p.path(ribbon([(30, 690, 96), (240, 744, 96), (480, 812, 92), (700, 872, 92), (880, 890, 92), (956, 800, 80)]), sole)
    with relief(p, 70, 0.4, 0.4):
        p.path(ribbon([(66, 190, 60), (200, 130, 90), (380, 130, 90), (500, 180, 50)]), '#b9b3a4')
    p.path(oval(280, 170, 190, 48), dk(c, 0.66), 'transform="rotate(-3 280 170)"')
    boot = smooth([(64, 200), (180, 214), (330, 220), (430, 150), (530, 190), (570, 330), (630, 470), (770, 560), (900, 630), (966, 750), (940, 850), (800, 866), (600, 830), (400, 770), (200, 716), (40, 680), (70, 540), (76, 360)], True)
    with relief(p, 230, 0.55, 0.45):
        p.path(boot, c)
    p.texture(boot, 'rough', 0.3)
    with p.group(clip=boot):
        p.path(smooth([(740, 540), (960, 600), (1010, 860), (840, 900), (700, 800), (690, 660)], True), dk(c, 0.24))
        p.path(smooth([(20, 500), (170, 520), (260, 640), (280, 760), (20, 720)], True), dk(c, 0.24))
        soft(p, oval(850, 660, 70, 34), '#dcb48a', 0.6, 10)
        p.path(smooth([(380, 180), (440, 100), (560, 160), (620, 340), (720, 540), (620, 590), (540, 530), (450, 370)], True), dk(c, 0.4))
    for line in ((724, 580), (680, 670), (700, 800)), ((50, 488), (180, 510), (272, 630), (290, 740)), ((90, 280), (220, 292), (330, 280), (400, 410), (500, 590), (600, 640)):
        seam(p, smooth(line), lt(c, 0.55))
    _laced(p)


def _laced(p):
    near, far = [(386 + k * 43, 254 + k * 70) for k in range(5)], [(530 + k * 33, 244 + k * 66) for k in range(5)]
    for k in range(4):
        for a, b in ((far[k], near[k + 1]), (near[k], far[k + 1])):
            p.line(poly((a, b), False), SHADE, 22, 0.35, 'transform="translate(4,11)"')
            p.line(poly((a, b), False), CREAM if k < 1 else '#c2483a', 23)
    for spot in near:
        ball(p, *spot, 22, BRASS)
    with relief(p, 26):
        p.line('M440 256C360 200 300 300 380 330M440 256C540 170 580 290 480 300M440 256L400 400M440 256L500 390', CREAM, 21)


# ================================================================ what turns
def tyre(p, x, y, r, c='#4f4a50'):
    with relief(p, r * 0.5, 0.55, 0.45):
        p.path(oval(x, y, r, r), c)
    for k in range(2):
        p.line(oval(x, y, r * (0.9 - k * 0.16), r * (0.9 - k * 0.16)), (dk(c, 0.4), lt(c, 0.3))[k], r * 0.035, 0.6)


@painted
def wheel(p):
    """a nail has ended its journey"""
    steel = '#a9b0b2'
    tyre(p, 500, 500, 468)
    for k in range(40):
        a = k * math.pi / 20
        p.line(f'M{500+math.cos(a)*436:.0f} {500+math.sin(a)*436:.0f}L{500+math.cos(a+.05)*462:.0f} {500+math.sin(a+.05)*462:.0f}', '#2e2830', 13, 0.6)
    p.path(oval(500, 500, 300, 300), '#35303a')
    with relief(p, 60, 0.55, 0.5):
        p.path(oval(500, 500, 304, 304) + oval(500, 500, 250, 250), steel, 'fill-rule="evenodd"')
        for k in range(5):
            with p.group(tf=f'rotate({k*72} 500 500)'):
                p.path('M440 500L452 240H480L488 400H512L520 240H548L560 500Z', steel)
        p.path(oval(500, 500, 110, 110), steel)
    for k in range(5):
        a = k * 1.2566 + 0.31
        p.path(oval(500 + math.cos(a) * 76, 500 + math.sin(a) * 76, 15, 15), '#4a444c')
    ball(p, 500, 500, 40, lt(steel, 0.1))
    with p.group(tf='rotate(28 760 250)'):
        soft(p, oval(764, 230, 40, 22), '#1c1822', 0.7, 4)
        with relief(p, 30, 0.5, 0.6):
            p.path(box(748, 150, 24, 80, 6), '#d2c7b0')
            p.path(oval(760, 146, 50, 20), '#d2c7b0')
    soft(p, oval(500, 880, 240, 40), '#a08c74', 0.35, 24)


@painted
def motor_scooter(p):
    """its seat is held together by tape"""
    c, ink = '#dfac3c', '#4a444c'
    for x in (186, 826):
        tyre(p, x, 836, 136)
        tin(p, oval(x, 836, 74, 74), '#b9bcb6', 50)
        ball(p, x, 836, 24, IRON)
    _steering(p, ink)
    tin(p, 'M300 300Q410 300 424 400Q420 520 440 620Q456 716 520 724H700V800H470Q380 790 350 690Q320 560 270 470Z', c, 90)
    tin(p, 'M500 796Q490 610 620 560H880Q980 566 988 680Q990 760 966 806Q916 700 820 700Q716 706 690 806Z', c, 120)
    tin(p, 'M36 790Q50 630 200 614Q340 620 356 760L312 776Q270 694 180 698Q96 706 72 800Z', lt(c, 0.08), 60)
    with relief(p, 60, 0.55, 0.45):
        p.path(smooth([(540, 500), (600, 440), (740, 462), (850, 440), (880, 500), (850, 566), (700, 572), (580, 566)], True), ink)
        p.path(smooth([(250, 240), (290, 176), (390, 190), (440, 250), (420, 316), (320, 320)], True), c)
    with relief(p, 26, 0.4, 0.5):
        p.path(poly(((640, 446), (700, 458), (690, 572), (630, 570))), '#b9c4c0')
    p.path(oval(262, 250, 40, 62), polished(p))
    p.path(oval(254, 250, 28, 48), '#f4e6bc')
    p.path(oval(968, 604, 22, 34), '#c04436')
    for k in range(4):
        p.line(f'M{590+k*30} 640V740', dk(c, 0.5), 11, 0.6)
    p.line('M300 360Q360 560 390 660', CREAM, 20, 0.85)
    worn(p, '#9aa09c', (900, 650, 15), (330, 700, 12), (110, 680, 12), (770, 620, 10))


def _steering(p, ink):
    with relief(p, 40):
        p.line('M352 330L196 836', IRON, 50)
        p.line('M380 210L436 130', IRON, 20)
        p.path(oval(446, 104, 36, 50), IRON)
        p.path(ribbon([(400, 256, 40), (480, 270, 46), (560, 292, 52)]), ink)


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
