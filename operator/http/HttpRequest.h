// The part of HTTP/1.1 that the stand-in needs: bodies with a content length, neither chunked nor compressed.
#pragma once

#include <cstddef>
#include <functional>
#include <map>
#include <string>
#include <string_view>
#include <variant>

namespace standin {
struct HttpRequest {
    std::string method, path, body;
    std::map<std::string, std::string, std::less<>> headers;  // names in lower case
    std::function<bool()> awaited = {};                       // returns false once the client has hung up

    std::string_view header(std::string_view name) const;  // empty if it wasn't sent
};

namespace http {
constexpr std::size_t headLimit = 8 * 1024, bodyLimit = 64 * 1024;

struct Head {
    HttpRequest request;
    std::size_t bodyLength = 0;
};

// Reads the lines before the empty line, each with its line end. If the request must be refused, returns the HTTP
// status for that.
std::variant<Head, int> parseHead(std::string_view text);
}  // namespace http
}  // namespace standin
