// Settings that fill the stage: two switches, the account and, in the lobby, the way out of it.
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
