/*
 * Gives the slot its look: `dress` fills a SlotLook with colours, symbols, celebrating figures and
 * the parts of the frame. The static functions above it are not called directly but handed over as
 * drawings, for the feet of the ranks and the corners of the frame. Lemons and leaves from the
 * shared drawings tie these parts together.
 */
#include "media/parts/Cheering.h"
#include "media/parts/JollyFace.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_solvetta/Lemons.h"
#include "media/slots/games/slot_solvetta/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_solvetta {

static void lemonLeaves(Figure& figure, const Foot& foot) {
    // Odd ranks carry the lemon at the right, even ones at the left. The angles are mirrored with
    // the side: two long leaves point inwards over the foot, and the short one, at -.4, points
    // outwards.
    const double side = foot.rank % 2 ? 1 : -1, sway = .15 * swing(foot.phase, 2);
    const Point knot{side < 0 ? foot.left + 14 : foot.right - 14, foot.y - 6};
    for (double angle : {1.65, 1.05, -.4}) greenLeaf(figure, knot, knot + dial(-side * angle + sway, angle < 0 ? 24 : 36), 6.5, lemonGreen);
    lemon(figure, knot, 12, side * .5);
}

// A lemon with a face, who sits on the frame and waves.
static void lemonSits(Figure& figure, Point at) {
    // Bones are given relative to `at`, and the last one carries the shoe or hand. The limbs are
    // drawn before the lemon, which hides where they begin.
    const auto limb = [&](const Line& bones, Colour end, double size) {
        Line laid = bones;
        for (LinePoint& node : laid) node = LinePoint(at + node);
        figure.add(matter::cloth, strand(laid, 6, 5), 0x2f7cff);
        figure.add(matter::lacquered, oval(laid.back(), size, size * .8), end);
    };
    limb("-9,14 -11,24 -8,33", 0xe82c38, 6);
    limb("8,14 12,22 9,32", 0xe82c38, 6);
    limb("-20,0 -29,-8 -27,-20", 0xffe860, 5.4);
    limb("20,3 27,9 25,15", 0xffe860, 4.6);
    lemon(figure, at, 26, .08);
    jollyFace(figure, {.middle = at + Point{0, 1}, .size = 12, .blush = 0xff7020, .laughs = 1});
    for (const double turn : {-.9, .9, -.3, .3}) greenLeaf(figure, at + Point{turn * 7, -14}, at + Point{turn * 7, -14} + dial(turn, 16), 4.4, lemonGreen);
}

static void lemonCorner(Figure& figure, Point place, Point inward) {
    const double diagonal = angleOf({0, 0}, inward);
    // With a diagonal of 45 degrees, the leaves at .8 run almost along the two sides of the frame,
    // at 50 units; those at 2 point away from the inside and are short. The lemon lies across the
    // diagonal.
    for (double side : {-.8, .8, -2., 2.}) greenLeaf(figure, place, polar(place, diagonal + side, std::abs(side) < 1 ? 50 : 27), 9, lemonGreen);
    lemon(figure, place, 21, diagonal + pi / 2);
    // Only this corner of the frame has room for the sitting lemon.
    if (inward.x > 0 && inward.y > 0 && place.y > 40) lemonSits(figure, place + Point{-4, -10});
}

void dress(SlotLook& look) {
    look.base = 0x5e3406;  // darker than the tile's colour, so that the letters stand out
    look.cloth = 0x1c58b4;
    // The keys are the symbols' codes, and each drawing takes a figure and a phase.
    look.symbols = {{"S1", sunPlate}, {"W1", crownedLemon}, {"A", scooter}, {"B", accordion}, {"C", lemonIce}, {"D", glazedJug}, {"E", strawHat}};
    look.reels = 0x0c6a72;
    look.reelMaterial = reelMaterial::tiles;
    look.ranks = letters::porcelain(0xf0a818, metal::copper);
    // This must follow the line above, which replaces the whole of `ranks`, its foot included.
    look.ranks.foot = lemonLeaves;
    look.winner = cheering(lemonPlays, 0x3c2802);
    look.companion = mirrored(cheering(scooterLeaps, 0x3c2802), 150);
    look.winScenery = winScenery();
    look.scene = scene;
    // What is assigned after this call replaces anything that it may set in the same fields.
    dressStage(look);
    look.frame = {.metal = &metal::copper,
                  .enamel = {0x3c84f8, 0x1c4cd0, 0x14309c},
                  .glow = 0xffe070,
                  .repeat = 24,
                  .relief = [](double length, int) { return disc({length / 2, 0}, 2); },
                  .inlay = [](Figure& figure, Point place, int) {
                      figure.add(matter::enamel, star(place, 8, 7.4, 4.4), glaze, painted(disc(place, 2.6), 0xffb818));
                  },
                  .corner = lemonCorner,
                  .crest = [](Figure& figure, Point centre) {
                      // The twigs point right and left, slightly downwards, and go in before the
                      // plate, whose edge at 29 units covers the ends of their lemons. Phase 0
                      // keeps the plate still.
                      for (double angle : {.1, pi - .1}) lemonTwig(figure, polar(centre + Point{0, 6}, angle, 30), angle, 18);
                      paintedPlate(figure, centre, 29, 0);
                  }};
    look.pattern = [](Point centre, double size) { return together({star(centre, 8, size * .72, size * .42), ring(centre, size, size * .9)}); };
    // `plate` starts from the left and top edge, hence the half width and half height taken from
    // the middle.
    look.lineBox = [](Point middle, double w, double h) { return plate(middle.x - w / 2, middle.y - h / 2, w, h, 4); };
}

}  // namespace art::slot_solvetta
