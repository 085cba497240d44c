#include "records/slots/RunningLightSpec.h"

#include <cmath>
#include <numbers>

namespace slots {

// The oval is walked in small steps.
Spot RunningLightSpec::at(int field) const {
    constexpr int steps = 720;
    const auto place = [this](int step) {
        const double angle = 2 * std::numbers::pi * step / steps;
        return Spot{middle.x + reach.width * std::sin(angle), middle.y - reach.height * std::cos(angle)};
    };
    const auto wayTo = [&](int end) {
        double way = 0;
        for (int step = 0; step < end; ++step) way += std::hypot(place(step + 1).x - place(step).x, place(step + 1).y - place(step).y);
        return way;
    };
    const double wanted = wayTo(steps) * field / static_cast<double>(ring.size());
    int step = 0;
    while (wayTo(step) < wanted) ++step;
    return place(step);
}

std::vector<Asset> assetsOf(const RunningLightSpec& spec) {
    AssetList assets;
    assets.add(spec.back);
    assets.add(spec.run);
    assets.add(Asset::clip, spec.lamp.prefix, spec.lamp.size);
    assets.add(Asset::font, spec.won.font);
    for (const Text sound : {spec.opens, spec.turns, spec.rests}) assets.add(Asset::sound, sound);
    return assets.list;
}

}  // namespace slots
