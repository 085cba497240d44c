// The look of a login screen, and how the brand's login works.
#pragma once

#include <span>

#include "records/skins/Picture.h"
#include "records/skins/styles.h"

struct PickerRow {
    const Language* language = nullptr;
    Picture         flag = {};
};

// How another application may pass a running session to the client: as "key=value&…", or as the same text after a
// scheme and "://".
enum class Launch { None, Query, AfterScheme };

// What a login sends as the field "agency": all of the brand's agent codes, or an empty text. `LeftOut`: the request
// has no such field.
enum class Agency { Codes, EmptyText, LeftOut };

enum class LiveFlag { Untouched, FromReply };  // whether the login's reply decides if the player has live rooms

struct LoginSkin {
    Picture                    background = {}, box = {};
    ClipArt                    logo = {};
    Area                       logoAt = {}, boxAt = {}, user = {}, password = {}, button = {}, picker = {};
    std::string_view           buttonStyle = styles::GREEN_BUTTON;
    Picture                    ownButton = {};  // the login button's own picture; none: the button's style has one
    bool                       buttonHasWords = false;  // whether the login button's pictures contain the word "login"
    std::span<const PickerRow> rows = {};  // empty: the login has no language picker, and uses the brand's language
    // A line below each language in the picker except the last. If the brand has only one language, it has a line, too.
    Picture                    separator = {};
    bool                       logoOverBox = false;

    // `autoLogin` repeats the last login; `prefillUser` fills in its user name.
    bool     autoLogin = true, prefillUser = true;
    // True: the lobby shows the player's nickname; false: the login name.
    bool     nickname = false;
    bool     takesDecimal = true, keepsReply = false;
    Agency   agency = Agency::Codes;
    LiveFlag live = LiveFlag::Untouched;
    Launch   launch = Launch::None;
};
