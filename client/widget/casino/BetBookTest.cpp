/*
 * Checks the betting rules with a table of cases, each of which acts on a new book and then states
 * the bets and the balance that must remain. `Book` supplies the balance that the real functions
 * expect as an argument, so a case only names areas and amounts. A separate test covers the
 * minimum balance, because the table's books are made without one.
 */
#include "client/widget/casino/BetBook.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <functional>

namespace tables {
namespace {

// A book beside the balance of which the bets are taken.
struct Book : BetBook {
    using BetBook::BetBook;
    Money balance = 0;

    // Placing a chip doesn't change `balance`; the unconfirmed bets are subtracted here instead.
    // Confirmed bets aren't, as they have been paid already. The result stays at 0 if the balance
    // falls below the bets.
    Money left() const { return std::max<Money>(0, balance - unconfirmed()); }
    Taken place(Name area, Money chip) { return BetBook::place(area, chip, left()); }
    // Passes the whole balance, since `repeat` throws the unconfirmed bets away before it lays the
    // earlier ones.
    bool repeat(const Bets& earlier) { return BetBook::repeat(earlier, balance); }
    bool doubleBets() { return BetBook::doubleBets(left()); }
};

struct BetBookCase {
    const char* name;
    Money balance;
    std::function<void(Book&)> act;
    // The bets expected after `act`. No value and an empty map are different results: only the
    // empty map allows a draw.
    std::optional<Bets> bets;
    // What `left()` must return after `act`.
    Money shown;
};

// The limits are 120 for red, 1000 for black, and 0 for the corner.
const BetBookCase betBookCases[] = {
    {"a chip is cut to the limit", 900,
     [](Book& book) {
         book.place("red", 100);
         // Only 20 of the 50 fit under the limit of 120, and 900 - 120 leaves 780.
         EXPECT_EQ(book.place("red", 50), Taken::yes);
     },
     Bets{{"red", 120}}, 780},
    {"a full area takes nothing more", 900,
     [](Book& book) {
         book.place("red", 500);
         EXPECT_EQ(book.place("red", 50), Taken::full);
     },
     Bets{{"red", 120}}, 780},
    {"the whole chip must be covered, even if less of it would lie there", 130,
     [](Book& book) {
         book.place("red", 100);
         // 30 are left. The limit would cut the chip to 20, but the check uses its full 50.
         EXPECT_EQ(book.place("red", 50), Taken::tooDear);
     },
     Bets{{"red", 100}}, 30},
    {"a refused first chip leaves nothing to draw", 40, [](Book& book) { book.place("red", 50); }, std::nullopt, 40},
    {"an area without a limit takes nothing, yet can be drawn", 900,
     [](Book& book) { EXPECT_EQ(book.place("corner_1", 50), Taken::full); }, Bets{{"corner_1", 0}}, 900},
    {"before a chip is chosen, 0 is placed", 900, [](Book& book) { EXPECT_EQ(book.place("red", 0), Taken::yes); },
     Bets{{"red", 0}}, 900},
    {"taking the only bet leaves a draw without bets", 900,
     [](Book& book) {
         book.place("red", 100);
         book.takeBack("red");
     },
     Bets{}, 900},
    {"repeating twice places once", 900,
     [](Book& book) {
         book.repeat({{"black", 70}});
         EXPECT_TRUE(book.repeat({{"black", 70}}));
     },
     Bets{{"black", 70}}, 830},
    {"repeating replaces, asks no limit and knows only areas of the table", 900,
     [](Book& book) {
         book.place("black", 100);
         book.repeat({{"red", 300}, {"elsewhere", 50}});
     },
     Bets{{"red", 300}}, 600},
    {"what can't be covered isn't repeated, and nothing stays", 100,
     [](Book& book) {
         book.place("red", 100);
         // The two bets cost 120 and the balance is 100. The chip placed before is gone too, so
         // all 100 are left.
         EXPECT_FALSE(book.repeat({{"red", 60}, {"black", 60}}));
     },
     std::nullopt, 100},
    {"twice the stakes are kept in reserve", 1000,
     [](Book& book) {
         book.reserveTimes = 2;
         // 600 would be left, less than twice 400.
         EXPECT_EQ(book.place("black", 400), Taken::tooDear);
         book.place("black", 300);
         // 700 are left. A chip of 34 would leave 666 where 2 * 334 = 668 are needed; one of 33
         // leaves 667 where 666 are enough.
         EXPECT_EQ(book.place("red", 34), Taken::tooDear);
         book.place("red", 33);
     },
     Bets{{"black", 300}, {"red", 33}}, 667},
    {"repeating asks the reserve of what earlier areas have left", 1000,
     [](Book& book) {
         book.reserveTimes = 2;
         // After red, 900 are left for black, and 3 * (100 + 200) is exactly 900. With 201 for
         // black, 903 would be needed.
         EXPECT_TRUE(book.repeat({{"red", 100}, {"black", 200}}));
         EXPECT_FALSE(book.repeat({{"red", 100}, {"black", 201}}));
     },
     std::nullopt, 1000},
    {"a raise knows no limit", 900,
     [](Book& book) {
         book.place("red", 100);
         book.increase("red", 100);
         // This area is neither in the book's list nor among its limits; `increase` asks for
         // neither.
         book.increase("red0", 50);
     },
     Bets{{"red", 200}, {"red0", 50}}, 650},
    {"confirmed bets count against the limit, and are off the balance already", 900,
     [](Book& book) {
         // 20 of the limit remain, so the chip of 50 is cut to 20, and only these 20 are taken
         // from the balance.
         book.confirmed = {{"red", 100}};
         book.place("red", 50);
         EXPECT_EQ(book.total(), 120);
     },
     Bets{{"red", 20}}, 880},
    {"a chip that is cut below the least rest is refused, a whole one never", 900,
     [](Book& book) {
         book.leastRest = 50;
         book.place("red", 40);
         book.place("red", 40);
         // 80 lie here, so 40 fit. That would cut the chip of 45 to less than 50, while the next
         // chip of 40 fits whole.
         EXPECT_EQ(book.place("red", 45), Taken::full);
         EXPECT_EQ(book.place("red", 40), Taken::yes);
     },
     Bets{{"red", 120}}, 780},
    {"doubling stops at what the confirmed bets leave of the limit", 900,
     [](Book& book) {
         book.confirmed = {{"red", 30}};
         book.place("red", 60);
         book.place("black", 100);
         // Red may grow to 120 - 30 = 90, black doubles to 200, and 900 - 290 leaves 610.
         EXPECT_TRUE(book.doubleBets());
     },
     Bets{{"red", 90}, {"black", 200}}, 610},
    {"doubling needs the whole sum once more, whatever the limits cut", 199,
     [](Book& book) {
         book.place("red", 100);
         // 99 are left and 100 are needed, although the limit would let only 20 more lie on red.
         EXPECT_FALSE(book.doubleBets());
     },
     Bets{{"red", 100}}, 99},
    {"after a withdrawal the chips stay, but no more come", 900,
     [](Book& book) {
         book.place("red", 100);
         // Now 100 lie on the table against a balance of 70, so `left()` gives 0.
         book.balance = 70;
         EXPECT_EQ(book.place("black", 50), Taken::tooDear);
         EXPECT_FALSE(book.doubleBets());
     },
     Bets{{"red", 100}}, 0},
    {"amounts beyond 32 bits", 9'000'000'000,
     [](Book& book) {
         book.repeat({{"red", 8'000'000'000}});
     },
     Bets{{"red", 8'000'000'000}}, 1'000'000'000},
};

TEST(BetBook, AcceptsOnlyAllowedBets) {
    for (const auto& c : betBookCases) {
        SCOPED_TRACE(c.name);
        // A new book for each case keeps bets and settings such as `reserveTimes` from reaching
        // the next one.
        Book book({"red", "black", "corner_1"}, {{"red", 120}, {"black", 1000}});
        book.balance = c.balance;
        c.act(book);
        EXPECT_EQ(book.bets, c.bets);
        EXPECT_EQ(book.left(), c.shown);
    }
}

TEST(BetBook, TakesNoChipOnceTheBalanceIsBelowTheMinimum) {
    Book book({"tie"}, {{"tie", 900}}, 100);
    book.balance = 100;
    EXPECT_EQ(book.place("tie", 10), Taken::yes);
    // The first chip leaves 90, which would pay for another 10 but is below the minimum of 100.
    EXPECT_EQ(book.place("tie", 10), Taken::tooDear);
}

}  // namespace
}  // namespace tables
