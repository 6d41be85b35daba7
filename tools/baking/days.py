"""Small round pictures of the scenes that levels are played in, for the days of the daily levels and for the goal of the next level."""
import shutil

from PIL import Image, ImageDraw

from baking.scenes import digest, paint, read_scene, scene_names
from baking.textures import Atlas

SIDE = 256
MIDDLE = (800, 360, 2000, 1560)  # what is shown of it, in scene pixels


def cut_round(picture):
    mask = Image.new('L', (SIDE * 4, SIDE * 4))
    ImageDraw.Draw(mask).ellipse((6, 6, SIDE * 4 - 7, SIDE * 4 - 7), fill=255)
    picture.putalpha(mask.resize((SIDE, SIDE), Image.BOX))
    return picture


def make_pictures(content, cache, code):
    """code: the digest of what makes them"""
    scenes = [scene for scene in scene_names(content) if read_scene(content, scene)['size'][0] > MIDDLE[2]]  # the others are close-ups
    baked = cache / f'days-{digest(content, scenes, code.encode())}'
    if not baked.exists():
        atlas = Atlas('daily-days')
        for scene in scenes:
            atlas.add(scene, cut_round(paint(content, scene, MIDDLE, (SIDE, SIDE))))
        atlas.save(baked)
    baked.touch()
    for file in baked.iterdir():
        shutil.copyfile(file, content / file.name)
