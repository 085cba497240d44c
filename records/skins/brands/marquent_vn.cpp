#include "records/skins/stacked.h"

constexpr LoginSkin   loginMarquentScreen = stacked::panelLogin;
constexpr StackedSkin lobbyMarquentScreen = stacked::walletLobby;

BrandSkins marquent_vnSkins() { return stacked::sister(loginMarquentScreen, lobbyMarquentScreen); }
