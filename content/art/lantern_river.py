"""The river of the old town by night: everybody sets lanterns afloat, and the cat sails away in one. Pictures from back to front."""
import numpy as np
from PIL import Image

from baking.paint import *
from baking.relief import relief
from baking.stage import bake_scene

from eastern import Arch, Roof, lily_pad, parasol, roof, stone_lantern
from eyelids import blinking
from furniture import basket
from lantern_kit import *
from townsfolk import FAR_ON_HIP, LOOKS, SQUAT, arm, cat, person, soft_cap, volume

NIGHT = (0.24, 0.31, 0.62)
SHORE = 1090  # where the far side of the river begins
STONE, TIMBER, TILES = '#a89c9c', '#7a4a34', '#5a6c98'
BRIDGE = dict(x=1490, r=292, crown=716)
DECK = Arch(840, 2140, 968, BRIDGE['crown'])
# what shines: x, y, its reach to the side and up, its colour
LAMPS = (
    (300, 800, 620, 460, '#ffae60'), (760, 820, 420, 360, '#f09a58'), (1490, 980, 420, 300, '#b08890'), (2420, 800, 620, 420, '#ffb468'), (1490, 640, 700, 260, '#c87a50'),
    (2360, 1440, 620, 420, '#e89c58'), (440, 1840, 820, 360, '#d88c50'), (740, 1440, 460, 420, '#ffa868'), (2160, 1300, 380, 340, '#e0a068'), (1330, 1500, 420, 360, '#ff9a80'),
)  # fmt: skip
by_lamplight = lamplight(LAMPS, NIGHT)


class Mirror(Pic):
    """Water that shows what stands at its far side: upside down, and broken by waves that grow towards the viewer."""

    def __init__(self, area, behind, seed):
        super().__init__(area, seed)
        self.behind = behind

    def image(self, scale=1):
        water = np.asarray(super().image(scale)).astype(np.float32) / 255
        shore = round(self.area[1] * scale)
        seen = Image.new('RGBA', (water.shape[1], shore))
        for pic in self.behind:
            left, top = (round(edge * scale) for edge in pic.area[:2])
            picture = pic.image(scale)
            seen.alpha_composite(picture.crop((0, 0, picture.width, min(picture.height, shore - top))), (left, top))
        seen = np.asarray(seen.convert('RGB')).astype(np.float32) / 255
        rows, columns = water.shape[:2]
        r = np.random.default_rng(7)

        def waves(width, height):
            """between -1 and 1, in long flat patches"""
            field = Image.fromarray(r.uniform(-1, 1, (max(2, int(rows / height / scale)), max(2, int(columns / width / scale)))).astype(np.float32))
            return np.asarray(field.resize((columns, rows), Image.BICUBIC))

        depth = np.arange(rows, dtype=np.float32)[:, None] / scale
        lift = (2 + depth * 0.075) * waves(150, 7) + (2 + depth * 0.05) * waves(60, 3.5)
        rows_seen = [np.clip(shore - 1 - (depth * 1.06 + lift * k) * scale, 0, shore - 1).astype(int) for k in (0.6, 1, 1.4)]
        x = np.clip(np.arange(columns)[None] + (1 + depth * 0.02) * waves(90, 6) * scale, 0, columns - 1).astype(int)
        share = np.clip(0.84 - depth / 1100, 0.2, 1)[..., None]
        colour = water[..., :3] * (1 - share) + sum(seen[y, x] for y in rows_seen) / 3 * share * np.array([0.98, 0.9, 0.92], np.float32)
        return Image.fromarray((np.clip(np.concatenate([colour, water[..., 3:]], 2), 0, 1) * 255 + 0.5).astype(np.uint8), 'RGBA')


# ================================================================ far away
def sky():
    p = Pic((0, 0, W, SHORE), 601)
    r = p.r
    p.path(box(0, 0, W, SHORE), p.lin((0, '#070d30'), (0.3, '#142460'), (0.55, '#2c4792'), (0.76, '#6a70b4'), (0.9, '#c08aa4'), (1, '#f0b08c')))
    for _ in range(340):
        x, y, s = r.uniform(0, W), 640 * r.random() ** 1.3, r.uniform(1, 2.8)
        p.path(oval(x, y, s, s), r.choice(('#ffffff', '#fff0d0', '#cfe0ff')), f'opacity="{r.uniform(.3, 1):.2f}"')
    hill(p, [(-20, 760), (300, 640), (620, 700), (1000, 640), (1380, 800), (1700, 700), (2100, 560), (2500, 660), (2752, 600)], '#4a5a9c', SHORE, '#c89ab0', 0.08)
    hill(p, [(-20, 860), (500, 780), (1000, 860), (1300, 960), (1500, 1006), (1700, 960), (2100, 780), (2752, 820)], '#3c4a88', SHORE, '#b88aa8', 0.06)
    x, y = BRIDGE['x'] + 10, 930
    p.path(oval(x, y, 460, 460), p.rad((0, '#ffeec0/.8'), (0.4, '#ffd8a0/.3'), (1, '#ffd8a0/0')))
    p.path(oval(x, y, 112, 112), p.rad((0, '#fffdf0'), (0.7, '#fff4cc'), (1, '#ffdf9c'), at=(0.4, 0.36, 0.72)))
    for a, b, s in ((-40, -20, 24), (26, 24, 32), (-12, 56, 18), (48, -36, 16), (-60, 30, 12)):
        p.path(oval(x + a, y + b, s, s * 0.9), '#e8cf98', 'opacity=".5"')
    return p


def town():
    p = Pic((0, 0, W, SHORE), 602)
    r = p.r
    for y, h, c in ((900, 62, '#46508e'), (970, 84, '#38427e')):
        x = 820
        while x < 2200:
            w = h * r.uniform(1.8, 2.8)
            if abs(x + w / 2 - BRIDGE['x']) > BRIDGE['r'] + w:
                house(p, x + w / 2, y + abs(x - BRIDGE['x']) * 0.04, w, h * r.uniform(0.9, 1.3), c, dk(c, 0.35))
            x += w + r.uniform(0, 14)
    for k in range(9):
        side = (-1, 1)[k % 2]
        house(p, BRIDGE['x'] + side * (150 + k * 17), 1018 + k, 40 + k * 3, 20 + k * 1.6, '#4a5490', '#2c3874')
    p.path(box(1100, 1016, 800, SHORE - 1016), p.lin((0, '#f0c098'), (1, '#6a6aa8')))  # the river goes on
    for k in range(50):
        y = 1020 + 66 * r.random()
        p.path(oval(BRIDGE['x'] + r.gauss(0, 20 + (y - 1016) * 1.6), y, r.uniform(8, 30), 1.8), '#fff6d0', f'opacity="{r.uniform(.3, .9):.2f}"')
    for k in range(34):
        t = r.random()
        y, x = 1022 + 62 * t, BRIDGE['x'] + r.uniform(-1, 1) * (130 + 160 * t)
        s = 2.5 + 5 * t
        p.path(oval(x, y, s * 4, s * 3), p.rad((0, '#ffc870/.9'), (1, '#ff9a50/0')))
        p.path(box(x - s, y - s * 1.6, 2 * s, s * 1.8, 1), '#fff0b8')
    for _ in range(62):  # sky lanterns
        t = r.random()
        x, y, s = r.uniform(420, 2320), 60 + 620 * t, 4 + 17 * (1 - t) * r.random() + 4 * r.random()
        sky_lantern(p, x, y, s)
    return p


# ================================================================ the bridge
def bridge():
    """of stone; with its image in the water it is a ring"""
    p = Pic((760, 560, 2220, SHORE + 10), 603)
    x, rad = BRIDGE['x'], BRIDGE['r']
    top = DECK.line()
    body = smooth(top) + f'L{DECK.right} {SHORE+8}H{DECK.left}Z'
    hole = f'M{x-rad} {SHORE+10}A{rad} {rad} 0 0 1 {x+rad} {SHORE+10}Z'
    ring = smooth(top) + f'L{DECK.right} {SHORE+8}H{x+rad}A{rad} {rad} 0 0 0 {x-rad} {SHORE+8}H{DECK.left}Z'
    p.path(ring, p.lin((0, lt(STONE, 0.15)), (1, dk(STONE, 0.35))))
    with p.group(clip=ring):
        y, row = 700, 0
        while y < SHORE + 20:
            u = 800 - row % 2 * 40
            while u < 2200:
                w = p.r.uniform(60, 104)
                if math.dist((u + w / 2, y + 20), (x, SHORE)) > rad + 20:
                    c = mix(STONE, p.r.choice(('#8a8496', '#c0aca0', '#8f9a98')), p.r.random() * 0.8)
                    stone(p, u + 1, y + 1, w - 2, 38, c)
                u += w
            y, row = y + 40, row + 1
        for dy, c in ((16, '#1c1430'), (0, lt(STONE, 0.3))):
            p.line(smooth(DECK.line(dy + 4)), c, 22, 0.5 if dy else 1)
    n = 25
    for k in range(n):  # wedges around the arch
        a, b = math.pi * (k + 0.04) / n, math.pi * (k + 0.96) / n
        c = mix(lt(STONE, 0.12), p.r.choice(('#b8aab0', '#d0bcb0', '#9a96a4')), p.r.random() * 0.7)
        q = [(x - math.cos(t) * s, SHORE + 6 - math.sin(t) * s) for t, s in ((a, rad - 2), (b, rad - 2), (b, rad + 52), (a, rad + 52))]
        p.path(poly(q), p.lin((0, lt(c, 0.25)), (1, dk(c, 0.3))))
        p.line(poly((q[2], q[3])), lt(c, 0.5), 2.4, 0.6)
    inner = f'M{x-rad} {SHORE+8}A{rad} {rad} 0 0 1 {x+rad} {SHORE+8}'
    p.line(inner, '#1c1430', 12, 0.7)
    p.texture(ring, 'rough', 0.4)
    return p


def parapet():
    p = Pic((760, 560, 2220, 1060), 604)
    low, high = DECK.line(4), DECK.line(-62)
    d = smooth(high) + 'L' + smooth(low[::-1])[1:] + 'Z'
    p.shadow(d, 10, 0.5, 4, 14)
    p.path(d, p.lin((0, lt(STONE, 0.3)), (1, dk(STONE, 0.1))))
    n = 13
    xs = [DECK.left + 30 + (DECK.right - DECK.left - 60) * k / (n - 1) for k in range(n)]
    for a, b in zip(xs, xs[1:]):  # panels with a cloud in each
        q = [(a + 20, DECK.y(a + 20) - 48), (b - 20, DECK.y(b - 20) - 48), (b - 20, DECK.y(b - 20) - 8), (a + 20, DECK.y(a + 20) - 8)]
        p.path(poly(q), dk(STONE, 0.3))
        p.line(poly((q[3], q[2]), False), lt(STONE, 0.5), 3, 0.7)
        m = (a + b) / 2
        p.line(f'M{m-22:.0f} {DECK.y(m)-24:.0f}q8 -18 22 -8q16 -12 24 8', lt(STONE, 0.25), 5, 0.8)
    p.texture(d, 'rough', 0.4)
    for x in xs:
        y = DECK.y(x)
        post = box(x - 15, y - 92, 30, 104, 4)
        p.shadow(post, 4, 0.5, 5, 5)
        p.path(post, p.lin((0, lt(STONE, 0.4)), (0.5, STONE), (1, dk(STONE, 0.4)), to=(1, 0)))
        with volume(p, 30):
            p.path(oval(x, y - 100, 19, 18), lt(STONE, 0.1))
    return p


def on_bridge():
    """they look down at the lanterns"""
    p = Pic((1000, 440, 1960, 900), 605)
    with p.group(clip=smooth(DECK.line(2)) + 'V400H800Z'):
        bystanders(p)
    return p


def bystanders(p):
    woman = LOOKS['seller'] | dict(robe='#c8506a', hat=None, collar='#fff0d8', sash='#3f6a9c')
    man = LOOKS['boatman'] | dict(robe='#3f5a8c', hat=soft_cap('#8a3a44'), collar='#e8dcc0', sash='#a8483c', skin='#e0aa80')
    child = LOOKS['girl'] | dict(robe='#5a9a7c', sash='#e0a83c', hair='#3a2420')
    person(p, 1290, 812, 0.142, woman, near=arm((300, -1000), (250, -1220), 'open', over=True), far=arm((-300, -960), (-330, -760), 'hold'), mood='joy', nod=8, gaze=(0.1, 0.4))
    person(p, 1404, 800, 0.15, man, near=arm((380, -1180), (640, -1360), 'point'), far=arm((-280, -960), (-160, -800), 'open'), mood='laugh', nod=-6)
    person(p, 1700, 806, 0.132, child, near=arm((300, -1340), (420, -1640), 'open'), far=arm((-320, -1340), (-460, -1620), 'open'), mood='joy', flip=True)


# ================================================================ the left bank
GROUND = 890  # where the houses stand
STEPS = 5


def lattice(p, x, y, w, h, columns=4, rows=4):
    """a window of paper, lit from behind"""
    wood(p, box(x - 9, y - 9, w + 18, h + 18, 3), dk(TIMBER, 0.15))
    p.path(box(x, y, w, h), p.lin((0, '#fff0c0'), (1, '#ffc878')))
    for k in range(1, columns):
        p.path(box(x + w * k / columns - 3, y, 6, h), dk(TIMBER, 0.35))
    for k in range(1, rows):
        p.path(box(x, y + h * k / rows - 2.5, w, 5), dk(TIMBER, 0.3))


def open_front(p, x, y, w, h):
    """a shop that looks onto the steps"""
    d = box(x, y, w, h)
    boards(p, d, x, x + w, '#b0704a', 46, y=(y, y + h), vary=0.12)
    p.path(d, p.rad((0, '#fff0b8/.95'), (0.45, '#ffc878/.5'), (1, '#3a1830/.55'), at=(0.5, 0.3, 0.8)))
    p.path(box(x, y, w, 30), p.lin((0, '#1c0c1c/.6'), (1, '#1c0c1c/0')))


def houses():
    p = Pic((0, 60, 980, SHORE + 10), 607)
    wall = box(-20, 330, 470, 230)  # the upper floor of the first one
    p.path(wall, p.lin((0, '#d8b08c'), (1, '#b88a70')))
    p.texture(wall, 'plaster', 0.4)
    for x in (30, 240):
        lattice(p, x, 386, 150, 130)
    for x in (-14, 206, 424):
        wood(p, box(x, 330, 26, 560), TIMBER, 'V')
    open_front(p, 12, 660, 412, 230)
    for y in (560, 640):
        wood(p, box(-20, y, 470, 22), lt(TIMBER, 0.1))
    roof(p, Roof(-180, 390, 566, 660, 90, 24), TILES, 40, 4, False)
    roof(p, Roof(-260, 330, 150, 344, 150, 44), TILES, 46, 8)
    wall = box(500, 560, 330, 330)  # the second one
    p.path(wall, p.lin((0, '#c89a84'), (1, '#a87a6c')))
    p.texture(wall, 'plaster', 0.4)
    lattice(p, 528, 640, 100, 110, 3, 3)
    open_front(p, 660, 650, 150, 240)
    for x in (492, 640, 812):
        wood(p, box(x, 560, 22, 330), TIMBER, 'V')
    roof(p, Roof(540, 790, 430, 570, 110, 34), TILES, 30, 6)
    return p


def stairs():
    """down to the water, in slabs that many feet have worn"""
    p = Pic((0, GROUND - 30, 960, SHORE + 14), 608)
    r = p.r
    edge = lambda k: 838 + 22 * k  # where a step ends on the right
    y0 = GROUND - 24
    p.path(box(0, y0, edge(0), 40), p.lin((0, dk(STONE, 0.1)), (1, lt(STONE, 0.2))))
    y = GROUND
    for k in range(STEPS):
        high, deep = 20 + k * 1.5, 16 + k * 2
        front, top = box(-10, y, edge(k) + 10, high), poly(((-10, y + high), (edge(k), y + high), (edge(k + 1), y + high + deep), (-10, y + high + deep)))
        p.path(front, p.lin((0, dk(STONE, 0.05)), (1, dk(STONE, 0.5))))
        p.path(top, p.lin((0, dk(STONE, 0.12)), (1, lt(STONE, 0.34))))
        u = -r.uniform(0, 90)
        while u < edge(k):
            p.line(f'M{u:.0f} {y+2}v{high-2:.0f}l{(u-500)*.02:.0f} {deep}', '#3a3044', 2.6, 0.55)
            u += r.uniform(90, 170)
        p.line(f'M-10 {y+1}H{edge(k)}', '#fff0dc', 3, 0.5)
        y += high + deep
    p.texture(box(0, GROUND - 24, 940, SHORE - GROUND + 30), 'rough', 0.4)
    return p


STALL = dict(x=96, w=400, top=900, foot=1040)


def stall(p, part):
    """with sweets, under a great umbrella"""
    x, w, top, foot = STALL.values()
    if part == 'back':
        p.path(oval(x + w / 2 + 14, foot, w * 0.56, 22), '#160c20', 'opacity=".6" filter="url(#b10)"')
        wood(p, box(x + w * 0.5 - 9, 640, 18, 300), '#8a5a38', 'V')
        parasol(p, x + w * 0.5, 716, 262, '#d8483a', 26)
        q = poly(((x + 24, top - 44), (x + w - 24, top - 44), (x + w + 4, top + 4), (x - 4, top + 4)))
        p.path(q, p.lin((0, '#a86a44'), (1, '#dca070')))
        p.texture(q, 'grainH', 0.5)
        return
    front = box(x, top + 20, w, foot - top - 26, 4)
    boards(p, front, x, x + w, '#a85a40', 50, y=(top + 20, foot), vary=0.12)
    d = f'M{x-8} {top+14}H{x+w+8}L{x+w+4} {top+74}' + ''.join(f'Q{x+w+4-(k+.5)*(w+8)/7:.0f} {top+104} {x+w+4-(k+1)*(w+8)/7:.0f} {top+74}' for k in range(7)) + 'Z'
    p.shadow(d, 10, 0.5, 0, 12)
    cloth(p, d, '#2f6a8c', 16)
    for k in range(7):
        u = x + (k + 0.5) * w / 7
        p.line(f'M{u-20:.0f} {top+58}q10 -20 20 0q10 -20 20 0', '#f4e6c8', 6, 0.9)
    wood(p, box(x - 14, top, w + 28, 22, 4), '#c08450')


def bank():
    p = Pic((0, 440, 960, SHORE + 10), 609)
    stall(p, 'back')
    return p


def sellers():
    p = Pic((0, 600, 960, SHORE + 10), 610)
    with p.group(clip=box(0, 600, 960, 330)):
        person(p, 300, 1056, 0.166, LOOKS['seller'], near=arm((330, -1030), (560, -1130), 'open', turn=-20), far=arm((-310, -1000), (-330, -800), 'open'), mood='joy', nod=5)
    return p


def stall_front():
    p = Pic((0, 860, 960, SHORE + 10), 611)
    stall(p, 'front')
    return p


def walkers():
    """who comes down with a lantern, and who has just let one go"""
    p = Pic((560, 640, 1000, SHORE + 10), 612)
    father = LOOKS['boatman'] | dict(robe='#5a4a8c', hat=soft_cap('#3f6a7c'), collar='#f0dcb8', sash='#c8853c', skin='#dca27c')
    child = LOOKS['girl'] | dict(robe='#d85a78', sash='#3f7a9c')
    p.path(oval(650, 970, 46, 8), '#160c20', 'opacity=".6" filter="url(#b4)"')
    person(p, 640, 972, 0.15, father, near=arm((330, -1030), (560, -1040), 'hold'), far=arm((-280, -960), (-150, -760), 'open'), mood='smile')
    p.path(oval(826, 1078, 60, 8), '#160c20', 'opacity=".6" filter="url(#b4)"')
    person(p, 812, 1080, 0.14, child, SQUAT, near=arm((330, -960), (560, -820), 'open', turn=14), far=arm((260, -900), (500, -760), 'open'), mood='joy', lean=16, gaze=(0.15, 0.4))
    return p


def small_lights():
    """what those on the bank carry, and what hangs at their houses"""
    p = Pic((0, 300, 960, SHORE + 10), 613)
    p.line('M724 816L770 770', '#7a4a2c', 6)
    lantern(p, 772, 806, 27, RED, 'globe', 6, None, 0.5)
    for x, y, r, c, body in ((56, 720, 32, RED, 'globe'), (392, 716, 32, RED, 'globe'), (500, 624, 26, AMBER, 'tube'), (826, 624, 26, AMBER, 'tube')):
        lantern(p, x, y, r, c, body, 14, None, 0.42)
    return p


# ================================================================ the tea house on the right
FLOOR = 972


def tea_house():
    """it stands in the water on posts, open to the river"""
    p = Pic((1960, 240, W, SHORE + 10), 614)
    p.path(box(2112, FLOOR + 10, 640, SHORE - FLOOR), p.lin((0, '#2c2440'), (1, '#4a4a78')))
    for x in (2140, 2330, 2530, 2700):
        wood(p, box(x, FLOOR, 30, SHORE - FLOOR + 10), dk(TIMBER, 0.3), 'V')
    room = box(2140, 600, 620, FLOOR - 600)
    boards(p, room, 2140, W, '#b87a50', 60, y=(600, FLOOR), vary=0.1)
    p.path(room, p.rad((0, '#fff0b8/.9'), (0.45, '#ffc878/.45'), (1, '#3a1830/.5'), at=(0.5, 0.35, 0.8)))
    for x in (2170, 2560):
        lattice(p, x, 660, 130, 230, 3, 5)
    scroll = box(2384, 664, 104, 190)
    p.path(scroll, '#f6ead0')
    p.path(oval(2436, 730, 30, 30), '#d8483a', 'opacity=".85"')
    p.line('M2400 830Q2430 780 2470 840M2410 800q20 -20 40 -6', '#4a4458', 6, 0.8)
    for x in (2132, 2340, 2520, 2716):
        wood(p, box(x, 590, 24, FLOOR - 590), TIMBER, 'V')
    q = poly(((2130, FLOOR - 40), (W, FLOOR - 40), (W, FLOOR + 8), (2100, FLOOR + 8)))
    p.path(q, p.lin((0, '#a86a44'), (1, '#d8a070')))
    p.texture(q, 'grainH', 0.5)
    wood(p, box(2096, FLOOR + 6, 660, 24, 3), TIMBER)
    roof(p, Roof(2230, 2960, 380, 606, 170, 50), TILES, 46, 9)
    return p


def guests():
    """one of them has seen who sails there"""
    p = Pic((2120, 640, W, 1010), 615)
    laughing = LOOKS['boatman'] | dict(robe='#7a4a8a', hat=None, collar='#f0dcb8', sash='#e0a040', skin='#e4b08a', style='bun')
    lady = LOOKS['seller'] | dict(robe='#3f8a8c', hat=None, collar='#fff0d8', sash='#c8485a')
    with p.group(clip=box(2100, 600, 700, FLOOR - 598)):
        person(p, 2270, 1070, 0.16, laughing, near=arm((390, -1100), (680, -1080), 'point'), far=arm((-300, -980), (-330, -780), 'open'), mood='laugh', flip=True, lean=6)
        person(p, 2470, 1070, 0.152, lady, near=arm((300, -1010), (200, -1240), 'open', over=True), far=arm((-300, -980), (-340, -790), 'open'), mood='whisper', flip=True, nod=4, gaze=(0.4, 0))
    return p


def railing():
    p = Pic((2060, 840, W, 1010), 616)
    for y, h in ((FLOOR - 96, 15), (FLOOR - 56, 10), (FLOOR - 12, 12)):
        d = box(2104, y, 660, h, 4)
        p.shadow(d, 4, 0.5, 4, 8)
        wood(p, d, '#b8483a', 'H', 0.3)
    for k in range(15):
        wood(p, box(2110 + k * 46, FLOOR - 92, 9, 90), dk('#b8483a', 0.1), 'V', 0.3)
    for x in (2100, 2330, 2560):
        wood(p, box(x, FLOOR - 116, 20, 122, 3), '#b8483a', 'V', 0.3)
    return p


def tea_lights():
    p = Pic((1960, 500, W, 1000), 617)
    for x, y, r, c in ((2116, 690, 36, RED), (2262, 664, 30, AMBER), (2436, 640, 40, RED), (2610, 664, 30, AMBER), (2712, 690, 36, RED)):
        lantern(p, x, y, r, c, 'globe', 24, None, 0.42)
    return p


# ================================================================ the river
def river():
    p = Mirror((0, SHORE, W, H), [paint_layer() for paint_layer, _ in FAR], 606)
    d = box(0, SHORE, W, H - SHORE)
    p.path(d, p.lin((0, '#4a5c9c'), (0.25, '#263c7c'), (0.6, '#172a60'), (1, '#0c1840')))
    p.texture(d, 'rippleD', 0.5)
    return p


def gleam(p, x, y, w, length, c='#ffb458'):
    """what a light at the water leaves on it: a glow, and a way of broken strokes towards the viewer"""
    p.path(oval(x, y + 2, w * 2.4, w * 0.8), p.rad((0, f'{c}/.75'), (0.4, f'{c}/.3'), (1, f'{c}/0')))
    r, v = p.r, y + w * 0.16
    while v < y + length:
        t = (v - y) / length
        for _ in range(2):
            u, q = x + r.gauss(0, 0.16 + 0.2 * t) * w, w * r.uniform(0.2, 0.62) * (1 - 0.4 * t)
            p.path(oval(u, v, q, max(1.2, w * 0.028)), mix('#fff0b8', c, t), f'opacity="{(1 - t) * r.uniform(.4, .95):.2f}"')
        v += w * 0.09 + 2


def lotus(p, x, y, s, c=ROSE, core=True):
    """a flower of paper with a candle in it; x: its middle, y: the waterline"""
    gleam(p, x, y, 60 * s, 110 * s, mix(c, '#ffb458', 0.6))
    halo(p, x, y - 34 * s, 150 * s, mix(c, AMBER, 0.5), 0.6)
    petal_ = lambda a, h, w: f'M{x+a*.36*s:.1f} {y+4*s:.1f}C{x+(a-w)*s:.1f} {y-h*.3*s:.1f} {x+(a*1.1-w*.5)*s:.1f} {y-h*.8*s:.1f} {x+a*1.2*s:.1f} {y-h*s:.1f}C{x+(a*1.1+w*.6)*s:.1f} {y-h*.75*s:.1f} {x+(a+w)*s:.1f} {y-h*.3*s:.1f} {x+a*.36*s:.1f} {y+4*s:.1f}Z'
    for row in (((-50, 46, 16), (-26, 62, 17), (0, 68, 18), (26, 62, 17), (50, 46, 16)), ((-38, 36, 17), (-13, 44, 18), (13, 44, 18), (38, 36, 17))):
        back = len(row) == 5
        for k, (a, h, w) in enumerate(row):
            d = petal_(a, h, w)
            p.path(d, p.lin((0, mix(c, '#ffffff', 0.1 if back else 0.25)), (0.6, mix(c, '#ffe09a', 0.5)), (1, '#fff0b0' if back else mix(c, '#ffd890', 0.4))))
            p.line(d, dk(c, 0.25), 1.6 * s, 0.5)
        if back and core:
            p.path(box(x - 6 * s, y - 44 * s, 12 * s, 26 * s, 3 * s), '#fff6dc')
            p.path(smooth([(x, y - 66 * s), (x + 6 * s, y - 52 * s), (x, y - 44 * s), (x - 6 * s, y - 52 * s)], True), '#fffbe0')
    p.line(f'M{x-54*s:.0f} {y+5*s:.0f}Q{x:.0f} {y+14*s:.0f} {x+54*s:.0f} {y+5*s:.0f}', '#fff0d0', 2.4 * s, 0.7)


def paper_house(p, x, y, s, c=AMBER):
    """a box of paper on a raft"""
    gleam(p, x, y, 46 * s, 110 * s, c)
    halo(p, x, y - 36 * s, 140 * s, c, 0.6)
    p.path(box(x - 42 * s, y - 6 * s, 84 * s, 10 * s, 3), '#5a3428')
    d = poly([(x + a * s, y + b * s) for a, b in ((-30, -6), (-35, -74), (35, -74), (30, -6))])
    p.path(d, lit(p, c, (0.5, 0.7, 0.6)))
    for a in (-34, 34):
        p.line(f'M{x+a*.88*s:.1f} {y-6*s:.1f}L{x+a*1.03*s:.1f} {y-78*s:.1f}', '#8a4a2c', 4 * s)
    p.line(f'M{x-35*s:.1f} {y-74*s:.1f}H{x+35*s:.1f}', '#8a4a2c', 4 * s)


# the way that they take, from the arch to the viewer; how far apart they drift grows with them
DRIFT = (1490, 1126), (1420, 1160), (1230, 1200), (1120, 1256), (1230, 1320), (1500, 1362), (1760, 1420), (1800, 1520), (1640, 1640), (1420, 1760), (1330, 1900)


def afloat():
    """all the others"""
    p = Pic((700, SHORE, 2200, H), 618)
    r = p.r
    spots = []
    for k in range(300):
        t = r.random() ** 0.8 * (len(DRIFT) - 1)
        i = min(int(t), len(DRIFT) - 2)
        x, y = (DRIFT[i][j] + (DRIFT[i + 1][j] - DRIFT[i][j]) * (t - i) for j in (0, 1))
        s = 0.24 + (y - SHORE) / 800
        x, y = x + r.gauss(0, 90 * s), y + r.gauss(0, 22 * s)
        if y > SHORE + 14 and math.dist((x, y), CAT) > 250 and all(math.dist((x, y * 1.6), (u, v * 1.6)) > 92 * (s + q) for u, v, q in spots) and len(spots) < 40:
            spots.append((x, y, s))
    for k, (x, y, s) in enumerate(sorted(spots, key=lambda spot: spot[1])):
        (lotus, paper_house)[k % 5 in (1, 3)](p, x, y, s, (ROSE, AMBER, GOLD, RED, JADE)[k % 5])
    return p


CAT = 1330, 1560


def castaway():
    """she only wanted to smell at it"""
    x, y = CAT
    p = Pic((x - 330, y - 420, x + 330, y + 260), 619)
    gleam(p, x, y + 20, 150, 220, '#ff9a70')
    halo(p, x, y - 60, 330, ROSE, 0.6)
    c = '#f07a90'

    def leaf_(a, h, w, tone):
        d = smooth([(x + a * 0.5, y + 26), (x + a - w, y - h * 0.4), (x + a * 1.16 - w * 0.4, y - h * 0.86), (x + a * 1.24, y - h), (x + a * 1.16 + w * 0.5, y - h * 0.8), (x + a + w, y - h * 0.36)], True)
        with relief(p, 44, 0.35, 0.5, '#8a1c4a', '#fff6dc'):
            p.path(d, p.lin((0, mix(tone, '#ffb8a0', 0.4)), (0.5, '#ffd0a0'), (1, '#fff3bc')))
        p.line(f'M{x+a*.56:.0f} {y+10}Q{x+a:.0f} {y-h*.4:.0f} {x+a*1.2:.0f} {y-h*.9:.0f}', dk(tone, 0.2), 3, 0.4)

    for a, h, w in ((-176, 128, 44), (176, 128, 44), (-104, 170, 48), (104, 170, 48), (0, 180, 50)):
        leaf_(a, h, w, c)
    return p


def sailor():
    x, y = CAT
    p = Pic((x - 300, y - 420, x + 300, y + 100), 620)
    cat(p, x, y + 6, 0.72, 'afloat')
    return p


CAT_BLINKS = blinking('cat', (1260, 1326, 1400, 1394), ((-47, -287, 39, 36), (53, -287, 36, 36)), '#4a3450', 'translate(1330,1566) scale(.72)')


def rim():
    """the petals in front of her, and her paws on them"""
    x, y = CAT
    p = Pic((x - 300, y - 160, x + 300, y + 120), 621)
    c = '#f48a9c'
    for a, h, w in ((-150, 84, 46), (150, 84, 46), (-76, 98, 50), (76, 98, 50), (0, 104, 52)):
        d = smooth([(x + a * 0.5, y + 40), (x + a - w, y - h * 0.3), (x + a * 1.1 - w * 0.4, y - h * 0.86), (x + a * 1.16, y - h), (x + a * 1.1 + w * 0.5, y - h * 0.8), (x + a + w, y - h * 0.26)], True)
        with relief(p, 40, 0.35, 0.55, '#8a1c4a', '#fff6dc'):
            p.path(d, p.lin((0, c), (0.45, '#ffac98'), (1, '#ffe9a4')))
    p.path(oval(x, y + 42, 126, 9), '#fff0d0', 'opacity=".6"')
    for u, tone, pads in ((-56, '#40384e', '#6a607c'), (56, '#d22f26', '#f2685a')):
        with volume(p, 40):
            p.path(oval(x + u, y - 92, 27, 31), tone)
        for k in (-1, 0, 1):
            p.line(f'M{x+u+k*11} {y-80}v13', dk(tone, 0.5), 4, 0.7)
    return p


# ================================================================ a boat that lies at the tea house
def gunwale(dy):
    """the edge of the boat: 0 on the near side, -46 on the far one"""
    return f'M1918 1476Q2040 {1584+dy*.7:.0f} 2260 {1602+dy}L{W+20} {1598+dy}'


def boat_back():
    p = Pic((1860, 1180, W, 1780), 622)
    inside = gunwale(-46) + f'V1600L2260 1604Q2040 1586 1918 1476Z'
    p.path(inside, p.lin((0, '#7a4a38'), (1, '#3c2430')))
    for k in range(12):
        x = 2100 + k * 56
        p.line(f'M{x} 1560l-8 40', '#2a1824', 4, 0.6)
    p.line(gunwale(-46), dk(TIMBER, 0.2), 20)
    p.line(gunwale(-50), lt(TIMBER, 0.35), 7, 0.8)
    room = f'M2390 1600V1420Q2400 1256 2560 1250H{W+20}V1600Z'  # what the mats cover
    p.path(room, p.lin((0, '#ffd890'), (0.5, '#c8844c'), (1, '#5a3030'), to=(0.2, 1)))
    return p


def boat_roof():
    """mats over bent bamboo"""
    p = Pic((2300, 1180, W, 1640), 623)
    d = f'M2470 1604V1424Q2484 1262 2640 1244H{W+20}V1604Z'
    p.shadow(d, 10, 0.5, -14, 6)
    with volume(p, 110):
        p.path(d, '#c89a58')
    with p.group(clip=d):
        for row in range(19):
            for k in range(15):
                x, y = 2460 + k * 22 + row % 2 * 11, 1240 + row * 20
                p.line(f'M{x} {y}l11 10l11 -10', ('#8a6434', '#e8c084')[row % 2], 5, 0.6)
    for x in (2476, 2600, 2718):
        cane(p, f'M{x} 1604V1430Q{x+8} {1270-(x-2476)*.1:.0f} {x+130} {1240-(x-2476)*.02:.0f}', 15)
    arch = 'M2386 1604V1424Q2398 1248 2560 1240H2640'
    cane(p, 'M2392 1604V1424Q2404 1252 2566 1244L2660 1242', 17)
    return p


def boat_front():
    p = Pic((1860, 1420, W, 1800), 624)
    hull = gunwale(0) + f'V1716H2200Q2000 1690 1918 1476Z'
    p.shadow(hull, 10, 0.6, 0, 14)
    with volume(p, 110):
        p.path(hull, p.lin((0, '#a8603c'), (1, '#5a3030')))
    with p.group(clip=hull):
        for k in range(1, 4):
            p.line(f'M1918 {1476+k*20}Q2040 {1596+k*26} 2260 {1606+k*28}L{W+20} {1602+k*28}', '#3c2028', 5, 0.6)
            p.line(f'M1918 {1480+k*20}Q2040 {1600+k*26} 2260 {1610+k*28}L{W+20} {1606+k*28}', '#e8a878', 2.6, 0.5)
        p.texture(hull, 'grainH', 0.5)
    for w, c, dy in ((26, dk(TIMBER, 0.25), 4), (20, '#b8704a', 0), (6, '#f0c090', -5)):
        with p.group(move=(0, dy)):
            p.line(gunwale(0), c, w)
    with volume(p, 40):
        p.path(oval(1924, 1474, 26, 24), '#c8503a')
    p.path(oval(2440, 1716, 460, 10), '#0a1234', 'opacity=".6" filter="url(#b4)"')
    for x0, x1 in ((2120, 2300), (2360, 2640)):
        p.line(f'M{x0} 1719H{x1}', '#fff0d0', 3, 0.5)
    return p


def boatman():
    """with his pole he almost reaches her"""
    p = Pic((1480, 1020, 2480, 1640), 625)

    def pole_(p):
        for w, c, dy in ((46, '#6a4a2c', 0), (34, '#c8a050', -4), (11, '#f6e0a0', -14)):
            p.line(f'M-900 {-388+dy}L1960 {842+dy}', c, w)

    person(p, 2160, 1606, 0.25, LOOKS['boatman'], flip=True, mood='strain', lean=5, nod=4, gaze=(0.2, 0.3), near=arm((350, -1010), (400, -1150), 'hold', holds=pole_), far=arm((-300, -1130), (-130, -1390), 'hold'))
    return p


def boat_lamp():
    p = Pic((2200, 1100, W, 1640), 626)
    p.line('M2398 1330Q2350 1290 2322 1310', '#5a3428', 9)
    lantern(p, 2322, 1372, 46, AMBER, 'globe', 16, None, 0.6)
    return p


# ================================================================ where we stand
QUAY = 1690


def on_quay(x, y):
    """a point of its ground, given by where its line meets the lower edge of the picture"""
    return 1490 + (x - 1490) * (y - 700) / (H - 700), y


def quay():
    """a step at the water, and the slabs on which everybody stands"""
    p = Pic((0, 1640, 1140, H), 627)
    for right, top, low in ((860, QUAY + 44, 46), (740, QUAY, 40)):
        q = [on_quay(x, y) for x, y in ((-900, top), (right, top), (right, H + 20), (-900, H + 20))]
        for k in range(2):
            a, b = q[1], q[2]
            side = poly((a, b, (b[0] + 14, b[1] + low * 1.7), (a[0] + 8, a[1] + low)))
            p.path(side, p.lin((0, '#5a5068'), (1, '#2c2840')))
        p.path(poly(q), '#5a4c58')
        with p.group(clip=poly(q)):
            y, row = top, 0
            while y < H:
                high = (y - 700) * 0.062
                for k in range(-12, 3):
                    u = right + (k - row % 2 * 0.5) * 230
                    d = [on_quay(x, v) for x, v in ((u + 5, y + 3), (u + 225, y + 3), (u + 225, y + high - 2), (u + 5, y + high - 2))]
                    c = mix(lt(STONE, 0.14), p.r.choice(('#a098a8', '#c8b4a4', '#98a0a0')), p.r.random() * 0.8)
                    p.path(poly(d), p.lin((0, dk(c, 0.08)), (1, lt(c, 0.14))))
                    p.line(poly((d[0], d[1]), False), '#fff0dc', 2.4, 0.5)
                y, row = y + high, row + 1
        p.texture(poly(q), 'rough', 0.4)
        p.line(poly((q[0], q[1], q[2]), False), '#fff0dc', 5, 0.5)
    (a, b), (u, v) = on_quay(860, QUAY + 92), on_quay(860, H + 60)
    p.line(f'M{a+10:.0f} {b}L{u+18:.0f} {v}', '#fff0d0', 4, 0.5)
    return p


PICNIC = (80, 1800), (400, 1790), (390, 1930), (-30, 1950)


def picnic():
    """what the lantern maker has brought along"""
    p = Pic((0, 1480, 1000, H), 631)
    for x, w in ((476, 120), (820, 140)):  # those who stand there
        p.path(oval(x, 1850, w, 19), '#160c20', 'opacity=".6" filter="url(#b4)"')
    d = smooth([PICNIC[0], (240, 1788), PICNIC[1], (404, 1860), PICNIC[2], (190, 1946), PICNIC[3]], True)
    p.shadow(d, 10, 0.5, 6, 10)
    cloth(p, d, '#3f6aa0', 16)
    with p.group(clip=d):
        for row in range(6):
            for k in range(16):
                x, y = -30 + k * 30 + row % 2 * 15, 1800 + row * 28
                p.path(oval(x, y, 9, 4.5), '#f0e4c8', 'opacity=".8"')
        p.line(d, '#e8b850', 14, 0.9)
    basket(p, 640, 2040, 260, 104, '#c89a5c')
    return p


def picnic_front():
    p = Pic((440, 1860, 840, H), 632)
    basket(p, 640, 2040, 260, 104, '#c89a5c', 'front')
    return p


def stone_lamp():
    p = Pic((0, 1500, 260, H), 633)
    stone_lantern(p, 82, 2056, 1.02)
    return p


def lamp_in_hand(p):
    """a stick with nothing on it yet: the light is a picture of its own"""
    p.line('M-60 90L250 -230', '#5a3428', 30)
    p.line('M-64 84L246 -236', '#c89058', 10, 0.9)


def worried():
    """it was her idea to take the cat"""
    p = Pic((240, 1080, 1140, 1960), 628)
    person(p, 462, 1850, 0.335, LOOKS['master'] | dict(hat=soft_cap('#3a4a78', '#c8553c')), mood='sad', nod=7, gaze=(0.25, 0.15),
           near=arm((350, -1060), (560, -1200), 'hold', holds=lamp_in_hand), far=FAR_ON_HIP)
    person(p, 790, 1850, 0.32, LOOKS['girl'], SQUAT, mood='oh', lean=20, nod=-12, gaze=(0.25, -0.05), near=arm((390, -1090), (690, -1270), 'open', turn=4), far=arm((330, -1200), (600, -1430), 'open', turn=10))
    return p


def our_lights():
    p = Pic((0, 1100, 1120, H), 629)
    lantern(p, 758, 1424, 44, RED, 'globe', 12, blossom('#ffe08a', '#fff6d0'), 0.6)
    return p


def pads():
    """leaves on the water, where it is shallow"""
    p = Pic((1780, 1760, W, H), 630)
    for x, y, s in ((2160, 1846, 70), (2290, 1880, 92), (2460, 1856, 84), (2060, 1920, 84), (2600, 1912, 110), (2210, 1972, 112), (2420, 1986, 120), (1960, 2000, 96), (2650, 2030, 120)):
        lily_pad(p, x, y, s)
    return p


def near():
    p = Pic((2300, 1500, W, H), 634)
    reeds(p, 2600, 2750, 2080, 470, 17, 0.35)
    reeds(p, 2470, 2640, 2090, 300, 13, 0.3)
    return p

def light():
    return haze(LAMPS[:4])


TOWN_ITEMS = """
fox 2420 372 148 0 ridge
carp-streamer 612 424 150 0 ridge
"""
STEP_ITEMS = """
incense-burner 560 912 120 0 on
"""
HOUSE_ITEMS = """
pepper-string 823 850 164 0 nail
"""
STALL_ITEMS = """
sugar-dragon 150 892 140 0 on
bamboo-steamer 222 896 88 0 on
dumpling 424 898 78 0 on
candied-fruit 476 890 140 0 on
"""
BRIDGE_ITEMS = """
lucky-knot 1110 960 130 0 nail
"""
PARAPET_ITEMS = """
kingfisher 1164 676 92 0 ridge
lantern-boat 742 1094 104 0 on
"""
TEA_ITEMS = """
heron 2240 1086 130 0 on
moon-lute 2620 964 190 8 on
sake 2400 962 110 0 on
"""
WATER_ITEMS = """
mandarin-duck 1040 1420 110 0 water
paper-boat 1730 1720 100 0 water
"""
BOAT_ITEMS = """
fish-basket 2282 1640 160 0 on
paddle 2358 1640 250 30 on
chicken 2452 1600 130 0 on
"""
ROOF_ITEMS = """
gourd-bottle 2630 1480 140 0 nail
cormorant 2004 1574 190 0 on
"""
PAD_ITEMS = """
pond-frog 2290 1878 110 0 on
tortoise 2496 1866 104 0 on
"""
QUAY_ITEMS = """
rope-coil 842 1990 100 0 on
"""
PICNIC_ITEMS = """
fruit-basket 196 1862 130 0 on
peach 294 1840 76 0 on
cake-mould 330 1900 90 0 on
wooden-fish 164 1908 110 0 on
silk-fan 590 2020 220 -12 on
clay-whistle 706 1986 124 0 on
"""
FRONT_ITEMS = """
dragonfly 2500 1780 120 -20 air
"""
FAR = [
    (together(sky, town), TOWN_ITEMS), (by_lamplight(houses), HOUSE_ITEMS), (by_lamplight(stairs), STEP_ITEMS), (by_lamplight(bank), STALL_ITEMS),
    (by_lamplight(sellers), ''), (by_lamplight(stall_front), ''), (by_lamplight(bridge), BRIDGE_ITEMS), (together(by_lamplight(on_bridge), by_lamplight(parapet)), PARAPET_ITEMS),
    (by_lamplight(walkers), ''), (small_lights, ''), (by_lamplight(tea_house), TEA_ITEMS), (by_lamplight(guests), ''), (by_lamplight(railing), ''), (tea_lights, ''),
]  # fmt: skip
LAYERS = [
    *FAR, (together(river, afloat), WATER_ITEMS), (together(castaway, by_lamplight(sailor), rim), ''), *CAT_BLINKS,
    (by_lamplight(boat_back), BOAT_ITEMS), (by_lamplight(boat_roof), ROOF_ITEMS), (by_lamplight(boatman), ''), (by_lamplight(boat_front), ''), (boat_lamp, ''),
    (by_lamplight(pads), PAD_ITEMS), (by_lamplight(quay), QUAY_ITEMS), (by_lamplight(picnic), PICNIC_ITEMS), (by_lamplight(worried), ''), (our_lights, ''),
    (by_lamplight(stone_lamp), ''), (by_lamplight(picnic_front), ''), (by_lamplight(near), FRONT_ITEMS),
]  # fmt: skip


def bake(folder):
    bake_scene(folder, 'lantern_river', LAYERS, light, night=True)
