/*
 * Parses the head of a request into its method, path and headers, and works out how many body
 * bytes must follow. Each step cuts its part off the front of a view, so the request line has to
 * be taken before the headers. Nothing is read from a socket here, and refusals are returned as
 * status numbers, not thrown.
 */
#include "operator/http/HttpRequest.h"

#include <algorithm>
#include <cctype>
#include <charconv>
#include <optional>

namespace standin {
// The name must be given in lower case, as the keys are stored. The view points into `headers` and
// is valid only as long as the entry.
std::string_view HttpRequest::header(std::string_view name) const {
    const auto found = headers.find(name);
    return found == headers.end() ? std::string_view{} : found->second;
}

namespace http {
namespace {
constexpr std::string_view endOfLine = "\r\n";

// Removes everything up to the first `end` from `text`, and returns the part before `end`.
std::optional<std::string_view> take(std::string_view& text, std::string_view end) {
    const auto at = text.find(end);
    if (at == text.npos) return std::nullopt;
    const auto taken = text.substr(0, at);
    text.remove_prefix(at + end.size());
    return taken;
}

std::string_view trimmed(std::string_view text) {
    const auto first = text.find_first_not_of(" \t");
    return first == text.npos ? std::string_view{} : text.substr(first, text.find_last_not_of(" \t") - first + 1);
}

bool isName(std::string_view text) {
    return !text.empty() && std::ranges::all_of(text, [](char c) { return c > ' ' && c < 127; });
}

std::optional<std::size_t> number(std::string_view text) {
    std::size_t value = 0;
    // An overflow sets `error`, and "12a" leaves `end` before the last character, so both are
    // refused.
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
    if (error != std::errc{} || end != text.data() + text.size()) return std::nullopt;
    return value;
}

// Returns false if a line isn't "name: value", or if a name comes twice: with two lengths, the end of the body would be
// unclear.
bool parseHeaders(std::string_view text, HttpRequest& request) {
    while (auto line = take(text, endOfLine)) {
        // Only the first colon splits: "Host: a:80" gives the value "a:80". A space before the
        // colon fails in `isName`.
        const auto name = take(*line, ":");
        if (!name || !isName(*name)) return false;
        std::string key(*name);
        std::ranges::transform(key, key.begin(), [](unsigned char c) { return std::tolower(c); });
        if (!request.headers.emplace(std::move(key), trimmed(*line)).second) return false;
    }
    return text.empty();
}
}  // namespace

std::variant<Head, int> parseHead(std::string_view text) {
    auto words = take(text, endOfLine).value_or("");
    const auto method = take(words, " "), path = take(words, " ");
    if (!method || !path || !isName(*method) || !path->starts_with('/') || !isName(*path)) return 400;
    // `words` now holds what follows the second space: "HTTP/2" gives 505, and anything that
    // doesn't begin with "HTTP/" gives 400.
    if (!words.starts_with("HTTP/1.")) return words.starts_with("HTTP/") ? 505 : 400;

    Head head{{std::string(*method), std::string(*path), {}, {}}, 0};
    if (!parseHeaders(text, head.request)) return 400;
    if (!head.request.header("transfer-encoding").empty()) return 501;
    if (const auto length = head.request.header("content-length"); !length.empty()) {
        const auto bytes = number(length);
        if (!bytes) return 400;
        if (*bytes > bodyLimit) return 413;
        head.bodyLength = *bytes;
    }
    return head;
}
}  // namespace http
}  // namespace standin
