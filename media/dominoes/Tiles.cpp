/*
 * Draws domino tiles, face and back, and adds them to a gallery under their names. Both sides go
 * through tileAt, which builds the body, edge and shadow and then calls a drawing for the details,
 * so these work in the units of the records at any size or turn. The two halves of a face are
 * drawn from a table of pip positions.
 */
#include "media/dominoes/Tiles.h"

#include "records/Dominoes.h"

namespace art {

namespace {

// The tile's outline around 0, 0, in the units of the client's records.
constexpr Area tileTop{-24.5, -50, 49, 94.5};
// The top face ends at y = 44.5, and a thickness of 4.5 brings the whole tile to 49.
constexpr double tileCorner = 7, tileThickness = 4.5;

void tileAt(cairo_t* c, Point middle, double width, double turn, const Paint& top, const Drawing& details) {
    const double zoom = width / cardback.width;
    // The farthest corner lies about 56 units from the middle, so 62 leaves room for the tile and
    // its outline at every turn.
    Layer tile(c, Area{middle.x, middle.y, 0, 0}.grown(62 * zoom));
    cairo_translate(tile, middle.x, middle.y);
    cairo_rotate(tile, turn);
    cairo_scale(tile, zoom, zoom);
    // The side is the same shape moved down and painted before the face, so only a strip below the
    // face stays visible.
    const Shape face = plate(tileTop, tileCorner), side = moved(face, {0, tileThickness});
    drawn(together({face, side}), {0x24140c, .85}, 1.6)(tile);
    painted(side, along({-25, 0}, {25, 0}, {0xd8bc88, 0xb8965c, 0x8c6c3c}))(tile);
    painted(face, top)(tile);
    drawn(plate(tileTop.grown(-.9), tileCorner - 1), along({-20, -50}, {20, 44}, {{0, {0xffffff, .9}}, {1, {0x6a4820, .3}}}), 1.6)(tile);
    details(tile);
    // The shadow goes to `c` before the tile, so it lies beneath it. Its offset is given outside
    // the tile's rotation and points the same way however the tile is turned.
    shadow(c, tile, {0x08020c, .5}, {.6 * zoom, 1.2 * zoom}, 1.1 * zoom);
    tile.put(c);
}

// A drilled hollow: dark where its wall faces away from the lamp.
void pip(cairo_t* c, Point at, double radius, bool red) {
    const Tones paint = red ? Tones{0xff5a48, 0xcc1424, 0x70060e} : Tones{0x585068, 0x201a2c, 0x08060c};
    painted(disc(at + Point{.4, .6}, radius + .3), {0xffffff, .9})(c);
    painted(disc(at, radius), around(at + Point{radius * .35, radius * .45}, radius * 1.45, paint))(c);
}

// `pips` is the index into `places` and must be 0 to 6; 0 has an empty line and draws nothing. One
// pip is larger, 9 against 5.2, and ones and fours are red.
void half(cairo_t* c, Point middle, int pips) {
    static const Line places[] = {{}, "0,0", "1,-1 -1,1", "1,-1 0,0 -1,1", "-1,-1 1,-1 -1,1 1,1", "-1,-1 1,-1 0,0 -1,1 1,1",
                                  "-1,-1 1,-1 -1,0 1,0 -1,1 1,1"};
    for (const Point at : places[pips])
        pip(c, middle + Point{at.x * 11.5, at.y * 12.4}, pips == 1 ? 9 : 5.2, pips == 1 || pips == 4);
}

void brassPin(cairo_t* c, Point at, double radius) {
    painted(disc(at, radius + .7), 0x5e2c05)(c);
    painted(disc(at, radius), around(at - Point{radius * .35, radius * .4}, radius * 1.5, {0xfff8d0, 0xeaa832, 0x8a4a08}))(c);
}

}  // namespace

void domino(cairo_t* c, Point middle, double width, rules::domino::Tile tile, double turn) {
    tileAt(c, middle, width, turn, along({-24, -50}, {24, 44}, {0xfffef6, 0xfaf0d8, 0xead8b0}), [tile](cairo_t* c) {
        // This is {0, -2.75} and not the origin, because the thickness below the face shifts the
        // face upwards. Bar, pin and halves are all placed from here.
        const Point centre = tileTop.middle();
        clipped(plate(tileTop, tileCorner), [](cairo_t* c) {  // ivory: faint veins, and darker towards its rounded edge
            for (const char* vein : {"-26,-34 -8,-24 6,-30 26,-18", "-26,-6 -4,-14 10,-4 26,-10", "-26,20 -10,12 8,24 26,14", "-18,46 -4,34 14,40 26,32"})
                drawn(curve(vein), {0xb08848, .2}, 1.1)(c);
            // The strokes run along the edge and the clip removes their outer halves. What remains
            // is 3.5 and 2 units wide, and where both overlap the edge is darkest.
            for (const auto& [broad, strength] : {std::pair{7., .1}, {4., .16}}) drawn(plate(tileTop, tileCorner), {0x8a5c20, strength}, broad)(c);
        })(c);
        // The white bar lies lower than the dark one painted over it, so a light line remains
        // beneath and the bar looks cut into the face.
        painted(plate(-19, centre.y - .2, 38, 2, 1), white)(c);
        painted(plate(-19, centre.y - 1, 38, 1.8, .9), 0x6a4c30)(c);
        brassPin(c, centre, 2.6);
        half(c, centre - Point{0, 23.6}, tile.low);
        half(c, centre + Point{0, 23.6}, tile.high);
    });
}

void dominoBack(cairo_t* c, Point middle, double width, const Hue& hue, double turn) {
    tileAt(c, middle, width, turn, along({-24, -50}, {24, 44}, {{0, hue.light}, {.4, hue.body}, {1, hue.deep}}), [](cairo_t* c) {
        const Point centre = tileTop.middle();
        const Paint gold = along({-20, -40}, {20, 40}, {0xfff0b0, 0xe8b040, 0xb8801c});
        drawn(plate(tileTop.grown(-5), 4), gold, 1.5)(c);
        drawn(disc(centre, 12), gold, 1.8)(c);
        painted(star(centre, 4, 10, 3.6), gold)(c);
        for (const double side : {-1., 1.})
            painted(scaled(star(centre + Point{0, side * 27}, 4, 10, 4.4), centre, .7, 1), gold)(c);
    });
}

void addDominoes(Gallery& gallery, const Hue& back) {
    const auto middleOf = [](const Wanted& wanted) { return Point{wanted.size.w / 2, wanted.size.h / 2}; };
    // The tile, the back's colours and the local middleOf are all copied into the drawings, so
    // unlike a look, `back` need not outlive the gallery.
    for (const rules::domino::Tile tile : rules::domino::allTiles())
        gallery.add(nameOf(tile), [=](cairo_t* c, const Wanted& wanted) { domino(c, middleOf(wanted), wanted.size.w, tile); });
    gallery.add(cardback.key, [=](cairo_t* c, const Wanted& wanted) { dominoBack(c, middleOf(wanted), wanted.size.w, back); });
}

}  // namespace art
