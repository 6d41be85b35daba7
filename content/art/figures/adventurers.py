"""Costumes for those who go to sea, into the air or into the ring."""
from figures.brush import *
from figures.costumes import AREAS, CROTCH, HIPS, LEGS, SHADOW, SLEEVES, UP, over, shoe, sides, sleeve, torso, trouser
from figures.trades import SKIRT_FOLDS, buttons, skirt
from figures.villagers import trim

GOLD = '#e9bd55'


def shirt_front(p, c, low=-1150):
    """what a coat leaves free of a shirt, with its collar"""
    over(p, smooth([(-64, -1384), (0, -1360), (66, -1384), (54, -1270), (12, low), (-34, -1270)], True), c, 70, rough=0.2)
    for pts in ([(-72, -1394), (-38, -1342), (2, -1316), (-20, -1276), (-66, -1306), (-90, -1356)], [(72, -1394), (42, -1342), (6, -1316), (32, -1276), (78, -1306), (94, -1356)]):
        over(p, smooth(pts, True), lt(c, 0.3), 40, rough=0.2)


def lapels(p, c, low=-1140):
    for s in (-1, 1):
        over(p, smooth([(s * 76, -1386), (s * 112, -1346), (s * 122, -1268), (s * 82, -1244), (s * 66, -1190), (12, low), (s * 34 + 6, -1240), (s * 58, -1310)], True), c, 60, rough=0.3)


def braid(p, pts, width=11):
    form(p, ribbon([(x, y, width) for x, y in pts]), GOLD, 16)


def captain():
    """a coat with two rows of buttons, white trousers, and a peaked cap"""
    navy, white = '#2f4268', '#f4efe4'
    out = {}
    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso(hem=10, wide=1.07)
    fabric(p, d, navy, 260, [([(-128, -1050), (-84, -1026), (-40, -1032)], 14), ([(128, -1060), (92, -1036), (56, -1042)], 14)], rough=0.4)
    shirt_front(p, white)
    over(p, smooth([(-14, -1304), (22, -1304), (26, -1276), (40, -1190), (14, -1150), (-12, -1190), (-12, -1276)], True), '#a8353c', 40, rough=0.2)
    lapels(p, navy)
    p.line('M26 -1140Q34 -1000 30 -850', dk(navy, 0.6), 5, 0.8)
    buttons(p, [(x, y) for y in (-1110, -1030, -950) for x in (-44, 78)], GOLD, 14)
    melt(p, -900, -850)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    d = skirt(122, 152, -690)
    fabric(p, d, navy, 300, [([(-60, -940), (-84, -820), (-96, -710)], 20), ([(74, -940), (98, -820), (108, -710)], 20)], rough=0.4)
    p.line('M30 -1040Q34 -860 42 -690', dk(navy, 0.6), 5, 0.8)
    for x, s in ((-112, -1), (64, 1)):
        over(p, poly(((x, -852 - 4 * s), (x + 56, -852 + 4 * s), (x + 58, -826 + 4 * s), (x + 1, -826 - 4 * s))), lt(navy, 0.06), 30, rough=0.4)
    sides(out, LEGS, 'leg', lambda p, far: (trouser(p, far(white), 800, 0.98, rough=0.25), shoe(p, far('#33303a'), '#1f1c24', laces=False)))

    def arm(p, far):
        sleeve(p, far(navy), 394, 1.1, rough=0.4)
        for y in (326, 352):
            braid(p, [(-42, y - 4), (2, y + 5), (46, y - 4)])
    sides(out, SLEEVES, 'sleeve', arm)
    p = out['headdress1'] = Pic(AREAS['head'], 8)
    with p.group(move=UP):
        crown = smooth([(-226, -206), (-284, -300), (-236, -376), (-90, -420), (40, -428), (180, -418), (302, -366), (334, -286), (252, -206), (16, -170)], True)
        fabric(p, crown, white, 330, [([(-210, -330), (-60, -300), (60, -296)], 18), ([(250, -320), (140, -296), (60, -292)], 16)], rough=0.25)
        band = smooth([(-228, -246), (10, -214), (252, -246), (256, -146), (20, -104), (-228, -140)], True)
        soft(p, band, SHADOW, 9, 0.35, 'transform="translate(2,-8)"')
        fabric(p, band, navy, 90, rough=0.4)
        visor = smooth([(-206, -142), (-100, -116), (20, -106), (150, -118), (242, -146), (270, -92), (190, -44), (30, -26), (-130, -42), (-226, -88)], True)
        soft(p, visor, SHADOW, 9, 0.5, 'transform="translate(2,10)"')
        form(p, visor, '#2a2833', 90)
        soft(p, smooth([(-150, -100), (-60, -84), (20, -80), (-40, -68), (-140, -78)], True), '#ffffff', 5, 0.5)
        braid(p, [(-216, -152), (-100, -122), (20, -112), (150, -124), (248, -156)], 16)
        for x in (-216, 246):
            form(p, oval(x, -158, 13, 13), GOLD, 20)
        p.line('M20 -256v88M-14 -230h68M-28 -196q6 34 48 36q42 -2 48 -36', GOLD, 11)  # an anchor
        p.line(oval(20, -268, 11, 11), GOLD, 8)
    return out


def aviator():
    """a leather jacket with a warm collar, a silk scarf, and a cap with goggles"""
    leather, fleece, sand, silk = '#8a5230', '#f0e2c8', '#b8a27a', '#f2ead8'
    out = {}
    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso(neck=2, hem=14, wide=1.1)
    fabric(p, d, leather, 260, [([(-132, -1130), (-88, -1104), (-36, -1110)], 16), ([(132, -1140), (92, -1114), (44, -1118)], 16), ([(-128, -1030), (-84, -1008), (-30, -1012)], 14)], rough=0.6)
    soft(p, smooth([(-116, -1250), (-70, -1266), (-60, -1180), (-104, -1150)], True), lt(leather, 0.6), 14, 0.35)
    p.line('M10 -1290Q20 -1080 14 -880', '#e3c27a', 9, 0.9)
    p.line('M10 -1290Q20 -1080 14 -880', dk(leather, 0.7), 9, 0.9, 'stroke-dasharray="5 7"')
    for s in (-1, 1):
        over(p, poly(((s * 48 + 8, -1080), (s * 104 + 8, -1092), (s * 108 + 8, -1068), (s * 50 + 8, -1056))), dk(leather, 0.12), 24, rough=0.6)
    over(p, smooth([(-140, -892), (0, -874), (142, -892), (138, -826), (0, -808), (-136, -826)], True), dk(leather, 0.2), 50, rough=0.6)
    over(p, smooth([(-26, -1330), (36, -1330), (62, -1210), (74, -1090), (22, -1096), (6, -1210)], True), silk, 50, folds=[([(20, -1300), (34, -1200), (44, -1104)], 10)], rough=0.2)
    over(p, smooth([(-86, -1394), (-36, -1402), (4, -1390), (48, -1402), (88, -1392), (104, -1348), (52, -1304), (4, -1294), (-50, -1304), (-106, -1346)], True), silk, 70,
         folds=[([(-76, -1350), (-10, -1326), (56, -1334)], 12)], rough=0.2)
    trim(p, fleece, [(-86, -1388, 52), (-118, -1340, 66), (-96, -1262, 62), (-46, -1206, 40)], 10)
    trim(p, fleece, [(84, -1388, 52), (122, -1340, 66), (108, -1262, 62), (84, -1206, 40)], 10)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    fabric(p, HIPS, sand, 260, CROTCH, rough=0.5)
    melt(p, -826, -752)

    def leg(p, far):
        trouser(p, far(sand), 560, 1.14, rough=0.5)
        shoe(p, far('#5d3826'), '#2f2220', high=330, laces=False)
        over(p, ribbon([(0, 500, 118), (2, 522, 128), (2, 548, 120)]), far('#6f4630'), 44, rough=0.6)
    sides(out, LEGS, 'leg', leg)
    sides(out, SLEEVES, 'sleeve', lambda p, far: sleeve(p, far(leather), 386, 1.18, cuff=far(fleece), rough=0.6))
    p = out['headdress1'] = Pic(AREAS['head'], 8)
    with p.group(move=(UP[0], UP[1] - 10)):
        cap = smooth([(-238, 20), (-256, -110), (-256, -230), (-164, -346), (18, -382), (200, -346), (274, -230), (272, -110), (256, 20), (222, 30), (224, -70), (206, -136), (120, -164),
                      (16, -172), (-90, -164), (-180, -136), (-200, -70), (-202, 30)], True)
        soft(p, cap, SHADOW, 8, 0.4, 'transform="translate(3,9)"')
        fabric(p, cap, leather, 330, [([(10, -380), (16, -280), (14, -180)], 12)], rough=0.6)
        trim(p, fleece, [(-216, 26, 44), (-212, -70, 46), (-186, -134, 48), (-90, -162, 50), (16, -170, 52), (120, -162, 50), (210, -134, 48), (236, -70, 46), (238, 26, 44)], 8)
        strap = smooth([(-258, -226), (-120, -262), (16, -272), (150, -262), (276, -226), (276, -180), (150, -214), (16, -224), (-120, -214), (-258, -180)], True)
        over(p, strap, '#3f3230', 40)
        for x in (-78, 104):
            soft(p, oval(x, -236, 84, 66), SHADOW, 8, 0.5, 'transform="translate(4,10)"')
            form(p, oval(x, -240, 84, 66), GOLD, 60)
            p.path(oval(x, -240, 64, 47), p.lin((0, '#cfe9f2'), (0.55, '#6fa6c4'), (1, '#3f6f94'), to=(0.5, 1)))
            p.path(smooth([(x - 44, -252), (x - 14, -278), (x + 12, -278), (x - 18, -226)], True), '#ffffff', 'opacity=".7"')
        form(p, box(-2, -250, 32, 20, 8), GOLD, 20)
    return out


def ringmaster():
    """a red tailcoat with golden braid, riding boots, and a top hat"""
    red, black, white = '#b92f3a', '#35303e', '#f4efe4'
    out = {}
    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso(hem=6, wide=1.06)
    fabric(p, d, red, 260, [([(-130, -1050), (-96, -1026), (-70, -1030)], 13), ([(130, -1060), (104, -1036), (82, -1040)], 13)], rough=0.35)
    over(p, smooth([(-40, -1290), (10, -1270), (56, -1290), (70, -1100), (74, -900), (10, -850), (-56, -900), (-52, -1100)], True), '#f0cf7a', 90, rough=0.3)
    buttons(p, [(10, y) for y in (-1180, -1110, -1040, -970)], '#a8353c', 11)
    shirt_front(p, white, -1196)
    lapels(p, black, -1130)
    for s in (-1, 1):
        form(p, smooth([(6, -1316), (s * 52 + 6, -1350), (s * 62 + 6, -1312), (s * 52 + 6, -1276)], True), black, 40)
        for y in (-1110, -1040, -970):
            braid(p, [(s * 70 + 10, y), (s * 108 + 6, y - 8)], 13)
            form(p, oval(s * 68 + 10, y, 12, 12), GOLD, 18)
    form(p, oval(6, -1314, 15, 17), black, 24)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    for s in (-1, 1):  # the tails hang at both sides
        tail = smooth([(s * 20, -1030), (s * 116, -1030), (s * 142, -900), (s * 164, -640), (s * 168, -420), (s * 120, -396), (s * 96, -600), (s * 74, -800)], True)
        soft(p, tail, SHADOW, 8, 0.4, 'transform="translate(3,8)"')
        fabric(p, tail, dk(red, 0.1), 120, [([(s * 110, -900), (s * 130, -680), (s * 142, -440)], 18)], rough=0.35)
        braid(p, [(s * 78, -800), (s * 100, -600), (s * 124, -404)], 10)
    fabric(p, HIPS, white, 260, CROTCH, rough=0.25)
    for s in (-1, 1):
        over(p, smooth([(s * 34 + 6, -1040), (s * 122, -1030), (s * 146, -900), (s * 152, -760), (s * 112, -770), (s * 84, -880)], True), red, 80, rough=0.35)

    def leg(p, far):
        trouser(p, far(white), 560, 0.98, rough=0.25)
        shoe(p, far(black), '#1f1c24', high=360, laces=False)
        over(p, ribbon([(0, 470, 112), (2, 496, 122), (2, 524, 116)]), far('#8a5230'), 44, rough=0.4)
    sides(out, LEGS, 'leg', leg)

    def arm(p, far):
        sleeve(p, far(red), 392, 1.1, cuff=far(white), rough=0.35)
        over(p, ribbon([(2, 300, 98), (3, 330, 102), (4, 356, 98)]), far(black), 50)
        braid(p, [(-44, 300), (2, 309), (48, 300)])
        form(p, smooth([(-62, -34), (0, -58), (62, -34), (66, 2), (0, -14), (-66, 2)], True), far(GOLD), 36)  # fringes on the shoulder
        for k in range(-5, 6):
            p.line(f'M{k*12} {-8+abs(k)*2}v34', far(GOLD), 7)
    sides(out, SLEEVES, 'sleeve', arm)
    p = out['headdress1'] = Pic(AREAS['head'], 8)
    with p.group(move=UP):
        p.path(smooth([(-318, -112), (-240, -176), (30, -206), (270, -166), (330, -98), (30, -70)], True), dk(black, 0.5))
        crown = smooth([(-206, -140), (-200, -330), (-226, -520), (-120, -556), (20, -566), (160, -556), (262, -520), (232, -330), (232, -140), (20, -100)], True)
        fabric(p, crown, black, 330, rough=0.3)
        soft(p, ribbon([(-120, -520, 30), (-110, -360, 40), (-112, -250, 26)]), '#b9b4c8', 12, 0.5)
        fabric(p, smooth([(-207, -236), (10, -206), (234, -236), (238, -140), (20, -90), (-208, -138)], True), red, 60)
        brim = smooth([(-336, -128), (-290, -146), (-214, -160), (-90, -142), (30, -136), (160, -142), (238, -160), (300, -142), (350, -114), (270, -76), (150, -66), (20, -66), (-120, -64), (-260, -80)], True)
        soft(p, brim, SHADOW, 9, 0.4, 'transform="translate(0,-9)"')
        fabric(p, brim, black, 110, rough=0.3)
    return out


ALL = [captain, aviator, ringmaster]
