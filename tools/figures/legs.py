"""Places the legs by their angles, and then moves the feet to where they have to be."""
import numpy as np

from body import AHEAD, SIDES, UP, bend, turn

DOWN, LEFT = -UP, np.array([1.0, 0, 0])


def swing(forward, out, about, side):
    """The rotation of a limb that hangs down at rest."""
    return turn(LEFT, -forward) @ turn(AHEAD, side * out) @ turn(UP, side * about)


class Leg:
    def __init__(self, st, pose, name):
        self.key, side = SIDES[name]
        self.bones = tuple(f'{b}.{self.key}' for b in ('upperleg01', 'lowerleg01', 'foot'))
        hip, knee, ankle = (st.s.head[b] for b in self.bones)
        self.lengths = np.linalg.norm(knee - hip), np.linalg.norm(ankle - knee)
        way = st.rotation('root') @ swing(*pose['hip', name], side)
        self.upper, self.hinge = way @ DOWN, way @ LEFT
        self.lower = turn(self.hinge, pose['knee', name]) @ self.upper
        self.flat = turn(UP, pose['turn', name] + side * pose['toes', name])
        self.sole = self.flat @ turn(LEFT, pose['heel', name])
        self.rest = st.s.head[f'toe3-1.{self.key}']
        self.toes = self.sole @ (self.rest - ankle)  # from the ankle to the ball of the foot
        self.ball = st.place(self.bones[0]) + self.upper * self.lengths[0] + self.lower * self.lengths[1] + self.toes
        self.loose, self.ankle = pose['loose', name] > .5, pose['ankle', name]

    def reach(self, st, ball):
        """Bends the leg so that the ball of the foot reaches this position."""
        pole = np.cross(self.upper + self.lower * .999, self.hinge)
        start = st.place(self.bones[0])
        self.upper, self.lower, self.hinge = bend(start, ball - self.toes, *self.lengths, pole)

    def set_foot(self, st, on_floor):
        if self.loose:  # the foot moves with the shin
            st.turns[self.bones[2]] = turn(LEFT, self.ankle)
            return
        st.aim(self.bones[2], self.sole)
        if on_floor:
            for toe in '12345':
                st.aim(f'toe{toe}-1.{self.key}', self.flat)
