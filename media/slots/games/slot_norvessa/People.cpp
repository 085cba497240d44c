#include "media/paint/Noise.h"
#include "media/parts/Faces.h"
#include "media/parts/Folk.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_norvessa/Symbols.h"

namespace art::slot_norvessa {

constexpr Hue blackHair{0x686080, 0x282038, 0x0c0814}, brownHair{0xa06840, 0x683820, 0x301408};

static void foldingFan(Figure& figure, Point pivot, double radius, double heading, double spread, Colour paper) {
    constexpr int pleats = 9;
    for (int i = 0; i < pleats; i++) {
        const double from = heading + spread * (i / double(pleats) - .5), to = from + spread / pleats;
        figure.mark(facet({pivot, polar(pivot, from, radius), polar(pivot, to + .02, radius)}),
                    around(pivot, radius, {{0, 0x602018}, {.3, 0x602018}, {.32, 0xfff8e8}, {.6, paper * (i % 2 ? 1 : .85)},
                                           {.88, paper * (i % 2 ? 1 : .85)}, {.9, 0xffd858}, {1, 0xffd858}}));
    }
    blossom(figure, polar(pivot, heading, radius * .62), radius * .2, 0xffe0ec);
}

void fanDancer(Figure& figure, double phase) {
    const Face look{.centre = {75, 62}, .size = 26, .skin = 0xfff2ea, .blush = 0xf05078, .lips = 0xe01838, .iris = 0x684030,
                    .lidColour = 0xe84060, .eyeSize = 1.1, .closed = moment(phase, .5, .25), .jaw = .8, .chin = .1, .slant = .08,
                    .brows = .4, .mouth = .7, .turn = glance(-.32, phase), .rouge = .4};
    const Paint silk = down(100, 372, {0xff88b0, 0xf04888, 0x8828a0});
    const Drawing petals = [](cairo_t* c) {
        Dice random(2);
        for (int i = 0; i < 60; i++) painted(star({random.between(4, 146), random.between(110, 372)}, 5, 6, 3.4, i), {0xffffff, .8})(c);
    };
    const double sway = 6 * swing(phase);
    figure.add(matter::silk, blob({{46, 190, corner}, {104, 190, corner}, {104, 280}, {110, 336}, {136 + sway, 374, corner},
                                   {16 + sway, 374, corner}, {42, 336}, {46, 280}}), silk,
               all({petals, drawn(curve("92,210 86,300 62,374"), 0xffe8f0, 3), painted(plate(0, 366, 150, 10), 0xd81830)}));
    mantle(figure, oval({75, 52}, 41, 33), {34, 19, 82, 66}, blackHair);
    knot(figure, {75, 18}, 21, 14, blackHair);
    neck(figure, look, 106, 19);
    figure.add(matter::silk, blob("32,118 60,102 | 75,120 | 90,102 | 118,118 106,200 | 44,200 |"), silk,
               all({petals, drawn(together({curve("59,100 76,126 92,160"), curve("91,100 76,124")}), 0xfff8f0, 6)}));
    figure.add(matter::silk, plate(42, 166, 66, 42, 5), 0xffd050,
               all({scales({42, 166}, {108, 208}, 9, pi / 2, [](Point) { return Colour(0xf0b830); }), painted(plate(40, 184, 70, 5), 0x2868c8)}));
    figure.twins(matter::silk, blob({{40, 112}, {46, 150}, {38, 180}, {38 + sway * .5, 258, corner}, {8 + sway * .5, 250}, {8, 160}, {18, 126}}), silk, petals);
    face(figure, look);
    partedHair(figure, look, blackHair);
    figure.add(matter::cast(metal::gold), together({wire("36,12 62,28", 3), wire("114,12 88,28", 3), crescent({75, 28}, 14, -pi / 2, .5)}));
    for (const Point at : Line("44,34 53,24 106,34")) blossom(figure, at, 9, 0xff70a8);
    foldingFan(figure, {26, 120}, 40, -1.45 + .2 * swing(phase, 2), 1.15, 0x38a8f0);
    foldingFan(figure, {108, 166}, 50, -1.2 - .3 * swing(phase, 2), 1.5 + .4 * pulse(phase), 0xe82840);
    for (const Point at : Line("26,122 108,168")) figure.add(matter::skin, fist({at + Point{0, 7}, -pi / 2, 17, look.skin}));
}

void shopkeeper(Figure& figure, double phase) {
    const Face look{.centre = {60, 48 + 3 * pulse(phase)}, .size = 26, .iris = 0x784828, .lidColour = 0x78a850, .eyeSize = 1.15,
                    .closed = moment(phase, .5, .5), .smile = 1, .jaw = 1.35, .chin = -.08, .slant = -.08, .brows = 1.1, .mouth = 1.15,
                    .turn = glance(.3, phase)};
    mantle(figure, oval(look.centre + Point{0, 4}, 34, 34), {26, look.centre.y - 30, 68, 68}, brownHair);
    neck(figure, look, 92, 19);
    figure.add(matter::cloth, blob("8,131 | 16,102 46,88 | 60,104 | 74,88 | 102,100 112,131 |"), down(88, 131, {0x58c878, 0x188048}),
               all({drawn(together({curve("45,87 62,110"), curve("75,87 56,114")}), 0xfff8e8, 5), painted(plate(34, 114, 52, 20, 4), 0xfffaf0)}));
    face(figure, look);
    partedHair(figure, look, brownHair, .6);
    figure.add(matter::cloth, moved(together({blob("28,32 | 36,10 60,3 84,10 92,32 | 60,20"), leaf({30, 26}, {10, 14}, 6),
        leaf({30, 26}, {10, 38}, 5)}), look.centre - Point{60, 48}), 0x2858b8, spots(22, {10, 2}, {92, 34}, 1.4, 2, white));
    const double y = 98 - 8 * pulse(phase);
    figure.add(matter::cloth, wire({{94, 106}, {104, 121}, {109, y + 25}}, 16), 0x30a058);
    figure.add(matter::skin, openHand({{109, y + 21}, -1.3, 22, look.skin, -1, .25}));
    figure.add(matter::lacquer(2), oval({116, y}, 32, 8), 0xc82020);
    for (const auto& [at, colour] : {std::pair{Point{116, -20}, 0xfffaf0}, {{103, -7}, 0xff98c0}, {{129, -7}, 0xa8e068}})
        figure.add(matter::wax, oval(at + Point{0, y}, 13, 10), colour);
    figure.outline({0x201010, .95});
}

}  // namespace art::slot_norvessa
