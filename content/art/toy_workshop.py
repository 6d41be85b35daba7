"""Where the toys of the winter fair are made, late in the evening: a small train has run into the jack-in-the-box. Pictures from back to front; things stand between them."""
from baking.paint import *
from baking.relief import relief
from baking.stage import bake_scene

from desert_life import standing
from fair_folk import LOOKS, SIT, arm, folk, paint_arm, paint_head, volume
from figures.brush import curve, ribbon
from furniture import fairy_lights, planks, recess, stud
from lantern_kit import halo, haze, lamplight, together
from lantern_workshop import pot, shavings
from living_room import fire
from snow import drift, garland, hill, snow, snowy_fir
from things.nature import daisy
from townsfolk import GIGGLE

EYE, FLOOR = (1366, 640), 1215
WALL, PINE, RED, TEAL, GOLD, CREAM, IRON = '#8fb4b0', '#c98f58', '#c8443a', '#2f8c88', '#f2b53a', '#fff2d8', '#4a4858'
NIGHT = (0.36, 0.39, 0.62)
NIGHTFALL = ('#34478a', '#5f76b4', '#9db0de', '#d8e2f8')
WINDOW = (920, 250, 740, 690)
STOVE = (1800, 1270)
BENCH = dict(x=1990, top=950, foot=1330)
# what shines: x, y, its reach to the side and up, its colour
LAMPS = (
    (2370, 640, 760, 700, '#ffb868'), (1800, 1120, 560, 480, '#f08a48'), (400, 860, 560, 640, '#f0b070'), (1290, 560, 640, 560, '#5a6ca8'),
    (1200, 1660, 1000, 460, '#c08c58'), (2300, 1700, 760, 460, '#c88c54'), (420, 1720, 640, 460, '#b88454'),
)  # fmt: skip
by_lamplight = lamplight(LAMPS, NIGHT)
by_spotlight = lamplight((*LAMPS, (1240, 760, 640, 900, '#b08860')), NIGHT)  # what is nearer to the lamps than the wall


# ================================================================ the room
def wall(p):
    boards(p, box(0, 0, W, FLOOR), 0, W, WALL, 96, y=(0, FLOOR), gap='#2c4a50', vary=0.1)
    boards(p, box(0, 1010, W, FLOOR - 1010), 0, W, '#4f8084', 64, y=(1010, FLOOR), gap='#1c3a40', vary=0.12)
    rail = box(0, 960, W, 56)
    p.shadow(rail, 10, 0.5, 4, 12)
    wood(p, rail, '#e8d4a8')
    for k in range(38):
        x = 40 + k * 74
        daisy(p, x, 988, 19, (RED, '#3f7ac0')[k % 2], GOLD)
        for s in (-1, 1):
            p.path(leaf(x + s * 16, 988, 22, 0 if s > 0 else math.pi, 0.34), '#4f8a4c')
    wood(p, box(0, FLOOR - 30, W, 32), dk(PINE, 0.35))
    for x in (836, 1700):
        u = box(x, 0, 50, FLOOR)
        p.shadow(u, 10, 0.5, 12, 4)
        wood(p, u, dk(PINE, 0.25), 'V')


def ceiling(p):
    d = box(-20, -20, W + 40, 112)
    p.shadow(d, 24, 0.6, 0, 26)
    wood(p, d, dk(PINE, 0.35))
    garland(p, 0, W, 104)


def lights():
    p = Pic((0, 60, W, 330), 235)
    fairy_lights(p, [(30, 104), (760, 104), (1480, 104), (2090, 104), (2710, 104)])
    return p


def arch(x, y, w, h, grow=0):
    """the outline of the window"""
    x, y, w, h = x - grow, y - grow, w + 2 * grow, h + 2 * grow
    return f'M{x} {y+h}V{y+170}Q{x+w*.06} {y} {x+w/2} {y}Q{x+w*.94} {y} {x+w} {y+170}V{y+h}Z'


def outside(p):
    """down in the valley the fair has begun"""
    x, y, w, h = WINDOW
    r = p.r
    with p.group(clip=arch(*WINDOW)):
        p.path(box(x, y, w, h), p.lin((0, '#14205a'), (0.4, '#34509c'), (0.7, '#7a86c4'), (1, '#c89cb8')))
        for _ in range(70):
            s = r.uniform(1.2, 3)
            p.path(oval(x + r.random() * w, y + r.random() * h * 0.5, s, s), '#fff8e0', f'opacity="{r.uniform(.4, 1):.2f}"')
        hill(p, [(x, y + 400), (x + 180, y + 330), (x + 370, y + 390), (x + 560, y + 320), (x + w, y + 380)], '#6a7cc0', y + h, '#b4b4dc')
        hill(p, [(x, y + 470), (x + 220, y + 450), (x + 480, y + 470), (x + w, y + 440)], '#a8b4e0', y + h, '#e0e4f8')
        u, v, q = x + 116, y + 350, 104  # the big wheel
        p.path(oval(u, v, q * 2, q * 2), p.rad((0, '#ffcf80/.5'), (1, '#ffb860/0')))
        for s in (-0.5, 0.5):
            p.line(f'M{u} {v}L{u+s*q:.0f} {v+q+34}', '#3a3468', 9)
        for k in range(12):
            a = k * math.pi / 6
            p.line(f'M{u} {v}L{u+math.cos(a)*q:.0f} {v+math.sin(a)*q:.0f}', '#f0b070', 3, 0.8)
        for k in range(36):
            a = k * math.pi / 18
            p.path(oval(u + math.cos(a) * q, v + math.sin(a) * q, 5, 5), ('#fff2b8', '#ff9a78', '#a8e0f0')[k % 3])
        for k in range(12):
            a = k * math.pi / 6
            p.path(box(u + math.cos(a) * q - 11, v + math.sin(a) * q + 6, 22, 18, 6), (RED, TEAL, GOLD)[k % 3])
        for u, v, s in ((x + 610, y + 540, 1.2), (x + 488, y + 546, 0.8), (x + 260, y + 548, 0.86)):  # tents, lit from within
            p.path(oval(u, v - 40 * s, 190 * s, 130 * s), p.rad((0, '#ffcf80/.7'), (1, '#ffb860/0')))
            for k in range(8):
                a, b = u + (k / 4 - 1) * 84 * s, u + ((k + 1) / 4 - 1) * 84 * s
                c = (RED, CREAM)[k % 2]
                p.path(poly(((u, v - 150 * s), (a, v - 70 * s), (b, v - 70 * s))), c)
                p.path(poly(((a, v - 70 * s), (b, v - 70 * s), (b, v), (a, v))), p.lin((0, lt(c, 0.2)), (1, '#ffc060')))
            p.line(f'M{u} {v-150*s:.0f}v{-26*s:.0f}', '#3a3468', 3)
            p.path(poly(((u, v - 178 * s), (u + 30 * s, v - 168 * s), (u, v - 156 * s))), GOLD)
        for u, v, s in ((x + 10, y + 650, 0.46), (x + 74, y + 664, 0.3), (x + 728, y + 660, 0.5), (x + 180, y + 650, 0.24)):
            snowy_fir(p, u, v, s, '#2c4a7a', NIGHTFALL)
        for k in range(10):
            drift(p, x + k * 82, y + h + 14 - r.uniform(0, 30), 230, 70, NIGHTFALL)
        for _ in range(90):  # it snows
            s = r.uniform(2, 5.5)
            p.path(oval(x + r.random() * w, y + r.random() * h, s, s), '#ffffff', f'opacity="{r.uniform(.5, .95):.2f}"')


def valley():
    x, y, w, h = WINDOW
    p = Pic((x - 10, y - 10, x + w + 10, y + h + 10), 232)
    outside(p)
    return p


def frame(p):
    x, y, w, h = WINDOW
    ring = arch(*WINDOW, 46) + arch(*WINDOW)
    p.shadow(arch(*WINDOW, 46), 24, 0.4, 10, 12)
    p.path(ring, p.lin((0, lt(RED, 0.2)), (0.5, RED), (1, dk(RED, 0.3)), to=(1, 0.6)), 'fill-rule="evenodd"')
    for k in range(15):
        a = math.pi * (k + 0.5) / 15
        u, v = x + w / 2 - math.cos(a) * (w / 2 + 23), y + 176 - math.sin(a) ** 0.8 * 196
        daisy(p, u, v, 17, CREAM, GOLD)
    for k in range(1, 6):
        for u in (x - 23, x + w + 23):
            daisy(p, u, y + 190 + k * 84, 17, CREAM, GOLD)
    for k in (1, 2):
        p.path(box(x + w * k / 3 - 8, y + 20, 16, h - 20), p.lin((0, '#f4e6c8'), (1, '#8a7a70'), to=(1, 0)))
    p.path(box(x, y + h * 0.5, w, 16), p.lin((0, '#f4e6c8'), (1, '#8a7a70')))
    for u in range(3):  # frost in the corners
        a, b = x + u * w / 3 + 8, w / 3 - 16
        p.path(f'M{a:.0f} {y+h}v-110q20 64 70 84t{b-80:.0f} 26Z', '#f4f8ff', 'opacity=".75"')
    sill = poly(((x - 60, y + h + 4), (x + w + 60, y + h + 4), (x + w + 84, y + h + 36), (x - 84, y + h + 36)))
    p.shadow(box(x - 70, y + h + 30, w + 140, 34), 10, 0.5, 0, 16)
    wood(p, sill, lt(PINE, 0.35))
    wood(p, box(x - 84, y + h + 34, w + 168, 24, 4), PINE)


def room():
    p = Pic(seed=231)
    wall(p)
    planks(p, FLOOR, EYE, ('#c08a58', '#9a6a44', '#d8a670'))
    return p


def window():
    p = Pic((780, 0, W, 1080), 233)
    frame(p)
    return p


def beam():
    p = Pic((0, 0, W, 330), 234)
    ceiling(p)
    return p


# ================================================================ a house for dolls, as high as a man
HOUSE = dict(x=66, w=660, foot=1310)
FLOORS = (1286, 1072, 858, 644)  # where feet stand in each storey
STOREY = 214
PAPERS = (('#b49a7c', '#a8b07c'), ('#d8877a', '#f0cf86'), ('#7fa6bc', '#b8dcd8'))  # from the ground up: left, right


def gable(grow=0):
    x, w, foot = HOUSE.values()
    m, top = x + w / 2, FLOORS[3] - 430
    return poly(((m, top - grow * 1.3), (x + w + 36 + grow, FLOORS[3] + 14), (x - 36 - grow, FLOORS[3] + 14)))


def papered(p, x, y, w, h, c, kind):
    d = box(x, y, w, h)
    p.path(d, p.lin((0, lt(c, 0.2)), (1, dk(c, 0.06))))
    with p.group(clip=d):
        if kind == 0:
            for k in range(int(w / 34) + 1):
                p.path(box(x + k * 34, y, 15, h), lt(c, 0.45), 'opacity=".6"')
        elif kind == 1:
            for k in range(60):
                daisy(p, x + 16 + k % 10 * 34, y + 16 + k // 10 * 40 + k % 2 * 20, 8, lt(c, 0.6), dk(c, 0.3))
        else:
            for k in range(int(w / 30) + 1):
                p.line(f'M{x+k*30} {y}v{h}', lt(c, 0.7), 2.4, 0.8)
                p.line(f'M{x} {y+k*30}h{w}', lt(c, 0.7), 2.4, 0.8)
    p.path(d, p.lin((0, '#2a1430/.5'), (0.16, '#2a1430/0'), (0.9, '#2a1430/0'), (1, '#2a1430/.3')))
    p.path(d, p.lin((0, '#2a1430/.4'), (0.1, '#2a1430/0'), (0.9, '#2a1430/0'), (1, '#2a1430/.4'), to=(1, 0)))


def small_lamp(p, x, y, c='#f0705a'):
    halo(p, x, y + 30, 130, '#ffb050', 0.8)
    p.line(f'M{x} {y-14}v22', '#4a3030', 3)
    p.path(poly(((x - 10, y + 6), (x + 10, y + 6), (x + 26, y + 30), (x - 26, y + 30))), c)
    p.path(oval(x, y + 31, 22, 5), '#fff6cc')


def house_edges(p):
    x, w, foot = HOUSE.values()
    for y in FLOORS:
        d = box(x - 12, y, w + 24, 16, 3)
        p.shadow(d, 4, 0.5, 2, 8)
        wood(p, d, '#f0dcb4', op=0.3)
    for u in (x - 14, x + w / 2 - 9, x + w - 6):
        d = box(u, FLOORS[3] + 10, 20, foot - FLOORS[3] - 12, 3)
        wood(p, d, '#d8604c' if abs(u - x - w / 2) > 40 else '#f0dcb4', 'V', 0.3)
    wood(p, box(x - 36, foot - 14, w + 72, 30, 6), RED)
    m, top = x + w / 2, FLOORS[3] - 430
    for s in (-1, 1):  # the gable's boards, cut by a fretsaw
        a, b = (m, top), (m + s * (w / 2 + 46), FLOORS[3] + 24)
        for k in range(15):
            t = (k + 0.6) / 15
            u, v = a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t
            p.path(oval(u - s * 6, v + 26, 19, 19), CREAM)
            p.path(oval(u - s * 6, v + 28, 7, 7), RED)
        d = poly((a, b, (b[0] + s * 14, b[1] - 34), (a[0], a[1] - 54)))
        p.shadow(d, 10, 0.5, 4, 12)
        wood(p, d, RED, 'H', 0.3)
        snow(p, [(a[0] + (b[0] - a[0]) * t - s * 2 + s * 16 * t, a[1] - 50 + (b[1] - a[1] + 18) * t) for t in (0, 0.25, 0.5, 0.75, 1)][:: s], 26, 0.5)
    stud(p, m, top - 60, 17, GOLD)


def dolls_house():
    """its front is open; somebody lives there already"""
    p = Pic((0, 120, 860, 1420), 241)
    x, w, foot = HOUSE.values()
    half = w / 2
    p.path(oval(x + half + 20, foot + 6, w * 0.6, 34), '#160c20', 'opacity=".7" filter="url(#b10)"')
    chimney = box(x + w - 190, 236, 74, 200)
    wood(p, chimney, '#b8604a', 'V')
    for k in range(7):
        p.line(f'M{x+w-190} {260+k*24}h74', '#f0c8a0', 3, 0.7)
    snow(p, [(x + w - 204, 238), (x + w - 152, 230), (x + w - 104, 238)], 22, 0.4)
    p.shadow(gable(10), 24, 0.6, 14, 10)
    p.shadow(box(x, FLOORS[3], w, foot - FLOORS[3]), 24, 0.6, 18, 10)
    p.path(gable(), '#e0b880')
    p.texture(gable(), 'grainH', 0.5)
    with p.group(clip=gable()):
        p.path(gable(), p.rad((0, '#fff0b0/.5'), (1, '#3a1c30/.5'), at=(0.5, 0.7, 0.6)))
        for k in range(1, 6):
            p.line(f'M0 {FLOORS[3]-k*72}h860', '#7a4a30', 3, 0.5)
    for row, (papers, y) in enumerate(zip(PAPERS, FLOORS)):
        for k, c in enumerate(papers):
            papered(p, x + k * half, y - STOREY + 8, half, STOREY - 22, c, (row + k * 2) % 3)
            p.path(poly(((x + k * half + 18, y - 26), (x + (k + 1) * half - 18, y - 26), (x + (k + 1) * half, y + 2), (x + k * half, y + 2))), p.lin((0, '#8a5a3c'), (1, '#c8905c')))
    for u, v, c in ((230, 668, RED), (566, 668, GOLD), (250, 882, TEAL), (560, 882, RED), (214, 1096, GOLD), (600, 1096, TEAL), (396, 420, RED)):
        small_lamp(p, u, v, c)
    # what stands at the back of each room
    bed = box(104, 704, 216, 110, 30)
    wood(p, bed, '#b05a44')
    p.path(oval(170, 780, 56, 30), '#ffffff')
    for k in range(3):  # a picture, a mirror, a clock
        u, v = ((330, 740), (476, 716), (356, 950))[k]
        p.shadow(box(u - 24, v - 30, 48, 60), 4, 0.4, 4, 5)
        p.path(box(u - 26, v - 32, 52, 64, 6), GOLD)
        p.path(box(u - 19, v - 25, 38, 50), ('#8fc0d8', '#e8f4f8', '#f4d0a0')[k])
    p.line('M640 720V660M614 720h52', '#c8d0d8', 8)  # the shower
    p.path(oval(640, 724, 30, 9), '#e0e8f0')
    cooker = box(600, 950, 104, 96, 8)  # the kitchen
    p.shadow(cooker, 4, 0.5, 6, 4)
    p.path(cooker, p.lin((0, '#f4f0e4'), (1, '#b0a8a4')))
    p.path(box(616, 980, 72, 50, 8), '#4a4454')
    p.path(box(628, 990, 48, 30, 6), '#ff9a48')
    for u in (622, 652, 682):
        p.path(oval(u, 964, 7, 7), RED)
    for k, c in enumerate((TEAL, RED, GOLD, '#8a5ac0')):  # plates on a board
        p.path(oval(440 + k * 40, 936, 17, 17), CREAM)
        p.path(oval(440 + k * 40, 936, 10, 10), c)
    wood(p, box(414, 954, 170, 9, 2), '#8a5034')
    for k in range(9):  # stairs in the hall
        u, v = 700 - k * 30, 1276 - (8 - k) * 21
        wood(p, box(u - 32, v, 34, 1280 - v), mix('#a8683e', '#d8a060', k / 9), 'V', 0.3)
    house_edges(p)
    return p


def house_front():
    """what hides somebody in its rooms"""
    p = Pic((0, 120, 860, 1420), 242)
    quilt = smooth([(96, 806), (150, 772), (250, 768), (330, 786), (340, 850), (96, 852)], True)  # on the bed
    p.shadow(quilt, 4, 0.5, 4, 5)
    with volume(p, 60):
        p.path(quilt, '#4f8fb4')
        with p.group(clip=quilt):
            for k in range(12):
                p.path(box(96 + k % 6 * 42, 752 + k // 6 * 50, 42, 50), (CREAM, RED, '#4f8fb4')[(k + k // 6) % 3], 'opacity=".85"')
    for u in (94, 334):
        wood(p, box(u, 740 if u < 100 else 786, 16, 74 if u > 100 else 118, 5), '#8a4434', 'V', 0.3)
    tub = 'M424 770H650Q656 842 620 846H456Q420 842 424 770Z'
    p.shadow(tub, 4, 0.5, 6, 5)
    with volume(p, 60):
        p.path(tub, '#fbfaf4')
    p.line('M418 770H656', '#ffffff', 14)
    for u in (458, 612):
        p.path(oval(u, 852, 14, 9), GOLD)
    for u, v, s in ((470, 760, 22), (500, 752, 27), (536, 760, 19), (600, 756, 25), (574, 764, 17), (632, 762, 15), (444, 764, 15)):  # foam
        p.path(oval(u, v, s, s * 0.8), p.rad((0, '#ffffff'), (0.8, '#e4f0f8/.95'), (1, '#b8d0e4/.9')))
    chair = smooth([(96, 1066), (92, 990), (112, 980), (136, 1000), (240, 1000), (262, 980), (284, 990), (280, 1066)], True)  # in the parlour
    p.shadow(chair, 4, 0.5, 5, 5)
    with volume(p, 50):
        p.path(chair, '#3f7f7c')
    p.path(smooth([(136, 1004), (190, 996), (242, 1004), (240, 1030), (138, 1030)], True), '#5aa09a')
    p.shadow(box(430, 1000, 160, 10), 4, 0.5, 4, 8)  # the kitchen table, with a cloth
    fall = f'M424 990H598L604 1024{"l-14 12 -14 -12" * 6}L418 1024Z'
    with volume(p, 40):
        p.path(fall, CREAM)
    with p.group(clip=fall):
        for k in range(10):
            p.path(box(420 + k * 20, 980, 9, 90), RED, 'opacity=".5"')
    p.path(oval(470, 984, 24, 8), '#ffffff')
    p.path(oval(470, 978, 15, 10), '#f0a040')
    door = box(84, 1104, 296, 94, 4)  # the garage is half open
    p.shadow(door, 4, 0.6, 3, 10)
    wood(p, door, '#5a8a6c')
    for k in range(1, 6):
        p.path(box(90, 1104 + k * 16, 284, 3), '#2c4a3c', 'opacity=".7"')
    for k in range(8):  # the banisters
        u, v = 470 + k * 30, 1204 - k * 20
        wood(p, box(u, v, 7, 78, 3), CREAM, 'V', 0.2)
    p.line('M462 1206L700 1048', '#a84a38', 13)
    return p


# ================================================================ where she works
BOARD = 2060, 430, 640, 400


def tools(p):
    """each has its place on the board"""
    x, y, w, h = BOARD
    d = box(x, y, w, h, 8)
    p.shadow(d, 10, 0.5, -6, 12)
    wood(p, d, lt(PINE, 0.2))
    for u in (x + 30, x + w - 46):
        for v in (y + 20, y + h - 36):
            stud(p, u + 8, v + 8, 7)
    p.line(f'M{x+96} {y+120}v150M{x+50} {y+96}h96v30h-96Z', '#5a3a2c', 6, 0.55, 'stroke-dasharray="14 10"')  # who has taken the hammer?


def rack(p):
    """chisels and files, from broad to narrow"""
    x, y = BOARD[:2]
    rackboard = box(x + 250, y + 214, 360, 26, 4)
    for k in range(9):
        u, q = x + 272 + k * 38, 21 - k * 1.5
        with volume(p, 24, 0.4, 0.4):
            p.path(box(u - q * 0.42, y + 216, q * 0.84, 110 - k * 6, 2), '#b8c4ce')
            p.path(ribbon([(u, y + 118 + k * 3, q), (u, y + 140 + k * 3, q * 1.5), (u, y + 176, q * 1.1), (u, y + 204, q * 1.3)]), ('#b84a34', '#c88a34', '#3f7a6c')[k % 3])
        p.line(f'M{u-q*.55:.0f} {y+206}h{q*1.1:.0f}', GOLD, 10)
    p.shadow(rackboard, 4, 0.5, 2, 8)
    wood(p, rackboard, dk(PINE, 0.1))


def bench(p):
    x, top, foot = BENCH.values()
    p.shadow(box(x, top, W - x, foot - top), 24, 0.6, -18, 14)
    p.path(oval(x + 400, foot + 4, 460, 30), '#160c20', 'opacity=".7" filter="url(#b10)"')
    d = box(x + 24, top + 30, W - x, foot - top - 40)
    wood(p, d, RED, 'V', 0.4)
    for k in range(3):
        for row in range(2):
            u, v = x + 50 + k * 238, top + 62 + row * 146
            if (k, row) == (1, 0):  # this one stands open
                p.path(box(u, v, 216, 128, 4), '#2a1018')
                continue
            recess(p, u, v, 216, 128, '#d45a4c')
            for s in (-1, 1):
                p.path(leaf(u + 108, v + 64, 70, 0.2 if s > 0 else math.pi - 0.2, 0.3), '#5a9a5c')
            daisy(p, u + 108, v + 64, 30, CREAM, GOLD)
            stud(p, u + 108, v + 64, 12)
    wood(p, poly(((x + 30, top - 46), (W + 10, top - 46), (W + 10, top + 6), (x - 14, top + 6))), lt(PINE, 0.3))
    wood(p, box(x - 14, top + 4, W - x + 40, 38, 4), PINE)
    shavings(p, 2340, top - 16, 560, 60)


def workplace():
    p = Pic((1900, 60, W, 1460), 243)
    tools(p)
    bench(p)
    return p


LAMP = 2380, 330


def glow():
    """of the lamp over the bench"""
    x, y = LAMP
    p = Pic((1960, 60, W, 900), 244)
    halo(p, x, y + 30, 330, '#ffc060', 0.9)
    p.path(oval(x, y + 4, 52, 28), '#fffbe4')
    return p


def shade():
    x, y = LAMP
    p = Pic((2200, 60, 2560, 420), 256)
    p.line(f'M{x} 90V{y-70}', '#2c2028', 6)
    with volume(p, 120):
        p.path(f'M{x-28} {y-76}H{x+28}Q{x+120} {y-52} {x+146} {y+8}H{x-146}Q{x-120} {y-52} {x-28} {y-76}Z', '#3f9a94')
    p.line(f'M{x-140} {y+2}H{x+140}', GOLD, 9)
    return p


def on_bench():
    """what stands in front there; a drawer with clothes for dolls"""
    p = Pic((1960, 420, W, 1500), 245)
    shavings(p, 2230, 1420, 300, 30)
    rack(p)
    x, top, _ = BENCH.values()
    u, v = x + 288, top + 62
    q = 44
    p.path(poly(((u + 4, v + 20), (u + 212, v + 20), (u + 222, v + q + 24), (u - 6, v + q + 24))), '#3a1820')
    for pts, c in (([(u + 96, v + 66), (u + 110, v + 14), (u + 160, v + 2), (u + 200, v + 24), (u + 206, v + 70)], '#f0b848'),):
        with volume(p, 40):
            p.path(smooth(pts, True), c)
    face = box(u - 8, v + q + 10, 232, 126, 4)
    p.shadow(face, 10, 0.6, -4, 18)
    recess(p, u - 8, v + q + 10, 232, 126, '#e0685a')
    daisy(p, u + 108, v + q + 74, 30, CREAM, GOLD)
    stud(p, u + 108, v + q + 74, 13)
    dress = smooth([(u + 30, v + 44), (u + 60, v + 36), (u + 98, v + 46), (u + 104, v + 100), (u + 124, v + 160), (u + 70, v + 176), (u + 16, v + 158), (u + 26, v + 100)], True)  # hangs out
    p.shadow(dress, 4, 0.5, 4, 8)
    with volume(p, 50):
        p.path(dress, '#f4a0b0')
        with p.group(clip=dress):
            for k in range(14):
                p.path(oval(u + 22 + k % 5 * 24, v + 66 + k // 5 * 36, 6, 6), CREAM)
    p.line(f'M{u+20} {v+154}Q{u+70} {v+174} {u+122} {v+156}', CREAM, 8)
    for a, b, c, glaze, tool in ((2060, 66, TEAL, '#e8dcc0', None), (2126, 54, GOLD, '#8a5a50', 16), (2600, 70, RED, '#e8dcc0', -14), (2668, 56, '#3f7ac0', '#8a5a50', None)):
        pot(p, a, top - 4, b, c, glaze, tool)
    for k in range(5):  # skittles that wait for their faces
        a, b = 2270 + k * 46, top - 14 - k % 2 * 14
        p.path(oval(a + 6, b, 22, 6), '#160c20', 'opacity=".5"')
        with volume(p, 36, 0.45, 0.4):
            p.path(smooth([(a - 17, b), (a - 19, b - 44), (a - 9, b - 70), (a - 15, b - 92), (a, b - 108), (a + 15, b - 92), (a + 9, b - 70), (a + 19, b - 44), (a + 17, b)], True), '#ecc690')
    return p


def stove():
    """iron, with a fire behind its door"""
    x, y = STOVE
    p = Pic((x - 240, 60, x + 240, y + 60), 246)
    metal(p, box(x - 28, 80, 56, 820), IRON)
    for v in (300, 600):
        metal(p, box(x - 35, v, 70, 22, 5), '#5f5c6c')
    p.path(oval(x, y, 200, 30), '#160c20', 'opacity=".7" filter="url(#b10)"')
    for u in (-110, 90):
        metal(p, box(x + u, y - 44, 20, 48, 5), '#3c3a48')
    body = box(x - 146, y - 400, 292, 366, 36)
    with volume(p, 120, 0.5, 0.4):
        p.path(body, p.lin((0, '#34323f'), (0.25, '#6d6a7c'), (0.6, '#4a4858'), (1, '#24222e'), to=(1, 0)))
    door = box(x - 92, y - 318, 184, 212, 84)
    p.path(door, p.rad((0, '#ffd27a'), (0.5, '#ff8a3c'), (1, '#7a2c1c'), at=(0.5, 0.7, 0.6)))
    with p.group(clip=door), p.group(tf=f'translate({x},{y-118}) scale(.62)'):
        fire(p, 0, 0)
    p.line(door, '#2c2a38', 17)
    p.line(door, '#8a8698', 4)
    for k in (-1, 0, 1):
        p.line(f'M{x+k*46} {y-314}V{y-110}', '#2c2a38', 8)
    metal(p, box(x - 168, y - 420, 336, 30, 8), '#5f5c6c', (0, 1))
    kettle(p, x - 50, y - 418)
    return p


def kettle(p, x, y):
    """of cocoa"""
    p.path(oval(x, y, 70, 8), '#160c20', 'opacity=".6"')
    with volume(p, 90):
        p.path(smooth([(x - 62, y), (x - 72, y - 50), (x - 40, y - 88), (x + 40, y - 88), (x + 72, y - 50), (x + 62, y)], True), '#4f8ab4')
        p.path(ribbon([(x + 56, y - 30, 34), (x + 100, y - 56, 24), (x + 120, y - 90, 18)]), '#4f8ab4')
    p.line(f'M{x-50} {y-90}Q{x} {y-170} {x+50} {y-90}', '#2c2a38', 10)
    p.path(oval(x, y - 92, 14, 10), RED)
    daisy(p, x - 4, y - 42, 24, CREAM, GOLD)


# ================================================================ who has sprung out
SPRING = curve([(1150, 1680, 120), (1060, 1540, 126), (1000, 1400, 122), (1050, 1250, 114), (1210, 1110, 106), (1300, 960, 100), (1296, 820, 96)], 30)
TURNS = 16
BOX = dict(x=952, y=1600, w=350, h=270)


def coil(p, part):
    """half of each turn: its far side or its near one"""
    n = 24 * TURNS
    runs, run = [], []
    for k in range(n + 1):
        t = k / n * (len(SPRING) - 2)
        i = int(t)
        (x0, y0, r0), (x1, y1, r1) = SPRING[i], SPRING[i + 1]
        f = t - i
        q = math.hypot(x1 - x0, y1 - y0) or 1
        u, v, r = (x1 - x0) / q, (y1 - y0) / q, r0 + (r1 - r0) * f
        a = k / 24 * 2 * math.pi
        c, s = math.cos(a) * r, math.sin(a) * r * 0.3
        point = x0 + (x1 - x0) * f - v * c - u * s, y0 + (y1 - y0) * f + u * c - v * s
        near = math.sin(a) > -0.02
        if near == (part == 'front') or run and k % 12 == 0:
            run.append(point)
        if (near != (part == 'front') or k == n) and run:
            runs.append(run)
            run = []
    c = '#e8b848' if part == 'front' else '#9a6a3c'
    for run in runs[::-1]:
        if len(run) > 2:
            d = smooth(run)
            if part == 'front':
                p.line(d, '#1c1028', 30, 0.35, 'transform="translate(5,12)" filter="url(#b4)"')
            for tone, w, dy in ((dk(c, 0.55), 29, 0), (c, 21, -2), (lt(c, 0.65), 7, -6)):
                p.line(d, tone, w, 1, f'transform="translate(0,{dy})"')


def box_back():
    x, y, w, h = BOX.values()
    p = Pic((x - 320, 700, x + 620, 2000), 247)
    p.path(oval(x + w / 2 + 30, y + h, w * 0.7, 44), '#160c20', 'opacity=".75" filter="url(#b10)"')
    lid = poly(((x + 34, y - 64), (x + w - 34, y - 64), (x + w - 70, y - 262), (x - 10, y - 274)))
    p.shadow(lid, 10, 0.5, 8, 10)
    wood(p, lid, '#f0c868', op=0.3)
    p.line(lid, RED, 16)
    with p.group(tf=f'translate({x+w*.46:.0f},{y-168}) skewX(6)'):
        daisy(p, 0, 0, 74, TEAL, CREAM, 8)
    p.path(poly(((x + 36, y - 62), (x + w - 36, y - 62), (x + w, y + 2), (x, y + 2))), '#2a1020')
    coil(p, 'back')
    return p


def spring():
    p = Pic((840, 660, 1460, 1760), 248)
    coil(p, 'front')
    return p


def bell(p, x, y, r):
    p.path(oval(x, y, r, r), p.rad((0, '#fff6c8'), (0.4, '#f4bc3c'), (1, '#8a5214'), at=(0.36, 0.3, 0.8)))
    p.line(f'M{x-r*.7:.0f} {y+r*.2:.0f}Q{x:.0f} {y+r*.6:.0f} {x+r*.7:.0f} {y+r*.2:.0f}', '#7a4a14', r * 0.14)
    p.path(oval(x, y + r * 0.62, r * 0.16, r * 0.2), '#5a300c')


def fools_cap(p):
    crown = smooth([(-230, -90), (-190, -230), (20, -300), (200, -230), (250, -90), (20, -150)], True)
    with volume(p, 160):
        p.path(crown, RED)
    points = ([(-120, -170, 260), (-280, -350, 190), (-420, -320, 110), (-490, -190, 20)], [(150, -170, 260), (340, -340, 190), (490, -290, 110), (550, -150, 20)], [(20, -190, 340), (50, -380, 230), (130, -520, 130), (260, -560, 20)])
    for pts, c, dots in zip(points, (TEAL, GOLD, RED), (GOLD, RED, CREAM)):
        d = ribbon(pts)
        with volume(p, 190):
            p.path(d, c)
            with p.group(clip=d):
                for k in range(60):
                    p.path(oval(-560 + k % 12 * 104 + k // 12 % 2 * 52, -640 + k // 12 * 104, 19, 19), dots)
        bell(p, pts[-1][0], pts[-1][1] + 24, 50)
    with volume(p, 70):
        p.path(ribbon([(-246, -50, 96), (-110, -128, 110), (110, -132, 110), (268, -62, 96)]), CREAM)


def ruff(p, x, y, a, b, tones, n=13):
    """a pleated collar"""
    for k, t in sorted(((k, math.pi * (k + 0.5) / n) for k in range(n)), key=lambda q: -abs(q[0] - n / 2 + 0.5)):
        u, v, w = x - math.cos(t) * a, y + math.sin(t) * b, a * 0.22
        q = (u - x) * 0.16
        with volume(p, 50):
            p.path(smooth([(x + (u - x) * 0.5, y - 10), (u - w + q * 0.4, v), (u - w * 0.5 + q, v + w * 1.1), (u + w * 0.5 + q, v + w * 1.1), (u + w + q * 0.4, v)], True), tones[k % len(tones)])


def painted_face(p):
    """round cheeks and a red nose"""
    for x, w in ((-92, 58), (196, 44)):
        p.path(oval(x, 146, w, 56), p.rad((0, '#f0564a'), (0.8, '#f0564a'), (1, '#f0564a/.6')))
        p.path(oval(x - 16, 128, w * 0.3, 14), '#ffffff', 'opacity=".55"')
    with volume(p, 60):
        p.path(oval(88, 128, 44, 42), '#e8402f')
    p.path(oval(74, 112, 13, 10), '#ffffff', 'opacity=".85"')


JACK = dict(skin='#ffdcb4', hair='#b8502c', style='none', head=1.28, hat=fools_cap, face=dict(lashes=0.8, iris='#2f7f9c', blush=0, eyes=1.16, brows=22, wide=1.25, scalp=False, extra=painted_face))


def jack():
    """he is as surprised as everybody else, but enjoys it"""
    p = Pic((960, 170, 1660, 900), 249)
    with standing(p, 1296, 850, 0.46), p.group(tf='rotate(6) translate(0,740)'):
        paint_arm(p, (-112, -1200), arm((-400, -1150), (-560, -1440), cuff=0.86), CREAM, RED, GOLD, 40)
        d = smooth([(-60, -1322), (72, -1322), (170, -1270), (200, -1120), (206, -940), (230, -760), (0, -716), (-230, -760), (-206, -940), (-198, -1120), (-160, -1270)], True)
        with volume(p, 260):
            p.path(d, RED)
            with p.group(clip=d):
                p.path(box(8, -1400, 400, 800), TEAL)
                for row in range(6):
                    for k in range(-3, 4):
                        u, v = 8 + k * 96 + row % 2 * 48, -1290 + row * 104
                        p.path(poly(((u, v - 46), (u + 30, v), (u, v + 46), (u - 30, v))), GOLD)
        for v in (-1070, -960, -850):
            p.path(oval(8, v, 30, 30), p.rad((0, '#ffffff'), (1, '#e0b068'), at=(0.35, 0.3, 0.8)))
        paint_arm(p, (140, -1196), arm((420, -1130), (600, -1410), cuff=0.86), CREAM, TEAL, GOLD, 40)
        ruff(p, 12, -1290, 260, 70, (GOLD, CREAM, TEAL, CREAM))
        paint_head(p, JACK, 'joy', 5, (-0.1, 0.1))
    return p


def box_front():
    x, y, w, h = BOX.values()
    p = Pic((x - 160, y - 60, x + w + 200, y + h + 80), 250)
    d = box(x, y, w, h, 6)
    with volume(p, 110, 0.5, 0.4):
        p.path(d, TEAL)
    p.texture(d, 'grainH', 0.35)
    p.line(box(x + 26, y + 26, w - 52, h - 52, 10), GOLD, 13)
    for k in range(8):  # a sun on its front
        a = k * math.pi / 4 + 0.2
        p.path(leaf(x + w / 2 + math.cos(a) * 52, y + h / 2 + math.sin(a) * 52, 48, a, 0.34), RED)
    p.path(oval(x + w / 2, y + h / 2, 56, 56), p.rad((0, '#fff0a8'), (1, GOLD), at=(0.4, 0.36, 0.7)))
    for s in (-1, 1):
        p.path(oval(x + w / 2 + s * 20, y + h / 2 - 8, 6, 8), '#5a2c20')
    p.line(f'M{x+w/2-24} {y+h/2+14}Q{x+w/2} {y+h/2+36} {x+w/2+24} {y+h/2+14}', '#5a2c20', 6)
    wood(p, box(x - 10, y - 6, w + 20, 26, 5), RED, op=0.3)
    wood(p, box(x - 10, y + h - 18, w + 20, 28, 5), RED, op=0.3)
    with volume(p, 24):  # the crank still turns
        p.path(ribbon([(x - 4, y + 140, 18), (x - 56, y + 140, 18), (x - 66, y + 86, 18), (x - 110, y + 80, 18)]), '#b8c4ce')
    with volume(p, 40):
        p.path(oval(x - 122, y + 80, 26, 22), RED)
    return p


# ================================================================ who has done it
TRACK = curve([(1330, 1890), (1560, 1900), (1800, 1830), (1980, 1730), (2200, 1680), (2460, 1740)], 10)


def track(p):
    for k, ((x0, y0), (x1, y1)) in enumerate(zip(TRACK, TRACK[1:])):
        s = (y0 - EYE[1]) / 1250
        a = math.atan2((y1 - y0) / 0.42, x1 - x0)
        u, v = -math.sin(a) * 46 * s, math.cos(a) * 46 * 0.42 * s
        for dy, c, op in ((5, '#160c20', 0.45), (0, '#a86c3c', 1)):
            p.line(f'M{x0-u*1.4:.0f} {y0-v*1.4+dy:.0f}L{x0+u*1.4:.0f} {y0+v*1.4+dy:.0f}', c, 14 * s, op)
    for side in (-1, 1):
        rail = []
        for (x0, y0), (x1, y1) in zip(TRACK, TRACK[1:]):
            s = (y0 - EYE[1]) / 1250
            a = math.atan2((y1 - y0) / 0.42, x1 - x0)
            rail.append((x0 - math.sin(a) * 46 * s * side, y0 + math.cos(a) * 46 * 0.42 * s * side - 5))
        p.line(smooth(rail), '#5a3420', 12)
        p.line(smooth([(x, y - 4) for x, y in rail]), '#f0c080', 7)


def wheel_of(p, x, y, r, c=GOLD):
    with volume(p, r):
        p.path(oval(x, y, r, r), c)
    p.path(oval(x, y, r * 0.4, r * 0.4), RED)


def engine(p, x, y, s=1.0):
    """of painted wood; x: its front, y: the rail"""
    with p.group(tf=f'translate({x},{y}) scale({s})'):
        p.path(oval(130, 2, 150, 18), '#160c20', 'opacity=".6" filter="url(#b4)"')
        with volume(p, 70):
            p.path(box(150, -200, 110, 170, 8), RED)
            p.path(box(20, -130, 150, 90, 40), '#3f7ab0')
        p.path(box(176, -176, 60, 54, 10), '#ffe6a0')
        with volume(p, 40):
            p.path(box(136, -216, 140, 26, 10), TEAL)
            p.path(poly(((48, -128), (84, -128), (96, -196), (36, -196))), GOLD)
            p.path(oval(118, -134, 19, 20), GOLD)
            p.path(box(0, -50, 270, 26, 8), '#3a3444')
        for a in (60, 96):
            p.line(f'M{a} -126V-44', GOLD, 8)
        p.path(oval(24, -86, 10, 28), p.rad((0, '#ffffff'), (1, GOLD)))
        for a, r in ((52, 30), (122, 30), (212, 42)):
            wheel_of(p, a, -r + 4, r)


def wagon(p, x, y, turn, c, load):
    """x, y: the middle of its foot"""
    with p.group(tf=f'translate({x},{y}) rotate({turn})'):
        for k, t in enumerate(load):
            block(p, -46 + k * 46, -66, 40, (k - 1) * 9, t)
        with volume(p, 46):
            p.path(poly(((-88, -84), (88, -84), (76, -26), (-76, -26))), c)
        p.line('M-80 -56H80', CREAM, 8, 0.8)
        for a in (-46, 46):
            wheel_of(p, a, -18, 21)


def block(p, x, y, s, turn, c, sign=0):
    """x, y: the middle of its foot"""
    with p.group(tf=f'translate({x},{y}) rotate({turn})'):
        q = s * 0.24
        p.path(poly(((-s / 2, -s), (s / 2, -s), (s / 2 + q, -s - q), (-s / 2 + q, -s - q))), lt(c, 0.4))
        p.path(poly(((s / 2, -s), (s / 2 + q, -s - q), (s / 2 + q, -q), (s / 2, 0))), dk(c, 0.35))
        p.path(box(-s / 2, -s, s, s, 3), p.lin((0, lt(c, 0.2)), (1, dk(c, 0.1))))
        p.path(box(-s * 0.36, -s * 0.86, s * 0.72, s * 0.72, 4), CREAM)
        if sign % 3 == 0:
            daisy(p, 0, -s * 0.5, s * 0.26, c, GOLD)
        elif sign % 3 == 1:
            p.path(oval(0, -s * 0.5, s * 0.2, s * 0.2), c)
        else:
            p.path(poly(((0, -s * 0.76), (s * 0.24, -s * 0.28), (-s * 0.24, -s * 0.28))), c)


def crash():
    p = Pic((1180, 1440, W, H), 251)
    track(p)
    for x, y, s, turn, c in ((1700, 2000, 74, 16, GOLD), (1800, 1960, 70, -8, '#3f7ab0'), (1590, 1990, 66, 44, RED), (1462, 1968, 60, 8, TEAL)):
        p.path(oval(x + 10, y, s * 0.8, s * 0.16), '#160c20', 'opacity=".6" filter="url(#b4)"')
        block(p, x, y, s, turn, c, x // 10)
    p.path(oval(1740, 1840, 120, 18), '#160c20', 'opacity=".55" filter="url(#b4)"')
    wagon(p, 1880, 1770, -14, TEAL, (RED, GOLD, '#3f7ab0'))
    wagon(p, 1700, 1846, 22, GOLD, (TEAL, RED, CREAM))
    engine(p, 1316, 1902, 1.02)
    for k, (x, y, s) in enumerate(((1322, 1700, 16), (1350, 1740, 22), (1392, 1690, 13))):  # it has seen stars
        p.path(poly([(x + s * (1, 0.42)[j % 2] * math.sin(j * math.pi / 5), y - s * (1, 0.42)[j % 2] * math.cos(j * math.pi / 5)) for j in range(10)]), GOLD)
    return p


# ================================================================ people
def brush(p):
    with p.group(tf='rotate(-50)'):
        p.line('M-150 0H150', '#7a4a2c', 24)
        p.line('M-150 -5H150', '#e8b878', 8)
        p.path(smooth([(150, -20), (200, -28), (262, 0), (200, 26), (150, 20)], True), RED)


def toymaker():
    """she was just about to paint a mouth"""
    p = Pic((1740, 560, 2330, 1540), 252)
    p.path(oval(2030, 1494, 130, 22), '#160c20', 'opacity=".65" filter="url(#b4)"')
    folk(p, 2030, 1490, 0.405, LOOKS['toymaker'], flip=True, mood='oh', nod=-4, gaze=(0.3, -0.15),
         near=GIGGLE, far=arm((-340, -1090), (-450, -1390), 'hold', holds=brush))
    return p


def apprentice():
    """he has let the train run"""
    p = Pic((340, 1300, 1010, 1920), 253)
    p.path(oval(660, 1856, 190, 24), '#160c20', 'opacity=".65" filter="url(#b4)"')
    folk(p, 600, 1850, 0.4, LOOKS['apprentice'], arm((350, -1090), (560, -1330), 'point'), arm((-330, -1020), (-190, -860), 'open'), SIT, 'grin', nod=-6, gaze=(-0.35, 0.05))
    return p


# ================================================================ in front
def chest(p, part):
    """for what is ready, at the left edge; its lid is open"""
    x, y, w, h = -60, 1790, 430, 260
    if part == 'back':
        p.path(oval(x + w / 2, y + h, w * 0.6, 34), '#160c20', 'opacity=".7" filter="url(#b10)"')
        lid = poly(((x, y - 30), (x + w - 30, y - 30), (x + w + 14, y - 210), (x, y - 230)))
        p.shadow(lid, 10, 0.5, 8, 8)
        wood(p, lid, dk('#3f7a8c', 0.1))
        lining = poly(((x, y - 52), (x + w - 52, y - 52), (x + w - 16, y - 186), (x, y - 204)))
        with volume(p, 60):
            p.path(lining, '#d8a48c')
            with p.group(clip=lining):
                for k in range(8):
                    for row in range(4):
                        daisy(p, x + 60 + k * 58 + row % 2 * 29, y - 190 + row * 42, 11, RED, GOLD)
        p.path(poly(((x, y - 40), (x + w - 26, y - 40), (x + w, y + 4), (x, y + 4))), '#24101c')
        return
    d = box(x, y, w, h, 8)
    wood(p, d, '#3f7a8c', op=0.5)
    p.line(box(x + 80, y + 36, w - 116, h - 84, 12), GOLD, 10)
    for s in (-1, 1):
        for k in range(2):
            p.path(leaf(178 + s * (30 + k * 30), y + 126 - k * 8, 46, (0.5 - k * 0.5) if s > 0 else math.pi - 0.5 + k * 0.5, 0.34), ('#8ac06a', '#5a9a5c')[k])
        daisy(p, 178 + s * 98, y + 116, 22, RED, GOLD)
    daisy(p, 178, y + 126, 46, CREAM, RED, 7)
    for a in (x + w - 40, 6):
        metal(p, box(a, y - 6, 34, h + 6, 4), '#c89a4a')
    metal(p, box(x - 4, y - 8, w + 10, 24, 4), '#c89a4a', (0, 1))


SACK = (2440, 2040, 500, 330)


def sack(p, part):
    """for the fair; x: centre, y: foot"""
    x, y, w, h = SACK
    c = '#b8483e'
    if part == 'back':
        p.path(oval(x + 20, y - 6, w * 0.6, 36), '#160c20', 'opacity=".7" filter="url(#b10)"')
        p.path(oval(x, y - h, w * 0.42, 56), p.lin((0, dk(c, 0.7)), (1, dk(c, 0.5))))
        p.line(oval(x, y - h, w * 0.42, 56), dk(c, 0.25), 26)
        return
    d = f'M{x-w*.43} {y-h}Q{x} {y-h+120} {x+w*.43} {y-h}C{x+w*.5} {y-h*.7} {x+w*.62} {y-h*.3} {x+w*.5} {y-20}Q{x} {y+44} {x-w*.5} {y-20}C{x-w*.62} {y-h*.3} {x-w*.5} {y-h*.7} {x-w*.43} {y-h}Z'
    p.shadow(d, 10, 0.5, 8, 6)
    with volume(p, 120):
        p.path(d, c)
        with p.group(clip=d):
            for k in range(-3, 4):
                p.line(f'M{x+k*50} {y-h+60}Q{x+k*90} {y-h*.5} {x+k*70} {y+10}', dk(c, 0.5), 16, 0.32, 'filter="url(#b4)"')
                p.line(f'M{x+k*50-18} {y-h+60}Q{x+k*90-24} {y-h*.5} {x+k*70-18} {y+10}', lt(c, 0.5), 8, 0.3, 'filter="url(#b4)"')
    p.texture(d, 'cloth', 0.4)
    patch = poly(((x - 150, y - 170), (x - 40, y - 180), (x - 30, y - 76), (x - 140, y - 66)))
    p.path(patch, '#e0b060')
    p.texture(patch, 'cloth', 0.4)
    p.line(patch, '#fff0cc', 6, 0.9, 'stroke-dasharray="13 11"')
    for width, tone in ((36, '#e8d4ac'), (10, '#fff4dc')):
        p.line(f'M{x-w*.43} {y-h}Q{x} {y-h+120} {x+w*.43} {y-h}', tone, width, 1 if width > 20 else 0.6)


def near():
    p = Pic(seed=254)
    chest(p, 'back')
    sack(p, 'back')
    return p


def front():
    p = Pic(seed=255)
    chest(p, 'front')
    sack(p, 'front')
    return p


FAR_ITEMS = """
cuckoo-clock 800 560 210 0 wall
jumping-jack 1920 640 200 0 nail
music-box 980 954 150 0 on
cuckoo 568 250 130 0 ridge
snow-globe 1588 954 136 0 on
rocket 350 640 190 0 on
robot 470 640 120 0 on
koala 200 790 120 0 on
duck 556 794 126 0 on
nesting-doll 190 1046 140 0 on
spring-mouse 600 1066 84 0 on
taxi 226 1282 116 0 on
sauropod 510 1282 168 0 on
hand-drill 2400 640 170 0 wall
fretsaw 2570 650 170 0 wall
nutcracker 2339 936 210 0 on
hand-plane 2550 936 92 0 on
smallest-doll 2330 1080 126 -8 on
helicopter 2210 340 120 0 air
yo-yo 1010 1420 150 0 ridge
"""
FLOOR_ITEMS = """
tin-frog 1530 1390 124 0 on
glue-pot 2300 1450 126 0 on
rocking-horse 2500 1640 300 0 on
"""
CHEST_ITEMS = """
toy-ark 150 1850 180 0 on
rag-doll 310 1880 220 10 on
toy-rabbit 2480 1800 290 -6 on
puppet-king 2330 1830 270 -8 on
sailboat 2560 1794 220 8 on
"""
NEAR_ITEMS = """
toy-elephant 520 2020 140 0 on
kaleidoscope 1960 1990 120 0 on
"""
ROOM = together(
    by_lamplight(room), valley, by_lamplight(window), by_lamplight(stove), by_lamplight(beam), lights, by_lamplight(dolls_house), by_lamplight(workplace), glow, by_spotlight(box_back),
)  # fmt: skip
LAYERS = [
    (ROOM, FAR_ITEMS), (together(by_lamplight(house_front), by_lamplight(on_bench), shade), FLOOR_ITEMS), (by_spotlight(spring), ''), (by_spotlight(jack), ''), (by_lamplight(toymaker), ''),
    (by_lamplight(apprentice), ''), (by_lamplight(box_front), ''), (by_lamplight(crash), ''), (by_lamplight(near), CHEST_ITEMS), (by_lamplight(front), NEAR_ITEMS),
]  # fmt: skip


def light():
    return haze(LAMPS[:3])


def bake(folder):
    bake_scene(folder, 'toy_workshop', LAYERS, light, night=True)
