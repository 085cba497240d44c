// Every balance, stake and win: a count of the smallest money unit.
#pragma once

#include <cstdint>

using Money = std::int64_t;
