"""Who is out in the snow: children in thick jackets, and a pony in its winter coat. Each wants a small Pic of its own.

Children stand 1540 units high with their feet at 0, 0, and look to the right, or to the left with flip; their arms are those of `townsfolk`.
"""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft, standing
from figures.brush import ribbon
from townsfolk import paint_arms, paint_head, volume

DROP = 360  # how much lower their shoulders are than a grown-up's


def woolly_hat(c, stripe, bobble='#fffaf0'):
    """knitted, with a rim that is turned up"""
    def paint(p):
        crown = smooth([(-232, -100), (-226, -240), (-130, -350), (20, -388), (170, -346), (256, -230), (256, -110), (20, -150)], True)
        with volume(p, 220):
            p.path(crown, c)
        with p.group(clip=crown):
            for k in range(-7, 8):
                p.line(f'M{20+k*36} -90Q{20+k*34} -260 {20+k*10} -400', dk(c, 0.4), 7, 0.4)
            p.line('M-240 -216Q20 -280 270 -222', stripe, 34, 0.95)
        with volume(p, 80):
            p.path(ribbon([(-244, -62, 96), (-110, -134, 104), (110, -138, 104), (264, -74, 96)]), mix(c, stripe, 0.25))
        for k in range(15):
            t = k / 14
            x, y = -236 + 494 * t, -72 - 70 * math.sin(math.pi * t)
            p.line(f'M{x:.0f} {y-38:.0f}v78', dk(c, 0.45), 6, 0.4)
        with volume(p, 110):
            p.path(smooth([(20 + (82 + 12 * (-1) ** k) * math.cos(k * 0.3927), -424 + (76 + 12 * (-1) ** k) * math.sin(k * 0.3927)) for k in range(16)], True), bobble)
    return paint


def scarf(p, c, stripe, end=1):
    """around the neck; one end hangs down"""
    tail = ribbon([(90, -1190, 96), (130 * end, -1060, 104), (120 * end, -930, 104), (136 * end, -850, 100)])
    with volume(p, 80):
        p.path(tail, c)
    with p.group(clip=tail):
        for y in (-1010, -940, -876):
            p.line(f'M0 {y}L260 {y+14}', stripe, 24)
    for k in range(5):
        p.line(f'M{92+k*20} -852l{p.r.uniform(-5, 5):.0f} 44', (c, stripe)[k % 2], 11)
    with volume(p, 90):
        p.path(ribbon([(-138, -1252, 90), (-70, -1190, 118), (50, -1172, 124), (156, -1216, 110), (176, -1262, 80)]), c)
    for k in range(5):
        x = -92 + k * 54
        p.line(f'M{x} {-1240+abs(k-2)*-8}q14 40 4 92', stripe, 18, 0.85)


def child(p, x, y, s, look, near, far, mood='smile', nod=0, lean=0, gaze=(-0.05, 0.06), flip=False, step=0, skates=False, back=False):
    """near, far: arms, see townsfolk; step: how far apart the feet are; back: seen from behind"""
    coat, trousers, gloves, trim = look['coat'], look['trousers'], look['gloves'], look.get('trim', '#fff6e8')
    with standing(p, x, y, s, flip):
        hips = f'translate(0,{DROP}) rotate({lean} 0 -760)'
        arms = lambda layer: paint_arms(p, layer, (far, (-112, -1200), mix(gloves, '#4a4a80', 0.3), mix(dk(coat, 0.2), '#4a4a80', 0.2), trim), (near, (140, -1196), gloves, coat, trim), back, 16)
        with p.group(tf=hips):
            arms(0)
        for u, tone in ((-92 - step, mix(trousers, '#3a3a68', 0.25)), (96 + step, trousers)):
            if skates:
                p.line(f'M{u-60} -20V24M{u+70} -20V24', '#7a8496', 16)
                p.line(f'M{u-96} 26H{u+110}q34 -2 40 -30', '#5a6478', 20)
                p.line(f'M{u-96} 20H{u+110}', '#f4fafe', 7)
            with volume(p, 110):
                p.path(ribbon([(u * 0.72, -470, 190), (u, -260, 168), (u, -120, 150)]), tone)
            with volume(p, 90):  # boots with a furry edge
                bar(p, [(u - 6, -90, 132), (u + 10, -50, 116), (u + 84, -44, 88)], '#8a5a44')
                p.path(ribbon([(u - 84, -132, 40), (u, -122, 52), (u + 84, -132, 40)]), trim)
        with p.group(tf=hips):
            d = smooth([(-60, -1316), (70, -1316), (176, -1262), (214, -1130), (222, -960), (240, -800), (226, -724), (0, -700), (-226, -724), (-240, -800), (-222, -960), (-206, -1130), (-166, -1262)], True)
            with volume(p, 260):
                p.path(d, coat)
                with p.group(clip=d):
                    for v in (-1060, -920):  # it is quilted
                        soft(p, ribbon([(-240, v - 10, 8), (0, v + 16, 20), (240, v - 10, 8)]), dk(coat, 0.7), 0.5, 4)
                        soft(p, ribbon([(-220, v + 24, 6), (0, v + 50, 18), (200, v + 24, 6)]), lt(coat, 0.6), 0.45, 4)
            if not back:
                p.line('M40 -1250Q56 -980 44 -720', dk(coat, 0.5), 9, 0.8)
                for v in (-990, -850):
                    p.path(oval(66, v, 18, 18), p.rad((0, '#fff0c0'), (1, '#a87030'), at=(0.35, 0.3, 0.8)))
            with volume(p, 70):
                p.path(ribbon([(-244, -752, 66), (0, -716, 78), (244, -752, 66)]), trim)
            arms(1)
            paint_head(p, look, mood, nod, gaze, back)
            scarf(p, look['scarf'], look['stripe'])
            arms(2)


SISTER = dict(skin='#f6cfae', hair='#9a5a34', style='bob', head=1.2, coat='#c83a44', trousers='#4a5f96', gloves='#f0b23c', scarf='#f6ead4', stripe='#3f7f8c', hat=woolly_hat('#f0b23c', '#fff6e4'),
              face=dict(lashes=0.7, iris='#4f7a4a', blush=0.95, eyes=1.12, nose=0.8, brows=14, freckles=14))  # fmt: skip
BROTHER = dict(skin='#f2c6a2', hair='#5a3a2c', style='crop', head=1.24, coat='#2f7f92', trousers='#7a5a4a', gloves='#d8503c', scarf='#e8604a', stripe='#ffe9b8', hat=woolly_hat('#3f5a9c', '#f4ead4', '#f0b23c'),
               face=dict(lashes=0.3, iris='#4a3a30', blush=0.95, eyes=1.1, nose=0.85, brows=18))  # fmt: skip


# ================================================================ the pony: 470 high
def pony(p, x, y, s=1.0, flip=False, c='#b06a3c', mane='#fbe6bc'):
    """it trots off; its mouth is at 176, -398"""
    r = p.r
    far = mix(dk(c, 0.3), '#6a6a9c', 0.25)

    def leg(points, tone):
        bar(p, points, tone)
        (ax, ay, aw), (bx, by, bw) = points[-2:]
        a = math.atan2(by - ay, bx - ax)
        bar(p, [(bx, by, bw + 12), (bx + math.cos(a) * 16, by + math.sin(a) * 16, bw + 18)], mane if tone == c else mix(mane, far, 0.5))  # long hair over the hooves
        bar(p, [(bx + math.cos(a) * 22, by + math.sin(a) * 22, bw + 4), (bx + math.cos(a) * 30, by + math.sin(a) * 30, bw + 8)], '#5a4448')

    def strands(lines, w, tones):
        for k, pts in enumerate(lines):
            with relief(p, w):
                p.path(ribbon([(u, v, w * q) for (u, v), q in zip(pts, (0.7, 1.1, 0.9, 0.1))]), tones[k % len(tones)])

    with standing(p, x, y, s, flip):
        with relief(p, 60, 0.5, 0.2):
            leg([(96, -210, 90), (84, -140, 56), (58, -90, 40), (20, -62, 34)], far)
            leg([(-96, -220, 120), (-60, -150, 66), (-50, -90, 40), (-34, -34, 36)], far)
        strands([[(-170, -300), (-236, -300), (-276, -230), (-300 - k * 8, -130 + k * 22)] for k in range(-1, 3)], 42, (dk(mane, 0.12), mane))
        body = smooth([(-190, -250), (-182, -318), (-112, -344), (0, -328), (96, -346), (156, -326), (186, -250), (160, -160), (60, -122), (-60, -116), (-160, -156)], True)
        with relief(p, 150, 0.55, 0.5):
            leg([(-124, -226, 140), (-138, -156, 80), (-176, -104, 44), (-206, -50, 36)], c)
            leg([(118, -220, 108), (176, -190, 64), (212, -136, 42), (186, -92, 34)], c)
            p.path(body, c)
            bar(p, [(110, -262, 190), (170, -346, 156), (206, -424, 116)], c)
        for k in range(60):  # its winter coat is long
            u = -170 + k * 5.4
            v = -128 + 8 * math.sin(k * 0.9) + (abs(u) / 170) ** 3 * -46
            p.line(f'M{u:.0f} {v-16:.0f}q3 14 {r.uniform(-8, 4):.0f} {r.uniform(22, 34):.0f}', mix(dk(c, 0.25), lt(c, 0.15), r.random()), 4, 0.8)
        for k in range(70):
            u, v = r.uniform(-150, 140), r.uniform(-310, -190)
            p.line(f'M{u:.0f} {v:.0f}q-4 8 -12 16', r.choice((dk(c, 0.35), lt(c, 0.35))), 3.5, 0.35)
        _pony_head(p, c)
        crest = [(72, -356), (92, -386), (112, -414), (132, -440), (152, -464), (174, -486), (196, -500)]
        strands([[(u, v), (u - 26, v + 34), (u - 34 - 8 * (k % 2), v + 84), (u - 70 + 10 * (k % 3), v + 122)] for k, (u, v) in enumerate(crest)], 50, (dk(mane, 0.1), mane))
        strands([[(200, -508), (236, -518), (266 + k * 8, -500), (284 + k * 12, -470 - k * 10)] for k in range(3)], 40, (mane, dk(mane, 0.08)))


def _pony_head(p, c):
    with p.group(tf='translate(222,-446) rotate(14) scale(1.22)'):
        with relief(p, 40):
            p.path(smooth([(-30, -44), (-34, -104), (-16, -112), (10, -54)], True), dk(c, 0.12))
        skull = smooth([(-62, 0), (-46, -48), (0, -66), (44, -52), (92, -18), (140, 6), (160, 34), (150, 66), (116, 76), (66, 62), (10, 62), (-40, 44)], True)
        with relief(p, 100, 0.5, 0.5):
            p.path(skull, lt(c, 0.05))
            with p.group(clip=skull):
                soft(p, oval(150, 48, 52, 44), mix(c, '#fff0dc', 0.75), 0.95, 4)
                p.path(ribbon([(6, -70, 20), (60, -44, 30), (110, -12, 22), (150, 10, 10)]), '#fff4e0')
        p.path(oval(142, 26, 6, 8), '#5a2a28')
        p.line('M146 58Q120 66 96 54', '#6a3a34', 5, 0.9)
        p.path(oval(44, -10, 18, 20), '#fff4e0')
        p.path(oval(48, -9, 15, 18), '#2c1614')
        p.path(oval(43, -16, 5.8, 6.4), '#ffffff')
        p.path(oval(53, -1, 3, 3.4), '#ffffff', 'opacity=".7"')
        p.line('M24 -18Q36 -38 62 -28', '#3a1c18', 6)
