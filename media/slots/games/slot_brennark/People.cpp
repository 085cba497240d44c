// The strategist, the swordsman, the general, Tessalin and the drummer.
#include "media/parts/Beards.h"
#include "media/parts/Busts.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Dolls.h"
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Tessalin.h"
#include "media/slots/games/slot_brennark/Symbols.h"

namespace art::slot_brennark {

constexpr Hue blackHair{0x58586c, 0x22222e, 0x0a0a12};

// Hair, robe, head and hand are painted in that order, each over the one before. The eyes are
// never fully open: `closed` rests at .18 and reaches .98 in a blink.
void strategist(Figure& figure, double phase) {
    const Face him{.centre = {74, 62}, .size = 24, .skin = 0xffdcb8, .iris = 0x40547c, .lashes = 0x241814, .eyeSize = 1.02,
                   .closed = .18 + .8 * moment(phase, .5, .4), .smile = .5, .man = true, .skull = Skull::slender, .nose = Nose::hooked,
                   .eyes = EyeCut::narrow, .jaw = .9, .mood = Mood::sly, .turn = .34, .gaze = {.5 * (1 - pulse(phase)), 0},
                   .frown = .2, .wry = 1};
    const double sway = 2 * swing(phase);
    looseHair(figure, blob("46,54 | 36,84 42,112 | 108,112 | 114,84 104,54 |"), {36, 40, 78, 76}, blackHair);
    robe(figure, him, 136, {0xffffff, 0xf0ecf8, 0xa8b0d4}, 0x28508c);
    {
        // Lives until the end of this block, so the beard and the cap are drawn within it, and the
        // raised hand is not.
        const LargeHead head(figure, him, 1.16, .4);
        ears(figure, him);
        face(figure, him);
        partedHair(figure, him, blackHair);
        for (const double side : {-1., 1.})
            figure.add(matter::fur, strand({onHead(him, side * .04, .5), onHead(him, side * .4, .52), onHead(him, side * .62, .9), onHead(him, side * .6,
                                                                                                                  1.3) + Point{sway * .4, 0}}, 3.4, .8),
                       blackHair.body);
        // The beard hangs from the chin. Its tip takes the full `sway` and its middle .3 of it, so
        // it bends instead of swinging stiffly.
        const Point chin = onHead(him, .04, 1.04);
        hairTail(figure, {chin, chin + Point{1 + sway * .3, 9}, chin + Point{sway, 22}}, 11, 1.4, blackHair);
        // The strategist's silk cap: a band, and folds that stand up from it.
        figure.add(matter::silk, blob("47,42 | 45,22 51,9 60,6 67,13 | 75,3 83,13 | 90,6 99,9 105,22 103,42 | 75,34"), down(4, 44, {0xf8fcff, 0xa8b8dc}),
                   drawn(together({curve("67,13 64,38"), curve("83,13 86,38")}), {0x3c5890, .8}, 2.2));
        figure.add(matter::silk, wire("47,41 60,36 75,34.6 90,36 103,41", 7.4), 0x28508c);
        cabochon(figure, {76, 35}, 6, 7, 0x58e8b0, metal::gold);
    }
    // The strategist raises a hand.
    const Point wrist{117, 104 - 2 * pulse(phase, 2)};
    // The hand is drawn before the sleeve, which covers the wrist. Both use the same `wrist`, so
    // they rise together.
    figure.add(matter::skin, openHand({wrist, -1.9, 28, him.skin, 1, .08}));
    risingForearm(figure, {116, 134}, wrist, 29, {0xffffff, 0xe0e4f4, 0x9ca8cc}, 0x28508c);
    endBelow(figure);
    figure.outline({0x101830, .95});
}

// The swordsman raises his sword.
void swordsman(Figure& figure, double phase) {
    // Goes up and down twice in a phase and drives the wrist, the sword and the gleam on the
    // blade, which keeps them in step.
    const double raised = pulse(phase, 2);
    const Cheerer him{.face = {.centre = {66, 58}, .size = 22, .skin = 0xf4bc8c, .iris = 0x28689c, .lashes = 0x201410, .closed = moment(phase, .5, .2),
                               .smile = .65, .man = true,
                               .skull = Skull::square, .nose = Nose::hooked, .jaw = 1.06, .chin = .14, .turn = .38, .frown = .7, .wry = .4},
                      .cloth = {0x80c0ff, 0x2868d8, 0x143888}, .sleeve = .8, .cuff = 0xf4f8ff};
    hairTail(figure, {{48, 24}, {28, 20}, {12, 36}, {8, 66 + 5 * swing(phase)}}, 16, 3, blackHair);
    hairBun(figure, {50, 24}, 10, 9, blackHair);
    // The elbow and wrist are in units of the body, while `grip` is the resulting place of the
    // fist in the picture.
    const Point elbow{2.7, 2.3}, wrist{2.25, .7 - .25 * raised}, grip = gripOf(him, elbow, wrist);
    // The sword is outlined upright around 0, 0, the place of the fist, then tilted and moved
    // there. The gleam further down uses the same .34, so change both together.
    const auto held = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, .34), grip); };
    figure.add(matter::chased(metal::silver, 4), held(blob("-5,-8 | -5,-36 2,-50 | 7,-38 6,-8 |")));
    figure.add(matter::forged(metal::gold, 2), held(plate(-12, -10, 24, 6, 3)));
    figure.add(matter::cloth, held(wire("0,-6 0,20", 7.4)), 0x28284c, drawn(held(rungs("0,-6 0,20", 9, 9, 5, 0)), 0xf0d080, 1.6));
    // Comes after the sword, so that the fist closes over the handle, and before the trunk, which
    // covers the top of the arm.
    raisedArm(figure, him, 1, elbow, wrist, Palm::clenched);
    trunk(figure, him, 138, drawn(together({curve("50,94 70,112 92,134"), curve("82,94 68,112")}), 0xf4f8ff, 6));
    figure.add(matter::hide, strand("24,116 60,122 110,132", 9, 9), 0x884c20, drawn(curve("24,116 60,122 110,132"), 0xe8a858, 1.4));
    {
        const LargeHead head(figure, him.face, 1.14, .1);
        ears(figure, him.face);
        face(figure, him.face);
        trimmedBeard(figure, him.face, blackHair);
        partedHair(figure, him.face, blackHair, -.5);
        figure.add(matter::silk, strand({{88, 42}, {106, 40}, {118 + 4 * swing(phase, 2), 26}}, 6, 3), 0x2878f0);
        figure.add(matter::silk, wire("44,43 66,35 90,43", 8), down(32, 46, {0x88c8ff, 0x2060d0}));
        figure.add(matter::forged(metal::bronze, 2), disc({68, 37}, 6.4));
    }
    // The gleam runs down the blade: at rest it is 60 from the fist, beyond the tip, and has no
    // opacity; with the sword raised it is 20 away at .8.
    figure.lamp(grip + dial(.34, 60 - 40 * raised), 10, {0xffffff, .8 * raised});
    endBelow(figure);
    figure.outline({0x081430, .95});
}

// Plume, armour, collar and side plates come first and keep still; the face, beard and helmet
// follow and lean with the head.
void general(Figure& figure, double phase) {
    const Face him{.centre = {75, 66}, .size = 23, .skin = 0xe8a878, .iris = 0x5c4020, .lashes = 0x50484c, .closed = .1,
                   .smile = .2 + .7 * pulse(phase), .man = true, .skull = Skull::square, .nose = Nose::broad, .turn = -.28, .frown = 1};
    const Paint grey = down(60, 130, {0xf4f4fa, 0xb0b4c4, 0x787c90});
    figure.view({9, 2}, 132);
    // Seven tufts in a fan. The middle one, at -2.5 + .96 = -1.54, points almost straight up and
    // is 18 long; the outer ones shrink to 13.8. The helmet covers their roots later.
    for (int i = 0; i < 7; i++)
        lock(figure, {{75, 22}, polar({75, 20}, -2.5 + .32 * i + .08 * swing(phase, 2), 18 - std::abs(i - 3) * 1.4), 5.4, (i - 3) * 1.6, 0xa81018, 0xff5a3c});
    figure.add(matter::lacquered, blob("16,131 | 24,104 50,90 100,90 126,104 134,131 |"), 0x8c2018);
    // Counts down, so the lowest plate is painted first and each one above overlaps it. Each step
    // lies 8 lower and 1.6 further out.
    for (int lame = 2; lame >= 0; lame--)
        figure.addPair(matter::forged(metal::bronze, 2.4), moved(blob("14,112 | 24,94 46,88 | 52,98 30,106 20,120 |"), {-lame * 1.6, lame * 8.}));
    for (int i = 0; i < 15; i++) {  // a collar of wolf's fur
        // The tufts lie on an arc from 24 to 126.2 that rises by 9 in the middle, and their tips
        // spread outwards on both sides.
        const Point at{24 + i * 7.3, 104 - 9 * std::sin(pi * i / 14)};
        lock(figure, {at, at + Point{(i - 7) * 1.4, 17}, 7, (i - 7) * .5, 0x4c3c38, 0xc8b0a0});
    }
    for (const double side : {-1., 1.})
        figure.add(matter::forged(metal::bronze, 2),
                   blob({{75 + side * 24, 38, corner}, {75 + side * 38, 50}, {75 + side * 38, 84}, {75 + side * 26, 92, corner}, {75 + side * 25, 66}}));
    // Lives to the end of the function, so whatever follows is drawn within it. The lean goes from
    // -.08 to -.02 and back.
    const Leaning head(figure, him, -.08 + .06 * pulse(phase));
    face(figure, him);
    figure.add(matter::fur, blob({{50, 68, corner}, {60, 80}, {75, 77}, {90, 80}, {100, 68, corner}, {102, 96}, {92, 118},
                                  {75 + 3 * swing(phase), 131, corner}, {58, 118}, {48, 96}}), grey, folds({75, 46}, 1, 92, 13, {0x585c70, .4}, white));
    // The mouth is marked on top of the beard, which would otherwise hide it. It opens from 2 to 4
    // three times in a phase.
    figure.mark(oval({75, 83}, 6, 2 + 2 * pulse(phase, 3)), 0x782020);
    for (const double side : {-1., 1.}) {
        figure.add(matter::fur, leaf({75, 75}, {75 + side * 26, 84}, 5, -side * 3), grey);
        figure.add(matter::fur, leaf({75 + side * 5, 50}, {75 + side * 24, 45}, 4, -side * 2), grey);
    }
    figure.add(matter::forged(metal::bronze, 4), blob("46,50 | 45,30 58,19 75,17 92,19 105,30 104,50 | 75,42"), white,
               drawn(together({curve("75,17 75,42"), curve("59,20 57,46"), curve("91,20 93,46")}), {0x4c2008, .6}, 1.6));
    // The gold rim traces the lower edge of the helmet, so the points of both have to match.
    figure.add(matter::cast(metal::gold), wire("45,50 75,42 105,50", 5.4));
    cabochon(figure, {75, 35}, 6.4, 7.4, 0xf03020, metal::gold);
    endBelow(figure);
    figure.outline({0x240c08, .95});
}

// Tessalin, as she looks in other games, before a medallion in red and gold.
void captain(Figure& figure, double phase) {
    // In one phase the star turns by a twelfth, the distance between two of its points. It
    // therefore looks the same at the end as at the start, and the animation repeats without a
    // jump.
    figure.add(matter::enamel, disc({75, 62}, 54), around({75, 62}, 54, {0xffe0a0, 0xf08030, 0xb02818}),
               painted(star({75, 62}, 12, 90, 22, fullTurn / 12 * phase), {0xffe8a0, .35}));
    // She gets a separate figure so that she can be cut off without cutting the medallion. The
    // light is copied to shade her like the rest of the picture.
    Figure her(figure.canvas);
    her.light = figure.light;
    her.view({-4, 2}, 156);
    tessalin(her, {.phase = phase, .blade = -.1 * pulse(phase, 2), .smile = .8 + .2 * pulse(phase)});
    // Goes back to the plain view before her canvas is put onto the other one.
    her.view();
    // Shows her only down to y = 131, where the picture ends; the outline that follows then goes
    // around what is left of her.
    clipped(plate(0, -4, 150, 135), [&](cairo_t* c) { her.canvas.put(c); })(figure.canvas);
    figure.outline({0x240a10, .95});
}

// The drummer, in the middle of a beat.
void drummer(Figure& figure, double phase) {
    // One `Cheerer` serves the face, trunk and arms, so they fit together. The drum is painted
    // over the trunk, and the arms with their sticks come over the drum.
    const Cheerer her{.face = {.centre = {75, 50}, .size = 20.5, .skin = 0xffd8b4, .blush = 0xf06860, .lips = 0xb81838, .iris = 0x804020,
                               .lidColour = 0xf07028, .eyeSize = .9, .smile = 1, .skull = Skull::slender, .nose = Nose::straight, .eyes = EyeCut::almond,
                               .chin = .12, .mood = Mood::laughing, .turn = .24, .frown = -.4},
                      .cloth = {0xffd060, 0xf08818, 0xa04408}, .broad = 1.1, .sleeve = .74, .cuff = 0xe02828, .weave = matter::silk};
    hairBun(figure, {73, 15}, 15, 11, blackHair);
    trunk(figure, her, 128, drawn(together({curve("62,82 77,100 92,112"), curve("88,82 74,100")}), 0xe02828, 5));
    {
        const LargeHead head(figure, her.face, 1.08, .15);
        face(figure, her.face);
        partedHair(figure, her.face, blackHair);
        for (const double side : {-1., 1.}) bead(figure, her.face.centre + Point{side * 20.5, 14}, 3.4, 0xffc830);
        beadString(figure, "57,33 65,28 75,26.4 85,28 93,33", 2.4, {0xff5030, 0xffd860});
    }
    // The drum leans towards the player; its skin bears the army's flame.
    figure.add(matter::lacquer(4), blob("26,104 | 124,104 | 118,130 100,139 50,139 32,130 |"), down(104, 139, {0xf04830, 0x881010}));
    // Nine studs that follow the curved front of the drum: the one in the middle sits at 128, the
    // outer ones at about 123.4.
    for (double x = 33; x < 120; x += 10.5) figure.add(matter::cast(metal::gold), disc({x, 122 + (1 - std::pow((x - 75) / 48, 2)) * 6}, 2.8));
    figure.add(matter::cast(metal::gold), oval({75, 105}, 51, 18));
    // The flame is drawn upright and then pressed to half its height around the middle of the
    // skin. It shrinks from 82 to 124 down to 93 to 114, so it seems to lie flat on the drum.
    figure.add(matter::paper, oval({75, 104}, 46, 14.4), around({66, 100}, 52, {0xfffcf4, 0xf4dcb0}),
               painted(scaled(together({blob("75,82 84,98 88,112 75,124 62,112 66,98"), facet("75,80 79,92 71,92")}), {75, 104}, 1, .5), 0xd82818));
    for (const double side : {-1., 1.}) {
        // The two sticks take turns: one is up while the other is down, and each strikes four
        // times in a phase.
        const double up = side < 0 ? pulse(phase, 4) : 1 - pulse(phase, 4);
        const Point elbow{side * 2.8, 2.4}, wrist{side * (2.55 - .2 * up), 1.4 - .9 * up}, grip = gripOf(her, elbow, wrist);
        // At 0 the tip rests on the drum skin, 20 from its middle; at 1 it is high up and further
        // out. The wrist follows the same `up`, so the stick turns with the arm.
        const Point tip = between(Point{75 + side * 20, 100}, Point{75 + side * 33, 11}, up);
        figure.add(matter::wood, wire({grip, tip}, 4.4), 0xe8b060);
        figure.add(matter::cloth, disc(tip, 6), 0xd82820);
        raisedArm(figure, her, side, elbow, wrist, Palm::clenched);
    }
    figure.outline({0x2c1004, .95});
}

}  // namespace art::slot_brennark
