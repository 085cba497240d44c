// The look of a brand: its scenery (its "place"), its figures ("heroes"), colours, metal and letters. All of the
// brand's pictures are drawn from these.
#pragma once

#include "media/paint/Figure.h"
#include "media/paint/Typeface.h"

#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace art {

// The screens for which a brand's scenery is drawn. Each has a picture of its own.
enum class Scene {
    login,    // the whole scenery, with few details in the middle
    loading,  // the whole scenery, with light behind the brand's logo
    lobby,    // as bright as `login`; figures stand at the edges, where tiles leave room
    home,     // the whole scenery, behind buttons that leave its middle free
};

// A small piece of metalwork for the corners of frames, drawn as for the upper left corner. Its parts lie within 18
// units of 0,0.
struct OrnamentPart {
    Matter of;
    Shape shape;
    Paint paint = white;
};
using Ornament = std::vector<OrnamentPart>;

class Word;

// A brand's logo (its "word mark"): the name in metal letters, and small pictures ("devices") that are added to them.
struct MarkLook {
    std::string text;
    std::string replaced = {};  // letters that aren't drawn, since a device takes their place
    void (*behind)(Figure&, const Word&) = nullptr;
    void (*before)(Figure&, const Word&) = nullptr;
    double lean = 0;   // how far letters lean to the right for each unit up
    double right = 0;  // how far the name is moved to the right, to make room for a device
    const Tones& face = metal::gold;
    Colour side = 0x7a3a06;
    double track = 2;  // space between letters
    double narrower = 0;  // how much narrower the name is, to leave room at both ends
};

// The figure that plays in the pictures of a brand's categories of games, and the material and colour of the machines
// there.
struct Host {
    void (*hero)(Figure&) = nullptr;  // a function of heroes/heroes.h
    Matter shell = matter::lacquer(9);
    Hue colour{0xf83a50, 0xd01434, 0x7a0824};
};

Drawing behindLogin(void (*place)(Layer&, Scene));

struct BrandLook {
    std::string id;
    std::uint32_t ground, accent, panel;
    void (*place)(Layer& picture, Scene scene);  // draws the brand's scenery on 960 x 640 units
    Ornament ornament;
    MarkLook mark;
    Typeface face = typeface::history;  // for the logo and for titles
    const Tones& metal = metal::gold;
    Host host = {};
    std::optional<Hue> panels = {};  // the colours of panels; empty: glass in the brand's colours
    void (*footer)(cairo_t* c, Size bar) = nullptr;  // if set, covers the glass of a tabbed lobby's lower bar
    Drawing login = behindLogin(place);  // the scenery behind the login, for pictures that show a part of it

    Hue panelHue() const;         // for panels and bars
    Hue ribbonHue() const;        // for titles and plates
    Hue fieldHue() const;         // for sunken fields
    Colour panelTint() const;     // the colour that panels are tinted with
    Hue buttonHue() const;        // the accent, but dark enough for white words
    Colour secondColour() const;  // for braids and light: the host's colour, or else that of buttons
};

// Each file in brands/ has a function `BrandLook look()`, in a namespace of the file's name.
const BrandLook& brandLook(std::string_view id);

}  // namespace art
