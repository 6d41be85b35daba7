"""What stands in the snow. x, y: the middle of the front foot."""
from land.buildings import *

SNOW = ('#7d95b4', '#a9bdd4', '#d3e0ec', '#f1f6fa', '#ffffff')


def mound(p, x, y, w, h):
    """wind has heaped the snow"""
    d = f'M{x-w/2} {y}C{x-w*.42} {y-h*.5} {x-w*.24} {y-h} {x-w*.04} {y-h}S{x+w*.36} {y-h*.5} {x+w/2} {y}Q{x} {y+h*.16} {x-w/2} {y}Z'
    p.path(d, p.lin((0, SNOW[4]), (0.5, SNOW[3]), (1, SNOW[2]), to=(0.35, 1)))
    with p.group(clip=d):
        with p.group(blur=10, op=0.75):
            p.path(f'M{x+w*.02} {y-h*.9}Q{x+w*.1} {y-h*.3} {x-w*.1} {y+h*.2}H{x+w}V{y-h}Z', SNOW[1])
        for _ in range(int(w / 9)):
            p.path(oval(x + p.r.gauss(-w * 0.1, w * 0.2), y - p.r.uniform(0.1, 0.9) * h, 2, 1.6), '#ffffff')


def snowman(p, x, y):
    for dy, r in ((0, 56), (-82, 43), (-146, 32)):
        p.path(oval(x, y - r * 0.86 + dy, r, r * 0.95), p.rad((0, '#ffffff'), (0.55, SNOW[3]), (1, SNOW[1]), at=(0.36, 0.3, 0.8)))
    for side in (-1, 1):  # twigs
        p.line(f'M{x+side*36} {y-128}q{side*36} -16 {side*62} -46m{-side*24} 22l{side*30} 4', '#6f4a34', 6)
    scarf = f'M{x-34} {y-150}Q{x} {y-128} {x+34} {y-150}L{x+36} {y-134}Q{x} {y-112} {x-36} {y-134}Z'
    tail = f'M{x+12} {y-132}L{x+34} {y-138}L{x+44} {y-76}L{x+20} {y-72}Z'
    for d in (tail, scarf):
        p.shadow(d, 4, 0.4, 2, 5)
        p.path(d, p.lin((0, '#e8634c'), (1, '#b23a34')))
    for dy in (-70, -92):
        p.path(oval(x - 4, y + dy, 5, 5), '#3a3038')
    for dx in (-12, 10):
        p.path(oval(x + dx, y - 184, 4.4, 5), '#2f262c')
    p.path(f'M{x-2} {y-176}l-34 8l34 6Z', p.lin((0, '#ffb050'), (1, '#d9661e')))
    hat = box(x - 24, y - 252, 48, 50, 6)
    p.path(oval(x, y - 202, 40, 10), '#3d3a4c')
    p.path(hat, p.lin((0, '#6a6780'), (0.4, '#4a475c'), (1, '#2f2c3c'), to=(1, 0)))
    p.path(box(x - 24, y - 216, 48, 11), '#d9533f')


def sledge(p, x, y):
    for dy, c in ((-22, '#8a5a3a'), (0, '#a8704a')):
        p.line(f'M{x-84} {y+dy}H{x+60}Q{x+98} {y+dy} {x+92} {y+dy-34}', dk(c, 0.3), 9)
        p.line(f'M{x-84} {y+dy-2}H{x+60}Q{x+94} {y+dy-2} {x+89} {y+dy-34}', c, 5)
    for k in range(4):
        q = poly(((x - 78, y - 44 + k * 11), (x + 58, y - 44 + k * 11), (x + 54, y - 35 + k * 11), (x - 84, y - 35 + k * 11)))
        wood(p, q, ('#d9533f', '#f3e6ca')[k % 2])


def observatory(p, x, y):
    """a round tower with a dome; the telescope looks out of its slit"""
    R, h = 170, 250
    round_wall(p, x, y, R, R - 10, h, ('#cfc6bb', '#b3b5b8', '#a89f9c'), n=10, row=32)
    with p.group(tf=f'translate({x - 40},{y + 92}) skewY(6)'):
        door(p, 0, 0, '#4f6f9a', 104, 168)
        p.path(box(-66, -2, 132, 14, 5), p.lin((0, '#d9cdb6'), (1, '#9c907c')))
    for dx in (-118, 74):
        with p.group(tf=f'translate({x + dx},{y - 92 + 66 * math.cos(dx / 110)}) skewY({-dx * .12:.0f})'):
            window(p, -20, -34, 40, 62, None, None)
    Y, r = y - h, R + 8
    dome = f'M{x-r} {Y}A{r} {r*DEPTH} 0 0 0 {x+r} {Y}C{x+r} {Y-r*1.15} {x-r} {Y-r*1.15} {x-r} {Y}Z'
    p.shadow(dome, 10, 0.5, 2, 22)
    p.path(dome, p.lin((0, '#8fc6c0'), (0.4, '#5f9fa4'), (1, '#2f5f74'), to=(1, 0.25)))
    with p.group(clip=dome):
        for k in range(-4, 5):  # seams of the copper
            p.line(f'M{x} {Y-r*.95}Q{x+k*r*.34} {Y-r*.5} {x+k*r*.27} {Y+r*.7}', '#2f5560', 4, 0.45)
        slit = f'M{x-64} {Y+r*.5}Q{x-78} {Y-r*.5} {x-26} {Y-r*.92}L{x+8} {Y-r*.92}Q{x-22} {Y-r*.4} {x-8} {Y+r*.56}Z'
        p.path(slit, p.lin((0, '#26324e'), (1, '#ffd98c')))
        p.line(slit, '#cfe6e0', 7)
        with p.group(blur=4):  # snow lies on its back
            p.path(f'M{x-r*.7} {Y-r*.52}Q{x} {Y-r*1.1} {x+r*.8} {Y-r*.4}Q{x+r*.3} {Y-r*.7} {x-20} {Y-r*.66}T{x-r*.7} {Y-r*.52}Z', '#ffffff', 'opacity=".95"')
    with p.group(tf=f'translate({x - 42},{Y - 20}) rotate(-62)'):
        tube = box(0, -22, 176, 44, 6)
        p.shadow(tube, 4, 0.5, 4, 8)
        p.path(tube, p.lin((0, '#f6ddA0'.lower()), (0.35, '#dca552'), (1, '#7a4a24')))
        for u in (40, 120):
            p.path(box(u, -25, 14, 50, 3), p.lin((0, '#fff0c8'), (1, '#8a5a2c')))
        p.path(oval(177, 0, 9, 23), p.lin((0, '#bfe2ee'), (1, '#4f7f9a')))


def ice(p, outline):
    """a frozen lake: pale, with the tracks of skates"""
    d = smooth(outline, True)
    X, Y = [x for x, _ in outline], [y for _, y in outline]
    p.path(d, p.lin((0, '#bfe0ec'), (0.5, '#dcf0f6'), (1, '#a9d0e2')), 'opacity=".86"')
    with p.group(clip=d):
        with p.group(blur=10):
            p.line(d, '#ffffff', 46, 0.9)
        with p.group(blur=24, op=0.6):
            for _ in range(7):
                p.path(oval(p.r.uniform(min(X), max(X)), p.r.uniform(min(Y), max(Y)), 110, 34), p.r.choice(('#ffffff', '#86b8d0')))
        for _ in range(34):  # arcs that somebody drew
            x, y, w = p.r.uniform(min(X), max(X)), p.r.uniform(min(Y), max(Y)), p.r.uniform(70, 210)
            p.line(f'M{x:.0f} {y:.0f}q{w/2:.0f} {p.r.uniform(-50, 50):.0f} {w:.0f} {p.r.uniform(-20, 20):.0f}', p.r.choice(('#ffffff', '#ffffff', '#7fb0c8')), p.r.uniform(2, 4), 0.7)
