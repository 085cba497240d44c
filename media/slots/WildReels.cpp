/*
 * Registers the pictures for reels that turn wild: a golden-edged plate behind them and, if the
 * look has a `reelCover`, a cell with that art and a name plate. The closures keep references to
 * the look and the record, so both must outlive the gallery and the features that use them.
 */
#include "media/slots/WildReels.h"

#include "media/parts/Nameplate.h"
#include "media/slots/words.h"

namespace art {

static void heldPlate(cairo_t* c, const SlotLook& look, Size size) {
    const Point middle{size.w / 2, size.h / 2};
    filled(around(middle, size.w * .72, {{0, mix(look.accent, white, .3)}, {.45, mix(look.base, look.accent, .45)}, {1, look.base * .5}}))(c);
    painted(star(middle, 14, size.w, size.w * .14), {0xffffff, .13})(c);
    // The white frame is only a mask for the gold. It needs its own layer, or the light would
    // change the background as well.
    Layer edge(c, {0, 0, size.w, size.h});
    drawn(plate(2, 2, size.w - 4, size.h - 4, 4), white, 4)(edge);
    illuminate(edge, matter::cast(metal::gold));
    edge.put(c);
}

void addWildReels(Gallery& gallery, const SlotLook& look, const slots::WildReelsSpec& reels) {
    gallery.add(reels.back.key, [&look](cairo_t* c, const Wanted& wanted) { heldPlate(c, look, wanted.size); });
    if (!look.reelCover) return;
    gallery.add(reels.cell.key, [&look](cairo_t* c, const Wanted& wanted) {
        const SymbolArt named = [&look](Figure& figure, double phase) {
            look.reelCover(figure, phase);
            // A look that sets `reelCover` must set `metal` too, because it is dereferenced here.
            nameplate(figure, "WILD", wildGreen, *look.metal);
        };
        symbolAt(c, named, 0, wanted.size);
    });
}

SlotFeatures onlyWildReels(const slots::WildReelsSpec& reels) {
    return {.rules = {{slots::wild, words::ruleWildReel}},
            .pictures = [&reels](Gallery& gallery, const SlotGame& game) { addWildReels(gallery, game.look, reels); }};
}

}  // namespace art
