#include "media/parts/Plants.h"
#include "media/parts/Controls.h"
#include "media/parts/Gems.h"

namespace art {

void greenLeaf(Figure& figure, P stalk, P tip, double halfWidth, const LeafColours& colours, double bend) {
    leafLit(figure, stalk, tip, halfWidth, bend, colours.dark, colours.light, .75);
}

void sprig(Figure& figure, const std::vector<Node>& stem, double leafLength, const LeafColours& colours, double sway) {
    const auto places = placesAlong(stem, leafLength * .52);
    figure.part(matter::wood(), drawn(curve(stem), mix(colours.dark, colours.light, .35), leafLength * .11));
    for (size_t i = 0; i < places.size(); i++) {
        const bool last = i + 1 == places.size();
        const double heading = last ? angleOf(places[i - 1], places[i]) : angleOf(places[i], places[i + 1]);
        const double length = leafLength * (1 - .35 * double(i) / double(places.size()));
        for (int side : {-1, 1}) {
            if (last && side == 1) break;
            P tip = polar(places[i], heading + (last ? 0 : side * (.62 + sway * .12)), length);
            greenLeaf(figure, places[i], tip, length * .24, colours, side * length * .03);
        }
    }
}

// A cupped petal whose rim curls over and catches the light.
static void cup(Figure& figure, P centre, double angle, double away, double size, C inside, C outside) {
    figure.part({.depth = .55, .amb = .7, .dif = .62, .spec = .2, .shin = 14, .rim = .8, .occ = .4, .bump = .8}, [&](cairo_t* c) {
        const double r = size;
        P at = polar(centre, angle, away);
        cairo_translate(c, at.x, at.y);
        cairo_rotate(c, angle + PI / 2);
        cairo_move_to(c, 0, r * .9);
        cairo_curve_to(c, -r, r * .7, -r * 1.25, -r * .5, -r * .45, -r * .8);
        cairo_curve_to(c, -r * .2, -r * .95, -r * .1, -r * .7, 0, -r * .78);
        cairo_curve_to(c, r * .1, -r * .7, r * .2, -r * .95, r * .45, -r * .8);
        cairo_curve_to(c, r * 1.25, -r * .5, r, r * .7, 0, r * .9);
        cairo_close_path(c);
        lin(c, 0, r * .8, 0, -r * .9,
            {{0, mul(inside, .55)}, {.35, inside}, {.78, outside}, {.93, mix(outside, hex(0xfff0ea), .5)},
                {1, mix(outside, hex(0xffffff), .75)}});
        cairo_fill(c);
    });
}

void rose(Figure& figure, P centre, double radius, C colour, double turn) {
    struct Ring {
        int petals;
        double away, size;
    };
    const Ring large[] = {{6, .56, .46}, {5, .36, .40}, {4, .2, .31}, {3, .09, .2}};
    const Ring small[] = {{5, .5, .5}, {4, .26, .38}, {2, .08, .24}};
    const bool tiny = radius < 13;
    const double occlusion = figure.occR;
    figure.occR = std::max(.8, radius * .07);
    int index = 0;
    // White roses are pink in their depth; plain grey would look dusty.
    const double paleness = std::min({colour.r, colour.g, colour.b});
    const C depth = mix(mul(colour, .64), hex(0xf0a8a4), .75 * smooth(.6, .95, paleness));
    auto draw = [&](const Ring& ring) {
        const C inside = mix(depth, colour, .1 * index), outside = mix(colour, hex(0xffffff), .04 + .07 * index);
        for (int i = 0; i < ring.petals; i++)
            cup(figure, centre, turn + index * .7 + i * 2 * PI / ring.petals, radius * ring.away, radius * ring.size, inside, outside);
        index++;
    };
    if (tiny)
        for (auto& ring : small) draw(ring);
    else
        for (auto& ring : large) draw(ring);
    figure.occR = occlusion;
}

void rosebud(Figure& figure, P centre, double radius, C colour, double turn) {
    for (int i = 0; i < 3; i++) {
        P tip = polar(centre, turn + (i - 1) * .7 + PI, radius * 1.3);
        greenLeaf(figure, centre, tip, radius * .3);
    }
    for (double side : {-.5, .5, 0.}) cup(figure, centre, turn + side, radius * .2, radius * .7, mul(colour, .7), colour);
}

void blossom(Figure& figure, P centre, double radius, C colour, int petals, double turn) {
    for (int i = 0; i < petals; i++)
        petal(figure, turn + i * 2 * PI / petals - PI / 2, radius * .08, radius, radius * .46,
            {{0, colour}, {1, mix(colour, hex(0xffffff), .8)}}, .7, .7, centre);
    bead(figure, centre, radius * .24, hex(0xffc23a));
}

}  // namespace art
