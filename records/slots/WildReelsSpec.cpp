/*
 * Sets up wilds that are held over the middle column, and lists the pictures and clips that such a
 * spec names.
 */
#include "records/slots/WildReelsSpec.h"

namespace slots {

WildReelsSpec heldMiddleReel(Name clip, double rate) {
    // `of` returns column 3 for each free game, since (game - 1) % 1 is 0.
    return {.columns = {{3}}, .entrance = WildReelsSpec::fansOut, .cell = {clip, 132, 132}, .rate = rate,
            .back = {"heldWild_bg", 132, 132}, .rests = true, .ahead = 0.3};
}

std::vector<Asset> assetsOf(const WildReelsSpec& spec) {
    AssetList assets;
    const auto& [key, width, height, ending] = spec.cell;
    assets.add(key.ends_with('_') ? Asset::clip : Asset::picture, key, {double(width), double(height)});
    assets.add(Asset::clip, spec.opening, {double(width), double(height)});
    assets.add(spec.back);
    return assets.list;
}

}  // namespace slots
