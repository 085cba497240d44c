/*
 * Derives each amount from the time alone, so nothing has to tick, and a win only records when
 * growth starts anew.
 */
#include "operator/Jackpots.h"

namespace standin {
Money Jackpots::amount(std::string_view name, JackpotSize size, Clock::Time now) const {
    // Jackpots that nobody has won yet start at different amounts.
    Money head = 0;
    for (const unsigned char c : name) head = (head * 31 + c) % 997;
    const auto found = started_.find(name);
    const auto since = found == started_.end() ? Clock::Time{0} : found->second;
    if (found != started_.end()) head = 0;
    // Whole numbers drop fractions, so it multiplies first: at 7'200 per minute, a difference of
    // 150'000 adds 18'000.
    return size.start + size.start * head / 997 + size.perMinute * (now - since).count() / 60'000;
}

void Jackpots::restart(std::string_view name, Clock::Time now) { started_.insert_or_assign(std::string(name), now); }
}  // namespace standin
