"""Who lives in the old town by the river, each in a pose of its own. Give them a Pic not much larger than themselves, as their filters are slow.

    person(p, x, y, 0.3, LOOKS['girl'], KNEEL, near=arm((180, -700), (330, -560), 'open'), far=…)

An adult stands 2000 units high, with the feet at 0, 0, and looks to the right, or to the left with flip. Arms are given by elbow, wrist and hand;
those of usual poses have names. Whoever turns their `back` has the hands beyond the body, or on it with `over`.
"""
from contextlib import nullcontext

import figures.hair as locks
import figures.head as head
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import limb as finger, ribbon

STAND, KNEEL, SQUAT = 'stand', 'kneel', 'squat'
DROP = {STAND: 0, KNEEL: 640, SQUAT: 560}  # how much lower the hips are
SHADE, EDGE = '#150f2c', '#ffd89a'  # by night shadows are blue, and what faces a lamp is golden


def volume(p, size, dark=0.6, light=0.62):
    return relief(p, min(size, 120), dark, light, SHADE, EDGE)


def hand(p, x, y, a, skin, how='open', thumb=1):
    """a: where the arm points, in radians; thumb: 1 above, -1 below"""
    shade = mix(skin, '#8a3c30', 0.5)
    with p.group(tf=f'translate({x:.0f},{y:.0f}) rotate({math.degrees(a):.0f}) scale(1,{thumb})'):
        if how == 'open':
            fingers = [[(56, -30, 30), (104, -42, 30), (142, -48, 24)], [(62, -10, 30), (116, -12, 31), (160, -14, 24)], [(60, 12, 30), (112, 18, 30), (150, 22, 24)], [(52, 30, 28), (94, 42, 27), (122, 52, 22)]]
            thumbs = [(14, -26, 36), (44, -66, 33), (78, -90, 26)]
        elif how == 'point':
            fingers = [[(60, -26, 32), (112, -34, 31), (168, -38, 23)], [(70, -4, 32), (98, 0, 33), (88, 22, 28)], [(64, 16, 30), (90, 22, 31), (80, 38, 26)], [(50, 34, 28), (74, 40, 28), (64, 52, 24)]]
            thumbs = [(14, -20, 36), (54, -30, 33), (82, -12, 27)]
        else:  # closed around something
            fingers = [[(56, -32, 32), (96, -34, 34), (98, -8, 30), (70, -2, 26)], [(60, -10, 32), (102, -8, 34), (100, 16, 30), (72, 20, 26)], [(58, 14, 31), (96, 18, 33), (92, 38, 29), (66, 40, 25)], [(46, 34, 28), (78, 40, 29), (74, 56, 25), (54, 54, 22)]]
            thumbs = [(10, -28, 36), (48, -58, 34), (88, -48, 28)]
        with volume(p, 56, 0.5, 0.5):
            p.path(smooth([(-18, -32), (30, -42), (66, -38), (78, 0), (64, 42), (24, 42), (-18, 32)], True), skin)
            for f in fingers:
                p.path(finger(f), skin)
        for f in fingers[1:]:  # between them
            (u, v, w), (u2, v2, _) = f[0], f[1]
            p.line(f'M{u} {v-w/2:.0f}L{u2} {v2-w/2:.0f}', shade, 5, 0.55)
        with volume(p, 34, 0.5, 0.5):
            p.path(finger(thumbs), skin)


def arm(elbow, wrist, how='open', thumb=1, turn=0, cuff=0.66, over=False, holds=None):
    """turn: how many degrees the hand is bent; cuff: how far the sleeve reaches; over: in front of the face, or the far one in front of the body; holds: paints what the hand holds, at 0, 0"""
    return dict(elbow=elbow, wrist=wrist, how=how, thumb=thumb, turn=turn, cuff=cuff, over=over, holds=holds)


ON_HIP, FAR_ON_HIP = arm((390, -1010), (214, -846), 'hold', turn=30), arm((-370, -1010), (-200, -846), 'hold')
CROSSED, FAR_CROSSED = arm((280, -900), (-70, -980), 'hold'), arm((-270, -890), (60, -930), 'open', over=True)
WHISPER = arm((340, -1010), (290, -1290), 'open', turn=-30, over=True)  # a hand beside the mouth
GIGGLE = arm((330, -1010), (186, -1262), 'open', turn=-34, over=True)  # and before it
CHIN = arm((300, -930), (150, -1200), 'hold', over=True)


def paint_arms(p, layer, far, near, back, drop):
    """those of a layer: 0 lies behind the body, 1 in front of it, 2 in front of the face. far, near: how the arm is, its shoulder and its colours"""
    for side, (how, shoulder, *colours) in enumerate((far, near)):
        if how and layer == how['over'] + (0 if back else side):
            paint_arm(p, shoulder, how, *colours, drop)


def paint_arm(p, shoulder, how, skin, c, lining, drop):
    (ex, ey), (wx, wy) = how['elbow'], how['wrist']
    a = math.atan2(wy - ey, wx - ex)
    with volume(p, 70):
        p.path(finger([(ex, ey, 88), ((ex + wx) / 2, (ey + wy) / 2, 78), (wx, wy, 58)]), skin)
    if how['holds']:
        with p.group(tf=f'translate({wx + math.cos(a) * 62:.0f},{wy + math.sin(a) * 62:.0f})'):
            how['holds'](p)
    hand(p, wx, wy, a + math.radians(how['turn']), skin, how['how'], how['thumb'])
    k = how['cuff']
    cx, cy = ex + (wx - ex) * k, ey + (wy - ey) * k
    nx, ny = -math.sin(a) * 74, math.cos(a) * 74
    if ny < 0:
        nx, ny = -nx, -ny
    low = (cx + nx * 1.1, cy + ny + drop), (ex + nx * 0.9, ey + 80 + drop * 0.8)
    mouth = smooth([(cx - nx, cy - ny), (cx + nx * 0.2 + math.cos(a) * 16, cy), low[0], (cx + nx * 0.4 - math.cos(a) * 30, cy + drop * 0.4)], True)
    p.path(mouth, dk(lining, 0.35))
    (sx, sy) = shoulder
    with volume(p, 130):
        p.path(ribbon([(sx, sy, 140), ((sx + ex) / 2, (sy + ey) / 2, 146), (ex, ey, 150), (cx, cy, 148)]), c)
        p.path(oval(sx, sy, 70, 70), c)
        p.path(smooth([(cx - nx * 0.4, cy - ny * 0.4), (cx + nx, cy + ny), low[0], ((low[0][0] + low[1][0]) / 2, (low[0][1] + low[1][1]) / 2 + 22), low[1], (ex - nx * 0.2, ey)], True), c)
    p.line(poly([(cx - nx * 0.98, cy - ny * 0.98), (cx + nx, cy + ny), low[0]], False), lining, 15, 0.95)
    soft(p, ribbon([(ex, ey - 20, 4), ((ex + cx) / 2, (ey + cy) / 2 + 40, 20), (low[1][0] + 20, low[1][1] - 20, 6)]), dk(c, 0.7), 0.4, 4)


def lower(p, pose, robe, hem, skin, trousers):
    """what is below the sash; 0, 0 is the ground"""
    if pose == STAND:
        with volume(p, 60):
            for x in (-92, 96):
                p.path(ribbon([(x, -220, 96), (x, -90, 90), (x + 4, -50, 78)]), trousers)
                bar(p, [(x - 22, -24, 56), (x + 64, -20, 50)], '#4a2a30')
        d = smooth([(-170, -820), (170, -820), (206, -560), (236, -300), (226, -170), (60, -150), (-60, -158), (-228, -170), (-236, -320), (-204, -560)], True)
    elif pose == KNEEL:
        d = smooth([(-170, -180), (170, -190), (262, -170), (316, -90), (300, -10), (120, 10), (-120, 10), (-290, -6), (-310, -90), (-250, -170)], True)
    else:  # squatting, seen from the side: knees up
        with volume(p, 60):
            for x in (-40, 70):
                bar(p, [(x - 30, -22, 56), (x + 66, -20, 50)], '#4a2a30')
        d = smooth([(-190, -260), (-60, -330), (120, -340), (270, -330), (316, -250), (260, -150), (190, -60), (20, -30), (-130, -40), (-230, -120)], True)
    with volume(p, 260 if pose == STAND else 170):
        p.path(d, p.lin((0, lt(robe, 0.06)), (1, dk(robe, 0.14))))
        with p.group(clip=d):
            if pose == STAND:
                p.line('M-250 -184Q0 -140 250 -184', hem, 34)
                for u, w in ((-150, 24), (-60, 30), (40, 26), (130, 26)):
                    soft(p, ribbon([(u * 0.7, -790, 4), (u, -480, w), (u * 1.25, -150, w * 1.5)]), dk(robe, 0.7), 0.45, 4)
                p.path(ribbon([(40, -820, 10), (70, -500, 20), (60, -150, 30)]), dk(robe, 0.3), 'opacity=".7"')
            elif pose == KNEEL:
                for s in (-1, 1):
                    soft(p, ribbon([(s * 20, -170, 6), (s * 120, -100, 26), (s * 280, -60, 8)]), dk(robe, 0.7), 0.5, 4)
                soft(p, ribbon([(0, -180, 8), (6, -80, 30), (0, 20, 14)]), dk(robe, 0.7), 0.6, 4)
                p.line('M-300 -20Q-150 16 0 6Q150 16 310 -24', hem, 22)
            else:
                soft(p, ribbon([(-100, -290, 6), (60, -200, 34), (230, -200, 10)]), dk(robe, 0.7), 0.5, 4)
                soft(p, ribbon([(-160, -120, 6), (20, -130, 26), (200, -90, 10)]), dk(robe, 0.7), 0.4, 4)
    p.texture(d, 'cloth', 0.25)


def torso(p, robe, collar, sash, skin, under_robe, back=False):
    d = smooth([(-64, -1322), (74, -1322), (160, -1280), (186, -1180), (172, -1000), (178, -820), (0, -800), (-176, -820), (-168, -1000), (-178, -1180), (-152, -1280)], True)
    with volume(p, 260):
        p.path(d, robe)
        with p.group(clip=d):
            for pts, w in (([(-120, -1240), (-80, -1060), (-60, -900)], 30), ([(140, -1220), (110, -1060), (90, -900)], 30), ([(-20, -1080), (0, -980), (-10, -880)], 20)):
                soft(p, ribbon([(x, y, w * (0.3, 1, 0.5)[k]) for k, (x, y) in enumerate(pts)]), dk(robe, 0.7), 0.42, 4)
    if back:
        p.line('M10 -1290Q16 -1080 6 -900', dk(robe, 0.5), 8, 0.6)
        with volume(p, 34):
            p.path(ribbon([(-76, -1316, 36), (8, -1284, 50), (92, -1316, 36)]), collar)
    else:
        p.path(smooth([(-52, -1340), (82, -1340), (66, -1250), (26, -1170), (-20, -1240)], True), mix(skin, '#8a3c30', 0.25))
        p.path(poly(((-50, -1330), (-18, -1240), (40, -1180), (14, -1150), (-70, -1260))), under_robe)
        with volume(p, 34):
            p.path(ribbon([(-56, -1336, 40), (-40, -1262, 46), (30, -1140, 46), (72, -1060, 30)]), collar)
            p.path(ribbon([(84, -1336, 40), (70, -1240, 46), (0, -1110, 46), (-70, -950, 44), (-90, -880, 40)]), collar)
    belt = ribbon([(-180, -862, 112), (0, -846, 124), (180, -862, 112)])
    with volume(p, 90):
        p.path(belt, sash)
    p.line('M-180 -872Q0 -850 180 -872', lt(sash, 0.5), 12, 0.7)
    if back:  # its knot
        with volume(p, 70):
            p.path(smooth([(0, -850), (-110, -930), (-150, -850), (-110, -780), (0, -840), (110, -780), (150, -850), (110, -930)], True), sash)
            p.path(ribbon([(-10, -840, 50), (-40, -740, 60), (-56, -640, 70)]) + ribbon([(10, -840, 50), (40, -730, 60), (50, -610, 70)]), sash)
            p.path(oval(0, -850, 36, 40), lt(sash, 0.15))
    p.texture(d, 'cloth', 0.22)


def paint_head(p, look, mood, nod, gaze, back=False):
    skin, hair = look['skin'], look['hair']
    behind, front = (None if back else getattr(locks, look['style'] + part, None) for part in ('_back', '_front'))
    size = look.get('head', 1.0)
    with p.group(tf=f'translate(10,-1306) rotate({nod}) translate(-24,{-196 * size:.0f}) scale({0.94 * size})'):
        p.below = []
        if behind:
            behind(p, hair)
        with volume(p, 90):
            bar(p, [(-6, 150, 118), (18, 200, 124), (30, 250, 130)], mix(skin, '#8a3c30', 0.16))
        p.below = []
        if back:
            locks.behind(p, skin, hair, look['style'])
        else:
            head.face(p, skin, hair, mood=mood, look=gaze, **look.get('face', {}))
        if front:
            front(p, hair)
        if look.get('hat'):
            with p.group(tf='translate(20,0) scale(-1,1)', clip=box(-600, -700, 1200, 830)) if back else nullcontext():  # what ties it lies in front
                look['hat'](p)


def person(p, x, y, s, look, pose=STAND, near=None, far=None, mood='smile', nod=0, lean=0, gaze=(-0.05, 0.06), flip=False, sleeve=110, turn=0, back=False):
    """lean: how far the upper part bends forward; turn: all of it, for who falls or floats; back: seen from behind"""
    robe, skin = look['robe'], look['skin']
    collar, sash, lining = look.get('collar', '#f4e6cc'), look.get('sash', '#8a3a4a'), look.get('lining', look.get('collar', '#f4e6cc'))
    with p.group(tf=f'translate({x:.0f},{y:.0f}) scale({-s if flip else s},{s}) rotate({turn})'):
        drop = DROP[pose]
        tf = f'translate(0,{drop}) rotate({lean} 0 -800)'
        arms = lambda layer: paint_arms(p, layer, (far, (-104, -1216), mix(skin, '#6a4450', 0.2), mix(dk(robe, 0.2), '#3a3060', 0.2), lining), (near, (126, -1212), skin, robe, lining), back, sleeve)
        with p.group(tf=tf):
            arms(0)
        if pose == SQUAT:
            with p.group(tf=tf):
                torso(p, robe, collar, sash, skin, look.get('under', '#e8dcc8'), back)
        lower(p, pose, robe, look.get('hem', collar), skin, look.get('trousers', '#4a4468'))
        with p.group(tf=tf):
            if pose != SQUAT:
                torso(p, robe, collar, sash, skin, look.get('under', '#e8dcc8'), back)
            arms(1)
            paint_head(p, look, mood, nod, gaze, back)
            arms(2)


def straw_hat(p, c='#dcb46a'):
    """wide and pointed, tied under the chin"""
    d = smooth([(-420, -60), (-300, -190), (-60, -380), (20, -420), (100, -380), (330, -190), (440, -60), (250, -20), (10, -6), (-240, -20)], True)
    with volume(p, 200):
        p.path(d, c)
    with p.group(clip=d):
        for k in range(-9, 10):
            p.line(f'M20 -420L{20+k*52} 10', dk(c, 0.45), 5, 0.4)
        for k in range(1, 7):
            p.line(f'M{20-k*72} {-420+k*58}Q{20} {-400+k*70} {20+k*72} {-420+k*58}', dk(c, 0.5), 6, 0.45)
    p.line('M-200 -30Q-190 160 40 292M230 -30Q240 160 120 284', '#a8443c', 12, 0.9)


def headscarf(c):
    def paint(p):
        with volume(p, 240):
            p.path(smooth([(-236, 20), (-262, -150), (-190, -310), (0, -370), (190, -326), (276, -200), (256, -70), (120, -150), (-60, -160), (-170, -90)], True), c)
            p.path(smooth([(-236, 0), (-290, 60), (-340, 130), (-300, 150), (-236, 90)], True), c)
        for k in range(6):
            p.path(oval(-170 + k * 72, -250 - 36 * math.sin(k * 0.63), 15, 15), lt(c, 0.7), 'opacity=".85"')
    return paint


def soft_cap(c, rim='#e0b04e'):
    """of a craftsman, folded at the rim"""
    def paint(p):
        with volume(p, 220):
            p.path(smooth([(-226, -110), (-236, -250), (-150, -356), (30, -392), (190, -350), (262, -230), (250, -110), (20, -150)], True), c)
        with volume(p, 60):
            p.path(ribbon([(-238, -84, 70), (-100, -150, 84), (110, -152, 84), (258, -92, 70)]), rim)
    return paint


def long_beard(c):
    """a thin one that reaches the chest"""
    def paint(p):
        with volume(p, 70, 0.5, 0.6):
            p.path(smooth([(20, 262), (82, 246), (150, 260), (146, 330), (120, 430), (76, 520), (44, 430), (22, 340)], True), c)
        for k in range(6):
            p.line(f'M{40+k*18} 276Q{44+k*15} 380 {68+k*4} 492', (dk(c, 0.3), lt(c, 0.5))[k % 2], 6, 0.6)
        head.moustache(c)(p)
    return paint


LOOKS = {
    'master': dict(skin='#e2b08a', hair='#d8d2d4', style='bald', robe='#3f5a7c', collar='#d8c49c', sash='#7a3440', trousers='#3c3a58',
                   face=dict(lashes=0, brows=26, age=1, nose=1.5, eyes=0.86, narrow=0.86, iris='#4a3a30', brow_colour='#e6e0de', scalp=False, extra=long_beard('#ece6e2'), outline=head.shape(0.98, 10, 1.02, head.LONG))),
    'girl': dict(skin='#f4cda8', hair='#2a2030', style='bob', robe='#e0783c', collar='#fbeccb', sash='#a8304a', head=1.2, face=dict(lashes=0.7, iris='#4a2f28', blush=0.6, eyes=1.12, nose=0.8, brows=14, outline=head.shape(1.04, -20, 1.06))),
    'boatman': dict(skin='#b9805a', hair='#2a2024', style='crop', robe='#4a6a74', collar='#c9b48c', sash='#c9853c', hat=straw_hat, face=dict(lashes=0.1, brows=24, nose=1.35, iris='#4a3220', blush=0.3, extra=head.moustache('#2a2024'), outline=head.shape(1.04, 12, 1.0, head.BROAD))),
    'seller': dict(skin='#e8b890', hair='#3a2a30', style='bun', robe='#8a4a78', collar='#f4d8a0', sash='#2f7f7c', hat=headscarf('#d8564a'), face=dict(lashes=0.9, iris='#5a3a28', lips='#c04a50', blush=0.5, nose=1.0, brows=16)),
}


def cat(p, x, y, s, pose='sit'):
    """the lantern maker's, black, with a red paw. 'sit': it can't imagine who has done this; 'afloat': it holds on to what is in front of it"""
    c, white = '#40384e', '#fff0dc'
    with p.group(tf=f'translate({x},{y}) scale({s})'):
        p.path(oval(20, 0, 200, 22), '#160c20', 'opacity=".55" filter="url(#b10)"')
        with volume(p, 40):
            p.path(ribbon([(-70, -34, 52), (-180, -20, 46), (-236, -60, 42), (-236, -130, 36), (-196, -168, 26), (-170, -150, 8)]), c)
        with volume(p, 190):
            p.path(smooth([(-122, -20), (-118, -110), (-78, -206), (0, -240), (70, -200), (116, -106), (124, -20), (0, 4)], True), c)
        soft(p, oval(4, -140, 40, 62), white, 0.95, 4)
        if pose == 'sit':
            for u in (-92, 92):
                with volume(p, 50):
                    p.path(oval(u, -18, 54, 25), c)
            with volume(p, 50):
                bar(p, [(-34, -130, 62), (-36, -60, 48), (-38, -18, 54)], c)
            for k in range(3):
                p.line(f'M{-52+k*13} -12v11', '#1c1428', 3.5, 0.8)
            with volume(p, 50):  # the paw in question
                bar(p, [(44, -136, 62), (104, -128, 48), (140, -166, 46)], c)
            with volume(p, 46):
                p.path(finger([(128, -152, 50), (148, -180, 60), (156, -200, 58)]), '#d22f26')
            for u, v in ((134, -214), (156, -222), (176, -206)):
                p.path(oval(u, v, 10, 12), '#f2685a')
        for side in (-1, 1):
            with volume(p, 36):
                p.path(poly(((side * 100, -300), (side * 112, -424), (side * 14, -360))), c)
            p.path(poly(((side * 86, -322), (side * 98, -394), (side * 38, -358))), '#c8748a')
        with volume(p, 170):
            p.path(smooth([(-128, -274), (-108, -350), (0, -378), (108, -350), (128, -274), (84, -204), (0, -186), (-84, -204)], True), c)
        soft(p, oval(0, -232, 56, 36), white, 0.95, 4)
        for side in (-1, 1):
            p.path(oval(side * 52, -286, 33, 35), '#fff6c8')
            p.path(oval(side * 50 + 8, -290, 28, 31), '#e8a82c')
            p.path(oval(side * 50 + 12, -292, 17, 25), '#1c1018')
            p.path(oval(side * 50 + 4, -304, 8, 8), '#ffffff')
            for j in (-10, 4, 18):
                p.line(f'M{side*38} {-236+j*.4:.0f}l{side*104} {j-14}', '#fff4e0', 3.5, 0.9)
        p.path(oval(0, -252, 13, 9), '#e0708a')
        p.line('M0 -246Q-2 -230 -22 -232M0 -246Q2 -230 22 -232', '#6a3a3a', 5)
