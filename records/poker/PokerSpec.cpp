#include "records/poker/PokerSpec.h"

#include "records/Cards.h"
#include "records/slots/celebration.h"
#include "records/tables/prizeScenery.h"

#include <algorithm>

namespace poker {

#define EACH(game) const PokerSpec& game();
#include "records/poker/games.list"
#undef EACH

const std::vector<const PokerSpec*>& all() {
    static const std::vector<const PokerSpec*> specs{
#define EACH(game) &game(),
#include "records/poker/games.list"
#undef EACH
    };
    return specs;
}

const PokerSpec* find(std::string_view id) {
    const auto found = std::ranges::find(all(), id, &PokerSpec::id);
    return found == all().end() ? nullptr : *found;
}

const CashAwardSkin& awardOf(const PokerSpec& spec) { return spec.bonus ? slots::celebration : tables::prizeScenery; }

std::vector<Asset> assetsOf(const PokerSpec& spec) {
    AssetList assets;
    const auto add = [&](std::initializer_list<Picture> pictures) {
        for (const Picture& picture : pictures) assets.add(picture);
    };
    assets.add(spec.background);
    for (const Hanging& one : spec.hanging) assets.add(one.picture);
    assets.add(backcover);
    for (const std::string& card : allCards()) assets.add({card, backcover.width, backcover.height});
    add({minusIcon, plusIcon, rowLight, cardGlow});
    if (spec.holds) add({holdMark});
    if (spec.bonus) add({bonusLight}), slots::addCelebration(assets);
    else add({tables::prizeScenery.backdrop, tables::prizeScenery.rays.picture});
    add({spec.payTable.figures ? winBoard : resultFrame});
    spec.doubleBy == DoubleBy::pick ? add({pickMark}) : add({thumbDown, thumbUp, resultFrame});

    for (const std::string_view sound : {spec.winSound, flipSound, spec.holds ? holdSound : ""}) assets.add(Asset::sound, sound);
    assets.add(Asset::sound, "click");  // played when an item prize is closed
    return assets.list;
}

}  // namespace poker
