// Damages JSON messages: they can still be parsed, but a field is missing or makes no sense.
#pragma once

#include <nlohmann/json.hpp>

#include <string>
#include <vector>

// Values of all types. Most of them make no sense in a given field. Of the two large numbers, the client accepts the
// first and refuses the second.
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

// A random field at any depth, together with the object or list that contains it. `Random` must have `below`, `chance`
// and `oneOf`.
template <class Random>
auto anyField(nlohmann::json& message, Random& random) {
    nlohmann::json* holder = &message;
    for (;;) {
        const auto field = std::next(holder->begin(), random.below(int(holder->size())));
        if (!field->is_structured() || field->empty() || random.chance(0.15)) return std::pair(holder, field);
        holder = &*field;
    }
}

template <class Random>
void loseField(nlohmann::json& message, Random& random) {
    const auto [holder, field] = anyField(message, random);
    holder->erase(field);
}

// Removes a field, repeats it hundreds of times in its list, or gives it a nonsensical value.
template <class Random>
void damage(nlohmann::json& message, Random& random) {
    using nlohmann::json;
    const auto [holder, victim] = anyField(message, random);
    if (random.chance(0.3))
        holder->erase(victim);
    else if (holder->is_array() && random.chance(0.3))
        holder->insert(holder->end(), 400, json(*victim));
    else
        *victim = random.oneOf(nonsense());
}
