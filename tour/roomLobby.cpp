// Plays the room lobby, from the login through a table on the game server to logging out. Some requests of its pages
// and pop-ups are refused, and some get no reply.
#include "client/assets.h"
#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/screens/rooms/JoinPage.h"
#include "client/screens/rooms/RoomHomePage.h"
#include "client/widget/account/gameSettingNew.h"
#include "client/widget/account/HeadIcon.h"
#include "client/widget/Score.h"
#include "engine/ui/PopUps.h"
#include "tour/LobbyPlayer.h"
#include "tour/tiles.h"

#include <algorithm>

namespace {

class RoomPlayer : LobbyPlayer {
public:
    using LobbyPlayer::LobbyPlayer;

    void play() {
        arriveWithout([this] { must(world.tapPicture(skin.home.settings.up.key), "the lobby isn't built"); });
        visit.savePicture("resting");
        hearOfTopUp();
        mustShow(inWallet(standin::mainWallet));
        openAllGames();
        pickGames();
        pickChip();
        returnToChip();
        typeNumber();
        useSettings();
    }

private:
    const RoomLobbySkin& skin = *skins.roomLobby;
    const ProfileSettingsSkin& settings = *skins.profileSettings;
    const RoomGame& texas = skin.home.columns[1].games.back();

    List<TableChip>* chips() const { return world.find<List<TableChip>>(); }

    void tapAndWait(const Picture& button) {
        tapPicture(button.key);
        world.run(0.7);
    }

    // Lets the server offer every game that has a button in the lobby, among them a game that the client has no screen
    // for.
    void openAllGames() {
        const auto withEveryButton = [](Json& reply) {
            reply["lists"].push_back({{"gameid", "zhajihua"}, {"status", "active"}});
        };
        world.server.follow({.action = "wlobby", .times = 1000, .outcome = "open", .edit = withEveryButton});
        world.run(6);
        visit.savePicture("home");
        visit.drawnWithin(120);
        for (const RoomColumn& column : skin.home.columns)
            for (const RoomGame& game : column.games)
                must(world.find([&](Node& node) {
                    const auto* button = dynamic_cast<Button*>(&node);
                    return button && button->look().up.picture == texture(game.button) && button->alpha() == 1 &&
                           button->tone() == Tone{};
                }),
                     std::string(game.gameid) + " looks as if it couldn't be played");
    }

    void pickGames() {
        constexpr std::pair<std::string_view, std::string_view> games[] = {
            {"shelongmen", "p2p_pokergoal_multiplayer"},
            {"p2p_bigsmall_multiplayer", "p2p_bigsmall_multiplayer"},
            {"casino_doudizhu_multiplayer", "casino_doudizhu_multiplayer"},
            {"p2p_thebull_multiplayer", "p2p_thebull_multiplayer"},
            {"casino_texas_multiplayer", "casino_texas_multiplayer"}};
        for (const auto& [picture, game] : games) {
            tapPicture(std::string("lobby/gameicons/").append(picture));
            world.run(0.7);
            must(gameInfo.gameid == game, "the picture of " + std::string(picture) + " leads to " + gameInfo.gameid);
            home();
        }
    }

    void pickChip() {
        const auto open = [this] { tapAndWait(texas.button); };
        withstand("mgametable", open, [this] { return goHome(world); });
        open();
        must(chips() && chips()->count() == 6, "there isn't a chip for each stake");
        judge.tables(world.server.lastReply("mgametable"),
                     [this](const Json& table) { return std::vector{world.written(table.at("minbet"))}; });
        for (int rank = 0; rank < chips()->count(); ++rank)
            must(world.shows(skin.join.chips[std::size_t(rank)].key, in(*chips()->row(rank))),
                 "a chip has another stake's colour");
        visit.savePicture("chips");
        const auto join = [this] { tap(chips()->row(2), "a chip"); };
        withstand("mgameserver", join, [this] { return world.stage.reachable(*chips()->row(0)); });
        join();
        must(gameInfo.gameid == texas.gameid && gameInfo.tableid == 5 && !gameInfo.serverIP.empty(),
             "the chip doesn't lead to its table");
        home();
        openBeforeReply("mgametable", [this] { tapAndWait(skin.home.columns[1].games.front().button); });
        home();
    }

    void returnToChip() {
        world.server.follow({.action = "mgametable", .outcome = "reconnect"});
        tapAndWait(texas.button);
        must(!world.stage.reachable(*chips()->row(0)),
             "the player may choose another table than the one where he sits");
        must(world.shows(skin.join.reconnect.key, in(*chips()->row(1))),
             "the table where the player sits isn't marked");
        visit.savePicture("reconnect");
        tap(chips()->row(1), "the player's table");
        must(gameInfo.tableid == 3, "the player doesn't return to his table");
        home();
    }

    void press(std::initializer_list<int> keys) {
        for (const int key : keys)
            tapPicture(std::ranges::find(skin.keypad.keys, key, &KeypadSkin::Key::name)->picture.key);
    }

    void typeNumber() {
        gameInfo.serverIP.clear();
        world.find<RoomHomePage>()->pwdjoin();
        world.run(0.5);
        press({8, 8, 8, 8, 0, 9});
        must(writtenWith(*world.find<Score>()) == "888809", "the keypad shows another number than is typed");
        press({KeypadSkin::enter});
        confirmMessage();  // the message says that there is no such table
        press({KeypadSkin::erase, 2});
        must(writtenWith(*world.find<Score>()) == "888802", "the keypad shows another number than the corrected one");
        visit.savePicture("keypad");
        const auto join = [this] { press({KeypadSkin::enter}); };
        withstand("mgameserver", join, [] { return gameInfo.serverIP.empty(); });
        join();
        must(gameInfo.tableid == 888802 && !gameInfo.serverIP.empty(), "the table's number doesn't lead to the table");
        home();
    }

    void useSettings() {
        tapAndWait(skin.home.settings.up);
        must(textAt(*world.find<gameSettingNew>(), settings.account.at) == "Mira", "the settings name another player");
        muteEffects(settings.effects, [this] {
            tapAndWait(settings.close.up);
            tapAndWait(skin.home.settings.up);
        });
        visit.savePicture("settings");
        tapAndWait(portraitFrame);
        visit.savePicture("avatars");
        chooseAvatar();

        tapPicture(settings.rename.edit.key);
        type(0, *world.find<gameSettingNew>(), "一路发财到底");
        visit.savePicture("rename");
        const auto save = [this] { tapPicture(settings.rename.save.key); };
        withstand("nickname", save, [] { return global.username == "Mira"; });
        save();
        must(global.username == "一路发财", "the nickname isn't saved");

        tapAndWait(settings.changePassword.up);
        fillInPassword([this] { tapPicture(settings.password.confirm.up.key); });
        tapAndWait(settings.close.up);
        must(hasPortrait(3) && PopUps::of(world.stage).empty(),
             "the home page doesn't show the new portrait, or a pop-up stays");

        tapAndWait(skin.home.settings.up);
        tapAndWait(settings.logOut.up);
        must(world.screen() == brand.loginId && PopUps::of(world.stage).empty(), "the player isn't logged out");
    }
};

}  // namespace

void visitRoomLobby(Visit& visit) { RoomPlayer(visit).play(); }
