// How a brand looks: its place, heroes, colours, metal and letters, from which all its pictures are drawn.
#pragma once

#include "media/paint/Figure.h"
#include "media/paint/Typeface.h"

#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace art {

// The uses of a brand's background. Each is a picture of its own.
enum class Scene {
    login,    // the whole place, quiet in the middle
    loading,  // the whole place, with light behind the word mark
    lobby,    // as bright as `login`; heroes stand at the edges, where tiles leave room
    home,     // the whole place, between buttons that leave its middle free
};

// A small piece of metalwork for the corners of frames. Its parts lie within 18 units of 0,0, as seen in the upper left
// corner.
struct OrnamentPart {
    Matter of;
    Shape shape;
    Paint paint = white;
};
using Ornament = std::vector<OrnamentPart>;

class Word;

// A brand's name in metal letters, and what is added to them.
struct MarkLook {
    std::string text;
    std::string gone = {};  // letters that aren't drawn: a device takes their place
    void (*behind)(Figure&, const Word&) = nullptr;
    void (*before)(Figure&, const Word&) = nullptr;
    double lean = 0;   // how far letters lean to the right for each unit up
    double right = 0;  // how far the name is moved to the right, to make room for a device
    const Tones& face = metal::gold;
    Colour side = 0x7a3a06;
    double track = 2;  // space between letters
    double narrower = 0;  // how much narrower the name is, to leave room at both ends
};

// The figure that plays at a brand's games, and the material and colour of the brand's machines.
struct Host {
    void (*hero)(Figure&) = nullptr;  // a function of heroes/heroes.h
    Matter shell = matter::lacquer(9);
    Hue colour{0xf83a50, 0xd01434, 0x7a0824};
};

Drawing behindLogin(void (*place)(Layer&, Scene));

struct BrandLook {
    std::string id;
    std::uint32_t ground, accent, panel;
    void (*place)(Layer& picture, Scene scene);  // 960 x 640
    Ornament ornament;
    MarkLook mark;
    Typeface face = typeface::history;  // for word mark and titles
    const Tones& metal = metal::gold;
    Host host = {};
    std::optional<Hue> panels = {};  // the colours of panels; empty: glass in the brand's colours
    void (*footer)(cairo_t* c, Size bar) = nullptr;  // if set, covers the glass of a tabbed lobby's lower bar
    Drawing login = behindLogin(place);  // the place behind the login, for pictures that show a piece of it

    Hue glass() const;   // for panels and bars
    Hue ribbon() const;  // for titles and plates
    Hue well() const;    // for sunken fields
    Colour tint() const;  // the colour that panels are tinted with
    Hue button() const;  // the accent, but dark enough for white words
    Colour second() const;  // for braids and light: the host's colour, or else that of buttons
};

// Each file in brands/ has a function `BrandLook look()`, in a namespace of the file's name.
const BrandLook& brandLook(std::string_view id);

}  // namespace art
