/*
 * Draws and shades pictures on cairo: paths, gradients, blurs, noise, light and text. A drawing
 * goes into a Layer, a surface with its own place and scale; its coverage comes out as a Plane of
 * floats, from which shadows, outlines and heights are worked out and turned back into pixels.
 * Figure gathers its parts in `acc`, so the order of calls is the order of depth. Layers take
 * lengths in units and multiply them by `k`, while Planes count in pixels. Pixels hold colours
 * already multiplied by alpha, and code that writes them directly calls `dirty()` afterwards.
 */
#include "media/paint/Toolkit.h"
#include <map>
#include <mutex>

namespace art {

const std::string UI = "Open Sans Bold", UIB = "Open Sans ExtraBold", NUM = "Noto Sans Display Condensed Bold",
                  DISPLAY = "Berenika Bold", SERIF = "Noto Serif Condensed Black";

// In each of these metals the tones rise, dip shortly after the middle and rise again to a near
// white, which gives a dark band like a reflection. The places must ascend, because `ramp`
// searches them in order.
const Stops GOLD{{0, hex(0x2a0f02)}, {.16, hex(0x5e2c05)}, {.34, hex(0xa8630d)}, {.47, hex(0xe09a22)}, {.56, hex(0xb8751a)}, {.66, hex(0xeaa832)}, {.78, hex(0xffd45c)}, {.90, hex(0xfff3b8)}, {1, hex(0xffffff)}};
const Stops SILVER{{0, hex(0x0c1020)}, {.18, hex(0x303a54)}, {.36, hex(0x6d7c9c)}, {.48, hex(0xaab9d4)}, {.57, hex(0x7f8fb0)}, {.68, hex(0xc5d3ea)}, {.82, hex(0xeef5ff)}, {1, hex(0xffffff)}};
const Stops BRONZE{{0, hex(0x170703)}, {.2, hex(0x4a1f0c)}, {.4, hex(0x8a4a20)}, {.5, hex(0xb87436)}, {.58, hex(0x8f5426)}, {.7, hex(0xcf9250)}, {.85, hex(0xf3cb92)}, {1, hex(0xfff2d8)}};
const Stops ROSE{{0, hex(0x2a0716)}, {.2, hex(0x6d2238)}, {.4, hex(0xb35866)}, {.5, hex(0xe09a94)}, {.58, hex(0xc07670)}, {.7, hex(0xf2bdaf)}, {.85, hex(0xffe6da)}, {1, hex(0xffffff)}};
const Stops STEEL{{0, hex(0x05070f)}, {.2, hex(0x171d33)}, {.4, hex(0x333e62)}, {.5, hex(0x4d5c88)}, {.58, hex(0x3a4770)}, {.7, hex(0x6c7eae)}, {.85, hex(0xa9bbe4)}, {1, hex(0xe8f0ff)}};

static void stops(cairo_pattern_t* p, const Stops& s) {
  for (auto& k : s) cairo_pattern_add_color_stop_rgba(p, k.t, k.c.r, k.c.g, k.c.b, k.c.a);
}
void lin(cairo_t* c, double x0, double y0, double x1, double y1, const Stops& s) {
  auto p = cairo_pattern_create_linear(x0, y0, x1, y1);
  // The context keeps its own reference to the pattern, so ours can be dropped at once.
  stops(p, s); cairo_set_source(c, p); cairo_pattern_destroy(p);
}
void rad2(cairo_t* c, double x0, double y0, double r0, double x1, double y1, double r1, const Stops& s) {
  auto p = cairo_pattern_create_radial(x0, y0, r0, x1, y1, r1);
  stops(p, s); cairo_set_source(c, p); cairo_pattern_destroy(p);
}
void rad(cairo_t* c, double x, double y, double r0, double r1, const Stops& s) { rad2(c, x, y, r0, x, y, r1, s); }
C ramp(const Stops& s, double t) {
  if (t <= s.front().t) return s.front().c;
  // When a test first holds, t is greater than the place before, so the division can't be by zero,
  // even if two stops share a place. In GOLD, t = .515 lies halfway between .47 and .56 and mixes
  // those two colours equally.
  for (size_t i = 1; i < s.size(); i++)
    if (t <= s[i].t) return mix(s[i - 1].c, s[i].c, (t - s[i - 1].t) / (s[i].t - s[i - 1].t));
  return s.back().c;
}

void rrect(cairo_t* c, double x, double y, double w, double h, double r) {
  // A radius over half the shorter side would make the corners overlap. At the limit the ends
  // become half circles.
  r = std::min({r, w / 2, h / 2});
  // Without a new sub-path, cairo would join the first arc to the current point by a line.
  cairo_new_sub_path(c);
  cairo_arc(c, x + w - r, y + r, r, -PI / 2, 0);
  cairo_arc(c, x + w - r, y + h - r, r, 0, PI / 2);
  cairo_arc(c, x + r, y + h - r, r, PI / 2, PI);
  cairo_arc(c, x + r, y + r, r, PI, 1.5 * PI);
  cairo_close_path(c);
}
void ell(cairo_t* c, double x, double y, double rx, double ry, double rot) {
  // A unit circle is drawn in a stretched space, so neither radius may be 0: cairo can't invert
  // such a scale. Restoring before the stroke keeps the pen round, and the path stays.
  cairo_save(c); cairo_translate(c, x, y); cairo_rotate(c, rot); cairo_scale(c, rx, ry);
  cairo_new_sub_path(c); cairo_arc(c, 0, 0, 1, 0, 2 * PI); cairo_close_path(c); cairo_restore(c);
}
void spline(cairo_t* c, const std::vector<P>& p, bool closed, double tens) {
  int n = int(p.size());
  // A closed curve wraps around: with 5 points, -1 becomes 4. An open one repeats its end points,
  // so the first and last pieces have a neighbour to take their direction from.
  auto at = [&](int i) { return closed ? p[size_t((i % n + n) % n)] : p[size_t(std::clamp(i, 0, n - 1))]; };
  cairo_move_to(c, p[0].x, p[0].y);
  int m = closed ? n : n - 1;
  for (int i = 0; i < m; i++) {
    P a = at(i - 1), b = at(i), d = at(i + 1), e = at(i + 2);
    // Each control point follows the line between the neighbours of its end. With `tens` 1 this is
    // a Catmull-Rom curve through all points; with 0 the pieces are straight.
    double t = tens / 6;
    cairo_curve_to(c, b.x + (d.x - a.x) * t, b.y + (d.y - a.y) * t, d.x - (e.x - b.x) * t, d.y - (e.y - b.y) * t, d.x, d.y);
  }
  if (closed) cairo_close_path(c);
}
void poly(cairo_t* c, const std::vector<P>& p) {
  cairo_move_to(c, p[0].x, p[0].y);
  for (size_t i = 1; i < p.size(); i++) cairo_line_to(c, p[i].x, p[i].y);
  cairo_close_path(c);
}
void leaf(cairo_t* c, P a, P b, double w, double bend, double fat) {
  double dx = b.x - a.x, dy = b.y - a.y, l = std::hypot(dx, dy), ux = dx / l, uy = dy / l, nx = -uy, ny = ux;
  // Gives the point at the share t of the way from a to b, moved sideways by s. The points a and b
  // must differ, or the direction has no length to be divided by.
  auto q = [&](double t, double s) { return P{a.x + dx * t + nx * s, a.y + dy * t + ny * s}; };
  // `bend` shifts both sides the same way and so curves the leaf. Without it, the middle of each
  // side lies .375 * (.75 + .8) * w, about .58 w, from the axis.
  P a1 = q(.12, w * .75 + bend), a2 = q(fat + .25, w * .8 + bend), b1 = q(.12, -w * .75 + bend), b2 = q(fat + .25, -w * .8 + bend);
  cairo_move_to(c, a.x, a.y);
  cairo_curve_to(c, a1.x, a1.y, a2.x, a2.y, b.x, b.y);
  cairo_curve_to(c, b2.x, b2.y, b1.x, b1.y, a.x, a.y);
  cairo_close_path(c);
}
void star(cairo_t* c, double x, double y, int n, double r0, double r1, double rot) {
  for (int i = 0; i < 2 * n; i++) {
    // Even points lie on r0 and odd ones on r1. For n = 5 there are ten points, 36 degrees apart,
    // and with `rot` 0 the first points straight up.
    double a = rot - PI / 2 + i * PI / n, r = i & 1 ? r1 : r0;
    (i ? cairo_line_to : cairo_move_to)(c, x + r * cos(a), y + r * sin(a));
  }
  cairo_close_path(c);
}
void taper(cairo_t* c, const std::vector<P>& p, double w0, double w1) {
  std::vector<P> q;
  int n = int(p.size());
  auto at = [&](int i) { return p[size_t(std::clamp(i, 0, n - 1))]; };
  for (int i = 0; i < n - 1; i++)
    for (int j = 0; j < 8 + (i == n - 2); j++) {
      double t = j / 8., t2 = t * t, t3 = t2 * t;
      P a = at(i - 1), b = at(i), d = at(i + 1), e = at(i + 2);
      auto f = [&](double a, double b, double d, double e) { return .5 * (2 * b + (d - a) * t + (2 * a - 5 * b + 4 * d - e) * t2 + (3 * b - a - 3 * d + e) * t3); };
      q.push_back({f(a.x, b.x, d.x, e.x), f(a.y, b.y, d.y, e.y)});
    }
  int m = int(q.size());
  std::vector<P> l, r;
  for (int i = 0; i < m; i++) {
    P a = q[size_t(std::max(0, i - 1))], b = q[size_t(std::min(m - 1, i + 1))];
    // The direction comes from the samples on both sides. The tiny addition prevents a division by
    // zero where samples coincide. The width goes evenly from w0 to w1, half of it to each side.
    double dx = b.x - a.x, dy = b.y - a.y, d = std::hypot(dx, dy) + 1e-9, w = lerp(w0, w1, double(i) / (m - 1)) / 2;
    l.push_back({q[size_t(i)].x - dy / d * w, q[size_t(i)].y + dx / d * w});
    r.push_back({q[size_t(i)].x + dy / d * w, q[size_t(i)].y - dx / d * w});
  }
  // The outline runs along one side and comes back along the other, so that it closes into one
  // shape.
  cairo_move_to(c, l[0].x, l[0].y);
  for (auto& v : l) cairo_line_to(c, v.x, v.y);
  for (int i = m - 1; i >= 0; i--) cairo_line_to(c, r[size_t(i)].x, r[size_t(i)].y);
  cairo_close_path(c);
}

// ------------------------------------------------------------------ planes
static void box(const float* in, float* out, int n, int stride, int r) {
  // A running sum makes the cost independent of the radius. Beyond the ends the border value
  // repeats. `in` and `out` must be different arrays, since values already passed are read again
  // to leave the sum.
  float sum = 0, inv = 1.f / float(2 * r + 1);
  for (int i = -r; i <= r; i++) sum += in[std::clamp(i, 0, n - 1) * stride];
  for (int i = 0; i < n; i++) {
    out[i * stride] = sum * inv;
    sum += in[std::min(n - 1, i + r + 1) * stride] - in[std::max(0, i - r) * stride];
  }
}
void gauss(Plane& p, double s) {
  if (s < .25) return;
  // three boxes; radii chosen so that the variances add up to s^2
  double wi = std::sqrt(12 * s * s / 3 + 1);
  // The widths must be odd, so that each box has a middle pixel and the picture doesn't shift.
  int wl = int(wi); if (wl % 2 == 0) wl--;
  int m = int(std::lround((12 * s * s - 3. * wl * wl - 12. * wl - 9) / (-4. * wl - 4)));
  Plane t(p.w, p.h);
  for (int i = 0; i < 3; i++) {
    // For s = 2, wl is 3 and m is 2: the widths are 3, 3 and 5, the radii 1, 1 and 2. Their
    // variances, 2/3 + 2/3 + 2, make 3.33, near the wanted 4.
    int r = ((i < m ? wl : wl + 2) - 1) / 2;
    if (r < 1) continue;
    // Rows go from p to t and columns back from t to p, so the result ends in p after each round.
    for (int y = 0; y < p.h; y++) box(&p.v[size_t(y) * p.w], &t.v[size_t(y) * p.w], p.w, 1, r);
    for (int x = 0; x < p.w; x++) box(&t.v[size_t(x)], &p.v[size_t(x)], p.h, p.w, r);
  }
}
// every pixel learns the nearest point of the edge; the edge lies where coverage is one half
Plane edt(const Plane& a) {
  const float FAR = 1e9f;
  Plane bx(a.w, a.h, FAR), by(a.w, a.h, FAR), d(a.w, a.h);
  for (int y = 0; y < a.h; y++) for (int x = 0; x < a.w; x++) {
    float v = a.at(x, y); bool in = v > .5f;
    // Skips pixels far from the edge: fully covered or empty, with four neighbours on the same
    // side of one half.
    if (!(v > .01f && v < .99f) && (a.cl(x - 1, y) > .5f) == in && (a.cl(x + 1, y) > .5f) == in && (a.cl(x, y - 1) > .5f) == in && (a.cl(x, y + 1) > .5f) == in) continue;
    auto part = [](float k) { return k > .01f && k < .99f; };   // full and empty pixels know less than the partly covered one beside them
    if (!part(v) && (part(a.cl(x - 1, y)) || part(a.cl(x + 1, y)) || part(a.cl(x, y - 1)) || part(a.cl(x, y + 1)))) continue;
    float gx = 2 * (a.cl(x + 1, y) - a.cl(x - 1, y)) + a.cl(x + 1, y - 1) - a.cl(x - 1, y - 1) + a.cl(x + 1, y + 1) - a.cl(x - 1, y + 1);
    float gy = 2 * (a.cl(x, y + 1) - a.cl(x, y - 1)) + a.cl(x - 1, y + 1) - a.cl(x - 1, y - 1) + a.cl(x + 1, y + 1) - a.cl(x + 1, y - 1);
    float n = std::sqrt(gx * gx + gy * gy);
    // With no slope, as in a line one pixel wide, the direction of the edge is unknown, and the
    // pixel itself stands for it.
    if (n < 1e-4f) { bx.at(x, y) = float(x); by.at(x, y) = float(y); continue; }
    gx /= n; gy /= n;
    // The slope points to the inside. A pixel covered by a quarter from the right has its edge .25
    // to the right of its centre. On a slanted edge the step is shortened.
    float o = (.5f - v) * std::max(std::abs(gx), std::abs(gy));
    bx.at(x, y) = float(x) + gx * o; by.at(x, y) = float(y) + gy * o;
  }
  // Offers a pixel the edge point of its neighbour; it is kept if it is nearer than the one known
  // so far.
  auto look = [&](int x, int y, int i, int j) {
    i += x; j += y;
    if (i < 0 || j < 0 || i >= a.w || j >= a.h) return;
    float qx = bx.at(i, j), qy = by.at(i, j);
    if (qx == FAR) return;
    float ox = bx.at(x, y), oy = by.at(x, y), X = float(x), Y = float(y);
    if (ox == FAR || (qx - X) * (qx - X) + (qy - Y) * (qy - Y) < (ox - X) * (ox - X) + (oy - Y) * (oy - Y)) { bx.at(x, y) = qx; by.at(x, y) = qy; }
  };
  // Downwards, points come from the row above and from the left, then from the right. The second
  // sweep does the same upwards; both are needed to reach every direction.
  for (int y = 0; y < a.h; y++) {
    for (int x = 0; x < a.w; x++) { look(x, y, -1, -1); look(x, y, 0, -1); look(x, y, 1, -1); look(x, y, -1, 0); }
    for (int x = a.w - 1; x >= 0; x--) look(x, y, 1, 0);
  }
  for (int y = a.h - 1; y >= 0; y--) {
    for (int x = a.w - 1; x >= 0; x--) { look(x, y, 1, 1); look(x, y, 0, 1); look(x, y, -1, 1); look(x, y, 1, 0); }
    for (int x = 0; x < a.w; x++) look(x, y, -1, 0);
  }
  for (int y = 0; y < a.h; y++) for (int x = 0; x < a.w; x++) {
    // If the plane has no edge at all, the distance is width plus height, longer than any in the
    // plane.
    float qx = bx.at(x, y), qy = by.at(x, y), v = qx == FAR ? float(a.w + a.h) : std::hypot(qx - float(x), qy - float(y));
    d.at(x, y) = a.at(x, y) > .5f ? v : -v;
  }
  return d;
}
// Poisson equation lap(u) = -1 over the mask, u = 0 outside; sqrt(2u) is a hemisphere over a disc
static Plane poisson(const Plane& m, double h2) {
  Plane u(m.w, m.h);
  int it = 40;
  // A rough solution at half size comes first, since repeated averaging spreads slowly over a
  // large shape. A coarse pixel is twice as wide, so its squared width `h2` is four times as
  // large. The smallest plane takes 40 rounds, the others only 14.
  if (m.w > 12 && m.h > 12) {
    Plane c((m.w + 1) / 2, (m.h + 1) / 2);
    for (int y = 0; y < c.h; y++) for (int x = 0; x < c.w; x++)
      c.at(x, y) = .25f * (m.cl(2 * x, 2 * y) + m.cl(2 * x + 1, 2 * y) + m.cl(2 * x, 2 * y + 1) + m.cl(2 * x + 1, 2 * y + 1));
    Plane q = poisson(c, h2 * 4);
    for (int y = 0; y < m.h; y++) for (int x = 0; x < m.w; x++) {
      // Matches the centres of the pixels: fine pixel 1 has its centre at 1.5, which is .75 in the
      // coarse plane, .25 right of the centre of coarse pixel 0.
      float fx = float(x) / 2 - .25f, fy = float(y) / 2 - .25f;
      int ix = int(std::floor(fx)), iy = int(std::floor(fy));
      fx -= float(ix); fy -= float(iy);
      u.at(x, y) = (1 - fy) * ((1 - fx) * q.cl(ix, iy) + fx * q.cl(ix + 1, iy)) + fy * ((1 - fx) * q.cl(ix, iy + 1) + fx * q.cl(ix + 1, iy + 1));
    }
    it = 14;
  }
  for (int k = 0; k < it; k++)
    for (int pass = 0; pass < 2; pass++)
      for (int y = 0; y < m.h; y++)
        for (int x = (y + pass) & 1; x < m.w; x += 2) {
          float a = m.at(x, y);
          if (a < .02f) { u.at(x, y) = 0; continue; }
          float l = x ? u.at(x - 1, y) : 0, r = x + 1 < m.w ? u.at(x + 1, y) : 0, t = y ? u.at(x, y - 1) : 0, b = y + 1 < m.h ? u.at(x, y + 1) : 0;
          // The factor `a` lets the height fade over partly covered pixels, which avoids steps
          // along the edge.
          u.at(x, y) = a * .25f * (l + r + t + b + float(h2));
        }
  return u;
}
Plane inflate(const Plane& a) {
  Plane u = poisson(a, 1);
  for (auto& v : u.v) v = std::sqrt(std::max(0.f, 2 * v));
  return u;
}
static double hash(int x, int y, int s) {
  // Unsigned numbers wrap around by rule, so negative coordinates work too. The same place and
  // seed give the same value, from 0 to 1.
  uint32_t h = uint32_t(x) * 374761393u + uint32_t(y) * 668265263u + uint32_t(s) * 2246822519u;
  h = (h ^ (h >> 13)) * 1274126177u; h ^= h >> 16;
  return h / 4294967295.;
}
double noise(double x, double y, int s) {
  int ix = int(std::floor(x)), iy = int(std::floor(y));
  double fx = x - ix, fy = y - iy;
  // The weights have neither slope nor curvature at 0 and 1, so the cells join without visible
  // seams.
  fx = fx * fx * fx * (fx * (fx * 6 - 15) + 10); fy = fy * fy * fy * (fy * (fy * 6 - 15) + 10);
  return lerp(lerp(hash(ix, iy, s), hash(ix + 1, iy, s), fx), lerp(hash(ix, iy + 1, s), hash(ix + 1, iy + 1, s), fx), fy);
}
double fbm(double x, double y, int o, int s) {
  double v = 0, a = .5, t = 0;
  // Each octave weighs half as much as the last. The step turns the coordinates and doubles them,
  // as 1.6² + 1.2² = 4, which hides the grid. Dividing by the sum of weights keeps the result
  // between 0 and 1; `o` must be at least 1.
  for (int i = 0; i < o; i++) { v += a * noise(x, y, s + i * 17); t += a; a *= .5; double q = x; x = x * 1.6 + y * 1.2; y = y * 1.6 - q * 1.2; }
  return v / t;
}

// ------------------------------------------------------------------ layers
Layer::Layer(double x, double y, double w, double h, double k_) : x(x), y(y), w(w), h(h), k(k_ > 0 ? k_ : K) {
  W = int(std::ceil(w * k - 1e-5)); H = int(std::ceil(h * k - 1e-5));  // rounding errors must not add a pixel
  s = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, W, H);
  c = cairo_create(s);
  cairo_set_antialias(c, CAIRO_ANTIALIAS_BEST);
  cairo_scale(c, k, k); cairo_translate(c, -x, -y);
}
// The source loses its pointers, so its destructor frees nothing.
Layer::Layer(Layer&& o) noexcept : x(o.x), y(o.y), w(o.w), h(o.h), k(o.k), W(o.W), H(o.H), s(o.s), c(o.c) { o.s = nullptr; o.c = nullptr; }
Layer& Layer::operator=(Layer&& o) noexcept {
  // The old surface goes to `o` and is freed with it.
  std::swap(x, o.x); std::swap(y, o.y); std::swap(w, o.w); std::swap(h, o.h); std::swap(k, o.k); std::swap(W, o.W); std::swap(H, o.H); std::swap(s, o.s); std::swap(c, o.c);
  return *this;
}
// The copy has a fresh context: the pixels are copied, but not a clip, path or source set in the
// other layer.
Layer::Layer(const Layer& o) : Layer(o.x, o.y, o.w, o.h, o.k) { std::copy(o.px(), o.px() + size_t(W) * H, px()); dirty(); }
Layer::~Layer() { if (c) cairo_destroy(c); if (s) cairo_surface_destroy(s); }
Plane Layer::alpha() const {
  Plane p(W, H); auto q = px();
  for (size_t i = 0; i < p.v.size(); i++) p.v[i] = float(q[i] >> 24) / 255.f;
  return p;
}
void Layer::put(cairo_t* to, double a, cairo_operator_t op, double dx, double dy) const {
  cairo_surface_flush(s);
  cairo_save(to);
  cairo_translate(to, x + dx, y + dy); cairo_scale(to, 1 / k, 1 / k);
  cairo_set_source_surface(to, s, 0, 0);
  cairo_matrix_t m; cairo_get_matrix(to, &m);
  // If layer pixels fall exactly on target pixels, the nearest filter copies them unchanged;
  // otherwise they must be smoothed.
  bool exact = std::abs(m.xx - 1) < 1e-6 && std::abs(m.xy) < 1e-6 && std::abs(m.x0 - std::round(m.x0)) < 1e-3 && std::abs(m.y0 - std::round(m.y0)) < 1e-3;
  cairo_pattern_set_filter(cairo_get_source(to), exact ? CAIRO_FILTER_NEAREST : CAIRO_FILTER_BEST);
  cairo_set_operator(to, op);
  // The clip confines operators that would also clear what lies outside the layer.
  cairo_rectangle(to, 0, 0, W, H); cairo_clip(to);
  cairo_paint_with_alpha(to, a);
  cairo_restore(to);
}
Layer half(const Layer& l) {
  Layer o(l.x, l.y, l.w, l.h, l.k / 2);
  auto a = l.px(); auto b = o.px();
  std::vector<float> t(size_t(o.W) * o.H * 4);
  for (int y = 0; y < o.H; y++) for (int x = 0; x < o.W; x++) for (int k = 0; k < 4; k++) {
    int s = 0;
    // Adds up two by two pixels. At an odd width or height the last column or row counts twice.
    for (int j = 0; j < 4; j++) s += (a[size_t(std::min(l.H - 1, 2 * y + j / 2)) * l.W + std::min(l.W - 1, 2 * x + j % 2)] >> (8 * k)) & 255;
    t[(size_t(y) * o.W + x) * 4 + k] = float(s) / 4;
  }
  const float sh = .22f;
  for (int y = 0; y < o.H; y++) for (int x = 0; x < o.W; x++) {
    uint32_t v = 0;
    auto g = [&](int x, int y, int k) { return t[(size_t(std::clamp(y, 0, o.H - 1)) * o.W + std::clamp(x, 0, o.W - 1)) * 4 + k]; };
    float al = g(x, y, 3);
    for (int k = 0; k < 4; k++) {
      float c = g(x, y, k);
      // Sharpens what the averaging softened: a value of 100 among neighbours of 80 becomes 104.4.
      // Alpha stays as it is, and the colour is then limited to it.
      if (k < 3) c += sh * (c - .25f * (g(x - 1, y, k) + g(x + 1, y, k) + g(x, y - 1, k) + g(x, y + 1, k)));
      v |= uint32_t(std::clamp(std::lround(std::min(c, al)), 0l, 255l)) << (8 * k);
    }
    b[size_t(y) * o.W + x] = v;
  }
  o.dirty();
  return o;
}
void blur(Layer& l, double sigma) {
  Plane p(l.W, l.H);
  auto q = l.px();
  std::vector<uint32_t> out(p.v.size(), 0);
  // The colours are already multiplied by alpha, so the four channels can be blurred one by one
  // without dark fringes.
  for (int k = 0; k < 4; k++) {
    for (size_t i = 0; i < p.v.size(); i++) p.v[i] = float((q[i] >> (8 * k)) & 255);
    gauss(p, sigma * l.k);
    for (size_t i = 0; i < p.v.size(); i++) out[i] |= uint32_t(std::clamp(p.v[i] + .5f, 0.f, 255.f)) << (8 * k);
  }
  std::copy(out.begin(), out.end(), q); l.dirty();
}
Layer tinted(const Plane& a, const Layer& like, C c, double gain) {
  Layer o(like.x, like.y, like.w, like.h, like.k);
  auto q = o.px();
  for (size_t i = 0; i < a.v.size(); i++) {
    // The plane must have as many pixels as `like`. A gain above 1 makes soft edges fuller: with
    // 1.6, coverage .5 becomes .8, and anything from .625 on is full.
    double v = std::clamp(double(a.v[i]) * gain, 0., 1.) * c.a;
    q[i] = uint32_t(v * 255 + .5) << 24 | uint32_t(v * c.r * 255 + .5) << 16 | uint32_t(v * c.g * 255 + .5) << 8 | uint32_t(v * c.b * 255 + .5);
  }
  o.dirty();
  return o;
}
void shadow(cairo_t* to, const Layer& l, C c, double dx, double dy, double sigma, double gain, cairo_operator_t op) {
  // Leaves three sigmas of room for the blur: sigma 2 at k = 2 gives a margin of 13 pixels on each
  // side.
  int m = int(std::ceil(sigma * 3 * l.k)) + 1;
  Plane a = l.alpha(), p(l.W + 2 * m, l.H + 2 * m);
  for (int y = 0; y < l.H; y++) std::copy(&a.v[size_t(y) * l.W], &a.v[size_t(y) * l.W] + l.W, &p.v[size_t(y + m) * p.w + m]);
  gauss(p, sigma * l.k);
  // The size is a hair smaller, so that rounding up gives exactly the pixels of the plane.
  Layer like(l.x - m / l.k, l.y - m / l.k, p.w / l.k - 1e-7, p.h / l.k - 1e-7, l.k);
  like.W = p.w; like.H = p.h;
  Layer t = tinted(p, like, c, gain);
  t.put(to, 1, op, dx, dy);
}
void inner(Layer& l, C c, double dx, double dy, double sigma, double gain) {
  Plane a = l.alpha(), p(l.W, l.H);
  int ox = int(std::lround(dx * l.k)), oy = int(std::lround(dy * l.k));
  for (int y = 0; y < l.H; y++) for (int x = 0; x < l.W; x++) {
    int sx = x - ox, sy = y - oy;
    // Takes what the shifted shape leaves uncovered; places from beyond the layer count as
    // uncovered. Blurred and painted atop, this darkens the inside of the edge and doesn't change
    // alpha.
    p.at(x, y) = 1 - (sx >= 0 && sy >= 0 && sx < l.W && sy < l.H ? a.at(sx, sy) : 0.f);
  }
  gauss(p, sigma * l.k);
  Layer t = tinted(p, l, c, gain);
  cairo_save(l.c); cairo_identity_matrix(l.c);
  cairo_set_operator(l.c, CAIRO_OPERATOR_ATOP); cairo_set_source_surface(l.c, t.s, 0, 0); cairo_paint(l.c);
  cairo_restore(l.c);
}
void fillNoise(Layer& l, double amount, double scale, int seed) {
  auto q = l.px();
  for (int y = 0; y < l.H; y++) for (int x = 0; x < l.W; x++) {
    uint32_t v = q[size_t(y) * l.W + x]; int A = int(v >> 24);
    if (!A) continue;
    // Dividing by k keeps the grain the same size at every scale. With amount .1, a noise of .8
    // gives the factor 1.06.
    double n = 1 + amount * (fbm(x / l.k / scale, y / l.k / scale, 4, seed) - .5) * 2;
    uint32_t o = uint32_t(A) << 24;
    for (int k = 0; k < 3; k++) o |= uint32_t(std::clamp(int(((v >> (8 * k)) & 255) * n + .5), 0, A)) << (8 * k);
    q[size_t(y) * l.W + x] = o;
  }
  l.dirty();
}
void grade(Layer& l, double con, double satu, double vig) {
  auto q = l.px();
  // A fixed start makes the same picture come out the same each time.
  uint32_t r = 12345;
  for (int y = 0; y < l.H; y++) for (int x = 0; x < l.W; x++) {
    uint32_t& v = q[size_t(y) * l.W + x];
    double c[3]; for (int k = 0; k < 3; k++) c[k] = ((v >> (8 * k)) & 255) / 255.;
    double lum = .11 * c[0] + .59 * c[1] + .3 * c[2];
    // d is 0 in the middle, 1 at the middle of each side and nearly 2 in the corners.
    double dx = (x + .5) / l.W * 2 - 1, dy = (y + .5) / l.H * 2 - 1, d = dx * dx + dy * dy;
    double vg = 1 - vig * smooth(.5, 2., d);
    uint32_t o = v & 0xff000000;
    for (int k = 0; k < 3; k++) {
      double e = lum + (c[k] - lum) * satu;
      e = std::clamp(e, 0., 1.);
      // `con` blends in an S-curve that darkens the dark and brightens the light: at 1, .25
      // becomes .156, while .5 stays.
      e = lerp(e, e * e * (3 - 2 * e), con) * vg;
      r = r * 1664525 + 1013904223;
      e = e * 255 + (double(r >> 8) / 16777216. - .5) * .9;  // a little dither against bands
      o |= uint32_t(std::clamp(std::lround(e), 0l, 255l)) << (8 * k);
    }
    v = o;
  }
  l.dirty();
}

// ------------------------------------------------------------------ light
void lit(Layer& l, const Mat& m, const Light& li) {
  Plane a = l.alpha(), h;
  double k = l.k;
  switch (m.body) {
    case Body::Puff: h = inflate(a); break;
    case Body::Bevel:
    case Body::Chisel: {
      h = edt(a);
      double w = m.width * k;
      const double t0 = .12, f0 = std::sqrt(1 - (1 - t0) * (1 - t0));  // below t0, and outside, the slope goes on unchanged: no kink at the edge
      for (auto& v : h.v) {
        double t = std::clamp(v / w, -1., 1.);
        // A chisel rises evenly to `width` and is flat beyond; a bevel follows a quarter circle.
        // The circle would be vertical at the edge, so below t0 a straight line goes on with the
        // slope it has there, .88 / .475 = 1.85.
        v = float(w * (m.body == Body::Chisel ? t : t > t0 ? std::sqrt(std::max(0., 1 - (1 - t) * (1 - t))) : f0 + (t - t0) * (1 - t0) / f0));
      }
      break;
    }
    case Body::Flat: h = Plane(l.W, l.H); break;
  }
  litOver(l, std::move(h), m, li);
}
void litOver(Layer& l, Plane h, const Mat& m, const Light& li) {
  double k = l.k;
  gauss(h, m.soft * k);
  auto q = l.px();
  Plane b;
  if (m.bump != 0) {
    b = Plane(l.W, l.H);
    for (size_t i = 0; i < b.v.size(); i++) {
      uint32_t v = q[i]; double A = std::max(1u, v >> 24);
      // The brightness of the drawing, freed from alpha, serves as a second height, so painted
      // detail catches the light.
      b.v[i] = v >> 24 ? float((.3 * ((v >> 16) & 255) + .59 * ((v >> 8) & 255) + .11 * (v & 255)) / A) : 0;
    }
    gauss(b, .35 * k);
  }
  double ln = std::sqrt(li.x * li.x + li.y * li.y + li.z * li.z), lx = li.x / ln, ly = li.y / ln, lz = li.z / ln;
  // The viewer looks straight down, so adding 1 to z gives the direction halfway between light and
  // viewer, which the highlight needs.
  double hx = lx, hy = ly, hz = lz + 1, hn = std::sqrt(hx * hx + hy * hy + hz * hz); hx /= hn; hy /= hn; hz /= hn;
  std::vector<uint32_t> out(size_t(l.W) * l.H, 0);
  for (int y = 0; y < l.H; y++) for (int x = 0; x < l.W; x++) {
    size_t i = size_t(y) * l.W + x;
    uint32_t v = q[i]; double A = (v >> 24) / 255.;
    if (A <= 0) continue;
    double gx = (h.cl(x + 1, y) - h.cl(x - 1, y)) * .5 * m.depth, gy = (h.cl(x, y + 1) - h.cl(x, y - 1)) * .5 * m.depth;
    if (m.bump != 0) { gx += (b.cl(x + 1, y) - b.cl(x - 1, y)) * m.bump * k; gy += (b.cl(x, y + 1) - b.cl(x, y - 1)) * m.bump * k; }
    // The normal leans away from rising height. As y points down, a negative ny faces the sky, and
    // `up` is then near 1.
    double n = 1 / std::sqrt(gx * gx + gy * gy + 1), nx = -gx * n, ny = -gy * n, nz = n;
    double dl = nx * lx + ny * ly + nz * lz, up = .5 - .5 * ny;
    double sp = std::pow(std::max(0., nx * hx + ny * hy + nz * hz), m.shin) * m.spec;
    double fr = std::pow(1 - nz, 2.2);
    double back = fr * std::max(0., nx * li.rx + ny * li.ry + .15) * m.rim * 2;   // cool light from behind, lower right
    double rimT = fr * std::max(0., -ny) * m.rim * .9;                        // and from the sky above
    double oc = 1 - m.occ * fr * std::clamp(.5 + ny, 0., 1.);
    double alb[3] = {((v >> 16) & 255) / 255. / A, ((v >> 8) & 255) / 255. / A, (v & 255) / 255. / A}, o[3];
    if (m.metal) {
      // Metal takes its colour from the ramp instead of the light: dl = 1 gives .975, dl = 0 gives
      // .35, and from -.56 down it is the darkest tone.
      double t = std::clamp(.5 + .5 * (dl * 1.25 - .30) , 0., 1.);
      C g = ramp(*m.metal, t);
      double e[3] = {g.r, g.g, g.b};
      for (int j = 0; j < 3; j++) o[j] = e[j] * lerp(1, alb[j], m.tint) * oc;
    } else {
      // Light reaches a little around the body: a surface at right angles to it still gets .2, and
      // darkness begins at dl = -.25.
      double w = std::max(0., (dl + .25) / 1.25);
      const double key[3] = {li.key.r, li.key.g, li.key.b}, sk[3] = {li.sky.r, li.sky.g, li.sky.b}, gr[3] = {li.ground.r, li.ground.g, li.ground.b};
      for (int j = 0; j < 3; j++) o[j] = alb[j] * (m.amb * lerp(gr[j], sk[j], up) * 1.18 + m.dif * w * key[j] * 1.16) * oc;
    }
    const double rc[3] = {li.rim.r, li.rim.g, li.rim.b}, kc[3] = {li.key.r, li.key.g, li.key.b};
    for (int j = 0; j < 3; j++) {
      double e = o[j] + sp * kc[j] + (back + rimT) * rc[j] * (.35 + .65 * alb[j]);
      // A value of 1 becomes .926, and brighter ones approach 1. At .8 the slope is unchanged, so
      // no border shows.
      if (e > .8) e = .8 + .2 * (1 - std::exp(-(e - .8) / .2));   // soft shoulder instead of clipping
      o[j] = std::clamp(e, 0., 1.) * A;
    }
    out[i] = (v & 0xff000000) | uint32_t(o[0] * 255 + .5) << 16 | uint32_t(o[1] * 255 + .5) << 8 | uint32_t(o[2] * 255 + .5);
  }
  std::copy(out.begin(), out.end(), q); l.dirty();
}

// Draws into a layer no larger than the drawing and its margin, in units. Recording comes first: it tells the extent.
Layer Figure::drawnAlone(const Draw& d, double margin) const {
  // The recording uses the pixels of `acc`, so its extent can be cut to them and the new layer
  // falls exactly on their grid.
  cairo_rectangle_t whole{0, 0, double(acc.W), double(acc.H)};
  cairo_surface_t* record = cairo_recording_surface_create(CAIRO_CONTENT_COLOR_ALPHA, &whole);
  cairo_t* c = cairo_create(record);
  cairo_set_antialias(c, CAIRO_ANTIALIAS_BEST);
  cairo_scale(c, acc.k, acc.k); cairo_translate(c, -acc.x, -acc.y);
  d(c);
  cairo_destroy(c);
  double x, y, w, h;
  cairo_recording_surface_ink_extents(record, &x, &y, &w, &h);
  const int m = int(margin * acc.k) + 2;
  const int x0 = std::clamp(int(std::floor(x)) - m, 0, acc.W - 1), y0 = std::clamp(int(std::floor(y)) - m, 0, acc.H - 1);
  // At least one pixel remains, even if nothing was drawn or the drawing lies outside.
  const int x1 = std::clamp(int(std::ceil(x + w)) + m, x0 + 1, acc.W), y1 = std::clamp(int(std::ceil(y + h)) + m, y0 + 1, acc.H);
  Layer l(acc.x + x0 / acc.k, acc.y + y0 / acc.k, (x1 - x0) / acc.k, (y1 - y0) / acc.k, acc.k);
  cairo_save(l.c); cairo_identity_matrix(l.c); cairo_set_source_surface(l.c, record, -x0, -y0); cairo_paint(l.c); cairo_restore(l.c);
  cairo_surface_destroy(record);
  return l;
}
void Figure::part(const Mat& m, const Draw& d) {
  // The contact shadow in `lay` is blurred by `occR` and needs three times that as a margin.
  Layer l = drawnAlone(d, occR * 3);
  lit(l, m, li);
  lay(l);
}
void Figure::lay(const Layer& l) {
  // Both layers must have the same scale. Whole pixel offsets make the copy exact, without
  // smoothing.
  int x0 = int(std::lround((l.x - acc.x) * l.k)), y0 = int(std::lround((l.y - acc.y) * l.k));
  if (occA > 0) {  // contact shadow on what lies below, never outside it
    Plane a = l.alpha(); gauss(a, occR * l.k);
    Layer t = tinted(a, l, hex(0x0a0618, occA), 1.1);
    cairo_save(acc.c); cairo_identity_matrix(acc.c); cairo_set_operator(acc.c, CAIRO_OPERATOR_ATOP);
    cairo_set_source_surface(acc.c, t.s, x0 + occX * l.k, y0 + occY * l.k); cairo_paint(acc.c); cairo_restore(acc.c);
  }
  cairo_save(acc.c); cairo_identity_matrix(acc.c); cairo_set_source_surface(acc.c, l.s, x0, y0); cairo_paint(acc.c); cairo_restore(acc.c);
}
void Figure::flat(const Draw& d, double sigma, cairo_operator_t op, bool clip) {
  Layer l = drawnAlone(d, sigma * 3);
  if (sigma > 0) blur(l, sigma);
  const double x0 = std::lround((l.x - acc.x) * l.k), y0 = std::lround((l.y - acc.y) * l.k);
  if (clip) {
    // Keeps the layer only where `acc` is already covered. It comes after the blur, so the blur
    // can't spill over the edge.
    cairo_save(l.c); cairo_identity_matrix(l.c); cairo_set_operator(l.c, CAIRO_OPERATOR_DEST_IN);
    cairo_set_source_surface(l.c, acc.s, -x0, -y0); cairo_paint(l.c); cairo_restore(l.c);
  }
  l.put(acc.c, 1, op);
}
void Figure::outline(C col, double w) {
  // With the coverage inverted, the distance is positive outside the shape.
  Plane a = acc.alpha(), inv(a.w, a.h);
  for (size_t i = 0; i < a.v.size(); i++) inv.v[i] = 1 - a.v[i];
  Plane d = edt(inv);
  // Full up to the width, then fading over one pixel: with w = 2 and k = 2, a distance of 3 gives
  // 1 and one of 4.2 gives .3.
  for (size_t i = 0; i < a.v.size(); i++) a.v[i] = a.v[i] > .5f ? 1.f : float(std::clamp(w * acc.k + .5 - d.v[i] + a.v[i], 0., 1.));
  gauss(a, .3 * acc.k);
  Layer t = tinted(a, acc, col), o = blank();
  // The line goes below the picture, so it shows only around it and through its soft edge.
  t.put(o.c); acc.put(o.c);
  acc = std::move(o);
}

// ------------------------------------------------------------------ text
static PangoLayout* layout(cairo_t* c, const std::string& s, const Font& f) {
  auto l = pango_cairo_create_layout(c);
  auto d = pango_font_description_from_string(f.face.c_str());
  pango_font_description_set_absolute_size(d, f.size * PANGO_SCALE);
  pango_layout_set_font_description(l, d);
  pango_font_description_free(d);
  auto fo = cairo_font_options_create();
  cairo_font_options_set_hint_style(fo, CAIRO_HINT_STYLE_NONE); cairo_font_options_set_hint_metrics(fo, CAIRO_HINT_METRICS_OFF);
  pango_cairo_context_set_font_options(pango_layout_get_context(l), fo); cairo_font_options_destroy(fo);
  auto at = pango_attr_list_new();
  if (f.track != 0) pango_attr_list_insert(at, pango_attr_letter_spacing_new(int(f.track * PANGO_SCALE)));
  pango_attr_list_insert(at, pango_attr_font_features_new("lnum=1,tnum=1"));
  pango_layout_set_attributes(l, at);
  pango_attr_list_unref(at);
  pango_layout_set_text(l, s.c_str(), -1);
  return l;
}
static cairo_t* scratch() {
  thread_local cairo_t* c = [] { auto s = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, 4, 4); return cairo_create(s); }();
  return c;
}
Ext textBox(const std::string& s, const Font& f) {
  auto l = layout(scratch(), s, f);
  PangoRectangle i, g; pango_layout_get_extents(l, &i, &g);
  double b = pango_layout_get_baseline(l), q = PANGO_SCALE;
  // The last value is measured from the base line, so it is negative for ink above it.
  Ext e{i.width / q, i.height / q, i.x / q, (i.y - b) / q};
  g_object_unref(l);
  return e;
}
double textWidth(const std::string& s, const Font& f) { return textBox(s, f).w; }
void textPath(cairo_t* c, const std::string& s, const Font& f, double x, double y, double ax) {
  auto l = layout(c, s, f);
  PangoRectangle i; pango_layout_get_extents(l, &i, nullptr);
  double b = double(pango_layout_get_baseline(l)) / PANGO_SCALE;
  // Moves the start so that the ink, not the origin of the text, has its share `ax` left of x. The
  // path is only added; the caller fills or strokes it.
  cairo_move_to(c, x - (i.x + i.width * ax) / PANGO_SCALE, y - b);
  pango_cairo_layout_path(c, l);
  g_object_unref(l);
}
void textPathMid(cairo_t* c, const std::string& s, const Font& f, double x, double y, double ax) {
  Ext e = textBox("H", f);
  textPath(c, s, f, x, y + e.h / 2, ax);
}
void label(cairo_t* c, const std::string& s, const Font& f, double x, double y, const Ink& k, double ax) {
  cairo_save(c);
  cairo_set_line_join(c, CAIRO_LINE_JOIN_ROUND);
  Ext e = textBox("H", f), t = textBox(s, f);
  double by = y + e.h / 2;
  if (k.gr > 0) {
    // The letters are drawn white in a layer of their own, because the glow needs only their
    // coverage. The layer itself is never put on the picture.
    Layer l(x - t.w * ax - 4, by - f.size, t.w + 8, f.size * 1.5);
    textPath(l.c, s, f, x, by, ax); src(l.c, C{1, 1, 1, 1}); cairo_fill(l.c);
    shadow(c, l, k.glow, 0, 0, k.gr, 1.6);
  }
  if (k.shade.a > 0) {
    textPath(c, s, f, x, by + k.sy, ax); src(c, k.shade);
    if (k.lw > 0) { cairo_set_line_width(c, k.lw * 2); cairo_stroke_preserve(c); }
    cairo_fill(c);
  }
  // Half of the doubled line lies inside the letters, where the fill covers it afterwards.
  if (k.lw > 0) { textPath(c, s, f, x, by, ax); src(c, k.line); cairo_set_line_width(c, k.lw * 2); cairo_stroke(c); }
  textPath(c, s, f, x, by, ax);
  // The gradient spans the capitals, from their top to the base line; parts beyond take the tone
  // of the nearer end.
  lin(c, 0, by - e.h, 0, by, k.fill);
  cairo_fill(c);
  cairo_restore(c);
}

}  // namespace art
