/*
 * Draws the figures that celebrate a win, a carp bursting out of spray and a toad with coins, and
 * also a robed man with a compass. setCheeringFigures wraps the first two with cheering and stores
 * them in the look; the man is drawn by the study background instead. The carp comes from
 * carpAlone, so a change to that symbol shows here too. Figures are painted from back to front,
 * and moving a call changes what covers what.
 */
#include "media/parts/Garments.h"
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Menswear.h"
#include "media/parts/Gems.h"
#include "media/parts/Strides.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_quorravin/Ornaments.h"
#include "media/slots/games/slot_quorravin/Symbols.h"

namespace art::slot_quorravin {

// A carp that leaps out of the water.
static void leapingCarp(Figure& figure) {
    for (int i = 0; i < 11; i++) {
        // Eleven jets fan out from -1.15 to 1.25 radians. The sine makes their lengths uneven but
        // the same at each drawing: 70 for i = 0, about 108 for i = 1.
        const double angle = -1.15 + i * .24, far = 70 + 40 * std::abs(std::sin(i * 1.9));
        const Point from{92, 300}, tip = from + dial(angle, far);
        figure.add(matter::glass, together({strand({from, from + dial(angle * .8, far * .6), tip}, 22, 7), disc(tip, 8 - i % 3)}),
                   along(from, tip, {0x2c84f0, 0x90e4ff, 0xffffff}));
    }
    // Phase 0 holds the fish in one pose. It goes in after the jets and before the waves, so that
    // it seems to rise out of the water. The negative scale mirrors it.
    pasted(figure, {150, 134}, {100, 170}, -1.1, [](Figure& carp) { carpAlone(carp, 0); }, -.8);
    for (double x = -12; x < 130; x += 36) figure.add(matter::enamel, moved(waveScroll(37, 40), {x, 300}), down(262, 304, {0xe8ffff, 0x2c84f0}));
    for (const Point at : Line("20,120 152,40 14,200 172,200")) drop(figure, at, 17, 0x90e0ff);
}

void gladToad(Figure& figure) {
    // Holds the same numbers as polished in Jade.cpp, which is static there and out of reach here;
    // change both to keep the two toads alike.
    constexpr Matter polished{.depth = .8, .ambient = .76, .diffuse = .52, .gloss = .9, .focus = 22, .rim = .9, .bump = 1};
    // One gradient in figure units serves arms, belly and head, so the shading runs on from part
    // to part.
    const Paint jade = around({60, 170}, 190, {0xc0ffc8, 0x30c070, 0x086038});
    const auto arm = [&](const Line& bones) {
        std::vector<Shape> parts{strand(bones, 30, 18)};
        for (const double spread : {-.8, 0., .8}) {
            const Point tip = polar(bones.back(), -pi / 2 + spread, 24);
            parts.push_back(wire({bones.back(), tip}, 9));
            parts.push_back(disc(tip, 8));
        }
        figure.add(polished, together(std::move(parts)), jade);
    };
    arm({{40, 270}, {4, 276}, {30, 312}});
    figure.add(polished, oval({86, 296}, 74, 66), jade, painted(oval({86, 310}, 46, 48), {0xe8ffd8, .85}));
    cashCoin(figure, {158, 172}, 23);  // one coin in the toad's mouth, one in its hand
    // Drawn after the coin at (158, 172), so that the fingers, which start at (158, 206) and reach
    // 24 units out, close over its lower edge.
    arm({{132, 270}, {166, 250}, {158, 206}});
    figure.add(polished, together({blob("86,168 130,176 158,206 142,240 86,252 30,240 14,206 42,176"), disc({52, 170}, 24), disc({120, 170}, 24)}), jade);
    laughingMouth(figure, {86, 212}, 48, .62);
    cashCoin(figure, {86, 226}, 20);
    livelyEye(figure, {52, 168}, 18, 0xf0a018, 0x48c878, {.3, 0}, .16);
    livelyEye(figure, {120, 168}, 18, 0xf0a018, 0x48c878, {.3, 0}, .16);
    for (const double x : {78., 94.}) figure.mark(oval({x, 192}, 2.6, 2), 0x064028);
}

void compassMaker(Figure& figure) {
    constexpr Hue robe{0x60e0b0, 0x187858, 0x043828}, snow{0xffffff, 0xe8ecf8, 0xa8b0cc};
    constexpr Colour gold = 0xffd050;
    constexpr double u = 22;
    const Actor he{.face = {.centre = {96, 110}, .size = u, .skin = 0xe8ac7c, .blush = 0xf05840, .iris = 0x604020, .lashes = 0xd0d0d8, .eyeSize = .8, .man = true,
                            .skull = Skull::round, .nose = Nose::broad, .mood = Mood::laughing, .turn = .3},
                   .tilt = .05, .hips = {-.1, 4.5}, .build = 1.32};
    const auto on = [&](double x, double y, bool sharp = false) { return LinePoint(he.face.centre + Point{x, y} * u, sharp); };
    const auto arm = [&](const ArmPose& pose) { return sleevedArm(figure, he, pose, {.9, robe, gold, 1.5}); };
    longCoat(figure, he, robe, gold);
    for (const double x : {-1.5, -.8, .5, 1.2})  // folds below the sash
        figure.mark(leaf(he.at(x * .5, .94), he.neck() + Point{x * 1.5, 10.4} * u, u * .14, x * 2), alpha(robe.deep, .6));
    figure.add(matter::silk, wire({he.at(-.98, .8), he.at(0, .86), he.at(.98, .8)}, u * .6), 0xa82028);
    face(figure, he.face);
    beard(figure, he.face, snow, 1.1);
    for (const double side : {-1., 1.}) {
        figure.add(matter::cast(metal::gold), ring(onHead(he.face, side * .44, 0), u * .4, u * .31));
        // The lens has the radius of the ring's hole, .31 * 22 = 6.82, so it fills the frame
        // without tinting the gold.
        figure.mark(disc(onHead(he.face, side * .44, 0), u * .31), {0xc0f4ff, .25});
    }
    figure.add(matter::silk, blob({on(-1.06, -.6, true), on(-.96, -1.4), on(0, -1.74), on(.96, -1.4), on(1.06, -.6, true), on(0, -.9)}), 0x282038,
               drawn(curve({on(-1.06, -.66), on(0, -.96), on(1.06, -.66)}), gold, u * .16));
    bead(figure, on(0, -1.74), u * .2, 0xe02030);
    compass(figure, he.neck() + Point{0, 2.2} * u, 30, .6);
    for (const double side : {-1., 1.}) arm({.side = side, .hand = {side * 1.7, 3.1}, .grasp = Grasp::closed});
}

void setCheeringFigures(SlotLook& look) {
    look.winner = cheering(leapingCarp, 0x04242c);
    // Mirrored about x = 150, the middle of the 300 units: the compass centre goes from 84 to 216
    // and the toad's belly from 86 to 214.
    look.companion = mirrored(cheering([](Figure& figure) {
        compass(figure, {84, 116}, 82, .9);
        gladToad(figure);
    }, 0x04241a), 150);
}

}  // namespace art::slot_quorravin
