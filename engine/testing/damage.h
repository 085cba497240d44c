// Spoils a message as no cut line does: it stays one, but tells what it can't.
#pragma once

#include <nlohmann/json.hpp>

#include <string>
#include <vector>

// What a field hardly ever is. The client accepts one of the large numbers and refuses the other.
inline const std::vector<nlohmann::json>& nonsense() {
    using nlohmann::json;
    static const std::vector<json> all{nullptr,
                                       true,
                                       "abc",
                                       std::string(20'000, 'W'),
                                       -1,
                                       0,
                                       1,
                                       99'999'999'999'999,
                                       9'000'000'000'000'000'000,
                                       json::array(),
                                       json::object(),
                                       std::vector(3'000, 1)};
    return all;
}

// At any depth: takes one field away, fills its list with it, or puts something there that it can't be. `Random` has
// `below`, `chance` and `oneOf`.
template <class Random>
void damage(nlohmann::json& message, Random& random) {
    using nlohmann::json;
    json* holder = &message;
    auto victim = holder->begin();
    for (;;) {
        victim = std::next(holder->begin(), random.below(int(holder->size())));
        if (!victim->is_structured() || victim->empty() || random.chance(0.15)) break;
        holder = &*victim;
    }
    if (random.chance(0.3))
        holder->erase(victim);
    else if (holder->is_array() && random.chance(0.3))
        holder->insert(holder->end(), 400, json(*victim));
    else
        *victim = random.oneOf(nonsense());
}
