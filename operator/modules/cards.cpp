// Baccarat and dragon tiger. At a table for one player, each player has a shoe of cards; a shared table has one for
// all.
//
// Outcomes that tests can order with a `Script`: the next cards in dealing order ("9S 5H KD 2C"), "win", "lose", "item"
// (the player wins an item as well), and for baccarat "lastHands", which makes the draw the last but one of its shoe.
#include "operator/betsAndItems.h"
#include "operator/SharedTable.h"
#include "records/tables/TableSpec.h"
#include "rules/cards/baccarat.h"
#include "rules/cards/dragonTiger.h"

namespace standin {
namespace cardTables {
namespace {
// Eight decks have 416 cards. Sixty baccarat hands of at most six cards take 360 and 150 hands of
// dragon tiger take 300, so a shoe lasts for its hands and what is burnt before them.
constexpr int decks = 8;
constexpr std::size_t baccaratHands = 60, dragonTigerHands = 150;  // how many hands a shoe lasts
constexpr Money leastBalance = 100, mostOnDragonTiger = 100'000;

// The most that may be staked on each area. `readBets` checks stakes against the same table that
// the player is shown as `maxbet`.
const Bets baccaratLimits{
    {"player", 200'000}, {"banker", 200'000}, {"tie", 50'000}, {"player_pair", 50'000}, {"banker_pair", 50'000}};
const Bets dragonTigerLimits{{"dragon", mostOnDragonTiger}, {"tie", mostOnDragonTiger}, {"tiger", mostOnDragonTiger}};

// The game's record, or null if it isn't a game of this kind.
const tables::TableSpec* tableOf(const Json& fields, tables::CardSpec::Game game) {
    const auto* spec = tables::findAlone(fields.at("gameid").get<std::string>());
    const auto* cards = spec ? std::get_if<tables::CardSpec>(&spec->show) : nullptr;
    return cards && cards->game == game ? spec : nullptr;
}

// Replaces the shoe but leaves the old road in place, so the reply to a shoe's last hand can still
// show it. The burnt cards mark the shoe as new until `beginHand` takes them away.
void shuffle(TableMemory& memory, Random& random) {
    memory.shoe = rules::Shoe(decks, [&](int limit) { return random.below(limit); });
    memory.burnt = memory.shoe.burn();
}

// The first hand of a new shoe begins a new road, which is the list of its results.
void beginHand(TableMemory& memory) {
    // The exchange empties `burnt`, so the road is cleared once per shoe and a second call before
    // the same hand does nothing.
    if (!std::exchange(memory.burnt, {}).empty()) memory.results.clear();
}

// The next cards for an outcome that a test demands. Returns nothing if the outcome is unknown, or impossible with
// these bets.
template <class Hand>
std::optional<rules::Cards> scriptedCards(const std::string& outcome, Random& random, const Bets& bets,
                                          Hand (*deal)(rules::Shoe&)) {
    // An item has nothing to do with the cards, so none are stacked and the hand is left to
    // chance.
    if (outcome == "item") return rules::Cards{};
    if (outcome != "win" && outcome != "lose") return rules::cardsNamed(outcome);
    const rules::Cards deck = rules::deck();
    // Tries random hands until one fits. The limit ends the search when none can, as with "win"
    // when there are no bets.
    for (int tries = 0; tries < 1000; ++tries) {
        // Six cards are enough for the longest baccarat hand, with three on each side.
        rules::Cards next(6);
        for (rules::Card& card : next) card = random.oneOf(deck);
        rules::Shoe trial;
        trial.stack(next);
        const Hand hand = deal(trial);
        // Keeps only the cards that the hand has used. If the trial deals four of the six, two are
        // left and `next` shrinks to four; otherwise the spare ones would be stacked too and turn
        // up in the next hand.
        next.resize(next.size() - std::size_t(trial.cardsLeft()));
        const auto wins = [&](const auto& bet) { return payout(bet.first, bet.second, hand).win > 0; };
        // One winning bet is enough for "win", while "lose" needs all of them to fail. A mere
        // refund doesn't count as a win.
        if (std::ranges::any_of(bets, wins) == (outcome == "win")) return next;
    }
    return std::nullopt;
}

Json namesOf(const rules::Cards& cards) {
    Json names = Json::array();
    for (const rules::Card card : cards) names.push_back(nameOf(card));
    return names;
}

// `maxbet` is a table of limits by area for baccarat, but a single number for dragon tiger.
Json opening(const Json& maxbet, Json initial) {
    return {{"stakes", chipValues},
            {"dfstake", firstChip},
            {"minbet", leastBalance},
            {"maxbet", maxbet},
            {"initial", std::move(initial)}};
}

struct Paid {
    Bets returned, won;  // the amounts for winning bets: `returned` includes their stakes, `won` doesn't
    // `wins` includes the stakes of the winning bets; `refunds` are stakes given back without a
    // win. Their sum is what the player receives.
    Money wins = 0, refunds = 0;
};

template <class Hand>
Paid paidOn(const Bets& bets, const Hand& hand) {
    Paid paid;
    for (const auto& [area, stake] : bets) {
        const auto [win, refund] = payout(area, stake, hand);
        // If a stake of 100 has a `win` of 200, `returned` gets 200 and `won` gets 100. Areas that
        // lose or are only refunded appear in neither.
        if (win > 0) paid.returned[area] = win, paid.won[area] = win - stake;
        paid.wins += win;
        paid.refunds += refund;
    }
    return paid;
}

// Takes the stakes, pays the wins, and returns the amounts for the reply's `result`.
template <class Hand>
Json settle(Context& context, std::string_view game, const CheckedBets& staked, const Hand& hand) {
    // Worked out from the hand alone, before any money moves. The whole stake is then taken, and
    // wins and refunds are paid back together.
    const Paid paid = paidOn(staked.bets, hand);
    takeBet(context, game, staked.total);
    payWin(context, game, paid.wins + paid.refunds);
    return {{"winamt", paid.wins}, {"refund", paid.refunds}, {"win_stakes", mapOf(paid.returned)}};
}

// ---- Baccarat

rules::baccarat::Hand dealBaccarat(TableMemory& memory) {
    // Clears an old road before adding the result, so the length of `results` is the number of
    // hands dealt from this shoe. The newest result comes first.
    beginHand(memory);
    const auto hand = rules::baccarat::deal(memory.shoe);
    memory.results.emplace_front(winningBets(hand));
    return hand;
}

Json cardsOf(const rules::baccarat::Hand& hand) {
    const auto side = [](const rules::Cards& cards) {
        return Json{{"card", namesOf(cards)}, {"count", rules::baccarat::points(cards)}};
    };
    const auto winners = winningBets(hand);
    // The first of the winning bets is shown as the winner, so `winningBets` has to name the main
    // result before any pairs.
    return {{"p_result", side(hand.player)},
            {"b_result", side(hand.banker)},
            {"winner", winners.front()},
            {"windisplay", winners}};
}

// What the table remembers about the player. A new player gets a shoe from which some hands were already played.
TableMemory& baccaratMemory(Player& player, std::string_view game, Context& context) {
    TableMemory& memory = player.tableMemories[std::string(game)];
    // An entry just created by the lookup has an empty shoe, which is how a new player is
    // recognised.
    if (memory.shoe.cardsLeft() > 0) return memory;
    shuffle(memory, context.random);
    // Deals 20 to 29 hands, well below the 60 of a shoe, so no shuffle can fall due here.
    for (int hands = 20 + context.random.below(10); hands > 0; --hands) dealBaccarat(memory);
    return memory;
}

Json baccaratCounts(const TableMemory& memory) {
    const auto count = [&](const char* name) {
        // A round is a list of winning bets and may count in several columns: one with "player"
        // and "player_pair" adds to both P and PP, but once to the total.
        return std::ranges::count_if(memory.results,
                                     [&](const Json& round) { return std::ranges::count(round, Json(name)) > 0; });
    };
    return {{"P", count("player")},       {"B", count("banker")},       {"T", count("tie")},
            {"PP", count("player_pair")}, {"BP", count("banker_pair")}, {"Total", memory.results.size()}};
}

Json baccaratShoe(const TableMemory& memory) {
    // The count leaves out the first burnt card, so 11 burnt cards give 10. Without the check for
    // none, the unsigned subtraction would wrap around.
    return {{"cutoffcount", memory.burnt.empty() ? 0 : memory.burnt.size() - 1},
            {"cutoffcard", namesOf(memory.burnt)},
            {"last_match", memory.results},
            {"last_match_data", baccaratCounts(memory)}};
}

Json initbaccarat(Player& player, const Json& fields, Context& context) {
    const auto* spec = tableOf(fields, tables::CardSpec::baccarat);
    if (!spec) return refused("unknow_gameid");
    const TableMemory& memory = baccaratMemory(player, spec->id, context);
    Json game = opening(baccaratLimits, baccaratShoe(memory));
    // The number of the next hand: 23 results give 24. After the last hand the road still has 60
    // results although the shoe is new, and the remainder turns that into 1.
    game["round"] = memory.results.size() % baccaratHands + 1;
    return {{"game", game}};
}

Json drawbaccarat(Player& player, const Json& fields, Context& context) {
    const auto* spec = tableOf(fields, tables::CardSpec::baccarat);
    if (!spec) return refused("unknow_gameid");
    const CheckedBets staked = readBets(fields.at("betstakes"), baccaratLimits, context);
    if (!staked.error.empty()) return refused(staked.error);
    const bool lastHands = context.outcome == "lastHands";
    const auto scripted =
        lastHands ? rules::Cards{} : scriptedCards(context.outcome, context.random, staked.bets, rules::baccarat::deal);
    // Refuses before the shoe is touched or money is taken, so a bad script changes nothing.
    if (!scripted) return refused("invalid_params");

    TableMemory& memory = baccaratMemory(player, spec->id, context);
    // Needed for "lastHands": a full road left by the previous shoe would otherwise stop the loop
    // below from dealing at all. The loop goes on to 58 results, which makes this draw the 59th.
    beginHand(memory);
    while (lastHands && memory.results.size() < baccaratHands - 2) dealBaccarat(memory);
    // Stacked after the hands dealt above, which would otherwise use up the ordered cards.
    memory.shoe.stack(*scripted);
    const auto hand = dealBaccarat(memory);
    // The new shoe is ready before the reply is built, so the last hand's reply shows the new
    // burnt cards beside the finished road.
    if (memory.results.size() == baccaratHands) shuffle(memory, context.random);

    Json result = settle(context, spec->id, staked, hand), game = baccaratShoe(memory);
    result.update(cardsOf(hand));
    game.update({{"round", memory.results.size()}, {"betstakes", mapOf(staked.bets)}, {"result", result}});
    return {{"game", game}, {"jackpot", itemOrNothing(context)}};
}

// ---- Dragon tiger

rules::dragonTiger::Hand dealDragonTiger(TableMemory& memory) {
    beginHand(memory);
    const auto hand = rules::dragonTiger::deal(memory.shoe);
    memory.results.emplace_front(winner(hand));
    return hand;
}

Json cardsOf(const rules::dragonTiger::Hand& hand) {
    return {{"dragoncard", nameOf(hand.dragon)}, {"tigercard", nameOf(hand.tiger)}, {"windragontiger", winner(hand)}};
}

TableMemory& dragonTigerMemory(Player& player, std::string_view game, Context& context) {
    TableMemory& memory = player.tableMemories[std::string(game)];
    if (memory.shoe.cardsLeft() > 0) return memory;
    shuffle(memory, context.random);
    // Deals 25 to 39 hands, far fewer than the 150 of a shoe.
    for (int hands = 25 + context.random.below(15); hands > 0; --hands) dealDragonTiger(memory);
    return memory;
}

Json initdragontiger(Player& player, const Json& fields, Context& context) {
    const auto* spec = tableOf(fields, tables::CardSpec::dragonTiger);
    if (!spec) return refused("unknow_gameid");
    return {
        {"game", opening(mostOnDragonTiger, {{"lastmatch", dragonTigerMemory(player, spec->id, context).results}})}};
}

Json drawdragontiger(Player& player, const Json& fields, Context& context) {
    const auto* spec = tableOf(fields, tables::CardSpec::dragonTiger);
    if (!spec) return refused("unknow_gameid");
    const CheckedBets staked = readBets(fields.at("betstakes"), dragonTigerLimits, context);
    if (!staked.error.empty()) return refused(staked.error);
    const auto scripted = scriptedCards(context.outcome, context.random, staked.bets, rules::dragonTiger::deal);
    if (!scripted) return refused("invalid_params");

    // Taken after all checks, since for a new player this shuffles a shoe and deals its first
    // hands.
    TableMemory& memory = dragonTigerMemory(player, spec->id, context);
    memory.shoe.stack(*scripted);
    const auto hand = dealDragonTiger(memory);
    if (memory.results.size() == dragonTigerHands) shuffle(memory, context.random);

    Json result = settle(context, spec->id, staked, hand);
    result.update(cardsOf(hand));
    return {{"game", {{"betstakes", mapOf(staked.bets)}, {"lastmatch", memory.results}, {"result", result}}},
            {"jackpot", itemOrNothing(context)}};
}

// ---- At a shared table

template <class Hand>
class CardDealer : public Dealer {
public:
    // `deal` only deals, which suits the trial shoes of `scriptedCards`; `dealAt` deals from the
    // table's own shoe and also records the result on its road.
    struct Rules {
        Hand (*deal)(rules::Shoe&);
        Hand (*dealAt)(TableMemory&);
        std::size_t hands;  // how many hands a shoe lasts
    };

    CardDealer(const tables::TableSpec& spec, const Rules& game, Random& random) : spec(spec), game(game) {
        shuffle(memory, random);
        // Needs the shuffled shoe from the line before. The first visitors thus find a road of 20
        // to 29 hands.
        for (int hands = 20 + random.below(10); hands > 0; --hands) game.dealAt(memory);
    }

    std::vector<std::string> areas() const override { return areasOf(spec); }
    Json opening(const TableLimits&) const override { return road(); }

    Draw draw(const std::string& outcome, const Bets& bets, Random& random) override {
        // An unknown or impossible script isn't refused here: no cards are stacked, and the shoe
        // decides.
        memory.shoe.stack(scriptedCards(outcome, random, bets, game.deal).value_or(rules::Cards{}));
        const Hand hand = game.dealAt(memory);
        if (memory.results.size() == game.hands) shuffle(memory, random);

        // Both functions hold copies of the hand, so they stay valid after this call and don't
        // depend on later draws.
        const auto pays = [hand](const Bets& staked) {
            const Paid paid = paidOn(staked, hand);
            return paid.wins + paid.refunds;
        };
        // The road is copied now, with this hand on it. Reading it from `memory` later could show
        // the hands that follow.
        const auto describe = [hand, history = road()](const Bets& own, const Bets& others) {
            Json reply = history;
            // The same hand is settled twice, for the player's own bets and for those of the
            // others, whose share is nested under `winother`.
            Json& result = reply["result"] = shareOf(paidOn(own, hand));
            result.update(cardsOf(hand));
            result["winother"]["result"] = shareOf(paidOn(others, hand));
            return reply;
        };
        return {pays, describe};
    }

private:
    // `winstakes` has the winning amounts with their stakes, `winchipstake_display` the same areas
    // without them.
    static Json shareOf(const Paid& paid) {
        return {{"winamt", paid.wins},
                {"refund", paid.refunds},
                {"winstakes", mapOf(paid.returned)},
                {"winchipstake_display", mapOf(paid.won)}};
    }

    Json road() const { return {{"lastresult", memory.results}}; }

    // Only a reference, so the record has to outlive the dealer.
    const tables::TableSpec& spec;
    const Rules game;
    TableMemory memory;  // the shared table's shoe, and its road
};

// `Hand` can't be deduced from the nested `Rules` type, so callers have to name it.
template <class Hand>
void addTables(Module& actions, tables::CardSpec::Game kind, const typename CardDealer<Hand>::Rules& game) {
    for (const auto* spec : tables::allWith<tables::CardSpec>(tables::allShared())) {
        if (std::get<tables::CardSpec>(spec->show).game != kind) continue;
        // The function that makes the dealer holds its own copy of the rules and the pointer to
        // the record, so it doesn't depend on the locals of this loop.
        addShared(actions, spec->module, spec->clock->game, spec->id,
                  [spec, game](Random& random) { return std::make_unique<CardDealer<Hand>>(*spec, game, random); });
    }
}
}  // namespace
}  // namespace cardTables

Module cardsModule() {
    using namespace cardTables;
    const std::vector<Field> drawFields{{"gameid", Field::text}, {"betstakes", Field::object}};
    Module actions{
        {"casino", "initbaccarat", initFields, initbaccarat},
        {"casino", "drawbaccarat", drawFields, drawbaccarat},
        {"casino", "initdragontiger", initFields, initdragontiger},
        {"casino", "drawdragontiger", drawFields, drawdragontiger},
    };
    // The hand type, the kind of table, both deal functions and the shoe's length have to belong
    // to the same game. The compiler checks the functions against the hand type, but not the kind
    // or the length.
    addTables<rules::baccarat::Hand>(actions, tables::CardSpec::baccarat,
                                     {rules::baccarat::deal, dealBaccarat, baccaratHands});
    addTables<rules::dragonTiger::Hand>(actions, tables::CardSpec::dragonTiger,
                                        {rules::dragonTiger::deal, dealDragonTiger, dragonTigerHands});
    return actions;
}
}  // namespace standin
