// The bar across the top of every game: balance, players, notice and three buttons.
#pragma once

#include <optional>
#include <span>

#include "records/skins/NoticeBar.h"

struct HeaderSkin {
    Picture                 bar = {};
    std::span<const Placed> ornaments = {};  // frames, coin, separators: above the bar, below the texts
    Caption                 balance = {};
    std::optional<Caption>  players = {};       // green while they grow, else red
    Placed                  playersFrame = {};  // hidden with them, when the server hides their number
    Placed                  playersIcon = {};
    NoticeBar               notice = {};
    TouchPictures           back = {}, info = {}, settings = {};
};
