// Jackpots that grow with time, as if many people were playing.
#pragma once

#include "operator/Clock.h"
#include "records/Money.h"

#include <map>
#include <string>
#include <string_view>

namespace standin {
struct JackpotSize {
    Money start, perMinute;
};

constexpr JackpotSize grandJackpot{1'500'000, 420}, majorJackpot{180'000, 130}, minorJackpot{24'000, 45},
    miniJackpot{4'000, 12};

class Jackpots {
public:
    Money amount(std::string_view name, JackpotSize size, Clock::Time now) const;
    void restart(std::string_view name, Clock::Time now);  // somebody won it

private:
    std::map<std::string, Clock::Time, std::less<>> started_;
};
}  // namespace standin
