// Opens the pop-ups for transfers between the player's wallets. A lobby keeps this object, so that a transfer goes on
// when its pop-up is closed.
#pragma once

#include "client/widget/wallet/WalletTransfer.h"
#include "engine/display/Node.h"

#include <optional>

class Wallets {
public:
    explicit Wallets(Scope& lobby) : scope(lobby) {}

    void show();      // shows the wallets for the different kinds of games
    void showLive();  // shows the wallets for other companies' platforms

private:
    void show(std::optional<WalletTransfer>&, const WalletSkin*);

    Scope scope;
    std::optional<WalletTransfer> own, live;
    NodeLink window;
};
