/*
 * Draws the hare in the colours of a season, from the small emblems up to the finished wild
 * symbol. wildHare layers a disc, four emblems, the hare and a nameplate, while hare lays down the
 * chest and then haresHead over it. Later parts cover earlier ones, so the order of the calls is
 * part of the picture. Nothing is kept between calls: season and phase alone decide how a wild
 * symbol looks.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Eyes.h"
#include "media/parts/Faces.h"
#include "media/parts/Fur.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Maple.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_yennavor/Symbols.h"

namespace art::slot_yennavor {

// The number of the season is the index, so the rows must keep the order of Season, and a new
// season needs a row both here and in coatOf.
Hue hueOf(Season season) {
    constexpr Hue hues[] = {{0xe0ffb0, 0x68d048, 0x1c7830}, {0xfff8a0, 0xffc820, 0xc87808}, {0xffb868, 0xd8401c, 0x701010}, {0xe0f8ff, 0x68b8f8, 0x2450b8}};
    return hues[int(season)];
}

void emblemOf(Figure& figure, Season season, Point centre, double radius, double turn) {
    switch (season) {
        case Season::spring: return blossom(figure, centre, radius, 0xff90c8, 5, turn);
        case Season::autumn: return figure.add(matter::leaf, mapleLeaf(centre, radius * 1.2, turn),
                                               around(centre, radius * 1.2, {0xffd030, 0xff7818, 0xe02c10}));
        case Season::summer:
            // Five pairs of narrow leaves, with t at 1, .55, .1, -.35 and -.8. Their roots run
            // along the turned axis from .7 of the radius on one side of the centre to 1.1 on the
            // other.
            for (double t = 1; t > -.9; t -= .45)
                for (double side : {-1., 1.}) {
                    const Point root = centre + dial(turn, radius * (t - .3));
                    figure.add(matter::horn, leaf(root, root + dial(turn + side * .55, radius * .8), radius * .2), 0xffe068);
                }
            return;
        case Season::winter:
            std::vector<Shape> arms{star(centre, 6, radius * .55, radius * .3, turn)};
            // The arm is modelled 14 units long at the origin, so radius / 14 makes it exactly as
            // long as the radius: 21 gives a scale of 1.5. Scaling comes before the move, and the
            // turn about the centre comes last, so that the six arms meet there.
            for (int i = 0; i < 6; i++)
                arms.push_back(turned(moved(scaled(together({wire("0,0 0,-14", 2.6), wire("-4,-12 | 0,-8 | 4,-12", 2.2)}), {0, 0},
                                                   radius / 14, radius / 14), centre), centre, turn + i * pi / 3));
            return figure.add(matter::glass, together(arms), white);
    }
}

static Hue coatOf(Season season) {
    constexpr Hue coats[] = {{0xe0d0c0, 0xa8907c, 0x68503c}, {0xffe0a0, 0xe0a448, 0x9a5c1c}, {0xf8a060, 0xb85420, 0x6a240c}, {0xffffff, 0xf4f8ff, 0xb0c4ec}};
    return coats[int(season)];
}

// Fur over a part of the hare.
static void furred(Figure& figure, const Hue& coat, const Shape& part, const Drawing& marks = {}) {
    const Drawing hairy = hairs(420, {40, 40}, {110, 116}, {.colours = {{0, coat.light}, {1, coat.deep}}, .direction = awayFrom({75, 82})});
    figure.add(matter::fur, part, down(20, 116, {{0, coat.light}, {.55, coat.body}, {1, coat.deep}}), marks ? all({hairy, marks}) : hairy);
}

void hare(Figure& figure, Season season, double phase) {
    furred(figure, coatOf(season), blob("44,114 | 52,96 75,88 98,96 106,114 |"));
    haresHead(figure, season, phase);
}

void haresHead(Figure& figure, Season season, double phase) {
    const Hue coat = coatOf(season);
    for (double side : {-1., 1.}) {
        // The ears spread wider as the year goes on: .2 radians in spring, .35 in winter, before
        // the twitch is added. Each ear has its own pulse count, so they do not twitch in step.
        const Point root{75 + side * 11, 56}, tip = root + dial(side * (.2 + .05 * int(season) + .2 * pulse(phase, side < 0 ? 2 : 3)), 48);
        const Point middle = between(root, tip, .53);
        figure.add(matter::fur, oval(middle, 24, 11, angleOf(root, tip)), down(20, 116, {{0, coat.light}, {.55, coat.body}, {1, coat.deep}}),
                   all({painted(oval(middle, 16, 5.6, angleOf(root, tip)), 0xff9ca8), painted(disc(tip, 6), 0x30201c)}));
    }
    if (season == Season::winter) figure.add(matter::cloth, wire("50,98 75,106 100,98", 12), 0xe8283c);
    furred(figure, coat, blob("75,44 94,49 104,65 109,84 97,100 75,105 53,100 41,84 46,65 56,49"),
           all({dab({58, 92}, 13, 8, {0xff7088, .6}), dab({92, 92}, 13, 8, {0xff7088, .6})}));
    // The teeth start at y 90, but the cheeks added next reach down to 94.5, which hides the upper
    // edge of the teeth.
    figure.add(matter::paper, plate(70.5, 90, 9, 11, 2), white, drawn(curve("75,90 75,101"), 0x988878, 1));
    figure.addPair(matter::fur, oval({67, 87}, 10, 7.5), 0xfff8ec);
    figure.add(matter::wax, heart({75, 81 - pulse(phase, 5)}, 5.4), 0xf06888);
    for (double x : {59., 91.})
        eyeIn(figure, {.centre = {x + (75 - x) * .06, 68}, .radius = 8.8, .bright = 0xf0a030, .dark = 0x50200c, .lid = coat.body, .pupil = .6,
                       .closed = moment(phase, .5, .25)}, oval({x, 67}, 9.2, 11));
    figure.markPair(drawn(together({curve("60,86 46,84 34,87"), curve("60,89 48,91 38,96")}), {0xffffff, .9}, 1.1));
}

SymbolArt wildHare(Season season) {
    return [season](Figure& figure, double phase) {
        // Background colours from which the hare's coats stand out.
        constexpr std::uint32_t grounds[] = {0x189848, 0x1878e0, 0x481468, 0x182878};
        const Colour ground = grounds[int(season)];
        figure.add(matter::enamel, disc({75, 74}, 50), around({75, 74}, 52, {{0, ground * 1.2}, {1, ground * .6}}),
                   drawn(disc({75, 74}, 50), hueOf(season).light, 5));
        // The angles 1.3 and 1.9 lie on either side of a quarter turn, about 1.57, so two emblems
        // stand at each side of the disc. They come before the hare, who may cover them.
        for (double a : {1.3, 1.9})
            for (double side : {-1., 1.}) emblemOf(figure, season, Point{75, 74} + dial(side * a, 55), 15, side * a * .6 + .3 * swing(phase, 2));
        zoomed(figure, {75, 104}, {75, 107}, 1.1, [&](Figure& it) { hare(it, season, phase); });
        nameplate(figure, "WILD", wildGreen, metal::gold, {75, 119});
        figure.outline({0x28140c, .95});
    };
}

}  // namespace art::slot_yennavor
