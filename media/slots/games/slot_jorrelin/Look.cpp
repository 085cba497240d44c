/*
 * Sets up the look of the slot: its colours, symbols, letters and frame, and the figures that
 * cheer a win. dress hands over functions for the drawings rather than finished pictures. One
 * wheel shape serves the reels' pattern as it is, and the frame's corners and crest through a
 * painter that gives it materials. The two cheering figures are built in fixed poses, where the
 * order of the calls decides what covers what.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Garments.h"
#include "media/parts/Motion.h"
#include "media/parts/Strides.h"
#include "media/slots/games/slot_jorrelin/Symbols.h"
#include "media/slots/Machine.h"

namespace art::slot_jorrelin {

// Two ropes, 7 apart, run from edge to edge of the letter's foot, and their middle sags with the
// phase. The knot changes ends with the rank: for a foot from 0 to 100 it sits at x 88 on even
// ranks and at 12 on odd ones.
static void ropeKnot(Figure& figure, const Foot& foot) {
    const double sag = 3 * swing(foot.phase, 2), knot = foot.rank % 2 ? foot.left + 12 : foot.right - 12, y = foot.y - 12;
    for (double lower : {0., 7.})
        rope(figure, {{foot.left + 2, y + lower - 3}, {(foot.left + foot.right) / 2, y + lower + 3 + sag}, {foot.right - 2, y + lower - 3}}, 6);
    rope(figure, {{knot - 8, y + 17}, {knot + 5, y}, {knot, y - 7}, {knot - 5, y}, {knot + 9, y + 17}}, 6);
}

// Returns a bare outline without material, so it can serve as a pattern too. The eight spokes lie
// 45 degrees apart and reach .94 of size, past the rim's outer edge at .72, which leaves the
// handles sticking out.
static Shape helm(Point centre, double size) {
    std::vector<Shape> parts{ring(centre, size * .72, size * .52), disc(centre, size * .22)};
    for (int i = 0; i < 8; i++) parts.push_back(wire({centre, polar(centre, i * pi / 4, size * .94)}, size * .14));
    return together(parts);
}

static void shipsWheel(Figure& figure, Point centre, double size) {
    figure.add(matter::lacquered, helm(centre, size), 0xc87838);
    figure.add(matter::cast(metal::gold), together({ring(centre, size * .66, size * .58), disc(centre, size * .2)}));
}

// Captain Solmere swings in on a rope.
static void captainBoards(Figure& figure) {
    constexpr Hue coat{0xff7860, 0xd02430, 0x680818}, breeches{0xffffff, 0xf0e4d0, 0xa89080}, boots{0x8c5c48, 0x3c2020, 0x180c10};
    constexpr double u = 26;
    const Actor her{.face = {.centre = {112, 120}, .size = u, .skin = 0xd08c5c, .turn = .3}, .tilt = .1, .hips = {-1.1, 3.9}, .shoulderDrop = -.1, .spineBow = .4,
                    .build = 1.12};
    // Offsets from the neck in units of u, so the coat's tails keep their proportions if u
    // changes: at(-1, .4) lies 26 to the left of the neck and 10.4 below it.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(her.neck() + Point{x, y} * u, sharp); };
    const Sleeves sleeves{.88, coat, 0xffc850, 1.2};
    const auto portrait = [&](const auto& part) { zoomed(figure, {69, 63}, her.face.centre, u / 25, part); };
    const ArmPose holding{.side = -1, .hand = {-2.1, -3.4}, .grasp = Grasp::closed}, pointing{.side = 1, .hand = {3, .1}, .grasp = Grasp::closed};
    const Point grip = gripOf(her, holding);
    // The rope is led through the grip worked out from the arm's pose, so it follows when the pose
    // is changed. It is added before the body, and the holding arm comes much later, which lets
    // the hand close over the rope.
    rope(figure, {{grip.x + 44, -30}, grip, {grip.x - 22, 170}, {grip.x - 12, 330}}, 9);
    figure.add(matter::cloth, blob({at(-1, .4), at(-2.6, 2.2), at(-4.4, 3.6), at(-4.9, 5.4, true), at(-3.2, 5), at(-2.2, 6.6, true), at(-.2, 4.8), at(.4, 2)}),
               across(at(-4, 1), at(0, 6), coat), folds(at(0, 1), .9, u * 8, 8, {0x400408, .4}, {0xff9080, .3}));
    // The hair goes in before the coat and the body, the head after them, so that the hair falls
    // behind her shoulders.
    portrait(solmeresHair);
    stride(figure, her, {.side = -1, .ankle = {-3.4, 8.6}, .toes = 2.4, .bow = 1, .width = 1.6}, breeches, boots);
    figure.add(matter::cloth, her.covering(toTheThroat, 1.06), across(her.at(-1.2, 0), her.at(1.2, 1), coat));
    figure.add(matter::silk, blob({her.at(-.4, .06), her.at(0, .16), her.at(.44, .04), her.at(.56, .5), her.at(.5, 1.04), her.at(-.4, 1.04), her.at(-.5, .5)}),
               across(her.at(-.6, 0), her.at(.6, 1), {0x68f0e0, 0x18a8a8, 0x085860}), [&](cairo_t* c) {
                   for (const double y : {.34, .52, .7}) painted(disc(her.at(.04, y), u * .12), 0xffe080)(c);
               });
    figure.add(matter::hide, wire({her.at(-1, .92), her.at(0, .98), her.at(1.02, .9)}, u * .36), 0x5c2c10);
    figure.add(matter::cast(metal::gold), ring(her.at(.1, .96), u * .3, u * .18));
    // This leg is kept in a variable because the boot below needs the same joints that stride
    // draws. It comes after the body, and so in front of it, while the other leg was added before.
    const Stride landing{.side = 1, .ankle = {4.3, 5.7}, .toes = .5, .bow = 1, .width = 1.7};
    stride(figure, her, landing, breeches, boots);
    const auto [hip, knee, ankle] = jointsOf(her, landing);
    // The boot starts about a third of the way from knee to ankle and follows the shin from there.
    const Point top = between(knee, ankle, .34);
    figure.add(matter::hide, strand({top, between(top, ankle, .5), ankle}, u * 1.16, u * .84), across(top - Point{14, 0}, top + Point{16, 0}, boots));
    // The boot's top, turned down.
    figure.add(matter::hide, strand({top - Point{0, 5}, top + Point{4, 10}}, u * 1.4, u * 1.24), 0x9c5c38);
    ruffle(figure, {her.at(-.5, 0), her.at(0, .14), her.at(.5, 0)}, 15, 0xfff8ec);
    sleevedArm(figure, her, holding, sleeves);
    portrait(solmeresHead);
    const Point glass = gripOf(her, pointing);
    // Measures along the spyglass from the hand that holds it, with negative distances behind the
    // hand. The pieces overlap, as -28 to -8 does with -12 to 20, so that no gap shows between
    // them. The pointing arm is added last, to lay the hand over the tube.
    const auto tube = [&](double from, double to, double width) { return strand({glass + dial(.5, from), glass + dial(.5, to)}, width, width * 1.08); };
    figure.add(matter::cast(metal::gold), tube(-28, -8, 11));
    figure.add(matter::lacquered, tube(-12, 20, 16), 0x7a3418);
    figure.add(matter::cast(metal::gold), together({tube(16, 42, 20), tube(38, 46, 24)}));
    figure.add(matter::glass, oval(glass + dial(.5, 47), 11, 5, .5), 0x9af4ff);
    sleevedArm(figure, her, pointing, sleeves);
}

// A cannon that has just been fired, and a macaw on its perch.
static void gunAndMacaw(Figure& figure) {
    figure.lamp({134, 196}, 60, {0xffe0b0, .9});
    figure.add(matter::wood, strand("252,346 250,190 248,24", 20, 13), 0x8a5428);  // a mast carries the parrot's perch
    for (const double y : {148., 156., 164.}) figure.add(matter::cloth, wire({{240, y}, {260, y + 3}}, 6), 0xe8d0a0);
    // This drawing gets no phase of its own, so the gun and the bird are each held at a fixed one.
    // Both come after the mast, which must stay behind them.
    pasted(figure, {150, 134}, {194, 255}, -1.3, [](Figure& gun) { cannon(gun, .3); });
    pasted(figure, {150, 134}, {237, 104}, 1.16, [](Figure& bird) { macaw(bird, .25); });
}

void dress(SlotLook& look) {
    look.cloth = 0x0c6c6c;
    look.base = 0x6a1e0c;
    look.symbols = {{"icon_chest", seaChest}, {"icon_captain", solmere}, {"icon_bird", macaw}, {"icon_ship", theJorrelin}, {"icon_canon", cannon}};
    look.reels = 0x2c4c88;
    look.reelMaterial = reelMaterial::planks;
    look.ranks = letters::carved(0xc08048);
    // The foot must be set after the line above, which replaces the ranks as a whole and would
    // drop it.
    look.ranks.foot = ropeKnot;
    look.winner = cheering(captainBoards, 0x1c0810);
    look.companion = cheering(gunAndMacaw, 0x1c0810);
    look.winScenery = winScenery();
    look.scene = scene;
    // The frame holds the metal by its address, so that has to be an object that outlives the
    // look, not a temporary one.
    look.frame = {.metal = &metal::gold,
                  .enamel = {0x8a4820, 0x5a2810, 0x3c1808},
                  .glow = 0xff9a48,
                  .repeat = 8,
                  .relief = [](double length, int) { return leaf({-1, 6}, {length + 2, -6}, 2.8); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) { shipsWheel(figure, place, 27); },
                  .crest = [](Figure& figure, Point centre) { shipsWheel(figure, centre + Point{0, 4}, 31); }};
    look.pattern = helm;
    look.more = [](Gallery& gallery, const SlotGame& game) {  // in free games, the reels glow from the fire
        // The painter refers to the look inside game, not to the one dress is filling in, so the
        // game must still exist whenever the picture is painted.
        gallery.add(game.spec.reel.freeBack.key, [&look = game.look](cairo_t* c, const Wanted& wanted) {
            const Area whole{0, 0, wanted.size.w, wanted.size.h};
            clipped(plate(whole, 8), [&](cairo_t* c) { reelBackground(c, whole, look, 0x8c1c14); })(c);
        });
    };
    look.lineBox = [](Point middle, double w, double h) { return plate(middle.x - w / 2, middle.y - h / 2, w, h, 3); };
}

}  // namespace art::slot_jorrelin
