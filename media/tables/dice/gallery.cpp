// The pictures that all dice tables need: panels, and the row of past throws.
#include "media/paint/cachedDrawing.h"
#include "media/parts/Glyphs.h"
#include "media/tables/dice/DiceArt.h"
#include "media/tables/SharedTables.h"

namespace art {

// Builds the gallery of pictures for one dice table. tableGallery finds the table's Look, joins it
// with the specs into a Game, and lets the helpers above it register drawing functions under keys
// that come mostly from the spec. The type held in spec.history decides which history pictures are
// added, and the game's own addOwn comes last. The games list is expanded twice with different
// meanings of EACH: here it declares a game's look function, and in lookOf it calls it, so a game
// has to be in that list to be found.
#define EACH(game) namespace game { dice::Look look(); }
#include "media/tables/dice/games.list"
#undef EACH

namespace dice {

namespace {

// Returns null for an id that is not in the list. The vector is built once, at the first call, and
// never changes afterwards, so pointers into it stay valid.
const Look* lookOf(std::string_view id) {
    static const std::vector<Look> all{
#define EACH(game) game::look(),
#include "media/tables/dice/games.list"
#undef EACH
    };
    const auto found = std::ranges::find(all, id, &Look::id);
    return found == all.end() ? nullptr : &*found;
}

// ---------------------------------------------------------------- panels

// If a field's light is larger than the field's box, the field is round; otherwise it is square.
void addPanels(Gallery& gallery, const Game& game) {
    for (const tables::AreaRow& row : game.spec.areas) {
        // How far the light's picture reaches past the box on either side: a light 120 wide on a
        // box 100 wide gives 10. A smaller light counts as 0.
        const double beyond = std::max(0., row.light.art.width - row.box.width) / 2;
        // Half the width as the corner turns a field that is as high as it is wide into a full
        // circle.
        const double corner = beyond > 0 ? row.box.width / 2 : 7;
        // The shade on losing bets. They stay readable and keep the table's hue.
        const bool golden = !game.lightsWinners();
        const double darkness = golden ? .62 : .5;
        // Strength times dim is the wanted darkness: with dim .8, a darkness of .5 gives .625, and
        // .625 times .8 is .5 again. So dim must not be 0.
        gallery.add(row.dark.art.key, [=, strength = darkness / game.spec.winMark.dim](cairo_t* c, const Wanted& wanted) {
            const Area field{0, 0, wanted.size.w, wanted.size.h};
            const Colour shade = saturated(game.look.shade, 1.5) * .18;
            painted(plate(field, corner), alpha(shade, strength))(c);
            if (golden) drawn(plate(field.grown(-3), corner), alpha(shade, .6), 8)(c);
        });
        for (const std::string& area : row.ids) {
            // A row without a light key gets its dark panel only.
            if (row.light.art.key.empty()) continue;
            const Area box = placeOf(game.spec, area, tables::boxOf);
            // Where the corner of the light's picture lies on the table. A box at x 300 with
            // light.by.x -10 gives 290; the board is then drawn 290 further left, and the field
            // begins at 10 in the picture, just as beyond expects.
            const Point origin{box.x + row.light.by.x, box.y + row.light.by.y};
            gallery.add(keyOf(row.light, area), [=](cairo_t* c, const Wanted& wanted) {
                const Area field = Area{0, 0, wanted.size.w, wanted.size.h}.grown(-beyond);
                Layer light(c);
                // The light covers the dark panel, so its picture contains the field's print as well.
                placed([&](cairo_t* c) { game.look.board(Board(c, game, wanted.language)); }, origin * -1)(light);
                // Keeps only this field of the whole board. The gold light is painted after the
                // layer is put down, since this mask would cut off what reaches into the margin.
                fade(light, painted(plate(field, corner), white));
                light.put(c);
                goldLight(c, field, corner);
            });
        }
    }
}

// ---------------------------------------------------------------- the latest throws

// The handle: an arrow between dots, along the edge that stays visible.
void grip(cairo_t* c, const Look& look, Point at, double turn) {
    cairo_save(c);
    cairo_translate(c, at.x, at.y);
    cairo_rotate(c, turn);
    sign(c, glyph::chevron, {}, 9, mix(look.accent, white, .5));
    for (const double y : {-32., -22., 22., 32.}) painted(disc({0, y}, 2.2), look.accent)(c);
    cairo_restore(c);
}

void tray(cairo_t* c, const Game& game, const tables::HistoryTraySpec& spec, Size size) {
    const bool fromAbove = spec.open.y != spec.closed.y, offStage = spec.closed.x >= 960;
    // The panel runs past the picture on the side where the tray meets the edge, which hides the
    // rounded corners there: from above it begins at y -20, from the side it ends 22 beyond the
    // picture. A tray that rests off stage shows all its corners.
    const Area whole = fromAbove ? Area{3, -20, size.w - 6, size.h + 16} : Area{2, 2, size.w + (offStage ? -4 : 20), size.h - 6};
    panel(c, whole, 16, game.look.panelHue(), game.look.rim(3));
    const double more = game.dice.pieces - 1;
    // The frame spans the dice of one throw. Three faces 40 high with a step of 44 give 40 + 2 *
    // 44 = 128, plus 5 on each side.
    const Area newest = Area{spec.first.x, spec.first.y, spec.entry.width + spec.nextFace.x * more,
                             spec.entry.height + spec.nextFace.y * more}.grown(5);
    painted(plate(newest, 10), alpha(game.look.accent, .3))(c);
    drawn(plate(newest, 10), game.look.accent, 2)(c);
    // A side tray's handle sits in the strip that stays on the 960 wide stage: closed.x 920 puts
    // it at 22. A tray wholly off stage has no such strip and gets no handle.
    if (fromAbove) grip(c, game.look, {size.w / 2, size.h - 20}, -pi / 2);
    else if (!offStage) grip(c, game.look, {(962 - spec.closed.x) / 2 + 1, size.h / 2}, 0);
}

// Faces are numbered from 1 in the order of game.dice.faces, so that order must agree with the
// numbers that draw expects.
void addEntries(Gallery& gallery, const Game& game, const Art& entry, const std::function<void(cairo_t*, Size, int)>& draw) {
    int face = 0;
    for (const auto name : game.dice.faces)
        gallery.add(std::string(entry.key) += name, [draw, face = ++face](cairo_t* c, const Wanted& wanted) { draw(c, wanted.size, face); });
}

void addHistory(Gallery& gallery, const Game& game, const tables::HistoryTraySpec& spec) {
    // The game is copied, but spec is held by reference and must live as long as this picture can
    // be drawn.
    gallery.add(spec.background.key, [game, &spec](cairo_t* c, const Wanted& wanted) { tray(c, game, spec, wanted.size); });
    gallery.add(spec.button.up.key, [&look = game.look](cairo_t* c, const Wanted& wanted) {
        panel(c, {2, 2, wanted.size.w + 20, wanted.size.h - 6}, 14, look.panelHue(), look.rim(3));
        grip(c, look, {wanted.size.w / 2 + 2, wanted.size.h / 2 - 1}, 0);
    });
    addEntries(gallery, game, spec.entry, [&look = game.look](cairo_t* c, Size size, int face) {
        Faces(c, look, size.w).token(face, {size.w / 2, size.h / 2}, size.w);
    });
}

void addHistory(Gallery& gallery, const Game& game, const tables::ParityRoadSpec& road) {
    const tables::HistoryTraySpec& spec = road.tray;
    gallery.add(spec.background.key, [&look = game.look, &spec, rows = road.rows](cairo_t* c, const Wanted& wanted) {
        panel(c, {2, 1, wanted.size.w + 20, wanted.size.h - 3}, 16, look.panelHue(), look.rim(3));
        // With first.x 60, a step of 34 and 10 throws the sheet goes from 52 to 406 and the last
        // cell from 365 to 397, so a margin is left at both ends.
        const double left = spec.first.x - 8, right = spec.first.x + spec.most * spec.nextThrow.x + 6;
        const Area sheet{left, 9, right - left, wanted.size.h - 19};
        const Colour ground = saturated(look.shade, 1.2);
        painted(plate(sheet, 9), down(sheet.y, sheet.y + sheet.h, {{0, ground * .62}, {1, ground * .4}}))(c);
        for (int column = 0; column < spec.most; ++column)
            for (int row = 0; row < rows; ++row) {
                const Shape cell = plate(spec.first.x - 1 + column * spec.nextThrow.x, spec.first.y - .5 + row * spec.nextFace.y, 32, 31, 5);
                painted(cell, {0x000000, .26})(c);
                drawn(cell, alpha(look.accent, .14), 1)(c);
            }
        grip(c, look, {32, wanted.size.h / 2}, 0);
        grip(c, look, {wanted.size.w - 38, wanted.size.h / 2}, pi);
    });
    // Throws with an even number of red coins are blue and the others red, like their fields.
    for (int red = 0; red <= game.dice.pieces; ++red)
        gallery.add(std::to_string(red), [red](cairo_t* c, const Wanted& wanted) {
            const Point middle{wanted.size.w / 2, wanted.size.h / 2};
            // This disc is 1.5 larger than the coloured one and stays visible as its rim.
            painted(disc(middle, 14.5), 0xfff4e0)(c);
            painted(disc(middle, 13), glazed(-8, 40, red % 2 ? hue::red : hue::blue))(c);
            label(c, std::to_string(red), {typeface::heavy, 20}, middle, {});
        });
}

void addHistory(Gallery& gallery, const Game& game, const tables::ColumnSpec& spec) {
    gallery.add(spec.frame.key, [&look = game.look](cairo_t* c, const Wanted& wanted) {
        painted(plate(0, 0, wanted.size.w, wanted.size.h, 16), mix(look.accent, white, .5))(c);
    });
    addEntries(gallery, game, spec.entry, [&look = game.look](cairo_t* c, Size size, int face) {
        const Point middle{size.w / 2, size.h / 2 - 1};
        for (const double side : {-1., 1.}) {  // the board hangs between two ropes
            const double x = middle.x + side * 40;
            // The ropes run 2 past the picture at both ends, so they show no loose ends when
            // entries hang below each other.
            drawn(curve({{x, -2}, {x, size.h + 2}}), 0x4a2c14, 6)(c);
            for (double y = -2; y < size.h + 4; y += 6) drawn(curve({{x - 2, y + 3}, {x + 2, y}}), 0xe8c890, 2.4)(c);
            drawn(curve({{x, middle.y}, {middle.x + side * 22, middle.y}}), 0xb8905c, 3)(c);
        }
        painted(disc(middle + Point{0, 2}, size.h / 2 - 1), {0x020c1c, .55})(c);
        Faces(c, look, size.h).token(face, middle, size.h - 4);
    });
}

}  // namespace

}  // namespace dice

Gallery tableGallery(const tables::TableSpec& spec, const tables::DiceSpec& thrown, std::size_t table) {
    Gallery gallery;
    const dice::Look* look = lookAt(table, dice::lookOf(spec.id));
    if (!look) return gallery;
    dice::Game game{spec, thrown, *look};
    // The lambda copies game before the assignment, so the copy inside has no table drawing and
    // the object does not hold itself. addBelowHeader needs game.table, so this must come first.
    game.table = cachedDrawing([game](cairo_t* c, std::string_view language) { drawTable(c, game, language); });
    addCommonPictures(gallery, {spec, *look});
    addBelowHeader(gallery, spec.background.key, game.table);
    spec.clock ? addPlainPanels(gallery, {spec, *look}, 10) : dice::addPanels(gallery, game);
    // The history holds one type at a time, so at most one of these three branches adds pictures.
    if (const auto* tray = std::get_if<tables::HistoryTraySpec>(&spec.history)) dice::addHistory(gallery, game, *tray);
    if (const auto* road = std::get_if<tables::ParityRoadSpec>(&spec.history)) dice::addHistory(gallery, game, *road);
    if (const auto* column = std::get_if<tables::ColumnSpec>(&spec.history)) dice::addHistory(gallery, game, *column);
    addRules(gallery, game);
    // Called without a test, so a look has to supply addOwn.
    look->addOwn(gallery, game);
    return gallery;
}

}  // namespace art
