// The double-up after a win: the win is staked again on a card, as often as the player likes.
//
// Outcomes for scripts: "win" or "lose".
#include "operator/Action.h"
#include "records/Cards.h"
#include "records/slots/SlotSpec.h"

#include <algorithm>

namespace standin {
namespace {
using slots::Panel;

constexpr Money mostToStake = 1'000'000'000'000;
constexpr std::size_t rememberedCards = 10;

Panel panelOf(const DoubleUp& doubleUp) {
    const auto* spec = slots::find(doubleUp.gameid);
    return spec ? spec->doubleUp.panel : Panel::none;
}

DoubleUp* named(Player& player, const Json& fields) {
    if (!player.doubleUp || panelOf(*player.doubleUp) == Panel::none) return nullptr;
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
    std::string card;  // that decided
    int times;         // what the stake is worth now
};

// Red and black pay double, a suit four times.
Guess guessCard(const std::string& choice, const std::string& card) {
    const char suit = card[1];
    const bool red = suit == 'H' || suit == 'D';
    if (choice == "R" || choice == "B") return {card, (choice == "R") == red ? 2 : 0};
    return {card, choice[0] == suit ? 4 : 0};
}

Guess guessHigher(int choice, const std::vector<std::string>& cards) {
    const auto& card = cards[static_cast<std::size_t>(choice)];
    return {card, rankOf(card) > rankOf(cards[0]) ? 2 : 0};
}

bool isChoice(const Json& response, Panel panel) {
    if (panel == Panel::higher) return response.is_number_integer() && response >= 1 && response <= 4;
    return response.is_string() && response.get<std::string>().size() == 1 &&
           std::string_view("RBHSDC").find(response.get<std::string>()) != std::string_view::npos;
}

Guess guess(const Json& response, DoubleUp& doubleUp, Panel panel, Random& random) {
    if (panel == Panel::cards) return guessCard(response, random.oneOf(deck()));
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
    if (!doubleUp || doubleUp->held > mostToStake) return refused("invalid_action");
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
    game["initial"] = doubleUp->cards;
    return {{"game", game}};
}

Json playbonus(Player& player, const Json& fields, Context& context) {
    auto* doubleUp = named(player, fields);
    if (!doubleUp || !isDealt(*doubleUp) || doubleUp->held > mostToStake) return refused("invalid_action");
    const auto panel = panelOf(*doubleUp);
    const auto choice = fields.find("response");
    if (choice == fields.end()) return refused("params_need");
    if (!isChoice(*choice, panel)) return refused("invalid_params");

    auto result = guess(*choice, *doubleUp, panel, context.random);
    while (!context.outcome.empty() && (result.times > 0) != (context.outcome == "win")) {
        result = guess(*choice, *doubleUp, panel, context.random);
    }
    doubleUp->held *= result.times;
    renew(*doubleUp);
    auto& last = player.lastCards[doubleUp->gameid];
    last.push_front(result.card);
    if (last.size() > rememberedCards) last.pop_back();

    Json game = stateOf(player, *doubleUp);
    game["result"] = {{"winamt", doubleUp->held}, {"card", result.card}};
    if (panel == Panel::higher) game["result"]["cards"] = doubleUp->cards;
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
