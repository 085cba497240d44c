/*
 * Checks a request's fields against the list that an action expects, and builds the reply for a
 * refusal. An error code is all that passes between the two: faultIn() finds it and refused()
 * wraps it.
 */
#include "operator/Action.h"

namespace standin {
namespace {
// A signed 64-bit number holds about 9.2 * 10^18, so more than nine thousand such amounts can be
// added up.
constexpr std::int64_t largest = 1'000'000'000'000'000;  // so that no sum of amounts exceeds 64 bits

bool fits(const Json& value, Field::Type type) {
    switch (type) {
        case Field::text:
            return value.is_string();
        case Field::whole:
            // A number written with a fraction, even 5.0, is no integer to the JSON library and
            // doesn't fit.
            return value.is_number_integer() && value >= 0 && value <= largest;
        case Field::list:
            return value.is_array();
        case Field::object:
            return value.is_object() || value == Json::array();  // the client may send an empty map as an empty list
    }
    return false;
}
}  // namespace

Json refused(std::string_view error) {
    const auto status = error == "unknown_session" ? "critical" : error == "version_incompatible" ? "version" : "error";
    return {{"status", status}, {"error", error}};
}

std::string_view faultIn(const Json& fields, const std::vector<Field>& expected) {
    // The order of `expected` decides which error is reported if several fields are wrong. Fields
    // that it doesn't name are ignored.
    for (const auto& field : expected) {
        const auto found = fields.find(field.name);
        if (found == fields.end()) return "params_need";
        if (!fits(*found, field.type)) return "invalid_params";
        if (field.name == "ptype" && *found != "pointa") return "invalid_ptype";
    }
    return "";
}
}  // namespace standin
