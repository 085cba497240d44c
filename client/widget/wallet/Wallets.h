// The transfers between the player's wallets. A lobby keeps them, so that a transfer goes on when its pop-up is closed.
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
