/*
 * Lists the assets of a bonus that is played on the reels, with a separate prize picture for each
 * entry of `values`.
 */
#include "records/slots/ReelPickSpec.h"

namespace slots {

std::vector<Asset> assetsOf(const ReelPickSpec& spec, Extent cell) {
    AssetList assets;
    assets.add(spec.hint);
    assets.add(Asset::clip, spec.opened, cell);
    for (const int value : spec.values) assets.add({numbered(spec.prize.key, value), spec.prize.width, spec.prize.height});
    assets.add(Asset::sound, spec.sound);
    return assets.list;
}

}  // namespace slots
