// The races.
//
// Outcomes for scripts: see `board::Wish`. The places are the winner, the second and the golden racer. The default kind
// is "normal".
#include "operator/boards/races.h"

namespace standin {
namespace {
struct RaceSeat {
    const boards::BoardSpec& spec;
    const boards::RaceSpec& race;
    Seat& seat;

    static constexpr std::size_t resultsSent = 5;  // how many of the last results are in the reply

    static std::optional<RaceSeat> of(Player& player, const Json& fields, Random& random) {
        const auto* spec = boards::find(fields.at("gameid").get<std::string>());
        if (!spec || !std::holds_alternative<boards::RaceSpec>(spec->show)) return std::nullopt;
        const RaceSeat at{*spec, std::get<boards::RaceSpec>(spec->show), player.seats[std::string(spec->id)]};
        if (at.seat.form.empty()) at.seat.form = board::dealForm(at.race, random);
        // A new player finds the results of earlier races.
        while (at.seat.results.size() < resultsSent) {
            const board::RaceCard card = at.card();
            at.finish(*board::drawRace(card, board::Wish(""), {}, random), card.odds, {}, 0, random);
        }
        return at;
    }

    board::RaceCard card() const { return board::cardOf(race, seat.form); }
    Json lastFive() const {
        return std::vector(seat.results.begin(),
                           seat.results.begin() + std::ptrdiff_t(std::min(resultsSent, seat.results.size())));
    }

    void finish(const board::Outcome& outcome, const board::Odds& odds, const Staked& staked, Money jackpot,
                Random& random) const {
        const std::vector<int>& places = outcome.places;
        Json result{{"wintype", jackpot > 0 ? "jackpot" : outcome.kind},
                    {race.placingKey(), {places[0], places[1]}},
                    {"winunitex", places[2]},
                    {"multiplier", outcome.multiplier}};
        seat.remember(staked.bets, result);
        result.update({{"winodds", odds.at(outcome.winners.front())},
                       {"winamt", board::winOf(outcome, staked.bets, odds)},
                       {"jackpotamt", jackpot}});
        seat.lastRound = {{"bettotal", staked.total},
                          {"betstakes", mapOf(staked.bets)},
                          {"racerodds", odds},
                          {"result", result},
                          {"lastfive_match", lastFive()}};
        seat.form = board::dealForm(race, random);
    }
};

Json initRace(Player& player, const Json& fields, Context& context) {
    const auto at = RaceSeat::of(player, fields, context.random);
    if (!at) return refused("unknow_gameid");
    const Json rebet{{"bettotal", at->seat.lastRound.at("bettotal")}, {"racerbets", mapOf(at->seat.lastBets)}};
    return {{"game",
             {{"stakes", board::boardChips},
              {"dfstake", board::firstBoardChip},
              {"maxbet", board::boxCap},
              {"rebet", at->seat.lastBets.empty() ? Json("") : rebet},
              {"initial", {{"racerodds", at->card().odds}, {"lastfive_match", at->lastFive()}}}}},
            {"jackpot", {{"random", {{"b", board::jackpotSeed(at->spec.id, context)}}}}}};
}

Json lastRace(Player& player, const Json& fields, Context& context) {
    const auto at = RaceSeat::of(player, fields, context.random);
    return at ? Json{{"last", at->seat.lastRound}} : refused("unknow_gameid");
}

Json runRace(Player& player, const Json& fields, Context& context) {
    const auto at = RaceSeat::of(player, fields, context.random);
    if (!at) return refused("unknow_gameid");
    const Staked staked = board::readStakes(at->spec, fields.at("betstakes"), context);
    if (!staked.error.empty()) return refused(staked.error);
    const board::Wish wish(context.outcome);
    const board::RaceCard card = at->card();
    const board::Outcome* outcome = board::drawRace(card, wish, staked.bets, context.random);
    if (!outcome) return refused("invalid_params");

    const std::string_view game = at->spec.id;
    const bool lucky = outcome->kind == "normal" && board::winsJackpot(wish, game, staked.total, context);
    const Money jackpot = lucky ? board::takeJackpot(game, context) : 0;
    takeBet(context, game, staked.total);
    payWin(context, game, board::winOf(*outcome, staked.bets, card.odds) + jackpot);
    at->finish(*outcome, card.odds, staked, jackpot, context.random);
    return {{"game", at->seat.lastRound}, {"jackpot", board::itemOf(wish, context)}};
}
}  // namespace

Module raceModule() {
    const Field game{"gameid", Field::text};
    return {{"race", "initrace", {game, {"ptype", Field::text}, {"ptmultiplier", Field::whole}}, initRace},
            {"race", "lastmatch_race", {game}, lastRace},
            {"race", "drawrace", {game, {"betstakes", Field::object}}, runRace}};
}
}  // namespace standin
