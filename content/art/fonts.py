"""The font, and its licence."""
import shutil
from pathlib import Path

PACKAGES = Path(__file__).resolve().parents[2] / 'build/npm/node_modules'
NUNITO = PACKAGES / '@expo-google-fonts/nunito'


def bake(folder):
    for part in ('fonts', 'licences'):
        (folder / part).mkdir(parents=True, exist_ok=True)
    for weight in ('800ExtraBold/Nunito_800ExtraBold.ttf', '900Black/Nunito_900Black.ttf'):
        shutil.copy(NUNITO / weight, folder / 'fonts')
    shutil.copy(NUNITO / 'LICENSE_FONT', folder / 'licences/Nunito.txt')
