// Where a player sees and changes his own things: portrait, nickname, password and sound.
#pragma once

#include "records/skins/SettingsSkin.h"

#include <array>

// The portraits that players choose from, numbered from 1. They are round, and lie beneath the frame.
inline constexpr Extent  portraitSize{116, 116};
inline constexpr Picture portraitFrame{"userSetting/profile_Bg", Media::Lobby, {140, 140}};
inline constexpr Picture portraits[] = {
    {"userSetting/profilePic01", Media::Lobby, portraitSize}, {"userSetting/profilePic02", Media::Lobby, portraitSize},
    {"userSetting/profilePic03", Media::Lobby, portraitSize}, {"userSetting/profilePic04", Media::Lobby, portraitSize},
    {"userSetting/profilePic05", Media::Lobby, portraitSize}, {"userSetting/profilePic06", Media::Lobby, portraitSize},
    {"userSetting/profilePic07", Media::Lobby, portraitSize}, {"userSetting/profilePic08", Media::Lobby, portraitSize},
};

struct AvatarListSkin {
    Area    at = {};
    bool    sideways = true;  // one row; otherwise as many columns as fit
    double  icon = 0, gap = 0, ends = 0;
    Picture background = {};
    Picture chosen = {}, tick = {};  // over the selected portrait
};

struct MoneyBarSkin {
    Area    at = {};
    Picture plate = {}, coin = {};
};

// A sound that is on or off.
struct SwitchSkin {
    Placed  title = {};
    Picture off = {}, on = {};
    Spot    at = {};
};

// In its own units.
struct PasswordSkin {
    struct Row {
        Placed           title = {};
        Spot             at = {};
        std::string_view prompt = {};  // in the language file
    };

    Picture            window = {};  // none: the form is part of a page, and stays after the change
    Picture            field = {};
    double             letters = 28;
    std::array<Row, 3> rows = {};  // for the current password, the new one, and the new one again
    TouchPictures      confirm = {}, close = {};
};

// What the pop-ups that fill the stage have in common.
struct FullPageSkin {
    Picture       background = {};
    Area          board = {};  // in the brand's frame
    Spot          title = {};
    TouchPictures back = {};
    MoneyBarSkin  balance = {};
};

struct PersonalCenterSkin {
    struct Tab {
        Picture title = {}, up = {}, selected = {};
        Spot    at = {};
    };

    FullPageSkin   page = {};
    Tab            personal = {}, password = {};
    Area           avatar = {}, nickname = {};
    Caption        hint = {};
    TouchPictures  edit = {}, save = {};
    AvatarListSkin avatars = {};
    PasswordSkin   form = {};
    Spot           formAt = {};
};

// Settings that fill the stage.
struct SettingsPageSkin {
    FullPageSkin  page = {};
    Picture       title = {};
    SwitchSkin    music = {}, effects = {};
    Placed        account = {};
    Area          avatar = {};
    Caption       name = {};
    TouchPictures logOut = {};
    bool          forgetsName = false;  // logging out also forgets the player's name
};

// Settings in a window that also holds the player's portrait and nickname. In its own units.
struct ProfileSettingsSkin {
    Picture        window = {};
    Area           avatar = {};
    Placed         hint = {}, nicknameTitle = {}, accountTitle = {};
    RenameSkin     rename = {};
    Caption        account = {};
    SwitchSkin     music = {}, effects = {};
    AvatarListSkin avatars = {};
    TouchPictures  close = {}, changePassword = {}, logOut = {};
    PasswordSkin   password = {};
};
