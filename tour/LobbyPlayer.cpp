#include "tour/LobbyPlayer.h"

#include "client/assets.h"
#include "client/parameters/gameInfo.h"
#include "client/screens/multiplayer/ServerTable.h"
#include "client/widget/account/HeadIcon.h"
#include "client/widget/game_header.h"
#include "client/widget/gameSetting.h"
#include "client/widget/lobby/GameIconItem.h"
#include "client/widget/lobby/JoinPane.h"
#include "client/widget/lobby/LiveRooms.h"
#include "client/widget/lobby/TableDirectory.h"
#include "client/widget/PasswordForm.h"
#include "client/widget/slot/GuidePager.h"
#include "engine/ui/List.h"
#include "engine/ui/TextInput.h"
#include "operator/games.h"
#include "operator/wallets.h"
#include "tour/reading.h"
#include "tour/tiles.h"

#include <algorithm>

// ---- what the player does

void LobbyPlayer::tapClip(const ClipArt& art) {
    must(::tapClip(world, art), std::string(art.prefix) + " can't be tapped");
}

void LobbyPlayer::tapPicture(std::string_view key) {
    must(world.tapPicture(key), std::string(key) + " can't be tapped");
}

// Compares the whole label with the translation of the key, so a button that reads anything more
// or less isn't found.
void LobbyPlayer::tapLabel(std::string_view key) {
    const auto reads = [&](Node& node) {
        const auto* button = dynamic_cast<Button*>(&node);
        return button && button->label() == langTranslate(key);
    };
    tap(world.find(reads), std::string(key));
}

// The search meets the lowest field first, so the index is counted from the end: in a form of
// three fields, 0 becomes index 2, the top one. The predicate returns false even for a match,
// which keeps the search going until all fields are gathered. If the form has too few fields, at()
// throws.
void LobbyPlayer::type(int fieldFromTop, Node& form, const std::string& text) {
    std::vector<TextInput*> fields;
    world.find([&](Node& node) {
        if (auto* input = dynamic_cast<TextInput*>(&node); input && form.holds(input)) fields.push_back(input);
        return false;
    });
    tap(fields.at(fields.size() - 1 - std::size_t(fieldFromTop)), "a field");
    // Without this key the text would be added to what the field holds; fillInPassword() writes
    // over an older entry.
    world.stage.pressKey({.key = Key::all});
    world.stage.pressKey({.text = text});
    world.run(0.1);
}

void LobbyPlayer::home() { must(goHome(world), "the home page can't be reached"); }

void LobbyPlayer::closePopUp() { tapPicture(skins.popUp->close.up.key); }

void LobbyPlayer::enter(std::string_view game) {
    must(enterByTile(world, game), std::string(game) + " can't be reached");
    must(world.runUntil([&] { return world.find<game_header>() != nullptr; }, 60), "the game doesn't open");
}

// The script is set after home(), so the way home uses up none of its six replies. The brand must
// have lobbyRequests(); backFromGame() shows that it can be null.
void LobbyPlayer::openTablesOf(std::string_view game) {
    home();
    world.server.follow({.action = std::string(skins.lobbyRequests()->action), .times = 6, .outcome = "open"});
    must(showTables(world, game), std::string(game) + " can't be reached");
    world.run(0.5);
}

// ---- what the operator does

void LobbyPlayer::refuse(const std::string& action) {
    world.server.follow({.action = action, .status = "error", .error = "service_unavailable"});
}
// The reply is late rather than lost, so the server may still carry out the request.
// fillInPassword() counts on this.
void LobbyPlayer::ignore(const std::string& action) { world.server.follow({.action = action, .delay = tooLate}); }

// The rule replaces one that was set before, and at the end no rule is left, not even the earlier
// one.
void LobbyPlayer::withSlowReplies(std::string_view action, const Fn& meanwhile) {
    world.server.improvise([action](const standin::Call& call) {
        return call.action == action ? standin::Script{.delay = std::chrono::seconds(2)} : standin::Script{};
    });
    meanwhile();
    world.server.improvise({});
}

// `open` must take less than the two seconds of the delay, or the reply is there before the list
// is judged. The run at the end lets the reply arrive, so the caller finds a filled page.
void LobbyPlayer::openBeforeReply(std::string_view action, const Fn& open) {
    withSlowReplies(action, [&] {
        open();
        const auto* list = world.find<ListBase>();
        must(!list || list->count() == 0, "a page lists old entries before its reply comes");
    });
    world.run(2);
}

// The failure is arranged before `ask` sends the request, since a script applies to a call still
// to come. As `ask` runs twice, one that counts or toggles has moved on by two when this returns.
void LobbyPlayer::withstand(const std::string& action, const Fn& ask, const std::function<bool()>& usable) {
    for (const bool refused : {true, false}) {
        refused ? refuse(action) : ignore(action);
        ask();
        const std::string reason = errorText("service_unavailable");
        // Only a refusal carries a reason that can be looked for. After a late reply the words of
        // the message aren't checked.
        must(!refused || world.runUntil([&] { return world.sees(reason); }, 10),
             "no message says why " + action + " fails");
        confirmMessage();
        must(usable(), "the page can't be used after a failed " + action);
    }
}

void LobbyPlayer::mustShow(Money balance) const {
    must(world.balanceShown() == world.written(balance),
         "the balance reads " + world.balanceShown() + " instead of " + world.written(balance));
}

// Looks inside the HeadIcon alone, because an open list of portraits may show the same picture.
// There must be a HeadIcon on the page.
bool LobbyPlayer::hasPortrait(int number) const {
    return world.shows(portraits[number].key, in(*world.find<HeadIcon>()));
}

// ---- pop-ups and pages

void LobbyPlayer::topUp(const TouchClip& button) {
    const auto ask = [&] { tapClip(button.clip); };
    // The first reply names a local file, which must not be opened; the second is left as it is.
    // So two taps add one page to `browsed`, which must be empty at the start. The failed requests
    // after that must leave it at one.
    world.server.follow({.action = "memberpg", .edit = [](Json& reply) { reply["url"] = "file:///etc/hosts"; }});
    ask();
    ask();
    must(world.browsed == std::vector{world.server.address() + "/page/member"}, "another page is opened");
    withstand("memberpg", ask, [this] { return world.browsed.size() == 1; });
}

void LobbyPlayer::changePassword() {
    tapLabel("resetpw");
    fillInPassword([this] { tapLabel("confirm"); });
}

// The account must start with the password mira888, and ends with mira999.
void LobbyPlayer::fillInPassword(const Fn& confirm) {
    double above = 0;
    for (const auto& [words, others] :
         {std::pair{"currentpw", "enterpw"}, {"newpw", "enternewpw"}, {"retypepw", "repeatnewpw"}}) {
        // A form may name a field by either of two texts. The height must grow from one prompt to
        // the next, as y runs downwards.
        const Node* prompt = labelled(world, langTranslate(words));
        if (!prompt) prompt = labelled(world, langTranslate(others));
        must(prompt && middleOf(*prompt).y > above, std::string(words) + " isn't asked for in the right order");
        above = middleOf(*prompt).y;
    }
    for (int i = 0; const char* text : {"mira888", "mira999", "mira999"}) type(i++, *world.find<PasswordForm>(), text);
    visit.savePicture("password");
    // The refused round leaves mira888 valid. In the ignored round the server takes mira999, so
    // the first field must hold the new password before the last attempt.
    withstand("updatepassword", confirm, [this] { return world.find<PasswordForm>() != nullptr; });
    // The server has already changed the password, only its reply came too late.
    type(0, *world.find<PasswordForm>(), "mira999");
    confirm();
    must(world.sees(langTranslate("pwresetsuccess")) && world.tap("OK"), "the password isn't changed");
}

// The drawing is measured 0.15 seconds after the tap, and the tiles are judged 0.6 seconds later.
// The judge gets a function instead of a reply, so that it can fetch a newer one after a poll.
void LobbyPlayer::turnPage(const PagedGrid& grid) {
    tapPicture(grid.next.up.key);
    world.run(0.15);
    visit.drawnWithin(120);
    world.run(0.6);
    judge.secondPage([this] { return latestPoll().at("lists"); });
}

void LobbyPlayer::lookAtList(std::string_view wallet, const PagedGrid& grid) {
    auto* games = world.find<List<ListedGame>>();
    const auto ofThisKind = [&](const standin::Game& game) { return standin::walletOf(game) == wallet; };
    must(games && games->count() == std::ranges::count_if(standin::allGames(), ofThisKind),
         "games of " + std::string(wallet) + " are missing");
    judge.tiles([this] { return latestPoll().at("lists"); });
    visit.drawnWithin(120);
    if (wallet == "online_games" || wallet == "number_games") visit.savePicture(std::string(wallet));
    if (wallet != "singleplayer_games") return;
    visit.savePicture("games");
    turnPage(grid);
}

void LobbyPlayer::muteEffects(const SwitchSkin& effects, const Fn& reopen) {
    const double music = assets.soundManager.volume(SoundKind::bg);
    tapPicture(effects.on.key);
    must(assets.soundManager.volume(SoundKind::sfx) == 0 && assets.soundManager.volume(SoundKind::bg) == music,
         "the switch of the effects turns another volume");
    must(world.shows(effects.off.key), "the switch of the effects still stands at on");
    reopen();
    // Both pictures must be in sight: off for the effects, and on for a switch that nobody has
    // touched.
    must(world.shows(effects.off.key) && world.shows(effects.on.key),
         "a switch has changed when the settings are opened again");
}

// Each call of `choose` takes the next row, so the failed attempts use rows 1 and 2 and the last
// one row 3. Identifiers start at 1, so row 3 is avatar 4. The player must come with avatar 1,
// which has to survive both failures.
void LobbyPlayer::chooseAvatar() {
    int row = 0;
    const auto& list = *world.find<List<int>>();
    // A row may have no node, or lie outside the visible part of the list; such rows are passed
    // over.
    for (int number = 0; number < list.count(); ++number)
        if (const Node* portrait = list.row(number); portrait && inSight(*portrait, middleOf(*portrait)))
            must(world.shows(portraits[number].key, in(*portrait)), "the portraits stand in another order");
    const auto choose = [&] { tap(list.row(++row), "a portrait"); };
    withstand("avatar", choose, [] { return global.avatarid == 1; });
    choose();
    must(global.avatarid == 4, "the portrait isn't saved");
}

// The message about the lost poll is confirmed first. Each piece of news must also be confirmed
// before the next transaction, or its window would still be open when the other is awaited.
void LobbyPlayer::hearOfTopUp() {
    ignore(std::string(skins.lobbyRequests()->action));
    confirmMessage();
    for (const char* type : {"withdrawal", "topup"}) {
        world.server.transact("mira", {.type = type, .amount = 4321});
        const std::string news = world.newsOf(type, 4321);
        must(world.runUntil([&] { return world.sees(news); }, 10), "this message doesn't come: " + news);
        // `type` is a plain character pointer, so one side must be a string for the texts to be
        // compared, not the addresses.
        if (type == std::string("topup")) visit.savePicture("news");
        must(world.tap("OK"), "the news can't be confirmed");
    }
}

// The failure is set up before the login, because the login itself leads to the lobby's first
// request. The way back to the login page makes the next round begin with a first request again.
void LobbyPlayer::arriveWithout(const Fn& mustBeBuilt) {
    for (const bool refused : {true, false}) {
        const std::string action(skins.lobbyRequests()->action);
        refused ? refuse(action) : ignore(action);
        visit.login();
        confirmMessage();
        must(world.screen() == brand.lobbyId, "the lobby doesn't open after a failed first reply");
        mustBeBuilt();
        backToLogin();
    }
    visit.login();
}

void LobbyPlayer::playLiveRoom(const PlatformsSkin& skin) {
    auto& rooms = *world.find<List<Platform>>();
    world.browsed.clear();
    // Which platform stands in row 1 depends on the brand, so the picture decides which page is
    // expected. If none of the three is found, `browsed` stays empty and the check after the loop
    // fails.
    for (const char* platform : {"playtech", "ag", "gameart"})
        if (world.shows(std::string(skin.folder) + platform, in(*rooms.row(1)))) {
            tap(rooms.row(1), "a live room");
            must(world.browsed == std::vector{world.server.address() + "/page/live/" + platform},
                 std::string("the picture of ") + platform + " opens another game");
        }
    must(!world.browsed.empty(), "no live room is listed");
    tapPicture(skin.list.next.up.key);
    world.run(0.7);
    must(rooms.row(3) && !world.stage.tap(*rooms.row(3)), "a room under maintenance can be entered");
    // The mark is demanded only where the lobby's pictures include one.
    must(world.shows("maintenance", in(*rooms.row(3))) || !assets.lobbyAssetsManager.has("maintenance"),
         "a room under maintenance isn't marked");
}

// ---- tables

void LobbyPlayer::pickTable() {
    // The list is looked up anew at each use, so no pointer is kept across steps that change the
    // page.
    const auto tables = [this] { return world.find<List<GameTable>>(); };
    openTablesOf("casino_texas_multiplayer");
    must(tables() && tables()->selectedIndex() == 0, "the table picker offers no table");
    world.run(global.pollInterval() / 1000. + 1);  // the first reply is followed by one about the private tables
    const auto money = [this](const Json& table, const char* key) { return world.written(table.at(key)); };
    // Gives the texts in the order of the columns; an onlineuser of 3 becomes 3/8. The first three
    // are matched with the column heads below.
    const auto textsFor = [&](const Json& table) {
        return std::vector{table.at("tableid").dump(), money(table, "minbet") + "-" + money(table, "maxbet"),
                           money(table, "minbuy") + "-" + money(table, "maxbuy"), table.at("onlineuser").dump() + "/8"};
    };
    judge.tables(world.server.lastReply("mgametable"), textsFor);
    const std::vector<std::string> first = textsFor(world.server.lastReply("mgametable").at("gametable").at(0));
    for (int column = 0; const char* title : {"tableid", "blinds", "buyin"}) {
        const Node *head = labelled(world, langTranslate(title)), *cell = labelled(world, first[std::size_t(column++)]);
        must(head && cell && std::abs(middleOf(*head).x - middleOf(*cell).x) < 20,
             std::string(title) + " doesn't stand over its column");
    }
    tap(tables()->row(2), "a table");
    world.run(global.pollInterval() / 1000. + 1);
    // The table that was selected at first had index 0, so a poll that resets the choice would
    // show here.
    must(tables()->selectedIndex() == 2, "a poll chooses another table");
    visit.savePicture("tables");
    const auto join = [this] { tapLabel("join"); };
    withstand("mgameserver", join, [&] { return world.stage.reachable(*tables()->row(0)); });

    // `turn` flips the tab at each call: the refused round asks for the private tables, the
    // ignored one for the general ones, and the third call ends at the private ones. The list may
    // fill with a later poll, hence the wait of up to ten seconds.
    bool privately = false;
    const auto turn = [&] { tapLabel((privately = !privately) ? "private" : "general"); };
    withstand("mgametable", turn, [&] { return world.runUntil([&] { return tables()->count() > 0; }, 10); });
    turn();
    must(world.shows(skins.tablePicker()->privately.key) && !world.shows(skins.tablePicker()->general.key),
         "the tab of the private tables isn't lit");
    join();
    must(world.sees("101", in(*world.find<JoinPane>())), "the question is about another table's password");
    // The password goes into the second field from the top. After the wrong one the pane must
    // still be open, as the right one is typed into it.
    type(1, *world.find<JoinPane>(), "1234");
    tapLabel("confirm");
    confirmMessage();
    type(1, *world.find<JoinPane>(), "8888");
    tapLabel("confirm");
    must(gameInfo.tableid == 101 && !gameInfo.serverIP.empty() && !world.find<JoinPane>(),
         "the right password doesn't open the table");
    leaveTable();
}

// Waits until the table that the player has chosen is open, and leaves it.
void LobbyPlayer::leaveTable() {
    // The table's node can exist before it has anything to show, so the wait also asks for its
    // data. Leaving too early would skip the check that the table really opens.
    const auto atTable = [this] { return world.find<multiplayer::ServerTable>() != nullptr; };
    must(world.runUntil([&] { return atTable() && world.find<multiplayer::ServerTable>()->shownTable().is_object(); },
                        60),
         "the table doesn't open");
    world.run(0.5);
    must(world.tap(multiplayer::translate("leave")) || world.tapPicture(multiplayer::backButton.key),
         "the player can't leave the table");
    must(world.runUntil([&] { return !atTable(); }, 5), "the player can't leave the table");
    world.run(0.5);
}

// The player still sits at the third table. The list must mark this table, and offer no other.
void LobbyPlayer::returnToTable() {
    // The script must be in place before the page opens, as its first request for tables has to
    // get this answer.
    world.server.follow({.action = "mgametable", .outcome = "reconnect"});
    openTablesOf("casino_texas_multiplayer");
    auto* tables = world.find<List<GameTable>>();
    must(tables && tables->count() > 2 && !world.stage.reachable(*tables->row(0)),
         "the player may choose another table than the one where he sits");
    // Row 2 is the third table, whose tableid is 3. It must be more opaque than a row that can't
    // be chosen.
    must(tables->row(0)->alpha() < tables->row(2)->alpha(), "the table where the player sits doesn't stand out");
    visit.savePicture("reconnect");
    tapLabel("reconnect");
    must(gameInfo.tableid == 3, "the player doesn't return to his table");
    leaveTable();
}

void LobbyPlayer::pickRoom() {
    const auto open = [this] {
        // Makes the highest bet differ from the lowest, 100 and 700 for instance, so that the rows
        // have to show a range. A reply without tables, such as a refusal, stays as it is.
        const auto widen = [](Json& reply) {
            if (!reply.contains("gametable")) return;
            for (Json& table : reply["gametable"]) table["maxbet"] = 7 * table.at("minbet").get<Money>();
        };
        world.server.follow({.action = "mgametable", .edit = widen});
        openTablesOf("fishing_castrevel2_multiplayer");
    };
    withstand("mgametable", open, [this] { return goHome(world); });
    open();
    auto* rooms = world.find<List<GameTable>>();
    must(rooms && rooms->count() > 0, "the room list offers no table");
    const auto textsFor = [this](const Json& table) {
        const std::string least = world.written(table.at("minbet")), most = world.written(table.at("maxbet"));
        // Equal limits are written as one amount, different ones as a range. The texts are built
        // from the reply given, so the same function serves the later poll as well.
        return std::vector{table.at("tableindex").dump(), least == most ? least : least + " - " + most, least};
    };
    judge.tables(world.server.lastReply("mgametable"), textsFor);
    judge.chips(world.server.lastReply("mgametable"));
    world.run(6);  // the lobby asks for the list again
    judge.tables(world.server.lastReply("mgametable"), textsFor);
    visit.savePicture("rooms");
    // Rows count from 0 and tables from 1, so row 4 must lead to table 5.
    tap(rooms->row(4), "a room");
    must(gameInfo.tableid == 5, "another table is entered");
    leaveTable();
}

// ---- a game

// The lobby must show the balance that the game has shown last, even before its own reply comes.
void LobbyPlayer::backFromGame(Money balance) {
    const auto* requests = skins.lobbyRequests();
    // The balance is read 0.3 seconds after the tap while a reply takes two, so it can't stem from
    // a request sent on the return. It is checked again once the list is back.
    withSlowReplies(requests ? requests->action : "mlobby", [&] {
        if (!world.tapPicture(skins.header->back.up.key)) tapLabel("back");
        world.run(0.3);
        mustShow(balance);
    });
    must(world.runUntil([this] { return world.find<ListBase>() != nullptr; }, 5),
         "the list of games doesn't come back");
    mustShow(balance);
}

void LobbyPlayer::playAGame(std::string_view wallet) {
    home();
    enter(gameToPlay);
    world.run(6);
    mustShow(inWallet(wallet));
    judge.notice(world.server.lastReply(skins.lobbyRequests() ? "mgamemeta" : "mlobby"));
    if (auto* guide = world.find<GuidePager>()) guide->visible(false);  // the rules cover SPIN at first
    visit.savePicture("game");
    const auto heardLobby = [this] {
        return std::ranges::any_of(Enviroment::soundHandler, [this](const auto& music) { return world.hears(music); });
    };
    // Forgets the music heard on the way through the lobby, so the checks below concern what
    // sounds from here on.
    world.heard.clear();
    const Money before = inWallet(wallet);
    // No poll is answered before the player is back in the lobby, so no poll brings a balance.
    world.server.improvise([poll = skins.lobbyRequests() ? "mgamemeta" : "mlobby"](const standin::Call& call) {
        // The delay outlasts the 12 seconds of the spin and the look at the settings. The draw is
        // a loss because a win could lift the wallet above `before` and hide that the bet was
        // paid. backFromGame() replaces this rule and finally removes it.
        return call.action == poll         ? standin::Script{.delay = std::chrono::seconds(25)}
               : call.action == "drawslot" ? standin::Script{.outcome = "lose"}
                                           : standin::Script{};
    });
    world.stage.pressKey({.key = Key::space});
    world.run(12);
    must(inWallet(wallet) < before, "the game isn't paid from its wallet");
    must(!heardLobby(), "the lobby's music goes on in a game");

    tapPicture(skins.header->settings.up.key);
    must(world.find<gameSetting>() && !world.sees(langTranslate("logout")), "a game's settings offer to log out");
    closePopUp();
    backFromGame(inWallet(wallet));
    // The same test failed to find this music after the spin, so it must have started since.
    must(heardLobby(), "the lobby is silent after a game");
}
