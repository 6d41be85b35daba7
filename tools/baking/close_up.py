"""Close-ups: small upright scenes in which things change while the game runs.

    def chest(n):
        p = Piece(f'chest-{n}', (500, 1200, 900, 1600))     # chest-0, chest-1 … follow each other, the last one is the solved one
        ...
    bake_close_up(folder, 'tent', [(back, FAR_ITEMS), (lambda: chest(0), ''), (lambda: chest(1), ''), ...], light, code='374')

It makes what `bake_scene` makes. Pieces are listed apart, by their names; `code` is what a safe in it asks for.
"""
import json
from collections import Counter
from concurrent.futures import ThreadPoolExecutor

from PIL import Image

from baking.paint import CACHE, Pic
from baking.stage import SHADOW, Finish, Stage, visible
from baking.textures import Atlas

SIZE = WIDTH, HEIGHT = 1420, 1960


class Piece(Pic):
    """A picture with a name, which stays whole."""

    def __init__(self, name, area=(0, 0, *SIZE), seed=1):
        super().__init__(area, seed)
        self.name = name


def passing(names):
    """of pieces that follow each other all but the last: in the end they cover nothing"""
    last = {name.rpartition('-')[0]: name for name in sorted(names)}
    return set(names) - set(last.values())


def fill_stage(layers, light, night):
    pictures = [paint() for paint, _ in layers]
    with ThreadPoolExecutor() as pool:
        list(pool.map(Pic.image, [*pictures, light]))
    gone = passing([picture.name for picture in pictures if isinstance(picture, Piece)])
    stage = Stage(SIZE, night)
    for picture, (_, items) in zip(pictures, layers):
        if not isinstance(picture, Piece):
            stage.picture(picture)
        elif picture.name in gone:
            left, top, *_ = box = visible(picture.image())
            x, y = picture.area[0] + left, picture.area[1] + top
            stage.pieces.append(dict(kind='piece', image=picture.image().crop(box), x=x, y=y, item=picture.name))
        else:
            stage.put('piece', picture.image(), *picture.area[:2], picture.name)
        stage.place_all(items)
    stage.measure()
    return stage, gone


def bake_close_up(folder, name, layers, light, night=False, code=None):
    light = light()
    stage, gone = fill_stage(layers, light, night)
    finish = Finish(stage.canvas, light)
    preview = Image.new('RGBA', SIZE)
    atlas, copies, scene, things = Atlas(name), Counter(), dict(layers=[], pieces={}), {}
    for order, piece in enumerate(stage.pieces):
        image, x, y = finish(piece['image'], piece['x'], piece['y']), piece['x'], piece['y']
        kind, number = piece['kind'], piece['item']
        if number not in gone:
            preview.alpha_composite(image, (x, y))
        row = dict(at=[x + image.width / 2, y + image.height / 2], order=order)
        if kind == 'layer':
            sprite = f'layer-{len(scene["layers"])}'
            scene['layers'].append(row)
        elif kind == 'piece':
            sprite = number
            scene['pieces'][number] = row
        else:
            item = stage.items[number - 1]
            thing = things.setdefault(number, dict(id=item['name'], seen=item['seen']))
            sprite = f'{kind}-{number}'
            if kind == 'item':
                copies[item['name']] += 1
                sprite = item['name'] if copies[item['name']] == 1 else f'{item["name"]}-{copies[item["name"]]}'
                thing.update(row)
                row = thing
            else:
                thing[kind] = row
        if kind == 'shadow':
            image = image.resize((-(-image.width // SHADOW), -(-image.height // SHADOW)), Image.BOX)
            row['scale'] = SHADOW
        row['sprite'] = f'{name}/{sprite}'
        atlas.add(sprite, image)
    atlas.save(folder)
    scene['items'] = list(things.values())
    (folder / 'scenes').mkdir(exist_ok=True)
    text = json.dumps(dict(size=SIZE, code=code, **scene)).replace('}, {', '},\n{')
    (folder / f'scenes/{name}.json').write_text(text + '\n')
    preview.convert('RGB').save(CACHE / f'{name}.png')
    if hidden := list(stage.hard_to_find()):
        raise SystemExit(f'{name}: hard to find:\n  ' + '\n  '.join(hidden))
