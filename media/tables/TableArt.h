// The pictures that all betting tables share. The game's record gives them their names and places, so that pictures lie
// where the client takes touches. Each family of games has its own folder, and its own `tableGallery` here.
#pragma once

#include "media/paint/Gallery.h"
#include "media/tables/TableLook.h"
#include "records/tables/TableSpec.h"

namespace art {

// All pictures that the game's pack needs. A shared game has a pack for each `table`, counted from 0.
Gallery tableGallery(const tables::TableSpec& spec, std::size_t table);
Gallery tableGallery(const tables::TableSpec& spec, const tables::WheelSpec&, std::size_t table);
Gallery tableGallery(const tables::TableSpec& spec, const tables::CardSpec&, std::size_t table);
Gallery tableGallery(const tables::TableSpec& spec, const tables::DiceSpec&, std::size_t table);

// The look of one of a shared game's tables. Null for a game without a look.
template <class Look>
const Look* lookAt(std::size_t table, const Look* first) {
    return first && table > 0 ? &first->otherTables.at(table - 1) : first;
}

struct TableGame {
    const tables::TableSpec& spec;
    const TableLook& look;
};

// Adds the pictures that all betting tables need: chips, the lower edge, the light of winning fields, the buttons of
// the rules, the bar's buttons that are pictures, and the notices of a shared table.
void addCommonPictures(Gallery& gallery, const TableGame& game);
void addChips(Gallery& gallery);
void addCards(Gallery& gallery, const Hue& back);  // adds the pictures of all faces and of the back
void addGuideButtons(Gallery& gallery, const tables::GuideSpec& guide, const TableLook& look);

// Draws light on a field that wins. It shines a little beyond the field if the picture has room.
void goldLight(cairo_t* c, const Area& field, double corner);

// Draws a picture that fills the stage below the header, in stage coordinates.
using StageDrawing = std::function<void(cairo_t* c, std::string_view language)>;
void addBelowHeader(Gallery& gallery, std::string_view name, StageDrawing draw);

inline Area areaOf(const ::Area& area) { return {area.x, area.y, area.width, area.height}; }

// Finds the area where a bet takes touches (with `tables::boxOf`), or where the cloth shows the bet (with
// `tables::fieldOf`).
Area placeOf(const tables::TableSpec& spec, std::string_view id, ::Area (*of)(const tables::AreaRow&, std::size_t));

// Draws the bare cloth with its motif. Call `lamplight` after everything has been printed on the cloth.
void clothGround(Layer& cloth, const TableLook& look);
void lamplight(cairo_t* c);

// Draws the table's rail around the cloth, which lies lower.
void tableEdge(cairo_t* c, const TableLook& look, const Area& well, double corner);

}  // namespace art
