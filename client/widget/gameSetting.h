// The settings pop-up, with the volumes of music and effects. If a lobby opens it, the player can also change the
// nickname or the password, and log out.
#pragma once

#include "client/manager/SoundManager.h"
#include "engine/display/Image.h"
#include "records/skins/SettingsSkin.h"

class gameSetting : public Node {
public:
    gameSetting(const SettingsSkin&, bool fromLobby);

    // Opens the brand's settings above everything else: `SettingsPage`, `gameSettingNew`, or else this pop-up.
    // Null stands for this pop-up's usual skin. The settings close at the latest together with `opener`.
    static void open(Node& opener, const SettingsSkin*, bool fromLobby);

    static void logOut();

protected:
    void build() override;

private:
    void putVolume(Node& into, const VolumeRow&, SoundKind);
    void putAccount(Node& volumes);

    const SettingsSkin& skin;
    const bool fromLobby;
};
