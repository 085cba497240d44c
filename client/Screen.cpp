/*
 * Turns a screen's id into a new screen. For a game, the type of its spec in the catalogue picks
 * the `screenOf` overload that builds it. The ids of the login and the lobby come from the current
 * brand, and its skins decide which class of lobby is made.
 */
#include "client/Screen.h"

#include "client/Enviroment.h"
#include "client/screens/banker/BankerTable.h"
#include "client/screens/board/BoardGame.h"
#include "client/screens/casino/BetTable.h"
#include "client/screens/fourd/FourD.h"
#include "client/screens/Login.h"
#include "client/screens/multiplayer/TableScreen.h"
#include "client/screens/poker/Poker.h"
#include "client/screens/rooms/RoomLobby.h"
#include "client/screens/slot/screenOf.h"
#include "client/screens/stacked/StackedLobby.h"
#include "client/screens/tabbed/TabbedLobby.h"
#include "client/screens/TileLobby.h"
#include "records/Brand.h"
#include "records/catalogue.h"
#include "records/skins/BrandSkins.h"

namespace {

std::unique_ptr<Screen> screenOf(const boards::BoardSpec& spec) { return std::make_unique<boards::BoardGame>(spec); }
std::unique_ptr<Screen> screenOf(const tables::TableSpec& spec) { return std::make_unique<tables::BetTable>(spec); }
std::unique_ptr<Screen> screenOf(const banker::BankerSpec& spec) { return std::make_unique<banker::BankerTable>(spec); }
std::unique_ptr<Screen> screenOf(const poker::PokerSpec& spec) { return std::make_unique<poker::Poker>(spec); }

}  // namespace

bool knownScreen(std::string_view id) {
    const Brand& brand = Enviroment::brand();
    // `makeScreen` doesn't report an unknown id but builds the lobby for it, so an id of doubtful
    // origin has to pass this test first.
    return findGame(id) || id == brand.loginId || id == brand.lobbyId;
}

std::unique_ptr<Screen> makeScreen(std::string_view id) {
    // The lambda is compiled for each type of spec it is called with, so a new type needs a
    // `screenOf` that accepts it, or the build fails.
    if (const GameRecord* game = findGame(id)) return game->visit([](const auto& spec) { return screenOf(spec); });
    const Brand& brand = Enviroment::brand();
    const BrandSkins& skins = *brand.skins;
    if (id == brand.loginId) return std::make_unique<Login>(*skins.login);
    // The first lobby skin that is set wins. The tile lobby comes last and is used without a test,
    // so a brand with none of the other three must set `tileLobby`.
    if (skins.roomLobby) return std::make_unique<RoomLobby>(*skins.roomLobby);
    if (skins.stackedLobby) return std::make_unique<StackedLobby>(*skins.stackedLobby);
    if (skins.tabbedLobby) return std::make_unique<TabbedLobby>(*skins.tabbedLobby);
    return std::make_unique<TileLobby>(*skins.tileLobby);
}
