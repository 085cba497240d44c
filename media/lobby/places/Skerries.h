// The sky over northern seas.
#pragma once

#include "media/paint/Layer.h"

namespace art {

// A curtain of northern lights. It hangs down to about `foot`, and fades before it `ends` at the right.
void northernLights(Layer& picture, double foot, double ends);

}  // namespace art
