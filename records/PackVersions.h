// Which edition of a game's pack its players get. A game's own record says it once its first one is replaced.
#pragma once

#include <string_view>

struct PackVersions {
    std::string_view eng = "5001001";  // serves Chinese, too; empty: the pack's name has no version
    std::string_view vi = eng, id = eng, th = eng;
    std::string_view second = {};  // the version of a shared game's second pack, if it has one of its own
};
