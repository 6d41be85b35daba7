"""Puts what the game downloads later where the content server finds it, and lists it for the game."""
import hashlib
import json

# patterns of the files in build/content/ that each bundle takes away to build/content/server/
BUNDLES = {
    'journey': ['journey.atlas', 'journey_*.tex', 'region_*', 'regions/*', 'gates/*', 'sounds/journey_ambient.ogg', 'sounds/ability_*.flac'],
    'collectibles_2': ['collectibles/*item02-0*'],
    'collectibles_3': ['collectibles/*item03-0*'],
    'collectibles_more': ['collectibles/*-[12]*'],  # of the extended mode
    'asian_adventure': [
        *('asian_garden*', 'night_market*', 'hot_spring*', 'snow_*', 'ship*', 'opera*', 'temple*', 'sounds/bg_music_2.ogg'),
        *('levels/Classic_2_*.xml', 'levels/Internal_*_Classic_2_*.xml', 'levels/Daily_2_*.xml'),
    ],
    'desert_city': [
        *('roofs*', 'pigeon_house*', 'dyers*', 'loom*', 'oasis*', 'water_wheel*', 'excavation*', 'observatory*', 'star_clock*', 'caravan*'),
        *('levels/Classic_3_*.xml', 'levels/Internal_*_Classic_3_*.xml', 'levels/Daily_3_*.xml', 'sounds/bg_music_3.ogg'),
    ],
    'quiet_hours': [
        *('fireside*', 'farm_in_snow*', 'garden_by_moonlight*', 'street_in_fog*', 'fair_at_night*'),
        *('levels/quiet_hours_*.xml', 'sounds/bg_music_quiet_hours.ogg'),
    ],
    # live events, one each
    'WinterFair': [
        *('winter_market*', 'ice_rink*', 'toy_workshop*', 'sounds/bg_music_WinterFair.ogg', 'levels/Event_WinterFair_*.xml'),
    ],
    'LanternNight': [
        *('lantern_workshop*', 'lantern_river*', 'shadow_theatre*', 'sounds/bg_music_LanternNight.ogg', 'levels/Event_LanternNight_*.xml'),
    ],
}


def describe(folder, file):
    data = file.read_bytes()
    return {'path': str(file.relative_to(folder)), 'size': len(data), 'hash': hashlib.sha256(data).hexdigest()}


def pack(content):
    bundles = []
    for name, patterns in BUNDLES.items():
        folder, files = content / 'server' / name, []
        if lost := [pattern for pattern in patterns if not any(content.glob(pattern))]:
            raise ValueError(f'The bundle {name} lacks {", ".join(lost)}')
        for file in sorted(file for pattern in patterns for file in content.glob(pattern)):
            target = folder / file.relative_to(content)
            target.parent.mkdir(parents=True, exist_ok=True)
            files.append(describe(folder, file.rename(target)))
        bundles.append({'name': name, 'files': files})
    (content / 'bundles.json').write_text(json.dumps(bundles, indent=1))
