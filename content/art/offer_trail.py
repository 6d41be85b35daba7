"""Sausages that lead from one find to the next: the inspector at the head of UIWindowProgressiveOffer is on their trail."""
from baking.paint import *
from baking.textures import CANVAS, Atlas

from figures.brush import curve
from owl import sausages

SIZE = 1022, 1330  # on the canvas, from the picture at the head down
STORED = 0.36
LENGTH = 88
# around three cards, through the gaps between them
WAY = [(905, -60), (940, 10), (986, 100), (976, 220), (990, 340), (976, 440), (900, 500), (760, 510), (600, 496), (420, 512), (250, 498), (116, 506), (42, 580), (30, 700), (42, 820),
       (60, 890), (130, 946), (300, 952), (480, 936), (650, 952), (800, 938), (916, 950), (984, 1030), (976, 1120), (900, 1180)]


def links():
    points = curve(WAY, 24)
    found, far = [points[0]], 0
    for a, b in zip(points, points[1:]):
        far += math.dist(a, b)
        if far > LENGTH:
            found.append(b)
            far = 0
    return found


def trail():
    p = Pic((0, 0, *SIZE), 6)
    for (x, y), (u, v) in zip(links(), links()[1:]):
        p.line(f'M{x:.0f} {y:.0f}L{u:.0f} {v:.0f}', '#7a4a24', 28, 0.3, 'transform="translate(4,8)"')
    sausages(p, links(), 31)
    return p


def bake(folder):
    atlas = Atlas('offer-trail', round(CANVAS * STORED))
    atlas.add('trail', trail().image(STORED))
    atlas.save(folder)
