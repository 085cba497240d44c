#include "client/widget/bonus/BonusGame.h"

#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "client/parameters/lobbyInfo.h"
#include "client/widget/loadingScreen.h"
#include "client/widget/messages.h"
#include "client/widget/put.h"
#include "engine/device/Device.h"
#include "engine/ui/PopUps.h"
#include "records/skins/BrandSkins.h"

void BonusGame::build() {
    pack = scope().atClose([] {
        assets.soundManager.removeGameSound();
        assets.bonusAssetsManager.purge();
        lobbyInfo.needUpdateLobby = true;  // off during a round, which the player may leave
    });
    const WaitSkin& wait = *Enviroment::brand().skins->wait;
    auto view = std::make_unique<preloadingScreen>(
        wait, downloadParam{.gameID = std::string(skin.id),
                            .pack = packFor(PackKind::Bonus, skin.id, global.country, device::platform(), global.lang),
                            .backgroundDisplay = false,
                            .callBack = scope().guard([this](const downloadParam& done) { preloadDone(done); })});
    preloading = NodeLink(view.get());
    if (wait.bonusFullStage)
        PopUps::of(*stage()).show(std::move(view), scope(), {.centred = false});
    else
        add(std::move(view)).at(-x(), -y());
}

void BonusGame::preloadDone(const downloadParam& done) {
    if (Node* view = preloading.get()) view->dispose();
    if (done.status == "ok") return bonusDisplay();
    dispose();
    if (done.status != "left") showMessage(langTranslate("error"), langTranslate("loadfailed"));
}

Json BonusGame::fields() const {
    return {{"ptype", "pointa"}, {"gameid", skin.id}, {"locate", Enviroment::brand().country}};
}

void BonusGame::callServer(Scope& asking, std::string_view action, Reply reply, Refusal refusal) {
    apiManager request = refusal == Refusal::shown ? apiManager(asking) : apiManager2(asking);
    request.callAPI("market", action, std::move(reply), fields());
}

void BonusGame::spend(std::string_view action, Cashier::Callbacks callbacks) {
    callbacks.onSent = [this, sent = std::move(callbacks.onSent)] {
        sent();
        wayOut.cancel();
        wayOut = scope().clock().after(patience, [this] {
            if (!cashier.waits()) return;
            if (!closeBtn) putCloseButton();
            closeBtn->enabled(true);
        });
    };
    cashier.ask("market", action, fields(), std::move(callbacks));
}

void BonusGame::putCloseButton() {
    closeBtn = &put(*this, bonusArt::close);
    closeBtn->tapped.connect(scope(), [this] {
        dispose();
        clickSound();
        lobbyInfo.askNow();  // the player may not have waited for his prize
    });
}

Image& BonusGame::putCentred(Node& into, const Picture& picture, Spot middle) {
    Image& image = put(into, {picture, middle});
    image.centrePivot();
    return image;
}

Node& BonusGame::shineBehind(Node& prize, Spot middle) {
    Node& rays = prize.add(std::make_unique<Node>(), prize.children().front().get());
    rays.at(middle.x, middle.y);
    putCentred(rays, bonusArt::resultRays, {});
    scope().clock().tween(rays, 3, {{Tilt::rotation, Angle::radians(1.2)}}, {.ease = linear});
    return rays;
}

void BonusGame::storeBalance(const BonusReply& reply) {
    global.credit.update(reply.balance);
    lobbyInfo.updateLobbyCredit();
}
