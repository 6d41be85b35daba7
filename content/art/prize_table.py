"""Before the boards on which somebody is cheered: the front of the stage with its curtain, and a table for what they have won."""
from baking.paint import *
from baking.textures import CANVAS, Atlas

from furniture import gilded

SIZE = WIDTH, HEIGHT = 932, 740  # on the canvas
STORED = 0.6
TABLE = 590  # its far edge
VELVET, CLOTH = '#8c2440', '#f6e6c8'


def drapery(p):
    """hangs in folds, with a golden fringe above the table"""
    p.path(box(0, 0, WIDTH, HEIGHT), dk(VELVET, 0.25))
    folds = 15
    for k in range(folds):
        x, w = k * WIDTH / folds, WIDTH / folds
        tone = mix(VELVET, dk(VELVET, 0.3), p.r.random() * 0.6)
        p.path(box(x, 0, w + 1, TABLE + 40), p.lin((0, dk(tone, 0.45)), (0.3, tone), (0.46, lt(tone, 0.16)), (0.7, tone), (1, dk(tone, 0.5)), to=(1, 0)))
    swags, drop = 5, 96
    for k in range(swags):
        x, w = k * WIDTH / swags, WIDTH / swags
        swag = f'M{x:.0f} -4H{x+w:.0f}V18Q{x+w/2:.0f} {drop*2-18} {x:.0f} 18Z'
        p.shadow(swag, 10, 0.6, 0, 12)
        p.path(swag, p.lin((0, dk(VELVET, 0.2)), (0.6, lt(VELVET, 0.12)), (1, dk(VELVET, 0.1))))
        for j in (0.3, 0.6):
            p.line(f'M{x:.0f} 6Q{x+w/2:.0f} {drop*2*j-6:.0f} {x+w:.0f} 6', dk(VELVET, 0.5), 5, 0.4, 'filter="url(#b2)"')
        p.line(f'M{x:.0f} 18Q{x+w/2:.0f} {drop*2-18} {x+w:.0f} 18', '#8a5a1c', 13)
        p.line(f'M{x:.0f} 17Q{x+w/2:.0f} {drop*2-19} {x+w:.0f} 17', '#f2c860', 7)
    for k in range(swags + 1):
        x = k * WIDTH / swags
        gilded(p, oval(x, 20, 17, 17))
        p.path(f'M{x-9:.0f} 36h18l8 52h-34Z', p.lin((0, '#f6d27a'), (1, '#a8742c')))


def table(p):
    """covered with a cloth, as its far corners are out of sight"""
    top = poly(((0, TABLE), (WIDTH, TABLE), (WIDTH, HEIGHT), (0, HEIGHT)))
    p.shadow(box(-40, TABLE - 16, WIDTH + 80, 40), 24, 0.7, 0, -10)
    p.path(top, p.lin((0, dk(CLOTH, 0.16)), (0.35, CLOTH), (1, dk(CLOTH, 0.12))))
    p.texture(top, 'cloth', 0.16)
    for y, w in ((TABLE + 30, 5), (TABLE + 42, 2)):
        p.line(f'M0 {y}H{WIDTH}', '#c89a4c', w, 0.7)
    p.path(box(0, TABLE - 3, WIDTH, 7), lt(CLOTH, 0.8))


def light(p):
    p.path(oval(WIDTH / 2, 360, 480, 330), p.rad((0, '#ff9a70/.4'), (0.5, '#ff8a60/.16'), (1, '#ff8a60/0')))
    p.path(oval(WIDTH / 2, TABLE + 80, 520, 76), p.rad((0, '#fff4d0/.8'), (0.5, '#fff0c0/.3'), (1, '#fff0c0/0')))
    for x, w in ((0, 200), (WIDTH, -200)):
        p.path(box(min(x, x + w), 0, abs(w), HEIGHT), p.lin((0, '#1c0a1c/.5'), (1, '#1c0a1c/0'), to=(1, 0)) if w > 0 else p.lin((0, '#1c0a1c/0'), (1, '#1c0a1c/.5'), to=(1, 0)))
    p.path(box(0, 0, WIDTH, 60), p.lin((0, '#1c0a1c/.6'), (1, '#1c0a1c/0')))


def paint():
    p = Pic((0, 0, *SIZE), 52)
    for part in (drapery, table, light):
        part(p)
    return p


def bake(folder):
    atlas = Atlas('prize-table', round(CANVAS * STORED))
    atlas.add('table', paint().image(STORED))
    atlas.save(folder)
