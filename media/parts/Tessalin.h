// Draws Tessalin, a captain with a sword, 150 units wide and 372 high. All her pictures use this drawing, so that she
// always looks the same.
#pragma once
#include "media/paint/Figure.h"

namespace art {

enum class Repose { standing, seated };

struct Stance {
    double phase = 0;                  // the wind moves her hair and sash once while this runs from 0 to 1
    double leap = 0;                   // how far her feet are off the ground, from 0 to 1
    double blade = 0;                  // turns her sword, clockwise
    double smile = .3;                 // 1 is a broad smile
    double guard = 0;                  // 1: the knees are bent, and the blade points forward
    double raised = 0;                 // 1: the sword is raised above her head
    Repose repose = Repose::standing;  // when she sits, she is 100 units above the ground
};
void tessalin(Figure& figure, const Stance& stance);

}  // namespace art
