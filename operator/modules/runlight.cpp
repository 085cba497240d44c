// The running lights for a single player.
//
// Outcomes for scripts: see `board::Wish`. The place is the lamp where the light stops first. The default kind is
// "normal".
#include "operator/boards/lights.h"

namespace standin {
namespace {
struct LightSeat {
    const boards::BoardSpec& spec;
    const boards::LightSpec& light;
    Seat& seat;

    static std::optional<LightSeat> of(Player& player, const Json& fields, Random& random) {
        const auto* spec = boards::find(fields.at("gameid").get<std::string>());
        const auto* light = spec ? std::get_if<boards::LightSpec>(&spec->show) : nullptr;
        if (!light || spec->clock) return std::nullopt;
        const LightSeat lightSeat{*spec, *light, player.seats[std::string(spec->id)]};
        if (lightSeat.seat.odds.empty()) lightSeat.seat.odds = board::dealOdds(*light, random);
        // A new player gets earlier results without stakes, since the client needs some.
        while (lightSeat.seat.results.size() < Seat::remembered)
            lightSeat.finish(*board::drawLight(*light, lightSeat.seat.odds, board::Wish(""), {}, random), {}, random);
        return lightSeat;
    }

    void finish(const board::LightDraw& draw, const Staked& staked, Random& random) const {
        seat.remember(staked.bets, board::pastOf(draw));
        seat.lastRound = board::oddsOnWire(seat.odds);
        seat.lastRound.update({{"bettotal", staked.total},
                               {"betstakes", board::betstakesOf(staked.bets)},
                               {"result", board::resultOnWire(light, draw, staked.bets, seat.odds)},
                               {"lastresult", seat.results}});
        seat.odds = board::dealOdds(light, random);
    }
};

Json initLight(Player& player, const Json& fields, Context& context) {
    const auto lightSeat = LightSeat::of(player, fields, context.random);
    if (!lightSeat) return refused("unknow_gameid");
    const Seat& seat = lightSeat->seat;
    const Json seed = board::jackpotSeed(lightSeat->spec.id, context);
    Json reply{{"game",
                {{"stakes", board::boardChips},
                 {"dfstake", board::firstBoardChip},
                 {"maxbet", board::boxCap},
                 {"rebet", seat.lastBets.empty() ? Json("") : board::withTotal(seat.lastBets)},
                 {"initial", board::initialOf(lightSeat->light, seat.odds, seat.results)}}},
               {"jackpot", {{"random", {{"b", seed}, {"s", seed}}}}}};
    if (lightSeat->spec.requests.last.empty()) {
        reply["last"] = lightSeat->seat.lastRound;
        reply["last"]["symposition"] = lightSeat->light.ring();
    }
    return reply;
}

Json lastLight(Player& player, const Json& fields, Context& context) {
    const auto lightSeat = LightSeat::of(player, fields, context.random);
    return lightSeat ? Json{{"last", lightSeat->seat.lastRound}} : refused("unknow_gameid");
}

Json drawOwnLight(Player& player, const Json& fields, Context& context) {
    const auto lightSeat = LightSeat::of(player, fields, context.random);
    if (!lightSeat) return refused("unknow_gameid");
    const Staked staked = board::readLightBets(lightSeat->spec, fields.at("betstakes"), context);
    if (!staked.error.empty()) return refused(staked.error);
    const board::Wish wish(context.outcome);
    auto draw = board::drawLight(lightSeat->light, lightSeat->seat.odds, wish, staked.bets, context.random);
    if (!draw) return refused("invalid_params");

    const std::string_view game = lightSeat->spec.id;
    if (draw->lamps.kind == "normal" && board::winsJackpot(wish, game, staked.total, context)) {
        draw->lamps.kind = "jackpot";
        draw->jackpot = board::takeJackpot(game, context);
    }
    takeBet(context, game, staked.total);
    payWin(context, game, draw->winOn(staked.bets, lightSeat->seat.odds) + draw->jackpot);
    lightSeat->finish(*draw, staked, context.random);
    return {{"game", lightSeat->seat.lastRound}, {"jackpot", board::itemOf(wish, context)}};
}
}  // namespace

Module runlightModule() {
    const Field game{"gameid", Field::text}, ptype{"ptype", Field::text};
    return {{"runlight", "initlight", {game, ptype, {"ptmultiplier", Field::whole}}, initLight},
            {"runlight", "lastmatch", {game}, lastLight},
            {"runlight", "drawlight", {game, ptype, {"betstakes", Field::object}}, drawOwnLight}};
}
}  // namespace standin
