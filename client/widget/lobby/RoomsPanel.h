// A panel over a lobby with wallets that lists the rooms of a game. It sends requests only while it is shown. It is
// still open when the player comes back from a table.
#pragma once

#include "engine/display/Node.h"
#include "records/skins/ChooserSkin.h"

#include <string>

class RoomsPanel : public Node {
public:
    explicit RoomsPanel(const ChooserSkin&);  // lists the rooms of the game in `gameInfo`

protected:
    void shown() override;
    void hidden() override { clear(); }

private:
    const ChooserSkin& skin;
    const std::string gameid, type;
};
