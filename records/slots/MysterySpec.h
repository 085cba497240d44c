// A mystery symbol for free games. Before the free games, a scroll chooses the symbol. In the free games the symbol
// fills each reel on which it appears, and pays on all lines.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

// A part of the animation that announces the symbol: a picture, or a clip that plays once. Times are in seconds from
// the start of the announcement.
struct MysteryPart {
    Art    art;
    Area   place;
    double from = 0, until = 0;  // when the part is visible; `until` 0: until the end
    Name   sound = {};
    double rate = 0;  // the rate of a clip

    // After `waits` seconds the part moves by `by`, changes its size to `scale` or fades in. This takes `seconds`.
    double waits = 0, seconds = 0;
    Spot   by = {};
    double scale = 1;
    bool   fades = false;
};

struct MysterySpec {
    std::vector<MysteryPart> parts;  // from back to front

    struct Scroll {
        double from;
        Spot   at;  // the place of the cell on which the symbol comes to rest
        Extent cell;
        int    rows = 1;
        Art    back = {};
        // Whether the scroll lies behind the parts, whose pictures must then leave an opening for it.
        bool   behind = false;
        Name   loopSound = {}, restSound = {};
    } scroll;

    // A sign on the bar of the free games that shows what the symbol pays. The picture's name is this name and the
    // symbol's code.
    Art  pays;
    Spot paysAt;
    Area symbolAt = {};

    // The clips of scatters that win free games: first `clip`, then `then`. They replace the scatters' usual clip.
    struct Trigger {
        Name   clip = {};
        double rate = 0;
        Name   then = {};  // repeats until the free games begin
        double thenRate = 0;
    } trigger = {};

    Name lineSound;
    Name mark = "scatter_frame", cellSound = "bop";

    std::string paysOf(Name code) const { return std::string(pays.key).append(code); }
};

inline constexpr int mysteryGames = 10;
// The payout of the scatters that win free games, as a multiple of the whole bet.
inline constexpr int mysteryPrize = 2;

// The sounds that all these games share, followed by the game's own.
std::vector<Cue> mysteryCues(const std::vector<Cue>& own);

// The assets that the mystery needs for the game's `symbols`. `Extent` is the size of a cell.
std::vector<Asset> assetsOf(const MysterySpec&, const std::vector<Symbol>& symbols, Extent cell);

}  // namespace slots
