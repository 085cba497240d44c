// Reads and checks the server's replies to games against the banker. Empty results mean that the reply can't be used.
#pragma once

#include "client/Json.h"
#include "client/widget/banker/hands.h"
#include "records/banker/BankerSpec.h"

#include <array>

namespace banker {

template <class Value>
using ByHand = std::map<std::string, Value, std::less<>>;
using HandIds = std::vector<std::string>;

Money mostBetIn(const Json& init);  // on each box

struct DrawResult {
    Money win = 0, jackpot = 0;  // the player sees the jackpot only in his balance, at the end of the round
    int prize = 0;               // the number of the item that is won; 0: none
    Bets rebet;
};
std::optional<DrawResult> drawnOf(const BankerSpec&, const Json& reply);

// ---- These functions return nothing if the reply lacks one of the given hands.

std::optional<ByHand<CardHand>> cardHandsOf(const Json& reply, const HandIds&);
std::optional<std::string> openCardOf(const Json& reply);

struct CardDraw {
    std::vector<std::string> banker;  // the open card, the hole card, then what the banker drew
    int total = 0;
    ByHand<HandOutcome> outcomes;
};
std::optional<CardDraw> cardDrawOf(const Json& reply, const HandIds&);

// Every reply must list the possible moves of a hand that isn't finished. Other values may be missing if `before` has
// them.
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
