// The same lobby as the brand Mirrane has, but its middle tab shows Quendra's logo instead of opening the live rooms.
#include "records/Brand.h"
#include "records/skins/tabbed.h"

BrandSkins quendraSkins() {
    using namespace tabbed;
    BrandSkins skins = mirraneSkins();
    static const LoginSkin  loginquendraScreen = copyWith(*skins.login, [](auto& s) { s.logoAt = logoAt(50); });
    static const WaitSkin   waiting = copyWith(*skins.wait, [](auto& s) { s.logoAt.y += 30; });
    static const TabbedSkin lobbyquendraScreen = copyWith(*skins.tabbedLobby, [](auto& s) {
        constexpr double height = 85;
        s.nav.liveTabWorks = false;
        s.logo = logo(7);
        s.logoAt = logoAt(stage.height - height / 2.5 - height / 2, 240);
    });
    skins.login = &loginquendraScreen;
    skins.wait = &waiting;
    skins.tabbedLobby = &lobbyquendraScreen;
    skins.liveWallet = nullptr;
    return skins;
}

extern const Brand quendraBrand{
    .name = "quendra",
    .loginId = "login_quendra", .lobbyId = "lobby_quendra", .logoFolder = "quendra",
    .lang = "vi", .font = "vietnamFont", .pickerRow = 2, .endpoints = 8};
