#include "media/packs/fontPage.h"

#include "media/packs/Sheet.h"

#include <cmath>
#include <sstream>

namespace {

constexpr std::string_view letters = "0123456789.,-+x$% ";
constexpr double edge = 6;  // room for outlines and shadows above and below, in units

struct Glyph {
    std::string letter;
    double x, width, offset, advance;
};

std::string element(const char* name, std::initializer_list<std::pair<const char*, double>> attributes) {
    std::ostringstream text;
    text << "<" << name;
    for (const auto& [key, value] : attributes) text << " " << key << "=\"" << value << "\"";
    text << "/>\n";
    return text.str();
}

}  // namespace

FontPage fontPage(const std::string& name, const art::PaintedFont& painted, double scale) {
    std::vector<Glyph> glyphs;
    // Space at a letter's sides: a shadow that is cut off would show as a line.
    const double side = std::ceil(edge + painted.font.size * .05);
    double wide = 0;
    for (const char letter : letters) {
        const std::string text(1, letter);
        const art::Area ink = inkOf(text, painted.font);
        glyphs.push_back({text, wide, std::ceil(ink.w + 2 * side), ink.x - side, advanceOf(text, painted.font)});
        wide += glyphs.back().width;
    }
    // There is as much space above the digits as commas need below them, so that digits stand in the middle of their
    // line.
    const double capitals = art::inkOf("H", painted.font).h, room = capitals * 0.2 + edge;
    const double base = capitals + room, high = base + room;

    Sheet page({wide, high}, scale);
    std::string chars;
    for (const auto& [letter, x, width, offset, advance] : glyphs) {
        if (letter != " ") painted.draw(page.context(), letter, {x + side, high / 2});
        chars += element("char", {{"id", letter[0]},
                                  {"x", x * scale},
                                  {"y", 0},
                                  {"width", width * scale},
                                  {"height", high * scale},
                                  {"xoffset", offset * scale},
                                  {"yoffset", 0},
                                  {"xadvance", advance * scale}});
    }
    page.develop();
    return {page.webp(), "<font>\n" + element("info", {{"size", painted.font.size * scale}}) +
                             element("common", {{"lineHeight", high * scale}, {"base", base * scale}}) +
                             "<pages><page id=\"0\" file=\"" + name + ".webp\"/></pages>\n<chars>\n" + chars +
                             "</chars>\n</font>\n"};
}
