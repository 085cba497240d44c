// Before free games a scroll draws a mystery symbol. In them it fills every reel on which it lies, and pays on all lines.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

// A picture of the announcement, or a clip that plays once. Times count from the announcement's start.
struct MysteryAct {
    Art    art;
    Area   place;
    double from = 0, until = 0;  // when it is seen; `until` 0: to the end
    Name   sound = {};
    double rate = 0;  // of a clip

    // After `waits` seconds it glides, shrinks or fades in, which takes `seconds`.
    double waits = 0, seconds = 0;
    Spot   by = {};
    double scale = 1;
    bool   fades = false;
};

struct MysterySpec {
    std::vector<MysteryAct> acts;  // from back to front

    struct Scroll {
        double from;
        Spot   at;  // of the cell on which the symbol comes to rest
        Extent cell;
        int    rows = 1;
        Art    back = {};
        bool   behind = false;  // the scroll lies behind the acts, which leave a window for it
        Name   loop = {}, rests = {};
    } scroll;

    // On the bar of the free games: what the symbol pays, by this name and its code, and perhaps its picture.
    Art  pays;
    Spot paysAt;
    Area symbolAt = {};

    // What scatters that win free games show in place of their usual clip: `clip` once, and after it `then`.
    struct Trigger {
        Name   clip = {};
        double rate = 0;
        Name   then = {};  // repeats without end
        double thenRate = 0;
    } trigger = {};

    Name lineSound;
    Name mark = "scatter_frame", cellSound = "bop";

    std::string paysOf(Name code) const { return std::string(pays.key).append(code); }
};

inline constexpr int mysteryGames = 10;
inline constexpr int mysteryPrize = 2;  // times the whole bet, for the scatters that win the free games

// The sounds that these games have alike, and then a game's own.
std::vector<Cue> mysteryCues(const std::vector<Cue>& own);

// The assets that the mystery needs for the game's `symbols`, on reels with cells of that size.
std::vector<Asset> assetsOf(const MysterySpec&, const std::vector<Symbol>& symbols, Extent cell);

}  // namespace slots
