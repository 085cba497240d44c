// The festive night of the compiled brand: a violet sunburst with drifting star coins.
#pragma once

#include "media/paint/Figure.h"

namespace art {

enum class Scene {
    login,    // closer, quiet in the middle
    loading,  // closer still, the light behind the mark
    lobby,    // calm and dark, since tiles lie on it
};

void festiveNight(cairo_t* c, Scene scene, Size size);

}  // namespace art
