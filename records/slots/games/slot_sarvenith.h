#pragma once

#include "records/slots/SlotSpec.h"

namespace slots::sarvenith {

// What is heard after one of the win's sounds, until the next spin or count ends it.
struct Chorus {
    std::vector<Name> after;
    Name              name;
    std::vector<Name> sounds;
    bool              round = false;  // again and again; otherwise the last one goes on
};

extern const std::vector<Chorus> choruses;

}  // namespace slots::sarvenith
