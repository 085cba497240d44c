#include "records/Packs.h"

namespace {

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
    return {};
}

}  // namespace

Pack packFor(PackKind kind, std::string_view id, std::string_view country, std::string_view platform,
             std::string_view language) {
    const Home        home = homeOf(kind);
    const std::string name{id}, edition = std::string{platform} + "/" + std::string{language} + "/";
    const std::string folder = "media/" + edition + std::string{home.local};
    const std::string root{home.perBrand ? country : "games"}, version{packVersion(language, id)};
    return {
        .id = name,
        .local = folder + name + ".zip",
        .remote = root + "/" + edition + std::string{home.remote} + name + version + ".zip",
        .media = home.media,
    };
}

std::string bannerPath(std::string_view banner, std::string_view country, std::string_view language) {
    return std::string(country).append("/all/").append(language).append("/banner/").append(banner).append(".webp");
}

std::string sharedTablePack(std::string_view gameId, int tableIndex) {
    return std::string{gameId} + (tableIndex % 2 == 0 ? "1" : "2");
}
