// Functions that read the server's replies to running lights and races, and write the fields of requests for draws. An
// empty result means that the server has refused, or that the reply can't be used.
#pragma once

#include "client/Json.h"
#include "client/widget/board/DrawResult.h"

namespace boards {

std::optional<Setup> readSetup(const BoardSpec&, const Json& init);
std::optional<Offer> readOffer(const BoardSpec&, const Json& init);       // empty unless there are odds for every box
std::optional<DrawResult> readDraw(const BoardSpec&, const Json& reply);  // without odds and bets, which `Rounds` adds
std::optional<DrawResult> readLast(const BoardSpec&, const Json& reply);

Json drawFields(const BoardSpec&, const Bets&);

// The bets of a round that follows the server's clock.
struct SharedBets {
    std::optional<Bets> own;        // empty: the server has refused, or the list is incomplete
    std::optional<Money> accepted;  // only in the reply to a bet
    Bets others;
};
SharedBets readSharedBets(const Json& reply);
std::vector<PastRound> readHistory(const Json& init);  // including the round that has just ended

// For the files in families/. `readInto` adds the entries of a reply's map to the first parameter. A list instead of a
// map counts as empty.
void readInto(Bets&, const Json& map);
void readInto(Odds&, const Json& map);
int smallNumberOf(const Json&);  // clamped to -1 ... 100'000; -1 if the value is no number
std::vector<std::string> textsOf(const Json& list);
std::vector<Money> jackpotRangeOf(const Json& init, Name name);  // the first and the last amount of the jackpot display

}  // namespace boards
