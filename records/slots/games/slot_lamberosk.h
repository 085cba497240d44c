#pragma once

#include "records/slots/CellClips.h"
#include "records/slots/ReelPickSpec.h"

#include <map>

namespace slots::lamberosk {

extern const ReelPickSpec               eggPick;
extern const CellClips                  wildWins, eggBreaks;
extern const std::map<int, CellClips>   hatched;  // by the number of free games that the egg contains
extern const std::map<Name, CellClips>  eaten;    // by the code of the dinosaur that is eaten

inline constexpr Name eatSound = "slot_lamberosk_dinoEat", roarSound = "slot_lamberosk_lamberoskRoar", hatchedCountSound = "slot_lamberosk_moneyloop";

inline constexpr int picks = 3;
inline constexpr int eggGames[] = {2, 2, 2, 5, 5, 10};  // each egg contains one of these numbers of free games
inline constexpr int multipliers[] = {2, 2, 3};         // the eggs that start the free games also bring one of these

}  // namespace slots::lamberosk
