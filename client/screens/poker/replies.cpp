/*
 * Turns the server's replies into checked records for the poker screen. Each public function
 * returns nothing if a part that the hand can't do without is missing or malformed, so the screen
 * can refuse the reply before it changes anything. Less important parts, such as bonuses, flags
 * and row numbers, fall back to empty or zero. The records for deals and draws share one builder,
 * so both treat these parts alike.
 */
#include "client/screens/poker/replies.h"

#include "client/replies.h"
#include "rules/cards/Card.h"

namespace poker {

namespace {

// The pay table shows the odds times the stake, times up to four stakes that were paid. That fits into `Money` even for
// a stake of `largestNumber`.
constexpr Money highestOdds = 20'000;

std::vector<Money> bonusesIn(const Json& game) {
    std::vector<Money> bonuses;
    for (const Json& entry : listOf(field(game, "bonustable"))) {
        const Money bonus = numberOf(entry);
        // One bad entry drops the whole table, because a list with a gap would put later bonuses
        // in the wrong rows.
        if (bonus <= 0 || bonus > highestOdds) return {};
        bonuses.push_back(bonus);
    }
    return bonuses;
}

// Returns the first `count` cards, or nothing if one of them is unknown.
std::optional<Cards> cardsOf(const Json& list, std::size_t count) {
    Cards cards;
    // Entries after the first `count` are ignored, and a shorter list fails. A count of 0 succeeds
    // with no cards.
    for (const Json& code : listOf(list))
        if (cards.size() < count) {
            if (!rules::cardNamed(textOf(code))) return std::nullopt;
            cards.push_back(textOf(code));
        }
    return cards.size() == count ? std::optional(cards) : std::nullopt;
}

Flags flagsOf(const Json& list, std::size_t count) {
    Flags flags;
    for (const Json& flag : listOf(list)) flags.push_back(numberOf(flag) != 0);
    // Missing flags become false and surplus ones are cut, so the flags match the cards: 1, 0 for
    // five cards gives true and four times false.
    flags.resize(count);
    return flags;
}

// Row 0 stands for no row, and an unreadable number counts as that.
std::size_t rowIn(const Json& value) { return std::size_t(amountOf(value).value_or(0)); }

Dealt dealtFrom(Cards cards, const Json& game) {
    // Counted first, because `cards` is moved from before the flags are read.
    const std::size_t count = cards.size();
    return {numberOf(field(game, "matchid")), std::move(cards), flagsOf(field(game, "result", "hold"), count),
            rowIn(field(game, "payline")), bonusesIn(game)};
}

}  // namespace

std::optional<Setup> setupOf(const PokerSpec& spec, const Json& reply) {
    const Json& game = field(reply, "game");
    Setup setup{{}, bonusesIn(game)};
    for (const Json& row : listOf(field(game, "paytable"))) {
        const auto times = amountOf(field(row, "pays"));
        if (!times || *times > highestOdds) return std::nullopt;
        setup.pays.push_back({textOf(field(row, "hand")), *times});
    }
    // More rows than the pay table has places for can't be shown.
    if (setup.pays.size() > spec.payTable.rows.size()) return std::nullopt;
    return setup;
}

std::optional<Dealt> dealtOf(const PokerSpec& spec, const Json& reply, std::size_t step) {
    const Json& game = field(reply, "game");
    // Only the first deal must bring a match id, since the screen keeps that one for the whole
    // hand.
    if (step == 0 && !amountOf(field(game, "matchid"))) return std::nullopt;
    Cards cards;
    for (const Json& code : listOf(field(game, "result", "cards"))) {
        // A card that isn't dealt yet comes as "0" and is kept as an empty name.
        const bool closed = textOf(code) == "0";
        if (!closed && !rules::cardNamed(textOf(code))) return std::nullopt;
        cards.push_back(closed ? "" : textOf(code));
    }
    if (cards.size() != spec.cards.size()) return std::nullopt;
    // The reply lists the whole hand, but only the cards up to this step are passed on. If
    // `lastCard` is 3, the last two of five are dropped.
    cards.resize(spec.steps[step].lastCard);
    return dealtFrom(std::move(cards), game);
}

std::optional<DrawResult> drawnOf(const PokerSpec& spec, const Json& reply) {
    const Json &game = field(reply, "game"), &result = field(game, "result");
    const auto cards = cardsOf(field(result, "cards"), spec.cards.size());
    // Lies just below the range of numbers, so an unreadable win differs from a real one. A blank
    // win is valid and means 0.
    const Money unknown = -largestNumber - 1;
    const Money win = blank(field(result, "winamt")) ? 0 : numberOf(field(result, "winamt"), unknown);
    if (!cards || win == unknown) return std::nullopt;
    DrawResult drawn{dealtFrom(*cards, game), textOf(field(game, "bonusid")), 0, 0, 0, 0, Flags(cards->size()), 0};
    // Without a win, the row, the winning cards, the prize and the bonus keep their empty values.
    if (win <= 0) return drawn;

    drawn.win = win;
    drawn.row = rowIn(field(result, "winpayrow"));
    drawn.winners = flagsOf(field(result, "wincards"), cards->size());
    drawn.prize = itemIn(reply);
    if (const std::size_t bonus = rowIn(field(result, "winbonus"));
        spec.bonus && bonus >= 1 && bonus <= spec.bonus->lights.size()) {
        drawn.bonus = bonus;
        // The bonus is part of the win and is limited to it, so the win without the bonus can't
        // fall below 0.
        drawn.bonusWin = std::min(win, amountOf(field(result, "winbonusamt")).value_or(0));
    }
    return drawn;
}

std::optional<Doubling> stakedOf(const PokerSpec& spec, const Json& reply) {
    const Json& game = field(reply, "game");
    const auto held = amountOf(field(game, "bettotal"));
    // BIG or SMALL starts without an open card, so a count of 0 is asked for, which succeeds even
    // if the list is missing.
    const auto cards = cardsOf(field(game, "initial"), spec.doubleBy == DoubleBy::pick ? 1 : 0);
    return held && cards ? std::optional(Doubling{*held, *cards}) : std::nullopt;
}

std::optional<Doubling> guessedOf(const PokerSpec& spec, const Json& reply) {
    const Json& result = field(reply, "game", "result");
    const auto held = amountOf(field(result, "winamt"));
    // A pick brings a full row of cards. The single card of BIG or SMALL is wrapped in a list to
    // pass the same check.
    const auto cards = spec.doubleBy == DoubleBy::pick ? cardsOf(field(result, "cards"), spec.cards.size())
                                                       : cardsOf(Json::array({field(result, "card")}), 1);
    return held && cards ? std::optional(Doubling{*held, *cards}) : std::nullopt;
}

}  // namespace poker
