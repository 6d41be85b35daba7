"""What people wear, carry and leave in a street."""
from baking.own import painted
from baking.paint import *
from baking.relief import relief
from barn_things import ASH, lying, rusty, shaft
from beasts import eye, fur
from desert_life import bar, soft
from farm_animals import COLD, beak, down, quills
from figures.brush import curve, ribbon
from gadgets import BRASS, CREAM, INK, IRON, ball, polished, rivets, tin, worn
from toy_things import daisy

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
    for s in (-1, 1):
        x = lambda u: 497 + s * u
        with relief(p, 140, 0.55, 0.45):
            p.path(ribbon([(x(100), 150, 60), (x(170), 210, 140), (x(270), 390, 150), (x(324), 540, 130)]), dk(c, 0.05))
        with relief(p, 60):
            p.path(ribbon([(x(304), 500, 152), (x(340), 612, 146)]), dk(c, 0.16))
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
    for y in (410, 640):
        for x in (440, 546):
            ball(p, x, y, 21, '#7a4c38')
    _paper(p, c)
    with relief(p, 50):
        p.path(ribbon([(310, 516, 66), (500, 536, 70), (686, 516, 66)]), dk(c, 0.2))
        p.path(ribbon([(470, 540, 44), (430, 650, 60), (410, 740, 58)]), dk(c, 0.14))
        p.path(ribbon([(490, 540, 44), (520, 640, 58), (514, 700, 58)]), dk(c, 0.14))
        p.path(box(440, 490, 90, 90, 26), dk(c, 0.08))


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
    letter = poly(((322, 344), (676, 344), (724, 640), (300, 664)))
    soft(p, letter, '#3a1420', 0.55, 10)
    with relief(p, 60, 0.4, 0.4):
        p.path(letter, '#efe4cc')
    p.line('M302 660L470 500M722 636L540 490M330 350L506 536L672 350', dk(CREAM, 0.45), 10, 0.7)
    with relief(p, 36):
        p.path('M508 600C430 550 424 490 464 478Q494 474 508 504Q522 474 554 478C592 490 586 550 508 600Z', '#b04450')
    with relief(p, 60):
        p.path('M240 300Q240 268 272 268H728Q760 268 760 300L776 344Q500 366 224 344Z', lt(c, 0.1))
    ball(p, 700, 736, 30, BRASS)
    p.path(box(694, 726, 12, 34, 5), INK)
    p.path(box(290, 706, 210, 74, 10), CREAM)
    p.line('M316 730H470M316 756H430', INK, 9, 0.55)
    worn(p, '#8a8c88', (214, 800, 18), (790, 640, 13), (300, 130, 13), (640, 840, 15), (206, 480, 11))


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
    with relief(p, 40):
        p.line('M352 330L196 836', IRON, 50)
        p.line('M380 210L436 130', IRON, 20)
        p.path(oval(446, 104, 36, 50), IRON)
        p.path(ribbon([(400, 256, 40), (480, 270, 46), (560, 292, 52)]), ink)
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


# ================================================================ behind the windows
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
            p.path(oval(210 + k % 2 * 62, 570 + k // 2 * 40, 36, 26), '#6f9c4a')
    with relief(p, 60):
        p.path(oval(300, 846, 76, 40), tube)
    with relief(p, 120, 0.55, 0.45), p.group(tf='rotate(29 480 320)'):
        p.path(box(390, 540, 76, 110, 14) + box(500, 530, 70, 80, 14), dk(BRASS, 0.06))
        p.path(box(370, 470, 230, 90, 26), '#85888a')
        p.path(box(384, 150, 202, 330, 20), tube)
        p.path(box(406, 50, 158, 110, 10), lt(tube, 0.1))
        p.path(box(386, -6, 198, 70, 24), INK)
    with p.group(tf='rotate(29 480 320)'):
        for y in (186, 440):
            p.line(f'M384 {y}H586', BRASS, 20)
    for x, y, r in ((630, 400, 62), (570, 840, 56)):
        with relief(p, 40):
            p.path(oval(x, y, r, r), INK)
        ball(p, x, y, r * 0.6, BRASS)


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


# ================================================================ on the square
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
    with relief(p, 110, 0.4, 0.45, COLD):
        p.path(smooth([(440, 660), (470, 560), (570, 480), (640, 540), (640, 680), (540, 760)], True), lt(c, 0.14))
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
