// The functions that each kind of show defines, in a file of families/. They read replies, and make the show.
#pragma once

#include "client/Json.h"
#include "client/widget/board/Show.h"

#include <memory>

namespace boards {

bool completeSetup(const LightSpec&, const Json& init, Setup&);  // false: the game can't be shown
Offer offerOf(const LightSpec&, const Json& game);
// Reads everything except the amounts. `round` is the field "game" or "last" of a reply.
DrawResult readResult(const LightSpec&, const Json& round);
Json fieldsOf(const LightSpec&, const Bets&);  // the fields of the request for a draw
std::unique_ptr<Show> makeShow(const LightSpec&, const BoardSpec&, const Setup&);

bool completeSetup(const RaceSpec&, const Json& init, Setup&);
Offer offerOf(const RaceSpec&, const Json& game);
DrawResult readResult(const RaceSpec&, const Json& round);
Json fieldsOf(const RaceSpec&, const Bets&);
std::unique_ptr<Show> makeShow(const RaceSpec&, const BoardSpec&, const Setup&);

Bets lightBetsOf(const Json& betstakes);
std::vector<PastRound> lightHistoryOf(const Json& lastresult);

}  // namespace boards
