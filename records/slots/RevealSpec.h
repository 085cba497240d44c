// A bonus stage in which the player picks covers, such as boxes or shells. The server has already sent a list of
// prizes: whichever cover the player touches, it shows the next prize in the list. Afterwards the other covers show
// what they hide, and a panel shows the result. Places are counted from below the header.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

// Kinds of prizes: free games, multiples of the bet, and money. The server's list contains names such as "freespin_3".
inline constexpr Name winsGames = "freespin", winsTimes = "betx", winsMoney = "win";

struct Cover {
    Area   at;
    Name   look;          // a picture, or a clip if it ends in "_"
    Name   opened = {};   // a clip that plays once and replaces the cover when it is picked
    Spot   prizeAt = {};  // counted from the cover's middle
    double prizeScale = 1;
};

// A clip that plays once over a picked cover and then disappears.
struct Opening {
    Name   clip = {};
    double rate = 12;
    Extent size = {};
    Spot   at = {};  // the clip's middle, counted from the cover's middle
    Name   sound = {};
};

// A hint that tells the player to pick. Hints with `seconds` are shown one after another before the first pick. A hint
// without `seconds` stays.
struct Hint {
    Art    art;
    Spot   at;
    double seconds = 0;
};

struct PrizeKind {
    Name             kind;
    // Values from which the stand-in draws the prizes. A value that is listed several times is drawn more often. Money
    // is a multiple of the whole bet.
    std::vector<int> values = {};
    int              from = 0;  // the amount of this kind that the player has before the first pick

    // This picture is drawn over the cover. If its name contains `#`, there is a picture for each value; otherwise one
    // picture is drawn with the number on it.
    Art  picture = {}, missed = {};  // `missed` is for covers that weren't picked, if these have another picture
    Name form = "#";                 // how the number is written; empty: no number
    Name sound = {};

    // The sum of all prizes of this kind: on the stage, and on the panel with the result.
    Caption tally = {}, result = {};
    Name    tallyForm = "#", resultForm = "#";
};

struct RevealSpec {
    Art                    back = {};
    int                    picks = 1;
    std::vector<Cover>     covers = {};
    double                 coverRate = 12;
    std::vector<Hint>      hints = {};
    Opening                opening = {};
    std::vector<PrizeKind> prizes = {};
    Caption                number = {};  // the place of a prize's number, counted from the prize's middle

    struct Rest {                    // the covers that weren't picked
        double after = 0, each = 0;  // seconds before the first of them opens, and between two of them
        double coverAlpha = 1, prizeAlpha = 0.5;
        Name   sound = {};
    } rest = {};

    struct Result {
        double after = 2;            // seconds from the last cover until the panel
        Art    panel = {};           // none: only the button is shown
        Spot   middle = {480, 285};  // the panel's middle
        Art    button = {};
        Spot   buttonAt = {};
        Name   sound = {};
    } result = {};

    const PrizeKind* kindOf(Name kind) const;  // null if the stage has no such prizes
};

// The usual stage, with a game's own covers. It has a hint at the top and sums beside the covers, and the names of its
// pictures begin with "bonus_". The prizes need only `kind`, `values` and `from`.
RevealSpec usualStage(Name font, int picks, std::vector<Cover>, std::vector<PrizeKind>);

// Covers of the same size, with their middles at the given places. There are `looks` different pictures, which the
// covers use in turn: "bonus_cover1_" and "bonus_opened1_" for the first, and so on.
std::vector<Cover> coversAt(Extent size, const std::vector<Spot>& middles, int looks = 1);

std::vector<Asset> assetsOf(const RevealSpec&, const std::vector<Opening>& more = {});

}  // namespace slots
