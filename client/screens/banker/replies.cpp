#include "client/screens/banker/replies.h"

#include "client/replies.h"
#include "client/screens/casino/replies.h"
#include "rules/cards/Card.h"

#include <algorithm>

namespace banker {

namespace {

using rules::domino::Tiles;

template <class Value, class Read>
std::optional<ByHand<Value>> eachOf(const HandIds& ids, Read read) {
    ByHand<Value> all;
    for (const std::string& id : ids) {
        const std::optional<Value> value = read(id);
        if (!value) return std::nullopt;
        all[id] = *value;
    }
    return all;
}

std::optional<int> upTo(int most, const Json& value) {
    const auto number = amountOf(value);
    return number && *number <= most ? std::optional(int(*number)) : std::nullopt;
}

// Returns 1 if a hand may take this action now, else 0. The list of actions may be empty if the hand is finished, but
// it must not be missing.
std::optional<int> mayOf(const Json& actions, Name action) {
    if (actions.is_null()) return std::nullopt;
    const Json& may = field(actions, action);
    return blank(may) ? 0 : upTo(1, may);
}

// ---- Blackjack

constexpr int highestTotal = 99;

std::optional<std::vector<std::string>> cardsOf(const Json& list) {
    constexpr std::size_t longestHand = 22;
    const auto cards = tables::textsOf(list);
    const auto known = [](const std::string& code) { return rules::cardNamed(code).has_value(); };
    return cards && cards->size() >= 2 && cards->size() <= longestHand && std::ranges::all_of(*cards, known)
               ? cards
               : std::nullopt;
}

std::optional<CardHand> cardHandOf(const Json& result, Name id) {
    const auto may = [&](Name action) { return mayOf(field(result, "playeraction", id), action); };
    const auto cards = cardsOf(field(result, "playercard", id));
    const auto total = upTo(highestTotal, field(result, "playercardvalue", id));
    const auto stake = amountOf(field(result, "playerstakes", id));
    if (!cards || !total || !stake || !may("playerhit")) return std::nullopt;
    return CardHand{.cards = *cards,
                    .total = *total,
                    .stake = *stake,
                    .insurance = amountOf(field(result, "insurance", id)).value_or(0),
                    .mayHit = may("playerhit") == 1,
                    .mayDouble = may("playerdouble") == 1,
                    .maySplit = may("playersplit") == 1,
                    .mayInsure = may("playerinsurance") == 1};
}

std::optional<HandOutcome> handOutcomeOf(const Json& result, Name id) {
    using enum HandOutcome::Result;
    static const ByHand<HandOutcome::Result> words{
        {"winblackjack", natural}, {"win", win}, {"push", push}, {"lose", lose}, {"bust", lose}};
    const auto word = words.find(textOf(field(result, "result", id)));
    HandOutcome outcome;
    if (word != words.end()) outcome.result = word->second;
    const auto back = amountOf(field(result, "winstakes", "playerwin", id));
    if (!back && (outcome.result == natural || outcome.result == win)) return std::nullopt;
    outcome.back = back.value_or(0);
    if (!field(result, "insurance", id).is_null())
        outcome.insuranceBack = numberOf(field(result, "winstakes", "insurancewin", id));
    return outcome;
}

// ---- Dominoes

// Reads the tiles of [[first, second], [third, fourth]]. The last ones may be missing.
std::optional<Tiles> tilesOf(const Json& sets) {
    Tiles tiles;
    for (const Json& set : listOf(sets))
        for (const Json& code : listOf(set)) {
            const auto tile = rules::domino::tileNamed(textOf(code));
            if (!tile) return std::nullopt;
            tiles.push_back(*tile);
        }
    return tiles;
}

// A bonus without a picture counts as no bonus.
std::string bonusOf(const DominoSpec& game, const Json& entry) {
    const auto known = std::ranges::find(game.bonuses, textOf(field(entry, "bonuswin")));
    return std::string(known == game.bonuses.end() ? game.bonuses.front() : *known);
}

// `hand` contains the values of earlier replies. They stay if `entry` lacks them.
std::optional<TileHand> tileHandOf(const DominoSpec& game, const Json& entry, TileHand hand) {
    const auto may = [&](Name action) { return mayOf(field(entry, "playeraction"), action); };
    if (!may("playercall") || !may("playerfold") || !may("playerready")) return std::nullopt;
    hand.mayCall = may("playercall") == 1;
    hand.mayFold = may("playerfold") == 1;
    hand.mayConfirm = may("playerready") == 1;
    if (const auto bet = amountOf(field(entry, "playerstakes", "bet"))) hand.callCost = *bet;
    if (const auto fourth = rules::domino::tileNamed(textOf(field(entry, "new_card")))) hand.fourth = fourth;
    if (const Json& tiles = field(entry, "display", "display_card"); !listOf(tiles).empty())
        hand.tiles = tilesOf(tiles).value_or(Tiles{});
    if (hand.bonus.empty() || !field(entry, "bonuswin").is_null()) hand.bonus = bonusOf(game, entry);
    if (const Json& combinations = listOf(field(entry, "combination")); !combinations.empty()) {
        hand.combinations.clear();
        for (const Json& combination : combinations)
            hand.combinations.push_back(tilesOf(field(combination, "display_card")).value_or(Tiles{}));
    }
    return hand;
}

std::optional<BoxOutcome> boxOutcomeOf(const DominoSpec& game, const Json& entry) {
    const auto back = [&](Name part) { return amountOrZero(field(entry, "winstakes", part)); };
    if (!back("ante") || !back("bet") || !back("bonus")) return std::nullopt;
    return BoxOutcome{*back("ante"), *back("bet"), *back("bonus"), bonusOf(game, entry)};
}

}  // namespace

// The part of a reply that contains hands, moves and results.
static const Json& resultIn(const Json& reply) { return field(reply, "game", "result"); }

Money mostBetIn(const Json& init) { return numberOf(field(init, "game", "maxbet")); }

std::optional<DrawResult> drawnOf(const BankerSpec& spec, const Json& reply) {
    const auto win = amountOf(field(resultIn(reply), "winamt"));
    if (!succeeded(reply) || !win || !balanceIn(reply)) return std::nullopt;
    return DrawResult{*win, cashIn(reply), itemIn(reply),
                      tables::betsOf(field(reply, "game", spec.rebet)).value_or(Bets{})};
}

std::optional<ByHand<CardHand>> cardHandsOf(const Json& reply, const HandIds& ids) {
    return eachOf<CardHand>(ids, [&](Name id) { return cardHandOf(resultIn(reply), id); });
}

std::optional<std::string> openCardOf(const Json& reply) {
    const Json& card = field(resultIn(reply), "bankercard");
    const std::string code = textOf(card.is_array() && card.size() == 1 ? card.front() : card);
    return rules::cardNamed(code) ? std::optional(code) : std::nullopt;
}

std::optional<CardDraw> cardDrawOf(const Json& reply, const HandIds& ids) {
    const Json& result = resultIn(reply);
    const auto cards = cardsOf(field(result, "bankercard"));
    const auto total = upTo(highestTotal, field(result, "bankercardvalue"));
    const auto outcomes = eachOf<HandOutcome>(ids, [&](Name id) { return handOutcomeOf(result, id); });
    if (!cards || !total || !outcomes) return std::nullopt;
    return CardDraw{*cards, *total, *outcomes};
}

std::optional<ByHand<TileHand>> tileHandsOf(const DominoSpec& game, const Json& reply, const HandIds& ids,
                                            const ByHand<TileHand>& before) {
    return eachOf<TileHand>(ids, [&](const std::string& id) -> std::optional<TileHand> {
        const Json& entry = field(resultIn(reply), "player" + id);
        const auto known = before.find(id);
        if (known == before.end()) return tileHandOf(game, entry, {});
        const TileHand& hand = known->second;
        const bool finished = !hand.mayFold && !hand.mayConfirm;
        if (finished && blank(entry)) return hand;
        return tileHandOf(game, entry, hand);
    });
}

std::optional<TileDraw> tileDrawOf(const DominoSpec& game, const Json& reply, const HandIds& called) {
    const Json& result = resultIn(reply);
    const Json& banker = field(result, "banker");
    const Json& values = listOf(field(banker, "cardvalue"));
    const auto tiles = tilesOf(field(banker, "display_card"));
    const auto outcomes = eachOf<BoxOutcome>(
        called, [&](const std::string& id) { return boxOutcomeOf(game, field(result, "player" + id)); });
    if (!tiles || tiles->size() != 4 || values.size() != 2 || !outcomes) return std::nullopt;
    const auto first = upTo(9, values[0]), second = upTo(9, values[1]);
    if (!first || !second) return std::nullopt;
    return TileDraw{*tiles, {*first, *second}, bonusOf(game, banker), *outcomes};
}

}  // namespace banker
