// A card's name is said by the server and is the name of its picture.
#pragma once

#include <string>
#include <vector>

#include "records/Assets.h"

// "2S" to "AD": the rank, then the suit (S, H, C or D). Ranks rise, each in its four suits.
std::vector<std::string> allCards();

// Cards that are dealt on a table fill their pictures, and faces are as large as the back.
inline constexpr Art  backcover = {"backcover", 150, 210}, blackCard = {"black card", 150, 210};
inline constexpr Art  cutHint = {"cut_hint", 440, 64};      // what to do with a new shoe
inline constexpr Art  burntSign = {"burnt_sign", 440, 56};  // above the cards that go out of play with its cut
inline constexpr Area cardIndex = {2, 5, 19, 51};  // where a face tells its rank and suit

// A hand's points. Their pictures are centred on one of its cards, and high enough to show the points at its foot.
inline constexpr Art pointsDisc = {"score_Ellipse", 96, 280}, pointsFigure = {"score_#", 96, 280};
