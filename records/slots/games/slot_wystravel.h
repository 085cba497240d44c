#pragma once

#include "records/slots/CellClips.h"
#include "records/slots/ReelPickSpec.h"
#include "records/slots/RevealSpec.h"
#include "records/slots/WildReelsSpec.h"

#include <array>

namespace slots::wystravel {

// A kind of free games.
struct Kind {
    Name      name;  // the name in the server's messages
    Name      set;   // the name of the strips
    CellClips sign;
    Name      sound;
    Art       plate;  // the kind's name on the bar of the free games
};
enum KindNumber { goldRush, goldFever, strikeLucky };

extern const std::array<Kind, 3> kinds;
extern const CellClips           signWins;
extern const ReelPickSpec        signPick;
extern const WildReelsSpec       feverWilds;
extern const RevealSpec          luckyStrike;  // its prizes are symbols, which then turn wild

inline constexpr Spot plateAt{640, 4};
inline constexpr Area luckySymbols{838, 12, 104, 52};  // counted from the plate's corner

}  // namespace slots::wystravel
