"""Puts what the game downloads later where the content server finds it, and lists it for the game."""
import hashlib
import json
import shutil

# patterns of the files in build/content/ that each bundle takes away to build/content/server/
BUNDLES = {
    'asian_adventure': ['asian_garden*', 'night_market*', 'levels/Classic_2_*.xml', 'sounds/bg_music_2.wav'],
}


def describe(folder, file):
    data = file.read_bytes()
    return {'path': str(file.relative_to(folder)), 'size': len(data), 'hash': hashlib.sha256(data).hexdigest()}


def pack(content):
    bundles = []
    for name, patterns in BUNDLES.items():
        folder = content / 'server' / name
        for pattern in patterns:
            for file in content.glob(pattern):
                target = folder / file.relative_to(content)
                target.parent.mkdir(parents=True, exist_ok=True)
                shutil.move(file, target)
        files = sorted(file for pattern in patterns for file in folder.glob(pattern))
        for old in [file for file in folder.rglob('*.*') if file not in files]:
            old.unlink()
        bundles.append({'name': name, 'files': [describe(folder, file) for file in files]})
    (content / 'bundles.json').write_text(json.dumps(bundles, indent=1))
