// Where the pictures and sounds of a screen lie: on the download server and in local storage.
#pragma once

#include <string>
#include <string_view>

#include "records/skins/Picture.h"

enum class PackKind { Lobby, Singleplayer, Multiplayer, FourD, Bonus };

struct Pack {
    std::string id;      // what its version is listed under
    std::string local, remote;
    Media       media = Media::Game;  // the asset manager that receives it
};

// `country` is the brand's id, `platform` "ios" or "android". Ids from outside must be known ones.
Pack packFor(PackKind kind, std::string_view id, std::string_view country, std::string_view platform,
             std::string_view language);

// The pictures that the stand-in advertises with; they lie beside the packs, each by itself.
inline constexpr std::string_view banners[] = {"banner1", "banner2", "banner3"};
std::string bannerPath(std::string_view banner, std::string_view country, std::string_view language);

// Tables of a shared round alternate between two packs of their game.
std::string sharedTablePack(std::string_view gameId, int tableIndex);

// Seven digits, or nothing for a pack or language without versions.
std::string_view packVersion(std::string_view language, std::string_view pack);
