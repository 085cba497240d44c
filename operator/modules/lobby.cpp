// Login, the game lists, tables to choose, passwords and balances.
//
// Outcomes that tests can order with a `Script`: "showlist" opens the lucky draw after the login; "reconnect" lists
// a table where the player still sits.
#include "operator/lobby.h"

#include "operator/Digest.h"
#include "operator/multiplayer/GameServer.h"
#include "operator/wallets.h"
#include "records/skins/BrandSkins.h"
#include "records/slots/jackpots.h"

#include <algorithm>
#include <array>
#include <utility>

namespace standin {
namespace {
constexpr int lobbyInterval = 5'000;  // ms between two polls
constexpr std::string_view featured[] = {"slot_velmoriad",
                                         "slot_quillomar",
                                         "slot_cadrivex",
                                         "roulette_36",
                                         "casino_baccarat",
                                         "runlight_umbrevane",
                                         "fishing_castrevel2_multiplayer",
                                         "p2p_gaple_multiplayer"};

struct Notices {
    std::string_view lang;
    std::array<std::string_view, 3> texts;
};

// The first entry also serves any language that isn't listed, so it must stay first.
constexpr Notices notices[] = {
    {"eng",
     {"Welcome, and good luck!", "The jackpots grow by the minute. Try your luck!",
      "Play for fun, and stop while it still is."}},
    {"zh-cn", {"欢迎光临，祝您好运！", "累积大奖每分钟都在上涨，快来试试手气！", "娱乐为主，量力而行。"}},
    {"vi",
     {"Chào mừng quý khách, chúc quý khách may mắn!", "Giải thưởng lớn tăng từng phút. Hãy thử vận may!",
      "Chơi để giải trí và biết điểm dừng."}},
    {"id",
     {"Selamat datang, semoga beruntung!", "Jackpot naik setiap menit. Coba peruntungan Anda!",
      "Bermainlah untuk bersenang-senang, dan tahu kapan berhenti."}},
    {"th", {"ยินดีต้อนรับ ขอให้โชคดี!", "แจ็กพอตเพิ่มขึ้นทุกนาที มาลองเสี่ยงโชคกัน!", "เล่นเพื่อความสนุก และรู้จักพอ"}},
};

// All notices, starting with another one every two minutes.
std::string noticeFor(const Player& player, Clock::Time now) {
    // The count of two-minute steps picks the first text: after ten minutes it is 5, and 5 % 3
    // starts with the third.
    return noticeIn(player.lang, static_cast<std::size_t>(now / std::chrono::minutes(2)));
}

// Reports each transaction once. The reply that opens the lobby reports none, since the client doesn't read them there.
Json takeNews(Player& player) {
    // The exchange marks the lobby as open and tells whether it was open before. The first call
    // after beginSession therefore leaves the queue untouched, and each later one takes the oldest
    // transaction. A top-up made at login shows up in the second call.
    if (!std::exchange(player.inLobby, true) || player.unreported.empty()) return {{"type", "none"}, {"amount", 0}};
    const auto news = player.unreported.front();
    player.unreported.pop_front();
    return {{"type", news.type}, {"amount", news.amount}};
}

// The lists must include every list that the group's games belong to, since at() throws for a
// missing one. Each list is created even if it stays empty.
Json gamesOf(std::string_view group, std::initializer_list<std::string_view> lists, const Context& context) {
    Json games = {{"feature", Json::array()}};
    for (const auto list : lists) games[list] = Json::array();
    for (const auto& game : allGames()) {
        if (game.group != group) continue;
        auto& list = games.at(game.list);
        list.push_back(entryOf(game, context));
        // A featured game appears twice, in its own list and here, as a copy of the same entry.
        if (isFeatured(game)) games["feature"].push_back(list.back());
        // A roulette is a bet on numbers, so the lobby lists it among those games as well.
        if (games.contains("number") && game.id.starts_with("roulette")) games["number"].push_back(list.back());
    }
    return games;
}

// Serves both "login" and "init". It resets inLobby, so that the next lobby reply holds back the
// news, and tops up an account that has too little left to play.
Json beginSession(Player& player, const Json& fields, Context& context) {
    player.lang = fields.at("lang");
    player.inLobby = false;
    // Money that the player has deposited at the game server counts too; otherwise somebody
    // sitting at a table with all their money would be topped up.
    if (totalBalance(player, context.ledger) + context.gameServer.depositsOf(player.user) < leastToPlay) {
        context.move("house", context.account, startMoney, "topup");
        player.unreported.push_back({"topup", startMoney});
    }
    return {{"session", player.session},
            {"interval", lobbyInterval},
            {"user",
             {{"name", player.name},
              {"nickname", player.nickname.empty() ? player.name : player.nickname},
              {"avatarid", player.avatar}}},
            {"showlist", context.outcome == "showlist"},
            {"setting", {{"decimal", 0}, {"thirdparty_wallet", true}}}};
}

// Building this reply changes state: takeNews opens the lobby or removes a transaction from the
// queue.
Json mlobby(Player& player, const Json&, Context& context) {
    return {{"pattern", passwordPattern},
            {"user", {{"name", player.name}}},
            {"notice", noticeFor(player, context.now)},
            {"transaction", takeNews(player)},
            {"singleplayer",
             {{"lobby_jackpot", context.jackpots.amount("lobby", lobbyJackpot, context.now)},
              {"games", gamesOf("singleplayer", {"slot", "light", "race", "poker", "casino", "number"}, context)}}},
            {"multiplayer", {{"games", gamesOf("multiplayer", {"fishing", "p2p", "casino", "light"}, context)}}}};
}

// Tables with the same lowest bet must stay next to each other, because the grouped list in
// mgametable compares a table only with the last one it listed.
constexpr TableLimits tables[] = {{1, 10, 1'000},   {2, 10, 1'000},   {3, 50, 5'000},    {4, 50, 5'000},
                                  {5, 100, 20'000}, {6, 200, 50'000}, {7, 500, 100'000}, {8, 1'000, 200'000}};

// Each table also exists as a private table.
constexpr int privateTables = 100;  // a private table's id is that of the public table plus this
constexpr std::string_view tablePassword = "8888";
constexpr int doorCodes = 888'800;  // keypads send no password, but a `tableid` of this plus the table's number

// A missing genre reads as null, which makes the table a public one.
bool isPrivate(const Json& fields) { return fields.value("genre", Json()) == "private"; }

bool hasTables(const Json& fields) {
    const auto* game = gameOf(fields.at("gameid").get<std::string>());
    return game && game->type != "singleplayer";
}

// For a table of the game server: adds its highest bet, the limits of a buy-in, and the number of players.
void describeSeats(Json& entry, const ::multiplayer::MultiplayerSpec& spec, const Player& player,
                   const Context& context) {
    // The limits that mgametable has filled in are replaced by multiples of the lowest bet, as
    // this game defines them.
    const Money stake = entry.at("minbet");
    // A table that isn't running gives null. The invented number of players is then cut to below
    // the number of seats, so such a table never looks full.
    const auto* running = context.gameServer.tableOf(spec.id, entry.at("tableid"));
    entry.update({{"maxbet", spec.mostBet * stake},
                  {"minbuy", ::multiplayer::leastBuy * stake},
                  {"maxbuy", ::multiplayer::mostBuy * stake},
                  {"onlineuser", running ? running->sitting() : entry.at("onlineuser").get<int>() % spec.seats}});
    // Only ever switches the mark on, so a "reconnect" ordered by a script stays.
    if (running && running->isInHand(player.user)) entry["reconnect"] = true;
}

Json mgametable(Player& player, const Json& fields, Context& context) {
    if (!hasTables(fields)) return refused("unknow_gameid");
    Json list = Json::array();
    const bool grouped = fields.value("mode", Json()) == "group";
    for (const auto& table : tables) {
        // Keeps the first table for each lowest bet: of the eight, tables 1, 3, 5, 6, 7 and 8
        // remain.
        if (grouped && !list.empty() && list.back().at("minbet") == table.least) continue;
        // A private table is listed as 103 but keeps 3 as its index. The scripted reconnect
        // applies to table 3, which the grouped list keeps as well. The comparison of addresses
        // works because the loop refers to the tables themselves and doesn't copy them.
        list.push_back({{"tableid", table.id + (isPrivate(fields) ? privateTables : 0)},
                        {"tableindex", table.id},
                        {"ptmultiplier", 1},
                        {"multiplier", 1},
                        {"minbet", table.least},
                        {"maxbet", table.most},
                        {"minbuy", table.most * 2},
                        {"maxbuy", table.most * 10},
                        {"reconnect", context.outcome == "reconnect" && &table == &tables[2]},
                        {"onlineuser", playersOnline(std::to_string(table.id), context.now) % 4}});
        if (const auto* spec = ::multiplayer::find(fields.at("gameid").get<std::string>()))
            describeSeats(list.back(), *spec, player, context);
    }
    return {{"gametable", list}};
}

Json mgameserver(Player& player, const Json& fields, Context& context) {
    if (!hasTables(fields)) return refused("unknow_gameid");
    // Only public tables need the two limits in the request; for a private one the fault is
    // ignored.
    if (const auto fault = faultIn(fields, {{"minbet", Field::whole}, {"maxbet", Field::whole}});
        !fault.empty() && !isPrivate(fields))
        return refused(fault);
    const std::int64_t number = fields.at("tableid");
    // Three kinds of number lead to the same row: 3 for the public table, 103 for the private one,
    // and 888'803 for the private one with its door code. Anything that doesn't come out as 1 to 8
    // is refused below, such as 103 without the private genre.
    const bool coded = isPrivate(fields) && number > doorCodes;
    const std::int64_t id = number - (coded ? doorCodes : isPrivate(fields) ? privateTables : 0);
    if (std::ranges::find(tables, id, &TableLimits::id) == std::end(tables)) return refused("gametable_nofound");
    // A door code already stands for the password, so only the plain private id needs one. A
    // missing password reads as null and is refused.
    if (isPrivate(fields) && !coded && fields.value("password", Json()) != tablePassword)
        return refused("curpass_incorrect");
    Json server{{"ip", "127.0.0.1"}, {"port", context.ports.games}};
    // Games that the game server doesn't know get only its address and port, without a ticket.
    if (const std::string game = fields.at("gameid"); ::multiplayer::find(game)) {
        // Goes back to the full id, so that a door code also ends up at 103 and private players
        // don't land at the public table 3. The lookup can't fail, since the id was found above.
        const TableLimits table = *tableWithId(id + (isPrivate(fields) ? privateTables : 0));
        const multiplayer::Guest guest{player.user, player.nickname.empty() ? player.name : player.nickname,
                                       context.account, int(player.avatar)};
        server["ticket"] =
            context.gameServer.ticketFor({guest, player.session, game, table.id, table.least}, context.now);
    }
    return {{"gameserver", server}};
}

Json updatepassword(Player& player, const Json& fields, Context&) {
    const std::string wanted = fields.at("newpass");
    // Nothing is stored until all three checks have passed. The order decides which error is
    // reported when several things are wrong.
    if (!sameSecret(fields.at("currentpass").get<std::string>(), player.password)) return refused("curpass_incorrect");
    if (!isHex(wanted, 40)) return refused("newpass_invalid");
    if (fields.at("confirmpass") != wanted) return refused("firmpass_incorrect");
    player.password = wanted;
    return Json::object();
}

Json thirdparty(Player& player, const Json& fields, Context& context) {
    if (fields.at("action") == "getlist") return platformWallets(player, context);
    if (fields.at("action") == "transfer") return platformTransfer(player, fields, context);
    if (fields.at("action") == "getplatformlist") return platformList();
    if (fields.at("action") == "playgame") return platformGame(fields, context);
    if (fields.at("action") != "getwalletbalance") return refused("invalid_action");
    // Asking for the balance also takes a transaction from the queue, just as a poll of the lobby
    // does.
    Json reply = newsFor(player, context);
    reply["response"]["balance"] = totalBalance(player, context.ledger);
    return reply;
}
}  // namespace

// Accepts 1 to 8 and 101 to 108. The result keeps the id that was asked for, so 103 gives the
// limits of table 3 under the id 103.
std::optional<TableLimits> tableWithId(std::int64_t id) {
    for (const TableLimits& table : tables)
        if (id == table.id || id == table.id + privateTables) return TableLimits{int(id), table.least, table.most};
    return std::nullopt;
}

std::string noticeIn(std::string_view language, std::size_t first) {
    const auto found = std::ranges::find(notices, language, &Notices::lang);
    const auto& texts = (found == std::end(notices) ? notices[0] : *found).texts;

    std::string notice;
    // Goes once around the texts: starting with 1, the order is 1, 2, 0. The remainder allows any
    // number as the start.
    for (std::size_t i = 0; i < texts.size(); ++i)
        notice.append(i ? " " : "").append(texts[(first + i) % texts.size()]);
    return notice;
}

// Not a plain read: each call may use up one unreported transaction.
Json newsFor(Player& player, const Context& context) {
    return {{"notice", noticeFor(player, context.now)}, {"transaction", takeNews(player)}};
}

// Makes up a number of players between 12 and 261 that depends only on the id and the minute, so
// nothing has to be stored. For the id "1", mixed becomes 280, which gives 52 plus a part that
// changes: 57, 61 and 54 in minutes 0, 1 and 2.
int playersOnline(std::string_view id, Clock::Time now) {
    std::int64_t mixed = 7;
    // Taking the characters as unsigned keeps the sum from going negative, and with it the
    // remainders below.
    for (const unsigned char c : id) mixed = (mixed * 33 + c) % 9973;
    const auto minute = std::chrono::floor<std::chrono::minutes>(now).count();
    return static_cast<int>(12 + mixed % 240 + (mixed + minute * 37) % 11);
}

Json entryOf(const Game& game, const Context& context) {
    // The earlier figure is computed anew for the minute before, and equals what was shown as
    // current then.
    const int before = playersOnline(game.id, context.now - std::chrono::minutes(1));
    // Only games of the "number" list depend on the brand having 4D skins. A roulette copied into
    // that list keeps the status from its own.
    const bool offered = game.list != "number" || !context.brand.skins->fourD().empty();
    Json entry = {{"gameid", game.id},
                  {"status", offered ? "active" : "comingsoon"},
                  {"type", game.type},
                  {"multiplier", 1},
                  {"onlineuser", {{"current", playersOnline(game.id, context.now)}, {"previous", before}}}};
    // Only slots that can pay the grand jackpot get a progjp field; for other games it is left
    // out.
    if (const slots::SlotSpec* slot = slots::find(game.id); slot && paysJackpot(*slot, slots::Role::grand))
        entry["progjp"]["b"] = context.jackpots.amount(game.id, grandJackpot, context.now);
    return entry;
}

// Compares whole ids, so a variant with a longer id isn't featured along with its base game.
bool isFeatured(const Game& game) { return std::ranges::count(featured, game.id) > 0; }

Module lobbyModule() {
    using enum Field::Type;
    // The genre, mode and password aren't listed here, so mgametable and mgameserver read them
    // with a default instead of at(), which would throw.
    return {
        {"lobby", "login", {{"type", text}, {"lang", text}, {"mobile", object}}, beginSession},
        {"lobby", "init", {{"lang", text}}, beginSession},
        {"lobby", "mlobby", {{"ptype", text}}, mlobby},
        {"lobby", "mgametable", {{"ptype", text}, {"gameid", text}}, mgametable},
        {"lobby", "mgameserver", {{"ptype", text}, {"gameid", text}, {"tableid", whole}}, mgameserver},
        {"lobby", "updatepassword", {{"currentpass", text}, {"newpass", text}, {"confirmpass", text}}, updatepassword},
        {"lobby", "thirdparty", {{"ptype", text}, {"action", text}}, thirdparty},
    };
}
}  // namespace standin
