"""The position of the camera, and where it sees points of the scene."""
import math

import numpy as np

LENS = 4.72  # distance of the camera, divided by half the width that it sees there


class Camera:
    def __init__(self, angle, height=6):
        a, e = math.radians(angle), math.radians(height)
        self.back = np.array([math.sin(a) * math.cos(e), -math.cos(a) * math.cos(e), math.sin(e)])
        self.right = np.array([math.cos(a), math.sin(a), 0])
        self.up = np.cross(self.back, self.right)

    def fit(self, points, size, margin=1.08):
        """Moves the camera so that all points are in the picture. Returns their width divided by their height."""
        self.size = size
        halves = np.array([min(1, size[0] / size[1]), min(1, size[1] / size[0])]) / LENS
        middle, away = points.mean(0), 5.0
        for _ in range(12):
            seen = points - middle
            depth = away - seen @ self.back
            flat = np.stack([seen @ self.right, seen @ self.up], 1) / depth[:, None]
            low, high = flat.min(0), flat.max(0)
            middle = middle + (self.right * (low + high)[0] + self.up * (low + high)[1]) / 2 * away
            away *= ((high - low) / 2 / halves).max() * margin
        self.eye, self.scale = middle + self.back * away, max(size) / 2 * LENS
        return (high - low)[0] / (high - low)[1]

    def cut(self, points, canvas, margin=1.16):
        """Fits a picture closely around the points, as large as an upright or lying canvas can show it."""
        short, long = sorted(canvas)
        ratio = self.fit(points, (short, short))
        wide = max(min(short, long * ratio), min(long, short * ratio))
        self.fit(points, [round(v / 2) * 2 for v in (wide, wide / ratio)], margin)

    def see(self, points):
        """For each point: its pixel, counted from the upper left corner, and its distance."""
        seen = points - self.eye
        far = -seen @ self.back
        return np.stack([self.size[0] / 2 + seen @ self.right / far * self.scale,
                         self.size[1] / 2 - seen @ self.up / far * self.scale, far], 1)

    def ways(self, x, y):
        """The directions from the camera through these pixels."""
        across, down = (x - self.size[0] / 2) / self.scale, (y - self.size[1] / 2) / self.scale
        return across[..., None] * self.right - down[..., None] * self.up - self.back
