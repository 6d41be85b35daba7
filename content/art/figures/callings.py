"""Costumes for those who love their work, and what they hold."""
from figures.brush import *
from figures.adventurers import GOLD, lapels, shirt_front
from figures.costumes import AREAS, CROTCH, HIPS, LEGS, SHADOW, SLEEVES, UP, hat, over, shoe, sides, sleeve, torso, trouser
from figures.items import AREA, Drawn
from figures.trades import SKIRT_FOLDS, buttons, neckerchief, skirt


def glowing(p, x, y, r, c='#f07a34'):
    """a small lantern of paper"""
    soft(p, oval(x, y, r * 1.7, r * 1.7), '#ffc060', r * 0.6, 0.5)
    p.line(f'M{x:.0f} {y-r*1.5:.0f}v{r*.7:.0f}M{x:.0f} {y+r*.8:.0f}v{r*.7:.0f}', '#6a2c24', r * 0.16)
    p.path(oval(x, y, r, r * 0.84), p.rad((0, '#fffbdc'), (0.45, '#ffd070'), (1, c), at=(0.46, 0.52, 0.62)))
    for k in (-0.5, 0, 0.5):
        p.line(f'M{x+k*r:.0f} {y-r*.74:.0f}Q{x+k*r*1.5:.0f} {y:.0f} {x+k*r:.0f} {y+r*.74:.0f}', dk(c, 0.3), r * 0.07, 0.5)
    for v in (-0.86, 0.72):
        form(p, box(x - r * 0.42, y + v * r, r * 0.84, r * 0.2, 3), '#5a2a28', 12)


def lantern_maker():
    """a short indigo coat with a border of waves, a red sash, and a straw hat whose rim carries lights"""
    indigo, cream, red, straw = '#2f4a86', '#f6ead0', '#c8403a', '#e2bb72'
    out = {}

    def waves(p, d, y, n=9, s=30):
        """a border along a hem"""
        with p.group(clip=d):
            p.path(f'M-300 {y}Q0 {y+36} 300 {y}V{y+90}H-300Z', dk(indigo, 0.3))
            for row in (0, 1):
                for k in range(-n, n + 1):
                    x = k * s * 1.3 + row * s * 0.65
                    v = y + 40 + row * 20 + 26 * (1 - (x / 260) ** 2)
                    for q, tone in ((1, cream), (0.66, indigo), (0.36, cream)):
                        p.path(oval(x, v, s * 0.7 * q, s * 0.66 * q), tone)
            p.line(f'M-300 {y}Q0 {y+36} 300 {y}', GOLD, 8)

    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso(hem=10, wide=1.08)
    fabric(p, d, indigo, 260, [([(-128, -1130), (-88, -1104), (-56, -1108)], 14), ([(128, -1140), (100, -1114), (78, -1118)], 14)], rough=0.4)
    over(p, smooth([(-56, -1390), (0, -1360), (58, -1390), (50, -1280), (6, -1170), (-40, -1280)], True), cream, 60, rough=0.2)
    for pts in ([(80, -1386, 46), (66, -1290, 52), (6, -1170, 52), (-60, -1060, 50)], [(-80, -1386, 46), (-64, -1290, 52), (8, -1170, 52), (84, -1050, 50)]):
        over(p, ribbon(pts), '#20325e', 46)
        p.line(smooth([(x + (14 if pts[0][0] > 0 else -14), y) for x, y, _ in pts]), cream, 5, 0.75)
    p.path(oval(-96, -1210, 30, 30), cream)
    glowing(p, -96, -1210, 17, red)
    sash = smooth([(-132, -1056), (0, -1036), (132, -1056), (138, -960), (0, -938), (-138, -960)], True)
    over(p, sash, red, 70, folds=[([(-116, -1028), (0, -1006), (116, -1028)], 12), ([(-118, -992), (0, -970), (118, -992)], 12)])
    p.line('M-134 -1010Q0 -988 134 -1010', GOLD, 9)
    melt(p, -950, -910)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    d = skirt(122, 176, -610)
    p.path(d, indigo)
    waves(p, d, -706)
    fabric(p, d, indigo, 320, [([(-64, -940), (-92, -800), (-104, -640)], 22), ([(76, -940), (106, -800), (118, -640)], 22)], base=False, rough=0.4)
    p.line('M20 -1030Q28 -820 34 -606', dk(indigo, 0.6), 6, 0.8)
    over(p, ribbon([(-78, -1010, 50), (-98, -880, 54), (-92, -760, 64)]), red, 50)  # the end of the sash
    for x, c, lean in ((86, '#e8c890', 3), (108, '#d8503c', 9), (126, '#e8c890', 16)):  # tools in a pouch
        p.line(f'M{x} -900l{lean} -84', c, 11)
        p.path(leaf_tip(x + lean, -984), '#3a2a34')
    over(p, smooth([(64, -930), (142, -934), (150, -850), (110, -810), (66, -836)], True), '#8a5230', 60, rough=0.5)

    def leg(p, far):
        trouser(p, far('#39415f'), 800, 0.86)
        for y in range(470, 800, 46):  # wrapped below the knee
            over(p, ribbon([(-47, y + 10, 42), (4, y + 4, 46), (52, y - 8, 42)]), far(cream), 40, drop=(1, 3), rough=0.2)
        shoe(p, far('#f7f1e4'), '#a8713f', laces=False)
        p.path(ribbon([(52, 826, 12), (84, 846, 13), (104, 866, 12)]), far(red))
    sides(out, LEGS, 'leg', leg)

    def arm(p, far):
        d = smooth([(-20, -44), (24, -44), (56, 10), (60, 130), (86, 286), (70, 318), (-20, 326), (-92, 310), (-66, 130), (-54, 6)], True)
        fabric(p, d, far(indigo), 130, [([(-44, 150), (-30, 220), (-44, 300)], 16), ([(40, 130), (44, 210), (60, 290)], 14)], rough=0.4)
        with p.group(clip=d):
            p.path(ribbon([(-110, 296, 34), (-20, 316, 34), (100, 296, 34)]), far(cream))
            p.path(ribbon([(-110, 268, 8), (-20, 288, 8), (100, 268, 8)]), far(GOLD))
    sides(out, SLEEVES, 'sleeve', arm)
    p = out['headdress1'] = Pic((-620, -900, 620, 260), 8)
    with p.group(move=UP):
        p.path(smooth([(-360, -100), (-160, -166), (30, -180), (220, -166), (390, -96), (30, -56)], True), dk(straw, 0.6))
        cone = smooth([(-440, -84), (-330, -190), (-90, -372), (16, -420), (120, -372), (356, -186), (466, -78), (250, -44), (16, -32), (-220, -46)], True)
        soft(p, cone, SHADOW, 10, 0.4, 'transform="translate(0,12)"')
        form(p, cone, straw, 330)
        with p.group(clip=cone):
            for k in range(-12, 13):
                p.line(f'M16 -424L{16+k*44} 0', dk(straw, 0.5), 4, 0.35)
            for k in range(1, 9):
                p.line(f'M{16-k*58} {-420+k*44}Q16 {-400+k*52} {16+k*58} {-420+k*44}', (dk(straw, 0.45), lt(straw, 0.5))[k % 2], 6, 0.4)
            p.line('M-240 -214Q16 -140 270 -210', red, 26)
            p.line('M-250 -196Q16 -120 282 -192', GOLD, 6)
        p.line('M-440 -84Q-220 -34 16 -28Q250 -34 466 -78', dk(straw, 0.35), 13)
        p.line('M-440 -88Q-220 -40 16 -34Q250 -40 466 -82', lt(straw, 0.6), 4, 0.8)
        for k, c in enumerate(('#f07a34', '#e8505a', '#f2a63c', '#f2a63c', '#e8505a', '#f07a34')):
            x = (-400, -304, -226, 280, 352, 426)[k]
            glowing(p, x, -74 + 0.00052 * (400 ** 2 - (x - 14) ** 2) + 58, 27, c)
    return out


def leaf_tip(x, y):
    """of a brush"""
    return smooth([(x - 8, y + 12), (x - 7, y - 8), (x + 3, y - 34), (x + 9, y - 6), (x + 8, y + 12)], True)


def flour(p, d, places):
    """white dust on cloth"""
    with p.group(clip=d):
        for x, y, r in places:
            soft(p, oval(x, y, r, r * 0.8), '#ffffff', r * 0.5, 0.4)


def miller():
    """a smock and an apron full of flour, a soft cap, wooden shoes"""
    blue, linen, check = '#6d8fae', '#efe4cc', '#b8584a'
    out = {}
    stripe = lambda p, d: p.path(d, pattern(p, 26, 26, f'<path d="M6 0h7v26h-7Z" fill="#f4ead6" opacity=".55"/>'))
    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso(hem=12, wide=1.08)
    p.path(d, blue)
    stripe(p, d)
    fabric(p, d, blue, 250, [([(-130, -1080), (-88, -1056), (-40, -1060)], 14), ([(130, -1090), (92, -1064), (44, -1068)], 14)], base=False, rough=0.5)
    neckerchief(p, check)
    bib = smooth([(-88, -1190), (4, -1176), (98, -1190), (118, -1040), (132, -880), (0, -846), (-132, -880), (-112, -1040)], True)
    over(p, bib, linen, 220, folds=[([(-100, -1010), (-50, -986), (0, -990)], 14)], rough=0.5)
    with p.group(clip=d):
        for x in (-74, 84):
            over(p, ribbon([(x, -1176, 28), (x * 1.12, -1280, 28), (x * 1.1, -1400, 28)]), linen, 30, rough=0.5)
    for y, k in ((-1110, 1), (-1084, -1)):  # an ear of wheat on the bib
        p.path(''.join(paint.leaf(4 + s * 4, y + j * 24, 30, -1.57 + s * 0.7, 0.34) for s in (-1, 1) for j in range(3)), '#d9a03c')
    p.line('M4 -1120V-1010', '#d9a03c', 6)
    flour(p, bib, [(-60, -960, 40), (70, -930, 50)])
    melt(p, -900, -850)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    fabric(p, HIPS, '#8a6a4a', 260, CROTCH, rough=0.6)
    melt(p, -826, -752)
    apron = smooth([(-124, -1040), (0, -1050), (124, -1040), (146, -860), (150, -640), (0, -606), (-150, -640), (-146, -860)], True)
    over(p, apron, linen, 300, folds=SKIRT_FOLDS[2:], rough=0.5)
    over(p, smooth([(-76, -830), (76, -834), (72, -716), (0, -700), (-72, -716)], True), lt(linen, 0.4), 70, rough=0.5)
    flour(p, apron, [(-90, -900, 46), (96, -700, 56), (-40, -660, 40)])

    def leg(p, far):
        trouser(p, far('#8a6a4a'), 690, 1.08, cuff=far('#a8845c'), rough=0.6)
        fabric(p, ribbon([(0, 690, 82), (0, 760, 78), (0, 830, 80)]), far('#e8dcc4'), 80, rough=0.5)
        form(p, smooth([(-64, 838), (-20, 822), (40, 830), (90, 834), (146, 800), (140, 850), (112, 886), (-52, 890), (-70, 868)], True), far('#d8a45c'), 80)  # wooden shoes
    sides(out, LEGS, 'leg', leg)
    sides(out, SLEEVES, 'sleeve', lambda p, far: sleeve(p, far(blue), 250, 1.16, cuff=far(lt(blue, 0.2)), rough=0.5, paint=stripe))
    p = out['headdress1'] = Pic(AREAS['head'], 8)
    with p.group(move=UP):
        puff = smooth([(-236, -170), (-300, -260), (-230, -370), (-60, -414), (120, -404), (280, -350), (330, -240), (262, -160), (16, -130)], True)
        fabric(p, puff, linen, 340, [([(-190, -320), (-60, -280), (60, -278)], 20), ([(250, -300), (140, -280), (60, -276)], 18), ([(-20, -400), (10, -320), (0, -240)], 16)], rough=0.5)
        flour(p, puff, [(-120, -330, 60), (180, -330, 50)])
        band = smooth([(-226, -206), (16, -170), (254, -206), (258, -136), (20, -96), (-230, -132)], True)
        soft(p, band, SHADOW, 8, 0.35, 'transform="translate(2,9)"')
        p.path(band, check)
        fabric(p, band, check, 70, rough=0.4)
    return out


def lighthouse():
    """a thick jumper under yellow oilskins, and a hat that rain runs off"""
    yellow, navy, cream, boot = '#f2b832', '#2c4468', '#f4ead6', '#3f6a5a'
    out = {}
    cable = lambda p, d: p.path(d, pattern(p, 44, 30, '<path d="M8 0Q20 8 8 15Q-2 22 8 30M20 0Q8 8 20 15Q30 22 20 30" stroke="#fff" stroke-width="4" fill="none" opacity=".35"/><path d="M34 0V30" stroke="#100a20" stroke-width="3" opacity=".4"/>'))
    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso(neck=6, hem=10, wide=1.12)
    p.path(d, navy)
    cable(p, d)
    fabric(p, d, navy, 240, [([(-60, -1060), (0, -1034), (60, -1060)], 14)], base=False, texture=None)
    roll = smooth([(-88, -1398), (-36, -1406), (4, -1396), (48, -1406), (90, -1398), (108, -1350), (56, -1306), (4, -1296), (-50, -1306), (-110, -1350)], True)
    soft(p, roll, SHADOW, 7, 0.4, 'transform="translate(3,8)"')
    p.path(roll, navy)
    p.path(roll, pattern(p, 15, 40, '<path d="M4 0V40" stroke="#fff" stroke-width="4" opacity=".25"/><path d="M11 0V40" stroke="#0a0a1c" stroke-width="4" opacity=".4"/>'))
    form(p, roll, navy, 80, base=False)
    with p.group(clip=d):
        for s in (-1, 1):  # the open coat
            half = smooth([(s * 190, -1430), (s * 96, -1392), (s * 72, -1240), (s * 56, -1080), (s * 62, -900), (s * 70, -800), (s * 190, -800)], True)
            over(p, half, yellow, 170, folds=[([(s * 140, -1060), (s * 108, -1034), (s * 84, -1040)], 15)], texture=None)
            p.line(f'M{s*94} -1392Q{s*70} -1240 {s*55} -1080Q{s*60} -940 {s*68} -820', dk(yellow, 0.35), 7, 0.8)
            soft(p, ribbon([(s * 118, -1280, 6), (s * 112, -1180, 18), (s * 116, -1080, 6)]), '#ffffff', 7, 0.5)
            for y in (-1180, -1040):
                form(p, box(s * 84 - 26, y, 52, 17, 8), '#7a4a2c', 16)
    melt(p, -900, -850)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    fabric(p, HIPS, '#4a5468', 260, CROTCH, rough=0.5)
    for s in (-1, 1):
        tail = smooth([(s * 50, -1040), (s * 124, -1040), (s * 150, -900), (s * 178, -700), (s * 190, -520), (s * 70, -500), (s * 58, -760)], True)
        over(p, tail, yellow, 170, folds=[([(s * 110, -940), (s * 136, -760), (s * 148, -560)], 20)], texture=None)
        soft(p, ribbon([(s * 92, -900, 6), (s * 104, -740, 20), (s * 108, -600, 6)]), '#ffffff', 8, 0.4)
        over(p, poly(((s * 84, -840), (s * 148, -832), (s * 156, -796), (s * 88, -800))), lt(yellow, 0.1), 30, texture=None)
    sides(out, LEGS, 'leg', lambda p, far: (trouser(p, far('#4a5468'), 640, 1.06, rough=0.5), shoe(p, far(boot), '#e8dcc4', high=300, laces=False), over(p, ribbon([(0, 536, 122), (2, 556, 130), (2, 580, 124)]), far(lt(boot, 0.2)), 44)))

    def arm(p, far):
        sleeve(p, far(yellow), 372, 1.26, rough=0.01)
        soft(p, ribbon([(-30, 60, 5), (-34, 160, 17), (-28, 260, 5)]), '#ffffff', 6, 0.45)
        over(p, ribbon([(4, 358, 86), (4, 378, 92), (4, 394, 88)]), far(navy), 50)
    sides(out, SLEEVES, 'sleeve', arm)
    p = out['headdress1'] = Pic((-560, -900, 560, 260), 8)
    with p.group(move=UP):
        back = smooth([(-300, -120), (-380, 0), (-390, 90), (-300, 96), (-220, 30), (-200, -80)], True)  # the long rim behind
        form(p, back, dk(yellow, 0.1), 100)
        crown = smooth([(-236, -130), (-242, -250), (-150, -366), (20, -396), (190, -362), (270, -248), (260, -130), (20, -84)], True)
        fabric(p, crown, yellow, 360, texture=None)
        for x, q in ((-90, -40), (110, 34)):
            p.line(f'M20 -394Q{x} -300 {x+q} -124', dk(yellow, 0.4), 6, 0.6)
        soft(p, ribbon([(-170, -290, 8), (-110, -346, 34), (-30, -368, 8)]), '#ffffff', 9, 0.7)
        brim = smooth([(-330, -60), (-260, -140), (-120, -140), (20, -132), (170, -140), (290, -140), (344, -66), (250, -48), (130, -70), (20, -74), (-110, -66), (-240, -30)], True)
        soft(p, brim, SHADOW, 10, 0.45, 'transform="translate(2,14)"')
        fabric(p, brim, yellow, 110, texture=None)
    return out


def botanist():
    """a moss green jacket, a skirt of pressed ferns, and flowers on the hat"""
    moss, cream, rose, leather = '#6f8a54', '#f6eedb', '#d8707e', '#8a5534'
    out = {'stride': 0.75}

    def ferns(p, d, places):
        with p.group(clip=d):
            for x, y, s, a in places:
                with p.group(tf=f'translate({x},{y}) rotate({a}) scale({s})'):
                    p.line('M0 0Q6 -50 0 -104', '#4f7a48', 4)
                    for k in range(8):
                        for q in (-1, 1):
                            p.path(paint.leaf(2, -8 - k * 12, 36 - k * 3.6, -1.57 + q * 1.05, 0.26), ('#6f9a5a', '#4f7a48')[k % 2])

    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso(hem=10, wide=1.05)
    fabric(p, d, moss, 250, [([(-126, -1060), (-84, -1036), (-40, -1040)], 14), ([(126, -1070), (88, -1046), (44, -1050)], 14)], rough=0.5)
    shirt_front(p, cream)
    form(p, smooth([(4, -1306), (54, -1336), (60, -1282), (6, -1296), (-48, -1282), (-42, -1336)], True), rose, 40)
    lapels(p, dk(moss, 0.12), -1120)
    p.line('M18 -1124Q26 -1000 22 -850', dk(moss, 0.6), 5, 0.7)
    buttons(p, [(34, y) for y in (-1060, -980, -900)], '#e8d0a0', 12)
    for x in (-104, 58):
        over(p, poly(((x, -1010), (x + 54, -1014), (x + 56, -984), (x + 2, -980))), lt(moss, 0.08), 26, rough=0.5)
    with p.group(clip=d):
        over(p, ribbon([(96, -1380, 26), (40, -1220, 26), (-60, -1040, 26), (-138, -920, 26)]), leather, 30)
    paint.flower(p, -86, -1250, 22, '#f6d26a', petals=6)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    d = skirt(118, 196, -300)
    p.path(d, cream)
    ferns(p, d, [(-120, -330, 1.5, -8), (-20, -310, 1.8, 6), (96, -330, 1.5, 14), (150, -360, 1.1, 24), (-70, -560, 1.2, -14), (60, -580, 1.3, 12), (-10, -760, 1.0, -4), (-110, -760, 0.8, -20), (96, -800, 0.9, 18)])
    fabric(p, d, cream, 330, SKIRT_FOLDS, base=False, rough=0.3)
    with p.group(clip=d):
        p.line('M-220 -312Q0 -276 220 -312', moss, 24)
    box_ = smooth([(-196, -900), (-96, -916), (-88, -800), (-104, -776), (-186, -770), (-200, -790)], True)  # a case for finds
    over(p, box_, '#4f7a6a', 70)
    p.line('M-198 -852L-92 -866', dk('#4f7a6a', 0.4), 6)
    form(p, oval(-144, -840, 12, 12), GOLD, 18)
    sides(out, LEGS, 'leg', lambda p, far: (trouser(p, far('#e8dcc0'), 780, 0.72), shoe(p, far(leather), '#5a3828', high=150)))
    sides(out, SLEEVES, 'sleeve', lambda p, far: sleeve(p, far(moss), 330, 1.1, cuff=far(cream), rough=0.5))
    p = out['headdress1'] = Pic(AREAS['head'], 8)
    with p.group(move=UP):
        hat(p, '#ecd49a', moss)
        for k in range(9):
            x, y = -196 + k * 50, -170 + 0.0007 * (200 ** 2 - (k * 50 - 200) ** 2)
            p.path(paint.leaf(x, y, 46, 0.6 + k, 0.34) + paint.leaf(x, y, 46, 3.4 + k, 0.34), '#5a8a4a')
        for k, c in enumerate((rose, '#f6d26a', '#f7f1e6', '#9a86d0', rose, '#f7f1e6', '#f6d26a')):
            x, y = -176 + k * 62, -176 + 0.0007 * (190 ** 2 - (k * 62 - 190) ** 2)
            soft(p, oval(x + 3, y + 7, 26, 22), SHADOW, 5, 0.4)
            paint.flower(p, x, y, 28, c, petals=6)
    return out


def postman():
    """a blue uniform with red piping, a bag, and a cap with a horn on it"""
    blue, red, leather = '#34589a', '#d0463c', '#9a6238'
    out = {}
    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso(neck=4, hem=12, wide=1.07)
    fabric(p, d, blue, 260, [([(-130, -1050), (-88, -1026), (-44, -1032)], 14), ([(130, -1060), (96, -1036), (60, -1042)], 14)], rough=0.4)
    collar = smooth([(-84, -1398), (-36, -1376), (6, -1364), (48, -1376), (88, -1398), (98, -1346), (52, -1312), (6, -1302), (-42, -1312), (-96, -1346)], True)
    over(p, collar, blue, 50, rough=0.4)
    p.line('M-92 -1350Q-40 -1306 6 -1298Q52 -1306 94 -1350', red, 9)
    p.line('M8 -1296Q16 -1100 12 -846', red, 9)
    p.line('M12 -1296Q20 -1100 16 -846', dk(blue, 0.6), 4, 0.8)
    buttons(p, [(-20, y) for y in (-1250, -1170, -1090, -1010, -930)], GOLD, 14)
    for x in (-108, 46):
        over(p, smooth([(x, -1180), (x + 62, -1184), (x + 62, -1150), (x + 31, -1136), (x + 1, -1146)], True), lt(blue, 0.05), 30, rough=0.4)
        buttons(p, [(x + 31, -1156)], GOLD, 7)
    with p.group(clip=d):
        over(p, ribbon([(-100, -1384, 34), (-40, -1230, 34), (60, -1040, 34), (142, -910, 34)]), leather, 34)
    melt(p, -900, -850)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    fabric(p, HIPS, '#2c4674', 260, CROTCH, rough=0.4)
    coat = smooth([(-124, -1040), (0, -1050), (124, -1040), (146, -900), (154, -790), (0, -762), (-154, -790), (-146, -900)], True)
    over(p, coat, blue, 300, folds=[([(-64, -950), (-84, -860), (-92, -800)], 18)], rough=0.4)
    p.line('M-156 -792Q0 -764 156 -792', red, 9)
    bag = smooth([(72, -930), (216, -944), (232, -800), (212, -704), (84, -700), (66, -800)], True)
    over(p, bag, leather, 130, rough=0.5)
    for k, (x, c) in enumerate(((96, '#fbf4e4'), (134, '#f4c8b8'), (168, '#fbf4e4'))):  # letters
        with p.group(tf=f'rotate({(-8, 4, 12)[k]} {x+20} -930)'):
            over(p, box(x, -986 - k % 2 * 12, 58, 80, 3), c, 30, rough=0.1)
    over(p, smooth([(66, -936), (220, -950), (228, -850), (148, -812), (70, -838)], True), lt(leather, 0.08), 90, rough=0.5)
    form(p, oval(148, -836, 15, 15), GOLD, 22)
    sides(out, LEGS, 'leg', lambda p, far: (trouser(p, far('#2c4674'), 800, rough=0.4), p.line('M48 0Q56 400 44 790', far(red), 8, 0.9), shoe(p, far('#3a3038'), '#221c24')))

    def arm(p, far):
        sleeve(p, far(blue), 394, 1.1, cuff=far(dk(blue, 0.2)), rough=0.4)
        p.path(ribbon([(-42, 340, 9), (4, 350, 9), (48, 340, 9)]), far(red))
    sides(out, SLEEVES, 'sleeve', arm)
    p = out['headdress1'] = Pic(AREAS['head'], 8)
    with p.group(move=UP):
        crown = smooth([(-218, -150), (-226, -300), (-206, -372), (20, -404), (232, -372), (250, -300), (246, -150), (20, -100)], True)
        fabric(p, crown, blue, 330, [([(-150, -330), (-130, -250), (-140, -190)], 14)], rough=0.4)
        p.line('M-214 -352Q20 -400 242 -352', red, 11)
        band = smooth([(-222, -216), (16, -182), (250, -216), (254, -142), (20, -100), (-226, -136)], True)
        fabric(p, band, red, 60, rough=0.3)
        visor = smooth([(-206, -142), (-100, -116), (20, -106), (150, -118), (242, -146), (272, -88), (190, -40), (30, -20), (-130, -38), (-228, -84)], True)
        soft(p, visor, SHADOW, 9, 0.5, 'transform="translate(2,10)"')
        form(p, visor, '#2a2833', 90)
        soft(p, smooth([(-150, -100), (-60, -82), (20, -78), (-40, -64), (-140, -76)], True), '#ffffff', 5, 0.5)
        for c, w in ((dk(GOLD, 0.35), 19), (GOLD, 13)):  # a post horn
            p.line(oval(14, -284, 40, 32), c, w)
            p.line('M-64 -318H84', c, w)
        form(p, smooth([(74, -322), (116, -350), (116, -288), (76, -312)], True), GOLD, 30)
    return out


def violinist():
    """a waistcoat of green brocade, wide white sleeves, a bow at the neck"""
    green, white, black = '#1f6a5c', '#fbf6ec', '#35303e'
    out = {}
    brocade = lambda p, d: p.path(d, pattern(p, 54, 60, '<path d="M27 6Q44 20 27 34Q10 20 27 6ZM27 34V56M27 44Q16 40 12 50M27 44Q38 40 42 50" fill="none" stroke="#f0cf7a" stroke-width="3.4" opacity=".75"/>'))
    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso(neck=2, hem=6, wide=1.05)
    fabric(p, d, white, 250, rough=0.15)
    for k in range(4):  # frills
        y = -1296 + k * 46
        over(p, smooth([(-40, y), (-16, y + 10), (6, y), (30, y + 10), (52, y), (50, y + 40), (28, y + 54), (6, y + 42), (-16, y + 54), (-40, y + 40)], True), white, 36, drop=(1, 5), rough=0.1)
    with p.group(clip=d):
        for s in (-1, 1):
            half = smooth([(s * 118, -1400), (s * 92, -1360), (s * 70, -1250), (12, -1120), (10, -960), (s * 14 + 6, -820), (s * 180, -820), (s * 180, -1200), (s * 136, -1330)], True)
            soft(p, half, SHADOW, 6, 0.4, 'transform="translate(3,6)"')
            p.path(half, green)
            brocade(p, half)
            fabric(p, half, green, 170, [([(s * 120, -1040), (s * 90, -1016), (s * 50, -1022)], 13)], base=False, rough=0.25)
            p.line(f'M{s*94} -1362Q{s*72} -1250 10 -1120', GOLD, 7)
    buttons(p, [(10, y) for y in (-1080, -1010, -940)], GOLD, 13)
    for s in (-1, 1):
        form(p, smooth([(6, -1330), (s * 62 + 6, -1376), (s * 76 + 6, -1330), (s * 62 + 6, -1286)], True), black, 44)
    form(p, oval(6, -1330, 17, 20), lt(black, 0.1), 26)
    melt(p, -900, -850)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    fabric(p, HIPS, black, 260, CROTCH, rough=0.3)
    for s in (-1, 1):
        over(p, smooth([(8, -1040), (s * 122, -1036), (s * 136, -900), (s * 96, -850), (s * 40 + 8, -800), (8, -880)], True), green, 90, rough=0.25)
    p.line('M-134 -896Q-90 -850 -34 -802L8 -878L48 -802Q104 -850 142 -896', GOLD, 7)
    sides(out, LEGS, 'leg', lambda p, far: (trouser(p, far(black), 806, 0.94, rough=0.3), soft(p, ribbon([(-20, 120, 4), (-22, 400, 13), (-24, 700, 4)]), '#a8a4b8', 6, 0.4), shoe(p, far('#2a2630'), '#15121a')))

    def arm(p, far):
        d = smooth([(-20, -46), (24, -46), (66, 10), (84, 140), (90, 260), (62, 330), (46, 372), (-38, 374), (-58, 330), (-88, 250), (-76, 130), (-60, 6)], True)
        fabric(p, d, far(white), 150, [([(-50, 60), (-40, 170), (-34, 320)], 18), ([(10, 60), (14, 190), (8, 330)], 16), ([(54, 80), (58, 200), (40, 320)], 18)], rough=0.15)
        over(p, ribbon([(4, 346, 86), (4, 372, 92), (4, 400, 88)]), far(white), 46, rough=0.1)
        form(p, oval(30, 374, 9, 9), far(GOLD), 14)
    sides(out, SLEEVES, 'sleeve', arm)
    return out


def falconer():
    """a leather jerkin over a red tunic, a strong glove, and a feather on the cap"""
    red, leather, pale, green = '#a83a34', '#8a5a34', '#d8b078', '#3f6a4a'
    out = {}
    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso(hem=12, wide=1.07)
    fabric(p, d, red, 250, rough=0.4)
    jerkin = smooth([(-108, -1372), (-60, -1330), (-30, -1200), (8, -1150), (46, -1200), (70, -1330), (112, -1372), (134, -1260), (128, -1080), (136, -960), (140, -840), (0, -820), (-140, -840), (-136, -960), (-130, -1080), (-138, -1260)], True)
    with p.group(clip=d):
        over(p, jerkin, leather, 240, folds=[([(-126, -1060), (-84, -1036), (-40, -1042)], 14), ([(126, -1070), (90, -1046), (46, -1050)], 14)], rough=0.6)
        for s in (-1, 1):
            p.line(f'M{s*64+4} -1330Q{s*36+6} -1210 8 -1152', pale, 8, 0.9)
    for k in range(5):  # laced
        y = -1120 + k * 46
        p.line(f'M-24 {y}L40 {y+32}M40 {y}L-24 {y+32}', pale, 8)
    belt = smooth([(-138, -960), (0, -940), (140, -960), (144, -904), (0, -884), (-142, -904)], True)
    over(p, belt, dk(leather, 0.3), 46, rough=0.5)
    form(p, oval(8, -922, 34, 32), GOLD, 40)
    over(p, oval(8, -922, 18, 17), dk(leather, 0.3), 20, drop=(1, 2))
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    fabric(p, HIPS, green, 260, CROTCH, rough=0.4)
    d = skirt(124, 170, -690)
    over(p, d, red, 300, folds=[([(-64, -940), (-92, -840), (-104, -710)], 22), ([(76, -940), (104, -840), (114, -710)], 22), ([(0, -930), (0, -820), (-4, -710)], 18)], rough=0.4)
    with p.group(clip=d):
        p.line('M-200 -706Q0 -672 200 -706', GOLD, 20)
    for s in (-1, 1):
        over(p, smooth([(s * 24, -960), (s * 132, -960), (s * 152, -850), (s * 130, -790), (s * 60, -776), (s * 30, -840)], True), leather, 90, rough=0.6)
    over(p, smooth([(-176, -920), (-104, -930), (-98, -830), (-136, -800), (-178, -830)], True), pale, 60, rough=0.6)  # what falcons like lies in it

    def leg(p, far):
        trouser(p, far(green), 560, 0.96, rough=0.4)
        shoe(p, far('#6b4229'), '#2f2220', high=350, laces=False)
        over(p, smooth([(-66, 470), (0, 484), (66, 470), (70, 540), (0, 560), (-70, 540)], True), far(pale), 50, rough=0.6)
    sides(out, LEGS, 'leg', leg)

    def arm(p, far):
        sleeve(p, far(red), 300, 1.14, rough=0.4)
        glove = ribbon([(2, 226, 124), (2, 260, 116), (3, 340, 96), (4, 400, 92)])
        over(p, glove, far(leather), 90, rough=0.6)
        over(p, ribbon([(2, 216, 122), (2, 232, 130), (2, 252, 124)]), far(pale), 40, rough=0.6)
        p.line('M-30 280Q4 292 36 280M-26 320Q4 332 34 320', far(pale), 5, 0.8, 'stroke-dasharray="9 7"')
    sides(out, SLEEVES, 'sleeve', arm)
    p = out['headdress1'] = Pic((-620, -900, 520, 160), 8)
    with p.group(move=UP):
        for q, c in ((0, '#c8a070'), (40, '#7a4a34')):  # feathers
            f = [(-150 + q, -250, 20), (-260 + q, -400, 58), (-400 + q, -480 - q, 64), (-520 + q, -470 - q * 1.6, 8)]
            form(p, ribbon(f), c, 50)
            p.line(smooth([(x, y) for x, y, _ in f]), lt(c, 0.6), 5, 0.8)
        crown = smooth([(-226, -140), (-236, -270), (-140, -376), (30, -410), (190, -380), (270, -290), (250, -140), (20, -96)], True)
        fabric(p, crown, green, 340, [([(-60, -390), (20, -350), (110, -390)], 20), ([(200, -330), (150, -290), (130, -220)], 16)], rough=0.7)
        rim = smooth([(-250, -196), (-120, -190), (20, -176), (180, -190), (300, -220), (400, -150), (300, -110), (130, -88), (20, -84), (-120, -92), (-250, -116)], True)
        soft(p, rim, SHADOW, 9, 0.4, 'transform="translate(0,10)"')
        fabric(p, rim, dk(green, 0.12), 100, rough=0.7)
        p.line('M-244 -186Q20 -150 300 -206', GOLD, 8, 0.9)
        form(p, oval(-150, -240, 26, 26), GOLD, 34)
    return out


# ================================================================ what they hold
def carp_lantern():
    """a fish of paper on a cane; it glows"""
    p = Pic((-420, -420, 420, 260), 7)
    p.line('M-70 60Q-10 0 40 -70T170 -190', '#7a4a2c', 15)
    p.line('M-70 56Q-10 -4 40 -74T170 -194', '#c99a60', 5, 0.8)
    p.line('M170 -190V-150', '#4a2c2c', 5)
    c, gold = '#f0602c', '#ffc24a'
    body = smooth([(20, -70), (70, -128), (160, -150), (250, -130), (310, -84), (330, -50), (296, -20), (230, 10), (150, 14), (70, -14)], True)
    soft(p, body, '#ffb050', 30, 0.55)
    for pts in ([(36, -70), (-30, -140), (-90, -130), (-60, -80), (-100, -30), (-40, -16)], [(130, -140), (150, -200), (220, -190), (250, -132)], [(130, 6), (120, 56), (170, 60), (200, 10)]):
        d = smooth(pts, True)
        p.path(d, p.rad((0, '#ffe9a0'), (0.6, gold), (1, c)))
        for k in range(4):
            p.line(f'M{pts[0][0]+k*6} {pts[0][1]+k*4}L{pts[1][0]+(pts[-2][0]-pts[1][0])*k/3:.0f} {pts[1][1]+(pts[-2][1]-pts[1][1])*k/3:.0f}', '#a8381c', 4, 0.5)
    p.path(body, p.rad((0, '#fffbdc'), (0.4, '#ffd47a'), (0.8, c), (1, '#b8341c'), at=(0.52, 0.55, 0.62)))
    with p.group(clip=body):
        for row in range(4):
            for k in range(7):
                p.line(oval(76 + k * 30 + row % 2 * 15, -110 + row * 34, 19, 19), '#c8421c', 4, 0.55)
        p.path(smooth([(250, -140), (350, -120), (350, 20), (252, 10), (270, -60)], True), '#fff0c0', 'opacity=".85"')
        p.path(ribbon([(60, 6, 6), (160, 22, 26), (250, 6, 6)]), '#fff0c0', 'opacity=".6"')
    p.path(oval(294, -70, 17, 18), '#fffdf0')
    p.path(oval(298, -70, 10, 11), '#2a1420')
    p.path(oval(294, -75, 4, 4), '#ffffff')
    p.line('M328 -46Q312 -38 300 -42', '#a8381c', 6)
    p.line('M150 62v30M158 62v26', gold, 5)
    return p


def flour_sack():
    p = Pic(AREA, 7)
    c = '#eadcc0'
    d = smooth([(-60, -40), (50, -44), (96, 30), (110, 140), (80, 210), (0, 224), (-84, 210), (-112, 140), (-100, 30)], True)
    fabric(p, d, c, 200, [([(-20, -20), (-40, 60), (-60, 160)], 16), ([(24, -20), (44, 60), (60, 150)], 16)], rough=0.9)
    form(p, smooth([(-70, -48), (-92, -96), (-30, -76), (0, -104), (34, -76), (88, -98), (60, -46), (0, -34)], True), c, 70)
    over_rope = ribbon([(-66, -44, 17), (0, -32, 20), (60, -46, 17)])
    form(p, over_rope, '#b8803c', 16)
    p.path(''.join(paint.leaf(s * 5, 150 - j * 30, 42, -1.57 + s * 0.7, 0.34) for s in (-1, 1) for j in range(4)), '#c8923c', 'opacity=".9"')
    p.line('M0 180V40', '#c8923c', 7, 0.9)
    return p


def storm_lantern():
    return Drawn('storm-lantern', 190, (0.5, 0.06))


def seedling():
    """in its pot, found and named"""
    return Drawn('potted-basil', 220, (0.5, 0.86))


def letters():
    """tied with a ribbon"""
    p = Pic(AREA, 7)
    for a, x, y, c in ((-14, -30, -60, '#f0c8b4'), (9, 20, -74, '#cfe0ea'), (-3, 0, -50, '#fbf3e0')):
        with p.group(tf=f'translate({x},{y}) rotate({a})'):
            d = box(-120, -80, 240, 160, 8)
            soft(p, d, SHADOW, 6, 0.35, 'transform="translate(4,7)"')
            form(p, d, c, 60)
            p.line('M-116 -74L0 18L116 -74', dk(c, 0.3), 5, 0.6)
    stamp = poly(((70, -126), (112, -124), (110, -82), (68, -84)))
    p.path(stamp, '#d8604a')
    p.line(stamp, '#ffffff', 5)
    form(p, ribbon([(-122, -34, 22), (0, -28, 24), (122, -38, 22)]), '#c8403a', 20)
    form(p, ribbon([(-10, -132, 22), (-6, -50, 24), (-2, 34, 22)]), '#c8403a', 20)
    for s in (-1, 1):
        form(p, smooth([(-6, -32), (s * 52 - 6, -66), (s * 66 - 6, -30), (s * 44 - 6, -12)], True), '#d8504a', 30)
    form(p, oval(-6, -32, 15, 14), '#c8403a', 18)
    return p


def violin():
    """with its bow"""
    p = Pic((-260, -560, 300, 160), 7)
    c, ebony = '#b8602c', '#2c2024'
    with p.group(tf='rotate(26)'):
        form(p, ribbon([(0, 30, 26), (0, -40, 26), (2, -110, 30)]), ebony, 26)  # the neck, in the hand
        form(p, smooth([(-14, 30), (14, 30), (20, 70), (2, 96), (-18, 72)], True), c, 30)
        for s in (-1, 1):
            form(p, box(s * 24 - 9, 46, 18, 11, 4), ebony, 10)
        side = [(0, -112), (62, -128), (84, -178), (66, -220), (50, -252), (62, -290), (100, -330), (96, -400), (44, -440), (0, -446)]
        body = smooth(side + [(-x, y) for x, y in side[-2:0:-1]], True)
        soft(p, body, SHADOW, 8, 0.3, 'transform="translate(6,8)"')
        p.path(body, p.lin((0, '#8a3f1c'), (0.5, '#e08a44'), (1, '#8a3f1c'), to=(1, 0)))
        p.texture(body, 'grainV', 0.4)
        form(p, body, c, 190, base=False)
        p.line(body, '#5a2814', 5, 0.7)
        for s in (-1, 1):
            p.path(ribbon([(s * 40, -232, 9), (s * 34, -262, 5), (s * 44, -292, 5), (s * 38, -318, 9)]), '#2c1614')
        form(p, ribbon([(0, -100, 26), (0, -236, 30)]), ebony, 22)
        form(p, smooth([(-16, -330), (16, -330), (24, -424), (0, -436), (-24, -424)], True), ebony, 24)
        p.path(box(-30, -286, 60, 13, 4), '#f0d8a8')
        for k in range(4):
            p.line(f'M{-9+k*6} 40L{-13+k*9} -340', '#fff6e0', 2.4, 0.9)
        p.line('M-140 -30L150 -420', '#6a3a20', 9)
        p.line('M-128 -30L158 -414', '#fffaf0', 6)
    return p


def falcon():
    """hooded, on the glove"""
    p = Pic((-260, -420, 260, 200), 7)
    back, breast, red = '#5a6a86', '#f4ead8', '#c8343c'
    form(p, ribbon([(-20, -40, 70), (-34, 60, 64), (-46, 150, 44)]), dk(back, 0.15), 60)
    for k in range(4):
        p.line(f'M{-62-k*4} {20+k*32}l62 8', dk(back, 0.5), 8, 0.6)
    for x in (-14, 26):
        form(p, ribbon([(x, -60, 40), (x + 4, -20, 26), (x + 8, 0, 22)]), breast, 24)
        p.path(ribbon([(x - 12, 4, 12), (x + 10, 0, 15), (x + 32, 8, 9)]), '#e8b03c')
    body = smooth([(-50, -250), (40, -260), (92, -190), (84, -90), (20, -30), (-50, -40), (-92, -120), (-84, -200)], True)
    form(p, body, breast, 160)
    with p.group(clip=body):
        for row in range(6):
            for k in range(6):
                x, y = -60 + k * 28 + row % 2 * 14, -210 + row * 30
                p.path(poly(((x - 7, y), (x + 7, y), (x, y + 14))), '#6a5a5a')
    form(p, smooth([(-40, -250), (-86, -220), (-112, -130), (-96, -20), (-60, 40), (-44, -60), (-26, -160)], True), back, 80)
    for k in range(4):
        p.line(f'M{-96+k*8} {-140+k*40}Q{-70+k*4} {-120+k*40} {-48+k*2} {-130+k*40}', lt(back, 0.4), 6, 0.6)
    hood = smooth([(-62, -300), (-40, -366), (24, -384), (80, -350), (92, -296), (54, -248), (-30, -246)], True)
    form(p, hood, red, 110)
    p.line('M-58 -292Q10 -270 90 -296', GOLD, 8)
    p.line('M16 -382Q36 -320 20 -250', GOLD, 6)
    form(p, smooth([(82, -312), (124, -300), (118, -262), (100, -270), (80, -274)], True), '#e8b03c', 24)
    for a, c in ((-0.5, '#4a9a6a'), (0, GOLD), (0.5, '#4a9a6a')):
        p.path(ribbon([(14, -378, 8), (14 + math.sin(a) * 30, -404, 16), (14 + math.sin(a) * 54, -418 - math.cos(a) * 8, 2)]), c)
    return p


COSTUMES = [lantern_maker, miller, lighthouse, botanist, postman, violinist, falconer]
ITEMS = [carp_lantern, flour_sack, storm_lantern, seedling, letters, violin, falcon]
