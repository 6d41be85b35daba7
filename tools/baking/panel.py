"""Pictures that fill the paper of a window, whose corners are round."""
from PIL import Image, ImageChops

from baking.paint import Pic, box

CORNER = 56


def cut_corners(picture, size, upper=True, lower=True):
    """size: on the canvas; corners stay where the paper goes on above or below"""
    w, h = size
    corners = Pic((0, 0, w, h))
    top, bottom = 0 if upper else -CORNER, h if lower else h + CORNER
    corners.path(box(0, top, w, bottom - top, CORNER), '#ffffff')
    paper = corners.image().getchannel('A').resize(picture.size, Image.LANCZOS)
    picture.putalpha(ImageChops.multiply(picture.getchannel('A'), paper))
    return picture


def framed(picture, size):
    """at the head of a window: in the shade of its frame, with an edge of brass below"""
    w, h = size
    shade = Pic((0, 0, w, h))
    shade.path(box(0, 0, w, 70), shade.lin((0, '#1a0c10/.5'), (1, '#1a0c10/0')))
    shade.path(box(0, h - 8, w, 8), shade.lin((0, '#f8e3a5'), (1, '#a8742c')))
    picture.alpha_composite(shade.image().resize(picture.size, Image.LANCZOS))
    return cut_corners(picture, size, lower=False)
