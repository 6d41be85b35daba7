"""At the head of the club's window: its crown, in the living room by the fire."""
from baking.paint import *
from baking.panel import framed
from baking.relief import relief
from baking.stage import Stage, picture
from baking.textures import CANVAS, Atlas
from PIL import ImageFilter

import fireside
import living_room
from lantern_kit import tassel, together

SIZE = WIDTH, HEIGHT = 1022, 430  # on the canvas
VIEW = 129, 420, 2237, 1307  # of the room
VELVET, CLOTH, CORD = '#b0303c', '#2f6e52', '#e8b04a'
SCALE = 0.7


def light():
    p = Pic(seed=1)
    p.path(oval(1750, 1180, 900, 620), p.rad((0, '#ff9a48/.42'), (0.5, '#ff8a38/.14'), (1, '#ff8a38/0')))
    p.path(oval(2098, 520, 560, 560), p.rad((0, '#ffcf80/.34'), (1, '#ffcf80/0')))
    return p


def room():
    """a little out of focus"""
    layers = [(together(fireside.by_firelight(living_room.back), fireside.night, fireside.by_firelight(living_room.clutter)), '')]
    return picture(layers, light, (W, H)).crop(VIEW).resize(SIZE).filter(ImageFilter.GaussianBlur(1.6))


def cushion(p, x, y):
    d = f'M{x-146} {y-90}Q{x} {y-112} {x+146} {y-90}Q{x+172} {y-80} {x+162} {y-50}Q{x+176} {y-22} {x+146} {y-8}Q{x} {y+12} {x-146} {y-8}Q{x-176} {y-22} {x-162} {y-50}Q{x-172} {y-80} {x-146} {y-90}Z'
    with relief(p, 90):
        p.path(d, VELVET)
    p.path(oval(x, y - 82, 112, 15), p.rad((0, '#3a0c1c/.8'), (1, '#3a0c1c/0')))
    seam = f'M{x-163} {y-50}Q{x} {y-24} {x+163} {y-50}'
    p.line(seam, '#5a2010', 9, 0.6, 'transform="translate(0,3)"')
    p.line(seam, CORD, 7)
    for side in (-1, 1):
        tassel(p, x + side * 163, y - 52, 62, CORD)


def small_cushion():
    """for what members get"""
    p = Pic((0, 0, 400, 150))
    p.path(oval(204, 118, 166, 14), '#0c1410', 'opacity=".6" filter="url(#b10)"')
    cushion(p, 200, 122)
    return p


def table():
    """with a cushion"""
    p = Pic((0, 0, *SIZE), 5)
    x, y = WIDTH / 2, HEIGHT - 46
    p.path(oval(x, y + 20, 420, 90), p.rad((0, '#120a10/.7'), (0.6, '#120a10/.45'), (1, '#120a10/0')))
    d = f'M{x-340} {y}A340 44 0 0 1 {x+340} {y}L{x+352} {HEIGHT}H{x-352}Z'
    p.path(d, p.lin((0, dk(CLOTH, 0.5)), (0.3, CLOTH), (0.72, lt(CLOTH, 0.12)), (1, dk(CLOTH, 0.35)), to=(1, 0)))
    p.path(oval(x, y, 340, 42), p.lin((0, dk(CLOTH, 0.2)), (1, lt(CLOTH, 0.22)), to=(1, 0.2)))
    p.line(f'M{x-340} {y}A340 42 0 0 0 {x+340} {y}', CORD, 5, 0.9)
    p.path(oval(x + 6, y - 2, 190, 22), '#0c1410', 'opacity=".6" filter="url(#b10)"')
    cushion(p, x, y)
    return p


def head():
    stage = Stage(SIZE)
    stage.put('layer', room(), 0, 0)
    stage.picture(table())
    stage.look()
    stage.place('crown', WIDTH // 2, HEIGHT - 116, 190, 0, 'on')
    return framed(stage.canvas, SIZE)


def bake(folder):
    atlas = Atlas('club-room', round(CANVAS * SCALE))
    atlas.add('head', head().resize([round(side * SCALE) for side in SIZE]))
    atlas.save(folder)
    small = Atlas('club-cushion', round(CANVAS * SCALE))
    small.add('cushion', small_cushion().image(0.6 * SCALE))
    small.save(folder)
