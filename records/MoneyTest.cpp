/*
 * Checks writing, reading and the round trip under rules that take the number of places from the
 * brand, from the player's currency, or from both. The tables give one expected value for each
 * rule, so a line shows how the same amount or text differs between them.
 */
#include "records/Money.h"

#include <gtest/gtest.h>

#include <limits>

namespace {

// `three` sets `cents` as well, to show that the currency's places win over the brand's.
constexpr MoneyRule plain{}, cents{.cents = true}, two{.decimal = 2}, three{.cents = true, .decimal = 3};
constexpr Money least = std::numeric_limits<Money>::min(), most = std::numeric_limits<Money>::max();

TEST(Money, IsShownByTheRuleOfPlayerOrBrand) {
    // 9007199254740993 is 2^53 + 1, which a `double` can't hold, so a detour through floating
    // point would fail here.
    const struct {
        Money amount;
        const char *two, *three, *cents, *plain;
    } cases[] = {
        {123456, "1234.56", "123.456", "1234.56", "123456"},
        {5, "0.05", "0.005", "0.05", "5"},
        {0, "0.00", "0.000", "0.00", "0"},
        {-5, "-0.05", "-0.005", "-0.05", "-5"},
        {-250, "-2.50", "-0.250", "-2.50", "-250"},
        {2147483647, "21474836.47", "2147483.647", "21474836.47", "2147483647"},
        {9007199254740993, "90071992547409.93", "9007199254740.993", "90071992547409.93", "9007199254740993"},
    };
    for (const auto& c : cases) {
        EXPECT_EQ(currencyFormat(c.amount, two), c.two);
        EXPECT_EQ(currencyFormat(c.amount, three), c.three);
        EXPECT_EQ(currencyFormat(c.amount, cents), c.cents);
        EXPECT_EQ(currencyFormat(c.amount, plain), c.plain);
    }
    EXPECT_EQ(currencyFormat(std::nullopt, cents), "NaN");
}

TEST(Money, IsReadBackFromWhatIsShown) {
    // "123.456" has one digit too many for `cents`, so 12345 is rounded up to 12346, while `plain`
    // drops the fraction and gives 123. Text with a comma gives 0 as a whole, not the part before
    // the comma.
    const struct {
        const char* text;
        Money three, cents, plain;
    } cases[] = {
        {"1234.56", 1234560, 123456, 1234},
        {"123.456", 123456, 12346, 123},
        {"12", 12000, 1200, 12},
        {"-2.50", -2500, -250, -2},
        {" 7.5\n", 7500, 750, 7},
        {"0.125", 125, 13, 0},
        {"-0.125", -125, -12, 0},  // halves are rounded upwards
        {"", 0, 0, 0},
        {"1,234", 0, 0, 0},
        {"NaN", 0, 0, 0},
        {"99999999999999999999", most, most, most},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.text);
        EXPECT_EQ(numberFormat(c.text, three), c.three);
        EXPECT_EQ(numberFormat(c.text, cents), c.cents);
        EXPECT_EQ(numberFormat(c.text, plain), c.plain);
    }
}

TEST(Money, SurvivesBeingShownAndReadBack) {
    // 99 places are cut to 20 in both directions, and -1 counts as no setting, so `senseless`
    // behaves like `plain`.
    const MoneyRule widest{.decimal = 99}, senseless{.decimal = -1};
    for (const auto rule : {plain, cents, two, three, widest, senseless}) {
        // The smallest amount has no positive counterpart in 64 bits, so it survives only if it is
        // read together with its sign. -1 checks that the sign isn't lost when the part before the
        // point is 0.
        for (const Money amount : {least, Money{-2147483648}, Money{-101}, Money{-1}, Money{0}, Money{99}, most}) {
            EXPECT_EQ(numberFormat(currencyFormat(amount, rule), rule), amount);
        }
    }
}

}  // namespace
