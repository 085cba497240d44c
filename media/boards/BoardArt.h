// What all boards are made of. Each game in games/ has a `GameLook tile()` and a `gallery` like `boardGallery`, in a
// namespace of its name.
#pragma once

#include "media/paint/Figure.h"
#include "media/tables/RulesPage.h"
#include "media/tables/TableArt.h"
#include "records/boards/BoardSpec.h"

namespace art {

// Everything that the game's pack asks for. Packs of a shared game differ by their table.
Gallery boardGallery(const boards::BoardSpec&, std::size_t table);

// Adds the light of boxes, the frame of past results, and the buttons of the rules. The look must outlive the gallery.
void addBoardFurniture(Gallery&, const boards::BoardSpec&, const TableLook&);

void boxGround(cairo_t* c, const boards::Box&, const TableLook&, const Hue&);  // with the field of its stake

void addMeterPlate(Gallery&, const boards::MeterSpec&, const TableLook&);
void titlePlaque(cairo_t* c, const TableLook&, const Hue&, const std::string& name, std::string_view language, const Area&);
double rulesRow(std::size_t row, std::size_t rows);  // the middle of one row, where `rows` share a page of the rules
// One row for each special round: `tell` draws the plaque with its name, and returns the text beside it.
void specialRounds(const RulesPage&, std::size_t rounds, const std::function<const Texts&(std::size_t round, const Area& plaque)>& tell);
void rowLabel(cairo_t* c, const std::string& name, Size);  // the kind of a past round

inline Point middleOf(const Wanted& wanted) { return {wanted.size.w / 2, wanted.size.h / 2}; }

// A figure that is laid out for `made`. `putSketch` outlines it and shows it `size` wide around the middle.
using Sketch = std::function<void(Figure&)>;
void putSketch(cairo_t* c, const Sketch&, Point middle, double size, double turn = 0, Size made = {100, 100});
void addSketch(Gallery&, std::string_view name, Sketch);  // laid out in the picture's own units

// Particles: the attributes of their <emitter>, and one of them on 32 x 32 units.
void addSpray(Gallery&, std::string_view name, std::string_view attributes, Drawing particle);
namespace particle {
extern const Drawing spark, puff, streak;  // white
}

}  // namespace art
