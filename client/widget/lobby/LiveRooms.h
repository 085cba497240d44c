// The part of a lobby that lists other companies' platforms with live dealers. The list is requested each time it is
// shown. The games open in the system's browser.
#pragma once

#include "client/Fields.h"
#include "client/widget/lobby/PagedTileList.h"
#include "records/skins/WalletLobbySkin.h"

#include <string>

struct Platform {
    std::string code = {}, status = {};
    std::string icon = {};  // the name of the platform's picture in the lobby's pack

    void read(const Fields& fields) { fields("code", code)("status", status); }
};

class LiveRooms : public Node {
public:
    explicit LiveRooms(const PlatformsSkin&);

protected:
    void shown() override;
    void hidden() override { asking.renew(); }

private:
    void listPlatforms(std::vector<Platform> listed);
    void play(const Platform&);

    const PlatformsSkin& skin;
    Scope asking;
    PagedTileList<Platform>& rooms;
    int choices = 0;  // counts the rooms that the player has chosen; only the latest one opens
};
