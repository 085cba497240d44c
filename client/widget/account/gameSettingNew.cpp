/*
 * Builds a settings window whose middle shows either the details or the list of portraits. A tap
 * on the portrait switches between the two through showAvatars(), and a stored choice switches
 * back to the details. Changing the password and logging out are offered only if a lobby opened
 * the window.
 */
#include "client/widget/account/gameSettingNew.h"

#include "client/global.h"
#include "client/parameters/ExtraInfo.h"
#include "client/widget/account/HeadIcon.h"
#include "client/widget/account/PwdReset.h"
#include "client/widget/account/soundSwitch.h"
#include "client/widget/gameSetting.h"
#include "client/widget/put.h"
#include "client/widget/RenamePane.h"

void gameSettingNew::build() {
    put(*this, Placed{skin.window}).touchable(true);
    auto& headIcon = make<HeadIcon>(global.avatarid, skin.avatar);
    // `headList` is still null here, but the handler reads it only on a tap, after build() has set
    // it.
    headIcon.tapped().connect(scope(), [this] { showAvatars(!headList->visible()); });
    buildDetails();
    headList = &make<Node>();
    // With 0 no portrait is selected at first.
    putAvatarList(*headList, skin.avatars, 0, headIcon, [this] { showAvatars(false); });
    showAvatars(false);

    putButton(*this, skin.close, [this] { leave(); });
    if (!fromLobby) return;
    putButton(*this, skin.changePassword, [this] { PwdReset::open(*this, skin.password); });
    putButton(*this, skin.logOut, gameSetting::logOut);
}

void gameSettingNew::buildDetails() {
    details = &make<Node>();
    put(*details, skin.hint);
    put(*details, skin.nicknameTitle);
    // These rows have a node of their own, so that the rename pane can hide them together while
    // the player types.
    Node& rows = details->make<Node>();
    put(rows, skin.accountTitle);
    shrinkToBox(put(rows, skin.account, ExtraInfo::usr_name));
    putSwitch(rows, skin.music, SoundKind::bg);
    putSwitch(rows, skin.effects, SoundKind::sfx);
    details->make<RenamePane>(skin.rename).setHidesInEditing(rows);
}

void gameSettingNew::showAvatars(bool on) {
    headList->visible(on);
    details->visible(!on);
}
