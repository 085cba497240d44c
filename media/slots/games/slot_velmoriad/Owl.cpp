#include "media/parts/Cheering.h"
#include "media/parts/Coins.h"
#include "media/parts/Eyeballs.h"
#include "media/parts/Fowl.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_velmoriad/Symbols.h"

namespace art::slot_velmoriad {

static constexpr Colour violet = 0x7a5cf0, indigo = 0x4428a8, cream = 0xffe6c0, amber = 0xffa41c;

static void body(Sculpture& owl) {
    Mass& plumes = owl.mass(finish::feather, 10).on(Joint({75, 92, 0}));
    plumes.ball({0, 0, 0}, {35, 34, 30}, violet).dye({0, 6, 28}, {25, 34, 22}, cream, .25);
    plumage(plumes, 11, 0xa0583c, [](Vec at) { return at.z > 18 && std::abs(at.x) < 25; });
}

static void foldedWings(Sculpture& owl, double ruffled) {
    for (const double side : {-1., 1.}) {
        Mass& wing = owl.mass(finish::feather, 1.5).on(Joint({75 + side * 34, 84, 8}, {.tilt = side * (-.16 - .12 * ruffled)}));
        for (int i = 2; i >= 0; i--) wing.ball({side * (i * 3. - 4), 16 - i * 6., 2. - i * 3}, {8, 24, 6}, mix(indigo, violet, .2 + i * .1),
                                               side * .16 * i);
        wing.blend(5).ball({0, -6, 4}, {13, 18, 9}, violet);
    }
}

static void head(Sculpture& owl, const Joint& joint, double closed, double glow) {
    Mass& plumes = owl.mass(finish::feather, 9).on(joint);
    plumes.ball({0, 0, 0}, {45, 34, 34}, violet);
    for (const double side : {-1., 1.}) {
        plumes.limb({side * 24, -20, 4}, 13, {side * 45, -42, 0}, 2.5, indigo);
        plumes.blend(4).ball({side * 18, 2, 24}, {23, 23, 13}, cream, side * .3);  // its faces, a lobe for each eye
        plumes.dye({side * 18, 2, 36}, {17, 17, 14}, 0xffa850, .5);
        plumes.blend(4).limb({side * 3, -8, 36}, 4.5, {side * 36, -24, 20}, 2.5, indigo);  // brows
    }
    eyes(owl, plumes, joint, {.at = {18, 2, 28}, .radius = 16.5, .iris = 0xffc400, .lid = 0x9c80ff, .gaze = {0, .05},
                              .open = .92 * (1 - closed) - .5 * closed,
                              .lower = .86, .stern = .1, .wide = 1.02, .size = .84});
    owl.mass(finish::horn, 3).on(joint).ball({0, 9, 42}, {6.5, 6, 7}, 0xffc040).limb({0, 11, 45}, 5.5, {0, 23, 42}, 1, 0xf09020);
    // The moon of the grove, worn by all who guard it.
    owl.mass(finish::metal, 1).on(joint).ring({0, -22, 32}, 8.5, 2.6, 0xffc83c);
    owl.mass({.gloss = 1, .focus = 80, .glow = .5 + glow}, 1).on(joint).ball({0, -22, 31}, {8, 8, 5}, 0x48b8ff);
}

static void claws(Sculpture& owl, Point at, double apart) {
    for (const double side : {-1., 1.})
        for (const double toe : {-6.5, 0., 6.5})
            owl.mass(finish::horn, 1).limb({at.x + side * apart + toe * .6, at.y - 5, 20}, 4, {at.x + side * apart + toe, at.y + 5, 24}, 2.6, amber);
}

void owl(Figure& figure, double phase) {
    Sculpture owl;
    owl.mass(finish::wood, 3).chain({{{3, 122, 4}, 6}, {{50, 124, 8}, 7}, {{100, 123, 8}, 6.5}, {{147, 117, 4}, 4}}, 0x9a6848);
    body(owl);
    foldedWings(owl, swing(phase, 2));
    claws(owl, {75, 121}, 14);
    head(owl, Joint({75, 50, 12}, {.turn = .2 - .5 * pulse(phase), .nod = .05, .tilt = -.05 + .12 * swing(phase)}),
         moment(phase, .3, .18) + moment(phase, .62, .14), pulse(phase));
    owl.put(figure);
    figure.outline({0x120a2a, .95});
}

// Out of the moon, with a golden coin in its claws.
void swoopingOwl(Figure& figure) {
    figure.view({0, 14}, 300);
    zoomed(figure, {75, 80}, {146, 196}, 1.2, [](Figure& it) {
        Sculpture owl;
        for (const double side : {-1., 1.})
            fowlWing(owl, {}, {.shoulder = {75 + side * 22, 82, -14}, .length = side < 0 ? 104. : 88., .side = side, .angle = 1.35, .spread = 1.45,
                               .near = 0xb49cff, .middle = 0xffc078, .far = 0x5a3cd8, .feathers = 8});
        for (const double way : {-.5, .5, -.25, .25, 0.}) owl.mass(finish::feather).ball({75 + way * 60, 134, -12}, {8, 28, 4}, indigo, -way);
        body(owl);
        head(owl, Joint({75, 50, 16}, {.turn = .25, .nod = .1, .tilt = -.08}), 0, 1);
        claws(owl, {75, 132}, 13);
        owl.put(it);
    });
    figure.stamp([](cairo_t* c) { starCoin(c, {146, 286}, 27, {.2, .5, .2}); });
}

}  // namespace art::slot_velmoriad
