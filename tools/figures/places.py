"""Where people exercise: mats, benches and machines, built around a body of a given size."""
import numpy as np
from mathutils import Matrix, Vector

from things import box, corners, rod, stretch


class Place:
    """Measures are centimetres ahead, to the left and up, as in movements.json."""

    def __init__(self, name, size, points):
        self.size, self.points, self.made, self.parts, self.moving = size, points, [], [], None
        self.floor = 0  # its height; None if there is no floor
        getattr(self, name)()

    def at(self, ahead, left, up):
        return Vector((left, -ahead, up)) * self.size / 100

    def block(self, colour, middle, size, **more):
        ahead, left, up = size
        self.made.append(box(colour, self.at(*middle), [v * self.size / 100 for v in (left, ahead, up)], **more))

    def bar(self, colour, radius, start, end):
        self.made.append(rod(colour, radius * self.size / 100, self.at(*start), self.at(*end)))

    def mat(self, wide=None):
        """For movements on the floor. The top of the mat is at height 0. Without a width, it lies below everything."""
        low, high = self.points.min(0), self.points.max(0)
        middle = (low + high) / 2
        wide, long = wide or max(.66, high[0] - low[0] + .1), max(1.75, high[1] - low[1] + .1)
        self.made.append(box('mat', (middle[0], middle[1], -.006), (wide, long, .012), soft=.005))
        self.floor = -.012

    def narrow_mat(self):
        """A mat under the body only, while the arms reach out beside it."""
        self.mat(.66)

    def wall(self):
        """A wall right behind the back."""
        back = self.points[self.points[:, 2] > .7 * self.size][:, 1].max()
        self.made.append(box('wall', (0, back + .04, .8 * self.size), (1.1 * self.size, .08, 1.6 * self.size), soft=.01))

    def chair(self):
        self.block('pad', (-24, 0, 42), (44, 56, 6), soft=.02)
        self.block('pad', (-46, 0, 78), (4, 56, 28), soft=.015)
        for left in (-25, 25):
            self.bar('light', 1.6, (-6, left, 40), (-4, left, 0))
            self.bar('light', 1.6, (-45, left, 90), (-47, left, 0))

    def bench(self):
        self.block('pad', (-36, 0, 40), (112, 28, 8), soft=.025)
        for ahead in (-76, 4):
            self.bar('light', 2.2, (ahead, 0, 36), (ahead, 0, 3))
            self.bar('light', 2.2, (ahead, -22, 2), (ahead, 22, 2))

    def incline_bench(self):
        self.block('pad', (6, 0, 40), (40, 30, 8), soft=.025)
        self.block('pad', (-42, 0, 70), (8, 30, 84), tip=42, soft=.025)
        for ahead in (-56, 14):
            self.bar('light', 2.2, (ahead, 0, 36 if ahead > 0 else 70), (ahead, 0, 3))
            self.bar('light', 2.2, (ahead, -22, 2), (ahead, 22, 2))
        self.bar('light', 2.2, (-56, 0, 3), (14, 0, 3))

    def pulldown(self):
        self.block('pad', (-2, 0, 44), (36, 34, 8), soft=.025)
        self.bar('light', 3, (-2, 0, 40), (-2, 0, 3))
        self.block('dark', (-20, 0, 2), (60, 44, 4))
        self.block('light', (-44, 0, 106), (8, 8, 210))
        self.block('light', (-12, 0, 208), (70, 8, 8))

    def towers(self):
        for left in (-112, 112):
            self.block('light', (-12, left, 78), (8, 8, 156))
            self.block('dark', (-12, left, 2), (44, 22, 4))
            self.block('dark', (-12, left, 152), (12, 12, 12))

    def treadmill(self):
        self.floor = -.16 * self.size
        self.block('dark', (8, 0, -8), (170, 66, 15), soft=.03)
        self.block('pad', (4, 0, -.6), (150, 46, 1), soft=.004)
        for left in (-34, 34):
            self.bar('light', 2.4, (78, left, -4), (70, left, 112))
            self.bar('light', 2, (70, left, 104), (34, left, 100))
        self.block('dark', (72, 0, 116), (5, 62, 22), tip=-25)

    def bike(self):
        self.block('pad', (-10, 0, 92), (28, 18, 6), soft=.03)
        self.bar('light', 2.6, (-10, 0, 90), (2, 0, 40))
        self.bar('dark', 3.4, (2, 0, 44), (28, 0, 31))
        self.bar('dark', 3.4, (28, 0, 31), (72, 0, 34))
        self.bar('dark', 3.4, (2, 0, 44), (64, 0, 66))
        self.bar('light', 2.6, (72, 0, 34), (62, 0, 106))
        self.bar('dark', 1.8, (62, 0, 104), (72, 0, 110))
        self.bar('dark', 1.8, (72, -24, 110), (72, 24, 110))
        self.made.append(rod('dark', .25 * self.size, self.at(72, -3, 32), self.at(72, 3, 32)))
        self.made.append(rod('light', .19 * self.size, self.at(72, -3.6, 32), self.at(72, 3.6, 32)))
        for ahead in (-22, 86):
            self.bar('dark', 2.6, (ahead, -24, 2.6), (ahead, 24, 2.6))
        self.bar('dark', 2.6, (-22, 0, 3), (86, 0, 3))
        self.bar('dark', 2.6, (-22, 0, 3), (2, 0, 44))
        self.parts = [rod('light', .014), rod('light', .014), rod('dark', .02), rod('dark', .02)]

        def turn(pose, balls):
            for i, (name, side) in enumerate((('left', 1), ('right', -1))):
                ball = balls[name]
                foot = Vector((ball[0], ball[1], ball[2] - .045))
                inner = Vector((side * .07, foot[1], foot[2]))
                stretch(self.parts[i], self.at(28, side * 7, 31), inner)
                stretch(self.parts[i + 2], inner, foot)
        self.moving = turn

    def stairs(self):
        """Stairs that move down while the person climbs in place."""
        self.parts = [box('mat', (0, 0, 0), [v * self.size / 100 for v in (76, 28, 17)], soft=.008) for _ in range(9)]
        self.floor = None

        def descend(pose, balls):
            standing = 'left' if pose['share'] < .5 else 'right'
            ahead, _, up = pose['step', standing]
            for i, made in enumerate(self.parts):
                made.matrix_world = Matrix.Translation(self.at(10 + 28 * (i - 4) + ahead, 0, 17 * (i - 4) + up - 8.5))
        self.moving = descend

    def all(self):
        return self.made + self.parts

    def corners(self):
        return corners(self.made) if self.made else np.empty((0, 3))

