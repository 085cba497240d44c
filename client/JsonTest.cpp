/*
 * Pins down which values count as nothing, and where the range of accepted amounts ends.
 */
#include "client/Json.h"

#include <gtest/gtest.h>

TEST(Blank, IncludesEveryEmptyValue) {
    for (const char* said : {"null", "false", R"("")", "[]", "{}"}) {
        EXPECT_TRUE(blank(Json::parse(said))) << said;
        EXPECT_EQ(amountOrZero(Json::parse(said)), 0) << said;
    }
    // These look empty but state something: a balance of 0 is a known balance, and a list with a 0
    // in it has an element.
    for (const char* text : {"0", R"("0")", "[0]", "true"}) EXPECT_FALSE(blank(Json::parse(text))) << text;
    EXPECT_FALSE(flagOf("0"));
    EXPECT_TRUE(flagOf("1") && flagOf("N"));
}

TEST(Amount, IsReadOnlyWhereItCanBeMoney) {
    const struct {
        const char* json;
        std::optional<Money> amount;
    } cases[] = {
        {"0", 0},
        {R"("1250")", 1250},
        {"12.9", 12},
        {"100000000000000", 100'000'000'000'000},
        {"100000000000001", {}},
        {"9000000000000000000", {}},
        {R"("9000000000000000000")", {}},
        {"18446744073709551615", {}},
        {"-1", {}},
        {R"("nan")", {}},
        {R"("12abc")", {}},
        {"null", {}},
    };
    // The accepted range ends exactly at `largestNumber`: one more gives no amount, whether
    // written as a number or as a text.
    for (const auto& c : cases) EXPECT_EQ(amountOf(Json::parse(c.json)), c.amount) << c.json;
    // `amountOf` would be empty for any negative number, so the lower bound shows only through
    // `numberOf` and its fallback, 7.
    EXPECT_EQ(numberOf(Json::parse("-9000000000000000000"), 7), 7);
}
