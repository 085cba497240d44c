// The player's name and balance, and the coin that opens his wallets.
#pragma once

#include "engine/ui/Button.h"
#include "records/skins/TabbedSkin.h"

class UserBar : public Node {
public:
    explicit UserBar(const UserBarSkin&);

    Button& btnWallet;

    void update(std::string_view wallet);  // the wallet whose coin is shown; empty: the main wallet

private:
    const UserBarSkin& skin;
    Text &userTf, &moneyTf;
};
