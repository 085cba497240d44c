// A page of a table's rules: a board with its title over the table in the dark, and what all such pages show.
#pragma once

#include "media/paint/Texts.h"
#include "media/tables/TableArt.h"

namespace art {

// What the rules of many tables say.
namespace tableWords {
extern const Texts howTitle, chooseChip, touchField, clear, rebet, limit, winComesBack;
}

class RulesPage {
public:
    // `table` draws the table in the stage's coordinates.
    RulesPage(cairo_t* c, const TableLook& look, Drawing table, std::string_view language, const Texts& title);

    // Wrapped to the room; returns where the next line would stand. `number` takes the place of `#`.
    double text(const Texts& words, Point at, double room, double size = 25, double anchor = .5, int number = 0) const;
    void step(int number, const Texts& words, double y, double size = 25) const;  // its words beside it, at the height of its middle
    void odds(const std::string& pays, Point at, double size = 32, double anchor = 0) const;

    // A part of the table as large as it fits, with chips A, B, C and so on at these places of the stage.
    void cloth(const Area& part, const Area& room, const std::vector<Point>& chips) const;
    void letteredChip(std::size_t which, Point at) const;

    cairo_t* const c;
    const TableLook& look;
    const std::string_view language;

private:
    void headline(const std::string& words) const;
    void disk(Point at, double radius, const std::string& words) const;

    const Drawing table;
};

}  // namespace art
