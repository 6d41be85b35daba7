"""Makes the templates of levels out of their descriptions in content/levels/, whose README.md explains them."""
import json
from pathlib import Path
from xml.sax.saxutils import quoteattr

SOURCES = Path(__file__).resolve().parents[2] / 'content/levels'
TABLES = SOURCES.parent / 'tables'
UNIT = 100  # scene pixels


def element(tag, *children, **attributes):
    head = ' '.join([tag, *(f'{key}={quoteattr(str(value))}' for key, value in attributes.items())])
    return f'<{head}>{"".join(children)}</{tag}>\n' if children else f'<{head}/>'


class Scene:
    def __init__(self, file):
        scene = json.loads(file.read_text())
        self.width, self.height = scene['size']
        self.layers, self.items = scene['layers'], scene['items']

    def place(self, piece, origin=(0, 0)):
        """the piece's middle, counted from a point of the scene, y up"""
        middle = piece['at'][0] - self.width / 2, self.height / 2 - piece['at'][1]
        return [round(a / UNIT - b, 3) for a, b in zip(middle, origin)]

    def picture(self, piece, *children, name='picture', origin=(0, 0)):
        sprite = element('SpriteRenderer', sprite=piece['sprite'], order=piece['order'])
        scale = {'scale': piece['scale']} if 'scale' in piece else {}
        at = '{} {}'.format(*self.place(piece, origin))
        return element('object', sprite, *children, name=name, at=at, **scale)

    def item(self, item, *components):
        """with what goes when it is found"""
        around = [self.picture(item[part], name=part, origin=self.place(item)) for part in ('shadow', 'grass') if part in item]
        return self.picture(item, *components, *around, name=item['id'])


def level(key, description, scene):
    goals = description['goals']
    copies = {goal: [item for item in scene.items if item['id'] == goal] for goal in goals}
    if missing := [goal for goal, found in copies.items() if not found]:
        raise ValueError(f'{key}: the scene has no {", ".join(missing)}')
    if len(copies) < len(goals):
        raise ValueError(f'{key}: a goal is named twice')

    hidden = [
        scene.item(item, '<PaintCollider/>', element('HiddenObject', imageName=goal)) for goal, found in copies.items() for item in found
    ]
    others = [scene.item(item) for item in scene.items if item['id'] not in copies]
    extras = [element('use', template=extra, name=extra) for extra in description.get('extras', [])]
    return element(
        'object',
        '<Episode/><EpisodeTapControl/><WrongTap/>',
        element('BoxCollider', layer='Background', size=f'{scene.width / UNIT} {scene.height / UNIT}'),
        element('object', *map(scene.picture, scene.layers), *others, name='scenery'),
        element('object', '<LevelAllHiddenObjects/>', *hidden, name='items'),
        element('object', '<SortingGroup order="1000"/>', *extras, name='extras'),
        name=key,
    )


def write_table(name, rows):
    lines = (f'  "{number}": {json.dumps(row)}' for number, row in enumerate(rows))
    (TABLES / f'{name}.json').write_text('{"sheetData": {\n' + ',\n'.join(lines) + '\n}}\n')


def list_levels(levels):
    """tells the game's tables what the levels hide"""
    seasons = list(json.loads((TABLES / 'SeasonConfig.json').read_text())['sheetData'])
    items, amounts = [], []
    for key, goals, scene in levels:
        _, season, episode, *version = key.split('_')
        season, episode = seasons[int(season) - 1], int(episode)
        items += [{'ImageName': goal, 'ObjName': goal, 'Season': season, 'Episode': episode} for goal in goals]
        amount = sum(item['id'] in goals for item in scene.items)
        if not version:
            amounts.append({'ID': f'{season}_{episode}', 'SeasonID': season, 'EpisodeNumber': episode, 'amount': amount})
        elif amount != amounts[-1]['amount']:
            raise ValueError(f'{key} hides {amount} things, its first version {amounts[-1]["amount"]}')
    write_table('ClassicHiddenObjectConfig', items)
    write_table('ClassicAmount', amounts)


def make_levels(content):
    folder = content / 'levels'
    folder.mkdir()
    levels = []
    for source in sorted(SOURCES.glob('*.json')):
        description = json.loads(source.read_text())
        scene = Scene(content / 'scenes' / (description['scene'] + '.json'))
        (folder / f'{source.stem}.xml').write_text(level(source.stem, description, scene) + '\n')
        levels.append((source.stem, description['goals'], scene))
    list_levels(levels)
