/*
 * Lists the platforms of live games and opens the chosen one by its address. Each time the view is
 * shown, it asks the server for the list, drops what can't be displayed and fills the tiles. A tap
 * sends a second request, and its reply carries the address to open. Both requests show a loading
 * sign until the reply comes.
 */
#include "client/widget/lobby/LiveRooms.h"

#include "client/assets.h"
#include "client/manager/apiManager.h"
#include "client/widget/popUp.h"
#include "client/widget/put.h"
#include "engine/device/Device.h"

#include <algorithm>

namespace {

class RoomItem : public List<Platform>::ItemRow {
protected:
    void show(const List<Platform>::Item& platform) override {
        const AssetManager& pack = assets.lobbyAssetsManager;
        const bool open = platform->status == "active";
        look().pressedScale = 1.01;
        icon(pack.texture(platform->icon));
        look().padding = {};
        allow(*icon(), open);
        enabled(open);

        // The row may have shown another platform before, so that one's loading sign and badge
        // have to go first.
        removeLoadingMC(*this);
        if (badge) std::exchange(badge, nullptr)->dispose();
        if (open || !pack.has(platform->status)) return;
        badge = &make<Image>(pack.texture(platform->status));
        badge->at(2, height() - badge->height());
    }

private:
    Image* badge = nullptr;
};

void askPlatforms(apiManager request, Json fields, std::function<void(const Json& reply)> answered) {
    fields["ptype"] = "pointa";
    request.callAPI("lobby", "thirdparty", std::move(answered), std::move(fields));
}

}  // namespace

LiveRooms::LiveRooms(const PlatformsSkin& skin)
    : skin(skin),
      asking(scope()),
      rooms(make<PagedTileList<Platform>>(skin.list, [] { return std::make_unique<RoomItem>(); })) {
    rooms.list().tapped.connect(scope(), [this](const auto& platform) { play(*platform); });
}

void LiveRooms::shown() {
    const Area& list = skin.list.at;
    // Removes the platforms of the last visit, so that none can be tapped while the new list is on
    // its way.
    rooms.fill({});
    createLoadingMc(*this, Spot{list.x + list.width / 2, list.y + list.height / 2});
    askPlatforms(apiManager2(asking), {{"action", "getplatformlist"}}, [this](const Json& reply) {
        std::vector<Platform> listed;
        // After a failure the list stays empty, but it is still passed on, because `listPlatforms`
        // also removes the loading sign.
        if (succeeded(reply)) Fields{reply}["response"]("list", listed);
        listPlatforms(std::move(listed));
    });
}

void LiveRooms::listPlatforms(std::vector<Platform> listed) {
    removeLoadingMC(*this);
    std::vector<List<Platform>::Item> platforms;
    for (Platform& platform : listed) {
        platform.icon = std::string(skin.folder) + platform.code;
        if (platform.status == "maintainance") platform.status = "maintenance";  // some servers spell it wrongly
        if (skin.knownOnly && std::ranges::count(skin.icons, platform.icon, &Picture::key) == 0) continue;
        // Platforms with any status but "inactive" stay in the list; `RoomItem` disables those
        // that aren't active and gives them a badge if the pack has one.
        if (platform.status != "inactive" && assets.lobbyAssetsManager.has(platform.icon))
            platforms.push_back(std::make_shared<Platform>(std::move(platform)));
    }
    rooms.fill(std::move(platforms));
}

void LiveRooms::play(const Platform& platform) {
    Node& tile = *rooms.list().row(rooms.list().selectedIndex());
    createLoadingMc(tile);
    askPlatforms(apiManager(asking), {{"action", "playgame"}, {"platform", platform.code}},
                 [this, link = NodeLink(&tile), number = ++choices](const Json& reply) {
                     if (link.get()) removeLoadingMC(*link.get());
                     const Json& url = field(reply, "response", "url");
                     if (url.is_string() && number == choices) device::openUrl(textOf(url));
                 });
}
