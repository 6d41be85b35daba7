"""Presents, the table on which they are opened, and the sign that one is ready, as large as windows show them."""
import numpy as np
from baking.paint import *
from baking.textures import CANVAS, Atlas
from PIL import Image
from things import item

from icons import COLOURED, shaded, trimmed
from ui import done

SIDES = {'chest': 620, 'gift': 480}  # on the canvas


TABLE, STORED, CLOTH, GOLD = (900, 440), 0.5, '#2f6e52', '#e8b04a'


def table():
    """round, lit from above; its cloth is lost in the dark"""
    (w, h), p = TABLE, Pic((0, 0, *TABLE), 5)
    x, y, r, q = w / 2, 90, 400, 62
    hem = [(x - r - 22 + k * (2 * r + 44) / 12, h - 40 + (34, 0)[k % 2] + 40 * math.sin(k * math.pi / 12)) for k in range(13)]
    d = f'M{x-r} {y}' + 'L' + smooth(hem)[1:] + f'L{x+r} {y}Z'
    p.path(d, p.lin((0, dk(CLOTH, 0.55)), (0.3, CLOTH), (0.6, lt(CLOTH, 0.08)), (1, dk(CLOTH, 0.6)), to=(1, 0)))
    with p.group(clip=d):
        for k, (u, v) in enumerate(hem):
            top = x + (u - x) * 0.86
            p.path(f'M{top-8:.0f} {y}L{u-30:.0f} {v+20:.0f}H{u+30:.0f}L{top+8:.0f} {y}Z', ('#0c1c18', lt(CLOTH, 0.5))[k % 2], f'opacity="{(0.4, 0.22)[k%2]}" filter="url(#b10)"')
        p.line(oval(x, y + 12, r, q), '#0c1c18', 30, 0.5, 'filter="url(#b10)"')
    top = oval(x, y, r, q)
    p.path(top, p.rad((0, '#d8f0b8'), (0.35, lt(CLOTH, 0.42)), (1, dk(CLOTH, 0.1)), at=(0.5, 0.5, 0.62)))
    p.texture(top, 'cloth', 0.3)
    p.line(top, GOLD, 8)
    p.path(oval(x + 6, y + 6, 250, 30), '#0c1410', 'opacity=".6" filter="url(#b10)"')
    image = p.image(STORED)
    fade = np.clip(np.linspace(2.6, 0, image.height), 0, 1)[:, None]
    image.putalpha(Image.fromarray((np.asarray(image.getchannel('A')) * fade).astype(np.uint8)))
    return image


def bake(folder):
    atlas = Atlas('presents')
    for name, side in SIDES.items():
        atlas.add(name, shaded(trimmed(item(COLOURED[f'{name}-icon'], side * 5 // 4)), side))
    sign = done()
    sign.area = (-10, -10, 86, 86)  # with room for its whole shadow
    atlas.add('done', sign.image(4))
    atlas.save(folder)
    stand = Atlas('gift-table', round(CANVAS * STORED))
    stand.add('table', table())
    stand.save(folder)
