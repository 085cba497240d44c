// What all betting tables are made of. Pictures get the names and the places that the game's record gives them, so
// that touches and pictures agree. Each family of games has its own folder, and one function here.
#pragma once

#include "media/paint/Gallery.h"
#include "media/tables/TableLook.h"
#include "records/tables/TableSpec.h"

namespace art {

// Everything that the game's pack asks for. A shared game has a pack for each `table`, counted from 0.
Gallery tableGallery(const tables::TableSpec& spec, std::size_t table);
Gallery tableGallery(const tables::TableSpec& spec, const tables::WheelSpec&, std::size_t table);
Gallery tableGallery(const tables::TableSpec& spec, const tables::CardSpec&, std::size_t table);
Gallery tableGallery(const tables::TableSpec& spec, const tables::DiceSpec&, std::size_t table);

// The look of a shared game's table, or null for a game without a look.
template <class Look>
const Look* lookAt(std::size_t table, const Look* first) {
    return first && table > 0 ? &first->otherTables.at(table - 1) : first;
}

struct TableGame {
    const tables::TableSpec& spec;
    const TableLook& look;
};

// Chips, the lower edge, the light of winning fields, the buttons of the rules and those of the bar that are
// pictures, the notices of a shared table.
void addFurniture(Gallery& gallery, const TableGame& game);
void addChips(Gallery& gallery);
void addCards(Gallery& gallery, const Hue& back);  // all faces and their back
void addGuideButtons(Gallery& gallery, const tables::GuideSpec& guide, const TableLook& look);

// Lies on a field that wins, and shines a little beyond it where the picture has room.
void goldLight(cairo_t* c, const Area& field, double corner);

// A picture that fills the stage below the header, drawn in the stage's coordinates.
using Sheetwide = std::function<void(cairo_t* c, std::string_view language)>;
void addBelowHeader(Gallery& gallery, std::string_view name, Sheetwide draw);

inline Area areaOf(const ::Area& area) { return {area.x, area.y, area.width, area.height}; }

// Where a bet takes touches (`tables::boxOf`), or where the cloth shows it (`tables::fieldOf`).
Area placeOf(const tables::TableSpec& spec, std::string_view id, ::Area (*of)(const tables::AreaRow&, std::size_t));

// The bare cloth with its motif, before it is woven; and the light that falls on it when all is printed.
void clothGround(Layer& cloth, const TableLook& look);
void lamplight(cairo_t* c);

// Draws the table's rail, around a cloth that lies lower.
void tableEdge(cairo_t* c, const TableLook& look, const Area& well, double corner);

}  // namespace art
