"""The font, and the licences of everything that is not ours."""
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
    credit = (
        'Noto Emoji, copyright Google LLC, as packaged by Iconify (npm @iconify-json/noto 1.2.9).\n'
        'Changed: recoloured and scaled.\n\n'
    )
    apache = Path('/usr/share/common-licenses/Apache-2.0').read_text()
    (folder / 'licences/Noto Emoji.txt').write_text(credit + apache)
