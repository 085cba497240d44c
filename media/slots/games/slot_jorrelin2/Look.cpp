/*
 * Sets up the look of the second slot: its symbols, colours, letters, frame and win drawings.
 * Small drawings are written in place as lambdas, larger ones are named functions handed over for
 * later use. The coins at the letters' feet vary with the rank, through the seed of their random
 * numbers.
 */
#include "media/paint/Noise.h"
#include "media/parts/Cheering.h"
#include "media/parts/Coins.h"
#include "media/parts/Reef.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_jorrelin2/Symbols.h"

namespace art::slot_jorrelin2 {

void dress(SlotLook& look) {
    look.reels = 0x2450a8;
    look.symbols = {{"icon_treasure", glowingChest}, {"icon_jorrelin", goldenSails}, {"icon_knife", dagger},
                    {"icon_map", tornMap},           {"icon_achor", anchor},         {"icon_wheel", shipsWheel}};
    look.reelMaterial = reelMaterial::paper;
    look.ranks = letters::enamelled(metal::gold);
    // Has to follow the assignment of ranks, which would otherwise overwrite it.
    look.ranks.foot = [](Figure& figure, const Foot& foot) {  // coins have rolled against the letters
        SeededRandom random(3 + foot.rank);
        // The coins keep to the left third of the foot: from 0 to 100 they lie at 4, 19 and 33.
        for (const double share : {.04, .19, .33})
            starCoin(figure.canvas, {lerp(foot.left, foot.right, share), foot.y - 3 - random.between(0, 5)}, random.between(7, 10),
                     {random.between(.2, 1), random.between(0, 3), 0});
    };
    look.winner = cheering(smugglerCheers, 0x140828);
    look.companion = cheering(chestOverflows, 0x140828);
    look.winScenery = winScenery();
    look.scene = scene;
    look.frame = {.metal = &metal::seaSilver,
                  .enamel = {0x1c7888, 0x144868, 0x102848},
                  .glow = 0xffc25a,
                  .repeat = 22,
                  .relief = [](double length, int) { return waveScroll(length, 12); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point inward) { scallop(figure, place + inward * 10, 30, angleOf(inward, {0, 0}), 0xffd8a0); },
                  .crest = [](Figure& figure, Point centre) { hoard(figure, centre + Point{0, 24}, .5); }};
    look.pattern = [](Point centre, double size) { return crescent(centre, size * .55, -.4, .35); };
    // The oval takes half extents, so a box of 100 by 40 becomes 84 wide and 40 high.
    look.lineBox = [](Point middle, double w, double h) { return oval(middle, w * .42, h / 2); };
    look.more = [](Gallery& gallery, const SlotGame&) {
        gallery.add("black", [](cairo_t* c, const Wanted& wanted) { painted(plate(0, 7, wanted.size.w, wanted.size.h - 9, 4), {0x02030c, .6})(c); });
    };
}

}  // namespace art::slot_jorrelin2
