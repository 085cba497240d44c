/*
 * Builds round and cut stones from layers that a Figure collects, each a shape with its matter and
 * its colours. Round stones get their form from matter and a gradient set off centre; pearls and
 * cabochons end with a white highlight, which must come last to lie on top. A cut stone paints its
 * own light, facet by facet, within a single layer.
 */
#include "media/parts/Gems.h"

namespace art {

void bead(Figure& figure, Point centre, double radius, Colour colour) {
    Matter matter = matter::pearl;
    matter.focus = 30;
    // The gradient is centred .3 radii below the middle, so the bead glows from beneath. Its top
    // edge lies 1.3 radii from that centre, beyond the gradient's 1.2, and takes the darkest tone.
    Tones tone{{0, mix(colour, 0xffffff, .25)}, {.6, colour}, {1, colour * .6}};
    figure.add(matter, disc(centre, radius), around({centre.x, centre.y + radius * .3}, radius * 1.2, tone));
}

void pearl(Figure& figure, Point centre, double radius, Colour tint) {
    Tones tone{{0, 0xffffff}, {.55, tint}, {.85, mix(tint, 0xb8a0d8, .4)}, {1, mix(tint, 0x7fb8e0, .5)}};
    figure.add(matter::pearl, disc(centre, radius),
               around({centre.x - radius * .2, centre.y - radius * .2}, radius * 1.25, tone));
    figure.mark(oval({centre.x - radius * .34, centre.y - radius * .38}, radius * .2, radius * .15, -.6),
                {0xffffff, .95});
}

void beadString(Figure& figure, const Line& line, double radius, const std::vector<Colour>& colours) {
    // Steps of 1.9 radii are just under a bead's diameter, so neighbours overlap slightly.
    // `colours` needs at least one entry, as the index is taken modulo its size.
    const auto places = placesAlong(line, radius * 1.9);
    for (size_t i = 0; i < places.size(); i++) bead(figure, places[i], radius, colours[i % colours.size()]);
}

void cabochon(Figure& figure, Point centre, double rx, double ry, Colour colour, const Tones& metal) {
    // The rim follows the width alone: `rx` 10 gives 2.2, while below about 6.4 the minimum of 1.4
    // holds.
    const double rim = std::max(1.4, rx * .22);
    figure.add(matter::forged(metal, rim), oval(centre, rx + rim, ry + rim));
    Tones tone{{0, mix(colour, 0xffffff, .45)}, {.5, colour}, {1, colour * .4}};
    figure.add(matter::glass, oval(centre, rx, ry),
               around({centre.x, centre.y + ry * .4}, std::max(rx, ry) * 1.3, tone));
    figure.mark(oval({centre.x - rx * .3, centre.y - ry * .42}, rx * .36, ry * .2, -.4), {0xffffff, .8});
}

void cutGem(Figure& figure, const Line& outline, Colour colour, double table) {
    Point middle{0, 0};
    for (Point corner : outline) {
        middle.x += corner.x / double(outline.size());
        middle.y += corner.y / double(outline.size());
    }
    figure.add({.relief = Relief::flat, .ambient = .9, .diffuse = .3, .gloss = 0, .rim = 0}, [&](cairo_t* c) {
        // Fills the whole outline first, so that no background shines through the seams between
        // facets.
        painted(facet(outline), colour)(c);
        for (size_t i = 0; i < outline.size(); i++) {
            Point a = outline[i], b = outline[(i + 1) % outline.size()];
            Point a1 = between(middle, a, table), b1 = between(middle, b, table);
            // A facet that faces the light at the upper left is bright, and the opposite facet glows from inside.
            double facing = std::cos(angleOf(middle, between(a, b, .5)) - std::atan2(-.66, -.42));
            // `facing` runs from 1 to -1: full light mixes in 65% white, full shade leaves 45% of
            // the colour.
            Colour tone = facing > 0 ? mix(colour, 0xffffff, facing * .65) : colour * (1 + facing * .55);
            painted(facet({a, b, b1, a1}),
                    along(between(a, b, .5), between(a1, b1, .5), {{0, tone}, {1, mix(tone, colour, .5)}}))(c);
            drawn(facet({a, b, b1, a1}), alpha(mix(colour, 0xffffff, .6), .5), .4)(c);
        }
        Line top;
        for (Point corner : outline) top.push_back(between(middle, corner, table));
        painted(facet(top),
                along(top.front(), {2 * middle.x - top.front().x, 2 * middle.y - top.front().y},
                      {{0, mix(colour, 0xffffff, .7)}, {.5, mix(colour, 0xffffff, .15)}, {1, colour * .8}}))(c);
    });
}

}  // namespace art
