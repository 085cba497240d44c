// The running lights for a single player.
//
// Tests can order an outcome with a `Script`; `board::Wish` lists the words. The place is the lamp where the light
// stops first. The default kind is "normal".
#include "operator/boards/lights.h"

namespace standin {
namespace {
struct LightTable {
    const boards::BoardSpec& spec;
    const boards::LightSpec& light;
    TableMemory& memory;

    static std::optional<LightTable> of(Player& player, const Json& fields, Random& random) {
        const auto* spec = boards::find(fields.at("gameid").get<std::string>());
        const auto* light = spec ? std::get_if<boards::LightSpec>(&spec->show) : nullptr;
        if (!light || spec->clock) return std::nullopt;
        const LightTable lightTable{*spec, *light, player.tableMemories[std::string(spec->id)]};
        if (lightTable.memory.odds.empty()) lightTable.memory.odds = board::dealOdds(*light, random);
        // A new player gets earlier results without stakes, since the client needs some.
        while (lightTable.memory.results.size() < TableMemory::remembered)
            lightTable.finish(*board::drawLight(*light, lightTable.memory.odds, board::Wish(""), {}, random), {},
                              random);
        return lightTable;
    }

    void finish(const board::LightDraw& draw, const Staked& staked, Random& random) const {
        memory.remember(staked.bets, board::pastOf(draw));
        memory.lastRound = board::oddsOnWire(memory.odds);
        memory.lastRound.update({{"bettotal", staked.total},
                                 {"betstakes", board::betstakesOf(staked.bets)},
                                 {"result", board::resultOnWire(light, draw, staked.bets, memory.odds)},
                                 {"lastresult", memory.results}});
        memory.odds = board::dealOdds(light, random);
    }
};

Json initLight(Player& player, const Json& fields, Context& context) {
    const auto lightTable = LightTable::of(player, fields, context.random);
    if (!lightTable) return refused("unknow_gameid");
    const TableMemory& memory = lightTable->memory;
    const Json seed = board::jackpotSeed(lightTable->spec.id, context);
    Json reply{{"game",
                {{"stakes", board::boardChips},
                 {"dfstake", board::firstBoardChip},
                 {"maxbet", board::boxCap},
                 {"rebet", memory.lastBets.empty() ? Json("") : board::withTotal(memory.lastBets)},
                 {"initial", board::initialOf(lightTable->light, memory.odds, memory.results)}}},
               {"jackpot", {{"random", {{"b", seed}, {"s", seed}}}}}};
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

Json drawOwnLight(Player& player, const Json& fields, Context& context) {
    const auto lightTable = LightTable::of(player, fields, context.random);
    if (!lightTable) return refused("unknow_gameid");
    const Staked staked = board::readLightBets(lightTable->spec, fields.at("betstakes"), context);
    if (!staked.error.empty()) return refused(staked.error);
    const board::Wish wish(context.outcome);
    auto draw = board::drawLight(lightTable->light, lightTable->memory.odds, wish, staked.bets, context.random);
    if (!draw) return refused("invalid_params");

    const std::string_view game = lightTable->spec.id;
    if (draw->lamps.kind == "normal" && board::winsJackpot(wish, game, staked.total, context)) {
        draw->lamps.kind = "jackpot";
        draw->jackpot = board::takeJackpot(game, context);
    }
    takeBet(context, game, staked.total);
    payWin(context, game, draw->winOn(staked.bets, lightTable->memory.odds) + draw->jackpot);
    lightTable->finish(*draw, staked, context.random);
    return {{"game", lightTable->memory.lastRound}, {"jackpot", board::itemOf(wish, context)}};
}
}  // namespace

Module runlightModule() {
    const Field game{"gameid", Field::text}, ptype{"ptype", Field::text};
    return {{"runlight", "initlight", {game, ptype, {"ptmultiplier", Field::whole}}, initLight},
            {"runlight", "lastmatch", {game}, lastLight},
            {"runlight", "drawlight", {game, ptype, {"betstakes", Field::object}}, drawOwnLight}};
}
}  // namespace standin
