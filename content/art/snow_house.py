"""By the hearth of the farmhouse in the snow. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.stage import CLOSE_UP, HEIGHT, WIDTH, Piece, bake_scene

from eastern import CEDAR
from furniture import BRASS, stud

FULL = (0, 0, WIDTH, HEIGHT)
SOOT, STRAW_MAT, IRON = '#5a3c30', '#c9b070', '#3c3a40'
FLOOR = 1130
HEARTH = dict(x=660, far=1400, near=1600, half=330)
CHEST = dict(x=980, y=1640, w=330, h=200)


def walls(p):
    d = box(0, 0, WIDTH, FLOOR)
    boards(p, d, 0, WIDTH, '#7a5240', 88, y=(0, FLOOR), vary=0.12)
    p.path(d, p.rad((0, '#ffcf80/.42'), (0.5, '#a8602c/.12'), (1, '#140a10/.72'), at=(0.46, 0.86, 0.85)))
    for side in (-1, 1):  # rafters, black with smoke
        for k in (0, 1):
            a, b = (710 + side * (60 + k * 150), -40), (710 + side * (470 + k * 300), 470)
            q = poly(((a[0] - 30, a[1]), (a[0] + 30, a[1]), (b[0] + 30, b[1]), (b[0] - 30, b[1])))
            p.shadow(q, 10, 0.6, 10, 16)
            wood(p, q, dk(SOOT, 0.15), 'V')
    for y, h in ((400, 76), (FLOOR - 40, 44)):
        p.shadow(box(-20, y, WIDTH + 40, h), 10, 0.6, 0, 18)
        wood(p, box(-20, y, WIDTH + 40, h), SOOT)
    for x in (30, 640, 1340):
        p.shadow(box(x, 470, 56, FLOOR - 470), 10, 0.5, 12, 0)
        wood(p, box(x, 470, 56, FLOOR - 470), lt(SOOT, 0.06), 'V')


def window(p):
    """evening and snow outside"""
    x, y, w, h = 140, 560, 440, 380
    p.shadow(box(x - 24, y - 24, w + 48, h + 48), 10, 0.6, 8, 10)
    wood(p, box(x - 24, y - 24, w + 48, h + 48, 4), CEDAR)
    with p.group(clip=box(x, y, w, h)):
        p.path(box(x, y, w, h), p.lin((0, '#27346e'), (0.5, '#6f78b8'), (0.75, '#e0a8a4'), (1, '#b9c4ea')))
        p.path(smooth([(x - 20, y + 230), (x + 110, y + 120), (x + 190, y + 190), (x + 300, y + 90), (x + 470, y + 230)]) + f'V{y+h}H{x-20}Z', p.lin((0, '#f6d4cc'), (0.4, '#9aa4d8'), (1, '#c9d0f0')))
        p.path(smooth([(x - 20, y + 280), (x + 150, y + 250), (x + 330, y + 280), (x + 470, y + 256)]) + f'V{y+h}H{x-20}Z', p.lin((0, '#f4f6ff'), (1, '#9fb0dc')))
        for u, s in ((90, 1.0), (360, 1.3)):
            for k in range(4):
                v = y + 300 - k * 34 * s
                p.path(poly(((x + u, v - 62 * s), (x + u + (44 - k * 8) * s, v), (x + u - (44 - k * 8) * s, v))), p.lin((0, '#e6ecff'), (0.5, '#3c6480'), (1, '#24445c')))
        for _ in range(90):
            s = p.r.uniform(2, 6)
            p.path(oval(x + p.r.uniform(0, w), y + p.r.uniform(0, h), s, s), '#ffffff', f'opacity="{p.r.uniform(.5,1):.2f}"')
    for k in (1, 2, 3):
        wood(p, box(x + w * k / 4 - 6, y, 12, h), lt(CEDAR, 0.1), 'V')
    wood(p, box(x, y + h * 0.48, w, 12), lt(CEDAR, 0.1))
    d = smooth([(x, y + h), (x + 60, y + h - 26), (x + 200, y + h - 38), (x + 340, y + h - 22), (x + w, y + h)]) + 'Z'
    p.path(d, p.lin((0, '#ffffff'), (1, '#b9c6ec')))
    wood(p, box(x - 40, y + h + 10, w + 80, 28, 4), lt(CEDAR, 0.2))


def step_chest(p):
    """stairs with drawers in them"""
    foot, c = FLOOR + 60, '#8a4c34'
    for k, top in enumerate((980, 830, 680, 530)):
        x = 760 + k * 150
        d = box(x, top, WIDTH - x + 20, foot - top)
        p.shadow(d, 10, 0.5, -8, 4)
        wood(p, d, mix(c, lt(c, 0.2), k / 4))
        wood(p, box(x - 12, top - 10, 190 if k < 3 else 300, 24, 3), lt(c, 0.3))
        for j in range(int((foot - top) / 150)):
            y = top + 26 + j * 150
            face = box(x + 12, y, 126, 112, 4)
            p.shadow(face, 4, 0.4, 3, 5)
            wood(p, face, mix(c, '#a8643c', 0.5))
            for u in (x + 24, x + 126):
                p.path(box(u - 8, y + 6, 16, 16, 2), IRON)
            p.line(f'M{x+52} {y+52}q23 26 46 0', dk(IRON, 0.2), 7)
            stud(p, x + 52, y + 50, 7, '#6a6468')
            stud(p, x + 98, y + 50, 7, '#6a6468')


def ground(p):
    """straw mats around the hearth"""
    r = p.r
    d = box(0, FLOOR, WIDTH, HEIGHT - FLOOR)
    p.path(d, p.lin((0, '#a88c54'), (0.4, '#d2b876'), (1, '#9c7f4c')))
    p.texture(d, 'grainH', 0.34)
    p.texture(d, 'cloth', 0.3)
    eye = (700, 520)
    across = lambda x, y: eye[0] + (x - eye[0]) * (y - eye[1]) / (HEIGHT - eye[1])
    with p.group(clip=d):
        for x in (-500, 140, 1260, 1900):
            seam = poly(((across(x, FLOOR), FLOOR), (across(x, HEIGHT), HEIGHT)), False)
            for width, tone in ((34, '#23345c'), (26, '#34508a'), (4, '#8fa4cc')):
                p.line(seam, tone, width)
    for y in (1290, 1760):
        p.line(f'M0 {y}H{WIDTH}', '#23345c', 22)
        p.line(f'M0 {y}H{WIDTH}', '#34508a', 15)
    for x, y, w, c in ((250, 1560, 230, '#3f5a8f'), (1130, 1500, 230, '#a8443c'), (560, 1850, 260, '#6f4a7c')):
        q = smooth([(x - w / 2, y + 26), (x - w * 0.42, y - 34), (x, y - 44), (x + w * 0.42, y - 34), (x + w / 2, y + 26), (x, y + 44)], True)
        p.shadow(q, 10, 0.6, 6, 14)
        cloth(p, q, c, 30)
        p.line(f'M{x-w*.14} {y-6}l{w*.28} 8M{x-w*.1} {y+6}l{w*.2} -14', lt(c, 0.6), 5, 0.8)


def pit(p):
    x, far, near, half = HEARTH.values()
    a = half * 0.82
    frame = poly(((x - a - 44, far - 40), (x + a + 44, far - 40), (x + half + 56, near + 50), (x - half - 56, near + 50)))
    p.shadow(frame, 10, 0.6, 6, 12)
    wood(p, frame, '#6a3c2c')
    hole = poly(((x - a, far), (x + a, far), (x + half, near), (x - half, near)))
    p.path(hole, p.lin((0, '#6f6460'), (0.4, '#a89c94'), (1, '#c9beb2')))
    p.texture(hole, 'rough', 0.5)
    p.path(poly(((x - a, far), (x + a, far), (x + a + 8, far + 26), (x - a - 8, far + 26))), '#2a1a18', 'opacity=".8"')
    with p.group(clip=hole):
        for k in range(5):  # raked ash
            p.line(f'M{x-half} {far+56+k*34}q{half*.5} -22 {half} 0t{half} 0', '#857a74', 6, 0.5)
        p.path(oval(x, (far + near) / 2 + 10, 150, 44), '#2c2226')
        for _ in range(40):
            u, v = x + p.r.gauss(0, 64), (far + near) / 2 + 10 + p.r.gauss(0, 16)
            p.path(oval(u, v, p.r.uniform(8, 20), p.r.uniform(5, 11)), p.r.choice(('#3c3034', '#54464a', '#c9542c')))
    p.line(hole, '#2a1612', 5, 0.7)


def flame(p, x, y, w, h):
    for k, (tone, o) in enumerate((('#f2702c', 0.9), ('#ffa23c', 0.92), ('#ffd060', 0.95), ('#fff4b8', 0.95))):
        q, t = 1 - k * 0.23, 1 - k * 0.2
        d = f'M{x-w*.5*q:.0f} {y}C{x-w*.62*q:.0f} {y-h*.44*t:.0f} {x-w*.1:.0f} {y-h*.5*t:.0f} {x+w*.04:.0f} {y-h*t:.0f}C{x+w*.2:.0f} {y-h*.56*t:.0f} {x+w*.66*q:.0f} {y-h*.42*t:.0f} {x+w*.5*q:.0f} {y}Q{x:.0f} {y+w*.2*q:.0f} {x-w*.5*q:.0f} {y}Z'
        p.path(d, tone, f'opacity="{o}"')


def hearth(n):
    """with n logs on its embers"""
    x, far, near, half = HEARTH.values()
    y = (far + near) // 2 + 20
    p = Piece(f'hearth-{n}', (x - 400, far - 330, x + 400, near + 30), 70 + n)
    p.path(oval(x, y, 190 + 60 * n, 80 + 46 * n), p.rad((0, f'#ffb050/{.3+.14*n:.2f}'), (1, '#ff9a40/0')))
    logs = ((-110, 30, 120, -16), (-130, -14, 104, 34), (-96, 6, 130, 6))[:n]
    for a, b, c, e in logs:
        limb(p, [(x + a, y + b), (x, y + (b + e) / 2 - 4), (x + c, y + e)], 44, 40, '#7a5444')
        p.path(oval(x + c, y + e, 12, 20), p.rad((0, '#f0c088'), (1, '#6d4a3c')))
    if n:
        for u, w, h in ((-70, 60, 60), (64, 66, 70), (0, 96, 110))[: n + 1]:
            flame(p, x + u, y + 16, w * (0.7 + 0.2 * n), h * (0.5 + 0.42 * n))
    for u, v, w in ((-60, 34, 34), (30, 40, 40), (80, 24, 26), (-10, 26, 30)):
        p.path(oval(x + u, y + v, w, w * 0.4), p.rad((0, '#ffd070'), (0.5, '#f0642c'), (1, '#5a2420')))
    return p


def kettle():
    """on a hook over the fire"""
    x, y = HEARTH['x'], 1320
    p = Pic(FULL, 75)
    wood(p, box(x - 17, -20, 34, 900, 8), lt(CEDAR, 0.05), 'V')
    fish = f'M{x-150} {900}Q{x-70} {830} {x+60} {880}L{x+150} {836}Q{x+130} {900} {x+156} {964}L{x+60} {920}Q{x-70} {970} {x-150} {900}Z'
    p.shadow(fish, 10, 0.5, 8, 12)
    wood(p, fish, '#a8704a')
    p.path(oval(x - 96, 892, 8, 8), '#2a1612')
    for k in range(4):
        p.line(f'M{x-50+k*30} {872}q16 28 0 56', '#5a3020', 5, 0.7)
    p.line(f'M{x} 930V{y-190}q-2 26 -20 30', IRON, 12)
    p.line(f'M{x-104} {y-90}Q{x-96} {y-196} {x} {y-196}Q{x+96} {y-196} {x+104} {y-90}', IRON, 13)
    p.path(f'M{x+96} {y-66}Q{x+170} {y-80} {x+186} {y-136}L{x+164} {y-140}Q{x+146} {y-104} {x+96} {y-106}Z', p.lin((0, '#6a6870'), (1, '#1e1c22')))
    d = f'M{x-130} {y-50}Q{x-130} {y-124} {x-56} {y-128}H{x+56}Q{x+130} {y-124} {x+130} {y-50}Q{x+120} {y+8} {x} {y+10}Q{x-120} {y+8} {x-130} {y-50}Z'
    p.shadow(d, 10, 0.5, 6, 10)
    p.path(d, p.rad((0, '#8a8890'), (0.4, '#4a484e'), (1, '#1a181e'), at=(0.34, 0.26, 0.85)))
    p.path(oval(x, y + 4, 104, 10), '#ff9a4c', 'opacity=".55" filter="url(#b4)"')
    for row in range(3):
        for k in range(-6, 7):
            p.path(oval(x + k * 17 + row % 2 * 8, y - 74 + row * 17, 3.4, 3.4), '#98949c', 'opacity=".5"')
    p.path(f'M{x-62} {y-126}Q{x} {y-158} {x+62} {y-126}Z', p.lin((0, '#7a7880'), (1, '#2a282e')))
    stud(p, x, y - 148, 12, BRASS)
    with p.group(blur=10):
        for u, v, w in ((196, -190, 20), (216, -246, 30), (196, -312, 38)):
            p.path(oval(x + u, y + v, w, w * 1.2), '#ffffff', 'opacity=".34"')
    return p


def chest(n):
    """of red lacquer: its cord, its bolt and its lid, each with a picture on the way"""
    x, y, w, h = CHEST.values()
    c = '#9c2f34'
    p = Piece(f'chest-{n}', (x - 60, y - 230, x + w + 90, y + h + 60), 90 + n)
    p.shadow(oval(x + w / 2 + 16, y + h, w * 0.58, 30), 24, 0.7, 4, 0)
    is_open, lift = n == 6, 44 if n == 5 else 0
    if is_open:
        lid = poly(((x + 4, y + 10), (x + 28, y - 170), (x + w - 28, y - 170), (x + w - 4, y + 10)))
        p.path(lid, p.lin((0, '#3c1418'), (1, '#7c2a30')))
        p.line(lid, BRASS, 7)
        p.path(poly(((x + 8, y), (x + w - 8, y), (x + w, y + 50), (x, y + 50))), p.lin((0, '#1c0c10'), (1, '#4a1c20')))
    top = 40 if is_open else 0
    front = box(x, y + top, w, h - top, 8)
    p.path(front, p.lin((0, lt(c, 0.25)), (0.4, c), (1, dk(c, 0.45))))
    bevel(p, front, c, 4)
    for k in range(3):  # cranes in gold
        u, v = x + 62 + k * 100, y + 130 + k % 2 * 18
        p.path(f'M{u} {v}q-34 -34 -52 -8q26 -4 40 20q-16 22 4 30q2 -20 20 -24q30 0 36 -30q-26 -6 -48 12Z', BRASS, 'opacity=".85"')
    for u in (x, x + w - 30):
        metal(p, box(u, y + top + 14, 30, h - top - 14, 5), BRASS, (0, 1))
    if not is_open:
        if lift:
            p.path(box(x + 6, y - 30, w - 12, 84), p.lin((0, '#1c0c10'), (1, '#4a1c20')))
        lid = box(x - 10, y - 36 - lift, w + 20, 76, 12)
        p.shadow(lid, 4, 0.5, 0, 9)
        p.path(lid, p.lin((0, lt(c, 0.45)), (0.5, c), (1, dk(c, 0.3))))
        bevel(p, lid, c, 4)
        p.line(f'M{x-4} {y+2-lift}H{x+w+4}', BRASS, 5)
        if n < 4:
            with p.group(tf=f'rotate({(0, 38)[n == 3]} {x+w/2-18} {y+22})'):
                metal(p, box(x + w / 2 - 26, y + 14, 52, 66, 8), BRASS)
                p.path(oval(x + w / 2, y + 50, 9, 12), '#3a2018')
        if n < 2:
            for d in (f'M{x+w*.26} {y-36}V{y+h}', f'M{x+w*.74} {y-36}V{y+h}', f'M{x} {y+96}H{x+w}')[: (3, 2)[n]]:
                p.line(d, '#c98a3c', 17)
                p.line(d, '#f4cf7c', 8, 1, 'stroke-dasharray="11 6"')
            for side in (-1, 1):
                bow = f'M{x+w/2} {y+96}q{side*60} -66 {side*88} -14q{side*-6} 36 {side*-88} 14l{side*44} 74'
                loose = f'M{x+w*(.5+side*.24)} {y+96}q{side*-50} 20 {side*-44} 66t{side*-10} 50'
                p.line((bow, loose)[n], '#d99a44', 15)
        else:
            p.line(f'M{x-30} {y+h+12}q70 26 150 4t130 10', '#d99a44', 15)
    return p


def back():
    p = Pic(FULL, 61)
    walls(p)
    window(p)
    ground(p)
    step_chest(p)
    pit(p)
    return p


def front():
    """a curtain beside the door, and a sliding door with a hole in it"""
    p = Pic(FULL, 63)
    d = f'M-20 -20H150Q120 500 138 1000T104 {HEIGHT+20}H-20Z'
    p.shadow(d, 24, 0.6, 16, 0)
    p.path(d, p.lin((0, '#2c3c6c'), (0.7, '#3f5590'), (1, '#1e2a50'), to=(1, 0)))
    p.texture(d, 'cloth', 0.5)
    with p.group(clip=d):
        for x in (10, 56, 104):
            p.line(f'M{x} -20q-16 700 6 1100t-10 900', '#141c3c', 18, 0.5, 'filter="url(#b4)"')
        p.line(oval(60, 700, 100, 100), '#f0e4cc', 22, 0.8)
    return p


def light():
    p = Pic(FULL, 1)
    p.path(oval(HEARTH['x'], 1480, 1000, 980), p.rad((0, '#ffb860/.5'), (0.4, '#ff9a48/.2'), (1, '#ff9a48/0')))
    p.path(oval(360, 740, 380, 320), p.rad((0, '#a9b9f0/.2'), (1, '#a9b9f0/0')))
    return p


FAR_ITEMS = """
scissors 854 940 96 0 nail
jar 1010 818 120 0 on
alarm-clock 1130 668 120 0 on
radio 1280 518 130 0 on
framed-picture 720 700 110 5 wall
gloves 470 520 110 0 nail
"""
NEAR_ITEMS = """
dog 270 1560 240 0 on
roasted-sweet-potato 470 1594 104 0 on
hot-beverage 850 1642 84 0 on
bell 1146 1674 130 0 on
wood 420 1900 130 0 on
wood 860 1880 130 0 on
wood 1000 1420 120 0 on
chess-pawn 580 1846 110 0 on
"""
LAYERS = [
    (back, FAR_ITEMS),
    *((lambda n=n: hearth(n), '') for n in range(4)),
    (kettle, ''),
    *((lambda n=n: chest(n), '') for n in range(7)),
    (lambda: Pic(FULL, 64), NEAR_ITEMS),
    (front, ''),
]


def bake(folder):
    bake_scene(folder, 'snow_house', LAYERS, light, CLOSE_UP)
