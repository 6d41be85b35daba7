"""Bakes a region of the journey's map: its ground, what stands on it, and its layout, which says where everything is.

A region's module has main_region(), TINT for its turf, WAYS, PEOPLE (who, x, y, where the player's figure stands beside them), ITEMS (things
that people have lost there), MOVING (what has a template of its own), STAND (from where it is seen when its gates open) and, where it isn't plain turf,
coat(image, snow).
"""
import json

import numpy as np

from baking.paint import CACHE
from baking.stage import visible
from baking.textures import CANVAS, WORLD, Atlas, premultiplied, write_texture
from land.clouds import ABOVE, fog
from land.parts import *
from land.things import ITEMS, JUNK
from land.vista import vista
from podium import podium_by_day

SIDE = 4096
LIP = 130  # the cliff's grass reaches this far into the next region
PLACES, JUNK_PLACES = 8, 20
VISTA = 0.62  # how large it is stored


def place(x, y):
    """pixels to world units from the region's middle"""
    return dict(x=round((x - SIDE / 2) / 100, 2), y=round((SIDE / 2 - y) / 100, 2))


def view(name, x, y, scale=1, layer='Default', order=0):
    transform = dict(LocalPosition=place(x, y), LocalScale=dict(x=scale, y=scale, z=1), EulerAngles=dict(x=0, y=0, z=0))
    return dict(Id=name, TransformData=transform, SortingLayerName=layer, SortingOrder=order)


def things(g, module):
    """places for what can be picked up, by the names of things; half hidden, where a hand or the wind has left them"""
    people = [(x, v) for _, x, y, _ in module.PEOPLE for v in (y, y - 210)]  # nor are they behind a head
    taken, out = list(people), []
    for k, name in enumerate(module.ITEMS):
        found = g.places(PLACES, 300, seed=20 + k, hidden=0.3, extra=taken)
        if len(found) < PLACES:
            raise SystemExit(f'{module.__name__}: only {len(found)} places for {name}')
        taken += found
        out += [view(name, x, y) for x, y in found]
    found = g.places(JUNK_PLACES, 215, seed=40, hidden=0.4, extra=taken)
    if len(found) < JUNK_PLACES:
        raise SystemExit(f'{module.__name__}: only {len(found)} places for junk')
    kinds = list(JUNK)
    return out, [view(kinds[(k * 5 + module.NUMBER * 3) % len(kinds)], x, y) for k, (x, y) in enumerate(found)]


def walks(g, module):
    """where somebody can stroll: along the ways, as far as nothing and nobody stands there"""
    is_near = lambda x, y: any(math.hypot(x - u, y - v) < 130 for _, u, v, _ in module.PEOPLE)
    out = []
    for points, _ in module.WAYS:
        out.append([])
        for x, y in sample(points, 90):
            if 0 < y < SIDE and not is_near(x, y) and all(g.is_clear(x + u, y + v) for u in (-50, 50) for v in (-30, 30)):
                out[-1].append((x, y))
            elif out[-1]:
                out.append([])
    return [walk for walk in out if len(walk) > 3]


def bake_region(folder, module):
    name, coat = f'region_{module.NUMBER}', getattr(module, 'coat', lambda image, snow: image)
    tile, g = turf_tile(), module.main_region()
    for _, x, y, dx in module.PEOPLE:
        for u in (x, x + dx):
            if not g.is_clear(u, y):
                raise SystemExit(f'{name}: nobody can stand at {u}, {y}')
    items, junk = things(g, module)
    g.put(module.GATEHOUSE, SIDE / 2, 60)
    g.warm_up(tile)
    atlas, views, names = Atlas(name, WORLD), [], {}
    ground = g.flat_picture(tile, module.TINT, 200)  # the upper ones reach below the next cliff's edge
    ground = finish(coat(ground.crop((0, int((g.above - LIP) * GROUND), *ground.size)), None))
    atlas.add(f'{name}_bg_0', ground)
    for y, _, prop, x, _ in sorted(g.things, key=lambda t: t[:2]):
        im = prop.image()
        a, b, c, d = visible(im)
        if prop not in names:
            names[prop] = f'{name}/{len(names)}'
            # its pivot is its foot, by which it is sorted
            pivot = (-prop.area[0] - a) / (c - a), 1 - (-prop.area[1] - b) / (d - b)
            atlas.add(names[prop].split('/')[1], finish(coat(small(im.crop((a, b, c, d)), PROPS), 1)), pivot=pivot)
        views.append(view(names[prop], x, y, round(1 / PROPS, 4)))
    layout = dict(
        RegionID=name,
        Height=SIDE / 100,
        BackgroundPositions=[place(SIDE / 2, (g.height - LIP) / 2)],
        SimpleDecorViews=views,
        PrefabDecorViews=[view(template, x, y) for template, x, y in module.MOVING],
        QuestGivers=[
            view(who, x, y) | dict(AvatarData=dict(AvatarPositionOffset=dict(x=dx / 100, y=0), AvatarSortingLayerData=dict(SortingLayerName='Default', SortingOrder=0)))
            for who, x, y, dx in module.PEOPLE
        ],
        GateViews=[
            view('MapGates', SIDE / 2, 60)
            | dict(AvatarData=dict(AvatarPositionOffset=dict(x=0.5, y=-6.2), AvatarSortingLayerData=dict(SortingLayerName='Default', SortingOrder=0)), TopPoint=dict(x=0, y=5.9))
        ],
        Items=items,
        GarbageItems=junk,
        Paths=[
            dict(_points=[place(*q) for q in walk], AvatarSortingLayerData=dict(SortingLayerName='Default', SortingOrder=0))
            for walk in walks(g, module)
        ],
        Clouds=[view('MapFog', SIDE / 2, 60, order=-20)],  # behind the gatehouse, before whatever stands in the next region
    )
    atlas.save(folder)
    (folder / 'regions').mkdir(exist_ok=True)
    (folder / f'regions/{name}.json').write_text(json.dumps(layout, separators=(',', ':')))
    preview(g, ground, coat, items + junk).save(CACHE / f'{name}.jpg', quality=90)
    gates = Atlas(f'gate-0{module.NUMBER + 1}')
    picture = gate_picture(g, ground, coat)
    gates.add(gates.name, picture)
    gates.save(folder)
    cheered = Atlas(f'{name}-podium')
    cheered.add(cheered.name, podium_by_day(picture.crop((0, 440, 1200, 1415))))
    cheered.save(folder)
    seen = vista_picture(g, ground, coat, module.STAND)
    (folder / 'gates').mkdir()
    write_texture(folder / f'gates/to_{name}.tex', premultiplied(seen), screen=round(CANVAS * VISTA))


def stand(canvas, rows, k, left, top):
    """pictures by their feet; left, top: what lies in the upper left corner, in pixels of the region"""
    for y, im, x, v in sorted(rows, key=lambda r: r[0]):
        x, v = round((x - left) * k), round((v - top) * k)
        if x + im.width > 0 and v + im.height > 0 and x < canvas.width and v < canvas.height:
            canvas.alpha_composite(im, (max(0, x), max(0, v)), (max(0, -x), max(0, -v)))


def preview(g, ground, coat, lost):
    """the whole region, to look at"""
    out = Image.new('RGBA', (SIDE // 2, (SIDE + 800) // 2), '#c6d3f0')
    out.alpha_composite(ground, (0, 400 - LIP // 2))
    pictures = {name: finish(small(thing(name), 0.5)) for name in ITEMS | JUNK}
    rows = [(y, finish(coat(small(prop.image(), 0.5), 1)), x + prop.area[0], y + prop.area[1]) for y, _, prop, x, _ in g.things]
    for row in lost:
        at, im = row['TransformData']['LocalPosition'], pictures[row['Id']]
        x, y = at['x'] * 100 + SIDE / 2, SIDE / 2 - at['y'] * 100
        rows.append((y, im, x - im.width, y - 2 * im.height))
    stand(out, rows, 0.5, 0, -800)
    return out.convert('RGB')


def vista_picture(g, ground, coat, stand):
    pictures = {prop: finish(coat(small(prop.image(), 0.5), 1)) for prop in dict.fromkeys(t[2] for t in g.things)}
    woods = [picture for prop, picture in pictures.items() if prop.head]
    seen = vista(ground, LIP, [(pictures[prop], prop, x, y) for y, _, prop, x, _ in g.things], woods, stand)
    return blur(small(seen, 0.5), 0.7)


def gate_picture(g, ground, coat):
    """the closed gates with the way that leads there: the lobby's door to the journey"""
    left, top, w, h = 1248, -1180, 1600, 2134
    clouds = fog().crop((left, top + ABOVE, left + w, top + ABOVE + h))  # empty below the cliff
    out = Image.new('RGBA', (int(w * PROPS), int(h * PROPS)), '#c3cdde')
    out.alpha_composite(finish(small(clouds, PROPS)))
    k = GROUND  # it is stored smaller
    land = ground.crop((int(left * k), 0, int((left + w) * k), int((top + h + LIP) * k)))
    out.alpha_composite(land.resize((int(w * PROPS), int((top + h + LIP) * PROPS)), Image.BICUBIC), (0, int((-LIP - top) * PROPS)))
    near = [t for t in g.things if abs(t[3] - SIDE / 2) < w and t[0] < top + h + 700]
    rows = [(y, finish(coat(small(prop.image(), PROPS), 1)), x + prop.area[0], y + prop.area[1]) for y, _, prop, x, _ in near]
    wings = DOORS.image()
    rows.append((61, finish(small(wings, PROPS)), SIDE / 2 + DOORS.area[0], 60 + DOORS.area[1]))
    stand(out, rows, PROPS, left, top)
    return out
