// Its players mostly come from another application, with their session.
#include "records/skins/stacked.h"

constexpr LoginSkin loginostraneScreen = like(stacked::panelLogin, [](auto& s) {
    s.autoLogin = false;
    s.launch = Launch::AfterScheme;
});

constexpr StackedSkin lobbyostraneScreen = like(stacked::walletLobby, [](auto& s) { s.bar.topUp = {}; });

BrandSkins ostraneSkins() {
    BrandSkins skins = stacked::sister(loginostraneScreen, lobbyostraneScreen);
    skins.settings = &stacked::sliderSettings;
    return skins;
}
