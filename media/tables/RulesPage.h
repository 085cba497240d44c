// A page of the rules of a table: a board with a title lies over the darkened table. The class also draws the things
// that many pages show.
#pragma once

#include "media/paint/Texts.h"
#include "media/tables/TableArt.h"

namespace art {

// Texts that the rules of many tables contain.
namespace tableWords {
extern const Texts howTitle, chooseChip, touchField, clear, rebet, limit, winComesBack;
}

class RulesPage {
public:
    // `table` draws the table in stage coordinates.
    RulesPage(cairo_t* c, const TableLook& look, Drawing table, std::string_view language, const Texts& title);

    // Breaks the text into lines no wider than `room`, and returns the height of the next line. `number` replaces the
    // sign `#`.
    double text(const Texts& words, Point at, double room, double size = 25, double anchor = .5, int number = 0) const;
    // Draws the number in a disc, and the words beside it.
    void step(int number, const Texts& words, double y, double size = 25) const;
    void odds(const std::string& pays, Point at, double size = 32, double anchor = 0) const;

    // Draws a part of the table as large as it fits into `room`, with chips A, B, C and so on. `chips` are the places
    // of these chips on the stage.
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
