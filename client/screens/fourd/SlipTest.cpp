/*
 * Checks amounts, counts of permutations and closing times against fixed values. The last test
 * changes the process's `TZ` variable for each case and puts it back at the end, since other tests
 * in the process share it.
 */
#include "client/screens/fourd/Slip.h"

#include "client/screens/fourd/Provider.h"

#include <gtest/gtest.h>

namespace fourd {

TEST(FourDMoney, IsReadWithoutRounding) {
    // An empty optional means that the text is refused, unlike 0 for an empty text. "1,000" is
    // refused because the comma is a decimal mark and three places follow it.
    const std::pair<const char*, std::optional<Money>> cases[] = {
        {"0.29", 29},  {"12.5", 1250}, {"7", 700}, {".5", 50},          {"3.", 300},  {"", 0},       {".", {}},
        {"1.234", {}}, {"1.2.", {}},   {"-1", {}}, {"12345678901", {}}, {"1,5", 150}, {"1,000", {}}, {"1,000.00", {}},
        {"1。5", 150}, {"1，50", 150}, {"。", {}}, {"1;5", {}},         {"10k", {}}};
    for (const auto& [text, amount] : cases) EXPECT_EQ(stringToMoney(text), amount) << text;
    EXPECT_EQ(moneyDisplay(12345), "123.45");
    EXPECT_EQ(moneyDisplay(-50), "-0.50");
    EXPECT_EQ(moneyDisplay(0), "0.00");
    EXPECT_EQ(moneyDisplay(0, true), "");
}

TEST(FourDSlip, CountsTheOrdersOfANumbersDigits) {
    std::map<int, int> numbers;
    // Counting from 10,000 and dropping the first digit gives "0000" to "9999" with their leading
    // zeros.
    for (int number = 10'000; number < 20'000; ++number) ++numbers[permutations(std::to_string(number).substr(1))];
    // Four different digits, for example: 10 * 9 * 8 * 7 = 5040 numbers with 24 orders each.
    EXPECT_EQ(numbers, (std::map<int, int>{{24, 5040}, {12, 4320}, {6, 270}, {4, 360}, {1, 10}}));
}

TEST(FourDDates, CloseByTheDevicesTimeZone) {
    constexpr std::int64_t sevenPmAtGreenwich = 1'799'262'000'000, hour = 3'600'000;
    const Provider provider{"clover", "Clover", true, "19:00:00", {"2027-01-06", "2027-01-09"}};
    const std::string none = "2027-01-07,Clover no_lottery", closed = "2027-01-06 19:00:00,Clover stopBet";
    // In a POSIX zone the sign is reversed: "XXX-8" lies eight hours east of Greenwich, so 7 p.m.
    // comes eight hours earlier there.
    const struct {
        const char *name, *zone;
        std::int64_t now;
        std::vector<std::string> dates;
        bool all;
        std::vector<std::string> reasons;
    } cases[] = {
        {"at the very close", "UTC0", sevenPmAtGreenwich, {"2027-01-06"}, false, {}},
        {"a millisecond later", "UTC0", sevenPmAtGreenwich + 1, {"2027-01-06"}, false, {closed}},
        {"in the east it is later", "XXX-8", sevenPmAtGreenwich - 8 * hour + 1, {"2027-01-06"}, false, {closed}},
        {"the first reason", "UTC0", sevenPmAtGreenwich + 1, {"2027-01-07", "2027-01-06"}, false, {none}},
        {"all reasons",
         "UTC0",
         sevenPmAtGreenwich + 1,
         {"2027-01-07", "2027-01-09", "2027-01-06"},
         true,
         {none, closed}},
    };
    const char* own = std::getenv("TZ");
    // Copied, because `setenv` may invalidate the text that `getenv` returned.
    const std::string before = own ? own : "";
    for (const auto& c : cases) {
        setenv("TZ", c.zone, 1);
        EXPECT_EQ(reasonsAgainstBets(provider, c.dates, c.now, c.all), c.reasons) << c.name;
    }
    own ? setenv("TZ", before.c_str(), 1) : unsetenv("TZ");
    tzset();
}

}  // namespace fourd
