// Raiders at the rail of their ship, from the waist up.
#include "media/parts/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"
#include "media/parts/Fur.h"

namespace art::greeter {

namespace {

// What sets one raider apart from the others. `raider` turns it into an actor, but the shirt's
// colours aren't kept there, so the drawing functions take both.
struct Raider {
    Mood mood;
    Skull skull;
    Hue hair, shirt;
    double turn;
};

// One turn moves the whole pose: .2 also tilts the head by -.06 and drops the shoulder by .12.
Actor raider(const Raider& of) {
    return {.face = {.centre = {0, -176}, .size = 37, .skin = 0xf0b48c, .blush = 0xe85a3c, .iris = 0x2a8ac0, .eyeSize = 1.1, .man = true, .skull = of.skull,
                     .nose = Nose::broad, .mood = of.mood, .turn = of.turn},
            .hair = {of.hair, Haircut::cropped, .2}, .tilt = of.turn * -.3, .hips = {0, 3}, .shoulderDrop = of.turn * .6, .build = 1.18};
}

void torso(Figure& p, const Actor& who, const Raider& of) {
    body(p, who);
    p.add(matter::cloth, who.covering({{-.7, .02, corner}, {0, .16}, {.7, .02, corner}, {1, .1}}, 1.1, 1.06), across(who.at(-1, 0), who.at(1, 1), of.shirt),
          folds(who.at(0, -.2), 1, 160, 8, alpha(of.shirt.deep, .6), alpha(of.shirt.light, .4)));
    // The strap goes over the shirt but under the pelt, which hides its upper end.
    ribbon(p, {who.at(-.9, .2), who.at(0, .56), who.at(.96, .98)}, 13, 0x6a3414);
    for (double x = -1; x <= 1; x += .2)  // a pelt on the raider's shoulders
        for (const double y : {.08, .18})
            lock(p, {.root = who.at(x, y - .06), .tip = who.at(x * 1.12, y + .2 - x * x * .06), .halfWidth = 12, .rootColour = 0x6a4428,
                     .tipColour = 0xc89a68});
}

// Measures are shares of the head, placed through `onHead`, so everything follows the face's turn.
// Each layer covers the joins of the last: beard, horns, steel cap, brass band, nose guard,
// rivets. It draws at once and is meant to be called while `head` draws.
void helmetAndBeard(Figure& p, const Actor& who, const Raider& of, bool horned) {
    const auto at = [&](double x, double y) { return LinePoint(onHead(who.face, x, y)); };
    beard(p, who.face, of.hair, of.mood == Mood::plain ? .1 : .7);
    // The horns' roots lie within the cap's outline, so they must come before it.
    if (horned)
        for (const double side : {-1., 1.})
            p.add(matter::horn, strand({at(side * .9, -1), at(side * 1.6, -1.2), at(side * 1.7, -2)}, 25, 3), across(at(-1.6, -2), at(1.6, -1),
                    {0xffffff, 0xf0dcb0, 0x8a6440}));
    p.add(matter::cast(metal::steel), blob({{at(-1.12, -.48), corner}, at(0, -.72), {at(1.12, -.48), corner}, at(1.02, -1.2), at(.5, -1.7), at(-.5, -1.7),
                                            at(-1.02, -1.2)}));
    p.add(matter::cast(metal::brass), strand({at(-1.14, -.56), at(0, -.8), at(1.14, -.56)}, 12, 12));
    p.add(matter::cast(metal::brass), strand({at(0, -1.76), at(0, -.74), at(0, -.06)}, 13, 9));
    // The rivets follow the band's curve: -.72 near the middle, -.64 at .7.
    for (const double x : {-.7, -.35, .35, .7}) p.add(matter::cast(metal::brass), disc(at(x, -.72 + x * x * .16), 3.4));
}

}  // namespace

void raiderWithAxe(Figure& p) {
    const Raider of{Mood::shouting, Skull::square, {0xffb86a, 0xd8581c, 0x6a1c08}, {0xff9a8a, 0xc8242c, 0x5a0818}, .2};
    const Actor who = raider(of);
    torso(p, who, of);
    drawArm(p, who, {.side = -1, .hand = {-2.1, 2.6}, .grasp = Grasp::closed, .sleeve = .3, .cloth = of.shirt});
    const ArmPose up{.side = 1, .hand = {2.5, -1.6}, .grasp = Grasp::closed, .sleeve = .3, .cloth = of.shirt};
    // The axe is placed from the wrist of the same pose that is drawn later, so shaft and blades
    // follow the hand when `up` changes.
    const Point grip = handOf(who, up).wrist + Point{2, -22};
    p.add(matter::wood, wire({grip + Point{-18, 60}, grip + Point{20, -74}}, 11), 0xa8683c);
    p.add(matter::cast(metal::steel), moved(blob("6,-84 | 30,-96 60,-108 | 74,-76 62,-38 | 34,-56 16,-52 |"), grip));
    p.add(matter::cast(metal::steel), moved(blob("12,-86 | -8,-92 | -18,-70 | 4,-62 |"), grip));
    // After the axe, so that the fist closes over the shaft.
    drawArm(p, who, up);
    head(p, who, [&](cairo_t*) { helmetAndBeard(p, who, of, true); });
}

void raiderAtOar(Figure& p) {
    const Raider of{Mood::laughing, Skull::round, {0xfff0b0, 0xe0a83c, 0x7a4c14}, {0x8ac8ff, 0x2a60b8, 0x10285a}, .2};
    const Actor who = raider(of);
    torso(p, who, of);
    const ArmPose near{.side = 1, .hand = {1.6, 2.2}, .grasp = Grasp::closed, .sleeve = .3, .cloth = of.shirt}, far{.side = -1, .hand = {-.7, 2.1},
            .grasp = Grasp::closed, .sleeve = .3, .cloth = of.shirt, .length = .84};
    // The oar comes before both arms, so both fists lie over it. Its place is fixed, so it has to
    // be moved by hand if either arm's pose changes.
    p.add(matter::wood, wire({{-60, -58}, {170, 40}}, 13), 0xc88a50);
    drawArm(p, who, far);
    drawArm(p, who, near);
    head(p, who, [&](cairo_t*) { helmetAndBeard(p, who, of, false); });
}

void raiderWithHorn(Figure& p) {
    const Raider of{Mood::plain, Skull::slender, {0xb88a68, 0x5a3018, 0x200c08}, {0xb0e880, 0x3c8a2c, 0x143a14}, .25};
    Actor who = raider(of);
    // The closed eyes and the slight smile must be set before the first drawing, as each later
    // call reads `who`.
    who.face.closed = 1;
    who.face.smile = .1;
    torso(p, who, of);
    drawArm(p, who, {.side = -1, .hand = {-2.1, 2.6}, .grasp = Grasp::closed, .sleeve = .3, .cloth = of.shirt});
    head(p, who, [&](cairo_t*) {
        helmetAndBeard(p, who, of, true);
        // The horn starts at the lips as the turned head has them, so it stays at the mouth. It
        // widens along its way, and the gold rim sits on its last point.
        const Point lips = onHead(who.face, .3, .66);
        const Line horn{lips, lips + Point{24, 11}, lips + Point{52, -2}, lips + Point{70, -32}};
        p.add(matter::horn, strand(horn, 8, 34), across(lips, horn.back(), {0xfff4d8, 0xe0b878, 0x7a4a24}));
        p.add(matter::cast(metal::gold), oval(horn.back(), 18, 7, .5));
    });
    // This arm comes after the head, unlike those of the other raiders, because its hand must lie
    // over the horn.
    drawArm(p, who, {.side = 1, .hand = {2, .1}, .grasp = Grasp::closed, .sleeve = .3, .cloth = of.shirt, .length = .8});
}

}  // namespace art::greeter
