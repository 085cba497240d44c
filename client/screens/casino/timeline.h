// When each step of a settlement begins.
#pragma once

#include "records/tables/TableSpec.h"

#include <functional>

namespace tables {

struct Cue {
    double at;  // seconds from the start
    const Step* step;
};

struct Timeline {
    std::vector<Cue> cues;
    double end = 0;
};

// The steps of that kind of round. All lengths are known before it starts, so no step can keep the next waiting.
Timeline timeline(const std::vector<Step>&, unsigned kind, const std::function<double(const Step&)>& lengthOf);

}  // namespace tables
