// The versions of a game's packs, by language. A game's record needs them only after the game's first pack has been
// replaced by a newer one.
#pragma once

#include <string_view>

struct PackVersions {
    std::string_view eng = "5001001";  // also for Chinese; empty: the pack's name contains no version
    std::string_view vi = eng, id = eng, th = eng;
    std::string_view second = {};  // the version of a shared game's second pack; empty: the same as the first
};
