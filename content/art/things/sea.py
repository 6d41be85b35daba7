"""What a trading ship carries, and what the sea throws onto it."""
from baking.paint import *
from baking.relief import relief
from desert_life import soft
from figures.brush import ribbon
from things import painted
from things.lantern import shine


@painted
def starfish(p):
    c = '#f0843c'
    points = [(500 + math.cos(k * 0.6283 - 1.4) * (430 if k % 2 == 0 else 180), 510 + math.sin(k * 0.6283 - 1.4) * (430 if k % 2 == 0 else 180)) for k in range(10)]
    with relief(p, 170):
        p.path(smooth(points, True), c)
    for k in range(5):
        a = k * 1.2566 - 1.4
        for j in range(6):
            r = 26 - j * 3
            x, y = 500 + math.cos(a) * (70 + j * 58), 510 + math.sin(a) * (70 + j * 58)
            p.path(oval(x, y, r, r), p.rad((0, '#fff0c0'), (0.7, '#ffc070'), (1, '#c85a24'), at=(0.35, 0.3, 0.8)))
    for x in (440, 560):
        p.path(oval(x, 480, 34, 38), '#fffaf0')
        p.path(oval(x + 6, 484, 18, 22), '#241820')
    p.line('M450 560Q500 604 556 556', '#8a3418', 14)


@painted
def porcelain_vase(p):
    """blue and white, packed in straw"""
    d = smooth([(390, 60), (610, 60), (590, 150), (580, 230), (740, 370), (790, 560), (700, 780), (620, 930), (380, 930), (300, 780), (210, 560), (260, 370), (420, 230), (410, 150)], True)
    with relief(p, 330, 0.5, 0.4, '#28406a'):
        p.path(d, '#f6fbff')
        blue = '#2f5cac'
        with p.group(clip=d):
            for y, w in ((84, 26), (214, 14), (250, 8), (800, 12), (890, 34)):
                p.line(f'M200 {y}Q500 {y+44} 800 {y}', blue, w)
            for k in range(9):
                p.line(f'M{220+k*70} 832q35 46 70 0', blue, 9)
            p.line('M230 690Q300 600 380 640T560 590T780 620', blue, 12)  # a junk under sail
            p.path('M390 640H640L600 700H430Z', blue)
            p.path('M500 400Q420 500 430 620H512Z', blue)
            p.path('M530 440Q640 520 620 620H530Z', '#6a92d8')
            for x, y in ((300, 470), (690, 440), (620, 360)):
                p.path(f'M{x-34} {y}Q{x-14} {y-20} {x} {y}Q{x+14} {y-20} {x+34} {y}Q{x+12} {y-6} {x} {y+8}Q{x-12} {y-6} {x-34} {y}Z', blue)
    shine(p, ribbon([(330, 380, 10), (280, 540, 44), (330, 720, 8)]), 0.9, 4)
    p.path(oval(500, 62, 104, 20), '#28406a')


@painted
def ships_bell(p):
    """of brass, with a tail of plaited rope"""
    with relief(p, 50):
        p.path(box(440, 20, 120, 110, 30), '#b07c34')
    p.path(oval(500, 70, 24, 24), '#4a2c14')
    with relief(p, 60):
        p.path(oval(500, 720, 70, 66), '#a8742c')
    body = 'M500 110C650 110 690 220 700 420Q710 600 830 690Q500 790 170 690Q290 600 300 420C310 220 350 110 500 110Z'
    with relief(p, 330, 0.6, 0.6):
        p.path(body, p.lin((0, '#fff0b0'), (0.35, '#eeb84a'), (0.75, '#b07a28'), (1, '#eeb84a'), to=(1, 0.1)))
    with p.group(clip=body):
        for y, w in ((250, 10), (610, 16), (650, 9)):
            p.line(f'M150 {y}Q500 {y+80} 850 {y}', '#8a5a1c', w)
    soft(p, ribbon([(390, 200, 8), (360, 400, 40), (320, 590, 10)]), '#fffbe8', 0.8)
    with relief(p, 40):
        for k in range(5):
            p.path(oval(500 + (-1) ** k * 10, 790 + k * 36, 30, 26), '#f4ead2')
    for k in range(7):
        p.line(f'M{470+k*10} 950l{(k-3)*7} 46', ('#d8483a', '#f4ead2')[k % 2], 11)
