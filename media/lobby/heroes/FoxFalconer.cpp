/*
 * Draws a fox in a teal coat who holds up a gloved fist for a landing kestrel. foxFalconer lays
 * the pieces on one Figure from back to front, brush first and hat last, and that order is what
 * hides the joints, as later pieces cover the open ends of earlier ones. The brush, head and hat
 * are written at their places in the whole picture, with the feet near y 0 and up being negative;
 * head and hat get their lean only when they are posed.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/Paws.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"
#include "media/parts/Wings.h"

namespace art::greeter {

namespace fox {

constexpr Hue coat{0xffc080, 0xf0702a, 0x8a2c10}, snow{0xffffff, 0xfff4e8, 0xd8a890}, loden{0x7ad8c0, 0x1c7a78, 0x083440}, hide{0xd89860, 0x7a4020, 0x30140a};
constexpr Colour sock = 0x3a1c1c, trim = 0xffc83a;

void brush(Figure& p) {
    // The white patch runs up to y -200, past the tip of the brush at -188, so no coat colour is
    // left at the end.
    p.add(matter::fur, blob("20,-40 66,-14 118,-22 150,-66 152,-118 | 138,-160 116,-188 | 104,-150 92,-116 72,-84 30,-78"), lit({100, -90}, 90, coat),
          painted(blob("170,-112 | 148,-120 140,-106 128,-122 116,-110 104,-128 84,-118 | 90,-200 170,-200 |"), snow.body));
}

void head(Figure& p) {
    const Point at{0, -256};
    const auto node = [&](double x, double y, bool sharp = false) { return LinePoint(at + Point{x, y}, sharp); };
    // Multiplying x by side mirrors one written ear. The dark disc is centred at (58, -112), next
    // to the ear's point at (56, -110), so it colours just the tip.
    for (const double side : {-1., 1.}) {
        const Shape ear = blob({node(side * 14, -38, corner), node(side * 30, -76), node(side * 56, -110, corner), node(side * 66, -66), node(side * 58, -18, corner)});
        p.add(matter::fur, ear, lit(at + Point{side * 40, -60}, 50, coat), all({painted(blob({node(side * 26, -36, corner), node(side * 40, -70), node(side * 53, -90, corner), node(side * 54, -24, corner)}), 0xffe0cc),
                                                                                painted(disc(at + Point{side * 58, -112}, 24), sock)}));
    }
    const Shape cheeks = together({blob({node(0, 6, corner), node(26, 2), node(52, 0), node(82, 20, corner), node(56, 30), node(60, 42, corner), node(34, 46), node(0, 56)}),
                                   blob({node(0, 6, corner), node(-26, 2), node(-52, 0), node(-82, 20, corner), node(-56, 30), node(-60, 42, corner), node(-34, 46), node(0, 56)})});
    // Skull and muzzle are merged before the finish, so one coat runs over both without a seam.
    // The paints depend on their order: the coat fills the whole, the white cheeks start at y 6,
    // and the wedge from -20 to 20 brings the coat colour back over their upper edge at the nose.
    Clay(p).mass(blob({node(-50, -34), node(0, -52), node(50, -34), node(62, 0), node(80, 20, corner), node(56, 30), node(60, 42, corner), node(34, 46), node(0, 58), node(-34, 46), node(-60, 42, corner),
                       node(-56, 30), node(-80, 20, corner), node(-62, 0)}), .75).mass(oval(at + Point{0, 26}, 27, 24), .95)
        .finish(matter::fur, all({filled(lit(at - Point{10, 14}, 84, coat)), painted(cheeks, snow.body), painted(blob({node(-15, 6), node(0, -20), node(15, 6), node(12, 20), node(-12, 20)}), coat.body)}));
    for (const double side : {-1., 1.}) {
        // The lean takes the sign of side, so the eyes slant as mirror images; the gaze does not,
        // so both look the same way.
        merryEye(p, {.at = at + Point{side * 27, -9}, .size = 16, .iris = 0xd08a14, .lid = coat.body, .gaze = {.12, 0}, .hooded = .1, .lean = side * .14});
        p.smudge(oval(at + Point{side * 46, 16}, 9, 6), {0xff6a50, .4}, 3);
    }
    laugh(p, {.lip = {at + Point{-22, 31}, at + Point{-11, 37}, at + Point{0, 33}, at + Point{11, 37}, at + Point{22, 31}}, .depth = 17, .teeth = .14});
    p.add(matter::wax, blob({node(-14, 15), node(0, 10), node(14, 15), node(6, 25), node(0, 27), node(-6, 25)}), lit(at + Point{-4, 14}, 15, {0x8a7078, 0x2a1820, 0x0c060a}));
}

// The fox's hat, between the ears.
void hat(Figure& p) {
    // The feathers are rooted at (-22, -316), inside the crown that is added next and hides their
    // ends.
    for (const double lean : {-.95, -.6}) feather(p, {{-22, -316}, Point{-22, -316} + dial(lean, 62), 8, 0xa83a1c, 0xffd0a0, -5});
    p.add(matter::cloth, blob("-36,-302 | -34,-338 -12,-356 6,-346 30,-352 | 38,-302 | 0,-292"), across({-34, -350}, {36, -300}, loden));
    p.add(matter::silk, strand("-38,-308 0,-300 39,-308", 12, 12), trim);
    p.add(matter::cloth, blob("-66,-296 | -40,-306 0,-304 40,-306 66,-300 | 44,-286 0,-280 -44,-284"), across({-60, -310}, {60, -280}, loden));
}

}  // namespace fox

// A fox who holds out his glove, on which a kestrel lands.
void foxFalconer(Figure& p) {
    using namespace fox;
    brush(p);
    // The fox rests on one leg and sets the other one out.
    const auto boot = [&](Point knee, Point heel, double toes) {
        // The thigh starts at .7 of the knee's x, so the legs draw together upwards: a knee at x
        // 34 gives a hip at 23.8. Its open top at y -100 stays hidden because the coat is added
        // later.
        p.add(matter::cloth, strand({{knee.x * .7, -100}, knee}, 42, 34), lit(knee - Point{8, 20}, 40, {0xfff0d0, 0xd8b888, 0x7a5430}));
        p.add(matter::wax, together({strand({knee, heel - Point{0, 12}}, 36, 29), oval(heel + Point{toes * 9, -8}, 27, 12)}), lit(knee - Point{10, 0}, 56, hide));
        p.add(matter::wax, strand({knee - Point{19, 0}, knee + Point{0, 5}, knee + Point{19, 0}}, 10, 10), hide.light);
    };
    boot({-22, -50}, {-24, 0}, -1);
    boot({34, -54}, {52, -2}, 1);
    const Point fist{104, -238};
    // Needs at least two points, since the light is set from the second. The disc's radius of 21
    // is half the sleeve's first width of 42, which rounds off the shoulder.
    const auto sleeve = [&](const Line& bones) { p.add(matter::cloth, together({disc(bones[0], 21), strand(bones, 42, 32)}), lit(bones[1] - Point{8, 16}, 76, loden)); };
    // The trim repeats the hem a few units higher, with the slit at (4, -98) against (4, -96), so
    // hem and trim must be changed together.
    p.add(matter::cloth, blob("-44,-214 44,-214 | 62,-160 72,-100 94,-50 | 52,-42 22,-46 | 4,-96 | -12,-46 -50,-40 -88,-50 | -72,-100 -62,-160"), across({-80, -200}, {80, -10}, loden),
          all({folds({0, -250}, .62, 290, 9, alpha(loden.deep, .6), alpha(loden.light, .35)), drawn(curve("-90,-53 -50,-44 -12,-50 | 4,-98 | 22,-50 52,-46 96,-53"), trim, 6), drawn(curve("0,-214 4,-98"), alpha(loden.deep, .8), 3)}));
    for (const double y : {-168., -142.}) p.add(matter::cast(metal::gold), disc({11, y}, 5));
    p.add(matter::wax, strand("-70,-116 0,-108 70,-116", 14, 14), hide.body);
    p.add(matter::cast(metal::gold), plate(-10, -119, 22, 19, 4));
    sleeve({{44, -186}, {86, -172}, {98, -206}});
    p.add(matter::wax, strand({{96, -192}, fist}, 42, 30), across({80, -230}, {116, -190}, hide));
    p.add(matter::wax, oval(fist, 20, 17, -.4), lit(fist - Point{4, 4}, 22, hide));
    // Offset and zoom are fitted to the bird's feet: (-66, -122) and (-32, -100) in
    // landingKestrel, times .42 plus (20, 38), come to about (-7.7, -13.2) and (6.6, -4) from the
    // fist, which is on the glove's oval of 20 by 17.
    p.stamp(heroDrawing(landingKestrel, fist + Point{20, 38}, .42));
    sleeve({{-46, -186}, {-86, -148}, {-58, -116}});
    closedPaw(p, {-50, -113}, 17, .9, {0x9a6a5c, 0x4a2420, 0x1c0a0c});
    p.add(matter::fur, blob("-50,-220 0,-232 50,-220 | 56,-196 | 38,-200 | 30,-176 | 12,-188 | 0,-162 | -12,-188 | -30,-176 | -38,-200 | -56,-196 |"), lit({-8, -210}, 56, snow));
    posed(p, head, {0, -216}, {0, -218}, .05);
    // The hat is posed apart from the head and leans the other way, so moving the head does not
    // carry it along.
    posed(p, hat, {0, -290}, {-4, -296}, -.08);
}

}  // namespace art::greeter
