#include "client/parameters/lobbyInfo.h"

// The server sends the rule for new passwords as a regular expression. Matching takes room on the stack for each state
// of the expression, and ^((a?){100}){100}$ has tens of thousands of states. So their number is limited here.
#ifdef _GLIBCXX_REGEX_STATE_LIMIT
#error "The limit below comes too late: compile this file APART"
#endif
#define _GLIBCXX_REGEX_STATE_LIMIT 2000
#include <regex>

namespace {

constexpr std::size_t longest = 200;  // the length of the longest rule that the server may send

// With the usual algorithm, a rule such as ^(a+)+$ would take forever. This algorithm is an extension of GNU.
constexpr auto boundedTime = std::regex::ECMAScript | std::regex_constants::__polynomial;

std::optional<std::regex> compiled(const std::string& rule) {
    try {
        if (!rule.empty() && rule.size() <= longest) return std::regex(rule, boundedTime);
    } catch (const std::regex_error&) {}
    return std::nullopt;
}

}  // namespace

void LobbyInfo::setPasswordPattern(const std::optional<std::string>& pattern) {
    if (pattern) pwdReg = compiled(*pattern) ? *pattern : LobbyInfo{}.pwdReg;
}

bool LobbyInfo::allowsPassword(const std::string& newPassword) const {
    return std::regex_search(newPassword, compiled(pwdReg).value());
}

bool LoginResultInfo::getBoolean(std::string_view key) const {
    const Json& flag = field(response, key);
    return (flag.is_null() ? field(response, "setting", key) : flag) == Json(true);
}
