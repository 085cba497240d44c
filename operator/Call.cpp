/*
 * Turns a request's body into a Call, or into nothing if any part is missing or of the wrong type.
 * What `fields` contains is left to later checks, which is why gameid() still has to test its
 * field's type.
 */
#include "operator/Call.h"

#include "operator/Digest.h"

namespace standin {
std::string Call::gameid() const {
    const auto found = fields.find("gameid");
    return found != fields.end() && found->is_string() ? found->get<std::string>() : "";
}

std::optional<Call> Call::from(const std::string& body) {
    // With `false`, the parser doesn't throw on malformed text but returns a discarded value,
    // which isn't an object and so fails the next test.
    const auto json = nlohmann::json::parse(body, nullptr, false);
    if (!json.is_object()) return std::nullopt;
    Call call;
    for (auto [key, text] : {std::pair{"module", &call.module},
                             {"action", &call.action},
                             {"brand", &call.brand},
                             {"session", &call.session},
                             {"request", &call.request}}) {
        const auto found = json.find(key);
        if (found == json.end() || !found->is_string()) return std::nullopt;
        *text = found->get<std::string>();
    }
    const auto fields = json.find("fields");
    if (fields == json.end() || !fields->is_object() || !isHex(call.request, 32)) return std::nullopt;
    call.fields = *fields;
    return call;
}
}  // namespace standin
