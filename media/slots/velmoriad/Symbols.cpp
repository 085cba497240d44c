// The twelve symbols of the moonlit forest, on a 150 x 134 canvas with the middle at (75, 67).
#include "media/parts/Controls.h"

namespace art {

// The canvas and its middle. The drawings below also use 150 and 75 as plain numbers, above all
// for mirroring, so a change here alone would tear them apart.
static const double W = 150, H = 134, X = 75, Y = 67;

// d runs twice, each time with the drawing state restored afterwards, so neither its colours nor
// the mirrored axes leak out.
static void both(cairo_t* c, const Draw& d) {  // d and its mirror image about the middle line
  cairo_save(c); d(c); cairo_restore(c);
  cairo_save(c); cairo_translate(c, 2 * X, 0); cairo_scale(c, -1, 1); d(c); cairo_restore(c);
}
// Filling uses up the path. Right after a clip there is no path left, so the call then merely sets
// the colour, and a cairo_paint has to lay it on.
static void fillWith(cairo_t* c, C k) { src(c, k); cairo_fill(c); }

// short tapering hairs; dir gives the angle at a place
static void fur(cairo_t* c, int n, P lo, P hi, double len, double w, const Stops& cols, const std::function<double(double, double)>& dir, int seed, double alpha = .55) {
  // The hairs have a generator of their own, so a coat looks the same on each run and doesn't
  // disturb other random drawings.
  std::mt19937 r(static_cast<unsigned>(seed));
  std::uniform_real_distribution<double> u(0, 1);
  for (int i = 0; i < n; i++) {
    // Roots are spread evenly over the rectangle from lo to hi. Each hair strays up to .25 from
    // the given direction and is .6 to 1.4 times len long, so hairs cross the rectangle's borders
    // and it takes the caller's clip to hold them.
    double x = lerp(lo.x, hi.x, u(r)), y = lerp(lo.y, hi.y, u(r)), a = dir(x, y) + (u(r) - .5) * .5, l = len * (.6 + .8 * u(r));
    // A hair is a triangle with its base across the root, 2 * w wide, and its point at ex, ey.
    double ex = x + cos(a) * l, ey = y + sin(a) * l, nx = -sin(a) * w, ny = cos(a) * w;
    cairo_move_to(c, x + nx, y + ny); cairo_line_to(c, ex, ey); cairo_line_to(c, x - nx, y - ny); cairo_close_path(c);
    src(c, al(ramp(cols, u(r)), alpha)); cairo_fill(c);
  }
}

// Draws a round eye in two steps: a shaded ball with the iris, then pupil, lid shadow and glints
// as flat colour on top. slit scales only the pupil's width, and 1 keeps it nearly round.
static void eye(Figure& f, double x, double y, double r, C outer, C mid, C innerC, double slit = 1) {
  f.part({.body = Body::Puff, .depth = .35, .amb = .75, .dif = .5, .spec = .0, .rim = .1}, [&](cairo_t* c) {
    // The gradient starts a quarter of the radius below the middle, so the iris is brightest at
    // the bottom, as if light fell through it from above.
    ell(c, x, y, r, r); rad2(c, x, y + r * .25, 0, x, y, r, {{0, innerC}, {.45, mid}, {.82, outer}, {1, mul(outer, .35)}}); cairo_fill(c);
    for (int i = 0; i < 40; i++) {  // rays of the iris
      double a = i * 2 * PI / 40; cairo_move_to(c, x + cos(a) * r * .35, y + sin(a) * r * .35); cairo_line_to(c, x + cos(a) * r * .85, y + sin(a) * r * .85);
    }
    // The 40 rays are stroked as one path, so their half transparent colour doesn't add up where
    // they lie close together.
    cairo_set_line_width(c, r * .045); src(c, al(mul(outer, .6), .5)); cairo_stroke(c);
  });
  f.flat([&](cairo_t* c) {
    ell(c, x, y, r * .46 * slit, r * .5); fillWith(c, hex(0x08040a));
    ell(c, x, y - r * .5, r * .8, r * .38); rad(c, x, y - r * .9, 0, r, {{0, hex(0, .55)}, {1, hex(0, 0)}}); cairo_fill(c);  // shadow of the lid
    // The large glint is at the upper left and the small one opposite. Both come after the lid's
    // shadow, which would dim them.
    ell(c, x - r * .3, y - r * .34, r * .23, r * .19, -.5); fillWith(c, hex(0xffffff, .97));
    ell(c, x + r * .34, y + r * .36, r * .11, r * .1); fillWith(c, hex(0xffffff, .6));
  });
}

// rows of scale-like feathers
static void plumage(cairo_t* c, P lo, P hi, double sx, double sy, const std::function<C(double, double)>& col, const std::function<double(double, double)>& dir) {
  int row = 0;
  // Rows are laid from the bottom up, as on a roof: a feather is about twice as tall as the
  // distance between rows, so each row hides the upper part of the one below it.
  for (double y = hi.y; y > lo.y; y -= sy, row++)
    for (double x = lo.x - (row & 1 ? sx / 2 : 0); x < hi.x + sx; x += sx) {
      // Colour and direction are asked for once per feather, at the place near its tip, so a
      // feather is uniform and patterns appear in steps of one feather.
      C k = col(x, y); double a = dir(x, y);
      cairo_save(c); cairo_translate(c, x, y); cairo_rotate(c, a);
      // w is half the width: feathers are 1.24 * sx wide at a spacing of sx, so no gaps open
      // between neighbours.
      double w = sx * .62, h = sy * 1.7;
      cairo_move_to(c, -w, -h); cairo_curve_to(c, -w, -h * .2, -w * .5, 0, 0, sy * .25); cairo_curve_to(c, w * .5, 0, w, -h * .2, w, -h); cairo_close_path(c);
      // The dark upper part looks like the shadow of the row above, and the light end sets off the
      // tip from the feathers beneath.
      lin(c, 0, -h, 0, sy * .25, {{0, mul(k, .45)}, {.55, mul(k, .85)}, {.86, k}, {1, mix(k, hex(0xffffff), .45)}});
      cairo_fill_preserve(c); src(c, al(mul(k, .3), .6)); cairo_set_line_width(c, .45); cairo_stroke(c);
      cairo_move_to(c, 0, -h * .7); cairo_line_to(c, 0, 0); src(c, al(mul(k, .5), .5)); cairo_set_line_width(c, .4); cairo_stroke(c);
      cairo_restore(c);
    }
}

// Draws a leaf from its stem a to its tip b, with a light midrib and darker side veins. a and b
// must differ, because the direction is divided by their distance. bend bows the leaf, and its
// sign chooses the side.
void leafLit(Figure& f, P a, P b, double w, double bend, C dark, C light, double depth) {
  f.part({.body = Body::Puff, .depth = depth, .amb = .6, .dif = .6, .spec = .35, .shin = 18, .rim = .5, .bump = 1.2}, [&](cairo_t* c) {
    // The fill keeps the outline, because the clip on the next line needs it.
    leaf(c, a, b, w, bend); lin(c, a.x, a.y, b.x, b.y, {{0, dark}, {.6, mix(dark, light, .65)}, {1, light}}); cairo_fill_preserve(c);
    cairo_save(c); cairo_clip(c);
    double dx = b.x - a.x, dy = b.y - a.y;
    // The lower bounds keep the veins of very small leaves from vanishing.
    cairo_set_line_width(c, std::max(.4, w * .09)); src(c, al(mix(light, hex(0xffffff), .4), .75));
    // The midrib bows with the leaf: its inner control points are moved sideways by bend / 60 of
    // the length, so bend = 3 gives a twentieth.
    cairo_move_to(c, a.x, a.y); cairo_curve_to(c, a.x + dx * .33 - dy * bend / 60, a.y + dy * .33 + dx * bend / 60, a.x + dx * .66 - dy * bend / 60, a.y + dy * .66 + dx * bend / 60, b.x, b.y); cairo_stroke(c);
    cairo_set_line_width(c, std::max(.25, w * .05)); src(c, al(mul(dark, .6), .6));
    double l = std::hypot(dx, dy), ux = dx / l, uy = dy / l;
    // Six pairs of veins start at .18, .31 and so on up to .83 of the midrib, which leaves stem
    // and tip plain.
    for (double t = .18; t < .85; t += .13) for (int s = -1; s <= 1; s += 2) {
      double px = a.x + dx * t, py = a.y + dy * t;
      // Each vein runs forward by .7 * w and sideways by w. That is farther than the leaf is wide
      // in places, and the clip ends it at the edge.
      cairo_move_to(c, px, py); cairo_line_to(c, px + ux * w * .7 - uy * s * w, py + uy * w * .7 + ux * s * w); cairo_stroke(c);
    }
    cairo_restore(c);
  });
}

// ------------------------------------------------------------------ owl
static Layer owl() {
  // Parts are stacked in the order of the calls, so the owl is built from the back: branch, body,
  // wings, feet, head, face and eyes.
  Figure f(W, H);
  C base = hex(0x7668b4), pale = hex(0xffe8c4);
  // tail and branch
  f.part({.depth = .8, .spec = .1, .rim = .5, .bump = 3}, [&](cairo_t* c) {
    taper(c, {{4, 121}, {40, 123}, {80, 120}, {120, 124}, {147, 117}}, 13, 7); lin(c, 0, 114, 0, 130, {{0, hex(0x8d6a52)}, {1, hex(0x3c2530)}}); cairo_fill_preserve(c);
    // The grain is stroked inside the branch's outline. The two sines with different factors bend
    // neighbouring lines differently, so they don't look ruled.
    cairo_clip(c); for (int i = 0; i < 26; i++) { double y = 114 + i * .7; cairo_move_to(c, 0, y); cairo_curve_to(c, 50, y + 5 * sin(i * 2.1), 100, y - 5 * sin(i * 1.3), 150, y - 3); src(c, hex(i & 1 ? 0x24141c : 0xb38b68, .5)); cairo_set_line_width(c, .5); cairo_stroke(c); }
  });
  // body
  f.part({.depth = .75, .amb = .62, .dif = .6, .spec = .06, .rim = .8, .bump = 2.6}, [&](cairo_t* c) {
    // After the clip the path is empty, so fillWith sets just the colour and the paint covers the
    // body. This ground shows wherever the feathers leave a gap.
    spline(c, {{75, 46}, {108, 58}, {120, 88}, {108, 114}, {75, 124}, {42, 114}, {30, 88}, {42, 58}}); cairo_clip(c); fillWith(c, base); cairo_paint(c);
    // The breast is pale inside an ellipse around (75, 88) and takes on the body's colour towards
    // .6 to 1.15 of its radii. The feathers' tips turn outwards with the distance from the middle,
    // by .36 at x = 120.
    plumage(c, {26, 54}, {124, 128}, 10.5, 7.6, [&](double x, double y) { double d = std::hypot((x - X) / 30, (y - 88) / 40); return mix(pale, base, smooth(.6, 1.15, d)); }, [](double x, double) { return (75 - x) * .008; });
  });
  // wings
  for (int s = 0; s < 2; s++)
    f.part({.depth = .8, .amb = .6, .dif = .62, .spec = .08, .rim = 1, .bump = 2.6}, [&](cairo_t* c) {
      // For the second wing the axes are mirrored before anything is drawn, so outline, clip and
      // feathers all follow from the same numbers.
      if (s) { cairo_translate(c, 150, 0); cairo_scale(c, -1, 1); }
      spline(c, {{36, 60}, {50, 74}, {51, 96}, {42, 116}, {32, 126}, {27, 112}, {22, 92}, {25, 70}}); cairo_clip(c); fillWith(c, mul(base, .7)); cairo_paint(c);
      // Only the height counts for the colour here: the wing darkens from y = 64 to 122, which
      // sets its lower end off from the body.
      plumage(c, {18, 66}, {56, 132}, 8, 10, [&](double, double y) { return mix(hex(0x9184d6), hex(0x3f3478), smooth(64, 122, y)); }, [](double, double) { return .12; });
    });
  // feet
  for (double x : {58., 64., 70., 80., 86., 92.})
    f.part({.depth = 1, .spec = .5, .rim = .3}, [&](cairo_t* c) { ell(c, x, 120, 3.2, 6.2); lin(c, 0, 113, 0, 127, {{0, hex(0xffc765)}, {1, hex(0x9c5215)}}); cairo_fill(c); });
  // head with its horns
  f.part({.depth = .7, .amb = .62, .dif = .6, .spec = .05, .rim = 1, .bump = 2.6}, [&](cairo_t* c) {
    cairo_move_to(c, 75, 17);
    // The horns belong to the head's outline, with points at (27, 2) and (123, 2), so head and
    // horns share one coat of feathers without a seam.
    cairo_curve_to(c, 60, 14, 48, 14, 27, 2); cairo_curve_to(c, 28, 16, 26, 24, 25, 38); cairo_curve_to(c, 19, 60, 32, 84, 75, 88);
    cairo_curve_to(c, 118, 84, 131, 60, 125, 38); cairo_curve_to(c, 124, 24, 122, 16, 123, 2); cairo_curve_to(c, 102, 14, 90, 14, 75, 17); cairo_close_path(c);
    cairo_clip(c); fillWith(c, base); cairo_paint(c);
    // The feathers fan out from the crown. The sum 70 - y + 30 stays positive for rows that start
    // at y = 92, so the angle doesn't turn over at the chin.
    plumage(c, {16, 0}, {134, 92}, 7, 5.4, [&](double x, double y) { return mix(hex(0x5a4ba0), hex(0xa79be8), fbm(x / 14, y / 14, 3, 4)); }, [](double x, double y) { return std::atan2(75 - x, 70 - y + 30) * .9; });
  });
  // face disc: two lobes
  for (int s = 0; s < 2; s++)
    f.part({.depth = .42, .amb = .7, .dif = .5, .spec = .04, .rim = .3, .bump = 1.6}, [&](cairo_t* c) {
      if (s) { cairo_translate(c, 150, 0); cairo_scale(c, -1, 1); }
      spline(c, {{76, 34}, {60, 24}, {38, 28}, {30, 48}, {37, 68}, {56, 77}, {76, 82}}); cairo_clip(c);
      // The dark stops from .92 on draw the rim of the disc. Its middle is close to that of the
      // eye, so the pale ring surrounds the iris evenly.
      rad(c, 55, 50, 8, 30, {{0, hex(0xf0a850)}, {.45, hex(0xffe9c0)}, {.82, hex(0xf6d8b0)}, {.92, hex(0xa87a78)}, {1, hex(0x35255c)}}); cairo_paint(c);
      // The hairs begin at 15, just under the eye's edge at 15.5, and every third one is dark.
      for (int i = 0; i < 90; i++) { double a = i * 2 * PI / 90; cairo_move_to(c, 55 + cos(a) * 15, 50 + sin(a) * 15); cairo_line_to(c, 55 + cos(a) * 29, 50 + sin(a) * 29); cairo_set_line_width(c, .5); src(c, hex(i % 3 ? 0xfff6e0 : 0x9a6330, .35)); cairo_stroke(c); }
    });
  // brow: a V of long feathers
  for (int s = 0; s < 2; s++)
    for (int i = 0; i < 4; i++)
      f.part({.depth = .7, .amb = .6, .dif = .65, .spec = .05, .rim = .8}, [&](cairo_t* c) {
        if (s) { cairo_translate(c, 150, 0); cairo_scale(c, -1, 1); }
        // Each further feather starts 3.5 higher and ends higher and nearer to the middle: the
        // first tip is at (26, 17), the last at (47, 3.5).
        leaf(c, {75.5, 45 - i * 3.5}, {26. + i * 7, 17. - i * 4.5}, 7.5, -5); lin(c, 75, 45, 26, 10, {{0, hex(0xd9cdf8)}, {.5, hex(0x7d6fc4)}, {1, hex(0x43357f)}}); cairo_fill(c);
      });
  eye(f, 54, 51, 15.5, hex(0xe87a0c), hex(0xffc22e), hex(0xfff3a0));
  // The second eye is placed at 150 - 54 = 96 but not mirrored, so the glints of both eyes are on
  // the same side, as from one lamp.
  eye(f, 96, 51, 15.5, hex(0xe87a0c), hex(0xffc22e), hex(0xfff3a0));
  f.part({.depth = 1.1, .amb = .6, .dif = .6, .spec = .8, .shin = 30, .rim = .3}, [&](cairo_t* c) {
    // The beak is drawn after the eyes and covers the place where the two lobes of the face meet.
    cairo_move_to(c, 75, 54); cairo_curve_to(c, 85, 56, 85, 68, 75, 81); cairo_curve_to(c, 65, 68, 65, 56, 75, 54); lin(c, 0, 54, 0, 80, {{0, hex(0xffd98a)}, {.5, hex(0xe8962c)}, {1, hex(0x7a3610)}}); cairo_fill(c);
  });
  // moon jewel on the forehead
  f.part({.body = Body::Bevel, .width = 2.4, .depth = 1, .soft = .3, .metal = &GOLD, .tint = 0}, [](cairo_t* c) { ell(c, 75, 25, 10, 10); fillWith(c, hex(0xffffff)); });
  f.part({.depth = .5, .amb = .8, .dif = .5, .spec = .6}, [](cairo_t* c) { ell(c, 75, 25, 7.4, 7.4); rad(c, 75, 28, 0, 8, {{0, hex(0x4a8cff)}, {1, hex(0x121c70)}}); cairo_fill(c); });
  // A crescent: the arc leaves a gap at the right, and the curve returns through the inside to
  // (79.6, 27.5), which is where the arc began, 5.2 from the middle at the angle .5.
  f.flat([](cairo_t* c) { cairo_arc(c, 75, 25, 5.2, .5, 2 * PI - .9); cairo_curve_to(c, 72.5, 22, 73, 29, 79.6, 27.5); cairo_close_path(c); fillWith(c, hex(0xf4ffff)); });
  // The outline goes around the finished figure, so it has to wait until the last part is in
  // place.
  f.outline(hex(0x120a2a, .95), 1.1);
  return std::move(f.acc);
}

// ------------------------------------------------------------------ fox
static Layer fox() {
  Figure f(W, H);
  // These are fields of the figure and not arguments of a part, so a value stays until it is set
  // again: occA is .5 for ears and ruff, .16 for the skull and .45 from the muzzle on.
  f.occA = .5; f.occR = 2.6;
  C o1 = hex(0xff8420), o2 = hex(0xe0501a), white = hex(0xfffaf2);
  Stops coat{{0, hex(0xffc070)}, {.5, o1}, {1, o2}};
  // Gives the direction away from (75, 40), between the ears, so the fur seems to grow from the
  // brow to all sides. The factor 1.2 lays it a little flatter.
  auto away = [](double x, double y) { return std::atan2(y - 40, (x - 75) * 1.2); };
  // With s = 0 nothing happens; otherwise the axes are mirrored and stay so. Code that draws both
  // sides in one go must therefore save and restore the state around each call.
  auto flip = [](cairo_t* c, int s) { if (s) { cairo_translate(c, 150, 0); cairo_scale(c, -1, 1); } };
  // ears
  for (int s = 0; s < 2; s++) {
    f.part({.depth = .8, .spec = .05, .rim = 1, .bump = .9}, [&](cairo_t* c) {
      flip(c, s);
      // The ear reaches down to y = 68, far into the head, so that ruff and skull can cover its
      // lower end.
      cairo_move_to(c, 72, 42); cairo_curve_to(c, 62, 22, 44, 8, 23, 1); cairo_curve_to(c, 14, 22, 14, 48, 26, 68); cairo_close_path(c); cairo_clip(c);
      lin(c, 22, 0, 42, 52, {{0, hex(0x1c0a18)}, {.2, hex(0x4c1418)}, {.4, o2}, {1, o1}}); cairo_paint(c);
      // The sparse, faint hairs let the ear's dark tip show through, although their own colours
      // are those of the light coat.
      fur(c, 420, {12, 8}, {72, 70}, 6, .35, coat, [](double, double) { return -PI / 2 - .5; }, 5, .28);
    });
    f.part({.depth = .45, .amb = .6, .dif = .5, .spec = 0, .rim = .1, .bump = 1}, [&](cairo_t* c) {
      flip(c, s);
      cairo_move_to(c, 60, 44); cairo_curve_to(c, 52, 28, 42, 17, 28, 10); cairo_curve_to(c, 22, 26, 24, 46, 33, 60); cairo_close_path(c); cairo_clip(c);
      lin(c, 28, 10, 48, 52, {{0, hex(0x2a1026)}, {.5, hex(0x8b3b4a)}, {1, hex(0xffc8a0)}}); cairo_paint(c);
    });
    for (int i = 0; i < 5; i++) f.part({.depth = .6, .amb = .7, .dif = .5, .spec = 0, .rim = .3}, [&](cairo_t* c) { flip(c, s); leaf(c, {56. - i * 4, 50. + i * 3.5}, {44. - i * 3.4, 19. + i * 6}, 3.2, -1.5); lin(c, 0, 56, 0, 18, {{0, hex(0xf6c8a0)}, {1, white}}); cairo_fill(c); });
  }
  // ruff of the cheeks: one body with curved tufts
  for (int s = 0; s < 2; s++)
    f.part({.depth = .62, .amb = .74, .dif = .56, .spec = .03, .rim = .8, .bump = .9}, [&](cairo_t* c) {
      flip(c, s);
      // The points alternate between tips and notches: those with odd index, such as (3, 70) and
      // (2, 88), stick out.
      const P q[] = {{40, 60}, {3, 70}, {17, 77}, {2, 88}, {18, 90}, {9, 104}, {26, 102}, {24, 117}, {40, 110}, {46, 126}, {60, 117}};
      cairo_move_to(c, 76, 62); cairo_line_to(c, q[0].x, q[0].y);
      // Each edge becomes a curve whose control points are pushed off the straight line by k times
      // its length. The sign changes from edge to edge so that both edges of a tuft sag downwards
      // and it looks like a hook: from (40, 60) to (3, 70) they are moved about 6 down.
      for (int i = 1; i < 11; i++) { P a = q[i - 1], b = q[i]; double dx = b.x - a.x, dy = b.y - a.y, k = i & 1 ? -.16 : .13; cairo_curve_to(c, a.x + dx * .35 - dy * k, a.y + dy * .35 + dx * k, a.x + dx * .75 - dy * k, a.y + dy * .75 + dx * k, b.x, b.y); }
      // The half ends at x = 76, one past the middle, so the two halves overlap and no gap shows
      // between them.
      cairo_line_to(c, 76, 122); cairo_close_path(c); cairo_clip(c);
      lin(c, 0, 62, 0, 122, {{0, o1}, {.2, o2}, {.34, hex(0xffb070)}, {.42, white}, {1, hex(0xe8d4dc)}}); cairo_paint(c);
      // Two coats, split at y = 82 like the gradient beneath them: orange hair above, and longer
      // and denser white hair below.
      fur(c, 420, {0, 60}, {76, 82}, 11, .45, coat, away, 17, .4); fur(c, 900, {0, 82}, {76, 126}, 12, .45, {{0, hex(0xffffff)}, {.6, white}, {1, hex(0xc8a0b0)}}, away, 18, .42);
    });
  // skull
  f.occA = .16;
  f.part({.depth = .48, .amb = .70, .dif = .58, .spec = .04, .rim = .35, .bump = .8}, [&](cairo_t* c) {
    // The skull is one closed outline for both sides, so its shading runs across the middle
    // without a break.
    cairo_move_to(c, 75, 32); cairo_curve_to(c, 58, 28, 44, 34, 36, 48); cairo_curve_to(c, 31, 60, 26, 72, 20, 80); cairo_curve_to(c, 26, 98, 50, 118, 75, 121);
    cairo_curve_to(c, 100, 118, 124, 98, 130, 80); cairo_curve_to(c, 124, 72, 119, 60, 114, 48); cairo_curve_to(c, 106, 34, 92, 28, 75, 32); cairo_close_path(c); cairo_clip(c);
    lin(c, 0, 28, 0, 100, {{0, hex(0xffa444)}, {.45, hex(0xfb7420)}, {1, o2}}); cairo_paint(c);
    // The clip still holds, so this second paint adds a warm light to the forehead without passing
    // the skull's edge.
    rad(c, 75, 40, 0, 28, {{0, hex(0xffc878, .7)}, {1, hex(0xffb060, 0)}}); cairo_paint(c);
    fur(c, 1500, {14, 24}, {136, 100}, 6, .32, coat, away, 7, .34);
    for (int s = 0; s < 2; s++) {
      // Saving also protects the skull's clip: the white cheek clips further, and the restore
      // brings the larger area back for the other side.
      cairo_save(c); flip(c, s);
      cairo_move_to(c, 14, 80); cairo_curve_to(c, 30, 76, 38, 78, 46, 83); cairo_curve_to(c, 56, 89, 64, 88, 75.5, 84); cairo_line_to(c, 75.5, 126); cairo_line_to(c, 10, 126); cairo_close_path(c);
      lin(c, 0, 78, 0, 122, {{0, white}, {1, hex(0xeedcdc)}}); cairo_fill_preserve(c); cairo_clip(c);
      fur(c, 500, {10, 76}, {78, 124}, 7, .35, {{0, hex(0xffffff)}, {1, hex(0xdcc0bc)}}, away, 9 + s, .4); cairo_restore(c);
      // The generator starts with the same seed for each side, so these tufts are exact mirror
      // images.
      cairo_save(c); flip(c, s); std::mt19937 g(3); std::uniform_real_distribution<double> u(0, 1);
      // Orange tufts hang over the border between the coat and the white cheek, to hide its smooth
      // line. y follows this border: from 79 to 85 over the first .55 of the way, then from 86
      // back to 84.
      for (int i = 0; i < 60; i++) { double t = u(g), x = lerp(18, 74, t), y = t < .55 ? lerp(79, 85, t / .55) : lerp(86, 84, (t - .55) / .45); cairo_move_to(c, x - 1.1, y - 4); cairo_line_to(c, x - 3 * (1 - t) , y + 2 + 4 * u(g)); cairo_line_to(c, x + 1.1, y - 4); fillWith(c, al(mix(o1, o2, u(g)), .8)); } cairo_restore(c);
    }
  });
  f.occA = .45;
  // muzzle
  f.part({.depth = .72, .amb = .74, .dif = .52, .spec = .04, .rim = .4, .bump = .7}, [&](cairo_t* c) {
    spline(c, {{75, 60}, {86, 76}, {97, 96}, {91, 110}, {75, 116}, {59, 110}, {53, 96}, {64, 76}}); cairo_clip(c);
    lin(c, 0, 62, 0, 116, {{0, hex(0xfd8428)}, {.28, hex(0xffa050)}, {.52, white}, {1, hex(0xf0dcd8)}}); cairo_paint(c);
    fur(c, 260, {50, 58}, {100, 88}, 6, .32, {{0, hex(0xffb468)}, {1, hex(0xf8742a)}}, [](double x, double) { return -PI / 2 + (x - 75) * .02; }, 12, .35);
    fur(c, 300, {50, 86}, {100, 116}, 4, .3, {{0, hex(0xffffff)}, {1, hex(0xe7cfc8)}}, [](double x, double y) { return std::atan2(y - 90, x - 75); }, 13, .4);
    // The mouth is one path of two pieces that share (75, 108), so it is stroked once and has the
    // same weight throughout.
    cairo_move_to(c, 75, 104); cairo_line_to(c, 75, 108); cairo_curve_to(c, 70, 113, 63, 111, 60, 106); cairo_move_to(c, 75, 108); cairo_curve_to(c, 80, 113, 87, 111, 90, 106);
    src(c, hex(0x3a1420)); cairo_set_line_width(c, 1.5); cairo_set_line_cap(c, CAIRO_LINE_CAP_ROUND); cairo_stroke(c);
    // Three pairs of dots where the whiskers grow: i = 0 and 1 are both at y = 100, at x = 88 and
    // 63, and each further pair is 2.4 lower and closer together.
    for (int i = 0; i < 6; i++) { ell(c, (i & 1 ? 62 + i : 88 - i), 100 + (i / 2) * 2.4, .6, .6); fillWith(c, hex(0x6a3a38, .8)); }
  });
  // eyes: almond openings
  for (int s = 0; s < 2; s++) {
    // g widens the opening on all sides, so one outline serves for the eye and for the dark rim
    // around it. It mirrors the axes as well, so whatever follows in the same callback is on the
    // same side.
    auto almond = [&, s](cairo_t* c, double g) {
      flip(c, s);
      cairo_move_to(c, 64 + g, 76 + g * .6); cairo_curve_to(c, 61, 61 - g, 47, 55 - g, 35 - g * 1.5, 60 - g * 1.2); cairo_curve_to(c, 38, 75 + g, 52, 81 + g, 64 + g, 76 + g * .6); cairo_close_path(c);
    };
    // The wider almond is laid down first; what the eye itself leaves uncovered becomes its rim.
    f.flat([&](cairo_t* c) { almond(c, 2.8); fillWith(c, hex(0x240a16)); });
    f.part({.depth = .5, .amb = .9, .dif = .45, .spec = 0, .rim = 0}, [&](cairo_t* c) {
      almond(c, 0); cairo_clip(c); rad(c, 51, 71, 0, 14, {{0, hex(0xf4ffc0)}, {.4, hex(0x86f060)}, {.8, hex(0x14a864)}, {1, hex(0x064a3c)}}); cairo_paint(c);
      // The pupil is a tall ellipse, 4.4 by 8, as foxes have. The shadow of the upper lid is then
      // painted over the whole opening and ends at y = 67.
      ell(c, 51, 68.5, 4.4, 8); fillWith(c, hex(0x08080e)); lin(c, 0, 57, 0, 67, {{0, hex(0, .6)}, {1, hex(0, 0)}}); cairo_paint(c);
      // The glints come after the shadow to stay bright. They are mirrored with the eye, unlike
      // those of the owl.
      ell(c, 47, 65, 3.3, 2.7); fillWith(c, hex(0xffffff)); ell(c, 55.5, 74, 1.7, 1.3); fillWith(c, hex(0xffffff, .8));
    });
    f.flat([&](cairo_t* c) { flip(c, s); leaf(c, {66, 60}, {47, 50}, 2.6, -2); fillWith(c, hex(0xffe0b0, .9)); });  // light brow
  }
  // The nose is drawn after the muzzle and its fur, so its edge stays sharp.
  f.part({.depth = 1, .amb = .5, .dif = .5, .spec = 1, .shin = 24, .rim = .6}, [](cairo_t* c) { spline(c, {{75, 90}, {84, 91}, {86, 96}, {79, 104}, {75, 105.5}, {71, 104}, {64, 96}, {66, 91}}); lin(c, 0, 90, 0, 105, {{0, hex(0x4a3040)}, {1, hex(0x0c060c)}}); cairo_fill(c); });
  // the mark of the forest
  auto mark = [](cairo_t* c) { leaf(c, {75, 53}, {75, 35}, 4.4); leaf(c, {73, 53.5}, {65, 42}, 3, 1); leaf(c, {77, 53.5}, {85, 42}, 3, -1); };
  // The mark is drawn twice: a teal layer as its glow and then, on top of it, the same leaves in a
  // pale gradient.
  f.flat([&](cairo_t* c) { mark(c); fillWith(c, hex(0x20d8c0, .8)); }, 1.6, CAIRO_OPERATOR_OVER, true);
  f.flat([&](cairo_t* c) { mark(c); lin(c, 0, 34, 0, 54, {{0, hex(0xf2fffb)}, {1, hex(0x6cffe4)}}); cairo_fill(c); });
  f.outline(hex(0x1c0a1c, .95), 1.1);
  return std::move(f.acc);
}

// ------------------------------------------------------------------ butterfly
static Layer butterfly() {
  Figure f(W, H);
  // The value is lower than for the flowers because the thin wings should hardly darken each other
  // where they overlap.
  f.occA = .4;
  // The outline of a wing and the point where it joins the body. Colours, veins, cells and dots
  // are all laid out around root.
  struct Wing { std::vector<P> p; P root, tip; };
  Wing up{{{74, 62}, {60, 36}, {36, 10}, {12, 6}, {5, 18}, {10, 40}, {22, 60}, {44, 72}, {68, 72}}, {72, 66}, {8, 8}};
  Wing lo{{{73, 70}, {50, 72}, {30, 80}, {22, 96}, {30, 112}, {34, 126}, {42, 116}, {54, 112}, {66, 96}}, {72, 74}, {30, 116}};
  // The lower wings come first, so the upper ones overlap them.
  for (auto* w : {&lo, &up})
    for (int s = 0; s < 2; s++)
      f.part({.depth = .22, .amb = .85, .dif = .5, .spec = .35, .shin = 12, .rim = .7, .bump = 1.6, .soft = 1}, [&](cairo_t* c) {
        if (s) { cairo_translate(c, 150, 0); cairo_scale(c, -1, 1); }
        // The clip uses up the path, but the border needs it once more, so a copy is kept. The
        // copy belongs to this code and has to be destroyed below, on each way out of the
        // callback.
        spline(c, w->p); cairo_path_t* edge = cairo_copy_path(c); cairo_clip(c);
        // R is the wing's reach from its root. All distances below are shares of it, so both kinds
        // of wing use the same code.
        bool u = w == &up; double R = u ? 92 : 64;
        rad(c, w->root.x, w->root.y, 4, R, u ? Stops{{0, hex(0xf4ffff)}, {.2, hex(0x9af4ff)}, {.45, hex(0x22b4f2)}, {.7, hex(0x3a50e6)}, {.86, hex(0x5a1fb0)}, {1, hex(0x1b0b48)}}
                                             : Stops{{0, hex(0xfff0ff)}, {.25, hex(0xf3a8ff)}, {.55, hex(0xb44af0)}, {.8, hex(0x5a20b4)}, {1, hex(0x1b0b48)}});
        cairo_paint(c);
        // bright cells between the veins
        int n = u ? 7 : 5; double a0 = u ? 3.28 : 2.02, a1 = u ? 4.18 : 3.0;
        // The cells lie midway between the veins, hence i + .5. For an upper wing the angles from
        // 3.28 to 4.18 point left and up, and seven cells are about .13 apart.
        for (int i = 0; i < n; i++) {
          double a = lerp(a0, a1, (i + .5) / n), r0 = R * .34, r1 = R * (u ? .78 : .74);
          leaf(c, {w->root.x + cos(a) * r0, w->root.y + sin(a) * r0}, {w->root.x + cos(a) * r1, w->root.y + sin(a) * r1}, R * .055, 0, .6);
          // The gradient starts where the cell does, with alpha 0, so the cell seems to light up
          // towards the wing's edge.
          rad(c, w->root.x, w->root.y, r0, r1, {{0, hex(0xffffff, .0)}, {.6, u ? hex(0xa8f6ff, .5) : hex(0xffc8ff, .5)}, {1, hex(0xffffff, .8)}}); cairo_fill(c);
        }
        // n cells need n + 1 veins, so this loop includes n. The veins run to 1.1 * R, beyond the
        // wing, and the clip cuts them at its edge.
        for (int i = 0; i <= n; i++) { double a = lerp(a0, a1, double(i) / n); cairo_move_to(c, w->root.x, w->root.y); cairo_curve_to(c, w->root.x + cos(a + .16) * R * .4, w->root.y + sin(a + .16) * R * .4, w->root.x + cos(a) * R * .7, w->root.y + sin(a) * R * .7, w->root.x + cos(a - .03) * R * 1.1, w->root.y + sin(a - .03) * R * 1.1); }
        src(c, hex(0x140838, .8)); cairo_set_line_width(c, 1); cairo_stroke(c);
        // The clip also hides the outer half of this stroke: of a width of 8, a border of 4
        // remains inside the wing.
        cairo_append_path(c, edge); cairo_path_destroy(edge); src(c, hex(0x12072e)); cairo_set_line_width(c, u ? 8 : 7); cairo_stroke(c);
        // The pale dots sit on the dark border and so must come after it.
        for (int i = 0; i < n; i++) { double a = lerp(a0, a1, (i + .5) / n), r = R * (u ? .90 : .84); ell(c, w->root.x + cos(a) * r, w->root.y + sin(a) * r, 1.7, 1.7); fillWith(c, hex(0xd8ffff)); }
      });
  // wing light
  f.flat([](cairo_t* c) { ell(c, 75, 66, 34, 34); rad(c, 75, 66, 0, 34, {{0, hex(0x8ff4ff, .55)}, {1, hex(0x8ff4ff, 0)}}); cairo_fill(c); }, 0, CAIRO_OPERATOR_ADD, true);
  // The feelers go straight onto the finished image without any shading. They are drawn before the
  // head, which covers their roots.
  both(f.acc.c, [](cairo_t* c) { cairo_move_to(c, 74, 44); cairo_curve_to(c, 70, 28, 62, 20, 54, 17); src(c, hex(0xe8b04a)); cairo_set_line_width(c, 1.4); cairo_set_line_cap(c, CAIRO_LINE_CAP_ROUND); cairo_stroke(c); ell(c, 54, 17, 2.4, 2.4); fillWith(c, hex(0xffe9a0)); });
  Mat gold{.depth = 1, .metal = &GOLD, .tint = .25};
  // The abdomen comes first, then the thorax and the head, each covering the joint with the one
  // before.
  f.part(gold, [](cairo_t* c) { spline(c, {{75, 74}, {80, 84}, {79, 104}, {75, 116}, {71, 104}, {70, 84}}); fillWith(c, hex(0xffd98a)); });
  // The rings are wider than the abdomen, from x = 69 to 81, and rely on being limited to what is
  // already drawn.
  f.flat([](cairo_t* c) { for (int i = 0; i < 6; i++) { cairo_move_to(c, 69, 84 + i * 5); cairo_curve_to(c, 73, 87 + i * 5, 77, 87 + i * 5, 81, 84 + i * 5); } src(c, hex(0x4a2408, .7)); cairo_set_line_width(c, 1); cairo_stroke(c); }, 0, CAIRO_OPERATOR_OVER, true);
  f.part(gold, [](cairo_t* c) { ell(c, 75, 65, 7, 12); fillWith(c, hex(0xffe0a0)); });
  f.part(gold, [](cairo_t* c) { ell(c, 75, 48, 6, 6); fillWith(c, hex(0xffe0a0)); });
  f.outline(hex(0x0c0626, .9), 1);
  return std::move(f.acc);
}

// ------------------------------------------------------------------ flowers
void petal(Figure& f, double a, double r0, double r1, double w, const Stops& col, double fat, double depth, P o) {
  // A petal is drawn along the x axis and then turned by a around o. r0 and r1 are the distances
  // of its base and its tip from o, so r1 must be greater than r0; col needs at least one stop.
  f.part({.depth = depth, .amb = .74, .dif = .56, .spec = .28, .shin = 12, .rim = .75, .occ = .35, .bump = 1.1}, [&](cairo_t* c) {
    cairo_translate(c, o.x, o.y); cairo_rotate(c, a);
    double l = r1 - r0;
    // Both edges start at the base and meet in the tip. fat tells how far along the widest place
    // is pulled, as a share of the length.
    cairo_move_to(c, r0, 0); cairo_curve_to(c, r0 + l * .25, -w, r0 + l * fat, -w * 1.25, r1, 0); cairo_curve_to(c, r0 + l * fat, w * 1.25, r0 + l * .25, w, r0, 0); cairo_close_path(c);
    // The gradient is centred on the flower and not on the petal, so the same colours appear at
    // the same distance in each petal of a ring.
    cairo_clip(c); rad(c, 0, 0, r0, r1, col); cairo_paint(c);
    // Eleven veins fan out from the base and close up again near the tip. They alternate between
    // the light colour of the tip and a darkened one of the base, and the middle one is twice as
    // thick.
    for (int i = -5; i <= 5; i++) { cairo_move_to(c, r0, 0); cairo_curve_to(c, r0 + l * .4, i * w * .22, r0 + l * .7, i * w * .26, r1 + 2, i * w * .08); src(c, i & 1 ? al(col.back().c, .22) : al(mul(col.front().c, .7), .30)); cairo_set_line_width(c, i ? .45 : .9); cairo_stroke(c); }
  });
}
static Layer blueFlower() {
  Figure f(W, H);
  C d = hex(0x0c4a44), l = hex(0x49d69a);
  // The leaves are drawn before the petals, so that only their outer ends show. Opposite leaves
  // get opposite bends, which makes the pairs symmetrical.
  leafLit(f, {75, 70}, {12, 100}, 13, 3, d, l); leafLit(f, {75, 70}, {138, 100}, 13, -3, d, l); leafLit(f, {75, 70}, {22, 28}, 11, -2, d, l); leafLit(f, {75, 70}, {128, 28}, 11, 2, d, l);
  f.occA = .7; f.occR = 3;
  Stops back{{0, hex(0x0a1060)}, {.5, hex(0x1a30b8)}, {.85, hex(0x2f6cff)}, {1, hex(0x8ad0ff)}}, front{{0, hex(0x2a18a0)}, {.3, hex(0x1f50e8)}, {.72, hex(0x3fa8ff)}, {.92, hex(0x9ae4ff)}, {1, hex(0xf4ffff)}};
  // The back ring is turned by PI / 6, half the distance between two petals, and reaches 63
  // instead of 54, so its tips show in the gaps of the front ring.
  for (int i = 0; i < 6; i++) petal(f, i * PI / 3 + PI / 6 - PI / 2, 4, 63, 15, back, .62, .5, {X, Y});
  for (int i = 0; i < 6; i++) petal(f, i * PI / 3 - PI / 2, 3, 54, 14, front, .6, .6, {X, Y});
  // Added light brightens the petals around the heart instead of covering them, so their veins
  // remain visible.
  f.flat([](cairo_t* c) { ell(c, X, Y, 24, 24); rad(c, X, Y, 0, 24, {{0, hex(0xfff2a8, 1)}, {.35, hex(0x9af0ff, .75)}, {1, hex(0x3fa8ff, 0)}}); cairo_fill(c); }, 0, CAIRO_OPERATOR_ADD, true);
  // Eight stamens, alternately 15 and 18 long. The turn of .2 keeps them off the middle lines of
  // the petals.
  for (int i = 0; i < 8; i++) { double a = i * PI / 4 + .2, r = 15 + 3 * (i & 1); f.flat([&](cairo_t* c) { cairo_move_to(c, X, Y); cairo_line_to(c, X + cos(a) * r, Y + sin(a) * r); src(c, hex(0xfff0b0)); cairo_set_line_width(c, 1.3); cairo_stroke(c); });
    f.part({.depth = 1, .amb = .8, .dif = .6, .spec = .8}, [&](cairo_t* c) { ell(c, X + cos(a) * r, Y + sin(a) * r, 2.9, 2.9); fillWith(c, hex(0xffc23a)); }); }
  // The heart is last, since it hides the place where all the stamens start.
  f.part({.depth = 1, .amb = .8, .dif = .6, .spec = .8}, [&](cairo_t* c) { ell(c, X, Y, 6.5, 6.5); rad(c, X, Y, 0, 7, {{0, hex(0xfffbd0)}, {1, hex(0xf0a020)}}); cairo_fill(c); });
  f.outline(hex(0x070a30, .95), 1.1);
  return std::move(f.acc);
}
static Layer redFlower() {
  Figure f(W, H);
  C d = hex(0x0c4a3a), l = hex(0x5fd67a);
  leafLit(f, {75, 72}, {8, 92}, 14, 4, d, l); leafLit(f, {75, 72}, {142, 92}, 14, -4, d, l); leafLit(f, {75, 80}, {44, 130}, 12, 2, d, l); leafLit(f, {75, 80}, {106, 130}, 12, -2, d, l);
  f.occA = .8; f.occR = 3.2; f.occY = 2.6;
  // Draws one rounded petal whose middle is dist away from (75, 64). The turn by a + PI / 2 makes
  // its upper side point outwards, so the notched lip is on the rim of the flower.
  auto cup = [&](double a, double dist, double r, double squash, C in, C out) {
    f.part({.depth = .55, .amb = .7, .dif = .62, .spec = .2, .shin = 14, .rim = .8, .occ = .4, .bump = .8}, [&](cairo_t* c) {
      cairo_translate(c, X + cos(a) * dist, 64 + sin(a) * dist); cairo_rotate(c, a + PI / 2);
      cairo_move_to(c, 0, r * .9); cairo_curve_to(c, -r * 1.0, r * .7, -r * 1.25, -r * .5 * squash, -r * .45, -r * .8 * squash);
      cairo_curve_to(c, -r * .2, -r * .95 * squash, -r * .1, -r * .7 * squash, 0, -r * .78 * squash); cairo_curve_to(c, r * .1, -r * .7 * squash, r * .2, -r * .95 * squash, r * .45, -r * .8 * squash);
      cairo_curve_to(c, r * 1.25, -r * .5 * squash, r * 1.0, r * .7, 0, r * .9); cairo_close_path(c);
      // The gradient runs from the dark root to a pale lip. Where the next ring overlaps, its
      // light lip meets this dark root, and that gives the rose its depth.
      lin(c, 0, r * .8, 0, -r * .9 * squash, {{0, mul(in, .4)}, {.35, in}, {.78, out}, {.93, mix(out, hex(0xffc0b0), .45)}, {1, hex(0xffe6dc)}}); cairo_fill(c);
    });
  };
  // The rings are laid from the outside in: 7, 6, 5 and 3 petals at 33, 22, 12.5 and 6 from the
  // middle. Each has an offset of its own, so that petals don't line up from ring to ring.
  for (int i = 0; i < 7; i++) cup(i * 2 * PI / 7 - PI / 2 + .45, 33, 25, 1, hex(0x9c0f3c), hex(0xe8264e));
  for (int i = 0; i < 6; i++) cup(i * 2 * PI / 6 - PI / 2 + .1, 22, 22, 1, hex(0xb01040), hex(0xff3f5e));
  for (int i = 0; i < 5; i++) cup(i * 2 * PI / 5 - PI / 2 + .6, 12.5, 17, 1, hex(0xb8103e), hex(0xff5a6a));
  for (int i = 0; i < 3; i++) cup(i * 2 * PI / 3 - PI / 2 + .2, 6, 11, 1, hex(0xa80c38), hex(0xff7a7c));
  // The warm light is added after the innermost ring, so it seems to come out of the heart.
  f.flat([](cairo_t* c) { ell(c, X, 64, 15, 15); rad(c, X, 64, 0, 15, {{0, hex(0xffc060, .6)}, {1, hex(0xff5030, 0)}}); cairo_fill(c); }, 0, CAIRO_OPERATOR_ADD, true);
  // dew
  for (P p : {P{44, 44}, {104, 78}, {60, 94}}) f.part({.depth = 1, .amb = .9, .dif = .3, .spec = 1.2, .shin = 40, .rim = .8}, [&](cairo_t* c) { ell(c, p.x, p.y, 3.6, 3.9); rad(c, p.x + 1, p.y + 1, 0, 4, {{0, hex(0xffb0c0, .9)}, {1, hex(0xb01848, .9)}}); cairo_fill(c); });
  f.outline(hex(0x26040f, .95), 1.1);
  return std::move(f.acc);
}

// ------------------------------------------------------------------ banner under wild and scatter
static void banner(Figure& f, const std::string& t, const Stops& body, double size) {
  // The band is centred on y = 113; with its points it spans x = 9 to 141, so it stays on the
  // canvas.
  double y = 113, h = 20, w = 118;
  f.part({.body = Body::Bevel, .width = 3, .depth = .9, .metal = &GOLD, .tint = .1}, [&](cairo_t* c) {
    // The gold plate reaches 12 above and below the middle. The coloured one reaches 9, so a frame
    // 3 high remains, as wide as the bevel.
    cairo_move_to(c, X - w / 2 - 7, y); cairo_line_to(c, X - w / 2, y - h / 2 - 2); cairo_line_to(c, X + w / 2, y - h / 2 - 2); cairo_line_to(c, X + w / 2 + 7, y); cairo_line_to(c, X + w / 2, y + h / 2 + 2); cairo_line_to(c, X - w / 2, y + h / 2 + 2); cairo_close_path(c); fillWith(c, hex(0xffffff)); });
  f.flat([&](cairo_t* c) {
    cairo_move_to(c, X - w / 2 - 2.5, y); cairo_line_to(c, X - w / 2 + 2, y - h / 2 + 1); cairo_line_to(c, X + w / 2 - 2, y - h / 2 + 1); cairo_line_to(c, X + w / 2 + 2.5, y); cairo_line_to(c, X + w / 2 - 2, y + h / 2 - 1); cairo_line_to(c, X - w / 2 + 2, y + h / 2 - 1); cairo_close_path(c);
    lin(c, 0, y - h / 2, 0, y + h / 2, body); cairo_fill(c); });
  // The letters get a layer of their own, because their bevel has to follow the shape of the
  // letters and not that of the band beneath.
  Layer l(0, 0, W, H);
  textPathMid(l.c, t, {DISPLAY, size, 1.2}, X, y + .2); src(l.c, hex(0xffffff)); cairo_fill(l.c);
  lit(l, {.body = Body::Bevel, .width = 1.8, .depth = .8, .soft = .3, .metal = &GOLD, .tint = 0});
  // The shadow is made from the lit letters but goes onto the figure first, so they cover all of
  // it except its rim.
  shadow(f.acc.c, l, hex(0, .9), 0, 1, .9, 1.6); l.put(f.acc.c);
}

// ------------------------------------------------------------------ forest spirit: the wild
static Layer spirit() {
  Figure f(W, H);
  f.occA = .5;
  C d = hex(0x0b5a44), l = hex(0x9cf77a);
  auto flip = [](cairo_t* c, int s) { if (s) { cairo_translate(c, 150, 0); cairo_scale(c, -1, 1); } };
  // antlers
  std::vector<std::vector<P>> tw{{{60, 32}, {48, 24}, {36, 20}, {24, 5}}, {{47, 23}, {44, 12}, {47, 3}}, {{35, 19}, {22, 22}, {11, 18}}};
  for (int s = 0; s < 2; s++) for (size_t i = 0; i < tw.size(); i++)
    f.part({.depth = 1, .amb = .7, .spec = .2, .rim = 1, .bump = 1}, [&](cairo_t* c) { flip(c, s); taper(c, tw[i], i ? 5 : 8, 1.8); lin(c, 60, 32, 20, 5, {{0, hex(0x8a5a3c)}, {1, hex(0xffe6b0)}}); cairo_fill(c); });
  // hair: long locks, back to front
  struct L { std::vector<P> p; double w; };
  // Each lock is a line with its width at the root. They start close together at the parting, and
  // the later ones lie nearer to the face and partly cover the earlier ones.
  std::vector<L> hair{{{{70, 24}, {34, 34}, {18, 66}, {6, 88}}, 15}, {{{70, 24}, {38, 38}, {26, 74}, {12, 104}}, 15}, {{{72, 24}, {42, 40}, {33, 78}, {26, 106}}, 15}, {{{72, 24}, {46, 38}, {42, 78}, {42, 108}}, 14}, {{{74, 23}, {48, 30}, {43, 60}, {34, 92}}, 13}, {{{74, 23}, {40, 30}, {26, 56}, {22, 84}}, 13}, {{{74, 24}, {50, 34}, {47, 70}, {50, 104}}, 11}};
  int n = 0;
  for (auto& h : hair) { for (int s = 0; s < 2; s++) f.part({.depth = .8, .amb = .72, .dif = .6, .spec = .35, .shin = 10, .rim = .9, .bump = 1.1}, [&](cairo_t* c) {
      // The clip keeps the strands inside the lock. The middle colour alternates between
      // neighbouring locks, so they can be told apart.
      flip(c, s); taper(c, h.p, h.w, 1.2); cairo_clip(c); lin(c, 75, 24, 20, 104, {{0, hex(0x0c6a5a)}, {.45, n & 1 ? hex(0x1fb088) : hex(0x17987c)}, {1, hex(0xa4ffc0)}}); cairo_paint(c);
      // Strands are copies of the lock's line, shifted sideways by 2.2, 1.4 and .6 times i at its
      // second, third and fourth point. The root isn't shifted, so they spread from one point and
      // draw together towards the tip.
      for (int i = -4; i <= 4; i++) { std::vector<P> q = h.p; for (size_t k = 1; k < q.size(); k++) q[k].x += i * (3. - double(k) * .8); spline(c, q, false); src(c, i & 1 ? hex(0xc8ffe0, .45) : hex(0x043c34, .5)); cairo_set_line_width(c, .7); cairo_stroke(c); } });
    // Counted once per lock and not per side, so that left and right have the same colour.
    n++; }
  // pointed ears
  for (int s = 0; s < 2; s++) { f.part({.depth = .6, .amb = .8, .dif = .5, .spec = .1, .rim = .6}, [&](cairo_t* c) { flip(c, s); leaf(c, {55, 68}, {33, 46}, 6.5, -1); lin(c, 55, 68, 33, 46, {{0, hex(0xe8b8a0)}, {1, hex(0xfff0dc)}}); cairo_fill(c); }); f.flat([&](cairo_t* c) { flip(c, s); leaf(c, {52, 64}, {38, 50}, 2.6, -1); fillWith(c, hex(0xb86a68, .6)); }); }
  // face
  f.part({.depth = .40, .amb = .84, .dif = .46, .spec = .08, .shin = 8, .rim = .35, .occ = .3, .soft = 1.4}, [&](cairo_t* c) {
    cairo_move_to(c, 75, 30); cairo_curve_to(c, 92, 30, 100.5, 44, 99, 62); cairo_curve_to(c, 97.5, 78, 86, 95, 75, 98); cairo_curve_to(c, 64, 95, 52.5, 78, 51, 62); cairo_curve_to(c, 49.5, 44, 58, 30, 75, 30); cairo_close_path(c); cairo_clip(c);
    lin(c, 0, 30, 0, 98, {{0, hex(0xffe9d2)}, {.6, hex(0xffdfc8)}, {1, hex(0xf4bfa8)}}); cairo_paint(c);
    // Both halves are drawn inside the clip of the face. The save and restore keep the mirrored
    // axes of one from reaching the other.
    for (int s = 0; s < 2; s++) { cairo_save(c); flip(c, s);
      ell(c, 59, 76, 9, 6.5); rad(c, 59, 76, 0, 9, {{0, hex(0xff6a70, .5)}, {1, hex(0xff6a70, 0)}}); cairo_fill(c);              // blush
      ell(c, 63, 61, 12, 9); rad(c, 63, 60, 2, 12, {{0, hex(0x2a9a80, .45)}, {1, hex(0x2a9a80, 0)}}); cairo_fill(c); cairo_restore(c); } // shade round the eyes
  });
  // eyes
  for (int s = 0; s < 2; s++) {
    // The outline of the opening, also used as a clip, so the iris may be larger than what is
    // visible between the lids. It mirrors the axes for everything after it in the callback.
    auto open = [&](cairo_t* c) { flip(c, s); cairo_move_to(c, 70.5, 65.5); cairo_curve_to(c, 68, 57.5, 59, 55.5, 53.6, 61.2); cairo_curve_to(c, 57, 68.5, 65, 70, 70.5, 65.5); cairo_close_path(c); };
    f.flat([&](cairo_t* c) { open(c); cairo_clip(c); lin(c, 0, 57, 0, 70, {{0, hex(0xa8c8c8)}, {.5, hex(0xffffff)}}); cairo_paint(c);
      // The light of the iris starts below its middle, while the pupil stays in the middle, so the
      // lower half glows.
      ell(c, 62.2, 62.8, 5.4, 5.9); rad2(c, 62.2, 65.5, 0, 62.2, 62.8, 5.9, {{0, hex(0xd8ffb0)}, {.45, hex(0x2fe0a0)}, {.85, hex(0x078a78)}, {1, hex(0x023c40)}}); cairo_fill(c);
      ell(c, 62.2, 62.8, 2.4, 2.7); fillWith(c, hex(0x021418)); ell(c, 60.2, 60.3, 1.7, 1.5); fillWith(c, hex(0xffffff)); ell(c, 64.4, 65.6, .9, .8); fillWith(c, hex(0xffffff, .85)); });
    f.flat([&](cairo_t* c) { flip(c, s); cairo_set_line_cap(c, CAIRO_LINE_CAP_ROUND); src(c, hex(0x06302e));
      // The upper lashes are a filled shape and not a stroke: it begins and ends in a point at the
      // inner corner and runs out to a tip at (48.8, 57.4), beyond the eye.
      cairo_move_to(c, 71, 65.8); cairo_curve_to(c, 68, 56.6, 58.5, 54.4, 53, 61); cairo_line_to(c, 48.8, 57.4); cairo_curve_to(c, 55, 51.8, 68, 54.5, 71, 65.8); cairo_close_path(c); cairo_fill(c);
      cairo_move_to(c, 53.6, 61.2); cairo_curve_to(c, 57, 68.6, 65, 70, 70.5, 65.6); cairo_set_line_width(c, .6); cairo_stroke(c);
      taper(c, {{70, 52.4}, {63, 49.4}, {56, 48.4}, {49.8, 52}}, 2.1, .5); src(c, hex(0x0a5a4c)); cairo_fill(c); });
  }
  // nose, lips
  f.flat([](cairo_t* c) {
    cairo_set_line_cap(c, CAIRO_LINE_CAP_ROUND); src(c, hex(0xc47a68, .9)); cairo_set_line_width(c, 1); cairo_move_to(c, 71.8, 77.6); cairo_curve_to(c, 73, 79.2, 77, 79.2, 78.2, 77.6); cairo_stroke(c);
    ell(c, 75, 71, 1.5, 5.5); rad(c, 75, 71, 0, 5.5, {{0, hex(0xffffff, .8)}, {1, hex(0xffffff, 0)}}); cairo_fill(c);
  });
  f.part({.depth = .6, .amb = .85, .dif = .5, .spec = .7, .shin = 16, .rim = 0}, [](cairo_t* c) { cairo_move_to(c, 65.4, 83.2); cairo_curve_to(c, 69, 83.8, 72.5, 82.4, 75, 83.8); cairo_curve_to(c, 77.5, 82.4, 81, 83.8, 84.6, 83.2); cairo_curve_to(c, 80, 92.4, 70, 92.4, 65.4, 83.2); cairo_close_path(c); lin(c, 0, 82, 0, 91, {{0, hex(0xc8304c)}, {.4, hex(0xe84a60)}, {1, hex(0xff8a90)}}); cairo_fill(c); });
  // The line follows the upper edge of the lips and reaches slightly beyond both corners, which
  // gives the mouth its smile.
  f.flat([](cairo_t* c) { cairo_move_to(c, 64.8, 82.6); cairo_curve_to(c, 70, 87.8, 80, 87.8, 85.2, 82.6); src(c, hex(0x7a1030, .8)); cairo_set_line_width(c, .8); cairo_stroke(c);
    for (int s = -1; s <= 1; s += 2) for (int i = 0; i < 3; i++) { ell(c, 75 + s * (12.5 + i * 3.4), 73.5 - i * 1.4, .95, .95); fillWith(c, hex(0x30d8b8)); } });  // painted dots
  // fringe and leaf crown
  for (int s = 0; s < 2; s++) f.part({.depth = .8, .amb = .72, .dif = .6, .spec = .4, .shin = 10, .rim = .7, .bump = 1}, [&](cairo_t* c) { flip(c, s); cairo_move_to(c, 76, 27); cairo_curve_to(c, 60, 26, 48, 36, 47, 66); cairo_curve_to(c, 53, 52, 60, 44, 76, 37); cairo_close_path(c); cairo_clip(c); lin(c, 75, 26, 48, 64, {{0, hex(0x129074)}, {.5, hex(0x2cc898)}, {1, hex(0xa0ffc4)}}); cairo_paint(c); for (int i = 0; i < 8; i++) { cairo_move_to(c, 76, 27 + i * 1.4); cairo_curve_to(c, 62, 27 + i * 2, 50 + i, 38 + i * 1.6, 47 + i * .6, 66); src(c, i & 1 ? hex(0xd0ffe4, .5) : hex(0x043c34, .5)); cairo_set_line_width(c, .6); cairo_stroke(c); } });
  // t counts down from 4 to 0, so the outer leaves come first and the middle ones lie on top. The
  // outermost start 28.8 from the middle and 12 lower, following the curve of the forehead.
  for (int i = 0; i < 5; i++) for (int s = -1; s <= 1; s += 2) { double t = 4 - i, x = 75 + s * t * 7.2, y = 31 + t * t * .75; leafLit(f, {x, y + 3}, {x + s * (4 + t * 2.8), y - 17 + t * 2.2}, 6, 0, d, l, .8); }
  // A small blossom in the middle, with the same petals as the large flower, covers the roots of
  // the inner leaves.
  for (int i = 0; i < 5; i++) petal(f, i * 2 * PI / 5 - PI / 2, 1, 10, 4.6, {{0, hex(0xff8ab0)}, {1, hex(0xffffff)}}, .7, .7, {75, 31});
  f.part({.depth = 1, .amb = .8, .spec = .8}, [&](cairo_t* c) { ell(c, 75, 31, 3, 3); fillWith(c, hex(0xffc23a)); });
  for (int s = 0; s < 2; s++) for (P p : {P{24, 5}, {47, 4}, {11, 18}}) {
    // Mirrored by hand: a round light looks the same from both sides, so its place is all that
    // must change.
    double x = s ? 150 - p.x : p.x;
    f.flat([&](cairo_t* c) { ell(c, x, p.y + 1, 7, 7); rad(c, x, p.y + 1, 0, 7, {{0, hex(0xfff8b0, 1)}, {.4, hex(0xffe060, .5)}, {1, hex(0xffd040, 0)}}); cairo_fill(c); ell(c, x, p.y + 1, 2.2, 2.2); fillWith(c, hex(0xffffff)); });
  }
  // The banner covers the lower ends of the hair, so it has to come after them.
  banner(f, "WILD", {{0, hex(0x14a070)}, {.5, hex(0x066048)}, {1, hex(0x032e2a)}}, 21);
  f.outline(hex(0x03201f, .85), .9);
  // This light is put behind everything drawn so far. It follows the outline, which would
  // otherwise have the glow as part of the figure. The gradient is squeezed by .78, so its radius
  // of 74 ends at about 58, the ellipse's half height.
  f.flat([](cairo_t* c) { ell(c, 75, 58, 74, 58); cairo_save(c); cairo_translate(c, 75, 58); cairo_scale(c, 1, .78); rad(c, 0, 0, 10, 74, {{0, hex(0xa8ffd8, .95)}, {.5, hex(0x2fe0a8, .45)}, {1, hex(0x10b090, 0)}}); cairo_fill(c); cairo_restore(c); }, 0, CAIRO_OPERATOR_DEST_OVER);
  return std::move(f.acc);
}

// ------------------------------------------------------------------ portal: the scatter
static Layer portal() {
  Figure f(W, H);
  // o is the middle of the gate, and the ring of stones lies between r and R.
  P o{75, 57}; double R = 52, r = 37;
  // the whirl, pixel by pixel
  {
    Layer l(0, 0, W, H); auto q = l.px();
    Stops col{{0, hex(0x12043c)}, {.25, hex(0x3a0f9c)}, {.45, hex(0x7a2cf0)}, {.62, hex(0x2f9cff)}, {.8, hex(0x7ff4ff)}, {1, hex(0xffffff)}};
    for (int y = 0; y < l.H; y++) for (int x = 0; x < l.W; x++) {
      // d is 1 at r + 3 = 40, so the whirl reaches 3 under the stones and no gap opens at their
      // uneven inner edge.
      double dx = (x + .5) / l.k - o.x, dy = (y + .5) / l.k - o.y, d = std::hypot(dx, dy) / (r + 3);
      if (d > 1.03) continue;
      // The angle is twisted by up to 5.76 in the middle and not at all at the rim, which winds
      // the arms into a spiral. The noise is read through sine and cosine, so it has no seam where
      // the angle jumps.
      double a = std::atan2(dy, dx) + 3.6 * std::pow(1 - std::min(1., d), 1.1) * 1.6, n = fbm(cos(a) * 2.2 + 5 + d * 1.5, sin(a) * 2.2 + 5 - d * 1.5, 5, 3);
      // The factor 3 gives three arms; it must be a whole number for them to close after a full
      // turn. The other terms brighten the heart and the rim and darken the zone around the heart.
      double v = .5 + .5 * sin(a * 3 + n * 5), t = std::clamp(.18 + .5 * v * (1 - .35 * d) + .75 * std::exp(-d * d * 9) + .35 * smooth(.78, 1, d) - .18 * smooth(.25, .6, d), 0., 1.);
      // The alpha is 1 up to d = .97 and 0 from 1.02, a soft edge that lies hidden under the ring.
      C k = ramp(col, t); double A = std::clamp((1.02 - d) * 20, 0., 1.);
      // Cairo expects colours already multiplied by their alpha, hence the A in each channel.
      q[size_t(y) * l.W + x] = uint32_t(A * 255) << 24 | uint32_t(k.r * A * 255) << 16 | uint32_t(k.g * A * 255) << 8 | uint32_t(k.b * A * 255);
    }
    // The layer is marked as changed before it is drawn, as its pixels were set without cairo.
    l.dirty(); l.put(f.acc.c);
  }
  // The square root spreads the stars evenly over the disc, and .95 keeps their middles off the
  // stones.
  f.flat([&](cairo_t* c) { std::mt19937 g(4); std::uniform_real_distribution<double> u(0, 1); for (int i = 0; i < 26; i++) { double a = u(g) * 2 * PI, d = r * std::sqrt(u(g)) * .95, s = .4 + u(g); star(c, o.x + cos(a) * d, o.y + sin(a) * d, 4, s * 2.2, s * .5); fillWith(c, hex(0xffffff, .9)); } });
  // ring of stones
  int n = 12;
  for (int i = 0; i < n; i++)
    f.part({.body = Body::Bevel, .width = 4.5, .depth = .8, .amb = .62, .dif = .7, .spec = .12,   .shin = 10, .rim = .6, .bump = 2.2}, [&](cairo_t* c) {
      // Stones are counted from the top. Each gives up .022 on both sides as a joint, and every
      // third one stands out by 3.5.
      double a = i * 2 * PI / n - PI / 2, h = PI / n - .022, R2 = R + (i % 3 ? 0 : 3.5);
      // The second arc runs backwards, so the two join into one closed block. It is a little
      // shorter, which narrows the stone towards the middle.
      cairo_arc(c, o.x, o.y, R2, a - h, a + h); cairo_arc_negative(c, o.x, o.y, r, a + h * .97, a - h * .97); cairo_close_path(c);
      C s = mix(hex(0x6e74ac), hex(0x4c4e86), noise(i * 3.1, 2)); rad(c, o.x, o.y, r, R, {{0, mix(s, hex(0x9a6cff), .5)}, {.35, mul(s, .9)}, {1, mix(s, hex(0xdfe6ff), .2)}}); cairo_fill_preserve(c); cairo_clip(c);
      // The seed depends on the stone, so each one has its own speckles.
      std::mt19937 g(static_cast<unsigned>(i + 3)); std::uniform_real_distribution<double> u(0, 1);
      // Speckles are strewn up to .25 to either side of the stone's middle, about its half width
      // of .24, and the clip removes what falls outside.
      for (int j = 0; j < 130; j++) { ell(c, o.x + cos(a + (u(g) - .5) * .5) * lerp(r, R, u(g)), o.y + sin(a + (u(g) - .5) * .5) * lerp(r, R, u(g)), .3 + u(g), .3 + u(g) * .6); fillWith(c, hex(j & 1 ? 0x3a3a68 : 0xc8d0f4, .28)); }
    });
  // runes
  auto runes = [&](cairo_t* c, double w) {
    cairo_set_line_width(c, w); cairo_set_line_cap(c, CAIRO_LINE_CAP_ROUND); cairo_set_line_join(c, CAIRO_LINE_JOIN_ROUND);
    // Six signs as lines through points, drawn around the origin and at most 4 high to either
    // side, so they fit on a stone 15 deep.
    static const std::vector<std::vector<P>> g{{{-2, 4}, {-2, -4}, {2.4, -1}, {-2, 1}}, {{0, 4}, {0, -4}}, {{-3, 4}, {0, -4}, {3, 4}}, {{-2.4, -4}, {2.4, 4}, {2.4, -4}, {-2.4, 4}}, {{0, 4}, {0, -1}, {-3, -4}}, {{-2.5, 0}, {0, -4}, {2.5, 0}, {0, 4}, {-2.5, 0}}};
    // i * 5 % 6 visits the signs in the order 0, 5, 4, 3, 2, 1, so neighbours differ and each sign
    // occurs twice. Cairo's path is not part of the saved state, so it can still be stroked after
    // the restore.
    for (int i = 0; i < n; i++) { double a = i * 2 * PI / n - PI / 2; cairo_save(c); cairo_translate(c, o.x + cos(a) * (r + R) / 2, o.y + sin(a) * (r + R) / 2); cairo_rotate(c, a + PI / 2); auto& q = g[size_t(i * 5) % g.size()]; cairo_move_to(c, q[0].x, q[0].y); for (auto& p : q) cairo_line_to(c, p.x, p.y); if (i % 3 == 1) { cairo_move_to(c, 0, -1); cairo_line_to(c, 3, -4); } cairo_restore(c); cairo_stroke(c); }
  };
  // The wide blue strokes are the glow, so they come before the thin bright ones that run along
  // their middle.
  f.flat([&](cairo_t* c) { src(c, hex(0x2fa8ff, .8)); runes(c, 3); }, 1.3, CAIRO_OPERATOR_ADD, true);
  f.flat([&](cairo_t* c) { src(c, hex(0xe8ffff)); runes(c, 1.5); });
  // inner light on the stones' edge
  f.flat([&](cairo_t* c) { cairo_arc(c, o.x, o.y, r + .5, 0, 2 * PI); cairo_set_line_width(c, 3); src(c, hex(0x9a6cff, .9)); cairo_stroke(c); }, 2.4, CAIRO_OPERATOR_ADD, true);
  // moss and leaves climbing up
  C d = hex(0x0c4a44), lt = hex(0x5fe0a0);
  // Both sides start near the foot of the ring and climb in steps of .26 to a little above half
  // its height. The leaves point alternately to two directions, so that the vine looks grown.
  for (int s = 0; s < 2; s++) for (int i = 0; i < 6; i++) { double a = PI / 2 + (s ? -1 : 1) * (.5 + i * .26), q = R - 1; P b{o.x + cos(a) * q, o.y + sin(a) * q}; double t = a + (s ? -1 : 1) * (i & 1 ? 1.1 : 2.3); leafLit(f, b, {b.x + cos(t) * 14, b.y + sin(t) * 14}, 5, 0, d, lt, .8); }
  // The longer word needs a smaller size than the other banner, 18 instead of 21.
  banner(f, "SCATTER", {{0, hex(0x7a3ae8)}, {.5, hex(0x4a18a8)}, {1, hex(0x20084e)}}, 18);
  f.outline(hex(0x0c0630, .9), 1);
  return std::move(f.acc);
}

// ------------------------------------------------------------------ ornate letters
Layer inset(const Layer& l, double d) {
  // e holds for each pixel its distance to the shape's edge, counted in pixels.
  Plane e = edt(l.alpha());
  // d is in drawing units and is turned into pixels here. A pixel exactly d inside gets .5, and
  // half a pixel to either side leads to 0 or 1, which gives a smooth edge.
  for (auto& v : e.v) v = float(std::clamp(v - d * l.k + .5, 0., 1.));
  gauss(e, .3 * l.k);
  return tinted(e, l, hex(0xffffff));
}
static Layer letter(const std::string& t, C top, C mid, C low, int seed) {
  Figure f(W, H);
  // Two characters are set closer together, so that they read as one sign and can be larger.
  Font ft{DISPLAY, 128, t.size() > 1 ? -5. : 0.};
  double sq = t.size() > 1 ? .84 : 1;  // two figures stand a little narrower
  Ext e = textBox(t, ft);
  // The letter grows until it is 106 high or 126 wide, whichever comes first. Size and spacing are
  // scaled alike, and the box is then measured again, as later steps need its final size.
  double s = std::min(106 / e.h, 126 / (e.w * sq)); ft.size *= s; ft.track *= s; e = textBox(t, ft); e.w *= sq;
  // Chooses the baseline so that the middle of the letter's box, not the line of text, lies on the
  // canvas's middle.
  double by = Y - e.h / 2 - e.y;
  // Leaves the outline as the current path. The narrowing is undone before the caller strokes it,
  // so the stroke is equally thick all round instead of being squeezed with the letter.
  auto glyph = [&](cairo_t* c) { cairo_save(c); cairo_translate(c, X, 0); cairo_scale(c, sq, 1); textPath(c, t, ft, 0, by); cairo_restore(c); };
  // thick gold body: the letter swollen by a round stroke
  Layer g(0, 0, W, H); glyph(g.c); src(g.c, hex(0xffffff)); cairo_set_line_width(g.c, 6); cairo_set_line_join(g.c, CAIRO_LINE_JOIN_ROUND); cairo_stroke_preserve(g.c); cairo_fill(g.c);
  // The stroke has swollen the letter by 3, so 4.6 inwards is 1.6 inside its original edge. The
  // hollow is taken here, before the gold is lit.
  Layer in = inset(g, 4.6);
  lit(g, {.body = Body::Bevel, .width = 3.4, .depth = 1, .soft = .45, .metal = &GOLD, .tint = 0});
  shadow(f.acc.c, g, hex(0x0a0420, .0), 0, 0, 1); g.put(f.acc.c);
  // enamel in the hollow
  Layer en(in); cairo_set_operator(en.c, CAIRO_OPERATOR_ATOP);
  // The gradient spans the letter's box and only colours pixels of the hollow, as the operator
  // keeps the layer's shape.
  lin(en.c, 0, Y - e.h / 2, 0, Y + e.h / 2, {{0, top}, {.5, mid}, {1, low}}); cairo_paint(en.c);
  lit(en, {.body = Body::Puff, .depth = .5, .amb = .82, .dif = .5, .spec = .55, .shin = 18, .rim = .8});
  // The shadow along the inner edge comes after the shading, and it makes the enamel look sunk
  // into the gold.
  inner(en, hex(0x05020f, .9), 0, 1.8, 1.8, 1.25);
  en.put(f.acc.c);
  // a fine gold line inside the enamel
  { Plane q = edt(in.alpha()); for (auto& v : q.v) { double z = v / in.k; v = float(std::clamp(1.15 - std::abs(z - 4.3) * 2.2, 0., 1.)); }
    // The line is strongest 4.3 units inside the enamel and gone about .52 to either side, so it
    // is some 1 unit wide. Where the enamel is too narrow to be that deep, there is no line.
    gauss(q, .25 * in.k); Layer g2 = tinted(q, in, hex(0xffe9a0, .95)); shadow(f.acc.c, g2, al(mul(low, .4), .8), 0, .8, .5); g2.put(f.acc.c); }
  // a vine with leaves and one small bloom at the foot
  C d = hex(0x0c4a44), lt = hex(0x6fe8a4);
  // The seed also shifts the vine's waves below, so each letter gets its own plant, the same on
  // each run.
  std::mt19937 r(static_cast<unsigned>(seed)); std::uniform_real_distribution<double> u(0, 1);
  // The vine is a little wider than the letter, but stays between 13 and 137 so that its leaves
  // have room on the canvas.
  double x0 = std::max(13., X - e.w / 2 - 2), x1 = std::min(137., X + e.w / 2 + 2), yb = Y + e.h / 2;
  std::vector<P> v; for (int i = 0; i <= 6; i++) v.push_back({lerp(x0, x1, i / 6.), yb - 5 - 7 * sin(i * 1.9 + seed) - (i == 0 ? 6 : 0)});
  f.part({.depth = 1, .spec = .2, .rim = .8}, [&](cairo_t* c) { taper(c, v, 3.4, 2); lin(c, x0, 0, x1, 0, {{0, hex(0x2a7a5a)}, {1, hex(0x8ae8a0)}}); cairo_fill(c); });
  // Leaves point upwards, alternately to the left and the right. The two at the ends, i = 0 and 6,
  // are turned by half a circle and hang down.
  for (int i = 0; i <= 6; i++) { P b = v[size_t(i)]; double a = -PI / 2 + (i & 1 ? 1 : -1) * (.7 + u(r) * .5) + (i & 1 ? 0 : PI) * (i % 3 == 0); leafLit(f, b, {b.x + cos(a) * 15, b.y + sin(a) * 13}, 5.4, 0, d, lt, .9); }
  // Odd seeds put the bloom near the left end and even ones near the right. b is a copy, so
  // raising it doesn't bend the vine.
  P b = v[size_t(seed) % 2 ? 1 : 5]; b.y -= 2;
  // The petals start from a lightened shade of the enamel's top colour, so the bloom matches its
  // letter.
  for (int i = 0; i < 5; i++) petal(f, i * 2 * PI / 5 - PI / 2, 1, 11, 5, {{0, mix(top, hex(0xffffff), .1)}, {1, hex(0xffffff)}}, .7, .7, b);
  f.part({.depth = 1, .amb = .8, .spec = .8}, [&](cairo_t* c) { ell(c, b.x, b.y, 2.8, 2.8); fillWith(c, hex(0xffc23a)); });
  f.outline(hex(0x140626, .95), 1.2);
  return std::move(f.acc);
}

// Draws the symbol with this number afresh on each call: first scatter and wild, then the animals,
// the flowers and the letters. Numbers outside 0 to 11 all give the 9.
Layer symbol(int i) {
  switch (i) {
    case 0: return portal();
    case 1: return spirit();
    case 2: return owl();
    case 3: return fox();
    case 4: return butterfly();
    case 5: return blueFlower();
    case 6: return redFlower();
    case 7: return letter("A", hex(0xff7a6a), hex(0xd81f3c), hex(0x6a0a2c), 1);
    case 8: return letter("K", hex(0xc48aff), hex(0x7a2ee0), hex(0x34107a), 2);
    case 9: return letter("Q", hex(0x7af0c0), hex(0x12a070), hex(0x064a44), 3);
    case 10: return letter("J", hex(0x8ac8ff), hex(0x1f6ee8), hex(0x0e2a80), 4);
    case 11: return letter("10", hex(0xffc46a), hex(0xe87a1a), hex(0x7a2c0a), 5);
    default: return letter("9", hex(0x7aeaff), hex(0x1494b8), hex(0x0a3a66), 6);
  }
}
}  // namespace art
