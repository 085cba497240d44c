// Moves money from one of the player's wallets to another. This class displays nothing. It holds the wallets from the
// server's latest list, the two wallets and the amount that the player has chosen, and the transfer that is under way.
// If a transfer gets no reply, it stays chosen: confirming it again sends the same request, whose reply says what
// became of the transfer.
#pragma once

#include "client/manager/Cashier.h"
#include "engine/motion/Signal.h"
#include "records/skins/WalletSkin.h"

#include <string>
#include <vector>

struct Wallet {
    std::string name, title;  // the server's name for the wallet, and the title that the player reads
    Money balance = 0, rolling = 0;
    std::string status = "active";
};

class WalletTransfer {
public:
    WalletTransfer(Scope& owner, const WalletRules&);

    Signal<> changed;  // sent when a result of the functions below may have changed

    void open();   // called when the pop-up opens: chooses two wallets to begin with, and requests the list
    void renew();  // called if money was credited to the player: requests the list again

    const std::vector<Wallet>& wallets() const { return wallets_; }
    std::vector<Wallet> targets() const;  // the wallets to which the chosen source can send money
    const Wallet* find(std::string_view name) const;
    const Wallet* source() const { return find(chosen.source); }  // null: there is no wallet to choose
    const Wallet* target() const { return find(chosen.target); }

    // Returns null instead of the wallet while its amounts can't be shown, since no list has come yet.
    const Wallet* known(const Wallet* wallet) const { return hadList ? wallet : nullptr; }

    Money amount() const { return chosen.amount; }
    Money maximum() const;
    Money step() const;

    bool waiting() const { return listing || cashier.waits(); }
    bool locked() const { return locks(WalletRules::Locks::all); }  // whether nothing can be chosen now
    bool swappable() const { return !locks(WalletRules::Locks::amount) && target(); }
    bool adjustable() const;  // whether the amount can be chosen
    // Whether the transfer can be confirmed.
    bool ready() const { return cashier.unsure() || (amount() > 0 && adjustable() && !waiting()); }

    // These functions also set the amount to 0.
    void source(std::string_view name);
    void target(std::string_view name);
    void swap();

    void amount(Money);  // sets the amount, rounded to a whole step; the whole balance is allowed, too
    void less() { amount(rules.jumpsToEnds ? 0 : amount() - buttonStep); }
    void more() { amount(rules.jumpsToEnds ? maximum() : amount() + buttonStep); }
    void confirm();

private:
    static constexpr Money buttonStep = 100;

    struct Choice {
        std::string source, target;
        Money amount = 0;
    };

    bool ofPlatforms() const { return rules.wallets == WalletRules::Wallets::platforms; }
    bool locks(WalletRules::Locks what) const { return cashier.unsure() || (rules.locks >= what && cashier.waits()); }
    const Json& recordsIn(const Json& reply) const;
    void choose(std::string source, std::string target);
    void chooseFirstPair();
    void askForList();
    void takeList(const Json& records);
    void transferResult(const Json& reply, const Choice& sent);
    void unanswered(const Choice& sent);

    const WalletRules& rules;
    Scope scope, asking;  // `scope` is for the transfer, `asking` for the request of the list
    Cashier cashier{scope};
    bool listing = false;
    bool hasList = false;   // true: the latest list has come
    bool hadList = false;   // true: at least one list has come
    bool outdated = false;  // true: the list must be requested again once the transfer's result is known
    std::vector<Wallet> wallets_;
    std::string own;  // among the wallets of platforms, the name of the brand's own; empty: none
    Choice chosen;
};
