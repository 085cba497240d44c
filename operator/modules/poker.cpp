// Video poker: five cards with one draw, and seven cards dealt in paid steps.
//
// Outcomes that tests can order with a `Script`: with the first deal, the next cards in order ("AS KD 7H"); with the
// draw, "item", which lets the player win an item as well.
#include "operator/betsAndItems.h"
#include "records/poker/PokerSpec.h"
#include "rules/videoPoker/pokerHand.h"

#include <algorithm>

namespace standin {
namespace videoPoker {
namespace {
using namespace rules::videoPoker;
using poker::PokerSpec;

constexpr Money offeredStakes[] = {10, 50, 100, 500, 1'000, 5'000}, usualStake = 100;

struct PayRow {
    PayingHand hand;
    std::string_view name;
    // What the hand pays in games with five and with seven cards: a multiple of all stakes that were paid. The stakes
    // themselves are included.
    int ofFive, ofSeven;
};

// With seven cards, a player who pays further stakes at the best moments gets 91.5 % back. Slightly higher pays would
// ruin the house.
constexpr PayRow payRows[] = {
    {PayingHand::royalFlush, "royalflush", 800, 250},
    {PayingHand::straightFlush, "straightflush", 50, 50},
    {PayingHand::fourOfAKind, "fourofakind", 25, 25},
    {PayingHand::fullHouse, "fullhouse", 9, 5},
    {PayingHand::flush, "flush", 6, 3},
    {PayingHand::straight, "straight", 4, 2},
    {PayingHand::threeOfAKind, "threeofakind", 3, 1},
    {PayingHand::twoPairs, "twopairs", 2, 1},
    {PayingHand::jacksOrBetter, "jacksorbetter", 1, 0},
};

// What a bonus pays after one to four stakes, as a multiple of one stake. At most one hand in 493 wins a bonus, so
// bonuses cost less than 3.3 % of the stakes.
constexpr std::array bonuses{4, 8, 12, 16};

int paysOf(const PayRow& row, const PokerSpec& spec) { return spec.holds ? row.ofFive : row.ofSeven; }

// The hand's row in the pay table, counted from 1, or 0 if the hand doesn't pay.
int rowOf(PayingHand hand, const PokerSpec& spec) {
    const auto row = std::ranges::find(payRows, hand, &PayRow::hand);
    return row == std::end(payRows) || paysOf(*row, spec) == 0 ? 0 : int(row - payRows) + 1;
}

Json flagsOf(Places places, const PokerSpec& spec) {
    Json flags = Json::array();
    for (std::size_t i = 0; i < spec.cards.size(); ++i) flags.push_back(int(places[i]));
    return flags;
}

Json shown(std::span<const rules::Card> open, const PokerSpec& spec) {
    Json cards = Json::array();
    for (std::size_t i = 0; i < spec.cards.size(); ++i)
        cards.push_back(i < open.size() ? Json(nameOf(open[i])) : Json(0));
    Json game = {{"payline", rowOf(pokerHand(open).hand, spec)}, {"result", {{"cards", cards}}}};
    if (spec.bonus) game["bonustable"] = bonuses;
    return game;
}

// ---- stakes

std::string_view faultInStake(const Json& stake, const Player& player, const Context& context) {
    if (!stake.is_number_integer() || std::ranges::count(offeredStakes, stake.get<Money>()) == 0)
        return "invalid_betstake";
    if (player.poker && player.poker->stake != stake) return "invalid_betstake";
    return context.ledger.balance(context.account) < stake.get<Money>() ? "insufficient_fund" : "";
}

void payStake(Player& player, Context& context) {
    takeBet(context, player.poker->game, player.poker->stake);
    ++player.poker->paid;
}

// ---- a hand

rules::Cards shuffledUnder(rules::Cards top, Random& random) {
    rules::Cards rest = rules::deck();
    std::erase_if(rest, [&](rules::Card card) { return std::ranges::count(top, card) > 0; });
    random.shuffle(rest);
    top.insert(top.end(), rest.begin(), rest.end());
    return top;
}

// The rank that the key stands for, or 0 if there is no such key.
int rankOfKey(const std::string& key) {
    if (std::ranges::count(poker::fulKeys, key) == 0) return 0;
    return rules::cardNamed((key == "10" ? "T" : key) + "S")->rank;
}

Json finish(Player& player, Places held, Context& context) {
    const PokerMatch match = *std::exchange(player.poker, std::nullopt);
    const PokerSpec& spec = *poker::find(match.game);
    rules::Cards cards(match.deck.begin(), match.deck.begin() + std::ssize(spec.cards));
    if (spec.holds)
        for (std::size_t i = 0, next = cards.size(); i < cards.size(); ++i)
            if (!held[i]) cards[i] = match.deck[next++];

    const MadeHand made = pokerHand(cards);
    const int row = rowOf(made.hand, spec);
    const bool named = made.hand == PayingHand::fullHouse && made.threeOf == match.fullHouseRank;
    const Money bonus = named ? match.stake * bonuses[match.paid - 1] : 0;
    const Money win = row == 0 ? 0 : paysOf(payRows[row - 1], spec) * match.stake * Money(match.paid) + bonus;
    payWin(context, match.game, win, match.account);

    Json game = shown(cards, spec);
    game["bonusid"] = "hand" + std::to_string(match.id);
    game["result"].update({{"winamt", win}, {"winpayrow", row}, {"wincards", flagsOf(row ? made.cards : 0, spec)}});
    if (spec.bonus) game["result"].update({{"winbonus", named ? match.paid : 0}, {"winbonusamt", bonus}});
    return game;
}

Json init(Player& player, const Json& fields, Context&) {
    const PokerSpec& spec = *poker::find(fields.at("gameid").get<std::string>());
    const LastBet& last = player.lastBets.try_emplace(std::string(spec.id), LastBet{usualStake}).first->second;
    Json game = {{"stakes", offeredStakes}, {"dfstake", last.stake}};
    for (const PayRow& row : payRows)
        if (const int pays = paysOf(row, spec)) game["paytable"].push_back({{"hand", row.name}, {"pays", pays}});
    if (spec.bonus) game["bonustable"] = bonuses;
    return {{"game", game}};
}

Json deal(Player& player, const Json& fields, Context& context) {
    const PokerSpec& spec = *poker::find(fields.at("gameid").get<std::string>());
    const auto step = spec.bonus ? fields.at("dealstep").get<std::size_t>() : 0;
    if (player.poker && player.poker->game != spec.id) return refused("invalid_action");
    if (step != (player.poker ? player.poker->paid : 0)) return refused("repeat_dealstep");
    if (spec.steps[step].action == spec.draw) return refused("invalid_action");
    if (const auto fault = faultInStake(fields.at("betstake"), player, context); !fault.empty()) return refused(fault);

    if (step == 0) {
        const auto stacked = rules::cardsNamed(context.outcome);
        const int fullHouseRank = spec.bonus ? rankOfKey(fields.at("fhkey")) : 0;
        if (!stacked || (spec.bonus && fullHouseRank == 0)) return refused("invalid_params");
        collect(player, context);
        player.poker = {spec.id,
                        1 + context.random.below(1'000'000'000),
                        shuffledUnder(*stacked, context.random),
                        fields.at("betstake"),
                        fullHouseRank,
                        context.account};
        player.lastBets[std::string(spec.id)] = {player.poker->stake};
    }
    payStake(player, context);

    const auto open = std::span(player.poker->deck).first(spec.steps[step].lastCard);
    Json game = shown(open, spec);
    game["matchid"] = player.poker->id;
    if (spec.holds) game["result"]["hold"] = flagsOf(suggestedHolds(open), spec);
    return {{"game", game}};
}

std::optional<Places> holdsOf(const Json& flags, const PokerSpec& spec) {
    if (flags.size() != spec.cards.size()) return std::nullopt;
    Places held;
    for (std::size_t i = 0; i < flags.size(); ++i) {
        if (flags[i] != 0 && flags[i] != 1) return std::nullopt;
        held[i] = flags[i] == 1;
    }
    return held;
}

Json draw(Player& player, const Json& fields, Context& context) {
    const PokerSpec& spec = *poker::find(fields.at("gameid").get<std::string>());
    if (!player.poker || player.poker->game != spec.id || fields.at("matchid") != player.poker->id)
        return refused("invalid_action");
    const auto held = spec.holds ? holdsOf(fields.at("hold"), spec) : Places();
    if (!held) return refused("invalid_params");
    if (const Json stake = fields.value("betstake", Json("")); !spec.holds && stake != "") {
        if (spec.steps[player.poker->paid].action != spec.draw) return refused("invalid_action");
        if (const auto fault = faultInStake(stake, player, context); !fault.empty()) return refused(fault);
        payStake(player, context);
    }

    collect(player, context);
    const std::string match = std::to_string(player.poker->id);
    const Json game = finish(player, *held, context);
    if (const Money win = game.at("result").at("winamt"); win > 0)
        player.doubleUp = {
            .gameid = std::string(spec.id), .matchid = match, .bonusid = game.at("bonusid"), .held = win};
    return {{"game", game}, {"jackpot", itemOrNothing(context)}};
}

// The win was paid at the draw already. After collecting, it can't be doubled any more.
Json collectWin(Player& player, const Json&, Context& context) {
    collect(player, context);
    return Json::object();
}
}  // namespace
}  // namespace videoPoker

void finishPokerHand(Player& player, Context& context) {
    using namespace videoPoker;
    if (player.poker) finish(player, suggestedHolds(std::span(player.poker->deck).first(5)), context);
}

Module pokerModule() {
    using enum Field::Type;
    Module actions;
    for (const poker::PokerSpec* spec : poker::all()) {
        std::vector<Field> dealFields{{"betstake", whole}}, drawFields{{"matchid", whole}};
        if (spec->bonus) {
            dealFields.insert(dealFields.end(), {{"fhkey", text}, {"dealstep", whole}});
        } else {
            dealFields.push_back({"ptype", text});
            drawFields.push_back({"hold", list});
        }
        actions.push_back({"poker", spec->init, initFields, videoPoker::init, spec->id});
        actions.push_back({"poker", spec->steps.front().action, dealFields, videoPoker::deal, spec->id});
        actions.push_back({"poker", spec->draw, drawFields, videoPoker::draw, spec->id});
        actions.push_back({"poker", "collectmatch", {{"ptype", text}}, videoPoker::collectWin, spec->id});
    }
    return actions;
}
}  // namespace standin
