"""What lies about when a caravan feasts by night: music, sweets, games and jewels."""
from baking.paint import *
from figures.brush import form, soft
from furniture import stud
from things import painted
from things.creatures import eyes
from things.materials import disc, rod, star, turned

GOLD, RUBY, SAPPHIRE, EMERALD, PEARL, OAK, ROSEWOOD = '#f2b83c', '#d92c4a', '#2f6ad0', '#24a070', '#fdf6ea', '#c07a3c', '#8a3a2c'


def gem(p, x, y, r, c):
    """cut, with a bright edge"""
    d = poly([(x + r * math.cos(k * math.pi / 4 + 0.39), y + r * math.sin(k * math.pi / 4 + 0.39)) for k in range(8)])
    p.path(d, p.lin((0, lt(c, 0.6)), (0.5, c), (1, dk(c, 0.45)), to=(0.6, 1)))
    p.path(poly([(x + r * 0.5 * math.cos(k * math.pi / 4 + 0.39), y + r * 0.5 * math.sin(k * math.pi / 4 + 0.39)) for k in range(8)]), lt(c, 0.35))
    p.path(oval(x - r * 0.3, y - r * 0.36, r * 0.2, r * 0.14), '#ffffff')


def gold(p, d, to=(1, 0.4)):
    p.path(d, p.lin((0, '#b9782a'), (0.24, '#fff6cc'), (0.5, GOLD), (1, '#8a5420'), to=to))


@painted
def oud(p):
    """a lute with a bent neck"""
    with p.group(tf='rotate(32 500 500)'):
        p.path(poly(((462, 60), (538, 60), (546, 430), (454, 430))), p.lin((0, '#3c2018'), (0.4, '#8a5030'), (1, '#2c1610'), to=(1, 0)))
        head_ = poly(((462, 70), (538, 50), (640, -70), (580, -110)))
        wood(p, head_, ROSEWOOD)
        for k in range(4):
            p.line(f'M{500+k*30} {20-k*34}l-60 -20M{530+k*30} {30-k*34}l56 24', '#f0dcb0', 16)
        body = 'M500 360C300 420 180 620 220 800C260 960 400 1010 500 1010C600 1010 740 960 780 800C820 620 700 420 500 360Z'
        form(p, body, '#7a3c24', 420)
        face = 'M500 390C330 450 214 630 250 790C286 930 410 976 500 976C590 976 714 930 750 790C786 630 670 450 500 390Z'
        p.path(face, p.lin((0, '#f6d090'), (0.5, '#e8b468'), (1, '#b97a3c'), to=(1, 0.5)))
        p.texture(face, 'grainV', 0.5)
        p.line(face, '#6a3420', 9)
        for x, y, r in ((500, 660, 76), (390, 790, 34), (610, 790, 34)):
            p.path(oval(x, y, r, r), '#2c1610')
            p.line(oval(x, y, r, r), '#fff0c8', 9)
            p.path(star(x, y, r * 0.86, 8, 0.5), '#c98a4c')
        p.path(box(390, 884, 220, 34, 10), '#4a2418')
        for k in range(5):
            p.line(f'M{472+k*14} 40L{440+k*30} 890', '#fffbe8', 4, 0.9)


@painted
def tambourine(p):
    for k in range(9):
        a = 0.2 + k * 0.36
        x, y = 500 + 420 * math.cos(a), 540 + 330 * math.sin(a)
        disc(p, x, y, 60, GOLD, 0.8)
    p.path(oval(500, 560, 420, 330), p.lin((0, '#8a3a2c'), (1, '#5a2018')))
    p.path(oval(500, 490, 420, 330), p.lin((0, '#f08a6a'), (0.5, RUBY), (1, '#7a1c2c'), to=(1, 0.3)))
    p.path(oval(500, 486, 370, 284), p.rad((0, '#fffaf0'), (0.7, '#f6e6c8'), (1, '#d9bc90')))
    for k in range(12):
        a = k * math.pi / 6
        p.path(star(500 + 260 * math.cos(a), 486 + 200 * math.sin(a), 36, 4, 0.4), (SAPPHIRE, GOLD)[k % 2])
    p.path(star(500, 486, 120, 8, 0.5), RUBY)
    for k in range(7):
        a = 0.35 + k * 0.4
        x, y = 500 + 424 * math.cos(a), 530 + 330 * math.sin(a)
        disc(p, x, y + 6, 46, GOLD, 1.0)
        stud(p, x, y + 6, 10, '#8a5420')


@painted
def goblet_drum(p):
    """narrow in the waist, inlaid"""
    d = 'M240 200C250 420 420 480 420 600C420 740 340 840 320 960H680C660 840 580 740 580 600C580 480 750 420 760 200Z'
    p.path(d, p.lin((0, '#123c6a'), (0.24, '#7ac0f0'), (0.5, '#2470b8'), (1, '#0f2c54'), to=(1, 0.1)))
    with p.group(clip=d):
        for y, c, w in ((300, GOLD, 16), (590, GOLD, 26), (900, GOLD, 18)):
            p.line(f'M200 {y-14}Q500 {y+40} 800 {y-14}', c, w)
        for k in range(6):
            p.path(star(290 + k * 86, 384 - abs(k - 2.5) * 8, 36, 8, 0.5), PEARL)
        for k in range(5):
            p.path(poly(((400 + k * 50, 740), (426 + k * 50, 790), (400 + k * 50, 840), (374 + k * 50, 790))), PEARL if k % 2 else GOLD)
    p.path(oval(500, 960, 180, 30), '#0f2c54')
    p.path(oval(500, 200, 272, 96), p.lin((0, '#b9782a'), (0.3, '#fff6cc'), (1, '#8a5420'), to=(1, 0)))
    p.path(oval(500, 186, 246, 80), p.rad((0, '#fffaf0'), (1, '#e0c8a0')))


@painted
def golden_goblet(p):
    gold(p, 'M220 90C230 420 340 540 450 560V760Q460 830 320 880V930H680V880Q540 830 550 760V560C660 540 770 420 780 90Z')
    p.path(oval(500, 92, 280, 66), '#fff0b8')
    p.path(oval(500, 100, 248, 50), p.lin((0, '#5a1424'), (1, '#a82c44')))
    p.line('M236 220Q500 290 764 220', '#9a6020', 12, 0.8)
    for k, c in enumerate((RUBY, EMERALD, SAPPHIRE, EMERALD, RUBY)):
        gem(p, 320 + k * 90, 330 + 24 * math.sin(k / 4 * math.pi), 42, c)
    gold(p, oval(500, 650, 76, 40))
    p.path(oval(500, 930, 184, 26), '#8a5420')


@painted
def baklava(p):
    """on a plate, with green nuts"""
    p.path(oval(500, 760, 450, 150), '#2c5a94')
    p.path(oval(500, 730, 450, 150), p.lin((0, '#ffffff'), (1, '#c4d4e8')))
    p.line(oval(500, 730, 400, 124), SAPPHIRE, 14, 0.8)
    for x, y in ((350, 720), (650, 720), (500, 790), (500, 590)):
        top = poly(((x, y - 190), (x + 190, y - 110), (x, y - 30), (x - 190, y - 110)))
        for side in (-1, 1):
            d = poly(((x, y - 30), (x + side * 190, y - 110), (x + side * 190, y - 20), (x, y + 64)))
            p.path(d, p.lin((0, '#e8a048'), (1, '#8a4a1c')))
            for k in range(4):
                p.line(f'M{x} {y-10+k*20}L{x+side*190} {y-90+k*20}', '#fff0c0' if k % 2 else '#a8642c', 7, 0.8)
        p.path(top, p.lin((0, '#ffe9a8'), (0.5, '#f6b850'), (1, '#d98a34')))
        p.line(top, '#fff6d0', 7, 0.8)
        for _ in range(16):
            u, v = x + p.r.uniform(-62, 62), y - 110 + p.r.uniform(-26, 26)
            p.path(oval(u, v, 15, 9), p.r.choice(('#6fae3c', '#a8d060', '#4a8a2c')))


@painted
def backgammon(p):
    """a folded board, open, with its pieces"""
    for y0, y1, tilt in ((120, 480, 40), (490, 900, -40)):
        d = poly(((90 + abs(tilt) * (tilt > 0), y0), (910 - abs(tilt) * (tilt > 0), y0), (910 + 10, y1), (80, y1)))
        wood(p, d, ROSEWOOD)
        bevel(p, d, ROSEWOOD, 9)
        inner = poly(((140, y0 + 40), (860, y0 + 40), (866, y1 - 40), (134, y1 - 40)))
        p.path(inner, '#f2d6a0')
        for k in range(12):
            x = 140 + k * 60
            tip = y1 - 130 if tilt > 0 else y0 + 130
            foot = y0 + 40 if tilt > 0 else y1 - 40
            p.path(poly(((x + 4, foot), (x + 56, foot), (x + 30, tip))), ('#7a2c24', '#2c6a70')[k % 2])
    p.line('M80 485H920', GOLD, 16)
    for x, y, c in ((230, 210, PEARL), (230, 280, PEARL), (540, 220, '#3c2430'), (780, 230, PEARL), (350, 800, '#3c2430'), (350, 730, '#3c2430'), (660, 790, PEARL), (480, 640, '#3c2430')):
        p.path(oval(x + 5, y + 10, 46, 36), '#2c1610', 'opacity=".5"')
        p.path(oval(x, y, 46, 36), p.rad((0, lt(c, 0.5)), (1, dk(c, 0.25)), at=(0.4, 0.3, 0.8)))
    for x, y in ((700, 600), (780, 650)):
        p.path(box(x - 34, y - 34, 68, 68, 12), p.lin((0, '#ffffff'), (1, '#d9c8c0')))
        for dx, dy in ((-16, -16), (16, 16), (0, 0)):
            p.path(oval(x + dx, y + dy, 8, 8), RUBY)


@painted
def magic_lamp(p):
    """whoever rubs it should have a wish ready"""
    p.line('M770 430C960 330 980 620 760 620', '#9a6020', 56)
    p.line('M766 424C948 330 966 606 752 610', GOLD, 36)
    body = 'M60 360C140 400 200 400 260 440C330 380 660 380 760 450C820 500 800 640 700 700C560 780 380 760 300 690C220 620 180 520 60 430C30 400 40 360 60 360Z'
    form(p, body, GOLD, 280, shade='#7a3c14', light='#fffbd8')
    p.line('M300 560Q500 640 740 540', '#9a6020', 13, 0.8)
    for k, c in enumerate((RUBY, SAPPHIRE, RUBY)):
        gem(p, 420 + k * 100, 620 - abs(k - 1) * -6, 36, c)
    gold(p, 'M440 720H600L620 830Q740 850 750 900H290Q300 850 420 830Z')
    lid = 'M360 420Q380 300 510 290Q640 300 660 420Q510 460 360 420Z'
    form(p, lid, GOLD, 130, shade='#7a3c14', light='#fffbd8')
    stud(p, 510, 256, 44, RUBY)
    soft(p, oval(360, 520, 60, 24), '#ffffff', 9, 0.8)
    for k in range(3):
        p.line(f'M{60-k*8} {330-k*70}q{-34} -34 0 -60q34 -24 4 -50', '#c9a8f0', 20 - k * 4, 0.7)


@painted
def jewel_casket(p):
    lid = 'M160 400C150 200 300 130 500 130C700 130 850 200 840 400Z'
    form(p, lid, '#7a2c6a', 260)
    for x in (250, 500, 750):
        p.line(f'M{x} 400Q{x} 220 {500+(x-500)*.6:.0f} 140', GOLD, 24)
    for k, c in enumerate((PEARL, RUBY, GOLD, EMERALD, PEARL, SAPPHIRE, GOLD)):
        x = 210 + k * 96
        gem(p, x, 440 - (k % 2) * 24, 50, c) if c not in (PEARL,) else p.path(oval(x, 436, 44, 44), p.rad((0, '#ffffff'), (1, '#d0b8b0'), at=(0.36, 0.3, 0.8)))
    front = box(140, 470, 720, 390, 24)
    form(p, front, '#8a347a', 300)
    p.line(front, GOLD, 26)
    for x in (290, 710):
        p.path(star(x, 670, 92, 8, 0.5), GOLD)
        gem(p, x, 670, 36, EMERALD)
    gold(p, box(430, 450, 140, 170, 24))
    p.path(oval(500, 520, 20, 20), '#3c1424')
    p.path(poly(((490, 524), (510, 524), (518, 580), (482, 580))), '#3c1424')
    p.line('M620 460C640 560 740 560 760 470', PEARL, 30, 1, 'stroke-dasharray="1 33"')
    for x in (170, 830):
        stud(p, x, 874, 44, GOLD)


@painted
def pearls(p):
    """a string of them with a blue stone"""
    spots = []
    for k in range(27):
        a = -1.15 + k * (2 * math.pi - 0.85) / 26
        spots.append((500 + 370 * math.cos(a), 430 + 330 * math.sin(a)))
    p.line(smooth(spots), '#8a7080', 10)
    for x, y in spots:
        p.path(oval(x, y, 48, 48), '#7a5468')  # they are to be seen on a pale card, too
        p.path(oval(x, y, 42, 42), p.rad((0, '#ffffff'), (0.45, '#f6e4e2'), (1, '#9a7688'), at=(0.36, 0.3, 0.8)))
    gold(p, oval(500, 850, 104, 124))
    p.path(oval(500, 850, 78, 98), p.rad((0, '#a8d8ff'), (0.5, SAPPHIRE), (1, '#142c70'), at=(0.36, 0.3, 0.8)))
    p.path(oval(470, 806, 20, 26), '#ffffff', 'opacity=".8"')


@painted
def falcon(p):
    """with a hood over its eyes, on a perch"""
    rod(p, 500, 720, 500, 960, 50, OAK)
    rod(p, 260, 780, 740, 780, 64, ROSEWOOD)
    p.path(oval(500, 970, 170, 30), '#5a2018')
    tail = 'M430 700L400 930L450 950L500 940L550 950L590 920L560 700Z'
    form(p, tail, '#6a6a84', 100)
    body = 'M500 300C350 330 290 500 330 660C360 760 440 800 500 800C560 800 640 760 670 660C710 500 650 330 500 300Z'
    form(p, body, '#f2e0c8', 330)
    for row in range(6):
        for k in range(-2, 3):
            x, y = 500 + k * 56 + row % 2 * 28, 440 + row * 52
            p.path(f'M{x-13} {y}L{x+13} {y}L{x} {y+28}Z', '#7a5a50')
    for side in (-1, 1):
        at = lambda u: 500 + side * u
        wing = f'M{at(110)} 350C{at(240)} 420 {at(250)} 640 {at(150)} 880C{at(110)} 760 {at(100)} 600 {at(90)} 480Z'
        form(p, wing, '#5a6484', 120)
        for k in range(4):
            p.line(f'M{at(186-k*4)} {500+k*70}Q{at(150)} {560+k*70} {at(120)} {540+k*70}', '#a8b4d0', 9, 0.7)
        for k in (0, 1, 2):
            p.line(f'M{at(60)+(k-1)*24} 760v54', GOLD, 22)
    head_ = 'M500 130C390 130 350 220 370 310C400 370 450 390 500 390C550 390 600 370 630 310C650 220 610 130 500 130Z'
    form(p, head_, RUBY, 190)
    p.line('M372 300Q500 380 628 300M500 140V340', GOLD, 14)
    p.path('M450 300Q500 270 550 300Q540 380 500 410Q460 380 450 300Z', p.lin((0, '#8aa0b8'), (1, '#2c3448')))
    for k in (-1, 0, 1):
        p.path(leaf(500, 140, 130, -math.pi / 2 + k * 0.45, 0.24), (EMERALD, GOLD, EMERALD)[k + 1])
    stud(p, 500, 140, 24, GOLD)


@painted
def peacock_fan(p):
    """to fan somebody with"""
    for k in list(range(0, 9, 2)) + list(range(1, 9, 2)):
        a = -math.pi / 2 + (k - 4) * 0.27
        x, y = 500 + 470 * math.cos(a), 640 + 470 * math.sin(a)
        form(p, leaf(500, 640, 590, a, 0.22), ('#2c9a6a', '#1f7a80')[k % 2], 130)
        for r, c in ((72, '#c9a030'), (54, '#2fb0a0'), (36, '#2450b0'), (18, '#141c48')):
            p.path(oval(x, y, r, r), c)
    turned(p, 'M460 620H540L530 960Q500 990 470 960Z', GOLD)
    gold(p, 'M380 600Q500 540 620 600Q600 690 500 700Q400 690 380 600Z')
    gem(p, 500, 630, 40, RUBY)


@painted
def perfume_bottle(p):
    p.path(poly(((470, 330), (530, 330), (540, 420), (460, 420))), '#f0c0d8')
    body = 'M440 400H560C580 480 800 560 800 740C800 880 660 940 500 940C340 940 200 880 200 740C200 560 420 480 440 400Z'
    p.path(body, p.lin((0, '#8a2c7a'), (0.24, '#ffd0f0'), (0.5, '#d060b0'), (1, '#6a1c5a'), to=(1, 0.2)))
    p.path('M216 760Q500 700 784 760C770 880 640 922 500 922C360 922 230 880 216 760Z', '#7a1c64', 'opacity=".55"')
    for k in range(3):
        p.path(star(350 + k * 150, 690 - (k == 1) * 20, 56, 8, 0.5), '#ffe9b0')
    gold(p, box(420, 380, 160, 50, 14))
    top = 'M500 60C420 130 410 220 450 330H550C590 220 580 130 500 60Z'
    gold(p, top)
    p.line('M280 640Q240 720 260 800', '#ffffff', 24, 0.8)
    gem(p, 500, 250, 34, EMERALD)


@painted
def jewelled_dagger(p):
    """curved, in its sheath"""
    sheath = 'M400 420C380 640 460 860 720 950C780 960 800 900 760 870C620 780 590 600 610 430Z'
    form(p, sheath, '#2c7a70', 160)
    p.line('M430 520Q510 560 600 520M460 700Q530 690 600 650', GOLD, 24)
    p.path('M640 860Q700 930 770 950Q800 900 760 870L700 826Z', GOLD)
    stud(p, 776, 920, 30, GOLD)
    for x, y, c in ((506, 610, RUBY), (566, 760, SAPPHIRE)):
        gem(p, x, y, 38, c)
    gold(p, 'M330 380Q500 340 680 390L670 450Q500 420 340 440Z')
    hilt = 'M430 380C440 260 400 180 350 110Q500 30 640 120C590 190 570 270 590 380Z'
    form(p, hilt, PEARL, 130, shade='#a8805a')
    for k in range(3):
        p.line(f'M{424+k*3} {340-k*60}Q510 {320-k*60} {590-k*4} {340-k*60}', GOLD, 14)
    gem(p, 496, 110, 40, RUBY)


@painted
def sweetmeats(p):
    """cubes of rose and lemon in sugar, in a copper bowl"""
    cubes = [(330, 420, '#f08aa8'), (480, 380, '#ffe08a'), (640, 410, '#a8e0a0'), (400, 310, '#ffd0e0'), (560, 290, '#f0a0c0'), (480, 220, '#ffe9a0'), (250, 480, '#a8e0a0'), (730, 480, '#f08aa8')]
    for x, y, c in sorted(cubes, key=lambda cube: cube[1]):
        p.path(poly(((x - 80, y), (x, y + 40), (x, y + 140), (x - 80, y + 90))), dk(c, 0.16))
        p.path(poly(((x + 80, y), (x, y + 40), (x, y + 140), (x + 80, y + 90))), dk(c, 0.32))
        p.path(poly(((x, y - 40), (x + 80, y), (x, y + 40), (x - 80, y))), lt(c, 0.5))
        for _ in range(9):
            p.path(oval(x + p.r.uniform(-46, 46), y + p.r.uniform(-18, 18), 7, 5), '#ffffff')
    bowl = 'M110 480Q500 600 890 480C870 700 700 820 620 840L640 920H360L380 840C300 820 130 700 110 480Z'
    p.path(bowl, p.lin((0, '#7a2c18'), (0.24, '#ffc8a0'), (0.5, '#d97a4c'), (1, '#7a2c18'), to=(1, 0.1)))
    p.line('M112 484Q500 604 888 484', '#ffe0c0', 18)
    for k in range(7):
        x = 230 + k * 90
        p.path(star(x, 640 - abs(k - 3) ** 2 * 6, 34, 8, 0.5), '#ffdcb0')


@painted
def hand_mirror(p):
    turned(p, 'M462 600H538L550 930Q500 980 450 930Z', GOLD)
    for k in range(14):
        a = k * math.pi / 7
        form(p, oval(500 + 300 * math.cos(a), 340 + 300 * math.sin(a), 70, 70), GOLD, 90)
    disc(p, 500, 340, 310, GOLD)
    p.path(oval(500, 340, 246, 246), p.lin((0, '#f0faff'), (0.5, '#a8cce8'), (1, '#5a84b0'), to=(0.8, 1)))
    for x in (380, 470):
        p.path(poly(((x, 560), (x + 160, 110), (x + 200, 130), (x + 50, 576))), '#ffffff', 'opacity=".6"')
    gem(p, 500, 640, 44, RUBY)


@painted
def dates(p):
    """on their twig"""
    p.line('M500 60C520 180 480 240 500 330', '#a87c3c', 40)
    for side in (-1, 0, 1):
        p.line(f'M500 260Q{500+side*120} 360 {500+side*170} 600', '#c99a4c', 22)
    for x, y, a in ((330, 480, 20), (670, 480, -20), (500, 470, 0), (400, 610, 12), (600, 610, -12), (270, 680, 26), (730, 680, -26), (500, 680, 4), (390, 800, 10), (610, 800, -10), (500, 860, 0)):
        with p.group(tf=f'translate({x},{y}) rotate({a})'):
            form(p, oval(0, 0, 68, 108), '#9a4a24', 110, light='#ffc890')
            p.path(oval(0, -96, 26, 16), '#e0b060')
            p.line('M-30 -40Q-40 10 -26 60', '#ffd0a0', 12, 0.6)


@painted
def chess_knight(p):
    """of ivory"""
    turned(p, 'M290 800H710L760 930H240Z', PEARL)
    turned(p, 'M330 740H670V810H330Z', GOLD)
    d = 'M350 750C340 600 460 520 470 420C380 460 320 520 250 500C190 470 200 390 240 350C290 260 340 180 440 150L450 60L530 130C700 170 760 340 740 520C730 620 680 680 680 750Z'
    form(p, d, '#f6e8cc', 300, shade='#8a6444')
    for k in range(5):
        p.line(f'M{560+k*28} {170+k*60}Q{640+k*20} {220+k*60} {640+k*14} {290+k*64}', '#b08a5c', 16)
    p.path(oval(410, 270, 27, 27), '#3c2418')
    p.path(oval(400, 260, 8, 8), '#ffffff')
    p.line('M232 470Q280 460 300 430', '#8a6444', 11)
    p.path(oval(244, 420, 12, 9), '#8a6444')


@painted
def monkey_in_waistcoat(p):
    """travels with the musicians"""
    c = '#9a6240'
    p.line('M640 820C860 860 900 620 800 560C740 530 720 620 770 640', c, 44)
    for side in (-1, 1):
        form(p, f'M{500+side*60} 760C{500+side*220} 740 {500+side*250} 880 {500+side*210} 940H{500+side*60}Z', c, 110)
        form(p, oval(500 + side * 190, 936, 80, 32), '#e8b890', 50)
    form(p, 'M380 500C330 620 340 780 400 880H600C660 780 670 620 620 500Z', c, 230)
    form(p, 'M450 520H550L560 860H440Z', '#f0d0a8', 100)
    for side in (-1, 1):
        at = lambda u: 500 + side * u
        form(p, f'M{at(40)} 490L{at(130)} 490C{at(176)} 600 {at(170)} 720 {at(140)} 800L{at(60)} 780Z', RUBY, 90)
        p.line(f'M{at(44)} 494L{at(62)} 776L{at(138)} 796', GOLD, 14)
        form(p, f'M{at(120)} 520C{at(250)} 540 {at(280)} 660 {at(180)} 740L{at(140)} 700C{at(190)} 650 {at(180)} 610 {at(110)} 600Z', c, 70)
        form(p, oval(at(206), 280, 74, 80), c, 80)
        p.path(oval(at(206), 284, 42, 48), '#f0c0a0')
    form(p, oval(500, 290, 190, 190), c, 280)
    p.path('M500 220C430 160 340 220 350 300C360 350 390 360 390 400C400 460 450 476 500 476C550 476 600 460 610 400C610 360 640 350 650 300C660 220 570 160 500 220Z', '#f6d4b0')
    eyes(p, 500, 290, 70, 28)
    p.line('M486 366l8 6M514 366l-8 6', '#7a4a34', 10)
    p.line('M430 404Q500 456 570 404', '#7a3c34', 12)
    fez = 'M410 130L430 10H570L590 130Q500 160 410 130Z'
    form(p, fez, '#2c6ab0', 110)
    p.line('M500 14Q620 20 624 100', GOLD, 12)
    p.line('M624 100v50', GOLD, 26)


@painted
def cymbals(p):
    """a pair, with red straps"""
    for x, y in ((380, 420), (620, 600)):
        disc(p, x, y, 330, GOLD, 0.94)
        for q in (280, 220, 160):
            p.line(oval(x, y, q, q * 0.94), '#b97a28', 6, 0.6)
        disc(p, x, y, 110, '#f6c85a', 0.94)
        p.line(f'M{x} {y}C{x+80} {y-120} {x+160} {y+60} {x+60} {y+110}', RUBY, 34)
        stud(p, x, y, 30, RUBY)
