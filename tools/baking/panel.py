"""Pictures that fill the paper of a window, whose corners are round."""
from PIL import Image

from baking.paint import Pic, box

CORNER = 56


def cut_corners(picture, size, lower=True):
    """size: on the canvas; the lower corners stay where the paper goes on below"""
    w, h = size
    corners = Pic((0, 0, w, h))
    corners.path(box(0, 0, w, h if lower else h + CORNER, CORNER), '#ffffff')
    picture.putalpha(corners.image().getchannel('A').resize(picture.size, Image.LANCZOS))
    return picture


def framed(picture, size):
    """at the head of a window: in the shade of its frame, with an edge of brass below"""
    w, h = size
    shade = Pic((0, 0, w, h))
    shade.path(box(0, 0, w, 70), shade.lin((0, '#1a0c10/.5'), (1, '#1a0c10/0')))
    shade.path(box(0, h - 8, w, 8), shade.lin((0, '#f8e3a5'), (1, '#a8742c')))
    picture.alpha_composite(shade.image().resize(picture.size, Image.LANCZOS))
    return cut_corners(picture, size, lower=False)
