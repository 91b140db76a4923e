"""Colours and surfaces, which `raster.c` paints."""
import os

import bpy

NAVY, WHITE, DARK = '#1d2a4d', '#ffffff', '#231812'
PLAIN, SKIN, HAIR, EYE, SHOE, CLOTH = range(6)
LOOKS = {}  # kind, colour, second colour and texture of each material, by its name


def linear(colour):
    parts = [int(colour[i:i + 2], 16) / 255 for i in (1, 3, 5)]
    return [c / 12.92 if c <= .04045 else ((c + .055) / 1.055) ** 2.4 for c in parts]


def surface(name, kind, colour, other=DARK, texture=''):
    made = bpy.data.materials.new(name)
    LOOKS[made.name] = kind, linear(colour), linear(other), texture
    return made


def material(part):
    """The surface of a part of the body or of a piece of clothing."""
    look, texture = part.look, getattr(part, 'texture', None)
    if 'skin' in look:
        return surface(part.name, SKIN, look['tint'], texture=look['skin'])
    if 'hair' in look:
        return surface(part.name, HAIR, look['hair'], texture=texture)
    if 'eye' in look:
        return surface(part.name, EYE, DARK, texture=texture.replace(os.path.basename(texture), look['eye'] + '_eye.png'))
    if 'shoe' in look:  # the sole has the other colour
        return surface(part.name, SHOE, look['shoe'], NAVY if look['shoe'] == WHITE else WHITE)
    if texture:  # the texture shows the folds
        return surface(part.name, CLOTH, look['colour'], texture=texture.replace('diffuse', 'ao'))
    return surface(part.name, PLAIN, look['colour'])
