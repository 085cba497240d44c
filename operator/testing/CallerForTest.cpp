/*
 * Plays the client's side of the protocol for tests, and checks the books of the ledger. The
 * constructor learns the address, brand and key from settings that the server writes, and logIn
 * stores the session that later bodies carry. A call passes through body, post, postTo and
 * exchange, which opens a new connection each time.
 */
#include "operator/testing/CallerForTest.h"

#include "operator/Digest.h"

#include <arpa/inet.h>
#include <netinet/in.h>
#include <sys/socket.h>
#include <unistd.h>

#include <gtest/gtest.h>

#include <array>
#include <fstream>

namespace standin {
namespace fs = std::filesystem;

// Each account needs at least one entry, since the last one's balance is compared with the sum.
// Only the house may be below 0.
Money sumOf(const Ledger& ledger) {
    Money all = 0;
    for (const auto& [account, entries] : ledger.accounts()) {
        Money sum = 0;
        for (const auto& entry : entries) sum += entry.amount;
        EXPECT_EQ(sum, entries.back().balance) << account;
        EXPECT_TRUE(sum >= 0 || account == "house") << account;
        all += sum;
    }
    return all;
}

Caller::Caller(const Operator& server) {
    // The random name keeps tests that run at the same time out of each other's folders.
    const auto folder = fs::temp_directory_path() / ("operator_test_" + randomKey(16));
    server.writeSettings(folder);
    // The first file found is taken, so the server must write just one. Its name gives the brand,
    // and therefore the folder is removed only after both reads.
    const auto settings = Json::parse(std::ifstream(fs::directory_iterator(folder)->path()));
    brand_ = brandOf(fs::directory_iterator(folder)->path().stem().string()).name;
    fs::remove_all(folder);

    const std::string endpoint = settings.at("endpoints").at(0);
    // An endpoint that ends in ":8080/play" gives port 8080 and path "/play". Searching for the
    // slash from the port onwards skips those of the scheme.
    const auto port = endpoint.rfind(':') + 1, path = endpoint.find('/', port);
    port_ = static_cast<std::uint16_t>(std::stoi(endpoint.substr(port, path - port)));
    path_ = endpoint.substr(path);
    key_ = settings.at("clientKey");
}

void Caller::logIn(std::string_view user) {
    const Json credentials = {{"user", user},
                              {"pass", sha1(std::string(user) + "888")},
                              {"mac", ""},
                              {"append", ""},
                              {"agency", Json::array()}};
    // A reply without a session throws here, so a failed login ends the test at once.
    session = call("lobby", "login", {{"type", "mobile"}, {"lang", "eng"}, {"mobile", credentials}}).at("session");
}

Json Caller::body(std::string_view module, std::string_view action, Json fields) const {
    fields["version"] = "5.1.4";
    // Each body gets a new request id. To send the same request twice, a test must keep the body
    // and post it again.
    return {{"module", module},   {"action", action},         {"brand", brand_},
            {"session", session}, {"request", randomKey(32)}, {"fields", std::move(fields)}};
}

Json Caller::call(std::string_view module, std::string_view action, Json fields) const {
    return Json::parse(post(body(module, action, std::move(fields)).dump()));
}

std::string Caller::post(const std::string& body, Then then) const {
    // The signature covers the exact bytes that are sent, so the body must not be serialized again
    // after signing.
    return postTo(path_, body, hmacSha256(key_, body), then);
}

std::string Caller::postTo(const std::string& path, const std::string& body, const std::string& signature,
                           Then then) const {
    const auto reply = exchange("POST " + path + " HTTP/1.1\r\nHost: localhost\r\nContent-Type: application/json\r\n" +
                                    "X-Signature: " + signature + "\r\nContent-Length: " + std::to_string(body.size()) +
                                    "\r\n\r\n" + body,
                                then);
    // Without a blank line there is no complete header, and the result is empty, as it is after
    // Then::leaves.
    const auto end = reply.find("\r\n\r\n");
    return end == reply.npos ? "" : reply.substr(end + 4);
}

std::string Caller::exchange(const std::string& bytes, Then then) const {
    const int socket = connect();
    ::send(socket, bytes.data(), bytes.size(), MSG_NOSIGNAL);
    // This ends only the sending direction, so a reply can still be read.
    if (then == Then::closes) ::shutdown(socket, SHUT_WR);
    std::string reply;
    std::array<char, 4096> piece;
    // Reading goes on until the server closes the connection or an error occurs, because the
    // length in the reply's header is not used.
    for (ssize_t size; then != Then::leaves && (size = ::recv(socket, piece.data(), piece.size(), 0)) > 0;) {
        reply.append(piece.data(), static_cast<std::size_t>(size));
    }
    ::close(socket);
    return reply;
}

// The caller owns the socket and must close it. A failed connection is recorded as a test failure,
// but the socket is returned all the same.
int Caller::connect() const {
    const int socket = ::socket(AF_INET, SOCK_STREAM, 0);
    sockaddr_in address{};
    address.sin_family = AF_INET;
    address.sin_port = htons(port_);
    address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
    EXPECT_EQ(::connect(socket, reinterpret_cast<sockaddr*>(&address), sizeof address), 0);
    return socket;
}
}  // namespace standin
