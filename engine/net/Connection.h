// A connection that stays open and carries lines of text in both directions. It is polled every tick without waiting.
#pragma once

#include "engine/motion/Signal.h"
#include "engine/motion/Timer.h"

#include <memory>
#include <string>

class Connection {
public:
    struct Address {
        std::string host;
        int port = 0;
        bool tls = false;
    };

    // Transports the bytes of a connection. Neither function waits. Both return false if the connection is broken or
    // couldn't be opened.
    class Wire {
    public:
        virtual ~Wire() = default;
        virtual bool write(std::string& unsent) = 0;   // sends bytes from the front of `unsent`, and removes them
        virtual bool read(std::string& incoming) = 0;  // appends the received bytes to `incoming`
    };
    using Dial = std::function<std::unique_ptr<Wire>(const Address&)>;
    static Dial dial;  // creates the `Wire`; tests set their own function; empty: opens a socket

    // Limits in bytes. A connection that exceeds one of them is closed as broken.
    static constexpr std::size_t longestLine = 64 << 10, mostUnsent = 256 << 10;

    Connection(Scope& owner, const Address&);  // closes when its owner closes

    Signal<std::string_view> received;
    Signal<> broken;  // sent once, in a later tick, after all lines that were received; not after `close`

    void send(std::string_view line);
    void close();

private:
    void poll();

    std::unique_ptr<Wire> wire;
    std::string unsent, incoming;
    Scope scope;
    Timer polling;
};
