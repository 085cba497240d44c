/*
 * Paints stone, metal, glass and cloth onto a Figure, one shape over another, so the order of the
 * calls decides what covers what. The functions keep no state of their own. Each takes a few
 * anchor points and sizes and derives its details as fractions of them, so a piece keeps its
 * proportions at any scale. The y axis points down: a top is a foot's y minus a height.
 */
#include "media/parts/Architecture.h"
#include "media/parts/Cloth.h"
#include "media/parts/Flames.h"
#include "media/parts/Gems.h"

namespace art {

// metal is followed without a check, so it must point to tones that live through the call.
void column(Figure& figure, const Column& k) {
    const double x = k.foot.x, bottom = k.foot.y, top = bottom - k.height, w = k.width;
    Drawing flutes = [&](cairo_t* c) {
        for (int i = -3; i <= 3; i++) {
            // The sine packs the grooves closer towards the sides, as on a round shaft: at width
            // 100 they lie 0, 18.8, 34.3 and 43.8 from the middle. Each dark line has a light one
            // just to its right.
            double at = x + std::sin(i * .42) * w * .46;
            drawn(curve({{at, top}, {at, bottom}}), alpha(k.dark * .5, .55), w * .035)(c);
            drawn(curve({{at + w * .03, top}, {at + w * .03, bottom}}), alpha(mix(k.light, white, .4), .35),
                  w * .02)(c);
        }
    };
    figure.add({.depth = .6, .ambient = .7, .diffuse = .5, .gloss = .25, .focus = 14, .rim = .7},
               plate(x - w / 2, top, w, k.height, 2),
               along({x - w / 2, 0}, {x + w / 2, 0}, {{0, k.dark}, {.35, k.light}, {1, k.dark * .7}}), flutes);
    // Here y is the ring's upper edge on the sheet, while width and height are multiples of the
    // column's width. The lowest ring ends .14 widths below the foot, so the column needs a little
    // room there.
    struct Ring {
        double y, width, height;
    };
    for (Ring ring : {Ring{top - w * .1, 1.35, .24}, Ring{top + w * .14, 1.12, .12}, Ring{bottom - w * .12, 1.4, .26},
                      Ring{bottom - w * .32, 1.16, .14}})
        figure.add(matter::cast(*k.metal),
                   plate(x - w * ring.width / 2, ring.y, w * ring.width, w * ring.height, w * .06));
}

void lampPost(Figure& figure, Point foot, double height, const Tones& metal, Colour glow) {
    // One tenth of the height is the unit for all that follows. The lantern takes the span from .4
    // to 2 units below the top, and the post ends where it begins. The roof's peak rises half a
    // unit above the given height.
    const double x = foot.x, top = foot.y - height, s = height * .1;
    figure.add(matter::cast(metal),
               strand({{x, foot.y}, {x, foot.y - height * .4}, {x, top + s * 2}}, s * .42, s * .26));
    // Collars shrink on the way up as the post does: at height 100 the lowest reaches 6.2 to each
    // side and the highest 3.86, just under the lantern.
    for (double t : {0., .14, .5, .78})
        figure.add(matter::cast(metal), oval({x, foot.y - height * t}, s * (.62 - .3 * t), s * .16));
    for (int side : {-1, 1})
        figure.add(
            matter::cast(metal),
            drawn(curve({{x, top + s * 3.2}, {x + side * s * .9, top + s * 3}, {x + side * s * .7, top + s * 2.2}}),
                  white, s * .12));
    Shape lantern = facet({{x - s * .5, top + s * 2},
                           {x - s * .85, top + s * .4},
                           {x + s * .85, top + s * .4},
                           {x + s * .5, top + s * 2}});
    figure.add({.depth = .4, .ambient = 1, .diffuse = .3, .gloss = .4, .rim = 0}, lantern,
               around({x, top + s * 1.3}, s * 1.2, {{0, white}, {.4, mix(glow, white, .5)}, {1, glow}}));
    // The bars repeat the x and y of the lantern's corners, so a change to its outline must be
    // made here too. They come after the glass in order to lie on it.
    for (double t : {-1., 0., 1.})
        figure.add(matter::cast(metal),
                   drawn(curve({{x + t * s * .5, top + s * 2}, {x + t * s * .85, top + s * .4}}), white, s * .1));
    figure.add(matter::cast(metal), blob({{x - s * 1.05, top + s * .45, corner},
                                          {x - s * .3, top},
                                          {x, top - s * .5, corner},
                                          {x + s * .3, top},
                                          {x + s * 1.05, top + s * .45, corner}}));
}

void candelabra(Figure& figure, Point foot, double height, const Tones& metal, double flicker) {
    // All parts are measured upwards from the foot in shares of h. At height 100 the four side
    // candles stand at 62 and the middle one at 72.
    const double x = foot.x, y = foot.y, h = height;
    figure.add(matter::cast(metal), blob({{x - h * .16, y, corner},
                                          {x - h * .05, y - h * .08},
                                          {x, y - h * .1},
                                          {x + h * .05, y - h * .08},
                                          {x + h * .16, y, corner}}));
    figure.add(matter::cast(metal), strand({{x, y - h * .04}, {x, y - h * .4}, {x, y - h * .72}}, h * .045, h * .03));
    for (double t : {.24, .42}) figure.add(matter::cast(metal), disc({x, y - h * t}, h * .038));
    for (int side : {-1, 1})
        for (double reach : {.15, .29}) {
            figure.add(matter::cast(metal), drawn(curve({{x, y - h * .42},
                                                         {x + side * h * reach * .7, y - h * .38},
                                                         {x + side * h * reach, y - h * .48},
                                                         {x + side * h * reach, y - h * .62}}),
                                                  white, h * .022));
            // The cup is added after its candle and so covers the candle's lower end.
            candle(figure, {x + side * h * reach, y - h * .62}, h * .13, h * .045, 0xfff2e0, flicker);
            figure.add(matter::cast(metal), oval({x + side * h * reach, y - h * .62}, h * .045, h * .014));
        }
    // The opposite sign makes the middle flame differ from the side ones, unless flicker is 0.
    candle(figure, {x, y - h * .72}, h * .15, h * .05, 0xfff2e0, -flicker);
    figure.add(matter::cast(metal), oval({x, y - h * .72}, h * .05, h * .016));
}

// One hoop of candles on a chandelier, seen from slightly below.
static void candleHoop(Figure& figure, Point middle, double half, double thickness, const Tones& metal) {
    // A circle seen at a slant becomes an ellipse, here a fifth as high as it is wide.
    const double flat = half * .2;
    const int candles = 10;
    // The offset of .3 keeps every candle clear of the line between front and back. Candles 0 to 4
    // have angles from .3 to 2.81, below pi, and stand in front; 5 to 9 stand behind.
    auto place = [&](int i) {
        return Point{middle.x + half * std::cos(i * 2 * pi / candles + .3),
                     middle.y + flat * std::sin(i * 2 * pi / candles + .3)};
    };
    auto light = [&](bool front) {
        for (int i = 0; i < candles; i++)
            if ((place(i).y > middle.y) == front) candle(figure, place(i), half * .17, half * .06);
    };
    // The hoop has to come between the two halves: it covers the feet of the candles behind it,
    // and those in front cover the hoop.
    light(false);
    figure.add(matter::cast(metal), drawn(oval(middle, half, flat), white, thickness));
    light(true);
    // Only the front candles carry drops. With half at 100 the beads hang 7.5, 15 and 22.5 below,
    // the last one larger.
    for (int i = 0; i < candles; i++)
        if (place(i).y > middle.y)
            for (int k = 1; k <= 3; k++)
                bead(figure, {place(i).x, place(i).y + half * .075 * k}, half * (k == 3 ? .036 : .022), 0xf4e8ff);
}

void chandelier(Figure& figure, Point hook, double drop, double width, const Tones& metal) {
    // y is the middle of the large hoop, not the lowest point, for the last bead hangs .4 of half
    // below it. The crown lies .9 of half above, so drop should be more than .45 of the width; at
    // width 200 that is 90.
    const double x = hook.x, y = hook.y + drop, half = width / 2;
    const Point crown{x, y - half * .9};
    figure.mark(drawn(curve({hook, crown}), {0x2a1020, .9}, width * .02));
    // The arms end at .32 and .96 of half from the middle, the outer ones close to the large
    // hoop's rim. The hoops are drawn later and cover them.
    for (int i : {-3, -1, 1, 3})
        figure.add(
            matter::cast(metal),
            drawn(curve({crown, {x + i * half * .2, y - half * .3}, {x + i * half * .32, y}}), white, width * .014));
    candleHoop(figure, {x, y - half * .5}, half * .55, width * .022, metal);
    candleHoop(figure, {x, y}, half, width * .03, metal);
    figure.add(matter::cast(metal), disc(crown, width * .035));
    bead(figure, {x, y + half * .4}, width * .035, 0xffd8f0);
}

// glass must not be empty: its size is a divisor and its first colour fills the middle. The
// colours run on evenly round the ring if their number divides 12; with five, the last light has
// colour 1 and the first colour 0.
void roseWindow(Figure& figure, Point centre, double radius, const std::vector<Colour>& glass, const Tones& metal) {
    const int lights = 12;
    Matter shining{.depth = .2, .ambient = .92, .diffuse = .2, .gloss = .2, .rim = 0};
    figure.mark(disc(centre, radius), 0x1c0626);
    auto pane = [&](const Shape& shape, Colour colour, Point glowAt, double size) {
        figure.add(shining, shape,
                   around(glowAt, size, {{0, mix(colour, white, .5)}, {.55, colour}, {1, colour * .6}}));
    };
    // Round lights sit 30 degrees apart, with a long pane halfway between each two. All glass is
    // laid before the metal loop starts, so no pane can hide a neighbour's frame.
    for (int i = 0; i < lights; i++) {
        double angle = i * 2 * pi / lights;
        Point outer = polar(centre, angle, radius * .8);
        pane(disc(outer, radius * .165), glass[size_t(i) % glass.size()], outer, radius * .2);
        Point from = polar(centre, angle + pi / lights, radius * .22),
              to = polar(centre, angle + pi / lights, radius * .93);
        pane(leaf(to, from, radius * .15), glass[size_t(i + 1) % glass.size()],
             polar(centre, angle + pi / lights, radius * .6), radius * .4);
    }
    for (int i = 0; i < lights; i++) {
        double angle = i * 2 * pi / lights;
        figure.add(matter::cast(metal),
                   drawn(disc(polar(centre, angle, radius * .8), radius * .165), white, radius * .028));
        figure.add(matter::cast(metal), drawn(leaf(polar(centre, angle + pi / lights, radius * .93),
                                                   polar(centre, angle + pi / lights, radius * .22), radius * .15),
                                              white, radius * .024));
    }
    // This pane reaches out to .25 and hides the inner tips of the long panes and their frames,
    // which begin at .22. It must therefore come after both loops.
    pane(disc(centre, radius * .25), glass.front(), centre, radius * .3);
    for (double r : {.25, .985})
        figure.add(matter::cast(metal), drawn(disc(centre, radius * r), white, radius * (r < .5 ? .035 : .075)));
}

void curtain(Figure& figure, double left, double right, double top, double bottom, Colour colour, bool tiedRight) {
    // left must be smaller than right, since the pleats take their thickness from w.
    const double w = right - left, tieY = lerp(top, bottom, .62);
    // t counts from the side where the cloth is tied, 0, to the free side, 1. The same outline
    // thus serves both directions, and tiedRight only mirrors it.
    auto x = [&](double t) { return tiedRight ? lerp(right, left, t) : lerp(left, right, t); };
    Shape cloth = blob({{x(0), top, corner},
                        {x(1), top, corner},
                        {x(.92), lerp(top, tieY, .5)},
                        {x(.36), tieY},
                        {x(.5), lerp(tieY, bottom, .4)},
                        {x(.62), bottom, corner},
                        {x(0), bottom, corner}});
    Drawing pleats = [&](cairo_t* c) {
        for (int i = 0; i < 11; i++) {
            // Each pleat keeps its share of the cloth's breadth as it narrows at the tie and
            // widens below. The middle one, t .5, passes .47, .18, .25 and .31. The ends run 4
            // units past the cloth, so that no rounded tip shows at its edges.
            double t = (i + .5) / 11;
            Line line{{x(t), top - 4},
                      {x(t * .94), lerp(top, tieY, .5)},
                      {x(t * .36), tieY},
                      {x(t * .5), lerp(tieY, bottom, .4)},
                      {x(t * .62), bottom + 4}};
            painted(strand(line, w * .05, w * .035),
                    i & 1 ? alpha(colour * .35, .6) : alpha(mix(colour, white, .4), .35))(c);
        }
    };
    figure.add(matter::silk, cloth, down(top, bottom, {{0, colour * .6}, {.4, colour}, {1, colour * .5}}), pleats);
}

}  // namespace art
