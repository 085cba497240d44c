// A bonus stage in which the player picks: whichever cover he touches shows the next prize of the server's list. Then
// the others show theirs, and a panel the result. Places are counted from below the header.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

// Kinds of prizes, as the list names them: "freespin_3".
inline constexpr Name winsGames = "freespin", winsTimes = "betx", winsMoney = "win";

struct Cover {
    Area   at;
    Name   look;         // a picture, or a clip if it ends in "_"
    Name   opened = {};  // a clip that takes its place when it is picked, and plays once
    Spot   prizeAt = {};  // the prize's place, from the cover's middle
    double prizeScale = 1;
};

// Plays once over a picked cover, and is gone.
struct Opening {
    Name   clip = {};
    double rate = 12;
    Extent size = {};
    Spot   at = {};  // its middle, from the cover's
    Name   sound = {};
};

// What the player is told about picking. Tips with seconds come in turn before the first pick; one without stays.
struct Tip {
    Art    art;
    Spot   at;
    double seconds = 0;
};

struct PrizeKind {
    Name             kind;
    std::vector<int> values = {};  // that the stand-in deals, each as often as it is named; money: times the whole bet
    int              from = 0;     // won before the first pick

    // Over its cover: a picture for each value if the name has a `#`, else one picture and the number upon it.
    Art  picture = {}, missed = {};  // missed: over a cover that wasn't picked, if that is another
    Name form = "#";                 // how the number is written; empty: it isn't
    Name sound = {};

    // All that is won of this kind: on the stage, and on the result's panel.
    Caption tally = {}, result = {};
    Name    tallyForm = "#", resultForm = "#";
};

struct RevealSpec {
    Art                    back = {};
    int                    picks = 1;
    std::vector<Cover>     covers = {};
    double                 coverRate = 12;
    std::vector<Tip>       tips = {};
    Opening                opening = {};
    std::vector<PrizeKind> prizes = {};
    Caption                number = {};  // of a prize, from its middle

    struct Rest {                    // the covers that weren't picked
        double after = 0, each = 0;  // seconds
        double coverAlpha = 1, prizeAlpha = 0.5;
        Name   sound = {};
    } rest = {};

    struct Result {
        double after = 2;            // seconds
        Art    panel = {};           // without one, the button alone stands on the stage
        Spot   middle = {480, 285};  // of the panel
        Art    button = {};
        Spot   buttonAt = {};
        Name   sound = {};
    } result = {};

    const PrizeKind* kindOf(Name kind) const;  // null for one that it hasn't got
};

// The usual stage around a game's own covers: a tip at the top, the tallies beside it, and all else under names that
// begin with "bonus_". Of each prize only `kind`, `values` and `from` need be given.
RevealSpec usualStage(Name font, int picks, std::vector<Cover>, std::vector<PrizeKind>);

// Covers of one size around the given middles, which take the looks in turn: "bonus_cover1_" and "bonus_opened1_" …
std::vector<Cover> coversAt(Extent size, const std::vector<Spot>& middles, int looks = 1);

std::vector<Asset> assetsOf(const RevealSpec&, const std::vector<Opening>& more = {});

}  // namespace slots
