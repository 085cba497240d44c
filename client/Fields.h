// Reads the fields of a reply into variables, each by its type: `fields("name", name)("cards", cards)`.
//
// A whole number may also come as text, and a text as a number. A field that is missing, or can't be read as the
// variable's type, gives 0, false or an empty value. A struct reads itself, by its function `void read(const Fields&)`.
#pragma once

#include "client/Json.h"

#include <algorithm>
#include <array>
#include <map>
#include <vector>

class Fields {
public:
    explicit Fields(const Json& object) : object(object) {}

    template <class Value>
    const Fields& operator()(std::string_view key, Value& value) const {
        take(field(object, key), value);
        return *this;
    }
    // For a list of seats, which are numbered from 1. Takes only the field `key` of each seat.
    template <class Value>
    const Fields& operator()(std::string_view list, std::string_view key, std::map<int, Value>& seats) const {
        take(field(object, list), seats, key);
        return *this;
    }
    // For a count or an index: a number below 0 gives 0, and one above `most` gives `most`.
    const Fields& operator()(std::string_view key, int& count, int most) const {
        count = int(std::clamp<Money>(numberOf(field(object, key)), 0, most));
        return *this;
    }

    // For money that must be stated. `value` becomes empty if the field is missing, no number, or below 0.
    const Fields& amount(std::string_view key, std::optional<Money>& value) const {
        value = amountOf(field(object, key));
        return *this;
    }
    // Takes all members of the object, by name.
    template <class Value>
    const Fields& all(std::map<std::string, Value, std::less<>>& members) const {
        members.clear();
        if (object.is_object())
            for (const auto& [name, member] : object.items()) take(member, members[name]);
        return *this;
    }

    Fields operator[](std::string_view key) const { return Fields(field(object, key)); }
    bool missing() const { return object.is_null(); }

private:
    static void take(const Json& json, Json& value) { value = json; }  // an id, which is sent back as it came
    static void take(const Json& json, Money& value) { value = numberOf(json); }
    static void take(const Json& json, double& value) { value = json.is_number() ? json.get<double>() : 0; }
    static void take(const Json& json, bool& value) { value = flagOf(json); }
    static void take(const Json& json, std::string& value) { value = textOf(json); }
    static void take(const Json& json, int& value) {
        constexpr Money most = 1'000'000'000;
        value = int(std::clamp(numberOf(json), -most, most));
    }

    template <class Value>
    static void take(const Json& json, Value& value) {
        if constexpr (std::is_enum_v<Value>)
            value = Value(numberOf(json));
        else
            value = {}, value.read(Fields(json));
    }
    template <class Value>
    static void take(const Json& json, std::optional<Value>& value) {
        value.reset();
        if (!json.is_null()) take(json, value.emplace());
    }
    template <class Value>
    static void take(const Json& json, std::vector<Value>& list) {
        list.clear();
        for (const Json& entry : listOf(json)) {
            Value value{};
            take(entry, value);
            list.push_back(std::move(value));
        }
    }
    template <class Value, std::size_t size>
    static void take(const Json& json, std::array<Value, size>& values) {
        for (std::size_t i = 0; i < size; ++i) take(i < listOf(json).size() ? json[i] : Json(), values[i]);
    }
    template <class Value>
    static void take(const Json& json, std::map<int, Value>& seats, std::string_view key = {}) {
        seats.clear();
        for (const Json& entry : listOf(json)) {
            int seat = 0;
            take(field(entry, "seatindex"), seat);
            if (seat > 0) take(key.empty() ? entry : field(entry, key), seats[seat]);
        }
    }

    const Json& object;
};
