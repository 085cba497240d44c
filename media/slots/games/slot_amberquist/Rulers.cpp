#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_amberquist/Symbols.h"

namespace art::slot_amberquist {

void laurel(Figure& figure, const Line& bough, double leafLength) {
    const Line places = placesAlong(bough, leafLength * .5);
    for (std::size_t i = places.size() - 1; i > 0; i--)
        for (double side : {-.5, .5})
            figure.add(matter::cast(metal::gold),
                       leaf(places[i - 1], polar(places[i - 1], angleOf(places[i - 1], places[i]) + side, leafLength), leafLength * .22));
}

static void curls(Figure& figure, const Line& line, double size, Colour hair) {
    for (Point at : placesAlong(line, size * 1.3))
        figure.add(matter::silk, disc(at, size), hair, drawn(arc(at, size * .5, at.x, at.x + 4.4), alpha(hair * .4, .8), 1.2));
}

void emperor(Figure& figure, double phase) {
    const Face him{.centre = {75, 56}, .size = 28, .skin = 0xf0b888, .iris = 0x7a4818, .closed = moment(phase, .5, .22),
                   .smile = .25 + .6 * pulse(phase), .man = true, .jaw = 1.12, .chin = .08, .turn = glance(.46, phase), .nod = -.1, .frown = .95, .wry = 1};
    figure.view({16, 8}, 118);
    figure.add(matter::cast(metal::gold), blob("18,130 | 22,110 50,98 100,98 128,110 132,130 |"));
    neck(figure, him, 102, 28);
    figure.add(matter::cloth, blob("14,130 | 18,106 50,94 | 70,106 104,97 | 110,108 | 84,122 66,130 |"), down(94, 130, {0xf8383c, 0x98081c}),
               drawn(together({curve("24,112 60,114 104,102"), curve("22,124 60,122 104,106")}), {0x580410, .6}, 2));
    cabochon(figure, {106, 104}, 8, 8, 0xffa018, metal::gold);
    for (double x : {46., 104.}) figure.add(matter::skin, oval({x, 60}, 5, 8), 0xe8a878);
    face(figure, him);
    curls(figure, "48,44 48,28 60,16 75,13 90,16 102,28 102,44", 9, 0x6a3c1c);
    curls(figure, "56,31 66,26 84,26 94,31", 7, 0x7a4820);
    for (double side : {-1., 1.}) laurel(figure, {{75 + side * 34, 48}, {75 + side * 32, 28}, {75 + side * 11, 17}}, 17);
    figure.shine({20 + 110 * phase, 24}, 26, {0xfff8c0, .7 * pulse(phase)});
    figure.view();
    figure.outline({0x2c0c08, .95});
}

void empress(Figure& figure, double phase) {
    const Face her{.centre = {75, 61}, .size = 26, .iris = 0x7a48d8, .lidColour = 0x7838c0, .eyeSize = 1.08,
                   .closed = moment(phase, .5, .22), .smile = .35 + .5 * pulse(phase), .jaw = .9, .slant = .12, .brows = 1.4, .turn = glance(-.44, phase),
                       .wry = -.9, .wing = 1.7, .rouge = .6};
    figure.view({16, 3}, 118);
    const double breeze = 3 * swing(phase, 2);
    figure.add(matter::silk, blob({{75, 8}, {108, 24}, {118, 70}, {134 + breeze, 128, corner}, {16 + breeze, 128, corner}, {32, 70},
                                   {42, 24}}), down(8, 128, {0xd8a0ff, 0x8a3ce8, 0x5018a8}),
               folds({75, 0}, 1, 140, 9, {0x300870, .4}, {0xf0d8ff, .3}));
    curls(figure, "46,88 43,56 50,32 75,22 100,32 107,56 104,88", 9, 0x30182c);
    figure.add(matter::skin, blob("34,130 | 40,110 64,100 86,100 110,110 116,130 |"), her.skin);
    neck(figure, her, 104, 18);
    figure.twins(matter::silk, blob("30,130 | 34,110 48,103 | 58,120 76,126 | 76,130 |"), 0x9a48f0);
    beadString(figure, "60,102 66,111 75,114 84,111 90,102", 3.2, {0xffa018});
    face(figure, her);
    curls(figure, "51,50 57,37 75,31 93,37 99,50", 6.5, 0x3c2038);
    figure.add(matter::forged(metal::gold, 2.4), blob("46,38 | 52,20 64,15 75,4 | 86,15 98,20 104,38 | 75,27"));
    cabochon(figure, {75, 18}, 4.4, 6, 0xffa018, metal::gold);
    for (double side : {-1., 1.}) {
        pearl(figure, {75 + side * 17, 24}, 3);
        cabochon(figure, {75 + side * 27 + breeze * .4, 83}, 3, 5, 0xffa018, metal::gold);
    }
    figure.view();
    figure.outline({0x1c0834, .95});
}

}  // namespace art::slot_amberquist
