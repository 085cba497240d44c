// The sky over northern seas.
#pragma once

#include "media/paint/Layer.h"

namespace art {

// A curtain of northern lights. It hangs down to about `foot`, and fades out to the right, where it `ends`.
void northernLights(Layer& picture, double foot, double ends);

}  // namespace art
