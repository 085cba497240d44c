// The frame of a lobby with a personal centre: the player above the pages, a row of buttons below them.
#pragma once

#include "records/skins/AccountSkins.h"
#include "records/skins/NoticeBar.h"

struct PersonalBarSkin {
    Placed             top = {}, bottom = {};
    ClipArt            logo = {};
    Area               logoAt = {}, avatar = {};
    Spot               nickname = {};
    Caption            version = {};
    MoneyBarSkin       balance = {};
    ClipArt            add = {};
    Spot               addAt = {};
    NoticeBar          notice = {};
    Placed             loudspeaker = {};
    ClipArt            topUp = {}, kinds = {};  // the row's first and last button
    Picture            service = {}, settings = {};
    double             rowTop = 0, rowGap = 0;
    PersonalCenterSkin centre = {};
};
