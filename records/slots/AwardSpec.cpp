#include "records/slots/AwardSpec.h"

namespace slots {

std::vector<Asset> assetsOf(const AwardSpec& spec) {
    AssetList assets;
    for (const AwardSpec::Light& light : spec.lights) assets.add(Asset::clip, light.clip.prefix, light.clip.size);
    for (const auto& [symbol, picture] : spec.pictures) assets.add(Asset::picture, picture, spec.size);
    assets.add(Asset::font, spec.amount.font);
    return assets.list;
}

}  // namespace slots
