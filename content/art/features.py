"""Icons of the features that open while the player gets on, in the atlas 'features', by the names of `FeatureType`."""
from baking.textures import Atlas
from things import item

import boosters
from icons import shaded, trimmed
from ui import wheel

FEATURES = {
    'Journey': 'world-map',
    'Collection': 'books',
    'Events': 'big-top',
    'DailyLevels': 'desk-calendar',
    'DailyEpisodeReward': 'wrapped-gift',
    'Task': 'clipboard',
    'BoosterCompass': 'booster-02',
    'BoosterMagnet': 'booster-03',
    'BoosterMagic': 'magic-wand',
    'CompletedSeasons': 'framed-picture',
}


def bake(folder):
    atlas, ours = Atlas('features'), boosters.icons()
    for feature, drawing in FEATURES.items():
        atlas.add(f'{feature}-icon', shaded(trimmed(ours[drawing]) if drawing in ours else item(drawing), 192))
    atlas.add('WheelOfFortune-icon', wheel().image(192 / 420))
    atlas.save(folder)
