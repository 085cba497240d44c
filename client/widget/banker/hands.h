// The server's data about hands and boxes. The client applies no rules to them.
#pragma once

#include "records/Money.h"
#include "rules/domino/Tile.h"

#include <optional>

namespace banker {

struct CardHand {
    std::vector<std::string> cards;
    int total = 0;
    Money stake = 0, insurance = 0;
    bool mayHit = false, mayDouble = false, maySplit = false, mayInsure = false;  // a hand that may not hit is finished
};

struct HandOutcome {
    enum Result { unknown, natural, win, push, lose } result = unknown;
    Money back = 0;                      // stake included
    std::optional<Money> insuranceBack;  // none: the hand wasn't insured
};

struct TileHand {
    rules::domino::Tiles tiles;
    std::vector<rules::domino::Tiles> combinations;  // the first set of each arrangement
    Money bet = 0;                                   // what a call costs
    std::optional<rules::domino::Tile> fourth;
    std::string bonus;
    bool mayCall = false, mayFold = false, mayConfirm = false;
};

// What a box of the domino table gets back, stakes included.
struct BoxOutcome {
    Money ante = 0, call = 0, extra = 0;
    std::string bonus;
};

}  // namespace banker
