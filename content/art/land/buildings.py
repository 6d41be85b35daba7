"""Landmarks of the map. x, y: the middle of the front foot, unless said otherwise."""
from land.solid import *
from land.plants import *

STONE = ('#b9ad98', '#9aa08e', '#ad9680')


def arc(x, y, r, a, b=1.0):
    """a point on a flat circle: a = 0 faces the viewer, negative to the left"""
    return x + r * math.sin(a), y + r * DEPTH * b * math.cos(a)


def round_wall(p, x, y, r0, r1, h, tones=STONE, row=34, n=9, top=None):
    """the front half of a round wall of stones, r0 wide below and r1 above, h high"""
    d = f'M{x-r0} {y}A{r0} {r0*DEPTH} 0 0 0 {x+r0} {y}L{x+r1} {y-h}A{r1} {r1*DEPTH} 0 0 1 {x-r1} {y-h}Z'
    p.path(d, '#5a5148')
    rows = max(1, round(h / row))
    with p.group(clip=d):
        for k in range(rows + 1):
            t = k / rows
            r, Y = r0 + (r1 - r0) * t, y - h * t
            for i in range(-1, n + 1):
                a0, a1 = ((i + j + k % 2 * 0.5) / n * math.pi - math.pi / 2 for j in (0, 1))
                a0, a1 = max(-1.57, a0), min(1.57, a1)
                if a1 - a0 < 0.05:
                    continue
                u0, u1, m = x + r * math.sin(a0), x + r * math.sin(a1), (a0 + a1) / 2
                tone = mix(p.r.choice(tones), p.r.choice(tones), p.r.random())
                stone(p, u0 + 1, Y + r * DEPTH * math.cos(m) - h / rows + 1, max(4, u1 - u0 - 2), h / rows - 1, tone)
    p.path(d, p.lin((0, '#fff0c8/.22'), (0.3, '#fff0c8/.05'), (0.55, '#2a1838/.12'), (1, '#2a1838/.62'), to=(1, 0)))
    return d


def cone(p, x, y, r, h, colour, rows=8, n=11):
    """a pointed roof of shingles; y: the middle of its lower edge"""
    p.shadow(oval(x, y + 4, r * 0.9, r * DEPTH * 0.9), 10, 0.42, 0, 12)
    p.path(f'M{x-r} {y}A{r} {r*DEPTH} 0 0 0 {x+r} {y}L{x} {y-h}Z', dk(colour, 0.5))
    for k in range(rows):
        t0, t1 = k / rows, min(1, (k + 1.3) / rows)
        a, b = r * (1 - t0) ** 0.92 + 3, r * (1 - t1) ** 0.92 + 3
        Y0, Y1 = y - h * t0, y - h * t1
        for i in range(-1, n + 1):
            u, v = ((i + j + k % 2 * 0.5) / n * math.pi - math.pi / 2 for j in (0, 1))
            u, v = max(-1.57, u), min(1.57, v)
            if v - u < 0.04:
                continue
            m = (u + v) / 2
            tone = mix(colour, p.r.choice((dk(colour, 0.4), lt(colour, 0.35))), p.r.random() * 0.4)
            tone = dk(tone, 0.55 * max(0, math.sin(m) + 0.05)) if m > 0 else lt(tone, 0.25 * max(0, math.sin(-m) * math.cos(m) * 2))
            q = (arc(x, Y1, b, u), arc(x, Y1, b, v), arc(x, Y0, a, v - 0.02), arc(x, Y0, a, u + 0.02))
            p.path(poly(q), p.lin((0, dk(tone, 0.34)), (0.5, tone), (1, lt(tone, 0.16))))
            p.line(poly(q[2:], False), dk(colour, 0.7), 2.2, 0.6)
    p.path(oval(x, y - h - 4, 9, 12), p.rad((0, '#ffe9a8'), (1, '#a87420'), at=(0.35, 0.3, 0.8)))


def windmill(p, x, y):
    r0, r1, h = 158, 96, 430
    body = f'M{x-r0} {y}A{r0} {r0*DEPTH} 0 0 0 {x+r0} {y}L{x+r1} {y-h}A{r1} {r1*DEPTH} 0 0 1 {x-r1} {y-h}Z'
    p.path(body, p.lin((0, '#fff4dc'), (0.35, '#f7e6c6'), (1, '#cdb594'), to=(1, 0)))
    p.texture(body, 'plaster', 0.14)
    with p.group(clip=body):
        for k in range(26):  # laths show where the plaster came off
            u, v = x + p.r.uniform(-0.9, 0.9) * 110, y - p.r.uniform(130, 400)
            p.path(box(u, v, p.r.uniform(16, 34), 9, 3), '#c58f6c', f'opacity="{p.r.uniform(.25, .6):.2f}"')
    p.path(body, p.lin((0, '#fff0c8/.25'), (0.4, '#2a1838/0'), (1, '#2a1838/.5'), to=(1, 0)))
    round_wall(p, x, y, r0 + 4, r0 - 12, 110, n=9)
    # door and windows
    with p.group(tf=f'translate({x - 46},{y + 82}) skewY(8)'):
        door(p, 0, 0, '#a8503c', 96, 158)
        p.path(box(-62, -2, 124, 14, 5), p.lin((0, '#d9cdb6'), (1, '#9c907c')))
    for dx, dy in ((40, 235), (-34, 342)):
        with p.group(tf=f'translate({x + dx},{y + 54 - dy}) skewY({-dx * .18:.0f})'):
            window(p, -21, -30, 42, 54, None, None)
    # gallery
    g, Y = 176, y - 148
    p.path(f'M{x-r0} {Y+10}A{r0} {r0*DEPTH} 0 0 0 {x+r0} {Y+10}v40A{r0} {r0*DEPTH} 0 0 1 {x-r0} {Y+50}Z', '#24142c', 'opacity=".5" filter="url(#b10)"')
    ring = lambda a, dy=0: f'M{x-a} {Y+dy}A{a} {a*DEPTH} 0 0 0 {x+a} {Y+dy}'
    inner = r0 - 56
    deck = ring(g) + f'L{x+inner} {Y}A{inner} {inner*DEPTH} 0 0 1 {x-inner} {Y}Z'
    p.path(ring(g) + f'v16A{g} {g*DEPTH} 0 0 1 {x-g} {Y+16}Z', p.lin((0, '#a8754e'), (1, '#6a4430')))
    p.path(deck, p.lin((0, '#d9a878'), (1, '#a8764c'), to=(1, 0.4)))
    for k in range(34):
        a = -1.57 + k * 3.14 / 33
        p.line(poly((arc(x, Y, inner, a), arc(x, Y, g, a)), False), '#5a3826', 2.4, 0.55)
    for k in range(15):
        u, v = arc(x, Y, g - 5, -1.57 + k * 3.14 / 14)
        wood(p, box(u - 4, v - 48, 8, 50, 2), '#e9d9ba', 'V', 0.2)
    for dy in (-46, -24):
        p.line(ring(g - 5, dy), '#a88a64', 9)
        p.line(ring(g - 5, dy - 2), '#f3e6ca', 6)
    # cap
    cone(p, x, y - h, r1 + 26, 150, '#b5583f', 6, 9)
    p.path(oval(x - 30, y - h - 8, 22, 20), p.rad((0, '#9a6a48'), (1, '#3f2620')))


def sails(p, x, y, turn=20):
    """of the windmill whose foot is at x, y: a picture of its own, it turns around the hub"""
    hub = x - 30, y - 446
    for k in range(4):
        with p.group(tf=f'translate({hub[0]},{hub[1]}) rotate({turn + k * 90})'):
            cloth_ = box(5, -262, 62, 200, 4)
            p.shadow(cloth_ + box(-5, -276, 10, 276), 4, 0.35, 8, 12)
            p.path(cloth_, p.lin((0, '#fffaf0'), (1, '#efdcbc'), to=(1, 0.3)))
            p.texture(cloth_, 'cloth', 0.1)
            for j in range(6):
                p.line(f'M5 {-262 + j * 40}h62', '#b08a62', 4, 0.85)
            p.line('M36 -262v200M67 -262v200', '#b08a62', 4, 0.85)
            wood(p, box(-6, -278, 12, 278, 3), '#8a5c40', 'V')
    p.path(oval(*hub, 19, 19), p.rad((0, '#f0c070'), (1, '#7a4a28'), at=(0.35, 0.3, 0.8)))


def flag(p, x, y, colour):
    p.line(f'M{x} {y}v-92', '#7a5a44', 6)
    d = f'M{x+2} {y-90}Q{x+30} {y-104} {x+52} {y-88}T{x+92} {y-82}L{x+72} {y-62}L{x+90} {y-42}Q{x+62} {y-38} {x+44} {y-50}T{x+2} {y-46}Z'
    p.path(d, p.lin((0, lt(colour, 0.3)), (0.5, colour), (1, dk(colour, 0.3)), to=(1, 0)))


def clover(p, x, y, s, colour='#6fb04a', stem=True, flat=1.0):
    """the sign of the game: four heart-shaped leaves"""
    if stem:
        p.line(f'M{x} {y}Q{x+s*.3} {y+s*.8*flat} {x+s*.1} {y+s*1.5*flat}', dk(colour, 0.35), s * 0.14)
    for k in range(4):
        with p.group(tf=f'translate({x},{y}) scale(1,{flat}) rotate({45 + k * 90}) scale({s/50:.3f})'):
            d = 'M0 -2C-10 -18 -40 -26 -36 -48C-32 -66 -8 -66 0 -50C8 -66 32 -66 36 -48C40 -26 10 -18 0 -2Z'
            p.path(d, p.lin((0, lt(colour, 0.4)), (1, dk(colour, 0.25)), to=(0.3, 1)))
            p.line('M0 -4V-40', lt(colour, 0.6), 3, 0.6)


def gate(p, x, y, roof='#4f7fa0'):
    """two round towers with a wall between them, and a way through, 2 * 142 wide and 262 high"""
    half, wall = 250, 330
    for side in (-1, 1):
        p.path(oval(x + side * half + 8, y + 8, 104, 104 * DEPTH), '#1a1c34', 'opacity=".5" filter="url(#b10)"')
    # the wall's top and the way through
    top = box(x - half, y - wall - 70, 2 * half, 72)
    p.path(top, p.lin((0, '#d9cdb4'), (1, '#b3a58e')))
    q, t = 142, 262
    arch = lambda q, t: f'M{x-q} {y}V{y-t+q*.8}Q{x-q} {y-t} {x} {y-t}Q{x+q} {y-t} {x+q} {y-t+q*.8}V{y}Z'
    hole = arch(q, t)
    # the wall leaves the way through free: what lies behind shows there
    rest = f'M{x-half} {y}V{y-wall}H{x+half}V{y}H{x+q}V{y-t+q*.8}Q{x+q} {y-t} {x} {y-t}Q{x-q} {y-t} {x-q} {y-t+q*.8}V{y}Z'
    p.path(rest, '#6a6054')
    with p.group(clip=rest):
        for row in range(10):
            a = x - half - (row % 2) * 30
            while a < x + half:
                w = p.r.uniform(52, 84)
                stone(p, a, y - wall + row * 33, w, 32, mix(p.r.choice(STONE), p.r.choice(STONE), p.r.random()))
                a += w
        p.path(rest, p.lin((0, '#fff0c8/.14'), (1, '#2a1838/.28')))
        p.line(hole, '#8d8070', 62)
        p.line(hole, '#e2d6bd', 50)
        for k in range(13):  # wedge stones
            a = math.pi * (k + 0.5) / 13
            p.line(f'M{x-math.cos(a)*(q+2):.0f} {y-t+q*.86-math.sin(a)*q*.86:.0f}L{x-math.cos(a)*(q+26):.0f} {y-t+q*.86-math.sin(a)*(q+26)*.9:.0f}', '#6a5c4c', 3, 0.6)
    inner = poly([(x - q, y), (x - q, y - t + 114), (x - q + 24, y - t + 130), (x - q + 24, y - 16)])
    p.path(inner, p.lin((0, '#8d8070'), (1, '#6a5c4c')))
    # battlements and the ivy over them
    for k in range(5):
        a = x - half + 64 + k * 78
        p.path(box(a, y - wall - 112, 54, 46), p.lin((0, '#c9b99c'), (1, '#b3a288')))
        p.line(box(a + 2, y - wall - 110, 50, 40), '#8d7c66', 3, 0.6)
        stone(p, a, y - wall - 72, 54, 44, '#b9ad98')
        stone(p, a, y - wall - 38, 54, 40, '#a89c88')
    for side in (-1, 1):
        X = x + side * half
        round_wall(p, X, y, 92, 84, 400, n=7, row=36)
        round_wall(p, X, y - 396, 100, 100, 44, ('#d9cdb4', '#c9bba2'), 44, 7)
        with p.group(tf=f'translate({X - 14},{y - 240}) skewY(3)'):
            window(p, -17, -30, 34, 62, None, None)
        cone(p, X, y - 436, 122, 236, roof, 9, 10)
        flag(p, X, y - 676, '#e0654a')
    vine(p, [(x - half + 60, y - 20), (x - half + 74, y - 140), (x - half + 66, y - 270), (x - half + 120, y - 330), (x - 60, y - 326)], 34)
    vine(p, [(x + half - 70, y - 190), (x + half - 80, y - 300), (x + half - 150, y - 330)], 32)


def doors(p, x, y):
    """the closed wings of the gate, with the sign of the game"""
    q, t = 142, 262
    hole = f'M{x-q} {y}V{y-t+q*.8}Q{x-q} {y-t} {x} {y-t}Q{x+q} {y-t} {x+q} {y-t+q*.8}V{y}Z'
    boards(p, hole, x - q, x + q, '#9a6240', 34, y=(y - t, y))
    with p.group(clip=hole):
        p.line(hole, '#2a1418', 22, 0.6, 'filter="url(#b10)"')
        for dy in (60, 176):
            p.shadow(box(x - q, y - dy, 2 * q, 18), 4, 0.5, 2, 5)
            p.path(box(x - q, y - dy, 2 * q, 18), p.lin((0, '#8d8b90'), (1, '#4b4a52')))
            for k in range(-4, 5):
                p.path(oval(x + k * 32, y - dy + 9, 5, 5), p.rad((0, '#e3e1dc'), (1, '#4a4548')))
        p.line(f'M{x} {y}V{y-t}', '#2a1418', 6, 0.8)
    p.shadow(oval(x, y - 126, 60, 60), 4, 0.6, 4, 8)
    p.path(oval(x, y - 126, 60, 60), p.rad((0, '#ffe9a4'), (0.6, '#e2ab3e'), (1, '#9a6a1c'), at=(0.35, 0.28, 0.85)))
    p.path(oval(x, y - 126, 47, 47), p.lin((0, '#b98226'), (1, '#f2cb66')))
    clover(p, x, y - 126, 34, '#5fa544', False)


def well(p, x, y):
    """y: the middle of the ring on the ground"""
    R = 104
    round_wall(p, x, y, R, R, 78, n=8, row=26)
    Y = y - 78
    p.path(oval(x, Y, R + 8, (R + 8) * DEPTH), p.lin((0, '#cdbfa6'), (1, '#efe2ca')))
    for k in range(18):
        a = k * 2 * math.pi / 18
        p.line(poly((arc(x, Y, R - 24, a), arc(x, Y, R + 8, a)), False), '#7a6c5a', 3, 0.6)
    p.path(oval(x, Y + 3, R - 24, (R - 24) * DEPTH), p.lin((0, '#1d2a34'), (1, '#4f8a94')))
    p.path(oval(x - 14, Y + 20, 34, 8), '#dff3ee', 'opacity=".5"')
    for side in (-1, 1):
        d = box(x + side * (R - 8) - 9, Y - 190, 18, 196, 3)
        p.shadow(d, 4, 0.4, 5, 4)
        wood(p, d, '#a06f48', 'V')
    wood(p, box(x - R, Y - 96, 2 * R, 14, 6), '#8a5c40')
    p.path(box(x - 34, Y - 104, 68, 30, 10), p.lin((0, '#ecd09a'), (1, '#8f6b3c')))
    p.line(f'M{x+6} {Y-76}V{Y-44}', '#d9b985', 5)
    b = poly(((x - 20, Y - 46), (x + 32, Y - 46), (x + 26, Y - 4), (x - 14, Y - 4)))
    wood(p, b, '#b5834f', 'V')
    s = Solid(p, x - 150, Y - 176)
    q = [s.at(20, 76, 96), s.at(280, 76, 96), s.at(304, -44, 0), s.at(-4, -44, 0)]
    p.shadow(poly(q), 10, 0.5, 4, 22)
    shingles(p, *q, '#bb6549', 6, 9)
    p.path(poly(q), p.lin((0, '#fff0c0/.35'), (0.5, '#fff0c0/0'), (1, '#2a1030/.25')))
    p.line(poly(q[:2], False), '#8f4a38', 15)
    p.line(poly([(u, v - 3) for u, v in q[:2]], False), '#d68a6a', 8)


def shop(p, w, h):
    """the front of a bakery: a wide window under a striped awning, a door"""
    door(p, w * 0.80, h, '#a8503c', 112, 200)
    x, y, W_, H_ = 44, 108, 300, 108
    p.path(box(x - 12, y - 12, W_ + 24, H_ + 24, 5), p.lin((0, '#c98f5c'), (1, '#8a5636')))
    p.path(box(x, y, W_, H_), p.lin((0, '#fff0b8'), (1, '#f0b050')))
    for k in range(7):  # loaves and cakes
        u = x + 26 + k * 41
        p.path(oval(u, y + H_ - 16, 19, 14), p.rad((0, '#ffe0a0'), (0.6, '#d98f3e'), (1, '#8a4a1c'), at=(0.35, 0.3, 0.8)))
    p.path(box(x + W_ / 3 - 3, y, 6, H_) + box(x + W_ * 2 / 3 - 3, y, 6, H_), '#8a5636')
    wood(p, box(x - 18, y + H_ + 10, W_ + 36, 22, 3), '#a86f42')


def awning(s, a, b, w, drop=34, out=78, top=232, cols=('#d9553f', '#fff4e0'), n=11):
    """striped cloth over the front of a Solid, from a to a + w"""
    p = s.p
    d = s.quad((a, b, top), (a + w, b, top), (a + w, b - out, top - drop), (a, b - out, top - drop))
    p.shadow(d, 10, 0.55, 4, 30)
    for k in range(n):
        u, v = a + w * k / n, a + w * (k + 1) / n
        c = cols[k % 2]
        p.path(s.quad((u, b, top), (v, b, top), (v, b - out, top - drop), (u, b - out, top - drop)), p.lin((0, dk(c, 0.12)), (0.5, lt(c, 0.1)), (1, c)))
        (x0, y0), (x1, y1) = s.at(u, b - out, top - drop), s.at(v, b - out, top - drop)
        p.path(f'M{x0:.1f} {y0:.1f}L{x1:.1f} {y1:.1f}v14Q{(x0+x1)/2:.1f} {(y0+y1)/2+34:.1f} {x0:.1f} {y0+14:.1f}Z', p.lin((0, dk(c, 0.06)), (1, dk(c, 0.22))))


def stall(p, x, y, cols=('#4f8a94', '#fff4e0')):
    """a market stall: counter with crates of fruit, striped roof. x, y: its front left corner"""
    s = Solid(p, x, y, -12)
    w, d = 300, 130
    for a, b in ((8, d), (w - 8, d)):
        u, v = s.at(a, b)
        wood(p, box(u - 6, v - 190, 12, 190), '#8a5c40', 'V')
    p.path(s.quad((0, 0, 84), (w, 0, 84), (w, d, 84), (0, d, 84)), p.lin((0, '#8a5c3c'), (1, '#c99762')))
    fruit = ('#e0483a', '#f2a03a', '#8fc04a', '#8a5a9c', '#f2d04a')
    for k in range(5):
        a = 10 + k * 57
        p.path(s.quad((a, 8, 88), (a + 52, 8, 88), (a + 52, d - 20, 104), (a, d - 20, 104)), '#5a3a28')
        for j in range(18):
            u, v = s.at(a + 8 + (j % 4) * 12 + p.r.uniform(-2, 2), d - 30 - (j // 4) * 20, 104 - (j // 4) * 3)
            p.path(oval(u, v, 9, 9), p.rad((0, lt(fruit[k], 0.6)), (0.5, fruit[k]), (1, dk(fruit[k], 0.5)), at=(0.35, 0.3, 0.8)))
    with s.face((0, 0, 88), ALONG, DOWN):
        boards(p, box(0, 0, w, 88), 0, w, '#b5834f', 30, y=(0, 88))
        wood(p, box(-6, -4, w + 12, 16, 3), '#c99a68')
        p.path(box(0, 12, w, 76), p.lin((0, '#1c1020/.3'), (1, '#1c1020/0')))
    s.lit(s.quad((w, 0, 0), (w, d, 0), (w, d, 84), (w, 0, 84)), (1, 0, 0))
    for a in (4, w - 4):
        u, v = s.at(a, -4)
        wood(p, box(u - 6, v - 186, 12, 186), '#a06f48', 'V')
    awning(s, -14, d * 0.6, w + 28, 44, d * 0.6 + 34, 236, cols)
    back = s.quad((-14, d * 0.6, 236), (w + 14, d * 0.6, 236), (w + 14, d + 26, 206), (-14, d + 26, 206))
    p.path(back, dk(cols[0], 0.1))


def bridge(p, x, y, L=330, wide=150, rise=54, colour='#b98a5e'):
    """planks over a stream that runs towards the viewer. x, y: its left end, near side"""
    s = Solid(p, x, y)
    z = lambda a: rise * math.sin(math.pi * min(1, max(0, a / L)))
    n = 17
    edge = lambda b, dz=0: [s.at(L * k / 24, b, z(L * k / 24) + dz) for k in range(25)]
    p.shadow(poly(edge(0) + edge(wide)[::-1]), 10, 0.6, 16, 46, '#0e2c34')

    def rail(b):
        for k in range(6):
            a = L * k / 5
            u, v = s.at(a, b, z(a))
            d = box(u - 7, v - 62, 14, 70, 4)
            p.shadow(d, 4, 0.35, 4, 4)
            wood(p, d, '#a06f48', 'V')
        for dz in (32, 66):
            p.line(smooth(edge(b, dz)), '#6a4430', 12)
            p.line(smooth([(u, v - 2) for u, v in edge(b, dz)]), '#c99766', 8)

    rail(wide)
    for k in range(n):
        a, b = L * k / n, L * (k + 1) / n - 2
        tone = mix(colour, p.r.choice(('#9a6e48', '#d9ae7e')), p.r.random() * 0.6)
        d = s.quad((a, -6, z(a)), (b, -6, z(b)), (b, wide + 6, z(b)), (a, wide + 6, z(a)))
        p.path(d, p.lin((0, lt(tone, 0.2)), (1, dk(tone, 0.16)), to=(1, 0)))
        p.texture(d, 'grainV', 0.4)
        p.path(s.quad((a, -6, z(a)), (b, -6, z(b)), (b, -6, z(b) - 16), (a, -6, z(a) - 16)), dk(tone, 0.4))
    rail(0)


def lamp(p, x, y):
    p.path(oval(x, y - 2, 17, 9), '#3f4a4c')
    p.path(box(x - 5, y - 150, 10, 148, 3), p.lin((0, '#8a9a9a'), (0.4, '#4f5c5e'), (1, '#2a3436'), to=(1, 0)))
    p.path(oval(x, y - 176, 60, 60), p.rad((0, '#ffe9a8/.5'), (1, '#ffd070/0')))
    p.path(poly(((x - 15, y - 196), (x + 15, y - 196), (x + 10, y - 154), (x - 10, y - 154))), p.rad((0, '#ffffff'), (0.5, '#fff0b0'), (1, '#f5ac48')))
    p.path(poly(((x - 22, y - 194), (x + 22, y - 194), (x + 8, y - 216), (x - 8, y - 216))), p.lin((0, '#7d8c8c'), (1, '#2f3a3c'), to=(1, 0.4)))
    p.line(f'M{x-15} {y-196}L{x-10} {y-154}H{x+10}L{x+15} {y-196}', '#3f4a4c', 3)


def hive(p, x, y, colour='#f2c860'):
    for k in range(3):
        d = box(x - 42 + k * 2, y - 34 - k * 32, 84 - k * 4, 32, 4)
        p.shadow(d, 4, 0.4, 3, 3)
        wood(p, d, mix(colour, '#fff4dc', 0.25 * k), 'H', 0.3)
        p.path(box(x - 42 + k * 2, y - 34 - k * 32, 84 - k * 4, 32, 4), p.lin((0, '#2a1838/0'), (1, '#2a1838/.4'), to=(1, 0)))
    p.path(box(x - 18, y - 14, 36, 7, 3), '#3a2420')
    d = poly(((x - 50, y - 100), (x + 50, y - 100), (x + 40, y - 140), (x - 40, y - 140)))
    p.path(d, p.lin((0, '#9fb6b8'), (1, '#5f7d84')))
    p.line(f'M{x-50} {y-100}H{x+50}', '#3f5a60', 5)


def haystack(p, x, y):
    d = smooth([(x - 120, y), (x - 112, y - 80), (x - 50, y - 168), (x, y - 188), (x + 50, y - 168), (x + 112, y - 80), (x + 120, y), (x, y + 34)], True)
    hay(p, d, (x - 125, y - 190, x + 125, y + 34), 900, size=46)
    p.path(d, p.lin((0, '#fff3d8/.2'), (0.5, '#2a1838/0'), (1, '#2a1838/.4'), to=(1, 0.3)))
    straws(p, x - 110, x + 110, y + 12, 50, 40)


def jetty(p, x, y, L=210, w=92):
    """planks over the water, away from the viewer's left. x, y: its end on land"""
    s = Solid(p, x, y, 40)
    for a in (L * 0.5, L - 14):
        for b in (6, w - 6):
            u, v = s.at(a, b)
            wood(p, box(u - 7, v - 24, 14, 56, 4), '#7d6248', 'V')
    p.shadow(s.quad((0, 0, 10), (L, 0, 10), (L, w, 10), (0, w, 10)), 10, 0.5, 10, 30, '#0e2c34')
    n = 12
    for k in range(n - 1, -1, -1):
        a, b = L * k / n, L * (k + 1) / n - 3
        tone = mix('#b98a5e', p.r.choice(('#96704e', '#d9ae7e')), p.r.random() * 0.6)
        e = p.r.uniform(-5, 5)
        d = s.quad((a, e, 16), (b, e, 16), (b, w + e, 16), (a, w + e, 16))
        p.path(d, p.lin((0, lt(tone, 0.25)), (1, dk(tone, 0.1))))
        p.path(s.quad((a, e, 16), (b, e, 16), (b, e, 6), (a, e, 6)), dk(tone, 0.45))
    p.texture(s.quad((0, 0, 16), (L, 0, 16), (L, w, 16), (0, w, 16)), 'grainH', 0.35)


def boat(p, x, y, colour='#d9553f'):
    """a rowing boat on the water, seen from above its side"""
    L, w = 128, 44
    p.path(oval(x + 8, y + 20, L * 0.96, w * 0.7), '#0e3440', 'opacity=".45" filter="url(#b4)"')
    hull_ = f'M{x-L} {y-14}Q{x-L*.5} {y+w*1.0} {x} {y+w*1.02}Q{x+L*.62} {y+w} {x+L} {y-18}Q{x+L*.5} {y-w*.9} {x} {y-w*.9}Q{x-L*.6} {y-w*.9} {x-L} {y-14}Z'
    p.path(hull_, p.lin((0, lt(colour, 0.25)), (0.6, colour), (1, dk(colour, 0.45))))
    inner = f'M{x-L+16} {y-14}Q{x-L*.5} {y+w*.62} {x} {y+w*.62}Q{x+L*.6} {y+w*.6} {x+L-16} {y-18}Q{x+L*.5} {y-w*.7} {x} {y-w*.7}Q{x-L*.6} {y-w*.7} {x-L+16} {y-14}Z'
    p.path(inner, p.lin((0, '#5a3a28'), (1, '#a8764c')))
    with p.group(clip=inner):
        for dy in (-22, -8, 6, 20):
            p.line(f'M{x-L} {y+dy-8}Q{x} {y+dy+8} {x+L} {y+dy-10}', '#4a2c20', 2.5, 0.6)
        for dx in (-52, 34):
            wood(p, poly(((x + dx, y - 40), (x + dx + 26, y - 40), (x + dx + 30, y + 40), (x + dx - 2, y + 40))), '#d9ae7e', 'V')
    p.line(inner, '#fff2dc', 5)
    for side in (-1, 1):
        p.line(f'M{x-6} {y+side*8-4}L{x+64+side*10} {y+side*58+14}', '#8a5c40', 7)
        p.line(f'M{x+50+side*8} {y+side*46+10}L{x+70+side*10} {y+side*64+16}', '#d9ae7e', 13)


def cart(p, x, y):
    """a hand cart full of hay and pumpkins"""
    s = Solid(p, x, y, -14)
    w, d = 190, 110
    wheel(p, *s.at(w * 0.42, d + 8, 40), 42)
    p.path(s.quad((0, 0, 46), (w, 0, 46), (w, d, 46), (0, d, 46)), '#4a2c20')
    top = [s.at(-6, 0, 84), s.at(0, d, 90), s.at(w * 0.3, d, 128), s.at(w * 0.7, d, 126), s.at(w, d, 92), s.at(w + 6, 0, 84)]
    hay(p, smooth(top) + f'L{top[-1][0]:.0f} {top[-1][1]+30:.0f}L{top[0][0]:.0f} {top[0][1]+30:.0f}Z', (x - 10, y - 220, x + w + 60, y - 20), 420, top[1:-1], size=38)
    with s.face((0, 0, 92), ALONG, DOWN):
        for k in range(3):
            q = box(-4, k * 18, w + 8, 16, 2)
            p.shadow(q, 4, 0.5, 2, 4)
            wood(p, q, ('#a8683c', '#9c5f36', '#b5834f')[k])
        for a in (4, w - 18):
            wood(p, box(a, -8, 14, 66, 2), '#8a5230', 'V')
    s.lit(s.quad((w, 0, 38), (w, d, 38), (w, d, 92), (w, 0, 92)), (1, 0, 0))
    wheel(p, *s.at(w * 0.42, -12, 42), 46)
    for b in (14, d - 26):
        p.line(poly((s.at(0, b, 50), s.at(-92, b, 26)), False), '#7a4a2c', 10)


def scarecrow(p, x, y):
    wood(p, box(x - 5, y - 150, 10, 150, 3), '#8a5c40', 'V')
    wood(p, box(x - 62, y - 112, 124, 9, 3), '#8a5c40')
    shirt = f'M{x-60} {y-124}L{x+60} {y-124}L{x+58} {y-96}L{x+26} {y-94}L{x+30} {y-40}H{x-30}L{x-26} {y-94}L{x-58} {y-96}Z'
    cloth(p, shirt, '#c9503f', 16)
    for side in (-1, 1):
        straws(p, x + side * 62 - 8, x + side * 62 + 8, y - 106, 12, 24, 1)
    p.path(oval(x, y - 142, 22, 24), p.rad((0, '#f7e2b0'), (1, '#c79a58'), at=(0.36, 0.3, 0.8)))
    for dx in (-8, 8):
        p.path(oval(x + dx, y - 144, 3, 4), '#3a2420')
    p.line(f'M{x-8} {y-132}q8 7 16 0', '#3a2420', 2.5)
    p.path(oval(x, y - 158, 40, 11), '#b98a3e')
    p.path(f'M{x-22} {y-158}Q{x-20} {y-190} {x} {y-190}Q{x+20} {y-190} {x+22} {y-158}Z', p.lin((0, '#f0cf74'), (1, '#b98a3e')))


def washing(p, x, y, w=240):
    """clothes on a line between two posts"""
    with p.group(blur=4, op=0.4):
        p.path(oval(x + w / 2 + 30, y - 10, w * 0.42, 16) + oval(x, y, 14, 7) + oval(x + w, y, 14, 7), '#1b2c30')
    for a in (0, w):
        wood(p, box(x + a - 6, y - 150, 12, 150, 4), '#a06f48', 'V')
    p.line(f'M{x} {y-142}Q{x+w/2} {y-122} {x+w} {y-142}', '#efe4cf', 3)
    for k, (c, a, b) in enumerate((('#fff6e8', 44, 70), ('#7fb2cc', 36, 54), ('#f2a0a8', 40, 62), ('#f4d06a', 34, 50))):
        X, Y = x + 20 + k * 52, y - 134 + 8 * math.sin((k + 0.8) / 4 * 3.14)
        d = f'M{X} {Y}H{X+a}L{X+a+4} {Y+b}Q{X+a/2} {Y+b+8} {X-3} {Y+b-2}Z'
        p.path(d, p.lin((0, lt(c, 0.4)), (0.6, c), (1, dk(c, 0.16)), to=(1, 0.4)))
        p.line(f'M{X+a*.4} {Y+8}q4 {b*.4} -2 {b*.8}', dk(c, 0.4), 3, 0.35)


def signpost(p, x, y):
    wood(p, box(x - 7, y - 150, 14, 150, 3), '#8a5c40', 'V')
    for k, (side, c) in enumerate(((1, '#d9ae7e'), (-1, '#c99762'))):
        a = x - 12 if side > 0 else x + 12
        Y = y - 142 + k * 42
        d = poly(((a, Y), (a + side * 88, Y), (a + side * 108, Y + 17), (a + side * 88, Y + 34), (a, Y + 34)))
        p.shadow(d, 4, 0.5, 3, 5)
        wood(p, d, c)
        p.line(f'M{a+side*16} {Y+17}H{a+side*74}', '#6a4430', 5, 0.6)


def picnic(p, x, y):
    gingham(p, ((x - 110, y - 76), (x + 116, y - 82), (x + 140, y + 30), (x - 140, y + 34)), n=(11, 6))


def bench(p, x, y):
    for dy, h in ((-62, 14), (-44, 14)):
        wood(p, box(x - 74, y + dy, 148, h, 3), '#c08a58')
    for a in (-64, 52):
        p.path(box(x + a, y - 66, 10, 64, 3), '#4f5c5e')
    for k in range(3):
        q = box(x - 80, y - 30 + k * 9, 160, 8, 2)
        wood(p, q, '#d9a870')
    for a in (-70, 60):
        p.path(box(x + a, y - 4, 10, 16, 3), '#3f4a4c')


def tent(p, x, y, c='#e0a24a'):
    """canvas over a ridge, open in front. x, y: the middle of its front"""
    s = Solid(p, x, y, -18)
    w, d, h = 210, 230, 190
    a, b, top, back, r = s.at(-w / 2, 0), s.at(w / 2, 0), s.at(0, 0, h), s.at(0, d, h), s.at(w / 2, d)
    p.path(poly((top, back, r, b)), p.lin((0, lt(c, 0.1)), (1, dk(c, 0.42)), to=(1, 0.5)))
    for k in range(1, 4):
        u = [top[i] + (back[i] - top[i]) * k / 4 for i in (0, 1)]
        v = [b[i] + (r[i] - b[i]) * k / 4 for i in (0, 1)]
        p.line(poly((u, v), False), dk(c, 0.5), 3, 0.5)
    p.path(poly((top, a, b)), p.lin((0, '#2a1a20'), (1, '#6a4630')))
    for side, e in ((-1, a), (1, b)):
        m = ((e[0] * 3 + x) / 4, (e[1] * 3 + y) / 4)
        p.path(f'M{top[0]:.0f} {top[1]:.0f}L{e[0]:.0f} {e[1]:.0f}L{m[0] - side * 26:.0f} {m[1]:.0f}Q{top[0] + side * 30:.0f} {(top[1] + y) / 2:.0f} {top[0]:.0f} {top[1]:.0f}Z', p.lin((0, lt(c, 0.35)), (1, lt(c, 0.02))))
    p.line(poly((top, back), False), lt(c, 0.5), 5)
    for q in (a, b, r):
        p.line(f'M{q[0]:.0f} {q[1]:.0f}l{18 if q != a else -18} 12', '#f0e2c4', 3)


def campfire(p, x, y):
    """a ring of stones, logs and a flame, which the game may replace by a moving one"""
    p.path(oval(x, y - 20, 150, 100), p.rad((0, '#ffca6a/.55'), (1, '#ffb040/0')))
    p.path(oval(x, y, 62, 34), '#4a3a34')
    for k in range(12):
        u, v = arc(x, y, 62, k * 2 * math.pi / 12 + 3.2)
        if v < y + 8:
            rock(p, u, v + 8, 32, 24, '#b0a898', False)
    for a, b in (((-40, 6), (34, -20)), ((40, 8), (-30, -22)), ((0, 14), (4, -26))):
        limb(p, [(x + a[0], y + a[1]), (x, y - 10), (x + b[0], y + b[1])], 15, 13, '#7a5640')
    for s, c in ((1, '#f2762a'), (0.7, '#ffb53c'), (0.4, '#fff0a8')):
        p.path(f'M{x-30*s} {y-8}Q{x-40*s} {y-50*s} {x-8*s} {y-64*s}Q{x-12*s} {y-86*s} {x+4*s} {y-112*s}Q{x+10*s} {y-76*s} {x+26*s} {y-60*s}Q{x+42*s} {y-34*s} {x+28*s} {y-8}Z', c)
    for k in range(12):
        u, v = arc(x, y, 62, k * 2 * math.pi / 12 + 3.2)
        if v >= y + 8:
            rock(p, u, v + 8, 34, 26, '#b8aea0', False)


def logs(p, x, y):
    """a stack of firewood, seen at its ends"""
    for row, n in enumerate((5, 4, 3)):
        for k in range(n):
            u, v = x + (k - (n - 1) / 2) * 46, y - 24 - row * 39
            p.path(f'M{u} {v-22}L{u+58} {v-46}L{u+72} {v-10}L{u+16} {v+16}Z', dk('#8a6248', 0.2 + 0.06 * k))
            p.path(oval(u, v, 23, 23), p.lin((0, '#9a6e50'), (1, '#5a3c2e')))
            p.path(oval(u, v, 18, 18), p.rad((0, '#f0cf9c'), (0.7, '#e0b47c'), (1, '#c08a56')))
            for q in (12, 6):
                p.line(oval(u, v, q, q), '#a87448', 2, 0.6)


def toadstools(p, x, y, c='#d9482f'):
    for dx, dy, s in ((-56, -8, 0.8), (50, -4, 0.66), (0, 4, 1.15)):
        u, v = x + dx, y + dy
        p.path(f'M{u-13*s} {v}Q{u-9*s} {v-40*s} {u-11*s} {v-66*s}H{u+11*s}Q{u+9*s} {v-40*s} {u+15*s} {v}Q{u} {v+8*s} {u-13*s} {v}Z', p.lin((0, '#d9c4a4'), (0.4, '#fff4dc'), (1, '#b89a78'), to=(1, 0)))
        p.path(oval(u, v - 62 * s, 50 * s, 16 * s), '#a8765a')
        cap = f'M{u-56*s} {v-62*s}Q{u-54*s} {v-124*s} {u} {v-126*s}Q{u+54*s} {v-124*s} {u+56*s} {v-62*s}Q{u} {v-40*s} {u-56*s} {v-62*s}Z'
        p.path(cap, p.rad((0, lt(c, 0.5)), (0.5, c), (1, dk(c, 0.45)), at=(0.36, 0.24, 0.85)))
        for a, b, q in ((-24, -88, 9), (8, -104, 10), (26, -78, 8), (-4, -70, 7), (-42, -70, 5)):
            p.path(oval(u + a * s, v + b * s, q * s * 1.2, q * s), '#fff4e4')


def tree_house(p, x, y):
    """a hut in an old tree, with a ladder"""
    limb(p, [(x, y), (x - 10, y - 190), (x + 6, y - 420)], 150, 96, '#7d5a48')
    for e in ((-120, 6), (110, 10), (-40, 26), (60, 28)):
        limb(p, [(x + e[0] * 0.2, y - 70), (x + e[0] * 0.7, y - 18), (x + e[0], y + e[1])], 66, 10, '#7d5a48')
    for e in ((-190, -400), (200, -410)):
        limb(p, [(x, y - 250), (x + e[0] * 0.5, y - 330), (x + e[0], y + e[1])], 70, 34, '#7d5a48')
    clumps(p, [(x - 190, y - 430, 96), (x + 190, y - 440, 100), (x - 130, y - 540, 110), (x + 130, y - 550, 112), (x, y - 620, 120), (x - 220, y - 520, 84), (x + 230, y - 530, 84), (x - 90, y - 680, 92), (x + 90, y - 690, 90)], 20, GOLD, 0.2)
    s = Solid(p, x - 160, y - 232, -12)
    w, d = 300, 190
    p.shadow(s.quad((-24, -46, 0), (w + 24, -46, 0), (w + 24, d, 0), (-24, d, 0)), 10, 0.6, 6, 30)
    with s.face((-24, -46, 0), ALONG, (0, 1, 0)):
        boards(p, box(0, 0, w + 48, d + 46), 0, w + 48, '#b98a5e', 30, y=(0, d + 46))
    wood(p, s.quad((-24, -46, 0), (w + 24, -46, 0), (w + 24, -46, -16), (-24, -46, -16)), '#8a5c40')
    u, v = s.at(20, 0)
    house(p, u, v, -12, 250, 150, 150, 120, '#c9965e', '#8a4a38', '#4f7a6a', '#4f7a6a',
          lambda p, w, h: (door(p, w * 0.72, h, '#4f7a6a', 64, 118), window(p, 36, 34, 62, 54, None)), (0, 232), 0, 5, False, False)
    for k in range(7):
        a, b = s.at(-24 + k * (w + 48) / 6, -46)
        wood(p, box(a - 5, b - 46, 10, 48, 3), '#d9ae7e', 'V')
    for dz in (26, 46):
        p.line(poly((s.at(-24, -46, dz * 1.2), s.at(w + 24, -46, dz * 1.2)), False), '#8a5c40', 8)
        p.line(poly((s.at(-24, -46, dz * 1.2 + 2), s.at(w + 24, -46, dz * 1.2 + 2)), False), '#e0b888', 5)
    a, b = s.at(w * 0.5, -52, -8)
    for dx in (-22, 22):
        p.line(f'M{a+dx} {b}L{a+dx*1.3} {y+30}', '#6a4430', 10)
        p.line(f'M{a+dx-2} {b}L{a+dx*1.3-2} {y+30}', '#c99766', 6)
    n = 9
    for k in range(n):
        Y = b + (y + 24 - b) * (k + 0.5) / n
        p.line(f'M{a-26} {Y:.0f}h52', '#6a4430', 9)
        p.line(f'M{a-26} {Y-2:.0f}h52', '#d9ae7e', 5)
