"""Skin below the head, in the frames of their joints: an arm hangs from its shoulder at 0, 0."""
from figures.brush import *

HAND = 412  # where the wrist is


UPPER = [(0, -36, 40), (0, -10, 66), (0, 60, 70), (2, 150, 63), (3, 220, 60), (6, 300, 56), (9, 372, 46), (11, 406, 44)]


def open_arm(p, skin):
    """with slender fingers that hang a little apart; it holds nothing"""
    shade = skin_shade(skin, 1)
    fingers = [limb(f) for f in (
        [(-6, 470, 24), (-11, 506, 22), (-7, 540, 18)], [(9, 474, 25), (8, 520, 23), (14, 558, 18)],
        [(25, 474, 25), (28, 520, 23), (33, 554, 18)], [(40, 468, 23), (46, 504, 21), (50, 534, 17)])]
    thumb = limb([(34, 424, 20), (58, 450, 23), (68, 482, 21), (66, 506, 17)])
    for f in fingers:
        with p.group(clip=''.join(fingers)):
            soft(p, f, shade, 3, 0.6, 'transform="translate(4,1)"')
        form(p, f, skin, 30, shade, dark=0.6, glow=0.6)
    d = ribbon(UPPER + [(13, 438, 62), (15, 466, 76), (16, 486, 68), (17, 500, 36)])
    form(p, d, skin, 90, shade, dark=0.5)
    with p.group(clip=d):
        soft(p, thumb, shade, 5, 0.5, 'transform="translate(-5,5)"')
    form(p, thumb, skin, 30, shade, dark=0.5, glow=0.6)
    soft(p, oval(34, 430, 13, 14), skin, 5, 0.95)


def arm(p, skin):
    """with a hand half closed: it hangs at ease, and holds what lies behind it"""
    shade = skin_shade(skin, 1)
    d = ribbon(UPPER + [(14, 438, 70), (16, 468, 84), (17, 486, 78), (18, 494, 50)])
    fingers = [limb(f) for f in (
        [(-12, 466, 25), (-15, 498, 24), (-8, 514, 21)], [(6, 470, 26), (7, 510, 26), (14, 527, 22)],
        [(25, 470, 26), (29, 510, 26), (35, 525, 22)], [(43, 464, 25), (50, 498, 24), (54, 511, 21)])]
    for f in fingers:
        with p.group(clip=''.join(fingers)):
            soft(p, f, shade, 3, 0.6, 'transform="translate(4,1)"')
        form(p, f, skin, 34, shade, dark=0.62, glow=0.6)
    form(p, d, skin, 90, shade, dark=0.5)
    with p.group(clip=d):
        for x in (-10, 8, 26, 44):
            soft(p, oval(x, 484, 9, 6), shade, 4, 0.4)
        thumb = limb([(36, 424, 18), (60, 446, 25), (70, 474, 25), (65, 494, 20)])
        soft(p, thumb, shade, 5, 0.6, 'transform="translate(-5,5)"')
    form(p, thumb, skin, 34, shade, dark=0.5, glow=0.6)
    soft(p, oval(36, 430, 13, 15), skin, 5, 0.95)


def neck(p, skin):
    """with a piece of the chest: whatever a collar leaves free is skin. Frame of the head's joint: the pit of the throat"""
    shade = skin_shade(skin, 1)
    d = smooth([(-56, -130), (66, -130), (62, -40), (70, -6), (92, 30), (98, 96), (0, 150), (-98, 96), (-92, 30), (-62, -8), (-56, -50)], True)
    form(p, d, skin, 150, shade, dark=0.5)
    with p.group(clip=d):
        soft(p, oval(28, -60, 110, 46), shade, 14, 0.75)  # under the chin
