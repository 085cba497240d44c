/*
 * Runs lobby requests against a real server object: each test builds an operator for one brand,
 * logs a caller in, and compares the JSON replies with the game catalogue, the brand's skin or the
 * ledger. The listing tests gather game ids in multisets, so a missing game and a repeated one
 * both show up as a wrong count. The table of refusals sends all its rows through one server and
 * one login, so later rows run on whatever state the earlier ones leave.
 */
#include "operator/testing/CallerForTest.h"
#include "operator/wallets.h"
#include "records/catalogue.h"
#include "records/skins/BrandSkins.h"
#include "records/skins/TileLobbySkin.h"

#include <gtest/gtest.h>

#include <map>
#include <set>

namespace standin {
namespace {

TEST(WalletLobby, ListsEveryGameUnderTheWalletThatPaysIt) {
    const Operator server({.brand = "pellory"});
    Caller caller(server);
    caller.logIn();
    // Without a wallet the reply names the wallets but lists no games. The loop below takes its
    // wallet names from here.
    const Json home = caller.call("lobby", "wlobby", {{"ptype", "pointa"}});
    EXPECT_FALSE(home.contains("lists"));

    std::multiset<std::string> games;
    for (const std::string wallet : home.at("wallets")) {
        const Json list = caller.call("lobby", "wlobby", {{"ptype", "pointa"}, {"wallet", wallet}});
        for (const Json& entry : list.at("lists")) games.insert(entry.at("gameid").get<std::string>());
        // One entry stands for the whole wallet in the checks below. Each wallet must list at
        // least one game, because `back()` needs a non-empty array.
        const Json& last = list.at("lists").back();
        const Json meta = caller.call("lobby", "mgamemeta", {{"ptype", "pointa"}, {"gameid", last.at("gameid")}});
        EXPECT_EQ(meta.at("game").at("gameid"), last.at("gameid"));
        // The request for the game's data names no wallet, so the server has to find the paying
        // wallet by the game id and report that wallet's balance.
        EXPECT_EQ(meta.at("user").at("pointa"), server.ledger().balance("player mira/" + wallet));
        EXPECT_EQ(list.at("user").at("pointa"), meta.at("user").at("pointa"));
    }
    // A count of 0 means that no wallet lists the game, 2 that it is listed twice.
    for (const Game& game : allGames()) EXPECT_EQ(games.count(std::string(game.id)), 1u) << game.id;
}

TEST(WalletLobby, ListsEveryGameUnderOneTypeAndTheBestAsFeatures) {
    const Operator server({.brand = "calvresh"});
    Caller caller(server);
    caller.logIn();
    // `type` is a Json so that a request can carry a plain string, as in the loop, or an array, as
    // in the last check.
    const auto ask = [&](Json type) { return caller.call("lobby", "tlobby", {{"ptype", "pointa"}, {"type", type}}); };
    std::multiset<std::string> games;
    std::size_t best = 0;
    for (const char* type : {"slot", "arcade", "casino"})
        for (const Json reply = ask(type); const Json& entry : reply.at("lists")) {
            games.insert(entry.at("gameid").get<std::string>());
            // Adds one for an entry that is both a feature and new, since the condition as a whole
            // is a single true or false.
            best += entry.at("feature") == true || entry.at("new") == true;
        }
    for (const Game& game : allGames()) EXPECT_EQ(games.count(std::string(game.id)), 1u) << game.id;
    // The features must be exactly as many as the flagged entries counted over the three types.
    EXPECT_EQ(ask(Json::array({"feature"})).at("lists").size(), best);
}

// In lobbies with wallets, only the wallet for number games may have fewer games than a page shows.
TEST(Lobbies, FillAPageOfEachCategory) {
    constexpr std::size_t page = 6;
    for (const char* brand : {"trennic", "dravik", "fenwise", "tolvane_my_kiosk"}) {
        const Operator server({.brand = brand});
        Caller caller(server);
        caller.logIn();
        const Json reply = caller.call("lobby", "mlobby", {{"ptype", "pointa"}});
        for (const Category& category : brandOf(brand).skins->tileLobby->categories) {
            std::multiset<std::string> games;
            for (const std::string_view list : category.lists) {
                // Only the parts before the first dot and after the last one are used: "a.b.c" is
                // read as reply["a"]["games"]["c"]. A name without a dot serves as both keys,
                // because npos + 1 wraps round to 0.
                const std::size_t dot = list.find('.');
                const auto& lists = reply.at(std::string(list.substr(0, dot))).at("games");
                for (const Json& game : lists.at(std::string(list.substr(list.rfind('.') + 1))))
                    games.insert(game.at("gameid").get<std::string>());
            }
            // The games of all lists in the category count together, so a short list is fine if
            // another makes up for it.
            EXPECT_GE(games.size(), page) << brand << ": " << category.id;
            // A set drops repeats: seven entries with one game twice give a set of six, and the
            // sizes differ.
            EXPECT_EQ(std::set(games.begin(), games.end()).size(), games.size()) << brand << " repeats a game";
        }
    }
    // Counts from the catalogue alone, without a server. A wallet that pays for no game never
    // enters the map and so isn't checked.
    std::map<std::string_view, std::size_t> games;
    for (const Game& game : allGames()) ++games[walletOf(game)];
    for (const auto& [wallet, count] : games) EXPECT_TRUE(count >= page || wallet == "number_games") << wallet;
}

TEST(Lobbies, DrawThePacksOfTheirFirstListFirst) {
    // `fields` holds what the request needs besides `ptype`, and `list` is a JSON pointer to the
    // list whose packs must come first.
    const struct {
        const char *brand, *action;
        Json fields;
        const char* list;
    } cases[] = {
        {"tolvane_my_kiosk", "mlobby", {}, "/multiplayer/games/fishing"},
        {"morvath", "mlobby", {}, "/singleplayer/games/slot"},
        {"pellory", "wlobby", {{"wallet", "singleplayer_games"}}, "/lists"},
        {"tamrel", "wlobby", {{"wallet", "online_casino"}}, "/lists"},
        {"selkirt", "wlobby", {{"wallet", "singleplayer_games"}}, "/lists"},
        {"mirrane", "tlobby", {{"type", "feature"}}, "/lists"},
        {"crestel", "wlobby", {}, "/lists"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.brand);
        const Operator server({.brand = c.brand});
        Caller caller(server);
        caller.logIn();
        Json fields{{"ptype", "pointa"}};
        // An empty `{}` in the table makes a null Json, which `update` would refuse with an
        // exception.
        if (c.fields.is_object()) fields.update(c.fields);
        auto paths = packPaths(brandOf(c.brand), "android", "eng");
        // Packs outside "games/" are dropped, so that the first path left belongs to the first
        // game.
        std::erase_if(paths, [](const std::string& path) { return !path.starts_with("games/"); });
        // Moves on by one for each pack and is never set back. The packs must therefore follow the
        // order of the list, with no other game's pack between them.
        auto path = paths.begin();
        const Json reply = caller.call("lobby", c.action, fields);
        for (const Json& entry : reply.at(Json::json_pointer(c.list))) {
            const GameRecord* game = findGame(entry.at("gameid").get<std::string>());
            if (!game) continue;  // the lottery, which has a pack for each brand
            for (const std::string& pack : game->packs)
                EXPECT_NE((path++)->find("/" + pack), std::string::npos) << pack;
        }
    }
}

TEST(WalletLobby, RefusesInvalidRequests) {
    const Json table{{"gameid", "p2p_gaple_multiplayer"}, {"minbet", 10}, {"maxbet", 1000}};
    // Adds the table's game and bets to a row's own fields. `update` returns nothing, so the comma
    // hands back the filled copy.
    const auto with = [&](Json more) { return more.update(table), more; };
    // The two longer Chinese nicknames both have five characters, yet only the first is accepted:
    // with each Chinese character counted twice, they are 8 and 9 long. For avatars, 8 is accepted
    // while 0 and 9 are refused.
    const struct {
        const char* action;
        Json fields;
        const char* error;  // empty: the request is carried out
    } cases[] = {
        {"wlobby", {{"wallet", "main"}}, "invalid_params"},
        {"wlobby", {{"wallet", 5}}, "invalid_params"},
        {"tlobby", {{"type", "main"}}, "invalid_params"},
        {"tlobby", {{"type", 5}}, "invalid_params"},
        {"mgamemeta", {{"gameid", "unheard"}}, "unknow_gameid"},
        {"nickname", {{"nickname", "Bintang8"}}, ""},
        {"nickname", {{"nickname", "<b>me</b>"}}, "invalid_params"},
        {"nickname", {{"nickname", "一路发8a"}}, ""},
        {"nickname", {{"nickname", "一路发财8"}}, "invalid_params"},
        {"nickname", {{"nickname", "ก"}}, "invalid_params"},
        {"avatar", {{"avatarid", 8}}, ""},
        {"avatar", {{"avatarid", 0}}, "invalid_params"},
        {"avatar", {{"avatarid", 9}}, "invalid_params"},
        {"thirdparty", {{"action", "playgame"}}, "params_need"},
        {"thirdparty", {{"action", "playgame"}, {"platform", "allbet"}}, "game_maintenance"},
        {"mgameserver", with({{"genre", "private"}, {"tableid", 101}, {"password", "8888"}}), ""},
        {"mgameserver", with({{"genre", "private"}, {"tableid", 101}}), "curpass_incorrect"},
        {"mgameserver", with({{"genre", "public"}, {"tableid", 101}}), "gametable_nofound"},
        {"mgameserver", with({{"genre", "private"}, {"tableid", 888801}}), ""},
        {"mgameserver", with({{"genre", "public"}, {"tableid", 888801}}), "gametable_nofound"},
        {"mgameserver", {{"gameid", table["gameid"]}, {"tableid", 1}}, "params_need"},
    };
    const Operator server({.brand = "zemmet_id"});
    Caller caller(server);
    caller.logIn();
    for (const auto& c : cases) {
        // The rows are const, so `ptype` goes into a copy.
        Json fields = c.fields;
        fields["ptype"] = "pointa";
        // A reply without an `error` member yields "", which matches the rows that expect success.
        EXPECT_EQ(caller.call("lobby", c.action, fields).value("error", ""), c.error) << c.action << fields;
    }
}

TEST(WalletLobby, ServesTheMemberPage) {
    const Operator server({.brand = "pellory"});
    Caller caller(server);
    caller.logIn();
    const std::string url = caller.call("lobby", "memberpg", Json::object()).at("url");
    // Has to hold before the next line, which cuts the address off the front of the URL to get the
    // path.
    ASSERT_TRUE(url.starts_with(server.address()));
    const std::string page = caller.exchange("GET " + url.substr(server.address().size()) + " HTTP/1.1\r\n\r\n");
    // Compares the beginning of the raw reply, so Content-Type must also be the first header.
    EXPECT_TRUE(page.starts_with("HTTP/1.1 200 OK\r\nContent-Type: text/html")) << page;
}

}  // namespace
}  // namespace standin
