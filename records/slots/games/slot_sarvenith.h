#pragma once

#include "records/slots/SlotSpec.h"

namespace slots::sarvenith {

// Sounds that follow the sound of a win, until the next spin or count ends them.
struct Chorus {
    std::vector<Name> after;
    Name              name;
    std::vector<Name> sounds;
    // True: all sounds are repeated, one after another; false: only the last one is repeated.
    bool              round = false;
};

extern const std::vector<Chorus> choruses;

}  // namespace slots::sarvenith
