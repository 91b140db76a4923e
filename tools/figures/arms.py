"""Places the arms by their angles, or so that the hands stay on the floor or on a thing."""
import numpy as np

import hands
from body import AHEAD, SIDES, UP, bend, frame, turn, unit
from legs import DOWN, LEFT, swing

WRIST = .2  # its height above the ground under a flat hand, in decimetres


def between(one, two, share):
    """A rotation between two others: `share` is 0 for the first and 1 for the second."""
    u, _, v = np.linalg.svd(one * (1 - share) + two * share)
    return u @ np.diag([1, 1, np.linalg.det(u @ v)]) @ v


def set_hand(st, key, side, fore, hinge, pose, name, flat, free):
    """Turns the hand. The forearm takes a part of the twist, as in real arms."""
    s, way = st.s, unit(fore)
    rest = s.head[f'finger3-1.{key}'] - s.head[f'wrist.{key}']
    inner = hands.palm(s, key)
    a = np.radians(pose['palm', name])
    face = np.cos(a) * side * hinge + np.sin(a) * np.cross(hinge, way)
    bent = turn(np.cross(way, face), pose['wrist', name])
    whole = frame(bent @ way, bent @ face) @ frame(rest, inner).T
    if flat is not None:  # when it comes down, the heel of the hand touches the floor before the fingertips
        whole = between(frame(flat + UP * .22, DOWN) @ frame(rest, inner).T, whole, free)
    lower = st.rotation(f'lowerarm01.{key}')
    across = lambda v: unit(v - way * (v @ way))
    # The twist is measured at the knuckles, because a flat hand is bent back at the wrist, and its palm with it.
    knuckles = s.head[f'finger2-1.{key}'] - s.head[f'finger5-1.{key}']
    one, two = across(lower @ knuckles), across(whole @ knuckles)
    twist = np.degrees(np.arctan2(way @ np.cross(one, two), one @ two))
    st.aim(f'lowerarm01.{key}', turn(way, twist * .2) @ lower)
    st.aim(f'lowerarm02.{key}', turn(way, twist * .7) @ lower)
    st.aim(f'wrist.{key}', whole)


def first_spot(poser, movement, side, wrist):
    """Where a planted hand is placed: at the position given by the movement, or on the floor below the wrist."""
    told = movement.get('hands')
    if told:
        return poser.away(told, side) + UP * (poser.sole + (0 if movement.get('grasp') else WRIST))
    return np.array([wrist[0], poser.sole + WRIST, wrist[2]])


def set_arm(poser, st, pose, name, movement, kept):
    s, (key, side) = poser.s, SIDES[name]
    bones = tuple(f'{b}.{key}' for b in ('upperarm01', 'lowerarm01', 'wrist'))
    at = [s.head[b] for b in bones]
    rest_hinge = np.cross(at[1] - at[0], at[2] - at[1])
    lengths = [np.linalg.norm(at[1] - at[0]), np.linalg.norm(at[2] - at[1])]
    chest = st.rotation('spine01')
    way = chest @ swing(*pose['shoulder', name], side)
    upper, hinge = way @ DOWN, way @ -LEFT
    lower = turn(hinge, pose['elbow', name]) @ upper
    free, grasps = float(pose['free', name]), movement.get('grasp')
    planted = 'hands' in movement.get('planted', []) and free < 1
    is_flat = planted and not grasps
    hands.fingers(st, key, -1 if is_flat and free < .5 else float(pose['grip', name]))
    aside, ways = np.zeros(3), (upper, lower, hinge)
    for _ in range(4 if planted else 1):
        # The shoulder girdle rises with the arm.
        local = chest.T @ upper
        high = np.degrees(np.arccos(np.clip(local @ DOWN, -1, 1)))
        share = (high - 40) * (.08 if is_flat else .17 if high > 40 else .3)
        axis = np.cross(DOWN, local)
        st.turns[f'clavicle.{key}'] = turn(axis, share)
        st.turns[f'shoulder01.{key}'] = turn(axis, share * .9)
        if planted:
            start = st.place(bones[0])
            loose = start + ways[0] * lengths[0] + ways[1] * lengths[1]
            if ('hand', name) not in kept:
                kept['hand', name] = first_spot(poser, movement, side, loose)
            goal = (kept['hand', name] + poser.away(pose['reach', name], side)) * (1 - free) + loose * free
            pole = np.cross(ways[0] + ways[1] * .999, ways[2])
            upper, lower, hinge = bend(start, goal + aside, *lengths, pole)
        poser.limb(st, bones, (upper, lower), hinge, rest_hinge, .5)
        if planted:  # bones are a little crooked, so the next attempt allows for the distance missed
            aside = aside + goal - st.place(bones[2])
    flat = turn(UP, pose['turn', name] + side * -6) @ AHEAD if is_flat else None
    set_hand(st, key, side, lower, hinge, pose, name, flat, free)
    if is_flat and free == 0 and ('palm', name) not in kept:
        height = movement.get('hands', [0, 0, 0])[2] * poser.size / 10
        kept['palm', name] = poser.lowest(st, poser.hands[key]) - height
        kept['hand', name] = kept['hand', name] - UP * kept['palm', name]
        set_arm(poser, st, pose, name, movement, kept)
