// What the operator tells a banker's table, checked and turned into its own words. Nothing: it can't be used.
#pragma once

#include "client/Json.h"
#include "client/widget/banker/hands.h"
#include "records/banker/BankerSpec.h"

#include <array>

namespace banker {

template <class Value>
using ByHand = std::map<std::string, Value, std::less<>>;
using HandIds = std::vector<std::string>;

struct Opening {
    std::vector<Money> stakes;
    Money usualStake, mostBet;
};
Opening openingOf(const Json& reply);

struct Drawn {
    Money win = 0;
    int prize = 0;  // an item; 0: none
    Bets rebet;
};
std::optional<Drawn> drawnOf(const BankerSpec&, const Json& reply);

// ---- All others want each of these hands in it.

std::optional<ByHand<CardHand>> cardHandsOf(const Json& reply, const HandIds&);
std::optional<std::string> openCardOf(const Json& reply);

struct CardDraw {
    std::vector<std::string> banker;  // the open card, the hole card, then what he drew
    int total = 0;
    ByHand<HandOutcome> outcomes;
};
std::optional<CardDraw> cardDrawOf(const Json& reply, const HandIds&);

// Only who may do what must be told each time, until his hand is finished; the rest may stand in an earlier reply.
std::optional<ByHand<TileHand>> tileHandsOf(const DominoSpec&, const Json& reply, const HandIds&,
                                            const ByHand<TileHand>& before);

struct TileDraw {
    rules::domino::Tiles banker;
    std::array<int, 2> sets{};
    std::string bonus;
    ByHand<BoxOutcome> outcomes;
};
std::optional<TileDraw> tileDrawOf(const DominoSpec&, const Json& reply, const HandIds& called);

}  // namespace banker
