#include "client/screens/board/family.h"
#include "client/screens/board/replies.h"
#include "client/widget/board/races/Pond.h"
#include "client/widget/board/races/Track.h"

#include <algorithm>

namespace boards {

namespace {

// The racers that have won. Empty if the reply names the same racer, or none, in the first two places.
Placing placingOf(const RaceSpec& race, const Json& resultJson) {
    const auto racerOf = [&](const Json& value) {
        const int number = smallNumberOf(value);
        return number >= 1 && number <= race.racers() ? number : 0;
    };
    std::vector<int> placed;
    for (const char* key : {"winunit", "winracer"})  // a reply has one of them
        for (const Json& one : listOf(field(resultJson, key))) placed.push_back(racerOf(one));
    placed.resize(2);
    if (placed[0] == placed[1]) return {};
    return {placed[0], placed[1], racerOf(field(resultJson, "winunitex"))};
}

PastRound finishOf(const RaceSpec& race, const Json& resultJson) {
    const std::string kind = textOf(field(resultJson, "wintype"), "normal");
    const int multiplier = kind == "multiplier" ? std::max(1, smallNumberOf(field(resultJson, "multiplier"))) : 1;
    return {kind, race.winningBoxes(kind, placingOf(race, resultJson)), {}, multiplier};
}

std::vector<PastRound> lastFiveOf(const RaceSpec& race, const Json& holder) {
    std::vector<PastRound> history;
    for (const Json& entry : listOf(field(holder, "lastfive_match"))) history.push_back(finishOf(race, entry));
    return history;
}

}  // namespace

bool completeSetup(const RaceSpec&, const Json& init, Setup& setup) {
    setup.jackpot = jackpotRangeOf(init, "b");
    return true;
}

Offer offerOf(const RaceSpec& race, const Json& game) {
    const Json& initial = field(game, "initial");
    Offer offer{{}, lastFiveOf(race, initial), {}};
    readInto(offer.odds, field(initial, "racerodds"));
    readInto(offer.rebet, field(game, "rebet", "racerbets"));
    return offer;
}

DrawResult readResult(const RaceSpec& race, const Json& round) {
    const Json& resultJson = field(round, "result");
    DrawResult result{finishOf(race, resultJson)};
    readInto(result.odds, field(round, "racerodds"));
    readInto(result.bets, field(round, "betstakes"));
    result.history = lastFiveOf(race, round);
    result.placing = placingOf(race, resultJson);
    result.winOdds = smallNumberOf(field(resultJson, "winodds"));
    return result;
}

Json fieldsOf(const RaceSpec&, const Bets& bets) { return {{"betstakes", bets}}; }

std::unique_ptr<Show> makeShow(const RaceSpec& race, const BoardSpec& game, const Setup&) {
    if (const auto* pond = std::get_if<PondSpec>(&race.course)) return std::make_unique<Pond>(*pond);
    return std::make_unique<Track>(race, std::get<TrackSpec>(race.course), game);
}

}  // namespace boards
