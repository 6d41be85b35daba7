"""An opera house in the middle of a play, whose scenery has just come down. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.stage import bake_scene

from eastern import VERMILION, pagoda
from furniture import BRASS, gilded, planks, stud

VELVET, GOLD, PLY, TEAL = '#a82c3a', '#e2b04e', '#c99a64', '#2c7f8c'
BACK, LIP = 1180, 1650  # where the stage begins and ends
MOON = 1500, 560


def backdrop(p):
    """a painted cloth with a moon behind mountains"""
    r, d = p.r, box(200, 150, 2340, BACK - 140)
    p.path(d, p.lin((0, '#1d2a5c'), (0.45, '#34568c'), (0.8, '#7fa4a8'), (1, '#e4c48c')))
    x, y = MOON
    p.path(oval(x, y, 620, 620), p.rad((0, '#ffe6a8/.75'), (0.4, '#ffd080/.3'), (1, '#ffd080/0')))
    p.path(oval(x, y, 230, 230), p.rad((0, '#fffbe6'), (0.75, '#ffe9b0'), (1, '#f0c878'), at=(0.42, 0.38, 0.7)))
    for k in range(90):  # stars of gold leaf
        u, v, s = r.uniform(300, 2440), r.uniform(170, 760), r.uniform(3, 8)
        if math.hypot(u - x, v - y) > 270:
            p.path(poly(((u, v - s), (u + s * 0.28, v - s * 0.28), (u + s, v), (u + s * 0.28, v + s * 0.28), (u, v + s), (u - s * 0.28, v + s * 0.28), (u - s, v), (u - s * 0.28, v - s * 0.28))), '#ffdf90', f'opacity="{r.uniform(.4, 1):.2f}"')
    for points, c in (
        ([(260, 900), (520, 700), (700, 560), (860, 660), (1020, 790), (1260, 900), (1500, 980)], '#47689c'),
        ([(1100, 1000), (1420, 900), (1760, 800), (2000, 640), (2180, 720), (2480, 880)], '#3f6a8e'),
        ([(260, 1060), (620, 960), (900, 900), (1200, 1010), (1500, 1060), (1900, 960), (2200, 1000), (2480, 930)], '#2f5a74'),
    ):
        hill_d = smooth(points) + f'L{points[-1][0]} {BACK}L{points[0][0]} {BACK}Z'
        with p.group(clip=d):
            p.path(hill_d, p.lin((0, lt(c, 0.12)), (0.5, c), (1, '#d9bc8c')))
            for k in range(1, 4):  # brushed lines that follow the ridge
                with p.group(move=(0, 26 * k)):
                    p.line(smooth(points), lt(c, 0.4), 4, 0.5 - 0.12 * k)
            p.line(smooth(points), GOLD, 6, 0.9)
    for x, y, w in ((480, 1010, 320), (1050, 1090, 400), (1900, 1070, 420), (2260, 900, 260)):
        mist(p, x, y, w)
    p.texture(d, 'cloth', 0.34)
    with p.group(clip=d):  # the cloth hangs in folds
        for k in range(14):
            u = 330 + k * 158 + r.uniform(-30, 30)
            p.line(f'M{u:.0f} 140q{r.uniform(-16, 16):.0f} 500 {r.uniform(-20, 20):.0f} 1060', '#0c1230', 40, 0.20, 'filter="url(#b10)"')
            p.line(f'M{u+44:.0f} 140q{r.uniform(-16, 16):.0f} 500 {r.uniform(-20, 20):.0f} 1060', '#fff0c8', 26, 0.10, 'filter="url(#b10)"')


def mist(p, x, y, w):
    """bands with round ends, as on old screens"""
    for k, (dx, dy, q) in enumerate(((0, 0, 1), (w * 0.16, 34, 0.72), (-w * 0.2, -32, 0.56))):
        d = box(x + dx - w * q / 2, y + dy - 17, w * q, 34, 17)
        p.path(d, p.lin((0, '#f6dfae'), (1, '#d9b47c')), 'opacity=".9"')
        p.line(d, GOLD, 3, 0.8)


def painted(p, d, fill, rim='#f4e2ba', w=7, thick=9):
    """a board cut out and painted; its edge shows the plywood"""
    p.shadow(d, 10, 0.5, 16, 16, '#0c0a20')
    with p.group(move=(thick * 0.8, thick * 0.5)):
        p.path(d, dk(PLY, 0.35))
        p.line(d, dk(PLY, 0.35), 4)
    p.path(d, fill)
    p.texture(d, 'rough', 0.35)
    p.line(d, rim, w, 0.95)


def cloud_board(p, x, y, s, ropes=(-130, 120), c='#e9d2a4'):
    """hangs on ropes; x, y: middle of its lower edge"""
    for dx in ropes:
        p.line(f'M{x+dx*s:.0f} {y-60*s:.0f}L{x+dx*s*.96:.0f} 120', '#c9b088', 5, 0.8)
    d = f'M{x-230*s:.0f} {y:.0f}'
    for a, b, q in ((-230, -100, 66), (-120, -190, 86), (20, -226, 92), (150, -150, 76), (236, -40, 56)):
        d += f'A{q*s:.0f} {q*s:.0f} 0 0 1 {x+(a+q*1.1)*s:.0f} {y+(b*0.62)*s:.0f}'
    d += f'A{40*s:.0f} {40*s:.0f} 0 0 1 {x+250*s:.0f} {y:.0f}Z'
    painted(p, d, p.lin((0, lt(c, 0.6)), (0.6, c), (1, mix(c, '#6f8fb0', 0.55))))
    with p.group(clip=d):
        for u, v, q in ((-130, -54, 50), (10, -96, 62), (140, -58, 46)):
            for k in (1, 0.66, 0.34):
                p.line(oval(x + u * s, y + v * s, q * s * k, q * s * k), mix(c, '#5a7aa8', 0.6), 5 * s, 0.6)


def fallen_tower(p, x, y):
    """its prop has given way"""
    with p.group(tf=f'translate({x},{y}) rotate(19)'):
        board = poly([(a * 1.5, b * 1.5) for a, b in ((-96, 20), (-96, -60), (-108, -76), (-70, -170), (-84, -188), (-52, -270), (-62, -290), (-14, -400), (14, -400), (62, -290), (52, -270), (84, -188), (70, -170), (108, -76), (96, -60), (96, 20))])
        painted(p, board, p.lin((0, '#4a6a9a'), (1, '#e0b478')))
        pagoda(p, 0, 0, 1.42, 5, VERMILION, '#2f5a74')


def boat(p, x, y, w):
    """a board too; the players stand behind it"""
    h = w * 0.2
    d = f'M{x-w*.5} {y-h*1.5}Q{x-w*.36} {y-h*.8} {x-w*.2} {y-h*.78}H{x+w*.24}Q{x+w*.4} {y-h*.9} {x+w*.52} {y-h*2.1}Q{x+w*.54} {y-h*.6} {x+w*.34} {y+30}H{x-w*.36}Q{x-w*.47} {y-h*.6} {x-w*.5} {y-h*1.5}Z'
    painted(p, d, p.lin((0, lt(VERMILION, 0.15)), (0.5, VERMILION), (1, dk(VERMILION, 0.5))))
    with p.group(clip=d):
        for k in (0.5, 0.24):
            p.line(f'M{x-w*.5} {y-h*(.9+k)}Q{x-w*.36} {y-h*(.26+k)} {x-w*.2} {y-h*(.24+k)}H{x+w*.24}Q{x+w*.4} {y-h*(.34+k)} {x+w*.52} {y-h*(1.5+k)}', GOLD, 10)
        for k in range(7):
            p.path(oval(x - w * 0.24 + k * w * 0.09, y - h * 0.18, 17, 17), GOLD)


def mountain_board(p, x, y, w, h, c):
    d = smooth([(x - w / 2, y), (x - w * 0.36, y - h * 0.42), (x - w * 0.2, y - h * 0.56), (x - w * 0.08, y - h), (x + w * 0.08, y - h * 0.94), (x + w * 0.2, y - h * 0.6), (x + w * 0.36, y - h * 0.5), (x + w / 2, y)]) + 'Z'
    painted(p, d, p.lin((0, lt(c, 0.25)), (0.6, c), (1, dk(c, 0.3))))
    with p.group(clip=d):
        for k in range(9):
            a = x + (k / 8 - 0.5) * w * 0.8
            p.line(f'M{x+(a-x)*.24:.0f} {y-h*.96:.0f}Q{x+(a-x)*.7:.0f} {y-h*.5:.0f} {a:.0f} {y}', lt(c, 0.4) if k % 2 else dk(c, 0.3), 10, 0.35)
        for a, b in ((-0.26, 0.3), (0.24, 0.34), (-0.02, 0.62), (0.06, 0.22)):  # pines in three strokes
            u, v = x + a * w, y - b * h
            p.line(f'M{u:.0f} {v:.0f}q10 40 -4 80', '#4a2c2c', 9)
            for dx, dy, q in ((-34, 0, 46), (26, -22, 42), (0, -50, 36)):
                p.path(oval(u + dx, v + dy, q, q * 0.36), '#2c6a54')
                p.path(oval(u + dx - 4, v + dy - 5, q * 0.8, q * 0.2), '#7fae6c', 'opacity=".7"')


def waves(p, y, size, c, shift=0.0, x0=240, x1=2500, board=20):
    """a row of painted breakers; y: their foot; board: how far the boards go on below it"""
    w, h = size * 1.9, size
    n = int((x1 - x0) / w) + 2
    start = x0 - w * (0.5 + shift)
    d, curls = f'M{start:.0f} {y+board}L{start:.0f} {y-h*.3:.0f}', []
    for k in range(n):
        x, b = start + k * w, y - h * 0.3
        q = h * (1, 0.82, 0.94)[k % 3]
        P = lambda u, v: f'{x+u*w:.0f} {b-v*q:.0f}'
        d += f'C{P(.22,.02)} {P(.34,.62)} {P(.52,.92)}C{P(.7,1.14)} {P(.98,.96)} {P(.93,.62)}C{P(.9,.46)} {P(.76,.48)} {P(.76,.62)}C{P(.66,.34)} {P(.8,.02)} {P(1,0)}'
        curls.append((x, b, q))
    d += f'L{start+n*w:.0f} {y+board}Z'
    with p.group(clip=box(x0, y - size * 2, x1 - x0, size * 3)):
        painted(p, d, p.lin((0, lt(c, 0.3)), (0.45, c), (1, dk(c, 0.45))), '#f6efd8', 11)
        with p.group(clip=d):
            for x, b, q in curls:
                P = lambda u, v: f'{x+u*w:.0f} {b-v*q:.0f}'
                for k, tone in ((0.1, lt(c, 0.75)), (0.2, dk(c, 0.3)), (0.3, lt(c, 0.5)), (0.4, dk(c, 0.25))):
                    p.line(f'M{P(-.1+k,-.4)}C{P(.24+k*.7,.02)} {P(.36+k*.5,.5-k*.3)} {P(.54+k*.2,.86-k)}C{P(.66+k*.1,.96-k)} {P(.78,.92-k)} {P(.84,.76-k*.5)}', tone, size * 0.05, 0.7)
            for row in range(2):  # scales below
                u = x0 - 40 + row * 45
                while u < x1 + 60:
                    for k in (44, 30, 16):
                        p.line(f'M{u-k:.0f} {y+board+4-row*30}A{k} {k} 0 0 1 {u+k:.0f} {y+board+4-row*30}', '#f6efd8', 4, 0.5)
                    u += 90
    for x, b, q in curls:  # foam on the crests
        for u, v, s in ((0.95, 0.62, 0.05), (0.88, 0.42, 0.07), (0.74, 0.52, 0.06), (1.0, 0.8, 0.04)):
            if x0 < x + u * w < x1:
                p.path(oval(x + u * w, b - v * q, s * w * 0.6, s * w * 0.6), '#fbf6e4')


def side_curtain(p, side):
    edge = 0 if side < 0 else W
    at = lambda u: edge - side * u
    tie = 1120
    d = f'M{at(-30)} -20H{at(470)}Q{at(450)} 560 {at(230)} {tie}Q{at(330)} 1360 {at(350)} {LIP+40}H{at(-30)}Z'
    p.shadow(d, 24, 0.6, side * -20, 10, '#0c0a1c')
    p.path(d, p.lin((0, dk(VELVET, 0.25)), (0.5, VELVET), (1, dk(VELVET, 0.4))))
    p.texture(d, 'cloth', 0.5)
    with p.group(clip=d):
        for k in range(9):
            for dx, tone, width, o in ((0, dk(VELVET, 0.85), 26, 0.6), (22, lt(VELVET, 0.4), 14, 0.45)):
                a = k * 56 + dx
                p.line(f'M{at(a)} -20Q{at(a*.95)} 560 {at(a*.5)} {tie}Q{at(a*.66)} 1360 {at(a*.76)} {LIP+50}', tone, width, o, 'filter="url(#b4)"')
    hem = f'M{at(470)} -20Q{at(450)} 560 {at(230)} {tie}Q{at(330)} 1360 {at(350)} {LIP+40}'
    for width, tone in ((26, dk(GOLD, 0.5)), (18, GOLD), (5, lt(GOLD, 0.7))):
        p.line(hem, tone, width)
    band = f'M{at(-20)} {tie-10}Q{at(120)} {tie+50} {at(250)} {tie-16}'
    for width, tone in ((52, dk(GOLD, 0.55)), (42, GOLD), (10, lt(GOLD, 0.7))):
        p.line(band, tone, width)
    x = at(236)
    for k in range(15):
        p.line(f'M{x-20+k*3} {tie+40}L{x-34+k*5} {tie+170}', (GOLD, dk(GOLD, 0.3), lt(GOLD, 0.4))[k % 3], 5)
    p.path(oval(x, tie + 24, 30, 32), p.rad((0, '#fff3c0'), (0.5, GOLD), (1, dk(GOLD, 0.6)), at=(0.35, 0.3, 0.8)))


def valance(p):
    """over the stage, with fringes, under a carved beam"""
    n, w = 7, W / 7
    for k in range(n):
        x = k * w
        d = f'M{x-10:.0f} -20H{x+w+10:.0f}V190Q{x+w/2:.0f} 420 {x-10:.0f} 190Z'
        p.shadow(d, 10, 0.6, 0, 22, '#0c0a1c')
        p.path(d, p.lin((0, dk(VELVET, 0.4)), (0.6, VELVET), (1, dk(VELVET, 0.2))))
        p.texture(d, 'cloth', 0.5)
        with p.group(clip=d):
            for j in range(5):
                p.line(f'M{x+20+j*14:.0f} 60Q{x+w/2:.0f} {170+j*52} {x+w-20-j*14:.0f} 60', dk(VELVET, 0.8), 17, 0.5, 'filter="url(#b4)"')
                p.line(f'M{x+20+j*14:.0f} 78Q{x+w/2:.0f} {190+j*52} {x+w-20-j*14:.0f} 78', lt(VELVET, 0.4), 8, 0.4, 'filter="url(#b4)"')
        for j in range(40):
            t = j / 39
            u, v = x + w * t, 190 + 460 * t * (1 - t) * 0.5 * 2 * 0.5
            p.line(f'M{u:.0f} {v:.0f}v30', (GOLD, dk(GOLD, 0.35), lt(GOLD, 0.3))[j % 3], 7)
        p.line(f'M{x:.0f} 190Q{x+w/2:.0f} 420 {x+w:.0f} 190', GOLD, 12)
        p.line(f'M{x:.0f} 187Q{x+w/2:.0f} 417 {x+w:.0f} 187', lt(GOLD, 0.7), 3, 0.8)
    beam = box(-20, -20, W + 40, 110)
    p.shadow(beam, 10, 0.6, 0, 16)
    wood(p, beam, '#8a2f30')
    for y in (6, 82):
        p.path(box(-20, y, W + 40, 10), p.lin((0, lt(GOLD, 0.5)), (1, dk(GOLD, 0.4))))
    for k in range(15):  # carved clouds
        x = 60 + k * 187
        for u, q in ((-40, 18), (0, 26), (40, 18)):
            p.line(f'M{x+u-q} 58A{q} {q} 0 0 1 {x+u+q} 58A{q*.5} {q*.5} 0 0 1 {x+u+q*.1:.0f} 58', GOLD, 8)


def stage_floor(p):
    with p.group(clip=box(0, BACK, W, LIP - BACK)):
        planks(p, BACK, (1366, 420), ('#b9683c', '#8f4a2e', '#d08a54'))
        p.path(oval(1366, 1420, 900, 240), p.rad((0, '#ffe6a8/.6'), (0.6, '#ffd080/.2'), (1, '#ffd080/0')))


def lip(p):
    """the edge of the stage, with lamps in shells"""
    p.shadow(box(-20, LIP, W + 40, 90), 24, 0.8, 0, 40, '#0c0a1c')
    wood(p, box(-20, LIP - 6, W + 40, 44, 6), '#a8583a')
    p.path(box(-20, LIP + 38, W + 40, 66), p.lin((0, '#7a2430'), (1, '#3c1426')))
    for y in (LIP + 36, LIP + 96):
        p.path(box(-20, y, W + 40, 12), p.lin((0, lt(GOLD, 0.4)), (1, dk(GOLD, 0.5))))
    for k in range(12):
        x = 120 + k * 227
        d = box(x - 84, LIP + 53, 168, 38, 18)
        p.line(d, GOLD, 7)
        p.path(oval(x, LIP + 72, 9, 9), p.rad((0, lt(GOLD, 0.6)), (1, dk(GOLD, 0.4))))
    for k in range(9):
        x = 342 + k * 256
        shell = f'M{x-46} {LIP+2}Q{x-62} {LIP-52} {x} {LIP-64}Q{x+62} {LIP-52} {x+46} {LIP+2}Z'
        p.shadow(shell, 4, 0.5, 0, 8)
        p.path(shell, p.lin((0, '#fff0b8'), (0.4, GOLD), (1, dk(GOLD, 0.5))))
        for j in range(-3, 4):
            p.line(f'M{x+j*5} {LIP}L{x+j*15} {LIP-58+abs(j)*5}', dk(GOLD, 0.5), 3.4, 0.7)


def music_stand(p, x, y):
    """with a lamp over the score"""
    p.path(oval(x, y - 170, 200, 130), p.rad((0, '#ffdf9c/.55'), (1, '#ffcf78/0')))
    metal(p, box(x - 6, y - 130, 12, 190), '#5a5060')
    d = poly(((x - 88, y - 214), (x + 88, y - 214), (x + 100, y - 116), (x - 100, y - 116)))
    p.shadow(d, 4, 0.5, 5, 8)
    p.path(d, '#3c3444')
    for a, b in ((-78, -3), (3, 78)):
        p.path(poly(((x + a, y - 206), (x + b, y - 206), (x + b * 1.1, y - 126), (x + a * 1.1, y - 126))), p.lin((0, '#fff8e0'), (1, '#e6d0a4')))
        for k in range(4):
            p.line(f'M{x+a*1.02+6:.0f} {y-192+k*17}H{x+b*1.02-6:.0f}', '#6a5a58', 2.4, 0.6)
            for j in range(4):
                p.path(oval(x + a + 16 + j * 17, y - 190 + k * 17 + p.r.uniform(-4, 4), 3.4, 3), '#3c2c34')
    p.path(box(x - 100, y - 120, 200, 10, 4), '#6a6074')


def seats(p, y, size, shift, n=9):
    """the first rows, from behind"""
    for k in range(-1, n + 1):
        x = (k + shift) * (W / n)
        w = W / n - 20
        d = f'M{x:.0f} {H+40}V{y+size*.4:.0f}Q{x:.0f} {y} {x+w*.3:.0f} {y}H{x+w*.7:.0f}Q{x+w:.0f} {y} {x+w:.0f} {y+size*.4:.0f}V{H+40}Z'
        p.shadow(d, 10, 0.7, 0, -6, '#0c0a1c')
        wood(p, d, '#7a3a2c', 'V')
        inner = f'M{x+20:.0f} {H+40}V{y+size*.44:.0f}Q{x+20:.0f} {y+20} {x+w*.32:.0f} {y+20}H{x+w*.68:.0f}Q{x+w-20:.0f} {y+20} {x+w-20:.0f} {y+size*.44:.0f}V{H+40}Z'
        cloth(p, inner, '#8f2436', 40)
        for u in range(6):
            stud(p, x + 34 + u * (w - 68) / 5, y + 30 + (22 if u in (0, 5) else 0), 6)


def back():
    p = Pic(seed=81)
    p.path(box(0, 0, W, H), '#1a1028')
    backdrop(p)
    stage_floor(p)
    return p


def far_boards():
    p = Pic(seed=82)
    cloud_board(p, 640, 600, 1.0)
    p.line('M2290 120q-14 120 6 190', '#c9b088', 5, 0.8)  # torn
    with p.group(tf='translate(2040,440) rotate(24)'):
        cloud_board(p, 0, 60, 0.9, ())
    p.line('M1936 330L1930 120', '#c9b088', 5, 0.8)
    mountain_board(p, 700, 1230, 560, 460, '#4a7f7a')
    mountain_board(p, 2100, 1236, 620, 400, '#5a7a9c')
    waves(p, 1270, 130, '#3f98a0', 0.2)
    return p


def mid_boards():
    p = Pic(seed=83)
    fallen_tower(p, 1560, 1330)
    waves(p, 1380, 150, TEAL, 0.55)
    return p


def near_boards():
    p = Pic(seed=84)
    boat(p, 1060, 1440, 620)
    waves(p, 1500, 140, '#22607c', 0.05, board=-16)
    for k in range(9):  # from the lamps at the edge
        p.path(oval(342 + k * 256, LIP - 40, 190, 120), p.rad((0, '#ffe9a8/.5'), (0.4, '#ffcf78/.2'), (1, '#ffcf78/0')))
    return p


def curtains():
    p = Pic(seed=87)
    side_curtain(p, -1)
    side_curtain(p, 1)
    p.path(smooth([(158, 560), (176, 640), (164, 790), (146, 700), (140, 620)], True), '#3c0f1c')  # torn, and pinned together
    p.line('M158 560Q184 640 164 790', '#e08a84', 4, 0.6)
    p.line('M2560 240V690', '#fff0e4', 3, 0.75)  # the spider's thread
    return p


def house():
    p = Pic(seed=85)
    valance(p)
    lip(p)
    for x in (300, 830, 1360, 1890, 2420):
        music_stand(p, x, 1930)
    return p


def front():
    p = Pic(seed=86)
    seats(p, 1880, 200, 0.3)
    return p


def light():
    p = Pic(seed=1)
    for x0, x1, w in ((560, 1130, 300), (2200, 1700, 300)):
        p.path(poly(((x0 - 50, 100), (x0 + 50, 100), (x1 + w, 1500), (x1 - w, 1500))), p.lin((0, '#fff3c8/.30'), (1, '#fff3c8/.05')))
    p.path(oval(1366, 1500, 1200, 420), p.rad((0, '#ffdf9c/.24'), (1, '#ffdf9c/0')))
    return p


STAGE_ITEMS = """
gorilla 600 1010 200 0 ridge
unicorn 1092 1220 240 0 on
robot 1324 1192 190 0 on
flying-saucer 1840 420 130 0 air
ghost 1240 640 150 0 air
dragon 640 510 220 0 air
"""
FAR_ITEMS = """
elephant 560 1340 230 0 on
orca 850 1330 180 0 on
t-rex 1990 1360 300 0 on
swan 2262 1312 190 0 on
"""
MID_ITEMS = """
lion 950 1386 200 0 on
poodle 1120 1380 190 0 on
crocodile 444 1450 172 84 on
hippopotamus 1796 1470 230 0 on
megaphone 1470 1470 170 0 on
"""
NEAR_ITEMS = """
ladder 2330 1630 330 10 on
carpentry-saw 2034 1634 100 0 flat
light-bulb 2112 1600 106 74 on
light-bulb 2166 1632 106 24 on
toolbox 2256 1636 120 0 on
rose 1296 1610 84 70 flat
bouquet 1366 1630 130 0 on
rose 1256 1634 84 -60 flat
dress 496 1624 220 0 nail
ballet-shoes 676 1604 110 24 flat
performing-arts 600 1636 120 0 on
"""
PIT_ITEMS = """
saxophone 560 1930 210 0 on
trombone 1090 1940 200 0 on
harp 1620 1950 270 0 on
guitar 2150 1960 240 0 on
trumpet 140 1922 150 0 on
microphone 2616 1932 170 0 on
safety-pin 150 700 100 20 wall
spider 2560 760 90 0 wall
popcorn 1466 1664 120 0 on
"""
SEAT_ITEMS = """
top-hat 250 1890 120 0 on
handbag 880 2030 130 0 wall
womans-hat 1800 1894 110 0 on
"""
AT_THE_BACK = """
280 1200  2430 1200  2430 1256  280 1256
"""
BEHIND_WAVES = """
390 1414  2350 1414  2360 1470  380 1470
"""
BEFORE_THE_LAMPS = """
380 1656  2350 1656  2350 1676  380 1676
"""
FOR_COINS = """
366 1528  2374 1528  2410 1642  330 1642
"""
LAYERS = [
    (back, STAGE_ITEMS, AT_THE_BACK), (far_boards, FAR_ITEMS), (mid_boards, MID_ITEMS, BEHIND_WAVES), (near_boards, NEAR_ITEMS, FOR_COINS),
    (curtains, ''), (house, PIT_ITEMS, BEFORE_THE_LAMPS), (front, SEAT_ITEMS),
]  # fmt: skip


def bake(folder):
    bake_scene(folder, 'opera', LAYERS, light, night=True)
