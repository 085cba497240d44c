// The looks of all screens of a brand.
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
    const ThemeSkin*           theme = nullptr;
    const LoginSkin*           login = nullptr;
    const TileLobbySkin*       tileLobby = nullptr;  // exactly one of these four lobbies is set
    const StackedSkin*         stackedLobby = nullptr;
    const TabbedSkin*          tabbedLobby = nullptr;
    const RoomLobbySkin*       roomLobby = nullptr;
    const ChooserSkin*         chooser = nullptr;
    const HeaderSkin*          header = nullptr;
    const WaitSkin*            wait = nullptr;
    const SettingsSkin*        settings = nullptr;  // the usual settings; lobby and header may have others
    // Brands without `settings` have either a page or a window with a profile.
    const SettingsPageSkin*    settingsPage = nullptr;
    const ProfileSettingsSkin* profileSettings = nullptr;
    const PopUpSkin*           popUp = nullptr;
    const WalletSkin           *wallet = nullptr, *liveWallet = nullptr;

    std::span<const Promotion> promotions = {};

    // These functions read the brand's lobby, whatever its kind is. They return null or an empty value if the lobby
    // lacks the part.
    const LobbyRequests*   lobbyRequests() const;
    const TablePickerSkin* tablePicker() const;
    Extent                 bannerSize() const;
    std::string_view       fourD() const;  // the id of the lottery's screen
};

// Defined in themes.cpp:
extern const ThemeSkin ExtendedCorvalithTheme, lunvarTheme, trennicTheme, Orlent_Theme;
extern const ThemeSkin lunvarCN_Theme, CrestelTheme;
extern const ThemeSkin Selkirt_Theme, Mirrane_New_Theme, Calvresh_Theme;

// Each brand's file in `brands/` defines `BrandSkins <id>Skins()`. Null if there is no such brand.
const BrandSkins* skinsOf(std::string_view id);
