// Amounts of money: balances, stakes and wins. An amount is a whole number of the smallest unit. How an amount is
// written depends on the brand and on the player's currency.
#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

using Money = std::int64_t;

struct MoneyRule {
    bool cents = false;  // whether the brand shows hundredths
    int  decimal = 0;    // decimal places of the player's currency; 0: the brand decides

    int places() const;
};

// Writes an amount as "1234.56", without currency sign or grouping. An amount that is missing in a reply is written as
// "NaN".
std::string currencyFormat(std::optional<Money> amount, MoneyRule rule);

// Reads an amount that `currencyFormat` has written. Returns 0 if the text isn't a number.
Money numberFormat(std::string_view text, MoneyRule rule);
