// Where the pictures and sounds of a screen are stored, on the download server and on the device.
#pragma once

#include <string>
#include <string_view>

#include "records/skins/Picture.h"

enum class PackKind { Lobby, Singleplayer, Multiplayer, FourD, Bonus };

struct Pack {
    std::string id;      // the name under which the pack's version is listed
    std::string local, remote;
    Media       media = Media::Game;  // the asset manager into which the pack is loaded
};

// `brand` is the brand's id; `platform` is "ios" or "android". Ids that come from outside must be checked before the
// call.
Pack packFor(PackKind kind, std::string_view id, std::string_view brand, std::string_view platform,
             std::string_view language);

// The advertisements that the stand-in offers to lobbies. Each is a file of its own beside the packs.
inline constexpr std::string_view banners[] = {"banner1", "banner2", "banner3"};
std::string bannerPath(std::string_view banner, std::string_view brand, std::string_view language);

// A shared game has two packs. Its tables use them alternately.
std::string sharedTablePack(std::string_view gameId, int tableIndex);

// The version has seven digits. It is empty if the pack has no versions, or has none in this language.
std::string_view packVersion(std::string_view language, std::string_view pack);
