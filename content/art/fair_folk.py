"""People in shirts, skirts and aprons: who makes toys, and who goes to a fair. Each wants a small Pic of its own.

    folk(p, x, y, 0.36, LOOKS['toymaker'], near=arm((330, -1100), (420, -1420), 'open'), far=…, mood='oh')

A grown-up stands 2000 units high and a child 1540, with the feet at 0, 0, and looks to the right, or to the left with flip. Arms are those of
`townsfolk`, and count from where a grown-up's shoulders are: -112, -1200 and 140, -1196.

Looks have a skin, hair and its style, a shirt, and trousers or a skirt; whoever wants may have a stripe, collar, scarf, braces, apron, gloves, socks or hat,
and be a child or stout. With `coat`, shirt and skirt are one.
"""
import figures.head as head
from baking.paint import *
from desert_life import bar, soft, standing
from figures.brush import ribbon
from townsfolk import arm, paint_arm, paint_arms, paint_head, volume

STAND, STEP, SIT, CHAIR = 'stand', 'step', 'sit', 'chair'  # SIT: on the ground, legs stretched out


def shoe(p, x, y, c, turn=0):
    with p.group(tf=f'translate({x},{y}) rotate({turn})'), volume(p, 70):
        bar(p, [(-20, -46, 84), (10, -38, 84), (78, -32, 66)], c)


def legs(p, look, pose, long):
    """long: from the hips to the ground"""
    c, shoes = look.get('trousers', '#4a5f86'), look.get('shoes', '#7a4a38')
    socks = look.get('socks')
    if pose == CHAIR:
        seat = -long * 0.62
        for dx, tone in ((70, mix(c, '#3a3a68', 0.25)), (0, c)):
            with volume(p, 110):
                p.path(ribbon([(-70 + dx, seat - 70, 200), (90 + dx, seat - 66, 186), (210 + dx, seat - 30, 168), (226 + dx, seat * 0.5, 140), (210 + dx, -66, 126)]), tone)
            shoe(p, 214 + dx, 0, shoes)
        return
    if pose == SIT:
        for dx, dy, tone in ((30, -34, mix(c, '#3a3a68', 0.25)), (0, 0, c)):
            with volume(p, 110):
                p.path(ribbon([(-60 + dx, -90 + dy, 190), (150 + dx, -110 + dy, 170), (330 + dx, -84 + dy, 140), (430 + dx, -66 + dy, 120)]), tone)
            shoe(p, 470 + dx, -46 + dy, shoes, -72)
        return
    stride = 120 if pose == STEP else 0
    for side, tone in ((-1, mix(c, '#3a3a68', 0.25)), (1, c)):
        u = side * (92 + stride)
        knee = side * 80 + stride * 0.7
        with volume(p, 110):
            if socks:
                p.path(ribbon([(knee, -long * 0.5, 104), (u, -long * 0.2, 92), (u, -60, 80)]), socks)
                p.path(ribbon([(side * 66, -long - 40, 190), (side * 74, -long * 0.8, 186), (knee, -long * 0.42, 176)]), tone)
            else:
                p.path(ribbon([(side * 66, -long - 40, 190), (knee, -long * 0.5, 164), (u, -long * 0.2, 150), (u, -66, 146)]), tone)
        shoe(p, u, 0, shoes, 14 if side < 0 and stride else 0)


def skirt(p, look, pose, long):
    c, hem = look['skirt'], look.get('hem', '#f6ead4')
    if pose in (SIT, CHAIR):
        legs(p, look, pose, long)
        d = [(-180, -210), (60, -230), (240, -200), (300, -130), (270, -40), (60, 6), (-190, 4), (-236, -90)]
        if pose == CHAIR:
            d = [(-190, -long * 0.62 - 180), (60, -long * 0.62 - 190), (260, -long * 0.62 - 130), (330, -long * 0.5), (330, -long * 0.3), (180, -long * 0.26), (90, -long * 0.44), (-170, -long * 0.54)]
        d = smooth(d, True)
    else:
        foot = -long * 0.24
        with volume(p, 60):
            for u in (-84, 92):
                p.path(ribbon([(u, foot - 60, 92), (u, foot * 0.5, 84), (u, -56, 76)]), look.get('socks', '#f4e6d0'))
        for u in (-84, 92):
            shoe(p, u, 0, look.get('shoes', '#7a4a38'))
        d = smooth([(-150, -long - 60), (150, -long - 60), (214, -long * 0.7), (286, foot - 30), (150, foot + 16), (0, foot + 4), (-150, foot + 16), (-286, foot - 30), (-214, -long * 0.7)], True)
    with volume(p, 200):
        p.path(d, c)
        with p.group(clip=d):
            if pose in (STAND, STEP):
                for y, w in ((foot - 30, 30), (foot - 84, 12)):
                    p.line(f'M-320 {y-14:.0f}Q0 {y+40:.0f} 320 {y-14:.0f}', hem, w)
                for u in (-150, -56, 50, 150):
                    soft(p, ribbon([(u * 0.6, -long - 20, 4), (u, -long * 0.6, 26), (u * 1.4, foot, 44)]), dk(c, 0.7), 0.42, 4)
            if look.get('coat'):  # it opens in front
                p.path(poly(((14, -long - 60), (46, -long - 60), (84, foot + 40), (-4, foot + 40))), dk(c, 0.35))
    p.texture(d, 'cloth', 0.22)


def shirt(p, look, stout, back=False):
    c, stripe, skin = look['shirt'], look.get('stripe'), look['skin']
    k = 1 + 0.24 * stout
    d = smooth([(-60, -1322), (72, -1322), (164, -1276), (192, -1170), (196 * k, -1000), (206 * k, -860), (186 * k, -720), (0, -696), (-186 * k, -720), (-206 * k, -860), (-196 * k, -1000), (-190, -1170), (-156, -1276)], True)
    with volume(p, 260):
        p.path(d, c)
        if stripe:
            with p.group(clip=d):
                for y in range(-1290, -700, 64):
                    p.line(f'M-280 {y}Q0 {y+44} 280 {y}', stripe, 24)
    p.texture(d, 'cloth', 0.22)
    if not back:
        p.path(smooth([(-50, -1344), (80, -1344), (66, -1272), (16, -1236), (-36, -1270)], True), mix(skin, '#8a3c30', 0.25))
    with p.group(clip=d):
        for pts, w in (([(-130, -1160), (-96, -1000), (-110, -760)], 34), ([(150, -1140), (120, -980), (140, -760)], 34), ([(-30, -1020), (6, -900), (-10, -760)], 20)):
            soft(p, ribbon([(u, v, w * (0.2, 1, 0.6)[i]) for i, (u, v) in enumerate(pts)]), dk(c, 0.7), 0.34, 4)
        if 'apron' not in look:
            p.line('M-240 -744Q0 -700 240 -744', dk(c, 0.25), 10, 0.7)
    if 'braces' in look:
        for pts in ([(-118, -1290), (40, -1000), (112, -716)], [(140, -1290), (-20, -1000), (-96, -716)]) if back else ([(-118, -1290), (-110, -1060), (-96, -716)], [(140, -1290), (146, -1060), (112, -716)]):
            with volume(p, 30):
                p.path(ribbon([(u, v, 40) for u, v in pts]), look['braces'])
            p.path(oval(*pts[2], 18, 18), p.rad((0, '#fff0c0'), (1, '#a87030'), at=(0.35, 0.3, 0.8)))
    if look.get('coat'):
        p.line('M30 -1230Q40 -980 28 -710', dk(c, 0.5), 9, 0.8)
        for u, y in () if back else ((-24, -1080), (88, -1080), (-24, -960), (88, -960)):
            p.path(oval(u, y, 17, 17), p.rad((0, lt(c, 0.6)), (1, dk(c, 0.4)), at=(0.35, 0.3, 0.8)))
        with volume(p, 40):
            p.path(ribbon([(-212, -800, 62), (0, -774, 70), (212, -800, 62)]), dk(c, 0.25))
        if not back:
            p.line(box(0, -806, 66, 62, 8), '#e0b050', 12)
    collar = look.get('collar', '#fff6e6')
    with volume(p, 40):
        for pts in [[(-110, -1300), (10, -1338), (134, -1300), (110, -1226), (10, -1206), (-88, -1226)]] if back else ([(-62, -1346), (10, -1246), (-50, -1200), (-112, -1290)], [(86, -1346), (14, -1246), (86, -1200), (136, -1290)]):
            p.path(smooth(pts, True), collar)
    if 'scarf' in look:
        with volume(p, 80):
            p.path(ribbon([(-124, -1276, 70), (-40, -1216, 96), (60, -1212, 96), (152, -1262, 70)]), look['scarf'])
            if not back:
                p.path(smooth([(0, -1210), (60, -1210), (110, -1080), (40, -1060), (20, -1130), (-40, -1070), (-80, -1120)], True), look['scarf'])


def bow(p, c):
    """all that is seen of an apron from behind"""
    p.line('M-200 -838Q0 -800 200 -838', dk(c, 0.12), 30)
    with volume(p, 50):
        p.path(ribbon([(-6, -810, 36), (-40, -700, 40), (-50, -600, 44)]) + ribbon([(6, -810, 36), (36, -690, 40), (60, -570, 44)]), c)
        p.path(smooth([(0, -816), (-96, -880), (-126, -816), (-90, -760), (0, -812), (90, -760), (126, -816), (96, -880)], True), c)


def apron(p, c, stout, long, skirted):
    """with a bib and a pocket"""
    k = 1 + 0.24 * stout
    low = -700 + long * (0.62 if skirted else 0.42)
    for x in (-104, 124):
        p.path(ribbon([(x, -1290, 34), (x * 1.05, -1160, 34), (x * 0.9, -1080, 34)]), dk(c, 0.12))
    d = smooth([(-118, -1120), (10, -1104), (136, -1120), (160 * k, -960), (196 * k, -840), (226 * k, -600), (216 * k, low), (0, low + 30), (-216 * k, low), (-226 * k, -600), (-196 * k, -840), (-146 * k, -960)], True)
    with volume(p, 170):
        p.path(d, c)
        with p.group(clip=d):
            for u in (-120, 130):
                soft(p, ribbon([(u * 0.6, -820, 4), (u, -640, 18), (u * 1.3, low, 26)]), dk(c, 0.6), 0.3, 10)
            for _ in range(9):  # years of paint
                x, y = p.r.uniform(-150, 170), p.r.uniform(-1060, low)
                p.path(oval(x, y, p.r.uniform(8, 20), p.r.uniform(8, 18)), p.r.choice(('#d8483a', '#3f86b0', '#f0b83c', '#5a9a5c')), 'opacity=".8"')
    if long:
        pocket = smooth([(-110, -700), (0, -690), (118, -700), (112, -570), (0, -552), (-104, -570)], True)
        with volume(p, 40):
            p.path(pocket, lt(c, 0.12))
    p.line(f'M{-200*k:.0f} -838Q0 -800 {200*k:.0f} -838', dk(c, 0.3), 26)
    p.texture(d, 'cloth', 0.25)


def folk(p, x, y, s, look, near, far, pose=STAND, mood='smile', nod=0, lean=0, gaze=(-0.05, 0.06), flip=False, turn=0, back=False):
    """lean: how far the upper part bends forward; turn: all of it, for who falls; back: seen from behind"""
    child, stout = look.get('child', False), look.get('stout', 0)
    long = 380 if child else 740
    drop = {SIT: 690, CHAIR: 690 - long * 0.62}.get(pose, 740 - long)
    c, skin = look['shirt'], look.get('gloves', look['skin'])
    sleeve, lining = look.get('sleeve', c), look.get('collar', '#fff6e6')
    far_tone = lambda tone: mix(dk(tone, 0.07), '#b8866a', 0.16)  # warm, so that white ones look like the same shirt
    with standing(p, x, y, s, flip, turn):
        upper = f'translate(0,{drop}) rotate({lean} 0 -740)'
        arms = lambda layer: paint_arms(p, layer, (far, (-112, -1200), mix(skin, '#6a4450', 0.2), far_tone(sleeve), lining), (near, (140, -1196), skin, sleeve, lining), back, 6)
        with p.group(tf=upper):
            arms(0)
        if 'skirt' in look:
            skirt(p, look, pose, long)
        else:
            legs(p, look, pose, long)
        with p.group(tf=upper):
            shirt(p, look, stout, back)
            if 'apron' in look:
                if back:
                    bow(p, look['apron'])
                else:
                    apron(p, look['apron'], stout, 0 if pose in (SIT, CHAIR) else long, 'skirt' in look)
            arms(1)
            paint_head(p, look, mood, nod, gaze, back)
            arms(2)


def paper_hat(p):
    """folded of an old newspaper"""
    low = smooth([(-262, -96), (-150, -166), (20, -188), (180, -166), (292, -96), (284, -20), (160, -88), (20, -104), (-130, -88), (-250, -20)], True)
    with volume(p, 140, 0.45, 0.3):
        p.path(poly(((-214, -130), (24, -452), (246, -130), (20, -176))), '#e6dcc6')
        p.path(poly(((24, -452), (246, -130), (60, -172))), '#cfc3ac')
    for k in range(7):
        y = -210 - k * 30
        w = (452 + y) * 0.56
        p.line(f'M{24-w:.0f} {y}H{4+w*.2:.0f}', '#6a6470', 8, 0.5, 'stroke-dasharray="42 12 26 10"')
    with volume(p, 70, 0.45, 0.3):
        p.path(low, '#f4ecd8')
    with p.group(clip=low):
        for k in range(3):
            p.line(f'M-300 {-64+k*-30}Q20 {-150+k*-28} 320 {-64+k*-30}', '#6a6470', 8, 0.5, 'stroke-dasharray="52 12 30 10 20 12"')


LOOKS = {
    'toymaker': dict(skin='#f0c29c', hair='#e6e0e2', style='bun', shirt='#f4ead8', stripe='#c8545a', collar='#fffaf0', skirt='#3f5f7c', hem='#f0c050', apron='#d8a860', stout=0.8, shoes='#6a3a34',
                     face=dict(lashes=0.5, brows=17, age=1, nose=1.2, iris='#4f7a8a', blush=0.9, brow_colour='#cfc4c4', outline=head.shape(1.06, 4, 1.05, head.BROAD), extra=lambda p: head.glasses(p, '#c8963c'))),
    'apprentice': dict(skin='#e8b48a', hair='#b8542c', style='crop', child=True, head=1.24, shirt='#f0b840', collar='#fff2d4', trousers='#3f6a5c', socks='#f4e8d4', shoes='#8a4a34', scarf='#d8483c', braces='#8a4a34', hat=paper_hat,
                       face=dict(lashes=0.3, iris='#4a7a4a', blush=0.9, eyes=1.1, nose=0.85, brows=18, freckles=16)),
}
