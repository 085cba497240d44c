// A game's room list over a lobby of wallets. It sends requests only while it is shown. It is still open when the
// player comes back from his table.
#pragma once

#include "engine/display/Node.h"
#include "records/skins/ChooserSkin.h"

#include <string>

class RoomsPanel : public Node {
public:
    explicit RoomsPanel(const ChooserSkin&);  // for the game in `gameInfo`

protected:
    void shown() override;
    void hidden() override { clear(); }

private:
    const ChooserSkin& skin;
    const std::string gameid, type;
};
