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

// ---- In each of these a reply must tell all of the given hands.

std::optional<ByHand<CardHand>> cardHandsOf(const Json& reply, const HandIds&);
std::optional<std::string> openCardOf(const Json& reply);

struct CardDraw {
    std::vector<std::string> banker;  // the open card, the hole card, then what the banker drew
    int total = 0;
    ByHand<HandOutcome> outcomes;
};
std::optional<CardDraw> cardDrawOf(const Json& reply, const HandIds&);

// What a hand may do must be told each time, until it is finished; the rest may stand in an earlier reply.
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
