// A model for slots with fifty fixed lines. If a wild appears on the middle reel, it fills this reel. In free games
// other reels turn wild with it, and at the end there may be a multiplier. A game has two records, which copy models
// and change them:
//
//     const FiftySpec x::features = copyWith(fiftyWilds("slot_x"), [](FiftySpec& wilds) { … });
//     extern const SlotSpec slot_xScreen = copyWith(fiftyLineSlot("slot_x", x::features), [](SlotSpec& game) { … });
#pragma once

#include "records/slots/EndAmountSpec.h"
#include "records/slots/WildReelsSpec.h"
#include "records/slots/selector.h"

namespace slots {

inline constexpr int middleReel = 3;

// Whirlwinds that start from the middle reel and move to other reels. When the first arrives, all these reels turn
// wild.
struct TwisterSpec {
    struct Flight {
        int    column;
        double seconds, x;
        bool   mirrored = false;  // a mirrored twister is drawn to the left of its `x`
    };
    ClipArt             clip = {};
    Spot                home = {};
    std::vector<Flight> flights = {};     // in drawing order
    bool                overAll = false;  // true: twisters fly in front of everything; false: only of the reels
    Name                sound = {};       // played whenever a twister starts
    // Seconds from the twisters' start until wins are shown, if there are no more than `fewWins`.
    double              winsAfter = 5;
    std::size_t         fewWins = 10;     // with more wins, these are shown at once
};

struct FiftySpec {
    WildReelsSpec paid = {}, free = {};
    Name          paidSound = {}, freeSound = {};  // played when a reel turns wild
    double        pause = 1;                       // for how many seconds wild reels are shown if nothing was won
    TwisterSpec   twisters = {};                   // without a clip, all reels turn wild at once
    double        barAfter = 0;                    // seconds until the bar of the free games appears

    struct Scatter {        // how a scatter looks after a win
        Art    frame = {};  // pulses around the scatter
        Name   then = {};   // a clip that follows the scatter's own
        double rate = 0;
    } scatter = {};

    EndAmountSpec end = {};
};

// The multiples of the whole bet that may be paid at the end of free games. A value that is listed several times comes
// more often. 0: nothing is paid.
inline constexpr int endMultipliers[] = {0, 0, 0, 0, 0, 0, 2, 2, 3, 3, 5, 10};

FiftySpec     fiftyWilds(Name id);
WildReelsSpec tallWild(Name clip, double rate, Name opening = {}, double openingRate = 0);

// The model of the game's record, without symbols, scene and meters. The double-up is the ladder.
SlotSpec fiftyLineSlot(Name id, const FiftySpec&);

// A scatter, a wild, five pictures and the letters. Wild and letters blink. `names` are the pictures' names; empty: the
// codes.
std::vector<Symbol> fiftySymbols(Showing pictures, const std::vector<Name>& names = {});

struct FiftyScene {
    Name   freeBack;
    Spot   logo;  // the middle of the logo's upper edge
    Name   lines = "lineBox", bet = "betBox", win = "betWinBox";
    int    logoWidth = 220;
};
// Sets the scene, with the usual bar and its digits.
void setScene(SlotSpec&, const FiftyScene&);
// Changes the places and sizes of the bar's elements, which are listed from left to right.
void placeBar(SlotSpec&, const std::vector<Area>&, const Readouts&);

// A meter on a plate. Its name stands above the amount, or to the left of it if the plate has enough room there.
Meter meterOn(Role, Spot plateFoot, Spot amount, Name plate = {});

// Sets the numbers on the bar of the free games.
void writeFreeBar(SlotSpec&, Name font, int size, Area games, Area win, std::uint32_t colour = 0xffffff);

// Changes a game that has twisters: lines and boxes stand further outside, and there is no double-up.
void asTwisterGame(SlotSpec&);

}  // namespace slots
