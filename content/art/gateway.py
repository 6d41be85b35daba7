"""The gates of a region from near by, for the window that opens them: the arch, and one of the two wings that swing in it.

RegionGates.xml puts both before `gates/to_region_0` and so on, which `land/vista.py` paints.
"""
from baking.paint import *
from baking.panel import cut_corners
from baking.relief import relief
from baking.textures import CANVAS, premultiplied, write_texture
from land.buildings import STONE, clover
from PIL import Image

SIZE = 1022, 900
SIDE, TOP, SPRING, SILL = 50, 44, 330, 800  # of the way through
STORED = 0.62


def opening(grow=0, foot=SILL):
    a, b = SIDE - grow, SIZE[0] - SIDE + grow
    return f'M{a} {foot}V{SPRING}A{(b-a)/2} {SPRING-TOP+grow} 0 0 1 {b} {SPRING}V{foot}Z'


def arch():
    w, h = SIZE
    p = Pic((0, 0, w, h), 71)
    a, b = SIDE, w - SIDE
    wall = f'M0 {h}V0H{w}V{h}H{b}V{SPRING}A{(b-a)/2} {SPRING-TOP} 0 0 0 {a} {SPRING}V{h}Z'
    with p.group(clip=opening()):
        p.line(opening(), '#1a0c10', 44, 0.42, 'filter="url(#b10)"')
    p.path(wall, '#5a5148')
    with p.group(clip=wall):
        for row in range(17):
            x = -40 - row % 2 * 36
            while x < w:
                wide = p.r.uniform(66, 104)
                stone(p, x, row * 50 - 8, wide, 50, mix(p.r.choice(STONE), p.r.choice(STONE), p.r.random()))
                x += wide
    return p


def wedge_stones(p):
    """around the opening, one beside the other"""
    w = SIZE[0]
    a, b = w / 2 - SIDE, SPRING - TOP
    point = lambda t, out: (w / 2 - (a + out) * math.cos(t), SPRING - (b + out) * math.sin(t))
    n = 21
    for k in range(n):
        t, u = math.pi * k / n + 0.012, math.pi * (k + 1) / n - 0.012
        d = poly([point(t, 0), point((t + u) / 2, 0), point(u, 0), point(u, 44), point((t + u) / 2, 44), point(t, 44)])
        with relief(p, 20):
            p.path(d, mix('#d9cdb4', '#b9a888', p.r.random()))
    for x in (SIDE - 44, w - SIDE):
        for y in range(SPRING, SILL, 94):
            with relief(p, 20):
                p.path(box(x, y + 3, 44, 88, 8), mix('#d9cdb4', '#b9a888', p.r.random()))


def threshold(p):
    w, h = SIZE
    p.shadow(box(0, SILL, w, 20), 10, 0.6, 0, -10)
    p.path(box(0, SILL, w, h - SILL), p.lin((0, '#efe2c6'), (1, '#b7a484')))
    for k in range(-4, 5):  # flagstones run towards the way
        p.line(f'M{w/2+k*118:.0f} {SILL}L{w/2+k*140:.0f} {h}', '#7a6a54', 4, 0.6)
    p.line(f'M0 {SILL+40}H{w}', '#7a6a54', 4, 0.5)
    p.texture(box(0, SILL, w, h - SILL), 'plaster', 0.25)
    p.path(oval(w / 2, SILL + 40, 420, 60), p.rad((0, '#fff3c8/.7'), (1, '#fff3c8/0')))
    p.line(f'M0 {SILL+2}H{w}', '#fff6dc', 4, 0.8)


def framed_arch():
    w, h = SIZE
    p = arch()
    wedge_stones(p)
    threshold(p)
    vine(p, [(26, 700), (30, 520), (24, 360), (60, 200), (150, 90), (290, 40)], 58)
    vine(p, [(1000, 420), (990, 300), (940, 170), (850, 84), (760, 46)], 54)
    p.path(box(0, 0, w, 80), p.lin((0, '#1a0c10/.5'), (1, '#1a0c10/0')))  # of the window's frame
    return cut_corners(p.image(), SIZE, lower=False)


def wing():
    """the left one"""
    w, h = SIZE
    p = Pic((0, 0, w, h), 72)
    d = opening()
    boards(p, d, SIDE, w - SIDE, '#9a6240', 78, y=(TOP, SILL))
    with p.group(clip=d):
        p.line(d, '#2a1418', 60, 0.6, 'filter="url(#b10)"')
        for y in (250, 640):
            p.shadow(box(0, y, w, 44), 10, 0.5, 3, 9)
            with relief(p, 24):
                p.path(box(0, y, w, 44), '#6a6870')
            for x in range(82, w, 78):
                p.path(oval(x, y + 22, 11, 11), p.rad((0, '#f0eeea'), (1, '#4a4548'), at=(0.35, 0.3, 0.8)))
        x, y = w / 2, 452
        p.shadow(oval(x, y, 150, 150), 10, 0.6, 6, 14)
        with relief(p, 30):
            p.path(oval(x, y, 150, 150), '#e2ab3e')
        p.path(oval(x, y, 118, 118), p.lin((0, '#b98226'), (1, '#f2cb66')))
        clover(p, x, y, 86, '#5fa544', False)
        p.line(f'M{x} {TOP}V{SILL}', '#1c0c10', 9, 0.85)
    return p.image().crop((SIDE, 0, w // 2, h))


def bake(folder):
    (folder / 'gates').mkdir()
    for name, image in ('arch', framed_arch()), ('wing', wing()):
        stored = image.resize([round(side * STORED) for side in image.size], Image.LANCZOS)
        write_texture(folder / f'gates/{name}.tex', premultiplied(stored), screen=round(CANVAS * STORED))
