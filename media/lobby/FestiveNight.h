// The festive night of the compiled brand: a violet sunburst with drifting star coins.
#pragma once

#include "media/paint/Studio.h"

namespace lobby {

using namespace art;

enum class Scene {
    login,    // closer, quiet in the middle
    loading,  // closer still, the light behind the mark
    lobby,    // calm and dark, since tiles lie on it
};

Layer festiveNight(Scene scene, Size size = {960, 640});

}  // namespace lobby
