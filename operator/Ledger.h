// The balances of all accounts. Money only moves from one account to another, so the sum of all balances is always 0.
#pragma once

#include "records/Money.h"

#include <map>
#include <string>
#include <string_view>
#include <vector>

namespace standin {
class Ledger {
public:
    struct Entry {
        Money amount;
        Money balance;  // the account's balance after this entry
        std::string reason;
        std::string request;  // the id of the request that moved the money; empty if there was none
    };

    void move(std::string_view from, std::string_view to, Money amount, std::string_view reason,
              std::string_view request = {});
    Money balance(std::string_view account) const;

    const std::map<std::string, std::vector<Entry>, std::less<>>& accounts() const { return accounts_; }

private:
    void enter(std::string_view account, Money amount, std::string_view reason, std::string_view request);

    std::map<std::string, std::vector<Entry>, std::less<>> accounts_;
};
}  // namespace standin
