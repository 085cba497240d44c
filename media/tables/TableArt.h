// What a betting table is made of. Each function adds its pictures to the game's gallery, under the names and in the
// places that the game's record gives them, so that touches and pictures agree.
#pragma once

#include "records/tables/TableSpec.h"
#include "media/paint/Gallery.h"
#include "media/tables/TableLook.h"

namespace art {

struct TableGame {
    const tables::TableSpec& spec;
    const TableLook& look;
};

void addCloth(Gallery& gallery, const TableGame& game);
void addWheel(Gallery& gallery, const TableGame& game);
void addChips(Gallery& gallery, const TableGame& game);
void addRail(Gallery& gallery, const TableGame& game);  // around the cloth: history, lower edge, lights
void addRules(Gallery& gallery, const TableGame& game);

// The cloth with its bets, in places on the stage.
void drawCloth(cairo_t* c, const TableGame& game, std::string_view language);

// Everything that the game's pack asks for.
Gallery tableGallery(const tables::TableSpec& spec, const TableLook& look);

}  // namespace art
