// The pictures of playing cards. A card's picture has the name that the server gives to the card.
#pragma once

#include <string>
#include <vector>

#include "records/Assets.h"

// The names of all cards, from "2S" to "AD": the rank, then the suit (S, H, C or D). The order is by rank, then by
// suit.
std::vector<std::string> allCards();

// The pictures of cards on a table have no margins. Faces have the same size as the back.
inline constexpr Art  backcover = {"backcover", 150, 210}, blackCard = {"black card", 150, 210};
inline constexpr Art  cutHint = {"cut_hint", 440, 64};      // a hint on how to cut a new pack of cards
inline constexpr Art  burntSign = {"burnt_sign", 440, 56};  // a sign above the cards that are put aside after the cut
inline constexpr Art  peelHint = {"peel_hint", 64, 80};     // a hand that shows how to peel a card open
inline constexpr Spot peelGrip = {-19, -28};                // where its fingers meet, counted from its middle
inline constexpr Area cardIndex = {2, 5, 19, 51};           // where a face shows its rank and suit

// Pictures that show a hand's points. They lie centred on one of the hand's cards, and are high enough to show the
// points at that card's lower end.
inline constexpr Art pointsDisc = {"score_Ellipse", 96, 280}, pointsFigure = {"score_#", 96, 280};
