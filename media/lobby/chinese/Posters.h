// The large buttons of the lobbies for Chinese players: a poster for each kind of games, and a plaque for each game
// between players.
#pragma once

#include "media/lobby/BrandLook.h"
#include "media/paint/Words.h"

namespace art {

constexpr int posterFrames = 4;

// An empty `wallet` stands for games that are still to come. Their poster isn't animated.
void kindPoster(cairo_t* c, const BrandLook&, std::string_view wallet, std::string_view language, int frame, Size size);

void gamePlaque(cairo_t* c, const BrandLook&, std::string_view title, std::string_view language, Size size);

}  // namespace art
