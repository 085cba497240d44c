#include "media/multiplayer/games/fishing_castrevel2_multiplayer/Flesh.h"
#include "media/multiplayer/games/fishing_castrevel2_multiplayer/Swimmers.h"
#include "media/parts/Carps.h"
#include "media/parts/Creatures.h"
#include "media/parts/Motion.h"

namespace art::fishing_castrevel2_multiplayer {

void minnow(Figure& figure, double phase) {
    Sculpture fish;
    const double beat = swing(phase);
    fin(fish, {{15, 14, 0}, -pi / 2 + .1 * beat, 15, 3, 4, 1.5, 0xffc830});
    fin(fish, {{32, 8, 0}, -.5, 8, 2.6, 3, .8, 0x58c8f0});
    Mass& body = fish.mass(sleek, 4).chain({{{13, 14, 0}, 2.6}, {{26, 14, 0}, 8}, {{40, 14, 0}, 10}, {{50, 14.5, 0}, 7}}, 0x1c98f0);
    body.dye({34, 24, 6}, {30, 9, 20}, 0xfffbe0, .3).dye({24, 14, 9}, {18, 2.2, 10}, 0xffc820, .3);
    sideEye(fish, body, {{46, 11.5, 6}, 4.4, 0x1c3c8c, 0x1c98f0});
    fin(fish, {{36, 18, 9}, -2.2 + .3 * swing(phase, 2), 7, 2.2, 3, .8, 0xa0e8ff});
    fish.put(figure);
}

// A goldfish with the train of a ball gown.
void veiltail(Figure& figure, double phase) {
    Sculpture fish;
    const double beat = swing(phase);
    for (const auto& [lean, far] : {std::pair{-2.15, 35.}, {-1.02, 33.}, {-1.58, 37.}}) fin(fish, {{38, 27, lean == -1.58 ? 3. : 0.}, lean + .08 * beat, far, 4.4, 5, .6, 0xff8a3c});
    fin(fish, {{50, 16, 0}, -.4 + .08 * beat, 15, 4, 4, 1.1, 0xff9a4c});
    Mass& body = fish.mass(sleek, 6).ball({54, 28, 0}, {21, 15.5, 14}, 0xff6a14).dye({58, 44, 8}, {20, 12, 20}, 0xffd860, .6);
    body.dye({46, 16, 8}, {13, 8, 16}, 0xe82c10, .3);
    body.blend(2).ring({73, 31, 3}, 2.6, 1.5, 0xffa070);
    sideEye(fish, body, {{64, 23, 9}, 6.4, 0xffb020, 0xff7a1c, 0, moment(phase, .5, .2)});
    fin(fish, {{52, 36, 13}, -2.5 + .3 * beat, 15, 3.6, 4, .9, 0xffb070});
    fish.put(figure);
}

// It takes a breath with every stroke.
void puffer(Figure& figure, double phase) {
    Sculpture fish;
    const double size = 1 + .07 * pulse(phase);
    const Vec middle{36, 33, 0};
    fin(fish, {{13, 33, 0}, -pi / 2 + .1 * swing(phase, 2), 12, 3.4, 4, 1.3, 0xff8a2a});
    Mass& body = fish.mass(sleek, 5).ball(middle, Vec{25, 23.5, 22} * size, 0xffb814).dye({38, 54, 10}, {34, 20, 40}, 0xffffff, .35);
    for (const Vec& spot : {Vec{20, 18, 14}, {32, 13, 16}, {44, 13, 14}, {27, 24, 20}}) body.dye(spot, {4.4, 3.4, 8}, 0xb85c08, .2);
    Mass& spines = fish.mass(finish::horn, 0);
    for (int i = 0; i < 15; i++) {
        const double angle = (i + .4) * 2 * pi / 15;
        const Vec way{std::cos(angle), std::sin(angle), .2};
        if (std::abs(angle) < .5 || angle > 2 * pi - .4) continue;
        spines.limb(middle + way * (21 * size), 3, middle + way * (30.5 * size), .6, 0xfff0b0);
    }
    sideEye(fish, body, {{49, 25, 14}, 8.4, 0x18a8b8, 0xf09a10, 0, moment(phase, .5, .16)});
    body.blend(2).ring({59, 40, 9}, 3.2, 2.4, 0xff8070);
    fin(fish, {{28, 38, 20}, -1.7 + .4 * swing(phase, 3), 12, 3.4, 4, 1, 0xff8a2a});
    fish.put(figure);
}

// A chess knight come to life.
void seahorse(Figure& figure, double phase) {
    Sculpture fish;
    const double curl = 2 * swing(phase);
    const std::vector<Vec> spine{{29, 26, 0}, {25, 40, 0}, {26, 54, 0}, {21, 67, 0}, {26, 79, 0}, {37 + curl, 81, 0}, {41 + curl, 74, 0}};
    fin(fish, {{18, 44, -3}, -pi / 2 + .2 * swing(phase, 3), 15, 3.6, 5, 1.4, 0x38e0d0});
    Mass& body = fish.mass(sleek, 4).chain({{spine[0], 8}, {spine[1], 12.5}, {spine[2], 9.5}, {spine[3], 6.4}, {spine[4], 4.8}, {spine[5], 3.6}, {spine[6], 2.8}, {{36 + curl, 72, 0}, 2.2}}, 0xffb020);
    body.dye({40, 42, 8}, {12, 18, 18}, 0xfff4c8, .4).pattern(ringed(spine, 5.4, 16, 0xb85408, .7));
    body.blend(3).ball({30, 16, 0}, {11, 10, 9}, 0xffb020).limb({36, 20, 0}, 5, {49, 24, 0}, 3, 0xffb020).ball({50.5, 24.5, 0}, {2.8, 4.2, 4}, 0xffc860);
    Mass& crest = fish.mass(sleek, 1);
    for (const double lean : {-.95, -.4, .15}) crest.limb({28 + 7 * std::sin(lean), 16 - 7 * std::cos(lean), 0}, 3.4, {28 + 15 * std::sin(lean), 17 - 15 * std::cos(lean), 0}, 1, 0xf03c30);
    sideEye(fish, body, {{33, 14, 6}, 5.4, 0x2090e0, 0xffb020, 0, moment(phase, .5, .2)});
    fish.put(figure);
}

}  // namespace art::fishing_castrevel2_multiplayer
