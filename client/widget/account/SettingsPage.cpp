/*
 * Fills a stage-wide pop-up with two sound switches, the portrait and the account name, and adds a
 * log-out button only if a lobby opened it.
 */
#include "client/widget/account/SettingsPage.h"

#include "client/global.h"
#include "client/parameters/ExtraInfo.h"
#include "client/widget/account/HeadIcon.h"
#include "client/widget/account/soundSwitch.h"
#include "client/widget/gameSetting.h"
#include "client/widget/put.h"
#include "engine/storage/Store.h"

void SettingsPage::build() {
    putPage(skin.page, skin.title);
    putSwitch(*this, skin.music, SoundKind::bg);
    putSwitch(*this, skin.effects, SoundKind::sfx);
    put(*this, skin.account);
    // Nobody asks this icon for tapped(), so it never becomes a button and just shows the
    // portrait.
    make<HeadIcon>(global.avatarid, skin.avatar);
    shrinkToBox(put(*this, skin.name, ExtraInfo::usr_name));
    if (!fromLobby) return;
    putButton(*this, skin.logOut, [this] {
        if (skin.forgetsName) Store::named("localData").erase("username");
        gameSetting::logOut();
    });
}
