/*
 * Books a transfer as two entries of opposite sign, each of which carries its account's running
 * balance, so that a balance is read from the last entry without adding up.
 */
#include "operator/Ledger.h"

#include <cassert>

namespace standin {
void Ledger::move(std::string_view from, std::string_view to, Money amount, std::string_view reason,
                  std::string_view request) {
    assert(amount >= 0);
    if (amount == 0) return;
    enter(from, -amount, reason, request);
    enter(to, amount, reason, request);
}

Money Ledger::balance(std::string_view account) const {
    const auto found = accounts_.find(account);
    // An account that was found has an entry, since `enter` appends one right after creating it.
    return found == accounts_.end() ? 0 : found->second.back().balance;
}

void Ledger::enter(std::string_view account, Money amount, std::string_view reason, std::string_view request) {
    const Money before = balance(account);
    auto found = accounts_.find(account);
    if (found == accounts_.end()) found = accounts_.emplace(account, std::vector<Entry>{}).first;
    found->second.push_back({amount, before + amount, std::string(reason), std::string(request)});
}
}  // namespace standin
