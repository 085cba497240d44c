// The looks of controls, by kind and name of style. The style without a name is for all controls whose style the theme
// doesn't know.
#pragma once

#include <optional>
#include <span>

#include "records/skins/Picture.h"

struct TextLook {
    FontSize         size = {24};
    std::uint32_t    colour = 0xe5e5e5;
    std::string_view font = {};  // empty: the font of the player's language
    Side             side = Side::Centre;
    bool             outlined = false;
};

// The look of a button. Rows of lists are buttons, too.
struct ButtonStyle {
    std::string_view             name = {};
    // A picture that isn't set is the same as `up`.
    Picture                      up = {}, down = {}, hover = {}, selected = {};
    Extent                       size = {};       // a screen may set another size; empty: the picture's size
    bool                         dimmed = false;  // whether a disabled button shows `down`
    TextLook                     label = {};
    bool                         wraps = true;
    std::optional<std::uint32_t> labelColourPressed = {}, labelColourDisabled = {};
    Margins                      padding = {};
    double                       gap = 0;
    Extent                       least = {}, leastTouch = {};
    bool                         iconLeft = false;  // true: icon and label begin at the left edge
    bool                         arrow = false;     // an arrow at the right edge shows that the button opens a list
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
    Extent           size = {};  // a screen may set another size
    TextLook         text = {};
    Margins          padding = {};
};

struct PickerStyle {
    std::string_view name = {};
    Picture          background = {};  // the background of the open list
    double           padding = 0, gap = 0;
    std::string_view button = {}, row = {};    // names of the styles for the picker's button and its rows
    // True: on phones the list opens above the button. Otherwise it opens below the button, with a gap between them.
    bool             upwardsOnPhones = false;
};

// The dots that show which page is open.
struct DotsStyle {
    Picture normal = {}, selected = {};
    double  gap = 0, padding = 0;
    Extent  leastTouch = {};
};

// The look of alerts. Their frame is the one of the brand's pop-ups.
struct AlertStyle {
    Extent   frame = {}, largest = {};
    Margins  padding = {};
    double   gap = 0;
    TextLook title = {}, message = {};
    double   leastButton = 0;
};

struct ThemeSkin {
    // Another theme, which is searched for named styles that this one lacks.
    const ThemeSkin*             base = nullptr;
    std::span<const ButtonStyle> buttons = {}, rows = {};
    std::span<const InputStyle>  inputs = {};
    std::span<const PickerStyle> pickers = {};
    std::span<const LabelStyle>  labels = {};
    TextLook                     label = {};  // for labels without a style of their own
    AlertStyle                   alert = {};
    DotsStyle                    dots = {};
    Picture                      scrollThumb = {};
};

// The frame of text fields, which also lies behind the cells of some tables.
inline constexpr Picture typingFrame{"login/typingFrame", Media::Default, {299, 36}, {12, 12, 275, 12}};
