// The bars of a lobby in which players have pages with their personal data: the player's name and portrait above the
// pages, and a row of buttons below them.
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
    ClipArt            topUp = {}, kinds = {};  // the first and the last button of the row
    Picture            service = {}, settings = {};
    double             rowTop = 0, rowGap = 0;
    PersonalCenterSkin centre = {};
};
