// How a login screen looks, and what it does beyond asking for name and password.
#pragma once

#include <span>

#include "records/skins/Picture.h"
#include "records/skins/styles.h"

struct PickerRow {
    const Language* language = nullptr;
    Picture         flag = {};
};

// Another application may hand over a running session: as "key=value&…", or with a scheme and "://" before that.
enum class Launch { None, Query, AfterScheme };

enum class Agency { Codes, EmptyText, LeftOut };  // what a login names as the brand's agents

enum class LiveFlag { Untouched, FromReply };  // whether the reply says if the player has live rooms

struct LoginSkin {
    Picture                    background = {}, box = {};
    ClipArt                    logo = {};
    Area                       logoAt = {}, boxAt = {}, user = {}, password = {}, button = {}, picker = {};
    std::string_view           buttonStyle = styles::GREEN_BUTTON;
    Picture ownButton = {};  // the login button's own picture, instead of a style
    bool buttonHasWords = false;  // the login button's pictures already say "login"
    std::span<const PickerRow> rows = {};  // none: no picker, and the brand's language
    Picture                    separator = {};  // below every row but the last of several
    bool                       logoOverBox = false;

    bool     autoLogin = true, prefillUser = true;  // with what the last login left
    bool     nickname = false;                      // the lobby shows the nickname, not the login name
    bool     takesDecimal = true, keepsReply = false;
    Agency   agency = Agency::Codes;
    LiveFlag live = LiveFlag::Untouched;
    Launch   launch = Launch::None;
};
