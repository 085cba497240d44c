// Which edition of a game's pack its players get. A game's own record says it once its first one is replaced.
#pragma once

#include <string_view>

struct PackVersions {
    std::string_view eng = "5001001";  // and Chinese; empty: the pack's name tells none
    std::string_view vi = eng, id = eng, th = eng;
    std::string_view second = {};  // of a shared game's other pack in all languages, where it differs
};
