// What else the sea gives: a crab and a tuna.
#include "media/parts/Creatures.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_delvarosk/Symbols.h"

namespace art::slot_delvarosk {

// Legs and claws are fixed in the picture's space, while shell, stalks, eyes and grin hang on the
// body joint. So only the latter rock, and the claws move by snapping alone.
void crab(Figure& figure, double phase) {
    const Colour shell = 0xff6c18, pale = 0xffc078;
    const double snap = pulse(phase, 3);
    Sculpture sculpture;
    const Finish armour{.gloss = .7, .focus = 30, .fuzz = .15, .flesh = .3, .relief = .4, .width = 3, .length = 3};
    // This reference is used in both passes of the loop although other masses are added in
    // between, so the sculpture has to keep earlier masses in place.
    Mass& limbs = sculpture.mass(armour, 2);
    for (const double side : {-1., 1.}) {
        // Knee and tip are offsets from the middle line at x 75, mirrored by side: a knee of 54
        // lands at 21 on one side and 129 on the other.
        for (const auto& [knee, tip] : {std::pair{Vec{54, 84, 4}, Vec{66, 106, 10}}, {{50, 96, 10}, {56, 122, 16}}, {{36, 108, 16}, {36, 128, 22}}})
            limbs.chain({{{75 + side * 28, 94, 0}, 6}, {{75 + side * knee.x, knee.y, knee.z}, 5.4}, {{75 + side * tip.x, tip.y, tip.z}, 1.6}}, shell);
        const Joint claw({75 + side * 50, 46, 18}, {.turn = side * -.3, .tilt = side * .16});
        limbs.chain({{{75 + side * 28, 84, 6}, 7}, {{75 + side * 54, 76, 14}, 6.4}, {{75 + side * 50, 58, 18}, 8}}, shell);
        Mass& nippers = sculpture.mass(armour, 4).on(claw).ball({0, 0, 0}, {15, 14, 11}, shell);
        nippers.blend(2).chain({{{side * 4, -8, 0}, 10}, {{side * 12, -26, 0}, 7}, {{side * 2, -40, 0}, 1.4}}, shell).dye({side * 2, -40, 0}, {10, 13, 14}, pale, .3);
        // The moving half of the claw is a separate mass with its own joint, set within the
        // claw's. Only its tilt depends on snap, so it closes and opens while the fixed half stays
        // still.
        sculpture.mass(armour, 2).on(claw.at({side * -8, -8, 0}, {.tilt = side * (-.1 - .4 * snap)})).chain({{{0, 0, 0}, 7}, {{side * -4, -14, 0}, 5}, {{side * 3, -26, 0}, 1.2}}, shell);
    }
    const Joint body({75, 88, 14}, {.turn = .14, .nod = -.1, .tilt = .04 * swing(phase, 2)});
    Mass& back = sculpture.mass(armour, 7).on(body).ball({0, 0, 0}, {46, 27, 26}, shell).ball({0, 12, 6}, {34, 14, 20}, pale);
    // The product of the two sine waves passes .6 only in small patches, which gives scattered
    // pale spots. The limit on y keeps them to the upper shell.
    back.pattern([](Vec p, Colour before) { return p.y < -9 && std::sin(p.x * .4 + .6) * std::sin(p.y * .6 + p.z * .3) > .6 ? mix(before, 0xffe8a8, .7) : before; });
    // The stalks end at (14, -34, 14) on either side, just below the eyes at (14.5, -38, 16); the
    // two places must be moved together.
    for (const double side : {-1., 1.}) back.blend(3).limb({side * 12, -20, 10}, 7, {side * 14, -34, 14}, 6, shell);
    grin(sculpture, back, body, {.at = {0, 2}, .half = 17, .open = .6 + .2 * snap});
    eyes(sculpture, back, body, {.at = {14.5, -38, 16}, .radius = 13, .iris = 0x2088e0, .lid = 0xe85410, .open = .88 - 1.2 * moment(phase, .5, .25), .lower = .74, .size = .74});
    sculpture.put(figure);
    figure.outline({0x380c04, .95});
}

// The fish is modelled along z, from the snout at positive z to the tail at -78, and the joint
// then turns it to the viewer. beat sways the end of the tail sideways by 2, and the tail fin's
// joint takes the same 2 * beat so that it doesn't come loose.
void tuna(Figure& figure, double phase) {
    const Colour blue = 0x2060e8, gold = 0xffd020;
    const double beat = swing(phase, 4);
    const Joint fish({62, 68, 0}, {.turn = -.86, .nod = .04, .tilt = .24 + .1 * swing(phase, 2)});
    Sculpture sculpture;
    Mass& skin = sculpture.mass({.gloss = .9, .focus = 34, .fuzz = .2, .flesh = .2}, 9).on(fish);
    skin.ball({0, 0, 4}, {24, 28, 46}, 0xe8f0ff).limb({0, 2, 26}, 19, {0, 3, 46}, 10, 0xe8f0ff).chain({{{0, 0, -24}, 20}, {{0, 0, -58}, 9}, {{2 * beat, 0, -78}, 4}}, 0xe8f0ff);
    // Colours the body by height: dark blue above -3, a bright line from there to 0, and below
    // that the colour it already had.
    skin.pattern([blue](Vec p, Colour before) { return p.y < -3 ? blue : p.y < 0 ? Colour(0x58f0ff) : before; });
    // Fins are flat shapes, so a quarter turn lays their width along the fish. Later calls of on
    // set a new joint for the tail fin and then for each side fin, which makes the order of these
    // lines matter.
    Mass& fins = sculpture.mass(finish::silk, 1).on(fish.at({}, {.turn = pi / 2}));
    fins.plate(blob("-6,-24 | 10,-48 20,-52 | 20,-22 |"), 0, 5, 2, gold).plate(blob("28,-18 | 42,-40 52,-42 | 48,-12 |"), 0, 5, 2, gold).plate(blob("26,18 | 40,40 50,42 | 46,12 |"), 0, 5, 2, gold);
    fins.on(fish.at({2 * beat, 0, -74}, {.turn = pi / 2 + .3 * beat})).plate(blob("-4,-4 | 12,-28 34,-44 | 18,0 34,44 | 12,28 -4,4 |"), 0, 6, 2.4, blue);
    for (const double side : {-1., 1.}) fins.on(fish.at({side * 21, 10, 14}, {.turn = side * .9, .tilt = side * (.5 + .2 * beat)})).ball({side * 13, 0, 0}, {17, 7, 3}, blue);
    grin(sculpture, skin, fish, {.at = {0, 9}, .half = 10, .open = .6});
    sideEyes(sculpture, skin, fish, {.at = {15, -5, 32}, .radius = 10.4, .iris = 0xffb018, .lid = 0x184cc0, .gaze = {-.1, 0}, .open = .9, .lower = .74, .size = .74}, .7);
    sculpture.put(figure);
    for (const Point at : Line("22,104 40,114 124,26")) bubble(figure, at, 5);
    figure.outline({0x081430, .95});
}

}  // namespace art::slot_delvarosk
