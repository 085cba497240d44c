// The bar across the top of every game: balance, players, notice and three buttons.
#pragma once

#include <optional>
#include <span>

#include "records/skins/NoticeBar.h"
#include "records/skins/SettingsSkin.h"

struct HeaderSkin {
    Picture                 bar = {};
    std::span<const Placed> ornaments = {};  // frames and separators: above the bar, below the texts
    Placed                  coin = {};       // beside the balance; without a picture, that of the wallet in use
    Caption                 balance = {};
    std::optional<Caption>  players = {};       // green while they grow, else red
    Placed                  playersFrame = {};  // at least as wide as its picture; the notice takes the rest
    Placed                  playersIcon = {};
    NoticeBar               notice = {};
    TouchPictures           back = {}, info = {}, settings = {};
    bool                    hidesNegativePlayers = true;  // that is how the server hides their number
    const SettingsSkin*     opens = nullptr;              // none: the brand's
};

// Of the headers that tile lobbies and stacked pages have alike.
inline constexpr Picture headerFrame{"topheader/coinFrame", Media::Lobby, {220, 52}, {20, 20, 180, 12}};
inline constexpr Placed  balanceFrame[] = {{headerFrame, {42, 5}, {250, 60}}};
