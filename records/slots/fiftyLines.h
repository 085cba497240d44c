// The model of the slots with fifty fixed lines. A wild on the middle reel fills that reel; in free games it takes
// other reels with it, and they may end with a multiplier. A game has two records, each this model with its changes:
//
//     const FiftySpec x::wilds = like(fiftyWilds("slot_x"), [](FiftySpec& wilds) { … });
//     extern const SlotSpec slot_xScreen = like(fiftyLineSlot("slot_x", x::wilds), [](SlotSpec& game) { … });
#pragma once

#include "records/slots/EndAmountSpec.h"
#include "records/slots/WildReelsSpec.h"
#include "records/slots/selector.h"

namespace slots {

inline constexpr int middleReel = 3;

// Twisters that set out from the middle reel. The first that arrives makes all their reels wild.
struct TwisterSpec {
    struct Flight {
        int    column;
        double seconds, x;
        bool   mirrored = false;  // then it is seen left of its x
    };
    ClipArt             clip = {};
    Spot                home = {};
    std::vector<Flight> flights = {};  // from back to front
    bool                overAll = false;  // twisters fly above everything; otherwise just above the reels
    Name                sound = {};       // of each that sets out
    double              winsAfter = 5;    // seconds until the wins are shown,
    std::size_t         fewWins = 10;     // if they are no more than these
};

struct FiftySpec {
    WildReelsSpec paid = {}, free = {};
    Name          paidSound = {}, freeSound = {};  // as a reel turns wild
    double        pause = 1;                       // seconds that wild reels stand without a win
    TwisterSpec   twisters = {};                   // without a clip, all reels turn wild at once
    double        barAfter = 0;                    // seconds before the bar of the free games comes

    struct Scatter {  // once it has won
        Art    frame = {};  // pulses around it
        Name   then = {};   // follows its own clip
        double rate = 0;
    } scatter = {};

    EndAmountSpec end = {};
};

// Of the whole bet, each as often as it is named; 0: these free games end without one.
inline constexpr int endMultipliers[] = {0, 0, 0, 0, 0, 0, 2, 2, 3, 3, 5, 10};

FiftySpec     fiftyWilds(Name id);
WildReelsSpec tallWild(Name clip, double rate, Name opening = {}, double openingRate = 0);

// It lacks symbols, scene and meters; its double-up is the ladder.
SlotSpec fiftyLineSlot(Name id, const FiftySpec&);

// The wild and the letters blink. Scatter, wild and five pictures have these names, or else their codes.
std::vector<Symbol> fiftySymbols(Showing pictures, const std::vector<Name>& names = {});

struct FiftyScene {
    Name   freeBack;
    Spot   logo;  // the middle of its top edge
    Name   lines = "lineBox", bet = "betBox", win = "betWinBox";
    int    logoWidth = 220;
};
// With the bar that most have, and its figures.
void setScene(SlotSpec&, const FiftyScene&);
// Other places and sizes of the bar's elements, from left to right.
void placeBar(SlotSpec&, const std::vector<Area>&, const Readouts&);

// A meter whose name stands above its amount, or before it where the plate leaves room there.
Meter meterOn(Role, Spot plateFoot, Spot amount, Name plate = {});

// The figures on the bar of the free games.
void writeFreeBar(SlotSpec&, Name font, int size, Area games, Area win, std::uint32_t colour = 0xffffff);

// For games with twisters: their lines and boxes stand further out, and they have no double-up.
void asTwisterGame(SlotSpec&);

}  // namespace slots
