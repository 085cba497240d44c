#include "media/slots/SlotFeatures.h"

namespace art {

#define EACH(game) namespace features::game { SlotFeatures describe(); }
#include "media/slots/features.list"
#undef EACH

SlotFeatures featuresOf([[maybe_unused]] std::string_view id) {
#define EACH(game) if (id == #game) return features::game::describe();
#include "media/slots/features.list"
#undef EACH
    return {};
}

}  // namespace art
