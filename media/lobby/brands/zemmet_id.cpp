/*
 * Builds a brand's look from mirrored terraces, with bamboo joints and a kite runner.
 */
#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/WalletDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::zemmet_id {

BrandLook look() {
    // The kite tails lie behind the letters, and no device covers them in front.
    return {"zemmet_id", 0x2e8ad6, 0xff5a3a, 0x0c2c50, hall::mirrorTerraces, bambooJoints(),
            {.text = "ZEMMET", .behind = device::kiteTails},
            typeface::sweet, metal::gold,
            {greeter::kiteRunner, matter::horn, {0xf0f08a, 0xa8c03a, 0x4a7014}}};
}

}  // namespace art::zemmet_id
