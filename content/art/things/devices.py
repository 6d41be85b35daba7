"""What has a plug, a lens or a clockwork."""
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import limb, ribbon
from things import painted
from things.materials import (
    BLUE, BRASS, CREAM, GOLD, INK, IRON, OAK, OCHRE, PINE, RED, SLATE, STEEL, TEAL, WALNUT, ball, carved, chest, dial, golden, lying, polished, rivets,
    timber, tin, worn,
)
from things.nature import BRICK


# ================================================================ to hear and to see from afar
@painted
def television(p):
    """it has always had a doily"""
    for x, y in ((210, 60), (770, 84)):
        p.line(f'M490 250L{x} {y}', dk(IRON, 0.25), 20)
        p.line(f'M486 248L{x-4} {y}', lt(IRON, 0.5), 6, 0.8)
        ball(p, x, y, 20, IRON)
    for x in (150, 800):
        carved(p, poly(((x - 40, 850), (x + 40, 850), (x + 20, 965), (x - 20, 965))), PINE, 50)
    chest(p, 50, 290, 850, 590, TEAL, 60)
    p.path(box(96, 336, 560, 498, 90), dk(TEAL, 0.5))
    tin(p, box(104, 346, 548, 484, 84), CREAM, 60)
    glass = 'M170 420Q378 380 586 420Q616 588 586 756Q378 796 170 756Q140 588 170 420Z'
    p.path(glass, p.rad((0, '#8fa9a2'), (0.6, '#587673'), (1, '#354c50'), at=(0.4, 0.36, 0.7)))
    with p.group(clip=glass):  # the attic's window
        for x, y in ((240, 450), (316, 444), (244, 532), (318, 528)):
            p.path(box(x, y, 62, 70, 6), '#dfe9d2', 'opacity=".55" filter="url(#b2)" transform="skewY(-4) translate(0,22)"')
    p.path(box(686, 660, 176, 160, 16), dk(TEAL, 0.35))
    for k in range(6):
        p.line(f'M704 {682+k*23}h140', OCHRE, 9, 0.8)
    dial(p, 774, 420, 58, -0.9)
    dial(p, 774, 570, 46, -2.2)
    doily = 'M250 262L730 262Q700 330 650 330' + ''.join(f'Q{x-20} {y+42} {x-50} {y}' for x, y in ((650, 336), (600, 366), (550, 390), (500, 402), (450, 390), (400, 366), (350, 336))) + 'Q270 320 250 262Z'
    p.shadow(doily, 4, 0.4, 4, 10)
    p.path(doily, p.lin((0, lt(CREAM, 0.5)), (1, dk(CREAM, 0.06))))
    for x, y in ((330, 296), (390, 326), (450, 350), (510, 350), (570, 326), (630, 296), (450, 300), (510, 300)):
        p.path(oval(x, y, 12, 12), dk(TEAL, 0.2), 'opacity=".75"')
    ball(p, 490, 262, 36, BRASS)
    worn(p, PINE, (80, 850, 13), (868, 850, 10), (70, 320, 9))


def _stations(p):
    p.path(box(540, 334, 344, 196, 28), polished(p))
    p.path(box(556, 350, 312, 164, 18), p.lin((0, '#3f3a40'), (1, '#5c4a44')))
    for k in range(9):
        p.line(f'M{580+k*33} {424-k%2*12}V450', '#f0d69c', 8)
    p.line('M580 478H846', '#f0d69c', 7, 0.7)
    p.line('M690 366V500', '#d9644c', 13)


def plaster(p, x, y, turn):
    with p.group(tf=f'translate({x},{y}) rotate({turn})'):
        with relief(p, 40, 0.45, 0.4):
            p.path(box(-110, -37, 220, 74, 36), '#e2b795')
        p.path(box(-36, -30, 72, 60, 8), '#efd0b2')
        for u in (-84, -62, 62, 84):
            for v in (-14, 14):
                p.path(oval(u, v, 6, 6), '#b08464')


@painted
def radio(p):
    """fell once: its plaster holds"""
    c = '#d9852f'
    p.line('M560 240L900 60', '#6f7884', 24)
    p.line('M556 234L896 54', '#c3c8c6', 8)
    ball(p, 902, 56, 27, '#a3aaac')
    for x in (130, 760):
        p.path(box(x, 880, 120, 56, 16), dk(WALNUT, 0.3))
    tin(p, box(24, 230, 952, 674, 110), c, 170)
    p.path(box(80, 284, 840, 566, 66), dk(c, 0.5), 'opacity=".6"')
    tin(p, box(88, 292, 832, 560, 60), mix(c, CREAM, 0.62), 60)
    grille = box(126, 334, 376, 474, 40)
    p.path(grille, '#7a5a40')
    with p.group(clip=grille):  # woven cloth
        for k in range(-14, 30):
            p.line(f'M{126+k*28} 334l480 480', '#b8946a', 9, 0.75)
            p.line(f'M{126+k*28} 814l480 -480', '#94704c', 9, 0.75)
        soft(p, box(126, 320, 376, 50), INK, 0.5, 10)
    with relief(p, 30):
        for y in (452, 570, 688):
            p.line(f'M132 {y}H496', BRASS, 22)
    _stations(p)
    for x, a in ((626, -2.2), (800, -0.7)):
        p.path(oval(x + 8, 692, 82, 82), INK, 'opacity=".4" filter="url(#b4)"')
        with relief(p, 110):
            p.path(oval(x, 680, 78, 78), WALNUT)
        p.line(f'M{x+math.cos(a)*26:.0f} {680+math.sin(a)*26:.0f}L{x+math.cos(a)*58:.0f} {680+math.sin(a)*58:.0f}', CREAM, 14)
    plaster(p, 880, 262, 40)


@painted
def telephone(p):
    """rings when the soup is on the table"""
    c = '#b8463a'
    cord = smooth([(190 - 40 * t + 34 * math.cos(t * 7), 400 + t * 130 + 26 * math.sin(t * 7)) for t in [k / 14 for k in range(50)]])
    p.line(cord, dk(c, 0.5), 24)
    p.line(cord, dk(c, 0.2), 14)
    with relief(p, 190, 0.5, 0.4):
        p.path('M330 250H670Q720 250 740 310L880 780Q910 870 820 880H180Q90 870 120 780L260 310Q280 250 330 250Z', c)
    timber(p, box(110, 836, 780, 54, 24), dk(c, 0.45), 40, 'H', 0.1)
    p.path(oval(500, 590, 226, 218), polished(p))
    p.path(oval(500, 590, 204, 196), lt(CREAM, 0.2))
    with relief(p, 40, 0.5, 0.5):
        holes = ''.join(oval(500 + 146 * math.cos(0.9 + k * 0.56), 590 + 140 * math.sin(0.9 + k * 0.56), 35, 34) for k in range(10))
        p.path(oval(500, 590, 196, 188) + holes, mix(INK, c, 0.2), 'fill-rule="evenodd"')
    p.path(oval(500, 590, 84, 80), CREAM)
    p.path('M500 640C430 590 450 546 480 552Q496 556 500 572Q504 556 520 552C550 546 570 590 500 640Z', c)
    for x in (330, 610):
        p.path(box(x, 180, 60, 96, 16), polished(p))
    with relief(p, 110, 0.5, 0.45):
        p.path('M130 120Q500 -60 870 120Q980 160 984 270Q980 330 900 330H790Q730 330 724 270Q716 200 660 190Q500 160 340 190Q284 200 276 270Q270 330 210 330H100Q20 330 16 270Q20 160 130 120Z', lt(c, 0.04))
    for x in (146, 854):
        p.line(f'M{x-104} 288H{x+104}', dk(c, 0.4), 12, 0.6)


@painted
def telephone_receiver(p):
    """of the old kind, as heavy as a hammer"""
    c, turn = '#5c5560', 'translate(430,560) rotate(-135)'
    cord = smooth([(800 - k * 5.2 + 36 * math.sin(k * 0.7), 925 + 30 * math.cos(k * 0.7)) for k in range(74)])
    p.line(cord, dk(c, 0.4), 20)
    p.line(cord, lt(c, 0.3), 7, 0.7)
    with relief(p, 130, 0.5, 0.5, glow='#d0cad0'), p.group(tf=turn):
        p.path(ribbon([(-400, 10, 140), (-250, -90, 156), (0, -130, 166), (250, -90, 156), (400, 10, 140)]), c)
        for x in (-400, 400):
            p.path(f'M{x-90} -70Q{x} -120 {x+90} -70L{x+128} 90Q{x} 150 {x-128} 90Z', c)
    with p.group(tf=turn):
        for x in (-400, 400):
            p.path(oval(x, 96, 132, 52), polished(p))
            p.path(oval(x, 104, 112, 40), dk(c, 0.4))
            for u, v in ((-66, 0), (-24, -15), (-24, 15), (24, -15), (24, 15), (66, 0)):
                p.path(oval(x + u, 104 + v, 12, 7), lt(c, 0.5))
        p.line('M-150 -96Q0 -128 150 -96', lt(c, 0.3), 8, 0.6)


@painted
def mobile_phone(p):
    """fell only once; it still shows the lake at night"""
    body = box(250, 30, 500, 940, 74)
    with relief(p, 90, 0.55, 0.6):
        p.path(body, '#4a424c')
    glass = box(284, 118, 432, 742, 26)
    p.path(glass, p.lin((0, '#2e3a58'), (0.5, '#5a5f80'), (0.68, '#c98f7c'), (0.7, '#54708a'), (1, '#2d4560')))
    with p.group(clip=glass):
        p.path(poly(((270, 640), (370, 500), (440, 580), (540, 440), (640, 570), (690, 520), (740, 640))), '#34384f')
        p.path(oval(590, 270, 56, 56), '#f0dfb4')
        p.path(oval(614, 254, 48, 48), '#36415f')
        for x, y in ((340, 200), (420, 330), (350, 410), (500, 180), (660, 400)):
            p.path(oval(x, y, 7, 7), '#f0dfb4')
        for k in range(3):
            p.line(f'M{360+k*60} {684+k*22}h{150-k*20}', '#d8a58c', 8, 0.6)
        for k, tone in enumerate(('#c1604c', '#d9a94e', '#6f9f62', '#4f97a0')):
            p.path(box(308 + k * 99, 758, 80, 80, 22), p.lin((0, lt(tone, 0.2)), (1, tone)))
            p.path((oval(348, 798, 20, 20), poly(((425, 816), (447, 776), (469, 816))), box(528, 782, 36, 32, 6), oval(645, 798, 12, 22))[k], CREAM)
        for d in ('M720 118L640 190L560 200M640 190L650 300L590 360M650 300L716 340M640 190L716 230', 'M640 190L610 130'):
            p.line(d, '#dfe6e4', 6, 0.75)
    p.line('M440 74H560', dk(STEEL, 0.3), 17)
    p.path(oval(500, 914, 28, 28), '#2f2a36')
    p.line(oval(500, 914, 26, 26), STEEL, 6, 0.6)


@painted
def fax_machine(p):
    """the last message was a child's drawing"""
    c = '#68626e'
    paper = poly(((330, 40), (770, 24), (780, 420), (330, 420)))
    with relief(p, 40, 0.4, 0.3):
        p.path(paper, CREAM)
    p.path(oval(670, 116, 44, 44), OCHRE)
    for k in range(8):
        a = k * math.pi / 4
        p.line(f'M{670+60*math.cos(a):.0f} {116+60*math.sin(a):.0f}l{24*math.cos(a):.0f} {24*math.sin(a):.0f}', OCHRE, 11)
    p.line('M400 300V190H530V300M380 200L465 110L550 200M440 300V240H486V300', RED, 13)
    p.line('M350 306Q480 290 760 310', '#6f8f5c', 15)
    with relief(p, 130, 0.55, 0.5, glow='#d0cad0'):
        p.path('M120 400Q130 340 190 340H850Q900 340 910 400L980 850Q984 960 900 960H100Q20 960 24 850Z', c)
    p.path(box(300, 346, 520, 34, 14), dk(c, 0.6))
    p.path(box(400, 430, 350, 96, 14), dk(c, 0.5))
    p.path(box(416, 444, 318, 68, 8), '#a9b886')
    p.line('M440 480h90m24 0h40m24 0h70', INK, 14, 0.7)
    for k in range(12):
        x, y = 426 + k % 3 * 92 + k // 3 * 3, 566 + k // 3 * 74
        with relief(p, 24):
            p.path(box(x, y, 72, 52, 14), CREAM)
    for k, t in enumerate((TEAL, OCHRE, RED)):
        with relief(p, 30):
            p.path(box(740 + k * 8, 566 + k * 98, 130, 68, 20), t)
    p.path(box(110, 876, 770, 34, 14), dk(c, 0.55))
    with relief(p, 110, 0.55, 0.5, glow='#d0cad0'):
        p.path(ribbon([(230, 440, 130), (180, 600, 104), (160, 760, 130)]), dk(c, 0.42))
        p.path(box(120, 390, 210, 120, 50) + box(50, 720, 220, 120, 50), dk(c, 0.42))
    cord = smooth([(150 + k * 3.2 + 24 * math.sin(k * 0.7), 880 + k * 0.6 + 24 * math.cos(k * 0.7)) for k in range(60)])
    p.line(cord, dk(c, 0.55), 16)
    p.line(cord, lt(c, 0.3), 5, 0.7)


@painted
def battery(p):
    """full of zest, as somebody has drawn on it"""
    green = '#76b03c'
    with relief(p, 60, 0.6, 0.5):
        p.path('M420 60Q420 26 500 26Q580 26 580 60V120H420Z', lt(STEEL, 0.15))
    d = 'M266 140Q270 90 500 90Q730 90 734 140V890Q730 964 500 964Q270 964 266 890Z'
    with relief(p, 300, 0.55, 0.45):
        p.path(d, p.lin((0, dk(green, 0.16)), (0.28, lt(green, 0.3)), (0.6, green), (1, dk(green, 0.35)), to=(1, 0)))
        with p.group(clip=d):
            p.path('M200 80H800V196Q500 262 200 196Z', lt(STEEL, 0.2))
            p.path('M200 840Q500 910 800 840V1000H200Z', dk(green, 0.5))
    p.path(oval(500, 128, 208, 34), p.lin((0, lt(STEEL, 0.5)), (1, STEEL)))
    with relief(p, 40):
        p.path('M424 66Q500 84 576 66V124Q500 146 424 124Z' + oval(500, 62, 76, 22), lt(STEEL, 0.3))
    with relief(p, 20, 0.3, 0.3):
        p.path('M470 300H530V366H596V426H530V492H470V426H404V366H470Z', CREAM)
    with p.group(tf='rotate(-7 500 660)'):
        with relief(p, 24, 0.3, 0.4):
            p.path('M286 574L306 560L690 566L708 586L694 610L708 640L692 670L706 720L690 752L300 748L288 720L302 690L286 650L300 610Z', '#ecdcb4')
        p.line('M420 620V640M580 620V640M400 676Q500 752 600 676', '#6a4a48', 20)
    p.line('M446 898H554', CREAM, 26, 0.9)


# ================================================================ to take pictures
@painted
def camera(p):
    """a plaster holds its lid"""
    steel, hide = '#a9b3b4', '#463c43'
    with relief(p, 60):
        p.path(box(110, 222, 130, 70, 18) + box(290, 204, 90, 80, 20) + box(780, 226, 110, 60, 16), dk(steel, 0.16))
    with relief(p, 130, 0.55, 0.5):
        p.path(box(40, 264, 920, 690, 76), steel)
    grip = 'M40 436H960V840H40Z'
    with relief(p, 60, 0.5, 0.3):
        p.path(grip, hide)
    p.texture(grip, 'cloth', 0.35)
    p.path(box(470, 300, 190, 96, 16), p.lin((0, '#f8ecc8'), (1, '#d9b678')))
    for k in range(5):
        p.line(f'M{500+k*32} 312V384', dk(BRASS, 0.1), 6, 0.5)
    p.path(box(720, 296, 160, 106, 18), dk(steel, 0.5))
    p.path(box(740, 312, 120, 74, 10), p.lin((0, '#33424e'), (1, '#6d8d98')))
    for r, tone in ((270, steel), (226, dk(hide, 0.3)), (190, steel)):
        with relief(p, 60, 0.6, 0.5):
            p.path(oval(500, 640, r, r), tone)
    p.path(oval(500, 640, 160, 160), p.rad((0, '#a5d0c6'), (0.45, '#4f8890'), (0.8, '#2c5164'), (1, '#2c2e40'), at=(0.62, 0.68, 0.7)))
    soft(p, ribbon([(390, 640, 4), (410, 570, 34), (480, 530, 4)]), '#f4efe0', 0.75, 4)
    with p.group(tf='rotate(-32 190 360)'):
        with relief(p, 24, 0.35, 0.5):
            p.path(box(50, 318, 290, 88, 40), '#dfb48e')
        p.path(box(150, 326, 90, 72, 8), lt('#dfb48e', 0.4))
        for x in (80, 110, 280, 310):
            p.path(oval(x, 346, 6, 6) + oval(x, 376, 6, 6), dk('#dfb48e', 0.4), 'opacity=".7"')


def _birdie(p, x, y):
    """on a spring"""
    p.line(smooth([(x + (-26, 26)[k % 2], y + 96 - k * 9) for k in range(5)]), dk(STEEL, 0.3), 12)
    with relief(p, 90, 0.45, 0.4):
        p.path(smooth([(x - 96, y - 40), (x - 40, y - 20), (x - 10, y - 76), (x + 40, y - 90), (x + 76, y - 50), (x + 66, y + 20), (x, y + 60), (x - 60, y + 30)], True), OCHRE)
    p.path(poly(((x + 70, y - 60), (x + 116, y - 40), (x + 72, y - 24))), RED)
    p.path(oval(x + 36, y - 50, 11, 12), INK)
    p.path(ribbon([(x + 30, y + 4, 4), (x - 10, y + 10, 40), (x - 70, y - 10, 3)]), dk(OCHRE, 0.3))


@painted
def camera_with_flash(p):
    """watch the birdie!"""
    c, hide = '#b3b6ac', '#4f4750'
    for x in (240, 760):
        p.path(box(x, 150, 110, 90, 20), dk(STEEL, 0.2))
    with relief(p, 130, 0.5, 0.55):
        p.path(box(29, 220, 942, 751, 70), c)
    with relief(p, 60, 0.4, 0.5):
        p.path(box(29, 410, 942, 440, 10), hide)
    p.texture(box(29, 410, 942, 440), 'rough', 0.5)
    p.path(box(760, 262, 170, 116, 20), dk(c, 0.5))
    p.path(box(780, 280, 130, 80, 10), p.lin((0, '#3c5664'), (1, '#8fb4b8'), to=(1, 1)))
    for r, fill in ((284, polished(p)), (244, dk(hide, 0.2)), (200, p.lin((0, dk(c, 0.3)), (1, lt(c, 0.3)))), (168, '#2f3442')):
        p.path(oval(548, 660, r, r), fill)
    p.path(oval(548, 660, 140, 140), p.rad((0, '#7fb0b4'), (0.5, '#3f7280'), (1, '#27384a'), at=(0.4, 0.7, 0.7)))
    p.path(ribbon([(450, 650, 4), (480, 580, 28), (556, 548, 4)]), '#dcebe6', 'opacity=".7"')
    flash = poly([(560 + (250, 120)[k % 2] * math.cos(k * 0.3927 + 0.2), 280 + (206, 110)[k % 2] * math.sin(k * 0.3927 + 0.2)) for k in range(16)])
    with relief(p, 60, 0.4, 0.4):
        p.path(flash, p.rad((0, '#fff0b8'), (0.4, '#f4c95c'), (1, '#d9843a')), 'stroke="#d9843a" stroke-width="14" stroke-linejoin="round"')
    _birdie(p, 180, 150)


@painted
def video_camera(p):
    """holds last summer"""
    c = SLATE
    with lying(p, 90, 'translate(772,226) rotate(-38)', 0.5, 0.6):
        p.path(box(-150, -70, 260, 140, 26), c)
        p.path(box(80, -92, 84, 184, 30), dk(c, 0.3))
    with relief(p, 90, 0.5, 0.6):
        p.path(box(150, 370, 120, 340, 30), dk(c, 0.2))
        p.path(box(29, 336, 150, 400, 46), c)
    p.path(box(50, 380, 46, 310, 20), p.lin((0, '#9cc3c8'), (0.5, '#4a7884'), (1, '#2f4a58')))
    tin(p, box(200, 300, 771, 618, 90), c, 150)
    p.path(box(300, 400, 590, 430, 44), dk(c, 0.4))
    p.path(box(308, 410, 582, 420, 40), lt(c, 0.06))
    with lying(p, 40, 'translate(600,600) rotate(-4)', 0.4, 0.4):
        p.path(box(-230, -130, 460, 270, 18), CREAM)
    with p.group(tf='translate(600,600) rotate(-4)'):
        p.path(oval(-110, 0, 52, 52), OCHRE)
        for k in range(8):
            u, v = math.cos(k * 0.785), math.sin(k * 0.785)
            p.line(f'M{-110+u*72:.0f} {v*72:.0f}L{-110+u*98:.0f} {v*98:.0f}', OCHRE, 15)
        p.line('M20 -40q26 -30 50 0t50 0t50 0M20 20q26 -30 50 0t50 0t50 0M20 76q26 -30 50 0t50 0', BLUE, 16)
    p.path(oval(270, 366, 36, 36), dk(c, 0.5))
    ball(p, 270, 364, 29, RED)
    p.path(box(390, 330, 300, 34, 16), dk(c, 0.35))
    worn(p, lt(STEEL, 0.1), (930, 840, 14), (240, 860, 12), (940, 380, 10))


@painted
def movie_camera(p):
    """one cranks it by hand, and always too fast"""
    c = '#57505a'
    for x, y, r in ((236, 372, 172), (620, 290, 256)):
        tin(p, oval(x, y, r, r), c, r * 0.7)
        p.line(oval(x, y, r * 0.8, r * 0.8), dk(c, 0.5), 12, 0.7)
        for k in range(5):
            a = k * 1.257 + 0.4
            p.path(oval(x + math.cos(a) * r * 0.48, y + math.sin(a) * r * 0.48, r * 0.17, r * 0.17), dk(c, 0.55))
            p.line(oval(x + math.cos(a) * r * 0.48 + 3, y + math.sin(a) * r * 0.48 + 4, r * 0.17, r * 0.17), lt(c, 0.4), 5, 0.5)
        ball(p, x, y, r * 0.16, BRASS)
    with relief(p, 60):
        p.path(box(30, 600, 110, 90, 24), dk(BRASS, 0.1))
    with relief(p, 110, 0.6, 0.5):
        p.path('M660 670L880 560Q970 600 970 760T880 960L660 870Z', lt(c, 0.04))
    p.path(oval(890, 760, 66, 180), p.lin((0, dk(c, 0.7)), (1, dk(c, 0.3))))
    p.path(oval(880, 770, 34, 96), p.rad((0, '#9cc4bc'), (0.6, '#4b7a88'), (1, '#38384c'), at=(0.6, 0.66, 0.7)))
    tin(p, box(110, 520, 570, 420, 30), c, 170)
    p.line(box(140, 550, 510, 360, 16), BRASS, 12, 0.8)
    rivets(p, (166, 576), (624, 576), (166, 884), (624, 884), r=11)
    with relief(p, 50):
        p.path(oval(330, 740, 84, 84), BRASS)
        p.path(limb([(330, 740, 44), (440, 700, 36), (500, 640, 36)]), lt(IRON, 0.15))
    with relief(p, 60):
        p.path(limb([(500, 650, 60), (550, 600, 66)]), '#b0693f')
    star = poly([(540 + 62 * (1, 0.46)[k % 2] * math.sin(k * math.pi / 5 + 0.2), 810 - 62 * (1, 0.46)[k % 2] * math.cos(k * math.pi / 5 + 0.2)) for k in range(10)])
    p.path(star, '#e0b556', 'stroke="#e0b556" stroke-width="10" stroke-linejoin="round"')


def _reel(p, x, y, r, film):
    p.path(oval(x, y, r * 0.72, r * 0.72), film)
    for k in range(4):
        p.line(oval(x, y, r * (0.3 + k * 0.12), r * (0.3 + k * 0.12)), lt(film, 0.3), 6, 0.4)
    with relief(p, 30, 0.55, 0.55):
        p.line(oval(x, y, r * 0.92, r * 0.92), lt(IRON, 0.05), 28)
        for k in range(3):
            a = k * math.pi / 3 + 0.3
            p.line(f'M{x-math.cos(a)*r*.9:.0f} {y-math.sin(a)*r*.9:.0f}L{x+math.cos(a)*r*.9:.0f} {y+math.sin(a)*r*.9:.0f}', lt(IRON, 0.05), 24)
    ball(p, x, y, 34, BRASS)


@painted
def film_projector(p):
    """the end of the film has escaped"""
    c, film = '#6f9290', '#5a4a4c'
    p.path('M880 650L1000 560V840L880 740Z', p.lin((0, '#fff0c0/.95'), (1, '#fff0c0/.2'), to=(1, 0)))
    for x, y, r in ((220, 290, 190), (770, 240, 190)):
        with relief(p, 60):
            p.path(limb([(500, 520, 70), ((500 + x) / 2, (480 + y) / 2, 60), (x, y, 50)]), dk(c, 0.2))
        _reel(p, x, y, r, film)
    with relief(p, 80, 0.55, 0.5):
        p.path(box(720, 640, 80, 110, 14), dk(c, 0.25))
        p.path(box(780, 620, 110, 150, 18), BRASS)
    p.path(box(866, 640, 24, 110, 8), '#fff0c0')
    tin(p, 'M250 930V520Q250 430 350 430H640Q740 430 740 520V930Z', c, 200)
    tin(p, box(210, 890, 570, 56, 24), dk(c, 0.3), 50)
    for k in range(5):
        p.line(f'M560 {520+k*34}H680', dk(c, 0.6), 13, 0.7)
    with relief(p, 34):
        p.line(box(320, 500, 180, 170, 26), BRASS, 16)
    p.path(box(328, 508, 164, 154, 20), p.lin((0, '#ffe6a8'), (1, '#e0a050')))
    strip = [(70, 400, 66), (60, 560, 70), (140, 680, 70), (240, 760, 70), (180, 860, 70), (300, 930, 66), (430, 880, 66)]
    with relief(p, 40, 0.4, 0.5):
        p.path(ribbon(strip), film)
    line = [(x + (u - x) * t, y + (v - y) * t) for (x, y, _), (u, v, _) in zip(strip, strip[1:]) for t in (0.15, 0.5, 0.85)]
    for x, y in line:
        p.path(box(x - 17, y - 15, 34, 30, 5), '#d9b88a')


# ================================================================ to tell the time
def _hen(p, red):
    with p.group(tf='translate(470,722) scale(1.12)'):
        p.line('M-14 40V74M12 40V74M-66 76H90', '#7a5a3c', 8)
        p.path(smooth([(-60, -6), (-88, -58), (-40, -36), (6, -34), (44, -50), (72, -44), (78, -24), (56, 16), (16, 46), (-34, 36)], True), '#b06c44')
        p.path(oval(-4, 2, 34, 20), '#8a4c34')
        p.path(oval(62, -58, 18, 13) + oval(84, -8, 9, 13), red)
        p.path(poly(((76, -44), (104, -26), (74, -22))), '#dca04a')


@painted
def alarm_clock(p):
    """with every second the hen on its dial pecks a grain"""
    red = '#cd3f35'
    with relief(p, 56):
        for s in (-1, 1):
            p.path(limb([(484 + s * 190, 860, 76), (484 + s * 276, 940, 50)]), IRON)
        p.line('M366 230Q484 -20 602 230', IRON, 30)
        p.path(box(466, 130, 36, 150) + box(430, 104, 108, 62, 24), lt(IRON, 0.2))
    for s in (-1, 1):
        with lying(p, 150, f'translate({484+s*214},226) rotate({s*38})'):
            p.path('M-152 36Q-146 -124 0 -130Q146 -124 152 36Q0 80 -152 36Z', red)
        ball(p, 484 + s * 298, 120, 30, BRASS)
    p.path(oval(520, 604, 346, 346), dk(red, 0.5))
    tin(p, oval(484, 590, 354, 354), red, 130)
    p.path(oval(484, 590, 284, 284), polished(p))
    p.path(oval(484, 590, 264, 264), dk(CREAM, 0.4))
    p.path(oval(490, 598, 256, 256), p.rad((0, lt(CREAM, 0.5)), (0.8, CREAM), (1, dk(CREAM, 0.14))))
    for k in range(12):
        u, v, far = math.sin(k * math.pi / 6), -math.cos(k * math.pi / 6), 196 if k % 3 else 176
        p.line(f'M{487+u*far:.0f} {594+v*far:.0f}L{487+u*226:.0f} {594+v*226:.0f}', '#7a4a38', 15 if k % 3 else 24, 0.85)
    _hen(p, red)
    for hand, w in ('M487 594L364 520', 30), ('M487 594L650 494', 22):
        p.line(hand, SHADE, w, 0.25, 'transform="translate(7,10)"')
        p.line(hand, '#4a3438', w)
    ball(p, 487, 594, 27, BRASS)
    worn(p, lt(IRON, 0.2), (200, 770, 15), (226, 802, 9), (760, 400, 10), (196, 226, 12), (740, 832, 13))


@painted
def mantelpiece_clock(p):
    """a mouse has moved in, and has a door of its own"""
    c = '#8a573a'
    for x in (50, 770):
        timber(p, box(x, 800, 180, 62, 14), dk(c, 0.3), 50)
    case = 'M60 700C60 610 150 640 190 520C220 180 330 20 500 20C670 20 780 180 810 520C850 640 940 610 940 700V740H60Z'
    timber(p, case, c, 220, 'H', 0.5)
    p.line('M130 690C190 660 220 610 240 520C262 230 360 76 500 76C640 76 738 230 760 520C780 610 810 660 870 690', lt(OAK, 0.1), 13, 0.75)
    timber(p, box(20, 690, 960, 130, 26), lt(c, 0.08), 80)
    p.path(oval(500, 362, 262, 262), polished(p))
    face = oval(500, 362, 222, 222)
    p.path(face, p.lin((0, dk(CREAM, 0.14)), (0.4, CREAM), (1, lt(CREAM, 0.3))))
    for k in range(12):
        a, far = k * math.pi / 6, 148 if k % 3 == 0 else 168
        p.line(f'M{500+math.cos(a)*far:.0f} {362+math.sin(a)*far:.0f}L{500+math.cos(a)*194:.0f} {362+math.sin(a)*194:.0f}', '#5a4038', 17 if k % 3 == 0 else 11)
    for a, far, w in ((3.9, 108, 22), (-0.42, 160, 17)):
        x, y = math.cos(a), math.sin(a)
        p.path(ribbon([(500 - x * 30, 362 - y * 30, 8), (500 + x * far * 0.6, 362 + y * far * 0.6, w * 1.5), (500 + x * far, 362 + y * far, 3)]), '#4a3430')
    ball(p, 500, 362, 22, BRASS)
    p.path('M424 820V758A76 76 0 0 1 576 758V820Z', lt(OAK, 0.2))
    timber(p, 'M440 820V760A60 62 0 0 1 560 760V820Z', '#a8503c', 40, 'V')
    p.path(oval(500, 748, 22, 22), '#ffdf94')
    p.line('M500 726V770M478 748H522', WALNUT, 6)
    ball(p, 540, 786, 9, BRASS)


@painted
def timer_clock(p):
    """enamelled; an egg marks how long an egg takes"""
    c, face = '#86b0a6', '#eee6d4'
    d = smooth([(60, 900), (70, 560), (160, 250), (340, 90), (500, 60), (660, 90), (840, 250), (930, 560), (940, 900), (880, 950), (500, 956), (120, 950)], True)
    with relief(p, 400, 0.5, 0.45):
        p.path(d, p.lin((0, lt(c, 0.2)), (0.5, c), (1, dk(c, 0.16)), to=(0.6, 1)))
    worn(p, '#7c7470', (110, 900, 26), (900, 880, 22), (240, 180, 16), (850, 940, 18))
    with relief(p, 40, 0.5, 0.5):
        p.path(oval(500, 530, 374, 374), '#b9b3a6')
    p.path(oval(500, 530, 340, 340), p.lin((0, dk(face, 0.14)), (0.3, face)))
    for k in range(12):
        a = k * math.pi / 6 - math.pi / 2
        x, y = math.cos(a), math.sin(a)
        p.line(f'M{500+x*(250 if k % 3 else 232):.0f} {530+y*(250 if k % 3 else 232):.0f}L{500+x*304:.0f} {530+y*304:.0f}', '#4c5658', 15 if k % 3 else 24)
    with relief(p, 40, 0.4, 0.3):
        p.path(oval(640, 318, 36, 46), '#d9a878', 'transform="rotate(24 640 318)"')
    p.path(poly(((500, 204), (462, 120), (538, 120))), BRICK, f'stroke="{BRICK}" stroke-width="14" stroke-linejoin="round"')
    soft(p, oval(516, 552, 180, 180), '#3a3a40', 0.4, 10)
    with relief(p, 170, 0.45, 0.5):
        p.path(oval(500, 530, 168, 168), lt(c, 0.3))
    with relief(p, 70, 0.5, 0.5):
        bar(p, [(438, 664, 70), (500, 530, 88), (560, 400, 70)], lt(c, 0.06))
    p.line('M552 424L560 402', BRICK, 20)


def _racer(p, x, y):
    p.line(f'M{x-190} {y+46}h66M{x-196} {y+10}h40', '#a08a74', 11, 0.8)
    with relief(p, 50, 0.4, 0.4):
        p.path(ribbon([(x - 110, y + 54, 8), (x, y + 44, 44), (x + 90, y + 34, 44), (x + 126, y - 14, 40), (x + 136, y - 36, 30)]), '#d0a878')
        p.line(f'M{x+126} {y-30}L{x+112} {y-82}M{x+140} {y-30}L{x+160} {y-78}', '#d0a878', 12)
        p.path(oval(x - 4, y - 16, 76, 70), '#b5664a')
    spiral = [(x - 4 + math.cos(k * 0.6) * (62 - k * 3.6), y - 16 + math.sin(k * 0.6) * (57 - k * 3.3)) for k in range(16)]
    p.line(smooth(spiral), '#7a3e34', 9, 0.8)


@painted
def stopwatch(p):
    """times the races of snails"""
    x, y = 509, 562
    with relief(p, 60, 0.5, 0.6):
        p.path(box(x - 40, 110, 80, 100), dk(STEEL, 0.2))
        p.path(box(x - 70, 29, 140, 106, 30), STEEL)
    with lying(p, 60, f'translate({x},{y}) rotate(41)', 0.5, 0.6):
        p.path(box(-32, -470, 64, 100), dk(STEEL, 0.2))
        p.path(box(-60, -530, 120, 84, 22), RED)
    for k in range(5):
        p.line(f'M{x-46+k*23} 56V112', dk(STEEL, 0.5), 8, 0.5)
    with relief(p, 150, 0.5, 0.5):
        p.path(oval(x, y, 409, 409), p.lin((0, lt(STEEL, 0.3)), (1, dk(STEEL, 0.1))))
    p.path(oval(x, y, 336, 336), dk(STEEL, 0.55))
    p.path(oval(x + 4, y + 6, 326, 326), p.lin((0, dk(CREAM, 0.08)), (0.3, lt(CREAM, 0.4)), (1, lt(CREAM, 0.2))))
    for k in range(60):
        u, v, far = math.sin(k * math.pi / 30), -math.cos(k * math.pi / 30), 244 if k % 5 == 0 else 280
        if k % 5 == 0 or k % 5 == 2:
            p.line(f'M{x+u*far:.0f} {y+v*far:.0f}L{x+u*302:.0f} {y+v*302:.0f}', '#6a4a40', 20 if k % 15 == 0 else 14 if k % 5 == 0 else 7, 0.9)
    _racer(p, x, y + 150)
    for c, dx, w, op in ((SHADE, 9, 26, 0.25), ('#54383a', 0, 26, 1)):
        p.path(ribbon([(x - 26 + dx, y + 80 + dx, 34), (x + dx, y + dx, w), (x + 74 + dx, y - 230 + dx, 8)]), c, f'opacity="{op}"')
    ball(p, x, y, 34, BRASS)


@painted
def hourglass_done(p):
    """whoever has time builds a castle"""
    sand, glass = '#dfa94e', '#9dbcc0'
    with p.group(tf='translate(104,0) scale(.79,1)'):
        bulb = 'M180 130C180 330 300 400 450 480Q470 500 450 520C300 600 180 670 180 870H820C820 670 700 600 550 520Q530 500 550 480C700 400 820 330 820 130Z'
        for x in (130, 870):
            timber(p, f'M{x-24} 110H{x+24}L{x+17} 300Q{x+44} 500 {x+17} 700L{x+24} 890H{x-24}L{x-17} 700Q{x-44} 500 {x-17} 300Z', WALNUT, 46, 'V')
        p.path(bulb, p.lin((0, lt(glass, 0.42)), (0.5, lt(glass, 0.18)), (1, dk(glass, 0.16)), to=(1, 0.3)))
        with p.group(clip=bulb):
            with relief(p, 90, 0.4, 0.4):
                p.path(smooth([(150, 900), (200, 820), (340, 770), (500, 750), (680, 780), (800, 830), (860, 900)], True), sand)
                for x, y, w, h in ((400, 640, 70, 150), (600, 640, 70, 150), (500, 560, 90, 230), (500, 700, 260, 110)):
                    p.path(box(x - w / 2, y, w, h) + ''.join(box(x - w / 2 - 6 + k * (w + 12) * 0.39, y - 22, (w + 12) * 0.22, 26) for k in range(3)), sand)
            p.path('M474 812V756A26 28 0 0 1 526 756V812Z', dk(sand, 0.55))
            p.line('M500 548V470', WALNUT, 9)
            p.path('M504 470L566 492L504 516Z', RED)
            p.line(bulb, dk(glass, 0.5), 26, 0.5, 'filter="url(#b4)"')
            soft(p, ribbon([(234, 180, 8), (262, 280, 44), (350, 370, 6)]), '#fff6e4', 0.75, 4)
            soft(p, ribbon([(240, 850, 6), (262, 740, 36), (340, 650, 6)]), '#fff6e4', 0.6, 4)
        for y in (24, 870):
            timber(p, box(90, y, 820, 106, 40), lt(WALNUT, 0.08), 90)
            p.line(f'M130 {y+74}H870', dk(WALNUT, 0.5), 8, 0.6)


# ================================================================ to find out
@painted
def magnifying_glass_tilted_left(p):
    """has found a clue"""
    with p.group(tf='rotate(-45 400 400)'):
        timber(p, 'M356 760H444L470 1090Q468 1150 400 1150T330 1090Z', '#8a5a40', 90, 'V')
        with relief(p, 50):
            p.path(box(352, 700, 96, 96, 16), golden(p))
            p.line('M346 790H454', GOLD, 26)
    glass = oval(400, 400, 320, 320)
    p.path(glass, p.rad((0, '#dfe9e0'), (0.6, '#b9d2d2'), (1, '#86a9b2'), at=(0.4, 0.36, 0.7)))
    with p.group(clip=glass), p.group(tf='translate(410,430) rotate(22)'):
        for k in range(6):
            q = 26 + k * 33
            p.line(f'M{-q} {q*1.5:.0f}V0A{q} {q*1.15:.0f} 0 0 1 {q} 0V{q*(1.5 if k%2 else .8):.0f}', '#7d5a54', 16, 0.8, f'stroke-dasharray="{300+k*90} 26"')
    soft(p, ribbon([(140, 420, 8), (170, 260, 54), (300, 150, 8)]), '#fff8e8', 0.65, 4)
    with relief(p, 70, 0.55, 0.6):
        p.line(oval(400, 400, 352, 352), GOLD, 70)


def _barrel(p, tube):
    with relief(p, 120, 0.55, 0.45), p.group(tf='rotate(29 480 320)'):
        p.path(box(390, 540, 76, 110, 14) + box(500, 530, 70, 80, 14), dk(BRASS, 0.06))
        p.path(box(370, 470, 230, 90, 26), '#85888a')
        p.path(box(384, 150, 202, 330, 20), tube)
        p.path(box(406, 50, 158, 110, 10), lt(tube, 0.1))
        p.path(box(386, -6, 198, 70, 24), INK)
    with p.group(tf='rotate(29 480 320)'):
        for y in (186, 440):
            p.line(f'M384 {y}H586', BRASS, 20)


@painted
def microscope(p):
    """a clover leaf, seen from very near"""
    c, tube = '#6b93a3', '#d8d5c8'
    with relief(p, 110, 0.55, 0.45):
        p.path('M560 210Q800 300 830 520Q840 700 730 880H480V790Q640 760 660 620Q670 460 530 380Z', c)
        p.path('M110 880H870Q930 884 930 930Q930 968 890 968H110Q70 968 70 930Q70 884 110 880Z', c)
    with p.group(tf='rotate(28 380 660)'):
        with relief(p, 50):
            p.path(box(130, 640, 420, 66, 14), dk(c, 0.2))
            p.path(box(300, 700, 70, 90, 14), dk(c, 0.3))
        p.path(box(180, 612, 260, 34, 8), '#c9dcd8')
        for k in range(4):
            p.path(oval(172 + k % 2 * 62, 566 + k // 2 * 40, 37, 27), '#6f9c4a')
    with relief(p, 60):
        p.path(oval(300, 846, 76, 40), tube)
    _barrel(p, tube)
    for x, y, r in ((630, 400, 62), (570, 840, 56)):
        with relief(p, 40):
            p.path(oval(x, y, r, r), INK)
        ball(p, x, y, r * 0.6, BRASS)


@painted
def test_tube(p):
    """nobody knows any more what it was for"""
    turn = 'rotate(45 500 500)'
    glass = 'M390 20H610V960Q600 1080 500 1084Q400 1080 390 960Z'
    with relief(p, 120, 0.45, 0.5, shade='#29505a'), p.group(tf=turn):
        p.path(glass, '#c3d6d2')
        with p.group(clip=glass):
            p.path(poly(((300, 430), (700, 200), (700, 1100), (300, 1100))), '#5fa08c')
    with p.group(tf=turn):
        with p.group(clip=glass):
            p.line('M390 379L610 251', '#bfe0c6', 20, 0.9)
            for x, y, w in ((460, 470, 22), (540, 560, 30), (470, 660, 18), (530, 410, 16), (550, 760, 20), (470, 900, 24)):
                p.path(oval(x, y, w, w), p.rad((0, '#a9d2ba'), (1, '#d5ead2'), at=(0.6, 0.6, 0.6)), 'opacity=".8"')
            p.line('M424 120V930', '#f4f3e4', 22, 0.5, 'filter="url(#b4)"')
        with relief(p, 50):
            p.path(box(366, 6, 268, 50, 24), '#a9c2c0')
            p.path(poly(((404, -70), (596, -70), (580, 30), (420, 30))), PINE)
        p.path(box(392, 600, 216, 190, 8), p.lin((0, dk(CREAM, 0.2)), (0.3, CREAM), (1, dk(CREAM, 0.25)), to=(1, 0)))
        p.line('M430 650H570M430 700Q450 670 470 700T510 700T550 690', INK, 12, 0.7)
        p.line('M440 750H520', RED, 14, 0.8)


@painted
def alembic(p):
    """for making gold, or at least lavender water"""
    violet = '#9a7fa6'
    for x, u in ((250, 150), (500, 500), (730, 830)):
        p.line(f'M{x} 640L{u} 950', dk(IRON, 0.35), 40)
        p.line(f'M{x-7} 640L{u-7} 950', lt(IRON, 0.3), 10, 0.7)
    d = 'M490 40C620 40 720 90 800 170L950 250Q990 290 960 350Q930 390 890 370L770 340C800 420 800 500 760 570C710 680 610 740 480 740C300 740 150 600 150 400C150 190 300 40 490 40Z'
    with relief(p, 300, 0.4, 0.5, shade='#3a5468'):
        p.path(d, '#b9d0d2')
        with p.group(clip=d):
            p.path(box(100, 400, 720, 400), violet)
    with p.group(clip=d):
        p.path(oval(480, 402, 322, 44), lt(violet, 0.35))
        for x, y, w in ((380, 560, 26), (470, 500, 18), (540, 610, 30), (440, 650, 18), (610, 510, 20)):
            p.path(oval(x, y, w, w), lt(violet, 0.45), 'opacity=".7"')
        soft(p, ribbon([(210, 380, 8), (250, 230, 46), (380, 120, 8)]), '#f6f4e8', 0.7, 10)
        for x, y in ((640, 190), (700, 260), (840, 300)):
            p.path(oval(x, y, 11, 16), '#eef0e4', 'opacity=".8"')
    with relief(p, 50, 0.55, 0.5):
        p.line('M166 560Q480 720 790 560', BRASS, 44)
        p.path(ribbon([(930, 240, 40), (974, 300, 46), (940, 370, 40)]), BRASS)
    rivets(p, (230, 592), (480, 638), (726, 592), r=12)
    for k in range(5):  # lavender, tied to it
        x, y = 250 + k * 22, 760 + abs(k - 2) * 10
        p.line(f'M290 640L{x} {y}', '#6f8f5c', 8)
        for j in range(4):
            p.path(oval(x + (x - 290) * j * 0.1, y + j * 22, 15, 13), mix(violet, '#6a5a8f', j % 2 * 0.6))
