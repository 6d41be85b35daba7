"""More costumes, made like those of costumes.py: what people wear for their trade, their team or a feast."""
from figures.brush import *
from figures.costumes import AREAS, CROTCH, HIPS, LEGS, SHADOW, SLEEVES, UP, hat, over, shoe, sides, sleeve, sleeve_shape, torso, trouser


def buttons(p, places, c, r=11):
    for x, y in places:
        form(p, oval(x, y, r, r), c, 20)


def skirt(top=118, low=190, hem=-300):
    """from the waist down to the hem, wider below"""
    return smooth([(-top, -1040), (0, -1050), (top, -1040), (top + 24, -900), (low - 10, (hem - 900) / 2), (low, hem), (low * 0.4, hem + 26), (0, hem + 18),
                   (-low * 0.4, hem + 28), (-low, hem), (10 - low, (hem - 900) / 2), (-top - 24, -900)], True)


SKIRT_FOLDS = [([(-60, -940), (-90, -700), (-112, -400)], 26), ([(70, -940), (104, -700), (122, -400)], 24), ([(0, -920), (-6, -700), (-16, -420)], 22)]


def neckerchief(p, c):
    for d in (smooth([(-84, -1392), (-34, -1360), (6, -1352), (46, -1362), (86, -1392), (98, -1352), (50, -1308), (6, -1296), (-42, -1306), (-100, -1350)], True),
              smooth([(-22, -1312), (30, -1312), (58, -1232), (10, -1196), (-40, -1236)], True)):
        over(p, d, c, 70, folds=[([(-60, -1352), (0, -1326), (56, -1350)], 12)])
    form(p, oval(6, -1306, 22, 18), dk(c, 0.1), 30)


def explorer():
    """a shirt full of pockets and a straw hat"""
    khaki, olive, leather = '#cdb27a', '#6f7148', '#7a4a2c'
    out = {}
    p = out['body'] = Pic(AREAS['body'], 2)
    fabric(p, torso(hem=4, wide=1.04), khaki, 240, [([(-128, -1050), (-80, -1030), (-30, -1036)], 14), ([(128, -1060), (84, -1040), (36, -1042)], 14)], rough=0.5)
    p.line('M10 -1300Q18 -1100 14 -850', dk(khaki, 0.5), 5, 0.7)
    buttons(p, [(22, y) for y in (-1230, -1150, -1070, -990)], leather)
    for x in (-100, 44):
        over(p, smooth([(x, -1204), (x + 62, -1200), (x + 60, -1120), (x + 30, -1108), (x + 2, -1120)], True), lt(khaki, 0.05), 50, rough=0.5)
        over(p, smooth([(x - 3, -1210), (x + 66, -1206), (x + 62, -1176), (x + 31, -1164), (x + 1, -1178)], True), dk(khaki, 0.08), 34, rough=0.5)
        buttons(p, [(x + 31, -1180)], leather, 7)
    strap = ribbon([(-104, -1350, 26), (-40, -1220, 26), (60, -1040, 26), (132, -930, 26)])
    with p.group(clip=torso(hem=4, wide=1.04)):
        over(p, strap, leather, 30)
    belt = smooth([(-132, -932), (0, -914), (134, -932), (136, -880), (0, -860), (-134, -880)], True)
    over(p, belt, leather, 46)
    form(p, box(-18, -930, 52, 60, 9), '#d9b25a', 26)
    over(p, box(-6, -918, 28, 36, 5), leather, 20, drop=(1, 2))
    neckerchief(p, '#c8503c')
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    fabric(p, HIPS, olive, 260, CROTCH)
    melt(p, -826, -752)

    def leg(p, far):
        trouser(p, far(olive), 740)
        over(p, smooth([(-50, 130), (40, 126), (44, 250), (-46, 254)], True), far(lt(olive, 0.05)), 70)
        over(p, smooth([(-54, 122), (44, 118), (46, 160), (-52, 164)], True), far(dk(olive, 0.1)), 40)
        shoe(p, far('#8a5a34'), '#3f2a22', high=130)
    sides(out, LEGS, 'leg', leg)
    sides(out, SLEEVES, 'sleeve', lambda p, far: sleeve(p, far(khaki), 236, 1.08, cuff=far(lt(khaki, 0.12)), rough=0.5))
    p = out['headdress1'] = Pic(AREAS['head'], 8)
    with p.group(move=UP):
        hat(p, '#e3c583', '#6f7148')
    return out


def chef():
    """a white jacket with two rows of buttons, an apron, and a tall hat"""
    white, red, grey = '#f6f1e8', '#c8463c', '#5a6270'
    out = {}
    p = out['body'] = Pic(AREAS['body'], 2)
    fabric(p, torso(hem=10, wide=1.05), white, 260, [([(-128, -1060), (-80, -1040), (-40, -1046)], 14), ([(128, -1070), (94, -1050), (60, -1052)], 14)], rough=0.25)
    p.line('M-46 -1320Q-52 -1150 -44 -1010', dk(white, 0.4), 4, 0.6)
    buttons(p, [(x, y) for y in (-1230, -1160, -1090) for x in (-24, 66)], red, 12)
    neckerchief(p, red)
    bib = smooth([(-136, -1000), (0, -984), (138, -1000), (140, -850), (0, -830), (-140, -850)], True)
    over(p, bib, '#e9dfcd', 200, rough=0.4)
    over(p, smooth([(-134, -1012), (0, -996), (136, -1012), (138, -978), (0, -962), (-136, -978)], True), red, 30)
    melt(p, -900, -850)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    d = skirt(122, 168, -470)
    fabric(p, d, '#e9dfcd', 320, SKIRT_FOLDS, rough=0.4)
    over(p, smooth([(-70, -760), (70, -764), (66, -640), (0, -624), (-66, -640)], True), lt('#e9dfcd', 0.3), 70, rough=0.4)
    check = '<path d="M0 0h22v22h-22Z" fill="#d9dce2"/><path d="M0 0h11v11h-11ZM11 11h11v11h-11Z" fill="#5a6270"/>'

    def leg(p, far):
        trouser(p, far('#b9bec8'), 790)
        p.path(ribbon([(x, y, w) for x, y, w in ((0, 240, 122), (8, 400, 108), (4, 540, 106), (0, 680, 102), (0, 788, 106))]), pattern(p, 22, 22, check, 8), 'opacity=".45"')
        shoe(p, far('#3f4048'), '#2a2228', laces=False)
    sides(out, LEGS, 'leg', leg)
    sides(out, SLEEVES, 'sleeve', lambda p, far: sleeve(p, far(white), 396, 1.06, cuff=far(lt(grey, 0.5)), rough=0.25))
    p = out['headdress1'] = Pic(AREAS['head'], 8)
    with p.group(move=UP):
        puffs = [(-150, -330, 110), (160, -330, 112), (-70, -410, 120), (90, -412, 122), (8, -350, 150)]
        for x, y, r in puffs:
            d = oval(x, y, r, r * 0.86)
            soft(p, d, SHADOW, 8, 0.25, 'transform="translate(3,8)"')
            form(p, d, white, 190)
        for x in (-120, -50, 20, 92, 160):
            fold(p, [(x * 0.9 + 4, -230), (x, -290), (x * 1.15, -350)], white, 16, 0.35)
        band = smooth([(-222, -250), (10, -224), (244, -250), (250, -140), (20, -96), (-224, -136)], True)
        soft(p, band, SHADOW, 9, 0.35, 'transform="translate(2,10)"')
        fabric(p, band, white, 110, rough=0.25)
    return out


def wizard():
    """a midnight robe full of stars and a pointed hat"""
    night, gold, lining = '#4a3a86', '#f2c95c', '#8a5fb8'
    out = {'stride': 0.6}

    def stars(p, d, places):
        with p.group(clip=d):
            for x, y, s in places:
                p.path(poly([(x + math.sin(k * math.pi / 5) * s * (1 if k % 2 == 0 else 0.45), y - math.cos(k * math.pi / 5) * s * (1 if k % 2 == 0 else 0.45)) for k in range(10)]),
                       p.lin((0, '#ffe9a0'), (1, gold)))

    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso(wide=1.03)
    p.path(d, night)
    stars(p, d, [(-92, -1210, 22), (92, -1150, 18), (-30, -1100, 14), (60, -1250, 13)])
    fabric(p, d, night, 250, [([(-126, -1130), (-84, -1104), (-30, -1108)], 15)], base=False)
    for s in (1, -1):
        over(p, smooth([(s * 20, -1300), (s * 84, -1400), (s * 132, -1340), (s * 120, -1250), (s * 50, -1226)], True), lining, 70)
    form(p, oval(4, -1272, 26, 26), gold, 44)
    soft(p, oval(-4, -1282, 8, 7), '#ffffff', 3, 0.8)
    sash = smooth([(-124, -1044), (0, -1026), (124, -1044), (130, -980), (0, -960), (-130, -980)], True)
    over(p, sash, gold, 60, folds=[([(-110, -1010), (0, -990), (112, -1010)], 12)])
    melt(p, -975, -930)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    d = skirt(120, 196, -86)
    p.path(d, night)
    stars(p, d, [(-110, -260, 30), (30, -180, 24), (124, -330, 26), (-40, -470, 20), (80, -620, 20), (-90, -720, 18), (-20, -300, 13), (132, -160, 15)])
    fabric(p, d, night, 340, SKIRT_FOLDS, base=False)
    with p.group(clip=d):
        over(p, ribbon([(-210, -96, 40), (-80, -64, 40), (0, -72, 40), (80, -66, 40), (210, -96, 40)]), gold, 30)
    sides(out, LEGS, 'leg', lambda p, far: (trouser(p, far('#352a5e'), 800, 0.85), shoe(p, far('#6b4a9a'), '#3a2a50', laces=False)))

    def arm(p, far):
        d = smooth([(-20, -44), (24, -44), (56, 10), (58, 130), (80, 290), (100, 366), (60, 392), (-40, 396), (-104, 372), (-86, 250), (-58, 120), (-52, 6)], True)
        p.path(d, far(night))
        stars(p, d, [(-20, 170, 17), (30, 280, 15)])
        fabric(p, d, far(night), 140, [([(-40, 180), (-30, 280), (-46, 370)], 18)], base=False)
        with p.group(clip=d):
            p.path(ribbon([(-120, 374, 24), (-40, 392, 24), (60, 388, 24), (110, 364, 24)]), far(lining))
    sides(out, SLEEVES, 'sleeve', arm)
    p = out['headdress1'] = Pic((-520, -1100, 520, 160), 8)
    with p.group(move=UP):
        cone = smooth([(-212, -140), (-190, -260), (-120, -420), (-40, -570), (60, -690), (150, -720), (110, -640), (130, -520), (190, -330), (236, -140), (20, -100)], True)
        p.path(smooth([(-318, -112), (-240, -176), (30, -206), (270, -166), (330, -98), (30, -70)], True), dk(night, 0.5))
        p.path(cone, night)
        stars(p, cone, [(-70, -300, 34), (80, -390, 26), (30, -540, 20), (150, -250, 22), (-10, -430, 15)])
        fabric(p, cone, night, 330, [([(-60, -560), (30, -520), (120, -560)], 22), ([(-120, -400), (20, -370), (150, -420)], 18)], base=False)
        fabric(p, smooth([(-217, -226), (10, -196), (238, -226), (242, -140), (20, -90), (-218, -138)], True), gold, 60)
        brim = smooth([(-336, -118), (-290, -140), (-214, -160), (-90, -142), (30, -136), (160, -142), (238, -160), (300, -136), (350, -104), (270, -74), (150, -66), (20, -66), (-120, -64), (-260, -78)], True)
        soft(p, brim, SHADOW, 9, 0.4, 'transform="translate(0,-9)"')
        fabric(p, brim, night, 110)
    return out


def fan():
    """the team's shirt and scarf"""
    blue, white, gold = '#2f6fb0', '#f4efe4', '#f0bf4a'
    out = {}

    def halves(p, d):
        with p.group(clip=d):
            p.path('M6 -1500h300v800h-300Z', white)
            for y in (-1190,):
                p.path(f'M-300 {y}h306v60h-306Z', gold)
                p.path(f'M6 {y}h300v60h-300Z', gold)

    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso(hem=22, wide=1.06)
    p.path(d, blue)
    halves(p, d)
    fabric(p, d, blue, 250, [([(-130, -1010), (-80, -986), (-24, -990)], 15), ([(130, -1040), (84, -1016), (36, -1018)], 15)], base=False, rough=0.2)
    p.path('M-30 -1096h70v26h-44v38h40q34 0 34 40q0 46 -54 46q-34 0 -54 -18l14 -24q18 14 38 14q22 0 22 -18q0 -16 -22 -16h-44Z', gold, 'transform="translate(2,-6)"')
    knit = lambda p, d: p.path(d, pattern(p, 12, 10, '<path d="M1 0Q2 6 6 8M11 0Q10 6 6 8" stroke="#fff" stroke-width="2" fill="none" opacity=".3"/>'))
    for d in (smooth([(-112, -1330), (-56, -1320), (-60, -1190), (-74, -1080), (-128, -1086), (-122, -1200)], True), smooth([(-98, -1396), (-40, -1404), (0, -1390), (50, -1402), (96, -1392), (112, -1346), (70, -1302), (6, -1288), (-66, -1300), (-116, -1342)], True)):
        soft(p, d, SHADOW, 7, 0.45, 'transform="translate(4,8)"')
        p.path(d, gold)
        with p.group(clip=d):
            for x in range(-150, 150, 56):
                p.path(f'M{x} -1420h28v130h-28Z', blue)
            for y in range(-1290, -1060, 56):
                p.path(f'M-140 {y}h96v28h-96Z', blue)
        knit(p, d)
        form(p, d, gold, 70, base=False)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    fabric(p, HIPS, '#46546e', 260, CROTCH, rough=0.6)
    melt(p, -826, -752)
    sides(out, LEGS, 'leg', lambda p, far: (shoe(p, far(white), blue), trouser(p, far('#46546e'), 786, cuff=far('#7886a0'), rough=0.6)))
    sides(out, SLEEVES, 'sleeve', lambda p, far: sleeve(p, far(blue), 196, 1.12, cuff=far(gold), flare=10, rough=0.2))
    return out


def cardigan():
    """a cardigan over a blouse, a string of pearls, a long skirt"""
    wool, rose, green = '#9a7ab0', '#f3dfd8', '#5f7a62'
    out = {'stride': 0.7}
    stitch = lambda p, d: p.path(d, pattern(p, 16, 13, '<path d="M1 0Q3 7 8 10M15 0Q13 7 8 10" stroke="#fff" stroke-width="2.6" fill="none" opacity=".26"/>'))
    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso(hem=16, wide=1.05)
    fabric(p, d, rose, 240, rough=0.2)
    over(p, smooth([(-66, -1388), (-30, -1336), (4, -1316), (-22, -1270), (-74, -1292), (-92, -1346)], True), lt(rose, 0.4), 50)
    over(p, smooth([(66, -1388), (34, -1336), (4, -1316), (34, -1270), (82, -1292), (92, -1346)], True), lt(rose, 0.4), 50)
    for k in range(13):
        t = math.pi * (k + 0.5) / 13
        form(p, oval(4 - math.cos(t) * 58, -1300 + math.sin(t) * 52, 9, 9), '#fbf4ec', 16)
    with p.group(clip=d):
        for s in (-1, 1):
            half = smooth([(s * 170, -1420), (s * 92, -1392), (s * 62, -1240), (s * 34, -1110), (s * 26, -960), (s * 34, -820), (s * 170, -820)], True)
            soft(p, half, SHADOW, 6, 0.4, 'transform="translate(3,6)"')
            p.path(half, wool)
            stitch(p, half)
            fabric(p, half, wool, 160, [([(s * 130, -1040), (s * 90, -1014), (s * 50, -1020)], 15)], base=False, texture=None)
            p.line(f'M{s*92} -1392Q{s*64} -1240 {s*36} -1110Q{s*24} -960 {s*34} -820', dk(wool, 0.25), 12, 0.8)
    buttons(p, [(-40, y) for y in (-1080, -1000, -920)], '#f2d6a0', 10)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    d = skirt(116, 186, -250)
    p.path(d, green)
    with p.group(clip=d):
        for k in range(34):
            x, y = p.r.uniform(-190, 190), p.r.uniform(-1000, -260)
            paint.flower(p, x, y, p.r.uniform(13, 20), p.r.choice(('#f3dfd8', '#f0b8a8', '#f6d98a')), petals=5)
    fabric(p, d, green, 330, SKIRT_FOLDS, base=False)
    sides(out, LEGS, 'leg', lambda p, far: (trouser(p, far('#c9a890'), 810, 0.66), shoe(p, far('#8a4a52'), '#5a3034', laces=False)))
    sides(out, SLEEVES, 'sleeve', lambda p, far: sleeve(p, far(wool), 390, 1.06, cuff=far(dk(wool, 0.12)), paint=stitch))
    return out


ALL = [explorer, chef, wizard, fan, cardigan]
