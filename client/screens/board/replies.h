// What the operator's replies to a running light or a race mean, and what its draws carry. Nothing: refused, or not to
// be used.
#pragma once

#include "client/Json.h"
#include "client/widget/board/Result.h"

namespace boards {

std::optional<Terms> readTerms(const BoardSpec&, const Json& init);
std::optional<Offer> readOffer(const BoardSpec&, const Json& init);   // with odds for every box
std::optional<Result> readDraw(const BoardSpec&, const Json& reply);  // without odds and bets, which the player has
std::optional<Result> readLast(const BoardSpec&, const Json& reply);

Json drawFields(const BoardSpec&, const Bets&);

// What is staked in a game on the server's clock.
struct Staked {
    std::optional<Bets> own;        // nothing: refused, or not told as a whole
    std::optional<Money> accepted;  // told only by the reply to a bet
    Bets others;
};
Staked readStaked(const Json& reply);
std::vector<Past> readHistory(const Json& init);  // the round that has just ended included

// For the families: fills a map from a reply. A list in the place of a map holds nothing.
void readInto(Bets&, const Json& map);
void readInto(Odds&, const Json& map);
int smallNumberOf(const Json&);  // from -1 to 100'000; -1 for what is no number
std::vector<std::string> textsOf(const Json& list);
std::vector<Money> seedOf(const Json& init, Name name);

}  // namespace boards
