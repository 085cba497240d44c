#include "client/screens/board/family.h"
#include "client/screens/board/replies.h"
#include "client/widget/board/lights/Journey.h"
#include "client/widget/board/lights/RingShow.h"

#include <algorithm>

namespace boards {

namespace {

constexpr std::size_t mostStops = 64;

PastRound pastOf(const Json& resultJson) {
    return {textOf(field(resultJson, "wintype"), "normal"), textsOf(field(resultJson, "winlight")),
            textOf(field(resultJson, "winbtp")), std::max(1, smallNumberOf(field(resultJson, "multiplier")))};
}

Odds oddsOf(const Json& holder) {
    Odds odds;
    for (const char* key : {"lightodds", "otherodds"}) readInto(odds, field(holder, key));
    return odds;
}

// The lamps on which the light stops. Empty if the server names a lamp that the ring doesn't have.
std::vector<int> stopsOf(const LightSpec& light, const Json& winpos) {
    std::vector<int> stops;
    if (light.stops == LightSpec::list) {
        for (const Json& lamp : listOf(winpos)) stops.push_back(smallNumberOf(lamp) - 1);
    } else {
        stops.push_back(smallNumberOf(field(winpos, "normal")));
        for (const Json& lamp : listOf(field(winpos, "bonus"))) stops.push_back(smallNumberOf(lamp));
    }
    const auto onRing = [&](int lamp) { return lamp >= 0 && lamp < std::ssize(light.lamps); };
    return std::ranges::all_of(stops, onRing) && stops.size() <= mostStops ? stops : std::vector<int>{};
}

}  // namespace

std::vector<PastRound> lightHistoryOf(const Json& list) {
    std::vector<PastRound> history;
    for (const Json& entry : listOf(list)) history.push_back(pastOf(entry));
    return history;
}

Bets lightBetsOf(const Json& betstakes) {
    Bets bets;
    for (const char* key : {"lightbets", "otherbets"}) readInto(bets, field(betstakes, key));
    return bets;
}

bool completeSetup(const LightSpec& light, const Json& init, Setup& setup) {
    setup.jackpot = jackpotRangeOf(init, light.meter.jackpotField);
    setup.ring = textsOf(field(init, "last", "symposition"));
    if (setup.ring.empty()) setup.ring = textsOf(field(init, "game", "initial", "symposition"));
    const auto known = [symbols = light.symbols()](const std::string& one) {
        return std::ranges::count(symbols, one) > 0;
    };
    return setup.ring.size() == light.lamps.size() && std::ranges::all_of(setup.ring, known);
}

Offer offerOf(const LightSpec&, const Json& game) {
    const Json& initial = field(game, "initial");
    return {oddsOf(initial), lightHistoryOf(field(initial, "lastresult")), lightBetsOf(field(game, "rebet"))};
}

DrawResult readResult(const LightSpec& light, const Json& round) {
    const Json& resultJson = field(round, "result");
    DrawResult result{pastOf(resultJson)};
    result.odds = oddsOf(round);
    result.bets = lightBetsOf(field(round, "betstakes"));
    for (const char* key : {"light", "other"})
        readInto(result.othersWinningBets, field(resultJson, "winother", "winstakes", key));
    result.history = lightHistoryOf(field(round, "lastresult"));
    result.stops = stopsOf(light, field(resultJson, "winpos"));
    result.firstSymbol = textOf(field(resultJson, "normal_winlight"));
    result.winOdds = smallNumberOf(field(resultJson, "winodds"));
    for (const Json& symbol : listOf(field(resultJson, "fightslot"))) result.fightSlot.push_back(smallNumberOf(symbol));
    return result;
}

Json fieldsOf(const LightSpec&, const Bets& bets) {
    Json stakes{{"lightbets", Json::object()}, {"otherbets", Json::object()}};
    for (const auto& [box, amount] : bets) stakes[isSide(box) ? "otherbets" : "lightbets"][box] = amount;
    return {{"betstakes", stakes}, {"ptype", "pointa"}};
}

std::unique_ptr<Show> makeShow(const LightSpec& light, const BoardSpec&, const Setup& setup) {
    if (const auto* journey = std::get_if<JourneySpec>(&light.scene))
        return std::make_unique<Journey>(light, *journey, setup);
    return std::make_unique<RingShow>(light, setup);
}

}  // namespace boards
