"""Makes the templates of levels out of their descriptions in content/levels/, whose README.md explains them."""
import json
import math
import random
import re
from pathlib import Path
from xml.sax.saxutils import quoteattr

from baking.scenes import read_scene

SOURCES = Path(__file__).resolve().parents[2] / 'content/levels'
HOSTS = json.loads((SOURCES.parent / 'art/hosts.json').read_text())  # who lives in a scene, as pieces of the wardrobe
ALIVE = json.loads((SOURCES.parent / 'art/alive.json').read_text())  # which pieces of a scene move by themselves, and how
TABLES = SOURCES.parent / 'tables'
TEXTS = SOURCES.parent / 'texts'
UNIT = 100  # scene pixels
FIRST_SCREEN = 580  # how far a phone shows the scene to either side of its middle, before the player moves on
PARTLY = 0.9  # what less is seen of counts as partly covered
COMMON, EVERYWHERE = 2, 6  # in how many scenes of a season, and of the whole game, the same kind of thing may lie
ITEM = 'Collectible'  # an item of the season's collection; the game chooses which, and its place
TICKET, CHEST = 'CurrentActive', 'OfferChest'
# what may lie in a level to be taken, in how many places; what is worth most comes first, as the first ones hide best
PLACES = {
    'Classic': {'CoinStack': 2, CHEST: 1, ITEM: 4, 'Star': 4, 'Coin': 4, TICKET: 3},
    'Premium': {'CoinStack': 2, CHEST: 1, 'Coin': 4, TICKET: 3},
}
HIGH = ITEM, 'CoinStack', CHEST  # higher than a coin
APART = 500  # pixels between two of them, where there is so much room
NEAR = 110  # pixels around the middle of a goal where a tap means that
KEY = re.compile('(?:(Classic|Daily|Event)_)?(.+)_([0-9]+)(_b)?')  # premium levels begin with the id of their season


def element(tag, *children, **attributes):
    head = ' '.join([tag, *(f'{key}={quoteattr(str(value))}' for key, value in attributes.items())])
    return f'<{head}>{"".join(children)}</{tag}>\n' if children else f'<{head}/>'


class Scene:
    def __init__(self, content, name):
        scene, self.name = read_scene(content, name), name
        self.width, self.height = scene['size']
        self.layers, self.items = scene['layers'], scene['items']
        self.pieces, self.code = scene['pieces'], scene['code']
        self.places, self.taken = scene['places'], []

    def behind_things(self):
        """the order of the last picture that all things stand in front of"""
        return min(piece['order'] for item in self.items for piece in (item, item.get('shadow', item))) - 1

    def place(self, piece, origin=(0, 0)):
        """the piece's middle, counted from a point of the scene, y up"""
        middle = piece['at'][0] - self.width / 2, self.height / 2 - piece['at'][1]
        return [round(a / UNIT - b, 3) for a, b in zip(middle, origin)]

    def at(self, piece, origin=(0, 0)):
        """the same as templates write it"""
        return '{} {}'.format(*self.place(piece, origin))

    def picture(self, piece, *children, name='picture', origin=(0, 0)):
        sprite = element('SpriteRenderer', sprite=piece['sprite'], order=piece['order'])
        scale = {'scale': piece['scale']} if 'scale' in piece else {}
        return element('object', sprite, *children, name=name, at=self.at(piece, origin), **scale)

    def item(self, item, *components, name=None, origin=(0, 0)):
        """with what goes when it is found"""
        around = [self.picture(item[part], name=part, origin=self.place(item)) for part in ('shadow', 'grass') if part in item]
        return self.picture(item, *components, *around, name=name or item['id'], origin=origin)

    def find(self, name):
        """all things of a kind"""
        if found := [item for item in self.items if item['id'] == name]:
            return found
        raise ValueError(f'{self.name} has no {name}')

    def series(self, name):
        """the pictures of something that changes, in their order"""
        if found := {piece: self.pieces[piece] for piece in sorted(self.pieces) if piece.rpartition('-')[0] == name}:
            return found
        raise ValueError(f'{self.name} has no {name}')

    def stages(self, name):
        pictures = (self.picture(piece, '<PaintCollider/>', name=key) for key, piece in self.series(name).items())
        return element('object', *pictures, name='stages')

    def take_places(self, count, seed, goals, high=False):
        """where something can lie: not beside a goal, rather hidden, and far from what lies there already; high: nothing may hang over it"""
        wanted = [item['at'] for item in self.items if item['id'] in goals]
        if count > len(self.places):
            raise ValueError(f'{self.name} names too little ground: no room for {count} things more')
        random.Random(seed).shuffle(self.places)
        for _ in range(count):
            far = lambda place: min([APART, *(math.dist(place['at'], other['at']) for other in self.taken)])
            tempts = lambda place: any(math.dist((place['at'][0], place['at'][1] - NEAR / 2), at) < NEAR for at in wanted)
            worth = lambda place: far(place) - APART / 2 * (place['seen'] > PARTLY) - 2 * APART * tempts(place) - 2 * APART * (high and not place['high'])
            best = max(self.places, key=worth)
            self.places.remove(best)
            self.taken.append(best)
            yield best


def lying(scene, kind, place):
    """something that the player may take, in the light of its place"""
    depth = element('SortingGroup', order=place['order'])
    put = lambda height, *parts, **more: element('object', depth, *parts, **{'name': kind} | more, at=scene.at(place, (0, -height)))
    picture = lambda sprite, order=0: element('SpriteRenderer', sprite=sprite, order=order, color=place['light']) + '<PaintCollider/>'
    if kind == ITEM:
        return put(0.56, '<SpriteRenderer/><PaintCollider/><CollectionItemView/>', element('use', template='CollectionGlitter'), active='false')
    if kind == CHEST:
        return put(0.6)
    if kind == 'CoinStack':
        return put(0.55, picture('boosters/coins'), '<StackCoinView/>', scale=0.65)
    taken = element('ValuableOnField', kind=kind)
    if kind == TICKET:  # the game prints the sign of whichever event runs on it
        paper = element('object', picture('boosters/ticket', -1), name='paper', scale=2.3)
        slip = element('object', picture(''), taken, paper, name=kind, scale=0.36, rotation=place['at'][0] % 50 - 25)
        return put(0.3, slip, scale='1 0.62', name='lying')
    if kind == 'Star':
        return put(0.25, picture('ui/star'), taken, scale='0.5 0.4')
    return put(0.24, picture('boosters/coin'), taken, scale=0.72)


def hidden(scene, item, *components):
    return scene.item(item, '<PaintCollider/>', element('HiddenObject', imageName=item['id']), *components)


def moved_out(scene, item, way, number):
    """something that leaves its producer by a way of its own, and where that leads along"""
    points = [*way['along'], item['at']]
    path = element('Path', durationOneSegment=round(way['seconds'] / (len(points) - 1), 3))
    places = (element('object', at=scene.at({'at': point})) for point in points)
    moves = [element('HiddenObjectProducerMovement', path=f'../way-{number}'), '<AppearanceFadeSpriteRenderers/>']
    if clip := way.get('clip'):
        moves += [element('ClipPlayer', clip=clip, playsAutomatically='false'), '<ProducingDecoratorToggleAnimation animation="."/>']
    return hidden(scene, item, *moves) + element('object', path, *places, name=f'way-{number}')


def startled(scene, thing, template, *hole):
    """somebody who sits behind a producer, and what lets them run to their hole when the first thing comes out"""
    somebody = element('object', element('SortingGroup', order=thing['order'] - 1), element('use', template=template, name='body'), name='somebody', at=scene.at(thing))
    runs = element('ProducingDecoratorRat', animator='../somebody/body', objectToMoveByPath='../somebody', ratSelf='../somebody', ratFinalPoint='../hole')
    return runs, somebody + element('object', name='hole', at=scene.at({'at': hole}))


def producer(scene, holder, goal, description):
    """something that has all things of a kind inside: they come out to where they lie in the scene"""
    (thing,), (first, *others) = scene.find(holder), scene.find(goal)
    if way := description.get('ways', {}).get(goal):
        inside = [moved_out(scene, item, way, number) for number, item in enumerate([first, *others])]
    else:
        runs, somebody = startled(scene, thing, *description['startles'][holder]) if holder in description.get('startles', {}) else ('', '')
        inside = [hidden(scene, first, runs), *(hidden(scene, item) for item in others), somebody]
    call = element('use', template='ProducerSparkles', name='call', at=scene.at(thing))
    return element(
        'object',
        '<HiddenObjectProducer picture="picture" gameObjectToHideIfEmpty="call"/>',
        scene.item(thing, '<PaintCollider/>', name='picture'),
        *inside,
        call,
        name=holder,
    )


def opener(key, location, place, scene):
    x, y, width, height = *place['at'], *place['size']
    if not (width / 2 <= x <= scene.width - width / 2 and height / 2 <= y <= scene.height - height / 2):
        raise ValueError(f'{key}: the way into {location} does not lie in the picture')
    return element(
        'object',
        element('InternalLocationOpener', locationName=location, tapMeEffect='call'),
        element('SpriteRenderer', order=place.get('order', scene.behind_things())),
        element('BoxCollider', size=f'{width / UNIT} {height / UNIT}'),
        element('use', template='TapMeEffect', name='call'),
        name=location,
        at=scene.at(place),
    )


def decoration(scene, used):
    """all that nobody asks for"""
    return element('object', *map(scene.picture, scene.layers), *(scene.item(item) for item in scene.items if item['id'] not in used), name='scenery')


def moving(description, part, order):
    """templates that move behind the things, or each where its description says"""
    groups = {}
    for extra in description.get(part, []):
        name, place = (extra, order) if isinstance(extra, str) else extra
        groups.setdefault(place, []).append(element('use', template=name, name=name))
    return ''.join(element('object', element('SortingGroup', order=place), *extras, name=part) for place, extras in groups.items())


def alive(scene):
    """what moves by itself: pictures that follow each other, or one that a clip turns around its joint"""
    for name, how in ALIVE.get(scene.name, {}).items():
        pieces = [*scene.series(name).values()]
        if isinstance(how, str):
            if any(piece['at'] != pieces[0]['at'] for piece in pieces):
                raise ValueError(f'{scene.name}: {name} would jump, as its pictures are not equally large')
            animation = element('animation', name='lives', frames=', '.join(piece['sprite'] for piece in pieces), sequenceCode=how)
            yield scene.picture(pieces[-1], element('SpritesAnimator', animation, playAnimationOnStart='lives'), name=name)
        else:
            clip, *joint = how
            picture = scene.picture(*pieces, origin=scene.place({'at': joint}))
            yield element('object', element('ClipPlayer', clip=clip), picture, name=name, at=scene.at({'at': joint}))


def level(key, description, scene, valuables):
    goals, producers = description['goals'], description.get('producers', {})
    if len(set(goals)) < len(goals):
        raise ValueError(f'{key}: a goal is named twice')
    if lost := set(producers.values()) - set(goals):
        raise ValueError(f'{key}: nobody looks for {", ".join(lost)}')
    if still := {piece.rpartition('-')[0] for piece in scene.pieces} - {*ALIVE.get(scene.name, {})}:
        raise ValueError(f'{scene.name}: alive.json does not say how {", ".join(still)} moves')
    in_the_open = [hidden(scene, item) for goal in goals if goal not in producers.values() for item in scene.find(goal)]

    return element(
        'object',
        element('Episode', place=scene.name, host=HOSTS.get(scene.name, '')),
        '<EpisodeTapControl/><WrongTap/>',
        element('BoxCollider', layer='Background', size=f'{scene.width / UNIT} {scene.height / UNIT}'),
        decoration(scene, {*goals, *producers}),
        *alive(scene),
        element(
            'object',
            '<LevelAllHiddenObjects/>',
            *in_the_open,
            *(producer(scene, *pair, description) for pair in producers.items()),
            *(opener(key, *way, scene) for way in description.get('closeUps', {}).items()),
            name='items',
        ),
        moving(description, 'sky', scene.layers[0]['order']),
        moving(description, 'extras', scene.behind_things()),
        element('object', *(lying(scene, kind, place) for kind, count in valuables.items() for place in scene.take_places(count, key, goals, kind in HIGH)), name='valuables'),
        name=key,
    )


def puzzle(key, item, steps, scene):
    """a thing, and all that has to be done before it shows up"""
    in_any_order, parts = False, []
    for step in steps if isinstance(steps, list) else [steps]:
        if 'tap' in step:
            name, way = step['tap'], element('TapBundle', producingCount=step.get('times', 1))
            parts.append(element('object', way, scene.stages(name), name=name))
        elif 'drag' in step:
            pieces = [scene.item(piece, '<PaintCollider/>', '<DragPuzzleSingleObject/>') for piece in scene.find(step['drag'])]
            given = {}
            if 'from' in step:
                in_any_order, given = True, dict(tapBundle=f'../{step["from"]}')
            parts.append(element('object', element('DragNDropBundle', isOrderMatters='false', **given), scene.stages(step['to']), *pieces, name=step['to']))
        elif 'safe' in step:
            if not re.fullmatch('[1-9]{1,5}', scene.code or '') or 'code' not in scene.pieces:
                raise ValueError(f'{key}: the code of {step["safe"]} is not to be seen, or has other digits than 1 to 9')
            parts.append(element('object', element('Safe', code=scene.code, codeImage='../code'), scene.stages(step['safe']), name=step['safe']))
            parts.append(scene.picture(scene.pieces['code'], '<SafeCodeImage/>', name='code'))
        else:
            raise ValueError(f'{key}: nobody knows how to solve {step}')
    facade = element('PuzzleFacade', inAnyOrder=str(in_any_order).lower())
    return element('object', facade, hidden(scene, item), *parts, name=f'{item["id"]}-puzzle')


def close_up_goals(description):
    return [*description['goals'], *description.get('puzzles', {})]


def close_up(key, description, scene):
    goals, puzzles, producers = close_up_goals(description), description.get('puzzles', {}), description.get('producers', {})
    for goal in goals:
        if len(scene.find(goal)) > 1:
            raise ValueError(f'{key}: {goal} is there twice, and has one marker')
    moved = [step[part] for steps in puzzles.values() for step in (steps if isinstance(steps, list) else [steps]) for part in ('drag',) if part in step]
    return element(
        'object',
        decoration(scene, {*goals, *moved, *producers}),
        moving(description, 'extras', scene.behind_things()),
        *alive(scene),
        *(hidden(scene, *scene.find(goal)) for goal in description['goals'] if goal not in producers.values()),
        *(producer(scene, *pair, description) for pair in producers.items()),
        *(puzzle(key, *scene.find(goal), steps, scene) for goal, steps in puzzles.items()),
        name=key,
    )


def write_table(name, rows):
    lines = (f'  "{number}": {json.dumps(row)}' for number, row in enumerate(rows))
    (TABLES / f'{name}.json').write_text('{"sheetData": {\n' + ',\n'.join(lines) + '\n}}\n')


class Level:
    """a level with its close-ups"""

    def __init__(self, key, description, content):
        mode, self.season, episode, self.version = KEY.fullmatch(key).groups('')
        self.key, self.description, self.mode, self.episode = key, description, mode or 'Premium', int(episode)
        self.scene = Scene(content, description['scene'])
        self.close_ups = {}
        for location in description.get('closeUps', {}):
            name = f'Internal_{location}_{key}'
            # a second version shares them, unless it has its own
            files = [SOURCES / f'close_ups/{key}.json' for key in (name, name.removesuffix('_b'))]
            source = next(filter(Path.exists, files), None)
            if not source:
                raise ValueError(f'{key}: there is no {name}')
            text = json.loads(source.read_text())
            self.close_ups[source.stem] = text, Scene(content, text['scene'])

    def things(self):
        """what is to be found, with copies"""
        for description, scene in [(self.description, self.scene), *self.close_ups.values()]:
            for goal in close_up_goals(description):
                yield from scene.find(goal)

    def goals(self):
        return list(dict.fromkeys(thing['id'] for thing in self.things()))

    def write(self, folder):
        (folder / f'{self.key}.xml').write_text(level(self.key, self.description, self.scene, PLACES.get(self.mode, {})) + '\n')
        for key, (description, scene) in self.close_ups.items():
            (folder / f'{key}.xml').write_text(close_up(key, description, scene) + '\n')

    def in_the_scene(self):
        """what is to be found without a close-up, with copies"""
        return [item for item in self.scene.items if item['id'] in self.description['goals']]

    def cover(self):
        """how much of its things is covered, in percent: how many partly, and how much of all of them"""
        hidden = [1 - item['seen'] for item in self.in_the_scene()]
        partly = sum(share > 1 - PARTLY for share in hidden)
        return round(100 * partly / len(hidden)), round(100 * sum(hidden) / len(hidden))

    def describe(self):
        """how hard it is, in a line"""
        inside = {*self.description.get('producers', {}).values()}
        things = self.in_the_scene()
        near = sum(abs(item['at'][0] - self.scene.width / 2) < FIRST_SCREEN for item in things if item['id'] not in inside)
        if near > len(things) / 3:
            raise ValueError(f'{self.key}: {near} of {len(things)} things lie on the first screen, more than a third')
        elsewhere = len(list(self.things())) - len(things)
        cover = '{} % partly covered, {} % of all hidden'.format(*self.cover())
        return f'  {self.key}: {len(things)} to find, {cover}, {near} on the first screen' + (f', {elsewhere} in close-ups' if elsewhere else '')


def list_levels(levels):
    """tells the game's tables what the levels hide"""
    seasons = list(json.loads((TABLES / 'SeasonConfig.json').read_text())['sheetData'])
    items, amounts = {'Classic': [], 'Premium': [], 'Event': [], 'Daily': []}, []
    for level in levels:
        column, place, episode = 'Season', level.season, level.episode
        if level.mode == 'Classic':
            place = seasons[int(place) - 1]
            amount = len(list(level.things()))
            if not level.version:
                amounts.append({'ID': f'{place}_{episode}', 'SeasonID': place, 'EpisodeNumber': episode, 'amount': amount})
            elif amount != amounts[-1]['amount']:
                raise ValueError(f'{level.key} hides {amount} things, its first version {amounts[-1]["amount"]}')
        elif level.mode == 'Event':
            column = 'Event'
        elif level.mode == 'Daily':
            place, episode = level.key, 1
        items[level.mode] += [{'ImageName': goal, 'ObjName': goal, column: place, 'Episode': episode} for goal in level.goals()]
    for mode, rows in items.items():
        write_table(f'{mode}HiddenObjectConfig', rows)
    write_table('ClassicAmount', amounts)


def refuse_repeats(levels):
    """in the levels of a season, and in their second versions, no scene and no thing comes twice"""
    seen = {}
    for level in levels:
        if level.mode == 'Daily':
            continue
        for thing in [f'the scene {level.scene.name}', *level.goals()]:
            if (first := seen.setdefault((level.season, level.version, thing), level.key)) != level.key:
                raise ValueError(f'{level.key} has {thing} again, after {first}')


def find_common(levels):
    """kinds of things that lie in too many scenes, to be found or not"""
    places = {}
    for level in levels:
        for scene in (level.scene, *(scene for _, scene in level.close_ups.values())):
            for item in scene.items:
                for season, most in (level.season, COMMON), ('', EVERYWHERE):
                    places.setdefault((season, item['id'], most), {})[scene.name] = True
    for (_, thing, most), scenes in places.items():
        if len(scenes) > most:
            yield f'{thing} lies in {", ".join(scenes)}: replace it in {len(scenes) - most} of them'


def find_easier(levels):
    """levels that cover less than the one before them"""
    road = sorted(levels, key=lambda level: (level.season, level.version, level.episode))
    for before, level in zip(road, road[1:]):
        if (before.season, before.version) == (level.season, level.version):
            for what, then, now in zip(('of its things partly', 'of all there is to find'), before.cover(), level.cover()):
                if now <= then:
                    yield f'{level.key} covers {now} % {what}, {before.key} {then} %: it must be more'


def refuse_faults(levels):
    """what is wrong with a season as a whole"""
    levels = [level for level in levels if level.mode != 'Daily']
    if faults := [*find_common(levels), *find_easier(levels)]:
        raise ValueError('\n  '.join(['The seasons have faults:', *faults]))


def refuse_nameless(levels):
    """what the player looks for has a name in every language that the game is written in, and nothing else there has the same"""
    for language in filter(Path.is_dir, TEXTS.iterdir()):
        names = json.loads((language / 'items.json').read_text())
        for level in levels:
            if nameless := [goal for goal in level.goals() if goal not in names]:
                raise ValueError(f'{level.key}: {", ".join(nameless)} without a name in {language.name}')
            others = {item['id'] for item in level.scene.items} - {*level.goals()}
            if twins := [f'{goal} and {other}' for goal in level.goals() for other in others if names[goal] == names.get(other)]:
                raise ValueError(f'{level.key}: nobody can tell {", ".join(twins)} apart by their names in {language.name}')


def refuse_strangers(content):
    """whoever lives in a scene wears what the wardrobe has"""
    wardrobe = {row['id'] for row in json.loads((TABLES / 'WardrobeItemData.json').read_text())['sheetData'].values()}
    for scene, host in HOSTS.items():
        read_scene(content, scene)
        if unknown := {*host.split(', ')} - wardrobe:
            raise ValueError(f'hosts.json: nobody in {scene} can wear {", ".join(unknown)}, as the wardrobe has no such thing')


def leave_out_unseen(content, levels):
    """the small pictures of things that no list asks for and no template shows"""
    templates = '\n'.join(file.read_text() for file in (SOURCES.parent / 'templates').rglob('*.xml'))
    seen = {goal for level in levels for goal in level.goals()} | {*re.findall(r'items/([\w-]+)', templates)}
    for picture in (content / 'items').iterdir():
        if picture.stem not in seen:
            picture.unlink()


def make_levels(content):
    folder = content / 'levels'
    folder.mkdir()
    levels = [Level(source.stem, json.loads(source.read_text()), content) for source in sorted(SOURCES.glob('*.json'))]
    for level in levels:
        level.write(folder)
    used = {name for level in levels for name in level.close_ups}
    if lost := {file.stem for file in SOURCES.glob('close_ups/*.json')} - used:
        raise ValueError(f'no level leads to {", ".join(lost)}')
    refuse_repeats(levels)
    refuse_nameless(levels)
    refuse_strangers(content)
    list_levels(levels)
    leave_out_unseen(content, levels)
    print(*(level.describe() for level in levels), sep='\n')
    refuse_faults(levels)
