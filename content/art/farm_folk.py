"""Who lives on the farm in summer: the two children of the winter, in thin clothes, and a sheepdog. Each wants a small Pic of its own."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, standing
from figures.brush import curve, ribbon
from townsfolk import volume
from winter_folk import BROTHER, SISTER


def sun_hat(p, c='#e6c074', band='#c8483c'):
    """of straw, with a wide brim and a ribbon"""
    brim = smooth([(-430, -96), (-250, -186), (10, -214), (270, -190), (450, -110), (330, -30), (30, -74), (-290, -24)], True)
    crown = smooth([(-214, -140), (-196, -300), (-90, -392), (30, -410), (150, -388), (240, -290), (246, -146), (20, -106)], True)
    for d, size in ((brim, 130), (crown, 220)):
        with volume(p, size):
            p.path(d, c)
        with p.group(clip=d):
            for k in range(9):
                p.line(f'M-440 {-20-k*44}Q20 {-120-k*46} 460 {-30-k*44}', dk(c, 0.4), 6, 0.35)
    with volume(p, 60):
        p.path(ribbon([(-216, -170, 70), (20, -128, 78), (248, -178, 70)]), band)
        p.path(ribbon([(226, -190, 50), (330, -120, 60), (380, -20, 20)]) + ribbon([(226, -180, 44), (280, -80, 56), (270, 40, 16)]), band)


GIRL = SISTER | dict(child=True, shirt='#fdf3df', stripe='#e8b0a0', collar='#fffaf0', skirt='#3f86a0', hem='#ffe9b4', socks='#fffaf0', shoes='#c8483c', hat=sun_hat)
BOY = BROTHER | dict(child=True, shirt='#f2b53c', collar='#fff2d4', trousers='#4a6a9c', socks='#fff4e0', shoes='#8a5a40', braces='#c8483c', hat=None)
for look in GIRL, BOY:  # in summer nobody wears these
    for warm in 'scarf', 'coat', 'gloves':
        del look[warm]


def locks(points, length, blown=0.0, r=None):
    """an edge of long hair: from point to point it hangs down in tips; blown: to the left"""
    line = curve(points, max(2, round(math.dist(points[0], points[-1]) / 26 / (len(points) - 1))))
    d = f'M{line[0][0]:.0f} {line[0][1]-length:.0f}L{line[0][0]:.0f} {line[0][1]:.0f}'
    for (x, y), (u, v) in zip(line, line[1:]):
        n = length * r.uniform(0.7, 1.25)
        tip = (x + u) / 2 - n * blown, (y + v) / 2 + n
        d += f'Q{x+3:.0f} {y+n*.6:.0f} {tip[0]:.0f} {tip[1]:.0f}Q{u-1:.0f} {v+n*.5:.0f} {u:.0f} {v:.0f}'
    return d + f'L{line[-1][0]:.0f} {line[-1][1]-length:.0f}Z'


def sheepdog_tail(p, x, y, s=1.0, flip=False, c='#fbf2e2'):
    """a picture of its own, as it wags; its joint is at -184, -262"""
    with standing(p, x, y, s, flip), relief(p, 70, 0.5, 0.5):
        p.path(smooth([(-180, -225), (-250, -270), (-296, -340), (-300, -440), (-270, -404), (-262, -452), (-236, -396), (-220, -420), (-206, -350), (-180, -300)], True), c)


def sheepdog(p, x, y, s=1.0, flip=False, c='#fbf2e2', patch='#7c6a62'):
    """holds something in its mouth, at 268, -126, and pulls with all four feet"""
    r = p.r
    far = mix(dk(c, 0.22), '#7a78a0', 0.25)

    def leg(points, tone):
        """a furry one, with a round paw"""
        u, v, w = points[-1]
        with relief(p, 70, 0.5, 0.5):
            bar(p, points, tone)
            bar(p, [(u - 4, v, w + 12), (u + 24, v + 5, w + 4)], tone)
        for k in (8, 26):
            p.line(f'M{u+k+6} {v+4}v18', dk(tone, 0.5), 4, 0.6)

    def strands(area, n, tones, size=30):
        """single hairs over a part of it"""
        x0, y0, x1, y1 = area
        for _ in range(n):
            u, v = r.uniform(x0, x1), r.uniform(y0, y1)
            p.line(f'M{u:.0f} {v:.0f}q{r.uniform(-10, 0):.0f} {size*.5:.0f} {r.uniform(-22, -4):.0f} {size*r.uniform(.7, 1.2):.0f}', r.choice(tones), r.uniform(3, 5), 0.5)

    with standing(p, x, y, s, flip):
        leg([(-120, -180, 96), (-104, -100, 64), (-118, -26, 50)], far)
        leg([(50, -150, 84), (130, -74, 58), (176, -22, 48)], far)
        body = smooth([(-226, -220), (-218, -290), (-150, -326), (-60, -300), (40, -248), (120, -226), (160, -160), (110, -96), (10, -96), (-90, -124), (-180, -150)], True)
        leg([(-168, -210, 132), (-198, -112, 74), (-178, -26, 54)], c)
        with relief(p, 170, 0.5, 0.5):
            p.path(body, c)
            p.path(locks([(-196, -150), (-90, -120), (20, -96), (120, -100)], 44, 0.25, r), c)
        with p.group(clip=body):
            p.path(smooth([(-240, -350), (-100, -350), (-50, -250), (-84, -190), (-130, -170), (-180, -186), (-250, -170)], True), p.lin((0, lt(patch, 0.2)), (1, dk(patch, 0.2))))
            strands((-220, -300, -70, -200), 60, (dk(patch, 0.35), lt(patch, 0.3), patch))
            strands((-70, -280, 130, -120), 80, (dk(c, 0.2), lt(c, 0.6), dk(c, 0.12)))
        leg([(96, -160, 100), (170, -84, 66), (214, -24, 54)], c)
        with relief(p, 26):  # a red collar
            p.path(ribbon([(104, -246, 16), (108, -190, 20), (96, -122, 16)]), '#c8402f')
        with p.group(tf='translate(184,-196) rotate(14)'):
            with relief(p, 60):  # ears fly back
                p.path(smooth([(-10, -70), (-90, -92), (-160, -70), (-196, -34), (-150, -36), (-176, -4), (-120, -14), (-60, 0), (-14, -20)], True), patch)
            head = smooth([(-74, -20), (-56, -84), (10, -104), (64, -78), (90, -30), (128, -8), (138, 30), (104, 54), (30, 60), (-40, 50)], True)
            with relief(p, 110, 0.5, 0.5):
                p.path(head, c)
                p.path(locks([(-66, 30), (-10, 48), (60, 52)], 36, 0.3, r), c)
            p.line('M136 34Q96 46 60 36', '#7a5048', 6, 0.8)
            with relief(p, 24, 0.5, 0.7):
                p.path(smooth([(114, -22), (142, -24), (154, -6), (140, 12), (116, 4)], True), '#3a2c34')
            p.path(oval(66, -30, 11, 13), '#2c2028')
            p.path(oval(62, -35, 4, 5), '#ffffff')
            with relief(p, 50, 0.45, 0.5):  # a fringe, nearly over its eyes
                p.path('M-60 -60Q-20 -130 40 -112Q84 -98 92 -50Q80 -58 74 -46Q66 -62 56 -44Q46 -66 32 -40Q24 -66 8 -38Q0 -62 -18 -36Q-26 -60 -60 -60Z', mix(c, patch, 0.12))
            strands((-40, -100, 60, -70), 16, (dk(c, 0.25), lt(c, 0.6)), 22)
