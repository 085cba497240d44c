// The double-up after a win: the win is staked again on a card or a coin, as often as the game allows.
//
// Outcomes for scripts: "win" or "lose".
#include "operator/Action.h"
#include "records/Cards.h"
#include "records/slots/SlotSpec.h"

#include <algorithm>

namespace standin {
namespace {
constexpr Money mostToStake = 1'000'000'000'000;
constexpr std::size_t rememberedCards = 10;

const slots::DoubleUpSpec& specOf(const DoubleUp& doubleUp) { return slots::find(doubleUp.gameid)->doubleUp; }

DoubleUp* named(Player& player, const Json& fields) {
    if (!player.doubleUp || !specOf(*player.doubleUp)) return nullptr;
    auto& doubleUp = *player.doubleUp;
    const bool same = fields.at("gameid") == doubleUp.gameid && fields.at("matchid") == doubleUp.matchid &&
                      fields.at("bonusid") == doubleUp.bonusid;
    return same ? &doubleUp : nullptr;
}

// Every reply brings a new id, so that no guess can be made twice.
void renew(DoubleUp& doubleUp) { doubleUp.bonusid = std::to_string(std::stoi(doubleUp.bonusid) + 1); }

const std::vector<std::string>& deck() {
    static const auto cards = allCards();
    return cards;
}

int rankOf(const std::string& card) { return static_cast<int>(std::ranges::find(deck(), card) - deck().begin()) / 4; }

// Deals on until there are `count` cards.
std::vector<std::string> deal(std::vector<std::string> cards, std::size_t count, Random& random) {
    while (cards.size() < count) {
        const auto& card = random.oneOf(deck());
        if (std::ranges::count(cards, card) == 0) cards.push_back(card);
    }
    return cards;
}

// Neither of the lowest nor of the highest rank: there would be nothing to guess.
std::string dealersCard(Random& random) {
    const auto inner = static_cast<int>(deck().size()) - 8;
    return deck()[static_cast<std::size_t>(4 + random.below(inner))];
}

// Nobody gets another dealer's card before he has guessed, nor guesses twice on the same.
bool isDealt(const DoubleUp& doubleUp) { return doubleUp.cards.size() == 1; }

struct Guess {
    std::string card;  // or the side of the coin, that decided
    int times;         // what the stake is worth now
};

// The choice is a colour or a suit.
Guess guessCard(const slots::GuessTable::Choice& choice, const std::string& card) {
    const char suit = card[1], colour = suit == 'H' || suit == 'D' ? 'R' : 'B';
    return {card, choice.response[0] == suit || choice.response[0] == colour ? choice.factor : 0};
}

// The side that was chosen comes once in as many tosses as the toss pays, which keeps each of them fair.
Guess guessSide(const std::string& side, int factor, Random& random) {
    if (random.below(factor) == 0) return {side, factor};
    return {side == "T" ? "H" : "T", 0};
}

bool liesOnLadder(const DoubleUp& doubleUp, const std::string& card) {
    return std::ranges::count(doubleUp.upper, card) + std::ranges::count(doubleUp.lower, card) > 0;
}

// As a toss, a step is won once in as many times as it pays; its card is dealt to fit.
Guess guessStep(const std::string& response, const DoubleUp& doubleUp, int factor, Random& random) {
    const bool right = random.below(factor) == 0, higher = (response == "H") == right;
    const int above = rankOf(doubleUp.cards[0]);
    std::vector<std::string> fitting;
    std::ranges::copy_if(deck(), std::back_inserter(fitting),
                         [&](const std::string& card) { return higher ? rankOf(card) > above : rankOf(card) < above; });
    random.shuffle(fitting);
    const auto fresh = std::ranges::find_if(fitting, [&](const auto& card) { return !liesOnLadder(doubleUp, card); });
    return {fresh != fitting.end() ? *fresh : fitting.front(), right ? factor : 0};
}

// Both rows as they lie after a guess; the upper one has the card for the next.
Json climb(DoubleUp& doubleUp, const std::string& card, Random& random) {
    doubleUp.upper.push_back(doubleUp.cards[0]);
    doubleUp.lower.push_back(card);
    while (liesOnLadder(doubleUp, doubleUp.cards[0])) doubleUp.cards[0] = dealersCard(random);
    Json upper = doubleUp.upper;
    if (doubleUp.held > 0 && doubleUp.guesses < specOf(doubleUp).ladder()->mostWins) upper.push_back(doubleUp.cards[0]);
    return {{"card", upper}, {"fight_card", doubleUp.lower}};
}

Guess guessHigher(int choice, const std::vector<std::string>& cards) {
    const auto& card = cards[static_cast<std::size_t>(choice)];
    return {card, rankOf(card) > rankOf(cards[0]) ? 2 : 0};
}

// Null for what the game doesn't offer.
const slots::GuessTable::Choice* choiceOf(const Json& response, const slots::GuessTable& table) {
    if (!response.is_string()) return nullptr;
    const auto found =
        std::ranges::find(table.choices, response.get<std::string>(), &slots::GuessTable::Choice::response);
    return found == table.choices.end() ? nullptr : &*found;
}

bool isChoice(const Json& response, const slots::DoubleUpSpec& spec) {
    if (spec.choices()) return choiceOf(response, *spec.choices());
    return response.is_number_integer() && response >= 1 && response <= 4;
}

// Then what is held can only be collected.
bool isAtLimit(const DoubleUp& doubleUp) {
    const auto* table = specOf(doubleUp).choices();
    return doubleUp.held > mostToStake || (table && table->mostWins > 0 && doubleUp.guesses >= table->mostWins);
}

Guess guess(const Json& response, DoubleUp& doubleUp, Random& random) {
    if (const auto* table = specOf(doubleUp).toss())
        return guessSide(response, table->factors[static_cast<std::size_t>(doubleUp.guesses)], random);
    if (const auto* table = specOf(doubleUp).ladder())
        return guessStep(response, doubleUp, table->factors[static_cast<std::size_t>(doubleUp.guesses)], random);
    if (const auto* table = specOf(doubleUp).guess())
        return guessCard(*choiceOf(response, *table), random.oneOf(deck()));
    doubleUp.cards = deal({doubleUp.cards[0]}, 5, random);
    return guessHigher(response, doubleUp.cards);
}

Json stateOf(const Player& player, const DoubleUp& doubleUp) {
    const auto last = player.lastCards.find(doubleUp.gameid);
    return {{"matchid", doubleUp.matchid},
            {"bonusid", doubleUp.bonusid},
            {"lastresult", last == player.lastCards.end() ? Json::array() : Json(last->second)}};
}

Json initbonus(Player& player, const Json& fields, Context& context) {
    auto* doubleUp = named(player, fields);
    if (!doubleUp) return refused("invalid_action");
    if (isAtLimit(*doubleUp)) return refused("maxbet_exceeded");
    if (doubleUp->stakedFrom.empty()) {
        if (context.ledger.balance(player.account()) < doubleUp->held) return refused("insufficient_fund");
        context.ledger.move(player.account(), "house", doubleUp->held, "double-up " + doubleUp->matchid);
        doubleUp->stakedFrom = player.account();
    }
    renew(*doubleUp);
    if (!isDealt(*doubleUp)) doubleUp->cards = {dealersCard(context.random)};
    Json game = stateOf(player, *doubleUp);
    game["id"] = doubleUp->gameid;
    game["bettotal"] = doubleUp->held;
    if (specOf(*doubleUp).ladder()) game["card"] = doubleUp->cards[0];
    if (!specOf(*doubleUp).toss()) game["initial"] = doubleUp->cards;
    return {{"game", game}};
}

Json playbonus(Player& player, const Json& fields, Context& context) {
    auto* doubleUp = named(player, fields);
    if (!doubleUp || !isDealt(*doubleUp)) return refused("invalid_action");
    if (isAtLimit(*doubleUp)) return refused("maxbet_exceeded");
    const auto choice = fields.find("response");
    if (choice == fields.end()) return refused("params_need");
    if (!isChoice(*choice, specOf(*doubleUp))) return refused("invalid_params");

    auto result = guess(*choice, *doubleUp, context.random);
    while (!context.outcome.empty() && (result.times > 0) != (context.outcome == "win")) {
        result = guess(*choice, *doubleUp, context.random);
    }
    doubleUp->held *= result.times;
    ++doubleUp->guesses;
    renew(*doubleUp);
    auto& last = player.lastCards[doubleUp->gameid];
    last.push_front(result.card);
    if (last.size() > rememberedCards) last.pop_back();

    Json game = stateOf(player, *doubleUp);
    game["result"] = {{"winamt", doubleUp->held}, {specOf(*doubleUp).toss() ? "value" : "card", result.card}};
    if (specOf(*doubleUp).higher()) game["result"]["cards"] = doubleUp->cards;
    if (specOf(*doubleUp).ladder()) game["result"].update(climb(*doubleUp, result.card, context.random));
    if (doubleUp->held == 0) player.doubleUp.reset();
    return {{"game", game}};
}

Json collectmatch(Player& player, const Json& fields, Context& context) {
    if (const auto* doubleUp = named(player, fields); !doubleUp || doubleUp->stakedFrom.empty())
        return refused("invalid_action");
    collect(player, context);
    return Json::object();
}
}  // namespace

void collect(Player& player, Context& context) {
    if (player.doubleUp && !player.doubleUp->stakedFrom.empty()) {
        context.ledger.move("house", player.doubleUp->stakedFrom, player.doubleUp->held,
                            "double-up " + player.doubleUp->matchid);
    }
    player.doubleUp.reset();
}

Module bonusModule() {
    using enum Field::Type;
    const std::vector<Field> ids = {{"gameid", text}, {"matchid", text}, {"bonusid", text}};
    return {
        {"bonus", "initbonus", ids, initbonus},
        {"bonus", "playbonus", ids, playbonus},
        {"bonus", "collectmatch", ids, collectmatch},
    };
}
}  // namespace standin
