// A page that lists the live rooms.
#pragma once

#include "client/screens/stacked/BaseListPage.h"
#include "client/widget/lobby/LiveRooms.h"

class LiveRoomPage : public BaseListPage {
public:
    static constexpr char NAME[] = "liveroom";

    explicit LiveRoomPage(const LiveRoomSkin& skin) : BaseListPage(skin.head) {
        title(skin.title);
        make<LiveRooms>(skin.rooms);
    }
};
