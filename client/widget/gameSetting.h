// The settings pop-up: two volumes and, when a lobby opens it, what the player can do with his account.
#pragma once

#include "client/manager/SoundManager.h"
#include "engine/display/Image.h"
#include "records/skins/SettingsSkin.h"

class gameSetting : public Node {
public:
    gameSetting(const SettingsSkin&, bool fromLobby);

    // Opens above everything, and closes with its opener at the latest. Without a skin, the pop-up has the brand's.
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
