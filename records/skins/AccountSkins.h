// The looks of the pages where players see and change their portrait, nickname, password and sound settings.
#pragma once

#include "records/skins/SettingsSkin.h"

#include <array>

// The portraits that players choose from, numbered from 1. They are round, and the frame lies on top of them.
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
    bool    sideways = true;  // true: one row; false: as many columns as fit
    double  icon = 0, gap = 0, ends = 0;
    Picture background = {};
    Picture chosen = {}, tick = {};  // mark the selected portrait
};

struct MoneyBarSkin {
    Area    at = {};
    Picture plate = {}, coin = {};
};

// A switch for music or effects.
struct SwitchSkin {
    Placed  title = {};
    Picture off = {}, on = {};
    Spot    at = {};
};

// The form for a new password. Places are counted from its corner.
struct PasswordSkin {
    struct Row {
        Placed           title = {};
        Spot             at = {};
        std::string_view prompt = {};  // a key of the language file
    };

    // The form's own window; without a picture, the form is a part of a page, and stays open after the change.
    Picture            window = {};
    Picture            field = {};
    double             textSize = 28;
    std::array<Row, 3> rows = {};  // for the current password, the new password, and its repetition
    TouchPictures      confirm = {}, close = {};
};

// Parts of the pop-ups that cover the whole stage.
struct FullPageSkin {
    Picture       background = {};
    Area          board = {};  // the area of the board, which has the brand's frame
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

// The settings as a page that fills the stage.
struct SettingsPageSkin {
    FullPageSkin  page = {};
    Picture       title = {};
    SwitchSkin    music = {}, effects = {};
    Placed        account = {};
    Area          avatar = {};
    Caption       name = {};
    TouchPictures logOut = {};
    bool          forgetsName = false;  // whether logging out also clears the player's name in the login
};

// The settings in a window that also shows the player's portrait and nickname. Places are counted from the window's
// corner.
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
