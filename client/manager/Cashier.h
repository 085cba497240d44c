// Asks the server for whatever moves the player's money in a game: a stake, a turn, a win to be paid. One at a time.
//
// Without an answer that can be read, the server may have done it all the same. Until one comes, whatever is asked is
// that request again, under its id: it costs nothing more, and tells what became of it. Meanwhile the screen leaves
// what was staked as it is, and the player the same button and the way out.
#pragma once

#include "client/manager/apiManager.h"

#include <optional>

class Cashier {
public:
    // What a request does to the screen.
    struct Effect {
        Fn waits = [] {};                              // it is out, perhaps once more: nothing can be pressed
        std::function<bool(const Json& reply)> heard;  // `credit` holds its balance already; false: it can't be read
        Fn unsure;                                     // no answer came, or none that could be read
    };

    explicit Cashier(Scope& owner) : owner(owner) {}

    void ask(std::string_view module, std::string_view action, Json fields, Effect);  // while one is out: nothing
    bool again();  // what is unsure; false: nothing is
    bool unsure() const { return open && sent->complete(); }

private:
    void received(const Json& reply);

    Scope& owner;
    std::optional<Effect> open;  // until it is known what became of the request
    std::optional<apiManager> sent;
};
