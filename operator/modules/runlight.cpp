// The running lights for a single player.
//
// Tests can order an outcome with a `Script`; `boardDraws::WantedOutcome` lists the words. Only one number has an
// effect here: the lamp where the light stops first. If the words name no kind, the round is "normal".
#include "operator/boards/lights.h"

namespace standin {
namespace {
// Joins the fixed rules of one board with what one player's table remembers. `memory` refers into
// the player's own map, so const methods still change it, and a table must not outlive the player.
struct LightTable {
    const boards::BoardSpec& spec;
    const boards::LightSpec& light;
    TableMemory& memory;

    // Gives nothing for an unknown id, for a board that isn't a running light, and for a board
    // with a clock, whose rounds belong to a shared table.
    static std::optional<LightTable> of(Player& player, const Json& fields, Random& random) {
        const auto* spec = boards::find(fields.at("gameid").get<std::string>());
        const auto* light = spec ? std::get_if<boards::LightSpec>(&spec->show) : nullptr;
        if (!light || spec->clock) return std::nullopt;
        // The subscript creates an empty memory on the first visit, and later requests find the
        // same one again.
        const LightTable lightTable{*spec, *light, player.tableMemories[std::string(spec->id)]};
        // The odds must exist before the loop below, which draws with them. They are kept between
        // requests, so a player who opens the game twice sees the same odds until a round is
        // played.
        if (lightTable.memory.odds.empty()) lightTable.memory.odds = boardDraws::dealOdds(*light, random);
        // A new player gets earlier results without stakes, since the client needs some.
        while (lightTable.memory.results.size() < TableMemory::remembered)
            lightTable.finish(
                *boardDraws::drawLight(*light, lightTable.memory.odds, boardDraws::WantedOutcome(""), {}, random), {},
                random);
        return lightTable;
    }

    // Closes a round. The odds in `memory` must still be those that the round was played at,
    // because the reply is built from them before new ones are dealt.
    void finish(const boardDraws::LightDraw& draw, const CheckedBets& staked, Random& random) const {
        memory.remember(staked.bets, boardDraws::historyEntryOf(draw));
        memory.lastRound = boardDraws::oddsOnWire(memory.odds);
        memory.lastRound.update({{"bettotal", staked.total},
                                 {"betstakes", boardDraws::betstakesOf(staked.bets)},
                                 {"result", boardDraws::resultOnWire(light, draw, staked.bets, memory.odds)},
                                 {"lastresult", memory.results}});
        memory.odds = boardDraws::dealOdds(light, random);
    }
};

Json initLight(Player& player, const Json& fields, Context& context) {
    const auto lightTable = LightTable::of(player, fields, context.random);
    if (!lightTable) return refused("unknow_gameid");
    const TableMemory& memory = lightTable->memory;
    const Json range = boardDraws::jackpotRange(lightTable->spec.id, context);
    // Without earlier bets of the player, `rebet` is an empty string instead of an object.
    Json reply{{"game",
                {{"stakes", boardDraws::boardChips},
                 {"dfstake", boardDraws::firstBoardChip},
                 {"maxbet", boardDraws::boxCap},
                 {"rebet", memory.lastBets.empty() ? Json("") : boardDraws::withTotal(memory.lastBets)},
                 {"initial", boardDraws::initialOf(lightTable->light, memory.odds, memory.results)}}},
               {"jackpot", {{"random", {{"b", range}, {"s", range}}}}}};
    // A board that names no request for the last round gets that round here, along with the ring
    // of lamps.
    if (lightTable->spec.requests.last.empty()) {
        reply["last"] = lightTable->memory.lastRound;
        reply["last"]["symposition"] = lightTable->light.ring();
    }
    return reply;
}

Json lastLight(Player& player, const Json& fields, Context& context) {
    const auto lightTable = LightTable::of(player, fields, context.random);
    return lightTable ? Json{{"last", lightTable->memory.lastRound}} : refused("unknow_gameid");
}

// Every refusal comes before the stake is taken, so a refused request leaves the balance, the odds
// and the history as they were.
Json drawOwnLight(Player& player, const Json& fields, Context& context) {
    const auto lightTable = LightTable::of(player, fields, context.random);
    if (!lightTable) return refused("unknow_gameid");
    const CheckedBets staked = boardDraws::readLightBets(lightTable->spec, fields.at("betstakes"), context);
    if (!staked.error.empty()) return refused(staked.error);
    const boardDraws::WantedOutcome wanted(context.outcome);
    auto draw = boardDraws::drawLight(lightTable->light, lightTable->memory.odds, wanted, staked.bets, context.random);
    if (!draw) return refused("invalid_params");

    const std::string_view game = lightTable->spec.id;
    // Only a normal round can turn into a jackpot, which is paid on top of what the bets win.
    if (draw->lamps.kind == "normal" && boardDraws::winsJackpot(wanted, game, staked.total, context)) {
        draw->lamps.kind = "jackpot";
        draw->jackpot = boardDraws::jackpotOf(game, context);
    }
    takeBet(context, game, staked.total);
    // The win depends on the odds just played, so this must come before `finish`, which replaces
    // them.
    payWin(context, game, draw->winOn(staked.bets, lightTable->memory.odds) + draw->jackpot);
    lightTable->finish(*draw, staked, context.random);
    return {{"game", lightTable->memory.lastRound}, {"jackpot", boardDraws::itemOf(wanted, context)}};
}
}  // namespace

Module runlightModule() {
    // The handlers here read only `gameid` and `betstakes`; `ptype` and `ptmultiplier` are listed
    // but have no effect on them.
    const Field game{"gameid", Field::text}, ptype{"ptype", Field::text};
    return {{"runlight", "initlight", {game, ptype, {"ptmultiplier", Field::whole}}, initLight},
            {"runlight", "lastmatch", {game}, lastLight},
            {"runlight", "drawlight", {game, ptype, {"betstakes", Field::object}}, drawOwnLight}};
}
}  // namespace standin
