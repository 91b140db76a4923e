"""The table, the light, the camera and the materials."""

import random

import bpy
from mathutils import Vector


def material(name, colour, other=None, rough=0.5, scale=6.0, bump=0.0, coat=0.0, stretch=(1, 1, 1), glow=0.0):
    """A surface with irregular spots of two colours, and bumps of the same size."""
    found = bpy.data.materials.get(name)
    if found:
        return found
    made = bpy.data.materials.new(name)
    made.use_nodes = True
    nodes, links = made.node_tree.nodes, made.node_tree.links
    surface = nodes["Principled BSDF"]
    surface.inputs["Roughness"].default_value = rough
    surface.inputs["Clearcoat"].default_value = coat
    surface.inputs["Emission Strength"].default_value = glow
    place, mapping = nodes.new("ShaderNodeTexCoord"), nodes.new("ShaderNodeMapping")
    noise, ramp = nodes.new("ShaderNodeTexNoise"), nodes.new("ShaderNodeValToRGB")
    mapping.inputs["Scale"].default_value = stretch
    noise.inputs["Scale"].default_value = scale
    noise.inputs["Detail"].default_value = 5
    ramp.color_ramp.elements[0].position, ramp.color_ramp.elements[1].position = 0.38, 0.62
    ramp.color_ramp.elements[0].color = (*colour, 1)
    ramp.color_ramp.elements[1].color = (*(other or colour), 1)
    links.new(place.outputs["Object"], mapping.inputs["Vector"])
    links.new(mapping.outputs["Vector"], noise.inputs["Vector"])
    links.new(noise.outputs["Fac"], ramp.inputs["Fac"])
    links.new(ramp.outputs["Color"], surface.inputs["Base Color"])
    if glow:
        links.new(ramp.outputs["Color"], surface.inputs["Emission"])
    if bump:
        height = nodes.new("ShaderNodeBump")
        height.inputs["Strength"].default_value = bump
        height.inputs["Distance"].default_value = 0.05
        links.new(noise.outputs["Fac"], height.inputs["Height"])
        links.new(height.outputs["Normal"], surface.inputs["Normal"])
    return made


def grilled(name, colour, other, mark, lines):
    """Like `material`, with stripes: the marks of a grill, or the flakes of a fillet."""
    found = bpy.data.materials.get(name)
    if found:
        return found
    made = material(name, colour, other, 0.36, 4, 0.6, 0.35)
    nodes, links = made.node_tree.nodes, made.node_tree.links
    surface, ramp = nodes["Principled BSDF"], nodes["ColorRamp"]
    wave, edge, mix = nodes.new("ShaderNodeTexWave"), nodes.new("ShaderNodeValToRGB"), nodes.new("ShaderNodeMixRGB")
    wave.inputs["Scale"].default_value, wave.inputs["Distortion"].default_value = lines, 2.5
    edge.color_ramp.elements[0].position, edge.color_ramp.elements[1].position = 0.8, 1
    mix.inputs["Color2"].default_value = (*mark, 1)
    links.new(nodes["Texture Coordinate"].outputs["Object"], wave.inputs["Vector"])
    links.new(wave.outputs["Fac"], edge.inputs["Fac"])
    links.new(edge.outputs["Color"], mix.inputs["Fac"])
    links.new(ramp.outputs["Color"], mix.inputs["Color1"])
    links.new(mix.outputs["Color"], surface.inputs["Base Color"])
    return made


def add(mesh, *materials, at=(0, 0, 0), turn=(0, 0, 0), size=1.0):
    """Puts a mesh into the scene. Can be called several times with the same mesh."""
    if not mesh.materials:
        for one in materials:
            mesh.materials.append(one)
    thing = bpy.data.objects.new(mesh.name, mesh)
    thing.location, thing.rotation_euler = at, turn
    thing.scale = size if isinstance(size, tuple) else (size,) * 3
    bpy.context.collection.objects.link(thing)
    return thing


CLOTHS = {
    "wood": ((0.32, 0.17, 0.08), (0.52, 0.31, 0.16), (1, 14, 1)),
    "slate": ((0.05, 0.06, 0.07), (0.10, 0.11, 0.12), (1, 1, 1)),
    "linen": ((0.72, 0.66, 0.56), (0.82, 0.77, 0.68), (9, 9, 1)),
    "teal": ((0.05, 0.21, 0.22), (0.08, 0.28, 0.29), (9, 9, 1)),
}


def lay_table(cloth, height):
    """Starts a new scene: an empty table by a large window. The camera looks at a point `height` above it."""
    bpy.ops.wm.read_factory_settings(use_empty=True)
    random.seed(7)
    scene = bpy.context.scene
    world = scene.world = bpy.data.worlds.new("room")
    world.use_nodes = True
    world.node_tree.nodes["Background"].inputs[0].default_value = (1, 0.95, 0.88, 1)
    world.node_tree.nodes["Background"].inputs[1].default_value = 0.36
    light, other, stretch = CLOTHS[cloth]
    bpy.ops.mesh.primitive_plane_add(size=14)
    table = bpy.context.object
    table.data.materials.append(material(cloth, light, other, 0.6, 2.5, 0.25, stretch=stretch))
    for at, power, size in (((-3.2, 2.6, 3.4), 190, 1.8), ((3.5, -1, 3), 35, 3)):
        lamp = bpy.data.lights.new("window", "AREA")
        lamp.energy, lamp.size = power, size
        window = bpy.data.objects.new("window", lamp)
        window.location = at
        window.rotation_euler = (-Vector(at)).to_track_quat("-Z", "Y").to_euler()
        scene.collection.objects.link(window)
    eye = bpy.data.cameras.new("eye")
    eye.lens = 62
    eye.dof.use_dof, eye.dof.focus_distance, eye.dof.aperture_fstop = True, 4.15, 1.1
    camera = bpy.data.objects.new("eye", eye)
    camera.location = (0, -3.2, 2.42 + height)
    camera.rotation_euler = (Vector((0, -0.08, height)) - camera.location).to_track_quat("-Z", "Y").to_euler()
    scene.collection.objects.link(camera)
    scene.camera = camera
    return table


def take_picture(path, width, samples):
    scene = bpy.context.scene
    scene.render.engine = "CYCLES"
    cycles = scene.cycles
    cycles.samples, cycles.max_bounces, cycles.use_denoising = samples, 4, False
    cycles.sample_clamp_indirect, cycles.caustics_reflective = 2, False
    scene.view_settings.view_transform, scene.view_settings.look = "Standard", "None"
    scene.view_settings.exposure = 0.1
    scene.render.resolution_x, scene.render.resolution_y = width, width * 3 // 4
    scene.render.image_settings.file_format = "PNG"
    scene.render.filepath = path
    bpy.ops.render.render(write_still=True)
