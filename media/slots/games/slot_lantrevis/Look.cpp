/*
 * Gives the game its look by filling a SlotLook with colours, drawings and small functions that
 * are called later. The symbols, scenes and winners are passed as functions, so `dress` itself
 * draws nothing. The bonus stage adds its own part through `dressStage`, and the tall digits are
 * hooked in as the step that receives the gallery and the game.
 */
#include "media/paint/Text.h"
#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_lantrevis/LuckyThings.h"
#include "media/slots/games/slot_lantrevis/Symbols.h"
#include "media/slots/Machine.h"

namespace art::slot_lantrevis {

static void cloverFoot(Figure& figure, const Foot& foot) {
    // Odd ranks get the large clover on the left and even ones on the right. With left 10 and
    // right 60, an even rank has near 52 and far 18. The sway enters with opposite signs, so
    // neighbours rock against each other.
    const double near = foot.rank % 2 ? foot.left + 8 : foot.right - 8, far = foot.left + foot.right - near, sway = .3 * swing(foot.phase, 2);
    clover(figure, {lerp(near, far, .26), foot.y - 3}, 10, 3, 1 - sway);
    clover(figure, {far, foot.y - 5}, 10, 3, .5 + sway);
    clover(figure, {near, foot.y - 10}, 16, 3, sway);
}

// The number of free games would look small on its bar in the usual digits. A narrow typeface has room for higher
// digits.
static void addTallDigits(Gallery& gallery, const SlotGame& game) {
    // `room` is handed over with the drawing function, while the digits themselves are drawn in
    // `figures`, 104 against 80.
    const Font room{typeface::heavy, 80}, figures{typeface::figures, 104};
    // The colour is captured by itself because using `game` inside would make [=] copy the whole
    // SlotGame. Everything is held by value, so the function can outlive this call.
    gallery.addFont(game.spec.free.bar.games.font, {room, [=, base = game.look.base](cairo_t* c, const std::string& letter, Point at) {
                                                        metalLabel(c, letter, figures, at, {.line = base * .1, .lineWidth = 3, .edge = 3.4}, 0);
                                                    }});
}

void dress(SlotLook& look) {
    look.cloth = 0x148a3c;
    look.symbols = {{"icon_Scatter", rainbowPot}, {"icon_Wild", fiddler}, {"icon_Ring", ringWithHands}, {"icon_Hoof", horseshoe},
                    {"icon_Clover", luckyClover}, {"icon_Harp", harp},    {"icon_Trinity", trinityKnot}};
    look.reels = 0x2c48a0;
    look.reelMaterial = reelMaterial::silk;
    look.ranks = letters::enamelled(metal::gold);
    // The foot must be set after the line above, which replaces the whole of `ranks`.
    look.ranks.foot = cloverFoot;
    look.winner = cheering(fiddlerCheers, 0x1c1404);
    look.companion = cheering(potCheers, 0x1c1404);
    look.winScenery = winScenery();
    look.scene = scene;
    dressStage(look);
    look.frame = {.metal = &metal::gold,
                  .enamel = {0x28b848, 0x0f7430, 0x084c28},
                  .glow = 0xffe070,
                  .repeat = 22,
                  .relief = [](double length, int) {
                      // Both waves begin and end on the centre line, so one repeat joins the next.
                      // For a length of 20 they pass through x 5 and 15, 4 to either side.
                      const auto wave = [&](double side) { return wire({{0, 0}, {length * .25, side * 4}, {length * .75, side * 4}, {length, 0}}, 2); };
                      return together({wave(1), wave(-1)});
                  },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) {
                      // The disc of 17 is smaller than the clover of 26, so the leaves stand out
                      // over its edge.
                      figure.add(matter::forged(metal::gold, 3), disc(place, 17));
                      clover(figure, place, 26, 4, pi / 4);
                  },
                  .crest = [](Figure& figure, Point centre) {
                      figure.mark(rainbow(centre + Point{0, 22}, 48, 20));
                      clover(figure, centre + Point{0, 12}, 22, 4, pi / 4);
                  }};
    look.pattern = [](Point centre, double size) {
        std::vector<Shape> leaves;
        // Each heart is set half a size above the centre and then turned about it by thirds of a
        // circle, which leaves the points inward like the leaves of a clover.
        for (int i = 0; i < 3; i++) leaves.push_back(turned(heart(centre + Point{0, -size * .5}, size * .45), centre, i * 2 * pi / 3));
        return together(leaves);
    };
    look.lineBox = [](Point middle, double w, double h) { return oval(middle, w / 2, h / 2); };
    look.more = addTallDigits;
}

}  // namespace art::slot_lantrevis
