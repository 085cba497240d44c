// Who celebrates what is won: the singer with both sleeves in the air, and the matchmaker who knew it all along.
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Plants.h"
#include "media/parts/Sleeves.h"
#include "media/slots/games/slot_undravel/Symbols.h"

namespace art::slot_undravel {

void singerCheers(Figure& figure) {
    const Face her{.centre = {88, 128}, .size = 31, .skin = 0xfff0e4, .blush = 0xf03868, .lips = 0xd81838, .iris = 0x503020, .lidColour = 0xe02858,
            .eyeSize = 1.08,
                   .smile = 1, .jaw = .9, .slant = .1, .mood = Mood::laughing, .turn = .36, .nod = -.12, .frown = -.2, .wing = 1.6, .rouge = .7};
    flyingSilk(figure, "26,80 10,48 34,20 64,34 88,14 118,26 138,10", 30, 0xf02c70);
    for (const double x : {-18., 18.}) knot(figure, her.centre + Point{x - 8, -50}, 17, 17, hairHue::black);
    const Cheerer singer{.face = her, .hair = {hairHue::black, Cut::waves, -.2}, .cloth = {0xffc0d8, 0xf04c88, 0x98144c}, .left = {26, 80},
            .right = {172, 132},
                          .cuff = 0x28b898, .dress = [](cairo_t* c) {
                              drawn(together({curve("70,174 92,204"), curve("112,172 92,204 70,240")}), 0x20a888, 11)(c);
                              painted(plate(30, 236, 130, 26), 0x20a888)(c);
                              drawn(together({curve("30,238 160,238"), curve("30,260 160,260")}), 0xffe070, 3)(c);
                          }};
    cheerer(figure, singer);
    flyingSilk(figure, "172,122 194,150 168,184 192,218 164,250 186,290", 32, 0xf02c70, 3);
    beadString(figure, "62,98 76,88 92,86 106,90 116,100", 4, {white});
    blossom(figure, {60, 98}, 17, 0xf83870);
    blossom(figure, {72, 82}, 11, 0xffb0c8);
    figure.mark(leaf({98, 100}, {98, 112}, 3), 0xe02040);
}

void matchmakerCheers(Figure& figure) {
    const Face her{.centre = {214, 130}, .size = 36, .skin = 0xffcfa6, .blush = 0xff4860, .iris = 0x583820, .lidColour = 0x28a070, .smile = 1, .jaw = 1.5,
            .slant = -.08,
                   .brows = .7, .mouth = 1.25, .mood = Mood::laughing, .turn = -.3, .frown = -.4};
    for (const double x : {-40., 40.}) knot(figure, her.centre + Point{x, -36}, 20, 20, hairHue::black);
    cheerer(figure, {.face = her, .hair = {hairHue::black, Cut::bun, .1}, .cloth = {0xb8f070, 0x38a840, 0x0c5028}, .left = {160, 124}, .right = {290, 92},
            .cuff = 0xe82848,
                      .dress = [](cairo_t* c) {
                          drawn(together({curve("190,184 214,214"), curve("238,184 214,214 192,250")}), 0xe82848, 12)(c);
                          painted(plate(150, 254, 140, 20), 0xffc838)(c);
                      }});
    figure.add(matter::silk, wire("176,106 212,92 250,106", 9), 0x30a038);
    pearl(figure, {212, 92}, 7);
    figure.mark(disc({198, 158}, 2.6), 0x402018);
    rose(figure, {252, 96}, 19, 0xf02848);
    const Point fan{158, 82};
    figure.add(matter::wood, wire({{160, 136}, fan}, 5), 0x803018);
    figure.add(matter::silk, disc(fan, 29), 0xfff4e0, all({drawn(disc(fan, 27), 0xd89828, 4.4), painted(heart(fan, 15), 0xe82848)}));
}

}  // namespace art::slot_undravel
