"""Particles and other soft shapes, white where the game gives them their colour."""
import numpy as np
from PIL import Image

from baking.paint import Pic, box, leaf, oval, smooth


def _white(alpha):
    """0 to 1; a little noise keeps wide fades free of bands"""
    noise = np.random.default_rng(1).uniform(0, 1, alpha.shape)
    pixels = np.full((*alpha.shape, 4), 255, np.uint8)
    pixels[..., 3] = np.floor(np.clip(alpha, 0, 1) * 254.99 + noise * (alpha > 0.002))
    return Image.fromarray(pixels, 'RGBA')


def _polar(side):
    y, x = (np.mgrid[0:side, 0:side] + 0.5) / side * 2 - 1
    return np.hypot(x, y), np.arctan2(y, x), x, y


def _glow(side=256):
    r = _polar(side)[0]
    return _white(np.clip(1 - r, 0, 1) ** 2.2)


def _sparkle(side=128):
    """a star with four thin points"""
    r, _, x, y = _polar(side)
    rays = np.exp(-((np.abs(x) * np.abs(y)) ** 0.5) * 22) * np.clip(1 - r, 0, 1) ** 1.1
    return _white(rays * 1.25 + np.clip(1 - r * 3, 0, 1) ** 2)


def _ring(side=256):
    r = _polar(side)[0]
    return _white(np.where(r < 0.86, np.exp(-(((0.86 - r) / 0.16) ** 2)) * 0.9, np.exp(-(((r - 0.86) / 0.045) ** 2)) * 0.9))


def _streak(height=128, width=24):
    """a spark that flies upwards, with its tail"""
    y, x = np.mgrid[0:height, 0:width]
    y, x = (y + 0.5) / height, np.abs((x + 0.5) / width * 2 - 1)
    return np.clip(1 - x / (0.25 + 0.75 * (1 - y)), 0, 1) ** 1.2 * np.clip(y * 12, 0, 1) * (1 - y) ** 0.8


def _rays(side=640, count=12):
    """turns slowly behind a reward"""
    r, a, _, _ = _polar(side)
    edge = np.clip((np.cos(a * count) + 0.12) * r * 7, 0, 1)
    return _white(edge * np.clip((1 - r) * 1.15, 0, 1) ** 1.4 * 0.8)


def _beam(height=512, width=256):
    """light that falls from above; wider below"""
    y, x = np.mgrid[0:height, 0:width]
    y, x = y / height, np.abs(x / width * 2 - 1)
    return _white(
        np.exp(-((x / (0.22 + 0.42 * y)) ** 4)) * (1 - y) ** 1.3 * np.clip(y * 12, 0, 1) * np.clip((1 - x) * 4, 0, 1) * 0.8
    )


def _fade(height=256):
    """opaque below, clear above: darkens an end of the screen when stretched"""
    t = np.linspace(0, 1, height)[:, None] * np.ones((1, 8))
    return _white(t * t * (3 - 2 * t))


def _drawn(width, height, draw):
    p = Pic((0, 0, width, height), 2)
    draw(p)
    return p.image()


def _leaf(p, c, vein):
    d = leaf(6, 58, 108, -0.42, 0.42)
    p.path(d, p.lin((0, c[0]), (1, c[1])))
    with p.group(clip=d):
        p.path('M6 58L110 12V64H6Z', '#1c1020', 'opacity=".12"')
    p.line('M8 57Q54 40 98 15M36 46L40 28M36 46L58 46M58 37L62 20M58 37L82 33', vein, 2.4, 0.7)


def _petal(p):
    """of a cherry, with the notch at its tip"""
    d = 'M5 34C10 14 34 3 54 6L60 16L55 23L66 25C68 40 52 52 34 50C20 48 8 44 5 34Z'
    p.path(d, p.lin((0, '#e98aa8'), (0.45, '#f9c3d0'), (1, '#fff1f3')))
    with p.group(clip=d):
        p.path('M5 34Q34 32 55 23L66 25V56H5Z', '#b8547c', 'opacity=".14"')
    p.line('M8 33Q30 31 48 24M14 34Q32 38 48 36M13 31Q28 22 42 16', '#d9688e', 1.6, 0.5)


def _bird(p, up):
    """it flies to the left, far away; two pictures beat its wings"""
    tip, far = ((76, 4), (92, 8)) if up else ((84, 86), (98, 78))
    p.path(smooth([(56, 42), far, (86, 46)], True), '#b4aec4')
    p.path(smooth([(12, 42), (26, 32), (52, 33), (96, 42), (118, 46), (98, 54), (60, 58), (30, 54)], True), p.lin((0, '#ffffff'), (1, '#c4bccc')))
    p.path('M13 40L2 46L14 48Z', '#e0a070')
    p.path(smooth([(40, 40), tip, (80, 46)], True), p.lin((0, '#f4f0f6'), (1, '#d4cede')))


def particles():
    white = Image.new('RGBA', (1, 1), (255, 255, 255, 255))
    return {
        'white': white,
        'glow': _glow(),
        'sparkle': _sparkle(),
        'ring': _ring(),
        'rays': _rays(),
        'beam': _beam(),
        'fade': _fade(),
        'circle': _drawn(256, 256, lambda p: p.path(oval(128, 128, 127, 127), '#ffffff')),
        'dust': _white(np.clip(1 - _polar(64)[0], 0, 1) ** 0.9 * 0.8),
        'spark': _drawn(64, 64, lambda p: p.path('M32 2Q35 29 62 32Q35 35 32 62Q29 35 2 32Q29 29 32 2Z', '#ffffff')),
        'streak': _white(_streak()),
        'confetti-1': _drawn(36, 52, lambda p: p.path(box(4, 4, 28, 44, 5), p.lin((0, '#ffffff'), (1, '#d9d3cf')))),
        'confetti-2': _drawn(40, 40, lambda p: p.path(oval(20, 20, 17, 17), p.lin((0, '#ffffff'), (1, '#d9d3cf')))),
        'confetti-3': _drawn(48, 44, lambda p: p.path('M24 3L45 41H3Z', p.lin((0, '#ffffff'), (1, '#d9d3cf')))),
        'confetti-4': _drawn(
            76, 40, lambda p: p.line(smooth([(6, 26), (20, 9), (36, 29), (52, 9), (70, 20)]), '#ffffff', 9)
        ),
        'leaf-green': _drawn(116, 76, lambda p: _leaf(p, ('#c3d46a', '#4f8a3f'), '#e6efb0')),
        'leaf-gold': _drawn(116, 76, lambda p: _leaf(p, ('#ffd56a', '#d9822a'), '#fff0b8')),
        'petal': _drawn(70, 56, _petal),
        'bird-up': _drawn(120, 92, lambda p: _bird(p, True)),
        'bird-down': _drawn(120, 92, lambda p: _bird(p, False)),
    }
