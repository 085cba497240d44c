/*
 * Converts amounts to text and back by moving digits, without floating point, so that all 64 bits
 * stay exact. Writing inserts a point into the digits; reading removes it, cuts or fills the
 * fraction to the rule's places, and rounds by what was cut off. Both directions must use the same
 * rule, or the value changes by powers of ten.
 */
#include "records/Money.h"

#include <algorithm>
#include <charconv>
#include <limits>

namespace {

// If the text has only blanks, `first` is its size, and the result is empty whatever length is
// computed.
std::string_view trimmed(std::string_view text) {
    constexpr std::string_view blanks = " \t\r\n";
    const auto first = std::min(text.find_first_not_of(blanks), text.size());
    return text.substr(first, text.find_last_not_of(blanks) + 1 - first);
}

// If the rule shows decimal places, amounts are rounded to the nearest value, and halves upwards. Otherwise the
// fraction is dropped.
bool roundsAway(std::string_view rest, bool negative, int places) {
    if (places == 0 || rest.empty() || rest[0] < '5') return false;
    // Only zeros may follow the 5 of an exact half. Upwards means towards the greater value: 12.5
    // becomes 13, but -12.5 becomes -12.
    const bool half = rest[0] == '5' && rest.find_first_not_of('0', 1) == rest.npos;
    return !half || !negative;
}

}  // namespace

int MoneyRule::places() const { return decimal > 0 ? std::min(decimal, 20) : cents ? 2 : 0; }

std::string currencyFormat(std::optional<Money> amount, MoneyRule rule) {
    if (!amount) return "NaN";

    std::string text = std::to_string(*amount);
    const std::size_t places = rule.places(), sign = *amount < 0;
    if (places == 0) return text;

    const std::size_t digits = text.size() - sign;
    // Zeros go behind the sign until one digit is left before the point: with 2 places, -5 becomes
    // "-005", then "-0.05".
    if (digits <= places) text.insert(sign, places + 1 - digits, '0');
    text.insert(text.size() - places, 1, '.');
    return text;
}

Money numberFormat(std::string_view text, MoneyRule rule) {
    text = trimmed(text);
    const bool negative = text.starts_with('-');
    if (negative) text.remove_prefix(1);

    const std::size_t places = rule.places(), point = std::min(text.find('.'), text.size());
    // Without a point, `point` is the text's size; the inner `min` then keeps `substr` from
    // starting beyond the end, which would throw.
    std::string digits{text.substr(0, point)}, fraction{text.substr(std::min(point + 1, text.size()))};
    if ((digits + fraction).find_first_not_of("0123456789") != text.npos) return 0;
    if (fraction.size() < places) fraction.resize(places, '0');
    // The leading 0 gives `from_chars` a digit to read even if the text is empty.
    digits = (negative ? "-0" : "0") + digits + fraction.substr(0, places);

    const Money limit = negative ? std::numeric_limits<Money>::min() : std::numeric_limits<Money>::max();
    Money amount = 0;
    const auto read = std::from_chars(digits.data(), digits.data() + digits.size(), amount);
    // An amount at the limit returns before the rounding, which could push it over.
    if (read.ec == std::errc::result_out_of_range || amount == limit) return limit;
    if (roundsAway(std::string_view{fraction}.substr(places), negative, rule.places())) amount += negative ? -1 : 1;
    return amount;
}
