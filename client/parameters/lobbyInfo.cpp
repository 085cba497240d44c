#include "client/parameters/lobbyInfo.h"

#include <optional>
#include <regex>

namespace {

constexpr std::size_t longest = 200;  // a longer rule from the server could cost minutes to match

std::optional<std::regex> compiled(const std::string& rule) {
    try {
        if (!rule.empty() && rule.size() <= longest) return std::regex(rule);
    } catch (const std::regex_error&) {}
    return std::nullopt;
}

}  // namespace

void LobbyInfo::takePattern(const Json& pattern) {
    if (pattern.is_null()) return;
    const std::string rule = textOf(pattern);
    pwdReg = compiled(rule) ? rule : LobbyInfo{}.pwdReg;
}

bool LobbyInfo::allows(const std::string& newPassword) const {
    return std::regex_search(newPassword, compiled(pwdReg).value());
}

bool LoginResultInfo::getBoolean(std::string_view key) const {
    const Json& flag = field(response, key);
    return (flag.is_null() ? field(response, "setting", key) : flag) == Json(true);
}
