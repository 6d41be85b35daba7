#!/usr/bin/python3
"""Shows things large, on grass and on wood as small as on a phone, and as on a card: tools/baking/look.py compass coin look.png"""
import sys
from pathlib import Path

from PIL import Image

sys.path += [str(Path(__file__).resolve().parents[2] / place) for place in ('tools', 'content/art')]
from baking.packages import install_packages
from baking.paint import Pic, boards, box, meadow
from baking.stage import Stage
from things import item

WIDE, LARGE, GROUND, CARD = 260, 340, 190, 96


def show(names, file):
    width, floor = WIDE * len(names), LARGE + 2 * GROUND
    p = Pic((0, 0, width, floor + CARD + 24))
    p.path(box(0, 0, *p.area[2:]), '#e9dcc0')
    meadow(p, box(0, LARGE, width, GROUND))
    boards(p, box(0, LARGE + GROUND, width, GROUND), 0, width, '#a06a42', 60)
    stage = Stage(p.area[2:])
    stage.put('layer', p.image(), 0, 0)
    stage.look()
    for x, name in enumerate(names):
        x = x * WIDE + WIDE // 2
        for foot, place in ((floor - GROUND, 'grass'), (floor, 'on')):
            stage.place(name, x - 50, foot - 30, 120, 0, place)
            stage.place(name, x + 70, foot - 35, 76, 0, place)
        for side, top in ((LARGE, 0), (CARD, floor + 12)):
            picture = item(name, 1024)
            picture.thumbnail((min(side, WIDE - 10), side - 10), Image.LANCZOS)
            stage.canvas.alpha_composite(picture, (x - picture.width // 2, top + (side - picture.height) // 2))
    stage.canvas.convert('RGB').save(file)


if __name__ == '__main__':
    if len(sys.argv) < 3:
        sys.exit(__doc__)
    install_packages()
    show(sys.argv[1:-1], sys.argv[-1])
