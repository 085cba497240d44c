// Asks the server for whatever moves the player's money: a stake, a turn, a win to be paid, a transfer. One at a time.
//
// If no readable answer comes, the server may have carried out the request all the same. Then only that request can be
// sent, again under its id, until it is known what became of it: this costs nothing more. Meanwhile the screen leaves
// what was staked as it is, and the player keeps the same button and the way out.
#pragma once

#include "client/manager/apiManager.h"

#include <optional>

class Cashier {
public:
    // What a request does to the screen.
    struct Effect {
        Fn waits = [] {};                              // the request is sent, perhaps again: nothing can be pressed
        std::function<bool(const Json& reply)> heard;  // false: the reply can't be read
        Fn unsure;                                     // no answer came, or none that could be read
        // The second answer couldn't be read either, or the server has forgotten the request: no answer will ever come,
        // and the player may go on. Without this function the request stays unsure.
        std::function<void(const Json& reply)> lost = {};
    };

    // Games give `askBalance`: then `credit` takes the balance from every answer before anybody hears of that answer.
    // Without it, `Effect::heard` has to do that.
    //
    // `askBalance` asks the server for the balance once no more answers will come: the last may have told none, or one
    // that lacks what the server still holds. What it does must run in the scope that it gets, which ends with the next
    // request: asking makes the server end an open round, and that mustn't be the round of the next bet.
    explicit Cashier(Scope& owner, std::function<void(Scope&)> askBalance = {})
        : owner(owner), askBalance(std::move(askBalance)) {}

    void ask(std::string_view module, std::string_view action, Json fields, Effect, int timeoutMs = 0);
    bool again();   // asks again for what is unsure; false: nothing is
    void forget();  // for when the player has learnt elsewhere what became of an unsure request
    void learnBalance();

    bool waits() const { return open && !sent->complete(); }  // meanwhile it takes no other request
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
