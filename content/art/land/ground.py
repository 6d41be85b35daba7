"""What lies flat: turf, paths, water, beds, cliffs. All of it is painted in pixels of the whole region."""
from PIL import Image, ImageDraw

from land.buildings import *

TURF = ('#5f9440', '#7fb04c', '#a3c65c')
TILE = 1024


def turf_tile():
    """grass that repeats without a seam"""
    p = Pic((0, 0, TILE, TILE), 11)
    r = p.r
    p.path(box(0, 0, TILE, TILE), '#8cb955')

    def everywhere(x, y, reach, paint):
        for dx in (-TILE, 0, TILE):
            for dy in (-TILE, 0, TILE):
                if -reach < x + dx < TILE + reach and -reach < y + dy < TILE + reach:
                    state = r.getstate()
                    paint(x + dx, y + dy)
                    r.setstate(state)
        r.random()

    for _ in range(46):  # soft unevenness
        w, c = r.uniform(60, 170), r.choice(('#7aa94a', '#9cc660', '#84b452', '#a6cb66'))
        everywhere(r.uniform(0, TILE), r.uniform(0, TILE), 260, lambda x, y: p.path(oval(x, y, w, w * 0.5), c, 'opacity=".5" filter="url(#b24)"'))
    spots = sorted((r.uniform(0, TILE), r.uniform(0, TILE)) for _ in range(1500))
    for y, x in spots:
        h = r.uniform(7, 15)
        everywhere(x, y, 30, lambda x, y: blades(p, x, y, h, 4, 0.6, ('#6a9c42', '#93bd56', '#b5d06c'), 0.14))
    for _ in range(34):
        c, s = r.choice(('#fff6e4', '#fff6e4', '#f7dc74')), r.uniform(3.4, 5)
        everywhere(r.uniform(0, TILE), r.uniform(0, TILE), 20, lambda x, y: flower(p, x, y, s, c, petals=5))
    return p


# ---------------------------------------------------------------- lines on the ground
def sample(points, step=24):
    """points along a smooth curve"""
    out = []
    g = lambda i: points[min(len(points) - 1, max(0, i))]
    for i in range(len(points) - 1):
        a, b, c, d = g(i - 1), g(i), g(i + 1), g(i + 2)
        n = max(2, int(math.hypot(c[0] - b[0], c[1] - b[1]) / step))
        for k in range(n):
            t = k / n
            out.append(tuple(0.5 * (2 * b[j] + (c[j] - a[j]) * t + (2 * a[j] - 5 * b[j] + 4 * c[j] - d[j]) * t * t + (3 * b[j] - a[j] - 3 * c[j] + d[j]) * t**3) for j in (0, 1)))
    return out + [points[-1]]


def ribbon(points, w, r, rough=0.08, ends=True):
    """the outline of a way w wide, narrower where it runs across, as everything flat is"""
    P = sample(points, 60)
    A, B = [], []
    for i, (x, y) in enumerate(P):
        u, v = P[max(0, i - 1)], P[min(len(P) - 1, i + 1)]
        dx, dy = v[0] - u[0], (v[1] - u[1]) / DEPTH
        L = math.hypot(dx, dy) or 1
        nx, ny = -dy / L, dx / L * DEPTH
        k = w[min(len(w) - 1, int(i / len(P) * len(w)))] if isinstance(w, (list, tuple)) else w
        a, b = k / 2 * (1 + r.gauss(0, rough)), k / 2 * (1 + r.gauss(0, rough))
        A.append((x + nx * a, y + ny * a))
        B.append((x - nx * b, y - ny * b))
    if ends:  # a way that ends in the grass ends round
        for line, i, j in ((A, 0, 1), (B, 0, 1), (A, -1, -2), (B, -1, -2)):
            c = (A[i][0] + B[i][0]) / 2, (A[i][1] + B[i][1]) / 2
            line[i] = (line[i][0] + c[0]) / 2, (line[i][1] + c[1]) / 2
    return A + B[::-1]


def mask(size, shapes, scale=8):
    """where something lies already, at an eighth of the size"""
    m = Image.new('L', (size[0] // scale, size[1] // scale))
    for pts in shapes:
        ImageDraw.Draw(m).polygon([(x / scale, y / scale) for x, y in pts], fill=255)
    return m


def inside(m, x, y, scale=8):
    u, v = int(x / scale), int(y / scale)
    return 0 <= u < m.width and 0 <= v < m.height and m.getpixel((u, v)) > 0


def fringe(p, pts, h=15, every=7, cols=('#5c8a3c', '#86b04c', '#b0cc66'), closed=True):
    """grass that grows over an edge"""
    for a, b in zip(pts, pts[1:] + (pts[:1] if closed else [])):
        n = math.hypot(b[0] - a[0], b[1] - a[1])
        if n > 400:
            continue
        for _ in range(int(n / every)):
            t = p.r.random()
            blades(p, a[0] + (b[0] - a[0]) * t + p.r.gauss(0, 5), a[1] + (b[1] - a[1]) * t + p.r.gauss(3, 4), h * p.r.uniform(0.6, 1.2), 3, 0.6, cols, 0.14)


def open_edges(outlines, grow=0):
    """the pieces of some outlines that lie in no other of them"""
    def within(x, y, o):
        c = False
        for (x0, y0), (x1, y1) in zip(o, o[1:] + o[:1]):
            if (y0 > y) != (y1 > y) and x < (x1 - x0) * (y - y0) / (y1 - y0) + x0:
                c = not c
        return c

    out = []
    for o in outlines:
        S, line = sample(o + o[:1], 26), []
        for q in S:
            if any(within(*q, other) for other in outlines if other is not o):
                if len(line) > 2:
                    out.append(line)
                line = []
            else:
                line.append(q)
        if len(line) > 2:
            out.append(line)
    return out


def shadows_of(p, stones, c='#1c3428', op=0.5):
    """of all stones (x, y, width) at once: each filter costs as much as the whole picture"""
    with p.group(blur=4, op=op):
        p.path(''.join(oval(x + s * 0.1, y + s * 0.26, s * 0.58, s * 0.25) for x, y, s in stones), c)


def way(p, outlines, area):
    """sandy paths; outlines: lists of points, which run into each other"""
    r = p.r
    d = ''.join(smooth(o, True) for o in outlines)
    edges = open_edges(outlines)
    rim = ''.join(smooth(e) for e in edges)
    with p.group(blur=10, op=0.6, move=(0, 6)):
        p.path(d, '#4f6e34', 'stroke="#4f6e34" stroke-width="26"')
    p.path(d, '#b98e58')
    p.line(rim, '#a98050', 8)
    with p.group(move=(0, 5)):
        p.path(d, '#e4c48c')
    p.texture(d, 'rough', 0.2)
    with p.group(clip=d):
        with p.group(blur=24, op=0.7):
            for o in outlines:
                n = len(o) // 2
                p.line(smooth([((a[0] + b[0]) / 2, (a[1] + b[1]) / 2) for a, b in zip(o[:n], o[::-1][:n])]), '#f9e6ba', 92)
        with p.group(blur=4):
            p.line(rim, '#7c5630', 16, 0.5)
        with p.group(blur=2):  # wheels went here
            for o in outlines[:4]:
                n = len(o) // 2
                for k in (0.33, 0.67):
                    p.line(smooth([(a[0] * k + b[0] * (1 - k), a[1] * k + b[1] * (1 - k)) for a, b in zip(o[:n], o[::-1][:n])]), '#b98e58', 9, 0.2)
    m = mask((area[2], area[3]), outlines)
    for _ in range(int((area[2] - area[0]) * (area[3] - area[1]) / 3000)):
        x, y, s = r.uniform(area[0], area[2]), r.uniform(area[1], area[3]), r.uniform(3, 11)
        if inside(m, x, y) and inside(m, x - 20, y) and inside(m, x + 20, y):
            p.path(oval(x + 2, y + s * 0.4, s * 1.08, s * 0.62), '#7c5a34', 'opacity=".35"')
            p.path(oval(x, y, s, s * 0.58), p.lin((0, r.choice(('#f8ebcc', '#e9ddc6', '#dfc9a2'))), (1, '#b4935f')), 'opacity=".85"')
    stones = []
    for e in edges:
        for x, y in e:
            if r.random() < 0.10:
                stones += [(x + r.gauss(0, 16), y + r.gauss(0, 6), r.uniform(14, 40)) for _ in range(r.choice((1, 2, 3)))]
    shadows_of(p, stones)
    for x, y, s in sorted(stones, key=lambda q: q[1]):
        pebble(p, x, y, s)
    for e in edges:
        fringe(p, e, 15, 8, closed=False)
        for x, y in e:
            if r.random() < 0.05:
                c = r.choice((('#fff6e4', '#fdf0d0'), ('#f7b3c0', '#fbd6de'), ('#f7dc74', '#fff0b0'), ('#a9b8ee', '#cdd6f8')))
                for _ in range(r.randint(5, 12)):
                    flower(p, x + r.gauss(0, 26), y + r.gauss(0, 11), r.uniform(5, 8), r.choice(c), petals=5)


def pebble(p, x, y, s, tones=('#cdc0a8', '#a9ae9c', '#c2a88e', '#b6b0ae')):
    """a rounded stone with a lit top; x, y: its middle"""
    r = p.r
    c = mix(r.choice(tones), r.choice(tones), r.random())
    h = s * r.uniform(0.62, 0.8)
    n = 7
    P = [(x + math.cos(a) * s / 2 * r.uniform(0.9, 1.08), y + math.sin(a) * h / 2 * (r.uniform(0.92, 1.08) if math.sin(a) < 0 else 0.86)) for a in (k * 2 * math.pi / n + 0.2 for k in range(n))]
    d = smooth(P, True)
    p.path(d, p.lin((0, lt(c, 0.42)), (0.45, c), (1, dk(c, 0.5)), to=(0.45, 1)))
    p.path(oval(x - s * 0.1, y - h * 0.2, s * 0.28, h * 0.17), lt(c, 0.8), 'opacity=".5"')
    return d


def cobbles(p, x, y, r0, r1):
    """a round place, paved in rings"""
    d = oval(x, y, r1 + 14, (r1 + 14) * DEPTH)
    with p.group(blur=10, op=0.6, move=(0, 6)):
        p.path(d, '#4a5f30', 'stroke="#4a5f30" stroke-width="16"')
    p.path(d, '#a08c70')
    R, k = r0, 0
    while R < r1:
        n, w = int(2 * math.pi * R / 60), 40
        for i in range(n):
            a = (i + k % 2 * 0.5) / n * 2 * math.pi
            u, v = arc(x, y, R + w / 2, a)
            c = mix(p.r.choice(('#dccbb0', '#cdb99c', '#c3b8a4', '#e6d6b8')), '#b09a80', p.r.random() * 0.6)
            s = 60 * 0.47
            e = abs(math.cos(a))
            p.path(oval(u, v, s * e + w * 0.47 * (1 - e), (w * 0.47 * e + s * (1 - e)) * DEPTH * 1.08), p.lin((0, lt(c, 0.22)), (1, dk(c, 0.1))))
        R, k = R + w, k + 1
    p.path(d, p.rad((0, '#fff0c8/.2'), (0.7, '#fff0c8/0'), (1, '#3a2a30/.28')))


def one_way(o):
    """all outlines run the same way round, so that they add up"""
    area = sum(a[0] * b[1] - b[0] * a[1] for a, b in zip(o, o[1:] + o[:1]))
    return o if area > 0 else o[::-1]


def pool(p, outlines, lilies=(), reeds_at=()):
    """still and slow water that runs into each other, with a shore of stones, sand and reeds"""
    r = p.r
    outlines = [one_way(o) for o in outlines]
    d = ''.join(smooth(o, True) for o in outlines)
    edges = open_edges(outlines)
    rim = ''.join(smooth(e) for e in edges)
    with p.group(blur=10, op=0.7):
        p.path(d, '#55682f', 'stroke="#55682f" stroke-width="58"')
    p.line(rim, '#a58c60', 34)
    p.line(rim, '#d9c08a', 22)
    p.path(d, p.lin((0, '#2f8496'), (0.4, '#4aa6ae'), (1, '#6fc2bc')))
    X, Y = [x for o in outlines for x, _ in o], [y for o in outlines for _, y in o]
    x0, x1, y0, y1 = min(X), max(X), min(Y), max(Y)
    with p.group(clip=d):
        with p.group(blur=24):
            p.line(rim, '#b4e6cf', 84, 0.85)
        with p.group(blur=10, move=(0, 20)):  # the bank shades the water below it
            p.line(rim, '#0f3a48', 30, 0.55)
        with p.group(blur=10, op=0.4):  # stones under water near the shore
            p.path(''.join(oval(x + r.gauss(0, 40), y + r.gauss(0, 26), r.uniform(12, 34), r.uniform(8, 18)) for e in edges for x, y in e[::2]), '#3f7468')
        for _ in range(int((x1 - x0) * (y1 - y0) / 2900)):
            x, y, w = r.uniform(x0, x1), r.uniform(y0, y1), r.uniform(10, 54)
            p.path(oval(x, y, w, r.uniform(1.3, 3)), r.choice(('#eafaf0', '#eafaf0', '#ffffff', '#2a7484')), f'opacity="{r.uniform(.14,.5):.2f}"')
    p.texture(d, 'ripple', 0.3)
    with p.group(clip=d, blur=2):
        p.line(rim, '#f4fff4', 8, 0.6)
    for x, y, s in lilies:
        p.path(oval(x + 5, y + 8, s, s * 0.55), '#0f3a44', 'opacity=".45"')
        p.path(f'M{x} {y}L{x+s*.95:.0f} {y-s*.12:.0f}A{s} {s*.55:.0f} 0 1 1 {x+s*.78:.0f} {y-s*.34:.0f}Z', p.lin((0, '#b0cf66'), (1, '#4f8f4c')))
        for a in (1, 1.8, 2.6, 3.4, 4.2):
            p.line(f'M{x} {y}L{x+s*.85*math.cos(a):.0f} {y+s*.46*math.sin(a):.0f}', '#dce890', 2, 0.5)
        if r.random() < 0.6:
            for ring_, k, c in ((0, 1, '#e98fb0'), (1, 0.7, '#fbd6e2')):
                for a in range(8):
                    t = (a + ring_ / 2) * math.pi / 4
                    p.path(leaf(x, y - 4 - ring_ * 3, s * 0.44 * k * (0.72 + 0.28 * abs(math.cos(t))), t * 0.94 + 0.1, 0.3), mix(c, '#fff1f4', 0.3 + 0.3 * math.sin(t)))
            p.path(oval(x, y - 9, s * 0.1, s * 0.08), '#f7d25c')
    stones, tufts = [], []
    for i, e in enumerate(edges):
        for k, (x, y) in enumerate(e):
            if math.sin(k * 0.33 + i) + math.sin(k * 0.127 + 2) > -0.35:
                stones += [(x + r.gauss(0, 8), y + r.gauss(0, 6), r.choice((20, 30, 44, 64, 84)) * r.uniform(0.8, 1.15))]
            else:
                tufts += [(x + r.gauss(0, 12), y + r.gauss(8, 6)) for _ in range(3)]
    shadows_of(p, stones)
    for x, y, s in sorted(stones, key=lambda q: q[1] + q[2] * 0.2):
        q = pebble(p, x, y, s)
        if s > 50 and r.random() < 0.5:
            with p.group(clip=q):
                p.path(oval(x - s * 0.1, y - s * 0.34, s * 0.5, s * 0.24), '#9ab454', 'opacity=".85"')
        if r.random() < 0.35:
            blades(p, x + r.gauss(0, s * 0.5), y + s * 0.3, r.uniform(18, 32), 6, 0.5)
    for x, y in sorted(tufts, key=lambda q: q[1]):
        blades(p, x, y, r.uniform(22, 44), 7, 0.4)
    for x, y, w, h in reeds_at:
        reeds(p, x - w / 2, x + w / 2, y, h, int(w / 5), 0.18)
        for k in range(int(w / 9)):
            blades(p, x + r.gauss(0, w * 0.35), y + r.uniform(0, 10), h * 0.4, 5, 0.4)


def cliff(p, top, foot, gap=None, rows=6):
    """a wall of rocks between two lines of points; grass hangs over its upper edge. gap: from where to where it is left out"""
    r = p.r
    T, F = sample(top, 30), sample(foot, 30)
    at = lambda line, x: next((a[1] + (b[1] - a[1]) * (x - a[0]) / ((b[0] - a[0]) or 1) for a, b in zip(line, line[1:]) if a[0] <= x <= b[0]), line[-1][1])
    d = smooth(top) + 'L' + smooth(foot[::-1])[1:] + 'Z'
    with p.group(blur=24, op=0.6, move=(10, 22)):
        p.line(smooth(foot), '#2f4a2a', 60)
    p.path(d, '#5a4c48')
    x0, x1 = top[0][0], top[-1][0]
    rocks = []
    for row in range(rows):
        x = x0 - r.uniform(0, 60)
        while x < x1:
            w = r.uniform(70, 170) * (1 + row * 0.04)
            m = x + w / 2
            a, b = at(T, m), at(F, m)
            h = (b - a) / (rows - 0.8)
            y = a + row * h * 0.98 - h * 0.3 + r.uniform(-7, 7)
            rocks.append((row, x, y, w, h * r.uniform(1.05, 1.4), m))
            x += w * 0.93
    for row, x, y, w, h, m in rocks:
        c = mix(r.choice(('#d2b896', '#bda68e', '#c9b08a', '#b0a894')), '#9a8a88', r.random() * 0.3)
        q = stone(p, x, y, w, h, dk(c, 0.08 + row * 0.035))
        if r.random() < 0.22:
            with p.group(clip=q):
                p.path(oval(m, y, w * 0.5, h * 0.3), '#9ab454', 'opacity=".8"')
    p.texture(d, 'rough', 0.28)
    p.path(d, p.lin((0, '#fff0c8/.20'), (0.4, '#2a1838/0'), (1, '#2a1838/.34')))
    lip = [(x, y + 6 * math.sin(x / 47)) for x, y in T]
    with p.group(blur=10, op=0.6, move=(4, 30)):
        p.line(smooth(lip), '#241a2a', 34)
    p.line(smooth(lip), '#4f7f38', 40)
    p.line(smooth([(x, y - 7) for x, y in lip]), '#8cb955', 34)
    for x, y in sample(top, 7):
        if gap and gap[0] < x < gap[1]:
            continue
        y += 6 * math.sin(x / 47)
        for _ in range(3):  # tufts that hang down
            L, a = r.uniform(16, 42), math.pi / 2 + r.gauss(0, 0.3)
            p.path(leaf(x + r.gauss(0, 8), y + r.uniform(-4, 10), L, a, 0.13), ramp(('#4a7a34', '#7aa948', '#a6ca60'), r.random()))
        if r.random() < 0.5:
            blades(p, x, y - r.uniform(4, 20), r.uniform(12, 22), 4, 0.6, ('#5c8a3c', '#86b04c', '#b0cc66'), 0.14)


def stairs(p, x, foot, top, w=330, n=11, tone='#cdbfa6'):
    """stone steps up the cliff"""
    h = (foot - top) / n
    d = poly(((x - w / 2 - 26, foot), (x - w / 2 + 6, top), (x + w / 2 - 6, top), (x + w / 2 + 26, foot)))
    p.shadow(d, 10, 0.6, 6, 12)
    p.path(d, '#6a5c4c')
    for k in range(n):  # from above downwards
        y = top + k * h
        q = w + 40 * k / n
        a = x - q / 2
        p.path(box(a, y, q, h * 0.56, 4), p.lin((0, lt(tone, 0.1)), (1, lt(tone, 0.5))))
        p.path(box(a, y + h * 0.54, q, h * 0.5), p.lin((0, dk(tone, 0.16)), (1, dk(tone, 0.42))))
        for _ in range(5):
            u = a + p.r.uniform(0.05, 0.95) * q
            p.line(f'M{u:.0f} {y:.0f}v{h:.0f}', dk(tone, 0.55), 2.4, 0.5)
        if p.r.random() < 0.5:
            p.path(oval(a + p.r.choice((0.06, 0.94)) * q, y + h * 0.5, 26, 8), '#8fae50', 'opacity=".7" filter="url(#b2)"')
    for side in (-1, 1):
        for k in range(n + 1):  # a low wall on each side
            y = top - 16 + k * h
            u = x + side * (w / 2 + 22 + 24 * k / n)
            stone(p, u - 26, y - 22, 52, h + 26, mix(p.r.choice(STONE), '#d9cdb4', 0.4))


def wheat(p, q, rows=8):
    """a field between four corners (far left, far right, near right, near left)"""
    at = lambda u, v: tuple((q[0][i] * (1 - u) + q[1][i] * u) * (1 - v) + (q[3][i] * (1 - u) + q[2][i] * u) * v for i in (0, 1))
    d = smooth([at(u, v) for u, v in ((0, 0), (0.5, -0.02), (1, 0), (1.02, 0.5), (1, 1), (0.5, 1.02), (0, 1), (-0.02, 0.5))], True)
    with p.group(blur=10, op=0.6, move=(8, 12)):
        p.path(d, '#4a5f30')
    p.path(d, '#7d5528')
    for j in range(rows):
        v = (j + 0.7) / rows
        a, b = at(0.005, v), at(0.995, v)
        n = int(math.hypot(b[0] - a[0], b[1] - a[1]) / 8)
        p.line(poly((a, b), False), '#5f3f20', 12, 0.5)
        for k in range(n + 1):
            x, y = at(0.005 + 0.99 * k / n, v)
            wave = 0.5 + 0.5 * math.sin(x / 90 + j * 0.8)  # the wind goes through it
            h = p.r.uniform(25, 33) + 6 * wave
            blades(p, x + p.r.gauss(0, 3), y + p.r.gauss(3, 2), h, 3, 0.2, ('#a8772c', '#d2a042', '#f0cf72'), 0.11)
            X, Y = x + p.r.gauss(0, 5), y - h * p.r.uniform(0.85, 1.05)
            p.path(oval(X, Y, 3.8, 8.5), ramp(('#c98f34', '#eebf5c', '#fdeeb0'), 0.15 + 0.6 * wave + p.r.gauss(0, 0.12)))


def bed(p, x, y, w, h, crop, rows=3):
    """earth in a frame of boards, with something that grows in rows. x, y: upper left"""
    lean = h * 0.18
    q = poly(((x, y), (x + w, y), (x + w + lean, y + h), (x - lean, y + h)))
    p.shadow(q, 10, 0.5, 8, 12, '#22301c')
    p.path(q, p.lin((0, '#6a4630'), (1, '#8a5f3e')))
    p.texture(q, 'rough', 0.6)
    for j in range(rows):
        Y = y + h * (j + 0.75) / rows
        p.path(oval(x + w / 2, Y, w * 0.48, 12), '#4a3022', 'opacity=".6" filter="url(#b4)"')
        n = int(w / 46)
        for k in range(n):
            crop(p, x + w * (k + 0.5) / n + p.r.gauss(0, 3), Y)
    wood(p, poly(((x - lean - 6, y + h - 8), (x + w + lean + 6, y + h - 8), (x + w + lean + 6, y + h + 14), (x - lean - 6, y + h + 14))), '#b5834f')


def lavender(p, q, rows=7):
    """bushy rows between four corners"""
    at = lambda u, v: tuple((q[0][i] * (1 - u) + q[1][i] * u) * (1 - v) + (q[3][i] * (1 - u) + q[2][i] * u) * v for i in (0, 1))
    d = smooth([at(u, v) for u, v in ((0, 0), (0.5, -0.02), (1, 0), (1.02, 0.5), (1, 1), (0.5, 1.02), (0, 1), (-0.02, 0.5))], True)
    with p.group(blur=10, op=0.6):
        p.path(d, '#4a5f30', 'stroke="#4a5f30" stroke-width="20"')
    p.path(d, '#b3925f')
    p.texture(d, 'rough', 0.3)
    for j in range(rows):
        v = (j + 0.55) / rows
        a, b = at(0.02, v), at(0.98, v)
        n = int(math.hypot(b[0] - a[0], b[1] - a[1]) / 22)
        with p.group(blur=4, op=0.5, move=(6, 8)):
            p.line(poly((a, b), False), '#3a2a40', 26)
        for k in range(n + 1):
            x, y = at(0.02 + 0.96 * k / n, v)
            blades(p, x, y + 5, 22, 7, 0.7, ('#4f7a4c', '#7a9f68', '#a3c088'), 0.13)
            for _ in range(15):
                w = p.r.gauss(0, 0.5)
                L = p.r.uniform(24, 40)
                u, t = x + p.r.gauss(0, 7) + math.sin(w) * L, y - math.cos(w) * L
                p.line(f'M{x+p.r.gauss(0, 5):.0f} {y+2:.0f}L{u:.0f} {t:.0f}', '#6f9a5a', 2.4)
                c = ramp(('#5a4290', '#8468c0', '#b096e0', '#dccdf6'), 0.55 - w * 0.4 + p.r.gauss(0, 0.15))
                with p.group(tf=f'translate({u:.0f},{t:.0f}) rotate({math.degrees(w):.0f})'):
                    p.path(oval(0, -5, 3.6, 9.5), c)


def cabbage(p, x, y):
    p.path(oval(x + 4, y + 4, 22, 9), '#22301c', 'opacity=".5"')
    clumps(p, [(x, y - 10, 19)], 13, ('#2f6a4a', '#5f9c5c', '#9cc97a', '#c9e2a0', '#eef6d0'))


def pumpkin(p, x, y):
    p.path(oval(x + 5, y + 3, 24, 9), '#22301c', 'opacity=".5"')
    for dx in (-13, 13, -6, 6, 0):
        p.path(oval(x + dx, y - 13, 11, 15), p.rad((0, '#ffc070'), (0.5, '#ee8a2e'), (1, '#a84e1c'), at=(0.35, 0.3, 0.85)))
    p.line(f'M{x} {y-27}q2 -8 9 -9', '#5f7a34', 5)
    p.path(leaf(x - 4, y - 22, 26, 2.9, 0.4), '#6fa045')


def lettuce(p, x, y):
    clumps(p, [(x, y - 8, 17)], 11, ('#7a3450', '#a84e6c', '#c97a8a', '#e6a8a8', '#f6d6c8'))


def carrots(p, x, y):
    blades(p, x, y, 40, 16, 0.55, ('#3f7a38', '#6fa846', '#aed060'), 0.13)
    p.path(oval(x, y + 1, 9, 6), p.rad((0, '#ffb468'), (1, '#d9701e')))


def rails(p, pts, gap=78, h=52, c='#d9c3a0'):
    """a fence of posts and rails along any line on the ground"""
    P = [pts[0]]
    for a, b in zip(pts, pts[1:]):
        L = math.hypot(b[0] - a[0], (b[1] - a[1]) / DEPTH)
        n = max(1, round(L / gap))
        P += [(a[0] + (b[0] - a[0]) * k / n, a[1] + (b[1] - a[1]) * k / n) for k in range(1, n + 1)]
    with p.group(blur=4, op=0.45, move=(12, 6)):
        p.line(poly(P, False), '#22301c', 12)
    for a, b in zip(P, P[1:]):
        for k in (0.42, 0.82):
            u, v = (a[0] - 6, a[1] - h * k), (b[0] + 6, b[1] - h * k)
            p.line(poly((u, v), False), dk(c, 0.5), 11)
            p.line(poly(((u[0], u[1] - 1.5), (v[0], v[1] - 1.5)), False), lt(c, 0.15), 7)
    for x, y in P:
        wood(p, box(x - 7, y - h, 14, h + 4, 4), c, 'V', 0.3)
        for _ in range(2):
            blades(p, x + p.r.gauss(0, 8), y + 7, 16, 4, 0.5)
