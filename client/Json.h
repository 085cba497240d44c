// The JSON of requests and replies, and functions that read it without trusting it.
#pragma once

#include "records/Money.h"

#include <nlohmann/json.hpp>
#include <optional>
#include <string>
#include <string_view>

using Json = nlohmann::json;

// The text as JSON. If the text isn't JSON, `is_discarded()` is true for the result. If the text is nested so deeply
// that copying it would run out of stack, the result is null.
Json parsed(std::string_view text);

// The member of an object, or null if there is none. Any part of a reply may be missing.
const Json& field(const Json& object, std::string_view key);
template <class... Keys>
const Json& field(const Json& object, std::string_view key, Keys... deeper) {
    return field(field(object, key), deeper...);
}

// Larger numbers in a reply aren't accepted, so that sums and multiples of them can't overflow.
constexpr Money largestNumber = 100'000'000'000'000;

// Reads a number, or a text that holds one, without its fraction. Anything else, or a number beyond `largestNumber`,
// gives `otherwise`.
Money numberOf(const Json& value, Money otherwise = 0);
std::optional<Money> amountOf(const Json& value);  // for money that must be stated; empty: it is no number, or below 0
std::string textOf(const Json& value, std::string_view otherwise = "");  // a number becomes its text

// Servers have many ways to state nothing: null, false, "", [] or {}, or no such field.
bool blank(const Json& value);
std::optional<Money> amountOrZero(const Json& value);  // for money that servers may leave out

bool flagOf(const Json& value);         // false for blank values, 0, "0", lists and objects
const Json& listOf(const Json& value);  // an empty list for anything else

bool succeeded(const Json& reply);  // the reply's status is "ok"

// The player's balance in a reply: empty if the reply doesn't state it.
struct Balance : std::optional<Money> {
    // The number of the request, by which `Credit` knows the newest balance; 0: it belongs to no request.
    int request = 0;
};
Balance balanceIn(const Json& reply);

// `apiManager` adds the request's number to each reply, under this key.
inline constexpr auto requestNumber = "requestNumber";
