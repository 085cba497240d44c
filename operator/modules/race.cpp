// The races.
//
// Tests can order an outcome with a `Script`; `boardDraws::WantedOutcome` lists the words. They may
// include up to three numbers, such as "3 5 2": the winner, the second and the golden racer. If the words name no kind,
// the race is "normal".
#include "operator/boards/races.h"

namespace standin {
namespace {
// A view of one player's memory of one race game. It holds references, so what finish() writes
// stays with the player after this object is gone, even though finish() is const.
struct RaceTable {
    const boards::BoardSpec& spec;
    const boards::RaceSpec& rules;
    TableMemory& memory;

    static constexpr std::size_t resultsSent = 5;  // how many of the last results are in the reply

    // Returns nothing if the id is unknown or belongs to a board that isn't a race. Otherwise the
    // memory it returns has a form, five or more results and a last round, which the handlers
    // below rely on.
    static std::optional<RaceTable> of(Player& player, const Json& fields, Random& random) {
        const auto* spec = boards::find(fields.at("gameid").get<std::string>());
        if (!spec || !std::holds_alternative<boards::RaceSpec>(spec->show)) return std::nullopt;
        const RaceTable race{*spec, std::get<boards::RaceSpec>(spec->show),
                             player.tableMemories[std::string(spec->id)]};
        // The form is dealt only if there is none yet. It stays until a race is finished, so the
        // odds that initrace announces are the ones that drawrace pays.
        if (race.memory.form.empty()) race.memory.form = boardDraws::dealForm(race.rules, random);
        // A new player finds the results of earlier races.
        while (race.memory.results.size() < resultsSent) {
            // The card is made anew in each pass because finish() deals another form. These races
            // have no bets and move no money.
            const boardDraws::RaceCard card = race.card();
            race.finish(*boardDraws::drawRace(card, boardDraws::WantedOutcome(""), {}, random), card.odds, {}, 0,
                        random);
        }
        return race;
    }

    boardDraws::RaceCard card() const { return boardDraws::cardOf(rules, memory.form); }
    // Takes the results from the front, where the newest is, and fewer than five if the memory
    // holds fewer.
    Json lastFive() const {
        return std::vector(memory.results.begin(),
                           memory.results.begin() + std::ptrdiff_t(std::min(resultsSent, memory.results.size())));
    }

    // Records a race whose money the caller has already settled. `odds` must come from the card
    // that was raced, since the form is replaced at the end.
    void finish(const boardDraws::Outcome& outcome, const boardDraws::Odds& odds, const CheckedBets& staked,
                Money jackpot, Random& random) const {
        const std::vector<int>& places = outcome.places;
        Json result{{"wintype", jackpot > 0 ? "jackpot" : outcome.kind},
                    {rules.placingKey(), {places[0], places[1]}},
                    {"winunitex", places[2]},
                    {"multiplier", outcome.multiplier}};
        // This comes before lastFive() is called, so that the list in the reply starts with this
        // race. The odds and amounts are added to the result only afterwards.
        memory.remember(staked.bets, result);
        // The jackpot is kept apart from `winamt`: a win of 300 with a jackpot of 500 pays the
        // player 800.
        result.update({{"winodds", odds.at(outcome.winners.front())},
                       {"winamt", boardDraws::winOf(outcome, staked.bets, odds)},
                       {"jackpotamt", jackpot}});
        memory.lastRound = {{"bettotal", staked.total},
                            {"betstakes", mapOf(staked.bets)},
                            {"racerodds", odds},
                            {"result", result},
                            {"lastfive_match", lastFive()}};
        memory.form = boardDraws::dealForm(rules, random);
    }
};

Json initRace(Player& player, const Json& fields, Context& context) {
    const auto race = RaceTable::of(player, fields, context.random);
    if (!race) return refused("unknow_gameid");
    // `lastRound` is read even if the player has never bet. That works because the races run in
    // of() have filled it, with a total of 0.
    const Json rebet{{"bettotal", race->memory.lastRound.at("bettotal")}, {"racerbets", mapOf(race->memory.lastBets)}};
    return {{"game",
             {{"stakes", boardDraws::boardChips},
              {"dfstake", boardDraws::firstBoardChip},
              {"maxbet", boardDraws::boxCap},
              {"rebet", race->memory.lastBets.empty() ? Json("") : rebet},
              {"initial", {{"racerodds", race->card().odds}, {"lastfive_match", race->lastFive()}}}}},
            {"jackpot", {{"random", {{"b", boardDraws::jackpotRange(race->spec.id, context)}}}}}};
}

Json lastRace(Player& player, const Json& fields, Context& context) {
    const auto race = RaceTable::of(player, fields, context.random);
    return race ? Json{{"last", race->memory.lastRound}} : refused("unknow_gameid");
}

// Each refusal comes before the first booking, so a refused race changes neither the money nor the
// form.
Json runRace(Player& player, const Json& fields, Context& context) {
    const auto race = RaceTable::of(player, fields, context.random);
    if (!race) return refused("unknow_gameid");
    const CheckedBets staked = boardDraws::readStakes(race->spec, fields.at("betstakes"), context);
    if (!staked.error.empty()) return refused(staked.error);
    const boardDraws::WantedOutcome wanted(context.outcome);
    // Taken before finish() deals the next form. The win, the reply and the remembered round all
    // use these odds.
    const boardDraws::RaceCard card = race->card();
    const boardDraws::Outcome* outcome = boardDraws::drawRace(card, wanted, staked.bets, context.random);
    if (!outcome) return refused("invalid_params");

    const std::string_view game = race->spec.id;
    // Only a normal race can win the jackpot. For other kinds winsJackpot() isn't even called.
    const bool lucky = outcome->kind == "normal" && boardDraws::winsJackpot(wanted, game, staked.total, context);
    const Money jackpot = lucky ? boardDraws::jackpotOf(game, context) : 0;
    takeBet(context, game, staked.total);
    payWin(context, game, boardDraws::winOf(*outcome, staked.bets, card.odds) + jackpot);
    // This must come before the reply is built, because the reply is the `lastRound` that it
    // writes. lastmatch_race later returns the same round.
    race->finish(*outcome, card.odds, staked, jackpot, context.random);
    return {{"game", race->memory.lastRound}, {"jackpot", boardDraws::itemOf(wanted, context)}};
}
}  // namespace

Module raceModule() {
    const Field game{"gameid", Field::text};
    return {{"race", "initrace", {game, {"ptype", Field::text}, {"ptmultiplier", Field::whole}}, initRace},
            {"race", "lastmatch_race", {game}, lastRace},
            {"race", "drawrace", {game, {"betstakes", Field::object}}, runRace}};
}
}  // namespace standin
