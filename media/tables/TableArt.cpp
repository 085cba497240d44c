/*
 * Links a table's record to its pictures and paints the surroundings of the game: the cloth, its
 * light and the rail. The kind of game held in the record selects which gallery is built. Drawings
 * below the header work in stage coordinates, and areas are found by a bet's id. The rail is built
 * in a layer of its own and put over the stage with its middle cut out.
 */
#include "media/tables/TableArt.h"

#include "media/paint/Matter.h"

namespace art {

Gallery tableGallery(const tables::TableSpec& spec, std::size_t table) {
    return std::visit([&](const auto& family) { return tableGallery(spec, family, table); }, spec.show);
}

void addBelowHeader(Gallery& gallery, std::string_view name, StageDrawing draw) {
    gallery.add(name, [draw = std::move(draw)](cairo_t* c, const Wanted& wanted) {
        // Moves the stage up by the header's height, so that `draw` can use the same coordinates
        // as the record.
        cairo_translate(c, 0, -tables::belowHeader.y);
        draw(c, wanted.language);
    });
}

Area placeOf(const tables::TableSpec& spec, std::string_view id, ::Area (*of)(const tables::AreaRow&, std::size_t)) {
    for (const tables::AreaRow& row : spec.areas)
        for (std::size_t place = 0; place < row.ids.size(); ++place)
            if (row.ids[place] == id) return areaOf(of(row, place));
    // An unknown id gives an empty area at the origin, not an error.
    return {};
}

void clothGround(Layer& cloth, const TableLook& look) {
    filled(around({520, 250}, {480, 310}, 640,
                  {{0, look.cloth}, {.55, mix(look.cloth, look.shade, .6)}, {1, look.shade}}))(cloth);
    // A look without a motif ends the loop at once and leaves the cloth plain.
    for (int row = 0; look.motif && row < 5; row++)
        for (int column = 0; column < 8; column++) placed(look.motif, {column * 120., 70 + row * 120.})(cloth);
}

// Lamplight that is strongest in the middle and leaves the edges dark.
void lamplight(cairo_t* c) {
    added(filled(around({480, 230}, 480, {{0, {0xffe8c0, .13}}, {.5, {0xffe8c0, .05}}, {1, {0xffe8c0, 0}}})))(c);
    filled(around({480, 300}, 660, {{0, {0x000000, 0}}, {.6, {0x000000, 0}}, {1, {0x000006, .55}}}))(c);
    filled(down(70, 140, {{0, {0x000000, .45}}, {1, {0x000000, 0}}}))(c);
}

void tableEdge(cairo_t* c, const TableLook& look, const Area& well, double corner) {
    const Area whole = areaOf(tables::belowHeader);
    Layer edge(c, whole), cut = edge.blank(), bead = edge.blank();
    const double top = well.y + corner;  // the rail consists of two planks, which meet at this height
    for (const Area& plank : {Area{whole.x, whole.y, whole.w, top - whole.y}, {whole.x, top, whole.w, whole.y + whole.h - top}}) {
        Layer wood(c, plank);
        look.rail(wood);
        wood.put(edge);
    }
    painted(plate(whole.x, top, whole.w, whole.h), {0x0a0204, .4})(edge);
    painted(plate(well, corner), white)(cut);
    // Removes the well from the rail before lighting, so that the relief and the shadow follow the
    // inner edge too.
    edge.merge(cut, CAIRO_OPERATOR_DEST_OUT);
    illuminate(edge, matter::lacquer(6));
    shadow(c, edge, {0x000004, .85}, {1, 7}, 9, 1.3);
    edge.put(c);
    drawn(plate(well.grown(1), corner + 1), white, 4)(bead);
    shadow(c, bead, {0, .6}, {0, 1.5}, 1.5);
    illuminate(bead, matter::cast(*look.metal));
    bead.put(c);
}

}  // namespace art
