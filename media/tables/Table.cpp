// Chips, cards, dice, the wheel and the roulette screen.
#include "media/parts/Controls.h"
#include <array>

namespace art {
// The index into this table is the `colour` argument of `chip`, which doesn't check it, so it must
// lie within 0 to 8. Entry 0 is the pale one, and `chip` gives it other inserts, metal and ink so
// that they stand out.
const C CHIP[9] = {hex(0xe9ecf4), hex(0xe0243c), hex(0x1f6ae0), hex(0x1c9a44), hex(0x20222e), hex(0x7c2fd4), hex(0xf08a14), hex(0xe83c9a), hex(0x12a6b4)};

// Builds a set of the red numbers once, as bits of a 64-bit word, and then tests bit n. The
// constant is `1ull` because bits up to 36 are needed. For 32 the bit is set, for 33 it isn't.
// Zero gives false, so callers that show it in a third colour must test for it first. n must lie
// within 0 to 63, or the shift is undefined.
bool redNumber(int n) { static const uint64_t m = [] { uint64_t b = 0; for (int k : {1, 3, 5, 7, 9, 12, 14, 16, 18, 19, 21, 23, 25, 27, 30, 32, 34, 36}) b |= 1ull << k; return b; }(); return m >> n & 1; }

// Builds the chip from the bottom up: side with shadow, top face, metal ring, coloured centre,
// value, gloss. Each layer covers the middle of the one before, so the order decides what stays
// visible as a rim.
void chip(cairo_t* c, double x, double y, double r, const std::string& val, int colour) {
  C k = CHIP[colour], ins = colour == 0 ? hex(0x3a62c0) : hex(0xfdf8ee);
  // `d` leaves 8 units around the disc, and `th` is the height of the visible side. With r = 40
  // the side is 5.2 high and stays within that margin.
  double d = r + 8, th = r * .13;
  auto L = [&] { return Layer(std::floor(x - d), std::floor(y - d), std::ceil(2 * d), std::ceil(2 * d)); };
  auto body = [&](cairo_t* q, double oy) {
    ell(q, x, y + oy, r, r); src(q, k); cairo_fill(q);
    // Eight inserts, 45 degrees apart, each a piece of the ring between .72 r and r. The outer arc
    // runs forwards and the inner one backwards, so that closing the path joins the neighbouring
    // ends.
    for (int i = 0; i < 8; i++) { double a = i * PI / 4 + .2, h = .16; cairo_arc(q, x, y + oy, r, a - h, a + h); cairo_arc_negative(q, x, y + oy, r * .72, a + h * 1.05, a - h * 1.05); cairo_close_path(q); src(q, ins); cairo_fill(q); }
  };
  // The same body, moved down by `th`, serves as the chip's side. The top face drawn later at the
  // true height leaves just a crescent of it in view.
  Layer e = L(); body(e.c, th); shadow(c, e, hex(0x010208, .7), r * .03, r * .10, r * .10, 1.1);
  // ATOP limits the darkening to pixels that the body already covers, so the layer's empty corners
  // stay clear.
  cairo_set_operator(e.c, CAIRO_OPERATOR_ATOP); lin(e.c, x - r, 0, x + r, 0, {{0, hex(0, .35)}, {.3, hex(0, .25)}, {1, hex(0, .65)}}); cairo_paint(e.c); e.put(c);
  Layer t = L(); body(t.c, 0);
  lit(t, {.body = Body::Bevel, .width = r * .09, .depth = .8, .amb = .70, .dif = .55, .spec = .35, .shin = 22, .rim = .35, .soft = .35}); t.put(c);
  // inlaid ring and centre
  Layer g = L(); ell(g.c, x, y, r * .70, r * .70); src(g.c, hex(0xffffff)); cairo_fill(g.c);
  // This is a full disc of .70 r, not a ring. The centre of .63 r painted next leaves a band of
  // .07 r showing.
  lit(g, {.body = Body::Bevel, .width = r * .05, .depth = .9, .soft = .25, .metal = colour == 0 ? &SILVER : &GOLD, .tint = 0}); g.put(c);
  Layer m = L(); ell(m.c, x, y, r * .63, r * .63); lin(m.c, 0, y - r * .63, 0, y + r * .63, {{0, mul(k, .62)}, {.5, mix(k, hex(0xffffff), .04)}, {1, mix(k, hex(0xffffff), .28)}}); cairo_fill(m.c);
  // The rays start every 15 degrees and are 7.5 degrees wide, so light and plain sectors alternate
  // evenly.
  cairo_set_operator(m.c, CAIRO_OPERATOR_ATOP); for (int i = 0; i < 24; i++) { double a = i * PI / 12; cairo_move_to(m.c, x, y); cairo_arc(m.c, x, y, r * .63, a, a + PI / 24); cairo_close_path(m.c); src(m.c, hex(0xffffff, .07)); cairo_fill(m.c); }
  inner(m, hex(0, .75), 0, r * .04, r * .05, 1.1); m.put(c);
  // Starts at .66 r and takes off 5 percent at a time until the value fits 1.04 r, so long values
  // get smaller type instead of running over the ring.
  double s = r * .66; while (textWidth(val, {UIB, s}) > r * 1.04) s *= .95;
  C dk = colour == 0 ? hex(0xffffff, .8) : al(mul(k, .25), .9);
  label(c, val, {UIB, s}, x, y, colour == 0 ? Ink{{{0, hex(0x22386e)}, {1, hex(0x16244e)}}, dk, s * .05, hex(0, .0), 0} : Ink{{{0, hex(0xffffff)}, {1, hex(0xfff0d0)}}, dk, s * .07, hex(0, .4), s * .06});
  // The gloss goes on last, over the value too. Its ellipse ends at y + .08 r, since -.40 + .48 =
  // .08, which is just where the gradient reaches zero, so no lower edge shows.
  ell(c, x - r * .08, y - r * .40, r * .74, r * .48); lin(c, 0, y - r, 0, y + r * .08, {{0, hex(0xffffff, .30)}, {1, hex(0xffffff, 0)}}); cairo_fill(c);
}

// ------------------------------------------------------------------ cards
void suitPath(cairo_t* c, int s, double x, double y, double z) {
  // The shapes are given in a box of about 1 by 1 around the origin, and z scales them. Only the
  // path is built here. Cairo keeps the path through `cairo_restore`, so the caller can fill,
  // stroke or clip it with its own coordinates.
  cairo_save(c); cairo_translate(c, x, y); cairo_scale(c, z, z);
  auto stem = [&] { cairo_move_to(c, 0, .1); cairo_curve_to(c, -.02, .32, -.12, .46, -.26, .5); cairo_line_to(c, .26, .5); cairo_curve_to(c, .12, .46, .02, .32, 0, .1); cairo_close_path(c); };
  // 0 is the spade, 1 the heart and 2 the diamond; every other value gives the club. `court` and
  // `card` rely on the same numbers when they take 1 and 2 as red.
  switch (s) {
    case 0: cairo_move_to(c, 0, -.52); cairo_curve_to(c, .12, -.28, .46, -.12, .46, .12); cairo_curve_to(c, .46, .38, .14, .40, .02, .2); cairo_line_to(c, -.02, .2); cairo_curve_to(c, -.14, .40, -.46, .38, -.46, .12); cairo_curve_to(c, -.46, -.12, -.12, -.28, 0, -.52); cairo_close_path(c); stem(); break;
    case 1: cairo_move_to(c, 0, .52); cairo_curve_to(c, -.12, .26, -.48, .06, -.48, -.2); cairo_curve_to(c, -.48, -.52, -.1, -.56, 0, -.24); cairo_curve_to(c, .1, -.56, .48, -.52, .48, -.2); cairo_curve_to(c, .48, .06, .12, .26, 0, .52); cairo_close_path(c); break;
    case 2: cairo_move_to(c, 0, -.54); cairo_curve_to(c, .1, -.3, .24, -.12, .4, 0); cairo_curve_to(c, .24, .12, .1, .3, 0, .54); cairo_curve_to(c, -.1, .3, -.24, .12, -.4, 0); cairo_curve_to(c, -.24, -.12, -.1, -.3, 0, -.54); cairo_close_path(c); break;
    default: ell(c, 0, -.26, .235, .235); ell(c, -.25, .1, .235, .235); ell(c, .25, .1, .235, .235); ell(c, 0, 0, .14, .14); stem(); break;
  }
  cairo_restore(c);
}
// Indexed by rank from 1 for the ace to 13 for the king. Entry 0 only fills the place of the
// card's back, which prints no rank.
static const char* RANK[] = {"", "A", "2", "3", "4", "5", "6", "7", "8", "9", "10", "J", "Q", "K"};

// one half of a court figure: the middle line is y = 0, the head points up
static Layer court(double w, double h, int rank, int suit) {
  Figure f(w, h);  // whole figure field; drawn once, then turned by half a turn
  bool red = suit == 1 || suit == 2;
  // The two robe colours swap between red and black suits, so a figure always has both. Any rank
  // other than 12 and 13 gets the hair of the jack.
  C robe = red ? hex(0xc8203c) : hex(0x2448a8), robe2 = red ? hex(0x24408c) : hex(0xb8243c), gold = hex(0xf4b93a), skin = hex(0xffdcc0), hair = rank == 13 ? hex(0x8a5a34) : rank == 12 ? hex(0xe0a040) : hex(0x6a3a22);
  // The figure is 60 units wide whatever its size in pixels. In a card of width w the field is
  // .575 w by 1.162 w, so about 60 units lie above the middle, enough for the tallest crown.
  double X = w / 2, Y = h / 2, u = w / 60;
  f.occR = .8 * u; f.occX = .4 * u; f.occY = .7 * u; f.occA = .5;
  Mat cloth{.depth = .55, .amb = .78, .dif = .5, .spec = .1, .shin = 12, .rim = .25, .occ = .3, .bump = 1}, g{.body = Body::Puff, .depth = 1, .soft = .25, .metal = &GOLD, .tint = 0};
  // Each drawing callback calls this first, to get an origin in the middle of the field and the
  // 60-unit scale. Without it the coordinates below would be taken as plain layer units.
  auto T = [&](cairo_t* c) { cairo_translate(c, X, Y); cairo_scale(c, u, u); };
  auto fillc = [](cairo_t* c, C k) { src(c, k); cairo_fill(c); };
  // staff, sceptre or flower behind the shoulder
  if (rank == 13) f.part(g, [&](cairo_t* c) { T(c); rrect(c, 19, -46, 3, 50, 1); fillc(c, hex(0xffffff)); ell(c, 20.5, -48, 4, 4); fillc(c, hex(0xffffff)); rrect(c, 15, -42, 11, 2.4, 1); fillc(c, hex(0xffffff)); });
  // The blade comes before the shaft, so the shaft covers its inner edge. They are separate parts
  // because they have different metals.
  if (rank == 11) { f.part({.depth = .8, .metal = &SILVER, .tint = 0}, [&](cairo_t* c) { T(c); cairo_move_to(c, 19, -34); cairo_curve_to(c, 32, -40, 30, -52, 21, -56); cairo_line_to(c, 17, -50); cairo_close_path(c); fillc(c, hex(0xffffff)); }); f.part(g, [&](cairo_t* c) { T(c); rrect(c, 17.5, -54, 2.6, 56, 1); fillc(c, hex(0xffffff)); }); }
  // back hair
  if (rank == 12) f.part(cloth, [&](cairo_t* c) { T(c); cairo_move_to(c, -12, -36); cairo_curve_to(c, -18, -20, -17, -8, -12, -4); cairo_line_to(c, 12, -4); cairo_curve_to(c, 17, -8, 18, -20, 12, -36); cairo_close_path(c); cairo_clip(c); lin(c, 0, -40, 0, -4, {{0, mix(hair, hex(0xffffff), .3)}, {1, mul(hair, .7)}}); cairo_paint(c); for (int i = -9; i <= 9; i++) { cairo_move_to(c, i * 1.2, -38); cairo_curve_to(c, i * 2.2, -24, i * 1.5, -14, i * 2.1, -2); src(c, al(mul(hair, .5), .6)); cairo_set_line_width(c, .6); cairo_stroke(c); } });
  // robe
  f.part(cloth, [&](cairo_t* c) {
    // The outline goes down to y = 12, beyond the middle line, because the slanted cut at the end
    // keeps up to 3 units below the middle on the left side. The clip holds the gradient and the
    // pattern inside the robe.
    T(c); cairo_move_to(c, -30, 12); cairo_curve_to(c, -30, -8, -24, -17, -9, -19); cairo_line_to(c, 9, -19); cairo_curve_to(c, 24, -17, 30, -8, 30, 12); cairo_close_path(c); cairo_clip(c);
    lin(c, 0, -20, 0, 10, {{0, mix(robe, hex(0xffffff), .12)}, {1, mul(robe, .75)}}); cairo_paint(c);
    // Odd rows are shifted by 3.5, half the column distance of 7, which staggers the diamonds. `j
    // & 1` works for the negative rows as well.
    for (int i = -6; i <= 6; i++) for (int j = -5; j < 3; j++) { poly(c, {{i * 7. + (j & 1) * 3.5, j * 5. - 2}, {i * 7. + (j & 1) * 3.5 + 1.6, j * 5.}, {i * 7. + (j & 1) * 3.5, j * 5. + 2}, {i * 7. + (j & 1) * 3.5 - 1.6, j * 5.}}); fillc(c, al(gold, .75)); }
  });
  f.part(cloth, [&](cairo_t* c) { T(c); poly(c, {{-9, -19}, {9, -19}, {7, 12}, {-7, 12}}); lin(c, 0, -19, 0, 10, {{0, robe2}, {1, mul(robe2, .7)}}); cairo_fill(c); });
  f.part(g, [&](cairo_t* c) { T(c); for (int s = -1; s <= 1; s += 2) { poly(c, {{s * 9., -19}, {s * 11., -19}, {s * 9., 12}, {s * 7., 12}}); fillc(c, hex(0xffffff)); } for (int i = 0; i < 5; i++) { ell(c, 0, -13 + i * 4.6, 1.1, 1.1); fillc(c, hex(0xffffff)); } });
  // fur or lace collar
  f.part({.depth = .8, .amb = .85, .dif = .4, .spec = .05, .rim = .2}, [&](cairo_t* c) { T(c); for (int i = 0; i <= 8; i++) { double t = i / 8. * 2 - 1; ell(c, t * 15, -17.5 + 3.5 * (1 - t * t), 3.2, 3); fillc(c, hex(0xfffaf0)); } if (rank == 13) for (int i = 0; i <= 8; i++) { double t = i / 8. * 2 - 1; ell(c, t * 15, -16.5 + 3.5 * (1 - t * t), .6, 1.1); fillc(c, hex(0x2a2030)); } });
  // head
  f.part({.depth = .5, .amb = .85, .dif = .42, .spec = .05, .rim = .15}, [&](cairo_t* c) { T(c); rrect(c, -3.6, -24, 7.2, 8, 2); fillc(c, mul(skin, .86)); });
  // Only the king and the jack get these side locks; the queen's hair was drawn earlier, behind
  // the robe. `s` mirrors one lock to both sides, and the face drawn next covers the inner edges.
  if (rank != 12) f.part(cloth, [&](cairo_t* c) { T(c); for (int s = -1; s <= 1; s += 2) { cairo_move_to(c, s * 5., -42); cairo_curve_to(c, s * 14., -42, s * 12., -28, s * 14.5, -23); cairo_curve_to(c, s * 10., -20, s * 7., -24, s * 7., -28); cairo_close_path(c); fillc(c, hair); } });
  f.part({.depth = .5, .amb = .86, .dif = .42, .spec = .05, .rim = .15}, [&](cairo_t* c) { T(c); cairo_move_to(c, -8.6, -36); cairo_curve_to(c, -8.6, -26, -5, -20.5, 0, -20.5); cairo_curve_to(c, 5, -20.5, 8.6, -26, 8.6, -36); cairo_curve_to(c, 8, -46, -8, -46, -8.6, -36); lin(c, 0, -44, 0, -20, {{0, skin}, {1, mul(skin, .94)}}); cairo_fill(c); ell(c, -5.2, -28.5, 2.4, 1.6); fillc(c, hex(0xff8a7a, .35)); ell(c, 5.2, -28.5, 2.4, 1.6); fillc(c, hex(0xff8a7a, .35)); });
  // The beard must follow the face, which it overlaps, and come before the mouth, which lies at
  // about y = -26 inside the beard's outline.
  if (rank == 13) f.part(cloth, [&](cairo_t* c) { T(c); cairo_move_to(c, -8.8, -31); cairo_curve_to(c, -8, -22, -4, -12, 0, -11); cairo_curve_to(c, 4, -12, 8, -22, 8.8, -31); cairo_curve_to(c, 6, -27, 3, -27.4, 0, -28.6); cairo_curve_to(c, -3, -27.4, -6, -27, -8.8, -31); cairo_clip(c); lin(c, 0, -30, 0, -11, {{0, mul(hair, .85)}, {1, mix(hair, hex(0xffffff), .3)}}); cairo_paint(c); for (int i = -5; i <= 5; i++) { cairo_move_to(c, i * 1.7, -30); cairo_line_to(c, i * .7, -10); src(c, al(mul(hair, .4), .5)); cairo_set_line_width(c, .5); cairo_stroke(c); } });
  f.flat([&](cairo_t* c) {
    T(c); cairo_set_line_cap(c, CAIRO_LINE_CAP_ROUND);
    // One set of coordinates serves both eyes, with `s` mirroring x. Rank 12 gets a heavier lid
    // line and a thinner brow than the others.
    for (int s = -1; s <= 1; s += 2) {
      ell(c, s * 3.6, -34, 1.75, 1.05); fillc(c, hex(0xffffff)); ell(c, s * 3.6, -34, .95, 1); fillc(c, red ? hex(0x2a4a8c) : hex(0x3a2a1c));
      cairo_move_to(c, s * 1.7, -34.3); cairo_curve_to(c, s * 2.6, -35.7, s * 4.6, -35.8, s * 5.7, -34.4); src(c, hex(0x2a1418)); cairo_set_line_width(c, rank == 12 ? .75 : .6); cairo_stroke(c);
      cairo_move_to(c, s * 1.8, -37.2); cairo_curve_to(c, s * 3, -38.2, s * 4.8, -38, s * 6, -36.8); src(c, mul(hair, .6)); cairo_set_line_width(c, rank == 12 ? .6 : 1); cairo_stroke(c);
    }
    cairo_move_to(c, .4, -33); cairo_line_to(c, 1.2, -30); cairo_line_to(c, -.4, -29.8); src(c, hex(0xb87a60)); cairo_set_line_width(c, .55); cairo_stroke(c);
    cairo_move_to(c, -2.3, -26.3); cairo_curve_to(c, -1, -27.3, -.4, -26.9, 0, -26.7); cairo_curve_to(c, .4, -26.9, 1, -27.3, 2.3, -26.3); cairo_curve_to(c, 1, -24.6, -1, -24.6, -2.3, -26.3); fillc(c, hex(0xc8283c));
  });
  // what the head wears
  if (rank == 11) {
    f.part(cloth, [&](cairo_t* c) { T(c); cairo_move_to(c, -12, -40); cairo_curve_to(c, -16, -52, -4, -54, 2, -52); cairo_curve_to(c, 12, -52, 14, -46, 11.5, -40); cairo_close_path(c); lin(c, 0, -54, 0, -40, {{0, mix(robe2, hex(0xffffff), .15)}, {1, mul(robe2, .8)}}); cairo_fill(c); });
    f.part(g, [&](cairo_t* c) { T(c); rrect(c, -12.2, -42.4, 24, 3.4, 1.5); fillc(c, hex(0xffffff)); });
    f.part({.depth = .7, .amb = .85, .dif = .4, .bump = 1}, [&](cairo_t* c) { T(c); leaf(c, {-7, -42}, {-22, -55}, 4.6, 3); lin(c, -7, 0, -22, 0, {{0, hex(0xffffff)}, {1, red ? hex(0xf0c050) : hex(0x8ad0ff)}}); cairo_fill(c); });
  } else {
    double tall = rank == 13 ? 13 : 9.5;
    // `b` is the foot of the crown and `t` the height of its points. For the king t = -41 - 13 =
    // -54, and the middle ball sits at -57 with radius 1.8, so it ends near -59 and still fits the
    // field. The outer balls sit lower, at t + 1.
    f.part(g, [&](cairo_t* c) { T(c); double b = -41, t = b - tall; cairo_move_to(c, -10, b + 1); cairo_line_to(c, -12.5, t + 2); cairo_line_to(c, -6.3, b - tall * .45); cairo_line_to(c, 0, t - 2); cairo_line_to(c, 6.3, b - tall * .45); cairo_line_to(c, 12.5, t + 2); cairo_line_to(c, 10, b + 1); cairo_curve_to(c, 4, b + 3, -4, b + 3, -10, b + 1); fillc(c, hex(0xffffff)); for (double x : {-12.5, 0., 12.5}) { ell(c, x, t + (x != 0 ? 1 : -3), 1.8, 1.8); fillc(c, hex(0xffffff)); } });
    f.part({.depth = 1, .amb = .8, .dif = .5, .spec = .9}, [&](cairo_t* c) { T(c); ell(c, 0, -43.5, 1.9, 2.2); fillc(c, robe); for (int s = -1; s <= 1; s += 2) { ell(c, s * 6., -43, 1.3, 1.4); fillc(c, robe2); } });
  }
  // the lower half is the upper one turned
  Layer o(0, 0, w, h);
  // Draws the finished figure twice, the second time turned by half a turn about the field's
  // centre. The clip's lower edge falls 3 units below the middle on the left and 3 above on the
  // right, so it maps onto itself when turned and the halves meet without overlap.
  for (int s = 0; s < 2; s++) { cairo_save(o.c); if (s) { cairo_translate(o.c, w, h); cairo_rotate(o.c, PI); } poly(o.c, {{0, 0}, {w, 0}, {w, h / 2 - 3 * u}, {0, h / 2 + 3 * u}}); cairo_clip(o.c); f.acc.put(o.c); cairo_restore(o.c); }
  // A dark band with a narrower gold one on it runs along the cut and hides the seam between the
  // two halves.
  cairo_move_to(o.c, 0, h / 2 + 3 * u); cairo_line_to(o.c, w, h / 2 - 3 * u); src(o.c, hex(0x6a3a08)); cairo_set_line_width(o.c, 2.6 * u); cairo_stroke_preserve(o.c); src(o.c, hex(0xffd870)); cairo_set_line_width(o.c, 1.4 * u); cairo_move_to(o.c, 0, h / 2 + 3 * u); cairo_line_to(o.c, w, h / 2 - 3 * u); cairo_stroke(o.c);
  return o;
}

// Draws a card whose unturned top left corner is at x, y; `rot` turns it about its centre, in
// radians. Rank 0 gives the back and ignores the suit, 1 the ace, 2 to 10 pips, and 11 to 13 court
// figures. Other ranks would read outside `RANK`.
void card(cairo_t* dst, double x, double y, double w, int rank, int suit, double rot) {
  double h = w * 1.4, r = w * .075, m = 12;
  // The card is drawn in a layer of its own with a margin of `m`, so the shadows can be made from
  // the complete shape. The origin is moved to the card's corner, and the final translation takes
  // the margin off again.
  Layer l(0, 0, w + 2 * m, h + 2 * m); cairo_t* c = l.c; cairo_translate(c, m, m);
  rrect(c, 0, 0, w, h, r);
  if (rank == 0) {
    src(c, hex(0xfffdf8)); cairo_fill(c); double b = w * .05;
    cairo_save(c); rrect(c, b, b, w - 2 * b, h - 2 * b, r * .7); cairo_clip(c);
    rad(c, w / 2, h / 2, 0, h * .62, {{0, hex(0x5a2fc0)}, {.6, hex(0x321478)}, {1, hex(0x180840)}}); cairo_paint(c);
    cairo_set_line_width(c, w * .009); double q = w * .115;
    // Both families of diagonals start far to the left, at -2.3 w, because each line moves right
    // by h on its way down. They go into one path and one stroke, so the half-clear gold doesn't
    // get denser where lines cross.
    for (double i = -20; i < 30; i++) { cairo_move_to(c, i * q, 0); cairo_line_to(c, i * q + h, h); cairo_move_to(c, i * q, h); cairo_line_to(c, i * q + h, 0); } src(c, hex(0xffd870, .55)); cairo_stroke(c);
    // Keeps the grid points whose i + j is even, in a checkered order, which puts each dot on one
    // of the falling lines. Adding 40 keeps the sum positive, as it starts at -2.
    for (double i = -1; i < 24; i++) for (double j = -1; j < 28; j++) { if (int(i + j + 40) & 1) continue; double px = i * q / 2, py = j * q / 2; ell(c, px, py, q * .1, q * .1); src(c, hex(0xffe9a0, .7)); cairo_fill(c); }
    ell(c, w / 2, h / 2, w * .27, w * .27); rad(c, w / 2, h / 2, 0, w * .27, {{0, hex(0x4a24a8)}, {1, hex(0x1c0a4c)}}); cairo_fill_preserve(c); src(c, hex(0xffd870)); cairo_set_line_width(c, w * .018); cairo_stroke(c);
    star(c, w / 2, h / 2, 8, w * .21, w * .09); lin(c, 0, h / 2 - w * .2, 0, h / 2 + w * .2, {{0, hex(0xfff2b0)}, {1, hex(0xe09a20)}}); cairo_fill(c);
    // The restore drops the clip first; otherwise the outer half of the frame's line would be cut
    // off.
    cairo_restore(c); rrect(c, b, b, w - 2 * b, h - 2 * b, r * .7); src(c, hex(0xd8a030)); cairo_set_line_width(c, w * .012); cairo_stroke(c);
  } else {
    lin(c, 0, 0, w * .5, h, {{0, hex(0xffffff)}, {.6, hex(0xfbf8f2)}, {1, hex(0xe6e0da)}}); cairo_fill(c);
    bool red = suit == 1 || suit == 2; Stops ink = red ? Stops{{0, hex(0xf0304a)}, {1, hex(0xb00c2c)}} : Stops{{0, hex(0x3a3d58)}, {1, hex(0x0c0d1c)}};
    // The symbol is drawn around its own origin, so the gradient spans z from top to bottom
    // wherever the pip lies. `flip` turns the symbol and its gradient together.
    auto pip = [&](double px, double py, double z, bool flip = false) { cairo_save(c); cairo_translate(c, px, py); if (flip) cairo_rotate(c, PI); suitPath(c, suit, 0, 0, z); lin(c, 0, -z / 2, 0, z / 2, ink); cairo_fill(c); cairo_restore(c); };
    // The second pass turns the card by half a turn, so the same corner coordinates print the
    // index at the bottom right, upside down.
    for (int s = 0; s < 2; s++) {
      cairo_save(c); if (s) { cairo_translate(c, w, h); cairo_rotate(c, PI); }
      // "10" is the one rank with two characters, so it takes a smaller size to fit the same
      // corner.
      Font f{SERIF, w * .245}; if (rank == 10) f = {SERIF, w * .225, -w * .022};
      textPathMid(c, RANK[rank], f, w * .118, w * .150); lin(c, 0, w * .05, 0, w * .3, ink); cairo_fill(c); pip(w * .118, w * .325, w * .145); cairo_restore(c);
    }
    if (rank > 10) {
      double fw = w * .575, fh = h * .83, fx = (w - fw) / 2, fy = (h - fh) / 2;
      // This clip stays until the restore after the figure, so it trims the rays and the figure to
      // the rounded panel. The panel's frame is stroked after that restore, in full width.
      cairo_save(c); rrect(c, fx, fy, fw, fh, r * .5); cairo_clip(c); lin(c, 0, fy, 0, fy + fh, {{0, hex(0xfdf0cc)}, {.5, hex(0xf6dfa4)}, {1, hex(0xfdf0cc)}}); cairo_paint(c);
      // 28 wedges, each half as wide as the step between them. They are h long, which reaches past
      // the panel's corners, and the clip trims them.
      for (int i = 0; i < 28; i++) { double a = i * PI / 14; cairo_move_to(c, w / 2, h / 2); cairo_line_to(c, w / 2 + cos(a) * h, h / 2 + sin(a) * h); cairo_line_to(c, w / 2 + cos(a + PI / 28) * h, h / 2 + sin(a + PI / 28) * h); cairo_close_path(c); src(c, hex(0xe0a838, .22)); cairo_fill(c); }
      // `court` returns a layer with its origin at 0, 0, so it has to be moved to the panel's
      // corner.
      Layer k = court(fw, fh, rank, suit); cairo_save(c); cairo_translate(c, fx, fy); k.put(c); cairo_restore(c);
      cairo_restore(c);
      rrect(c, fx, fy, fw, fh, r * .5); src(c, hex(0x9a6a18)); cairo_set_line_width(c, w * .016); cairo_stroke_preserve(c); src(c, hex(0xffe090)); cairo_set_line_width(c, w * .006); cairo_stroke(c);
    } else if (rank == 1) {
      pip(w / 2, h / 2, w * .58);
      // A pale ellipse clipped to the ace's own outline gives a highlight on its upper left part.
      cairo_save(c); suitPath(c, suit, w / 2, h / 2, w * .58); cairo_clip(c); ell(c, w * .42, h * .36, w * .34, w * .26); lin(c, 0, h * .2, 0, h * .52, {{0, hex(0xffffff, .5)}, {1, hex(0xffffff, 0)}}); cairo_fill(c); cairo_restore(c);
      suitPath(c, suit, w / 2, h / 2, w * .47); src(c, hex(0xffe0a0, .8)); cairo_set_line_width(c, w * .008); cairo_stroke(c);
    } else {
      // Pip places by rank, as column 0 to 2 and row 0 to 6, where row 3 is the middle and halves
      // lie between rows. The first two entries are empty because ranks 0 and 1 are handled above.
      static const std::vector<std::vector<P>> at{{}, {}, {{1, 0}, {1, 6}}, {{1, 0}, {1, 3}, {1, 6}}, {{0, 0}, {2, 0}, {0, 6}, {2, 6}}, {{0, 0}, {2, 0}, {1, 3}, {0, 6}, {2, 6}}, {{0, 0}, {2, 0}, {0, 3}, {2, 3}, {0, 6}, {2, 6}}, {{0, 0}, {2, 0}, {1, 1.5}, {0, 3}, {2, 3}, {0, 6}, {2, 6}}, {{0, 0}, {2, 0}, {1, 1.5}, {0, 3}, {2, 3}, {1, 4.5}, {0, 6}, {2, 6}}, {{0, 0}, {2, 0}, {0, 2}, {2, 2}, {1, 3}, {0, 4}, {2, 4}, {0, 6}, {2, 6}}, {{0, 0}, {2, 0}, {1, 1}, {0, 2}, {2, 2}, {0, 4}, {2, 4}, {1, 5}, {0, 6}, {2, 6}}};
      // Place {1, 1.5} of the seven gives x = .5 w and y = h (.5 - 1.5 * .115) = .3275 h. Pips
      // below the middle row are turned upside down; those on it stay upright.
      for (P p : at[size_t(rank)]) pip(w * (.5 + (p.x - 1) * .175), h * (.5 + (p.y - 3) * .115), w * .185, p.y > 3);
    }
  }
  cairo_set_operator(c, CAIRO_OPERATOR_OVER);
  rrect(c, .4, .4, w - .8, h - .8, r); lin(c, 0, 0, 0, h, {{0, hex(0xffffff, .9)}, {.5, hex(0xb8b0ac, .5)}, {1, hex(0x6a6068, .8)}}); cairo_set_line_width(c, .9); cairo_stroke(c);
  // Moves to the card's centre, turns, then moves back by half the size and the margin. This order
  // makes `rot` turn the card about its centre instead of its corner.
  cairo_save(dst); cairo_translate(dst, x + w / 2, y + h / 2); if (rot != 0) cairo_rotate(dst, rot); cairo_translate(dst, -w / 2 - m, -h / 2 - m);
  // The wide soft shadow and the tight one at the edge both have to be painted before the card
  // that covers them.
  shadow(dst, l, hex(0x010408, .55), w * .02, w * .05, w * .05); shadow(dst, l, hex(0x010408, .5), 0, 1, .8); l.put(dst); cairo_restore(dst);
}

// a die is a rounded cube met by one ray for each sample
void die(cairo_t* c, double x, double y, double a, int n, const Hue& hue, double yaw) {
  using V = std::array<double, 3>;
  // Entry 0 is unused, so that a face's number is its index. `n` must be 1 to 6, as the cube's
  // axes are derived from its normal.
  static const V nm[7] = {{}, {0, 0, 1}, {0, 1, 0}, {1, 0, 0}, {-1, 0, 0}, {0, -1, 0}, {0, 0, -1}};  // faces 1..6, opposite ones add up to 7
  auto dot = [](V a, V b) { return a[0] * b[0] + a[1] * b[1] + a[2] * b[2]; };
  auto cross = [](V a, V b) { return V{a[1] * b[2] - a[2] * b[1], a[2] * b[0] - a[0] * b[2], a[0] * b[1] - a[1] * b[0]}; };
  // the cube's own axes so that face n looks up, then a turn about the vertical and a look from above
  V up = nm[n], e = std::abs(up[0]) > .5 ? V{0, 1, 0} : V{1, 0, 0}, f = cross(up, e);
  // `t` is the height of the eye above the table in radians, about 53 degrees. The direction to
  // the eye then has a part of .80 upwards and .61 towards the player.
  double t = .92, cy = cos(yaw), sy = sin(yaw), ct = cos(t), st = sin(t);
  auto toCube = [&](V p) {  // screen right, down, towards the eye -> cube
    double X = p[0], Z = -p[1] * ct + p[2] * st, Y = p[1] * st + p[2] * ct;   // Z up, Y towards the player
    double u = X * cy + Y * sy, v = -X * sy + Y * cy;
    return V{e[0] * u + f[0] * v + up[0] * Z, e[1] * u + f[1] * v + up[1] * Z, e[2] * u + f[2] * v + up[2] * Z};
  };
  // The shape is an inner box of half size B = .39 with a skin of thickness R = .17, so its faces
  // lie at .56. A corner reaches .39 * 1.732 + .17 = .85, so the whole die fits the circle of
  // radius 1 that the samples are limited to.
  const double R = .17, B = .56 - R, S = a;
  Layer l(std::floor(x - a), std::floor(y - a), std::ceil(2 * a), std::ceil(2 * a)); auto q = l.px();
  static const std::vector<std::vector<P>> at{{}, {{0, 0}}, {{-1, -1}, {1, 1}}, {{-1, -1}, {0, 0}, {1, 1}}, {{-1, -1}, {1, -1}, {-1, 1}, {1, 1}}, {{-1, -1}, {1, -1}, {0, 0}, {-1, 1}, {1, 1}}, {{-1, -1}, {1, -1}, {-1, 0}, {1, 0}, {-1, 1}, {1, 1}}};
  V L{sun.x, sun.y, sun.z}; double ln = std::sqrt(dot(L, L)); for (auto& k : L) k /= ln;
  V H{L[0], L[1], L[2] + 1}; double hn = std::sqrt(dot(H, H)); for (auto& k : H) k /= hn;
  // Light, half vector, up and eye are turned into the cube's space once, so each sample can work
  // there without turning its normal back. All rays share the direction `D`, which makes the view
  // parallel, without perspective.
  V Lc = toCube(L), Hc = toCube(H), U = toCube({0, -1, 0}), E = toCube({0, 0, 1}), D{-E[0], -E[1], -E[2]};
  for (int j = 0; j < l.H; j++) for (int i = 0; i < l.W; i++) {
    double sr = 0, sg = 0, sb = 0, sa = 0;
    for (int k = 0; k < 4; k++) {
      // Four samples for each pixel, at .25 and .75 in both directions. `k & 2` is 0 or 2, hence
      // its factor of .25 instead of .5. The result is in cube units around the die's centre.
      double px = (l.x + (i + .25 + .5 * (k & 1)) / l.k - x) / S, py = (l.y + (j + .25 + .25 * (k & 2)) / l.k - y) / S;
      if (px * px + py * py > 1) continue;
      V o = toCube({px, py, 2}); double s = 0, d = 1;
      V p{};
      // Walks along the ray by the distance to the rounded box, which can't step through the
      // surface. The distance is that to the inner box minus R. A least step of .0008 keeps the
      // walk moving, and it gives up after 48 steps or a length of 4, well behind the die.
      for (int it = 0; it < 48 && s < 4; it++) {
        p = {o[0] + D[0] * s, o[1] + D[1] * s, o[2] + D[2] * s}; double z = 0; for (double v : p) z += std::pow(std::max(0., std::abs(v) - B), 2);
        d = std::sqrt(z) - R; if (d < .0008) break; s += std::max(d, .0008);
      }
      // Looser than the limit in the loop, so rays along the edge that ran out of steps close to
      // the surface still count as hits.
      if (d > .004) continue;
      // The normal points from the nearest point of the inner box to the hit. Its length there is
      // about R, so the division is never by zero.
      V nn{}; double z = 0; for (int m = 0; m < 3; m++) { nn[size_t(m)] = std::copysign(std::max(0., std::abs(p[size_t(m)]) - B), p[size_t(m)]); z += nn[size_t(m)] * nn[size_t(m)]; } z = std::sqrt(z); for (auto& v : nn) v /= z;
      // The axis with the largest coordinate tells which pair of faces was hit, and the sign then
      // picks one of the two. A hit at {0, 0, .56} gives axis 2 and face 1.
      int ax = 0; for (int m = 1; m < 3; m++) if (std::abs(p[size_t(m)]) > std::abs(p[size_t(ax)])) ax = m;
      int face = 0; for (int m = 1; m <= 6; m++) if (nm[m][size_t(ax)] * p[size_t(ax)] > .1) face = m;
      double u = p[size_t((ax + 1) % 3)], v = p[size_t((ax + 2) % 3)]; C col = mix(hue.mid, hue.hi, .06);
      for (P w : at[size_t(face)]) {
        // Pips lie .27 apart, so their outer edge is at most .27 + .098 = .368 from the middle,
        // inside the flat part that ends at .39. The single pip of face 1 is larger.
        double du = u - w.x * .27, dv = v - w.y * .27, r = std::hypot(du, dv), pr = face == 1 ? .135 : .098;
        // Tilts the normal towards the pip's middle, so that it's lit as a hollow. The tilt grows
        // to .75 at the edge, and the root gives the remaining part, which keeps the length at 1.
        // The outermost 14 percent gets a dark rim.
        if (r < pr) { col = hex(0xfffcf2); double q2 = .75 * r / pr; nn = {}; nn[size_t(ax)] = std::copysign(std::sqrt(1 - q2 * q2), p[size_t(ax)]); nn[size_t((ax + 1) % 3)] = -du / pr * .75; nn[size_t((ax + 2) % 3)] = -dv / pr * .75; if (r > pr * .86) col = mul(hue.lo, .8); }
      }
      // `wv` lets light reach past the edge of the lit side: at dl = 0 it's still .3 / 1.3 = .23,
      // and it ends at dl = -.3. `hm` goes from 0 for a surface facing down to 1 for one facing up
      // and blends ground and sky light.
      double dl = dot(nn, Lc), hm = .5 + .5 * dot(nn, U), nv = std::max(0., dot(nn, E)), wv = std::max(0., (dl + .3) / 1.3), sp = std::pow(std::max(0., dot(nn, Hc)), 40) * .75, fr = std::pow(1 - nv, 3) * .5;
      auto ch = [&](double c0, double g, double k2, double key, double rim) { return std::min(1., c0 * (.62 * lerp(g, k2, hm) + .78 * wv * key) + sp * key + fr * rim * hm); };
      sr += ch(col.r, sun.ground.r, sun.sky.r, sun.key.r, sun.rim.r); sg += ch(col.g, sun.ground.g, sun.sky.g, sun.key.g, sun.rim.g); sb += ch(col.b, sun.ground.b, sun.sky.b, sun.key.b, sun.rim.b); sa += 1;
    }
    // 63.75 is 255 / 4, so the sums become averages of four samples. Missed samples add neither
    // colour nor alpha, which gives the premultiplied pixels that cairo expects. Two hits of four
    // give an alpha of 127.
    q[size_t(j) * l.W + i] = uint32_t(sa * 63.75) << 24 | uint32_t(sr * 63.75) << 16 | uint32_t(sg * 63.75) << 8 | uint32_t(sb * 63.75);
  }
  // Has to follow the direct writes to the pixels and come before the layer is painted.
  l.dirty();
  // The ellipse is added to the path before the scaling, so the scale shapes only the gradient:
  // .98 * .62 is about .60, the ellipse's height. The shadow goes under the die, so it's filled
  // before the layer is put.
  ell(c, x + a * .06, y + a * .36, a * .98, a * .60); cairo_save(c); cairo_translate(c, x + a * .06, y + a * .36); cairo_scale(c, 1, .62); rad(c, 0, 0, a * .3, a * .98, {{0, hex(0x01020a, .75)}, {.6, hex(0x01020a, .32)}, {1, hex(0x01020a, 0)}}); cairo_fill(c); cairo_restore(c);
  l.put(c);
}

// ------------------------------------------------------------------ wheel
void wheel(cairo_t* c, double x, double y, double r, double rot) {
  // The order of the 37 pockets around the rim. Angles grow clockwise because y points down, so
  // the list is read clockwise too.
  static const int seq[] = {0, 32, 15, 19, 4, 21, 2, 25, 17, 34, 6, 27, 13, 36, 11, 30, 8, 23, 10, 5, 24, 16, 33, 1, 20, 14, 31, 9, 22, 18, 29, 7, 28, 12, 35, 3, 26};
  double d = r + 20;
  // All layers of the wheel cover the same square, so they share the coordinates x, y and line up
  // when they are put.
  auto L = [&] { return Layer(x - d, y - d, 2 * d, 2 * d); };
  auto disc = [&](double q, const Stops& s, bool radial = false) { Layer l = L(); ell(l.c, x, y, q, q); radial ? rad(l.c, x, y, 0, q, s) : lin(l.c, x - q * .5, y - q, x + q * .5, y + q, s); cairo_fill(l.c); return l; };
  auto sheen = [&](Layer& l, double q0, double q1, double s, double ph) {  // two bright fans, as on a turned surface
    // Subtracting `d` moves the origin to the wheel's centre. The even powers of the cosine peak
    // in two opposite directions, and a higher power makes a narrower fan. The colour channels are
    // fractions of the alpha `u`, so the pixels stay premultiplied.
    Layer g = L(); auto p = g.px(); for (int j = 0; j < g.H; j++) for (int i = 0; i < g.W; i++) { double dx = (i + .5) / g.k - d, dy = (j + .5) / g.k - d, q = std::hypot(dx, dy); if (q < q0 || q > q1) continue; double a = std::atan2(dy, dx), v = s * std::pow(std::abs(cos(a - ph)), 14) + s * .45 * std::pow(std::abs(cos(a - ph - 1.1)), 30); auto u = uint32_t(std::clamp(v, 0., 1.) * 255); p[size_t(j) * g.W + i] = u << 24 | u << 16 | uint32_t(u * .94) << 8 | uint32_t(u * .82); }
    g.dirty(); cairo_save(l.c); cairo_set_operator(l.c, CAIRO_OPERATOR_ATOP); g.put(l.c, 1, CAIRO_OPERATOR_ATOP); cairo_restore(l.c); };
  Stops wood{{0, hex(0xb4602c)}, {.5, hex(0x74300f)}, {1, hex(0x3a1206)}};
  Layer o = disc(r, wood);
  // The fixed seed gives the same wood grain in each run. ATOP keeps the arcs, which may reach the
  // rim, inside the disc.
  cairo_set_operator(o.c, CAIRO_OPERATOR_ATOP); std::mt19937 g(8); std::uniform_real_distribution<double> u(0, 1);
  for (int i = 0; i < 500; i++) { double a = u(g) * 2 * PI, q = r * (.78 + .22 * u(g)); cairo_arc(o.c, x, y, q, a, a + .1 + u(g) * .5); src(o.c, i & 1 ? hex(0x1c0602, .4) : hex(0xf0a060, .22)); cairo_set_line_width(o.c, .5 + u(g)); cairo_stroke(o.c); }
  shadow(c, o, hex(0x010402, .8), 4, 8, 9);
  lit(o, {.body = Body::Bevel, .width = r * .12, .depth = .7, .amb = .7, .dif = .6, .spec = .5, .shin = 24, .rim = .3}); sheen(o, 0, r, .22, -.9); o.put(c);
  // Paints straight onto `c`, so a ring covers what was put before it. Calls must therefore follow
  // the surfaces whose edges they hide.
  auto ring = [&](double q, double w) { Layer l = L(); cairo_arc(l.c, x, y, q, 0, 2 * PI); cairo_set_line_width(l.c, w); src(l.c, hex(0xffffff)); cairo_stroke(l.c); shadow(c, l, hex(0x100400, .7), 0, 1, 1.5); lit(l, {.body = Body::Puff, .depth = 1, .soft = .25, .metal = &GOLD, .tint = 0}); l.put(c); };
  Layer t = disc(r * .885, {{0, hex(0x3a1408)}, {.75, hex(0x5c240e)}, {.9, hex(0x8a421c)}, {1, hex(0x40180a)}}, true); inner(t, hex(0, .85), 0, 3, 6); sheen(t, 0, r, .30, -1.0); t.put(c);
  ring(r * .885, 3.2);
  // Every second stud is turned by a right angle, so they lie along and across the track in turn.
  for (int i = 0; i < 8; i++) { double a = i * PI / 4 + .3; Layer l = L(); cairo_translate(l.c, x + cos(a) * r * .80, y + sin(a) * r * .80); cairo_rotate(l.c, a + (i & 1) * PI / 2); poly(l.c, {{-r * .035, 0}, {0, -r * .013}, {r * .035, 0}, {0, r * .013}}); src(l.c, hex(0xffffff)); cairo_fill(l.c); shadow(c, l, hex(0, .7), 1, 2, 1.5); lit(l, {.body = Body::Chisel, .width = r * .013, .depth = 1.1, .soft = .2, .metal = &GOLD, .tint = 0}); l.put(c); }
  // pockets
  Layer p = L(); double R1 = r * .72, R0 = r * .565, Ri = r * .45;
  for (int i = 0; i < 37; i++) {
    // Subtracting a quarter turn puts pocket 0 at the top when `rot` is 0, and each pocket takes
    // 360 / 37 = 9.73 degrees. Zero is tested first, because `redNumber` would otherwise let it
    // fall through to black.
    double a = rot + i * 2 * PI / 37 - PI / 2, h = PI / 37; C k = seq[i] == 0 ? hex(0x119a48) : redNumber(seq[i]) ? hex(0xd41c34) : hex(0x1a1a26);
    // The gradient jumps from dark to light at .42 to .44 of the way, about .45 + .43 * .27 = .566
    // r. That is where the ring at R0 lies, so the ball's track looks deeper than the number's
    // band.
    cairo_arc(p.c, x, y, R1, a - h, a + h); cairo_arc_negative(p.c, x, y, Ri, a + h, a - h); cairo_close_path(p.c); rad(p.c, x, y, Ri, R1, {{0, mul(k, .35)}, {.42, mul(k, .55)}, {.44, mix(k, hex(0xffffff), .12)}, {1, mul(k, .85)}}); cairo_fill(p.c);
  }
  sheen(p, 0, r, .20, -1.05); inner(p, hex(0, .8), 0, 2, 4); p.put(c);
  // The half step puts the bars on the borders between pockets instead of in their middles.
  Layer fr = L(); for (int i = 0; i < 37; i++) { double a = rot + (i + .5) * 2 * PI / 37 - PI / 2; cairo_move_to(fr.c, x + cos(a) * Ri, y + sin(a) * Ri); cairo_line_to(fr.c, x + cos(a) * R1, y + sin(a) * R1); } cairo_set_line_width(fr.c, 1.5); src(fr.c, hex(0xffffff)); cairo_stroke(fr.c); lit(fr, {.depth = 1, .soft = .2, .metal = &GOLD, .tint = 0}); fr.put(c);
  // Turning by a + PI / 2 makes the foot of each number point to the centre; at the top the turn
  // is 0 and the number stands upright.
  for (int i = 0; i < 37; i++) { double a = rot + i * 2 * PI / 37 - PI / 2, q = (R0 + R1) / 2 + .5; cairo_save(c); cairo_translate(c, x + cos(a) * q, y + sin(a) * q); cairo_rotate(c, a + PI / 2); label(c, std::to_string(seq[i]), {UIB, r * .072}, 0, 0, {{{0, hex(0xffffff)}, {1, hex(0xf4ead8)}}, hex(0, 0), 0, hex(0, .5), .8}); cairo_restore(c); }
  ring(R1, 3); ring(R0, 1.8); ring(Ri, 2.6);
  // cone and turret
  Layer k = disc(Ri - 1, {{0, hex(0xd88a48)}, {.5, hex(0x8a3f18)}, {1, hex(0x4a1a08)}}, true); cairo_set_operator(k.c, CAIRO_OPERATOR_ATOP);
  for (int i = 0; i < 16; i++) { double a = rot + i * PI / 8; cairo_move_to(k.c, x, y); cairo_arc(k.c, x, y, Ri, a, a + PI / 16); cairo_close_path(k.c); src(k.c, hex(0x2a0c02, .32)); cairo_fill(k.c); }
  inner(k, hex(0, .8), 0, 2, 5); sheen(k, 0, r, .34, -.8); k.put(c);
  ring(Ri * .55, 2.2);
  Mat gm{.body = Body::Puff, .depth = .9, .soft = .35, .metal = &GOLD, .tint = 0};
  // The arms turn by .7 of the wheel's angle, so they shift against the pockets as `rot` changes.
  Layer arm = L(); for (int i = 0; i < 4; i++) { double a = rot * .7 + i * PI / 2 + .5; taper(arm.c, {{x, y}, {x + cos(a) * Ri * .34, y + sin(a) * Ri * .34}, {x + cos(a) * Ri * .68, y + sin(a) * Ri * .68}}, r * .05, r * .026); src(arm.c, hex(0xffffff)); cairo_fill(arm.c); ell(arm.c, x + cos(a) * Ri * .70, y + sin(a) * Ri * .70, r * .03, r * .03); cairo_fill(arm.c); }
  shadow(c, arm, hex(0x0a0200, .8), 2, 5, 3); lit(arm, gm); arm.put(c);
  // From the largest to the smallest, so that each dome lies on the one before.
  for (double q : {.115, .075, .04}) { Layer b = disc(r * q, {{0, hex(0xffffff)}, {1, hex(0xffffff)}}); shadow(c, b, hex(0x0a0200, .8), 1, 2.5, 2); lit(b, gm); b.put(c); }
  // ball
  double ba = rot + 7 * 2 * PI / 37 - PI / 2, bq = r * .51; Layer b = L(); ell(b.c, x + cos(ba) * bq, y + sin(ba) * bq, r * .030, r * .030); src(b.c, hex(0xf8f6f0)); cairo_fill(b.c); shadow(c, b, hex(0, .9), 1.5, 2.5, 1.6); lit(b, {.depth = .9, .amb = .8, .dif = .5, .spec = .9, .shin = 30}); b.put(c);
}

// ------------------------------------------------------------------ the screen
void headerBar(cairo_t* c, const Hue& hue);
void headerItems(cairo_t* c, const std::string& notice);

// Returns an opaque cloth: a gradient from `a` in the light to `b` at the edges, with each pixel's
// brightness then varied by noise.
Layer felt(double w, double h, C a, C b) {
  Layer l(0, 0, w, h); cairo_rectangle(l.c, 0, 0, w, h); rad2(l.c, w * .56, h * .34, 0, w * .5, h * .45, w * .68, {{0, a}, {.55, mix(a, b, .6)}, {1, b}}); cairo_fill(l.c);
  auto q = l.px(); uint32_t r = 7;
  // A simple generator with a fixed start, so the cloth has the same grain each time. The unsigned
  // product wraps by design. The upper 24 bits fit a float exactly and give values from -.5 to
  // just under .5.
  Plane n(l.W, l.H); for (auto& v : n.v) { r = r * 1664525 + 1013904223; v = float(r >> 8) / 16777216.f - .5f; }
  // The blurred copy gives soft fibres, while `n` keeps the raw grain. The radius follows the
  // layer's scale, so the texture looks alike at each resolution.
  Plane m = n; gauss(m, .7 * l.k);
  for (int y = 0; y < l.H; y++) for (int x = 0; x < l.W; x++) {
    // `t` is a factor around 1, shared by the three channels, so noise changes the brightness and
    // hardly the hue. Full alpha in `o` means that the channels need no premultiplying.
    double t = 1 + m.at(x, y) * .85 + n.at(x, y) * .07 + (fbm(x / l.k / 60, y / l.k / 60, 3, 5) - .5) * .14; uint32_t v = q[size_t(y) * l.W + x], o = 0xff000000;
    for (int k = 0; k < 3; k++) o |= uint32_t(std::clamp(((v >> (8 * k)) & 255) * t, 0., 255.)) << (8 * k);
    q[size_t(y) * l.W + x] = o; }
  l.dirty(); return l;
}
}  // namespace art
