"""Costumes. Each fits everyone: the same outlines hang on the same joints, and the figure's build stretches them.

A costume gives body, pelvis, leg_close, leg_far and the sleeves body3 (near) and body2 (far); some add headdress1.
Never skin: a collar, a cuff, a sock leaves free what the person's own pictures show below it.
"""
from figures.brush import *

TORSO = [(-70, -1384), (-112, -1352), (-154, -1300), (-146, -1200), (-122, -1080), (-124, -960), (-128, -860), (0, -846), (130, -860), (126, -960),
         (118, -1080), (142, -1200), (140, -1300), (102, -1352), (68, -1384), (40, -1336), (4, -1322), (-36, -1336)]
HIPS = smooth([(-112, -1030), (0, -1040), (114, -1030), (132, -940), (138, -880), (122, -806), (74, -756), (0, -738), (-70, -756), (-118, -806), (-134, -880), (-128, -940)], True)
CROTCH = [([(8, -880), (6, -820), (4, -740)], 16), ([(-8, -800), (-50, -812), (-100, -850)], 15), ([(24, -800), (66, -812), (110, -850)], 15)]
AREAS = dict(body=(-300, -1480, 300, -720), pelvis=(-380, -1080, 380, 0), leg=(-160, -80, 200, 920), sleeve=(-190, -90, 190, 500), head=(-520, -900, 520, 160))
SHADOW = '#22182a'
UP = (-14, -306)  # from the pit of the throat to the middle of the skull


def torso(neck=0, hem=0, wide=1.0):
    """neck > 0: the collar comes higher; hem > 0: the cloth longer"""
    return smooth([(x * (wide if y > -1200 else 1), y - (neck if y < -1310 and abs(x) < 75 else 0) + (hem if y > -900 else 0)) for x, y in TORSO], True)


def over(p, d, c, size=60, drop=(4, 7), **kw):
    """a piece of cloth on another one"""
    soft(p, d, SHADOW, 6, 0.38, f'transform="translate({drop[0]},{drop[1]})"')
    fabric(p, d, c, size, **kw)


def sleeve_shape(length=392, wide=1.0, flare=0):
    P = [(0, -44, 50), (0, -18, 92), (0, 50, 100), (2, 140, 92), (2, 220, 88), (2, 300, 82), (3, 380, 78)]
    return ribbon([(x, y, w * wide + flare * max(0, y / length) ** 2) for x, y, w in P if y < length - 20] + [(4, length, 82 * wide + flare)])


def sleeve(p, c, length=392, wide=1.0, cuff=None, flare=0, rough=0.35, paint=None):
    F = [([(-46, 160), (-16, 188), (20, 192)], 14), ([(46, 196), (16, 224), (-20, 226)], 14), ([(-44, 244), (-16, 260), (10, 262)], 11),
         ([(42, 318), (10, 342), (-24, 340)], 11), ([(-40, 40), (-24, 96), (-26, 140)], 13)]
    d = sleeve_shape(length, wide, flare)
    p.path(d, c)
    if paint:
        paint(p, d)
    fabric(p, d, c, 100, F, rough=rough, base=not paint)
    if cuff:
        w = 82 * wide + flare
        over(p, ribbon([(4, length - 30, w + 8), (4, length - 12, w + 12), (4, length + 4, w + 8)]), cuff, 50, rough=rough)


def trouser(p, c, length=770, wide=1.0, cuff=None, rough=0.35):
    d = ribbon([(x, y, w * wide) for x, y, w in ((0, -50, 120), (0, 0, 142), (4, 120, 140), (6, 260, 122), (8, 400, 110), (4, 540, 108), (0, 680, 104), (0, length, 108))])
    F = [([(-60, 352), (-24, 384), (26, 396)], 17), ([(62, 404), (26, 440), (-14, 446)], 17), ([(-58, 470), (-30, 484), (0, 486)], 13),
         ([(-54, 640), (-14, 672), (34, 676)], 15), ([(56, 690), (14, 722), (-36, 718)], 14), ([(50, 30), (26, 110), (30, 230)], 18)]
    fabric(p, d, c, 130, F, rough=rough)
    if cuff:
        over(p, ribbon([(0, length - 44, 112 * wide), (0, length - 8, 118 * wide), (0, length + 2, 114 * wide)]), cuff, 50, rough=rough)


def shoe(p, c='#8a4f34', sole='#e9dcc6', high=60, laces=True):
    """points to the right; the ground is at 890"""
    top = 844 - high
    d = smooth([(-50, top), (0, top + 6), (46, top), (54, 812), (92, 830), (122, 856), (118, 878), (20, 882), (-52, 878), (-60, 846), (-54, 812)], True)
    form(p, d, c, 90)
    form(p, smooth([(-62, 868), (0, 872), (116, 866), (126, 878), (112, 890), (0, 891), (-56, 890), (-66, 880)], True), sole, 26)
    soft(p, oval(86, 846, 18, 8), lt(c, 0.85), 4, 0.6, 'transform="rotate(28 86 846)"')
    if laces:
        for x, y in ((40, 808), (54, 820), (68, 831)):
            p.line(f'M{x-12} {y+7}Q{x} {y-6} {x+14} {y-2}', '#f7efe0', 6, 0.95)


def sides(out, name, area, paint):
    """both limbs: the far one darker"""
    for key, far in name:
        p = out[key] = Pic(AREAS[area], 4 + far)
        paint(p, (lambda c: dk(c, 0.13)) if far else (lambda c: c))


LEGS = (('leg_close', 0), ('leg_far', 1))
SLEEVES = (('body3', 0), ('body2', 1))


def stripes(c, step=34, bow=10):
    def paint(p, d):
        with p.group(clip=d):
            for y in range(-1400, 900, step):
                p.line(f'M-260 {y}Q0 {y+bow*2} 260 {y}', c, step * 0.36, 0.85)
    return paint


def gardener():
    shirt, denim, red = '#f3e6cd', '#54789c', '#c65a4e'
    out = {}
    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso()
    p.path(d, shirt)
    stripes(red)(p, d)
    fabric(p, d, shirt, 230, [([(-130, -1240), (-112, -1190), (-118, -1140)], 14), ([(126, -1240), (108, -1190), (112, -1140)], 14)], base=False)
    bib = smooth([(-84, -1232), (0, -1222), (92, -1232), (100, -1160), (122, -1060), (131, -960), (130, -840), (0, -826), (-130, -840), (-130, -960), (-124, -1060), (-94, -1160)], True)
    over(p, bib, denim, 240, folds=[([(-108, -1010), (-60, -986), (-14, -990)], 14), ([(112, -1000), (70, -980), (30, -984)], 14), ([(-118, -950), (-70, -926), (-26, -932)], 13)], rough=0.6)
    with p.group(clip=d):
        for a in ([(-66, -1216), (-84, -1290), (-90, -1400)], [(74, -1216), (88, -1290), (84, -1400)]):
            over(p, ribbon([(x, y, 30) for x, y in a]), denim, 34, rough=0.6)
    for x in (-66, 74):
        form(p, oval(x, -1208, 13, 13), '#e0b04c', 22)
    over(p, smooth([(-46, -1164), (4, -1160), (56, -1164), (52, -1092), (4, -1076), (-42, -1092)], True), lt(denim, 0.06), 70, rough=0.6)
    for line in ('M-40 -1150Q4 -1146 50 -1150', 'M-76 -1218Q4 -1208 84 -1218'):
        p.line(line, '#e8c98a', 3, 0.8, 'stroke-dasharray="9 6"')
    melt(p, -930, -880)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    fabric(p, HIPS, denim, 260, CROTCH, rough=0.6)
    melt(p, -826, -752)
    sides(out, LEGS, 'leg', lambda p, far: (shoe(p, far('#c8503c'), high=90, laces=False), trouser(p, far(denim), 780, cuff=far(lt(denim, 0.35)), rough=0.6)))
    sides(out, SLEEVES, 'sleeve', lambda p, far: sleeve(p, far(shirt), cuff=far(red), paint=stripes(far(red), bow=8)))
    return out


def detective():
    """a trench coat, a scarf, and a hat that hides the hair"""
    coat, plaid = '#c49a63', '#a8403a'
    out = {}
    p = out['body'] = Pic(AREAS['body'], 2)
    fabric(p, torso(), coat, 240, [([(-128, -1060), (-80, -1040), (-30, -1050)], 14), ([(126, -1070), (84, -1046), (40, -1052)], 14), ([(-126, -1230), (-104, -1180), (-112, -1130)], 14)], rough=0.45)
    p.line('M20 -1300Q34 -1150 26 -840', dk(coat, 0.5), 5, 0.7)
    soft(p, ribbon([(34, -1300, 12), (46, -1150, 14), (38, -840, 12)]), lt(coat, 0.6), 4, 0.5)
    for s, pts in ((-1, [(-74, -1370), (-20, -1300), (18, -1230), (-36, -1200), (-92, -1240), (-116, -1330)]), (1, [(74, -1370), (48, -1300), (24, -1230), (64, -1206), (108, -1246), (112, -1330)])):
        over(p, smooth(pts, True), lt(coat, 0.08), 80, rough=0.45)
    belt = smooth([(-124, -1064), (0, -1046), (122, -1064), (126, -1016), (0, -996), (-128, -1014)], True)
    over(p, belt, dk(coat, 0.16), 46, rough=0.45)
    form(p, box(4, -1060, 56, 58, 9), '#d9b25a', 26)
    over(p, box(16, -1048, 32, 34, 5), dk(coat, 0.2), 20, drop=(1, 2))
    for y in (-1170, -1110):
        for x in (-42, 76):
            form(p, oval(x, y, 12, 12), '#6b4229', 20)
    tartan = pattern(p, 44, 44, '<path d="M0 0h44v44h-44Z" fill="#b9463f"/><path d="M0 8h44v12h-44Z" fill="#2d3f5a" opacity=".55"/><path d="M8 0h12v44h-12Z" fill="#2d3f5a" opacity=".55"/>'
                     '<path d="M0 32h44v3h-44Z M32 0h3v44h-3Z" fill="#f2dfae" opacity=".85"/>', 18)
    for d in (smooth([(40, -1340), (96, -1336), (100, -1200), (112, -1110), (62, -1100), (44, -1210)], True), smooth([(-92, -1392), (-40, -1404), (0, -1388), (50, -1400), (90, -1388), (106, -1350), (80, -1306), (10, -1290), (-70, -1304), (-110, -1346)], True)):
        soft(p, d, SHADOW, 7, 0.45, 'transform="translate(4,8)"')
        p.path(d, tartan)
        fabric(p, d, plaid, 80, [([(-80, -1350), (-20, -1326), (50, -1330)], 14), ([(90, -1370), (50, -1346), (0, -1346)], 12)], base=False)
    melt(p, -940, -880)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    skirt = smooth([(-118, -1040), (0, -1050), (118, -1040), (140, -900), (168, -690), (190, -470), (60, -446), (34, -460), (0, -442), (-100, -446), (-184, -470), (-164, -690), (-138, -900)], True)
    fabric(p, skirt, coat, 320, [([(-70, -940), (-96, -720), (-110, -470)], 26), ([(84, -940), (110, -720), (124, -480)], 26), ([(-10, -900), (-20, -700), (-30, -470)], 20)], rough=0.45)
    p.line('M26 -1040Q30 -760 34 -462', dk(coat, 0.5), 5, 0.7)
    for x, s in ((-104, -1), (78, 1)):
        over(p, poly(((x, -860), (x + 58, -868 + 10 * s), (x + 62, -836 + 10 * s), (x + 2, -828))), lt(coat, 0.05), 30)
    sides(out, LEGS, 'leg', lambda p, far: (shoe(p, far('#6b3f2a'), '#3f2a22'), trouser(p, far('#4d5566'), 800)))
    sides(out, SLEEVES, 'sleeve', lambda p, far: sleeve(p, far(coat), 396, 1.08, cuff=far(dk(coat, 0.12)), rough=0.45))
    p = out['headdress1'] = Pic(AREAS['head'], 8)
    with p.group(move=UP):
        hat(p, '#8a6a48', '#a8403a')
    return out


def hat(p, c, band):
    """a felt hat that sits down to the brows"""
    crown = smooth([(-214, -150), (-218, -260), (-168, -376), (-60, -398), (30, -372), (110, -400), (200, -366), (236, -250), (238, -150), (20, -110)], True)
    p.path(smooth([(-318, -112), (-240, -176), (30, -206), (270, -166), (330, -98), (30, -70)], True), dk(c, 0.5))
    fabric(p, crown, c, 330, [([(-30, -390), (20, -340), (60, -392)], 30)], rough=0.6)
    fabric(p, smooth([(-219, -236), (10, -206), (240, -236), (244, -140), (20, -90), (-220, -138)], True), band, 60)
    brim = smooth([(-336, -118), (-290, -140), (-214, -160), (-90, -142), (30, -136), (160, -142), (238, -160), (300, -136), (350, -104), (270, -74), (150, -66), (20, -66), (-120, -64), (-260, -78)], True)
    soft(p, brim, SHADOW, 9, 0.4, 'transform="translate(0,-9)"')
    fabric(p, brim, c, 110, rough=0.6)


def winter():
    """a knitted pullover with a band of snow, and a bobble hat"""
    wool, navy, cream = '#b9403f', '#33445f', '#f4ead6'
    out = {}
    stitch = '<path d="M1 0Q3 7 8 10M15 0Q13 7 8 10" stroke="#fff" stroke-width="2.6" fill="none" opacity=".30"/><path d="M3 2Q5 9 8 12M13 2Q11 9 8 12" stroke="#200a14" stroke-width="2" fill="none" opacity=".34"/>'

    def knit(p, d):
        p.path(d, pattern(p, 16, 13, stitch))

    def snow(p, d, y, n=1.0):
        """a band of stars between two rows of dots"""
        with p.group(clip=d):
            p.path(f'M-300 {y-46}Q0 {y-26} 300 {y-46}V{y+46}Q0 {y+66} -300 {y+46}Z', cream)
            for x in range(-260, 280, 52):
                b = y + 20 * (1 - (x / 300) ** 2)
                for a in range(6):
                    t = math.pi * a / 3
                    p.line(f'M{x} {b:.0f}l{math.sin(t)*19:.1f} {math.cos(t)*19:.1f}', navy, 6)
                p.path(oval(x + 26, b - 24, 4, 4) + oval(x + 26, b + 24, 4, 4) + oval(x + 26, b, 6, 6), wool)
            for s in (-52, 52):
                p.line(f'M-300 {y+s}Q0 {y+s+20} 300 {y+s}', navy, 7)

    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso(neck=6, hem=30, wide=1.08)
    p.path(d, wool)
    snow(p, d, -1180)
    knit(p, d)
    fabric(p, d, wool, 260, [([(-128, -1010), (-76, -984), (-20, -988)], 18), ([(128, -1020), (84, -994), (30, -996)], 18), ([(-132, -940), (-70, -916), (0, -922)], 16)], base=False, texture=None)
    for d in (smooth([(-140, -872), (0, -856), (142, -872), (136, -812), (0, -796), (-134, -812)], True), smooth([(-80, -1396), (-40, -1352), (4, -1338), (44, -1352), (80, -1396), (98, -1350), (50, -1300), (4, -1290), (-44, -1300), (-100, -1350)], True)):
        soft(p, d, SHADOW, 6, 0.4, 'transform="translate(2,7)"')
        p.path(d, dk(wool, 0.1))
        p.path(d, pattern(p, 15, 40, '<path d="M4 0V40" stroke="#fff" stroke-width="4" opacity=".25"/><path d="M11 0V40" stroke="#200a14" stroke-width="4" opacity=".35"/>'))
        form(p, d, wool, 60, base=False)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    cord = '#6f6a4c'
    rib = lambda p, d: p.path(d, pattern(p, 11, 40, '<path d="M3 0V40" stroke="#fff" stroke-width="3" opacity=".14"/><path d="M8 0V40" stroke="#100a14" stroke-width="3" opacity=".22"/>'))
    fabric(p, HIPS, cord, 260, CROTCH)
    rib(p, HIPS)
    melt(p, -826, -752)

    def leg(p, far):
        trouser(p, far(cord), 740)
        rib(p, ribbon([(0, -50, 120), (0, 0, 142), (4, 120, 140), (6, 260, 122), (8, 400, 110), (4, 540, 108), (0, 680, 104), (0, 740, 108)]))
        shoe(p, far('#94592f'), '#3f2a22', high=130)
        over(p, ribbon([(0, 690, 116), (0, 712, 128), (0, 736, 118)]), far(cream), 50, rough=0.9)
    sides(out, LEGS, 'leg', leg)

    def arm(p, far):
        d = sleeve_shape(394, 1.12)
        sleeve(p, far(wool), 394, 1.12, cuff=far(dk(wool, 0.1)), paint=lambda p, d: (snow(p, d, 110), knit(p, d)))
    sides(out, SLEEVES, 'sleeve', arm)
    p = out['headdress1'] = Pic(AREAS['head'], 8)
    with p.group(move=(-14, -332)):
        d = smooth([(-248, -90), (-262, -220), (-170, -350), (20, -392), (200, -350), (276, -220), (262, -90), (20, -60)], True)
        p.path(d, navy)
        knit(p, d)
        snow(p, d, -240)
        knit(p, d)
        form(p, d, navy, 420, base=False)
        brim = smooth([(-262, -146), (-120, -120), (20, -112), (160, -120), (274, -146), (284, -80), (262, -40), (130, -26), (20, -22), (-120, -26), (-250, -40), (-272, -90)], True)
        soft(p, brim, SHADOW, 10, 0.5, 'transform="translate(4,14)"')
        p.path(brim, wool)
        p.path(brim, pattern(p, 22, 60, '<path d="M6 0V60" stroke="#fff" stroke-width="6" opacity=".25"/><path d="M17 0V60" stroke="#200a14" stroke-width="6" opacity=".35"/>'))
        form(p, brim, wool, 100, base=False)
        soft(p, oval(10, -400, 88, 80), SHADOW, 9, 0.4, 'transform="translate(4,12)"')
        form(p, oval(10, -410, 84, 80), cream, 150)
        for k in range(260):
            a, q = p.r.uniform(0, 6.28), p.r.random() ** 0.5
            x, y = 10 + math.cos(a) * q * 82, -410 + math.sin(a) * q * 78
            t = 0.55 - 0.32 * (math.cos(a) + math.sin(a)) * q + p.r.gauss(0, 0.12)
            p.line(f'M{x:.0f} {y:.0f}l{math.cos(a)*14:.0f} {math.sin(a)*14+4:.0f}', mix(dk(cream, 0.4), '#ffffff', min(1, max(0, t))), 5, 0.8)
    return out


def kimono():
    """a robe with waves and blossom, a broad sash, wide sleeves"""
    blue, sash = '#3f5f92', '#c9473f'
    out = {'stride': 0.42}

    def waves(p, d):
        arcs = ''.join(f'<circle cx="{x}" cy="{y}" r="{r}" fill="{f}" stroke="#e9eef2" stroke-width="2.4" stroke-opacity=".55"/>'
                       for x, y in ((0, 52), (64, 52), (32, 34), (0, 16), (64, 16), (32, -2)) for r, f in ((30, blue), (20, 'none'), (10, 'none')))
        p.path(d, pattern(p, 64, 36, arcs))

    def blossoms(p, d, places):
        with p.group(clip=d):
            for x, y, s in places:
                for k in range(5):
                    a = k * 1.2566 + x
                    p.path(oval(x + math.cos(a) * s * 0.55, y + math.sin(a) * s * 0.55, s * 0.46, s * 0.46), p.rad((0, '#f08fa4'), (1, '#ffe4e6')))
                p.path(oval(x, y, s * 0.2, s * 0.2), '#f2c14a')

    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso(neck=-8)
    p.path(d, blue)
    waves(p, d)
    blossoms(p, d, [(-96, -1230, 26), (104, -1160, 24)])
    fabric(p, d, blue, 240, [([(-120, -1150), (-80, -1120), (-30, -1116)], 14)], base=False)
    for a, c in (([(74, -1380, 34), (66, -1320, 42), (8, -1220, 44), (-60, -1120, 42)], '#f4ead6'), ([(-78, -1380, 34), (-62, -1310, 42), (10, -1210, 46), (96, -1110, 44)], '#f4ead6')):
        over(p, ribbon(a), c, 46)
        over(p, ribbon([(x + (10 if x > 0 else -10), y + 18, w * 0.66) for x, y, w in a]), '#2c4470', 34)
    o = smooth([(-124, -1140), (0, -1124), (122, -1140), (122, -1060), (130, -960), (0, -940), (-130, -960), (-122, -1060)], True)
    over(p, o, sash, 240, folds=[([(-118, -1010), (-40, -990), (40, -992)], 14)])
    p.path(o, pattern(p, 46, 46, '<path d="M23 4L42 23L23 42L4 23Z" fill="none" stroke="#f2cf7a" stroke-width="3" opacity=".7"/><circle cx="23" cy="23" r="5" fill="#f2cf7a" opacity=".8"/>'))
    over(p, smooth([(-126, -1064), (0, -1046), (126, -1064), (128, -1038), (0, -1020), (-128, -1038)], True), '#f2cf7a', 26)
    melt(p, -955, -930)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    robe = smooth([(-118, -1040), (0, -1050), (118, -1040), (144, -900), (146, -560), (142, -260), (154, -70), (40, -54), (-60, -52), (-154, -66), (-144, -260), (-146, -560), (-140, -900)], True)
    p.path(robe, blue)
    waves(p, robe)
    blossoms(p, robe, [(-90, -230, 40), (-36, -150, 32), (-104, -120, 28), (92, -340, 36), (104, -720, 26), (-80, -640, 26), (76, -130, 30), (-20, -420, 24)])
    fabric(p, robe, blue, 320, [([(-60, -900), (-90, -600), (-84, -200)], 26), ([(100, -880), (112, -600), (104, -220)], 24)], base=False)
    edge = ribbon([(40, -980, 30), (26, -700, 32), (30, -360, 32), (40, -58, 32)])
    over(p, edge, '#2c4470', 34)

    def leg(p, far):
        trouser(p, far('#f4ead6'), 800, 0.8)
        shoe(p, far('#f7f1e4'), '#a8713f', laces=False)
        p.path(ribbon([(52, 826, 12), (84, 846, 13), (104, 866, 12)]), far(sash))
        p.path(ribbon([(20, 838, 8), (70, 838, 13), (84, 850, 12)]), far(sash))
    sides(out, LEGS, 'leg', leg)

    def arm(p, far):
        d = smooth([(-20, -44), (24, -44), (54, 10), (56, 130), (76, 300), (98, 372), (70, 396), (-40, 404), (-112, 380), (-96, 260), (-58, 120), (-52, 6)], True)
        p.path(d, far(blue))
        waves(p, d)
        blossoms(p, d, [(-46, 320, 30), (26, 250, 24), (30, 90, 20)])
        fabric(p, d, far(blue), 140, [([(-40, 180), (-30, 280), (-50, 380)], 18), ([(40, 180), (44, 270), (58, 380)], 16)], base=False)
        with p.group(clip=d):
            p.path(ribbon([(-120, 384, 22), (-40, 402, 22), (70, 394, 22), (110, 372, 22)]), '#f4ead6')
    sides(out, SLEEVES, 'sleeve', arm)
    return out


def holiday():
    """a short-sleeved shirt with leaves and flowers, light trousers: the arms are the person's own"""
    teal, sand = '#2f8f8c', '#e3d2ad'
    out = {}

    def jungle(p, d):
        with p.group(clip=d):
            for k, (x, y) in enumerate((x * 62 + y % 2 * 31 + p.r.uniform(-9, 9), y * 54 + p.r.uniform(-9, 9)) for y in range(-27, 10) for x in range(-4, 5)):
                if k % 3:
                    a = p.r.uniform(0, 6.28)
                    for t in (-0.7, 0, 0.7):
                        p.path(paint.leaf(x, y, 40, a + t, 0.28), mix('#1f5f56', '#a9d07a', p.r.random()), 'opacity=".85"')
                else:
                    paint.flower(p, x, y, 26, p.r.choice(('#f6a04d', '#f7e3c0', '#ef6f6a')), petals=5)

    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso(hem=24, wide=1.07)
    p.path(d, teal)
    jungle(p, d)
    fabric(p, d, teal, 250, [([(-130, -1000), (-76, -976), (-20, -982)], 16), ([(130, -1090), (84, -1064), (40, -1070)], 16)], base=False)
    p.line('M10 -1310Q18 -1100 14 -826', dk(teal, 0.5), 4, 0.7)
    for y in range(-1250, -840, 84):
        form(p, oval(22, y, 9, 9), '#f4ead6', 16)
    for pts in ([(-74, -1392), (-44, -1336), (4, -1300), (-32, -1262), (-84, -1290), (-104, -1350)], [(72, -1392), (46, -1336), (8, -1300), (44, -1264), (92, -1292), (104, -1350)]):
        over(p, smooth(pts, True), lt(teal, 0.1), 60)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    fabric(p, HIPS, sand, 260, CROTCH)
    melt(p, -826, -752)
    sides(out, LEGS, 'leg', lambda p, far: (shoe(p, far('#f4efe4'), '#c98a5a', laces=False), trouser(p, far(sand), 790)))
    sides(out, SLEEVES, 'sleeve', lambda p, far: sleeve(p, far(teal), 168, 1.12, flare=14, paint=jungle))
    return out


ALL = [holiday, gardener, detective, winter, kimono]
