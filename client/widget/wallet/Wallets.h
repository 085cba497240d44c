// What a lobby keeps of its player's wallets from one opening of their pop-ups to the next. A transfer goes on when its
// pop-up is closed.
#pragma once

#include "client/widget/wallet/WalletTransfer.h"
#include "engine/display/Node.h"

#include <optional>

class Wallets {
public:
    explicit Wallets(Scope& lobby) : scope(lobby) {}

    void show();      // the wallets for the kinds of games
    void showLive();  // the wallets of outside platforms

private:
    void show(std::optional<WalletTransfer>&, const WalletSkin*);

    Scope scope;
    std::optional<WalletTransfer> own, live;
    NodeLink window;
};
