"""Who lives in the desert city and travels with the caravan: the young goat, camels, people in robes.

Each stands with its feet at x, y and looks to the right, or to the left with flip. Paint each on a Pic of its own that is not much larger than it.
"""
import math

import figures.hair as locks
import figures.head as head
from baking.paint import *
from baking.relief import relief
from figures.brush import ribbon
from figures.brush import limb

HIDE, RUST, CREAM = '#f6ead6', '#a8653a', '#fff8ea'
FUR = '#d9a566'


def standing(p, x, y, s, flip=False, turn=0):
    return p.group(tf=f'translate({x:.0f},{y:.0f}) scale({-s if flip else s},{s}) rotate({turn})')


def bar(p, points, c):
    """a stroke that swells and tapers, round at both ends"""
    p.path(oval(*points[0][:2], points[0][2] / 2, points[0][2] / 2), c)
    p.path(limb(points), c)


def soft(p, d, c, op, blur=10):
    p.path(d, c, f'filter="url(#b{blur})" opacity="{op}"')


# ================================================================ the young goat: 440 high
def _leg(*points):
    return [(x, y, w) for x, y, w in points]


HIND = _leg((-104, -236, 92), (-92, -176, 66), (-112, -112, 32), (-104, -60, 25), (-106, -14, 25))
FORE = _leg((92, -240, 74), (92, -176, 44), (90, -112, 30), (92, -60, 24), (92, -14, 25))
GOAT = {  # where its head is and how far it nods, the near legs, the far ones, how far it tilts
    'stand': dict(head=(158, -404, 8), hind=HIND, fore=FORE),
    'tug': dict(head=(236, -306, 4), hind=HIND, fore=_leg((92, -240, 74), (106, -176, 44), (122, -112, 30), (134, -60, 24), (142, -14, 25))),
    'graze': dict(head=(226, -96, 62), hind=HIND, fore=FORE),
    'leap': dict(
        head=(176, -396, -4),
        hind=_leg((-104, -236, 92), (-140, -190, 62), (-190, -160, 32), (-226, -120, 25), (-262, -90, 24)),
        fore=_leg((92, -240, 74), (146, -206, 44), (186, -176, 30), (172, -132, 24), (150, -106, 24)),
        turn=-12,
    ),
    'lie': dict(
        head=(158, -396, 8),
        hind=_leg((-104, -206, 104), (-60, -160, 74), (-40, -140, 40), (0, -136, 26), (34, -136, 25)),
        fore=_leg((92, -220, 74), (104, -160, 46), (130, -140, 32), (166, -136, 26), (196, -136, 25)),
    ),
}


def goat(p, x, y, s=1.0, pose='stand', flip=False, dye=()):
    """dye: colours that its legs have stepped into: near fore, near hind, far fore, far hind"""
    how = GOAT[pose]
    hx, hy, nod = how['head']
    dye = (*dye, *['#5a4034'] * 4)[:4]

    def leg(points, c, colour, dx=0):
        points = [(x + dx, y, w) for x, y, w in points]
        bar(p, points, c)
        (ax, ay, aw), (bx, by, bw) = points[-2:]
        if colour != '#5a4034':
            p.path(ribbon([((ax * 1.4 + bx * 0.6) / 2, (ay * 1.4 + by * 0.6) / 2, aw + 1), (bx, by, bw + 2)]), colour)
        a = math.atan2(by - ay, bx - ax)
        bar(p, [(bx, by, bw + 4), (bx + math.cos(a) * 12, by + math.sin(a) * 12, bw + 8)], dk(colour, 0.3))

    with standing(p, x, y, s, flip, how.get('turn', 0)):
        with relief(p, 40, 0.5, 0.2):  # the far legs
            leg(how['fore'], mix(HIDE, '#a08a80', 0.5), mix(dye[2], '#6a5a60', 0.3), 34)
            leg(how['hind'], mix(HIDE, '#a08a80', 0.5), mix(dye[3], '#6a5a60', 0.3), 36)
        with relief(p, 34):  # a tail that stands up
            p.path(ribbon([(-128, -276, 34), (-156, -306, 34), (-160, -344, 26), (-146, -366, 6)]), RUST)
        body = smooth([(-146, -232), (-140, -284), (-84, -302), (0, -298), (70, -304), (116, -286), (132, -236), (112, -188), (40, -168), (-50, -174), (-116, -186)], True)
        neck = [(82, -242, 112), ((84 + hx) / 2 + 8, (-262 + hy) / 2, 84), (hx - 8, hy + 6, 64)]
        with relief(p, 110, 0.5, 0.55):
            leg(how['hind'], HIDE, dye[1])
            leg(how['fore'], HIDE, dye[0])
            p.path(body, HIDE)
            bar(p, neck, HIDE)
            with p.group(clip=body):
                p.path(smooth([(-170, -330), (-60, -340), (10, -300), (-6, -238), (-60, -222), (-120, -246), (-170, -220)], True), RUST)
                p.path(smooth([(50, -250), (76, -262), (92, -232), (70, -214), (48, -226)], True), RUST)
        soft(p, ribbon([(-40, -250, 2), (-52, -200, 14), (-84, -168, 4)]), '#5a3028', 0.4, 4)  # thigh and shoulder
        soft(p, ribbon([(48, -260, 2), (58, -200, 12), (66, -176, 3)]), '#5a3028', 0.3, 4)
        for k in range(26):  # its coat is still soft
            u = -110 + k * 8.6
            v = -172 + 10 * math.sin(k * 1.9)
            p.line(f'M{u:.0f} {v-14:.0f}q3 12 {p.r.uniform(-5, 5):.0f} 22', mix(HIDE, '#b08a70', p.r.random() * 0.7), 4, 0.8)
        _goat_head(p, hx, hy, nod)


def _goat_head(p, x, y, nod):
    with p.group(tf=f'translate({x},{y}) rotate({nod})'):
        with relief(p, 18, 0.6, 0.7):
            for dx in (16, -4):
                p.path(ribbon([(dx, -34, 20), (dx - 8, -62, 13), (dx - 22, -80, 2)]), '#c9b08c' if dx else '#8a745a')
        with relief(p, 80, 0.5, 0.5):
            skull = smooth([(-52, 0), (-40, -38), (-4, -50), (34, -42), (70, -20), (104, -2), (116, 24), (106, 50), (70, 54), (20, 48), (-30, 40)], True)
            p.path(skull, RUST)
            with p.group(clip=skull):
                p.path(ribbon([(-20, -52, 10), (30, -40, 28), (72, -6, 30), (120, 12, 44)]), CREAM)  # a white blaze
                p.path(oval(104, 40, 42, 30), CREAM)
        soft(p, oval(104, 22, 12, 14), '#e89a8a', 0.8, 4)
        p.path(oval(106, 20, 4.5, 6), '#5a2a28')
        p.line('M108 38Q92 54 66 48', '#6a3a34', 4.5, 0.8)
        p.path(oval(32, -4, 15, 17), '#fff4e0')
        p.path(oval(34, -3, 12.5, 15), '#2c1614')
        p.path(oval(30, -9, 4.8, 5.6), '#ffffff')
        p.path(oval(38, 4, 2.6, 3), '#ffffff', 'opacity=".7"')
        p.line('M15 -8Q24 -26 44 -19', '#3a1c18', 5.5)
        with relief(p, 36, 0.6, 0.5):
            ear = ribbon([(-20, -34, 16), (-46, -12, 42), (-56, 36, 48), (-46, 84, 28), (-38, 100, 4)])
            p.path(ear, dk(RUST, 0.12))
        soft(p, ribbon([(-34, -10, 4), (-46, 30, 20), (-42, 74, 4)]), '#e8a890', 0.6, 2)


# ================================================================ camels: 520 high, 340 when they kneel
CAMEL_HIND = _leg((-138, -262, 150), (-118, -190, 92), (-146, -128, 42), (-136, -66, 32), (-136, -18, 34))
CAMEL_FORE = _leg((124, -262, 116), (122, -190, 58), (120, -132, 46), (122, -66, 31), (122, -18, 34))
CAMEL = {
    'stand': dict(neck=[(134, -262, 116), (214, -262, 92), (262, -330, 66), (284, -432, 58)], head=(296, -452, 4), hind=CAMEL_HIND, fore=CAMEL_FORE),
    'drink': dict(neck=[(134, -262, 116), (216, -236, 96), (274, -150, 66), (318, -84, 56)], head=(330, -62, 44), hind=CAMEL_HIND, fore=CAMEL_FORE),
    'kneel': dict(
        neck=[(134, -262, 116), (214, -262, 92), (262, -330, 66), (284, -432, 58)],
        head=(296, -452, 4),
        hind=_leg((-138, -250, 150), (-96, -208, 92), (-66, -178, 50), (-120, -172, 36), (-160, -172, 34)),
        fore=_leg((124, -250, 116), (160, -196, 60), (186, -178, 48), (130, -172, 34), (90, -172, 32)),
        drop=158,
    ),
}


def camel(p, x, y, s=1.0, pose='stand', flip=False, c=FUR, cloth=None, harness='#c23a4a', mood='proud'):
    """cloth: the colour of a carpet over its hump; mood: proud, glad (it chews), asleep"""
    how = CAMEL[pose]
    far = mix(dk(c, 0.25), '#8a7a84', 0.25)

    def leg(points, tone, dx=0, dy=0):
        points = [(u + dx, v + dy, w) for u, v, w in points]
        bar(p, points, tone)
        (ax, ay, _), (bx, by, bw) = points[-2:]
        lies = abs(by - ay) < 8
        p.path(oval(bx + (-8 if lies else 6), by + (2 if lies else 10), bw * 0.72, bw * 0.4), dk(tone, 0.3))

    with standing(p, x, y + how.get('drop', 0) * s, s, flip):
        with relief(p, 60, 0.5, 0.2):
            leg(how['fore'], far, 36, -8)
            leg(how['hind'], far, 40, -8)
        tail = [(-190, -300, 20), (-214, -250, 15), (-210, -200, 13), (-212, -180, 20), (-214, -152, 26), (-206, -128, 4)]
        with relief(p, 20):
            p.path(ribbon(tail), dk(c, 0.2))
        body = smooth(
            [(-196, -262), (-186, -322), (-136, -356), (-88, -384), (-46, -440), (0, -462), (44, -436), (84, -380), (128, -350), (176, -318), (196, -270),
             (172, -216), (90, -196), (-30, -208), (-130, -222), (-182, -222)], True)  # fmt: skip
        with relief(p, 170, 0.55, 0.5):
            leg(how['hind'], c)
            leg(how['fore'], c)
            p.path(body, p.lin((0, lt(c, 0.12)), (0.6, c), (1, mix(c, '#a06a40', 0.35))))
            bar(p, how['neck'], c)
        for pts in ([(-66, -300, 2), (-74, -236, 22), (-110, -196, 4)], [(70, -310, 2), (74, -240, 18), (84, -200, 4)], [(-190, -270, 3), (-176, -230, 14), (-160, -200, 3)]):
            soft(p, ribbon(pts), '#5a3024', 0.36, 4)
        for k in range(40):  # wool on the hump and under the neck
            u = -60 + k * 3.1
            v = -448 + abs(k - 20) ** 1.5 * 0.66
            p.line(f'M{u:.0f} {v+10:.0f}q{p.r.uniform(-3, 5):.0f} -12 {p.r.uniform(-10, 10):.0f} -20', mix(dk(c, 0.3), lt(c, 0.3), p.r.random()), 5, 0.8)
        q = [(u, v, w) for u, v, w in how['neck']]
        for k in range(22):
            t = k / 21
            (ax, ay, aw), (bx, by, bw) = (q[0], q[1]) if t < 0.5 else (q[1], q[2])
            f = t * 2 % 1
            u, v = ax + (bx - ax) * f, ay + (by - ay) * f + (aw + (bw - aw) * f) * 0.4
            p.line(f'M{u:.0f} {v-8:.0f}q{p.r.uniform(-3, 3):.0f} 14 {p.r.uniform(-7, 7):.0f} 26', mix(dk(c, 0.35), c, p.r.random()), 5, 0.8)
        if cloth:
            saddle_cloth(p, cloth)
        _camel_head(p, *how['head'], c, harness, mood)


def saddle_cloth(p, c):
    """over the hump, with a pattern and tassels"""
    d = smooth([(-70, -424), (-30, -462), (4, -474), (40, -458), (74, -408), (96, -330), (100, -262), (20, -252), (-84, -262), (-92, -340)], True)
    with p.group(clip=poly(((-120, -520), (130, -520), (130, -258), (-120, -258)))):
        with relief(p, 60, 0.5, 0.45):
            p.path(d, c)
            with p.group(clip=d):
                for y, tone, w in ((-282, '#f4d28a', 14), (-304, dk(c, 0.45), 12), (-326, '#f6ead0', 8)):
                    p.line(f'M-110 {y}Q0 {y+18} 120 {y}', tone, w)
                for k in range(5):
                    u = -72 + k * 38
                    p.path(poly(((u - 15, -366), (u, -390), (u + 15, -366), (u, -342))), '#f4d28a')
                    p.path(poly(((u - 7, -366), (u, -378), (u + 7, -366), (u, -354))), '#2f7f92')
        p.texture(d, 'cloth', 0.3)
    for k in range(10):
        u = -82 + k * 20
        p.line(f'M{u} -260l{p.r.uniform(-2, 2):.0f} 22', ('#f4d28a', '#2f7f92', c)[k % 3], 8)


def _camel_head(p, x, y, nod, c, harness, mood):
    with p.group(tf=f'translate({x},{y}) rotate({nod})'):
        with relief(p, 20, 0.5, 0.4):
            p.path(ribbon([(-12, -28, 18), (-24, -52, 20), (-22, -66, 3)]), dk(c, 0.2))
        shape = smooth([(-38, -6), (-26, -36), (8, -44), (44, -32), (84, -22), (112, -12), (122, 8), (116, 26), (96, 34), (92, 46), (70, 48), (40, 38), (0, 40), (-32, 28)], True)
        with relief(p, 60, 0.5, 0.5):
            p.path(shape, lt(c, 0.08))
            with p.group(clip=shape):
                soft(p, oval(112, 14, 34, 30), CREAM, 0.6, 4)
        p.line('M118 18Q100 26 82 24Q66 22 58 28', '#6a3a28', 4.5, 0.85)
        p.line('M104 -2q8 -4 12 3', '#5a2a20', 4.5, 0.9)
        if mood == 'asleep':
            p.line('M14 -12q15 12 30 2', '#3a1c18', 6)
        else:
            p.path(oval(30, -13, 14, 13), '#fff2dc')
            p.path(oval(33, -12, 10.5, 11.5), '#2c1614')
            p.path(oval(30, -17, 4, 4.4), '#ffffff')
            lid = dk(c, 0.1)
            if mood == 'proud':
                p.path('M12 -16Q20 -34 34 -31Q48 -28 48 -14Q30 -20 12 -16Z', lid)
                p.line('M12 -15Q30 -21 49 -13l9 -5M44 -17l8 -8', '#3a1c18', 4.5)
            else:
                p.line('M12 -20Q28 -36 48 -22M20 -28l-5 -8M32 -32l0 -9M43 -27l7 -7', '#3a1c18', 4.5)
        with relief(p, 22, 0.5, 0.5):
            p.path(ribbon([(-18, -32, 14), (-40, -50, 26), (-56, -58, 4)]), c)
        if harness:
            for d in ('M-26 30Q-8 0 -14 -40', 'M62 38Q74 8 62 -28', 'M-14 -4Q24 12 68 4'):
                p.line(d, dk(harness, 0.4), 11)
                p.line(d, harness, 8)
            for u, v, w in ((-14, -4, 9), (68, 4, 8)):
                p.path(oval(u, v, w, w), p.rad((0, '#fff0b4'), (1, '#b97a28'), at=(0.36, 0.3, 0.8)))
            for k in range(3):
                p.line(f'M{-20+k*6} 34l{-2+k*2} 26', ('#f4c04a', harness, '#2f8fa0')[k], 7)


# ================================================================ people: 2000 units high before they are scaled
def _elbow(shoulder, hand, length=310):
    """between the two, as an arm bends: down, and away from the body"""
    (x0, y0), (x1, y1) = shoulder, hand
    reach = min(math.hypot(x1 - x0, y1 - y0), 2 * length - 1) or 1
    out = math.sqrt(length**2 - (reach / 2) ** 2)
    ways = [((x0 + x1) / 2 + (y1 - y0) / reach * q, (y0 + y1) / 2 - (x1 - x0) / reach * q) for q in (out, -out)]
    return max(ways, key=lambda at: at[1] + at[0] * (0.9 if x0 > 0 else -0.9))


def _arm(p, shoulder, hand, skin, c, sleeve=0.75):
    elbow = _elbow(shoulder, hand)
    a = math.atan2(hand[1] - elbow[1], hand[0] - elbow[0])
    tip = hand[0] + math.cos(a) * 70, hand[1] + math.sin(a) * 70
    with relief(p, 70, 0.5, 0.5):
        bar(p, [(*elbow, 84), (*hand, 62), ((hand[0] + tip[0]) / 2, (hand[1] + tip[1]) / 2, 84), (*tip, 60)], skin)
        thumb = hand[0] + math.cos(a + 0.9) * 62, hand[1] + math.sin(a + 0.9) * 62
        bar(p, [(*hand, 40), (*thumb, 32)], skin)
    cuff = elbow[0] + (hand[0] - elbow[0]) * sleeve, elbow[1] + (hand[1] - elbow[1]) * sleeve
    with relief(p, 120, 0.55, 0.5):
        p.path(ribbon([(*shoulder, 124), ((shoulder[0] + elbow[0]) / 2, (shoulder[1] + elbow[1]) / 2, 122), (*elbow, 124), (*cuff, 146)]), c)
        p.path(oval(*shoulder, 62, 62), c)


def person(p, x, y, height, skin='#b9805a', robe='#e8dcc4', scarf='#c2503a', sash='#8a3a4a', near=(250, -760), far=(-230, -760), flip=False, mood='smile', lean=0,
           cut=0, hair='#2a1c20', beard=False, veil=False, iris='#5a3a20', stained=(), feet=True, over=False, back=False):  # fmt: skip
    """near, far: where the hands are; cut: how much of the legs stands in something; veil: a scarf over hair and shoulders in place of a turban; stained: dyed hems; over: the near hand is in front of the face;
    back: seen from behind, with the hands beyond the body; without a scarf the head is bare"""
    k = height / 2000
    with standing(p, x, y + cut * k, k, flip), p.group(tf=f'rotate({lean})'):
        far_tone = mix(dk(robe, 0.15), '#8a7a90', 0.2)
        _arm(p, (-96, -1210), far, mix(skin, '#7a4a44', 0.2), far_tone)
        if back:
            _arm(p, (122, -1210), near, skin, robe)
        if feet:
            with relief(p, 60):
                for u in (-90, 100):
                    bar(p, [(u - 20, -130, 76), (u - 10, -44, 66), (u + 60, -30, 58)], skin)
                    bar(p, [(u - 24, -12, 26), (u + 76, -12, 26)], '#7a4a2c')
        hem = -110
        shape = [(-70, -1330), (80, -1330), (176, -1270), (196, -1120), (176, -900), (206, -640), (244, -300), (262, hem), (120, hem + 26), (-20, hem + 8), (-150, hem + 26), (-258, hem), (-240, -300),
                 (-200, -640), (-172, -900), (-186, -1120), (-166, -1270)]  # fmt: skip
        d = smooth(shape, True)
        with relief(p, 330, 0.55, 0.45):
            p.path(d, p.lin((0, lt(robe, 0.15)), (0.6, robe), (1, dk(robe, 0.18))))
            with p.group(clip=d):
                for c, top in stained:
                    p.path(smooth([(-300, top), (-160, top - 30), (-40, top + 24), (90, top - 20), (300, top + 10), (300, 60), (-300, 60)], True), c, 'opacity=".8"')
                for u, w in ((-170, 26), (-90, 34), (-10, 30), (70, 36), (150, 26)):
                    soft(p, ribbon([(u * 0.6, -880, 4), (u, -500, w), (u * 1.3, hem + 30, w * 1.6)]), dk(robe, 0.6), 0.4)
                    soft(p, ribbon([(u * 0.6 - 26, -880, 4), (u - 30, -500, w * 0.7), (u * 1.3 - 40, hem + 30, w)]), '#fffaf0', 0.4)
        p.texture(d, 'cloth', 0.25)
        belt = ribbon([(-182, -926, 84), (0, -900, 96), (182, -926, 84)])
        with relief(p, 70):
            p.path(belt, sash)
            if not back:
                p.path(ribbon([(80, -900, 60), (110, -780, 66), (96, -640, 84)]), sash)
        if not over and not back:
            _arm(p, (122, -1210), near, skin, robe)
        with p.group(tf='translate(-14,-1500) scale(.94)'):
            if veil:
                with relief(p, 260):
                    p.path(smooth([(0, -330), (190, -290), (290, -130), (286, 80), (250, 230), (300, 330), (120, 380), (-150, 380), (-330, 330), (-290, 150), (-300, -100), (-200, -270)], True), dk(scarf, 0.1))
            else:
                with relief(p, 90):
                    bar(p, [(-40, 180, 130), (30, 240, 150), (110, 200, 120)], skin)
            if back:
                if veil:
                    with relief(p, 260):
                        p.path(smooth([(6, -330), (190, -280), (270, -120), (276, 80), (270, 230), (310, 340), (120, 400), (-110, 400), (-300, 340), (-258, 230), (-264, 80), (-258, -120), (-180, -280)], True), scarf)
                    for u in (-110, 10, 130):
                        soft(p, ribbon([(u * 0.8, 120, 4), (u, 240, 26), (u * 1.4, 370, 8)]), dk(scarf, 0.6), 0.5)
                else:
                    p.below = []
                    locks.behind(p, skin, hair, 'crop')
                    if scarf:
                        turban(p, scarf)
            else:
                head.face(p, skin, hair, iris=iris, mood=mood, lashes=1.0 if veil else 0.2, brows=16 if veil else 24, extra=head.beard(hair) if beard else None, lips='#b84a50' if veil else None, nose=1.0 if veil else 1.3)
                if scarf:
                    (_veil if veil else turban)(p, scarf)
                else:
                    locks.crop_front(p, hair)
        if over:
            _arm(p, (122, -1210), near, skin, robe)


def turban(p, c):
    """wound around the head, one end hangs behind the ear"""
    with relief(p, 60):
        p.path(ribbon([(-210, -60, 60), (-268, 60, 84), (-256, 200, 96), (-290, 300, 70)]), dk(c, 0.16))
    with relief(p, 240):
        p.path(smooth([(-238, -70), (-270, -190), (-190, -330), (0, -390), (190, -346), (280, -210), (256, -84), (130, -110), (-60, -110)], True), c)
    for k, pts in enumerate(([(-246, -96, 40), (-80, -150, 86), (120, -130, 86), (262, -84, 36)], [(-262, -160, 40), (-60, -190, 78), (140, -240, 80), (262, -250, 30)],
                             [(-250, -236, 30), (-120, -300, 70), (60, -330, 78), (220, -270, 30)], [(-262, -120, 26), (-130, -220, 70), (30, -340, 66), (120, -372, 20)])):  # fmt: skip
        with relief(p, 70, 0.6, 0.5):
            p.path(ribbon(pts), mix(c, lt(c, 0.4), (0, 0.3, 0.1, 0.45)[k]))


def _veil(p, c):
    """around the face and over the shoulders"""
    edge = [(-176, 250, 90), (-236, 120, 96), (-246, -40, 100), (-170, -210, 108), (20, -290, 112), (190, -226, 90), (262, -80, 60), (262, 80, 50), (226, 220, 60)]
    with relief(p, 110):
        p.path(ribbon(edge), c)
    with relief(p, 130):
        p.path(ribbon([(-230, 236, 90), (-60, 330, 150), (120, 330, 140), (250, 230, 80)]), lt(c, 0.08))
