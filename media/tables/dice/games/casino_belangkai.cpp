// A beach at low tide under the full moon, and a brass top.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/tables/dice/Tableware.h"

namespace art::casino_belangkai {

using namespace dice;

// Draws the table, the spinning top and the lobby tile of one dice game with four creatures as
// faces. look() hands the shared gallery code the scene, the board, the small medallion and
// addOwn, which registers the top in separate parts together with the dish and the result
// pictures. The tile puts the same parts together through wholeTop. Faces are numbered from 1, and
// face n is entry n - 1 both in this list and in ownColour, so the order here must agree with the
// names, colours and bets further down.
const std::vector<Creature> shoreLife{horseshoeCrab, fish, prawn, hibiscus};
const Tones nacre{0xfffcec, 0xf2e4bc, 0xc8b484};

// Painted from back to front: sky, sea, sand, posts, lamps, table. One moon point serves the sky's
// glow, the disc and the sea, so moving it moves them together.
static void tidalFlat(Layer& scene) {
    const Point moon{388, 128};
    sky(scene, {0x243c88, 0x4878b8, 0xa8d0e0}, {moon, 0xbcd8f4}, {0x6a8cb8, .25});
    stars(scene, 120, 230);
    fullMoon(scene, moon, 46);
    ridge(scene, {.y = 244, .height = 16, .crest = 0x14304c, .foot = 0x0c2038});
    sea(scene, {258, 640, 0x5098c8, 0x1c4c80, moon, 0xf2e4b4, .9});
    // Three banks at y 400, 462 and 524. They are partly transparent, and a seed of its own gives
    // each bank a different outline.
    for (int bank = 0; bank < 3; ++bank) {
        const Ridge sand{.y = 400. + bank * 62, .height = 20, .width = 300, .crest = {0x8a8c88, .75}, .foot = {0x2c3c54, .5}, .fade = 50, .seed = 5 + bank};
        ridge(scene, sand);
    }
    Figure posts(scene, Area{760, 60, 200, 520});
    for (const double x : {782., 946.}) {
        posts.add(matter::wood, plate(x - 7, 84, 14, 480, 4), along({x - 7, 0}, {x + 7, 0}, {0xa87848, 0x6a4020, 0x341c0c}));
        posts.add(matter::cast(metal::gold), plate(x - 9, 92, 18, 5, 2));
    }
    // The beam starts at y 74 and is 11 high, so it ends at 85 and overlaps the posts, which begin
    // at 84. No gap can show between them.
    posts.add(matter::wood, plate(772, 74, 184, 11, 4), 0x7c5028);
    place(scene, posts.canvas, 4);
    // The lamps share their x with the posts. They are painted after the posts are placed, so that
    // their glow falls on the wood.
    for (const Point lamp : {Point{782, 118}, {946, 118}}) {
        glowSpot(scene, lamp, 90, {0xffa040, .6});
        painted(oval(lamp, 10, 13), around(lamp, 14, {0xffffff, 0xffe890, 0xff9a28}))(scene);
    }
    Figure table(scene, Area{0, 70, 790, 490});
    table.add(matter::forged(metal::gold, 3), plate(9, 76, 758, 476, 22));
    // The lacquer lies 5 inside the gold plate on all sides, which leaves the gold as an edge.
    table.add(matter::lacquer(4), plate(14, 81, 748, 466, 18), around({388, 260}, 520, {0x2c84c0, 0x1a5494, 0x0c3468}), [](cairo_t* c) {
        for (int row = 0; row < 17; ++row)
            for (int column = 0; column < 26; ++column) {
                // Odd rows move by 16, half the column step of 32, so that the waves interlock
                // like scales. The arcs from pi to 2 pi are upper halves, since y grows downwards.
                const Point wave{column * 32. + row % 2 * 16, 96 + row * 30.};
                for (const double radius : {15., 9.}) drawn(arc(wave, radius, pi, 2 * pi), {0xbfe0ff, .13}, 1.4)(c);
            }
    });
    place(scene, table.canvas, 5);
    lamplight(scene);
}

// ---------------------------------------------------------------- the top, in parts that the client turns

static void crown(Figure& figure) {
    // The lid, dome, knob and gem are added from the bottom up, each covering the joint with the
    // one before. The gem reaches from y 5 to 37 and so hides the tip of the knob at 30.
    const Disc lid{{95, 116}, 90, 14};
    figure.add(matter::forged(metal::gold, 4), lid.times(1, -9).upTo(lid));
    figure.add(matter::cast(metal::gold), lid.dome(34));
    figure.add(matter::cast(metal::gold), blob("78,96 | 87,74 88,30 | 102,30 | 103,74 112,96 | 95,100"));
    figure.add(matter::gem, disc({95, 21}, 16), around({90, 15}, 24, {0xd8f4ff, 0x3a8ad8, 0x143c84}));
}

static void foot(Figure& figure) {
    const Disc rim{{95, 22}, 90, 14};
    // The cone is added before the rim, which then covers its upper edge at y 28. Its point at y
    // 98 is the tip on which the top stands.
    figure.add(matter::cast(metal::gold), blob("8,28 | 182,28 | 132,58 104,80 95,98 | 86,80 58,58"));
    figure.add(matter::forged(metal::gold, 4), rim.times(1, -8).upTo(rim));
    figure.mark(rim.times(.94, -8).shape(), along({5, 0}, {185, 0}, {0x8a5008, 0xfff0a0, 0xe0a430, 0x6a3a04}));
    // The shadow beneath the sides.
    figure.mark(rim.times(.7, -8).shape(), around(rim.centre, 70, {{0, {0x3a1c00, .7}}, {1, {0x3a1c00, 0}}}));
}

// One side of the top, with a curved lower edge. The edges of the picture are transparent, so that they look smooth
// when the client turns it.
static void side(Figure& figure, Creature relief) {
    const Shape panel = blob("2.4,0 | 117.6,0 | 117.6,108 | 96,114 60,117 24,114 | 2.4,108 |");
    figure.add(matter::forged(metal::gold, 5), panel);
    // Smaller than the panel, so the gold beneath shows as a frame.
    figure.mark(blob("8,10 | 60,19 112,10 | 112,98 | 60,108 8,98 |"), around({54, 54}, 80, nacre));
    // The creature is asked for at the scale of the current drawing, so it stays sharp in a large
    // picture.
    figure.mark([=](cairo_t* c) { stamp(c, creaturePicture(relief, scaleOf(c)), {60, 60}, 90); });
    // Both shades are cut to the panel's own shape, so the picture's edges stay transparent. This
    // one darkens the upper and lower ends, where the lid and the foot meet the side.
    figure.mark(panel, down(0, 120, {{0, {0x2a1400, .6}}, {.16, {0x2a1400, 0}}, {.86, {0x2a1400, 0}}, {1, {0x2a1400, .4}}}));
    // Clear from .34 to .62 and darker towards both edges, which makes the flat panel look
    // rounded. The right edge is the darker one, at .72 against .62.
    figure.mark(panel, along({0, 0}, {120, 0}, {{0, {0x2a1400, .62}}, {.12, {0x2a1400, .24}}, {.34, {0x2a1400, 0}},
        {.62, {0x2a1400, 0}}, {.86, {0x2a1400, .3}}, {1, {0x2a1400, .72}}}));
}

// The whole top, 318 high. Its tip stands at 0, 0.
static void wholeTop(cairo_t* c, Creature face) {
    // Draws one part in its own coordinates, with its upper left corner at the given point. Saving
    // and restoring around it keeps the shifts from adding up.
    const auto part = [&](Point corner, Size size, const std::function<void(Figure&)>& draw) {
        cairo_save(c);
        cairo_translate(c, corner.x, corner.y);
        Figure piece(c, size);
        draw(piece);
        piece.canvas.put(c);
        cairo_restore(c);
    };
    // The order and the overlaps matter. The foot covers y -100 to 0, the side -194 to -74 and the
    // crown -318 to -168, so neighbours share 26. The side stands in front of the foot's rim, and
    // the crown's lid hides the side's upper edge.
    part({-95, -100}, {190, 100}, foot);
    part({-60, -194}, {120, 120}, [=](Figure& piece) { side(piece, face); });
    part({-95, -318}, {190, 150}, crown);
}

// ---------------------------------------------------------------- the table

constexpr double fieldCorner = 12;

// Each creature has its own colour: violet, deep blue, coral red, green.
constexpr Hue ownColour[]{{0xe0b8ff, 0x7c40c8, 0x2c0c64}, {0x7cc8ff, 0x1c5cd0, 0x081f6c}, {0xffa890, 0xd83c2c, 0x680c14}, {0x90f0b8, 0x149860, 0x04402c}};

// An evenly lit pane in the creature's colour.
static void window(cairo_t* c, const Area& area, const Shape& pane, int face) {
    // Faces count from 1, so face must lie between 1 and 4.
    const Hue& hue = ownColour[face - 1];
    // The light is centred on the area, while pane only cuts it out, so both may differ. The
    // radius is .56 of the diagonal: an area of 300 by 400 gives 280, and its corners, 250 away,
    // stay just inside the darkest stop.
    clipped(pane, all({filled(around(area.middle(), std::hypot(area.w, area.h) * .56,
        {{0, hue.light}, {.42, mix(hue.light, hue.body, .6)}, {.75, hue.body}, {1, mix(hue.body, hue.deep, .8)}}))}))(c);
}

static void pools(const Board& board) {
    const Texts names[] = {{"HORSESHOE CRAB", "鲎", "CON SAM", "BELANGKAS", "แมงดา"}, {"FISH", "鱼", "CÁ", "IKAN", "ปลา"},
                           {"PRAWN", "虾", "TÔM", "UDANG", "กุ้ง"}, {"FLOWER", "花", "HOA", "BUNGA", "ดอกไม้"}};
    for (int face = 1; face <= 4; ++face) {
        const std::string area = numbered("face_#", face);
        const Area box = board.box(area);
        board.field(box, fieldCorner);
        window(board.c, box, plate(box.grown(-4), 9), face);
        // Dark bands at the top and bottom, 50 and 44 high, keep the name and the odds readable on
        // the bright pane. They come before the creature, so they do not darken it.
        for (const bool foot : {false, true})
            clipped(plate(box.grown(-4), 9), filled(foot ? down(box.y + box.h - 44, box.y + box.h, {{0, {0x04102c, 0}}, {1, {0x04102c, .7}}})
                                                         : down(box.y, box.y + 50, {{0, {0x04102c, .7}}, {1, {0x04102c, 0}}})))(board.c);
        const bool tall = face == 1;  // the horseshoe crab is tall, and must fit between name and odds
        board.faces.bare(face, box.middle() + Point{0, tall ? 7. : 3.}, tall ? 158 : 178);
        board.heading(board.say(names[face - 1]), {box.middle().x, box.y + 25}, 23, box.w - 24);
        board.odds(area, {box.middle().x, box.y + box.h - 21}, 22);
    }
    // Fields with two creatures, divided by a slanting gold line.
    for (const std::string& area : board.areas("faces_")) {
        const Area box = board.box(area), pane = box.grown(-4);
        // The dividing line leans: it begins 20 right of the middle at the top and ends 20 left of
        // it at the bottom.
        const Point middle = box.middle(), upper{middle.x + 20, pane.y}, lower{middle.x - 20, pane.y + pane.h};
        board.field(box, fieldCorner);
        const auto both = rules::dice::facesOf(area);
        for (const bool right : {false, true}) {
            const double edge = right ? pane.x + pane.w : pane.x;
            // Two cuts at once: the rounded pane and the half on this side of the slanting line.
            // The four corners go around in order, because a crossed order would give a bow tie
            // instead of a half.
            clipped(plate(pane, 9), clipped(facet({upper, lower, {edge, pane.y + pane.h}, {edge, pane.y}}), [&](cairo_t* c) {
                // The light is centred on this half of the box, though the colour fills the pane
                // up to the slanting cut. The bool picks the first or second face of the bet.
                window(c, {right ? middle.x : box.x, box.y, box.w / 2, box.h}, plate(pane), both[right]);
                Faces(c, board.game.look, 190).bare(both[right], middle + Point{right ? 66. : -66., 10}, 92);
            }))(board.c);
        }
        // The lines come after both halves and cover the seam. The dark one is 6 wide and the gold
        // 3.4, which leaves 1.3 of dark on either side.
        drawn(curve({upper, lower}), 0x5c3404, 6)(board.c);
        drawn(curve({upper, lower}), 0xffe080, 3.4)(board.c);
        // The odds stand at the top, since chips lie below.
        const Shape tab = plate(middle.x - 44, pane.y - 12, 88, 37, 9);
        // The tab starts 12 above the pane and is cut there, so 25 of its 37 remain and it seems
        // to hang from the upper edge.
        clipped(plate(pane, 9), all({painted(tab, down(pane.y, pane.y + 25, {0x1c4c94, 0x08204c})), drawn(tab, 0xffe080, 2.6)}))(board.c);
        board.odds(area, {middle.x, pane.y + 12}, 20, 78);
    }
    // This board works only with a ColumnSpec as history; std::get throws for another type.
    const auto& column = std::get<tables::ColumnSpec>(board.game.spec.history);
    board.heading(board.say({"LATEST", "最新", "MỚI NHẤT", "TERBARU", "ล่าสุด"}), {column.newest.x + column.entry.width / 2., 455}, 18, 130);
}

static void medallion(cairo_t* c, int face) {
    const Hue& hue = ownColour[face - 1];
    Figure disk(c, Size{100, 100});
    // Drawn in a square of 100. The gold disc is 5 larger than the coloured one and shows as a
    // rim.
    disk.add(matter::forged(metal::gold, 3), disc({50, 49}, 47));
    disk.mark(disc({50, 49}, 42), around({42, 34}, 62, {{0, hue.light}, {.5, hue.body}, {1, hue.deep}}));
    place(c, disk.canvas, 1);
}

static void addOwn(Gallery& gallery, const Game& game) {
    // The game's view must be a TopSpec, or std::get throws.
    const auto& top = std::get<tables::TopSpec>(game.dice.view);
    gallery.add(top.dish.key, [](cairo_t* c, const Wanted& wanted) {
        // A pool of moonlight in the dark around the dish.
        const Tones pool{{0, {0xbfe0ff, .8}}, {.82, {0x9cc8f4, .5}}, {1, {0x9cc8f4, 0}}};
        // A disc of radius 1 is stretched to 278 by 118, and its gradient with it, so the glow
        // fades evenly around the oval dish.
        placed(painted(disc({}, 1), around({}, 1, pool)), {280, 121}, 278, 118)(c);
        const Disc rim{{280, 118}, 246, 99};
        Figure plate(c, wanted.size);
        dish(plate, rim, matter::porcelain, {0xf8fcff}, around(rim.centre - Point{40, 20}, 250, {0xffffff, 0xdcecf8, 0x8cb4d8, 0x3c6ca8}),
             rim.times(.9).edgePattern(painted(together({disc({}, 9), star({0, 5}, 5, 15, 7)}), 0x2450b0), 36, 2 * pi));
        for (const double share : {.78, .42}) plate.mark(drawn(rim.times(share).shape(), {0x2450b0, .6}, 2.4));
        const Shape tip = blob("282,123 | 270,136 234,150 | 330,150 294,136"), brim = oval({282, 152}, 50, 9);
        // The middle of this reflection is at x 282, close to the dish's centre at 280.
        plate.smudge(together({tip, brim}), {0xd89820, .38}, 1.6);  // the top's reflection in the glaze
        plate.mark(strand("96,92 150,62 230,46", 12, 3), {0xffffff, .8});
        plate.outline({0x180808, .8});
        place(c, plate.canvas, 2);
    });
    addFigure(gallery, top.crown.key, crown);
    gallery.add(tables::areaLight.key, [](cairo_t* c, const Wanted& wanted) {
        // The light's picture has a margin of areaGlow around the field. The corner is the same as
        // in pools, so the light follows the field's edge.
        goldLight(c, Area{0, 0, wanted.size.w, wanted.size.h}.grown(-tables::areaGlow), fieldCorner);
    });
    addFigure(gallery, top.foot.key, foot);
    for (int face = 1; face <= 4; ++face) {
        // The number in the key and the creature on the side belong together: top_side_1 shows the
        // first entry of shoreLife.
        addFigure(gallery, numbered("top_side_#", face), [face](Figure& figure) { side(figure, shoreLife[std::size_t(face - 1)]); });
        gallery.add(numbered("result_#", face), [face, &look = game.look](cairo_t* c, const Wanted& wanted) {
            const Point middle{wanted.size.w / 2, wanted.size.h / 2};
            // The creature leaps out of its disc, with splashing water.
            SeededRandom chance(face);
            Layer splash(c);
            for (int i = 0; i < 34; ++i) {
                // In a picture 200 wide, the jets start 50 from the middle and end between 72 and
                // 98, inside the half width of 100.
                const double angle = chance.between(0, 2 * pi), reach = middle.x * chance.between(.72, .98);
                painted(strand({polar(middle, angle, middle.x * .5), polar(middle, angle, reach)}, 15, 2), mix(0x6ac8f0, 0xffffff, chance.between(0, 1)))(splash);
                painted(disc(polar(middle, angle + .06, reach), chance.between(1.5, 4.6)), 0xe8fcff)(splash);
            }
            // The splash goes down before the medal, whose ring covers the roots of the jets.
            place(c, splash, 2);
            Figure medal(c, wanted.size);
            medal.add(matter::cast(metal::gold), art::ring(middle, middle.x * .76, middle.x * .64));
            // Radius .65 is a little more than the ring's inner .64, so no gap opens between them.
            medal.mark(disc(middle, middle.x * .65), around(middle - Point{14, 20}, middle.x * .8, {0xfffcec, 0x9ce0f0, 0x1c78b8}));
            place(c, medal.canvas, 3);
            // The ring is .76 of the picture's width and the creature .84, so it sticks out over
            // the rim. That is why it is drawn last.
            Faces(c, look, wanted.size.w).bare(face, middle, wanted.size.w * .84);
        });
    }
}

Look look() {
    // The texts come in a fixed order of languages: English, Chinese, Vietnamese, Indonesian,
    // Thai. The other lists in this file keep to it.
    const Texts round{"Press DEAL. The top spins, and the face that it turns to you at rest wins.", "按“开”转动陀螺，停下时朝向您的一面获胜。",
                      "Nhấn MỞ. Con quay xoay, mặt hướng về bạn khi nó dừng sẽ thắng.",
                      "Tekan BUKA. Gasing berputar, sisi yang menghadap Anda saat berhenti menang.",
                      "กด “เปิด” ลูกข่างจะหมุน หน้าที่หันหาคุณ เมื่อหยุดคือผู้ชนะ"};
    const Texts history{"THE LATEST SPINS", "最近结果", "CÁC VÁN GẦN NHẤT", "PUTARAN TERAKHIR", "ผลล่าสุด"};
    // Each bet names one example field and the faces that win on it, so faces_23 goes with 2 and
    // 3.
    const std::vector<Rule> bets{
        {{"One face: the top rests on it.", "单面：陀螺停在该面。", "Một mặt: con quay dừng ở mặt đó.", "Satu sisi: gasing berhenti di sisi itu.",
          "หน้าเดียว: ลูกข่างหยุดที่หน้านั้น"}, {"face_1"}, {1}},
        {{"Two faces: the top rests on either of them.", "两面：陀螺停在其中任一面。", "Hai mặt: con quay dừng ở một trong hai mặt.",
          "Dua sisi: gasing berhenti di salah satunya.", "สองหน้า: ลูกข่างหยุดที่ หน้าใดหน้าหนึ่ง"}, {"faces_23"}, {2, 3}}};
    // The number seven is written out in all five languages, so these texts have to change if the
    // column's length does.
    const std::vector<Rule> column{
        {{"The column at the right shows the last seven faces.", "右侧一栏显示最近七局的结果。", "Cột bên phải hiện bảy kết quả gần nhất.",
          "Kolom di kanan menampilkan tujuh hasil terakhir.", "แถวด้านขวา แสดงผลเจ็ดรอบล่าสุด"}},
        {{"The newest stands at its foot, the oldest at its top.", "最新的在最下方，最早的在最上方。", "Mới nhất ở dưới cùng, cũ nhất ở trên cùng.",
          "Yang terbaru di bawah, yang terlama di atas.", "ล่าสุดอยู่ล่างสุด เก่าสุดอยู่บนสุด"}},
        {{"All four faces are equally likely, whatever came before.", "无论之前结果如何，四面的机会均等。", "Bốn mặt có cơ hội như nhau, bất kể các ván trước.",
          "Keempat sisi sama peluangnya, apa pun hasil sebelumnya.", "ทั้งสี่หน้ามีโอกาสเท่ากัน ไม่ขึ้นกับผลก่อนหน้า"}}};
    // The id is what lookOf searches for, so it must equal the id in the table's spec.
    return {{"casino_belangkai", 0x2f64a0, 0x14305a, 0xf2d48c, &metal::gold, marble(0x1c3454, 0x7a9cc0), {}, typeface::sport},
            tidalFlat, {0x1c64a8, 0x0a3470, 0x061c48}, pools, medallion, shoreLife, addOwn,
            {howToPlay(round), {paysTitle, bets}, {history, column}}};
}

static void topOnShell(Figure& figure) {
    figure.view({-7, -9}, 194);
    // Squeezed to .3 of its height, the crab seems to lie flat under the top.
    figure.mark([](cairo_t* c) { placed([](cairo_t* c) { stamp(c, creaturePicture(horseshoeCrab, scaleOf(c) * 2), {}, 150); }, {90, 116}, 1, .3)(c); });
    figure.mark([](cairo_t* c) {
        // Moves the top's tip to 88, 116, near the middle of the shell, then tilts and shrinks the
        // top about that point. At .37 its height of 318 becomes about 118.
        cairo_translate(c, 88, 116);
        cairo_rotate(c, .16);
        cairo_scale(c, .4, .37);
        wholeTop(c, hibiscus);
    });
    for (const double side : {-1., 1.}) figure.mark(drawn(curve({{96 + side * 50, 48}, {96 + side * 60, 64}, {94 + side * 48, 82}}), 0xf2d48c, 3));
}

TileLook tile() { return {"casino_belangkai", "Belangkai", 0x1f4570, 0xf2d48c, metal::gold, topOnShell, typeface::sport, "四面陀螺"}; }

}  // namespace art::casino_belangkai
