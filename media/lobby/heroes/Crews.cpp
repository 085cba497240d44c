// Who steers: raiders at the rail of their ship and the drivers of two trains, all from the waist up.
#include "media/lobby/heroes/Actor.h"
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Fur.h"

namespace art::greeter {

namespace {

// Holds just what differs between the two raiders; raider supplies the common build, skin and
// nose.
struct Raider {
    Mood mood;
    Skull skull;
    Hue hair, shirt;
    double turn;
};

// Tilt and shoulders are derived from the turn, so a raider moves as one: a turn of .3 gives a
// tilt of -.09 and shoulders of .18.
Actor raider(const Raider& of) {
    return {.face = {.centre = {0, -176}, .size = 37, .skin = 0xf0b48c, .blush = 0xe85a3c, .iris = 0x2a8ac0, .eyeSize = 1.1, .man = true, .skull = of.skull,
                     .nose = Nose::broad, .mood = of.mood, .turn = of.turn},
            .hair = {of.hair, Cut::cropped, .2}, .tilt = of.turn * -.3, .hips = {0, 3}, .shoulders = of.turn * .6, .build = 1.18};
}

// Dresses the body from the inside out: shirt, strap, then pelt. Callers add the arms and head
// afterwards, so those lie over the pelt.
void torso(Figure& p, const Actor& who, const Raider& of) {
    body(p, who);
    p.add(matter::cloth, who.covering({{-.7, .02, corner}, {0, .16}, {.7, .02, corner}, {1, .1}}, 1.1, 1.06), across(who.at(-1, 0), who.at(1, 1), of.shirt),
          folds(who.at(0, -.2), 1, 160, 8, alpha(of.shirt.deep, .6), alpha(of.shirt.light, .4)));
    ribbon(p, {who.at(-.9, .2), who.at(0, .56), who.at(.96, .98)}, 13, 0x6a3414);
    // Tips sit at 1.12 times the root's x, so the tufts spread outwards. The square of x shortens
    // the outer ones: a tip hangs .2 below y in the middle but .14 at the shoulders.
    for (double x = -1; x <= 1; x += .2)  // a pelt on his shoulders
        for (const double y : {.08, .18})
            lock(p, {.root = who.at(x, y - .06), .tip = who.at(x * 1.12, y + .2 - x * x * .06), .halfWidth = 12, .rootColour = 0x6a4428,
                     .tipColour = 0xc89a68});
}

// Must be called after head, because the beard, mouth and helmet are laid over the finished face.
// Positions go through onHead and so keep to the face's turn and tilt.
void helmetAndBeard(Figure& p, const Actor& who, const Raider& of) {
    const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
    // Four locks a side work inwards from the cheek to the chin, the later ones on top. Roots go
    // from x 1.04, y .1 to x .32, y .82, and tips drop from 1.8 to 2.22, which makes the beard
    // longest in the middle.
    for (const double side : {-1., 1.})
        for (int i = 0; i < 4; ++i)
            tail(p, {at(side * (1.04 - i * .24), .1 + i * .24), at(side * (1.04 - i * .28), 1 + i * .08), at(side * (.7 - i * .2), 1.8 + i * .14)}, 25, 5,
                 of.hair);
    for (const double side : {-1., 1.}) tail(p, {at(side * .03, .44), at(side * .44, .52), at(side * .9, .5), at(side * 1.06, .8)}, 15, 4, of.hair);
    // Both raiders get this open mouth, whatever mood their face was given. It comes after the
    // moustache, so the lip is not covered.
    laugh(p, {.lip = {at(-.36, .58), at(0, .64), at(.36, .56)}, .depth = 21, .teeth = .24});
    // The horns go in before the helmet, whose steel then covers their roots at x .9.
    for (const double side : {-1., 1.})
        p.add(matter::horn, strand({at(side * .9, -1), at(side * 1.6, -1.2), at(side * 1.7, -2)}, 25, 3),
              across(at(-1.6, -2), at(1.6, -1), {0xffffff, 0xf0dcb0, 0x8a6440}));
    p.add(matter::cast(metal::steel), blob({{at(-1.12, -.48), corner}, at(0, -.72), {at(1.12, -.48), corner}, at(1.02, -1.2), at(.5, -1.7), at(-.5, -1.7),
                                            at(-1.02, -1.2)}));
    p.add(matter::cast(metal::brass), strand({at(-1.14, -.56), at(0, -.8), at(1.14, -.56)}, 12, 12));
    p.add(matter::cast(metal::brass), strand({at(0, -1.76), at(0, -.74), at(0, -.06)}, 13, 9));
    // The rivets follow the bend of the brow band: the square of x lowers the outer pair to about
    // -.64, against -.7 for the inner. There is none at x = 0, where the nose guard runs.
    for (const double x : {-.7, -.35, .35, .7}) p.add(matter::cast(metal::brass), disc(at(x, -.72 + x * x * .16), 3.4));
}

}  // namespace

// The axe has to be placed before the hand that holds it is drawn. handOf works out the wrist from
// the same Reach that is later passed to reach, so changing the pose moves arm and axe together.
void raiderWithAxe(Figure& p) {
    const Raider of{Mood::shouting, Skull::square, {0xffb86a, 0xd8581c, 0x6a1c08}, {0xff9a8a, 0xc8242c, 0x5a0818}, .3};
    const Actor who = raider(of);
    torso(p, who, of);
    reach(p, who, {.side = -1, .hand = {-2.1, 2.6}, .grasp = Grasp::closed, .sleeve = .3, .cloth = of.shirt});
    const Reach up{.side = 1, .hand = {2.5, -1.6}, .grasp = Grasp::closed, .sleeve = .3, .cloth = of.shirt};
    const Point grip = handOf(who, up).wrist + Point{2, -22};
    // The shaft runs aslant and passes about 1 left of grip at its height, so it goes through the
    // fist. Both parts of the axe head are given relative to grip too.
    p.add(matter::wood, wire({grip + Point{-18, 60}, grip + Point{20, -74}}, 11), 0xa8683c);
    p.add(matter::cast(metal::steel), moved(blob("6,-84 | 30,-96 60,-108 | 74,-76 62,-38 | 34,-56 16,-52 |"), grip));
    p.add(matter::cast(metal::steel), moved(blob("12,-86 | -8,-92 | -18,-70 | 4,-62 |"), grip));
    // Drawn after the axe so that the fingers close over the shaft.
    reach(p, who, up);
    head(p, who);
    helmetAndBeard(p, who, of);
}

// One hand lies on the prow to his right.
void raiderAtBow(Figure& p) {
    const Raider of{Mood::sly, Skull::square, {0xffb86a, 0xd8581c, 0x6a1c08}, {0x8ac8ff, 0x2a60b8, 0x10285a}, .35};
    const Actor who = raider(of);
    torso(p, who, of);
    reach(p, who, {.side = -1, .hand = {-2.1, 2.6}, .grasp = Grasp::closed, .sleeve = .3, .cloth = of.shirt});
    // Leaves grasp at its default, unlike the other hand, which is a fist.
    reach(p, who, {.side = 1, .hand = {2.3, .4}, .turn = -.3, .sleeve = .3, .cloth = of.shirt});
    head(p, who);
    helmetAndBeard(p, who, of);
}

void blueDriver(Figure& p) {
    constexpr Hue coat{0x8ac8ff, 0x1c5ad8, 0x0c1c6a};
    const Actor who{.face = {.centre = {0, -190}, .size = 38, .skin = 0xf0b890, .iris = 0x3a6a2a, .eyeSize = 1.1, .smile = .9, .man = true,
                             .skull = Skull::square, .nose = Nose::hooked, .turn = .35, .nod = -.1},
                    .hair = {hairHue::brown, Cut::cropped, .3}, .tilt = .14, .hips = {0, 3}, .shoulders = .2, .build = 1.05};
    // Coat, buttons, collar and tie are stacked in that order over the body; the collar covers the
    // coat's neckline and the tie covers the gap between the collar's points.
    body(p, who);
    p.add(matter::cloth, who.covering({{-.46, -.04, corner}, {0, .14, corner}, {.46, -.04, corner}, {.9, .05}}, 1.1, 1.05),
          across(who.at(-1, 0), who.at(1, 1), coat), drawn(curve({who.at(0, .14), who.at(0, 1.1)}), alpha(coat.deep, .8), 3));
    for (const double side : {-1., 1.})
        for (const double y : {.36, .56, .76}) p.add(matter::cast(metal::gold), disc(who.at(side * .3, y), 5));
    for (const double side : {-1., 1.})
        p.add(matter::silk, blob({{who.at(side * .06, .2), corner}, {who.at(side * .44, -.06), corner}, {who.at(side * .6, .16), corner}}), white);
    p.add(matter::silk, blob({{who.at(-.08, .12), corner}, {who.at(.08, .12), corner}, {who.at(.12, .5), corner}, {who.at(0, .6), corner},
                              {who.at(-.12, .5), corner}}), 0xffc82a);
    // Draws the cap at any place and lean. Each shape is turned about its own origin first and
    // moved second; the other way round, the lean would swing the cap away from at. The cloth's
    // gradient follows the position but not the lean.
    const auto cap = [&](Point at, double lean) {
        const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, lean), at); };
        p.add(matter::cloth, laid(blob("-38,4 | -50,-26 -30,-42 30,-42 50,-26 | 38,4 | 0,10")), across(at - Point{40, 40}, at + Point{40, 0}, coat));
        p.add(matter::silk, laid(blob("-39,6 | -40,-8 0,-2 40,-8 | 39,6 | 0,12")), 0xffc82a);
        p.add(matter::wax, laid(blob("-40,4 | 0,10 40,4 | 34,20 0,26 -34,20")), 0x14182c);
        p.add(matter::cast(metal::gold), laid(star({0, -20}, 5, 11, 5)));
    };
    reach(p, who, {.side = 1, .hand = {2.2, 2.5}, .turn = .2, .sleeve = .92, .cloth = coat, .cuff = white});
    head(p, who);
    const Reach up{.side = -1, .hand = {-2.6, -2}, .grasp = Grasp::closed, .sleeve = .92, .cloth = coat,
                   .cuff = white};
    // He holds the cap up in his hand, so it is placed from the raised wrist and painted before
    // that arm, whose fingers then lie over it.
    cap(handOf(who, up).wrist + Point{-10, -40}, -.4);
    reach(p, who, up);
}

// She lets the express pass, her lamp raised; its wind takes hair and coat.
void signalWoman(Figure& p) {
    // The wind blows towards positive x. Hair, far skirt, coat hem and scarf each have their own
    // points for this, so a change of direction touches all four.
    constexpr Hue coat{0xff9a8a, 0xd8202c, 0x5a0820}, boots{0x8a8ab0, 0x2a2440, 0x0a0818};
    Actor who{.face = {.centre = {0, -288}, .size = 31, .skin = 0xb87848, .lips = 0xd82440, .iris = 0x4a2410, .eyeSize = 1.3, .smile = .8,
            .skull = Skull::heart,
                       .nose = Nose::snub, .turn = -.3, .nod = -.1},
              .hair = {hairHue::black, Cut::bun, -.3}, .tilt = -.16, .hips = {.5, 3.7}, .shoulders = .25, .belly = -.3};
    // Added first, so the loose hair streams behind everything else. Roots are 10 apart and tips
    // 22, which fans the five locks out.
    for (int i = 0; i < 5; ++i)
        tail(p, {{8, -318. + i * 10}, {48, -322. + i * 14}, {80. + i * 3, -300. + i * 16}, {122. - i * 5, -314. + i * 22}}, 30, 3, hairHue::black);
    // The legs are centred on x = 12 rather than 0, with ankles at -5 and 29. Boot and shoe repeat
    // the same ankle point and must stay equal to join up.
    for (const double side : {-1., 1.}) {
        p.add(matter::wax, leg(who.at(side * .4, 1), {side * 15 + 16, -80}, {side * 17 + 12, -16}, 44), across({-10, -100}, {50, 0}, boots));
        shoe(p, {side * 17 + 12, -16}, side < 0 ? pi - .3 : .2, 36, boots);
    }
    p.add(matter::cloth, blob({{who.at(0, .8), corner}, {96, -130}, {150, -118}, {168, -84, corner}, {120, -66}, {80, -74}, {30, -84, corner}}),
          across({20, -140}, {160, -60}, {0xff7a6a, 0x9a1420, 0x3a0618}));  // the far skirt of her coat
    body(p, who);
    // The second list is the hem, which reaches out to x = 134 on the windward-blown side and
    // stops at -22 on the other.
    p.add(matter::cloth, who.covering({{-.46, -.04, corner}, {0, .1, corner}, {.46, -.04, corner}, {.9, .05}}, 1.1, 1.08,
                                      {{58, -112}, {104, -76}, {134, -40, corner}, {84, -40}, {30, -58}, {-12, -54, corner}, {-22, -90}}),
          across(who.at(-1, 0), {90, -50}, coat), [&](cairo_t* c) {
        drawn(curve({who.at(0, .1), who.at(.04, .7), {16, -56}}), alpha(coat.deep, .8), 3.6)(c);
        folds(who.at(0, .5), .8, 220, 8, alpha(coat.deep, .6), {0xffffff, .25})(c);
    });
    for (const double y : {.28, .5, .72}) p.add(matter::cast(metal::gold), disc(who.at(.22, y), 4.6));
    p.add(matter::wax, strand({who.at(-1.08, .68), who.at(0, .74), who.at(1.08, .68)}, 11, 11), 0x2a1828);
    p.add(matter::silk, blob({who.at(-.5, -.06), who.at(.5, -.06), who.at(.4, .12), who.at(-.4, .12)}), 0xffd84a);
    ribbon(p, {who.at(.3, .04), who.at(1.3, .02), {70, -218}, {112, -236}}, 13, 0xffd84a);
    reach(p, who, {.side = 1, .hand = {2.4, 2.3}, .turn = .3, .sleeve = .9, .cloth = coat, .cuff = white});
    // The cap is added from within head, in head coordinates, so it goes with the turn and tilt of
    // the face.
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        p.add(matter::cloth, blob({{at(-1.1, -.56), corner}, at(-1.36, -1.3), at(-.7, -1.7), at(.7, -1.7), at(1.36, -1.3), {at(1.1, -.56), corner}, at(0,
                -.72)}),
              across(at(-1, -1.7), at(1.1, -.6), coat));
        p.add(matter::wax, blob({{at(-1.16, -.5), corner}, at(0, -.8), {at(1.1, -.6), corner}, at(.4, -.44), at(-.6, -.24)}), 0x1c1428);
        p.add(matter::cast(metal::gold), star(at(-.1, -1.2), 5, 10, 4.6));
    });
    const Reach up{.side = -1, .hand = {-2.3, -2}, .grasp = Grasp::closed, .sleeve = .9, .cloth = coat, .cuff = white};
    // The lamp hangs from the raised wrist, and all its parts are measured from this one point.
    // The order matters: glow, iron case, bright lens on the case, and the arm last so that the
    // hand is in front.
    const Point lamp = handOf(who, up).wrist + Point{-6, -52};
    p.lamp(lamp, 90, {0x6aff9a, .7});
    p.add(matter::cast(metal::iron), plate(lamp.x - 16, lamp.y - 22, 32, 46, 7), 0x6a6a8a);
    p.add(matter::cast(metal::iron), ring(lamp + Point{0, 30}, 11, 7), 0x6a6a8a);
    // The lens has a radius of 13 in a case 32 wide, which leaves a rim of 3 at either side.
    p.mark(disc(lamp, 13), around(lamp, 14, {0xffffff, 0xb0ffc0, 0x1cd85a}));
    reach(p, who, up);
}

}  // namespace art::greeter
