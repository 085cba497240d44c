// Sends the requests that move the player's money, one at a time: a stake, a turn, a win to be paid, a transfer.
//
// A request without a readable answer is unsure: the server may have carried it out all the same. Until it is known
// what became of it, no other is sent, only that one again. This costs nothing more, since it keeps its id. Meanwhile
// the screen leaves the stakes where they lie, and the player has the same button and the way out.
#pragma once

#include "client/manager/apiManager.h"

#include <optional>

class Cashier {
public:
    // What the screen does at each turn of a request.
    struct Effect {
        Fn waits = [] {};                              // the request is sent, perhaps again: nothing can be pressed
        std::function<bool(const Json& reply)> heard;  // false: the reply can't be read
        Fn unsure;                                     // no answer came, or none that could be read
        // The second answer couldn't be read either, or the server has forgotten the request: no answer will ever come,
        // and the player may go on. Without this function the request stays unsure.
        std::function<void(const Json& reply)> lost = {};
    };

    // Games give `askBalance`. Then `credit` takes the balance from every answer before anybody hears of that answer;
    // otherwise `Effect::heard` has to do that.
    //
    // `askBalance` asks the server for the balance when a request is lost. The server then ends any open round. So that
    // this is never the round of the next bet, it must ask in the scope that it gets, which ends with the next request.
    explicit Cashier(Scope& owner, std::function<void(Scope&)> askBalance = {})
        : owner(owner), askBalance(std::move(askBalance)) {}

    void ask(std::string_view module, std::string_view action, Json fields, Effect, int timeoutMs = 0);
    bool again();   // asks again for what is unsure; false: nothing is
    void forget();  // the player has learnt elsewhere what became of the unsure request
    void learnBalance();

    bool waits() const { return open && !sent->complete(); }  // for an answer; it takes no other request meanwhile
    bool unsure() const { return open && sent->complete(); }

private:
    void received(const Json& reply);

    Scope& owner;
    const std::function<void(Scope&)> askBalance;
    Scope asking{owner};         // for asking for the balance
    std::optional<Effect> open;  // until it is known what became of the request
    bool garbled = false;        // an answer to the open request couldn't be read
    std::optional<apiManager> sent;
};
