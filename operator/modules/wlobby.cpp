// Replies for all lobbies except the tile lobby: the home page, the lists of games, and addresses that the client opens
// in the browser. `firstList` serves the tile lobby, too.
//
// Tests can order an outcome with a `Script`: "open" lists every game as active.
#include "operator/lobby.h"
#include "operator/market.h"
#include "operator/wallets.h"
#include "records/fourd/FourDSkin.h"
#include "records/Packs.h"
#include "records/skins/BrandSkins.h"

#include <algorithm>
#include <iterator>

namespace standin {
namespace {
// These games are marked as new in each list and also appear under "feature" in tlobby.
constexpr std::string_view newGames[] = {"slot_quillomar", "slot_lissoma", "slot_gelvanor", "roulette_24",
                                         fourd::gameId};

constexpr std::string_view roomWallet = "multiplayer_p2p";  // the room lobby lists only this wallet's games

bool isNew(const Game& game) { return std::ranges::count(newGames, game.id) > 0; }

struct LiveHall {
    std::string_view code, status;
};

// Halls with any status are listed by platformList, but platformGame gives an address only for
// active ones.
constexpr LiveHall liveHalls[] = {{"playtech", "active"},        {"ag", "active"},
                                  {"gameart", "active"},         {"allbet", "maintenance"},
                                  {"spadegaming", "comingsoon"}, {"beteast", "inactive"}};

// `path` has to begin with a slash, since nothing is put between it and the port.
std::string addressOf(std::string_view path, const Context& context) {
    return "http://127.0.0.1:" + std::to_string(context.ports.web) + std::string(path);
}

const StackedSkin* stackedLobbyOf(const Brand& brand) { return brand.skins->stackedLobby; }

// Whether the brand's table picker offers the game. Only then may the game's category be "p2p", which opens the picker.
// Any other category opens the list of rooms.
bool hasPicker(const Game& game, const Brand& brand) {
    // A brand without a table picker gives null here, so none of its games gets the category
    // "p2p".
    const TablePickerSkin* picker = brand.skins->tablePicker();
    return picker && std::ranges::count(picker->gameTitles, game.id, &GameTitleOption::game) > 0;
}

Json listedEntry(const Game& game, const Context& context) {
    Json entry = entryOf(game, context);
    // Has to come before the next line, which clears the number of players of each game that isn't
    // active. In the other order, an opened game would be listed as active with nobody online.
    if (context.outcome == "open") entry["status"] = "active";
    if (entry["status"] != "active") entry["onlineuser"] = {{"current", 0}, {"previous", 0}};
    // A game from the list "p2p" becomes "table" if the brand's picker doesn't offer it. A game
    // that the picker does offer is "p2p", whatever its list is.
    entry["category"] = hasPicker(game, context.brand) ? "p2p" : game.list == "p2p" ? "table" : game.list;
    entry["new"] = isNew(game);
    entry["feature"] = isFeatured(game);
    return entry;
}

// If the home page has fixed buttons, the reply must name the wallets in the order of these buttons. In another order,
// buttons would cover each other.
Json walletsFor(const Brand& brand) {
    const StackedSkin* lobby = stackedLobbyOf(brand);
    // Without a stacked lobby, or if its home page follows the server, the order of `gameWallets`
    // is used as it is.
    if (!lobby || lobby->home.rule == HomeSkin::fromServer) return gameWallets;
    Json wallets = Json::array();
    // A category without a wallet has a button, too, but there is nothing to name for it.
    for (const WalletCategory& category : lobby->home.categories)
        if (!category.wallet.empty()) wallets.push_back(category.wallet);
    return wallets;
}

// The common part of wlobby, tlobby and mgamemeta, which add their own fields to it. It starts
// from the player's news, and the fields set afterwards replace any of the same name.
Json pollReply(std::string_view action, Player& player, const Context& context) {
    const JackpotSize& jackpot = context.brand.skins->tabbedLobby ? tabbedLobbyJackpot : lobbyJackpot;
    Json reply = newsFor(player, context);
    reply["action"] = action;
    reply["user"] = tokensOf(player);
    reply["jackpot"] = context.jackpots.amount("lobby", jackpot, context.now);
    return reply;
}

// Uses the same walletOf that picks the wallet for a bet, so a game is listed under the wallet
// that pays for it. Games keep the order of allGames() and are numbered from 1 within this list:
// three matches get 1, 2 and 3, wherever they stand among all games.
Json gamesPaidBy(const Json& wallet, const Context& context) {
    Json list = Json::array();
    for (const Game& game : allGames())
        if (wallet == walletOf(game)) list.push_back(listedEntry(game, context));
    for (int seq = 1; Json & entry : list) entry["seq"] = seq++;
    return list;
}

// The parts of the reply that a lobby with wallets reads only when it opens.
Json frontPage(const Player& player, Context& context) {
    Json page{{"pattern", passwordPattern}, {"multiwallet", player.multiwallet}};
    // A banner width of 0 means that the brand shows no banners. The reply then has no "advertise"
    // at all, rather than an empty list.
    if (context.brand.skins->bannerSize().width == 0) return page;
    for (const std::string_view banner : banners)
        page["advertise"].push_back(
            {{"image", addressOf("/packs/", context) + bannerPath(banner, context.brand.id, player.lang)}});
    return page;
}

Json wlobby(Player& player, const Json& fields, Context& context) {
    // A request without "wallet" opens the home page, while one with it asks only for the games of
    // that wallet.
    const bool home = !fields.contains("wallet");
    const auto isAsked = [&](std::string_view wallet) { return fields.at("wallet") == wallet; };
    // `home` must be tested first: isAsked reads the field with `at`, which throws if it is
    // missing.
    if (!home && std::ranges::none_of(gameWallets, isAsked)) return refused("invalid_params");
    Json reply = pollReply("wlobby", player, context);
    if (!home) {
        reply["lists"] = gamesPaidBy(fields.at("wallet"), context);
        return reply;
    }
    reply.update(frontPage(player, context));
    reply.update({{"wallets", walletsFor(context.brand)}, {"market", promotions()}});
    // The room lobby gets its games with the home page, without a second request that names the
    // wallet.
    if (context.brand.skins->roomLobby) reply["lists"] = gamesPaidBy(roomWallet, context);
    return reply;
}

// Each game has one type. Featured and new games are also in the list "feature".
bool isOfType(const Game& game, const Json& type) {
    return type == "feature" ? isFeatured(game) || isNew(game) : type == tabOf(game);
}

Json tlobby(Player& player, const Json& fields, Context& context) {
    // "type" may be one name or an array of names, and counts as "feature" if it is missing. A
    // single name is wrapped in an array, so the loop below handles both forms.
    const Json named = fields.value("type", Json("feature")), types = named.is_array() ? named : Json::array({named});
    Json lists = Json::array();
    // Going through the games rather than the types lists each game once, even if it matches
    // several types, such as a new game asked for under "feature" and its own tab.
    for (const Game& game : allGames())
        if (std::ranges::any_of(types, [&](const Json& type) { return isOfType(game, type); }))
            lists.push_back(listedEntry(game, context));
    // A type that no game has ends up here, so an unknown name is refused without being checked
    // beforehand.
    if (lists.empty()) return refused("invalid_params");
    Json reply = pollReply("tlobby", player, context);
    reply.update(frontPage(player, context));
    reply["lists"] = std::move(lists);
    return reply;
}

Json mgamemeta(Player& player, const Json& fields, Context& context) {
    const Game* game = gameOf(fields.at("gameid").get<std::string>());
    if (!game) return refused("unknow_gameid");
    Json reply = pollReply("mgamemeta", player, context);
    reply["game"] = listedEntry(*game, context);
    const LobbyRequests* requests = context.brand.skins->lobbyRequests();
    // callToTreasureBox is asked last, and only if the brand's lobby has treasure boxes.
    reply["treasurebox"] = requests && requests->treasureBox && callToTreasureBox(player, context) ? "Y" : "N";
    return reply;
}

Json memberpg(Player&, const Json&, Context& context) { return {{"url", addressOf("/page/member", context)}}; }

Json livechat(Player&, const Json&, Context& context) { return {{"url", addressOf("/page/chat", context)}}; }

// Nicknames consist of letters, digits and Chinese characters. A Chinese character counts as three, as it has three
// bytes.
bool isNickname(std::string_view text) {
    // The length is measured in bytes, which is why a Chinese character takes up three of the
    // permitted number.
    if (text.empty() || text.size() > longestNickname) return false;
    for (std::size_t at = 0; at < text.size();) {
        // The conversion matters: char may be signed, and then bytes above 127 would be negative,
        // which neither the comparison with 0xe4 nor std::isalnum could handle.
        const auto first = static_cast<unsigned char>(text[at]);
        // In UTF-8 these first bytes begin the three-byte characters from U+4000 to U+9FFF, which
        // include the main block of Chinese characters.
        const bool chinese = first >= 0xe4 && first <= 0xe9;
        if (!chinese && (first > 127 || !std::isalnum(first))) return false;
        // Two letters and one Chinese character make five bytes: `at` goes through 0, 1 and 2,
        // then jumps to 5 and ends the loop.
        at += chinese ? 3 : 1;
    }
    return true;
}

Json avatar(Player& player, const Json& fields, Context&) {
    // Read with 64 bits and checked before it is narrowed to int, so a huge number is refused
    // instead of wrapping round to a valid portrait. The ids count from 1, so 0 is refused and the
    // number of portraits is the highest.
    const std::int64_t wanted = fields.at("avatarid");
    if (wanted < 1 || wanted > std::ssize(portraits)) return refused("invalid_params");
    player.avatar = int(wanted);
    return Json::object();
}

Json nickname(Player& player, const Json& fields, Context&) {
    const std::string wanted = fields.at("nickname");
    if (!isNickname(wanted)) return refused("invalid_params");
    player.nickname = wanted;
    return Json::object();
}
}  // namespace

// Picks the games by the kind of lobby: by the names in the first category of a tile lobby, by the
// brand's first type, or else by a wallet. The later branches are reached only if the earlier ones
// don't apply.
std::vector<Game> firstList(const Brand& brand) {
    std::vector<Game> list;
    const auto take = [&](const auto& isListed) {
        std::ranges::copy_if(allGames(), std::back_inserter(list), isListed);
    };
    if (const TileLobbySkin* tiles = brand.skins->tileLobby) {
        // The names have the form group, ".games." and list. The result follows the order of these
        // names first, and the order of allGames() within each.
        for (const std::string_view name : tiles->categories.front().lists)
            take([&](const Game& game) { return name == std::string(game.group).append(".games.").append(game.list); });
    } else if (const std::string_view type = brand.skins->lobbyRequests()->firstList; !type.empty()) {
        // The same test as in tlobby, so both choose the same games for a type.
        take([&](const Game& game) { return isOfType(game, type); });
    } else {
        // Takes the room lobby's wallet, or else the first one that walletsFor puts on the home
        // page.
        const Json wallet = brand.skins->roomLobby ? Json(roomWallet) : walletsFor(brand).front();
        take([&](const Game& game) { return wallet == walletOf(game); });
    }
    return list;
}

Json platformList() {
    Json list = Json::array();
    for (const auto& [code, status] : liveHalls) list.push_back({{"code", code}, {"status", status}});
    return {{"response", {{"list", list}}}};
}

Json platformGame(const Json& fields, const Context& context) {
    // The field is checked here because this function isn't in the table of wlobbyModule.
    if (const auto fault = faultIn(fields, {{"platform", Field::text}}); !fault.empty()) return refused(fault);
    const auto hall = std::ranges::find(liveHalls, fields.at("platform").get<std::string>(), &LiveHall::code);
    // An unknown hall and one that isn't active get the same error.
    if (hall == std::end(liveHalls) || hall->status != "active") return refused("game_maintenance");
    return {{"response", {{"url", addressOf("/page/live/" + std::string(hall->code), context)}}}};
}

Module wlobbyModule() {
    using enum Field::Type;
    // The optional fields "wallet" of wlobby and "type" of tlobby aren't named here. Both
    // functions handle their absence themselves.
    return {
        {"lobby", "wlobby", {{"ptype", text}}, wlobby},
        {"lobby", "tlobby", {{"ptype", text}}, tlobby},
        {"lobby", "mgamemeta", {{"ptype", text}, {"gameid", text}}, mgamemeta},
        {"lobby", "memberpg", {}, memberpg},
        {"lobby", "livechat", {{"ptype", text}}, livechat},
        {"lobby", "avatar", {{"ptype", text}, {"avatarid", whole}}, avatar},
        {"lobby", "nickname", {{"ptype", text}, {"nickname", text}}, nickname},
    };
}
}  // namespace standin
