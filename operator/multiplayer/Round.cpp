/*
 * Finds the rules of a game by its name and provides the helpers with which rounds order the
 * seats, shuffle, and read moves.
 */
#include "operator/multiplayer/Round.h"

#include "records/Cards.h"
#include "records/split.h"

#include <algorithm>

namespace standin::multiplayer {
// The list is included twice: here it declares a `rules` function for each game, and in `rulesOf`
// it fills the map. A listed game must therefore define that function.
#define EACH(game)   \
    namespace game { \
    Rules rules();   \
    }
#include "operator/multiplayer/games.list"
#undef EACH

const Rules* rulesOf(std::string_view game) {
    // Built at the first call and kept, so tables may hold references to the rules.
    static const std::map<std::string_view, Rules> all{
#define EACH(game) {#game, game::rules()},
#include "operator/multiplayer/games.list"
#undef EACH
    };
    const auto found = all.find(game);
    return found == all.end() ? nullptr : &found->second;
}

int Deal::playerAfter(int seat) const {
    // Needs players sorted by seat. With seats 2, 5 and 7, seat 5 gives player 2, and seat 7 wraps
    // around to player 0.
    return int(std::ranges::upper_bound(players, seat, {}, &Player::seat) - players.begin()) % count();
}

std::vector<std::string> Deal::shuffled(std::vector<std::string> names) {
    random.shuffle(names);
    auto next = names.begin();
    // Searching from `next` leaves cards already placed alone and skips unknown names. With "B D",
    // the order A B C D becomes B D C A.
    for (const std::string_view name : split(firstCards, ' '))
        if (const auto found = std::find(next, names.end(), name); found != names.end()) std::iter_swap(next++, found);
    return names;
}

rules::Cards Deal::shuffledCards() {
    rules::Cards cards;
    for (const std::string& name : shuffled(allCards())) cards.push_back(*rules::cardNamed(name));
    return cards;
}

const Json& partOf(const Json& move, std::string_view key) {
    // Static, because the function returns a reference.
    static const Json none;
    const auto found = move.find(key);
    return found == move.end() ? none : *found;
}

std::optional<rules::Cards> cardsAmong(const Json& names, rules::Cards held) {
    if (!names.is_array()) return std::nullopt;
    rules::Cards cards;
    for (const Json& name : names) {
        const auto card = name.is_string() ? rules::cardNamed(name.get<std::string>()) : std::nullopt;
        // Each card is taken out of the copy `held`, so naming it again fails.
        if (!card || std::erase(held, *card) == 0) return std::nullopt;
        cards.push_back(*card);
    }
    return cards;
}

Json namesOf(const rules::Cards& cards) {
    Json names = Json::array();
    for (const rules::Card card : cards) names.push_back(rules::nameOf(card));
    return names;
}
}  // namespace standin::multiplayer
