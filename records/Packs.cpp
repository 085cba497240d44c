/*
 * Works out where a pack lies on the device and on the server. `packFor` takes the folders from
 * `homeOf` and the version from `packVersion`, which picks one language's entry from what
 * `versionsOf` finds. That lookup asks the games' records first and then the table of packs
 * without a game. Only the remote path contains the version; the local path stays the same when a
 * newer pack is released.
 */
#include "records/Packs.h"

#include "records/banker/BankerSpec.h"
#include "records/boards/BoardSpec.h"
#include "records/catalogue.h"
#include "records/fourd/FourDSkin.h"
#include "records/multiplayer/MultiplayerSpec.h"
#include "records/poker/PokerSpec.h"
#include "records/slots/SlotSpec.h"
#include "records/tables/TableSpec.h"

#include <algorithm>

namespace {

// What the kind of a pack decides. If `perBrand` is set, the remote path begins with the brand's
// id, otherwise with "games", so that all brands share the file.
struct Home {
    std::string_view local, remote;  // folders
    bool             perBrand;
    Media            media;
};

Home homeOf(PackKind kind) {
    switch (kind) {
        case PackKind::Lobby: return {"", "lobby/", true, Media::Lobby};
        case PackKind::Singleplayer: return {"singleplayer/", "singleplayer/", false, Media::Game};
        case PackKind::Multiplayer: return {"multiplayer/", "multiplayer/", false, Media::Game};
        case PackKind::FourD: return {"4d/", "4d/", true, Media::FourD};
        case PackKind::Bonus: return {"bonus/", "bonus/", true, Media::Bonus};
    }
    // Reached only by a value outside the enumeration, since each kind returns above.
    return {};
}

// Versions of the packs that belong to no game.
constexpr std::pair<std::string_view, PackVersions> otherVersions[] = {
    {"lobby",                 {"5001002"}},
    {"bonus_select",          {"3001003"}},
    {"market_luckymoney",     {"5001001"}},
    {"market_luckwheel",      {"3001004", "3001004", "3001002", "3001002"}},
    {"market_luckydraw",      {"5001001"}},
    {"market_luckywheelqev",  {"4001007"}},
    {"market_luckywheelvyd",  {"5001001"}},
    {"market_treasurebox",    {"5001001"}},
};

PackVersions versionsOf(std::string_view pack) {
    const GameRecord* game = gameOfPack(pack);
    if (!game) {
        const auto other = std::ranges::find(otherVersions, pack, &std::pair<std::string_view, PackVersions>::first);
        // An unknown pack must get `PackVersions{""}`, not `PackVersions{}`, which would claim the
        // default version. The other languages copy `eng`, so this one empty text empties them
        // all.
        return other == std::end(otherVersions) ? PackVersions{""} : other->second;
    }
    // The specs differ in type, so each type that `visit` passes on needs a field `versions`.
    const auto versions = game->visit([](const auto& spec) { return spec.versions; });
    // A pack other than the game's first one gets `second`, if that is set, and then in every
    // language, since the others copy `eng`.
    return pack != game->packs.front() && !versions.second.empty() ? PackVersions{versions.second} : versions;
}

}  // namespace

Pack packFor(PackKind kind, std::string_view id, std::string_view brand, std::string_view platform,
             std::string_view language) {
    const Home        home = homeOf(kind);
    const std::string name{id}, edition = std::string{platform} + "/" + std::string{language} + "/";
    const std::string folder = "media/" + edition + std::string{home.local};
    // An empty version simply vanishes from the remote path, which then ends in the bare id and
    // ".zip".
    const std::string root{home.perBrand ? brand : "games"}, version{packVersion(language, id)};
    return {
        .id = name,
        .local = folder + name + ".zip",
        .remote = root + "/" + edition + std::string{home.remote} + name + version + ".zip",
        .media = home.media,
    };
}

std::string bannerPath(std::string_view banner, std::string_view brand, std::string_view language) {
    // "all" stands where packs have the platform: "harnock/all/vi/banner/banner1.webp".
    return std::string(brand).append("/all/").append(language).append("/banner/").append(banner).append(".webp");
}

std::string sharedTablePack(std::string_view gameId, int tableIndex) {
    return std::string{gameId} + (tableIndex % 2 == 0 ? "1" : "2");
}

// Chinese shares the English versions. An unknown language gives an empty text.
std::string_view packVersion(std::string_view language, std::string_view pack) {
    const PackVersions versions = versionsOf(pack);
    if (language == "eng" || language == "zh-cn") return versions.eng;
    if (language == "vi") return versions.vi;
    if (language == "id") return versions.id;
    return language == "th" ? versions.th : "";
}
