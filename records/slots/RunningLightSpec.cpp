/*
 * Spreads the fields of the ring over an oval, one place for each entry of `ring`, and lists the
 * pictures, clip, font and sounds that the stage needs.
 */
#include "records/slots/RunningLightSpec.h"

#include "records/boards/usualLights.h"

namespace slots {

std::vector<boards::LampPlace> RunningLightSpec::places() const { return boards::ovalOf(int(ring.size()), middle, reach); }

std::vector<Asset> assetsOf(const RunningLightSpec& spec) {
    AssetList assets;
    assets.add(spec.back);
    assets.add(spec.run);
    assets.add(Asset::clip, spec.lamp.prefix, spec.lamp.size);
    assets.add(Asset::font, spec.won.font);
    for (const Name sound : {spec.openSound, spec.turnSound, spec.restSound}) assets.add(Asset::sound, sound);
    return assets.list;
}

}  // namespace slots
