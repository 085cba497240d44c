// The types by which records describe pictures and places, in units of the 960 x 640 stage.
//
// These types don't depend on the engine, so that the client and the pack builder can use the same records. Every field
// has a default value, so a record sets only the fields that it needs.
#pragma once

#include <cstdint>
#include <string_view>

#include "records/Languages.h"

struct Spot {
    double x = 0, y = 0;
};

struct Extent {
    double width = 0, height = 0;
};

struct Area {
    double x = 0, y = 0, width = 0, height = 0;
};

struct Margins {
    double top = 0, right = 0, bottom = 0, left = 0;
};

// The asset manager that holds a picture. The default media are always loaded, the others only while their pack is.
enum class Media { Default, Lobby, Game, Bonus, FourD };

struct Picture {
    std::string_view key = {};  // empty: no picture
    Media            pack = Media::Default;
    Extent           size = {};   // the size in which the pack builder draws the picture
    Area             slice = {};  // the part that stretches; without a height, it stretches only sideways

    explicit operator bool() const { return !key.empty(); }
};

// The unit of a clip's rate: pictures per second.
constexpr double operator""_fps(unsigned long long rate) { return static_cast<double>(rate); }

// A clip. The keys of its pictures are the prefix and a number.
struct ClipArt {
    std::string_view prefix = {};
    Media            pack = Media::Default;
    double           rate = 12_fps;
    Extent           size = {};

    explicit operator bool() const { return !prefix.empty(); }
};

struct Placed {
    Picture picture = {};
    Spot    at = {};
    Extent  size = {};  // set only if it differs from the picture's own size
};

enum class Side { Left, Centre, Right };

// A text in a box. It stands in the middle between top and bottom.
struct Caption {
    std::string_view key = {};  // a key of the language file; empty: the screen sets the text
    Area             at = {};
    FontSize         size = {24};
    std::uint32_t    colour = 0xffffff;
    Side             side = Side::Left;
    std::string_view font = {};         // empty: the font of the player's language
    bool             outlined = false;  // has a dark outline, so that the text is readable on any background
};

// A button, which either consists of its own pictures or is the theme's plain button.
struct TouchPictures {
    Picture          up = {};
    std::string_view down = {};  // the key of the pressed picture; empty: there is none
    Spot             at = {};
    double           scale = 1;
    bool             mirrored = false;
    Extent           themed = {};  // set for the theme's button: its size; `up` is then the button's icon
    std::string_view label = {};   // the words on the theme's button, as a key of the language file
    double           pressedScale = 1;
    std::string_view style = {};   // the style of the theme's button; empty: the plain button
    // For buttons of pictures: whether a touch counts if it ends beside the button.
    bool             mayEndOutside = true;

    explicit operator bool() const { return up || themed.width > 0; }
};

// Returns a copy of a record with some fields changed: copyWith(lobbytolvaneScreen, [](auto& s) { s.fourD = "4d"; }).
template <class Record, class Change>
constexpr Record copyWith(Record record, Change change) {
    change(record);
    return record;
}
