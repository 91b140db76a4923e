/* Draws lit triangles into a picture, much faster than ray tracing. raster.py compiles and calls it. */
#include <math.h>
#include <stdint.h>
#include <stdlib.h>
#include <string.h>

typedef float vec[3];
static inline float dot(const float *a, const float *b) { return a[0] * b[0] + a[1] * b[1] + a[2] * b[2]; }
static inline float clamp(float v) { return v < 0 ? 0 : v > 1 ? 1 : v; }

/* Runs `hit` for each sample whose middle is in a triangle, with its x and y and the shares u, v, w of the corners. */
#define COVER(ax, ay, bx, by, cx, cy, W, H, hit)                                                                  \
  do {                                                                                                            \
    float area = (bx - ax) * (cy - ay) - (cx - ax) * (by - ay);                                                   \
    if (fabsf(area) < 1e-12f) break;                                                                              \
    int x0 = (int)ceilf(fminf(ax, fminf(bx, cx)) - .5f), x1 = (int)floorf(fmaxf(ax, fmaxf(bx, cx)) - .5f);        \
    int y0 = (int)ceilf(fminf(ay, fminf(by, cy)) - .5f), y1 = (int)floorf(fmaxf(ay, fmaxf(by, cy)) - .5f);        \
    if (x0 < 0) x0 = 0;                                                                                           \
    if (y0 < 0) y0 = 0;                                                                                           \
    if (x1 >= W) x1 = W - 1;                                                                                      \
    if (y1 >= H) y1 = H - 1;                                                                                      \
    for (int y = y0; y <= y1; y++)                                                                                \
      for (int x = x0; x <= x1; x++) {                                                                            \
        float px = x + .5f, py = y + .5f;                                                                         \
        float v = ((px - ax) * (cy - ay) - (cx - ax) * (py - ay)) / area;                                         \
        float w = ((bx - ax) * (py - ay) - (px - ax) * (by - ay)) / area;                                         \
        float u = 1 - v - w;                                                                                      \
        if (u < -1e-5f || v < -1e-5f || w < -1e-5f) continue;                                                     \
        hit;                                                                                                      \
      }                                                                                                           \
  } while (0)

/* Adds the light that each point gets to `out`. Lights are infinitely far away, and each has a small shadow map. */
void light(const float *points, const float *normals, int count, const int *triangles, int faces, const float *ways,
           const float *colours, int lights, int size, float *out) {
  float *map = malloc(sizeof(float) * size * size), *flat = malloc(sizeof(float) * 3 * count);
  float low[3] = {1e9, 1e9, 1e9}, high[3] = {-1e9, -1e9, -1e9}, middle[3];
  for (int i = 0; i < count; i++)
    for (int k = 0; k < 3; k++) {
      low[k] = fminf(low[k], points[3 * i + k]);
      high[k] = fmaxf(high[k], points[3 * i + k]);
    }
  float reach = 0;
  for (int k = 0; k < 3; k++) {
    middle[k] = (low[k] + high[k]) / 2;
    reach += (high[k] - low[k]) * (high[k] - low[k]);
  }
  reach = sqrtf(reach) / 2 + .02f;
  const float cell = 2 * reach / size;
  for (int l = 0; l < lights; l++) {
    const float *way = ways + 3 * l, *colour = colours + 3 * l;
    vec side = {way[1], -way[0], 0};
    if (fabsf(way[2]) > .95f) side[0] = 0, side[1] = way[2], side[2] = -way[1];
    float length = sqrtf(dot(side, side));
    for (int k = 0; k < 3; k++) side[k] /= length;
    vec up = {way[1] * side[2] - way[2] * side[1], way[2] * side[0] - way[0] * side[2], way[0] * side[1] - way[1] * side[0]};
    for (int i = 0; i < size * size; i++) map[i] = -1e9;
    for (int i = 0; i < count; i++) {
      vec p = {points[3 * i] - middle[0], points[3 * i + 1] - middle[1], points[3 * i + 2] - middle[2]};
      flat[3 * i] = (dot(p, side) + reach) / cell;
      flat[3 * i + 1] = (dot(p, up) + reach) / cell;
      flat[3 * i + 2] = dot(p, way);
    }
    for (int t = 0; t < faces; t++) {
      const float *a = flat + 3 * triangles[3 * t], *b = flat + 3 * triangles[3 * t + 1], *c = flat + 3 * triangles[3 * t + 2];
      COVER(a[0], a[1], b[0], b[1], c[0], c[1], size, size, {
        float near = u * a[2] + v * b[2] + w * c[2];
        if (near > map[y * size + x]) map[y * size + x] = near;
      });
    }
    for (int i = 0; i < count; i++) {
      float slope = dot(normals + 3 * i, way);
      if (slope <= 0) continue;
      /* Measured slightly above the surface, which would shade itself otherwise. */
      vec n = {normals[3 * i], normals[3 * i + 1], normals[3 * i + 2]};
      float x = flat[3 * i] + dot(n, side) * .012f / cell - .5f, y = flat[3 * i + 1] + dot(n, up) * .012f / cell - .5f;
      float near = flat[3 * i + 2] + .012f * slope + .008f, seen = 0;
      int x0 = (int)floorf(x), y0 = (int)floorf(y);
      for (int k = 0; k < 4; k++) {
        int cx = x0 + (k & 1), cy = y0 + (k >> 1);
        float share = (k & 1 ? x - x0 : 1 - x + x0) * (k >> 1 ? y - y0 : 1 - y + y0);
        if (cx < 0 || cy < 0 || cx >= size || cy >= size || map[cy * size + cx] <= near) seen += share;
      }
      for (int k = 0; k < 3; k++) out[3 * i + k] += colour[k] * slope * seen;
    }
  }
  free(map);
  free(flat);
}

typedef struct {
  int kind; /* 0 plain, 1 skin, 2 hair, 3 eye, 4 shoe, 5 cloth */
  float colour[3], other[3];
  const uint8_t *texture;
  int wide, high;
} Look;

static float linear[256];

static void texel(const Look *look, float u, float v, float *out) {
  u = (u - floorf(u)) * look->wide - .5f;
  v = (v - floorf(v)) * look->high - .5f;
  int x0 = (int)floorf(u), y0 = (int)floorf(v);
  memset(out, 0, 16);
  for (int k = 0; k < 4; k++) {
    int x = (x0 + (k & 1) + look->wide) % look->wide, y = (y0 + (k >> 1) + look->high) % look->high;
    float share = (k & 1 ? u - x0 : 1 - u + x0) * (k >> 1 ? v - y0 : 1 - v + y0);
    const uint8_t *p = look->texture + 4 * ((size_t)y * look->wide + x);
    for (int c = 0; c < 3; c++) out[c] += share * linear[p[c]];
    out[3] += share * p[3] / 255;
  }
}

/* Sets `out` to the colour of a sample. Returns its opacity. */
static float paint(const Look *look, float u, float v, float extra, float *out) {
  float t[4] = {1, 1, 1, 1};
  if (look->texture) texel(look, u, v, t);
  for (int k = 0; k < 3; k++) out[k] = look->colour[k] + .012f; /* a slight shine */
  if (look->kind == 1) {
    uint32_t grain = (uint32_t)(u * 900) * 73856093u ^ (uint32_t)(v * 900) * 19349663u;
    float beard = clamp(extra) * (.74f + .22f * ((grain * 2654435761u >> 24) / 255.f));
    /* Light that is scattered below the surface makes skin brighter than cloth. */
    const float glow = 1.32f;
    for (int k = 0; k < 3; k++) out[k] = t[k] * out[k] * glow * (1 - beard) + look->other[k] * beard;
  } else if (look->kind == 2) {
    float grey = .2126f * t[0] + .7152f * t[1] + .0722f * t[2], bright = .55f + 1.85f * clamp(grey * 2);
    for (int k = 0; k < 3; k++) out[k] *= bright;
    return t[3];
  } else if (look->kind == 3) {
    memcpy(out, t, 12);
    return t[3];
  } else if (look->kind == 4) {
    if (extra < .03f) memcpy(out, look->other, 12);
  } else if (look->kind == 5)
    for (int k = 0; k < 3; k++) out[k] *= .5f + .5f * t[k];
  return 1;
}

/* `spots`: x and y in samples, and distance. `lit`: the light at each point. `picture`: four floats per sample. */
void draw(const float *spots, const float *lit, const int *triangles, const float *uvs, const float *extra, int faces,
          const Look *look, float *picture, float *depth, int wide, int high, int fine) {
  if (!linear[255])
    for (int i = 0; i < 256; i++) linear[i] = i < 11 ? i / 255.f / 12.92f : powf((i / 255.f + .055f) / 1.055f, 2.4f);
  for (int t = 0; t < faces; t++) {
    const int *f = triangles + 3 * t;
    const float *a = spots + 3 * f[0], *b = spots + 3 * f[1], *c = spots + 3 * f[2], *q = uvs + 6 * t;
    COVER(a[0], a[1], b[0], b[1], c[0], c[1], wide, high, {
      float far = u * a[2] + v * b[2] + w * c[2];
      size_t at = (size_t)y * wide + x;
      if (far >= depth[at]) continue;
      float colour[3];
      float more = extra ? u * extra[f[0]] + v * extra[f[1]] + w * extra[f[2]] : 0;
      float there = paint(look, u * q[0] + v * q[2] + w * q[4], u * q[1] + v * q[3] + w * q[5], more, colour);
      /* Partly transparent colours, as of thin hair, fill that share of a pixel's samples. */
      if (there < ((x % fine) * 2 % fine + (y % fine) * fine + .5f) / (fine * fine)) continue;
      depth[at] = far;
      for (int k = 0; k < 3; k++)
        picture[4 * at + k] = colour[k] * (u * lit[3 * f[0] + k] + v * lit[3 * f[1] + k] + w * lit[3 * f[2] + k]);
      picture[4 * at + 3] = 1;
    });
  }
}
