"""What the young goat of the desert city has left behind: a collection."""
import math

from baking.paint import *
from baking.relief import relief
from desert_life import soft
from figures.brush import ribbon
from things import painted

GOLD = '#e6ae40'


def bite(x, y, r):
    """where teeth have been: three round notches, as a path to cut out"""
    return ''.join(oval(x + a * r, y + b * r, r * 0.62, r * 0.62) for a, b in ((-0.6, 0.5), (0, 0), (0.66, -0.36)))


def without(p, d, holes):
    """a mask: d, but for the holes"""
    return p._define(f'<mask id="%s"><path d="{d}" fill="#fff"/><path d="{holes}" fill="#000"/></mask>')


@painted
def goat_bell(p):
    with relief(p, 60, 0.6, 0.6):
        p.line('M300 250Q300 60 500 60Q700 60 700 250', '#a83a44', 60)
    for k in range(9):
        a = math.pi * (k + 0.5) / 9
        p.path(oval(500 - math.cos(a) * 200, 252 - math.sin(a) * 190, 13, 13), '#f6d27a')
    body = 'M500 200C640 200 690 320 710 500Q730 700 830 790Q500 880 170 790Q270 700 290 500C310 320 360 200 500 200Z'
    with relief(p, 40):
        p.path(oval(500, 850, 80, 84), '#a8742c')
    with relief(p, 330, 0.6, 0.6):
        p.path(body, p.lin((0, lt(GOLD, 0.4)), (0.35, GOLD), (0.75, dk(GOLD, 0.3)), (1, GOLD), to=(1, 0.1)))
    with p.group(clip=body):
        for y, w in ((420, 16), (690, 22), (730, 10)):
            p.line(f'M150 {y}Q500 {y+90} 850 {y}', '#8a5a1c', w)
        for k in range(7):
            x, y = 290 + k * 70, 590 + 40 * math.sin(math.pi * (k + 0.5) / 7)
            p.path(poly(((x - 26, y), (x, y - 36), (x + 26, y), (x, y + 36))), '#a83a44')
    soft(p, ribbon([(390, 290, 8), (350, 500, 40), (300, 700, 10)]), '#fff8e0', 0.8)


@painted
def chewed_rope(p):
    pts = [(180, 720), (330, 860), (600, 840), (780, 650), (700, 420), (450, 380), (330, 540), (480, 690), (700, 600), (830, 360), (760, 130)]
    for c, w in (('#8a5a34', 92), ('#d9a868', 80)):
        p.line(smooth(pts), c, w)
    curve = smooth(pts)
    p.line(curve, '#fff0cc', 18, 0.6, 'transform="translate(-16,-16)"')
    n = 60
    for k in range(n):  # its strands
        t = k / n * (len(pts) - 1)
        i = int(t)
        (x0, y0), (x1, y1) = pts[i], pts[i + 1]
        x, y, a = x0 + (x1 - x0) * (t - i), y0 + (y1 - y0) * (t - i), math.atan2(y1 - y0, x1 - x0) + 0.9
        p.line(f'M{x-math.cos(a)*34:.0f} {y-math.sin(a)*34:.0f}Q{x+8:.0f} {y:.0f} {x+math.cos(a)*34:.0f} {y+math.sin(a)*34:.0f}', '#8a5a34', 9, 0.75)
    for x, y, a0 in ((180, 720, 2.5), (760, 130, -1.9)):
        for k in range(11):  # frayed where she chewed
            a = a0 + (k - 5) * 0.16
            L = p.r.uniform(90, 150)
            with relief(p, 16):
                p.path(ribbon([(x, y, 22), (x + math.cos(a) * L * 0.6, y + math.sin(a) * L * 0.6, 13), (x + math.cos(a + 0.2) * L, y + math.sin(a + 0.2) * L, 3)]), p.r.choice(('#d9a868', '#c08a50', '#f0c88c')))


@painted
def nibbled_map(p):
    """of the moon"""
    sheet = 'M120 170Q500 90 890 190L850 850Q500 770 150 880Z'
    with p.group():
        p.add(f'<g mask="{without(p, sheet, bite(850, 760, 120) + bite(150, 300, 90))}">')
        with relief(p, 60, 0.45, 0.5):
            p.path(sheet, '#f4e2b8')
        p.path(oval(500, 490, 270, 270), '#2f4a86')
        p.path(oval(500, 490, 236, 236), p.rad((0, '#fffbe8'), (0.7, '#e8dcc0'), (1, '#b8a890'), at=(0.4, 0.36, 0.7)))
        for x, y, r in ((430, 420, 54), (570, 530, 70), (470, 610, 40), (590, 390, 30), (390, 540, 26)):
            p.path(oval(x, y, r, r * 0.9), '#b0a088')
            p.path(oval(x + 5, y + 6, r * 0.84, r * 0.74), '#d8ccb0')
        p.line('M230 640Q340 700 430 600T640 460', '#c23a3a', 13, 1, 'stroke-dasharray="26 24"')
        p.line('M620 420l60 70m0 -70l-60 70', '#c23a3a', 18)
        for x, y in ((210, 260), (800, 300), (780, 700), (240, 800)):
            p.path('M0 -34Q4 -4 34 0Q4 4 0 34Q-4 4 -34 0Q-4 -4 0 -34Z', '#c8903c', f'transform="translate({x},{y})"')
        p.texture(sheet, 'plaster', 0.25)
        p.add('</g>')


@painted
def bitten_hat(p):
    """a camel took the other half"""
    brim = oval(500, 650, 430, 150)
    p.add(f'<g mask="{without(p, box(0, 0, 1000, 1000), bite(890, 650, 150) + oval(980, 600, 120, 140))}">')
    with relief(p, 90, 0.6, 0.5):
        p.path(brim, '#e6c070')
    crown = 'M250 640Q260 300 400 260Q500 300 600 256Q740 300 750 640Q500 740 250 640Z'
    with relief(p, 300, 0.55, 0.5):
        p.path(crown, '#eccb80')
    for d in (brim, crown):
        with p.group(clip=d):
            for k in range(26):  # plaited straw
                y = 240 + k * 24
                p.line(f'M40 {y}Q500 {y+110} 960 {y}', '#a87a34', 5, 0.45)
            for k in range(30):
                x = 60 + k * 32
                p.line(f'M{x} 230L{x+40} 820', '#fff0c0', 4, 0.4)
    with p.group(clip=crown):
        p.line('M220 560Q500 680 780 560', '#2f8a94', 84)
        p.line('M220 520Q500 640 780 520', '#f6e6c4', 9)
    p.add('</g>')


@painted
def goat_collar(p):
    """with the sign of her herd"""
    with relief(p, 80, 0.6, 0.6):
        p.line(oval(500, 400, 330, 250), '#b83a44', 110)
    for k in range(20):
        a = k * 0.314
        x, y = 500 + math.cos(a) * 330, 400 + math.sin(a) * 250
        p.path(poly(((x - 20, y), (x, y - 24), (x + 20, y), (x, y + 24))), ('#f6cc5a', '#3f9aa0')[k % 2])
    with relief(p, 30, 0.6, 0.8):
        p.line(oval(500, 690, 34, 40), GOLD, 18)
    with relief(p, 200, 0.6, 0.6):
        p.path(oval(500, 820, 130, 130), GOLD)
    p.line(oval(500, 820, 104, 104), '#9a6420', 9, 0.8)
    p.path(poly([(500 + math.sin(k * 0.6283) * (78 if k % 2 == 0 else 34), 822 - math.cos(k * 0.6283) * (78 if k % 2 == 0 else 34)) for k in range(10)]), '#8a5218')
