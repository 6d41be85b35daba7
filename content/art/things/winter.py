"""What lies about on a farm in winter."""
from baking.paint import *
from baking.relief import relief
from desert_life import soft
from figures.brush import limb, ribbon
from things import painted
from things.materials import YELLOW_BRASS, shine, whole

TIN, PINE, RED, SNOW = '#b8c4d0', '#c08450', '#d03c38', '#fffaf4'


def turned(p, d, c, size=300):
    """a round body of metal"""
    with relief(p, size, 0.5, 0.4):
        p.path(d, p.lin((0, dk(c, 0.3)), (0.22, lt(c, 0.7)), (0.45, c), (0.8, dk(c, 0.35)), (1, c), to=(1, 0)))


@painted
def milk_churn(p):
    """the milk in it has frozen, and lifts the lid"""
    for s in (-1, 1):
        with relief(p, 40):
            p.path(limb([(500 + s * 210, 400, 40), (500 + s * 330, 360, 40), (500 + s * 330, 520, 40), (500 + s * 262, 560, 40)]), dk(TIN, 0.2))
    turned(p, 'M340 250H660V330Q760 380 780 480V900Q760 950 500 956Q240 950 220 900V480Q240 380 340 330Z', TIN)
    for y in (480, 860):
        p.line(f'M224 {y}Q500 {y+44} 776 {y}', dk(TIN, 0.45), 14, 0.7)
        p.line(f'M224 {y-12}Q500 {y+32} 776 {y-12}', '#ffffff', 8, 0.8)
    with relief(p, 60):
        p.path(smooth([(330, 262), (360, 196), (500, 176), (640, 196), (670, 262), (500, 290)], True), SNOW)
    with p.group(tf='rotate(-9 500 170)'):
        turned(p, 'M310 96Q500 60 690 96V172Q500 214 310 172Z', lt(TIN, 0.15), 100)
        p.line('M420 82Q500 -10 580 82', dk(TIN, 0.3), 26)
        p.line('M420 78Q500 -14 580 78', '#ffffff', 8, 0.8)
    p.path(oval(500, 660, 96, 96), '#3f7fa8')
    p.path('M446 690V640L500 596L554 640V690Z', SNOW)


@painted
def bird_house(p):
    """seeds on its floor, snow on its roof"""
    with relief(p, 40):
        p.line('M500 150V40', '#a8743c', 24)
    back = poly(((260, 400), (740, 400), (740, 760), (260, 760)))
    p.path(back, '#5a3428')
    p.path(oval(500, 640, 90, 90), '#2a1a1c')
    for x in (250, 700):
        whole(p, box(x, 390, 50, 390), '#3f8f9c', 60, 'grainV')
    floor = box(180, 760, 640, 70, 12)
    whole(p, floor, PINE, 60, 'grainH')
    for _ in range(60):
        x = p.r.uniform(290, 710)
        p.path(oval(x, 752 - 26 * math.sin(math.pi * (x - 260) / 480) * p.r.random(), 13, 8), p.r.choice(('#f0c868', '#5a4438', '#e8a850', '#f8e8b8')))
    roof = poly(((500, 170), (890, 430), (840, 490), (500, 270), (160, 490), (110, 430)))
    whole(p, roof, '#c8483c', 60, 'grainH')
    with relief(p, 90, 0.45, 0.8, '#7f98d6', '#ffffff'):
        p.path(smooth([(500, 96), (640, 180), (800, 300), (910, 400), (880, 440), (800, 410), (700, 350), (600, 300), (500, 230), (400, 290), (290, 360), (180, 420), (100, 430), (110, 380), (250, 270), (390, 160)], True), SNOW)


@painted
def robin(p):
    """fluffed up against the cold"""
    for x in (440, 560):
        p.line(f'M{x} 850V950M{x} 944l-50 22M{x} 944l56 18', '#6a4a3a', 18)
    with relief(p, 60):
        p.path(ribbon([(250, 640, 90), (110, 720, 84), (0, 790, 50)]), '#6e5a4c')
    body = smooth([(250, 480), (330, 270), (500, 150), (680, 170), (800, 320), (830, 540), (730, 780), (520, 880), (330, 800), (230, 640)], True)
    with relief(p, 420):
        p.path(body, '#8a7260')
        with p.group(clip=body):
            p.path(oval(620, 860, 260, 190), '#f4ecdf')
            p.path(smooth([(560, 220), (720, 180), (900, 360), (860, 620), (680, 700), (520, 600), (480, 420), (500, 300)], True), '#e8622c')
    for k in range(40):
        x, y = p.r.uniform(520, 790), p.r.uniform(330, 760)
        p.line(f'M{x:.0f} {y:.0f}q6 18 -4 34', ('#f8a050', '#b8442a')[k % 2] if y < 640 else '#d8ccc0', 8, 0.5)
    with relief(p, 130):
        p.path(smooth([(290, 430), (450, 400), (520, 520), (460, 680), (300, 740), (150, 770), (220, 600)], True), '#6e5a4c')
    for k in range(4):
        p.line(f'M{250+k*30} {700-k*40}Q{360+k*20} {690-k*40} {450+k*10} {600-k*36}', '#a8907c', 11, 0.7)
    p.path(poly(((812, 318), (910, 350), (816, 386))), '#4a4044')
    p.path(oval(690, 300, 36, 38), '#1c1418')
    p.path(oval(678, 286, 13, 13), '#ffffff')


@painted
def sleigh_bells(p):
    """a strap full of them"""
    pts = [(150, 120), (190, 420), (330, 680), (560, 800), (780, 700), (880, 470), (880, 180)]
    with relief(p, 90):
        p.line(smooth(pts), '#a8343c', 96)
    p.line(smooth(pts), '#f4d8a0', 8, 0.9, 'stroke-dasharray="26 18" transform="translate(0,-30)"')
    for x, y in ((166, 250), (236, 500), (392, 716), (590, 800), (776, 706), (872, 500), (882, 270)):
        with relief(p, 130, 0.6, 0.7):
            p.path(oval(x, y, 88, 88), YELLOW_BRASS)
        p.line(f'M{x-60} {y+22}Q{x} {y+50} {x+60} {y+22}', '#6a4214', 14)
        p.path(oval(x, y + 34, 18, 18), '#6a4214')
        shine(p, oval(x - 32, y - 36, 20, 15), 0.9, 4)
    for x, y in ((150, 110), (880, 170)):
        with relief(p, 30):
            p.line(box(x - 60, y - 60, 120, 90, 20), TIN, 24)


@painted
def hay_fork(p):
    with relief(p, 50):
        p.path(limb([(80, 960, 54), (400, 620, 54), (620, 390, 50)]), PINE)
    with relief(p, 36):
        for pts in ([(600, 410), (500, 300), (560, 170), (720, 60)], [(610, 400), (700, 300), (800, 190), (880, 100)], [(600, 410), (720, 510), (850, 440), (950, 280)]):
            p.path(ribbon([(x, y, w) for (x, y), w in zip(pts, (46, 42, 34, 6))]), '#8a94a6')
    p.line('M560 460L650 370', YELLOW_BRASS, 70)
    for k in range(14):
        x, y, a = p.r.uniform(600, 860), p.r.uniform(180, 400), p.r.uniform(0, 3)
        p.line(f'M{x:.0f} {y:.0f}q{60*math.cos(a):.0f} {40*math.sin(a)-20:.0f} {130*math.cos(a):.0f} {110*math.sin(a):.0f}', ramp(STRAW, p.r.uniform(0.3, 1)), 13)


@painted
def coal_scuttle(p):
    """what is left of eyes, mouth and buttons"""
    with relief(p, 40):
        p.line('M200 420Q180 60 520 70Q800 90 790 380', '#7a5a3a', 34)
    p.path(oval(500, 420, 380, 110), '#2a222c')
    for _ in range(26):
        x, y, s = p.r.uniform(200, 790), p.r.uniform(300, 430), p.r.uniform(50, 90)
        d = smooth([(x + math.cos(k * 1.05) * s * p.r.uniform(0.8, 1.15), y + math.sin(k * 1.05) * s * p.r.uniform(0.7, 1)) for k in range(6)], True)
        p.path(d, p.lin((0, '#7a7488'), (0.4, '#3a3444'), (1, '#16121c')))
    body = 'M80 390Q120 470 500 500Q860 470 960 330L830 830Q700 900 500 900Q280 900 200 830Z'
    with relief(p, 330, 0.6, 0.6):
        p.path(body, p.lin((0, '#8a4a2c'), (0.25, '#f4b078'), (0.5, '#c8703c'), (1, '#7a3c24'), to=(1, 0)))
    p.line('M84 398Q130 478 500 506Q850 478 954 342', '#ffd8a8', 16, 0.9)
    p.line('M176 760Q500 850 850 740', '#7a3c24', 12, 0.7)
    for x in (200, 790):
        p.path(oval(x, 440, 26, 26), p.rad((0, '#fff0c8'), (1, '#8a5420'), at=(0.35, 0.3, 0.8)))


@painted
def felt_boots(p):
    for dx, dy, c in ((210, -40, '#7a8098'), (0, 0, '#9aa0b4')):
        d = smooth([(170 + dx, 130 + dy), (420 + dx, 120 + dy), (430 + dx, 400 + dy), (440 + dx, 620 + dy), (640 + dx, 700 + dy), (720 + dx, 800 + dy), (690 + dx, 890 + dy), (420 + dx, 910 + dy), (190 + dx, 890 + dy), (160 + dx, 700 + dy), (180 + dx, 400 + dy)], True)
        whole(p, d, c, 220, 'rough', 0.3)
        p.path(box(166 + dx, 868 + dy, 540, 50, 24), '#4a3a40')
        for k in range(3):
            x, y = 290 + dx, 300 + dy + k * 110
            for a in range(6):
                p.path(oval(x + math.cos(a * 1.047) * 30, y + math.sin(a * 1.047) * 30, 18, 18), ('#e0483c', '#f6e2b0', '#e0483c')[k])
            p.path(oval(x, y, 15, 15), '#f0b83c')
        with relief(p, 70):
            p.path(ribbon([(150 + dx, 140 + dy, 90), (300 + dx, 156 + dy, 100), (440 + dx, 136 + dy, 90)]), '#fff4e2')


@painted
def butter_churn(p):
    """a tall tub with a plunger"""
    with relief(p, 40):
        p.path(limb([(500, 330, 46), (500, 60, 46)]), PINE)
    with relief(p, 50):
        p.path(limb([(420, 56, 50), (580, 56, 50)]), PINE)
    tub = 'M350 320H650L760 920Q500 980 240 920Z'
    whole(p, tub, '#d8a468', 320, 'grainV', 0.6)
    with p.group(clip=tub):
        for k in range(-3, 4):
            p.line(f'M{500+k*44} 320L{500+k*78} 960', '#7a4a2c', 9, 0.6)
        for y, w in ((420, 168), (640, 208), (850, 246)):
            p.line(f'M{500-w} {y}Q500 {y+44} {500+w} {y}', '#6a7488', 40)
            p.line(f'M{500-w} {y-12}Q500 {y+32} {500+w} {y-12}', '#e0e8f0', 9, 0.8)
    whole(p, smooth([(330, 320), (500, 280), (670, 320), (500, 366)], True), '#e8bc84', 60)
    p.path(oval(500, 322, 34, 12), '#5a3420')
    p.path(smooth([(430, 350), (500, 366), (560, 352), (552, 420), (528, 440), (510, 400), (470, 410), (452, 470), (432, 440)], True), '#fff2b8')


@painted
def wild_duck(p):
    """it sits where it has slid to, feet in the air"""
    for x, y in ((700, 800), (800, 720)):
        with relief(p, 40):
            p.path(limb([(x - 110, y + 30, 34), (x, y, 30)]), '#f08a2c')
            p.path(smooth([(x - 20, y), (x + 40, y - 130), (x + 80, y - 110), (x + 110, y - 60), (x + 120, y), (x + 60, y + 20)], True), '#f08a2c')
    with relief(p, 70):
        p.path(smooth([(260, 800), (110, 780), (30, 700), (60, 840), (160, 900), (300, 890)], True), '#3a3444')
    with relief(p, 330):
        p.path(smooth([(210, 700), (260, 500), (420, 420), (600, 470), (690, 640), (660, 820), (480, 910), (290, 890)], True), '#b8aca4')
    with relief(p, 150):
        p.path(smooth([(420, 470), (560, 440), (680, 560), (680, 700), (560, 700), (460, 620)], True), '#8a4a34')
    with relief(p, 110):
        p.path(smooth([(280, 600), (200, 480), (60, 400), (90, 520), (60, 540), (130, 610), (110, 650), (260, 740), (380, 700)], True), '#8e8488')
    p.path(smooth([(180, 560), (280, 620), (320, 690), (250, 690), (160, 620)], True), '#3f62b0')
    with relief(p, 60):
        p.path(ribbon([(440, 430, 60), (530, 462, 66), (620, 440, 60)]), '#fffaf0')
    with relief(p, 210):
        p.path(smooth([(430, 420), (400, 280), (450, 160), (570, 120), (680, 180), (700, 300), (640, 430), (540, 460)], True), '#2f7f62')
    with relief(p, 70):
        p.path(smooth([(680, 230), (790, 250), (900, 290), (890, 330), (790, 350), (690, 340)], True), '#f4bc3c')
    p.line('M700 300Q790 310 880 306', '#a86c1c', 9)
    p.path(oval(600, 230, 36, 40), '#fffaf0')
    p.path(oval(610, 226, 24, 28), '#1c1418')
    p.path(oval(600, 214, 9, 9), '#ffffff')
    p.line('M560 168Q600 140 640 158', '#1c4a3a', 12)


@painted
def vacuum_flask(p):
    """its cup stands beside it, and steams"""
    turned(p, 'M330 300H610V900Q600 940 470 944Q340 940 330 900Z', '#c8423c', 240)
    with p.group(clip=box(330, 300, 280, 640)):
        for x0 in range(-300, 700, 110):
            p.line(f'M{x0} 950L{x0+600} 300', '#2a4a6a', 22, 0.5)
            p.line(f'M{x0+600} 950L{x0} 300', '#f6e6c0', 12, 0.6)
    for y in (300, 880):
        p.line(f'M330 {y}Q470 {y+30} 610 {y}', '#e8eef4', 26)
    turned(p, 'M360 130Q470 100 580 130V290Q470 316 360 290Z', '#d8dee6', 150)
    turned(p, 'M660 700H900L870 920Q780 950 690 920Z', '#d8dee6', 140)
    p.path(oval(780, 700, 120, 30), '#6a3420')
    for x, q in ((740, 1), (810, 0.8)):
        p.path(ribbon([(x, 680, 8), (x + 30, 620 - 30 * q, 22), (x - 20, 560 - 60 * q, 26), (x + 20, 480 - 80 * q, 4)]), '#ffffff', 'opacity=".8" filter="url(#b4)"')


@painted
def horse_blanket(p):
    """of wool, hung over an edge"""
    d = smooth([(100, 120), (300, 90), (500, 106), (700, 90), (900, 120), (910, 400), (890, 700), (910, 900), (700, 930), (500, 900), (300, 930), (90, 900), (112, 700), (92, 400)], True)
    with relief(p, 130):
        p.path(d, '#3f6f8c')
        with p.group(clip=d):
            for y, w, c in ((220, 50, '#f4e2bc'), (300, 24, '#c8483c'), (720, 24, '#c8483c'), (800, 50, '#f4e2bc')):
                p.line(f'M60 {y}Q300 {y-26} 500 {y}T940 {y}', c, w)
            for x in (220, 390, 560, 730, 860):
                for s, c in ((1, '#f4e2bc'), (0.46, '#c8483c')):
                    p.path(poly(((x - 50 * s, 510), (x, 510 - 70 * s), (x + 50 * s, 510), (x, 510 + 70 * s))), c)
            for x in (260, 520, 760):
                soft(p, ribbon([(x, 100, 10), (x + 20, 500, 50), (x - 10, 920, 70)]), '#122438', 0.35)
    p.texture(d, 'cloth', 0.35)
    for k in range(25):
        p.line(f'M{100+k*33} {905+12*math.sin(k*.8):.0f}l{p.r.uniform(-8, 8):.0f} 60', ('#f4e2bc', '#3f6f8c')[k % 2], 15)
