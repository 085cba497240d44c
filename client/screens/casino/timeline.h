// Computes when each step of a settlement begins.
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

// The steps for this kind of round. All lengths are known before the first step, so no step can delay the next.
Timeline timeline(const std::vector<Step>&, unsigned kind, const std::function<double(const Step&)>& lengthOf);

}  // namespace tables
