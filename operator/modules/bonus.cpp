// The double-up after a win: the player stakes the win again, for example on a card or a coin, as often as the game
// allows.
//
// Outcomes that tests can order with a `Script`: "win" or "lose".
#include "operator/Action.h"
#include "records/Cards.h"
#include "records/poker/PokerSpec.h"
#include "records/slots/SlotSpec.h"

#include <algorithm>

namespace standin {
namespace {
constexpr Money mostToStake = 1'000'000'000'000;
constexpr std::size_t rememberedCards = 10;

enum class GuessKind { higherCard, colourOrSuit, coin, side, ladder, bigOrSmall, nothing };

GuessKind kindOf(const DoubleUp& doubleUp) {
    if (const auto* game = poker::find(doubleUp.gameid))
        return game->doubleBy == poker::DoubleBy::pick ? GuessKind::higherCard : GuessKind::bigOrSmall;
    const auto& spec = slots::find(doubleUp.gameid)->doubleUp;
    if (spec.ladder()) return GuessKind::ladder;
    if (spec.guess() && spec.guess()->guessesSide()) return GuessKind::side;
    if (spec.multiplier()) return GuessKind::nothing;
    return spec.toss() ? GuessKind::coin : spec.guess() ? GuessKind::colourOrSuit : GuessKind::higherCard;
}

// The game's table of choices, or null if it has none.
const slots::GuessPanelSpec* panelOf(const DoubleUp& doubleUp) {
    const auto* slot = slots::find(doubleUp.gameid);
    return slot ? slot->doubleUp.choices() : nullptr;
}

// Whether the request is for this double-up. Match ids of video poker are numbers instead of texts, and its request to
// collect a win has none.
bool namesMatch(const Json& fields, const DoubleUp& doubleUp) {
    const auto id = fields.find("matchid");
    return id == fields.end() || *id == doubleUp.matchid || id->dump() == doubleUp.matchid;
}

DoubleUp* doubleUpNamed(Player& player, const Json& fields) {
    if (!player.doubleUp) return nullptr;
    auto& doubleUp = *player.doubleUp;
    const bool same = fields.at("gameid") == doubleUp.gameid && namesMatch(fields, doubleUp) &&
                      fields.at("bonusid") == doubleUp.bonusid;
    return same ? &doubleUp : nullptr;
}

// For slots, every reply has a new `bonusid`, so that no guess can be made twice. Video poker keeps the id of the hand,
// since each guess there needs a new deal. If there is nothing to guess, the id never changes.
void renew(DoubleUp& doubleUp) {
    if (!poker::find(doubleUp.gameid) && kindOf(doubleUp) != GuessKind::nothing)
        doubleUp.bonusid = std::to_string(std::stoi(doubleUp.bonusid) + 1);
}

const std::vector<std::string>& deck() {
    static const auto cards = allCards();
    return cards;
}

int rankOf(const std::string& card) { return static_cast<int>(std::ranges::find(deck(), card) - deck().begin()) / 4; }

// Adds further cards until there are `count`.
std::vector<std::string> deal(std::vector<std::string> cards, std::size_t count, Random& random) {
    while (cards.size() < count) {
        const auto& card = random.oneOf(deck());
        if (std::ranges::count(cards, card) == 0) cards.push_back(card);
    }
    return cards;
}

// The card that the player has to compare with. It never has the lowest or highest rank: otherwise it would be clear
// whether the next card is higher.
std::string dealersCard(Random& random) {
    const auto inner = static_cast<int>(deck().size()) - 8;
    return deck()[static_cast<std::size_t>(4 + random.below(inner))];
}

// Whether there is a dealer's card for the next guess. The player gets another one only after guessing.
bool isDealt(const DoubleUp& doubleUp) { return doubleUp.cards.size() == 1; }

struct Guess {
    std::string card;  // the card, or the side of the coin, that decided
    int times;         // the player now holds this many times the stake; 0: lost
};

// Decides a guess of a colour or a suit.
Guess guessCard(const slots::GuessPanelSpec::Choice& choice, const std::string& card) {
    const char suit = card[1], colour = suit == 'H' || suit == 'D' ? 'R' : 'B';
    return {card, choice.response[0] == suit || choice.response[0] == colour ? choice.factor : 0};
}

// Tosses a coin. A toss that pays `factor` times the stake is won once in `factor` tosses, so that it is fair.
Guess tossCoin(const std::string& side, int factor, Random& random) {
    if (random.below(factor) == 0) return {side, factor};
    return {side == "T" ? "H" : "T", 0};
}

// Draws one of several choices. A choice that pays `factor` times the stake is right once in `factor` guesses, so that
// all choices are fair.
Guess guessAmong(const std::vector<slots::GuessPanelSpec::Choice>& sides, const slots::GuessPanelSpec::Choice& choice,
                 Random& random) {
    if (random.below(choice.factor) == 0) return {std::string(choice.response), choice.factor};
    for (;;)
        if (const auto& other = random.oneOf(sides); &other != &choice && random.below(other.factor) == 0)
            return {std::string(other.response), 0};
}

bool liesOnLadder(const DoubleUp& doubleUp, const std::string& card) {
    return std::ranges::count(doubleUp.upper, card) + std::ranges::count(doubleUp.lower, card) > 0;
}

// Decides a guess of "higher" or "lower". A guess that pays `factor` times the stake is won once in `factor` guesses,
// so that it is fair; then a card is dealt that fits the result.
Guess guessLadder(const std::string& response, const DoubleUp& doubleUp, int factor, Random& random) {
    const bool right = random.below(factor) == 0, higher = (response == "H") == right;
    const int above = rankOf(doubleUp.cards[0]);
    std::vector<std::string> fitting;
    std::ranges::copy_if(deck(), std::back_inserter(fitting),
                         [&](const std::string& card) { return higher ? rankOf(card) > above : rankOf(card) < above; });
    random.shuffle(fitting);
    const auto fresh = std::ranges::find_if(fitting, [&](const auto& card) { return !liesOnLadder(doubleUp, card); });
    return {fresh != fitting.end() ? *fresh : fitting.front(), right ? factor : 0};
}

// Adds the guess to the ladder, and returns both rows of the ladder. The upper row ends with the card for the next
// guess, if there is one.
Json addToLadder(DoubleUp& doubleUp, const std::string& card, Random& random) {
    doubleUp.upper.push_back(doubleUp.cards[0]);
    doubleUp.lower.push_back(card);
    while (liesOnLadder(doubleUp, doubleUp.cards[0])) doubleUp.cards[0] = dealersCard(random);
    Json upper = doubleUp.upper;
    if (doubleUp.held > 0 && doubleUp.guesses < panelOf(doubleUp)->mostWins) upper.push_back(doubleUp.cards[0]);
    return {{"card", upper}, {"fight_card", doubleUp.lower}};
}

Guess guessHigher(int choice, const std::vector<std::string>& cards) {
    const auto& card = cards[static_cast<std::size_t>(choice)];
    return {card, rankOf(card) > rankOf(cards[0]) ? 2 : 0};
}

// Decides a guess of "big" or "small". An ace is small, and a seven is neither.
Guess guessSize(bool big, const std::string& card) {
    const int rank = rules::cardNamed(card)->rank;
    return {card, (big ? rank > 7 : rank < 7) ? 2 : 0};
}

// The choice that the player has sent, or null if the game doesn't offer it.
const slots::GuessPanelSpec::Choice* choiceOf(const Json& response, const slots::GuessPanelSpec& panel) {
    if (!response.is_string()) return nullptr;
    const auto found =
        std::ranges::find(panel.choices, response.get<std::string>(), &slots::GuessPanelSpec::Choice::response);
    return found == panel.choices.end() ? nullptr : &*found;
}

// Draws one of the prizes, and then whether it is won: a prize of `factor` once in `factor` times, so that it is fair.
Guess multiply(const slots::MultiplierPanelSpec& panel, Random& random) {
    const int factor = random.oneOf(panel.prizes).factor;
    return {"", random.below(factor) == 0 ? factor : 0};
}

bool isChoice(const Json& response, const DoubleUp& doubleUp) {
    if (kindOf(doubleUp) == GuessKind::nothing) return response.is_null();
    if (const auto* panel = panelOf(doubleUp)) return choiceOf(response, *panel);
    if (kindOf(doubleUp) == GuessKind::bigOrSmall) return response == "B" || response == "S";
    return response.is_number_integer() && response >= 1 && response <= 4;
}

// Whether the player can't stake the win again, and can only collect it.
bool isAtLimit(const DoubleUp& doubleUp) {
    const auto* panel = panelOf(doubleUp);
    return doubleUp.held > mostToStake || (panel && panel->mostWins > 0 && doubleUp.guesses >= panel->mostWins);
}

Guess guess(const Json& response, DoubleUp& doubleUp, Random& random) {
    const auto factor = [&] { return panelOf(doubleUp)->factors[static_cast<std::size_t>(doubleUp.guesses)]; };
    const GuessKind kind = kindOf(doubleUp);
    if (kind == GuessKind::coin) return tossCoin(response, factor(), random);
    if (kind == GuessKind::side)
        return guessAmong(panelOf(doubleUp)->choices, *choiceOf(response, *panelOf(doubleUp)), random);
    if (kind == GuessKind::ladder) return guessLadder(response, doubleUp, factor(), random);
    if (kind == GuessKind::colourOrSuit)
        return guessCard(*choiceOf(response, *panelOf(doubleUp)), random.oneOf(deck()));
    if (kind == GuessKind::nothing) return multiply(*slots::find(doubleUp.gameid)->doubleUp.multiplier(), random);
    if (kind == GuessKind::bigOrSmall) return guessSize(response == "B", random.oneOf(deck()));
    doubleUp.cards = deal({doubleUp.cards[0]}, 5, random);
    return guessHigher(response, doubleUp.cards);
}

Json stateOf(const Player& player, const DoubleUp& doubleUp) {
    if (poker::find(doubleUp.gameid)) return Json::object();
    const auto last = player.lastCards.find(doubleUp.gameid);
    return {{"matchid", doubleUp.matchid},
            {"bonusid", doubleUp.bonusid},
            {"lastresult", last == player.lastCards.end() ? Json::array() : Json(last->second)}};
}

Json initbonus(Player& player, const Json& fields, Context& context) {
    auto* doubleUp = doubleUpNamed(player, fields);
    if (!doubleUp) return refused("invalid_action");
    if (isAtLimit(*doubleUp)) return refused("maxbet_exceeded");
    if (doubleUp->stakedFrom.empty()) {
        if (context.ledger.balance(context.account) < doubleUp->held) return refused("insufficient_fund");
        context.move(context.account, "house", doubleUp->held, "double-up " + doubleUp->matchid);
        doubleUp->stakedFrom = context.account;
    }
    renew(*doubleUp);
    if (!isDealt(*doubleUp)) doubleUp->cards = {dealersCard(context.random)};
    Json game = stateOf(player, *doubleUp);
    game["id"] = doubleUp->gameid;
    game["bettotal"] = doubleUp->held;
    if (kindOf(*doubleUp) == GuessKind::ladder) game["card"] = doubleUp->cards[0];
    if (const GuessKind kind = kindOf(*doubleUp); kind != GuessKind::coin && kind != GuessKind::side &&
                                                  kind != GuessKind::bigOrSmall && kind != GuessKind::nothing)
        game["initial"] = doubleUp->cards;
    return {{"game", game}};
}

Json playbonus(Player& player, const Json& fields, Context& context) {
    auto* doubleUp = doubleUpNamed(player, fields);
    if (!doubleUp || !isDealt(*doubleUp)) return refused("invalid_action");
    if (isAtLimit(*doubleUp)) return refused("maxbet_exceeded");
    const GuessKind kind = kindOf(*doubleUp);
    if (kind != GuessKind::nothing && !fields.contains("response")) return refused("params_need");
    const Json choice = fields.value("response", Json());
    if (!isChoice(choice, *doubleUp)) return refused("invalid_params");

    auto result = guess(choice, *doubleUp, context.random);
    while (!context.outcome.empty() && (result.times > 0) != (context.outcome == "win")) {
        result = guess(choice, *doubleUp, context.random);
    }
    doubleUp->held *= result.times;
    ++doubleUp->guesses;
    if (kind == GuessKind::nothing) {
        Json game = stateOf(player, *doubleUp);
        game["result"] = {{"multiplier", result.times}, {"winamt", doubleUp->held}};
        if (doubleUp->held == 0) player.doubleUp.reset();
        return {{"game", game}};
    }
    renew(*doubleUp);
    auto& last = player.lastCards[doubleUp->gameid];
    last.push_front(result.card);
    if (last.size() > rememberedCards) last.pop_back();

    Json game = stateOf(player, *doubleUp);
    game["result"] = {{"winamt", doubleUp->held},
                      {kind == GuessKind::coin || kind == GuessKind::side ? "value" : "card", result.card}};
    if (kind == GuessKind::higherCard) game["result"]["cards"] = doubleUp->cards;
    if (kind == GuessKind::bigOrSmall) doubleUp->cards.clear();
    if (kind == GuessKind::ladder) game["result"].update(addToLadder(*doubleUp, result.card, context.random));
    if (doubleUp->held == 0) player.doubleUp.reset();
    return {{"game", game}};
}

// A slot's match is enough: a player who leaves before a reply has come doesn't know the newest `bonusid`.
Json collectmatch(Player& player, Json fields, Context& context) {
    if (player.doubleUp && fields.contains("matchid")) fields["bonusid"] = player.doubleUp->bonusid;
    if (const auto* doubleUp = doubleUpNamed(player, fields); !doubleUp || doubleUp->stakedFrom.empty())
        return refused("invalid_action");
    collect(player, context);
    return Json::object();
}
}  // namespace

void collect(Player& player, Context& context) {
    if (player.doubleUp && !player.doubleUp->stakedFrom.empty()) {
        context.move("house", player.doubleUp->stakedFrom, player.doubleUp->held,
                     "double-up " + player.doubleUp->matchid);
    }
    player.doubleUp.reset();
    playOpenChoice(player, context);
}

Module bonusModule() {
    using enum Field::Type;
    const std::vector<Field> ids = {{"gameid", text}, {"matchid", text}, {"bonusid", text}};
    Module actions{
        {"bonus", "initbonus", ids, initbonus},
        {"bonus", "playbonus", ids, playbonus},
        {"bonus", "collectmatch", ids, collectmatch},
    };
    const std::vector<Field> handIds = {{"matchid", whole}, {"bonusid", text}};
    for (const auto* game : poker::all()) {
        actions.push_back({"bonus", "initbonus", handIds, initbonus, game->id});
        actions.push_back({"bonus", "playbonus", handIds, playbonus, game->id});
        actions.push_back({"bonus", "collectmatch", {{"bonusid", text}, {"ptype", text}}, collectmatch, game->id});
    }
    return actions;
}
}  // namespace standin
