#include "records/slots/games/slot_rostavel.h"

#include "client/assets.h"
#include "tour/slots/GameChecks.h"
#include "tour/World.h"

#include <cmath>

namespace slot_rostavel_tour {

// Once the wheel's sign shows what was won, the field that was drawn must lie under the pointer.
bool wheelRests(const Slot& slot, const Json& outcome) {
    const auto pictured = [](const char* key) { return assets.gameAssetsManager.texture(key); };
    const Json& drawn = field(outcome, "bonusdata", "wheel_position");
    bool fits = true, over = false;
    eachVisible<Image>(slot, [&](const Image& image) {
        if (image.texture() == pictured("bonusWin_bg")) over = true;
        if (image.texture() != pictured("wheelSpin") || drawn.is_null()) return;
        const double turned = image.parent()->rotation().degrees() - 31 - 10. * drawn.get<int>();
        fits = std::abs(std::remainder(turned, 360)) < 3;
    });
    return fits || !over;
}

extern const GameChecks checks{.fits = wheelRests};

}  // namespace slot_rostavel_tour
