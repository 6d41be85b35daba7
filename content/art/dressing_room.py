"""What the window of the wardrobe shows: a dressing room, below it the inside of the wardrobe, and what stands in its empty places."""
import math

from baking.paint import *
from baking.panel import cut_corners
from baking.relief import relief
from baking.stage import Stage
from baking.textures import CANVAS, Atlas
from PIL import Image

from furniture import *
from living_room import BLOSSOMS, DAMASK, curtain, rug

SCALE = 0.8  # of a unit on the canvas
ROOM, INSIDE, PLACE = (1042, 1210), (1042, 1036), (312, 360)
FLOOR = 916  # where the wall ends
OAK = '#b07a4a'


# ---------------------------------------------------------------- the room
def wall(p):
    w, _ = ROOM
    p.defs += [DAMASK, BLOSSOMS]
    p.path(box(0, 0, w, FLOOR), p.lin((0, '#6f9c92'), (0.35, '#9dc0a4'), (1, '#5f8f88'), to=(1, 0)))
    p.path(box(0, 0, w, FLOOR), 'url(#damask)')
    p.texture(box(0, 0, w, FLOOR), 'plaster', 0.2)
    p.path(oval(300, 480, 470, 560), p.rad((0, '#ffe2b0/.72'), (0.45, '#ffd294/.44'), (1, '#ffc880/0')))
    pane = lambda u, v: (186 + 300 * u, 150 + 520 * v + 90 * u)  # the evening sun falls through a window that isn't seen
    with p.group(blur=4, op=0.6):
        for u in (0, 0.52):
            for v in (0, 0.35, 0.7):
                p.path(poly((pane(u, v), pane(u + 0.46, v), pane(u + 0.46, v + 0.31), pane(u, v + 0.31))), '#ffdfa4')
    top = 730  # of the panelling
    p.path(box(0, top, w, FLOOR - top), p.lin((0, IVORY), (1, dk(IVORY, 0.14))))
    moulding(p, 0, top - 4, w, 12)
    moulding(p, 0, top + 8, w, 8, dk(IVORY, 0.14))
    p.path(box(0, top + 16, w, 12), p.lin((0, '#8a7d66/.45'), (1, '#8a7d66/0')))
    for k in range(5):
        recess(p, 20 + k * 206, top + 36, 186, 112, IVORY, 4, 14)
    p.path(box(0, FLOOR - 26, w, 26), p.lin((0, '#fbf3e2'), (0.2, '#e2d6bd'), (0.85, '#cbbd9f'), (1, '#7d6f58')))


def mirror(p):
    """as high as somebody; its glass is calm, as words stand on it"""
    x, y, w, h, rise = 553, 104, 474, 916, 60  # of the frame
    arch = lambda i: f'M{x+i} {y+h-i}V{y+i}Q{x+w/2} {y-rise*2+i} {x+w-i} {y+i}V{y+h-i}Z'
    foot = y + h + 34
    p.path(oval(x + w / 2, foot, w * 0.55, 26), '#1b0c10', 'opacity=".5" filter="url(#b10)"')
    p.shadow(arch(0), 24, 0.55, 14, 18, NIGHT)
    for a in (x + 34, x + w - 74):
        wood(p, f'M{a} {y+h-12}h40l8 52q-28 10 -56 0Z', WALNUT, 'V')
    gilded(p, arch(0))
    p.path(arch(7), p.lin((0, '#8a5f20'), (1, '#c9963f'), to=(1, 1)))
    p.path(arch(11), p.lin((0, '#f6dc98'), (0.5, '#d6a550'), (1, '#a8742c'), to=(1, 1)))
    p.path(arch(30), '#7a5219')
    glass = arch(34)
    p.path(glass, p.lin((0, '#fffaf0'), (0.55, '#fdf3e0'), (1, '#f2e2c4'), to=(0.35, 1)))
    with p.group(clip=glass):
        for dx, width, o in ((150, 90, 0.6), (270, 26, 0.55), (-260, 60, 0.5)):
            p.path(f'M{x+dx+200} {y-80}h{width}l-330 {h+120}h{-width}Z', '#ffffff', f'opacity="{o}"')
        p.line(glass, '#6f8f88', 34, 0.5, 'filter="url(#b10)"')
        p.line(glass, '#5a3a20', 8, 0.5, 'filter="url(#b2)" transform="translate(3,4)"')
    for u, v in bulbs(x, y, w, h, rise):
        p.path(oval(u, v, 44, 44), p.rad((0, '#fff2bc/.8'), (0.4, '#ffd880/.3'), (1, '#ffd880/0')))
        p.path(oval(u + 1, v + 3, 12, 12), '#5a3a14', 'opacity=".5"')
        p.path(oval(u, v, 11, 11), p.rad((0, '#ffffff'), (0.6, '#fff0b8'), (1, '#ffd064'), at=(0.4, 0.35, 0.7)))


def bulbs(x, y, w, h, rise):
    for k in range(7):
        yield x + 18, y + 58 + k * 128
        yield x + w - 18, y + 58 + k * 128
    for k in range(1, 4):
        t = k / 4
        yield x + 18 + (w - 36) * t, y + 18 - 2 * t * (1 - t) * (rise * 2 + 16)


def hatboxes(p, x=66, foot=1090):
    p.path(oval(x + 6, foot - 4, 92, 20), '#1b0c10', 'opacity=".55" filter="url(#b4)"')
    for w, h, base, c, stripe in ((160, 96, foot, '#ecdcb8', '#5f8a86'), (122, 74, foot - 98, '#e9b7a2', '#b8574a')):
        y, q = base - h, w * 0.11
        side = f'M{x-w/2} {y}V{base-q}Q{x} {base+q} {x+w/2} {base-q}V{y}Z'
        with relief(p, 46), p.group(clip=side):
            p.path(side, c)
            for k in range(-3, 4):
                u = x + w * 0.5 * math.sin(k * 0.42)
                p.line(f'M{u:.0f} {y}V{base+q}', stripe, 9 * math.cos(k * 0.4), 0.9)
        with p.group(clip=side):
            p.path(box(x - w, y + q, 2 * w, 16), p.lin((0, '#1c1020/.4'), (1, '#1c1020/0')))
        lid = f'M{x-w/2-5} {y-2}V{y+16}Q{x} {y+16+2*q} {x+w/2+5} {y+16}V{y-2}Z'
        with relief(p, 24):
            p.path(lid, stripe)
        p.path(oval(x, y - 2, w / 2 + 5, q), p.lin((0, lt(stripe, 0.45)), (1, lt(stripe, 0.2))))
    for side in (-1, 1):  # a bow
        d = f'M{x} {foot-178}Q{x+side*20} {foot-214} {x+side*44} {foot-196}Q{x+side*40} {foot-172} {x} {foot-176}Z'
        with relief(p, 14):
            p.path(d, '#f0cf86')
    p.path(oval(x, foot - 180, 8, 7), '#d9a850')


def stool(p, x=484, foot=968):
    """with a velvet seat"""
    p.path(oval(x + 6, foot, 78, 15), '#1b0c10', 'opacity=".55" filter="url(#b4)"')
    for a, lean in ((x - 50, -8), (x + 36, 8)):
        wood(p, f'M{a} {foot-70}h16l{lean} 72h-10Z', WALNUT, 'V')
    seat = f'M{x-66} {foot-104}Q{x} {foot-134} {x+66} {foot-104}Q{x+76} {foot-84} {x+62} {foot-66}Q{x} {foot-48} {x-62} {foot-66}Q{x-76} {foot-84} {x-66} {foot-104}Z'
    with relief(p, 50):
        p.path(seat, '#3f6f78')
    p.line(f'M{x-62} {foot-68}Q{x} {foot-50} {x+62} {foot-68}', '#e0b860', 6)
    p.texture(seat, 'cloth', 0.3)


THINGS = """
womans-hat 476 262 104 8 wall
handbag 486 862 84 0 on
womans-boot 526 1036 100 0 on
womans-boot 436 1068 100 82 slant
"""


def back():
    p = Pic((0, 0, *ROOM), 5)
    wall(p)
    with p.group(tf='translate(-250,291) scale(.5)'):
        planks(p, 1250, (1100, 430))
    mirror(p)
    p.shadow(box(-16, 34, 150, 1010), 24, 0.45, 18, 10, NIGHT)
    with p.group(tf='translate(-16,-111) scale(1,.968)'):
        curtain(p, 0, 164, 0)
    p.shadow(box(-20, 22, 560, 15, 7), 4, 0.5, 4, 9)
    gilded(p, box(-20, 22, 560, 15, 7), True)
    stud(p, 546, 29, 16)
    for k in range(9):
        p.line(oval(2 + k * 16, 30, 5, 13), '#8a5c1f', 4)
    with p.group(tf='translate(-118,430) scale(.294,.344)'):
        rug(p)
    stool(p)
    hatboxes(p)
    return p


def light():
    """darker towards the frame, which throws a shadow"""
    w, h = ROOM
    p = Pic((0, 0, w, h))
    p.path(poly(((0, 0), (0, 420), (430, 1130), (860, 1130))), p.lin((0, '#ffdf98/.34'), (1, '#ffdf98/0'), to=(0.7, 1)), 'filter="url(#b24)"')
    p.path(box(0, 0, w, 100), p.lin((0, '#2a1410/.5'), (1, '#2a1410/0')))
    p.path(box(0, 0, 50, h), p.lin((0, '#2a1410/.4'), (1, '#2a1410/0'), to=(1, 0)))
    p.path(box(w - 22, 0, 22, h), p.lin((0, '#2a1410/0'), (1, '#2a1410/.35'), to=(1, 0)))
    return p


def room():
    """somebody has just come in, and is trying on one thing after the other"""
    stage = Stage(ROOM)
    stage.picture(back())
    stage.place_all(THINGS)
    stage.picture(light())
    return cut_corners(stage.canvas, ROOM, lower=False)


# ---------------------------------------------------------------- the wardrobe
def inside():
    """boards that look the same wherever the shelves before them have been scrolled to"""
    w, h = INSIDE
    p = Pic((0, 0, w, h), 8)
    boards(p, box(0, 0, w, h), 0, w, '#a87446', 104, y=(0, h))
    p.path(oval(430, 300, 760, 720), p.rad((0, '#ffdf9c/.35'), (1, '#ffdf9c/0')))
    for x, to in ((0, 30), (w, w - 30)):  # the sides
        d = poly(((x, 0), (to, 0), (to, h), (x, h)))
        wood(p, d, '#8a5a36' if x else '#7a4c2e', 'V', edge=False)
    p.path(box(30, 0, 60, h), p.lin((0, '#1c0d0a/.5'), (1, '#1c0d0a/0'), to=(1, 0)))
    p.path(box(w - 50, 0, 20, h), p.lin((0, '#1c0d0a/0'), (1, '#1c0d0a/.3'), to=(1, 0)))
    p.path(box(0, h - 200, w, 200), p.lin((0, '#1c0d0a/0'), (1, '#1c0d0a/.4')))
    p.path(box(0, 14, w, 70), p.lin((0, '#1c0d0a/.6'), (1, '#1c0d0a/0')))
    wood(p, box(0, 0, w, 17), lt(OAK, 0.1))
    p.path(box(0, 0, w, 4), lt(OAK, 0.6), 'opacity=".8"')
    return cut_corners(p.image(), INSIDE, upper=False)


def shelf():
    """below one place; each ends where the next begins, so its grain runs straight through"""
    p = Pic((0, 0, 328, 64))
    p.path(box(0, 34, 328, 30), p.lin((0, '#1c0d0a/.5'), (1, '#1c0d0a/0')))
    p.path(box(0, 0, 328, 12), p.lin((0, '#8f6038'), (1, '#d0995f')))
    p.path(box(0, 12, 328, 22), p.lin((0, '#c98f58'), (0.3, '#b07a4a'), (1, '#7d4f2e')))
    p.path(box(0, 12, 328, 2.5), '#f0c890')
    for y, o in ((18, 0.25), (22, 0.4), (27, 0.3)):
        p.path(box(0, y, 328, 1.6), '#5a341c', f'opacity="{o}"')
    return p


def hanger(p):
    x, y = 156, 86
    p.path(oval(x + 4, y - 16, 20, 20), '#1c0d0a', 'opacity=".4" filter="url(#b4)"')
    d = f'M{x} {y+66}Q{x+20} {y+66} {x+104} {y+124}Q{x+122} {y+140} {x+104} {y+150}Q{x} {y+132} {x-104} {y+150}Q{x-122} {y+140} {x-104} {y+124}Q{x-20} {y+66} {x} {y+66}Z'
    bar = f'M{x-84} {y+140}V{y+176}Q{x-84} {y+186} {x-74} {y+186}H{x+74}Q{x+84} {y+186} {x+84} {y+176}V{y+140}'
    hook = f'M{x} {y+70}V{y+44}Q{x+30} {y+30} {x+24} {y+4}Q{x+14} {y-20} {x-8} {y-12}Q{x-20} {y-6} {x-18} {y+6}'
    with p.group(blur=10, op=0.5, move=(16, 18)):
        p.path(d, '#1c0d0a')
        p.line(bar, '#1c0d0a', 10)
        p.line(hook, '#1c0d0a', 8)
    p.line(bar, '#a8703e', 11)
    p.line(bar, '#e0ae70', 4, 0.9, 'transform="translate(-1,-2)"')
    with relief(p, 26):
        p.path(d, '#dba568')
    p.texture(d, 'grainH', 0.3)
    p.line(hook, '#7a5219', 9)
    p.line(hook, '#f0cf86', 4)
    stud(p, x - 2, y - 18, 13)


def portrait(p):
    """of nobody yet"""
    x, y, rx, ry, foot = 156, 212, 94, 118, 342
    p.path(oval(x + 6, foot - 6, 78, 11), '#1c0d0a', 'opacity=".6" filter="url(#b4)"')
    with p.group(blur=10, op=0.5, move=(18, 12)):
        p.path(oval(x, y, rx, ry), '#1c0d0a')
    for side in (-1, 1):
        with relief(p, 16):
            p.path(f'M{x+side*34} {foot-30}Q{x+side*66} {foot-34} {x+side*70} {foot-4}Q{x+side*52} {foot+2} {x+side*42} {foot-10}Q{x+side*30} {foot-16} {x+side*10} {foot-14}Z', '#c8963e')
    gilded(p, oval(x, y, rx, ry))
    p.path(oval(x, y, rx - 7, ry - 7), '#8a5f20')
    p.path(oval(x, y, rx - 9, ry - 9), p.lin((0, '#b5822f'), (1, '#f3d68d'), to=(1, 1)))
    paper = oval(x, y, rx - 18, ry - 18)
    p.path(paper, p.lin((0, '#cdae7c'), (0.3, '#e6cfa2'), (1, '#f0dfba')))
    with p.group(clip=paper):
        p.path(f'M{x-78} {y+120}Q{x-72} {y+58} {x-20} {y+48}V{y+20}H{x+20}V{y+48}Q{x+72} {y+58} {x+78} {y+120}Z', '#b08c5e')
        p.path(oval(x, y - 12, 40, 47), '#b08c5e')
        p.line(paper, '#5a341c', 16, 0.5, 'filter="url(#b4)" transform="translate(2,4)"')
        p.path(f'M{x-60} {y-110}h34l-70 240h-34Z', '#ffffff', 'opacity=".22"')


def dome(p):
    """of glass, over a cushion for something precious"""
    x, foot = 156, 342
    p.path(oval(x + 6, foot - 6, 112, 14), '#1c0d0a', 'opacity=".65" filter="url(#b4)"')
    glass = f'M{x-84} {foot-34}V{foot-178}Q{x-84} {foot-268} {x} {foot-268}Q{x+84} {foot-268} {x+84} {foot-178}V{foot-34}Q{x} {foot-14} {x-84} {foot-34}Z'
    with p.group(blur=10, op=0.32, move=(16, 10)):
        p.path(glass, '#1c0d0a')
    with relief(p, 26):
        p.path(f'M{x-104} {foot-36}V{foot-16}Q{x} {foot+14} {x+104} {foot-16}V{foot-36}Z', '#8a5430')
    p.path(oval(x, foot - 36, 104, 17), p.lin((0, '#a06a3e'), (1, '#d09a60')))
    d = f'M{x-64} {foot-70}Q{x-30} {foot-86} {x} {foot-82}Q{x+30} {foot-86} {x+64} {foot-70}Q{x+58} {foot-52} {x+68} {foot-36}Q{x} {foot-22} {x-68} {foot-36}Q{x-58} {foot-52} {x-64} {foot-70}Z'
    with relief(p, 46):
        p.path(d, '#b04a40')
    p.path(oval(x, foot - 68, 36, 8), p.rad((0, '#4a1418/.7'), (1, '#4a1418/0')))
    p.line(f'M{x-66} {foot-38}Q{x} {foot-24} {x+66} {foot-38}', '#e6bf6a', 4)
    for side in (-1, 1):
        stud(p, x + side * 65, foot - 70, 6, '#e0b45a')
        stud(p, x + side * 69, foot - 37, 6, '#e0b45a')
    p.path(glass, p.lin((0, '#eef8f4/.42'), (0.3, '#eef8f4/.10'), (0.75, '#eef8f4/.05'), (1, '#eef8f4/.30'), to=(1, 0)))
    with p.group(clip=glass):
        p.line(glass, '#ffffff', 9, 0.5, 'filter="url(#b2)"')
        p.line(f'M{x-60} {foot-70}V{foot-180}Q{x-58} {foot-226} {x-24} {foot-242}', '#ffffff', 13, 0.7, 'filter="url(#b2)"')
        p.line(f'M{x+62} {foot-60}V{foot-170}', '#ffffff', 5, 0.45, 'filter="url(#b2)"')
    p.line(glass, '#f4fbf8', 2, 0.7)
    stud(p, x, foot - 276, 14, '#d8a84a')


def place(paint):
    p = Pic((0, 0, *PLACE), 3)
    paint(p)
    return p.image()


PIECES = {
    'dressing-room': {'room': room, 'inside': inside},
    'wardrobe-places': {
        'shelf': lambda: shelf().image(),
        'for-Face': lambda: place(portrait),
        'for-Costume': lambda: place(hanger),
        'for-Item': lambda: place(dome),
    },
}


def bake(folder):
    for sheet, pieces in PIECES.items():
        atlas = Atlas(sheet, round(CANVAS * SCALE))
        for name, paint in pieces.items():
            image = paint()
            atlas.add(name, image.resize([round(side * SCALE) for side in image.size], Image.LANCZOS))
        atlas.save(folder)
