/*
 * Listens on the loopback address and answers one request per connection. The constructor opens
 * the socket and starts the thread of `run`, which accepts connections and gives each admitted one
 * a thread that goes through `serve`: receive, ask `answer_`, send. A connection's thread reports
 * its end through `over`, and `run` then removes it. On closing, sockets are shut down first,
 * which wakes threads blocked on them; then the threads are joined, and only then are the sockets
 * closed.
 */
#include "operator/http/HttpServer.h"

#include <arpa/inet.h>
#include <netinet/in.h>
#include <netinet/tcp.h>
#include <poll.h>
#include <sys/socket.h>
#include <unistd.h>

#include <array>
#include <cerrno>
#include <chrono>
#include <fstream>
#include <iostream>
#include <list>
#include <optional>
#include <system_error>

namespace standin {
namespace {
using Moment = std::chrono::steady_clock::time_point;
// The most time for receiving a request, and for sending each piece of a reply.
constexpr std::chrono::seconds patience{10};

// Owns a socket and the thread that uses it. The thread is joined before the socket is closed,
// since the system could give the freed number to a new connection while the thread still uses it.
struct Connection {
    int socket;
    std::atomic<bool> over = false;
    std::thread thread{};

    explicit Connection(int socket) : socket(socket) {}
    ~Connection() {
        thread.join();
        ::close(socket);
    }
};

[[noreturn]] void fail(const char* what) { throw std::system_error(errno, std::generic_category(), what); }

// Appends the received bytes. Returns false if the connection has ended, or nothing came in time.
bool receive(int socket, std::string& text, Moment until) {
    // Rounding up keeps a rest of 0.4 ms from counting as 0, which would end the wait early. As
    // `until` is fixed, a client that sends byte by byte gains no time.
    const auto left = std::chrono::ceil<std::chrono::milliseconds>(until - std::chrono::steady_clock::now()).count();
    pollfd waiting{socket, POLLIN, 0};
    if (left <= 0 || ::poll(&waiting, 1, static_cast<int>(left)) <= 0) return false;
    std::array<char, 16 * 1024> piece;
    const auto size = ::recv(socket, piece.data(), piece.size(), 0);
    if (size <= 0) return false;
    text.append(piece.data(), static_cast<std::size_t>(size));
    return true;
}

// Returns a request, or the HTTP status that refuses it, or 0 if the client has hung up.
std::variant<HttpRequest, int> receiveRequest(int socket) {
    const auto until = std::chrono::steady_clock::now() + patience;
    std::string text;
    auto end = text.npos;
    while ((end = text.find("\r\n\r\n")) == text.npos) {
        // Checked before each read, so `text` exceeds the limit by one piece at most.
        if (text.size() > http::headLimit) return 431;
        if (!receive(socket, text, until)) return text.empty() ? 0 : 400;
    }
    // The end may come in the very piece that exceeds the limit: 10,000 bytes received at once,
    // with the end at 9,990, leave the loop without a refusal.
    if (end > http::headLimit) return 431;

    // Two of the four characters stay, because `parseHead` needs the last line with its line end.
    auto head = http::parseHead(std::string_view(text).substr(0, end + 2));
    if (const auto* status = std::get_if<int>(&head)) return *status;
    auto& [request, length] = std::get<http::Head>(head);
    request.body = text.substr(end + 4);
    while (request.body.size() < length) {
        if (!receive(socket, request.body, until)) return 400;
    }
    request.body.resize(length);
    // No event within 0 ms means that the client is still there. The function keeps only the
    // socket's number, so it may be called only while the connection is open.
    request.awaited = [socket] {
        pollfd hungUp{socket, POLLRDHUP, 0};
        return ::poll(&hungUp, 1, 0) == 0;
    };
    return std::move(request);
}

bool send(int socket, std::string_view text) {
    while (!text.empty()) {
        // This may send only a part, hence the loop. Without MSG_NOSIGNAL, a client that has hung
        // up would end the process through SIGPIPE.
        const auto sent = ::send(socket, text.data(), text.size(), MSG_NOSIGNAL);
        if (sent <= 0) return false;
        text.remove_prefix(static_cast<std::size_t>(sent));
    }
    return true;
}

void sendFile(int socket, std::ifstream& file, std::uintmax_t size) {
    std::array<char, 64 * 1024> piece;
    while (size > 0) {
        file.read(piece.data(), static_cast<std::streamsize>(std::min<std::uintmax_t>(size, piece.size())));
        const auto read = static_cast<std::size_t>(file.gcount());
        if (read == 0 || !send(socket, {piece.data(), read})) return;
        size -= read;
    }
}

std::string headOf(int status, std::string_view type, std::uintmax_t size) {
    return "HTTP/1.1 " + std::to_string(status) + (status == 200 ? " OK" : " Refused") +
           "\r\nContent-Type: " + std::string(type) + "\r\nContent-Length: " + std::to_string(size) +
           "\r\nConnection: close\r\n\r\n";
}

void sendReply(int socket, const HttpReply& reply) {
    if (reply.cut == HttpReply::Cut::before) return;
    // The head names the full size even so, which lets the client notice the break: of 1,001 bytes
    // it gets 500.
    const auto sent = [&](std::uintmax_t size) { return reply.cut == HttpReply::Cut::halfway ? size / 2 : size; };

    if (const auto* text = std::get_if<std::string>(&reply.body)) {
        if (send(socket, headOf(reply.status, reply.type, text->size()))) {
            send(socket, std::string_view(*text).substr(0, sent(text->size())));
        }
        return;
    }
    const auto& path = std::get<std::filesystem::path>(reply.body);
    std::error_code missing;
    const auto size = std::filesystem::file_size(path, missing);
    std::ifstream file(path, std::ios::binary);
    // Both are checked before the head is sent, because the status can't be changed afterwards.
    if (missing || !file) {
        send(socket, headOf(500, "application/json", 0));
    } else if (send(socket,
                    headOf(reply.status, path.extension() == ".webp" ? "image/webp" : "application/zip", size))) {
        sendFile(socket, file, sent(size));
    }
}

// Reads the rest of a request. Closing a connection with unread bytes would reset it, and the client would never read
// why its request was refused.
void discardRest(int socket) {
    ::shutdown(socket, SHUT_WR);
    const auto until = std::chrono::steady_clock::now() + std::chrono::seconds(1);
    std::string rest;
    while (receive(socket, rest, until)) rest.clear();
}
}  // namespace

HttpServer::HttpServer(std::uint16_t port, std::function<bool()> admits,
                       std::function<HttpReply(const HttpRequest&)> answer)
    : admits_(std::move(admits)), answer_(std::move(answer)) {
    listener_ = ::socket(AF_INET, SOCK_STREAM | SOCK_CLOEXEC, 0);
    if (listener_ < 0) fail("socket");
    const int yes = 1;
    ::setsockopt(listener_, SOL_SOCKET, SO_REUSEADDR, &yes, sizeof yes);
    sockaddr_in address{};
    address.sin_family = AF_INET;
    address.sin_port = htons(port);
    address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
    // `getsockname` below replaces the port in `address` by the real one, which matters when
    // `port` is 0.
    socklen_t size = sizeof address;
    if (::bind(listener_, reinterpret_cast<sockaddr*>(&address), size) != 0 || ::listen(listener_, 128) != 0 ||
        ::getsockname(listener_, reinterpret_cast<sockaddr*>(&address), &size) != 0) {
        // `close` may change errno, which `fail` reads. The destructor doesn't run when the
        // constructor throws, so the socket is closed here.
        const int reason = errno;
        ::close(listener_);
        errno = reason;
        fail("Can't listen on this port");
    }
    port_ = ntohs(address.sin_port);
    thread_ = std::thread([this] { run(); });
}

HttpServer::~HttpServer() {
    closing_ = true;
    ::shutdown(listener_, SHUT_RDWR);  // ends `accept`
    thread_.join();
    ::close(listener_);
}

void HttpServer::run() {
    // A list, because the threads keep references to its elements, which never move. When `run`
    // returns, its destruction joins the remaining threads.
    std::list<Connection> open;
    while (!closing_) {
        const int socket = ::accept4(listener_, nullptr, nullptr, SOCK_CLOEXEC);
        open.remove_if([](const Connection& connection) { return connection.over.load(); });
        if (socket < 0) {
            std::this_thread::sleep_for(std::chrono::milliseconds(1));  // no socket is free; another one will be soon
            continue;
        }
        if (open.size() >= connectionLimit || !admits_()) {
            ::close(socket);
            continue;
        }
        auto& connection = open.emplace_back(socket);
        connection.thread = std::thread([this, &connection] {
            serve(connection.socket);
            ::shutdown(connection.socket, SHUT_RDWR);
            // Set last: from now on, `run` may destroy this connection, which waits only for the
            // thread to return.
            connection.over = true;
        });
    }
    // Wakes threads that wait for their client, so that joining them doesn't take until their time
    // limits.
    for (auto& connection : open) ::shutdown(connection.socket, SHUT_RDWR);
}

void HttpServer::serve(int socket) const {
    const timeval limit{patience.count(), 0};
    // The head and the body are sent by separate calls; without TCP_NODELAY, the body could wait
    // until the client has acknowledged the head.
    const int yes = 1;
    ::setsockopt(socket, SOL_SOCKET, SO_SNDTIMEO, &limit, sizeof limit);
    ::setsockopt(socket, IPPROTO_TCP, TCP_NODELAY, &yes, sizeof yes);

    const auto request = receiveRequest(socket);
    if (const auto* status = std::get_if<int>(&request)) {
        if (*status == 0) return;
        sendReply(socket, {.status = *status});
        return discardRest(socket);
    }
    // Stays as it is if `answer_` throws, so the client gets a 500. An exception that left this
    // thread would end the whole process.
    HttpReply reply{.status = 500};
    try {
        reply = answer_(std::get<HttpRequest>(request));
    } catch (const std::exception& error) { std::cerr << error.what() << std::endl; }
    sendReply(socket, reply);
}
}  // namespace standin
