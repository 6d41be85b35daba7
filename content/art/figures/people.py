"""People: head, both hairs and both arms, so that skin is one colour from the forehead to the fingers."""
import figures.body as body
import figures.hair as hair
import figures.head as head
from figures.brush import *
from figures.costumes import UP


def person(skin, colour, style, build=None, mood='smile', stance=None, pin=None, open_hand=False, **look):
    """build: how much longer or wider than the pictures; stance: the angles in which someone stands at ease; open_hand: of the near arm"""
    out = {'build': build or {}, 'stance': stance or {}}
    area = (-420, -840, 420, 330)
    for name, part in (('hair2', '_back'), ('hair1', '_front')):
        paint = getattr(hair, style + part, None)
        if paint:
            p = out[name] = Pic(area, 5)
            with p.group(move=UP):
                paint(p, colour)
                if pin and name == 'hair1':
                    hair.clover_pin(p, *pin)
    for name, face in (('head', mood), ('head-blink', 'blink'), ('head-happy', 'joy')):
        p = out[name] = Pic(area, 3)
        body.neck(p, skin)
        with p.group(move=UP):
            head.face(p, skin, colour, mood=face, **look)
    for name, c in (('arm_close', skin), ('arm_far', mix(skin, skin_shade(skin, 1), 0.12))):
        p = out[name] = Pic((-110, -80, 130, 580), 9)
        (body.open_arm if open_hand and name == 'arm_close' else body.arm)(p, c)
    return out


def clover():
    return person('#f4c9a6', '#b05a30', 'waves', lips='#d0605a', freckles=26, pin=(-186, -26), open_hand=True, stance=dict(head=3))


def rosa():
    return person('#f3c8b0', '#d6d0d6', 'bun', dict(body=1.16, leg=0.68, arm=0.93, wide=1.08, tall=0.97), iris='#5f8fb8', lips='#c8505a', age=1, extra=head.glasses,
                  brow_colour='#a9a0a8', blush=0.55, eyes=0.94, brows=13, outline=head.shape(1.06, -8, 1.05),
                  open_hand=True, stance=dict(head=-3, lean=2, close=(10, -34, -6)))


def milo():
    return person('#8f5a3a', '#35211f', 'crop', dict(leg=0.92, arm=1.04, body=1.0), mood='joy', iris='#5a3420', lashes=0.3, brows=21, blush=0.25, nose=1.12,
                  stance=dict(head=-4, lean=-2, close=(46, -112, 14)), outline=head.shape(1.0, 6, 1.0, head.LONG), ridge=0.5, wide=1.12)


def gustav():
    return person('#eab491', '#7d6a60', 'bald', dict(body=1.38, leg=0.70, arm=0.98, wide=1.22, head=1.02), mood='calm', iris='#6a7f86', lashes=0, brows=26, blush=0.6, nose=1.75,
                  age=0.9, eyes=0.84, outline=head.shape(1.05, 8, 1.03, head.BROAD), narrow=0.9, extra=head.moustache('#8d786c'), scalp=False, stance=dict(lean=-3, head=2, close=(14, -30, 0)))


def mei():
    return person('#f7d3b0', '#2c2330', 'bob', dict(tall=0.76, head=1.20, leg=0.66, body=1.02, arm=0.88), mood='joy', iris='#4a2f28', lashes=0.6, blush=0.55, eyes=1.1, nose=0.8,
                  brows=14, outline=head.shape(1.04, -20, 1.06),
                  open_hand=True, stance=dict(head=5, close=(22, -8, 8), far=(-24, -8, -8)))


def asha():
    return person('#c78a5f', '#2a1a20', 'braid', dict(leg=0.84), mood='smile', iris='#6b4426', lips='#b03c48', blush=0.3, brows=19, outline=head.shape(0.98, -8, 1.02, head.LONG), nose=1.05, tilt=7, narrow=0.84, ridge=0.4,
                  open_hand=True, stance=dict(head=2, lean=-1, close=(9, -20, 0)))


def omar():
    return person('#b9805a', '#2b2024', 'crop', dict(body=1.2, leg=0.82, arm=1.02, wide=1.12), mood='smile', iris='#4f3a22', lashes=0.2, brows=25, blush=0.25, nose=1.4, eyes=0.92,
                  outline=head.shape(1.04, 22, 1.0, head.BROAD), narrow=0.84, ridge=0.9, extra=head.beard('#2b2024'), stance=dict(lean=-2, head=-2, close=(12, -20, 0)))


def nora():
    return person('#fbdcc6', '#e3b356', 'braid', dict(tall=0.88, head=1.08, leg=0.76, arm=0.94), mood='joy', iris='#4f8fc0', lips='#d8706a', freckles=44, blush=0.55, eyes=1.06, nose=0.86,
                  brows=13, brow_colour='#b98a3e', outline=head.shape(1.02, -14, 1.08), open_hand=True, stance=dict(head=4, close=(18, -20, 4), far=(-16, -12, 0)))


def ines():
    return person('#dba27a', '#6b2f22', 'bun', dict(leg=0.9, body=0.96, arm=1.02), mood='smirk', iris='#5a7a3e', lips='#b8323e', blush=0.35, nose=1.1, brows=18,
                  outline=head.shape(0.96, 4, 1.0, head.LONG), tilt=10, narrow=0.76, ridge=0.8, wide=0.9, extra=head.earrings(), stance=dict(lean=-2, head=-3, close=(40, -100, 10)))


def ren():
    return person('#eec49c', '#241c28', 'bun', dict(leg=0.92, body=1.0, arm=1.0), mood='joy', iris='#4a3226', lashes=0.35, brows=21, blush=0.3, nose=1.0, eyes=0.98,
                  outline=head.shape(1.0, 4, 1.0, head.LONG), tilt=7, narrow=0.84, ridge=0.4, stance=dict(head=-3, lean=-1, close=(14, -24, 0)))


ALL = [clover, rosa, milo, gustav, mei, asha, omar, nora, ines, ren]
