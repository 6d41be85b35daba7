"""What spells are made of. A person's hand holds it, and it flies over the map; what flies looks to the right."""
from PIL import Image

import boosters
import figures.hair as hair
import figures.head as head
from figures.brush import *

GOLD, HORN = '#f2b632', '#efe0c0'


def around(x, y, r, turn):
    """turn: in degrees, clockwise from the top"""
    return x + r * math.sin(math.radians(turn)), y - r * math.cos(math.radians(turn))


def star(p, x, y, r, c=GOLD):
    """a plump star that shines"""
    pts = [around(x, y, r if k % 2 == 0 else r * 0.56, 36 * k) for k in range(10)]
    d, join = poly(pts), f'stroke-width="{r*0.24:.1f}" stroke-linejoin="round"'
    soft(p, d, lt(c, 0.5), r * 0.3, 0.8)
    p.path(d, dk(c, 0.42), f'stroke="{dk(c, 0.42)}" {join} transform="translate(0,{r*0.05:.1f})"')
    p.path(d, p.lin((0, lt(c, 0.8)), (0.5, c), (1, mix(c, '#e8782a', 0.5))), f'stroke="{mix(c, "#ffe9a0", 0.4)}" {join}')
    for k in range(5):  # each point has a bright and a dark side
        tip, a, b = pts[2 * k], pts[2 * k - 1], pts[2 * k + 1]
        p.path(poly(((x, y), tip, a)), lt(c, 0.8), 'opacity=".5"')
        p.path(poly(((x, y), tip, b)), mix(c, '#d8661e', 0.6), 'opacity=".28"')
    soft(p, oval(x - r * 0.26, y - r * 0.34, r * 0.26, r * 0.16), '#ffffff', r * 0.05, 0.9)


def flying_star():
    p = Pic((-330, -330, 330, 330), 1)
    star(p, 0, 0, 220)
    return p


def staff():
    """a branch that holds a star; its lower end touches the ground when the fist at 0, 0 hangs"""
    p = Pic((-260, -620, 260, 520), 6)
    wood = ribbon([(10, 500, 22), (2, 300, 28), (-6, 100, 30), (4, -60, 32), (-2, -200, 30), (-34, -286, 26), (-84, -350, 22), (-104, -430, 18), (-84, -500, 10)])
    over = ribbon([(0, -210, 26), (50, -280, 22), (88, -360, 18), (92, -440, 14), (70, -494, 6)])
    for d in (over, wood):
        form(p, d, '#8a5c38', 34)
        p.texture(d, 'grainV', 0.6)
    for y in (-226, -196):
        form(p, ribbon([(-26, y + 4, 13), (0, y + 9, 15), (28, y, 13)]), GOLD, 16)
    star(p, -6, -416, 104)
    for x, y, a in ((-20, -110, 2.8), (26, -140, 0.3), (14, 30, 0.5)):
        p.path(paint.leaf(x, y, 62, a, 0.36), '#7fae4a')
    return p


# ---- the fairy

SKIN, LOCKS, PETAL = '#f8d2b4', '#f0a23c', '#e8679a'


def fairy():
    """flies to the right, legs behind her; 0, 0 is where her wings grow"""
    p = Pic((-420, -700, 460, 570), 7)
    legs = [limb([(-30, 200, 74), (-120, 320, 62), (-250, 400, 44), (-330, 452, 34)]), limb([(20, 210, 74), (-30, 340, 62), (-130, 440, 44), (-196, 500, 34)])]
    for d in legs:
        form(p, d, SKIN, 60, skin_shade(SKIN, 1))
    for x, y, a in ((-322, 446, 2.5), (-190, 494, 2.4)):
        form(p, paint.leaf(x + 40, y - 30, 100, a, 0.34), '#6fae4c', 40)
    form(p, limb([(60, 30, 50), (150, 60, 46), (250, 10, 40), (300, -20, 44)]), SKIN, 46, skin_shade(SKIN, 1))
    for k in range(7):  # a skirt of petals
        x, turn = -120 + k * 40, 0.95 - k * 0.16
        tip = (x + math.cos(turn + 1.57) * 230, 90 + math.sin(turn + 1.2) * 190)
        d = smooth([(x * 0.5 - 30, 80), ((x * 0.5 + tip[0]) / 2 - 58, (80 + tip[1]) / 2), tip, ((x * 0.5 + tip[0]) / 2 + 58, (80 + tip[1]) / 2), (x * 0.5 + 40, 80)], True)
        soft(p, d, dk(PETAL, 0.5), 8, 0.3, 'transform="translate(5,8)"')
        form(p, d, mix(PETAL, '#f7b0c4', 0.5 * (k % 2)), 120, glow=0.8)
    form(p, limb([(6, -110, 60), (4, -40, 62)]), mix(SKIN, skin_shade(SKIN, 1), 0.35), 50, skin_shade(SKIN, 1))
    form(p, smooth([(-62, -60), (62, -60), (74, 40), (66, 116), (-50, 118), (-70, 40)], True), PETAL, 110)
    form(p, ribbon([(-62, 100, 18), (0, 112, 22), (70, 98, 18)]), '#6fae4c', 22)
    form(p, limb([(-50, -34, 50), (-100, 40, 46), (-50, 96, 40), (-10, 84, 42)]), SKIN, 46, skin_shade(SKIN, 1))
    p.line('M296 -10L392 -96', '#8a5c38', 13)
    star(p, 404, -108, 44)
    with p.group(tf='translate(4,-290) rotate(4) scale(.8)'):
        p.below = []
        head.face(p, SKIN, LOCKS, mood='joy', iris='#3f9a7a', lips='#d0506a', lashes=1.3, blush=0.7, eyes=1.12, nose=0.75, brows=13, outline=head.shape(1.0, -20, 1.08))
        hair.bun_front(p, LOCKS)
        for k in range(7):  # a wreath
            x = -190 + k * 64
            y = -216 - 74 * math.sin(math.pi * (k + 0.5) / 7)
            p.path(paint.leaf(x - 20, y + 8, 62, -0.4 + k * 0.14, 0.4), '#6fae4c')
            for q in range(5):
                form(p, oval(*around(x, y, 21, q * 72), 18, 18), ('#fff4e4', '#f7a8c4', '#ffd86a')[k % 3], 26)
            form(p, oval(x, y, 11, 11), '#f2a832', 14)
    return p


def fairy_wing():
    """both wings of one side; they grow at 0, 0"""
    p = Pic((-560, -520, 60, 360), 8)
    for pts, c in ((((0, 10), (-140, 30), (-310, 130), (-330, 250), (-210, 290), (-70, 150)), '#ffc4e0'),
                   (((0, 0), (-130, -60), (-250, -260), (-420, -420), (-500, -330), (-430, -120), (-230, 40)), '#a8ecff')):
        d = smooth(pts, True)
        soft(p, d, lt(c, 0.5), 14, 0.7)
        p.path(d, p.lin((0, '#ffffff/.92'), (0.5, c + '/.82'), (1, mix(c, '#b48cf0', 0.5) + '/.8'), to=(0.8, 1)))
        with p.group(clip=d):
            for x, y in pts[2:-1]:
                p.line(f'M0 0Q{x*0.4:.0f} {y*0.6:.0f} {x} {y}', '#ffffff', 8, 0.75)
            p.line(d, '#ffffff', 14, 0.9)
    return p


# ---- the butterfly

BLUE = '#2f8fe8'


def butterfly_wing():
    """both wings of its near side, up and to the left of 0, 0, where they grow"""
    p = Pic((-500, -560, 60, 260), 9)
    shapes = (((0, 10), (-130, 20), (-300, 50), (-350, 140), (-270, 210), (-120, 160)), ((0, 0), (-70, -170), (-170, -400), (-330, -500), (-440, -420), (-420, -200), (-250, -20), (-90, 30)))
    for pts in shapes:
        d = smooth(pts, True)
        mx, my = sum(x for x, _ in pts) / len(pts), sum(y for _, y in pts) / len(pts)
        inner = smooth([(mx + (x - mx) * 0.78 + 8, my + (y - my) * 0.78 + 6) for x, y in pts], True)
        soft(p, d, '#8fd6ff', 16, 0.7)
        form(p, d, '#1d2b5c', 160, glow=0.9)
        p.path(inner, p.lin((0, '#b8f0ff'), (0.45, BLUE), (1, '#5a4ad0'), to=(0.4, 1)))
        with p.group(clip=inner):
            for x, y in pts:
                p.line(f'M0 0Q{x*0.5:.0f} {y*0.4:.0f} {x} {y}', '#16204c', 8, 0.55)
            soft(p, oval(mx - 20, my - 50, 80, 50), '#ffffff', 26, 0.45)
        for x, y in pts[2:-1]:
            u, v = mx + (x - mx) * 0.9, my + (y - my) * 0.9
            p.path(oval(u, v, 13, 13), '#ffffff')
    return p


def butterfly_body():
    p = Pic((-190, -230, 270, 230), 10)
    for x, y in ((196, -178), (232, -130)):
        p.line(f'M92 -74Q{x-70} {y+10} {x} {y}', '#1d2140', 9)
        p.path(oval(x, y, 13, 13), '#1d2140')
    form(p, limb([(20, -10, 52), (-50, 60, 50), (-120, 140, 22)]), '#3a3f6c', 50)
    form(p, oval(34, -22, 46, 40), '#4a5082', 60)
    form(p, oval(90, -74, 46, 44), '#565c94', 60)
    for x, y in ((98, -82), (122, -72)):
        p.path(oval(x, y, 12, 16), '#ffffff')
        p.path(oval(x + 3, y + 1, 7, 10), '#141830')
    return p


# ---- what stays at its place

def crystal():
    p = Pic((-300, -330, 300, 330), 11)
    d = oval(0, -20, 216, 216)
    soft(p, d, '#b49cff', 14, 0.6)
    form(p, smooth([(-130, 150), (130, 150), (176, 240), (150, 270), (-150, 270), (-176, 240)], True), GOLD, 90)
    p.path(d, p.rad((0, '#f7e9ff'), (0.3, '#b08af8'), (0.7, '#5a48c8'), (1, '#2c2470'), at=(0.42, 0.6, 0.66)))
    with p.group(clip=d):
        for k in range(3):  # a mist that turns
            turn = k * 2.1
            mist = [(math.cos(turn + q * 0.42) * (26 + q * 20), 10 + math.sin(turn + q * 0.42) * (20 + q * 15), 6 + q * 7) for q in range(10)]
            soft(p, ribbon(mist), ('#ffd6f4', '#a8f0ff', '#ffffff')[k], 9, 0.6)
        for _ in range(26):
            a, q = p.r.uniform(0, 6.28), math.sqrt(p.r.random()) * 196
            x, y, r = math.cos(a) * q, -20 + math.sin(a) * q, p.r.uniform(3, 8)
            p.path(poly([around(x, y, r * (2.4 if k % 2 == 0 else 0.6), 45 * k) for k in range(8)]), '#ffffff', 'opacity=".85"')
        p.line(d, '#1c1450', 34, 0.5, f'filter="{blur(p, 12)}"')
        soft(p, oval(-30, 150, 120, 34), '#c8b4ff', 14, 0.7)
    soft(p, smooth([(-160, -90), (-110, -176), (-20, -206), (-50, -160), (-110, -110), (-140, -40)], True), '#ffffff', 6, 0.9)
    p.path(oval(-152, -14, 14, 20), '#ffffff', 'opacity=".8"')
    form(p, ribbon([(-150, 172, 26), (0, 214, 34), (150, 172, 26)]), GOLD, 34)
    return p


def windhorn():
    """mouthpiece to the left, its bell up to the right"""
    p = Pic((-330, -300, 400, 260), 12)
    spine = [(-290, 20, 26), (-230, 60, 40), (-130, 112, 66), (0, 124, 100), (120, 74, 138), (200, -30, 176), (236, -140, 214)]
    d = ribbon(spine, 14)
    form(p, d, HORN, 170, dk('#b48a5a', 0.3), dark=0.7)
    with p.group(clip=d):
        line = curve(spine, 14)
        for k in range(12, len(line) - 2, 5):
            (x, y, w), (u, v, _) = line[k], line[k + 1]
            q = math.hypot(u - x, v - y)
            nx, ny = -(v - y) / q * w * 0.6, (u - x) / q * w * 0.6
            p.line(f'M{x+nx:.0f} {y+ny:.0f}Q{x+(u-x)/q*18:.0f} {y+(v-y)/q*18:.0f} {x-nx:.0f} {y-ny:.0f}', '#a8794a', 5, 0.4)
    with p.group(tf='translate(242,-150) rotate(14)'):
        form(p, oval(0, 0, 124, 62), GOLD, 70)
        p.path(oval(0, 4, 100, 46), p.rad((0, '#3a1f2c'), (0.7, '#6b3f34'), (1, '#a86b3c')))
    for a, w in ((1, 16), (3, 20)):
        x, y, width = spine[a]
        u, v, _ = spine[a + 1]
        q = math.hypot(u - x, v - y)
        nx, ny = -(v - y) / q * width * 0.54, (u - x) / q * width * 0.54
        form(p, ribbon([(x + nx, y + ny, w * 1.5), (x + (u - x) / q * 9, y + (v - y) / q * 9, w * 1.8), (x - nx, y - ny, w * 1.5)]), GOLD, 30)
    form(p, ribbon([(-322, -8, 40), (-300, 10, 30), (-276, 30, 34)]), GOLD, 30)
    p.line('M-216 66Q-90 250 6 176', '#3f8fb0', 12)
    form(p, smooth([(-104, 196), (-70, 196), (-62, 250), (-88, 258), (-114, 248)], True), '#4aa6c8', 30)
    return p


def magnet():
    """its ends point to the right; golden, so that nobody takes it for the one in levels"""
    return boosters.magnet('#8a5ad8', GOLD)


def whirl():
    """wind that turns around its middle, seen from above; white"""
    p = Pic((-300, -300, 300, 300), 13)
    for arm in range(3):
        turn = arm * 2.094
        for lag, width, op in ((0, 34, 0.85), (0.36, 20, 0.6), (0.66, 11, 0.5)):
            pts = [(math.cos(turn + lag + q * 0.36) * (34 + q * 24), math.sin(turn + lag + q * 0.36) * (34 + q * 24), width * math.sin(math.pi * (q + 0.4) / 10.6)) for q in range(11)]
            soft(p, ribbon(pts), '#ffffff', 3, op)
    return p


# ---- in one piece, for hands and buttons

def with_wings(body, wing):
    """both wings spread, the far one narrower"""
    near, pic = wing(), body()
    x0, y0, x1, y1 = near.area
    out = Image.new('RGBA', (2 * max(-x0, pic.area[2]), max(y1, pic.area[3]) - min(y0, pic.area[1])))
    x, y = out.width // 2, -min(y0, pic.area[1])
    image = near.image()
    far = image.transpose(Image.FLIP_LEFT_RIGHT).resize((image.width * 7 // 10, image.height))
    out.alpha_composite(far, (x + 10 - x1 * 7 // 10, y + y0))
    out.alpha_composite(image, (x - 20 + x0, y + y0))
    out.alpha_composite(pic.image(), (x + pic.area[0], y + pic.area[1]))
    return out.crop(out.getchannel('A').point(lambda a: 255 if a > 60 else 0).getbbox())


def trimmed(pic):
    image = pic.image()
    return image.crop(image.getchannel('A').point(lambda a: 255 if a > 60 else 0).getbbox())


def whole():
    """spell -> its picture"""
    return {
        'staff': trimmed(staff()),
        'fairy': with_wings(fairy, fairy_wing),
        'butterfly': with_wings(butterfly_body, butterfly_wing),
        'crystal': trimmed(crystal()),
        'windhorn': trimmed(windhorn()),
        'magnet': trimmed(magnet()),
    }


def icons():
    """for buttons: what is long lies across"""
    pictures = whole()
    pictures['staff'] = pictures['staff'].crop((0, 0, pictures['staff'].width, 620)).rotate(-32, Image.BICUBIC, True)
    pictures['magnet'] = pictures['magnet'].rotate(28, Image.BICUBIC, True)
    return {f'{name}-icon': picture for name, picture in pictures.items()}
