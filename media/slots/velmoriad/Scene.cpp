// The moonlit forest: sky, five planes of trees with mist between them, near trunks, mushrooms, fireflies.
#include "media/parts/Controls.h"

namespace art {
using Rng = std::mt19937;
// Each call advances the generator it is given, so one more or one less call changes everything
// drawn from that generator afterwards.
static double U(Rng& r, double a = 0, double b = 1) { return std::uniform_real_distribution<double>(a, b)(r); }

// The moon's middle in the scene's 960 x 640 units. The halo, the rays, the lit side of the leaves
// and the gaps left in the branches and crowns are measured from here.
static const P MOON{480, 176};

// Asks f for the colour at the middle of each pixel, in the layer's own drawing units, so f
// needn't know the layer's resolution or where it starts. The result replaces the pixel instead of
// being blended with it.
static void perPixel(Layer& l, const std::function<C(double, double)>& f, bool add = false) {  // colour is premultiplied by its own alpha
  auto q = l.px();
  for (int y = 0; y < l.H; y++) for (int x = 0; x < l.W; x++) {
    C k = f(l.x + (x + .5) / l.k, l.y + (y + .5) / l.k);
    // With add, the alpha is no greater than the brightest channel needs: a colour of .2, .5, .1
    // at full alpha is stored with alpha .5, so it covers as little as possible.
    double A = add ? std::max({k.r, k.g, k.b}) * k.a : k.a; A = std::clamp(A, 0., 1.);
    // Cairo's premultiplied pixels must not have a channel above their alpha, hence the upper
    // bound A.
    auto e = [&](double v) { return uint32_t(std::clamp(v * k.a, 0., A) * 255 + .5); };
    q[size_t(y) * l.W + x] = uint32_t(A * 255 + .5) << 24 | e(k.r) << 16 | e(k.g) << 8 | e(k.b);
  }
  // The pixels were written past cairo, which must learn of it before it uses the surface again.
  l.dirty();
}

// Scatters n small ellipses over a flattened disc. The square root keeps them from crowding in the
// middle, since the area of a ring grows with its radius.
static void clump(cairo_t* c, Rng& g, double x, double y, double r, int n, C dark, C light, double leafSize) {
  for (int i = 0; i < n; i++) {
    double a = U(g, 0, 2 * PI), d = r * std::sqrt(U(g)), px = x + cos(a) * d * 1.25, py = y + sin(a) * d * .8;
    // lit is 1 at the rim facing the moon, .5 in the middle and 0 at the far rim. The power 2.2
    // below lowers the middle to about .22, so just the moonward side looks bright.
    double toMoon = std::atan2(MOON.y - y, MOON.x - x), lit = .5 + .5 * cos(a - toMoon) * d / r;
    C k = mix(dark, light, std::pow(lit, 2.2) * U(g, .3, 1));
    ell(c, px, py, leafSize * U(g, .7, 1.5), leafSize * U(g, .35, .7), U(g, 0, PI)); src(c, k); cairo_fill(c);
  }
}
// Draws a branch as four pieces whose direction wanders by up to .28 each, then calls itself for
// thinner twigs. It fills with the current source, so the caller sets the colour first. The end of
// each branch and twig is added to tips, where the crowns are placed later.
static void limb(cairo_t* c, Rng& g, P a, double ang, double len, double w, int depth, std::vector<P>& tips) {
  std::vector<P> p{a}; double an = ang; P q = a;
  for (int i = 0; i < 4; i++) { an += U(g, -.28, .28); q = {q.x + cos(an) * len / 4, q.y + sin(an) * len / 4}; p.push_back(q); }
  taper(c, p, w, w * .55); cairo_fill(c);
  tips.push_back(q);
  // Twigs start at the middle of the branch or beyond and alternate between its sides. With depth
  // 1 there are two, without twigs of their own, so one call adds three tips.
  if (depth > 0) for (int i = 0; i < 2 + (depth > 1); i++) limb(c, g, p[size_t(2 + i % 3)], an + U(g, .35, .95) * (i & 1 ? 1 : -1), len * U(g, .55, .8), w * .5, depth - 1, tips);
}

void mushroom(Figure& f, double x, double y, double s, const Stops& cap, double lean) {
  f.part({.depth = .9, .amb = .85, .dif = .4, .spec = .1, .rim = .5}, [&](cairo_t* c) { taper(c, {{x, y}, {x + lean * s * .3, y - s * .45}, {x + lean * s * .5, y - s * .95}}, s * .34, s * .22); lin(c, 0, y - s, 0, y, {{0, hex(0xe8ffff)}, {.5, hex(0x8fc4d8)}, {1, hex(0x2a4a6a)}}); cairo_fill(c); });
  double cx = x + lean * s * .5, cy = y - s * .92;
  f.part({.depth = .6, .amb = .95, .dif = .2, .spec = 0, .rim = 0}, [&](cairo_t* c) { ell(c, cx, cy, s * .62, s * .2, lean * .2); rad(c, cx, cy, 0, s * .62, {{0, hex(0xffffff)}, {.6, mix(cap.back().c, hex(0xffffff), .4)}, {1, cap.front().c}}); cairo_fill(c); });
  f.part({.depth = .8, .amb = .85, .dif = .5, .spec = .5, .shin = 22, .rim = .9}, [&](cairo_t* c) {
    // The origin moves to the head before the turn, so the cap's gradient and dots tilt along with
    // its outline.
    cairo_save(c); cairo_translate(c, cx, cy); cairo_rotate(c, lean * .2); cairo_move_to(c, -s * .68, 0); cairo_curve_to(c, -s * .66, -s * .62, -s * .2, -s * .86, 0, -s * .86); cairo_curve_to(c, s * .2, -s * .86, s * .66, -s * .62, s * .68, 0); cairo_curve_to(c, s * .4, s * .16, -s * .4, s * .16, -s * .68, 0); cairo_close_path(c);
    lin(c, 0, -s * .86, 0, s * .1, cap); cairo_fill(c);
    // t runs from -.5 to .5, and the dots follow the dome: .42 * s above the rim in the middle,
    // about .2 * s at the sides. Every second one is set lower, to break the row.
    for (int i = 0; i < 5; i++) { double t = i / 4. - .5; ell(c, t * s * .95, -s * (.42 - t * t * .9) + (i & 1 ? .1 * s : 0), s * .085, s * .06); src(c, hex(0xffffff, .85)); cairo_fill(c); }
    cairo_restore(c);
  });
}

static Layer nearTree(bool right) {  // drawn for the left edge, mirrored for the right
  Figure f(230, 640);
  f.li = {.x = .62, .y = -.35, .z = .40, .rx = .95, .ry = -.1, .key = hex(0xbfeaff), .sky = hex(0x5a7ad0), .ground = hex(0x2a2a5a), .rim = hex(0x8ff0ff)};
  f.occA = .5;
  // The sides have seeds of their own, so that the mirrored tree doesn't repeat the grain and
  // leaves of the other.
  Rng g(right ? 77u : 31u);
  Mat bark{.depth = .8, .amb = .42, .dif = .55, .spec = .05, .shin = 8, .rim = 1.1, .occ = .4, .bump = 7};
  auto grain = [&](cairo_t* c, double x0, double x1, double y0, double y1) {
    // Strokes may begin 60 above the area, so that its top edge gets grain as well. They also run
    // over its borders, so the caller has to clip to the bark first.
    for (int i = 0; i < 360; i++) { double x = U(g, x0, x1), y = U(g, y0 - 60, y1), l = U(g, 20, 110), d = U(g, -6, 6); cairo_move_to(c, x, y); cairo_curve_to(c, x + d, y + l * .3, x - d, y + l * .6, x + d * .6, y + l); src(c, i % 3 ? hex(0x0c0a20, U(g, .3, .7)) : hex(0x8a86c0, U(g, .15, .4))); cairo_set_line_width(c, U(g, .5, 2)); cairo_stroke(c); }
  };
  // a limb reaching over the clearing
  f.part(bark, [&](cairo_t* c) { taper(c, {{20, 150}, {70, 92}, {130, 66}, {190, 70}, {226, 52}}, 34, 5); cairo_clip(c); lin(c, 0, 50, 0, 160, {{0, hex(0x5a5088)}, {1, hex(0x2a2450)}}); cairo_paint(c); grain(c, 0, 226, 30, 170); });
  f.part(bark, [&](cairo_t* c) {
    // The trunk's outline runs past the canvas at the top, left and bottom, so those cut edges get
    // no rim of their own.
    cairo_move_to(c, -20, -20); cairo_line_to(c, 62, -20); cairo_curve_to(c, 50, 90, 66, 180, 52, 300); cairo_curve_to(c, 46, 400, 58, 500, 84, 560); cairo_curve_to(c, 100, 592, 130, 606, 170, 622); cairo_line_to(c, 178, 660); cairo_line_to(c, -20, 660); cairo_close_path(c); cairo_clip(c);
    lin(c, 0, 0, 90, 0, {{0, hex(0x362e66)}, {.7, hex(0x5a5294)}, {1, hex(0x7a72b8)}}); cairo_paint(c); grain(c, -10, 180, 0, 640);
  });
  // shelf mushrooms
  Stops cy{{0, hex(0xeaffff)}, {.4, hex(0x4fe6f4)}, {1, hex(0x1464b4)}}, pk{{0, hex(0xffeaff)}, {.4, hex(0xf07af0)}, {1, hex(0x7a1fa8)}};
  // The gradient reaches alpha 0 exactly at the ellipse's radius, so the added light has no
  // visible border.
  auto glowAt = [&](double x, double y, double r, C k) { f.flat([&](cairo_t* c) { ell(c, x, y, r, r); rad(c, x, y, 0, r, {{0, al(k, .55)}, {.4, al(k, .2)}, {1, al(k, 0)}}); cairo_fill(c); }, 0, CAIRO_OPERATOR_ADD); };
  int i = 0;
  for (P p : {P{50, 236}, {42, 254}, {54, 268}}) { double s = 13 - i * 2; f.part({.depth = .6, .amb = .9, .dif = .4, .spec = .5, .rim = .8}, [&](cairo_t* c) { cairo_move_to(c, p.x - s, p.y); cairo_curve_to(c, p.x - s, p.y - s * .9, p.x + s * 1.3, p.y - s * .8, p.x + s * 1.4, p.y); cairo_curve_to(c, p.x + s * .6, p.y + s * .35, p.x - s * .4, p.y + s * .3, p.x - s, p.y); lin(c, 0, p.y - s * .8, 0, p.y + s * .3, cy); cairo_fill(c); }); i++; }
  glowAt(54, 252, 60, hex(0x3fd8ff));
  glowAt(120, 600, 90, hex(0xd05cff)); glowAt(60, 580, 90, hex(0x3fd8ff));
  // These come after the glows, which therefore light the bark behind them and not the mushrooms
  // themselves.
  mushroom(f, 96, 606, 26, pk, -.3); mushroom(f, 126, 622, 20, cy, .4); mushroom(f, 72, 590, 17, cy, -.6); mushroom(f, 150, 630, 13, pk, .5);
  // ivy down the trunk
  C d = hex(0x0a3a44), lt = hex(0x3fb898);
  // The vine starts above the canvas and swings around x = 34. Its last point is at y = 496 on the
  // left tree and y = 430 on the right one, where the sine is shifted too.
  std::vector<P> v; for (int k = 0; k < 12; k++) v.push_back({34 + 20 * sin(k * .9 + (right ? 2 : 0)), -10. + k * (right ? 40 : 46)});
  f.part({.depth = 1, .rim = .6}, [&](cairo_t* c) { taper(c, v, 4, 2); src(c, hex(0x1f5a54)); cairo_fill(c); });
  // The first point is skipped because it lies out of view. An angle of PI / 2 points down, so
  // each pair of leaves hangs to both sides of the vine.
  for (size_t k = 1; k < v.size(); k++) for (int s = -1; s <= 1; s += 2) { double a = PI / 2 + s * U(g, .6, 1.3); leafLit(f, v[k], {v[k].x + cos(a) * 22, v[k].y + sin(a) * 22}, 8, 0, d, lt, .8); }
  // lantern on the limb
  double lx = 176, ly = 112;
  // The cord starts at y = 70, within the limb, and ends just above the roof at y = 93, hidden in
  // the glow drawn next.
  f.flat([&](cairo_t* c) { cairo_move_to(c, lx, 70); cairo_line_to(c, lx, ly - 16); src(c, hex(0x14102c)); cairo_set_line_width(c, 1.4); cairo_stroke(c); });
  f.flat([&](cairo_t* c) { ell(c, lx, ly, 70, 70); rad(c, lx, ly, 0, 70, {{0, hex(0xffb84a, .8)}, {.25, hex(0xff9a30, .3)}, {1, hex(0xff8020, 0)}}); cairo_fill(c); }, 0, CAIRO_OPERATOR_ADD);
  f.part({.body = Body::Puff, .depth = .5, .amb = 1, .dif = .3, .spec = .4, .rim = 0}, [&](cairo_t* c) { rrect(c, lx - 8, ly - 11, 16, 22, 5); rad(c, lx, ly + 2, 0, 14, {{0, hex(0xffffff)}, {.4, hex(0xffe690)}, {1, hex(0xf08a20)}}); cairo_fill(c); });
  // Roof, floor and three bars come last, since they have to stand in front of the glowing glass.
  f.part({.depth = 1, .metal = &BRONZE, .tint = 0}, [&](cairo_t* c) { src(c, hex(0xffffff)); poly(c, {{lx - 11, ly - 10}, {lx, ly - 19}, {lx + 11, ly - 10}}); cairo_fill(c); rrect(c, lx - 10, ly + 10, 20, 4, 2); cairo_fill(c); for (double o : {-7.5, 0., 7.5}) { rrect(c, lx + o - .8, ly - 10, 1.6, 21, .5); cairo_fill(c); } });
  // A member of a local variable isn't moved by a plain return, so the move is spelled out; f is
  // not used after it.
  return std::move(f.acc);
}

// Paints from back to front onto one layer: sky, stars, moon, the planes with their mist, pond,
// grass, near trees and fireflies. Much of it shares the generator g, so a change in an early step
// also rearranges the later ones.
Layer forest() {
  Layer b(0, 0, 960, 640);
  Stops sky{{0, hex(0x050a26)}, {.3, hex(0x0c2458)}, {.55, hex(0x1c5a8e)}, {.75, hex(0x3f9cb4)}, {1, hex(0x2a7a94)}};
  perPixel(b, [&](double x, double y) {
    C k = ramp(sky, y / 640);
    // The clouds are noise stretched to nearly three times its height in width, and they fade out
    // towards the lower sky.
    double d = std::hypot(x - MOON.x, y - MOON.y), cl = smooth(.46, .78, fbm(x / 170, y / 60, 6, 9)) * smooth(420, 60, y);
    // A narrow and a wide glow are added: together 1.32 at the moon's middle and about .62 at a
    // distance of 95. Clouds gain from the same value, so they shine near the moon.
    double h = std::exp(-d / 95) * .9 + std::exp(-d / 260) * .42;
    C halo = hex(0x9fe4ff);
    k.r += halo.r * h * .62 + cl * (.05 + h * .4); k.g += halo.g * h * .62 + cl * (.08 + h * .4); k.b += halo.b * h * .6 + cl * (.13 + h * .35);
    // The sums can exceed 1 around the moon and are cut there. Alpha is 1 throughout, which makes
    // this the opaque ground for everything else.
    return C{std::min(1., k.r), std::min(1., k.g), std::min(1., k.b), 1};
  });
  Rng g(5);
  // The product of two random numbers favours small values, so the stars gather near the top and
  // thin out towards y = 300.
  for (int i = 0; i < 220; i++) { double x = U(g, 0, 960), y = 300 * U(g) * U(g), r = U(g, .3, 1.1); ell(b.c, x, y, r, r); src(b.c, hex(0xe8f6ff, U(g, .2, .9))); cairo_fill(b.c); }
  // moon with seas
  {
    // The small layer leaves 18 units around the disc. perPixel still hands out scene coordinates,
    // so MOON can be used unchanged.
    double R = 62; Layer m(MOON.x - 80, MOON.y - 80, 160, 160);
    perPixel(m, [&](double x, double y) {
      double dx = (x - MOON.x) / R, dy = (y - MOON.y) / R, d = std::hypot(dx, dy); if (d > 1.02) return C{0, 0, 0, 0};
      // z is the height of a sphere at this place. Dividing by 1 + z makes the noise twice as
      // dense at the rim as in the middle, so the seas look foreshortened.
      double z = std::sqrt(std::max(0., 1 - d * d)), n = fbm(dx / (1 + z) * 5 + 9, dy / (1 + z) * 5 + 4, 6, 21), sea = smooth(.5, .66, n);
      // The rim is darkened to .8, and the alpha falls from 1 to 0 over about two thirds of a unit
      // for a smooth edge.
      C k = mix(hex(0xfffdf0), hex(0xb4cbe0), sea * .75); double s = .80 + .20 * z; k = mul(k, s); k.a = std::clamp((1.008 - d) * R * 1.5, 0., 1.); return k; });
    m.put(b.c);
  }
  // five planes of forest, far to near
  for (int L = 0; L < 5; L++) {
    // t is 0 for the farthest plane and 1 for the nearest; sizes, colours and heights are blended
    // by it.
    double t = L / 4.; Layer l(0, 0, 960, 640);
    C wood = ramp({{0, hex(0x4f9fbc)}, {.35, hex(0x24608c)}, {.7, hex(0x12305e)}, {1, hex(0x0a1638)}}, t), leafD = mul(wood, .85), leafL = mix(wood, hex(0x9ff4ff), .42 - .16 * t);
    // Nearer planes have fewer trees and a wider clearing: 15 trees from 104 off the middle at
    // first, 7 from 336 at last.
    int n = 15 - 2 * L; double gap = 104 + 58 * L; std::vector<P> tips;
    src(l.c, wood);
    for (int i = 0; i < n; i++) {  // evenly spread on both sides of the clearing
      // Each side is divided into m slots, with one tree at a random place in each. In the
      // farthest plane a slot is 396 / 8 = 49.5 wide, so its first tree stands between x = 339 and
      // 371.
      int side = i & 1 ? 1 : -1, m = (n + 1) / 2; double x = 480 + side * (gap + (i / 2 + U(g, .1, .75)) * (500 - gap) / m);
      double w = lerp(12, 27, t) * U(g, .75, 1.2), by = lerp(432, 560, t) + U(g, -8, 8);
      src(l.c, wood);
      // The foot is at most at y = 568 and the trunk rises 600 above it, so its top is out of
      // view.
      taper(l.c, {{x + U(g, -6, 6), by + 20}, {x, by - 40}, {x + U(g, -14, 14), by - 190}, {x + U(g, -22, 22), by - 380}, {x + U(g, -30, 30), by - 600}}, w, w * .5); cairo_fill(l.c);
      poly(l.c, {{x - w * 1.3, by + 14}, {x - w * .4, by - 24}, {x + w * .4, by - 24}, {x + w * 1.3, by + 14}}); cairo_fill(l.c);
      // Branches that would reach near the moon are left out, and those beside the clearing are
      // shortened. A skipped branch also skips its random numbers, so moving the moon or changing
      // the limit reshapes the trees that follow.
      for (int k = 0; k < 4; k++) { double yy = by - lerp(170, 420, U(g)); if (std::hypot(x + ((k & 1 ? 1 : -1) * lerp(50, 120, t)) - MOON.x, yy - 60 - MOON.y) < 190 + 40 * L) continue; limb(l.c, g, {x, yy}, -PI / 2 + (k & 1 ? 1 : -1) * U(g, .5, 1.15), lerp(50, 120, t) * U(g, .7, 1.2) * std::min(1., (std::abs(x - 480) - 40) / 200), w * .45, 1, tips); }
    }
    // crowns: over the tips and along the top, leaving the moon free
    for (P p : tips) { if (std::hypot(p.x - MOON.x, (p.y - MOON.y) * 1.1) < 100 + 36 * L) continue; clump(l.c, g, p.x, p.y, lerp(17, 40, t), int(lerp(70, 150, t)), leafD, leafL, lerp(1.8, 4.2, t)); }
    // The foliage hangs lower towards the sides: in the nearest plane to at most y = 24 in the
    // middle and about 324 at the edges, which frames the clearing like an arch.
    for (int i = 0; i < 62; i++) { double x = U(g, -20, 980), off = std::abs(x - 480) / 480, y = U(g, -30, 24 + 300 * std::pow(off, 1.25) * lerp(.7, 1, t)); if (std::hypot(x - MOON.x, y - MOON.y) < 112 + 30 * L) continue; clump(l.c, g, x, y, lerp(24, 52, t), int(lerp(100, 220, t)), leafD, leafL, lerp(2, 4.6, t)); }
    // bushes along the ground
    double gy = lerp(440, 575, t);
    // Bushes are smaller near the middle and sit higher at the sides, following the hollow of the
    // ground that is drawn over their feet.
    for (int i = 0; i < 26; i++) { double x = U(g, -10, 970), off = std::abs(x - 480) / 480; clump(l.c, g, x, gy + 18 - 34 * off * off, lerp(14, 30, t) * (.55 + off), 90, leafD, leafL, lerp(1.6, 3.4, t)); }
    // ground
    cairo_move_to(l.c, 0, 640); cairo_line_to(l.c, 0, gy - 14); cairo_curve_to(l.c, 260, gy + 6, 380, gy + 22, 480, gy + 24); cairo_curve_to(l.c, 580, gy + 22, 700, gy + 6, 960, gy - 14); cairo_line_to(l.c, 960, 640); cairo_close_path(l.c);
    lin(l.c, 0, gy - 14, 0, gy + 90, {{0, mix(wood, hex(0x8ff4ff), .22)}, {1, mul(wood, .7)}}); cairo_fill(l.c);
    if (L > 1) blur(l, .35);
    // The plane must be on the picture before its mist, which veils it and everything farther away
    // but not the next plane.
    l.put(b.c);
    // mist in front of this plane
    if (L < 4) {
      // Mist has no fine detail, so half the resolution will do; it takes a quarter of the pixels.
      Layer m(0, 0, 960, 640, K / 2);
      double top = gy - 150, a = lerp(.50, .30, t);
      // The mist thickens down to the ground line and thins again below it. Noise offset and seed
      // depend on L, so no two banks of mist look alike.
      perPixel(m, [&](double x, double y) { double v = smooth(top, gy + 10, y) * smooth(gy + 170, gy + 20, y) * (.35 + .9 * fbm(x / 190 + L * 9, y / 46, 5, 30 + L)) * a * (1 - .45 * std::abs(x - 480) / 480); C k = mix(hex(0x6fd2e6), hex(0xc4f6ff), std::exp(-std::abs(x - 480) / 190)); k.a = std::clamp(v, 0., 1.); return k; });
      m.put(b.c);
    }
    // rays of the moon
    if (L == 2) {
      Layer m(0, 0, 960, 640, K / 2);
      // The noise is read on a circle given by the angle, so it is constant along a ray and has no
      // seam where atan2 jumps. The cube leaves a few strong rays, and d + 1 avoids a division by
      // zero at the moon's middle.
      perPixel(m, [&](double x, double y) { double dx = x - MOON.x, dy = y - MOON.y, d = std::hypot(dx, dy), a = std::atan2(dy, dx); double v = std::pow(fbm(cos(a) * 9 + 40, sin(a) * 9 + 40, 3, 50), 3) * 1.9 * smooth(30, 150, d) * std::exp(-d / 300) * smooth(-.25, .5, dy / (d + 1)); return C{.55, .9, 1, std::clamp(v, 0., .6)}; }, true);
      m.put(b.c, 1, CAIRO_OPERATOR_ADD);
    }
  }
  // a pond with the moon in it
  {
    Layer p(280, 530, 400, 110);
    spline(p.c, {{300, 590}, {340, 572}, {400, 569}, {452, 561}, {520, 562}, {566, 570}, {628, 573}, {664, 592}, {640, 612}, {570, 617}, {500, 625}, {420, 620}, {350, 612}}); lin(p.c, 0, 560, 0, 624, {{0, hex(0x8fe8f8)}, {.3, hex(0x2f8fb4)}, {1, hex(0x0c2c5c)}}); cairo_fill(p.c);
    // From here on the strokes colour only what is already water, so ripples may run over the bank
    // without showing there.
    cairo_set_operator(p.c, CAIRO_OPERATOR_ATOP);
    // The moon's reflection is a stack of bars below the moon at x = 480: up to 46 in half width
    // at i = 30 and up to 16 at the top.
    for (int i = 0; i < 60; i++) { double y = 562 + i * 1.05, w = 46 * (1 - std::abs(i - 30) / 46.) * U(g, .4, 1); ell(p.c, 480 + U(g, -9, 9), y, w, U(g, .5, 1.2)); src(p.c, hex(0xf4ffff, U(g, .25, .8))); cairo_fill(p.c); }
    for (int i = 0; i < 90; i++) { double x = U(g, 300, 660), y = U(g, 562, 624); ell(p.c, x, y, U(g, 6, 26), U(g, .3, .8)); src(p.c, hex(i & 1 ? 0xaaf4ff : 0x0a2450, U(g, .1, .35))); cairo_fill(p.c); }
    inner(p, hex(0x041434, .8), 0, 3, 4); p.put(b.c);
    Figure st(400, 110); st.li = {.x = 0, .y = -.8, .z = .5, .rx = 0, .ry = -1, .key = hex(0xbfeaff), .sky = hex(0x5a8ad0), .ground = hex(0x1a2450), .rim = hex(0x8ff0ff)};
    // The stones' places count from the corner of their own canvas, which the translation below
    // moves to (280, 530): {128, 38} ends up at (408, 568), on the pond's rim.
    const P rk[] = {{30, 58}, {48, 74}, {86, 84}, {128, 38}, {256, 38}, {300, 88}, {346, 76}, {372, 58}, {330, 42}, {70, 42}};
    for (P q : rk) { double r = U(g, 7, 15); st.part({.depth = .8, .amb = .6, .dif = .6, .spec = .1, .rim = .9, .bump = 3}, [&](cairo_t* c) { spline(c, {{q.x - r * 1.3, q.y + r * .4}, {q.x - r * .8, q.y - r * .5}, {q.x + r * .2, q.y - r * .7}, {q.x + r * 1.2, q.y - r * .1}, {q.x + r * 1.3, q.y + r * .5}}); lin(c, 0, q.y - r, 0, q.y + r, {{0, hex(0x5a78a8)}, {1, hex(0x14204a)}}); cairo_fill(c); }); }
    cairo_save(b.c); cairo_translate(b.c, 280, 530); st.acc.put(b.c); cairo_restore(b.c);
  }
  // grass and ferns
  for (int L = 0; L < 2; L++) {
    Layer l(0, 0, 960, 640);
    for (int i = 0; i < 1100; i++) {
      double x = U(g, -10, 970), off = std::abs(x - 480) / 480, by = 652 - (L ? 0 : 26) - 26 * off, h = U(g, 12, 34) * (.5 + .9 * off) * (L ? 1.15 : 1), s = U(g, -9, 9);
      // The back row stays clear of the pond, about 200 to each side of the middle. All random
      // numbers of the blade are drawn before this, so the limit can change without moving other
      // blades.
      if (!L && off < .42) continue;
      cairo_move_to(l.c, x - 1.6, by); cairo_curve_to(l.c, x - 1, by - h * .5, x + s * .4, by - h * .8, x + s, by - h); cairo_curve_to(l.c, x + s * .5 + 1, by - h * .7, x + 1.4, by - h * .4, x + 1.6, by); cairo_close_path(l.c);
      lin(l.c, 0, by - h, 0, by, {{0, L ? hex(0x1f5a78) : hex(0x4fc0c4)}, {1, hex(0x061030)}}); cairo_fill(l.c);
    }
    l.put(b.c);
  }
  // The trunks stand in front of the grass but behind the fireflies, which may therefore fly past
  // them.
  nearTree(false).put(b.c);
  { cairo_save(b.c); cairo_translate(b.c, 960, 0); cairo_scale(b.c, -1, 1); nearTree(true).put(b.c); cairo_restore(b.c); }
  // fireflies: small sharp ones and large soft ones
  for (int i = 0; i < 90; i++) {
    double x = U(g, 0, 960), y = U(g, 180, 630), r = U(g) < .15 ? U(g, 6, 13) : U(g, 1.5, 5), o = U(g, .35, .95); C k = i % 3 ? hex(0xd8ff9a) : hex(0x8ff4ff);
    // The limit 5.5 lies between the two ranges of r, up to 5 and from 6, so it tells the small
    // ones with a white core from the large faint ones. The operator is set back because b.c is
    // used for all that follows.
    cairo_set_operator(b.c, CAIRO_OPERATOR_ADD); ell(b.c, x, y, r, r); rad(b.c, x, y, 0, r, r > 5.5 ? Stops{{0, al(k, .16 * o)}, {.8, al(k, .13 * o)}, {1, al(k, 0)}} : Stops{{0, al(hex(0xffffff), o)}, {.25, al(k, .7 * o)}, {1, al(k, 0)}}); cairo_fill(b.c); cairo_set_operator(b.c, CAIRO_OPERATOR_OVER);
  }
  // light around the moon over everything, then darkness at the edges
  cairo_set_operator(b.c, CAIRO_OPERATOR_ADD); ell(b.c, MOON.x, MOON.y, 420, 420); rad(b.c, MOON.x, MOON.y, 0, 420, {{0, hex(0x9fe8ff, .20)}, {.4, hex(0x5fb8e8, .09)}, {1, hex(0x3f90d0, 0)}}); cairo_fill(b.c); cairo_set_operator(b.c, CAIRO_OPERATOR_OVER);
  // This comes last so that it works on the finished picture, with near trees, fireflies and
  // moonlight included.
  grade(b, .30, 1.12, .38);
  return b;
}
}  // namespace art
