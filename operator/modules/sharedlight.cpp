// Running lights at a shared table, whose rounds run by the clock. A jackpot pays all players at the table a multiple
// of their stakes.
//
// Tests can order an outcome with a `Script` for the request that places a bet; `boardDraws::WantedOutcome` lists the
// words.
#include "operator/boards/lights.h"
#include "operator/SharedTable.h"

namespace standin {
namespace {
// The game's id in requests for results. It differs from the game's id in the lobby, since real operators may use two
// ids for one game, and the client must cope with that.
constexpr std::string_view idOfResults = "sharedlight";

class LightDealer : public Dealer {
public:
    LightDealer(const boards::BoardSpec& spec, Random& random)
        : spec(spec), light(std::get<boards::LightSpec>(spec.show)), odds(boardDraws::dealOdds(light, random)) {
        while (memory.results.size() < TableMemory::remembered) draw("", {}, random);
    }

    std::vector<std::string> areas() const override {
        std::vector<std::string> ids;
        for (const boards::Box& box : spec.boxes) ids.push_back(box.id);
        return ids;
    }

    Json opening(const TableLimits&) const override {
        return {{"id", idOfResults},
                {"initial", boardDraws::initialOf(light, odds, memory.results)},
                {"lastresult", memory.results}};
    }

    Draw draw(const std::string& outcome, const Bets& bets, Random& random) override {
        const boardDraws::WantedOutcome wanted(outcome);
        auto wantedDraw = boardDraws::drawLight(light, odds, wanted, bets, random);
        const boardDraws::LightDraw drawn =
            wantedDraw ? *wantedDraw : *boardDraws::drawLight(light, odds, boardDraws::WantedOutcome(""), {}, random);
        const bool jackpot =
            drawn.lamps.kind == "normal" && (wanted.scripted ? wanted.jackpot : random.chance(jackpotChance));
        const auto withJackpot = [=](const Bets& staked) {
            boardDraws::LightDraw own = drawn;
            if (jackpot)
                own.lamps.kind = "jackpot", own.jackpot = boards::ClockSpec::jackpotTimes * tables::sumOf(staked);
            return own;
        };
        memory.remember({}, boardDraws::historyEntryOf(withJackpot({})));
        const boardDraws::Odds played = std::exchange(odds, boardDraws::dealOdds(light, random));

        const auto pays = [=](const Bets& staked) { return drawn.winOn(staked, played) + withJackpot(staked).jackpot; };
        const auto describe = [=, this, history = memory.results](const Bets& own, const Bets& others) {
            Bets winning = others;
            std::erase_if(winning, [&](const auto& bet) { return drawn.winOn({bet}, played) == 0; });
            Json result = boardDraws::resultOnWire(light, withJackpot(own), own, played);
            result["winother"]["winstakes"] = boardDraws::splitBySide(winning, "light", "other");
            return Json{{"result", result}, {"lastresult", history}};
        };
        return {pays, describe};
    }

    Json onWire(const Bets& bets) const override { return boardDraws::withTotal(bets); }
    Json offWire(const Json& betstakes) const override { return boardDraws::joinedBets(betstakes); }

private:
    static constexpr double jackpotChance = 0.004 / boards::ClockSpec::jackpotTimes;

    const boards::BoardSpec& spec;
    const boards::LightSpec& light;
    boardDraws::Odds odds;  // the odds of the next draw
    TableMemory memory;
};
}  // namespace

Module sharedlightModule() {
    Module actions;
    for (const auto* spec : boards::all()) {
        if (!spec->clock) continue;
        addShared(
            actions, spec->requests.module, spec->clock->game, spec->id,
            [spec](Random& random) { return std::make_unique<LightDealer>(*spec, random); }, idOfResults);
    }
    return actions;
}
}  // namespace standin
