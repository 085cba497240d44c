/*
 * Builds the bar around the pages and fills it from the global account data. `build` creates the
 * nodes that `update` and `pageChanged` use, so it has to run before either. `pageChanged` records
 * whether the live rooms are open, and `showWallets` reads that to choose between the two lists of
 * wallets.
 */
#include "client/screens/stacked/MainUI.h"

#include "client/global.h"
#include "client/parameters/lobbyInfo.h"
#include "client/util/LobbyUtil.h"
#include "client/widget/gameSetting.h"
#include "client/widget/put.h"
#include "records/skins/walletCoins.h"

MainUI::MainUI(const StackedSkin& lobby) : lobby(lobby), skin(lobby.bar), wallets(scope()) {}

void MainUI::build() {
    for (const Placed& ornament : skin.ornaments) put(*this, ornament);
    put(*this, skin.logo, skin.logoAt, scope().clock());
    buildWallet();
    if (skin.topUp.clip) putPausingButton(*this, skin.topUp, [this] { LobbyUtil::topUp(*this); });
    putButton(*this, skin.settings, [this] { gameSetting::open(*this, lobby.settingsPopUp, true); });
    if (skin.live && lobbyInfo.showLiveC)
        btnLiveC = &putButton(*this, skin.live, [this] {
            // It hides at once, so a second tap can't ask for the live rooms again. `pageChanged`
            // shows it once more at home.
            btnLiveC->visible(false);
            liveChosen();
        });

    noticeP = &make<noticePane>(skin.notice);
    txtName = &put(*this, skin.name);
    txtBalance = &put(*this, skin.balance);
    shrinkToBox(put(*this, skin.version, langTranslate("version") + " = " + global.version));

    // The bar starts as on the home page. This needs `btnWallet`, so it follows `buildWallet`.
    pageChanged(true, false);
    if (lobbyInfo.multiwallet) showWallets();
}

void MainUI::buildWallet() {
    const auto open = [this] {
        clickSound();
        showWallets();
    };
    btnWallet = &putPausingButton(*this, skin.wallet, open);
    if (!lobbyInfo.multiwallet) return;
    const auto [width, height] = skin.wallet.clip.size;
    // The coin is placed at the middle of the wallet button: a button of 100 by 40 at (10, 20)
    // gives (60, 40). Its pivot is therefore the coin's own middle.
    btnWallet2 =
        &putPausingButton(*this, {coinLight, {}, {skin.wallet.at.x + width / 2, skin.wallet.at.y + height / 2}}, open);
    btnWallet2->pivot(coinSize.width / 2, coinSize.height / 2);
    btnWallet2->scale(0.98);
}

void MainUI::update() {
    showFitted(*txtName, skin.name, global.username);
    showFitted(*txtBalance, skin.balance, shownMoney(global.credit));
    noticeP->update();
    noticeP->visible(!skin.hidesEmptyNotice || !global.notice.empty());
    // With a single wallet there is no coin button.
    if (!btnWallet2) return;
    btnWallet2->visible(!lobbyInfo.gameCat.empty());
    btnWallet2->look().up = skinOf(walletCoin(lobbyInfo.gameCat));
}

// The coin stays until a reply brings the balance of the page's wallet. Otherwise it would lie beside another wallet's.
void MainUI::pageChanged(bool atHome, bool inLiveRooms) {
    live = inLiveRooms;
    if (btnLiveC) btnLiveC->visible(atHome);
    // With a single wallet there is nothing to choose, except among the live rooms' own wallets.
    btnWallet->enabled(lobbyInfo.multiwallet || live);
    if (live) showWallets();
}

void MainUI::showWallets() { live ? wallets.showLive() : wallets.show(); }
