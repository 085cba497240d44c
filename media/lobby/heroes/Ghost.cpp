/*
 * Builds a ghost and its lantern as soft solids in a single Sculpture, which reaches the figure
 * only at put, near the end. The sheet and face hang on one joint and the lantern on another, so
 * either can be turned as a whole. The lamp's light is added to the flat picture afterwards.
 */
#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/critters.h"
#include "media/parts/Eyeballs.h"

namespace art::greeter {

// It floats in its sheet, waves, and has brought a light.
void ghost(Figure& p) {
    constexpr Colour sheet = 0xeefff8, brass = 0xffac14;
    constexpr Finish linen{.gloss = .05, .focus = 8, .fuzz = .5, .flesh = .3, .glow = .16};
    Sculpture spook;
    const Joint body({0, 0, 0}, {.turn = -.25, .tilt = -.05});
    // This reference is used again after more masses have been made, so it relies on the Sculpture
    // keeping its masses in place.
    Mass& cloth = spook.mass(linen, 10).on(body);
    cloth.ball({0, -78, 0}, {45, 46, 40}, sheet).limb({0, -74, 0}, 42, {2, -26, 0}, 46, sheet);
    for (int i = 0; i < 9; i++) {  // folds that end in points
        // Nine folds stand 40 degrees apart, with an angle of 0 facing front. Odd ones end at y 14
        // and even ones at 6, which makes the hem uneven.
        const double angle = i * 2 * pi / 9 + .2;
        const Vec out{std::sin(angle), 0, std::cos(angle)};
        cloth.blend(7).limb(out * 34 + Vec{0, -34, 0}, 17, out * 46 + Vec{4, 6. + i % 2 * 8, 0}, 4, sheet);
    }
    cloth.blend(8).chain({{{-36, -62, 10}, 14}, {{-58, -66, 18}, 12}, {{-68, -92, 22}, 11}}, sheet);
    cloth.chain({{{36, -60, 10}, 14}, {{56, -56, 20}, 12}, {{68, -68, 24}, 11}}, sheet);
    cloth.blend(1.5).hollow(blob("-20,-62 | -10,-57 0,-56 10,-57 | 20,-62 | 14,-42 0,-34 -14,-42"), 80, 24, 0x7a1c4c);
    spook.mass({.gloss = .6, .focus = 40, .flesh = .5, .glow = .3}, 0).on(body).ball({0, -40, 29}, {11, 6, 12}, 0xf8708a);
    eyes(spook, cloth, body, {.at = {18, -84, 28}, .radius = 15, .iris = 0x8a3cf0, .lid = sheet * .95, .open = .95, .lower = .85, .stern = -.1, .size = .78});
    for (const double side : {-1., 1.}) cloth.on(body).dye({side * 31, -64, 30}, {12, 8, 20}, {0xff7aa8, .6}, 1.2);

    const Joint lantern({78, -56, 34}, {.tilt = -.08});
    Mass& frame = spook.mass(gilded, 1).on(lantern);
    frame.ring({0, -4, 0}, 11, 2.4, brass).turnery(blob("0,6 6,8 | 19,20 | 19,24 | 0,24 |"), {}, brass).turnery(blob("0,56 | 19,56 | 19,62 | 0,62 |"), {}, brass);
    for (const double angle : {.3, 1.9, 3.4, 5.}) frame.limb({std::sin(angle) * 15, 22, std::cos(angle) * 15}, 1.8, {std::sin(angle) * 15, 57, std::cos(angle) * 15}, 1.8, brass);
    spook.mass({.gloss = .7, .focus = 60, .glow = 1.6}, 0).on(lantern).limb({0, 32, 0}, 11, {0, 48, 0}, 11, 0xffa420).dye({0, 42, 11}, {7, 11, 9}, 0xfff8c8, .9);
    spook.put(p);
    // These are picture coordinates: the lantern's joint at (78, -56) plus the flame's middle at
    // (0, 40), shifted slightly by the tilt. Moving the joint does not move this light.
    p.lamp({79, -16}, 60, {0xffb040, .6});
}

}  // namespace art::greeter
