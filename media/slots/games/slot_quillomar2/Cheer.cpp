/*
 * Paints a diver who lifts a pearl, and gives her and an octopus to the game's look as the figures
 * that cheer. The diver is built on one Actor, whose measure u and points at(...) place the suit,
 * straps and hands, so that they move together when the body changes. Her head is a separate
 * drawing in a larger measure, which zoomed shrinks onto the shoulders. Paint goes on from back to
 * front, so the order of the calls decides what covers what.
 */
#include "media/parts/Strides.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Fittings.h"
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_quillomar2/Symbols.h"

namespace art::slot_quillomar2 {

// The discs, ring and bolts follow her.centre, but the locks, the collar and its rivets have fixed
// places that fit a centre of (86, 130). A caller should keep that centre and move the whole
// helmet by its view or by zoomed.
void helmet(Figure& figure, const Face& her) {
    figure.add(matter::cast(metal::copper), disc(her.centre, 62));
    figure.mark(disc(her.centre, 47), around(her.centre, 47, {0x9ce8ff, 0x2878b8}));
    // The clip is 1 smaller than the window, so hair and face cannot spill over the rim.
    figure.mark(clipped(disc(her.centre, 46), [&](cairo_t* c) {
        Figure inside(c, Area{20, 60, 140, 150});
        // The locks fan out from the middle one: i = 3 rises straight from x 86 to y 78, while i =
        // 0 runs from x 65 out to (29, 117).
        for (int i = 0; i < 7; i++)  // her locks float
            lock(inside, {{86. + (i - 3) * 7, 104}, {86. + (i - 3) * 19, 78. + std::abs(i - 3) * 13}, 13, (i - 3) * -4., 0x9c3010, 0xffa050});
        face(inside, her);
        partedHair(inside, her, {0xffa050, 0xc04c18, 0x6c2008}, .3);
        place(c, inside.canvas);
    }));
    figure.mark(drawn(arc(her.centre, 38, 3.5, 4.4), {0xffffff, .75}, 7));
    ring(figure, her.centre, 52, 10, metal::gold);
    for (int i = 0; i < 10; i++) rivet(figure, her.centre + dial(i * pi / 5 + .3, 52), 4, metal::copper);
    for (const double side : {-1., 1.}) figure.add(matter::forged(metal::gold, 4), oval(her.centre + Point{side * 63, 0}, 9, 17));
    figure.add(matter::forged(metal::copper, 6), blob("30,196 | 58,184 86,180 114,184 142,196 | 134,222 86,230 38,222 |"));
    for (const double x : {48., 74., 98., 124.}) rivet(figure, {x, 206}, 6, metal::gold);
}

// She has found the one.
void cheekyDiver(Figure& figure) {
    constexpr Hue suit{0xffd080, 0xd88830, 0x6c3408}, lead{0xe0b088, 0xa05c30, 0x48200c};
    const Face her{.centre = {86, 130}, .size = 41, .skin = 0xf8bc8c, .blush = 0xff6848, .lips = 0xd02840, .iris = 0x18a0b8, .lidColour = 0xd89070,
                   .eyeSize = .82, .smile = 1, .skull = Skull::slender, .nose = Nose::straight, .eyes = EyeCut::almond,
                   .chin = .1, .brows = 1.4, .mood = Mood::laughing, .turn = .3};
    constexpr double inside = .76;  // of her helmet's own measure
    const Actor body{.face = {.centre = {84, 112}, .size = 24, .skin = 0xe84838, .man = true, .turn = 0}, .hips = {-.1, 4.5}, .build = 1.3};
    const double u = body.u();
    // The second angle mirrors the first, so the feet point away from each other.
    for (const double side : {1., -1.}) stride(figure, body, {.side = side, .ankle = {side * .95, 12.2}, .toes = side > 0 ? .2 : pi - .2, .width = 1.9}, suit, lead);
    clothe(figure, body.torso(), matter::cloth, body.covering(toTheThroat, 1.12, 1.04), suit.body,
               folds(body.at(0, .2), 1, u * 6, 7, alpha(suit.deep, .4), alpha(suit.light, .4)));
    figure.add(matter::hide, wire({body.at(-1, .84), body.at(0, .9), body.at(1, .84)}, u * .4), 0x8c4820);
    for (const double x : {-.7, .7}) figure.add(matter::forged(metal::copper, 3), plate(body.at(x, .88).x - u * .36, body.at(x, .88).y - u * .3, u * .72, u * .8, 3));
    figure.add(matter::cast(metal::gold), ring(body.at(0, .89), u * .36, u * .2));
    reach(figure, body, {.side = -1, .hand = {-1.6, 3.7}, .sleeve = .9, .flare = 1.2, .cloth = suit, .cuff = 0xffd050, .thumb = -1});
    // This brings (86, 130) to (84, 100) at .76 of the size, so the shell's radius of 62 becomes
    // about 47. The inner figure hides the outer one on purpose: helmet must draw on the scaled
    // one.
    zoomed(figure, her.centre, body.face.centre - Point{0, 12}, inside, [&](Figure& figure) { helmet(figure, her); });
    const Reach lifts{.side = 1, .hand = {2.9, -.4}, .grasp = Grasp::closed, .sleeve = .9, .flare = 1.2, .cloth = suit, .cuff = 0xffd050};
    // The pearl's place comes from the same pose that draws the arm below, so a change to the pose
    // moves both. The arm comes after the pearl to let the fingers close over it.
    const Point found = gripOf(body, lifts) - Point{0, 26};
    pearl(figure, found, 19, 0xfff0f4);
    figure.lamp(found, 38, {0xffffff, .7});
    reach(figure, body, lifts);
    for (const auto& [at, size] : {std::pair{Point{122, 62}, 8.}, {{134, 42}, 6.}, {{126, 26}, 4.}}) bubble(figure, at, size);
}

void cheer(SlotLook& look) {
    look.winner = cheering(cheekyDiver, 0x28100a);
    look.companion = cheering(octopusWithPearls, 0x38042c);
}

}  // namespace art::slot_quillomar2
