#include "media/parts/BeastHead.h"
#include "media/parts/Cheering.h"
#include "media/parts/Labels.h"
#include "media/parts/Maple.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_yennavor/Symbols.h"

namespace art::slot_yennavor {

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
            for (double t = 1; t > -.9; t -= .45)
                for (double side : {-1., 1.}) {
                    const Point root = centre + dial(turn, radius * (t - .3));
                    figure.add(matter::horn, leaf(root, root + dial(turn + side * .55, radius * .8), radius * .2), 0xffe068);
                }
            return;
        case Season::winter:
            std::vector<Shape> arms{star(centre, 6, radius * .55, radius * .3, turn)};
            for (int i = 0; i < 6; i++)
                arms.push_back(turned(moved(scaled(together({wire("0,0 0,-14", 2.6), wire("-4,-12 | 0,-8 | 4,-12", 2.2)}), {0, 0},
                                                   radius / 14, radius / 14), centre), centre, turn + i * pi / 3));
            return figure.add(matter::glass, together(arms), white);
    }
}

Colour coatOf(Season season) {
    constexpr Colour coats[] = {0xb08c68, 0xf0b048, 0xc8581c, 0xf4f8ff};
    return coats[int(season)];
}

void haresHead(Sculpture& hare, Season season, const Joint& joint, double size, double phase) {
    const auto at = [size](double x, double y, double z) { return Vec{x, y, z} * size; };
    const Colour coat = coatOf(season), cream = mix(coat, white, .75);
    Mass& fur = beastHead(hare, {.joint = joint, .size = size, .coat = coat, .mask = cream, .nose = 0xf06080, .iris = 0xb05818, .muzzle = .3,
                                 .broad = .78, .cheeks = .34, .ears = Ears::none,
                                 .eye = 1.08, .closed = 1.25 * moment(phase, .5, .25) - .25, .stern = .1, .laugh = .3});
    // Ears that listen each on its own.
    for (const double side : {-1., 1.}) {
        const double lean = side * (.16 + .2 * pulse(phase, side < 0 ? 2 : 3));
        const Joint root = joint.at(at(side * .36, -.66, -.1), {.turn = side * -.3, .tilt = lean});
        Mass& ear = hare.mass(finish::fur, .1 * size).on(root);
        ear.ball(at(0, -.6, 0), at(.27, .78, .15), coat).hollow(at(0, -.62, .27), at(.16, .56, .17), 0xf89aa8)
            .dye(at(0, -1.32, 0), at(.4, .34, .4), 0x38241c, .4);
    }
    fur.on(joint).dye(at(0, -.1, .9), at(.12, .5, .5), cream, .8);
    for (const double side : {-1., 1.})
        hare.mass({.gloss = .6, .focus = 40, .glow = .3}, 0).on(joint).ball(at(side * .075, .6, 1), at(.08, .11, .05), 0xfffcf0);
}

// Head and chest.
void hare(Figure& figure, Season season, double phase) {
    Sculpture hare;
    const Colour coat = coatOf(season);
    hare.mass(finish::fur, 8).ball({75, 118, -4}, {30, 28, 20}, coat).dye({75, 122, 18}, {17, 30, 16}, mix(coat, white, .8), .3);
    if (season == Season::winter) hare.mass(finish::wool, 3).chain({{{46, 96, 8}, 6}, {{64, 103, 24}, 7}, {{88, 103, 24}, 7}, {{104, 95, 8}, 6}},
                                                                   0xf02838);
    haresHead(hare, season, Joint({75, 71, 8}, {.turn = .26 - .5 * pulse(phase), .nod = .04, .tilt = .05 - .1 * pulse(phase)}), 32, phase);
    hare.put(figure);
}

SymbolArt wildHare(Season season) {
    return [season](Figure& figure, double phase) {
        constexpr std::uint32_t grounds[] = {0x189848, 0x1878e0, 0x481468, 0x182878};  // against the coat
        const Colour ground = grounds[int(season)];
        figure.add(matter::enamel, disc({75, 74}, 50), around({75, 74}, 52, {{0, ground * 1.2}, {1, ground * .6}}),
                   drawn(disc({75, 74}, 50), hueOf(season).light, 5));
        for (double a : {1.3, 1.9})
            for (double side : {-1., 1.}) emblemOf(figure, season, Point{75, 74} + dial(side * a, 55), 15, side * a * .6 + .3 * swing(phase, 2));
        zoomed(figure, {75, 104}, {75, 106}, 1.04, [&](Figure& it) { hare(it, season, phase); });
        nameplate(figure, "WILD", wildGreen, metal::gold, {75, 119});
        figure.outline({0x28140c, .95});
    };
}

}  // namespace art::slot_yennavor
