// The outside platforms with live dealers. Their games open in the system's browser.
#pragma once

#include "client/Json.h"
#include "client/screens/stacked/BaseListPage.h"
#include "client/widget/lobby/PagedTileList.h"

#include <string>

struct Platform {
    std::string code, status;
    std::string icon;  // its picture in the lobby's pack
};

class LiveRoomPage : public BaseListPage {
public:
    static constexpr char NAME[] = "liveroom";

    explicit LiveRoomPage(const LiveRoomSkin&);

protected:
    void shown() override;
    void hidden() override { asking.renew(); }

private:
    void listPlatforms(const Json& records);
    void play(const Platform&);

    const LiveRoomSkin& skin;
    Scope asking;
    PagedTileList<Platform>& rooms;
};
