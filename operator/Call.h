// The contents of a request.
#pragma once

#include <nlohmann/json.hpp>

#include <optional>
#include <string>

namespace standin {
struct Call {
    std::string module, action, brand, session, request;
    nlohmann::json fields;

    std::string gameid() const;  // empty if the request concerns no game

    // Returns nothing if the body isn't a request.
    static std::optional<Call> from(const std::string& body);
};
}  // namespace standin
