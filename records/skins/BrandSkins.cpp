#include "records/skins/BrandSkins.h"

#include <map>

#define EACH(id) BrandSkins id##Skins();
#include "records/skins/brands.list"
#undef EACH

const LobbyRequests* BrandSkins::lobbyRequests() const {
    if (roomLobby) return &roomLobby->requests;
    return stackedLobby ? &stackedLobby->requests : tabbedLobby ? &tabbedLobby->requests : nullptr;
}

const TablePickerSkin* BrandSkins::tablePicker() const {
    return stackedLobby ? stackedLobby->games.picker : tabbedLobby ? tabbedLobby->picker : nullptr;
}

Extent BrandSkins::bannerSize() const {
    if (tabbedLobby) return tabbedLobby->banner.picture.size;
    if (!stackedLobby) return {};
    const Area& place = stackedLobby->home.jackpot.banner;
    return {place.width, place.height};
}

std::string_view BrandSkins::fourD() const {
    return tileLobby ? tileLobby->fourD : stackedLobby ? stackedLobby->games.fourD : tabbedLobby ? tabbedLobby->fourD : "";
}

const BrandSkins* skinsOf(std::string_view id) {
    static const std::map<std::string_view, BrandSkins> all{
#define EACH(id) {#id, id##Skins()},
#include "records/skins/brands.list"
#undef EACH
    };
    const auto found = all.find(id);
    return found == all.end() ? nullptr : &found->second;
}
