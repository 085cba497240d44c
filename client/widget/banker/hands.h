// The server's data about the hands at a banker's table. The server decides what the player may do and gets back; the
// client only shows that.
#pragma once

#include "records/Money.h"
#include "rules/domino/Tile.h"

#include <optional>

namespace banker {

struct CardHand {
    std::vector<std::string> cards;
    int total = 0;
    Money stake = 0, insurance = 0;
    // `mayHit`: may take another card; if not, the hand is finished.
    bool mayHit = false, mayDouble = false, maySplit = false, mayInsure = false;
};

struct HandOutcome {
    enum Result { unknown, natural, win, push, lose } result = unknown;
    Money back = 0;                      // the money that the player gets back, stake included
    std::optional<Money> insuranceBack;  // none: the hand wasn't insured
};

struct TileHand {
    rules::domino::Tiles tiles;
    // All ways to arrange the tiles in two sets. Each entry has all tiles of the hand; the first two are the first set.
    std::vector<rules::domino::Tiles> combinations;
    Money callCost = 0;
    std::optional<rules::domino::Tile> fourth;
    std::string bonus;
    bool mayCall = false, mayFold = false, mayConfirm = false;
};

// The money that the player gets back from a box of the domino table, stakes included.
struct BoxOutcome {
    Money ante = 0, call = 0, extra = 0;
    std::string bonus;
};

}  // namespace banker
