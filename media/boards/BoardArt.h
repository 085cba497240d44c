// The pictures that all board games need. Each game in games/ defines `TileLook tile()` and a function like
// `boardGallery`, in a namespace with the game's name.
#pragma once

#include "media/paint/Figure.h"
#include "media/tables/RulesPage.h"
#include "media/tables/TableArt.h"
#include "records/boards/BoardSpec.h"

namespace art {

// All pictures that the game's pack needs. The packs of one game's tables differ.
Gallery boardGallery(const boards::BoardSpec&, std::size_t table);

// Adds the pictures that every board needs, such as the light of the boxes and the buttons of the rules. The gallery
// keeps a reference to the look, so the look must outlive the gallery.
void addCommonBoardPictures(Gallery&, const boards::BoardSpec&, const TableLook&);

// The background of a box, with the field for the player's stake.
void boxGround(cairo_t* c, const boards::Box&, const TableLook&, const Hue&);

void addMeterPlate(Gallery&, const boards::MeterSpec&, const TableLook&);
void titlePlaque(cairo_t* c, const TableLook&, const Hue&, const std::string& name, std::string_view language, const Area&);
// The height of a row's middle, on a page of the rules with this number of `rows`.
double rulesRow(std::size_t row, std::size_t rows);
// Draws one row for each special round. `drawPlaque` must draw the plate with the round's name, and return the text
// beside it.
void specialRounds(const RulesPage&, std::size_t rounds, const std::function<const Texts&(std::size_t round, const Area& plaque)>& drawPlaque);
void rowLabel(cairo_t* c, const std::string& name, Size);  // writes the name of a past round's kind

inline Point middleOf(const Wanted& wanted) { return {wanted.size.w / 2, wanted.size.h / 2}; }

// A figure that is drawn on a field of the size `made`. `putSketch` gives the figure an outline, and draws it `size`
// wide around the middle.
using Sketch = std::function<void(Figure&)>;
void putSketch(cairo_t* c, const Sketch&, Point middle, double size, double turn = 0, Size made = {100, 100});
void addSketch(Gallery&, std::string_view name, Sketch);  // the sketch is laid out in the picture's own units

// Adds a particle effect: the attributes of its <emitter>, and the picture of one particle on 32 x 32 units.
void addSpray(Gallery&, std::string_view name, std::string_view attributes, Drawing particle);
namespace particle {
extern const Drawing spark, puff, streak;  // white, so that the effect can colour them
}

}  // namespace art
