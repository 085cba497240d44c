// A sand arena under full stands and bunting, with a bull on the banker's throne.
#include "media/multiplayer/MultiplayerLook.h"
#include "media/multiplayer/bullRibbons.h"
#include "media/multiplayer/characters.h"
#include "media/multiplayer/games/casino_groupbull_multiplayer/Duel.h"
#include "media/parts/Coins.h"
#include "media/parts/Panels.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/tables/Cards.h"
#include "media/tables/Chips.h"
#include "media/tables/TablePerson.h"
#include "media/tables/Felt.h"
#include "records/Assets.h"

namespace art::casino_groupbull_multiplayer {

// Paints the bullring look of a banker game and hands it over as named pictures and words. The
// tile function describes the game's tile, while the dress function fills in a look with the
// scene, a panel colour, a function that adds pictures to a gallery, and the translated words. The
// static painters in between serve those two, and some serve both: the crowned bull sits on the
// tile's throne and is also the banker's portrait, and the crowd fills both the stands and the
// foot of the tile. Gallery pictures take their size, and their language where they carry text,
// from the request they are drawn for.
constexpr std::uint32_t festive[] = {0xe8382c, 0xffc838, 0x2a70e0, 0xf4f0e0, 0x2fb56a, 0xf08a2c};

// Fills the area with rows of spectators, measured in head radii, so one function serves large and
// small crowds. Rows go from top to bottom, 2.6 radii apart, while a body reaches 3.5 radii below
// its head's centre. Each row therefore covers the lower bodies of the row behind it, and drawing
// them in another order would put bodies over faces.
static void crowd(cairo_t* c, const Area& area, double head) {
    for (double y = area.y; y < area.y + area.h; y += head * 2.6)
        for (double x = area.x + noise(y, 1) * head * 2; x < area.x + area.w; x += head * 2.7) {
            // The row's start and each head's height are shifted by noise taken from the position,
            // which breaks up the grid without a random generator.
            const Point at{x, y + noise(x * 1.7, y) * head};
            // One number from 0 to 5 decides the whole outfit: shirt colour, skin, hat and arms.
            // For example, 500.4 is cut to 500, and 500 % 6 = 2 gives a blue shirt, the darker
            // skin, no hat and lowered arms. The absolute value must come before the cast, because
            // converting a negative double to an unsigned type is undefined.
            const auto dress = std::size_t(std::abs(noise(x * 3.3, y * 2.1)) * 997) % std::size(festive);
            painted(oval(at + Point{0, head * 2}, head * 1.4, head * 1.5), Colour(festive[dress]) * .85)(c);
            painted(disc(at, head), dress % 2 ? 0xe8b080 : 0xc88c5c, painted(disc(at - Point{0, head}, head), 0x2c1810))(c);
            for (const double side : {-.36, .36}) painted(disc(at + Point{side, .14} * head, head * .13), 0x2c1810)(c);
            drawn(arc(at + Point{0, head * .3}, head * .34, .5, pi - .5), 0x8a2018, head * .16)(c);
            // The values 0, 1 and 5 pass this test. Only 1 leaves a remainder other than zero, so
            // it gets the pale hat, and 0 and 5 get the dark one.
            if (dress % 5 < 2) {  // a straw hat
                painted(oval(at - Point{0, head * .5}, head * 1.6, head * .34), dress % 5 ? 0xf4dca0 : 0x5c2c1c)(c);
                painted(blob({{at + Point{-.8, -.5} * head, corner}, at + Point{-.7, -1.3} * head, at + Point{.7, -1.3} * head, {at + Point{.8, -.5} * head, corner}}),
                        dress % 5 ? 0xffecc0 : 0x7a4028)(c);
            }
            // Every third spectator raises the arms.
            if (dress % 3 == 0)
                for (const double side : {-1., 1.})
                    drawn(curve({at + Point{side * 1.1, 1.5} * head, at + Point{side * 1.5, -.6} * head}), 0xe8b080, head * .36)(c);
        }
}

// Paints the scene from back to front: stands, shade, boards, sand, bunting, hoof marks and
// sunlight. The order matters, since the floor cuts off the lower rows of the crowd and the
// bunting has to hang in front of them.
static void arena(cairo_t* c) {
    filled(0x3a1c14)(c);
    crowd(c, {-10, 84, 980, 110}, 9);
    // The shade is strongest at the top and fades to nothing at 250, so the stands sit back while
    // the ring keeps its full colour.
    filled(down(0, 250, {{0, {0x180c20, .3}}, {1, {0x180c20, 0}}}))(c);
    Figure floor(c);
    // This oval is 22 wider on each side than the sand painted next, so a rim of red boards with a
    // pale line stays visible around the ring.
    floor.add(matter::lacquer(5), oval({480, 520}, 760, 352), 0xb02c1c, drawn(oval({480, 520}, 752, 344), 0xf4f0e0, 3));
    floor.canvas.put(c);
    painted(oval({480, 524}, 738, 332), around({480, 400}, 600, {0xffe0a0, 0xf4b464, 0xb87034}), [](cairo_t* c) {
        // The factor .45 is the sand's own proportion, 332 / 738, so the raked rings run parallel
        // to its edge. Change both together.
        for (double radius = 60; radius < 760; radius += 22) drawn(oval({480, 524}, radius, radius * .45), {0x7a4014, .1}, 5)(c);
    })(c);
    for (int flag = 0; flag < 40; ++flag) {
        // Ten flags make one garland. The sine lowers the sixth flag by the full 12, to 134, and
        // the remainder brings every tenth flag back up to 122, where the next garland starts.
        const double x = 24. * flag, y = 122 + 12 * std::sin(flag % 10 * pi / 10);
        painted(facet({{x, y}, {x + 22, y + 1}, {x + 11, y + 24}}), festive[std::size_t(flag) % std::size(festive)])(c);
    }
    // The ground: hoof marks in the sand, and low sunlight across it.
    SeededRandom random(17);
    for (int i = 0; i < 90; ++i) {
        // The braces matter: they guarantee that x is drawn from the generator before y. Function
        // arguments in round brackets have no such order, and the marks could then differ between
        // compilers.
        const Point at{random.between(10, 950), random.between(250, 640)};
        for (const double side : {-1., 1.}) painted(oval(at + Point{side * 3.4, 0}, 2.8, 4.6, side * .25), {0x6a3410, .4})(c);
    }
    // The beams get a layer of their own so that the blur softens only them and not the scene
    // already painted on the canvas.
    Layer sun(c);
    for (const auto& [x, wide] : {std::pair{-60., 150.}, {250., 90.}, {520., 190.}})
        painted(facet({{x, 190}, {x + wide, 190}, {x + wide * 1.5 + 330, 640}, {x + 260, 640}}), {0xffe8a0, .2})(sun);
    blur(sun, 12);
    sun.put(c);
}

// The banker: a crowned bull whose shoulders fill the frame. His breath is visible.
static void crownedBull(Figure& figure) {
    // The robe, fur and head come first, then the breath, chain and crown that lie over them. The
    // parts are laid out around the middle line x = 92.
    figure.add(matter::silk, blob("50,112 | 134,112 | 170,128 180,176 | 4,176 | 14,128"), glazed(100, 200, hue::red));
    figure.add(matter::fur, blob("40,120 | 66,108 92,128 118,108 144,120 | 132,142 92,152 52,142 |"), 0xfff4e4, [](cairo_t* c) {
        for (const Point spot : Line{"58,128 76,138 108,138 126,128 92,140"}) painted(oval(spot, 3, 5), 0x241810)(c);
    });
    bullHead(figure);
    for (const double side : {-1., 1.})
        for (int puff = 0; puff < 4; ++puff)
            figure.smudge(disc({92 + side * (24. + 11 * puff), 122. + 3 * puff}, 5. + 2.4 * puff), {0xffffff, .8 - .16 * puff}, 3.4);
    const Line chain{{58, 150}, {74, 163}, {92, 168}, {110, 163}, {126, 150}};
    for (const Point at : placesAlong(chain, 9)) figure.add(matter::cast(metal::gold), disc(at, 5));
    // The star hangs just below the chain's lowest point, {92, 168}. Move the two together.
    figure.add(matter::forged(metal::gold, 2), star({92, 170}, 5, 11, 5));
    figure.add(matter::forged(metal::gold, 2), facet("64,42 56,4 77,20 92,-4 107,20 128,4 120,42"));
    figure.add(matter::gem, disc({92, 28}, 6), 0x3ca0ff);
    figure.addPair(matter::gem, disc({71, 31}, 4), 0xf0283c);
}

// The player's side: a bullfighter in an embroidered jacket, with a rose at her ear.
static void torera(Figure& figure) {
    // The shared table person draws the figure from these settings. The two functions add what is
    // special to her: one dresses the chest, the other adorns the head.
    tablePerson(figure,
                {.face = {.centre = {92, 86}, .size = 42, .skin = 0xffd8b8, .iris = 0x8a5a30, .eyeSize = .76, .smile = .85, .skull = Skull::slender,
                          .nose = Nose::straight, .chin = .12, .turn = .26},
                 .hair = {hairHue::brown, Haircut::bob, .3}, .coat = {0x8ac8ff, 0x2c68d8, 0x103080}, .rim = 184,
                 .dress = [](Figure& figure, const TablePerson& who) {
                     dinnerJacket(figure, who, 0x1c48b0, 0xe8283c);
                     for (const double side : {-1., 1.}) {
                         // A gold shoulder piece for each side, placed in the person's own chest
                         // measures. Multiplying by the side mirrors both the offset and the tilt.
                         figure.add(matter::cast(metal::gold), oval(who.chest(side * 1.14, 2.02), 17, 9, side * .4));
                         for (int tassel = -1; tassel <= 1; ++tassel)
                             figure.add(matter::cast(metal::gold),
                                        wire({who.chest(side * 1.14 + tassel * .24, 2.1), who.chest(side * 1.2 + tassel * .28, 2.5)}, 4));
                     }
                 },
                 .adorn = [](Figure& figure, const TablePerson& who) {
                     // Turns head measures into points on this face, so the hat, its braid and the
                     // rose follow the face's place, size and turn. The last argument makes a
                     // sharp corner, used where the hat's brim ends.
                     const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(onHead(who.face, x, y), sharp); };
                     earrings(figure, who, white);
                     figure.add(matter::fur, blob({at(-1.1, -.76, true), at(-1.42, -1.3), at(-.6, -1.76), at(0, -1.7), at(.6, -1.76), at(1.42, -1.3),
                         at(1.1, -.76, true), at(0, -1.04)}), 0x2c2838);
                     figure.add(matter::cast(metal::gold), strand({at(-1.1, -.84), at(0, -1.12), at(1.1, -.84)}, 5, 5));
                     blossom(figure, at(-1.06, -.3), 13, 0xf0284c);
                 },
                 .handsFree = false});
}

// Builds the tile's picture from back to front: the throne's gold frame, its silk, the bull, and
// last the crowd.
static void enthroned(Figure& figure) {
    figure.add(matter::forged(metal::gold, 3), plate(42, 14, 96, 140, 40));
    figure.add(matter::silk, plate(50, 22, 80, 130, 34), 0xb01c2c);
    // The bull is so small that his golden chain ends above the title.
    figure.stamp(portrait(crownedBull, {34, 2}, 112));
    // With heads of 7, the rows are 18.2 apart, so two rows fit into the height of 30. They are
    // stamped last to stand in front of the throne's foot and the bull's robe.
    figure.stamp([](cairo_t* c) { crowd(c, {4, 132, 176, 30}, 7); });
}

// The names follow the order used for texts throughout: English, Chinese, Vietnamese, Indonesian,
// Thai. They are matched by position, so a swapped pair would compile and show the wrong language.
TileLook tile() { return {"casino_groupbull_multiplayer", "Niu Niu Grandstand", 0xd0701e, 0x2a52b8, metal::gold, enthroned, typeface::sport,
                          "百人牛牛", "Ngầu Hầm Chung Bàn", "Niu Niu Bersama", "ไพ่วัววัว ร่วมโต๊ะ"}; }

// A rider's blanket: stripes of zigzag above and below.
static void woven(cairo_t* c, const Area& area, const Hue& hue) {
    // The blanket is built on its own layer, so that the weave, the trimmed outline and the
    // opacity apply to it as a whole and leave the panel beneath untouched.
    Layer blanket(c, area);
    const auto zigzag = [&](double y, double height, Colour colour) {
        Line path;
        // The limit lets the zigzag run past the right edge, so no gap is left there. At a width
        // of 100 the last point lies at 110.
        for (int i = 0; i * 11 <= area.w + 11; ++i) path.push_back({area.x + 11. * i, y + (i % 2 ? height : 0), corner});
        drawn(curve(path), colour, 4)(blanket);
    };
    painted(plate(area.x, area.y, area.w, 34), hue.deep * .6)(blanket);
    for (const double y : {area.y + 40, area.y + area.h - 26}) {
        zigzag(y, 9, 0xffc850), zigzag(y + 7, 9, mix(hue.light, white, .3));
        // The two pale lines enclose the pair of zigzags, which together reach from 0 to 16 below
        // y.
        for (const double edge : {-4., 21.}) painted(plate(area.x, y + edge, area.w, 2.4), 0xf4e0b0)(blanket);
    }
    weave(blanket);
    // The corner of 15 belongs to the zone panel's corner of 20 less the inset of 5, which keeps
    // the blanket's outline parallel to the panel's rim. This must follow the drawing, since it
    // also trims the zigzags that overrun the area.
    fade(blanket, painted(plate(area, 15), white));
    blanket.put(c, .9);
}

// The boards around the ring, braided in gold.
static void barrier(cairo_t* c, Size size, bool top) {
    // The braid lies on the side that faces the ring: near the lower edge of the top board and
    // near the upper edge of the bottom one. The gradient is reversed in the same way, so the
    // brighter red is always next to the braid.
    const double edge = top ? size.h - 5 : 4;
    painted(plate(0, 0, size.w, size.h), top ? down(0, size.h, {0x8a1c2c, 0xd0382c}) : down(0, size.h, {0xd0382c, 0x8a1c2c}), [&](cairo_t* c) {
        // The lozenges reach 30 to either side of x, so the loop goes one step beyond the width to
        // fill the right end.
        for (double x = 0; x < size.w + 60; x += 60) {
            drawn(curve({{x - 30, size.h * .5, corner}, {x, size.h * .22, corner}, {x + 30, size.h * .5, corner}, {x, size.h * .78, corner},
                {x - 30, size.h * .5}}), {0xffc860, .16}, 2)(c);
            painted(star({x, size.h * .5}, 4, 9, 3), {0xffd880, .2})(c);
        }
    })(c);
    Figure braid(c, size);
    braid.add(matter::cast(metal::gold), wire({{-10, edge}, {size.w + 10, edge}}, 6));
    // The studs sit 7 from the braid towards the board's middle, hence the change of sign.
    for (double x = 12; x < size.w; x += 24) braid.add(matter::cast(metal::gold), disc({x, edge + (top ? -7 : 7)}, 3.4));
    braid.canvas.put(c);
}

static void addTableParts(Gallery& gallery, const Hue& panelHue) {
    const auto addPanel = [&](const char* name, Hue hue, double corner, double below = 0) {
        // The painter copies the colour, corner and extra height, so it does not depend on this
        // function's variables when it is called later.
        gallery.add(name, [=](cairo_t* c, const Wanted& wanted) {
            panel(c, {3, 3, wanted.size.w - 6, wanted.size.h - 7 + below}, corner, hue, {&metal::gold, 2}, .92);
        });
    };
    for (const auto& [name, top] : {std::pair{"main/bg_top", true}, {"main/bg_bottom", false}})
        gallery.add(name, [top = top](cairo_t* c, const Wanted& wanted) { barrier(c, wanted.size, top); });
    gallery.add("main/duel", [](cairo_t* c, const Wanted&) {
        // Moves the origin so that the point {207, 370} of the duel's drawing lands in this
        // picture's upper left corner.
        cairo_translate(c, -207, -370);
        duel(c);
    });
    addPanel("main/total_bet_bg", panelHue, 22);
    // The extra 20 puts the panel's lower edge 16 below the picture, so its bottom rim and corners
    // are cut off and the tray seems to run on.
    addPanel("chip/bg_front", {0xe0a060, 0x9a5824, 0x4a2810}, 8, 20);
    // The tray has its front edge even before it gets its chips. Then the same edge lies before them, too.
    gallery.add("chip/bg_back", [](cairo_t* c, const Wanted& wanted) {
        const auto [w, h] = wanted.size;
        panel(c, {3, 3, w - 6, h + 13}, 24, {0xa06a38, 0x4a2810, 0x1c0c04}, {&metal::gold, 2}, .92);
        // The colours and corner are those of the front piece above, so both show the same edge.
        // Change them in both places.
        panel(c, {3, h - 17, w - 6, 35}, 8, {0xe0a060, 0x9a5824, 0x4a2810}, {&metal::gold, 2}, .92);
    });
    gallery.add("main/coin_bar", [=](cairo_t* c, const Wanted& wanted) { field(c, {2, 2, wanted.size.w - 4, wanted.size.h - 4}, 14, panelHue); });
    gallery.add("main/coin", [](cairo_t* c, const Wanted&) { coin(c, {16, 16}, 14); });
    for (const auto& [name, draw] : {Motif{"main/banker", crownedBull}, {"main/player", torera}})
        gallery.add(name, [draw = draw](cairo_t* c, const Wanted& wanted) { portrait(draw, {}, wanted.size.w)(c); });

    // Chips share the centre {38, 36} and a radius of 33. The dark layer below uses the same
    // centre and a radius of 34 to cover the rim as well, so these numbers belong together.
    const auto addChip = [&](const std::string& name, Colour colour) {
        gallery.add(name, [=](cairo_t* c, const Wanted&) {
            blankChip(c, {38, 36}, 33, colour, .1);
            painted(disc({38, 36}, 24), colour * .55, painted(star({38, 36}, 5, 17, 7), mix(colour, 0xffe8a0, .1) * .85))(c);
        });
    };
    // The order of the colours sets the names. The counter rises before use, so blue is number 1
    // and the dark chip number 6.
    for (int chip = 0; const std::uint32_t colour : {0x2a70e0u, 0x2fa84au, 0xdc2a3au, 0x8438e0u, 0xf29a14u, 0x30304au})
        addChip(numbered("chip/#", ++chip), colour);
    // A dark layer for chips that can't be used.
    gallery.add("chip/chip_disabled", [](cairo_t* c, const Wanted&) { painted(disc({38, 36}, 34), {0x141420, .5})(c); });

    // A std::string is used because looping over the bare literal would also visit its closing
    // zero character and add a fifth zone. The order makes spades 1, hearts 2, clubs 3 and
    // diamonds 4.
    for (int zone = 0; const char suit : std::string("SHCD"))
        gallery.add(numbered("zone/#", ++zone), [suit](cairo_t* c, const Wanted& wanted) {
            const Area area{4, 3, wanted.size.w - 8, wanted.size.h - 9};
            const bool red = suit == 'H' || suit == 'D';
            const Hue hue = red ? Hue{0xff9a6c, 0xe43a3c, 0x941428} : Hue{0x70d0ff, 0x2478d0, 0x103c88};
            panel(c, area, 20, hue, {&metal::gold, 4.5});
            // The inset of 5 leaves the panel's gold rim of 4.5 uncovered.
            woven(c, area.grown(-5), hue);
            Figure badge(c, wanted.size);
            // The badge is centred across the width, but its height is fixed at 116 and does not
            // follow the picture's size.
            const Point middle{area.middle().x, 116};
            badge.add(matter::cloth, disc(middle, 66), around(middle, 66, {{0, mix(hue.body, hue.light, .3)}, {1, hue.deep}}), drawn(disc(middle, 60), {0xffd070, .8}, 3));
            badge.add(matter::forged(metal::gold, 5), suitShape(suitOf(suit), middle, 84), 0xf0d0a0);
            // Small suit signs beside the sum, in a place without chips.
            for (const double x : {area.x + 23, area.x + area.w - 23})
                badge.add(matter::cast(metal::gold), suitShape(suitOf(suit), {x, 23}, 22), red ? 0xffc8a0 : 0xfff0c8);
            place(c, badge.canvas, 2);
        });
}

// Pictures that cover a whole zone (an area for bets): a frame of light if the zone has won, a shade if it has lost.
static void addVerdicts(Gallery& gallery) {
    // The insets are each 24 larger than those of the zone's panel. On a picture 48 wider and 48
    // higher than the zone's, laid over it with 24 spare on every side, this area matches the
    // panel exactly. The margin gives the glow room to spread.
    const auto blanket = [](Size size) { return Area{28, 27, size.w - 56, size.h - 57}; };
    gallery.add("zone/won", [=](cairo_t* c, const Wanted& wanted) {
        const Area area = blanket(wanted.size);
        Layer edge(c);
        drawn(plate(area.grown(2), 21), 0xfff4c0, 6)(edge);
        // Both glows are painted from the finished frame before the frame itself is put down, so
        // the bright line stays crisp on top: first a wide orange one, then a narrow yellow one.
        shadow(c, edge, 0xff9a1c, {0, 0}, 9, 2.4);
        shadow(c, edge, 0xffe060, {0, 0}, 3, 2);
        edge.put(c);
        // The corner lights stand 8 inside the area. With a radius of 26 they reach 18 beyond it,
        // which still fits into the margin of 27 or more.
        for (const Point corner : {Point{area.x + 8, area.y + 8}, {area.x + area.w - 8, area.y + 8}, {area.x + 8, area.y + area.h - 8}, {area.x + area.w - 8, area.y + area.h - 8}}) {
            glowSpot(c, corner, 26, {0xfff0b0, .9});
            painted(star(corner, 4, 24, 3), white)(c);
        }
    });
    gallery.add("zone/lost", [=](cairo_t* c, const Wanted& wanted) { painted(plate(blanket(wanted.size), 20), {0x1c0c14, .42})(c); });
}

static void addRecord(Gallery& gallery) {
    gallery.add("record/won", [](cairo_t* c, const Wanted& wanted) {
        Figure medal(c, wanted.size);
        medal.add(matter::forged(metal::gold, 3), disc({19, 18}, 16));
        medal.add(matter::lacquered, disc({19, 18}, 11), 0x1f9a4c);
        medal.add(matter::cast(metal::gold), star({19, 18}, 5, 10, 4.4));
        place(c, medal.canvas, 1.4);
    });
    // The lost mark shares its centre {19, 18} with the won medal but is smaller, 13 against 16,
    // and its cross is centred on the same point.
    gallery.add("record/lost", [](cairo_t* c, const Wanted& wanted) {
        Figure medal(c, wanted.size);
        medal.add(matter::forged(metal::iron, 2), disc({19, 18}, 13));
        medal.mark(drawn(together({curve("14,13 24,23"), curve("24,13 14,23")}), 0x181018, 4));
        place(c, medal.canvas, 1);
    });
    gallery.add("record/newest", [](cairo_t* c, const Wanted& wanted) {
        // The frame starts at 9 to leave room above for the pointer, whose tip at 14 reaches 5
        // into the frame.
        const Shape frame = plate(2, 9, wanted.size.w - 4, wanted.size.h - 11, 12);
        painted(frame, {0xffe08a, .24})(c);
        drawn(frame, 0xffd870, 2.4)(c);
        painted(facet({{wanted.size.w / 2 - 9, 1}, {wanted.size.w / 2 + 9, 1}, {wanted.size.w / 2, 14}}), 0xffd870)(c);
    });
}

static void addNotices(Gallery& gallery, const Hue& panelHue) {
    // Adds one picture with text on a painted ground. The ground comes first so that the text lies
    // over it. The language is chosen at each drawing, so one entry serves all five. The margin is
    // the total for both sides, as the text is centred, and the outline's width follows the
    // requested size, not the fitted one: 36 / 9 = 4.
    const auto addWritten = [&](const std::string& name, Texts texts, double size, double margin, std::function<void(cairo_t*, Size)> ground) {
        gallery.add(name, [=](cairo_t* c, const Wanted& wanted) {
            const std::string text = in(texts, wanted.language);
            ground(c, wanted.size);
            label(c, text, fitted(text, {typeface::heavy, size}, wanted.size.w - margin), {wanted.size.w / 2, wanted.size.h / 2 - 1},
                  {.line = {0x200c08, .9}, .lineWidth = size / 9});
        });
    };
    const auto addBanner = [&](const std::string& name, Texts texts, Hue hue) {
        // The front plate starts 50 from each side. A margin of 140 keeps the text 70 from each
        // side, so 20 of the plate stays free at both ends.
        addWritten("main/" + name + "_notice", texts, 36, 140, [=](cairo_t* c, Size size) {
            Figure banner(c, size);
            banner.addPair(matter::silk, facet("4,24 90,24 90,88 4,88 28,56"), hue.deep);
            banner.add(matter::lacquer(3), plate(50, 10, size.w - 100, 72, 6), glazed(-20, 110, hue), drawn(plate(56, 16, size.w - 112, 60, 4), 0xffe08a, 2));
            place(c, banner.canvas, 2);
        });
    };
    addBanner("wait_match_start", {"The match is about to begin", "等待本局开始", "Ván sắp bắt đầu", "Ronde segera dimulai", "รอเริ่มตา"}, hue::blue);
    addBanner("wait_player_apply", {"Who will hold the bank?", "等待玩家上庄", "Chờ người làm cái", "Menunggu calon bandar", "รอผู้สมัครเป็นเจ้ามือ"}, hue::blue);
    addBanner("wait_banker_buy", {"The banker is buying in", "等待庄家买入", "Chờ nhà cái nạp tiền", "Bandar sedang menyetor", "รอเจ้ามือวางเงิน"}, hue::violet);
    addBanner("start_bet", {"Place your bets", "开始投注", "Mời đặt cược", "Pasang taruhan", "เริ่มวางเดิมพัน"}, hue::green);
    addBanner("stop_bet", {"No more bets", "停止投注", "Ngừng đặt cược", "Taruhan ditutup", "ปิดรับเดิมพัน"}, hue::red);

    // A toast normally leaves 20 free at each side of its text.
    const auto addToast = [&](const std::string& name, Texts texts, double margin = 40) {
        addWritten("main/notice/" + name, texts, 22, margin,
                   [=](cairo_t* c, Size size) { panel(c, {4, 3, size.w - 8, size.h - 8}, 22, panelHue, {&metal::gold, 2}, .95); });
    };
    addToast("player_banker_up", {"A new banker", "玩家上庄", "Nhà cái mới", "Bandar baru", "เจ้ามือคนใหม่"});
    // The wider margin leaves 75 free on each side. The text names a number but the picture does
    // not contain one.
    addToast("banker_up_times", {"The banker's match number", "连庄局数", "Số ván làm cái", "Ronde bandar ke", "เป็นเจ้ามือตาที่"}, 150);
    addToast("round_over_banker_down", {"The banker's matches are over", "坐庄局数已满，庄家下庄", "Nhà cái đã hết lượt", "Giliran bandar selesai", "เจ้ามือครบรอบแล้ว"});
    addToast("balance_over_banker_down", {"The bank is spent", "庄家余额不足，下庄", "Nhà cái đã cạn tiền", "Modal bandar habis", "เงินเจ้ามือไม่พอ"});
    addToast("no_bet_banker_down", {"No bets: the banker steps down", "无人投注，庄家下庄", "Không ai cược: nhà cái rời ghế",
                                    "Tanpa taruhan: bandar turun", "ไม่มีเดิมพัน เจ้ามือลง"});
    // These odds are also written out in the rules among the words below, in every language. Keep
    // the two in step.
    addWritten("main/tips",
               {"Bull 7 to 9 counts double, double bull triple, won or lost", "牛七至牛九双倍，牛牛三倍，输赢同倍", "Bò 7 đến 9 nhân đôi, bò đôi nhân ba: cả thắng lẫn thua",
                "Banteng 7 sampai 9 dua kali, banteng ganda tiga kali: menang atau kalah", "วัว 7 ถึง 9 สองเท่า วัวคู่สามเท่า ทั้งได้และเสีย"},
               18, 30, [](cairo_t* c, Size size) { painted(plate(0, 0, size.w, size.h, 12), {0x3a1808, .7})(c); });
}

// Fills in the look: the scene, the panels' colour, the function that adds the pictures, and the
// words.
void dress(MultiplayerLook& look) {
    look.scene = arena;
    look.panelHue = {0xf0a060, 0x8c2a1a, 0x360c0a};  // panels are red, like the boards of the ring
    // The colour is copied into the function, so this line must come after the one that sets it,
    // and a later change to the look's colour won't reach these pictures.
    look.more = [panelHue = look.panelHue](Gallery& gallery) { addTableParts(gallery, panelHue), addRecord(gallery), addVerdicts(gallery), addNotices(gallery, panelHue), addBullRibbons(gallery); };
    // Each key has its texts in the order English, Chinese, Vietnamese, Indonesian, Thai. Labels
    // such as the number of applicants end in a colon or a space so that a value can follow
    // directly; keep those endings. An example for the rules: with A, 4, 5, K and 7, the first
    // three make 1 + 4 + 5 = 10, and the other two make 10 + 7 = 17, which is bull 7 and counts
    // double if it wins.
    look.words = {
        {"apply", {"BE BANKER", "申请上庄", "LÀM CÁI", "JADI BANDAR", "เป็นเจ้ามือ"}},
        {"record", {"RECORD", "走势", "LỊCH SỬ", "RIWAYAT", "สถิติ"}},
        {"rebet", {"REBET", "续押", "CƯỢC LẠI", "ULANGI", "แทงซ้ำ"}},
        {"bank", {"Your bank", "上庄金额", "Vốn làm cái", "Modal bandar", "ทุนเจ้ามือ"}},
        {"banker", {"Banker", "庄家", "Nhà cái", "Bandar", "เจ้ามือ"}},
        {"you", {"You", "本家", "Bạn", "Anda", "คุณ"}},
        {"wins", {"Wins", "赢", "Thắng", "Menang", "ชนะ"}},
        {"loses", {"Loses", "输", "Thua", "Kalah", "แพ้"}},
        {"applyCount", {"Applicants: ", "申请人数：", "Số người xin: ", "Pelamar: ", "ผู้สมัคร: "}},
        {"applyBankerCondition", {"A banker needs ", "上庄需要：", "Làm cái cần ", "Syarat bandar ", "เจ้ามือต้องมี "}},
        {"leftBet", {"Limit left: ", "可投注：", "Còn được cược: ", "Sisa limit: ", "แทงได้อีก: "}},
        {"applySuccess", {"You have applied for the bank", "申请成功", "Đã xin làm cái", "Lamaran bandar diterima", "สมัครเป็นเจ้ามือแล้ว"}},
        {"insufficientNumberOfPlayer", {"Too few are playing yet", "玩家人数不足", "Chưa đủ người chơi", "Pemain belum cukup", "ผู้เล่นยังไม่พอ"}},
        {"bankerCanNotCall", {"You hold the bank already", "您已经是庄家", "Bạn đang làm cái", "Anda sudah menjadi bandar", "คุณเป็นเจ้ามืออยู่แล้ว"}},
        {"insufficientBalanceCanNotCall", {"Too little to hold the bank", "余额不足，无法上庄", "Không đủ tiền làm cái",
                                           "Saldo kurang untuk jadi bandar", "เงินไม่พอเป็นเจ้ามือ"}},
        {"callAmountBeyondLimit", {"Too many have applied", "申请人数已满", "Đã quá nhiều người xin", "Pelamar sudah penuh", "ผู้สมัครเต็มแล้ว"}},
        {"hadBeenCalledBanker", {"You have applied already", "您已申请上庄", "Bạn đã xin rồi", "Anda sudah melamar", "คุณสมัครไว้แล้ว"}},
        {"pleaseWaitNotTheBetTime", {"Please wait for the next bets", "请稍候，未到投注时间", "Chưa đến lúc đặt cược", "Belum waktunya bertaruh",
                                     "ยังไม่ถึงเวลาเดิมพัน"}},
        {"waitBankerBuyIn", {"The banker is still buying in", "请等待庄家买入", "Nhà cái đang nạp tiền", "Tunggu setoran bandar", "เจ้ามือกำลังวางเงิน"}},
        {"stopBet", {"The bets are closed", "已停止投注", "Đã ngừng nhận cược", "Taruhan sudah ditutup", "ปิดรับเดิมพันแล้ว"}},
        {"betAmountBeyondLimit", {"That is beyond the limit", "投注金额超出上限", "Vượt quá giới hạn cược", "Melebihi batas taruhan", "เกินวงเงินเดิมพัน"}},
        {"rules",
         {"The bank and four zones get five cards each. An ace counts 1, a court 10. If three cards make a multiple of ten, the last figure of the other two is the bull; "
          "0 is the double bull.\nEach zone plays against the bank. The higher bull wins; then the highest card, king first, then ♠ ♥ ♣ ♦. "
          "The winning hand sets the odds, won or lost: × 1, bull 7 to 9 × 2, double bull × 3.\n"
          "You may bet a third of what you have at the table, and all together a third of the bank. A banker stays at the table for up to ten matches.",
          "庄家与四个区域各发五张牌。A算1点，JQK算10点。三张牌之和为十的倍数时，另两张之和的个位数即为牛几，0为牛牛。\n"
          "每个区域与庄家比大小：先比牛数，再比最大单牌（K最大），再比花色♠♥♣♦。输赢倍数由胜方牌型决定：1倍，牛七至牛九2倍，牛牛3倍。\n"
          "每人最多投注桌上金额的三分之一，总投注不超过庄家金额的三分之一。庄家最多连坐十局，期间不能离桌。",
          "Nhà cái và bốn cửa mỗi bên nhận năm lá. A tính 1, lá hình tính 10. Nếu ba lá có tổng chia hết cho mười, hàng đơn vị của hai lá còn lại là số bò; 0 là bò đôi.\n"
          "Mỗi cửa so với nhà cái. Bò cao hơn thắng; rồi đến lá cao nhất (K lớn nhất), rồi ♠ ♥ ♣ ♦. Bài thắng quyết định hệ số, cả thắng lẫn thua: × 1, bò 7 đến 9 × 2, bò đôi × 3.\n"
          "Bạn được cược một phần ba số tiền trên bàn, và tất cả cộng lại một phần ba vốn nhà cái. Nhà cái ở lại bàn tối đa mười ván.",
          "Bandar dan empat zona masing-masing mendapat lima kartu. As bernilai 1, kartu gambar 10. Jika tiga kartu berjumlah kelipatan sepuluh, "
          "angka terakhir dua kartu lain adalah bantengnya; 0 adalah banteng ganda.\nTiap zona melawan bandar. Banteng lebih tinggi menang; lalu kartu tertinggi (K), lalu ♠ ♥ ♣ ♦. "
          "Kartu pemenang menentukan kelipatan, menang atau kalah: × 1, banteng 7 sampai 9 × 2, banteng ganda × 3.\n"
          "Anda boleh bertaruh sepertiga uang Anda di meja, dan semua bersama sepertiga modal bandar. Bandar tetap di meja hingga sepuluh ronde.",
          "เจ้ามือและสี่ช่องได้ไพ่ช่องละห้าใบ A นับ 1 ไพ่หน้าคนนับ 10 ถ้าสามใบรวมกันหารสิบลงตัว หลักหน่วยของอีกสองใบคือแต้มวัว 0 คือวัวคู่\n"
          "แต่ละช่องวัดกับเจ้ามือ วัวสูงกว่าชนะ ถัดไปดูไพ่ใบสูงสุด (K สูงสุด) แล้วดูดอก ♠ ♥ ♣ ♦ ไพ่ฝ่ายชนะกำหนดตัวคูณทั้งได้และเสีย: × 1 วัว 7 ถึง 9 × 2 วัวคู่ × 3\n"
          "เดิมพันได้หนึ่งในสามของเงินที่โต๊ะ และรวมทุกคนไม่เกินหนึ่งในสามของทุนเจ้ามือ เจ้ามือต้องอยู่ที่โต๊ะสูงสุดสิบตา"}}};
}

}  // namespace art::casino_groupbull_multiplayer
