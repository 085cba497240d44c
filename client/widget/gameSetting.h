// The settings pop-up: two volumes and, when a lobby opens it, a new password and logging out.
#pragma once

#include "client/manager/SoundManager.h"
#include "engine/display/Image.h"
#include "records/skins/SettingsSkin.h"

class gameSetting : public Node {
public:
    gameSetting(const SettingsSkin&, bool fromLobby);

protected:
    void build() override;

private:
    void putVolume(const VolumeRow&, SoundKind);

    const SettingsSkin& skin;
    const bool fromLobby;
};
