"""Equipment and other things that people hold or use."""
import math

import bpy
import numpy as np
from mathutils import Matrix, Vector

from looks import PLAIN, surface

COLOURS = {'dark': '#2b3854', 'light': '#c9ced8', 'pad': '#34446b', 'mat': '#b9c6e2', 'band': '#2f9e8f', 'wall': '#f4e9de'}


def paint(made, colour):
    made.data.materials.append(bpy.data.materials.get(colour) or surface(colour, PLAIN, COLOURS[colour]))


def link(mesh):
    made = bpy.data.objects.new(mesh.name, mesh)
    bpy.context.scene.collection.objects.link(made)
    return made


def rod(colour, radius, start=(0, 0, 0), end=(0, 0, 1)):
    """A round bar between two points; `stretch` moves its ends."""
    made = turned([(x, radius, 0) for x in np.linspace(-.5, .5, 24)], (colour,))
    stretch(made, start, end)
    return made


def stretch(made, start, end):
    start, end = Vector(start), Vector(end)
    way = end - start
    made.matrix_world = (Matrix.Translation((start + end) / 2) @ way.to_track_quat('X', 'Z').to_matrix().to_4x4()
                         @ Matrix.Diagonal((way.length, 1, 1, 1)))


def box(colour, middle, size, tip=0, soft=.015):
    """A block with round edges, and enough points for the shadows on it. `tip` leans it backwards, in degrees."""
    half, points, faces = np.array(size) / 2, [], []
    soft = min(soft, *half)
    lines = [np.r_[-h, -h + soft * .4, np.linspace(-h + soft, h - soft, 2 + int(h / .02)), h - soft * .4, h] for h in half]
    for axis in range(3):
        one, two = lines[(axis + 1) % 3], lines[(axis + 2) % 3]
        for side in (-1, 1):
            flat = np.empty((len(one), len(two), 3))
            flat[..., axis] = side * half[axis]
            flat[..., (axis + 1) % 3], flat[..., (axis + 2) % 3] = np.meshgrid(one, two, indexing='ij')
            inner = np.clip(flat, soft - half, half - soft)
            out = flat - inner
            start = sum(len(p) for p in points)
            points.append((inner + soft * out / np.linalg.norm(out, axis=-1, keepdims=True)).reshape(-1, 3))
            corner = start + np.arange(len(one) * len(two)).reshape(len(one), len(two))
            around = [corner[:-1, :-1], corner[1:, :-1], corner[1:, 1:], corner[:-1, 1:]][::side]
            faces += np.stack(around, -1).reshape(-1, 4).tolist()
    mesh = bpy.data.meshes.new('box')
    mesh.from_pydata(np.concatenate(points).tolist(), [], faces)
    mesh.polygons.foreach_set('use_smooth', [True] * len(faces))
    made = link(mesh)
    made.matrix_world = Matrix.Translation(middle) @ Matrix.Rotation(math.radians(-tip), 4, 'X')
    paint(made, colour)
    return made


def turned(rings, colours):
    """A solid of revolution around the x axis, from rings of (x, radius, colour)."""
    n = 32
    points = [(x, r * math.cos(a), r * math.sin(a)) for x, r, _ in rings for a in np.linspace(0, 2 * math.pi, n, endpoint=False)]
    faces = [[i * n + j, i * n + (j + 1) % n, (i + 1) * n + (j + 1) % n, (i + 1) * n + j]
             for i in range(len(rings) - 1) for j in range(n)]
    faces += [list(range(n))[::-1], list(range((len(rings) - 1) * n, len(rings) * n))]
    mesh = bpy.data.meshes.new('turned')
    mesh.from_pydata(points, [], faces)
    made = link(mesh)
    for colour in colours:
        paint(made, colour)
    for i, face in enumerate(mesh.polygons):
        face.material_index = rings[min(i // n, len(rings) - 1)][2] if i < len(faces) - 2 else 0
        face.use_smooth = i < len(faces) - 2
    return made


def dumbbell():
    half = [(.057, .013), (.057, .030), (.063, .039), (.099, .039), (.105, .030)]
    rings = [(-x, r, 0) for x, r in half[::-1]] + [(x, r, 0) for x, r in half]
    rings[4] = (*rings[4][:2], 1)
    return turned(rings, ('dark', 'light'))


def barbell(half):
    """`half` is half of its length, in metres."""
    rings = [(x - half, r, c) for x, r, c in ((0, .014, 1), (.08, .014, 0), (.08, .16, 0), (.12, .16, 0), (.12, .105, 0),
                                              (.15, .105, 0), (.15, .014, 1))]
    return turned(rings + [(-x, r, c) for (x, r, _), c in zip(rings[::-1], (0, 0, 0, 0, 0, 1, 1))], ('dark', 'light'))


def kettlebell():
    """The origin is where the hands hold it."""
    bpy.ops.mesh.primitive_uv_sphere_add(radius=.085, location=(0, 0, -.115), segments=32, ring_count=20)
    ball = bpy.context.object
    bpy.ops.mesh.primitive_torus_add(major_radius=.055, minor_radius=.014, location=(0, 0, -.02), rotation=(math.pi / 2, 0, 0))
    handle = bpy.context.object
    for made in (ball, handle):
        made.data.transform(made.matrix_basis)
        made.data.polygons.foreach_set('use_smooth', [True] * len(made.data.polygons))
        paint(made, 'band')
    return [ball, handle]


def hanging(spot, way, back):
    """Where a kettlebell is that the right hand holds: below the hand, or on the forearm if that points upwards."""
    upright = max(0, way.cross(back).z)
    up = Vector((0, 0, 1)) - back * 1.5 * upright
    up = (up - way * up.dot(way)).normalized()
    axes = Matrix((way, up.cross(way), up)).transposed().to_4x4()
    return Matrix.Translation(spot) @ axes @ Matrix.Translation((0, 0, -.035))


class Held:
    """The things in the hands, which move with them."""

    def __init__(self, kind, size):
        self.kind, self.size = kind, size
        self.made = {
            'dumbbells': lambda: [dumbbell(), dumbbell()],
            'kettlebell': kettlebell,
            'right_kettlebell': kettlebell,
            'barbell': lambda: [barbell(.92)],
            'short_barbell': lambda: [barbell(.66)],
            'band': lambda: [rod('band', r) for r in (.016, .016, .009)],
            'band_under_feet': lambda: [rod('band', r) for r in (.016, .016, *[.009] * 5)],
            'cables': lambda: [rod('dark', .005), rod('dark', .005), rod('dark', .016), rod('dark', .016)],
            'pulley': lambda: [rod('dark', .015), rod('dark', .005)],
        }[kind]()

    def follow(self, grips, arches):
        """`grips` and `arches` tell where hands and feet are, see figure.py."""
        left, right = grips['left'][0], grips['right'][0]
        middle, made = (left + right) / 2, self.made
        if self.kind == 'dumbbells':
            for one, (spot, way, _) in zip(made, grips.values()):
                one.matrix_world = Matrix.Translation(spot) @ way.to_track_quat('X', 'Z').to_matrix().to_4x4()
        elif self.kind == 'kettlebell':
            for one in made:
                one.matrix_world = Matrix.Translation(middle)
        elif self.kind == 'right_kettlebell':
            for one in made:
                one.matrix_world = hanging(*grips['right'])
        elif self.kind in ('barbell', 'short_barbell'):
            made[0].matrix_world = Matrix.Translation(middle) @ (left - right).to_track_quat('X', 'Z').to_matrix().to_4x4()
        elif self.kind in ('band', 'band_under_feet'):
            for one, (spot, way, _) in zip(made, grips.values()):
                stretch(one, spot - way * .05, spot + way * .05)
            turns = [left, right]
            if self.kind == 'band_under_feet':  # runs over the backs of the hands, clear of the forearms
                ends = [spot + back * .03 for spot, _, back in grips.values()]
                turns = [left, ends[0], *arches.values(), ends[1], right]
            for one, start, end in zip(made[2:], turns, turns[1:]):
                stretch(one, start, end)
        elif self.kind == 'cables':
            for i, (spot, way, _) in enumerate(grips.values()):
                stretch(made[i], spot, Vector(((1 - 2 * i) * 1.08, .12, 1.52)) * self.size)
                stretch(made[i + 2], spot - way * .06, spot + way * .06)
        else:
            reach = (left - right).normalized() * .16
            stretch(made[0], left + reach, right - reach)
            stretch(made[1], middle, (0, -.2 * self.size, 2.05 * self.size))

    def corners(self):
        return corners(self.made) if self.kind not in ('cables', 'pulley') else np.empty((0, 3))


def filled(made):
    """Points all over the bounding box of a thing, for its shadow."""
    share = np.linspace(0, 1, 30)
    grid = np.stack(np.meshgrid(share, share, [0, 1]), -1).reshape(-1, 3)
    box = np.array(made.bound_box)
    points = np.empty_like(grid)
    points[:, np.argsort(-np.ptp(box, 0))] = grid  # many points along the two long sides, two along the short one
    spots = box.min(0) + points * np.ptp(box, 0)
    return spots @ np.array(made.matrix_world.to_3x3()).T + np.array(made.matrix_world.translation)


def corners(objects):
    return np.array([made.matrix_world @ Vector(c) for made in objects for c in made.bound_box])
