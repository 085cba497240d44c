/*
 * Draws leaves, twigs and flowers into a figure, where later pieces lie over earlier ones, so the
 * order of the calls decides what covers what. Twigs and rosebuds are put together from
 * `greenLeaf`, blossoms from `petal`, and roses and rosebuds from `cup`. Sizes follow from a
 * length or radius given by the caller, and angles are in radians.
 */
#include "media/parts/Plants.h"
#include "media/paint/Text.h"
#include "media/parts/Gems.h"

namespace art {

// The middle rib of a leaf and the veins that branch off.
static Drawing veins(Point stalk, Point tip, double halfWidth, const LeafColours& colours, double bend) {
    // `ahead` and `aside` are unit vectors along and across the leaf. Stalk and tip must differ,
    // as their distance is the divisor.
    const Point direction = tip - stalk, ahead = direction * (1 / distance(stalk, tip)), aside{-ahead.y, ahead.x};
    // The bow grows with the length of the leaf: a bend of 6 moves the inner points of the rib
    // aside by a tenth of it.
    const Point bow = Point{-direction.y, direction.x} * (bend / 60);
    std::vector<Shape> branches;
    // Gives six pairs of veins, at .18 to .83 of the length.
    for (double t = .18; t < .85; t += .13)
        for (double side : {-1., 1.}) {
            const Point root = stalk + direction * t;
            branches.push_back(curve({root, root + (ahead * .7 + aside * side) * halfWidth}));
        }
    const Shape rib = curve({stalk, stalk + direction * .33 + bow, stalk + direction * .66 + bow, tip});
    return all({drawn(rib, alpha(mix(colours.light, white, .4), .75), std::max(.4, halfWidth * .09)),
                drawn(together(branches), alpha(colours.dark * .6, .6), std::max(.25, halfWidth * .05))});
}

void greenLeaf(Figure& figure, Point stalk, Point tip, double halfWidth, const LeafColours& colours, double bend) {
    const Tones green{{0, colours.dark}, {.6, mix(colours.dark, colours.light, .65)}, {1, colours.light}};
    // Outline and veins get the same stalk, tip and bend; if they differed, the rib would leave
    // the middle of the leaf.
    figure.add(matter::leaf, leaf(stalk, tip, halfWidth, bend), along(stalk, tip, green),
               veins(stalk, tip, halfWidth, colours, bend));
}

// The petal is built lying along the x axis, with the heart at the origin, and only then moved and
// turned. The round gradient and the streaks can thus be written without the angle.
void petal(Figure& figure, Point heart, double angle, const Petal& look) {
    const double length = look.to - look.from, w = look.halfWidth;
    const Shape outline{[=](cairo_t* c) {
        cairo_move_to(c, look.from, 0);
        cairo_curve_to(c, look.from + length * .25, -w, look.from + length * look.fullest, -w * 1.25, look.to, 0);
        cairo_curve_to(c, look.from + length * look.fullest, w * 1.25, look.from + length * .25, w, look.from, 0);
        cairo_close_path(c);
    }};
    std::vector<Drawing> streaks;
    for (int i = -5; i <= 5; i++) {
        const Shape streak{[=](cairo_t* c) {
            cairo_move_to(c, look.from, 0);
            // Streaks fan out from one point to 1.3 half widths at the outermost, then draw
            // together near the tip.
            cairo_curve_to(c, look.from + length * .4, i * w * .22, look.from + length * .7, i * w * .26, look.to + 2,
                           i * w * .08);
        }};
        // Odd streaks take the last tone and even ones a darkened first tone, so light and dark
        // alternate. The middle one, i = 0, is twice as thick.
        const Colour ink = i & 1 ? alpha(look.tones.back().colour, .22) : alpha(look.tones.front().colour * .7, .30);
        streaks.push_back(drawn(streak, ink, i ? .45 : .9));
    }
    const Drawing flat = painted(outline, around({0, 0}, look.from, look.to, look.tones), all(streaks));
    figure.add(matter::petal, [&](cairo_t* c) {
        cairo_translate(c, heart.x, heart.y);
        cairo_rotate(c, angle);
        flat(c);
    });
}

// Leaves sit in pairs at about half a leaf length from each other. The stem must be long enough to
// give two places, since the heading is measured between neighbours.
void sprig(Figure& figure, const Line& stem, double leafLength, const LeafColours& colours, double sway) {
    const auto places = placesAlong(stem, leafLength * .52);
    figure.add(matter::wood, drawn(curve(stem), mix(colours.dark, colours.light, .35), leafLength * .11));
    for (size_t i = 0; i < places.size(); i++) {
        const bool last = i + 1 == places.size();
        const double heading = last ? angleOf(places[i - 1], places[i]) : angleOf(places[i], places[i + 1]);
        // Leaves shrink towards the end: with 10 places the last has 68.5% of the full length.
        const double length = leafLength * (1 - .35 * double(i) / double(places.size()));
        for (int side : {-1, 1}) {
            // The last place gets a single leaf straight ahead, so the second turn of the loop is
            // left out.
            if (last && side == 1) break;
            Point tip = polar(places[i], heading + (last ? 0 : side * (.62 + sway * .12)), length);
            greenLeaf(figure, places[i], tip, length * .24, colours, side * length * .03);
        }
    }
}

// A hollow petal whose rim curls over and catches the light.
static void cup(Figure& figure, Point centre, double angle, double away, double size, Colour inside, Colour outside) {
    figure.add(
        {.depth = .55, .ambient = .7, .diffuse = .62, .gloss = .2, .focus = 14, .rim = .8, .shade = .4, .bump = .8},
        [&](cairo_t* c) {
            const double r = size;
            Point at = polar(centre, angle, away);
            cairo_translate(c, at.x, at.y);
            // After this quarter turn more, local up points along `angle`, away from the centre,
            // so the rim is the outer edge.
            cairo_rotate(c, angle + pi / 2);
            cairo_move_to(c, 0, r * .9);
            cairo_curve_to(c, -r, r * .7, -r * 1.25, -r * .5, -r * .45, -r * .8);
            cairo_curve_to(c, -r * .2, -r * .95, -r * .1, -r * .7, 0, -r * .78);
            cairo_curve_to(c, r * .1, -r * .7, r * .2, -r * .95, r * .45, -r * .8);
            cairo_curve_to(c, r * 1.25, -r * .5, r, r * .7, 0, r * .9);
            cairo_close_path(c);
            // Runs from the foot to the rim: dark in the hollow, almost white on the curled edge.
            down(r * .8, -r * .9,
                 {{0, inside * .55},
                  {.35, inside},
                  {.78, outside},
                  {.93, mix(outside, 0xfff0ea, .5)},
                  {1, mix(outside, 0xffffff, .75)}})(c);
            cairo_fill(c);
        });
}

// Lays rings of cups from the outside in, each smaller and nearer the centre, so that the inner
// petals cover the feet of the outer ones. A radius below 13 takes 11 petals instead of 18, as
// more would blur together.
void rose(Figure& figure, Point centre, double radius, Colour colour, double turn) {
    struct Ring {
        int petals;
        double away, size;
    };
    const Ring large[] = {{6, .56, .46}, {5, .36, .40}, {4, .2, .31}, {3, .09, .2}};
    const Ring small[] = {{5, .5, .5}, {4, .26, .38}, {2, .08, .24}};
    const bool tiny = radius < 13;
    const double occlusion = figure.contact.blur;
    // The contact shadow is shared by the whole figure, so it is fitted to the rose here and must
    // be put back at the end. A radius of 20 gives 1.4.
    figure.contact.blur = std::max(.8, radius * .07);
    int index = 0;
    // White roses are pink inside, since plain grey would look dirty.
    const double paleness = std::min({colour.r, colour.g, colour.b});
    const Colour depth = mix(colour * .64, 0xf0a8a4, .75 * smooth(.6, .95, paleness));
    auto draw = [&](const Ring& ring) {
        // `index` counts the rings across calls, so they must be drawn in order: each is lighter
        // than the one before and turned by another .7.
        const Colour inside = mix(depth, colour, .1 * index), outside = mix(colour, 0xffffff, .04 + .07 * index);
        for (int i = 0; i < ring.petals; i++)
            cup(figure, centre, turn + index * .7 + i * 2 * pi / ring.petals, radius * ring.away, radius * ring.size,
                inside, outside);
        index++;
    };
    if (tiny)
        for (auto& ring : small) draw(ring);
    else
        for (auto& ring : large) draw(ring);
    figure.contact.blur = occlusion;
}

void rosebud(Figure& figure, Point centre, double radius, Colour colour, double turn) {
    for (int i = 0; i < 3; i++) {
        // The three green leaves point away from the opening, spread by .7 to each side.
        Point tip = polar(centre, turn + (i - 1) * .7 + pi, radius * 1.3);
        greenLeaf(figure, centre, tip, radius * .3);
    }
    // The middle cup comes last and closes the bud over the two at the sides.
    for (double side : {-.5, .5, 0.}) cup(figure, centre, turn + side, radius * .2, radius * .7, colour * .7, colour);
}

void blossom(Figure& figure, Point centre, double radius, Colour colour, int petals, double turn) {
    for (int i = 0; i < petals; i++)
        petal(figure, centre, turn + i * 2 * pi / petals - pi / 2,
              {.from = radius * .08,
               .to = radius,
               .halfWidth = radius * .46,
               .tones = {{0, colour}, {1, mix(colour, white, .8)}}});
    // Comes last and is wider than the gap of .08 at the heart, so it hides the feet of the
    // petals.
    bead(figure, centre, radius * .24, 0xffc23a);
}

}  // namespace art
