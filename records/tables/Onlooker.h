// Whoever watches a game from behind its table, and shows how he takes the result.
#pragma once

#include <string>

#include "records/Assets.h"
#include "records/skins/Picture.h"

namespace tables {

struct Onlooker {
    enum Mood { calm, glad, sorry };

    Placed           place;
    std::string_view side = {};  // the bet that he hopes for; none: whatever the player hopes for

    static constexpr Mood moods[] = {calm, glad, sorry};

    std::string keyOf(Mood) const;  // the key of `place`, with "_glad" or "_sorry" behind it
};

void addAssets(AssetList&, const Onlooker&);

}  // namespace tables
