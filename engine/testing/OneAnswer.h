// A server for tests.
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

// Accepts one connection, reads the request and sends what it was given, then hangs up.
class OneAnswer {
public:
    static constexpr const char* never = "never";  // as an answer: waits until the other side hangs up

    explicit OneAnswer(std::string answer)
        : OneAnswer([answer = std::move(answer)](int connection) {
              char buffer[4096];
              std::string request(buffer, std::size_t(std::max<ssize_t>(0, read(connection, buffer, sizeof buffer))));
              if (answer == never)
                  (void)!read(connection, buffer, sizeof buffer);
              else
                  (void)!write(connection, answer.data(), answer.size());
              return request;
          }) {}
    // `serve` answers a connection, and returns what it has received.
    explicit OneAnswer(std::function<std::string(int connection)> serve) : listener(socket(AF_INET, SOCK_STREAM, 0)) {
        std::signal(SIGPIPE, SIG_IGN);  // clients may leave early
        sockaddr_in address{};
        address.sin_family = AF_INET;
        address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
        socklen_t length = sizeof address;
        bind(listener, reinterpret_cast<sockaddr*>(&address), length);
        const timeval patience{5, 0};  // for a client that never comes
        setsockopt(listener, SOL_SOCKET, SO_RCVTIMEO, &patience, sizeof patience);
        listen(listener, 1);
        getsockname(listener, reinterpret_cast<sockaddr*>(&address), &length);
        host = "127.0.0.1:" + std::to_string(ntohs(address.sin_port));
        thread = std::thread([this, serve = std::move(serve)] {
            const int connection = accept(listener, nullptr, nullptr);
            if (connection < 0) return;
            told = serve(connection);
            close(connection);
        });
    }
    ~OneAnswer() {
        shutdown(listener, SHUT_RDWR);
        if (thread.joinable()) thread.join();
        close(listener);
    }
    std::string url() const { return "http://" + host + "/api.php"; }

    const std::string& received() {  // once the call is over
        if (thread.joinable()) thread.join();
        return told;
    }

    std::string host;

private:
    std::string told;
    int listener;
    std::thread thread;
};
