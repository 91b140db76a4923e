"""Reads movements.json, which has joint angles at key moments, and interpolates between these moments."""
import json
import os

import numpy as np

from body import SIDES

# Angles in degrees. Lists are: forward, out (or to the left), turn. `heel` and `lean` are relative to the floor.
# `at`, `step` and `reach` are centimetres ahead, out (or to the left) and up. `free` and `loose` go from 0 to 1.
NEUTRAL = {
    'lean': 0, 'tilt': 0, 'turn': 0, 'spine': [0, 0, 0], 'neck': [0, 0, 0], 'at': [0, 0, 0],
    'hip': [0, 4, 0], 'knee': 2, 'heel': 0, 'toes': 8, 'step': [0, 0, 0], 'loose': 0, 'ankle': 0,
    'shoulder': [0, 9, 0], 'elbow': 12, 'palm': 0, 'wrist': 0, 'grip': 0.3, 'free': 0,
    'reach': [0, 0, 0], 'lift': 0,
}


def movements():
    with open(os.path.join(os.path.dirname(os.path.abspath(__file__)), 'movements.json')) as f:
        return json.load(f)


def full(key):
    """All values of a key moment, for both sides."""
    pose = {}
    for name, rest in NEUTRAL.items():
        both = key.get(name, rest)
        for side in SIDES:
            value = key.get(side, {}).get(name, both)
            value = list(value) + rest[len(value):] if isinstance(rest, list) else value
            pose[name, side] = np.array(value, float)
    return pose


def mirrored(pose):
    other = {'left': 'right', 'right': 'left'}
    aside = np.array([1, -1, -1])
    flip = {'tilt': -1, 'turn': -1, 'spine': aside, 'neck': aside, 'at': np.array([1, -1, 1])}
    return {(n, s): pose[n, other[s]] * flip.get(n, 1) for n, s in pose}


def loop(movement):
    """All key moments of one round, at equal intervals."""
    base = movement.get('all', {})
    sides = lambda k: {side: {**base.get(side, {}), **k.get(side, {})} for side in SIDES}
    keys = [full({**base, **k, **sides(k)}) for k in movement['keys']]
    if movement.get('alternate'):  # the second half repeats the first with the other side
        return keys + [mirrored(k) for k in keys]
    return keys if movement.get('round') else keys + keys[-2:0:-1]  # back through the same moments


def slope(before, after):
    """How fast a value changes at a key moment. 0 where it turns round or stays, so that it doesn't overshoot."""
    same = before * after > 0
    return np.where(same, 2 * before * after / np.where(same, before + after, 1), 0)


def turned(name, way):
    """Shoulders take the shorter way around, which may lead through 180 degrees."""
    return (way + 180) % 360 - 180 if name[0] == 'shoulder' else way


def moment(movement, share):
    """The values at a share (0 to 1) of the loop."""
    keys = loop(movement)
    place = share % 1 * len(keys)
    i = int(place)
    t = place - i
    a, b, c, d = (keys[(i + k) % len(keys)] for k in (-1, 0, 1, 2))
    pose = {}
    for n in b:
        before, way, after = (turned(n, y[n] - x[n]) for x, y in ((a, b), (b, c), (c, d)))
        start, end = slope(before, way), slope(way, after)
        pose[n] = b[n] + t * (start + t * (3 * way - 2 * start - end + t * (start + end - 2 * way)))
    return pose
