// The fixed frame of a lobby of stacked pages: name, balance and notice, and the buttons for wallets, top-up, settings
// and the live rooms.
#pragma once

#include "client/screens/stacked/LobbyBar.h"
#include "client/widget/ClipButton.h"
#include "client/widget/noticePane.h"
#include "client/widget/wallet/Wallets.h"
#include "records/skins/StackedSkin.h"

class MainUI : public LobbyBar {
public:
    explicit MainUI(const StackedSkin&);

    void update() override;
    void pageChanged(bool atHome, bool inLiveRooms) override;

protected:
    void build() override;

private:
    void buildWallet();
    void showWallets();  // shows the wallets of the open page

    const StackedSkin& lobby;
    const BarSkin& skin;
    Wallets wallets;
    bool live = false;

    Text *txtName = nullptr, *txtBalance = nullptr;
    noticePane* noticeP = nullptr;
    // Both open the wallets. The second lies on the first, and shows the coin of the open category's wallet.
    ClipButton *btnWallet = nullptr, *btnWallet2 = nullptr;
    Node* btnLiveC = nullptr;
};
