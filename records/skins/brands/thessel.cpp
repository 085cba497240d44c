#include "records/skins/stacked.h"

constexpr LoginSkin loginthesselScreen = stacked::panelLogin;

constexpr StackedSkin lobbythesselScreen = like(stacked::walletLobby, [](auto& s) {
    s.bar.topUp = {};
    s.bar.logoAt.y -= s.bar.logoAt.height / 8;
});

BrandSkins thesselSkins() { return stacked::sister(loginthesselScreen, lobbythesselScreen); }
