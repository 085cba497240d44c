#include "records/Brand.h"
#include "records/skins/stacked.h"

constexpr LoginSkin   loginMarquentScreen = stacked::panelLogin;
constexpr StackedSkin lobbyMarquentScreen = stacked::walletLobby;

BrandSkins marquent_vnSkins() { return stacked::stackedBrandSkins(loginMarquentScreen, lobbyMarquentScreen); }

extern const Brand marquent_vnBrand{
    .name = "marquent", .country = "Vietnam", .loginSuffix = "PELLORY", .stagingLoginSuffix = "PELLORY",
    .loginId = "login_marquent", .lobbyId = "lobby_marquent", .logoFolder = "marquent",
    .lang = "vi", .font = "vietnamFont", .pickerRow = 2, .wallets = true};
