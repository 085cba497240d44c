// Tessalin, the sword captain, who looks the same wherever she appears. She is 150 units wide and 372 high.
#pragma once
#include "media/paint/Figure.h"

namespace art {

enum class Repose { standing, seated };

struct Stance {
    double phase = 0;   // of the wind in her hair and sash, once from 0 to 1
    double leap = 0;    // how far her feet are off the ground, from 0 to 1
    double blade = 0;   // turns her sword, clockwise
    double smile = .3;  // 1 broad
    double guard = 0;   // 1: knees bent, the blade forward
    double raised = 0;  // 1: the sword above her head
    Repose repose = Repose::standing;  // who sits does so 100 units above the ground
};
void tessalin(Figure& figure, const Stance& stance);

}  // namespace art
