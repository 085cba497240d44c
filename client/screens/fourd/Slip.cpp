/*
 * Turns texts into amounts and works out what a slip costs. Amounts stay whole numbers of
 * hundredths throughout, so nothing is rounded. A line's cost for one draw is multiplied by the
 * providers and the dates, and `betstakes` writes the same lines as JSON.
 */
#include "client/screens/fourd/Slip.h"

#include <algorithm>
#include <numeric>

namespace fourd {

std::string moneyDisplay(Money amount, bool forInput) {
    return amount == 0 && forInput ? "" : currencyFormat(amount, {.cents = true});
}

std::optional<Money> stringToMoney(std::string_view text) {
    constexpr std::size_t mostFigures = 9, places = 2;
    std::size_t point = text.size(), mark = 0;
    // The earliest mark splits the text, and all its bytes are skipped: "12。5" gives "12" and "5".
    for (const std::string_view one : {".", ",", "。", "，"})  // Chinese keyboards have marks of their own
        if (const std::size_t at = text.find(one); at < point) point = at, mark = one.size();
    std::string figures(text.substr(0, point)), fraction(text.substr(point + mark));
    // Must come before `resize`, which would cut "1.234" to "1.23". With at most 11 digits,
    // `stoll` can't overflow.
    if (figures.size() > mostFigures || fraction.size() > places) return std::nullopt;
    if (mark > 0 && figures.empty() && fraction.empty()) return std::nullopt;
    fraction.resize(places, '0');
    figures += fraction;
    if (figures.find_first_not_of("0123456789") != figures.npos) return std::nullopt;
    return std::stoll(figures);
}

int permutations(std::string_view number) {
    std::string order(number);
    // From the sorted order `next_permutation` reaches each distinct order once: 12 for "1123".
    std::ranges::sort(order);
    int count = 1;
    while (std::ranges::next_permutation(order).found) ++count;
    return count;
}

Money Slip::Line::cost() const {
    return std::reduce(stakes.begin(), stakes.end()) * (permute ? permutations(number) : 1);
}

// Stakes of 100 and 50 on "1123" with `permute` cost 1800 a draw, and 10800 for two providers and
// three dates.
Money Slip::costOf(const Line& line) const { return line.cost() * std::ssize(providers) * std::ssize(dates); }

Money Slip::cost() const {
    Money sum = 0;
    for (const Line& line : lines) sum += costOf(line);
    return sum;
}

Json Slip::betstakes() const {
    Json all = Json::array();
    for (const Line& line : lines) {
        Json& one = all.emplace_back(
            Json{{"number", line.number}, {"permute", line.permute}, {"providers", providers}, {"dates", dates}});
        for (std::size_t kind = 0; kind < stakeKinds.size(); ++kind) one[stakeKinds[kind]] = line.stakes[kind];
    }
    return all;
}

}  // namespace fourd
