// The bar at the top of every game: balance, number of players, notice and three buttons.
#pragma once

#include <optional>
#include <span>

#include "records/skins/NoticeBar.h"
#include "records/skins/SettingsSkin.h"

struct HeaderSkin {
    Picture                 bar = {};
    std::span<const Placed> ornaments = {};  // frames and separators, drawn over the bar and behind the texts
    // The coin beside the balance. Without a picture, the coin of the wallet in use is shown.
    Placed                  coin = {};
    Caption                 balance = {};
    std::optional<Caption>  players = {};       // the number of players: green while it grows, otherwise red
    // The frame around this number. It is at least as wide as its picture, and the notice gets the width that is left.
    Placed                  playersFrame = {};
    Placed                  playersIcon = {};
    NoticeBar               notice = {};
    TouchPictures           back = {}, info = {}, settings = {};
    // The server sends a negative number to hide how many players there are.
    bool                    hidesNegativePlayers = true;
    // The settings that the header's button opens; null: the brand's usual settings.
    const SettingsSkin*     settingsPopUp = nullptr;
};

// Parts that the headers of many brands share.
inline constexpr Picture headerFrame{"topheader/coinFrame", Media::Lobby, {220, 52}, {20, 20, 180, 12}};
inline constexpr Placed  balanceFrame[] = {{headerFrame, {42, 5}, {250, 60}}};
