"""What boosters put on the field, in the atlas 'boosters'. Sizes count on canvases; what lies in a level counts in scene pixels."""
import math

from PIL import Image

from baking.paint import Pic, bevel, box, dk, lt, metal, oval, poly, smooth
from baking.textures import WORLD, Atlas

BRASS, STEEL, RED, NAVY, GREEN, NIGHT = '#d9a03c', '#b9c2cc', '#dc4236', '#27366e', '#59c48b', '#2a1410'


def around(x, y, r, angle):
    """clockwise from the top"""
    return x + r * math.sin(math.radians(angle)), y - r * math.cos(math.radians(angle))


def case(p, m, r, c):
    """of a compass: a ring of metal with a cover of glass to come"""
    p.shadow(oval(m, m, r, r), 10, 0.55, 0, 14, NIGHT)
    p.path(oval(m, m, r, r), p.lin((0, lt(c, 0.75)), (0.35, c), (0.7, dk(c, 0.35)), (1, lt(c, 0.2)), to=(0.6, 1)))
    p.path(oval(m, m, r * 0.9, r * 0.9), p.lin((0, dk(c, 0.55)), (1, lt(c, 0.55)), to=(0.6, 1)))


def glass(p, m, r):
    with p.group(clip=oval(m, m, r, r)):
        p.line(oval(m, m, r, r), NIGHT, r * 0.14, 0.4, 'filter="url(#b10)" transform="translate(0,6)"')
        p.path(oval(m - r * 0.2, m - r * 0.62, r * 0.72, r * 0.4), p.lin((0, '#ffffff/.5'), (1, '#ffffff/.02')))


def rose(p, m, r, colours, turn=0):
    """a star with four points, each half in light and half in shade"""
    for k in range(4):
        a = turn + 90 * k
        for side, c in zip((-1, 1), colours):
            p.path(poly((around(m, m, r, a), around(m, m, r * 0.2, a + side * 45), (m, m))), c)


def compass(s=440):
    p = Pic((0, 0, s, s))
    m, r = s / 2, s / 2 - 32
    case(p, m, r, BRASS)
    face = r * 0.84
    p.path(oval(m, m, face, face), p.rad((0, '#fffaf0'), (0.7, '#fbecc9'), (1, '#e2c48c')))
    for k in range(32):
        long = k % 4 == 0
        a, b = (around(m, m, face * q, k * 11.25) for q in (0.92, 0.78 if long else 0.86))
        p.line(poly((a, b), False), '#6b4124', 6 if long else 3, 0.85)
    rose(p, m, face * 0.46, ('#efd9ae', '#e0c086'), 45)
    rose(p, m, face * 0.66, ('#e3c48c', '#cfa765'))
    glass(p, m, face)
    return p


def needle(length, width, north, south):
    """points up, and turns around its middle"""
    w, h = width + 40, length + 40
    p = Pic((0, 0, w, h))
    x, y = w / 2, h / 2
    whole = poly(((x, 20), (x + width / 2, y), (x, h - 20), (x - width / 2, y)))
    p.shadow(whole, 4, 0.55, 5, 9, NIGHT)
    for end, c in ((20, north), (h - 20, south)):
        p.path(poly(((x, end), (x - width / 2, y), (x, y))), lt(c, 0.35))
        p.path(poly(((x, end), (x + width / 2, y), (x, y))), dk(c, 0.2))
    p.path(oval(x, y, width * 0.26, width * 0.26), p.rad((0, '#fff6d0'), (1, '#b8761f'), at=(0.35, 0.3, 0.8)))
    return p


def super_compass(s=520):
    p = Pic((0, 0, s, s))
    m, r = s / 2, s / 2 - 40
    for k in range(16):  # a sun around it
        a, long = k * 22.5, k % 2 == 0
        d = poly((around(m, m, r * (1.09 if long else 1.04), a), around(m, m, r * 0.9, a - 8), around(m, m, r * 0.9, a + 8)))
        p.shadow(d, 4, 0.4, 0, 8, NIGHT)
        p.path(d, p.lin((0, '#ffe9a0'), (1, '#e08a24')))
    case(p, m, r * 0.95, '#f2b335')
    face = r * 0.8
    p.path(oval(m, m, face, face), p.rad((0, '#5b74c9'), (0.6, NAVY), (1, '#131a40')))
    for k in range(46):
        x, y = around(m, m, face * math.sqrt(p.r.random()) * 0.94, p.r.uniform(0, 360))
        p.path(oval(x, y, *(p.r.uniform(1, 3.4),) * 2), '#fff6d8', f'opacity="{p.r.uniform(.3, .9):.2f}"')
    rose(p, m, face * 0.5, ('#4a63b8', '#33468f'), 45)
    rose(p, m, face * 0.76, ('#6c86d8', '#43599f'))
    glass(p, m, face)
    for k, c in enumerate((RED, GREEN, '#4aa3e0', '#b06be0') * 2):
        x, y = around(m, m, r * 0.875, k * 45 + 22.5)
        p.path(oval(x, y + 2, 15, 15), dk(c, 0.6))
        p.path(oval(x, y, 13, 13), p.rad((0, lt(c, 0.9)), (0.5, c), (1, dk(c, 0.3)), at=(0.35, 0.3, 0.8)))
    return p


def dart():
    """the arrow that a super compass shoots; points up"""
    p = Pic((0, 0, 130, 270))
    d = 'M65 14L112 96Q88 84 80 86L76 190Q98 204 104 240Q80 222 65 226Q50 222 26 240Q32 204 54 190L50 86Q42 84 18 96Z'
    p.shadow(d, 4, 0.5, 0, 8, NIGHT)
    p.path(d, p.lin((0, '#fff3bf'), (0.4, '#ffc845'), (1, '#e07a24')))
    with p.group(clip=d):
        p.path(box(65, 0, 70, 270), '#8a3a10', 'opacity=".22"')
        p.line(d, '#fffbe6', 7, 0.85)
    return p


def magnet(c=RED, ends=STEEL):
    """its ends point down, where things come to rest"""
    p = Pic((0, 0, 460, 440))
    outer, inner = 196, 86

    def horseshoe(grow=0):
        o, i = outer + grow, inner - grow
        return (
            f'M{230-o} {400+grow}V{214}A{o} {o} 0 0 1 {230+o} {214}V{400+grow}H{230+i}V{214}A{i} {i} 0 0 0 {230-i} {214}V{400+grow}Z'
        )

    d = horseshoe()
    p.shadow(d, 10, 0.55, 0, 16, NIGHT)
    p.path(d, p.lin((0, lt(c, 0.35)), (0.5, c), (1, dk(c, 0.28)), to=(1, 0.5)))
    with p.group(clip=d):
        p.line(f'M58 420V214A172 172 0 0 1 402 214V420', '#ffffff', 22, 0.5, 'filter="url(#b4)"')
        p.line(d, dk(c, 0.7), 16, 0.55, 'filter="url(#b4)" transform="translate(-4,-3)"')
    for x in (230 - outer, 230 + inner):
        tip = box(x, 312, outer - inner, 88, 6)
        metal(p, tip, ends)
        p.path(box(x, 306, outer - inner, 8), dk(c, 0.6))
    bevel(p, d, c, 5)
    return p


def saucer():
    p = Pic((0, 0, 560, 340))
    dome = 'M164 160Q164 28 280 28Q396 28 396 160Z'
    p.path(dome, p.lin((0, '#e6fff6/.95'), (0.5, '#8fe0d0/.85'), (1, '#3c9aa0/.9')))
    with p.group(clip=dome):  # who flies it
        p.path(oval(280, 150, 46, 58), p.rad((0, '#c9f08a'), (1, '#5a9a3c'), at=(0.4, 0.3, 0.8)))
        for x in (262, 298):
            p.path(oval(x, 128, 11, 15), '#1c2430')
            p.path(oval(x - 3, 123, 4, 5), '#ffffff')
        p.line('M268 156Q280 166 292 156', '#2f5a24', 5)
        p.line(dome, '#ffffff', 12, 0.6)
    p.path('M196 100Q204 56 246 44L250 60Q222 72 214 108Z', '#ffffff', 'opacity=".65"')
    hull = 'M20 196Q60 138 280 136Q500 138 540 196Q500 262 280 268Q60 262 20 196Z'
    p.shadow(hull, 10, 0.5, 0, 14, NIGHT)
    p.path(hull, p.lin((0, '#f3f6fa'), (0.4, '#b7a6e8'), (0.75, '#7a5fc0'), (1, '#46317f')))
    with p.group(clip=hull):
        p.path('M0 206Q280 244 560 206V300H0Z', '#2a1a5a', 'opacity=".35"')
        p.line('M34 186Q90 146 280 146Q470 146 526 186', '#ffffff', 9, 0.8)
    belly = 'M184 254Q280 296 376 254L352 288Q280 312 208 288Z'
    p.path(belly, p.lin((0, '#3b2a6c'), (1, '#a6ffd8')))
    for k in range(7):
        x = 76 + k * 68
        y = 214 + 16 * math.sin(math.pi * k / 6)
        c = ('#ffd65a', '#7dffc0', '#ff8a7a')[k % 3]
        with p.group(blur=4, op=0.8):
            p.path(oval(x, y, 20, 16), c)
        p.path(oval(x, y, 14, 11), p.rad((0, '#ffffff'), (0.5, c), (1, dk(c, 0.2)), at=(0.4, 0.35, 0.8)))
    return p


def lantern():
    """hangs from its ring"""
    p = Pic((0, 0, 300, 480))
    iron = '#4a5a66'
    for c, w in ((dk(iron, 0.5), 18), (iron, 12), (lt(iron, 0.6), 3)):
        p.line('M62 196Q40 60 150 50Q260 60 238 196', c, w)
        p.line(oval(150, 32, 20, 20), c, w * 0.8)
    globe = smooth([(96, 176), (70, 256), (92, 356), (208, 356), (230, 256), (204, 176)], True)
    with p.group(blur=24, op=0.9):
        p.path(oval(150, 262, 110, 120), '#ffc04a')
    p.path(globe, p.rad((0, '#fffbe0'), (0.4, '#ffe07a'), (1, '#f09a2e/.85'), at=(0.5, 0.62, 0.6)))
    p.path('M150 198Q196 268 176 318Q150 346 124 318Q104 268 150 198Z', p.lin((0, '#fff6c0'), (0.6, '#ffc23c'), (1, '#ff8a2a')))
    p.path('M150 252Q170 290 160 318Q150 330 140 318Q130 290 150 252Z', '#fffef2')
    p.path('M92 210Q84 262 100 318L112 316Q98 262 106 206Z', '#ffffff', 'opacity=".7"')
    for x in (78, 222):
        p.line(f'M{x} 182V362', dk(iron, 0.3), 9)
        p.line(f'M{x-2} 182V362', lt(iron, 0.5), 3)
    for d in ('M96 116H204L226 186H74Z', 'M74 352H226L238 440Q150 462 62 440Z', 'M122 84H178V118H122Z'):
        p.shadow(d, 4, 0.4, 0, 6, NIGHT)
        metal(p, d, '#c4533a')
    p.path(oval(150, 400, 17, 17), p.rad((0, '#fff2b8'), (1, '#c07a22'), at=(0.35, 0.3, 0.8)))
    return p


def coins():
    """three stacks, as they lie in a level"""
    p = Pic((0, 0, 230, 220))
    with p.group(blur=4, op=0.6):
        p.path(oval(118, 190, 100, 20), '#160f1c')

    def stack(x, y, count):
        for k in range(count):
            dx, top = p.r.uniform(-4, 4), y - k * 15
            p.path(oval(x + dx, top + 13, 44, 18), '#7a4212')
            p.path(box(x + dx - 44, top, 88, 13), p.lin((0, '#f7c54e'), (0.3, '#fff0ac'), (0.6, '#e39a2e'), (1, '#9a5a1a'), to=(1, 0)))
            p.path(oval(x + dx, top + 12, 44, 18), p.lin((0, '#f7c54e'), (0.3, '#ffe99a'), (0.6, '#dd9229'), (1, '#955518'), to=(1, 0)))
            p.path(oval(x + dx, top, 44, 18), p.lin((0, '#fff0ac'), (0.5, '#f2b335'), (1, '#d98a28'), to=(0.6, 1)))
            p.line(oval(x + dx, top, 33, 13), '#b8701c', 3, 0.8)
        p.path(oval(x + dx - 14, top - 5, 16, 5), '#ffffff', 'opacity=".6"')

    stack(74, 152, 7)
    stack(160, 154, 5)
    stack(116, 176, 3)
    return p


def coin():
    """one that lies on the ground"""
    p = Pic((0, 0, 124, 92))
    with p.group(blur=4, op=0.75):
        p.path(oval(65, 66, 50, 18), '#160f1c')
    with p.group(tf='rotate(-7 62 46)'):
        rim = p.lin((0, '#c98426'), (0.25, '#ffe99a'), (0.6, '#dd9229'), (1, '#84480f'), to=(1, 0))
        p.path('M12 40V52A50 28 0 0 0 112 52V40Z', rim)
        for k in range(24):
            a = (k / 23 - 0.5) * 3
            p.line(f'M{62 + 50 * math.sin(a):.1f} {42 + 28 * math.cos(a):.1f}v9', '#7a4212', 2, 0.4)
        p.path(oval(62, 40, 50, 28), p.lin((0, '#fff0ac'), (0.5, '#f7bf45'), (1, '#d98a28'), to=(0.6, 1)))
        p.path(oval(62, 40, 39, 21), p.lin((0, '#b8701c'), (1, '#ffe699'), to=(0.6, 1)))
        p.path(oval(62, 41, 37, 19.5), p.lin((0, '#f2b94a'), (1, '#e39a2e')))
        leaf = 'M0 -2C-16 -12 -15 -28 -6 -27Q0 -26 0 -20Q0 -26 6 -27C15 -28 16 -12 0 -2Z'
        for angle in (20, 110, 200, 290):  # a clover, pressed into the metal
            for dx, c in ((1.6, '#fff0ac'), (-1.2, '#a8641a'), (0, '#cf8427')):
                p.path(leaf, c, f'transform="translate({62 + dx},{41 + dx}) scale(1,0.56) rotate({angle})"')
        p.path(oval(38, 28, 13, 5), '#ffffff', 'opacity=".5"')
    return p


def ticket():
    """a slip of paper, on which an event prints its sign"""
    p = Pic((0, 0, 190, 130))
    d = 'M26 22H164V48A17 17 0 0 0 164 82V108H26V82A17 17 0 0 0 26 48Z'
    with p.group(blur=4, op=0.6, move=(4, 8)):
        p.path(d, '#160f1c')
    p.path(d, '#b98a55', 'transform="translate(0,4)"')
    p.path(d, p.lin((0, '#fff6e0'), (0.6, '#f7e2b4'), (1, '#e3bd83'), to=(0.5, 1)))
    p.texture(d, 'cloth', 0.12)
    p.line('M40 30H150M40 100H150', '#c4533a', 5)
    p.line('M40 40V90M150 40V90', '#c4533a', 3, 0.8, 'stroke-dasharray="1 8"')
    return p


def wand(stick, tip, glory=0):
    """a star on a stick, from the lower left to the upper right"""
    p = Pic((0, -44 if glory else 0, 446 if glory else 400, 400))
    x, y, q = 282, 118, 1 + glory * 0.12
    star = poly([around(x, y, (98 if k % 2 == 0 else 46) * q, 36 * k + 18) for k in range(10)])
    joined = 'stroke-linejoin="round"'
    for k in range(8 if glory else 0):
        ray = poly((around(x, y, 152 if k % 2 else 138, 45 * k), around(x, y, 80, 45 * k - 9), around(x, y, 80, 45 * k + 9)))
        p.path(ray, p.lin((0, '#fff3bf'), (1, '#ffc845')))
    handle = 'M38 338L232 144L258 170L64 364Q48 374 38 364Q28 352 38 338Z'
    p.shadow(handle, 4, 0.5, 4, 12, NIGHT)
    p.path(handle, p.lin((0, lt(stick, 0.5)), (0.5, stick), (1, dk(stick, 0.45)), to=(1, 1)))
    bevel(p, handle, stick, 5)
    for a in (0.12, 0.2, 0.86):  # rings of gold
        u, v = 38 + 194 * a, 338 - 194 * a
        p.line(f'M{u} {v}l26 26', '#8a5416', 17)
        p.line(f'M{u} {v}l26 26', '#ffd56a', 11)
    p.shadow(star, 10, 0.5, 0, 14, NIGHT)
    p.path(star, dk(tip, 0.45), f'stroke="{dk(tip, .45)}" stroke-width="26" {joined}')
    p.path(star, p.lin((0, lt(tip, 0.75)), (0.5, tip), (1, dk(tip, 0.14))), f'stroke="{tip}" stroke-width="13" {joined}')
    with p.group(clip=star):
        p.path(oval(x - 24, y - 44, 70, 40), '#ffffff', 'opacity=".45"')
    for u, v, size in ((134, 116, 32), (330, 262, 26), (170, 44, 20)):
        p.path(poly([around(u, v, size if k % 2 == 0 else size * 0.24, 45 * k) for k in range(8)]), '#fff3bf')
    return p


PICTURES = {
    'compass': compass(),
    'needle': needle(290, 62, RED, '#f4ead6'),
    'super-compass': super_compass(),
    'super-needle': needle(330, 78, '#ffc23c', '#7f95de'),
    'dart': dart(),
    'magnet': magnet(),
    'saucer': saucer(),
    'lantern': lantern(),
    'coins': coins(),
    'coin': coin(),
    'ticket': ticket(),
    'wand': wand('#7a4a8c', '#ffc23c'),
    'super-wand': wand('#e0a02c', '#e85aa6', 1),
}


def icons():
    """the same as pictures for buttons"""

    def pointing(dial, hand, angle):
        image, turned = PICTURES[dial].image(), PICTURES[hand].image().rotate(-angle, Image.BICUBIC, expand=True)
        whole = image.copy()
        whole.alpha_composite(turned, tuple((a - b) // 2 for a, b in zip(image.size, turned.size)))
        return whole

    return {
        'booster-02': pointing('compass', 'needle', 40),
        'booster-03': PICTURES['magnet'].image().rotate(-24, Image.BICUBIC, expand=True),
        'magic-wand': PICTURES['wand'].image(),
        'lantern-icon': PICTURES['lantern'].image(),
        'super-compass-icon': pointing('super-compass', 'super-needle', 40),
        'ufo-icon': PICTURES['saucer'].image(),
        'super-wand-icon': PICTURES['super-wand'].image(),
    }


def bake(folder):
    atlas = Atlas('boosters', WORLD)
    for name, picture in PICTURES.items():
        atlas.add(name, picture.image())
    atlas.save(folder)
