"""Machines, prizes and curiosities."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import ribbon
from things import painted

TIN, RED, TEAL, OCHRE, CREAM, INK = '#8da3a6', '#b84c3e', '#4c8583', '#d3a04a', '#efe2c4', '#3a2d38'
BRASS, IRON, PINE = '#c99a4a', '#8b929a', '#d6ac74'


def tin(p, d, c, size, along=(1, 0.15)):
    """sheet metal with a coat of paint, bent around what it holds"""
    with relief(p, size, 0.6, 0.55):
        p.path(d, p.lin((0, dk(c, 0.06)), (0.25, lt(c, 0.24)), (0.55, c), (1, dk(c, 0.24)), to=along))
    p.texture(d, 'rough', 0.16)


def polished(p):
    return p.lin((0, lt(BRASS, 0.5)), (0.5, BRASS), (1, dk(BRASS, 0.45)), to=(0.7, 1))


def ball(p, x, y, r, c):
    p.path(oval(x, y, r, r), p.rad((0, lt(c, 0.5)), (0.6, c), (1, dk(c, 0.45)), at=(0.35, 0.3, 0.8)))


def rivets(p, *spots, r=11):
    for x, y in spots:
        p.path(oval(x + r * 0.25, y + r * 0.4, r * 1.25, r * 1.2), INK, 'opacity=".35"')
        p.path(oval(x, y, r, r), p.rad((0, lt(BRASS, 0.6)), (1, dk(BRASS, 0.4)), at=(0.35, 0.3, 0.8)))


def worn(p, c, *spots):
    """paint has come off: x, y, size"""
    for x, y, s in spots:
        d = smooth([(x + math.cos(a) * s * p.r.uniform(0.5, 1.1), y + math.sin(a) * s * p.r.uniform(0.4, 0.9)) for a in range(6)], True)
        p.path(d, dk(c, 0.5), 'opacity=".7" transform="translate(-2,-3)"')
        p.path(d, c)


def chest(p, x, y, w, h, c, deep=50):
    """a box of tin: its front, its upper side in the light and its right one in the shade"""
    left, right, top, foot, up = x + 12, x + w - 12, y + 12, y + h - 12, y - deep * 0.55  # 12: half the line that rounds the corners
    upper = ((left, top), (x + deep, up), (right + deep, up), (right, top))
    side = ((right, top), (right + deep, up), (right + deep, up + foot - y), (right, foot))
    for corners, tone in ((upper, lt(c, 0.34)), (side, dk(c, 0.42))):
        p.path(poly(corners), tone, f'stroke="{tone}" stroke-width="24" stroke-linejoin="round"')
    tin(p, box(x, y, w, h, 26), c, 90)


def dial(p, x, y, r, turn, c=CREAM):
    p.path(oval(x, y, r * 1.22, r * 1.22), polished(p))
    p.path(oval(x, y, r, r), p.lin((0, dk(c, 0.22)), (0.5, c)))
    for k in range(7):
        a = 2.5 + k * 0.73
        p.line(f'M{x+math.cos(a)*r*.68:.0f} {y+math.sin(a)*r*.68:.0f}L{x+math.cos(a)*r*.86:.0f} {y+math.sin(a)*r*.86:.0f}', INK, r * 0.09)
    p.line(f'M{x} {y}L{x+math.cos(turn)*r*.66:.0f} {y+math.sin(turn)*r*.66:.0f}', RED, r * 0.17)
    p.path(oval(x, y, r * 0.16, r * 0.16), INK)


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


def _brilliant(p, x, y, size, lean, roll, colours):
    """a cut stone, facet by facet: lean turns its table to the viewer, roll lays it on its side"""
    ring = lambda n, r, z, a=0: [(r * math.cos((k + a) * 2 * math.pi / n), r * math.sin((k + a) * 2 * math.pi / n), z) for k in range(n)]
    table, star, girdle, low, tip = ring(8, 0.58, 0.42, 0.5), ring(8, 0.83, 0.24), ring(16, 1, 0), ring(8, 0.42, -0.72), (0, 0, -1.2)
    facets = [table]
    for k in range(8):
        a, b, c = girdle[2 * k - 1], girdle[2 * k], girdle[2 * k + 1]
        facets += [(table[k - 1], table[k], star[k]), (table[k], star[k], c, star[(k + 1) % 8]), (star[k], a, b), (star[k], b, c),
                   (low[k], a, b), (low[k], b, c), (tip, low[k], c, low[(k + 1) % 8])]

    def turned(u, v, z):
        v, z = v * math.sin(lean) + z * math.cos(lean), z * math.sin(lean) - v * math.cos(lean)
        return u * math.cos(roll) + v * math.sin(roll), v * math.cos(roll) - u * math.sin(roll), z

    def flat(points):
        return poly([(x + u * size, y - v * size) for u, v, _ in points])

    def tone(t):  # each facet mirrors something else of the room
        far = mix(ramp(colours, t - 0.16), p.r.choice(('#7d6cae', '#6fc0b4', '#3a74a6')), p.r.uniform(0, 0.4))
        return p.lin((0, ramp(colours, t + 0.14)), (1, far), to=(p.r.uniform(-0.6, 0.8), 1))

    for facet in facets:
        a, b, c = (turned(*q) for q in facet[:3])
        u, v = ([q - r for q, r in zip(other, a)] for other in (b, c))
        normal = [u[k - 2] * v[k - 1] - u[k - 1] * v[k - 2] for k in range(3)]
        out = math.copysign(math.hypot(*normal), sum(q * r for q, r in zip(normal, a)))
        nx, ny, nz = (q / out for q in normal)
        if nz < 0.02:
            continue
        through = max(0, 0.5 * nx - 0.5 * ny)  # light leaves the stone on its far side
        d = flat(turned(*q) for q in facet)
        p.path(d, tone(0.42 - 0.34 * nx + 0.3 * ny + 0.5 * through + p.r.uniform(-0.24, 0.24)))
        p.line(d, colours[-1], 3, 0.3)
    inner, heart = ring(16, 0.58, 0.42), ring(8, 0.27, 0.42)
    with p.group(clip=flat(turned(*q) for q in table)):  # through its table one sees the facets below
        for k in range(8):
            a, b, c = inner[2 * k - 1], inner[2 * k], inner[(2 * k + 1) % 16]
            p.path(flat(turned(*q) for q in (a, b, c, heart[k])), tone((0.85, 0.3)[k % 2]))
            p.path(flat(turned(*q) for q in (heart[k], c, heart[(k + 1) % 8])), tone(0.55))
        p.path(flat(turned(*q) for q in heart), tone(0.72))


@painted
def gem_stone(p):
    """blue, and as large as a fist"""
    with relief(p, 120, 0.45, 0.45, shade='#142a52'):
        _brilliant(p, 500, 430, 470, 0.42, 0, ('#1a3c70', '#2f70ae', '#5fa5d2', '#acd8e6', '#f0f2e2'))


def star(x, y, r):
    return poly([(x + q * math.sin(k * math.pi / 5), y - q * math.cos(k * math.pi / 5)) for k, q in enumerate((r, r * 0.45) * 5)])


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
        p.path(star(x, y, 38), CREAM)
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


def nail(p, x, y, turn, length=200):
    """x, y: its head"""
    with p.group(tf=f'translate({x},{y}) rotate({turn})'):
        shaft, head = f'M-12 0H12L11 {length-34}L0 {length}L-11 {length-34}Z', box(-32, -14, 64, 20, 8)
        p.path(shaft + head, INK, 'opacity=".4" filter="url(#b4)" transform="translate(6,8)"')
        for d in (shaft, head):
            p.path(d, p.lin((0, '#5c5d68'), (0.35, '#cfd0cf'), (1, '#565560'), to=(1, 0)))


@painted
def magnet(p):
    """nails cling to its bare ends"""
    d = 'M90 900V480A390 390 0 0 1 870 480V900H650V480A170 170 0 0 0 310 480V900Z'
    side = p.lin((0, lt(RED, 0.22)), (0.25, dk(RED, 0.1)), (0.6, dk(RED, 0.48)))
    for k in range(10, 0, -1):
        p.path(d, side, f'transform="translate({k*5},{-k*3})"')
    for x in (90, 650):
        p.path(poly(((x + 220, 740), (x + 270, 710), (x + 270, 870), (x + 220, 900))), dk(IRON, 0.5))
    with relief(p, 170, 0.55, 0.55):
        p.path(d, p.lin((0, lt(RED, 0.1)), (0.5, RED), (1, dk(RED, 0.16)), to=(0.8, 1)))
    p.texture(d, 'rough', 0.22)
    for x in (90, 650):
        end = f'M{x} 740Q{x+60} 730 {x+110} 742T{x+220} 738V900H{x}Z'
        with relief(p, 70, 0.55, 0.6):
            p.path(end, p.lin((0, lt(IRON, 0.4)), (1, IRON), to=(1, 0.4)))
        p.texture(end, 'grainH', 0.3)
    worn(p, lt(IRON, 0.1), (116, 620, 22), (108, 668, 12), (270, 170, 18), (660, 640, 14), (848, 560, 16), (560, 280, 11))
    for x, y, a in ((300, 876, -74), (250, 770, -118), (60, 760, -20), (630, 930, 100), (720, 790, 40), (906, 800, 16)):
        nail(p, x, y, a)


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


CLEF = [(0.12, 0.72, 0.1), (-0.5, 0.85, 0.14), (-0.5, 1.65, 0.2), (0.3, 1.95, 0.24), (1.05, 1.3, 0.3), (0.85, 0.2, 0.26), (-0.1, -0.12, 0.2), (-1.15, 0.45, 0.3), (-1.25, 1.7, 0.44),
        (-0.5, 2.9, 0.4), (0.42, 3.9, 0.32), (0.78, 5.0, 0.26), (0.5, 5.9, 0.2), (0.05, 5.3, 0.34), (-0.02, 4.3, 0.3), (0.2, 2.0, 0.2), (0.5, -0.6, 0.2), (0.4, -1.5, 0.2), (-0.15, -1.75, 0.2), (-0.55, -1.4, 0.2)]


@painted
def musical_score(p):
    """yellowed, and curled from lying in a violin case"""
    ink, wave = '#4a3430', lambda x: 20 * math.sin((x - 60) / 135)
    sheet = smooth([(x, 120 + wave(x)) for x in range(60, 941, 80)]) + 'C960 330 930 500 950 650L770 880L' + smooth([(x, 872 + wave(x)) for x in range(740, 39, -70)])[1:] + 'C40 640 80 360 60 120Z'
    with relief(p, 60, 0.5, 0.5, shade='#5a3018'):
        p.path(sheet, p.lin((0, '#e6d2a2'), (0.4, '#f0e1ba'), (1, '#dcc18c'), to=(1, 0.6)))
    p.texture(sheet, 'plaster', 0.25)
    with p.group(clip=sheet):
        p.line(sheet, '#a8743c', 50, 0.4, 'filter="url(#b24)"')
        for x in (190, 460, 740):
            soft(p, box(x, 80, 70, 900), '#8a5a34', 0.2, 24)
            soft(p, box(x + 130, 80, 60, 900), '#fff6dc', 0.5, 24)
        for base, notes in ((400, ((330, 1, 0), (450, 2, 1), (560, 3, 1), (690, 1, 0), (790, 3, 2), (880, 2, 2))), (764, ((330, 3, 1), (450, 2, 1), (560, 1, 0), (670, 2, 0)))):
            _stave(p, base, 46, notes, wave, ink)
    flap = 'M956 640C880 626 800 650 724 700C712 770 738 840 766 886Q900 800 956 640Z'
    soft(p, flap, '#5a3018', 0.5, 10)
    p.path(flap, p.lin((0, '#b8945c'), (0.35, '#e8d4a4'), (0.7, '#f4e8c6'), (1, '#c8a66c'), to=(1, 0.8)))


def _stave(p, base, s, notes, wave, ink):
    """base: its lowest line; s: from line to line; notes: x, how high, and which beam joins it to its neighbour"""
    for k in range(5):
        p.line(smooth([(x, base - k * s + wave(x)) for x in range(100, 921, 60)]), ink, 7, 0.75)
    x, y = 185, base + wave(185)
    p.path(ribbon([(x + u * s, y - v * s, w * s * 1.2) for u, v, w in CLEF]) + oval(x - 0.45 * s, y + 1.3 * s, s * 0.32, s * 0.32), ink)
    heads = [(x, base - n * s + wave(x), beam) for x, n, beam in notes]
    for x, y, _ in heads:
        p.path(oval(0, 0, s * 0.7, s * 0.5), ink, f'transform="translate({x:.0f},{y:.0f}) rotate(-18)"')
        p.line(f'M{x+s*.6:.0f} {y-6:.0f}V{y-s*2.9:.0f}', ink, 12)
    for (x, y, a), (u, v, b) in zip(heads, heads[1:]):
        if a and a == b:
            p.line(f'M{x+s*.6:.0f} {y-s*2.8:.0f}L{u+s*.6:.0f} {v-s*2.8:.0f}', ink, 26)


def _across(x, y, ends):
    """where a point lies in a thick line, measured from its middle: one radius away is its edge"""
    (x0, y0, r0), (x1, y1, r1) = ends
    t = min(1, max(0, ((x - x0) * (x1 - x0) + (y - y0) * (y1 - y0)) / ((x1 - x0) ** 2 + (y1 - y0) ** 2)))
    r = r0 + (r1 - r0) * t
    return (x - x0 - (x1 - x0) * t) / r, (y - y0 - (y1 - y0) * t) / r


@painted
def pinata(p):
    """a donkey of fringed paper, full of sweets"""
    bands = ('#bd5c78', OCHRE, TEAL, '#cf6e4c', CREAM, '#7f7099')
    p.line('M470 440C480 300 440 200 470 110C490 40 560 60 540 120C526 160 480 150 470 110', '#94714c', 18)
    p.line('M464 440C474 300 434 200 464 110', '#c9a878', 6, 0.8)
    parts = (
        (0.34, (400, 640, 56), (410, 900, 48)), (0.34, (660, 640, 56), (670, 900, 48)), (0.1, (210, 500, 30), (110, 690, 44)), (0, (280, 640, 70), (260, 920, 56)), (0, (560, 640, 70), (550, 920, 56)),
        (0, (310, 560, 140), (590, 570, 150)), (0.34, (800, 190, 46), (860, 50, 22)), (0, (610, 490, 130), (730, 300, 100)), (0, (740, 280, 108), (890, 370, 76)), (0, (716, 200, 50), (690, 50, 24)),
    )
    with relief(p, 120, 0.4, 0.3):
        for gloom, *ends in parts:
            left, top = (int(min(q[k] - q[2] for q in ends)) for k in (0, 1))
            right, low = (int(max(q[k] + q[2] for q in ends)) for k in (0, 1))
            for row in range(low // 22, top // 22 - 1, -1):
                for x in range(left + row % 2 * 7, right, 14):
                    u, v = _across(x, row * 22, ends)
                    if math.hypot(u, v) > 1:
                        continue
                    light = -0.5 * u - 0.6 * v + p.r.uniform(-0.16, 0.16) - gloom
                    c = bands[row // 3 % len(bands)]
                    c = lt(c, light * 0.45) if light > 0 else dk(c, -light * 0.62)
                    y, bend = row * 22, u * 10 + p.r.uniform(-4, 4)
                    p.path(f'M{x-9} {y-6}H{x+9}L{x+8+bend:.0f} {y+26}Q{x+bend:.0f} {y+36} {x-8+bend:.0f} {y+26}Z', p.lin((0, dk(c, 0.2)), (0.5, c), (1, lt(c, 0.16))))
    p.path(oval(790, 270, 34, 36), CREAM)
    p.path(oval(796, 274, 20, 24), INK)
    p.path(oval(930, 356, 11, 15), INK)
