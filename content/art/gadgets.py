"""Machines, prizes and curiosities."""
from baking.own import painted
from baking.paint import *
from baking.relief import relief
from desert_life import bar, soft
from figures.brush import limb, ribbon
