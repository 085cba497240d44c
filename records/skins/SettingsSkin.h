// The pop-up for settings: two volumes and, in the lobby, password and logout. Places are counted from the pop-up's
// corner.
#pragma once

#include <optional>
#include <span>

#include "records/skins/Picture.h"

struct VolumeRow {
    Caption caption = {};
    Area    bar = {};  // the knob moves along the bar's middle
};

struct VolumeSlider {
    Picture filled = {};  // the part of the bar to the left of the knob
    double  step = 0;
};

inline constexpr int longestNickname = 12;

struct RenameSkin {
    Area    at = {};
    Picture save = {};
    // None: the buttons EDIT and SAVE come from the theme, and `save` is only the background of SAVE.
    Picture edit = {};
    // The frame of the text field, shown only while the player edits the name; none: the theme's field, which is always
    // shown.
    Picture field = {};
    bool    chinese = false;  // true: Chinese characters are allowed, and each counts as three letters
};

struct SettingsSkin {
    Extent                  sizeInLobby = {}, sizeInGame = {};
    std::span<const Placed> ornaments = {};
    Caption                 title = {}, name = {};  // `name` shows the player's name; without a place it isn't shown
    Picture                 bar = {}, knob = {};  // none: the pop-up has no volumes
    VolumeRow               music = {}, effects = {};
    // The knob's middle when the sound is off, and the distance from there to full volume.
    double                  silentX = 0, travel = 350;

    std::optional<VolumeSlider> slider = {};  // set for a slider that moves in steps; otherwise the knob moves freely

    TouchPictures             close = {}, changePassword = {}, logOut = {};
    std::optional<RenameSkin> rename = {};
    // Whether the client compares the new password with its repetition; otherwise the server does.
    bool                      comparesPasswords = true;
};
