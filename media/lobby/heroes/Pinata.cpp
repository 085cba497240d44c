/*
 * Models a donkey from white limbs on a cord, colours them all at once with bands of paper, then
 * adds the eyes and puts the whole on the figure.
 */
#include "media/lobby/heroes/critters.h"
#include "media/parts/Eyeballs.h"

namespace art::greeter {

// A donkey full of sweets.
void pinata(Figure& p) {
    constexpr Finish fringes{.gloss = .03, .fuzz = .5, .flesh = .3, .relief = 2, .width = 2.4, .length = 5};
    Sculpture donkey;
    donkey.mass(finish::cloth, 0).limb({0, -60, 0}, 1.6, {0, -200, 0}, 1.6, 0x8a3444);
    Mass& paper = donkey.mass(fringes, 5);
    paper.limb({-32, -56, 0}, 22, {28, -58, 0}, 23, white).limb({30, -66, 0}, 18, {52, -92, 4}, 16, white).limb({52, -96, 6}, 19, {80, -84, 14}, 14, white);
    for (const double x : {-36., 30.})
        for (const double near : {-12., 12.}) paper.limb({x + near * .5, -40, near}, 9, {x + near * .6, -4, near}, 10, white);
    paper.chain({{{-48, -66, 0}, 5}, {{-66, -58, 0}, 6}, {{-70, -32, 0}, 9}}, white);
    for (const double near : {-1., 1.}) paper.blend(3).limb({46 + near * 6, -108, near * 8}, 7, {40 + near * 14, -138, near * 12}, 3, white);
    // The pattern ignores the colour it is given, so the white of the limbs never shows.
    paper.on({}).pattern([](Vec at, Colour) {
        constexpr std::uint32_t papers[] = {0xf0288a, 0x18b8d8, 0xfffaf0, 0x7a3ae8, 0x38c048};
        // Bands are 9 units high with wavy edges: at x 0 and y -60, 340 / 9 gives 37, and 37 % 5
        // picks the third paper. The 400 keeps the index from going negative, so no part may rise
        // to about -400.
        return Colour(papers[int((at.y + 400 + 3 * std::sin(at.x * .9)) / 9) % 5]);
    });
    const Joint skull({58, -97, 8}, {.turn = .5});
    eyes(donkey, paper, skull, {.at = {11, -4, 14}, .radius = 9, .iris = 0x4a2a10, .lid = 0xf0288a, .open = .95, .lower = .85, .size = .8});
    donkey.put(p);
}

}  // namespace art::greeter
