// The northern lights, for skies over northern seas.
#pragma once

#include "media/paint/Layer.h"

namespace art {

// A curtain of northern lights. It hangs down to about `foot`, and fades out towards the right, where it ends at
// `ends`.
void northernLights(Layer& picture, double foot, double ends);

}  // namespace art
