#include "records/Brand.h"
#include "records/skins/stacked.h"

constexpr LoginSkin   marquentLogin = stacked::panelLogin;
constexpr StackedSkin marquentLobby = stacked::walletLobby;

BrandSkins marquent_vnSkins() { return stacked::stackedBrandSkins(marquentLogin, marquentLobby); }

extern const Brand marquent_vnBrand{
    .name = "marquent", .country = "Vietnam", .loginSuffix = "PELLORY", .stagingLoginSuffix = "PELLORY",
    .loginId = "login_marquent", .lobbyId = "lobby_marquent", .logoFolder = "marquent",
    .lang = "vi", .font = "vietnamFont", .pickerRow = 2, .wallets = true};
