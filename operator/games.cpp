#include "operator/games.h"

#include "records/catalogue.h"
#include "records/fourd/FourDSkin.h"
#include "records/Packs.h"
#include "records/Screens.h"
#include "records/skins/BrandSkins.h"

#include <algorithm>

namespace standin {
namespace {
std::string_view listOf(ScreenKind kind) {
    switch (kind) {
        case ScreenKind::Slot:
            return "slot";
        case ScreenKind::Runlight:
            return "light";
        case ScreenKind::Race:
            return "race";
        case ScreenKind::Poker:
            return "poker";
        case ScreenKind::Table:
            return "casino";
        case ScreenKind::P2p:
            return "p2p";
        case ScreenKind::Fishing:
            return "fishing";
        default:
            return "";
    }
}

std::vector<Game> listGames() {
    std::vector<Game> games{{fourd::gameId, "singleplayer", "singleplayer", "number", true}};
    for (const auto kind : screenKinds) {
        const auto list = listOf(kind);
        if (list.empty()) continue;
        for (const auto id : screens(kind)) {
            const auto type = id.ends_with("_syncres")       ? "syncres"
                              : id.ends_with("_multiplayer") ? "multiplayer"
                                                             : "singleplayer";
            const auto group = std::string_view(type) == "singleplayer" ? "singleplayer" : "multiplayer";
            games.push_back({id, type, group, list, findGame(id) != nullptr});
        }
    }
    std::ranges::stable_partition(games, &Game::active);
    return games;
}
}  // namespace

const std::vector<Game>& allGames() {
    static const auto games = listGames();
    return games;
}

const Game* gameOf(std::string_view id) {
    const auto found = std::ranges::find(allGames(), id, &Game::id);
    return found == allGames().end() ? nullptr : &*found;
}

std::string_view typeOf(const Game& game) {
    if (game.list == "slot") return "slot";
    return game.list == "casino" || game.list == "p2p" ? "casino" : "arcade";
}

std::set<std::string, std::less<>> packPaths(const Brand& brand) {
    std::set<std::string, std::less<>> paths;
    for (const auto platform : {"android", "ios"}) {
        for (const auto language : {"eng", "zh-cn", "vi", "id", "th"}) {
            const auto add = [&](PackKind kind, std::string_view id) {
                paths.insert(packFor(kind, id, brand.id, platform, language).remote);
            };
            add(PackKind::Lobby, "lobby");
            if (brand.skins && brand.skins->bannerSize().width > 0)
                for (const auto banner : banners) paths.insert(bannerPath(banner, brand.id, language));
            if (brand.skins && brand.skins->calls()) {
                add(PackKind::Bonus, treasureBoxBonus.id);
                for (const auto& promotion : brand.skins->promotions) add(PackKind::Bonus, promotion.bonus->id);
            }
            for (const auto id : screens(ScreenKind::FourD)) add(PackKind::FourD, id);
            for (const auto& game : allGames()) {
                if (game.list == "number") continue;
                const auto kind = game.type == "singleplayer" ? PackKind::Singleplayer : PackKind::Multiplayer;
                for (const std::string& pack : packsOf(game.id)) add(kind, pack);
            }
        }
    }
    return paths;
}
}  // namespace standin
