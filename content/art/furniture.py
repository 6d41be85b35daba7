"""Parts of rooms: fittings, shelves, baskets, the garden behind a window, house plants."""
import math

from baking.paint import *

WALNUT, IVORY, BRASS, NIGHT = '#7a4a2c', '#efe6d3', '#c08d37', '#0c1216'


def gilded(p, d, flat=False):
    p.path(d, p.lin((0, '#f8e3a5'), (0.4, BRASS), (1, '#6d4715'), to=(0, 1) if flat else (1, 1)))


def stud(p, x, y, r, c=BRASS):
    p.path(oval(x + r * 0.15, y + r * 0.35, r * 1.15, r * 1.1), '#1c1020', 'opacity=".4"')
    p.path(oval(x, y, r, r), p.rad((0, lt(c, 0.75)), (0.5, c), (1, dk(c, 0.5)), at=(0.35, 0.3, 0.8)))


def moulding(p, x, y, w, h, c=IVORY):
    p.path(box(x, y, w, h), p.lin((0, lt(c, 0.6)), (0.5, c), (1, dk(c, 0.22))))


def recess(p, x, y, w, h, c, r=4, depth=18):
    """a raised field in a door or a wall panel"""
    p.path(box(x, y, w, h, r), dk(c, 0.30))
    p.path(box(x + 3, y + 3, w - 3, h - 3, r), lt(c, 0.65))
    p.path(box(x + 4, y + 4, w - 8, h - 8, r), p.lin((0, dk(c, 0.16)), (1, lt(c, 0.08))))
    i = depth
    p.path(box(x + i, y + i, w - 2 * i, h - 2 * i, r), lt(c, 0.75))
    p.path(box(x + i + 3, y + i + 3, w - 2 * i - 3, h - 2 * i - 3, r), dk(c, 0.28))
    p.path(box(x + i + 3, y + i + 3, w - 2 * i - 6, h - 2 * i - 6, r), p.lin((0, lt(c, 0.1)), (1, dk(c, 0.1))))


def garden(p, x, y, w, h):
    """what is seen through the window"""
    r = p.r
    p.path(box(x, y, w, h), p.lin((0, '#84c4e0'), (0.42, '#cfe9e6'), (0.62, '#fdeec6')))
    p.path(oval(x + 320, y + 170, 190, 190), p.rad((0, '#fffbe0'), (0.22, '#fff3b8/.9'), (1, '#fff3b8/0')))
    cloud(p, x + 110, y + 150, 0.52)
    cloud(p, x + 330, y + 290, 0.4)
    hill(p, [(x, y + 400), (x + 130, y + 352), (x + 290, y + 396), (x + w, y + 350)], '#9dbfb4', y + h)
    hill(p, [(x, y + 432), (x + 170, y + 408), (x + 310, y + 436), (x + w, y + 410)], '#a3c48e', y + h)
    foliage(p, [(x + k * 22, y + 446 + r.uniform(-6, 4), r.uniform(14, 26), 0.8) for k in range(21)], 8, FAR)
    meadow(p, f'M{x} {y+452}Q{x+200} {y+436} {x+w} {y+456}V{y+h}H{x}Z')
    path = smooth([(x + 236, y + 452), (x + 214, y + 500), (x + 262, y + 560), (x + 200, y + h + 10)])
    p.line(path, '#e2cf9c', 26, 0.9, 'filter="url(#b2)"')
    for tx, ty, s in ((x + 66, y + 486, 1.0), (x + 378, y + 500, 1.2)):
        limb(p, [(tx, ty + 48 * s), (tx + 2, ty), (tx - 2, ty - 60 * s)], 15 * s, 8 * s)
        crown = ((30, -40, 40), (-32, -38, 38), (0, -52, 40), (22, -84, 36), (-24, -84, 36), (0, -112, 32))
        foliage(p, [(tx + a * s, ty + b * s, c * s) for a, b, c in crown], 11, gloom=0.15)
    for _ in range(90):
        k = r.random()
        flower(
            p, x + r.random() * w, y + 520 + k * 120, 3 + 4 * k, r.choice(('#ff9fb2', '#fff6e8', '#ffd75e', '#e8748c', '#b99be0'))
        )
    for k in range(40):
        blades(p, x + r.random() * w, y + h + 4, 34, 4)


def planks(p, floor, eye=(1366, 430), tones=('#c08449', '#8f5a30', '#d69a5c')):
    """floor boards that run to one vanishing point"""
    eye_x, eye_y = eye
    across = lambda x, y: eye_x + (x - eye_x) * (y - eye_y) / (H - eye_y)
    p.path(box(0, floor, W, H - floor), '#a8703e')
    edges = [eye_x + (k - 26.5) * 190 for k in range(54)]
    for a, b in zip(edges, edges[1:]):
        y = floor
        while y < H:
            length = p.r.uniform(140, 400) * ((y - eye_y) / (H - eye_y)) ** 1.3
            end = min(H, y + length * (p.r.random() if y == floor else 1) + 20)
            c = mix(mix(*tones[:2], p.r.random()), tones[2], p.r.random() * 0.35)
            corners = ((across(a, y), y), (across(b, y), y), (across(b, end), end), (across(a, end), end))
            if -300 < corners[3][0] < W + 300:
                p.path(poly(corners), c, 'stroke="#4d2a16" stroke-width="2.2" stroke-opacity=".75"')
                p.line(poly(((corners[0][0] + 3, y + 2), (corners[1][0] - 2, y + 2)), False), '#ffd9a0', 1.6, 0.35)
            y = end
    p.texture(box(0, floor, W, H - floor), 'grainV', 0.42)
    p.path(box(0, floor, W, H - floor), p.lin((0, '#2a1420/.45'), (0.12, '#2a1420/.12'), (0.5, '#2a1420/0'), (1, '#2a1420/.38')))


def wall_shelf(p, x, y, w):
    p.shadow(box(x, y, w, 60), 10, 0.45, 10, 18, NIGHT)
    for k in (x + 50, x + w - 70):
        wood(p, f'M{k} {y+20}h20v64q-18 -6 -20 -64Z', dk(WALNUT, 0.2), 'V')
    wood(p, box(x, y, w, 24, 4), lt(WALNUT, 0.22))


def fairy_lights(p, points):
    """small lamps on a wire that sags between hooks"""
    for (x0, y0), (x1, y1) in zip(points, points[1:]):
        at = lambda t: (x0 + (x1 - x0) * t, y0 + (y1 - y0) * t + 150 * t * (1 - t))
        p.line(smooth([at(t / 8) for t in range(9)]), '#3a2a20', 3, 0.8)
        for k in range(1, 8):
            x, y = at(k / 8)
            p.path(oval(x, y + 10, 34, 34), p.rad((0, '#fff0b0/.75'), (0.35, '#ffc860/.3'), (1, '#ffc860/0')))
            p.path(box(x - 3, y - 2, 6, 7), '#3a2a20')
            p.path(oval(x, y + 11, 6, 8), p.rad((0, '#ffffff'), (1, '#ffd36a')))


def big_leaf(p, x, y, length, angle, c, width=0.28):
    """a broad leaf with a bright and a dark half; angle 0 points up"""
    q = length * width
    sunny = math.cos(math.radians(angle)) > 0
    with p.group(tf=f'translate({x:.0f},{y:.0f}) rotate({angle:.1f})'):
        for side in (-1, 1):
            tone = mix(c, '#b5d65a', 0.28) if (side < 0) == sunny else dk(c, 0.2)
            half = f'M0 0C{side*q:.0f} {-length*.25:.0f} {side*q:.0f} {-length*.72:.0f} 0 {-length:.0f}Z'
            p.path(half, p.lin((0, lt(tone, 0.08)), (1, dk(tone, 0.3))))
        p.line(f'M0 0L0 {-length*.95:.0f}', lt(c, 0.5), 3, 0.7)
        for k in range(1, 6):
            t = -length * (0.12 + 0.14 * k)
            u = q * (0.5 - abs(k - 3) * 0.09)
            p.line(f'M0 {t:.0f}L{-u:.0f} {t-length*.10:.0f}M0 {t:.0f}L{u:.0f} {t-length*.10:.0f}', lt(c, 0.4), 2, 0.35)


def house_plant(p, x, y, s, leaves):
    p.shadow(oval(x, y, 130 * s, 24 * s), 10, 0.7, 0, 0)
    for angle in sorted((-62 + 130 * k / (leaves - 1) + p.r.uniform(-6, 6) for k in range(leaves)), key=abs, reverse=True):
        reach, a = (330 - abs(angle) * 1.1 + p.r.uniform(-30, 40)) * s, math.radians(angle)
        ex, ey = x + math.sin(a) * reach * 0.62, y - 190 * s - math.cos(a) * reach
        p.line(f'M{x} {y-170*s:.0f}Q{x+math.sin(a)*reach*.1:.0f} {y-190*s-reach*.6:.0f} {ex:.0f} {ey:.0f}', '#4b6b35', 8 * s)
        big_leaf(
            p,
            ex,
            ey,
            (200 + p.r.uniform(-30, 30)) * s,
            angle * 1.15 + p.r.uniform(-12, 12),
            mix('#2a7040', '#62a848', p.r.random()),
        )
    pot = f'M{x-105*s} {y-190*s}H{x+105*s}L{x+76*s} {y-8*s}Q{x} {y+8*s} {x-76*s} {y-8*s}Z'
    p.path(pot, p.lin((0, '#a9b9bd'), (0.3, '#f4f6f1'), (0.7, '#c8d3d2'), (1, '#7d8f95'), to=(1, 0)))
    p.line(f'M{x-94*s} {y-128*s}L{x+94*s} {y-128*s}', '#3f6f8c', 9 * s, 1, f'stroke-dasharray="{14*s} {16*s}"')
    p.line(f'M{x-88*s} {y-90*s}L{x+88*s} {y-90*s}', '#3f6f8c', 4 * s)
    p.path(box(x - 114 * s, y - 206 * s, 228 * s, 30 * s, 8 * s), p.lin((0, '#fbfcf8'), (1, '#c3cfce')))


def basket(p, x, y, w, h, c='#c79a5a', part='back'):
    """woven; x: centre, y: foot. The back first, then what lies in it, then the front"""
    q = w * 0.46
    if part == 'back':
        p.shadow(oval(x + 14, y, q * 1.1, 24), 10, 0.65, 0, 0)
        p.path(oval(x, y - h, w / 2, w * 0.13), dk(c, 0.7))
        p.line(oval(x, y - h, w / 2, w * 0.13), dk(c, 0.3), 16)
        return
    body = f'M{x-w/2} {y-h}Q{x} {y-h+w*.26} {x+w/2} {y-h}L{x+q} {y-16}Q{x} {y+w*.08} {x-q} {y-16}Z'
    p.path(body, dk(c, 0.55))
    with p.group(clip=body):
        for row in range(int(h / 24) + 3):
            for k in range(-1, int(w / 34) + 1):
                sx, sy = x - w / 2 + k * 34 + (row % 2) * 17, y - h + row * 24
                sag = w * 0.13 * (1 - ((sx + 17 - x) / (w / 2)) ** 2)
                t = mix(c, lt(c, 0.5), p.r.random() * 0.5)
                p.path(box(sx, sy + sag, 31, 20, 9), p.lin((0, lt(t, 0.3)), (0.5, t), (1, dk(t, 0.35))))
    p.path(body, p.lin((0, '#fff3d8/.14'), (0.4, '#1c1020/0'), (1, '#1c1020/.45'), to=(1, 0.2)))
    rim = f'M{x-w/2} {y-h}Q{x} {y-h+w*.26} {x+w/2} {y-h}'
    for colour, width in ((dk(c, 0.5), 26), (c, 20), (lt(c, 0.5), 5)):
        p.line(rim, colour, width)


def wicker(p, x, y, w, h, c='#c99c5c'):
    """the front of a low basket; x: centre, y: foot"""
    d = f'M{x-w/2} {y-h}H{x+w/2}L{x+w*.44} {y}H{x-w*.44}Z'
    p.shadow(d, 4, 0.5, 4, 5)
    p.path(d, p.lin((0, lt(c, 0.25)), (1, dk(c, 0.35))))
    with p.group(clip=d):
        for row in range(5):
            for k in range(-1, 13):
                a = x - w / 2 + (k + row % 2 * 0.5) * w / 12
                p.path(box(a + 1, y - h + row * h / 5 + 1, w / 12 - 2, h / 5 - 2, 3), mix(lt(c, 0.3), dk(c, 0.2), p.r.random()), 'opacity=".8"')
    wood(p, box(x - w / 2 - 4, y - h - 6, w + 8, 12, 5), lt(c, 0.15))
