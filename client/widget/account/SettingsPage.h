// A settings page that fills the stage. It has switches for music and effects, and shows the player's account. If a
// lobby opens it, the player can also log out.
#pragma once

#include "client/widget/account/DroppingPopUp.h"

class SettingsPage : public DroppingPopUp {
public:
    SettingsPage(const SettingsPageSkin& skin, bool fromLobby)
        : DroppingPopUp(skin.page.background.size), skin(skin), fromLobby(fromLobby) {}

protected:
    void build() override;

private:
    const SettingsPageSkin& skin;
    const bool fromLobby;
};
