"""Draws the scene with `raster.c`: soft light without noise, in a fraction of a second."""
import ctypes
import math
import os
import struct
import subprocess
import tempfile
import zlib

import bpy
import numpy as np

from looks import LOOKS

HERE = os.path.dirname(os.path.abspath(__file__))
MAP = 256  # cells along each side of a shadow map
MIDDLE = np.array([0, 0, .9])  # the point for which direction and strength of the lamps are calculated
LAMPS = (  # place, width, power and colour of the main lamp, one that brightens its shadows, and one from behind
    ((-2.5, -3, 3.4), 1.8, 125, (1, .96, .9)), ((3, -2.4, 1.8), 2.5, 22, (.92, .95, 1)), ((1.8, 1.8, 3), 1.2, 80, (1, .93, .85)))
POINTS, AROUND = 12, 80  # lights for each lamp, and for sky and floor. With fewer, shadows on mats have edges
GOLDEN = math.pi * (3 - math.sqrt(5))  # the angle between neighbours that spreads points evenly
SKY, FLOOR = np.array([1, .97, .94]) * .38, np.array([1, .93, .86]) * .3

_steps = np.linspace(0, 1, 1 << 14)
SCREEN = (np.where(_steps < .0031308, _steps * 12.92, 1.055 * _steps ** (1 / 2.4) - .055) * 255 + .5).astype(np.uint8)


class Look(ctypes.Structure):
    _fields_ = [('kind', ctypes.c_int), ('colour', ctypes.c_float * 3), ('other', ctypes.c_float * 3),
                ('texture', ctypes.c_void_p), ('wide', ctypes.c_int), ('high', ctypes.c_int)]


def library():
    made = os.path.join(tempfile.gettempdir(), f'figures-raster-{os.getpid()}.so')
    subprocess.run(['cc', '-O3', '-march=native', '-ffast-math', '-shared', '-fPIC', '-o', made,
                    os.path.join(HERE, 'raster.c'), '-lm'], check=True)
    try:
        return ctypes.CDLL(made)
    finally:
        os.remove(made)


def pointer(values):
    return ctypes.c_void_p(values.ctypes.data)


def lamps():
    """Directions and colours of distant lights, which replace the lamps, the sky and reflections of the floor."""
    ways, colours = [], []
    for place, wide, power, colour in LAMPS:
        back = np.array(place) - MIDDLE
        far = np.linalg.norm(back)
        side = np.cross([0, 0, 1], back / far)
        for i in range(POINTS):  # of a round lamp that faces the person
            r = .5 * wide * math.sqrt((i + .5) / POINTS)
            way = back + (side * math.cos(i * GOLDEN) + np.cross(back / far, side) * math.sin(i * GOLDEN)) * r
            ways.append(way / np.linalg.norm(way))
            colours.append(np.array(colour) * power / (math.pi * far) ** 2 / POINTS)
    for i in range(AROUND):
        up, turn = 1 - (2 * i + 1) / AROUND, i * GOLDEN
        flat = math.sqrt(1 - up * up)
        ways.append([flat * math.cos(turn), flat * math.sin(turn), up])
        colours.append((SKY if up > 0 else FLOOR) * 4 / AROUND)
    return np.array(ways, np.float32), np.array(colours, np.float32)


class Surface:
    """What stays the same while a mesh moves: its triangles, texture coordinates and look."""

    def __init__(self, made, mesh):
        mesh.calc_loop_triangles()
        faces = len(mesh.loop_triangles)
        corners = np.empty(faces * 3, np.int32)
        mesh.loop_triangles.foreach_get('loops', corners)
        spots = np.empty(len(mesh.loops), np.int32)
        mesh.loops.foreach_get('vertex_index', spots)
        self.triangles = np.ascontiguousarray(spots[corners])
        self.uvs = np.zeros((faces * 3, 2), np.float32)
        if mesh.uv_layers:
            flat = np.empty(len(mesh.loops) * 2, np.float32)
            mesh.uv_layers[0].data.foreach_get('uv', flat)
            self.uvs = np.ascontiguousarray(flat.reshape(-1, 2)[corners])
        self.extra = None
        for name in ('beard', 'height'):
            if name in mesh.attributes:
                self.extra = np.empty(len(mesh.vertices), np.float32)
                mesh.attributes[name].data.foreach_get('value', self.extra)
        of = np.empty(faces, np.int32)
        mesh.loop_triangles.foreach_get('material_index', of)
        self.pieces = [(slot.material, np.flatnonzero(of == i)) for i, slot in enumerate(made.material_slots)]


class Raster:
    def __init__(self, fine):
        self.fine = fine  # samples along each side of a pixel
        self.c, self.known, self.looks, self.pictures = library(), {}, {}, {}
        self.ways, self.colours = lamps()

    def look(self, material):
        if material.name not in self.looks:
            kind, colour, other, path = LOOKS[material.name]
            look = Look(kind, tuple(colour), tuple(other))
            if path:
                image = bpy.data.images.load(path, check_existing=True)
                image.colorspace_settings.name = 'Non-Color'
                pixels = np.empty(image.size[0] * image.size[1] * 4, np.float32)
                image.pixels.foreach_get(pixels)
                self.pictures[path] = np.ascontiguousarray((pixels * 255 + .5).astype(np.uint8))
                look.texture, look.wide, look.high = self.pictures[path].ctypes.data, *image.size
            self.looks[material.name] = look
        return self.looks[material.name]

    def gather(self):
        """The surface, points and normals of each object in the scene."""
        tree, found = bpy.context.evaluated_depsgraph_get(), []
        for made in bpy.context.scene.objects:
            shown = made.evaluated_get(tree)
            mesh = shown.to_mesh()
            count = len(mesh.vertices)
            if self.known.get(made.name, (0, 0))[0] != count:
                self.known[made.name] = count, Surface(made, mesh)
            points, normals = np.empty(count * 3, np.float32), np.empty(count * 3, np.float32)
            mesh.vertices.foreach_get('co', points)
            mesh.vertices.foreach_get('normal', normals)
            shown.to_mesh_clear()
            place = np.array(made.matrix_world, np.float32)
            turned = np.linalg.inv(place[:3, :3])  # keeps normals perpendicular to stretched surfaces
            normals = normals.reshape(-1, 3) @ turned
            normals /= np.maximum(np.linalg.norm(normals, axis=1, keepdims=True), 1e-9)
            found.append((self.known[made.name][1], points.reshape(-1, 3) @ place[:3, :3].T + place[:3, 3], normals))
        return found

    def draw(self, out, camera, shadow=None, background=None):
        (wide, high), fine = camera.size, self.fine
        found = self.gather()
        starts = np.cumsum([0] + [len(points) for _, points, _ in found])
        points, normals = (np.ascontiguousarray(np.concatenate([f[k] for f in found]), np.float32) for k in (1, 2))
        faces = np.ascontiguousarray(np.concatenate([f[0].triangles + start for f, start in zip(found, starts)]), np.int32)
        lit = np.zeros_like(points)
        self.c.light(pointer(points), pointer(normals), len(points), pointer(faces), len(faces) // 3, pointer(self.ways),
                     pointer(self.colours), len(self.ways), MAP, pointer(lit))
        spots = np.ascontiguousarray(camera.see(points) * [fine, fine, 1], np.float32)
        picture = np.zeros((high * fine, wide * fine, 4), np.float32)
        depth = np.full((high * fine, wide * fine), 1e9, np.float32)
        for (surface, *_), start in zip(found, starts):
            own = surface.triangles.reshape(-1, 3) + np.int32(start)
            extra = None
            if surface.extra is not None:
                extra = np.zeros(len(points), np.float32)
                extra[start:start + len(surface.extra)] = surface.extra
            for material, part in surface.pieces:
                triangles, uvs = np.ascontiguousarray(own[part]), np.ascontiguousarray(surface.uvs.reshape(-1, 6)[part])
                self.c.draw(pointer(spots), pointer(lit), pointer(triangles), pointer(uvs), None if extra is None else pointer(extra),
                            len(part), ctypes.byref(self.look(material)), pointer(picture), pointer(depth), wide * fine,
                            high * fine, fine)
        picture = sum(picture[y::fine, x::fine] for x in range(fine) for y in range(fine)) / fine**2
        colour, share = picture[..., :3], picture[..., 3:]
        if shadow:
            dark = shadow.behind(camera)[..., None] * (1 - share)
            colour, share = colour + dark * [.1, .06, .05], share + dark
        write(out, colour, share, background)


def write(out, colour, share, background):
    """Writes a PNG. `colour` is linear and already multiplied by `share`, the opacity."""
    if background:
        colour, share = colour + (1 - share) * np.array(background), np.ones_like(share)
    steps = np.minimum(colour / np.maximum(share, 1e-6), 1) * (len(SCREEN) - 1)
    pixels = np.concatenate([SCREEN[steps.astype(np.uint16)], (share * 255 + .5).astype(np.uint8)], 2)
    high, wide, _ = pixels.shape
    rows = np.concatenate([np.zeros((high, 1), np.uint8), pixels.reshape(high, -1)], 1).tobytes()
    chunk = lambda kind, data: struct.pack('>I', len(data)) + kind + data + struct.pack('>I', zlib.crc32(kind + data))
    os.makedirs(os.path.dirname(os.path.abspath(out)), exist_ok=True)
    with open(out, 'wb') as f:
        f.write(b'\x89PNG\r\n\x1a\n' + chunk(b'IHDR', struct.pack('>IIBBBBB', wide, high, 8, 6, 0, 0, 0))
                + chunk(b'IDAT', zlib.compress(rows, 1)) + chunk(b'IEND', b''))
