"""Eyelids: whoever looks out of a picture blinks now and then. alive.json says when."""
from baking.paint import *
from baking.stage import Piece


def blinking(name, area, eyes, c, head=''):
    """two layers for the place behind which the eyes are painted: NAME-0 closes them, NAME-1 is empty

    eyes: x, y, half their width and height, as the painting has them; head: how it turns and scales them; c: the colour of the lids
    """

    def lids(n):
        p = Piece(f'{name}-{n}', area)
        x0, y0, x1, y1 = area
        p.path(box(x0, y0, x1 - x0, y1 - y0), c, 'opacity=".02"')  # makes both equally large, and isn't seen
        if n == 0:
            with p.group(tf=head):
                for x, y, a, b in eyes:
                    p.path(oval(x, y, a, b), p.lin((0, dk(c, 0.12)), (0.75, lt(c, 0.14)), (1, dk(c, 0.2))))
                    p.line(f'M{x-a*.86:.1f} {y+b*.3:.1f}Q{x:.1f} {y+b*1.1:.1f} {x+a*.86:.1f} {y+b*.3:.1f}', dk(c, 0.7), a * 0.16)
        return p

    return [(lambda n=n: lids(n), '') for n in range(2)]
