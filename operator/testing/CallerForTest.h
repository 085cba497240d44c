// A client of the protocol in docs/protocol.md, with plain sockets, for the tests in this folder.
#pragma once

#include "operator/Operator.h"

namespace standin {
// The sum of all accounts, which must be 0. Expects that every balance is the sum of its entries.
Money sumOf(const Ledger& ledger);

class Caller {
public:
    explicit Caller(const Operator& server);  // takes the endpoint and the key from the settings file

    void logIn(std::string_view user = "mira");

    // The body of a request, with the session, `version` and a new id.
    Json body(std::string_view module, std::string_view action, Json fields) const;
    Json call(std::string_view module, std::string_view action, Json fields) const;

    enum class Then {
        closes,  // closes the client's side of the connection, which the server treats as hanging up
        waits,
        leaves,  // closes the connection at once, and reads no reply
    };
    // `post` and `postTo` return the reply's body.
    std::string post(const std::string& body, Then = Then::waits) const;  // to the brand's endpoint, signed
    std::string postTo(const std::string& path, const std::string& body, const std::string& signature = "",
                       Then = Then::waits) const;

    // Returns everything that the server sends.
    std::string exchange(const std::string& bytes, Then = Then::closes) const;
    int connect() const;  // a socket that is connected to the stand-in

    std::string session;

private:
    std::uint16_t port_;
    std::string path_, key_, brand_;
};
}  // namespace standin
