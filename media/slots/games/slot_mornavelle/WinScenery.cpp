// The scenery of the win celebrations: a palace under an eclipsed sun, of which only the corona shines.
#include "media/paint/Noise.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/parts/Wings.h"
#include "media/slots/WinSceneryParts.h"
#include "media/slots/games/slot_mornavelle/Symbols.h"

namespace art::slot_mornavelle {

// Apart from the shaft's length and the windows, the measures are multiples of half, so a wider
// tower also gets a taller roof. The value top is where the roof begins: with half 20 its tip is
// 54 higher. Windows follow every 62 down to y 500, five for a top of 180 and one for 420.
static void spire(Figure& palace, double x, double half, double top) {
    palace.add(matter::stone, plate(x - half * .8, top, half * 1.6, 640), 0x584898);
    palace.add(matter::stone, plate(x - half, top - 6, half * 2, 12, 2), 0x8878c8);
    palace.add(matter::enamel, blob({{x - half * .86, top - 6, corner}, {x - half, top - half * .8}, {x - half * .2, top - half * 1.8},
                                     {x, top - half * 2.7, corner},
                                     {x + half * .2, top - half * 1.8}, {x + half, top - half * .8}, {x + half * .86, top - 6, corner}}), 0x6848b0);
    palace.add(matter::cast(metal::gold), together({wire({{x, top - half * 2.6}, {x, top - half * 3.3}}, 3),
                                                    star({x, top - half * 3.4}, 8, half * .4, half * .16)}));
    for (double y = top + 26; y < 500; y += 62) palace.mark(plate(x - half * .24, y, half * .48, 34, half * .24), 0xffc860);
}

static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage);
    heavens(scene, true, winLight, 236);
    // Darkens the surroundings but not the sun. The veil is clear up to .4 of 620, that is 248
    // from the centre, just beyond the disc's radius of 236.
    filled(around(winLight, 620, {{0, {0x50186c, 0}}, {.4, {0x50186c, 0}}, {.62, {0x70206c, .5}}, {1, {0x180838, .8}}}))(scene);
    backlit(scene, [](cairo_t* c) {
        Figure palace(c);
        // Places the towers in pairs around x 480, so an out of 300 gives x 180 and 780. The
        // outer, taller ones come later and stand in front.
        for (const double side : {-1., 1.})
            for (const auto& [out, half, top] : {std::tuple{300., 20., 420.}, {352., 30., 340.}, {414., 40., 250.}, {470., 30., 180.}})
                spire(palace, 480 + side * out, half, top);
        palace.canvas.put(c);
    }, {0x140830, .74}, 0xffc070, {0, -1});
    // Follows the palace, which it has to mirror, and comes before the motes, which get no
    // reflection.
    reflect(scene, 520, .7, 3);
    motes(scene, 70, {20, 80}, {940, 560}, {0xffd254, white}, 5, 3);
    grade(scene, .1, 1.1, .08);
    scene.put(under);
}

static void streamer(cairo_t* c, int number) {
    // Looks random but depends on the number alone, so a streamer has the same shape each time.
    // The remainders give lengths of 52, 74, 96, 63 and 85 and half widths of .05, .11, .09 and
    // .07; together they repeat after 20 numbers.
    const double far = 52 + number * 7 % 5 * 11, half = .05 + number * 3 % 4 * .02;
    painted(blob({{dial(-half * 3, 12), corner}, dial(-half, far * .6), {dial(.03, far), corner}, dial(half, far * .6), {dial(half * 3, 12), corner}}),
            around({0, 0}, far, {{0, {0xfffff0, .41}}, {.4, {0xffd880, .26}}, {1, {0xff7040, 0}}}))(c);
}

// The board for the amount won: black marble with an edge that burns like the eclipsed sun's.
static void blackMarble(Figure& board, const Area& field) {
    // Kept as a drawing because it is used twice, blurred for the glow and sharp for the gold. The
    // line covers 4 to 14 outside the field and so hides the board's own edge at 10.
    const Drawing edge = drawn(plate(field.grown(9), 18), white, 10);
    board.add(matter::lacquer(5), plate(field.grown(10), 20), darkerAtEdges(field, 0x2c1c54), [&](cairo_t* c) {
        for (int i = 0; i < 7; i++) {  // veins at the edges, away from the amount won
            // Even veins start at the left edge and run right, odd ones the other way. They reach
            // 74 inwards.
            const double x = i % 2 ? field.x + field.w : field.x, in = i % 2 ? -1 : 1, y = field.y + (i + .3) * field.h / 7;
            drawn(curve({{x, y}, {x + in * 26, y + 12}, {x + in * 40, y - 6}, {x + in * 74, y + 10}}), {0xffc070, .3}, 1.4)(c);
        }
    });
    // The glow needs a layer of its own, since tint and blur would otherwise change the finished
    // board. It is merged before the gold edge, which has to lie on top.
    Layer glow = board.canvas.blank();
    edge(glow);
    tint(glow, filled(0xff7020));
    blur(glow, 5);
    board.canvas.merge(glow);
    board.add(matter::cast(metal::gold), edge);
    for (const double x : {field.x - 8, field.x + field.w + 8})
        for (const double y : {field.y - 8, field.y + field.h + 8}) {
            board.add(matter::cast(metal::gold), star({x, y}, 8, 17, 9));
            board.add(matter::pearl, disc({x, y}, 6), 0xd4e0ff);
        }
}

static void fan(Figure& figure, Point pin, double radius, double turn, Colour silk) {
    for (int i = 0; i < 11; i++) {
        // Eleven folds spread from turn - 1.32 to turn + 1.33, nearly even on both sides. A fold
        // is .25 wide but they are .24 apart, and the small overlap closes the seams.
        const double from = turn + (i - 5.5) * .24, to = from + .25;
        figure.add(matter::silk, facet({pin + dial(from, radius * .3), pin + dial(from, radius), pin + dial((from + to) / 2, radius * 1.04),
                                        pin + dial(to, radius),
                                        pin + dial(to, radius * .3)}), i % 2 ? silk : mix(silk, white, .3),
                   drawn(arc(pin, radius * .9, 0, 2 * pi), 0xffd060, radius * .05));
        figure.add(matter::cast(metal::gold), strand({pin, pin + dial(from, radius * .5)}, 3, 3));
    }
    figure.add(matter::cast(metal::gold), disc(pin, radius * .08));
}

static void silkAndFans(cairo_t* c) {
    // The area ends at y 90, above the pins of the fans at 104 to 110, so the fans seem to rise
    // from behind the lower edge.
    Figure ground(c, Area{-30, -50, 480, 140});
    ground.add(matter::silk, blob("-30,0 30,-4 80,22 140,26 210,52 290,58 350,78 430,88 | 430,110 | -30,110 |"),
               along({0, 0}, {400, 60}, {0xd82048, 0x781040}), [](cairo_t* c) {
        for (int i = 0; i < 9; i++) drawn(curve({{i * 46. - 30, 0}, {i * 46. + 10, 50}, {i * 46. - 6, 100}}),
                                          i % 2 ? Colour(0xff8098, .5) : Colour(0x400820, .5), 9)(c);
    });
    fan(ground, {250, 104}, 62, .3, 0x3050d8);
    fan(ground, {60, 108}, 86, -.1, 0xf0a020);
    // Added last because it stands between the other two and overlaps both.
    fan(ground, {164, 110}, 70, .2, 0xc02878);
    place(c, ground.canvas, 3);
}

// Hands over functions and settings; the pictures are painted when these functions are called.
WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(22, streamer), .shower = tumbling(flatFeather(0x2838b8, 0xff6078)), .board = boardOf(blackMarble),
            .jackpotOrnament = {ornament::fan(21, ornament::ray(metal::gold)), signs::arched},
            .ground = silkAndFans};
}

}  // namespace art::slot_mornavelle
