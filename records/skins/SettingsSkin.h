// The settings pop-up, in its own units: two volumes and, in the lobby, password and logout.
#pragma once

#include <optional>
#include <span>

#include "records/skins/Picture.h"

struct VolumeRow {
    Caption caption = {};
    Area    bar = {};  // the knob runs along its middle
};

struct VolumeSlider {
    Picture filled = {};  // the bar on the knob's left
    double  step = 0;
};

inline constexpr int longestNickname = 12;

struct RenameSkin {
    Area    at = {};
    Picture save = {};
    Picture edit = {};        // without it, `save` and `edit` are the theme's buttons
    Picture field = {};       // seen only while he edits; none: the theme's, always
    bool    chinese = false;  // Chinese characters are allowed, too; each counts as three letters
};

struct SettingsSkin {
    Extent                  inLobby = {}, inGame = {};
    std::span<const Placed> ornaments = {};
    Caption                 title = {}, name = {};  // the player's name, where it has a place
    Picture                 bar = {}, knob = {};  // none: no volumes
    VolumeRow               music = {}, effects = {};
    double                  silentX = 0, travel = 350;  // the knob's middle when silent, and its way to full volume

    std::optional<VolumeSlider> slider = {};  // instead of the free knob

    TouchPictures             close = {}, changePassword = {}, logOut = {};
    std::optional<RenameSkin> rename = {};
    bool                      comparesPasswords = true;  // the new one and its repetition; otherwise the server does
};
