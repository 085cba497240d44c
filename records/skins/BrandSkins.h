// Everything that a brand shows in its own way.
#pragma once

#include "records/skins/ChooserSkin.h"
#include "records/skins/HeaderSkin.h"
#include "records/skins/LoginSkin.h"
#include "records/skins/PopUpSkin.h"
#include "records/skins/SettingsSkin.h"
#include "records/skins/TabbedSkin.h"
#include "records/skins/ThemeSkin.h"
#include "records/skins/TileLobbySkin.h"
#include "records/skins/WaitSkin.h"
#include "records/skins/WalletSkin.h"
#include "records/skins/promotions.h"
#include "records/skins/StackedSkin.h"
#include "records/skins/RoomLobbySkin.h"
#include "records/skins/AccountSkins.h"

struct BrandSkins {
    const ThemeSkin*     theme = nullptr;
    const LoginSkin*     login = nullptr;
    const TileLobbySkin* tileLobby = nullptr;  // a brand has one of these four lobbies
    const StackedSkin*   stackedLobby = nullptr;
    const TabbedSkin*    tabbedLobby = nullptr;
    const RoomLobbySkin* roomLobby = nullptr;
    const ChooserSkin*   chooser = nullptr;
    const HeaderSkin*    header = nullptr;
    const WaitSkin*      wait = nullptr;
    const SettingsSkin*  settings = nullptr;  // the usual ones; lobby and header may name others
    const SettingsPageSkin* settingsPage = nullptr;  // or one of these two, instead of `settings`
    const ProfileSettingsSkin* profileSettings = nullptr;
    const PopUpSkin*     popUp = nullptr;
    const WalletSkin *   wallet = nullptr, *liveWallet = nullptr;

    std::span<const Promotion> promotions = {};

    // Of its lobby, whichever kind that is; null or empty where it has none.
    const LobbyCalls*      calls() const;
    const TablePickerSkin* tablePicker() const;
    Extent                 bannerSize() const;
    std::string_view       fourD() const;  // the lottery's screen
};

// themes.cpp
extern const ThemeSkin ExtendedCorvalithTheme, lunvarTheme, trennicTheme, Orlent_Theme;
extern const ThemeSkin lunvarCN_Theme, CrestelTheme;
extern const ThemeSkin Selkirt_Theme, Mirrane_New_Theme, Calvresh_Theme;

// From the brand's file in `brands/`, which defines `BrandSkins <id>Skins()`. Null for a brand without one.
const BrandSkins* skinsOf(std::string_view id);
