// Sends the requests that move the player's money, such as bets, wins to be paid and transfers. Only one of them is
// under way at a time.
//
// If no readable reply comes, the request is `unsure`: the server may have carried it out all the same. The screen then
// leaves the stakes where they lie. The player may leave, or press the same button again. The button then sends the
// same request under the same id, so that he pays only once. No other request is sent until the result is known.
#pragma once

#include "client/manager/apiManager.h"

#include <optional>

class Cashier {
public:
    // The functions that the cashier calls while a request goes on.
    struct Callbacks {
        Fn onSent = [] {};  // the request was sent, perhaps again; the screen disables its buttons
        std::function<bool(const Json& reply)> onReply;  // a reply has come; returns false if it can't be read
        Fn onUnsure;                                     // no reply came, or none that could be read
        // Called when two replies to the same request couldn't be read, or when the server no longer has its reply. The
        // result will never come, and the player may go on. Without this function the request stays unsure.
        std::function<void(const Json& reply)> onLost = {};
    };

    // For transfers, the lottery and promotions. Here `Callbacks::onReply` must itself pass the reply's balance to
    // `global.credit`.
    explicit Cashier(Scope& owner) : Cashier(owner, {}) {}

    // For games. The cashier itself passes the balance in each reply to `global.credit`. If a result is lost, it calls
    // `askBalance`. This must ask the server in the scope that it gets, and close the scope once the balance is known.
    // The cashier closes it before the next bet, since a late request for the balance would end the round of that bet.
    static Cashier ofGame(Scope& owner, std::function<void(Scope&)> askBalance) {
        return {owner, std::move(askBalance)};
    }

    void ask(std::string_view module, std::string_view action, Json fields, Callbacks, int timeoutMs = 0);
    bool sendAgain();  // sends the unsure request again; returns false if there is none
    void forget();     // gives up the unsure request, since the player has learnt its result elsewhere
    void requestBalance();

    // Whether a reply is awaited. Meanwhile no other request is sent.
    bool waits() const { return pending && !sent->complete(); }
    bool unsure() const { return pending && sent->complete(); }
    // Whether the player's balance is known: no result is awaited, and none is lost that it may lack.
    bool settled() const { return !pending && balanceScope.closed(); }

private:
    Cashier(Scope& owner, std::function<void(Scope&)> askBalance) : owner(owner), askBalance(std::move(askBalance)) {
        balanceScope.close();
    }
    void received(const Json& reply);

    Scope& owner;
    const std::function<void(Scope&)> askBalance;  // only for games
    Scope balanceScope{owner};                     // given to `askBalance`; open while the balance is asked for
    std::optional<Callbacks> pending;              // empty once the request's result is known
    bool garbled = false;                          // a reply to the pending request couldn't be read
    std::optional<apiManager> sent;
};
