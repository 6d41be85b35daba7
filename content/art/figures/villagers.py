"""More people that live along the journey's way, and what they wear."""
import figures.head as head
from desert_life import turban
from figures.brush import *
from figures.costumes import AREAS, CROTCH, HIPS, LEGS, SHADOW, SLEEVES, UP, over, shoe, sides, sleeve, torso, trouser
from figures.people import person
from figures.trades import SKIRT_FOLDS, buttons, neckerchief, skirt


def bruno():
    return person('#e8b48e', '#7a3f22', 'crop', dict(body=1.34, leg=0.86, arm=1.08, wide=1.2, tall=1.03), mood='calm', iris='#4f6a3a', lashes=0.1, brows=27, blush=0.4, nose=1.5, eyes=0.88,
                  outline=head.shape(1.18, 30, 1.02), extra=head.beard('#8a4a28'), stance=dict(lean=-2, head=-2, close=(12, -22, 0)))


def lina():
    return person('#f0c7a4', '#8a3f5c', 'bob', dict(leg=0.86, body=0.96, head=1.04), mood='smile', iris='#5a7f6a', lips='#c8605a', freckles=30, blush=0.5, eyes=1.04, nose=0.92, brows=14,
                  brow_colour='#6f3448', stance=dict(head=5, lean=1, close=(14, -26, 0)))


def greta():
    return person('#f6d2b8', '#d9a24a', 'bun', dict(body=1.18, leg=0.76, arm=0.97, wide=1.14), mood='joy', iris='#4f7fa8', lips='#c24a4a', blush=0.65, nose=1.0, brows=17, brow_colour='#a87a34',
                  outline=head.shape(1.08, -4, 1.07), stance=dict(head=3, close=(40, -96, 8)))


def nils():
    return person('#e6b795', '#c9c4bd', 'crop', dict(body=1.2, leg=0.74, arm=0.96, wide=1.1, tall=0.96), mood='calm', iris='#6a8fae', lashes=0, brows=24, blush=0.5, nose=1.6, eyes=0.86, age=0.8,
                  outline=head.shape(1.1, 18, 1.0), extra=head.moustache('#d8d2ca'), stance=dict(lean=-3, head=4, close=(10, -20, 0)))


def svea():
    return person('#f8dac6', '#e6d3b0', 'braid', dict(leg=0.86, arm=0.97, head=1.04), mood='smile', iris='#4a86b8', lips='#c8505e', blush=0.6, eyes=1.05, nose=0.88, brows=13, brow_colour='#a8905f',
                  outline=head.shape(1.0, -8, 1.04), stance=dict(head=4, lean=-1, close=(14, -26, 0)))


def salma():
    return person('#a9714a', '#2b1a20', 'braid', dict(leg=0.87, body=1.02, arm=1.0, tall=1.0), mood='smile', iris='#7a8a3e', lips='#a83a44', blush=0.3, nose=1.12, brows=20, eyes=1.02,
                  outline=head.shape(1.0, 2, 1.04, head.LONG), tilt=8, narrow=0.86, ridge=0.7, extra=head.earrings('#e0b04c'), open_hand=True, stance=dict(head=4, lean=-1, close=(24, -70, 4)))


def tartan(p, c, dark, light):
    return pattern(p, 52, 52, f'<path d="M0 0h52v52h-52Z" fill="{c}"/><path d="M0 10h52v16h-52Z M10 0h16v52h-16Z" fill="{dark}" opacity=".5"/><path d="M0 40h52v4h-52Z M40 0h4v52h-4Z" fill="{light}" opacity=".6"/>')


def lumberjack():
    """a checked shirt, braces and heavy boots"""
    red, dark, jeans, leather = '#b8402f', '#3a1f24', '#46587a', '#6b4229'
    out = {}
    check = lambda c: lambda p, d: p.path(d, tartan(p, c, dark, '#f2dfae'))
    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso(hem=8, wide=1.06)
    check(red)(p, d)
    fabric(p, d, red, 250, [([(-128, -1050), (-80, -1026), (-30, -1032)], 14), ([(128, -1060), (84, -1036), (36, -1040)], 14)], base=False, rough=0.5)
    p.line('M8 -1310Q16 -1100 12 -850', dk(red, 0.55), 5, 0.7)
    buttons(p, [(20, y) for y in (-1230, -1150, -1070, -990)], '#f2e3c6', 9)
    for pts in ([(-74, -1392), (-44, -1336), (4, -1300), (-32, -1262), (-84, -1290), (-104, -1350)], [(72, -1392), (46, -1336), (8, -1300), (44, -1264), (92, -1292), (104, -1350)]):
        over(p, smooth(pts, True), lt(red, 0.08), 60)
    with p.group(clip=d):
        for x in (-84, 90):
            over(p, ribbon([(x, -1400, 30), (x * 1.02, -1150, 30), (x * 0.9, -860, 30)]), leather, 34)
    melt(p, -900, -850)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    fabric(p, HIPS, jeans, 260, CROTCH, rough=0.6)
    melt(p, -826, -752)
    sides(out, LEGS, 'leg', lambda p, far: (trouser(p, far(jeans), 730, 1.04, rough=0.6), shoe(p, far(leather), '#2f2220', high=140)))
    sides(out, SLEEVES, 'sleeve', lambda p, far: sleeve(p, far(red), 300, 1.12, cuff=far(lt(red, 0.1)), rough=0.5, paint=check(far(red))))
    return out


def camper():
    """an anorak with a warm collar, shorts and long socks"""
    teal, sun, sand = '#3f8f86', '#f0b648', '#b89a6a'
    out = {}
    p = out['body'] = Pic(AREAS['body'], 2)
    fabric(p, torso(hem=20, wide=1.08), teal, 250, [([(-130, -1030), (-80, -1006), (-24, -1010)], 16), ([(130, -1050), (84, -1026), (34, -1030)], 16)], rough=0.3)
    p.line('M8 -1310Q14 -1150 12 -1040', '#f7efe0', 8, 0.9)
    over(p, smooth([(-104, -1010), (0, -996), (112, -1010), (110, -890), (0, -872), (-104, -890)], True), lt(teal, 0.1), 90, rough=0.3)
    p.line('M-96 -1000Q4 -984 104 -1000', dk(teal, 0.4), 5, 0.7)
    with p.group(clip=torso(hem=20, wide=1.08)):
        over(p, smooth([(-200, -1250), (0, -1230), (200, -1250), (200, -1196), (0, -1176), (-200, -1196)], True), sun, 50, rough=0.3)
    neckerchief(p, '#e0604a')
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    fabric(p, HIPS, sand, 260, CROTCH)
    melt(p, -826, -752)

    def leg(p, far):
        trouser(p, far('#f4ead6'), 790, 0.8)
        p.path(ribbon([(6, 420, 104), (4, 446, 106)]), far('#e0604a'))
        trouser(p, far(sand), 300, 1.12, cuff=far(lt(sand, 0.15)))
        shoe(p, far('#94592f'), '#3f2a22', high=100)
    sides(out, LEGS, 'leg', leg)
    sides(out, SLEEVES, 'sleeve', lambda p, far: sleeve(p, far(teal), 392, 1.1, cuff=far(sun), rough=0.3))
    return out


def innkeeper():
    """a blue dress with short sleeves, and an apron that has seen guests"""
    blue, white, red = '#4a6f9c', '#f6efe2', '#c4473c'
    out = {'stride': 0.75}
    dots = lambda p, d: p.path(d, pattern(p, 30, 30, '<circle cx="8" cy="8" r="3.4" fill="#fff" opacity=".75"/><circle cx="23" cy="23" r="3.4" fill="#fff" opacity=".75"/>'))
    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso(hem=10, wide=1.04)
    p.path(d, blue)
    dots(p, d)
    fabric(p, d, blue, 240, [([(-124, -1060), (-80, -1036), (-34, -1040)], 14), ([(124, -1070), (84, -1046), (40, -1050)], 14)], base=False)
    over(p, smooth([(-86, -1216), (0, -1204), (92, -1216), (112, -1050), (126, -880), (0, -850), (-126, -880), (-106, -1050)], True), white, 200, rough=0.2)
    with p.group(clip=d):
        for x in (-72, 80):
            over(p, ribbon([(x, -1200, 28), (x * 1.1, -1290, 28), (x * 1.1, -1400, 28)]), white, 30)
    over(p, smooth([(-124, -1010), (0, -992), (124, -1010), (128, -968), (0, -950), (-128, -968)], True), red, 36)
    melt(p, -900, -850)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    d = skirt(118, 190, -330)
    p.path(d, blue)
    dots(p, d)
    fabric(p, d, blue, 330, SKIRT_FOLDS, base=False)
    over(p, smooth([(-112, -1030), (0, -1040), (112, -1030), (134, -760), (140, -470), (0, -440), (-140, -470), (-134, -760)], True), white, 280, folds=SKIRT_FOLDS[2:], rough=0.2)
    over(p, smooth([(-64, -800), (64, -804), (60, -690), (0, -676), (-60, -690)], True), lt(white, 0.5), 60)
    sides(out, LEGS, 'leg', lambda p, far: (trouser(p, far('#f4ead6'), 810, 0.7), shoe(p, far('#7a3f34'), '#3f2a22', laces=False)))
    sides(out, SLEEVES, 'sleeve', lambda p, far: sleeve(p, far(white), 200, 1.2, cuff=far(red), flare=10, rough=0.2))
    return out


def trim(p, fur, pts, hairs=7):
    """a border of fur"""
    d = ribbon(pts)
    soft(p, d, SHADOW, 8, 0.4, 'transform="translate(3,8)"')
    form(p, d, fur, 70)
    for x, y, w in curve(pts, 12):
        for _ in range(hairs):
            a = p.r.uniform(0, 6.28)
            p.line(f'M{x+math.cos(a)*w*.3:.0f} {y+math.sin(a)*w*.3:.0f}l{math.cos(a)*w*.26:.0f} {math.sin(a)*w*.26+3:.0f}', p.r.choice((lt(fur, 0.5), fur, dk(fur, 0.2))), 4, 0.8)


def parka():
    """a long quilted coat with fur, and a woollen cap"""
    moss, fur, wool = '#6f7a4a', '#ecdcc2', '#c8643c'
    out = {}

    def quilt(p, d):
        with p.group(clip=d):
            for y in range(-1400, 500, 76):
                soft(p, ribbon([(-260, y, 12), (0, y + 18, 14), (260, y, 12)]), dk(moss, 0.5), 4, 0.6)

    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso(neck=4, hem=10, wide=1.12)
    fabric(p, d, moss, 260, rough=0.3)
    quilt(p, d)
    p.line('M10 -1300Q16 -1100 12 -840', dk(moss, 0.6), 7, 0.8)
    buttons(p, [(26, y) for y in (-1200, -1090, -980)], '#7a4a2c', 13)
    trim(p, fur, [(-92, -1350, 56), (-40, -1310, 60), (6, -1296, 62), (50, -1310, 60), (96, -1350, 56)])
    melt(p, -900, -850)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    d = skirt(128, 172, -620)
    fabric(p, d, moss, 320, SKIRT_FOLDS, rough=0.3)
    quilt(p, d)
    trim(p, fur, [(-168, -612, 50), (-60, -596, 54), (60, -596, 54), (168, -612, 50)])
    sides(out, LEGS, 'leg', lambda p, far: (trouser(p, far('#4d5566'), 730), shoe(p, far('#5f6f7a'), '#2f2a2a', high=170, laces=False)))
    sides(out, SLEEVES, 'sleeve', lambda p, far: (sleeve(p, far(moss), 388, 1.24, cuff=far(fur), rough=0.3, paint=lambda p, d: (p.path(d, far(moss)), quilt(p, d)))))
    p = out['headdress1'] = Pic(AREAS['head'], 8)
    with p.group(move=(UP[0], UP[1] - 26)):
        rib = lambda d: p.path(d, pattern(p, 24, 60, '<path d="M6 0V60" stroke="#fff" stroke-width="6" opacity=".22"/><path d="M18 0V60" stroke="#200a14" stroke-width="6" opacity=".32"/>'))
        for d, size in ((smooth([(-244, -90), (-256, -220), (-160, -340), (20, -376), (196, -340), (270, -220), (258, -90), (20, -60)], True), 400),
                        (smooth([(-258, -150), (20, -116), (270, -150), (282, -70), (130, -28), (20, -24), (-120, -28), (-268, -80)], True), 100)):
            soft(p, d, SHADOW, 9, 0.4, 'transform="translate(3,10)"')
            p.path(d, wool)
            rib(d)
            form(p, d, wool, size, base=False)
    return out


def snowflake():
    """a long velvet coat with snowflakes and white fur, a red sash, and a fur hat"""
    velvet, fur, silver, red = '#2c6a94', '#f4eee6', '#e3f1fa', '#c23f4a'
    out = {'stride': 0.8}

    def flakes(p, d, places):
        with p.group(clip=d):
            for x, y, s in places:
                for k in range(6):
                    t = math.pi * k / 3
                    a, b = math.sin(t) * s, math.cos(t) * s
                    twigs = ''.join(f'M{x+a*.5:.1f} {y+b*.5:.1f}l{math.sin(t+q)*s*.38:.1f} {math.cos(t+q)*s*.38:.1f}' for q in (-0.9, 0.9))
                    p.line(f'M{x} {y}l{a:.1f} {b:.1f}{twigs}', silver, max(3, s * 0.13), 0.9)

    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso(neck=4, hem=10, wide=1.08)
    p.path(d, velvet)
    flakes(p, d, [(-86, -1196, 27), (92, -1176, 24), (-70, -1096, 17), (78, -1084, 18)])
    fabric(p, d, velvet, 260, [([(-126, -1130), (-84, -1104), (-40, -1108)], 14)], base=False, rough=0.3)
    trim(p, fur, [(10, -1300, 44), (14, -1150, 46), (10, -900, 46)])
    over(p, smooth([(-132, -1050), (0, -1030), (130, -1050), (134, -984), (0, -962), (-136, -984)], True), red, 50, folds=[([(-112, -1012), (0, -990), (112, -1012)], 12)])
    form(p, oval(12, -1004, 27, 27), '#e9bd55', 40)
    trim(p, fur, [(-92, -1350, 58), (-40, -1310, 64), (6, -1296, 66), (50, -1310, 64), (96, -1350, 58)])
    melt(p, -955, -915)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    d = skirt(122, 194, -400)
    p.path(d, velvet)
    flakes(p, d, [(-116, -520, 42), (104, -540, 46), (-70, -660, 28), (84, -700, 26), (-104, -790, 24), (96, -850, 20)])
    fabric(p, d, velvet, 330, SKIRT_FOLDS, base=False, rough=0.3)
    trim(p, fur, [(10, -1020, 46), (8, -720, 48), (2, -400, 50)])
    trim(p, fur, [(-192, -400, 56), (-70, -376, 62), (70, -376, 62), (192, -400, 56)])

    def leg(p, far):
        trouser(p, far('#3d4f6b'), 690)
        shoe(p, far('#b98a62'), '#5a3a2a', high=190, laces=False)
        trim(p, far(fur), [(-56, 650, 46), (0, 660, 50), (56, 650, 46)])
    sides(out, LEGS, 'leg', leg)

    def arm(p, far):
        sleeve(p, far(velvet), 388, 1.16, cuff=far(fur), rough=0.3, paint=lambda p, d: flakes(p, d, [(-4, 120, 24), (6, 250, 20)]))
        trim(p, far(fur), [(-16, 370, 48), (4, 374, 50), (24, 370, 48)])
    sides(out, SLEEVES, 'sleeve', arm)
    p = out['headdress1'] = Pic(AREAS['head'], 8)
    with p.group(move=(UP[0], UP[1] - 26)):
        d = smooth([(-238, -90), (-250, -220), (-150, -330), (20, -362), (190, -330), (264, -220), (252, -90), (20, -60)], True)
        p.path(d, velvet)
        flakes(p, d, [(-110, -240, 40), (40, -272, 48), (180, -236, 36)])
        form(p, d, velvet, 400, base=False)
        trim(p, fur, [(-262, -122, 112), (-130, -92, 128), (16, -82, 132), (160, -92, 128), (284, -122, 112)], 16)
    return out


def caravan():
    """an indigo robe with embroidery, a wide sash, and a turban against the sand"""
    indigo, sand, rust, gold = '#3d5296', '#ecd9b4', '#c65f3a', '#edbf55'
    out = {'stride': 0.8}

    def diamonds(p, d, places, s=20):
        with p.group(clip=d):
            for x, y in places:
                for k, c in ((1, gold), (0.55, rust)):
                    p.path(poly(((x - s * k, y), (x, y - s * 1.3 * k), (x + s * k, y), (x, y + s * 1.3 * k))), c)

    p = out['body'] = Pic(AREAS['body'], 2)
    d = torso(neck=2, hem=10, wide=1.08)
    p.path(d, indigo)
    panel = smooth([(-70, -1390), (6, -1372), (82, -1390), (88, -1250), (66, -1090), (6, -1070), (-54, -1090), (-76, -1250)], True)
    with p.group(clip=d):
        p.path(panel, dk(indigo, 0.2))
        p.line(panel, gold, 9)
    diamonds(p, d, [(6, y) for y in (-1270, -1210, -1150)] + [(-40, -1240), (52, -1240), (-32, -1180), (44, -1180)], 15)
    fabric(p, d, indigo, 260, [([(-126, -1130), (-84, -1104), (-60, -1108)], 14), ([(126, -1140), (98, -1110), (74, -1114)], 14)], base=False, rough=0.35)
    for pts in ([(-104, -1366, 74), (-60, -1318, 84), (10, -1296, 88), (72, -1318, 84), (108, -1366, 74)], [(70, -1330, 60), (104, -1220, 66), (96, -1110, 70)]):  # a scarf
        over(p, ribbon(pts), rust, 70, folds=[([(-60, -1340), (0, -1310), (60, -1336)], 12)])
    for k in range(6):
        p.line(f'M{70+k*11} {-1092+2*(k%2)}l{-2+k} 30', sand, 5)
    over(p, smooth([(-134, -1056), (0, -1036), (132, -1056), (138, -964), (0, -940), (-138, -964)], True), sand, 70,
         folds=[([(-116, -1030), (0, -1008), (116, -1030)], 12), ([(-118, -994), (0, -972), (118, -994)], 12)])
    melt(p, -950, -910)
    p = out['pelvis'] = Pic(AREAS['pelvis'], 3)
    d = skirt(122, 190, -330)
    p.path(d, indigo)
    with p.group(clip=d):
        p.path(ribbon([(-220, -392, 74), (0, -366, 74), (220, -392, 74)]), dk(indigo, 0.25))
        for y in (-434, -350):
            p.path(ribbon([(-220, y, 9), (0, y + 26, 9), (220, y, 9)]), gold)
    diamonds(p, d, [(x, -392 + 26 * (1 - (x / 200) ** 2)) for x in range(-180, 200, 45)], 17)
    fabric(p, d, indigo, 330, SKIRT_FOLDS, base=False, rough=0.35)
    over(p, ribbon([(-64, -1010, 60), (-84, -860, 66), (-70, -700, 76)]), sand, 60)
    for k in range(6):
        p.line(f'M{-100+k*12} -694l{-3+k} 32', rust, 6)
    sides(out, LEGS, 'leg', lambda p, far: (trouser(p, far(sand), 780, 0.9, cuff=far(gold)), shoe(p, far('#9a5a34'), '#4a2c22', high=46, laces=False)))
    sides(out, SLEEVES, 'sleeve', lambda p, far: sleeve(p, far(indigo), 350, 1.16, cuff=far(gold), flare=34, rough=0.35))
    p = out['headdress1'] = Pic(AREAS['head'], 8)
    with p.group(move=UP):
        turban(p, rust)
    return out


PEOPLE = [bruno, lina, greta, nils, svea, salma]
COSTUMES = [lumberjack, camper, innkeeper, parka, snowflake, caravan]
