// Everything that a brand shows in its own way.
#pragma once

#include "client/parameters/skins/ChooserSkin.h"
#include "client/parameters/skins/HeaderSkin.h"
#include "client/parameters/skins/LoginSkin.h"
#include "client/parameters/skins/PopUpSkin.h"
#include "client/parameters/skins/SettingsSkin.h"
#include "client/parameters/skins/ThemeSkin.h"
#include "client/parameters/skins/TileLobbySkin.h"
#include "client/parameters/skins/WaitSkin.h"

// Each part is null until a brand's record sets it, so code that reads one must know that the
// brand has it, or test the pointer. The struct owns nothing: the skins must outlive it, and
// several brands may point to the same one.
struct BrandSkins {
    const ThemeSkin*     theme = nullptr;
    const LoginSkin*     login = nullptr;
    const TileLobbySkin* tileLobby = nullptr;
    const ChooserSkin*   chooser = nullptr;
    const HeaderSkin*    header = nullptr;
    const WaitSkin*      wait = nullptr;
    const SettingsSkin*  settings = nullptr;
    const PopUpSkin*     popUp = nullptr;
};

// themes.cpp
extern const ThemeSkin ExtendedCorvalithTheme, lunvarTheme;

// tile.cpp
extern const BrandSkins tolvaneSkins, tolvanethSkins, tolvaneidSkins, harnockSkins, morvathSkins, trennicSkins,
    corvelthSkins, ilvernSkins, pordaneSkins;
