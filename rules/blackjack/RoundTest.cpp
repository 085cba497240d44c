/*
 * Checks the rules of blackjack in two ways. `Odds` computes exact chances by going through all
 * draws from six decks, which tests the totals, the banker's drawing rule and the insurance
 * against known percentages. The other tests play rounds from a shoe stacked with named cards, and
 * compare the money paid back or the moves offered.
 */
#include "rules/blackjack/Round.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <functional>

namespace rules::blackjack {
namespace {

// Calculates averages over all sequences in which cards can come from a full shoe. Only the cards' values matter.
struct Odds {
    // The cards drawn so far on the current path. The callbacks given to `mean` read them, so each
    // level must leave them as it found them.
    Cards drawn;

    // Tries each value as the next card, and weights what `ofNext` returns with that value on the
    // table by its chance. Calls can be nested for further cards.
    double mean(const std::function<double()>& ofNext) {
        double sum = 0;
        for (int value = 1; value <= 10; ++value) {
            const auto gone = std::ranges::count(drawn, value, &Card::rank);
            // Ten stands for four ranks, so it has 16 cards a deck. Its share is 96 / 312 at
            // first, and 95 / 311 once one is gone.
            const double share = double((value == 10 ? 16 : 4) * decks - gone) / double(52 * decks - drawn.size());
            drawn.push_back({value});
            sum += share * ofNext();
            drawn.pop_back();
        }
        return sum;
    }
    double bankerBusts() {
        // Ends with 1 for a bust and 0 otherwise, so that the mean is the chance of a bust.
        return bankerDraws(drawn) ? mean([this] { return bankerBusts(); }) : totalOf(drawn) > best;
    }
};

TEST(Blackjack, HasTheOddsOfSixDecks) {
    Odds odds;
    const auto natural = [&] { return double(Hand{"1", 1, odds.drawn}.natural()); };
    EXPECT_NEAR(100 * odds.mean([&] { return odds.mean(natural); }), 4.7489, 0.00005);
    EXPECT_NEAR(100 * odds.bankerBusts(), 28.192, 0.0005);

    // By the banker's open card, beginning with the ace.
    const double busts[] = {11.55, 35.35, 37.42, 39.58, 41.84, 42.28, 26.19, 24.37, 22.92, 21.25};
    for (int open = 1; open <= 10; ++open)
        EXPECT_NEAR(100 * Odds{{{open}}}.bankerBusts(), busts[open - 1], 0.005) << "showing " << open;

    // The inner mean adds the hole card. Insurance of 100 returns 300 for any of 96 tens among 311
    // cards, about 92.605, so about 7.395 is lost.
    Odds ace{{{1}}};
    const Hand insured{.id = "1", .insurance = 100};
    EXPECT_NEAR(100 - ace.mean([&] { return double(insuranceReturnOf(insured, ace.drawn)); }), 7.395, 0.0005);
}

Round dealt(std::string_view cards) {
    Shoe shoe;
    // The shoe starts empty, so it holds just these cards, and a draw beyond them fails the
    // assertion in `Shoe::draw`.
    shoe.stack(cardsNamed(cards).value());
    return Round(shoe, {{"2", 100}});
}

using enum Move;

TEST(Blackjack, PaysWhatWasPlayed) {
    const struct {
        // `cards` has the player's two cards, the banker's two, and then exactly the cards that are drawn in the round.
        const char *name, *cards;
        std::vector<Move> moves;
        // Includes stakes. In the split that is doubled, 20 beats 17 for a stake of 200 and
        // returns 400, and 18 returns another 200.
        std::int64_t back;
    } cases[] = {
        {"a natural pays 3 to 2, and the banker doesn't draw", "AS KS 5H 6H", {}, 250},
        {"two naturals push", "AS KS AH TH", {}, 100},
        {"the banker stands on soft 17", "TS 8S AH 6H", {stand}, 200},
        {"he draws on 16", "TS 9S TH 6H 3H", {stand}, 100},
        {"an ace falls to 1", "AS 7S TH 8H 5S 6S", {hit, hit, stand}, 200},
        {"a bust loses before the banker can", "TS 6S TH 6H KS", {hit}, 0},
        {"a double gets one card", "2S 3S TH 6H 2D KH", {doubleDown}, 400},
        {"21 of three cards loses to a natural, doubled too", "5S 6S TH AH KS", {doubleDown}, 0},
        {"split aces get one card each, and make no natural", "AS AD TH 8H KS 2S", {split}, 200},
        {"a split hand may be doubled", "8S 8D TH 7H 3S TS 9S", {split, doubleDown, stand}, 600},
        {"insurance makes good the lost stake", "TS 9S AH KH", {insure, stand}, 150},
        {"and is lost to 21 of three cards", "TS 9S AH 5H 5D", {insure, stand}, 0},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Round round = dealt(c.cards);
        for (const Move move : c.moves) {
            ASSERT_TRUE(round.turn() && round.allows(*round.turn(), move));
            round.play(move);
        }
        // The moves must finish all hands by themselves, or `finish` would hide a missing one by
        // standing.
        EXPECT_FALSE(round.turn());
        round.finish();
        std::int64_t back = 0;
        for (const Hand& hand : round.hands())
            back += returnOf(hand, round.banker()) + insuranceReturnOf(hand, round.banker());
        EXPECT_EQ(back, c.back);
    }
}

TEST(Blackjack, OffersNoMoreThanItsRules) {
    const struct {
        const char *name, *cards;
        // `offered` must follow the order in which the loop below tries the moves. `moves` must
        // leave a hand unfinished, as `turn()` is dereferenced.
        std::vector<Move> moves, offered;
    } cases[] = {
        {"cards of one value against an ace", "KS TS AH 2H", {}, {hit, stand, doubleDown, split, insure}},
        {"insurance is taken once", "KS 9S AH 2H", {insure}, {hit, stand, doubleDown}},
        {"an ace in the hole isn't shown", "KS 9S TH AH", {}, {hit, stand, doubleDown}},
        {"three cards", "2S 2D AH 2H 2C", {hit}, {hit, stand}},
        {"a box is split once", "8S 8D AH 2H 8C 8H", {split}, {hit, stand, doubleDown}},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Round round = dealt(c.cards);
        for (const Move move : c.moves) round.play(move);
        std::vector<Move> offered;
        for (const Move move : {hit, stand, doubleDown, split, insure})
            if (round.allows(*round.turn(), move)) offered.push_back(move);
        EXPECT_EQ(offered, c.offered);
    }
}

}  // namespace
}  // namespace rules::blackjack
