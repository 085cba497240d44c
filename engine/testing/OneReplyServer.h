// A server for tests that replies once.
#pragma once

#include <arpa/inet.h>
#include <sys/socket.h>
#include <sys/time.h>
#include <unistd.h>

#include <algorithm>
#include <csignal>
#include <functional>
#include <string>
#include <thread>

// Accepts one connection, reads the request, sends the given reply and closes the connection.
class OneReplyServer {
public:
    // As a reply: sends nothing, and waits until the client closes the connection.
    static constexpr const char* never = "never";

    explicit OneReplyServer(std::string answer)
        : OneReplyServer([answer = std::move(answer)](int connection) {
              char buffer[4096];
              std::string request(buffer, std::size_t(std::max<ssize_t>(0, read(connection, buffer, sizeof buffer))));
              if (answer == never)
                  (void)!read(connection, buffer, sizeof buffer);
              else
                  (void)!write(connection, answer.data(), answer.size());
              return request;
          }) {}
    // `serve` replies to a connection, and returns the text that it has received.
    explicit OneReplyServer(std::function<std::string(int connection)> serve)
        : listener(socket(AF_INET, SOCK_STREAM, 0)) {
        std::signal(SIGPIPE, SIG_IGN);  // clients may leave early
        sockaddr_in address{};
        address.sin_family = AF_INET;
        address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
        socklen_t length = sizeof address;
        bind(listener, reinterpret_cast<sockaddr*>(&address), length);
        const timeval patience{5, 0};  // so that a test doesn't wait for ever for a client
        setsockopt(listener, SOL_SOCKET, SO_RCVTIMEO, &patience, sizeof patience);
        listen(listener, 1);
        getsockname(listener, reinterpret_cast<sockaddr*>(&address), &length);
        host = "127.0.0.1:" + std::to_string(ntohs(address.sin_port));
        thread = std::thread([this, serve = std::move(serve)] {
            const int connection = accept(listener, nullptr, nullptr);
            if (connection < 0) return;
            received_ = serve(connection);
            close(connection);
        });
    }
    ~OneReplyServer() {
        shutdown(listener, SHUT_RDWR);
        if (thread.joinable()) thread.join();
        close(listener);
    }
    std::string url() const { return "http://" + host + "/api.php"; }

    const std::string& received() {  // waits until the connection is closed
        if (thread.joinable()) thread.join();
        return received_;
    }

    std::string host;

private:
    std::string received_;
    int listener;
    std::thread thread;
};
