// Domino poker: four tiles in two pairs, among players.
#pragma once

#include "rules/domino/hands.h"

namespace rules::domino {

// Of two hands the one with the greater strength wins; no two hands from one set of dominoes are equal. Unlike against
// the banker, a small hand beats a big one.
int qiuQiuStrength(const Tiles& four);

}  // namespace rules::domino
