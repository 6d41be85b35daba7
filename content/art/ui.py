"""Interface: wood, cream paper and sweets, in the atlas 'ui'. Nothing has text; 1 unit here is 1.6 on the canvas."""
import math

from baking.paint import Pic, box, dk, lt, mix, oval, poly, smooth
from baking.textures import Atlas

from icons import coloured_icons, glyphs
from particles import particles

SCALE = 1.6
GREEN, BLUE, ORANGE, RED, PURPLE, SAND, GREY = '#5fb04a', '#3f9bd0', '#f09a34', '#e0513c', '#9a6bc4', '#e9b869', '#a79c90'
WOOD, PAPER, GOLD, NIGHT = '#8f5631', '#fbefd6', '#f2b335', '#2a1410'
GRADIENTS = {
    'blue': BLUE,
    'dark-pink': '#c2477f',
    'light-pink': '#f09ab8',
    'green': GREEN,
    'mint': '#52bfa0',
    'pink': '#e56a9c',
    'red': RED,
}
COLOURS = dict(green=GREEN, blue=BLUE, orange=ORANGE, red=RED, purple=PURPLE, sand=SAND, grey=GREY)


def candy(p, shape, c, lip=10, gloss=None):
    """shape(inset, dy) -> outline. Shadow, dark lip below, face with gradient, light rim above, gloss"""
    p.shadow(shape(0, 0), 4, 0.45, 0, 9, NIGHT)
    p.path(shape(0, 0), p.lin((0, dk(c, 0.34)), (1, dk(c, 0.58))))
    face = shape(5, -lip / 2 - 1)
    p.path(face, p.lin((0, lt(c, 0.42)), (0.45, c), (1, dk(c, 0.12))))
    with p.group(clip=face):
        p.line(face, lt(c, 0.85), 5, 0.75, 'transform="translate(0,2)"')
        p.line(face, dk(c, 0.5), 6, 0.35, 'filter="url(#b4)" transform="translate(0,-2)"')
        if gloss:
            p.path(gloss, p.lin((0, '#ffffff/.52'), (1, '#ffffff/.06')))


def inside(p, d, c, width=12, op=0.5, dy=4):
    """a soft shadow along the inner edge"""
    with p.group(clip=d):
        p.line(d, c, width, op, f'filter="url(#b4)" transform="translate(0,{dy})"')


def button(c, w=300, h=124, r=44):
    p = Pic((0, 0, w, h))
    candy(
        p,
        lambda i, dy: box(10 + i, 10 + i + (dy if i else 0), w - 20 - 2 * i, h - 26 - 2 * i, r - i),
        c,
        12,
        box(28, 16, w - 56, (h - 30) * 0.38, 20),
    )
    return p


def disc(c, s=150):
    p = Pic((0, 0, s, s))
    m, r = s / 2, s / 2 - 11
    candy(p, lambda i, dy: oval(m, m - 3 + (dy if i else 0), r - i, r - i), c, 10, oval(m, m - r * 0.52, r * 0.66, r * 0.34))
    return p


def close():
    p = disc(RED, 110)
    x, y, q = 55, 46, 15
    d = f'M{x-q} {y-q}L{x+q} {y+q}M{x+q} {y-q}L{x-q} {y+q}'
    p.line(d, dk(RED, 0.55), 13, 0.55, 'transform="translate(0,5)"')
    p.line(d, '#fff8ea', 12)
    return p


def wooden(p, d, c=WOOD, grain=0.45):
    p.shadow(d, 4, 0.5, 0, 6, NIGHT)
    p.path(d, p.lin((0, lt(c, 0.3)), (0.2, c), (1, dk(c, 0.35))))
    p.texture(d, 'grainH', grain)
    with p.group(clip=d):
        p.line(d, lt(c, 0.8), 5, 0.7, 'transform="translate(0,2)"')
        p.line(d, dk(c, 0.7), 6, 0.5, 'transform="translate(0,-2)"')


def paper(p, d, top='#fff8e8', foot='#f3dfb8'):
    p.path(d, p.lin((0, top), (1, foot)))
    inside(p, d, '#8a5a30', 16, 0.35, 0)


def panel():
    p = Pic((0, 0, 420, 320))
    wooden(p, box(14, 10, 392, 292, 54))
    p.path(box(34, 30, 352, 250, 38), dk(WOOD, 0.55))
    paper(p, box(37, 34, 346, 245, 35))
    return p


def picture_frame():
    """lies over a picture, so that its corners are round; empty inside"""
    p = Pic((0, 0, 420, 320))
    outer, inner, hollow = box(11, 10, 398, 299, 44), box(30, 30, 360, 260, 28), 'fill-rule="evenodd"'
    p.path(outer + inner, p.lin((0, lt(WOOD, 0.3)), (0.2, WOOD), (1, dk(WOOD, 0.35))), hollow)
    p.path(outer + inner, '#000', hollow + ' filter="url(#grainH)" opacity=".45"')
    p.line(box(12.5, 11.5, 395, 296, 42.5), lt(WOOD, 0.8), 3, 0.6)
    p.line(inner, dk(WOOD, 0.55), 3)
    return p


def hud(top):
    """a strip across the upper or lower end of the screen: paper that ends in a wooden ledge"""
    p = Pic((0, 0, 200, 200))
    y = 0 if top else 24
    p.shadow(box(-40, y, 280, 176), 10, 0.6, 0, 6 if top else -6, NIGHT)
    p.path(box(0, y, 200, 176), p.lin((0, '#fff6e2'), (1, '#f1ddb6')))
    ledge = box(-9, 160 if top else 24, 218, 16)
    p.path(ledge, p.lin((0, lt(WOOD, 0.35)), (0.4, WOOD), (1, dk(WOOD, 0.45))))
    p.texture(ledge, 'grainH', 0.5)
    shade = ['#8a5a30/0', '#8a5a30/.35'][:: 1 if top else -1]
    p.path(box(0, 150 if top else 40, 200, 10), p.lin((0, shade[0]), (1, shade[1])))
    return p


def card(c='#fffaf0', rim='#d9b98a', glow=None):
    """a small paper card for one thing"""
    p = Pic((0, 0, 150, 150))
    d = box(12, 9, 126, 126, 22)
    if glow:
        with p.group(blur=2, op=0.95):
            p.line(d, glow, 8)
    p.shadow(d, 4, 0.35, 0, 6, NIGHT)
    p.path(d, rim)
    face = box(15, 12, 120, 120, 19)
    p.path(face, p.lin((0, lt(c, 0.6)), (1, c)))
    inside(p, face, rim, 8, 0.5, -2)
    return p


def slot():
    """a hollow in the paper, for what is not there yet"""
    p = Pic((0, 0, 150, 150))
    d = box(12, 12, 126, 126, 22)
    p.path(box(12, 14, 126, 126, 22), '#fffaf0')
    p.path(d, p.lin((0, '#d8bd90'), (1, '#ead6b0')))
    inside(p, d, '#6f4524', 12, 0.5, 5)
    return p


def bar():
    p = Pic((0, 0, 240, 64))
    p.path(box(6, 6, 228, 50, 25), p.lin((0, dk(WOOD, 0.5)), (1, lt(WOOD, 0.2))))
    d = box(12, 12, 216, 38, 19)
    p.path(d, p.lin((0, '#3f2218'), (1, '#6f4229')))
    inside(p, d, '#1c0d0a', 12, 0.6)
    return p


def bar_fill(c):
    p = Pic((0, 0, 120, 34))
    d = box(1, 1, 118, 32, 16)
    p.path(d, p.lin((0, lt(c, 0.6)), (0.5, c), (1, dk(c, 0.24))))
    with p.group(clip=d):
        p.line(d, lt(c, 0.9), 3, 0.9, 'transform="translate(0,1.5)"')
    p.path(box(11, 5, 98, 9, 4.5), '#ffffff', 'opacity=".5"')
    return p


def counter():
    """dark plate behind an amount"""
    p = Pic((0, 0, 180, 72))
    d = box(8, 6, 164, 54, 27)
    p.shadow(d, 4, 0.35, 0, 5, NIGHT)
    p.path(d, p.lin((0, lt(WOOD, 0.25)), (1, dk(WOOD, 0.3))))
    p.path(box(12, 10, 156, 46, 23), p.lin((0, '#54301e'), (1, '#7d4b2c')))
    inside(p, box(12, 10, 156, 46, 23), '#1c0d0a', 10, 0.5)
    return p


def tab(on):
    p = Pic((0, 0, 220, 104))
    c = PAPER if on else mix(WOOD, PAPER, 0.25)
    d = 'M12 104V52Q12 12 52 12H168Q208 12 208 52V104Z'
    p.path(d, p.lin((0, lt(WOOD, 0.3)), (0.4, WOOD), (1, dk(WOOD, 0.2))))
    p.texture(d, 'grainH', 0.4)
    p.path('M20 104V54Q20 20 54 20H166Q200 20 200 54V104Z', p.lin((0, lt(c, 0.5)), (1, c if on else dk(c, 0.25))))
    if not on:
        p.path('M12 88H208V104H12Z', p.lin((0, NIGHT + '/0'), (1, NIGHT + '/.5')))
    return p


def ribbon(c):
    """title plate: a band with folded ends"""
    p = Pic((0, 0, 420, 130))
    for side in (0, 1):
        with p.group(tf='translate(420,0) scale(-1,1)' if side else ''):
            d = 'M8 40H76V116H8L30 78Z'
            p.shadow(d, 4, 0.4, 0, 6, NIGHT)
            p.path(d, p.lin((0, dk(c, 0.12)), (1, dk(c, 0.4)), to=(1, 0)))
            p.path('M50 100L76 100V116Z', dk(c, 0.68))
    d = 'M50 14Q210 6 370 14V100Q210 92 50 100Z'
    p.shadow(d, 4, 0.45, 0, 8, NIGHT)
    p.path(d, p.lin((0, lt(c, 0.32)), (0.5, c), (1, dk(c, 0.22))))
    p.texture(d, 'cloth', 0.16)
    with p.group(clip=d):
        p.line('M40 24Q210 16 380 24', lt(c, 0.75), 3, 0.8)
        p.line('M40 91Q210 83 380 91', lt(c, 0.75), 3, 0.5)
    return p


def awning():
    """a red stripe and a white one of a stall's roof, to stand side by side"""
    p = Pic((0, 0, 100, 174))
    for x, c in ((0, RED), (50, '#fff3dc')):
        d = f'M{x} 0H{x + 50}V140Q{x + 50} 166 {x + 25} 166Q{x} 166 {x} 140Z'
        p.path(d, p.lin((0, dk(c, 0.3)), (0.25, c), (0.78, lt(c, 0.2)), (0.8, dk(c, 0.16)), (1, c)))
        p.texture(d, 'cloth', 0.2)
    return p


def plate():
    """a wooden sign with a paper face, for titles on panels"""
    p = Pic((0, 0, 360, 120))
    wooden(p, box(12, 8, 336, 92, 34), lt(WOOD, 0.12), 0.55)
    d = box(24, 19, 312, 68, 24)
    p.path(box(22, 17, 316, 71, 26), dk(WOOD, 0.5))
    paper(p, d, '#fff2d2', '#f6d99c')
    return p


def badge(c):
    p = Pic((0, 0, 76, 76))
    p.shadow(oval(38, 36, 32, 32), 4, 0.5, 0, 5, NIGHT)
    p.path(oval(38, 36, 32, 32), '#fff8ea')
    p.path(oval(38, 36, 26, 26), p.lin((0, lt(c, 0.3)), (1, dk(c, 0.12))))
    p.path(oval(38, 25, 17, 8), '#ffffff', 'opacity=".35"')
    return p


def done():
    p = badge(GREEN)
    d = 'M26 37L35 46L51 27'
    p.line(d, dk(GREEN, 0.5), 8, 0.5, 'transform="translate(0,3)"')
    p.line(d, '#fffdf4', 8)
    return p


def star(on, s=160):
    p = Pic((0, 0, s, s))
    points = [
        (80 + (66 if k % 2 == 0 else 34) * math.sin(k * math.pi / 5), 82 - (66 if k % 2 == 0 else 34) * math.cos(k * math.pi / 5))
        for k in range(10)
    ]
    d, joined = poly(points), 'stroke-linejoin="round"'
    c = GOLD if on else '#b08a62'
    with p.group(blur=4, op=0.45, move=(0, 8)):
        p.path(d, NIGHT, f'stroke="{NIGHT}" stroke-width="18" {joined}')
    p.path(d, dk(c, 0.5), f'stroke="{dk(c, .5)}" stroke-width="20" {joined}')
    face = p.lin((0, lt(c, 0.6)), (0.55, c), (1, dk(c, 0.16))) if on else p.lin((0, dk(c, 0.35)), (1, lt(c, 0.05)))
    p.path(d, face, f'stroke="{c if on else dk(c, .2)}" stroke-width="9" {joined}')
    for a, b in zip(points, points[1:] + points[:1]) if on else ():  # facets: those that face the sun are light
        normal = (b[1] - a[1], a[0] - b[0])
        t = (normal[0] * -0.52 + normal[1] * -0.66) / math.hypot(*normal)
        p.path(poly(((80, 82), a, b)), '#fffbe0' if t > 0 else '#a8541a', f'opacity="{abs(t)*.42:.2f}"')
    return p


def coin():
    p = Pic((0, 0, 130, 130))
    p.shadow(oval(65, 62, 54, 54), 4, 0.45, 0, 8, NIGHT)
    p.path(oval(65, 66, 55, 55), '#93561a')
    p.path(oval(65, 61, 55, 55), p.lin((0, '#fff0ac'), (0.5, GOLD), (1, '#d98a28'), to=(0.6, 1)))
    p.path(oval(65, 61, 43, 43), p.lin((0, '#c87d22'), (1, '#ffe699'), to=(0.6, 1)))
    p.path(oval(65, 62, 39, 39), p.lin((0, '#f7c54e'), (1, '#eda032')))
    clover = 'M0 -2C-16 -12 -15 -28 -6 -27Q0 -26 0 -20Q0 -26 6 -27C15 -28 16 -12 0 -2Z'
    for angle in (0, 90, 180, 270):  # pressed into the metal
        for dx, c in ((1.8, '#fff0ac'), (-1.2, '#b8701c'), (0, '#d9902c')):
            p.path(clover, c, f'transform="translate({65+dx},{62+dx}) rotate({angle})"')
    p.path('M27 42A42 42 0 0 1 60 19L57 27A34 34 0 0 0 34 46Z', '#ffffff', 'opacity=".55"')
    return p


def lock():
    p = Pic((0, 0, 130, 150))
    d = 'M38 72V50a27 27 0 0 1 54 0V72'
    for c, w, extra in (('#3f4450', 22, ''), ('#9aa3ad', 15, ''), ('#e6edf0', 5, 'transform="translate(-3,-2)"')):
        p.line(d, c, w, 1, extra)
    candy(
        p,
        lambda i, dy: box(16 + i, 66 + i + (dy if i else 0), 98 - 2 * i, 72 - 2 * i, 20 - i * 0.6),
        GOLD,
        8,
        box(28, 70, 74, 18, 9),
    )
    p.path('M65 86a10 10 0 0 1 6 18l4 16H55l4-16a10 10 0 0 1 6-18Z', '#6a3413')
    return p


def wheel(hub=True):
    """wheel of fortune without its pointer; eight fields"""
    p = Pic((0, 0, 420, 420))
    m, r = 210, 186
    p.shadow(oval(m, m, r, r), 10, 0.5, 0, 10, NIGHT)
    p.path(oval(m, m, r, r), p.lin((0, '#ffe9a0'), (0.5, GOLD), (1, '#b8701c')))
    p.path(oval(m, m, r - 20, r - 20), dk(WOOD, 0.5))
    at = lambda k, q: (m + q * math.sin(k * math.pi / 4), m - q * math.cos(k * math.pi / 4))
    for k in range(8):
        c = (GREEN, PAPER, ORANGE, PAPER, BLUE, PAPER, RED, PAPER)[k]
        (x0, y0), (x1, y1) = at(k - 0.5, r - 23), at(k + 0.5, r - 23)
        p.path(
            f'M{m} {m}L{x0:.1f} {y0:.1f}A{r-23} {r-23} 0 0 1 {x1:.1f} {y1:.1f}Z', p.rad((0, lt(c, 0.5)), (1, c), at=(0.5, 0.5, 0.8))
        )
        p.line(f'M{m} {m}L{x0:.1f} {y0:.1f}', dk(WOOD, 0.2), 4, 0.55)
    inside(p, oval(m, m, r - 22, r - 22), NIGHT, 16, 0.45)
    for k in range(16):
        x, y = at(k / 2 + 0.25, r - 10)
        p.path(oval(x, y, 6, 6), p.rad((0, '#ffffff'), (0.5, '#fff3c0'), (1, '#f0a030')))
    if hub:
        knob_of_wheel(p, m)
    return p


def knob_of_wheel(p, m):
    p.path(oval(m, m + 4, 40, 40), dk(WOOD, 0.6))
    p.path(oval(m, m, 40, 40), p.lin((0, '#ffe9a0'), (0.5, GOLD), (1, '#c87d22')))
    p.path(oval(m, m, 28, 28), p.rad((0, '#fff6cf'), (1, '#eda032'), at=(0.4, 0.3, 0.8)))


def token():
    """a ticket for the wheel of fortune"""
    p = Pic((0, 0, 150, 120))
    d = 'M22 20H128Q136 20 136 28V44A15 15 0 0 0 136 74V90Q136 98 128 98H22Q14 98 14 90V74A15 15 0 0 0 14 44V28Q14 20 22 20Z'
    with p.group(tf='rotate(-9 75 60)'):
        p.shadow(d, 4, 0.45, 0, 7, NIGHT)
        p.path(d, dk(PURPLE, 0.45), 'transform="translate(0,4)"')
        p.path(d, p.lin((0, lt(PURPLE, 0.35)), (0.5, PURPLE), (1, dk(PURPLE, 0.2))))
        with p.group(clip=d):
            p.line(d, lt(PURPLE, 0.75), 5, 0.8)
        p.path(oval(75, 60, 36, 36), p.lin((0, '#ffe9a0'), (0.5, GOLD), (1, '#b8701c')))
        for k in range(8):
            a, b = ((k - 0.5) * math.pi / 4, (k + 0.5) * math.pi / 4)
            x0, y0, x1, y1 = (75 + 30 * math.sin(a), 60 - 30 * math.cos(a), 75 + 30 * math.sin(b), 60 - 30 * math.cos(b))
            p.path(f'M75 60L{x0:.1f} {y0:.1f}A30 30 0 0 1 {x1:.1f} {y1:.1f}Z', (RED, PAPER, ORANGE, PAPER, GREEN, PAPER, BLUE, PAPER)[k])
        p.path(oval(75, 60, 9, 9), p.lin((0, '#fff0ac'), (1, '#d98a28')))
    return p


def pointer():
    """points down: at the wheel's field, or at what a tutorial means"""
    p = Pic((0, 0, 110, 130))
    d = 'M55 116C46 92 14 76 14 46A41 41 0 0 1 96 46C96 76 64 92 55 116Z'
    p.shadow(d, 4, 0.5, 0, 6, NIGHT)
    p.path(d, p.lin((0, lt(RED, 0.3)), (1, dk(RED, 0.25))))
    with p.group(clip=d):
        p.line(d, '#fff1dd', 6, 0.8)
    p.path(oval(55, 46, 17, 17), p.rad((0, '#fff6cf'), (1, GOLD), at=(0.4, 0.3, 0.8)))
    return p


def bubble():
    """tooltip; its tail is a piece of its own"""
    p = Pic((0, 0, 200, 140))
    d = box(12, 8, 176, 112, 30)
    p.shadow(d, 4, 0.4, 0, 7, NIGHT)
    p.path(d, '#b98a55')
    paper(p, box(16, 12, 168, 104, 26), '#fffaf0', '#fbeccd')
    return p


def tail():
    p = Pic((0, 0, 64, 44))
    p.path('M2 0H62L36 36Q32 41 28 36Z', '#b98a55')
    p.path('M7 0H57L34 31Q32 34 30 31Z', '#fbeccd')
    return p


def switch(on):
    p = Pic((0, 0, 150, 84))
    c = GREEN if on else GREY
    d = box(10, 12, 130, 58, 29)
    p.path(box(10, 15, 130, 58, 29), '#fffaf0', 'opacity=".7"')
    p.path(d, p.lin((0, dk(c, 0.35)), (1, lt(c, 0.15))))
    inside(p, d, NIGHT, 10, 0.45)
    x = 111 if on else 39
    p.shadow(oval(x, 40, 30, 30), 4, 0.5, 0, 6, NIGHT)
    p.path(oval(x, 40, 30, 30), p.lin((0, '#ffffff'), (1, '#e7d3ab')))
    p.line(oval(x, 40, 28, 28), '#c9a877', 2, 0.7)
    return p


def knob():
    p = Pic((0, 0, 80, 80))
    candy(p, lambda i, dy: oval(40, 37 + (dy if i else 0), 31 - i, 31 - i), GOLD, 6, oval(40, 24, 18, 8))
    return p


def field():
    """where text is typed"""
    p = Pic((0, 0, 200, 92))
    d = box(8, 8, 184, 74, 20)
    p.path(box(8, 11, 184, 74, 20), '#ffffff')
    p.path(d, '#b98a55')
    p.path(box(11, 11, 178, 68, 17), '#fffdf6')
    inside(p, box(11, 11, 178, 68, 17), '#8a5a30', 8, 0.4)
    return p


def frame():
    """a golden frame around what is chosen; empty inside"""
    p = Pic((0, 0, 150, 150))
    d = box(14, 12, 122, 122, 22)
    with p.group(blur=2, op=0.9):
        p.line(d, '#ffe48a', 12)
    p.line(d, '#b8701c', 9)
    p.line(d, '#ffd65a', 5)
    return p


def gradient(c):
    """behind the title of a message or an offer"""
    p = Pic((0, 0, 240, 84))
    d = box(3, 3, 234, 78, 20)
    p.path(d, p.lin((0, lt(c, 0.34)), (1, dk(c, 0.16))))
    with p.group(clip=d):
        p.line(d, lt(c, 0.8), 4, 0.6, 'transform="translate(0,1.5)"')
        for x in (30, 120, 210):
            p.path(poly(((x - 26, 90), (x + 24, -8), (x + 46, -8), (x - 4, 90))), '#ffffff', 'opacity=".09"')
    return p


def soft_shadow():
    p = Pic((0, 0, 160, 160))
    with p.group(blur=10):
        p.path(box(30, 30, 100, 100, 26), NIGHT)
    return p


def rounded():
    """plain white with round corners: a mask, or a plate in any colour"""
    p = Pic((0, 0, 100, 100))
    p.path(box(1, 1, 98, 98, 30), '#ffffff')
    return p


def tag():
    """the same with light from above and a shadow"""
    p = Pic((0, 0, 100, 100))
    d, face = box(5, 3, 90, 88, 28), box(7, 5, 86, 80, 26)
    p.shadow(d, 2, 0.4, 0, 3, NIGHT)
    p.path(d, '#9c9c9c')
    p.path(face, p.lin((0, '#ffffff'), (0.5, '#ededed'), (1, '#d8d8d8')))
    return p


# name: picture, margin that keeps its size when the piece is stretched (one number, or left, bottom, right, top)
PIECES = {
    'panel': (panel(), 72),
    'picture-frame': (picture_frame(), 72),
    'awning': (awning(), None),
    'plate': (plate(), (60, 50, 60, 50)),
    'hud-top': (hud(True), (0, 64, 0, 30)),
    'hud-bottom': (hud(False), (0, 30, 0, 64)),
    'card': (card(), 44),
    'card-done': (card('#dff0cc', '#8fc079'), 44),
    'card-chosen': (card('#fff4d2', '#f2b335', '#ffd65a'), 44),
    'slot': (slot(), 44),
    'bar': (bar(), 30),
    'bar-gold': (bar_fill(GOLD), 16.5),
    'bar-green': (bar_fill(GREEN), 16.5),
    'bar-blue': (bar_fill(BLUE), 16.5),
    'bar-red': (bar_fill(RED), 16.5),
    'counter': (counter(), (35, 35, 35, 35)),
    'tab': (tab(True), (54, 10, 54, 50)),
    'tab-off': (tab(False), (54, 20, 54, 50)),
    'ribbon-red': (ribbon(RED), (100, 0, 100, 0)),
    'ribbon-blue': (ribbon(BLUE), (100, 0, 100, 0)),
    'ribbon-green': (ribbon(GREEN), (100, 0, 100, 0)),
    'ribbon-white': (ribbon('#ffffff'), (100, 0, 100, 0)),  # takes any colour
    'bubble': (bubble(), 46),
    'bubble-tail': (tail(), None),
    'field': (field(), 32),
    'frame': (frame(), 46),
    'shadow': (soft_shadow(), 62),
    'rounded': (rounded(), 34),
    'tag': (tag(), 34),
    'close-button': (close(), None),
    'badge': (badge(RED), None),
    'badge-green': (badge(GREEN), None),
    'badge-done': (done(), None),
    'switch-on': (switch(True), None),
    'switch-off': (switch(False), None),
    'knob': (knob(), None),
    'star': (star(True), None),
    'star-off': (star(False), None),
    'coin-icon': (coin(), None),
    'lock-icon': (lock(), None),
    'wheel-token-icon': (token(), None),
    'pointer': (pointer(), None),
    **{f'button-{name}': (button(c), 56) for name, c in COLOURS.items()},
    **{f'round-{name}': (disc(c), None) for name, c in COLOURS.items()},
    **{f'{name}-gradient': (gradient(c), 34) for name, c in GRADIENTS.items()},
}


def bake(folder):
    atlas = Atlas('ui')
    for name, (pic, margin) in PIECES.items():
        margins = margin if isinstance(margin, tuple) else (margin,) * 4
        atlas.add(name, pic.image(SCALE), margin and [round(m * SCALE) for m in margins])
    for name, image in (glyphs() | coloured_icons() | particles()).items():
        atlas.add(name, image)
    atlas.save(folder)
