// The body of a request.
#pragma once

#include <nlohmann/json.hpp>

#include <optional>
#include <string>

namespace standin {
struct Call {
    std::string module, action, brand, session, request;
    nlohmann::json fields;

    std::string gameid() const;  // empty when it is about no game

    // Nothing when the body isn't a request.
    static std::optional<Call> from(const std::string& body);
};
}  // namespace standin
