// What the art needs to know of a brand.
#pragma once

#include "media/paint/Figure.h"
#include "media/paint/Typeface.h"

#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace art {

// A brand's background, drawn three times.
enum class Scene {
    login,    // the whole place, quiet in the middle
    loading,  // the same, the light behind the mark
    lobby,    // as bright; its hero stands where tiles leave room, at the edges
    home,     // the whole place, between buttons that leave its middle free
};

// A small piece of metalwork for the corners of frames: its parts lie within 18 units of 0,0, as seen in the upper
// left corner.
struct OrnamentPart {
    Matter of;
    Shape shape;
    Paint paint = white;
};
using Ornament = std::vector<OrnamentPart>;

class Word;

// Its name in metal, and what that adds to the letters.
struct MarkLook {
    std::string text;
    std::string gone = {};  // letters whose place a device takes
    void (*behind)(Figure&, const Word&) = nullptr;
    void (*before)(Figure&, const Word&) = nullptr;
    double lean = 0;   // sideways for each unit up
    double right = 0;  // moved to the right, to make room
    const Tones& face = metal::gold;
    Colour side = 0x7a3a06;
    double track = 2;  // between its letters
    double narrower = 0;  // leaves room at both ends
};

// Who plays there, and what the machines are made of.
struct Host {
    void (*hero)(Figure&) = nullptr;  // one of heroes/heroes.h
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
    Typeface face = typeface::history;  // of its word mark and its titles
    const Tones& metal = metal::gold;
    Host host = {};
    std::optional<Hue> panels = {};  // where they aren't of glass in its colours
    void (*footer)(cairo_t* c, Size bar) = nullptr;  // what covers the glass of a tabbed lobby's lower bar
    Drawing login = behindLogin(place);  // its place for all that show a piece of it

    Hue glass() const;   // panels and bars
    Hue ribbon() const;  // titles and plates
    Hue well() const;    // sunken fields
    Colour tint() const;  // what panels are tinted with
    Hue button() const;  // in the accent, dark enough for white words
    Colour second() const;  // of braids and light: its host's, or else its buttons'
};

// Each file in brands/ has a `BrandLook look()`, in a namespace of its name.
const BrandLook& brandLook(std::string_view id);

}  // namespace art
