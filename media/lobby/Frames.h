// Frames for forms and pop-ups, and the parts that stand in them. Ornaments stand only in the corners, so that the
// client can stretch the rest.
#pragma once

#include "media/lobby/BrandLook.h"

namespace art {

void loginBoard(cairo_t* c, const BrandLook& brand, Size size);
void rimmedField(cairo_t* c, const BrandLook& brand, double corner, Size size);  // a field sunk into a board
void textField(cairo_t* c, const BrandLook& brand, bool focused, double corner, Size size);

void titleLine(cairo_t* c, const BrandLook& brand, Size size);  // a line below a title

// The list of languages, and the parts of its rows.
void pickerBoard(cairo_t* c, const BrandLook& brand, Size size);
void pickerRow(cairo_t* c, const BrandLook& brand, Size size);
void rowLine(cairo_t* c, const BrandLook& brand, Size size);
void chosenRow(cairo_t* c, const BrandLook& brand, Size size);
void choiceBox(cairo_t* c, const BrandLook& brand, bool pressed, Size size);  // for lists other than languages
void pageDot(cairo_t* c, bool selected, Size size);
void listHead(cairo_t* c, const BrandLook& brand, Size size);  // behind a column's caption
void chosenListRow(cairo_t* c, const BrandLook& brand, Size size);  // behind the cells of the chosen row
void scrollThumb(cairo_t* c, const BrandLook& brand, Size size);

void panelBoard(cairo_t* c, const BrandLook& brand, Size size);  // a board with small corners, for logins and pop-ups
void popupFrame(cairo_t* c, const BrandLook& brand, Size size);
void amountBox(cairo_t* c, const BrandLook& brand, Size size);  // lies behind amounts in games
void volumeTrack(cairo_t* c, const BrandLook& brand, Size size);
void sliderTrack(cairo_t* c, const BrandLook& brand, bool filled, Size size);
void volumeKnob(cairo_t* c, Size size);

void roomCard(cairo_t* c, const BrandLook& brand, Size size);
void stakesTable(cairo_t* c, const BrandLook&, Size size);  // the table on which a room's chips lie
void roomTable(cairo_t* c, int rank, Size size);  // the picture of a table on a room's card
void roomChip(cairo_t* c, int rank, Size size);  // `rank` is 0 to 5, by stake

void loadingBoard(cairo_t* c, const BrandLook& brand, Size size);
void loadingPlate(cairo_t* c, const BrandLook& brand, Size size);  // the plate behind a text without a progress bar
void fadingBar(cairo_t* c, const BrandLook& brand, Size size);  // a bar that fades out at both ends
void progressTrack(cairo_t* c, const BrandLook& brand, Size size);
void progressFill(cairo_t* c, const BrandLook& brand, Size size);
void progressStripe(cairo_t* c, Size size);  // laid over a progress bar's fill again and again

}  // namespace art
