"""Connects a person's body and clothes with the scene."""
import bpy
import numpy as np
from mathutils import Vector

import hands
import outfit
from body import SIDES, Skeleton, follow
from looks import material
from people import recipe
from poser import SKIN, Poser

AXES = np.array([[1, 0, 0], [0, 0, -1], [0, 1, 0]]) * .1  # to Blender: metres, z up


class Figure:
    """One person in the scene."""

    def __init__(self, library, person):
        points = library.shape(recipe(person))
        self.skeleton = Skeleton(library, points)
        self.parts = outfit.dress(library, self.skeleton, points, person)
        shoes = next(p for p in self.parts if 'shoe' in p.look)
        sole = shoes.points[:, 1].min()
        shoes.paint['height'] = (shoes.points[:, 1] - sole) * .1
        bones, shares = self.skeleton.weights(library.human, len(points))
        self.poser = Poser(self.skeleton, points[:SKIN], (bones[:SKIN], shares[:SKIN]), sole)
        self.objects = [self.mesh(p) for p in self.parts]
        self.sole = sole

    def mesh(self, part):
        used = sorted({v for f in part.faces for v in f})
        place = {v: i for i, v in enumerate(used)}
        part.points, part.weights = part.points[used], (part.weights[0][used], part.weights[1][used])
        mesh = bpy.data.meshes.new(part.name)
        mesh.from_pydata(part.points.tolist(), [], [[place[v] for v in f] for f in part.faces])
        mesh.polygons.foreach_set('use_smooth', [True] * len(mesh.polygons))
        if part.corners:
            layer = mesh.uv_layers.new()
            layer.data.foreach_set('uv', part.uvs[[c for f in part.corners for c in f]].ravel())
        for name, values in part.paint.items():
            mesh.attributes.new(name, 'FLOAT', 'POINT').data.foreach_set('value', np.asarray(values, np.float32)[used])
        mesh.materials.append(material(part))
        made = bpy.data.objects.new(part.name, mesh)
        bpy.context.scene.collection.objects.link(made)
        if part.thick:
            thick = made.modifiers.new('thick', 'SOLIDIFY')
            thick.thickness, thick.offset = part.thick * .1, 1
        if part.smooth:
            smooth = made.modifiers.new('smooth', 'SUBSURF')
            smooth.levels = smooth.render_levels = part.smooth
        return made

    def show(self, stance):
        matrices = stance.matrices()
        for part, made in zip(self.parts, self.objects):
            points = follow(matrices, part.points, part.weights)
            points[:, 1] -= self.sole
            made.data.vertices.foreach_set('co', (points @ AXES.T).ravel())
            made.data.update()

    def spot(self, point):
        """Converts a point of the body to the axes of the scene."""
        return Vector(AXES @ (point - [0, self.sole, 0]))

    def grips(self, stance):
        """For each hand: middle and direction of the handle in it, and where the back of the hand faces."""
        found = {}
        for name, (key, _) in SIDES.items():
            middle, along = hands.handle(self.skeleton, key)
            bone = f'wrist.{key}'
            ways = (Vector(AXES @ stance.rotation(bone) @ v).normalized() for v in (along, -hands.palm(self.skeleton, key)))
            found[name] = self.spot(stance.place(bone, middle)), *ways
        return found

    def arches(self, stance):
        """The outer edge of each sole, halfway between heel and toes."""
        found = {}
        for name, (key, side) in SIDES.items():
            ankle, ball = (self.skeleton.head[f'{b}.{key}'] for b in ('foot', 'toe3-1'))
            edge = (ankle + ball) / 2 + [side * .55, 0, 0]
            found[name] = self.spot(stance.place(f'foot.{key}', np.array([edge[0], self.sole, edge[2]])))
        return found

    def outline(self, stance, crop):
        """The points that the picture has to show, in the axes of the scene."""
        spots = []
        for made in self.objects:
            flat = np.empty(len(made.data.vertices) * 3)
            made.data.vertices.foreach_get('co', flat)
            spots.append(flat.reshape(-1, 3))
        spots = np.concatenate(spots)
        if crop:
            low, high = (AXES @ (stance.place(b, self.skeleton.tail[b]) - [0, self.sole, 0]) for b in crop[:2])
            spots = spots[(spots[:, 2] > low[2]) & (spots[:, 2] < high[2] + .02) & (abs(spots[:, 0]) < crop[2] / 10)]
        return spots
