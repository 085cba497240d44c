// The pictures that fly across the table when somebody plays a run, a bomb or a rocket.
#pragma once

#include "media/paint/Gallery.h"

namespace art::casino_doudizhu_multiplayer {

void addPlays(Gallery&);

}  // namespace art::casino_doudizhu_multiplayer
