// A server for tests.
#pragma once

#include <algorithm>
#include <arpa/inet.h>
#include <string>
#include <sys/socket.h>
#include <thread>
#include <unistd.h>

// Accepts one connection, reads the request and sends what it was given, then hangs up.
class OneAnswer {
public:
    // The port is left at 0, so the system picks a free one, and `getsockname` tells which. The
    // socket listens before the constructor returns, so a client can connect at once, even if the
    // thread hasn't reached `accept` yet.
    explicit OneAnswer(std::string answer) : listener(socket(AF_INET, SOCK_STREAM, 0)) {
        sockaddr_in address{};
        address.sin_family = AF_INET;
        address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
        socklen_t length = sizeof address;
        bind(listener, reinterpret_cast<sockaddr*>(&address), length);
        listen(listener, 1);
        getsockname(listener, reinterpret_cast<sockaddr*>(&address), &length);
        port = ntohs(address.sin_port);
        thread = std::thread([this, answer = std::move(answer)] {
            const int connection = accept(listener, nullptr, nullptr);
            if (connection < 0) return;
            char buffer[4096];
            // Keeps what a single `read` returns, 4096 bytes at most. A failed read returns -1,
            // which becomes an empty string.
            received.assign(buffer, std::size_t(std::max<ssize_t>(0, read(connection, buffer, sizeof buffer))));
            (void)!write(connection, answer.data(), answer.size());
            close(connection);
        });
    }
    ~OneAnswer() {
        // Wakes the thread if it still waits in `accept`, or `join` would never return. The
        // listener is closed after the thread has ended.
        shutdown(listener, SHUT_RDWR);
        thread.join();
        close(listener);
    }
    std::string url() const { return "http://127.0.0.1:" + std::to_string(port) + "/api.php"; }

    std::string received;  // valid once answered

private:
    int         listener, port = 0;
    std::thread thread;
};
