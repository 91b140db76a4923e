"""Measures every movement for every person: do planted feet and hands slide, does anything sink into the floor?

python3 check.py DATA [MOVEMENT...]
"""
import sys

import numpy as np

import pose
from body import SIDES, Library, Skeleton, follow
from people import everyone, recipe
from poser import SKIN, Poser



def resting(poser, stance, angles, name, what, bone):
    """The position of a foot or hand without the steps that the movement asks for. NaN while it is free to move."""
    if angles['free' if what == 'hands' else 'loose', name] > .01:
        return [np.nan] * 3
    told = angles['reach' if what == 'hands' else 'step', name]
    return stance.place(bone) - poser.away(told, SIDES[name][1])


library = Library(sys.argv[1])
table = pose.movements()
worst = 0
for who, person in everyone().items():
    points = library.shape(recipe(person))
    skeleton = Skeleton(library, points)
    bones, shares = skeleton.weights(library.human, len(points))
    skin = slice(SKIN)
    poser = Poser(skeleton, points[skin], (bones[skin], shares[skin]), points[skin, 1].min())
    for name in sys.argv[2:] or table:
        movement, kept = table[name], {}
        planted, spots, low = movement.get('planted', ['feet']), [], []
        marks = [(n, what, f'{bone}.{k}') for n, (k, _) in SIDES.items() for what, bone in (('feet', 'toe3-1'), ('hands', 'wrist'))
                 if what in planted]
        for share in np.arange(24) / 24:
            angles = pose.moment(movement, share)
            stance = poser.stance(angles, movement, kept)
            spots.append([resting(poser, stance, angles, *mark) for mark in marks])
            low.append((follow(stance.matrices(), poser.points, poser.weights)[:, 1].min() - poser.sole) * 10)
        slide = np.nanmax(np.nanmax(spots, 0) - np.nanmin(spots, 0)) * 10 if marks else 0
        worst = max(worst, slide, -min(low) - 2)
        print(f'{who:6} {name:12} slides {slide:4.1f} cm, lowest point {min(low):5.1f} to {max(low):4.1f} cm')
sys.exit(int(worst > 1))
