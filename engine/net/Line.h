// A connection that stays open and carries lines of text both ways. It is polled every tick, and no tick waits for it.
#pragma once

#include "engine/motion/Signal.h"
#include "engine/motion/Timer.h"

#include <memory>
#include <string>

class Line {
public:
    struct Address {
        std::string host;
        int port = 0;
        bool tls = false;
    };

    // What carries its bytes. Neither call waits; false: it is broken, or couldn't be opened.
    class Wire {
    public:
        virtual ~Wire() = default;
        virtual bool write(std::string& unsent) = 0;  // takes from its front
        virtual bool read(std::string& come) = 0;     // adds to its end
    };
    using Dial = std::function<std::unique_ptr<Wire>(const Address&)>;
    static Dial dial;  // tests put in their own; empty: a socket

    static constexpr std::size_t longestLine = 64 << 10, mostUnsent = 256 << 10;  // more bytes break the line

    Line(Scope& owner, const Address&);  // closes with its owner

    Signal<std::string_view> received;
    Signal<> broken;  // once, in a later tick, and after all that came before; not after `close`

    void send(std::string_view line);
    void close();

private:
    void poll();

    std::unique_ptr<Wire> wire;
    std::string unsent, come;
    Scope scope;
    Timer polling;
};
