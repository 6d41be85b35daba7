"""A shadow play on the square of the old town: the cat with the red paw has found the lamp behind the screen. Pictures from back to front."""
from baking.paint import *
from baking.relief import relief
from baking.stage import Piece, bake_scene

from audience import REST, REST_LEFT, bench, child, coins, crest, flowers, patches, stripes
from eastern import Roof, roof
from figures.brush import limb as bar, ribbon
from lantern_kit import halo, lamplight, lantern, together
from night_market import jar, small_house
from puppets import AMBER, BLUE, GREEN, RED, ROSE, claw, cloud, crane, dragon, dragon_head, fan, figure, pavilion, pine, spear, waves
from townsfolk import LOOKS, arm as reach, person, soft_cap, volume

NIGHT = (0.24, 0.26, 0.52)
SQUARE, EYE = 1240, (1290, 700)  # where the houses stand; where all lines meet
SCREEN = 800, 500, 1740, 1130  # left, top, right, bottom
WING = 1806, 560, 2330, 1150  # where the players stand
SILL, FOOT = 1150, 1296  # the stage's edge, and the ground before it
LACQUER, GILT, TILES, CEDAR = '#b8322c', '#e8b04a', '#4f7f8c', '#a8683e'
# what shines: x, y, its reach to the side and up, its colour
LAMPS = (
    (1270, 1420, 900, 480, '#ffb868'), (1270, 1180, 700, 260, '#ffc880'), (2060, 860, 420, 420, '#ffb060'), (1270, 520, 800, 240, '#d88848'), (240, 1060, 520, 460, '#ffac5c'), (2540, 1300, 420, 420, '#f09c54'),
    (330, 330, 480, 380, '#d88050'), (250, 1900, 460, 220, '#f0a058'), (2480, 1960, 480, 220, '#f0a058'), (2400, 300, 480, 380, '#d88050'), (1900, 480, 420, 260, '#c07848'),
)  # fmt: skip
by_lamplight = lamplight(LAMPS, NIGHT)


# ================================================================ the town
def sky():
    p = Pic((0, 0, W, 1300), 601)
    r = p.r
    p.path(box(0, 0, W, 1300), p.lin((0, '#0b1240'), (0.3, '#1f2f78'), (0.55, '#4a4a98'), (0.75, '#8a5f9c'), (1, '#d88a8c')))
    for _ in range(260):
        x, y, s = r.uniform(0, W), 700 * r.random() ** 1.3, r.uniform(1, 3)
        p.path(oval(x, y, s, s), '#fff6dc', f'opacity="{r.uniform(.3, 1):.2f}"')
    x, y = 1960, 190
    p.path(oval(x, y, 380, 380), p.rad((0, '#fff0c8/.6'), (0.35, '#c8b8f0/.2'), (1, '#c8b8f0/0')))
    p.path(oval(x, y, 88, 88), p.rad((0, '#fffdf0'), (0.7, '#fff2cc'), (1, '#f0d8a8'), at=(0.4, 0.35, 0.75)))
    for a, b, s in ((-28, -24, 20), (26, 20, 15), (-8, 32, 10), (34, -26, 11)):
        p.path(oval(x + a, y + b, s, s * 0.9), '#e0c8a0', 'opacity=".45"')
    return p


def stone_at(x, y):
    """a point of the square, given by where its line meets the lower edge of the picture"""
    return EYE[0] + (x - EYE[0]) * (y - EYE[1]) / (H - EYE[1]), y


def paving(p):
    """worn slabs, with grass between some of them"""
    r = p.r
    ground = box(-20, SQUARE - 40, W + 40, H - SQUARE + 60)
    p.path(ground, '#6a5c68')
    depths = [EYE[1] + (H + 60 - EYE[1]) / (1 + 0.1 * k) for k in range(19)][::-1]
    with p.group(clip=ground):
        for row, (y0, y1) in enumerate(zip(depths, depths[1:])):
            x = -2700 + row % 2 * 90
            while x < 5400:
                w = r.uniform(140, 260)
                a, b = x + 5, x + w - 5
                x += w
                if stone_at(b, y1)[0] < -40 or stone_at(a, y1)[0] > W + 40:
                    continue
                t = mix('#b8a49c', r.choice(('#988c98', '#c8ac94', '#a89c94')), r.random())
                w, h = b - a, y1 - y0
                edge = [(a + w * u, y0 + 3 + (h - 7) * v) for u, v in ((0.05, 0), (0.95, 0), (1, 0.14), (1, 0.86), (0.95, 1), (0.05, 1), (0, 0.86), (0, 0.14))]
                d = poly([(stone_at(u, v)[0] + r.uniform(-3, 3), v + r.uniform(-2, 2)) for u, v in edge])
                p.path(d, p.lin((0, lt(t, 0.3)), (0.25, t), (1, dk(t, 0.18))))
    p.texture(ground, 'rough', 0.3)


def paw(p, x, y, s, turn):
    """red: it has been to the lantern maker's"""
    with p.group(tf=f'translate({x:.0f},{y:.0f}) scale({s:.2f},{s*.6:.2f}) rotate({turn:.0f})'):
        p.path(oval(0, 6, 15, 12) + ''.join(oval(u, v, 6, 8) for u, v in ((-17, -8), (-6, -18), (7, -18), (17, -8))), '#d22f26', 'opacity=".8"')


def paws(p):
    way = [(1250, 2040), (1330, 1900), (1270, 1760), (1310, 1620), (1280, 1480), (1330, 1330)]
    for (x0, y0), (x1, y1) in zip(way, way[1:]):
        for k in range(2):
            t = k / 2
            x, y = x0 + (x1 - x0) * t, y0 + (y1 - y0) * t
            paw(p, x + (16, -16)[k % 2] * y / 1600, y, (y - 700) / 1250, math.degrees(math.atan2(x1 - x0, y0 - y1)))


def town():
    p = Pic(seed=602)
    paving(p)
    paws(p)
    for x, w, base, top, c in ((-70, 330, 1250, 600, '#a87a6a'), (290, 270, 1240, 680, '#8a8098'), (2300, 230, 1240, 690, '#8a8098'), (2500, 330, 1250, 590, '#a87a6a')):
        small_house(p, x, w, base, top, c)
    return p


# ================================================================ the theatre
def hall():
    """where the players stand: mats, a lamp, and puppets that wait for their part"""
    p = Pic((1780, 540, 2360, 1180), 603)
    x0, y0, x1, y1 = WING
    d = box(x0 - 10, y0 - 10, x1 - x0 + 20, y1 - y0 + 20)
    boards(p, d, x0 - 10, x1 + 10, '#b8764a', 48, y=(y0 - 10, y1 + 10), vary=0.16)
    p.path(d, p.rad((0, '#fff0b0/.85'), (0.4, '#ffbe68/.4'), (1, '#2a1030/.66'), at=(0.3, 0.42, 0.8)))
    for y, sag in ((640, 10),):
        line = smooth([(x0, y), ((x0 + x1) / 2, y + sag * 2), (x1, y)])
        p.line(line, '#3a1c24', 7)
        p.line(line, '#d8a878', 2.4, 0.7)
    return p


def screen():
    x0, y0, x1, y1 = SCREEN
    p = Pic((x0 - 4, y0 - 4, x1 + 4, y1 + 4), 604)
    d = box(x0, y0, x1 - x0, y1 - y0)
    p.path(d, p.rad((0, '#fff9dc'), (0.3, '#ffe9a8'), (0.62, '#fbb95c'), (1, '#b8602c'), at=(0.56, 0.42, 0.72)))
    p.texture(d, 'cloth', 0.16)
    with p.group(clip=d):
        for x in (x0 + 310, x0 + 640):  # seams
            p.line(f'M{x} {y0}Q{x+6} {(y0+y1)/2} {x-2} {y1}', '#a8642c', 3, 0.35)
        pine(p, 840, 1100, 0.9)
        pavilion(p, 930, 1084, 0.92)
        waves(p, x0, x1, 1140, 52)
        figure(p, 930, 1062, 0.62, 'combs', ROSE, GREEN, near=((30, -170), (60, -196)), far=((34, -180), (66, -200)), holds=fan)
        cloud(p, 1130, 590, 0.8, ROSE)
        cloud(p, 1010, 548, 0.6, AMBER)
        dragon(p, [(850, 660, 10), (900, 610, 34), (980, 640, 52), (1060, 720, 60), (1140, 700, 60), (1190, 630, 54), (1250, 610, 50)])
        claw(p, 1050, 750, 0.8)
        claw(p, 1190, 660, 0.8)
        dragon_head(p, 1290, 622, 0.92, 12)
        figure(p, 1090, 1084, 0.84, 'feathers', RED, BLUE, near=((34, -176), (52, -214)), far=((-36, -180), (-60, -226)), turn=-12, holds=spear)
        p.line(d, '#7a3420', 26, 0.5, 'filter="url(#b10)"')
    return p


def flying_crane():
    """it moves on its stick"""
    p = Piece('crane-0', (1140, 780, 1380, 950), 626)
    crane(p, 1268, 890, 0.66, True)
    return p


def intruder():
    x0, y0, x1, y1 = SCREEN
    p = Pic((x0, y0, x1, y1), 627)
    with p.group(clip=box(x0, y0, x1 - x0, y1 - y0)):
        cat_shadow(p, 1560, 800)
    return p


def cat_shadow(p, x, y):
    """this is no puppet; x, y: the middle of its head"""
    c = '#3a1420'
    with p.group(op=0.9), p.group(blur=2, tf=f'translate({x},{y}) rotate(-9)'):
        p.path(smooth([(-54, 60), (54, 60), (82, 130), (104, 250), (150, 480), (-110, 480), (-96, 250), (-78, 130)], True), c)
        p.path(smooth([(-132, 50), (-110, 8), (-98, -40), (-58, -78), (0, -88), (58, -78), (98, -40), (110, 8), (132, 50), (80, 78), (0, 92), (-80, 78)], True), c)
        for s in (-1, 1):
            p.path(poly(((s * 104, -18), (s * 100, -166), (s * 20, -80))), c)
            p.path(poly(((s * 112, 14), (s * 152, 44), (s * 96, 60))), c)
        p.path(bar([(-60, 190, 96), (-160, 196, 74), (-214, 120, 62), (-226, 40, 72)]), c)
        for k, a in enumerate((-2.7, -2.1, -1.5, -0.9)):
            u, v = -228 + math.cos(a) * 34, 26 + math.sin(a) * 30
            p.path(oval(u, v, 17, 17), c)
            p.path(ribbon([(u, v, 17), (u + math.cos(a) * 22, v + math.sin(a) * 22, 12), (u + math.cos(a - 0.5) * 46, v + math.sin(a - 0.5) * 46, 1)]), c)
        for k in (-1, 0, 1):
            p.line(f'M-100 {34+k*9}Q-140 {26+k*16} -190 {24+k*26}', c, 5)


def stage():
    """posts, beams, the painted front, and the roofs with their lanterns"""
    p = Pic(seed=605)
    x0, y0, x1, y1 = SCREEN
    a, b, c, e = WING
    # the roof over the players
    wood(p, box(a - 10, 520, c - a + 60, 44), LACQUER, 'H', 0.3)
    roof(p, Roof(1930, 2270, 350, 520, 130, 34), TILES, 26, 7)
    for x in (2318,):
        post(p, x, 540, SILL, 50)
    # the front
    p.shadow(box(x0 - 90, SILL, c - x0 + 170, FOOT - SILL), 24, 0.6, 0, 20)
    front = box(x0 - 90, SILL, c - x0 + 170, FOOT - SILL)
    p.path(front, p.lin((0, lt(LACQUER, 0.1)), (1, dk(LACQUER, 0.35))))
    p.texture(front, 'grainH', 0.4)
    for k in range(9):
        x = x0 - 66 + k * 180
        d = box(x, SILL + 40, 160, 84, 10)
        p.path(d, p.lin((0, '#2f5a6a'), (1, '#1f3a54')))
        with p.group(clip=d):
            for row in (1, 0):
                for j in range(5):
                    for q in (30, 20, 10):
                        u, v = x + j * 40 + row * 20 - 20 + 10, SILL + 128 - row * 30
                        p.path(oval(u, v, q, q * 1.1), ('#a87c34', '#1f4a5c')[q == 20])
        p.line(d, '#b98a3c', 7)
    wood(p, box(x0 - 110, SILL - 16, c - x0 + 210, 40, 6), '#c8805a')
    wood(p, box(x0 - 104, FOOT - 18, c - x0 + 198, 26, 4), dk(CEDAR, 0.2))
    # the frame
    for x, w in ((x0 - 60, 60), (x1, 66)):
        post(p, x, 440, SILL - 10, w)
    for y, h in ((y0 - 62, 64), (y1 - 2, 26)):
        d = box(x0 - 60, y, x1 - x0 + 126, h, 4)
        p.shadow(d, 10, 0.5, 0, 14)
        wood(p, d, LACQUER, 'H', 0.3)
        p.line(f'M{x0-56} {y+6}H{x1+62}', GILT, 5)
        p.line(f'M{x0-56} {y+h-7}H{x1+62}', GILT, 5)
    for k in range(13):
        x = x0 + 14 + k * 76
        p.path(leaf(x - 18, y0 - 30, 40, 0.4, 0.4) + leaf(x + 18, y0 - 30, 40, 2.74, 0.4), GILT)
    roof(p, Roof(870, 1670, 170, 430, 190, 56), TILES, 46, 10)
    return p


def post(p, x, y0, y1, w):
    d = box(x, y0, w, y1 - y0)
    p.shadow(d, 10, 0.5, 10, 4)
    p.path(d, p.lin((0, dk(LACQUER, 0.3)), (0.3, lt(LACQUER, 0.3)), (0.6, LACQUER), (1, dk(LACQUER, 0.5)), to=(1, 0)))
    p.texture(d, 'grainV', 0.3)
    for y in (y0 + 90, y1 - 60):
        p.path(box(x - 4, y, w + 8, 22, 4), p.lin((0, dk(GILT, 0.4)), (0.3, lt(GILT, 0.6)), (0.6, GILT), (1, dk(GILT, 0.5)), to=(1, 0)))


# ================================================================ behind the screen
def waiting():
    """puppets on the line"""
    p = Pic((1800, 580, 2340, 900), 606)
    for x, hat, c, second, turn in ((2010, 'scholar', BLUE, AMBER, 3), (2120, 'combs', GREEN, ROSE, -4), (2236, 'feathers', AMBER, GREEN, 2)):
        p.line(f'M{x} 644v14', '#3a1c24', 4)
        figure(p, x, 862, 0.62, hat, c, second, near=((20, -150), (30, -110)), far=((26, -150), (40, -112)), turn=turn)
    return p


def table():
    """where puppets are taken from; the cat has jumped onto it"""
    p = Pic((1790, 640, 2110, 1180), 607)
    x, y = 1842, 700  # the lamp
    p.line(f'M{x} 560V{y-40}', '#3a1c24', 5)
    p.path(oval(x, y, 190, 190), p.rad((0, '#ffffff'), (0.1, '#fff4c0/.95'), (0.3, '#ffd878/.5'), (1, '#ffb050/0')))
    p.path(smooth([(x, y - 40), (x + 13, y - 12), (x, y + 8), (x - 13, y - 12)], True), '#ffffff')
    with relief(p, 40):
        p.path(f'M{x-44} {y+6}Q{x} {y+18} {x+44} {y+6}Q{x+30} {y+40} {x} {y+42}Q{x-30} {y+40} {x-44} {y+6}Z', GILT)
    for s in (-1, 1):
        p.line(f'M{x+s*42} {y+6}L{x} {y-44}', '#8a5a24', 4)
    top = box(1790, 1020, 290, 24, 4)
    d = smooth([(1780, 1040), (2070, 1040), (2066, 1110), (2030, 1124), (1990, 1108), (1950, 1126), (1910, 1108), (1870, 1126), (1830, 1110), (1780, 1120)], True)
    p.shadow(d, 10, 0.4, 8, 10)
    cloth(p, d, '#a8304a', 24)
    p.line('M1786 1090Q1930 1112 2064 1092', GILT, 7, 0.9)
    wood(p, top, '#c8805a')
    return p


def cat():
    """what can be seen of it"""
    p = Pic((1760, 820, 1990, 1040), 608)
    c = '#40384e'
    p.path(oval(1890, 1022, 84, 9), '#2a1020', 'opacity=".6" filter="url(#b4)"')
    with volume(p, 80):
        p.path(smooth([(1946, 1016), (1956, 970), (1930, 920), (1880, 886), (1830, 866), (1780, 856), (1776, 940), (1830, 960), (1850, 1016)], True), c)
    with volume(p, 46):
        p.path(smooth([(1880, 1016), (1884, 968), (1916, 944), (1948, 966), (1954, 1010), (1930, 1022)], True), lt(c, 0.05))
        p.path(oval(1888, 1012, 34, 12), c)
    with volume(p, 30):
        p.path(bar([(1812, 950, 44), (1826, 990, 30), (1822, 1010, 30)]), dk(c, 0.1))
    return p


def cat_tail():
    p = Piece('tail-0', (1920, 850, 2060, 1050), 609)
    with volume(p, 28):
        p.path(bar([(1942, 1004, 26), (1984, 1006, 25), (2012, 972, 24), (1998, 928, 22), (2008, 892, 20), (2030, 876, 14)]), '#40384e')
    return p


PLAYER = LOOKS['master'] | dict(skin='#d8a078', hair='#3a3038', style='crop', robe='#6a4a8a', collar='#f0c060', sash='#c8503c', face=dict(lashes=0.1, brows=26, nose=1.3, iris='#4a3220', blush=0.4), hat=soft_cap('#2f5a7a'))


def player():
    """he has seen it"""
    p = Pic((1940, 600, 2330, 1180), 609)
    person(p, 2170, 1290, 0.31, PLAYER, near=reach((250, -900), (330, -1090), 'open'), far=reach((-250, -900), (-420, -1000), 'open'), mood='oh', nod=-6, gaze=(-0.4, 0.1))
    return p


# ================================================================ trees and lanterns
def tree(p, trunk, boughs, crown):
    for pts, w0, w1 in boughs:
        limb(p, pts, w0, w1, '#7a5a58')
    limb(p, *trunk, '#7a5a58')
    foliage(p, crown, 24, BLOSSOM, 1, gloom=0.12)


def left_tree():
    p = Pic((0, 0, 800, 1380), 610)
    tree(p, ([(600, 1330), (610, 1140), (560, 930), (470, 740), (400, 560), (300, 380)], 90, 46), [([(500, 800), (600, 640), (640, 460), (610, 320)], 40, 18), ([(420, 600), (250, 540), (110, 420)], 36, 16)],
         [(40, 440, 110, 0.8), (210, 460, 110, 0.8), (600, 300, 110, 0.85), (440, 380, 130, 0.8), (300, 300, 150, 0.85), (90, 250, 160, 0.85), (500, 170, 140, 0.85), (230, 110, 170, 0.85), (20, 70, 130), (400, 30, 130)])
    return p


def right_tree():
    p = Pic((1980, 0, W, 1380), 611)
    tree(p, ([(2440, 1330), (2430, 1120), (2460, 900), (2540, 720), (2600, 540), (2640, 360)], 86, 44), [([(2480, 860), (2400, 700), (2380, 520), (2420, 380)], 38, 18), ([(2580, 620), (2680, 520), (2760, 480)], 34, 18)],
         [(2700, 470, 120, 0.8), (2560, 440, 110, 0.8), (2400, 340, 110, 0.85), (2680, 300, 150, 0.85), (2520, 280, 140, 0.85), (2330, 190, 110, 0.85), (2460, 110, 150, 0.85), (2640, 110, 160, 0.85), (2740, 40, 120)])
    return p


def near_boughs():
    """blossom in front of who sits there"""
    p = Pic((40, 360, 480, 640), 625)
    foliage(p, [(180, 556, 54, 0.7), (300, 520, 46, 0.7)], 24, BLOSSOM, 1)
    return p


LANTERNS = (  # x, y, size, colour, form, how long its string is
    (130, 640, 46, '#e0482e', 'globe', 130), (300, 560, 38, '#f6b93c', 'drop', 90), (470, 620, 42, '#e8687c', 'melon', 170), (20, 500, 34, '#f6b93c', 'tube', 60),
    (2300, 420, 36, '#f6b93c', 'globe', 150), (2440, 560, 44, '#e0482e', 'melon', 150), (2590, 610, 38, '#f08a2c', 'drop', 100), (2700, 690, 44, '#e8687c', 'globe', 150), (2380, 200, 28, '#f08a2c', 'tube', 40),
    (694, 470, 44, '#e0482e', 'globe', 70), (1850, 470, 40, '#e0482e', 'globe', 70),
)  # fmt: skip
GROUND_LANTERNS = (470, 1940, 46, '#f6b93c'), (2664, 1900, 44, '#e8687c')
STALL_LANTERN = 70, 1060, 40, '#f08a2c'


def tree_lanterns():
    p = Pic((0, 0, W, 900), 612)
    for x, y, r, c, form, hang in LANTERNS:
        lantern(p, x, y, r, c, form, hang, glow=0)
    return p


def glows():
    """of all lanterns, on what is behind them"""
    p = Pic(seed=628)
    for x, y, r, c, *_ in (*LANTERNS, *GROUND_LANTERNS, STALL_LANTERN):
        halo(p, x, y, r * 3.4, c)
    return p


# ================================================================ who watches
def far_row():
    """the girl in orange knows this shadow"""
    p = Pic((760, 1080, 1800, 1740), 613)
    people = ((905, 'buns', '#b8384a', (REST_LEFT, (146, -330, 'point')), dict(bright='#f0b040', motif=flowers('#f0a0a8'), nod=5)), (1105, 'crop', '#3a6a8a', ((-118, -400, 'open'), (118, -410, 'open')), dict(motif=crest('#e8c070'), sash='#c8503c')),
              (1440, 'tuft', '#e09a3c', (REST_LEFT, REST), dict(bright='#e0483c', motif=stripes('#b85a2c'), nod=-6)), (1610, 'bob', '#e8823c', ((-66, -356, 'open'), (66, -356, 'open')), dict(trim='#fbeccb', sash='#b8304a')))  # fmt: skip
    bench(p, 800, 1240, 1540, 0.92, [(x, '#3c4068', '#5a3038') for x, *_ in people[:2]])
    bench(p, 1330, 1750, 1540, 0.92, [(x, '#4a3a5a', '#5a3038') for x, *_ in people[2:]])
    for x, head, c, arms, more in people:
        child(p, x, 1540, 0.74 if head == 'tuft' else 0.9, head, c, arms, **more)
    return p


def near_row():
    p = Pic((440, 1240, 2240, H), 614)
    bench(p, 560, 1130, 1850, 1.16, [(700, '#4a3a5a', '#3c3a58')])
    bench(p, 1560, 2110, 1850, 1.16, [(1700, '#3c4068', '#5a3038'), (1950, '#4a3a5a', '#5a3038')])
    child(p, 700, 1850, 1.16, 'cap', '#8a5a9a', (REST_LEFT, REST), bright='#2f5f8a', nod=4, lean=3, motif=patches('#c8703c'))
    child(p, 1700, 1850, 1.14, 'tail', '#2f8474', ((-150, -330, 'fist'), REST), bright='#4a9ab0', nod=8, motif=coins('#f4d090'))
    child(p, 1950, 1850, 1.0, 'tiger', '#3a5a9a', (REST_LEFT, (140, -390, 'point')), bright='#f0a030', sash='#c8503c', motif=stripes('#5a82c4'))
    return p


# ================================================================ tea for everybody
STALL = dict(left=-40, right=520, top=1390, foot=1660)
SHADE_AT = 236, 700, 330, 250  # the umbrella: its middle, its tip, half its width, how high it is


def seller():
    p = Pic((60, 960, 520, 1680), 615)
    look = LOOKS['seller'] | dict(robe='#3f7a84', sash='#c8503c', collar='#f4e0b0')
    person(p, 316, 1640, 0.325, look, near=reach((330, -980), (450, -1090), 'closed', holds=cup), far=reach((-280, -960), (-300, -1130), 'open'), mood='laugh', nod=4)
    return p


def cup(p):
    with volume(p, 60):
        p.path('M-70 -90H70Q70 10 30 40H-30Q-70 10 -70 -90Z', '#f4efe4')
    p.path(oval(0, -90, 70, 20), '#a8642c')
    p.line('M-58 -50Q0 -30 58 -50', '#3a6ac0', 12)


def bowls(p, x, y, w, n, c='#dfe8e6', band='#3a6ac0'):
    """one in the other; x: middle, y: foot"""
    h = w * 0.4
    p.path(oval(x + w * 0.1, y, w * 0.4, w * 0.08), '#160c20', 'opacity=".5" filter="url(#b4)"')
    for k in range(n):
        v = y - k * h * 0.36
        d = f'M{x-w/2:.1f} {v-h:.1f}H{x+w/2:.1f}Q{x+w*.44:.1f} {v-h*.2:.1f} {x+w*.2:.1f} {v:.1f}H{x-w*.2:.1f}Q{x-w*.44:.1f} {v-h*.2:.1f} {x-w/2:.1f} {v-h:.1f}Z'
        p.path(d, p.lin((0, dk(c, 0.1)), (0.3, lt(c, 0.5)), (0.6, c), (1, dk(c, 0.45)), to=(1, 0.2)))
        p.line(f'M{x-w*.47:.1f} {v-h*.7:.1f}Q{x:.1f} {v-h*.5:.1f} {x+w*.47:.1f} {v-h*.7:.1f}', band, h * 0.1, 0.9)
        p.path(oval(x, v - h, w / 2, w * 0.12), lt(c, 0.3))
        p.path(oval(x, v - h + 2, w * 0.43, w * 0.09), dk(c, 0.35))


def stove(p, x, y):
    """of clay, with a kettle that steams; x: middle, y: foot"""
    p.path(oval(x + 8, y, 84, 14), '#160c20', 'opacity=".6" filter="url(#b4)"')
    with relief(p, 110):
        p.path(f'M{x-66} {y-96}H{x+66}L{x+54} {y}H{x-54}Z', '#b8664a')
    p.path(f'M{x-30} {y}V{y-30}Q{x-30} {y-56} {x} {y-56}Q{x+30} {y-56} {x+30} {y-30}V{y}Z', p.rad((0, '#fff2b0'), (0.5, '#ffa030'), (1, '#c83a1c'), at=(0.5, 0.8, 0.7)))
    p.line(f'M{x-68} {y-92}H{x+68}', lt('#b8664a', 0.4), 12)
    c = '#5a5a6c'
    with relief(p, 20):
        p.line(f'M{x-52} {y-158}Q{x-60} {y-236} {x} {y-240}Q{x+60} {y-236} {x+52} {y-158}', '#8a5a3a', 12)
        p.path(ribbon([(x + 54, y - 128, 34), (x + 92, y - 150, 20), (x + 108, y - 182, 14)]), c)
    with relief(p, 130):
        p.path(smooth([(x - 66, y - 98), (x - 78, y - 136), (x - 52, y - 176), (x, y - 188), (x + 52, y - 176), (x + 78, y - 136), (x + 66, y - 98)], True), c)
    with relief(p, 30):
        p.path(oval(x, y - 184, 36, 9), dk(c, 0.1))
        p.path(oval(x, y - 196, 12, 10), '#8a5a3a')


def counter():
    """what stands on it hides half of its seller"""
    p = Pic((-20, 1100, 620, 1420), 616)
    a, b, y, _ = STALL.values()
    top = poly(((a + 20, y - 60), (b - 34, y - 60), (b, y), (a - 10, y)))
    p.path(top, p.lin((0, '#8a5438'), (1, '#c8905c')))
    p.texture(top, 'grainH', 0.5)
    bowls(p, 206, y - 14, 76, 5)
    stove(p, 74, y - 18)
    return p


def counter_front():
    p = Pic((-20, 1250, 760, 1720), 617)
    a, b, y, foot = STALL.values()
    p.path(oval((a + b) / 2 + 40, foot, 330, 26), '#0c0820', 'opacity=".7" filter="url(#b10)"')
    d = box(a, y + 20, b - a, foot - y - 20)
    boards(p, d, a, b, '#9a5c3c', 56, y=(y + 20, foot), vary=0.12)
    drape = smooth([(a, y + 18), (b - 6, y + 18), (b - 10, y + 120), (b - 60, y + 148), (b - 120, y + 126), (b - 190, y + 156), (b - 260, y + 130), (b - 330, y + 158), (b - 400, y + 132), (b - 480, y + 156), (a, y + 140)], True)
    p.shadow(drape, 10, 0.5, 0, 14)
    cloth(p, drape, '#2f5a8a', 30)
    with p.group(clip=drape):
        for row in range(4):
            for k in range(11):
                u, v = a + k * 56 + row % 2 * 28, y + 44 + row * 34
                p.line(oval(u, v, 11, 11), '#e8e0cc', 4, 0.75)
        p.line(drape, '#e8b85c', 14, 0.9)
    wood(p, box(a - 20, y - 4, b - a + 34, 30, 5), '#c8905c')
    return p


def umbrella():
    """of oiled paper; a lamp hangs below it"""
    x, top, a, h = SHADE_AT
    p = Pic((-20, 640, 640, 1180), 618)
    low, b = top + h, 74
    wood(p, box(20, 760, 17, 600, 6), '#8a5438', 'V')
    rim = [(x + a * math.cos(t), low + b * math.sin(t) * (1 if math.sin(t) > 0 else 0.2)) for t in [math.pi * k / 8 for k in range(9)]]
    edge = [(u, v - 10 * math.sin(math.pi * f)) for (u0, v0), (u1, v1) in zip(rim, rim[1:]) for f in (0, 0.25, 0.5, 0.75) for u, v in [(u0 + (u1 - u0) * f, v0 + (v1 - v0) * f)]] + [rim[-1]]
    d = f'M{x} {top}Q{x+a*.5:.0f} {top+h*.42:.0f} ' + 'L'.join(f'{u:.0f} {v:.0f}' for u, v in edge) + f'Q{x-a*.5:.0f} {top+h*.42:.0f} {x} {top}Z'
    p.path(d, p.rad((0, '#fff0b0'), (0.3, '#ffc860'), (0.7, '#e8823c'), (1, '#9a3a2c'), at=(0.42, 0.86, 0.75)))
    with p.group(clip=d):
        for q, c, w in ((0.93, '#2f7a7a', 30), (0.8, '#f4e0b0', 7), (0.34, '#2f7a7a', 16)):
            p.line(smooth([(x + (u - x) * q, top + (v - top) * q) for u, v in rim]), c, w, 0.75)
        for k in range(8):  # blossoms between the ribs
            t = math.pi * (k + 0.5) / 8
            u, v = x + a * 0.62 * math.cos(t), top + (h + b * math.sin(t)) * 0.6
            for j in range(5):
                s = j * 1.257 + k
                p.path(oval(u + math.cos(s) * 15, v + math.sin(s) * 11, 11, 9), '#c8324a', 'opacity=".72"')
            p.path(oval(u, v, 6, 5), '#ffe9a0')
        for u, v in rim:
            p.line(f'M{x} {top}Q{(x+u)/2+(u-x)*.06:.0f} {(top+v)/2-8:.0f} {u:.0f} {v:.0f}', '#7a3420', 5, 0.55)
        p.path(d, p.lin((0, '#2a1850/.4'), (0.4, '#2a1850/0')))
    p.line('M' + 'L'.join(f'{u:.0f} {v:.0f}' for u, v in edge), '#ffe0a0', 5, 0.8)
    with relief(p, 30):
        p.path(oval(x, top, 20, 16), '#7a3420')
        p.path(box(x - 7, top - 40, 14, 34, 5), '#7a3420')
    return p


def stall_lamp():
    p = Pic((-20, 920, 320, 1260), 619)
    lantern(p, *STALL_LANTERN, 'melon', 60, glow=0)
    return p


# ================================================================ the players' cart
CART = dict(left=2330, right=2760, top=1390, foot=1680)


def cart():
    """with all that they have brought along"""
    p = Pic((2240, 1180, W, 1740), 620)
    a, b, y, foot = CART.values()
    p.path(oval(2560, foot, 330, 30), '#0c0820', 'opacity=".7" filter="url(#b10)"')
    wood(p, poly(((a - 60, y + 128), (a - 60, y + 150), (b, y + 150), (b, y + 120))), dk(CEDAR, 0.1))
    inside = poly(((a + 20, y - 50), (b, y - 50), (b, y + 20), (a, y + 20)))
    p.path(inside, p.lin((0, '#5a3028'), (1, '#7a4434')))
    for x, w, c in ((2420, 150, ROSE), (2560, 170, BLUE), (2690, 150, AMBER)):  # costumes
        d = smooth([(x - w / 2, y + 10), (x - w * 0.44, y - 50), (x - w * 0.1, y - 84), (x + w * 0.3, y - 66), (x + w / 2, y + 10)], True)
        p.shadow(d, 10, 0.5, 6, 8)
        cloth(p, d, c, 24)
        for k in range(3):
            p.line(f'M{x-w*.3+k*w*.24:.0f} {y-44+k*4}Q{x-w*.2+k*w*.2:.0f} {y-10} {x-w*.3+k*w*.3:.0f} {y+14}', GILT, 6, 0.7)
    return p


def cart_front():
    p = Pic((2240, 1300, W, 1760), 621)
    a, b, y, foot = CART.values()
    d = box(a, y, b - a, 128, 6)
    p.shadow(d, 10, 0.5, 0, 14)
    boards(p, d, y, y + 128, '#a8583c', 42, 'H', (a, b))
    for x in (a + 8, a + 200):
        wood(p, box(x, y - 8, 24, 142, 4), CEDAR, 'V')
    wood(p, box(a - 10, y - 12, b - a + 20, 24, 5), '#c8905c')
    for k in range(3):
        x = a + 90 + k * 150
        p.path(leaf(x - 30, y + 66, 60, 0, 0.4) + leaf(x, y + 36, 60, 1.57, 0.4), GILT, 'opacity=".85"')
    for x, w, h, c, rim in ((2470, 70, 120, '#c8324a', GILT), (2650, 84, 150, '#3f6aa8', '#f4e2b8')):  # sleeves hang over the side
        s = smooth([(x - w * 0.4, y - 26), (x + w * 0.4, y - 26), (x + w * 0.5, y + h * 0.4), (x + w * 0.62, y + h), (x, y + h + 12), (x - w * 0.56, y + h - 6), (x - w * 0.5, y + h * 0.4)], True)
        p.shadow(s, 10, 0.5, 8, 8)
        cloth(p, s, c, 18)
        with p.group(clip=s):
            p.line(f'M{x-w} {y+h-22}Q{x} {y+h-2} {x+w} {y+h-14}', rim, 22)
            p.line(f'M{x-4} {y-20}Q{x-10} {y+h*.4:.0f} {x+2} {y+h}', dk(c, 0.5), 5, 0.5)
    wheel(p, 2560, foot - 104, 108, '#9a5c38', 12)
    return p


BASKETS = (140, 2040, 300, 150), (2450, 2040, 290, 160)


def hamper(p, x, y, w, h, part='back', c='#d8a860'):
    """of split bamboo, woven over and under; x: middle, y: foot"""
    q = w * 0.13
    if part == 'back':
        p.path(oval(x + 10, y, w * 0.5, 20), '#0c0820', 'opacity=".6" filter="url(#b4)"')
        p.path(oval(x, y - h, w / 2, q), dk(c, 0.6))
        p.line(oval(x, y - h, w / 2, q), dk(c, 0.3), 12)
        return
    d = f'M{x-w/2} {y-h}Q{x} {y-h+2*q:.0f} {x+w/2} {y-h}Q{x+w*.5:.0f} {y-h*.4:.0f} {x+w*.4:.0f} {y-8}Q{x} {y+q:.0f} {x-w*.4:.0f} {y-8}Q{x-w*.5:.0f} {y-h*.4:.0f} {x-w/2} {y-h}Z'
    p.path(d, dk(c, 0.5))
    with p.group(clip=d):
        n, rows = 19, max(5, round(h / 17))
        for k in range(n):
            t = -1 + 2 * (k + 0.5) / n
            u = x + math.sin(t * 1.5) * w * 0.5
            tone = mix(dk(c, 0.2), lt(c, 0.1), math.cos(t * 1.5))
            p.line(f'M{u:.0f} {y-h}L{x+(u-x)*.84:.0f} {y+10}', tone, w * 0.04 * math.cos(t * 1.4) + 3)
        step = w / 15
        for row in range(rows):
            v = y - h + (row + 0.6) * h / rows
            d2 = f'M{x-w*.52:.0f} {v:.0f}Q{x} {v+2*q:.0f} {x+w*.52:.0f} {v:.0f}'
            dash = f'style="stroke-linecap:butt" stroke-dasharray="{step*1.3:.1f} {step*.7:.1f}" stroke-dashoffset="{row%2*step:.1f}"'
            p.line(d2, dk(c, 0.25), h / rows * 0.9, 1, dash)
            p.line(d2, mix(c, lt(c, 0.3), row % 3 * 0.4), h / rows * 0.72, 1, dash)
            p.line(d2, lt(c, 0.55), h / rows * 0.16, 0.7, dash + f' transform="translate(0,{-h/rows*.22:.1f})"')
    p.path(d, p.lin((0, '#fff3d8/.16'), (0.5, '#1c1020/0'), (1, '#1c1020/.5'), to=(1, 0.3)))
    rim = f'M{x-w/2} {y-h}Q{x} {y-h+2*q:.0f} {x+w/2} {y-h}'
    for tone, width in ((dk(c, 0.5), 22), (c, 16), (lt(c, 0.5), 4)):
        p.line(rim, tone, width)


def corners():
    """on the ground, nearest to us"""
    p = Pic((-20, 1560, W + 20, H), 622)
    for spot in BASKETS:
        hamper(p, *spot)
    return p


def corner_fronts():
    p = Pic((-20, 1700, W + 20, H), 623)
    jar(p, 380, 1990, 150, 210, '#5a8a94')
    for spot in BASKETS:
        hamper(p, *spot, part='front')
    return p


def ground_lanterns():
    p = Pic((0, 1500, W, H), 624)
    for x, y, r, c in GROUND_LANTERNS:
        p.path(oval(x, y + r * 1.2, r * 0.9, r * 0.2), '#0c0820', 'opacity=".6" filter="url(#b4)"')
        lantern(p, x, y, r, c, 'tube', 0, glow=0, tail=0)
    return p


def light():
    p = Pic(seed=1)
    p.path(oval(1290, 820, 900, 700), p.rad((0, '#ffc070/.3'), (0.5, '#ff9a50/.1'), (1, '#ff9a50/0')))
    return p


HALL_ITEMS = """
stag-puppet 1930 826 170 0 wall
fiddle 2288 1140 260 0 on
clappers 728 880 130 0 air
feather-ball 1440 176 100 8 air
pheasant 2080 356 160 0 air
"""
STAGE_ITEMS = """
gong 2286 1344 210 0 on
scent-pouch 556 1196 140 0 air
"""
TREE_ITEMS = """
red-panda 250 560 160 0 on
"""
COUNTER_ITEMS = """
piglet-bun 318 1380 66 0 on
rice-tub 420 1386 110 0 on
"""
RIM_ITEMS = """
straw-sandals 450 1066 120 0 air
"""
STALL_ITEMS = """
pangolin 300 1830 130 0 on
"""
CART_ITEMS = """
pan-pipes 2694 1388 140 8 on
hobby-horse 2424 1440 230 -8 on
lion-head 2560 1400 250 0 on
"""
GROUND_ITEMS = """
barrel-drum 2270 1790 200 0 on
wooden-frog 2394 1840 92 0 on
wooden-sword 1514 1500 200 0 air
hair-comb 1828 2010 78 0 flat
slingshot 1180 1984 140 60 flat
painted-mask 2106 2010 120 14 flat
"""
BENCH_ITEMS = """
go-board 1010 1844 110 0 on
"""
CORNER_ITEMS = """
lotus-root 292 1920 118 84 on
persimmons 200 1946 140 0 on
tea-whisk 380 1836 120 180 on
fireflies 2490 1944 140 0 on
lacquer-box 2226 1976 110 0 on
"""
LAYERS = [
    (together(sky, by_lamplight(town), glows, hall), HALL_ITEMS), (together(waiting, player, table, cat), ''), (cat_tail, ''), (screen, ''), (flying_crane, ''), (intruder, ''), (by_lamplight(stage), STAGE_ITEMS),
    (together(by_lamplight(left_tree), by_lamplight(right_tree)), TREE_ITEMS), (together(by_lamplight(near_boughs), tree_lanterns, far_row, seller, stall_lamp), RIM_ITEMS),
    (together(umbrella, by_lamplight(counter)), COUNTER_ITEMS), (by_lamplight(counter_front), STALL_ITEMS), (by_lamplight(cart), CART_ITEMS), (by_lamplight(cart_front), GROUND_ITEMS), (near_row, BENCH_ITEMS),
    (by_lamplight(corners), CORNER_ITEMS), (together(by_lamplight(corner_fronts), ground_lanterns), ''),
]  # fmt: skip


def bake(folder):
    bake_scene(folder, 'shadow_theatre', LAYERS, light, night=True)
