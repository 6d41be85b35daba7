"""The same place at another hour: scenery of other scenes in another light."""
import numpy as np
from PIL import Image

from baking.paint import *

FIELD = 4  # light changes slowly: it is computed at a quarter of the size


class Relit(Pic):
    """A picture under other lamps. ambient: the colour of what light there is everywhere; lamps: what others add"""

    def __init__(self, picture, ambient, lamps, change=None):
        self.__dict__.update(picture.__dict__)
        self.ambient, self.change = np.array(ambient, np.float32), change
        self.lamps = lamps.image(1 / FIELD).convert('RGB')  # now, as several layers that share them are rasterised at once

    def image(self, scale=1):
        picture = super().image(scale)
        pixels = np.asarray(picture).astype(np.float32) / 255
        colours = pixels[..., :3]
        if self.change:
            colours = self.change(colours, pixels[..., 3])
        left, top, right, bottom = self.area
        x, y = round(left / FIELD), round(top / FIELD)
        lamps = self.lamps.crop((x, y, x + -((left - right) // FIELD), y + -((top - bottom) // FIELD))).resize(picture.size, Image.BILINEAR)
        light = self.ambient + np.asarray(lamps).astype(np.float32) / 255 * 1.5
        lit = colours * light
        lit = np.where(lit > 0.8, 1 - 0.2 * np.exp((0.8 - lit) * 5), lit)  # nothing burns out
        return Image.fromarray((np.concatenate([lit, pixels[..., 3:]], 2) * 255 + 0.5).astype(np.uint8), 'RGBA')


def snowed_in(colours, alpha):
    """all that is green lies under snow"""
    r, g, b = (colours[..., k] for k in range(3))
    mean = colours.mean(-1)
    green = np.clip((g - np.maximum(b, r * 0.87)) / (g + 0.04) * 5, 0, 1)[..., None]
    bright = 0.62 + 0.5 * np.clip(mean[..., None] * 1.15, 0, 0.8)
    white = colours * (1 - green) + np.array([0.93, 0.97, 1.06], np.float32) * bright * green
    return np.where(((mean < 0.32) & (alpha < 0.85))[..., None], np.array([0.2, 0.22, 0.36], np.float32), white)  # shadows are blue


def dark():
    """no lamp burns"""
    p = Pic()
    p.path(box(0, 0, W, H), '#000000')
    return p


def relit(paint_layer, ambient, lamps=dark, change=None):
    """the layer of a scene in this light"""
    return lambda: Relit(paint_layer(), ambient, lamps(), change)
