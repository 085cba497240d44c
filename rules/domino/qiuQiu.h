// Domino poker: four tiles in two pairs, among players.
#pragma once

#include "rules/domino/hands.h"

namespace rules::domino {

// The greater wins, and no two hands of one set tie. Here a small hand beats a big one.
int qiuQiuStrength(const Tiles& four);

}  // namespace rules::domino
