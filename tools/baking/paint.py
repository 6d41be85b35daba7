"""Painting library. A Pic is one transparent picture, written as SVG and rasterised only inside its box.

    p = Pic((0, 900, 1800, 1200))
    wood(p, box(20, 950, 60, 200), '#8a5a35', 'V')      # a material paints any shape: function(pic, outline, colour)
    image = p.image()                                    # cached by the hash of the SVG

Light comes from the upper left in every scene (SUN). Shapes are SVG path strings; box(), oval(), poly() and smooth() make them.
"""
import hashlib
import json
import math
import multiprocessing
import os
import random
import subprocess
import threading
from contextlib import contextmanager
from pathlib import Path

from PIL import Image

CACHE = Path(__file__).resolve().parents[2] / 'build/art'
RASTERISER = Path(__file__).with_name('rasterise.js')

W, H = 2732, 2048
SUN = (-0.52, -0.66, 0.54)  # towards the light: x right, y down, z to the viewer
SHADE, GLOW = '#1c1020', '#fff3d8'  # colours darken towards a warm violet and brighten towards cream: never black or white


# ---------------------------------------------------------------- colours
def rgb(c):
    return [int(c[i : i + 2], 16) for i in (1, 3, 5)]


def mix(a, b, t):
    t = min(1, max(0, t))
    return '#%02x%02x%02x' % tuple(round(x + (y - x) * t) for x, y in zip(rgb(a), rgb(b)))


def dk(c, t):
    return mix(c, SHADE, t)


def lt(c, t):
    return mix(c, GLOW, t)


def ramp(cols, t):
    t = min(0.9999, max(0, t)) * (len(cols) - 1)
    return mix(cols[int(t)], cols[int(t) + 1], t % 1)


# ---------------------------------------------------------------- outlines
def box(x, y, w, h, r=0):
    if not r:
        return f'M{x:.1f} {y:.1f}h{w:.1f}v{h:.1f}h{-w:.1f}Z'
    r = min(r, w / 2, h / 2)
    return (
        f'M{x+r:.1f} {y:.1f}h{w-2*r:.1f}a{r} {r} 0 0 1 {r} {r}v{h-2*r:.1f}a{r} {r} 0 0 1 {-r} {r}'
        f'h{2*r-w:.1f}a{r} {r} 0 0 1 {-r} {-r}v{2*r-h:.1f}a{r} {r} 0 0 1 {r} {-r}Z'
    )


def oval(x, y, rx, ry):
    return f'M{x-rx:.1f} {y:.1f}a{rx:.1f} {ry:.1f} 0 1 0 {2*rx:.1f} 0a{rx:.1f} {ry:.1f} 0 1 0 {-2*rx:.1f} 0Z'


def poly(pts, close=True):
    return 'M' + 'L'.join(f'{x:.1f} {y:.1f}' for x, y in pts) + ('Z' if close else '')


def smooth(pts, close=False):
    """a curve through all points (Catmull-Rom)"""
    n = len(pts)
    g = (lambda i: pts[i % n]) if close else (lambda i: pts[min(n - 1, max(0, i))])
    d = f'M{pts[0][0]:.1f} {pts[0][1]:.1f}'
    for i in range(n if close else n - 1):
        a, b, c, e = g(i - 1), g(i), g(i + 1), g(i + 2)
        x0, y0, x1, y1 = b[0] + (c[0] - a[0]) / 6, b[1] + (c[1] - a[1]) / 6, c[0] - (e[0] - b[0]) / 6, c[1] - (e[1] - b[1]) / 6
        d += f'C{x0:.1f} {y0:.1f} {x1:.1f} {y1:.1f} {c[0]:.1f} {c[1]:.1f}'
    return d + ('Z' if close else '')


# ---------------------------------------------------------------- textures and blurs, shared by all pictures
def _noise(name, freq, octaves, seed, colour, gain, cut):
    r, g, b = (v / 255 for v in rgb(colour))
    return (
        f'<filter id="{name}" x="0" y="0" width="100%" height="100%">'
        f'<feTurbulence type="fractalNoise" baseFrequency="{freq}" numOctaves="{octaves}" seed="{seed}"/>'
        f'<feColorMatrix values="0 0 0 0 {r:.2f} 0 0 0 0 {g:.2f} 0 0 0 0 {b:.2f} {gain} 0 0 0 {-cut}"/>'
        '<feComposite in2="SourceAlpha" operator="in"/></filter>'
    )


FILTERS = (
    ''.join(
        f'<filter id="b{n}" x="-60%" y="-60%" width="220%" height="220%"><feGaussianBlur stdDeviation="{n}"/></filter>'
        for n in (2, 4, 10, 24, 60)
    )
    + _noise('grainH', '0.0035 0.11', 4, 3, '#2b120a', 1.9, 0.78)
    + _noise('grainV', '0.11 0.0035', 4, 8, '#2b120a', 1.9, 0.78)
    + _noise('cloth', '0.35', 2, 5, '#1f0f1a', 1.5, 0.62)
    + _noise('plaster', '0.012 0.016', 5, 11, '#1a1f24', 1.3, 0.5)
    + _noise('rough', '0.05 0.06', 4, 21, '#20180f', 2.0, 0.85)
    + _noise('meadowD', '0.004 0.016', 4, 31, '#23452a', 2.6, 1.2)
    + _noise('meadowL', '0.004 0.02', 5, 47, '#dfe06a', 2.6, 1.25)
    + _noise('ripple', '0.006 0.09', 3, 14, '#f4fbef', 3.2, 1.75)
    + _noise('rippleD', '0.005 0.07', 3, 19, '#1f4a5c', 2.8, 1.45)
)


class Rasterisers:
    """One for each core, which stay in place. Whoever bakes side by side starts them before, so that all pieces share them."""

    def __init__(self):
        self.processes, self.free, self.starting = [], multiprocessing.SimpleQueue(), threading.Lock()

    def start(self):
        with self.starting:
            while len(self.processes) < max(2, os.cpu_count()):
                self.free.put(len(self.processes))
                self.processes.append(subprocess.Popen(['node', '--expose-gc', RASTERISER], stdin=subprocess.PIPE, stdout=subprocess.PIPE))

    def paint(self, file, scale, width, height, svg):
        self.start()
        number = self.free.get()
        try:
            process = self.processes[number]
            process.stdin.write(json.dumps([str(file), scale, width, height, svg]).encode() + b'\n')
            process.stdin.flush()
            answer = process.stdout.readline().decode()
        finally:
            self.free.put(number)
        if answer != '\n':
            raise RuntimeError(f'Painting failed: {answer or "the rasteriser has ended"}')


rasterisers = Rasterisers()


def rasterise(body, area, scale=1):
    """the part of an SVG drawing that lies in the area, kept in the cache"""
    left, top, right, bottom = area
    width, height = round((right - left) * scale), round((bottom - top) * scale)
    # The canvas has room, as what reaches far beyond it is cut off, also where it lies in the picture.
    room = [max(size, W) / scale for size in (width, height)]
    svg = (
        '<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" '
        f'viewBox="{left} {top} {room[0]} {room[1]}" width="{room[0]}" height="{room[1]}">{body}</svg>'
    )
    file = CACHE / 'pieces' / (hashlib.sha256(f'{width} {height} {svg}'.encode()).hexdigest()[:24] + '.png')
    if not file.exists():
        file.parent.mkdir(parents=True, exist_ok=True)
        part = file.with_suffix(f'.{threading.get_native_id()}')
        rasterisers.paint(part, scale, width, height, svg)
        part.rename(file)
    return Image.open(file).convert('RGBA')


class Pic:
    """One picture: its methods add shapes, later ones on top."""

    def __init__(self, area=(0, 0, W, H), seed=1):
        self.area, self.body, self.defs, self.count, self.r = area, [], [], 0, random.Random(seed)

    def add(self, text):
        self.body.append(text)

    def path(self, d, fill, extra=''):
        if 'opacity' in extra and 'stroke' not in extra:  # `opacity` costs a surface for each shape
            extra = extra.replace('opacity', 'fill-opacity')
        self.add(f'<path d="{d}" fill="{fill}" {extra}/>')

    def line(self, d, colour, width, opacity=1, extra=''):
        self.add(
            f'<path d="{d}" fill="none" stroke="{colour}" stroke-width="{width:.1f}" stroke-opacity="{opacity}" stroke-linecap="round" '
            f'stroke-linejoin="round" {extra}/>'
        )

    def _define(self, element):
        """element with its id left open: returns a reference to it"""
        self.count += 1
        self.defs.append(element % f'd{self.count}')
        return f'url(#d{self.count})'

    def _gradient(self, kind, stops, at):
        text = ''.join(f'<stop offset="{o}" stop-color="{c[:7]}" stop-opacity="{c[8:] or 1}"/>' for o, c in stops)
        return self._define(f'<{kind}Gradient id="%s" {at}>{text}</{kind}Gradient>')

    def lin(self, *stops, to=(0, 1)):
        """stops: (offset, '#rrggbb') or (offset, '#rrggbb/.4') for 40 % opaque; runs downwards, with to=(1, 0) to the right"""
        return self._gradient('linear', stops, f'x2="{to[0]}" y2="{to[1]}"')

    def rad(self, *stops, at=(0.5, 0.5, 0.5)):
        return self._gradient('radial', stops, 'cx="%s" cy="%s" r="%s"' % at)

    @contextmanager
    def group(self, clip=None, blur=None, op=1, move=None, tf=''):
        extra = f' opacity="{op}"' if op != 1 else ''
        if clip:
            extra += f' clip-path="{self._define(f"""<clipPath id="%s"><path d="{clip}"/></clipPath>""")}"'
        if blur:
            extra += f' filter="url(#b{blur})"'
        if move:
            tf = f'translate({move[0]},{move[1]})' + tf
        self.add(f'<g{extra}' + (f' transform="{tf}"' if tf else '') + '>')
        yield
        self.add('</g>')

    def shadow(self, d, blur=10, op=0.5, dx=10, dy=14, col='#160f1c'):
        with self.group(blur=blur, op=op, move=(dx, dy)):
            self.path(d, col)

    def texture(self, d, name, op=0.5):
        self.path(d, '#000', f'filter="url(#{name})" opacity="{op}"')

    def image(self, scale=1):
        return rasterise(f'<defs>{FILTERS}{"".join(self.defs)}</defs>' + '\n'.join(self.body), self.area, scale)


# ================================================================ materials: function(pic, outline, colour)
def wood(p, d, c, along='H', op=0.5, edge=True):
    g = (
        p.lin((0, lt(c, 0.16)), (0.15, c), (1, dk(c, 0.24)))
        if along == 'H'
        else p.lin((0, lt(c, 0.14)), (0.25, c), (1, dk(c, 0.28)), to=(1, 0))
    )
    p.path(d, g)
    p.texture(d, 'grain' + along, op)
    if edge:
        bevel(p, d, c)


def bevel(p, d, c, w=3):
    """no outline: a light line inside the edge that faces the sun, a dark one inside the other"""
    with p.group(clip=d):
        p.line(d, dk(c, 0.55), w * 1.6, 0.55, f'transform="translate({-w*.5},{-w*.5})"')
        p.line(d, lt(c, 0.6), w, 0.6, f'transform="translate({w*.5},{w*.5})"')


def cloth(p, d, c, vol=40):
    """padded or hanging cloth: a thick dark blurred line, clipped to the shape, gives the volume"""
    p.path(d, p.lin((0, lt(c, 0.22)), (0.35, c), (1, dk(c, 0.28))))
    p.texture(d, 'cloth', 0.5)
    with p.group(clip=d):
        p.line(d, dk(c, 0.7), vol, 0.45, 'filter="url(#b10)"')
        p.line(d, lt(c, 0.75), vol * 0.3, 0.35, 'filter="url(#b4)" transform="translate(3,6)"')


def metal(p, d, c='#b98a3a', along=(1, 0)):
    p.path(d, p.lin((0, dk(c, 0.3)), (0.28, lt(c, 0.65)), (0.55, c), (1, dk(c, 0.5)), to=along))
    bevel(p, d, c, 2)


def stone(p, x, y, w, h, c, r=None):
    """one irregular rounded stone inside the box"""
    r = r or p.r
    k = lambda: r.uniform(0.02, 0.13)
    pts = [
        (x + w * 0.5, y + h * k() * 0.5),
        (x + w * (1 - k()), y + h * k()),
        (x + w * (1 - k() * 0.3), y + h * 0.5),
        (x + w * (1 - k()), y + h * (1 - k())),
        (x + w * 0.5, y + h * (1 - k() * 0.5)),
        (x + w * k(), y + h * (1 - k())),
        (x + w * k() * 0.3, y + h * 0.5),
        (x + w * k(), y + h * k()),
    ]
    d = smooth(pts, True)
    p.path(d, p.lin((0, lt(c, 0.34)), (0.4, c), (1, dk(c, 0.42)), to=(0.4, 1)))
    p.line(smooth([pts[6], pts[7], pts[0], pts[1]]), lt(c, 0.75), max(1.5, h * 0.05), 0.55)
    return d


def boards(p, d, x0, x1, c, w=44, along='V', y=(0, H), gap='#2a1210', vary=0.16):
    """a wall of planks inside an outline; along H: x0, x1 are the top and bottom"""
    with p.group(clip=d):
        a = x0
        while a < x1:
            k = w * p.r.uniform(0.85, 1.15)
            t = mix(c, p.r.choice((dk(c, 0.5), lt(c, 0.5))), p.r.random() * vary)
            b = box(a, y[0], k, y[1] - y[0]) if along == 'V' else box(y[0], a, y[1] - y[0], k)
            p.path(b, p.lin((0, lt(t, 0.16)), (0.12, t), (0.85, t), (1, dk(t, 0.25)), to=(1, 0) if along == 'V' else (0, 1)))
            p.path(box(a - 2, y[0], 3.4, y[1] - y[0]) if along == 'V' else box(y[0], a - 2, y[1] - y[0], 3.4), gap, 'opacity=".7"')
            a += k
    p.texture(d, 'grain' + along, 0.5)


def shingles(p, a, b, c, d, col, rows=9, cols=8):
    """roof tiles between the corners a (top left), b (top right), c (bottom right), d (bottom left)"""
    at = lambda u, v: tuple((a[i] * (1 - u) + b[i] * u) * (1 - v) + (d[i] * (1 - u) + c[i] * u) * v for i in (0, 1))
    p.path(poly((a, b, c, d)), dk(col, 0.55))
    for r in range(rows):
        for k in range(-1, cols + 1):
            u0, u1 = max(0, (k + r % 2 * 0.5) / cols), min(1, (k + 1 + r % 2 * 0.5) / cols)
            if u1 <= u0:
                continue
            v0, v1 = r / rows, min(1, (r + 1.25) / rows)
            t = mix(col, p.r.choice((dk(col, 0.45), lt(col, 0.4))), p.r.random() * 0.45)
            g = 0.06 * (u1 - u0)
            p.path(
                poly((at(u0 + g, v0), at(u1 - g, v0), at(u1 - g, v1 - 0.02), at(u0 + g, v1))),
                p.lin((0, dk(t, 0.35)), (0.45, t), (1, lt(t, 0.2))),
            )
            p.line(poly((at(u1 - g, v1 - 0.02), at(u0 + g, v1)), False), dk(col, 0.75), 2.4, 0.7)
    p.texture(poly((a, b, c, d)), 'rough', 0.35)


# ================================================================ plants
LEAVES = ('#1f4230', '#2f6238', '#4f8a3f', '#83b04b', '#c3d46a')  # shade to sun
MAPLE = ('#6f2028', '#a8342c', '#d9582f', '#f08f3e', '#fcd06c')
BLOSSOM = ('#8a4a6c', '#bd6d8e', '#e499b2', '#f8c5cf', '#fff1ec')
FAR = ('#4f7d72', '#5f937a', '#7aab83', '#9dc191', '#c5d9a2')


def leaf(x, y, L, a, w=0.3):
    """one pointed leaf from x, y in direction a (radians)"""
    ex, ey = x + math.cos(a) * L, y + math.sin(a) * L
    mx, my = (x + ex) / 2, (y + ey) / 2
    nx, ny = -math.sin(a) * L * w, math.cos(a) * L * w
    return f'M{x:.0f} {y:.0f}Q{mx+nx:.0f} {my+ny:.0f} {ex:.0f} {ey:.0f}Q{mx-nx:.0f} {my-ny:.0f} {x:.0f} {y:.0f}Z'


def foliage(p, blobs, size=24, cols=LEAVES, density=1, rough=0.07, gloom=0, contrast=0.86):
    """leaves on spheres (x, y, r[, flat]). The colour says how far the leaf's spot faces the sun; each clump shades those painted
    before it, so paint from the bottom to the top. gloom > 0 darkens clumps to the lower right of the whole crown"""
    r = p.r
    done = ''
    X0 = sum(b[0] for b in blobs) / len(blobs)
    Y0 = sum(b[1] for b in blobs) / len(blobs)
    S = max(max(abs(b[0] - X0), abs(b[1] - Y0)) for b in blobs) + 1
    for b in blobs:
        x, y, R, f = (*b, 1)[:4]
        L = []
        g = gloom * ((x - X0) * 0.5 + (y - Y0) * 0.7) / S
        if done and R > 40:
            with p.group(clip=done):
                p.shadow(oval(x, y, R, R * f), 24, 0.5, R * 0.16, R * 0.24, dk(cols[0], 0.5))
        d = oval(x, y, R * 0.94, R * 0.94 * f)
        done += d
        p.path(d, dk(cols[0], 0.15))
        for _ in range(int(density * 19 * R * R * f / (size * size))):
            a, q = r.uniform(0, 2 * math.pi), math.sqrt(r.random()) * (1 + r.gauss(0, rough))
            u, v = math.cos(a) * q, math.sin(a) * q
            t = 0.33 - g + contrast * (u * SUN[0] + v * SUN[1] + math.sqrt(max(0, 1 - q * q)) * SUN[2]) + r.gauss(0, 0.06)
            L.append((t + r.gauss(0, 0.06), t, x + u * R, y + v * R * f, math.atan2(v + 0.5, u) + r.gauss(0, 0.7)))
        for _, t, X, Y, a in sorted(L):
            p.path(leaf(X, Y, size * r.uniform(0.7, 1.2), a), ramp(cols, t))


def blooms(p, x, y, R, n, s, c, flat=1):
    """flowers over a bush, fewer on the shaded side"""
    for _ in range(n):
        a, q = p.r.uniform(0, 6.28), math.sqrt(p.r.random()) * 0.95
        u, v = math.cos(a) * q, math.sin(a) * q
        if u * SUN[0] + v * SUN[1] > p.r.uniform(-1.1, 0.1):
            k = s * p.r.uniform(0.7, 1.2)
            p.path(oval(x + u * R + 3, y + v * R * flat + k * 0.5, k, k * 0.8), '#142316', 'opacity=".35"')
            flower(p, x + u * R, y + v * R * flat, k, c[p.r.randrange(len(c))])


def blades(p, x, y, h, n=9, spread=0.5, cols=('#3d6b33', '#6d9c3f', '#a9c455'), w=0.09):
    """a tuft of grass that grows from x, y"""
    for k in range(n):
        a = p.r.gauss(0, spread)
        L = h * p.r.uniform(0.55, 1.1)
        b = x + p.r.uniform(-0.28, 0.28) * h
        tx, ty = b + math.sin(a) * L, y - math.cos(a) * L
        m = b + math.sin(a) * L * 0.25
        q = max(1.2, h * w)
        p.path(
            f'M{b-q/2:.1f} {y:.1f}Q{m-q*.4:.1f} {y-L*.6:.1f} {tx:.1f} {ty:.1f}Q{m+q*.6:.1f} {y-L*.55:.1f} {b+q/2:.1f} {y:.1f}Z',
            ramp(cols, 0.5 - 0.5 * math.sin(a) + p.r.gauss(0, 0.2)),
        )


def flower(p, x, y, s, c, core='#f2c14a', petals=6, flat=0.8):
    a0 = p.r.random()
    for k in range(petals):
        a = a0 + 2 * math.pi * k / petals
        p.path(
            oval(x + math.cos(a) * s * 0.55, y + math.sin(a) * s * 0.55 * flat, s * 0.42, s * 0.38 * flat),
            mix(c, dk(c, 0.4), 0.3 + 0.3 * math.sin(a)),
        )
    p.path(oval(x, y, s * 0.34, s * 0.3 * flat), core)


def wildflowers(p, x, y, w, h, n, cols, s=15):
    """a clump of tall flowers with grass: covers the lower third of what stands behind it"""
    with p.group(blur=10, op=0.4):
        p.path(oval(x + 12, y, w * 0.7, 10), '#22301c')
    for _ in range(int(w / 4)):
        dx = p.r.gauss(0, w * 0.3)
        blades(p, x + dx, y + 6 - 22 * min(1, (dx / w) ** 2 * 3) + p.r.uniform(-5, 5), h * p.r.uniform(0.4, 0.8), 3, 0.4)
    F = sorted((p.r.uniform(0.45, 1) * h, x + p.r.gauss(0, w * 0.3)) for _ in range(n))
    for q, X in F[::-1]:
        b = p.r.gauss(0, 0.12) * q
        k = s * p.r.uniform(0.75, 1.2)
        p.line(f'M{X:.0f} {y}Q{X:.0f} {y-q*.6:.0f} {X+b:.0f} {y-q:.0f}', '#56803c', 3.4)
        p.path(leaf(X, y - q * 0.3, 30, -1.57 + p.r.choice((-1, 1)) * 0.9), '#6d9a45')
        flower(p, X + b, y - q, k, p.r.choice(cols), p.r.choice(('#f2c14a', '#3a2420')), 6, 0.85)


def vine(p, pts, size=40, cols=LEAVES[1:], every=16):
    """ivy along a curve of points, with its own shadow"""
    P = [
        (x0 + (x1 - x0) * t / n, y0 + (y1 - y0) * t / n)
        for (x0, y0), (x1, y1) in zip(pts, pts[1:])
        for n in [max(1, int(math.hypot(x1 - x0, y1 - y0) / every))]
        for t in range(n)
    ]
    L = [
        (
            x + p.r.uniform(-0.3, 0.3) * size,
            y + p.r.uniform(-0.3, 0.3) * size,
            size * p.r.uniform(0.7, 1.15),
            p.r.uniform(0, 360),
            p.r.random(),
        )
        for x, y in P
    ]
    p.line(smooth(pts), '#41582c', size * 0.1)
    with p.group(blur=10, op=0.35):
        p.path(''.join(oval(x + 7, y + 10, s * 0.5, s * 0.5) for x, y, s, _, _ in L), '#101a10')
    for x, y, s, a, t in L:
        c = ramp(cols, t)
        with p.group(tf=f'translate({x:.0f},{y:.0f}) rotate({a:.0f}) scale({s/40:.2f})'):
            p.path(
                'M0 0C-10 -6 -24 -2 -22 -14C-16 -16 -14 -20 -12 -26C-6 -28 -4 -36 0 -42C4 -36 6 -28 12 -26C14 -20 16 -16 22 -14C24 -2 10 -6 0 0Z',
                c,
            )
            p.line('M0 0V-34M0 -10L-14 -14M0 -10L14 -14M0 -18L-8 -25M0 -18L8 -25', lt(c, 0.5), 1.8, 0.6)


def reeds(p, x0, x1, y, h, n, cattails=0.3):
    for k in range(n):
        x = p.r.uniform(x0, x1)
        L = h * p.r.uniform(0.6, 1)
        b = p.r.gauss(0, 0.1) * L
        c = ramp(('#2f5a35', '#5b8a40', '#9fb956'), p.r.random())
        if p.r.random() < cattails:
            p.line(f'M{x:.0f} {y}Q{x:.0f} {y-L*.6:.0f} {x+b:.0f} {y-L:.0f}', '#6f8a45', 6)
            a = math.degrees(math.atan2(b, L))
            with p.group(tf=f'translate({x+b:.0f},{y-L:.0f}) rotate({a:.0f})'):
                p.line('M0 -30V-4', '#8b7a45', 4)
                d = box(-10, -6, 20, 84, 10)
                p.path(d, p.lin((0, '#b07a48'), (0.35, '#7a4a2a'), (1, '#40231a'), to=(1, 0)))
                p.texture(d, 'cloth', 0.6)
        else:
            q = p.r.uniform(9, 16)
            p.path(
                f'M{x-q/2:.0f} {y}Q{x-q*.5:.0f} {y-L*.6:.0f} {x+b*2:.0f} {y-L:.0f}Q{x+q*.7:.0f} {y-L*.5:.0f} {x+q/2:.0f} {y}Z',
                p.lin((0, lt(c, 0.2)), (1, dk(c, 0.35))),
            )


STRAW = ('#8f6424', '#c08f35', '#dcb04c', '#f0cf74', '#fbe7a6')


def hay(p, d, area, n, top=None, cols=STRAW, size=60):
    """a heap: outline filled, then straws inside it, brighter towards the sun; some stick out"""
    x0, y0, x1, y1 = area
    p.path(d, p.lin((0, cols[3]), (0.5, cols[1]), (1, dk(cols[0], 0.25)), to=(0.35, 1)))
    S = []
    for _ in range(n):
        x, y = p.r.uniform(x0, x1), p.r.uniform(y0, y1)
        t = 0.8 - 0.5 * (y - y0) / (y1 - y0) - 0.22 * (x - x0) / (x1 - x0) + p.r.gauss(0, 0.2)
        a = p.r.gauss(0, 0.55)
        L = size * p.r.uniform(0.4, 1)
        S.append((t, x, y, a, L))
    with p.group(clip=d):
        for t, x, y, a, L in sorted(S):
            dx, dy = math.cos(a) * L, math.sin(a) * L
            p.line(
                f'M{x - dx / 2:.0f} {y - dy / 2:.0f}q{dx / 2:.0f} {dy / 2 - 5:.0f} {dx:.0f} {dy:.0f}',
                ramp(cols, t),
                p.r.uniform(2.2, 4.2),
            )
    for x, y in top or ():
        for _ in range(5):
            a = -math.pi / 2 + p.r.gauss(0, 0.8)
            L = size * p.r.uniform(0.3, 0.7)
            p.line(
                f'M{x+p.r.gauss(0,14):.0f} {y+8:.0f}l{math.cos(a)*L:.0f} {math.sin(a)*L:.0f}', ramp(cols, p.r.uniform(0.3, 1)), 3
            )


# ================================================================ sky, hills, water, ground
def cloud(p, x, y, s, n=9):
    """grey below, cream above, hard upper edge, soft base"""
    B = [
        (
            x + (k / (n - 1) - 0.5) * 330 * s,
            y - p.r.uniform(0, 10) * s,
            s * (20 + 62 * math.sin(math.pi * (k + 0.7) / (n + 0.4)) ** 1.5 * p.r.uniform(0.7, 1.15)),
        )
        for k in range(n)
    ]
    d = ''.join(oval(X, Y - r * 0.55, r * 1.1, r * 0.9) for X, Y, r in B)
    base = box(x - 400 * s, y - 400 * s, 800 * s, 400 * s + 8 * s)
    with p.group(blur=4), p.group(clip=base):
        with p.group(blur=4, op=0.95):
            p.path(d, '#c3d3dd')
        for X, Y, r in sorted(B, key=lambda b: b[2]):  # each puff: lit above left, blue-grey below right
            with p.group(blur=4):
                p.path(
                    oval(X, Y - r * 0.62, r, r * 0.82),
                    p.rad((0, '#fffdf2'), (0.55, '#fdf3e0/.95'), (1, '#c9d7df/0'), at=(0.36, 0.3, 0.72)),
                )
        with p.group(blur=10, op=0.5):
            p.path(oval(x + 20 * s, y + 6 * s, 190 * s, 16 * s), '#9fb6c8')


def hill(p, pts, c, bottom, haze='#dfe9d8', top=0.25):
    d = smooth(pts) + f'L{pts[-1][0]} {bottom}L{pts[0][0]} {bottom}Z'
    p.path(d, p.lin((0, lt(c, top)), (0.35, c), (1, mix(c, haze, 0.45))))
    return d


def water(p, d, far='#d5e6dc', near='#3f8aa0'):
    p.path(d, p.lin((0, far), (0.25, mix(far, near, 0.35)), (1, near)))
    p.texture(d, 'rippleD', 0.5)
    p.texture(d, 'ripple', 0.55)


def meadow(p, d, far='#b9c87a', near='#5d8f3e'):
    p.path(d, p.lin((0, far), (0.3, mix(far, near, 0.55)), (1, near)))
    p.texture(d, 'meadowD', 0.42)
    p.texture(d, 'meadowL', 0.26)


def turf(p, inside, y0, y1, n, size=(7, 30), cols=None):
    """tufts over the ground, sorted back to front, larger towards the viewer; inside(x, y) says where grass grows"""
    P = sorted((y0 + (y1 - y0) * p.r.random() ** 0.8, p.r.uniform(0, W)) for _ in range(n))
    for y, x in P:
        if inside(x, y):
            k = (y - y0) / (y1 - y0)
            blades(p, x, y, size[0] + (size[1] - size[0]) * k, 5, 0.55, cols or ('#4a7a38', '#7fa548', '#b5c962'), 0.10)


def along(points, y):
    """where a line of points, sorted by y, is at that height; none beyond its ends"""
    for a, b in zip(points, points[1:]):
        if a[1] <= y <= b[1]:
            return a[0] + (b[0] - a[0]) * (y - a[1]) / (b[1] - a[1])


def path(p, left, right):
    """a sandy path between two edges, given from far to near. Returns a function that tells whether a point lies on it"""
    outline = smooth(left) + 'L' + smooth(right[::-1])[1:] + 'Z'
    with p.group(blur=10, op=0.55):
        p.path(outline, '#6a6a36')
    p.path(outline, p.lin((0, '#e8d09e'), (0.5, '#d9b982'), (1, '#bf9562')))
    p.texture(outline, 'rough', 0.28)
    p.texture(outline, 'meadowD', 0.22)
    far, near = left[0][1], left[-1][1]

    def on_path(x, y):
        a, b = along(left, y), along(right, y)
        return a is not None and b is not None and a < x < b

    with p.group(clip=outline):
        for _ in range(300):  # pebbles
            y = p.r.uniform(far + 20, near)
            k = (y - far) / (near - far)
            x, s = p.r.uniform(along(left, y), along(right, y) or W), p.r.uniform(5, 20) * (0.35 + k)
            p.path(oval(x + 3 * k, y + s * 0.35, s * 1.1, s * 0.5), '#7c5a34', 'opacity=".4"')
            tone = p.lin((0, p.r.choice(('#f1e2c0', '#ddd4c3', '#d2bd98'))), (1, '#9e8056'))
            p.path(oval(x, y, s, s * 0.48), tone, 'opacity=".8"')
    return on_path


def verge(p, points):
    """grass that grows over the edge of a path"""
    far, near = points[0][1], points[-1][1]
    for a, b in zip(points, points[1:]):
        for _ in range(int(math.hypot(b[0] - a[0], b[1] - a[1]) / 5)):
            t = p.r.random()
            x, y = a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t
            k = (y - far) / (near - far)
            blades(p, x + p.r.gauss(0, 9 + 12 * k), y + 6, 13 + 22 * k, 4, 0.6, ('#5c8340', '#8aa84c', '#bcc566'))


def straws(p, x0, x1, y, n, L=60, hang=0):
    """loose straw on an edge; hang > 0: down over it"""
    for _ in range(n):
        x = p.r.uniform(x0, x1)
        a = p.r.gauss(math.pi / 2 if hang else 0, 0.5)
        q = L * p.r.uniform(0.4, 1)
        u, v = math.cos(a) * q, math.sin(a) * q
        if hang:
            v = abs(v) * hang
        p.line(
            f'M{x:.0f} {y+p.r.uniform(-8, 8):.0f}q{u*.2:.0f} {v*.3-6:.0f} {u:.0f} {v:.0f}',
            ramp(STRAW, p.r.uniform(0.15, 1)),
            p.r.uniform(2.4, 4),
        )


# ================================================================ perspective
def into(pt, k, eye=(1366, 640)):
    """the same point further back: k = 1 here, 0 at the vanishing point"""
    return eye[0] + (pt[0] - eye[0]) * k, eye[1] + (pt[1] - eye[1]) * k


# ================================================================ things of wood and cloth that any scene can use
def limb(p, pts, w0, w1, c='#7a5a42'):
    """a trunk or branch along a curve, w0 wide at its start and w1 at its end"""
    P = []
    for i in range(len(pts) - 1):
        a, b, e, f = pts[max(0, i - 1)], pts[i], pts[i + 1], pts[min(len(pts) - 1, i + 2)]
        for k in range(8):
            t = k / 8
            P.append(
                tuple(
                    0.5
                    * (
                        2 * b[j]
                        + (e[j] - a[j]) * t
                        + (2 * a[j] - 5 * b[j] + 4 * e[j] - f[j]) * t * t
                        + (3 * b[j] - a[j] - 3 * e[j] + f[j]) * t**3
                    )
                    for j in (0, 1)
                )
            )
    P.append(pts[-1])
    n = len(P) - 1
    A, B, S = [], [], []
    for i, (x, y) in enumerate(P):
        u, v = P[max(0, i - 1)], P[min(n, i + 1)]
        L = math.hypot(v[0] - u[0], v[1] - u[1]) or 1
        nx, ny = -(v[1] - u[1]) / L, (v[0] - u[0]) / L
        w = (w0 + (w1 - w0) * i / n) / 2 * p.r.uniform(0.95, 1.05)
        A.append((x + nx * w, y + ny * w))
        B.append((x - nx * w, y - ny * w))
        S.append((nx * w, ny * w))
    d = smooth(A) + 'L' + smooth(B[::-1])[1:] + 'Z'
    sgn = 1 if sum(a * SUN[0] + b * SUN[1] for a, b in S) > 0 else -1
    p.path(d, c)
    p.texture(d, 'rough', 0.55)
    with p.group(clip=d):
        p.line(
            smooth([(x - sgn * a * 0.8, y - sgn * b * 0.8) for (x, y), (a, b) in zip(P, S)]),
            dk(c, 0.75),
            (w0 + w1) * 0.32,
            0.6,
            'filter="url(#b4)"',
        )
        p.line(
            smooth([(x + sgn * a * 0.75, y + sgn * b * 0.75) for (x, y), (a, b) in zip(P, S)]),
            lt(c, 0.6),
            (w0 + w1) * 0.12,
            0.6,
            'filter="url(#b4)"',
        )
        for _ in range(int(w0 / 7)):  # furrows of the bark
            k = p.r.uniform(-0.8, 0.8)
            i = p.r.randrange(0, max(1, n - 6))
            p.line(
                smooth([(x + a * k, y + b * k) for (x, y), (a, b) in list(zip(P, S))[i : i + p.r.randint(4, 9)]]),
                dk(c, 0.65),
                3,
                0.5,
            )
    return d


def picket(p, x, base, w, h, c='#eee6d4'):
    """one paling of a fence"""
    d = poly(((x, base), (x, base - h + w * 0.6), (x + w / 2, base - h), (x + w, base - h + w * 0.6), (x + w, base)))
    p.shadow(d, 4, 0.35, 5, 4)
    p.path(d, p.lin((0, lt(c, 0.5)), (0.3, c), (1, dk(c, 0.24)), to=(1, 0)))
    p.texture(d, 'grainV', 0.26)


def fence(p, pts, h=130, w=30, gap=22, c='#eee6d4'):
    """palings along a ground line of points, two rails behind them"""
    Y = lambda x: next(
        (a[1] + (b[1] - a[1]) * (x - a[0]) / (b[0] - a[0]) for a, b in zip(pts, pts[1:]) if a[0] <= x <= b[0]), pts[-1][1]
    )
    for k in (0.30, 0.72):
        wood(p, poly([(x, y - h * k - 8) for x, y in pts] + [(x, y - h * k + 8) for x, y in pts[::-1]]), dk(c, 0.16), 'H', 0.25)
    x = pts[0][0]
    while x < pts[-1][0] - w:
        picket(p, x, Y(x) + p.r.uniform(-2, 3), w, h * p.r.uniform(0.97, 1.03), c)
        x += w + gap


def barrel(p, x, y, w, h, c='#8a5a38'):
    """x: centre, y: foot"""
    d = f'M{x-w*.42} {y-h}Q{x-w*.58} {y-h/2} {x-w*.42} {y}Q{x} {y+w*.13} {x+w*.42} {y}Q{x+w*.58} {y-h/2} {x+w*.42} {y-h}Z'
    p.shadow(oval(x + w * 0.2, y + 4, w * 0.62, w * 0.12), 10, 0.6, 0, 0)
    p.path(d, p.lin((0, dk(c, 0.3)), (0.28, lt(c, 0.3)), (0.6, c), (1, dk(c, 0.55)), to=(1, 0)))
    p.texture(d, 'grainV', 0.6)
    with p.group(clip=d):
        for k in (-0.32, -0.19, -0.05, 0.09, 0.22, 0.33):
            p.line(f'M{x+w*k} {y-h}Q{x+w*k*1.35} {y-h/2} {x+w*k} {y+20}', dk(c, 0.65), 3, 0.55)
        for k in (0.14, 0.34, 0.70, 0.90):
            e = w * 0.13
            p.line(f'M{x-w*.6} {y-h+h*k-e*.3}Q{x} {y-h+h*k+e} {x+w*.6} {y-h+h*k-e*.3}', '#4b4a50', h * 0.055)
            p.line(f'M{x-w*.6} {y-h+h*k-e*.3-3}Q{x} {y-h+h*k+e-3} {x+w*.6} {y-h+h*k-e*.3-3}', '#b9bcbf', 2.5, 0.6)
    p.path(oval(x, y - h, w * 0.42, w * 0.12), lt(c, 0.12))
    p.path(oval(x, y - h + 3, w * 0.36, w * 0.09), p.lin((0, dk(c, 0.45)), (1, lt(c, 0.1))))
    p.texture(oval(x, y - h + 3, w * 0.36, w * 0.09), 'grainH', 0.5)


def crate(p, x, y, w, h, c='#b5834f', part='back', slats=3):
    """x, y: upper left of the front. Paint the back, then the items, then part='front' in a later picture"""
    if part == 'back':
        p.shadow(oval(x + w * 0.56, y + h, w * 0.62, 20), 10, 0.6, 0, 4)
        q = 34
        d = poly(((x + q, y - q), (x + w - q * 0.4, y - q), (x + w, y), (x, y)))
        p.path(d, dk(c, 0.62))
        wood(p, box(x + q * 0.7, y - q - 8, w - q, 34), dk(c, 0.22))
        p.path(box(x, y, w, h), dk(c, 0.7))
        return
    g = h / slats
    for k in range(slats):
        d = box(x, y + k * g + 3, w, g - 9, 3)
        p.shadow(d, 4, 0.5, 3, 6)
        wood(p, d, mix(c, lt(c, 0.3), p.r.random() * 0.6))
    for a in (x + 4, x + w - 38):
        d = box(a, y - 6, 34, h + 8, 3)
        wood(p, d, lt(c, 0.08), 'V')
        [p.path(oval(a + 17, y + k * g + g / 2, 4, 4), p.rad((0, '#d9d6cf'), (1, '#4a4548'))) for k in range(slats)]


def wheel(p, x, y, r, c='#8f5a34', spokes=10):
    ring = lambda a, b: oval(x, y, a, a) + oval(x, y, b, b)
    p.shadow(oval(x + 10, y + r, r * 0.7, 16), 10, 0.7, 0, 0)
    for k in range(spokes):
        a = 2 * math.pi * k / spokes + 0.2
        u, v = math.cos(a), math.sin(a)
        q = r * 0.055
        d = poly(
            (
                (x - v * q * 1.3, y + u * q * 1.3),
                (x + u * r * 0.86 - v * q, y + v * r * 0.86 + u * q),
                (x + u * r * 0.86 + v * q, y + v * r * 0.86 - u * q),
                (x + v * q * 1.3, y - u * q * 1.3),
            )
        )
        p.shadow(d, 4, 0.5, 5, 7)
        wood(p, d, c, 'H', 0.4)
    for a, b, t, fill in ((r, r * 0.94, 0, ('#8d8b90', '#3f3c44')), (r * 0.95, r * 0.80, 1, (lt(c, 0.25), dk(c, 0.35)))):
        d = ring(a, b)
        p.path(d, p.lin((0, fill[0]), (1, fill[1]), to=(0.6, 1)), 'fill-rule="evenodd"')
    p.line(oval(x, y, r * 0.81, r * 0.81), dk(c, 0.7), 3, 0.7)
    p.line(oval(x - 1, y - 1, r * 0.93, r * 0.93), lt(c, 0.6), 2, 0.6)
    p.path(oval(x, y, r * 0.2, r * 0.2), p.rad((0, lt(c, 0.4)), (1, dk(c, 0.5)), at=(0.35, 0.3, 0.8)))
    p.path(oval(x, y, r * 0.09, r * 0.09), p.rad((0, '#d9d6cf'), (1, '#4a4548'), at=(0.35, 0.3, 0.8)))


def gingham(p, q, c='#c4483c', base='#f6eddb', n=(13, 6)):
    """a checked blanket between four corners (top left, top right, bottom right, bottom left)"""
    at = lambda u, v: tuple((q[0][i] * (1 - u) + q[1][i] * u) * (1 - v) + (q[3][i] * (1 - u) + q[2][i] * u) * v for i in (0, 1))
    edge = (
        [at(k / n[0], 0) for k in range(n[0])]
        + [at(1, k / n[1]) for k in range(n[1])]
        + [at(1 - k / n[0], 1) for k in range(n[0])]
        + [at(0, 1 - k / n[1]) for k in range(n[1])]
    )
    d = smooth([(x + p.r.uniform(-5, 5), y + p.r.uniform(-4, 4)) for x, y in edge], True)
    p.shadow(d, 10, 0.55, 8, 12)
    p.path(d, base)
    with p.group(clip=d):
        for k in range(0, n[0], 2):
            p.path(
                poly((at(k / n[0], -0.1), at((k + 1) / n[0], -0.1), at((k + 1) / n[0], 1.1), at(k / n[0], 1.1))), c, 'opacity=".5"'
            )
        for k in range(0, n[1], 2):
            p.path(
                poly((at(-0.1, k / n[1]), at(1.1, k / n[1]), at(1.1, (k + 1) / n[1]), at(-0.1, (k + 1) / n[1]))), c, 'opacity=".5"'
            )
        for _ in range(5):
            u = p.r.uniform(0.05, 0.9)
            a, b = at(u, -0.1), at(u + p.r.uniform(-0.15, 0.15), 1.1)
            p.line(poly((a, b), False), '#3a1a20', 26, 0.16, 'filter="url(#b10)"')
            p.line(poly(((a[0] - 22, a[1]), (b[0] - 22, b[1])), False), '#fff8e8', 16, 0.3, 'filter="url(#b10)"')
    p.texture(d, 'cloth', 0.24)
    p.line(d, dk(base, 0.35), 2.5, 0.6)
