"""Models of single foods, from which the dishes are composed."""

from math import cos, hypot, pi, sin
from random import gauss, random, uniform

import bmesh
import bpy

from kitchen import add, grilled, material


def mesh_of(name, build):
    """Returns the mesh of this name. `build` only runs if there is none yet."""
    found = bpy.data.meshes.get(name)
    if found:
        return found
    mesh, form = bpy.data.meshes.new(name), bmesh.new()
    build(form)
    form.to_mesh(mesh)
    form.free()
    for face in mesh.polygons:
        # Only cut faces have five or more corners. They stay flat.
        face.use_smooth = len(face.vertices) < 5
    return mesh


def ball(form, size, detail=3, rough=0.0):
    bmesh.ops.create_icosphere(form, subdivisions=detail, radius=1)
    for vertex in form.verts:
        x, y, z = vertex.co
        lump = 1 + rough * (sin(5 * x + 1) * sin(4 * y + 2) + 0.6 * sin(9 * z + 3 * x))
        vertex.co = (x * size[0] * lump, y * size[1] * lump, z * size[2] * lump)


def lathe(form, outline, steps=72):
    """Rotates an outline of (radius, height) points around the vertical axis."""
    rings = [
        [form.verts.new((r * cos(2 * pi * i / steps), r * sin(2 * pi * i / steps), z)) for i in range(steps)]
        for r, z in outline
    ]
    for low, high in zip(rings, rings[1:]):
        for i in range(steps):
            form.faces.new((low[i], low[(i + 1) % steps], high[(i + 1) % steps], high[i]))


def surface(form, radius, height, steps=46):
    """A round surface, such as that of a soup. `height` is a function of x and y."""
    lathe(form, [(max(1e-4, radius * i / steps), 0) for i in range(steps + 1)], 90)
    for vertex in form.verts:
        vertex.co.z = height(vertex.co.x, vertex.co.y)


def china(colour=(0.86, 0.84, 0.8)):
    return material(f"china {colour}", colour, rough=0.18, coat=0.6)


def plate(colour=(0.86, 0.84, 0.8)):
    outline = [(1e-4, 0.05), (0.8, 0.05), (0.95, 0.08), (1.25, 0.17), (1.27, 0.155), (0.95, 0.045), (0.8, 0), (1e-4, 0)]
    return add(mesh_of("plate", lambda form: lathe(form, outline)), china(colour))


def bowl(colour=(0.86, 0.84, 0.8), at=(0, 0, 0), size=1.0):
    inside = [(sin(a) * 1.08, 0.62 - cos(a) * 0.56) for a in (0.0001, 0.3, 0.6, 0.9, 1.2, 1.45, pi / 2)]
    outside = [(r * 1.045 + 0.004, z - 0.045) for r, z in reversed(inside)]
    return add(mesh_of("bowl", lambda form: lathe(form, inside + outside)), china(colour), at=at, size=size)


def fill(name, colour, other=None, level=0.44, rough=0.35, scale=5, bump=0.3, height=None, coat=0.2):
    """Fills a bowl up to `level`."""
    wave = height or (lambda x, y: 0.012 * sin(7 * x + 1) * sin(6 * y))
    mesh = mesh_of(name, lambda form: surface(form, 1.035, wave))
    return add(mesh, material(name, colour, other, rough, scale, bump, coat), at=(0, 0, level))


def leaf(tall=0.34, colour=(0.10, 0.30, 0.04), other=(0.25, 0.47, 0.09), kind=0):
    def build(form):
        rows, columns = 16, 8
        bmesh.ops.create_grid(form, x_segments=columns, y_segments=rows, size=1)
        for vertex in form.verts:
            u, v = vertex.co.x, (vertex.co.y + 1) / 2
            width = 0.42 * sin(pi * min(1, v * 0.93 + 0.05)) ** 0.75
            frill = 0.07 * abs(u) ** 2 * sin(17 * v + 3 * kind + 2 * (u > 0))
            vertex.co = (u * width, v - 0.5, 0.26 * u * u * width + 0.3 * (v - 0.45) ** 2 + frill)

    mesh = mesh_of(f"leaf {kind} {colour}", build)
    return add(mesh, material(f"leaf {colour}", colour, other, 0.42, 4, 0.3, 0.15, (1, 5, 1)), size=tall)


def herbs(count, reach, top, at=(0, 0)):
    """Scatters chopped parsley. `top` is the height of the dish, or a function of x and y."""
    mesh = mesh_of("herb", lambda form: ball(form, (0.026, 0.014, 0.005), 1))
    green = material("herb", (0.07, 0.28, 0.03), (0.16, 0.42, 0.07), 0.5)
    for _ in range(count):
        x, y = gauss(0, reach / 2), gauss(0, reach / 2)
        if hypot(x, y) < reach:
            place = (at[0] + x, at[1] + y, top(x, y) if callable(top) else top)
            add(mesh, green, at=place, turn=(uniform(-0.5, 0.5), uniform(-0.5, 0.5), 6 * random()), size=uniform(0.6, 1.4))


def cut(form, at, side):
    """Removes the part of the mesh on one side of a plane. The cut face gets the second material."""
    everything = form.verts[:] + form.edges[:] + form.faces[:]
    made = bmesh.ops.bisect_plane(form, geom=everything, plane_co=at, plane_no=side, clear_outer=True)
    rim = [edge for edge in made["geom_cut"] if isinstance(edge, bmesh.types.BMEdge)]
    for face in bmesh.ops.edgeloop_fill(form, edges=rim)["faces"]:
        face.material_index = 1


def tomato():
    def build(form):
        ball(form, (0.13, 0.13, 0.145), 4)
        cut(form, (0, 0, 0), (0, 1, 0))

    skin = material("tomato", (0.62, 0.025, 0.012), (0.72, 0.05, 0.015), 0.16, coat=0.7)
    flesh = material("tomato flesh", (0.75, 0.09, 0.03), (0.85, 0.34, 0.12), 0.25, 11, 0.3, 0.5)
    return add(mesh_of("tomato", build), skin, flesh)


def disc(name, radius, thick, skin, flesh):
    """A round slice."""

    def build(form):
        lathe(form, [(1e-4, thick), (radius * 0.5, thick), (radius * 0.88, thick), (radius * 0.97, thick * 0.9), (radius, thick * 0.5), (radius * 0.97, 0), (1e-4, 0)], 40)
        for face in form.faces:
            face.material_index = int(hypot(*face.calc_center_median()[:2]) < radius * 0.9)

    return add(mesh_of(name, build), skin, flesh)


def cucumber():
    return disc(
        "cucumber", 0.17, 0.035,
        material("cucumber skin", (0.03, 0.16, 0.03), (0.09, 0.27, 0.05), 0.3),
        material("cucumber flesh", (0.55, 0.72, 0.36), (0.74, 0.84, 0.55), 0.22, 14, 0.2, 0.4),
    )


def banana():
    return disc(
        "banana", 0.15, 0.05,
        material("banana rim", (0.85, 0.7, 0.38), rough=0.4),
        material("banana flesh", (0.9, 0.79, 0.5), (0.8, 0.62, 0.3), 0.35, 12, 0.15, 0.2),
    )


def carrot():
    return disc(
        "carrot", 0.11, 0.04,
        material("carrot rim", (0.78, 0.22, 0.02), rough=0.35),
        material("carrot flesh", (0.9, 0.3, 0.03), (0.95, 0.42, 0.07), 0.3, 10, 0.1, 0.3),
    )


def lemon():
    return disc(
        "lemon", 0.2, 0.04,
        material("lemon skin", (0.9, 0.65, 0.03), rough=0.35),
        material("lemon flesh", (0.95, 0.78, 0.15), (0.97, 0.9, 0.5), 0.2, 9, 0.2, 0.6),
    )


def lump(name, size, colour, other, rough=0.5, rise=0.12, scale=8, bump=0.6, coat=0.0):
    """A soft irregular piece, for chicken, tuna, beans or dates."""
    mesh = mesh_of(name, lambda form: ball(form, size, 4 if max(size) > 0.1 else 2, rise))
    return add(mesh, material(name, colour, other, rough, scale, bump, coat))


def block(name, size, colour, other, rough=0.5, bump=0.4, scale=9, coat=0.0):
    """A cube or stick with soft edges."""

    def build(form):
        bmesh.ops.create_cube(form, size=1)
        for vertex in form.verts:
            vertex.co = [a * b for a, b in zip(vertex.co, size)]
        bmesh.ops.bevel(form, geom=form.edges[:], offset=min(size) * 0.16, segments=3, affect="EDGES")

    return add(mesh_of(name, build), material(name, colour, other, rough, scale, bump, coat))


def chickpea():
    return lump("chickpea", (0.066, 0.06, 0.06), (0.70, 0.46, 0.18), (0.82, 0.61, 0.3), 0.35, 0.05, coat=0.2)


def breast(at, turn, size=1.0):
    """A grilled chicken breast."""

    def build(form):
        ball(form, (0.5, 0.29, 0.115), 5, 0.06)
        for vertex in form.verts:
            x, y, z = vertex.co
            vertex.co = (x, y * (1 - 0.55 * x) + 0.12 * x * x, z * (1 - 0.5 * x))

    golden = grilled("chicken", (0.55, 0.21, 0.05), (0.82, 0.48, 0.17), (0.16, 0.045, 0.012), 2.6)
    return add(mesh_of("breast", build), golden, at=at, turn=turn, size=size)


def fillet(at, turn):
    """A baked fillet of white fish."""

    def build(form):
        ball(form, (0.66, 0.25, 0.075), 5, 0.03)
        for vertex in form.verts:
            x, y, z = vertex.co
            vertex.co = (x, y * (1 - 0.4 * x), z + 0.02 * sin(22 * x + 30 * abs(y)) * (z > 0) + 0.05 * y * y)

    baked = grilled("fillet", (0.93, 0.80, 0.58), (0.86, 0.52, 0.2), (0.7, 0.36, 0.12), 2.3)
    return add(mesh_of("fillet", build), baked, at=at, turn=turn)


def rice(count=2600, radius=0.62, tall=0.34, at=(0, 0, 0.05)):
    """A heap of single grains."""
    white = material("rice", (0.88, 0.84, 0.74), (0.93, 0.9, 0.83), 0.35, coat=0.15)
    grain = mesh_of("grain", lambda form: ball(form, (0.0135, 0.0135, 0.048), 2))
    heap = lambda r: tall * (1 - (r / radius) ** 2) ** 0.8 if r < radius else 0
    body = mesh_of("heap", lambda form: surface(form, radius * 0.97, lambda x, y: heap(hypot(x, y)) * 0.96))
    add(body, white, at=at)
    for _ in range(count):
        r, a = radius * random() ** 0.5, 2 * pi * random()
        add(grain, white, at=(at[0] + r * cos(a), at[1] + r * sin(a), at[2] + heap(r) + uniform(-0.01, 0.014)),
            turn=(pi / 2 + gauss(0, 0.35), 0, 6.3 * random()))


def fried_egg(at, turn=0.0):
    def white(form):
        lathe(form, [(max(1e-4, 0.4 * i / 20), 0) for i in range(21)], 60)
        for vertex in form.verts:
            x, y, _ = vertex.co
            r, a = hypot(x, y), 3 * (x * 4) + y * 5
            vertex.co = (x * (1 + 0.16 * sin(a)), y * (1 + 0.14 * sin(a + 2)), 0.035 * (1 - (r / 0.4) ** 6) + 0.008 * sin(19 * x) * sin(17 * y))

    add(mesh_of("fried white", white), material("fried white", (0.92, 0.89, 0.82), (0.95, 0.93, 0.88), 0.22, 7, 0.35, 0.5), at=at, turn=(0, 0, turn))
    add(mesh_of("fried yolk", lambda form: ball(form, (0.14, 0.14, 0.085), 4)),
        material("fried yolk", (0.95, 0.36, 0.01), (0.96, 0.45, 0.03), 0.08, 3, 0, 1.0), at=(at[0] + 0.03, at[1], at[2] + 0.035))


def bread(at, size=0.62, turn=0.0):
    """Baladi bread: a round, blistered loaf."""

    def build(form):
        lathe(form, [(1e-4, 0), (0.9, 0), (1, 0.05)] + [(cos(a), 0.05 + 0.2 * sin(a)) for a in (0.25, 0.5, 0.8, 1.1, 1.35, 1.57)], 80)
        for vertex in form.verts:
            x, y, z = vertex.co
            vertex.co.z = z * (1 + 0.25 * sin(6 * x + 1) * sin(5 * y + 2))

    crust = material("bread", (0.5, 0.26, 0.09), (0.83, 0.61, 0.34), 0.7, 3.2, 0.7)
    return add(mesh_of("bread", build), crust, at=at, turn=(0.05, -0.06, turn), size=size)


def string(name, points, thick, surface_of):
    """Something long and thin that runs through the points."""
    curve = bpy.data.curves.new(name, "CURVE")
    curve.dimensions, curve.bevel_depth, curve.bevel_resolution = "3D", thick, 3
    line = curve.splines.new("NURBS")
    line.points.add(len(points) - 1)
    for point, place in zip(line.points, points):
        point.co = (*place, 1)
    line.use_endpoint_u, line.order_u = True, 4
    curve.materials.append(surface_of)
    thing = bpy.data.objects.new(name, curve)
    bpy.context.collection.objects.link(thing)
    return thing
