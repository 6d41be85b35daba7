"""Makes the templates of levels out of their descriptions in content/levels/, whose README.md explains them."""
import json
import math
import random
from pathlib import Path
from xml.sax.saxutils import quoteattr

SOURCES = Path(__file__).resolve().parents[2] / 'content/levels'
TABLES = SOURCES.parent / 'tables'
UNIT = 100  # scene pixels
FIRST_SCREEN = 580  # how far a phone shows the scene to either side of its middle, before the player moves on
# what may lie in a level to be taken: its picture
VALUABLES = {
    'Coin': 'ui/coin-icon',
    'Star': 'ui/star',
    'Snowball': 'ui/ticket-snowball-icon',
    'Valentine': 'ui/ticket-heart-icon',
    'Horseshoe': 'ui/ticket-horseshoe-icon',
    'EasterEgg': 'ui/ticket-easteregg-icon',
    'ChefsHat': 'ui/ticket-chefshat-icon',
    'FirstPrize': 'ui/ticket-firstprize-icon',
    'ConstructionHat': 'ui/ticket-constructionhat-icon',
    'Candy': 'ui/ticket-candy-icon',
    'Bat': 'ui/ticket-bat-icon',
    'CoinStack': 'boosters/coins',
}
ROOM = 110  # pixels that one takes


def element(tag, *children, **attributes):
    head = ' '.join([tag, *(f'{key}={quoteattr(str(value))}' for key, value in attributes.items())])
    return f'<{head}>{"".join(children)}</{tag}>\n' if children else f'<{head}/>'


class Scene:
    def __init__(self, file):
        scene, self.name = json.loads(file.read_text()), file.stem
        self.width, self.height = scene['size']
        self.layers, self.items = scene['layers'], scene['items']
        atlas = json.loads((file.parent.parent / f'{file.stem}.atlas').read_text())
        self.sizes = {f'{file.stem}/{sprite["name"]}': sprite['rect'][2:] for sprite in atlas['sprites']}

    def behind_things(self):
        """the order of the last picture that all things stand in front of"""
        return min(piece['order'] for item in self.items for piece in (item, item.get('shadow', item))) - 1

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


    def is_free(self, x, y):
        """nothing that can be looked for lies there, and it is not at the edge"""
        inside = ROOM < x < self.width - ROOM and ROOM < y < self.height - ROOM
        return inside and all(
            any(abs(a - b) > (side + ROOM) / 2 for a, b, side in zip((x, y), item['at'], self.sizes[item['sprite']])) for item in self.items
        )

    def find_places(self, count, seed, taken):
        """on the ground, which is the lowest part, and far from one another"""
        r, places = random.Random(seed), []
        for distance in range(700, 0, -50):
            for _ in range(400):
                x, y = r.randint(0, self.width), r.randint(int(self.height * 0.62), self.height)
                if len(places) < count and self.is_free(x, y) and all(math.dist((x, y), place) > distance for place in places + taken):
                    places.append((x, y))
        return places


def valuables(key, description, scene):
    taken = []
    for kind, places in description.get('valuables', {}).items():
        if kind not in VALUABLES:
            raise ValueError(f'{key}: nothing is called {kind}')
        if isinstance(places, int):
            places = scene.find_places(places, key, taken)
        if covered := [place for place in places if not scene.is_free(*place)]:
            raise ValueError(f'{key}: {kind} has no room at {covered}')
        taken += places
        sprite = element('SpriteRenderer', sprite=VALUABLES[kind], order=900)
        is_stack = kind == 'CoinStack'
        component = '<StackCoinView/>' if is_stack else element('ValuableOnField', kind=kind)
        for place in places:
            at = '{} {}'.format(*scene.place({'at': place}))
            yield element('object', sprite, '<PaintCollider/>', component, name=kind, at=at, scale=0.65 if is_stack else 0.5)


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
    def moving(part, order):
        extras = [element('use', template=extra, name=extra) for extra in description.get(part, [])]
        return element('object', element('SortingGroup', order=order), *extras, name=part) if extras else ''

    others = [scene.item(item) for item in scene.items if item['id'] not in copies]
    return element(
        'object',
        '<Episode/><EpisodeTapControl/><WrongTap/>',
        element('BoxCollider', layer='Background', size=f'{scene.width / UNIT} {scene.height / UNIT}'),
        element('object', *map(scene.picture, scene.layers), *others, name='scenery'),
        element('object', '<LevelAllHiddenObjects/>', *hidden, name='items'),
        moving('sky', scene.layers[0]['order']),
        moving('extras', scene.behind_things()),
        element('object', *valuables(key, description, scene), name='valuables'),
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


def refuse_repeats(levels):
    """in the levels of a season, and in their second versions, no scene and no thing comes twice"""
    seen = {}
    for key, goals, scene in levels:
        _, season, _, *version = key.split('_')
        for thing in [f'the scene {scene.name}', *goals]:
            if (first := seen.setdefault((season, *version, thing), key)) != key:
                raise ValueError(f'{key} has {thing} again, after {first}')


def describe(key, goals, scene):
    """how hard it is, in a line"""
    hidden = [item for item in scene.items if item['id'] in goals]
    covered = sum(item['seen'] < 0.9 for item in hidden)
    near = sum(abs(item['at'][0] - scene.width / 2) < FIRST_SCREEN for item in hidden)
    if near > len(hidden) / 3:
        raise ValueError(f'{key}: {near} of {len(hidden)} things lie on the first screen, more than a third')
    return f'  {key}: {len(hidden)} to find, {covered} partly covered, {near} on the first screen'


def make_levels(content):
    folder = content / 'levels'
    folder.mkdir()
    levels = []
    for source in sorted(SOURCES.glob('*.json')):
        description = json.loads(source.read_text())
        scene = Scene(content / 'scenes' / (description['scene'] + '.json'))
        (folder / f'{source.stem}.xml').write_text(level(source.stem, description, scene) + '\n')
        levels.append((source.stem, description['goals'], scene))
    refuse_repeats(levels)
    list_levels(levels)
    print(*(describe(*found) for found in levels), sep='\n')
