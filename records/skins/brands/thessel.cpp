/*
 * Puts the unchanged panel login and an edited wallet lobby into the stacked skins.
 */
#include "records/Brand.h"
#include "records/skins/stacked.h"

constexpr LoginSkin loginthesselScreen = stacked::panelLogin;

constexpr StackedSkin lobbythesselScreen = copyWith(stacked::walletLobby, [](auto& s) {
    s.bar.topUp = {};
    // Tied to the logo's own height, so the shift follows the shared skin: a height of 80 moves it
    // up by 10.
    s.bar.logoAt.y -= s.bar.logoAt.height / 8;
});

BrandSkins thesselSkins() { return stacked::stackedBrandSkins(loginthesselScreen, lobbythesselScreen); }

extern const Brand thesselBrand{
    .name = "thessel",
    .loginId = "login_thessel", .lobbyId = "lobby_thessel", .logoFolder = "thessel", .wallets = true};
