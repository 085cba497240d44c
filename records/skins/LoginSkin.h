// How a login screen looks, and what it does beyond asking for name and password.
#pragma once

#include <span>

#include "records/skins/Picture.h"
#include "records/skins/styles.h"

struct PickerRow {
    const Language* language = nullptr;
    Picture         flag = {};
};

// Another application may hand over a running session.
enum class Launch { None, Query };

struct LoginSkin {
    Picture                    background = {}, box = {};
    ClipArt                    logo = {};
    Area                       logoAt = {}, boxAt = {}, user = {}, password = {}, button = {}, picker = {};
    std::string_view           buttonStyle = styles::GREEN_BUTTON;
    std::span<const PickerRow> rows = {};
    Launch                     launch = Launch::None;
};
