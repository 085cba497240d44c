// Elephants and rhinoceroses who stand up to cheer, from the belly to the shoulders; each brings its own head.
#pragma once

#include "media/sculpt/Sculpture.h"

namespace art {

struct HeavyBody {
    Vec neck;            // between the shoulders
    Colour hide, belly;
    Vec left, right;     // the forefeet, from the neck
};
Mass& heavyBody(Sculpture& sculpture, const HeavyBody& body);  // as large as a cheering figure

}  // namespace art
