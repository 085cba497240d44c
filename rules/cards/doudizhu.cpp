/*
 * Searches a hand for its plays, and derives the other rules from that search. Finder groups the
 * cards by value, extends runs downwards from each top value, and adds attached cards by
 * recursion. classify() looks among these plays for one that uses all the cards, and mayFollow()
 * compares two such results. suggestions() drops the plays that don't beat the last one, ranks the
 * rest, and keeps the best of each kind.
 */
#include "rules/cards/doudizhu.h"

#include "rules/cards/Card.h"

#include <algorithm>
#include <array>
#include <tuple>

namespace rules::doudizhu {

namespace {

constexpr int aceValue = 11, smallJokerValue = 13, bigJokerValue = 14, values = 15;
constexpr std::size_t mostCards = 20;

class Finder {
public:
    // Names without a value are dropped. A play then has fewer cards than were given, so
    // classify() rejects cards with an unknown name among them.
    explicit Finder(CardNames hand) {
        sort(hand);
        for (std::string& card : hand)
            if (const int value = valueOf(card); value >= 0) held[std::size_t(value)].push_back(std::move(card));
    }

    std::vector<Play> all() && {
        // Indexed by `same`: runs need five single cards, three pairs, or two threes or fours.
        // Entry 0 is unused.
        constexpr int shortestRun[] = {0, 5, 3, 2, 2};
        for (int same = 1; same <= 4; ++same)
            for (int top = 0; top < values; ++top) {
                Play play{.same = same, .top = top};
                // Values above the ace can only be the top of a play with length 1, so neither the
                // 2 nor a joker gets into a run.
                for (int value = top; value >= 0 && count(value) >= same && (value == top || top <= aceValue);
                     --value) {
                    take(play, value, same);
                    // The length counts the value just taken. Single cards give plays of length 1,
                    // 5, 6 and so on; lengths 2 to 4 are passed over, but the run still grows.
                    if (++play.length == 1 || play.length >= shortestRun[same]) addWithAttachments(play);
                }
            }
        // The loop above makes no run of two single cards, so this shape belongs to the rocket
        // alone, and isRocket() relies on that.
        if (count(smallJokerValue) > 0 && count(bigJokerValue) > 0)
            found.push_back({1, 2, bigJokerValue, 0, {std::string(bigJoker), std::string(smallJoker)}});
        return std::move(found);
    }

private:
    int count(int value) const { return int(held[std::size_t(value)].size()); }

    // The value must have at least this many cards; the callers check count() first.
    void take(Play& play, int value, int cards) const {
        play.cards.insert(play.cards.end(), held[std::size_t(value)].end() - cards, held[std::size_t(value)].end());
    }

    // Adds the play itself, then its forms with single cards and with pairs. Two threes want two
    // attachments, and one four wants two as well: with pairs, that makes 10 and 8 cards.
    void addWithAttachments(Play play) {
        if (play.cards.size() > mostCards) return;
        found.push_back(play);
        if (play.same < 3) return;
        const int wanted = play.length * (play.same - 2);
        for (play.attached = 1; play.attached <= 2; ++play.attached)
            if (play.cards.size() + std::size_t(wanted * play.attached) <= mostCards) attach(play, wanted, values - 1);
    }

    // Attaches `wanted` cards or pairs to the play. Their values are at most `value`.
    void attach(const Play& play, int wanted, int value) {
        if (wanted == 0) return found.push_back(play);
        for (; value >= 0; --value)
            for (int times = 1; times <= std::min(wanted, mostAttached(play, value)); ++times) {
                // The recursion goes on below this value, so the same attachments can't be found
                // again in another order.
                Play more = play;
                take(more, value, times * play.attached);
                // After the big joker, the small one is skipped: a play can't have both attached.
                attach(more, wanted - times, value == bigJokerValue ? smallJokerValue - 1 : value - 1);
            }
    }

    // How often one value may be attached: not at all if it is in the play, and once as a pair.
    // Three equal single cards next to a run of threes would make a longer run: 444555666 can take
    // two 3s, but not 333. The 2 has no such limit, because it can't be in a run.
    int mostAttached(const Play& play, int value) const {
        const int below = play.top - play.length;
        if (value > below && value <= play.top) return 0;
        if (play.attached == 2) return count(value) >= 2;
        const bool lengthens = play.same == 3 && value <= aceValue && (value == below || value == play.top + 1);
        return std::min(count(value), lengthens ? 2 : 3);
    }

    std::array<CardNames, values> held;
    std::vector<Play> found;
};

// How much the play damages the hand: the number of pairs and triples that it splits. A split bomb counts as four.
int harmOf(const Play& play, const CardNames& hand) {
    std::array<int, values> held{}, played{};
    for (const std::string& card : hand)
        if (valueOf(card) >= 0) ++held[std::size_t(valueOf(card))];
    for (const std::string& card : play.cards) ++played[std::size_t(valueOf(card))];
    int harm = 0;
    // Playing one card of a pair adds 1, and playing the whole pair adds nothing. A four adds 4
    // unless it is played as a bomb, even if all its cards are played with others attached.
    for (std::size_t value = 0; value < values; ++value)
        if (played[value] > 0) harm += held[value] == 4 && !play.isBomb() ? 4 : played[value] < held[value];
    return harm;
}

}  // namespace

int valueOf(std::string_view name) {
    if (name == smallJoker) return smallJokerValue;
    if (name == bigJoker) return bigJokerValue;
    const auto card = cardNamed(name);
    // Turns ranks with a low ace into values: the 3 becomes 0, the king 10, the ace 11 and the 2
    // becomes 12.
    return card ? (card->rank + 10) % 13 : -1;
}

void sort(CardNames& cards) {
    std::ranges::sort(cards, std::greater(), [](const std::string& card) { return std::pair(valueOf(card), card); });
}

// The rocket beats all but a rocket, and a bomb beats what is neither. Otherwise both plays need
// the same shape, so a four with attached cards can't beat a bomb.
bool Play::beats(const Play& other) const {
    if (isRocket() || other.isRocket()) return !other.isRocket();
    if (isBomb() && !other.isBomb()) return true;
    return std::tie(same, length, attached) == std::tie(other.same, other.length, other.attached) && top > other.top;
}

std::vector<Play> playsOf(CardNames hand) { return Finder(std::move(hand)).all(); }

std::optional<Play> classify(const CardNames& cards) {
    if (cards.size() > mostCards) return std::nullopt;
    for (Play& play : playsOf(cards))
        if (play.cards.size() == cards.size()) return std::move(play);
    return std::nullopt;
}

bool mayFollow(const CardNames& cards, const CardNames& last) {
    // If `last` is empty, `before` has no value, and any valid play may lead.
    const auto play = classify(cards), before = classify(last);
    return play && (!before || play->beats(*before));
}

std::vector<Play> suggestions(const CardNames& hand, const CardNames& last) {
    if (hand.size() > mostCards) return {};
    const auto before = classify(last);
    std::vector<std::pair<std::tuple<bool, bool, int, int>, Play>> ranked;
    for (Play& play : playsOf(hand)) {
        if (before && !play.beats(*before)) continue;
        int worth = 0;
        for (const std::string& card : play.cards) worth += valueOf(card);
        // With 55668888, the pair of 5s costs 0 + 2 - 4 = -2, but a single 5 costs 4 + 2 - 2 = 4,
        // because it splits the pair.
        const int size = int(play.cards.size()), cost = 4 * harmOf(play, hand) + worth / size - 2 * size;
        // False sorts before true, so the order of these fields decides: whole hand, no bomb or
        // rocket, low cost, low worth.
        ranked.push_back(
            {{play.cards.size() < hand.size(), play.isBomb() || play.isRocket(), cost, worth}, std::move(play)});
    }
    std::ranges::stable_sort(ranked, {}, [](const auto& entry) { return entry.first; });
    std::vector<Play> best;
    for (auto& [rank, play] : ranked)
        if (std::ranges::none_of(best, [&, &play = play](const Play& one) {
                // Plays that differ only in their attached cards are equal here. The list is
                // sorted, so the one that stays is the cheapest.
                return std::tie(one.same, one.length, one.attached, one.top) ==
                       std::tie(play.same, play.length, play.attached, play.top);
            }))
            best.push_back(std::move(play));
    return best;
}

}  // namespace rules::doudizhu
