// The camel has heard the sum, and its master has opened the chest.
#include "media/parts/Strides.h"
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Coins.h"
#include "media/parts/Faces.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Treasure.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_pastrevo/Symbols.h"

namespace art::slot_pastrevo {

void rejoicingGuide(Figure& figure) {
    constexpr Hue coat{0x70f0d0, 0x10a088, 0x04483c}, linen{0xffffff, 0xf0e0c0, 0xa88858}, leather{0xe0a060, 0x8c4820, 0x40180c}, dark{0x8c6050, 0x3c2820, 0x180c08};
    const Actor him{.face = {.centre = {214, 108}, .size = 25, .skin = 0xd09058, .blush = 0xe06838, .iris = 0x6c3c14, .eyeSize = .84, .man = true,
                             .skull = Skull::slender, .nose = Nose::hooked, .brows = 1.4, .mood = Mood::laughing, .turn = -.34, .nod = -.08},
                    .hips = {.1, 4.4}, .build = 1.28};
    const double u = him.u();
    // `at` measures from the neck and `on` from the centre of the face, both in units of `u`;
    // clothes hang on the first, headgear on the second.
    const auto at = [&](double x, double y, bool sharp = false) { return Node(him.neck() + Point{x, y} * u, sharp); };
    const auto on = [&](double x, double y) { return him.face.centre + Point{x, y} * u; };
    // The leg on side 1 is drawn first, so the other overlaps it where they meet. The toes mirror
    // each other, .2 against pi - .2.
    for (const double side : {1., -1.}) stride(figure, him, {.side = side, .ankle = {side * .9, 12.4}, .toes = side > 0 ? .2 : pi - .2, .width = 1.7}, linen, leather);
    // The pose has a name because it is needed twice: to draw the arm, and later to find the hand
    // from which the coins fly.
    const Reach throws{.side = -1, .hand = {-2.7, -2.3}, .sleeve = .9, .flare = 1.4, .cloth = coat, .cuff = 0xffc838};
    // This arm comes before the coat, which then covers its shoulder.
    reach(figure, him, throws);
    neck(figure, him.face, him.at(0, .1).y, u);
    // The linen front and its golden edges are painted inside the coat and share their corner
    // points, so a change to one needs the same change to the other.
    clothe(figure, him.torso(), matter::cloth, him.covering(toTheThroat, 1, 1.04, {at(1.9, 6.4), at(2.2, 9.6, true), at(0, 9.8), at(-2.2, 9.6, true), at(-1.9, 6.4)}),
               coat.body, [&](cairo_t* c) {
        painted(blob({{him.at(-.36, -.1), corner}, {him.at(.36, -.1), corner}, him.at(.3, 1), {at(.7, 10), corner}, {at(-.7, 10), corner}, him.at(-.3, 1)}), linen.body)(c);
        for (const double side : {-1., 1.}) drawn(curve({him.at(side * .36, -.1), him.at(side * .3, 1), at(side * .7, 10)}), 0xffc838, u * .2)(c);
    });
    figure.add(matter::silk, wire({him.at(-1, .84), him.at(0, .9), him.at(1, .84)}, u * .56), 0xe03048,
               drawn(curve({him.at(-1, .86), him.at(0, .92), him.at(1, .86)}), {0x780c20, .5}, u * .1));
    figure.add(matter::cloth, strand({on(.9, -1.2), on(1.5, 0), on(1.3, 1.7)}, u * .6, u * .44), 0xf0e4cc);
    face(figure, him.face);
    trimmedBeard(figure, him.face, dark);
    figure.add(matter::cloth, oval(on(0, -1.3), u * 1.2, u * .72), 0xe8dcc0);
    // Counting down paints the highest fold first and lets each lower one overlap it. Both sides
    // run .13 past the middle, so they cross and leave no gap.
    for (int i = 2; i >= 0; i--)
        for (const double side : {-1., 1.})
            figure.add(matter::cloth, strand({on(side * (1.28 - i * .08), -.74 - i * .38), on(side * .76, -1.14 - i * .3), on(-side * .13, -1.3 - i * .26)}, u * .56, u * .38),
                       0xfff8e8);
    cabochon(figure, on(-.05, -1.4), u * .25, u * .3, 0xe82848, metal::gold);
    feather(figure, {on(-.05, -1.66), on(.7, -2.9), u * .26, 0x18a888, 0xc0fff0, 6});
    // Drawn this late, the arm lies over the coat and the beard.
    reach(figure, him, {.side = 1, .hand = {.4, 2}, .sleeve = .9, .flare = 1.4, .cloth = coat, .cuff = 0xffc838, .thumb = 1});  // on his heart
    const Point hand = gripOf(him, throws);
    // The offsets start at the hand, and a negative y is upwards, so the coins fly 24 to 66 units
    // above it. The first entry spells out its type, and the others take it from there.
    for (const auto& [way, lean] : {std::pair{Point{-6, -24}, .4}, {{14, -40}, .9}, {{-22, -46}, 1.3}, {{2, -66}, .6}})
        figure.stamp([=](cairo_t* c) { starCoin(c, hand + way, 11, {lean, lean * 2, lean}); });
}

void cheer(SlotLook& look) {
    look.winner = cheering(laughingCamel, 0x34180c);
    look.companion = cheering(rejoicingGuide, 0x28140c);
}

}  // namespace art::slot_pastrevo
