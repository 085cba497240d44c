#include "records/slots/AwardSpec.h"

namespace slots {

std::vector<Asset> assetsOf(const AwardSpec& spec) {
    AssetList assets;
    assets.add(Asset::clip, spec.glow.prefix, spec.glow.size);
    for (const auto& [symbol, picture] : spec.pictures)
        assets.add(picture.ends_with('_') ? Asset::clip : Asset::picture, picture, spec.size);
    assets.add(Asset::font, spec.amount.font);
    return assets.list;
}

}  // namespace slots
