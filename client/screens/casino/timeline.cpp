/*
 * Lines up the steps that match the kind of round, each beginning when the previous one's length
 * and hold are over.
 */
#include "client/screens/casino/timeline.h"

namespace tables {

Timeline timeline(const std::vector<Step>& steps, unsigned kind, const std::function<double(const Step&)>& lengthOf) {
    Timeline line;
    for (const Step& step : steps) {
        if (!(step.when & kind)) continue;
        // The cue points into `steps`, which must outlive the timeline.
        line.cues.push_back({line.end, &step});
        line.end += lengthOf(step) + step.hold;
    }
    return line;
}

}  // namespace tables
