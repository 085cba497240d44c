/*
 * Opens either of the two wallet pop-ups through one shared path, which first disposes of the
 * window opened before, so that the two never stand side by side. Each transfer is created at its
 * first opening and reused afterwards.
 */
#include "client/widget/wallet/Wallets.h"

#include "client/Enviroment.h"
#include "client/global.h"
#include "client/widget/wallet/WalletWindow.h"
#include "engine/display/Stage.h"
#include "engine/ui/Navigator.h"
#include "engine/ui/PopUps.h"
#include "records/skins/BrandSkins.h"

void Wallets::show() { show(own, Enviroment::brand().skins->wallet); }
void Wallets::showLive() { show(live, Enviroment::brand().skins->liveWallet); }

void Wallets::show(std::optional<WalletTransfer>& transfer, const WalletSkin* skin) {
    // A brand without this skin has no such wallet, so nothing opens.
    if (!skin) return;
    if (Node* before = window.get()) before->dispose();
    if (!transfer) transfer.emplace(scope, skin->rules);
    transfer->open();
    auto& shown = PopUps::of(*global.lobbyNav->stage())
                      .show(std::make_unique<WalletWindow>(*transfer, *skin), scope, {.centred = false});
    shown.at((Stage::size.width - skin->size.width) / 2, (Stage::size.height - skin->size.height) / 2 + skin->lower);
    window = NodeLink(&shown);
}
