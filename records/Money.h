// Every balance, stake and win: a count of the smallest money unit. How it is shown depends on brand and player.
#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

using Money = std::int64_t;

struct MoneyRule {
    bool cents = false;  // the brand shows hundredths
    int  decimal = 0;    // places that the player's currency has; 0 leaves it to the brand

    int places() const;
};

// "1234.56", without currency sign or grouping. An amount that a reply lacks is shown as "NaN".
std::string currencyFormat(std::optional<Money> amount, MoneyRule rule);

// The amount of a text that `currencyFormat` wrote; 0 for what isn't a number.
Money numberFormat(std::string_view text, MoneyRule rule);
