// The screen of a table on the game server. It only holds the table, and turns it by 90° if it is made for a device
// that is held upright.
#pragma once

#include "client/Screen.h"
#include "engine/ui/PopUps.h"
#include "records/multiplayer/MultiplayerSpec.h"

namespace multiplayer {

class ServerTable;

class TableScreen : public Screen {
public:
    explicit TableScreen(const MultiplayerSpec&);

    bool keepsPlayer() const override;  // true in a hand, and until the player has seen how it has ended
    bool playsAgainstTime() const override;

protected:
    void shown() override;
    void hidden() override;

private:
    const MultiplayerSpec& spec;
    ServerTable& table;
    PopUps* popUps = nullptr;  // of the stage
};

std::unique_ptr<Screen> screenOf(const MultiplayerSpec&);

}  // namespace multiplayer
