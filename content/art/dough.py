"""What comes out of a pot when somebody takes too much yeast."""
from baking.paint import *
from baking.relief import relief

DOUGH, COPPER = '#f0d29a', '#c8703c'


def lid(p, c=COPPER):
    """of a pot, seen from its edge; its middle is 0, 0"""
    with relief(p, 40, 0.5, 0.7):
        p.path(smooth([(-150, 6), (-120, -26), (0, -48), (120, -26), (150, 6), (0, 20)], True), c)
        p.path(oval(0, -58, 24, 17), '#5a3a34')


def swell(p, x, y, bulges):
    """one soft mass, whose bulges are given by their middle, size and turn"""
    shapes = []
    for u, v, a, b, turn in bulges:
        t = math.radians(turn)
        ring = [(a * math.cos(k * 0.785) * p.r.uniform(0.95, 1.05), b * math.sin(k * 0.785) * p.r.uniform(0.95, 1.05)) for k in range(8)]
        shapes.append(smooth([(x + u + m * math.cos(t) - n * math.sin(t), y + v + m * math.sin(t) + n * math.cos(t)) for m, n in ring], True))
    with relief(p, 150, 0.55, 0.8, '#9a6234', '#fffdf2'):
        for d in shapes:
            p.path(d, DOUGH)
    for d, (u, v, a, b, _) in zip(shapes, bulges):  # each lies on the one before it
        with p.group(clip=''.join(shapes)):
            p.line(d, '#9a6234', 13, 0.34, 'filter="url(#b4)" transform="translate(2,6)"')
        p.path(d, p.rad((0, lt(DOUGH, 0.62)), (0.6, f'{lt(DOUGH, 0.3)}/.85'), (1, f'{DOUGH}/.2'), at=(0.4, 0.32, 0.66)))


def risen(p, x, y):
    """x, y: the foot of the pot on the stove; it runs over the edge and down to the floor"""
    p.path(oval(x + 150, y + 486, 230, 26), '#1c1020', 'opacity=".6" filter="url(#b10)"')
    p.path(oval(x + 10, y, 150, 16), '#1c1020', 'opacity=".6" filter="url(#b4)"')
    pot = f'M{x-136} {y-158}H{x+136}L{x+118} {y-12}Q{x} {y+14} {x-118} {y-12}Z'
    with relief(p, 150, 0.55, 0.7):
        p.path(pot, COPPER)
    p.line(f'M{x-132} {y-116}q-44 2 -38 42q4 20 38 16', '#5a3a34', 15)
    swell(p, x, y, [
        (10, -262, 176, 104, 0), (-96, -206, 92, 62, -8), (40, -222, 118, 74, 4), (128, -196, 84, 76, 14), (-112, -136, 44, 62, 8), (-20, -150, 92, 34, -7), (78, -136, 50, 62, 0), (150, -112, 66, 84, -4),
        (214, 10, 60, 70, 10), (140, 16, 74, 70, -6), (228, 150, 54, 84, 8), (150, 110, 84, 78, 6), (222, 300, 62, 92, -8), (166, 214, 86, 82, -6), (150, 330, 70, 84, 6),
        (300, 452, 96, 40, 4), (60, 458, 120, 40, -4), (126, 424, 104, 54, -8), (230, 430, 112, 58, 6),
    ])  # fmt: skip
    with p.group(tf=f'translate({x-4},{y-352}) rotate(-13)'):
        p.path(oval(10, 26, 130, 16), '#8a5a30', 'opacity=".5" filter="url(#b4)"')
        lid(p)
