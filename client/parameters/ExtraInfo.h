// The player's login name, for brands whose lobby shows his nickname. Logging out doesn't clear it.
#pragma once

#include <string>

struct ExtraInfo {
    static inline std::string usr_name;
};
