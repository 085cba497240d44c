// A small HTTP server that is reachable only from this machine. Each connection has a thread of its own, and carries
// one request.
#pragma once

#include "operator/http/HttpRequest.h"

#include <atomic>
#include <cstdint>
#include <filesystem>
#include <functional>
#include <thread>

namespace standin {
struct HttpReply {
    enum class Cut { nowhere, before, halfway };  // when the connection breaks off while the reply is sent

    int status = 200;
    std::variant<std::string, std::filesystem::path> body = {};  // a text, or a file
    Cut cut = Cut::nowhere;
    std::string_view type = "application/json";  // the type of a body that is a text
};

class HttpServer {
public:
    static constexpr std::size_t connectionLimit = 64;

    // `admits` is called before anything is read from a connection; if it returns false, the connection is closed.
    // `answer` is called from many threads at once. Port 0 takes any free one. Throws std::system_error when the port
    // is taken.
    HttpServer(std::uint16_t port, std::function<bool()> admits, std::function<HttpReply(const HttpRequest&)> answer);
    ~HttpServer();  // breaks off open connections, and waits for running calls of `answer`

    std::uint16_t port() const { return port_; }

private:
    void run();
    void serve(int socket) const;

    std::function<bool()> admits_;
    std::function<HttpReply(const HttpRequest&)> answer_;
    int listener_ = -1;
    std::uint16_t port_ = 0;
    std::atomic<bool> closing_ = false;
    std::thread thread_;
};
}  // namespace standin
