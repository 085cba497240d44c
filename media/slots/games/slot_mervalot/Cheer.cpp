// What was kept in glass and clay is free, and as glad as whoever has won.
#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_mervalot/Symbols.h"

namespace art::slot_mervalot {

// The order of the parts is their depth: splashes, far arm, trunk, phial and head come first, then
// the bottle over the lower body, and last the near arm, which must lie in front of the bottle's
// rim.
static void freeSalamander(Figure& figure) {
    const Colour brew = 0x58f060;
    for (int i = 0; i < 13; i++) {  // it takes the brew with it
        // The sine makes the 13 jets uneven without a random generator: jet 0 reaches 74, jet 1
        // about 99, and none passes 108. The middle point of a jet takes only .8 of its angle, so
        // the outer jets bend outwards.
        const double angle = -1.5 + i * .25, reach = 74 + 34 * std::abs(std::sin(i * 2.3));
        const Point tip = Point{96, 214} + dial(angle, reach);
        figure.add(matter::glass, together({strand({{96, 218}, Point{96, 214} + dial(angle * .8, reach * .6), tip}, 17, 5), disc(tip, 7 - i % 3)}),
                   along({96, 218}, tip, {{0, 0x28b048}, {1, mix(brew, white, .5)}}));
    }
    figure.add(matter::wood, turned(facet("16,22 40,22 36,48 20,48"), {28, 34}, -.6), 0xc88848, painted(plate(10, 26, 40, 6), 0x8a5020));
    figure.mark(drawn(together({curve("36,58 48,74"), curve("24,62 30,80")}), {0xe8ffc0, .8}, 3));
    // The gradient is fixed to the figure's coordinates and not to the single shape. Arms, trunk
    // and head share it, so the colour runs on across their joints.
    const Paint hide = around({70, 70}, 210, {0xffb83c, 0xf8501c, 0xb01418, 0x780c18});
    const Line spine{{104, 290}, {58, 234}, {58, 172}, {88, 104}};
    std::vector<Shape> blotches;
    // The height serves as the angle, in radians, which turns each blotch differently from the one
    // before.
    for (const Point at : placesAlong({{92, 280}, {42, 232}, {42, 174}, {64, 128}}, 24)) blotches.push_back(oval(at, 8, 10, at.y * .1));
    // The last bone is the hand, and the toes fan out around the direction from the bone before
    // it. `bones` therefore needs at least two points. Limb and toes are joined into one shape, so
    // they are painted as a single piece.
    const auto arm = [&](const Line& bones) {
        std::vector<Shape> toes{strand(bones, 25, 15)};
        const Point hand = bones.back();
        const double way = angleOf(bones[bones.size() - 2], hand);
        for (const double spread : {-.9, -.3, .3, .9}) {
            const Point tip = polar(hand, way + spread, 18);
            toes.push_back(wire({hand, tip}, 7));
            toes.push_back(disc(tip, 5.6));
        }
        figure.add(matter::wax, together(std::move(toes)), hide);
    };
    arm({{98, 164}, {140, 158}, {146, 124}});
    figure.add(matter::wax, strand(spine, 40, 54), hide,
               all({painted(together(blotches), 0xffe848), drawn(curve({{118, 290}, {78, 232}, {78, 172}, {106, 110}}), 0xffd888, 20),
                    drawn(rungs({{118, 290}, {78, 232}, {78, 172}, {106, 110}}, 20, 20, 12), {0xc86818, .5}, 1.6)}));
    // The phial stands at the hand of the far arm and is added after it, so it covers the palm.
    phial(figure, {150, 122}, 62, 0xff58c8, 1);  // it drinks to whoever has won
    figure.add(matter::wax, together({oval({84, 88}, 52, 34, -.12), disc({58, 58}, 21), disc({108, 52}, 22)}), hide,
               all({painted(oval({92, 108}, 46, 20, -.12), 0xffc868), painted(together({disc({40, 82}, 6), disc({50, 98}, 4), disc({82, 56}, 4)}), 0xffe848)}));
    livelyEye(figure, {59, 55}, 15.5, 0xe8a010, 0xff7828, {.3, .1}, .08);
    livelyEye(figure, {109, 50}, 17, 0xe8a010, 0xff7828, {.3, .1}, .08);
    laughingMouth(figure, {90, 88}, 35, .75, -.12);
    figure.mark(drawn(curve("116,76 128,71"), {0x781010, .7}, 2));
    // Its neck has burst the stopper, the bottle is still green within.
    const Shape bottle = together({plate(66, 212, 62, 50, 8), oval({97, 304}, 92, 62)});
    // The glass is thin at the neck, with an opacity of .55, and nearly opaque at the bottom with
    // .95. So the body inside fades out downwards.
    figure.add(matter::glass, bottle, down(212, 340, {{0, {0xb0ffc8, .55}}, {.4, {0x48e068, .8}}, {1, {0x0c8050, .95}}}));
    figure.add(matter::cast(metal::copper), wire("62,214 132,214", 12));
    arm({{56, 162}, {16, 178}, {46, 212}});  // at home on its rim
    figure.mark(drawn(arc({97, 304}, 76, 3.3, 4.1), {0xffffff, .8}, 7));
    for (const Point at : Line("150,214 34,206 164,250 28,268")) bubble(figure, at, 8, 0xe8ffb0);
}

// He was afraid of being pulled up; now he is out, and laughs.
static void gladMandrake(Figure& figure) {
    const Paint root = around({70, 130}, 150, {0xffecc0, 0xe0a864, 0x9c6430});
    // The leaves go in pairs from the outside inwards, so the upright ones lie on top. They are
    // also longer: 81.5 at an angle of .25, but 71.5 at 1.25.
    for (const double angle : {-1.25, 1.2, -.75, .7, -.25, .3})
        greenLeaf(figure, {84, 100}, Point{84, 100} + dial(angle, 84 - 10 * std::abs(angle)), 17, {0x187828, 0xb8f858}, -angle * 6);
    for (const Point berry : Line("50,52 116,46 84,30")) figure.add(matter::lacquered, disc(berry, 9), 0xe050f8);
    const auto arm = [&](const Line& bones, double lean) {
        std::vector<Shape> twigs{strand(bones, 22, 10)};
        // Three twigs fan out from the hand. With `lean` 0 they point up, as y grows downwards;
        // -1.5 turns them almost fully to the left, which lays the second hand across the belly.
        for (const double spread : {-.7, -.1, .5}) twigs.push_back(strand({bones.back(), polar(bones.back(), -pi / 2 + lean + spread, 30)}, 8, 3));
        figure.add(matter::wood, together(std::move(twigs)), root, drawn(rungs(bones, 20, 10, 9), {0x805020, .5}, 1.6));
    };
    arm({{46, 200}, {14, 186}, {20, 138}}, -.1);
    figure.add(matter::wood, blob("84,94 122,106 138,146 128,190 122,270 | 46,270 | 40,190 30,146 46,106"), root,
               drawn(together({curve("50,116 84,108 118,116"), curve("44,204 70,210"), curve("122,212 100,220"), curve("48,232 66,234")}), {0x805020, .55},
                     2.4));
    for (const double side : {-1., 1.}) {
        figure.smudge(oval({84 + side * 33, 164}, 11, 8), {0xff5038, .55}, 3);
        figure.mark(drawn(curve({{84 + side * 11, 146}, {84 + side * 22, 132}, {84 + side * 34, 146}}), 0x3c1c0c, 5));
    }
    laughingMouth(figure, {84, 164}, 25, 1);
    arm({{124, 190}, {160, 214}, {128, 226}}, -1.5);  // he holds his belly
    // The pot comes after root and arms and hides the root's lower end, which reaches down to y
    // 270. The rim covers the pot's upper edge, and the earth lies on the rim.
    figure.add(matter::wax, facet("34,262 134,262 124,340 44,340"), along({30, 0}, {134, 0}, {0xc088ff, 0x8040d8, 0x3c1480}),
               painted(crescent({84, 300}, 17, -.6, .5), 0xffe060));
    figure.add(matter::lacquer(5), plate(22, 246, 124, 24, 7), 0xb070f8);
    figure.add(matter::stone, together({oval({50, 247}, 13, 6), oval({80, 245}, 18, 7), oval({118, 247}, 14, 6)}), 0x5c3418);
}

void cheer(SlotLook& look) {
    look.winner = cheering(freeSalamander);
    // Both figures are drawn near the left edge. Mirroring about x 150 moves the mandrake's middle
    // from 84 to 216, beside the salamander and turned towards it.
    look.companion = mirrored(cheering(gladMandrake), 150);
}

}  // namespace art::slot_mervalot
