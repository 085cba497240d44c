/*
 * Paints the dragon and the tiger as busts at rest, or as winner and loser of a round.
 * `dragonParts` and `tigerParts` draw the animals at rest, facing right, and change only the
 * eyelids with the luck. `beast` then tilts, scales, tints and cuts the whole picture. `dragonIn`
 * and `tigerIn` lay the blow over it, and their effects match in pairs: the dragon's lightning
 * strikes the tiger, and the tiger's paw leaves scratches on the dragon. The fixed coordinates of
 * all parts belong together, so moving one part usually means moving its neighbours.
 */
#include "media/tables/cards/Beasts.h"

#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"
#include "media/parts/Fur.h"
#include "media/parts/Jaws.h"
#include "media/parts/Scales.h"
#include "media/tables/cards/CardScenery.h"

namespace art {

namespace {

// ---------------------------------------------------------------- the dragon

constexpr Hue dragonHide{0x8fe0ff, 0x2f7ff0, 0x142c94};

void dragonNeck(Figure& figure) {
    const Line spine{"92,204 62,174 50,134 72,92"};
    // The spikes come before the neck, which covers their roots. Each root is pushed 10 units
    // inwards for that, and its tip points back and up.
    for (const Point root : Line{"60,194 44,178 34,158 30,136 34,114"})
        figure.add(matter::horn, leaf(root + Point{10, 2}, root + Point{-22, -12}, 9, 3),
                   along(root, root + Point{-22, -12}, {0xe8541c, 0xffd45c}));
    figure.add(matter::hide, strand(spine, 58, 52), dragonHide.body,
               scales({10, 70}, {130, 210}, 11, 1.4, [](Point at) {
                   // The scales grow darker downwards: the share of the light tone is .74 at y =
                   // 70 and .41 at y = 210.
                   return mix(dragonHide.deep, dragonHide.light, std::clamp(.62 - (at.y - 120) / 420, 0., 1.));
               }));
    const Line belly{"112,198 85,168 73,136 90,104"};
    figure.add(matter::horn, strand(belly, 20, 17), down(100, 200, {0xfff0c0, 0xf0b040}),
               drawn(rungs(belly, 22, 19, 11), {0x8a4a10, .8}, 1.2));
}

void dragonParts(Figure& figure, Luck luck) {
    dragonNeck(figure);
    // The loser's eyelid is mostly closed. The tiger uses the same value.
    dragonHead(figure, dragonHide, luck == Luck::sorry ? .82 : 0);
}

// ---------------------------------------------------------------- the tiger

constexpr Hue tigerCoat{0xffc458, 0xf5841c, 0xb8420c};
constexpr Colour tigerWhite = 0xfff6e6, tigerBlack = 0x24100c;

Drawing stripes(std::initializer_list<Line> lines, double width) {
    std::vector<Drawing> each;
    for (const Line& line : lines) {
        // Both parts share the line's second point, where the stripe is widest, and the disc
        // rounds the joint. A line needs at least two points for these ranges, and those used here
        // have three or more.
        const Line first(line.begin(), line.begin() + 2), rest(line.begin() + 1, line.end());
        each.push_back(painted(together({strand(first, .8, width), disc(line[1], width / 2), strand(rest, width, .5)}), tigerBlack));
    }
    return all(each);
}

Drawing tigerHair(Point from, Point to) {
    // The hair flows away from a point at the nose. Neck and skull share this centre, so the fur
    // runs on from one to the other.
    return hairs(900, from, to, {{0xffe0a0, 0xf5841c, 0x9a3a0c}, 7, .4, .25, awayFrom({190, 70})});
}

void tigerNeck(Figure& figure) {
    figure.add(matter::fur, blob("12,204 | 12,150 28,102 58,64 104,104 124,150 126,204 |"), glazed(50, 230, tigerCoat),
               all({painted(blob("96,120 132,130 136,210 86,210 92,170"), tigerWhite), tigerHair({0, 60}, {130, 204}),
                    stripes({"40,78 44,104 56,134 76,154", "22,104 29,130 44,158 70,178", "8,138 18,162 34,186 56,202",
                             "128,160 108,168 84,164", "130,184 108,190 80,186"},
                            9)}));
    // White locks of the cheek fan out from one root, which the skull covers later.
    for (const Point tip : Line{"104,166 84,160 64,150 48,134 40,114"})
        lock(figure, {{96, 104}, tip, 12, -4, 0xd8b898, tigerWhite});
}

void tigerSkull(Figure& figure) {
    Clay clay(figure);
    clay.mass(blob("50,82 62,54 92,38 122,41 142,54 160,64 182,74 | 188,88 185,103 170,112 148,108 126,104 | "
                   "112,114 100,132 76,132 56,112"),
              .55);
    clay.swell(oval({166, 97}, 20, 13), 6).swell(oval({92, 98}, 26, 24), 5).swell(oval({128, 55}, 16, 7, .4), 3);
    // A negative swell makes a hollow: this is the socket in which `tigerParts` sets the eye.
    clay.swell(oval({130, 69}, 12, 8), -3);
    // The paint goes on in layers: coat, white patches, hair, then stripes, which would vanish
    // under the hair if they came earlier. The stripes become finer towards the muzzle, from 7 to
    // 2.2.
    clay.finish(matter::fur, all({filled(glazed(30, 150, tigerCoat)),
                                  painted(blob("192,84 166,82 144,88 118,92 92,110 60,112 70,140 190,124"), tigerWhite),
                                  painted(oval({127, 66}, 18, 13, .35), tigerWhite), tigerHair({50, 36}, {150, 104}),
                                  stripes({"88,42 78,68 82,98 100,120", "70,50 63,80 68,108 84,130", "112,70 99,80 100,96 112,106"}, 7),
                                  stripes({"100,36 102,48 96,62", "114,38 115,48 108,58", "128,42 127,51 120,55"}, 5),
                                  stripes({"146,56 147,66 142,78", "156,61 157,69 153,78", "166,66 166,72 163,79"}, 2.2),
                                  drawn(curve("184,106 170,112 148,107 126,103 114,112"), tigerBlack, 4.5)}));
    figure.add(matter::wax, blob("172,72 | 185,74 191,81 187,92 | 180,84"), down(72, 92, {0xf09890, 0xa83c48}));
    for (const Point dot : Line{"158,94 165,93 172,94 156,101 163,101 171,101"}) figure.mark(disc(dot, 1.1), tigerBlack);
}

void tigerEar(Figure& figure, Point at, double light) {
    figure.add(matter::fur, oval(at, 16, 20, -.5), tigerBlack);
    figure.add(matter::fur, oval(at + Point{4, 2}, 11, 15, -.4), around(at + Point{7, 6}, 18, {{0, 0x8a3c30}, {1, tigerWhite * light}}));
}

void tigerParts(Figure& figure, Luck luck) {
    // The order runs from far to near. The far ear is dimmed and lies behind neck and skull, while
    // the near ear follows the skull.
    tigerEar(figure, {98, 32}, .7);
    tigerNeck(figure);
    throat(figure, blob("110,104 | 178,104 | 164,120 168,138 | 130,134"), "120,120 144,128 164,128");
    // Teeth come before the part that holds them: the lower jaw hides the roots of these, and the
    // skull those of the upper fangs.
    fangs(figure, {"164,142 168,130 166,120"}, 8);
    fangs(figure, {"150,138 151,130", "140,134 141,127"}, 5);
    figure.add(matter::fur, blob("98,110 122,122 148,136 174,138 | 172,151 154,159 120,151 92,134"),
               down(120, 162, {{0, tigerWhite}, {1, 0xe0c8b0}}), drawn(curve("110,114 124,123 148,136 174,138"), tigerBlack, 4.5));
    fangs(figure, {"176,106 178,120 174,132"}, 9);
    fangs(figure, {"160,106 159,118", "148,104 147,115", "137,102 137,111"}, 5.5);
    tigerSkull(figure);
    tigerEar(figure, {68, 44}, 1);
    eyeIn(figure, {.centre = {131, 68}, .radius = 6.4, .bright = 0xe8f05c, .dark = 0x7a8a0a, .lid = tigerCoat.body, .rimWidth = 2.2,
        .closed = luck == Luck::sorry ? .82 : 0},
          almond({142, 74}, {118, 63}, 6, 6.5));
    figure.mark(strand("146,74 132,61 114,57", 1.5, 5), tigerBlack);
    for (const Line& whisker : {Line{"160,95 136,92 112,98"}, {"160,100 138,102 116,114"}, {"164,92 144,84 120,84"}})
        figure.mark(strand(whisker, 1.5, .4), white);
}

void tigerPaw(Figure& figure, Point middle, double size, double turn) {
    const auto at = [&](double x, double y) { return polar(polar(middle, turn, x * size), turn + pi / 2, y * size); };
    figure.add(matter::fur, oval(middle, size, size * .82, turn), around(middle - Point{size * .3, size * .4}, size * 1.5, {0xffd080, 0xf5841c, 0xb8420c}));
    // Each claw is drawn before its toe, so the toe covers the root. The outer toes sit further
    // back, at .40 against .48, which rounds the front of the paw.
    for (const double x : {-.72, -.25, .25, .72}) {
        figure.add(matter::horn, strand({at(x * 1.05, .85), at(x * 1.12, 1.25), at(x * 1.04, 1.55)}, size * .26, size * .03), 0xfffaf0);
        figure.add(matter::fur, oval(at(x, .52 - std::abs(x) * .16), size * .3, size * .42, turn), mix(tigerWhite, 0xffc878, .35));
    }
}

// Lightning between the two beasts. It leaves the winner's mouth, and comes from the right edge in the loser's picture.
void lightning(cairo_t* c, Luck luck) {
    const char* sent[] = {"150,112 166,100 | 172,112 | 190,96 | 196,106 | 214,92", "152,116 170,120 | 178,112 | 194,124 | 212,116"};
    const char* met[] = {"214,96 200,104 | 196,94 | 184,102", "214,120 202,114 | 198,124 | 182,118"};
    Layer bolt(c);
    // The widths follow the path's direction. The bolt leaves the winner thin and swells from 3 to
    // 7, then enters the loser's picture at 6 and thins to 2 at the face.
    for (const char* path : luck == Luck::glad ? sent : met) painted(strand(path, luck == Luck::glad ? 3 : 6, luck == Luck::glad ? 7 : 2), white)(bolt);
    shadow(c, bolt, 0x6ac0ff, {}, 8, 2.6);
    bolt.put(c);
    // Seven sparks surround the point of impact, at distances of 16, 24 and 32 in turn.
    if (luck == Luck::sorry)
        for (int i = 0; i < 7; i++) painted(star(polar({184, 106}, i * .9, 16 + i % 3 * 8), 4, 6, 1.8), 0xeaf8ff)(c);
}

// Three scratches across the muzzle.
void slashes(cairo_t* c) {
    Layer cut(c);
    // Each scratch starts 15 units left of the last but ends only 12 left of it, so they draw
    // together downwards as they widen from 1 to 5.
    for (int i = 0; i < 3; i++) painted(strand({{212. - i * 15, 58. + i * 3}, {190. - i * 14, 92.}, {176. - i * 12, 132.}}, 1, 5), white)(cut);
    shadow(c, cut, 0xffa030, {}, 6, 2.4);
    cut.put(c);
}

Drawing beast(void (*parts)(Figure&, Luck), Colour outline, Luck luck, double foot) {
    return [=](cairo_t* c) {
        // The layer begins left of and above the origin, to keep parts that tilt and growth carry
        // past it.
        const Area room{-14, -12, 236, 224};
        Layer layer(c, room);
        cairo_save(layer);
        if (luck != Luck::calm) {
            // The beast turns and scales around 84, 190 at the foot of its neck. A winner rises,
            // tilts back and grows by 5%, and a loser does the opposite. `onBeast` repeats these
            // numbers and must change with them.
            const double up = luck == Luck::glad ? 1 : -1;
            cairo_translate(layer, 84 - up * 3, 190 - up * 4);
            cairo_rotate(layer, -.11 * up);
            cairo_scale(layer, 1 + .05 * up, 1 + .05 * up);
            cairo_translate(layer, -84, -190);
        }
        Figure figure(layer, Area{0, 0, beastSize.w, beastSize.h + 8});
        parts(figure, luck);
        figure.outline(outline, 1.4);
        figure.canvas.put(layer);
        // Restored before the tint and the cut, so that the lower edge stays level however the
        // beast tilts.
        cairo_restore(layer);
        if (luck == Luck::sorry) tint(layer, filled({0x14143c, .34}));
        // A positive `foot` cuts the beast sharply at that height. With 0, as for the busts, it
        // fades out between 176 and 199.
        fade(layer, foot > 0 ? painted(plate(room.x, room.y, room.w, foot - room.y), white) : filled(down(176, 199, {{0, white}, {1, {0xffffff, 0}}})));
        layer.put(c);
    };
}

}  // namespace

void dragonBust(cairo_t* c) { beast(dragonParts, 0x0a1040, Luck::calm, 0)(c); }

void tigerBust(cairo_t* c) { beast(tigerParts, 0x2a0c04, Luck::calm, 0)(c); }

Point onBeast(Luck luck, Point atRest) {
    if (luck == Luck::calm) return atRest;
    const double up = luck == Luck::glad ? 1 : -1;
    const Point pivot{84, 190};
    // The same movement as in `beast`, for things placed on the animal. For a winner, the point
    // 84, 90 lies 100 above the pivot; it ends 105 from 81, 186, at about 69.5, 81.6.
    return polar(pivot - Point{3, 4} * up, angleOf(pivot, atRest) - .11 * up, distance(pivot, atRest) * (1 + .05 * up));
}

Drawing dragonIn(Luck luck, double foot) {
    const Drawing head = beast(dragonParts, 0x0a1040, luck, foot);
    if (luck == Luck::calm) return head;
    // The effects are drawn over the finished head in the picture's own coordinates, so they
    // neither tilt with it nor end at `foot`.
    return all({head, luck == Luck::glad ? Drawing([](cairo_t* c) { lightning(c, Luck::glad); }) : Drawing(slashes)});
}

Drawing tigerIn(Luck luck, double foot) {
    const Drawing head = beast(tigerParts, 0x2a0c04, luck, foot);
    if (luck == Luck::calm) return head;
    if (luck == Luck::sorry) return all({head, [](cairo_t* c) { lightning(c, Luck::sorry); }});
    return all({head, [](cairo_t* c) {
                    // The foreleg is a figure of its own with its own outline, so it lies over the
                    // head and isn't moved or cut by `beast`. The paw is added after the leg to
                    // cover its end.
                    Figure arm(c, Area{90, 90, 120, 110});
                    arm.add(matter::fur, strand("96,206 128,190 168,160", 44, 34), glazed(130, 210, tigerCoat), all({
                        painted(strand("120,170 132,184 134,200", 7, 2), tigerBlack), painted(strand("142,158 152,174 152,188", 7, 2), tigerBlack)}));
                    tigerPaw(arm, {178, 152}, 25, -.6);
                    arm.outline(0x2a0c04, 1.4);
                    arm.canvas.put(c);
                }});
}

}  // namespace art
