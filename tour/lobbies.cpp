// Plays the logins, and the lobbies of tiles.
#include "client/assets.h"
#include "client/global.h"
#include "client/screens/FirstLoading.h"
#include "client/widget/loadingScreen.h"
#include "engine/ui/Alert.h"
#include "engine/ui/List.h"
#include "engine/ui/Picker.h"
#include "engine/ui/TextInput.h"
#include "operator/lobby.h"
#include "records/Brand.h"
#include "records/skins/BrandSkins.h"
#include "records/skins/LoginSkin.h"
#include "records/skins/TileLobbySkin.h"
#include "tour/LobbyPlayer.h"
#include "tour/reading.h"

#include <algorithm>
#include <cmath>
#include <memory>
#include <set>

// For each language, by its own name: the texts of the login form, and the first letter in the name of the flag.
constexpr struct {
    // The order of the words matters: tryLanguages wants all three on screen, and takes the second
    // and third as the labels of the name and password fields.
    std::string_view language, words[3];
    char flag;
} logins[] = {{"ENGLISH", {"LOGIN", "USERNAME", "PASSWORD"}, 'e'},
              {"简体中文", {"登录", "用户名", "密码"}, 'c'},
              {"VIỆT", {"ĐĂNG NHẬP", "TÀI KHOẢN", "MẬT KHẨU"}, 'v'},
              {"INDONESIA", {"MASUK", "NAMA PENGGUNA", "KATA SANDI"}, 'i'},
              {"THAILAND", {"เข้าสู่ระบบ", "ชื่อผู้ใช้", "รหัสผ่าน"}, 't'}};

// The name has to match an entry exactly, as the picker writes it. A language added to the picker
// without an entry here throws and so ends the visit. The reference stays valid, since the table
// is static.
static const auto& formIn(const std::string& language) {
    const auto found = std::ranges::find(logins, language, [](const auto& form) { return form.language; });
    if (found == std::end(logins)) throw std::runtime_error("no login form is known for " + language);
    return *found;
}

// The first letter in the name of a row's flag, which is e for "login/EN" and for "lang_english".
static char flagIn(const Node& row) {
    // Stays 0 when no visible image has the texture of a known flag. No form has that letter, so
    // the caller's comparison then fails.
    char first = 0;
    // Images are matched by texture, and the letter is then cut from the key of the matching
    // record. In a key without "/" or "_", find_last_of gives npos, and adding 1 wraps to 0, so
    // the key's first letter counts. If several flags are visible, the last one decides.
    eachVisible<Image>(row, [&](const Image& image) {
        for (const PickerRow& known : brandOf(global.country).skins->login->rows)
            if (const auto& [name, own] = std::pair(known.flag.key, texture(known.flag)); own == image.texture())
                first = char(std::tolower(name[name.find_last_of("/_") + 1]));
    });
    return first;
}

// Selects each language in turn and compares the form with its entry in the table, then checks the
// flags again in the opened list. The login must already be on screen.
static void tryLanguages(Visit& visit) {
    World& world = visit.world;
    auto* picker = world.find<Picker>();
    must(picker, "there is no language picker");
    // Kept so that the visit can go on in the language it began with.
    const int usual = picker->selected();
    for (int row = 0; row < int(picker->items().size()); ++row) {
        picker->select(row);
        world.run(0.1);
        // The first text inside the closed picker has to be the name of the chosen language, since
        // it selects the entry that everything below is compared with.
        const auto& form = formIn(textsIn(*picker).front());
        must(flagIn(*picker) == form.flag, "beside " + std::string(form.language) + " lies another flag");
        for (const std::string_view words : form.words)
            must(world.sees(words), "in " + global.lang + " the form lacks " + std::string(words));
        const Node *name = labelled(world, form.words[1]), *password = labelled(world, form.words[2]);
        must(name && password, "in " + global.lang + " a field asks for something else");
        const Point first = middleOf(*name), second = middleOf(*password);
        // Fields may lie in a row or in a column. Middles at heights 200 and 203 count as a row,
        // so the name must be further left; at 200 and 260 the name must have the smaller y.
        const bool sideBySide = std::abs(first.y - second.y) < 5;
        must(sideBySide ? first.x < second.x : first.y < second.y,
             "in " + global.lang + " the form asks for the password before the name");
        visit.savePicture(global.lang);
    }
    picker->open();
    world.run(0.5);
    visit.savePicture("languages");
    // Rows for which the picker returns no node are skipped, so only the others are compared.
    for (int row = 0; row < int(picker->items().size()); ++row)
        if (const Node* seen = picker->row(row))
            must(flagIn(*seen) == formIn(textsIn(*seen).front()).flag,
                 "in the list another flag lies beside " + textsIn(*seen).front());
    picker->close();
    picker->select(usual);
    world.run(0.1);
}

// The first loading view opens before any pack is loaded, and reads its logo from a separate file.
static void seeFirstLoading(Visit& visit) {
    const auto logo = [&] {
        return visit.world.find(
            [](Node& node) { return dynamic_cast<Image*>(&node) && dynamic_cast<FirstLoading*>(node.parent()); });
    };
    // A single tick passes before the look, so the logo has to be there, with a height, almost at
    // once.
    visit.world.run(1. / ticksPerSecond);
    const Node* seen = logo();
    must(seen && seen->height() > 0, "the first loading view has no logo");
    visit.savePicture("first");
}

// Some brands fill in the player's name when he comes back to the login.
static void comeAgain(Visit& visit) {
    World& world = visit.world;
    // The login that visitLogin sent last is still under way here, with its pack held back for 5
    // seconds, so the wait has to be longer than that.
    must(world.runUntil([&] { return world.screen() == brandOf(global.country).lobbyId; }, 60),
         "the lobby doesn't open");
    backToLogin();
    world.run(1);
    // The password field is masked, so the first unmasked field is taken for the name.
    const auto isName = [](Node& node) {
        const auto* field = dynamic_cast<TextInput*>(&node);
        return field && !field->masked();
    };
    const auto* name = dynamic_cast<const TextInput*>(world.find(isName));
    // Compares two truths: a brand that prefills must show the name, and a brand that doesn't must
    // not show it. A missing field fails in both cases.
    must(name && (name->text() == "mira") == brandOf(global.country).skins->login->prefillUser,
         "the form keeps the player's name though it shouldn't, or has lost it");
}

// Runs through an unanswered login, a refused one and one that succeeds, in this order. Each
// answer is scripted before the login that it is meant for, and each message must be closed before
// the next login.
void visitLogin(Visit& visit) {
    World& world = visit.world;
    // Has to come before the wait for the login screen, which would run past the first view.
    if (visit.drawn() && brandOf(global.country).logoAtStart) seeFirstLoading(visit);
    must(world.runUntil([&] { return world.screen() == visit.screen; }, 10), "the login doesn't open");
    world.run(0.5);
    visit.savePicture("form");

    if (!brandOf(global.country).skins->login->rows.empty()) tryLanguages(visit);

    // The first login isn't answered, the second is refused.
    world.server.follow({.action = "login", .delay = std::chrono::seconds(35)});
    visit.sendLogin();
    world.run(1);
    visit.savePicture("waiting");
    must(world.sees(langText("loggingin")), "nothing says that the player is being logged in");
    // One pass only waits for the login sent above; the other sends a new one with a wrong
    // password.
    for (const char* password : {"", "wrong"}) {
        if (*password) {
            // Moves to the last language first, so that the refusal shows whether messages follow
            // a change of language.
            if (auto* picker = world.find<Picker>()) picker->select(int(picker->items().size()) - 1);
            world.login("mira", password);
        }
        // The 40 seconds outlast the 35 by which the first answer is held back.
        must(world.runUntil([&] { return world.find<Alert>() != nullptr; }, 40), "no message reports a failed login");
        if (*password) visit.savePicture("refused");
        must(!*password || world.sees(errorText("invalid_user")),
             "the message isn't in the language that was just chosen");
        must(world.tap("OK") && !world.find<loadingScreen>(), "the form doesn't come back");
    }
    // The delay keeps the loading view open for the looks below, which together with the second
    // before them take 1.6 seconds.
    world.server.follow({.module = "packs", .delay = std::chrono::seconds(5)});
    visit.sendLogin();
    world.run(1);
    must(world.find<preloadingScreen>(), "the lobby's pack isn't loaded");
    const WaitSkin& wait = *brandOf(global.country).skins->wait;
    const Texture filled = texture(wait.fill);
    // A set keeps equal places once: a bar that stands still leaves one entry, and a bar that
    // moves between the two looks leaves two.
    std::set<double> places;
    for (int looks = 0; looks < 2; ++looks) {
        eachVisible<Image>(*world.find<preloadingScreen>(), [&](const Image& bar) {
            if (bar.texture() != filled) return;
            must(bar.width() < wait.fillAt.width / 2, "the bar is full before a byte came");
            places.insert(bar.x());
        });
        world.run(0.3);
    }
    must(places.size() == 2, "the bar doesn't move while the pack is loading");
    must(!world.sees("100%"), "the bar reads 100% before a byte came");
    visit.savePicture("fetching");
    comeAgain(visit);
}

// The games of a category in a reply, list after list.
static Json entriesOf(const Category& category, const Json& reply) {
    // Starts as an array, so that a category without games gives an empty list and not null. The
    // dots of a list's name become a JSON pointer, "a.b" turning into "/a/b", and a path that the
    // reply lacks throws.
    Json entries = Json::array();
    for (const std::string_view list : category.lists) {
        std::string path = "/" + std::string(list);
        std::ranges::replace(path, '.', '/');
        for (const Json& game : reply.at(Json::json_pointer(path))) entries.push_back(game);
    }
    return entries;
}

// Closes every third game in a list, for maintenance or as "coming soon", so that the first page shows both marks. Each
// reply also brings a new notice.
static void closeSomeGames(Json& reply, std::size_t replies) {
    // The loop below marks places 2, 5, 8 and so on, counted from 0: even ones get "maintenance",
    // odd ones "comingsoon". The game to be played keeps its status.
    reply["notice"] = standin::noticeIn(global.lang, replies);
    for (Json& list : reply.at("singleplayer").at("games"))
        for (std::size_t game = 2; game < list.size(); game += 3)
            if (list[game].at("gameid") != LobbyPlayer::gameToPlay)
                list[game]["status"] = game % 2 ? "comingsoon" : "maintenance";
}

// The using-declaration makes playAGame public here, so that visitTileLobby can call it.
struct TilePlayer : LobbyPlayer {
    using LobbyPlayer::LobbyPlayer, LobbyPlayer::playAGame;
};

void visitTileLobby(Visit& visit) {
    World& world = visit.world;
    TilePlayer player(visit);
    // Shared, since each reply is edited by its own copy of the script
    const auto replies = std::make_shared<std::size_t>(0);
    // Must be set before the login, so that the first reply is edited too. That one gets notice 0,
    // the next notice 1.
    world.server.follow(
        {.action = "mlobby", .times = 1000, .edit = [replies](Json& reply) { closeSomeGames(reply, (*replies)++); }});
    visit.login();
    must(!world.sees("..."), "it goes on loading");
    const LobbyJudge judge(visit);
    judge.player("Mira", world.server.ledger().balance("player mira"));
    judge.jackpot(world.server.lastReply("mlobby").at("singleplayer").at("lobby_jackpot"));
    world.run(3);  // until the notice has come in
    visit.savePicture("categories");

    const auto& categories = brandOf(global.country).skins->tileLobby->categories;
    for (const Category& category : categories) {
        must(world.tapPicture(category.tile.key), "no tile leads into " + std::string(category.id));
        world.run(1);
        // Looks at all titles, not just the wanted one: with the second of three categories open,
        // the first and third must be hidden.
        for (const Category& one : categories)
            must(world.shows(one.title.key) == (one.title.key == category.title.key),
                 std::string(category.id) + " is headed by " + std::string(one.title.key));
        // Passed as a function, so that the entries are built from the reply that is the latest
        // when the judge asks.
        judge.tiles([&] { return entriesOf(category, world.server.lastReply("mlobby")); });
        judge.notice(world.server.lastReply("mlobby"));
        visit.savePicture(category.id);
        visit.drawnWithin(120);
        const PagedGrid& grid = brandOf(global.country).skins->tileLobby->list;
        // The next button is tapped only if the list has more than one page, and the second page
        // is judged only if that tap found the button.
        if (world.find<ListBase>()->pages() > 1 && world.tapPicture(grid.next.up.key)) {
            world.run(grid.seconds);
            judge.secondPage([&] { return entriesOf(category, world.server.lastReply("mlobby")); });
        }
        world.tapPicture(brandOf(global.country).skins->tileLobby->back.up.key);
        world.run(0.2);
    }
    // The loop compares titles only while a category is open, so this covers the way back from the
    // last one.
    for (const Category& category : categories)
        must(!world.shows(category.title.key), "the title of " + std::string(category.id) + " stays");
    // Read again from the latest reply, since others may have come while the categories were open.
    judge.jackpot(world.server.lastReply("mlobby").at("singleplayer").at("lobby_jackpot"));
    player.playAGame(standin::mainWallet);
    world.tapPicture(brandOf(global.country).skins->tileLobby->settings.up.key);
    world.run(0.5);
    visit.savePicture("settings");
    judge.volumes();
    const BrandSkins& skins = *brandOf(global.country).skins;
    // Null for a brand whose tile lobby has no settings of its own; the log-out button is then
    // taken from the brand's general settings skin.
    const SettingsSkin* settings = skins.tileLobby->settingsPopUp;
    must(world.tapPicture((settings ? settings : skins.settings)->logOut.up.key), "the player can't log out");
    world.run(1);
    must(world.screen() == brandOf(global.country).loginId, "the player isn't logged out");
}
