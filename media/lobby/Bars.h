// What frames the lobby: header, footer, value boxes, the jackpot meter and the podium.
#pragma once

#include "media/lobby/Brand.h"

namespace lobby {

using namespace art;

Layer headerBar(const Brand& brand, Size size = {960, 84});
Layer footerBar(const Brand& brand, Size size = {960, 92});
Layer valueBox(const Brand& brand, Size size = {200, 40});
Layer jackpotMeter(Size size = {440, 84});

Layer playerFigure(const Hue& hue, Size size = {60, 74});
Layer prizeCup(const Stops& metal, Size size = {44, 44});
Layer portrait(const Brand& brand, Size size = {72, 72});

}  // namespace lobby
