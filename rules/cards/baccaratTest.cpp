/*
 * Checks the drawing rules by counting every possible round, and the payouts by single rounds with
 * named cards. Both deal through `dealt`, which stacks an empty shoe, so the cards come in exactly
 * the given order.
 */
#include "rules/cards/baccarat.h"

#include <gtest/gtest.h>

#include <map>

namespace rules::baccarat {
namespace {

Hand dealt(const Cards& cards) {
    Shoe shoe;
    shoe.stack(cards);
    return deal(shoe);
}

// Plays all sequences of the points of six cards, weighted by how often eight decks produce them.
TEST(Baccarat, WinsAsOftenAsPublished) {
    std::map<std::string, std::int64_t> ways;
    Cards cards(6);
    // The six decimal digits are the points of the six cards. A round that needs fewer leaves the
    // rest in the shoe, but they still count in the weight, so that all rounds have the same
    // total.
    for (int sequence = 0; sequence < 1'000'000; ++sequence) {
        // Eight decks have 8 * 16 = 128 cards worth 0, and 32 of each other value.
        int cardsLeft[10] = {128, 32, 32, 32, 32, 32, 32, 32, 32, 32}, digits = sequence;
        std::int64_t weight = 1;
        for (Card& card : cards) {
            card.rank = digits % 10 == 0 ? 10 : digits % 10;
            // Cards aren't put back: two nines in a row have 32 * 31 ways.
            weight *= cardsLeft[digits % 10]--;
            digits /= 10;
        }
        ways[winningBets(dealt(cards)).front()] += weight;
    }
    EXPECT_EQ(ways["banker"], 2'292'252'566'437'888);
    EXPECT_EQ(ways["player"], 2'230'518'282'592'256);
    EXPECT_EQ(ways["tie"], 475'627'426'473'216);
}

TEST(Baccarat, PaysItsOdds) {
    const struct {
        const char *name, *cards, *bet;
        // For a stake of 100, which is included: a pair at eleven to one gives 1200. The second
        // number is the refund.
        Payout of100;
    } cases[] = {
        {"the player's natural pays even money", "9S 5H KD 2C", "player", {200}},
        {"and beats the banker", "9S 5H KD 2C", "banker", {}},
        {"the banker pays five per cent less", "5H 9S 2C KD", "banker", {195}},
        {"a tie pays eight", "9S 4H QD 5C", "tie", {900}},
        {"and hands the player's stake back", "9S 4H QD 5C", "player", {0, 100}},
        {"and the banker's", "9S 4H QD 5C", "banker", {0, 100}},
        {"but not a pair's", "9S 4H QD 5C", "player_pair", {}},
        {"a pair pays eleven, though its side lost", "KS 4H KD 5C", "player_pair", {1200}},
        {"the other side has none", "KS 4H KD 5C", "banker_pair", {}},
        {"a king and a queen count alike and are no pair", "9S KH 9D QC", "banker_pair", {}},
        {"a third card makes no pair", "7S 2H KD 3C 3D", "banker_pair", {}},
    };
    for (const auto& c : cases) EXPECT_EQ(payout(c.bet, 100, dealt(*cardsNamed(c.cards))), c.of100) << c.name;
}

}  // namespace
}  // namespace rules::baccarat
