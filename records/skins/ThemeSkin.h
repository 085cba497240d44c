// How controls look, by kind and style name. A style without a name serves controls whose names have none.
#pragma once

#include <optional>
#include <span>

#include "records/skins/Picture.h"

struct TextLook {
    FontSize         size = {24};
    std::uint32_t    colour = 0xe5e5e5;
    std::string_view font = {};  // empty: that of the player's language
    Side             side = Side::Centre;
    bool             outlined = false;
};

// The look of a button, or of a list's row, which is a button, too.
struct ButtonStyle {
    std::string_view             name = {};
    Picture                      up = {}, down = {}, hover = {}, selected = {};  // missing: up
    Extent                       size = {};       // unless the screen sets one; none: its picture's
    bool                         dimmed = false;  // while disabled it shows `down`
    TextLook                     label = {};
    bool                         wraps = true;
    std::optional<std::uint32_t> labelDown = {}, labelDisabled = {};
    Margins                      padding = {};
    double                       gap = 0;
    Extent                       least = {}, leastTouch = {};
    bool                         iconLeft = false;  // icon and label begin at the left edge
    bool                         arrow = false;     // at the right edge: it opens a list
    double                       pressedScale = 1;
};

struct InputStyle {
    std::string_view name = {};
    Picture          up = {}, focused = {};
    TextLook         text = {}, prompt = {};
    Margins          padding = {};
    Extent           least = {}, leastTouch = {};
    bool             masked = false;
};

struct LabelStyle {
    std::string_view name = {};
    Picture          background = {};
    Extent           size = {};  // unless the screen sets one
    TextLook         text = {};
    Margins          padding = {};
};

struct PickerStyle {
    std::string_view name = {};
    Picture          background = {};  // of the open list
    double           padding = 0, gap = 0;
    std::string_view button = {}, row = {};    // their styles
    bool             upwardsOnPhones = false;  // on phones the list opens upwards; otherwise it is a callout
};

// The dots of a page indicator.
struct DotsStyle {
    Picture normal = {}, selected = {};
    double  gap = 0, padding = 0;
    Extent  leastTouch = {};
};

// Its frame is the brand's pop-up frame.
struct AlertStyle {
    Extent   frame = {}, largest = {};
    Margins  padding = {};
    double   gap = 0;
    TextLook title = {}, message = {};
    double   leastButton = 0;
};

struct ThemeSkin {
    const ThemeSkin*             base = nullptr;  // has the named styles that this one lacks
    std::span<const ButtonStyle> buttons = {}, rows = {};
    std::span<const InputStyle>  inputs = {};
    std::span<const PickerStyle> pickers = {};
    std::span<const LabelStyle>  labels = {};
    TextLook                     label = {};  // of labels without a style
    AlertStyle                   alert = {};
    DotsStyle                    dots = {};
    Picture                      scrollThumb = {};
};

// Behind what is typed, and behind the cells of some tables.
inline constexpr Picture typingFrame{"login/typingFrame", Media::Default, {299, 36}, {12, 12, 275, 12}};
