/*
 * Shows name, balance and coin as they are in `global` at the moment of update, so a change of
 * credit appears only after the next call.
 */
#include "client/screens/tabbed/UserBar.h"

#include "client/global.h"
#include "client/widget/put.h"
#include "records/skins/walletCoins.h"

UserBar::UserBar(const UserBarSkin& skin)
    : btnWallet(add(unthemed<Button>())), skin(skin), userTf(put(*this, skin.name)), moneyTf(put(*this, skin.balance)) {
    btnWallet.look().pressedScale = 1.01;
    btnWallet.size(skin.coinAt.width, skin.coinAt.height);
    btnWallet.at(skin.coinAt.x, skin.coinAt.y);
}

void UserBar::update(std::string_view wallet) {
    showFitted(userTf, skin.name, global.username);
    showFitted(moneyTf, skin.balance, shownMoney(global.credit));
    // A coin in the skin wins, whatever wallet is open.
    btnWallet.look().up = skinOf(skin.coin ? skin.coin : walletCoin(wallet));
}
