// The words in which skins speak of pictures and places, in units of the 960 x 640 stage.
//
// None of them is an engine type, so that the pack builder draws from the same records that the screens are laid
// out by. Every field has a default: a record names only what it needs.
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

// Which asset manager holds a picture: the default media are always there, the others while their pack is loaded.
enum class Media { Default, Lobby, Game, Bonus, FourD };

struct Picture {
    std::string_view key = {};  // empty: no picture
    Media            pack = Media::Default;
    Extent           size = {};   // as the pack builder draws it
    Area             slice = {};  // the part that stretches; without a height only sideways

    explicit operator bool() const { return !key.empty(); }
};

// Pictures a second.
constexpr double operator""_fps(unsigned long long rate) { return static_cast<double>(rate); }

// Pictures whose keys are the prefix and a number, shown one after another.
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
    Extent  size = {};  // where it differs from the picture's own
};

enum class Side { Left, Centre, Right };

// A text in its box, midway between top and bottom.
struct Caption {
    std::string_view key = {};  // in the language file; empty: the screen fills it
    Area             at = {};
    FontSize         size = {24};
    std::uint32_t    colour = 0xffffff;
    Side             side = Side::Left;
    std::string_view font = {};         // empty: that of the player's language
    bool             outlined = false;  // dark, to be read on any ground
};

// A button that is its pictures, or the theme's plain one.
struct TouchPictures {
    Picture          up = {};
    std::string_view down = {};  // the key of its pressed twin; empty: none
    Spot             at = {};
    double           scale = 1;
    bool             mirrored = false;
    Extent           themed = {};  // the size of the theme's button; then `up` is its icon
    std::string_view label = {};   // of the theme's button, in the language file
    double           pressedScale = 1;
    std::string_view style = {};   // of the theme's button; empty: the plain one
    bool             endsAnywhere = true;  // of pictures: a touch counts even if it ends beside it

    explicit operator bool() const { return up || themed.width > 0; }
};

// A copy of a record with something changed: like(tolvaneLobby, [](auto& s) { s.fourD = "4d"; }).
template <class Record, class Change>
constexpr Record like(Record record, Change change) {
    change(record);
    return record;
}
