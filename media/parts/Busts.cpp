#include "media/parts/Busts.h"

namespace art {

void endBelow(Figure& figure, double foot) {
    figure.view();
    fade(figure.canvas, painted(blob({{-10, -20, corner}, {160, -20, corner}, {160, foot - 34, corner}, {128, foot - 9}, {75, foot}, {22, foot - 9},
                                      {-10, foot - 34, corner}}), white));
}

}  // namespace art
