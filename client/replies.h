// Reads what the server's replies to all games have in common.
#pragma once

#include "client/Fields.h"
#include "records/skins/awards.h"

struct Stakes {
    std::vector<Money> values;  // without any, nobody can play
    Money usual = 0;            // the stake to begin with, which may be none of `values`
    std::size_t first = 0;      // its index; 0 also if it is none of them

    void read(const Fields& game) {
        game("stakes", values)("dfstake", usual);
        std::erase_if(values, [](Money value) { return value <= 0; });
        if (const auto at = std::ranges::find(values, usual); at != values.end())
            first = std::size_t(at - values.begin());
    }
};

// The number of a prize other than money; 0: none.
inline int itemIn(const Json& draw) {
    const Json& jackpot = field(draw, "jackpot");
    return numberOf(field(jackpot, "awards")) == ItemAwardSkin::kind ? int(numberOf(field(jackpot, "amount"))) : 0;
}

// A jackpot in money; 0: none.
inline Money cashIn(const Json& draw) {
    const Json& jackpot = field(draw, "jackpot");
    const bool won = numberOf(field(jackpot, "awards")) > 0 && itemIn(draw) == 0;
    return won ? amountOf(field(jackpot, "amount")).value_or(0) : 0;
}
