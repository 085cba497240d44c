// The figures that cheer beside the amount won: a salamander in a bottle, and a mandrake in a pot.
#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_mervalot/Symbols.h"

namespace art::slot_mervalot {

// The salamander stands in the neck of its bottle, and holds a drink.
static void freeSalamander(Figure& figure) {
    // One gradient in the figure's coordinates serves tail, trunk, arms and head, so they join
    // without a step in colour.
    const Paint hide = around({70, 70}, 230, {0xffb83c, 0xf8501c, 0xb01418, 0x780c18});
    // `spread` is the angle between two toes: .52 opens the hand to .78 radians at either side, .3
    // closes it to .45 for the hand at the phial. The disc at the first bone rounds off the
    // shoulder. The direction of the hand needs at least two bones.
    const auto arm = [&](const Line& bones, double spread) {
        std::vector<Shape> toes{strand(bones, 32, 20), disc(bones.front(), 16)};
        const Point hand = bones.back();
        for (const double toe : {-1.5, -.5, .5, 1.5}) {
            const Point tip = polar(hand, angleOf(bones[bones.size() - 2], hand) + toe * spread, 24);
            toes.push_back(wire({hand, tip}, 9));
            toes.push_back(disc(tip, 7));
        }
        figure.add(matter::wax, together(std::move(toes)), hide);
    };
    // This is the far side of the rim with the dark opening in it. The near side is added after
    // the body, and between the two the salamander appears to stand inside the neck.
    figure.add(matter::cast(metal::copper), oval({92, 240}, 46, 13));
    figure.mark(oval({92, 239}, 39, 9), 0x084828);
    // The tail goes before the trunk, which covers the place where it begins.
    figure.add(matter::wax, strand("70,250 28,244 6,208 22,176 42,184", 30, 5), hide);
    figure.add(matter::wax, blob("62,118 122,118 | 136,160 132,214 126,262 | 58,262 | 52,214 48,160"), hide,
               all({painted(blob("78,124 118,124 | 124,170 120,262 | 82,262 | 74,180"), 0xffd080),
                    drawn(rungs("98,130 100,262", 44, 40, 8), {0xc86818, .55}, 2.4),
                    painted(together({oval({60, 150}, 7, 9), oval({58, 180}, 6, 8), oval({62, 210}, 7, 9)}), 0xffe848)}));
    arm({{60, 156}, {22, 146}, {20, 100}}, .52);
    // The phial lies between the two arms in order: the raised arm is already there, and the other
    // is added later so that its toes close in front of the glass.
    phial(figure, {158, 132}, 66, 0xff58c8, 1);
    // The head is one shape made of the skull and two bulges. The eyes are set on the bulges, so a
    // change to one needs the same change to the other.
    figure.add(matter::wax, together({oval({88, 88}, 56, 37, -.1), disc({60, 56}, 23), disc({112, 50}, 24)}), hide,
               all({painted(oval({96, 110}, 50, 22, -.1), 0xffc868),
                    painted(together({disc({42, 80}, 6), disc({52, 97}, 4), disc({86, 54}, 4)}), 0xffe848)}));
    livelyEye(figure, {61, 53}, 17, 0xe8a010, 0xff7828, {.3, .1}, .08);
    livelyEye(figure, {113, 48}, 18.5, 0xe8a010, 0xff7828, {.3, .1}, .08);
    laughingMouth(figure, {94, 88}, 38, .75, -.1);
    figure.mark(together({disc({84, 78}, 2.2), disc({98, 76}, 2.2)}), 0x781010);
    arm({{128, 164}, {160, 176}, {158, 138}}, .3);
    // The bottle of green glass, whose rim runs around the salamander.
    const Shape bottle = together({blob("48,240 | 92,252 136,240 | 134,284 | 50,284 |"), oval({92, 326}, 100, 56)});
    // The opacity rises from .5 at the neck to .95 at the bottom, so the hips still show through
    // the upper glass.
    figure.add(matter::glass, bottle, down(236, 340, {{0, {0xb0ffc8, .5}}, {.4, {0x48e068, .82}}, {1, {0x0c8050, .95}}}));
    // The near half of the rim. It runs from x 47 to 137 and sags from y 240 to 252, and so
    // follows the lower half of the copper oval behind the body, which is 46 by 13 around y 240.
    // Move both together.
    figure.add(matter::cast(metal::copper), wire("47,240 68,249 92,252 116,249 137,240", 11));
    figure.mark(drawn(arc({92, 326}, 82, 3.5, 4.2), {0xffffff, .8}, 7));
    for (const Point at : Line("160,216 14,130 170,66")) bubble(figure, at, 8, 0xe8ffb0);
}

// The mandrake looks out of his pot and laughs.
static void gladMandrake(Figure& figure) {
    const Paint root = around({70, 130}, 150, {0xffecc0, 0xe0a864, 0x9c6430});
    // Pairs from the outside inwards, so the middle leaves cover the others; the factor on the
    // angle bends the two sides in opposite directions.
    for (const double angle : {-1.25, 1.2, -.75, .7, -.25, .3})
        greenLeaf(figure, {84, 100}, Point{84, 100} + dial(angle, 84 - 10 * std::abs(angle)), 17, {0x187828, 0xb8f858}, -angle * 6);
    for (const Point berry : Line("50,52 116,46 84,30")) figure.add(matter::lacquered, disc(berry, 9), 0xe050f8);
    const auto arm = [&](const Line& bones, double lean) {
        std::vector<Shape> twigs{strand(bones, 22, 10)};
        for (const double spread : {-.7, -.1, .5}) twigs.push_back(strand({bones.back(), polar(bones.back(), -pi / 2 + lean + spread, 30)}, 8, 3));
        figure.add(matter::wood, together(std::move(twigs)), root, drawn(rungs(bones, 20, 10, 9), {0x805020, .5}, 1.6));
    };
    // This arm precedes the trunk, which hides its shoulder. The other one follows after the face
    // and lies in front of the belly.
    arm({{46, 200}, {14, 186}, {20, 138}}, -.1);
    figure.add(matter::wood, blob("84,94 122,106 138,146 128,190 122,270 | 46,270 | 40,190 30,146 46,106"), root,
               drawn(together({curve("50,116 84,108 118,116"), curve("44,204 70,210"), curve("122,212 100,220"), curve("48,232 66,234")}), {0x805020, .55},
                     2.4));
    // Cheeks and eyes are set out from the middle of the face at x 84, the cheeks at 51 and 117.
    // The eyes are only arches with their peak upwards, shut with laughter.
    for (const double side : {-1., 1.}) {
        figure.smudge(oval({84 + side * 33, 164}, 11, 8), {0xff5038, .55}, 3);
        figure.mark(drawn(curve({{84 + side * 11, 146}, {84 + side * 22, 132}, {84 + side * 34, 146}}), 0x3c1c0c, 5));
    }
    laughingMouth(figure, {84, 164}, 25, 1);
    arm({{124, 190}, {160, 214}, {128, 226}}, -1.5);  // he holds his belly
    figure.add(matter::wax, facet("34,262 134,262 124,340 44,340"), along({30, 0}, {134, 0}, {0xc088ff, 0x8040d8, 0x3c1480}),
               painted(crescent({84, 300}, 17, -.6, .5), 0xffe060));
    // The rim overlaps both the pot's top edge and the end of the root, so the root seems to stand
    // in the pot. The earth has to come after it.
    figure.add(matter::lacquer(5), plate(22, 246, 124, 24, 7), 0xb070f8);
    figure.add(matter::stone, together({oval({50, 247}, 13, 6), oval({80, 245}, 18, 7), oval({118, 247}, 14, 6)}), 0x5c3418);
}

// `cheering` takes the plain drawing functions. The mandrake is drawn around x 84 and mirrored
// about x 150, which brings him to 216, on the far side of the salamander; the tilt of his arms is
// reversed with him.
void setCheeringFigures(SlotLook& look) {
    look.winner = cheering(freeSalamander);
    look.companion = mirrored(cheering(gladMandrake), 150);
}

}  // namespace art::slot_mervalot
