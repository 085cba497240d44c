/*
 * Builds the list of games from the catalogue and derives from it the lobby tabs and the paths of
 * packs. The list is made once, on the first call of allGames, and the other functions search or
 * walk that same list. For packs, the brand's first list decides which games come first, and the
 * rest follow in the common order.
 */
#include "operator/games.h"

#include "operator/lobby.h"
#include "records/catalogue.h"
#include "records/fourd/FourDSkin.h"
#include "records/Languages.h"
#include "records/Packs.h"
#include "records/skins/BrandSkins.h"

#include <algorithm>

namespace standin {
namespace {
// The lobby's list for a game, by the first word of the game's id.
constexpr std::pair<std::string_view, std::string_view> lists[] = {
    {"poker", "poker"},     {"race", "race"},      {"slot", "slot"}, {"cslot", "slot"},      {"casino", "casino"},
    {"roulette", "casino"}, {"runlight", "light"}, {"p2p", "p2p"},   {"fishing", "fishing"},
};

// Games for several players that lobbies list beside the fishing tables.
constexpr std::string_view quickGames[] = {"p2p_pokergoal_multiplayer", "p2p_bigsmall_multiplayer",
                                           "casino_sedie_syncres", "casino_groupbull_multiplayer"};

// Sorted by the order of `lists`, then by that of the catalogue; a game whose first word isn't in
// `lists` is left out. "casino_sedie_syncres" gets the type "syncres", the group "multiplayer"
// and, as a quick game, the list "fishing" instead of "casino". Game holds only views, so the
// catalogue's records must outlive the result.
std::vector<Game> listGames() {
    std::vector<Game> games{{fourd::gameId, "singleplayer", "singleplayer", "number"}};
    for (const auto& [word, list] : lists)
        for (const GameRecord& game : catalogue()) {
            if (game.id.substr(0, game.id.find('_')) != word) continue;
            const std::string_view type = game.id.ends_with("_syncres")       ? "syncres"
                                          : game.id.ends_with("_multiplayer") ? "multiplayer"
                                                                              : "singleplayer";
            const bool quick = std::ranges::count(quickGames, game.id) > 0;
            games.push_back({game.id, type, type == "singleplayer" ? type : "multiplayer", quick ? "fishing" : list});
        }
    // Has to be stable, or the order built above would be lost within both parts.
    std::ranges::stable_partition(games, isFeatured);  // featured games come first
    return games;
}

// All games, with those of the lobby's first list at the front.
std::vector<Game> gamesAsMet(const Brand& brand) {
    std::vector<Game> games = firstList(brand);
    for (const Game& game : allGames())
        if (std::ranges::count(games, game.id, &Game::id) == 0) games.push_back(game);
    return games;
}
}  // namespace

// The list never changes after its creation, so pointers from gameOf stay valid. Nothing that
// listGames calls may call this function, since it would enter the unfinished initialization
// again.
const std::vector<Game>& allGames() {
    static const auto games = listGames();
    return games;
}

const Game* gameOf(std::string_view id) {
    const auto found = std::ranges::find(allGames(), id, &Game::id);
    return found == allGames().end() ? nullptr : &*found;
}

// Goes by the list, not by the id: the quick game "casino_groupbull_multiplayer" is in the list
// "fishing" and so lands in "arcade", as do races, lights and poker.
std::string_view tabOf(const Game& game) {
    if (game.list == "slot") return "slot";
    return game.list == "casino" || game.list == "p2p" ? "casino" : "arcade";
}

// May name a path twice if games share a pack; the overload for all platforms removes duplicates.
std::vector<std::string> packPaths(const Brand& brand, std::string_view platform, std::string_view language) {
    std::vector<std::string> paths;
    const auto add = [&](PackKind kind, std::string_view id) {
        paths.push_back(packFor(kind, id, brand.id, platform, language).remote);
    };
    add(PackKind::Lobby, "lobby");
    if (brand.skins->bannerSize().width > 0)
        for (const auto banner : banners) paths.push_back(bannerPath(banner, brand.id, language));
    for (const Game& game : gamesAsMet(brand)) {
        // This entry doesn't come from the catalogue, where findGame looks for packs. The lottery
        // packs are added at the end instead.
        if (game.list == "number") continue;
        // Games of the type "syncres" count as multiplayer here.
        const auto kind = game.type == "singleplayer" ? PackKind::Singleplayer : PackKind::Multiplayer;
        for (const std::string& pack : findGame(game.id)->packs) add(kind, pack);
    }
    if (brand.skins->lobbyRequests()) {
        add(PackKind::Bonus, treasureBoxBonus.id);
        for (const auto& promotion : brand.skins->promotions) add(PackKind::Bonus, promotion.bonus->id);
    }
    for (const fourd::FourDSkin* lottery : fourd::all()) add(PackKind::FourD, lottery->id);
    return paths;
}

// Many paths may be equal for several languages or platforms, and the set keeps one of each. It
// sorts them, so the order in which a player meets the games is lost.
std::set<std::string, std::less<>> packPaths(const Brand& brand) {
    std::set<std::string, std::less<>> all;
    for (const auto platform : {"android", "ios"})
        for (const Language& language : languages) {
            const auto paths = packPaths(brand, platform, language.code);
            all.insert(paths.begin(), paths.end());
        }
    return all;
}
}  // namespace standin
