#include "operator/Digest.h"
#include "operator/Player.h"

namespace standin {
// These players are only for testing.
std::vector<Player> allPlayers() {
    return {
        {.user = "mira", .name = "Mira", .password = sha1("mira888")},
        {.user = "anwar", .name = "Anwar", .password = sha1("anwar888"), .multiwallet = false},
        {.user = "linh", .name = "Linh", .password = sha1("linh888")},
    };
}
}  // namespace standin
