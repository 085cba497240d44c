/*
 * Paints fire as flat, unlit tongues. `flame` and `bonfire` turn their sizes into a list of
 * `Tongue`, and `burn` paints that list five times, each time smaller and hotter. `candle` adds
 * lit wax beneath a single flame. Movement comes from `flicker` alone, so the same value gives the
 * same picture.
 */
#include "media/parts/Flames.h"

namespace art {

// A tongue of fire. It is thickest near its foot, and its tip licks to one side.
static Shape tongue(Point foot, double height, double flicker, double slim) {
    // The lean grows with `flicker` without limit, but the lick of the tip levels off: at .5 it
    // has practically reached its full .34 of `w`.
    const double x = foot.x, y = foot.y, h = height, w = height * .25 * slim, lean = flicker * h * .16, lick = std::tanh(6 * flicker) * w * .34;
    return blob({{x, y},
                 {x - w * .8, y - h * .08},
                 {x - w * 1.02, y - h * .3},
                 {x - w * .56 + lean * .2, y - h * .55},
                 {x - w * .36 + lean * .5 - lick * .5, y - h * .78},
                 {x + lean + lick, y - h, corner},
                 {x + w * .3 + lean * .6 - lick * .3, y - h * .76},
                 {x + w * .62 + lean * .3, y - h * .5},
                 {x + w, y - h * .28},
                 {x + w * .8, y - h * .08}});
}

struct Tongue {
    Point foot;
    double height, flicker, slim = 1;
};

// Draws all flames layer by layer, so that they melt into one fire. Fire has plain colours, since it gives light and
// isn't lit itself.
static void burn(Figure& figure, const std::vector<Tongue>& tongues, const Fire& fire) {
    constexpr int skins = 5;
    double tallest = 0;
    for (const Tongue& t : tongues) tallest = std::max(tallest, t.height);
    const Tones heat{{0, fire.edge}, {.35, fire.body}, {.85, fire.core}, {1, white}};
    // The skins go from the outside in, at sizes 1, .876, .752, .628 and .504. Painting every
    // tongue of one skin before the next keeps a tongue's dark edge off its neighbour's bright
    // core.
    for (int skin = 0; skin < skins; skin++) {
        const double inwards = double(skin) / skins, size = 1 - .62 * inwards;
        const Colour tip = toneAt(heat, inwards), belly = toneAt(heat, inwards + .16), foot = toneAt(heat, inwards + .08);
        const Drawing tonguesOfSkin = [&](cairo_t* c) {
            for (const Tongue& t : tongues) {
                const double h = t.height * size;
                // Smaller skins are raised by .12 of the height they lose, which leaves a rim of
                // the outer colour at the foot too.
                const Point at{t.foot.x, t.foot.y - t.height * (1 - size) * .12};
                // The comparison counts as 1 or 0: slim tongues also narrow inwards, by up to 24%,
                // and others keep their proportions.
                painted(tongue(at, h, t.flicker, t.slim * (1 - .3 * inwards * (t.slim < 1))), down(at.y - h, at.y, {{0, tip}, {.62, belly}, {1, foot}}))(c);
            }
        };
        // The outermost skin stays sharp to give the fire a clear outline.
        figure.smudge(tonguesOfSkin, skin == 0 ? 0 : tallest * .016);
    }
}

void flame(Figure& figure, Point foot, double height, double flicker, const Fire& fire) {
    burn(figure, {{foot, height, flicker}}, fire);
}

void bonfire(Figure& figure, Point foot, double width, double height, double flicker, const Fire& fire) {
    std::vector<Tongue> tongues;
    const double reach[] = {.34, .62, .46, .8, .58, 1, .66, .86, .5, .64, .38};
    // Goes from the sides to the middle, so the tallest tongue, number 5, is painted last in each
    // skin. The numbers index `reach`, so both lists must change together.
    for (int i : {0, 10, 2, 8, 4, 6, 1, 9, 3, 7, 5}) {
        const double off = (i - 5) / 5., sway = std::sin(i * 2.3 + flicker * 4);
        // The term `- off * .9` bends the outer tongues towards the middle: the leftmost, with
        // `off` -1, leans right by .9 before its sway.
        tongues.push_back({{foot.x + off * width * .46, foot.y - std::abs(off) * height * .02}, height * reach[i] * (1 + .08 * sway), .9 * sway - off * .9, .62});
    }
    burn(figure, tongues, fire);
    for (int i = 0; i < 7; i++) {  // sparks that rise with the heat
        // The remainder scatters the sparks: the first three start at .2, .57 and .14. Higher ones
        // are shorter and spread wider.
        const double share = std::fmod(i * .37 + .2, .8) + .2 * flicker;
        const Point at = foot + Point{width * (.5 * std::sin(i * 2.1) * (.5 + share * .5)), -height * (.55 + .5 * share)};
        figure.mark(leaf(at, at + Point{width * .02 * std::sin(i), -height * .07 * (1.2 - share)}, height * .014), i % 2 ? fire.core : fire.body);
    }
}

void candle(Figure& figure, Point foot, double height, double width, Colour wax, double flicker) {
    const double x = foot.x, top = foot.y - height, w = width / 2;
    // A copy, so the raised ambient light stays with this candle and leaves the shared wax as it
    // is.
    Matter glowing = matter::wax;
    glowing.ambient = .9;
    figure.add(glowing, plate(x - w, top, width, height, w * .5),
               down(top, foot.y, {{0, mix(wax, 0xffd080, .5)}, {.3, wax}, {1, wax * .72}}));
    // Two drips of unequal length: the left one reaches .3 of the height down, the right one .19.
    for (double side : {-.62, .5})
        figure.add(glowing,
                   strand({{x + side * w, top + 1}, {x + side * w, top + height * (.24 - side * .1)}}, w * .5, w * .7),
                   wax);
    figure.mark(drawn(curve({{x, top}, {x, top - w * .6}}), 0x2a1408, std::max(.8, w * .2)));
    // The flame's size follows the candle's width, so it doesn't shrink as the candle burns down.
    // Its foot sits halfway up the wick.
    flame(figure, {x, top - w * .3}, width * 2.1, flicker);
}

}  // namespace art
