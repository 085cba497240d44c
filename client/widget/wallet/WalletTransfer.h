// Moves money from one wallet to another. It has no display: it holds the wallets from the server's latest list, the
// pair and the amount that the player has chosen, and the transfer that is under way. A transfer without a reply is
// shown as it was sent; confirming it again sends the same request, and its reply says what became of the transfer.
#pragma once

#include "client/manager/Cashier.h"
#include "engine/motion/Signal.h"
#include "records/skins/WalletSkin.h"

#include <string>
#include <vector>

struct Wallet {
    std::string name, title;  // as the server calls it, and as the player reads it
    Money balance = 0, rolling = 0;
    std::string status = "active";
};

class WalletTransfer {
public:
    WalletTransfer(Scope& owner, const WalletRules&);

    Signal<> changed;  // whenever a result of the functions below may change

    void open();  // chooses the first pair and asks for the wallets

    const std::vector<Wallet>& wallets() const { return wallets_; }
    std::vector<Wallet> targets() const;  // the wallets to which the chosen source can send
    const Wallet* find(std::string_view name) const;
    const Wallet* source() const { return find(chosen.source); }  // null while there is none to choose
    const Wallet* target() const { return find(chosen.target); }

    // The last list didn't come: rows to choose from show no figures, and only the chosen pair keeps its former ones.
    bool unlisted() const { return !known && !ofPlatforms() && !rules.followsList; }

    Money amount() const { return chosen.amount; }
    Money maximum() const;
    Money step() const;

    bool waiting() const { return listing || cashier.waits(); }
    bool locked() const { return locks(WalletRules::Locks::all); }  // nothing can be chosen
    bool swappable() const { return !locks(WalletRules::Locks::amount) && target(); }
    bool adjustable() const;  // the amount can be chosen
    bool ready() const { return cashier.unsure() || (amount() > 0 && adjustable() && !waiting()); }  // can be confirmed

    // Each of these takes the amount back to 0.
    void source(std::string_view name);
    void target(std::string_view name);
    void swap();

    void amount(Money);  // to the nearest step, or all there is
    void less() { amount(rules.jumpsToEnds ? 0 : amount() - buttonStep); }
    void more() { amount(rules.jumpsToEnds ? maximum() : amount() + buttonStep); }
    void confirm();

private:
    static constexpr Money buttonStep = 100;

    struct Choice {
        std::string source, target;
        Money amount = 0;
    };

    bool ofPlatforms() const { return rules.of == WalletRules::Of::platforms; }
    bool locks(WalletRules::Locks what) const { return cashier.unsure() || (rules.locks >= what && cashier.waits()); }
    const Json& recordsIn(const Json& reply) const;
    void choose(std::string source, std::string target);
    void chooseFirstPair();
    void askForList(bool chooseAnew);
    void takeList(const Json& records);
    void transferResult(const Json& reply, const Choice& sent);
    void unanswered(const Choice& sent);

    const WalletRules& rules;
    Scope scope, asking;  // `scope`: for a transfer; `asking`: for the list
    Cashier cashier{scope};
    bool listing = false;
    bool known = false;     // the server's latest list has come
    bool reopened = false;  // the pop-up was opened again during a transfer, so the list is asked for after it
    std::vector<Wallet> wallets_;
    std::string own;  // the brand's own wallet, among those of platforms; empty: none
    Choice chosen;
};
