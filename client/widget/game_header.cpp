#include "client/widget/game_header.h"

#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/widget/gameSetting.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "engine/ui/PopUps.h"
#include "records/skins/BrandSkins.h"

namespace {

constexpr double barHeight = 70;
constexpr Colour growing = 0x00ff06, shrinking = 0xff0000;

}  // namespace

game_header::game_header(const HeaderSkin& skin) : skin(skin) {}

void game_header::build() {
    put(*this, skin.bar, {0, 0, Stage::size.width, barHeight}).touchable(true);  // the game beneath isn't reached
    for (const Placed& ornament : skin.ornaments) put(*this, ornament);

    if (skin.players) {
        playersBox = &make<Node>();
        put(*playersBox, skin.playersFrame);
        put(*playersBox, skin.playersIcon);
    }
    if (skin.notice.frame) put(*this, skin.notice.frame, skin.notice.frameAt);
    buildButtons();

    // Above all pictures, where one call of the driver draws them together.
    balanceTxt = &put(*this, skin.balance);
    setCredit(global.credit);
    if (skin.players) {
        playerTxt = &put(*this, *skin.players);
        setPlayerTxt(gameInfo.onlineUsers);
    }
    notice = &make<Marquee>(skin.notice);
}

void game_header::buildButtons() {
    const auto click = [] { assets.soundManager.playSfx(assets.assetsManager, "btn_click"); };
    back = &put(*this, skin.back);
    back->tapped.connect(scope(), [click] {
        click();
        backToLobby();
    });
    put(*this, skin.info).tapped.connect(scope(), [click] {
        click();
        if (gameInfo.guideDisplay) gameInfo.guideDisplay();
    });
    put(*this, skin.settings).tapped.connect(scope(), [this, click] {
        click();
        PopUps::of(*stage()).show(std::make_unique<gameSetting>(*Enviroment::brand().skins->settings, false), scope());
    });
}

void game_header::setCredit(Money amount) {
    credit = amount;
    balanceTxt->text(shownMoney(amount));
}

void game_header::setPlayerTxt(Money players) {
    playerTxt->text(std::to_string(players));
    for (Node* part : {playersBox, static_cast<Node*>(playerTxt)}) part->visible(players >= 0);
}

void game_header::setOnlineUserInfo(const Json& info) {
    notice->text(global.notice);
    if (!playerTxt) return;
    const Json& before = field(info, "previous");
    const Money now = numberOf(field(info, "current"));
    playerTxt->colour(!before.is_null() && now >= numberOf(before) ? growing : shrinking);
    setPlayerTxt(now);
}
