#include "client/Json.h"

#include <charconv>
#include <cmath>

namespace {

constexpr double largest = 9.2e18;  // what still fits into Money

Money cut(double number, Money otherwise) {
    return std::isfinite(number) && std::abs(number) < largest ? static_cast<Money>(number) : otherwise;
}

}  // namespace

const Json& field(const Json& object, std::string_view key) {
    static const Json nothing;
    if (!object.is_object()) return nothing;
    const auto found = object.find(key);
    return found == object.end() ? nothing : *found;
}

Money numberOf(const Json& value, Money otherwise) {
    if (value.is_number_integer()) return value.get<Money>();
    if (value.is_number_float()) return cut(value.get<double>(), otherwise);
    if (!value.is_string()) return otherwise;
    const auto& text = value.get_ref<const std::string&>();
    double number = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    return error == std::errc{} && end == text.data() + text.size() ? cut(number, otherwise) : otherwise;
}

std::string textOf(const Json& value, std::string_view otherwise) {
    if (value.is_string()) return value.get<std::string>();
    if (value.is_number()) return value.dump();
    return std::string(otherwise);
}
