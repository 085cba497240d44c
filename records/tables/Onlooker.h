// A figure that watches a game from behind the table and reacts to the result.
#pragma once

#include <string>

#include "records/Assets.h"
#include "records/skins/Picture.h"

namespace tables {

struct Onlooker {
    enum Mood { calm, glad, sorry };

    Placed           place;
    std::string_view side = {};  // the bet for which the figure hopes; empty: the player's bets

    static constexpr Mood moods[] = {calm, glad, sorry};

    // The key of the figure's picture: for `glad` and `sorry`, that of `place` with "_glad" or "_sorry" added.
    std::string keyOf(Mood) const;
};

void addAssets(AssetList&, const Onlooker&);

}  // namespace tables
