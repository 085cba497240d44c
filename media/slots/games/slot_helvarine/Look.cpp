/*
 * Fills in the look of the game: colours, symbols, frame, winners and extra pictures. The table
 * ties each symbol's code to its drawing, and the other parts are mostly functions handed over to
 * be called when something is drawn. The two helpers are such functions: one decorates the ranks,
 * the other draws the box with the number of lines.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_helvarine/Symbols.h"
#include "media/slots/Machine.h"
#include "media/slots/words.h"

namespace art::slot_helvarine {

// Odd ranks have the plant at their left foot, even ones at their right. The side mirrors
// everything: the long leaf reaches 34 inwards and the short one 16 outwards, just to the edge.
static void gentiansAtFoot(Figure& figure, const Foot& foot) {
    const double side = foot.rank % 2 ? 1 : -1;
    const Point root{side > 0 ? foot.left + 16 : foot.right - 16, foot.y + 3};
    for (const double far : {34., -16.}) greenLeaf(figure, root, root + Point{side * far, -3}, 5.4);
    gentian(figure, root, -pi / 2 + side * .9 + .2 * swing(foot.phase), 20);
    gentian(figure, root, -pi / 2 - side * .3 + .2 * swing(foot.phase), 24);
}

static void lineCount(cairo_t* c, const SlotGame& game, const Wanted& wanted) {
    const auto [w, h] = wanted.size;
    panel(c, {1.5, 1.5, w - 3, h - 6}, 12, game.look.panelHue(), game.look.rim(2.2));
    valueName(c, game.look, in(words::lines, wanted.language), 18, {w / 2, 15}, w - 12);
    label(c, std::to_string(game.spec.lines.count), {typeface::figures, 30}, {w / 2, 42}, {});
}

void dress(SlotLook& look) {
    look.base = 0x1c5a2c;
    look.symbols = {{"S1", goldenBell}, {"W1", hornPlayer}, {"A", cow}, {"B", cuckooClock}, {"C", cheese}, {"D", edelweiss}, {"E", feltHat}};
    look.reels = 0x2c6cc0;
    look.reelMaterial = reelMaterial::planks;
    look.ranks = letters::carved(0xd8a060);
    look.ranks.foot = gentiansAtFoot;
    look.winner = cheering(marmotCheers, 0x241004);
    look.companion = cheering(cowCheers, 0x280c08);
    look.winScenery = winScenery();
    look.scene = scene;
    look.frame = {.metal = &metal::silver,
                  .enamel = {0xe83838, 0xb81c24, 0x80101c},
                  .glow = 0xff5a4c,
                  .repeat = 20,
                  .relief = [](double length, int index) { return index % 2 ? heart({length / 2, 0}, 6) : star({length / 2, 0}, 6, 7, 3.4); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) { woollyStar(figure, place, 22); },
                  .crest = [](Figure& figure, Point centre) { woollyStar(figure, centre, 32); }};
    look.pattern = [](Point centre, double size) { return star(centre, 8, size * .6, size * .26); };
    // The width passed in is ignored: the box is sized by its height alone and comes out about
    // 1.23 times as wide as high, so 50 high gives some 62 wide.
    look.lineBox = [](Point middle, double,
                      double h) { return moved(scaled(blob("-.36,-.5 | .36,-.5 | .54,-.1 .56,.5 | -.56,.5 | -.54,-.1"), {0, 0}, h * 1.1, h), middle); };
    look.more = [](Gallery& gallery, const SlotGame& game) {
        // The game is captured by value, so the drawing does not depend on the caller's object
        // still being there when it runs.
        gallery.add("bgLines", [game](cairo_t* c, const Wanted& wanted) { lineCount(c, game, wanted); });
        // The drawing is moved, so that the marmot, not his horn, stands in the middle.
        addTossHero(gallery, game, [](Figure& figure, double phase) {
            zoomed(figure, {44, 128}, {68, 128}, .92, [&](Figure& it) { marmot(it, phase); });
        });
    };
}

}  // namespace art::slot_helvarine
