#include "client/widget/gameSetting.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/popUp.h"
#include "client/widget/put.h"
#include "client/widget/PwdResetWindow.h"
#include "client/widget/VolumeKnob.h"
#include "engine/storage/Store.h"
#include "engine/ui/PopUps.h"

gameSetting::gameSetting(const SettingsSkin& skin, bool fromLobby) : skin(skin), fromLobby(fromLobby) {}

void gameSetting::build() {
    const Extent& size = fromLobby ? skin.inLobby : skin.inGame;
    put(*this, popUpFrame(), {0, 0, size.width, size.height}).touchable(true);
    for (const Placed& ornament : skin.ornaments) put(*this, ornament);
    put(*this, skin.title);
    if (skin.name.at.width > 0) shrinkToBox(put(*this, skin.name, global.username));
    putVolume(skin.music, SoundKind::bg);
    putVolume(skin.effects, SoundKind::sfx);

    const auto click = [] { assets.soundManager.playSfx(assets.assetsManager, "btn_click"); };
    put(*this, skin.close).tapped.connect(scope(), [this, click] {
        click();
        dispose();
    });
    if (!fromLobby) return;
    put(*this, skin.changePassword).tapped.connect(scope(), [this, click] {
        click();
        PopUps::of(*stage()).show(std::make_unique<PwdResetWindow>(), scope());
    });
    put(*this, skin.logOut).tapped.connect(scope(), [] {
        assets.soundManager.stopAllBgMusic();
        Store::named("localData").erase("index");
        backToLogin();
    });
}

void gameSetting::putVolume(const VolumeRow& row, SoundKind kind) {
    put(*this, row.caption);
    put(*this, skin.bar, row.bar);
    make<VolumeKnob>(texture(skin.knob), kind, skin.silentX, skin.travel).y(row.bar.y + row.bar.height / 2);
}
