"""Turns joint angles into a stance in which feet and hands that touch something stay where they are."""
import numpy as np

from arms import WRIST, set_arm
from body import AHEAD, SIDES, UP, Stance, follow, frame, turn, unit
from legs import LEFT, Leg

SKIN = 13380  # number of points of the skin. The model's other points only help to fit clothes
HIPS = 9.4  # height in decimetres of the person for whom the centimetres in movements.json are right


def leaning(pose, more):
    return {k: v + (more if k[0] == 'lean' else 0) for k, v in pose.items()}


class Poser:
    """Poses one body. `points` are its skin, `weights` the bones that move it, `sole` the height of the floor."""

    def __init__(self, skeleton, points, weights, sole):
        self.s, self.points, self.weights, self.sole = skeleton, points, weights, sole
        self.size = (skeleton.head['root'][1] - points[:, 1].min()) / HIPS
        main = np.array(skeleton.names)[weights[0][np.arange(len(points)), weights[1].argmax(1)]]
        self.on = lambda *starts: np.flatnonzero([m.startswith(starts) for m in main])
        self.back = self.on('spine', 'pelvis', 'root', 'head', 'neck', 'clavicle', 'shoulder')
        self.seat = self.on('pelvis', 'root', 'upperleg01')
        self.legs = self.on('upperleg', 'lowerleg', 'foot', 'toe')
        self.hands = {k: self.on(*(f'{b}.{k}' for b in ('wrist', 'metacarpal1', 'metacarpal2', 'metacarpal3',
                                                       'metacarpal4')), *(f'finger{i}-{j}.{k}' for i in '12345' for j in '123'))
                      for k in 'LR'}
        self.lying = np.r_[self.on('lowerarm'), self.hands['L'], self.hands['R']]

    def away(self, told, side=1):
        """Converts centimetres ahead, out and up to a vector for a body of this size."""
        ahead, out, up = told
        return np.array([side * out, up, ahead]) * self.size / 10

    def lowest(self, stance, which):
        weights = self.weights[0][which], self.weights[1][which]
        return follow(stance.matrices(), self.points[which], weights)[:, 1].min() - self.sole

    def limb(self, stance, bones, directions, hinge, rest_hinge, early=1.0):
        """Turns the two long bones of an arm or a leg; `early` is the share of the twist that the first part takes."""
        joints = [self.s.head[b] for b in bones]
        for k in (0, 1):
            first = bones[k]
            second = first.replace('01', '02')
            was, now = joints[k + 1] - joints[k], directions[k]
            whole = frame(now, hinge) @ frame(was, rest_hinge).T
            if k:
                stance.aim(first, whole)
                continue
            above = stance.rotation(self.s.parent[first])
            start = unit(above @ was)
            axis = np.cross(start, now)
            angle = np.degrees(np.arctan2(np.linalg.norm(axis), start @ now))
            plain = (turn(axis, angle) if np.linalg.norm(axis) > 1e-6 else np.eye(3)) @ above
            twist = whole @ plain.T
            about = np.degrees(np.arctan2(unit(now) @ np.array([twist[2, 1] - twist[1, 2], twist[0, 2] - twist[2, 0],
                                                                twist[1, 0] - twist[0, 1]]), np.trace(twist) - 1))
            stance.aim(first, turn(now, about * early) @ plain)
            stance.aim(second, whole)

    def stance(self, pose, movement, kept):
        """`kept` remembers over a whole movement where feet, hands and hips stay."""
        if movement.get('rest'):
            more = kept['lean'] if 'lean' in kept else self.settle(pose, movement, kept)
            if movement.get('hold') == 'body':
                kept['lean'] = more
            pose = leaning(pose, more)
        if movement.get('holds') or movement.get('grasp'):
            closed = ['right'] if movement.get('holds') == 'right_kettlebell' else SIDES
            pose = {**pose, **{('grip', side): 1 for side in closed}}
        hold, planted = movement.get('hold', 'feet'), 'feet' in movement.get('planted', ['feet'])
        st = Stance(self.s)
        self.trunk(st, {n: v for (n, side), v in pose.items() if side == 'left'})
        legs = {name: Leg(st, pose, name) for name in SIDES}
        goals = {}
        for name, leg in legs.items():
            if planted and not leg.loose:
                ball = leg.rest if hold == 'at' else leg.ball
                spot = kept.setdefault(('foot', name), np.array([ball[0], leg.rest[1], ball[2]]))
                goals[name] = spot + self.away(pose['step', name], SIDES[name][1])
        self.put(st, legs, goals, pose, movement, kept)
        for name, leg in legs.items():
            if name in goals:
                leg.reach(st, goals[name])
            self.limb(st, leg.bones, (leg.upper, leg.lower), leg.hinge, LEFT)
            leg.set_foot(st, planted or movement.get('flatToes'))
        if hold == 'knees':
            self.kneel(st, kept)
        for name in SIDES:
            set_arm(self, st, pose, name, movement, kept)
        if hold == 'floor':
            st.shift[1] += pose['lift', 'left'] / 10 - self.lowest(st, slice(None))
        return st

    def trunk(self, st, angles):
        st.turns['root'] = turn(UP, angles['turn']) @ turn(AHEAD, -angles['tilt']) @ turn(LEFT, angles['lean'])
        for name, bones in (('spine', ('spine04', 'spine03', 'spine02', 'spine01')), ('neck', ('neck01', 'neck02', 'head'))):
            forward, aside, about = angles[name] / len(bones)
            for bone in bones:
                st.turns[bone] = turn(UP, about) @ turn(AHEAD, -aside) @ turn(LEFT, forward)

    def put(self, st, legs, goals, pose, movement, kept):
        """Moves the whole body to where its feet, its hips or its back have to be."""
        hold, lead = movement.get('hold', 'feet'), movement.get('lead')
        if hold == 'at':
            st.shift = self.away(pose['at', 'left'])
        elif hold == 'feet':
            st.shift = np.mean([goal - legs[n].ball for n, goal in goals.items() if lead in (None, n)], 0)
        if hold in ('at', 'feet'):
            for _ in range(12):  # moves the body until both legs are long enough
                for name, goal in goals.items():
                    leg = legs[name]
                    gap = goal - leg.toes - st.place(leg.bones[0])
                    st.shift = st.shift + unit(gap) * max(0, np.linalg.norm(gap) - sum(leg.lengths) * .9985)
        elif hold != 'at':
            spot = st.place('spine01' if hold == 'back' else 'root')
            st.shift = kept.setdefault('hold', spot) - spot
            if hold == 'body':  # the height that it had at first, with the leading foot on the floor
                st.shift[1] = kept.setdefault('height', legs[lead].rest[1] - legs[lead].ball[1])
            else:  # on the floor, or on a seat or bench
                part = self.seat if hold == 'seat' else self.back
                st.shift[1] += movement.get('height', 0) * self.size / 10 - self.lowest(st, part)

    def kneel(self, st, kept):
        """Puts kneeling legs on the floor. The lower knee stays where it was."""
        st.shift[1] -= self.lowest(st, self.legs)
        knees = {k: st.place(f'lowerleg01.{k}') for k in 'LR'}
        spots = {k: kept.setdefault(('knee', k), knee) for k, knee in knees.items()}
        low = np.array([knees[k][1] for k in 'LR'])
        shares = np.exp((low.min() - low) / .15)
        way = sum(s * (spots[k] - knees[k]) for s, k in zip(shares / shares.sum(), 'LR'))
        st.shift = st.shift + way * [1, 0, 1]

    def settle(self, pose, movement, kept):
        """Degrees by which the body leans until the forearms lie on the floor, or the bent arms reach it."""
        bare = {**movement, 'rest': None, 'planted': [p for p in movement.get('planted', ['feet']) if p != 'hands']}

        def gap(more):
            there = self.stance(leaning(pose, more), bare, dict(kept))
            if movement['rest'] == 'forearms':
                return self.lowest(there, self.lying)
            total = 0
            for name, (key, _) in SIDES.items():
                if pose['free', name] > 0:
                    continue
                joints = [there.place(f'{b}.{key}') for b in ('upperarm01', 'lowerarm01', 'wrist')]
                floor = kept.get(('hand', name), np.array([joints[2][0], self.sole + WRIST, joints[2][2]]))
                total += np.linalg.norm(joints[0] - floor) - np.linalg.norm(joints[0] - joints[2])
            return total
        low, high = -30.0, 30.0
        if pose['lean', 'left'] < 0:  # a body that leans back sinks by leaning further back
            low, high = high, low
        for _ in range(12):
            more = (low + high) / 2
            low, high = (more, high) if gap(more) > 0 else (low, more)
        return more
