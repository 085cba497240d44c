// The name that the player logs in with, where the lobby shows his nickname instead. Logging out doesn't clear it.
#pragma once

#include <string>

struct ExtraInfo {
    static inline std::string usr_name;
};
