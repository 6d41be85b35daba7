"""What any green region is made of: trees, bushes, flowers, houses. Each is one picture, however often it stands on the map."""
from land.mapping import *

ROSE, LILAC, CREAM, SUNNY = ('#f0a0a8', '#fbd6d0'), ('#b7a3dc', '#d3c4ec'), ('#fff3e4', '#fbdce0'), ('#f7dc74', '#fff3c4')
POPPY, CORN, DAISY = ('#e2593f', '#ee7a52', '#f6a080'), ('#6f8fd6', '#92aae4', '#c3d0f4'), ('#fdf6e6', '#f6e9d0', '#fff6e4')
MIXED = ('#fff6e4', '#f7b3c0', '#f7dc74', '#a9b8ee')

T_AREA, B_AREA, H_AREA = (-330, -620, 330, 60), (-130, -150, 130, 50), (-160, -760, 860, 300)


def broad(cols, s, seed, tall=1.0, k=1.0):
    return Prop(lambda p, x, y: tree(p, x, y, k, cols, tall=tall), T_AREA, ring(40), 50, (180 * k, 200 * tall), s, seed=seed)


def woods(leaves, needles=NEEDLES):
    """five trees out of three or four colours of leaves"""
    a, b, c = leaves
    return [broad(a, 1.1, 3), broad(a, 1.2, 8, 1.15), broad(b, 1.0, 5, 1.1), broad(c, 1.15, 6)] + [
        Prop(lambda p, x, y: pine(p, x, y, 1, needles), T_AREA, ring(22), 60, (120, 170), s, seed=int(s * 10)) for s in (1.15, 0.85)
    ]


FRUIT = [
    Prop(lambda p, x, y, c=c: tree(p, x, y, 0.8, c, '#e0483a'), T_AREA, ring(36), 50, (140, 160), 1, seed=13 + k) for k, c in enumerate((FRESH, OLIVE))
]
CHERRY, CHERRY2 = (Prop(lambda p, x, y, t=t: tree(p, x, y, 0.9, PINK, tall=t), T_AREA, ring(36), 50, (165, 190), s, seed=k) for t, s, k in ((1, 1.05, 15), (1.2, 0.95, 17)))
BUSH, BUSH2, ROSES, LILACS, WHITE, BROOM = (
    Prop(lambda p, x, y, f=f, c=c: bush(p, x, y, 1, c, f), B_AREA, ring(72, 26, 0, -16), 40, None, s, seed=20 + i)
    for i, (f, c, s) in enumerate(((None, FRESH, 1), (None, COOL, 1.15), (ROSE, FRESH, 1.05), (LILAC, FRESH, 0.95), (CREAM, COOL, 0.9), (SUNNY, OLIVE, 0.85)))
)
ROCK, ROCK2, PEBBLES = (
    Prop(draw, (-110, -120, 110, 40), ring(b, b * 0.36, 0, -8), 30, None, 1, seed=40 + k)
    for k, (draw, b) in enumerate((
        (lambda p, x, y: (rock(p, x - 20, y - 8, 110, 84), rock(p, x + 40, y + 4, 64, 44, '#c9b89c')), 64),
        (lambda p, x, y: rock(p, x, y, 84, 60, '#a9a89c'), 42),
        (lambda p, x, y: [rock(p, x + dx, y + dy, w, w * 0.66, '#c2b59c', False) for dx, dy, w in ((-26, -6, 36), (14, -8, 46), (-2, 8, 26), (44, 6, 24))], 46),
    ))
)  # fmt: skip
DRIFTS = [Prop(lambda p, x, y, c=c, w=w: drift(p, x, y, w, c, n), (-190, -110, 190, 100), ring(w * 0.45, w * 0.2), 0, None, 1, False, 50 + k, soft=True)
          for k, (c, w, n) in enumerate(((POPPY, 170, 34), (CORN, 170, 34), (DAISY, 190, 40), (SUNNY, 150, 30), (ROSE, 170, 34)))]  # fmt: skip
TALL = [Prop(lambda p, x, y, c=c: wildflowers(p, x, y, 84, 74, 12, c, 11), (-130, -120, 130, 30), ring(40, 12), 0, None, 1, False, 60 + k, soft=True)
        for k, c in enumerate((POPPY + DAISY, CORN + DAISY, ROSE + DAISY, LILAC + SUNNY))]  # fmt: skip
TUFT = Prop(lambda p, x, y: [blades(p, x + dx, y + abs(dx) * 0.1, 46 - abs(dx) * 0.4, 7, 0.45) for dx in (-34, -22, -10, 0, 12, 24, 36)], (-90, -80, 90, 30), ring(36, 10), 0, None, 1, False, 70, soft=True)

THEMES = [
    [(ROSES, 0, -40), (BUSH, 110, -26), (DRIFTS[4], 20, 20), (ROCK2, -90, -6)],
    [(BUSH2, 0, -44), (LILACS, -104, -18), (TALL[3], 40, 10), (TUFT, 110, 0)],
    [(ROCK, 0, -30), (TALL[0], 84, -6), (TUFT, -80, 0), (DRIFTS[2], 10, 36)],
    [(DRIFTS[0], 0, 0), (DRIFTS[2], 150, 26), (TALL[0], -60, -40)],
    [(DRIFTS[1], 0, 0), (DRIFTS[2], -140, 20), (TALL[1], 70, -36), (PEBBLES, 140, 6)],
    [(WHITE, 0, -30), (BROOM, 100, -16), (DRIFTS[3], 30, 26)],
    [(BUSH, 0, -40), (BUSH2, 120, -50), (TUFT, 50, 6), (PEBBLES, -90, 0)],
    [(TUFT, 0, 0), (TUFT, 84, 20), (TALL[2], 30, -30)],
]

COTTAGE = Prop(lambda p, x, y: house(p, x, y, -16), H_AREA, footprint(-16, 560, 340), 330, None, 1.25, seed=21, flowers=MIXED)
KEEPER = Prop(lambda p, x, y: house(p, x, y, 15, 500, 320, roof='#5f7d94', wall='#f6ddc0', shutters='#b5604a', doors='#8a4a3a'),
              H_AREA, footprint(15, 500, 320), 330, None, 1.15, seed=22, flowers=MIXED)  # fmt: skip


def bakery(p, x, y):
    s = house(p, x, y, 14, 620, 350, openings=shop, roof='#c77a3e', beams=(0, 600), wall='#fbe6c6', rise=215)
    awning(s, 20, 0, 350)


BAKERY = Prop(bakery, H_AREA, footprint(14, 620, 350), 340, None, 1.25, seed=23, flowers=MIXED)
MILL = Prop(windmill, (-220, -720, 220, 130), ring(158), 380, None, 1.3, seed=24, flowers=MIXED)
SAILS = Prop(sails, (-330, -760, 280, -160), [(0, 0)], 0, None, 1.3, False, soft=True)
WELL = Prop(well, (-190, -330, 190, 80), ring(104), 120, None, 1.15, False)
STALL, STALL2 = (Prop(lambda p, x, y, c=c: stall(p, x, y, (c, '#fff4e0')), (-60, -330, 380, 110), footprint(-12, 300, 130), 200, None, 1.15, False, seed=5) for c in ('#4f8a94', '#d9553f'))
BRIDGE = Prop(bridge, (-30, -270, 370, 80), footprint(0, 330, 150), 0, None, 1.2, False, soft=True)
JETTY = Prop(jetty, (-120, -280, 260, 60), footprint(40, 210, 92), 0, None, 1.1, False, soft=True)
BOAT = Prop(boat, (-150, -80, 150, 100), ring(110, 30), 0, None, 1, False, soft=True)
CART = Prop(cart, (-130, -240, 280, 90), footprint(-14, 190, 110), 70, None, 1.1)
SCARECROW = Prop(scarecrow, (-110, -210, 110, 20), ring(10), 130, None, 1.1, False)
WASHING = Prop(washing, (-20, -170, 270, 20), [(0, 0)], 0, None, 1.1, False, soft=True)
SIGN = Prop(signpost, (-130, -170, 130, 20), ring(10), 130)
PICNIC = Prop(picnic, (-180, -120, 180, 60), ring(110, 44, 0, -20), 0, None, 1, False, soft=True)
BENCH = Prop(bench, (-100, -80, 100, 30), ring(76, 14, 0, 4), 40)
LAMP = Prop(lamp, (-70, -250, 70, 20), ring(15), 150)
HIVES = [Prop(lambda p, x, y, c=c: hive(p, x, y, c), (-70, -160, 70, 30), ring(40, 16, 0, -4), 90) for c in ('#f2c860', '#8fc0c0', '#e89a80')]
STACK = Prop(haystack, (-190, -210, 190, 80), ring(116, 44, 0, -10), 150)
BARREL = Prop(lambda p, x, y: barrel(p, x, y, 84, 100), (-70, -130, 90, 30), ring(38, 14, 0, -4), 70)


def gatehouse(roof):
    """the gates of a region, without their doors"""
    return Prop(lambda p, x, y: gate(p, x, y, roof), (-390, -800, 400, 90), ring(92, None, -250) + ring(92, None, 250), 0, None, 1.15, False, seed=25, soft=True)


DOORS = Prop(doors, (-150, -270, 150, 6), [(0, 0)], 0, None, 1.15, False, seed=25, soft=True)
