/*
 * Listens on a local port and answers the client's requests from a thread of its own. answer fills
 * a queue for each action; serve reads one request at a time, and replyTo records it and takes the
 * next reply from the front. The queues and the records are shared with the test's thread, so both
 * sides hold the mutex while they use them.
 */
#include "client/testing/ServerForTest.h"

#include "client/global.h"

#include <arpa/inet.h>
#include <sys/socket.h>
#include <unistd.h>

ServerForTest::ServerForTest() : listener(socket(AF_INET, SOCK_STREAM, 0)) {
    sockaddr_in address{};
    address.sin_family = AF_INET;
    address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
    socklen_t length = sizeof address;
    // The port is still zero, so the system picks a free one; getsockname then tells which, and
    // apiPath gets it.
    bind(listener, reinterpret_cast<sockaddr*>(&address), length);
    listen(listener, 16);
    getsockname(listener, reinterpret_cast<sockaddr*>(&address), &length);
    global.apiPath = {"http://127.0.0.1:" + std::to_string(ntohs(address.sin_port)) + "/api.php"};
    thread = std::thread([this] { serve(); });
}

ServerForTest::~ServerForTest() {
    // Ends the accept in which the thread waits, so that serve leaves its loop and join returns.
    // The socket is closed only after that, when the thread no longer uses it.
    shutdown(listener, SHUT_RDWR);
    thread.join();
    close(listener);
}

void ServerForTest::answer(const std::string& action, Json reply) {
    if (!reply.contains("status")) reply["status"] = "ok";
    const std::lock_guard lock(mutex);
    answers[action].push_back(std::move(reply));
}

std::vector<Json> ServerForTest::requests(const std::string& action) const {
    const std::lock_guard lock(mutex);
    std::vector<Json> found;
    for (const Json& request : received)
        if (textOf(field(request, "action")) == action) found.push_back(field(request, "fields"));
    return found;
}

std::set<std::string> ServerForTest::requestIds(const std::string& action) const {
    const std::lock_guard lock(mutex);
    std::set<std::string> found;
    for (const Json& request : received)
        if (textOf(field(request, "action")) == action) found.insert(textOf(field(request, "request")));
    return found;
}

void ServerForTest::serve() {
    for (int connection; (connection = accept(listener, nullptr, nullptr)) >= 0; close(connection)) {
        std::string request;
        char buffer[4096];
        // A request's body is one JSON object, so the body is complete as soon as it can be parsed.
        for (ssize_t got; (got = read(connection, buffer, sizeof buffer)) > 0;) {
            request.append(buffer, std::size_t(got));
            const auto body = request.find("\r\n\r\n");
            if (body != request.npos && Json::accept(request.begin() + long(body) + 4, request.end())) break;
        }
        const std::string reply = replyTo(request.substr(std::min(request.size(), request.find("\r\n\r\n") + 4)));
        const std::string answer =
            "HTTP/1.1 200 OK\r\nConnection: close\r\nContent-Length: " + std::to_string(reply.size()) + "\r\n\r\n" +
            reply;
        (void)!write(connection, answer.data(), answer.size());
    }
}

std::string ServerForTest::replyTo(const std::string& request) {
    // Parsed without exceptions, since one thrown in this thread would end the program.
    const Json body = Json::parse(request, nullptr, false);
    const std::string action = textOf(field(body, "action"));
    const std::lock_guard lock(mutex);
    // Recorded before the reply is chosen or sent, so a client that has its answer can be sure to
    // find its request in the list, even a refused one.
    received.push_back(body);
    auto& left = answers[action];
    if (left.empty()) return R"({"status": "error", "error": "unprepared"})";
    const Json reply = left.front();
    left.pop_front();
    return reply.dump();
}
