// The rules of domino poker among players. A hand has four tiles, in two pairs.
#pragma once

#include "rules/domino/hands.h"

namespace rules::domino {

// The hand with the greater strength wins. No two hands from one set of dominoes have the same strength. Here a small
// hand beats a big one, unlike in games against the banker.
int qiuQiuStrength(const Tiles& four);

}  // namespace rules::domino
