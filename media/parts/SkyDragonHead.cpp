/*
 * Models a dragon's head in a `Sculpture` and hands it to the figure once all parts are there. A
 * `Dragon` serves for one drawing: its constructor opens the scaly skin, and its methods add to
 * that skin or open further masses on the same joint. `horns` also grows the ears out of the skin,
 * and the eyes reach the skin through `head()`.
 */
#include "media/parts/SkyDragonHead.h"

#include "media/parts/Eyeballs.h"

namespace art {

namespace {

constexpr Colour flame = 0xe8441c, ember = 0xffc04c, gold = 0xffc444, ivory = 0xfff4dc;

// Everything is measured from the middle of his skull, and faces the viewer; the joint turns it aside.
class Dragon {
public:
    // Sculpture, joint and hue are kept as references, so they must outlive the dragon.
    Dragon(Sculpture& sculpture, const Joint& joint, const Hue& hide) : sculpture(sculpture), joint(joint), hide(hide), skin(sculpture.mass(finish::scales, 9).on(joint)) {}

    void jaws();
    void mane();
    void horns();
    void whiskers();
    Mass& head() { return skin; }

private:
    // Only collects a lock; `mane` models them all later. The middle is moved down by `sag`, since
    // y grows downwards, and a `thick` of 10 tapers over 8 to .8.
    void tuft(Vec root, Vec tip, double thick, double sag = 8) {
        const Vec middle = between(root, tip, .5) + Vec{0, sag, 0};
        locks.push_back({{root, thick}, {middle, thick * .8}, {tip, thick * .08}});
    }

    Sculpture& sculpture;
    const Joint& joint;
    const Hue& hide;
    // Stays in use while later methods open more masses, so opening one must not move the masses
    // that exist.
    Mass& skin;
    std::vector<std::vector<Mass::Bead>> locks;
};

// Goes from the skull forwards along z, to a muzzle that ends near 100. The lower jaw falls from y
// 28 to 47 on its way, which holds the mouth open; its inside, the tongue, the lips and the teeth
// then fill the gap as masses of their own, since each has its own finish.
void Dragon::jaws() {
    skin.ball({}, {33, 29, 36}, hide.body).limb({0, 2, 24}, 24, {0, 6, 76}, 16, hide.body).ball({0, -2, 86}, {19, 14, 14}, hide.body);
    for (const double side : {-1., 1.}) {
        skin.blend(6).ball({side * 10, -8, 92}, {9, 8, 9}, hide.body).ball({side * 22, 16, 8}, {15, 17, 20}, hide.body);
        skin.blend(2).hollow({side * 11, -8, 101}, {3.4, 3.4, 5}, hide.deep);
        skin.blend(7).limb({side * 7, -18, 34}, 7, {side * 30, -27, 10}, 6, mix(hide.body, hide.light, .4));  // his brow
    }
    for (const double z : {44., 54., 64.}) skin.blend(2).hollow({0, -20, z}, {16, 4.5, 1.6}, hide.deep);  // wrinkles above the muzzle
    skin.blend(8).limb({0, 28, 8}, 17, {0, 47, 66}, 10, hide.body).dye({0, 54, 60}, {16, 12, 50}, 0xffe0a0, .5);
    sculpture.mass(finish::wet, 4).on(joint).limb({0, 20, 12}, 16, {0, 30, 46}, 12, 0x8a1430);
    // The tongue rises to y 22 near the front and drops again to a thin tip.
    sculpture.mass({.gloss = .7, .focus = 40, .flesh = .5, .glow = .3}, 0).on(joint).chain({{{0, 28, 30}, 8}, {{0, 30, 60}, 8}, {{0, 22, 86}, 6}, {{0, 28, 104}, 1}}, 0xf4506c);
    Mass& lips = sculpture.mass(finish::horn, 0).on(joint);
    for (const double side : {-1., 1.}) {
        lips.chain({{{side * 26, 22, 20}, 3}, {{side * 23, 17, 44}, 3.6}, {{side * 17, 15, 78}, 3.6}, {{side * 6, 12, 99}, 3}}, gold);
        lips.chain({{{side * 22, 30, 16}, 3}, {{side * 14, 41, 50}, 3}, {{side * 5, 42, 76}, 2.6}}, gold);
    }
    Mass& teeth = sculpture.mass({.gloss = .6, .focus = 50, .flesh = .3, .glow = .4}, 0).on(joint);
    for (const double side : {-1., 1.}) {
        teeth.limb({side * 12, 15, 90}, 3.8, {side * 11, 34, 90}, .5, ivory);
        // The upper teeth follow the narrowing muzzle: the root stands 18.16 from the middle at z
        // 74, but 22.64 at z 46. The tips lie 2 further in and 10 lower.
        for (const double z : {74., 60., 46.}) teeth.limb({side * (30 - z * .16), 17, z}, 3, {side * (28 - z * .16), 27, z}, .4, ivory);
        teeth.limb({side * 8, 42, 70}, 3.2, {side * 8, 27, 74}, .4, ivory);
        // The lower teeth follow their jaw in the same way, but point upwards.
        for (const double z : {56., 42.}) teeth.limb({side * (20 - z * .14), 42, z}, 2.6, {side * (20 - z * .14), 33, z}, .4, ivory);
    }
}

// Gathers the tufts around the head and under the jaw first, then models them in one mass, so that
// they share one finish of hair.
void Dragon::mane() {
    for (const double side : {-1., 1.}) {
        for (int i = 0; i < 6; i++) {
            // Runs from -1.2, above the head, to 1.1, below it. Odd tufts are shorter and thinner,
            // so that the outline looks ragged: they reach out by 54 instead of 66, back to z -46
            // instead of -62, and are 8 thick instead of 10.
            const double way = -1.2 + i * .46;
            tuft({side * 24 * std::cos(way), 26 * std::sin(way), -14}, {side * (66 - i % 2 * 12) * std::cos(way * .8), 70 * std::sin(way), -62. + i % 2 * 16}, 10 - i % 2 * 2);
        }
        for (const double y : {0., 14.}) tuft({side * 28, 12 + y, 4}, {side * 50, 34 + y * 1.6, -10}, 6);
        tuft({side * 10, 44, 26}, {side * 14, 72, 10}, 5, 2);
    }
    tuft({0, 52, 50}, {0, 78, 34}, 6, 4);
    Mass& hair = sculpture.mass({.gloss = .3, .focus = 12, .fuzz = .3, .flesh = .4, .relief = .8, .width = 1.6, .length = 26}, 3).on(joint);
    for (const auto& lock : locks) hair.chain(lock, flame);
    // Colours the tips in a second pass, when all the hair is there. `back()` needs a bead in
    // every lock; `tuft` stores three.
    for (const auto& lock : locks) hair.dye(lock.back().at, {22, 22, 22}, ember, 1);
}

void Dragon::horns() {
    Mass& horn = sculpture.mass(finish::horn, 3).on(joint);
    for (const double side : {-1., 1.}) {
        // The main horn sweeps up and back, from z -4 to -58. The next chain starts close to its
        // second bead and bends forwards, as a branch.
        horn.chain({{{side * 15, -24, -4}, 6.5}, {{side * 26, -46, -18}, 5.5}, {{side * 30, -62, -42}, 4}, {{side * 40, -76, -58}, 1}}, 0xf0bc5c);
        horn.chain({{{side * 27, -50, -22}, 4}, {{side * 34, -66, -16}, 3}, {{side * 36, -76, -8}, .8}}, 0xf0bc5c);
        skin.blend(5).limb({side * 30, -14, -6}, 8, {side * 54, -24, -22}, 2, hide.body);  // his ears
    }
}

// Each whisker leaves the muzzle at z 90, swings outwards and hangs down to y 66.
void Dragon::whiskers() {
    Mass& gilt = sculpture.mass(finish::metal, 0).on(joint);
    for (const double side : {-1., 1.})
        gilt.chain({{{side * 16, 2, 90}, 2.4}, {{side * 36, 6, 98}, 2}, {{side * 46, 30, 88}, 1.8}, {{side * 38, 52, 92}, 1.4}, {{side * 48, 66, 100}, .6}}, gold);
}

}  // namespace

void skyDragonHead(Figure& figure, const Hue& hide, double closed) {
    Sculpture sculpture;
    // Turns the head by .92 radians, about 53 degrees, so that parts of the far side remain in
    // view.
    const Joint joint({94, 78, 0}, {.turn = .92, .nod = -.04, .tilt = -.04});
    Dragon dragon(sculpture, joint, hide);
    dragon.jaws();
    dragon.horns();
    // `closed` scales the opening of the lids: 0 gives .62, .5 gives .31 and 1 shuts them. It is
    // not limited here, so it should lie between 0 and 1.
    eyes(sculpture, dragon.head(), joint, {.at = {19, -12, 31}, .radius = 9.5, .iris = 0xffb020, .lid = mix(hide.body, hide.deep, .3), .gaze = {-.5, 0}, .open = .62 * (1 - closed), .lower = .6,
                                           .stern = -.3, .size = .78, .slit = .4});
    dragon.mane();
    dragon.whiskers();
    // The figure receives nothing before this call.
    sculpture.put(figure);
}

}  // namespace art
