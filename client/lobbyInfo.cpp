/*
 * Takes over the server's rule for passwords, and reads switches from the reply to a login.
 */
#include "client/lobbyInfo.h"

void LobbyInfo::takePattern(const Json& pattern) {
    constexpr std::size_t longest = 200;  // a longer one from the server could cost minutes to match
    if (pattern.is_null()) return;
    const std::string rule = textOf(pattern);
    try {
        if (!rule.empty() && rule.size() <= longest) {
            pwdReg = std::regex(rule);
            return;
        }
    } catch (const std::regex_error&) {
    }
    // An empty, overlong or malformed rule restores the built-in pattern, whereas null keeps the
    // present one.
    pwdReg = LobbyInfo{}.pwdReg;
}

bool LoginResultInfo::getBoolean(std::string_view key) const {
    const Json& flag = field(response, key);
    // A flag at the top level wins even if it is false; "setting" counts only when that flag is
    // null or missing. Only a JSON true is accepted, not 1 or "true".
    return (flag.is_null() ? field(response, "setting", key) : flag) == Json(true);
}
