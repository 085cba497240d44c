#pragma once

#include "records/slots/SlotSpec.h"

namespace slots::sarvenith {

// Sounds that follow the sound of a win, until the next spin or count ends them.
struct Chorus {
    std::vector<Name> after;
    Name              name;
    std::vector<Name> sounds;
    bool              repeatsAll = false;  // all sounds, one after another; otherwise only the last one
};

extern const std::vector<Chorus> choruses;

}  // namespace slots::sarvenith
