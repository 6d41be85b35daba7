"""What painting needs from npm. Whatever paints installs it first; where it is there already, that takes no time."""
import subprocess
from pathlib import Path

PACKAGES = ['@expo-google-fonts/nunito@0.4.2', '@resvg/resvg-js@2.6.2']


def install_packages():
    folder = Path(__file__).resolve().parents[2] / 'build/npm'
    wanted = '\n'.join(PACKAGES)
    stamp = folder / 'installed'
    if stamp.exists() and stamp.read_text() == wanted:
        return
    folder.mkdir(parents=True, exist_ok=True)
    (folder / 'package.json').write_text('{"private": true}')
    subprocess.run(['npm', 'install', '--no-audit', '--no-fund', '--loglevel=error', *PACKAGES], cwd=folder, check=True)
    stamp.write_text(wanted)
