/*
 * Defines the icons as constant drawings of white strokes and fills around 0, 0, and `sign` puts
 * one of them on a canvas at a given size. Some icons are built from constants above them, as
 * `plus` from `minus` and `again` from `halfTurn`. Constants in one source file are initialised
 * from top to bottom, so the parts must stay above what uses them.
 */
#include "media/parts/Glyphs.h"

namespace art {

namespace glyph {

const Drawing chevron = drawn({[](cairo_t* c) {
                                  cairo_move_to(c, .35, -.6);
                                  cairo_line_to(c, -.35, 0);
                                  cairo_line_to(c, .35, .6);
                              }},
                              white, .26);

const Drawing goBack = all({drawn({[](cairo_t* c) {
                                      cairo_move_to(c, -.3, -.34);
                                      cairo_line_to(c, .28, -.34);
                                      // The half circle spans y = .18 - .52 = -.34 to .18 + .52 =
                                      // .70, the heights of the two straight lines, so it joins
                                      // them without a step.
                                      cairo_arc(c, .28, .18, .52, -pi / 2, pi / 2);
                                      cairo_line_to(c, -.34, .70);
                                  }},
                                  white, .28),
                            painted(facet("-.98,-.34 -.22,-.9 -.22,.22"), white)});

const Drawing info = painted(together({disc({0, -.62}, .17), plate(-.14, -.28, .28, 1, .1),
                                       plate(-.3, -.28, .4, .2, .08), plate(-.32, .56, .64, .2, .08)}),
                             white);

static Shape gearShape() {
    std::vector<Shape> parts{ring({0, 0}, .7, .3)};
    // Eight teeth stand 45 degrees apart. Their feet start .6 from the middle, inside the ring's
    // band, so the union has no gaps.
    for (int i = 0; i < 8; i++) parts.push_back(turned(facet("-.2,-.6 -.13,-.95 .13,-.95 .2,-.6"), {0, 0}, i * pi / 4));
    return together(parts);
}
const Drawing gear = painted(gearShape(), white);

const Drawing minus = painted(plate(-.7, -.17, 1.4, .34, .1), white);
const Drawing plus = all({minus, painted(plate(-.17, -.7, .34, 1.4, .1), white)});

const Drawing sound =
    all({painted(facet("-.8,-.28 -.42,-.28 0,-.68 0,.68 -.42,.28 -.8,.28"), white),
         drawn(arc({.05, 0}, .42, -.8, .8), white, .17), drawn(arc({.05, 0}, .76, -.85, .85), white, .17)});

static const Drawing halfTurn =
    all({drawn(arc({0, 0}, .68, -pi * .95, -pi * .22), white, .24), painted(facet(".95,-.55 .74,.1 .2,-.32"), white)});
// A size of -1 flips both axes, which equals half a turn: the arrow's corner at .95, -.55 lands on
// -.95, .55.
const Drawing again = all({halfTurn, placed(halfTurn, {0, 0}, -1)});

const Drawing key = [](cairo_t* c) {
    // The key is described lying level, with its bow at the left, and this turn lifts its bit to
    // the upper right.
    cairo_rotate(c, -.62);
    drawn(disc({-.56, 0}, .34), white, .24)(c);
    painted(
        together({plate(-.22, -.12, 1.28, .24, .06), plate(.58, .06, .18, .36, .04), plate(.86, .06, .18, .28, .04)}),
        white)(c);
};

const Drawing door =
    all({drawn({[](cairo_t* c) {
                   cairo_move_to(c, .1, -.86);
                   cairo_line_to(c, .78, -.86);
                   cairo_line_to(c, .78, .78);
                   cairo_line_to(c, .1, .78);
               }},
               white, .17),
         painted(facet("-.02,-1 .46,-.74 .46,.92 -.02,.92"), white), painted(disc({.34, .06}, .07), 0x8a1020),
         painted(plate(-.98, -.12, .66, .24, .04), white), painted(facet("-.52,-.44 -.1,0 -.52,.44"), white)});

static const Shape bar = plate(-1, -.22, 2, .44, .2);
const Drawing cross = painted(together({turned(bar, {0, 0}, pi / 4), turned(bar, {0, 0}, -pi / 4)}), white);

}  // namespace glyph

void sign(cairo_t* c, const Drawing& glyph, Point middle, double size, Colour colour) {
    // The layer reaches 1.2 sizes from the middle. The margin of .2 holds the shadow, whose offset
    // of .09 and softness of .05 would otherwise be cut off.
    Layer layer(c, Area{middle.x, middle.y, 0, 0}.grown(1.2 * size));
    placed(glyph, middle, size)(layer);
    // Only white adds up to 3. It skips the tint, so glyphs keep colours of their own, such as the
    // red knob of `door`.
    if (colour.r + colour.g + colour.b < 3) tint(layer, filled(colour));
    shadow(c, layer, {0x000008, .6}, {0, size * .09}, size * .05);
    layer.put(c);
}

}  // namespace art
