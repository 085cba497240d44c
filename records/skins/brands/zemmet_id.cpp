// Players of this brand can change their nickname and their password in the lobby's settings.
#include "records/Brand.h"
#include "records/skins/stacked.h"

// The added rows need the greater height: the rename field ends at 92 + 54 = 146 and the password
// entry at 348 + 70 = 418, just ahead of the log-out button at 436.
constexpr SettingsSkin zemmetSettings = copyWith(stacked::sliderSettings, [](auto& s) {
    s.sizeInLobby.height = 540;
    s.rename = std::optional{RenameSkin{.at = {62, 92, 390, 54}, .save = stacked::tablePicker.reconnect}};
    s.effects = stacked::volume("soundeffect", 148);
    s.music = stacked::volume("backgroundmusic", 228);
    s.changePassword = stacked::worded("resetpw", {82, 348, 350, 70});
    s.logOut.at.y = 436;
    s.comparesPasswords = false;
});

constexpr LoginSkin loginzemmetScreen = stacked::indonesianLogin;

constexpr StackedSkin lobbyzemmetScreen = copyWith(stacked::walletLobby, [](auto& s) {
    s.games.spinner.x = 470;
    // The lobby holds this skin by address, and the Collector in pictures.cpp follows that pointer
    // to list the pictures of the settings.
    s.settingsPopUp = &zemmetSettings;
});

BrandSkins zemmet_idSkins() { return stacked::stackedBrandSkins(loginzemmetScreen, lobbyzemmetScreen); }

extern const Brand zemmet_idBrand{
    .name = "zemmet", .loginSuffix = "ZEMMET", .stagingLoginSuffix = "ZEMMET",
    .loginId = "login_zemmet", .lobbyId = "lobby_zemmet", .logoFolder = "zemmet", .lang = "id", .endpoints = 8,
    .wallets = true};
