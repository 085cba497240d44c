// Players of this brand usually come from another application, which passes their session.
#include "records/Brand.h"
#include "records/skins/stacked.h"

// Only these two fields differ from the shared panel login, so later changes to
// stacked::panelLogin reach this brand as well.
constexpr LoginSkin loginostraneScreen = copyWith(stacked::panelLogin, [](auto& s) {
    s.autoLogin = false;
    s.launch = Launch::AfterScheme;
});

constexpr StackedSkin lobbyostraneScreen = copyWith(stacked::walletLobby, [](auto& s) { s.bar.topUp = {}; });

BrandSkins ostraneSkins() {
    BrandSkins skins = stacked::stackedBrandSkins(loginostraneScreen, lobbyostraneScreen);
    // Set after the builder returns, since this skin is not among its arguments; the pointer needs
    // an object that outlives the returned skins.
    skins.settings = &stacked::sliderSettings;
    return skins;
}

extern const Brand ostraneBrand{
    .name = "ostrane", .stagingLoginSuffix = "company",
    .loginId = "login_ostrane", .lobbyId = "lobby_ostrane", .logoFolder = "ostrane",
    .logoAtStart = true, .agentCodeCount = 8, .wallets = true};
