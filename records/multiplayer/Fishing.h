// The pictures of the fishing game.
#pragma once

#include "records/multiplayer/MultiplayerSpec.h"

namespace multiplayer::fishing {

struct FishPicture {
    std::string_view name;       // the name of the fish's kind
    Extent           size;       // includes fins and feelers
    double           bend = 0;   // how far the tail swings
    double           waves = 0;  // how many waves the swimming body forms at the same time
};
extern const std::vector<FishPicture> fishPictures;
// The beginning of the names of a fish's pictures.
std::string                           fishPicture(std::string_view name);

inline constexpr int barrels = 4;  // kinds of barrels; stronger shots have larger ones
inline constexpr Art barrelPicture = {"sea_barrel#", 204, 122}, cannonPicture = {"sea_cannon", 134, 120},
                     shotPicture = {"sea_shot#", 92, 52}, netPicture = {"sea_net", 160, 160},
                     flashPicture = {"sea_flash", 144, 144}, coinPicture = {"sea_coin_", 40, 40},
                     namePicture = {"sea_name", 126, 56}, pricePicture = {"sea_price", 92, 30},
                     chandelierPicture = {"sea_chandelier", 250, 150}, beamPicture = {"sea_beam", 100, 320},
                     ripplePicture = {"sea_ripple", 300, 300}, glowPicture = {"sea_glow", 96, 96}, bubblePicture = {"sea_bubble", 24, 24},
                     raysPicture = {"sea_rays", 320, 320};

}  // namespace multiplayer::fishing
