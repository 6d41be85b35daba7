"""The board by the lake on which the tasks of a day and of a week are pinned, with the gifts that they lead to on its ledge.

UIWindowDailyWeeklyTasks.xml puts gifts, bar and notes on it: whoever moves a place moves those, too.
"""
from baking.paint import *
from baking.panel import cut_corners
from baking.relief import relief
from baking.stage import Stage, picture
from baking.textures import CANVAS, Atlas
from PIL import Image, ImageFilter

import farm
from day_board import pin
from furniture import gilded, stud
from gift_dresser import plate

SIZE = WIDTH, HEIGHT = 1022, 2130  # on the canvas
STORED, MARKS = 0.56, 0.6
VIEW = 430, 300, 1080  # of the farm: from where on, and how wide
BACK, EDGE, BOARD, GROUND = 372, 436, 590, 2040  # where the ledge begins, its edge, the board, the grass
OAK, FELT = '#b0744a', '#5f8f7c'
THINGS = """
sleeping-cat 150 2118 104 0 grass
watering-can 884 2116 118 0 grass
"""


def lake():
    """a little out of focus, and from the other side, so that its church stands beside the gifts"""
    x, y, width = VIEW
    view = picture([(farm.back, '')], farm.light, (W, H)).crop((x, y, x + width, y + round(width * 0.46)))
    return view.resize((WIDTH, round(WIDTH * 0.46)), Image.LANCZOS).transpose(Image.FLIP_LEFT_RIGHT).filter(ImageFilter.GaussianBlur(1.8))


def face(p):
    d = box(20, BOARD, WIDTH - 40, GROUND - BOARD)
    with p.group(clip=d):
        for x in range(20, WIDTH - 20, 82):
            c = mix(FELT, p.r.choice((dk(FELT, 0.3), lt(FELT, 0.3))), p.r.random() * 0.3)
            p.path(box(x, BOARD, 82, GROUND - BOARD), p.lin((0, lt(c, 0.16)), (0.1, c), (0.9, c), (1, dk(c, 0.25)), to=(1, 0)))
            p.path(box(x - 2, BOARD, 4, GROUND - BOARD), '#1f3a34', 'opacity=".7"')
        p.path(oval(300, 900, 700, 620), p.rad((0, '#fff0c0/.34'), (1, '#fff0c0/0')))
        p.path(box(0, BOARD, WIDTH, 70), p.lin((0, '#14201c/.7'), (1, '#14201c/0')))
        p.path(box(0, GROUND - 260, WIDTH, 260), p.lin((0, '#14201c/0'), (1, '#14201c/.4')))


def posts(p):
    for x in (-14, WIDTH - 34):
        d = box(x, BOARD - 20, 48, HEIGHT - BOARD)
        p.shadow(d, 10, 0.5, 8, 6)
        wood(p, d, dk(OAK, 0.1), 'V')


def ledge(p):
    """gifts stand on it, and its edge holds the bar"""
    top = box(0, BACK, WIDTH, EDGE - BACK)
    p.shadow(box(0, BACK - 12, WIDTH, 30), 10, 0.3, 0, 0)
    p.path(top, p.lin((0, lt(OAK, 0.1)), (1, lt(OAK, 0.42))))
    p.texture(top, 'grainH', 0.3)
    edge = box(-10, EDGE, WIDTH + 20, BOARD - EDGE)
    p.shadow(edge, 24, 0.75, 0, 26)
    wood(p, edge, OAK)
    p.line(f'M0 {EDGE+3}H{WIDTH}', lt(OAK, 0.7), 5, 0.8)
    for x in (30, WIDTH - 30):
        for y in (EDGE + 30, BOARD - 26):
            stud(p, x, y, 9, '#7c6a58')


def back():
    p = Pic((0, 0, *SIZE), 4)
    meadow(p, box(0, GROUND - 60, WIDTH, HEIGHT))
    face(p)
    posts(p)
    ledge(p)
    sign(p)
    return p


def sign(p):
    """says when there are new tasks"""
    for x in (290, 732):
        p.line(f'M{x} {BOARD-14}V{BOARD+40}', '#f0cf86', 5)
    plate(p, 226, BOARD + 18, 570, 74, 18)


def grass(p, y, n, height):
    for _ in range(n):
        blades(p, p.r.uniform(0, WIDTH), y + p.r.uniform(-8, 10), height * p.r.uniform(0.7, 1.2), 6)


def middle():
    p = Pic((0, 0, *SIZE), 7)
    p.path(box(0, GROUND - 30, WIDTH, 60), p.lin((0, '#14201c/0'), (0.6, '#14201c/.5'), (1, '#14201c/0')))
    grass(p, GROUND + 22, 90, 44)
    grass(p, GROUND + 56, 70, 46)
    return p


def front():
    p = Pic((0, 0, *SIZE), 9)
    vine(p, [(-6, BACK + 30), (10, EDGE + 60), (4, BOARD + 40), (14, BOARD + 150), (2, BOARD + 260)], 44)
    vine(p, [(WIDTH + 6, BOARD - 30), (WIDTH - 12, BOARD + 70), (WIDTH - 2, BOARD + 170)], 40)
    grass(p, HEIGHT + 6, 60, 40)
    for x, y, s, c in ((330, 2098, 15, '#fff6e8'), (372, 2112, 17, '#f2a24a'), (420, 2096, 14, '#fff6e8'), (640, 2110, 16, '#e8748c'), (688, 2094, 14, '#fff6e8'), (734, 2112, 16, '#e8748c')):
        p.line(f'M{x} {y}V{y+30}', '#4f7a3c', 4)
        flower(p, x, y, s, c)
    p.line(box(0, -60, WIDTH, HEIGHT + 60, 56), '#2a1410', 22, 0.4, 'filter="url(#b10)"')
    return p


def board():
    stage = Stage(SIZE)
    stage.canvas.paste(lake(), (0, 0))
    stage.picture(back())
    stage.picture(middle())
    stage.place_all(THINGS)
    stage.picture(front())
    return cut_corners(stage.canvas, SIZE)


# ---------------------------------------------------------------- what hangs there
def note(c, edge):
    """of paper; its lower right corner is bent"""
    p = Pic((0, 0, 240, 180), 3)
    d = 'M24 14H216Q222 14 222 20V122L184 160H24Q18 160 18 154V20Q18 14 24 14Z'
    p.path('M26 22H214V124L186 168H30Z', '#10201c', 'opacity=".55" filter="url(#b4)" transform="translate(3,3)"')
    p.path(d, p.lin((0, lt(c, 0.6)), (0.7, c), (1, dk(c, 0.05))))
    with p.group(clip=d):
        p.line(d, edge, 5, 0.8)
        p.path(poly([(222, 118), (180, 160), (222, 160)]), edge)
        p.path(poly([(174, 160), (222, 112), (210, 108), (168, 150)]), '#5a3a1c', 'opacity=".3" filter="url(#b4)"')
    p.path('M184 160L190 132Q191 128 195 127L222 122Z', p.lin((0, lt(c, 0.8)), (1, dk(c, 0.16)), to=(1, 1)))
    return p


def stamp():
    """of whoever has done it"""
    p, ink = Pic((0, 0, 200, 200), 5), '#3f8f55'
    with p.group(tf='rotate(-12 100 100)'):
        p.line(oval(100, 100, 84, 84), ink, 9)
        p.line(oval(100, 100, 68, 68), ink, 4)
        p.line('M66 104L92 130L138 72', ink, 21)
    return p


def step():
    """on the bar, under a gift"""
    p = Pic((0, 0, 120, 120))
    p.path(oval(62, 66, 50, 50), '#1c1010', 'opacity=".5" filter="url(#b4)"')
    gilded(p, oval(60, 60, 50, 50))
    p.path(oval(60, 60, 42, 42), p.lin((0, '#fffaf0'), (1, '#f3dfb6')))
    return p


def bake(folder):
    large = Atlas('task-board', round(CANVAS * STORED))
    large.add('board', board().resize([round(side * STORED) for side in SIZE], Image.LANCZOS))
    large.save(folder)
    notes = Atlas('task-notes', CANVAS)
    for name, look in ('note', ('#fbf1da', '#e3c793')), ('note-full', ('#ffe08a', '#e8a83a')):
        notes.add(name, note(*look).image(), (60, 70, 70, 40))
    notes.save(folder)
    marks = Atlas('task-marks', round(CANVAS * MARKS))
    for name, paint in ('pin', pin), ('stamp', stamp), ('step', step):
        marks.add(name, paint().image(MARKS))
    marks.save(folder)
