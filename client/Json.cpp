/*
 * Reads values out of JSON whose shape isn't known beforehand. `field` walks to a member, and the
 * readers turn that member into an amount, a text, a flag or a list, with a fallback where the
 * type is wrong. `field` and `listOf` return references, either into the given value or to a
 * static empty one, so a result mustn't outlive the JSON that was passed in.
 */
#include "client/Json.h"

#include "engine/assets/decode.h"

#include <charconv>
#include <cmath>

namespace {

// Every whole number up to `largestNumber` is exact as a double.
Money withoutFraction(double number, Money otherwise) {
    // The range is checked before the cast, since casting a double that `Money` can't hold is
    // undefined. NaN fails the comparison too, and so gives `otherwise`.
    return std::abs(number) <= double(largestNumber) ? static_cast<Money>(number) : otherwise;
}

}  // namespace

Json parsed(std::string_view text) { return tooDeep(text) ? Json() : Json::parse(text, nullptr, false); }

const Json& field(const Json& object, std::string_view key) {
    static const Json nothing;
    if (!object.is_object()) return nothing;
    const auto found = object.find(key);
    return found == object.end() ? nothing : *found;
}

Money numberOf(const Json& value, Money otherwise) {
    if (value.is_number()) return withoutFraction(value.get<double>(), otherwise);
    if (!value.is_string()) return otherwise;
    const auto& text = value.get_ref<const std::string&>();
    double number = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    // The number must fill the whole text: "12abc" stops at the "a" and is refused, as are an
    // empty text and one with a leading space.
    return error == std::errc{} && end == text.data() + text.size() ? withoutFraction(number, otherwise) : otherwise;
}

std::optional<Money> amountOf(const Json& value) {
    // With -1 as the fallback, one test refuses both unreadable values and negative ones.
    const Money amount = numberOf(value, -1);
    return amount < 0 ? std::nullopt : std::optional(amount);
}

std::string textOf(const Json& value, std::string_view otherwise) {
    if (value.is_string()) return value.get<std::string>();
    if (value.is_number()) return value.dump();
    return std::string(otherwise);
}

bool blank(const Json& value) {
    return value.is_null() || value == false || value == "" || (value.is_structured() && value.empty());
}

std::optional<Money> amountOrZero(const Json& value) { return blank(value) ? 0 : amountOf(value); }

bool flagOf(const Json& value) { return !blank(value) && !value.is_structured() && value != 0 && value != "0"; }

const Json& listOf(const Json& value) {
    static const Json empty = Json::array();
    return value.is_array() ? value : empty;
}

bool succeeded(const Json& reply) { return textOf(field(reply, "status")) == "ok"; }

Balance balanceIn(const Json& reply) {
    return {amountOf(field(reply, "user", "pointa")), int(numberOf(field(reply, requestNumber)))};
}
