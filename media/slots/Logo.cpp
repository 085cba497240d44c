#include "media/slots/Logo.h"

#include <algorithm>
#include <cctype>

#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Text.h"
#include "media/slots/Celebration.h"

namespace art {

namespace {

// The shape with each of its points moved by `to`.
Shape bent(Shape shape, std::function<Point(Point)> to) {
    return {[=](cairo_t* c) {
        cairo_path_t* before = cairo_copy_path(c);
        cairo_new_path(c);
        shape(c);
        cairo_path_t* path = cairo_copy_path(c);
        cairo_new_path(c);
        cairo_append_path(c, before);
        cairo_path_destroy(before);
        for (int i = 0; i < path->num_data; i += path->data[i].header.length)
            for (int point = 1; point < path->data[i].header.length; point++) {
                auto& [x, y] = path->data[i + point].point;
                const Point now = to({x, y});
                x = now.x, y = now.y;
            }
        cairo_append_path(c, path);
        cairo_path_destroy(path);
    }};
}

// Whether names are written in capitals, which are hard to read in joined letters and in the blackletter of `castle`.
bool inCapitals(const Typeface& face) { return face.spacing > 0 && face.name != typeface::castle.name; }

struct Row {
    std::string words;
    Area room;
};

struct Written {
    Shape letters;
    double size, wide;
};

// Lays out the words of a row: they fill its height, and stretch a little to fill its width.
Written written(const Typeface& face, const Row& row, double waist) {
    constexpr double lowest = 21,  // the lowest row in which a game's own letters can be read
        widest = 1.12, highest = 1.4;
    // The font is about as large as the letters will get, since letters far beyond the picture would be left out.
    const Font font = row.room.h < lowest ? Font{typeface::heavy, 24, .5} : face.at(24, .5);
    const Area ink = inkOf(row.words, font);
    const double fullWidth = row.room.w / ink.w, high = std::min(row.room.h / ink.h, fullWidth * highest),
                 wide = std::min(fullWidth, high * widest), half = ink.w * wide / 2;
    const Point middle = row.room.middle(), start{row.room.x, middle.y}, from = start + Point{ink.w / 2, ink.y + ink.h / 2};
    const auto place = [=](Point at) {
        const double x = (at.x - from.x) * wide, away = x / half;
        return middle + Point{x, (at.y - from.y) * high * lerp(waist, 1, away * away)};
    };
    return {bent(onBaseLine(row.words, font, start, 0), place), std::min(high, wide), 2 * half};
}

// Whether the room is so low, as between meters and reels, that letters must use all of its height. They then stand
// upright on a sign of dark glass.
bool onSign(const Area& room) { return room.h < 46; }

constexpr double signEdge = 2.4, signEnd = 11;  // the sign's margins above and below its letters, and beside them

Typeface faceFor(const SlotLook& look, const Area& room) { return onSign(room) ? signFace(look) : look.face; }

struct Lettering {
    Shape letters;
    Area room;
};

struct Arrangement {
    std::vector<Lettering> rows;
    double size = 0;  // size of the smallest letters
    double wide = 0;
};

Arrangement arranged(const Typeface& face, const std::string& title, const Area& room, double waist) {
    std::string name = title;
    if (inCapitals(face)) std::ranges::transform(name, name.begin(), [](unsigned char letter) { return char(std::toupper(letter)); });
    std::vector<std::vector<Row>> ways{{{name, room}}};
    constexpr double upper = .47, apart = 1;
    for (std::size_t gap = name.find(' '); gap != name.npos; gap = name.find(' ', gap + 1))
        ways.push_back({{name.substr(0, gap), {room.x, room.y, room.w, room.h * upper - apart}},
                        {name.substr(gap + 1), {room.x, room.y + room.h * upper + apart, room.w, room.h * (1 - upper) - apart}}});
    Arrangement best;
    for (const std::vector<Row>& rows : ways) {
        Arrangement all{{}, 1e9};
        for (const Row& row : rows) {
            const Written one = written(face, row, waist);
            all.rows.push_back({one.letters, row.room});
            all.size = std::min(all.size, one.size);
            all.wide = std::max(all.wide, one.wide);
        }
        if (all.size > best.size) best = std::move(all);
    }
    return best;
}

bool besideHero(const Area& room) { return room.h >= 74 && room.w > 5 * room.h; }

double heroWidth(const Area& room) { return room.h * 1.38; }

double lineWidth(const Area& room) { return std::clamp(room.h * .055, 1.6, 3.); }

// The room for letters: within the edge of their sign or their contour, and beside the hero.
Area roomForLetters(const Area& room) {
    if (onSign(room)) return {room.x + signEnd, room.y + signEdge, room.w - 2 * signEnd, room.h - 2 * signEdge};
    const Area inside = room.grown(-2 * lineWidth(room) - .5);
    if (!besideHero(room)) return inside;
    const double beside = heroWidth(room) * .9, air = room.h * .08;
    return {inside.x + beside, inside.y + air, inside.w - beside, inside.h - 2 * air};
}

Arrangement arranged(const SlotLook& look, const std::string& title, const Area& room) {
    constexpr double waist = .82;
    return arranged(faceFor(look, room), title, roomForLetters(room), onSign(room) ? 1 : waist);
}

// The sign of dark glass behind letters that are `letters` wide.
void sign(cairo_t* c, const SlotLook& look, const Area& room, double letters) {
    const double wide = letters + 2 * signEnd, corner = room.h * .32;
    const Area own{room.middle().x - wide / 2, room.y, wide, room.h};
    Layer board(c, own.grown(8)), rim = board.blank();
    painted(plate(own, corner), down(own.y, own.y + own.h, {{0, look.base * .62}, {.4, look.base * .3}, {1, look.base * .4}}))(board);
    drawn(plate(own.grown(-.7), corner - .7), white, 1.4)(rim);
    illuminate(rim, matter::cast(*look.metal));
    shadow(c, board, {0x02020c, .8}, {0, 1.4}, 2.6);
    board.put(c);
    rim.put(c);
}

}  // namespace

void heroOf(cairo_t* c, const SlotLook& look, const Area& room) {
    constexpr Size drawn{180, 130};
    const auto tile = std::ranges::find(tileLooks(), look.id, &TileLook::id);
    placed([&](cairo_t* c) { fit(c, drawn, {room.w, room.h}, [&](cairo_t* c) {
        constexpr double beyond = 26;  // feathers and hats may leave the tile, but not the picture
        Figure hero(c, Area{-beyond, -beyond, drawn.w + 2 * beyond, drawn.h + beyond});
        tile->hero(hero);
        hero.outline(alpha(look.base * .15, .95), 1.6);
        place(c, hero.canvas, 3);
    }); }, {room.x, room.y})(c);
}

double logoSize(const SlotLook& look, const std::string& title, const Area& room) {
    return arranged(look, title, room).size;
}

void logo(cairo_t* c, const SlotLook& look, const std::string& title, const Area& room) {
    const double line = lineWidth(room);
    const bool low = onSign(room);
    if (besideHero(room)) heroOf(c, look, {room.x, room.y, heroWidth(room), room.h});
    const Arrangement words = arranged(look, title, room);
    if (low) sign(c, look, room, words.wide);
    const double swell = faceFor(look, room).swell;
    const Colour own = mix(look.accent, look.base, .15), dark = look.base * .1;
    Layer contour(c, room.grown(12)), ground = contour.blank(), gold = contour.blank();
    for (const auto& [letters, place] : words.rows) {
        // `bold` thickens letters whose strokes are thin.
        const double foot = place.y + place.h, bold = place.h * std::max(.012, (swell - 3) * .008);
        const Paint shine = down(place.y, foot, {{0, 0xfffce8}, {.3, 0xffe88a}, {.55, 0xffc22c}, {.8, 0xff9a10}, {1, 0xffc840}});
        if (!low) drawn(letters, down(room.y, room.y + room.h, {{0, mix(own, white, .45)}, {.5, own}, {1, own * .5}}), 4 * line)(contour);
        drawn(letters, dark, low ? 2 : 2.3 * line)(ground);
        painted(letters, dark)(ground);
        painted(letters, shine)(gold);
        drawn(letters, shine, bold)(gold);
    }
    if (!low) shadow(c, contour, {0x02020c, .8}, {0, 2.4}, 3);
    shadow(c, contour, dark, {0, 0}, .8, 2);
    illuminate(contour, matter::enamel);
    contour.put(c);
    ground.put(c);
    illuminate(gold, matter::lacquer(std::max(1.2, words.rows.front().room.h * .045)));
    gold.put(c);
}

}  // namespace art
