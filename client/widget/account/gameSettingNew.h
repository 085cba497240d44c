// A settings window that also shows the player's portrait and nickname. If a lobby opens it, the player can also change
// the password and log out.
#pragma once

#include "client/widget/account/DroppingPopUp.h"

class gameSettingNew : public DroppingPopUp {
public:
    gameSettingNew(const ProfileSettingsSkin& skin, bool fromLobby)
        : DroppingPopUp(skin.window.size), skin(skin), fromLobby(fromLobby) {}

protected:
    void build() override;

private:
    void buildDetails();
    void showAvatars(bool);

    const ProfileSettingsSkin& skin;
    const bool fromLobby;
    Node *details = nullptr, *headList = nullptr;  // only one of the two is visible
};
