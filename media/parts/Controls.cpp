// Panels, buttons, meters, icons, sliders and badges.
#include "media/parts/Controls.h"

namespace art {
// Each hue lists hi, mid and lo in that order, the same order in which `button` rebuilds its own.
const Hue GREEN{hex(0xb4ff6a), hex(0x2fb52a), hex(0x0a5220)}, BLUE{hex(0x8ad8ff), hex(0x1f7ae0), hex(0x0c2f86)}, RED{hex(0xff9a84), hex(0xdc2a3a), hex(0x6e0a26)}, VIOLET{hex(0xdba6ff), hex(0x8438e0), hex(0x37107e)},
    AMBER{hex(0xffe88a), hex(0xf29a14), hex(0x8a3c06)}, TEAL{hex(0x8afff0), hex(0x12a8a8), hex(0x064a5c)}, NIGHT{hex(0x3c4f9a), hex(0x18204e), hex(0x0a0d28)}, PINK{hex(0xffb0dc), hex(0xe0388e), hex(0x6e0e52)}, STEELH{hex(0xc4cfe8), hex(0x6a7698), hex(0x2a324e)};

static const double M = 10;  // margin of part layers for shadows

// Leaves a path of two nested outlines, which the even-odd rule fills only between them. The rule
// stays set on the context, so use this on a layer of its own. The inner radius is kept at 1 or
// more, for rims thicker than the corner radius.
static void ringOf(cairo_t* c, double x, double y, double w, double h, double r, double t) {
  rrect(c, x, y, w, h, r); rrect(c, x + t, y + t, w - 2 * t, h - 2 * t, std::max(1., r - t));
  cairo_set_fill_rule(c, CAIRO_FILL_RULE_EVEN_ODD);
}

// Draws a glassy body first and a metal rim over its edge. `alpha` thins the body only; the rim
// stays opaque.
void panel(cairo_t* c, double x, double y, double w, double h, double r, const Hue& hue, const Stops& metal, double rim, double alpha) {
  Layer b(x - M, y - M, w + 2 * M, h + 2 * M);
  // The body stops at the middle of the rim, so its edge is hidden under the metal and cannot show
  // outside it.
  rrect(b.c, x + rim * .5, y + rim * .5, w - rim, h - rim, r - rim * .5);
  lin(b.c, 0, y, 0, y + h, {{0, al(mix(hue.mid, hue.hi, .22), alpha)}, {.12, al(hue.mid, alpha)}, {1, al(hue.lo, alpha)}}); cairo_fill(b.c);
  // Cast on `c` before the body is put there, so that the shadow lies beneath it.
  shadow(c, b, hex(0x02020c, .6), 0, 3, 4);
  // The dark tone moves down from the upper edge and the light one up from the lower edge, which
  // gives the body depth.
  inner(b, hex(0x02020c, .75), 0, 2.5, 4);
  inner(b, al(hue.hi, .35), 0, -1.2, 1.2);
  b.put(c);
  Layer m(x - M, y - M, w + 2 * M, h + 2 * M);
  ringOf(m.c, x, y, w, h, r, rim); src(m.c, hex(0xffffff)); cairo_fill(m.c);
  lit(m, {.body = Body::Puff, .depth = 1, .soft = .25, .metal = &metal, .tint = 0});
  m.put(c);
  // Two thin dark lines set the rim off, one just inside it and one just outside. The save and
  // restore keep the line width from reaching the caller.
  cairo_save(c); rrect(c, x + rim + .4, y + rim + .4, w - 2 * rim - .8, h - 2 * rim - .8, r - rim); cairo_set_line_width(c, .9); src(c, hex(0x05040f, .7)); cairo_stroke(c);
  rrect(c, x - .3, y - .3, w + .6, h + .6, r); src(c, hex(0x0a0414, .8)); cairo_stroke(c); cairo_restore(c);
}

// Draws a sunken field: dark at the top under an inner shadow, with an outline that grows lighter
// towards the bottom, as if light caught the lower lip.
void field(cairo_t* c, double x, double y, double w, double h, double r) {
  Layer b(x - M, y - M, w + 2 * M, h + 2 * M);
  rrect(b.c, x, y, w, h, r); lin(b.c, 0, y, 0, y + h, {{0, fieldGlass.lo}, {1, fieldGlass.mid}}); cairo_fill(b.c);
  inner(b, hex(0x000004, .9), 0, 2, 2.4, 1.2);
  b.put(c);
  cairo_save(c); cairo_set_line_width(c, 1);
  // Half a unit inwards keeps the whole line, which is 1 wide, within the given width and height.
  rrect(c, x + .5, y + .5, w - 1, h - 1, r); lin(c, 0, y, 0, y + h, {{0, hex(0x02020a, .9)}, {.5, al(mix(fieldGlass.mid, fieldGlass.hi, .2), .7)}, {1, al(fieldGlass.hi, .75)}}); cairo_stroke(c); cairo_restore(c);
}

// Draws a rim, a glass body, a gloss and then the contents, with each step adjusted to the state.
// `ic` draws in the caller's coordinates, not from the button's corner, so it has to place itself.
void button(cairo_t* c, double x, double y, double w, double h, double r, const std::string& text, double size, const Hue& hue0, St st, const Draw& ic) {
  Hue hue = hue0;
  // A button that is off keeps a trace of its hue, and the highlight is darkened most, which
  // flattens the body.
  if (st == St::Off) hue = {mul(sat(hue.hi, .12), .62), mul(sat(hue.mid, .12), .75), mul(sat(hue.lo, .12), .9)};
  if (st == St::Down) { hue.hi = mix(hue.hi, hue.mid, .75); hue.mid = mul(hue.mid, .78); hue.lo = mul(hue.lo, .85); }
  // The rim grows with the height but stays between 2 and 3.4: a height of 40 gives 3. `oy` lowers
  // the contents of a pressed button.
  double t = std::clamp(h * .075, 2., 3.4), oy = st == St::Down ? 1.2 : 0;
  Layer m(x - M, y - M, w + 2 * M, h + 2 * M);
  rrect(m.c, x, y, w, h, r); src(m.c, hex(st == St::Down ? 0xc8b8a8 : 0xffffff)); cairo_fill(m.c);
  // A pressed button has a weaker, closer shadow, so it seems to lie nearer to the ground.
  shadow(c, m, hex(0x02020c, st == St::Down ? .35 : .65), 0, st == St::Down ? .8 : 3, st == St::Down ? 1.5 : 3);
  lit(m, {.body = Body::Bevel, .width = t, .depth = 1.1, .soft = .25, .metal = st == St::Off ? &STEEL : rimMetal, .tint = 1});
  m.put(c);
  Layer b(x - M, y - M, w + 2 * M, h + 2 * M);
  double bx = x + t, by = y + t, bw = w - 2 * t, bh = h - 2 * t, br = std::max(1., r - t);
  rrect(b.c, bx, by, bw, bh, br);
  // The quick step down between .45 and .52 looks like a reflection that ends across the middle of
  // the glass.
  lin(b.c, 0, by, 0, by + bh, {{0, mix(hue.mid, hue.hi, .55)}, {.45, hue.mid}, {.52, mul(hue.mid, .86)}, {.86, hue.lo}, {1, mix(hue.lo, hue.mid, .75)}}); cairo_fill(b.c);
  // light gathering at the bottom, as in a glass body
  cairo_set_operator(b.c, CAIRO_OPERATOR_ATOP);
  // The scaling turns a unit circle into an ellipse around the middle of the lower edge, reaching
  // halfway up the body. The ATOP operator keeps the light within the body's rounded outline.
  cairo_save(b.c); cairo_translate(b.c, bx + bw / 2, by + bh); cairo_scale(b.c, bw * .5, bh * .5); rad(b.c, 0, 0, 0, 1, {{0, al(hue.hi, st == St::Up ? .6 : .2)}, {1, al(hue.hi, 0)}}); cairo_rectangle(b.c, -1, -1, 2, 1.2); cairo_fill(b.c); cairo_restore(b.c);
  // When pressed, the shadow comes from above and the bright upper edge below is left out, so the
  // body looks pushed in.
  inner(b, al(mul(hue.lo, .35), .9), 0, st == St::Down ? 3 : 0, st == St::Down ? 3 : 1.6, 1.1);
  if (st != St::Down) inner(b, al(mix(hue.hi, hex(0xffffff), .5), .85), 0, 1.1, .6);
  b.put(c);
  // gloss with a curved lower edge
  cairo_save(c);
  // The clip keeps the gloss off the body's edge; the restore after the fill removes it again.
  rrect(c, bx + 1.6, by + 1.4, bw - 3.2, bh - 3, br - 1.5); cairo_clip(c);
  double g = st == St::Up ? .5 : st == St::Down ? .10 : .18;
  // The lower edge sags from .40 of the height at the sides to .49 in the middle, just short of
  // the gradient's end at .5.
  cairo_move_to(c, bx, by); cairo_line_to(c, bx + bw, by); cairo_line_to(c, bx + bw, by + bh * .40); cairo_curve_to(c, bx + bw * .7, by + bh * .52, bx + bw * .3, by + bh * .52, bx, by + bh * .40); cairo_close_path(c);
  lin(c, 0, by, 0, by + bh * .5, {{0, hex(0xffffff, g)}, {1, hex(0xffffff, g * .16)}}); cairo_fill(c); cairo_restore(c);
  rrect(c, x - .3, y - .3, w + .6, h + .6, r); src(c, hex(0x0a0414, .85)); cairo_set_line_width(c, 1); cairo_stroke(c);
  // Icon and text share this shift, so they move together when the button is pressed.
  cairo_save(c); cairo_translate(c, 0, oy);
  if (ic) ic(c);
  if (!text.empty()) {
    Ink k{{{0, hex(0xffffff)}, {.55, hex(0xffffff)}, {1, mix(hue.hi, hex(0xffffff), .35)}}, al(mul(hue.lo, .45), .95), size * .075, hex(0, .45), size * .08};
    // Replaces the fill alone; the outline still comes from the faded hue.
    if (st == St::Off) k.fill = {{0, hex(0xb8bccb)}, {1, hex(0x868ca0)}};
    label(c, text, {UIB, size, size * .03}, x + w / 2, y + h / 2, k);
  }
  cairo_restore(c);
}

// Draws metal letters, with an outline behind them if `lw` is above 0. `ax` says which part of the
// text's width lies at `x`: 0 is the left end, .5 the middle and 1 the right end.
void goldText(cairo_t* c, const std::string& s, const Font& f, double x, double y, const Stops& metal, C line, double lw, double bevel, double ax) {
  // The height of a capital H sets the baseline, so words with and without descenders line up at
  // the same `y`.
  Ext e = textBox(s, f), cap = textBox("H", f);
  double by = y + cap.h / 2, x0 = x - e.w * ax;
  // Leaves 12 units around the text for outline and shadow. The size has 2 more than both margins
  // need, because rounding the origin down can shift the layer by nearly 1.
  Layer o(std::floor(x0 - 12), std::floor(by + e.y - 12), std::ceil(e.w + 26), std::ceil(e.h + 26)), g(o.x, o.y, o.w, o.h);
  textPath(g.c, s, f, x, by, ax); src(g.c, hex(0xffffff)); cairo_fill(g.c);
  lit(g, {.body = Body::Bevel, .width = bevel, .depth = 1, .soft = .3, .metal = &metal, .tint = 0});
  // Half of a stroke falls inside the letters, so twice `lw` leaves `lw` visible around them.
  if (lw > 0) { textPath(o.c, s, f, x, by, ax); src(o.c, line); cairo_set_line_join(o.c, CAIRO_LINE_JOIN_ROUND); cairo_set_line_width(o.c, 2 * lw); cairo_stroke_preserve(o.c); cairo_fill(o.c); }
  // Only the outermost layer casts a shadow: the outline if there is one, otherwise the letters.
  shadow(c, lw > 0 ? o : g, hex(0, .65), 0, 2, 2);
  if (lw > 0) o.put(c);
  g.put(c);
}

// ------------------------------------------------------------------ icons
void icon(cairo_t* c, Ico i, double x, double y, double r, C col) {
  // Icons are laid out from about -1 to 1 around the origin, and this scales them to the radius
  // `r`. Line widths scale along with them.
  cairo_save(c); cairo_translate(c, x, y); cairo_scale(c, r, r);
  auto draw = [&](C k) {
    src(c, k); cairo_set_line_width(c, .26); cairo_set_line_cap(c, CAIRO_LINE_CAP_ROUND); cairo_set_line_join(c, CAIRO_LINE_JOIN_ROUND);
    switch (i) {
      case Ico::Back: cairo_move_to(c, .35, -.6); cairo_line_to(c, -.35, 0); cairo_line_to(c, .35, .6); cairo_stroke(c); break;
      case Ico::Info: ell(c, 0, -.62, .17, .17); cairo_fill(c); rrect(c, -.14, -.28, .28, 1, .1); cairo_fill(c); rrect(c, -.3, -.28, .4, .2, .08); cairo_fill(c); rrect(c, -.32, .56, .64, .2, .08); cairo_fill(c); break;
      case Ico::Gear: {
        for (int k2 = 0; k2 < 8; k2++) { cairo_save(c); cairo_rotate(c, k2 * PI / 4); cairo_move_to(c, -.2, -.6); cairo_line_to(c, -.13, -.95); cairo_line_to(c, .13, -.95); cairo_line_to(c, .2, -.6); cairo_close_path(c); cairo_fill(c); cairo_restore(c); }
        // The even-odd rule cuts the hole in the hub. The teeth begin at .6, inside the hub's
        // radius of .7, so no gap shows. The winding rule is set again because `draw` runs twice.
        cairo_set_fill_rule(c, CAIRO_FILL_RULE_EVEN_ODD); ell(c, 0, 0, .7, .7); ell(c, 0, 0, .3, .3); cairo_fill(c); cairo_set_fill_rule(c, CAIRO_FILL_RULE_WINDING); break;
      }
      case Ico::Plus: rrect(c, -.7, -.17, 1.4, .34, .1); cairo_fill(c); rrect(c, -.17, -.7, .34, 1.4, .1); cairo_fill(c); break;
      case Ico::Minus: rrect(c, -.7, -.17, 1.4, .34, .1); cairo_fill(c); break;
      case Ico::People:
        // An arc from PI to 0 runs clockwise over the top, so closing it gives a rounded pair of
        // shoulders with a flat base.
        for (int s = -1; s <= 1; s += 2) { ell(c, s * .55, -.25, .24, .26); cairo_fill(c); cairo_arc(c, s * .55, .62, .42, PI, 0); cairo_close_path(c); cairo_fill(c); }
        ell(c, 0, -.42, .32, .35); cairo_fill(c); cairo_arc(c, 0, .75, .58, PI, 0); cairo_close_path(c); cairo_fill(c); break;
      case Ico::Sound: poly(c, {{-.8, -.28}, {-.42, -.28}, {0, -.68}, {0, .68}, {-.42, .28}, {-.8, .28}}); cairo_fill(c); cairo_set_line_width(c, .17); cairo_arc(c, .05, 0, .42, -.8, .8); cairo_stroke(c); cairo_arc(c, .05, 0, .76, -.85, .85); cairo_stroke(c); break;
      case Ico::Home: poly(c, {{-.9, .02}, {0, -.8}, {.9, .02}, {.62, .02}, {.62, .75}, {.2, .75}, {.2, .25}, {-.2, .25}, {-.2, .75}, {-.62, .75}, {-.62, .02}}); cairo_fill(c); break;
      case Ico::Auto:
        // Two arrows, half a turn apart, make a circle. Flat line ends keep the arc from bulging
        // out around the arrowheads.
        for (int s = 0; s < 2; s++) { cairo_save(c); cairo_rotate(c, s * PI); cairo_set_line_width(c, .24); cairo_set_line_cap(c, CAIRO_LINE_CAP_BUTT); cairo_arc(c, 0, 0, .68, -PI * .95, -PI * .22); cairo_stroke(c); poly(c, {{.95, -.55}, {.74, .1}, {.2, -.32}}); cairo_fill(c); cairo_restore(c); }
        break;
      default: break;
    }
  };
  // The context is already scaled by `r`, so dividing by it moves the dark copy down by 1.3 units
  // at any icon size.
  cairo_save(c); cairo_translate(c, 0, 1.3 / r); draw(hex(0, .5)); cairo_restore(c);
  draw(col);
  cairo_restore(c);
}

// Stacks a bevelled rim, a darker inner disc and a raised star, each on a layer of its own,
// because the lighting follows the shape of the layer.
void coin(cairo_t* c, double x, double y, double r) {
  double d = r + 6;
  Layer l(x - d, y - d, 2 * d, 2 * d);
  ell(l.c, x, y, r, r); src(l.c, hex(0xffffff)); cairo_fill(l.c);
  shadow(c, l, hex(0, .6), 0, r * .1, r * .12);
  lit(l, {.body = Body::Bevel, .width = r * .16, .depth = 1, .soft = .3, .metal = &GOLD, .tint = 0}); l.put(c);
  Layer in(x - d, y - d, 2 * d, 2 * d);
  ell(in.c, x, y, r * .76, r * .76); lin(in.c, x - r * .5, y - r * .7, x + r * .5, y + r * .7, {{0, hex(0xc07a14)}, {.5, hex(0xf2b83c)}, {1, hex(0xffe99a)}}); cairo_fill(in.c);
  inner(in, hex(0x5a2604, .9), 0, r * .05, r * .06, 1.2); in.put(c);
  Layer s(x - d, y - d, 2 * d, 2 * d);
  star(s.c, x, y + r * .02, 5, r * .58, r * .26); src(s.c, hex(0xffffff)); cairo_fill(s.c);
  lit(s, {.body = Body::Chisel, .width = r * .3, .depth = .9, .soft = .2, .metal = &GOLD, .tint = 0});
  // Comes after the inner disc is on `c`, so the star's shadow falls on the disc.
  shadow(c, s, hex(0x4a1c02, .8), 0, r * .05, r * .04); s.put(c);
}

void spinButton(cairo_t* c, double x, double y, double r, const std::string& text, const Hue& hue0, St st) {
  Hue hue = hue0;
  if (st == St::Off) hue = {mul(sat(hue.hi, .1), .62), mul(sat(hue.mid, .1), .8), mul(sat(hue.lo, .1), .9)};
  if (st == St::Down) { hue.hi = mix(hue.hi, hue.mid, .5); hue.mid = mul(hue.mid, .8); hue.lo = mul(hue.lo, .85); }
  double d = r + 16;
  // The parts share one square, with 16 units to spare around the rim for glow and shadows.
  auto L = [&] { return Layer(x - d, y - d, 2 * d, 2 * d); };
  Layer m = L(); ell(m.c, x, y, r, r); src(m.c, hex(0xffffff)); cairo_fill(m.c);
  // Only a button that is ready glows in its own hue.
  if (st == St::Up) shadow(c, m, al(hue.mid, .75), 0, 0, r * .13, 1.2);
  shadow(c, m, hex(0x02020c, .8), 0, 4, 4);
  lit(m, {.body = Body::Bevel, .width = r * .09, .depth = 1, .soft = .3, .metal = st == St::Off ? &STEEL : rimMetal, .tint = 0}); m.put(c);
  Layer g = L(); ell(g.c, x, y, r * .875, r * .875); lin(g.c, 0, y - r, 0, y + r, {{0, hex(0x07040f)}, {1, mul(hue.lo, .7)}}); cairo_fill(g.c); inner(g, hex(0, .9), 0, 2, 2); g.put(c);
  // beads of light in the groove
  int n = 28;
  // The beads run at .82 of the radius, about halfway between the second ring and the groove's
  // outer edge. Each has a halo 2.6 times its size, which nearly vanishes when the button is
  // pressed or off.
  for (int i = 0; i < n; i++) { double a = i * 2 * PI / n, bx = x + cos(a) * r * .82, by = y + sin(a) * r * .82, q = r * .026; ell(c, bx, by, q * 2.6, q * 2.6); rad(c, bx, by, 0, q * 2.6, {{0, al(hue.hi, st == St::Up ? .8 : .1)}, {1, al(hue.hi, 0)}}); cairo_fill(c); ell(c, bx, by, q, q); src(c, mix(hue.hi, hex(0xffffff), st == St::Up ? .8 : .1)); cairo_fill(c); }
  Layer r2 = L(); ell(r2.c, x, y, r * .76, r * .76); src(r2.c, hex(0xffffff)); cairo_fill(r2.c); lit(r2, {.body = Body::Bevel, .width = r * .05, .depth = 1, .soft = .25, .metal = st == St::Off ? &STEEL : rimMetal, .tint = 0}); r2.put(c);
  Layer b = L(); double q = r * .70;
  ell(b.c, x, y, q, q); lin(b.c, 0, y - q, 0, y + q, {{0, mix(hue.mid, hue.hi, .5)}, {.42, hue.mid}, {.75, hue.lo}, {1, mix(hue.lo, hue.mid, .9)}}); cairo_fill(b.c);
  // ATOP confines this glow to the body, although its ellipse reaches below the body's edge.
  cairo_set_operator(b.c, CAIRO_OPERATOR_ATOP); ell(b.c, x, y + q * .95, q * .95, q * .8); rad(b.c, x, y + q * .95, 0, q * .9, {{0, al(hue.hi, st == St::Up ? .85 : .2)}, {1, al(hue.hi, 0)}}); cairo_fill(b.c);
  inner(b, al(mul(hue.lo, .3), .95), 0, 0, q * .06, 1.3); inner(b, al(mix(hue.hi, hex(0xffffff), .5), .8), 0, 1.2, .8);
  b.put(c);
  // Darkens a pressed button towards its edge and leaves the middle clear, so it looks hollow.
  if (st == St::Down) { ell(c, x, y, q, q); rad(c, x, y, q * .3, q, {{0, hex(0, 0)}, {1, hex(0, .45)}}); cairo_fill(c); }
  // arrows around the word
  Layer a = L(); cairo_translate(a.c, x, y); double ar = q * .76;
  // Each arc covers about 120 degrees, which leaves the sides open for the word. The head is moved
  // to the arc's end and turned by a right angle from the radius, so it points along the circle.
  for (int s = 0; s < 2; s++) { cairo_save(a.c); cairo_rotate(a.c, s * PI); cairo_set_line_width(a.c, q * .13); cairo_arc(a.c, 0, 0, ar, -PI + .42, -.62); src(a.c, hex(0xffffff)); cairo_stroke(a.c); double e = -.62; cairo_translate(a.c, cos(e) * ar, sin(e) * ar); cairo_rotate(a.c, e + PI / 2); poly(a.c, {{0, -q * .17}, {q * .27, 0}, {0, q * .17}}); cairo_fill(a.c); cairo_restore(a.c); }
  shadow(c, a, al(mul(hue.lo, .4), .9), 0, 1.4, 1, 1.4); a.put(c, st == St::Off ? .35 : .92);
  cairo_save(c); ell(c, x, y - q * .42, q * .80, q * .52); lin(c, 0, y - q, 0, y + q * .05, {{0, hex(0xffffff, st == St::Up ? .55 : .12)}, {1, hex(0xffffff, .03)}}); cairo_fill(c); cairo_restore(c);
  Ink k{{{0, hex(0xffffff)}, {.5, hex(0xffffff)}, {1, mix(hue.hi, hex(0xffffff), .4)}}, mul(hue.lo, .4), r * .04, hex(0, .5), r * .035};
  if (st == St::Off) k.fill = {{0, hex(0xb8bccb)}, {1, hex(0x868ca0)}};
  // Shrinks the word by 4 percent at a time until it fits. For a radius of 50 it starts at size 22
  // and may be at most 40.6 wide.
  double size = r * .44; while (textWidth(text, {UIB, size}) > q * 1.16) size *= .96;
  label(c, text, {UIB, size, .5}, x, y + (st == St::Down ? 1 : 0), k);
}

// Draws a capsule with the name on the left and the value in a sunken field that takes the rest of
// the width.
void meter(cairo_t* c, double x, double y, double w, double h, const std::string& name, const std::string& val, const Hue& hue) {
  panel(c, x, y, w, h, h * .5, {hue.hi, mul(hue.mid, .8), mul(hue.lo, .8)}, *rimMetal, 2.2);
  // The name's share follows its measured width. With a height of 40 and a name 50 wide it is 72,
  // and the field starts at 76. A long name therefore takes room from the value, so `w` has to
  // leave enough for both.
  double nw = textWidth(name, {UIB, h * .40}) + h * .55;
  field(c, x + nw + h * .1, y + 4.2, w - nw - h * .1 - 4.8, h - 8.4, h * .4);
  label(c, name, {UIB, h * .40, .4}, x + h * .1 + nw / 2 + 1, y + h / 2, {{{0, hex(0xffffff)}, {1, hue.hi}}, mul(hue.lo, .4), 1.1, hex(0, .5), 1});
  // The last argument aligns the value's right end, so it grows to the left as it gets more
  // digits.
  label(c, val, {NUM, h * .52, .2}, x + w - h * .38, y + h / 2, {{{0, hex(0xfffbe0)}, {.5, hex(0xffd75e)}, {1, hex(0xf09a1c)}}, hex(0x2a0e02, .9), .8, hex(0, .5), 1, hex(0xffa020, .5), 3}, 1);
}

// `t` is the share that is filled, from 0 to 1. It is not clamped here, so a larger value would
// carry the knob past the end of the field.
void slider(cairo_t* c, double x, double y, double w, double t, const Hue& hue) {
  double h = 14;
  field(c, x, y - h / 2, w, h, h / 2);
  // The bar is 9 high, so a least width of 9 keeps its ends round even at 0.
  Layer l(x - 4, y - h, w + 8, 2 * h); rrect(l.c, x + 2.5, y - h / 2 + 2.5, std::max(9., (w - 5) * t), h - 5, (h - 5) / 2);
  lin(l.c, 0, y - h / 2, 0, y + h / 2, {{0, hue.hi}, {.5, hue.mid}, {1, hue.lo}}); cairo_fill(l.c); inner(l, hex(0xffffff, .7), 0, 1, .6);
  shadow(c, l, al(hue.mid, .8), 0, 0, 3); l.put(c);
  for (int i = 1; i < 10; i++) { ell(c, x + w * i / 10, y + 13, .9, .9); src(c, hex(0x8fa4f0, .6)); cairo_fill(c); }
  // The knob's centre follows the end of the bar: with a width of 205 and `t` at .5, both lie
  // 102.5 from the left.
  double kx = x + 2.5 + (w - 5) * t, r = 13;
  Layer k(kx - 20, y - 20, 40, 40); ell(k.c, kx, y, r, r); src(k.c, hex(0xffffff)); cairo_fill(k.c);
  shadow(c, k, hex(0, .7), 0, 2, 2.4); lit(k, {.body = Body::Bevel, .width = 3, .depth = 1, .soft = .3, .metal = rimMetal, .tint = 0}); k.put(c);
  Layer g(kx - 20, y - 20, 40, 40); ell(g.c, kx, y, r - 3.6, r - 3.6); lin(g.c, 0, y - r, 0, y + r, {{0, hue.hi}, {.5, hue.mid}, {1, hue.lo}}); cairo_fill(g.c);
  lit(g, {.body = Body::Puff, .depth = .8, .amb = .8, .dif = .5, .spec = .9, .shin = 30}); g.put(c);
}

void badge(cairo_t* c, double x, double y, double r, const std::string& t, const Hue& hue) {
  Layer m(x - r - 10, y - r - 10, 2 * r + 20, 2 * r + 20);
  // Fourteen shallow points give a notched edge like a seal's. The round-jointed stroke blunts
  // them and adds 1 unit all round.
  star(m.c, x, y, 14, r, r * .88); src(m.c, hex(0xffffff)); cairo_set_line_join(m.c, CAIRO_LINE_JOIN_ROUND); cairo_set_line_width(m.c, 2); cairo_stroke_preserve(m.c); cairo_fill(m.c);
  shadow(c, m, hex(0, .6), 0, 2, 2.4);
  lit(m, {.body = Body::Bevel, .width = r * .14, .depth = 1, .soft = .3, .metal = rimMetal, .tint = 0}); m.put(c);
  Layer b(x - r - 10, y - r - 10, 2 * r + 20, 2 * r + 20); ell(b.c, x, y, r * .74, r * .74);
  lin(b.c, 0, y - r * .8, 0, y + r * .8, {{0, mix(hue.mid, hue.hi, .5)}, {.5, hue.mid}, {1, hue.lo}}); cairo_fill(b.c); inner(b, al(mul(hue.lo, .3), .9), 0, 1, 1.6, 1.2); b.put(c);
  // Shrinks the text by 5 percent at a time until it fits the inner disc: for a radius of 20, from
  // size 12.4 down to a width of at most 23.6.
  double s = r * .62; while (textWidth(t, {UIB, s}) > r * 1.18) s *= .95;
  label(c, t, {UIB, s}, x, y, {{{0, hex(0xffffff)}, {1, mix(hue.hi, hex(0xffffff), .5)}}, mul(hue.lo, .4), s * .08, hex(0, .4), 1});
}
}  // namespace art
