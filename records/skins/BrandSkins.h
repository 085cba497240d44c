// Everything that a brand shows in its own way.
#pragma once

#include "records/skins/ChooserSkin.h"
#include "records/skins/HeaderSkin.h"
#include "records/skins/LoginSkin.h"
#include "records/skins/PopUpSkin.h"
#include "records/skins/SettingsSkin.h"
#include "records/skins/ThemeSkin.h"
#include "records/skins/TileLobbySkin.h"
#include "records/skins/WaitSkin.h"
#include "records/skins/WalletSkin.h"
#include "records/skins/promotions.h"

struct BrandSkins {
    const ThemeSkin*     theme = nullptr;
    const LoginSkin*     login = nullptr;
    const TileLobbySkin* tileLobby = nullptr;
    const ChooserSkin*   chooser = nullptr;
    const HeaderSkin*    header = nullptr;
    const WaitSkin*      wait = nullptr;
    const SettingsSkin*  settings = nullptr;
    const PopUpSkin*     popUp = nullptr;
    const WalletSkin *   wallet = nullptr, *liveWallet = nullptr;

    std::span<const Promotion> promotions = {};
};

// themes.cpp
extern const ThemeSkin ExtendedCorvalithTheme, lunvarTheme, trennicTheme, Orlent_Theme;

// tile.cpp
extern const BrandSkins tolvaneSkins, tolvanethSkins, tolvaneidSkins, harnockSkins, morvathSkins, trennicSkins,
    corvelthSkins, ilvernSkins, pordaneSkins;
