#include "client/assets.h"
#include "client/widget/slot/RunningLight.h"
#include "records/slots/RunningLightSpec.h"
#include "tour/slots/GameChecks.h"
#include "tour/slots/SlotJudge.h"

#include <cmath>

bool restsAsDrawn(const Slot& slot, const slots::RunningLightSpec& spec, const Json& outcome) {
    const auto isLight = [](const auto& part) { return dynamic_cast<const RunningLight*>(part.get()); };
    const auto light = std::ranges::find_if(slot.children(), isLight);
    if (light == slot.children().end()) return true;
    const Money seen = amountIn(textAt(**light, spec.won.at));
    const auto places = spec.places();
    const std::vector<Texture> lamps = assets.gameAssetsManager.frames(spec.lamp.prefix);
    const auto isLit = [&](Spot at) {
        bool lit = false;
        eachVisible<Image>(**light, [&](const Image& lamp) {
            const Point middle = (*light)->toOwn(middleOf(lamp));
            lit = lit || (std::ranges::count(lamps, lamp.texture()) > 0 && lamp.alpha() == 1 &&
                          std::hypot(middle.x - at.x, middle.y - at.y) < 5);
        });
        return lit;
    };
    const auto isSymbolOf = [&](const slots::RunningLightSpec::Field& rested) {
        const auto& symbols = slot.playfield().spec.symbols;
        const Name clip = std::ranges::find(symbols, rested.code, &slots::Symbol::code)->clip;
        return std::ranges::none_of(
            symbols, [&](const slots::Symbol& other) { return other.clip != clip && showsClip(**light, other.clip); });
    };
    std::ptrdiff_t left = 0;
    eachVisible<Image>(**light, [&, mark = assets.gameAssetsManager.texture(spec.run.key)](const Image& picture) {
        left += picture.texture() == mark;
    });
    const Json& runs = field(outcome, "bonusdata", "results");
    std::vector<Spot> won;
    for (Money sum = 0; const Json& run : listOf(runs)) {
        sum += run.at("totalwin").get<Money>();
        const auto position = run.at("position").get<std::size_t>();
        won.push_back(places.at(position).at);
        const std::ptrdiff_t toCome = std::ssize(runs) - std::ssize(won);  // the next run may have begun
        if (sum == seen)
            return std::ranges::all_of(won, isLit) && isSymbolOf(spec.ring.at(position)) &&
                   (left == toCome || left == toCome - 1);
    }
    return true;  // the light hasn't won yet, or its sum is being counted into the balance
}
